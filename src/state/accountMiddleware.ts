import { isAsyncThunkAction, type Middleware } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';

import { clearAccountQueries } from './queryClient';
import { bringsAnother, slices, type RootState } from './rootReducer';
import {
  beginAccountPreparation,
  invalidateAccountPreparation,
  retryAccountPreparation,
} from './slices/accountPreparationSlice';
import { clearUser, setUser } from './slices/authSlice';
import { resetReadStatus } from './slices/readStatusSlice';

/** Its name begins with that of the slice which it fills. */
const isAccountRequest = (action: unknown) =>
  isAsyncThunkAction()(action) &&
  slices[action.type.split('/')[0] as keyof RootState]?.belongsTo === 'account'
    ? action
    : null;

/** Those that the current account began. */
const runningRequests = new Set<string>();

/**
 * Every word on who is signed in starts a new preparation of the account. Together with the state of its slices, the
 * last account loses here what was read for it and what is under way.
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

    const request = isAccountRequest(action);
    if (request?.meta.requestStatus === 'pending') runningRequests.add(request.meta.requestId);
    // The outcome of a request that the last account began reaches nobody.
    else if (request && !runningRequests.delete(request.meta.requestId)) return action;

    if (setUser.match(action) || clearUser.match(action)) {
      const before = getState().auth.user;
      const user = setUser.match(action) ? action.payload : null;
      dispatch(beginAccountPreparation(user?.uid ?? null));
      if (before && !shallowEqual(before, user)) {
        clearAccountQueries();
        // The same user, linked to a provider, reads these anew as well.
        dispatch(resetReadStatus());
      }
      if (bringsAnother(getState(), action)) runningRequests.clear();
    }
    return next(action);
  };
