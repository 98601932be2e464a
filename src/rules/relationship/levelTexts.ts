import type { ContentVerdict } from '@/rules/safety/contentPolicy';

import { IntimacyLevel } from './intimacy';
import type { ToneWords } from './tone';

const KEYS = ['stranger', 'acquaintance', 'friend', 'closeFriend', 'bestFriend', 'soulmate'] as const;
/** The texts of the speakers spell them in their own way. */
const SPEAKER_KEYS = [
  'stranger',
  'acquaintance',
  'friend',
  'close_friend',
  'best_friend',
  'soulmate',
] as const;

export const getIntimacyLevelKey = (level: number) => KEYS[level] ?? 'stranger';
export const getSpeakersIntimacyLevelKey = (level: number) => SPEAKER_KEYS[level] ?? 'stranger';

/** The level whose texts are shown: those of a character who stays a friend stop at the best friend. */
export const getShownLevel = (level: number, { romance }: Pick<ContentVerdict, 'romance'>): number =>
  romance ? level : Math.min(level, IntimacyLevel.BEST_FRIEND);

export const getIntimacyLevelName = (
  level: number,
  translate: (key: `relationship.level.${(typeof KEYS)[number]}`) => string,
): string => translate(`relationship.level.${getIntimacyLevelKey(level)}`);

/** How somebody speaks at this level. */
export function getIntimacyLevelSpeechCharacteristics(
  translate: (key: `speakers.intimacyLevels.${(typeof SPEAKER_KEYS)[number]}.${keyof ToneWords}`) => string,
  level: number,
): ToneWords {
  const words = `speakers.intimacyLevels.${getSpeakersIntimacyLevelKey(level)}` as const;
  return {
    tone: translate(`${words}.tone`),
    emotionalExpression: translate(`${words}.emotionalExpression`),
    attitude: translate(`${words}.attitude`),
    response: translate(`${words}.response`),
  };
}
