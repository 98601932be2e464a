import { LIKE_REGION } from '@/rules/voices/functions';
import {
  isLikeId,
  MOST_LIKE_IDS,
  type LikeStatus,
  type LikeTarget,
  type LikeToggleResult,
} from '@/rules/voices/likes';
import type { AccountScope } from '@/services/account/accountScope';
import { callFunction } from '@/services/api';

const near = { region: LIKE_REGION };

export const getLikeStatus = (account: AccountScope, { type, id }: LikeTarget): Promise<LikeStatus> =>
  callFunction(account, 'onCallGetLikeStatus', { type, id, expectedOwnerUid: account.userId }, near);

export const toggleLike = (
  account: AccountScope,
  { type, id }: LikeTarget,
  liked: boolean,
): Promise<LikeToggleResult> =>
  callFunction(account, 'onCallToggleLike', { type, id, liked, expectedOwnerUid: account.userId });

/** The likes of up to 200 built-in speakers, by their ids. */
export async function getSpeakerLikeCounts(
  account: AccountScope,
  speakerIds: readonly string[],
): Promise<Map<string, number>> {
  const ids = [...new Set(speakerIds)];
  if (!ids.length) return new Map();
  if (ids.length > MOST_LIKE_IDS || !ids.every(isLikeId)) {
    throw new Error('INVALID_SPEAKER_LIKE_COUNTS_REQUEST');
  }
  const request = { ids, expectedOwnerUid: account.userId };
  const answer: unknown = await callFunction(account, 'onCallGetSpeakerLikeCounts', request, near);
  const entries = (Array.isArray(answer) ? answer : []) as ({ id?: unknown; likeCount?: unknown } | null)[];
  const counts = new Map(entries.map((entry) => [entry?.id, entry?.likeCount]));
  const isWhole = entries.length === ids.length && ids.every((id) => counts.has(id));
  const areCounts = [...counts.values()].every((count) => Number.isSafeInteger(count) && Number(count) >= 0);
  if (!isWhole || !areCounts) throw new Error('INVALID_SPEAKER_LIKE_COUNTS_RESPONSE');
  return counts as Map<string, number>;
}
