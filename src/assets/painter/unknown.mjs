// What a text asks for that no table of words knows.
import { isA, typesOf } from './reading.mjs';

/** They tell of a thing, and are none. */
const SAID_OF_THINGS = typesOf('colors lengths old');

/** Whether nothing there means anything to the painter. */
function isStrange({ mentions, words, isUnknown, isAside }, { at, end }) {
  const isThere = (one) => one.at < end && one.end > at;
  return (
    !isAside(at) &&
    isUnknown(at, end) &&
    !mentions.some((one) => isThere(one) && !SAID_OF_THINGS.includes(one.type)) &&
    !words.some((one) => isThere(one) && isA('sayings')(one))
  );
}

/** What stands with a verb or a small word: before it where the verb is last. */
const beside = (signs, { plain, grammar, phraseOf }) =>
  Array.from(plain.matchAll(signs ?? /(?!)/g)).map(({ 0: word, index }) => {
    const after = index + word.length;
    if (grammar.verbLast) {
      const [from] = phraseOf({ at: index, end: index });
      const before = plain.slice(from, index);
      // The nearest noun: 手に古い地球儀を持って.
      const start = grammar.spaced ? before.trimEnd().lastIndexOf(' ') : before.search(/[^にはがでへと、]*$/);
      return { at: from + Math.max(0, start), end: index };
    }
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

/** Whether the hands are full with something that isn't drawn. */
export const isBusy = (reading) =>
  findStrangeThings(reading).length > 0 ||
  beside(reading.grammar.carries, reading).some(({ at, end }) => {
    const held = reading.mentions.filter((one) => one.at >= at && one.end <= end);
    return held.some(isA('undrawn')) && !held.some(isA('has'));
  });
