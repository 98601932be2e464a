import type { ChatFunctions } from '@/rules/chat/functions';

import { ask, type Question } from '../ai';
import { requireCaller, type Callable } from './types';

/** How to stop waiting for the model, by user and chat. */
const waits = new Map<string, () => void>();

const placeOf = (uid: string, sessionId: string) => JSON.stringify([uid, sessionId]);

type JsonQuestion<Answer> = Parameters<typeof ask<Answer>>[0] & Pick<Question, 'scene'>;

/** Asks for a turn that the built-in companion takes over as soon as its user has had enough of waiting. */
export async function askWithRelief<Answer>(
  uid: string,
  sessionId: string,
  question: JsonQuestion<Answer>,
): Promise<Answer> {
  const place = placeOf(uid, sessionId);
  const wait = new AbortController();
  const stop = () => wait.abort();
  waits.set(place, stop);
  try {
    return await ask<Answer>({ ...question, signal: wait.signal });
  } catch (error) {
    if (!wait.signal.aborted) throw error;
    return await ask<Answer>({ ...question, isBuiltIn: true });
  } finally {
    if (waits.get(place) === stop) waits.delete(place);
  }
}

export const goOnWithoutModel: Callable<ChatFunctions['onCallChatGoOnWithoutModel']> = (
  { sessionId },
  call,
) => {
  waits.get(placeOf(requireCaller(call).uid, String(sessionId)))?.();
  return null;
};
