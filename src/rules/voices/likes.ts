/** A built-in speaker, or the character of a session. */
export type LikeType = 'speaker' | 'session';

export interface LikeTarget {
  type: LikeType;
  id: string;
}

export interface LikeStatus {
  isLiked: boolean;
  likeCount: number;
}

export interface LikeToggleResult {
  /** After the tap, as is the count. */
  liked: boolean;
  likeCount: number;
}

/** So many speakers' likes are asked for at once. */
export const MOST_LIKE_IDS = 200;

export const isLikeId = (id: unknown): id is string =>
  typeof id === 'string' && id !== '' && id.length <= 200 && !id.includes('/');

/** What the user has just done holds over what the back end says, and that over what a list knew. */
export function resolveDisplayLikeCount(counts: {
  optimistic?: number | null;
  live?: number | null;
  snapshot?: number | null;
}): number {
  const count = [counts.optimistic, counts.live, counts.snapshot].find(Number.isFinite) ?? 0;
  return Math.max(0, Math.floor(count));
}

/** With one decimal, an exact half upwards. */
const shorten = (count: number, unit: number) => (Math.round((count * 10) / unit) / 10).toFixed(1);

export function formatLikeCount(count: number): string {
  if (count >= 1_000_000) return `${shorten(count, 1_000_000)}M`;
  return count >= 1000 ? `${shorten(count, 1000)}k` : String(count);
}
