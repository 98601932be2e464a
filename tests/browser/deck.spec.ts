import type { Page } from '@playwright/test';

import { layFinger } from './helpers/finger';
import { expect, test } from './helpers/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const card = (page: Page, place: number) => button(page, new RegExp(`^Read more: .* ${place}$`));

async function open(page: Page, choice: string) {
  await page.goto(`/gallery?${choice}`);
  await expect(card(page, 1)).toBeInViewport();
}

/** A finger that drags the card so far, and lets it go. */
async function swipe(page: Page, distance: number) {
  const finger = await layFinger(page);
  await finger.down(170, 700);
  for (let moved = 0; moved < distance; moved += 20) await finger.move(170, 700 - moved);
  await finger.up();
}

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a card follows the finger and snaps, one at a time', async ({ page }) => {
    await open(page, 'deck=12');
    for (const place of [2, 3, 4]) {
      await swipe(page, 560);
      await expect(card(page, place)).toBeInViewport({ ratio: 1 });
    }
    const pictures = page.locator('[data-testid=deck-paging-viewport] img');
    const areThere = () =>
      pictures.evaluateAll((all) => all.every((each) => (each as HTMLImageElement).complete));
    expect(await pictures.count()).toBeGreaterThan(4);
    await expect.poll(areThere).toBe(true);
  });
});

test('wheel, keys and arrows turn the deck; the keyboard keeps its place', async ({ page }) => {
  await open(page, 'deck=12');
  await page.mouse.move(170, 400);
  await page.mouse.wheel(0, 100);
  await expect(card(page, 2)).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await expect(card(page, 4)).toBeInViewport({ ratio: 1 });
  await button(page, 'Back').focus();
  await page.keyboard.press('Enter');
  await expect(card(page, 3)).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Back')).toBeFocused();
});

test('the voice waits for the first touch, and says so', async ({ page }) => {
  await open(page, 'deck=12');
  await expect(page.getByText('0:04').first()).toBeVisible();
  await expect(button(page, 'Play')).toBeEnabled();
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();
  // From now on the next ones speak by themselves.
  await button(page, 'Next').click();
  await expect(card(page, 2)).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Pause')).toBeVisible();
  await expect(button(page, 'Play')).toBeVisible();
});

test('a tap leafs through the pictures, a double tap is a like', async ({ page }) => {
  await open(page, 'deck=12');
  const portrait = button(page, 'Mia 1');
  await portrait.click({ position: { x: 150, y: 200 } });
  await expect(page.getByRole('progressbar', { name: '2 / 3' })).toBeVisible();
  await portrait.dblclick({ position: { x: 150, y: 200 } });
  await expect(button(page, 'Like')).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByRole('progressbar', { name: '2 / 3' })).toBeVisible();
});

test('the details hold the deck until they are closed', async ({ page }) => {
  await open(page, 'deck=12');
  await card(page, 1).click();
  const close = button(page, 'Close');
  await expect(close).toBeInViewport();
  await page.keyboard.press('ArrowDown');
  await close.click();
  await expect(close).toBeHidden();
  await expect(card(page, 1)).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('ArrowDown');
  await expect(card(page, 2)).toBeInViewport({ ratio: 1 });
});

test('more cards come in time; after a failure and a retry one is where one was', async ({ page }) => {
  await open(page, 'deck=4&older=20');
  const turnTo = async (place: number) => {
    await button(page, 'Next').click();
    await expect(card(page, place)).toBeInViewport({ ratio: 1 });
  };
  for (let place = 2; place <= 12; place++) await turnTo(place);
  await button(page, 'Retry').click();
  await expect(button(page, 'Retry')).toBeHidden();
  await expect(card(page, 12)).toBeInViewport({ ratio: 1 });
  for (let place = 13; place <= 15; place++) await turnTo(place);
});
