import { whenKept, type RecordChange } from '@/platform/recordStore';

import type { Fields } from '../types';
import type { StoredDocument } from './store';
import { pick, sameValue, toText } from './values';

export const OUTLINES = 'outlines';

/**
 * The collections that may be large, in the order of their names, and the fields by which lists find and sort their
 * documents. These have no collections of their own.
 */
const OUTLINED = new Map(
  Object.entries({
    publicSessionCharacters: [
      'isPublic',
      'isOfficial',
      'hiddenFromHome',
      'createdAt',
      'likeCount',
      'settings.aiResponseLanguage',
      'settings.voiceEngine',
      'settings.tags',
    ],
    sessionCharacters: ['userId'],
  }).map(([collection, fields]) => [collection, fields.map((field) => field.split('.'))]),
);

export const outlinedCollections = [...OUTLINED.keys()];

export const isOutlined = (collection: string, field: string[]): boolean =>
  !!OUTLINED.get(collection)?.some((names) => sameValue(names, field));

/** One record holds the outlines of many documents, and is written anew with every one of them. */
const PARTS = 32;
function partOf(id: string): number {
  let sum = 0;
  for (let i = 0; i < id.length; i++) sum = (sum * 31 + id.charCodeAt(i)) % 65_521;
  return sum % PARTS;
}

interface Place {
  collection: string;
  id: string;
}

/** A few fields of every document in the large collections. */
export class Outlines {
  private readonly collections = new Map(
    outlinedCollections.map((name) => [
      name,
      Array.from({ length: PARTS }, () => new Map<string, StoredDocument>()),
    ]),
  );
  private areKept = false;

  /**
   * Takes over the records of a start. A missing one would hide its documents, and so would one of other fields than
   * today's: then none of them counts.
   */
  take(records: [Place, Fields][]): boolean {
    this.areKept =
      records.length === PARTS * this.collections.size &&
      records.every(([{ collection }, { fields }]) => sameValue(fields, OUTLINED.get(collection)));
    for (const [{ collection, id: part }, outlines] of this.areKept ? records : []) {
      const documents = Object.entries(outlines.documents as Record<string, Fields>);
      this.collections.get(collection)![Number(part)] = new Map(
        documents.map(([id, data]) => [id, { id, path: `${collection}/${id}`, data }]),
      );
    }
    return this.areKept;
  }

  has({ collection, id }: Place): boolean {
    return !!this.collections.get(collection)?.[partOf(id)]!.has(id);
  }

  /** As documents with fewer fields; undefined for a collection that has none. */
  list(collection: string): StoredDocument[] | undefined {
    return this.collections.get(collection)?.flatMap((part) => [...part.values()]);
  }

  put({ collection, id }: Place, data: Fields | undefined): void {
    const outlines = this.collections.get(collection)?.[partOf(id)];
    const path = `${collection}/${id}`;
    if (data) outlines?.set(id, { id, path, data: pick(data, OUTLINED.get(collection)!) });
    else outlines?.delete(id);
  }

  /** What is to be kept when these documents have changed: at first all of them. */
  changesFor(documents: Place[]): RecordChange[] {
    const outlined = documents.filter(({ collection }) => this.collections.has(collection));
    if (!outlined.length) return [];
    const changed = new Set(outlined.map(({ collection, id }) => `${collection}/${partOf(id)}`));
    const { areKept } = this;
    if (!areKept) whenKept(() => (this.areKept = true));
    return [...this.collections].flatMap(([collection, parts]) =>
      parts.flatMap((outlines, part) => {
        const key = `${collection}/${part}`;
        if (areKept && !changed.has(key)) return [];
        const documents = Object.fromEntries([...outlines.values()].map(({ id, data }) => [id, data]));
        const value = toText({ fields: OUTLINED.get(collection), documents });
        return [{ area: OUTLINES, key, value, mayWait: true }];
      }),
    );
  }
}
