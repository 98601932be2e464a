import type { User } from 'firebase/auth';

import type * as ProviderAccounts from '@/backend/engine/providerAccounts';
import type * as Auth from '@/platform/firebase/auth';

import { restart, restartEmpty } from './restart';

type Engine = typeof Auth & typeof ProviderAccounts;

/** The app as it comes up anew on the same device. */
function start(): Engine {
  restart();
  return { ...require('@/platform/firebase/auth'), ...require('@/backend/engine/providerAccounts') };
}

let engine: Engine;
const auth = () => engine.getAuth();

const firstReport = (of = auth()) =>
  new Promise<User | null>((resolve) => {
    const stop = engine.onAuthStateChanged(of, (user) => {
      stop();
      resolve(user);
    });
  });

async function googleCredential(name = 'Ann') {
  const account = await engine.createProviderAccount('google.com', { name, email: `${name}@example.com` });
  return engine.GoogleAuthProvider.credential(engine.providerToken(account));
}

beforeEach(async () => {
  await restartEmpty();
  engine = start();
});
afterEach(() => jest.useRealTimers());

test('an anonymous user is there again after a restart, a moment after loading', async () => {
  expect(await firstReport()).toBeNull();
  const { user } = await engine.signInAnonymously(auth());
  expect(user).toMatchObject({ isAnonymous: true, displayName: null, email: null, providerData: [] });
  expect((await engine.signInAnonymously(auth())).user).toBe(user);

  engine = start();
  expect(auth().currentUser).toBeNull();
  const restored = await firstReport();
  expect(restored).toMatchObject({ uid: user.uid, isAnonymous: true, metadata: user.metadata });
  expect(auth().currentUser).toBe(restored);
});

test('linking keeps the user and its object, and tells the watchers of the token alone', async () => {
  const { user } = await engine.signInAnonymously(auth());
  const { uid } = user;
  const anonymousToken = await user.getIdTokenResult();
  const states = jest.fn();
  const tokens = jest.fn();
  engine.onAuthStateChanged(auth(), states);
  engine.onIdTokenChanged(auth(), tokens);
  await Promise.resolve();
  states.mockClear();
  tokens.mockClear();

  const linked = await engine.linkWithCredential(user, await googleCredential());

  expect(linked.user).toBe(user);
  expect(user).toMatchObject({ uid, isAnonymous: false, displayName: null, email: 'Ann@example.com' });
  expect(user.providerData).toMatchObject([{ providerId: 'google.com', displayName: 'Ann' }]);
  expect(anonymousToken.signInProvider).toBe('anonymous');
  expect((await user.getIdTokenResult()).signInProvider).toBe('google.com');
  expect(states).not.toHaveBeenCalled();
  expect(tokens).toHaveBeenCalledWith(user);
});

test('an account that was damaged stops nobody from signing in', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { saveRecords } = require('@/platform/recordStore') as typeof import('@/platform/recordStore');
  await saveRecords([{ area: 'accounts', key: 'old', value: '{"uid":"old"}' }]);
  const { user } = await engine.signInWithCredential(auth(), await googleCredential());
  expect(user.displayName).toBe('Ann');
  warn.mockRestore();
});

test('a provider account opens one account only', async () => {
  const [ann, bob] = [await googleCredential('Ann'), await googleCredential('Bob')];
  const first = (await engine.signInAnonymously(auth())).user;
  await engine.linkWithCredential(first, ann);
  await expect(engine.linkWithCredential(first, bob)).rejects.toMatchObject({
    code: 'auth/provider-already-linked',
  });

  await engine.signOut(auth());
  expect(auth().currentUser).toBeNull();
  const second = (await engine.signInAnonymously(auth())).user;
  expect(second.uid).not.toBe(first.uid);
  await expect(engine.linkWithCredential(second, ann)).rejects.toMatchObject({
    code: 'auth/credential-already-in-use',
  });
  expect(auth().currentUser).toBe(second);

  const back = (await engine.signInWithCredential(auth(), ann)).user;
  expect(back.uid).toBe(first.uid);
  expect(back).not.toBe(first);
  expect(auth().currentUser).toBe(back);
});

test.each(['no token', '', '{}', '{"id":"1","providerId":"apple.com"}'])(
  'the identity token %j signs nobody in with Google',
  async (token) => {
    const credential = engine.GoogleAuthProvider.credential(token);
    await expect(engine.signInWithCredential(auth(), credential)).rejects.toMatchObject({
      code: 'auth/invalid-credential',
    });
    expect(auth().currentUser).toBeNull();
  },
);

