import type { NewBalance } from '@/rules/points/functions';
import { REWARD_REASONS } from '@/rules/points/rewards';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

import { moveBalance } from './moveBalance';

/**
 * The back end grants only what the reason allows. What it gives back is shown at once; a reward isn't before it is
 * granted, as what offers it goes when there are enough points.
 */
export class AddPointsUseCase {
  execute(
    account: AccountScope,
    { amount, reason, paymentId }: { amount: number; reason: string; paymentId?: string },
  ): Promise<NewBalance> {
    return moveBalance(account, {
      change: reason === REWARD_REASONS.refund ? amount : 0,
      ask: () =>
        callFunction(account, 'onCallAddPoints', { amount, reason, ...(paymentId && { paymentId }) }),
    });
  }
}

let addPoints: AddPointsUseCase | undefined;
export const getAddPointsUseCase = () => (addPoints ??= new AddPointsUseCase());
