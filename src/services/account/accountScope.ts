import { getAuth, onIdTokenChanged } from '@/platform/firebase/auth';

/** Thrown when the account changed under an operation: its result no longer matters to anybody. */
export const OWNER_CHANGED = 'ACCOUNT_INITIALIZATION_OWNER_CHANGED';

export const isOwnerChanged = (error: unknown): boolean =>
  error instanceof Error && error.message === OWNER_CHANGED;

/** Whose turn it is: what waits for an answer carries the scope it began with, and stops when that is over. */
export interface AccountScope {
  readonly userId: string;
  readonly isCurrent: () => boolean;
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
  const { signal } = controller;
  const isCurrent = () => {
    look();
    return !signal.aborted;
  };
  return { scope: { userId, isCurrent, signal }, end: () => controller.abort() };
}

/** A renewed record of the same user, or a link to a provider, changes nothing. */
function look(): void {
  const userId = getAuth().currentUser?.uid;
  if (account?.scope.userId === userId) return;
  const last = account;
  account = userId ? begin(userId) : null;
  last?.end();
  [...listeners].forEach((listener) => listener());
}

/** The account that is signed in, from sign-in until sign-out or another user; null when nobody is. */
export function currentAccount(): AccountScope | null {
  if (!isFollowing) {
    isFollowing = true;
    // Else the same user, signed out and in again, would pass for the same turn.
    onIdTokenChanged(getAuth(), look);
  }
  look();
  return account?.scope ?? null;
}

/** Tells when another account has begun, or none. */
export function followAccount(listener: () => void): () => void {
  currentAccount();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** The same account, but at most until this signal: what reads ends with its screen. */
export function until(signal: AbortSignal, scope: AccountScope): AccountScope {
  const controller = new AbortController();
  const end = () => {
    controller.abort();
    scope.signal.removeEventListener('abort', end);
  };
  if (signal.aborted || !scope.isCurrent()) end();
  else {
    signal.addEventListener('abort', end);
    scope.signal.addEventListener('abort', end);
  }
  return {
    userId: scope.userId,
    signal: controller.signal,
    isCurrent: () => scope.isCurrent() && !controller.signal.aborted,
  };
}

export function assertCurrent(scope: Pick<AccountScope, 'isCurrent'>): void {
  if (!scope.isCurrent()) throw new Error(OWNER_CHANGED);
}

/** Waits for the work; when the account changed meanwhile, neither its result nor its failure comes through. */
export async function whileCurrent<T>(
  scope: Pick<AccountScope, 'isCurrent'>,
  work: () => Promise<T>,
): Promise<T> {
  assertCurrent(scope);
  try {
    return await work();
  } finally {
    // A throw here replaces the outcome of the work.
    assertCurrent(scope);
  }
}
