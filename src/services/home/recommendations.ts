import { doc, getFirestore } from '@/platform/firebase/firestore';
import type { PublicCharacter } from '@/rules/characters/publicCharacter';
import {
  mergeRecommendations,
  readRecommendation,
  type SessionCharacterRecommendation,
} from '@/rules/home/recommendation';
import { audited } from '@/services/api/audited';
import { publicCharacterReader } from '@/services/characters/publicCharacterReader';

const MOST_CHARACTERS = 30;

export interface FeedRecommendation {
  recommendation: SessionCharacterRecommendation | null;
  /** The best of them. */
  recommendedCharacters: PublicCharacter[];
}

async function findBySessionId(sessionId: string): Promise<SessionCharacterRecommendation[]> {
  const document = doc(getFirestore(), 'sessionCharacterRecommendations', sessionId);
  try {
    const found = await audited('SessionCharacterRecommendationRepository.findBySessionId').getDoc(document);
    return found.exists() ? [readRecommendation(sessionId, found.data())] : [];
  } catch (error) {
    // Whom the user has talked with may be private by now.
    if (/permission-denied$/.test(String((error as { code?: unknown } | null)?.code))) return [];
    throw error;
  }
}

/** Who may please a user who likes these characters. */
export async function readFeedRecommendation(seedIds: readonly string[]): Promise<FeedRecommendation> {
  const merged = mergeRecommendations((await Promise.all(seedIds.map(findBySessionId))).flat());
  if (!merged?.recommendedIds.length) return { recommendation: null, recommendedCharacters: [] };
  const best = merged.recommendedIds.slice(0, MOST_CHARACTERS);
  return {
    recommendation: merged,
    recommendedCharacters: await publicCharacterReader.fetchByIds(best),
  };
}
