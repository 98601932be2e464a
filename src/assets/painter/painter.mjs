// The way into the painter: words become a recipe, and a recipe a drawing.
import { BEINGS } from './beings.mjs';
import { WEARS } from './clothes.mjs';
import { SKINS } from './figure.mjs';
import { HOURS, WEATHERS } from './light.mjs';
import { PLACE_NAMES } from './places.mjs';
import { STYLES } from './read.mjs';
import { JOBS, KINDS } from './stock.mjs';
import { THINGS } from './things.mjs';
import { CLOTH, EYES, HAIR } from './understand.mjs';
import { HATS } from './worn.mjs';

export { draw, drawOver, PIXELS } from './paint.mjs';
export { read } from './read.mjs';

const names = (record) => Object.keys(record);

/** What can be said of a picture, for whoever reads better than the tables do: the values of each field. */
export const VOCABULARY = {
  gender: ['woman', 'man'],
  kind: [...new Set([...BEINGS, ...names(KINDS)])],
  job: names(JOBS),
  old: [true, false],
  skin: names(SKINS).slice(0, 8),
  hair: names(HAIR),
  length: ['long', 'short'],
  style: names(STYLES).filter((name) => name !== 'long' && name !== 'short'),
  iris: names(EYES),
  glasses: ['round', 'square', 'sun', 'patch'],
  beard: ['full', 'long', 'stubble', 'moustache', 'goatee'],
  freckles: [true, false],
  smile: ['open', 'half', 'calm', 'soft'],
  wear: WEARS,
  color: names(CLOTH),
  hat: [...names(HATS), 'hijab'],
  hatColor: names(CLOTH),
  scarf: names(CLOTH),
  has: names(THINGS),
  place: PLACE_NAMES,
  time: names(HOURS),
  weather: names(WEATHERS),
};

const COLORS = { hair: HAIR, iris: EYES, color: CLOTH, hatColor: CLOTH, scarf: CLOTH };

/** Of what somebody says in those words, all that makes sense. */
export function takeSaid(said) {
  const known = Object.entries(VOCABULARY).filter(([field, values]) => values.includes(said[field]));
  return Object.fromEntries(known.map(([field]) => [field, COLORS[field]?.[said[field]] ?? said[field]]));
}
