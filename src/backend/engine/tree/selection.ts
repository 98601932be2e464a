import { compareKeys, EMPTY, isBranch, nodeAt, type Branch, type Node } from './node';

export interface Bound {
  value: Node;
  key?: string;
  /** The bound itself is left out. */
  isOpen: boolean;
}

/** What a query asks for. Without an order the children come by key. */
export interface Selection {
  order?: 'key' | 'value' | { child: readonly string[] };
  start?: Bound;
  end?: Bound;
  limit?: { count: number; fromEnd: boolean };
}

export interface ChildEvent {
  type: 'child_removed' | 'child_added' | 'child_moved' | 'child_changed';
  key: string;
  node: Node;
  previousKey?: string | null;
}

/** null, false, true, numbers, texts, maps */
function rank(value: Node): number {
  if (value === null) return 0;
  if (typeof value === 'boolean') return value ? 2 : 1;
  return typeof value === 'number' ? 3 : typeof value === 'string' ? 4 : 5;
}

function compareValues(a: Node, b: Node): number {
  const order = rank(a) - rank(b);
  if (order || a === b || isBranch(a)) return order;
  return a! < b! ? -1 : 1;
}

/** What a child is ordered by. */
function measureOf({ order }: Selection, node: Node): Node {
  if (order === 'value') return node;
  return typeof order === 'object' ? nodeAt(node, order.child) : null;
}

function compareToBound(selection: Selection, key: string, node: Node, bound: Bound): number {
  if (selection.order === 'key') return compareKeys(key, bound.value as string);
  const order = compareValues(measureOf(selection, node), bound.value);
  return order || (bound.key === undefined ? 0 : compareKeys(key, bound.key));
}

function isWithin(selection: Selection, key: string, node: Node): boolean {
  const { start, end } = selection;
  const fromStart = start ? compareToBound(selection, key, node, start) : 1;
  const toEnd = end ? -compareToBound(selection, key, node, end) : 1;
  return (
    (fromStart > 0 || (fromStart === 0 && !start?.isOpen)) && (toEnd > 0 || (toEnd === 0 && !end?.isOpen))
  );
}

/** The stretch in which two lists of children differ: it starts at the same place and ends at one place in each. */
function difference(a: Branch, b: Branch): { from: number; endOfA: number; endOfB: number } {
  const isSame = (i: number, j: number) => a.values[i] === b.values[j] && a.keys[i] === b.keys[j];
  let from = 0;
  let endOfA = a.keys.length;
  let endOfB = b.keys.length;
  while (from < endOfA && from < endOfB && isSame(from, from)) from++;
  while (endOfA > from && endOfB > from && isSame(endOfA - 1, endOfB - 1)) {
    endOfA--;
    endOfB--;
  }
  return { from, endOfA, endOfB };
}

/** The children that a query shows, in its order. Following the tree costs little when few children change. */
export class View {
  /** The map that the query is about, as last seen. */
  private source = EMPTY;
  /** Its children within the bounds, in order, before the limit. */
  private keys: string[] = [];
  private values: Node[] = [];

  constructor(private readonly selection: Selection) {}

  /** What the query shows of `node`: children in the order of the query, or a plain value. */
  follow(node: Node): Node {
    const { order, start, end, limit } = this.selection;
    const isWhole = !start && !end && !limit;
    if (isWhole && (!order || !isBranch(node))) return node;
    this.update(isBranch(node) ? node : EMPTY);
    if (!this.keys.length) return null;
    const range = !limit ? [] : limit.fromEnd ? [-limit.count] : [0, limit.count];
    return { keys: this.keys.slice(...range), values: this.values.slice(...range) };
  }

  private update(node: Branch): void {
    const before = this.source;
    this.source = node;
    if (before === EMPTY) return this.fill(node);
    const { from, endOfA, endOfB } = difference(before, node);
    for (let index = from; index < endOfA; index++) this.takeOut(before.keys[index]!, before.values[index]!);
    for (let index = from; index < endOfB; index++) this.putIn(node.keys[index]!, node.values[index]!);
  }

  private takeOut(key: string, node: Node): void {
    if (!isWithin(this.selection, key, node)) return;
    const index = this.indexFor(key, node);
    this.keys.splice(index, 1);
    this.values.splice(index, 1);
  }

  private putIn(key: string, node: Node): void {
    if (!isWithin(this.selection, key, node)) return;
    const index = this.indexFor(key, node);
    this.keys.splice(index, 0, key);
    this.values.splice(index, 0, node);
  }

  /** Where a child stands in the order, or would stand. */
  private indexFor(key: string, node: Node): number {
    const measure = measureOf(this.selection, node);
    let from = 0;
    let to = this.keys.length;
    while (from < to) {
      const middle = (from + to) >> 1;
      const order = compareValues(measureOf(this.selection, this.values[middle]!), measure);
      if ((order || compareKeys(this.keys[middle]!, key)) < 0) from = middle + 1;
      else to = middle;
    }
    return from;
  }

  private fill({ keys, values }: Branch): void {
    const rows = keys
      .map((key, index) => ({
        key,
        node: values[index]!,
        measure: measureOf(this.selection, values[index]!),
      }))
      .filter(({ key, node }) => isWithin(this.selection, key, node))
      .sort((a, b) => compareValues(a.measure, b.measure) || compareKeys(a.key, b.key));
    this.keys = rows.map(({ key }) => key);
    this.values = rows.map(({ node }) => node);
  }
}

/** What has happened between two states of a query, in the order in which listeners are told. */
export function childEvents(selection: Selection, before: Node, after: Node): ChildEvent[] {
  const old = isBranch(before) ? before : EMPTY;
  const now = isBranch(after) ? after : EMPTY;
  const { from, endOfA, endOfB } = difference(old, now);
  const gone = new Map<string, Node>();
  for (let index = from; index < endOfA; index++) gone.set(old.keys[index]!, old.values[index]!);

  const added: ChildEvent[] = [];
  const moved: ChildEvent[] = [];
  const changed: ChildEvent[] = [];
  for (let index = from; index < endOfB; index++) {
    const key = now.keys[index]!;
    const node = now.values[index]!;
    const place = { key, node, previousKey: now.keys[index - 1] ?? null };
    const was = gone.get(key);
    gone.delete(key);
    if (was === undefined) added.push({ type: 'child_added', ...place });
    else if (was !== node) {
      changed.push({ type: 'child_changed', ...place });
      const hasMoved =
        selection.order === 'value' ||
        compareValues(measureOf(selection, was), measureOf(selection, node)) !== 0;
      if (hasMoved) moved.push({ type: 'child_moved', ...place });
    }
  }
  const removed = [...gone].map(([key, node]): ChildEvent => ({ type: 'child_removed', key, node }));
  return [...removed, ...added, ...moved, ...changed];
}
