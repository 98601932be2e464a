import { getCurrentJstDateString, getCurrentJstWeekString } from '@/constants/japanTime';
import { deviceStorage } from '@/platform/deviceStorage';
import { TaskQueue } from '@/rules/shared/taskQueue';
import { logger } from '@/services/shared/logger';

/** How often a feature was used in the current period, as far as this device knows. */
export interface UsageStats {
  count: number;
  /** The Japan day, or the Monday of the Japan week, that the count belongs to. */
  lastResetDate: string;
  lastUsedAt: string;
}

const periods = { daily: getCurrentJstDateString, weekly: getCurrentJstWeekString };
type Period = keyof typeof periods;

const changes = new TaskQueue();

const keyOf = (period: Period, feature: string) => `${period}_usage:${feature}`;

async function load(period: Period, feature: string): Promise<UsageStats> {
  const lastResetDate = periods[period]();
  try {
    const stored = await deviceStorage.getItem(keyOf(period, feature));
    const stats: UsageStats | null = stored && JSON.parse(stored);
    if (stats?.lastResetDate === lastResetDate) return stats;
  } catch (error) {
    console.warn(`The usage of ${feature} could not be read:`, error);
  }
  return { count: 0, lastResetDate, lastUsedAt: new Date().toISOString() };
}

/** A full device keeps nobody from what they have earned: the back end counts too. */
const change = (period: Period, feature: string, count: (last: number) => number) =>
  changes.run(keyOf(period, feature), async () => {
    const stats = await load(period, feature);
    const counted = { ...stats, count: count(stats.count), lastUsedAt: new Date().toISOString() };
    await deviceStorage
      .setItem(keyOf(period, feature), JSON.stringify(counted))
      .catch((error) => logger.warn('USAGE_NOT_COUNTED', error));
    return counted;
  });

const increment = (period: Period, feature: string) => change(period, feature, (last) => last + 1);

/** For what the back end refuses as used up: it counts by a date of its own, and would refuse it again. */
const exhaust = (period: Period, feature: string, limit: number) =>
  change(period, feature, (last) => Math.max(last, limit));

export const loadDailyUsage = (feature: string) => load('daily', feature);
export const incrementDailyUsage = (feature: string) => increment('daily', feature);
export const endDailyUsage = (feature: string, limit: number) => exhaust('daily', feature, limit);
export const loadWeeklyUsage = (feature: string) => load('weekly', feature);
export const incrementWeeklyUsage = (feature: string) => increment('weekly', feature);
export const endWeeklyUsage = (feature: string, limit: number) => exhaust('weekly', feature, limit);
