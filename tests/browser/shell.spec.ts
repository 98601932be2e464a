import { readdirSync } from 'node:fs';
import type { Page } from '@playwright/test';

import { linkAccount } from './helpers/myPage';
import { expect, fillDisk, openBrowser, test } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;

/** Home has tabs of its own above them. */
const tabs = (page: Page) => page.getByRole('tablist').last().getByRole('tab');
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function start(page: Page, address = '/') {
  await page.goto(address);
  await expect(page.getByRole('img', { name: 'KOVANI' })).toHaveCount(0);
  await expect(page.getByRole('heading').first()).toBeVisible();
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test.describe(`motion: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } });

    test('a first start leads to five tabs, a guest and the first points', async ({ page }) => {
      await start(page);
      await expect(tabs(page)).toHaveText(['Home', 'Create', 'Talks', 'Clone', 'My Page']);
      await expect(button(page, 'Start chat')).toBeVisible();
      await tabs(page).last().click();
      await expect(page.getByText('Guest')).toBeVisible();
      await expect(page.getByText('300', { exact: true })).toBeVisible();
    });
  });
}

test('an account is linked and left by hand', async ({ page }) => {
  await start(page);
  await tabs(page).last().click();
  await linkAccount(page);
  await expect(page.getByText('Ann', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('600', { exact: true })).toBeVisible();

  await button(page, 'Sign Out').click();
  await button(page, 'Sign Out').last().click();
  await expect(page.getByText('Guest')).toBeVisible();
});

test('addresses open their tab or screen, and lead back into the app', async ({ page }) => {
  await start(page);
  for (const address of ['/talks', '/(tabs)/talks']) {
    await start(page, address);
    await expect(page).toHaveURL('/talks');
    await expect(tabs(page).nth(2)).toHaveAttribute('aria-selected', 'true');
  }
  await start(page, '/points');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heading(page, 'Home')).toBeVisible();
  await expect(page).toHaveURL('/');
});

test('a shared link opens its screen, and nothing when something was slipped into it', async ({ page }) => {
  await start(page);
  const follow = (id: string) => start(page, `/?content_type=chat&content_id=${encodeURIComponent(id)}`);
  await follow('session_1');
  await expect(page).toHaveURL('/chat/session_1');
  await page.goBack();
  await expect(heading(page, 'Home')).toBeVisible();

  for (const id of ['session_1?initialMessage=hello', '../points']) {
    await follow(id);
    await expect(heading(page, 'Home')).toBeVisible();
    await expect(page).toHaveURL('/');
  }
});

async function mendAndRetry(page: Page) {
  await expect(heading(page, 'Error')).toBeVisible();
  await page.evaluate(() => {
    Object.assign(window, { isMended: true });
    sessionStorage.setItem('isMended', 'also when the page begins anew');
  });
  // By then, it may have done so.
  await button(page, 'Retry').or(heading(page, 'Home')).first().click();
  await expect(heading(page, 'Error')).toHaveCount(0);
  await expect(heading(page, 'Home')).toBeVisible();
}

/** Some browsers let a page have the one kind of storage and not the other. */
const denyStorage = () => {
  const storage = window.localStorage;
  Object.defineProperty(window, 'localStorage', {
    get() {
      if ('isMended' in window) return storage;
      throw new DOMException('denied', 'SecurityError');
    },
  });
};

// In browsers of their own: the app reports each refused write as an error.
test('a full device lets in whom it knows', async ({ browser, baseURL }) => {
  const page = await (await openBrowser(browser, { baseURL })).newPage();
  await start(page);
  await expect(button(page, 'Start chat')).toBeVisible();
  await page.addInitScript(fillDisk);
  await start(page);
  await expect(button(page, 'Start chat')).toBeVisible();
  await tabs(page).last().click();
  await expect(page.getByText('300', { exact: true })).toBeVisible();
});

for (const [device, refuse] of [
  ['full', fillDisk],
  ['denied', denyStorage],
] as const) {
  test(`a first start with ${device} storage names it, and a retry starts the app`, async ({
    browser,
    baseURL,
  }) => {
    const page = await (await openBrowser(browser, { baseURL })).newPage();
    await page.addInitScript(refuse);
    await start(page);
    await expect(page.getByText('storage is full')).toBeVisible();
    await mendAndRetry(page);
  });
}

test('a first start with the whole back end refused says so at once, and a retry starts it', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function (...request) {
      if (!sessionStorage.getItem('isMended')) throw new DOMException('closed', 'InvalidStateError');
      return transaction.apply(this, request);
    };
  });
  await start(page);
  await mendAndRetry(page);
});

test('the keyboard reaches the tabs and opens them', async ({ page }) => {
  await start(page);
  await button(page, 'Next').focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(tabs(page).nth(1)).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/create');
  await expect(heading(page, 'Create')).toBeFocused();

  await tabs(page).nth(3).focus();
  await page.keyboard.press('ArrowRight');
  await expect(tabs(page).last()).toBeFocused();
  await page.keyboard.press('Space');
  await expect(page).toHaveURL('/mypage');

  await button(page, 'Theme System').press('Enter');
  await page.getByRole('radio', { name: /^System/ }).focus();
  await page.keyboard.press('ArrowLeft');
  await expect(page.locator('html')).toHaveCSS('color-scheme', 'dark');
});

test('what a cover hides is out of reach for the keyboard too', async ({ page, context }) => {
  await start(page);
  const other = await context.newPage();
  await other.goto('/gallery');
  await other.waitForFunction(() => 'backEnd' in globalThis);
  await other.evaluate(async () => {
    const auth = backEnd.auth.getAuth();
    await backEnd.auth.signInAnonymously(auth);
    await backEnd.auth.deleteUser(auth.currentUser!);
  });

  // The app waits for the next account, over the screens of the last one.
  await expect(page.getByRole('progressbar')).toBeVisible();
  const takesFocus = await page
    .locator('[role=tab]')
    .first()
    .evaluate((tab: HTMLElement) => {
      tab.focus();
      return document.activeElement === tab;
    });
  expect(takesFocus).toBe(false);
  await expect(tabs(page)).toHaveCount(5);
});

for (const [locale, home, direction, back] of [
  ['ja-JP', 'ホーム', 'ltr', '戻る'],
  ['de-DE', 'Start', 'ltr', 'Zurück'],
  ['ar-SA', 'الرئيسية', 'rtl', 'رجوع'],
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
      await start(page, '/profile');
      await page.getByRole('button', { name: back, exact: true }).click();
      await expect(tabs(page).first()).toBeVisible();
    });
  });
}

test('the page bears the title of the screen', async ({ page }) => {
  await start(page);
  await expect(page).toHaveTitle('Home · KOVANI');
  await tabs(page).last().click();
  await expect(page).toHaveTitle('My Page · KOVANI');
  await start(page, '/points');
  await expect(page).toHaveTitle('Credits · KOVANI');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveTitle('Home · KOVANI');
});

test('every screen has a title, or no header', async ({ page }) => {
  test.setTimeout(300_000);
  const screens = readdirSync('src/routes', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => file.slice(0, -4).replaceAll('\\', '/'))
    .filter((name) => !/(^|\/)[_+]|^gallery$/.test(name));
  for (const name of screens) {
    await page.goto(`/${name.replace(/\(\w+\)\/|\/?index$/g, '').replace(/\[\w+\]/g, 'x')}`);
    await expect(page.getByRole('img', { name: 'KOVANI' })).toHaveCount(0);
    // Without a title the navigator shows the name of the screen's file.
    for (const untitled of [name, 'index']) await expect(heading(page, untitled)).toHaveCount(0);
  }
});
