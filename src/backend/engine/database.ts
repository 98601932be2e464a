import type * as Sdk from 'firebase/database';

import { inTurn, type RecordChange } from '@/platform/recordStore';

import { allowsTree } from '../access/tree';
import { getApp, onAppDeleted, type EmbeddedApp } from './app';
import { findDocument } from './documents/store';
import { loading } from './notLoaded';
import { isReadyFor, readyFor } from './server';
import {
  addListener,
  beginListening,
  followCaller,
  listenersAt,
  mayRead,
  stopListening,
  type Listener,
} from './tree/listeners';
import { toValue, type Node } from './tree/node';
import { Place, Reference, Snapshot, type Database } from './tree/places';
import { pushKey } from './tree/pushKey';
import { View, type Bound, type Selection } from './tree/selection';
import { treeStore } from './tree/store';
import { readPath, readValue, type Incoming } from './tree/values';

interface Constraint extends Sdk.QueryConstraint {
  adds: Selection;
}

const databases = new Map<EmbeddedApp, Database>();
onAppDeleted((app) => databases.delete(app));

/** Once the back end is open, `work` runs at once: local listeners hear of a write before it returns. */
async function whenReady<T>(
  { app }: Database,
  places: (readonly string[])[],
  work: () => T,
): Promise<Awaited<T>> {
  const paths = places.map((keys) => keys.join('/'));
  if (!isReadyFor(app, ...paths)) await readyFor(app, ...paths);
  return (await loading(work)) as Awaited<T>;
}

// What the SDK's types name and what this engine makes are the same objects.
const own = (query: Sdk.Query) => query as Place;

export const getDatabase: typeof Sdk.getDatabase = (app = getApp()) => {
  const embedded = app as EmbeddedApp;
  const database: Database = databases.get(embedded) ?? { app: embedded, type: 'database' };
  if (!databases.has(embedded)) followCaller(embedded);
  databases.set(embedded, database);
  return database;
};

/** By how much the server's clock is ahead. Here the device is the server, and the place stays empty. */
const OFFSET = '.info/serverTimeOffset';

export const ref: typeof Sdk.ref = (database, path = '') =>
  new Reference(database as Database, path === OFFSET ? path.split('/') : readPath(path));

export const child: typeof Sdk.child = (parent, path) => {
  const { database, path: base } = own(parent);
  return new Reference(database, [...base, ...readPath(path)]);
};

export const serverTimestamp: typeof Sdk.serverTimestamp = () => ({ '.sv': 'timestamp' });
export const increment: typeof Sdk.increment = (delta) => ({ '.sv': { increment: delta } });

export const get: typeof Sdk.get = (query) =>
  whenReady(own(query).database, [own(query).path], () => {
    const place = own(query);
    if (!mayRead(place)) throw new Error('Permission denied');
    return new Snapshot(place, new View(place.selection).follow(treeStore.at(place.path)));
  });

/** All or nothing: one refused place, and none is written. */
function commit(
  { app: { caller } }: Database,
  writes: [path: readonly string[], value: Incoming][],
): RecordChange[] {
  const draft = treeStore.draft();
  for (const [keys, value] of writes) {
    const path = keys.join('/');
    const before = draft.get(path);
    draft.put(keys, value);
    const request = { caller, operation: 'write', path, before, value: draft.get(path) } as const;
    if (!allowsTree({ ...request, readNode: (place) => draft.get(place), read: findDocument })) {
      throw Object.assign(new Error('PERMISSION_DENIED: Permission denied'), { code: 'PERMISSION_DENIED' });
    }
  }
  return draft.commit();
}

function write(database: Database, writes: [path: readonly string[], value: Incoming][]): Promise<void> {
  const places = writes.map(([path]) => path);
  return whenReady(database, places, () => inTurn(() => commit(database, writes)));
}

export const set: typeof Sdk.set = (reference, value) => {
  const { database, path } = own(reference);
  return write(database, [[path, readValue(value, path)]]);
};

export const remove: typeof Sdk.remove = (reference) => set(reference, null);

export const update: typeof Sdk.update = (reference, values) => {
  if (typeof values !== 'object' || !values || Array.isArray(values)) {
    throw new Error('An update takes a map of paths and their values');
  }
  const { database, path: base } = own(reference);
  const writes = Object.entries(values).map(([name, value]): [string[], Incoming] => {
    const path = [...base, ...readPath(name)];
    return [path, readValue(value, path)];
  });
  const paths = new Set(writes.map(([path]) => path.join('/')));
  const isInside = ([path]: [string[], Incoming]) =>
    path.some((_, end) => paths.has(path.slice(0, end).join('/')));
  if (paths.size < writes.length || writes.some(isInside)) throw new Error('An update names one place twice');
  return write(database, writes);
};

