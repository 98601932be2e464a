import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { toPercent } from '@/rules/rpg/goals';
import { BORDER_RADIUS, useTheme } from '@/theme';

interface MeterProps {
  value: number;
  max: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** A bar for the eye alone; whatever it stands in says the numbers. */
export function Meter({ value, max, color, style }: MeterProps) {
  const { subtle } = useTheme().colors.ui.background;
  return (
    <View aria-hidden style={[styles.track, { backgroundColor: subtle }, style]}>
      <View style={[styles.fill, { width: `${toPercent(value, max)}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: BORDER_RADIUS.pill, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: BORDER_RADIUS.pill },
});
