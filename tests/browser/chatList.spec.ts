import type { Page } from '@playwright/test';

import { expect, expectToast, test } from './helpers/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function open(page: Page, choice: string) {
  await page.goto(`/gallery?${choice}`);
  await expect(page.getByText('guarding it ever since').last()).toBeInViewport();
  // Its fonts come a little later.
  await page.waitForTimeout(1000);
}

async function send(page: Page, text: string) {
  await page.getByRole('textbox').fill(text);
  await button(page, 'Send message').click();
}

async function scroll(page: Page, distance: number) {
  await page.mouse.move(190, 400);
  await page.mouse.wheel(0, distance);
  await page.waitForTimeout(400);
}

async function showPast(page: Page) {
  await scroll(page, -3000);
  await page.getByRole('button', { name: /^Show previous messages/ }).click();
}

/** Watches the list at every frame for a while, and until it has grown by more than so much. */
const watch = (page: Page, ms: number, growth = -Infinity) =>
  page.evaluate(
    async ([time, least]) => {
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
      const grownBy = () => heights.at(-1)! - heights[0]!;
      for (const end = performance.now() + time; performance.now() < end || grownBy() <= least;) {
        await new Promise(requestAnimationFrame);
        // What counts is what has been painted.
        await new Promise((painted) => setTimeout(painted));
        moved = Math.max(moved, Math.abs(read.getBoundingClientRect().top - place));
        below = Math.max(below, list.scrollHeight - list.clientHeight - list.scrollTop);
        heights.push(list.scrollHeight);
      }
      return { moved, below, height: heights.at(-1)! };
    },
    [ms, growth] as const,
  );

test('a sent message is seen at once, and the reply stays in view while it grows', async ({ page }) => {
  await open(page, 'chat=200');
  await send(page, 'later');
  await expect(page.getByText('later', { exact: true })).toBeInViewport();
  await expect(page.getByLabel('Typing')).toBeInViewport();
  const { below } = await watch(page, 7000, 50);
  // On a busy machine two lines may have come since the last frame.
  expect(below).toBeLessThanOrEqual(48);
});

test('whoever reads further up keeps the place, whatever comes at either end', async ({ page }) => {
  await open(page, 'chat=40&older=400&delay=3000');
  await showPast(page);
  await scroll(page, -8000);
  // Whatever was asked for on the way is there.
  await page.waitForTimeout(3500);
  await scroll(page, -8000);
  // An older page comes in front.
  const older = await watch(page, 4000, 500);
  expect(older.moved).toBeLessThanOrEqual(1);

  await scroll(page, 100_000);
  await send(page, 'Hello there!');
  await expect(page.getByText('Hello there!')).toBeInViewport();
  await scroll(page, -600);
  const reply = await watch(page, 1500, 20);
  expect(reply.moved).toBeLessThanOrEqual(1);

  await scroll(page, -1500);
  await expect(page.getByText('Hello there!')).not.toBeInViewport();
  await send(page, 'Back again');
  await expect(page.getByText('Back again')).toBeInViewport();
});

test('a tall window does not read the whole history', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 4000 });
  await open(page, 'chat=10&older=4000');
  await page.waitForTimeout(3000);
  await page.getByRole('button', { name: /^Show previous messages/ }).click();
  const { height } = await watch(page, 4000);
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
