/** Why points are added: sent with the request, and the reason in the user's history. */
export const REWARD_REASONS = {
  dailyGacha: 'points.reward.dailyGacha',
  adGacha: 'points.reward.adGacha',
  appShare: 'points.reward.appShare',
  vipDailyBonus: 'points.reward.vipDailyBonus',
  ad: 'adReward',
  salvage: 'salvage_free',
  secretFeature: 'secretFeature',
  refund: 'refund',
} as const;

export interface PointRewardSpec {
  baseAmount: number;
  reason: string;
  /** Whether the login streak multiplies the amount. */
  applyStreak: boolean;
}

/** Grants rewards for the screen that shows them. */
export interface PointRewardContext {
  addReward(spec: PointRewardSpec): Promise<{ finalAmount: number }>;
}

export function getAppShareSpec(): PointRewardSpec {
  return { baseAmount: 300, reason: REWARD_REASONS.appShare, applyStreak: true };
}
