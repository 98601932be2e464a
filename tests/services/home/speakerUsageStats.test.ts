import {
  clearSpeakerUsageStatsCache,
  getProjectedTopSpeakerUsageStatsEntries,
  getSpeakerUsageStatsEntries,
  getSpeakerUsageStatsForIds,
  getTopSpeakerUsageStatsEntries,
} from '@/services/home/speakerUsageStats';

import { signInAnew } from '../../helpers/account';
import { putInTree } from '../../helpers/backEnd';

const used = (totals: Record<string, number>) =>
  putInTree(
    'speakerUsageStats',
    Object.fromEntries(Object.entries(totals).map(([id, totalInteractions]) => [id, { totalInteractions }])),
  );
const idsOf = (found: { speakerId: string }[]) => found.map(({ speakerId }) => speakerId);
const numbered = (count: number, total: (index: number) => number) =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`s${1000 + index}`, total(index)]));

beforeAll(() => signInAnew());
beforeEach(() => clearSpeakerUsageStatsCache());
afterEach(() => jest.restoreAllMocks());

test.each([1, 199, 200, 450])(
  'the whole list of %i has everybody once, the most used first',
  async (count) => {
    await used(numbered(count, (index) => index % 7));
    const all = await getSpeakerUsageStatsEntries();
    expect(new Set(idsOf(all)).size).toBe(count);
    const expected = [...all].sort(
      (a, b) => b.totalInteractions - a.totalInteractions || (a.speakerId < b.speakerId ? -1 : 1),
    );
    expect(all).toEqual(expected);
    expect(all.at(-1)!.rank).toBe(count);
  },
);

test('of those used as much at the end of a top list, the first by their ids are in it', async () => {
  await used({ e: 10, d: 9, c: 5, a: 5, b: 5 });
  expect(idsOf(await getTopSpeakerUsageStatsEntries(3))).toEqual(['e', 'd', 'a']);
  expect(await getTopSpeakerUsageStatsEntries(200)).toHaveLength(5);
  await expect(getTopSpeakerUsageStatsEntries(201)).rejects.toThrow('Ranking limit must be 1..200');
  await used(numbered(201, () => 4));
  clearSpeakerUsageStatsCache();
  await expect(getTopSpeakerUsageStatsEntries(3)).rejects.toThrow('RANKING_TIE_LIMIT');
});

test('an id that no node can have costs the others nothing, and what is known is not read again', async () => {
  await used({ a: 1, b: 2 });
  const ids = ['a', 'b', 'b', 'unknown', 'a.b', 'x/y', ''];
  expect(idsOf(await getSpeakerUsageStatsForIds(ids))).toEqual(['b', 'a']);
  await used({ a: 9 });
  expect(idsOf(await getSpeakerUsageStatsForIds(ids))).toEqual(['b', 'a']);
  clearSpeakerUsageStatsCache();
  expect(await getSpeakerUsageStatsForIds(ids)).toMatchObject([{ speakerId: 'a', totalInteractions: 9 }]);
});

test('a prepared ranking is shown until it is five minutes old', async () => {
  const builtAt = Date.now() - 1000;
  const entries = {
    x: { sessionId: 'a', rank: 2, totalInteractions: 1 },
    y: { sessionId: 'b', rank: 1, totalInteractions: 2 },
  };
  await putInTree('speakerRankingSnapshots/now', { meta: { ready: true, schema: 1, builtAt }, entries });
  expect(idsOf(await getProjectedTopSpeakerUsageStatsEntries('now', 1))).toEqual(['b']);
  jest.spyOn(Date, 'now').mockReturnValue(builtAt + 300_000);
  const old = getProjectedTopSpeakerUsageStatsEntries('now', 1);
  await expect(old).rejects.toThrow('RANKING_SNAPSHOT_NOT_READY_OR_EXPIRED');
});
