import { once } from '@/platform/once';
import { followRecords, loadRecords, type RecordChange } from '@/platform/recordStore';

import type { TreeDraft, TreeWrite } from '../types';
import { nodeAt, replace, toPlain, type Node } from './node';
import { pushKey } from './pushKey';
import { findChanged, joinRecords, readRecord, takeOver, writeRecord } from './records';
import { readPath, readValue, settle, type Incoming } from './values';

const AREA = 'tree';

export interface Draft extends TreeDraft {
  /** Writes a value that has been read and checked already. */
  put(path: readonly string[], value: Incoming): void;
}

/** The realtime tree: in memory as a whole, and on the device in small records. */
export function createTreeStore() {
  let root: Node = null;
  let isLoaded = false;
  const listeners = new Set<(writes: TreeWrite[]) => void>();

  followRecords(AREA, (records) => {
    if (!isLoaded) return;
    for (const [name, text] of records) root = takeOver(root, name, text === null ? null : readRecord(text));
    // They are no writes of ours, from which something would follow here.
    listeners.forEach((listener) => listener([]));
  });

  /** The text is made at the moment of saving, so an older state can never overwrite a newer one. */
  const recordChange = (key: string): RecordChange => ({
    area: AREA,
    key,
    get value() {
      return writeRecord(root, key);
    },
  });

  return {
    /** Loads the tree at the first call; everything else may be asked only afterwards. */
    ready: once(async () => {
      root = joinRecords(await loadRecords(AREA, readRecord));
      isLoaded = true;
    }),

    at(path: readonly string[]): Node {
      return nodeAt(root, path);
    },

    draft(): Draft {
      if (!isLoaded) throw new Error('The tree has not been loaded');
      const base = root;
      const now = Date.now();
      const writes: { path: readonly string[]; value: Node }[] = [];
      let draft = root;

      function put(path: readonly string[], incoming: Incoming): void {
        const before = nodeAt(draft, path);
        const value = settle(incoming, before, now);
        if (value === before) return;
        draft = replace(draft, path, value);
        writes.push({ path, value });
      }

      return {
        put,
        get: (path) => toPlain(nodeAt(draft, readPath(path))),
        set: (path, value) => put(readPath(path), readValue(value)),
        push(path, value) {
          const key = pushKey();
          put([...readPath(path), key], readValue(value));
          return key;
        },
        commit() {
          const before = root;
          root =
            root === base
              ? draft
              : writes.reduce((tree, { path, value }) => replace(tree, path, value), root);
          const names = new Set<string>();
          writes.forEach(({ path }) => findChanged(before, root, path, names));
          const told = writes.map(({ path, value }) => ({ path: path.join('/'), value: toPlain(value) }));
          if (told.length) listeners.forEach((listener) => listener(told));
          return [...names].map(recordChange);
        },
      };
    },

    onWritten(listener: (writes: TreeWrite[]) => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export const treeStore = createTreeStore();
