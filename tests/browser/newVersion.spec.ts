import { spawn, type ChildProcess } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';

import { expect, openBrowser, test } from './helpers/test';

const BUILD = process.env.WEB_BUILD ?? 'dist';
const SCRIPTS = '_expo/static/js/web';

let folder: string;
let server: ChildProcess;
let address: string;

test.beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'kovani-versions-'));
  cpSync(BUILD, folder, { recursive: true, filter: (file) => !file.endsWith('.map') });
  const env = { ...process.env, AI_URL: 'off' };
  server = spawn(process.execPath, ['scripts/serve.mjs', folder, '0'], { env });
  address = await new Promise((found) => {
    server.stdout!.on('data', (said) => {
      const named = /http:.+:(\d+)/.exec(String(said));
      if (named) found(`http://localhost:${named[1]}`);
    });
  });
});
test.afterEach(() => {
  server.kill();
  rmSync(folder, { recursive: true });
});

const home = (page: Page) => page.getByRole('button', { name: 'Start chat' });
const composer = (page: Page) => page.getByRole('textbox', { name: 'Type a message...' });

/** The app has no time to load these ahead. */
function withhold(names: RegExp) {
  const scripts = join(folder, SCRIPTS);
  for (const name of readdirSync(scripts)) if (names.test(name)) rmSync(join(scripts, name));
}

/** Puts another build in the place of the last one, in which every script has a new name. */
function deploy() {
  const rename = (text: string) =>
    text.replace(/-([0-9a-f]{32})\.js/g, (_name, hash) => `-${[...hash].reverse().join('')}.js`);
  const next = join(folder, 'next');
  mkdirSync(next);
  for (const name of readdirSync(join(BUILD, SCRIPTS)).filter((file) => file.endsWith('.js'))) {
    writeFileSync(join(next, rename(name)), rename(readFileSync(join(BUILD, SCRIPTS, name), 'utf8')));
  }
  rmSync(join(folder, SCRIPTS), { recursive: true });
  renameSync(next, join(folder, SCRIPTS));
  writeFileSync(join(folder, 'index.html'), rename(readFileSync(join(BUILD, 'index.html'), 'utf8')));
}

/** In a browser of its own: the app reports the scripts that it misses as errors. */
async function open(browser: Browser) {
  const page = await (await openBrowser(browser, {})).newPage();
  await page.goto(address);
  await expect(home(page)).toBeVisible();
  let loads = 0;
  page.on('load', () => loads++);
  return { page, countLoads: () => loads };
}

test('a tab of the last version opens a screen by way of the new one, and keeps what was typed', async ({
  browser,
}) => {
  withhold(/^(profile|creation)-/);
  const { page, countLoads } = await open(browser);
  await home(page).click();
  await composer(page).fill('Half a thought');
  const chat = page.url();
  deploy();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Create' }).click();
  await expect(page.getByRole('heading', { name: 'Conversation Mode' })).toBeVisible();
  await expect.poll(countLoads).toBe(1);

  await page.goto(chat);
  await expect(composer(page)).toHaveValue('Half a thought');
});

test('a first message that needs what the last version took along is answered by the new one', async ({
  browser,
}) => {
  withhold(/^chatTurns-/);
  const { page, countLoads } = await open(browser);
  // What the app loads ahead is still on its way, and doesn't stand in for what the message needs.
  const ahead = page.waitForRequest(/\/dramas-/);
  await page.route(/\/dramas-/, () => {});
  await home(page).click();
  await expect(composer(page)).toBeVisible();
  await ahead;
  deploy();
  await composer(page).fill('How are you?');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(page.getByRole('button', { name: 'Message Actions' })).toHaveCount(2);
  await expect(page.getByText('How are you?', { exact: true })).toHaveCount(1);
  await expect.poll(countLoads).toBe(1);
});
