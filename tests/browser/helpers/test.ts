import { setTimeout as wait } from 'node:timers/promises';

import {
  test as base,
  expect,
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  type Page,
} from '@playwright/test';

import { introduce } from '../../../scripts/introduced.mjs';
import {
  allowUnknownCommands,
  BEYOND_FIREFOX,
  helpFromInside,
  isBrokenOff,
  isFirefox,
  mendPage,
} from './firefox';

const CLOSING_MS = 30_000;

declare global {
  /** What the page has said in passing. */
  var toasts: Set<string>;
  /** The same for screen readers alone. */
  var announced: Set<string>;
}

function keepToasts() {
  globalThis.toasts = new Set();
  globalThis.announced = new Set();
  const textsOf = (role: string) =>
    Array.from(document.querySelectorAll(`[role=${role}]`), ({ textContent }) => textContent);
  const look = () => {
    textsOf('alert').forEach((text) => toasts.add(text));
    textsOf('status').forEach((text) => announced.add(text));
  };
  new MutationObserver(look).observe(document, { childList: true, characterData: true, subtree: true });
}

/** A busy machine may look for a toast after it has gone. */
export const expectToast = (page: Page, text: RegExp) =>
  expect.poll(() => page.evaluate(() => [...toasts, ...announced].join('\n'))).toMatch(text);

/** Agrees to the language model that the app asks about, and waits: a driver scrolls to get past a dialog, which turns Home's deck. */
export async function agreeToModel(page: Page): Promise<void> {
  const dialog = page.getByRole('dialog').filter({ hasText: 'About AI Features' });
  await dialog.getByRole('checkbox', { name: 'Agree to all' }).click();
  await dialog.getByRole('button', { name: 'Agree and Start' }).click();
  await expect(dialog).toBeHidden();
}

/** For what is there for a second only, in which a busy machine may not look at all: call it before that begins. */
export const untilShown = (page: Page, text: string): Promise<void> =>
  page.evaluate(
    (awaited) =>
      new Promise<void>((resolve) => {
        const observer = new MutationObserver(() => {
          if (!document.body.textContent.includes(awaited)) return;
          observer.disconnect();
          resolve();
        });
        observer.observe(document.body, { childList: true, subtree: true });
      }),
    text,
  );

/** A device without any room: what is stored can be read. It runs in the page, until that `isMended`. */
export const fillDisk = () => {
  const { transaction } = IDBDatabase.prototype;
  IDBDatabase.prototype.transaction = function (stores, mode, options) {
    if (mode === 'readwrite' && !('isMended' in window)) throw new DOMException('full', 'QuotaExceededError');
    return transaction.call(this, stores, mode, options);
  };
};

/** While it lies over the app, the driver would scroll to get past it, which turns Home's deck. */
const LAUNCH_PICTURE = '#launch:not([hidden], .leaving, .above-tabs)';

/** Readies a browser for a test: whatever it does on a page waits for the app, and no voice is there unless it brings one. */
async function prepare(context: BrowserContext): Promise<BrowserContext> {
  context.on('page', (page) => void page.addLocatorHandler(page.locator(LAUNCH_PICTURE), async () => {}));
  await context.addInitScript(keepToasts);
  if (isFirefox(context.browser())) {
    context.on('page', mendPage);
    await helpFromInside(context);
  }
  // On the prototype, so that it doesn't matter which script runs first.
  await context.addInitScript(() => (SpeechSynthesis.prototype.getVoices = () => []));
  return context;
}

/** A test of the running app. It also fails when the app reports an error or throws one. */
export const test = base.extend<{ noErrors: void }>({
  browser: [
    async ({ browser }, give) => {
      if (isFirefox(browser)) allowUnknownCommands(browser);
      await give(browser);
    },
    { scope: 'worker' },
  ],
  context: async ({ context }, give) => {
    // A busy Chromium now and then never says that it has closed. What the test has found holds all the same.
    const close = context.close.bind(context);
    context.close = (options) => Promise.race([close(options), wait(CLOSING_MS, undefined, { ref: false })]);
    await give(await introduce(await prepare(context)));
  },
  noErrors: [
    async ({ context, browser }, use, { title }) => {
      test.skip(isFirefox(browser) && title in BEYOND_FIREFOX, BEYOND_FIREFOX[title]);
      const errors: string[] = [];
      const note = (error: string) => void (isBrokenOff(error) || errors.push(error));
      context.on('console', (message) => message.type() === 'error' && note(message.text()));
      context.on('weberror', (error) => note(String(error.error().stack ?? error.error())));
      await use();
      expect(errors, 'errors in the browser').toEqual([]);
    },
    { auto: true },
  ],
});

/** A browser in which nobody has used the app yet. */
export const openNewBrowser = async (
  browser: Browser,
  options: BrowserContextOptions,
): Promise<BrowserContext> => prepare(await browser.newContext(options));

/** A browser of its own, for a test whose app is meant to report errors. */
export const openBrowser = async (
  browser: Browser,
  options: BrowserContextOptions,
): Promise<BrowserContext> => introduce(await openNewBrowser(browser, options));

export { expect };
