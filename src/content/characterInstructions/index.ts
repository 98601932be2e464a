import type { LanguageCode } from '@/constants/languages';

import { buildSystemInstruction } from './builder';
import { languages } from './languages';
import type { CharacterTexts } from './texts';

/** English for every code that is not one of the twelve. */
export async function loadCharacterTexts(language: string): Promise<CharacterTexts> {
  const load = languages[Object.hasOwn(languages, language) ? (language as LanguageCode) : 'en'];
  return (await load()).texts;
}

/** The instruction that tells the AI how to invent a character for this mode. */
export async function getSystemInstructionForLanguage(language: string, mode?: string): Promise<string> {
  return buildSystemInstruction(await loadCharacterTexts(language), mode);
}
