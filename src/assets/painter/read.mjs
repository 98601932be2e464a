// From words to a recipe: what was named is as it was named, and everything else is different each time.
import { combine, LORAS, MODELS } from './manners.mjs';
import { FILLED_PLACES, FLOWERS, OUTDOORS } from './fills.mjs';
import { BREEDS } from './creatures.mjs';
import { dice } from './pen.mjs';
import { makePerson, placePerson, withoutGaps } from './person.mjs';
import { arrange, isInside } from './places.mjs';
import { IN_CLOTHES, IN_WEATHER, JOBS, KINDS, PRESETS, TYPES } from './stock.mjs';
import { findLanguage, findUnwanted, understand } from './understand.mjs';

const ANYWHERE =
  'park cafe room street city garden sea library mountains lake oldtown blossoms rooftop'.split(' ');

/** They need a wide sky. */
const OF_THE_SKY = ['aurora', 'rainbow'];

/** Of somebody who was told in detail, and no place with it. */
const QUIET = ['plain', 'wash', 'plain', 'room'];

/** Of the years between two birthdays, those that it looks like. */
const AGE_GROUPS = { college: 21, senior: 70 };

/** Where one talks when nobody says where. */
const AT_REST = 'cafe room park street'.split(' ');

/** What the creation has asked one by one; a text of the user's own is read like any other. */
async function understandAnswers(answers, readOwn) {
  const said = {};
  const { appearance, personality, occupation, personalityType, ageGroup } = answers;
  /** The app names its options in English when it puts them into words. */
  const readOption = async (words) => ({ ...(await understand(words, 'en')), ...(await readOwn(words)) });
  if (personality) {
    // It tells what they are; the rest of it is about their life, and that of others.
    const { kind, job, gender, smile } = await readOwn(personality, { isLife: true });
    Object.assign(said, { kind, job, gender, smile });
  }
  if (Object.hasOwn(TYPES, personalityType ?? '')) said.type = personalityType;
  else if (personalityType) said.smile = (await readOption(personalityType)).smile;
  if (Object.hasOwn(JOBS, occupation ?? '')) said.job = occupation;
  else if (Object.hasOwn(KINDS, occupation ?? '')) said.kind = occupation;
  else if (occupation) {
    const { job, kind, place, wear, has } = await readOption(occupation);
    Object.assign(said, withoutGaps({ job, kind, place, wear, has }));
  }
  if (appearance) Object.assign(said, await readOwn(appearance));
  if (ageGroup) said.years ??= AGE_GROUPS[ageGroup] ?? (await readOption(ageGroup)).years;
  return withoutGaps(said);
}

/** What goes together: of each, all comes from the same line. */
const SAID_TOGETHER = [
  ['place'],
  ['time'],
  ['weather'],
  ['smile'],
  ['marks'],
  ['pet'],
  ['has', 'hasColor'],
  ['wear', 'color', 'second'],
  ['hat', 'hatColor'],
  ['scarf'],
];
const OF_THE_PLACE = ['place', 'time', 'weather'];

/**
 * What the lines of a talk say of a scene. The first that names something decides it. What a reply tells counts after all
 * that it answers: whoever has no language model chats of this and that.
 */
async function understandTalk(lines, usualLanguage) {
  const said = {};
  const inOrder = [false, true].flatMap((isReply) => lines.filter((line) => !!line.isReply === isReply));
  for (const { text, language = usualLanguage, isTheirs, isReply, place } of inOrder) {
    const heard = place ? { place } : await understand(text, language, { isScene: true });
    // "It's raining" asks for no concert.
    if (isReply && said.weather) delete heard.place;
    said.within ||= heard.within;
    // What somebody wishes to see, not whatever they talk of.
    said.both ||= isTheirs && !isReply && heard.both;
    // Whoever looks out of a window has left the beach.
    if (said.within && heard.place && !isInside(heard.place)) delete heard.place;
    for (const [first, ...more] of SAID_TOGETHER) {
      const isAboutThem = isTheirs || heard.yours || OF_THE_PLACE.includes(first);
      if (said[first] || !heard[first] || !isAboutThem) continue;
      for (const name of [first, ...more]) if (heard[name]) said[name] = heard[name];
    }
  }
  // They are seen from where one is, not from where one lives.
  if (said.place === 'room' && said.weather === 'fireworks') delete said.place;
  return said;
}

