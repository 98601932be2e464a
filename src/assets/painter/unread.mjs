// Which words of a text no table knows though a picture would show them, and what belongs to each: "carrying a huge sofa".
import { isA, typesOf } from './reading.mjs';

const WORD = /[\p{L}\p{N}][\p{L}\p{N}'-]*/gu;
/** They say how something is: with a word that is told, they are told too. */
const DESCRIBING = typesOf('colors lengths old small prints young builds');
/** Of these a word beside them may say more, and is no thing of its own. */
const THINGS = typesOf(
  'kinds pets jobs has clothes hats glasses hairStyles hairColors beards more marks places things persons weathers times prints others groups undrawn',
);
const SMALL = typesOf('small ages company lengths breaks genders copulas old');
/** What a deed may be to the table, and is still told. */
const DONE = typesOf('breaks company undrawn small');

/** Whoever does something with what is drawn does enough. */
const SHOWN = typesOf(
  'has pets kinds places clothes hats more hairStyles beards persons others weathers times marks',
);

/** Each word, with what the table knows of it. */
function listWords(reading) {
  const { plain, words, grammar, isUnknown, isIdle, isAside, wordsAt, sentenceStart } = reading;
  return Array.from(plain.matchAll(WORD), ({ 0: word, index: at }) => {
    const end = at + word.length;
    const own = words.filter((one) => one.at < end && one.end > at);
    const isCapital = /^\p{Lu}/u.test(wordsAt(at, end));
    const isFirst = at <= sentenceStart(at) + 1;
    return {
      at,
      end,
      word,
      own,
      isIdle: isIdle(word),
      isDeed: !!grammar.deed?.test(word) && !(grammar.capitals && isCapital),
      isNew:
        !own.length &&
        isUnknown(at, end) &&
        !isIdle(word) &&
        !isAside(at) &&
        // In German it is a thing; elsewhere, who or where somebody is.
        (grammar.capitals ? isCapital && !isFirst : !isCapital || isFirst),
    };
  });
}

const isBeside = ({ plain }, one, other) => /^[ -]$/.test(plain.slice(one.end, other.at));
const isOf = (types, one) => one.own.some(({ type }) => types.includes(type));

/** "A frayed scarf", "una bufanda deshilachada": it tells of the scarf. */
function isOfThing(list, n, reading) {
  const { before, verbLast } = reading.grammar;
  const step = before ? 1 : -1;
  const [one, next] = [list[n], list[n + step]];
  if (!next || !isBeside(reading, ...(before ? [one, next] : [next, one]))) return false;
  if (one.isDeed && !(before && isA('small')(list[n - 1]?.own[0]))) return false;
  if (isOf(THINGS, next)) return true;
  // "A frayed blue scarf", "saia branca rodada".
  return (next.isNew || isOf(DESCRIBING, next)) && !verbLast && isOfThing(list, n + step, reading);
}

/** "Walking past the harbour": one sees the harbour. */
function hasShownObject(list, n, reading) {
  const step = reading.grammar.verbLast ? -1 : 1;
  for (let k = 1; k < 5; k++) {
    const [one, next] = [list[n + step * (k - 1)], list[n + step * k]];
    if (
      !next ||
      /[,.;:!?،؛(]/.test(reading.plain.slice(...(step > 0 ? [one.end, next.at] : [next.end, one.at])))
    )
      return false;
    if (next.isNew) return false;
    if (isOf(SHOWN, next)) return true;
  }
  return false;
}

/** Korean tells a thing by what is written behind it. */
const OF_THINGS = /(?:[을를이가와과랑]|에서?|으?로|하고)$/u;
const isKoreanThing = (list, n, reading) => {
  const { word } = list[n];
  if (OF_THINGS.test(word)) return word.length > 2;
  const next = list[n + 1];
  // "조개 캐는": a bare noun before its verb ends in no verb's way.
  const coda = (word.charCodeAt(word.length - 1) - 0xac00) % 28;
  return (
    word.length > 1 &&
    !!next &&
    isBeside(reading, list[n], next) &&
    ![4, 8].includes(coda) &&
    !/[고며서면게다지던요]$/.test(word)
  );
};

function findInWords(reading) {
  const list = listWords(reading);
  return list
    .filter((one, n) => {
      if (!one.isNew || one.word.length < (reading.grammar.glued ? 2 : 3)) return false;
      if (reading.grammar.glued) return isKoreanThing(list, n, reading) && !isOfThing(list, n, reading);
      if (isOfThing(list, n, reading)) return false;
      // "Letters flying everywhere."
      const [thing] = list.slice(Math.max(0, n - 1), n);
      if (
        one.isDeed &&
        thing &&
        isBeside(reading, thing, one) &&
        isOf(['has', 'fills', 'places', 'clothes'], thing)
      )
        return false;
      return !one.isDeed || !hasShownObject(list, n, reading);
    })
    .map((one) => wholeOf(one, reading, list));
}

/** In the user's words one reads what is missing with all that belongs to it. */
export function wholeOf(one, reading, list = listWords(reading)) {
  const { grammar } = reading;
  if (!grammar.spaced) return { at: one.at, end: one.end };
  const touched = list.filter(({ at, end }) => at < one.end && end > one.at);
  if (!touched.length) return { at: one.at, end: one.end };
  let [from, to] = [list.indexOf(touched[0]), list.indexOf(touched.at(-1))];
  const isLoose = (next) => isOf(DESCRIBING, next) && !isOf(['breaks', 'persons', 'hairColors'], next);
  const isDeed = touched[0].isDeed && !isOf(THINGS, touched[0]);
  while (
    list[to + 1] &&
    isBeside(reading, list[to], list[to + 1]) &&
    (list[to + 1].isNew || isLoose(list[to + 1]))
  )
    to++;
  // "Mujer joven sacando la red": she is young.
  const mayPrecede = (next) => next.isNew || (isLoose(next) && (!!grammar.before || isOf(['small'], next)));
  while (
    !isDeed &&
    list[from - 1] &&
    isBeside(reading, list[from - 1], list[from]) &&
    mayPrecede(list[from - 1])
  )
    from--;
  // Nothing ends with a small word, and only a deed's thing begins with one.
  const isSmall = ({ own, isIdle }) =>
    isIdle || (own.length > 0 && own.every(({ type }) => SMALL.includes(type)));
  while (to > from && list[to].end > one.end && isSmall(list[to])) to--;
  const deed = list[from - 1];
  const isDone =
    !grammar.verbLast &&
    !!deed?.isDeed &&
    !deed.isIdle &&
    // German pronouns end like verbs.
    deed.own.every(({ type }) => (grammar.capitals ? type === 'undrawn' : DONE.includes(type))) &&
    isBeside(reading, deed, list[from]);
  while (!isDone && from < to && list[from].end <= one.at && isSmall(list[from])) from++;
  return { at: isDone ? deed.at : Math.min(one.at, list[from].at), end: Math.max(one.end, list[to].end) };
}

const AROUND = typesOf('places weathers times');
const RIDDEN = typesOf('bus train tram taxi car carInside planeCabin bicycle');
/** In words, or in signs where they aren't written apart. */
const [DEED_IN_WORDS, DEED_IN_SIGNS] = [6, 12];
/** "Running to catch a train", 追被风吹走的帽子: a deed with the thing that it is done to. */
export function deedOf(one, reading) {
  const { plain, grammar, words } = reading;
  const [from, to] = phraseOfStops(one, reading);
  const things = words.filter(
    (other) => (THINGS.includes(other.type) || other.type === 'times') && !isA('undrawn', 'deeds')(other),
  );
  /** "Running in the rain": that isn't done to the rain. */
  const isObject = (other) =>
    !!other &&
    !words.some(({ at, type, name }) => at === other.at && AROUND.includes(type) && !RIDDEN.includes(name));
  if (grammar.verbLast) {
    const thing = things.findLast(({ at, end }) => end <= one.at && at >= from && one.at - end < 4);
    const end = one.end + /^[ぁ-ん]{0,4}/u.exec(plain.slice(one.end, to))[0].length;
    return { at: isObject(thing) ? thing.at : one.at, end: grammar.glued ? endOfWord(plain, one.end) : end };
  }
  const later = things.filter(({ at }) => at >= one.end && at < to);
  // 追被风吹走的帽子
  const thing = grammar.spaced ? later[0] : (later.find(isObject) ?? later[0]);
  if (!isObject(thing)) return { at: one.at, end: one.end };
  const between = plain.slice(one.end, thing.at);
  const isNear = grammar.spaced
    ? between.trim().split(/\s+/).length < DEED_IN_WORDS
    : between.length < DEED_IN_SIGNS;
  return { at: one.at, end: isNear ? thing.end : one.end };
}
const endOfWord = (plain, at) => at + /^\p{L}*/u.exec(plain.slice(at))[0].length;
const phraseOfStops = ({ at, end }, { plain }) => [
  at - /[^,;:.!?،؛\n、。，；]*$/u.exec(plain.slice(0, at))[0].length,
  end + /^[^,;:.!?،؛\n、。，；]*/u.exec(plain.slice(end))[0].length,
];

const FUNCTION_SIGNS =
  /[用的了在着过很都也又还就把被给和跟与同是有没不上下里外前后中到去来说看要会能想让对从向为一个两三只条位名穿戴拿坐站正边她他它我你们这那]/u;

/** Where words aren't written apart: what is left between all that is known. */
function findInSigns(reading) {
  const { plain, words, grammar, idleSigns, isAside } = reading;
  const isKnown = (at, end) =>
    words.some((one) => one.at < end && one.end > at) || !reading.isUnknown(at, end);
  if (grammar.verbLast)
    return Array.from(plain.matchAll(/[\u3400-\u9fff々ァ-ヴー]+/gu), ({ 0: word, index }) => ({
      word,
      at: index,
      end: index + word.length,
    })).filter(
      ({ word, at, end }) =>
        word.length > 1 &&
        !/[色風用製]$/u.test(word) &&
        !isKnown(at, end) &&
        !idleSigns.has(word) &&
        !isAside(at) &&
        /^(?:[をがにでのとはもへや、。」\s]|から|まで|など|$)/u.test(plain.slice(end)),
    );
  const found = [];
  let begin;
  /** 红豆饼 and 量血压 are one word each, though a part of it is known. */
  const isPart = (at) =>
    /[\u3400-\u9fff]/.test(plain[at] ?? '') &&
    !FUNCTION_SIGNS.test(plain[at]) &&
    !words.some((one) => one.at <= at && one.end > at && one.end - one.at > 1);
  const close = (end) => {
    if (begin !== undefined && end - begin > 1 && !isAside(begin))
      found.push({ at: isPart(begin - 1) ? begin - 1 : begin, end: isPart(end) ? end + 1 : end });
    begin = undefined;
  };
  for (let at = 0; at < plain.length;) {
    const length = [6, 5, 4, 3, 2, 1].find(
      (one) => at + one <= plain.length && idleSigns.has(plain.slice(at, at + one)),
    );
    if (!/[\u3400-\u9fff]/.test(plain[at]) || isKnown(at, at + 1) || length) {
      close(at);
      at += length && !isKnown(at, at + 1) ? length : 1;
    } else {
      begin ??= at;
      at++;
    }
  }
  close(plain.length);
  return found;
}

export const findUnread = (reading) => (reading.grammar.spaced ? findInWords(reading) : findInSigns(reading));
