import {
  auditFirebaseSnapshot,
  captureFirebaseAuditWindow,
  diffFirebaseAuditWindow,
  getFirebaseCallAuditReport,
  resetFirebaseCallAudit,
  trackFirebaseCall,
  trackFirebaseSubscription,
  type FirebaseCallMeta,
} from '@/services/api/callAudit';

const meta: FirebaseCallMeta = { database: 'firestore', operation: 'getDocs', caller: 'test' };
const lastRecord = () => getFirebaseCallAuditReport().recent.at(-1)!;
const failWith = (failure: unknown) =>
  trackFirebaseCall(meta, () => Promise.reject(failure)).catch((error: unknown) => error);

beforeEach(resetFirebaseCallAudit);

test('a call gives its own result, and its items are counted when they can be', async () => {
  expect(
    await trackFirebaseCall(
      meta,
      async () => ['a', 'b'],
      (list) => list.length,
    ),
  ).toEqual(['a', 'b']);
  for (const count of [() => -1, () => NaN, () => JSON.parse('{')]) {
    await trackFirebaseCall(meta, async () => null, count);
    expect(lastRecord().itemCount).toBeUndefined();
  }
  expect(captureFirebaseAuditWindow()).toMatchObject({ firestoreCalls: 4, firestoreItems: 2, rtdbCalls: 0 });
  expect(getFirebaseCallAuditReport().byCaller).toMatchObject([{ caller: 'test', count: 4, itemCount: 2 }]);
});

test.each([
  [{ code: 'firestore/permission-denied' }, 'permission-denied'],
  [{ code: 'aborted' }, 'unknown'],
  [new Error('not-found'), 'not-found'],
  [new Error('the document of Ann is gone'), 'unknown'],
  ['not-found', 'unknown'],
])('the failure %p comes through, and is kept as %s', async (failure, errorMessage) => {
  expect(await failWith(failure)).toBe(failure);
  expect(lastRecord()).toMatchObject({ status: 'error', errorMessage });
  expect(captureFirebaseAuditWindow().firestoreErrors).toBe(1);
});

test('of the details only short harmless ones are kept, and of the records the last 500', async () => {
  const detail = { path: 'users/u1', limit: 20, field: 'a b', orderBy: 'x'.repeat(65), cache: true };
  await trackFirebaseCall({ ...meta, detail }, async () => null);
  expect(lastRecord().detail).toEqual({ limit: 20, cache: true });
  for (let index = 0; index < 500; index++) await trackFirebaseCall(meta, async () => null);
  const report = getFirebaseCallAuditReport();
  expect([report.recent.length, report.totalCalls]).toEqual([500, 501]);
  expect(report.recent[0]!.detail).toBeUndefined();
});

test('a listener is open until it is closed, once', () => {
  const stop = jest.fn();
  const { activeSubscriptions } = captureFirebaseAuditWindow();
  const unsubscribe = trackFirebaseSubscription(meta, () => stop);
  expect(captureFirebaseAuditWindow().activeSubscriptions).toBe(activeSubscriptions + 1);
  unsubscribe();
  unsubscribe();
  expect(stop).toHaveBeenCalledTimes(1);
  expect(() =>
    trackFirebaseSubscription(meta, () => {
      throw new Error('no');
    }),
  ).toThrow('no');
  expect(captureFirebaseAuditWindow()).toMatchObject({
    activeSubscriptions,
    subscriptionStarts: 1,
    firestoreErrors: 1,
  });
});

test.each([
  [{ docs: [1, 2] }, 2],
  [{ size: 3 }, 3],
  [{ exists: () => true }, 1],
  [{ exists: () => false }, 0],
])('a delivery of %j counts %i items', (snapshot, itemCount) => {
  const callback = jest.fn();
  auditFirebaseSnapshot<object>(meta, callback)(snapshot);
  expect(callback).toHaveBeenCalledWith(snapshot);
  expect(lastRecord()).toMatchObject({ operation: 'snapshot', itemCount });
});

test('two windows tell what happened between them, unless they do not belong together', async () => {
  const start = captureFirebaseAuditWindow();
  await trackFirebaseCall(meta, async () => null);
  const end = captureFirebaseAuditWindow();
  expect(diffFirebaseAuditWindow(start, end)).toMatchObject({
    status: 'available',
    counts: { firestoreCalls: 1, rtdbCalls: 0 },
  });
  expect(diffFirebaseAuditWindow(end, start)).toMatchObject({ status: 'invalid', counts: null });
  expect(diffFirebaseAuditWindow({ ...start, rtdbItems: NaN }, end).status).toBe('invalid');
  resetFirebaseCallAudit();
  expect(diffFirebaseAuditWindow(end, captureFirebaseAuditWindow()).status).toBe('reset');
});
