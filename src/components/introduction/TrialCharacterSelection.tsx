import { Check, Pause, SpeakerHigh } from 'phosphor-react-native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SpokenText } from '@/components/learning/Japanese';
import { AppText } from '@/components/shared/AppText';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { LiquidGlassSurface } from '@/components/shared/LiquidGlassSurface';
import { PressableScale } from '@/components/shared/PressableScale';
import { ScreenLoadingView } from '@/components/shared/ScreenLoadingView';
import type { TrialCharacterOption } from '@/domain/chat/trialChat';
import { useFeedAudioPreview } from '@/hooks/home/useFeedAudioPreview';
import { useFling } from '@/hooks/introduction/useFling';
import { useTrialCharacterSelection } from '@/hooks/introduction/useTrialCharacterSelection';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSteady } from '@/hooks/ui/useSteady';
import { useTranslation } from '@/i18n';
import { AnimatedView, enter, motion } from '@/platform/animated';
import { Picture } from '@/platform/picture';
import {
  BORDER_RADIUS,
  IconSizes,
  MOTION_DURATION,
  PRESS_SCALE,
  SPACING,
  useTheme,
  useThemedStyles,
  type Theme,
} from '@/theme';

/** What stands around the portrait, with the opening line and its button. */
const WORDS_HEIGHT = 480;

interface TrialCharacterSelectionProps {
  /** Without a choice when there was none to make. */
  onComplete: (sessionId?: string) => void;
  isStarting: boolean;
}

/** Who the first chat is with. */
export function TrialCharacterSelection({ onComplete, isStarting }: TrialCharacterSelectionProps) {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useFrameSize();
  const wordsWidth = Math.min(400, width - 2 * SPACING.lg);
  // On a small phone the words come first.
  const size = Math.floor(Math.max(120, Math.min(wordsWidth, 0.4 * height, height - WORDS_HEIGHT)));
  const { lightTap, successFeedback } = useHapticFeedback();
  const { candidates, isLoading, loadFailed, selectedOption, select } = useTrialCharacterSelection();
  const [hasInteracted, setInteracted] = useState(false);
  const voice = useFeedAudioPreview({
    isActive: hasInteracted && !isStarting && !!selectedOption,
    openingDialogueAudioUrl: selectedOption?.openingDialogueAudioUrl,
  });

  const hasNone = !isLoading && (loadFailed || candidates.length === 0);
  const { goOn } = useSteady({ goOn: () => onComplete() });
  useEffect(() => {
    if (hasNone) goOn();
  }, [hasNone, goOn]);

  function choose(option: TrialCharacterOption) {
    setInteracted(true);
    if (option === selectedOption) return;
    void lightTap();
    select(option);
  }
  const fling = useFling((step) => {
    if (isStarting || !selectedOption) return;
    const next = candidates.indexOf(selectedOption) + step + candidates.length;
    choose(candidates[next % candidates.length]!);
  });

  const header = (
    <View style={styles.header}>
      <AppText heading preset="headingLarge" style={styles.centred}>
        {t('onboarding.trialSelection.title')}
      </AppText>
      <AppText color="secondary" style={styles.centred}>
        {t('onboarding.trialSelection.subtitle')}
      </AppText>
    </View>
  );
  return (
    <View style={styles.fill}>
      {selectedOption ? (
        <>
          <View {...fling} testID="trial-characters" style={styles.swept}>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
              {header}
              <View style={styles.body}>
                <Spotlight
                  key={selectedOption.sessionId}
                  option={selectedOption}
                  isRecommend={selectedOption.isPreferenceMatch && selectedOption === candidates[0]}
                  size={size}
                  wordsWidth={wordsWidth}
                  isPlaying={voice.isPlaying}
                  canPlayVoice={voice.previewAudioUrl !== null}
                  onToggleVoice={hasInteracted ? voice.toggle : () => setInteracted(true)}
                />
              </View>
            </ScrollView>
          </View>
          <LiquidGlassSurface style={[styles.footer, { paddingBottom: bottom || SPACING.md }]}>
            <View role="radiogroup" aria-label={t('onboarding.trialSelection.title')} style={styles.thumbs}>
              {candidates.map((option) => (
                <CandidateThumb
                  key={option.sessionId}
                  option={option}
                  isSelected={option === selectedOption}
                  disabled={isStarting}
                  onPress={() => choose(option)}
                />
              ))}
            </View>
            <AppText preset="caption" color="secondary" style={styles.centred}>
              {t('onboarding.trialSelection.swipeHint')}
            </AppText>
            <IconTextButton
              fullWidth
              haptic="none"
              title={t('onboarding.trialSelection.startButton', { name: selectedOption.name })}
              loading={isStarting}
              onPress={() => {
                void successFeedback();
                onComplete(selectedOption.sessionId);
              }}
            />
          </LiquidGlassSurface>
        </>
      ) : (
        <>
          {header}
          <ScreenLoadingView />
        </>
      )}
    </View>
  );
}

