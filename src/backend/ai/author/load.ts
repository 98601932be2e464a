import type { LanguageCode } from '@/constants/languages';

import type { AuthorTexts } from './texts';

const languages: Record<LanguageCode, () => Promise<{ texts: AuthorTexts }>> = {
  ja: () => import('./ja'),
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

export const loadAuthor = async (language: LanguageCode): Promise<AuthorTexts> =>
  (await languages[language]()).texts;
