import type { CustomIntimacyBehaviors } from '@/rules/characters/intimacyBehaviors';
import type { ContentVerdict } from '@/rules/safety/contentPolicy';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import { joinPhrases, type ToneTexts } from './tone';

/** The languages in which a character's own behaviours are kept. Whoever speaks another keeps them in English. */
export type BehaviorLanguage = 'ja' | 'en' | 'fr' | 'pt';

export const getBehaviorLanguage = (language: string): BehaviorLanguage =>
  language === 'ja' || language === 'fr' || language === 'pt' ? language : 'en';

/** Databases give a list back as a map by position. */
const decodeStringBehaviors = (stored: unknown): string[] =>
  typeof stored === 'object' && stored !== null
    ? Object.values(stored).filter((phrase) => typeof phrase === 'string')
    : [];

const matureOf = ({ behaviors, keptBehaviors = behaviors }: ToneTexts) =>
  keptBehaviors.flat().flatMap((behavior) => (typeof behavior === 'string' ? [] : behavior.mature));

/** Of steps from a stranger to a best friend, the one for this level. */
export const stepOf = <Step>(steps: readonly Step[], level: number): Step =>
  steps[Math.min(Math.max(level, 0), steps.length - 1)]!;

/** How every character behaves at this level, with all that began at lower ones. */
export function listIntimacyBehaviors(texts: ToneTexts, level: number, verdict: ContentVerdict): string[] {
  if (!verdict.romance) return [...stepOf(texts.friendlyBehaviors, level)];
  return texts.behaviors
    .slice(0, level + 1)
    .flat()
    .flatMap((behavior) => {
      if (typeof behavior === 'string') return behavior;
      return verdict.mature ? behavior.mature : [];
    });
}

/** The character's own behaviours at this level, as far as the verdict allows them; null when none are its own. */
export function findCustomBehaviors(
  texts: ToneTexts,
  level: number,
  language: string,
  { romance, mature }: ContentVerdict,
  custom: CustomIntimacyBehaviors | null | undefined,
): string[] | null {
  const stored = custom?.[level]?.[getBehaviorLanguage(language)];
  if (!stored) return null;
  const closed = mature ? [] : matureOf(texts);
  const phrases = decodeStringBehaviors(stored);
  const allowed = phrases.filter(
    (phrase) => !closed.includes(phrase) && (romance || !speaksOfRomance(phrase)),
  );
  return allowed.length || !phrases.length ? allowed : null;
}

/** The behaviours as one text. A character's own list takes the place of the common one, also when it is empty. */
export const generateIntimacySpecialBehaviors = (
  texts: ToneTexts,
  level: number,
  language: string,
  verdict: ContentVerdict,
  custom?: CustomIntimacyBehaviors | null,
): string =>
  joinPhrases(
    texts,
    findCustomBehaviors(texts, level, language, verdict, custom) ??
      listIntimacyBehaviors(texts, level, verdict),
  );
