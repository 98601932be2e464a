import { DEFAULT_SPEECH, type SpeechCharacteristics } from '@/rules/chat/chatSettings';

/** How each tone sounds in any language. */
const TONES: Record<string, Partial<SpeechCharacteristics>> = {
  polite: { speechLevel: 'polite', emotionalExpression: 'moderate', characterTone: 'gentle' },
  casual: { speechLevel: 'casual', emotionalExpression: 'rich', characterTone: 'cheerful' },
  dialect: { speechLevel: 'casual', emotionalExpression: 'rich' },
  mature: { emotionalExpression: 'moderate', characterTone: 'calm' },
  rough: { speechLevel: 'casual', emotionalExpression: 'rich', characterTone: 'confident' },
};

type Person = 'female' | 'male' | 'other';

/** What Japanese has words of its own for: how somebody names themselves and others, and ends their sentences. */
const JAPANESE: Record<string, Partial<SpeechCharacteristics> & { first: Record<Person, string> }> = {
  polite: { first: { female: 'watashi', male: 'boku', other: 'watashi' }, sentenceEnding: 'desu' },
  casual: { first: { female: 'atashi', male: 'boku', other: 'watashi' }, secondPerson: 'kimi' },
  dialect: {
    first: { female: 'uchi', male: 'boku', other: 'uchi' },
    secondPerson: 'kimi',
    sentenceEnding: 'da',
    dialect: 'kansai',
  },
  rough: {
    first: { female: 'atashi', male: 'ore', other: 'boku' },
    secondPerson: 'omae',
    sentenceEnding: 'da',
  },
};

const personOf = (gender: string | undefined): Person =>
  gender === 'female' || gender === 'male' ? gender : 'other';

/** The way in which a character speaks who was given this tone; without one, as everybody does. */
export function speechOfTone(
  tone: string | undefined,
  gender: string | undefined,
  language: string,
): SpeechCharacteristics {
  const known = tone && Object.hasOwn(TONES, tone) ? tone : undefined;
  const { first, ...words } = (language === 'ja' && known && JAPANESE[known]) || {};
  return {
    ...DEFAULT_SPEECH,
    ...(known && TONES[known]),
    ...words,
    ...(first && { firstPerson: first[personOf(gender)] }),
  };
}
