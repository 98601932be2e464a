// From words to a recipe: what was named is as it was named, and everything else is different each time.
import { combine, LORAS, MODELS } from './manners.mjs';
import { dice } from './pen.mjs';
import { isInside } from './places.mjs';
import { AT_PLACES, IN_WEATHER, JOBS, KINDS, PRESETS, TYPES, USUAL } from './stock.mjs';
import { findUnwanted, TABLES, understand } from './understand.mjs';

/** Styles of the hair for women and for men; one of those that fit is drawn. */
export const STYLES = {
  long: ['long wavy aside fringe', 'long tied wavy'],
  short: ['pixie swept chin bob', 'short part quiff tousled'],
  curly: ['cloud ringlets curled', 'curly'],
  wavy: ['wavy curled shag', 'tousled wavy'],
  braid: ['braid wreath', 'tied'],
  braids: ['braids', 'tied'],
  twintails: ['twintails', 'tied'],
  ponytail: ['ponytail', 'tied'],
  bun: ['bun updo', 'knot'],
  bob: ['bob lob page', 'chin'],
  fringe: ['fringe page', 'tousled'],
  afro: ['cloud', 'afro'],
  locs: ['locs', 'locs'],
  bald: ['bald', 'bald'],
  tousled: ['shag tousled', 'tousled'],
  back: ['ponytail bun', 'back'],
  crew: ['pixie', 'crew'],
};
const ANY_STYLE = [
  'lob wavy shag bob long curled ponytail braid fringe swept',
  'short part tousled quiff crew curly back',
];
const STYLES_OF_BLACK_HAIR = ['cloud ringlets braid bun locs', 'curly crew afro locs'];

/** What stands up from the head, with what it is under a hat. */
const UNDER_HAT = {
  bun: 'braid',
  updo: 'chin',
  knot: 'back',
  quiff: 'short',
  ponytail: 'lob',
  twintails: 'braids',
  cloud: 'ringlets',
  afro: 'curly',
  wreath: 'braid',
};
const COVERING =
  'panama beret beanie cap straw wizard crown helmet turban tricorn toque captain driver eboshi cone cloth'.split(
    ' ',
  );

const CLOTHES = '#2C4470 #7A3F66 #D99A2B #4F8A5E #B5563F #8FB09A #6E7A9E #E9DFCF #A84A5A #3E6A78'.split(' ');
const SECONDS = ['#F1E7D6', '#33303E', '#E9DFCF', '#F6F4F0'];
const EVERYDAY = [
  'sweater shirt cardigan blouse jacket turtleneck vneck coat tee dress',
  'sweater shirt jacket turtleneck blazer tee hoodie coat check',
].map((wears) => wears.split(' '));
const ANYWHERE =
  'park cafe room street city garden sea library mountains lake oldtown blossoms rooftop'.split(' ');

/** Where one talks when nobody says where. */
const AT_REST = 'cafe room park street'.split(' ');

const withoutGaps = (record) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

/** What the creation has asked one by one; a text of the user's own is read like any other. */
async function understandAnswers(answers, readOwn) {
  const said = {};
  const { appearance, personality, occupation, personalityType, ageGroup, gender } = answers;
  /** The app names its options in English when it puts them into words. */
  const readOption = async (words) => ({ ...(await understand(words, 'en')), ...(await readOwn(words)) });
  if (personality) {
    // It tells what they are; the rest of it is about their life, and that of others.
    const { kind, job, gender: named, smile } = await readOwn(personality);
    Object.assign(said, { kind, job, gender: named, smile });
  }
  if (Object.hasOwn(TYPES, personalityType ?? '')) said.type = personalityType;
  else if (personalityType) said.smile = (await readOption(personalityType)).smile;
  if (Object.hasOwn(JOBS, occupation ?? '')) said.job = occupation;
  else if (Object.hasOwn(KINDS, occupation ?? '')) said.kind = occupation;
  else if (occupation) {
    const { job, kind, place, wear } = await readOption(occupation);
    Object.assign(said, withoutGaps({ job, kind, place, wear }));
  }
  if (appearance) Object.assign(said, await readOwn(appearance));
  if (ageGroup) said.old = ageGroup === 'senior' || !!(await readOption(ageGroup)).old;
  if (gender === 'female') said.gender = 'woman';
  if (gender === 'male') said.gender = 'man';
  return withoutGaps(said);
}

