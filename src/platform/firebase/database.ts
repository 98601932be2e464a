import './app';

import type * as Sdk from 'firebase/database';

const side: Pick<
  typeof Sdk,
  | 'child'
  | 'endAt'
  | 'endBefore'
  | 'equalTo'
  | 'get'
  | 'getDatabase'
  | 'increment'
  | 'limitToFirst'
  | 'limitToLast'
  | 'off'
  | 'onChildAdded'
  | 'onChildChanged'
  | 'onChildMoved'
  | 'onChildRemoved'
  | 'onValue'
  | 'orderByChild'
  | 'orderByKey'
  | 'orderByValue'
  | 'push'
  | 'query'
  | 'ref'
  | 'remove'
  | 'runTransaction'
  | 'serverTimestamp'
  | 'set'
  | 'startAfter'
  | 'startAt'
  | 'update'
> =
  process.env.EXPO_PUBLIC_BACKEND === 'firebase'
    ? require('./sdk/database')
    : require('@/backend/engine/database');

export const {
  child,
  endAt,
  endBefore,
  equalTo,
  get,
  getDatabase,
  increment,
  limitToFirst,
  limitToLast,
  off,
  onChildAdded,
  onChildChanged,
  onChildMoved,
  onChildRemoved,
  onValue,
  orderByChild,
  orderByKey,
  orderByValue,
  push,
  query,
  ref,
  remove,
  runTransaction,
  serverTimestamp,
  set,
  startAfter,
  startAt,
  update,
} = side;
export type {
  Database,
  DatabaseReference,
  DataSnapshot,
  Query,
  QueryConstraint,
  Unsubscribe,
} from 'firebase/database';
