import type { Locator, Page } from '@playwright/test';

import { bringCrowd } from '../../scripts/crowd.mjs';
import { layFinger } from './helpers/finger';
import { meetCharactersOfBob } from './helpers/stranger';
import { expect, expectToast, openBrowser, test } from './helpers/test';

const button = (page: Page | Locator, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const view = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const start = (page: Page) => button(page, 'Start chat');
const person = (page: Page) => button(page, /^Read more: /).first();

async function openClassic(page: Page) {
  await page.goto('/');
  await view(page, 'Classic').click();
  await expect(page.getByRole('heading', { name: 'Who will you talk to today?' })).toBeVisible();
}

test('the two views are turned by tabs and by a swipe, and the last one is there again', async ({ page }) => {
  await page.goto('/');
  await expect(start(page)).toBeVisible();
  await view(page, 'Classic').click();
  await expect(page.getByRole('heading', { name: 'Who will you talk to today?' })).toBeVisible();
  await expect(start(page)).toHaveCount(0);

  await page.reload();
  await expect(view(page, 'Classic')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('heading', { name: 'Who will you talk to today?' })).toBeInViewport();

  // As a touchpad does.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(-400, 0);
  await expect(view(page, 'Deck')).toHaveAttribute('aria-selected', 'true');
  await expect(start(page)).toBeInViewport();

  // A mouse pulls as a finger does, and presses nothing with it.
  const chat = (await start(page).boundingBox())!;
  await page.mouse.move(chat.x + chat.width - 20, chat.y + 10);
  await page.mouse.down();
  await page.mouse.move(chat.x + 20, chat.y + 10, { steps: 8 });
  await page.mouse.up();
  await expect(view(page, 'Classic')).toHaveAttribute('aria-selected', 'true');
  await expect(page).toHaveURL('/');
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true, isMobile: true });

  test('the views are turned, and nothing beyond the first one', async ({ page }) => {
    await page.goto('/');
    await expect(start(page)).toBeVisible();
    const finger = await layFinger(page);
    async function swipe(from: number, to: number) {
      await finger.down(from, 400);
      for (let step = 1; step <= 10; step++) await finger.move(from + ((to - from) * step) / 10, 400);
      await finger.up();
    }
    await swipe(300, 60);
    await expect(view(page, 'Classic')).toHaveAttribute('aria-selected', 'true');
    await swipe(60, 300);
    await expect(view(page, 'Deck')).toHaveAttribute('aria-selected', 'true');
    await expect(start(page)).toBeInViewport();
    // The browser would go back.
    await swipe(60, 300);
    await swipe(300, 60);
    await expect(view(page, 'Classic')).toHaveAttribute('aria-selected', 'true');
  });
});

test('the rows are for an audience, and lead to who one taps; one comes back to the same place', async ({
  page,
}) => {
  await openClassic(page);
  const card = button(page, 'Theo Lindgren').first();
  await expect(card).toBeVisible();
  await view(page, 'For Men').click();
  await expect(card).toHaveCount(0);
  await view(page, 'For Women').click();
  await expect(card).toBeVisible();

  // A heart is no way to the character.
  await button(page, /^Like, 0$/)
    .first()
    .click();
  await expect(button(page, /^Like, 1$/).first()).toBeVisible();
  await expect(page).toHaveURL('/');
  expect(await page.locator('[role=button] [role=button], button button').count()).toBe(0);

  await card.click();
  await expect(page).toHaveURL(/\/character\/session_/);
  await page.goBack();
  await expect(card).toBeInViewport();
  await expect(view(page, 'For Women')).toHaveAttribute('aria-selected', 'true');
});

test('from the deck to the page of a character, into a chat and back to the same card', async ({ page }) => {
  await page.goto('/');
  const nameOf = () => person(page).getAttribute('aria-label');
  let name = await nameOf();
  for (let turn = 0; turn < 2; turn++) {
    await button(page, 'Next').click();
    // Another card is seen a moment after it has come.
    await expect.poll(nameOf).not.toBe(name);
    name = await nameOf();
  }
  // Up and down belong to the deck also after a click on its tab.
  await view(page, 'Deck').click();
  await page.keyboard.press('ArrowUp');
  await expect.poll(nameOf).not.toBe(name);
  await page.keyboard.press('ArrowDown');
  await expect.poll(nameOf).toBe(name);

  await person(page).click();
  await button(page, 'Character details').click();
  await expect(page).toHaveURL(/\/character\/session_/);
  await page.goBack();
  await start(page).click();
  await expect(page).toHaveURL(/\/chat\/session_/);
  await page.goBack();
  await expect(start(page)).toBeVisible();
  await expect.poll(nameOf).toBe(name);
});

test('a character is reported, and its maker blocked', async ({ page, context, baseURL }) => {
  await page.goto('/');
  await expect(start(page)).toBeVisible();
  await meetCharactersOfBob(page, context, baseURL!);
  await expect(start(page)).toBeVisible();
  await button(page, 'Actions').click();
  await button(page, 'Report character').click();
  await button(page, 'Report').click();
  await expectToast(page, /Report Received/);

  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Actions').click();
  await button(page, 'Block creator').click();
  await button(page, 'Block').click();
  await expectToast(page, /Bob has been blocked/);
  // He has made everybody.
  await expect(page.getByText(/you have blocked stay hidden/).first()).toBeVisible();
  await button(page, 'Blocked Users').click();
  await expect(button(page, 'Bob: Unblock')).toBeVisible();
});

test('a banner shows its page over the app', async ({ page }) => {
  await page.route('https://guide.example/**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<h1>Guide ${new URL(route.request().url()).pathname}</h1>`,
    }),
  );
  await openClassic(page);
  await button(page, /^Someone to talk to/).click();
  await expect(page.frameLocator('iframe').getByText('Guide /en')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(view(page, 'All')).toBeVisible();
});

test('of dozens of rows only those near the screen are drawn', async ({ page, context, baseURL }) => {
  await page.goto('/');
  await expect(start(page)).toBeVisible();
  await page.goto('about:blank');
  await bringCrowd(context, baseURL!, 80);
  await openClassic(page);
  const rows = page.getByRole('heading', { level: 2 });
  const seen = new Set<string>();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(100);
    const drawn = await rows.allTextContents();
    expect(drawn.length).toBeLessThan(25);
    drawn.forEach((title) => seen.add(title));
    expect(seen.size).toBeGreaterThan(25);
  }).toPass();
});

// In a browser of its own: it reports the failed requests as errors.
test('without a connection Home is there after the first visit', async ({ browser, baseURL }) => {
  const context = await openBrowser(browser, { baseURL });
  const page = await context.newPage();
  await page.goto('/');
  await expect(start(page)).toBeVisible();
  const kept = () =>
    page.evaluate(async () => (await (await caches.open('scripts')).keys()).map(({ url }) => url));
  await expect.poll(kept).toContain(page.url());
  await context.setOffline(true);
  await page.reload();
  await expect(start(page)).toBeVisible();
  await view(page, 'Classic').click();
  await expect(page.getByRole('heading', { name: 'Who will you talk to today?' })).toBeVisible();
  await context.close();
});