/** Picks by chance, but nothing that isn't wanted. */
function chooser(seed, unwanted) {
  const random = dice(seed);
  const any = (list) => list[Math.floor(random() * list.length)];
  const isUnwanted = (type, name) => unwanted.includes(`${type}.${name}`);
  return {
    random,
    any,
    isUnwanted,
    /** Undefined when none of them is left. */
    wanted: (type, list) => any(list.filter((one) => !isUnwanted(type, one))),
  };
}

/** What comes with what was said: the one that names more exactly goes first. */
function findStock({ job, kind }, preset, man) {
  const own = (one) => (one ? { ...one, ...(man && one.man) } : {});
  const sample = PRESETS[preset];
  // A clown's red hair is a wig: no seal has a red coat for it.
  const ofJob = KINDS[kind]?.own ? { ...own(JOBS[job]), hair: undefined } : own(JOBS[job]);
  const parts = [ofJob, own(sample), job || kind ? {} : own(JOBS[sample?.job]), own(KINDS[kind])];
  // The outfit of a sample stays with a vampire too.
  if (!job && kind && sample?.job) parts.splice(2, 1, own(JOBS[sample.job]));
  return { bring: (name) => parts.find((part) => part[name])?.[name], kind: parts[3], sample };
}

/** A low sun and the night change them. */
const hasColors = ({ hair, color, fur, hatColor, has, pet }) =>
  !!(hair ?? color ?? fur ?? hatColor ?? has ?? pet);

/** Where one plays it. */
const PITCHES = {
  football: 'footballGoal',
  ball: 'basketballCourt',
  basketball: 'basketballCourt',
  tennis: 'tennisCourt',
  badminton: 'tennisCourt',
  rugbyball: 'stadium',
  baseball: 'stadium',
  iceskates: 'iceRink',
  hockey: 'iceRink',
  golf: 'golfCourse',
  skis: 'skiSlope',
  skateboard: 'skatePark',
};
/** And where one has them, whoever one is. */
const OUTSIDE = {
  motorbike: ['countryRoad', 'street'],
  bicycle: ['countryRoad', 'park'],
  surfboard: ['beach'],
  skateboard: ['skatePark', 'street'],
  skis: ['skiSlope'],
  snowboard: ['skiSlope'],
  iceskates: ['iceRink'],
  oar: ['lake'],
  rod: ['lake', 'riverbank'],
  kite: ['meadow', 'beach'],
  rake: ['garden'],
  shovel: ['garden'],
  scythe: ['meadow'],
  grill: ['garden'],
  wateringcan: ['garden'],
  sparkler: ['garden'],
  firewood: ['forest'],
  steeringwheel: ['carInside'],
  umbrella: ['street', 'park'],
  clearumbrella: ['street', 'park'],
};
/** They live with people, wherever these are. */
const ANYWHERE_WITH = ['dog', 'cat', 'robot', 'hamster', 'rabbit', 'bird', 'parrot', 'mouse'];
const isHomely = (kind) => ANYWHERE_WITH.some((one) => one === kind || BREEDS[one]?.includes(kind));
/** "An old man feeding chickens": where the animals are. */
const findAnimalsPlace = ({ pet, job, within, weather }, seed) => {
  const places =
    pet && !job && !within && !weather && !isHomely(pet.kind) ? KINDS[pet.kind]?.place : undefined;
  const open = places?.filter((one) => !isInside(one));
  return open?.length ? open[seed % open.length] : undefined;
};
/** Nobody in Seoul thinks of a Japanese gate. */
const LOCAL = {
  ko: { shrine: 'hanok', dojo: 'hanok', tatamiRoom: 'hanok', pagoda: 'hanok' },
  zh: { shrine: 'temple', dojo: 'pavilion', tatamiRoom: 'teaHouse' },
  vi: { shrine: 'lotusPond', dojo: 'bamboo' },
};
LOCAL['zh-TW'] = LOCAL.zh;

/** Places full of flowers of their own. */
const IN_FLOWER = 'sunflowers lavender tulips yellowField lotusPond flowershop vineyard'.split(' ');
function fillPlace({ fills = [], place }, { name }) {
  const all = [...fills, ...(place === 'smallBoat' ? ['boat'] : [])].filter(
    (one) =>
      !(FLOWERS.includes(one) && IN_FLOWER.includes(name)) && !(OUTDOORS.includes(one) && isInside(name)),
  );
  return all.length ? all : undefined;
}

