import { useMemo, useState } from 'react';

import { resolveDeviceLanguage } from '@/i18n';
import type { HomeChatItem } from '@/rules/home/homeChatItem';
import { buildHomeSections } from '@/rules/home/homeSections';
import type { SpeakerStats } from '@/rules/home/speakerStats';
import { contentPolicy } from '@/rules/safety/contentPolicy';
import { selectPolicyUser } from '@/state/policyUser';
import { useAppSelector } from '@/state/store';

import { useSpeakerLikeCounts } from './useSpeakerLikeCounts';

interface Options {
  items: HomeChatItem[];
  currentUserId?: string | null;
  speakerStats: SpeakerStats[];
}

/** 17 December 2026 is 20261217. */
function seedOfToday(): number {
  const today = new Date();
  return today.getFullYear() * 10_000 + (today.getMonth() + 1) * 100 + today.getDate();
}

/** The titled rows of the classic view. */
export function useHomeSections({ items, currentUserId, speakerStats }: Options) {
  // Nothing is mixed anew while one looks.
  const [{ language, dailySeed }] = useState(() => ({
    language: resolveDeviceLanguage(),
    dailySeed: seedOfToday(),
  }));
  const showsAdultTags = useAppSelector(
    (state) => contentPolicy({ ageGroup: 'adult', isAdult: true }, selectPolicyUser(state)).mature,
  );
  const speakerIds = useMemo(
    () => items.filter(({ engine }) => engine === 'voicevox').map(({ id }) => id),
    [items],
  );
  const { likeCounts } = useSpeakerLikeCounts({ speakerIds });
  return useMemo(() => {
    const sections = buildHomeSections({
      items,
      currentUserId,
      allSpeakerStats: speakerStats,
      speakerLikeCounts: likeCounts,
      language,
      dailySeed,
      showsAdultTags,
    });
    return { sections };
  }, [items, currentUserId, speakerStats, likeCounts, language, dailySeed, showsAdultTags]);
}
