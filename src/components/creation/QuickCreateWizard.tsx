import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { QuickStepProfile } from '@/components/character-form/QuickStepProfile';
import { QuickStepVoice } from '@/components/character-form/QuickStepVoice';
import { Step1ConversationMode } from '@/components/character-form/Step1ConversationMode';
import { VisionField, VisionHint } from '@/components/character-form/VisionField';
import { QuickAvatarStep } from '@/components/pictures/QuickAvatarStep';
import { AppText } from '@/components/shared/AppText';
import { DraftField } from '@/components/shared/DraftField';
import { Notice } from '@/components/shared/Notice';
import { StepScreen } from '@/components/shared/StepScreen';
import { AI_CHARACTER_GENERATION_COST, getImageGenerationModelCost } from '@/constants/economy';
import { getComposeImagePromptUseCase } from '@/domain/pictures/composeImagePrompt';
import { useAccountToGoOn } from '@/hooks/launch/useConsentPrompt';
import { usePointSystem } from '@/hooks/points/usePointSystem';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useDraftFields, useDraftValue } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { avatarAnswersOf, isStepComplete, isWritten, STEPS } from '@/rules/creation/newCharacter';
import { changeGender } from '@/services/creation/beginCharacter';
import { prepareWish, suitWish } from '@/services/creation/suitWish';
import { SPACING, useTheme } from '@/theme';

import type { CreationProps } from './CreationProps';

const VIEWS = {
  mode: ModeStep,
  profile: ProfileStep,
  vision: VisionStep,
  image: ImageStep,
  voice: VoiceStep,
};

const QUESTIONS = {
  mode: 'character.quickCreate.mode.question',
  profile: 'character.quickCreate.profile.question',
  vision: 'character.quickCreate.vision.question',
  image: 'character.quickCreate.image.question',
  voice: 'character.quickCreate.voice.question',
} as const;

/** Makes a character of a few answers. */
export function QuickCreateWizard(props: CreationProps) {
  const { draft, making, voices } = props;
  const { t } = useTranslation();
  const { isPainting } = making.painting;
  const step = useDraftValue(draft, () => draft.read().step);
  const isComplete = useDraftValue(draft, () =>
    isStepComplete(draft.read(), { isPainting, speakers: voices.speakers }),
  );
  const isPaid = useDraftValue(draft, () => isWritten(draft.read()));
  const name = STEPS[step - 1] ?? 'mode';
  const isLast = step === STEPS.length;
  const Step = VIEWS[name];

  const create = t('character.quickCreate.generateButton');
  const price = AI_CHARACTER_GENERATION_COST;

  async function goOn() {
    if (name === 'vision') await suitWish(draft);
    draft.write({ step: step + 1, isAwaited: false });
  }

  return (
    <StepScreen
      step={step}
      steps={STEPS.length}
      title={t(`character.quickCreate.steps.${name}`)}
      description={t(QUESTIONS[name])}
      guide={name === 'image' ? undefined : 'create'}
      note={making.isWaiting ? t('character.quickCreate.image.awaited') : undefined}
      next={{
        ...(!isLast
          ? { title: t('character.wizard.navigation.next') }
          : isPaid
            ? { title: create }
            : {
                title: `${create} · ${price}`,
                accessibilityLabel: `${create}: ${price} ${t('common.points')}`,
              }),
        onPress: isLast ? making.write : goOn,
        disabled: !isComplete,
        loading: making.isWaiting,
      }}
      other={
        step > 1
          ? {
              title: t('character.wizard.navigation.back'),
              onPress: () => draft.write({ step: step - 1, isAwaited: false }),
              disabled: making.isWaiting,
            }
          : undefined
      }
    >
      <Step {...props} />
    </StepScreen>
  );
}

export function ModeStep({ draft, making, romance }: CreationProps) {
  const settings = useDraftFields(
    draft,
    'conversationMode',
    'japaneseLearningLevel',
    'rpgInitialState',
    'voiceEngine',
  );
  return (
    <Step1ConversationMode
      settings={settings}
      onChange={draft.write}
      onSetUp={(changes) =>
        draft.write(({ rpgInitialState }) => ({ rpgInitialState: { ...rpgInitialState, ...changes } }))
      }
      goalGeneration={making.goalGeneration}
      romance={romance}
    />
  );
}

function ProfileStep({ draft }: CreationProps) {
  const character = useDraftFields(draft, 'gender', 'personalityType', 'tone', 'ageGroup', 'occupation');
  return (
    <QuickStepProfile
      gender={character.gender}
      onGenderChange={(gender) =>
        draft.write((now) => ({ ...changeGender(gender)(now), hasOwnGender: true }))
      }
      direction={character}
      onChange={draft.write}
    />
  );
}

function VisionStep({ draft }: CreationProps) {
  useEffect(prepareWish, []);
  return (
    <>
      <VisionHint />
      {(['appearance', 'personality', 'relationship'] as const).map((field) => (
        <DraftField key={field} of={draft} name={field}>
          {(text, change) => <VisionField field={field} value={text} onChangeText={change} />}
        </DraftField>
      ))}
    </>
  );
}

function ImageStep({ draft, making }: CreationProps) {
  const { t } = useTranslation();
  const character = useDraftValue(draft, () => draft.read());
  const answers = avatarAnswersOf(character);
  const composing = useAccountQuery(
    ['avatarPrompt', answers],
    (account) => getComposeImagePromptUseCase().execute(account, answers),
    { staleTime: Infinity, enabled: useAccountToGoOn() !== null },
  );
  const { points, initialized } = usePointSystem();
  const cost = getImageGenerationModelCost(character.avatar.model) + AI_CHARACTER_GENERATION_COST;
  const isShort = initialized && points < cost && !character.avatarImage && !making.painting.isPainting;
  // Whoever has written a prompt of their own needs no other.
  if (composing.isPending && character.avatar.prompt === undefined) return <Composing />;
  return (
    <>
      {isShort ? (
        <AppText role="alert" preset="bodySmall" color="secondary">
          {t('character.quickCreate.image.wholePrice', { cost, points })}
        </AppText>
      ) : null}
      <QuickAvatarStep
        painting={making.painting}
        wish={character.avatar}
        onWish={(changes) => draft.write(({ avatar }) => ({ avatar: { ...avatar, ...changes } }))}
        composedPrompt={composing.data}
        answers={answers}
        avatarUrl={character.avatarImage}
        characterName={character.speakerName}
        onSelectImage={({ imageUrl }) => draft.write({ avatarImage: imageUrl })}
      />
    </>
  );
}

function Composing() {
  const { t } = useTranslation();
  const { primary } = useTheme().colors.palette;
  return (
    <View accessible role="progressbar" style={styles.composing}>
      <ActivityIndicator size="small" color={primary.main} />
      <AppText color="secondary">{t('character.quickCreate.image.composingPrompt')}</AppText>
    </View>
  );
}

export function VoiceStep({ draft, voices }: CreationProps) {
  const { t } = useTranslation();
  const settings = useDraftFields(
    draft,
    'conversationMode',
    'voiceEngine',
    'speakerId',
    'speakerStyleId',
    'gender',
  );
  return (
    <>
      <QuickStepVoice settings={settings} onChange={draft.write} speakers={voices.speakers} />
      {voices.isError ? (
        <Notice
          guide={null}
          message={t('common.errors.fetchFailed')}
          action={t('common.retry')}
          onAction={() => void voices.retry()}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  composing: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, paddingVertical: SPACING.lg },
});
