import { deleteApp, type EmbeddedApp, initializeApp, setCaller } from '@/backend/engine/app';
import { documentStore } from '@/backend/engine/documents/store';
import { server } from '@/backend/engine/server';
import {
  collection,
  deleteDoc,
  doc,
  type DocumentReference,
  getCountFromServer,
  getDoc,
  getDocs,
  getFirestore,
  increment,
  limit,
  onSnapshot,
  orderBy,
  query,
  runTransaction,
  setDoc,
  updateDoc,
  where,
  writeBatch,
} from '@/platform/firebase/firestore';

import { until } from '../../helpers/backEnd';

let count = 0;

/** An instance of the app with somebody signed in, and a collection that is theirs. */
function signIn() {
  const uid = `user${++count}`;
  const app = initializeApp({}, uid) as EmbeddedApp;
  const caller = { uid, provider: 'anonymous', email: null, authTime: 0 };
  setCaller(app, caller);
  const database = getFirestore(app);
  return { app, uid, caller, database, own: collection(database, 'users', uid, 'relationships') };
}

const dataOf = async (reference: DocumentReference) => (await getDoc(reference)).data();
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

test('an update of a missing document fails like the SDK, and a deletion succeeds', async () => {
  const { own } = signIn();
  const failure = { name: 'FirebaseError', code: 'not-found' };
  await expect(updateDoc(doc(own, 'a'), { n: 1 })).rejects.toMatchObject(failure);
  await deleteDoc(doc(own, 'a'));
  expect((await getDoc(doc(own, 'a'))).exists()).toBe(false);
});

test('a batch is written as a whole or not at all', async () => {
  const { database, own } = signIn();
  const write = (last: string) =>
    writeBatch(database)
      .set(doc(own, 'a'), { n: 1 })
      .set(doc(own, 'a'), { n: increment(1) }, { merge: true })
      .update(doc(own, last), { n: 5 })
      .commit();
  await expect(write('missing')).rejects.toMatchObject({ code: 'not-found' });
  expect((await getDocs(own)).empty).toBe(true);
  await write('a');
  expect(await dataOf(doc(own, 'a'))).toEqual({ n: 5 });
});

test('what is stored can be changed neither through the data given nor through the data received', async () => {
  const { own } = signIn();
  const given = { list: [{ n: 1 }] };
  const written = setDoc(doc(own, 'a'), given);
  given.list[0]!.n = 2;
  await written;
  const received = (await dataOf(doc(own, 'a'))) as typeof given;
  received.list[0]!.n = 3;
  expect(await dataOf(doc(own, 'a'))).toEqual({ list: [{ n: 1 }] });
});

test('a list of values to look for has at most 30 of them', async () => {
  const { own } = signIn();
  await setDoc(doc(own, 'a'), { n: 29 });
  const numbers = Array.from({ length: 31 }, (_, n) => n);
  expect((await getCountFromServer(query(own, where('n', 'in', numbers.slice(1))))).data()).toEqual({
    count: 1,
  });
  expect(() => where('n', 'in', numbers)).toThrow(expect.objectContaining({ code: 'invalid-argument' }));
});

describe('a transaction', () => {
  test('runs again when a document that it has read was changed, and counts once', async () => {
    const { database, own } = signIn();
    const counter = doc(own, 'counter');
    await setDoc(counter, { n: 0 });
    let runs = 0;
    const raise = () =>
      runTransaction(database, async (transaction) => {
        runs++;
        const { n } = (await transaction.get(counter)).data()!;
        await settle();
        transaction.update(counter, { n: n + 1 });
        return n + 1;
      });
    const results = await Promise.all([raise(), raise(), raise()]);
    expect(results.sort()).toEqual([1, 2, 3]);
    expect(await dataOf(counter)).toEqual({ n: 3 });
    expect(runs).toBeGreaterThan(3);
  });

  test('gives up when the documents never rest, and changes nothing', async () => {
    const { database, own } = signIn();
    const run = runTransaction(database, async (transaction) => {
      await transaction.get(doc(own, 'busy'));
      await setDoc(doc(own, 'busy'), { n: increment(1) }, { merge: true });
      transaction.set(doc(own, 'result'), { done: true });
    });
    await expect(run).rejects.toMatchObject({ code: 'aborted' });
    expect(await dataOf(doc(own, 'busy'))).toEqual({ n: 5 });
    expect(await dataOf(doc(own, 'result'))).toBeUndefined();
  });

  test('that throws changes nothing and does not run again', async () => {
    const { database, own } = signIn();
    const work = jest.fn(async (transaction) => {
      transaction.set(doc(own, 'a'), { n: 1 });
      throw new Error('changed my mind');
    });
    await expect(runTransaction(database, work)).rejects.toThrow('changed my mind');
    expect(work).toHaveBeenCalledTimes(1);
    expect((await getDocs(own)).size).toBe(0);
  });
});

