// The way into the painter: words become a recipe, and a recipe a drawing.
import { BEINGS } from './beings.mjs';
import { WEARS } from './clothes.mjs';
import { SKINS } from './figure.mjs';
import { BREEDS, CREATURES } from './creatures.mjs';
import { HOURS, WEATHERS } from './light.mjs';
import { PLACE_NAMES } from './places.mjs';
import { EXTRA_NAMES } from './extras.mjs';
import { SMILES, TEETH_NAMES } from './face.mjs';
import { MARK_NAMES } from './marks.mjs';
import { CLOTH, EYES, HAIR } from './palette.mjs';
import { PRINT_NAMES } from './prints.mjs';
import { JOBS, KINDS } from './stock.mjs';
import { THINGS } from './things.mjs';
import { BUILDS, COVERS, FEATURES, HAIR_NAMES } from './traits.mjs';
import { understand } from './understand.mjs';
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
  glasses: ['round', 'square', 'sun', 'patch', 'up', 'low', 'sunup'],
  beard: ['full', 'long', 'braided', 'stubble', 'moustache', 'goatee'],
  marks: [...MARK_NAMES, ...TEETH_NAMES, ...names(FEATURES)],
  smile: SMILES,
  wear: WEARS,
  print: PRINT_NAMES,
  color: names(CLOTH),
  hat: [...names(HATS), ...COVERS.filter((name) => name !== 'headscarf')],
  hatColor: names(CLOTH),
  scarf: names(CLOTH),
  /** What they have on them besides. */
  extra: EXTRA_NAMES,
  has: names(THINGS),
  hasColor: names(CLOTH),
  /** An animal that is with them. */
  pet: names(KINDS).filter(
    (kind) => KINDS[kind].own && (!CREATURES[kind] || BREEDS.dog.includes(kind) || BREEDS.cat.includes(kind)),
  ),
  place: PLACE_NAMES,
  time: names(HOURS),
  weather: names(WEATHERS),
};

const COLORS = { hair: HAIR, iris: EYES, color: CLOTH, hatColor: CLOTH, scarf: CLOTH, hasColor: CLOTH };
/** Adults of every age. */
const isAge = (value) => Number.isInteger(value) && value >= 18 && value <= 110;

/**
 * What has too many values to name them: whoever tells of it uses English words of their own, which the table of words reads.
 */
const TOLD = {
  kind: 'which animal or being, if no person',
  job: 'the trade',
  marks: 'one thing on the face',
  wear: 'the clothes',
  hat: 'what is on the head',
  extra: 'one thing more that is worn',
  has: 'what is held',
  pet: 'the animal beside them',
  place: 'where they are',
};

const LISTED = names(VOCABULARY).filter((field) => !TOLD[field]);
const listOf = (field) => VOCABULARY[field].join(', ');
/** What to answer with, for a language model: small ones lose themselves in long lists. */
export const FIELDS = [
  ...[...new Set(LISTED.map(listOf))].map(
    (list) => `${LISTED.filter((field) => listOf(field) === list).join(', ')}: ${list}`,
  ),
  'These in one to three English words of your own:',
  ...Object.entries(TOLD).map(([field, what]) => `${field}: ${what}`),
].join('\n');

const LONGEST_WORDS = 60;
async function hear(field, words) {
  if (typeof words !== 'string' || VOCABULARY[field].includes(words)) return words;
  const { marks, extras, kind, pet, ...said } = await understand(words.slice(0, LONGEST_WORDS), 'en');
  return { ...said, kind, marks: marks?.[0], extra: extras?.[0].name, pet: kind ?? pet?.kind }[field];
}

/** Of what somebody says in those words, all that makes sense. */
export async function takeSaid(answer) {
  const heard = await Promise.all(
    names(TOLD).map(async (field) => [field, await hear(field, answer[field])]),
  );
  const said = { ...answer, ...Object.fromEntries(heard) };
  const known = Object.entries(VOCABULARY).filter(([field, values]) => values.includes(said[field]));
  const taken = known.map(([field]) => [field, COLORS[field]?.[said[field]] ?? said[field]]);
  const { marks, pet, extra, ...rest } = Object.fromEntries(taken);
  return {
    ...rest,
    ...(isAge(said.years) && { years: said.years }),
    ...(marks && { marks: [marks] }),
    ...(extra && { extras: [{ name: extra }] }),
    ...(pet && { pet: { kind: pet } }),
  };
}
