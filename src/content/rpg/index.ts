import type { RPGInstructionTexts } from '@/rules/rpg/instruction';

/** A browser fetches the language in use and no other. */
const languages: Record<string, () => Promise<{ texts: RPGInstructionTexts }>> = {
  ja: () => import('./ja'),
  en: () => import('./en'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
};

/** English for all languages without texts of their own: the reply's language follows the user's anyway. */
export const loadRPGTexts = async (language: string): Promise<RPGInstructionTexts> =>
  (await (Object.hasOwn(languages, language) ? languages[language]! : languages.en!)()).texts;
