import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import type { Line } from './phrasebook';

/** What the names in braces stand for. */
export type Known = Partial<Record<string, string>>;

const PLACE = /\{(\w+)\}/g;

/** The last sentence of a line, when it is a question. */
const ASKS_ON = /(?:^|(?<=[.!?。！？…:؛،] ?))[¿¡]?[^.!?。！？…:]+[?？؟]$/u;

/** What is said at once, the question at its end, and what follows whatever is answered to it. */
function partsOf(line: Line) {
  const [say = '', then] = line.split(' → ');
  const question = ASKS_ON.exec(say)?.[0] ?? '';
  const reaction = say.slice(0, say.length - question.length).trim();
  return { say, reaction, question: question.trim(), then };
}

export const sayOf = (line: Line) => partsOf(line).say;

export const asksOn = (line: Line) => !!partsOf(line).question;

/** A name at the beginning of a sentence begins as sentences do. */
export const fill = (text: string, known: Known): string =>
  text.replace(PLACE, (_place, name: string, at: number) => {
    const value = known[name] ?? '';
    return /(?:^|[.!?…] )[¡¿]?$/.test(text.slice(0, at))
      ? value.charAt(0).toUpperCase() + value.slice(1)
      : value;
  });

/** The question at its end, if it has one. */
export const questionOf = (line: Line) => partsOf(line).question;

/** What is said without the question that follows it. */
export const withoutQuestion = (line: Line): Line => partsOf(line).reaction;

/** Whether words of the user or of a profile may be said again by anybody to anybody. */
export const isHarmless = (text: string) => !speaksOfRomance(text) && !speaksOfMinor(text);

const patterns = new Map<string, RegExp>();

/** Finds a text that was said, whatever its names stood for. */
function isIn(text: string, said: string): number {
  if (!text.includes('{')) return said.lastIndexOf(text);
  let pattern = patterns.get(text);
  if (!pattern) {
    const source = text.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(PLACE, '[^]{1,300}?');
    pattern = new RegExp(source, 'iu');
    patterns.set(text, pattern);
  }
  return said.search(pattern);
}

/** Says something of its own, beside names that are filled in. */
const saysMore = (text: string) => /\p{L}/u.test(text.replace(PLACE, ''));

/** Something may have been said between its parts. */
export function saidAt(line: Line, said: string): number {
  const { say, reaction, question } = partsOf(line);
  const told = saysMore(reaction) ? reaction : reaction ? say : question;
  return saysMore(told) ? isIn(told, said) : -1;
}

/** What follows the last of the lines in this message that expects an answer. */
export function followUp(message: string, lines: readonly Line[]): Line | undefined {
  let latest = -1;
  let next: string | undefined;
  for (const line of lines) {
    const { reaction, question, then } = partsOf(line);
    // Several lines may end with the same question.
    const isSaid = !!then && !!question && (!reaction || isIn(reaction, message) >= 0);
    const at = isSaid ? isIn(question, message) : -1;
    if (at <= latest) continue;
    latest = at;
    next = then;
  }
  return next;
}

/** How what it has just told goes on, for whoever asks more about it. */
export const tellOn = (message: string, lines: readonly Line[]): Line | undefined =>
  lines.map(partsOf).find(({ say, question, then }) => !question && !!then && isIn(say, message) >= 0)?.then;

/**
 * One of the lines that can be said and wasn't yet; when there is none, undefined. Where to begin differs from character
 * to character, so that two of them don't talk alike.
 */
export function pick(lines: readonly Line[], said: string, known: Known, start = 0): Line | undefined {
  const order = lines.map((_line, index) => lines[(index + start) % lines.length]!);
  return order.find(
    (line) => [...sayOf(line).matchAll(PLACE)].every(([, name]) => known[name!]) && saidAt(line, said) < 0,
  );
}
