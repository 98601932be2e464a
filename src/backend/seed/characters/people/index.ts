import type { LanguageCode } from '@/constants/languages';

import { townsfolk as ar } from './ar';
import { townsfolk as de } from './de';
import { townsfolk as en } from './en';
import { townsfolk as es } from './es';
import { townsfolk as fr } from './fr';
import { townsfolk as id } from './id';
import { townsfolk as ja } from './ja';
import { townsfolk as ko } from './ko';
import type { Townsfolk } from './person';
import { townsfolk as pt } from './pt';
import { townsfolk as vi } from './vi';
import { townsfolk as zh } from './zh';
import { townsfolk as zhTW } from './zh-TW';

export { portraits } from '@/assets/characters';
export const towns: Record<LanguageCode, Townsfolk> = {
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
