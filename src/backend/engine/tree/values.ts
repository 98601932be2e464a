import { childOf, compareKeys, isBranch, type Branch, type Node } from './node';

/** A value that is settled only when it is written: the server's time, or a number added to what is there. */
interface Pending {
  pending: 'timestamp' | number;
}

interface PendingBranch {
  keys: string[];
  values: Incoming[];
}

export type Incoming = Node | Pending | PendingBranch;

// The database's own rule for names, and the one name that a map can't have here.
// eslint-disable-next-line no-control-regex
const UNFIT_KEY = /^(?:__proto__)?$|[.#$[\]/\u0000-\u001f\u007f]/;
const DEEPEST = 32;

function checkKey(key: string): string {
  if (!UNFIT_KEY.test(key)) return key;
  throw new Error(`"${key}" is no key: keys are not empty and hold none of . # $ [ ] /`);
}

/** The keys of a path; extra slashes do not count. */
export function readPath(path: string): string[] {
  return path.split('/').filter(Boolean).map(checkKey);
}

/** Takes a copy of what the app or a function writes, and refuses what the database cannot keep. */
export function readValue(value: unknown, place: readonly string[] = []): Incoming {
  const refuse = (what: string): never => {
    throw new Error(`The value holds ${what} at "${place.join('/')}"`);
  };
  if (value === null || typeof value === 'boolean' || typeof value === 'string') return value;
  if (typeof value === 'number') return Number.isFinite(value) ? value : refuse(String(value));
  if (typeof value !== 'object') return refuse(value === undefined ? 'undefined' : `a ${typeof value}`);
  if (place.length > DEEPEST) return refuse('too many levels');
  if ('.sv' in value) return readPending(value['.sv']) ?? refuse('an unknown server value');

  const children = Object.entries(value)
    .map(([key, child]) => [checkKey(key), readValue(child, [...place, key])] as const)
    .filter(([, child]) => child !== null)
    .sort(([a], [b]) => compareKeys(a, b));
  return children.length
    ? { keys: children.map(([key]) => key), values: children.map(([, child]) => child) }
    : null;
}

function readPending(kind: unknown): Pending | undefined {
  if (kind === 'timestamp') return { pending: kind };
  const amount = (kind as { increment?: unknown } | null)?.increment;
  return Number.isFinite(amount) ? { pending: amount as number } : undefined;
}

/** The value as it will stand in the tree. What equals the value before it stays the same object. */
export function settle(value: Incoming, before: Node, now: number): Node {
  if (!isBranch<Pending | PendingBranch | Branch>(value) || value === before) return value as Node;
  if ('pending' in value) {
    if (value.pending === 'timestamp') return now;
    return typeof before === 'number' ? before + value.pending : value.pending;
  }
  const { keys } = value;
  const values = value.values.map((child, index) => settle(child, childOf(before, keys[index]!), now));
  const isSame =
    isBranch(before) &&
    before.keys.length === keys.length &&
    keys.every((key, index) => before.keys[index] === key && before.values[index] === values[index]);
  return isSame ? before : { keys, values };
}
