// The way into the painter: words become a recipe, and a recipe a drawing.
import { BEINGS } from './beings.mjs';
import { WEARS } from './clothes.mjs';
import { SKINS } from './figure.mjs';
import { HOURS, WEATHERS } from './light.mjs';
import { PLACE_NAMES } from './places.mjs';
import { SMILES } from './face.mjs';
import { MARK_NAMES } from './marks.mjs';
import { CLOTH, EYES, HAIR } from './palette.mjs';
import { JOBS, KINDS } from './stock.mjs';
import { THINGS } from './things.mjs';
import { BUILDS, HAIR_NAMES } from './traits.mjs';
import { HATS } from './worn.mjs';

export { draw, drawOver, PIXELS } from './paint.mjs';
export { read } from './read.mjs';

const names = (record) => Object.keys(record);

/** What can be said of a picture, for whoever reads better than the tables do: the values of each field. */
export const VOCABULARY = {
  gender: ['woman', 'man'],
  kind: [...new Set([...BEINGS, ...names(KINDS)])],
  job: names(JOBS),
  years: [25, 35, 45, 55, 65, 75],
  build: names(BUILDS),
  skin: names(SKINS).slice(0, 8),
  hair: names(HAIR),
  length: ['long', 'shoulder', 'short'],
  style: HAIR_NAMES,
  iris: names(EYES),
  glasses: ['round', 'square', 'sun', 'patch'],
  beard: ['full', 'long', 'stubble', 'moustache', 'goatee'],
  marks: MARK_NAMES,
  smile: SMILES,
  wear: WEARS,
  color: names(CLOTH),
  hat: [...names(HATS), 'hijab'],
  hatColor: names(CLOTH),
  scarf: names(CLOTH),
  has: names(THINGS),
  /** An animal that is with them. */
  pet: names(KINDS).filter((kind) => KINDS[kind].own),
  place: PLACE_NAMES,
  time: names(HOURS),
  weather: names(WEATHERS),
};

const COLORS = { hair: HAIR, iris: EYES, color: CLOTH, hatColor: CLOTH, scarf: CLOTH };
/** Adults of every age. */
const isAge = (value) => Number.isInteger(value) && value >= 18 && value <= 110;

/** Of what somebody says in those words, all that makes sense. */
export function takeSaid(said) {
  const known = Object.entries(VOCABULARY).filter(([field, values]) => values.includes(said[field]));
  const taken = known.map(([field]) => [field, COLORS[field]?.[said[field]] ?? said[field]]);
  const { marks, pet, ...rest } = Object.fromEntries(taken);
  return {
    ...rest,
    ...(isAge(said.years) && { years: said.years }),
    ...(marks && { marks: [marks] }),
    ...(pet && { pet: { kind: pet } }),
  };
}
