import type { LanguageCode } from './languages';

/**
 * The two answers by which users say that they are under 20. A profile stores the text that was shown, in
 * whatever language that was, so a text that changes in its table keeps its old wording here as well.
 */
export const MINOR_AGE_ANSWERS: Readonly<Record<LanguageCode, readonly string[]>> = {
  ja: ['10代以下', '10代'],
  en: ['Under 10s', 'Teens'],
  fr: ['Moins de 10 ans', 'Adolescent'],
  pt: ['Menos de 10 anos', 'Adolescente'],
  ar: ['أقل من 10 سنوات', '10 سنوات'],
  es: ['Menos de 10', '10-19'],
  id: ['Di bawah 10 tahun', '10-19 tahun'],
  vi: ['Dưới 10 tuổi', '10-19 tuổi'],
  de: ['Unter 10', '10–19'],
  ko: ['10세 미만', '10대'],
  zh: ['10 岁以下', '10 多岁'],
  'zh-TW': ['10 歲以下', '10 幾歲'],
};
