// What a text asks for that no table of words knows.
import { isA, typesOf } from './reading.mjs';

/** They tell of a thing, and are none. */
const SAID_OF_THINGS = typesOf('colors lengths');

/** Whether nothing there means anything to the painter. */
function isStrange({ mentions, words, isUnknown, isAside }, { at, end }, isKnown = () => true) {
  const isThere = (one) => one.at < end && one.end > at;
  return (
    !isAside(at) &&
    isUnknown(at, end) &&
    !mentions.some((one) => isThere(one) && !SAID_OF_THINGS.includes(one.type) && isKnown(one)) &&
    !words.some((one) => isThere(one) && isA('sayings')(one))
  );
}

/** What stands with a verb or a small word: before it where the verb is last. */
const beside = (signs, { plain, grammar, phraseOf }) =>
  Array.from(plain.matchAll(signs ?? /(?!)/g)).map(({ 0: word, index }) => {
    const after = index + word.length;
    if (grammar.verbLast) return { at: phraseOf({ at: index, end: index })[0], end: index };
    const [, end] = phraseOf({ at: after, end: after });
    // 拿着电锯的女人: whoever holds it follows.
    const of = grammar.spaced ? -1 : plain.slice(after, end).indexOf('的');
    return { at: after, end: of < 0 ? end : after + of };
  });

/** What is held or worn: "holding a berimbau". */
export const findStrangeThings = (reading) =>
  beside(reading.grammar.carries, reading).filter((one) => isStrange(reading, one));

/** Where somebody is: "at the finish of a marathon". */
export const findStrangePlaces = (reading) =>
  beside(reading.grammar.where, reading).filter((one) => isStrange(reading, one));

/** What is with them: "a dachshund with a spiked helmet". */
export const findStrangeCompany = (reading) =>
  beside(reading.grammar.with, reading).filter(
    (one) => isStrange(reading, one) && reading.plain.slice(one.at, one.end).trim().split(/\s+/).length < 4,
  );

/** Whether the hands are full with something that isn't drawn. */
export const isBusy = (reading) =>
  findStrangeThings(reading).length > 0 ||
  beside(reading.grammar.carries, reading).some(({ at, end }) => {
    const held = reading.mentions.filter((one) => one.at >= at && one.end <= end);
    return held.some(isA('undrawn')) && !held.some(isA('has'));
  });

const PHRASES = /[^,;:.!?、。，؛،؟\n()…—–·]+/g;
/** In words, and in letters where these aren't written apart. */
const SHORT = { spaced: /^\s*\S+(?:\s+\S+){1,3}\s*$/u, unspaced: /^\s*\S{3,10}\s*$/u };

/** Of a list, what means nothing as a whole: "forty, a red scarf, basket of sardines". */
export function findStrangePhrases(reading) {
  const { plain, grammar, ages, wordsAt } = reading;
  return Array.from(plain.matchAll(PHRASES), ({ 0: phrase, index }) => ({
    phrase,
    at: index,
    end: index + phrase.length,
  }))
    .filter(
      ({ phrase, at, end }) =>
        SHORT[grammar.spaced ? 'spaced' : 'unspaced'].test(phrase) &&
        !ages.some((age) => age.at < end && age.end > at) &&
        // It begins with a name.
        !(at === 0 && /^\p{Lu}\S+ \p{Lu}/u.test(wordsAt(at, end))) &&
        isStrange(reading, { at, end }, (one) => !isA('things', 'body')(one) && !isA('things', 'face')(one)),
    )
    .map(({ at, end }) => ({ at, end }));
}
