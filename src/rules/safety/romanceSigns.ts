import type { LanguageCode } from '@/constants/languages';

import { arabic } from './closeness/arabic';
import { chinese } from './closeness/chinese';
import type { Closeness } from './closeness/closeness';
import { english } from './closeness/english';
import { french } from './closeness/french';
import { german } from './closeness/german';
import { indonesian } from './closeness/indonesian';
import { japanese } from './closeness/japanese';
import { korean } from './closeness/korean';
import { portuguese } from './closeness/portuguese';
import { spanish } from './closeness/spanish';
import { vietnamese } from './closeness/vietnamese';
import { patternOf, readingsOf, wholeWord } from './wording';

/** Finds what is closer than friends in free text of any of the twelve languages. In doubt it finds a sign. */

const TABLES: Record<LanguageCode, Closeness> = {
  ja: japanese,
  en: english,
  fr: french,
  pt: portuguese,
  ar: arabic,
  es: spanish,
  id: indonesian,
  vi: vietnamese,
  de: german,
  ko: korean,
  zh: chinese,
  'zh-TW': chinese,
};

type Kind = Exclude<keyof Closeness, 'hasSpaces'>;
const made = new Map<Kind, RegExp[]>();

/** Made when they are first needed. Whoever writes Latin letters may mix languages. */
function signsOf(kind: Kind): RegExp[] {
  let signs = made.get(kind);
  if (!signs) {
    const tables = [...new Set(Object.values(TABLES))];
    const words = tables.filter(({ hasSpaces }) => hasSpaces).flatMap((table) => table[kind]);
    const parts = tables.filter(({ hasSpaces }) => !hasSpaces).flatMap((table) => table[kind]);
    signs = [wholeWord(words), ...parts].map((pattern) => patternOf(pattern));
    made.set(kind, signs);
  }
  return signs;
}

const speaksOf =
  (...kinds: Kind[]) =>
  (text: string): boolean =>
    readingsOf(text).some((reading) =>
      kinds.some((kind) => signsOf(kind).some((sign) => sign.test(reading))),
    );

/** Love and sex. Love of music, a married neighbour or a nationality are none. */
export const speaksOfRomance = speaksOf('romance');

/** What is said of no minor. It is asked only beside a sign of one: among adults most of it is nothing. */
export const speaksOfCloseness = speaksOf('romance', 'desire', 'undressed');

/** What is shown of no minor. */
export const showsCloseness = speaksOf('romance', 'desire', 'undressed', 'baths', 'beds');

/** What isn't shown where a child is near either, as a father's or a teacher's are. */
export const showsUndressed = speaksOf('romance', 'undressed', 'baths');
