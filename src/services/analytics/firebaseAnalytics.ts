import { isTestBuild } from '@/platform/buildSettings';
import {
  getAnalytics,
  logEvent,
  resetAnalyticsData,
  setUserId,
  setUserProperties,
  type Analytics,
} from '@/platform/firebase/analytics';
import type { EngagementSummary } from '@/rules/analytics/engagementRecord';
import type { Turn } from '@/services/account/accountScope';

/** Reports to Firebase Analytics. No report ever fails, and none is sent for an account that is no longer current. */
export class FirebaseAnalyticsService {
  private static instance?: FirebaseAnalyticsService;

  static getInstance(): FirebaseAnalyticsService {
    return (this.instance ??= new FirebaseAnalyticsService());
  }

  logEvent(name: string, params: Record<string, unknown> = {}, account?: Turn): Promise<void> {
    return report('ANALYTICS_EVENT_FAILED', account, (analytics) => logEvent(analytics, name, params));
  }

  setUserProperty(name: string, value: string, account?: Turn): Promise<void> {
    return report('ANALYTICS_PROPERTY_FAILED', account, (analytics) =>
      setUserProperties(analytics, { [name]: value }),
    );
  }

  setUserId(userId: string | null, account?: Turn): Promise<void> {
    return report('ANALYTICS_ID_FAILED', account, (analytics) => setUserId(analytics, userId));
  }

  resetAnalyticsData(account?: Turn): Promise<void> {
    return report('ANALYTICS_RESET_FAILED', account, resetAnalyticsData);
  }

  logUninstallState(summary: EngagementSummary, account?: Turn): Promise<void> {
    const params = {
      days_since_first_open: summary.daysSinceFirstOpen,
      total_sessions: summary.totalSessions,
      days_active: summary.daysActive,
      days_since_last_active: summary.daysSinceLastActive,
      total_chat_messages: summary.totalChatMessages,
      total_voice_generations: summary.totalVoiceGenerations,
      total_image_generations: summary.totalImageGenerations,
      total_gifts_sent: summary.totalGiftsSent,
      ...(summary.lastFeatureUsed && { last_feature_used: summary.lastFeatureUsed }),
    };
    return this.logEvent('uninstall_state_recorded', params, account);
  }

  logUninstallRisk(level: string, factors: string[], account?: Turn): Promise<void> {
    const params = { risk_level: level, risk_factors: factors.join(',') };
    return this.logEvent('uninstall_risk_detected', params, account);
  }
}

async function report(
  failure: string,
  account: Turn | undefined,
  send: (analytics: Analytics) => void | Promise<void>,
): Promise<void> {
  if (isTestBuild || account?.isCurrent() === false) return;
  try {
    await send(getAnalytics());
  } catch {
    if (account?.isCurrent() !== false) console.warn(failure);
  }
}
