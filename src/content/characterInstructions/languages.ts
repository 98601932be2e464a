import type { LanguageCode } from '@/constants/languages';

import type { CharacterTexts } from './texts';

/** A browser fetches the language in use and no other. */
export const languages: Record<LanguageCode, () => Promise<{ texts: CharacterTexts }>> = {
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
