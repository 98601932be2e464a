import type { Page } from '@playwright/test';

import { expect, expectToast, test } from './helpers/test';

declare global {
  /** The wheel has reached the page. */
  var turned: Promise<unknown>;
}

/** In so many, half a second at best, the next page of a list that reads on would have come. */
const RESTING_FRAMES = 30;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function open(page: Page, choice: string) {
  await page.goto(`/gallery?${choice}`);
  await expect(page.getByText('guarding it ever since').last()).toBeInViewport();
  // They come a little later, and change every line.
  await page.waitForFunction(() => document.fonts.size && document.fonts.status === 'loaded');
}

async function send(page: Page, text: string) {
  await page.getByRole('textbox').fill(text);
  await button(page, 'Send message').click();
}

async function scroll(page: Page, distance: number) {
  await page.mouse.move(190, 400);
  await page.evaluate(() => {
    globalThis.turned = new Promise((resolve) => addEventListener('wheel', resolve, { once: true }));
  });
  await page.mouse.wheel(0, distance);
  await page.evaluate(() => turned.then(() => {}));
  return watch(page);
}

async function showPast(page: Page) {
  await scroll(page, -3000);
  await page.getByRole('button', { name: /^Show previous messages/ }).click();
}

/** Watches the list at every frame until it has grown by more than so much, and has come to rest. */
const watch = (page: Page, growth = -Infinity) =>
  page.evaluate(
    async ([least, resting]) => {
      const isList = (node: Element) =>
        node.clientHeight > 300 &&
        node.scrollHeight > node.clientHeight &&
        /auto|scroll/.test(getComputedStyle(node).overflowY);
      const list = [...document.querySelectorAll('div')].find(isList)!;
      const heights = [list.scrollHeight];
      const read = document.elementFromPoint(60, 450)!;
      const place = read.getBoundingClientRect().top;
      let moved = 0;
      let below = 0;
      let places: number[] = [];
      for (let rest = 0; rest < resting || heights.at(-1)! - heights[0]! <= least; rest++) {
        await new Promise(requestAnimationFrame);
        // What counts is what has been painted.
        await new Promise((painted) => setTimeout(painted));
        moved = Math.max(moved, Math.abs(read.getBoundingClientRect().top - place));
        below = Math.max(below, list.scrollHeight - list.clientHeight - list.scrollTop);
        heights.push(list.scrollHeight);
        const now = [list.scrollHeight, list.scrollTop];
        if (now.some((value, index) => value !== places[index])) rest = 0;
        places = now;
      }
      return { moved, below, height: heights.at(-1)! };
    },
    [growth, RESTING_FRAMES] as const,
  );

/** Watches the list while what is held comes. */
async function letIn(page: Page, what: 'page' | 'reply') {
  await page.waitForFunction((name) => held?.[name], what);
  const watching = watch(page, 100);
  await page.evaluate((name) => held![name]!(), what);
  return watching;
}

test('a long lesson opens where its last exchange begins, and stays there', async ({ page }) => {
  await open(page, 'chat=200&lesson=on');
  await watch(page);
  await expect(page.getByText('Did the parcel for the second floor arrive').last()).toBeInViewport({
    ratio: 1,
  });
  await expect(page.getByText('guarding it ever since').last()).toBeInViewport({ ratio: 1 });
});

test('a sent message is seen at once, and the reply stays in view while it grows', async ({ page }) => {
  await open(page, 'chat=200');
  await send(page, 'later');
  await expect(page.getByText('later', { exact: true })).toBeInViewport();
  await expect(page.getByLabel('Typing')).toBeInViewport();
  const { below } = await letIn(page, 'reply');
  // On a busy machine two lines may have come since the last frame.
  expect(below).toBeLessThanOrEqual(48);
});

