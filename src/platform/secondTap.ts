/** Keeps the second tap of a double one from a screen or dialog that came or went under it. Only browsers need it. */
export const guardSecondTap = (): (() => void) => () => {};
