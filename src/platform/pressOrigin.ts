/**
 * Keeps a press that began elsewhere from a screen, dialog or sheet that came under it: the end of a long press, and
 * the second tap of a double one. Only browsers need it; on phones a touch belongs to what it began on.
 */
export const guardPresses = (): (() => void) => () => {};
