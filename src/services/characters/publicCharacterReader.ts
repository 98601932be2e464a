import { getLanguagesInGroup, type LanguageCode } from '@/constants/languages';
import { collection, getFirestore, limit, orderBy, query, where } from '@/platform/firebase/firestore';
import type { Page, PublicCharacter, PublicCharacterReader } from '@/rules/characters/publicCharacter';
import type { SessionCharacterDocument } from '@/rules/characters/sessionCharacter';
import { isJudgedAdult } from '@/rules/safety/chatPolicy';
import { audited } from '@/services/api/audited';
import { fetchFeedWindow } from '@/services/home/feedWindows';
import {
  fetchHomeCandidates,
  fetchHomeStatsForIds,
  invalidateHomeCandidatePointer,
} from '@/services/home/homeCandidates';
import {
  describePublicCharacter,
  MOST_VALUES,
  publicCharacters,
  readPublicCharacters,
  toPublicCharacter,
} from '@/services/home/publicCharacters';
import { clearSpeakerStats } from '@/services/home/speakerRanking';
import { logger } from '@/services/shared/logger';

const at = (operation: string) => audited(`services/home/PublicCharacterService:${operation}`);

/** All of the user's own, public or not. What others are not shown of them, their owner can mend. */
async function fetchMyCharacters(userId: string, language?: LanguageCode): Promise<Page> {
  const mine = query(collection(getFirestore(), 'sessionCharacters'), where('userId', '==', userId));
  const { docs } = await at('fetchMyCharacters').getDocsFromServer(mine);
  const isMeant = ({ settings: { aiResponseLanguage } }: PublicCharacter) =>
    !language || (!!aiResponseLanguage && getLanguagesInGroup(language).includes(aiResponseLanguage));
  const items = docs
    .map((found) => ({ ...(found.data() as SessionCharacterDocument), sessionId: found.id }))
    .filter(({ isDeleted }) => !isDeleted)
    .flatMap((character) => describePublicCharacter(character, isJudgedAdult(character, null)) ?? [])
    .filter(isMeant)
    .sort((a, b) => b.createdAt - a.createdAt);
  return { items };
}

/** What reads the public characters of everybody. */
export const publicCharacterReader: PublicCharacterReader = {
  fetchFeedWindow,
  fetchHomeCandidates,
  fetchHomeStatsForIds,

  /** The makers' own characters who speak this language, newest first, those hidden from home too. */
  async fetchOfficialCharacters(aiResponseLanguage) {
    const official = query(
      publicCharacters(),
      where('isOfficial', '==', true),
      where('settings.aiResponseLanguage', '==', aiResponseLanguage),
      orderBy('createdAt', 'desc'),
      limit(MOST_VALUES),
    );
    const { docs } = await at('fetchOfficialCharacters').getDocsFromServer(official);
    return docs.flatMap((found) => toPublicCharacter(found, 'onboarding') ?? []);
  },

  /** In the order of the ids. Whoever can't be shown is left out, and so are all when they can't be read. */
  async fetchByIds(sessionIds, context) {
    try {
      const place = 'services/home/PublicCharacterService:fetchByIds';
      const found = await readPublicCharacters(place, sessionIds, context, 'getDocs');
      return sessionIds.flatMap((id) => found.get(id) ?? []);
    } catch (error) {
      logger.warn('PUBLIC_CHARACTERS_NOT_READ', error);
      return [];
    }
  },

  /** A page of the full list behind one of Home's rows. */
  async fetchBySection({ section, pageSize = 20, cursor, tag, aiResponseLanguage, userId }) {
    const ranking = { cursor, limit: pageSize, aiResponseLanguage: aiResponseLanguage ?? 'en' };
    switch (section) {
      case 'my-characters':
        return userId ? fetchMyCharacters(userId, aiResponseLanguage) : { items: [] };
      case 'trending':
        return fetchHomeCandidates({ ...ranking, mode: 'momentum' });
      case 'veltris-ranking':
        return fetchHomeCandidates({ ...ranking, mode: 'cumulative', voiceEngine: 'veltris' });
      case 'latest-public-characters':
        return fetchFeedWindow({ cursor, pageSize, aiResponseLanguage });
      case 'tag':
        return tag ? fetchFeedWindow({ cursor, pageSize, aiResponseLanguage, tag }) : { items: [] };
      default:
        return { items: [] };
    }
  },

  invalidateRankedCaches() {
    invalidateHomeCandidatePointer();
    clearSpeakerStats();
  },
};
