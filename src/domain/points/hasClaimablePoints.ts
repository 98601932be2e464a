import { getCurrentJstDateString } from '@/constants/japanTime';
import { initNewCycle, isClaimableToday, reconcileCycleForClient } from '@/rules/points/dailyLoginBonus';
import type { AccountScope } from '@/services/account/accountScope';
import { getLoginBonusCycle } from '@/services/points/dailyLoginBonusState';
import { logger } from '@/services/shared/logger';

import { getClaimDailyGachaUseCase } from './claimDailyGacha';

/** Whether a free draw or the login bonus of today is still to be had. */
export async function hasClaimablePoints(account: AccountScope): Promise<boolean> {
  try {
    const [draws, cycle] = await Promise.all([
      getClaimDailyGachaUseCase().checkStatus(),
      getLoginBonusCycle(account),
    ]);
    const today = getCurrentJstDateString();
    const current = reconcileCycleForClient(cycle ?? initNewCycle(today), today);
    return draws.canClaim || isClaimableToday(current, today);
  } catch (error) {
    logger.error('CLAIMABLE_BADGE_READ_FAILED', error);
    return false;
  }
}
