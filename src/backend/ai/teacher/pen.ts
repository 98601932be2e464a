import type { JapaneseLearningToken } from '@/rules/learning/learningData';

import type { Sentence } from './course';
import { findWord, toHiragana, type Entry } from './dictionary';
import type { TeacherTexts } from './texts';

/** Where words aren't written with signs that a beginner can't read, gaps show the phrases. */
const GAP = '\u3000';

const hasKanji = (text: string) => /[\u3400-\u9fff]/.test(text);

const isExplained = (
  entry: Entry,
  words: TeacherTexts['words'],
): entry is Entry & { word: keyof typeof words } => Object.hasOwn(words, entry.word);

/** A sign between words. */
const asToken = (surface: string): JapaneseLearningToken => ({ surface, reading: '', meaning: '' });

export type Pen = ReturnType<typeof makePen>;

/** Writes with the signs that the learner can read, and explains words in their language. */
export function makePen(level: string, { words, endings }: TeacherTexts) {
  const isKanji = level === 'basic-kanji';
  const kanaOf = (reading: string) => (level === 'hiragana-katakana' ? reading : toHiragana(reading));
  const spell = ({ text, reading }: Pick<Entry, 'text' | 'reading'>) => (isKanji ? text : kanaOf(reading));

  function explain(entry: Entry): string {
    if (!isExplained(entry, words)) return entry.number ?? '';
    if (entry.text === entry.word) return words[entry.word];
    const made = [spell(findWord(entry.word)), entry.ending && endings[entry.ending]];
    return `${words[entry.word]} (${made.filter(Boolean).join(', ')})`;
  }

  const tokenOf = (entry: Entry, next = ''): JapaneseLearningToken => {
    const reading = entry.text === '何' && /^(?:です|の|と)$/.test(next) ? 'なん' : entry.reading;
    return { surface: spell({ ...entry, reading }), reading: toHiragana(reading), meaning: explain(entry) };
  };

  return {
    /** Between sentences. */
    gap: isKanji ? '' : ' ',
    spell,
    explain,
    /** The learner's own kana. */
    read: (kana: string) => (isKanji ? kana : kanaOf(kana)),
    tokenOf,
    /** A word of the learner's own. Undefined where they couldn't read it. */
    tokenOfName: (name: string): JapaneseLearningToken | undefined =>
      !isKanji && hasKanji(name)
        ? undefined
        : { surface: isKanji ? name : kanaOf(name), reading: toHiragana(name), meaning: '' },
    /** `it` stands in the sentence where that is left open. */
    write(sentence: Sentence, it?: JapaneseLearningToken) {
      const tokens: JapaneseLearningToken[] = [];
      const phrases = sentence.split('｜').map((phrase) => {
        const parts = phrase.split(' ').map((part) => /^(.+?)([、。？]?)$/.exec(part)!);
        return parts.map(([, word, sign], index) => {
          const token = word === '{it}' ? it! : tokenOf(findWord(word!), parts[index + 1]?.[1]);
          tokens.push(token);
          if (sign) tokens.push(asToken(sign));
          return token.surface + sign;
        });
      });
      // These signs have room of their own.
      const text = phrases
        .map((words) => words.join(''))
        .join(isKanji ? '' : GAP)
        .replace(/(?<=[、。？])\u3000/g, ' ');
      if (/[。？]$/.test(text)) return { text, tokens };
      return { text: `${text}。`, tokens: [...tokens, asToken('。')] };
    },
  };
}
