import { getMaxWeeklyAdViews, REWARD_AMOUNT } from '@/constants/economy';
import { posthog } from '@/platform/productAnalytics';
import { REWARD_REASONS } from '@/rules/points/rewards';
import { applyStreakMultiplier, rollStreakMultiplier } from '@/rules/points/streakMultiplier';
import type { AccountScope } from '@/services/account/accountScope';
import { endWeeklyUsage, incrementWeeklyUsage } from '@/services/points/usageCounters';

import { getAddPointRewardUseCase } from './addPointReward';
import { counted } from './todaysRewards';
import { claimLimited } from './usedUp';

/** Credits an ad that was seen to its reward. It counts for the week, whatever comes of it. */
export class ProcessAdRewardUseCase {
  async execute(account: AccountScope, streakDays: number): Promise<{ amount: number }> {
    await incrementWeeklyUsage(counted(account, 'ads'));
    const amount = applyStreakMultiplier(REWARD_AMOUNT, rollStreakMultiplier(streakDays));
    await claimLimited(
      () =>
        getAddPointRewardUseCase().execute(account, {
          baseAmount: amount,
          reason: REWARD_REASONS.ad,
          applyStreak: false,
        }),
      () => endWeeklyUsage(counted(account, 'ads'), getMaxWeeklyAdViews()),
      'points.alerts.adViewLimitReached',
    );
    void posthog.capture('rewarded_ad_watched', { points_awarded: amount });
    return { amount };
  }
}

let processAdReward: ProcessAdRewardUseCase | undefined;
export const getProcessAdRewardUseCase = () => (processAdReward ??= new ProcessAdRewardUseCase());
