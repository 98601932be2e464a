import type { RecordChange } from '@/platform/recordStore';

import { areaOf } from './messages';
import { compareKeys, childOf, isBranch, nodeAt, replace, toPlain, type Branch, type Node } from './node';
import { readPath, readValue, settle } from './values';

/**
 * Every map keeps its plain values in a record of its own, named after its path, down to this depth; there a record
 * holds all that is below. So a chat message (users/…/chatSessions/…/interactions/…) is one record, and so are the
 * user's balance and times.
 */
const WHOLE_FROM = 6;

export const placeOf = (name: string) => name.split('/').filter(Boolean);
const isPlain = (node: Node) => node !== null && !isBranch(node);
const entriesOf = (node: Node) =>
  isBranch(node) ? node.keys.map((key, index) => [key, node.values[index]!] as const) : [];
const keysOf = (node: Node) => (isBranch(node) ? node.keys : []);

/** Adds the names of the records that differ between two trees, of which only what is below `path` has changed. */
export function findChanged(
  before: Node,
  after: Node,
  path: readonly string[],
  found: Set<string>,
  place: readonly string[] = [],
): void {
  const name = place.join('/');
  if (place.length === WHOLE_FROM) {
    found.add(name);
    return;
  }
  const next = path[place.length];
  const keys = next === undefined ? new Set([...keysOf(before), ...keysOf(after)]) : [next];
  for (const key of keys) {
    const old = childOf(before, key);
    const now = childOf(after, key);
    if (old === now) continue;
    if (isPlain(old) || isPlain(now)) found.add(name);
    if (isBranch(old) || isBranch(now)) findChanged(old, now, path, found, [...place, key]);
  }
}

/**
 * What a change of the tree makes of a record. The texts are made only when they are needed. When something was removed
 * and nothing else, what is left around it may wait.
 */
export const recordChange = (name: string, before: Node, after: Node, isRemoval: boolean): RecordChange => ({
  area: areaOf(placeOf(name)),
  key: name,
  mayWait: isRemoval,
  get value() {
    return writeRecord(after, name);
  },
  get before() {
    return writeRecord(before, name);
  },
});

/** The text of a record, or null when there is nothing to keep. */
function writeRecord(root: Node, name: string): string | null {
  const place = placeOf(name);
  const node = nodeAt(root, place);
  if (!isBranch(node)) return null;
  if (place.length === WHOLE_FROM) return JSON.stringify(toPlain(node));
  const indexes = [...node.keys.keys()].filter((index) => isPlain(node.values[index]!));
  const own = {
    keys: indexes.map((index) => node.keys[index]!),
    values: indexes.map((index) => node.values[index]!),
  };
  return own.keys.length ? JSON.stringify(toPlain(own)) : null;
}

export function readRecord(text: string, name: string): Node {
  readPath(name);
  return settle(readValue(JSON.parse(text)), null, 0);
}

/** The same tree with one record as another tab of the browser has written it. */
export function takeOver(root: Node, name: string, record: Node): Node {
  const place = placeOf(name);
  const now = nodeAt(root, place);
  // A plain value here belongs to the record above.
  if (record === null && !isBranch(now)) return root;
  const maps = place.length === WHOLE_FROM ? [] : entriesOf(now).filter(([, node]) => isBranch(node));
  const next = finish(new Map([...maps, ...entriesOf(record)]));
  return replace(root, place, settle(next, now, 0));
}

type Growing = Map<string, Growing | Node>;

/** The tree that all its records make together. */
export function joinRecords(records: Map<string, Node>): Node {
  const root: Growing = new Map();
  for (const [name, own] of records) {
    let place = root;
    for (const key of placeOf(name)) {
      const next = place.get(key);
      const map: Growing = next instanceof Map ? next : new Map();
      place.set(key, map);
      place = map;
    }
    entriesOf(own).forEach(([key, node]) => place.set(key, node));
  }
  return finish(root);
}

/** Both trees in one. Where both have a plain value, the second holds. */
export function merge(a: Node, b: Node): Node {
  if (!isBranch(a) || !isBranch(b)) return b ?? a;
  const all: Growing = new Map(entriesOf(a));
  for (const [key, node] of entriesOf(b)) all.set(key, merge(childOf(a, key), node));
  return finish(all);
}

function finish(map: Growing): Node {
  const rows = [...map]
    .map(([key, value]) => [key, value instanceof Map ? finish(value) : value] as const)
    .filter(([, value]) => value !== null)
    .sort(([a], [b]) => compareKeys(a, b));
  if (!rows.length) return null;
  return { keys: rows.map(([key]) => key), values: rows.map(([, value]) => value) } satisfies Branch;
}
