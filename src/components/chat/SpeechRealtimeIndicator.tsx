import { StyleSheet } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

/** What is being heard, above the composer. */
export function SpeechRealtimeIndicator({
  realtimeText,
  remainingTime = 0,
}: {
  realtimeText: string;
  /** Seconds. */
  remainingTime?: number;
}) {
  const { paper } = useTheme().colors.ui.background;
  return realtimeText ? (
    <AppText
      preset="bodyLarge"
      numberOfLines={2}
      role="status"
      style={[styles.line, { backgroundColor: paper }]}
    >
      {remainingTime > 0 ? `${realtimeText} (${remainingTime}s)` : realtimeText}
    </AppText>
  ) : null;
}

const styles = StyleSheet.create({
  line: {
    marginHorizontal: SPACING.sm,
    marginBottom: SPACING.xs,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderRadius: BORDER_RADIUS.lg,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
