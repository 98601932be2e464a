import { useEffect } from 'react';

import { recoverSignInBonus } from '@/domain/shell/signInBonusRecovery';
import { useAccountDataAccess } from '@/hooks/account/useAccountDataAccess';
import i18n from '@/i18n';
import { showSuccess } from '@/platform/toast';
import { selectAuthUser } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

function tellOfBonus(amount: number) {
  const bonus = i18n.t('auth.signInBenefits.bonusPoints').replace(/[!！]/, '');
  showSuccess(`🎁 ${i18n.t('auth.signInBenefits.bonusReceived')}`, `+${amount} ${bonus}`);
}

/** Gets a user who linked the account the bonus for it, whatever came in between. */
export function useSignInBonusRecovery(): void {
  const userId = useAppSelector(selectAuthUser)?.uid;
  const { canAccess, isCurrentAccount } = useAccountDataAccess(userId);

  useEffect(
    () => (userId && canAccess ? recoverSignInBonus(userId, isCurrentAccount, tellOfBonus) : undefined),
    [userId, canAccess, isCurrentAccount],
  );
}
