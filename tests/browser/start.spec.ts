import type { Page } from '@playwright/test';

import { expect, openBrowser, test } from './helpers/test';

declare global {
  /** The browser was asked to keep what the app stores. */
  var isToLast: true | undefined;
}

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

for (const address of ['/no/such/place', '/_sitemap']) {
  test(`${address} leads home`, async ({ page }) => {
    await page.goto(address);
    await expect(page).toHaveURL('/');
    await expect(home(page)).toBeVisible();
  });
}

test('a language with a name of its own opens the app all the same', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'languages', { value: ['en-US@posix'] });
  });
  await page.goto('/');
  await expect(home(page)).toBeVisible();
});

// In a browser of its own: it reports the failed request as an error.
test('after the first visit the app opens without a connection, at any of its addresses', async ({
  browser,
  baseURL,
}) => {
  const context = await openBrowser(browser, { baseURL });
  const page = await context.newPage();
  await page.goto('/');
  await expect(home(page)).toBeVisible();
  const kept = () =>
    page.evaluate(async () => (await (await caches.open('scripts')).keys()).map(({ url }) => url));
  // The browser compiles what it keeps, which takes a busy machine its time.
  await expect.poll(kept).toContain(new URL('/', page.url()).href);

  await context.setOffline(true);
  await page.reload();
  await expect(home(page)).toBeVisible();
  await page.goto('/talks');
  await expect(page.getByRole('tab', { name: 'Talks', selected: true })).toBeVisible();
});

test('a phone can put it on its Home screen, with its icon', async ({ page, context }) => {
  await page.goto('/talks');
  const devtools = await context.newCDPSession(page);
  const { url, errors, data } = await devtools.send('Page.getAppManifest');
  expect(errors).toEqual([]);
  const { icons, start_url: start, display } = JSON.parse(data!);
  expect([new URL(start, url).pathname, display]).toEqual(['/', 'standalone']);
  const iPhones = await page.locator('link[rel=apple-touch-icon]').getAttribute('href');
  const widthOf = (address: string) =>
    page.evaluate(async (src) => {
      const icon = Object.assign(new Image(), { src });
      await icon.decode();
      return icon.naturalWidth;
    }, new URL(address, url).href);
  expect(await widthOf(iPhones!)).toBe(180);
  for (const { src, sizes } of icons) expect(`${await widthOf(src)}`).toBe(sizes.split('x')[0]);
});

// In a browser of its own: it reports the failed request as an error.
test('in a chat that is open, the first message is answered without a connection, and is to last', async ({
  browser,
  baseURL,
}) => {
  const context = await openBrowser(browser, { baseURL });
  const page = await context.newPage();
  await page.addInitScript(() => {
    navigator.storage.persist = async () => (globalThis.isToLast = true);
  });
  // What an answer needs comes by itself, after the chat, and begins with this script.
  let latest = Infinity;
  page.on('request', (request) => {
    if (latest < Infinity || request.url().includes('/chatTurns-')) latest = Date.now();
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Start chat' }).click();
  await expect(page.getByRole('textbox')).toBeVisible();
  await expect.poll(() => Date.now() - latest).toBeGreaterThan(3000);
  await context.setOffline(true);
  expect(await page.evaluate(() => globalThis.isToLast)).toBeUndefined();
  await page.getByRole('textbox').fill('How are you?');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(page.getByRole('button', { name: 'Message Actions' })).toHaveCount(2);
  await expect.poll(() => page.evaluate(() => globalThis.isToLast)).toBe(true);
});

// In a browser of its own: it reports the failed request as an error.
test('a connection that breaks off while the screens load is tried again', async ({ browser, baseURL }) => {
  const page = await (await openBrowser(browser, { baseURL })).newPage();
  let tries = 0;
  await page.route('**/qualified-entry-*.js', (route) => (tries++ ? route.continue() : route.abort()));
  await page.goto('/');
  await expect(home(page)).toBeVisible();
  expect(tries).toBe(2);
});

test('when the screens can not be loaded the app says so, and a retry starts it', async ({
  browser,
  baseURL,
}) => {
  const page = await (await openBrowser(browser, { baseURL })).newPage();
  let isMended = false;
  await page.route('**/qualified-entry-*.js', (route) =>
    isMended ? route.continue() : route.fulfill({ contentType: 'text/javascript', body: 'broken(' }),
  );
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Error' })).toBeVisible();
  isMended = true;
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(home(page)).toBeVisible();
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
