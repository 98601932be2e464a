import { currentAccount } from '@/services/account/accountScope';

interface Listener<T> {
  next: (value: T) => void;
  fail?: (error: Error) => void;
}

interface Entry<T> {
  listeners: Set<Listener<T>>;
  latest?: { value: T };
  stop: () => void;
  timer?: ReturnType<typeof setTimeout>;
}

/** Opens a live source; gives back how to close it. */
type Start<T> = (emit: (value: T) => void, fail: (error: Error) => void) => () => void;

/**
 * Lets everybody who follows the same thing share one live source. It stays open for a while after the last listener
 * has left, as another screen often follows, but never longer than the account.
 */
export class SharedSubscriptions<T> {
  private readonly entries = new Map<string, Entry<T>>();

  constructor(private readonly graceMs = 10_000) {}

  subscribe(key: string, start: Start<T>, next: Listener<T>['next'], fail?: Listener<T>['fail']): () => void {
    const listener: Listener<T> = { next, fail };
    const known = this.entries.get(key);
    if (known) {
      clearTimeout(known.timer);
      known.listeners.add(listener);
      if (known.latest) next(known.latest.value);
    }
    const entry = known ?? this.open(key, start, listener);
    return () => {
      if (!entry.listeners.delete(listener) || entry.listeners.size) return;
      entry.timer = setTimeout(() => this.close(key, entry), this.graceMs);
    };
  }

  private open(key: string, start: Start<T>, first: Listener<T>): Entry<T> {
    const entry: Entry<T> = { listeners: new Set([first]), stop: () => {} };
    const isOpen = () => this.entries.get(key) === entry;
    const emit = (value: T) => {
      if (!isOpen()) return;
      entry.latest = { value };
      [...entry.listeners].forEach(({ next }) => next(value));
    };
    const fail = (error: Error) => {
      if (isOpen()) this.close(key, entry).forEach((listener) => listener.fail?.(error));
    };

    this.entries.set(key, entry);
    try {
      const stop = start(emit, fail);
      if (!isOpen()) stop();
      else {
        const account = currentAccount()?.signal;
        const end = () => this.close(key, entry);
        account?.addEventListener('abort', end);
        entry.stop = () => {
          account?.removeEventListener('abort', end);
          stop();
        };
      }
    } catch (error) {
      this.entries.delete(key);
      throw error;
    }
    return entry;
  }

  /** Gives those who were still listening. */
  private close(key: string, entry: Entry<T>): Listener<T>[] {
    if (this.entries.get(key) !== entry) return [];
    this.entries.delete(key);
    clearTimeout(entry.timer);
    const left = [...entry.listeners];
    entry.listeners.clear();
    entry.stop();
    return left;
  }
}
