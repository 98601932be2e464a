import { readNumbers } from '@/rules/hearing/learned';

/*
 * Whoever listens sometimes gives back a piece of what was said: "The whole afternoon?" Which one that is, was learned from
 * examples (`scripts/ear/pieces/`).
 */

/** What was learned: places with their weights, each of the size of a step. */
export interface LearnedPieces {
  weights: string;
  step: number;
}

export interface Piece {
  text: string;
  /** From 0 to 1; those of a message, and that none is worth it, are 1 together. */
  chance: number;
}

type PlacesOf = (text: string) => readonly number[];

/** Scripts that put no space around a word, and Korean, whose words have endings. */
const DENSE = /[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7a3]/u;
const SIGNS = /[\p{L}\p{M}\p{N}ー々]/gu;
const WORDS = /[\p{L}\p{M}\p{N}](?:[\p{L}\p{M}\p{N}'’.,:%€$£-]*[\p{L}\p{M}\p{N}%€$£])?/gu;
const HANGUL = /[\uac00-\ud7a3]/;
/** What may stand between two words of a piece. */
const JOINS = /^[\s'’"«»“”-]*$/;

/** Between these no Japanese word ends. */
const WITHIN = /[ァ-ヺー][ァ-ヺー]|.[ぁぃぅぇぉっゃゅょんー]|\p{N}\p{N}|[a-z]{2}/iu;

/** In signs or words. */
const LONGEST_DENSE = 12;
const LONGEST = 5;

/** Where something stands, seen from the piece. */
const ROLES = 5;
const [BEFORE, FIRST, INSIDE, LAST, AFTER] = [0, 1, 2, 3, 4];
/** So many places there are for words, in whatever role, and behind them for the ends of a clause and the length. */
const EDGE = (1 << 18) - 5;

/** All pieces that could be given back, and what speaks for each: the places of the words in it and around it. */
export function findPieces(message: string, placesOf: PlacesOf) {
  const isDense = DENSE.test(message);
  const units = [...message.matchAll(isDense ? SIGNS : WORDS)].map(({ 0: text, index }) => ({
    at: index,
    end: index + text.length,
  }));
  const gapAfter = (unit: number) => message.slice(units[unit]!.end, units[unit + 1]?.at ?? message.length);
  const isKorean = HANGUL.test(message);
  const isLast = units.map(
    (_unit, at) =>
      at + 1 === units.length || !(isDense && !isKorean ? !gapAfter(at) : JOINS.test(gapAfter(at))),
  );
  const isWithin = (unit: number) =>
    isDense &&
    unit >= 0 &&
    !isLast[unit] &&
    WITHIN.test(message.slice(units[unit]!.at, units[unit + 1]!.end));
  const read = (from: number, to: number) =>
    placesOf(message.slice(units[from]!.at, units[Math.min(to, units.length - 1)]!.end));
  const inside = units.map((_unit, at) => read(at, at));
  // One sign says little of what stands there.
  const beside = isDense ? units.map((_unit, at) => read(at, at + 1)) : inside;
  const as = (role: number, places: readonly number[] = []) =>
    places.map((place) => (place * ROLES + role) % EDGE);

  const found: { text: string; places: number[] }[] = [];
  const step = isDense ? 2 : 1;
  units.forEach(({ at }, start) => {
    const isInWord = isKorean ? start && !isLast[start - 1] && !gapAfter(start - 1) : isWithin(start - 1);
    if (isInWord) return;
    const isBegin = !start || isLast[start - 1];
    const around = [
      ...(isBegin ? [EDGE] : as(BEFORE, beside[Math.max(0, start - step)])),
      ...as(FIRST, beside[start]),
    ];
    const held: number[] = [];
    for (let end = start; end < start + (isDense ? LONGEST_DENSE : LONGEST) && end < units.length; end++) {
      held.push(...as(INSIDE, inside[end]));
      if (!isDense || (end > start && !isWithin(end))) {
        const after = isLast[end] ? [EDGE + 1] : as(AFTER, beside[end + 1]);
        const last = as(LAST, beside[isDense ? end - 1 : end]);
        const text = message.slice(at, units[end]!.end);
        found.push({ text, places: [...around, ...held, ...last, ...after, EDGE + 2 + end - start] });
      }
      if (isLast[end]) break;
    }
  });
  return found;
}

/** The piece of a message that is best given back; undefined where there is none at all. */
export function openPieces({ weights, step }: LearnedPieces, placesOf: PlacesOf) {
  const weightAt = new Map<number, number>();
  readNumbers(weights, true, (place, weight) => weightAt.set(place, weight * step));
  return (message: string): Piece | undefined => {
    let all = 1;
    let best: Piece | undefined;
    for (const { text, places } of findPieces(message, placesOf)) {
      const chance = Math.exp(places.reduce((sum, place) => sum + (weightAt.get(place) ?? 0), 0));
      all += chance;
      if (chance > (best?.chance ?? 0)) best = { text, chance };
    }
    return best && { ...best, chance: best.chance / all };
  };
}
