// Who is in a picture: what was named is as it was named, and everything else is different each time.
import { HAIR } from './palette.mjs';
import { isInside } from './places.mjs';
import { AT_PLACES, TYPES, USUAL } from './stock.mjs';
import { ageOf, bodyOf, COVERS, greying, isCovering, stylesOf, underHat, usualStyles } from './traits.mjs';
import { TABLES } from './understand.mjs';

const CLOTHES = '#2C4470 #7A3F66 #D99A2B #4F8A5E #B5563F #8FB09A #6E7A9E #E9DFCF #A84A5A #3E6A78'.split(' ');
const SECONDS = ['#F1E7D6', '#33303E', '#E9DFCF', '#F6F4F0'];
const EVERYDAY = [
  'sweater shirt cardigan blouse jacket turtleneck vneck coat tee dress',
  'sweater shirt jacket turtleneck blazer tee hoodie coat check',
].map((wears) => wears.split(' '));
/** Of whom nothing is said. */
const ANY_YEARS = [23, 25, 28, 31, 34, 38, 44];

export const withoutGaps = (record) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

const colorsNamed = (...names) => names.map((name) => HAIR[name]);
const RED_HAIR = colorsNamed('ginger', 'red', 'orange');
/** With a shaven chin they would look like a woman's. */
const LONG_ON_MEN = 'long wavy ringlets curled locs lob braids tied'.split(' ');
const GREY_HAIR = colorsNamed('white', 'grey', 'silver');
const DYED_HAIR = colorsNamed(
  'green',
  'olive',
  'teal',
  'sky',
  'blue',
  'navy',
  'purple',
  'lilac',
  'pink',
  'wine',
);

/** What people have from where they come from, as far as it is told: skin, and the hair and eyes that go with it. */
function chooseOrigin(said, { kind }, { any }, language) {
  const { skins, hairs, irises } = (TABLES[language] ?? TABLES.en).people;
  const { people: asian } = TABLES.ja;
  const isAsian = said.skin === 'asian';
  const isFair =
    RED_HAIR.includes(said.hair ?? said.beardColor) ||
    said.hair === HAIR.blond ||
    said.marks?.includes('freckles');
  // A vampire is pale, and an orc green, whatever their origin.
  const named = kind.skin && !['green', 'blue', 'red'].includes(said.skin) ? kind.skin : said.skin;
  const skin =
    isAsian && !kind.skin
      ? any(asian.skins)
      : (named ?? any(isFair ? ['fair', 'fair', 'light', 'warm'] : skins));
  if (['brown', 'deep', 'dark'].includes(skin))
    return {
      skin,
      isDark: true,
      hairs: ['#1E171B', '#241B22', '#2B2024', '#3A2822'],
      irises: ['#3E241B', '#4A2F20'],
    };
  const hasLids = (isAsian || ['ja', 'ko', 'zh', 'zh-TW', 'vi'].includes(language)) && !said.iris;
  return {
    skin,
    lids: hasLids ? 0.6 : undefined,
    hairs: isAsian ? asian.hairs.slice(0, 3) : hairs,
    irises: isAsian ? asian.irises : irises,
  };
}

/** "A hat" is that of their work, or any. */
function chooseHat(said, { bring }, { wanted, isUnwanted }) {
  const usual = bring('hat') ?? [undefined];
  // It is in their hands.
  if (said.has === 'helmet' && !said.hat) return undefined;
  if (said.hat === 'hat') return usual.find(isCovering) ?? 'panama';
  // What was said of the hair is to be seen.
  if (!said.hat && said.style && usual.includes(undefined))
    return usual.find((one) => one && !isCovering(one));
  const hat = said.hat ?? wanted('hats', usual);
  return isUnwanted('hats', 'hat') && isCovering(hat) ? undefined : hat;
}

/** "A uniform", "a jacket", "clothes": those of their work, by which one knows it. */
const WORN_AT_WORK = ['uniform', 'jacket'];
const TELLING = ['chef', 'firecoat', 'labcoat', 'uniform', 'scrubs'];

/** An animal wears what was named, or what its work asks for; else its own coat. */
function chooseClothes({ wear, job }, { bring, kind }, { wanted, any }, man) {
  const usual = bring('wear') ?? (kind.own ? [undefined] : EVERYDAY[man ? 1 : 0]);
  const isOfWork = job && WORN_AT_WORK.includes(wear) && (wear !== 'jacket' || TELLING.includes(usual[0]));
  if (wear === 'any' || (isOfWork && !usual.includes(wear))) return any(usual);
  return wear ?? wanted('clothes', usual) ?? (kind.own ? undefined : 'sweater');
}

