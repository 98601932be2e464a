import { Lightbulb } from 'phosphor-react-native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GuideCatPose } from '@/assets/art/GuideCat';
import { ProfileOptionChips } from '@/components/profile/ProfileOptionChips';
import { ProfileTextInput } from '@/components/profile/ProfileTextInput';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { DraftField } from '@/components/shared/DraftField';
import { StepScreen } from '@/components/shared/StepScreen';
import { INTRODUCTION_DRAFT } from '@/domain/introduction/countLeftAge';
import { changeProfile } from '@/domain/profile/userProfile';
import { useAccount } from '@/hooks/account/useAccount';
import { useUserProfile } from '@/hooks/profile/useUserProfile';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { useBackButton } from '@/platform/backButton';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';
import { hasDotFont, IconSizes, SPACING, useTheme } from '@/theme';

import { Arriving } from './Arriving';
import { FontSelectionStep } from './FontSelectionStep';

type Step = 'name' | 'gender' | 'age' | 'hobbies' | 'font';

/** Nobody is asked to choose between two fonts that look the same. */
const getSteps = (): Step[] => [
  'name',
  'gender',
  'age',
  'hobbies',
  ...(hasDotFont() ? ['font' as const] : []),
];

const TITLES = {
  name: 'profile.nickname',
  gender: 'profile.gender',
  age: 'profile.age',
  hobbies: 'profile.hobbies',
  font: 'settings.font.title',
} as const;

const GUIDES: Partial<Record<Step, GuideCatPose>> = {
  name: 'create',
  gender: 'settings',
  age: 'listen',
  hobbies: 'chat',
};

interface OnboardingStepsScreenProps {
  /** The user has come back to them, from what follows. */
  isLastFirst?: boolean;
  /** To what comes before them. */
  onBack: () => void;
  /** With the age that was answered, which holds also where it could not be saved. */
  onComplete: (age: string) => void;
}

/** Asks who the user is, a little at a time. Nothing has to be answered. */
export function OnboardingStepsScreen({ isLastFirst, onBack, onComplete }: OnboardingStepsScreenProps) {
  const { t } = useTranslation();
  const [steps] = useState(getSteps);
  const [index, setIndex] = useState(isLastFirst ? steps.length - 1 : 0);
  const step = steps[index]!;
  const complete = () => onComplete(profile.read().age);
  const { profile, saveProfile, isSaving } = useUserProfile({
    autoLoad: false,
    keptAs: INTRODUCTION_DRAFT,
    onSaveSuccess: complete,
  });
  const saveQuietly = async (owner: AccountScope) => {
    try {
      await profile.save(({ changes }) => changeProfile(owner, changes));
    } catch (error) {
      if (isOwnerChanged(error)) throw error;
      logger.warn('PROFILE_NOT_SAVED', error);
    }
  };
  const [skip, isSkipping] = useAction(saveQuietly, { done: complete });
  const account = useAccount();
  const isLast = index === steps.length - 1;

  function goOn() {
    // Whoever has said that they are a minor is one also when they leave here and begin anew.
    if (account && profile.hasChanges()) saveQuietly(account).catch(() => {});
    setIndex(index + 1);
  }

  const goBack = () => (index ? setIndex(index - 1) : onBack());
  useBackButton(index > 0, goBack);

  const text = (field: 'name' | 'hobbies') => (
    <DraftField of={profile} name={field}>
      {(value, change) => (
        <ProfileTextInput
          hideLabel
          field={field}
          value={value}
          onChangeText={change}
          onSubmitEditing={goOn}
        />
      )}
    </DraftField>
  );
  const choice = (field: 'gender' | 'age') => (
    <DraftField of={profile} name={field}>
      {(value, change) => <ProfileOptionChips isFirstAsked field={field} value={value} onChange={change} />}
    </DraftField>
  );

  return (
    <Arriving at={step}>
      <StepScreen
        header={false}
        onBack={goBack}
        step={index + 1}
        steps={steps.length}
        title={t(TITLES[step])}
        description={
          step === 'font' ? t('onboarding.font.description') : t(`onboarding.profile.${step}Description`)
        }
        guide={GUIDES[step]}
        next={{
          title: t(isLast ? 'common.complete' : 'common.next'),
          onPress: isLast ? saveProfile : goOn,
          loading: isSaving,
        }}
        other={{
          title: t(isLast ? 'common.skip' : 'onboarding.profile.skipAll'),
          onPress: skip,
          loading: isSkipping,
          disabled: isSaving,
        }}
      >
        {step === 'font' ? (
          <FontSelectionStep />
        ) : (
          <Card>
            {step === 'name' || step === 'hobbies' ? text(step) : choice(step)}
            <ProfileHint>{t(`onboarding.profileHint.${step}`)}</ProfileHint>
          </Card>
        )}
      </StepScreen>
    </Arriving>
  );
}

function ProfileHint({ children }: { children: ReactNode }) {
  const { text } = useTheme().colors.ui;
  return (
    <View style={styles.hint}>
      <Lightbulb size={IconSizes.xs} color={text.secondary} />
      <AppText preset="bodySmall" color="secondary" style={styles.words}>
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', gap: SPACING.xs },
  words: { flex: 1 },
});
