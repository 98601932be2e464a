import { FlowMeasurementRecorder, type FlowRecorderOptions } from '@/services/analytics/flowRecorder';
import type { PerformanceFlowName } from '@/services/analytics/performanceFlows';
import { captureFirebaseAuditWindow, trackFirebaseCall } from '@/services/api/callAudit';

let time = 0;
const record = (options?: FlowRecorderOptions) =>
  new FlowMeasurementRecorder({ now: () => time, ...options });
const statuses = (recorder: FlowMeasurementRecorder) => recorder.report().records.map(({ status }) => status);

beforeEach(() => {
  time = 1000;
});

test('a flow is measured to its first marks and to its end, with the calls made meanwhile', async () => {
  const recorder = record({ captureFirebaseWindow: captureFirebaseAuditWindow });
  const flow = recorder.begin('chat', 'warm')!;
  const mark = (at: number, how: 'markRendered' | 'markInteractive') => {
    time = 1000 + at;
    recorder[how](flow);
  };
  mark(20, 'markRendered');
  await trackFirebaseCall({ database: 'firestore', operation: 'getDoc', caller: 'test' }, async () => 1);
  mark(50, 'markInteractive');
  mark(70, 'markInteractive');
  time = 1090;
  recorder.finish(flow);
  mark(99, 'markRendered');
  recorder.finish(flow, 'cancelled');
  expect(recorder.report()).toMatchObject({
    schemaVersion: 1,
    activeCount: 0,
    droppedStarts: 0,
    records: [
      {
        flow: 'chat',
        runIndex: 1,
        cache: 'warm',
        status: 'completed',
        renderedMs: 20,
        interactiveMs: 50,
        durationMs: 90,
        timingStatus: 'available',
        overlapped: false,
        firebase: { status: 'available', counts: { firestoreCalls: 1 } },
      },
    ],
  });
});

test('the seventeenth flow ends the first, and all that ran together say so', () => {
  const recorder = record({ maxActive: 40 });
  const flows = Array.from({ length: 17 }, () => recorder.begin('feed')!);
  expect(recorder.report()).toMatchObject({ activeCount: 16, records: [{ runIndex: 1, status: 'evicted' }] });
  flows.forEach((flow) => recorder.finish(flow));
  expect(recorder.report().records).toHaveLength(17);
  expect(recorder.report().records.every(({ overlapped }) => overlapped)).toBe(true);
});

test.each([
  ['goes backwards', () => 999],
  ['stops working', () => NaN],
  [
    'fails',
    () => {
      throw new Error('clock');
    },
  ],
])('a clock that %s costs the times, not the record', (_case, broken) => {
  let now = () => time;
  const recorder = record({ now: () => now() });
  const flow = recorder.begin('chat')!;
  recorder.markRendered(flow);
  now = broken;
  recorder.finish(flow);
  expect(recorder.report().records).toMatchObject([
    { status: 'completed', timingStatus: 'invalidClock', durationMs: null, renderedMs: null, firebase: null },
  ]);
});

test('a flow without a time to start from, or of an unknown name, does not begin', () => {
  const recorder = record({ now: () => -1 });
  expect(recorder.begin('chat')).toBeNull();
  expect(recorder.begin('toString' as PerformanceFlowName)).toBeNull();
  expect(recorder.report()).toMatchObject({ droppedStarts: 1, activeCount: 0 });
});

test('an abort cancels its flow', () => {
  const recorder = record();
  const abort = new AbortController();
  const flow = recorder.begin('chat', 'cold', abort.signal)!;
  abort.abort();
  recorder.finish(flow);
  expect(statuses(recorder)).toEqual(['cancelled']);
  expect(recorder.begin('chat', 'cold', abort.signal)).toBeNull();
});

test.each([
  [0, 0],
  [2.9, 2],
  ['2' as unknown as number, 5],
])('with %j records to keep, the latest %i of 5 are kept', (maxCompleted, kept) => {
  const recorder = record({ maxCompleted });
  for (let run = 0; run < 5; run += 1) recorder.finish(recorder.begin('chat')!);
  const runs = recorder.report().records.map(({ runIndex }) => runIndex);
  expect(runs).toEqual([1, 2, 3, 4, 5].slice(5 - kept));
});
