import { getAuth } from '@/platform/firebase/auth';
import { getDatabase, ref, remove } from '@/platform/firebase/database';
import { deleteDoc, doc, getDoc, getFirestore, updateDoc } from '@/platform/firebase/firestore';
import {
  NO_PUBLIC_INFO,
  type SessionCharacterPublicInfo,
  type SessionSettings,
} from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { logger } from '@/services/shared/logger';

import { deleteChatSession } from './chatSessionNodes';
import { SessionCharacterFirestoreService } from './sessionCharacterFirestoreService';
import { characterDocument, dataOf } from './sessionCharacterReader';
import { SessionSettingsRepository } from './sessionSettingsRepository';
import { convertSettingsToSpeaker } from './sessionSpeaker';

export interface SessionCharacter {
  speaker: Speaker | null;
  settings: SessionSettings | null;
  publicCharacterInfo: SessionCharacterPublicInfo;
}

const NO_CHARACTER: SessionCharacter = { speaker: null, settings: null, publicCharacterInfo: NO_PUBLIC_INFO };

/** Session characters as the screens show them, and their end. */
export class SessionCharacterService {
  private static instance?: SessionCharacterService;

  private readonly characters = SessionCharacterFirestoreService.getInstance();
  private readonly settings = SessionSettingsRepository.getInstance();

  static getInstance(): SessionCharacterService {
    return (this.instance ??= new SessionCharacterService());
  }

  /** Never fails; a character that cannot be used is none. */
  async getSessionSettings(userId: string, sessionId: string): Promise<SessionSettings | null> {
    return this.settings.getSessionSettings(userId, sessionId).catch(() => null);
  }

  async getSessionCharacter(userId: string, sessionId: string): Promise<Speaker | null> {
    const settings = await this.getSessionSettings(userId, sessionId);
    return settings && convertSettingsToSpeaker(sessionId, settings);
  }

  async getSessionSettingsForCurrentUser(sessionId: string): Promise<SessionSettings | null> {
    const userId = getAuth().currentUser?.uid;
    return userId ? this.getSessionSettings(userId, sessionId) : null;
  }

  async getSessionCharacterForCurrentUser(sessionId: string): Promise<Speaker | null> {
    const userId = getAuth().currentUser?.uid;
    return userId ? this.getSessionCharacter(userId, sessionId) : null;
  }

  async getSessionCharacterPublicInfo(
    userId: string,
    sessionId: string,
  ): Promise<SessionCharacterPublicInfo> {
    return (await this.characters.getWithPublicInfo(userId, sessionId)).publicInfo;
  }

  /** Everything at once. Only a strict reader hears why there is no character; a missing one is no failure. */
  async getSessionCharacterFull(
    userId: string,
    sessionId: string,
    signal?: AbortSignal,
    { strict = false } = {},
  ): Promise<SessionCharacter> {
    try {
      const found = await this.characters.getWithPublicInfo(userId, sessionId, signal, { strict: true });
      const settings = found.settings ?? (await this.settings.getLegacySettings(userId, sessionId, signal));
      if (!settings || signal?.aborted) return NO_CHARACTER;
      return {
        speaker: convertSettingsToSpeaker(sessionId, settings),
        settings,
        publicCharacterInfo: found.publicInfo,
      };
    } catch (error) {
      if (strict && !signal?.aborted) throw error;
      return NO_CHARACTER;
    }
  }

  /** Takes the character out of the public lists; only its owner can. */
  async unpublishSessionCharacter(userId: string, sessionId: string): Promise<void> {
    const document = characterDocument(sessionId);
    const character = dataOf(await getDoc(document));
    if (!character) throw new Error(`Session character not found: ${sessionId}`);
    if (character.userId !== userId) throw new Error('Only the creator can unpublish this character');
    await updateDoc(document, { isPublic: false, updatedAt: Date.now() });
  }

  /** Deletes the character with its chat. What merely hangs on them goes last, when nothing can fail any more. */
  async deleteSessionCharacter(userId: string, sessionId: string): Promise<void> {
    const settings = await this.getSessionSettings(userId, sessionId);
    const speakerId = settings?.speakerId || settings?.originalSpeakerId;
    await this.characters.delete(userId, sessionId);
    await deleteChatSession(userId, sessionId);

    const removeReadStatus = async (chat: string) =>
      remove(ref(getDatabase(), `users/${userId}/readStatus/${chat}`));
    const leftovers = await Promise.allSettled([
      removeReadStatus(sessionId),
      // A speaker's id may hold signs that no chat's key can; it has no read status then.
      speakerId ? removeReadStatus(speakerId) : undefined,
      deleteDoc(doc(getFirestore(), 'users', userId, 'relationships', sessionId)),
    ]);
    if (leftovers.some(({ status }) => status === 'rejected')) logger.warn('CHARACTER_LEFTOVERS');
  }
}