export const push: typeof Sdk.push = (parent, value) => {
  const { database, path } = own(parent);
  const added = new Reference(database, [...path, pushKey()]);
  const written = value === undefined ? Promise.resolve() : set(added, value);
  const done = written.then(() => added as Sdk.DatabaseReference);
  const thenable = new Reference(database, added.path);
  return Object.assign(thenable, {
    then: done.then.bind(done),
    catch: done.catch.bind(done),
  }) as Sdk.ThenableReference;
};

export const runTransaction: typeof Sdk.runTransaction = (reference, change) =>
  whenReady(own(reference).database, [own(reference).path], async () => {
    const place = own(reference);
    if (!mayRead(place)) throw new Error('permission_denied');
    let committed = false;
    let snapshot!: Snapshot;
    await inTurn(() => {
      const value = change(toValue(treeStore.at(place.path)));
      committed = value !== undefined;
      const records = committed ? commit(place.database, [[place.path, readValue(value, place.path)]]) : [];
      snapshot = new Snapshot(place, treeStore.at(place.path));
      return records;
    });
    return { committed, snapshot, toJSON: () => ({ committed, snapshot }) };
  });

const listen =
  (type: Sdk.EventType) =>
  (
    query: Sdk.Query,
    callback: Listener['callback'],
    cancelOrOptions?: Listener['cancel'] | Sdk.ListenOptions,
    options?: Sdk.ListenOptions,
  ): Sdk.Unsubscribe => {
    const cancel = typeof cancelOrOptions === 'function' ? cancelOrOptions : undefined;
    const isOnce = (options ?? (cancelOrOptions as Sdk.ListenOptions | undefined))?.onlyOnce;
    const listener: Listener = { place: own(query), type, callback, cancel, isOnce, state: 'waiting' };
    addListener(listener);
    const { database, path } = listener.place;
    whenReady(database, [path], () => beginListening(listener)).catch(cancel);
    return () => stopListening(listener);
  };

export const onValue: typeof Sdk.onValue = listen('value');
export const onChildAdded: typeof Sdk.onChildAdded = listen('child_added');
export const onChildChanged: typeof Sdk.onChildChanged = listen('child_changed');
export const onChildMoved: typeof Sdk.onChildMoved = listen('child_moved');
export const onChildRemoved: typeof Sdk.onChildRemoved = listen('child_removed');

export const off: typeof Sdk.off = (query, type, callback) => {
  const found = listenersAt(own(query)).filter(
    (listener) => (!type || listener.type === type) && (!callback || listener.callback === callback),
  );
  // The same callback added twice is taken away twice.
  found.slice(0, callback ? 1 : undefined).forEach(stopListening);
};

export const query: typeof Sdk.query = (query, ...constraints) => {
  const { database, path, selection } = own(query);
  const all = { ...selection };
  for (const { type, adds } of constraints as Constraint[]) {
    const twice = Object.keys(adds).find((part) => part in all);
    if (twice) throw new Error(`${type}: the ${twice} of this query is set already`);
    Object.assign(all, adds);
  }
  const bounds = [all.start, all.end].filter((bound) => bound !== undefined);
  if (
    all.order === 'key' &&
    bounds.some(({ value, key }) => typeof value !== 'string' || key !== undefined)
  ) {
    throw new Error('A query by key takes a text, and no second key, as its bound');
  }
  return new Place(database, path, all);
};

const constraint = (type: Sdk.QueryConstraintType, adds: Selection): Constraint => ({ type, adds });

export const orderByKey: typeof Sdk.orderByKey = () => constraint('orderByKey', { order: 'key' });
export const orderByValue: typeof Sdk.orderByValue = () => constraint('orderByValue', { order: 'value' });
export const orderByChild: typeof Sdk.orderByChild = (path) =>
  constraint('orderByChild', { order: { child: readPath(path) } });

function bound(value: unknown, key: string | undefined, isOpen: boolean): Bound {
  if (value !== null && typeof value === 'object') throw new Error('A query has a plain value as its bound');
  return { value: readValue(value) as Node, key, isOpen };
}

export const startAt: typeof Sdk.startAt = (value = null, key) =>
  constraint('startAt', { start: bound(value, key, false) });
export const startAfter: typeof Sdk.startAfter = (value, key) =>
  constraint('startAfter', { start: bound(value, key, true) });
export const endAt: typeof Sdk.endAt = (value, key) => constraint('endAt', { end: bound(value, key, false) });
export const endBefore: typeof Sdk.endBefore = (value, key) =>
  constraint('endBefore', { end: bound(value, key, true) });
export const equalTo: typeof Sdk.equalTo = (value, key) => {
  const exact = bound(value, key, false);
  return constraint('equalTo', { start: exact, end: exact });
};

function limit(type: Sdk.QueryConstraintType, count: number): Constraint {
  if (!Number.isInteger(count) || count < 1) throw new Error(`${type} takes a whole number from 1`);
  return constraint(type, { limit: { count, fromEnd: type === 'limitToLast' } });
}

export const limitToFirst: typeof Sdk.limitToFirst = (count) => limit('limitToFirst', count);
export const limitToLast: typeof Sdk.limitToLast = (count) => limit('limitToLast', count);
