import type { View } from 'react-native';

/**
 * Keeps the keyboard out of all that stands beside a cover, until the answer is called. With `takesFocus` it goes on
 * within the cover. Phones have none to keep out.
 */
export const coverSiblings =
  (_cover: View | null, _takesFocus?: boolean): (() => void) =>
  () => {};
