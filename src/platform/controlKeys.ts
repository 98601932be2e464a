/** A browser's keyboard works tabs and radio buttons. Phones do that themselves. */
export const followControlKeys = (): (() => void) => () => {};
