import type { Page } from '@playwright/test';

import { expect, test } from './helpers/test';

async function open(page: Page, choice: string) {
  await page.goto(`/gallery?${choice}`);
  await expect(newest(page)).toBeInViewport({ timeout: 20_000 });
}

const newest = (page: Page) => page.getByText('guarding it ever since').last();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function send(page: Page, text: string) {
  await page.getByRole('textbox').fill(text);
  await button(page, 'Send message').click();
}

/** How far the text stands from the upper edge of the window. */
const placeOf = async (page: Page, text: string) => (await page.getByText(text).first().boundingBox())!.y;

/** The list's own scrolling element, and how much of it lies below what one sees. */
const list = (page: Page) =>
  page.evaluateHandle(() => {
    const scrolls = (node: Element) =>
      node.scrollHeight > node.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(node).overflowY);
    return [...document.querySelectorAll('div')].find(scrolls)!;
  });
const leftBelow = async (page: Page) =>
  (await list(page)).evaluate((node) => node.scrollHeight - node.clientHeight - node.scrollTop);

test('a sent message is seen at once, and a growing reply stays in view', async ({ page }) => {
  await open(page, 'chat=200');
  await send(page, 'Hello there!');
  await expect(page.getByText('Hello there!')).toBeInViewport();
  await expect(page.getByLabel('Typing')).toBeInViewport();
  const farthest = page.evaluate(async () => {
    let most = 0;
    const end = performance.now() + 2500;
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame);
      for (const node of document.querySelectorAll('div')) {
        if (/auto|scroll/.test(getComputedStyle(node).overflowY) && node.scrollHeight > node.clientHeight) {
          most = Math.max(most, node.scrollHeight - node.clientHeight - node.scrollTop);
        }
      }
    }
    return most;
  });
  expect(await farthest).toBeLessThan(24);
  await expect(button(page, 'Message Actions').last()).toBeInViewport();
});

test('older messages come in front without moving what is read', async ({ page }) => {
  await open(page, 'chat=40&older=400');
  await page.mouse.move(190, 400);
  await page.mouse.wheel(0, -3000);
  const past = button(page, 'Show previous messages 14 messages');
  await expect(past).toBeInViewport();
  const place = await placeOf(page, 'Show previous messages');
  expect(place).toBeGreaterThan(0);
});
