import { chunkLanguagesForQuery } from '@/constants/languages';
import type { HomeStatsOptions } from '@/rules/characters/publicCharacter';
import type { SpeakerStats } from '@/rules/home/speakerStats';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';
import { logger } from '@/services/shared/logger';

import { fetchHomeStatsForIds } from './homeCandidates';
import { clearSpeakerUsageStatsCache, getSpeakerUsageStatsForIds } from './speakerUsageStats';

/** So many are asked for at once. */
const MOST_IDS = 200;

export interface SpeakerStatsOptions extends HomeStatsOptions {
  /** Public characters are counted in the ranking that Home shows, everybody else one by one. */
  source?: 'legacy' | 'ready-projection';
}

/** By ranking and character; null for whom there is nothing to tell. */
const ranked = new AsyncReadCache<SpeakerStats | null>(300_000);
const reads = new TaskQueue();

async function readAnew(ids: string[], options: HomeStatsOptions): Promise<SpeakerStats[]> {
  if (!ids.length) return [];
  try {
    const { stats, missing } = await fetchHomeStatsForIds(ids, options);
    return [...stats, ...(await getSpeakerUsageStatsForIds(missing))];
  } catch (error) {
    // That a ranking has become old is no reason to know nothing of whom the list shows next.
    logger.warn('HOME_STATS_NOT_READ', error);
    return getSpeakerUsageStatsForIds(ids);
  }
}

/** Whoever was asked for before is not read again while the same ranking is shown. */
const readRanked = (ids: string[], options: HomeStatsOptions): Promise<SpeakerStats[]> =>
  reads.run('ranked', async () => {
    const keyOf = (id: string) => `${options.generation?.id} ${id}`;
    const unknown = ids.filter((id) => !ranked.hasFresh(keyOf(id)));
    const found = new Map((await readAnew(unknown, options)).map((stats) => [stats.speakerId, stats]));
    unknown.forEach((id) => ranked.seed(keyOf(id), found.get(id) ?? null));
    const known = await Promise.all(ids.map((id) => ranked.get(keyOf(id), () => null)));
    return known.filter((stats) => stats !== null);
  });

/** How much these characters and speakers are talked with, in their order; those who never were are left out. */
export async function getSpeakerStatsForIds(
  speakerIds: string[],
  { source = 'legacy', ...options }: SpeakerStatsOptions = {},
): Promise<SpeakerStats[]> {
  const ids = [...new Set(speakerIds)];
  const found = new Map<string, SpeakerStats>();
  for (const some of chunkLanguagesForQuery(ids, MOST_IDS)) {
    const isRanked = source === 'ready-projection';
    const stats = await (isRanked ? readRanked(some, options) : getSpeakerUsageStatsForIds(some));
    stats.forEach((one) => found.set(one.speakerId, one));
  }
  return ids.flatMap((id) => found.get(id) ?? []);
}

export function clearSpeakerStats(): void {
  ranked.clear();
  clearSpeakerUsageStatsCache();
}
