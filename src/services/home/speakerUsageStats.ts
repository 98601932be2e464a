import {
  endAt,
  equalTo,
  getDatabase,
  limitToFirst,
  limitToLast,
  orderByChild,
  orderByKey,
  query,
  ref,
  startAfter,
  startAt,
  type Query,
} from '@/platform/firebase/database';
import { byUse, readSpeakerStats, type SpeakerStats } from '@/rules/home/speakerStats';
import { isDatabaseKey } from '@/rules/shared/databaseValues';
import { isRecord } from '@/rules/shared/values';
import { audited } from '@/services/api/audited';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';
import { serverNow } from '@/services/shared/serverTime';

/* How much everybody is talked with, as the back end counts it. */

const LIFE = 300_000;
/** In one read, one list, or one call. */
const MOST = 200;

const cache = new AsyncReadCache<SpeakerStats[]>(LIFE);
const snapshots = new AsyncReadCache<{ entries: SpeakerStats[]; expiresAt: number }>(LIFE);

const at = (operation: string) => audited(`speakerUsageStatsCache.${operation}`);
const counters = () => ref(getDatabase(), 'speakerUsageStats');
const withRanks = (entries: SpeakerStats[]) => entries.map((entry, index) => ({ ...entry, rank: index + 1 }));
const isLength = (count: number) => Number.isInteger(count) && count >= 1 && count <= MOST;

async function read(operation: string, wanted: Query): Promise<SpeakerStats[]> {
  const found = await at(operation).get(wanted);
  const entries: SpeakerStats[] = [];
  found.forEach((one) => void entries.push(readSpeakerStats(one.key!, one.val())));
  return entries;
}

/** Everybody who was ever talked with, the most used first. */
export const getSpeakerUsageStatsEntries = (): Promise<SpeakerStats[]> =>
  cache.get('all', async () => {
    const entries: SpeakerStats[] = [];
    let page;
    do {
      const last = entries.at(-1);
      const after = last ? [startAfter(last.speakerId)] : [];
      const next = query(counters(), orderByKey(), ...after, limitToFirst(MOST));
      page = await read('getSpeakerUsageStatsEntries', next);
      entries.push(...page);
    } while (page.length === MOST);
    return withRanks(entries.sort(byUse));
  });

/** The most used. Of those used as much as the last of them, the first by their ids are in it. */
export async function getTopSpeakerUsageStatsEntries(count: number): Promise<SpeakerStats[]> {
  if (!isLength(count)) throw new RangeError(`Ranking limit must be 1..${MOST}`);
  return cache.get(`top:${count}`, async () => {
    const operation = 'getTopSpeakerUsageStatsEntries';
    const ordered = query(counters(), orderByChild('totalInteractions'));
    const counted = [startAt(0), endAt(Number.MAX_VALUE)];
    const top = await read(operation, query(ordered, ...counted, limitToLast(count)));
    if (top.length < count) return withRanks(top.sort(byUse));
    const least = Math.min(...top.map(({ totalInteractions }) => totalInteractions));
    const tied = await read(`${operation}.ties`, query(ordered, equalTo(least), limitToFirst(MOST + 1)));
    if (tied.length > MOST) throw new Error('RANKING_TIE_LIMIT: use a ready lexical ranking snapshot');
    const above = top.filter(({ totalInteractions }) => totalInteractions > least);
    return withRanks([...above, ...tied].sort(byUse).slice(0, count));
  });
}

/** The first of a ranking that the back end has prepared. */
export async function getProjectedTopSpeakerUsageStatsEntries(
  snapshotId: string,
  count: number,
): Promise<SpeakerStats[]> {
  if (!/^[\w-]{1,80}$/.test(snapshotId) || !isLength(count)) {
    throw new RangeError('INVALID_RANKING_SNAPSHOT_REQUEST');
  }
  const key = `${snapshotId}:${count}`;
  const load = async () => {
    const place = `speakerRankingSnapshots/${snapshotId}`;
    const meta = (await at('snapshotMeta').get(ref(getDatabase(), `${place}/meta`))).val();
    const now = serverNow();
    const isReady = meta?.ready === true && meta.schema === 1 && meta.builtAt <= now;
    if (!isReady || !(meta.builtAt + LIFE > now)) throw new Error('RANKING_SNAPSHOT_NOT_READY_OR_EXPIRED');
    const rows = query(ref(getDatabase(), `${place}/entries`), orderByChild('rank'), limitToFirst(count));
    const entries: SpeakerStats[] = [];
    (await at('projectedTop').get(rows)).forEach((row) => {
      const { sessionId } = row.val();
      if (typeof sessionId !== 'string' || !sessionId) throw new Error('INVALID_RANKING_ENTRY');
      entries.push(readSpeakerStats(sessionId, row.val()));
    });
    return { entries: withRanks(entries.sort(byUse)), expiresAt: meta.builtAt + LIFE };
  };
  const known = await snapshots.get(key, load);
  if (known.expiresAt > serverNow()) return known.entries;
  snapshots.invalidate(key);
  return (await snapshots.get(key, load)).entries;
}

/** Those of these characters and speakers who were ever talked with, the most used first. */
export async function getSpeakerUsageStatsForIds(speakerIds: string[]): Promise<SpeakerStats[]> {
  // An id that the tree can't hold has no counters, and is no reason to know nothing of the others.
  const ids = new Set(speakerIds.filter(isDatabaseKey));
  if (ids.size > MOST) throw new RangeError('INVALID_RANKING_ID_WINDOW');
  if (cache.hasFresh('all')) {
    return (await getSpeakerUsageStatsEntries()).filter(({ speakerId }) => ids.has(speakerId));
  }
  const readOne = (id: string) =>
    cache.get(`id:${id}`, async () => {
      const counted = (await at('idWindow').get(ref(getDatabase(), `speakerUsageStats/${id}`))).val();
      return isRecord(counted) ? [readSpeakerStats(id, counted)] : [];
    });
  return (await Promise.all([...ids].map(readOne))).flat().sort(byUse);
}

export function clearSpeakerUsageStatsCache(): void {
  cache.clear();
  snapshots.clear();
}
