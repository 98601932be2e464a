export * from './screens';

/** An effect: has them there before somebody opens one. Phones have them already. */
export const prepareScreens = (): (() => void) | void => {};