/** What goes together: of each, all comes from the same line. */
const SAID_TOGETHER = [
  ['place'],
  ['time'],
  ['weather'],
  ['smile'],
  ['has'],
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
    const heard = place ? { place } : await understand(text, language);
    // "It's raining" asks for no concert.
    if (isReply && said.weather) delete heard.place;
    said.within ||= heard.within;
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
  const parts = [own(JOBS[job]), own(sample), job || kind ? {} : own(JOBS[sample?.job]), own(KINDS[kind])];
  // The outfit of a sample stays with a vampire too.
  if (!job && kind && sample?.job) parts.splice(2, 1, own(JOBS[sample.job]));
  return { bring: (name) => parts.find((part) => part[name])?.[name], kind: parts[3], sample };
}

function choosePlace(said, { bring, sample }, { wanted }, seed, anywhere) {
  const options = (name) => sample?.[name] ?? bring(name);
  const name =
    said.place ??
    wanted(
      'places',
      options('place') ?? (said.within ? ['room'] : undefined) ?? IN_WEATHER[said.weather] ?? anywhere,
    ) ??
    'plain';
  const time =
    (said.weather === 'fireworks' ? 'night' : said.time) ??
    wanted('times', options('time') ?? ['day', 'day', 'day', 'sunset', 'night']) ??
    'day';
  const usual = { blossoms: ['petals'], snow: ['snow'] }[name] ?? ['clear'];
  const weather = said.weather ?? wanted('weathers', options('weather') ?? usual) ?? 'clear';
  return { name, time, weather, seed };
}

/** The same person in another place: in other clothes when these are named, and with what one has there. */
function placePerson(person, said, { name, weather }, { any }) {
  const { wear, smile, has, hat } = said;
  const usual =
    weather === 'rain' && !isInside(name) ? { has: 'umbrella', hasColor: any(CLOTHES) } : AT_PLACES[name];
  return withoutGaps({
    ...person,
    has: undefined,
    hasColor: undefined,
    ...usual,
    ...(wear && {
      wear,
      color: said.color ?? any(USUAL[wear] ?? CLOTHES),
      second: any(SECONDS),
      print: undefined,
    }),
    ...(hat && hat !== 'hijab' && { hat, hatColor: said.hatColor ?? any(CLOTHES) }),
    smile: smile ?? any(['soft', 'open', person.smile]),
    ...(weather === 'snow' && { scarf: person.scarf ?? any(CLOTHES) }),
    ...(has && { has, hasColor: undefined }),
    turn: Math.round(any([-0.8, -0.4, 0.4, 0.8]) * 100) / 100,
    tilt: any([-5, -3, 3, 5]),
  });
}

function chooseHair(said, { bring, kind }, { any, random }, { man, isDark, hat }) {
  const gender = man ? 1 : 0;
  const isLongAndCurly = said.style === 'curly' && said.length === 'long' && !man;
  const named = isLongAndCurly ? 'ringlets curled' : STYLES[said.style ?? said.length]?.[gender];
  const brought = man ? bring('men') : bring('style');
  const usual = isDark && !kind.own && random() < 0.6 ? STYLES_OF_BLACK_HAIR : ANY_STYLE;
  const style = any(named?.split(' ') ?? brought ?? usual[gender].split(' '));
  return COVERING.includes(hat) ? (UNDER_HAT[style] ?? style) : style;
}

