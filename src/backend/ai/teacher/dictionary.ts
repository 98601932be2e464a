import { HEARD, SORTS_OF_TAUGHT } from './heard';
import { inflect, type Ending, type Role } from './inflect';
import { TAUGHT, type Kind } from './words';

/** A word in one of its forms. */
export interface Entry {
  /** As dictionaries have it. */
  word: string;
  text: string;
  reading: string;
  kind: Kind;
  role: Role;
  ending?: Ending;
  isTaught: boolean;
  /** In any language. */
  number?: string;
}

export const toHiragana = (text: string) =>
  text.replace(/[ァ-ヶ]/g, (letter) => String.fromCharCode(letter.charCodeAt(0) - 0x60));

const DIGITS = ['いち', 'に', 'さん', 'よん', 'ご', 'ろく', 'なな', 'はち', 'きゅう', 'じゅう'];
const HOURS = [
  'いち',
  'に',
  'さん',
  'よ',
  'ご',
  'ろく',
  'しち',
  'はち',
  'く',
  'じゅう',
  'じゅういち',
  'じゅうに',
];
const PEOPLE = ['ひとり', 'ふたり', 'さんにん', 'よにん', 'ごにん', 'ろくにん', 'しちにん', 'はちにん'];
const SIGNS = '一二三四五六七八九十';

export const toSigns = (number: number) =>
  (number > 19 ? SIGNS[Math.floor(number / 10) - 1]! : '') +
  (number > 9 ? '十' : '') +
  (number % 10 ? SIGNS[(number % 10) - 1]! : '');

function countingWords(): Entry[] {
  const entry = (kind: Kind, text: string, reading: string, number: string): Entry => ({
    ...{ word: text, text, reading, kind, number },
    role: 'plain',
    isTaught: true,
  });
  return [
    ...HOURS.flatMap((reading, index) => [
      entry('time', `${toSigns(index + 1)}時`, `${reading}じ`, `${index + 1}:00`),
      entry('time', `${toSigns(index + 1)}時半`, `${reading}じはん`, `${index + 1}:30`),
    ]),
    ...PEOPLE.map((reading, index) => entry('person', `${toSigns(index + 1)}人`, reading, `${index + 1}`)),
    ...DIGITS.slice(1, 9).map((reading, index) =>
      entry('thing', toSigns(10 * (index + 2)), `${reading}じゅう`, `${10 * (index + 2)}`),
    ),
  ];
}

/** As dictionaries have it, and as it is written. */
interface Listed {
  word: string;
  text: string;
  reading: string;
  kind: Kind;
  /** What it is, as far as verbs mind. */
  sorts: string[];
  /** Beginners hardly say it. */
  isRare: boolean;
  /** Nor do others: it only isn't a mistake. */
  isBookish?: boolean;
}

const entriesOf = ({ word, text: written, reading: read, kind }: Listed, isTaught: boolean): Entry[] => {
  const readings = inflect(read, kind, word, read);
  return inflect(written, kind, word, read).map(([text, role, ending], index) => ({
    ...{ word, text, kind, role, ending, isTaught },
    reading: readings[index]![0],
  }));
};

const kinds = Object.keys(TAUGHT) as Kind[];

function readList(list: string | undefined, kind: Kind): Listed[] {
  if (!list) return [];
  let sorts: string[] = [];
  return list.split(' ').flatMap((each) => {
    if (each.endsWith(':')) {
      sorts = each.slice(0, -1).split(',');
      return [];
    }
    const [text, said = text, word = text] = each.split('/') as [string, string?, string?];
    const reading = said.replace(/[!?]/, '');
    return [{ word, text, reading, kind, sorts, isRare: reading !== said, isBookish: said.startsWith('?') }];
  });
}

const sortsOfTaught = new Map(
  readList(SORTS_OF_TAUGHT, 'thing').map(({ word, sorts }) => [word, sorts] as const),
);

const listTaught = (kind: Kind): Listed[] =>
  Object.entries(TAUGHT[kind]).map(([word, reading]: [string, string]) => ({
    ...{ word, text: word, reading, kind },
    sorts: sortsOfTaught.get(word) ?? [],
    isRare: false,
  }));

export const listWords = (isTaught: boolean): Listed[] =>
  kinds.flatMap((kind) => (isTaught ? listTaught(kind) : readList(HEARD[kind], kind)));

interface Dictionary {
  all: Entry[];
  /** Those of the lessons, as they are written with kanji. */
  written: Map<string, Entry>;
  /** By how they are written or read, all in hiragana. */
  heard: Map<string, Entry[]>;
}

let dictionary: Dictionary | undefined;

function make(): Dictionary {
  const [taught, others] = [true, false].map((isTaught) =>
    listWords(isTaught).flatMap((listed) => entriesOf(listed, isTaught)),
  ) as [Entry[], Entry[]];
  const all = [...taught, ...countingWords(), ...others];
  const written = new Map<string, Entry>();
  const heard = new Map<string, Entry[]>();
  for (const entry of all) {
    if (entry.isTaught && !written.has(entry.text)) written.set(entry.text, entry);
    for (const key of new Set([entry.text, entry.reading].map(toHiragana))) {
      // A tooth sounds like a particle.
      if (/^[ぁ-ん]$/.test(key) && !entry.isTaught) continue;
      heard.set(key, [...(heard.get(key) ?? []), entry]);
    }
  }
  return { all, written, heard };
}

/** It is made when somebody first learns. */
export const getDictionary = (): Dictionary => (dictionary ??= make());

export function findWord(text: string): Entry {
  const entry = getDictionary().written.get(text);
  if (!entry) throw new Error(`The teacher doesn't know ${text}.`);
  return entry;
}
