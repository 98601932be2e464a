import { CHAT_MESSAGE_COST, VOICE_ENGINE_COSTS } from '@/constants/economy';
import { MOST_REPLY_MESSAGES } from '@/rules/chat/functions';

import type { Change, Fields } from '../engine/types';
import { countTrialMessage, countTrialVoice, isTrialChat } from './freeMessages';
import { redeemPayment } from './points';

/*
 * For functions that the app pays for before it asks. `server.read(pay)` refuses early when that isn't so; `pay` then
 * belongs into the change that comes with the answer.
 */

interface Asked {
  uid: string;
  sessionId: string;
  /** Those of the chat's character. */
  settings: Fields | undefined;
  /** As the app has sent it. */
  paymentId: unknown;
}

const isFree = ({ settings, paymentId }: Asked) => paymentId === undefined && isTrialChat(settings);

/** Pays for a turn of a mode with a function of its own. */
export const payTurn = (asked: Asked, modePrice: number) => (change: Change) => {
  const { uid, sessionId, paymentId } = asked;
  if (isFree(asked)) countTrialMessage(change, uid, sessionId);
  else redeemPayment(change, uid, paymentId, { kind: 'turn', price: modePrice + CHAT_MESSAGE_COST });
};

const CHEAPEST_VOICE = Math.min(...Object.values(VOICE_ENGINE_COSTS));

/** Pays for one voice of a reply. */
export const payVoice = (asked: Asked) => (change: Change) => {
  const { uid, sessionId, paymentId } = asked;
  const use = { kind: 'voice', price: CHEAPEST_VOICE, times: MOST_REPLY_MESSAGES } as const;
  if (isFree(asked)) countTrialVoice(change, uid, sessionId);
  else redeemPayment(change, uid, paymentId, use);
};
