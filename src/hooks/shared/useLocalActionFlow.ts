import { useCallback, useLayoutEffect, useRef } from 'react';

import { getMeasureLocalFlowUseCase } from '@/domain/analytics/measureLocalFlow';
import type { FlowCache, FlowHandle } from '@/services/analytics/flowRecorder';
import type { PerformanceFlowName } from '@/services/analytics/performanceFlows';

const MAX_PENDING = 16;

/**
 * Gives a function that begins to measure an action, and gives back how to end that with success or without. Another
 * scope, or the end of the component, cancels what is under way.
 */
export function useLocalActionFlow(
  flow: PerformanceFlowName,
  cache: FlowCache,
  scope: string | null | undefined,
): () => (success: boolean) => void {
  const flows = getMeasureLocalFlowUseCase();
  const pending = useRef<Set<FlowHandle> | null>(null);

  useLayoutEffect(() => {
    const mine = new Set<FlowHandle>();
    pending.current = mine;
    return () => {
      mine.forEach((action) => flows.cancel(action));
      mine.clear();
      pending.current = null;
    };
  }, [flows, flow, cache, scope]);

  return useCallback(() => {
    const mine = pending.current;
    const action = mine && flows.begin(flow, cache);
    if (!action) return () => {};
    const [oldest] = mine;
    if (oldest && mine.size >= MAX_PENDING) {
      mine.delete(oldest);
      flows.cancel(oldest);
    }
    mine.add(action);
    return (success) => {
      if (!mine.delete(action)) return;
      if (success) flows.interactive(action);
      else flows.cancel(action);
    };
  }, [flows, flow, cache]);
}
