import { useMemo } from 'react';

import { calculateStreakMultiplier, getNeighborTierRange } from '@/rules/points/streakMultiplier';
import { useAppSelector } from '@/state/store';

/** The login streak, and what it does to rewards. */
export function useStreakSummary() {
  const days = useAppSelector((state) => state.auth.consecutiveLoginDays);
  return useMemo(
    () => ({
      maxStreakDays: days,
      /** Of draws and login bonuses. */
      streakMultiplier: calculateStreakMultiplier(days),
      /** Within which that of each ad is drawn. */
      streakMultiplierRange: getNeighborTierRange(days),
    }),
    [days],
  );
}
