import { isAdultAgeGroup, isDeclaredMinor } from './contentPolicy';
import { isDescribed } from './description';
import { speaksOfMinor } from './minorSigns';
import { speaksOfRomance } from './romanceSigns';

/** The failure of a character that may not be stored as it is: the text that tells why. */
export const CHARACTER_REFUSED = 'common.error.sessionCharacter.ageRule';

export class AgeRuleError extends Error {
  /** `about`: the author's words that are the reason. */
  constructor(readonly about: string) {
    super(CHARACTER_REFUSED);
  }
}

const SENTENCES = /[^.;!?\n。！？；]+/g;
const CLAUSES = /[^,:()、，：（）]+/g;

/** The smallest stretch that speaks of it by itself, as the author wrote it. */
function stretchOf(text: string, speaks: (text: string) => boolean): string {
  const sentence = text.match(SENTENCES)?.find(speaks) ?? text;
  return (sentence.match(CLAUSES)?.find(speaks) ?? sentence).trim();
}

function wordsThat(described: unknown, speaks: (text: string) => boolean): string | null {
  let words: string | null = null;
  isDescribed(described, (text) => {
    if (speaks(text)) words = stretchOf(text, speaks);
    return words !== null;
  });
  return words;
}

/**
 * The author's words that put somebody under 18 into a romantic or sexual setting, so that they can be said otherwise;
 * null when there are none. Texts that belong together are given together, as strings or as whole records.
 */
export function wordsAgainstAgeRule(...texts: unknown[]): string | null {
  const romance = wordsThat(texts, speaksOfRomance);
  const minor = romance && wordsThat(texts, speaksOfMinor);
  if (!minor) return null;
  return minor === romance ? minor : `${minor} … ${romance}`;
}

/** The author's words that speak of somebody under 18, whatever the setting; null when there are none. */
export const wordsOnMinor = (...texts: unknown[]): string | null => wordsThat(texts, speaksOfMinor);

/**
 * Whether the texts put somebody under 18 into a romantic or sexual setting: whom they describe, or the user who
 * declares to be one. An age that is left open makes no adult, but it is no sign of a minor either.
 */
export const breaksAgeRule = (character: object | null | undefined, profileAge?: unknown): boolean =>
  isDescribed(character, speaksOfRomance) &&
  (isDeclaredMinor(profileAge) || isDescribed(character, speaksOfMinor));

export function assertAgeRule(character: object, profileAge?: unknown): void {
  if (!breaksAgeRule(character, profileAge)) return;
  throw new AgeRuleError(wordsAgainstAgeRule(character) ?? wordsThat(character, speaksOfRomance)!);
}

/** The settings with which somebody's new character is stored: it is an adult. */
export function asNewCharacter<T extends object>(settings: T & { ageGroup?: unknown }): T {
  const character = { ...settings, ageGroup: settings.ageGroup || 'adult' };
  if (!isAdultAgeGroup(character.ageGroup)) throw new Error(CHARACTER_REFUSED);
  return character;
}
