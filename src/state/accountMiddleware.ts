import { isAsyncThunkAction, type Middleware } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';

import { releaseSessionResources } from '@/services/account/sessionResources';

import { clearAccountQueries } from './queryClient';
import type { RootState } from './rootReducer';
import {
  beginAccountPreparation,
  invalidateAccountPreparation,
  retryAccountPreparation,
} from './slices/accountPreparationSlice';
import { clearUser, setUser } from './slices/authSlice';
import { resetBlockState } from './slices/blockSlice';
import { reset as resetExpressionMode } from './slices/expressionModeSlice';
import { reset as resetInvite } from './slices/inviteSlice';
import { reset as resetPoints } from './slices/pointsSlice';
import { resetReadStatus } from './slices/readStatusSlice';
import { relationshipActions } from './slices/relationshipSlice';

/** These slices do not say whose data they hold. */
const isRequestForUnownedSlice = (action: unknown) =>
  isAsyncThunkAction()(action) && /^(block|relationship)\//.test(action.type) ? action : null;

/** Those that the current account began. */
const runningRequests = new Set<string>();

/**
 * Every word on who is signed in starts a new preparation of the account. When the user changed, everything
 * of the last one is gone before the new one arrives in the state.
 */
export const accountMiddleware: Middleware<object, RootState> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    if (invalidateAccountPreparation.match(action) || retryAccountPreparation.match(action)) {
      const { revision } = getState().accountPreparation;
      const result = next(action);
      if (getState().accountPreparation.revision !== revision) {
        clearAccountQueries();
        dispatch(resetReadStatus());
      }
      return result;
    }

    const request = isRequestForUnownedSlice(action);
    if (request?.meta.requestStatus === 'pending') runningRequests.add(request.meta.requestId);
    // The outcome of a request that the last account began reaches nobody.
    else if (request && !runningRequests.delete(request.meta.requestId)) return action;

    if (setUser.match(action) || clearUser.match(action)) {
      const before = getState().auth.user;
      const user = setUser.match(action) ? action.payload : null;
      dispatch(beginAccountPreparation(user?.uid ?? null));
      if (before && !shallowEqual(before, user)) {
        clearAccountQueries();
        releaseSessionResources(before.uid);
        dispatch(resetReadStatus());
        dispatch(resetInvite());
        if (before.uid !== user?.uid) {
          runningRequests.clear();
          dispatch(resetBlockState());
          dispatch(relationshipActions.resetRelationships());
          dispatch(resetExpressionMode());
          dispatch(resetPoints());
        }
      }
    }
    return next(action);
  };
