import { type DocumentReference, writeBatch } from '@react-native-firebase/firestore';

export {
  addDoc,
  arrayRemove,
  arrayUnion,
  collection,
  deleteDoc,
  deleteField,
  doc,
  documentId,
  endAt,
  endBefore,
  FieldPath,
  FieldValue,
  getCountFromServer,
  getDoc,
  getDocFromServer,
  getDocs,
  getDocsFromServer,
  getFirestore,
  increment,
  limit,
  limitToLast,
  onSnapshot,
  orderBy,
  query,
  runTransaction,
  serverTimestamp,
  setDoc,
  startAfter,
  startAt,
  Timestamp,
  where,
  writeBatch,
} from '@react-native-firebase/firestore';

/** The library's own function loses the value of a single field when it is 0, false, null or "". */
export function updateDoc(reference: DocumentReference, ...fields: [string, ...unknown[]]): Promise<void> {
  return writeBatch(reference.firestore)
    .update(reference, ...fields)
    .commit();
}
