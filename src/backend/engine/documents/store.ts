import { once } from '@/platform/once';
import { followRecords, loadRecords, under, whenKept, type RecordChange } from '@/platform/recordStore';

import { isWorkedOut } from '../../access/documents';
import { serviceError } from '../app';
import type { DocumentDraft, DocumentWrite, Fields } from '../types';
import { type Change, merging, removing, setting } from './changes';
import { invalid } from './fields';
import { Timestamp } from './timestamp';
import { compareTexts, freeze, fromText, isMap, sameValue, sizeOf, toText } from './values';

export interface StoredDocument {
  readonly id: string;
  readonly path: string;
  readonly data: Fields;
}

type Listener = (writes: DocumentWrite[]) => void;

const AREA = 'documents';
/** They may be many, and no screen but those that show them waits for them. */
const CROWD = 'publicSessionCharacters';
const LARGEST = 1_048_576;

export function placeOf(path: string): { collection: string; id: string } {
  const names = path.split('/');
  if (names.length % 2 || names.includes('')) throw invalid(`Invalid document path: ${path}`);
  const end = path.lastIndexOf('/');
  return { collection: path.slice(0, end), id: path.slice(end + 1) };
}

function readDocument(text: string, path: string): Fields {
  placeOf(path);
  const data = fromText(text);
  if (!isMap(data)) throw invalid(`No document: ${path}`);
  return data;
}

function checkSize({ path, after }: DocumentWrite): void {
  const size = after ? sizeOf(path.split('/')) + sizeOf(after) + 48 : 0;
  if (size <= LARGEST) return;
  const message = `Document '${path}' cannot be written because its size (${size} bytes) exceeds the maximum allowed size of ${LARGEST} bytes.`;
  throw serviceError('invalid-argument', message);
}

/** The texts are made only when they are needed. */
const recordChange = ({ path, before, after }: DocumentWrite): RecordChange => ({
  area: AREA,
  key: path,
  get value() {
    return after ? toText(after) : null;
  },
  get before() {
    return before ? toText(before) : null;
  },
});

/** Every document, in memory, with one record for each on the device. What is stored is frozen. */
export class DocumentStore {
  private readonly collections = new Map<string, Map<string, StoredDocument>>();
  private readonly listeners = new Set<Listener>();
  private readonly keptListeners = new Set<Listener>();
  private loaded = false;

  constructor() {
    const follow = (records: Map<string, Fields | null>) => {
      this.takeOver([...records].map(([path, data]) => this.writeOf(path, data ?? undefined)));
    };
    followRecords(AREA, follow, readDocument);
  }

  /** Loads all but the public characters at the first call; everything else may be asked only afterwards. */
  readonly ready = once(async () => {
    const { after, before } = under(CROWD);
    const [first, last] = [{ before: after }, { after: before }];
    for (const range of [first, last]) {
      this.hold(await loadRecords({ area: AREA, ...range }, readDocument));
    }
    this.loaded = true;
  });

  readonly crowdReady = once(async () => {
    await this.ready();
    this.hold(await loadRecords({ area: AREA, ...under(CROWD) }, readDocument));
  });

  private hold(documents: Map<string, Fields>): void {
    documents.forEach((data, path) => this.put(path, data));
  }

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

  /** The listener hears of each later change in memory, after the step in which it happened. */
  onWritten(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** Hears of this app's own writes once they are on the device. */
  onKept(listener: Listener): void {
    this.keptListeners.add(listener);
  }

  /** Takes over what differs from the stored documents, and returns what is to be kept on the device. */
  commit(writes: DocumentWrite[]): RecordChange[] {
    const kept = new Set(writes.filter(({ path }) => !isWorkedOut(path)));
    kept.forEach(checkSize);
    const changed = this.takeOver(writes).filter((write) => kept.has(write));
    if (changed.length) whenKept(() => this.keptListeners.forEach((listener) => listener(changed)));
    return changed.map(recordChange);
  }

  writeOf(path: string, after: Fields | undefined): DocumentWrite {
    return { path, before: this.get(path)?.data, after };
  }

  fill(collection: string, documents: Map<string, Fields>): void {
    const stored = [...documents].map(
      ([id, data]) => [id, { id, path: `${collection}/${id}`, data: freeze(data) }] as const,
    );
    if (stored.length) this.collections.set(collection, new Map(stored));
    else this.collections.delete(collection);
  }

  private takeOver(writes: DocumentWrite[]): DocumentWrite[] {
    const changed = writes.filter(({ before, after }) => !sameValue(before, after));
    changed.forEach(({ path, after }) => this.put(path, after));
    if (changed.length) {
      // A listener may change something itself, which must not happen inside another change.
      for (const listener of this.listeners) void Promise.resolve().then(() => listener(changed));
    }
    return changed;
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
  private readonly filled = new Map<string, Map<string, Fields>>();
  private readonly now = Timestamp.now();

  constructor(private readonly store: DocumentStore) {}

  get(path: string): Fields | undefined {
    return this.changed.has(path) ? this.changed.get(path) : this.store.get(path)?.data;
  }

  list(collectionPath: string, where: Fields = {}): StoredDocument[] {
    const wanted = Object.entries(where);
    const fits = (data: Fields) => wanted.every(([field, value]) => sameValue(data[field], value));
    const stored = this.store.list(collectionPath).filter(({ data }) => fits(data));
    const documents = new Map(stored.map((document) => [document.path, document]));
    for (const [path, data] of this.changed) {
      const { collection, id } = placeOf(path);
      if (collection !== collectionPath) continue;
      if (data && fits(data)) documents.set(path, { id, path, data });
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

  fill(collectionPath: string, documents: Map<string, Fields>): void {
    this.filled.set(collectionPath, documents);
  }

  writes(): DocumentWrite[] {
    return [...this.changed].map(([path, after]) => this.store.writeOf(path, after));
  }

  commit(): RecordChange[] {
    this.filled.forEach((documents, collection) => this.store.fill(collection, documents));
    return this.store.commit(this.writes());
  }
}

export const documentStore = new DocumentStore();

export const findDocument = (path: string): Fields | undefined => documentStore.get(path)?.data;
