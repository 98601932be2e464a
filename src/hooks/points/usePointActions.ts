import { useState } from 'react';

import { REWARD_AMOUNT } from '@/constants/economy';
import { getClaimDailyLoginBonusUseCase } from '@/domain/points/claimDailyLoginBonus';
import { getClaimVipDailyBonusUseCase } from '@/domain/points/claimVipDailyBonus';
import { useAction } from '@/hooks/shared/useAction';
import { applyStreakMultiplier } from '@/rules/points/streakMultiplier';

import { useGacha } from './useGacha';
import { useRewardedAd } from './useRewardedAd';
import { useStreakSummary } from './useStreakSummary';
import { TODAYS_REWARDS, useTodaysRewards } from './useTodaysRewards';

const refresh = [TODAYS_REWARDS];

/** What the points screen offers today, and how to claim it. */
export function usePointActions() {
  const { data: rewards } = useTodaysRewards();
  const { min, max } = useStreakSummary().streakMultiplierRange;
  const { isAdLoaded, watchAd } = useRewardedAd();
  const gacha = useGacha(watchAd);
  const [isCelebrated, setCelebrated] = useState(false);

  const [showAd, isShowingAd] = useAction(watchAd, { refresh, failed: 'common.error.ad.showFailed' });
  const [claimVipBonus, isClaimingVipBonus] = useAction(
    (account) => getClaimVipDailyBonusUseCase().execute(account),
    {
      name: ['vip-bonus'],
      refresh,
      failed: 'points.alerts.vipBonusError',
      succeeded: ['points.alerts.vipBonusCompletionTitle', 'points.alerts.vipBonusCompletion'],
    },
  );
  const [claimLoginBonus, isClaimingLoginBonus] = useAction(
    (account) => getClaimDailyLoginBonusUseCase().execute(account),
    {
      name: ['login-bonus'],
      refresh,
      failed: 'points.dailyLoginBonus.error',
      succeeded: ['points.dailyLoginBonus.completionTitle', 'points.dailyLoginBonus.completion'],
      done: () => setCelebrated(true),
    },
  );

  return {
    rewards,
    gacha,
    ads: {
      canWatch: isAdLoaded && !!rewards?.ads,
      isShowing: isShowingAd,
      show: () => void showAd(),
      /** Within this the reward of each is drawn. */
      reward: {
        min: applyStreakMultiplier(REWARD_AMOUNT, min),
        max: applyStreakMultiplier(REWARD_AMOUNT, max),
      },
    },
    vipBonus: {
      // Nearly always it is; the back end knows for certain.
      canClaim: rewards?.hasVipBonus ?? true,
      isClaiming: isClaimingVipBonus,
      onClaim: () => void claimVipBonus(),
    },
    loginBonus: {
      canClaim: !!rewards?.hasLoginBonus,
      isClaiming: isClaimingLoginBonus,
      isCelebrated,
      onClaim: () => void claimLoginBonus(),
    },
  };
}
