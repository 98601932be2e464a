import type { User } from '@/platform/firebase/auth';
import type { AccountScope } from '@/services/account/accountOwner';
import type { AccountAnalyticsRepository } from '@/services/analytics/accountAnalytics';

export class SetupAnalyticsPropertiesUseCase {
  constructor(private readonly analytics: AccountAnalyticsRepository) {}

  execute(user: User, scope: AccountScope): Promise<void> {
    return this.analytics.setupUserProperties(user, scope);
  }
}

export class InitializeAlgoliaInsightsUseCase {
  constructor(private readonly analytics: AccountAnalyticsRepository) {}

  execute(userId: string, scope: AccountScope): Promise<void> {
    return this.analytics.initializeInsights(userId, scope);
  }
}
