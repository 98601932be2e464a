import type { PointRewardSpec } from '@/rules/points/rewards';
import { applyStreakMultiplier, rollStreakMultiplier } from '@/rules/points/streakMultiplier';
import type { AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { logger } from '@/services/shared/logger';
import { store } from '@/state/store';

import { addStreakToReason } from './pointHistoryReason';
import { getAddPointsUseCase } from './addPoints';

/** Grants what the user has earned in the app, and notes it in their history. */
export class AddPointRewardUseCase {
  async execute(
    account: AccountScope,
    { baseAmount, reason, applyStreak }: PointRewardSpec,
  ): Promise<{ finalAmount: number }> {
    const multiplier = applyStreak ? rollStreakMultiplier(store.getState().auth.consecutiveLoginDays) : 1;
    const finalAmount = applyStreakMultiplier(baseAmount, multiplier);
    await getAddPointsUseCase().execute(account, { amount: finalAmount, reason });
    // The points are there. Nobody waits for the entry, which may hang with the connection.
    getPointRepository()
      .addPointHistoryEntry(account, finalAmount, addStreakToReason(reason, multiplier))
      .catch((error) => logger.warn('REWARD_NOT_IN_HISTORY', error));
    return { finalAmount };
  }
}

let addReward: AddPointRewardUseCase | undefined;
export const getAddPointRewardUseCase = () => (addReward ??= new AddPointRewardUseCase());
