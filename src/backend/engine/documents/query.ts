import type { DocumentChangeType, WhereFilterOp } from 'firebase/firestore';

import type { DocumentWrite } from '../types';
import { checkId, documentId, invalid, isId } from './fields';
import { isOutlined } from './outlines';
import { documentStore, placeOf, type StoredDocument } from './store';
import { compareValues, fieldOf, kindOf, sameValue } from './values';

export interface Filter {
  field: string[];
  operator: WhereFilterOp;
  value: unknown;
}

export interface Order {
  field: string[];
  descending: boolean;
}

/** A place in the order: values for the first orders, or a document. */
export interface Cursor {
  at: unknown[] | StoredDocument;
  inclusive: boolean;
}

/** What a query asks for, as the app put it together. */
export interface Selection {
  collection: string;
  filters: Filter[];
  orders: Order[];
  start?: Cursor;
  end?: Cursor;
  limit?: number;
  /** The limit counts from the end. */
  last?: boolean;
}

const alike = (test: (order: number) => boolean) => (value: unknown, wanted: unknown) =>
  kindOf(value) === kindOf(wanted) && test(compareValues(value, wanted));
const contains = (list: unknown, wanted: unknown) =>
  Array.isArray(list) &&
  (typeof wanted === 'string' ? list.includes(wanted) : list.some((element) => sameValue(element, wanted)));

const tests: Record<WhereFilterOp, (value: unknown, wanted: unknown) => boolean> = {
  '==': alike((order) => order === 0),
  '!=': (value, wanted) => value !== null && compareValues(value, wanted) !== 0,
  '<': alike((order) => order < 0),
  '<=': alike((order) => order <= 0),
  '>': alike((order) => order > 0),
  '>=': alike((order) => order >= 0),
  in: (value, wanted) => contains(wanted, value),
  'not-in': (value, wanted) => value !== null && !contains(wanted, null) && !contains(wanted, value),
  'array-contains': contains,
  'array-contains-any': (list, wanted) => (wanted as unknown[]).some((value) => contains(list, value)),
};

/** A document has to hold what these filters compare, and is ordered by it. */
const ORDERING: WhereFilterOp[] = ['!=', '<', '<=', '>', '>=', 'not-in'];

const valueOf = (document: StoredDocument, field: string[]) =>
  isId(field) ? document.id : fieldOf(document.data, field);

/** A selection made ready to pick documents and put them in order. */
export interface Matcher {
  matches(document: StoredDocument): boolean;
  compare(a: StoredDocument, b: StoredDocument): number;
  /** So many from the start are shown, unless all of them are, or the last ones. */
  first: number | undefined;
  /** The part within the limit of all matching documents, which are in order. */
  shown(matching: StoredDocument[]): StoredDocument[];
}

export function matcherOf(selection: Selection): Matcher {
  const { filters, limit, last } = selection;
  const orders = completeOrders(selection);

  function compareTo(document: StoredDocument, values: unknown[]): number {
    for (const [index, value] of values.entries()) {
      const { field, descending } = orders[index]!;
      const order = compareValues(valueOf(document, field), value);
      if (order) return descending ? -order : order;
    }
    return 0;
  }

  function within(cursor: Cursor | undefined, direction: 1 | -1): (document: StoredDocument) => boolean {
    if (!cursor) return () => true;
    const values = valuesAt(cursor, selection, orders);
    return (document) => {
      const order = compareTo(document, values) * direction;
      return order > 0 || (order === 0 && cursor.inclusive);
    };
  }

  const afterStart = within(selection.start, 1);
  const beforeEnd = within(selection.end, -1);
  return {
    matches: (document) =>
      filters.every(({ field, operator, value }) => {
        const found = valueOf(document, field);
        return found !== undefined && tests[operator](found, value);
      }) &&
      orders.every(({ field }) => valueOf(document, field) !== undefined) &&
      afterStart(document) &&
      beforeEnd(document),
    compare(a, b) {
      for (const { field, descending } of orders) {
        const order = compareValues(valueOf(a, field), valueOf(b, field));
        if (order) return descending ? -order : order;
      }
      return 0;
    },
    first: last ? undefined : limit,
    shown: (matching) => (last ? matching.slice(-limit!) : matching.slice(0, limit)),
  };
}

/** After the orders asked for come the fields of the ordering filters, and at last the id. */
function completeOrders({ filters, orders }: Selection): Order[] {
  const descending = orders.at(-1)?.descending ?? false;
  const complete = [...orders];
  const add = (field: string[]) => {
    if (!complete.some((order) => sameValue(order.field, field))) complete.push({ field, descending });
  };
  filters
    .filter(({ field, operator }) => ORDERING.includes(operator) && !isId(field))
    .map(({ field }) => field)
    .sort(compareValues)
    .forEach(add);
  add(documentId().names);
  return complete;
}

