// npm run measure: the web app's start beside that of an empty screen, its lists long beside short, and the embedded
// back end beside the genuine SDK's own cache; and how adventures end. With names of parts, only those: npm run measure --
// start chats
import { mkdtempSync, rmSync } from 'node:fs';
import { loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';

import { measureChats } from './measureChat.mjs';
import { measureDeck } from './measureDeck.mjs';
import { measureRows } from './measureHome.mjs';
import { measurePictures } from './measurePictures.mjs';
import { CPU_SLOWDOWN, keepCharacters, keepMessages, visitTwice } from './measureStart.mjs';
import { run } from './run.mjs';
import { findChromium, freePort, installChromium, installPackages, root, start } from './setup.mjs';

const LOADS = 9;
/** Beside an empty screen. */
const ALLOWED_START = { first: 1.2, next: 1.5 };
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
/** Three frames of a screen that shows 60 a second. */
const ALLOWED_PAINTING_MS = 50;

const KOVANI = { project: root, goal: '[role=tab]' };
/** Somebody new meets the introduction first. */
const NEWCOMER = { isNew: true, goal: '[data-testid=introduction-next]' };
const EMPTY = { project: join(root, 'scripts/empty'), goal: 'h1' };
/** With its gallery, whose chats are as long as one likes. */
const GALLERY = { project: root, settings: { EXPO_PUBLIC_GALLERY: '1' } };

const PARTS = {
  start: { needs: [KOVANI, EMPTY], measure: measureStart },
  characters: { needs: [KOVANI], measure: measureCharacters },
  chats: { needs: [GALLERY], measure: measureLongChats },
  deck: { needs: [GALLERY], measure: measureSettling },
  rows: { needs: [KOVANI], measure: measureScrolling },
  pictures: { needs: [GALLERY], measure: measurePainting },
  backend: { needs: [], measure: measureBackEnd },
  adventures: { needs: [], measure: measureAdventures },
};

const names = process.argv.slice(2);
const unknown = names.find((name) => !Object.hasOwn(PARTS, name));
if (unknown) {
  console.error(`There is no part "${unknown}", only ${Object.keys(PARTS).join(', ')}.`);
  process.exit(1);
}
const parts = Object.entries(PARTS).flatMap(([name, part]) =>
  !names.length || names.includes(name) ? part : [],
);

installPackages();
installChromium();
const { chromium } = await import('@playwright/test');

const folder = mkdtempSync(join(tmpdir(), 'kovani-'));
const apps = [...new Set(parts.flatMap(({ needs }) => needs))];
process.on('exit', () => {
  apps.forEach(({ server }) => server?.kill());
  rmSync(folder, { recursive: true, force: true });
});

if (apps.length) console.log('Building …');
for (const [index, app] of apps.entries()) {
  const build = join(folder, `${index}`);
  await run('expo', ['export', '--platform', 'web', '--output-dir', build], app.settings ?? {}, app.project);
  app.port = await freePort(4200);
  app.server = start(process.execPath, [join(root, 'scripts/serve.mjs'), build, `${app.port}`]);
  await new Promise((listening) => app.server.stdout.once('data', listening));
}

let passed = true;
const browser = await chromium.launch({ executablePath: findChromium() });
for (const { measure } of parts) await measure();
await browser.close();
// Other work on the machine spoils the figures.
console.log(`\n${loadavg()[0].toFixed(1)} processes were busy in the last minute.`);
process.exit(passed ? 0 : 1);

function judge(isGood, text) {
  passed &&= isGood;
  console.log(`${isGood ? '✓' : '✗'} ${text}`);
}

async function measureStart() {
  const visits = { KOVANI: [], 'empty screen': [], 'with messages': [] };
  for (let load = 0; load < LOADS; load++) {
    const { first, bytes } = await visitTwice(browser, { ...KOVANI, ...NEWCOMER });
    visits.KOVANI.push({ ...(await visitTwice(browser, KOVANI)), first, bytes });
    visits['empty screen'].push(await visitTwice(browser, EMPTY));
    const keep = (...device) => keepMessages(...device, MESSAGES);
    visits['with messages'].push(await visitTwice(browser, KOVANI, keep));
  }
  const middle = (name, figure) => Math.round(median(visits[name].map((visit) => visit[figure])));
  const rowOf = (name) => ({
    'over the wire (KB)': Math.round(middle(name, 'bytes') / 1000),
    'first visit (ms)': middle(name, 'first'),
    'next visit (ms)': middle(name, 'next'),
  });
  console.table(Object.fromEntries(Object.keys(visits).map((name) => [name, rowOf(name)])));
  for (const [visit, allowed] of Object.entries(ALLOWED_START)) {
    const ratio = middle('KOVANI', visit) / middle('empty screen', visit);
    judge(ratio <= allowed, `${visit} visit: ${ratio.toFixed(2)} times the empty screen, at most ${allowed}`);
  }
  const ratio = middle('with messages', 'next') / middle('KOVANI', 'next');
  judge(
    ratio <= ALLOWED_WITH_MESSAGES,
    `next visit with ${MESSAGES} messages: ${ratio.toFixed(2)} times one without, at most ${ALLOWED_WITH_MESSAGES}`,
  );
}

async function measureCharacters() {
  const deck = '[data-testid=deck-paging-viewport]';
  const start = '[data-testid=character-start-chat-button]';
  const screens = {
    Home: { goal: deck },
    "A character's page": { goal: `${deck}, ${start}`, next: '/character/session_official_ar-1' },
  };
  for (const [name, screen] of Object.entries(screens)) {
    const visits = { [FEW_CHARACTERS]: [], [MANY_CHARACTERS]: [] };
    for (let load = 0; load < LOADS; load++) {
      for (const count of [FEW_CHARACTERS, MANY_CHARACTERS]) {
        const keep = (...device) => keepCharacters(...device, count);
        visits[count].push((await visitTwice(browser, { ...KOVANI, ...screen }, keep)).next);
      }
    }
    const [few, many] = [FEW_CHARACTERS, MANY_CHARACTERS].map((count) => median(visits[count]));
    judge(
      many / few <= ALLOWED_WITH_CHARACTERS,
      `${name} with ${MANY_CHARACTERS} characters: ${(many / few).toFixed(2)} times ${Math.round(few)} ms with ${FEW_CHARACTERS}, at most ${ALLOWED_WITH_CHARACTERS}`,
    );
  }
}

async function measureLongChats() {
  for (const [name, lesson] of [['chat'], ['lesson', 'on']]) {
    const chats = await measureChats(browser, GALLERY.port, CPU_SLOWDOWN, lesson);
    console.table(chats);
    const [short, long] = Object.values(chats);
    for (const step of Object.keys(short)) {
      const times = long[step] / short[step];
      judge(
        times <= ALLOWED_LONG_CHAT,
        `${step} in a long ${name}: ${times.toFixed(2)} times a short one, at most ${ALLOWED_LONG_CHAT}`,
      );
    }
  }
}

async function measureSettling() {
  const settling = await measureDeck(browser, GALLERY.port, CPU_SLOWDOWN);
  judge(
    settling <= ALLOWED_SETTLING_MS,
    `from a swipe to the settled card of Home's deck: ${settling} ms, at most ${ALLOWED_SETTLING_MS}`,
  );
}

async function measureScrolling() {
  const longest = await measureRows(browser, KOVANI.port, CPU_SLOWDOWN);
  console.log(`Longest frame while Home's rows are scrolled: ${longest} ms`);
}

async function measurePainting() {
  const longest = await measurePictures(browser, GALLERY.port);
  judge(
    longest <= ALLOWED_PAINTING_MS,
    `longest frame while an avatar is painted: ${longest} ms, at most ${ALLOWED_PAINTING_MS}`,
  );
}

/** What the tests in `tests/measure` print. */
async function runMeasure(name) {
  const said = await run('jest', ['--testMatch', `**/${name}.measure.ts`]);
  return JSON.parse(said.split('\n').find((line) => line.startsWith('{')));
}

async function measureAdventures() {
  console.table(await runMeasure('adventures'));
}

async function measureBackEnd() {
  const times = {};
  for (const part of ['documents', 'tree']) Object.assign(times, (await runMeasure(part))[part]);
  for (const time of Object.values(times)) time.genuine = Math.round(time.genuine);
  console.table(times);
  const slower = Object.keys(times).filter((load) => times[load].embedded > times[load].genuine);
  judge(
    !slower.length,
    slower.length ? `slower: ${slower.join(', ')}` : 'the embedded back end is never slower',
  );
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
