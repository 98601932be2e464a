import { getLexicon, nearTo, roughly } from './lexicon';
import { strip } from './mistakes';
import type { Part } from './parse';
import { kindOf, sortsOf, wordOf } from './phrases';

/* What the learned doubt looks at in each place of a sentence: the words there, and what they have to do with each other. */

/** A power of two, so great that those signs that matter seldom share a place. */
export const PLACES = 1 << 17;

function hash(text: string): number {
  let code = 0x811c9dc5;
  for (let at = 0; at < text.length; at++) code = Math.imul(code ^ text.charCodeAt(at), 0x01000193);
  code = Math.imul(code ^ (code >>> 15), 0x2c1b3c6d);
  return ((code ^ (code >>> 13)) >>> 0) & (PLACES - 1);
}

const isSmall = ({ piece, counted, isForeign }: Part) => !piece && !counted && !isForeign;
const isNoun = (part: Part) => !isSmall(part) && /^(?:noun|dependent)$/.test(part.piece?.opens ?? 'noun');

interface Described {
  name: string;
  sort: string;
}

/** Nobody has listed it, and it sounds or looks like a word that somebody has. */
const isAlmostKnown = (text: string) =>
  getLexicon().similar.has(roughly(text)) || nearTo(text).some((piece) => piece.text !== text);

/** A word by its name and by what it is; small words by themselves. */
function describe(part: Part): Described {
  if (isSmall(part)) return { name: part.text, sort: part.text };
  if (part.counted) return { name: `#${part.counted.sign}`, sort: `#${part.counted.sign}` };
  const { piece, text, to } = part;
  if (part.isQuoted) return { name: '「」', sort: '「」' };
  if (!piece) {
    const unknown = isAlmostKnown(text) ? '~' : `?${/[ァ-ヶ]/.test(text) ? 'ア' : ''}`;
    return { name: unknown, sort: unknown };
  }
  return {
    name: `${wordOf(part)}/${to}`,
    sort: `${kindOf(part)}:${sortsOf(part)[0]}/${to}${piece.isTurned ? '!' : ''}`,
  };
}

const EDGE: Described = { name: '^', sort: '^' };

function addNeighbours(spots: string[][], parts: Part[]) {
  const all = parts.map(describe);
  const at = (index: number) => all[index] ?? EDGE;
  spots.forEach((signs, index) => {
    const [first, before, here, next, last] = [-2, -1, 0, 1, 2].map((by) => at(index + by)) as [
      Described,
      Described,
      Described,
      Described,
      Described,
    ];
    signs.push(
      `=${here.name}`,
      `<${before.name} ${here.name}`,
      `<${before.sort} ${here.name}`,
      `<${before.name} ${here.sort}`,
      `<${before.sort} ${here.sort}`,
      `>${here.name} ${next.name}`,
      `>${here.name} ${next.sort}`,
      `>${here.sort} ${next.name}`,
      `>${here.sort} ${next.sort}`,
      `-${before.sort} ${here.sort} ${next.sort}`,
      `-${before.sort} ${here.name} ${next.name}`,
      `-${before.name} ${here.name} ${next.sort}`,
      `(${first.sort} ${before.sort} ${here.sort}`,
      `(${first.name} ${before.name} ${here.name}`,
      `)${here.sort} ${next.sort} ${last.sort}`,
      `)${here.name} ${next.name} ${last.name}`,
    );
  });
}

interface Phrase {
  noun: Part;
  mark: string;
  /** Where its small word stands. */
  at: number;
}

/** What is said with a verb or an adjective: each noun before it, with its small words. */
function addPhrases(spots: string[][], parts: Part[]) {
  let open: Phrase[] = [];
  for (let at = 0; at < parts.length; at++) {
    const part = parts[at]!;
    if (isSmall(part)) continue;
    let end = at + 1;
    while (end < parts.length && isSmall(parts[end]!) && parts[end]!.text !== '、') end++;
    const small = parts.slice(at + 1, end);
    const rest = small.map(({ text }) => text).join('');
    const isMade = !rest && /^(?:する|できる)$/.test(parts[end]?.piece?.word ?? '');
    const isSaid = /^(?:です|でし|だ|じゃ|では(?:な|あ))/.test(rest);
    if (isNoun(part) && !isSaid) {
      if (!isMade) open.push({ noun: part, mark: rest, at: small.length ? at + 1 : at });
      continue;
    }
    if (!isNoun(part) && !/^(?:verb|adjective)$/.test(part.piece!.opens)) continue;
    const before = parts[at - 1];
    const isOf = part.piece?.word === 'する' && before?.piece?.kind === 'deed';
    const word = isNoun(part) ? '=' : isOf ? wordOf(before) : wordOf(part);
    const turned = part.piece?.isTurned || /^(?:ら?れ|さ?せ)/.test(rest) ? '!' : '';
    const kind = (isNoun(part) ? '=' : isOf ? 'deed' : kindOf(part)) + turned;
    const marks = open.map(({ mark }) => mark).join(' ');
    spots[at]!.push(`m${marks} ${word}`, `m${marks} ${kind}`, `e${word} ${rest}`);
    for (const { noun, mark, at: place } of open) {
      const { sort } = describe(noun);
      spots[place]!.push(
        `f${mark} ${word}${turned}`,
        `f${sort} ${mark} ${word}`,
        `f${wordOf(noun)} ${mark} ${word}`,
        `f${sort} ${mark} ${kind}`,
        `f${wordOf(noun)} ${mark} ${kind}`,
        `f${mark} ${kind}`,
        `M${marks} ${mark} ${kind}`,
      );
      if (kindOf(noun) === 'time') spots[Math.min(end, parts.length) - 1]!.push(`t${wordOf(noun)} ${rest}`);
    }
    const isBefore = /^[VYAB]$/.test(parts[end - 1]!.to) && end < parts.length;
    open = open.filter(({ mark }) => /[はも]$/.test(mark) || (isBefore && mark === ''));
  }
}

/** Where no words are known, each sign is one. */
export const partsOf = (sentence: string, known: Part[]): Part[] =>
  known.length
    ? known
    : [...strip(sentence).plain].map((text, start) => ({ start, end: start + text.length, text, to: '' }));

/** For each part of a sentence what there is to see. */
export function spotsIn(sentence: string, known: Part[]): string[][] {
  const parts = partsOf(sentence, known);
  const spots = parts.map((): string[] => []);
  addNeighbours(spots, parts);
  if (known.length) addPhrases(spots, parts);
  return spots;
}

export const placesOf = (signs: string[]): number[] => [...new Set(signs.map(hash))];
