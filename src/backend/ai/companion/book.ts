/*
 * Puts together all that is needed to understand and speak one language, and keeps the result for
 * later calls. loadBook looks for a book under its language and politeness and calls open only
 * when there is none yet. open loads the hearing, the ear, the exchanges and five text modules
 * side by side, then joins them into one Book. The ear's placesOf is handed to nearness, exchanges
 * and pieces alike, so they all work from the same reading of a message. Texts that depend on
 * politeness go through speakLines once, while the book is opened, and not per message.
 */
import type { LanguageCode } from '@/constants/languages';
import { loadEar, type Ear } from '@/rules/hearing/ear';
import type { Ranked } from '@/rules/hearing/kinds';

import type { Act } from './acts';
import type { Asks } from './asks';
import { loadExchanges, type Exchange, type Exchanges } from './exchanges';
import { loadHearing, type Answers, type Hear, type HearAsk, type HearWanted } from './kinds';
import { openNearness, type Near } from './nearness';
import type { Own } from './people/own';
import type { Phrasebook } from './phrasebook';
import { openPieces, type Piece } from './pieces';
import { speakLines } from './register';
import type { Wonders } from './wonders';

/** All that the companion needs to speak a language. */
export interface Book extends Phrasebook {
  /**
   * Already put into the polite or familiar form by open, as are asks, wonders and sayings, so a
   * reader of the book needn't pass politeness again.
   */
  answers: Answers;
  /** The makers' characters, by their names. */
  people: Record<string, Own>;
  asks: Asks;
  wonders: Wonders;
  /**
   * This and the next two come from loadHearing, which is given only the language, so they don't
   * differ between the polite and the familiar book.
   */
  hear: Hear;
  hearAsk: HearAsk;
  hearWanted: HearWanted;
  /**
   * Built from a sample of the characters' own lines, see usualLines, and from the ear's placesOf.
   */
  near: Near;
  /** The exchanges that are nearest to a message for a character of this name, the nearest first. */
  findExchanges: (message: string, name: string, isOwn?: boolean) => Exchange[];
  /** What was prepared for whatever is answered to a question from an exchange. */
  followExchange: Exchanges['followUp'];
  /** What a message does, the likeliest first. */
  hearActs: (message: string) => Ranked<Act>[];
  /**
   * Handed on as it is from the exchanges, which were loaded for this book's language and
   * politeness.
   */
  suited: Exchanges['suited'];
  /** The piece of a message that a good listener would give back. */
  findPiece: (message: string) => Piece | undefined;
  /** The first of a message's words that stands for one of these, as it is written there. */
  findWord: Ear['findWord'];
}

/**
 * A function and not a promise, so that nothing is imported before it is called. The order of the
 * tuple matters: open takes the five modules apart by position, and each has to export its
 * constant under exactly the name given here.
 */
type Parts = () => Promise<
  [
    { phrasebook: Phrasebook },
    { answers: Answers },
    { people: Record<string, Own> },
    { asks: Asks },
    { wonders: Wonders },
  ]
>;

/**
 * Being a Record over LanguageCode, this stops compiling when a language is added without its
 * entry. Each import has its path written out, which lets the type checker compare every module
 * with its place in Parts; a path built from the language code would lose that.
 */
const parts: Record<LanguageCode, Parts> = {
  ja: () =>
    Promise.all([
      import('./ja'),
      import('./answers/ja'),
      import('./people/ja'),
      import('./asks/ja'),
      import('./wonders/ja'),
    ]),
  en: () =>
    Promise.all([
      import('./en'),
      import('./answers/en'),
      import('./people/en'),
      import('./asks/en'),
      import('./wonders/en'),
    ]),
  fr: () =>
    Promise.all([
      import('./fr'),
      import('./answers/fr'),
      import('./people/fr'),
      import('./asks/fr'),
      import('./wonders/fr'),
    ]),
  pt: () =>
    Promise.all([
      import('./pt'),
      import('./answers/pt'),
      import('./people/pt'),
      import('./asks/pt'),
      import('./wonders/pt'),
    ]),
  ar: () =>
    Promise.all([
      import('./ar'),
      import('./answers/ar'),
      import('./people/ar'),
      import('./asks/ar'),
      import('./wonders/ar'),
    ]),
  es: () =>
    Promise.all([
      import('./es'),
      import('./answers/es'),
      import('./people/es'),
      import('./asks/es'),
      import('./wonders/es'),
    ]),
  id: () =>
    Promise.all([
      import('./id'),
      import('./answers/id'),
      import('./people/id'),
      import('./asks/id'),
      import('./wonders/id'),
    ]),
  vi: () =>
    Promise.all([
      import('./vi'),
      import('./answers/vi'),
      import('./people/vi'),
      import('./asks/vi'),
      import('./wonders/vi'),
    ]),
  de: () =>
    Promise.all([
      import('./de'),
      import('./answers/de'),
      import('./people/de'),
      import('./asks/de'),
      import('./wonders/de'),
    ]),
  ko: () =>
    Promise.all([
      import('./ko'),
      import('./answers/ko'),
      import('./people/ko'),
      import('./asks/ko'),
      import('./wonders/ko'),
    ]),
  // Separate from 'zh-TW' below, which has its own key and its own five modules; neither falls
  // back on the other.
  zh: () =>
    Promise.all([
      import('./zh'),
      import('./answers/zh'),
      import('./people/zh'),
      import('./asks/zh'),
      import('./wonders/zh'),
    ]),
  'zh-TW': () =>
    Promise.all([
      import('./zh-TW'),
      import('./answers/zh-TW'),
      import('./people/zh-TW'),
      import('./asks/zh-TW'),
      import('./wonders/zh-TW'),
    ]),
};

