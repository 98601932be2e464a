import type { HistoryReason } from '@/rules/points/rewards';

import type { Change } from '../engine/types';
import { keptAnswers } from './keptAnswers';
import { charge, REPLY_VOICE, requirePoints } from './points';
import { requireCaller, type Call } from './types';

interface Order {
  /** The app's own id of what it asks for, such as that of the message. */
  id: string;
  price: number;
  reason: HistoryReason;
  /** Beside which others the answer is kept: the newest ones are. */
  kept?: 'answers' | 'profiles';
  /** For the voice that the app has made of the answer; a payment of its own, given back when there is none. */
  voicePrice?: number;
  /** What else happens with the payment, such as a free message that is used up. */
  settle?: (change: Change) => void;
}

type Paid<Answer> = Answer & { newPoints: number; voicePaymentId?: string };

/**
 * For functions that only answer. The price is taken last, in one change with the answer, so that a failure or a closed
 * page costs nothing; whoever asks again with the same id gets the same answer and pays once.
 */
export async function answerPaid<Answer extends object>(
  call: Call,
  { id, price, reason, kept = 'answers', voicePrice = 0, settle }: Order,
  ask: () => Promise<Answer>,
): Promise<Paid<Answer>> {
  const { uid } = requireCaller(call);
  const known = (change: Change) => {
    const answer = keptAnswers(change, uid, kept).find<Paid<Answer>>(id);
    if (!answer) requirePoints(change, uid, price + voicePrice);
    return answer;
  };
  const earlier = await call.server.read(known);
  if (earlier) return earlier;
  const answer = await ask();
  return call.server.change((change) => {
    const meanwhile = known(change);
    if (meanwhile) return meanwhile;
    settle?.(change);
    const { paymentId } = charge(change, uid, voicePrice, REPLY_VOICE);
    const { newPoints } = charge(change, uid, price, reason);
    const paid = { ...answer, ...(paymentId && { voicePaymentId: paymentId }), newPoints };
    keptAnswers(change, uid, kept).add(id, paid);
    return paid;
  });
}
