import { isHarmless } from '../companion/lines';
import { getDictionary, toHiragana, toSigns, type Entry } from './dictionary';
import { COUNTED_THINGS, FOREIGN_WORD, lettersOf, RIGHT } from './grammar';

/* Tells whether a sentence is right: it is cut into known words, and the row of their kinds is compared with a grammar. */

/** Attempts to cut a sentence into words. Right ones need few. */
const MOST_STEPS = 3000;
/** In words and endings. What is longer isn't judged: comparing would take too long. */
const LONGEST_ROW = 28;
const LONGEST_WORD = 14;

/** Words that are written so are names, or come from other languages. */
const FOREIGN = /^[ァ-ヶー・]+|^[A-Za-zÀ-ÿ]+/;
const COUNTED = /^[\d一二三四五六七八九十百千万]+(?:つ|歳|才|年|か?月|日|分|時間|回|冊|杯|本|匹|枚|台|円)/;

/** What will be can't have been, and what was yesterday is told as past. */
const IMPOSSIBLE =
  /(?:明日|あした|来年|らいねん|来週|らいしゅう).*(?:ました|でした|かったです)|(?:昨日|きのう|先週|せんしゅう|去年|きょねん)(?!.*[ただ](?:(?:です)?[かよね]*$|[がらり]|けど|から|ので|とき|時))/;

function isRight(sentence: string): boolean {
  const { heard } = getDictionary();
  const sounds = toHiragana(sentence);
  let steps = 0;
  const goOn = (at: number, row: string): boolean => {
    if (at === sentence.length) return RIGHT.test(row);
    if (steps++ > MOST_STEPS || row.length > LONGEST_ROW) return false;
    for (let end = Math.min(sentence.length, at + LONGEST_WORD); end > at; end--) {
      const text = sounds.slice(at, end);
      for (const letter of lettersOf(text, heard.get(text))) if (goOn(end, row + letter)) return true;
    }
    const rest = sentence.slice(at);
    const foreign = FOREIGN.exec(rest)?.[0];
    if (foreign && !heard.has(toHiragana(foreign)) && goOn(at + foreign.length, row + FOREIGN_WORD))
      return true;
    const counted = COUNTED.exec(rest)?.[0];
    return !!counted && COUNTED_THINGS.some((letter) => goOn(at + counted.length, row + letter));
  };
  return !IMPOSSIBLE.test(sentence) && goOn(0, '');
}

/** Nobody learns from more at once. */
const LONGEST = 500;

/** Numbers are written as the lessons write them. */
export const normalize = (text: string) =>
  text
    .slice(0, LONGEST)
    .normalize('NFKC')
    .replace(/(?<!\d)(\d{1,2})(?=[時人])/g, (number) => (Number(number) ? toSigns(Number(number)) : number))
    .trim();

/** Stands in the lessons for whatever somebody is called. */
export const EXAMPLE_NAME = 'レオ';

const sentencesOf = (text: string) =>
  text
    .split(/[。.!?！？\n]+/)
    .map((sentence) => sentence.replace(/[\s\p{P}\p{S}\p{M}\u200d]+/gu, ''))
    .filter(Boolean);

const KANJI = /[\u3400-\u9fff]/;

/** A single sign is a word only where it can't be a part of another. */
const isAlone = (text: string, at: number) =>
  KANJI.test(text[at]!) && !KANJI.test(text[at - 1] ?? '') && !KANJI.test(text[at + 1] ?? '');

/** Of two words with the same sound the first is meant, which the lessons teach. */
export function wordsIn(text: string): Entry[] {
  const { heard } = getDictionary();
  const sounds = toHiragana(text);
  const words: Entry[] = [];
  for (let at = 0; at < text.length; at++) {
    for (let end = Math.min(text.length, at + LONGEST_WORD); end > at; end--) {
      const found = heard.get(sounds.slice(at, end))?.[0];
      if (!found || (end === at + 1 && !isAlone(text, at))) continue;
      words.push(found);
      at = end - 1;
      break;
    }
  }
  return words;
}

const ENDS_NAME = '(?:です|といいます|と言います|ともうします|と申します)';
const NAME = '(?<name>[^はがをに、。?]{1,16}?)';
const NAMED = new RegExp(
  `(?:(?:わたし|私|ぼく|僕)(?:の(?:なまえ|名前))?|(?<!お)(?:なまえ|名前))は、?${NAME}${ENDS_NAME}`,
);
const BARE = new RegExp(`^(?:(?:はい|こんにちは|はじめまして)[、。]?)?${NAME}(?:${ENDS_NAME}[。!]?)?$`);

/**
 * The name that the learner gives to themselves. A known word is none. Names from other languages are known by their
 * script; any other word can be one where it was asked for.
 */
export function nameIn(text: string, isAsked: boolean): string | undefined {
  const said = text.replace(/[\s\u3000]+/g, '');
  if (!/[\u3040-\u30ff\u3400-\u9fff]/.test(said)) return undefined;
  const name = (NAMED.exec(said) ?? (isAsked ? BARE.exec(said) : null))?.groups?.name;
  if (!name) return undefined;
  if (name === EXAMPLE_NAME || toHiragana(name) === toHiragana(EXAMPLE_NAME)) return name;
  if (getDictionary().heard.has(toHiragana(name))) return undefined;
  const isNamed = isAsked || /(?:なまえ|名前)は/.test(said);
  const known = wordsIn(name).reduce((length, { text: word }) => length + word.length, 0);
  const isName = FOREIGN.exec(name)?.[0] === name || (isNamed && known < name.length / 2);
  return isName && isHarmless(name) ? name : undefined;
}

export interface Heard {
  /** Every sentence is, as far as this can be known. */
  isRight: boolean;
  isQuestion: boolean;
  /** Those of questions aren't the learner's own. */
  words: Entry[];
}

export function hear(text: string, name?: string): Heard {
  // A name is a word like those from other languages, and a topic can be asked about by itself.
  const plain = (name ? text.replace(name, EXAMPLE_NAME) : text).replace(/は[?？]/g, 'は何ですか?');
  const told = plain.replace(/[^。.!?！？\n]*(?:[?？]|か[\s。.]*$)/g, '');
  const sentences = sentencesOf(plain);
  return {
    isRight: sentences.length > 0 && sentences.every(isRight),
    isQuestion: told !== plain,
    words: told.split(/[\s\p{P}]+/u).flatMap(wordsIn),
  };
}
