import type { LanguageCode } from '@/constants/languages';

import type { WishWords } from './words';

const languages: Record<LanguageCode, () => Promise<{ words: WishWords }>> = {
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
  'zh-TW': () => import('./zh'),
};

export const loadWishWords = async (language: LanguageCode): Promise<WishWords> =>
  (await languages[language]()).words;
