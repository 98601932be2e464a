import { getUnregisterPushTokensUseCase } from '@/domain/notifications/unregisterPushTokens';
import { deleteUser, getAuth, signInAnonymously, signOut, type User } from '@/platform/firebase/auth';
import { assertCurrent, type AccountScope } from '@/services/account/accountScope';
import { forgetOnDevice } from '@/services/account/deviceTraces';
import {
  forgetProviderAccounts,
  reauthenticate,
  type AuthProvider,
} from '@/services/account/providerAuthentication';
import { logger } from '@/services/shared/logger';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { store } from '@/state/store';

import { getResetUserSessionUseCase } from './resetUserSession';

/** Every way out of an account leads to a new anonymous one. */
export class LeaveAccountUseCase {
  async execute(account: AccountScope, way: 'sign-out' | 'delete'): Promise<void> {
    const user = getAuth().currentUser;
    if (!user) throw new Error('error.auth.userNotFound');
    try {
      await getResetUserSessionUseCase().execute(account);
      await releasePushTokens(account);
      if (way === 'delete') await deleteAccount(account, user);
      // A new anonymous user takes the place of any other. When that fails, the user is still signed in.
      else if (user.isAnonymous) await signOut(getAuth());
      await forgetProviderAccounts();
      // Once there is no user any more, a new one follows whatever happens.
      if (getAuth().currentUser) assertCurrent(account);
      await signInAnonymously(getAuth());
    } catch (error) {
      // What was reset for leaving has to come back for a user who stays.
      if (getAuth().currentUser?.uid === user.uid) store.dispatch(invalidateAccountPreparation());
      throw error;
    }
  }
}

/** A user who signed in long ago has to prove first who they are. */
async function deleteAccount(account: AccountScope, user: User): Promise<void> {
  try {
    await deleteUser(user);
  } catch (error) {
    assertCurrent(account);
    if ((error as { code?: unknown }).code !== 'auth/requires-recent-login') throw error;
    await deleteUser(await reauthenticate(account, providerOf(user)));
  }
  // The account is gone, which a full device must not make look like a failure.
  await forgetOnDevice(account).catch((error) => logger.error('AUTH_DEVICE_TRACES_LEFT', error));
}

/** The devices of an account that is left get no more notifications for it. */
async function releasePushTokens(account: AccountScope): Promise<void> {
  try {
    await getUnregisterPushTokensUseCase().execute(account);
  } catch {
    assertCurrent(account);
    console.warn('AUTH_PUSH_TOKEN_RELEASE_FAILED');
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

let leave: LeaveAccountUseCase | undefined;
export const getLeaveAccountUseCase = () => (leave ??= new LeaveAccountUseCase());
