import type { SetOptions } from 'firebase/firestore';

import { serviceError } from '../app';
import type { Fields } from '../types';
import { FieldPath, FieldValue, invalid, isPlain, namesOf, storable } from './fields';
import type { Timestamp } from './timestamp';
import { fieldOf, freeze, isMap } from './values';

/** Makes a document's new fields from those it finds; undefined stands for no document. */
export type Change = (before: Fields | undefined, now: Timestamp) => Fields | undefined;

interface FieldChange {
  field: string[];
  value: unknown;
}

export const removing: Change = () => undefined;

/** Replaces the document, or merges into it as the options say. */
export function setting(data: unknown, options: SetOptions = {}): Change {
  if ('mergeFields' in options && options.mergeFields) {
    const fields = documentOf(data, 'all');
    const changes = options.mergeFields.map((name) => {
      const field = namesOf(name as string | FieldPath);
      const value = fieldOf(fields, field);
      if (value !== undefined) return { field, value };
      throw invalid(`Field '${field.join('.')}' is to be merged but missing in the data`);
    });
    return (before, now) => apply(before, changes, now);
  }
  if ('merge' in options && options.merge) {
    const changes = Object.entries(documentOf(data, 'all')).flatMap(([name, value]) => leaves([name], value));
    return (before, now) => apply(before, changes, now);
  }
  const fields = documentOf(data, 'computed');
  return (_before, now) => freeze(settled(fields, undefined, now) as Fields);
}

/** Merges into nested maps; dotted names address nested fields. */
export function merging(data: unknown): Change {
  const changes = Object.entries(data as Fields).flatMap(([name, value]) => {
    const field = namesOf(name);
    return leaves(field, storable(value, 'all', name));
  });
  return (before, now) => apply(before, changes, now);
}

/** Replaces single fields of an existing document, given as a map or as names and values in turn. */
export function updating(first: unknown, ...more: unknown[]): Change {
  const changes = pairsOf(first, more).map(([name, value]) => {
    const field = namesOf(name);
    return {
      field,
      value: storable(value, value instanceof FieldValue ? 'all' : 'computed', field.join('.')),
    };
  });
  return (before, now) => {
    if (!before) throw serviceError('not-found', 'No document to update');
    return apply(before, changes, now);
  };
}

function pairsOf(first: unknown, more: unknown[]): [string | FieldPath, unknown][] {
  if (typeof first !== 'string' && !(first instanceof FieldPath)) {
    if (!isPlain(first)) throw invalid('Data must be an object');
    return Object.entries(first);
  }
  const [value, next, ...rest] = more;
  return [[first, value], ...(more.length > 1 ? pairsOf(next, rest) : [])];
}

function documentOf(data: unknown, allowed: 'computed' | 'all'): Fields {
  if (!isPlain(data)) throw invalid('Data must be an object');
  return storable(data, allowed) as Fields;
}

/** The fields that hold no further fields; an empty map replaces what is there. */
function leaves(field: string[], value: unknown): FieldChange[] {
  if (value instanceof FieldValue || !isMap(value) || !Object.keys(value).length) return [{ field, value }];
  return Object.entries(value).flatMap(([name, child]) => leaves([...field, name], child));
}

function apply(before: Fields = {}, changes: FieldChange[], now: Timestamp): Fields {
  const after = { ...before };
  for (const { field, value } of changes) {
    let parent = after;
    for (const name of field.slice(0, -1)) {
      const child = parent[name];
      parent = parent[name] = isMap(child) ? { ...child } : {};
    }
    const name = field.at(-1)!;
    const next = settled(value, fieldOf(parent, [name]), now);
    if (next === undefined) delete parent[name];
    else parent[name] = next;
  }
  return freeze(after);
}

/** Works out the field values in the data. Where a map is replaced, they find nothing. */
function settled(value: unknown, current: unknown, now: Timestamp): unknown {
  if (value instanceof FieldValue) return value.from(current, now);
  if (!isMap(value)) return value;
  const result: Fields = {};
  for (const name of Object.keys(value)) {
    const child = settled(value[name], undefined, now);
    if (child !== undefined) result[name] = child;
  }
  return result;
}
