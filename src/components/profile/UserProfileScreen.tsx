import { StyleSheet, View } from 'react-native';

import { GuideCat } from '@/assets/art/GuideCat';
import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { DraftField, DraftGuard } from '@/components/shared/DraftField';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { Ornament } from '@/components/shared/Ornament';
import { Screen } from '@/components/shared/Screen';
import { useUserProfile } from '@/hooks/profile/useUserProfile';
import { useTranslation } from '@/i18n';
import { SPACING } from '@/theme';

import { ProfileOptionChips } from './ProfileOptionChips';
import { ProfileTextInput } from './ProfileTextInput';

/** What the characters are told of the user. */
export function UserProfileScreen() {
  const { t } = useTranslation();
  const { profile, saveProfile, isSaving } = useUserProfile({
    succeeded: ['common.success.title', 'profile.saveSuccess'],
  });
  const text = (field: 'name' | 'job' | 'hobbies' | 'description') => (
    <DraftField of={profile} name={field}>
      {(value, change) => <ProfileTextInput field={field} value={value} onChangeText={change} />}
    </DraftField>
  );
  const choice = (field: 'gender' | 'age') => (
    <DraftField of={profile} name={field}>
      {(value, change) => <ProfileOptionChips field={field} value={value} onChange={change} />}
    </DraftField>
  );
  return (
    <Screen>
      <DraftGuard of={profile} />
      <View style={styles.introduction}>
        <Ornament style={styles.guide}>
          <GuideCat pose="create" />
        </Ornament>
        <View style={styles.words}>
          <AppText preset="bodyMediumBold">{t('profile.portraitCaption')}</AppText>
          <AppText preset="bodySmall" color="secondary">
            {t('profile.guideText')}
          </AppText>
        </View>
      </View>
      <Card>
        {text('name')}
        {choice('gender')}
        {choice('age')}
        {text('job')}
        {text('hobbies')}
        {text('description')}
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
