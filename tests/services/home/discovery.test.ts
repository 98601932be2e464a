import { server } from '@/backend/engine/server';
import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import * as firestore from '@/platform/firebase/firestore';
import type { FeedCursor, Page, SectionRequest } from '@/rules/characters/publicCharacter';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';
import { createFeedReader } from '@/services/home/feedWindows';

import { signInAnew } from '../../helpers/account';
import { put, putInTree, removeAll } from '../../helpers/backEnd';
import { idsOf, show } from './characters';

const { fetchFeedWindow, fetchHomeCandidates, fetchBySection } = publicCharacterReader;

const MINUTE = 60_000;
const COUNT = 2000;
let now: number;

/** Every tenth is Japanese, every seventh hidden; two at a time were made in the same moment. */
const everybody = Array.from({ length: COUNT }, (_, index) => {
  const id = `session_${String(index).padStart(4, '0')}`;
  const isJapanese = index % 10 === 0;
  const others = SUPPORTED_LANGUAGES.filter((language) => language !== 'ja');
  return {
    id,
    index,
    isJapanese,
    fields: { createdAt: 1000 + Math.floor(index / 2), hiddenFromHome: index % 7 === 0 },
    settings: {
      aiResponseLanguage: isJapanese ? 'ja' : others[index % others.length],
      voiceEngine: isJapanese ? 'voicevox' : 'veltris',
      tags: index % 100 === 1 ? ['fantasy'] : [],
    },
  };
});
const international = everybody.filter(({ isJapanese, fields }) => !isJapanese && !fields.hiddenFromHome);
const newestFirst = international.map(({ id }) => id).toReversed();
/** The first hundred are used the more, the higher their number is. */
const usage = Object.fromEntries(
  everybody.slice(0, 100).map(({ id, index }) => [
    id,
    {
      totalInteractions: index,
      uniqueUsers: 1,
      lastUpdated: 1,
      trendScore: index / 10,
      weeklyInteractions: 1,
    },
  ]),
);

/** Goes on to the end, and has something happen after each page. */
async function readAll(
  readPage: (cursor: FeedCursor | undefined) => Promise<Page>,
  meanwhile: (page: number) => unknown = () => {},
): Promise<string[]> {
  const ids: string[] = [];
  let cursor: FeedCursor | undefined;
  let page = 0;
  do {
    const { items, next } = await readPage(cursor);
    ids.push(...idsOf(items));
    cursor = next;
    await meanwhile(page++);
  } while (cursor);
  return ids;
}

beforeAll(async () => {
  await signInAnew();
  await removeAll('publicSessionCharacters');
});
beforeEach(async () => {
  now = (now ?? Date.now()) + 10 * MINUTE;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  publicCharacterReader.invalidateRankedCaches();
  await removeAll('publicSessionCharacters');
  await show(...everybody);
  await putInTree('speakerUsageStats', usage);
});
afterEach(() => jest.restoreAllMocks());

const shownUsed = international.filter(({ index }) => index < 100).toReversed();
const unused = international.filter(({ index }) => index >= 100).toReversed();
const lists: [string, Omit<SectionRequest, 'cursor'>, string[]][] = [
  ['the newest', { section: 'latest-public-characters', aiResponseLanguage: 'fr' }, newestFirst],
  [
    'a tag',
    { section: 'tag', tag: 'fantasy', aiResponseLanguage: 'en' },
    international
      .filter(({ settings }) => settings.tags.length)
      .map(({ id }) => id)
      .toReversed(),
  ],
  [
    'who is trending',
    { section: 'trending', aiResponseLanguage: 'en' },
    shownUsed.filter(({ index }) => index >= 50).map(({ id }) => id),
  ],
  [
    'the most used',
    { section: 'veltris-ranking', aiResponseLanguage: 'en' },
    [...shownUsed, ...unused].map(({ id }) => id),
  ],
];

test.each(lists)('%s: everybody once, in the order of the list', async (_name, request, expected) => {
  const found = await readAll((cursor) => fetchBySection({ ...request, pageSize: 30, cursor }));
  // Whoever was made in the same moment, and used as much, may come in any order.
  const momentOf = (id: string) => Math.floor(Number(id.slice(-4)) / 2);
  expect(found.map(momentOf)).toEqual(expected.map(momentOf));
  expect(new Set(found)).toEqual(new Set(expected));
});