/** Of an apron or dungarees the colour that was named is their own, and the shirt has another. */
function dye({ color, second }, wear, { any }, { colors = USUAL[wear] ?? CLOTHES, seconds = SECONDS } = {}) {
  const under = ['suit', 'tuxedo'].includes(wear) ? '#F6F4F0' : any(seconds);
  return ['apron', 'overall'].includes(wear)
    ? { color: second ?? any(colors), second: color ?? under }
    : { color: color ?? any(colors), second: second ?? under };
}

const wrap = (scarf, { any }) => (scarf === 'any' ? any(CLOTHES) : scarf);
const isGlad = (smile) => ['soft', 'open', 'half', 'calm'].includes(smile);
const toHundredths = (value) => Math.round(value * 100) / 100;

/** The same person in another place: in other clothes when these are named, and with what one has there. */
export function placePerson(person, said, { name, weather }, choose) {
  const { any } = choose;
  const { wear, smile, has, hat, marks, pet } = said;
  const isWet = ['rain', 'storm'].includes(weather) && !isInside(name) && name !== 'deck';
  const usual = isWet ? { has: 'umbrella', hasColor: any(CLOTHES) } : AT_PLACES[name];
  return withoutGaps({
    ...person,
    has: undefined,
    hasColor: undefined,
    ...usual,
    ...(wear && wear !== 'any' && { wear, ...dye(said, wear, choose), print: said.print }),
    ...(hat && !COVERS.includes(hat) && hat !== 'hat' && { hat, hatColor: said.hatColor ?? any(CLOTHES) }),
    smile: smile ?? any(['soft', 'open', isGlad(person.smile) ? person.smile : 'soft']),
    ...(marks && { marks: [...new Set([...(person.marks ?? []), ...marks])] }),
    ...(weather === 'snow' && { scarf: person.scarf ?? any(CLOTHES) }),
    ...(said.scarf && { scarf: wrap(said.scarf, choose) }),
    ...(has && { has, hasColor: said.hasColor }),
    ...(pet && { pet }),
    turn: any([-0.8, -0.4, 0.4, 0.8]),
    tilt: any([-5, -3, 3, 5]),
  });
}

/** What an animal, a dragon or a robot has: no hair, no years, and clothes only when they are named. */
function makeBeing(said, { bring, kind }, { any }) {
  const hair = said.fur ?? said.hair ?? any(bring('hair'));
  return {
    kind: said.kind,
    girth: said.build === 'plump' ? 1 : undefined,
    hair,
    iris: said.iris ?? any(kind.iris ?? ['#D99A2B', '#5E9A5E', '#4E8FB8']),
    glasses: said.glasses,
    wings: kind.wings,
  };
}

