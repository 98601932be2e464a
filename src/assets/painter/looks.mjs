// What a text says of somebody's looks.
import { CLOTH, EYES, HAIR, SKIN } from './palette.mjs';
import { isA, isNextTo, isWithin, nounOf, typesOf } from './reading.mjs';
import { isAnimal } from './subject.mjs';

const isHair = (noun) => ['hairStyles', 'hairColors'].includes(noun.type) || isA('things', 'hair')(noun);

/** "Curly" may tell more of a style, and is one. */
const TEXTURES = typesOf('curly wavy straight tousled');

/** "A bob with a straight fringe" is one cut. */
const styleOf = (names) =>
  names.includes('bob') && names.includes('fringe')
    ? 'page'
    : (names.find((name) => !TEXTURES.includes(name)) ?? names[0]);

export function findHair({ mentions, ...reading }) {
  const { toneOf, hasLength } = reading;
  /** What tells of hair may tell of a beard's. */
  const isOfBeard = (one) => isA('beards')(nounOf(one, reading, { isNear: true }));
  const colors = mentions.filter(isA('hairColors'));
  const own = HAIR[colors.find((one) => !isOfBeard(one))?.name] ?? toneOf(HAIR, isHair);
  const isAtShoulders = mentions.some(isA('lengths', 'shoulder'));
  const length = isAtShoulders ? 'shoulder' : ['long', 'short'].find((name) => hasLength(name, isHair));
  const styles = mentions.filter(isA('hairStyles'));
  const beard = mentions.find(isA('beards'))?.name;
  return {
    hair: own ?? (hasLength('dark', isHair) ? HAIR.dark : undefined),
    length,
    style: styleOf(styles.map(({ name }) => name)),
    beard: beard === 'full' && hasLength('long', isA('beards')) ? 'long' : beard,
    beardColor: toneOf(HAIR, isA('beards')) ?? HAIR[colors.find(isOfBeard)?.name],
  };
}

function findEyes({ mentions, colors, toneOf }) {
  const own = colors.filter(({ noun }) => isA('things', 'eyes')(noun));
  const named = EYES[mentions.find(isA('eyeColors'))?.name];
  if (!own.length) return { iris: named };
  // "One blue eye and one amber eye".
  const other = own.find(({ noun }) => noun !== own[0].noun);
  return { iris: toneOf(EYES, undefined, own[0]), iris2: other ? EYES[other.name] : named };
}

function findSkin(reading) {
  const { mentions, colorOf, hasLength } = reading;
  const isSkin = isA('things', 'skin');
  const named = mentions.find((one) => isA('skins')(one) && !isOfThing(one, reading))?.name;
  if (named) return named === 'tan' && hasLength('dark', isSkin) ? 'brown' : named;
  const own = colorOf(isSkin);
  if (own) return SKIN[own.name];
  // French "brun" is said of hair, and a red face is none for long.
  const isOfPerson = ({ noun, clause }) =>
    (isA('persons')(noun) && noun.clause === clause) || isA('things', 'face')(noun);
  const color = reading.colors.find(isOfPerson);
  const isOfHair = mentions.some((one) => isA('hairColors')(one) && one.at === color?.at);
  if (color && color.name !== 'red' && !isOfHair) return SKIN[color.name];
  // "A pale girl".
  const isPale = hasLength('light', (noun) => isSkin(noun) || isA('persons')(noun) || isA('jobs')(noun));
  return hasLength('dark', isSkin) ? 'dark' : isPale ? 'fair' : undefined;
}

/** "A warm coat", "an olive shirt", "an Italian restaurant": said of what stands with it, and of nobody. */
function isOfThing(one, reading) {
  const noun = nounOf(one, reading, { isNear: true });
  if (!noun || !isNextTo(one, noun) || noun.at > one.at !== !!reading.grammar.before) return false;
  const isOwn = ['face', 'eyes', 'skin'].some((name) => isA('things', name)(noun));
  return ['things', 'clothes', 'hats', 'more', 'has', 'places'].includes(noun.type) && !isOwn;
}

export function findFace(reading, subject) {
  const { mentions, colorOf, toneOf } = reading;
  const nameOf = (type) => mentions.find(isA(type))?.name;
  // Clay on the hands isn't seen.
  const isSeen = (one) =>
    one.name === 'tattoo' || !isA('things', 'body')(nounOf(one, reading, { isNear: true }));
  /** "A sleeping cat" beside somebody. */
  const isOfAnother = (one) => {
    const noun = nounOf(one, reading, { isNear: true });
    return !!noun && isAnimal(noun) && isNextTo(one, noun) && !subject.some(({ at }) => at === noun.at);
  };
  const marks = mentions.filter((one) => isA('marks')(one) && isSeen(one)).map(({ name }) => name);
  if (colorOf(isA('things', 'face'))?.name === 'red') marks.push('blush');
  return {
    ...findEyes(reading),
    skin: findSkin(reading),
    lips: toneOf(CLOTH, isA('things', 'lips')),
    glasses: nameOf('glasses'),
    frame: toneOf(CLOTH, isA('glasses')),
    marks: marks.length ? [...new Set(marks)] : undefined,
    smile: mentions.find((one) => isA('moods')(one) && !isOfThing(one, reading) && !isOfAnother(one))?.name,
  };
}

