import type * as Phone from './locale';

/** Only newer browsers know it, and some of them as a method. */
type Locale = Intl.Locale & Partial<Record<'textInfo', TextInfo> & { getTextInfo(): TextInfo }>;
interface TextInfo {
  direction?: 'ltr' | 'rtl';
}

export const firstLocale: typeof Phone.firstLocale = () => {
  const [languageTag] = navigator.languages;
  if (!languageTag) return undefined;
  const locale: Locale = new Intl.Locale(languageTag);
  const textDirection = (locale.getTextInfo?.() ?? locale.textInfo)?.direction ?? null;
  return { languageTag, languageCode: locale.language, textDirection };
};
