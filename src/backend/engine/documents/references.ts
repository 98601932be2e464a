import { randomId } from '@/platform/randomId';

import type { EmbeddedApp } from '../app';
import { invalid } from './fields';
import { type Matcher, matcherOf, type Selection } from './query';

export interface Firestore {
  type: 'firestore';
  app: EmbeddedApp;
}

export class Query {
  readonly type: 'query' | 'collection' = 'query';
  readonly matcher: Matcher;

  constructor(
    readonly firestore: Firestore,
    readonly selection: Selection,
  ) {
    this.matcher = matcherOf(selection);
  }
}

export class CollectionReference extends Query {
  override readonly type = 'collection';

  constructor(
    firestore: Firestore,
    readonly path: string,
  ) {
    super(firestore, { collection: path, filters: [], orders: [] });
  }

  get id(): string {
    return lastName(this.path);
  }

  get parent(): DocumentReference | null {
    const path = parentPath(this.path);
    return path ? new DocumentReference(this.firestore, path) : null;
  }
}

export class DocumentReference {
  readonly type = 'document';

  constructor(
    readonly firestore: Firestore,
    readonly path: string,
  ) {}

  get id(): string {
    return lastName(this.path);
  }

  get parent(): CollectionReference {
    return new CollectionReference(this.firestore, parentPath(this.path));
  }
}

type Parent = Firestore | CollectionReference | DocumentReference;

export function collection(parent: Parent, ...names: string[]): CollectionReference {
  return new CollectionReference(firestoreOf(parent), pathBelow(parent, names, 1));
}

/** Without names, a new document of the collection. */
export function doc(parent: Parent, ...names: string[]): DocumentReference {
  return new DocumentReference(
    firestoreOf(parent),
    pathBelow(parent, names.length ? names : [randomId()], 0),
  );
}

const firestoreOf = (parent: Parent) => (parent.type === 'firestore' ? parent : parent.firestore);
const lastName = (path: string) => path.slice(path.lastIndexOf('/') + 1);
const parentPath = (path: string) => path.slice(0, Math.max(path.lastIndexOf('/'), 0));

/** Collections and documents take turns in a path: those of documents have an even length. */
function pathBelow(parent: Parent, names: string[], remainder: 0 | 1): string {
  const path = [...(parent.type === 'firestore' ? [] : [parent.path]), ...names].join('/');
  const all = path.split('/').filter(Boolean);
  if (!names[0] || names.some((name) => name?.includes('//')) || all.length % 2 !== remainder) {
    throw invalid(`Invalid ${remainder ? 'collection' : 'document'} path: "${path}"`);
  }
  return all.join('/');
}
