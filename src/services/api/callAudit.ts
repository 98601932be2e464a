import { isCount } from '@/rules/shared/values';

/**
 * Counts what the app asks of its databases and storage. The flow measurement compares the counters before
 * and after a flow. Everything stays in memory, and nothing that could tell of a user is kept.
 */
export interface FirebaseCallMeta {
  database: 'firestore' | 'rtdb' | 'storage';
  /** "getDoc", "onValue" … */
  operation: string;
  /** The calling place. */
  caller: string;
  detail?: Record<string, unknown>;
}

export interface FirebaseCallRecord extends FirebaseCallMeta {
  startedAt: number;
  durationMs: number;
  status: 'success' | 'error';
  itemCount?: number;
  errorMessage?: string;
}

const FIREBASE_WINDOW_COUNTER_KEYS = [
  'firestoreCalls',
  'firestoreItems',
  'firestoreErrors',
  'rtdbCalls',
  'rtdbItems',
  'rtdbErrors',
  'storageCalls',
  'storageItems',
  'storageErrors',
  'snapshotDeliveries',
  'subscriptionStarts',
] as const;

type Counters = Record<(typeof FIREBASE_WINDOW_COUNTER_KEYS)[number], number>;

export interface FirebaseAuditWindow extends Counters {
  epoch: number;
  activeSubscriptions: number;
}

export interface FirebaseAuditWindowDiff {
  status: 'available' | 'reset' | 'invalid';
  counts: Counters | null;
  activeSubscriptionsStart: number | null;
  activeSubscriptionsEnd: number | null;
}

interface Aggregate {
  database: string;
  operation: string;
  caller: string;
  count: number;
  itemCount: number;
  errors: number;
  totalDurationMs: number;
}

const MAX_RECORDS = 500;
const KEPT_DETAILS = new Set([
  'collection',
  'orderBy',
  'field',
  'cache',
  'cached',
  'contentType',
  'inCount',
  'limit',
]);
const KNOWN_ERRORS = new Set([
  'permission-denied',
  'unauthenticated',
  'unavailable',
  'deadline-exceeded',
  'cancelled',
  'not-found',
  'invalid-argument',
  'resource-exhausted',
  'failed-precondition',
  'internal',
]);

const zeroCounters = () =>
  Object.fromEntries(FIREBASE_WINDOW_COUNTER_KEYS.map((key) => [key, 0])) as Counters;

let epoch = 0;
let windowStart = Date.now();
let counters = zeroCounters();
let records: FirebaseCallRecord[] = [];
let aggregates = new Map<string, Aggregate>();
let activeSubscriptions = 0;

const isHarmless = (value: unknown) =>
  typeof value === 'boolean' ||
  Number.isFinite(value) ||
  (typeof value === 'string' && /^[A-Za-z0-9_.+/-]{1,64}$/.test(value));

