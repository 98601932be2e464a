import { once } from '@/platform/once';
import {
  followRecords,
  inTurn,
  loadRecords,
  under,
  whenKept,
  type RecordChange,
} from '@/platform/recordStore';

import { isWorkedOut } from '../../access/documents';
import { serviceError } from '../app';
import { NotLoaded } from '../notLoaded';
import type { DocumentDraft, DocumentWrite, Fields } from '../types';
import { type Change, merging, setting } from './changes';
import { invalid } from './fields';
import { isOutlined, outlinedCollections, Outlines, OUTLINES } from './outlines';
import { Timestamp } from './timestamp';
import { compareTexts, freeze, fromText, isMap, sameValue, sizeOf, toText } from './values';

export interface StoredDocument {
  readonly id: string;
  readonly path: string;
  readonly data: Fields;
}

type Listener = (writes: DocumentWrite[]) => void;

const AREA = 'documents';
const LARGEST = 1_048_576;
/** Whoever asks for more at once gets the whole collection, which takes less time than so many single records. */
const FEW = 100;

const largeRanges = outlinedCollections.map((collection) => ({ area: AREA, ...under(collection) }));
/** All that lies before, between and after them. */
const otherRanges = [undefined, ...largeRanges].map((last, index) => ({
  area: AREA,
  after: last?.before,
  before: largeRanges[index]?.after,
}));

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

