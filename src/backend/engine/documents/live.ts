import type { FirestoreError } from 'firebase/firestore';

import { type EmbeddedApp, onAppDeleted, onCallerChanged } from '../app';
import { loading, NotLoaded } from '../notLoaded';
import { readyFor } from '../server';
import type { DocumentWrite } from '../types';
import { permit, permitList, read } from './access';
import { candidatesFor, Matching } from './query';
import { DocumentReference, type Query } from './references';
import { DocumentSnapshot, QuerySnapshot } from './snapshots';
import { documentStore, placeOf } from './store';

/** An answer that stays up to date. Its functions throw when the user may no longer have it. */
interface Live<Snapshot> {
  first: Snapshot;
  next(writes: DocumentWrite[]): Snapshot | undefined;
  check(): void;
}

function liveDocument(reference: DocumentReference): Live<DocumentSnapshot> {
  const { path, firestore } = reference;
  const first = read(reference);
  let { fields } = first;
  const check = () => permit(firestore, 'get', path, fields);
  return {
    first,
    check,
    next(writes) {
      const write = writes.find((one) => one.path === path);
      if (!write) return undefined;
      fields = write.after;
      check();
      return new DocumentSnapshot(reference, fields);
    },
  };
}

function liveQuery(query: Query): Live<QuerySnapshot> {
  const { matcher, selection } = query;
  const check = () => permitList(query);
  check();
  // Beyond the limit wait those who move up.
  const matching = new Matching(matcher, candidatesFor({ ...selection, limit: undefined }));
  let shown = matching.shown();
  return {
    first: new QuerySnapshot(query, shown),
    check,
    next(writes) {
      writes
        .filter(({ path }) => placeOf(path).collection === selection.collection)
        .forEach((write) => matching.update(write));
      const previous = shown;
      shown = matching.shown();
      const isSame = shown.length === previous.length && shown.every((one, index) => one === previous[index]);
      if (isSame) return undefined;
      return new QuerySnapshot(query, shown, previous);
    },
  };
}

interface Observer<Snapshot> {
  next?: (snapshot: Snapshot) => void;
  error?: (error: FirestoreError) => void;
}

const following = new Map<EmbeddedApp, Set<() => void>>();

onAppDeleted((app) => following.get(app)?.forEach((stop) => stop()));

function follow<Snapshot>(
  app: EmbeddedApp,
  path: string,
  open: () => Live<Snapshot>,
  observer: Observer<Snapshot>,
): () => void {
  let state: 'open' | 'refused' | 'ended' = 'open';
  const endings = new Set<() => unknown>([() => following.get(app)?.delete(stop)]);
  const end = (how: 'refused' | 'ended') => {
    state = how;
    endings.forEach((ending) => ending());
  };
  const stop = () => end('ended');
  following.set(app, (following.get(app) ?? new Set()).add(stop));

  const refuse = (error: unknown) => {
    if (state !== 'open') return;
    end('refused');
    // As from a server, this comes later: who stops listening because the user has changed hears of no error.
    setTimeout(() => {
      if (state === 'refused') (observer.error ?? console.error)(error as FirestoreError);
    });
  };
  const tell = (work: () => Snapshot | undefined | void) => {
    if (state !== 'open') return;
    let snapshot;
    try {
      snapshot = work();
    } catch (error) {
      if (error instanceof NotLoaded) throw error;
      return refuse(error);
    }
    if (snapshot) observer.next?.(snapshot);
  };

  const start = () =>
    tell(() => {
      const live = open();
      endings.add(documentStore.onWritten((writes) => tell(() => live.next(writes))));
      endings.add(onCallerChanged(app, () => tell(live.check)));
      return live.first;
    });
  void readyFor(app, path)
    .then(() => loading(start))
    .catch(refuse);
  return stop;
}

type Next<Snapshot> = (snapshot: Snapshot) => void;

/** Takes an observer or single callbacks, with or without options before them. */
export function onSnapshot<Snapshot>(target: DocumentReference | Query, ...rest: unknown[]): () => void {
  const isObserver = (value: unknown) =>
    typeof value === 'function' || ['next', 'error', 'complete'].some((name) => name in (value as object));
  const [first, error] = (isObserver(rest[0]) ? rest : rest.slice(1)) as [
    Next<Snapshot> | Observer<Snapshot>,
    Observer<Snapshot>['error'],
  ];
  const observer = typeof first === 'function' ? { next: first, error } : first;
  const isDocument = target instanceof DocumentReference;
  const path = isDocument ? target.path : target.selection.collection;
  const open = () => (isDocument ? liveDocument(target) : liveQuery(target));
  return follow(target.firestore.app, path, open as () => Live<Snapshot>, observer);
}
