import type { User } from '@/platform/firebase/auth';
import { whileCurrent, type AccountScope } from '@/services/account/accountOwner';
import { captureOwner } from '@/services/account/currentOwner';

import { FirebaseAnalyticsService } from './firebaseAnalytics';
import { algoliaInsightsService } from './searchInsights';
import { UserEngagementService } from './userEngagement';

const REGISTRATION_METHODS = [
  ['google.com', 'google'],
  ['apple.com', 'apple'],
  ['password', 'email'],
] as const;

/** Tells the statistics who is signed in, whenever an account is prepared. */
export class AccountAnalyticsRepository {
  async setupUserProperties(
    { uid, isAnonymous, providerData }: Pick<User, 'uid' | 'isAnonymous' | 'providerData'>,
    scope?: AccountScope,
  ): Promise<void> {
    const owner = captureOwner(uid, scope);
    const { isCurrent } = owner;
    const providers = providerData.map(({ providerId }) => providerId);
    const method = REGISTRATION_METHODS.find(([provider]) => providers.includes(provider));
    const analytics = FirebaseAnalyticsService.getInstance();
    const steps = [
      () => analytics.setUserId(uid, isCurrent),
      () => analytics.setUserProperty('user_type', isAnonymous ? 'anonymous' : 'authenticated', isCurrent),
      () => analytics.setUserProperty('registration_method', method?.[1] ?? 'anonymous', isCurrent),
      () => UserEngagementService.getInstance().syncUserProperties(owner),
    ];
    for (const step of steps) await whileCurrent(isCurrent, step);
  }

  initializeInsights(userId: string, scope?: AccountScope): Promise<void> {
    return algoliaInsightsService.initialize(userId, scope);
  }
}
