import type { Change, Fields } from '@/backend/engine/types';
import type { QueryConstraint } from '@/platform/firebase/firestore';

import { restart, restartEmpty } from '../restart';

/** The app comes up, on what the last one has left; it counts the documents that it reads one by one. */
async function open() {
  restart();
  const disk = require('@/platform/recordDisk') as typeof import('@/platform/recordDisk');
  const readRecords = jest.spyOn(disk, 'readRecords');
  const app = {
    ...(require('@/platform/firebase/auth') as typeof import('@/platform/firebase/auth')),
    ...(require('@/platform/firebase/firestore') as typeof import('@/platform/firebase/firestore')),
    ...(require('@/platform/firebase/search') as typeof import('@/platform/firebase/search')),
    ...(require('@/backend/engine/server') as typeof import('@/backend/engine/server')),
    ...(require('@/platform/recordStore') as typeof import('@/platform/recordStore')),
    countRead: () => readRecords.mock.calls.flatMap(([ranges]) => ranges.filter(({ key }) => key)).length,
  };
  if (!app.getAuth().currentUser) await app.signInAnonymously(app.getAuth());
  await app.ready();
  readRecords.mockClear();
  return app;
}
type App = Awaited<ReturnType<typeof open>>;

const COUNT = 150;
const characterAt = (index: number): Fields => ({
  userId: `user${index % 3}`,
  isPublic: true,
  createdAt: 1000 + index,
  // Nobody has liked some of them yet, which is no 0.
  ...(index % 5 && { likeCount: index % 50 }),
  settings: {
    aiResponseLanguage: index % 2 ? 'en' : 'ja',
    tags: index % 10 ? [] : ['sea'],
    occupation: 'cook',
  },
});

const PUBLIC = 'publicSessionCharacters';
const find = async ({ getDocs, query, collection, getFirestore }: App, ...constraints: QueryConstraint[]) =>
  (await getDocs(query(collection(getFirestore(), PUBLIC), ...constraints))).docs.map(({ id }) => id);
const idsOf = (...indexes: number[]) => indexes.map((index) => `c${index}`);
const newest = ({ orderBy, limit }: App, most: number) => [orderBy('createdAt', 'desc'), limit(most)];
const change = ({ server }: App, index: number, data: Fields | null) =>
  server.change(({ documents }) => {
    const path = `${PUBLIC}/c${index}`;
    if (data) documents.merge(path, data);
    else documents.delete(path);
  });

