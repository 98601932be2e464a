import { getMsUntilNextJstMidnight } from '@/constants/japanTime';
import { readTodaysRewards } from '@/domain/points/todaysRewards';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';

/** Whoever claims something has it read again. */
export const TODAYS_REWARDS = ['todaysRewards'];

/** What can be claimed today. It is read again when the app comes back, and when a new day has begun in Japan. */
export const useTodaysRewards = (enabled = true) =>
  useAccountQuery(TODAYS_REWARDS, readTodaysRewards, {
    enabled,
    staleTime: 0,
    refetchInterval: () => getMsUntilNextJstMidnight() + 250,
  });
