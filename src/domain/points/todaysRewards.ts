import { DAILY_GACHA_LIMIT, getMaxWeeklyAdViews } from '@/constants/economy';
import { getCurrentJstDateString } from '@/constants/japanTime';
import {
  getTodayCycleIndex,
  initNewCycle,
  isClaimableToday,
  reconcileCycleForClient,
  type DailyLoginBonusState,
} from '@/rules/points/dailyLoginBonus';
import type { AccountScope } from '@/services/account/accountScope';
import { getLoginBonusCycle } from '@/services/points/dailyLoginBonusState';
import { loadDailyUsage, loadWeeklyUsage } from '@/services/points/usageCounters';

const COUNTED = {
  draws: 'daily_gacha',
  vipBonus: 'vip_daily_bonus',
  ads: 'ad_view',
  /** Only what was refused; else the cycle says it. */
  refusedLoginBonus: 'login_bonus_refused',
};

/** By this name the device counts what the account has had today or, with the ads, this week. */
export const counted = ({ userId }: AccountScope, what: keyof typeof COUNTED) => `${COUNTED[what]}:${userId}`;

export interface TodaysRewards {
  /** Free ones that are left. */
  draws: number;
  /** Rewarded ads that are left this week. */
  ads: number;
  hasVipBonus: boolean;
  hasLoginBonus: boolean;
  loginCycle: DailyLoginBonusState;
  /** The day of that cycle, from 1. */
  loginDay: number;
}

/** What can be claimed today, as far as the device and the user's own record know. */
export async function readTodaysRewards(account: AccountScope): Promise<TodaysRewards> {
  const [draws, ads, vipBonuses, refusals, known] = await Promise.all([
    loadDailyUsage(counted(account, 'draws')),
    loadWeeklyUsage(counted(account, 'ads')),
    loadDailyUsage(counted(account, 'vipBonus')),
    loadDailyUsage(counted(account, 'refusedLoginBonus')),
    getLoginBonusCycle(account),
  ]);
  const date = getCurrentJstDateString();
  // The back end's date never goes back, as that of a device does whose clock is set right.
  const today = known?.lastClaimedDate && known.lastClaimedDate > date ? known.lastClaimedDate : date;
  const loginCycle = reconcileCycleForClient(known ?? initNewCycle(today), today);
  return {
    draws: Math.max(0, DAILY_GACHA_LIMIT - draws.count),
    ads: Math.max(0, getMaxWeeklyAdViews() - ads.count),
    hasVipBonus: !vipBonuses.count,
    hasLoginBonus: !refusals.count && isClaimableToday(loginCycle, today),
    loginCycle,
    loginDay: getTodayCycleIndex(loginCycle.cycleStartDate, today)!,
  };
}

/** Whether a free draw or the login bonus of today is still to be had. */
export const hasClaimablePoints = ({ draws, hasLoginBonus }: TodaysRewards): boolean =>
  draws > 0 || hasLoginBonus;