describe('a live query', () => {
  test('hears of a write before the writer knows that it is kept', async () => {
    const { own } = signIn();
    const events: string[] = [];
    onSnapshot(query(own, orderBy('n'), limit(2)), {
      next: ({ docs }) => events.push(docs.map(({ id }) => id).join()),
    });
    onSnapshot(doc(own, 'b'), { includeMetadataChanges: false }, (snapshot) => {
      events.push(`b: ${snapshot.get('n')}`);
    });
    await settle();
    await setDoc(doc(own, 'b'), { n: 1 }).then(() => events.push('kept'));
    expect(events).toEqual(['', 'b: undefined', 'b', 'b: 1', 'kept']);
  });

  test('ends with permission-denied when another user is signed in', async () => {
    const { app, caller, own } = signIn();
    await setDoc(doc(own, 'a'), { n: 1 });
    const [next, error, quietError] = [jest.fn(), jest.fn(), jest.fn()];
    onSnapshot(own, next, error);
    onSnapshot(doc(own, 'missing'), next, error);
    const stop = onSnapshot(own, next, quietError);
    await settle();
    expect(next).toHaveBeenCalledTimes(3);

    setCaller(app, { ...caller, authTime: 1 });
    setCaller(app, { ...caller, uid: 'other' });
    stop();
    server.change(({ documents }) => documents.set(`${own.path}/a`, { n: 2 }));
    await until(() => error.mock.calls.length === 2);
    expect(next).toHaveBeenCalledTimes(3);
    expect(error.mock.calls).toEqual(
      Array(2).fill([expect.objectContaining({ name: 'FirebaseError', code: 'permission-denied' })]),
    );
    expect(quietError).not.toHaveBeenCalled();
  });

  test('ends in silence with its app', async () => {
    const { app, own } = signIn();
    const [next, error] = [jest.fn(), jest.fn()];
    onSnapshot(own, next, error);
    await settle();
    await deleteApp(app);
    server.change(({ documents }) => documents.set(`${own.path}/a`, { n: 1 }));
    await settle();
    expect([next.mock.calls.length, error.mock.calls.length]).toEqual([1, 0]);
    expect(documentStore.get(`${own.path}/a`)).toBeDefined();
  });
});

test('rules hold for reading, for lists and for every write of a batch', async () => {
  const { database, own, uid } = signIn();
  const refused = { name: 'FirebaseError', code: 'permission-denied' };
  const characters = collection(database, 'sessionCharacters');
  server.change(({ documents }) => {
    documents.set(`sessionCharacters/${uid}-public`, { userId: 'other', isPublic: true, for: uid });
    documents.set(`sessionCharacters/${uid}-private`, { userId: 'other', isPublic: false, for: uid });
  });
  const mine = where('for', '==', uid);
  expect((await getDoc(doc(characters, `${uid}-none`))).exists()).toBe(false);
  expect((await getDoc(doc(characters, `${uid}-public`))).exists()).toBe(true);
  await expect(getDoc(doc(characters, `${uid}-private`))).rejects.toMatchObject(refused);
  expect((await getDocs(query(characters, mine, where('isPublic', '==', true)))).size).toBe(1);
  await expect(getDocs(query(characters, mine))).rejects.toMatchObject(refused);

  const batch = writeBatch(database)
    .set(doc(own, 'a'), { n: 1 })
    .delete(doc(characters, `${uid}-public`));
  await expect(batch.commit()).rejects.toMatchObject(refused);
  expect((await getDocs(own)).empty).toBe(true);
});

test('a list is judged by its own conditions, so a refusal tells nothing of what others keep', async () => {
  const { database, uid } = signIn();
  const clones = collection(database, 'userVoiceClones');
  await server.change(({ documents }) => {
    const clone = { userId: 'other', cosyVoiceId: uid, name: 'secret' };
    documents.set(`userVoiceClones/${uid}-private`, { ...clone, isPublic: false });
    documents.set(`userVoiceClones/${uid}-public`, { ...clone, isPublic: true });
  });
  const found = (...conditions: ReturnType<typeof where>[]) =>
    getDocs(query(clones, where('cosyVoiceId', '==', uid), ...conditions)).then(
      ({ docs }) => docs.map(({ id }) => id),
      ({ code }) => code,
    );
  for (const guess of ['secret', 'wrong']) {
    expect(await found(where('name', '==', guess))).toBe('permission-denied');
    expect(await found(where('name', '==', guess), where('userId', '==', uid))).toEqual([]);
    const refused = await new Promise((next) => {
      onSnapshot(query(clones, where('name', '>=', guess)), () => next('shown'), next);
    });
    expect(refused).toMatchObject({ code: 'permission-denied' });
  }
  expect(await found(where('isPublic', '==', true))).toEqual([`${uid}-public`]);
});
