import { isCount } from '@/rules/shared/values';
import {
  captureFirebaseAuditWindow,
  diffFirebaseAuditWindow,
  type FirebaseAuditWindow,
  type FirebaseAuditWindowDiff,
} from '@/services/api/callAudit';

import {
  isPerformanceFlowName,
  PERFORMANCE_FIXTURE_VERSION,
  type PerformanceFlowName,
} from './performanceFlows';

/** Whether what the flow needs was there already. */
export type FlowCache = 'cold' | 'warm' | 'unknown';
export type FlowStatus = 'completed' | 'cancelled' | 'evicted';

/** Stands for one flow under way. */
export type FlowHandle = Readonly<object>;

interface ActiveFlow {
  flow: PerformanceFlowName;
  runIndex: number;
  cache: FlowCache;
  start: number;
  /** The latest sound reading of the clock. */
  last: number;
  isClockSound: boolean;
  /** Another flow was under way at the same time. */
  overlapped: boolean;
  firebaseStart: FirebaseAuditWindow | null;
  rendered?: number;
  interactive?: number;
  stopListening: () => void;
}

export interface LocalFlowRecord {
  flow: PerformanceFlowName;
  runIndex: number;
  fixtureVersion: number;
  cache: FlowCache;
  status: FlowStatus;
  measurementKind: 'local_flow_latency';
  baselineStatus: 'notCollected';
  durationMs: number | null;
  renderedMs: number | null;
  interactiveMs: number | null;
  timingStatus: 'available' | 'invalidClock';
  overlapped: boolean;
  /** The calls are those of the whole app, not of the flow alone. */
  firebaseAttribution: 'global_window';
  firebase: FirebaseAuditWindowDiff | null;
}

export interface FlowRecorderOptions {
  maxActive?: number;
  maxCompleted?: number;
  now?: () => number;
  captureFirebaseWindow?: () => FirebaseAuditWindow;
}

const MAX_ACTIVE = 16;
const MAX_COMPLETED = 200;

const limit = (value: unknown, lowest: number, highest: number) =>
  isCount(value) ? Math.min(Math.max(Math.floor(value), lowest), highest) : highest;

function orNull<T>(read: () => T): T | null {
  try {
    return read();
  } catch {
    return null;
  }
}

/** Measures how long users wait for a screen or an action. Everything stays in memory, and little of it. */
export class FlowMeasurementRecorder {
  private readonly maxActive: number;
  private readonly maxCompleted: number;
  private readonly now: () => number;
  private readonly captureFirebaseWindow: () => FirebaseAuditWindow | null;
  /** The oldest comes first. */
  private readonly active = new Map<FlowHandle, ActiveFlow>();
  private records: LocalFlowRecord[] = [];
  private runs = 0;
  private droppedStarts = 0;

  constructor(options: FlowRecorderOptions = {}) {
    this.maxActive = limit(options.maxActive, 1, MAX_ACTIVE);
    this.maxCompleted = limit(options.maxCompleted, 0, MAX_COMPLETED);
    this.now = options.now ?? (() => performance.now());
    this.captureFirebaseWindow = options.captureFirebaseWindow ?? (() => null);
  }

  begin(flow: PerformanceFlowName, cache: FlowCache = 'unknown', signal?: AbortSignal): FlowHandle | null {
    if (!isPerformanceFlowName(flow) || signal?.aborted) return null;
    const start = this.readClock();
    if (start === null) {
      this.droppedStarts += 1;
      return null;
    }
    const [oldest] = this.active.keys();
    if (oldest && this.active.size >= this.maxActive) this.finish(oldest, 'evicted');
    const others = [...this.active.values()];
    for (const other of others) other.overlapped = true;

    const handle = Object.freeze({});
    const abort = () => this.finish(handle, 'cancelled');
    this.active.set(handle, {
      flow,
      runIndex: ++this.runs,
      cache: cache === 'cold' || cache === 'warm' ? cache : 'unknown',
      start,
      last: start,
      isClockSound: true,
      overlapped: others.length > 0,
      firebaseStart: orNull(this.captureFirebaseWindow),
      stopListening: () => signal?.removeEventListener('abort', abort),
    });
    signal?.addEventListener('abort', abort);
    if (signal?.aborted) abort();
    return handle;
  }

  markRendered(handle: FlowHandle): void {
    const flow = this.active.get(handle);
    if (flow) flow.rendered ??= this.elapsed(flow);
  }

  markInteractive(handle: FlowHandle): void {
    const flow = this.active.get(handle);
    if (flow) flow.interactive ??= this.elapsed(flow);
  }

  finish(handle: FlowHandle, status: FlowStatus = 'completed'): void {
    const flow = this.active.get(handle);
    if (!flow) return;
    this.active.delete(handle);
    flow.stopListening();
    const duration = this.elapsed(flow);
    const firebaseEnd = flow.firebaseStart && orNull(this.captureFirebaseWindow);
    const ifSound = (time?: number) => (flow.isClockSound ? (time ?? null) : null);
    this.records.push({
      flow: flow.flow,
      runIndex: flow.runIndex,
      fixtureVersion: PERFORMANCE_FIXTURE_VERSION,
      cache: flow.cache,
      status,
      measurementKind: 'local_flow_latency',
      baselineStatus: 'notCollected',
      durationMs: ifSound(duration),
      renderedMs: ifSound(flow.rendered),
      interactiveMs: ifSound(flow.interactive),
      timingStatus: flow.isClockSound ? 'available' : 'invalidClock',
      overlapped: flow.overlapped,
      firebaseAttribution: 'global_window',
      firebase: flow.firebaseStart && firebaseEnd && diffFirebaseAuditWindow(flow.firebaseStart, firebaseEnd),
    });
    if (this.records.length > this.maxCompleted) this.records.shift();
  }

  report() {
    return {
      schemaVersion: 1,
      activeCount: this.active.size,
      droppedStarts: this.droppedStarts,
      records: structuredClone(this.records),
    };
  }

  private readClock(): number | null {
    const time = orNull(this.now);
    return isCount(time) ? time : null;
  }

  private elapsed(flow: ActiveFlow): number {
    const time = this.readClock();
    if (time === null || time < flow.last) flow.isClockSound = false;
    else flow.last = time;
    return flow.last - flow.start;
  }
}

export const localFlowMeasurement = new FlowMeasurementRecorder({
  captureFirebaseWindow: captureFirebaseAuditWindow,
});