describe('the feed', () => {
  const pages = { pageSize: 30, prefetchSize: 10, aiResponseLanguage: 'en' } as const;

  test('has no gap and nobody twice while people are liked, deleted and made', async () => {
    const deleted: string[] = [];
    const found = await readAll(
      (cursor) => fetchFeedWindow({ ...pages, cursor }),
      async (page) => {
        await show({ id: `session_new_${page}`, fields: { createdAt: 5000 + page } });
        // The one before whom the next page begins is among them.
        const seen = newestFirst[page * 40 + 39];
        const ahead = newestFirst[page * 40 + 100];
        await server.change(({ documents }) => {
          for (const id of [seen, ahead]) if (id) documents.delete(`publicSessionCharacters/${id}`);
        });
        if (ahead) deleted.push(ahead);
        const liked = newestFirst[page * 40 + 45];
        if (liked && !deleted.includes(liked)) {
          await put(`publicSessionCharacters/${liked}`, { likeCount: 5 });
        }
      },
    );
    expect(new Set(found).size).toBe(found.length);
    const gone = new Set(deleted);
    const missed = newestFirst.filter((id) => !found.includes(id) && !gone.has(id));
    expect(missed).toEqual([]);
  });

  test('merges any number of queries into the order of one', async () => {
    const one = await readAll((cursor) => fetchFeedWindow({ ...pages, cursor }));
    const fetchMerged = createFeedReader(1);
    const merged = await readAll((cursor) => fetchMerged({ ...pages, cursor }));
    expect(merged).toEqual(one);
  });

  test('begins with the official characters, those of the own language first, and never repeats them', async () => {
    await show(
      ...['de', 'fr', 'fr', 'ja'].map((aiResponseLanguage, index) => ({
        id: `session_official_${index}`,
        fields: { isOfficial: true, createdAt: index },
        settings: { aiResponseLanguage },
      })),
    );
    const request = { ...pages, aiResponseLanguage: 'fr', includeOfficialSeed: true } as const;
    const found = await readAll((cursor) => fetchFeedWindow({ ...request, cursor }));
    const seed = [2, 1, 0].map((index) => `session_official_${index}`);
    expect(found.slice(0, 4)).toEqual([...seed, newestFirst[0]]);
    expect(new Set(found).size).toBe(found.length);
    const ofTag = await fetchFeedWindow({ ...request, tag: 'fantasy' });
    expect(ofTag.items[0]!.isOfficial).toBe(false);
  });

  test('reads no more than its budget when nobody can be shown, and goes on from there', async () => {
    const hidden = Array.from({ length: 70 }, (_, index) => ({
      id: `session_hidden_${index}`,
      fields: { createdAt: 9000 + index, hiddenFromHome: true },
    }));
    await show(...hidden);
    const first = await fetchFeedWindow(pages);
    expect(first).toMatchObject({ items: [], scannedDocuments: 60 });
    const second = await fetchFeedWindow({ ...pages, cursor: first.next });
    expect(idsOf(second.items)[0]).toBe(newestFirst[0]);
  });

  test('a page that fails offline can be asked for again, from the same place', async () => {
    const { next: cursor } = await fetchFeedWindow(pages);
    const offline = jest.spyOn(firestore, 'getDocsFromServer').mockRejectedValue(new Error('unavailable'));
    await expect(fetchFeedWindow({ ...pages, cursor })).rejects.toThrow('unavailable');
    await expect(publicCharacterReader.fetchOfficialCharacters('ja')).rejects.toThrow('unavailable');
    await expect(fetchBySection({ section: 'my-characters', userId: 'ann' })).rejects.toThrow('unavailable');
    offline.mockRestore();
    const again = [await fetchFeedWindow({ ...pages, cursor }), await fetchFeedWindow({ ...pages, cursor })];
    expect(again.map(({ items }) => idsOf(items))).toEqual([
      newestFirst.slice(40, 80),
      newestFirst.slice(40, 80),
    ]);
  });

  test.each([
    ['INVALID_PUBLIC_FEED_WINDOW', { pageSize: 31 }],
    ['INVALID_PUBLIC_FEED_WINDOW', { pageSize: 2.5 }],
    ['INVALID_PUBLIC_FEED_WINDOW', { prefetchSize: 11 }],
    ['PUBLIC_FEED_CURSOR_QUERY_MISMATCH', { aiResponseLanguage: 'fr' as const }],
    ['PUBLIC_FEED_CURSOR_QUERY_MISMATCH', { tag: 'fantasy' }],
  ])('%s: %j', async (refusal, request) => {
    const { next: cursor } = await fetchFeedWindow(pages);
    await expect(fetchFeedWindow({ ...pages, cursor, ...request })).rejects.toThrow(refusal);
    const forged = { queryKey: cursor!.queryKey };
    await expect(fetchFeedWindow({ ...pages, cursor: forged })).rejects.toThrow('QUERY_MISMATCH');
  });
});

