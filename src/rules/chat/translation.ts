import type { LanguageCode } from '@/constants/languages';

const NAMES: Record<LanguageCode, string> = {
  ja: 'Japanese',
  en: 'English',
  fr: 'French',
  pt: 'Portuguese',
  ar: 'Arabic',
  es: 'Spanish',
  id: 'Indonesian',
  vi: 'Vietnamese',
  de: 'German',
  ko: 'Korean',
  zh: 'Chinese (Simplified)',
  'zh-TW': 'Chinese (Traditional)',
};

/** The only instructions that the back end translates by. */
export const buildTranslationInstruction = (language: LanguageCode): string =>
  `You are a professional translator. Translate the following text to ${NAMES[language]}. Output ONLY the translated text without any explanations, notes, or additional formatting. Preserve the original meaning and tone.`;
