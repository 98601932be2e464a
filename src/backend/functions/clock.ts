import type { Change } from '../engine/types';

/**
 * The time that counts for whatever comes by the day. It never goes back for a user, or moving the date to and fro
 * would bring everything again; when a clock that was ahead is set right, it stands until the clock is there again.
 */
export function forwardTime({ documents }: Change, uid: string, now: number): number {
  const path = `users/${uid}/pointRecords/clock`;
  const latest = Number(documents.get(path)?.latest ?? 0);
  if (now > latest) documents.set(path, { latest: now });
  return Math.max(now, latest);
}
