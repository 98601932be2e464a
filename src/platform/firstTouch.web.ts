import type * as Phone from './firstTouch';

// Some browsers can't tell; the sound then tries, and may be refused.
export const maySound: typeof Phone.maySound = () => navigator.userActivation?.hasBeenActive ?? true;

export const isTouchMissing: typeof Phone.isTouchMissing = (error) =>
  (error as Error | null)?.name === 'NotAllowedError';

const EVENTS = ['pointerup', 'keydown'];

export const onNextTouch: typeof Phone.onNextTouch = (listener) => {
  const stop = () => EVENTS.forEach((event) => window.removeEventListener(event, hear, true));
  const hear = () => {
    stop();
    listener();
  };
  // Before anything on the page can keep it to itself.
  EVENTS.forEach((event) => window.addEventListener(event, hear, true));
  return stop;
};
