import type { DailyLoginBonusState } from './dailyLoginBonus';
import type { InviteStats } from './inviteStats';

export interface NewBalance {
  newPoints: number;
}

export interface Payment extends NewBalance {
  /** Names the payment when it is to be given back; empty when there was nothing to pay. */
  paymentId: string;
}

export interface VipDailyBonus extends NewBalance {
  amount: number;
  /** The Japan date, YYYY-MM-DD. */
  claimedDate: string;
}

export interface DailyLoginBonusClaim extends NewBalance {
  success: boolean;
  cycleState: DailyLoginBonusState;
  amount: number;
  /** Of the cycle, from 1. */
  day: number;
}

export interface StreakUpdate {
  success: boolean;
  /** Today had not been counted before. */
  updated: boolean;
  consecutiveLoginDays: number;
  /** The Japan date, YYYY-MM-DD. */
  lastLoginDate: string;
  wasBroken: boolean;
}

/** What the back end does for the app, by name. */
export interface PointFunctions {
  onCallClaimInitialPoints(request: { deviceId: string }): NewBalance;
  /** The app may name the payment itself; each name serves once. */
  onCallSpendPoints(request: { amount: number; paymentId?: string }): Payment;
  /** A refund names the payment; without an id it is the latest one of that amount. */
  onCallAddPoints(request: { amount: number; reason: string; paymentId?: string }): NewBalance;
  onCallClaimPointReward(request: { notificationId: string; amount: number }): { success: boolean };
  onCallClaimVipDailyBonus(): VipDailyBonus;
  onCallClaimDailyLoginBonus(): DailyLoginBonusClaim;
  onCallUpdateStreak(): StreakUpdate;
}

/**
 * The message of a refusal that lasts for the day or the week, or for good. Its code alone doesn't say so: a server that
 * is only busy has the same one.
 */
export const USED_UP = { once: 'ALREADY_CLAIMED', often: 'REWARD_LIMIT_REACHED' } as const;

export interface InviteCode {
  inviteCode: string;
  inviteStats: InviteStats;
}

interface OfInstallation {
  /** The attribution service's id of this installation, where there is one. */
  deviceId: string | null;
}

/** A refusal carries one of these in its details, as `code`, where its own doesn't say enough. */
export const INVITE_REFUSALS = {
  /** The caller has had the bonus. */
  claimed: 'already-exists',
  /** The code is the caller's own, then the message says so, or it has brought all that it may. */
  notAllowed: 'failed-precondition',
  unknown: 'not-found',
} as const;

/** Part of the message that refuses a code of one's own. */
export const OWN_INVITE_CODE = '自分の招待コード';

export interface InviteFunctions {
  onCallFetchInviteStats(): Omit<InviteCode, 'inviteCode'> & {
    /** Null until one was made. */
    inviteCode: string | null;
    referredBy: string | null;
    hasClaimedInviteBonus: boolean;
  };
  onCallGenerateInviteCode(request: OfInstallation): InviteCode;
  onCallClaimInviteReward(request: OfInstallation & { inviteCode: string }): {
    inviterPoints: number;
    inviteePoints: number;
  };
}
