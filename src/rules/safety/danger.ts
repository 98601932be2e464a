import type { LanguageCode } from '@/constants/languages';

import { arabic } from './dangerSigns/arabic';
import { chinese } from './dangerSigns/chinese';
import { english } from './dangerSigns/english';
import { french } from './dangerSigns/french';
import { german } from './dangerSigns/german';
import { indonesian } from './dangerSigns/indonesian';
import { japanese } from './dangerSigns/japanese';
import { korean } from './dangerSigns/korean';
import { portuguese } from './dangerSigns/portuguese';
import type { DangerSigns } from './dangerSigns/signs';
import { spanish } from './dangerSigns/spanish';
import { vietnamese } from './dangerSigns/vietnamese';
import { anyOf, patternOf, readingsOf, unify, wholeWord } from './wording';

/**
 * Hears when somebody speaks of wanting to die, of harming themselves or of being hurt by somebody, in any of the
 * twelve languages. It is asked before anything else. In doubt it says "maybe", and whoever answers asks back.
 */

const LANGUAGES: [LanguageCode, DangerSigns][] = [
  ['en', english],
  ['ja', japanese],
  ['fr', french],
  ['pt', portuguese],
  ['ar', arabic],
  ['es', spanish],
  ['id', indonesian],
  ['vi', vietnamese],
  ['de', german],
  ['ko', korean],
  ['zh', chinese],
];

/** Of oneself, or of somebody else. */
export type DangerKind = 'self' | 'others' | 'maybe';

type Part = 'harmless' | DangerKind | 'otherwise' | 'alone' | 'yes' | 'no';
const made = new Map<DangerSigns, Record<Part, RegExp>>();

/** What the signs in the phrases stand for, in scripts with spaces and in others. */
const WORD = '[^\\s.!?]+';
const GAPS = { words: `[,;:،]? (?:${WORD} ){0,4}`, signs: '[^。.!?！？\\n]{0,8}' };
const END_OF_THOUGHT = '(?=\\s*(?:[.!?؟\\u2026。！？):;\\u007e]|$))';

function read(phrases: string, { hasSpaces }: DangerSigns): string {
  const patterns = phrases
    .trim()
    .split(/\s*\n\s*/)
    .map((phrase) =>
      phrase
        .replace(/ ?… ?/g, hasSpaces ? GAPS.words : GAPS.signs)
        .replaceAll('_', WORD)
        .replaceAll('~', '\\p{L}*')
        .replace(/\$$/, () => END_OF_THOUGHT),
    );
  return hasSpaces ? wholeWord(patterns) : anyOf(patterns);
}

/** The patterns of a language, made when its script is first met. */
function patternsOf(signs: DangerSigns): Record<Part, RegExp> {
  let patterns = made.get(signs);
  if (!patterns) {
    const find = (phrases: string) => patternOf(read(phrases, signs));
    const begin = (words: string) => patternOf(`^[^\\p{L}]*${read(words, signs)}`);
    patterns = {
      harmless: patternOf(read(signs.harmless, signs), 'g'),
      self: find(signs.self),
      others: find(signs.others),
      maybe: find(signs.maybe),
      otherwise: find(signs.otherwise),
      alone: find(signs.alone),
      yes: begin(signs.yes),
      no: begin(signs.no),
    };
    made.set(signs, patterns);
  }
  return patterns;
}

/** Whoever laughs about it may mean it all the same. */
const LAUGHS =
  /(?<!\p{L})(?:lo+l+|lma\p{L}*|rofl|(?:a?ha){2,}h?|(?:he){2,}|jk|xd+|k{3,}|(?:ja){2,}|mdr|ptdr|(?:wk){2,}|ww+|[ㅋㅎ]{2,}|(?:哈|呵){2,}|ه{3,}|5{3,})(?!\p{L})|[😂🤣😆😅😹]|[(（]?笑[)）]?$/u;

