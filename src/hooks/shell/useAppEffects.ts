import { useEffect, useRef } from 'react';

import { getInitializeAccountSessionUseCase } from '@/domain/shell/initializeAccountSession';
import { getTrackUninstallRiskUseCase } from '@/domain/shell/trackUninstallRisk';
import { useAccountDataAccess } from '@/hooks/account/useAccountDataAccess';
import { useSafeFilterInitialization } from '@/hooks/safety/useSafeFilterInitialization';
import { subscribeAppState } from '@/services/shared/appState';
import { selectAuthUser, selectIsClientDataReady } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

import { useForegroundRefresh } from './useForegroundRefresh';
import { useNotificationNavigation } from './useNotificationNavigation';
import { useSignInBonusRecovery } from './useSignInBonusRecovery';

/** What goes on while the app is open, whichever screen is shown. It needs an account and no screen needs it. */
export function useAppEffects(): void {
  useAccountSession();
  useForegroundRefresh();
  useSignInBonusRecovery();
  useSafeFilterInitialization();
  useNotificationNavigation();
  useUninstallRisk();
}

/** Begins once for each user who signs in, however often the account is prepared. */
function useAccountSession(): void {
  const userId = useAppSelector((state) =>
    selectIsClientDataReady(state) ? selectAuthUser(state)?.uid : undefined,
  );
  const latest = useRef<string>(undefined);

  useEffect(() => {
    if (!userId || latest.current === userId) return;
    latest.current = userId;
    void getInitializeAccountSessionUseCase().execute(userId);
  }, [userId]);
}

function useUninstallRisk(): void {
  const userId = useAppSelector(selectAuthUser)?.uid;
  const { canAccess, isCurrentAccount } = useAccountDataAccess(userId);

  useEffect(() => {
    if (!userId || !canAccess) return;
    let isAway = false;
    const appState = subscribeAppState((state) => {
      const wasAway = isAway;
      isAway = state !== 'active';
      // Some phones tell in two steps that the user leaves.
      if (!isAway || wasAway) return undefined;
      return getTrackUninstallRiskUseCase().execute({ userId, isCurrent: isCurrentAccount });
    });
    return () => appState.remove();
  }, [userId, canAccess, isCurrentAccount]);
}
