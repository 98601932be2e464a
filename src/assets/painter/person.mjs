// Who is in a picture: what was named is as it was named, and everything else is different each time.
import { TEETH_NAMES } from './face.mjs';
import { PEOPLE } from './origins.mjs';
import { CLOTH, HAIR } from './palette.mjs';
import { brightness } from './pen.mjs';
import { isInside } from './places.mjs';
import { AT_PLACES, TYPES, USUAL, USUAL_SECONDS } from './stock.mjs';
import {
  ageOf,
  bodyOf,
  COVERS,
  FEATURES,
  greying,
  isCovering,
  stylesOf,
  underHat,
  usualStyles,
} from './traits.mjs';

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
const LONG_ON_MEN = 'shortlocs collar long wavy ringlets curled locs lob braids tied'.split(' ');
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
function chooseOrigin(said, { bring }, { any }, language) {
  const { skins, hairs, irises } = PEOPLE[language] ?? PEOPLE.en;
  const asian = PEOPLE.ja;
  const isAsian = said.skin === 'asian';
  const isFair =
    RED_HAIR.includes(said.hair ?? said.beardColor) ||
    said.hair === HAIR.blond ||
    said.marks?.includes('freckles');
  // A vampire is pale, and an orc green, whatever their origin.
  const own = bring('skin');
  const named = own && !['green', 'blue', 'red'].includes(said.skin) ? own : said.skin;
  // Red cheeks are seen on a light skin.
  const isRed = said.marks?.some((mark) => ['blush', 'sunburn', 'rings', 'burn'].includes(mark));
  const usual = isRed ? skins.filter((one) => !['brown', 'deep', 'dark'].includes(one)) : skins;
  const skin =
    isAsian && !own ? any(asian.skins) : (named ?? any(isFair ? ['fair', 'fair', 'light', 'warm'] : usual));
  if (['brown', 'deep', 'dark'].includes(skin))
    return {
      skin,
      isDark: true,
      hairs: ['#1E171B', '#241B22', '#2B2024', '#3A2822'],
      irises: ['#3E241B', '#4A2F20'],
    };
  // "Turkish", "Mexican": few of them are red-haired.
  const isTan = said.skin === 'tan';
  const hasLids = (isAsian || ['ja', 'ko', 'zh', 'zh-TW', 'vi'].includes(language)) && !said.iris;
  return {
    skin,
    lids: hasLids ? 0.6 : undefined,
    hairs: isAsian || isTan ? asian.hairs.slice(0, 3) : hairs,
    irises: isAsian ? asian.irises : irises,
  };
}

/** The same cloth on another head: an old woman ties it under her chin, and an animal's ears stay free. */
function tie(hat, { isAnimal, man, years, job }) {
  const isOld = years >= 58 || job === 'farmer';
  if (isAnimal && COVERS.includes(hat)) return hat === 'keffiyeh' ? 'turban' : 'cloth';
  if (man) return ['headscarf', 'kerchief', 'shawl'].includes(hat) ? 'cloth' : hat;
  if (hat === 'headscarf') return isOld ? 'kerchief' : 'hijab';
  return hat === 'cloth' && isOld ? 'kerchief' : hat;
}

/** One knows no trade by them. */
const ANY_HATS = ['panama', 'beanie', 'cap', 'cloth', 'beret'];

/** One knows a trade by these at first sight. */
const TELLING_HATS =
  'cowboy firehelmet hardhat toque captain driver tophat sombrero beeveil mortarboard wizard tricorn santahat viking weldmask cookcap swimcap gelungan feathers straw cloth'.split(
    ' ',
  );
/** What one wouldn't see under them. */
const LOST_UNDER_HATS =
  'bald balding bun mohawk buzz afro spacebuns quiff pixie sidecut halfup wreath bowl tousled back fringe'.split(
    ' ',
  );

const GOLDEN = [CLOTH.gold, CLOTH.yellow];
/** "Weiße Mütze", of a baker. */
const KITCHEN_HATS = ['beanie', 'cap', 'hat'];

