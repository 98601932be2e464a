import type { Fields } from '../types';
import { Timestamp } from './timestamp';

/** Stored values are null, truth values, numbers, text, timestamps, lists and maps of them, all frozen. */
export const isMap = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Timestamp);

/** The value of a nested field, or undefined. */
export function fieldOf(data: Fields, field: string[]): unknown {
  let value: unknown = data;
  for (let depth = 0; depth < field.length; depth++) {
    if (depth && !isMap(value)) return undefined;
    value = (value as Fields)[field[depth]!];
  }
  // What every object inherits is no field.
  return typeof value === 'function' ? undefined : value;
}

/** Only these fields, as far as they are there. */
export function pick(data: Fields, fields: string[][]): Fields {
  const picked: Fields = {};
  for (const names of fields) {
    const value = fieldOf(data, names);
    if (value === undefined) continue;
    const place = names
      .slice(0, -1)
      .reduce<Fields>(
        (inside, name) => (inside[name] = { ...(inside[name] as Fields | undefined) }) as Fields,
        picked,
      );
    place[names.at(-1)!] = value;
  }
  return picked;
}

/** Values of different kinds are ordered by kind. */
export function kindOf(value: unknown): number {
  if (value === null) return 0;
  if (typeof value === 'boolean') return 1;
  if (typeof value === 'number') return 2;
  if (value instanceof Timestamp) return 3;
  if (typeof value === 'string') return 4;
  return Array.isArray(value) ? 5 : 6;
}

/** The database's order over all values. */
export function compareValues(a: unknown, b: unknown): number {
  if (typeof a === 'number' && typeof b === 'number') return compareNumbers(a, b);
  if (typeof a === 'string' && typeof b === 'string') return compareTexts(a, b);
  const kind = kindOf(a);
  if (kind !== kindOf(b)) return kind - kindOf(b);
  if (typeof a === 'boolean') return Number(a) - Number(b);
  if (a instanceof Timestamp && b instanceof Timestamp) {
    return a.seconds - b.seconds || a.nanoseconds - b.nanoseconds;
  }
  if (Array.isArray(a) && Array.isArray(b)) return compareLists(a, b);
  return isMap(a) && isMap(b) ? compareLists(sortedEntries(a), sortedEntries(b)) : 0;
}

/** Not-a-number comes before all numbers. */
function compareNumbers(a: number, b: number): number {
  if (a < b) return -1;
  if (a > b) return 1;
  return a === b ? 0 : Number(Number.isNaN(b)) - Number(Number.isNaN(a));
}

const isSurrogate = (unit: number) => unit >= 0xd800 && unit <= 0xdfff;

/** By code point. JavaScript's own order puts emoji before some other characters. */
export function compareTexts(a: string, b: string): number {
  if (a === b) return 0;
  const length = Math.min(a.length, b.length);
  for (let i = 0; i < length; i++) {
    const x = a.charCodeAt(i);
    const y = b.charCodeAt(i);
    if (x !== y) return isSurrogate(x) === isSurrogate(y) ? x - y : isSurrogate(x) ? 1 : -1;
  }
  return a.length - b.length;
}

function compareLists(a: unknown[], b: unknown[]): number {
  for (let i = 0; i < Math.min(a.length, b.length); i++) {
    const order = compareValues(a[i], b[i]);
    if (order) return order;
  }
  return a.length - b.length;
}

const sortedEntries = (map: Fields) => Object.entries(map).sort(([a], [b]) => compareTexts(a, b));

/** Whether two values are the very same; 0 and -0 are not. */
export function sameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (a instanceof Timestamp && b instanceof Timestamp) return a.isEqual(b);
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((value, index) => sameValue(value, b[index]));
  }
  if (!isMap(a) || !isMap(b)) return false;
  const names = Object.keys(a);
  return names.length === Object.keys(b).length && names.every((name) => sameValue(a[name], b[name]));
}

/** How much room a value takes, in bytes, as the database counts it. */
export function sizeOf(value: unknown): number {
  if (typeof value === 'string') return sizeOfText(value) + 1;
  if (typeof value === 'number' || value instanceof Timestamp) return 8;
  if (Array.isArray(value)) return value.reduce<number>((size, element) => size + sizeOf(element), 0);
  if (!isMap(value)) return 1;
  return Object.keys(value).reduce((size, name) => size + sizeOf(name) + sizeOf(value[name]), 0);
}

function sizeOfText(text: string): number {
  let size = text.length;
  for (let i = 0; i < text.length; i++) {
    const unit = text.charCodeAt(i);
    // Half of a pair stands for two of four bytes.
    if (unit > 0x7f) size += unit > 0x7ff && !isSurrogate(unit) ? 2 : 1;
  }
  return size;
}

/** A copy that its receiver may change. */
export function copyOf<T>(value: T): T;
export function copyOf(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copyOf);
  if (!isMap(value)) return value;
  const copy: Fields = {};
  for (const name of Object.keys(value)) copy[name] = copyOf(value[name]);
  return copy;
}

/** Faults show in development; a release with thousands of documents saves the time. */
export function freeze<T>(value: T): T {
  if (process.env.NODE_ENV === 'production') return value;
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.values(Object.freeze(value)).forEach(freeze);
  }
  return value;
}

// What JSON can't say is kept as a map with one of these names, which no field may have.
const TIME = '__time__';
const NUMBER = '__number__';

export function toText(data: Fields): string {
  return JSON.stringify(data, function (this: Fields, name, value) {
    // `value` has already been through the timestamp's own toJSON.
    const original = this[name];
    if (original instanceof Timestamp) return { [TIME]: [original.seconds, original.nanoseconds] };
    if (typeof value === 'number' && (!Number.isFinite(value) || Object.is(value, -0))) {
      return { [NUMBER]: Object.is(value, -0) ? '-0' : String(value) };
    }
    return value;
  });
}

export function fromText(text: string): Fields {
  const data = JSON.parse(text);
  return text.includes(TIME) || text.includes(NUMBER) ? (revive(data) as Fields) : freeze(data);
}

function revive(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const fields = value as Fields;
  if (TIME in fields) return new Timestamp(...(fields[TIME] as [number, number]));
  if (NUMBER in fields) return Number(fields[NUMBER]);
  for (const name of Object.keys(fields)) fields[name] = revive(fields[name]);
  return Object.freeze(fields);
}
