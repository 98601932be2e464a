import type { LanguageCode } from '@/constants/languages';
import { openKinds, type Kinds, type Ranked } from '@/rules/hearing/kinds';
import { readNumbers } from '@/rules/hearing/learned';

import type { Act } from './acts';
import { questionOf } from './lines';
import type { Line } from './phrasebook';
import type { LearnedPieces } from './pieces';
import { speakAs, speakLines } from './register';

/**
 * What people say, and what is answered to it (`scripts/ear/exchanges.mjs`). Each of a message's places moves it towards
 * the messages that want the same answer.
 */
interface Learned {
  /** Those that move a message. */
  places: string;
  /** How each of them does, two numbers in a letter. */
  vectors: string;
  /** Where the messages of each exchange lie, and behind them questions about the character itself. */
  middles: string;
  /** What each of these questions wants to know. */
  questions: string;
  /**
   * How many exchanges stand in each section, one after the other: "questions" that anybody is asked, "tips", "reactions" to what
   * somebody was told, "remarks", and what one of the makers' characters is asked, under its name.
   */
  sections: string;
  answers: string;
  /** What tells which act a message does. */
  acts: Kinds;
  /** Which of them the messages of each exchange do, by its place there. */
  does: string;
  /** For each act lines that suit whatever does it. */
  suited: Record<Act, Line[]>;
  /** What tells which piece of a message is best given back. */
  pieces: LearnedPieces;
}

export interface Exchange {
  /** How near the message lies, up to 1. */
  near: number;
  /** What its messages do. */
  act?: Act;
  answers: Line[];
  /** What the character is asked about itself, for which it has lines of its own. */
  question?: string;
  /** It was said to what the character told. */
  isReaction: boolean;
  /** It is for this character alone. */
  isOwn: boolean;
  /** Gives what somebody wants: a tip, an idea, a recipe. */
  isTip: boolean;
}

export interface Exchanges {
  /** Which act a message does, the likeliest first. */
  hearActs: (places: readonly number[]) => Ranked<Act>[];
  suited: Record<Act, Line[]>;
  pieces: LearnedPieces;
  /** The nearest ones for a character of this name, the nearest first; `isOwn`: among those that only it is asked. */
  find: (places: readonly number[], name: string, isOwn?: boolean) => Exchange[];
  /**
   * What is said to whatever somebody answers to a question at the end of this message. Some questions suit any message of
   * their act: then nobody knows what exactly was asked.
   */
  followUp: (message: string) => { line: Line; isGeneral: boolean } | undefined;
}

const languages: Record<LanguageCode, () => Promise<Learned>> = {
  ja: () => import('./exchanges/ja.json'),
  en: () => import('./exchanges/en.json'),
  fr: () => import('./exchanges/fr.json'),
  pt: () => import('./exchanges/pt.json'),
  ar: () => import('./exchanges/ar.json'),
  es: () => import('./exchanges/es.json'),
  de: () => import('./exchanges/de.json'),
  ko: () => import('./exchanges/ko.json'),
  zh: () => import('./exchanges/zh.json'),
  'zh-TW': () => import('./exchanges/zh-TW.json'),
  id: () => import('./exchanges/id.json'),
  vi: () => import('./exchanges/vi.json'),
};

const DIMENSIONS = 64;
const STEPS = 4;
const FIRST = '#'.charCodeAt(0);
/** So many may have been said already. */
const FOUND = 6;
const ANYBODY = ['questions', 'tips', 'reactions', 'remarks'];

function readVectors(letters: string): Int8Array {
  const values = new Int8Array(2 * letters.length);
  for (let at = 0; at < letters.length; at++) {
    const both = letters.charCodeAt(at) - FIRST;
    values[2 * at] = Math.floor(both / (2 * STEPS + 1)) - STEPS;
    values[2 * at + 1] = (both % (2 * STEPS + 1)) - STEPS;
  }
  return values;
}

function open(learned: Learned, isPolite: boolean): Exchanges {
  const does = learned.does.split(' ').map((place) => learned.acts.kinds[Number(place)] as Act);
  const rowAt = new Map<number, number>();
  readNumbers(learned.places, false, (place) => rowAt.set(place, rowAt.size));
  const moves = readVectors(learned.vectors);
  const middles = readVectors(learned.middles);
  const lengths = Float32Array.from({ length: middles.length / DIMENSIONS }, (_length, index) =>
    Math.hypot(...middles.subarray(index * DIMENSIONS, (index + 1) * DIMENSIONS)),
  );
  const answers = learned.answers.split('\n').map((lines) => speakAs(lines, isPolite).split('\t'));
  const questions = learned.questions.split(' ');
  const sectionAt = [...learned.sections.matchAll(/^(\d+) (.+)$/gm)].flatMap(([, count, section]) =>
    Array.from({ length: Number(count) }, () => section!),
  );

  const locate = (places: readonly number[]) => {
    const here = new Float32Array(DIMENSIONS);
    for (const place of places) {
      const from = (rowAt.get(place) ?? -1) * DIMENSIONS;
      if (from >= 0) for (let way = 0; way < DIMENSIONS; way++) here[way]! += moves[from + way]!;
    }
    return here;
  };

  const suited = speakLines(learned.suited, isPolite);
  let followed: Map<string, Line[]> | undefined;
  const general = new Set(Object.values(suited).flat());
  return {
    hearActs: openKinds<Act>(learned.acts),
    suited,
    pieces: learned.pieces,
    find(places, name, isOwn = false) {
      const here = locate(places);
      const length = Math.hypot(...here) || 1;
      const found: { index: number; near: number }[] = [];
      for (let index = 0; index < lengths.length; index++) {
        const section = sectionAt[index];
        if (section !== name && (isOwn || (section && !ANYBODY.includes(section)))) continue;
        let sum = 0;
        for (let way = 0; way < DIMENSIONS; way++) sum += here[way]! * middles[index * DIMENSIONS + way]!;
        const near = sum / (length * lengths[index]! || 1);
        if (found.length === FOUND && near <= found.at(-1)!.near) continue;
        const at = found.findIndex((each) => each.near < near);
        found.splice(at < 0 ? found.length : at, 0, { index, near });
        found.length = Math.min(found.length, FOUND);
      }
      return found.map(({ index, near }) => ({
        near,
        act: does[index],
        answers: answers[index] ?? [],
        question: questions[index - answers.length],
        isReaction: sectionAt[index] === 'reactions',
        isOwn: sectionAt[index] === name,
        isTip: sectionAt[index] === 'tips',
      }));
    },
    followUp(message) {
      if (!followed) {
        followed = new Map();
        for (const line of [...answers.flat(), ...general]) {
          const question = line.includes(' → ') && questionOf(line);
          if (question) followed.set(question, [...(followed.get(question) ?? []), line]);
        }
      }
      // Several may end in the same question.
      const lines = followed.get(questionOf(message)) ?? [];
      const line = lines.find((each) => message.includes(each.split(' → ')[0]!)) ?? lines[0];
      return line ? { line: line.split(' → ')[1]!, isGeneral: general.has(line) } : undefined;
    },
  };
}

/** For the book, which keeps them. */
export const loadExchanges = async (language: LanguageCode, isPolite: boolean): Promise<Exchanges> =>
  open(await languages[language](), isPolite);