function valuesAt({ at }: Cursor, selection: Selection, orders: Order[]): unknown[] {
  if (Array.isArray(at)) {
    if (at.length > selection.orders.length) {
      throw invalid('A cursor must not have more values than the query has orderBy() clauses');
    }
    return at.map((value, index) => (isId(orders[index]!.field) ? checkId(value) : value));
  }
  return orders.map(({ field }) => {
    const value = valueOf(at, field);
    if (value !== undefined) return value;
    throw invalid(
      `The document at the cursor has no field '${field.join('.')}', by which the query is ordered`,
    );
  });
}

/** The place of a document in an ordered list, or the place where it belongs. */
function placeIn(list: StoredDocument[], document: StoredDocument, { compare }: Matcher): number {
  let low = 0;
  let high = list.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (compare(list[middle]!, document) < 0) low = middle + 1;
    else high = middle;
  }
  return low;
}

/**
 * The documents among which a selection finds its own: those that it names, those whose outlines fit, or the whole
 * collection.
 */
export function candidatesFor(selection: Selection): StoredDocument[] {
  const { collection, filters, orders } = selection;
  const named = filters.find(({ field, operator }) => isId(field) && ['==', 'in'].includes(operator));
  if (named) {
    const ids = new Set([named.value].flat() as string[]);
    return documentStore.find([...ids].map((id) => `${collection}/${id}`));
  }
  const outlines = documentStore.outlinesOf(collection);
  if (!outlines) return documentStore.list(collection);
  const isTold = ({ field }: { field: string[] }) => isId(field) || isOutlined(collection, field);
  const fitting = [...filters, ...orders].every(isTold)
    ? select(outlines, matcherOf(selection))
    : outlines.filter(matcherOf({ collection, filters: filters.filter(isTold), orders: [] }).matches);
  return documentStore.find(fitting.map(({ path }) => path));
}

/** What a selection shows. Of a crowd, only those are put in order who may be among the first. */
export function select(documents: StoredDocument[], matcher: Matcher): StoredDocument[] {
  const { matches, compare, first } = matcher;
  if (first === undefined) return matcher.shown(documents.filter(matches).sort(compare));
  const found: StoredDocument[] = [];
  for (const document of documents) {
    if (!matches(document) || (found.length === first && compare(found.at(-1)!, document) < 0)) continue;
    found.splice(placeIn(found, document, matcher), 0, document);
    if (found.length > first) found.pop();
  }
  return found;
}

/** All documents of a selection in order, kept up to date write by write. */
export class Matching {
  private readonly documents: StoredDocument[];

  constructor(
    private readonly matcher: Matcher,
    documents: StoredDocument[],
  ) {
    this.documents = documents.filter(matcher.matches).sort(matcher.compare);
  }

  shown(): StoredDocument[] {
    return this.matcher.shown(this.documents);
  }

  update({ path, before, after }: DocumentWrite): void {
    const { matches } = this.matcher;
    const find = (document: StoredDocument) => placeIn(this.documents, document, this.matcher);
    const { id } = placeOf(path);
    const old = before && { id, path, data: before };
    const document = after && { id, path, data: after };
    if (old && matches(old)) this.documents.splice(find(old), 1);
    if (document && matches(document)) this.documents.splice(find(document), 0, document);
  }
}

export interface Difference {
  type: DocumentChangeType;
  document: StoredDocument;
  oldIndex: number;
  newIndex: number;
}

/** The steps from one result to the next; each index counts with the steps before it already taken. */
export function differences(
  before: StoredDocument[],
  after: StoredDocument[],
  matcher: Matcher,
): Difference[] {
  // Results mostly differ in a few places: what they share at both ends is left aside.
  let start = 0;
  while (start < before.length && before[start] === after[start]) start++;
  const shared = Math.min(before.length, after.length) - start;
  let end = 0;
  while (end < shared && before.at(-1 - end) === after.at(-1 - end)) end++;
  const current = before.slice(start, before.length - end);
  const wanted = after.slice(start, after.length - end);
  const old = new Map(current.map((document) => [document.id, document]));
  const kept = new Set(wanted.map(({ id }) => id));

  const step = (type: DocumentChangeType, document: StoredDocument): Difference => {
    const previous = old.get(document.id);
    const oldIndex = previous ? placeIn(current, previous, matcher) : -1;
    if (previous) current.splice(oldIndex, 1);
    const newIndex = type === 'removed' ? -1 : placeIn(current, document, matcher);
    if (type !== 'removed') current.splice(newIndex, 0, document);
    const place = (index: number) => (index < 0 ? index : index + start);
    return { type, document, oldIndex: place(oldIndex), newIndex: place(newIndex) };
  };
  return [
    ...[...current].filter(({ id }) => !kept.has(id)).map((document) => step('removed', document)),
    ...wanted.filter(({ id }) => !old.has(id)).map((document) => step('added', document)),
    ...wanted
      .filter((document) => old.has(document.id) && old.get(document.id) !== document)
      .map((document) => step('modified', document)),
  ];
}
