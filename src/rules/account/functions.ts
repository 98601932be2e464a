import type {
  AuthMigrationAuthorization,
  AuthMigrationCapability,
  AuthMigrationPrincipal,
  AuthMigrationRecoveryHint,
  AuthMigrationRecoveryReceipt,
} from './authMigration';

export interface SignInBonusReceipt {
  /** Whether this call granted the bonus. */
  claimed: boolean;
  amount: number;
  /** The balance after the call. */
  newPoints: number;
}

/** The account that is to be left. */
interface FromSource {
  expectedSourceUid: string;
}

interface Target {
  targetProviderId: AuthMigrationPrincipal['providerId'];
  targetProviderUid: string;
}

interface Ticket {
  expectedTargetUid: string;
  ticketId: string;
  capability: string;
}

/** Answers of null tell that there is no such record. */
export interface AccountFunctions {
  onCallClaimSignInBonusV2(request: { expectedUid: string }): SignInBonusReceipt;
  onCallReadAnonymousAuthenticationAdmissionV2(request: FromSource): AuthMigrationRecoveryHint | null;
  onCallReadAuthMigrationV2(request: { expectedUid: string }): AuthMigrationAuthorization | null;
  onCallReadAuthMigrationRecoveryHintV2(request: FromSource): AuthMigrationRecoveryHint | null;
  onCallBindAuthMigrationV2(request: Ticket): AuthMigrationAuthorization;
  onCallPrepareAuthMigrationV2(request: FromSource & Target): AuthMigrationCapability;
  onCallAuthorizeAuthMigrationTargetV2(
    request: FromSource & Ticket & { targetIdToken: string },
  ): AuthMigrationAuthorization;
  onCallCheckAuthMigrationRecoveryTargetV2(
    request: FromSource & Target & { expectedPlanId: string },
  ): AuthMigrationRecoveryHint;
  onCallRecoverAuthMigrationBindingV2(
    request: FromSource & { targetIdToken: string },
  ): AuthMigrationRecoveryReceipt;
}
