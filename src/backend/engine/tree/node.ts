import type { TreeValue } from '../types';

/**
 * A map of the tree: its keys in order and the values beside them. It never changes once it is made, so drafts,
 * listeners and snapshots share it, and whatever has stayed the same is still the same object.
 */
export interface Branch {
  readonly keys: readonly string[];
  readonly values: readonly Node[];
}

export type Node = null | boolean | number | string | Branch;

export const EMPTY: Branch = { keys: [], values: [] };

export function isBranch<T extends object>(node: T | null | boolean | number | string): node is T {
  return typeof node === 'object' && node !== null;
}

const INTEGER = /^-?\d+$/;
const LARGEST = 2_147_483_647;

/** The number that a key counts as, or NaN. */
function numberOf(key: string): number {
  if (!INTEGER.test(key)) return NaN;
  const number = Number(key);
  return number >= -LARGEST - 1 && number <= LARGEST ? number : NaN;
}

const isText = (key: string) => key.charCodeAt(0) > 57 || key.charCodeAt(key.length - 1) > 57;

/** Keys that are whole numbers come first, by size; then the others, letter by letter. */
export function compareKeys(a: string, b: string): number {
  if (a === b) return 0;
  // Most keys end in a letter or begin with one, which settles it fast.
  if (isText(a) && isText(b)) return a < b ? -1 : 1;
  const left = numberOf(a);
  const right = numberOf(b);
  if (left === left && right === right) return left - right || a.length - b.length;
  if (left === left) return -1;
  if (right === right) return 1;
  return a < b ? -1 : 1;
}

/** Where a key stands; when it is missing, the bitwise complement of where it would stand. */
function search(keys: readonly string[], key: string): number {
  let from = 0;
  let to = keys.length;
  while (from < to) {
    const middle = (from + to) >> 1;
    const order = compareKeys(keys[middle]!, key);
    if (order === 0) return middle;
    if (order < 0) from = middle + 1;
    else to = middle;
  }
  return ~from;
}

export function childOf(node: Node, key: string): Node {
  if (!isBranch(node)) return null;
  const index = search(node.keys, key);
  return index < 0 ? null : node.values[index]!;
}

export function nodeAt(node: Node, path: readonly string[]): Node {
  return path.reduce(childOf, node);
}

/** The same tree with another value at `path`. Maps that become empty vanish. */
export function replace(node: Node, path: readonly string[], value: Node, depth = 0): Node {
  if (depth === path.length) return value;
  const { keys, values } = isBranch(node) ? node : EMPTY;
  const key = path[depth]!;
  const index = search(keys, key);
  const before = index < 0 ? null : values[index]!;
  const after = replace(before, path, value, depth + 1);
  if (after === before) return node;
  if (after === null && keys.length === 1) return null;
  if (index < 0) return { keys: spliced(keys, ~index, 0, key), values: spliced(values, ~index, 0, after) };
  if (after === null) return { keys: spliced(keys, index, 1), values: spliced(values, index, 1) };
  return { keys, values: spliced(values, index, 1, after) };
}

function spliced<T>(list: readonly T[], index: number, removed: number, ...added: T[]): T[] {
  const copy = list.slice();
  copy.splice(index, removed, ...added);
  return copy;
}

/** The value as plain data of the caller's own, all maps as maps. */
export function toPlain(node: Node): TreeValue {
  if (!isBranch(node)) return node;
  const map: { [key: string]: TreeValue } = {};
  node.keys.forEach((key, index) => (map[key] = toPlain(node.values[index]!)));
  return map;
}

const POSITION = /^(?:0|[1-9]\d*)$/;

/** The value as the app reads it: a map whose keys are mostly the positions 0, 1, 2 … is a list. */
export function toValue(node: Node): unknown {
  if (!isBranch(node)) return node;
  const { keys, values } = node;
  const isList = Number(keys.at(-1)) < 2 * keys.length && keys.every((key) => POSITION.test(key));
  const value: Record<string, unknown> = isList ? ([] as unknown as Record<string, unknown>) : {};
  keys.forEach((key, index) => (value[key] = toValue(values[index]!)));
  return value;
}
