import type { AccountScope } from '@/services/account/accountScope';
import { SignInBonusClaimFailure } from '@/services/account/signInBonus';
import { followBonusJournal } from '@/services/account/signInBonusJournal';
import { subscribeAppState } from '@/services/shared/appState';

import { getRecoverSignInBonusUseCase } from './signInBonus';

const RETRY_DELAYS = [2000, 10_000, 30_000];

/**
 * Claims the bonus of a newly linked account while the app is in front, until the back end has answered. Gives back
 * how to end that; a claim under way goes on.
 */
export function followSignInBonus(account: AccountScope, onGranted: (amount: number) => void): () => void {
  let hasEnded = false;
  let retries = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function claim(): Promise<void> {
    clearTimeout(timer);
    try {
      const receipt = await getRecoverSignInBonusUseCase().execute(account);
      if (receipt?.claimed) onGranted(receipt.amount);
    } catch (error) {
      const isPassing = error instanceof SignInBonusClaimFailure && error.retryable;
      if (!isPassing || hasEnded || retries === RETRY_DELAYS.length) return;
      clearTimeout(timer);
      timer = setTimeout(claim, RETRY_DELAYS[retries]);
      retries += 1;
    }
  }
  function begin(): Promise<void> {
    retries = 0;
    return claim();
  }

  const stopFollowing = followBonusJournal(() => void begin());
  const appState = subscribeAppState((state) => {
    if (state === 'active') return begin();
    clearTimeout(timer);
  });
  void begin();
  return () => {
    hasEnded = true;
    clearTimeout(timer);
    stopFollowing();
    appState.remove();
  };
}
