import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { emptyArray } from '@/rules/shared/lists';
import { getSpeakerStatsForIds, type SpeakerStatsOptions } from '@/services/home/speakerRanking';

interface Request {
  speakerIds: readonly string[];
  statsOptions?: SpeakerStatsOptions;
}

interface Options {
  /** While not, what is known stays in use. */
  enabled?: boolean;
  /** Of which list they are a part. What is known stays in use while more is read for the same one. */
  scopeKey?: string;
}

/** How much these characters and speakers are talked with, in their order. */
export function useSpeakerRanking(
  { speakerIds, statsOptions = {} }: Request,
  { enabled = true, scopeKey = '' }: Options = {},
) {
  const { source, aiResponseLanguage, generation } = statsOptions;
  const scope = [scopeKey, source, aiResponseLanguage, generation?.id];
  const ids = [...new Set(speakerIds)].sort();
  const { data, isLoading, error, isSuccess, isFetching, refetch } = useAccountQuery(
    ids.length ? ['speakerRanking', ...scope, ids] : null,
    () => getSpeakerStatsForIds(ids, statsOptions),
    { enabled, staysWithin: JSON.stringify([scopeKey, source]) },
  );
  return {
    speakerStats: data ?? emptyArray<never>(),
    isLoading,
    error,
    isSuccess,
    isRefreshing: isFetching && !isLoading,
    retry: refetch,
  };
}
