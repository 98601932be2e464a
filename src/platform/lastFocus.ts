/** Remembers where the keyboard is on the screen, below dialogs and sheets. */
export const followFocus = (): (() => void) => () => {};

/** Brings it back there when a dialog has gone and left it nowhere. Phones do that themselves. */
export function returnFocus(): void {}
