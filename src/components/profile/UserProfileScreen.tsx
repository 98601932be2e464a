import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Screen } from '@/components/shared/Screen';
import { useUserProfile } from '@/hooks/profile/useUserProfile';
import { useTranslation } from '@/i18n';
import { showSuccess } from '@/platform/toast';
import type { UserProfile } from '@/rules/account/user';
import { SPACING } from '@/theme';

import { ProfileOptionChips } from './ProfileOptionChips';
import { ProfileTextInput } from './ProfileTextInput';

/** What the characters are told of the user. */
export function UserProfileScreen() {
  const { t } = useTranslation();
  const { profileData, updateField, saveProfile, isSaving } = useUserProfile({
    onSaveSuccess: () => showSuccess(t('common.success.title'), t('profile.saveSuccess')),
  });
  const text = <Field extends keyof UserProfile>(field: Field) => ({
    field,
    value: profileData[field],
    onChangeText: (value: string) => updateField(field, value),
  });
  const choice = <Field extends keyof UserProfile>(field: Field) => ({
    field,
    value: profileData[field],
    onChange: (value: string) => updateField(field, value),
  });
  return (
    <Screen title={t('profile.title')}>
      <View style={styles.introduction}>
        <View style={styles.guide}>
          <GuideCat pose="create" />
        </View>
        <View style={styles.words}>
          <AppText preset="bodyMediumBold">{t('profile.portraitCaption')}</AppText>
          <AppText preset="bodySmall" color="secondary">
            {t('profile.guideText')}
          </AppText>
        </View>
      </View>
      <Card>
        <ProfileTextInput {...text('name')} />
        <ProfileOptionChips {...choice('gender')} />
        <ProfileOptionChips {...choice('age')} />
        <ProfileTextInput {...text('job')} />
        <ProfileTextInput {...text('hobbies')} />
        <ProfileTextInput {...text('description')} />
      </Card>
      <IconTextButton fullWidth title={t('common.save')} loading={isSaving} onPress={saveProfile} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  introduction: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  guide: { width: 76, height: 76 },
  words: { flex: 1, gap: SPACING.xs },
});
