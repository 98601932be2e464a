import { deviceStorage } from '@/platform/deviceStorage';
import { getAuth } from '@/platform/firebase/auth';
import {
  evaluateEngagementRisk,
  readEngagement,
  summarizeEngagement,
  type EngagementRisk,
  type EngagementSummary,
  type UserEngagementData,
} from '@/rules/analytics/engagementRecord';
import { getLocalDateString } from '@/rules/shared/localDates';
import { isOwnerChanged, whileCurrent, type AccountScope, type Check } from '@/services/account/accountOwner';
import { captureOwner } from '@/services/account/currentOwner';
import { FirstLaunchService } from '@/services/launch/firstLaunch';
import { logger } from '@/services/shared/logger';
import { TaskQueue } from '@/services/shared/taskQueue';

import { FirebaseAnalyticsService } from './firebaseAnalytics';

type Changes = Partial<UserEngagementData>;
type Counter = 'totalChatMessages' | 'totalVoiceGenerations' | 'totalImageGenerations' | 'totalGiftsSent';

const FEATURES = new Map<string, { counter: Counter; name: string }>([
  ['chat_message', { counter: 'totalChatMessages', name: 'chat' }],
  ['voice_generation', { counter: 'totalVoiceGenerations', name: 'voice' }],
  ['image_generation', { counter: 'totalImageGenerations', name: 'image' }],
  ['gift_sent', { counter: 'totalGiftsSent', name: 'gift' }],
]);

const NO_RECORD = readEngagement(null);

export const userEngagementStorageKey = (userId: string) => `user_engagement_data_${userId}`;

const activeToday = ({ activeDays }: UserEngagementData): Changes => {
  const today = getLocalDateString();
  return { lastActiveDate: today, activeDays: [...new Set([...activeDays, today])] };
};

const firstOpen = (data: UserEngagementData): Changes | null =>
  data.firstOpenDate ? null : { firstOpenDate: new Date().toISOString(), ...activeToday(data) };

/**
 * Keeps on the device how each user uses the app. With a scope an operation is for that user alone and tells of its
 * failures; without one it is for whoever is signed in, changes nothing when it fails, and reads an empty record.
 */
export class UserEngagementService {
  private static instance?: UserEngagementService;
  private readonly queue = new TaskQueue();

  static getInstance(): UserEngagementService {
    return (this.instance ??= new UserEngagementService());
  }

  captureScope(userId = getAuth().currentUser?.uid, isCurrent: Check = () => true): AccountScope | null {
    try {
      return userId ? captureOwner(userId, { userId, isCurrent }) : null;
    } catch (error) {
      throw failure(error);
    }
  }

  recordFirstOpen(scope?: AccountScope): Promise<void> {
    return this.change(firstOpen, scope);
  }

  incrementSessionCount(scope?: AccountScope): Promise<void> {
    return this.change((data) => ({ ...firstOpen(data), totalSessions: data.totalSessions + 1 }), scope);
  }

  updateActiveDays(scope?: AccountScope): Promise<void> {
    return this.change(activeToday, scope);
  }

  updateLastActiveDate(scope?: AccountScope): Promise<void> {
    return this.change(() => ({ lastActiveDate: getLocalDateString() }), scope);
  }

  incrementFeatureUsage(feature: string, scope?: AccountScope): Promise<void> {
    const known = FEATURES.get(feature);
    return this.change(
      (data) =>
        known
          ? { [known.counter]: data[known.counter] + 1, lastFeatureUsed: known.name }
          : { lastFeatureUsed: feature },
      scope,
    );
  }

  markUninstallStateRecordedToday(scope?: AccountScope): Promise<void> {
    return this.change(() => ({ lastUninstallStateRecordedDate: getLocalDateString() }), scope);
  }

  async hasUninstallStateRecordedToday(scope?: AccountScope): Promise<boolean> {
    return (await this.load(scope)).lastUninstallStateRecordedDate === getLocalDateString();
  }

  async getEngagementData(scope?: AccountScope): Promise<EngagementSummary> {
    return summarizeEngagement(await this.load(scope));
  }

  async getFirstOpenDate(scope?: AccountScope): Promise<string | null> {
    return (await this.load(scope)).firstOpenDate;
  }

