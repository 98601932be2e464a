import type { LanguageCode } from '@/constants/languages';
import { getInstructionLanguage } from '@/rules/chat/instruction';
import type { ToneTexts } from '@/rules/relationship/tone';

/** A browser fetches the language in use and no other. */
const languages: Record<LanguageCode, () => Promise<{ texts: ToneTexts }>> = {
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

/** How characters may speak at each level of intimacy. */
export const loadToneTexts = async (language: string): Promise<ToneTexts> =>
  (await languages[getInstructionLanguage(language)]()).texts;
