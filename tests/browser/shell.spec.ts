import type { Page } from '@playwright/test';

import { expect, test } from './helpers/test';

// The launch picture then stands still and leaves at once.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const tabs = (page: Page) => page.getByRole('tab');
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function start(page: Page, address = '/') {
  await page.goto(address);
  await expect(page.getByRole('img', { name: 'KOVANI' })).toHaveCount(0, { timeout: 20_000 });
  await expect(page.getByRole('heading').first()).toBeVisible();
}

test.describe('with the launch picture in motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('a first start leads to five tabs, a guest and the first points', async ({ page }) => {
    await start(page);
    await expect(tabs(page)).toHaveText(['Home', 'Create', 'Talks', 'Clone', 'My Page']);
    await expect(page.getByRole('button', { name: 'Nora Whitfield' })).toBeVisible();
    await tabs(page).last().click();
    await expect(page.getByText('Guest')).toBeVisible();
    await expect(page.getByText('300', { exact: true })).toBeVisible();
  });
});

test('an account is linked and left by hand', async ({ page }) => {
  await start(page);
  await tabs(page).last().click();
  await button(page, 'Sign in with Google').click();
  await page.getByRole('textbox', { name: 'Nickname' }).fill('Ann');
  await button(page, 'Create').click();
  await expect(page.getByText('Ann')).toBeVisible();
  await expect(page.getByText('600', { exact: true })).toBeVisible();

  await button(page, 'Sign Out').click();
  await button(page, 'Sign Out').last().click();
  await expect(page.getByText('Guest')).toBeVisible();
});

test('a theme that the user chose outlasts a reload', async ({ page }) => {
  await start(page);
  await tabs(page).last().click();
  await page.getByRole('radio', { name: 'Dark Mode' }).click();
  await start(page);
  await expect(page.locator('html')).toHaveCSS('color-scheme', 'dark');
});

test('addresses open their tab or screen, and lead back into the app', async ({ page }) => {
  await start(page);
  for (const address of ['/talks', '/(tabs)/talks']) {
    await start(page, address);
    await expect(page).toHaveURL('/talks');
    await expect(tabs(page).nth(2)).toHaveAttribute('aria-selected', 'true');
  }
  await start(page, '/points');
  await button(page, 'Back').click();
  await expect(heading(page, 'KOVANI')).toBeVisible();
  await expect(page).toHaveURL('/');
});

test('a shared link opens its screen, and nothing when something was slipped into it', async ({ page }) => {
  await start(page);
  const follow = (id: string) => start(page, `/?content_type=chat&content_id=${encodeURIComponent(id)}`);
  await follow('session_1');
  await expect(page).toHaveURL('/chat/session_1');
  await page.goBack();
  await expect(heading(page, 'KOVANI')).toBeVisible();

  for (const id of ['session_1?initialMessage=hello', '../points']) {
    await follow(id);
    await expect(heading(page, 'KOVANI')).toBeVisible();
    await expect(page).toHaveURL('/');
  }
});

async function mendAndRetry(page: Page) {
  await expect(heading(page, 'Error')).toBeVisible();
  await page.evaluate(() => Object.assign(window, { isMended: true }));
  await button(page, 'Retry').click();
  await expect(heading(page, 'Error')).toHaveCount(0);
  await expect(heading(page, 'KOVANI')).toBeVisible();
}

test('when the back end refuses everything the app says so, and a retry starts it', async ({ page }) => {
  await start(page);
  await page.addInitScript(() => {
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function (stores, mode, options) {
      if (mode === 'readwrite' && !('isMended' in window))
        throw new DOMException('full', 'QuotaExceededError');
      return transaction.call(this, stores, mode, options);
    };
  });
  await start(page);
  await mendAndRetry(page);
});

test('a first start with the whole back end refused says so at once, and a retry starts it', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function (...request) {
      if (!('isMended' in window)) throw new DOMException('closed', 'InvalidStateError');
      return transaction.apply(this, request);
    };
  });
  await start(page);
  await mendAndRetry(page);
});

test('the keyboard reaches the tabs and opens them', async ({ page }) => {
  await start(page);
  await button(page, 'Desmond Clarke, Baker').focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(tabs(page).nth(1)).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/create');
});

for (const [locale, home, direction] of [
  ['ja-JP', 'ホーム', 'ltr'],
  ['de-DE', 'Start', 'ltr'],
  ['ar-SA', 'الرئيسية', 'rtl'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale });

    test('every tab speaks the language of the device', async ({ page }) => {
      await start(page);
      await expect(page.locator('html')).toHaveAttribute('dir', direction);
      await expect(tabs(page).first()).toHaveText(home);
      for (const tab of await tabs(page).all()) {
        await tab.click();
        await expect(tab).toHaveAttribute('aria-selected', 'true');
        expect(await page.locator('body').innerText()).not.toMatch(/\b[a-z]+[A-Za-z]*\.[a-z][A-Za-z]*\b/);
      }
    });
  });
}

test('the page bears the title of the screen', async ({ page }) => {
  await start(page);
  await expect(page).toHaveTitle('KOVANI');
  await tabs(page).last().click();
  await expect(page).toHaveTitle('My Page · KOVANI');
  await start(page, '/points');
  await expect(page).toHaveTitle('Credits · KOVANI');
  await button(page, 'Back').click();
  await expect(page).toHaveTitle('KOVANI');
});
