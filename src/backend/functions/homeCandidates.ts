import { getLanguageGroup, SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { randomId } from '@/platform/randomId';
import type { PublicSessionCharacterProjection } from '@/rules/characters/sessionCharacter';
import { TRENDING_SCORE } from '@/rules/home/trend';

import type { Change, Fields } from '../engine/types';
import { USAGE } from './homeUsage';

const CURRENT = 'homeCandidateFeeds/current';
const GENERATIONS = 'homeCandidateGenerations';
const entriesOf = (generation: string) => `${generation}/entries`;

/** Whoever asks later gets a new ranking. */
const FRESH_MS = 60_000;
const LIFE_MS = 5 * 60_000;
/** Nobody whose clock is a little behind takes it for one from the future. */
const BACK_MS = 3000;

const NO_USE = { totalInteractions: 0, uniqueUsers: 0, lastUpdated: 0, weeklyInteractions: 0, trendScore: 0 };

type Ranked = Pick<
  PublicSessionCharacterProjection,
  'settings' | 'createdAt' | 'likeCount' | 'hiddenFromHome'
>;

/** Among those who are talked with as much, the most liked come first, and then the newest. */
const byPleasure = (a: Partial<Ranked>, b: Partial<Ranked>) =>
  (b.likeCount ?? 0) - (a.likeCount ?? 0) || Number(b.createdAt) - Number(a.createdAt) || 0;

/** Ranks everybody who may be shown on Home, and points to the new ranking; the last ones stay until they expire. */
export function rankHomeCandidates(change: Change, _id: string, now: number): void {
  const { documents, tree } = change;
  const age = now - Number(documents.get(CURRENT)?.builtAt ?? 0);
  // A clock that was set back makes it as old as it can be.
  if (age >= 0 && age < FRESH_MS) return;

  for (const { path, data } of documents.list(GENERATIONS)) {
    const left = Number(data.expiresAt) - now;
    if (left > 0 && left <= LIFE_MS) continue;
    documents.fill(entriesOf(path), new Map());
    documents.delete(path);
  }

  const usage = (tree.get(USAGE) ?? {}) as Record<string, Partial<typeof NO_USE>>;
  const id = randomId();
  const entries = documents
    .outlines('publicSessionCharacters')
    // An outline has no settings when it has none of those that lists look for.
    .map(({ id, data }) => ({ settings: {}, ...(data as Partial<Ranked>), sessionId: id }))
    // One language that nobody speaks would spoil the whole list for its readers.
    .filter(({ settings }) => SUPPORTED_LANGUAGES.includes(settings.aiResponseLanguage as LanguageCode))
    .sort(byPleasure)
    .map(({ sessionId, settings, hiddenFromHome }, tieKey): [string, Fields] => {
      const stats = { ...NO_USE, ...(Object.hasOwn(usage, sessionId) && usage[sessionId]), sessionId };
      const entry = {
        sessionId,
        language: settings.aiResponseLanguage,
        languageGroup: getLanguageGroup(String(settings.aiResponseLanguage)),
        voiceEngine: settings.voiceEngine ?? 'voicevox',
        isPublic: true,
        isDeleted: false,
        hiddenFromHome: hiddenFromHome === true,
        momentumEligible: stats.trendScore >= TRENDING_SCORE,
        cumulativeScore: stats.totalInteractions,
        momentumScore: stats.trendScore,
        momentumWeeklyScore: stats.weeklyInteractions,
        tieKey,
        statsAvailable: true,
        stats,
      };
      return [sessionId, entry];
    });
  documents.fill(entriesOf(`${GENERATIONS}/${id}`), new Map(entries));

  const builtAt = now - BACK_MS;
  const generation = {
    schema: 1,
    rankingOrderVersion: 2,
    ready: true,
    builtAt,
    expiresAt: builtAt + LIFE_MS,
    revision: id,
  };
  documents.set(`${GENERATIONS}/${id}`, generation);
  documents.set(CURRENT, { ...generation, id });
}
