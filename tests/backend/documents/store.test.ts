import { increment, serverTimestamp } from '@/backend/engine/documents/fields';
import { DocumentStore } from '@/backend/engine/documents/store';
import { Timestamp } from '@/backend/engine/documents/timestamp';
import { clearRecords, saveRecords } from '@/platform/recordStore';

async function open(): Promise<DocumentStore> {
  const store = new DocumentStore();
  await store.ready();
  return store;
}

beforeEach(() => clearRecords());

test('a draft sees its own changes, and others see them once it is committed', async () => {
  const store = await open();
  const before = store.draft();
  before.set('rooms/a', { n: 1, deep: { x: 1, y: 1 } });
  before.set('rooms/b', { n: 1 });
  before.set('rooms/a/notes/1', { text: 'hello' });
  before.commit();
  const heard = jest.fn();
  store.onWritten(heard);

  const draft = store.draft();
  draft.merge('rooms/a', { n: increment(2), 'deep.x': 5, deep: { z: 1 }, at: serverTimestamp() });
  draft.merge('rooms/c', { n: 0 });
  draft.set('rooms/b', { n: 1 });
  expect(draft.list('rooms').map(({ id, data }) => [id, data.n])).toEqual([
    ['a', 3],
    ['b', 1],
    ['c', 0],
  ]);
  draft.deleteTree('rooms/a');
  expect(draft.list('rooms').map(({ id }) => id)).toEqual(['b', 'c']);
  expect(draft.get('rooms/a/notes/1')).toBeUndefined();
  expect(store.get('rooms/a')?.data).toEqual({ n: 1, deep: { x: 1, y: 1 } });

  const records = draft.commit().map(({ key, value }) => [key, value]);
  expect(heard).not.toHaveBeenCalled();
  await Promise.resolve();
  const changed = ['rooms/a', 'rooms/c', 'rooms/a/notes/1'].sort();
  expect(records.map(([key]) => key).sort()).toEqual(changed);
  expect(
    heard.mock.calls
      .flat(2)
      .map(({ path }) => path)
      .sort(),
  ).toEqual(changed);
  expect(heard.mock.calls.flat(2)).toContainEqual({ path: 'rooms/c', before: undefined, after: { n: 0 } });
});

test('a record that was damaged, whichever way, costs only itself', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await saveRecords([
    { area: 'documents', key: 'a/1', value: '{"n":1}' },
    { area: 'documents', key: 'a', value: '{"n":1}' },
    { area: 'documents', key: 'a/2', value: 'null' },
    { area: 'documents', key: 'a/3', value: '{"n":' },
  ]);
  expect((await open()).list('a').map(({ id }) => id)).toEqual(['1']);
  expect(warn).toHaveBeenCalledTimes(3);
  warn.mockRestore();
});

test('a document takes one MiB, and not a byte more', async () => {
  const store = await open();
  // The name, the field, the text's end and what every document costs.
  const room = 1_048_576 - (2 + 2) - 2 - 1 - 48;
  const write = (text: string) => {
    const draft = store.draft();
    draft.set('b/1', { n: 1 });
    draft.set('a/1', { t: text });
    draft.commit();
  };
  write('é'.repeat(room / 2));
  const whole = store.get('a/1');
  expect(() => write(`${'é'.repeat(room / 2)}${'x'.repeat((room % 2) + 1)}`)).toThrow('exceeds the maximum');
  expect(store.get('a/1')).toBe(whole);
});

test('a restart finds every kind of value again', async () => {
  const store = await open();
  const data = {
    at: new Timestamp(5, 6000),
    list: [new Timestamp(1, 0), NaN, -0, Infinity, null, { deep: true }],
    text: '__time__ "日本😀"',
  };
  const draft = store.draft();
  draft.set('a/1', data);
  draft.set('a/2', { n: 1 });
  await saveRecords(draft.commit());
  const deletion = store.draft();
  deletion.delete('a/2');
  await saveRecords(deletion.commit());

  const again = await open();
  expect(again.list('a')).toEqual([{ id: '1', path: 'a/1', data }]);
  expect(Object.isFrozen((again.get('a/1')!.data.list as object[])[5])).toBe(true);
});
