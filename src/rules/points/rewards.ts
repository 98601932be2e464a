import type { DailyLoginBonusReason } from './dailyLoginBonus';

/** Why points are added: sent with the request, and the reason in the user's history. */
export const REWARD_REASONS = {
  dailyGacha: 'points.reward.dailyGacha',
  adGacha: 'points.reward.adGacha',
  vipDailyBonus: 'points.reward.vipDailyBonus',
  ad: 'adReward',
  salvage: 'salvage_free',
  secretFeature: 'secretFeature',
  refund: 'refund',
} as const;

/** Why points come and go, as the back end writes it into the user's history. Each has its text there. */
export const HISTORY_REASONS = [
  ...Object.values(REWARD_REASONS),
  // Long ago.
  'points.reward.appShare',
  'characterGeneration',
  'chat',
  'gift',
  'initialPoints',
  'invite',
  'reply_voice',
  'scene_image',
  'scene_video',
  'signInBonus',
  'spend',
  'voice_clone',
  'voice_drama',
] as const;
export type HistoryReason = (typeof HISTORY_REASONS)[number] | DailyLoginBonusReason;

export interface PointRewardSpec {
  baseAmount: number;
  reason: string;
  /** Whether the login streak multiplies the amount. */
  applyStreak: boolean;
}