function choosePlace(said, { bring, sample }, { wanted }, { seed, anywhere, language }) {
  // A dragon on a librarian's lap is in a library.
  const ofOther = KINDS[said.kind]?.own && !said.job ? JOBS[said.partner?.job]?.place : undefined;
  const options = (name) => sample?.[name] ?? (name === 'place' ? ofOther : undefined) ?? bring(name);
  const outdoors = said.within ? undefined : said.fills?.find((one) => OUTDOORS.includes(one));
  // A librarian sees the rain through the window.
  const worksInside = !!said.job && !!options('place')?.every(isInside) && !said.has?.endsWith('umbrella');
  // Whoever speaks of fog wants to see it.
  const isOutside = (outdoors || (said.weather && !worksInside)) && !said.within && !sample;
  const usualPlaces =
    said.within && !said.job && !sample
      ? ['windowSeat']
      : // A giraffe in the snow isn't in the savanna.
        OF_THE_SKY.includes(said.weather) || (said.weather === 'snow' && said.kind && !said.job)
        ? IN_WEATHER[said.weather]
        : options('place')?.filter((one) => (said.within ? isInside(one) : !isOutside || !isInside(one)));
  // Better nowhere than where nobody asked for.
  const nowhere =
    // The sea is all around a mermaid.
    said.elsewhere &&
    !said.within &&
    said.kind !== 'mermaid' &&
    (said.weather || said.time || said.isUnderSky ? 'sky' : 'plain');
  // Wine is poured under a tree, too.
  const named =
    said.place && outdoors && isInside(said.place)
      ? (said.places?.find((one) => !isInside(one)) ?? FILLED_PLACES[outdoors]?.[0])
      : said.place;
  const chosen =
    named ??
    (['athlete', 'coach', undefined].includes(said.job) ? PITCHES[said.has] : undefined) ??
    (said.within || said.job || nowhere ? undefined : OUTSIDE[said.has]?.[seed % OUTSIDE[said.has].length]) ??
    (nowhere || undefined) ??
    findAnimalsPlace(said, seed) ??
    (said.backdrop ? 'plain' : undefined) ??
    (said.isUnderSky && !said.job && !said.within && !said.fills ? 'sky' : undefined) ??
    (said.job || said.within ? undefined : said.fills?.map((one) => FILLED_PLACES[one]?.[0]).find(Boolean)) ??
    wanted(
      'places',
      (usualPlaces?.length ? usualPlaces : undefined) ??
        (said.within ? ['windowSeat'] : undefined) ??
        FILLED_PLACES[outdoors] ??
        (isOutside || sample ? undefined : IN_CLOTHES[said.wear]) ??
        IN_WEATHER[said.weather] ??
        anywhere,
    ) ??
    'plain';
  // One sees the leaves on trees.
  const isLeafy = said.weather === 'leaves' && chosen === 'street';
  const isFireStation = said.job === 'firefighter' && chosen === 'militaryCamp';
  const name = isLeafy
    ? 'park'
    : isFireStation
      ? 'fireStation'
      : (named ?? LOCAL[language]?.[chosen] ?? chosen);
  const time =
    (['fireworks', 'aurora'].includes(said.weather) ? 'night' : said.time) ??
    wanted(
      'times',
      options('time') ??
        (hasColors(said) || said.place || said.isDetailed || said.gender || said.partner
          ? ['day']
          : ['day', 'day', 'day', 'sunset', 'night']),
    ) ??
    'day';
  const usual = { blossoms: ['petals'], snow: ['snow'] }[name] ?? ['clear'];
  const weather = said.weather ?? wanted('weathers', options('weather') ?? usual) ?? 'clear';
  const isAtWindow = said.within || undefined;
  const arranged = arrange(name, said.places ?? []);
  return withoutGaps({
    ...arranged,
    time,
    weather,
    seed,
    isAtWindow,
    color: said.placeColor ?? (name === 'plain' ? said.backdrop : undefined),
    fills: fillPlace(said, arranged),
  });
}

/** In years, of a parent or a grown-up child whose age nobody tells. */
const [PARENT, GROWN] = [54, 21];
/** Somebody else, unless the text tells that they look alike. */
const DIFFERING = ['hair', 'color'];

/** Who stands beside the person, in a pose that turns to them. */
function makePartner({ partner, place, denied = [], isDetailed }, person, { seed, language }) {
  const { older, isKin, gender, ...told } = partner;
  const man = (gender ?? (person.man ? 'woman' : 'man')) === 'man';
  const years = Math.round(person.age ? 30 + person.age * 20 : 28);
  const isOfAge = !person.kind && !told.kind;
  const said = {
    ...told,
    place,
    isDetailed,
    isBusy: !told.has,
    isPassenger: true,
    years: told.years ?? (older > 27 ? 76 : Math.max(GROWN, years + (older ?? 0))),
    ...(isOfAge && { skin: told.skin ?? (isKin ? person.skin : undefined) }),
    ...(isKin && !older && !person.age && { hair: told.hair ?? person.hair }),
  };
  const stock = findStock(said, undefined, man);
  const make = (n) =>
    makePerson(withoutGaps(said), stock, chooser(seed + n * 7919, denied), { man, language });
  const isSame = (other) =>
    DIFFERING.some((trait) => !said[trait] && other[trait] === person[trait] && (!isKin || trait !== 'hair'));
  const made = [1, 2, 3, 4].map(make);
  return facing(made.find((one) => !isSame(one)) ?? made[0], told, seed + 1);
}

