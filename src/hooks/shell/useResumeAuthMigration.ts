import { useState } from 'react';
import { useStore } from 'react-redux';

import {
  getCaptureAccountInitializationOwnerUseCase,
  getSelectAuthMigrationResumeProviderUseCase,
} from '@/domain/account';
import { useAuth } from '@/hooks/account/useAuth';
import i18n from '@/i18n';
import { showError } from '@/platform/toast';
import { selectAccountPreparation } from '@/state/selectors';
import type { AccountPreparationState } from '@/state/slices/accountPreparationSlice';
import { useAppSelector, type RootState } from '@/state/store';

/** Lets the user go on with a transfer of the account that was interrupted. */
export function useResumeAuthMigration() {
  const { getState } = useStore<RootState>();
  const { isAnonymous, resumeAuthMigration } = useAuth();
  /** The record is replaced when anything about the account changes, which ends the resumption too. */
  const preparation = useAppSelector(selectAccountPreparation);
  const [resumed, setResumed] = useState<AccountPreparationState | null>(null);
  const available = isAnonymous && preparation.failure === 'migration';
  const busy = resumed === preparation;

  async function resume(): Promise<void> {
    const isCurrent = () => selectAccountPreparation(getState()) === preparation;
    if (!available || busy || !isCurrent()) return;
    setResumed(preparation);
    try {
      const scope = getCaptureAccountInitializationOwnerUseCase().session(preparation.userId!, isCurrent);
      const provider = await getSelectAuthMigrationResumeProviderUseCase().execute(scope);
      await resumeAuthMigration(provider, isCurrent);
    } catch {
      if (!isCurrent()) return;
      showError(i18n.t('auth.accountMigration.title'), i18n.t('auth.accountMigration.message'));
    } finally {
      setResumed((latest) => (latest === preparation ? null : latest));
    }
  }

  return { available, busy, resume };
}
