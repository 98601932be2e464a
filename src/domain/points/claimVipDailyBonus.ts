import type { PointRepository, VipDailyBonus } from '@/services/points/pointRepository';
import { incrementDailyUsage, loadDailyUsage } from '@/services/points/usageCounters';
import { logger } from '@/services/shared/logger';

import { claimFor, currentUserId } from './accountClaim';

const FEATURE = 'vip_daily_bonus';

/** The back end grants the bonus once a day; the device remembers it for the button. */
export class ClaimVipDailyBonusUseCase {
  constructor(private readonly repository: PointRepository) {}

  async checkStatus(): Promise<{ claimed: boolean }> {
    return { claimed: (await loadDailyUsage(FEATURE)).count > 0 };
  }

  /** The caller shows the new balance. */
  async claim(): Promise<VipDailyBonus> {
    const bonus = await claimFor(currentUserId(), () => this.repository.claimVipDailyBonus());
    await incrementDailyUsage(FEATURE).catch((error) => logger.warn('VIP_BONUS_NOT_REMEMBERED', error));
    return bonus;
  }
}
