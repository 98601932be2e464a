import { resolveDeviceLanguage } from '@/i18n';
import { search } from '@/platform/firebase/search';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import type { SessionCharacterDocument } from '@/rules/characters/sessionCharacter';
import { isFitForLists } from '@/rules/home/adultTags';
import { buildCharacterSearchFilters, type CharacterSearchFilters } from '@/rules/search/searchFilters';
import { describePublicCharacter } from '@/services/home/publicCharacters';

const HITS_PER_PAGE = 20;

/** All that the cards need. */
const ATTRIBUTES = [
  'objectID',
  'sessionId',
  'userId',
  'creatorNickname',
  'isOfficial',
  'isAdult',
  'createdAt',
  'likeCount',
  'settings.speakerName',
  'settings.customPersonality',
  'settings.avatarImage',
  'settings.voiceEngine',
  'settings.gender',
  'settings.ageGroup',
  'settings.aiResponseLanguage',
  'settings.tags',
  'settings.conversationMode',
  'settings.japaneseLearningLevel',
  'settings.rpgInitialState.rpgGenre',
];

export interface FoundCharacter extends PublicCharacter {
  /** The search that found it. */
  queryID?: string;
}

function readHit(hit: Record<string, unknown>): PublicCharacter | null {
  const { objectID, sessionId, isAdult, isOfficial, settings } = hit;
  const stored = {
    ...hit,
    sessionId: sessionId || objectID,
    isOfficial: isOfficial === true,
    isPublic: true,
    settings: settings ?? {},
  };
  const character = describePublicCharacter(stored as SessionCharacterDocument, isAdult === true);
  return character && isFitForLists(character) ? character : null;
}

/** The search service refuses the app itself, not this search. */
const isRefusal = (error: unknown) => /blocked|invalid application-id|`appId`/i.test(String(error));

/** A page of the public characters that fit, the best first. The number of the next one is there while there is one. */
export async function searchCharacters(
  query: string,
  filters: CharacterSearchFilters,
  page = 0,
): Promise<{ items: FoundCharacter[]; next?: number }> {
  const request = {
    indexName: 'sessionCharacters',
    query: query.trim(),
    filters: buildCharacterSearchFilters(filters),
    optionalFilters: [`settings.aiResponseLanguage:${resolveDeviceLanguage()}`],
    page,
    hitsPerPage: HITS_PER_PAGE,
    clickAnalytics: true,
    attributesToRetrieve: ATTRIBUTES,
  };
  const { results } = await search([request]).catch((error) => {
    throw isRefusal(error) ? new Error('common.errors.serviceUnavailable', { cause: error }) : error;
  });
  const [answer] = results;
  if (!answer) throw new Error('SEARCH_ANSWER_EMPTY');
  const { hits, queryID, nbPages = 1 } = answer;
  const next = (answer.page ?? 0) + 1;
  return {
    items: hits.flatMap((hit) => {
      const character = readHit(hit);
      return character ? [{ ...character, queryID }] : [];
    }),
    next: next < nbPages ? next : undefined,
  };
}
