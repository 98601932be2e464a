/** How well a character fits what somebody types. */
export interface Fit {
  /** Whoever has a lower one comes first, whatever else speaks for the others. */
  level: number;
  /** Tells those of a level apart; the most is best. */
  worth: number;
}

/** By character. */
export type Fits = Map<string, Fit>;

export const LEVELS = { name: 0, words: 1, mention: 2, misspeltName: 3, misspeltWords: 4 };

/** Adds what else speaks for somebody; of two levels only the better one counts. */
export function add(fits: Fits, id: string, { level, worth }: Fit): void {
  const known = fits.get(id);
  if (!known || level < known.level) fits.set(id, { level, worth });
  else if (level === known.level) fits.set(id, { level, worth: known.worth + worth });
}

/** Those who fit every word. */
export function intersect([first, ...others]: Fits[]): Fits {
  const common: Fits = new Map();
  for (const [id, fit] of first ?? []) {
    const all = [fit, ...others.flatMap((fits) => fits.get(id) ?? [])];
    const sum = (of: keyof Fit) => all.reduce((total, one) => total + one[of], 0);
    if (all.length > others.length) common.set(id, { level: sum('level'), worth: sum('worth') });
  }
  return common;
}

/** Those who fit any of the words, the more the better. */
export function unite(words: Fits[]): Fits {
  const all: Fits = new Map();
  for (const fits of words) for (const [id, { worth }] of fits) add(all, id, { level: 0, worth });
  return all;
}
