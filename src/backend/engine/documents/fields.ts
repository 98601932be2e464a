import { serviceError } from '../app';
import type { Fields } from '../types';
import { Timestamp } from './timestamp';
import { sameValue } from './values';

export const invalid = (message: string) => serviceError('invalid-argument', message);

/** Names one field by its way through nested maps; the names may hold any character. */
export class FieldPath {
  readonly names: string[];

  constructor(...names: string[]) {
    names.forEach(checkName);
    this.names = names;
  }

  isEqual(other: FieldPath): boolean {
    return sameValue(this.names, other.names);
  }
}

const ID = '__name__';

/** Stands for the document's id in filters and orders. */
export function documentId(): FieldPath {
  return Object.assign(new FieldPath(), { names: [ID] });
}

export const isId = (field: string[]) => field[0] === ID;

export function checkId(value: unknown): string {
  if (typeof value === 'string' && value && !value.includes('/')) return value;
  throw invalid(`Invalid query. Where it uses documentId() it needs a document ID, but it was: ${value}`);
}

/** The names in a field path or in a text like "settings.voice". */
export function namesOf(field: string | FieldPath): string[] {
  if (field instanceof FieldPath) return field.names;
  if (/[~*/[\]]/.test(field)) {
    throw invalid(`Invalid field path (${field}). Paths must not contain '~', '*', '/', '[', or ']'`);
  }
  const names = field.split('.');
  names.forEach(checkName);
  return names;
}

function checkName(name: string): void {
  if (!name) throw invalid('Document fields must not be empty');
  if (/^__.*__$/s.test(name)) throw invalid('Document fields cannot begin and end with "__"');
}

/** A field's new value that the database works out from the one it finds; undefined removes the field. */
export class FieldValue {
  constructor(
    readonly name: string,
    readonly from: (current: unknown, now: Timestamp) => unknown,
  ) {}
}

const removal = new FieldValue('deleteField', () => undefined);

export const deleteField = () => removal;

export const serverTimestamp = () => new FieldValue('serverTimestamp', (_current, now) => now);

export const increment = (by: number) =>
  new FieldValue('increment', (current) => (typeof current === 'number' ? current + by : by));

export function arrayUnion(...elements: unknown[]): FieldValue {
  const added = storable(elements) as unknown[];
  return new FieldValue('arrayUnion', (current) =>
    added.reduce<unknown[]>(
      (list, element) => (list.some((other) => sameValue(other, element)) ? list : [...list, element]),
      Array.isArray(current) ? current : [],
    ),
  );
}

export function arrayRemove(...elements: unknown[]): FieldValue {
  const removed = storable(elements) as unknown[];
  return new FieldValue('arrayRemove', (current) =>
    Array.isArray(current)
      ? current.filter((element) => !removed.some((other) => sameValue(other, element)))
      : [],
  );
}

/** Which field values may stand in the data: none, all, or all but the removal. */
type Allowed = 'none' | 'computed' | 'all';

/** A copy of what a caller gave, fit to be stored; anything else is refused. */
export function storable(value: unknown, allowed: Allowed = 'none', place = ''): unknown {
  const type = typeof value;
  if (value === null || type === 'string' || type === 'number' || type === 'boolean') return value;
  // The hosted database keeps microseconds.
  if (value instanceof Timestamp) {
    return new Timestamp(value.seconds, value.nanoseconds - (value.nanoseconds % 1000));
  }
  if (value instanceof Date) return Timestamp.fromDate(value);
  if (value instanceof FieldValue && (allowed === 'all' || (allowed === 'computed' && value !== removal))) {
    return value;
  }
  if (Array.isArray(value) && !value.some(Array.isArray)) {
    return Array.from(value, (element) => storable(element, 'none', place));
  }
  if (isPlain(value)) {
    const copy: Fields = {};
    for (const name of Object.keys(value)) {
      checkName(name);
      copy[name] = storable((value as Fields)[name], allowed, place ? `${place}.${name}` : name);
    }
    return copy;
  }
  throw invalid(`Unsupported field value: ${describe(value)}${place && ` (found in field ${place})`}`);
}

export function isPlain(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

function describe(value: unknown): string {
  if (value instanceof FieldValue) return `${value.name}()`;
  if (Array.isArray(value)) return 'a nested array';
  return typeof value === 'object' ? `a custom ${value?.constructor.name} object` : typeof value;
}
