/** The longest streaks come first. */
const STREAK_TIERS = [
  { minDays: 31, multiplier: 1.5 },
  { minDays: 15, multiplier: 1.3 },
  { minDays: 8, multiplier: 1.2 },
  { minDays: 4, multiplier: 1.1 },
  { minDays: 1, multiplier: 1.05 },
];
export const MAX_STREAK_MULTIPLIER = 1.5;

/** What a login streak of so many days multiplies rewards by. */
export function calculateStreakMultiplier(streakDays: number): number {
  return STREAK_TIERS.find(({ minDays }) => minDays <= streakDays)?.multiplier ?? 1;
}

/** Whole points, and never fewer than without a streak. */
export function applyStreakMultiplier(baseAmount: number, multiplier: number): number {
  return Math.max(baseAmount, Math.floor(baseAmount * Math.min(multiplier, MAX_STREAK_MULTIPLIER)));
}
