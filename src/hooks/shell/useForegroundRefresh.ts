import { useEffect } from 'react';

import { checkNeedsUpdate } from '@/domain/shell/versionGate';
import { RemoteConfigService } from '@/services/api/remoteConfig';
import { subscribeAppState } from '@/services/shared/appState';
import { selectIsClientDataReady } from '@/state/selectors';
import { setNeedsUpdate } from '@/state/slices/appSlice';
import { useAppDispatch, useAppSelector } from '@/state/store';

const PAUSE_MS = 30_000;

/** Learns, whenever the app comes back, whether it has become too old meanwhile. */
export function useForegroundRefresh(): void {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(selectIsClientDataReady);

  useEffect(() => {
    if (!isReady) return;
    let running: object | null = null;
    let lastStart = -Infinity;

    async function refresh() {
      const mine = (running = {});
      lastStart = Date.now();
      await RemoteConfigService.getInstance().refreshOnForeground();
      if (running !== mine) return;
      running = null;
      dispatch(setNeedsUpdate(checkNeedsUpdate()));
    }

    const appState = subscribeAppState((state) => {
      if (state === 'active') {
        return running || Date.now() - lastStart < PAUSE_MS ? undefined : refresh();
      }
      // The phone may have stopped it half-way.
      if (running) lastStart = -Infinity;
      running = null;
    });
    return () => {
      running = null;
      appState.remove();
    };
  }, [dispatch, isReady]);
}
