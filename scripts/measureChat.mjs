import { introduce } from './introduced.mjs';
import { longestFrame } from './measureFrames.mjs';

const OPENINGS = 5;
const CHATS = [20, 10_000];
const VIEWPORT = { width: 390, height: 844 };
/** Time to load fonts, and to get ready for a fast scroll. */
const SETTLE_MS = 2500;
/** Far longer than the slowest machine takes to show a message. */
const PATIENCE_MS = 30_000;
/** As fast as a thumb can fling, in points and points a second. */
const FLING = { yDistance: 12_000, speed: 12_000, gestureSourceType: 'mouse' };

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/**
 * A short chat and a very long one of the gallery, whose replies may have the hints of a lesson: each step as the user
 * feels it, in milliseconds.
 */
export async function measureChats(browser, port, cpuSlowdown, lesson) {
  const results = Object.fromEntries(CHATS.map((count) => [count, []]));
  // In turns, as the machine may have other work at times.
  for (let opening = 0; opening < OPENINGS; opening++) {
    for (const count of CHATS)
      results[count].push(await openAndUse(browser, port, cpuSlowdown, { chat: `${count}`, lesson }));
  }
  return Object.fromEntries(
    CHATS.map((count) => {
      const steps = Object.keys(results[count][0]);
      const middle = (step) => Math.round(median(results[count].map((result) => result[step])));
      return [`${count} messages`, Object.fromEntries(steps.map((step) => [step, middle(step)]))];
    }),
  );
}

async function openAndUse(browser, port, rate, chosen) {
  const context = await introduce(await browser.newContext({ viewport: VIEWPORT, reducedMotion: 'reduce' }));
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await page.addInitScript((patience) => {
    /** Resolves when the text is painted where the user sees it. */
    window.seen = async (text) => {
      const end = performance.now() + patience;
      const isSeen = (element) => {
        const { top, bottom } = element.getBoundingClientRect();
        const isVisible = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
        return isVisible && top > 0 && bottom < innerHeight;
      };
      while (performance.now() < end) {
        // A long list keeps its rows in no order.
        const found = [...document.querySelectorAll('[dir=auto]')].filter((one) =>
          one.textContent.includes(text),
        );
        const wasSeen = found.some(isSeen);
        await new Promise(requestAnimationFrame);
        if (wasSeen) return performance.now();
      }
      throw new Error(`"${text}" never came into view.`);
    };
  }, PATIENCE_MS);
  await page.goto(`http://127.0.0.1:${port}/gallery`);
  await page.waitForFunction(() => window.choose);
  await page.waitForTimeout(SETTLE_MS);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
  const open = await page.evaluate(async (choices) => {
    window.choose(choices);
    const time = await window.seen('guarding it ever since');
    return time - performance.getEntriesByName('chat')[0].startTime;
  }, chosen);
  await page.waitForTimeout(SETTLE_MS);

  await page.getByRole('textbox').focus();
  const keys = [];
  for (const key of 'Hello') {
    const frame = page.evaluate(async () => {
      const pressed = new Promise((resolve) =>
        addEventListener('keydown', (event) => resolve(event.timeStamp), { once: true, capture: true }),
      );
      window.isListening = true;
      const time = await pressed;
      await new Promise(requestAnimationFrame);
      await new Promise((painted) => setTimeout(painted));
      return performance.now() - time;
    });
    await page.waitForFunction(() => window.isListening);
    await page.keyboard.press(key);
    keys.push(await frame);
    await page.evaluate(() => (window.isListening = false));
  }

  const send = await page.getByRole('button', { name: 'Send message' }).evaluate(async (button) => {
    const tapped = performance.now();
    button.click();
    return (await window.seen('Hello')) - tapped;
  });
  // The reply has come to its end.
  await page.waitForTimeout(2 * SETTLE_MS);

  const scroll = (distance) =>
    session.send('Input.synthesizeScrollGesture', { x: 190, y: 300, ...FLING, yDistance: distance });
  await scroll(4000);
  await page.getByRole('button', { name: /^Show previous messages/ }).click();
  await page.waitForTimeout(SETTLE_MS);
  const longest = await longestFrame(page, () => scroll(FLING.yDistance));
  await context.close();
  return { open, send, 'key press': median(keys), 'longest frame in a fling': longest };
}
