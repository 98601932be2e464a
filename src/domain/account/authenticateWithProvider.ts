import type { User } from '@/platform/firebase/auth';
import { assertCurrent, whileCurrent, type AccountScope, type Check } from '@/services/account/accountOwner';
import type {
  AuthIntent,
  AuthProvider,
  ProviderAuthenticationRepository,
} from '@/services/account/providerAuthentication';
import { logger } from '@/services/shared/logger';

import type { AuthMigrationPort } from './transfer/port';

export interface AuthActionCallbacks {
  /** Shows the user to the app. */
  publish: (user: User) => void;
  prepareBonus: (userId: string, scope: AccountScope) => Promise<void>;
  /** The provider account opens another account already: asks whether to leave the anonymous one for it. */
  confirmSwitch: () => Promise<boolean>;
}

/** Links an anonymous account to Google or Apple, or signs in to the account that they open. */
export class AuthenticateWithProviderUseCase {
  constructor(
    private readonly repository: ProviderAuthenticationRepository,
    private readonly migration: AuthMigrationPort,
  ) {}

  /** Nothing when the user cancels. */
  async execute(
    provider: AuthProvider,
    intent: AuthIntent,
    check: Check,
    { publish, prepareBonus, confirmSwitch }: AuthActionCallbacks,
  ): Promise<User | undefined> {
    const result = await this.repository.authenticate(provider, intent, check, {
      prepareMigration: (...request) => this.migration.prepare(...request),
      confirm: confirmSwitch,
    });
    if (!result) return undefined;
    const { user, scope, sourceAnonymousUid, requestBonus } = result;
    if (sourceAnonymousUid) {
      await whileCurrent(scope.isCurrent, () => this.migration.reconcile(user.uid, scope));
    }
    publish(user);
    if (requestBonus) await noteBonus(scope, prepareBonus);
    return user;
  }

  reauthenticate(provider: AuthProvider, user: User, check: Check): Promise<User> {
    return this.repository.reauthenticate(provider, user, check);
  }
}

async function noteBonus(
  scope: AccountScope,
  prepareBonus: AuthActionCallbacks['prepareBonus'],
): Promise<void> {
  const prepare = () => whileCurrent(scope.isCurrent, () => prepareBonus(scope.userId, scope));
  try {
    // Phones renew their record of a user who was just linked, which may end the first try.
    await prepare().catch(prepare);
  } catch (error) {
    assertCurrent(scope.isCurrent);
    // The account is linked, and that must not look like a failure.
    logger.error('SIGN_IN_BONUS_PREPARATION_FAILED', error);
  }
}
