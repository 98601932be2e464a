import type { DailyLoginBonusState } from './dailyLoginBonus';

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