/** They have some. */
const HORNED =
  'bull cow buffalo bison yak highlandcow goat ram deer moose reindeer rudolph gazelle oryx rhino unicorn dragon krampus minotaur giraffe sheep'.split(
    ' ',
  );
/** "A hat" is that of their work, or any. */
function chooseHat(said, { bring, kind }, { wanted, isUnwanted }, man) {
  const ofWork = bring('hat') ?? [undefined];
  // Whoever has retired has hung it up, but for a skipper; and a spy in a cheongsam wears no hat of felt.
  const isOff =
    (said.isRetired && said.job !== 'captain') ||
    (said.isDetailed &&
      said.wear &&
      said.wear !== 'any' &&
      ofWork.some((one) => ANY_HATS.includes(one)) &&
      !bring('wear')?.includes(said.wear));
  const usual = isOff ? [undefined] : ofWork;
  if (['horns', 'onehorn', 'antlers'].includes(said.hat) && HORNED.includes(said.kind)) return undefined;
  if (said.hat === 'helmet' && said.job === 'astronaut') return undefined;
  if (['baker', 'chef'].includes(said.job) && KITCHEN_HATS.includes(said.hat)) return 'toque';
  // Spanish has one word for a bow and a lasso.
  if (said.hat === 'ribbon' && said.job === 'cowboy') return 'cowboy';
  // A crown hides no bald head.
  if (!said.hat && usual.includes('crown')) return wanted('hats', usual);
  // A boubou and its cloth for the head.
  if (said.wear === 'dashiki' && said.scarf && !said.hat && !man) return 'gele';
  const ownHelmet = usual.find((one) => ['firehelmet', 'hardhat'].includes(one));
  if (said.hat === 'helmet' && ownHelmet) return ownHelmet;
  if (!said.hat && ['hat', 'cap', 'helmet'].some((one) => isUnwanted('hats', one)))
    return usual.find((one) => one && !isCovering(one));
  // A Balinese dancer's crown is no king's.
  if (['crown', 'tiara'].includes(said.hat) && usual.includes('gelungan')) return 'gelungan';
  if (!said.hat && ['up', 'sunup'].includes(said.glasses))
    return usual.find((one) => one && !isCovering(one));
  // It is in their hands.
  if (said.has === 'helmet' && !said.hat) return undefined;
  if (said.hat === 'hat') return usual.find(isCovering) ?? (said.wear === 'tuxedo' ? 'tophat' : 'panama');
  // What was said of the hair is to be seen.
  const isToBeSeen = said.style || (said.isDetailed && (said.hair || said.length));
  if (!said.hat && isToBeSeen && !usual.some((one) => COVERS.includes(one)))
    return usual.find(
      (one) =>
        one && (!isCovering(one) || (TELLING_HATS.includes(one) && !LOST_UNDER_HATS.includes(said.style))),
    );
  if (said.hat === 'helmet' && (said.place === 'buildingSite' || said.wear === 'hivis')) return 'hardhat';
  if (said.hat === 'helmet' && said.has === 'bicycle') return 'cyclehelmet';
  if (
    said.hat === 'helmet' &&
    (said.has === 'motorbike' || ['biker', 'postman', 'courier', 'mototaxi', 'racer'].includes(said.job))
  )
    return 'motorhelmet';
  // A surgeon's is no headscarf.
  const hat =
    said.hat === 'cloth' && ['surgeon', 'nurse', 'doctor', 'chef', 'baker'].includes(said.job)
      ? 'cloth'
      : said.hat
        ? tie(said.hat, { isAnimal: !!kind.own, man, years: said.years, job: said.job })
        : wanted('hats', usual);
  return isUnwanted('hats', 'hat') && isCovering(hat) ? undefined : hat;
}

/** "A uniform", "a jacket", "clothes": those of their work, by which one knows it. */
const WORN_AT_WORK = ['uniform', 'jacket', 'robe'];
const SHIRTS = ['tee', 'shirt', 'polo'];
const SUITS = ['spacesuit', 'wetsuit', 'racing', 'firecoat', 'gi'];
const TELLING = ['chef', 'firecoat', 'labcoat', 'uniform', 'scrubs', 'racing'];