beforeEach(async () => {
  await restartEmpty();
  const app = await open();
  await app.server.change(({ documents }) => {
    documents.list(PUBLIC).forEach(({ path }) => documents.delete(path));
    for (let index = 0; index < COUNT; index++) documents.set(`${PUBLIC}/c${index}`, characterAt(index));
  });
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, (app: App) => QueryConstraint[], string[], number]>([
  ['the first of an order', (app) => newest(app, 3), idsOf(149, 148, 147), 3],
  [
    'those who fit, from a place on',
    (app) => [
      app.where('settings.aiResponseLanguage', 'in', ['ja', 'fr']),
      app.where('settings.tags', 'array-contains', 'sea'),
      app.orderBy('createdAt', 'desc'),
      app.startAfter(1130),
      app.limit(2),
    ],
    idsOf(120, 110),
    2,
  ],
  ['an order by what not all have', (app) => [app.orderBy('likeCount'), app.limit(2)], idsOf(1, 101), 2],
  ['the named', (app) => [app.where(app.documentId(), 'in', idsOf(7, 3, 999))], idsOf(3, 7), 2],
])('a query reads no more than it shows: %s', async (_what, constraintsOf, expected, read) => {
  const app = await open();
  expect(await find(app, ...constraintsOf(app))).toEqual(expected);
  expect(app.countRead()).toBe(read);
  // Now they are here.
  expect(await find(app, ...constraintsOf(app))).toEqual(expected);
  expect(app.countRead()).toBe(read);
});

test('what the outlines don’t tell is found in the documents', async () => {
  const app = await open();
  const cooks = await find(app, app.where('settings.occupation', '==', 'cook'), ...newest(app, 2));
  expect(cooks).toEqual(idsOf(149, 148));
  expect(await app.server.read(({ documents }) => documents.list(PUBLIC, { userId: 'user1' }))).toHaveLength(
    50,
  );
  const { search } = await open();
  const { results } = await search([{ indexName: 'sessionCharacters', query: '' }]);
  expect(results[0]!.nbHits).toBe(COUNT);
});

test('changes find the document that they change, and are found after the next start', async () => {
  const app = await open();
  await Promise.all([
    change(app, 3, { createdAt: 5000 }),
    change(app, 149, null),
    change(app, 200, { ...characterAt(200), createdAt: 4000 }),
  ]);
  const expected = idsOf(3, 200, 148);
  expect(await find(app, ...newest(app, 3))).toEqual(expected);
  const later = await open();
  expect(await find(later, ...newest(later, 3))).toEqual(expected);
  const [first] = await later.server.read(({ documents }) => [documents.get(`${PUBLIC}/c3`)]);
  expect(first).toEqual({ ...characterAt(3), createdAt: 5000 });
});

test('who is recommended doesn’t depend on what has been read', async () => {
  const recommended = async ({ doc, getDoc, getFirestore }: App) =>
    (await getDoc(doc(getFirestore(), 'sessionCharacterRecommendations/c0'))).data()!.recommendedIds;
  const fresh = await open();
  await fresh.server.change(({ documents }) => documents.set('sessionCharacters/c0', characterAt(0)));
  const before = await recommended(fresh);
  expect(before).toHaveLength(14);
  const later = await open();
  await find(later);
  expect(await recommended(later)).toEqual(before);
});

test('whoever replaces or deletes many waits for the disk once', async () => {
  const app = await open();
  const work = jest.fn(({ documents }: Change) => {
    for (let index = 0; index < 30; index++)
      documents.set(`${PUBLIC}/c${index}`, { createdAt: 5000 + index });
    for (let index = 30; index < COUNT; index++) documents.delete(`${PUBLIC}/c${index}`);
  });
  await app.server.change(work);
  expect(work).toHaveBeenCalledTimes(2);
  const later = await open();
  expect(await find(later)).toHaveLength(30);
  expect(await find(later, ...newest(later, 2))).toEqual(idsOf(29, 28));
});

test('what the disk refuses is in no list', async () => {
  const app = await open();
  const disk = require('@/platform/recordDisk') as typeof import('@/platform/recordDisk');
  const full = jest.spyOn(disk, 'writeRecords').mockRejectedValue(new Error('QuotaExceededError'));
  await expect(change(app, 3, { createdAt: 5000 })).rejects.toThrow('Quota');
  full.mockRestore();
  expect(await find(app, ...newest(app, 1))).toEqual(idsOf(149));
  await change(app, 4, { createdAt: 4000 });
  const later = await open();
  expect(await find(later, ...newest(later, 2))).toEqual(idsOf(4, 149));
});

test.each([
  ['there are none', null, Infinity],
  ['one of them is damaged', '{"c1":', 1],
  ['they are of other fields', '{"fields":[["isPublic"]],"documents":{}}', Infinity],
])('when %s, they are made anew, once', async (_what, value, count) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await open();
  const outlines = [...(await app.loadRecords('outlines')).keys()];
  await app.saveRecords(outlines.slice(0, count).map((key) => ({ area: 'outlines', key, value })));
  const mending = await open();
  expect(await find(mending, ...newest(mending, 2))).toEqual(idsOf(149, 148));
  await change(mending, 5, { createdAt: 5000 });
  const later = await open();
  expect(await find(later, ...newest(later, 2))).toEqual(idsOf(5, 149));
  expect(later.countRead()).toBe(2);
});

test('a document whose record is damaged costs only itself', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await (await open()).saveRecords([{ area: 'documents', key: `${PUBLIC}/c149`, value: '{' }]);
  const app = await open();
  expect(await find(app, ...newest(app, 2))).toEqual(idsOf(148, 147));
});