interface SpotlightProps {
  option: TrialCharacterOption;
  isRecommend: boolean;
  size: number;
  wordsWidth: number;
  isPlaying: boolean;
  canPlayVoice: boolean;
  onToggleVoice: () => void;
}

function Spotlight({
  option,
  isRecommend,
  size,
  wordsWidth,
  isPlaying,
  canPlayVoice,
  onToggleVoice,
}: SpotlightProps) {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const { palette } = useTheme().colors;
  const { name, tags, openingDialogue } = option;
  const VoiceIcon = isPlaying ? Pause : SpeakerHigh;
  return (
    <AnimatedView entering={enter('fade', 0, 260)} style={[styles.spotlight, { width: wordsWidth }]}>
      <View style={[styles.portrait, { width: size, height: size }]}>
        <Portrait option={option} />
        {isRecommend ? (
          <AppText preset="captionBold" style={styles.badge}>
            {t('onboarding.trialSelection.recommendBadge')}
          </AppText>
        ) : null}
      </View>
      {openingDialogue || canPlayVoice ? (
        <AnimatedView entering={enter('below', 120, 280)} style={styles.bubble}>
          <View style={styles.tail} />
          {openingDialogue ? <SpokenText numberOfLines={3}>{openingDialogue}</SpokenText> : null}
          {canPlayVoice ? (
            <PressableScale onPress={onToggleVoice} style={styles.voice}>
              <VoiceIcon size={IconSizes.xs} weight="fill" color={palette.primary.text} />
              <AppText preset="bodySmallBold" style={{ color: palette.primary.text }}>
                {t(`onboarding.trialSelection.${isPlaying ? 'pauseVoice' : 'listenVoice'}`)}
              </AppText>
            </PressableScale>
          ) : null}
        </AnimatedView>
      ) : null}
      <AppText preset="headingMedium" numberOfLines={1}>
        {name}
      </AppText>
      {tags.length ? (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <AppText key={tag} preset="caption" color="secondary" numberOfLines={1} style={styles.tag}>
              {tag}
            </AppText>
          ))}
        </View>
      ) : null}
    </AnimatedView>
  );
}

/** Without a picture, the name's first letter. */
function Portrait({ option: { avatarImage, name } }: { option: TrialCharacterOption }) {
  const styles = useThemedStyles(createStyles);
  return avatarImage ? (
    <Picture fades address={avatarImage} />
  ) : (
    <View aria-hidden style={styles.letter}>
      <AppText preset="display">{Array.from(name)[0]}</AppText>
    </View>
  );
}

const GROWING = motion({
  transitionProperty: ['transform', 'opacity'],
  transitionDuration: MOTION_DURATION.base,
  transitionTimingFunction: 'ease-out',
});

