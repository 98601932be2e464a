import { Clock, X } from 'phosphor-react-native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { PressableScale } from '@/components/shared/PressableScale';
import { useTranslation } from '@/i18n';
import { IconSizes, SPACING, useTheme } from '@/theme';

const LONG_MS = 30_000;

/** Says that the voice of a reply takes unusually long, until it is there or the user has read that. */
export function LongWaitNotification({ isWaiting, after = LONG_MS }: { isWaiting: boolean; after?: number }) {
  const { t } = useTranslation();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setShown(true), after);
    return () => {
      clearTimeout(timer);
      setShown(false);
    };
  }, [isWaiting, after]);
  return isShown ? <Strip message={t('chat.voice.longWaitMessage')} onClose={() => setShown(false)} /> : null;
}

function Strip({ message, onClose }: { message: string; onClose: () => void }) {
  const { t } = useTranslation();
  const { palette } = useTheme().colors;
  return (
    <View role="status" style={[styles.strip, { backgroundColor: palette.primary.light }]}>
      <Clock size={IconSizes.xs} color={palette.primary.text} />
      <AppText preset="bodySmall" style={styles.message}>
        {message}
      </AppText>
      <PressableScale accessibilityLabel={t('common.close')} onPress={onClose} style={styles.close}>
        <X size={IconSizes.sm} color={palette.primary.text} />
      </PressableScale>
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
