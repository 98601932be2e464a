import { getAuth } from '@/platform/firebase/auth';
import { assertCurrent, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';
import { algoliaInsightsService } from '@/services/analytics/searchInsights';
import { UserEngagementService } from '@/services/analytics/userEngagement';

const REGISTRATION_METHODS = [
  ['google.com', 'google'],
  ['apple.com', 'apple'],
  ['password', 'email'],
] as const;

/** Tells the statistics who is signed in, whenever an account is prepared. */
export class SetupAnalyticsPropertiesUseCase {
  async execute(account: AccountScope): Promise<void> {
    assertCurrent(account);
    const { isAnonymous, providerData } = getAuth().currentUser!;
    const providers = providerData.map(({ providerId }) => providerId);
    const method = REGISTRATION_METHODS.find(([provider]) => providers.includes(provider));
    const analytics = FirebaseAnalyticsService.getInstance();
    const steps = [
      () => analytics.setUserId(account.userId, account),
      () => analytics.setUserProperty('user_type', isAnonymous ? 'anonymous' : 'authenticated', account),
      () => analytics.setUserProperty('registration_method', method?.[1] ?? 'anonymous', account),
      () => UserEngagementService.getInstance().syncUserProperties(account),
    ];
    for (const step of steps) await whileCurrent(account, step);
  }
}

let setupProperties: SetupAnalyticsPropertiesUseCase | undefined;
export const getSetupAnalyticsPropertiesUseCase = () =>
  (setupProperties ??= new SetupAnalyticsPropertiesUseCase());

export class InitializeAlgoliaInsightsUseCase {
  execute(account: AccountScope): Promise<void> {
    return algoliaInsightsService.initialize(account);
  }
}

let initializeInsights: InitializeAlgoliaInsightsUseCase | undefined;
export const getInitializeAlgoliaInsightsUseCase = () =>
  (initializeInsights ??= new InitializeAlgoliaInsightsUseCase());
