// The hour, the weather and what fills the air, as a text tells them: what was said goes before an ordinary sunny day.
import { CLOTH } from './palette.mjs';
import { isA, isNextTo } from './reading.mjs';

/** Of two, the one that is seen more goes first. */
const WEATHERS =
  'rainbow aurora fireworks storm snow rain dust fog petals leaves gloom frost clouds wind'.split(' ');
const HOURS = 'blue dawn golden sunset night day'.split(' ');

/** What a sky of that colour tells. */
const OF_SKY = {
  orange: { time: 'sunset' },
  red: { time: 'sunset' },
  wine: { time: 'sunset' },
  pink: { time: 'dawn' },
  lilac: { time: 'dawn' },
  purple: { time: 'sunset' },
  gold: { time: 'golden' },
  yellow: { time: 'golden' },
  black: { weather: 'gloom' },
  navy: { time: 'blue' },
  grey: { weather: 'clouds' },
  green: { weather: 'aurora', time: 'night' },
};

const isSeen = ({ isTold, isPast }) => !isTold && !isPast;
const firstOf = (order, names) => order.find((name) => names.includes(name));

/** "Outside in the rain": they are there, too. */
const OUT_THERE =
  /^ (?:in|im|bei|auf|vor|on|at|by|under|bajo|en|con|sous|dans|devant|na|no|sob|debaixo|di bawah|di|dưới|تحت|في) /u;
/** Weather that one sees through a window: "thunderstorm outside", "外面下着大雨". */
function isSeenFromWithin({ words, plain }, skies) {
  return words
    .filter((one) => isA('outer')(one))
    .some(
      (outer) =>
        !OUT_THERE.test(plain.slice(outer.end)) &&
        !words.some((place) => isA('places')(place) && place.at >= outer.end && place.at - outer.end < 10) &&
        skies.some(
          (one) =>
            one.sentence === outer.sentence &&
            (one.at >= outer.end ? one.at - outer.end : outer.at - one.end) < 14 &&
            !/[,;.،、，。]/.test(plain.slice(Math.min(outer.end, one.end), Math.max(outer.at, one.at))),
        ),
    );
}

/** One has it when the lamps are lit. */
const DINNER =
  /(?<!\p{L})(?:dinner|supper|abendessen|zu abend|diner|dinent|cena|cenando|cenan|jantar|jantando|jantam|makan malam|ăn tối|bữa tối)(?!\p{L})|夕食|夕飯|晩ご飯|晩酌|저녁 ?(?:밥|식사|을? ?먹)|晚饭|晚餐|عشاء|[يت]تعش/u;

export function findSurroundings(reading, subject) {
  const { mentions, colors } = reading;
  const seen = mentions.filter(isSeen);
  const all = seen.length ? seen : mentions;
  const namesOf = (type) => all.filter(isA(type)).map(({ name }) => name);
  const skyColor = colors.find(({ noun }) => isA('sky')(noun));
  const sky = OF_SKY[skyColor?.name] ?? {};
  // An umbrella may be against the sun.
  const isFirm = (one) => !mentions.some((other) => isA('has')(other) && other.at === one.at);
  const weathers = all.filter(isA('weathers'));
  const firm = weathers.filter(isFirm);
  const weather = firstOf(
    WEATHERS,
    (firm.length ? firm : weathers).map(({ name }) => name),
  );
  const hours = namesOf('times');
  // "Early morning, still dark": the sun isn't up.
  const time = hours.includes('dawn') && hours.includes('night') ? 'blue' : firstOf(HOURS, hours);
  const backdrop = colors.find((one) => isA('backdrop')(one.noun) && isNextTo(one, one.noun));
  const poses = namesOf('poses');
  const isFed = ({ at }) =>
    mentions.some((pet) => ['pets', 'kinds'].includes(pet.type) && pet.at === at) &&
    reading.words.some((other) => isA('company')(other) && other.end <= at && at - other.end < 8);
  const fills = all
    .filter(
      (one) =>
        isA('fills')(one) &&
        // "Feeding the birds", "a swarm of bees", of which the picture is.
        !subject.some(({ at }) => at === one.at) &&
        !(one.name === 'birds' && isFed(one)) &&
        !one.ending,
    )
    .map(({ name }) => name);
  // A street lamp is lit, and fireflies are seen in the dark.
  const isLamplit = !time && fills.some((one) => ['streetlamp', 'fireflies'].includes(one));
  const isEvening =
    !time && (DINNER.test(reading.plain) || fills.some((one) => ['lanterns', 'fairylights'].includes(one)));
  return {
    time: time && time !== 'day' ? time : (sky.time ?? (isLamplit ? 'night' : isEvening ? 'blue' : time)),
    weather: weather ?? sky.weather,
    isSeenFromWithin: isSeenFromWithin(reading, [...weathers, ...all.filter(isA('times'))]),
    backdrop: backdrop && CLOTH[backdrop.name],
    isUnderSky: all.some(isA('sky')) || undefined,
    gaze: namesOf('gazes')[0],
    pose: firstOf(['dance', 'up', 'wave'], poses),
    fills: [...new Set([...fills, ...(poses.includes('swim') ? ['water'] : [])])].slice(0, 3),
  };
}
