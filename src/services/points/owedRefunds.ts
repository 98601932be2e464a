import { deviceStorage } from '@/platform/deviceStorage';
import { isRecord } from '@/rules/shared/values';
import type { AccountScope } from '@/services/account/accountScope';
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

const prefixOf = ({ userId }: Owner) => `kovani:owed-refund:v1:${encodeURIComponent(userId)}:`;

function readRefund(text: string | null): OwedRefund | null {
  try {
    const refund: unknown = JSON.parse(text!);
    const isWhole =
      isRecord(refund) && typeof refund.paymentId === 'string' && Number.isSafeInteger(refund.amount);
    if (!isWhole) return null;
    const { due, wait } = refund;
    return { ...(refund as unknown as PointPayment), due: Number(due) || 0, wait: Number(wait) || 0 };
  } catch {
    return null;
  }
}

export async function readOwedRefunds(owner: Owner): Promise<OwedRefund[]> {
  const names = (await deviceStorage.getAllKeys()).filter((name) => name.startsWith(prefixOf(owner)));
  const texts = await Promise.all(names.map((name) => deviceStorage.getItem(name)));
  return texts.flatMap((text) => readRefund(text) ?? []);
}

/** A clock that was set back meanwhile doesn't put it off. */
export function isDue({ due, wait }: OwedRefund): boolean {
  const left = due - Date.now();
  return left <= 0 || left > wait;
}

/** Never fails: on a full disk the refund is still tried now. */
export const noteOwedRefund = (owner: Owner, refund: OwedRefund): Promise<void> =>
  deviceStorage
    .setItem(prefixOf(owner) + refund.paymentId, JSON.stringify(refund))
    .catch((error) => logger.warn('REFUND_NOT_KEPT_ON_DEVICE', error));

export const forgetOwedRefund = (owner: Owner, paymentId: string): Promise<void> =>
  deviceStorage
    .removeItem(prefixOf(owner) + paymentId)
    // The back end gives nothing back twice.
    .catch((error) => logger.warn('REFUND_NOT_FORGOTTEN_ON_DEVICE', error));
