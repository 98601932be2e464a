import i18n, {
  type FormatterModule,
  type ParseKeys,
  type PostProcessorModule,
  type TFunction,
} from 'i18next';
import { useSyncExternalStore } from 'react';

import type { LanguageCode } from '@/constants/languages';
import type { Language } from '@/rules/shared/language';

import { resolveDeviceLanguage } from './deviceLanguage';
import { en } from './en';
import { formatNumber, keepDirection, keepSigns } from './numbers';
import type { Texts } from './texts';

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: { translation: typeof en };
    nsSeparator: false;
  }
}

/** Names a text. One that doesn't exist fails the type check. */
export type TextKey = ParseKeys;

/** Failures may carry the key of the text that explains them. */
export const isTextKey = (key: unknown): key is TextKey =>
  typeof key === 'string' && typeof i18n.getResource('en', 'translation', key) === 'string';

/** English is always there, as the fallback; every other table is fetched when its language is shown. */
const tables: Record<Exclude<LanguageCode, 'en'>, () => Promise<Texts>> = {
  ja: () => import('./ja').then((module) => module.ja),
  fr: () => import('./fr').then((module) => module.fr),
  pt: () => import('./pt').then((module) => module.pt),
  ar: () => import('./ar').then((module) => module.ar),
  es: () => import('./es').then((module) => module.es),
  id: () => import('./id').then((module) => module.id),
  vi: () => import('./vi').then((module) => module.vi),
  de: () => import('./de').then((module) => module.de),
  ko: () => import('./ko').then((module) => module.ko),
  zh: () => import('./zh').then((module) => module.zh),
  'zh-TW': () => import('./zh-TW').then((module) => module.zhTW),
};

const numbers: FormatterModule = {
  type: 'formatter',
  init: () => {},
  add: () => {},
  addCached: () => {},
  format: (value, _format, language) =>
    typeof value === 'number' ? formatNumber(value, { language }) : value,
};
const signs: PostProcessorModule = {
  type: 'postProcessor',
  name: 'signs',
  process: (text, _key, _options, { language }) =>
    language === 'ar' ? keepDirection(keepSigns(text)) : text,
};

void i18n
  .use(numbers)
  .use(signs)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    resources: { en: { translation: en } },
    keySeparator: '.',
    nsSeparator: false,
    interpolation: { escapeValue: false, alwaysFormat: true },
    postProcess: signs.name,
    returnNull: false,
    initAsync: false,
  });

let wanted: LanguageCode = 'en';

/** Gives the texts of a language, whichever one is shown. */
export async function loadTexts(language: LanguageCode): Promise<TFunction> {
  if (language !== 'en' && !i18n.hasResourceBundle(language, 'translation')) {
    i18n.addResourceBundle(language, 'translation', await tables[language]());
  }
  return i18n.getFixedT(language);
}

/** The same for those who write what models are told. */
export async function loadLanguage(code: LanguageCode): Promise<Language> {
  const t = await loadTexts(code);
  return { code, translate: (key) => (isTextKey(key) ? t(key) : undefined) };
}

/** Shows the app in this language once its texts are there, unless another one has been asked for meanwhile. */
export async function changeLanguage(language: LanguageCode): Promise<void> {
  wanted = language;
  await loadTexts(language);
  if (wanted === language) await i18n.changeLanguage(language);
}

/** Part of the start: the first screen waits for the texts of the device's language. */
export async function initializeLocalization(): Promise<void> {
  const language = resolveDeviceLanguage();
  try {
    await changeLanguage(language);
  } catch (error) {
    console.error('The texts of the device language could not be loaded:', error);
    if (wanted === language) await changeLanguage('en');
  }
}

const subscribe = (listener: () => void) => {
  i18n.on('languageChanged', listener);
  return () => i18n.off('languageChanged', listener);
};

/** Screens ask for the same texts again and again: one without anything to fill in is looked up once. */
function translatorOf(language: string): TFunction {
  const find = i18n.getFixedT(language);
  const known = new Map<string, string>();
  const translate = (...asked: Parameters<TFunction>) => {
    if (asked.length > 1) return find(...asked);
    const key = String(asked[0]);
    const text = known.get(key) ?? find(...asked);
    known.set(key, text);
    return text;
  };
  return translate as unknown as TFunction;
}

const translators = new Map<string, { t: TFunction; i18n: typeof i18n; ready: boolean }>();

export function useTranslation() {
  const language = useSyncExternalStore(subscribe, () => i18n.language);
  // A new `t` per language, so that memoised rows are drawn again when it changes.
  const translator = translators.get(language) ?? {
    t: translatorOf(language),
    i18n,
    ready: i18n.isInitialized,
  };
  translators.set(language, translator);
  return translator;
}

export { resolveDeviceLanguage };
export default i18n;
