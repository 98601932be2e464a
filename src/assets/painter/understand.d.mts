import type { LanguageCode } from '@/constants/languages';

/** What a text says of somebody, as far as others than the painter ask for it. */
export function understand(
  text: string,
  language: LanguageCode,
): Promise<{ gender?: 'woman' | 'man'; beard?: string }>;