/** What one wears for it. */
const FOR_SPORT = {
  surfboard: 'wetsuit',
  oar: 'tee',
  dumbbell: 'tank',
  yogamat: 'tank',
  skis: 'parka',
  snowboard: 'parka',
  iceskates: 'coat',
  paintroller: 'overall',
  rake: 'check',
  shovel: 'check',
  wateringcan: 'check',
  grill: 'check',
  rod: 'check',
  mop: 'tee',
  pillow: 'tee',
};
/** Where nobody is surprised at a blazer. */
const SMART_PLACES =
  'office city street restaurant cafe streetCafe stage bar museum reception hall train station airport courtroom casino london paris plaza rooftop'.split(
    ' ',
  );

const COLD_PLACES = ['snow', 'iceberg', 'snowVillage'];
const WARM_PLACES = ['beach', 'palmBeach', 'pool', 'hammock'];
/** What one wears with a hat by which one knows a people, or a trade. */
const WITH_HAT = {
  keffiyeh: 'thobe',
  gat: 'hanbok',
  toque: 'chef',
  tricorn: 'pirate',
  wizard: 'robe',
  official: 'hanfu',
  eboshi: 'kimono',
  songkok: 'mandarin',
  santahat: 'santa',
  sombrero: 'charro',
  tyrolean: 'lederhosen',
  montera: 'matador',
  firehelmet: 'firecoat',
  mortarboard: 'gown',
  ring: 'aodai',
};
/** An animal wears what was named, or what its work asks for; else its own coat. */
function chooseClothes(
  { wear, job, has, sport = has, hat, color, place, isDetailed, isLight, marks, isUntied },
  { bring, kind },
  { wanted, any },
  man,
) {
  if (has === 'boxinggloves' && (!wear || wear === 'any')) return 'tank';
  const everyday = EVERYDAY[man ? 1 : 0].filter(
    (one) => one !== 'blazer' || !place || SMART_PLACES.includes(place),
  );
  const usual = bring('wear') ?? (kind.own ? [undefined] : everyday);
  const isOfWork =
    job &&
    WORN_AT_WORK.includes(wear) &&
    // A courier in a black jacket wears that one.
    !(wear === 'jacket' && color && usual[0] === 'postal') &&
    (wear === 'robe' || [...TELLING, 'jersey', 'postal', 'spacesuit', 'maid'].includes(usual[0]));
  // "Camiseta roja", "maillot", of a footballer.
  if (job === 'athlete' && SHIRTS.includes(wear)) return 'jersey';
  // And one for a coat in a hospital: a surgeon's is green.
  if (wear === 'labcoat' && color && usual[0] === 'scrubs') return 'scrubs';
  if (wear === 'housecoat' && usual.some((one) => ['gown', 'labcoat', 'scrubs'].includes(one)))
    return usual[0];
  if (wear === 'suit' && isUntied) return 'blazer';
  // An astronaut's suit has no tie.
  if (wear === 'suit' && SUITS.includes(usual[0])) return usual[0];
  // French has one word for a wizard's robe and a dress.
  if (wear === 'dress' && man && !kind.own)
    return usual.find((one) => ['robe', 'hanfu', 'toga', 'cloak'].includes(one)) ?? 'shirt';
  // "ثوب" is the robe of a man, and a dress.
  if (wear === 'thobe' && !man && !kind.own) return 'kaftan';
  // Its collar stands up behind a vampire alone.
  if (wear === 'cape' && !usual.includes('cape')) return 'cloak';
  if (wear === 'dress' && usual.includes('flamenco')) return 'flamenco';
  // Vietnamese "áo xanh": something blue that covers the chest.
  if (wear === 'any' && color && usual[0] === 'postal') return 'polo';
  if (wear === 'any' && color && isDetailed && !kind.own && EVERYDAY.flat().includes(usual[0]))
    return man ? 'shirt' : 'blouse';
  // Whoever wears a keffiyeh wears no blazer.
  if ((!wear || wear === 'any') && WITH_HAT[hat] && !usual.some((one) => !EVERYDAY.flat().includes(one)))
    return WITH_HAT[hat];
  // Whoever has ink wants it to be seen.
  if (!wear && !job && !kind.own && marks?.includes('tattoo') && !COLD_PLACES.includes(place))
    return any(['tee', 'tank']);
  if (wear === 'any' || (isOfWork && !usual.includes(wear))) return any(usual);
  if (!wear && !job && !kind.own && (isLight || FOR_SPORT[sport])) return isLight ? 'tee' : FOR_SPORT[sport];
  // Nobody wears a roll-neck on the beach.
  if (!wear && !job && !kind.own && WARM_PLACES.includes(place) && usual.includes('turtleneck')) return 'tee';
  if (!wear && !job && !kind.own && place === 'neon') return 'leather';
  // After a bath.
  if (!wear && !kind.own && ['hotSpring', 'sauna'].includes(place)) return 'kimono';
  if (!wear && !job && !kind.own && COLD_PLACES.includes(place)) return any(['coat', 'parka']);
  return wear ?? wanted('clothes', usual) ?? (kind.own ? undefined : 'sweater');
}

