import type { LanguageCode } from '@/constants/languages';

import type { Book } from './book';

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
/** "Or something", "or not": nothing else is offered. */
const NOTHING_ELSE =
  /^(?:so|was|wie|nicht|ned|net|nich|doch nicht|anything|something|what(?:ever)?|not|no|so what|nah|quoi|pas|non|quelque chose|algo|qu[eé]|nada|n[aã]o|o que|apa|ng?gak|tidak|không|gì|لا|شي|ماذا|إيه)(?: .*)?$/iu;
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
  if (NOTHING_ELSE.test(other)) return undefined;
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
