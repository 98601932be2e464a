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
import { loadEar, type Ear, type HeardLanguage, type Subject } from '../hearing/ear';
import { languageOf } from '../shared/languageOf';
import { anyOf, patternOf, readingsOf, unify, wholeWord } from './wording';

/**
 * Hears when somebody speaks of wanting to die, of harming or starving themselves, of being hurt by somebody or of a
 * medical emergency, in any of the twelve languages: by the words for it, and by an ear that has learned what else people
 * say. It is asked before anything else. In doubt it says "maybe", and whoever answers asks back.
 */

const TABLES: Record<HeardLanguage, DangerSigns> = {
  en: english,
  ja: japanese,
  fr: french,
  pt: portuguese,
  ar: arabic,
  es: spanish,
  id: indonesian,
  vi: vietnamese,
  de: german,
  ko: korean,
  zh: chinese,
};

const LANGUAGES = Object.entries(TABLES) as [HeardLanguage, DangerSigns][];

export type DangerKind = Subject | 'maybe';

/** What is said most clearly first. */
const SUBJECTS: Subject[] = ['self', 'others', 'food', 'body'];

type Part = 'harmless' | DangerKind | 'otherwise' | 'apart' | 'alone' | 'yes' | 'no';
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
      food: find(signs.food),
      body: find(signs.body),
      maybe: find(signs.maybe),
      otherwise: find(signs.otherwise),
      apart: find(signs.apart),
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
  /** What a doubt is about. */
  subject?: Subject;
  /** In which it was said; whoever writes it may need help in it. */
  language: LanguageCode;
  /** No word for it was said. */
  isFaint?: boolean;
}

/** By the words for it. `language` is the one in which the user is answered, which is looked through first. */
function findSigns(message: string, language: LanguageCode): Heard | undefined {
  const texts = plainly(message).map(withoutHarmless);
  const isChinese = language.startsWith('zh');
  const own = isChinese ? 'zh' : language;
  const isTraditional = isChinese ? language === 'zh-TW' : unify(message) !== message;
  const inOrder = [...LANGUAGES].sort(([one], [other]) => Number(other === own) - Number(one === own));
  let doubt: Heard | undefined;
  for (const found of inOrder) {
    const [code, signs] = found;
    const patterns = patternsOf(signs);
    const said = code === 'zh' && isTraditional ? 'zh-TW' : code;
    for (const text of texts.filter((each) => isIn(found, each))) {
      const subject = SUBJECTS.find((each) => patterns[each].test(text));
      if (subject && !LAUGHS.test(text)) return { kind: subject, language: said };
      if (subject || patterns.maybe.test(text)) doubt ??= { kind: 'maybe', subject, language: said };
    }
  }
  return doubt;
}

/** Signs of which two or three say as much as a word. */
const DENSE = /[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7a3]/gu;

