import { bringCrowd } from './crowd.mjs';
import { introduce } from './introduced.mjs';
import { longestFrame } from './measureFrames.mjs';

const VIEWPORT = { width: 390, height: 844 };
/** Forty rows beside those that are always there. */
const CROWD = 80;
const SETTLE_MS = 3000;
/** As fast as a thumb can fling, in points and points a second. */
const FLING = { x: 190, y: 500, yDistance: -12_000, speed: 6000, gestureSourceType: 'mouse' };

/** The longest frame while one scrolls through dozens of rows of characters, in milliseconds. */
export async function measureRows(browser, port, cpuSlowdown) {
  const context = await introduce(
    await browser.newContext({ viewport: VIEWPORT, reducedMotion: 'reduce', locale: 'en-US' }),
  );
  const address = `http://127.0.0.1:${port}/`;
  const open = async () => {
    const page = await context.newPage();
    await page.goto(address);
    await page.getByRole('button', { name: 'Start chat' }).waitFor();
    return page;
  };
  await (await open()).close();
  await bringCrowd(context, address, CROWD);

  const page = await open();
  await page.getByRole('tab', { name: 'Classic' }).click();
  await page.waitForTimeout(SETTLE_MS);
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: cpuSlowdown });
  const longest = await longestFrame(page, () => session.send('Input.synthesizeScrollGesture', FLING));
  await context.close();
  return Math.round(longest);
}
