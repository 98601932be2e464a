import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { whileCurrent } from '@/services/account/accountScope';
import { getSpeakerById } from '@/services/speakers/speakerCatalogue';

const HALF_AN_HOUR = 30 * 60 * 1000;

/** A speaker of the catalogue, or null. */
export function useSpeakerInfo(speakerId?: string) {
  const { data, isLoading, error } = useAccountQuery(
    speakerId ? ['speaker', speakerId] : null,
    (account) => whileCurrent(account, () => getSpeakerById(speakerId!)),
    { staleTime: HALF_AN_HOUR },
  );
  return { speaker: data ?? null, loading: isLoading, error };
}