/** "Round glasses" make nobody round. */
export function findBuild({ mentions }) {
  const worn = mentions.filter(({ type }) =>
    ['glasses', 'beards', 'clothes', 'hats', 'more', 'has'].includes(type),
  );
  const builds = mentions.filter((one) => isA('builds')(one) && !worn.some((next) => isNextTo(one, next)));
  return (
    builds.find(({ name }) => !['tall', 'round'].includes(name)) ??
    builds.find(isA('builds', 'round')) ??
    builds[0]
  )?.name;
}

/** Of no years. */
const [OLD, MIDDLE_AGED, YOUNG] = [70, 50, 24];

export function findYears({ mentions, ages, ...reading }, subject) {
  if (ages.length) return ages[0].years;
  /** "Old" can stand with a bookshop, with a friend, or with somebody else's father. */
  const isOfThem = (one) => {
    const noun = nounOf(one, reading);
    const isPerson = mentions.some((other) => isA('persons')(other) && other.at === one.at);
    return (
      isPerson ||
      !noun ||
      subject.includes(noun) ||
      ['persons', 'things', 'beards'].includes(noun.type) ||
      isHair(noun)
    );
  };
  const has = (type) => mentions.some((one) => isA(type)(one) && isOfThem(one));
  if (has('old')) return OLD;
  if (subject.length && has('middleAged')) return MIDDLE_AGED;
  return has('young') ? YOUNG : undefined;
}

/** They are seen under something else. */
const UNDER = typesOf('tee shirt blouse sweater turtleneck polo');
const PATTERNS = typesOf('check stripes');
const MORE = typesOf('earrings pointed tails fangs wings');

export function findClothes(reading, kind) {
  const { mentions, colors, toneOf, grammar } = reading;
  const clothOf = (one) => one && toneOf(CLOTH, (noun) => noun === one);
  const clothes = mentions.filter(isA('clothes'));
  const garments = clothes.filter(({ name }) => !PATTERNS.includes(name) && name !== 'any');
  // What lies over the rest is seen most; a pattern tells more than a shirt.
  const pattern = clothes.find(({ name }) => PATTERNS.includes(name));
  const over = garments.find(({ name }) => !UNDER.includes(name));
  // A striped cat wears nothing.
  const isFur = !!pattern?.isLike && !garments.length && !!kind && isAnimal(kind);
  const worn = isFur ? undefined : (over ?? pattern ?? garments[0] ?? clothes[0]);
  // A suit and its tie are one.
  const under = garments.find((one) => one.name !== worn?.name);
  /** "A lady in red". */
  const allOver = colors.find(({ noun, clause }) => isA('persons')(noun) && noun.clause < clause);
  // A helmet under the arm isn't on the head.
  const [held, hat] = [true, false].map((isHeld) =>
    mentions.find(
      (one) =>
        isA('hats')(one) && (one.name !== 'headphones' && isWithin(one, grammar.held, reading)) === isHeld,
    ),
  );
  const more = (name) => mentions.find(isA('more', name));
  const wrapped = more('scarf');
  const isOnHead = !!wrapped && !hat && isWithin(wrapped, grammar.headed, reading);
  const scarf = isOnHead ? undefined : wrapped;
  return {
    wear: worn?.name,
    print: over && pattern?.name,
    color: isFur
      ? undefined
      : (clothOf(worn) ??
        clothOf(worn === pattern ? under : pattern) ??
        (!worn && allOver ? toneOf(CLOTH, undefined, allOver) : undefined)),
    fur: isFur && isNextTo(pattern, kind) ? clothOf(pattern) : undefined,
    second: worn === pattern ? undefined : clothOf(under),
    has: held?.name === 'helmet' ? 'helmet' : undefined,
    hat: isOnHead ? 'cloth' : hat?.name,
    hatColor: clothOf(isOnHead ? wrapped : hat),
    scarf: scarf && (clothOf(scarf) ?? 'any'),
    ...Object.fromEntries(MORE.map((name) => [name, !!more(name)])),
    tailsColor: toneOf(
      more('tails') ? HAIR : CLOTH,
      (noun) => isA('more', 'tails')(noun) || isA('things', 'tail')(noun),
    ),
  };
}
