import { useMemo } from 'react';

import {
  changeSafeFilter,
  confirmAge,
  loadSafeFilter,
  mayDisableSafeFilter,
  selectIsDeclaredMinor,
} from '@/domain/safety/safeFilter';
import { selectPolicyUser } from '@/state/policyUser';
import { clearError, resetSafeFilterState } from '@/state/slices/safeFilterSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** The signed-in user's safe filter. `isEnabled` is null until it is known, which counts as on. */
export function useSafeFilter() {
  const dispatch = useAppDispatch();
  const { isEnabled, isLoading, error, isAgeVerified } = useAppSelector((state) => state.safeFilter);
  const isDeclaredMinor = useAppSelector(selectIsDeclaredMinor);
  const canDisable = useAppSelector((state) => mayDisableSafeFilter(selectPolicyUser(state)));

  const actions = useMemo(() => {
    const change = (wanted: boolean) => dispatch(changeSafeFilter(wanted));
    return {
      enableSafeFilter: () => change(true),
      disableSafeFilter: () => change(false),
      refreshSafeFilterStatus: () => dispatch(loadSafeFilter()),
      /** With false the user takes it back. */
      verifyAge: (isAdult?: boolean) => dispatch(confirmAge(isAdult)),
      clearError: () => dispatch(clearError()),
      /** Forgets what it knew, and reads it anew. */
      resetState() {
        dispatch(resetSafeFilterState());
        void dispatch(loadSafeFilter());
      },
    };
  }, [dispatch]);

  return { isEnabled, isLoading, error, isAgeVerified, isDeclaredMinor, canDisable, ...actions };
}
