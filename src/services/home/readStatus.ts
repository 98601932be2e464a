import { getDatabase, ref, serverTimestamp } from '@/platform/firebase/database';
import type { ReadStatusCounts } from '@/rules/chat/readStatusCounts';
import { isDatabaseKey } from '@/rules/shared/databaseValues';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

/** What the back end keeps for every chat, by its session or by the speaker it is with. */
interface ChatReadStatus {
  unreadCount?: unknown;
  lastReadTimestamp?: number;
}

type ReadStatus = Record<string, ChatReadStatus | null>;

const at = (operation: string) => audited(`services/repositories/ReadStatusRepository:${operation}`);
const readStatus = ({ userId }: AccountScope) => ref(getDatabase(), `users/${userId}/readStatus`);

/** The chats with unread messages, and how many these are. */
function countUnread(stored: ReadStatus | null): ReadStatusCounts {
  const unread = Object.entries(stored ?? {}).flatMap(([chat, status]) => {
    const count = status?.unreadCount;
    return typeof count === 'number' && count > 0 ? [[chat, count] as const] : [];
  });
  return {
    unreadCounts: Object.fromEntries(unread),
    totalUnreadCount: unread.reduce((total, [, count]) => total + count, 0),
  };
}

export const followReadStatus = (
  account: AccountScope,
  next: (counts: ReadStatusCounts) => void,
  fail: (error: Error) => void,
): (() => void) =>
  at('subscribe').onValue(readStatus(account), (found) => next(countUnread(found.val())), fail);

async function write(operation: string, account: AccountScope, chats: string[]): Promise<void> {
  const read = chats.flatMap((chat) => [
    [`${chat}/unreadCount`, 0],
    [`${chat}/lastReadTimestamp`, serverTimestamp()],
  ]);
  await whileCurrent(account, () => at(operation).update(readStatus(account), Object.fromEntries(read)));
}

export async function markChatAsRead(account: AccountScope, chatId: string): Promise<void> {
  if (!isDatabaseKey(chatId)) throw new Error('CHAT_ID_INVALID');
  await write('markChatAsRead', account, [chatId]);
}

export async function markAllAsRead(account: AccountScope): Promise<void> {
  const found = await whileCurrent(account, () => at('markAllAsRead').get(readStatus(account)));
  const unread = Object.keys(countUnread(found.val()).unreadCounts);
  if (unread.length) await write('markAllAsRead', account, unread);
}
