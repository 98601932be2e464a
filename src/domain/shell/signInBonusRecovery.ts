import { getCaptureAccountInitializationOwnerUseCase, getRecoverSignInBonusUseCase } from '@/domain/account';
import { isOwnerChanged, type Check } from '@/services/account/accountOwner';
import { SignInBonusClaimFailure } from '@/services/account/signInBonus';
import { subscribeAppState } from '@/services/shared/appState';

const RETRY_DELAYS = [2000, 10_000, 30_000];

/**
 * Claims the bonus of a newly linked account while the app is in front, until the back end has answered. Gives back
 * how to end that.
 */
export function recoverSignInBonus(
  userId: string,
  check: Check,
  onGranted: (amount: number) => void,
): () => void {
  const bonus = getRecoverSignInBonusUseCase();
  let alive = true;
  let retries = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const scope = getCaptureAccountInitializationOwnerUseCase().session(userId, () => alive && check());

  async function claim(): Promise<void> {
    clearTimeout(timer);
    if (!scope.isCurrent()) return;
    try {
      const receipt = await bonus.execute(userId, scope);
      if (receipt?.claimed && scope.isCurrent()) onGranted(receipt.amount);
    } catch (error) {
      // On a phone the claim itself may renew the record of the user, which ends it.
      const isPassing = error instanceof SignInBonusClaimFailure ? error.retryable : isOwnerChanged(error);
      if (!isPassing || !scope.isCurrent() || retries === RETRY_DELAYS.length) return;
      clearTimeout(timer);
      timer = setTimeout(claim, RETRY_DELAYS[retries]);
      retries += 1;
    }
  }
  function begin(): Promise<void> {
    retries = 0;
    return claim();
  }

  const stopFollowing = bonus.subscribe(userId, () => void begin());
  const appState = subscribeAppState((state) => {
    if (state === 'active') return begin();
    clearTimeout(timer);
  });
  void begin();
  return () => {
    alive = false;
    clearTimeout(timer);
    stopFollowing();
    appState.remove();
  };
}
