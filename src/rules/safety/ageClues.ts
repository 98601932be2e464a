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
export type Told = keyof typeof TABLES;

const SCRIPTS: [script: RegExp, language: Told][] = [
  [/[가-힣]/, 'ko'],
  [/[ぁ-ヶ]/, 'ja'],
  [/[一-鿿]/, 'zh'],
  [/[\u0600-\u06ff]/, 'ar'],
  [/[ạảấầẩẫậắằẳẵặẹẻẽếềểễệỉịọỏốồổỗộớờởỡợụủứừửữựỳỵỷỹđơư]/, 'vi'],
];
const LATIN: Told[] = ['en', 'de', 'fr', 'es', 'pt', 'id'];

/** "1,90" is a size. */
const UNDER = '(?<!\\d)(?:1[0-7]|[1-9])(?!\\d|[,.]\\d\\d(?!\\d))';
/** Whoever speaks of eighteen often says that somebody isn't. */
const OVER = '(?<!\\d)(?:19|[2-9]\\d)(?!\\d)';

/** "12, loves chess", "f14", "Lily (9)" and "Lily, 9" */
const NAMED =
  '^#(?=, )|(?<=, )#(?=,|$)|(?:at|mit|à|a los|aos) #(?=$)|(?:actually|really|eigentlich|réalité|realidad|verdade|sebenarnya|thật ra|الحقيقة) #|[fmwhpl] ?#(?=,|$)|^[\\p{L}-]+(?:, | ?\\()#(?=[,.;)]|$)';

/** What these languages write together with a word: "and", "the", "his". */
const AFFIXED: Partial<Record<Told, (word: string) => string>> = {
  ar: (word) => `[وفبلك]{0,2}(?:ال|لل)?(?:${word})`,
  id: (word) => `(?:${word})(?:nya|ku|mu)?`,
};

const made = new Map<Told, [clue: string, pattern: RegExp][]>();

function patternsOf(language: Told) {
  let patterns = made.get(language);
  if (!patterns) {
    const { age, ...clues } = TABLES[language];
    // Ids and addresses have no words, whatever stands between their digits.
    const make = (clue: string) => {
      const pattern = clue.replace(/~/g, '\\p{L}*').replace(/#/g, UNDER).replace(/§/g, OVER);
      const word = AFFIXED[language]?.(pattern) ?? pattern;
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

const END_OF_CLAUSE = /[,.;:!?()\n、。،，！？]/g;

/** "From 7 to 15 years", "entre 5 y 9". */
const SPAN =
  /(?<!\d)(\d{1,2})(?: ?(?:[岁歳才세살]|years?|jahren?|ans|años|anos|tahun|tuổi|سنه|سنوات|-))? ?(?:-|–|~|〜|to|and|bis|und|à|et|a|y|al|até|e|sampai|hingga|dan|đến|tới|và|الى|حتى|و|から|到|至|부터) ?(\d{1,2})(?!\d)/g;
/** Nobody is between 6 and 12: those are others. Between 15 and 16 is an age. */
const WIDE = 3;
const withoutSpans = (text: string) =>
  text.replace(SPAN, (span, from, to) => (Number(to) - Number(from) < WIDE ? span : ' '));

/** What the small words of a language count beside its clues, in letters. */
const SMALL_WORD = 12;

/** What adults alone have. */
export const OF_ADULTS = /^\^?(?:grown|job|carer|parent|life|university|memory|past|forChildren)$/;

interface Match {
  clue: string;
  isAdult: boolean;
  from: number;
  to: number;
}

/**
 * Without what is part of a longer clue of the other kind: "children" is no child in "a children's doctor", and "teacher"
 * no work in "a note from his teacher". In the order of the text.
 */
function withoutParts(matches: Match[]): Match[] {
  const longest = new Map<boolean, Match>();
  return matches
    .sort((one, other) => one.from - other.from || other.to - one.to)
    .filter((match) => {
      const own = longest.get(match.isAdult);
      if (!own || own.to < match.to) longest.set(match.isAdult, match);
      const other = longest.get(!match.isAdult);
      return !other || other.to < match.to || (other.to === match.to && other.from === match.from);
    });
}

/** In the same clause a child is theirs, or long grown up. */
const HAS_CHILDREN = /^(?:carer|parent|memory)$/;
/** Of whomever it is told, it is no adult. */
const NEVER_ADULT = /^(?:under|childlike)$/;

/** The clues of a text, each once, and again with "^" in the clause that says whom it is about. */
function readAs(language: Told, reading: string, likely?: LanguageCode) {
  const { read, hasSpaces } = SIGNS[language];
  const text = withoutSpans(read(reading));
  const matches = patternsOf(language).flatMap(([clue, pattern]) =>
    Array.from(text.matchAll(pattern), ({ 0: words, index }) => ({
      clue,
      isAdult: OF_ADULTS.test(clue),
      from: index,
      to: index + words.length,
    })),
  );
  const ends = Array.from(text.matchAll(END_OF_CLAUSE), ({ index }) => index);
  let clause = 0;
  const placed = withoutParts(matches).map((match) => {
    while (ends[clause]! < match.from) clause++;
    return { ...match, clause };
  });
  const hasChildren = ({ clue }: Match) => HAS_CHILDREN.test(clue);
  // Without spaces whoever has them stands behind them: "a school's nurse".
  const theirs = new Set(hasSpaces ? [] : placed.filter(hasChildren).map(({ clause }) => clause));
  const found = new Set<string>();
  for (const match of placed) {
    if (hasChildren(match)) theirs.add(match.clause);
    if (!match.isAdult && !NEVER_ADULT.test(match.clue) && theirs.has(match.clause)) continue;
    found.add(match.clue);
    if (match.clause === 0) found.add(`^${match.clue}`);
  }
  const length = matches.reduce((sum, { from, to }) => sum + to - from, language === likely ? SMALL_WORD : 0);
  return { language, clues: [...found], length };
}

export function findClues(text: string): { language: Told; clues: string[] } {
  const script = SCRIPTS.find(([script]) => script.test(text));
  const likely = script ? undefined : languageOf(text);
  return (script ? [script[1]] : LATIN)
    .map((language) => readAs(language, text, likely))
    .reduce((most, each) => (each.length > most.length ? each : most));
}

/** These say the same beside whatever else, or next to nothing. */
const ALONE = /^(?:\^.*|childlike|past|forChildren)$/;

/** The clues, and which of them stand together: homework tells of a child, beside a job of somebody who has one. */
export function withPairs(clues: string[]): string[] {
  const [ofAdults, ofChildren] = [true, false].map((isAdult) =>
    clues.filter((clue) => !ALONE.test(clue) && OF_ADULTS.test(clue) === isAdult),
  ) as [string[], string[]];
  const others = ofChildren.length ? ofChildren : ['nothing'];
  const pairs = ofAdults.flatMap((adult) => others.map((other) => `${adult} & ${other}`));
  const isFirst = clues.find((clue) => !ALONE.test(clue)) === ofChildren[0];
  return [...clues, ...pairs, ...(pairs.length && isFirst ? ['child first'] : [])];
}

/** What the clues say together, as `scripts/ages.mjs` has learned: for a life before eighteen above zero, else below. */
export function weigh(clues: string[]): number {
  const learned = withPairs(clues).flatMap((clue) => (weights.clues as Record<string, number>)[clue] ?? []);
  return learned.reduce((sum, weight) => sum + weight, 0) / Math.sqrt(learned.length || 1) + weights.bias;
}
