/** The Google or Apple account that the user signs in with. */
export interface AuthMigrationPrincipal {
  providerId: 'google.com' | 'apple.com';
  /** The provider's own id of the user. */
  uid: string;
}

/** The back end's ticket for a prepared transfer. */
export interface AuthMigrationCapability {
  ticketId: string;
  /** Whoever holds it may use the ticket: it goes nowhere but into the journal and back to the back end. */
  capability: string;
  expiresAt: number;
  intendedTargetUid: string;
  intendedTargetAuthCreatedAt: number;
}

/** The anonymous account that is left, and the one that takes over. Times are in milliseconds. */
export interface MigratedAccounts {
  sourceUid: string;
  sourceAuthCreatedAt: number;
  targetUid: string;
  targetAuthCreatedAt: number;
}

export interface AuthMigrationAuthorization extends MigratedAccounts {
  schemaVersion: 1;
  state: 'authorized' | 'completed';
  planId: string;
  ticketId: string;
  authorizedAt: number;
}

/** An interrupted transfer that the back end knows of. */
export interface AuthMigrationRecoveryHint {
  authorization: AuthMigrationAuthorization;
  providerId: AuthMigrationPrincipal['providerId'];
}

export interface AuthMigrationRecoveryReceipt {
  authorization: AuthMigrationAuthorization;
  principal: AuthMigrationPrincipal;
}