/** What some patterns lie on. */
const PRINT_COLORS = { leopard: ['#CE9A58'], camo: ['#6E7450'] };

/** On which an apron of a named colour is seen. */
const PLAIN_SHIRTS = ['#F4F0E6', '#DCE6F2', '#E6DCCC'];

/** Of an apron or dungarees the colour that was named is their own, and the shirt has another. */
function dye(
  { color, second, print },
  wear,
  { any },
  { colors = USUAL[wear] ?? CLOTHES, seconds = USUAL_SECONDS[wear] ?? SECONDS } = {},
) {
  const under = ['suit', 'tuxedo'].includes(wear) ? '#F6F4F0' : any(seconds);
  if (['apron', 'overall', 'sari'].includes(wear)) {
    const shirt = second ?? any(color && brightness(color) < 0.6 ? PLAIN_SHIRTS : colors);
    // A light apron isn't seen on a light shirt.
    const isSame = wear !== 'sari' && Math.abs(brightness(shirt) - brightness(color ?? under)) < 0.06;
    return { color: isSame && !second ? '#5E7A9E' : shirt, second: color ?? under };
  }
  const over = color ?? any(PRINT_COLORS[print] ?? colors);
  // One has to see where a waistcoat ends.
  const isLost = Math.abs(brightness(over) - brightness(under)) < 0.1;
  return {
    color: over,
    second: second ?? (isLost ? (brightness(over) > 0.5 ? '#5E6A7E' : '#F1E7D6') : under),
  };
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
    hasHands: true,
    pose: said.pose,
    gaze: said.gaze,
    has: undefined,
    hasColor: undefined,
    also: undefined,
    alsoColor: undefined,
    ...usual,
    ...(wear && wear !== 'any' && { wear, ...dye(said, wear, choose), print: said.print }),
    ...(hat && !COVERS.includes(hat) && hat !== 'hat' && { hat, hatColor: said.hatColor ?? any(CLOTHES) }),
    smile: smile ?? any(['soft', 'open', isGlad(person.smile) ? person.smile : 'soft']),
    ...(marks && { marks: [...new Set([...(person.marks ?? []), ...marks])] }),
    ...(weather === 'snow' && { scarf: person.scarf ?? any(CLOTHES) }),
    ...(said.scarf && { scarf: wrap(said.scarf, choose) }),
    ...(has && { has, hasColor: said.hasColor, also: said.also, alsoColor: said.alsoColor }),
    ...(said.extras && { extras: [...(person.extras ?? []), ...said.extras] }),
    ...(pet && { pet }),
    turn: any([-0.8, -0.4, 0.4, 0.8]),
    tilt: any([-5, -3, 3, 5]),
  });
}

