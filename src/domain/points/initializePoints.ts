import type { AccountScope } from '@/services/account/accountScope';

import { PointsSubscription } from './pointsSubscription';

/** Keeps the balance that the app shows up to date: one account at a time. */
export class InitializePointsUseCase {
  private subscription?: PointsSubscription;

  /** Failures are told by the store. */
  async execute(account: AccountScope): Promise<void> {
    if (!account.isCurrent()) return;
    // Also for the same account: the last one may have given up.
    this.dispose();
    this.subscription = new PointsSubscription(account);
    await this.subscription.start();
  }

  /** Whether the back end's balance has arrived for this account. */
  async waitForAuthoritativeBalance(account: AccountScope): Promise<boolean> {
    const { subscription } = this;
    if (subscription?.account !== account) return false;
    return (await subscription.balanceReceipt) && subscription.isCurrent();
  }

  async retryPendingClaim(): Promise<void> {
    await this.subscription?.retryClaim();
  }

  dispose(): void {
    this.subscription?.end();
    this.subscription = undefined;
  }
}

let initializePoints: InitializePointsUseCase | undefined;
export const getInitializePointsUseCase = () => (initializePoints ??= new InitializePointsUseCase());
/** What the preparation of an account calls it. */
export const getRefreshPointsAfterAuthChangeUseCase = getInitializePointsUseCase;
