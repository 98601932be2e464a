/** A phone's list stays at its end by itself. */
export const stayAtEnd = (_list: unknown) => {};

/** A phone reads its rows out by their places. */
export const orderRows = (_list: unknown) => {};

export const keyboardProps = {
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
} as const;
