import { StyleSheet, Text, View } from 'react-native';

import { IconTextButton } from '@/components/shared/IconTextButton';
import { useTranslation } from '@/i18n';
import { SPACING, useThemedStyles, type Theme } from '@/theme';

interface InitializationErrorViewProps {
  onRetry: () => void;
  /** "migration": an account could not be carried over. */
  kind?: string;
  onResume?: () => void;
  resumeBusy?: boolean;
}

/** In place of the app, when it could not start. */
export function InitializationErrorView({
  onRetry,
  kind,
  onResume,
  resumeBusy = false,
}: InitializationErrorViewProps) {
  const { t } = useTranslation();
  const styles = useThemedStyles(createStyles);
  const isTransfer = kind === 'migration';
  const [title, message, retry] = isTransfer
    ? ['auth.accountMigration.title', 'auth.accountMigration.message', 'auth.accountMigration.retry']
    : ['common.error.title', 'common.error.unexpected', 'common.retry'];
  return (
    <View style={styles.screen}>
      <Text accessibilityRole="header" style={styles.title}>
        {t(title!)}
      </Text>
      <Text style={styles.message}>{t(message!)}</Text>
      {isTransfer && onResume ? (
        <IconTextButton title={t('auth.accountMigration.resume')} loading={resumeBusy} onPress={onResume} />
      ) : null}
      <IconTextButton title={t(retry!)} disabled={resumeBusy} onPress={onRetry} />
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SPACING.md,
      padding: SPACING.lg,
      backgroundColor: colors.ui.background.default,
    },
    title: { ...typography.preset.headingMedium, color: colors.ui.text.primary, textAlign: 'center' },
    message: {
      ...typography.preset.bodyLarge,
      marginBottom: SPACING.sm,
      color: colors.ui.text.secondary,
      textAlign: 'center',
    },
  });