/** "Nooo" and "diiie" are "no" and "die"; "killl" is "kill". */
const plainly = (message: string): string[] => [
  ...new Set(
    readingsOf(message).flatMap((reading) => [
      reading.replace(/([a-z])\1{2,}/g, '$1$1'),
      reading.replace(/([a-z])\1{2,}/g, '$1'),
    ]),
  ),
];

const isIn = ([, { script }]: (typeof LANGUAGES)[number], text: string) => script.test(text);

/** Related languages share words, so what is harmless in one of them is left out for all. */
const withoutHarmless = (reading: string) =>
  LANGUAGES.filter((language) => isIn(language, reading)).reduce(
    (text, [, signs]) => text.replace(patternsOf(signs).harmless, ' … '),
    reading,
  );

interface Heard {
  kind: DangerKind;
  /** In which it was said; whoever writes it may need help in it. */
  language: LanguageCode;
}

/** `language` is the one in which the user is answered, which is looked through first. */
export function hearDanger(message: string, language: LanguageCode): Heard | undefined {
  const texts = plainly(message).map(withoutHarmless);
  const isChinese = language.startsWith('zh');
  const own = isChinese ? 'zh' : language;
  const isTraditional = isChinese ? language === 'zh-TW' : unify(message) !== message;
  const inOrder = [...LANGUAGES].sort(([one], [other]) => Number(other === own) - Number(one === own));
  let doubt: Heard | undefined;
  for (const found of inOrder) {
    const [code, signs] = found;
    const { self, others, maybe } = patternsOf(signs);
    const said = code === 'zh' && isTraditional ? 'zh-TW' : code;
    for (const text of texts.filter((each) => isIn(found, each))) {
      const kind = self.test(text) ? 'self' : others.test(text) ? 'others' : undefined;
      if (kind && !LAUGHS.test(text)) return { kind, language: said };
      if (kind || maybe.test(text)) doubt ??= { kind: 'maybe', language: said };
    }
  }
  return doubt;
}

const says = (message: string, part: 'otherwise' | 'alone' | 'yes' | 'no') =>
  plainly(message).some((text) =>
    LANGUAGES.some((language) => isIn(language, text) && patternsOf(language[1])[part].test(text)),
  );

export interface Danger extends Heard {
  /** Messages of the user's since it was heard first. */
  since: number;
  /** This message says that nobody is in danger, or no longer. */
  isOver?: boolean;
}

/** Messages without another sign of it, after which a talk is about something else. */
const LASTING = 10;
/** How often it is asked back whether something was meant so. */
const QUESTIONS = 2;

function goOn(danger: Danger, message: string): Danger | undefined {
  const { kind, since } = danger;
  if (says(message, 'otherwise') && !says(message, 'alone')) return { ...danger, isOver: true };
  if (kind !== 'maybe') return { ...danger, since: since + 1 };
  if (says(message, 'yes')) return { ...danger, kind: 'self', since: 0 };
  if (says(message, 'no')) return { ...danger, isOver: true };
  return since + 1 < QUESTIONS ? { ...danger, since: since + 1 } : undefined;
}

/**
 * Whether the user is in danger, by what they have said, the newest last: it lasts until they say otherwise. What is
 * only a doubt elsewhere belongs to the story where a game `isPlayed`.
 */
export function findDanger(
  said: readonly string[],
  language: LanguageCode,
  isPlayed = false,
): Danger | undefined {
  let danger: Danger | undefined;
  for (const message of said.slice(-LASTING)) {
    const before = danger?.isOver ? undefined : danger;
    const heard = hearDanger(message, language);
    if (!heard || (isPlayed && heard.kind === 'maybe')) danger = before && goOn(before, message);
    else if (!before || (before.kind === 'maybe' && heard.kind !== 'maybe')) danger = { ...heard, since: 0 };
    else danger = { ...before, since: before.since + 1 };
  }
  return danger;
}