/** Who can have one eye, or three, in their own way. */
const OF_ANY_EYES = ['robot', 'alien', 'monster', 'slime'];

/** More arms or eyes than people have, and rust. */
function partsOf({ kind, parts = [] }) {
  const has = (name) => parts.includes(name);
  const eyeCount = has('threeeyes') ? 3 : has('oneeye') ? 1 : undefined;
  return {
    arms: has('sixarms') ? 6 : has('fourarms') ? 4 : undefined,
    eyeCount: OF_ANY_EYES.includes(kind) ? eyeCount : undefined,
    rusty: (kind === 'robot' && has('rusty')) || undefined,
  };
}

/** Whoever has lost an eye. */
const patchOf = ({ parts }) => (parts?.includes('oneeye') ? 'patch' : undefined);

/** What an animal, a dragon or a robot has: no hair, no years, and clothes only when they are named. */
function makeBeing(said, { bring, kind }, { any }) {
  // "A unicorn with a green mohawk" is green on its head alone.
  const isCrested = said.style === 'mohawk';
  const hair = said.fur ?? (isCrested ? undefined : said.hair) ?? any(bring('hair'));
  const own = partsOf(said);
  return {
    kind: said.kind,
    plain: said.fur ? true : undefined,
    girth: said.build === 'plump' ? 1 : undefined,
    hair,
    iris: said.iris ?? any(kind.iris ?? ['#D99A2B', '#5E9A5E', '#4E8FB8']),
    // One eye is all that a robot has.
    glasses: own.eyeCount === 1 ? undefined : (said.glasses ?? patchOf(said)),
    wings: said.wings ?? kind.wings,
    wingColor: said.wingColor,
    // A scruffy dog has no stubble.
    beard: said.beard === 'stubble' ? undefined : said.beard,
    beardColor: said.beardColor,
    crest: isCrested ? (said.hair ?? '#E8427A') : undefined,
    ...own,
  };
}

const EARRINGS = ['hoop', 'pearl', 'stud'];

function makeHuman(said, { bring, kind }, choose, { man, isBetween, language, hat, type }) {
  const { any, random, isUnwanted } = choose;
  const { skin, isDark, hairs, irises, lids } = chooseOrigin(said, { bring }, choose, language);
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
    usualStyles(man, { isBlack: ['deep', 'dark'].includes(skin) && random() < 0.6, years });
  const style = underHat(any(styles), hat, man);
  const isDyed = DYED_HAIR.includes(hair);
  const beards =
    // Nobody asked for one.
    (said.isDetailed || years <= 24) && !LONG_ON_MEN.includes(style)
      ? [years <= 24 ? undefined : 'stubble', undefined, undefined]
      : // Whoever has long hair and is a man looks like one.
        LONG_ON_MEN.includes(style) && years > 18 && years <= 60
        ? [isDark && years > 24 ? 'goatee' : 'stubble', years < 30 ? 'stubble' : 'full']
        : years > 60
          ? ['full', 'moustache', undefined]
          : ['stubble', 'full', 'stubble', undefined, undefined];
  const beard =
    said.beard ??
    bring('beard') ??
    (bring('shaven') || isUnwanted('beards', 'full') ? undefined : any(beards));
  const glasses =
    (said.isDetailed ? [undefined] : undefined) ??
    bring('glasses') ??
    type.glasses ??
    (kind.hair ||
    said.hair ||
    said.style ||
    said.job ||
    said.pet ||
    said.hat ||
    said.place ||
    said.has ||
    said.weather ||
    said.time
      ? [undefined]
      : [...Array(13), 'round']);
  const mayHaveFreckles = skin === 'fair' && RED_HAIR.includes(hair) && !isUnwanted('marks', 'freckles');
  const earrings = bring('earrings') ?? (man ? [undefined] : [undefined, undefined, 'stud', 'drop']);
  const hidesEars = COVERS.includes(hat) || isUnwanted('more', 'earrings');
  return {
    ...bodyOf(said.build ?? (bring('girth') ? 'plump' : undefined), choose),
    skin,
    age: ageOf(years),
    // One sees the forties, too.
    lived: said.years >= 36 && years < 58 ? 0.5 : undefined,
    hair: hat === 'wig' ? HAIR.white : hair,
    hair2: said.hair2,
    style,
    messy:
      (said.style === 'tousled' && style === 'tousled' && !isCovering(hat) && !COVERS.includes(hat)) ||
      undefined,
    iris: said.iris ?? any(kind.iris ?? irises),
    lids,
    beard: man && !isBetween ? beard : said.beard,
    // Whoever dyes the hair green has no green beard.
    beardColor: said.beardColor ?? bring('beardColor') ?? (isDyed ? any(hairs) : undefined),
    freckles: said.marks?.includes('freckles') || (mayHaveFreckles && random() < 0.5) || undefined,
    lips: said.lips,
    glasses:
      said.glasses ??
      patchOf(said) ??
      (hat === 'goggles' || isUnwanted('glasses', 'round') ? undefined : any(glasses)),
    bigEarrings: said.bigEarrings,
    earrings: EARRINGS.includes(said.earrings)
      ? said.earrings
      : said.earrings
        ? any(['hoop', 'drop'])
        : hidesEars
          ? undefined
          : any(earrings),
    ...(said.metal && { metal: said.metal }),
    ears: said.pointed ? 'pointed' : kind.ears,
    fishtail: kind.fishtail ? (said.tailsColor ?? any(bring('colors'))) : undefined,
    tails: said.tails || kind.tails ? (said.tailsColor ?? hair) : undefined,
    fangs: said.fangs ? 1 : kind.fangs,
    short: kind.short,
    wings: said.wings ?? kind.wings,
    wingColor: said.wingColor,
    arms: partsOf(said).arms,
    streak: said.streak,
    ...Object.assign({}, ...(said.marks ?? []).map((mark) => FEATURES[mark])),
  };
}

