import { introduce } from './introduced.mjs';

const SWIPES = 9;
/** Further than half a card, so that it turns however slowly the finger moves. */
const DISTANCE = 560;

/** The middling time from lifting the finger until the next card of Home's deck stands still, with its picture. */
export async function measureDeck(browser, port, slowdown) {
  const context = await introduce(
    await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true }),
  );
  const page = await context.newPage();
  await page.goto(`http://127.0.0.1:${port}/gallery?deck=${SWIPES + 3}`);
  await page.waitForSelector('[data-testid=deck-paging-viewport] img');
  // The first card has settled, too.
  await page.waitForTimeout(2000);
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const touch = (type, y) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 170, y }] });

  const times = [];
  for (let swipe = 1; swipe <= SWIPES; swipe++) {
    const settled = page.evaluate(
      (next) =>
        new Promise((resolve) => {
          const card = document.querySelector('[data-testid=deck-paging-viewport] > div').children[next];
          let lifted;
          addEventListener('touchend', ({ timeStamp }) => (lifted = timeStamp), {
            capture: true,
            once: true,
          });
          const look = (now) => {
            const offset = card.getBoundingClientRect().top - card.parentElement.getBoundingClientRect().top;
            const isThere = !card.inert && card.querySelector('img')?.complete;
            if (lifted && isThere && Math.abs(offset) < 1) resolve(now - lifted);
            else requestAnimationFrame(look);
          };
          look();
        }),
      swipe,
    );
    await touch('touchStart', 700);
    for (let moved = 20; moved <= DISTANCE; moved += 20) await touch('touchMove', 700 - moved);
    await touch('touchEnd');
    times.push(await settled);
  }
  await context.close();
  return Math.round(times.sort((a, b) => a - b)[Math.floor(SWIPES / 2)]);
}
