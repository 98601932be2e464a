import { getLanguageGroup, type LanguageCode } from '@/constants/languages';

/** Each under its own name. */
export const LANGUAGE_NATIVE_NAMES: Record<LanguageCode, string> = {
  ja: '日本語',
  en: 'English',
  pt: 'Português',
  es: 'Español',
  ar: 'العربية',
  fr: 'Français',
  vi: 'Tiếng Việt',
  id: 'Bahasa Indonesia',
  ko: '한국어',
  de: 'Deutsch',
  zh: '中文（简体）',
  'zh-TW': '中文（繁體）',
};

const SEARCH_LANGUAGE_ORDER = Object.keys(LANGUAGE_NATIVE_NAMES) as LanguageCode[];

/** The languages of the characters whom a device in this language finds. */
export const getSearchFilterLanguages = (language: LanguageCode): LanguageCode[] =>
  SEARCH_LANGUAGE_ORDER.filter((code) => getLanguageGroup(code) === getLanguageGroup(language));
