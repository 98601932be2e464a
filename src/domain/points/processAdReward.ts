import type { PointRewardContext } from '@/rules/points/rewards';
import { incrementWeeklyUsage, loadWeeklyUsage } from '@/services/points/usageCounters';

/** Counts rewarded ads by the week and credits what they earn. */
export class ProcessAdRewardUseCase {
  async loadAdViewCount(feature: string): Promise<number> {
    return (await loadWeeklyUsage(feature)).count;
  }

  async recordAdView(feature: string): Promise<number> {
    return (await incrementWeeklyUsage(feature)).count;
  }

  rewardPoints(
    context: PointRewardContext,
    baseAmount: number,
    reason: string,
  ): Promise<{ finalAmount: number }> {
    return context.addReward({ baseAmount, reason, applyStreak: false });
  }
}
