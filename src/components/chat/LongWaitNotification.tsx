import { Clock, X } from 'phosphor-react-native';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { IconSizes, SPACING, useTheme } from '@/theme';

/** A strip that says why something takes long. Without `onClose` it stays. */
export function LongWaitNotification({ message, onClose }: { message: string; onClose?: () => void }) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  return (
    <View role="status" style={[styles.strip, { backgroundColor: palette.primary.light }]}>
      <Clock size={IconSizes.xs} color={palette.primary.text} />
      <AppText preset="bodySmall" style={styles.message}>
        {message}
      </AppText>
      {onClose ? (
        <PressableScale accessibilityLabel={t('common.close')} onPress={onClose} style={styles.close}>
          <X size={IconSizes.sm} color={palette.primary.text} />
        </PressableScale>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
  },
  message: { flex: 1 },
  close: { padding: SPACING.xs },
});
