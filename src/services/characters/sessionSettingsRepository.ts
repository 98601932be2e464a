import { get, getDatabase, ref, remove, serverTimestamp, update } from '@/platform/firebase/database';
import {
  readSessionSettings,
  writeSessionSettings,
  type SessionSettings,
} from '@/rules/characters/sessionCharacter';
import {
  SessionSettingsSyncError,
  SessionSettingsUnavailableError,
} from '@/rules/characters/sessionSettingsErrors';
import { isRecord } from '@/rules/shared/values';
import { trackFirebaseCall } from '@/services/api/callAudit';

import { resolveChatPath, resolveSessionMetaPath } from './chatSessionNodes';
import { SessionCharacterFirestoreService } from './sessionCharacterFirestoreService';

const caller = (operation: string) => `services/repositories/SessionSettingsRepository:${operation}`;

async function readNode(operation: string, path: string): Promise<unknown> {
  const found = await trackFirebaseCall(
    { database: 'rtdb', operation: 'get', caller: caller(operation) },
    () => get(ref(getDatabase(), path)),
    (snapshot) => snapshot.size,
  );
  return found.val();
}

/** What changes in both copies of the settings, and in nothing beside them. */
export function buildSessionSettingsMirrorPatch(
  chatPath: string,
  metaPath: string,
  patch: object,
  time: unknown,
): Record<string, unknown> {
  const changes = Object.entries(patch).filter(([, value]) => value !== undefined);
  return Object.fromEntries([
    [`${chatPath}/lastUpdated`, time],
    [`${metaPath}/lastUpdated`, time],
    ...changes.flatMap(([key, value]) =>
      [chatPath, metaPath].map((path) => [`${path}/metadata/settings/${key}`, value]),
    ),
  ]);
}

/**
 * The settings of a session as a whole. The character's document holds them; the realtime database has copies in the
 * session and in its list entry, and alone has those of the oldest sessions.
 */
export class SessionSettingsRepository {
  private static instance?: SessionSettingsRepository;

  private readonly characters = SessionCharacterFirestoreService.getInstance();

  static getInstance(): SessionSettingsRepository {
    return (this.instance ??= new SessionSettingsRepository());
  }

  async getSessionSettings(
    userId: string,
    sessionId: string,
    signal?: AbortSignal,
  ): Promise<SessionSettings | null> {
    const settings = await this.characters.get(userId, sessionId, { strict: true, signal });
    return settings ?? this.getLegacySettings(userId, sessionId, signal);
  }

  /** The settings of a session that has no document. */
  async getLegacySettings(
    userId: string,
    sessionId: string,
    signal?: AbortSignal,
  ): Promise<SessionSettings | null> {
    if (signal?.aborted) return null;
    const path = resolveChatPath(userId, sessionId);
    const isDeleted = await readNode('getLegacyDeleted', `${path}/isDeleted`);
    if (signal?.aborted) return null;
    if (isDeleted) throw new SessionSettingsUnavailableError('deleted');
    const stored = await readNode('getSessionSettings', `${path}/metadata/settings`);
    if (signal?.aborted || stored === null) return null;
    if (!isRecord(stored)) throw new SessionSettingsUnavailableError('invalid-document');
    return readSessionSettings(stored);
  }

  async updateSessionSettings(
    userId: string,
    sessionId: string,
    settings: SessionSettings,
    signal?: AbortSignal,
  ): Promise<void> {
    if (signal?.aborted) return;
    await this.characters.update(userId, sessionId, settings);
    if (signal?.aborted) return;
    const saved = writeSessionSettings(settings);
    const chatPath = resolveChatPath(userId, sessionId);
    const metaPath = resolveSessionMetaPath(userId, sessionId);
    const leavesGame = saved.conversationMode && saved.conversationMode !== 'rpg';
    await this.mirror('updateSessionSettings', {
      [`${chatPath}/metadata/settings`]: saved,
      [`${metaPath}/metadata/settings`]: saved,
      [`${chatPath}/lastUpdated`]: serverTimestamp(),
      [`${metaPath}/lastUpdated`]: serverTimestamp(),
      ...(leavesGame && { [`${chatPath}/gameState`]: null }),
    });
  }

  /** Brings the copies up to date after single fields of the document were changed; null removes a field. */
  async syncSessionSettingsPatch(
    userId: string,
    sessionId: string,
    patch: { [Field in keyof SessionSettings]: SessionSettings[Field] | null },
    signal?: AbortSignal,
  ): Promise<void> {
    if (signal?.aborted || Object.values(patch).every((value) => value === undefined)) return;
    const chatPath = resolveChatPath(userId, sessionId);
    const metaPath = resolveSessionMetaPath(userId, sessionId);
    await this.mirror(
      'syncSessionSettingsPatch',
      buildSessionSettingsMirrorPatch(chatPath, metaPath, patch, serverTimestamp()),
    );
  }

  /** Removes the session's copy. Without a document it is no copy but the character itself, and stays. */
  async deleteSessionSettings(userId: string, sessionId: string, signal?: AbortSignal): Promise<void> {
    const isCopy = await this.characters.get(userId, sessionId, { strict: true, signal }).then(
      (settings) => settings !== null,
      (error) => {
        // A document that cannot be used is one all the same.
        if (error instanceof SessionSettingsUnavailableError) return true;
        throw error;
      },
    );
    if (!isCopy || signal?.aborted) return;
    await remove(ref(getDatabase(), `${resolveChatPath(userId, sessionId)}/metadata/settings`));
  }

  private async mirror(operation: string, changes: Record<string, unknown>): Promise<void> {
    try {
      await trackFirebaseCall({ database: 'rtdb', operation: 'update', caller: caller(operation) }, () =>
        update(ref(getDatabase()), changes),
      );
    } catch (error) {
      throw new SessionSettingsSyncError(error);
    }
  }
}
