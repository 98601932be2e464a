import { localFlowMeasurement, type FlowCache, type FlowHandle } from '@/services/analytics/flowRecorder';
import type { PerformanceFlowName } from '@/services/analytics/performanceFlows';

/** Measures on the device how long users wait. Off in the released app: then no flow begins. */
export class MeasureLocalFlowUseCase {
  constructor(
    private readonly recorder = localFlowMeasurement,
    public enabled = false,
  ) {}

  begin(flow: PerformanceFlowName, cache: FlowCache = 'unknown'): FlowHandle | null {
    return this.enabled ? this.recorder.begin(flow, cache) : null;
  }

  /** The view is laid out. */
  rendered(flow: FlowHandle | null): void {
    if (flow) this.recorder.markRendered(flow);
  }

  /** Its data is there too, which ends the flow. */
  interactive(flow: FlowHandle | null): void {
    if (!flow) return;
    this.recorder.markInteractive(flow);
    this.recorder.finish(flow);
  }

  cancel(flow: FlowHandle | null): void {
    if (flow) this.recorder.finish(flow, 'cancelled');
  }
}

let measureFlow: MeasureLocalFlowUseCase | undefined;
export const getMeasureLocalFlowUseCase = () => (measureFlow ??= new MeasureLocalFlowUseCase());
