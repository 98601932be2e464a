import { useState } from 'react';

import i18n from '@/i18n';
import { showError } from '@/platform/toast';
import { isOwnerChanged } from '@/services/account/accountScope';
import { selectAccountPreparation } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

import { useAuth } from './useAuth';

/** Lets the user go on with a transfer of the account that was interrupted. */
export function useResumeAuthMigration() {
  const { isAnonymous, resumeAuthMigration } = useAuth();
  const { failure } = useAppSelector(selectAccountPreparation);
  const [busy, setBusy] = useState(false);
  const available = isAnonymous && failure === 'migration';

  async function resume(): Promise<void> {
    if (!available || busy) return;
    setBusy(true);
    try {
      await resumeAuthMigration();
    } catch (error) {
      if (isOwnerChanged(error)) return;
      showError(i18n.t('auth.accountMigration.title'), i18n.t('auth.accountMigration.message'));
    } finally {
      setBusy(false);
    }
  }

  return { available, busy, resume };
}
