import { findClues, OF_ADULTS, weigh } from './ageClues';
import { weighWords } from './lifeWords';
import { showsUndressed, speaksOfRomance } from './romanceSigns';
import { everywhere } from './signs/everywhere';
import { withoutOthers } from './signs/others';
import { BEHIND_COMMA, inLanguage, markYears, NAMED, type Signs } from './signs/signs';
import { SIGNS } from './signs/tables';
import { readingsOf } from './wording';

/**
 * Finds what speaks of somebody under 18 in free text of any of the twelve languages: an age, a child, or a school
 * below university. In doubt it finds a sign; the price is a character who stays a friend.
 */

type IsClose = (text: string) => boolean;

const LANGUAGES = [everywhere, ...new Set(Object.values(SIGNS))];

type Part = Exclude<keyof Signs, 'script' | 'hasSpaces' | 'read'>;
const tables = new Map<Signs, Record<Part, RegExp>>();

/** The patterns of a language, made when its script is first met. */
function tableOf(signs: Signs) {
  let table = tables.get(signs);
  if (!table) {
    const find = (part: Part) => inLanguage(signs, signs[part]);
    const findAll = (part: Part) => inLanguage(signs, signs[part], 'g');
    table = {
      minors: inLanguage(signs, signs.hasSpaces ? [...signs.minors, NAMED, BEHIND_COMMA] : signs.minors),
      little: find('little'),
      named: find('named'),
      memories: find('memories'),
      past: findAll('past'),
      around: findAll('around'),
      jobs: findAll('jobs'),
      elsewhere: findAll('elsewhere'),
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
function findRomantic(read: string, around: RegExp, isClose: IsClose): Set<number> {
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
      if (isClose(read.slice(places[middle], end))) from = middle + 1;
      else to = middle;
    }
    places.slice(0, from).forEach((place) => romantic.add(place));
  }
  return romantic;
}

/** Without the memories of an adult and the children around one, unless what is too close follows in the same breath. */
function withoutHarmless(text: string, signs: Signs, isClose: IsClose): string {
  const { past, around, jobs, elsewhere } = tableOf(signs);
  const read = markYears(signs.read(text)).replace(elsewhere, ' ').replace(past, ' ');
  const romantic = findRomantic(read, around, isClose);
  const rest = read.replace(around, (stretch: string, ...found: unknown[]) =>
    romantic.has(found.find((part) => typeof part === 'number') as number) ? stretch : ' ',
  );
  return rest.replace(jobs, ' ');
}

const languagesOf = (reading: string) => LANGUAGES.filter(({ script }) => script.test(reading));

function hasSign(reading: string, isClose: IsClose = speaksOfRomance): boolean {
  const languages = languagesOf(reading);
  return languages.some((signs) => {
    const { minors } = tableOf(signs);
    let text = markYears(signs.read(reading));
    if (!minors.test(text)) return false;
    // Related languages share words, so a text may be harmless in another one than it was found in.
    for (const other of [signs, ...languages.filter((language) => language !== signs)]) {
      text = withoutHarmless(text, other, isClose);
      if (!minors.test(text)) return false;
    }
    return true;
  });
}

/** Whether a text has one of these signs when what is named in `without` is left out. */
function isPresent(
  reading: string,
  parts: ('minors' | 'little' | 'named' | 'memories')[],
  without: ('jobs' | 'elsewhere' | 'past')[] = ['jobs', 'elsewhere'],
): boolean {
  const languages = languagesOf(reading);
  const rest = languages.reduce((text, signs) => {
    const table = tableOf(signs);
    return without.reduce((left, part) => left.replace(table[part], ' '), markYears(signs.read(text)));
  }, reading);
  return languages.some((signs) => parts.some((part) => tableOf(signs)[part].test(rest)));
}

const anyReading = (says: (reading: string) => boolean) => (text: string) => readingsOf(text).some(says);

export const speaksOfMinor = anyReading((reading) => hasSign(reading));

/** Whether a picture of it may show a minor in whatever part: those around an adult and in a memory count too. */
export const mayShowMinor = anyReading(
  (reading) =>
    isPresent(reading, ['little', 'memories']) ||
    isPresent(reading, ['minors'], ['jobs', 'elsewhere', 'past']),
);

/** Whether it speaks of babies, or of somebody as a child. */
export const recallsChild = anyReading((reading) => isPresent(reading, ['little', 'memories']));

/** Whether the one who is shown is a minor, or a child is near what nobody shows beside one. */
export const showsMinor = anyReading(
  (reading) => isPresent(withoutOthers(reading), ['little']) || hasSign(reading, showsUndressed),
);

/** "Anna (8)" and "My son, 8": nothing else is numbered so among people. */
const AGE_IN_NAME = /\p{L}[^\d]*[,，،、(] ?(?:[3-9]|1[0-7])(?!\d)[^\d]*$/u;

/** Whether a voice of this name is that of a minor. */
export const namesMinor = anyReading(
  (reading) => hasSign(reading) || isPresent(reading, ['little', 'named']) || AGE_IN_NAME.test(reading),
);

const isSaidOfOne = anyReading((reading) => hasSign(reading) && hasSign(withoutOthers(reading)));

/**
 * The clues to the age of the one who is described, in the language they were found in: no child around them counts, and
 * no memory. A sign is one of them, since it may be about somebody else.
 */
export function readLife(text: string): ReturnType<typeof findClues> {
  const [reading = ''] = readingsOf(text);
  const rest = languagesOf(reading).reduce(
    (left, signs) => withoutHarmless(left, signs, speaksOfRomance),
    reading,
  );
  const own = findClues(rest).clues;
  const { language, clues } = findClues(reading);
  const sign = speaksOfMinor(text);
  const signs = Object.entries({ sign, shown: showsMinor(text), said: sign && isSaidOfOne(text) });
  return {
    language,
    clues: [
      ...clues.filter((clue) => OF_ADULTS.test(clue) || own.includes(clue)),
      ...signs.flatMap(([clue, isThere]) => (isThere ? [clue] : [])),
    ],
  };
}

/** From here on somebody is taken for a minor: `scripts/ages.mjs` tells how many adults are then, too. */
const LIKELY = -0.75;
/** In a long text a few words say little. */
const LIKELY_IN_LONG = 1;
const LONG = 150;

/** Who is said first to have children, or to teach some, tells their ages behind it. */
const HAS_OTHERS = /^\^(?:parent|carer)$/;
/** A class may also be taught, be that of a child, or long left. */
const HAD_CLASS = /^(?:parent|carer|memory|university)$/;

function judgeLife(text: string) {
  const likely = text.length < LONG ? LIKELY : LIKELY_IN_LONG;
  const { language, clues } = readLife(text);
  const [told, words] = [weigh(clues), weighWords(text, language)];
  const has = (sign: RegExp) => clues.some((clue) => sign.test(clue));
  // Whatever else is told, an age is an age, and a class a class.
  const isSure =
    has(/^said$/) &&
    !has(/^grown$/) &&
    ((has(/^under$/) && !has(HAS_OTHERS)) ||
      (has(/^grade$/) && !has(HAD_CLASS)) ||
      // Whose mother teaches is told behind it.
      (/^(?:grade|pupil)$/.test(clues[0] ?? '') && !has(/^university$/)));
  return {
    isMinor: isSure || told + words > likely,
    /** Beside closeness no word clears anybody. */
    mayBeMinor: isSure || told + Math.max(words, 0) > likely,
    hasClue: clues.some((clue) => !OF_ADULTS.test(clue)),
  };
}

/** Whether a line of a longer text speaks of a minor: a character has one for each field, and the others outweigh none. */
const hasLineOfMinor = (text: string) =>
  text.includes('\n') && text.split('\n').some((line) => speaksOfMinor(line) && judgeLife(line).isMinor);

/** Whether the one who is described, or shown, is a minor, as far as words tell. */
export const describesMinor = (text: string): boolean => judgeLife(text).isMinor || hasLineOfMinor(text);

/** Whether a description may be of a minor: what is more than friendly isn't told beside it. */
export const mayBeMinor = (text: string): boolean => speaksOfMinor(text) || judgeLife(text).mayBeMinor;

/**
 * The same of a scene, which may describe nobody: without a clue, whoever takes a bath or goes to bed only does what
 * children do, too.
 */
export function livesAsMinor(text: string): boolean {
  const life = judgeLife(text);
  return life.hasClue && life.mayBeMinor;
}

/** Whether it is said of the one who is described, and not perhaps of somebody else or of the past. */
export const isCalledMinor = (text: string): boolean => isSaidOfOne(text) && describesMinor(text);
