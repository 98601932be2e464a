// Finds what a table of words names in a text, one pass for all of them.
import { rest } from './pen.mjs';

const isLetter = (sign) => sign !== undefined && /[\p{L}\p{N}]/u.test(sign);

/** Letters and signs that are written for one another. */
const SAME = {
  أ: 'ا',
  إ: 'ا',
  آ: 'ا',
  ة: 'ه',
  ى: 'ي',
  '’': "'",
  '`': "'",
  '‑': '-',
};
const UNWRITTEN = /\p{Mn}|[\u0640\u200b-\u200f\u00ad]/u;
const withoutAccent = (sign) =>
  sign === 'ß'
    ? 'ss'
    : sign === 'œ'
      ? 'oe'
      : sign === 'đ'
        ? 'd'
        : sign
            .normalize('NFD')
            .replace(/[\u0300-\u036f]/g, '')
            .normalize('NFC');

/** Each pair is a long letter and the short one that is written for it. */
const shortLetters = new Map();
function shorten(letters, sign) {
  if (!shortLetters.size) for (const [long, short] of letters.split(' ')) shortLetters.set(long, short);
  return shortLetters.get(sign) ?? sign;
}

/**
 * The text as it is compared; with its accents, of the same length; and for each of its letters the place in the original.
 */
export function simplify(text, { accents, letters }) {
  let [plain, written, place] = ['', '', 0];
  const places = [];
  for (const sign of text.normalize('NFC')) {
    const full = UNWRITTEN.test(sign) ? '' : sign.normalize('NFKC').toLowerCase();
    let own = SAME[full] ?? full;
    if (/[\u0660-\u0669]/.test(own)) own = `${own.charCodeAt(0) - 0x660}`;
    if (letters) own = shorten(letters, own);
    else if (!accents || own === 'ß') own = withoutAccent(own);
    plain += own;
    written += full.length === own.length ? full : own;
    places.push(...Array(own.length).fill(place));
    place += sign.length;
  }
  return { plain, written, places: [...places, place] };
}

/** "viej[oa]s?" is four words. */
function formsOf(word) {
  const found = /\[([^\]]+)\](\??)|(.)\?/u.exec(word);
  if (!found) return [word];
  const [all, signs, mayMiss, sign] = found;
  const choices = signs ? [...signs, ...(mayMiss ? [''] : [])] : [sign, ''];
  const [before, after] = [word.slice(0, found.index), word.slice(found.index + all.length)];
  return choices.flatMap((choice) => formsOf(before + choice + after));
}

/** "My", "his", "her" in Arabic. */
const OF_SOMEBODY = /^(?:ي|ه|ها|هم|نا|ك|كم)$/;

/** In milliseconds, without a rest. */
const LONGEST_WORK = 8;
/** By table; each is made when it is first needed. */
const indexes = new Map();

/**
 * What a table names: its groups have names of their own, and its single lists go by their type. Of two with the same word the
 * first counts, so they have one order, whatever a bundler makes of it: "a red coat" is clothes, then a thing.
 */
function entriesOf(table) {
  const types = Object.keys(table).filter((type) => !['grammar', 'pair', 'idle'].includes(type));
  return types.sort().flatMap((type) => {
    const words = table[type];
    return typeof words === 'string'
      ? [[type, type, words]]
      : Object.entries(words)
          .filter(([name]) => name !== 'aged')
          .map(([name, own]) => [type, name, own]);
  });
}

/** All words by their first two letters, the longest first. */
async function indexOf(table) {
  if (indexes.has(table)) return indexes.get(table);
  const index = new Map();
  let began = Date.now();
  for (const [type, name, words] of entriesOf(table)) {
    for (const form of words.split('|').flatMap(formsOf)) {
      const [isEnd, isBegin, isLike] = [form.startsWith('*'), form.endsWith('*'), form.startsWith('~')];
      const { plain: word, written } = simplify(form.replace(/^[*~]|\*$/g, ''), table.grammar);
      if (!word) continue;
      const key = word.slice(0, 2);
      if (!index.has(key)) index.set(key, []);
      const entry = {
        type,
        name,
        word,
        written: table.grammar.bare ? word : written,
        isEnd,
        isBegin,
        isLike,
      };
      index.get(key).push(entry);
      // "His tent": خيمة is خيمت before an ending.
      if (/ة$/.test(form) && word.length > 2) {
        const stem = `${word.slice(0, -1)}ت`;
        index.get(key).push({ ...entry, word: stem, written: stem, isStem: true });
      }
    }
    if (Date.now() - began < LONGEST_WORK) continue;
    await rest();
    began = Date.now();
  }
  for (const words of index.values()) words.sort((one, other) => other.word.length - one.word.length);
  indexes.set(table, index);
  return index;
}

/** Korean syllables that are animals, and something else beside these: "three (of them)", "new", "tying", "both hands". */
const SYLLABLES = {
  개: [/(?:\d|한|두|세|네|다섯|여섯|일곱|여덟|아홉|열|몇|여러) ?$/, /^(?:월|비|울|운|의 ?(?:상자|박스))/],
  새: [/$^/, /^ \p{L}(?! ?마리)/u],
  매: [/$^/, /^(?:고|는|단|듭|일|우|장)/],
  양: [/$^/, /^ ?(?:갈래|손|쪽|볼|팔|산|복|말|파|념|옆)/],
  소: [/$^/, /^(?:파|품|매|금|년|녀|주|나기)/],
  말: [/$^/, /^(?:은|을 ?(?:안|잘|못|더)|투|없|이 ?(?:많|없))/],
};
const isSyllable = ({ at, end, type }, plain) => {
  const [before, after] = (end - at === 1 && ['kinds', 'pets'].includes(type) && SYLLABLES[plain[at]]) || [];
  return !!before && (before.test(plain.slice(0, at)) || after.test(plain.slice(end)));
};

