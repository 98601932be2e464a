import type * as Phone from './pressPlace';

/** A browser tells of a press by a click, or by a key. */
export const pressPlace: typeof Phone.pressPlace = ({ nativeEvent }) => {
  const { offsetX, offsetY, detail } = nativeEvent as unknown as MouseEvent;
  return detail ? { x: offsetX, y: offsetY } : null;
};
