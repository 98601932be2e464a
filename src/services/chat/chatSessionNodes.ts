import { getDatabase, ref } from '@/platform/firebase/database';
import { randomId } from '@/platform/randomId';
import { audited } from '@/services/api/audited';

export const newSessionId = (): string => `session_${Date.now()}_${randomId().slice(0, 9)}`;

/** Without an id the path would name the chats of all sessions, or of all users. */
function pathOf(userId: string, list: string, sessionId: string): string {
  if (!userId || !sessionId) throw new Error('CHAT_SESSION_ID_MISSING');
  return `/users/${userId}/${list}/${sessionId}`;
}

/** The session with its messages. */
export const resolveChatPath = (userId: string, sessionId: string) =>
  pathOf(userId, 'chatSessions', sessionId);

/** The session's light entry for the lists. */
export const resolveSessionMetaPath = (userId: string, sessionId: string) =>
  pathOf(userId, 'chatSessionMeta', sessionId);

export async function deleteChatSession(userId: string, sessionId: string): Promise<void> {
  await audited('services/chat/ChatSessionRepository:deleteSession').update(ref(getDatabase()), {
    [resolveChatPath(userId, sessionId)]: null,
    [resolveSessionMetaPath(userId, sessionId)]: null,
  });
}
