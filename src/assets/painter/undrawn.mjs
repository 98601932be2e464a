// What a description asks for that the painter can't draw, to be told before it is paid for.
import { isA, isNextTo, isWithin, take } from './reading.mjs';
import { findPair } from './pairs.mjs';
import { findSubject, isAnimal, isKept, isLikened, isMany, isOverTwo } from './subject.mjs';
import { arrange, isInside } from './places.mjs';
import {
  EVERYWHERE,
  findFeelingThing,
  findThings,
  isAwaited,
  isEaten,
  isHung,
  isOnFace,
  KITCHENS,
  LIVING,
  STANDING,
  tableOf,
  understand,
} from './understand.mjs';
import { findStrangeThings } from './unknown.mjs';
import { deedOf, findUnread, wholeOf } from './unread.mjs';
import { outsideOf } from './whereabouts.mjs';

/** Nobody else than a person has them. */
const OF_PEOPLE = [
  'persons',
  'jobs',
  'genders',
  'hairStyles',
  'hairColors',
  'beards',
  'skins',
  'marks',
  'names',
];
const OF_PLACES = ['places', 'times', 'weathers', 'colors', 'undrawn', 'fills', 'sky', 'backdrop', 'ages'];
/** What is in the picture once it is named; a word may be that, too. */
const DRAWN = [
  'clothes',
  'hats',
  'more',
  'marks',
  'glasses',
  'kinds',
  'pets',
  'jobs',
  'prints',
  'hairStyles',
  'fills',
  'poses',
  'weathers',
];
/** "Riding a carp": they are drawn beside somebody; of a horse one expects no more. */
const RIDDEN =
  /(?:\b(?:riding|rides|on the back of|reitet auf|reitend auf|auf dem rücken|montad[oa] en|a lomos de|cavalgando|montando|à dos de|a dos de|chevauch\p{L}*|menunggang\p{L}*|naik)(?: \p{L}{1,3}| eine[mnrs]?)?(?: \p{L}+)? |(?:cưỡi|راكب|راكبا|يركب|تركب)(?: \p{L}+)? |骑着?(?:一[只头条])?)$/u;
const RIDDEN_AFTER = /^(?:に(?:乗|またが|跨)|[을를] ?(?:타고|탄) |의 ?등에)/u;
const MOUNTS = 'horse donkey camel elephant unicorn pegasus buffalo reindeer'.split(' ');
/** In letters. */
const LONGEST = 60;

const shorten = (words) => (words.length > LONGEST ? `${words.slice(0, LONGEST - 1).trim()}…` : words);

/** Whether anything tells of somebody whom the painter knows. */
function hasSomebody({ mentions, ages, isUnknown, phraseOf }) {
  if (ages.length || mentions.some((one) => OF_PEOPLE.includes(one.type) || isA('things', 'hair')(one)))
    return true;
  // "A red dress and a smile" is a person's, "a lobster in a red dress" a lobster's.
  return !isUnknown(...phraseOf({ at: 0, end: 0 })) && mentions.some(({ type }) => !OF_PLACES.includes(type));
}

/** One looks for them behind somebody, wherever else they are. */
const LANDMARKS =
  'graffiti lighthouse volcano pyramids waterfall bigBridge fuji greatWall windFarm tulips sunflowers lavender bamboo blossoms pagoda pavilion funfair cathedral castle railwayTracks oasis'.split(
    ' ',
  );
/** A fridge that isn't in the picture, or the inside of a house before which somebody stands. */
function isUnseenPlace(one, { place, places = [] }) {
  // A market is seen as one of its stalls.
  if (!place || ['market', 'foodStall'].includes(one.name)) return false;
  const { name, beside } = arrange(place, places);
  return (
    ![name, beside].includes(one.name) &&
    (STANDING.includes(one.name) ||
      LANDMARKS.includes(one.name) ||
      (!EVERYWHERE.includes(one.name) && isInside(one.name) !== isInside(name)))
  );
}

