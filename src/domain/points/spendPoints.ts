import type { Payment } from '@/rules/points/functions';
import { INSUFFICIENT_POINTS } from '@/rules/points/insufficientPoints';
import type { AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';

import { moveBalance } from './moveBalance';

export class SpendPointsUseCase {
  /** Whoever names the payment can take it back although the answer was lost. */
  execute(account: AccountScope, amount: number, paymentId?: string): Promise<Payment> {
    return moveBalance(account, {
      change: -amount,
      ask: () => getPointRepository().spendOnServer(amount, paymentId),
      check({ points, initialized }) {
        if (!initialized) throw new Error('error.points.notInitialized');
        if (points < amount) throw new Error(INSUFFICIENT_POINTS);
      },
    });
  }
}

let spendPoints: SpendPointsUseCase | undefined;
export const getSpendPointsUseCase = () => (spendPoints ??= new SpendPointsUseCase());
