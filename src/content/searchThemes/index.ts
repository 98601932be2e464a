import type { LanguageCode } from '@/constants/languages';
import type { ThemeWords } from '@/rules/search/themes';

import { words as ar } from './ar';
import { words as de } from './de';
import { words as en } from './en';
import { words as es } from './es';
import { words as fr } from './fr';
import { words as id } from './id';
import { words as ja } from './ja';
import { words as ko } from './ko';
import { words as pt } from './pt';
import { words as vi } from './vi';
import { words as zh } from './zh';
import { words as zhTW } from './zh-TW';

/** Whoever speaks another language is found as well, so all of them are needed at once. */
export const themeWords: Record<LanguageCode, ThemeWords> = {
  ar,
  de,
  en,
  es,
  fr,
  id,
  ja,
  ko,
  pt,
  vi,
  zh,
  'zh-TW': zhTW,
};
