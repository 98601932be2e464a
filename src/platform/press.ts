import type { GestureResponderEvent } from 'react-native';

export interface Press {
  /** Milliseconds, from wherever. */
  at: number;
  /** Where on the pressed view the finger was; null when it was pressed by other means. */
  place: { x: number; y: number } | null;
}

export const readPress = ({ nativeEvent }: GestureResponderEvent): Press => ({
  at: performance.now(),
  place: Number.isFinite(nativeEvent.locationX)
    ? { x: nativeEvent.locationX, y: nativeEvent.locationY }
    : null,
});