function having(fields: Fields): (document: Pick<StoredDocument, 'data'>) => boolean {
  const wanted = Object.entries(fields);
  return ({ data }) => wanted.every(([name, value]) => sameValue(data[name], value));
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

/**
 * Every document, with one record for each on the device. All of them are in memory, but for those of the large
 * collections: of these there are outlines until somebody asks for them. What is stored is frozen.
 */
export class DocumentStore {
  private readonly collections = new Map<string, Map<string, StoredDocument>>();
  private readonly outlines = new Outlines();
  private readonly listeners = new Set<Listener>();
  private readonly keptListeners = new Set<Listener>();
  private readonly wanted = new Set<string>();
  private reading: Promise<void> | undefined;
  private loaded = false;

  constructor() {
    const follow = (records: Map<string, Fields | null>) => {
      const writes = [...records].map(([path, data]) => {
        return { path, before: this.held(path)?.data, after: data ?? undefined };
      });
      this.takeOver(writes);
    };
    followRecords(AREA, follow, readDocument);
  }

  /** Comes first; everything else may be asked only afterwards. */
  readonly ready = once(async () => {
    const ranges = [...otherRanges, { area: OUTLINES }];
    const records = [...(await loadRecords(() => ranges, readDocument))];
    // Documents of the large collections are not among them: what has such a path is an outline.
    const isOutline = ([path]: [string, Fields]) => outlinedCollections.includes(placeOf(path).collection);
    records.filter((record) => !isOutline(record)).forEach(([path, data]) => this.put(path, data));
    const areOutlined = this.outlines.take(
      records.filter(isOutline).map(([path, data]) => [placeOf(path), data]),
    );
    // A new device has no documents at all.
    if (records.length && !areOutlined) await this.outlineAll();
    this.loaded = true;
  });

  /** For what was stored before there were outlines. */
  private async outlineAll(): Promise<void> {
    const documents = await loadRecords(() => largeRanges, readDocument);
    documents.forEach((data, path) => this.put(path, data));
    const places = [...documents.keys()].map(placeOf);
    // A full device makes them again at the next start.
    if (places.length) inTurn(() => this.outlines.changesFor(places)).catch(() => undefined);
  }

  get(path: string): StoredDocument | undefined {
    return this.held(path) ?? this.find([path])[0];
  }

  /** Those of these documents that exist. What is still on the device is read all at once. */
  find(paths: string[]): StoredDocument[] {
    const missing = paths.filter((path) => !this.held(path) && this.outlines.has(placeOf(path)));
    if (missing.length) throw new NotLoaded(missing[0]!, () => this.load(missing));
    return paths.flatMap((path) => this.held(path) ?? []);
  }

  /** What is asked for while the disk is busy is read in one step. */
  private load(paths: string[]): Promise<void> {
    paths.forEach((path) => this.wanted.add(path));
    return (this.reading ??= this.readWanted());
  }

  private async readWanted(): Promise<void> {
    let paths: string[] = [];
    const rangesOf = () => {
      paths = [...this.wanted];
      this.wanted.clear();
      this.reading = undefined;
      if (paths.length <= FEW) return paths.map((key) => ({ area: AREA, key }));
      return largeRanges.filter(({ after }) => paths.some((path) => path.startsWith(after)));
    };
    for (const [path, data] of await loadRecords(rangesOf, readDocument)) {
      // Somebody may have changed it meanwhile, or deleted it.
      if (!this.held(path) && this.outlines.has(placeOf(path))) this.put(path, data);
    }
    // One that can't be read is as good as gone.
    paths.filter((path) => !this.held(path)).forEach((path) => this.outlines.put(placeOf(path), undefined));
  }

  private held(path: string): StoredDocument | undefined {
    const { collection, id } = placeOf(path);
    return this.collections.get(collection)?.get(id);
  }

  /** The documents of a collection, or those that have these fields. */
  list(collection: string, where: Fields = {}): StoredDocument[] {
    const told = Object.entries(where).filter(([name]) => isOutlined(collection, [name]));
    const fitting = this.outlinesOf(collection)?.filter(having(Object.fromEntries(told)));
    const documents = fitting
      ? this.find(fitting.map(({ path }) => path))
      : [...(this.collections.get(collection)?.values() ?? [])];
    return documents.filter(having(where));
  }

  /** What is known of the documents of a large collection, until all of them are here. */
  outlinesOf(collection: string): StoredDocument[] | undefined {
    const outlines = this.outlines.list(collection);
    return outlines && outlines.length > (this.collections.get(collection)?.size ?? 0) ? outlines : undefined;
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
    if (!changed.length) return [];
    whenKept(() => this.keptListeners.forEach((listener) => listener(changed)));
    return [
      ...changed.map(recordChange),
      ...this.outlines.changesFor(changed.map(({ path }) => placeOf(path))),
    ];
  }

  fill(collection: string, documents: Map<string, Fields>): void {
    const stored = [...documents].map(
      ([id, data]) => [id, { id, path: `${collection}/${id}`, data: freeze(data) }] as const,
    );
    if (stored.length) this.collections.set(collection, new Map(stored));
    else this.collections.delete(collection);
  }

  private takeOver(writes: DocumentWrite[]): DocumentWrite[] {
    const changed = writes.filter(
      ({ path, before, after }) => !sameValue(before, after) || (!after && this.outlines.has(placeOf(path))),
    );
    changed.forEach(({ path, after }) => this.put(path, after));
    if (changed.length) {
      // A listener may change something itself, which must not happen inside another change.
      for (const listener of this.listeners) void Promise.resolve().then(() => listener(changed));
    }
    return changed;
  }

  private put(path: string, data: Fields | undefined): void {
    const place = placeOf(path);
    const { collection, id } = place;
    const documents = this.collections.get(collection) ?? new Map<string, StoredDocument>();
    this.collections.set(collection, documents);
    if (data) documents.set(id, { id, path, data });
    else documents.delete(id);
    this.outlines.put(place, data);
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
    const fits = having(where);
    const stored = this.store.list(collectionPath, where);
    const documents = new Map(stored.map((document) => [document.path, document]));
    for (const [path, data] of this.changed) {
      const { collection, id } = placeOf(path);
      if (collection !== collectionPath) continue;
      if (data && fits({ data })) documents.set(path, { id, path, data });
      else documents.delete(path);
    }
    return [...documents.values()].sort((a, b) => compareTexts(a.id, b.id));
  }

  outlines(collectionPath: string): StoredDocument[] {
    return this.store.outlinesOf(collectionPath) ?? this.store.list(collectionPath);
  }

  change(path: string, change: Change): void {
    this.changed.set(path, change(this.get(path), this.now));
  }

  /** What was there is read when the draft is done, for all of its documents at once. */
  set(path: string, data: Fields): void {
    this.changed.set(path, setting(data)(undefined, this.now));
  }

  merge(path: string, data: Fields): void {
    this.change(path, merging(data));
  }

  delete(path: string): void {
    this.changed.set(path, undefined);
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
    const stored = new Map(this.store.find([...this.changed.keys()]).map(({ path, data }) => [path, data]));
    return [...this.changed].map(([path, after]) => ({ path, before: stored.get(path), after }));
  }

  commit(): RecordChange[] {
    const writes = this.writes();
    this.filled.forEach((documents, collection) => this.store.fill(collection, documents));
    return this.store.commit(writes);
  }
}

export const documentStore = new DocumentStore();

export const findDocument = (path: string): Fields | undefined => documentStore.get(path)?.data;
