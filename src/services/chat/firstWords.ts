import type { AccountScope } from '@/services/account/accountScope';

/**
 * What the user says first in a chat that a screen is about to open, by account and chat. Only the memory holds it:
 * an address can come from anybody, and a reload would pay once more.
 */
const waiting = new Map<string, string>();

const nameOf = ({ userId }: AccountScope, sessionId: string) => `${userId}/${sessionId}`;

export function handOverFirstWords(account: AccountScope, sessionId: string, text: string): void {
  if (text.trim()) waiting.set(nameOf(account, sessionId), text.trim());
}

/** They are given once. */
export function takeFirstWords(account: AccountScope, sessionId: string): string | undefined {
  const name = nameOf(account, sessionId);
  const text = waiting.get(name);
  waiting.delete(name);
  return text;
}
