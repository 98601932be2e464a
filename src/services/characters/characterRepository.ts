import i18n from '@/i18n';
import { getDatabase, ref } from '@/platform/firebase/database';
import {
  collection,
  deleteField,
  doc,
  getFirestore,
  limit,
  orderBy,
  query,
  where,
  type DocumentSnapshot,
  type QueryConstraint,
} from '@/platform/firebase/firestore';
import { resolveCharacterModifiers } from '@/rules/characters/characterIdentity';
import { mapCustomCharacterDocument } from '@/rules/characters/customCharacter';
import { keepOpeningAudio } from '@/rules/characters/openingAudio';
import {
  assertUsable,
  NO_PUBLIC_INFO,
  readSessionCharacter,
  RETIRED_MODE,
  writeSessionSettings,
  type SessionCharacter,
  type SessionCharacterDocument,
  type SessionSettings,
  type SettingsPatch,
} from '@/rules/characters/sessionCharacter';
import { SessionSettingsUnavailableError } from '@/rules/characters/sessionSettingsErrors';
import { asNewCharacter, assertAgeRule } from '@/rules/safety/ageRule';
import { isSpeakersOwnChat } from '@/rules/safety/chatPolicy';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { audited } from '@/services/api/audited';
import { deleteChatSession } from '@/services/chat/chatSessionNodes';
import { readStoredPolicyUser } from '@/services/safety/storedPolicyUser';
import { logger } from '@/services/shared/logger';

import { withoutForeignFiles } from './foreignFiles';
import { patchSettingsCopies, readSettingsWithoutDocument, replaceSettingsCopies } from './settingsCopies';

interface NewCharacter {
  /** The chat that the app opens for a built-in speaker. */
  isSpeakerDefault?: boolean;
  /** The first maker of a character that is copied. */
  copiedFrom?: Pick<SessionCharacterDocument, 'originalCreatorId' | 'originalCreatorNickname'>;
}

const at = (operation: string) =>
  audited(`services/character/session/SessionCharacterFirestoreService:${operation}`);

const characters = () => collection(getFirestore(), 'sessionCharacters');
const characterDocument = (sessionId: string) => doc(characters(), sessionId);
const dataOf = (snapshot: DocumentSnapshot) => snapshot.data() as SessionCharacterDocument | undefined;

const isRefusal = (error: unknown) =>
  /(?:^|\/)permission-denied$/.test(String((error as { code?: unknown } | null)?.code));

async function readDocument(sessionId: string): Promise<SessionCharacterDocument | undefined> {
  try {
    return dataOf(await at('get').getDoc(characterDocument(sessionId)));
  } catch (error) {
    throw isRefusal(error) ? new SessionSettingsUnavailableError('access-denied', error) : error;
  }
}

/** Those of the user that meet the conditions, as they are stored. */
async function find(
  operation: string,
  account: AccountScope,
  ...conditions: QueryConstraint[]
): Promise<SessionCharacterDocument[]> {
  const mine = query(characters(), where('userId', '==', account.userId), ...conditions);
  const { docs } = await whileCurrent(account, () => at(operation).getDocs(mine));
  return docs.map((found) => ({ ...dataOf(found)!, sessionId: found.id }));
}

/** What the user has made of the speaker whose own chat it is: that is whom they meet in it. */
async function readCustomization(
  userId: string,
  character: Pick<SessionCharacterDocument, 'settings' | 'isSpeakerDefault'>,
): Promise<object | undefined> {
  const { speakerId } = character.settings;
  if (!speakerId || !isSpeakersOwnChat(character)) return undefined;
  const document = doc(getFirestore(), 'users', userId, 'customCharacters', speakerId);
  return (await at('readCustomization').getDoc(document)).data();
}

/** Tells the author before the back end refuses it without a word. */
async function assertAllowed(
  userId: string,
  character: Pick<SessionCharacterDocument, 'settings' | 'isSpeakerDefault'>,
): Promise<void> {
  const [{ profileAge }, customization] = await Promise.all([
    readStoredPolicyUser(userId),
    readCustomization(userId, character),
  ]);
  assertAgeRule([character.settings, customization], profileAge);
}

/** Stores the new name of the retired mode, unless an edit was faster. */
async function renewMode(sessionId: string): Promise<void> {
  const document = characterDocument(sessionId);
  try {
    await at('renewMode').runTransaction(getFirestore(), async (transaction) => {
      const character = dataOf(await transaction.get(document));
      if ((character?.settings.conversationMode as string) !== RETIRED_MODE) return;
      transaction.update(document, { 'settings.conversationMode': 'novel-style', updatedAt: Date.now() });
    });
  } catch (error) {
    logger.warn('CONVERSATION_MODE_NOT_RENEWED', error);
  }
}

