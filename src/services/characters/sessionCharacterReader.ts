import { getAuth } from '@/platform/firebase/auth';
import {
  collection,
  doc,
  getFirestore,
  limit,
  orderBy,
  query,
  runTransaction,
  updateDoc,
  where,
  type DocumentSnapshot,
  type QueryConstraint,
} from '@/platform/firebase/firestore';
import {
  assertUsable,
  NO_PUBLIC_INFO,
  readSessionSettings,
  RETIRED_MODE,
  shouldShowSessionCharacterOnHome,
  type SessionCharacterDocument,
  type SessionCharacterPublicInfo,
  type SessionSettings,
} from '@/rules/characters/sessionCharacter';
import {
  SessionSettingsReadError,
  SessionSettingsUnavailableError,
} from '@/rules/characters/sessionSettingsErrors';
import { timestampToMillis } from '@/rules/shared/timestamps';
import { logger } from '@/services/shared/logger';

import { readDocument, readDocuments } from './auditedReads';

interface ReadOptions {
  /** Fail with the reason instead of giving nothing. */
  strict?: boolean;
  signal?: AbortSignal;
}

interface PublicRead {
  settings: SessionSettings | null;
  publicInfo: SessionCharacterPublicInfo;
}

export const caller = (operation: string) =>
  `services/character/session/SessionCharacterFirestoreService:${operation}`;

const characters = () => collection(getFirestore(), 'sessionCharacters');
export const characterDocument = (sessionId: string) => doc(characters(), sessionId);
export const dataOf = (snapshot: DocumentSnapshot) => snapshot.data() as SessionCharacterDocument | undefined;

export const isRefusal = (error: unknown) =>
  /(?:^|\/)permission-denied$/.test(String((error as { code?: unknown } | null)?.code));

const toSettings = ({ settings, ...character }: SessionCharacterDocument): SessionSettings => ({
  ...readSessionSettings({ ...settings }),
  isPublic: character.isPublic,
  isSpeakerDefault: character.isSpeakerDefault,
  characterModifiers: character.characterModifiers,
});

/** Finds and reads the characters of chat sessions. */
export class SessionCharacterReader {
  async get(
    userId: string,
    sessionId: string,
    options: ReadOptions & { requireOwner?: boolean } = {},
  ): Promise<SessionSettings | null> {
    const character = await this.read('get', userId, sessionId, options);
    return character && toSettings(character);
  }

  async getForCurrentUser(sessionId: string): Promise<SessionSettings | null> {
    const userId = getAuth().currentUser?.uid;
    return userId ? this.get(userId, sessionId) : null;
  }

  /** The settings, and what the reader may know of the character's makers. */
  async getWithPublicInfo(
    userId: string,
    sessionId: string,
    signal?: AbortSignal,
    { strict }: { strict?: boolean } = {},
  ): Promise<PublicRead> {
    try {
      const character = await this.read('getWithPublicInfo', userId, sessionId, { strict, signal });
      if (!character) return { settings: null, publicInfo: NO_PUBLIC_INFO };
      return {
        settings: toSettings(character),
        publicInfo: {
          isPublicCharacter: character.isPublic === true && character.userId !== userId,
          creatorNickname: character.creatorNickname ?? '',
          creatorUserId: character.userId,
          originalCreatorId: character.originalCreatorId ?? '',
          originalCreatorNickname: character.originalCreatorNickname ?? '',
          isOfficial: character.isOfficial ?? false,
        },
      };
    } catch (error) {
      throw error instanceof SessionSettingsUnavailableError ? error : new SessionSettingsReadError(error);
    }
  }

  /** The newest ones. Those that are hidden from home are taken out afterwards, so there may be fewer. */
  async listPublicCharacters(
    count = 50,
  ): Promise<Pick<SessionCharacterDocument, 'userId' | 'sessionId' | 'settings'>[]> {
    const found = await this.list(
      'listPublicCharacters',
      where('isPublic', '==', true),
      orderBy('createdAt', 'desc'),
      limit(count),
    );
    return found
      .filter(({ character }) => shouldShowSessionCharacterOnHome(character))
      .map(({ character }) => ({
        userId: character.userId,
        sessionId: character.sessionId,
        settings: toSettings(character),
      }));
  }

