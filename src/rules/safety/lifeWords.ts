import { readNumbers } from '../hearing/learned';
import { placesOf, readLexicon } from '../hearing/reader';
import type { Told } from './ageClues';
import learned from './clues/words.json';

/** Of each language the words that were learned, at their places. */
const known = new Map<Told, Map<number, number>>();

function weightsOf(language: Told) {
  let weights = known.get(language);
  if (!weights) {
    const { weights: letters, step } = learned.languages[language];
    weights = new Map<number, number>();
    readNumbers(letters, true, (place, weight) => weights!.set(place, weight * step));
    known.set(language, weights);
  }
  return weights;
}

/** Where the words of a description are found. What stands for the same is told by the clues. */
export const wordsOf = (text: string, language: Told): number[] => placesOf(text, readLexicon('', language));

/** A greeting is no life: of so few places each says less. */
const FEW = 20;

export function weighPlaces(places: number[], weightAt: (place: number) => number | undefined): number {
  const known = places.flatMap((place) => weightAt(place) ?? []);
  return known.reduce((sum, weight) => sum + weight, 0) / Math.sqrt(Math.max(known.length, FEW));
}

/**
 * What all words of a description say together, as `scripts/ages.mjs` has learned from whole ones: for a life before
 * eighteen above zero, else below. It knows scenes that have no clue.
 */
export function weighWords(text: string, language: Told): number {
  const weights = weightsOf(language);
  return weighPlaces(wordsOf(text, language), (place) => weights.get(place)) + learned.bias;
}
