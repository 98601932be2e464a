import { useEffect, useLayoutEffect, useRef } from 'react';

import { getMeasureLocalFlowUseCase } from '@/domain/analytics/measureLocalFlow';
import type { FlowHandle } from '@/services/analytics/flowRecorder';
import { selectAuthUser, selectIsClientDataReady } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

/** Measures how long a user waits for another account, until its data and its balance are there. */
export function useLocalAccountSwitchFlow(): void {
  const flows = getMeasureLocalFlowUseCase();
  const userId = useAppSelector(selectAuthUser)?.uid;
  const isReady = useAppSelector((state) => {
    const { currentUserId, initialized, isLoading, error } = state.points;
    const hasBalance = currentUserId === userId && initialized && !isLoading && !error;
    return hasBalance && selectIsClientDataReady(state);
  });
  const latestUser = useRef<string>(undefined);
  const flow = useRef<FlowHandle | null>(null);

  useLayoutEffect(() => {
    if (latestUser.current && latestUser.current !== userId) flow.current = flows.begin('account_switch');
    latestUser.current = userId ?? latestUser.current;
    return () => {
      flows.cancel(flow.current);
      flow.current = null;
    };
  }, [flows, userId]);

  useEffect(() => {
    if (isReady) flows.interactive(flow.current);
  }, [flows, userId, isReady]);
}
