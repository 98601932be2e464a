import { unify } from '@/rules/safety/wording';

/** Japanese, Chinese and Korean letters: a word may begin at any of them. */
const UNSPACED = '\\u3005\\u3040-\\u30fa\\u30fc-\\u30ff\\u3400-\\u9fff\\uac00-\\ud7a3';
const WORDS = new RegExp(`[${UNSPACED}]+|(?:(?![${UNSPACED}])[\\p{L}\\p{N}])+`, 'gu');
const FIRST_UNSPACED = new RegExp(`^[${UNSPACED}]`);
const isUnspaced = (word: string) => FIRST_UNSPACED.test(word);

/** What is kept of a run of letters without spaces; the rest begins at one of its next letters. */
const LONGEST_RUN = 8;
const RUNS = new RegExp(`.{1,${LONGEST_RUN}}`, 'g');
const SHORTEST_PART = 3;

/** People leave out accents and vowel signs, and write a katakana name in hiragana. */
const fold = (text: string) =>
  unify(
    text
      .normalize('NFKD')
      .toLowerCase()
      .replace(/[\u0300-\u036f\u0610-\u061a\u064b-\u065f\u0670\u0640]/g, '')
      .normalize('NFC'),
  )
    .replace(/đ/g, 'd')
    .replace(/ß/g, 'ss')
    .replace(/[ァ-ヶ]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0x60));

const split = (text: string): string[] => fold(text).match(WORDS) ?? [];

/** Of a text that was pasted as a whole the beginning is enough; all of it would hold up the app for seconds. */
const MOST_WORDS = 10;
const LONGEST_WORD = 50;

/** Letters that are still to become a sign of such a script. */
const BEING_TYPED = new RegExp(`(?<=[${UNSPACED}])[a-zａ-ｚ]+$`, 'i');

/** The words that somebody looks for. */
export const wordsOfQuery = (text: string): string[] => {
  const words = split(text.trim().replace(BEING_TYPED, '')).flatMap((word) =>
    isUnspaced(word) ? word.match(RUNS)! : [word.slice(0, LONGEST_WORD)],
  );
  return [...new Set(words)].slice(0, MOST_WORDS);
};

const begin = (word: string) => (isUnspaced(word) ? word.slice(0, LONGEST_RUN) : word);

const endingsOf = (word: string): string[] => {
  const shortest = isUnspaced(word) ? 1 : SHORTEST_PART;
  return Array.from({ length: Math.max(0, word.length - shortest) }, (_, index) =>
    begin(word.slice(index + 1)),
  );
};

/** How the words of a text begin. */
export const beginningsOf = (text: string): string[] => split(text).map(begin);

const GAPS = new RegExp(`(?<=[${UNSPACED}])[\\s・゠＝]+(?=[${UNSPACED}])`, 'gu');

/** Such a name is written with a space between its parts, and typed without. */
export const closeUp = (name: string): string => name.replace(GAPS, '');

/** Where else a part of a word may begin. */
export const partsOf = (text: string): string[] => split(text).flatMap(endingsOf);

/** Running text in which words can be looked for. */
export const plainText = (text: string): string => ` ${split(text).join(' ')} `;

/** Whether a word of the text begins like this one. */
export const isIn = (plain: string, word: string): boolean =>
  plain.includes(isUnspaced(word) ? word : ` ${word}`);

/** Nothing but its letters, those of Korean and the marks of kana apart: half a sign may be typed, or the wrong one. */
export const lettersOf = (text: string): string => split(text).join('').normalize('NFD');
