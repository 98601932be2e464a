import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { LoadingOverlay } from '@/components/shared/LoadingOverlay';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import { completeOnboarding } from '@/domain/shell/completeOnboarding';
import { useAccount } from '@/hooks/account/useAccount';
import { useInitialLandingInteractive } from '@/hooks/launch/useInitialLandingInteractive';
import { useAction } from '@/hooks/shared/useAction';
import i18n from '@/i18n';
import { AnimatedView } from '@/platform/animated';
import { useBackButton } from '@/platform/backButton';
import { beginAt, firstAddress } from '@/platform/firstAddress';
import { whenIdle } from '@/platform/idle';
import { loadPart, prepareParts } from '@/platform/loadPart';
import { posthog } from '@/platform/productAnalytics';
import { sharedAddress } from '@/rules/shell/deepLink';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';
import { FirstLaunchService } from '@/services/shell/firstLaunch';
import { enterFromBelow, exitFade } from '@/theme';

import { Arriving } from './Arriving';
import { TutorialSlides } from './TutorialSlides';

const loadPhases = () => import('./phases');
type Phases = Awaited<ReturnType<typeof loadPhases>>;
const loadTrial = () => import('@/domain/introduction/enterTrialChat');

const later = <Name extends keyof Phases>(name: Name) =>
  lazy(async () => ({ default: (await loadPart(loadPhases))[name] }));
const CharacterVoicePreview = later('CharacterVoicePreview');
const ConsentStep = later('ConsentStep');
const OnboardingStepsScreen = later('OnboardingStepsScreen');
const People = later('People');
const TrialCharacterSelection = later('TrialCharacterSelection');

type OnboardingPhase = 'tutorial' | 'voice-preview' | 'profile-steps' | 'character-selection';

/** From the first page to a first talk. `onDone` shows the app. */
export function OnboardingScreen({ onDone }: { onDone: () => Promise<void> }) {
  /** The way that the user has come, up to where they are. */
  const [way, setWay] = useState<readonly OnboardingPhase[]>(['tutorial']);
  const phase = way.at(-1)!;
  const [isBack, setBack] = useState(false);
  function goTo(next: OnboardingPhase) {
    setBack(false);
    setWay([...way, next]);
  }
  /** Set once the user has said, or not said, who they are: what is left is to agree. */
  const [answers, setAnswers] = useState<{ age?: string } | null>(null);
  const [isIdle, setIdle] = useState(false);
  const account = useAccount();
  const [leftAge, setLeftAge] = useState('');
  const [isSilent, setSilent] = useState(false);
  useInitialLandingInteractive('onboarding', account !== null);

  useEffect(() => whenIdle(() => setIdle(true)), []);
  useEffect(() => {
    if (!isIdle) return;
    return prepareParts(() => [
      loadPhases,
      loadTrial,
      () => import('expo-router/build/qualified-entry'),
      () => import('@/components/chat/ChatScreen'),
    ]);
  }, [isIdle]);

  useEffect(() => {
    if (!isIdle) return;
    loadPart(() => import('@/services/voices/audible'))
      .then(({ canSpeak }) => canSpeak(i18n.language))
      .then(
        (speaks) => setSilent(!speaks),
        () => {},
      );
  }, [isIdle]);

  // On the slides nothing has been answered yet but before the app was closed.
  const isBeginning = phase === 'tutorial';
  useEffect(() => {
    if (!account || !isIdle || !isBeginning) return;
    loadPart(() => import('@/domain/introduction/countLeftAge'))
      .then(({ countLeftAge }) => countLeftAge(account))
      .then(setLeftAge, () => {});
  }, [account, isIdle, isBeginning]);

  function complete(given: { age?: string }) {
    if (answers) return;
    posthog.capture('onboarding_completed', { phase });
    setAnswers(given);
  }
  const [agreed] = useAction(async () => {
    // Another tab has got further meanwhile.
    if (!(await FirstLaunchService.getInstance().needsOnboarding())) return onDone();
    const target = sharedAddress(await firstAddress());
    if (!target && !AppsFlyerService.getInstance().hasWaitingLink()) {
      setAnswers(null);
      goTo('character-selection');
      return;
    }
    // Whoever followed a link is led on to where it points, instead of to a first chat.
    await completeOnboarding();
    if (target) beginAt(target);
    await onDone();
  });
  const [start, isStarting] = useAction(async (account, sessionId?: string) => {
    await (await loadPart(loadTrial)).enterTrialChat(account, sessionId);
    await onDone();
  });

  useBackButton(way.length > 1 && !answers && !isStarting, () => goBack());
  function goBack() {
    setBack(true);
    setWay(way.slice(0, -1));
  }

  return (
    <Arriving at={phase}>
      <AnimatedView
        key={phase}
        entering={isBeginning ? undefined : enterFromBelow()}
        exiting={exitFade()}
        style={styles.fill}
      >
        {isBeginning ? (
          <TutorialSlides
            isStarting={!isIdle}
            isLastFirst={isBack}
            isSilent={isSilent}
            onComplete={() => goTo('voice-preview')}
            onSkip={() => complete({ age: leftAge })}
          />
        ) : (
          <Suspense fallback={<ScreenLoadingView />}>
            {phase === 'voice-preview' ? (
              <CharacterVoicePreview
                onComplete={() => goTo('profile-steps')}
                onSkip={() => goTo('profile-steps')}
                onPassOver={() => setWay([...way.slice(0, -1), 'profile-steps'])}
              />
            ) : phase === 'profile-steps' ? (
              <OnboardingStepsScreen
                isLastFirst={isBack}
                onBack={goBack}
                onComplete={(age) => complete({ age })}
              />
            ) : (
              <TrialCharacterSelection onComplete={start} isStarting={isStarting} />
            )}
          </Suspense>
        )}
      </AnimatedView>
      {isIdle ? (
        <Suspense fallback={null}>
          <People />
        </Suspense>
      ) : null}
      {answers ? (
        <Suspense fallback={<LoadingOverlay />}>
          <ConsentStep {...answers} onAgreed={agreed} />
        </Suspense>
      ) : null}
    </Arriving>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