test('a second instance has a user of its own', async () => {
  const { initializeApp, getApp, deleteApp } = require('@/platform/firebase/app');
  const apple = await engine.createProviderAccount('apple.com', { name: 'Cy' });
  const idToken = engine.providerToken(apple);
  const { user } = await engine.signInAnonymously(auth());
  const second = await initializeApp(getApp().options, 'second');

  const credential = new engine.OAuthProvider('apple.com').credential({ idToken, rawNonce: 'nonce' });
  const other = (await engine.signInWithCredential(engine.getAuth(second), credential)).user;

  expect(other).toMatchObject({ isAnonymous: false, displayName: 'Cy' });
  expect(other.providerData[0]).toMatchObject({ providerId: 'apple.com', uid: apple.id });
  expect(engine.getAuth(second).currentUser).toBe(other);
  expect(auth().currentUser).toBe(user);
  await engine.signOut(engine.getAuth(second));
  await deleteApp(second);
  expect(auth().currentUser).toBe(user);
});

test('the profile changes on the same object and outlives a restart', async () => {
  const { user } = await engine.signInAnonymously(auth());
  await engine.updateProfile(user, { displayName: 'Dee', photoURL: 'https://example.com/dee.png' });
  await engine.updateProfile(user, { photoURL: null });
  expect(auth().currentUser).toBe(user);

  engine = start();
  expect(await firstReport()).toMatchObject({ displayName: 'Dee', photoURL: null });
});

describe('at the same time', () => {
  test('changes of the profile all hold', async () => {
    const { user } = await engine.signInAnonymously(auth());
    const changes = [{ displayName: 'Dee' }, { photoURL: 'https://example.com/dee.png' }];
    await Promise.all(changes.map((change) => engine.updateProfile(user, change)));
    expect(user).toMatchObject({ ...changes[0], ...changes[1] });
  });

  test('sign-ins with a new provider account make one account', async () => {
    const ann = await googleCredential();
    const signIn = () => engine.signInWithCredential(auth(), ann);
    const [first, second] = await Promise.all([signIn(), signIn()]);
    expect(first.user.uid).toBe(second.user.uid);
  });

  test('a provider account is linked once', async () => {
    const ann = await googleCredential();
    const { user } = await engine.signInAnonymously(auth());
    const link = () => engine.linkWithCredential(user, ann);
    const [first, second] = await Promise.allSettled([link(), link()]);
    expect(first.status).toBe('fulfilled');
    expect(second).toMatchObject({ reason: { code: 'auth/provider-already-linked' } });
  });
});

test('whatever the app asks for right after a start waits for the saved user', async () => {
  const { uid } = (await engine.signInAnonymously(auth())).user;
  engine = start();
  const { httpsCallable, getFunctions } = require('@/platform/firebase/functions');
  const { doc, getDoc, getFirestore } = require('@/platform/firebase/firestore');
  const { get, getDatabase, ref } = require('@/platform/firebase/database');
  const storage = require('@/platform/firebase/storage');
  auth();
  const answers = await Promise.allSettled([
    httpsCallable(getFunctions(), 'onCallUpdateStreak')(),
    getDoc(doc(getFirestore(), 'users', uid)),
    get(ref(getDatabase(), `users/${uid}`)),
    storage.uploadBytes(storage.ref(storage.getStorage(), `users/${uid}/1.png`), new Uint8Array(1), {
      contentType: 'image/png',
    }),
  ]);
  expect(answers.filter(({ status }) => status === 'rejected')).toEqual([]);
});

test('what is still under way brings nobody back who has signed out', async () => {
  const { user } = await engine.signInAnonymously(auth());
  await Promise.all([engine.updateProfile(user, { displayName: 'Eve' }), engine.signOut(auth())]);
  expect(auth().currentUser).toBeNull();
  engine = start();
  expect(await firstReport()).toBeNull();
});

