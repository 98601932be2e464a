import type { AccountScope } from '@/services/account/accountScope';
import { getPointRepository } from '@/services/points/pointRepository';
import { setCurrentUserId, setError, setLoading, setPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

import { getClaimInitialPointsUseCase } from './claimInitialPoints';
import { emptyBalance } from './lowPointsHelp';

const { dispatch } = store;

const RETRY_DELAY = 3000;
const MAX_RETRIES = 3;
const PASSING_FAILURES = [
  'unavailable',
  'deadline-exceeded',
  'internal',
  'unknown',
  'aborted',
  'resource-exhausted',
];

/** The back end's code for a failure, wherever the client put it. */
function claimErrorCode(error: unknown): string | undefined {
  const { status, code } = (error ?? {}) as { status?: unknown; code?: unknown };
  return [status, code]
    .map((value) => (typeof value === 'string' ? value.replace(/^functions\//, '') : ''))
    .find((text) => text && text !== 'CLOUD_FUNCTION_ERROR');
}

/** Follows one account's balance, and has the account ask for its first points when it lacks them. */
export class PointsSubscription {
  /** Settles once: whether a balance has arrived, or none is to be expected. */
  readonly balanceReceipt: Promise<boolean>;
  private settle!: (received: boolean) => void;

  private hasEnded = false;
  private hasBalance = false;
  /** The back end has no balance for the account. */
  private isMissing = false;
  /** The account has been given its first points. */
  private hadGrant = false;
  private isClaiming = false;
  private hasClaimed = false;
  private claimRetries = 0;
  private claimTimer?: ReturnType<typeof setTimeout>;

  private listener?: object;
  private stopListening?: () => void;
  private listenerRetries = 0;
  private listenerTimer?: ReturnType<typeof setTimeout>;

  constructor(readonly account: AccountScope) {
    this.balanceReceipt = new Promise((resolve) => {
      this.settle = resolve;
    });
  }

  isCurrent(): boolean {
    return !this.hasEnded && this.account.isCurrent();
  }

  /** Resolves when the first points are settled, which may be before the balance arrives. */
  async start(): Promise<void> {
    this.account.signal.addEventListener('abort', this.end);
    dispatch(setCurrentUserId(this.account.userId));
    dispatch(setLoading(true));
    this.listen();
    await this.claim();
  }

  end = (): void => {
    this.hasEnded = true;
    this.account.signal.removeEventListener('abort', this.end);
    this.settle(false);
    clearTimeout(this.claimTimer);
    clearTimeout(this.listenerTimer);
    this.stopListening?.();
  };

  /** For the moment when the app comes back: what failed before may work now. */
  async retryClaim(): Promise<void> {
    if (this.hasBalance || this.isClaiming || this.claimTimer) return;
    this.claimRetries = 0;
    await this.claim();
  }

  private listen(): void {
    if (!this.isCurrent()) return;
    const listener = (this.listener = {});
    const isHearing = () => this.listener === listener && this.isCurrent();
    let isFirst = true;

    const receive = (balance: number) => {
      if (!isHearing()) return;
      // Who begins with nothing, as on a device that has had its first points, hasn't used anything up.
      if (!balance && this.isMissing && !this.hasBalance) emptyBalance.leave(this.account);
      // The first one is told even when it is shown already: it counts as known from then on.
      if (isFirst || store.getState().points.points !== balance) dispatch(setPoints(balance));
      isFirst = false;
      this.hasBalance = true;
      dispatch(setLoading(false));
      this.settle(true);
    };
    const miss = () => {
      if (!isHearing() || this.hasBalance) return;
      this.isMissing = true;
      if (this.hadGrant && !this.claimTimer) void this.claim();
    };
    const fail = () => {
      if (!isHearing()) return;
      this.listener = undefined;
      this.stopListening?.();
      dispatch(setError('error.points.realtimeError'));
      if (this.listenerRetries === MAX_RETRIES) return this.settle(false);
      this.listenerRetries += 1;
      this.listenerTimer = setTimeout(() => this.listen(), RETRY_DELAY);
    };

    try {
      const stop = getPointRepository().subscribeToBalance(this.account, receive, fail, miss);
      // It may have failed, or the account have changed, before this call came back.
      if (isHearing()) this.stopListening = stop;
      else stop();
    } catch {
      fail();
    }
  }

  private async claim(): Promise<void> {
    if (!this.isCurrent() || this.isClaiming || this.hasClaimed) return;
    this.isClaiming = true;
    try {
      // When nobody can tell, the back end is asked: it gives the points only once.
      this.hadGrant ||= await getPointRepository()
        .hasReceivedInitialPoints(this.account)
        .catch(() => false);
      const isSettled = this.hadGrant && (this.hasBalance || !this.isMissing);
      if (isSettled || !this.isCurrent()) return;
      await getClaimInitialPointsUseCase().execute(this.account);
      this.hasClaimed = true;
    } catch (error) {
      if (this.isCurrent()) this.handleFailedClaim(error);
    } finally {
      this.isClaiming = false;
    }
  }

  private handleFailedClaim(error: unknown): void {
    dispatch(setError('error.points.initError'));
    if (PASSING_FAILURES.includes(claimErrorCode(error) ?? '') && this.claimRetries < MAX_RETRIES) {
      this.claimRetries += 1;
      this.claimTimer = setTimeout(() => {
        this.claimTimer = undefined;
        void this.claim();
      }, RETRY_DELAY);
    } else if (!this.hasBalance) {
      this.settle(false);
    }
  }
}