test('whoever reads further up keeps the place, whatever comes at either end', async ({ page }) => {
  await open(page, 'chat=40&older=400&held=on');
  await showPast(page);
  await scroll(page, -8000);
  // They were left out while all that is drawn now flew past.
  await expect(button(page, 'Message Actions')).not.toHaveCount(0);
  // It comes in front.
  const older = await letIn(page, 'page');
  expect(older.moved).toBeLessThanOrEqual(1);

  await scroll(page, 100_000);
  const said = page.getByText('later', { exact: true });
  await send(page, 'later');
  await expect(said).toBeInViewport();
  await scroll(page, -600);
  const reply = await letIn(page, 'reply');
  expect(reply.moved).toBeLessThanOrEqual(1);

  await scroll(page, -1500);
  await expect(said).not.toBeInViewport();
  await send(page, 'Back again');
  await expect(page.getByText('Back again')).toBeInViewport();
});

test('a tall window does not read the whole history', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 4000 });
  await open(page, 'chat=10&older=4000');
  await page.getByRole('button', { name: /^Show previous messages/ }).click();
  const { height } = await watch(page);
  expect(height).toBeLessThan(16_000);
});

test('a message that was not sent can be sent again, or deleted', async ({ page }) => {
  await open(page, 'chat=20');
  await send(page, 'fail');
  await expect(page.getByText('Failed to send message')).toBeInViewport();
  await button(page, 'Retry').click();
  await expect(page.getByText('Failed to send message')).toHaveCount(0);
  await expect(button(page, 'Message Actions').last()).toBeInViewport();

  await send(page, 'fail');
  await button(page, 'Delete').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Failed to send message')).toHaveCount(0);
  await expect(page.getByText('fail', { exact: true })).toHaveCount(1);
});

test('the keyboard reaches everything that can be done with a reply', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await open(page, 'chat=20');
  const menu = button(page, 'Message Actions').last();
  const choose = async (name: string) => {
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await menu.focus();
    await page.keyboard.press('Enter');
    await page.getByRole('dialog').getByRole('button', { name, exact: true }).press('Enter');
  };

  await choose('Copy');
  await expectToast(page, /Message copied/);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('waves from the balcony');

  await choose('Show translation');
  await expect(page.getByText(/WAVES FROM THE BALCONY/)).toBeInViewport();
  await choose('Show original');
  await expect(page.getByText(/WAVES FROM THE BALCONY/)).toHaveCount(0);

  await choose('Delete');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).press('Enter');
  await expect(page.getByText('guarding it ever since').last()).not.toBeInViewport();
});

test('older messages leave the face free and take no taps, until one scrolls, pulls or reaches them', async ({
  page,
}) => {
  /** How well the words are seen, with all that they stand in. */
  const seen = (text: RegExp) =>
    page
      .getByText(text)
      .last()
      .evaluate((node) => {
        let opacity = 1;
        for (let each: Element | null = node; each; each = each.parentElement) {
          opacity *= +getComputedStyle(each).opacity;
        }
        return Math.round(opacity);
      });
  const older = /^Tomatoes and basil/;
  const newest = /guarding it ever since/;
  await open(page, 'chat=4');
  await expect.poll(() => seen(older)).toBe(0);
  expect(await seen(newest)).toBe(1);
  const place = (await page.getByText(older).boundingBox())!;
  const isHit = () =>
    page.getByText(older).evaluate((node, { x, y }) => node.contains(document.elementFromPoint(x, y)), {
      x: place.x + 20,
      y: place.y + place.height - 10,
    });
  expect(await isHit()).toBe(false);

  // There is nothing to scroll yet.
  await scroll(page, -50);
  await expect.poll(() => seen(older)).toBe(1);
  expect(await isHit()).toBe(true);

  await send(page, 'Hello');
  await expect.poll(() => seen(older)).toBe(0);
  // The keyboard comes to what can't be seen.
  await button(page, 'Message Actions').first().focus();
  await expect.poll(() => seen(older)).toBe(1);
});
