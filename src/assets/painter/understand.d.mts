import type { LanguageCode } from '@/constants/languages';

/**
 * What a text says of somebody, as far as others than the painter ask for it. `isLife`: it tells of what they do and whom they
 * meet. `seems`: what their looks let one expect.
 */
export function understand(
  text: string,
  language: LanguageCode,
  options?: { isLife?: boolean },
): Promise<{ gender?: 'woman' | 'man'; seems?: 'woman' | 'man' }>;

/** That in which the text is written, as far as it can be told: many write English, whatever they speak. */
export function findLanguage(text: string, usual: LanguageCode): Promise<LanguageCode>;
