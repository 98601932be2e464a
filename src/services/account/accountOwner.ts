import { getAuth, onIdTokenChanged, type User } from '@/platform/firebase/auth';

import { registerSessionResource } from './sessionResources';

/** Thrown when the account changed under an operation: its result no longer matters to anybody. */
export const OWNER_CHANGED = 'ACCOUNT_INITIALIZATION_OWNER_CHANGED';

/** Whether the work that asks still counts. */
export type Check = () => boolean;

/** The account an operation works for, and whether it is still that one. */
export interface AccountScope {
  userId: string;
  isCurrent: Check;
}

export interface AccountAction {
  isCurrent: Check;
  finish: () => void;
}

export const isOwnerChanged = (error: unknown): boolean =>
  error instanceof Error && error.message === OWNER_CHANGED;

export function assertCurrent(check: Check): void {
  if (!check()) throw new Error(OWNER_CHANGED);
}

/** Operations that may also run unguarded pass no scope. */
export function assertAccountInitializationCurrent(scope: AccountScope | undefined, userId: string): void {
  if (scope) assertCurrent(() => scope.userId === userId && scope.isCurrent());
}

/** Waits for the work; when the account changed meanwhile, neither its result nor its failure comes through. */
export async function whileCurrent<T>(check: Check, work: Promise<T> | (() => Promise<T>)): Promise<T> {
  assertCurrent(check);
  try {
    return await (typeof work === 'function' ? work() : work);
  } finally {
    // A throw here replaces the outcome of the work.
    assertCurrent(check);
  }
}

/**
 * Tells whether the signed-in account is still the one an operation started with. Three captures differ in
 * what they outlive: `capture` nothing, `captureSession` a renewed record of the same user, and
 * `captureLifetime` is for operations that change the user themselves.
 */
export class AccountInitializationOwnerRepository {
  private generation = 0;
  private sessionGeneration = 0;
  private actionToken: object | null = null;
  private readonly listeners = new Set<() => void>();
  private unsubscribe: (() => void) | null = null;

  constructor() {
    registerSessionResource(() => {
      this.generation += 1;
      this.sessionGeneration += 1;
      this.publish();
    });
  }

  currentUser(): User | null {
    return getAuth().currentUser;
  }

  captureLifetime(check: Check): Check {
    const { generation } = this;
    return () => this.generation === generation && check();
  }

  capture(userId: string, check: Check): AccountScope {
    const user = this.currentUser();
    const lifetime = this.captureLifetime(check);
    return {
      userId,
      isCurrent: () => user !== null && user.uid === userId && this.currentUser() === user && lifetime(),
    };
  }

  captureSession(userId: string, check: Check): AccountScope {
    const owned = this.currentUser()?.uid === userId;
    const { sessionGeneration } = this;
    return {
      userId,
      isCurrent: () =>
        owned &&
        this.currentUser()?.uid === userId &&
        this.sessionGeneration === sessionGeneration &&
        check(),
    };
  }

  /** One action on the account at a time: a new one ends the one before it at its next test. */
  beginAction(check: Check): AccountAction {
    assertCurrent(check);
    const token = {};
    this.actionToken = token;
    return {
      isCurrent: () => this.actionToken === token && check(),
      finish: () => {
        if (this.actionToken === token) this.actionToken = null;
      },
    };
  }

  subscribe(listener: () => void): () => void {
    this.listeners.add(listener);
    this.unsubscribe ??= this.followUser();
    return () => {
      this.listeners.delete(listener);
      if (this.listeners.size) return;
      this.unsubscribe?.();
      this.unsubscribe = null;
    };
  }

  publish(): void {
    [...this.listeners].forEach((listener) => listener());
  }

  private followUser(): () => void {
    let known = this.currentUser();
    return onIdTokenChanged(getAuth(), () => {
      const user = this.currentUser();
      if (user === known) return;
      if (user?.uid !== known?.uid) this.sessionGeneration += 1;
      known = user;
      this.generation += 1;
      this.publish();
    });
  }
}
