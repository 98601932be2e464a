import { introduce } from './introduced.mjs';
import { longestFrame } from './measureFrames.mjs';

/** As many as a new user can pay. */
const PICTURES = 5;
const SHOWN = '[role=img] img';

/** The middling longest frame of the page while the app paints an avatar, from the tap until it is there, in ms. */
export async function measurePictures(browser, port) {
  const context = await introduce(await browser.newContext({ viewport: { width: 390, height: 844 } }));
  const page = await context.newPage();
  await page.goto(`http://127.0.0.1:${port}/gallery?pictures=on`);
  const paint = page.getByRole('button', { name: /^Generate Avatar/ });
  await paint.waitFor();
  // The visitor is being signed in.
  await page.waitForTimeout(3000);
  const frames = [];
  for (let picture = 0; picture < PICTURES; picture++) {
    const last = await page.evaluate((shown) => document.querySelector(shown)?.src, SHOWN);
    const frame = await longestFrame(page, async () => {
      await paint.click();
      await page.waitForFunction(
        ([shown, src]) => {
          const image = document.querySelector(shown);
          return image && image.src !== src && image.complete;
        },
        [SHOWN, last],
      );
    });
    frames.push(frame);
  }
  await context.close();
  return Math.round(frames.sort((a, b) => a - b)[Math.floor(PICTURES / 2)]);
}
