import type { UnregisterPushTokensUseCase } from '@/domain/notifications/unregisterPushTokens';
import { deleteUser, getAuth, signInAnonymously, signOut, type User } from '@/platform/firebase/auth';
import { assertCurrent, whileCurrent, type AccountScope, type Check } from '@/services/account/accountOwner';
import type {
  AuthProvider,
  ProviderAuthenticationRepository,
} from '@/services/account/providerAuthentication';

import type { ResetUserSessionUseCase } from './resetUserSession';

export type Reauthenticate = (user: User, check: Check) => Promise<User>;

/** Every way out of an account leads to a new anonymous one. */
export class LeaveAccountUseCase {
  constructor(
    private readonly session: ResetUserSessionUseCase,
    private readonly pushTokens: UnregisterPushTokensUseCase,
    private readonly providers: ProviderAuthenticationRepository,
  ) {}

  signOut(user: User, check: Check, onReset: () => void): Promise<void> {
    return this.leave(user, check, onReset, async () => {
      // A new anonymous user takes the place of any other. When that fails, the user is still signed in.
      if (user.isAnonymous) await signOut(getAuth());
    });
  }

  /** A user who signed in long ago has to prove first who they are. */
  deleteAccount(
    user: User,
    check: Check,
    onReset: () => void,
    reauthenticate: Record<AuthProvider, Reauthenticate>,
  ): Promise<void> {
    return this.leave(user, check, onReset, async ({ isCurrent }) => {
      try {
        await deleteUser(user);
      } catch (error) {
        assertCurrent(isCurrent);
        if ((error as { code?: unknown }).code !== 'auth/requires-recent-login') throw error;
        await deleteUser(await reauthenticate[providerOf(user)](user, isCurrent));
      }
    });
  }

  private async leave(
    user: User,
    check: Check,
    onReset: () => void,
    end: (scope: AccountScope) => Promise<void>,
  ): Promise<void> {
    const scope = this.providers.captureReceipt(user, check);
    await this.session.execute(onReset, scope);
    await this.releasePushTokens(scope);
    await end(scope);
    await this.providers.forgetProviderAccounts();
    // Once there is no user any more, a new one follows whatever happens.
    assertCurrent(() => getAuth().currentUser === null || scope.isCurrent());
    await signInAnonymously(getAuth());
  }

  /** The devices of an account that is left get no more notifications for it. */
  private async releasePushTokens({ isCurrent }: AccountScope): Promise<void> {
    try {
      await whileCurrent(isCurrent, () => this.pushTokens.execute());
    } catch {
      assertCurrent(isCurrent);
      console.warn('AUTH_PUSH_TOKEN_RELEASE_FAILED');
    }
  }
}

function providerOf({ providerData }: User): AuthProvider {
  const ids = providerData.map(({ providerId }) => providerId);
  if (ids.includes('google.com')) return 'google';
  if (ids.includes('apple.com')) return 'apple';
  throw new Error(
    `アカウント削除には再認証が必要ですが、対応する認証プロバイダーが見つかりません: ${ids.join(', ') || 'なし'}`,
  );
}
