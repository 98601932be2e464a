import './app';

import type * as Sdk from 'firebase/firestore';

const side: Pick<
  typeof Sdk,
  | 'addDoc'
  | 'arrayRemove'
  | 'arrayUnion'
  | 'collection'
  | 'deleteDoc'
  | 'deleteField'
  | 'doc'
  | 'documentId'
  | 'endAt'
  | 'endBefore'
  | 'FieldPath'
  | 'FieldValue'
  | 'getCountFromServer'
  | 'getDoc'
  | 'getDocFromServer'
  | 'getDocs'
  | 'getDocsFromServer'
  | 'getFirestore'
  | 'increment'
  | 'limit'
  | 'limitToLast'
  | 'onSnapshot'
  | 'orderBy'
  | 'query'
  | 'runTransaction'
  | 'serverTimestamp'
  | 'setDoc'
  | 'startAfter'
  | 'startAt'
  | 'Timestamp'
  | 'updateDoc'
  | 'where'
  | 'writeBatch'
> =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? require('./sdk/firestore')
    : require('@/backend/engine/firestore');

export const {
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
  updateDoc,
  where,
  writeBatch,
} = side;

export type FieldPath = Sdk.FieldPath;
export type FieldValue = Sdk.FieldValue;
export type Timestamp = Sdk.Timestamp;
export type {
  CollectionReference,
  DocumentChange,
  DocumentData,
  DocumentReference,
  DocumentSnapshot,
  Firestore,
  FirestoreError,
  Query,
  QueryConstraint,
  QueryDocumentSnapshot,
  QuerySnapshot,
  SetOptions,
  Transaction,
  Unsubscribe,
  UpdateData,
  WriteBatch,
} from 'firebase/firestore';
