import { toPlain, type Node } from '@/backend/engine/tree/node';
import { joinRecords, readRecord, takeOver } from '@/backend/engine/tree/records';
import { loading } from '@/backend/engine/notLoaded';
import { createTreeStore } from '@/backend/engine/tree/store';
import { clearRecords, loadRecords, saveRecords } from '@/platform/recordStore';

async function openStore() {
  const store = createTreeStore();
  await store.ready();
  await loading(() => store.at([]));
  return store;
}

const readAll = async () =>
  joinRecords(
    new Map([...(await loadRecords('tree', readRecord)), ...(await loadRecords('messages', readRecord))]),
  );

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

beforeEach(clearRecords);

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
    const otherTab = await readAll();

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
          (root, { key, value: text }) => takeOver(root, key, text === null ? null : readRecord(text, key)),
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
    { area: 'messages', key: `${CHAT}/interactions/m1`, value: '{"prompt":"He' },
  ]);
  expect((await openStore()).draft().get(CHAT)).toEqual({
    summary: 'New',
    metadata: { settings: { name: 'Mia', tags: { 0: 'kind' } } },
  });
  expect(warn).toHaveBeenCalled();
  warn.mockRestore();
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

test('the messages of a chat come from the device when they are asked for, and are never taken for none', async () => {
  const first = (await openStore()).draft();
  first.set('users/ann', START);
  first.set('users/bob', START);
  await saveRecords(first.commit());

  const store = createTreeStore();
  await store.ready();
  const list = 'users/ann/chatSessions';
  const get = (path: string) => store.draft().get(path);
  expect(get('users/ann/points')).toBe(100);
  for (const path of [`${CHAT}/interactions/m1`, `${CHAT}/interactions`, CHAT, list, 'users/ann', '']) {
    expect(() => get(path)).toThrow('Load');
    expect(() => store.draft().set(path, null)).toThrow('Load');
  }
  await Promise.all([loading(() => store.at(CHAT.split('/'))), loading(() => store.at(CHAT.split('/')))]);
  expect(get(CHAT)).toEqual({
    ...START.chatSessions.s1,
    metadata: expect.any(Object),
    interactions: { m1: expect.any(Object) },
  });
  expect(() => get(list)).toThrow('Load');

  await loading(() => store.at(['users', 'ann']));
  const erasing = store.draft();
  erasing.set('users/ann', null);
  await saveRecords(erasing.commit());
  const left = [...(await loadRecords('messages')).keys(), ...(await loadRecords('tree')).keys()];
  expect(left.filter((key) => !key.startsWith('users/bob'))).toEqual([]);
  expect(left).toContain('users/bob/chatSessions/s1/interactions/m1');
});
