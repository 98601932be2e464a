import { deviceStorage } from '@/platform/deviceStorage';
import {
  readEngagement,
  summarizeEngagement,
  type EngagementSummary,
  type UserEngagementData,
} from '@/rules/analytics/engagementRecord';
import { getLocalDateString } from '@/rules/shared/localDates';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { isOwnerChanged, whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { logger } from '@/services/shared/logger';
import { FirstLaunchService } from '@/services/shell/firstLaunch';

import { FirebaseAnalyticsService } from './firebaseAnalytics';

type Changes = Partial<UserEngagementData>;
type Counter = 'totalChatMessages' | 'totalVoiceGenerations' | 'totalImageGenerations' | 'totalGiftsSent';

const FEATURES = new Map<string, { counter: Counter; name: string }>([
  ['chat_message', { counter: 'totalChatMessages', name: 'chat' }],
  ['voice_generation', { counter: 'totalVoiceGenerations', name: 'voice' }],
  ['image_generation', { counter: 'totalImageGenerations', name: 'image' }],
  ['gift_sent', { counter: 'totalGiftsSent', name: 'gift' }],
]);

export const userEngagementStorageKey = (userId: string) => `user_engagement_data_${userId}`;

const activeToday = ({ activeDays }: UserEngagementData): Changes => {
  const today = getLocalDateString();
  return { lastActiveDate: today, activeDays: [...new Set([...activeDays, today])] };
};

const firstOpen = (data: UserEngagementData): Changes | null =>
  data.firstOpenDate ? null : { firstOpenDate: new Date().toISOString(), ...activeToday(data) };

/** Keeps on the device how each user uses the app. */
export class UserEngagementService {
  private static instance?: UserEngagementService;
  private readonly queue = new TaskQueue();

  static getInstance(): UserEngagementService {
    return (this.instance ??= new UserEngagementService());
  }

  recordFirstOpen(account: AccountScope): Promise<void> {
    return this.change(account, firstOpen);
  }

  incrementSessionCount(account: AccountScope): Promise<void> {
    return this.change(account, (data) => ({ ...firstOpen(data), totalSessions: data.totalSessions + 1 }));
  }

  updateActiveDays(account: AccountScope): Promise<void> {
    return this.change(account, activeToday);
  }

  /** Never fails: it goes along with what the user really does. */
  async incrementFeatureUsage(account: AccountScope, feature: string): Promise<void> {
    const known = FEATURES.get(feature);
    try {
      await this.change(account, (data) =>
        known
          ? { [known.counter]: data[known.counter] + 1, lastFeatureUsed: known.name }
          : { lastFeatureUsed: feature },
      );
    } catch (error) {
      if (!isOwnerChanged(error)) logger.error('ENGAGEMENT_WRITE_FAILED', error);
    }
  }

  markUninstallStateRecordedToday(account: AccountScope): Promise<void> {
    return this.change(account, () => ({ lastUninstallStateRecordedDate: getLocalDateString() }));
  }

  async hasUninstallStateRecordedToday(account: AccountScope): Promise<boolean> {
    return (await this.load(account)).lastUninstallStateRecordedDate === getLocalDateString();
  }

  async getEngagementData(account: AccountScope): Promise<EngagementSummary> {
    return summarizeEngagement(await this.load(account));
  }

  /** Tells Firebase Analytics what the record holds. */
  async syncUserProperties(account: AccountScope): Promise<void> {
    const data = await this.load(account);
    const summary = summarizeEngagement(data);
    const launches = FirstLaunchService.getInstance();
    const properties = {
      days_since_first_open: summary.daysSinceFirstOpen,
      total_sessions: summary.totalSessions,
      days_active: summary.daysActive,
      last_active_date: data.lastActiveDate || 'unknown',
      days_since_last_active: summary.daysSinceLastActive,
      has_completed_onboarding: await whileCurrent(account, () => launches.hasCompletedOnboarding()),
      total_chat_messages: summary.totalChatMessages,
      total_voice_generations: summary.totalVoiceGenerations,
      total_image_generations: summary.totalImageGenerations,
      total_gifts_sent: summary.totalGiftsSent,
      ...(summary.lastFeatureUsed && { last_feature_used: summary.lastFeatureUsed }),
    };
    const analytics = FirebaseAnalyticsService.getInstance();
    for (const [name, value] of Object.entries(properties)) {
      await whileCurrent(account, () => analytics.setUserProperty(name, String(value), account));
    }
  }

  /** One change of a record after another, so that none is lost. No changes: nothing is written. */
  private change(
    account: AccountScope,
    changesTo: (data: UserEngagementData) => Changes | null,
  ): Promise<void> {
    const key = userEngagementStorageKey(account.userId);
    return this.queue.run(key, async () => {
      const data = await whileCurrent(account, () => readRecord(key));
      const changes = changesTo(data);
      if (!changes) return;
      const text = JSON.stringify({ ...data, ...changes });
      await whileCurrent(account, () => deviceStorage.setItem(key, text));
    });
  }

  /** Waits for the changes under way. */
  private load(account: AccountScope): Promise<UserEngagementData> {
    const key = userEngagementStorageKey(account.userId);
    return whileCurrent(account, () => this.queue.run(key, () => readRecord(key)));
  }
}

/** Fails when the device can't read. A text that is no record at all counts as none. */
async function readRecord(key: string): Promise<UserEngagementData> {
  const text = await deviceStorage.getItem(key);
  try {
    return readEngagement(text && JSON.parse(text));
  } catch (error) {
    logger.error('ENGAGEMENT_INVALID_STORED_DATA', error);
    return readEngagement(null);
  }
}
