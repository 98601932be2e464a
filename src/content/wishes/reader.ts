import { SHARED_NAMES, type WishWords } from './words';

export const LETTER = '\\p{L}\\p{M}';
/** A word that begins as names do. */
export const CAPITAL = `\\p{Lu}[${LETTER}'’-]*\\.?`;

export const whole = (words = '(?!)') => new RegExp(`^(?:${words})$`, 'iu');
const apart = (words: string) => new RegExp(`(?<![${LETTER}])(?:${words})(?![${LETTER}])`, 'iu');
const begins = (words = '(?!)') => new RegExp(`^(?:${words})(?![${LETTER}])`, 'iu');

/** Somebody else, who is missed, or whose friend it is. */
const NOT_OTHERS: Record<WishWords['writing'], string> = {
  capitals: `(?![${LETTER}])`,
  words: `(?=$|[^${LETTER}]|[이가은는인님]|이고)(?!의|를|을)`,
  // 「マスターに聞いてほしい」 wishes for him.
  signs: '(?![をへ的]|[にと](?!.*(?:ほしい|欲しい|たい|ください))|の(?!医|海|剣|騎|探|刑|先|教|[「『、。]))',
};

/** Knows the words of a language; each pattern is made once. */
function makeReader(words: WishWords) {
  const { writing, people, woman, man, names, trades, titles, families, never, seems } = words;
  const persons = [woman, man, people, ...(writing === 'capitals' && titles ? [titles] : [])].join('|');
  const namesOf = (gender: 'female' | 'male') =>
    writing === 'capitals' ? [names[gender], ...SHARED_NAMES[gender]].join('|') : names[gender];
  const [listed, known, no, title] = [
    whole(`(?:\\p{L}{2,4}-)?(?:${persons})`),
    whole(`${namesOf('female')}|${namesOf('male')}`),
    whole(never),
    whole(titles),
  ] as const;
  const trade = new RegExp(`^(?:${trades ?? '(?!)'})$`, 'u');
  const before = writing === 'signs' ? '' : `(?<![${LETTER}])`;
  const given = `${names.female}|${names.male}`;
  return {
    words,
    /** At the end of what stands before a name. */
    person: new RegExp(`${before}(?:${persons})(?=\\.?$)`, 'iu'),
    isTitle: (word: string) => title.test(word.replace(/\.$/, '')),
    isListed: (word: string) => listed.test(word.replace(/\.$/, '')),
    isTrade: (word: string) => trade.test(word),
    isKnown: (name: string) => known.test(name) && !no.test(name),
    isNever: (name: string) => no.test(name),
    link: begins(` (?:${words.links ?? '(?!)'})`),
    article: begins(words.articles),
    own: begins(words.own),
    asks: words.asks ? new RegExp(`^.*?(?<![${LETTER}])(?:${words.asks})(?= )`, 'iu') : undefined,
    stop: words.breaks ? apart(words.breaks) : undefined,
    senior: writing === 'signs' ? new RegExp(words.senior, 'u') : apart(words.senior),
    sixty: writing === 'signs' ? new RegExp(words.sixty, 'u') : apart(words.sixty),
    genders: (['female', 'male'] as const).map((gender) => ({
      gender,
      says: new RegExp(`${before}(?:${gender === 'female' ? woman : man})${NOT_OTHERS[writing]}`, 'giu'),
      seems: begins(seems?.[gender]),
      pronoun: begins(words.pronouns?.[gender]),
      calls: whole(gender === 'female' ? woman : man),
      names: whole(namesOf(gender)),
      ends: new RegExp(`(?:${words.endings?.[gender] ?? '(?!)'})$`, 'iu'),
    })),
    /** Names that are made as names are, behind a word for somebody or alone. */
    signs: new RegExp(
      `^(?:.*?(?:${persons}))?(?:(?<titled>(?:${families})(?:${titles}))|(?<name>(?:${families})?(?:${given})|[老小阿][一-龠]|[一-龠]{2}(?=[姐哥叔姨]$))(?:${titles})?)$|(?:${persons})(?<full>(?:${families})[一-龠]{1,2}|[ァ-ヶー]{2,})$`,
      'u',
    ),
    titled: new RegExp(`^(?:${families ?? '(?!)'}) ?(?:${titles})$`, 'u'),
    /** Of a family that is known. */
    family: new RegExp(`^(?:${families ?? '(?!)'}) ?(?:[一-龠]{1,2}|[가-힣]{2}|[ぁ-んァ-ヶー]{2,4})$`, 'u'),
  };
}
export type Reader = ReturnType<typeof makeReader>;

const readers = new Map<WishWords, Reader>();
export function readerOf(words: WishWords): Reader {
  const reader = readers.get(words) ?? makeReader(words);
  readers.set(words, reader);
  return reader;
}
