import { useMemo } from 'react';

import type { LanguageCode } from '@/constants/languages';
import { mergeUniqueBy } from '@/rules/shared/lists';
import type { RankedCharacter } from '@/services/home/homeRanking';

import { useSpeakerRanking } from './useSpeakerRanking';

interface Shown {
  language: LanguageCode;
  /** Their use is known already. */
  ranked: readonly RankedCharacter[];
  /** The ids of public characters, and of everybody else. */
  publicIds: readonly string[];
  otherIds: readonly string[];
}

/** How much everybody on Home is talked with. */
export function useHomeStats(
  { language, ranked, publicIds, otherIds }: Shown,
  options: Parameters<typeof useSpeakerRanking>[1],
) {
  const counted = new Set(ranked.map(({ stats }) => stats.speakerId));
  const shown = new Set(publicIds);
  const ofPublic = useSpeakerRanking(
    {
      speakerIds: publicIds.filter((id) => !counted.has(id)),
      statsOptions: { source: 'ready-projection', aiResponseLanguage: language },
    },
    options,
  );
  const ofOthers = useSpeakerRanking(
    { speakerIds: otherIds.filter((id) => !counted.has(id) && !shown.has(id)) },
    options,
  );
  const speakerStats = useMemo(() => {
    const known = ranked.map(({ stats }) => stats);
    return mergeUniqueBy(({ speakerId }) => speakerId, known, ofOthers.speakerStats, ofPublic.speakerStats);
  }, [ranked, ofOthers.speakerStats, ofPublic.speakerStats]);
  return { speakerStats, isLoading: ofPublic.isLoading || ofOthers.isLoading };
}
