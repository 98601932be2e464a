import i18n, { resolveDeviceLanguage } from '@/i18n';
import { getAuth } from '@/platform/firebase/auth';
import {
  deleteDoc,
  deleteField,
  getFirestore,
  runTransaction,
  setDoc,
  updateDoc,
} from '@/platform/firebase/firestore';
import { randomId } from '@/platform/randomId';
import type { CharacterModifier } from '@/rules/characters/characterIdentity';
import { openingAudioIn, type OpeningAudio } from '@/rules/characters/openingAudio';
import {
  assertUsable,
  writeSessionSettings,
  type SessionCharacterDocument,
  type SessionSettings,
} from '@/rules/characters/sessionCharacter';
import { asNewCharacter, assertAgeRule } from '@/rules/safety/ageRule';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { UserDocumentCache } from '@/services/account/userDocumentCache';
import { trackFirebaseCall } from '@/services/api/callAudit';
import { readProfileAge } from '@/services/safety/profileAge';

import { readDocument } from './auditedReads';
import {
  caller,
  characterDocument,
  dataOf,
  isRefusal,
  SessionCharacterReader,
} from './sessionCharacterReader';

/** How long a piece of work counts: until the signal, or until the caller's own check throws. */
export interface SessionCharacterScope {
  signal?: AbortSignal;
  assertCurrent?: () => void;
}

function checkScope({ signal, assertCurrent }: SessionCharacterScope = {}): void {
  assertCurrent?.();
  if (signal?.aborted) throw new Error('SESSION_CHARACTER_SCOPE_CANCELLED');
}

function requireUserId(): string {
  const userId = getAuth().currentUser?.uid;
  if (!userId) throw new Error(i18n.t('common.error.unauthenticated'));
  return userId;
}

/** The characters of chat sessions in the document database. */
export class SessionCharacterFirestoreService extends SessionCharacterReader {
  private static instance?: SessionCharacterFirestoreService;

  static getInstance(): SessionCharacterFirestoreService {
    return (this.instance ??= new SessionCharacterFirestoreService());
  }

