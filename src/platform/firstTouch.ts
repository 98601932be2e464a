/** A phone's apps may always be heard; browsers are silent until somebody has touched the page. */
export const maySound = (): boolean => true;

/** Whether a sound was refused for that reason. */
export const isTouchMissing = (_error: unknown): boolean => false;

/** Tells of the next touch, once, at the moment in which a sound may begin. Gives back how to stop waiting. */
export const onNextTouch =
  (_listener: () => void): (() => void) =>
  () => {};