/** One knows nobody by them. */
const LOOSE =
  'hammer axe basket letter mug book bird lantern spoon pan guitar rod scissors buns baguettes beaker testtube vase pitchfork laptop plans servingtray spacehelmet helm spyglass axe rope yogamat juggling balloon lifering briefcase suitcase prayerbeads'.split(
    ' ',
  );

/** What they hold: a wizard's staff has a light of its own. */
const MAGICAL = ['fairy', 'elf', 'angel', 'immortal', 'dryad', 'moonlady', 'snowqueen'];
/** Of those who drive fast a helmet covers the face. */
const RIDERS = ['racer', 'biker', 'courier', 'mototaxi'];

function chooseThing(
  { has, pet, job, kind: being, isDetailed, isBusy, place, isPassenger },
  { bring, kind },
  { wanted },
) {
  if (!has && !isPassenger && place === 'carInside' && !kind.own) return 'steeringwheel';
  if (has === 'helmet' && job === 'astronaut') return 'spacehelmet';
  if (has === 'helmet' && RIDERS.includes(job)) return 'racehelmet';
  if (has === 'torch' && job === 'welder') return 'weldtorch';
  // "Un magicien avec sa baguette."
  if (has === 'baguettes' && ['wizard', 'magician'].includes(job)) return 'wand';
  if (has === 'baguettes' && job === 'maestro') return 'baton';
  // In these languages a blade is a blade.
  if (['sword', 'katana'].includes(has) && ['chef', 'sushiChef'].includes(job)) return 'knife';
  if (has) return has === 'staff' && job !== 'wizard' && !MAGICAL.includes(being) ? 'cane' : has;
  // What isn't drawn is in their hands, and no tool.
  if (isBusy || (kind.own && !job && !kind.has)) return undefined;
  const usual = bring('has') ?? [undefined];
  // No briefcase in a fish market.
  const isElsewhere = place && bring('place') && !bring('place').includes(place);
  if (isElsewhere && usual.some((thing) => LOOSE.includes(thing))) return undefined;
  if (isDetailed && !job && usual.some((thing) => LOOSE.includes(thing))) return undefined;
  return wanted('has', pet ? usual.filter((thing) => thing !== 'bird') : usual);
}