  async create(
    userId: string,
    sessionId: string,
    settings: SessionSettings,
    origin?: Pick<SessionCharacterDocument, 'originalCreatorId' | 'originalCreatorNickname'>,
    isSpeakerDefault?: boolean,
    characterModifiers: CharacterModifier[] = [],
    scope?: SessionCharacterScope,
  ): Promise<string> {
    checkScope(scope);
    assertAgeRule(settings, await readProfileAge(userId));
    // A built-in speaker or a copy must not become an adult by being stored anew.
    const isNew = !isSpeakerDefault && !characterModifiers.length;
    const { isPublic = true, ...stored } = writeSessionSettings(isNew ? asNewCharacter(settings) : settings);
    const creatorNickname = await this.getUserNickname(userId);
    checkScope(scope);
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
      ...origin,
    };
    await setDoc(characterDocument(sessionId), cleanDataForFirebase(character), { merge: true });
    checkScope(scope);
    return sessionId;
  }

  async createForCurrentUser(sessionId: string, settings: SessionSettings): Promise<string> {
    return this.create(requireUserId(), sessionId, settings);
  }

  /** Replaces all settings: a field that is left out is gone. */
  async update(userId: string, sessionId: string, settings: SessionSettings): Promise<void> {
    assertAgeRule(settings, await readProfileAge(userId));
    const { isPublic, ...stored } = writeSessionSettings(settings);
    await updateDoc(characterDocument(sessionId), {
      settings: stored,
      ...(isPublic !== undefined && { isPublic }),
      updatedAt: Date.now(),
    });
  }

  async updateForCurrentUser(sessionId: string, settings: SessionSettings): Promise<void> {
    await this.update(requireUserId(), sessionId, settings);
  }

  async delete(_userId: string, sessionId: string): Promise<void> {
    await deleteDoc(characterDocument(sessionId));
  }

  /** Never fails: whoever has no nickname is anonymous. */
  async getUserNickname(userId: string): Promise<string> {
    const user = await UserDocumentCache.getInstance()
      .get(userId)
      .catch(() => null);
    return user?.nickname || user?.name || i18n.t('common.anonymousUser');
  }

  /** Makes a private character of the signed-in user's own from a public one. */
  async copyPublicCharacter(sourceSessionId: string): Promise<string> {
    const userId = requireUserId();
    const source = dataOf(
      await readDocument(caller('copyPublicCharacter'), characterDocument(sourceSessionId)).catch((error) => {
        throw isRefusal(error) ? new Error(i18n.t('common.error.sessionCharacter.notPublic')) : error;
      }),
    );
    if (!source || source.isDeleted) {
      throw new Error(`コピー元のキャラクターが見つかりません: ${sourceSessionId}`);
    }
    if (!source.isPublic) throw new Error(i18n.t('common.error.sessionCharacter.notPublic'));
    const sessionId = `session_${Date.now()}_${randomId().slice(0, 9)}`;
    // What its creator has told of themselves stays theirs.
    const { userProfile: _theirs, ...character } = source.settings;
    const settings: SessionSettings = {
      ...character,
      characterId: sessionId,
      isPublic: false,
      deviceLanguage: resolveDeviceLanguage(),
    };
    const origin = {
      originalCreatorId: source.originalCreatorId || source.userId,
      originalCreatorNickname:
        source.originalCreatorNickname || source.creatorNickname || i18n.t('common.anonymousUser'),
    };
    return this.create(userId, sessionId, settings, origin, undefined, ['copied']);
  }

  /** Changes the style of the user's default session with a speaker, and gives that session's id. */
  async updateStyleForSpeaker(
    userId: string,
    speakerId: string,
    styleId: number,
    scope?: SessionCharacterScope,
  ): Promise<string | null> {
    checkScope(scope);
    const options = scope && { strict: true, readOnly: true, signal: scope.signal };
    const character = await this.findBySpeakerId(userId, speakerId, options);
    checkScope(scope);
    if (!character) return null;
    if (character.settings.speakerStyleId !== styleId) {
      await updateDoc(characterDocument(character.sessionId), {
        'settings.speakerStyleId': styleId,
        updatedAt: Date.now(),
      });
      checkScope(scope);
    }
    return character.sessionId;
  }

  /** Changes the style of a session, and tells what became of the recording of its opening line. */
  async updateStyleForSessionWithOpeningAudio(
    userId: string,
    sessionId: string,
    styleId: number,
    signal?: AbortSignal,
    { assertCurrent = () => {} }: Pick<SessionCharacterScope, 'assertCurrent'> = {},
  ): Promise<{ sessionId: string; openingAudio: OpeningAudio } | null> {
    assertCurrent();
    if (signal?.aborted) return null;
    const document = characterDocument(sessionId);
    const openingAudio = await trackFirebaseCall(
      { database: 'firestore', operation: 'runTransaction', caller: caller('updateStyleForSession') },
      () =>
        runTransaction(getFirestore(), async (transaction) => {
          assertCurrent();
          const character = dataOf(await transaction.get(document));
          assertCurrent();
          if (!character || signal?.aborted) return null;
          assertUsable(character, userId, true);
          const { isNewStyle, ...audio } = openingAudioIn(styleId, character.settings);
          if (isNewStyle) {
            transaction.update(document, {
              'settings.speakerStyleId': styleId,
              'settings.openingDialogueAudioUrl': deleteField(),
              'settings.openingDialogueAudioVersion': audio.version,
              updatedAt: Date.now(),
            });
          }
          return audio;
        }),
    );
    assertCurrent();
    return openingAudio && !signal?.aborted ? { sessionId, openingAudio } : null;
  }

  async updateStyleForSession(
    userId: string,
    sessionId: string,
    styleId: number,
    signal?: AbortSignal,
  ): Promise<string | null> {
    const change = await this.updateStyleForSessionWithOpeningAudio(userId, sessionId, styleId, signal);
    return change?.sessionId ?? null;
  }

  /** Switches the voice of the user's own character on or off. */
  async updateVoiceForSession(
    userId: string,
    sessionId: string,
    enable: boolean,
    signal?: AbortSignal,
  ): Promise<string | null> {
    const settings = await this.get(userId, sessionId, { strict: true, requireOwner: true, signal });
    if (!settings || signal?.aborted) return null;
    if (settings.enableVoiceSynthesis === enable) return sessionId;
    await trackFirebaseCall(
      { database: 'firestore', operation: 'updateDoc', caller: caller('updateVoiceForSession') },
      () =>
        updateDoc(characterDocument(sessionId), {
          'settings.enableVoiceSynthesis': enable,
          updatedAt: Date.now(),
        }),
      () => 1,
    );
    return signal?.aborted ? null : sessionId;
  }
}
