import { chunkLanguagesForQuery, getLanguagesInGroup, type LanguageCode } from '@/constants/languages';
import {
  documentId,
  limit,
  orderBy,
  query,
  startAfter,
  where,
  type QueryConstraint,
  type QueryDocumentSnapshot,
} from '@/platform/firebase/firestore';
import type { FeedWindowRequest, Page, PublicCharacter } from '@/rules/characters/publicCharacter';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

import { createCursors } from './cursors';
import { MOST_VALUES, publicCharacters, toPublicCharacter } from './publicCharacters';

/** The documents that one window may read, and the reads that it may make. */
const BUDGET = 60;
const LARGEST_PAGE = 30;
const LARGEST_PREFETCH = 10;

/** One query, read bit by bit, newest first. */
interface Stream {
  languages?: LanguageCode[];
  /** Read and not shown yet. */
  pending: QueryDocumentSnapshot[];
  lastRead?: QueryDocumentSnapshot;
  isExhausted: boolean;
}

interface Position {
  streams: Stream[];
  seen: Set<string>;
}

const isWithin = (value: number, from: number, to: number) =>
  Number.isInteger(value) && value >= from && value <= to;

const languageIs = (languages: LanguageCode[] | undefined): QueryConstraint[] =>
  languages ? [where('settings.aiResponseLanguage', 'in', languages)] : [];

/** Newest first, as the database itself puts them; a time may be stored as a number or as its own kind of time. */
function compare(a: QueryDocumentSnapshot, b: QueryDocumentSnapshot): number {
  const timeOf = (found: QueryDocumentSnapshot) => found.data().createdAt;
  const kindOf = (time: unknown) => ['boolean', 'number', 'object', 'string'].indexOf(typeof (time ?? false));
  const [one, other] = [timeOf(a), timeOf(b)];
  const byTime = kindOf(other) - kindOf(one) || timestampToMillis(other, 0) - timestampToMillis(one, 0);
  return byTime || (a.id < b.id ? 1 : -1);
}

/** The official characters, those of the user's own language first. */
async function readOfficial(own: LanguageCode | undefined, group: LanguageCode[] | undefined) {
  const others = group?.filter((language) => language !== own);
  const parts = own ? [[own], ...(others?.length ? [others] : [])] : [undefined];
  const found = await Promise.all(
    parts.map((languages) =>
      audited('PublicCharacterService.fetchOfficialWindowSeed').getDocsFromServer(
        query(
          publicCharacters(),
          where('isPublic', '==', true),
          where('isOfficial', '==', true),
          ...languageIs(languages),
          orderBy('createdAt', 'desc'),
          limit(MOST_VALUES),
        ),
      ),
    ),
  );
  const documents = found.flatMap(({ docs }) => docs).slice(0, MOST_VALUES);
  return documents.flatMap((one) => toPublicCharacter(one, 'home') ?? []);
}

/** Made with the languages that one query may ask for: beyond them there are several, whose results are merged. */
export function createFeedReader(languagesPerQuery = MOST_VALUES) {
  const cursors = createCursors<Position>('PUBLIC_FEED_CURSOR_QUERY_MISMATCH');

  /** The next characters of everybody, newest first. A window that fails can be asked for again. */
  return async function fetchFeedWindow(
    request: FeedWindowRequest = {},
  ): Promise<Page & { scannedDocuments: number }> {
    const { pageSize = 10, prefetchSize = 0, discoveryContext = 'home', cursor } = request;
    const { aiResponseLanguage, voiceEngine, tag } = request;
    if (!isWithin(pageSize, 1, LARGEST_PAGE) || !isWithin(prefetchSize, 0, LARGEST_PREFETCH)) {
      throw new Error('INVALID_PUBLIC_FEED_WINDOW');
    }
    const size = pageSize + prefetchSize;
    const languages = aiResponseLanguage && getLanguagesInGroup(aiResponseLanguage).sort();
    const parts = languages ? chunkLanguagesForQuery(languages, languagesPerQuery) : [undefined];
    const queryKey = JSON.stringify([aiResponseLanguage, voiceEngine, tag, discoveryContext]);

    // A copy: the cursor still stands for the same place afterwards.
    const before = cursor && cursors.find(cursor, queryKey);
    const streams: Stream[] =
      before?.streams.map((stream) => ({ ...stream, pending: [...stream.pending] })) ??
      parts.map((part) => ({ languages: part, pending: [], isExhausted: false }));
    const seen = new Set(before?.seen);
    let reads = 0;
    let scannedDocuments = 0;

    async function refill(stream: Stream, most: number): Promise<void> {
      const next = query(
        publicCharacters(),
        where('isPublic', '==', true),
        ...(voiceEngine ? [where('settings.voiceEngine', '==', voiceEngine)] : []),
        ...(tag ? [where('settings.tags', 'array-contains', tag)] : []),
        ...languageIs(stream.languages),
        orderBy('createdAt', 'desc'),
        orderBy(documentId(), 'desc'),
        ...(stream.lastRead ? [startAfter(stream.lastRead)] : []),
        limit(most),
      );
      const { docs } = await audited('PublicCharacterService.fetchFeedWindow').getDocsFromServer(next);
      reads++;
      scannedDocuments += docs.length;
      stream.pending.push(...docs);
      stream.lastRead = docs.at(-1) ?? stream.lastRead;
      stream.isExhausted = docs.length < most;
    }

    const items: PublicCharacter[] = [];
    while (items.length < size) {
      // Who comes next is known only when every stream shows its first.
      const empty = streams.filter(({ pending, isExhausted }) => !pending.length && !isExhausted);
      if (empty.length > BUDGET - scannedDocuments || reads + empty.length > BUDGET) break;
      for (const [index, stream] of empty.entries()) {
        const left = BUDGET - scannedDocuments - (empty.length - index - 1);
        await refill(stream, Math.min(size, left));
      }
      const [first] = streams
        .filter(({ pending }) => pending.length)
        .sort((a, b) => compare(a.pending[0]!, b.pending[0]!));
      if (!first) break;
      const character = toPublicCharacter(first.pending.shift()!, discoveryContext);
      if (!character || seen.has(character.sessionId)) continue;
      seen.add(character.sessionId);
      items.push(character);
    }

    const isSeeded =
      request.includeOfficialSeed && !cursor && discoveryContext === 'home' && !tag && !voiceEngine;
    if (isSeeded) {
      const official = await readOfficial(aiResponseLanguage, languages).catch((error) => {
        logger.warn('OFFICIAL_CHARACTERS_NOT_READ', error);
        return [];
      });
      const missing = official.filter(({ sessionId }) => !seen.has(sessionId));
      missing.forEach(({ sessionId }) => seen.add(sessionId));
      items.unshift(...missing);
    }

    const hasMore = streams.some(({ pending, isExhausted }) => pending.length || !isExhausted);
    return {
      items,
      scannedDocuments,
      next: hasMore ? cursors.give(queryKey, { streams, seen }) : undefined,
    };
  };
}

export const fetchFeedWindow = createFeedReader();
