import {
  getDoc,
  getDocs,
  type DocumentReference,
  type DocumentSnapshot,
  type Query,
  type QuerySnapshot,
} from '@/platform/firebase/firestore';
import { trackFirebaseCall } from '@/services/api/callAudit';

export const readDocument = (caller: string, document: DocumentReference): Promise<DocumentSnapshot> =>
  trackFirebaseCall(
    { database: 'firestore', operation: 'getDoc', caller },
    () => getDoc(document),
    (found) => (found.exists() ? 1 : 0),
  );

export const readDocuments = (caller: string, query: Query): Promise<QuerySnapshot> =>
  trackFirebaseCall(
    { database: 'firestore', operation: 'getDocs', caller },
    () => getDocs(query),
    (found) => found.size,
  );
