import { MAX_TRIAL_MESSAGES, TRIAL_CANDIDATE_COUNT } from '@/rules/chat/trial';

import type { Change } from '../engine/types';
import { FunctionError } from './types';

/* Messages that cost nothing: those of a trial, and the answer to a gift. */

interface FreeMessages {
  /** The ids of the messages that each trial session has had. */
  trials?: Record<string, string[]>;
  /** Each paid gift that waits for its answer, by the chat. */
  gifts?: string[];
}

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

/** Whether this message of a trial is free. Whoever chooses anew may try as many characters as are offered. */
export function isTrialOpen(change: Change, uid: string, sessionId: string, messageId: string): boolean {
  const trials = read(change, uid).trials ?? {};
  const used = trials[sessionId];
  if (!used) return Object.keys(trials).length < TRIAL_CANDIDATE_COUNT;
  return used.length < MAX_TRIAL_MESSAGES || used.includes(messageId);
}

export function countTrialMessage(change: Change, uid: string, sessionId: string, messageId: string): void {
  const free = read(change, uid);
  const used = free.trials?.[sessionId] ?? [];
  if (used.includes(messageId)) return;
  write(change, uid, { ...free, trials: { ...free.trials, [sessionId]: [...used, messageId] } });
}
