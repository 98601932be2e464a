/** A phone's list stays at its end by itself. */
export const stayAtEnd = (_list: unknown) => {};

/** A phone's list moves by itself. */
export const glide = (_list: unknown, _growth: number) => {};

/** A phone reads its rows out by their places. */
export const orderRows = (_list: unknown) => {};

export const keyboardProps = {
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
} as const;

/** A phone has no wheel. */
export const onWheel = (_turn: (isUp: boolean) => void) => ({});

/** A phone reads out nothing that is wholly transparent. */
export const FADED = { opacity: 0.011 };
