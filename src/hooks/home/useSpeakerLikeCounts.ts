import { chunkLanguagesForQuery } from '@/constants/languages';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { emptyMap } from '@/rules/shared/lists';
import { isLikeId, MOST_LIKE_IDS } from '@/rules/voices/likes';
import { getSpeakerLikeCounts } from '@/services/voices/likes';

/** The likes of built-in speakers, as the back end counts them now. */
export function useSpeakerLikeCounts({ speakerIds }: { speakerIds: readonly string[] }) {
  const ids = [...new Set(speakerIds)].filter(isLikeId).sort();
  const { data, isLoading, error } = useAccountQuery(
    ids.length ? ['speakerLikeCounts', ids] : null,
    async (account) => {
      const parts = chunkLanguagesForQuery(ids, MOST_LIKE_IDS);
      const counts = await Promise.all(parts.map((some) => getSpeakerLikeCounts(account, some)));
      return new Map(counts.flatMap((some) => [...some]));
    },
  );
  return { likeCounts: data ?? emptyMap<string, number>(), isLoading, error };
}
