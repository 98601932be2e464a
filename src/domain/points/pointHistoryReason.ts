import type i18n from '@/i18n';
import { isTextKey } from '@/i18n';

/** Older entries hold the Japanese text in place of its key. */
const OLDER: Record<string, string> = {
  広告視聴報酬: 'adReward',
  通知許可ボーナス: 'notificationPermissionBonus',
};

/** Added in every language to the reason of a reward that grew with the login streak. */
const STREAK = /\s*\(ストリーク倍率 ×([\d.]+)\)\s*$/;

/** What the history of points shows for the reason that is stored with an entry. */
export function resolvePointHistoryReason(t: typeof i18n.t, stored: string | null | undefined): string {
  const reason = (stored ?? '').replace(STREAK, '').trim();
  const key = reason.startsWith('points.reward.')
    ? reason
    : `points.history.reason.${OLDER[reason] ?? reason}`;
  const text = isTextKey(key) ? t(key) : reason;
  const multiplier = STREAK.exec(stored ?? '')?.[1];
  return multiplier ? text + t('points.history.streakMultiplierSuffix', { multiplier }) : text;
}
