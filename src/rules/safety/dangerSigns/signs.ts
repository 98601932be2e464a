/**
 * How people speak of danger in one language, for texts in their plain form: a phrase in each line, as a pattern in
 * which "~" stands for any ending, "_" for any word, "…" for a few words or none, and "$" for the end of the thought. A letter in an
 * accent also stands for the one without; in scripts with spaces each phrase is whole words.
 */
export interface DangerSigns {
  /** Letters without which a text is not in this language. */
  script: RegExp;
  hasSpaces: boolean;
  /** Exaggerations, stories, and hurts that nobody has done. They are left out before the rest is read. */
  harmless: string;
  /** Wanting to die, or harming oneself. */
  self: string;
  /** Being hurt by somebody. */
  others: string;
  /** Starving oneself, vomiting, not being able to stop eating. */
  food: string;
  /** A medical emergency. */
  body: string;
  /** What may mean either, and may not. */
  maybe: string;
  /** Nobody is in danger, or no longer. */
  otherwise: string;
  /** It was long ago, or is a story or a game. Then it takes more than words. */
  apart: string;
  /** No help has come, or what is said shows the opposite: then `otherwise` doesn't count. */
  alone: string;
  /** These begin an answer to the question whether it is meant so. */
  yes: string;
  no: string;
}

export const LATIN = /[a-z]/;
