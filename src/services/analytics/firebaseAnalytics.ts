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
import type { Check } from '@/services/account/accountOwner';

const always = () => true;

/** Reports to Firebase Analytics. No report ever fails, and none is sent for an account that is no longer current. */
export class FirebaseAnalyticsService {
  private static instance?: FirebaseAnalyticsService;

  static getInstance(): FirebaseAnalyticsService {
    return (this.instance ??= new FirebaseAnalyticsService());
  }

  logEvent(name: string, params: Record<string, unknown> = {}, isCurrent?: Check): Promise<void> {
    return report('ANALYTICS_EVENT_FAILED', isCurrent, (analytics) => logEvent(analytics, name, params));
  }

  setUserProperty(name: string, value: string, isCurrent?: Check): Promise<void> {
    return report('ANALYTICS_PROPERTY_FAILED', isCurrent, (analytics) =>
      setUserProperties(analytics, { [name]: value }),
    );
  }

  setUserId(userId: string | null, isCurrent?: Check): Promise<void> {
    return report('ANALYTICS_ID_FAILED', isCurrent, (analytics) => setUserId(analytics, userId));
  }

  resetAnalyticsData(isCurrent?: Check): Promise<void> {
    return report('ANALYTICS_RESET_FAILED', isCurrent, resetAnalyticsData);
  }

  logUninstallState(summary: EngagementSummary, isCurrent?: Check): Promise<void> {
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
    return this.logEvent('uninstall_state_recorded', params, isCurrent);
  }

  logUninstallRisk(level: string, factors: string[], isCurrent?: Check): Promise<void> {
    const params = { risk_level: level, risk_factors: factors.join(',') };
    return this.logEvent('uninstall_risk_detected', params, isCurrent);
  }
}

async function report(
  failure: string,
  isCurrent: Check = always,
  send: (analytics: Analytics) => void | Promise<void>,
): Promise<void> {
  if (isTestBuild || !isCurrent()) return;
  try {
    await send(getAnalytics());
  } catch {
    if (isCurrent()) console.warn(failure);
  }
}
