import {
  DAILY_GACHA_LIMIT,
  getMaxWeeklyAdViews,
  INITIAL_POINTS,
  REWARD_AMOUNT,
  VIP_DAILY_BONUS,
} from '@/constants/economy';
import { getCurrentJstDateString, getCurrentJstWeekString } from '@/constants/japanTime';
import {
  applyClaim,
  buildDailyLoginBonusReason,
  initNewCycle,
  reconcileCycleForClient,
  type DailyLoginBonusState,
} from '@/rules/points/dailyLoginBonus';
import { USED_UP, type PointFunctions } from '@/rules/points/functions';
import { MEGA_JACKPOT_POINTS } from '@/rules/points/gacha';
import { NOT_PAID, POINTS_RUN_SHORT } from '@/rules/points/insufficientPoints';
import { REWARD_REASONS, type HistoryReason } from '@/rules/points/rewards';
import { LOW_POINTS_THRESHOLD, SALVAGE_COOLDOWN_MS, SALVAGE_FREE_POINTS } from '@/rules/points/salvage';
import {
  applyStreakMultiplier,
  calculateStreakMultiplier,
  MAX_STREAK_MULTIPLIER,
} from '@/rules/points/streakMultiplier';
import { isDatabaseKey } from '@/rules/shared/databaseValues';

import { pictureOrderAt } from '../access/pictures';
import type { Change } from '../engine/types';
import { forwardTime } from './clock';
import { FunctionError, requireCaller, type FunctionArea } from './types';

const DAY = 24 * 60 * 60 * 1000;
const SECRET_FEATURE_REWARD = 500;

interface Limit {
  times: number;
  /** Whether an earlier grant still counts. */
  counts: (earlier: number, now: number) => boolean;
}

interface Reward extends Limit {
  largest: number;
  /** Only for a balance that is smaller. */
  below?: number;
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
    largest: MEGA_JACKPOT_POINTS,
    times: DAILY_GACHA_LIMIT,
    counts: isSameDay,
  },
  [REWARD_REASONS.adGacha]: { largest: MEGA_JACKPOT_POINTS, ...everyAd },
  [REWARD_REASONS.ad]: { largest: withBestStreak(REWARD_AMOUNT), ...everyAd },
  [REWARD_REASONS.salvage]: {
    largest: SALVAGE_FREE_POINTS,
    below: LOW_POINTS_THRESHOLD,
    times: 1,
    counts: isWithin(SALVAGE_COOLDOWN_MS),
  },
  [REWARD_REASONS.secretFeature]: { largest: SECRET_FEATURE_REWARD, ...onceADay },
};

const balanceAt = (uid: string) => `users/${uid}/points`;
const historyOf = (uid: string) => `users/${uid}/pointHistory`;

/** Records of the ledger that the app neither reads nor writes. */
const recordOf = (uid: string, name: string) => `users/${uid}/pointRecords/${name}`;

const entryOf = (amount: number, reason: HistoryReason) => ({
  amount,
  reason,
  timestamp: { '.sv': 'timestamp' },
});

const note = ({ tree }: Change, uid: string, amount: number, reason: HistoryReason) =>
  tree.push(historyOf(uid), entryOf(amount, reason));

/** Adds to the balance, or takes from it, and gives the new one. A reason makes an entry in the user's history. */
export function changeBalance(change: Change, uid: string, amount: number, reason?: HistoryReason): number {
  const { tree } = change;
  const balance = Number(tree.get(balanceAt(uid)) ?? 0) + amount;
  // A balance of 0 that nobody has spent would greet a new user as a lack of points.
  if (amount) tree.set(balanceAt(uid), balance);
  if (amount && reason) note(change, uid, amount, reason);
  return balance;
}

/** Refuses when the balance is smaller than the price. */
export function requirePoints(change: Change, uid: string, price: number): void {
  if (changeBalance(change, uid, 0) >= price) return;
  throw new FunctionError('failed-precondition', `${POINTS_RUN_SHORT}しています`, { price });
}

/** Takes the price from the balance. The payment is its entry in the user's history; what is free has none. */
export function charge(
  change: Change,
  uid: string,
  price: number,
  reason: HistoryReason,
): { newPoints: number; paymentId: string } {
  requirePoints(change, uid, price);
  return {
    newPoints: changeBalance(change, uid, -price),
    paymentId: price ? note(change, uid, -price, reason) : '',
  };
}

