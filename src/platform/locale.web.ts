import type * as Phone from './locale';

/** The scripts that run from right to left. Not every browser tells a language's direction itself. */
const RIGHT_TO_LEFT = ['Adlm', 'Arab', 'Hebr', 'Nkoo', 'Rohg', 'Syrc', 'Thaa'];

/** Some systems name their language in a way of their own, like "en_US.UTF-8" or "en-US@posix". */
function readLocale(tag: string): Intl.Locale {
  try {
    return new Intl.Locale(tag.replaceAll('_', '-').replace(/[^\w-].*/, ''));
  } catch {
    return new Intl.Locale('en');
  }
}

export const firstLocale: typeof Phone.firstLocale = () => {
  const [tag] = navigator.languages;
  if (!tag) return undefined;
  const locale = readLocale(tag);
  const { script = '' } = locale.maximize();
  return {
    languageTag: locale.toString(),
    languageCode: locale.language,
    textDirection: RIGHT_TO_LEFT.includes(script) ? 'rtl' : 'ltr',
  };
};
