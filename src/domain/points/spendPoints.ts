import type { Payment } from '@/rules/points/functions';
import { InsufficientPoints } from '@/rules/points/insufficientPoints';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

import { moveBalance } from './moveBalance';

export class SpendPointsUseCase {
  /** Whoever names the payment can take it back although the answer was lost. */
  execute(account: AccountScope, amount: number, paymentId?: string): Promise<Payment> {
    return moveBalance(account, {
      change: -amount,
      ask: () => callFunction(account, 'onCallSpendPoints', { amount, ...(paymentId && { paymentId }) }),
      check({ points, initialized }) {
        if (!initialized) throw new Error('error.points.notInitialized');
        if (points < amount) throw new InsufficientPoints(amount);
      },
    });
  }
}

let spendPoints: SpendPointsUseCase | undefined;
export const getSpendPointsUseCase = () => (spendPoints ??= new SpendPointsUseCase());