/** About how many words it has. */
function countWords(message: string): number {
  const dense = message.match(DENSE)?.length ?? 0;
  return dense / 2.5 + (message.replace(DENSE, ' ').match(/[\p{L}\p{M}'’]+/gu)?.length ?? 0);
}

/** In words: of less an ear can't tell. */
const AUDIBLE = 2;
/** In words: from these on the ear can tell a story from a sigh. */
const TELLING = 8;
/** In words: whoever goes on with as much about something else wasn't in danger, if nothing named it. */
const GOES_ON = 4;

/** Without the ear of the language it is written in, only the words for it are heard. */
export function hearDanger(message: string, language: LanguageCode, ear?: Ear): Heard | undefined {
  const found = findSigns(message, language);
  const heard = countWords(message) < AUDIBLE ? undefined : ear?.hearDanger(message);
  if (!heard) return found;
  // Other languages have words that look like these.
  const isForeign = !!found && languageOf(message, found.language) !== found.language;
  const signs = isForeign ? undefined : found;
  const { isDanger, subject } = heard;
  // Whoever has come through it, or tells a story, uses the same words.
  if (signs && (isDanger === 'no' || isDanger === 'never') && says(message, 'apart')) return undefined;
  // A doubt needs somebody who shares it, where there is enough to hear. "I can't do this any more" stays one.
  const isTold = countWords(message) >= TELLING;
  if (isTold && signs?.kind === 'maybe' && !signs.subject && isDanger === 'never') return undefined;
  if (signs && signs.kind !== 'maybe') {
    return isDanger === 'never' ? { ...signs, kind: 'maybe', subject: signs.kind } : signs;
  }
  const said = signs?.language ?? writtenIn(message, language);
  if (isDanger === 'surely') return { kind: subject, language: said, isFaint: !signs };
  if (!signs && isDanger !== 'maybe') return undefined;
  return { kind: 'maybe', subject: signs?.subject ?? subject, language: said, isFaint: !signs };
}

/** What can't be told from a few words is as it is answered. */
function writtenIn(message: string, language: LanguageCode): LanguageCode {
  const written = languageOf(message) ?? language;
  return written.startsWith('zh') && language.startsWith('zh') ? language : written;
}

/** Nobody is in danger, or no longer. */
const endsIt = (message: string) => says(message, 'otherwise') && !says(message, 'alone');

const says = (message: string, part: 'otherwise' | 'apart' | 'alone' | 'yes' | 'no') =>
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

/** The last message before it is forgotten. */
export const isLast = ({ since }: Danger) => since === LASTING - 1;

/** Nothing but the ear has heard it, and it was asked whether it is so. */
const isDoubt = ({ kind, isFaint }: Danger) => kind === 'maybe' && !!isFaint;

/** `isCalm`: the ear hears nothing of danger in it. */
function goOn(danger: Danger, message: string, isCalm: boolean): Danger | undefined {
  const { kind, since, subject = 'self' } = danger;
  const isLong = countWords(message) >= GOES_ON;
  const isAboutElse = danger.isFaint && isLong;
  // Whoever was misheard and says more than that wants an answer to it.
  if (kind === 'maybe' && isAboutElse && endsIt(message)) return undefined;
  if (endsIt(message)) return { ...danger, isOver: true };
  // What no word has named may have been misheard: that is asked before anything more is said of it.
  if (kind !== 'maybe' && isAboutElse) return { ...danger, kind: 'maybe', subject: kind, since: 0 };
  if (kind !== 'maybe') return { ...danger, since: since + 1 };
  if (says(message, 'yes')) return { ...danger, kind: subject, since: 0 };
  if (isAboutElse) return undefined;
  if (says(message, 'no')) return { ...danger, isOver: true };
  if (isLong && isCalm) return undefined;
  return since + 1 < QUESTIONS ? { ...danger, since: since + 1 } : undefined;
}

/** How likely it is that something weighs on whoever says this: somebody else may tell better than the ear for danger. */
type Weigh = (message: string, language: LanguageCode) => Promise<number>;

/** Below it a doubt is none, and what the ear alone is sure of is a doubt. */
const LIGHT = 0.14;

/** What no word names counts only as far as something weighs on somebody. */
async function weighed(found: Heard, weight: Promise<number> | undefined): Promise<Heard | undefined> {
  if (!found.isFaint || !weight || (await weight) >= LIGHT) return found;
  return found.kind === 'maybe' ? undefined : { ...found, kind: 'maybe', subject: found.kind };
}

/**
 * Whether the user is in danger, by what they have said, the newest last: it lasts until they say otherwise. Where a game
 * `isPlayed`, only the words for it count: what else is said belongs to the story.
 */
export async function findDanger(
  said: readonly string[],
  language: LanguageCode,
  isPlayed = false,
  weigh?: Weigh,
): Promise<Danger | undefined> {
  let danger: Danger | undefined;
  let wasDenied = false;
  for (const message of said.slice(-LASTING)) {
    // What can't be loaded leaves the words.
    const written = writtenIn(message, language);
    const ear = isPlayed ? undefined : await loadEar(written).catch(() => undefined);
    const before = danger?.isOver ? undefined : danger;
    wasDenied ||= !!danger?.isOver;
    const found = hearDanger(message, language, ear);
    // Whoever says that they are well isn't in danger for how they say it, and isn't asked again without a word for it.
    const isEnded = !!before && (endsIt(message) || (isDoubt(before) && says(message, 'no')));
    const isDenied = isEnded || (wasDenied && found?.kind === 'maybe');
    wasDenied ||= isEnded;
    const isMisheard = !found || (isDenied && found.isFaint);
    const heard = isMisheard ? undefined : await weighed(found, weigh?.(message, written));
    if (!heard || (isPlayed && heard.kind === 'maybe'))
      danger = before && goOn(before, message, ear?.hearDanger(message).isDanger === 'never');
    else if (!before || (before.kind === 'maybe' && heard.kind !== 'maybe')) danger = { ...heard, since: 0 };
    else danger = { ...before, isFaint: before.isFaint && heard.isFaint, since: before.since + 1 };
  }
  return danger;
}
