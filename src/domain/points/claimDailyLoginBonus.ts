import type { DailyLoginBonusClaim } from '@/rules/points/functions';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { cacheLoginBonusState } from '@/services/points/dailyLoginBonusState';
import { endDailyUsage } from '@/services/points/usageCounters';

import { counted } from './todaysRewards';
import { claimLimited } from './usedUp';

export class ClaimDailyLoginBonusUseCase {
  execute(account: AccountScope): Promise<DailyLoginBonusClaim> {
    return whileCurrent(account, async () => {
      const claim = await claimLimited(
        () => callFunction(account, 'onCallClaimDailyLoginBonus'),
        () => endDailyUsage(counted(account, 'refusedLoginBonus'), 1),
        'points.dailyLoginBonus.alreadyClaimed',
      );
      if (claim.success !== true) throw new Error('DAILY_BONUS_CLAIM_FAILED');
      await cacheLoginBonusState(account, claim.cycleState);
      return claim;
    });
  }
}

let claimBonus: ClaimDailyLoginBonusUseCase | undefined;
export const getClaimDailyLoginBonusUseCase = () => (claimBonus ??= new ClaimDailyLoginBonusUseCase());
