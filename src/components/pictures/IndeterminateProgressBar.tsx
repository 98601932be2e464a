import { StyleSheet, View } from 'react-native';

import { AnimatedView, motion } from '@/platform/animated';
import { isRightToLeft } from '@/platform/direction';
import { useReducedMotion } from '@/platform/motion';
import { BORDER_RADIUS, useTheme } from '@/theme';

const CYCLE_MS = 1100;
/** The fill's share of the track. */
const SHARE = 0.35;

/** From before the track to behind it, in widths of the fill. */
const BEFORE = { transform: [{ translateX: '-100%' }] } as const;
const BEHIND = { transform: [{ translateX: `${100 / SHARE}%` }] } as const;

const running = (from: object, to: object) =>
  motion({
    animationName: { from, to },
    animationDuration: CYCLE_MS,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  });
const RUNNING = { ltr: running(BEFORE, BEHIND), rtl: running(BEHIND, BEFORE) };

/** Says that something is being made, and not how far it is. */
export function IndeterminateProgressBar({ label }: { label: string }) {
  const { palette, ui } = useTheme().colors;
  const reducedMotion = useReducedMotion();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      style={[styles.track, { backgroundColor: ui.background.disabled }]}
    >
      <AnimatedView
        style={[
          styles.fill,
          { backgroundColor: palette.primary.main },
          reducedMotion ? styles.still : isRightToLeft() ? RUNNING.rtl : RUNNING.ltr,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: BORDER_RADIUS.sm, overflow: 'hidden' },
  fill: {
    position: 'absolute',
    left: 0,
    height: '100%',
    width: `${SHARE * 100}%`,
    borderRadius: BORDER_RADIUS.sm,
  },
  still: { left: `${((1 - SHARE) / 2) * 100}%` },
});
