import type { ChatMessage } from '@/rules/chat/messages';

/** What the lists tell of a chat. */
export interface LastChatSummary {
  lastMessage?: string;
  lastTimestamp: number;
}

/** By session. */
export type LastChats = Record<string, LastChatSummary>;

/** An entry of `users/{uid}/chatSessionMeta`, as far as it is read here. */
interface ChatEntry {
  createdAt?: number;
  lastUpdated?: number;
  isDeleted?: boolean;
  lastMessage?: string;
  summary?: string;
}

/** The summary that every chat begins with, in whatever language: nobody has said it. */
const NOT_BEGUN = '新しいチャット';

/** Null for a chat that the lists leave out. */
export function summarizeChat(entry: ChatEntry | null): LastChatSummary | null {
  if (!entry || entry.isDeleted) return null;
  const { createdAt = 0, lastUpdated = 0, summary } = entry;
  const lastTimestamp = Math.max(0, createdAt, lastUpdated);
  const lastMessage = entry.lastMessage || (summary !== NOT_BEGUN && summary) || undefined;
  return lastTimestamp || lastMessage ? { lastMessage, lastTimestamp } : null;
}

/** What was said in a chat, and isn't stored before there is a reply. */
export interface UnstoredTurn {
  sessionId: string;
  messages: readonly Pick<ChatMessage, 'content' | 'timestamp'>[];
}

/** The chats as they are once these turns are stored. */
export function withUnstored(chats: LastChats, turns: readonly UnstoredTurn[]): LastChats {
  const all = { ...chats };
  for (const { sessionId, messages } of turns) {
    const known = all[sessionId];
    const lastTimestamp = messages.at(-1)!.timestamp;
    if (known && known.lastTimestamp >= lastTimestamp) continue;
    const lastMessage = messages.findLast(({ content }) => content.trim())?.content ?? known?.lastMessage;
    all[sessionId] = { lastMessage, lastTimestamp };
  }
  return all;
}