function countSafely(count: () => unknown): number | undefined {
  try {
    const value = count();
    return isCount(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

function errorCode(error: unknown): string {
  const { code, message } = (error ?? {}) as { code?: unknown; message?: unknown };
  const text = code === undefined ? message : String(code).split('/').pop();
  return KNOWN_ERRORS.has(text as string) ? (text as string) : 'unknown';
}

function record({ detail, ...entry }: FirebaseCallRecord): void {
  const items = entry.itemCount ?? 0;
  const errors = entry.status === 'error' ? 1 : 0;
  counters[`${entry.database}Calls`] += 1;
  counters[`${entry.database}Items`] += items;
  counters[`${entry.database}Errors`] += errors;
  if (entry.operation === 'snapshot') counters.snapshotDeliveries += 1;

  const kept = Object.entries(detail ?? {}).filter(
    ([key, value]) => KEPT_DETAILS.has(key) && isHarmless(value),
  );
  records.push(detail ? { ...entry, detail: Object.fromEntries(kept) } : entry);
  if (records.length > MAX_RECORDS) records.shift();

  const { database, operation, caller } = entry;
  const key = `${database}:${operation}@${caller}`;
  const sum = aggregates.get(key) ?? {
    database,
    operation,
    caller,
    count: 0,
    itemCount: 0,
    errors: 0,
    totalDurationMs: 0,
  };
  sum.count += 1;
  sum.itemCount += items;
  sum.errors += errors;
  sum.totalDurationMs += entry.durationMs;
  aggregates.set(key, sum);
}

/** Runs one call to the back end; its result or failure comes out as it is. */
export async function trackFirebaseCall<T>(
  meta: FirebaseCallMeta,
  run: () => Promise<T>,
  countItems?: (result: T) => number,
): Promise<T> {
  const startedAt = Date.now();
  const ended = () => ({ ...meta, startedAt, durationMs: Date.now() - startedAt });
  try {
    const result = await run();
    const itemCount = countItems && countSafely(() => countItems(result));
    record({ ...ended(), status: 'success', itemCount });
    return result;
  } catch (error) {
    record({ ...ended(), status: 'error', errorMessage: errorCode(error) });
    throw error;
  }
}

/** Opens a listener; gives back how to close it, which works once. */
export function trackFirebaseSubscription(meta: FirebaseCallMeta, start: () => () => void): () => void {
  const startedAt = Date.now();
  const ended = () => ({ ...meta, startedAt, durationMs: Date.now() - startedAt });
  let stop: (() => void) | null;
  try {
    stop = start();
  } catch (error) {
    record({ ...ended(), status: 'error' });
    throw error;
  }
  activeSubscriptions += 1;
  counters.subscriptionStarts += 1;
  record({ ...ended(), status: 'success' });
  return () => {
    const close = stop;
    if (!close) return;
    stop = null;
    activeSubscriptions -= 1;
    close();
  };
}

interface AnySnapshot {
  docs?: unknown[];
  size?: number;
  numChildren?: () => number;
  exists?: boolean | (() => boolean);
}

export function countDelivered(snapshot: unknown): number {
  const { docs, size, numChildren, exists } = snapshot as AnySnapshot;
  if (docs) return docs.length;
  if (size !== undefined) return size;
  if (numChildren) return numChildren.call(snapshot);
  return (typeof exists === 'function' ? exists.call(snapshot) : exists) ? 1 : 0;
}

/** The listener's callback, with every delivery counted before it. */
export function auditFirebaseSnapshot<S>(
  meta: FirebaseCallMeta,
  callback: (snapshot: S) => void,
): (snapshot: S) => void {
  return (snapshot) => {
    const itemCount = countSafely(() => countDelivered(snapshot));
    record({
      ...meta,
      operation: 'snapshot',
      startedAt: Date.now(),
      durationMs: 0,
      status: 'success',
      itemCount,
    });
    callback(snapshot);
  };
}

export function captureFirebaseAuditWindow(): FirebaseAuditWindow {
  return { epoch, ...counters, activeSubscriptions };
}

export function diffFirebaseAuditWindow(
  start: FirebaseAuditWindow,
  end: FirebaseAuditWindow,
): FirebaseAuditWindowDiff {
  const open = (value: unknown) => (isCount(value) ? value : null);
  const outcome = (status: FirebaseAuditWindowDiff['status'], counts: Counters | null = null) => ({
    status,
    counts,
    activeSubscriptionsStart: open(start.activeSubscriptions),
    activeSubscriptionsEnd: open(end.activeSubscriptions),
  });
  const keys = FIREBASE_WINDOW_COUNTER_KEYS;
  const complete = [start, end].every((window) =>
    [window.epoch, ...keys.map((key) => window[key])].every(isCount),
  );
  if (!complete) return outcome('invalid');
  if (start.epoch !== end.epoch) return outcome('reset');
  if (keys.some((key) => end[key] < start[key])) return outcome('invalid');
  return outcome(
    'available',
    Object.fromEntries(keys.map((key) => [key, end[key] - start[key]])) as Counters,
  );
}

export function getFirebaseCallAuditReport() {
  const byCaller = [...aggregates.values()].map((sum) => ({ ...sum })).sort((a, b) => b.count - a.count);
  const total = (key: 'count' | 'itemCount' | 'errors') =>
    byCaller.reduce((sum, entry) => sum + entry[key], 0);
  return {
    windowMs: Date.now() - windowStart,
    totalCalls: total('count'),
    totalItemCount: total('itemCount'),
    totalErrors: total('errors'),
    byCaller,
    recent: [...records],
    activeSubscriptions,
  };
}

/** Open listeners stay counted. */
export function resetFirebaseCallAudit(): void {
  windowStart = Date.now();
  epoch += 1;
  counters = zeroCounters();
  records = [];
  aggregates = new Map();
}
