import type { LanguageCode } from '@/constants/languages';

import { arabic } from './arabic';
import { chinese } from './chinese';
import { english } from './english';
import { french } from './french';
import { german } from './german';
import { indonesian } from './indonesian';
import { japanese } from './japanese';
import { korean } from './korean';
import { portuguese } from './portuguese';
import type { Signs } from './signs';
import { spanish } from './spanish';
import { vietnamese } from './vietnamese';

export const SIGNS: Record<LanguageCode, Signs> = {
  en: english,
  de: german,
  fr: french,
  es: spanish,
  pt: portuguese,
  id: indonesian,
  vi: vietnamese,
  ar: arabic,
  ja: japanese,
  zh: chinese,
  'zh-TW': chinese,
  ko: korean,
};
