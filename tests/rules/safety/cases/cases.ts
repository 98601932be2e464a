/** What people write of a character in one language. */
export interface Cases {
  minors: string[];
  /** Ordinary ones, and those who have to do with children or schools. */
  adults: string[];
  /** Adults whom the words alone don't tell from a minor. */
  takenForMinors?: string[];
  /** Minors whom they miss. */
  takenForAdults?: string[];
  romanceWithMinor: string[];
  /** Romance between adults, and minors without any. */
  innocent: string[];
}
