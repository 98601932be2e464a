import { useEffect, useState } from 'react';

import { getGetTrialCharacterCandidatesUseCase, type TrialCharacterOption } from '@/domain/chat/trialChat';
import { useAccountQuery } from '@/hooks/shared/useAccountQuery';
import { useSteady } from '@/hooks/ui/useSteady';
import { posthog } from '@/platform/productAnalytics';
import { emptyArray } from '@/rules/shared/lists';
import { useAppSelector } from '@/state/store';

/** Who suits the user, by what the profile says now. */
export function useTrialCandidates() {
  const profile = useAppSelector(({ auth }) => auth.profile);
  return useAccountQuery(
    ['trialCandidates', profile?.gender, profile?.hobbies],
    async (account) => (await getGetTrialCharacterCandidatesUseCase().execute(account)).candidates,
    { retry: false },
  );
}

/** The candidates for the first chat, and which of them is chosen; at first the best. */
export function useTrialCharacterSelection() {
  const { data, isError } = useTrialCandidates();
  const candidates = data ?? emptyArray<TrialCharacterOption>();
  const [selectedId, setSelectedId] = useState<string>();
  const selectedOption = candidates.find(({ sessionId }) => sessionId === selectedId) ?? candidates[0];

  useEffect(() => {
    if (!data) return;
    posthog.capture('trial_selection_viewed', {
      candidates_count: data.length,
      preference_match_count: data.filter(({ isPreferenceMatch }) => isPreferenceMatch).length,
    });
  }, [data]);

  const { select } = useSteady({
    select(option: TrialCharacterOption) {
      setSelectedId(option.sessionId);
      posthog.capture('trial_character_chosen', {
        trial_character_session_id: option.sessionId,
        trial_character_name: option.name,
        is_preference_match: option.isPreferenceMatch,
        matched_keywords: option.matchedKeywords,
      });
    },
  });
  return { candidates, isLoading: !data && !isError, loadFailed: isError, selectedOption, select };
}
