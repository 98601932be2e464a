import type * as Phone from './press';

/** A browser tells of a press by a click or a key, on a busy page later than it was. */
export const readPress: typeof Phone.readPress = ({ nativeEvent }) => {
  const { timeStamp, offsetX, offsetY, detail } = nativeEvent as unknown as MouseEvent;
  return { at: timeStamp, place: detail ? { x: offsetX, y: offsetY } : null };
};
