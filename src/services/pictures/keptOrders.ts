import { listWork } from '@/platform/sharedWork';
import type { PictureOrder } from '@/rules/pictures/avatarWish';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { readOwedRefunds } from '@/services/points/owedRefunds';
import { createKeeper } from '@/services/shared/keeper';
import { logger } from '@/services/shared/logger';

/* Keeps on the device what a picture was ordered with until it is there, for when the app closes meanwhile. */

export interface KeptOrder {
  /** Whose picture it is. */
  name: string;
  paymentId: string;
  order: PictureOrder;
}

type Owner = Pick<AccountScope, 'userId'>;

const orders = createKeeper<KeptOrder>(
  'picture',
  (value) => isRecord(value) && typeof value.paymentId === 'string' && isRecord(value.order),
);

const noteFailure = (error: unknown) => logger.warn('PICTURE_ORDER_NOT_KEPT_ON_DEVICE', error);

/** Never fails: on a full disk the picture is made all the same. */
export const keepOrder = (owner: Owner, order: KeptOrder): Promise<void> =>
  orders.keep(owner, [order.paymentId], order).catch(noteFailure);

export const forgetOrder = (owner: Owner, paymentId: string): Promise<void> =>
  orders.forget(owner, paymentId).catch(noteFailure);

/** Names the work on it to the other tabs. */
export const workOn = (paymentId: string) => `picture:${paymentId}`;

/** What an earlier run of the app has paid for and nobody works on any more. */
export async function findLeftOrder(owner: Owner, name: string): Promise<KeptOrder | undefined> {
  const kept = (await orders.list(owner)).filter((one) => one.name === name);
  if (!kept.length) return undefined;
  const [owed, underWay] = await Promise.all([readOwedRefunds(owner), listWork()]);
  return kept.find(
    ({ paymentId }) =>
      owed.some((payment) => payment.paymentId === paymentId) && !underWay.has(workOn(paymentId)),
  );
}