/** So many lines show which words are usual. */
const USUAL = 200;

/** Some of what characters tell, from all of them. */
function usualLines(people: Book['people']): string[] {
  // The trade is a pair of which only the second part is taken as a line; pulling it out of the
  // rest keeps its first part from slipping in through Object.values. flat opens lists by one
  // level and leaves single strings as they are.
  const lines = Object.values(people).flatMap(({ trade: [, line], ...own }) => [
    line,
    ...Object.values(own).flat(),
  ]);
  // Rounded up, so the sample never grows beyond USUAL: 1000 lines give a step of 5 and 200 lines
  // kept, 201 lines give a step of 2 and 101 kept. Up to 200 lines the step is 1 and all stay.
  // Without any lines the step is 0, which does no harm because the filter then has nothing to run
  // on.
  const step = Math.ceil(lines.length / USUAL);
  // Taking every step-th line spreads the sample over all the characters, where cutting off after
  // the first 200 would show only those listed first. The same people give the same sample each
  // time.
  return lines.filter((_line, index) => index % step === 0);
}

/**
 * Holds promises and not finished books, so calls that come while a book is still loading share
 * that one load. A loaded book is never dropped, which leaves at most two entries per language.
 */
const books = new Map<string, Promise<Book>>();

/**
 * Does the loading without looking at the cache, so go through loadBook. If any one of the loads
 * fails, the whole promise is rejected and no half-filled book comes out.
 */
async function open(language: LanguageCode, isPolite: boolean): Promise<Book> {
  const [hearing, { placesOf, findWord }, exchanges, texts] = await Promise.all([
    loadHearing(language),
    loadEar(language),
    loadExchanges(language, isPolite),
    parts[language](),
  ]);
  // The order has to follow Parts, and so the order of the imports in each language.
  const [{ phrasebook }, { answers }, { people }, { asks }, { wonders }] = texts;
  // Made beforehand to replace the phrasebook's own sayings, which still carry both forms of
  // address.
  const sayings = speakLines(phrasebook.sayings, isPolite);
  // Later keys win here. The phrasebook is spread first so that the adapted sayings can take the
  // place of its raw ones; spreading it further down would bring the raw ones back. The rest of
  // the phrasebook and the people go in without passing through speakLines.
  return {
    ...phrasebook,
    sayings,
    answers: speakLines(answers, isPolite),
    people,
    asks: speakLines(asks, isPolite),
    wonders: speakLines(wonders, isPolite),
    ...hearing,
    findWord,
    near: openNearness(usualLines(people), placesOf),
    // The rest parameter passes the name and isOwn on just as they came, so an isOwn that was left
    // out stays left out for find.
    findExchanges: (message, ...among) => exchanges.find(placesOf(message), ...among),
    followExchange: exchanges.followUp,
    hearActs: (message) => exchanges.hearActs(placesOf(message)),
    suited: exchanges.suited,
    findPiece: openPieces(exchanges.pieces, placesOf),
  };
}

/**
 * Gives the familiar form unless politeness is asked for. All callers with the same language and
 * politeness get the very same Book object, so changing it in one place would change it for
 * everyone. When loading fails, those already waiting all get the error, and a later call starts
 * over.
 */
export function loadBook(language: LanguageCode, isPolite = false): Promise<Book> {
  // Gives "de false" and "de true" for German, so the two forms never share an entry.
  const key = `${language} ${isPolite}`;
  let book = books.get(key);
  if (!book) {
    // There is no await between the lookup and the set, so a second call can't slip in and start
    // the same load again.
    book = open(language, isPolite);
    books.set(key, book);
    // The next message tries again.
    book.catch(() => books.delete(key));
  }
  // This is the promise from open and not the one that catch returns, so a failed load still
  // reaches the caller even though the entry is removed.
  return book;
}
