import { useEffect, useRef } from 'react';

import { getTrackUninstallRiskUseCase } from '@/domain/analytics/trackUninstallRisk';
import { getInitializeAccountSessionUseCase } from '@/domain/shell/initializeAccountSession';
import { useAccount } from '@/hooks/account/useAccount';
import { useSignInBonusRecovery } from '@/hooks/account/useSignInBonusRecovery';
import { useLoginStreak } from '@/hooks/points/useLoginStreak';
import { useAdsActivation } from '@/hooks/points/useRewardedAd';
import { useSafeFilterInitialization } from '@/hooks/safety/useSafeFilterInitialization';
import type { AccountScope } from '@/services/account/accountScope';
import { subscribeAppState } from '@/services/shared/appState';

import { useForegroundRefresh } from './useForegroundRefresh';
import { useNotificationNavigation } from './useNotificationNavigation';

/** What goes on while the app is open, whichever screen is shown. It needs an account and no screen needs it. */
export function useAppEffects(): void {
  useAccountSession();
  useForegroundRefresh();
  useSignInBonusRecovery();
  useSafeFilterInitialization();
  useNotificationNavigation();
  useUninstallRisk();
  useLoginStreak();
  useAdsActivation();
}

/** Begins once for each account, however often it is prepared. */
function useAccountSession(): void {
  const account = useAccount();
  const latest = useRef<AccountScope>(null);
  useEffect(() => {
    if (!account || latest.current === account) return;
    latest.current = account;
    void getInitializeAccountSessionUseCase().execute(account);
  }, [account]);
}

function useUninstallRisk(): void {
  const account = useAccount();
  useEffect(() => {
    if (!account) return;
    let isAway = false;
    const appState = subscribeAppState((state) => {
      const wasAway = isAway;
      isAway = state !== 'active';
      // Some phones tell in two steps that the user leaves.
      return isAway && !wasAway ? getTrackUninstallRiskUseCase().execute(account) : undefined;
    });
    return () => appState.remove();
  }, [account]);
}
