import type { LessonScene } from '../companion/scene';
import type { PhraseId, QuestionId } from './course';
import type { Ending } from './inflect';
import type { MistakeId } from './mistakes';
import type { Word } from './words';

type HelpLanguage = LessonScene['language'];

/**
 * All that the teacher explains, in one language. Japanese stands in it in hiragana, which everybody can read. `it` is a
 * word or a sentence, and `asked` what the learner wants to say.
 */
export interface TeacherTexts {
  space: '' | ' ';
  words: Record<Word, string>;
  endings: Record<Ending, string>;
  phrases: Record<PhraseId, string>;
  questions: Record<QuestionId, [means: string, tip: string]>;
  /** How things are done in Japan. */
  notes: Partial<Record<QuestionId, string>>;
  mistakes: Record<MistakeId, string>;
  feedback: {
    right: string[];
    mended: string;
    /** Only some words of it are known. */
    partly: string;
    unsure: string;
    /** No more than a word or two. */
    short: string;
    kana: string;
    notJapanese: string;
    again: string;
    question: string;
    word: string;
    noWord: string;
    bye: string;
  };
  hears: {
    bye: RegExp;
    /** Hasn't understood, or wants to hear it again. */
    lost: RegExp;
    /** Finds `it`; what stands in quotation marks is found without. */
    howToSay: RegExp;
    /** Small words and endings around others, which dictionaries leave out. */
    small: RegExp;
  };
}

const languages: Record<HelpLanguage, () => Promise<{ texts: TeacherTexts }>> = {
  en: () => import('./en'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
  ar: () => import('./ar'),
  es: () => import('./es'),
  id: () => import('./id'),
  vi: () => import('./vi'),
  de: () => import('./de'),
  ko: () => import('./ko'),
  zh: () => import('./zh'),
  'zh-TW': () => import('./zh-TW'),
};

export const loadTeacherTexts = async (language: HelpLanguage): Promise<TeacherTexts> =>
  (await languages[language]()).texts;
