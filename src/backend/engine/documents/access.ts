import { allowsDocument } from '../../access/documents';
import { serviceError } from '../app';
import type { DocumentRequest, Fields } from '../types';
import type { DocumentReference, Firestore } from './references';
import { DocumentSnapshot } from './snapshots';
import { documentStore, type StoredDocument } from './store';

/** Throws when the rules refuse what the signed-in user is about to do. */
export function permit(
  { app: { caller } }: Firestore,
  operation: DocumentRequest['operation'],
  path: string,
  before: Fields | undefined,
  after?: Fields,
): void {
  if (!allowsDocument({ caller, operation, path, before, after })) {
    throw serviceError('permission-denied', 'Missing or insufficient permissions.');
  }
}

export function permitList(firestore: Firestore, documents: StoredDocument[]): void {
  documents.forEach(({ path, data }) => permit(firestore, 'list', path, data));
}

export function read(reference: DocumentReference): DocumentSnapshot {
  const data = documentStore.get(reference.path)?.data;
  permit(reference.firestore, 'get', reference.path, data);
  return new DocumentSnapshot(reference, data);
}