interface Payment {
  amount: number;
  reason: string;
  isRefunded?: true;
  /** What the app has got for it in advance, and how often. */
  usedFor?: string;
  uses?: number;
}

const PICTURE = 'picture';

/** Gives a payment back, once; undefined when there is none to give back. */
export function refund(change: Change, uid: string, paymentId: string): number | undefined {
  const path = `${historyOf(uid)}/${paymentId}`;
  const payment = change.tree.get(path) as Payment | null;
  if (!payment || payment.amount > 0 || payment.isRefunded) return undefined;
  change.tree.set(`${path}/isRefunded`, true);
  if (payment.usedFor === PICTURE) {
    change.documents.merge(pictureOrderAt(uid, paymentId), { isTakenBack: true });
  }
  return changeBalance(change, uid, -payment.amount, REWARD_REASONS.refund);
}

/** Payments that the app makes by itself, and so may take back. */
const SPENT = 'spend';
/** The voice of a reply is made only after the payment, and may fail. */
export const REPLY_VOICE = 'reply_voice';
const PAID_BY_APP = [SPENT, REPLY_VOICE];

interface Use {
  kind: 'turn' | 'voice' | typeof PICTURE;
  price: number;
  /** How much of this kind one payment is for. */
  times?: number;
}

/**
 * Uses what the app has paid for before it asked, and refuses when that isn't so. From then on the payment can't be
 * taken back, nor serve for anything else.
 */
export function redeemPayment(
  { tree }: Change,
  uid: string,
  paymentId: unknown,
  { kind, price, times = 1 }: Use,
): void {
  // What is free has no payment.
  if (!price) return;
  const path = `${historyOf(uid)}/${paymentId}`;
  const payment = isDatabaseKey(paymentId) ? (tree.get(path) as Payment | null) : null;
  const { usedFor = kind, uses = 0 } = payment ?? {};
  const isPaid = payment && !payment.isRefunded && payment.amount <= -price;
  if (!isPaid || !PAID_BY_APP.includes(payment.reason) || usedFor !== kind || uses >= times) {
    throw new FunctionError('failed-precondition', NOT_PAID);
  }
  tree.set(`${path}/usedFor`, kind);
  // A picture can be paid back until its record is written.
  if (kind !== PICTURE) tree.set(`${path}/uses`, uses + 1);
}

/** Marks a payment that was taken back before it had come. */
const takenBackAt = (uid: string, paymentId: string) => recordOf(uid, `takenBack_${paymentId}`);

/** Pays under the app's own name for it, so that it can be taken back although the answer was lost. */
function payAs(change: Change, uid: string, amount: number, paymentId: unknown) {
  if (!isDatabaseKey(paymentId)) throw new FunctionError('invalid-argument', 'INVALID_ID');
  const path = `${historyOf(uid)}/${paymentId}`;
  if (change.tree.get(path) || change.documents.get(takenBackAt(uid, paymentId))) {
    throw new FunctionError('already-exists', 'ALREADY_PAID');
  }
  requirePoints(change, uid, amount);
  if (amount) change.tree.set(path, entryOf(-amount, SPENT));
  return { newPoints: changeBalance(change, uid, -amount), paymentId: amount ? paymentId : '' };
}

/** Gives back the payment of this amount that the app names, or else the latest one; undefined when there is none. */
function refundExpense(change: Change, uid: string, amount: number, named: unknown): number | undefined {
  if (!amount) return changeBalance(change, uid, 0);
  const known = (change.tree.get(historyOf(uid)) as Record<string, Payment> | null) ?? {};
  const expense = Object.entries(known).findLast(
    ([id, payment]) =>
      (named === undefined ? payment.reason === SPENT : id === named) &&
      PAID_BY_APP.includes(payment.reason) &&
      payment.amount === -amount &&
      !payment.isRefunded &&
      !payment.uses &&
      !(payment.usedFor === PICTURE && change.documents.get(`imageGenerations/${id}`)),
  );
  if (expense) return refund(change, uid, expense[0]);
  // On a bad connection it may still be on its way, and nobody would ask for it again.
  if (isDatabaseKey(named) && !Object.hasOwn(known, named)) {
    change.documents.set(takenBackAt(uid, named), { amount });
  }
  return undefined;
}

