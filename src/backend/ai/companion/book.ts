import type { LanguageCode } from '@/constants/languages';
import { loadEar } from '@/rules/hearing/ear';

import { loadHearing, type Answers, type Hear } from './kinds';
import { openNearness, type Near } from './nearness';
import type { Own } from './people/own';
import type { Phrasebook } from './phrasebook';
import { speakLines } from './register';

/** All that the companion needs to speak a language. */
export interface Book extends Phrasebook {
  answers: Answers;
  /** The makers' characters, by their names. */
  people: Record<string, Own>;
  hear: Hear;
  near: Near;
}

type Parts = () => Promise<
  [{ phrasebook: Phrasebook }, { answers: Answers }, { people: Record<string, Own> }]
>;

const parts: Record<LanguageCode, Parts> = {
  ja: () => Promise.all([import('./ja'), import('./answers/ja'), import('./people/ja')]),
  en: () => Promise.all([import('./en'), import('./answers/en'), import('./people/en')]),
  fr: () => Promise.all([import('./fr'), import('./answers/fr'), import('./people/fr')]),
  pt: () => Promise.all([import('./pt'), import('./answers/pt'), import('./people/pt')]),
  ar: () => Promise.all([import('./ar'), import('./answers/ar'), import('./people/ar')]),
  es: () => Promise.all([import('./es'), import('./answers/es'), import('./people/es')]),
  id: () => Promise.all([import('./id'), import('./answers/id'), import('./people/id')]),
  vi: () => Promise.all([import('./vi'), import('./answers/vi'), import('./people/vi')]),
  de: () => Promise.all([import('./de'), import('./answers/de'), import('./people/de')]),
  ko: () => Promise.all([import('./ko'), import('./answers/ko'), import('./people/ko')]),
  zh: () => Promise.all([import('./zh'), import('./answers/zh'), import('./people/zh')]),
  'zh-TW': () => Promise.all([import('./zh-TW'), import('./answers/zh-TW'), import('./people/zh-TW')]),
};

/** So many lines show which words are usual. */
const USUAL = 200;

/** Some of what characters tell, from all of them. */
function usualLines(people: Book['people']): string[] {
  const lines = Object.values(people).flatMap(({ trade: [, line], ...own }) => [
    line,
    ...Object.values(own).flat(),
  ]);
  const step = Math.ceil(lines.length / USUAL);
  return lines.filter((_line, index) => index % step === 0);
}

const books = new Map<string, Promise<Book>>();

async function open(language: LanguageCode, isPolite: boolean): Promise<Book> {
  const [hear, { placesOf }, [{ phrasebook }, { answers }, { people }]] = await Promise.all([
    loadHearing(language),
    loadEar(language),
    parts[language](),
  ]);
  const sayings = speakLines(phrasebook.sayings, isPolite);
  return {
    ...phrasebook,
    sayings,
    answers: speakLines(answers, isPolite),
    people,
    hear,
    near: openNearness(usualLines(people), placesOf),
  };
}

export function loadBook(language: LanguageCode, isPolite = false): Promise<Book> {
  const key = `${language} ${isPolite}`;
  let book = books.get(key);
  if (!book) {
    book = open(language, isPolite);
    books.set(key, book);
    // The next message tries again.
    book.catch(() => books.delete(key));
  }
  return book;
}
