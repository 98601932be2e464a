import type { Page } from '@playwright/test';

import { openFromMyPage } from './helpers/myPage';
import { expect, expectToast, test } from './helpers/test';

test.use({ hasTouch: true });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const nickname = (page: Page) => page.getByRole('textbox', { name: 'Nickname' });
const question = (page: Page) => page.getByText('Unsaved Changes');
const filters = (page: Page) => page.getByRole('heading', { name: 'Filters' });

/** As somebody who presses Back, also where the page never changes. */
const goBack = (page: Page, times = 1) =>
  page.evaluate((count) => {
    for (let i = 0; i < count; i++) history.back();
  }, times);

async function openProfile(page: Page) {
  await page.goto('/');
  await openFromMyPage(page, 'Profile');
  await nickname(page).fill('Ann');
}

test('an unsaved form asks before it is left, whichever way', async ({ page }) => {
  await openProfile(page);
  for (const leave of [
    () => goBack(page),
    () => page.getByLabel('Back', { exact: true }).last().tap(),
    () => goBack(page, 2),
  ]) {
    await leave();
    await expect(question(page)).toBeVisible();
    // The question is what Back closes first.
    await goBack(page);
    await expect(question(page)).toHaveCount(0);
    await expect(page).toHaveURL('/profile');
  }
  const asked = page.waitForEvent('dialog');
  void page.evaluate(() => location.reload()).catch(() => undefined);
  const dialog = await asked;
  expect(dialog.type()).toBe('beforeunload');
  await dialog.dismiss();
  await expect(nickname(page)).toHaveValue('Ann');

  await goBack(page);
  await button(page, 'Discard Changes').click();
  await expect(page).toHaveURL('/mypage');
  await page.goForward();
  await expect(nickname(page)).toHaveValue('');
});

test('a saved form is left without a question', async ({ page }) => {
  await openProfile(page);
  await button(page, 'Save').click();
  await expectToast(page, /Profile saved/);
  await goBack(page);
  await expect(page).toHaveURL('/mypage');
  await expect(question(page)).toHaveCount(0);
});

test('Back closes an open sheet, also on the first page, and then leads on', async ({ page }) => {
  await page.goto('/gallery');
  await page.goto('/search');
  await button(page, 'Open search filters').click();
  await expect(filters(page)).toBeVisible();
  await goBack(page);
  await expect(filters(page)).toHaveCount(0);
  await expect(page).toHaveURL('/search');
  await goBack(page);
  await expect(page).toHaveURL('/gallery');
});

test('a keyboard that lies over the page leaves the screen its header, and a dialog its buttons', async ({
  page,
}) => {
  await openProfile(page);
  await page.evaluate(() => {
    const seen = { height: 400, pageTop: 0 };
    for (const [name, value] of Object.entries(seen)) {
      Object.defineProperty(visualViewport, name, { value, configurable: true });
    }
    visualViewport!.dispatchEvent(new Event('resize'));
  });
  const isSeen = async (name: string) => {
    const box = (await button(page, name).boundingBox())!;
    expect(box.y + box.height).toBeLessThanOrEqual(400);
  };
  await button(page, 'Save').scrollIntoViewIfNeeded();
  await isSeen('Save');
  await expect(page.getByRole('heading', { name: 'Profile' }).last()).toBeInViewport();
  await goBack(page);
  await expect(question(page)).toBeVisible();
  await isSeen('Discard Changes');
});
