import { isOwnerChanged, whileCurrent, type Turn } from '../accountScope';

export type AuthMigrationFailureReason =
  /** The transfer is switched off, or there is nothing to resume. */
  | 'NOT_READY'
  /** A user or a provider account is not the one it has to be. */
  | 'IDENTITY_INVALID'
  /** A stored or received record is malformed, or contradicts another one. */
  | 'CORRUPT'
  /** The device or the back end failed. */
  | 'UNAVAILABLE'
  /** The device is in the middle of another transfer. */
  | 'BUSY'
  /** The back end has not finished the transfer. */
  | 'PENDING';

/** A user's way from an anonymous account to one that exists already went wrong. */
export class AuthMigrationFailure extends Error {
  constructor(
    readonly reason: AuthMigrationFailureReason,
    options?: ErrorOptions,
  ) {
    super(`AUTH_MIGRATION_${reason}`, options);
  }
}

export function demand(condition: unknown, reason: AuthMigrationFailureReason): asserts condition {
  if (!condition) throw new AuthMigrationFailure(reason);
}

/** Other failures of the work are told as UNAVAILABLE, and the change of the account comes before all of them. */
export async function orUnavailable<T>(account: Turn, work: () => Promise<T>): Promise<T> {
  try {
    return await whileCurrent(account, work);
  } catch (error) {
    if (error instanceof AuthMigrationFailure || isOwnerChanged(error)) throw error;
    throw new AuthMigrationFailure('UNAVAILABLE', { cause: error });
  }
}
