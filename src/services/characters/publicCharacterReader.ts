import type { LanguageCode } from '@/constants/languages';
import i18n from '@/i18n';
import { collection, getFirestore, query, where, type QueryConstraint } from '@/platform/firebase/firestore';
import type {
  DiscoveryContext,
  PublicCharacter,
  PublicCharacterReader,
} from '@/rules/characters/publicCharacter';
import {
  readSessionSettings,
  shouldShowSessionCharacterOnHome,
  type PublicSessionCharacterProjection,
} from '@/rules/characters/sessionCharacter';
import { isAdultCharacter, isDescribed } from '@/rules/safety/contentPolicy';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

/** The most values that one query may ask for. */
const MAX_VALUES = 30;

function toPublicCharacter(
  character: PublicSessionCharacterProjection,
  context: DiscoveryContext,
): PublicCharacter | null {
  if (context === 'home' && !shouldShowSessionCharacterOnHome(character)) return null;
  // Nobody who may be a minor is shown under such a tag.
  const { tags } = character.settings;
  if (isDescribed(tags, speaksOfRomance) && !isAdultCharacter(character.settings)) return null;
  return {
    sessionId: character.sessionId,
    userId: character.userId,
    creatorNickname: character.creatorNickname || i18n.t('common.anonymousUser'),
    settings: { ...readSessionSettings({ ...character.settings }), isPublic: character.isPublic },
    createdAt: timestampToMillis(character.createdAt, 0),
    updatedAt: timestampToMillis(character.updatedAt, 0),
    originalCreatorId: character.originalCreatorId,
    originalCreatorNickname: character.originalCreatorNickname,
    isOfficial: character.isOfficial ?? false,
    likeCount: character.likeCount ?? 0,
  };
}

async function read(
  operation: string,
  context: DiscoveryContext,
  ...conditions: QueryConstraint[]
): Promise<PublicCharacter[]> {
  const shown = query(collection(getFirestore(), 'publicSessionCharacters'), ...conditions);
  const { docs } = await audited(`services/home/PublicCharacterService:${operation}`).getDocs(shown);
  return docs.flatMap(
    (found) => toPublicCharacter(found.data() as PublicSessionCharacterProjection, context) ?? [],
  );
}

/** The characters that everybody may meet, as the back end shows them. */
export const publicCharacterReader: Pick<PublicCharacterReader, 'fetchByIds' | 'fetchOfficialCharacters'> = {
  /** The makers' own characters who speak this language, newest first. */
  async fetchOfficialCharacters(aiResponseLanguage: LanguageCode) {
    const found = await read(
      'fetchOfficialCharacters',
      'onboarding',
      where('isOfficial', '==', true),
      where('settings.aiResponseLanguage', '==', aiResponseLanguage),
    );
    return found.sort((a, b) => b.createdAt - a.createdAt);
  },

  /** In the order of the ids. Whoever can't be shown is left out, and so are all when they can't be read. */
  async fetchByIds(sessionIds: string[], context: DiscoveryContext = 'home') {
    const found = new Map<string, PublicCharacter>();
    try {
      for (let start = 0; start < sessionIds.length; start += MAX_VALUES) {
        const some = where('sessionId', 'in', sessionIds.slice(start, start + MAX_VALUES));
        for (const character of await read('fetchByIds', context, some)) {
          found.set(character.sessionId, character);
        }
      }
    } catch (error) {
      logger.warn('PUBLIC_CHARACTERS_NOT_READ', error);
      return [];
    }
    return sessionIds.flatMap((id) => found.get(id) ?? []);
  },
};
