// npm run measure: the web app's start beside that of an empty screen, and the embedded back end beside
// the genuine SDK's own cache.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { measureChats } from './measureChat.mjs';
import { measureDeck } from './measureDeck.mjs';
import { measureRows } from './measureHome.mjs';
import { run } from './run.mjs';
import { findChromium, freePort, installChromium, installPackages, root, start } from './setup.mjs';

const LOADS = 9;
/** Nobody leaves in the moment in which an app is ready: it has this long to get ready for the next visit. */
const STAY_MS = 3000;
const ALLOWED_START = 1.5;
const MESSAGES = 50_000;
/** Beside a start without any. */
const ALLOWED_WITH_MESSAGES = 1.2;
const FEW_CHARACTERS = 30;
const MANY_CHARACTERS = 2000;
/** Home with many beside Home with few. */
const ALLOWED_WITH_CHARACTERS = 1.2;
/** A very long chat beside a short one. */
const ALLOWED_LONG_CHAT = 3;
/** The browser's own snapping takes most of it. */
const ALLOWED_SETTLING_MS = 700;
/** A middling phone on mobile data. */
const CPU_SLOWDOWN = 4;
const NETWORK = { offline: false, latency: 40, downloadThroughput: 1_250_000, uploadThroughput: 625_000 };

installPackages();
installChromium();
const { chromium } = await import('@playwright/test');

const folder = mkdtempSync(join(tmpdir(), 'kovani-'));
process.on('exit', () => {
  [...Object.values(apps), gallery].forEach((app) => app.server?.kill());
  rmSync(folder, { recursive: true, force: true });
});

const apps = {
  KOVANI: { project: root, goal: '[role=tab]' },
  'empty screen': { project: join(root, 'scripts/empty'), goal: 'h1' },
};

// The app with its gallery, whose chats are as long as one likes.
const gallery = { project: root, settings: { EXPO_PUBLIC_GALLERY: '1' } };

console.log('Building the apps …');
for (const [name, app] of Object.entries({ ...apps, gallery })) {
  const build = join(folder, name);
  await run('expo', ['export', '--platform', 'web', '--output-dir', build], app.settings ?? {}, app.project);
  app.port = await freePort(4200);
  app.server = start(process.execPath, [join(root, 'scripts/serve.mjs'), build, `${app.port}`]);
  await new Promise((listening) => app.server.stdout.once('data', listening));
  app.visits = [];
}

console.log(`Loading each ${LOADS} times …`);
const visitsWithMessages = [];
const home = { ...apps.KOVANI, goal: '[data-testid=deck-paging-viewport]' };
const visitsHome = { [FEW_CHARACTERS]: [], [MANY_CHARACTERS]: [] };
const browser = await chromium.launch({ executablePath: findChromium() });
for (let load = 0; load < LOADS; load++) {
  for (const app of Object.values(apps)) app.visits.push(await visitTwice(app));
  visitsWithMessages.push(await visitTwice(apps.KOVANI, keepMessages));
  for (const [count, visits] of Object.entries(visitsHome)) {
    visits.push(await visitTwice(home, (...device) => keepCharacters(...device, Number(count))));
  }
}
console.log('Opening, using and scrolling chats …');
const chats = await measureChats(browser, gallery.port, CPU_SLOWDOWN);
const settling = await measureDeck(browser, gallery.port, CPU_SLOWDOWN);
const longestFrame = await measureRows(browser, apps.KOVANI.port, CPU_SLOWDOWN);
await browser.close();

const rows = Object.fromEntries(
  Object.entries(apps).map(([name, { visits }]) => [
    name,
    {
      'over the wire (KB)': Math.round(median(visits.map((visit) => visit.bytes)) / 1000),
      'first visit (ms)': Math.round(median(visits.map((visit) => visit.first))),
      'next visit (ms)': Math.round(median(visits.map((visit) => visit.next))),
    },
  ]),
);
console.table(rows);
let passed = true;
for (const visit of ['first visit (ms)', 'next visit (ms)']) {
  const ratio = rows.KOVANI[visit] / rows['empty screen'][visit];
  judge(
    ratio <= ALLOWED_START,
    `${visit}: ${ratio.toFixed(2)} times the empty screen, at most ${ALLOWED_START}`,
  );
}

const withMessages = median(visitsWithMessages.map((visit) => visit.next));
const ratio = withMessages / rows.KOVANI['next visit (ms)'];
judge(
  ratio <= ALLOWED_WITH_MESSAGES,
  `next visit with ${MESSAGES} messages: ${ratio.toFixed(2)} times one without, at most ${ALLOWED_WITH_MESSAGES}`,
);

const [few, many] = Object.values(visitsHome).map((visits) => median(visits.map((visit) => visit.next)));
judge(
  many / few <= ALLOWED_WITH_CHARACTERS,
  `Home with ${MANY_CHARACTERS} characters: ${(many / few).toFixed(2)} times ${Math.round(few)} ms with ${FEW_CHARACTERS}, at most ${ALLOWED_WITH_CHARACTERS}`,
);

