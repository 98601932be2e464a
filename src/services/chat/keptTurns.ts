import { deviceStorage } from '@/platform/deviceStorage';
import type { ChatMessage } from '@/rules/chat/messages';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';
import { TaskQueue } from '@/services/shared/taskQueue';

/* Keeps on the device what was said in a chat until it is stored. Each turn has its own entry, so that two tabs don't
 * write over each other. */

export interface KeptTurn {
  /** The id of the user's message, which stays the same however often it is sent. */
  id: string;
  /** The user's message, and the replies as far as they have come. */
  messages: readonly ChatMessage[];
  /** What it takes to ask for the replies once more. */
  request?: unknown;
}

const changes = new TaskQueue();

type Owner = Pick<AccountScope, 'userId'>;

const prefixOf = ({ userId }: Owner, sessionId: string) =>
  `kovani:chat-turn:v1:${[userId, sessionId].map(encodeURIComponent).join(':')}:`;

function readTurn(text: string | null): KeptTurn | null {
  try {
    const turn: unknown = JSON.parse(text!);
    if (!isRecord(turn) || !Array.isArray(turn.messages)) return null;
    const isWhole = turn.messages.every(
      (message) =>
        isRecord(message) &&
        typeof message.id === 'string' &&
        typeof message.content === 'string' &&
        Number.isFinite(message.timestamp),
    );
    return isWhole && turn.messages.length ? (turn as unknown as KeptTurn) : null;
  } catch {
    return null;
  }
}

async function findNames(owner: Owner, sessionId: string): Promise<string[]> {
  const prefix = prefixOf(owner, sessionId);
  return (await deviceStorage.getAllKeys()).filter((name) => name.startsWith(prefix));
}

export async function readKeptTurns(owner: Owner, sessionId: string): Promise<KeptTurn[]> {
  const names = await findNames(owner, sessionId);
  const texts = await Promise.all(names.map((name) => deviceStorage.getItem(name)));
  return texts.flatMap((text) => readTurn(text) ?? []);
}

/** Never fails: on a full disk the turn is still on the screen. */
function change(name: string, work: (name: string) => Promise<void>): Promise<void> {
  return changes.run(name, () =>
    work(name).catch((error) => logger.warn('CHAT_TURN_NOT_KEPT_ON_DEVICE', error)),
  );
}

export const keepTurn = (owner: Owner, sessionId: string, turn: KeptTurn): Promise<void> =>
  change(prefixOf(owner, sessionId) + turn.id, (name) => deviceStorage.setItem(name, JSON.stringify(turn)));

export const forgetTurn = (owner: Owner, sessionId: string, id: string): Promise<void> =>
  change(prefixOf(owner, sessionId) + id, (name) => deviceStorage.removeItem(name));

/** Whoever deletes a chat deletes also what was never stored of it. */
export async function forgetTurns(owner: Owner, sessionId: string): Promise<void> {
  const names = await findNames(owner, sessionId);
  await Promise.all(names.map((name) => change(name, () => deviceStorage.removeItem(name))));
}
