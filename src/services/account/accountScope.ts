import { getAuth, onIdTokenChanged } from '@/platform/firebase/auth';

/** Thrown when the account changed under an operation: its result no longer matters to anybody. */
export const OWNER_CHANGED = 'ACCOUNT_INITIALIZATION_OWNER_CHANGED';

export const isOwnerChanged = (error: unknown): boolean =>
  error instanceof Error && error.message === OWNER_CHANGED;

/** Whether the work that asks still counts. */
export interface Turn {
  readonly isCurrent: () => boolean;
}

/** Whose turn it is: what waits for an answer carries the scope it began with, and stops when that is over. */
export interface AccountScope extends Turn {
  readonly userId: string;
  /** Aborts when the turn is over. Phones know only `aborted` and the event. */
  readonly signal: AbortSignal;
}

interface Account {
  scope: AccountScope;
  end: () => void;
}

let account: Account | null = null;
let isFollowing = false;
const listeners = new Set<() => void>();

function begin(userId: string): Account {
  const controller = new AbortController();
  const scope: AccountScope = {
    userId,
    isCurrent: () => currentAccount() === scope,
    signal: controller.signal,
  };
  return { scope, end: () => controller.abort() };
}

/** A renewed record of the same user, or a link to a provider, changes nothing. */
function see(userId: string | undefined): void {
  if (account?.scope.userId === userId) return;
  const last = account;
  account = userId ? begin(userId) : null;
  last?.end();
  // A moment later: whoever looks may be drawing a screen, which bears no change meanwhile.
  for (const listener of listeners) {
    void Promise.resolve().then(() => listeners.has(listener) && listener());
  }
}

/** The account that is signed in, from sign-in until sign-out or another user; null when nobody is. */
export function currentAccount(): AccountScope | null {
  if (!isFollowing) {
    isFollowing = true;
    // Else the same user, signed out and in again between two looks, would pass for the same turn.
    onIdTokenChanged(getAuth(), (user) => {
      if (!user) see(undefined);
      see(getAuth().currentUser?.uid);
    });
  }
  see(getAuth().currentUser?.uid);
  return account?.scope ?? null;
}

/** The account of this user, who has to be the one that is signed in. */
export function accountOf(userId: string): AccountScope {
  const scope = currentAccount();
  if (scope?.userId !== userId) throw new Error(OWNER_CHANGED);
  return scope;
}

/** Tells when another account has begun, or none is left. */
export function followAccount(listener: () => void): () => void {
  currentAccount();
  const tell = () => listener();
  listeners.add(tell);
  return () => {
    listeners.delete(tell);
  };
}

/**
 * The same account, but at most until this signal: what reads ends with its screen. The signal alone is handed on,
 * as another account takes the screens of the last one away.
 */
export const until = (signal: AbortSignal, scope: AccountScope): AccountScope => ({
  userId: scope.userId,
  isCurrent: () => !signal.aborted && scope.isCurrent(),
  signal,
});

export function assertCurrent(turn: Turn): void {
  if (!turn.isCurrent()) throw new Error(OWNER_CHANGED);
}

/** Waits for the work; when the account changed meanwhile, neither its result nor its failure comes through. */
export async function whileCurrent<T>(turn: Turn, work: () => T | Promise<T>): Promise<T> {
  assertCurrent(turn);
  try {
    return await work();
  } finally {
    // A throw here replaces the outcome of the work.
    assertCurrent(turn);
  }
}
