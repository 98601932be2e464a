interface Entry<T> {
  /** A load under way; everybody who asks meanwhile waits for this one. */
  pending?: Promise<T>;
  loaded?: { value: T; expiresAt: number };
}

/** Keeps what was read for a while. A value read before its key was forgotten is not kept. */
export class AsyncReadCache<T = unknown> {
  private readonly entries = new Map<string, Entry<T>>();

  /** With a time to live of 0 nothing is kept, and only loads under way are shared. */
  constructor(private readonly ttlMs: number) {}

  get(key: string, load: () => T | Promise<T>): Promise<T> {
    const known = this.entries.get(key);
    if (known?.pending) return known.pending;
    if (known?.loaded && this.hasFresh(key)) return Promise.resolve(known.loaded.value);

    const entry: Entry<T> = {};
    this.entries.set(key, entry);
    entry.pending = Promise.resolve()
      .then(load)
      .then(
        (value) => {
          if (this.entries.get(key) === entry) this.seed(key, value);
          return value;
        },
        (error) => {
          if (this.entries.get(key) === entry) this.invalidate(key);
          throw error;
        },
      );
    return entry.pending;
  }

  hasFresh(key: string): boolean {
    const loaded = this.entries.get(key)?.loaded;
    return loaded !== undefined && loaded.expiresAt > Date.now();
  }

  seed(key: string, value: T): void {
    this.entries.set(key, { loaded: { value, expiresAt: Date.now() + this.ttlMs } });
  }

  invalidate(key: string): void {
    this.entries.delete(key);
  }

  clear(): void {
    this.entries.clear();
  }
}
