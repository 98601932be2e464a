import type { LikeFunctions } from '@/rules/voices/functions';
import { isLikeId, MOST_LIKE_IDS, type LikeTarget } from '@/rules/voices/likes';

import type { Change } from '../engine/types';
import { findClone, findSpeaker } from './speakers';
import { FunctionError, requireCaller, type Call, type FunctionArea } from './types';

const refuse = (message: string) => new FunctionError('invalid-argument', message);

/** The caller, who has to be the one for whom the app has asked. */
function requireOwner(call: Call, expected: unknown): string {
  const { uid } = requireCaller(call);
  if (uid !== expected) throw new FunctionError('permission-denied', 'LIKE_OWNER_MISMATCH');
  return uid;
}

function readTarget({ type, id }: { type?: unknown; id?: unknown }): LikeTarget {
  if ((type !== 'speaker' && type !== 'session') || !isLikeId(id)) throw refuse('BAD_LIKE_TARGET');
  return { type, id };
}

const countedAt = ({ type, id }: LikeTarget) =>
  type === 'session' ? `sessionCharacters/${id}` : `speakerLikes/${id}`;
const likeOf = (uid: string, { type, id }: LikeTarget) => `users/${uid}/likes/${type}_${id}`;

function countOf({ documents }: Change, target: LikeTarget): number {
  const { likeCount, isDeleted } = documents.get(countedAt(target)) ?? {};
  return isDeleted ? 0 : Math.max(0, Number(likeCount) || 0);
}

/** Whether the user can meet them at all. */
function isThere(change: Change, uid: string, { type, id }: LikeTarget): boolean {
  if (type === 'speaker') return !!(findSpeaker(change, id) ?? findClone(change, id, uid));
  const character = change.documents.get(`sessionCharacters/${id}`);
  return !!character && !character.isDeleted && (character.isPublic === true || character.userId === uid);
}

export const likes: FunctionArea<LikeFunctions> = {
  callable: {
    onCallGetLikeStatus(data, call) {
      const uid = requireOwner(call, data.expectedOwnerUid);
      const target = readTarget(data);
      return call.server.read((change) => ({
        isLiked: !!change.documents.get(likeOf(uid, target)),
        likeCount: countOf(change, target),
      }));
    },

    onCallGetSpeakerLikeCounts({ ids, expectedOwnerUid }, call) {
      requireOwner(call, expectedOwnerUid);
      if (!Array.isArray(ids) || !ids.length || ids.length > MOST_LIKE_IDS || !ids.every(isLikeId)) {
        throw refuse('BAD_SPEAKER_IDS');
      }
      return call.server.read((change) =>
        ids.map((id) => ({ id, likeCount: countOf(change, { type: 'speaker', id }) })),
      );
    },

    onCallToggleLike(data, call) {
      const uid = requireOwner(call, data.expectedOwnerUid);
      const target = readTarget(data);
      return call.server.change((change) => {
        const { documents } = change;
        const place = likeOf(uid, target);
        const wasLiked = !!documents.get(place);
        if (data.liked === wasLiked) return { liked: wasLiked, likeCount: countOf(change, target) };
        const liked = !wasLiked;
        // A like can be taken back from whoever is gone.
        if (liked && !isThere(change, uid, target)) throw new FunctionError('not-found', 'NOBODY_TO_LIKE');
        if (liked) documents.set(place, { ...target, createdAt: call.server.now() });
        else documents.delete(place);

        const likeCount = Math.max(0, countOf(change, target) + (liked ? 1 : -1));
        const counted = countedAt(target);
        if (target.type === 'speaker' || documents.get(counted)) documents.merge(counted, { likeCount });
        const shown = `publicSessionCharacters/${target.id}`;
        if (target.type === 'session' && documents.get(shown)) documents.merge(shown, { likeCount });
        return { liked, likeCount };
      });
    },
  },
};
