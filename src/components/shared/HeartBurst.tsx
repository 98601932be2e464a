import { Heart } from 'phosphor-react-native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedView, motion } from '@/platform/animated';
import { leftToRight } from '@/platform/direction';
import { useReducedMotion } from '@/platform/motion';
import { useTheme } from '@/theme';

const SIZE = 110;
const DURATION_MS = 980;

/** In within 80 ms, out in the last 400. */
const fade = motion({
  animationName: {
    '0%': { opacity: 0 },
    '8%': { opacity: 1 },
    '59%': { opacity: 1 },
    '100%': { opacity: 0 },
  },
  animationDuration: DURATION_MS,
  animationTimingFunction: 'linear',
  animationFillMode: 'forwards',
});

const scaled = (scale: number) => ({ transform: [{ scale }] });
const pop = motion({
  animationName: {
    '0%': scaled(0),
    '55%': scaled(1.2),
    '75%': scaled(0.97),
    '100%': scaled(1),
  },
  animationDuration: 450,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'forwards',
});

interface HeartBurstProps {
  /** The centre, in the parent's coordinates. */
  x: number;
  y: number;
  onFinish?: () => void;
}

/** A heart that pops up and fades. For a new one, mount a new one. */
export function HeartBurst({ x, y, onFinish = () => {} }: HeartBurstProps) {
  const { error } = useTheme().colors.palette;
  const reducedMotion = useReducedMotion();
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    const timer = setTimeout(() => finish(), DURATION_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    // Touches count from the left in every language.
    <View {...leftToRight} aria-hidden style={[leftToRight.style, styles.layer]}>
      <AnimatedView style={[styles.place, { left: x - SIZE / 2, top: y - SIZE / 2 }, fade]}>
        <AnimatedView style={!reducedMotion && pop}>
          <Heart size={SIZE} weight="fill" color={error.text} />
        </AnimatedView>
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  place: { position: 'absolute', width: SIZE, height: SIZE },
});
