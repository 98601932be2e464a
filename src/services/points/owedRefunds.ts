import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
import { createKeeper } from '@/services/shared/keeper';
import { logger } from '@/services/shared/logger';

/* Remembers on the device which payments are to be given back, until the back end has answered. */

/** Points that the app has paid for something. */
export interface PointPayment {
  paymentId: string;
  amount: number;
}

export interface OwedRefund extends PointPayment {
  /** Before this moment what was paid for may still come. */
  due: number;
  /** How far ahead that was, in milliseconds. */
  wait: number;
}

type Owner = Pick<AccountScope, 'userId'>;

const refunds = createKeeper<OwedRefund>(
  'owed-refund',
  (value) => isRecord(value) && typeof value.paymentId === 'string' && Number.isSafeInteger(value.amount),
);

export const readOwedRefunds = (owner: Owner): Promise<OwedRefund[]> => refunds.list(owner);

/** A clock that was set back meanwhile doesn't put it off. */
export function isDue({ due, wait }: OwedRefund): boolean {
  const left = due - Date.now();
  return !(left > 0 && left <= wait);
}

/** Never fails: on a full disk the refund is still tried now. */
export const noteOwedRefund = (owner: Owner, refund: OwedRefund): Promise<void> =>
  refunds
    .keep(owner, [refund.paymentId], refund)
    .catch((error) => logger.warn('REFUND_NOT_KEPT_ON_DEVICE', error));

export const forgetOwedRefund = (owner: Owner, paymentId: string): Promise<void> =>
  refunds
    .forget(owner, paymentId)
    // The back end gives nothing back twice.
    .catch((error) => logger.warn('REFUND_NOT_FORGOTTEN_ON_DEVICE', error));
