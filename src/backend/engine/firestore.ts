import type { SetOptions, TransactionOptions } from 'firebase/firestore';

import { inTurn, type RecordChange } from '@/platform/recordStore';

import { type EmbeddedApp, getApp, serviceError } from './app';
import { permit, permitList, read } from './documents/access';
import { type Change, removing, setting, updating } from './documents/changes';
import { invalid } from './documents/fields';
import { candidatesFor, select } from './documents/query';
import {
  type CollectionReference,
  doc,
  type DocumentReference,
  type Firestore,
  type Query,
} from './documents/references';
import { type DocumentSnapshot, QuerySnapshot } from './documents/snapshots';
import { documentStore } from './documents/store';
import { sameValue } from './documents/values';
import { loading } from './notLoaded';
import { readyFor, workOut } from './server';
import type { Fields } from './types';

export * from './documents/constraints';
export {
  arrayRemove,
  arrayUnion,
  deleteField,
  documentId,
  FieldPath,
  FieldValue,
  increment,
  serverTimestamp,
} from './documents/fields';
export { onSnapshot } from './documents/live';
export { collection, doc } from './documents/references';
export { Timestamp } from './documents/timestamp';

const databases = new WeakMap<EmbeddedApp, Firestore>();

export function getFirestore(app = getApp()): Firestore {
  const owner = app as EmbeddedApp;
  const database = databases.get(owner) ?? { type: 'firestore', app: owner };
  databases.set(owner, database);
  return database;
}

export async function getDoc(reference: DocumentReference): Promise<DocumentSnapshot> {
  await readyFor(reference.firestore.app, reference.path);
  return loading(() => {
    workOut(reference.path);
    return read(reference);
  });
}

export async function getDocs(query: Query): Promise<QuerySnapshot> {
  await readyFor(query.firestore.app, query.selection.collection);
  permitList(query);
  return loading(() => new QuerySnapshot(query, select(candidatesFor(query.selection), query.matcher)));
}

export const getDocFromServer = getDoc;
export const getDocsFromServer = getDocs;

export async function getCountFromServer(query: Query) {
  const { size } = await getDocs(query);
  return { query, data: () => ({ count: size }) };
}

// Writing

interface Write {
  path: string;
  change: Change;
}

/** Takes all writes over in one step, or none. */
function commit(firestore: Firestore, writes: Write[]): RecordChange[] {
  const draft = documentStore.draft();
  writes.forEach(({ path, change }) => draft.change(path, change));
  for (const { path, before, after } of draft.writes()) {
    permit(firestore, !after ? 'delete' : before ? 'update' : 'create', path, before, after);
  }
  return draft.commit();
}

class Writes {
  readonly writes: Write[] = [];

  constructor(protected readonly firestore: Firestore) {}

  ready(): Promise<void> {
    return readyFor(this.firestore.app, ...this.writes.map(({ path }) => path));
  }

  set({ path }: DocumentReference, data: unknown, options?: SetOptions): this {
    return this.add(path, setting(data, options));
  }

  update({ path }: DocumentReference, ...fields: [unknown, ...unknown[]]): this {
    return this.add(path, updating(...fields));
  }

  delete({ path }: DocumentReference): this {
    return this.add(path, removing);
  }

  private add(path: string, change: Change): this {
    this.writes.push({ path, change });
    return this;
  }
}

class WriteBatch extends Writes {
  async commit(): Promise<void> {
    await this.ready();
    await loading(() => inTurn(() => commit(this.firestore, this.writes)));
  }
}

export const writeBatch = (firestore: Firestore) => new WriteBatch(firestore);

export function setDoc(reference: DocumentReference, data: unknown, options?: SetOptions): Promise<void> {
  return writeBatch(reference.firestore).set(reference, data, options).commit();
}

export function updateDoc(reference: DocumentReference, ...fields: [unknown, ...unknown[]]): Promise<void> {
  return writeBatch(reference.firestore)
    .update(reference, ...fields)
    .commit();
}

export function deleteDoc(reference: DocumentReference): Promise<void> {
  return writeBatch(reference.firestore).delete(reference).commit();
}

export async function addDoc(parent: CollectionReference, data: unknown): Promise<DocumentReference> {
  const reference = doc(parent);
  await setDoc(reference, data);
  return reference;
}

class Transaction extends Writes {
  private readonly seen = new Map<string, Fields | undefined>();

  async get(reference: DocumentReference): Promise<DocumentSnapshot> {
    if (this.writes.length) throw invalid('Transactions require all reads to be executed before all writes');
    await readyFor(this.firestore.app, reference.path);
    const snapshot = await loading(() => read(reference));
    if (!this.seen.has(reference.path)) this.seen.set(reference.path, snapshot.fields);
    return snapshot;
  }

  /** Whether nobody has changed what was read. */
  isCurrent(): boolean {
    return [...this.seen].every(([path, fields]) => sameValue(documentStore.get(path)?.data, fields));
  }
}

export async function runTransaction<T>(
  firestore: Firestore,
  work: (transaction: Transaction) => Promise<T>,
  { maxAttempts = 5 }: TransactionOptions = {},
): Promise<T> {
  for (let attempt = 0; attempt < maxAttempts; attempt++) {
    // Two tabs that try again at once would go on disturbing each other.
    if (attempt) await new Promise((resolve) => setTimeout(resolve, Math.random() * 100 * 2 ** attempt));
    const transaction = new Transaction(firestore);
    const result = await work(transaction);
    await transaction.ready();
    let isDone = false;
    await loading(() =>
      inTurn(() => {
        isDone = transaction.isCurrent();
        return isDone ? commit(firestore, transaction.writes) : [];
      }),
    );
    if (isDone) return result;
  }
  throw serviceError('aborted', 'The documents kept changing while the transaction ran');
}
