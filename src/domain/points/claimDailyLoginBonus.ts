import type { DailyLoginBonusState } from '@/rules/points/dailyLoginBonus';
import {
  cacheLoginBonusState,
  getCachedLoginBonusState,
  readDailyLoginBonusState,
} from '@/services/points/dailyLoginBonusState';
import type { DailyLoginBonusClaim, PointRepository } from '@/services/points/pointRepository';

import { captureAccount, claimFor } from './accountClaim';

export class ClaimDailyLoginBonusUseCase {
  constructor(private readonly repository: PointRepository) {}

  /** The cycle as the back end has it, or as the device last knew it; undefined before the first claim. */
  async getCycleState(userId: string): Promise<DailyLoginBonusState | undefined> {
    if (!userId) return undefined;
    const isCurrent = captureAccount(userId);
    const state = await readDailyLoginBonusState(userId);
    if (!state || !isCurrent()) return getCachedLoginBonusState(userId);
    await cacheLoginBonusState(userId, state);
    return state;
  }

  /** The caller shows the new balance and the new cycle. */
  claim(userId: string): Promise<DailyLoginBonusClaim> {
    return claimFor(
      userId,
      async () => {
        const claim = await this.repository.claimDailyLoginBonus();
        if (claim.success !== true) throw new Error('DAILY_BONUS_CLAIM_FAILED');
        await cacheLoginBonusState(userId, claim.cycleState);
        return claim;
      },
      'DAILY_BONUS_OWNER_CHANGED',
    );
  }
}
