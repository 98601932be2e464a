import type i18n from '@/i18n';
import { isTextKey } from '@/i18n';
import { hasAds } from '@/platform/ads';
import { DAILY_LOGIN_BONUS_CYCLE_LENGTH, readDailyLoginBonusDay } from '@/rules/points/dailyLoginBonus';

const OTHER_KEYS: Record<string, string> = {
  salvage_free: 'points.insufficient.freeTitle',
  // Older entries hold the Japanese text in place of its key.
  広告視聴報酬: 'points.history.reason.adReward',
  通知許可ボーナス: 'points.history.reason.notificationPermissionBonus',
};

/** Nobody has watched an ad where there are none. */
const WITHOUT_ADS: Record<string, string> = {
  'points.history.reason.adReward': 'points.extra.title',
  'points.reward.adGacha': 'points.reward.dailyGacha',
};

/** Added in every language to the reason of a reward that grew with the login streak. */
const STREAK = /\s*\(ストリーク倍率 ×([\d.]+)\)\s*$/;

export const addStreakToReason = (reason: string, multiplier: number): string =>
  multiplier > 1 ? `${reason} (ストリーク倍率 ×${multiplier.toFixed(1)})` : reason;

function textOf(t: typeof i18n.t, reason: string): string {
  const day = readDailyLoginBonusDay(reason);
  if (day) return `${t('points.dailyLoginBonus.title')} (${day}/${DAILY_LOGIN_BONUS_CYCLE_LENGTH})`;
  const key = reason.startsWith('points.reward.') ? reason : `points.history.reason.${reason}`;
  const usual = OTHER_KEYS[reason] ?? key;
  const known = (!hasAds && WITHOUT_ADS[usual]) || usual;
  return isTextKey(known) ? t(known) : reason;
}

/** What the history of points shows for the reason that is stored with an entry. */
export function resolvePointHistoryReason(t: typeof i18n.t, stored: string | null | undefined): string {
  const text = textOf(t, (stored ?? '').replace(STREAK, '').trim());
  const multiplier = STREAK.exec(stored ?? '')?.[1];
  return multiplier ? text + t('points.history.streakMultiplierSuffix', { multiplier }) : text;
}
