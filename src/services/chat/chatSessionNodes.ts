import { getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import { randomId } from '@/platform/randomId';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { ChatInteraction } from '@/rules/chat/messages';
import { isDatabaseKey, toDatabaseValue } from '@/rules/shared/databaseValues';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';
import { forgetRoll } from '@/services/rpg/keptRolls';
import { logger } from '@/services/shared/logger';

import { forgetDraft } from './draft';
import { forgetTurns } from './keptTurns';
import { forgetAllVoices } from './keptVoices';

/** `users/{uid}/chatSessions/{session}`; its light entry in `chatSessionMeta` has neither messages nor a game. */
export interface ChatSessionRecord {
  sessionId?: string;
  createdAt?: number;
  lastUpdated?: number;
  updatedAt?: number;
  isDeleted?: boolean;
  isReported?: boolean;
  reportedAt?: number;
  summary?: string;
  lastMessage?: string;
  lastInteractionKey?: string;
  metadata?: { settings?: SessionSettings };
  gameState?: object;
  interactions?: Record<string, ChatInteraction>;
}

export const newSessionId = (): string => `session_${Date.now()}_${randomId().slice(0, 9)}`;

/** With an id that is none, the path would name the chats of all sessions, or of all users. */
function pathOf(userId: string, list: string, sessionId: string): string {
  if (!isDatabaseKey(userId) || !isDatabaseKey(sessionId)) throw new Error('CHAT_SESSION_ID_INVALID');
  return `/users/${userId}/${list}/${sessionId}`;
}

/** The session with its messages. */
export const resolveChatPath = (userId: string, sessionId: string) =>
  pathOf(userId, 'chatSessions', sessionId);

/** The session's light entry for the lists. */
export const resolveSessionMetaPath = (userId: string, sessionId: string) =>
  pathOf(userId, 'chatSessionMeta', sessionId);

const at = (operation: string) => audited(`services/repositories/ChatSessionRepository:${operation}`);

/** Both nodes of a session are written in one step, so that no list knows one without the other. */
export async function createChatSession(
  account: AccountScope,
  sessionId: string,
  settings?: SessionSettings,
): Promise<void> {
  const session = toDatabaseValue({
    sessionId,
    createdAt: serverTimestamp(),
    lastUpdated: serverTimestamp(),
    isDeleted: false,
    summary: '新しいチャット',
    metadata: settings && { settings },
  });
  const { userId } = account;
  await whileCurrent(account, () =>
    at('createSessionInRTDB').update(ref(getDatabase()), {
      [resolveChatPath(userId, sessionId)]: session,
      [resolveSessionMetaPath(userId, sessionId)]: session,
    }),
  );
}

/** With all its messages, however many there are. */
export async function readChatSession(
  account: AccountScope,
  sessionId: string,
): Promise<ChatSessionRecord | null> {
  const session = ref(getDatabase(), resolveChatPath(account.userId, sessionId));
  const read = audited('services/repositories/ChatHistoryRepository:fetchChatData');
  return (await whileCurrent(account, () => read.get(session))).val();
}

/** Since the app was started. Their ids never come again. */
const deleted = new Set<string>();

/** What is still on its way to such a chat must not bring it back. */
export const isChatDeleted = ({ userId }: Pick<AccountScope, 'userId'>, sessionId: string): boolean =>
  deleted.has(`${userId}/${sessionId}`);

export async function deleteChatSession(userId: string, sessionId: string): Promise<void> {
  const paths = [resolveChatPath(userId, sessionId), resolveSessionMetaPath(userId, sessionId)];
  deleted.add(`${userId}/${sessionId}`);
  await at('deleteSession').update(ref(getDatabase()), Object.fromEntries(paths.map((path) => [path, null])));
  const forgotten = [forgetTurns, forgetAllVoices, forgetDraft, forgetRoll].map((forget) =>
    forget({ userId }, sessionId),
  );
  await Promise.all(forgotten).catch((error) => logger.warn('CHAT_NOT_FORGOTTEN_ON_DEVICE', error));
}
