/** Which signs the learner can read. */
const LEVELS = ['hiragana-only', 'hiragana-katakana', 'basic-kanji'] as const;
export type LearningLevel = (typeof LEVELS)[number];

/** Whoever has an unknown level can read the easiest signs. */
export const getLearningLevel = (level: unknown): LearningLevel =>
  LEVELS.find((known) => known === level) ?? LEVELS[0];
