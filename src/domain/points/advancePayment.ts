import { randomId } from '@/platform/randomId';
import { isInsufficientPoints, NOT_PAID } from '@/rules/points/insufficientPoints';
import { REWARD_REASONS } from '@/rules/points/rewards';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { ApiError } from '@/services/api';
import {
  forgetOwedRefund,
  isDue,
  noteOwedRefund,
  readOwedRefunds,
  type PointPayment,
} from '@/services/points/owedRefunds';
import { logger } from '@/services/shared/logger';

import { getAddPointsUseCase } from './addPoints';
import { getSpendPointsUseCase } from './spendPoints';

/* What is paid for before it is there, and given back when it never comes. */

export interface AdvancePayment {
  /** By it the back end finds the payment, when it is asked for what was paid. */
  id: string;
  /** What was paid for has come. */
  settle: () => Promise<void>;
  /** Never fails: what can't be given back now is tried again until the back end has answered. */
  giveBack: () => Promise<void>;
}

const RETRY_DELAY = 60_000;
const retries = new WeakMap<AccountScope, ReturnType<typeof setTimeout>>();

/** The back end has said no, and would say it again. */
const isRefused = (error: unknown) =>
  error instanceof ApiError && /failed-precondition|invalid-argument/.test(String(error.status));

/** Whether the back end has answered. It gives each payment back once. */
async function refund(account: AccountScope, { paymentId, amount }: PointPayment): Promise<boolean> {
  try {
    await getAddPointsUseCase().execute(account, { amount, reason: REWARD_REASONS.refund, paymentId });
  } catch (error) {
    if (!isOwnerChanged(error)) logger.warn('PAYMENT_NOT_REFUNDED', error);
    if (!isRefused(error)) return false;
  }
  await forgetOwedRefund(account, paymentId);
  return true;
}

function refundLater(account: AccountScope): void {
  clearTimeout(retries.get(account));
  const again = () => {
    if (account.isCurrent()) refundOwed(account).catch((error) => logger.warn('REFUNDS_NOT_READ', error));
  };
  if (account.isCurrent()) retries.set(account, setTimeout(again, RETRY_DELAY));
}

/** Gives back what is still owed, also from the last run of the app. */
export async function refundOwed(account: AccountScope): Promise<void> {
  const isSettled = await Promise.all(
    (await readOwedRefunds(account)).map(async (owed) => isDue(owed) && (await refund(account, owed))),
  );
  if (isSettled.includes(false)) refundLater(account);
}

async function giveBack(account: AccountScope, payment: PointPayment): Promise<void> {
  await noteOwedRefund(account, { ...payment, due: 0, wait: 0 });
  if (!(await refund(account, payment))) refundLater(account);
}

/**
 * Watches over a payment until what it is for has come. When the app closes before, it is given back after `limit`
 * milliseconds.
 */
export async function holdPayment(
  account: AccountScope,
  payment: PointPayment,
  limit: number,
): Promise<AdvancePayment> {
  await noteOwedRefund(account, { ...payment, due: Date.now() + limit, wait: limit });
  return {
    id: payment.paymentId,
    settle: () => forgetOwedRefund(account, payment.paymentId),
    giveBack: () => giveBack(account, payment),
  };
}

/** Throws when the balance doesn't cover it. The payment is named here, so that it isn't lost with its answer. */
export async function payInAdvance(
  account: AccountScope,
  amount: number,
  limit: number,
): Promise<AdvancePayment> {
  const paymentId = randomId();
  const payment = await holdPayment(account, { paymentId, amount }, limit);
  try {
    await getSpendPointsUseCase().execute(account, amount, paymentId);
  } catch (error) {
    if (isInsufficientPoints(error)) await payment.settle();
    else await payment.giveBack();
    throw error;
  }
  return payment;
}

interface Price {
  price: number;
  /** How long the work may take, in milliseconds. When the app closes meanwhile, the price is given back after that. */
  limit: number;
  /** The payment of an earlier try, which may have been answered. A new one is made only if that was given back. */
  earlier?: string;
}

/**
 * Does what is paid for in advance, and gives the price back when it fails. Whoever keeps the payment's id can ask for
 * the answer once more: when the account changes meanwhile the payment stays, as the answer may be there all the same.
 */
export async function withPayment<T>(
  account: AccountScope,
  { price, limit, earlier }: Price,
  work: (paymentId: string) => Promise<T>,
): Promise<T> {
  if (earlier) {
    try {
      const result = await work(earlier);
      await forgetOwedRefund(account, earlier);
      return result;
    } catch (error) {
      if (!(error instanceof Error) || error.message !== NOT_PAID) throw error;
    }
  }
  const payment = await payInAdvance(account, price, limit);
  let result: T;
  try {
    result = await work(payment.id);
  } catch (error) {
    if (account.isCurrent()) await payment.giveBack();
    throw error;
  }
  await payment.settle();
  return result;
}
