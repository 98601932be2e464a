import { changeRows } from './crowd.mjs';
import { introduce } from './introduced.mjs';

/** Nobody leaves in the moment in which an app is ready: it has this long to get ready for the next visit. */
const STAY_MS = 3000;
/** A middling phone on mobile data. */
export const CPU_SLOWDOWN = 4;
const NETWORK = { offline: false, latency: 40, downloadThroughput: 1_250_000, uploadThroughput: 625_000 };

/** A first visit with nothing kept in the browser, and another one after it, which may begin on another screen. */
export async function visitTwice(browser, { port, goal, next: path, isNew }, inBetween) {
  // With reduced motion the launch picture stands still and goes as soon as the app is ready.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    reducedMotion: 'reduce',
  });
  if (!isNew) await introduce(context);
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
  const next = await visit(context, port, path);
  await context.close();
  return { bytes: first.bytes, first: first.time, next: next.time };
}

/** Gives the user of the first visit so many messages in 250 chats, as the app keeps them. */
export function keepMessages(context, port, count) {
  return keepRows(
    context,
    port,
    async ({ rows, answer, put }, wanted) => {
      const [[, uid]] = await answer(rows.getAllKeys(IDBKeyRange.bound(['accounts', ''], ['accounts', []])));
      for (let index = 0; index < wanted; index++) {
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
    count,
  );
}

/** Lets the user meet so many characters: those that the app comes with, and likenesses of them. */
export async function keepCharacters(context, port, count) {
  await keepRows(
    context,
    port,
    async ({ rows, put, readCollection }, wanted) => {
      for (const collection of ['sessionCharacters', 'publicSessionCharacters']) {
        const known = await readCollection(collection);
        known.slice(wanted).forEach(({ area, key }) => rows.delete([area, key]));
        for (let index = known.length; index < wanted; index++) {
          const sessionId = `session_measured_${index}`;
          const character = JSON.parse(known[index % known.length].value);
          const { createdAt } = character;
          const others = { sessionId, isOfficial: false, createdAt: createdAt - index };
          put('documents', `${collection}/${sessionId}`, { ...character, ...others });
        }
      }
    },
    count,
  );
  // Those who come in by the app are outlined at once; these are at the next start, which isn't measured.
  await visit(context, port);
}

async function keepRows(context, port, change, count) {
  await changeRows(context, `http://127.0.0.1:${port}/`, change, count);
  // The browser still puts in order what it has been given.
  await new Promise((resolve) => setTimeout(resolve, STAY_MS));
}

async function visit(context, port, path = '/') {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  let bytes = 0;
  session.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', NETWORK);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(`http://127.0.0.1:${port}${path}`, { waitUntil: 'networkidle' });
  const time = await (await page.waitForFunction(() => window.usableAfter)).jsonValue();
  await page.waitForTimeout(STAY_MS);
  await page.close();
  return { bytes, time };
}
