import { FIRST_LESSONS, LESSONS, PHRASES, type Question, type QuestionId, type Sentence } from './course';
import { findWord, type Entry } from './dictionary';
import { EXAMPLE_NAME } from './hear';
import type { Pen } from './pen';
import type { Kind } from './words';

/* The way through the lessons. Nothing is kept of it: what was said tells how far somebody is. */

export const LESSON_SIZE = Object.keys(LESSONS[0]).length;
export const COURSE = LESSONS.flatMap((lesson) => Object.entries(lesson) as [QuestionId, Question][]);

const beginning = (text: string) => text.replace(/。$/, '');

export interface Place {
  /** Of the last question; below 0 when there was none. */
  at: number;
  /** It was asked in easier words. */
  isShort: boolean;
  /** The lesson has ended since. */
  isOver: boolean;
}

export function findPlace(said: string[], { write }: Pen): Place {
  const latest = said.at(-1) ?? '';
  const isOver = [PHRASES.end, PHRASES.goodbye].some((phrase) =>
    latest.includes(beginning(write(phrase).text)),
  );
  const sentences = COURSE.flatMap(([, { says, short }], at) => [
    { at, isShort: false, text: beginning(write(says).text) },
    { at, isShort: true, text: beginning(write(short).text) },
  ]).sort((one, other) => other.text.length - one.text.length);
  for (const text of [...said].reverse()) {
    const found = sentences.find((sentence) => text.includes(sentence.text));
    if (found) return { at: found.at, isShort: found.isShort && text === latest, isOver };
  }
  return { at: -1, isShort: false, isOver };
}

/** Nobody is asked for a name that they have told. */
export function findNext({ at }: Place, level: string, hasName: boolean): number {
  const next = at < 0 ? (FIRST_LESSONS[level] ?? 0) * LESSON_SIZE : (at + 1) % COURSE.length;
  return hasName && COURSE[next]![0] === 'name' ? next + 1 : next;
}

const SMALL: Kind[] = ['particle', 'interjection', 'before', 'help'];
const ASKING = /^(?:何|だれ|どこ|どちら|どう|いくつ)/;

/** Says something by itself. */
export const isFull = ({ kind, word }: Entry) =>
  !SMALL.includes(kind) && !ASKING.test(word) && word !== EXAMPLE_NAME;

const fullWordsOf = (sentence: Sentence): Entry[] =>
  sentence
    .split(/[ ｜]/)
    .map((word) => findWord(word.replace(/[、。？]/g, '')))
    .filter(isFull);

export const withoutDoubles = (entries: Entry[]): Entry[] =>
  entries.filter(({ word }, index) => entries.findIndex((entry) => entry.word === word) === index);

/** The words of some questions and their answers. */
export const wordsOf = (from: number, to: number): Entry[] =>
  withoutDoubles(
    COURSE.slice(from, to).flatMap(([, { says, next }]) => [...fullWordsOf(says), ...fullWordsOf(next)]),
  );

/** Those that no question before them has. */
export function newWordsOf(from: number, to: number): Entry[] {
  const known = new Set(wordsOf(0, from).map(({ word }) => word));
  return wordsOf(from, to).filter(({ word, number }) => !known.has(word) && !number);
}

let examples: Map<string, Sentence> | undefined;

/** A sentence of the lessons in which a word stands, rather an answer than a question. */
export function exampleOf(word: string): Sentence | undefined {
  if (!examples) {
    const questions = COURSE.map(([, question]) => question).reverse();
    const sentences = [...questions.map(({ says }) => says), ...questions.map(({ next }) => next)];
    examples = new Map(
      sentences.flatMap((sentence) => fullWordsOf(sentence).map((entry) => [entry.word, sentence])),
    );
  }
  return examples.get(word);
}
