import { useEffect, useRef } from 'react';

import { runAccountAction } from '@/domain/account/accountAction';
import {
  getAuthenticateWithProviderUseCase,
  type Authentication,
} from '@/domain/account/authenticateWithProvider';
import { getLeaveAccountUseCase } from '@/domain/account/leaveAccount';
import { getSelectAuthMigrationResumeProviderUseCase } from '@/domain/account/transfer/resumeProvider';
import { isHosted } from '@/constants/backEnd';
import i18n, { type TextKey } from '@/i18n';
import { askToConfirm } from '@/platform/dialog';
import { isStorageFailure } from '@/platform/storageFailure';
import { showError } from '@/platform/toast';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import type { AuthProvider } from '@/services/account/providerAuthentication';
import { AuthMigrationFailure } from '@/services/account/transfer/failure';

import { useAuthState } from './useAuthState';

/** Who is signed in, and everything that changes it. An action ends with the component that began it. */
export function useAuth() {
  const screen = useRef<AbortController | null>(null);
  useEffect(() => {
    const shown = (screen.current = new AbortController());
    return () => shown.abort();
  }, []);

  const run = <T>(work: (account: AccountScope) => Promise<T>) =>
    runAccountAction(screen.current!.signal, work);
  const authenticate = (provider: AuthProvider, intent: Authentication['intent']) =>
    run((account) => enter(account, { provider, intent }));
  /** Tells the user of a failure, and the caller too. */
  async function link(provider: AuthProvider): Promise<void> {
    try {
      await authenticate(provider, 'link');
    } catch (error) {
      if (!isOwnerChanged(error)) tellOfFailure(provider, error);
      throw error;
    }
  }

  return {
    ...useAuthState(),
    signInWithGoogle: () => authenticate('google', 'sign-in'),
    signInWithApple: () => authenticate('apple', 'sign-in'),
    linkAnonymousAccountToGoogle: () => link('google'),
    linkAnonymousAccountToApple: () => link('apple'),
    /** Goes on with a transfer of the account that was interrupted. */
    resumeAuthMigration: () =>
      run(async (account) => {
        const provider = await getSelectAuthMigrationResumeProviderUseCase().execute(account);
        return enter(account, { provider, intent: 'migration-resume' });
      }),
    signOut: () => run((account) => getLeaveAccountUseCase().execute(account, 'sign-out')),
    deleteUser: () => run((account) => getLeaveAccountUseCase().execute(account, 'delete')),
  };
}

const enter = (account: AccountScope, authentication: Authentication) =>
  getAuthenticateWithProviderUseCase().execute(account, authentication, {
    confirmSwitch: () => confirmSwitch(authentication.provider),
  });

/** Asks whether to leave the anonymous account for the one that the provider account opens already. */
function confirmSwitch(provider: AuthProvider): Promise<boolean> {
  const text = (key: 'title' | 'message' | 'cancel' | 'confirm') =>
    i18n.t(`auth.switchAccount.${provider}.${key}`);
  return askToConfirm({
    title: text('title'),
    message: isHosted() ? text('message') : i18n.t('auth.device.leaveGuest'),
    confirm: text('confirm'),
    cancel: text('cancel'),
  });
}

/** Texts of the failures that the user can do something about. */
const EXPLAINED: Record<string, TextKey> = {
  AUTH_GOOGLE_PLAY_SERVICES_UNAVAILABLE: 'auth.signInError.playServicesNotAvailable',
  AUTH_PROVIDER_UNAVAILABLE: 'common.errors.serviceUnavailable',
};

function tellOfFailure(provider: AuthProvider, error: unknown): void {
  const isStorage = isStorageFailure(error);
  if (error instanceof AuthMigrationFailure && !isStorage) {
    showError(i18n.t('auth.accountMigration.title'), i18n.t('auth.accountMigration.message'));
    return;
  }
  const explained = error instanceof Error ? EXPLAINED[error.message] : undefined;
  const message = isStorage ? 'common.error.storage' : explained;
  const otherwise = isHosted() ? (`auth.signInError.${provider}Message` as const) : 'auth.device.failed';
  showError(i18n.t('auth.signInError.title'), i18n.t(message ?? otherwise));
}
