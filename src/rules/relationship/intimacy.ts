/** How close the user and a character are. The numbers are stored. */
export const IntimacyLevel = {
  STRANGER: 0,
  ACQUAINTANCE: 1,
  FRIEND: 2,
  CLOSE_FRIEND: 3,
  BEST_FRIEND: 4,
  SOULMATE: 5,
} as const;

type Thresholds = readonly [fewest: number, most: number];

/** The points of each level. The last one has no end; its second number only completes the pair. */
const THRESHOLDS: readonly Thresholds[] = [
  [0, 50],
  [51, 200],
  [201, 500],
  [501, 1200],
  [1201, 3000],
  [3001, 99999],
];

export const INTIMACY_LEVELS: readonly number[] = Object.values(IntimacyLevel);

export const calculateIntimacyLevel = (intimacy: number): number =>
  THRESHOLDS.slice(0, -1).filter(([, most]) => intimacy > most).length;

const getLevelThresholds = (level: number): Thresholds => THRESHOLDS[level] ?? THRESHOLDS[0]!;

/** 0 to 1; a level is full at its last point. */
export function calculateProgressWithinLevel(intimacy: number, level: number): number {
  if (level === IntimacyLevel.SOULMATE) return 1;
  const [fewest, most] = getLevelThresholds(level);
  return Math.min(1, Math.max(0, (intimacy - fewest) / (most - fewest)));
}

/** The points left within the level. With the one after them the next level begins. */
export function getRemainingToNextLevel(intimacy: number, level: number): number | null {
  return level === IntimacyLevel.SOULMATE ? null : Math.max(0, getLevelThresholds(level)[1] - intimacy);
}

export const getNextLevel = (level: number): number | null =>
  INTIMACY_LEVELS.includes(level) ? (INTIMACY_LEVELS[level + 1] ?? null) : null;