judge(
  settling <= ALLOWED_SETTLING_MS,
  `from a swipe to the settled card of Home's deck: ${settling} ms, at most ${ALLOWED_SETTLING_MS}`,
);
console.log(`Longest frame while Home's rows are scrolled: ${longestFrame} ms`);
console.table(chats);
const [short, long] = Object.values(chats);
for (const step of Object.keys(short)) {
  const times = long[step] / short[step];
  judge(
    times <= ALLOWED_LONG_CHAT,
    `${step} in a long chat: ${times.toFixed(2)} times a short one, at most ${ALLOWED_LONG_CHAT}`,
  );
}

console.log('\nComparing the embedded back end with the genuine SDK …');
const times = {};
for (const part of ['documents', 'tree']) {
  const said = await run('jest', ['--testMatch', `**/${part}.measure.ts`]);
  Object.assign(times, JSON.parse(said.split('\n').find((line) => line.startsWith('{')))[part]);
}
for (const time of Object.values(times)) time.genuine = Math.round(time.genuine);
console.table(times);
const slower = Object.keys(times).filter((load) => times[load].embedded > times[load].genuine);
judge(
  !slower.length,
  slower.length ? `slower: ${slower.join(', ')}` : 'the embedded back end is never slower',
);

process.exit(passed ? 0 : 1);

function judge(isGood, text) {
  passed &&= isGood;
  console.log(`${isGood ? '✓' : '✗'} ${text}`);
}

/** A first visit with nothing kept in the browser, and another one after it. */
async function visitTwice({ port, goal }, inBetween) {
  // With reduced motion the launch picture stands still and goes as soon as the app is ready.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    reducedMotion: 'reduce',
  });
  await context.addInitScript((selector) => {
    const look = () => {
      const element = document.querySelector(selector);
      const { x, y, width, height } = element?.getBoundingClientRect() ?? {};
      // Nothing lies over it, and the app is no longer too busy to answer a tap.
      if (element?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) {
        requestIdleCallback(() => (window.usableAfter = performance.now()));
      } else requestAnimationFrame(look);
    };
    look();
  }, goal);
  const first = await visit(context, port);
  await inBetween?.(context, port);
  const next = await visit(context, port);
  await context.close();
  return { bytes: first.bytes, first: first.time, next: next.time };
}

/** Gives the user of the first visit 250 chats, as the app keeps them. */
function keepMessages(context, port) {
  return changeRows(
    context,
    port,
    async ({ rows, answer, put }, count) => {
      const [[, uid]] = await answer(rows.getAllKeys(IDBKeyRange.bound(['accounts', ''], ['accounts', []])));
      for (let index = 0; index < count; index++) {
        const chat = `users/${uid}/chatSessions/session_${index % 250}`;
        if (index < 250) put('tree', chat, { summary: 'A talk', lastUpdated: index });
        const message = {
          prompt: 'How was your day?',
          response: 'Long and good. '.repeat(20),
          timestamp: index,
        };
        put('messages', `${chat}/interactions/m${index}`, message);
      }
    },
    MESSAGES,
  );
}

/** Lets the user meet so many characters: those that the app comes with, and likenesses of them. */
function keepCharacters(context, port, count) {
  return changeRows(
    context,
    port,
    async ({ rows, answer, put }, wanted) => {
      const list = 'publicSessionCharacters/';
      const all = IDBKeyRange.bound(['documents', list], ['documents', `${list}\uffff`]);
      const known = await answer(rows.getAll(all));
      known.slice(wanted).forEach(({ area, key }) => rows.delete([area, key]));
      for (let index = known.length; index < wanted; index++) {
        const sessionId = `session_measured_${index}`;
        const character = JSON.parse(known[index % known.length].value);
        const { createdAt } = character;
        const others = { sessionId, isOfficial: false, createdAt: createdAt - index };
        put('documents', list + sessionId, { ...character, ...others });
      }
    },
    count,
  );
}

/** Changes what the app keeps in the browser, while it isn't open. */
async function changeRows(context, port, change, argument) {
  const page = await context.newPage();
  // A page of the same place that doesn't start the app.
  await page.goto(`http://127.0.0.1:${port}/worker.js`);
  await page.evaluate(`(async () => {
    const answer = (request) => new Promise((resolve) => (request.onsuccess = () => resolve(request.result)));
    const database = await answer(indexedDB.open('kovani'));
    const transaction = database.transaction('rows', 'readwrite');
    const rows = transaction.objectStore('rows');
    const put = (area, key, value) => rows.put({ area, key, value: JSON.stringify(value), at: 0 });
    await (${change})({ rows, answer, put }, ${argument});
    await new Promise((resolve) => (transaction.oncomplete = resolve));
    database.close();
  })()`);
  // The browser still puts in order what it has been given.
  await page.waitForTimeout(STAY_MS);
  await page.close();
}

async function visit(context, port) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  let bytes = 0;
  session.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', NETWORK);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(`http://127.0.0.1:${port}/`, { waitUntil: 'networkidle' });
  const time = await (await page.waitForFunction(() => window.usableAfter)).jsonValue();
  await page.waitForTimeout(STAY_MS);
  await page.close();
  return { bytes, time };
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
