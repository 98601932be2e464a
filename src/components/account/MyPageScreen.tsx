import { Gift, User } from 'phosphor-react-native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { PointsIcon } from '@/components/shared/PointsIcon';
import { useAuth } from '@/hooks/account/useAuth';
import { useTabBarBottomInset } from '@/hooks/ui/useTabBarBottomInset';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialog';
import { showError, showSuccess } from '@/platform/toast';
import { useAppSelector } from '@/state/store';
import { BORDER_RADIUS, IconSizes, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

import { MyPageAppearance } from './MyPageAppearance';

/** Who the user is, what they own, and how the app looks. */
export function MyPageScreen() {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const paddingBottom = useTabBarBottomInset();
  const { isLoggedIn, ...account } = useAuth();
  const [isBusy, setBusy] = useState(false);

  async function run(action: () => Promise<void>) {
    setBusy(true);
    try {
      await action();
    } finally {
      setBusy(false);
    }
  }

  const link = () =>
    run(async () => {
      try {
        await account.linkAnonymousAccountToGoogle();
      } catch {
        // The user has been told.
      }
    });

  const leave = (way: 'signOut' | 'delete', action: () => Promise<void>) => {
    const text = (key: string) => t(`settings.alerts.account.${way}.${key}`);
    const confirmed = () =>
      run(async () => {
        try {
          await action();
          showSuccess(text('title'), text('success'));
        } catch {
          showError(text('error.title'), text('error.message'));
        }
      });
    showDialog(text('title'), text('confirmation'), [
      { text: text('cancel'), style: 'cancel' },
      { text: text('confirm'), style: way === 'delete' ? 'destructive' : 'default', onPress: confirmed },
    ]);
  };

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom }]}>
      <View style={styles.card}>
        <Person />
        <Balance />
        {isLoggedIn ? null : (
          <View style={styles.invitation}>
            <IconTextButton fullWidth title={t('auth.googleSignIn')} loading={isBusy} onPress={link} />
            <Bonus />
          </View>
        )}
      </View>
      <MyPageAppearance />
      {isLoggedIn ? (
        <View style={styles.card}>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('settings.account.title')}
          </Text>
          <IconTextButton
            title={t('settings.account.signOut')}
            variant="outline"
            disabled={isBusy}
            onPress={() => leave('signOut', account.signOut)}
          />
          <IconTextButton
            title={t('settings.account.delete')}
            variant="ghost"
            disabled={isBusy}
            onPress={() => leave('delete', account.deleteUser)}
          />
        </View>
      ) : null}
    </ScrollView>
  );
}

function Person() {
  const { t } = useTranslation();
  const { text } = useTheme().colors.ui;
  const styles = useThemedStyles(createStyles);
  const { user, profile } = useAppSelector((state) => state.auth);
  return (
    <View style={styles.person}>
      <View style={styles.avatar}>
        {user?.photoURL ? (
          <Image source={{ uri: user.photoURL }} style={StyleSheet.absoluteFill} />
        ) : (
          <User size={IconSizes.xl} color={text.primary} />
        )}
      </View>
      <View style={styles.names}>
        <Text style={styles.name}>{profile?.name || user?.displayName || t('common.guest')}</Text>
        {user?.email ? <Text style={styles.detail}>{user.email}</Text> : null}
      </View>
    </View>
  );
}

function Balance() {
  const { t, i18n } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const { points, initialized } = useAppSelector((state) => state.points);
  return (
    <View accessible style={styles.balance}>
      <PointsIcon size={32} />
      <Text style={styles.caption}>{t('points.pointsBalance')}</Text>
      <Text style={styles.points}>{initialized ? points.toLocaleString(i18n.language) : '–'}</Text>
    </View>
  );
}

function Bonus() {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.bonus}>
      <Gift size={IconSizes.md} color={palette.primary.text} />
      <Text style={styles.bonusText}>{t('auth.signInBenefits.bonusPoints')}</Text>
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) => {
  const { ui, palette, nuvel } = colors;
  const row = { flexDirection: 'row', alignItems: 'center', gap: SPACING.md } as const;
  return StyleSheet.create({
    page: { padding: SPACING.md, gap: SPACING.md },
    card: {
      gap: SPACING.md,
      padding: SPACING.md,
      borderRadius: BORDER_RADIUS.xxl,
      backgroundColor: ui.background.card,
    },
    person: row,
    avatar: {
      width: 64,
      height: 64,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 32,
      backgroundColor: nuvel.lavender,
    },
    names: { flex: 1 },
    name: { ...typography.preset.headingMedium, color: ui.text.primary },
    detail: { ...typography.preset.bodySmall, color: ui.text.secondary },
    balance: {
      ...row,
      padding: SPACING.md,
      borderRadius: BORDER_RADIUS.md,
      backgroundColor: ui.background.subtle,
    },
    caption: { ...typography.preset.bodyMediumMedium, flex: 1, color: ui.text.primary },
    points: { ...typography.preset.headingLarge, color: ui.text.primary },
    invitation: { gap: SPACING.sm },
    bonus: { ...row, gap: SPACING.xs, justifyContent: 'center' },
    bonusText: { ...typography.preset.bodySmallBold, color: palette.primary.text },
    heading: { ...typography.preset.headingSmall, color: ui.text.primary },
  });
};
