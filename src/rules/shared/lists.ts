/**
 * Screens compare what they are given by identity. So an empty result is always the same object, and
 * a list that nothing changed comes back as it was.
 */
const EMPTY_ARRAY: readonly never[] = Object.freeze([]);
const EMPTY_OBJECT = Object.freeze({});
const EMPTY_MAP = new Map<never, never>();

export const emptyArray = <T>() => EMPTY_ARRAY as unknown as T[];
export const emptyObject = <T extends object>() => EMPTY_OBJECT as T;
export const emptyMap = <K, V>() => EMPTY_MAP as unknown as ReadonlyMap<K, V>;

const orEmpty = <T>(list: T[]) => (list.length ? list : emptyArray<T>());

/** The first item of each key, in order of appearance. */
export function mergeUniqueBy<T>(key: (item: T) => unknown, ...lists: (readonly T[])[]): T[] {
  const byKey = new Map<unknown, T>();
  for (const item of lists.flat() as T[]) {
    if (!byKey.has(key(item))) byKey.set(key(item), item);
  }
  return orEmpty([...byKey.values()]);
}

/** The list with those additions whose key it does not hold yet. */
export function appendUniqueBy<T>(list: T[], additions: readonly T[], key: (item: T) => unknown): T[] {
  const known = new Set(list.map(key));
  const added = additions.filter((item) => !known.has(key(item)) && known.add(key(item)));
  return orEmpty(added.length ? [...list, ...added] : list);
}

export function filterStable<T>(list: T[], passes: (item: T) => boolean): T[] {
  const passed = list.filter(passes);
  return orEmpty(passed.length === list.length ? list : passed);
}
