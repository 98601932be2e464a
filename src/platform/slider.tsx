import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { isRightToLeft } from './direction';

export interface SliderProps {
  value: number;
  /** From 0 to 1. */
  step: number;
  onChange: (value: number) => void;
  label: string;
  /** What a screen reader says of the value. */
  spoken: string;
  color: string;
  trackColor: string;
}

const THUMB = 20;

export const snap = (value: number, step: number): number =>
  Number((Math.round(Math.min(1, Math.max(0, value)) / step) * step).toFixed(4));

export function Slider({ value, step, onChange, label, spoken, color, trackColor }: SliderProps) {
  const [width, setWidth] = useState(0);
  const left = useRef(0);
  function begin(event: GestureResponderEvent) {
    const { pageX, locationX } = event.nativeEvent;
    left.current = pageX - locationX;
    follow(event);
  }
  function follow({ nativeEvent: { pageX } }: GestureResponderEvent) {
    if (!width) return;
    // Android counts `locationX` from whatever the finger has got to by now.
    const share = (pageX - left.current - THUMB / 2) / (width - THUMB);
    const next = snap(isRightToLeft() ? 1 - share : share, step);
    if (next !== value) onChange(next);
  }
  const filled = `${value * 100}%` as const;
  return (
    <View
      accessible
      // To an iPhone the role "slider" is none that could be moved.
      accessibilityRole="adjustable"
      aria-label={label}
      accessibilityValue={{ text: spoken }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onChange(snap(value + (nativeEvent.actionName === 'increment' ? step : -step), step))
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      // The list around it would scroll away with the finger.
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={follow}
      style={styles.reach}
    >
      <View style={styles.inner}>
        <View style={[styles.track, { backgroundColor: trackColor }]}>
          <View style={[styles.track, { width: filled, backgroundColor: color }]} />
        </View>
        <View style={[styles.thumb, { start: filled, backgroundColor: color }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  reach: { flex: 1, height: 44, justifyContent: 'center', paddingHorizontal: THUMB / 2 },
  // The place of the touch counts from the whole slider.
  inner: { pointerEvents: 'none', justifyContent: 'center', height: THUMB },
  track: { height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    marginStart: -THUMB / 2,
    borderRadius: THUMB / 2,
  },
});
