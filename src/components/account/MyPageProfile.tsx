import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Row, Rows } from '@/components/shared/Row';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/store';
import { SPACING } from '@/theme';

/** What the characters know of the user, and the way to change it. */
export function MyPageProfile() {
  const { t } = useTranslation();
  const router = useRouter();
  const profile = useAppSelector((state) => state.auth.profile);
  const title = t('profile.title');
  return (
    // In some languages the whole page is called the same.
    <Rows hasIcons={false} title={title === t('common.myPage') ? undefined : title}>
      <Fact name={t('profile.nickname')} value={profile?.name || t('profile.notSet')} />
      <Fact name={t('profile.gender')} value={profile?.gender || t('profile.genderOptions.notSpecified')} />
      <Fact name={t('profile.age')} value={profile?.age || t('profile.ageOptions.notSpecified')} />
      <Fact name={t('profile.job')} value={profile?.job || t('profile.notSet')} />
      <Row title={t('profile.openDetail')} onPress={() => router.push('/profile')} />
    </Rows>
  );
}

function Fact({ name, value }: { name: string; value: string }) {
  return (
    <View accessible style={styles.fact}>
      <AppText color="secondary">{name}</AppText>
      <AppText preset="bodyMediumMedium" style={styles.value}>
        {value}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: SPACING.md,
    minHeight: 48,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  value: { flexShrink: 1, minWidth: 0 },
});
