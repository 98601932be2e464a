import type { EmbeddedApp } from '@/backend/engine/app';
import type { DocumentWrite, TreeWrite } from '@/backend/engine/types';
import type { AnyFunctionArea, Server } from '@/backend/functions/types';

import { restart, restartEmpty } from './restart';

function start() {
  restart();
  const { ready, server } = require('@/backend/engine/server') as typeof import('@/backend/engine/server');
  const { functionAreas } = require('@/backend/functions') as { functionAreas: AnyFunctionArea[] };
  const { seeds } = require('@/backend/seed') as typeof import('@/backend/seed');
  return { ready, server, functionAreas, seeds };
}

const read = (server: Server) =>
  server.read(({ documents, tree }) => [documents.get('gifts/rose'), tree.get('users/u/points')]);

beforeEach(restartEmpty);
afterEach(() => {
  delete process.env.EXPO_PUBLIC_BACKEND_RESET;
});

test('a change is one step over both databases and is kept', async () => {
  const { ready, server } = start();
  await ready();
  const result = await server.change(({ documents, tree }) => {
    documents.set('gifts/rose', { price: 5 });
    tree.set('users/u/points', 10);
    return 'done';
  });
  expect(result).toBe('done');
  expect(await read(server)).toEqual([{ price: 5 }, 10]);

  const again = start();
  await again.ready();
  expect(await read(again.server)).toEqual([{ price: 5 }, 10]);
});

test('when the work throws, nothing has happened in either database', async () => {
  const { ready, server } = start();
  await ready();
  const change = () =>
    server.change(({ documents, tree }) => {
      documents.set('gifts/rose', { price: 5 });
      tree.set('users/u/points', 10);
      throw new Error('too poor');
    });
  await expect(change()).rejects.toThrow('too poor');
  expect(await read(server)).toEqual([undefined, null]);
});

test('functions hear of the documents that they watch, also when one of them fails', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { ready, server, functionAreas } = start();
  const heard: DocumentWrite[] = [];
  const broken = () => {
    throw new Error('broken');
  };
  functionAreas.push(
    { onDocument: { 'gifts/{id}': broken } },
    { onDocument: { 'gifts/{id}': (write) => heard.push(write), 'gifts/{id}/notes/{note}': broken } },
  );
  await ready();
  await server.change(({ documents }) => {
    documents.set('gifts/rose', { price: 5 });
    documents.set('users/u', {});
  });
  await new Promise(setImmediate);
  expect(heard).toEqual([{ path: 'gifts/rose', before: undefined, after: { price: 5 } }]);
  expect(error).toHaveBeenCalledTimes(1);
  error.mockRestore();
});

test('functions hear what stood at the places that they watch, also when all above them goes', async () => {
  const { ready, server, functionAreas } = start();
  const heard: TreeWrite[] = [];
  functionAreas.push({ onNode: { 'users/{uid}/expoPushTokens': (write) => heard.push(write) } });
  await ready();
  const tokens = 'users/ann/expoPushTokens';
  await server.change(({ tree }) => tree.set('users/ann', { points: 1, expoPushTokens: { a: 1 } }));
  await server.change(({ tree }) => tree.set(`${tokens}/a`, 2));
  await server.change(({ tree }) => tree.set('users/ann/points', 2));
  await server.change(({ tree }) => tree.set('', null));
  await new Promise(setImmediate);
  expect(heard).toEqual([
    { path: tokens, before: null, value: { a: 1 } },
    { path: `${tokens}/a`, before: 1, value: 2 },
    { path: tokens, before: { a: 2 }, value: null },
  ]);
});

test('what the disk refuses is taken back, and nothing follows from it', async () => {
  const { ready, server, functionAreas } = start();
  await ready();
  const { onValue, getDatabase, ref } =
    require('@/platform/firebase/database') as typeof import('@/platform/firebase/database');
  const { getApp, setCaller } = require('@/backend/engine/app') as typeof import('@/backend/engine/app');
  setCaller(getApp() as EmbeddedApp, { uid: 'u', provider: 'anonymous', email: null, authTime: 0 });
  const follow = jest.fn();
  functionAreas.push({ onDocument: { 'gifts/{id}': follow }, onNode: { 'users/{uid}/points': follow } });
  const shown: unknown[] = [];
  onValue(ref(getDatabase(), 'users/u/points'), (snapshot) => shown.push(snapshot.val()));
  const disk = require('@/platform/recordDisk') as typeof import('@/platform/recordDisk');
  jest.spyOn(disk, 'writeRecords').mockRejectedValueOnce(new Error('the disk is full'));
  const change = (price: number) =>
    server.change(({ documents, tree }) => {
      documents.set('gifts/rose', { price });
      tree.set('users/u/points', price);
    });
  await expect(change(5)).rejects.toThrow('the disk is full');
  expect(await read(server)).toEqual([undefined, null]);
  expect(shown).toEqual([null, 5, null]);
  expect(follow).not.toHaveBeenCalled();

  await change(6);
  await new Promise(setImmediate);
  expect(await read(server)).toEqual([{ price: 6 }, 6]);
  expect(follow).toHaveBeenCalledTimes(2);
});

test('each seed runs once on a device, and again when its version is another', async () => {
  let runs = 0;
  async function startWith(version: string) {
    const { ready, server, seeds } = start();
    const seed = (given: Server) => {
      runs++;
      given.change(({ documents }) => documents.set('gifts/rose', { version }));
    };
    seeds.gifts = { version, load: () => ({ seed }) };
    await ready();
    return (await read(server))[0];
  }
  expect(await startWith('c0de')).toEqual({ version: 'c0de' });
  await startWith('c0de');
  expect(await startWith('a1b2')).toEqual({ version: 'a1b2' });
  expect(runs).toBe(2);
});

test('a new value of the reset setting empties the device once', async () => {
  async function startAfter(reset: string, price: number) {
    process.env.EXPO_PUBLIC_BACKEND_RESET = reset;
    const { ready, server } = start();
    await ready();
    const [found] = await read(server);
    await server.change(({ documents }) => documents.set('gifts/rose', { price }));
    return found;
  }
  await startAfter('', 1);
  expect(await startAfter('monday', 2)).toBeUndefined();
  expect(await startAfter('monday', 3)).toEqual({ price: 2 });
  expect(await startAfter('', 4)).toEqual({ price: 3 });
  expect(await startAfter('tuesday', 5)).toBeUndefined();
});

test('the addresses in records follow the files when the system has moved the folder of the app', async () => {
  const { loadRecords, saveRecords } =
    require('@/platform/recordStore') as typeof import('@/platform/recordStore');
  const first = start();
  await first.ready();
  const address = await first.server.saveFile('content/rose.png', new Uint8Array(1), 'image/png');
  const home = (await loadRecords('device')).get('home')!;
  const oldHome = 'file:///before/the/update/';
  const oldAddress = address.replace(home, oldHome);
  await first.server.change(({ documents, tree }) => {
    documents.set('gifts/rose', { picture: oldAddress });
    tree.set('users/u/points', oldAddress);
  });
  await saveRecords([
    { area: 'device', key: 'home', value: oldHome },
    // What a chat has yet to store.
    { area: 'kept', key: 'u/chat-turn/s/1', value: oldAddress },
  ]);

  const { ready, server } = start();
  await ready();
  expect(oldAddress).not.toBe(address);
  expect(await read(server)).toEqual([{ picture: address }, address]);
  const again = require('@/platform/recordStore') as typeof import('@/platform/recordStore');
  expect([...(await again.loadRecords('kept')).values()]).toEqual([address]);
});
