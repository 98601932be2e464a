import { SUPPORTED_LANGUAGES, type LanguageCode } from '@/constants/languages';
import { firstLocale } from '@/platform/locale';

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
    // Older Androids still say "in" for Indonesian.
    const language = locale.languageCode === 'in' ? 'id' : locale.languageCode;
    return SUPPORTED_LANGUAGES.find((code) => code === language) ?? 'en';
  } catch (error) {
    console.warn('Failed to get device locale:', error);
    return 'en';
  }
}
