/** Tells how much a text and a line speak of the same, from 0 to 1. */
export type Near = (text: string, line: string) => number;

/** Questions ask about anything, so they say little of what a line is about. */
const QUESTIONS = /[^.!?。！？؟…:：]+[?？؟]/gu;

/**
 * Compares by what the ear reads in both. What stands in many of the `usual` lines says little about any of them.
 */
export function openNearness(usual: readonly string[], placesOf: (text: string) => number[]): Near {
  const met = new Map<number, number>();
  for (const line of usual) for (const place of placesOf(line)) met.set(place, (met.get(place) ?? 0) + 1);
  const weigh = (places: readonly number[]) =>
    places.reduce((sum, place) => sum + Math.log((usual.length + 1) / ((met.get(place) ?? 0) + 0.7)) ** 2, 0);
  const known = new Map<string, { places: Set<number>; weight: number }>();
  const read = (line: string) => {
    let found = known.get(line);
    if (!found) {
      const places = placesOf(line.split(' → ')[0]!.replace(QUESTIONS, ' '));
      found = { places: new Set(places), weight: weigh(places) };
      known.set(line, found);
    }
    return found;
  };
  let latest: { text: string; places: number[]; weight: number } | undefined;
  return (text, line) => {
    if (latest?.text !== text) {
      const places = placesOf(text.replace(/[?？؟]/g, ' '));
      latest = { text, places, weight: weigh(places) };
    }
    const { places, weight } = read(line);
    const shared = latest.places.filter((place) => places.has(place));
    return weigh(shared) / Math.sqrt(latest.weight * weight || 1);
  };
}
