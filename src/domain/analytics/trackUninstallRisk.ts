import { evaluateEngagementRisk } from '@/rules/analytics/engagementRecord';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { isOwnerChanged, type AccountScope } from '@/services/account/accountScope';
import { FirebaseAnalyticsService } from '@/services/analytics/firebaseAnalytics';
import { UserEngagementService } from '@/services/analytics/userEngagement';
import { logger } from '@/services/shared/logger';

/** Tells the statistics, when the user leaves the app, how likely they are to come back. */
export class TrackUninstallRiskUseCase {
  private readonly queue = new TaskQueue();

  /** Never rejects. */
  async execute(account: AccountScope): Promise<void> {
    try {
      await this.queue.run(account.userId, () => track(account));
    } catch (error) {
      if (!isOwnerChanged(error)) logger.error('ENGAGEMENT_UNINSTALL_TRACK_FAILED', error);
    }
  }
}

async function track(account: AccountScope): Promise<void> {
  const engagement = UserEngagementService.getInstance();
  const analytics = FirebaseAnalyticsService.getInstance();
  const summary = await engagement.getEngagementData(account);
  if (!(await engagement.hasUninstallStateRecordedToday(account))) {
    await analytics.logUninstallState(summary, account);
    await engagement.markUninstallStateRecordedToday(account);
  }
  const { riskLevel, riskFactors } = evaluateEngagementRisk(summary);
  if (riskLevel !== 'low') await analytics.logUninstallRisk(riskLevel, riskFactors, account);
}

let trackRisk: TrackUninstallRiskUseCase | undefined;
export const getTrackUninstallRiskUseCase = () => (trackRisk ??= new TrackUninstallRiskUseCase());