function makePerson(said, stock, choose, { man, isBetween, language }) {
  const { any, wanted, random, isUnwanted } = choose;
  const { bring, kind } = stock;
  const isOwn = !!kind.own;
  const type = TYPES[said.type] ?? {};
  const { skins, hairs, irises } = (TABLES[language] ?? TABLES.en).people;
  const skin = kind.skin ?? said.skin ?? any(skins);
  const isDark = ['brown', 'deep', 'dark'].includes(skin);

  const wear = said.wear ?? wanted('clothes', bring('wear') ?? EVERYDAY[man ? 1 : 0]) ?? 'sweater';
  const found = said.hat ?? wanted('hats', bring('hat') ?? [undefined]);
  const hat = isUnwanted('hats', 'panama') && COVERING.includes(found) ? undefined : found;
  const isCovered = hat === 'hijab';
  const hatColor = hat && (said.hatColor ?? any(bring('hatColors') ?? CLOTHES));

  const grey = said.old && !isOwn ? ['#CFCAD0', '#B9B3B6', '#E4E0E0'] : undefined;
  const natural = isDark ? ['#1E171B', '#241B22', '#2B2024', '#3A2822'] : hairs;
  const eyes = isOwn ? ['#D99A2B', '#5E9A5E', '#4E8FB8'] : isDark ? ['#3E241B', '#4A2F20'] : irises;
  const mayHaveBeard = man && !isOwn && !isBetween;
  const beards = said.old
    ? ['full', 'moustache', undefined]
    : ['stubble', 'full', 'stubble', undefined, undefined];
  const glasses = bring('glasses') ?? type.glasses ?? [...Array(5), 'round'];
  const earrings = bring('earrings') ?? (man || isOwn ? [undefined] : [undefined, undefined, 'stud', 'drop']);

  return withoutGaps({
    features: Array.from({ length: 8 }, () => Math.round(random() * 1000) / 1000),
    kind: isOwn ? said.kind : undefined,
    man: man || undefined,
    skin,
    age: said.old ? 2 : undefined,
    // What hair is to others, fur and scales are to them.
    hair: (isOwn ? said.fur : undefined) ?? said.hair ?? any(grey ?? bring('hair') ?? natural),
    style: chooseHair(said, stock, choose, { man, isDark, hat }),
    iris: said.iris ?? any(kind.iris ?? eyes),
    lids: ['ja', 'ko', 'zh', 'zh-TW', 'vi'].includes(language) && !said.iris && !isOwn ? 0.6 : undefined,
    beard: mayHaveBeard
      ? (said.beard ?? (isUnwanted('beards', 'full') ? undefined : any(beards)))
      : undefined,
    beardColor: said.beardColor,
    freckles:
      said.freckles ||
      (!isUnwanted('freckles', 'freckles') && skin === 'fair' && random() < 0.2) ||
      undefined,
    lips: said.lips,
    glasses: said.glasses ?? (isUnwanted('glasses', 'round') ? undefined : any(glasses)),
    smile:
      said.smile ??
      wanted('moods', type.smile ?? bring('smile') ?? ['soft', 'open', 'half', 'soft', 'calm']) ??
      'soft',
    brow: type.brow,
    blush: type.blush,
    wear,
    color: said.color ?? any((bring('wear')?.includes(wear) && bring('colors')) || USUAL[wear] || CLOTHES),
    second: said.second ?? any(bring('seconds') ?? SECONDS),
    scarf: said.scarf === 'any' ? any(CLOTHES) : said.scarf,
    ...(isCovered ? { cover: hat, coverColor: hatColor } : { hat, hatColor }),
    earrings: said.earrings
      ? any(['hoop', 'drop', 'stud'])
      : isUnwanted('more', 'earrings')
        ? undefined
        : any(earrings),
    has: said.has ?? wanted('has', bring('has') ?? [undefined]),
    ears: said.pointed ? 'pointed' : kind.ears,
    fangs: kind.fangs,
    wings: kind.wings,
    tilt: any([-5, -3, 3, 5]),
    turn: Math.round((random() * 1.8 - 0.9) * 100) / 100,
  });
}

/**
 * The recipe of a new picture. `textLanguage` is that of the words, where it can be told. Whoever is `known` stays as they
 * are; then the text tells of the place, and of what they wear there.
 */
export async function read(order, seed) {
  const {
    text = '',
    language,
    textLanguage = language,
    talk = [],
    answers,
    preset,
    model,
    loras = [],
    negativePrompt,
    known,
    isPhoto,
  } = order;
  const readOwn = (words) => understand(words, textLanguage);
  const said = {
    ...(answers && (await understandAnswers(answers, readOwn))),
    ...(text.trim() && (await readOwn(text))),
    ...(await understandTalk(talk, language)),
    ...order.said,
  };
  // Whom they have chosen counts more than a word that may be about somebody else.
  if (answers?.gender === 'female' || answers?.gender === 'male')
    said.gender = answers.gender === 'male' ? 'man' : 'woman';
  const choose = chooser(seed, [
    ...(said.denied ?? []),
    ...(negativePrompt ? await findUnwanted(negativePrompt, textLanguage) : []),
  ]);

  const man = known
    ? !!known.person.man
    : (said.gender ?? (said.beard ? 'man' : choose.any(['woman', 'man']))) === 'man';
  const stock = findStock(known ? {} : said, preset, man);
  const hasManner = !!(model || preset || loras.length);
  const manner = combine([
    [MODELS[model], 1],
    ...loras.map(({ id, weight }) => [LORAS[id], weight * 1.5]),
    [stock.sample?.manner, 1],
    [hasManner ? undefined : known?.manner, 1],
  ]);
  const place = choosePlace(said, stock, choose, seed, talk.length ? AT_REST : ANYWHERE);
  // It has a light of its own; only what was named changes that.
  if (isPhoto)
    Object.assign(place, {
      time: said.time ?? stock.sample?.time?.[0] ?? 'day',
      weather: said.weather ?? 'clear',
    });
  const person = known
    ? placePerson(known.person, said, place, choose)
    : makePerson(said, stock, choose, {
        man,
        isBetween: answers?.gender === 'other' && !said.beard,
        language,
      });
  return { person, place, manner };
}
