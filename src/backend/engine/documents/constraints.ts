import type { OrderByDirection, WhereFilterOp } from 'firebase/firestore';

import { serviceError } from '../app';
import { checkId, type FieldPath, invalid, isId, namesOf, storable } from './fields';
import type { Cursor, Selection } from './query';
import { DocumentReference, Query } from './references';
import { DocumentSnapshot } from './snapshots';

/** One step in putting a query together. */
export type QueryConstraint = (selection: Selection) => Selection;

export function query(base: Query, ...constraints: QueryConstraint[]): Query {
  return new Query(
    base.firestore,
    constraints.reduce((selection, constraint) => constraint(selection), base.selection),
  );
}

const MOST_VALUES: Partial<Record<WhereFilterOp, number>> = {
  in: 30,
  'array-contains-any': 30,
  'not-in': 10,
};

export function where(name: string | FieldPath, operator: WhereFilterOp, value: unknown): QueryConstraint {
  const field = namesOf(name);
  const most = MOST_VALUES[operator];
  if (most && !(Array.isArray(value) && value.length > 0 && value.length <= most)) {
    throw invalid(`Invalid query. '${operator}' filters need a list of 1 to ${most} values`);
  }
  const wanted = most ? (value as unknown[]).map((one) => operand(one, field)) : operand(value, field);
  return (selection) => ({
    ...selection,
    filters: [...selection.filters, { field, operator, value: wanted }],
  });
}

function operand(value: unknown, field: string[]): unknown {
  if (!isId(field)) return storable(value);
  return checkId(value instanceof DocumentReference ? value.id : value);
}

export function orderBy(name: string | FieldPath, direction: OrderByDirection = 'asc'): QueryConstraint {
  const order = { field: namesOf(name), descending: direction === 'desc' };
  return (selection) => ({ ...selection, orders: [...selection.orders, order] });
}

const limiting =
  (last: boolean) =>
  (limit: number): QueryConstraint => {
    if (!(limit > 0)) throw invalid(`A limit must be a positive number, but it was: ${limit}`);
    return (selection) => ({ ...selection, limit, last });
  };

export const limit = limiting(false);
export const limitToLast = limiting(true);

const bounding =
  (bound: 'start' | 'end', inclusive: boolean) =>
  (...values: unknown[]): QueryConstraint => {
    const at =
      values[0] instanceof DocumentSnapshot ? placeOf(values[0]) : values.map((value) => storable(value));
    return (selection) => ({ ...selection, [bound]: { at, inclusive } });
  };

function placeOf({ id, ref, fields }: DocumentSnapshot): Cursor['at'] {
  if (!fields) throw serviceError('not-found', 'A document that does not exist cannot be a cursor');
  return { id, path: ref.path, data: fields };
}

export const startAt = bounding('start', true);
export const startAfter = bounding('start', false);
export const endAt = bounding('end', true);
export const endBefore = bounding('end', false);
