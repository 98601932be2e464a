/** The databases refuse fields without a value; this drops them (not those inside nested records). */
export function cleanDataForFirebase<T extends object>(data: T): T {
  return Object.fromEntries(Object.entries(data).filter(([, value]) => value !== undefined)) as T;
}

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** The same at every depth, in lists too. Dates and the databases' own values stay as they are. */
export function stripUndefinedDeep<T>(value: T): T {
  if (Array.isArray(value)) {
    return value.filter((element) => element !== undefined).map(stripUndefinedDeep) as T;
  }
  if (!isPlain(value)) return value;
  const present = Object.entries(cleanDataForFirebase(value));
  return Object.fromEntries(present.map(([name, part]) => [name, stripUndefinedDeep(part)])) as T;
}
