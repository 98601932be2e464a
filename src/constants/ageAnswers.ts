import type { LanguageCode } from './languages';

interface AgeAnswers {
  /** The older answers count whoever is 18 or 19 among them, too. */
  minor: readonly string[];
  adult: readonly string[];
}

/**
 * The answers by which users tell their age. A profile stores the text that was shown, in whatever language that was,
 * so a text that changes in its table keeps its old wording here as well.
 */
export const AGE_ANSWERS: Readonly<Record<LanguageCode, AgeAnswers>> = {
  ja: {
    minor: ['18歳未満', '10代以下', '10代'],
    adult: ['18〜19歳', '20代', '30代', '40代', '50代', '60代', '70代以上'],
  },
  en: {
    minor: ['Under 18', 'Under 10s', 'Teens'],
    adult: ['18–19', '20s', '30s', '40s', '50s', '60s', '70s and over'],
  },
  fr: {
    minor: ['Moins de 18 ans', 'Moins de 10 ans', 'Adolescent'],
    adult: ['18–19 ans', '20 ans', '30 ans', '40 ans', '50 ans', '60 ans', '70 ans et plus'],
  },
  pt: {
    minor: ['Menos de 18 anos', 'Menos de 10 anos', 'Adolescente'],
    adult: ['18–19 anos', '20 anos', '30 anos', '40 anos', '50 anos', '60 anos', '70 anos ou mais'],
  },
  ar: {
    minor: ['أقل من 18 سنة', 'أقل من 10 سنوات', 'من 10 إلى 19 سنة', '10 سنوات'],
    adult: [
      'من 18 إلى 19 سنة',
      'من 20 إلى 29 سنة',
      'من 30 إلى 39 سنة',
      'من 40 إلى 49 سنة',
      'من 50 إلى 59 سنة',
      'من 60 إلى 69 سنة',
      '70 سنة فأكثر',
      // Before these
      '20 سنة',
      '30 سنة',
      '40 سنة',
      '50 سنة',
      '60 سنة',
    ],
  },
  es: {
    minor: ['Menos de 18', 'Menos de 10', '10-19'],
    adult: ['18-19', '20-29', '30-39', '40-49', '50-59', '60-69', '70 o más'],
  },
  id: {
    minor: ['Di bawah 18 tahun', 'Di bawah 10 tahun', '10-19 tahun'],
    adult: ['18-19 tahun', '20-an', '30-an', '40-an', '50-an', '60-an', '70 tahun ke atas'],
  },
  vi: {
    minor: ['Dưới 18 tuổi', 'Dưới 10 tuổi', '10-19 tuổi'],
    adult: [
      '18-19 tuổi',
      '20-29 tuổi',
      '30-39 tuổi',
      '40-49 tuổi',
      '50-59 tuổi',
      '60-69 tuổi',
      'Trên 70 tuổi',
    ],
  },
  de: {
    minor: ['Unter 18', 'Unter 10', '10–19'],
    adult: ['18–19', '20er', '30er', '40er', '50er', '60er', '70 und älter'],
  },
  ko: {
    minor: ['18세 미만', '10세 미만', '10대'],
    adult: ['18~19세', '20대', '30대', '40대', '50대', '60대', '70대 이상'],
  },
  zh: {
    minor: ['未满 18 岁', '10 岁以下', '10 多岁'],
    adult: ['18–19 岁', '20 多岁', '30 多岁', '40 多岁', '50 多岁', '60 多岁', '70 岁及以上'],
  },
  'zh-TW': {
    minor: ['未滿 18 歲', '10 歲以下', '10 幾歲'],
    adult: ['18–19 歲', '20 幾歲', '30 幾歲', '40 幾歲', '50 幾歲', '60 幾歲', '70 歲以上'],
  },
};
