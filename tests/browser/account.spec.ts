import type { Page } from '@playwright/test';

import { linkAccount, rowTo } from './helpers/myPage';
import { expect, test } from './helpers/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function signIn(page: Page) {
  await linkAccount(page);
  await expect(page.getByText('Ann', { exact: true }).first()).toBeVisible();
}

test('the second tap of a double one changes nothing on what came up', async ({ page }) => {
  await page.goto('/mypage');
  // Under the last button lies a tab, and under the next one an answer of the profile.
  await signIn(page);
  await rowTo(page, 'Profile').dblclick();
  await expect(page.getByRole('radio', { name: 'Prefer not to say' }).first()).toBeChecked();
  await page.getByRole('button', { name: 'Back' }).click();

  await button(page, 'Sign Out').dblclick();
  await expect(page.getByRole('dialog')).toContainText('Are you sure');
});

test('an account that one tab links is linked in the other one', async ({ page, context }) => {
  const other = await context.newPage();
  for (const tab of [page, other]) {
    await tab.goto('/mypage');
    await expect(tab.getByText('300', { exact: true })).toBeVisible();
  }
  await signIn(page);
  await expect(other.getByText('Ann', { exact: true }).first()).toBeVisible();
  await expect(button(other, 'Sign Out')).toBeVisible();
});

test('the keyboard leads to nothing that lies behind the tab bar', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 592 });
  await page.goto('/mypage');
  await rowTo(page, 'Profile').focus();
  const isSeen = () =>
    page.evaluate(() => {
      const { activeElement } = document;
      const { x, y, width, height } = activeElement!.getBoundingClientRect();
      return activeElement!.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
  for (const name of ['Theme', 'Font', 'AI Response', 'Safe Filter', 'Blocked Users']) {
    await page.keyboard.press('Tab');
    await expect(page.locator(':focus')).toContainText(name);
    expect(await isSeen(), name).toBe(true);
  }
});

test.describe('on a small German phone', () => {
  test.use({ locale: 'de-DE', viewport: { width: 320, height: 600 } });

  test('a long title leaves room for the way back, which needs no connection', async ({ page }) => {
    await page.goto('/safe-filter');
    const arrow = page.getByRole('button', { name: 'Zurück' }).locator('svg');
    await expect(arrow).toBeVisible();
    const title = await page.getByRole('heading', { name: 'Sicherheitsfilter' }).evaluate((heading) => {
      const text = document.createRange();
      text.selectNodeContents(heading);
      return text.getBoundingClientRect().left;
    });
    const { x, width } = (await arrow.boundingBox())!;
    expect(title).toBeGreaterThan(x + width);
  });
});