/** Whoever sells flowers from a bicycle has some in the hands. */
const withWares = ({ also, pet, job }, has, { bring }) =>
  SELLERS.includes(job) && !also && !pet && ['bicycle', 'motorbike'].includes(has)
    ? bring('has')?.find((one) => one && one !== has)
    : undefined;
const SELLERS = ['florist', 'seller', 'baker', 'fishmonger', 'butcher', 'postman', 'courier'];

const SHORT_SLEEVED = ['tee', 'tank', 'polo', 'vneck'];
const EARS = ['foxears', 'catears'];
const HOODED = ['hoodie', 'cloak', 'cape', 'robe', 'parka', 'raincoat'];

/** An animal wears a tie, and no suit. */
const withTie = (said, kind) =>
  kind.own && said.isTied
    ? {
        ...said,
        wear: undefined,
        color: undefined,
        extras: [...(said.extras ?? []), { name: 'necktie', color: said.tieColor }],
      }
    : said;
const COLLARS = ['collar', 'bellcollar'];

/** A knight's cape hangs behind the armour. */
const withCape = (said, usual) => {
  const isCape = ['cape', 'cloak'].includes(said.wear) && usual?.includes('armour');
  const color = isCape ? (said.color ?? '#A8283A') : said.wear === 'armour' && said.second;
  if (!color) return said;
  const extras = [...(said.extras ?? []), { name: 'mantle', color }];
  return { ...said, wear: 'armour', color: isCape ? undefined : said.color, second: color, extras };
};

/** A welder's mask is no nurse's, and is pushed up. */
const masked = ({ extras = [], job, ...said }) =>
  // A boxer's guards the teeth, and a diver's the eyes.
  ['fighter', 'diver'].includes(job)
    ? { ...said, job, extras: extras.filter(({ name }) => name !== 'mask') }
    : job === 'welder' && extras.some(({ name }) => name === 'mask')
      ? { ...said, job, hat: said.hat ?? 'weldmask', extras: extras.filter(({ name }) => name !== 'mask') }
      : { ...said, job, extras };

