import { getLanguageGroup } from '@/constants/languages';
import type { PublicSessionCharacterProjection } from '@/rules/characters/sessionCharacter';

import type { Change } from '../engine/types';
import { readVisits } from './homeUsage';

type Character = Pick<PublicSessionCharacterProjection, 'settings' | 'hiddenFromHome'>;

const FRESH_MS = 5 * 60_000;
const MOST = 50;
/** How much each kind of likeness counts. */
const WEIGHTS = { tags: 0.5, company: 0.3, language: 0.2 };

/** From 0, nothing in common, to 1, the same. */
function likeness(a: ReadonlySet<unknown>, b: ReadonlySet<unknown>): number {
  const shared = [...a].filter((one) => b.has(one)).length;
  return shared && shared / Math.sqrt(a.size * b.size);
}

const tagsOf = ({ settings: { tags } }: Character) =>
  new Set((Array.isArray(tags) ? tags : []).map((tag) => String(tag).trim().toLowerCase()));

/** Whom else may please those who like this character: who has the same tags, and is met by the same people. */
export function recommend(change: Change, id: string, now: number): void {
  const { documents } = change;
  const place = `sessionCharacterRecommendations/${id}`;
  const age = now - Number(documents.get(place)?.updatedAt ?? 0);
  if (age >= 0 && age < FRESH_MS) return;
  const character = documents.get(`sessionCharacters/${id}`) as
    (Character & { userId: string; isPublic?: boolean; isDeleted?: boolean }) | undefined;
  if (!character?.settings || character.isDeleted) return documents.delete(place);

  const visitors = new Map<string, Set<string>>();
  for (const { targetId, userId } of readVisits(change)) {
    visitors.set(targetId, (visitors.get(targetId) ?? new Set()).add(userId));
  }
  const companyOf = (sessionId: string) => visitors.get(sessionId) ?? new Set();
  const tags = tagsOf(character);
  const company = companyOf(id);
  const language = character.settings.aiResponseLanguage;

  const group = getLanguageGroup(String(language));
  const scored = documents
    .outlines('publicSessionCharacters')
    .map(({ id: otherId, data }) => ({ otherId, other: { settings: {}, ...(data as Partial<Character>) } }))
    .filter(({ otherId, other }) => otherId !== id && !other.hiddenFromHome)
    .flatMap(({ otherId, other }): [string, number][] => {
      const spoken = other.settings.aiResponseLanguage;
      const shared =
        WEIGHTS.tags * likeness(tags, tagsOf(other)) +
        WEIGHTS.company * likeness(company, companyOf(otherId));
      // A language alone recommends nobody.
      if (!shared || getLanguageGroup(String(spoken)) !== group) return [];
      return [[otherId, shared + (spoken === language ? WEIGHTS.language : 0)]];
    })
    // Many are equally alike, and the same of them are to come each time.
    .sort(([a, likenessOfA], [b, likenessOfB]) => likenessOfB - likenessOfA || (a < b ? -1 : 1))
    .slice(0, MOST);

  documents.set(place, {
    userId: character.userId,
    isPublic: character.isPublic === true,
    recommendedIds: scored.map(([sessionId]) => sessionId),
    scores: Object.fromEntries(scored),
    modelVersion: 'shared-traits-v1',
    updatedAt: now,
  });
}
