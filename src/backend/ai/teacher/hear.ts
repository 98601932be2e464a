import { isHarmless } from '../companion/lines';
import { getDictionary, toHiragana, toSigns, type Entry } from './dictionary';
import { check } from './doubt';
import type { Checked } from './mistakes';

/* What the learner speaks of, and who they are. */

const LONGEST_WORD = 14;

/** Words that are written so are names, or come from other languages. */
const FOREIGN = /^[ァ-ヶー・]+|^[A-Za-zÀ-ÿ]+/;

/** Nobody learns from more at once. */
const LONGEST = 500;

export const normalize = (text: string) => text.slice(0, LONGEST).normalize('NFKC').trim();

const SENTENCE = /(?:「[^「」\n]*」|『[^『』\n]*』|\.(?=\d)|[^。.!?！？\n—])+[。.!?！？\n—]*/gu;

/** What somebody has said belongs to the sentence that tells it. */
export const sentencesIn = (text: string): string[] =>
  (text.match(SENTENCE) ?? []).filter((sentence) => /[\p{L}\d]/u.test(sentence));

/** Stands in the lessons for whatever somebody is called. */
export const EXAMPLE_NAME = 'レオ';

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
  if (!name || /さん$/.test(name)) return undefined;
  // Whoever comes from a country isn't called so.
  const country = /^(.{3,})ン$/.exec(name)?.[1];
  if (
    country &&
    getDictionary()
      .heard.get(toHiragana(country))
      ?.some(({ kind }) => kind === 'place')
  )
    return undefined;
  if (name === EXAMPLE_NAME || toHiragana(name) === toHiragana(EXAMPLE_NAME)) return name;
  // Names from other languages can sound like anything.
  const known = getDictionary().heard.get(toHiragana(name));
  if (known?.some(({ text: word }) => word === name || !FOREIGN.test(name))) return undefined;
  const isNamed = isAsked || /(?:なまえ|名前)は/.test(said);
  const covered = wordsIn(name).reduce((length, { text: word }) => length + word.length, 0);
  // Whoever says that it is their name knows.
  const most = /(?:なまえ|名前)は/.test(said) ? name.length : name.length / 2;
  const isName = FOREIGN.exec(name)?.[0] === name || (isNamed && covered < most);
  return isName && isHarmless(name) ? name : undefined;
}

export interface Heard extends Checked {
  isQuestion: boolean;
  /** What somebody speaks of; words of questions aren't the learner's own. */
  words: Entry[];
}

const ASKS = /(?:[?？]|か[\s。.]*$)/;

/** Words as the checker has read them, in the form of the dictionary. */
function entriesIn({ parts }: Checked): Entry[] {
  const { heard, written } = getDictionary();
  return parts.flatMap(({ piece, counted, text }) => {
    const hour = counted?.sign === '時' ? Number(/^\d+/.exec(text)?.[0] ?? counted.number) : 0;
    const sign = counted?.sign === '時' ? (hour ? `${toSigns(hour)}時` : text) : undefined;
    const known = sign
      ? written.get(sign)
      : piece && heard.get(toHiragana(piece.word))?.find(({ word }) => word === piece.word);
    return known ? [known] : [];
  });
}

export function hear(text: string, name?: string): Heard {
  const sentences = sentencesIn(text).map((sentence) => ({
    ...check(sentence, name),
    isQuestion: ASKS.test(sentence),
  }));
  const isWrong = sentences.some(({ isRight }) => isRight === false);
  return {
    isRight: isWrong ? false : sentences.every(({ isRight }) => isRight) || undefined,
    mended: sentences.map(({ mended }) => mended).join(''),
    found: [...new Set(sentences.flatMap(({ found }) => found))],
    parts: sentences.flatMap(({ parts }) => parts),
    isQuestion: sentences.some(({ isQuestion }) => isQuestion),
    words: sentences.flatMap((sentence) => {
      if (sentence.isQuestion) return [];
      return sentence.parts.length
        ? entriesIn(sentence)
        : sentence.mended.split(/[\s\p{P}]+/u).flatMap(wordsIn);
    }),
  };
}
