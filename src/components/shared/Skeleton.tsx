import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { AnimatedView, motion } from '@/platform/animated';
import { useReducedMotion } from '@/platform/motion';
import { useTheme } from '@/theme';

interface SkeletonProps {
  width: DimensionValue;
  height: DimensionValue;
  radius?: number;
  /** "wave" for large areas: a light passes over them, over all of them at once. */
  animation?: 'pulse' | 'wave';
  style?: StyleProp<ViewStyle>;
}

const PULSE = motion({
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } },
  animationDuration: 1500,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

/** Stands where something will be once it has loaded. */
export function Skeleton({ width, height, radius = 4, animation = 'pulse', style }: SkeletonProps) {
  const { disabled } = useTheme().colors.ui.background;
  const reducedMotion = useReducedMotion();
  const shape = [styles.block, { width, height, borderRadius: radius, backgroundColor: disabled }, style];
  if (reducedMotion) return <View style={shape} />;
  if (animation === 'pulse') return <AnimatedView style={[shape, PULSE]} />;
  return (
    <View style={shape}>
      <Light />
    </View>
  );
}

function Light() {
  const { paper } = useTheme().colors.ui.background;
  const { width } = useFrameSize();
  const passing = motion({
    animationName: {
      '0%': { transform: [{ translateX: -width / 2 }] },
      '100%': { transform: [{ translateX: width }] },
    },
    animationDuration: 1600,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  });
  return <AnimatedView style={[styles.light, { width: width / 3, backgroundColor: paper }, passing]} />;
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  // From the left in every language: it only passes.
  light: { position: 'absolute', top: 0, bottom: 0, left: 0, opacity: 0.35 },
});
