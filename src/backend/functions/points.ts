import { DAILY_GACHA_LIMIT, getMaxWeeklyAdViews, INITIAL_POINTS, REWARD_AMOUNT } from '@/constants/economy';
import { getCurrentJstDateString, getCurrentJstWeekString } from '@/constants/japanTime';
import {
  applyClaim,
  buildDailyLoginBonusReason,
  initNewCycle,
  reconcileCycleForClient,
  type DailyLoginBonusState,
} from '@/rules/points/dailyLoginBonus';
import { POINTS_RUN_SHORT } from '@/rules/points/insufficientPoints';
import { getAppShareSpec, REWARD_REASONS } from '@/rules/points/rewards';
import { SALVAGE_COOLDOWN_MS, SALVAGE_FREE_POINTS } from '@/rules/points/salvage';
import {
  applyStreakMultiplier,
  calculateStreakMultiplier,
  MAX_STREAK_MULTIPLIER,
} from '@/rules/points/streakMultiplier';

import type { Change } from '../engine/types';
import { FunctionError, requireCaller, type FunctionArea } from './types';

const DAY = 24 * 60 * 60 * 1000;
const VIP_DAILY_BONUS = 800;
const LARGEST_DRAW = 3000;
const SECRET_FEATURE_REWARD = 500;
/** So many of the latest expenses can be refunded. */
const KEPT_EXPENSES = 50;

interface Limit {
  times: number;
  /** Whether an earlier grant still counts. */
  counts: (earlier: number, now: number) => boolean;
}

interface Reward extends Limit {
  largest: number;
}

const isSameDay: Limit['counts'] = (earlier, now) =>
  getCurrentJstDateString(earlier) === getCurrentJstDateString(now);
const isSameWeek: Limit['counts'] = (earlier, now) =>
  getCurrentJstWeekString(earlier) === getCurrentJstWeekString(now);
const isWithin =
  (period: number): Limit['counts'] =>
  (earlier, now) =>
    now - earlier < period;

const onceADay: Limit = { times: 1, counts: isSameDay };
const everyAd: Limit = { times: getMaxWeeklyAdViews(), counts: isSameWeek };
const withBestStreak = (amount: number) => applyStreakMultiplier(amount, MAX_STREAK_MULTIPLIER);

/** What the app may ask for by itself. */
const REWARDS: Record<string, Reward> = {
  [REWARD_REASONS.dailyGacha]: {
    largest: LARGEST_DRAW,
    times: DAILY_GACHA_LIMIT,
    counts: isSameDay,
  },
  [REWARD_REASONS.adGacha]: { largest: LARGEST_DRAW, ...everyAd },
  [REWARD_REASONS.ad]: { largest: withBestStreak(REWARD_AMOUNT), ...everyAd },
  [REWARD_REASONS.appShare]: {
    largest: withBestStreak(getAppShareSpec().baseAmount),
    times: 1,
    counts: isWithin(7 * DAY),
  },
  [REWARD_REASONS.salvage]: {
    largest: SALVAGE_FREE_POINTS,
    times: 1,
    counts: isWithin(SALVAGE_COOLDOWN_MS),
  },
  [REWARD_REASONS.secretFeature]: { largest: SECRET_FEATURE_REWARD, ...onceADay },
};

const balanceAt = (uid: string) => `users/${uid}/points`;

/** Adds to the balance, or takes from it, and gives the new one. A reason makes an entry in the user's history. */
export function changeBalance({ tree }: Change, uid: string, amount: number, reason?: string): number {
  const balance = Number(tree.get(balanceAt(uid)) ?? 0) + amount;
  // A balance of 0 that nobody has spent would greet a new user as a lack of points.
  if (amount) tree.set(balanceAt(uid), balance);
  if (amount && reason) {
    tree.push(`users/${uid}/pointHistory`, { amount, reason, timestamp: { '.sv': 'timestamp' } });
  }
  return balance;
}

/** Takes the price from the balance, or refuses when it is too small. */
export function charge(change: Change, uid: string, price: number, reason: string): number {
  if (changeBalance(change, uid, 0) < price) {
    throw new FunctionError('failed-precondition', `${POINTS_RUN_SHORT}しています`);
  }
  return changeBalance(change, uid, -price, reason);
}

/** Records of the ledger that the app neither reads nor writes. */
const recordOf = (uid: string, name: string) => `users/${uid}/pointRecords/${name}`;

/** Notes one more grant of this kind, unless the limit is reached. */
function takeTurn({ documents }: Change, uid: string, kind: string, limit: Limit, now: number): boolean {
  const path = recordOf(uid, kind);
  const grants = (documents.get(path)?.grants ?? []) as number[];
  const counting = grants.filter((earlier) => limit.counts(earlier, now));
  if (counting.length >= limit.times) return false;
  documents.set(path, { grants: [...counting, now] });
  return true;
}

/** The latest expenses that the app has made and not been given back. */
const expensesOf = (uid: string) => recordOf(uid, 'expenses');
const readExpenses = ({ documents }: Change, uid: string) =>
  (documents.get(expensesOf(uid))?.amounts ?? []) as number[];

function refund(change: Change, uid: string, amount: number): number {
  const amounts = readExpenses(change, uid);
  const expense = amounts.lastIndexOf(amount);
  if (expense < 0) throw new FunctionError('failed-precondition', 'NOTHING_TO_REFUND');
  change.documents.set(expensesOf(uid), { amounts: amounts.filter((_amount, index) => index !== expense) });
  return changeBalance(change, uid, amount, REWARD_REASONS.refund);
}

