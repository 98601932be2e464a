import { DAILY_GACHA_LIMIT, getMaxWeeklyAdViews } from '@/constants/economy';
import { calculateGachaReward, type GachaResult } from '@/rules/points/gacha';
import { REWARD_REASONS } from '@/rules/points/rewards';
import type { AccountScope } from '@/services/account/accountScope';
import { posthog } from '@/platform/productAnalytics';
import {
  endDailyUsage,
  endWeeklyUsage,
  incrementDailyUsage,
  loadDailyUsage,
} from '@/services/points/usageCounters';

import { getAddPointRewardUseCase } from './addPointReward';
import { counted } from './todaysRewards';
import { claimLimited } from './usedUp';

interface Draw {
  streakMultiplier: number;
  /** A rewarded ad has opened it; the ads themselves are limited. */
  isByAd?: boolean;
}

/** Draws and grants in one go: what is shown as won is the user's already, and no reload draws it anew. */
export class ClaimDailyGachaUseCase {
  async execute(account: AccountScope, { streakMultiplier, isByAd = false }: Draw): Promise<GachaResult> {
    const drawn = calculateGachaReward(streakMultiplier);
    const grant = (reason: string) =>
      getAddPointRewardUseCase().execute(account, { baseAmount: drawn.points, reason, applyStreak: false });

    if (isByAd) {
      await claimLimited(
        () => grant(REWARD_REASONS.adGacha),
        () => endWeeklyUsage(counted(account, 'ads'), getMaxWeeklyAdViews()),
        'points.alerts.adViewLimitReached',
      );
      return drawn;
    }
    if ((await loadDailyUsage(counted(account, 'draws'))).count >= DAILY_GACHA_LIMIT) {
      throw new Error('points.history.gacha.freeSpinsFinished');
    }
    await claimLimited(
      () => grant(REWARD_REASONS.dailyGacha),
      () => endDailyUsage(counted(account, 'draws'), DAILY_GACHA_LIMIT),
      'points.history.gacha.freeSpinsFinished',
    );
    const { count } = await incrementDailyUsage(counted(account, 'draws'));
    void posthog.capture('daily_gacha_claimed', {
      points_awarded: drawn.points,
      claim_count: count,
      gacha_type: drawn.type,
    });
    return drawn;
  }
}

let claimGacha: ClaimDailyGachaUseCase | undefined;
export const getClaimDailyGachaUseCase = () => (claimGacha ??= new ClaimDailyGachaUseCase());
