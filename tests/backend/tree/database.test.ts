import { deleteApp, getApp, initializeApp, setCaller, type EmbeddedApp } from '@/backend/engine/app';
import { server } from '@/backend/engine/server';
import * as database from '@/platform/firebase/database';

import { until } from '../../helpers/backEnd';

const { child, get, getDatabase, onChildAdded, onValue, push, ref, runTransaction, set, update } = database;

const signIn = (uid: string | null, app = getApp()) =>
  setCaller(
    app as EmbeddedApp,
    uid === null ? null : { uid, provider: 'anonymous', email: null, authTime: 0 },
  );
const at = (path: string) => ref(getDatabase(), path);
const read = async (path: string) => (await get(at(path))).val();
const described = ({ code, message }: Error & { code?: string }) => `${code}: ${message}`;

const REWARD = { amount: 5, reason: 'points.reward.adGacha', timestamp: 1 };

beforeEach(async () => {
  signIn('ann');
  await get(at('users/ann'));
  await server.change(({ tree }) => {
    tree.set('', {
      users: { ann: { points: 50, pointHistory: { old: REWARD } } },
      speakers: { s1: { name: 'Mia' } },
    });
  });
});

test.each<[uid: string | null, path: string, value: unknown, isAllowed: boolean]>([
  ['ann', 'users/ann/chatSessions/s1', { summary: 'New' }, true],
  ['bob', 'users/ann/chatSessions/s1', { summary: 'New' }, false],
  [null, 'users/ann/chatSessions/s1', { summary: 'New' }, false],
  ['ann', 'users/ann/points', 1_000, false],
  ['ann', 'users/ann/points/more', 1_000, false],
  ['ann', 'users/ann', null, false],
  ['ann', 'users', { ann: { points: 1_000 } }, false],
  ['ann', '', null, false],
  ['ann', 'users/ann/anything', 1, false],
  ['ann', 'users/ann/pointHistory/new', REWARD, true],
  ['ann', 'users/ann/pointHistory/new', { ...REWARD, amount: -5 }, false],
  ['ann', 'users/ann/pointHistory/new', { ...REWARD, note: 'x' }, false],
  ['ann', 'users/ann/pointHistory/old', { ...REWARD, amount: 6 }, false],
  ['ann', 'users/ann/pointHistory/old/more', REWARD, false],
  ['ann', 'users/ann/pointHistory/old', null, false],
  ['ann', 'users/ann/pointHistory/old/amount', 6, false],
  ['ann', 'users/ann/pointHistory', null, false],
  ['ann', 'notificationStatus/ann/enabled', true, true],
  ['ann', 'notificationStatus/bob/enabled', true, false],
  ['ann', 'speakers/s1/name', 'Eve', false],
])('%s writes %s', async (uid, path, value, isAllowed) => {
  signIn(uid);
  const answer = await set(at(path), value).then(() => 'written', described);
  expect(answer).toBe(isAllowed ? 'written' : 'PERMISSION_DENIED: PERMISSION_DENIED: Permission denied');
  signIn('ann');
  expect(await read('users/ann/points')).toBe(50);
});

test.each([
  ['ann', 'users/ann/points', true],
  ['bob', 'users/ann/points', false],
  ['ann', 'users', false],
  ['bob', 'speakers', true],
  [null, 'speakers', false],
])('%s reads %s: %s', async (uid, path, isAllowed) => {
  signIn(uid);
  const heard: string[] = [];
  onValue(
    at(path),
    () => heard.push('value'),
    (error) => heard.push(described(error)),
  );
  await until(() => heard.length);
  const refusal = `permission_denied at /${path}: Client doesn't have permission to access the desired data.`;
  expect(heard).toEqual([isAllowed ? 'value' : `PERMISSION_DENIED: ${refusal}`]);
  const answer = await get(at(path)).then(() => 'value', described);
  expect(answer).toBe(isAllowed ? 'value' : 'undefined: Permission denied');
});

test('an update writes all its places or none, and is heard once', async () => {
  const heard = jest.fn();
  const stop = onValue(at('users/ann'), (snapshot) => heard(snapshot.val()));
  heard.mockClear();
  const chat = { 'chatSessions/s1/summary': 'New', 'chatSessionMeta/s1/summary': 'New' };
  await expect(update(at('users/ann'), { ...chat, points: 1_000 })).rejects.toThrow('PERMISSION_DENIED');
  expect(heard).not.toHaveBeenCalled();

  const now = database.serverTimestamp();
  const done = update(at('users/ann'), {
    ...chat,
    lastActivityTimestamp: now,
    'chatSessions/s1/lastUpdated': now,
  });
  expect(heard).toHaveBeenCalledTimes(1);
  const { lastActivityTimestamp: time, chatSessions } = heard.mock.calls[0][0];
  expect(chatSessions).toEqual({ s1: { summary: 'New', lastUpdated: time } });
  expect(Math.abs(Date.now() - time)).toBeLessThan(60_000);
  await done;
  stop();
  const overlapping = { chatSessions: null, 'chatSessions/s1/summary': 'New' };
  expect(() => update(at('users/ann'), overlapping)).toThrow('twice');
});

