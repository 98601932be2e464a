/** A balance below it is low. */
export const LOW_POINTS_THRESHOLD = 100;
/** Free points for users who run low. */
export const SALVAGE_FREE_POINTS = 300;
export const SALVAGE_COOLDOWN_MS = 24 * 60 * 60 * 1000;
const SALVAGE_GRANT_PROBABILITY = 0.25;

/** Milliseconds until the next gift may come. */
export function getCooldownRemaining(lastGrantedAt: number | null, now: number): number {
  return lastGrantedAt === null ? 0 : Math.max(0, SALVAGE_COOLDOWN_MS - (now - lastGrantedAt));
}

/** Whether the gift is offered, by a random number from 0 to below 1. */
export function shouldGrantFreePoints(random: number, lastGrantedAt: number | null, now: number): boolean {
  return getCooldownRemaining(lastGrantedAt, now) === 0 && random < SALVAGE_GRANT_PROBABILITY;
}
