import { evaluateEngagementRisk } from '@/rules/analytics/engagementRecord';
import type { AccountScope } from '@/services/account/accountOwner';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { logger } from '@/services/shared/logger';
import { TaskQueue } from '@/services/shared/taskQueue';

/** Tells the statistics, when the user leaves the app, how likely they are to come back. */
export class TrackUninstallRiskUseCase {
  private readonly queue = new TaskQueue();

  /** Never rejects. */
  async execute(scope: AccountScope): Promise<void> {
    try {
      await this.queue.run(scope.userId, () => this.track(scope));
    } catch (error) {
      logger.error('ENGAGEMENT_UNINSTALL_TRACK_FAILED', error);
    }
  }

  private async track(scope: AccountScope): Promise<void> {
    const engagement = UserEngagementService.getInstance();
    const analytics = FirebaseAnalyticsService.getInstance();
    const summary = await engagement.getEngagementData(scope);
    if (!(await engagement.hasUninstallStateRecordedToday(scope))) {
      await analytics.logUninstallState(summary, scope.isCurrent);
      await engagement.markUninstallStateRecordedToday(scope);
    }
    const { riskLevel, riskFactors } = evaluateEngagementRisk(summary);
    if (riskLevel !== 'low') await analytics.logUninstallRisk(riskLevel, riskFactors, scope.isCurrent);
  }
}

const trackUninstallRisk = new TrackUninstallRiskUseCase();
export const getTrackUninstallRiskUseCase = () => trackUninstallRisk;
