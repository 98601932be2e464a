import { deleteFile, listFiles } from './files';
import { openDatabases, server } from './server';

/** Where documents name somebody they belong to, and the field that does. */
const OWNED = {
  sessionCharacters: 'userId',
  publicSessionCharacters: 'userId',
  imageGenerations: 'userId',
  chatSceneImageGenerations: 'userId',
  userVoiceClones: 'userId',
  giftTransactions: 'senderId',
  reports: 'userId',
  imageReports: 'userId',
  sessionCharacterReports: 'reporterId',
  publicCharacterReports: 'reporterId',
};

/** A deleted account leaves nothing behind: first its files … */
export async function eraseFiles(uid: string): Promise<void> {
  await openDatabases();
  for (const path of await listFiles()) {
    if (path.split('/').includes(uid)) await deleteFile(path);
  }
}

/** … and then all its records, in one step. */
export function eraseRecords(uid: string): Promise<void> {
  return server.change(({ documents, tree }) => {
    documents.deleteTree(`users/${uid}`);
    for (const [collection, field] of Object.entries(OWNED)) {
      for (const { path, data } of documents.list(collection)) {
        if (data[field] === uid) documents.deleteTree(path);
      }
    }
    tree.set(`users/${uid}`, null);
    tree.set(`notificationStatus/${uid}`, null);
  });
}
