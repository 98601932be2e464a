/** A browser's keyboard works tabs, radio buttons, boxes and switches. Phones do that themselves. */
export const followControlKeys = (): (() => void) => () => {};
