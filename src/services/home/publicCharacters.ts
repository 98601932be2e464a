import { chunkLanguagesForQuery } from '@/constants/languages';
import i18n from '@/i18n';
import {
  collection,
  documentId,
  getFirestore,
  query,
  where,
  type DocumentSnapshot,
} from '@/platform/firebase/firestore';
import type { DiscoveryContext, PublicCharacter } from '@/rules/characters/publicCharacter';
import {
  readSessionSettings,
  shouldShowSessionCharacterOnHome,
  type PublicSessionCharacterProjection,
  type SessionCharacterDocument,
} from '@/rules/characters/sessionCharacter';
import { isFitForLists } from '@/rules/home/adultTags';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { isRecord } from '@/rules/shared/values';
import { audited } from '@/services/api/audited';
import { withoutForeignFiles } from '@/services/characters/foreignFiles';

/** The most values that one query may ask for. */
export const MOST_VALUES = 30;

/** The characters that everybody may meet, as the back end shows them; their own documents hold more. */
export const publicCharacters = () => collection(getFirestore(), 'publicSessionCharacters');

const TEXTS = [
  'speakerName',
  'customPersonality',
  'occupation',
  'openingDialogue',
  'avatarImage',
  'gender',
  'ageGroup',
  'speakerId',
] as const;
const GAME_TEXTS = ['rpgGenre', 'rpgCustomDirection'];
const isText = (value: unknown) => typeof value === 'string';
const areTexts = (record: Record<string, unknown>, fields: readonly string[]) =>
  fields.every((field) => isText(record[field] ?? ''));

/** A character's creator may have stored anything, which no list of everybody else is to stumble over. */
export const isReadable = (settings: unknown): settings is Record<string, unknown> =>
  isRecord(settings) &&
  areTexts(settings, TEXTS) &&
  (!isRecord(settings.rpgInitialState) || areTexts(settings.rpgInitialState, GAME_TEXTS)) &&
  (settings.tags === undefined || (Array.isArray(settings.tags) && settings.tags.every(isText)));

/** A character as the lists know it, whoever may see it. */
export function describePublicCharacter(
  character: Omit<SessionCharacterDocument, 'characterOrigin'>,
  isAdult: boolean,
): PublicCharacter | null {
  if (!character.sessionId || !character.userId || !isReadable(character.settings)) return null;
  const { creatorNickname, likeCount } = character;
  const stored = readSessionSettings(character.settings);
  const settings = character.isOfficial ? stored : withoutForeignFiles(stored);
  return {
    sessionId: character.sessionId,
    userId: character.userId,
    creatorNickname: (isText(creatorNickname) && creatorNickname) || i18n.t('common.anonymousUser'),
    settings: { ...settings, isPublic: character.isPublic },
    createdAt: timestampToMillis(character.createdAt, 0),
    updatedAt: timestampToMillis(character.updatedAt, 0),
    originalCreatorId: character.originalCreatorId,
    originalCreatorNickname: character.originalCreatorNickname,
    ageGroup: settings.ageGroup,
    isAdult,
    isOfficial: character.isOfficial ?? false,
    likeCount: likeCount ?? 0,
  };
}

/** Somebody else's character as a user may come across it; null when it isn't to be shown there. */
export function toPublicCharacter(
  found: Pick<DocumentSnapshot, 'id' | 'data'>,
  context: DiscoveryContext,
): PublicCharacter | null {
  const shown = found.data() as PublicSessionCharacterProjection;
  const { schemaVersion, projectionKind, sessionId, isPublic, isDeleted } = shown;
  const isDisplay = schemaVersion === 1 && projectionKind === 'display' && sessionId === found.id;
  if (!isDisplay || isPublic !== true || isDeleted !== false) return null;
  if (context === 'home' && !shouldShowSessionCharacterOnHome(shown)) return null;
  const character = describePublicCharacter(shown, shown.isAdult === true);
  return character && isFitForLists(character) ? character : null;
}

/** The characters among these that may be shown, by their sessions. */
export async function readPublicCharacters(
  place: string,
  sessionIds: readonly string[],
  context: DiscoveryContext = 'home',
  read: 'getDocs' | 'getDocsFromServer' = 'getDocsFromServer',
): Promise<Map<string, PublicCharacter>> {
  const found = new Map<string, PublicCharacter>();
  for (const some of chunkLanguagesForQuery([...new Set(sessionIds)], MOST_VALUES)) {
    const wanted = query(publicCharacters(), where(documentId(), 'in', some));
    const { docs } = await audited(place)[read](wanted);
    for (const one of docs) {
      const character = toPublicCharacter(one, context);
      if (character) found.set(character.sessionId, character);
    }
  }
  return found;
}
