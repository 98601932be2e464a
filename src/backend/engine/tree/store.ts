import { once } from '@/platform/once';
import { followRecords, loadRecords, tellAfterwards, under, whenKept } from '@/platform/recordStore';

import type { TreeDraft } from '../types';
import { areaOf, LoadedPlaces } from './messages';
import { replace, toPlain, type Node } from './node';
import { pushKey } from './pushKey';
import { findChanged, joinRecords, merge, placeOf, readRecord, recordChange, takeOver } from './records';
import { readPath, readValue, settle, type Incoming } from './values';

export interface Draft extends TreeDraft {
  /** Writes a value that has been read and checked already. */
  put(path: readonly string[], value: Incoming): void;
}

export interface NodeWrite {
  path: readonly string[];
  before: Node;
  after: Node;
}

/** The realtime tree: in memory but for the messages that nobody has asked for, and on the device in small records. */
export function createTreeStore() {
  let root: Node = null;
  let isOpen = false;
  const loaded = new LoadedPlaces(load);
  const listeners = new Set<() => void>();
  const keptListeners = new Set<(writes: NodeWrite[]) => void>();
  const tell = () => listeners.forEach((listener) => listener());

  function follow(records: Map<string, Node>) {
    if (!isOpen) return;
    for (const [name, record] of records) {
      const place = placeOf(name);
      const isHere = areaOf(place) === 'tree' || loaded.missingFor(place) === undefined;
      if (isHere) root = takeOver(root, name, record);
    }
    tellAfterwards(tell);
  }
  followRecords<Node>('tree', follow, readRecord);
  followRecords<Node>('messages', follow, readRecord);

  async function load(path: readonly string[]): Promise<void> {
    const place = loaded.missingFor(path);
    if (place === undefined) return;
    const range = { area: 'messages', ...(place && under(place)) };
    const messages = joinRecords(await loadRecords(() => [range], readRecord));
    // Somebody else may have loaded it meanwhile, and changed it since.
    if (loaded.missingFor(path) === undefined) return;
    root = merge(root, messages);
    loaded.add(place);
  }

  return {
    /** Comes first; everything else may be asked only afterwards. */
    ready: once(async () => {
      root = joinRecords(await loadRecords('tree', readRecord));
      isOpen = true;
    }),

    isLoaded: (path: readonly string[]): boolean => isOpen && loaded.missingFor(path) === undefined,

    at: (path: readonly string[]): Node => loaded.read(root, path),

    draft(): Draft {
      if (!isOpen) throw new Error('The tree has not been loaded');
      const base = root;
      const now = Date.now();
      const writes: NodeWrite[] = [];
      let draft = root;

      function put(path: readonly string[], incoming: Incoming): void {
        const before = loaded.read(draft, path);
        const after = settle(incoming, before, now);
        if (after === before) return;
        draft = replace(draft, path, after);
        writes.push({ path, before, after });
      }

      return {
        put,
        get: (path) => toPlain(loaded.read(draft, readPath(path))),
        set: (path, value) => put(readPath(path), readValue(value)),
        push(path, value) {
          const key = pushKey();
          put([...readPath(path), key], readValue(value));
          return key;
        },
        commit() {
          const before = root;
          const after =
            root === base
              ? draft
              : writes.reduce((tree, write) => replace(tree, write.path, write.after), root);
          const names = new Set<string>();
          writes.forEach(({ path }) => findChanged(before, after, path, names));
          root = after;
          if (writes.length) {
            whenKept(() => keptListeners.forEach((listener) => listener(writes)));
            tellAfterwards(tell);
          }
          const isRemoval = writes.every((write) => write.after === null);
          return [...names].map((name) => recordChange(name, before, after, isRemoval));
        },
      };
    },

    /** Hears of every change in memory, also of one that is taken back. */
    onChanged(listener: () => void): void {
      listeners.add(listener);
    },

    /** Hears of this app's own writes once they are on the device. */
    onKept(listener: (writes: NodeWrite[]) => void): void {
      keptListeners.add(listener);
    },
  };
}

export const treeStore = createTreeStore();
