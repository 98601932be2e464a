import type * as Phone from './locale';

type Directed = Intl.Locale & { getTextInfo?(): { direction?: 'ltr' | 'rtl' } };

/** The scripts that run from right to left. */
const RIGHT_TO_LEFT = ['Adlm', 'Arab', 'Hebr', 'Nkoo', 'Rohg', 'Syrc', 'Thaa'];

/** Some systems name their language in a way of their own, like "en_US.UTF-8" or "en-US@posix". */
function readLocale(tag: string): Directed {
  try {
    return new Intl.Locale(tag.replaceAll('_', '-').replace(/[^\w-].*/, ''));
  } catch {
    return new Intl.Locale('en');
  }
}

/** Not every browser tells it. Where one does, that is much quicker than to look for the script. */
function directionOf(locale: Directed): 'ltr' | 'rtl' {
  const direction = locale.getTextInfo?.().direction;
  return direction ?? (RIGHT_TO_LEFT.includes(locale.maximize().script ?? '') ? 'rtl' : 'ltr');
}

export const firstLocale: typeof Phone.firstLocale = () => {
  const [tag] = navigator.languages;
  if (!tag) return undefined;
  const locale = readLocale(tag);
  return {
    languageTag: locale.toString(),
    languageCode: locale.language,
    textDirection: directionOf(locale),
  };
};
