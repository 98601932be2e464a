import type { RecordChange } from '@/platform/recordStore';

import type { Caller } from './app';

/** A document's fields as they are kept: plain values, dates as the database's own timestamps. */
export type Fields = Record<string, unknown>;

/** A value of the realtime tree: null, a number, text, truth value, or a map of them without empties. */
export type TreeValue = null | boolean | number | string | { [key: string]: TreeValue };

export interface DocumentWrite {
  path: string;
  before: Fields | undefined;
  after: Fields | undefined;
}

export interface TreeWrite {
  path: string;
  before: TreeValue;
  value: TreeValue;
}

/**
 * Changes that are prepared side by side with the data and then taken over in one step.
 * Reads see the changes of the same draft.
 */
export interface DocumentDraft {
  get(path: string): Fields | undefined;
  /** The documents of a collection, or those among them that have these fields. */
  list(collectionPath: string, where?: Fields): { id: string; path: string; data: Fields }[];
  /** What there was in a large collection before this change; of each, the fields by which lists find it are certain. */
  outlines(collectionPath: string): { id: string; data: Fields }[];
  /** Replaces the document. Field values such as `serverTimestamp()` and `increment(1)` work as in the app. */
  set(path: string, data: Fields): void;
  /** Merges into nested maps; dotted names address nested fields. Creates the document when it is missing. */
  merge(path: string, data: Fields): void;
  delete(path: string): void;
  /** Deletes the document, if there is one, and every document in the collections under it. */
  deleteTree(path: string): void;
  /**
   * Puts these documents in place of a collection that is worked out, all at once: for many of them, of which nobody
   * who listens needs to hear one by one.
   */
  fill(collectionPath: string, documents: Map<string, Fields>): void;
  /** Takes the changes over, tells the listeners, and returns what is to be kept on the device. */
  commit(): RecordChange[];
}

export interface TreeDraft {
  get(path: string): TreeValue;
  set(path: string, value: unknown): void;
  /** Adds a child under a new key in order of creation, and returns the key. */
  push(path: string, value: unknown): string;
  commit(): RecordChange[];
}

/** Both databases as a function of the back end sees them: no rules, and one step for all changes. */
export interface Change {
  documents: Omit<DocumentDraft, 'commit'>;
  tree: Omit<TreeDraft, 'commit'>;
}

/**
 * What the rules are asked about a document. `after` is absent for reads and deletions. For a list, the path is that
 * of the collection, and `before` holds the fields that the query itself makes certain.
 */
export interface DocumentRequest {
  caller: Caller | null;
  operation: 'get' | 'list' | 'create' | 'update' | 'delete';
  path: string;
  before: Fields | undefined;
  after: Fields | undefined;
  /** Any document as it is stored, whoever may see it. */
  read: (path: string) => Fields | undefined;
}

/** What the rules are asked about a place in the realtime tree. */
export interface TreeRequest {
  caller: Caller | null;
  operation: 'read' | 'write';
  path: string;
  /** What a write would replace; null for reads. */
  before: TreeValue;
  /** What a write would leave there; null for reads. */
  value: TreeValue;
  /** Any place as a write would leave it; only for writes. */
  readNode?: (path: string) => TreeValue;
  /** Any document as it is stored; only for writes. */
  read?: DocumentRequest['read'];
}

export interface FileRequest {
  caller: Caller | null;
  operation: 'read' | 'write' | 'delete';
  path: string;
  size: number;
  contentType: string;
}
