import { useState } from 'react';

import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useAction } from '@/hooks/shared/useAction';
import { resolveDisplayLikeCount, type LikeStatus, type LikeTarget } from '@/rules/voices/likes';
import { getLikeStatus, toggleLike } from '@/services/voices/likes';

interface Shown extends LikeStatus {
  /** Whom it is about. */
  key: string;
  /** What the back end is asked for later holds over it. */
  at: number;
}

interface Options extends LikeTarget {
  enabled?: boolean;
  /** The count that a list has brought with it. */
  snapshotLikeCount?: number;
}

/** A like button, which shows at once what a tap will lead to. */
export function useOptimisticLike({ type, id, enabled = true, snapshotLikeCount }: Options) {
  const key = `${type} ${id}`;
  const query = ['likeStatus', type, id];
  const { data, dataUpdatedAt, isLoading } = useAccountQuery(
    enabled ? query : null,
    (account) => getLikeStatus(account, { type, id }),
    { staleTime: 30_000 },
  );
  const [tapped, setTapped] = useState<Shown | null>(null);

  const [run, isPending] = useAction(
    async (account, expected: LikeStatus) => {
      setTapped({ ...expected, key, at: Infinity });
      try {
        const { liked, likeCount } = await toggleLike(account, { type, id }, expected.isLiked);
        setTapped({ isLiked: liked, likeCount, key, at: Date.now() });
      } catch (error) {
        setTapped(null);
        throw error;
      }
    },
    { refresh: [query], failed: 'common.error.like.toggleFailed' },
  );

  const optimistic = enabled && tapped?.key === key && dataUpdatedAt <= tapped.at ? tapped : null;
  const isLiked = optimistic?.isLiked ?? data?.isLiked ?? false;
  const likeCount = resolveDisplayLikeCount({
    optimistic: optimistic?.likeCount,
    live: data?.likeCount,
    snapshot: snapshotLikeCount,
  });
  return {
    isLiked,
    likeCount,
    isLoading,
    isPending,
    toggle: () => void run({ isLiked: !isLiked, likeCount: Math.max(0, likeCount + (isLiked ? -1 : 1)) }),
  };
}
