import type { NewBalance } from '@/rules/points/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

import { moveBalance } from './moveBalance';

/** The back end grants only what the reason allows. */
export class AddPointsUseCase {
  execute(
    account: AccountScope,
    { amount, reason, paymentId }: { amount: number; reason: string; paymentId?: string },
  ): Promise<NewBalance> {
    return moveBalance(account, {
      change: amount,
      ask: () =>
        callFunction(account, 'onCallAddPoints', { amount, reason, ...(paymentId && { paymentId }) }),
    });
  }
}

let addPoints: AddPointsUseCase | undefined;
export const getAddPointsUseCase = () => (addPoints ??= new AddPointsUseCase());
