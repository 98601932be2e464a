import { speaksOfMinor } from '@/rules/safety/minorSigns';
import { speaksOfRomance } from '@/rules/safety/romanceSigns';

import type { Line } from './phrasebook';

/** What the names in braces stand for. */
export type Known = Partial<Record<string, string>>;

const PLACE = /\{(\w+)\}/g;

export const sayOf = (line: Line) => line.split(' → ')[0]!;

const canSay = (text: string, known: Known) => [...text.matchAll(PLACE)].every(([, name]) => known[name!]);

/** A name at the beginning of a sentence begins as sentences do. */
export const fill = (text: string, known: Known): string =>
  text.replace(PLACE, (_place, name: string, at: number) => {
    const value = known[name] ?? '';
    return /(?:^|[.!?…] )[¡¿]?$/.test(text.slice(0, at))
      ? value.charAt(0).toUpperCase() + value.slice(1)
      : value;
  });

/** Whether words of the user or of a profile may be said again by anybody to anybody. */
export const isHarmless = (text: string) => !speaksOfRomance(text) && !speaksOfMinor(text);

const patterns = new Map<string, RegExp>();

/** Finds a line that was said, whatever its names stood for, and these. */
function patternOf(text: string): RegExp {
  let pattern = patterns.get(text);
  if (!pattern) {
    const names = new Set<string>();
    const source = text.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(PLACE, (_place, name: string) => {
      if (names.has(name)) return `\\k<${name}>`;
      names.add(name);
      return `(?<${name}>[^]{1,300}?)`;
    });
    pattern = new RegExp(source, 'iu');
    patterns.set(text, pattern);
  }
  return pattern;
}

export const wasSaid = (line: Line, said: string) => patternOf(sayOf(line)).test(said);

/** What follows the last of the lines in this message that expects an answer. */
export function followUp(message: string, lines: Line[], known: Known): string | undefined {
  let latest = -1;
  let next: string | undefined;
  for (const line of lines) {
    const [say, then] = line.split(' → ');
    const found = then ? patternOf(say!).exec(message) : null;
    if (!found || found.index <= latest) continue;
    latest = found.index;
    next = fill(then!, { ...known, ...found.groups });
  }
  return next;
}

/**
 * One of the lines that can be said and wasn't yet; when there is none, undefined. Where to begin differs from
 * character to character, so that two of them don't talk alike.
 */
export function pick(lines: Line[], said: string, known: Known, start = 0): Line | undefined {
  const order = lines.map((_line, index) => lines[(index + start) % lines.length]!);
  return order.find((line) => canSay(line, known) && !wasSaid(line, said));
}
