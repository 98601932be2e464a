import type { GestureResponderEvent } from 'react-native';

/** Where on the pressed view the finger was. Null when it was pressed by other means. */
export const pressPlace = ({ nativeEvent }: GestureResponderEvent): { x: number; y: number } | null =>
  Number.isFinite(nativeEvent.locationX) ? { x: nativeEvent.locationX, y: nativeEvent.locationY } : null;
