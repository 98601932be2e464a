import type { Page } from '@playwright/test';

import { expect, test } from './helpers/test';

const home = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true });

test('a reload keeps the anonymous account of the first visit', async ({ page }) => {
  await page.goto('/');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => storedAccounts(page)).toHaveLength(1);
  const accounts = await storedAccounts(page);

  await page.reload();
  await expect(home(page)).toBeVisible();
  expect(await storedAccounts(page)).toEqual(accounts);
});

test('an unknown address leads home', async ({ page }) => {
  await page.goto('/no/such/place');
  await expect(page).toHaveURL('/');
  await expect(home(page)).toBeVisible();
});

test('the next visit finds the scripts of the first one kept, even without a connection', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await expect(home(page)).toBeVisible();
  const scripts = () =>
    page.evaluate(async () => (await (await caches.open('scripts')).keys()).map(({ url }) => url));
  await expect.poll(async () => (await scripts()).length).toBeGreaterThan(3);

  await context.setOffline(true);
  const answers = await page.evaluate(
    (urls) => Promise.all(urls.map(async (url) => (await fetch(url, { cache: 'no-store' })).status)),
    await scripts(),
  );
  expect(new Set(answers)).toEqual(new Set([200]));
});

// In a browser of its own: it reports the failed request as an error.
test('a connection that breaks off while the screens load is tried again', async ({ browser, baseURL }) => {
  const page = await (await browser.newContext({ baseURL })).newPage();
  let tries = 0;
  await page.route('**/qualified-entry-*.js', (route) => (tries++ ? route.continue() : route.abort()));
  await page.goto('/');
  await expect(home(page)).toBeVisible();
  expect(tries).toBe(2);
});

/** The keys of the accounts that the embedded back end keeps in this browser. */
function storedAccounts(page: Page) {
  return page.evaluate(
    () =>
      new Promise<IDBValidKey[]>((resolve, reject) => {
        const opening = indexedDB.open('kovani');
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const database = opening.result;
          const keys = database.transaction('rows').objectStore('rows').getAllKeys();
          keys.onerror = () => reject(keys.error);
          keys.onsuccess = () => {
            database.close();
            resolve(keys.result.filter((key) => Array.isArray(key) && key[0] === 'accounts'));
          };
        };
      }),
  );
}
