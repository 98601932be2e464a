import type { BrowserContext, Page } from '@playwright/test';

import { linkAccount } from './helpers/myPage';
import { expect, openBrowser, test } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;

const home = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true });

const signIn = () => backEnd.auth.signInAnonymously(backEnd.auth.getAuth()).then(({ user }) => user.uid);

/** A page in which the back end can be asked by itself, with a user signed in. */
async function openBackEnd(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await page.goto('/gallery');
  await page.waitForFunction(() => 'backEnd' in globalThis);
  await page.evaluate(signIn);
  return page;
}

/** Sets the end of the device's storage, or empties it. */
async function openDevice(context: BrowserContext, page: Page) {
  const devtools = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  return {
    limit: (quotaSize: number) => devtools.send('Storage.overrideQuotaForOrigin', { origin, quotaSize }),
    empty: () => devtools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' }),
  };
}

test('on a full disk chats and the account can be deleted, which makes room', async ({ context }) => {
  const first = await context.newPage();
  await first.goto('/worker.js');
  await (await openDevice(context, first)).limit(8_000_000);
  const [page, other] = [await openBackEnd(context), await openBackEnd(context)];

  const fill = async () => {
    const { auth, database, firestore } = backEnd;
    const { uid } = auth.getAuth().currentUser!;
    const character = firestore.doc(firestore.getFirestore(), 'sessionCharacters', 'full');
    await firestore.setDoc(character, { userId: uid, settings: { characterName: 'Ann' } });
    const chat = database.ref(database.getDatabase(), `users/${uid}/chatSessions/full`);
    await database.set(chat, { createdAt: 1, lastMessage: 'Hello' });
    const messages = database.child(chat, 'interactions');
    const numbers = () => Array.from(crypto.getRandomValues(new Uint32Array(16_000))).join('');
    const noise = Array.from({ length: 6 }, numbers).join('');
    let refusal = '';
    // In the end there is no room for a word.
    for (let length = noise.length; length > 10;) {
      try {
        await database.push(messages, { prompt: noise.slice(0, length) });
      } catch (error) {
        refusal = (error as Error).name;
        length /= 2;
      }
    }
    return refusal;
  };
  const readChat = async () => {
    const { auth, database } = backEnd;
    const chat = `users/${auth.getAuth().currentUser!.uid}/chatSessions/full`;
    const found = (await database.get(database.ref(database.getDatabase(), chat))).val();
    return [!!found.interactions, found.lastMessage];
  };
  expect(await page.evaluate(fill)).toBe('QuotaExceededError');
  expect(await other.evaluate(readChat)).toEqual([true, 'Hello']);
  await page.evaluate(async () => {
    const { auth, database, firestore } = backEnd;
    const { uid } = auth.getAuth().currentUser!;
    await firestore.deleteDoc(firestore.doc(firestore.getFirestore(), 'sessionCharacters', 'full'));
    const chat = database.ref(database.getDatabase(), `users/${uid}/chatSessions/full`);
    await database.update(chat, { interactions: null, lastMessage: null });
  });
  await expect.poll(() => other.evaluate(readChat)).toEqual([false, undefined]);

  expect(await page.evaluate(fill)).toBe('QuotaExceededError');
  const uid = await page.evaluate(async () => {
    const { deleteUser, getAuth } = backEnd.auth;
    const user = getAuth().currentUser!;
    await deleteUser(user);
    return user.uid;
  });
  expect(await page.evaluate(signIn)).not.toBe(uid);
});

/** Who is signed in, and how many of the device's records and texts name somebody. */
const userId = (page: Page) =>
  // Between two accounts there is nobody.
  page.evaluate(() => JSON.parse(localStorage['persist:root/auth/user'])?.uid as string);
const countTraces = (uid: string) =>
  new Promise<number>((found) => {
    const opening = indexedDB.open('kovani');
    opening.onsuccess = () => {
      const reading = opening.result.transaction('rows').objectStore('rows').getAll();
      reading.onsuccess = () => {
        opening.result.close();
        const all = [...reading.result, ...Object.entries(localStorage)];
        found(all.filter((one) => JSON.stringify(one).includes(uid)).length);
      };
    };
  });

test('of a deleted account nothing stays on the device, not even its name', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'My Page' }).click();
  await linkAccount(page);
  await page.getByRole('button', { name: 'Delete Account' }).click();
  const uid = await userId(page);
  expect(await page.evaluate(countTraces, uid)).toBeGreaterThan(5);
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect.poll(() => userId(page)).not.toBe(uid);
  await expect.poll(() => page.evaluate(countTraces, uid)).toBe(0);
});

