import type { LanguageCode } from '@/constants/languages';

/** A language in which models are told things, with what the app calls them in it. */
export interface Language {
  code: LanguageCode;
  /** Gives the text of a key; undefined when there is none. */
  translate: (key: string) => string | undefined;
}
