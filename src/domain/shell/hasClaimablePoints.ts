import { getCurrentJstDateString } from '@/constants/japanTime';
import { getClaimDailyGachaUseCase, getClaimDailyLoginBonusUseCase } from '@/domain/points';
import { initNewCycle, isClaimableToday, reconcileCycleForClient } from '@/rules/points/dailyLoginBonus';
import { logger } from '@/services/shared/logger';

/** Whether a free draw or the login bonus of today is still to be had. */
export async function hasClaimablePoints(userId: string): Promise<boolean> {
  try {
    const [draws, cycle] = await Promise.all([
      getClaimDailyGachaUseCase().checkStatus(),
      getClaimDailyLoginBonusUseCase().getCycleState(userId),
    ]);
    const today = getCurrentJstDateString();
    const current = reconcileCycleForClient(cycle ?? initNewCycle(today), today);
    return draws.canClaim || isClaimableToday(current, today);
  } catch (error) {
    logger.error('CLAIMABLE_BADGE_READ_FAILED', error);
    return false;
  }
}