function makeHuman(said, { bring, kind }, choose, { man, isBetween, language, hat, type }) {
  const { any, random, isUnwanted } = choose;
  const { skin, isDark, hairs, irises, lids } = chooseOrigin(said, { kind }, choose, language);
  // A white beard tells of years too.
  const isGrey = !said.hair && GREY_HAIR.includes(said.beardColor);
  const years = said.years ?? bring('years') ?? (isGrey ? 66 : any(ANY_YEARS));
  // Hair is like the beard that was named, but for what is dyed or grey.
  const isOfBeard =
    said.beardColor && !DYED_HAIR.includes(said.beardColor) && !GREY_HAIR.includes(said.beardColor);
  const grown = isOfBeard ? said.beardColor : any(bring('hair') ?? hairs);
  const hair = said.hair ?? (said.years || isGrey ? greying(grown, years, choose) : grown);
  const styles =
    stylesOf(said, man) ??
    bring(man ? 'men' : 'style') ??
    usualStyles(man, { isBlack: isDark && random() < 0.6, years });
  const style = underHat(any(styles), hat);
  const isDyed = DYED_HAIR.includes(hair) || (GREY_HAIR.includes(hair) && years < 45);
  const beards =
    // Whoever has long hair and is a man looks like one.
    LONG_ON_MEN.includes(style) && years <= 60
      ? [isDark ? 'goatee' : 'stubble', 'full']
      : years > 60
        ? ['full', 'moustache', undefined]
        : ['stubble', 'full', 'stubble', undefined, undefined];
  const beard = said.beard ?? bring('beard') ?? (isUnwanted('beards', 'full') ? undefined : any(beards));
  const glasses =
    bring('glasses') ??
    type.glasses ??
    (kind.hair || said.hair || said.style ? [undefined] : [...Array(13), 'round']);
  const mayHaveFreckles = skin === 'fair' && RED_HAIR.includes(hair) && !isUnwanted('marks', 'freckles');
  const earrings = bring('earrings') ?? (man ? [undefined] : [undefined, undefined, 'stud', 'drop']);
  const hidesEars = COVERS.includes(hat) || isUnwanted('more', 'earrings');
  return {
    ...bodyOf(said.build ?? (bring('girth') ? 'plump' : undefined), choose),
    skin,
    age: ageOf(years),
    hair,
    style,
    iris: said.iris ?? any(kind.iris ?? irises),
    lids,
    beard: man && !isBetween ? beard : undefined,
    // Whoever dyes the hair green has no green beard.
    beardColor: said.beardColor ?? bring('beardColor') ?? (isDyed ? any(hairs) : undefined),
    freckles: said.marks?.includes('freckles') || (mayHaveFreckles && random() < 0.5) || undefined,
    lips: said.lips,
    glasses: said.glasses ?? (hat === 'goggles' || isUnwanted('glasses', 'round') ? undefined : any(glasses)),
    earrings: said.earrings ? any(['hoop', 'drop', 'stud']) : hidesEars ? undefined : any(earrings),
    ears: said.pointed ? 'pointed' : kind.ears,
    fishtail: kind.fishtail ? (said.tailsColor ?? any(bring('colors'))) : undefined,
    tails: said.tails || kind.tails ? (said.tailsColor ?? hair) : undefined,
    fangs: said.fangs ? 1 : kind.fangs,
    wings: kind.wings ?? (said.wings ? 'angel' : undefined),
  };
}

/** What they hold: a wizard's staff has a light of its own. */
function chooseThing({ has, pet, job, kind: kindSaid }, { bring, kind }, { wanted }) {
  if (has === 'helmet' && job === 'astronaut') return 'spacehelmet';
  if (has) return has === 'staff' && job !== 'wizard' && !kindSaid ? 'cane' : has;
  if (kind.own && !job) return undefined;
  const usual = bring('has') ?? [undefined];
  return wanted('has', pet ? usual.filter((thing) => thing !== 'bird') : usual);
}

const EARS = ['foxears', 'catears'];

export function makePerson(said, stock, choose, { man, isBetween, language }) {
  const { any, wanted, random, isUnwanted } = choose;
  const { bring, kind } = stock;
  const type = TYPES[said.type] ?? {};
  const hat = chooseHat(said, stock, choose);
  const wear = chooseClothes(said, stock, choose, man);
  const own = kind.own
    ? makeBeing(said, stock, choose)
    : makeHuman(said, stock, choose, { man, isBetween, language, hat, type });
  const hatColors = (hat !== said.hat && bring('hatColors')) || USUAL[hat] || CLOTHES;
  const hatColor = hat && (said.hatColor ?? (EARS.includes(hat) ? (own.tails ?? own.hair) : any(hatColors)));
  const marks = [...new Set([...(said.marks ?? []), ...(bring('marks') ?? [])])].filter(
    (mark) => mark !== 'freckles' && !isUnwanted('marks', mark),
  );
  const smiles = type.smile ?? bring('smile') ?? ['soft', 'open', 'half', 'soft', 'calm'];
  return withoutGaps({
    features: Array.from({ length: 8 }, () => Math.round(random() * 1000) / 1000),
    man: man || undefined,
    ...own,
    iris2: said.iris2,
    marks: marks.length ? marks : undefined,
    frame: said.frame,
    smile: said.smile ?? wanted('moods', smiles) ?? 'soft',
    brow: type.brow,
    blush: type.blush,
    wear,
    ...(wear &&
      dye(said, wear, choose, {
        colors: own.fishtail ? [own.fishtail] : bring('wear')?.includes(wear) ? bring('colors') : undefined,
        seconds: bring('seconds'),
      })),
    print: said.print,
    scarf: wrap(said.scarf, choose),
    ...(COVERS.includes(hat) ? { cover: hat, coverColor: hatColor } : { hat, hatColor }),
    has: chooseThing(said, stock, choose),
    hasColor: said.hasColor ?? (said.has === 'helmet' ? any(bring('hatColors') ?? CLOTHES) : undefined),
    pet: said.pet,
    tilt: any([-5, -3, 3, 5]),
    turn: toHundredths(random() * 1.8 - 0.9),
  });
}