test('a transaction starts from what is there, and may give up', async () => {
  const count = at('users/ann/readStatus/s1/unreadCount');
  const add = (value: number | null) => (value ?? 0) + 1;
  await Promise.all([runTransaction(count, add), runTransaction(count, add)]);
  const { committed, snapshot } = await runTransaction(count, () => undefined);
  expect([committed, snapshot.val()]).toEqual([false, 2]);
  await expect(runTransaction(at('users/ann/points'), add)).rejects.toThrow('PERMISSION_DENIED');
  await expect(runTransaction(at('users/bob/readStatus'), add)).rejects.toThrow('permission_denied');
  expect(await read('users/ann/points')).toBe(50);
});

test('pushed children come in the order of their creation, whatever the clock does', async () => {
  const list = at('users/ann/chatSessions/s1/interactions');
  const clock = jest.spyOn(Date, 'now');
  const keys = [5_000, 5_000, 4_000, 6_000].map((time) => {
    clock.mockReturnValue(Date.UTC(2040, 0) + time);
    return push(list).key;
  });
  clock.mockRestore();
  expect(keys).toEqual([...new Set(keys)].sort());

  const added = push(list, { prompt: 'Hello' });
  expect((await added).key).toBe(added.key);
  expect(await read(`users/ann/chatSessions/s1/interactions/${added.key}/prompt`)).toBe('Hello');
  signIn('bob');
  await expect(push(list, { prompt: 'Hello' })).rejects.toThrow('PERMISSION_DENIED');
});

test('listeners end with the right to read, with the app, and when they are told to', async () => {
  const other = initializeApp({}, 'other');
  signIn('ann', other);
  const listen = (place: database.DatabaseReference) => {
    const listener = { value: jest.fn(), error: jest.fn(), stop: () => {} };
    listener.stop = onValue(place, listener.value, listener.error);
    return listener;
  };
  const own = listen(at('users/ann/points'));
  const stopped = listen(at('users/ann/points'));
  const shared = listen(at('speakers'));
  const ofOther = listen(ref(getDatabase(other), 'users/ann/points'));
  const write = (points: number) =>
    server.change(({ tree }) => {
      tree.set('users/ann/points', points);
      tree.set('speakers/s1/name', `Mia ${points}`);
    });
  const counts = () =>
    [own, stopped, shared, ofOther].map(({ value, error }) => [
      value.mock.calls.length,
      error.mock.calls.length,
    ]);
  write(51);
  expect(counts()).toEqual([
    [2, 0],
    [2, 0],
    [2, 0],
    [2, 0],
  ]);

  // Whoever stops in answer to the change of user hears of no error.
  signIn('bob');
  stopped.stop();
  write(52);
  await until(() => own.error.mock.calls.length);
  expect(counts()).toEqual([
    [2, 1],
    [2, 0],
    [3, 0],
    [3, 0],
  ]);

  await deleteApp(other);
  write(53);
  expect(counts()).toEqual([
    [2, 1],
    [2, 0],
    [4, 0],
    [3, 0],
  ]);
  database.off(at('speakers'));
  write(54);
  expect(counts()).toEqual([
    [2, 1],
    [2, 0],
    [4, 0],
    [3, 0],
  ]);
});

test('a write inside a callback, a fault in one, and a single event keep nobody else from hearing in order', async () => {
  jest.useFakeTimers();
  const place = at('users/ann/lastActivityTimestamp');
  const heard: unknown[] = [];
  onValue(place, (snapshot) => void (snapshot.val() === 1 && set(place, 2)));
  onValue(place, () => {
    throw new Error('a fault of its own');
  });
  onValue(place, (snapshot) => heard.push(snapshot.val()));
  onValue(place, (snapshot) => heard.push(`once ${snapshot.val()}`), { onlyOnce: true });
  void set(place, 1);
  expect(heard).toEqual([null, 'once null', 1, 2]);
  expect(() => jest.runAllTimers()).toThrow('a fault of its own');
  jest.useRealTimers();
  database.off(place);

  const children: unknown[] = [];
  onChildAdded(at('speakers'), ({ key }) => children.push(key));
  server.change(({ tree }) => tree.set('speakers/s0/name', 'Eve'));
  expect(children).toEqual(['s1', 's0']);
  expect(child(at('speakers'), 's0').parent?.isEqual(at('/speakers/'))).toBe(true);
});