/** Notes one more grant of this kind, unless the limit is reached. */
function takeTurn(change: Change, uid: string, kind: string, limit: Limit, clock: number): boolean {
  const { documents } = change;
  const now = forwardTime(change, uid, clock);
  const path = recordOf(uid, kind);
  const grants = (documents.get(path)?.grants ?? []) as number[];
  const counting = grants.filter((earlier) => limit.counts(earlier, now));
  if (counting.length >= limit.times) return false;
  documents.set(path, { grants: [...counting, now] });
  return true;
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

/** Counts today for the streak, once. */
function countDay(change: Change, uid: string, clock: number) {
  const { documents } = change;
  const now = forwardTime(change, uid, clock);
  const today = getCurrentJstDateString(now);
  const dayBefore = (time: number) => getCurrentJstDateString(time - DAY);
  const user = documents.get(`users/${uid}`);
  const last = user?.lastLoginDate as string | undefined;
  const days = Number(user?.consecutiveLoginDays ?? 0);
  const brokenStreak = recordOf(uid, 'brokenStreak');
  const save = (consecutiveLoginDays: number) => {
    const streak = { consecutiveLoginDays, lastLoginDate: today };
    documents.merge(`users/${uid}`, streak);
    return streak;
  };

  if (last === today) {
    // A clock that was days ahead had broken it. By the right date no day was missed.
    const broken = documents.get(brokenStreak) as { days: number; last: string } | undefined;
    const isMended = clock < now && broken && broken.last >= dayBefore(clock);
    if (isMended) documents.delete(brokenStreak);
    return { updated: false, ...save(isMended ? broken.days + 1 : days), wasBroken: false };
  }
  const wasBroken = !!last && last !== dayBefore(now);
  if (wasBroken) documents.set(brokenStreak, { days, last });
  else documents.delete(brokenStreak);
  return { updated: true, ...save(wasBroken ? 1 : days + 1), wasBroken };
}

const alreadyClaimed = () => new FunctionError('already-exists', USED_UP.once);

export const points: FunctionArea<PointFunctions> = {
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
        const newPoints = changeBalance(change, uid, isDue ? INITIAL_POINTS : 0, 'initialPoints');
        change.tree.set(balanceAt(uid), newPoints);
        return { newPoints };
      });
    },

    onCallSpendPoints(data, call) {
      const { uid } = requireCaller(call);
      const amount = readAmount(data.amount);
      return call.server.change((change) =>
        data.paymentId === undefined
          ? charge(change, uid, amount, SPENT)
          : payAs(change, uid, amount, data.paymentId),
      );
    },

    async onCallAddPoints(data, call) {
      const { uid } = requireCaller(call);
      const amount = readAmount(data.amount);
      const reason = String(data.reason);
      if (reason === REWARD_REASONS.refund) {
        const newPoints = await call.server.change((change) =>
          refundExpense(change, uid, amount, data.paymentId),
        );
        if (newPoints === undefined) throw new FunctionError('failed-precondition', 'NOTHING_TO_REFUND');
        return { newPoints };
      }
      return call.server.change((change) => {
        const reward = Object.hasOwn(REWARDS, reason) ? REWARDS[reason] : undefined;
        if (!reward || amount > reward.largest) throw new FunctionError('invalid-argument', 'NO_SUCH_REWARD');
        if (changeBalance(change, uid, 0) >= (reward.below ?? Infinity)) {
          throw new FunctionError('failed-precondition', 'ENOUGH_POINTS');
        }
        if (!takeTurn(change, uid, reason, reward, call.server.now())) {
          throw new FunctionError('resource-exhausted', USED_UP.often);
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
          { amount: number; reason?: HistoryReason; claimedAt?: number } | undefined;
        if (!reward) throw new FunctionError('not-found', 'NO_SUCH_REWARD');
        if (reward.claimedAt) throw alreadyClaimed();
        change.documents.merge(path, { claimedAt: call.server.now() });
        changeBalance(change, uid, reward.amount, reward.reason ?? 'gift');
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
      const clock = call.server.now();
      return call.server.change((change) => {
        const today = getCurrentJstDateString(forwardTime(change, uid, clock));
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
      const clock = call.server.now();
      return call.server.change((change) => ({ success: true, ...countDay(change, uid, clock) }));
    },
  },
};
