import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { GACHA_LANDING_ANGLES, GachaDisc, GachaRim } from '@/assets/art/GachaArt';
import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { AnimatedView, cubicBezier, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import type { GachaResultType } from '@/rules/points/gacha';

const SPIN_MS = 2800;
const WHOLE_TURNS = 3 * 360;
/** With reduced motion it only turns to its place. */
const SHORT_SPIN_MS = 400;

interface GachaWheelProps {
  /** As far as the screen has room for it. */
  size?: number;
  /** Without one the wheel stands still. */
  result?: GachaResultType;
  onLanded?: () => void;
}

/** The wheel of the daily gacha, which turns to the result that is already drawn. */
export function GachaWheel({ size = 340, result, onLanded }: GachaWheelProps) {
  const reducedMotion = useReducedMotion();
  const width = Math.min(size, useFrameSize().width - 80);
  const duration = reducedMotion ? SHORT_SPIN_MS : SPIN_MS;

  const land = useEffectEvent(() => onLanded?.());
  useEffect(() => {
    if (!result) return;
    const timer = setTimeout(() => land(), duration);
    return () => clearTimeout(timer);
  }, [result, duration]);

  const angle = result && GACHA_LANDING_ANGLES[result] + (reducedMotion ? 0 : WHOLE_TURNS);
  return (
    <View style={[styles.wheel, { width, height: width }]}>
      <AnimatedView
        style={[
          styles.disc,
          angle !== undefined &&
            motion({
              animationName: {
                from: { transform: [{ rotate: '0deg' }] },
                to: { transform: [{ rotate: `${angle}deg` }] },
              },
              animationDuration: duration,
              animationTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
              animationFillMode: 'forwards',
            }),
        ]}
      >
        <GachaDisc />
      </AnimatedView>
      <View style={StyleSheet.absoluteFill}>
        <GachaRim />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { alignSelf: 'center', pointerEvents: 'none' },
  // Within the rim, whose drawing is a sixth wider to each side.
  disc: { position: 'absolute', inset: '8.33%' },
});
