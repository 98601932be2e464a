import { once } from '@/platform/once';
import { followRecords, loadRecords, type RecordChange } from '@/platform/recordStore';

import type { DocumentDraft, DocumentWrite, Fields } from '../types';
import { type Change, merging, removing, setting } from './changes';
import { invalid } from './fields';
import { Timestamp } from './timestamp';
import { compareTexts, fromText, sameValue, toText } from './values';

export interface StoredDocument {
  readonly id: string;
  readonly path: string;
  readonly data: Fields;
}

/** The writes of other tabs of the browser are not our own. */
type Listener = (writes: DocumentWrite[], isOwn: boolean) => void;

const AREA = 'documents';

export function placeOf(path: string): { collection: string; id: string } {
  const names = path.split('/');
  if (names.length % 2 || names.includes('')) throw invalid(`Invalid document path: ${path}`);
  return { collection: names.slice(0, -1).join('/'), id: names.at(-1)! };
}

/** Every document, in memory, with one record for each on the device. What is stored is frozen. */
export class DocumentStore {
  private readonly collections = new Map<string, Map<string, StoredDocument>>();
  private readonly listeners = new Set<Listener>();
  private loaded = false;

  constructor() {
    followRecords(AREA, (records) => {
      if (!this.loaded) return;
      const writes = [...records].map(([path, text]) =>
        this.writeOf(path, text ? fromText(text) : undefined),
      );
      this.takeOver(writes, false);
    });
  }

  /** Loads the documents at the first call; everything else may be asked only afterwards. */
  readonly ready = once(async () => {
    for (const [path, data] of await loadRecords(AREA, fromText)) this.put(path, data);
    this.loaded = true;
  });

  get(path: string): StoredDocument | undefined {
    const { collection, id } = placeOf(path);
    return this.collections.get(collection)?.get(id);
  }

  list(collectionPath: string): StoredDocument[] {
    return [...(this.collections.get(collectionPath)?.values() ?? [])];
  }

  pathsUnder(path: string): string[] {
    const collections = [...this.collections].filter(([collection]) => collection.startsWith(`${path}/`));
    return collections.flatMap(([, documents]) => [...documents.values()].map((document) => document.path));
  }

  draft(): Draft {
    if (!this.loaded) throw new Error('ready() must be awaited before the documents are changed');
    return new Draft(this);
  }

  /** The listener hears of each later commit, after the step in which it happened. */
  onWritten(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** Takes over what differs from the stored documents, and returns what is to be kept on the device. */
  commit(writes: DocumentWrite[]): RecordChange[] {
    return this.takeOver(writes, true).map(({ path }) => this.recordOf(path));
  }

  writeOf(path: string, after: Fields | undefined): DocumentWrite {
    return { path, before: this.get(path)?.data, after };
  }

  private takeOver(writes: DocumentWrite[], isOwn: boolean): DocumentWrite[] {
    const changed = writes.filter(({ before, after }) => !sameValue(before, after));
    changed.forEach(({ path, after }) => this.put(path, after));
    if (changed.length) {
      // A listener may change something itself, which must not happen inside another change.
      for (const listener of this.listeners) void Promise.resolve().then(() => listener(changed, isOwn));
    }
    return changed;
  }

  /** The text is made when it is saved, so an older one never replaces a newer one. */
  private recordOf(path: string): RecordChange {
    const current = () => this.get(path)?.data;
    return {
      area: AREA,
      key: path,
      get value() {
        const data = current();
        return data ? toText(data) : null;
      },
    };
  }

  private put(path: string, data: Fields | undefined): void {
    const { collection, id } = placeOf(path);
    const documents = this.collections.get(collection) ?? new Map<string, StoredDocument>();
    this.collections.set(collection, documents);
    if (data) documents.set(id, { id, path, data });
    else documents.delete(id);
  }
}

export class Draft implements DocumentDraft {
  private readonly changed = new Map<string, Fields | undefined>();
  private readonly now = Timestamp.now();

  constructor(private readonly store: DocumentStore) {}

  get(path: string): Fields | undefined {
    return this.changed.has(path) ? this.changed.get(path) : this.store.get(path)?.data;
  }

  list(collectionPath: string): StoredDocument[] {
    const documents = new Map(this.store.list(collectionPath).map((document) => [document.path, document]));
    for (const [path, data] of this.changed) {
      const { collection, id } = placeOf(path);
      if (collection !== collectionPath) continue;
      if (data) documents.set(path, { id, path, data });
      else documents.delete(path);
    }
    return [...documents.values()].sort((a, b) => compareTexts(a.id, b.id));
  }

  change(path: string, change: Change): void {
    this.changed.set(path, change(this.get(path), this.now));
  }

  set(path: string, data: Fields): void {
    this.change(path, setting(data));
  }

  merge(path: string, data: Fields): void {
    this.change(path, merging(data));
  }

  delete(path: string): void {
    this.change(path, removing);
  }

  deleteTree(path: string): void {
    const inside = [...this.store.pathsUnder(path), ...this.changed.keys()];
    inside.filter((other) => other.startsWith(`${path}/`)).forEach((other) => this.delete(other));
    this.delete(path);
  }

  writes(): DocumentWrite[] {
    return [...this.changed].map(([path, after]) => this.store.writeOf(path, after));
  }

  commit(): RecordChange[] {
    return this.store.commit(this.writes());
  }
}

export const documentStore = new DocumentStore();
