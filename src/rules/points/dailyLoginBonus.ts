import { isRecord } from '@/rules/shared/values';

/** The user's cycle of login bonuses. The back end writes it; all dates are days in Japan, YYYY-MM-DD. */
export interface DailyLoginBonusState {
  cycleStartDate: string;
  /** From 1, ascending, each once. */
  claimedDays: number[];
  lastClaimedDate?: string;
}

/** One day of the cycle; some days bear a mark. */
export interface DailyLoginBonusReward {
  day: number;
  amount: number;
  isStart?: true;
  isContinuation?: true;
  isBonus?: true;
  isMax?: true;
}

export const DAILY_LOGIN_BONUS_REWARDS: readonly DailyLoginBonusReward[] = [
  { day: 1, amount: 50, isStart: true },
  { day: 2, amount: 30 },
  { day: 3, amount: 50, isContinuation: true },
  { day: 4, amount: 30 },
  { day: 5, amount: 30 },
  { day: 6, amount: 30 },
  { day: 7, amount: 100, isBonus: true },
  { day: 8, amount: 30 },
  { day: 9, amount: 30 },
  { day: 10, amount: 30 },
  { day: 11, amount: 30 },
  { day: 12, amount: 270, isMax: true },
];
export const DAILY_LOGIN_BONUS_CYCLE_LENGTH = DAILY_LOGIN_BONUS_REWARDS.length;
const DAY = 24 * 60 * 60 * 1000;

/*
 * `today` and all other dates are days in Japan, YYYY-MM-DD. The cycle counts calendar days: a missed day is lost.
 */

/** The day of the cycle, from 1, or null outside it. */
export function getTodayCycleIndex(cycleStartDate: string, today: string): number | null {
  const index = Math.round((Date.parse(today) - Date.parse(cycleStartDate)) / DAY);
  return index >= 0 && index < DAILY_LOGIN_BONUS_CYCLE_LENGTH ? index + 1 : null;
}

export function initNewCycle(today: string): DailyLoginBonusState {
  return { cycleStartDate: today, claimedDays: [] };
}

/** A cycle that today does not belong to gives way to a new one. */
export function reconcileCycleForClient(state: DailyLoginBonusState, today: string): DailyLoginBonusState {
  return getTodayCycleIndex(state.cycleStartDate, today) === null ? initNewCycle(today) : state;
}

export function isClaimableToday(state: DailyLoginBonusState, today: string): boolean {
  return state.lastClaimedDate !== today && getTodayCycleIndex(state.cycleStartDate, today) !== null;
}

export function isCycleComplete(claimedDays: readonly number[]): boolean {
  return claimedDays.length >= DAILY_LOGIN_BONUS_CYCLE_LENGTH;
}

/** The cycle after today's claim and what it earns, or null when there is nothing to claim. */
export function applyClaim(
  state: DailyLoginBonusState,
  today: string,
): { state: DailyLoginBonusState; reward: DailyLoginBonusReward } | null {
  const day = getTodayCycleIndex(state.cycleStartDate, today);
  if (day === null || !isClaimableToday(state, today)) return null;
  const claimedDays = [...new Set([...state.claimedDays, day])].sort((a, b) => a - b);
  return {
    state: { ...state, claimedDays, lastClaimedDate: today },
    reward: DAILY_LOGIN_BONUS_REWARDS[day - 1]!,
  };
}

/** The reason in the user's history. */
export type DailyLoginBonusReason = `デイリーログインボーナス (${number}日目${string})`;

export function buildDailyLoginBonusReason(reward: DailyLoginBonusReward): DailyLoginBonusReason {
  const { day, isStart, isContinuation, isBonus, isMax } = reward;
  const mark =
    (isStart && ' START') || (isContinuation && ' 継続') || (isBonus && ' BONUS') || (isMax && ' MAX') || '';
  return `デイリーログインボーナス (${day}日目${mark})`;
}

/** The day that such a reason names; undefined for any other reason. */
export const readDailyLoginBonusDay = (reason: string): number | undefined =>
  Number(/^デイリーログインボーナス \((\d+)日目/.exec(reason)?.[1]) || undefined;

function isDate(value: unknown): value is string {
  if (typeof value !== 'string' || !/^\d{4}-\d{2}-\d{2}$/.test(value)) return false;
  const time = Date.parse(value);
  // Some engines read the 30th of February as a day in March.
  return !Number.isNaN(time) && new Date(time).toISOString().startsWith(value);
}

const isCycleDay = (value: unknown): value is number =>
  Number.isInteger(value) && (value as number) >= 1 && (value as number) <= 12;

export function parseDailyLoginBonusState(value: unknown): DailyLoginBonusState | undefined {
  if (!isRecord(value)) return undefined;
  const { cycleStartDate, claimedDays } = value;
  const lastClaimedDate = value.lastClaimedDate ?? undefined;
  if (!isDate(cycleStartDate) || !Array.isArray(claimedDays) || !claimedDays.every(isCycleDay))
    return undefined;
  if (lastClaimedDate !== undefined && !isDate(lastClaimedDate)) return undefined;
  return {
    cycleStartDate,
    claimedDays: [...new Set(claimedDays)].sort((a, b) => a - b),
    ...(lastClaimedDate && { lastClaimedDate }),
  };
}
