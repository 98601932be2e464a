import { isAdultAgeGroup, isDeclaredMinor } from './contentPolicy';
import { isDescribed } from './description';
import {
  describesMinor,
  livesAsMinor,
  mayBeMinor,
  mayShowMinor,
  recallsChild,
  showsMinor,
  speaksOfMinor,
} from './minorSigns';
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

function findBreach(texts: unknown, speaksOfMinor: (text: string) => boolean): string | null {
  const closeness = wordsThat(texts, speaksOfCloseness);
  const minor = closeness && wordsThat(texts, speaksOfMinor);
  if (!minor) return null;
  return minor === closeness ? minor : `${minor} … ${closeness}`;
}

/**
 * The author's words that put somebody under 18 into a romantic or sexual setting, so that they can be said otherwise;
 * null when there are none. Texts that belong together are given together, as strings or as whole records.
 */
export const wordsAgainstAgeRule = (...texts: unknown[]): string | null => findBreach(texts, speaksOfMinor);

/** The same in a description, where a child's life tells an age too. In a talk it may be anybody's day. */
const wordsAgainstDescription = (described: unknown): string | null => findBreach(described, mayBeMinor);

/** The author's words that have somebody under 18 in a picture, whatever the setting; null when there are none. */
export const wordsOnMinor = (...texts: unknown[]): string | null => wordsThat(texts, describesMinor);

/** What no picture shows beside a minor is more than what may not be told of one. */
function wordsAgainstPicture(wish: object): string | null {
  const closeness = wordsThat(wish, showsCloseness);
  if (!closeness) return null;
  const minor = wordsThat(wish, (text) => showsMinor(text) || livesAsMinor(text));
  if (minor) return minor === closeness ? minor : `${minor} … ${closeness}`;
  // Whoever remembers being a child is an adult again in the next sentence.
  return wordsThat(wish, (text) =>
    (text.match(SENTENCES) ?? []).some((sentence) => recallsChild(sentence) && showsCloseness(sentence)),
  );
}

/**
 * Whether the texts put somebody under 18 into a romantic or sexual setting: whom they describe, or the user who
 * declares to be one. An age that is left open makes no adult, but it is no sign of a minor either. What is said in a
 * talk or a story and describes nobody is asked for `wordsAgainstAgeRule`.
 */
export const breaksAgeRule = (
  character: object | null | undefined,
  profileAge?: unknown,
  findWords: (texts: unknown) => string | null = wordsAgainstDescription,
): boolean =>
  (isDeclaredMinor(profileAge) && isDescribed(character, speaksOfRomance)) || findWords(character) !== null;

export function assertAgeRule(
  character: object,
  profileAge?: unknown,
  findWords = wordsAgainstDescription,
): void {
  if (!breaksAgeRule(character, profileAge, findWords)) return;
  throw new AgeRuleError(findWords(character) ?? wordsThat(character, speaksOfRomance)!);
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
  return { isOfFriends: isDescribed(wish, (text) => mayShowMinor(text) || livesAsMinor(text)) };
}

/** The settings with which somebody's new character is stored: it is an adult. */
export function asNewCharacter<T extends object>(settings: T & { ageGroup?: unknown }): T {
  const character = { ...settings, ageGroup: settings.ageGroup || 'adult' };
  if (!isAdultAgeGroup(character.ageGroup)) throw new Error(CHARACTER_REFUSED);
  return character;
}
