import type * as Sdk from 'firebase/database';

import { allowsTree } from '../../access/tree';
import { onAppDeleted, onCallerChanged, type EmbeddedApp } from '../app';
import { isBranch, type Node } from './node';
import { Reference, Snapshot, type Place } from './places';
import { childEvents, View, type ChildEvent } from './selection';
import { treeStore } from './store';

export interface Listener {
  readonly place: Place;
  readonly type: Sdk.EventType;
  readonly callback: (snapshot: Sdk.DataSnapshot, previousKey: string | null) => unknown;
  readonly cancel?: (error: Error) => unknown;
  readonly isOnce?: boolean;
  state: 'waiting' | 'hearing' | 'refused' | 'stopped';
}

/** One question to the tree, however many listen to it. */
class LiveQuery {
  readonly listeners = new Set<Listener>();
  private readonly view: View;
  private node: Node = null;
  private shown: Node = null;

  constructor(readonly place: Place) {
    this.view = new View(place.selection);
  }

  /** Looks at the tree and tells what has changed since the last look. */
  update(): void {
    const node = treeStore.at(this.place.path);
    if (node === this.node) return;
    const before = this.shown;
    this.node = node;
    this.shown = this.view.follow(node);
    const events = childEvents(this.place.selection, before, this.shown);
    const isSame = before === this.shown || (isBranch(before) && isBranch(this.shown) && !events.length);
    if (isSame) return;
    const hearing = [...this.listeners].filter(({ state }) => state === 'hearing');
    events.forEach((event) => this.tellChild(hearing, event));
    this.tellValue(hearing);
  }

  /** Tells a new listener what is there. */
  replay(listener: Listener): void {
    this.update();
    listener.state = 'hearing';
    if (listener.type === 'value') return this.tellValue([listener]);
    const events = childEvents(this.place.selection, null, this.shown);
    events.forEach((event) => this.tellChild([listener], event));
  }

  private tellValue(listeners: Listener[]): void {
    tell(listeners, 'value', () => new Snapshot(this.place, this.shown));
  }

  private tellChild(listeners: Listener[], { type, key, node, previousKey }: ChildEvent): void {
    const { database, path } = this.place;
    tell(listeners, type, () => new Snapshot(new Reference(database, [...path, key]), node), previousKey);
  }
}

const liveQueries = new Map<string, LiveQuery>();

// A write inside a callback adds to the end, so that every listener hears of all changes in their order.
const events: (() => void)[] = [];

function tell(
  listeners: Listener[],
  type: Sdk.EventType,
  makeSnapshot: () => Snapshot,
  previousKey: string | null = null,
): void {
  const concerned = listeners.filter((listener) => listener.type === type);
  if (!concerned.length) return;
  const snapshot = makeSnapshot();
  concerned.forEach((listener) => events.push(() => call(listener, snapshot, previousKey)));
}

function call(listener: Listener, snapshot: Snapshot, previousKey: string | null): void {
  if (listener.state !== 'hearing') return;
  if (listener.isOnce) stopListening(listener);
  try {
    listener.callback(snapshot, previousKey);
  } catch (error) {
    // One listener's fault is reported as its own and keeps nobody else from hearing.
    setTimeout(() => {
      throw error;
    });
  }
}

function deliver(): void {
  for (let event = events.shift(); event; event = events.shift()) event();
}

treeStore.onChanged(() => {
  for (const query of liveQueries.values()) if (treeStore.isLoaded(query.place.path)) query.update();
  deliver();
});

const idOf = ({ database, id }: Place) => `${database.app.name} ${id}`;

export function mayRead({ database, path }: Place): boolean {
  const { caller } = database.app;
  return allowsTree({ caller, operation: 'read', path: path.join('/'), before: null, value: null });
}

export function addListener(listener: Listener): void {
  const id = idOf(listener.place);
  const query = liveQueries.get(id) ?? new LiveQuery(listener.place);
  liveQueries.set(id, query);
  query.listeners.add(listener);
}

/** Comes when the tree is open. */
export function beginListening(listener: Listener): void {
  if (listener.state === 'stopped') return;
  if (!mayRead(listener.place)) return refuse(listener);
  liveQueries.get(idOf(listener.place))!.replay(listener);
  deliver();
}

export function stopListening(listener: Listener): void {
  remove(listener);
  listener.state = 'stopped';
}

function remove(listener: Listener): void {
  const id = idOf(listener.place);
  const query = liveQueries.get(id);
  query?.listeners.delete(listener);
  if (!query?.listeners.size) liveQueries.delete(id);
}

function refuse(listener: Listener): void {
  remove(listener);
  listener.state = 'refused';
  const path = listener.place.path.join('/');
  const message = `permission_denied at /${path}: Client doesn't have permission to access the desired data.`;
  const error = Object.assign(new Error(message), { code: 'PERMISSION_DENIED' });
  // As from a server, this comes later: who stops listening because the user has changed hears of no error.
  setTimeout(() => {
    if (listener.state === 'refused') (listener.cancel ?? console.warn)(error);
  });
}

/** The listeners at a place; without a query of its own the place stands for all queries about it. */
export function listenersAt(place: Place): Listener[] {
  const isAny = !Object.keys(place.selection).length;
  return [...liveQueries.values()]
    .filter((query) => place.isEqual(isAny ? query.place.ref : query.place))
    .flatMap((query) => [...query.listeners]);
}

const listenersOf = (app: EmbeddedApp) =>
  [...liveQueries.values()]
    .flatMap(({ listeners }) => [...listeners])
    .filter(({ place }) => place.database.app === app);

export function followCaller(app: EmbeddedApp): void {
  onCallerChanged(app, () => {
    listenersOf(app)
      .filter(({ state, place }) => state === 'hearing' && !mayRead(place))
      .forEach(refuse);
  });
}

onAppDeleted((app) => listenersOf(app).forEach(stopListening));
