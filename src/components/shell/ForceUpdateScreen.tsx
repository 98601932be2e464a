import { ArrowCircleUp } from 'phosphor-react-native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { appVersion } from '@/platform/buildSettings';
import { openStorePage } from '@/platform/storePage';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';
import { BORDER_RADIUS, SPACING, useTheme, useThemedStyles, type Theme } from '@/theme';

/** Covers the app when its version is too old to go on with. */
export function ForceUpdateScreen() {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  const styles = useThemedStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    void FirebaseAnalyticsService.getInstance().logEvent('force_update_gate_shown', {
      app_version: appVersion ?? 'unknown',
    });
  }, []);

  return (
    <View
      accessibilityViewIsModal
      style={[styles.screen, { paddingTop: top + SPACING.xl, paddingBottom: bottom + SPACING.xl }]}
    >
      <View style={styles.card}>
        <ArrowCircleUp size={48} color={palette.secondary.text} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('common.update.required')}
        </Text>
        <Text style={styles.message}>{t('common.update.message')}</Text>
        <IconTextButton fullWidth title={t('common.update.button')} onPress={openStorePage} />
      </View>
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    screen: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SPACING.xl,
      backgroundColor: colors.ui.background.default,
    },
    card: {
      width: '100%',
      maxWidth: 320,
      alignItems: 'center',
      gap: SPACING.md,
      padding: SPACING.lg,
      borderRadius: BORDER_RADIUS.lg,
      borderWidth: 1,
      borderColor: colors.ui.border,
      backgroundColor: colors.ui.background.paper,
    },
    title: { ...typography.preset.headingMedium, color: colors.ui.text.primary, textAlign: 'center' },
    message: { ...typography.preset.bodyLarge, color: colors.ui.text.secondary, textAlign: 'center' },
  });
