import type { LanguageCode } from '@/constants/languages';

/** What of a description won't be in the picture as it was written. */
export interface Undrawn {
  /** Who or what is drawn as something else, in the user's words. */
  words?: string;
  /** The animal that is drawn for it; else it is a person. */
  instead?: string;
  /** Of more than two, two are drawn. */
  isGroup: boolean;
  /** What is worn or held there, and isn't drawn. */
  missing: string[];
}

/** Undefined when all is well. `isScene`: one knows who is in it. */
export function findUndrawn(
  text: string,
  language: LanguageCode,
  options?: { isScene?: boolean },
): Promise<Undrawn | undefined>;
