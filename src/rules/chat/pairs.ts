import type { ChatMessage } from './messages';

/** What the user said and the replies to it, or replies that nobody asked for. */
export interface InteractionPair {
  id: string;
  userMessage: ChatMessage | null;
  assistantMessages: readonly ChatMessage[];
}

const built = new WeakMap<readonly ChatMessage[], readonly InteractionPair[]>();
/** By their first messages. */
const known = new WeakMap<ChatMessage, InteractionPair>();

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((value, index) => value === other[index]);

function toPair([first, ...rest]: ChatMessage[], index: number): InteractionPair {
  const userMessage = first!.role === 'user' ? first! : null;
  const assistantMessages = userMessage ? rest : [first!, ...rest];
  const before = known.get(first!);
  if (before && isSame(before.assistantMessages, assistantMessages)) return before;
  const id = first!.id || assistantMessages[0]?.id || index;
  const pair = { id: `pair_${id}`, userMessage, assistantMessages };
  known.set(first!, pair);
  return pair;
}

/**
 * The messages as exchanges, in the order of time. One in which nothing has changed stays the same object, so that a
 * list of thousands draws only what is new.
 */
export function buildInteractionPairs(messages: readonly ChatMessage[]): readonly InteractionPair[] {
  const before = built.get(messages);
  if (before) return before;
  const runs: ChatMessage[][] = [];
  // Messages of the same moment keep their order.
  for (const message of [...messages].sort((a, b) => a.timestamp - b.timestamp)) {
    if (message.role === 'user' || !runs.length) runs.push([message]);
    else runs.at(-1)!.push(message);
  }
  const pairs = runs.map(toPair);
  built.set(messages, pairs);
  return pairs;
}

/** The messages that are deleted with this one: what the user said and all replies to it. */
export function findExchange(messages: readonly ChatMessage[], id: string): string[] {
  for (const { userMessage, assistantMessages } of buildInteractionPairs(messages)) {
    const exchange = [userMessage, ...assistantMessages].filter((message) => message !== null);
    if (!exchange.some((message) => message.id === id)) continue;
    // Whatever else stands there was said unasked.
    const isAnswer = ({ metadata }: ChatMessage) => !metadata?.isGift && !metadata?.isNotification;
    return userMessage ? exchange.filter(isAnswer).map((message) => message.id) : [id];
  }
  return [id];
}

/** The messages of the newest reply. What came unasked is none, and neither is what stands before it. */
export function findNewestReply(messages: readonly ChatMessage[]): readonly ChatMessage[] {
  const last = buildInteractionPairs(messages).at(-1)?.assistantMessages ?? [];
  const unasked = last.findLastIndex(({ metadata }) => metadata?.isNotification);
  return last.slice(unasked + 1).filter(({ status }) => status === 'completed');
}
