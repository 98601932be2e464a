import { isRecord } from '@/rules/shared/values';

/** `sessionCharacterRecommendations/{sessionId}`: who else may please those who like this character. */
export interface SessionCharacterRecommendation {
  sessionId: string;
  /** The best first. */
  recommendedIds: string[];
  scores: Record<string, number>;
  modelVersion: string;
  updatedAt: number;
  imageAttributeUsed: string;
}

export function readRecommendation(sessionId: string, stored: object): SessionCharacterRecommendation {
  const { recommendedIds, scores, modelVersion, updatedAt, imageAttributeUsed } = stored as Record<
    string,
    any
  >;
  return {
    sessionId,
    recommendedIds: Array.isArray(recommendedIds) ? recommendedIds : [],
    scores: isRecord(scores) ? (scores as Record<string, number>) : {},
    modelVersion: modelVersion ?? 'looking-similar-v1',
    updatedAt: typeof updatedAt === 'number' ? updatedAt : 0,
    imageAttributeUsed: typeof imageAttributeUsed === 'string' ? imageAttributeUsed : 'avatarUrl',
  };
}

/**
 * Whose recommendations count: the characters that the user has talked with last. For a copy it is the creator of the
 * first one, so that several copies have one say.
 */
export function pickRecommendationSeedIds(
  chattedSessionIds: readonly string[],
  originalCreatorIds: Readonly<Record<string, string | undefined>>,
  limit = 5,
): string[] {
  const characters = chattedSessionIds.filter((id) => id.startsWith('session_'));
  return [...new Set(characters.map((id) => originalCreatorIds[id] || id))].slice(0, limit);
}

/** One recommendation out of several. Whoever is in more than one counts with the best score. */
export function mergeRecommendations(
  found: readonly SessionCharacterRecommendation[],
): SessionCharacterRecommendation | null {
  const [first] = found;
  if (!first) return null;
  const best = new Map<string, number>();
  for (const { recommendedIds, scores } of found) {
    for (const id of recommendedIds) best.set(id, Math.max(best.get(id) ?? 0, scores[id] ?? 0));
  }
  const ranked = [...best].sort(([, a], [, b]) => b - a);
  return {
    ...first,
    recommendedIds: ranked.map(([id]) => id),
    scores: Object.fromEntries(ranked),
    updatedAt: Math.max(...found.map(({ updatedAt }) => updatedAt)),
  };
}
