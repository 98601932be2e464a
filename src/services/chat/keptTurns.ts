import type { ChatMessage } from '@/rules/chat/messages';
import type { UnstoredTurn } from '@/rules/home/lastChat';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { createKeeper } from '@/services/shared/keeper';
import { logger } from '@/services/shared/logger';

/* Keeps on the device what was said in a chat until it is stored. */

export interface KeptTurn {
  /** The id of the user's message, which stays the same however often it is sent. */
  id: string;
  /** The user's message, and the replies as far as they have come. */
  messages: readonly ChatMessage[];
  /** What the replies were paid with in advance: whoever asks once more names it. */
  paymentId?: string;
}

type Owner = Pick<AccountScope, 'userId'>;

const turns = createKeeper<KeptTurn>(
  'chat-turn',
  (value) =>
    isRecord(value) &&
    Array.isArray(value.messages) &&
    value.messages.length > 0 &&
    value.messages.every(
      (message) =>
        isRecord(message) &&
        typeof message.id === 'string' &&
        typeof message.content === 'string' &&
        Number.isFinite(message.timestamp),
    ),
);

export const readKeptTurns = (owner: Owner, sessionId: string): Promise<KeptTurn[]> =>
  turns.list(owner, sessionId);

/** What isn't stored yet in any chat, for the lists of chats. */
export const followKeptTurns = (
  owner: Owner,
  tell: (turns: UnstoredTurn[]) => void,
  fail: (error: Error) => void,
): (() => void) =>
  turns.follow(
    owner,
    (all) => tell(all.map(([[sessionId], { messages }]) => ({ sessionId: sessionId!, messages }))),
    fail,
  );

/** On a full disk the turn is still on the screen. */
const noteFailure = (error: unknown) => logger.warn('CHAT_TURN_NOT_KEPT_ON_DEVICE', error);

/** Never fails. */
export const keepTurn = (owner: Owner, sessionId: string, turn: KeptTurn): Promise<void> =>
  turns.keep(owner, [sessionId, turn.id], turn).catch(noteFailure);

export const forgetTurn = (owner: Owner, sessionId: string, id: string): Promise<void> =>
  turns.forget(owner, sessionId, id).catch(noteFailure);

/** Whoever deletes a chat deletes also what was never stored of it. */
export const forgetTurns = (owner: Owner, sessionId: string): Promise<void> =>
  turns.forgetAll(owner, sessionId).catch(noteFailure);
