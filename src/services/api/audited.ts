// oxlint-disable-next-line no-restricted-imports
import * as tree from '@/platform/firebase/database';

// oxlint-disable-next-line no-restricted-imports
import * as documents from '@/platform/firebase/firestore';

// oxlint-disable-next-line no-restricted-imports
import * as files from '@/platform/firebase/storage';

import {
  auditFirebaseSnapshot,
  countDelivered,
  trackFirebaseCall,
  trackFirebaseSubscription,
  type FirebaseCallMeta,
} from './callAudit';

/** Behind functions, so that no service's module runs before one of its own is called. */
const CALLS = {
  firestore: {
    addDoc: () => documents.addDoc,
    deleteDoc: () => documents.deleteDoc,
    getCountFromServer: () => documents.getCountFromServer,
    getDoc: () => documents.getDoc,
    getDocFromServer: () => documents.getDocFromServer,
    getDocs: () => documents.getDocs,
    getDocsFromServer: () => documents.getDocsFromServer,
    setDoc: () => documents.setDoc,
    updateDoc: () => documents.updateDoc,
  },
  rtdb: {
    get: () => tree.get,
    remove: () => tree.remove,
    set: () => tree.set,
    update: () => tree.update,
  },
  storage: {
    getDownloadURL: () => files.getDownloadURL,
    uploadString: () => files.uploadString,
  },
};
const LISTENERS = {
  firestore: {
    onSnapshot: () => documents.onSnapshot,
  },
  rtdb: {
    onChildAdded: () => tree.onChildAdded,
    onChildChanged: () => tree.onChildChanged,
    onChildMoved: () => tree.onChildMoved,
    onChildRemoved: () => tree.onChildRemoved,
    onValue: () => tree.onValue,
  },
  storage: {},
};

type Functions<Table> = { [Name in keyof Table]: Table[Name] extends () => infer Run ? Run : never };
type Of<Tables extends typeof CALLS | typeof LISTENERS> = Functions<
  Tables['firestore'] & Tables['rtdb'] & Tables['storage']
>;

export type Audited = Of<typeof CALLS> &
  Of<typeof LISTENERS> & {
    push: typeof tree.push;
    runTransaction: typeof documents.runTransaction & typeof tree.runTransaction;
    writeBatch: typeof documents.writeBatch;
  };

type Run = (...given: any[]) => any;

/** A listener's arguments, with every delivery counted. */
function counted(meta: FirebaseCallMeta, given: any[]): unknown[] {
  // It is a function, or an object that holds one; a second function is told of failures.
  const place = given.findIndex((one) => typeof one === 'function' || typeof one?.next === 'function');
  const count = (next: Run) => auditFirebaseSnapshot(meta, next);
  return given.map((one, index) => {
    if (index !== place) return one;
    return typeof one === 'function' ? count(one) : { ...one, next: count((found) => one.next(found)) };
  });
}

/**
 * The ordinary functions of the document database, of the realtime tree and of the file storage, with every call and
 * delivery counted for the place that is named: `audited('services/home/PublicCharacterService:fetchPaginated').getDocs(query)`.
 */
export function audited(caller: string): Audited {
  const call = (database: FirebaseCallMeta['database'], operation: string, run: Run): Promise<any> =>
    trackFirebaseCall({ database, operation, caller }, async () => run(), countDelivered);

  const functions: Record<string, Run> = {};
  for (const database of ['firestore', 'rtdb', 'storage'] as const) {
    for (const [operation, find] of Object.entries<() => Run>(CALLS[database])) {
      functions[operation] = (...given) => call(database, operation, () => find()(...given));
    }
    for (const [operation, find] of Object.entries<() => Run>(LISTENERS[database])) {
      const meta = { database, operation, caller };
      functions[operation] = (...given) =>
        trackFirebaseSubscription(meta, () => find()(...counted(meta, given)));
    }
  }

  functions.writeBatch = (firestore: documents.Firestore) => {
    const batch = documents.writeBatch(firestore);
    const commit = batch.commit.bind(batch);
    batch.commit = () => call('firestore', 'writeBatch.commit', commit);
    return batch;
  };

  functions.push = (parent: tree.DatabaseReference, value?: unknown) => {
    const added = tree.push(parent, value);
    // Without a value it only makes a key. Whoever has called is told of a failure by `added`.
    if (value !== undefined) call('rtdb', 'push', () => added).catch(() => {});
    return added;
  };

  functions.runTransaction = (target: documents.Firestore | tree.DatabaseReference, work: Run, options) => {
    if ('root' in target) {
      return call('rtdb', 'runTransaction', () => tree.runTransaction(target, work, options));
    }
    const countReads = (transaction: documents.Transaction) => {
      const get = transaction.get.bind(transaction) as Run;
      transaction.get = (document) => call('firestore', 'transaction.get', () => get(document));
      return work(transaction);
    };
    return call('firestore', 'runTransaction', () => documents.runTransaction(target, countReads, options));
  };

  return functions as unknown as Audited;
}
