import {
  collection,
  doc,
  getFirestore,
  limit,
  orderBy,
  query,
  where,
  type Query,
} from '@/platform/firebase/firestore';
import type { GiftSendRequest } from '@/rules/gifts/functions';
import type { GiftCategory, GiftSendResult, GiftTransaction, GiftWrapper } from '@/rules/gifts/gift';
import { findUsageId, readUsageStatus, type GiftUsageLimitStatus } from '@/rules/gifts/usage';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { audited } from '@/services/api/audited';
import { logger } from '@/services/shared/logger';

const at = (operation: string) => audited(`services/gifts/giftService:${operation}`);
const inside = (name: string) => collection(getFirestore(), name);

/** Fails with the key of the text that tells what could not be read. */
async function read<T>(account: AccountScope, failure: string, work: () => Promise<T>): Promise<T> {
  return whileCurrent(account, () =>
    work().catch((error) => {
      logger.error(failure, error);
      throw new Error(failure);
    }),
  );
}

async function list<T>(operation: string, wanted: Query): Promise<T[]> {
  const { docs } = await at(operation).getDocs(wanted);
  return docs.map((found) => ({ ...found.data(), id: found.id }) as T);
}

export const getGiftCategories = (account: AccountScope): Promise<GiftCategory[]> =>
  read(account, 'common.error.gift.fetchCategories', () =>
    list('getGiftCategories', query(inside('giftCategories'), orderBy('sortOrder'))),
  );

/** All that can be given, by category. */
export const getAllGiftWrappers = (account: AccountScope): Promise<GiftWrapper[]> =>
  read(account, 'common.error.gift.fetchWrappers', () =>
    list(
      'getAllGiftWrappers',
      query(inside('giftWrappers'), where('isActive', '==', true), orderBy('categoryId'), orderBy('rarity')),
    ),
  );

/** Also one that can't be given any more. */
export const getGiftWrapper = (account: AccountScope, id: string): Promise<GiftWrapper | null> =>
  read(account, 'common.error.gift.fetchWrappers', async () => {
    const found = await at('getGiftWrapper').getDoc(doc(inside('giftWrappers'), id));
    const data = found.data();
    return data ? ({ ...data, id } as GiftWrapper) : null;
  });

/** Whether the user may give it once more, as far as the counters tell. The back end has the last word. */
export const checkGiftWrapperUsageLimit = (
  account: AccountScope,
  wrapperId: string,
): Promise<GiftUsageLimitStatus> =>
  read(account, 'common.error.gift.checkLimit', async () => {
    const wrapper = await getGiftWrapper(account, wrapperId);
    const now = Date.now();
    const id = wrapper && findUsageId(wrapper, now);
    const counter = id && doc(getFirestore(), 'users', account.userId, 'giftUsageTracker', id);
    const usage = counter ? await at('checkGiftWrapperUsageLimit').getDoc(counter) : null;
    return readUsageStatus(wrapper?.usageLimit, usage?.data(), now);
  });

/** A gift whose answer was lost; null when the back end has never got it. */
export async function findSentGift(account: AccountScope, requestId: string): Promise<GiftSendResult | null> {
  const own = where('senderId', '==', account.userId);
  const wanted = query(inside('giftTransactions'), own, where('requestId', '==', requestId), limit(1));
  const [sent] = await whileCurrent(account, () => list<GiftTransaction>('findSentGift', wanted));
  if (!sent) return null;
  const { id, intimacyBonus, wrapperId } = sent;
  return { transactionId: id, intimacyBonus, wrapperId };
}

/** Asked again with the same request id, it is the same gift, paid once. */
export const sendGift = (account: AccountScope, request: GiftSendRequest): Promise<GiftSendResult> =>
  callFunction(account, 'onCallGiftSendPoint', request);
