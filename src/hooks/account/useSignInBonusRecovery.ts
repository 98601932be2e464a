import { useEffect } from 'react';

import { followSignInBonus } from '@/domain/account/followSignInBonus';
import i18n from '@/i18n';
import { formatNumber } from '@/i18n/numbers';
import { showSuccess } from '@/platform/toast';

import { useAccount } from './useAccount';

function tellOfBonus(amount: number) {
  const bonus = i18n.t('auth.signInBenefits.bonusPoints').replace(/¡|!|！/g, '');
  showSuccess(
    `🎁 ${i18n.t('auth.signInBenefits.bonusReceived')}`,
    `${formatNumber(amount, { signed: true })} ${bonus}`,
  );
}

/** Gets a user who linked the account the bonus for it, whatever came in between. */
export function useSignInBonusRecovery(): void {
  const account = useAccount();
  useEffect(() => (account ? followSignInBonus(account, tellOfBonus) : undefined), [account]);
}
