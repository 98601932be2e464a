import {
  chunkLanguagesForQuery,
  getLanguageGroup,
  getLanguagesInGroup,
  type LanguageCode,
} from '@/constants/languages';
import {
  collection,
  doc,
  documentId,
  getFirestore,
  limit,
  orderBy,
  query,
  startAfter,
  where,
  type QueryDocumentSnapshot,
} from '@/platform/firebase/firestore';
import type {
  HomeCandidatePage,
  HomeCandidateRequest,
  HomeStats,
  HomeStatsOptions,
} from '@/rules/characters/publicCharacter';
import type { HomeCandidateGeneration } from '@/rules/home/homeCandidates';
import { readSpeakerStats, type SpeakerStats } from '@/rules/home/speakerStats';
import { isRecord } from '@/rules/shared/values';
import { audited } from '@/services/api/audited';
import { AsyncReadCache } from '@/services/shared/asyncReadCache';
import { serverNow, untilServerTimeKnown } from '@/services/shared/serverTime';

import { createCursors } from './cursors';
import { MOST_VALUES, readPublicCharacters } from './publicCharacters';

const LONGEST_LIFE = 300_000;
const POINTER_LIFE = 30_000;
const LARGEST_PAGE = 60;
const MOST_IDS = 200;

interface Position {
  /** The pages of a list come from the ranking of its first one, for as long as that lives. */
  generation: HomeCandidateGeneration;
  lastRead?: QueryDocumentSnapshot;
  /** Who is in the list already. */
  shown: readonly string[];
}

const at = (operation: string) => audited(`PublicCharacterService.${operation}`);
const cursors = createCursors<Position>('HOME_CANDIDATE_CURSOR_QUERY_MISMATCH');
const pointer = new AsyncReadCache<HomeCandidateGeneration>(POINTER_LIFE);
/** Only reads under way are shared. */
const descriptions = new AsyncReadCache<unknown>(0);

const GENERATION_OVER = 'HOME_CANDIDATE_NOT_READY_OR_EXPIRED';
const isOver = ({ expiresAt }: HomeCandidateGeneration) => expiresAt <= serverNow();

function assertValid(generation: HomeCandidateGeneration): void {
  if (isOver(generation)) throw new Error(GENERATION_OVER);
}

async function readPointer(): Promise<HomeCandidateGeneration> {
  const current = doc(getFirestore(), 'homeCandidateFeeds', 'current');
  const [found] = await Promise.all([
    at('homeCandidates.pointer').getDocFromServer(current),
    untilServerTimeKnown(),
  ]);
  const { schema, rankingOrderVersion, ready, id, revision, builtAt, expiresAt } = found.data() ?? {};
  const isReady =
    schema === 1 &&
    rankingOrderVersion === 2 &&
    ready === true &&
    /^[\w-]{1,80}$/.test(String(id)) &&
    typeof revision === 'string' &&
    revision !== '' &&
    builtAt >= 0 &&
    builtAt <= serverNow() &&
    expiresAt <= builtAt + LONGEST_LIFE;
  if (!isReady) throw new Error(GENERATION_OVER);
  const generation = Object.freeze({ id, builtAt, expiresAt, revision });
  assertValid(generation);
  return generation;
}

async function loadHomeCandidateGeneration(): Promise<HomeCandidateGeneration> {
  const known = await pointer.get('current', readPointer);
  if (!isOver(known)) return known;
  pointer.invalidate('current');
  return pointer.get('current', readPointer);
}

/** The next page reads anew which ranking is the current one. */
export const invalidateHomeCandidatePointer = (): void => pointer.clear();

/** Fails unless the ranking is still there as it was announced. */
async function assertPublished(generation: HomeCandidateGeneration): Promise<void> {
  assertValid(generation);
  const document = doc(getFirestore(), 'homeCandidateGenerations', generation.id);
  const found = await descriptions.get(generation.id, async () =>
    (await at('homeCandidates.generation').getDocFromServer(document)).data(),
  );
  const { id: _, ...announced } = generation;
  const wanted = { schema: 1, rankingOrderVersion: 2, ready: true, ...announced };
  const isSame = isRecord(found) && Object.entries(wanted).every(([field, value]) => found[field] === value);
  if (!isSame) throw new Error(GENERATION_OVER);
}

const entriesOf = ({ id }: HomeCandidateGeneration) =>
  collection(getFirestore(), 'homeCandidateGenerations', id, 'entries');
const areShown = () => [
  where('isPublic', '==', true),
  where('isDeleted', '==', false),
  where('hiddenFromHome', '==', false),
];

function statsOf(row: QueryDocumentSnapshot, needsTrend = false): SpeakerStats {
  const { stats } = row.data();
  const needed = ['totalInteractions', 'uniqueUsers', 'lastUpdated', ...(needsTrend ? ['trendScore'] : [])];
  const isComplete = stats?.sessionId === row.id && needed.every((field) => Number.isFinite(stats[field]));
  if (!isComplete) throw new Error('HOME_CANDIDATE_INVALID_STATS');
  return readSpeakerStats(row.id, stats);
}

const ORDERS = {
  cumulative: ['cumulativeScore'],
  momentum: ['momentumScore', 'momentumWeeklyScore'],
};

