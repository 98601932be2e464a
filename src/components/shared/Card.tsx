import { StyleSheet, View, type ViewProps } from 'react-native';

import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

/** The rounded surface under things that belong together. */
export function Card({ style, ...props }: ViewProps) {
  const { card } = useTheme().colors.ui.background;
  return <View {...props} style={[styles.card, { backgroundColor: card }, style]} />;
}

const styles = StyleSheet.create({
  card: { gap: SPACING.md, padding: SPACING.md, borderRadius: BORDER_RADIUS.xxl },
});
