import { assertAgeRule, wordsOnMinor } from '@/rules/safety/ageRule';

export const ADULTS_ONLY = 'imageGeneration.error.adultsOnly';

/** The failure of a picture that would show somebody under 18. */
export class AdultsOnlyError extends Error {
  /** `about`: the author's words that are the reason. */
  constructor(readonly about: string) {
    super(ADULTS_ONLY);
  }
}

/** Pictures show adults, in whatever setting, and nothing romantic for whoever declares to be a minor. */
export function assertAdultsOnly(wish: object, profileAge: unknown): void {
  const words = wordsOnMinor(wish);
  if (words) throw new AdultsOnlyError(words);
  assertAgeRule(wish, profileAge);
}
