import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AnimatedView, enter, type Entrance } from '@/platform/animated';
import { BORDER_RADIUS, SPACING, useTheme } from '@/theme';

interface ArtCardProps {
  picture: number | undefined;
  /** How much of the picture the dark before it takes, 0 to 1. */
  shade: number;
  /** How it comes, when it has just come. */
  entrance?: Entrance;
  label: string;
  isHeading?: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Words over a picture of the game. */
export function ArtCard({ picture, shade, entrance, label, isHeading, style, children }: ArtCardProps) {
  const { dark } = useTheme().colors.ui.background;
  return (
    <AnimatedView
      accessible
      accessibilityRole={isHeading ? 'header' : 'summary'}
      accessibilityLabel={label}
      entering={entrance && enter(entrance, 0, 500)}
      style={[styles.card, { backgroundColor: dark }, style]}
    >
      {picture ? <Image source={picture} resizeMode="cover" style={styles.whole} /> : null}
      <View style={[styles.whole, { backgroundColor: dark, opacity: shade }]} />
      <View style={[styles.texts, isHeading && styles.heading]}>{children}</View>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', borderRadius: BORDER_RADIUS.lg, overflow: 'hidden' },
  whole: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  texts: { rowGap: SPACING.xs, padding: SPACING.md },
  // As low as can be: it comes before what is told, which has little room.
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: SPACING.sm,
    paddingVertical: SPACING.sm,
  },
});
