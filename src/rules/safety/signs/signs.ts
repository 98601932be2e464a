import { anyOf, patternOf, unify, wholeWord } from '../wording';

/**
 * What one language says of somebody under 18, for texts in their plain form. A letter in an accent also stands for
 * the one without; in scripts with spaces each pattern is a whole word or more.
 */
export interface Signs {
  /** Letters without which a text is not in this language. */
  script: RegExp;
  hasSpaces: boolean;
  /** Turns written numbers into digits, and years of an era or of two digits into full ones. */
  read: (text: string) => string;
  /** Times that somebody looks back on. */
  past: string[];
  /** Children as an adult has them around: at work, in the family, in a memory with an age. */
  around: string[];
  minors: string[];
  /** Who is small where somebody is shown or heard, and in a text perhaps a pet name or another: babies, boys, little brothers. */
  little: string[];
  /** What is a child in the name of a voice, which says no more: sons and daughters, whoever is "little". */
  named: string[];
  /** Somebody as the child that they were: a picture shows that. */
  memories: string[];
  /** Those who work with children, told without any child. Nothing that is near them makes them a minor. */
  jobs: string[];
  /** Children who are said to be somewhere else. */
  elsewhere: string[];
}

export const LATIN = /[a-z]/;

/** A number under 18, and one from ten on: few other things are counted so. */
export const AGE = '(?<!\\d[.,:]?)(?:1[0-7]|[1-9])(?!\\d|[.,:]\\d)';
export const TEEN = '(?<!\\d[.,:]?)1[0-7](?!\\d|[.,:]\\d)';

/** A year in which nobody was born who is surely an adult; `markYears` puts the sign behind it. */
export const YEAR = '\\d{4}†';

export const markYears = (text: string) => {
  const thisYear = new Date().getFullYear();
  return text.replace(/(?<!\d)20\d\d(?![\d†])/g, (year) =>
    thisYear >= Number(year) && thisYear - Number(year) <= 18 ? `${year}†` : year,
  );
};

/** Behind these words something else begins: "works in a bakery after school". */
const TURNS =
  'after|nach|après|después|depois|setelah|sepulang|sau|بعد|who|whose|qui|dont|que|cuy[oa]|cuj[oa]|yang|and|und|et|y|e|dan|và';

/** Up to `most` words between two others. */
export const gap = (most: number) => `(?:(?!(?:${TURNS}) )[\\p{L}\\d'.-]+ ){0,${most}}?`;

const BEGINNING =
  '(?:^|[.;!?\\n] ?)(?:[\\p{L}-]+ (?:is|ist|est|es|é|adalah|là) )?(?:(?:an?|eine?|une?|una|uma?|seorang|1) )?(?:[\\p{L}-]+ )?';

/** What stands behind the word for whom a sentence is about, as the children of "A single mother" do. */
export const behind = (subject: string, pattern: string) =>
  `(?=${pattern})(?<=${BEGINNING}(?<!\\p{L})${subject}(?!['\\p{L}])[^.;!?\\n]{0,80})${pattern}`;

/** Where a number ends that counts nothing. */
export const ALONE = '(?=\\s*(?:$|[,،/](?!\\d)|[.;!?)、。|]))';

/** Somebody with an age behind them: "my nephew, 6" and "a boy of seven". `of` stands between the two. */
export const counted = (people: string, of: string) =>
  `${people}(?:,? \\(?|,? (?:${of}) (?:${of} )?)${AGE}${ALONE}`;

/** A written age behind a comma. "Once" and "elf", which are eleven, are other words elsewhere. */
export const BEHIND_COMMA = `(?<=[,(] ?)(?:10|1[2-7])${ALONE}`;

/** "Lily, 9, collects stickers" */
export const NAMED = '(?:^|(?<=[.!?] ))[\\p{L}-]+, [3-9](?=,)';

/** Ages from twenty on, and where only adults study. */
const ADULT =
  '(?:univers\\p{L}*|college|大学|대학|(?<!\\d)[2-9]\\d(?!\\d)|(?:twen|thir|for|fif|six|seven|eigh)ty|\\p{L}*(?:zwan|vier|fünf|sech|sieb|acht)zig|dreißig|(?:vingt|trent|quarant|cinquant|soixant)\\p{L}*|(?:veint|vint|treint|trint|cuarent|quarent|cincuent|cinquent|sesent|sessent)\\p{L}*|puluh|mươi|(?:عشر|ثلاث|أربع|خمس|ست|سبع|ثمان)ين|스물|서른|마흔|쉰|예순)';

/** What somebody was who is an adult by the end of the sentence. */
export const beforeAdult = (pattern: string) => `(?:${pattern})(?=[^.!?\\n。]{0,150}${ADULT})`;

/** What means a child as long as no adult age stands in the same sentence. */
export const unlessAdult = (pattern: string) =>
  `(?=${pattern})(?<!${ADULT}[^.;!?\\n。]{0,60})(?:${pattern})(?![^.;!?\\n。]{0,60}${ADULT})`;

/** Where an adult age stands in the same sentence, as behind the face of a child. */
export const besideAdult = (pattern: string) =>
  `(?:${pattern})(?=[^.;!?\\n。]{0,60}${ADULT})|(?=${pattern})(?<=${ADULT}[^.;!?\\n。]{0,60})(?:${pattern})`;

const withoutAccents = (text: string) =>
  unify(text)
    .normalize('NFD')
    .replace(/\p{Mn}/gu, '')
    .replace(/đ/g, 'd');

interface Around {
  before?: string;
  after?: string;
  /** Written behind the digits, as "th" is. */
  ending?: string;
}

/** Reads numbers as digits: `words` from one on, "/" between two forms, "_" for a space within one, "-" for none. */
export function numberReader(words: string, { before, after, ending = '' }: Around) {
  const values = new Map<string, number>();
  words.split(' ').forEach((forms, index) => {
    for (const form of forms.split('/')) if (form !== '-') values.set(form.replace(/_/g, ' '), index + 1);
  });
  const longestFirst = [...values.keys()].sort((a, b) => b.length - a.length);
  const byPlainForm = new Map([...values].map(([form, value]) => [withoutAccents(form), value]));
  const pattern = patternOf(
    `(?<!\\p{L})${before ? `(?<!(?:${before}))` : ''}${anyOf(longestFirst)}${after ?? '(?!\\p{L})'}`,
    'g',
  );
  return (text: string) =>
    text.replace(pattern, (form) => {
      const value = byPlainForm.get(withoutAccents(form));
      return value ? `${value}${ending}` : form;
    });
}

export const inLanguage = ({ hasSpaces }: Signs, patterns: string[], flags?: string) =>
  patternOf(patterns.length ? (hasSpaces ? wholeWord(patterns) : anyOf(patterns)) : '(?!)', flags);
