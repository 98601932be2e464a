import { useEffect } from 'react';

import { loadSafeFilter, selectIsDeclaredMinor } from '@/domain/safety/safeFilter';
import { selectAccountPreparation, selectIsClientDataReady } from '@/state/selectors';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Loads the safe filter for every account that is ready, and anew when its user turns out to be a minor. */
export function useSafeFilterInitialization(): void {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(selectIsClientDataReady);
  const { revision } = useAppSelector(selectAccountPreparation);
  const isMinor = useAppSelector(selectIsDeclaredMinor);

  useEffect(() => {
    if (isReady) void dispatch(loadSafeFilter());
  }, [dispatch, isReady, revision, isMinor]);
}
