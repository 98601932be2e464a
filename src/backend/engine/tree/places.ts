import type * as Sdk from 'firebase/database';

import type { EmbeddedApp } from '../app';
import { compareKeys, isBranch, nodeAt, toValue, type Node } from './node';
import type { Selection } from './selection';
import { readPath } from './values';

export interface Database extends Sdk.Database {
  readonly app: EmbeddedApp;
}

/** A place in the tree and what is asked of it: the SDK's query. */
export class Place implements Sdk.Query {
  constructor(
    readonly database: Database,
    readonly path: readonly string[],
    readonly selection: Selection = {},
  ) {}

  get ref(): Reference {
    return new Reference(this.database, this.path);
  }

  isEqual(other: Sdk.Query | null): boolean {
    return other instanceof Place && other.database === this.database && other.id === this.id;
  }

  /** The same text for the same question. */
  get id(): string {
    const { order, start, end, limit } = this.selection;
    return JSON.stringify([this.path, order, start, end, limit]);
  }

  toString(): string {
    const { databaseURL = '' } = this.database.app.options;
    return `${databaseURL}/${this.path.map(encodeURIComponent).join('/')}`;
  }

  toJSON(): string {
    return this.toString();
  }
}

export class Reference extends Place implements Sdk.DatabaseReference {
  get key(): string | null {
    return this.path.at(-1) ?? null;
  }

  get parent(): Reference | null {
    return this.path.length ? new Reference(this.database, this.path.slice(0, -1)) : null;
  }

  get root(): Reference {
    return new Reference(this.database, []);
  }
}

export class Snapshot implements Sdk.DataSnapshot {
  readonly priority = null;

  /** `shown` holds the children in the order of the query. */
  constructor(
    private readonly place: Place,
    private readonly shown: Node,
  ) {}

  get ref(): Reference {
    return this.place.ref;
  }

  get key(): string | null {
    return this.place.path.at(-1) ?? null;
  }

  get size(): number {
    return isBranch(this.shown) ? this.shown.keys.length : 0;
  }

  exists(): boolean {
    return this.shown !== null;
  }

  hasChildren(): boolean {
    return isBranch(this.shown);
  }

  child(path: string): Snapshot {
    const keys = readPath(path);
    return new Snapshot(
      new Reference(this.place.database, [...this.place.path, ...keys]),
      nodeAt(this.byKey(), keys),
    );
  }

  hasChild(path: string): boolean {
    return this.child(path).exists();
  }

  forEach(action: (child: Sdk.IteratedDataSnapshot) => boolean | void): boolean {
    if (!isBranch(this.shown)) return false;
    const { keys, values } = this.shown;
    return keys.some((key, index) => {
      const place = new Reference(this.place.database, [...this.place.path, key]);
      return action(new Snapshot(place, values[index]!) as Sdk.IteratedDataSnapshot) === true;
    });
  }

  val(): any {
    return toValue(this.byKey());
  }

  toJSON(): object | null {
    return this.val();
  }

  exportVal(): any {
    return this.val();
  }

  private byKey(): Node {
    const { shown } = this;
    if (!isBranch(shown) || !this.place.selection.order) return shown;
    const indexes = [...shown.keys.keys()].sort((a, b) => compareKeys(shown.keys[a]!, shown.keys[b]!));
    return {
      keys: indexes.map((index) => shown.keys[index]!),
      values: indexes.map((index) => shown.values[index]!),
    };
  }
}