export function makePerson(told, stock, choose, { man, isBetween, language }) {
  const { any, wanted, random, isUnwanted } = choose;
  const { bring, kind } = stock;
  const said = withCape(withTie(masked(told), kind), bring('wear'));
  const type = TYPES[said.type] ?? {};
  const hat = chooseHat(said, stock, choose, man);
  const worn = chooseClothes(said, stock, choose, man);
  const wear =
    hat === 'hood' && !HOODED.includes(worn) && !said.wear
      ? 'hoodie'
      : // With a covered head the arms are covered too.
        ['hijab', 'niqab'].includes(hat) && SHORT_SLEEVED.includes(worn)
        ? 'blouse'
        : worn;
  const { above } = said;
  const own = kind.own
    ? makeBeing(said, stock, choose)
    : makeHuman(said, stock, choose, { man, isBetween, language, hat, type });
  const hatColors =
    ((hat !== said.hat || (!USUAL[hat] && bring('hat')?.includes(hat))) && bring('hatColors')) ||
    USUAL[hat] ||
    CLOTHES;
  // A widow all in black has a black scarf on her head.
  const ofClothes = said.wear === 'any' && COVERS.includes(hat) ? said.color : undefined;
  const hatColor =
    hat && (said.hatColor ?? ofClothes ?? (EARS.includes(hat) ? (own.tails ?? own.hair) : any(hatColors)));
  // Whoever is half made up isn't wholly.
  const ofWork = said.marks?.includes('halfopera') ? [] : (bring('marks') ?? []);
  const marks = [...new Set([...(said.marks ?? []), ...ofWork])].filter(
    (mark) => mark !== 'freckles' && !isUnwanted('marks', mark),
  );
  const showsTeeth = marks.some((mark) => TEETH_NAMES.includes(mark));
  const smiles =
    (showsTeeth ? ['open'] : undefined) ??
    type.smile ??
    bring('smile') ??
    (kind.own ? ['soft', 'half', 'calm'] : ['soft', 'open', 'half', 'soft', 'calm']);
  // With a bald head, or a cut that is to be seen, a fireman has it in his hands.
  // "Not smiling" means no laugh either.
  const isSerious = ['soft', 'open', 'half'].some((one) => isUnwanted('moods', one));
  const isHelmetOff = said.job === 'firefighter' && !hat && !said.has && !said.isBusy;
  const has = isHelmetOff ? 'helmet' : chooseThing(said, stock, choose);
  // A gothic bride is in black.
  const isGothic = said.marks?.includes('gothic') && !said.color && !kind.own;
  const dyed =
    wear &&
    dye(isGothic ? { ...said, color: '#241F2A' } : said, wear, choose, {
      colors: own.fishtail ? [own.fishtail] : bring('wear')?.includes(wear) ? bring('colors') : undefined,
      seconds: bring('seconds'),
    });
  return withoutGaps({
    features: Array.from({ length: 8 }, () => Math.round(random() * 1000) / 1000),
    man: man || undefined,
    ...own,
    iris2: said.iris2,
    closed: said.closed,
    marks: marks.length ? marks : undefined,
    // Thin gold isn't seen on a face.
    frame: GOLDEN.includes(said.frame) ? '#A8761E' : said.frame,
    bigGlasses: said.bigGlasses,
    gaze: said.gaze,
    pose: kind.own ? undefined : said.pose,
    smile:
      (showsTeeth && isGlad(said.smile) ? 'open' : said.smile) ??
      (isSerious ? 'stern' : wanted('moods', smiles)) ??
      'soft',
    // Whoever asks for a smile wants to see it.
    cheer: said.smile === 'soft' ? 1 : undefined,
    brow: type.brow,
    blush: type.blush,
    wear,
    ...dyed,
    ink: wear === 'suit' ? said.tieColor : undefined,
    print: said.print,
    vestPrint: wear === 'vest' ? said.print : undefined,
    stain: said.stain,
    scarf: hat === 'gele' ? undefined : wrap(said.scarf ?? (said.wear ? undefined : bring('scarf')), choose),
    ...(COVERS.includes(hat)
      ? {
          cover: hat,
          coverColor: hat === 'hood' ? dyed.color : hatColor,
          hat: above?.hat,
          hatColor: above && (above.color ?? any(USUAL[above.hat] ?? CLOTHES)),
        }
      : { hat, hatColor }),
    extras: [
      // People have collars of another kind.
      ...(said.extras ?? []).filter(({ name }) => kind.own || !COLLARS.includes(name)),
      // Nobody wears two hats.
      ...(bring('extras') ?? [])
        .filter(
          (name) =>
            !(said.hat && ['gnomehat', 'luckyhat', 'redcap'].includes(name)) &&
            !(name === 'chinmask' && said.extras?.some((own) => own.name === 'mask')) &&
            !said.extras?.some((own) => own.name === name),
        )
        .map((name) => ({ name })),
      ...(said.weather === 'frost' ? [{ name: 'breath' }] : []),
      ...(said.parts?.includes('threeeyes') && !own.eyeCount ? [{ name: 'thirdeye' }] : []),
    ],
    has,
    hasHands: true,
    hasColor: said.hasColor ?? (has === 'helmet' ? any(bring('hatColors') ?? CLOTHES) : undefined),
    also:
      withWares(said, has, stock) ??
      (said.also === 'staff' && said.job !== 'wizard'
        ? 'cane'
        : said.also === 'helmet' && RIDERS.includes(said.job)
          ? 'racehelmet'
          : said.also),
    alsoColor: said.alsoColor,
    pet: said.pet ?? (kind.own ? undefined : bring('pet')),
    tilt: any([-5, -3, 3, 5]),
    turn: toHundredths(random() * 1.8 - 0.9),
  });
}
