import type { RPGInstructionTexts } from '@/rules/rpg/instruction';

/** A browser fetches the language in use and no other. */
const languages = {
  ja: () => import('./ja'),
  en: () => import('./en'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
};

type Told = keyof typeof languages;

/** English for all languages without texts of their own: the reply's language follows the user's anyway. */
export const getRPGLanguage = (language: string): Told =>
  Object.hasOwn(languages, language) ? (language as Told) : 'en';

export const loadRPGTexts = async (language: string): Promise<RPGInstructionTexts> =>
  (await languages[getRPGLanguage(language)]()).texts;