describe('the ranking', () => {
  const request = { mode: 'cumulative', aiResponseLanguage: 'en', limit: 40 } as const;
  const raise = (id: string) =>
    putInTree(`speakerUsageStats/${id}`, { totalInteractions: 999, uniqueUsers: 1, lastUpdated: 2 });

  test('stays the same for whoever goes through it, while a new one is made every minute', async () => {
    const first = await fetchHomeCandidates(request);
    const last = unused.at(-1)!.id;
    const rest = await readAll(
      (cursor) => fetchHomeCandidates({ ...request, cursor: cursor ?? first.next }),
      async (page) => {
        if (page !== 2) return;
        await raise(last);
        now += MINUTE;
        const newer = await fetchHomeCandidates({ ...request, refresh: true });
        expect(newer.generation.id).not.toBe(first.generation.id);
        expect(idsOf(newer.items)[0]).toBe(last);
      },
    );
    const all = [...idsOf(first.items), ...rest];
    expect(all).toHaveLength(international.length);
    expect(new Set(all).size).toBe(all.length);
    expect(first.speakerStats.map(({ speakerId }) => speakerId)).toEqual(idsOf(first.items));
  });

  test('ends five minutes after it was made, and the next one is there at once', async () => {
    const { next: cursor, generation, items } = await fetchHomeCandidates(request);
    await raise(unused.at(-1)!.id);
    now += 5 * MINUTE;
    const over = 'HOME_CANDIDATE_NOT_READY_OR_EXPIRED';
    // Whoever still reads goes on, and meets nobody twice.
    const rest = await readAll((from) => fetchHomeCandidates({ ...request, cursor: from ?? cursor }));
    const all = [...idsOf(items), ...rest];
    expect(all).toHaveLength(international.length);
    expect(new Set(all).size).toBe(all.length);
    await expect(publicCharacterReader.fetchHomeStatsForIds(['a'], { generation })).rejects.toThrow(over);
    const next = await fetchHomeCandidates(request);
    expect(next.generation.builtAt).toBeGreaterThan(generation.expiresAt - MINUTE);
    // A clock that is set back doesn't leave Home with a ranking from the future.
    now -= 60 * MINUTE;
    expect((await fetchHomeCandidates({ ...request, refresh: true })).items).toHaveLength(40);
  });

  test('leaves out who was deleted since, and goes on', async () => {
    await fetchHomeCandidates(request);
    const gone = shownUsed[0]!.id;
    await server.change(({ documents }) => documents.delete(`publicSessionCharacters/${gone}`));
    const page = await fetchHomeCandidates(request);
    expect(idsOf(page.items)).toEqual([...shownUsed, ...unused].slice(1, 40).map(({ id }) => id));
    expect(page.speakerStats).toHaveLength(39);
    expect(page.next).toBeDefined();
  });

  test('bears whatever somebody has stored as their character', async () => {
    await show(
      { id: 'session_odd_1', fields: { createdAt: 9000 }, settings: { aiResponseLanguage: 'xx' } },
      { id: 'session_odd_2', fields: { createdAt: 9000 }, settings: { speakerName: { a: 1 } } },
      { id: 'session_odd_3', fields: { createdAt: 9000 }, settings: { tags: 'fantasy' } },
      {
        id: 'session_odd_4',
        fields: { createdAt: 9000 },
        settings: { rpgInitialState: { rpgGenre: { a: 1 } } },
      },
      // The name of something that every object has, by which a card would be looked for.
      { id: 'session_odd_5', fields: { createdAt: 9000 }, settings: { conversationMode: 'constructor' } },
    );
    expect((await fetchHomeCandidates({ ...request, limit: 60 })).items).toHaveLength(60);
    const { items } = await fetchFeedWindow({ aiResponseLanguage: 'en' });
    expect(idsOf(items).slice(0, 2)).toEqual(['session_odd_5', newestFirst[0]]);
    expect(items[0]!.settings.conversationMode).toBeUndefined();
  });

  test.each([
    { limit: 0 },
    { limit: 61 },
    { mode: 'weekly' as 'momentum' },
    { aiResponseLanguage: 'xx' as 'en' },
  ])('refuses %j', (wrong) =>
    expect(fetchHomeCandidates({ ...request, ...wrong })).rejects.toThrow('INVALID_HOME_CANDIDATE_REQUEST'),
  );

  test('takes the cursor of another list for none', async () => {
    const { next: cursor } = await fetchHomeCandidates(request);
    for (const other of [
      { mode: 'momentum' },
      { aiResponseLanguage: 'fr' },
      { voiceEngine: 'veltris' },
    ] as const) {
      const wrong = fetchHomeCandidates({ ...request, cursor, ...other });
      await expect(wrong).rejects.toThrow('HOME_CANDIDATE_CURSOR_QUERY_MISMATCH');
    }
  });
});
