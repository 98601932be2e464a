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
import { withoutOthers } from './signs/others';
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

const END_OF_CLAUSE = /[,.;:!?()\n、。،]/g;
const END_OF_SENTENCE = /[.;!?\n。]/g;
/** In these languages a child whose age is told stays the subject behind a comma. */
const CHILD_WITH_AGE = /\d ?[岁歳才살세]/;
/** "When she was fifteen, she …": what happened then follows behind the comma. */
const SCENE =
  /^(?:when|at|als|mit|quand|lorsque?|à|cuando|a los|quando|aos|waktu|ketika|saat|khi|lúc|عندما|حين)(?!\p{L})/u;

/** The places of the stretches that romance follows in the same breath. */
function findRomantic(read: string, around: RegExp): Set<number> {
  const ends = new Map<RegExp, number>();
  const breaths = new Map<number, number[]>();
  for (const { index, 0: stretch } of read.matchAll(around)) {
    const mark = CHILD_WITH_AGE.test(stretch) ? END_OF_SENTENCE : END_OF_CLAUSE;
    const isScene = SCENE.test(stretch) && read[index + stretch.length] === ',';
    mark.lastIndex = index + stretch.length + Number(isScene);
    const known = ends.get(mark) ?? -1;
    const end = known >= mark.lastIndex ? known : (mark.exec(read)?.index ?? read.length);
    ends.set(mark, end);
    const places = breaths.get(end) ?? [];
    places.push(index);
    breaths.set(end, places);
  }
  const romantic = new Set<number>();
  for (const [end, places] of breaths) {
    // What follows the last of them follows all: a breath may be as long as a text without any stop.
    let [from, to] = [0, places.length];
    while (from < to) {
      const middle = (from + to) >> 1;
      if (speaksOfRomance(read.slice(places[middle], end))) from = middle + 1;
      else to = middle;
    }
    places.slice(0, from).forEach((place) => romantic.add(place));
  }
  return romantic;
}

/** Without the memories of an adult and the children around one, unless romance follows in the same breath. */
function withoutHarmless(text: string, signs: Signs): string {
  const { past, around } = tableOf(signs);
  const read = markYears(signs.read(text)).replace(past, ' ');
  const romantic = findRomantic(read, around);
  return read.replace(around, (stretch: string, ...rest: unknown[]) =>
    romantic.has(rest.find((part) => typeof part === 'number') as number) ? stretch : ' ',
  );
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

/** Whether it is said of the one who is described, and not perhaps of somebody else or of the past. */
export const isCalledMinor = (text: string): boolean =>
  readingsOf(text).some((reading) => hasSign(reading) && hasSign(withoutOthers(reading)));
