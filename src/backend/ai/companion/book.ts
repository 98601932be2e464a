import type { LanguageCode } from '@/constants/languages';

import { loadHearing, type Answers, type Hear } from './kinds';
import type { Own } from './people/own';
import type { Phrasebook } from './phrasebook';
import { speakAs } from './register';

/** All that the companion needs to speak a language. */
export interface Book extends Phrasebook {
  answers: Answers;
  /** The makers' characters, by their names. */
  people: Record<string, Own>;
  hear: Hear;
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

/** All lines in one of their two ways. */
function speak<Lines>(lines: Lines, isPolite: boolean): Lines {
  if (typeof lines === 'string') return speakAs(lines, isPolite) as Lines;
  if (Array.isArray(lines)) return lines.map((line) => speak(line, isPolite)) as Lines;
  return Object.fromEntries(
    Object.entries(lines as object).map(([name, line]) => [name, speak(line, isPolite)]),
  ) as Lines;
}

const books = new Map<string, Promise<Book>>();

async function open(language: LanguageCode, isPolite: boolean): Promise<Book> {
  const [hear, [{ phrasebook }, { answers }, { people }]] = await Promise.all([
    loadHearing(language),
    parts[language](),
  ]);
  const sayings = speak(phrasebook.sayings, isPolite);
  return { ...phrasebook, sayings, answers: speak(answers, isPolite), people, hear };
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
