import { getAuth } from '@/platform/firebase/auth';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';

import { assertCurrent, whileCurrent, type AccountScope } from './accountOwner';
import { captureOwner } from './currentOwner';
import { UserLanguageService } from './userLanguage';

/** What the app holds of the signed-in user beside the store. */
export class UserSessionResetRepository {
  /** Rises with every reset, which ends the one before it. */
  private generation = 0;

  constructor(private readonly disposePoints: () => void) {}

  capture(given?: AccountScope): AccountScope {
    const { userId, isCurrent } = captureOwner(given?.userId ?? getAuth().currentUser?.uid ?? '', given);
    this.generation += 1;
    const { generation } = this;
    return { userId, isCurrent: () => this.generation === generation && isCurrent() };
  }

  resetLocal({ isCurrent }: AccountScope, onReset: () => void): void {
    assertCurrent(isCurrent);
    this.disposePoints();
    UserLanguageService.getInstance().clearCache();
    onReset();
  }

  async resetAnalytics({ isCurrent }: AccountScope): Promise<void> {
    const analytics = FirebaseAnalyticsService.getInstance();
    await whileCurrent(isCurrent, () => analytics.setUserId(null, isCurrent));
    await whileCurrent(isCurrent, () => analytics.resetAnalyticsData(isCurrent));
  }
}
