import { getInitializePointsUseCase } from '@/domain/points/initializePoints';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { UserLanguageService } from '@/services/account/userLanguage';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';
import { reset as resetPoints } from '@/state/slices/pointsSlice';
import { store } from '@/state/store';

/** Before a user leaves: nothing of them is shown or reported any more. */
export class ResetUserSessionUseCase {
  async execute(account: AccountScope): Promise<void> {
    assertCurrent(account);
    getInitializePointsUseCase().dispose();
    UserLanguageService.getInstance().clearCache();
    store.dispatch(resetPoints());

    const analytics = FirebaseAnalyticsService.getInstance();
    await whileCurrent(account, () => analytics.setUserId(null, account));
    await whileCurrent(account, () => analytics.resetAnalyticsData(account));
  }
}

let resetSession: ResetUserSessionUseCase | undefined;
export const getResetUserSessionUseCase = () => (resetSession ??= new ResetUserSessionUseCase());
