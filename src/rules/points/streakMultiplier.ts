interface StreakTier {
  minDays: number;
  multiplier: number;
}

/** The longest streaks come first. */
const STREAK_TIERS: readonly StreakTier[] = [
  { minDays: 31, multiplier: 1.5 },
  { minDays: 15, multiplier: 1.3 },
  { minDays: 8, multiplier: 1.2 },
  { minDays: 4, multiplier: 1.1 },
  { minDays: 1, multiplier: 1.05 },
];
export const MAX_STREAK_MULTIPLIER = 1.5;
const MIN_STREAK_MULTIPLIER = 1;

const RISING = [...STREAK_TIERS].reverse();

/** What a login streak of so many days multiplies rewards by. */
export function calculateStreakMultiplier(streakDays: number): number {
  return STREAK_TIERS.find(({ minDays }) => minDays <= streakDays)?.multiplier ?? MIN_STREAK_MULTIPLIER;
}

/** Counted from the shortest streak; -1 without one. */
function getStreakTierIndex(streakDays: number): number {
  return RISING.findLastIndex(({ minDays }) => minDays <= streakDays);
}

export interface StreakMultiplierRange {
  min: number;
  max: number;
}

/** What a reward that is drawn anew each time may be multiplied by: as two tiers below and above would be. */
export function getNeighborTierRange(streakDays: number): StreakMultiplierRange {
  const index = getStreakTierIndex(streakDays);
  if (index < 0) return { min: MIN_STREAK_MULTIPLIER, max: MIN_STREAK_MULTIPLIER };
  const near = RISING.slice(Math.max(0, index - 2), index + 3);
  return { min: near[0]!.multiplier, max: near.at(-1)!.multiplier };
}

/** Draws one out of that range, in tenths. */
export function rollStreakMultiplier(streakDays: number): number {
  const { min, max } = getNeighborTierRange(streakDays);
  if (min >= max) return min;
  const [low, high] = [Math.round(min * 10), Math.round(max * 10)];
  return (low + Math.floor(Math.random() * (high - low + 1))) / 10;
}

/** Whole points, and never fewer than without a streak. */
export function applyStreakMultiplier(baseAmount: number, multiplier: number): number {
  return Math.max(baseAmount, Math.floor(baseAmount * Math.min(multiplier, MAX_STREAK_MULTIPLIER)));
}
