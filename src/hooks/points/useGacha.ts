import { useState } from 'react';

import { getClaimDailyGachaUseCase } from '@/domain/points/claimDailyGacha';
import { useAction } from '@/hooks/shared/useAction';
import type { GachaResult } from '@/rules/points/gacha';
import type { AccountScope } from '@/services/account/accountScope';
import { useAppSelector } from '@/state/store';

import { useStreakSummary } from './useStreakSummary';
import { TODAYS_REWARDS } from './useTodaysRewards';

interface Opening {
  isOpen: boolean;
  /** Granted already; the wheel only turns to it. */
  result?: GachaResult;
  hasLanded?: boolean;
}

/** One opening of the daily gacha. What the wheel is still turning to isn't in the balance that it gives. */
export function useGacha(watchAd: (account: AccountScope) => Promise<boolean>) {
  const points = useAppSelector((state) => state.points.points);
  const { streakMultiplier } = useStreakSummary();
  const [{ isOpen, result, hasLanded = false }, setOpening] = useState<Opening>({ isOpen: false });
  const [balanceBefore, setBalanceBefore] = useState(points);

  const [draw, isDrawing] = useAction(
    async (account, isByAd: boolean) => {
      if (isByAd && !(await watchAd(account))) return undefined;
      return getClaimDailyGachaUseCase().execute(account, { streakMultiplier, isByAd });
    },
    {
      refresh: [TODAYS_REWARDS],
      failed: 'points.history.gacha.errorMessage',
      // Who has closed it meanwhile sees the points in the balance.
      done: (drawn) => drawn && setOpening((last) => (last.isOpen ? { isOpen: true, result: drawn } : last)),
    },
  );
  const isTurning = isOpen && !!result && !hasLanded;

  return {
    isOpen,
    result,
    hasLanded,
    isDrawing,
    balance: isOpen && (isDrawing || isTurning) ? balanceBefore : points,
    spin(isByAd: boolean) {
      if (isDrawing || isTurning) return;
      setBalanceBefore(points);
      void draw(isByAd);
    },
    land: () => setOpening((last) => ({ ...last, hasLanded: true })),
    /** Also back to its beginning. */
    open: () => setOpening({ isOpen: true }),
    close: () => setOpening({ isOpen: false }),
  };
}

export type Gacha = ReturnType<typeof useGacha>;
