import type { AccountScope } from '@/services/account/accountOwner';
import type { PointRepository } from '@/services/points/pointRepository';

import type { ClaimInitialPointsUseCase } from './claimInitialPoints';
import { PointsSubscription, type PointsObserver } from './pointsSubscription';

/** Keeps the signed-in account's balance up to date: one account at a time. */
export class InitializePointsUseCase {
  private subscription?: PointsSubscription;

  constructor(
    private readonly repository: PointRepository,
    private readonly claimInitialPoints: ClaimInitialPointsUseCase,
  ) {}

  /** Failures go to the observer. */
  async execute(observer: PointsObserver, userId: string, scope?: AccountScope): Promise<void> {
    if (!userId || (scope && !(scope.userId === userId && scope.isCurrent()))) return;
    if (this.subscription?.userId === userId && this.subscription.isCurrent()) return;
    this.dispose();
    this.subscription = new PointsSubscription(
      userId,
      scope,
      observer,
      this.repository,
      this.claimInitialPoints,
    );
    await this.subscription.start();
  }

  /** Whether the back end's balance has arrived for the account that was started with this very scope. */
  async waitForAuthoritativeBalance(scope: AccountScope): Promise<boolean> {
    const { subscription } = this;
    if (subscription?.scope !== scope) return false;
    return (await subscription.balanceReceipt) && subscription.isCurrent();
  }

  async retryPendingClaim(): Promise<void> {
    await this.subscription?.retryClaim();
  }

  disposeScope(scope: AccountScope): void {
    if (this.subscription?.scope === scope) this.dispose();
  }

  dispose(): void {
    this.subscription?.end();
    this.subscription = undefined;
  }
}
