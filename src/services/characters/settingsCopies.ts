import { getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import { readSessionSettings, type SessionSettings } from '@/rules/characters/sessionCharacter';
import {
  SessionSettingsSyncError,
  SessionSettingsUnavailableError,
} from '@/rules/characters/sessionSettingsErrors';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { isRecord } from '@/rules/shared/values';
import { audited } from '@/services/api/audited';
import { resolveChatPath, resolveSessionMetaPath } from '@/services/chat/chatSessionNodes';

/*
 * The settings of a session in the realtime database: one copy in the session, one in its entry for the lists. The
 * oldest sessions have no document, and their settings are here alone.
 */

const at = (operation: string) => audited(`services/repositories/SessionSettingsRepository:${operation}`);

export async function readSettingsWithoutDocument(
  userId: string,
  sessionId: string,
): Promise<SessionSettings | null> {
  const read = async (operation: string, part: string) =>
    (await at(operation).get(ref(getDatabase(), `${resolveChatPath(userId, sessionId)}/${part}`))).val();
  if (await read('getLegacyDeleted', 'isDeleted')) throw new SessionSettingsUnavailableError('deleted');
  const stored = await read('getSessionSettings', 'metadata/settings');
  if (stored === null) return null;
  if (!isRecord(stored)) throw new SessionSettingsUnavailableError('invalid-document');
  return readSessionSettings(stored);
}

/** The paths in both nodes. */
const inBoth = (userId: string, sessionId: string, changes: object) =>
  Object.fromEntries(
    [resolveChatPath(userId, sessionId), resolveSessionMetaPath(userId, sessionId)].flatMap((node) =>
      Object.entries({ ...changes, lastUpdated: serverTimestamp() }).map(([path, value]) => [
        `${node}/${path}`,
        value,
      ]),
    ),
  );

async function write(operation: string, changes: Record<string, unknown>): Promise<void> {
  try {
    await at(operation).update(ref(getDatabase()), changes);
  } catch (error) {
    throw new SessionSettingsSyncError(error);
  }
}

export async function replaceSettingsCopies(
  userId: string,
  sessionId: string,
  settings: SessionSettings,
): Promise<void> {
  const leavesGame = settings.conversationMode && settings.conversationMode !== 'rpg';
  await write('updateSessionSettings', {
    ...inBoth(userId, sessionId, { 'metadata/settings': settings }),
    ...(leavesGame && { [`${resolveChatPath(userId, sessionId)}/gameState`]: null }),
  });
}

/** Null removes a field. */
export async function patchSettingsCopies(userId: string, sessionId: string, fields: object): Promise<void> {
  const changes = Object.entries(cleanDataForFirebase(fields));
  if (!changes.length) return;
  const patch = Object.fromEntries(changes.map(([field, value]) => [`metadata/settings/${field}`, value]));
  await write('syncSessionSettingsPatch', inBoth(userId, sessionId, patch));
}
