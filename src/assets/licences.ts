export interface Licence {
  /** Of all that it holds for. */
  names: string;
  text: string;
}

/** The build puts the list in the place of this word: see `scripts/licences.cjs`. */
const written: unknown = 'LICENCES';

export const licences = written as readonly Licence[];
