import { getGiftAxisTarget } from '@/constants/intimacyAxes';
import { randomId } from '@/platform/randomId';
import { GIFT_REFUSALS, type GiftFunctions } from '@/rules/gifts/functions';
import type { GiftSendResult, GiftWrapper } from '@/rules/gifts/gift';
import { calculateGiftPreview } from '@/rules/gifts/preview';
import { isGiftAvailable } from '@/rules/gifts/seasons';
import { dailyUsageId, findUsageId, permanentUsageId, readUsageStatus } from '@/rules/gifts/usage';
import { applyInteraction } from '@/rules/relationship/gains';
import { readRelationship } from '@/rules/relationship/relationshipRecord';
import { isDatabaseKey } from '@/rules/shared/databaseValues';

import { breaksRuleInTalk } from '../access/ageRule';
import type { Change } from '../engine/types';
import { forwardTime } from './clock';
import { oweGiftReply } from './freeMessages';
import { countUse } from './homeUsage';
import { changeBalance, charge } from './points';
import { FunctionError, requireCaller, type FunctionArea } from './types';

const LONGEST_MESSAGE = 500;

/** The app knows the reason by the code in the details. */
const refuse = (status: 'failed-precondition' | 'invalid-argument' | 'not-found', code: string = status) =>
  new FunctionError(status, 'GIFT_REFUSED', { code });

function readId(value: unknown): string {
  if (isDatabaseKey(value) && value.length <= 200) return value;
  throw refuse('invalid-argument');
}

function readWrapper({ documents }: Change, id: string): GiftWrapper | undefined {
  const stored = documents.get(`giftWrappers/${id}`);
  return stored && ({ ...stored, id } as unknown as GiftWrapper);
}

/** The last gift that this character got from the user. */
export function findLastGift(change: Change, senderId: string, receiverId: string): GiftWrapper | undefined {
  const given = change.documents.list('giftTransactions', { senderId, receiverId });
  const last = given.map(({ data }) => data).sort((a, b) => Number(b.timestamp) - Number(a.timestamp))[0];
  return last && readWrapper(change, String(last.wrapperId));
}

export const gifts: FunctionArea<GiftFunctions> = {
  callable: {
    /** Payment, bond and limits are one step: a gift that is refused leaves everything as it was. */
    onCallGiftSendPoint(data, call) {
      const { uid } = requireCaller(call);
      const [wrapperId, receiverId] = [readId(data.wrapperId), readId(data.characterId)];
      const requestId = data.requestId === undefined ? randomId() : readId(data.requestId);
      const { message } = data;
      const isMessage = typeof message === 'string' && message.length <= LONGEST_MESSAGE;
      if (message !== undefined && !isMessage) throw refuse('invalid-argument');

      return call.server.change((change): GiftSendResult => {
        const { documents } = change;
        const transactionId = `${uid}_${requestId}`;
        const place = `giftTransactions/${transactionId}`;
        const earlier = documents.get(place);
        if (earlier) {
          return {
            transactionId,
            intimacyBonus: Number(earlier.intimacyBonus),
            wrapperId: String(earlier.wrapperId),
          };
        }

        const wrapper = readWrapper(change, wrapperId);
        if (!wrapper?.isActive) throw refuse('not-found');
        const { fixedPoints, seasonalAvailability, usageLimit } = wrapper;
        if (isMessage && breaksRuleInTalk(documents, uid, message)) {
          throw refuse('invalid-argument');
        }
        if (changeBalance(change, uid, 0) < fixedPoints) throw refuse('failed-precondition');
        const now = call.server.now();
        if (!isGiftAvailable(seasonalAvailability, now)) {
          throw refuse('failed-precondition', GIFT_REFUSALS.outOfSeason);
        }
        const day = forwardTime(change, uid, now);
        const usageAt = (id: string) => `users/${uid}/giftUsageTracker/${id}`;
        const limited = findUsageId(wrapper, day);
        if (limited && !readUsageStatus(usageLimit, documents.get(usageAt(limited)), day).canUse) {
          throw refuse('failed-precondition', GIFT_REFUSALS.usedUp);
        }

        charge(change, uid, fixedPoints, 'gift');
        for (const id of [dailyUsageId(wrapperId, day), permanentUsageId(wrapperId)]) {
          const count = Number(documents.get(usageAt(id))?.count ?? 0) + 1;
          documents.set(usageAt(id), { count, lastUsed: day });
        }
        const intimacyBonus = calculateGiftPreview(wrapper, receiverId, now).estimatedIntimacyBonus;
        const bond = `users/${uid}/relationships/${receiverId}`;
        const details = { intimacyBonus, axisTarget: getGiftAxisTarget(wrapper) };
        documents.merge(bond, {
          ...applyInteraction(readRelationship(documents.get(bond)), 'gift', details, now),
        });
        documents.set(place, {
          senderId: uid,
          receiverId,
          wrapperId,
          requestId,
          fixedPoints,
          intimacyBonus,
          status: 'completed',
          timestamp: now,
          ...(isMessage && { message }),
        });
        oweGiftReply(change, uid, receiverId);
        countUse(change, uid, receiverId, 'gifts', now);
        return { transactionId, intimacyBonus, wrapperId };
      });
    },
  },
};
