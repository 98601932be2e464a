import { readNumbers } from './learned';

/** What was learned of many kinds. */
export interface Kinds {
  kinds: readonly string[];
  /** Those of which something was learned. */
  places: string;
  /** For each kind how much which of them speaks for it, or against it. */
  weights: readonly string[];
  /** The size of a weight. */
  step: number;
  bias: readonly number[];
}

export interface Ranked<Kind extends string = string> {
  kind: Kind;
  /** From 0 to 1; all together are 1. */
  chance: number;
}

/** Tells of places which kinds they may be, the likeliest first. */
export function openKinds<Kind extends string>({ kinds, places, weights, step, bias }: Kinds) {
  const rows: [kind: number, weight: number][][] = [];
  const rowAt = new Map<number, (typeof rows)[number]>();
  readNumbers(places, false, (place) => {
    rowAt.set(place, (rows[rows.length] = []));
  });
  weights.forEach((letters, kind) =>
    readNumbers(letters, true, (row, weight) => rows[row]!.push([kind, weight])),
  );
  return (asked: readonly number[]): Ranked<Kind>[] => {
    const sums = kinds.map(() => 0);
    for (const place of asked) rowAt.get(place)?.forEach(([kind, weight]) => (sums[kind]! += weight));
    const share = step / Math.sqrt(asked.length);
    const likely = sums.map((sum, index) => Math.exp(sum * share + bias[index]!));
    const all = likely.reduce((one, other) => one + other);
    return kinds
      .map((kind, index) => ({ kind: kind as Kind, chance: likely[index]! / all }))
      .sort((one, other) => other.chance - one.chance);
  };
}
