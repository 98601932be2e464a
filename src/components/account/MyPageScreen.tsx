import { useRouter } from 'expo-router';
import { Gift, User } from 'phosphor-react-native';
import { Image, StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { Card } from '@/components/shared/Card';
import { IconTextButton } from '@/components/shared/IconTextButton';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { Screen } from '@/components/shared/Screen';
import { useAuth } from '@/hooks/account/useAuth';
import { useAction } from '@/hooks/shared/useAction';
import { useTranslation } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { showSuccess } from '@/platform/toast';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme } from '@/theme';

import { MyPageAppearance } from './MyPageAppearance';

/** Who the user is, what they own, and how the app looks. */
export function MyPageScreen() {
  const { t } = useTranslation();
  const { isLoggedIn, ...account } = useAuth();
  const [link, isLinking] = useAction(() =>
    account.linkAnonymousAccountToGoogle().catch(() => {
      // The user has been told.
    }),
  );
  const [signOut, isSigningOut] = useLeave('signOut', account.signOut);
  const [deleteUser, isDeleting] = useLeave('delete', account.deleteUser);
  const isLeaving = isSigningOut || isDeleting;
  const router = useRouter();

  return (
    <Screen title={t('common.myPage')}>
      <Card>
        <Person />
        <Balance />
        {isLoggedIn ? null : (
          <View style={styles.invitation}>
            <IconTextButton fullWidth title={t('auth.googleSignIn')} loading={isLinking} onPress={link} />
            <Bonus />
          </View>
        )}
      </Card>
      <Card>
        <IconTextButton
          title={t('profile.title')}
          variant="secondary"
          onPress={() => router.push('/profile')}
        />
        <IconTextButton
          title={t('settings.safeFilter.title')}
          variant="secondary"
          onPress={() => router.push('/safe-filter')}
        />
        <IconTextButton
          title={t('settings.block.title')}
          variant="secondary"
          onPress={() => router.push('/blocked-users')}
        />
      </Card>
      <MyPageAppearance />
      {isLoggedIn ? (
        <Card>
          <AppText heading preset="headingSmall">
            {t('settings.account.title')}
          </AppText>
          <IconTextButton
            title={t('settings.account.signOut')}
            variant="outline"
            disabled={isLeaving}
            onPress={signOut}
          />
          <IconTextButton
            title={t('settings.account.delete')}
            variant="ghost"
            disabled={isLeaving}
            onPress={deleteUser}
          />
        </Card>
      ) : null}
    </Screen>
  );
}

/** Asks before it leaves the account. */
function useLeave(way: 'signOut' | 'delete', leave: () => Promise<void>) {
  const { t } = useTranslation();
  const text = (key: 'title' | 'confirmation' | 'confirm' | 'cancel' | 'success') =>
    t(`settings.alerts.account.${way}.${key}`);
  return useAction(
    async () => {
      const agrees = await askToConfirm({
        title: text('title'),
        message: text('confirmation'),
        confirm: text('confirm'),
        cancel: text('cancel'),
        isDestructive: way === 'delete',
      });
      if (!agrees) return;
      await leave();
      showSuccess(text('title'), text('success'));
    },
    { failed: `settings.alerts.account.${way}.error.message` },
  );
}

function Person() {
  const { t } = useTranslation();
  const { ui, nuvel } = useTheme().colors;
  const { user, profile } = useAppSelector((state) => state.auth);
  return (
    <View style={styles.row}>
      <View style={[styles.avatar, { backgroundColor: nuvel.lavender }]}>
        {user?.photoURL ? (
          <Image source={{ uri: user.photoURL }} style={StyleSheet.absoluteFill} />
        ) : (
          <User size={IconSizes.xl} color={ui.text.primary} />
        )}
      </View>
      <View style={styles.rest}>
        <AppText preset="headingMedium">{profile?.name || user?.displayName || t('common.guest')}</AppText>
        {user?.email ? (
          <AppText preset="bodySmall" color="secondary">
            {user.email}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

function Balance() {
  const { t, i18n } = useTranslation();
  const { subtle } = useTheme().colors.ui.background;
  const { points, initialized } = useAppSelector((state) => state.points);
  return (
    <View accessible style={[styles.row, styles.balance, { backgroundColor: subtle }]}>
      <PointsIcon size={32} />
      <AppText preset="bodyMediumMedium" style={styles.rest}>
        {t('points.pointsBalance')}
      </AppText>
      <AppText preset="headingLarge">{initialized ? points.toLocaleString(i18n.language) : '–'}</AppText>
    </View>
  );
}

function Bonus() {
  const { t } = useTranslation();
  const { text } = useTheme().colors.palette.primary;
  return (
    <View style={[styles.row, styles.bonus]}>
      <Gift size={IconSizes.md} color={text} />
      <AppText preset="bodySmallBold" style={{ color: text }}>
        {t('auth.signInBenefits.bonusPoints')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md },
  rest: { flex: 1 },
  avatar: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 32,
  },
  balance: { padding: SPACING.md, borderRadius: BORDER_RADIUS.md },
  invitation: { gap: SPACING.sm },
  bonus: { gap: SPACING.xs, justifyContent: 'center' },
});
