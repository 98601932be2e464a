import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { getCaptureAccountInitializationOwnerUseCase } from '@/domain/account';
import { getRefreshPointsAfterAuthChangeUseCase } from '@/domain/points';
import { prepareAccount } from '@/domain/shell/prepareAccount';
import { subscribeAppState } from '@/services/shared/appState';
import { selectAccountPreparation } from '@/state/selectors';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { useAppSelector, type RootState } from '@/state/store';

const owners = getCaptureAccountInitializationOwnerUseCase();
const points = getRefreshPointsAfterAuthChangeUseCase();

const captureSession = () => owners.session(owners.currentUser()?.uid ?? '', () => true);

/** Prepares the account of whoever signs in, and anew whenever that has lost its ground. */
export function useAuthReadyEffects(): void {
  const { dispatch, getState } = useStore<RootState>();
  const userId = useAppSelector((state) => selectAccountPreparation(state).userId);
  const revision = useAppSelector((state) => selectAccountPreparation(state).revision);

  useEffect(() => {
    let session = captureSession();
    return owners.subscribe(() => {
      const isSameSession = session.isCurrent();
      session = captureSession();
      // Phones renew their record of the user every hour, which only harms a preparation under way.
      if (isSameSession && selectAccountPreparation(getState()).status === 'ready') return;
      dispatch(invalidateAccountPreparation());
    });
  }, [dispatch, getState]);

  useEffect(() => {
    const user = owners.currentUser();
    if (!user || !userId) return;
    let alive = true;
    const scope = owners.session(
      userId,
      () => alive && selectAccountPreparation(getState()).revision === revision,
    );
    void prepareAccount(user, scope);
    return () => {
      alive = false;
      points.disposeScope(scope);
    };
  }, [getState, userId, revision]);

  useEffect(() => {
    const appState = subscribeAppState((state) =>
      state === 'active' ? points.retryPendingClaim() : undefined,
    );
    return () => appState.remove();
  }, []);
}
