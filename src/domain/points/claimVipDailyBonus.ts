import type { VipDailyBonus } from '@/rules/points/functions';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';
import { endDailyUsage } from '@/services/points/usageCounters';

import { counted } from './todaysRewards';
import { claimLimited } from './usedUp';

/** The back end grants the bonus once a day; the device remembers it for the button. */
export class ClaimVipDailyBonusUseCase {
  async execute(account: AccountScope): Promise<VipDailyBonus> {
    const remember = () => endDailyUsage(counted(account, 'vipBonus'), 1);
    const bonus = await claimLimited(
      () => callFunction(account, 'onCallClaimVipDailyBonus'),
      remember,
      'points.alerts.vipBonusAlreadyClaimed',
    );
    await remember();
    return bonus;
  }
}

let claimVipBonus: ClaimVipDailyBonusUseCase | undefined;
export const getClaimVipDailyBonusUseCase = () => (claimVipBonus ??= new ClaimVipDailyBonusUseCase());
