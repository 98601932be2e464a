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

const withoutAccents = (text: string) =>
  unify(text)
    .normalize('NFD')
    .replace(/\p{Mn}/gu, '')
    .replace(/đ/g, 'd');

/** From thirteen on a number at the end of a clause is an age; "once" and "elf" are other words elsewhere. */
export const BARE_TEEN = `(?<=\\p{L} )1[3-7]${ALONE}`;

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
  patternOf(hasSpaces ? wholeWord(patterns) : anyOf(patterns), flags);
