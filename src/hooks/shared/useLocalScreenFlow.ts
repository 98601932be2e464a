import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

import { getMeasureLocalFlowUseCase } from '@/domain/analytics/measureLocalFlow';
import type { FlowHandle } from '@/services/analytics/flowRecorder';
import type { PerformanceFlowName } from '@/services/analytics/performanceFlows';

/**
 * Measures how long a screen takes while it is active: until its main view is laid out, for which it calls what this
 * gives back, and until it is ready. The scope says for whom and what; another one begins anew.
 */
export function useLocalScreenFlow(
  flow: PerformanceFlowName,
  active: boolean,
  ready: boolean,
  scope: string | null | undefined,
): () => void {
  const flows = getMeasureLocalFlowUseCase();
  const current = useRef<FlowHandle | null>(null);

  // Before the screen is painted, so also before it can be ready.
  useLayoutEffect(() => {
    if (active) current.current = flows.begin(flow);
    return () => {
      flows.cancel(current.current);
      current.current = null;
    };
  }, [flows, flow, active, scope]);

  useEffect(() => {
    if (ready) flows.interactive(current.current);
  }, [flows, flow, active, scope, ready]);

  return useCallback(() => flows.rendered(current.current), [flows]);
}
