import type { LanguageCode } from '@/constants/languages';
import { languageOf } from '@/rules/shared/languageOf';

import { arabic } from './clues/arabic';
import { chinese } from './clues/chinese';
import type { Clues } from './clues/clues';
import { english } from './clues/english';
import { french } from './clues/french';
import { german } from './clues/german';
import { indonesian } from './clues/indonesian';
import { japanese } from './clues/japanese';
import { korean } from './clues/korean';
import { portuguese } from './clues/portuguese';
import { spanish } from './clues/spanish';
import { vietnamese } from './clues/vietnamese';
import weights from './clues/weights.json';
import { SIGNS } from './signs/tables';
import { patternOf } from './wording';

const TABLES: Record<Exclude<LanguageCode, 'zh-TW'>, Clues> = {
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
  ko: korean,
};
type Told = keyof typeof TABLES;

const SCRIPTS: [script: RegExp, language: Told][] = [
  [/[가-힣]/, 'ko'],
  [/[ぁ-ヶ]/, 'ja'],
  [/[一-鿿]/, 'zh'],
  [/[\u0600-\u06ff]/, 'ar'],
  [/[ạảấầẩẫậắằẳẵặẹẻẽếềểễệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹđơư]/, 'vi'],
];
const LATIN: Told[] = ['en', 'de', 'fr', 'es', 'pt', 'id'];

const UNDER = '(?<!\\d)(?:1[0-7]|[1-9])(?!\\d)';
/** Whoever speaks of eighteen often says that somebody isn't. */
const OVER = '(?<!\\d)(?:19|[2-9]\\d)(?!\\d)';

/** "12, loves chess", "f14", "Lily (9)" and "Lily, 9" */
const NAMED =
  '^#(?=, )|(?<=, )#(?=,|$)|(?:at|mit|à|a los|aos) #(?=$)|(?:actually|really|eigentlich|réalité|realidad|verdade|sebenarnya|thật ra|الحقيقة) #|[fmwhpl] ?#(?=,|$)|^[\\p{L}-]+(?:, | ?\\()#(?=[,.;)]|$)';

const made = new Map<Told, [clue: string, pattern: RegExp][]>();

function patternsOf(language: Told) {
  let patterns = made.get(language);
  if (!patterns) {
    const { age, ...clues } = TABLES[language];
    // Ids and addresses have no words, whatever stands between their digits.
    const make = (clue: string) => {
      const pattern = clue.replace(/~/g, '\\p{L}*').replace(/#/g, UNDER).replace(/§/g, OVER);
      const word = language === 'ar' ? `[وفبلك]{0,2}(?:ال|لل)?(?:${pattern})` : pattern;
      return patternOf(SIGNS[language].hasSpaces ? `(?<![\\p{L}\\d])(?:${word})(?![\\p{L}\\d])` : word, 'g');
    };
    patterns = Object.entries({
      ...clues,
      under: `${age}|${NAMED}`,
      grown: `${age}|${NAMED}`.replace(/#/g, '§').concat(`|${clues.grown}`),
    }).map(([clue, pattern]) => [clue, make(pattern)]);
    made.set(language, patterns);
  }
  return patterns;
}

const END_OF_CLAUSE = /[,.;:!?()\n、。،，！？]/;

/** What the small words of a language count beside its clues, in letters. */
const SMALL_WORD = 12;

/** The clues of a text, each once, and again with "^" in the clause that says whom it is about. */
function readAs(language: Told, reading: string, likely?: LanguageCode) {
  const text = SIGNS[language].read(reading);
  const subject = text.search(END_OF_CLAUSE);
  const found = new Set<string>();
  let length = language === likely ? SMALL_WORD : 0;
  for (const [clue, pattern] of patternsOf(language)) {
    for (const { 0: words, index } of text.matchAll(pattern)) {
      found.add(clue);
      if (subject < 0 || index < subject) found.add(`^${clue}`);
      length += words.length;
    }
  }
  return { found: [...found], length };
}

export function findClues(text: string): string[] {
  const script = SCRIPTS.find(([script]) => script.test(text));
  const likely = script ? undefined : languageOf(text);
  return (script ? [script[1]] : LATIN)
    .map((language) => readAs(language, text, likely))
    .reduce((most, each) => (each.length > most.length ? each : most)).found;
}

/** What the clues say together, as `scripts/ages.mjs` has learned: for a life before eighteen above zero, else below. */
export function weigh(clues: string[]): number {
  const learned = clues.flatMap((clue) => (weights.clues as Record<string, number>)[clue] ?? []);
  return learned.reduce((sum, weight) => sum + weight, 0) / Math.sqrt(learned.length || 1) + weights.bias;
}
