import type { LanguageCode } from '@/constants/languages';
import type { HomeCandidateRequest, PublicCharacter } from '@/rules/characters/publicCharacter';
import type { SpeakerStats } from '@/rules/home/speakerStats';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';

/** Somebody from a ranking, with what is known of their use. */
export interface RankedCharacter {
  character: PublicCharacter;
  stats: SpeakerStats;
}

const COUNT = 10;

/** Those who are used most, then those who are used more and more. The feed holds everybody else. */
export async function readRanked(aiResponseLanguage: LanguageCode): Promise<RankedCharacter[]> {
  const read = async (mode: HomeCandidateRequest['mode'], refresh: boolean) => {
    const request = { mode, aiResponseLanguage, limit: COUNT, refresh };
    const { items, speakerStats } = await publicCharacterReader.fetchHomeCandidates(request);
    return items.map((character, index) => ({ character, stats: speakerStats[index]! }));
  };
  // The first finds out which ranking is the current one, and the second follows it.
  const most = await read('cumulative', true);
  return [...most, ...(await read('momentum', false))];
}
