/** The most points of each level but the last. */
const LEVEL_ENDS = [50, 200, 500, 1200, 3000];

/** 0 (stranger) to 5 (soulmate). */
export const calculateIntimacyLevel = (intimacy: number): number =>
  LEVEL_ENDS.filter((end) => intimacy > end).length;
