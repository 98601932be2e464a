import { isRecord } from './values';

/* What forms hold: texts, numbers and the like, lists of these, and records of all three. */

const isPlain = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && Object.getPrototypeOf(value) === Object.prototype;

const namesIn = (...records: object[]) => [...new Set(records.flatMap(Object.keys))];

/** Whether both say the same. What is missing is as good as undefined. */
export function isSame(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => isSame(item, b[index]));
  }
  return isPlain(a) && isPlain(b) && namesIn(a, b).every((name) => isSame(a[name], b[name]));
}

/** What was changed since `before`, laid over another version of it. Records are gone through field by field. */
export function layChanges<T>(before: T, changed: T, over: T): T {
  if (isSame(before, changed)) return over;
  if (!isPlain(before) || !isPlain(changed) || !isPlain(over)) return changed;
  const fields = namesIn(changed, over)
    .map((name) => [name, layChanges(before[name], changed[name], over[name])] as const)
    .filter(([, value]) => value !== undefined);
  return Object.fromEntries(fields) as T;
}

/** The fields that were changed since `before`; undefined for what was taken away. */
export const changedFields = <T extends object>(before: T, changed: T): Partial<T> =>
  Object.fromEntries(
    (namesIn(before, changed) as (keyof T)[])
      .filter((name) => !isSame(before[name], changed[name]))
      .map((name) => [name, changed[name]]),
  ) as Partial<T>;
