import type { LanguageCode } from '@/constants/languages';

import type { Book } from './book';

/* What the user's own words name, to take them up. */

/** What the ear calls things that can be said again by themselves. */
const THINGS = [
  ...['kitchen', 'bathroom', 'window', 'stairs', 'roof', 'bridge', 'train', 'car', 'bus', 'station', 'river'],
  ...['sea', 'mountain', 'forest', 'garden', 'university', 'restaurant', 'garage', 'letter', 'photo', 'key'],
  ...[
    'clothes',
    'mirror',
    'film',
    'song',
    'computer',
    'clock',
    'ring',
    'flower',
    'tree',
    'dog',
    'cat',
    'bird',
  ],
  ...[
    'fish',
    'cake',
    'bread',
    'soup',
    'fruit',
    'vegetable',
    'egg',
    'milk',
    'coffee',
    'tea',
    'rice',
    'fridge',
  ],
  ...['interview', 'insurance', 'bike', 'boat', 'plane', 'rain', 'snow', 'guitar', 'gym', 'medal'],
];

/** In these languages a thing isn't named without one. */
const ARTICLES: Partial<Record<LanguageCode, string>> = {
  en: 'the|an?',
  fr: "les?|la|l'|une?|des|du",
  es: 'el|l[ao]s?|un[ao]?s?',
  pt: 'o|os|as?|uma?|uns',
};

/** What a message is about, in its own words. */
export function nameThing(book: Book, message: string, language: LanguageCode): string | undefined {
  const word = book.findWord(message, THINGS);
  const articles = ARTICLES[language];
  if (!word || !articles) return word;
  return new RegExp(`(?<!\\p{L})(?:${articles}) ?${word}(?!\\p{L})`, 'iu').exec(message)?.[0].toLowerCase();
}

/** Said between two things of which somebody chooses one; what is asked before and after them is left out. */
const OR: Record<LanguageCode, RegExp> = {
  en: /(?<one>[^,.!?]+) or (?<other>[^,.!?]+)\?/iu,
  de: /(?<one>[^,.!?]+) oder (?<other>[^,.!?]+)\?/iu,
  fr: /(?<one>[^,.!?]+) ou (?:plutôt )?(?<other>[^,.!?]+)\?/iu,
  es: /(?<one>[^,.!?¿]+) [ou] (?<other>[^,.!?]+)\?/iu,
  pt: /(?<one>[^,.!?]+) ou (?<other>[^,.!?]+)\?/iu,
  id: /(?<one>[^,.!?]+) (?:atau|apa) (?<other>[^,.!?]+)\?/iu,
  vi: /(?<one>[^,.!?]+) hay (?:là )?(?<other>[^,.!?]+)\?/iu,
  ar: /(?<one>[^،.!؟?]+) (?:أو|او|أم|ام|ولا|والا|وإلا) (?<other>[^،.!؟?]+)[؟?]/u,
  ko: /(?<one>(?!뭐)[^\s,.!?]+?)(?:(?:이?랑|하고|[와과]) (?=.*(?:중|더 |어느|뭐가|뭘))|이?야,? (?=\S+야\?)|파,? |,? ?아니면 )(?<other>[^\s,.!?]+?)(?:이?야|파)?(?: [^?]*)?\?/u,
  ja: /(?<one>[^\s、。？?！はがを]{1,8}?)(?:派)?(?:と|か、?|？それとも|ですか？それとも)(?<other>[^\s、。？?！はがを]{1,8}?)(?:派)?(?:、|なら|だったら|では|だと|って|の)*(?:どっち|どちら)[^。]*[?？]/u,
  zh: /(?<one>[^，。！？?]+)还是(?<other>[^，。！？?呢啊]{1,5})[呢啊]?[?？]/u,
  'zh-TW': /(?<one>[^，。！？?]+)還是(?<other>[^，。！？?呢啊]{1,5})[呢啊]?[?？]/u,
};
/** In words: what is longer is no mere matter of taste. */
const MOST_WORDS = 3;
const MOST_SIGNS = 3;
const PEOPLE = ['man', 'woman', 'boy', 'girl', 'child'];

/** The two things between which a question lets somebody choose. */
export function choicesIn(
  book: Book,
  question: string,
  language: LanguageCode,
): { one: string; other: string } | undefined {
  const found = OR[language].exec(question)?.groups;
  if (!found || book.findWord(question, PEOPLE)) return undefined;
  const [before, other] = [found.one!.trim(), found.other!.trim()];
  // "You like to drink tea or coffee" has no gaps between its words.
  if (/^zh/.test(language))
    return { one: before.length > MOST_SIGNS ? before.slice(-other.length) : before, other };
  const words = other.split(' ');
  if (words.length > MOST_WORDS) return undefined;
  const all = before.split(' ');
  // "A cat or a dog" begin alike.
  const isAlike = all.at(-words.length)?.toLowerCase() === words[0]!.toLowerCase();
  return { one: all.slice(isAlike ? -words.length : -1).join(' '), other };
}
