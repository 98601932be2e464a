// A text with all that its table knows: what is said, what is denied, and what belongs to what.
import { findAges } from './ages.mjs';
import { findWords, simplify } from './lexicon.mjs';
import { darker, lighter } from './pen.mjs';

export const typesOf = (names) => names.split(' ');
/** What a colour, a length or an age can belong to. */
const NOUNS = typesOf(
  'persons kinds pets jobs others things hairStyles hairColors glasses beards clothes hats more has places',
);
/** They only hold a text together. */
const JOINTS = typesOf('breaks not small sayings company keepers copulas groups');

const STOPS = /[,;:.!?、。，؛،؟\n()…—–·]/g;
const ENDS = /[.!?。؟\n]/g;

export const isA = (type, name) => (one) => one?.type === type && (!name || one.name === name);
export const isNextTo = (one, other) =>
  !!other && Math.min(Math.abs(one.at - other.end), Math.abs(other.at - one.end)) <= 1;

/** Whether a sign of the grammar stands around a word: "§" is the word itself. */
export const isWithin = (one, signs, { plain }) =>
  !!signs?.test(
    `${plain.slice(Math.max(0, one.at - 40), one.at)}§${one.suffix ?? ''}${plain.slice(one.end, one.end + 40)}`,
  );

export async function take(text, table) {
  const { grammar } = table;
  const simple = simplify(text, grammar);
  const { plain, places } = simple;
  const found = await findWords(simple, table);
  const isKnown = new Uint8Array(plain.length);
  for (const { at, end, ending } of found) isKnown.fill(1, at, end + (ending?.length ?? 0));
  /** Whether something stands there that the table doesn't know. */
  const isUnknown = (from, to) => {
    for (let at = from; at < to; at++) {
      if (!isKnown[at] && /\p{L}/u.test(plain[at]) && !grammar.particles?.test(plain[at])) return true;
    }
    return false;
  };
  const placesOf = (signs) => Array.from(plain.matchAll(signs), ({ index }) => index);
  const ends = placesOf(ENDS);
  const stops = [...placesOf(STOPS), ...found.filter(isA('breaks')).map(({ at }) => at)];
  stops.sort((one, other) => one - other);
  const phraseOf = ({ at, end }) => [
    (stops.findLast((place) => place < at) ?? -1) + 1,
    stops.find((place) => place >= end) ?? plain.length,
  ];
  const ages = findAges(
    plain,
    table,
    (words) => simplify(words, grammar).plain,
    (end) => isUnknown(end, phraseOf({ at: end, end })[1]),
  );
  for (const { at, end } of ages) isKnown.fill(1, at, end);
  const unread = Array.from(plain).filter((sign, at) => !isKnown[at] && /\p{L}/u.test(sign)).length;
  const isInAge = (one) => ages.some(({ at, end }) => at < one.end && one.at < end);
  const countUntil = (list, at) => list.filter((place) => place < at).length;
  const words = found
    .filter((one) => !isInAge(one))
    .map((one) => ({ ...one, clause: countUntil(stops, one.at), sentence: countUntil(ends, one.at) }));
  const reading = {
    plain,
    /** The user's own words. */
    wordsAt: (from, to) => text.normalize('NFC').slice(places[from], places[to]).trim(),
    grammar,
    ages,
    words,
    /** How many letters say nothing to the table. */
    unread,
    isUnknown,
    phraseOf,
    sentenceStart: (at) => (ends.findLast((place) => place < at) ?? -1) + 1,
  };
  const said = words.filter(({ type }) => !JOINTS.includes(type));
  const denied = said.filter((one) => isDenied(one, reading));
  const mentions = said.filter((one) => !denied.includes(one));
  return { ...reading, denied, mentions, ...findColors(mentions, reading) };
}

/**
 * The thing that a describing word stands with: on the side where the language has it, else on the other. `isNear`: within
 * the same thought.
 */
export function nounOf(word, reading, { fits = () => true, isNear = false } = {}) {
  const { words, grammar, isUnknown, phraseOf } = reading;
  const nouns = words.filter((one) => NOUNS.includes(one.type) && fits(one));
  // A polar bear is white by its name, and "long-haired" tells of hair.
  const own = nouns.find((one) => one.at === word.at && ['kinds', 'things'].includes(one.type));
  if (own) return own;
  const near = nouns.filter(({ clause }) => clause === word.clause);
  const after = near.find(({ at }) => at >= word.end);
  const before = near.findLast(({ end }) => end <= word.at);
  const [begin, end] = phraseOf(word);
  const [first, second, from, to] = grammar.before
    ? [after, before, word.end, end]
    : [before, after, begin, word.at];
  // In "a red car" it is said of something else.
  if (first || isUnknown(from, to)) return first;
  if (second || isNear) return second;
  // "Short and black", "blue and green eyes": the thing is named in the next thought.
  const others = nouns.filter(
    ({ clause, sentence }) => sentence === word.sentence && Math.abs(clause - word.clause) === 1,
  );
  const later = others.find(({ at }) => at >= word.end);
  const earlier = others.findLast(({ end: last }) => last <= word.at);
  return grammar.before ? (later ?? earlier) : (earlier ?? later);
}

/** Whether it is said not to be there. */
function isDenied(one, { words, grammar }) {
  return words.filter(isA('not')).some(({ at, end, clause }) => {
    const isBefore = end <= one.at && clause === one.clause && one.at - end < 12;
    const isAfter = grammar.notAfter && at >= one.end && at - one.end < 7;
    const [from, to] = isBefore ? [end, one.at] : [one.end, at];
    const isNext = !words.some(
      (other) => NOUNS.includes(other.type) && other.at >= from && other.end <= to && other !== one,
    );
    return isNext && (grammar.notAfter ? isAfter : isBefore);
  });
}

/** Colours and lengths, each with what it is said of. */
function findColors(mentions, reading) {
  const lengths = mentions.filter(isA('lengths')).map((one) => ({ ...one, noun: nounOf(one, reading) }));
  // "Dark" and "light" belong to the colour beside them.
  const shades = lengths.filter(({ name }) => name === 'dark' || name === 'light');
  const colors = mentions.filter(isA('colors')).map((one) => ({
    ...one,
    noun: nounOf(one, reading),
    shade: shades.find((shade) => isNextTo(one, shade) && shade.clause === one.clause)?.name,
  }));
  const colorOf = (fits) => colors.find(({ noun }) => noun && fits(noun));
  return {
    colors,
    colorOf,
    hasLength: (name, fits) => lengths.some((one) => one.name === name && one.noun && fits(one.noun)),
    /** The colour of what fits, as it is there. */
    toneOf: (palette, fits, color = colorOf(fits)) => {
      const tone = color && palette[color.name];
      if (!tone || !color.shade) return tone;
      return color.shade === 'dark' ? darker(tone, 0.34) : lighter(tone, 0.34);
    },
  };
}
