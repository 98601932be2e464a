import { useMemo } from 'react';

import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { pickRecommendationSeedIds } from '@/rules/home/recommendation';
import { emptyArray } from '@/rules/shared/lists';
import { readFeedRecommendation } from '@/services/home/recommendations';

interface Options {
  /** The latest first. */
  chattedSessionIds: readonly string[];
  /** Of the user's copies, by their sessions. */
  originalCreatorIdMap: Readonly<Record<string, string | undefined>>;
  /** While not, what is known stays in use. */
  enabled?: boolean;
  /** Of which feed they are a part. What is recommended stays in use until that has been read anew. */
  scopeKey?: string;
}

/** Whom the user may like, after those they have talked with last. */
export function useFeedRecommendation({
  chattedSessionIds,
  originalCreatorIdMap,
  enabled = true,
  scopeKey = '',
}: Options) {
  const seedIds = useMemo(
    () => pickRecommendationSeedIds(chattedSessionIds, originalCreatorIdMap),
    [chattedSessionIds, originalCreatorIdMap],
  );
  const { data, isLoading, error, refetch } = useAccountQuery(
    seedIds.length ? ['feedRecommendation', seedIds.join(','), scopeKey] : null,
    () => readFeedRecommendation(seedIds),
    { enabled, staysWithin: scopeKey },
  );
  return {
    recommendation: data?.recommendation ?? null,
    recommendedCharacters: data?.recommendedCharacters ?? emptyArray<never>(),
    seedIds,
    isLoading,
    error,
    retry: refetch,
  };
}
