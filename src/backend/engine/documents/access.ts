import { allowsDocument } from '../../access/documents';
import { serviceError } from '../app';
import type { DocumentRequest, Fields } from '../types';
import type { DocumentReference, Firestore, Query } from './references';
import { DocumentSnapshot } from './snapshots';
import { documentStore, findDocument } from './store';

/** Throws when the rules refuse what the signed-in user is about to do. */
export function permit(
  { app: { caller } }: Firestore,
  operation: DocumentRequest['operation'],
  path: string,
  before: Fields | undefined,
  after?: Fields,
): void {
  if (!allowsDocument({ caller, operation, path, before, after, read: findDocument })) {
    throw serviceError('permission-denied', 'Missing or insufficient permissions.');
  }
}

/** Judged by what the query itself asks for, not by what it finds: a refusal would tell of others' documents. */
export function permitList({ firestore, selection: { collection, filters } }: Query): void {
  const certain = filters.filter(({ operator }) => operator === '==');
  const fields = certain.map(({ field, value }) => [field.join('.'), value]);
  permit(firestore, 'list', collection, Object.fromEntries(fields));
}

export function read(reference: DocumentReference): DocumentSnapshot {
  const data = documentStore.get(reference.path)?.data;
  permit(reference.firestore, 'get', reference.path, data);
  return new DocumentSnapshot(reference, data);
}
