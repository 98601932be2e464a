import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/shared/AppText';
import { formatNumber } from '@/i18n/numbers';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

interface BarProps {
  /** 0 to 1. */
  share: number;
  label: string;
  isSoft?: boolean;
}

export function Bar({ share, label, isSoft = false }: BarProps) {
  const { palette, ui } = useTheme().colors;
  const filled = Math.round(Math.min(1, Math.max(0, share)) * 100);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={filled}
      style={[styles.track, { backgroundColor: ui.background.default }]}
    >
      <View
        style={[
          styles.fill,
          { width: `${filled}%`, backgroundColor: palette.primary.main },
          isSoft && styles.soft,
        ]}
      />
    </View>
  );
}

interface StatBarProps {
  label: string;
  value: number;
  max: number;
  isSoft?: boolean;
}

/** How much there is of what there can be. */
export function StatBar({ label, value, max, isSoft }: StatBarProps) {
  return (
    <View style={styles.stat}>
      <AppText preset="bodySmall" color="secondary" style={styles.label}>
        {label}
      </AppText>
      <View style={styles.rest}>
        <Bar share={max > 0 ? value / max : 0} label={label} isSoft={isSoft} />
      </View>
      <AppText preset="bodySmallMedium" style={styles.value}>
        {`${formatNumber(value)} / ${formatNumber(max)}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: BORDER_RADIUS.pill },
  soft: { opacity: 0.5 },
  stat: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  label: { width: 72 },
  rest: { flex: 1 },
  value: { minWidth: 72, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
