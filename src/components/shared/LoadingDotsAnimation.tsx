import { StyleSheet, View } from 'react-native';

import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { useTheme } from '@/theme';

const CYCLE_MS = 1350;
const STEP_MS = 150;
const DOTS = [0, 1, 2, 3];

const RESTING = { opacity: 0.3, transform: [{ translateY: 0 }, { scale: 1 }] };

/** The last dot has settled before the cycle ends. */
const hop = (size: number, index: number) =>
  motion({
    animationName: {
      '0%': RESTING,
      '24%': { opacity: 1, transform: [{ translateY: -0.7 * size }, { scale: 1.35 }] },
      '54%': RESTING,
      '100%': RESTING,
    },
    animationDuration: CYCLE_MS,
    animationDelay: index * STEP_MS,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  });

/** Four dots that light up and hop one after the other. */
export function LoadingDotsAnimation({ size = 160, color }: { size?: number; color?: string }) {
  const { main } = useTheme().colors.palette.primary;
  const reducedMotion = useReducedMotion();
  const box = Math.floor(size);
  const dot = box * 0.085;
  const shape = { width: dot, height: dot, borderRadius: dot / 2, backgroundColor: color ?? main };
  return (
    <View style={[styles.row, { width: box, height: box, gap: dot }]}>
      {DOTS.map((index) => (
        <AnimatedView
          key={index}
          style={[shape, reducedMotion ? styles.still : [styles.resting, hop(dot, index)]]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  resting: { opacity: RESTING.opacity },
  still: { opacity: 0.7 },
});
