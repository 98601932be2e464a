import type { PublicCharacter } from '@/rules/characters/publicCharacter';

import { TRIAL_CANDIDATE_COUNT, type TrialAudience } from './trial';

/** What decides whether a character is offered for the trial chat. */
export interface TrialCandidate {
  sessionId: string;
  gender?: string;
  speakerName?: string;
  customPersonality?: string;
  avatarImage?: string | null;
  tags?: string[];
}

export interface RankedTrialCandidate {
  candidate: TrialCandidate;
  score: number;
  matchedKeywords: string[];
  rank: number;
  isPreferenceMatch: boolean;
}

export interface TrialCharacterPick {
  character: TrialCandidate;
  matchedKeywords: string[];
  selectionMethod: 'preference' | 'stable-random';
}

interface Choice {
  candidates: readonly TrialCandidate[];
  audience: TrialAudience;
  hobbies: string;
  userId: string;
}

const TAG_HIT = 3;
const TEXT_HIT = 1;

export const toTrialCandidate = ({ sessionId, settings }: PublicCharacter): TrialCandidate => ({
  sessionId,
  gender: settings.gender,
  speakerName: settings.speakerName,
  customPersonality: settings.customPersonality,
  avatarImage: settings.avatarImage,
  tags: settings.tags,
});

const targetGenderForAudience = (audience: TrialAudience) => (audience === 'for-women' ? 'male' : 'female');

/** A single letter says nothing, and neither does a single kanji. */
export function tokenizeHobbies(hobbies: string | null | undefined): string[] {
  const words = (hobbies ?? '')
    .toLowerCase()
    .split(/[\s,、。・/|]+/)
    .map((word) => word.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, ''))
    .filter((word) => word.length >= 2);
  return [...new Set(words)];
}

function scoreCandidate(
  { tags = [], speakerName = '', customPersonality = '' }: TrialCandidate,
  keywords: readonly string[],
): { score: number; matchedKeywords: string[] } {
  const ownTags = tags.map((tag) => tag.toLowerCase());
  const tagText = ownTags.join(' ');
  const text = [tagText, speakerName, customPersonality].join(' ').toLowerCase();
  const pointsFor = (keyword: string) => {
    const isInTags =
      tagText.includes(keyword) || ownTags.some((tag) => tag.length >= 2 && keyword.includes(tag));
    if (isInTags) return TAG_HIT;
    return text.includes(keyword) ? TEXT_HIT : 0;
  };
  return {
    score: keywords.reduce((sum, keyword) => sum + pointsFor(keyword), 0),
    matchedKeywords: keywords.filter(pointsFor),
  };
}

export const evaluateTrialCandidate = (candidate: TrialCandidate, hobbies: string) =>
  scoreCandidate(candidate, tokenizeHobbies(hobbies));

/** Gives every user an order of their own that stays the same. */
function stableOrder(userId: string, sessionId: string, index: number): number {
  const text = `${userId}:${sessionId}`;
  let hash = 2166136261;
  for (let at = 0; at < text.length; at++) hash = Math.imul(hash ^ text.charCodeAt(at), 16777619);
  return Math.abs(hash | 0) ^ index;
}

function order({ candidates, audience, hobbies, userId }: Choice) {
  const gender = targetGenderForAudience(audience);
  const keywords = tokenizeHobbies(hobbies);
  return candidates
    .filter(
      (candidate) =>
        candidate.sessionId &&
        candidate.gender === gender &&
        candidate.avatarImage &&
        candidate.speakerName?.trim(),
    )
    .map((candidate, index) => ({
      candidate,
      ...scoreCandidate(candidate, keywords),
      order: stableOrder(userId, candidate.sessionId, index),
    }))
    .sort((a, b) => b.score - a.score || a.order - b.order);
}

/** Who shares the user's hobbies comes first. */
export const rankTrialCandidates = (choice: Choice, count = TRIAL_CANDIDATE_COUNT): RankedTrialCandidate[] =>
  order(choice)
    .slice(0, Math.max(1, count))
    .map(({ candidate, score, matchedKeywords }, rank) => ({
      candidate,
      score,
      matchedKeywords,
      rank,
      isPreferenceMatch: score > 0,
    }));

/** The one that the ranking lists first. */
export function selectTrialCharacter(choice: Choice): TrialCharacterPick | undefined {
  const [best] = rankTrialCandidates(choice, 1);
  return (
    best && {
      character: best.candidate,
      matchedKeywords: best.matchedKeywords,
      selectionMethod: best.isPreferenceMatch ? 'preference' : 'stable-random',
    }
  );
}