const OVER = ['apron', 'overall'];
const OF_PICTURE =
  /^ (?:of|with|mit|von|de|d'|con|com|avec|gambar|bergambar|hình|hình con)(?: (?:an?|un|une|una|uma|eine[mnrs]?))? $/u;
/** "An apron with a chick", "a swallow tattoo". */
const isOnCloth = (one, { mentions, plain, grammar }) =>
  isAnimal(one) &&
  mentions.some(
    (other) =>
      (isA('clothes')(other) || isA('marks', 'tattoo')(other)) &&
      ((other.at >= one.end &&
        !!grammar.before &&
        /^(?:[ -]|の|柄の|模様の|的|图案的|图案| 그림 | 무늬 )?$/u.test(plain.slice(one.end, other.at))) ||
        (other.end <= one.at && OF_PICTURE.test(plain.slice(other.end, one.at)))),
  );

/** What is known, and isn't in the picture all the same: a second thing in the hands, another animal, their daughter. */
function findLeftOut(reading, said, subject) {
  const { mentions, words } = reading;
  const isAlso = (one, types) =>
    mentions.some((other) => other.at === one.at && !other.isLike && types.includes(other.type));
  const isWith = (one) =>
    words.some((other) => {
      const gap = reading.grammar.verbLast ? other.at - one.end : one.at - other.end;
      return isA('company')(other) && gap >= 0 && gap < 12 && other.sentence === one.sentence;
    });
  /** "Chasing a goose." */
  const isDoneTo = (one) =>
    isWithin(one, reading.grammar.done, reading) ||
    (reading.grammar.verbLast && reading.grammar.object.test(reading.plain.slice(one.end)));
  /** "An ambulance driver", "mecánica de aviones". */
  const isOfWork = (one) =>
    mentions.some((job) => {
      const gap = Math.max(job.at - one.end, one.at - job.end);
      return (
        isA('jobs')(job) &&
        gap >= 0 &&
        gap <= (!reading.grammar.spaced ? 0 : reading.grammar.before ? 1 : 4) &&
        !/[,.;]/.test(reading.plain.slice(Math.min(job.end, one.end), Math.max(job.at, one.at)))
      );
    });
  /** A taxi is in the picture of a taxi, and not in any street. */
  const isThere = (one) =>
    mentions.some(
      (place) =>
        isA('places', said.place)(place) &&
        place.at === one.at &&
        !place.isLike &&
        (one.name === 'places' || !EVERYWHERE.includes(place.name)),
    );
  const isRidden = (one) =>
    !MOUNTS.includes(one.name) &&
    (RIDDEN.test(reading.plain.slice(0, one.at)) || RIDDEN_AFTER.test(reading.plain.slice(one.end)));
  /** "An egret on a buffalo." */
  const isBesideAnimal = (one) =>
    !!subject[0] &&
    isAnimal(subject[0]) &&
    isA('kinds')(one) &&
    one.name !== said.kind &&
    !isLikened(one, reading);
  /** "Carrying a huge sofa." */
  const isCarried = (one) =>
    wholeOf(one, reading).at < one.at - 4 && !STANDING.includes(one.name) && isHeavy(one);
  const isHeavy = (one) => isWithin(one, reading.grammar.done, reading);
  const hasObject = (deed) =>
    mentions.some((one) => {
      const gap = reading.grammar.verbLast ? deed.at - one.end : one.at - deed.end;
      return (
        (isA('has')(one) || (isA('places')(one) && [...STANDING, 'smallBoat'].includes(one.name))) &&
        gap >= 0 &&
        gap < 12 &&
        one.sentence === deed.sentence &&
        !/[,;.、，。،]/.test(reading.plain.slice(Math.min(one.end, deed.end), Math.max(one.at, deed.at)))
      );
    });
  const seen = [said.has, said.also, said.partner?.has];
  const things = findThings(reading);
  return mentions.filter((one) => {
    if (one.isTold || one.isPast || one.ending) return false;
    // A scarf has no pattern.
    if (isA('prints')(one) || ['check', 'stripes'].includes(one.name))
      return (
        mentions.some((other) => isA('more', 'scarf')(other) && isNextTo(one, other)) &&
        !said.extras?.some(({ name }) => name === 'printedcloth')
      );
    // An apron over a dress.
    if (isA('clothes')(one))
      return (
        OVER.includes(one.name) &&
        // It is behind the grill.
        (![said.wear, said.partner?.wear].includes(one.name) || said.has === 'grill') &&
        !isAlso(one, ['jobs', 'has', 'hats'])
      );
    if (isOnCloth(one, reading)) return !isAlso(one, ['prints', 'hats', 'more', 'clothes', 'has', 'colors']);
    if (isA('undrawn', 'bodies')(one)) return !isAlso(one, ['parts']);
    if (isA('undrawn', 'gloves')(one) && said.has === 'boxinggloves') return false;
    // A hat under the arm, and something else in the hands.
    if (isA('hats')(one))
      return (
        isWithin(one, reading.grammar.held, reading) && one.name !== 'headphones' && !seen.includes('helmet')
      );
    // Nobody who stands there is seen to run, whatever is beside them.
    if (isA('undrawn', 'deeds')(one)) return !isAlso(one, ['has', 'poses']);
    // Whoever mends a motorbike that is there does enough.
    if (isA('undrawn', 'doings')(one))
      return (
        !isAlso(one, ['has', 'places', 'more', 'poses', 'fills']) &&
        !hasObject(one) &&
        // "A dog lying at her feet."
        !mentions.some(
          (pet) =>
            isAnimal(pet) &&
            pet.end < one.at &&
            one.at - pet.end < 3 &&
            !subject.some(({ at }) => at === pet.at),
        )
      );
    if (isA('places')(one))
      return (
        !one.isLike &&
        // Whoever cooks on a mountain needs no kitchen.
        !(one.name === 'kitchen' && !KITCHENS.test(one.word)) &&
        !isAwaited(one, reading) &&
        outsideOf(one, reading) !== said.place &&
        // "Un thermos de café."
        !(
          one.name === 'cafe' &&
          mentions.some((cup) => isA('has')(cup) && one.at >= cup.end && one.at - cup.end < 5)
        ) &&
        (isUnseenPlace(one, said) || (one.name !== said.place && isCarried(one))) &&
        !isThere(one) &&
        !isOfWork(one) &&
        !isAlso(one, [...DRAWN, 'has', 'weathers', 'times', 'persons', 'moods', 'things', 'colors'])
      );
    if (isA('undrawn')(one))
      return !isOfWork(one) && !isAlso(one, [...DRAWN, 'has', 'colors']) && !isThere(one);
    if (isA('has')(one) && said.kind === LIVING[one.name]) return false;
    if (isA('has')(one))
      return (
        (things.includes(one) || isOnFace(one, reading) || isHung(one, reading)) &&
        !(
          seen.includes(one.name) ||
          isAlso(one, [...DRAWN, 'places', 'weathers']) ||
          mentions.some((other) => other.at === one.at && seen.includes(other.name))
        )
      );
    if (isA('others')(one)) return isWith(one) && !isAlso(one, ['persons', 'jobs']);
    return (
      isAnimal(one) &&
      (isWith(one) || isDoneTo(one) || isRidden(one) || isBesideAnimal(one)) &&
      (one.name !== said.pet?.kind || isRidden(one)) &&
      ![said.kind, said.partner?.kind].includes(one.name) &&
      !isKept(one, reading) &&
      !(isEaten(one, reading) && said.has === 'meat') &&
      !subject.some(({ at }) => at === one.at) &&
      !isAlso(one, ['has', 'clothes', 'hats', 'more', 'places'])
    );
  });
}

/** Who stands beside the first one. */
const isSecond = ({ at, end }, pair) =>
  !!pair && end > pair.from && at <= pair.end && end <= pair.end + 1 && at >= pair.from - 4;

/** "No make-up", "lunettes non merci": nobody misses that. */
const UNWANTED =
  /^(?:no|without|ohne|kein\p{L}*|sin|sans|pas de?|sem|tanpa|không|بدون|بلا) |(?:non merci|no thanks|nein danke|no gracias)$|(?:なし|無し|없음|없이)$|^(?:不要|不戴|没有)/iu;

/** In the user's own words and order, each once. */
function tell(places, { wordsAt }) {
  const told = [...places]
    .sort((one, other) => one.at - other.at || other.end - one.end)
    .filter((one, n, all) => !all.some((other, m) => m < n && other.end > one.at));
  return [...new Set(told.map(({ at, end }) => shorten(wordsAt(at, end))))].filter(
    (words) => !UNWANTED.test(words),
  );
}

/** What the language calls a kind. */
function nameOf(kind, { kinds, grammar }) {
  const name = kinds[kind]
    .split('|')[0]
    .replace(/.\?|\*/g, '')
    .replace(/\[(.).*?\]/g, '$1');
  return grammar.capitals ? name[0].toUpperCase() + name.slice(1) : name;
}

/**
 * `words`: who isn't drawn as they are; `instead`: the animal that is, where it isn't a person; `isGroup`: there are more than
 * the two who are drawn; `missing`: what isn't in the picture. Undefined when all is well. Of a scene one knows who is in it.
 */
export async function findUndrawn(text, language, { isScene = false } = {}) {
  if (!text.trim()) return undefined;
  const table = await tableOf(language);
  const reading = await take(text, table);
  const { mentions, phraseOf, wordsAt } = reading;
  const subject = findSubject(reading);
  const relative = isScene ? undefined : subject.find(({ isLike }) => isLike);
  const first = wordsAt(...phraseOf({ at: 0, end: 0 }));
  // A name alone; in German all things are written so.
  const isName = !table.grammar.capitals && /^\p{Lu}\p{Ll}+$/u.test(first) && first !== text.trim();
  const found = findPair(reading, subject);
  const pair = found?.isLittle ? undefined : found;
  const isGroup =
    !!found?.isOverTwo ||
    mentions.some(
      (one) =>
        isMany(one, reading) && one.at === subject[0]?.at && isAnimal(subject[0]) && isOverTwo(one, reading),
    );
  const feeling = isScene || subject.length ? undefined : findFeelingThing(reading);
  const isStranger =
    !!first &&
    !isGroup &&
    !pair &&
    (isScene
      ? !mentions.length
      : feeling
        ? !LIVING[feeling.name]
        : !subject.length && !hasSomebody(reading) && !isName);
  const missing = isStranger
    ? []
    : tell(
        [
          ...(found?.isLittle ? [found.little] : []),
          // Of somebody's looks people also write who they are, which no portrait shows.
          ...(isScene ? findUnread(reading) : findStrangeThings(reading)),
          ...findLeftOut(reading, await understand(text, language), subject).map((one) =>
            isA('undrawn', 'deeds')(one) ? deedOf(one, reading) : wholeOf(one, reading),
          ),
        ].filter((one) => !isSecond(one, pair)),
        reading,
      );
  if (!(relative || isStranger || isGroup || missing.length)) return undefined;
  return {
    words: relative ? wordsAt(relative.at, relative.end) : isStranger ? shorten(first) : undefined,
    instead: relative && nameOf(relative.name, table),
    isGroup,
    missing,
  };
}