/** The next characters of a ranking, with what is known of their use. */
export async function fetchHomeCandidates(request: HomeCandidateRequest): Promise<HomeCandidatePage> {
  const { mode, limit: size = 20, aiResponseLanguage: language, voiceEngine, cursor, refresh } = request;
  const languages = getLanguagesInGroup(language);
  const isValid =
    Number.isInteger(size) &&
    size >= 1 &&
    size <= LARGEST_PAGE &&
    Object.hasOwn(ORDERS, mode) &&
    languages.includes(language) &&
    !(refresh && cursor);
  if (!isValid) throw new Error('INVALID_HOME_CANDIDATE_REQUEST');

  const queryKey = JSON.stringify([mode, language, voiceEngine]);
  if (refresh) invalidateHomeCandidatePointer();
  if (!cursor) return readPage({ generation: await loadHomeCandidateGeneration(), shown: [] });
  const position = cursors.find(cursor, queryKey);
  try {
    return await readPage(position);
  } catch (error) {
    if ((error as Error).message !== GENERATION_OVER) throw error;
    // Somebody has read for longer than a ranking lives: the list goes on with those of the next one.
    pointer.invalidate('current');
    return readPage({ generation: await loadHomeCandidateGeneration(), shown: position.shown });
  }

  async function readPage(position: Position): Promise<HomeCandidatePage> {
    const { generation, lastRead } = position;
    await assertPublished(generation);

    const ranked = query(
      entriesOf(generation),
      ...areShown(),
      where('languageGroup', '==', getLanguageGroup(language)),
      ...(voiceEngine ? [where('voiceEngine', '==', voiceEngine)] : []),
      ...(mode === 'momentum' ? [where('momentumEligible', '==', true)] : []),
      ...ORDERS[mode].map((score) => orderBy(score, 'desc')),
      orderBy('tieKey', 'asc'),
      ...(lastRead ? [startAfter(lastRead)] : []),
      limit(size),
    );
    const { docs: rows } = await at('homeCandidates.rankedWindow').getDocsFromServer(ranked);
    const isSound = rows.every(
      (row) => row.data().sessionId === row.id && languages.includes(row.data().language as LanguageCode),
    );
    if (!isSound) throw new Error('HOME_CANDIDATE_INVALID_ROW');

    const known = new Set(position.shown);
    const fresh = rows.filter(({ id }) => !known.has(id));
    const ids = fresh.map(({ id }) => id);
    const live = await readPublicCharacters('PublicCharacterService.homeCandidates.liveProjection', ids);
    const listed = fresh.flatMap((row) => {
      const character = live.get(row.id);
      // Since the ranking was made, somebody may have been hidden, deleted or given another voice or language.
      const isStillMeant =
        character &&
        (!voiceEngine || character.settings.voiceEngine === voiceEngine) &&
        languages.includes(character.settings.aiResponseLanguage!);
      return isStillMeant ? [{ character, stats: statsOf(row, mode === 'momentum') }] : [];
    });
    assertValid(generation);
    const next: Position = { generation, lastRead: rows.at(-1), shown: [...position.shown, ...ids] };
    const hasMore = rows.length === size;
    // A page of known people alone would look like the end.
    if (hasMore && !listed.length) return readPage(next);
    return {
      items: listed.map(({ character }) => character),
      speakerStats: listed.map(({ stats }) => stats),
      generation,
      next: hasMore ? cursors.give(queryKey, next) : undefined,
    };
  }
}

/** What a ranking knows of the use of these characters, and who of them may be shown but isn't in it. */
export async function fetchHomeStatsForIds(
  sessionIds: string[],
  options: HomeStatsOptions = {},
): Promise<HomeStats> {
  const ids = [...new Set(sessionIds)];
  if (ids.length > MOST_IDS || ids.some((id) => !id || id.includes('/'))) {
    throw new Error('INVALID_PUBLIC_STATS_IDS');
  }
  if (!ids.length) return { stats: [], missing: [] };
  const generation = options.generation ?? (await loadHomeCandidateGeneration());
  await assertPublished(generation);

  const { aiResponseLanguage: language } = options;
  const ofGroup = language ? [where('languageGroup', '==', getLanguageGroup(language))] : [];
  const stats: SpeakerStats[] = [];
  for (const some of chunkLanguagesForQuery(ids, MOST_VALUES)) {
    const rows = query(entriesOf(generation), where(documentId(), 'in', some), ...areShown(), ...ofGroup);
    const { docs } = await at('homeStats.bulk').getDocsFromServer(rows);
    stats.push(...docs.filter((row) => row.data().statsAvailable === true).map((row) => statsOf(row)));
  }
  assertValid(generation);

  const counted = new Set(stats.map(({ speakerId }) => speakerId));
  const others = ids.filter((id) => !counted.has(id));
  const live = await readPublicCharacters('PublicCharacterService.fetchByIds.prepared', others);
  const isOfGroup = (id: string) =>
    live.has(id) &&
    (!language || getLanguagesInGroup(language).includes(live.get(id)!.settings.aiResponseLanguage!));
  return { stats, missing: others.filter(isOfGroup) };
}
