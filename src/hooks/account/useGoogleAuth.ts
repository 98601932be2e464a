import i18n from '@/i18n';
import type { User } from '@/platform/firebase/auth';
import { showError } from '@/platform/toast';
import { isOwnerChanged, type Check } from '@/services/account/accountOwner';
import type { AuthIntent } from '@/services/account/providerAuthentication';
import { AuthMigrationFailure } from '@/services/account/transfer/failure';

/** The sign-in of one provider. */
export interface Authenticator {
  /** Nothing when the user cancels. */
  authenticate: (intent: AuthIntent, isCurrent: Check) => Promise<User | undefined>;
  reauthenticate: (user: User, isCurrent: Check) => Promise<User>;
}

/** Texts of the failures that the user can do something about. */
const EXPLAINED: Record<string, string> = {
  AUTH_GOOGLE_PLAY_SERVICES_UNAVAILABLE: 'auth.signInError.playServicesNotAvailable',
  AUTH_PROVIDER_UNAVAILABLE: 'common.errors.serviceUnavailable',
};

function textsOf(error: unknown) {
  if (error instanceof AuthMigrationFailure) {
    return ['auth.accountMigration.title', 'auth.accountMigration.message'] as const;
  }
  const message = error instanceof Error ? EXPLAINED[error.message] : undefined;
  return ['auth.signInError.title', message ?? 'auth.signInError.googleMessage'] as const;
}

export function useGoogleAuth({ authenticate, reauthenticate }: Authenticator) {
  return {
    signInWithGoogle: (isCurrent: Check) => authenticate('sign-in', isCurrent),
    /** Tells the user of a failure, and the caller too. */
    async linkAnonymousAccountToGoogle(isCurrent: Check): Promise<void> {
      try {
        await authenticate('link', isCurrent);
      } catch (error) {
        if (isCurrent() && !isOwnerChanged(error)) {
          const [title, message] = textsOf(error);
          showError(i18n.t(title), i18n.t(message));
        }
        throw error;
      }
    },
    reauthenticateUser: reauthenticate,
  };
}
