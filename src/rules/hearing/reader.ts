import type { LanguageCode } from '@/constants/languages';

import { unify } from '../safety/wording';

/**
 * How a message is read by what has learned from examples. Each of its words, their parts, and what they stand for has a
 * place, at which something was learned about it.
 */

/**
 * Places for the words of one language, and behind them those for what is the same in all. Powers of two, and so many
 * that few words share one.
 */
const OWN = 1 << 18;
const SHARED = 1 << 17;
export const isShared = (place: number) => place >= OWN;

/** Scripts without spaces, and Korean, whose words end in many ways. */
const DENSE = /[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7a3]/u;

const withoutAccents = (text: string) =>
  text
    .normalize('NFD')
    .replace(/(?<=[a-z])\p{Mn}+/gu, '')
    .normalize('NFC')
    .replace(/đ/g, 'd');

/** In small letters. Many leave accents out; in Vietnamese they are the word. */
function plain(text: string, language: LanguageCode): string {
  const read = unify(text.normalize('NFKC'))
    .toLowerCase()
    .replace(/(?<!\p{L})(?:[ldjnsmtc]|qu)['’](?=\p{L})/gu, '$& ');
  return (
    (language === 'vi' ? read.normalize('NFC') : withoutAccents(read))
      .replace(/ß/g, 'ss')
      .replace(/[\u064b-\u0652\u0640'’`´]/g, '')
      .replace(/(\p{L})\1{2,}/gu, '$1$1')
      .replace(/\d+/g, '0')
      // Politeness in Korean.
      .replace(/(?<=[가-힣])요(?![가-힣])/g, '')
      .replace(/[?؟]/g, ' ? ')
      .replace(/[^\p{L}\p{M}\p{N}\p{Extended_Pictographic}?]+/gu, ' ')
      .trim()
  );
}

/** Which words stand for the same: those of a line, after its name. */
export interface Lexicon {
  language: LanguageCode;
  whole: Map<string, string[]>;
  begin: Map<string, string[]>;
  /** In words, or in signs where nothing parts them. */
  longest: number;
}

/** In each line a name and its words: "_" is a space, and "~" any ending. */
export function readLexicon(lines: string, language: LanguageCode): Lexicon {
  const lexicon: Lexicon = { language, whole: new Map(), begin: new Map(), longest: 1 };
  const add = (map: Map<string, string[]>, sign: string, name: string) =>
    map.set(sign, [...(map.get(sign) ?? []), name]);
  for (const line of lines.split('\n')) {
    const [name = '', ...words] = line.split(' ');
    for (const word of words) {
      const spaced = plain(word.replace('~', '').replaceAll('_', ' '), language);
      const isDense = DENSE.test(spaced);
      const sign = isDense ? spaced.replaceAll(' ', '') : spaced;
      if (!sign) continue;
      add(word.endsWith('~') ? lexicon.begin : lexicon.whole, sign, name);
      // Who writes Vietnamese without its accents is understood by two words together.
      const bare = withoutAccents(sign);
      if (bare !== sign && sign.includes(' ')) add(lexicon.whole, bare, name);
      lexicon.longest = Math.max(lexicon.longest, isDense ? sign.length : sign.split(' ').length);
    }
  }
  return lexicon;
}

/** Arabic puts small words before a word and behind it. */
const rootsOf = (word: string, language: LanguageCode) => {
  if (language !== 'ar') return [word];
  const root = word.replace(/^[وفبلك]{0,2}(?:ال)?(?=.{2})/, '');
  return [...new Set([word, root, root.replace(/(?<=..)(?:ني|ها|[هك]م|نا|ات|[يو]ن|وا|[يهكنت])$/, '')])];
};

/** What the words stand for, in their order. */
function meaningsOf(parts: string[], { whole, begin, longest, language }: Lexicon, space: string): string[] {
  const found = new Set<string>();
  const add = (names: string[] | undefined) => names?.forEach((name) => found.add(name));
  parts.forEach((_part, start) => {
    for (let end = start + 1; end <= Math.min(parts.length, start + longest); end++) {
      for (const sign of rootsOf(parts.slice(start, end).join(space), language)) {
        add(whole.get(sign));
        if (!space || !begin.size) continue;
        for (let length = 2; length <= sign.length; length++) add(begin.get(sign.slice(0, length)));
      }
    }
  });
  return [...found];
}

function hash(text: string, places: number): number {
  let code = 0x811c9dc5;
  for (let at = 0; at < text.length; at++) code = Math.imul(code ^ text.charCodeAt(at), 0x01000193);
  code = Math.imul(code ^ (code >>> 15), 0x2c1b3c6d);
  return ((code ^ (code >>> 13)) >>> 0) & (places - 1);
}

/** In signs of a script without spaces, which say about as much as a syllable. */
const LONGEST_RUN = 3;
/** In letters: where words end in many ways, this is most of what they say. */
const STEM = 5;

/** The places of a message. */
export function placesOf(text: string, lexicon: Lexicon): number[] {
  const { language } = lexicon;
  const read = plain(text, language);
  const found = new Set<number>();
  const add = (sign: string) => found.add(hash(sign, OWN));
  const isDense = DENSE.test(read);
  const parts = isDense ? [...read.replaceAll(' ', '')] : read.split(' ');
  if (isDense) {
    parts.forEach((_part, start) => {
      for (let end = start + 1; end <= Math.min(parts.length, start + LONGEST_RUN); end++) {
        add(parts.slice(start, end).join(''));
      }
    });
    add(`^${parts.slice(0, 2).join('')}`);
    add(`$${parts.slice(-2).join('')}`);
  } else {
    parts.forEach((word, index) => {
      add(word);
      if (parts[index + 1]) add(`${word} ${parts[index + 1]}`);
      if (word.length > STEM) add(`${word.slice(0, STEM)}-`);
      if (language === 'ar') add(`${rootsOf(word, language).at(-1)}-`);
    });
    add(`^${parts[0]}`);
    if (language === 'vi')
      withoutAccents(read)
        .split(' ')
        .forEach((word, at, all) => add(`'${word} ${all[at + 1]}`));
  }
  const meanings = meaningsOf(parts, lexicon, isDense ? '' : ' ');
  const share = (sign: string) => found.add(OWN + hash(sign, SHARED));
  // Small names stand for words; of the great ones, which are few, it counts which of them stand together.
  const themes = meanings.filter((name) => name < 'a');
  meanings.forEach(share);
  themes.forEach((one, at) => themes.slice(at + 1).forEach((other) => share([one, other].sort().join('&'))));
  return [...found];
}

const HAN = /[\u3400-\u9fff]/;

/** The first word of a text, or the longest there, that stands for one of these, as it is written. */
export function findWord(
  text: string,
  { language, whole, begin, longest }: Lexicon,
  names: readonly string[],
): string | undefined {
  const isNamed = (found: string[] | undefined) => !!found?.some((name) => names.includes(name));
  for (const word of text.match(/[\p{L}\p{M}ー]+/gu) ?? []) {
    if (!DENSE.test(word)) {
      const roots = rootsOf(plain(word, language), language);
      const isBegun = (root: string) =>
        [...root].some((_letter, end) => end > 2 && isNamed(begin.get(root.slice(0, end + 1))));
      if (roots.some((root) => isNamed(whole.get(root)) || isBegun(root))) return word;
      continue;
    }
    for (let start = 0; start < word.length; start++) {
      for (let end = Math.min(word.length, start + longest); end > start; end--) {
        const part = word.slice(start, end);
        // One sign beside others is part of another word.
        const isPart = part.length < 2 && [word[start - 1], word[end]].some((sign) => HAN.test(sign ?? ''));
        if (!isPart && isNamed(whole.get(plain(part, language)))) return part;
      }
    }
  }
  return undefined;
}
