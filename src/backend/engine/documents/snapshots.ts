import type { Fields } from '../types';
import { type FieldPath, namesOf } from './fields';
import { differences } from './query';
import { DocumentReference, type Query } from './references';
import type { StoredDocument } from './store';
import { copyOf, fieldOf } from './values';

const metadata = { fromCache: false, hasPendingWrites: false, isEqual: () => true };

export class DocumentSnapshot {
  readonly metadata = metadata;

  constructor(
    readonly ref: DocumentReference,
    readonly fields: Fields | undefined,
  ) {}

  get id(): string {
    return this.ref.id;
  }

  exists(): boolean {
    return this.fields !== undefined;
  }

  data(): Fields | undefined {
    return copyOf(this.fields);
  }

  get(field: string | FieldPath): unknown {
    return this.fields && copyOf(fieldOf(this.fields, namesOf(field)));
  }
}

export class QuerySnapshot {
  readonly metadata = metadata;
  private snapshots: DocumentSnapshot[] | undefined;

  constructor(
    readonly query: Query,
    private readonly documents: StoredDocument[],
    private readonly previous: StoredDocument[] = [],
  ) {}

  get size(): number {
    return this.documents.length;
  }

  get empty(): boolean {
    return !this.documents.length;
  }

  get docs(): DocumentSnapshot[] {
    this.snapshots ??= this.documents.map((document) => this.snapshotOf(document));
    return this.snapshots;
  }

  forEach(callback: (snapshot: DocumentSnapshot) => void): void {
    this.docs.forEach((snapshot) => callback(snapshot));
  }

  docChanges() {
    return differences(this.previous, this.documents, this.query.matcher).map(({ document, ...change }) => ({
      ...change,
      doc: this.snapshotOf(document),
    }));
  }

  private snapshotOf({ path, data }: StoredDocument): DocumentSnapshot {
    return new DocumentSnapshot(new DocumentReference(this.query.firestore, path), data);
  }
}
