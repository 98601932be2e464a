import type { LanguageCode } from '@/constants/languages';
import type { InstructionTexts } from '@/rules/chat/instructionTexts';

/** A browser fetches the language in use and no other. */
const languages: Record<LanguageCode, () => Promise<{ texts: InstructionTexts }>> = {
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

export const loadInstructionTexts = async (language: LanguageCode): Promise<InstructionTexts> =>
  (await languages[language]()).texts;
