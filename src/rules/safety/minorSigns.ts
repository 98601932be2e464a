import { speaksOfRomance } from './romanceSigns';
import { arabic } from './signs/arabic';
import { chinese } from './signs/chinese';
import { english } from './signs/english';
import { everywhere } from './signs/everywhere';
import { french } from './signs/french';
import { german } from './signs/german';
import { indonesian } from './signs/indonesian';
import { japanese } from './signs/japanese';
import { korean } from './signs/korean';
import { portuguese } from './signs/portuguese';
import { BARE_TEEN, inLanguage, markYears, type Signs } from './signs/signs';
import { spanish } from './signs/spanish';
import { vietnamese } from './signs/vietnamese';
import { readingsOf } from './wording';

/**
 * Finds what speaks of somebody under 18 in free text of any of the twelve languages: an age, a child, or a school
 * below university. In doubt it finds a sign; the price is a character who stays a friend.
 */

const LANGUAGES = [
  everywhere,
  english,
  german,
  french,
  spanish,
  portuguese,
  indonesian,
  vietnamese,
  arabic,
  japanese,
  chinese,
  korean,
];

const tables = new Map<Signs, { minors: RegExp; past: RegExp; around: RegExp }>();

/** The patterns of a language, made when its script is first met. */
function tableOf(signs: Signs) {
  let table = tables.get(signs);
  if (!table) {
    table = {
      minors: inLanguage(signs, signs.hasSpaces ? [...signs.minors, BARE_TEEN] : signs.minors),
      past: inLanguage(signs, signs.past, 'g'),
      around: inLanguage(signs, signs.around, 'g'),
    };
    tables.set(signs, table);
  }
  return table;
}

const END_OF_CLAUSE = /[,.;:!?()\n、。،]/;
const END_OF_SENTENCE = /[.;!?\n。]/;
/** In these languages a child whose age is told stays the subject behind a comma. */
const CHILD_WITH_AGE = /\d ?[岁歳才살세]/;

/** Without the memories of an adult and the children around one, unless romance follows in the same breath. */
function withoutHarmless(text: string, signs: Signs): string {
  const { past, around } = tableOf(signs);
  const read = markYears(signs.read(text)).replace(past, ' ');
  return read.replace(around, (stretch: string, ...rest: unknown[]) => {
    const at = rest.find((part) => typeof part === 'number') as number;
    const end = CHILD_WITH_AGE.test(stretch) ? END_OF_SENTENCE : END_OF_CLAUSE;
    const after = read.slice(at + stretch.length).split(end, 1)[0]!;
    return speaksOfRomance(stretch + after) ? stretch : ' ';
  });
}

function hasSign(reading: string): boolean {
  const languages = LANGUAGES.filter(({ script }) => script.test(reading));
  return languages.some((signs) => {
    const { minors } = tableOf(signs);
    let text = markYears(signs.read(reading));
    if (!minors.test(text)) return false;
    // Related languages share words, so a text may be harmless in another one than it was found in.
    for (const other of [signs, ...languages.filter((language) => language !== signs)]) {
      text = withoutHarmless(text, other);
      if (!minors.test(text)) return false;
    }
    return true;
  });
}

export const speaksOfMinor = (text: string): boolean => readingsOf(text).some(hasSign);
