import { useMemo, useState } from 'react';

import { resolveDeviceLanguage } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { buildHomeSections, keepPlaces } from '@/rules/home/homeSections';
import type { SpeakerStats } from '@/rules/home/speakerStats';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

import { useSpeakerLikeCounts } from './useSpeakerLikeCounts';

interface Options {
  items: HomeChatItem[];
  currentUserId?: string | null;
  speakerStats: SpeakerStats[];
  /** Another one begins anew; none while the rows are still being filled. */
  scopeKey: string;
  today: number;
}

/** The titled rows of the classic view. */
export function useHomeSections({ items, currentUserId, speakerStats, scopeKey, today }: Options) {
  const [language] = useState(resolveDeviceLanguage);
  const showsAdultTags = useAppSelector(
    (state) => contentPolicy({ ageGroup: 'adult', isAdult: true }, selectPolicyUser(state)).mature,
  );
  // Characters who merely have such a voice have likes of their own.
  const speakerIds = useMemo(
    () => items.filter(({ isDefaultSpeaker }) => isDefaultSpeaker).map(({ id }) => id),
    [items],
  );
  const { likeCounts } = useSpeakerLikeCounts({ speakerIds });
  const built = useMemo(
    () =>
      buildHomeSections({
        items,
        currentUserId,
        allSpeakerStats: speakerStats,
        speakerLikeCounts: likeCounts,
        language,
        dailySeed: today,
        showsAdultTags,
      }),
    [items, currentUserId, speakerStats, likeCounts, language, today, showsAdultTags],
  );

  // What came while one reads follows what was there.
  const [shown, setShown] = useState({ scopeKey, built, sections: built });
  if (shown.scopeKey === scopeKey && shown.built === built) return { sections: shown.sections };
  const sections = scopeKey && shown.scopeKey === scopeKey ? keepPlaces(shown.sections, built) : built;
  setShown({ scopeKey, built, sections });
  return { sections };
}
