import type { ChatMessage } from '@/rules/chat/messages';
import { findNewestReply } from '@/rules/chat/pairs';
import { isRecord } from '@/rules/shared/values';

import type { RPGCheck, RPGGameState, RPGInitialState } from './gameState';
import { readGameState } from './savedGame';

const MOST_CHOICES = 4;

/** How long a turn counts as just arrived. */
const FRESH_TURN_MS = 20_000;

export interface RPGTurnMeta {
  choices: string[];
  check?: RPGCheck;
  status: 'playing' | 'cleared' | 'gameover';
  /** Where the game stood after the turn. */
  gameState?: RPGGameState;
}

/** What the player is offered to do, whatever a model has sent as such. */
export function sanitizeChoices(choices: unknown): string[] {
  if (!Array.isArray(choices)) return [];
  const texts = choices.flatMap((choice) => (typeof choice === 'string' && choice.trim()) || []);
  return [...new Set(texts)].slice(0, MOST_CHOICES);
}

/** Beginnings of words, or pairs of signs where words aren't parted; small ones tell nothing. */
const partsOf = (text: string) => [
  ...(text.match(/[\p{L}\p{M}]{4,}/gu) ?? []).map((word) => word.slice(0, 5)),
  ...[...text.matchAll(/(?=([\p{sc=Han}\p{sc=Katakana}\p{sc=Hangul}]{2}))/gu)].map(([, pair]) => pair!),
];

/** Whether the line asks for these choices. Somebody may have written another one since. */
export const isAskedFor = (choices: readonly string[], line: string): boolean =>
  choices.some((choice) => partsOf(choice.toLowerCase()).some((part) => line.toLowerCase().includes(part)));

/** What can be done first: what the opening line asks, or the usual. */
export function findFirstChoices(
  setUp: Pick<RPGInitialState, 'choices'> | undefined,
  openingLine: string,
  usual: string[],
): string[] {
  const choices = sanitizeChoices(setUp?.choices);
  return isAskedFor(choices, openingLine) ? choices : usual;
}

const isCheck = (check: unknown): check is RPGCheck =>
  isRecord(check) &&
  typeof check.stat === 'string' &&
  typeof check.label === 'string' &&
  !!check.label.trim() &&
  typeof check.difficulty === 'number';

type Reply = Pick<ChatMessage, 'metadata'>;

/** What the replies to one message hold of the game. */
export function getRPGTurnMeta(replies: readonly Reply[]): RPGTurnMeta {
  const line = replies.find(({ metadata }) => metadata?.isRPGCharacterDialogue) ?? replies.at(-1);
  const { rpgChoices, rpgCheck, rpgStatus, rpgGameState } = line?.metadata ?? {};
  const gameState = readGameState(rpgGameState);
  return {
    choices: sanitizeChoices(rpgChoices),
    ...(isCheck(rpgCheck) && { check: rpgCheck }),
    status: rpgStatus === 'cleared' || rpgStatus === 'gameover' ? rpgStatus : 'playing',
    ...(gameState && { gameState }),
  };
}

/** Whether the story goes on by the dice alone. */
export function isDieAwaited(messages: readonly ChatMessage[]): boolean {
  const { check, status } = getRPGTurnMeta(findNewestReply(messages));
  return !!check && status === 'playing';
}

/** Whether something of this time, in milliseconds or as a date text, has just come. Clocks may differ a little. */
export function isFreshTurn(time: unknown, now = Date.now(), windowMs = FRESH_TURN_MS): boolean {
  const at = typeof time === 'string' ? Date.parse(time) : time;
  return typeof at === 'number' && Math.abs(now - at) <= windowMs;
}

/** Where the game stood before the message at this place; the messages in the order of time. */
export function getPreviousRPGGameState(
  messages: readonly (Reply | null | undefined)[],
  place: number,
): RPGGameState | null {
  const earlier = messages.slice(0, Math.max(0, place)).findLast((message) => {
    const { isRPGNarration, isRPGCharacterDialogue, rpgGameState } = message?.metadata ?? {};
    return (isRPGNarration || isRPGCharacterDialogue) && rpgGameState;
  });
  return readGameState(earlier?.metadata?.rpgGameState);
}
