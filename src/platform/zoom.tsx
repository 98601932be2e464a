import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useReducedMotion } from './motion';

export interface ZoomProps {
  children: ReactNode;
  /** Names it to those who zoom with the keyboard. */
  label: string;
}

const MOST_ZOOM = 4;
const TAPPED_ZOOM = 2.5;

/** Fills its place, and lets two fingers or a double tap bring what it shows nearer. */
export function Zoom({ children }: ZoomProps) {
  const reducedMotion = useReducedMotion();
  const size = useSharedValue({ width: 0, height: 0 });
  const near = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  /** No edge of it comes into the place. */
  const move = (toNear: number, toX: number, toY: number, duration = 0) => {
    'worklet';
    const next = Math.min(MOST_ZOOM, Math.max(1, toNear));
    const { width, height } = size.get();
    const [mostX, mostY] = [((next - 1) * width) / 2, ((next - 1) * height) / 2];
    const go = (value: number) => (duration ? withTiming(value, { duration }) : value);
    near.set(go(next));
    x.set(go(Math.min(mostX, Math.max(-mostX, toX))));
    y.set(go(Math.min(mostY, Math.max(-mostY, toY))));
  };

  // Step by step: both go on while the other begins.
  const pinch = Gesture.Pinch().onChange(({ scaleChange }) => {
    move(near.get() * scaleChange, x.get() * scaleChange, y.get() * scaleChange);
  });
  const pan = Gesture.Pan()
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => move(near.get(), x.get() + changeX, y.get() + changeY));
  const tap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((touch) => {
      const { width, height } = size.get();
      const next = near.get() > 1 ? 1 : TAPPED_ZOOM;
      move(
        next,
        (width / 2 - touch.x) * (next - 1),
        (height / 2 - touch.y) * (next - 1),
        reducedMotion ? 0 : 200,
      );
    });
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: near.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, tap)}>
      <Animated.View
        style={styles.place}
        onLayout={({ nativeEvent: { layout } }) => size.set({ width: layout.width, height: layout.height })}
      >
        <Animated.View style={[styles.place, style]}>{children}</Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ place: { flex: 1, overflow: 'hidden' } });
