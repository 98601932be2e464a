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
  const before = useSharedValue({ near: 1, x: 0, y: 0 });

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
  const remember = () => {
    'worklet';
    before.set({ near: near.get(), x: x.get(), y: y.get() });
  };

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate(({ scale }) => {
      const from = before.get();
      move(from.near * scale, from.x * scale, from.y * scale);
    });
  const pan = Gesture.Pan()
    .averageTouches(true)
    .onStart(remember)
    .onUpdate(({ translationX, translationY }) => {
      const from = before.get();
      move(near.get(), from.x + translationX, from.y + translationY);
    });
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
