import { LIKE_REGION, type LikeFunctions } from '@/rules/voices/functions';
import {
  isLikeId,
  MOST_LIKE_IDS,
  type LikeStatus,
  type LikeTarget,
  type LikeToggleResult,
} from '@/rules/voices/likes';
import { assertCurrent, type AccountScope } from '@/services/account/accountScope';
import { createCloudFunctionsClient, type CloudFunctionsClient } from '@/services/api';

type Client = CloudFunctionsClient<LikeFunctions>;

let near: Client | undefined;
let far: Client | undefined;
const reader = () => (near ??= createCloudFunctionsClient<LikeFunctions>({ region: LIKE_REGION }));
const writer = () => (far ??= createCloudFunctionsClient<LikeFunctions>());

const forOwner = (account: AccountScope) => ({ assertCurrent: () => assertCurrent(account) });

export const getLikeStatus = (account: AccountScope, { type, id }: LikeTarget): Promise<LikeStatus> =>
  reader().call('onCallGetLikeStatus', { type, id, expectedOwnerUid: account.userId }, forOwner(account));

export const toggleLike = (account: AccountScope, { type, id }: LikeTarget): Promise<LikeToggleResult> =>
  writer().call('onCallToggleLike', { type, id, expectedOwnerUid: account.userId }, forOwner(account));

/** The likes of up to 200 built-in speakers, by their ids. */
export async function getSpeakerLikeCounts(
  account: AccountScope,
  speakerIds: readonly string[],
): Promise<Map<string, number>> {
  assertCurrent(account);
  const ids = [...new Set(speakerIds)];
  if (!ids.length) return new Map();
  if (ids.length > MOST_LIKE_IDS || !ids.every(isLikeId)) {
    throw new Error('INVALID_SPEAKER_LIKE_COUNTS_REQUEST');
  }
  const request = { ids, expectedOwnerUid: account.userId };
  const answer: unknown = await reader().call('onCallGetSpeakerLikeCounts', request, forOwner(account));
  const entries = (Array.isArray(answer) ? answer : []) as ({ id?: unknown; likeCount?: unknown } | null)[];
  const counts = new Map(entries.map((entry) => [entry?.id, entry?.likeCount]));
  const isWhole = entries.length === ids.length && ids.every((id) => counts.has(id));
  const areCounts = [...counts.values()].every((count) => Number.isSafeInteger(count) && Number(count) >= 0);
  if (!isWhole || !areCounts) throw new Error('INVALID_SPEAKER_LIKE_COUNTS_RESPONSE');
  return counts as Map<string, number>;
}
