import type { UnknownAction } from '@reduxjs/toolkit';

import { getPrepareAccountUseCase } from '@/domain/account';
import type { User } from '@/platform/firebase/auth';
import type { AccountScope } from '@/services/account/accountOwner';
import { logger } from '@/services/shared/logger';
import { setAccountPreparationStatus } from '@/state/slices/accountPreparationSlice';
import { setServiceStatus, type ServiceStatus } from '@/state/slices/appSlice';
import { setProfile } from '@/state/slices/authSlice';
import { setCurrentUserId, setError, setLoading, setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

const { dispatch, getState } = store;

/** Prepares the account and tells the store how far it is. */
export async function prepareAccount(user: User, scope: AccountScope): Promise<void> {
  const { userId, isCurrent } = scope;
  const { revision } = getState().accountPreparation;
  const settle = (status: 'ready' | 'error', failure?: 'migration') =>
    dispatch(setAccountPreparationStatus({ userId, revision, status, failure }));
  const setPointsStatus = (status: ServiceStatus) =>
    dispatch(setServiceStatus({ service: 'points', status }));
  /** The balance goes on reporting after the preparation, so each report is checked by itself. */
  const report =
    <T>(action: (value: T) => UnknownAction) =>
    (value: T) => {
      if (isCurrent()) dispatch(action(value));
    };

  try {
    await getPrepareAccountUseCase().execute({
      user,
      scope,
      observer: {
        documentReady: () => settle('ready'),
        documentFailed: (failure) => settle('error', failure),
        pointsPending: () => setPointsStatus('pending'),
        pointsSettled: (hasBalance) => setPointsStatus(hasBalance ? 'done' : 'error'),
        profileLoaded: (profile) => dispatch(setProfile(profile)),
        pointsCallbacks: {
          onUserId: report(setCurrentUserId),
          onLoading: report(setLoading),
          onBalance: report(setPoints),
          onError: report(setError),
          getBalance: () => getState().points.points,
        },
      },
    });
  } catch (error) {
    logger.error('ACCOUNT_PREPARATION_UNRESOLVED', error);
  }
  // Nobody else would end the wait of an account that is still the current one.
  if (isCurrent() && getState().accountPreparation.status === 'pending') settle('error');
}