test('an identity token is kept until it gets old or is asked for anew', async () => {
  jest.useFakeTimers({ now: 0, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const { user } = await engine.signInAnonymously(auth());
  const first = await user.getIdToken();
  expect(await user.getIdToken()).toBe(first);
  const second = await user.getIdToken(true);
  expect(second).not.toBe(first);
  jest.setSystemTime(59 * 60_000);
  expect(await user.getIdToken()).not.toBe(second);
});

describe('deleting an account', () => {
  const OWNED = [
    'sessionCharacters',
    'publicSessionCharacters',
    'imageGenerations',
    'chatSceneImageGenerations',
    'userVoiceClones',
    'giftTransactions',
    'reports',
    'sessionCharacterReports',
  ];

  const places = (uid: string) => ({
    documents: [
      `users/${uid}`,
      `users/${uid}/relationships/r`,
      `users/${uid}/relationships/r/notes/n`,
      ...OWNED.map((collection) => `${collection}/of-${uid}`),
    ],
    nodes: [`users/${uid}/points`, `notificationStatus/${uid}/enabled`],
    files: [`users/${uid}/avatars/1.jpg`, `chatImages/${uid}/session/1.jpg`],
  });

  test('leaves nothing of it behind, and everything of others', async () => {
    const { ready, server } = require('@/backend/engine/server') as typeof import('@/backend/engine/server');
    const { findFile } = require('@/backend/engine/files') as typeof import('@/backend/engine/files');
    const { user } = await engine.signInAnonymously(auth());
    const token = await user.getIdToken();
    await ready();
    for (const uid of [user.uid, 'other']) {
      const { documents, nodes, files } = places(uid);
      await server.change((change) => {
        documents.forEach((path) =>
          change.documents.set(path, {
            userId: uid,
            senderId: uid,
            reporterId: uid,
            isPublic: true,
            settings: {},
          }),
        );
        nodes.forEach((path) => change.tree.set(path, 1));
      });
      for (const path of files) await server.saveFile(path, new Uint8Array(1), 'image/jpeg');
    }

    await engine.deleteUser(user);

    const left = async (uid: string) => {
      const { documents, nodes, files } = places(uid);
      const found = await Promise.all(files.map(findFile));
      return server.read((change) => [
        ...documents.filter((path) => change.documents.get(path)),
        ...nodes.filter((path) => change.tree.get(path) !== null),
        ...files.filter((_path, index) => found[index]),
      ]);
    };
    expect(await left(user.uid)).toEqual([]);
    expect(await left('other')).toEqual(Object.values(places('other')).flat());
    expect(auth().currentUser).toBeNull();
    expect(require('@/backend/engine/accounts').verifyToken(token)).toBeNull();
    await expect(engine.reload(user)).rejects.toMatchObject({ code: 'auth/user-token-expired' });
    engine = start();
    expect(await firstReport()).toBeNull();
  });

  test('is done by one write, so that no half of an account outlives the end of the app', async () => {
    const { user } = await engine.signInAnonymously(auth());
    const { doc, getFirestore, setDoc } = require('@/platform/firebase/firestore');
    await setDoc(doc(getFirestore(), 'users', user.uid), { name: 'Ann' });
    const disk = require('@/platform/recordDisk') as typeof import('@/platform/recordDisk');
    const { writeRecords } = disk;
    let stopped = false;
    const written = new Promise<void>((resolve) => {
      jest.spyOn(disk, 'writeRecords').mockImplementation(async (records) => {
        if (stopped) return new Promise(() => {});
        stopped = records.length > 0;
        await writeRecords(records);
        if (stopped) resolve();
      });
    });
    void engine.deleteUser(user);
    await written;

    engine = start();
    expect(await firstReport()).toBeNull();
    const { loadRecords } = require('@/platform/recordStore') as typeof import('@/platform/recordStore');
    expect((await loadRecords('documents')).has(`users/${user.uid}`)).toBe(false);
  });

  test('needs a sign-in of the last five minutes, which the same provider account can renew', async () => {
    jest.useFakeTimers({ now: 0, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate', 'setTimeout'] });
    const [ann, bob] = [await googleCredential('Ann'), await googleCredential('Bob')];
    const { user } = await engine.signInWithCredential(auth(), ann);
    jest.setSystemTime(5 * 60_000 + 1);
    await expect(engine.deleteUser(user)).rejects.toMatchObject({ code: 'auth/requires-recent-login' });
    expect(auth().currentUser).toBe(user);

    await expect(engine.reauthenticateWithCredential(user, bob)).rejects.toMatchObject({
      code: 'auth/user-mismatch',
    });
    expect((await engine.reauthenticateWithCredential(user, ann)).user).toBe(user);
    await engine.deleteUser(user);
    expect(auth().currentUser).toBeNull();
    // The chooser names nobody who is gone.
    const { listProviderAccounts } = require('@/backend/engine/providerAccounts');
    expect(await listProviderAccounts('google.com')).toMatchObject([{ name: 'Bob' }]);
  });

  test('is never refused to an anonymous user, who could not sign in again', async () => {
    jest.useFakeTimers({ now: 0, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate', 'setTimeout'] });
    const { user } = await engine.signInAnonymously(auth());
    jest.setSystemTime(86_400_000);
    await engine.deleteUser(user);
    expect(auth().currentUser).toBeNull();
  });
});
