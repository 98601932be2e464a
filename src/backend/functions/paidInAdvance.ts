import { CHAT_MESSAGE_COST, VOICE_ENGINE_COSTS } from '@/constants/economy';
import { MOST_REPLY_MESSAGES } from '@/rules/chat/functions';
import { isTrialChat } from '@/rules/chat/trial';

import type { Change, Fields } from '../engine/types';
import { countTrialMessage, countTrialVoice } from './freeMessages';
import { keptAnswers } from './keptAnswers';
import { redeemPayment, refund } from './points';
import { FunctionError, type Call } from './types';

/* For functions that the app pays for before it asks. */

interface Asked {
  uid: string;
  sessionId: string;
  /** Those of the chat's character. */
  settings: Fields | undefined;
  /** As the app has sent it. */
  paymentId: unknown;
}

interface Order extends Asked {
  kind: 'turns' | 'voices';
  /** What the payment was used for, where one is for several things. */
  about?: string;
  /** Refuses when it isn't paid for. */
  pay: (change: Change) => void;
}

const isFree = ({ settings, paymentId }: Asked) => paymentId === undefined && isTrialChat(settings);

/** A turn of a mode with a function of its own. */
export const turnOf = (asked: Asked, modePrice: number): Order => ({
  ...asked,
  kind: 'turns',
  pay(change) {
    const { uid, sessionId, paymentId } = asked;
    if (isFree(asked)) countTrialMessage(change, uid, sessionId);
    else redeemPayment(change, uid, paymentId, { kind: 'turn', price: modePrice + CHAT_MESSAGE_COST });
  },
});

const CHEAPEST_VOICE = Math.min(...Object.values(VOICE_ENGINE_COSTS));

/** One voice of a reply. */
export const voiceOf = (asked: Asked, text: string): Order => ({
  ...asked,
  kind: 'voices',
  about: text,
  pay(change) {
    const { uid, sessionId, paymentId } = asked;
    const use = { kind: 'voice', price: CHEAPEST_VOICE, times: MOST_REPLY_MESSAGES } as const;
    if (isFree(asked)) countTrialVoice(change, uid, sessionId);
    else redeemPayment(change, uid, paymentId, use);
  },
});

/**
 * The payment is used up in one change with the answer and with what `settle` does. Whoever asks again with the same
 * payment, such as an app whose user was signed out meanwhile, gets the same answer, and nothing happens twice.
 */
export async function answerPaidInAdvance<Answer extends object>(
  { server }: Pick<Call, 'server'>,
  { uid, paymentId, kind, about, pay }: Order,
  ask: () => Promise<Answer>,
  settle?: (change: Change, answer: Answer) => void,
): Promise<Answer> {
  const id = paymentId === undefined ? undefined : JSON.stringify([paymentId, about]);
  const known = (change: Change) =>
    id === undefined ? undefined : keptAnswers(change, uid, kind).find<Answer>(id);
  const earlier = await server.read((change) => {
    const answer = known(change);
    if (!answer) pay(change);
    return answer;
  });
  if (earlier) return earlier;
  const answer = await ask();
  return server.change((change) => {
    const meanwhile = known(change);
    if (meanwhile) return meanwhile;
    pay(change);
    settle?.(change, answer);
    if (id !== undefined) keptAnswers(change, uid, kind).add(id, answer);
    return answer;
  });
}

/** For an answer that has no price after all: what was paid for it comes back. */
export async function answerForNothing<Answer>(
  { server }: Pick<Call, 'server'>,
  { uid, paymentId, pay }: Order,
  answer: Answer,
): Promise<Answer> {
  if (paymentId === undefined) return answer;
  await server
    .change((change) => {
      pay(change);
      refund(change, uid, paymentId as string);
    })
    .catch((error) => {
      // It was never paid, or has come back already.
      if (!(error instanceof FunctionError)) throw error;
    });
  return answer;
}
