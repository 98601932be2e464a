import type { VipDailyBonus } from '@/rules/points/functions';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { incrementDailyUsage, loadDailyUsage } from '@/services/points/usageCounters';
import { logger } from '@/services/shared/logger';

const FEATURE = 'vip_daily_bonus';

/** The back end grants the bonus once a day; the device remembers it for the button. */
export class ClaimVipDailyBonusUseCase {
  async checkStatus(): Promise<{ claimed: boolean }> {
    return { claimed: (await loadDailyUsage(FEATURE)).count > 0 };
  }

  /** The caller shows the new balance. */
  async execute(account: AccountScope): Promise<VipDailyBonus> {
    const bonus = await whileCurrent(account, () => getPointRepository().claimVipDailyBonus());
    await incrementDailyUsage(FEATURE).catch((error) => logger.warn('VIP_BONUS_NOT_REMEMBERED', error));
    return bonus;
  }
}

let claimVipBonus: ClaimVipDailyBonusUseCase | undefined;
export const getClaimVipDailyBonusUseCase = () => (claimVipBonus ??= new ClaimVipDailyBonusUseCase());
