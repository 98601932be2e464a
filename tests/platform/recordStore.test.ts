import { openDatabaseAsync } from 'expo-sqlite';

import * as disk from '@/platform/recordDisk';
import {
  clearRecords,
  followRecords,
  inTurn,
  loadRecords,
  saveRecords,
  tellAfterwards,
  under,
  whenKept,
} from '@/platform/recordStore';
import { storageFailureOf } from '@/platform/storageFailure';

const save = (key: string, value: string | null) => saveRecords([{ area: 'a', key, value }]);
const kept = async (area = 'a') => Object.fromEntries(await loadRecords(area));

beforeEach(clearRecords);

test('records are kept by area, and forgotten ones stay away', async () => {
  await saveRecords([
    { area: 'a', key: 'one/two', value: '1' },
    { area: 'ab', key: 'one', value: '2' },
  ]);
  await save('one/two', null);
  await save('three', '3');
  expect(await kept()).toEqual({ three: '3' });
  expect(await kept('ab')).toEqual({ one: '2' });
});

test('a damaged record costs only itself', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await Promise.all([save('whole', '{"n":1}'), save('damaged', '{"n":')]);
  expect(await loadRecords('a', (text) => JSON.parse(text))).toEqual(new Map([['whole', { n: 1 }]]));
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('changes that overlap are written in order, those that wait in one step', async () => {
  const write = jest.spyOn(disk, 'writeRecords');
  await Promise.all([save('k', '1'), save('k', null), save('k', '2'), save('l', '3')]);
  expect(await kept()).toEqual({ k: '2', l: '3' });
  expect(write).toHaveBeenCalledTimes(1);
  write.mockRestore();
});

test('a write that the disk refuses fails alone, and memory takes it back', async () => {
  const write = disk.writeRecords;
  const full = jest.spyOn(disk, 'writeRecords').mockImplementation(async (records, redo) => {
    if (records.some(({ value }) => value === 'too long')) throw new Error('the disk is full');
    await write(records, redo);
  });
  const held = new Map<string, string>();
  followRecords('a', (records) =>
    records.forEach((value, key) => (value === null ? held.delete(key) : held.set(key, value))),
  );
  const followed: string[] = [];
  const append = (text: string, key = 'k') =>
    inTurn(() => {
      const before = held.get(key) ?? null;
      held.set(key, key === 'k' ? (before ?? '') + text : text);
      whenKept(() => followed.push(text));
      return [{ area: 'a', key, value: held.get(key)!, before }];
    });
  const outcomes = Promise.allSettled([append('1'), append('too long', 'l'), append('2')]);
  expect([...held]).toEqual([
    ['k', '12'],
    ['l', 'too long'],
  ]);
  expect((await outcomes).map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  await append('3');
  expect(await kept()).toEqual({ k: '123' });
  expect(Object.fromEntries(held)).toEqual({ k: '123' });
  expect(followed).toEqual(['1', '2', '3']);
  full.mockRestore();
});

test('who writes in answer to a change does so after all that was done anew', async () => {
  const write = disk.writeRecords;
  jest.spyOn(disk, 'writeRecords').mockImplementationOnce(async (records, redo) => {
    expect(records).toHaveLength(1);
    await write(redo!([{ area: 'a', key: 'list', value: 'news' }]));
  });
  let list = '';
  followRecords('a', (records) => {
    list = records.get('list') ?? '';
    tellAfterwards(answer);
  });
  const add = (text: string) =>
    inTurn(() => {
      const before = list;
      list += ` ${text}`;
      return [{ area: 'a', key: 'list', value: list, before }];
    });
  const answers: Promise<void>[] = [];
  const answer = () => void answers.push(add('answer'));
  await Promise.all([add('one'), add('two')]);
  await Promise.all(answers);
  expect(list).toBe('news one two answer');
  expect(await kept()).toEqual({ list });
  jest.restoreAllMocks();
});

test('what older versions have kept moves in once, without what can no longer be read', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const message = 'users/ann/chatSessions/s1/interactions/m1';
  jest.resetModules();
  const storage = require('@react-native-async-storage/async-storage');
  await storage.multiSet([
    ['records/documents/users/ann', '{"name":"Ann"}'],
    [`records/tree/${message}`, '{"prompt":"Hello"}'],
    ['records/documents/users/long', '{}'],
    ['settings', 'stay'],
  ]);
  const { multiGet } = storage;
  storage.multiGet = async (keys: string[]) => {
    if (keys.includes('records/documents/users/long')) throw new Error('Row too big');
    return multiGet(keys);
  };
  const anew = require('@/platform/recordStore') as typeof import('@/platform/recordStore');
  expect([...(await anew.loadRecords('documents'))]).toEqual([['users/ann', '{"name":"Ann"}']]);
  expect([...(await anew.loadRecords('tree'))]).toEqual([]);
  const chat = { area: 'messages', ...anew.under('users/ann/chatSessions/s1') };
  expect([...(await anew.loadRecords(() => [chat]))]).toEqual([[message, '{"prompt":"Hello"}']]);
  expect(await storage.getAllKeys()).toEqual(['settings']);
  warn.mockRestore();
});

test('on a full disk, what is removed makes room for what comes with it', async () => {
  const database = await openDatabaseAsync('kovani.db');
  const keys = ['k1', 'k2', 'k3', 'k4'];
  await saveRecords(keys.map((key) => ({ area: 'b', key, value: key.repeat(10_000) })));
  const [size] = (await database.getAllAsync('PRAGMA page_count')) as [{ page_count: number }];
  await database.execAsync(`PRAGMA max_page_count = ${size.page_count}`);
  await expect(saveRecords([{ area: 'b', key: 'k5', value: 'x'.repeat(30_000) }])).rejects.toThrow(/full/);
  await saveRecords([
    { area: 'b', key: 'k5', value: 'x'.repeat(30_000) },
    ...keys.map((key) => ({ area: 'b', key, value: null })),
  ]);
  await database.execAsync('PRAGMA max_page_count = 1000000');
  expect(Object.keys(await kept('b'))).toEqual(['k5']);
});

test('what a newer version has written is left alone', async () => {
  const database = await openDatabaseAsync('kovani.db');
  await database.execAsync('PRAGMA user_version = 3');
  jest.resetModules();
  jest.doMock('expo-sqlite', () => ({ openDatabaseAsync }));
  const anew = require('@/platform/recordStore') as typeof import('@/platform/recordStore');
  const failure = await anew.loadRecords('a').catch(storageFailureOf);
  await database.execAsync('PRAGMA user_version = 2');
  expect(failure).toBe('outdated');
});

test('a path has the records under it, and none of its neighbours', async () => {
  const save = (...keys: string[]) => saveRecords(keys.map((key) => ({ area: 'a', key, value: key })));
  await save('crowd/1', 'crowd/2/3', 'crowd/zoë', 'crowd', 'crowd0', 'crowe/1', 'a/1');
  const { after, before } = under('crowd');
  const keysOf = async (range: object) =>
    [...(await loadRecords(() => [{ area: 'a', ...range }])).keys()].sort();
  expect(await keysOf({ after, before })).toEqual(['crowd/1', 'crowd/2/3', 'crowd/zoë']);
  expect(await keysOf({ before: after })).toEqual(['a/1', 'crowd']);
  expect(await keysOf({ after: before })).toEqual(['crowe/1']);
});
