import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import {
  getAuthenticateWithProviderUseCase,
  getCaptureAccountInitializationOwnerUseCase,
  getLeaveAccountUseCase,
} from '@/domain/account';
import i18n from '@/i18n';
import { showDialog } from '@/platform/dialog';
import { getAuth, signInAnonymously, type User } from '@/platform/firebase/auth';
import { serializeUser } from '@/rules/account/user';
import { assertCurrent, whileCurrent, type Check } from '@/services/account/accountOwner';
import type { AuthProvider } from '@/services/account/providerAuthentication';
import { selectAuthUser } from '@/state/selectors';
import { invalidateAccountPreparation } from '@/state/slices/accountPreparationSlice';
import { setUser } from '@/state/slices/authSlice';
import { reset as resetPoints } from '@/state/slices/pointsSlice';
import type { RootState } from '@/state/store';

import { useAppleAuth } from './useAppleAuth';
import { useAuthState } from './useAuthState';
import { useGoogleAuth, type Authenticator } from './useGoogleAuth';
import { useSignInBonus } from './useSignInBonus';

const owners = getCaptureAccountInitializationOwnerUseCase();

/** Asks whether to leave the anonymous account for the one that the provider account opens already. */
function confirmSwitch(provider: AuthProvider): Promise<boolean> {
  const text = (key: string) => i18n.t(`auth.switchAccount.${provider}.${key}`);
  return new Promise((resolve) =>
    showDialog(text('title'), text('message'), [
      { text: text('cancel'), style: 'cancel', onPress: () => resolve(false) },
      { text: text('confirm'), onPress: () => resolve(true) },
    ]),
  );
}

/**
 * Who is signed in, and everything that changes it: one action of the whole app at a time. An action ends with the
 * component that began it, and when another one begins.
 */
export function useAuth() {
  const store = useStore<RootState>();
  const { prepareSignInBonus } = useSignInBonus();
  const mount = useRef<object | null>(null);
  useEffect(() => {
    mount.current = {};
    return () => {
      mount.current = null;
    };
  }, []);

  const google = useGoogleAuth(authenticatorOf('google'));
  const apple = useAppleAuth(authenticatorOf('apple'));

  function authenticatorOf(provider: AuthProvider): Authenticator {
    const useCase = getAuthenticateWithProviderUseCase();
    return {
      authenticate: (intent, isCurrent) =>
        useCase.execute(provider, intent, isCurrent, {
          publish: (user) => store.dispatch(setUser(serializeUser(user))),
          prepareBonus: prepareSignInBonus,
          confirmSwitch: () => confirmSwitch(provider),
        }),
      reauthenticate: (user, isCurrent) => useCase.reauthenticate(provider, user, isCurrent),
    };
  }

  /** While the store is behind, nobody can tell whose account an action would change. */
  const isUserKnown = () => selectAuthUser(store.getState())?.uid === owners.currentUser()?.uid;

  function beginAction(isAllowed: boolean) {
    const { current } = mount;
    assertCurrent(() => isAllowed && current !== null);
    return owners.beginAction(() => mount.current === current);
  }

  async function runAction<T>(work: (isCurrent: Check) => Promise<T>, isAllowed = isUserKnown()): Promise<T> {
    const { isCurrent, finish } = beginAction(isAllowed);
    try {
      return await whileCurrent(isCurrent, () => work(isCurrent));
    } finally {
      finish();
    }
  }

  async function leaveAccount(work: (user: User, isCurrent: Check) => Promise<void>): Promise<void> {
    const user = owners.currentUser();
    await runAction(
      async (isCurrent) => {
        try {
          await work(user!, isCurrent);
        } catch (error) {
          // What was reset for leaving has to come back for a user who stays.
          if (owners.currentUser()?.uid === user!.uid) store.dispatch(invalidateAccountPreparation());
          throw error;
        }
      },
      user !== null && isUserKnown(),
    );
  }

  const onReset = () => {
    store.dispatch(resetPoints());
  };

  return {
    ...useAuthState(),
    linkAnonymousAccountToGoogle: () => runAction(google.linkAnonymousAccountToGoogle),
    linkAnonymousAccountToApple: () => runAction(apple.linkAnonymousAccountToApple),
    signInWithGoogle: () => runAction(google.signInWithGoogle),
    signInWithApple: () => runAction(apple.signInWithApple),
    /** `check`: whether the transfer is still wanted. */
    resumeAuthMigration: (provider: AuthProvider, check: Check) =>
      runAction((isCurrent) =>
        authenticatorOf(provider).authenticate('migration-resume', () => isCurrent() && check()),
      ),
    signInAnonymously: () => runAction(async () => (await signInAnonymously(getAuth())).user, true),
    signOut: () =>
      leaveAccount((user, isCurrent) => getLeaveAccountUseCase().signOut(user, isCurrent, onReset)),
    async deleteUser(): Promise<void> {
      if (!owners.currentUser()) throw new Error('削除対象のユーザーが存在しません');
      await leaveAccount((user, isCurrent) =>
        getLeaveAccountUseCase().deleteAccount(user, isCurrent, onReset, {
          google: google.reauthenticateUser,
          apple: apple.reauthenticateUser,
        }),
      );
    },
  };
}
