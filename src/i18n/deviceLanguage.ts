import type { LanguageCode } from '@/constants/languages';
import { firstLocale } from '@/platform/locale';

const BY_CODE: Record<string, LanguageCode> = {
  ja: 'ja',
  pt: 'pt',
  fr: 'fr',
  ar: 'ar',
  es: 'es',
  id: 'id',
  in: 'id', // older Androids still say "in" for Indonesian
  vi: 'vi',
  de: 'de',
  ko: 'ko',
};

let override: LanguageCode | null = null;

/** For looking at another language while developing; lasts as long as the process. */
export function applyDebugLanguageOverride(code: LanguageCode | null): void {
  override = code;
}

/** The app's language for the device's first locale; English for every other. */
export function resolveDeviceLanguage(): LanguageCode {
  if (override) return override;
  try {
    const locale = firstLocale();
    if (!locale) return 'en';
    const tag = locale.languageTag.toLowerCase();
    const byTag = (['ja', 'pt', 'fr'] as const).find((code) => tag.startsWith(code));
    if (byTag) return byTag;
    if (locale.languageCode === 'zh') return /^zh-(tw|hk|mo|hant)/.test(tag) ? 'zh-TW' : 'zh';
    return BY_CODE[locale.languageCode ?? ''] ?? 'en';
  } catch (error) {
    console.warn('Failed to get device locale:', error);
    return 'en';
  }
}
