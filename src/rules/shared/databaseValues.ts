import { cleanDataForFirebase } from './cleanData';

/** A value as the realtime database takes it: fields without a value are left out, and lists keep their length. */
export function toDatabaseValue<T>(value: T): T {
  if (Array.isArray(value)) return value.map((element) => toDatabaseValue(element ?? null)) as T;
  if (typeof value !== 'object' || value === null) return value;
  const present = Object.entries(cleanDataForFirebase(value));
  return Object.fromEntries(present.map(([name, part]) => [name, toDatabaseValue(part)])) as T;
}

/** Whether the realtime database takes it as the name of one place, and not as a path or none. */
export const isDatabaseKey = (key: unknown): key is string =>
  // eslint-disable-next-line no-control-regex
  typeof key === 'string' && key !== '__proto__' && /^[^.#$[\]/\u0000-\u001f\u007f]+$/.test(key);
