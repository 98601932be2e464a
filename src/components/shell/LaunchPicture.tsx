import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { useFrameSize } from '@/hooks/ui/useFrameSize';
import { AnimatedView, cubicBezier, motion } from '@/platform/animated';
import type { ThemeColors } from '@/theme';

/** The picture is drawn in a square of this size, which stands in the middle and is as high as the window. */
const SIZE = 650;
const SUN = { x: 454, y: -176, width: 352 };
const PETALS = [
  { x: -60, y: 30, width: 340, turn: -30 },
  { x: 250, y: 55, width: 205, turn: -22 },
  { x: 462, y: 118, width: 135, turn: -36 },
  { x: -40, y: 500, width: 190, turn: -36 },
  { x: 158, y: 438, width: 130, turn: -30 },
  { x: 250, y: 440, width: 470, turn: -30 },
];
const PETAL_RATIO = 0.66;

const PETAL_MS = 1100;
const petalDelay = (index: number) => 80 + 70 * index;
/** Until the last petal has settled. */
export const PICTURE_MS = petalDelay(PETALS.length - 1) + PETAL_MS;

const STEPS = 20;
const bezier = (t: number, from: number, to: number) =>
  3 * (1 - t) ** 2 * t * from + 3 * (1 - t) * t ** 2 * to + t ** 3;

/** Eases over the whole way; the platform alone would ease from one keyframe to the next. */
const keyframes = <Style,>(styleAt: (progress: number) => Style) =>
  Object.fromEntries(
    Array.from({ length: STEPS + 1 }, (_, step) => {
      const t = step / STEPS;
      return [`${(100 * bezier(t, 0.3, 0.3)).toFixed(1)}%`, styleAt(bezier(t, 0.7, 1))];
    }),
  );

/** A petal drifts in from the upper right, turns a little too far and settles. */
const drift = (index: number, scale: number) =>
  motion({
    animationName: keyframes((progress) => {
      const at = (start: number, beyond: number, end: number) =>
        progress < 0.8
          ? start + ((beyond - start) * progress) / 0.8
          : beyond + ((end - beyond) * (progress - 0.8)) / 0.2;
      return {
        opacity: Math.min(1, progress * 4),
        transform: [
          { translateX: at(380, 20, 0) * scale },
          { translateY: at(-300, -10, 0) * scale },
          { rotate: `${at(-120, 8, 0)}deg` },
        ],
      };
    }),
    animationDuration: PETAL_MS,
    animationDelay: petalDelay(index),
    animationTimingFunction: 'linear',
    animationFillMode: 'backwards',
  });

const rise = (scale: number) =>
  motion({
    animationName: {
      from: {
        opacity: 0,
        transform: [{ translateX: 60 * scale }, { translateY: -80 * scale }, { scale: 0.6 }],
      },
      to: { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] },
    },
    animationDuration: 900,
    animationDelay: 150,
    animationTimingFunction: cubicBezier(0.22, 1, 0.36, 1),
    animationFillMode: 'backwards',
  });

/** A sun and falling petals. */
export function LaunchPicture({ colors, still }: { colors: ThemeColors['brand']['sakura']; still: boolean }) {
  const scale = useFrameSize().height / SIZE;
  const sun = SUN.width * scale;
  return (
    <>
      <Part {...SUN} scale={scale} movement={still ? undefined : rise(scale)}>
        <Svg width={sun} height={sun} viewBox="0 0 2 2">
          <Circle cx="1" cy="1" r="1" fill={colors.sun} />
        </Svg>
      </Part>
      {PETALS.map((petal, index) => (
        <Part key={index} {...petal} scale={scale} movement={still ? undefined : drift(index, scale)}>
          <Svg width={petal.width * scale} height={petal.width * scale * PETAL_RATIO} viewBox="0 0 100 66">
            <Path
              d="M0 38C14 12 52 0 100 4C93 18 87 30 80 36L72 30L70 44C50 70 16 66 0 38Z"
              fill={colors.petal}
            />
          </Svg>
        </Part>
      ))}
    </>
  );
}

interface PartProps {
  x: number;
  y: number;
  width: number;
  turn?: number;
  scale: number;
  movement?: ViewStyle;
  children: ReactNode;
}

/** Placed from the middle, which is the same in both writing directions. */
function Part({ x, y, width, turn = 0, scale, movement, children }: PartProps) {
  const translateX = (x + width / 2 - SIZE / 2) * scale;
  return (
    <View style={[styles.part, { top: y * scale, transform: [{ translateX }] }]}>
      <AnimatedView style={movement}>
        <View style={{ transform: [{ rotate: `${turn}deg` }] }}>{children}</View>
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({ part: { position: 'absolute' } });
