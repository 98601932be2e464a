import type { JapaneseLearningToken } from './learningData';

const KANJI = /[\u3400-\u4dbf\u4e00-\u9fff々〆ヶ]/;

export const containsKanji = (text: string): boolean => KANJI.test(text);

/** Whether its reading stands above a word. */
export const needsRuby = ({ surface, reading }: JapaneseLearningToken): boolean =>
  !!reading && reading !== surface && containsKanji(surface);

/** Whether there is something to look up. */
export const isLookupToken = ({ meaning }: JapaneseLearningToken): boolean => !!meaning.trim();
