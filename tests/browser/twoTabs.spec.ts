import type { BrowserContext, Page } from '@playwright/test';

import { linkAccount } from './helpers/myPage';
import { expect, openBrowser, test } from './helpers/test';

declare const backEnd: typeof import('@/services/shared/backEnd').backEnd;

const balance = (page: Page) => page.getByRole('button', { name: /^Credits: / });

async function openMyPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await page.goto('/');
  await page.getByRole('tab', { name: 'My Page' }).click();
  await expect(balance(page)).toContainText('300');
  return page;
}

test('what one tab of the browser changes, the other shows at once', async ({ context }) => {
  const tabs = [await openMyPage(context), await openMyPage(context)];
  await linkAccount(tabs[1]!);
  // The bonus of a first sign-in.
  for (const page of tabs) await expect(balance(page)).toContainText('600');
});

/** Two tabs in which the back end can be asked by itself, with the same user signed in. */
async function openBackEnds(context: BrowserContext): Promise<[Page, Page]> {
  const tabs: [Page, Page] = [await context.newPage(), await context.newPage()];
  for (const tab of tabs) {
    await tab.goto('/gallery');
    await tab.waitForFunction(() => 'backEnd' in globalThis);
  }
  const signIn = () => backEnd.auth.signInAnonymously(backEnd.auth.getAuth()).then(({ user }) => user.uid);
  const users = await Promise.all(tabs.map((tab) => tab.evaluate(signIn)));
  expect(users[0]).toBe(users[1]);
  return tabs;
}

test('what two tabs earn, spend and count at the same time adds up to the last point', async ({
  context,
}) => {
  const tabs = await openBackEnds(context);
  await tabs[0].evaluate(() => {
    const { getFunctions, httpsCallable } = backEnd.functions;
    return httpsCallable(getFunctions(), 'onCallClaimInitialPoints')({ deviceId: 'one' });
  });
  const work = async () => {
    const { auth, database, firestore, functions } = backEnd;
    const { uid } = auth.getAuth().currentUser!;
    const call = (name: string, data: object) =>
      functions
        .httpsCallable(
          functions.getFunctions(),
          name,
        )(data)
        .catch(() => null);
    const user = firestore.doc(firestore.getFirestore(), 'users', uid);
    const seen = database.ref(database.getDatabase(), `users/${uid}/readStatus/s1/unreadCount`);
    const times = (count: number, one: () => Promise<unknown>) => Array.from({ length: count }, one);
    const done = await Promise.all([
      ...times(30, () => call('onCallSpendPoints', { amount: 5 })),
      // Seven of them are allowed.
      ...times(4, () => call('onCallAddPoints', { amount: 50, reason: 'adReward' })),
      ...times(100, () => firestore.updateDoc(user, { visits: firestore.increment(1) })),
      ...times(20, () => database.runTransaction(seen, (count) => (count ?? 0) + 1)),
      (async () => {
        for (let turn = 0; turn < 5; turn++) {
          await firestore.runTransaction(
            firestore.getFirestore(),
            async (transaction) => {
              const turns = (await transaction.get(user)).data()?.turns ?? 0;
              transaction.update(user, { turns: turns + 1 });
            },
            { maxAttempts: 20 },
          );
        }
      })(),
    ]);
    return done.filter((answer) => answer === null).length;
  };
  const refused = await Promise.all(tabs.map((tab) => tab.evaluate(work)));
  expect(refused[0]! + refused[1]!).toBe(1);
  const result = async () => {
    const { auth, database, firestore } = backEnd;
    const { uid } = auth.getAuth().currentUser!;
    const { visits, turns } = (
      await firestore.getDoc(firestore.doc(firestore.getFirestore(), 'users', uid))
    ).data()!;
    const tree = (await database.get(database.ref(database.getDatabase(), `users/${uid}`))).val();
    return { visits, turns, points: tree.points, seen: tree.readStatus.s1.unreadCount };
  };
  for (const tab of tabs) {
    await tab.reload();
    await tab.waitForFunction(() => 'backEnd' in globalThis);
    await tab.evaluate(() => backEnd.auth.signInAnonymously(backEnd.auth.getAuth()));
    expect(await tab.evaluate(result)).toEqual({
      visits: 200,
      turns: 10,
      points: 300 + 7 * 50 - 60 * 5,
      seen: 40,
    });
  }
});

test('a full disk costs the write that it refuses, and no other', async ({ context }) => {
  const [tab] = await openBackEnds(context);
  const seen = await tab.evaluate(async () => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (row, key) {
      const request = put.call(this, row, key);
      if (row.value.length > 100_000) request.addEventListener('success', () => this.transaction.abort());
      return request;
    };
    const { auth, firestore } = backEnd;
    const user = firestore.doc(firestore.getFirestore(), 'users', auth.getAuth().currentUser!.uid);
    const notes: (number | undefined)[] = [];
    firestore.onSnapshot(user, (snapshot) => notes.push(snapshot.data()?.note?.length));
    await firestore.getDoc(user);
    const outcomes = await Promise.allSettled([
      firestore.updateDoc(user, { visits: firestore.increment(1) }),
      firestore.updateDoc(user, { note: 'x'.repeat(200_000) }),
      firestore.updateDoc(user, { visits: firestore.increment(1) }),
    ]);
    await firestore.updateDoc(user, { visits: firestore.increment(1) });
    const { visits, note } = (await firestore.getDoc(user)).data()!;
    return {
      outcomes: outcomes.map(({ status }) => status),
      wasShown: notes.includes(200_000),
      visits,
      note,
    };
  });
  expect(seen).toEqual({
    outcomes: ['fulfilled', 'rejected', 'fulfilled'],
    wasShown: true,
    visits: 3,
    note: undefined,
  });
});

test('a tab whose device another one has emptied begins anew', async ({ context }) => {
  const [tab, other] = await openBackEnds(context);
  const reloaded = tab.waitForEvent('load');
  await other.evaluate(() => backEnd.clearRecords());
  await reloaded;
});

// In a browser of its own: the old version reports that it can no longer open the database.
test('the next version of the app can open the database while the old one is there', async ({
  browser,
  baseURL,
}) => {
  const context = await openBrowser(browser, { baseURL });
  const [old] = await openBackEnds(context);
  const next = await context.newPage();
  await next.goto('/worker.js');
  const reloaded = old.waitForEvent('load');
  await next.evaluate(
    () =>
      new Promise((resolve) => {
        indexedDB.open('kovani', 1_000).onsuccess = resolve;
      }),
  );
  await reloaded;
});
