import { timestampToMillis } from '@/rules/shared/timestamps';

import type { GiftUsageLimit, GiftWrapper } from './gift';

export interface GiftUsageLimitStatus {
  canUse: boolean;
  currentUsage: number;
  /** 0 where nothing counts by the day. */
  maxUsesPerDay: number;
  isPermanentLimit?: boolean;
  /** In milliseconds; only when the day's limit is reached. */
  nextAvailableTime?: number;
}

/** `users/{uid}/giftUsageTracker/{id}` */
export interface GiftUsage {
  count?: number;
  lastUsed?: unknown;
}

const HOUR = 3_600_000;

export const dailyUsageId = (wrapperId: string, now: number) =>
  `${wrapperId}_${new Date(now).toISOString().slice(0, 10)}`;
export const permanentUsageId = (wrapperId: string) => `${wrapperId}_permanent`;

const isForGood = ({ isPermanentLimit, maxUsesTotal }: GiftUsageLimit) =>
  isPermanentLimit && maxUsesTotal !== undefined;

/** Which counter a gift's limit looks at; null for a gift without one. */
export function findUsageId({ id, usageLimit }: Pick<GiftWrapper, 'id' | 'usageLimit'>, now: number) {
  if (!usageLimit) return null;
  return isForGood(usageLimit) ? permanentUsageId(id) : dailyUsageId(id, now);
}

/** Whether a user may give it once more, by the counter that its limit looks at. */
export function readUsageStatus(
  limit: GiftUsageLimit | undefined,
  usage: GiftUsage | null | undefined,
  now: number,
): GiftUsageLimitStatus {
  if (!limit) return { canUse: true, currentUsage: 0, maxUsesPerDay: 0 };
  const currentUsage = usage?.count ?? 0;
  if (isForGood(limit)) {
    const canUse = currentUsage < limit.maxUsesTotal!;
    return { canUse, currentUsage, maxUsesPerDay: 0, isPermanentLimit: true };
  }
  const { maxUsesPerDay = 0, cooldownHours = 0 } = limit;
  if (!maxUsesPerDay || currentUsage < maxUsesPerDay) return { canUse: true, currentUsage, maxUsesPerDay };
  const nextAvailableTime = usage?.lastUsed ? timestampToMillis(usage.lastUsed) + cooldownHours * HOUR : now;
  return { canUse: false, currentUsage, maxUsesPerDay, nextAvailableTime };
}
