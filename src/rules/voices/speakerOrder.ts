import type { Speaker } from '@/rules/characters/speaker';

type Ordered = Pick<Speaker, 'primaryLanguage' | 'priority'>;

const baseOf = (language: string) => language.split('-')[0];

function scoreOf({ primaryLanguage }: Ordered, language: string): number {
  if (!primaryLanguage) return 0;
  if (primaryLanguage === language) return 3;
  if (baseOf(primaryLanguage) === baseOf(language)) return 2;
  return primaryLanguage === 'multi' ? 1 : 0;
}

/** Those who speak the language come first, and among equals whom the catalogue puts forward. */
export const sortSpeakersByPriority = <T extends Ordered>(speakers: readonly T[], language: string): T[] =>
  [...speakers].sort(
    (a, b) => scoreOf(b, language) - scoreOf(a, language) || (b.priority ?? 0) - (a.priority ?? 0),
  );
