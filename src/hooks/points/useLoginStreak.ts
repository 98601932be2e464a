import { useEffect } from 'react';
import { AppState } from 'react-native';

import { getMsUntilNextJstMidnight } from '@/constants/japanTime';
import { getInitializeStreakUseCase } from '@/domain/points/loginStreak';
import { useAccount } from '@/hooks/account/useAccount';
import { subscribeAppState } from '@/services/shared/appState';
import { logger } from '@/services/shared/logger';

/** Counts the days of those who keep the app open: when they come back to it, and at midnight in Japan. */
export function useLoginStreak(): void {
  const account = useAccount();
  useEffect(() => {
    if (!account) return;
    let midnight: ReturnType<typeof setTimeout>;
    const count = () => getInitializeStreakUseCase().execute(account);
    const wait = () => {
      midnight = setTimeout(() => {
        wait();
        // Behind another app or tab nobody has come.
        if (AppState.currentState === 'active') {
          count().catch((error) => logger.warn('LOGIN_STREAK_NOT_COUNTED', error));
        }
      }, getMsUntilNextJstMidnight() + 250);
    };
    wait();
    const appState = subscribeAppState((state) => (state === 'active' ? count() : undefined));
    return () => {
      clearTimeout(midnight);
      appState.remove();
    };
  }, [account]);
}