/** Whoever has no nickname is anonymous. */
async function readNickname(userId: string): Promise<string> {
  const user = await UserDocumentCache.getInstance()
    .get(userId)
    .catch(() => null);
  return user?.nickname || user?.name || i18n.t('common.anonymousUser');
}

/**
 * The characters of chat sessions. A character's document holds it; the realtime database has copies of its settings
 * for the lists and the history of chats.
 */
export const characterRepository = {
  /** Null when there is none. Fails when this user can't have it. */
  async read(account: AccountScope, sessionId: string): Promise<SessionCharacter | null> {
    const { userId } = account;
    const character = await whileCurrent(account, () => readDocument(sessionId));
    if (!character) {
      const settings = await whileCurrent(account, () => readSettingsWithoutDocument(userId, sessionId));
      return (
        settings && {
          sessionId,
          settings,
          isAdult: false,
          createdAt: 0,
          updatedAt: 0,
          publicInfo: NO_PUBLIC_INFO,
        }
      );
    }
    assertUsable(character, userId);
    const isRetired = (character.settings.conversationMode as string) === RETIRED_MODE;
    if (isRetired && character.userId === userId) void renewMode(sessionId);
    const customization = await whileCurrent(account, () => readCustomization(userId, character));
    const read = readSessionCharacter(sessionId, character, userId, customization);
    const isStrangers = character.userId !== userId && !character.isOfficial;
    return {
      ...read,
      settings: isStrangers ? withoutForeignFiles(read.settings) : read.settings,
      ...(customization && {
        customCharacter: mapCustomCharacterDocument(character.settings.speakerId!, { ...customization }),
      }),
    };
  },

  /** The user's own, the latest change first. Speakers whom the user has changed are judged only when they are read. */
  async list(account: AccountScope): Promise<SessionCharacter[]> {
    const found = await find('listByUser', account, orderBy('updatedAt', 'desc'));
    return found
      .filter(({ isDeleted }) => !isDeleted)
      .map((character) => readSessionCharacter(character.sessionId, character, account.userId));
  },

  /** The chat that the app has opened for a built-in speaker. */
  async findSpeakerDefault(account: AccountScope, speakerId: string): Promise<SessionCharacter | null> {
    const findNewest = async (...conditions: QueryConstraint[]) => {
      const ofSpeaker = [where('settings.speakerId', '==', speakerId), ...conditions];
      const newest = [orderBy('updatedAt', 'desc'), limit(1)];
      return (await find('findBySpeakerId', account, ...ofSpeaker, ...newest))[0];
    };
    const marked = await findNewest(where('isSpeakerDefault', '==', true));
    const character = marked ?? (await findNewest());
    if (!character || character.isDeleted) return null;
    const { sessionId, settings } = character;
    if (!marked) {
      // Older ones have no mark; they are those that nobody has made a character of.
      if (settings?.conversationMode || settings?.customPersonality) return null;
      await at('findBySpeakerId')
        .updateDoc(characterDocument(sessionId), { isSpeakerDefault: true })
        .catch((error) => logger.warn('SPEAKER_DEFAULT_NOT_MARKED', error));
    }
    return readSessionCharacter(sessionId, { ...character, isSpeakerDefault: true }, account.userId);
  },

  /** A character of the user that a new one would repeat. */
  async findDuplicate(account: AccountScope, settings: SessionSettings): Promise<SessionCharacter | null> {
    const compared = ['speakerName', 'customPersonality', 'gender', 'voiceEngine', 'avatarImage'] as const;
    const found = await find(
      'findDuplicateForCurrentUser',
      account,
      ...compared.map((field) => where(`settings.${field}`, '==', settings[field] ?? null)),
    );
    const same = found.find(({ isDeleted }) => !isDeleted);
    return same ? readSessionCharacter(same.sessionId, same, account.userId) : null;
  },

  async create(
    account: AccountScope,
    sessionId: string,
    settings: SessionSettings,
    { isSpeakerDefault, copiedFrom }: NewCharacter = {},
  ): Promise<void> {
    const { userId } = account;
    await whileCurrent(account, () => assertAllowed(userId, { settings, isSpeakerDefault }));
    const characterModifiers = resolveCharacterModifiers({ isSpeakerDefault, ...copiedFrom });
    // A built-in speaker or a copy must not become an adult by being stored anew.
    const isNew = !isSpeakerDefault && !copiedFrom;
    const { isPublic = true, ...stored } = writeSessionSettings(isNew ? asNewCharacter(settings) : settings);
    const creatorNickname = await readNickname(userId);
    const now = Date.now();
    const character: SessionCharacterDocument = {
      sessionId,
      userId,
      settings: stored,
      isPublic,
      isSpeakerDefault,
      characterOrigin: 'session-character',
      characterModifiers: characterModifiers.length ? characterModifiers : undefined,
      createdAt: now,
      updatedAt: now,
      creatorNickname,
      ...copiedFrom,
    };
    await whileCurrent(account, () =>
      at('create').setDoc(characterDocument(sessionId), cleanDataForFirebase(character), { merge: true }),
    );
  },

  /**
   * Replaces all settings: a field that is left out is gone. A form gives them as a function of the stored ones, so that
   * it changes only what its user has changed.
   */
  async save(
    account: AccountScope,
    sessionId: string,
    change: SessionSettings | ((stored: SessionSettings) => SessionSettings),
  ): Promise<SessionSettings> {
    const { userId } = account;
    const document = characterDocument(sessionId);
    const { profileAge } = await whileCurrent(account, () => readStoredPolicyUser(userId));
    const customization = await whileCurrent(account, async () => {
      const known = await readDocument(sessionId);
      return known && readCustomization(userId, known);
    });
    const saved = await whileCurrent(account, () =>
      at('update').runTransaction(getFirestore(), async (transaction) => {
        const character = dataOf(await transaction.get(document));
        assertCurrent(account);
        if (!character) throw new SessionSettingsUnavailableError('missing');
        assertUsable(character, userId, true);
        const before = readSessionCharacter(sessionId, character, userId).settings;
        const after = typeof change === 'function' ? change(before) : change;
        assertAgeRule([after, customization], profileAge);
        const settings = writeSessionSettings(keepOpeningAudio(before, after));
        const { isPublic = character.isPublic, ...stored } = settings;
        transaction.update(document, { settings: stored, isPublic, updatedAt: Date.now() });
        return settings;
      }),
    );
    await whileCurrent(account, () => replaceSettingsCopies(userId, sessionId, saved));
    return saved;
  },

  /**
   * Changes single fields of the user's own character, and gives its settings after that. What depends on the stored
   * ones is given as a function of them.
   */
  async patch(
    account: AccountScope,
    sessionId: string,
    change: SettingsPatch | ((settings: SessionSettings) => SettingsPatch),
  ): Promise<SessionSettings> {
    const { userId } = account;
    const document = characterDocument(sessionId);
    const { profileAge } = await whileCurrent(account, () => readStoredPolicyUser(userId));
    const { fields, settings } = await whileCurrent(account, () =>
      at('patch').runTransaction(getFirestore(), async (transaction) => {
        const character = dataOf(await transaction.get(document));
        assertCurrent(account);
        if (!character) throw new SessionSettingsUnavailableError('missing');
        assertUsable(character, userId, true);
        const given = typeof change === 'function' ? change(character.settings) : change;
        const { isPublic = character.isPublic, ...single } = given;
        const stored: Record<string, unknown> = { ...character.settings };
        const changed = Object.entries(single).filter(
          ([field, value]) => value !== undefined && value !== (stored[field] ?? null),
        );
        const isWithdrawn = isPublic !== character.isPublic;
        // One that was stored before this was refused can only be mended or withdrawn.
        if (changed.length) assertAgeRule(character.settings, profileAge);
        if (changed.length || isWithdrawn) {
          const updates = changed.map(([field, value]) => [`settings.${field}`, value ?? deleteField()]);
          transaction.update(document, {
            ...Object.fromEntries(updates),
            ...(isWithdrawn && { isPublic }),
            updatedAt: Date.now(),
          });
        }
        changed.forEach(([field, value]) => (stored[field] = value ?? undefined));
        const after = readSessionCharacter(sessionId, { ...character, isPublic, settings: stored }, userId);
        return { fields: single, settings: after.settings };
      }),
    );
    // Also when the document had them already: the copies may have missed them the last time.
    await whileCurrent(account, () => patchSettingsCopies(userId, sessionId, fields));
    return settings;
  },

  /** Deletes the character with its chat. What merely hangs on them goes last, when nothing can fail any more. */
  async remove(account: AccountScope, sessionId: string): Promise<void> {
    const { userId } = account;
    const settings = await characterRepository.read(account, sessionId).then(
      (character) => character?.settings,
      () => null,
    );
    const speakerId = settings?.speakerId || settings?.originalSpeakerId;
    await whileCurrent(account, () => at('delete').deleteDoc(characterDocument(sessionId)));
    await whileCurrent(account, () => deleteChatSession(userId, sessionId));

    const removeReadStatus = async (chat: string) =>
      at('delete').remove(ref(getDatabase(), `users/${userId}/readStatus/${chat}`));
    const leftovers = await Promise.allSettled([
      removeReadStatus(sessionId),
      // A speaker's id may hold signs that no chat's key can; it has no read status then.
      speakerId ? removeReadStatus(speakerId) : undefined,
      at('delete').deleteDoc(doc(getFirestore(), 'users', userId, 'relationships', sessionId)),
    ]);
    if (leftovers.some(({ status }) => status === 'rejected')) logger.warn('CHARACTER_LEFTOVERS');
  },
};