/** "A fisherman and his daughter": where she is known, he stands beside her. */
function findKnown(said, { man }) {
  const { partner, gender } = said;
  const own = man ? 'man' : 'woman';
  if (!partner || !gender || gender === own || partner.gender !== own) return;
  const { older, isKin, ...theirs } = partner;
  const others = Object.fromEntries(PERSONAL.map((name) => [name, said[name]]));
  Object.assign(said, Object.fromEntries(PERSONAL.map((name) => [name, theirs[name]])), {
    partner: withoutGaps({ ...others, gender, isKin, older: older && -older }),
  });
}
const PERSONAL =
  'wear color second print hat hatColor scarf extras has hasColor also alsoColor smile marks pose gaze years hair style beard glasses'.split(
    ' ',
  );

/** Turned to the one beside them, and glad of it unless the text tells otherwise. */
const facing = (person, { smile }, seed) => ({
  ...person,
  ...(!smile && !person.kind && { smile: seed % 2 ? 'open' : 'soft', cheer: 1 }),
  turn: -0.6,
  tilt: -3,
});

/**
 * The recipe of a new picture. `textLanguage` is that of the words, where it can be told. Whoever is `known` stays as they
 * are; then the text tells of the place, and of what they wear there.
 */
export async function read(order, seed) {
  const {
    text = '',
    language,
    talk = [],
    answers,
    preset,
    model,
    loras = [],
    negativePrompt,
    known,
    isPhoto,
  } = order;
  const own = text || answers?.appearance || answers?.personality || '';
  const textLanguage = order.textLanguage ?? (await findLanguage(own, language));
  const readOwn = (words, how) => understand(words, textLanguage, how);
  const told = text.trim() ? await readOwn(text, { isKnown: !!known }) : {};
  const said = {
    ...(answers && (await understandAnswers(answers, readOwn))),
    ...told,
    ...(await understandTalk(talk, language)),
    ...order.said,
  };
  // What somebody writes of a woman shows one, whatever was chosen before.
  const chosen = { male: 'man', female: 'woman' }[answers?.gender];
  if (said.pose === 'dance') said.fills = [...(said.fills ?? []), 'notes'];
  said.gender = told.gender ?? chosen ?? said.gender ?? KINDS[said.kind]?.gender ?? said.seems;
  // A parent of somebody who is grown up.
  if (said.partner?.older < 0) said.years ??= PARENT;
  const choose = chooser(seed, [
    ...(said.denied ?? []),
    ...(negativePrompt ? await findUnwanted(negativePrompt, textLanguage) : []),
  ]);

  if (known) findKnown(said, known.person);

  const man = known ? !!known.person.man : (said.gender ?? choose.any(['woman', 'man'])) === 'man';
  const stock = findStock(known ? {} : said, preset, man);
  const hasManner = !!(model || preset || loras.length);
  const manner = combine([
    [MODELS[model], 1],
    ...loras.map(({ id, weight }) => [LORAS[id], weight * 1.5]),
    [stock.sample?.manner, 1],
    [hasManner ? undefined : known?.manner, 1],
  ]);
  const place = choosePlace(said, stock, choose, {
    seed,
    language,
    anywhere: talk.length ? AT_REST : said.isDetailed ? (said.time ? ['sky'] : QUIET) : ANYWHERE,
  });
  // It has a light of its own; only what was named changes that.
  if (said.both && known && !said.partner) place.isShared = true;
  if (isPhoto)
    Object.assign(place, {
      time: said.time ?? stock.sample?.time?.[0] ?? 'day',
      weather: said.weather ?? 'clear',
    });
  const person = known
    ? placePerson(known.person, said, place, choose)
    : makePerson(said, stock, choose, {
        man,
        isBetween: answers?.gender === 'other' && !told.gender && !said.beard,
        language,
      });
  if (isPhoto || !said.partner) return { person, place, manner };
  const partner = makePartner(said, person, { seed, language });
  return { person: facing(person, said, seed), partner, place, manner };
}
