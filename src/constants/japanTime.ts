const JAPAN_AHEAD = 9 * 60 * 60 * 1000;
const DAY = 24 * 60 * 60 * 1000;

const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** Daily limits start anew with this date (YYYY-MM-DD), wherever the device is. */
export function getCurrentJstDateString(now: Date | number = Date.now()): string {
  return dateOf(Number(now) + JAPAN_AHEAD);
}

/** The Monday (YYYY-MM-DD) that begins the Japan week; weekly limits start anew with it. */
export function getCurrentJstWeekString(now: Date | number = Date.now()): string {
  const inJapan = Number(now) + JAPAN_AHEAD;
  const daysSinceMonday = (new Date(inJapan).getUTCDay() + 6) % 7;
  return dateOf(inJapan - daysSinceMonday * DAY);
}

/** When the next day begins by which limits are counted. */
export const getNextJstMidnight = (now = Date.now()): number => now + DAY - ((now + JAPAN_AHEAD) % DAY);

export const getMsUntilNextJstMidnight = (now = Date.now()): number => getNextJstMidnight(now) - now;
