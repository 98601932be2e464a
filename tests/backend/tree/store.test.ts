import AsyncStorage from '@react-native-async-storage/async-storage';

import { toPlain, type Node } from '@/backend/engine/tree/node';
import { joinRecords, readRecord, takeOver } from '@/backend/engine/tree/records';
import { createTreeStore } from '@/backend/engine/tree/store';
import { loadRecords, saveRecords } from '@/platform/recordStore';

async function openStore() {
  const store = createTreeStore();
  await store.ready();
  return store;
}

const CHAT = 'users/ann/chatSessions/s1';
const MESSAGE = { prompt: 'Hello', at: 5, voice: { parts: ['a', 'b'] } };

const START = {
  points: 100,
  chatSessions: {
    s1: {
      summary: 'New',
      metadata: { settings: { name: 'Mia', tags: ['kind'] } },
      interactions: { m1: MESSAGE },
    },
  },
  pointHistory: { p1: { amount: 5 }, p2: { amount: 7 } },
};

beforeEach(() => AsyncStorage.clear());

test.each<[what: string, path: string, value: unknown, records: string[]]>([
  ['a message', `${CHAT}/interactions/m2`, MESSAGE, [`${CHAT}/interactions/m2`]],
  ['a part of a message', `${CHAT}/interactions/m1/voice/parts/1`, 'c', [`${CHAT}/interactions/m1`]],
  ['the balance', 'users/ann/points', 90, ['users/ann']],
  ['the last field of a map', 'users/ann/pointHistory/p1/amount', null, ['users/ann/pointHistory/p1']],
  [
    'a plain value in place of a map',
    'users/ann/pointHistory',
    3,
    ['users/ann', 'users/ann/pointHistory/p1', 'users/ann/pointHistory/p2'],
  ],
  ['a map in place of a plain value', 'users/ann/points/now', 3, ['users/ann', 'users/ann/points']],
  ['a chat', CHAT, null, [CHAT, `${CHAT}/interactions/m1`, `${CHAT}/metadata/settings`]],
  ['the same again', 'users/ann/chatSessions', START.chatSessions, []],
  [
    'another list in a map',
    CHAT,
    { interactions: { m1: MESSAGE, m2: MESSAGE } },
    [CHAT, `${CHAT}/interactions/m2`, `${CHAT}/metadata/settings`],
  ],
])(
  'saves only the records of %s, for a new start and for other tabs',
  async (_what, path, value, records) => {
    const store = await openStore();
    const first = store.draft();
    first.set('users/ann', START);
    await saveRecords(first.commit());
    const otherTab = joinRecords(await loadRecords('tree', readRecord));

    const draft = store.draft();
    draft.set(path, value);
    const changes = draft.commit();
    expect(changes.map(({ key }) => key).sort()).toEqual(records.sort());
    await saveRecords(changes);
    const tree = store.draft().get('');
    expect((await openStore()).draft().get('')).toEqual(tree);
    // They come in any order.
    for (const told of [changes, changes.toReversed()]) {
      const tell = (before: Node) =>
        told.reduce(
          (root, { key, value: text }) => takeOver(root, key, text === null ? null : readRecord(text)),
          before,
        );
      const taken = tell(otherTab);
      expect(toPlain(taken)).toEqual(tree);
      // What is known already is no news for listeners.
      expect(tell(taken)).toBe(taken);
    }
  },
);

test('a name that would change the map itself is refused', async () => {
  const draft = (await openStore()).draft();
  expect(() => draft.set('a', JSON.parse('{"__proto__": {"b": 1}}'))).toThrow('is no key');
});

test('a record that was half written costs only itself', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const store = await openStore();
  const draft = store.draft();
  draft.set('users/ann', START);
  await saveRecords([
    ...draft.commit(),
    { area: 'tree', key: `${CHAT}/interactions/m1`, value: '{"prompt":"He' },
  ]);
  expect((await openStore()).draft().get(CHAT)).toEqual({
    summary: 'New',
    metadata: { settings: { name: 'Mia', tags: { 0: 'kind' } } },
  });
  expect(warn).toHaveBeenCalled();
  warn.mockRestore();
});

test('a late save of an older change loses nothing', async () => {
  const store = await openStore();
  const write = (value: number) => {
    const draft = store.draft();
    draft.set('users/ann/points', value);
    return draft.commit();
  };
  const late = write(1);
  await saveRecords(write(2));
  await saveRecords(late);
  expect((await loadRecords('tree')).get('users/ann')).toBe('{"points":2}');
});

test('a draft sees its own changes, and takes over what was written meanwhile', async () => {
  const store = await openStore();
  const outer = store.draft();
  outer.set('a', 1);
  const key = outer.push('list', { '.sv': 'timestamp' });
  expect(outer.get('')).toEqual({ a: 1, list: { [key]: expect.any(Number) } });
  const inner = store.draft();
  inner.set('b', 2);
  inner.commit();
  outer.commit();
  expect(store.draft().get('')).toMatchObject({ a: 1, b: 2 });
});
