import type { Page } from '@playwright/test';

import { isFirefox, touch } from './firefox';

interface Finger {
  down: (x: number, y: number) => Promise<unknown>;
  move: (x: number, y: number) => Promise<unknown>;
  up: () => Promise<unknown>;
}

/** A finger on the page, which must have `hasTouch`. */
export async function layFinger(page: Page): Promise<Finger> {
  if (isFirefox(page.context().browser())) {
    const moveTo = (x: number, y: number) =>
      ({ type: 'pointerMove', x: Math.round(x), y: Math.round(y) }) as const;
    return {
      down: (x, y) => touch(page, [moveTo(x, y), { type: 'pointerDown', button: 0 }]),
      move: (x, y) => touch(page, [moveTo(x, y)]),
      up: () => touch(page, [{ type: 'pointerUp', button: 0 }]),
    };
  }
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    down: (x, y) => send('touchStart', { x, y }),
    move: (x, y) => send('touchMove', { x, y }),
    up: () => send('touchEnd'),
  };
}
