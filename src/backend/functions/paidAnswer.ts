import type { Change } from '../engine/types';
import { charge, REPLY_VOICE, requirePoints } from './points';
import { requireCaller, type Call } from './types';

interface Order {
  /** The app's own id of what it asks for, such as that of the message. */
  id: string;
  price: number;
  reason: string;
  /** For the voice that the app has made of the answer; a payment of its own, given back when there is none. */
  voicePrice?: number;
  /** What else happens with the payment, such as a free message that is used up. */
  settle?: (change: Change) => void;
}

interface KeptAnswer {
  id: string;
  text: string;
}

/** Nobody asks again for older ones. */
const KEPT = 10;

/**
 * For functions that only answer. The price is taken last, in one change with the answer, so that a failure or a closed
 * page costs nothing; whoever asks again with the same id gets the same answer and pays once.
 */
export async function answerPaid<Answer extends object>(
  call: Call,
  { id, price, reason, voicePrice = 0, settle }: Order,
  ask: () => Promise<Answer>,
): Promise<Answer & { newPoints: number; voicePaymentId?: string }> {
  const { uid } = requireCaller(call);
  const place = `users/${uid}/pointRecords/answers`;
  const kept = ({ documents }: Change) => (documents.get(place)?.answers ?? []) as KeptAnswer[];
  const known = (change: Change) => {
    const text = kept(change).find((answer) => answer.id === id)?.text;
    if (!text) requirePoints(change, uid, price + voicePrice);
    return text && JSON.parse(text);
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
    const answers = [...kept(change), { id, text: JSON.stringify(paid) }].slice(-KEPT);
    change.documents.set(place, { answers });
    return paid;
  });
}
