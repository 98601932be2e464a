import { ownerFields } from '../access/documents';
import { deleteFiles } from './files';
import { openDatabases } from './server';
import type { Change } from './types';

/** A deleted account leaves nothing behind: first its files … */
export async function eraseFiles(uid: string): Promise<void> {
  await openDatabases();
  await deleteFiles((path) => path.split('/').includes(uid));
}

/** … and then all its records, in one step. */
export function eraseRecords({ documents, tree }: Change, uid: string): void {
  documents.deleteTree(`users/${uid}`);
  for (const { collection, field } of ownerFields) {
    documents.list(collection, { [field]: uid }).forEach(({ path }) => documents.delete(path));
  }
  tree.set(`users/${uid}`, null);
  tree.set(`notificationStatus/${uid}`, null);
}
