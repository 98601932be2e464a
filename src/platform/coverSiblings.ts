import type { View } from 'react-native';

/** Keeps the keyboard out of all that stands beside a cover, until the answer is called. Phones have none to keep out. */
export const coverSiblings =
  (_cover: View | null): (() => void) =>
  () => {};
