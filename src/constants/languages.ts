export const SUPPORTED_LANGUAGES = [
  'ja',
  'en',
  'fr',
  'pt',
  'ar',
  'es',
  'id',
  'vi',
  'de',
  'ko',
  'zh',
  'zh-TW',
] as const;

export type LanguageCode = (typeof SUPPORTED_LANGUAGES)[number];

/** Discovery shows a user the characters of every language of their group. */
const LANGUAGE_GROUPS: Record<'ja' | 'international', LanguageCode[]> = {
  ja: ['ja'],
  international: SUPPORTED_LANGUAGES.filter((code) => code !== 'ja'),
};

export type LanguageGroup = keyof typeof LANGUAGE_GROUPS;

export function getLanguageGroup(code: string): LanguageGroup {
  return code === 'ja' ? 'ja' : 'international';
}

/** The languages of the group that this language (not group) belongs to. */
export function getLanguagesInGroup(code: string): LanguageCode[] {
  return [...LANGUAGE_GROUPS[getLanguageGroup(code)]];
}

/** An "in" query of the document database takes a limited number of values. */
export function chunkLanguagesForQuery<T>(codes: T[], size = 10): T[][] {
  return Array.from({ length: Math.ceil(codes.length / size) }, (_, index) =>
    codes.slice(index * size, (index + 1) * size),
  );
}

/** With the region whose voices, recognisers and dates are meant. */
export const LOCALES: Record<LanguageCode, string> = {
  en: 'en-US',
  ja: 'ja-JP',
  fr: 'fr-FR',
  pt: 'pt-BR',
  ar: 'ar-SA',
  es: 'es-ES',
  id: 'id-ID',
  vi: 'vi-VN',
  de: 'de-DE',
  ko: 'ko-KR',
  zh: 'zh-CN',
  'zh-TW': 'zh-TW',
};