/** 龙虎山 is a mountain, and 牛街 a street: an animal is only in their names. */
const isPlaceName = ({ type, at, end }, plain) =>
  ['kinds', 'pets'].includes(type) && end - at === 1 && /[山寺街镇村湾岛庙坡沟岭峰]/.test(plain[end] ?? '');

/** Chinese characters are words, or parts of longer ones. */
const isCharacter = (sign) => sign !== undefined && /[\u3400-\u9fff々]/.test(sign);

/**
 * Everything that a text names, in its order. Of two words at one place the longer one counts. `ending` is what else the word
 * holds, as "고양이상" isn't a cat, and `suffix` what its grammar adds.
 */
export async function findWords({ plain, written }, table) {
  const { spaced, joined, after, glued, verbLast } = table.grammar;
  const index = await indexOf(table);
  const [prefix, suffix] = [new RegExp(`^(?:${joined ?? ''})$`), new RegExp(`^(?:${after ?? ''})$`)];
  const named = [];
  const candidates = (at) => [...(index.get(plain.slice(at, at + 2)) ?? []), ...(index.get(plain[at]) ?? [])];
  const endOfWord = (at) => {
    let end = at;
    while (isLetter(plain[end])) end++;
    return end;
  };

  /** Where a word that begins here ends, and what is left of it; undefined when it is another word. */
  function fit({ word, isEnd, isBegin, isStem }, at, start) {
    if (!plain.startsWith(word, at)) return undefined;
    const end = at + word.length;
    if (!spaced) return { end, ending: '' };
    const isFirst = at === start || (joined && prefix.test(plain.slice(start, at)));
    const stop = isLetter(plain[end]) ? endOfWord(end) : end;
    const ending = plain.slice(end, stop);
    if (glued) {
      // One syllable alone may be the beginning of anything.
      const isFree =
        !ending ||
        suffix.test(ending) ||
        word.length > 1 ||
        candidates(end).some((one) => plain.startsWith(one.word, end));
      return isFree && { end, ending: suffix.test(ending) ? '' : ending };
    }
    if ((!isFirst && !isEnd) || (isStem && !OF_SOMEBODY.test(ending))) return undefined;
    if (!ending || suffix.test(ending)) return { end: stop, ending: '', suffix: ending };
    return isBegin ? { end: stop, ending: '', stem: end } : undefined;
  }

  let start = 0;
  for (let at = 0; at < plain.length;) {
    if (!isLetter(plain[at - 1]) || !isLetter(plain[at])) start = at;
    let best;
    const fitting = [];
    for (const entry of candidates(at)) {
      if (best && entry.word.length < best) break;
      const place = fit(entry, at, start);
      if (!place) continue;
      best = entry.word.length;
      const isExact = written.startsWith(entry.written, at);
      fitting.push({
        type: entry.type,
        name: entry.name,
        isLike: entry.isLike,
        at,
        word: plain.slice(at, place.end),
        isExact,
        ...place,
      });
    }
    // Whoever writes accents means them: "él" and "el", "avó" and "avô".
    const exact = fitting.filter(({ isExact }) => isExact);
    const found = exact.length ? exact : fitting;
    if (!found.length) {
      at++;
      // Within a word others may only follow one another.
      if (glued && isLetter(plain[at - 1]) && isLetter(plain[at])) at = endOfWord(at);
      continue;
    }
    // "Silberhaar" is silver, and hair.
    const [{ end, stem }] = found;
    let next = end;
    for (let inner = stem ?? end; inner < end - 2; inner++) {
      if (!candidates(inner).some((entry) => entry.isEnd && fit(entry, inner, start))) continue;
      next = inner;
      break;
    }
    named.push(...found.map(({ stem: _stem, isExact: _isExact, ...one }) => ({ ...one, end: next })));
    at = next;
    if (glued && found[0].ending && !candidates(at).some((entry) => fit(entry, at, at))) at = endOfWord(at);
  }
  if (glued) return named.filter((one) => !isSyllable(one, plain));
  if (!verbLast && !spaced) return named.filter((one) => !isPlaceName(one, plain));
  if (spaced) return named;
  const isNamed = (at) => named.some((one) => one.at <= at && at < one.end);
  return named.filter(({ type, at, end, word }) => {
    // かわいいくま is a bear, and ゆるくまとめ isn't.
    if (type === 'kinds' && /^[ぁ-ん]{1,3}$/.test(word))
      return !/[ぁ-ん]/.test(plain[at - 1]) || /[いながのをはもとにでた]/.test(plain[at - 1]);
    // サルサ is no monkey, but キタキツネ is a fox.
    if (/^[ァ-ヴー]{1,3}$/.test(word))
      return ![type === 'kinds' && word.length > 2 ? '' : plain[at - 1], plain[end]].some((sign) =>
        /[ァ-ヴー]/.test(sign),
      );
    // A single character beside others that nobody knows is a part of their word: 猫舌 is no cat.
    const isPart = (next) => isCharacter(plain[next]) && !isNamed(next);
    return end - at > 1 || !isCharacter(plain[at]) || !(isPart(at - 1) || isPart(end));
  });
}
