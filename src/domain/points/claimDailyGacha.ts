import { DAILY_GACHA_LIMIT } from '@/constants/economy';
import { REWARD_REASONS, type PointRewardContext } from '@/rules/points/rewards';
import { incrementDailyUsage, loadDailyUsage } from '@/services/points/usageCounters';

const FEATURE = 'daily_gacha';

/** Credits what a draw has won. The amount has the login streak in it already. */
export class ClaimDailyGachaUseCase {
  async checkStatus(): Promise<{ count: number; canClaim: boolean }> {
    const { count } = await loadDailyUsage(FEATURE);
    return { count, canClaim: count < DAILY_GACHA_LIMIT };
  }

  /** One of today's free draws, which counts even when the points can't be credited. */
  async claim(context: PointRewardContext, baseAmount: number): Promise<{ count: number }> {
    if (!(await this.checkStatus()).canClaim) throw new Error('GACHA_LIMIT_REACHED');
    const { count } = await incrementDailyUsage(FEATURE);
    await context.addReward({ baseAmount, reason: REWARD_REASONS.dailyGacha, applyStreak: false });
    return { count };
  }

  /** A draw that a rewarded ad has opened; the ads themselves are limited. */
  async claimAdReward(context: PointRewardContext, baseAmount: number): Promise<void> {
    await context.addReward({ baseAmount, reason: REWARD_REASONS.adGacha, applyStreak: false });
  }
}
