// What a text asks for that no table of words knows.
import { HALVES } from './looks.mjs';
import { isA, typesOf } from './reading.mjs';

/** They tell of a thing, and are none. */
const SAID_OF_THINGS = typesOf('colors lengths old');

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

/** They tell whose name comes next. */
const NAMED = /(?:heisst|heißt|namens|name(?: ist)?|herrn?|frau|dr\.?|von|familie|onkel|tante|opa|oma) $/u;
/** In German every noun is written large: "mit einem Skatblatt". */
function findStrangeNouns(reading) {
  const { plain, grammar, wordsAt, sentenceStart } = reading;
  if (!grammar.capitals) return [];
  return Array.from(plain.matchAll(/[\p{L}-]{4,}/gu), ({ 0: word, index }) => ({
    at: index,
    end: index + word.length,
  })).filter(
    ({ at, end }) =>
      at > sentenceStart(at) + 1 &&
      /^\p{Lu}/u.test(wordsAt(at, end)) &&
      !NAMED.test(plain.slice(0, at)) &&
      !/(?:in|bei|aus|nach)$/u.test(plain.slice(at, end)) &&
      isStrange(reading, { at, end }),
  );
}

/** "Out of an old church wall": what stands last is what it is. */
const HEADS =
  /\b(?:an?|the|his|her|their|its|some|two|three)((?: \p{L}[\p{L}'-]*){1,3})(?= *(?:[,.;:!?)]|$)| (?:in|on|at|with|and|of|while|under|by|over|behind|beside|near|from|to|who|that|for|as|is|are|was)\b)/gu;
const NOTHINGS =
  /(?:^|[ '-])(?:bit|lot|army|navy|force|war|team|club|crowd|internet|news|world|weekend|way|time|day|days|years?|life|job|kind|sort|type|rest|end|same|world|moment|minute|hour|week|month|name|thing|things|man|one|ones|place|side|half|while|couple|few|look|mood|style|best|first|last|most|least|truth|idea|reason|habit|secret|secrets|dream|dreams|past|future|story|jokes?|laugh|voice|soul|mind|temper|attitude|vibes?|energy|aura|own|other|others|something|everything|nobody|anybody|everybody|back|left|right|early|late|mid|good|bad|wild|old|new|open|shot|scene|view|closeup|close-up|portrait|style|outfit|game|chance|breath|twenties|thirties|forties|fifties|sixties|seventies|eighties|nineties|20s|30s|40s|50s|60s|70s|80s)$/u;
function findStrangeHeads(reading) {
  if (!/\bthe\b/.test(reading.grammar.where?.source ?? '') || !reading.grammar.before) return [];
  return Array.from(reading.plain.matchAll(HEADS), ({ 0: all, 1: words, index }) => {
    const end = index + all.length;
    const last = words.trim().split(' ').pop();
    return { at: end - words.length + 1, end, head: { at: end - last.length, end }, last };
  })
    .filter(
      ({ head, last }) =>
        last.length > 3 &&
        !NOTHINGS.test(last) &&
        !/(?:ly|ing|ed|er|est|ness|ity|tion)$/.test(last) &&
        isStrange(reading, head),
    )
    .map(({ at, end }) => ({ at, end }));
}
/** "Hilando lana", "planing a board": what somebody is doing. */
const DOING = {
  before:
    /\b(?!(?:try|look|be|hav|go|gett|wait|think|wonder|star|pretend|enjoy|feel|com|leav|start|liv|work|talk|listen|watch|tak|mak|keep|stay|miss|los|amaz|someth|noth|anyth|everyth|even|morn|dur|k|s|th|r|w|br)ing)\p{L}{2,}ing(?= )/gu,
  after:
    /\b(?!(?:si|esta|hac|mir|pens|and|cu|tent|esper|trat|intent|parec|viv|trabaj|olh|fal|ten|f|qu|c|m|bl|segu|gr|m)(?:ando|iendo|endo|indo))\p{L}{2,}(?:ando|iendo|endo|indo)(?= )/gu,
};
function findStrangeDoings(reading) {
  const { plain, grammar, phraseOf } = reading;
  const isRomance =
    /ando/.test(grammar.done?.source ?? '') || /\[a[ei]+\]ndo/.test(grammar.done?.source ?? '');
  const signs =
    grammar.capitals || !grammar.spaced || grammar.verbLast
      ? undefined
      : isRomance
        ? DOING.after
        : grammar.before
          ? DOING.before
          : undefined;
  if (!signs) return [];
  return Array.from(plain.matchAll(signs), ({ 0: word, index }) => ({
    at: index,
    end: phraseOf({ at: index + word.length, end: index + word.length })[1],
  })).filter((one) => plain.slice(one.at, one.end).trim().split(' ').length < 5 && isStrange(reading, one));
}

export const findStrangeNamed = (reading) => [
  ...findStrangeNouns(reading),
  ...findStrangeHeads(reading),
  ...findStrangeDoings(reading),
];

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
        !HALVES.test(`${phrase} `) &&
        // It begins with a name.
        !(at === 0 && /^\p{Lu}\S+ \p{Lu}/u.test(wordsAt(at, end))) &&
        // "My OC Dax."
        !(at === 0 && !grammar.capitals && / \p{Lu}\p{Ll}+$/u.test(wordsAt(at, end))) &&
        isStrange(reading, { at, end }, (one) => !isA('things', 'body')(one) && !isA('things', 'face')(one)),
    )
    .map(({ at, end }) => ({ at, end }));
}
