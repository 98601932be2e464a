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
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';
import { IconSizes, SPACING, useTheme } from '@/theme';

import { Arriving } from './Arriving';
import { FontSelectionStep } from './FontSelectionStep';

const STEPS = ['name', 'gender', 'age', 'hobbies', 'font'] as const;

const TITLES = {
  name: 'profile.nickname',
  gender: 'profile.gender',
  age: 'profile.age',
  hobbies: 'profile.hobbies',
  font: 'settings.font.title',
} as const;

const GUIDES: Partial<Record<(typeof STEPS)[number], GuideCatPose>> = {
  name: 'create',
  gender: 'settings',
  age: 'listen',
  hobbies: 'chat',
};

interface OnboardingStepsScreenProps {
  /** With the age that was answered, which holds also where it could not be saved. */
  onComplete: (age: string) => void;
}

/** Asks who the user is, a little at a time. Nothing has to be answered. */
export function OnboardingStepsScreen({ onComplete }: OnboardingStepsScreenProps) {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const step = STEPS[index]!;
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
  const isLast = index === STEPS.length - 1;

  function goOn() {
    // Whoever has said that they are a minor is one also when they leave here and begin anew.
    if (account && profile.hasChanges()) saveQuietly(account).catch(() => {});
    setIndex(index + 1);
  }

  const text = (field: 'name' | 'hobbies') => (
    <DraftField of={profile} name={field}>
      {(value, change) => <ProfileTextInput hideLabel field={field} value={value} onChangeText={change} />}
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
        step={index + 1}
        steps={STEPS.length}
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
        other={{ title: t('common.skip'), onPress: skip, loading: isSkipping, disabled: isSaving }}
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
