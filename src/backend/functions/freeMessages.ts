import { CHAT_REFUSALS, MOST_REPLY_MESSAGES } from '@/rules/chat/functions';
import { MAX_TRIAL_MESSAGES, TRIAL_CANDIDATE_COUNT } from '@/rules/chat/trial';
import { NOT_PAID } from '@/rules/points/insufficientPoints';

import type { Change } from '../engine/types';
import { FunctionError } from './types';

/* Messages that cost nothing: those of a trial, and the answer to a gift. */

interface FreeMessages {
  /** How many messages each trial session has had. */
  trials?: Record<string, number>;
  /** How many of their replies were spoken. */
  voices?: Record<string, number>;
  /** Each paid gift that waits for its answer, by the chat. */
  gifts?: string[];
}

type Counts = Record<string, number> | undefined;
const countOf = (counts: Counts, sessionId: string) =>
  counts && Object.hasOwn(counts, sessionId) ? counts[sessionId]! : 0;

const placeOf = (uid: string) => `users/${uid}/pointRecords/freeMessages`;
const read = ({ documents }: Change, uid: string) => (documents.get(placeOf(uid)) ?? {}) as FreeMessages;
const write = ({ documents }: Change, uid: string, free: FreeMessages) =>
  documents.set(placeOf(uid), { ...free });

/** For whoever takes the payment of a gift, in the same change: the character answers it for free, once. */
export function oweGiftReply(change: Change, uid: string, sessionId: string): void {
  const free = read(change, uid);
  write(change, uid, { ...free, gifts: [...(free.gifts ?? []), sessionId] });
}

/** Refuses when no gift waits: nobody expects to pay for a thank-you. */
export function requireOwedReply(change: Change, uid: string, sessionId: string): void {
  if (read(change, uid).gifts?.includes(sessionId)) return;
  throw new FunctionError('failed-precondition', 'NO_GIFT_TO_ANSWER');
}

export function settleGiftReply(change: Change, uid: string, sessionId: string): void {
  requireOwedReply(change, uid, sessionId);
  const free = read(change, uid);
  const answered = free.gifts!.indexOf(sessionId);
  write(change, uid, { ...free, gifts: free.gifts!.filter((_gift, index) => index !== answered) });
}

/** Refuses when the trial has had all its messages. Whoever chooses anew may try as many characters as are offered. */
export function requireTrialMessage(change: Change, uid: string, sessionId: string): void {
  const trials = read(change, uid).trials ?? {};
  const isOpen = Object.hasOwn(trials, sessionId)
    ? trials[sessionId]! < MAX_TRIAL_MESSAGES
    : Object.keys(trials).length < TRIAL_CANDIDATE_COUNT;
  if (isOpen) return;
  throw new FunctionError('resource-exhausted', 'TRIAL_ENDED', { code: CHAT_REFUSALS.trialEnded });
}

export function countTrialMessage(change: Change, uid: string, sessionId: string): void {
  requireTrialMessage(change, uid, sessionId);
  const free = read(change, uid);
  write(change, uid, {
    ...free,
    trials: { ...free.trials, [sessionId]: countOf(free.trials, sessionId) + 1 },
  });
}

/** Whether the trial ends with the message that is answered now. */
export const isLastTrialMessage = (change: Change, uid: string, sessionId: string): boolean =>
  countOf(read(change, uid).trials, sessionId) === MAX_TRIAL_MESSAGES - 1;

/** Refuses when there are more voices than the trial has had replies for. */
export function countTrialVoice(change: Change, uid: string, sessionId: string): void {
  const free = read(change, uid);
  const spoken = countOf(free.voices, sessionId);
  if (spoken >= MOST_REPLY_MESSAGES * countOf(free.trials, sessionId)) {
    throw new FunctionError('failed-precondition', NOT_PAID);
  }
  write(change, uid, { ...free, voices: { ...free.voices, [sessionId]: spoken + 1 } });
}
