import { isRightToLeft } from './direction';

/* For browsers alone, which count to the left from zero down in a text that runs to the left. */

const REST_MS = 100;

const waiting = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>();

/** Makes of a scroll listener one that hears only where the scrolling ends. Not every browser tells that. */
export const onceAtRest =
  (tell: (x: number) => void) =>
  ({ currentTarget: element }: { currentTarget: HTMLElement }): void => {
    clearTimeout(waiting.get(element));
    waiting.set(
      element,
      setTimeout(() => element.isConnected && tell(Math.abs(element.scrollLeft)), REST_MS),
    );
  };

export function scrollSideways(element: HTMLElement, x: number, animated: boolean): void {
  element.scrollTo({ left: isRightToLeft() ? -x : x, behavior: animated ? 'smooth' : 'instant' });
}
