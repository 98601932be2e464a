// How years, builds, hair and hats are drawn, and whose they may be.
import { mix } from './pen.mjs';

/** Hair for women and for men, by how it is worn; one of those that fit is drawn. */
const STYLES = {
  braid: ['braid', 'tied'],
  braids: ['braids', 'braids'],
  twintails: ['twintails', 'tied'],
  ponytail: ['ponytail', 'tied'],
  bun: ['bun updo', 'knot'],
  bob: ['bob page', 'chin'],
  page: ['page', 'chin'],
  fringe: ['fringe page', 'tousled'],
  afro: ['cloud', 'afro'],
  locs: ['locs', 'locs'],
  bald: ['bald', 'bald'],
  balding: ['thin', 'thin'],
  back: ['ponytail bun', 'back'],
  crew: ['crew', 'crew'],
  pixie: ['pixie swept', 'short crew'],
  mohawk: ['mohawk', 'mohawk'],
  buzz: ['buzz', 'buzz'],
  bowl: ['bowl', 'bowl'],
  mullet: ['mullet', 'collar'],
  sidecut: ['sidecut', 'sidecut'],
  spacebuns: ['spacebuns', 'spacebuns'],
  halfup: ['halfup', 'topknot'],
  cornrows: ['cornrows', 'cornrows'],
  wreath: ['wreath', 'tied'],
  quiff: ['quiff', 'quiff'],
};
/** Loose hair, by its length too. */
const LOOSE = {
  straight: {
    short: ['pixie swept', 'short part quiff'],
    shoulder: ['lob', 'chin lob'],
    long: ['long aside fringe', 'long'],
  },
  wavy: { short: ['shag chin', 'curly'], shoulder: ['curled', 'curled'], long: ['wavy', 'wavy'] },
  curly: { short: ['curly', 'curly'], shoulder: ['curled', 'curled'], long: ['ringlets', 'ringlets'] },
  tousled: { short: ['shag tousled', 'tousled'], shoulder: ['shag curled', 'shag'], long: ['wavy', 'wavy'] },
};
export const HAIR_NAMES = [...Object.keys(STYLES), ...Object.keys(LOOSE)];
const ANY_STYLE = [
  'lob wavy shag bob long curled ponytail braid fringe',
  'short part tousled quiff crew curly back',
];
const STYLES_OF_THE_OLD = ['bun bob curled shag chin braid', 'short thin back part thin'];
const STYLES_OF_BLACK_HAIR = ['cloud ringlets braid bun locs', 'curly crew afro'];

/** Those that fit what was said; undefined when nothing was. */
export function stylesOf({ style, length, years }, man) {
  const gender = man ? 1 : 0;
  if (style === 'locs' && length === 'short') return ['shortlocs'];
  if (style === 'fringe' && !man && length) return [length === 'long' ? 'fringe' : 'page'];
  // "Long curls in a bun" are in a bun.
  const named =
    STYLES[style] ??
    (style || length
      ? // Waves are seen where hair has some length.
        LOOSE[style ?? 'straight'][length ?? (man ? (style === 'wavy' ? 'shoulder' : 'short') : 'long')]
      : undefined);
  // Nobody's hair is curly at one length alone; that of old women is short.
  if (style && !length && LOOSE[style] && !man)
    return (years > 58 ? LOOSE[style].short[0] : `${LOOSE[style].shoulder[0]} ${LOOSE[style].long[0]}`).split(
      ' ',
    );
  return named?.[gender].split(' ');
}
export function usualStyles(man, { isBlack, years }) {
  const styles = isBlack ? STYLES_OF_BLACK_HAIR : years > 62 ? STYLES_OF_THE_OLD : ANY_STYLE;
  return styles[man ? 1 : 0].split(' ');
}

/** What stands up from the head, with what it is under a hat. */
const UNDER_HAT = {
  bun: 'tied',
  updo: 'tied',
  knot: 'back',
  quiff: 'short',
  ponytail: 'tied',
  twintails: 'braids',
  cloud: 'ringlets',
  afro: 'curly',
  wreath: 'braid',
  mohawk: 'crew',
  spacebuns: 'braids',
  halfup: 'long',
  topknot: 'long',
};
const COVERING =
  'panama beret beanie cap capback flatcap straw wizard crown helmet turban tricorn toque captain driver eboshi cone cloth cowboy tophat firehelmet hardhat santahat peci bowler bucket tyrolean sombrero mortarboard chullo cyclehelmet motorhelmet towelhead montera cookcap viking nemes ushanka gat official songkok ring swimcap gele gelungan feathers pilgrim weldmask beeveil nightcap fez bonnet wig'.split(
    ' ',
  );
export const isCovering = (hat) => COVERING.includes(hat);
const WOUND_UP =
  'long wavy ringlets curled curly cloud afro fringe aside updo bun knot bob lob chin shag page'.split(' ');
export const underHat = (style, hat, man) => {
  // The hair is wound up in it.
  if (hat === 'wig') return 'short';
  if (['turban', 'gele'].includes(hat) && WOUND_UP.includes(style)) return man ? 'short' : 'tied';
  return isCovering(hat) ? (UNDER_HAT[style] ?? style) : style;
};

/** They hide all of the hair. */
export const COVERS = [
  'headscarf',
  'hijab',
  'keffiyeh',
  'shawl',
  'kerchief',
  'niqab',
  'ninja',
  'wimple',
  'hood',
];

/** How much of what the years bring is seen: from 0 at 30 on. */
export const ageOf = (years) =>
  Math.round(Math.min(2.6, Math.max(0, (years - 30) / 20)) * 10) / 10 || undefined;

const GREY = ['#CFCAD0', '#B9B3B6', '#E4E0E0'];
/** Hair of which no colour was said turns grey slowly. */
export function greying(color, years, { any, random }) {
  if (years >= 64) return any(GREY);
  const share =
    years >= 50 ? 0.35 + (years - 50) / 30 : years >= 44 && random() < 0.4 ? 0.25 : years >= 40 ? 0.14 : 0;
  return share ? mix(color, '#BDB8BC', share) : color;
}

export const BUILDS = {
  slim: { girth: -1.4, neck: -0.8 },
  plump: { girth: 2, full: 1, neck: 0.5 },
  /** Of somebody's face alone. */
  round: { girth: 0.3, full: 0.9 },
  strong: { broad: 1.6, neck: 1.5, jaw: 0.9 },
  tall: { girth: -0.3 },
};
const ANY_BUILD = [
  {},
  {},
  { girth: -0.7 },
  { girth: 0.5 },
  { girth: 0.8, neck: 0.2 },
  { broad: 0.8, neck: 0.6 },
  { girth: -0.4 },
];

/** A build and a face of their own. */
export function bodyOf(build, { any, random }) {
  const between = () => Math.round((random() * 2 - 1) * 100) / 100;
  const own = BUILDS[build] ?? any(ANY_BUILD);
  return {
    jaw: between(),
    chin: between(),
    noseWidth: between(),
    mouthful: between(),
    slant: Math.round(between() * 4),
    thick: random() < 0.3 ? 0.6 : undefined,
    ...own,
  };
}

/** Marks that are a face's own shape. */
export const FEATURES = {
  bigears: { ears: 'large' },
  thickbrows: { thick: 2.4 },
  bignose: { noseWidth: 2.6 },
  // Eyes that rise outwards with a fold at the nose, and a short round face.
  downs: {
    lids: 1,
    slant: 7,
    full: 1.1,
    jaw: -0.4,
    chin: -0.9,
    noseWidth: -0.6,
    mouthful: 1,
    thick: undefined,
  },
};
