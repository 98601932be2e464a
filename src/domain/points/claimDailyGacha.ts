import { DAILY_GACHA_LIMIT } from '@/constants/economy';
import { REWARD_REASONS, type PointRewardContext } from '@/rules/points/rewards';
import type { AccountScope } from '@/services/account/accountScope';
import { incrementDailyUsage, loadDailyUsage } from '@/services/points/usageCounters';

import { getAddPointRewardUseCase } from './addPointReward';

const FEATURE = 'daily_gacha';

interface Draw {
  /** What it has won, with the login streak in it already. */
  baseAmount: number;
  /** A rewarded ad has opened it; the ads themselves are limited. */
  isByAd?: boolean;
}

export class ClaimDailyGachaUseCase {
  async checkStatus(): Promise<{ count: number; canClaim: boolean }> {
    const { count } = await loadDailyUsage(FEATURE);
    return { count, canClaim: count < DAILY_GACHA_LIMIT };
  }

  /** One of today's free draws counts even when the points can't be credited. */
  async execute(
    account: AccountScope,
    { baseAmount, isByAd = false }: Draw,
    context: PointRewardContext,
  ): Promise<void> {
    if (!isByAd) {
      if (!(await this.checkStatus()).canClaim) throw new Error('GACHA_LIMIT_REACHED');
      await incrementDailyUsage(FEATURE);
    }
    const reason = isByAd ? REWARD_REASONS.adGacha : REWARD_REASONS.dailyGacha;
    await getAddPointRewardUseCase().execute(account, { baseAmount, reason, applyStreak: false }, context);
  }
}

let claimGacha: ClaimDailyGachaUseCase | undefined;
export const getClaimDailyGachaUseCase = () => (claimGacha ??= new ClaimDailyGachaUseCase());