test('when the storage is emptied, the app begins anew', async ({ browser, baseURL }) => {
  // What is under way in that moment fails, and says so.
  const context = await openBrowser(browser, { baseURL });
  const page = await openBackEnd(context);
  const before = await page.evaluate(signIn);
  const reloaded = page.waitForEvent('load');
  await (await openDevice(context, page)).empty();
  await reloaded;
  await page.waitForFunction(() => 'backEnd' in globalThis);
  expect(await page.evaluate(signIn)).not.toBe(before);
});

test('when its databases are closed from outside, the app comes back with what was being written', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const opened: IDBDatabase[] = [];
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = function (...asked) {
      const opening = open.apply(this, asked);
      opening.addEventListener('success', () => opened.push(opening.result));
      return opening;
    };
    addEventListener('lose databases', () => {
      for (const database of opened) {
        database.close();
        database.dispatchEvent(new Event('close'));
      }
    });
  });
  await page.goto('/');
  await expect(home(page)).toBeVisible();
  await page.goto('/chat/session_official_en-1');
  const field = page.getByRole('textbox', { name: 'Type a message...' });
  await field.fill('Are you still there?');
  const reloaded = page.waitForEvent('load');
  await page.evaluate(() => dispatchEvent(new Event('lose databases')));
  await reloaded;
  await expect(field).toHaveValue('Are you still there?');
  await page.getByRole('button', { name: 'Send message', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Message Actions', exact: true })).not.toHaveCount(0);
});

test('a browser that keeps no Blob keeps pictures all the same, and those of older versions are found', async ({
  context,
}) => {
  await context.addInitScript(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (value, ...rest) {
      if (value instanceof Blob && !('mayKeepBlobs' in globalThis))
        throw new DOMException('', 'DataCloneError');
      return put.call(this, value, ...rest);
    };
  });
  const page = await openBackEnd(context);
  const read = await page.evaluate(async () => {
    const { auth, storage } = backEnd;
    const picture = `chatImages/${auth.getAuth().currentUser!.uid}/one/1.png`;
    const file = storage.ref(storage.getStorage(), picture);
    await storage.uploadString(file, 'data:image/png;base64,iVBORw0KGgo=', 'data_url');
    const address = await storage.getDownloadURL(file);
    const look = async () => {
      const answer = await fetch(address);
      const bytes = [(await answer.arrayBuffer()).byteLength, (await storage.getBytes(file)).byteLength];
      return [answer.headers.get('Content-Type'), ...bytes];
    };
    const now = await look();
    Object.assign(globalThis, { mayKeepBlobs: true });
    await new Promise((done) => {
      const opening = indexedDB.open('kovani-files');
      opening.onsuccess = () => {
        const change = opening.result.transaction('files', 'readwrite');
        const old = new Blob(['old'], { type: 'image/jpeg' });
        change.objectStore('files').put(old, address.split('/').at(-1));
        change.oncomplete = done;
      };
    });
    return [now, await look()];
  });
  expect(read).toEqual([
    ['image/png', 8, 8],
    ['image/jpeg', 3, 3],
  ]);
});

// In a browser of its own: the app reports that it can't open the database.
test('an older version says that newer data is there, and a retry looks for a newer one', async ({
  browser,
  baseURL,
}) => {
  const page = await (await openBrowser(browser, { baseURL })).newPage();
  await page.goto('/worker.js');
  await page.evaluate(
    () =>
      new Promise<void>((done) => {
        const opening = indexedDB.open('kovani', 1_000);
        opening.onsuccess = () => {
          opening.result.close();
          done();
        };
      }),
  );
  await page.goto('/');
  await expect(page.getByText(/comes from a newer version of the app/)).toBeVisible();
  const reloaded = page.waitForEvent('load');
  await page.getByRole('button', { name: 'Retry' }).click();
  await reloaded;
});

test('a setting that is changed in one tab holds in the other', async ({ context }) => {
  const [one, two] = [await context.newPage(), await context.newPage()];
  for (const page of [one, two]) await page.goto('/');
  await one.getByRole('tab', { name: 'Classic' }).click();
  await expect(two.getByRole('tab', { name: 'Classic', selected: true })).toBeVisible();
});