  async evaluateUninstallRisk(scope?: AccountScope): Promise<EngagementRisk['riskLevel']> {
    return evaluateEngagementRisk(await this.getEngagementData(scope)).riskLevel;
  }

  /** Tells Firebase Analytics what the record holds. */
  async syncUserProperties(scope?: AccountScope): Promise<void> {
    try {
      const owner = captureUser(scope);
      if (!owner) return;
      const { isCurrent } = owner;
      const data = await whileCurrent(isCurrent, () => this.load(owner));
      const summary = summarizeEngagement(data);
      const launches = FirstLaunchService.getInstance();
      const properties = {
        days_since_first_open: summary.daysSinceFirstOpen,
        total_sessions: summary.totalSessions,
        days_active: summary.daysActive,
        last_active_date: data.lastActiveDate || 'unknown',
        days_since_last_active: summary.daysSinceLastActive,
        has_completed_onboarding: await whileCurrent(isCurrent, () => launches.hasCompletedOnboarding()),
        total_chat_messages: summary.totalChatMessages,
        total_voice_generations: summary.totalVoiceGenerations,
        total_image_generations: summary.totalImageGenerations,
        total_gifts_sent: summary.totalGiftsSent,
        ...(summary.lastFeatureUsed && { last_feature_used: summary.lastFeatureUsed }),
      };
      const analytics = FirebaseAnalyticsService.getInstance();
      for (const [name, value] of Object.entries(properties)) {
        await whileCurrent(isCurrent, () => analytics.setUserProperty(name, String(value), isCurrent));
      }
    } catch (error) {
      if (scope) throw failure(error, 'ENGAGEMENT_PROPERTIES_FAILED');
      logger.error('ENGAGEMENT_PROPERTIES_FAILED', error);
    }
  }

  /** One change of a record after another, so that none is lost. No changes: nothing is written. */
  private async change(
    changesTo: (data: UserEngagementData) => Changes | null,
    scope?: AccountScope,
  ): Promise<void> {
    try {
      const owner = captureUser(scope);
      if (!owner) return;
      const key = userEngagementStorageKey(owner.userId);
      await this.queue.run(key, async () => {
        const data = await whileCurrent(owner.isCurrent, () => readRecord(key, !!scope));
        const changes = changesTo(data);
        if (!changes) return;
        const text = JSON.stringify({ ...data, ...changes });
        await whileCurrent(owner.isCurrent, () => deviceStorage.setItem(key, text));
      });
    } catch (error) {
      if (scope) throw failure(error, 'ENGAGEMENT_WRITE_FAILED');
      logger.error('ENGAGEMENT_WRITE_FAILED', error);
    }
  }

  /** Waits for the changes under way. */
  private async load(scope?: AccountScope): Promise<UserEngagementData> {
    try {
      const owner = captureUser(scope);
      if (!owner) return NO_RECORD;
      const key = userEngagementStorageKey(owner.userId);
      return await whileCurrent(owner.isCurrent, () => this.queue.run(key, () => readRecord(key, !!scope)));
    } catch (error) {
      if (scope || isOwnerChanged(error)) throw failure(error);
      logger.error('ENGAGEMENT_READ_FAILED', error);
      return NO_RECORD;
    }
  }
}

/** The one an operation works for; null when nobody is signed in. */
function captureUser(scope?: AccountScope): AccountScope | null {
  const userId = scope?.userId ?? getAuth().currentUser?.uid;
  return userId === undefined ? null : captureOwner(userId, scope);
}

/** Fails when the device can't read. A text that is no record at all counts as none, unless the work is strict. */
async function readRecord(key: string, strict: boolean): Promise<UserEngagementData> {
  let text: string | null;
  try {
    text = await deviceStorage.getItem(key);
  } catch (error) {
    throw new Error('ENGAGEMENT_READ_FAILED', { cause: error });
  }
  try {
    return readEngagement(text && JSON.parse(text));
  } catch (error) {
    if (strict) throw new Error('ENGAGEMENT_INVALID_STORED_DATA', { cause: error });
    logger.error('ENGAGEMENT_INVALID_STORED_DATA', error);
    return NO_RECORD;
  }
}

function failure(error: unknown, code?: string): unknown {
  if (isOwnerChanged(error)) return new Error('ENGAGEMENT_OWNER_CHANGED');
  return code ? new Error(code, { cause: error }) : error;
}