function readAmount(value: unknown): number {
  if (Number.isSafeInteger(value) && (value as number) >= 0) return value as number;
  throw new FunctionError('invalid-argument', 'INVALID_AMOUNT');
}

/** A text that is to name a document. */
function readId(value: unknown): string {
  if (typeof value === 'string' && /^[^/]{1,200}$/.test(value)) return value;
  throw new FunctionError('invalid-argument', 'INVALID_ID');
}

const alreadyClaimed = () => new FunctionError('already-exists', 'ALREADY_CLAIMED');

export const points: FunctionArea = {
  callable: {
    /** Once for every account and every device. Whoever asks has a balance afterwards, if only one of 0. */
    onCallClaimInitialPoints(data, call) {
      const { uid } = requireCaller(call);
      const device = `initialPointsDevices/${readId(data.deviceId)}`;
      return call.server.change((change) => {
        const { documents } = change;
        const isDue =
          documents.get(`users/${uid}`)?.hasReceivedInitialPoints !== true && !documents.get(device);
        if (isDue) documents.set(device, { grantedAt: call.server.now() });
        documents.merge(`users/${uid}`, { hasReceivedInitialPoints: true });
        const newPoints = changeBalance(change, uid, isDue ? INITIAL_POINTS : 0);
        change.tree.set(balanceAt(uid), newPoints);
        return { newPoints };
      });
    },

    onCallSpendPoints(data, call) {
      const { uid } = requireCaller(call);
      const amount = readAmount(data.amount);
      return call.server.change((change) => {
        const newPoints = charge(change, uid, amount, 'spend');
        const amounts = [...readExpenses(change, uid), amount].slice(-KEPT_EXPENSES);
        change.documents.set(expensesOf(uid), { amounts });
        return { newPoints };
      });
    },

    onCallAddPoints(data, call) {
      const { uid } = requireCaller(call);
      const amount = readAmount(data.amount);
      const reason = String(data.reason);
      return call.server.change((change) => {
        if (reason === REWARD_REASONS.refund) return { newPoints: refund(change, uid, amount) };
        const reward = Object.hasOwn(REWARDS, reason) ? REWARDS[reason] : undefined;
        if (!reward || amount > reward.largest) throw new FunctionError('invalid-argument', 'NO_SUCH_REWARD');
        if (!takeTurn(change, uid, reason, reward, call.server.now())) {
          throw new FunctionError('resource-exhausted', 'REWARD_LIMIT_REACHED');
        }
        // The app itself makes the history entries of the other rewards.
        const noted = reason === REWARD_REASONS.secretFeature ? reason : undefined;
        return { newPoints: changeBalance(change, uid, amount, noted) };
      });
    },

    /** The reward lies under `users/{uid}/pointRewards`, where only the back end can put one. */
    onCallClaimPointReward(data, call) {
      const { uid } = requireCaller(call);
      const path = `users/${uid}/pointRewards/${readId(data.notificationId)}`;
      return call.server.change((change) => {
        const reward = change.documents.get(path) as
          { amount: number; reason?: string; claimedAt?: number } | undefined;
        if (!reward) throw new FunctionError('not-found', 'NO_SUCH_REWARD');
        if (reward.claimedAt) throw alreadyClaimed();
        change.documents.merge(path, { claimedAt: call.server.now() });
        changeBalance(change, uid, reward.amount, reward.reason);
        return { success: true };
      });
    },

    onCallClaimVipDailyBonus(_data, call) {
      const { uid } = requireCaller(call);
      const now = call.server.now();
      return call.server.change((change) => {
        const reason = REWARD_REASONS.vipDailyBonus;
        if (!takeTurn(change, uid, reason, onceADay, now)) throw alreadyClaimed();
        const newPoints = changeBalance(change, uid, VIP_DAILY_BONUS, reason);
        return { amount: VIP_DAILY_BONUS, newPoints, claimedDate: getCurrentJstDateString(now) };
      });
    },

    onCallClaimDailyLoginBonus(_data, call) {
      const { uid } = requireCaller(call);
      const today = getCurrentJstDateString(call.server.now());
      return call.server.change((change) => {
        const user = change.documents.get(`users/${uid}`);
        const known = (user?.dailyLoginBonusState as DailyLoginBonusState | undefined) ?? initNewCycle(today);
        const claim = applyClaim(reconcileCycleForClient(known, today), today);
        if (!claim) throw alreadyClaimed();
        const { state, reward } = claim;
        const streak = calculateStreakMultiplier(Number(user?.consecutiveLoginDays ?? 0));
        const amount = applyStreakMultiplier(reward.amount, streak);
        change.documents.merge(`users/${uid}`, { dailyLoginBonusState: state });
        const newPoints = changeBalance(change, uid, amount, buildDailyLoginBonusReason(reward));
        return { success: true, cycleState: state, newPoints, amount, day: reward.day };
      });
    },

    onCallUpdateStreak(_data, call) {
      const { uid } = requireCaller(call);
      const now = call.server.now();
      const today = getCurrentJstDateString(now);
      return call.server.change((change) => {
        const user = change.documents.get(`users/${uid}`);
        const days = Number(user?.consecutiveLoginDays ?? 0);
        const last = user?.lastLoginDate;
        const isContinued = last === getCurrentJstDateString(now - DAY);
        const isCounted = last === today;
        const streak = {
          consecutiveLoginDays: isCounted ? days : isContinued ? days + 1 : 1,
          lastLoginDate: today,
        };
        if (!isCounted) change.documents.merge(`users/${uid}`, streak);
        return {
          success: true,
          updated: !isCounted,
          ...streak,
          wasBroken: !!last && !isCounted && !isContinued,
        };
      });
    },
  },
};
