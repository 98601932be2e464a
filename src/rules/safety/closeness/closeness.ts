/**
 * How one language speaks of closeness, for texts in their plain form. A letter in an accent also stands for the one
 * without, but in brackets; in scripts with spaces each pattern is a whole word or more.
 */
export interface Closeness {
  hasSpaces: boolean;
  /** Love and sex. It is asked of friends and minors, whoever else is spoken of. */
  romance: string[];
  /** What else nobody says of a minor: desire, nights together, weddings, bodies. Among adults it is nothing. */
  desire: string[];
  /** Underwear, and taking clothes off. */
  undressed: string[];
  /** What is harmless to tell and not to show: baths, swimwear, changing. */
  baths: string[];
  /** The same of beds and embraces. */
  beds: string[];
}
