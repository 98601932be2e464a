/** Whoever has less is not trending: neither in the row on Home nor in its full list. */
export const TRENDING_SCORE = 5;
