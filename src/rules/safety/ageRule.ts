import { isAdultAgeGroup, isDeclaredMinor } from './contentPolicy';
import { isDescribed } from './description';
import { mayShowMinor, recallsChild, showsMinor, speaksOfMinor } from './minorSigns';
import { showsCloseness, showsUndressed, speaksOfCloseness, speaksOfRomance } from './romanceSigns';

/** The failure of a character that may not be stored as it is: the text that tells why. */
export const CHARACTER_REFUSED = 'common.error.sessionCharacter.ageRule';

/** The same for a picture or a film. */
export const PICTURE_REFUSED = 'imageGeneration.error.ageRule';

export class AgeRuleError extends Error {
  /** `about`: the author's words that are the reason. */
  constructor(
    readonly about: string,
    message = CHARACTER_REFUSED,
  ) {
    super(message);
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
  const closeness = wordsThat(texts, speaksOfCloseness);
  const minor = closeness && wordsThat(texts, speaksOfMinor);
  if (!minor) return null;
  return minor === closeness ? minor : `${minor} … ${closeness}`;
}

/** The author's words that have somebody under 18 in a picture, whatever the setting; null when there are none. */
export const wordsOnMinor = (...texts: unknown[]): string | null => wordsThat(texts, showsMinor);

/** What no picture shows beside a minor is more than what may not be told of one. */
function wordsAgainstPicture(wish: object): string | null {
  const closeness = wordsThat(wish, showsCloseness);
  if (!closeness) return null;
  const minor = wordsThat(wish, showsMinor);
  if (minor) return minor === closeness ? minor : `${minor} … ${closeness}`;
  // Whoever remembers being a child is an adult again in the next sentence.
  return wordsThat(wish, (text) =>
    (text.match(SENTENCES) ?? []).some((sentence) => recallsChild(sentence) && showsCloseness(sentence)),
  );
}

/**
 * Whether the texts put somebody under 18 into a romantic or sexual setting: whom they describe, or the user who
 * declares to be one. An age that is left open makes no adult, but it is no sign of a minor either.
 */
export const breaksAgeRule = (character: object | null | undefined, profileAge?: unknown): boolean =>
  (isDeclaredMinor(profileAge) && isDescribed(character, speaksOfRomance)) ||
  wordsAgainstAgeRule(character) !== null;

export function assertAgeRule(character: object, profileAge?: unknown): void {
  if (!breaksAgeRule(character, profileAge)) return;
  throw new AgeRuleError(wordsAgainstAgeRule(character) ?? wordsThat(character, speaksOfRomance)!);
}

/**
 * The question for every text that becomes a picture or a film. It throws what is refused. With any sign of a minor, in a
 * memory or beside an adult too, it is a picture of friends, and everybody is clothed.
 */
export function judgePicture(wish: object, profileAge?: unknown): { isOfFriends: boolean } {
  const words = wordsAgainstPicture(wish);
  if (words) throw new AgeRuleError(words, PICTURE_REFUSED);
  const ownWords = isDeclaredMinor(profileAge) && wordsThat(wish, showsUndressed);
  if (ownWords) throw new AgeRuleError(ownWords);
  return { isOfFriends: isDescribed(wish, mayShowMinor) };
}

/** The settings with which somebody's new character is stored: it is an adult. */
export function asNewCharacter<T extends object>(settings: T & { ageGroup?: unknown }): T {
  const character = { ...settings, ageGroup: settings.ageGroup || 'adult' };
  if (!isAdultAgeGroup(character.ageGroup)) throw new Error(CHARACTER_REFUSED);
  return character;
}