interface CandidateThumbProps {
  option: TrialCharacterOption;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
}

function CandidateThumb({ option, isSelected, disabled, onPress }: CandidateThumbProps) {
  const styles = useThemedStyles(createStyles);
  const { palette, ui } = useTheme().colors;
  return (
    <PressableScale
      role="radio"
      aria-label={option.name}
      aria-checked={isSelected}
      tabIndex={isSelected ? 0 : -1}
      haptic="selection"
      scaleTo={PRESS_SCALE.subtle}
      disabled={disabled}
      onPress={onPress}
      style={styles.thumb}
    >
      <AnimatedView
        style={[
          GROWING,
          { transform: [{ scale: isSelected ? 1.08 : 0.92 }], opacity: isSelected ? 1 : 0.55 },
        ]}
      >
        <View style={[styles.circle, { borderColor: isSelected ? palette.primary.main : ui.border }]}>
          <Portrait option={option} />
        </View>
        {isSelected ? (
          <View style={styles.check}>
            <Check size={12} weight="bold" color={palette.primary.contrast} />
          </View>
        ) : null}
      </AnimatedView>
      <AppText
        preset={isSelected ? 'captionBold' : 'caption'}
        color={isSelected ? 'primary' : 'secondary'}
        numberOfLines={1}
      >
        {option.name}
      </AppText>
    </PressableScale>
  );
}

const createStyles = ({ colors: { palette, ui, nuvel } }: Theme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    // Else a browser takes a swipe for a step back.
    swept: { flex: 1, touchAction: 'pan-y' },
    centred: { textAlign: 'center' },
    header: { gap: SPACING.xs, padding: SPACING.md, paddingBottom: SPACING.sm },
    scrolled: { flexGrow: 1 },
    body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.sm },
    spotlight: { alignItems: 'center', gap: SPACING.sm },
    portrait: {
      borderWidth: 3,
      borderColor: palette.primary.main,
      borderRadius: BORDER_RADIUS.xxl,
      backgroundColor: nuvel.lavender,
      overflow: 'hidden',
    },
    letter: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    badge: {
      position: 'absolute',
      top: SPACING.sm,
      start: SPACING.sm,
      paddingHorizontal: SPACING.sm,
      paddingVertical: SPACING.xs,
      borderRadius: BORDER_RADIUS.pill,
      backgroundColor: palette.primary.main,
      color: palette.primary.contrast,
      overflow: 'hidden',
    },
    bubble: {
      width: '100%',
      gap: SPACING.sm,
      marginTop: SPACING.xs,
      padding: SPACING.md,
      borderRadius: BORDER_RADIUS.lg,
      backgroundColor: ui.background.card,
    },
    tail: {
      position: 'absolute',
      top: -6,
      alignSelf: 'center',
      width: 12,
      height: 12,
      backgroundColor: ui.background.card,
      transform: [{ rotate: '45deg' }],
    },
    voice: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: SPACING.xs,
      minHeight: 36,
      paddingHorizontal: SPACING.md,
      borderRadius: BORDER_RADIUS.pill,
      backgroundColor: nuvel.softPrimary,
    },
    tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SPACING.xs },
    tag: {
      maxWidth: '100%',
      paddingHorizontal: SPACING.sm,
      paddingVertical: SPACING.xxs,
      borderRadius: BORDER_RADIUS.pill,
      backgroundColor: nuvel.lavender,
      overflow: 'hidden',
    },
    footer: { gap: SPACING.sm, paddingHorizontal: SPACING.md, paddingTop: SPACING.sm },
    thumbs: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.md },
    thumb: { width: 80, alignItems: 'center', gap: SPACING.xs },
    circle: { width: 64, height: 64, borderRadius: 32, borderWidth: 2, overflow: 'hidden' },
    check: {
      position: 'absolute',
      end: -2,
      bottom: -2,
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 11,
      backgroundColor: palette.primary.main,
    },
  });