  async listByUser(userId: string) {
    const found = await this.list('listByUser', where('userId', '==', userId), orderBy('updatedAt', 'desc'));
    return found.map(({ id, character }) => ({
      sessionId: id,
      settings: toSettings(character),
      createdAt: timestampToMillis(character.createdAt),
      updatedAt: timestampToMillis(character.updatedAt),
      creatorNickname: character.creatorNickname,
      originalCreatorId: character.originalCreatorId,
      originalCreatorNickname: character.originalCreatorNickname,
    }));
  }

  /** The user's default session with a built-in speaker, as it is stored. */
  async findBySpeakerId(
    userId: string,
    speakerId: string,
    { strict, readOnly, signal }: ReadOptions & { readOnly?: boolean } = {},
  ): Promise<SessionCharacterDocument | null> {
    const findNewest = async (...conditions: QueryConstraint[]) => {
      const found = await readDocuments(
        caller('findBySpeakerId'),
        query(
          characters(),
          where('userId', '==', userId),
          where('settings.speakerId', '==', speakerId),
          ...conditions,
          orderBy('updatedAt', 'desc'),
          limit(1),
        ),
      );
      return found.docs[0];
    };
    if (signal?.aborted) return null;
    try {
      const marked = await findNewest(where('isSpeakerDefault', '==', true));
      if (signal?.aborted) return null;
      if (marked) return dataOf(marked)!.isDeleted ? null : dataOf(marked)!;

      const newest = await findNewest();
      const character = newest && dataOf(newest)!;
      if (signal?.aborted || !character || character.isDeleted) return null;
      // Older default sessions have no mark; they are those that nobody has made a character of.
      if (character.settings?.conversationMode || character.settings?.customPersonality) return null;
      if (!readOnly) {
        await updateDoc(newest.ref, { isSpeakerDefault: true }).catch((error) =>
          logger.warn('SPEAKER_DEFAULT_NOT_MARKED', error),
        );
      }
      return signal?.aborted ? null : { ...character, isSpeakerDefault: true };
    } catch (error) {
      if (strict && !signal?.aborted) throw error;
      return null;
    }
  }

  /** A character of the signed-in user that a new one would repeat. */
  async findDuplicateForCurrentUser(settings: SessionSettings): Promise<SessionCharacterDocument | null> {
    const userId = getAuth().currentUser?.uid;
    if (!userId) return null;
    const compared = ['speakerName', 'customPersonality', 'gender', 'voiceEngine', 'avatarImage'] as const;
    const found = await readDocuments(
      caller('findDuplicateForCurrentUser'),
      query(
        characters(),
        where('userId', '==', userId),
        ...compared.map((field) => where(`settings.${field}`, '==', settings[field] ?? null)),
        limit(1),
      ),
    );
    return found.docs[0] ? dataOf(found.docs[0])! : null;
  }

  private async read(
    operation: string,
    userId: string,
    sessionId: string,
    { strict, requireOwner, signal }: ReadOptions & { requireOwner?: boolean },
  ): Promise<SessionCharacterDocument | null> {
    if (signal?.aborted) return null;
    try {
      const character = dataOf(await readDocument(caller(operation), characterDocument(sessionId)));
      if (!character || signal?.aborted) return null;
      assertUsable(character, userId, requireOwner);
      const isRetired = (character.settings.conversationMode as string) === RETIRED_MODE;
      if (isRetired && !strict && character.userId === userId) void this.renewMode(sessionId);
      return character;
    } catch (error) {
      if (!strict || signal?.aborted) return null;
      throw isRefusal(error) ? new SessionSettingsUnavailableError('access-denied', error) : error;
    }
  }

  /** Stores the new name of the retired mode, unless an edit was faster. */
  private async renewMode(sessionId: string): Promise<void> {
    const document = characterDocument(sessionId);
    try {
      await runTransaction(getFirestore(), async (transaction) => {
        const character = dataOf(await transaction.get(document));
        if ((character?.settings.conversationMode as string) !== RETIRED_MODE) return;
        transaction.update(document, {
          'settings.conversationMode': 'novel-style',
          updatedAt: Date.now(),
        });
      });
    } catch (error) {
      logger.warn('CONVERSATION_MODE_NOT_RENEWED', error);
    }
  }

  private async list(operation: string, ...constraints: QueryConstraint[]) {
    try {
      const found = await readDocuments(caller(operation), query(characters(), ...constraints));
      return found.docs
        .map((document) => ({ id: document.id, character: dataOf(document)! }))
        .filter(({ character }) => !character.isDeleted);
    } catch (error) {
      logger.warn('SESSION_CHARACTERS_NOT_LISTED', error);
      return [];
    }
  }
}
