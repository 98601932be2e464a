import type { DailyLoginBonusClaim } from '@/rules/points/functions';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { cacheLoginBonusState } from '@/services/points/dailyLoginBonusState';
import { getPointRepository } from '@/services/points/pointRepository';

export class ClaimDailyLoginBonusUseCase {
  /** The caller shows the new balance and the new cycle. */
  execute(account: AccountScope): Promise<DailyLoginBonusClaim> {
    return whileCurrent(account, async () => {
      const claim = await getPointRepository().claimDailyLoginBonus();
      if (claim.success !== true) throw new Error('DAILY_BONUS_CLAIM_FAILED');
      await cacheLoginBonusState(account, claim.cycleState);
      return claim;
    });
  }
}

let claimBonus: ClaimDailyLoginBonusUseCase | undefined;
export const getClaimDailyLoginBonusUseCase = () => (claimBonus ??= new ClaimDailyLoginBonusUseCase());
