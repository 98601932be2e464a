import { StyleSheet, View } from 'react-native';

import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';

const HEIGHTS = [6, 11, 8, 12];

const swings = HEIGHTS.map((_, index) =>
  motion({
    animationName: { from: { transform: [{ scaleY: 1 }] }, to: { transform: [{ scaleY: 0.4 }] } },
    animationDuration: 260,
    animationDelay: index * 90,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  }),
);

/** The marks of a voice; they swing while it speaks. */
export function AudioBars({ active, color }: { active: boolean; color: string }) {
  const reducedMotion = useReducedMotion();
  // Most of a list's bars never move.
  const Bar = active ? AnimatedView : View;
  return (
    <View style={styles.row}>
      {HEIGHTS.map((height, index) => (
        <Bar
          key={index}
          style={[styles.bar, { height, backgroundColor: color }, active && !reducedMotion && swings[index]]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 12 },
  bar: { width: 2.5, borderRadius: 1.25 },
});
