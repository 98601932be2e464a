import type { JapaneseLearningToken } from './learningData';

const KANJI = /[\u3400-\u4dbf\u4e00-\u9fff々〆ヶ]/;

const KANA = /[\u3041-\u30ff]/;

const containsKanji = (text: string): boolean => KANJI.test(text);

/** Whether its reading stands above a word: that of kanji, and that of kana in Latin letters. */
export const needsRuby = ({ surface, reading }: JapaneseLearningToken): boolean =>
  !!reading &&
  reading !== surface &&
  (containsKanji(surface) || (/^[a-z]/.test(reading) && KANA.test(surface)));

/** Whether there is something to look up. */
export const isLookupToken = ({ meaning }: JapaneseLearningToken): boolean => !!meaning.trim();
