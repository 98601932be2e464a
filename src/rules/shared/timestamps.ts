interface StoredTime {
  toMillis?: () => number;
  _type?: string;
  _seconds?: number;
  _nanoseconds?: number;
}

/**
 * Milliseconds from any form in which the back end keeps a time. Without a fallback a missing time
 * counts as now and an unreadable one as 0.
 */
export function timestampToMillis(value: unknown, fallback?: number): number {
  if (!value) return fallback ?? Date.now();
  if (typeof value === 'number') return value;
  if (typeof value === 'string') {
    const time = Date.parse(value);
    return Number.isNaN(time) ? (fallback ?? 0) : time;
  }
  if (typeof value === 'object') {
    const stored = value as StoredTime;
    if (typeof stored.toMillis === 'function') return stored.toMillis();
    if (stored._type === 'timestamp' || '_seconds' in stored) {
      return (stored._seconds ?? 0) * 1000 + Math.floor((stored._nanoseconds ?? 0) / 1_000_000);
    }
  }
  return fallback ?? 0;
}

/** For comparing the times of messages; one without a time is from now. */
export function normalizeTimestamp(value: unknown): number {
  return timestampToMillis(value);
}
