// A text with all that its table knows: what is said, what is denied, and what belongs to what.
import { findAges } from './ages.mjs';
import { findWords, simplify } from './lexicon.mjs';
import { darker, lighter } from './pen.mjs';

export const typesOf = (names) => names.split(' ');
/** What a colour, a length or an age can belong to. */
const NOUNS = typesOf(
  'persons kinds pets jobs others things hairStyles hairColors glasses beards clothes hats more marks has places sky backdrop fills',
);
/** They are told like things, and are how or where somebody is. */
const STATES = typesOf('blind cyborg inbed attable');
/** They only hold a text together. */
const JOINTS = typesOf('breaks not small sayings company keepers copulas groups once now outer');
/** What describes somebody, as a life doesn't. */
const LOOKS = typesOf('hairStyles hairColors beards skins glasses clothes hats marks builds more');
/** Nothing of it is to be seen where a life tells of it, or somebody is compared with it. */
const SEEN = typesOf('has hats more marks moods pets weathers undrawn');
const SCENERY = typesOf('has places weathers undrawn');
/** Of a sentence's letters, how many nobody needs to know before it counts as a story. */
const OF_A_STORY = 0.16;

/** Nobody says "but" or "always" of a picture: "she is a dragon, but her pies are divine". */
const BUT =
  /(?<!\p{L})(?:but|always|never|aber|immer|nie|ein echter|eine echte|pero|siempre|nunca|mais|toujours|jamais|un vrai|une vraie|mas|sempre|tapi|selalu|nhưng|luôn|بس|لكن|ولكن|دائما)(?!\p{L})|けど|のに|いつも|인데|는데|지만|맨날|但|可是|不过|总是|老是/u;
/** "A bullfighter, no, rather a watchmaker": what stands before it is taken back. */
const TAKEN_BACK = new RegExp(
  [
    /[,.]? *(?<!\p{L})(?:no,? wait|wait,? no|no,? (?:make (?:that|it|him|her)|rather|better|actually)|scratch that|nah,|or rather|actually,? no)(?!\p{L})/,
    / (?:no|não|nao), (?=(?:com|con|um|uma|un|una|su|seu|sua|el|la|o|a) )|,? (?:no|não|nao),? (?:mejor|espera|mentira|melhor|digo)(?!\p{L})|,? (?:bueno,? no|mejor no)(?!\p{L})/,
    /,? (?:nee?,? (?:doch|lieber|quatsch|warte)|nein,? (?:doch|lieber|besser|quatsch|warte)|ach nein|doch lieber|quatsch)(?!\p{L})/,
    /,? (?:non,? (?:plut[oô]t|pardon|attends)|euh non|ou plut[oô]t|enfin non)(?!\p{L})/,
    / (?:eh|ah|aduh),? (?:jangan|bukan|enggak|nggak|gak|salah)(?!\p{L})|,? (?:à|a|ủa|ý) (?:không|nhầm|quên)(?!\p{L})/,
    /[،,]? (?:لا ?[،,]? ?(?:بل|احسن|خلينا|خليه)|قصدي)(?!\p{L})/,
    /[、。]?(?:いや、?(?:やっぱり?|違)|あ、?(?:違う|やっぱ)|やっぱり?(?:なし|やめ))|,? (?:아 아니|아니다|아니 그게|아니,)|[，,、](?:啊不|不对|不對|哦不|不，|不是，|算了)/,
  ]
    .map(({ source }) => source)
    .join('|'),
  'gu',
);
/** "What matters is her look: ..." begins anew. */
const LOOKS_LIKE =
  /(?:長相|长相|外貌|外表|外观|样子|樣子|見た目|外見|외모|생김새|겉모습|physiquement|apparence|physique|look|looks|appearance|optisch|aussehen|aspecto|fisico|fisicamente|aparencia|penampilan\p{L}*|ngoại hình|شكله|شكلها|الشكل)[^.,;:：]{0,8}[:：]/gu;
const STOPS = /[,;:.!?、。，؛،؟\n()…—–·]/g;
const ENDS = /[.!?。؟\n]/g;

export const isA = (type, name) => (one) => one?.type === type && (!name || one.name === name);
export const isNextTo = (one, other) =>
  !!other && Math.min(Math.abs(one.at - other.end), Math.abs(other.at - one.end)) <= 1;

/** Whether a sign of the grammar stands around a word: "§" is the word itself. */
export const isWithin = (one, signs, { plain }) =>
  !!signs?.test(
    `${plain.slice(Math.max(0, one.at - 40), one.at)}§${one.suffix ?? ''}${plain.slice(one.end, one.end + 40)}`,
  );

/** What may be named with its colour: a white coat, 黒縁メガネ. */
const DYED = typesOf('clothes hats more glasses has');
/** Green tea is no green glass. */
const DRINKS = typesOf('teaglass mug matcha icedtea icedcoffee glass water juice milk beer bubbletea');
/** The colours alone of a table, by the table. */
const dyes = new Map();

async function findDyed(found, table) {
  if (!dyes.has(table)) {
    const { grammar, colors, prints } = table;
    dyes.set(table, { grammar: { ...grammar, verbLast: false }, colors, prints });
  }
  const all = await Promise.all(
    found
      .filter(({ type, name, word }) => DYED.includes(type) && !DRINKS.includes(name) && word.length > 1)
      .map(async (of) => {
        const colors = await findWords({ plain: of.word, written: of.word }, dyes.get(table));
        // A basket of flowers is no pattern.
        const own = of.type === 'has' ? colors.filter(({ type }) => type === 'colors') : colors;
        return own.slice(0, 2).map((one) => ({ ...one, at: of.at, end: of.end, of }));
      }),
  );
  return all.flat();
}

/** Whoever is at a "noodle stall" or "vendiendo elotes" has some. */
const SELLING = typesOf('foodStall izakaya flowershop fishMarket sushiBar greengrocer');
const goods = new Map();
async function findWares(found, table) {
  const stalls = found.filter(
    (one) =>
      isA('places')(one) &&
      SELLING.includes(one.name) &&
      !found.some((other) => isA('has')(other) && other.at === one.at),
  );
  if (!stalls.length) return [];
  if (!goods.has(table)) goods.set(table, { grammar: { ...table.grammar, verbLast: false }, has: table.has });
  const all = await Promise.all(
    stalls.slice(0, 2).map(async ({ word, at, end }) => {
      const [ware] = await findWords({ plain: word, written: word }, goods.get(table));
      return ware && { ...ware, type: 'wares', at, end };
    }),
  );
  return all.filter(Boolean);
}

/** Animals alone of a table, by the table. */
const herds = new Map();
/** "A black sheep with sunglasses": nobody is there of whom it could be said. */
async function findLiteral(found, { plain }, table) {
  const saying = found.find(isA('sayings'));
  if (!saying || saying.at > 8 || /\d\d/.test(plain)) return found;
  if (found.some(({ type }) => ['persons', 'jobs', 'genders', 'skins', 'hairStyles'].includes(type)))
    return found;
  if (!herds.has(table)) {
    const { grammar, colors, kinds } = table;
    herds.set(table, { grammar, colors, kinds });
  }
  const own = await findWords({ plain: saying.word, written: saying.word }, herds.get(table));
  if (!own.some(isA('kinds'))) return found;
  const moved = own.map((one) => ({ ...one, at: one.at + saying.at, end: one.end + saying.at }));
  return [...moved, ...found.filter((one) => one !== saying)].sort((one, other) => one.at - other.at);
}

const CREATURES = typesOf('kinds pets undrawn');
/** Nobody is called so. */
const NO_NAMES = typesOf('mermaid vampire ghost demon genie zombie dwarf orc oni werewolf');
const OF_PEOPLE = typesOf('hairStyles hairColors beards skins');
/** "Phoenix, 27, purple hair", "Martin Crane, 61": until where it is told what somebody is called. */
function endOfName(text, found, ages) {
  const name = /^\s*\p{Lu}[\p{L}'’-]+( \p{Lu}[\p{L}'’-]+)?(?=,? \(?\d\d(?!\d))/u.exec(text);
  if (!name || !ages.some(({ years }) => years >= 18)) return 0;
  const { length } = name[0];
  const parts = found.filter(({ at }) => at < length);
  // "Polar Bear, 40", "Old Wolf, 60".
  const isWhole = name[1]
    ? parts.every(({ type, at, end }) => [...CREATURES, 'names'].includes(type) && end - at < length)
    : found.some((one) => OF_PEOPLE.includes(one.type) || isA('things', 'hair')(one));
  return isWhole ? length : 0;
}

/** By grammar: words that show nothing, by themselves and where they aren't written apart. */
const idles = new Map();
function idlesOf({ idle = '', grammar }) {
  if (!idles.has(grammar)) {
    const own = simplify(idle, grammar).plain;
    const prefix = new RegExp(`^(?:${grammar.joined ?? ''})(?=..)`, 'u');
    const whole = new RegExp(`^(?:${own.replaceAll('*', String.raw`[\p{L}'-]*`)})$`, 'u');
    idles.set(grammar, {
      signs: new Set(own.split('|')),
      isIdle: (word) => whole.test(word) || whole.test(word.replace(prefix, '')) || /^\d+$/.test(word),
    });
  }
  return idles.get(grammar);
}

/** Tables for those who leave out their language's signs: "bac si thu y". */
const bareTables = new Map();
function bare(table) {
  if (!bareTables.has(table))
    bareTables.set(table, { ...table, grammar: { ...table.grammar, accents: false, bare: true } });
  return bareTables.get(table);
}

/** Of a syllable without its signs, what it is most often: "nam" is a man and no mushroom, "den" black and no temple. */
const LIKELY = typesOf('not persons colors lengths things clothes hats more glasses moods kinds');
const RARELY = typesOf('deo ao dung ban van gio mua');
const isLikeliest = (one, _, all) => {
  if (one.word.includes(' ') || one.word.length > 4) return true;
  if (RARELY.includes(one.word) && !LIKELY.includes(one.type) && one.type !== 'weathers') return false;
  const rank = ({ type }) => (LIKELY.indexOf(type) + 1 || 99) - (type === 'not' ? -9 : 0);
  return !all.some((other) => other.at === one.at && rank(other) < rank(one));
};

export async function take(text, fullTable) {
  const isBare = fullTable.grammar.mayBeBare && /^[ -~\s]*$/.test(text);
  const table = isBare ? bare(fullTable) : fullTable;
  const { grammar } = table;
  const simple = simplify(text, grammar);
  const { plain, places } = simple;
  const all = await findWords(simple, table);
  const found = await findLiteral(isBare ? all.filter(isLikeliest) : all, simple, table);
  found.push(...(await findDyed(found, table)), ...(await findWares(found, table)));
  const isKnown = new Uint8Array(plain.length);
  for (const { type, at, end, ending } of found)
    if (type !== 'undrawn') isKnown.fill(1, at, end + (ending?.length ?? 0));
  /** Whether something stands there that the table doesn't know. */
  const isUnknown = (from, to) => {
    for (let at = from; at < to; at++) {
      if (!isKnown[at] && /\p{L}/u.test(plain[at]) && !grammar.particles?.test(plain[at])) return true;
    }
    return false;
  };
  const placesOf = (signs) => Array.from(plain.matchAll(signs), ({ index }) => index);
  const ends = [
    ...placesOf(ENDS),
    ...Array.from(plain.matchAll(LOOKS_LIKE), ({ 0: all, index }) => index + all.length - 1),
  ].sort((one, other) => one - other);
  const stops = [...placesOf(STOPS), ...found.filter(isA('breaks')).map(({ at }) => at)];
  stops.sort((one, other) => one - other);
  const phraseOf = ({ at, end }) => [
    (stops.findLast((place) => place < at) ?? -1) + 1,
    stops.find((place) => place >= end) ?? plain.length,
  ];
  const ages = findAges(
    plain,
    table,
    (words) => simplify(words, grammar).plain,
    (end) => isUnknown(end, phraseOf({ at: end, end })[1]),
  );
  for (const { at, end } of ages) isKnown.fill(1, at, end);
  const { signs, isIdle } = idlesOf(table);
  const isNamed = isKnown.slice();
  if (grammar.spaced)
    for (const { 0: word, index } of plain.matchAll(/[\p{L}\p{N}'-]+/gu))
      if (isIdle(word)) isNamed.fill(1, index, index + word.length);
  // A name tells nothing of what one sees.
  for (const { at, end, type } of found) isNamed.fill(type === 'names' ? 0 : 1, at, end);
  const lettersIn = (from, to, fits = () => true) => {
    let count = 0;
    for (let at = from; at < to; at++) if (fits(at) && /\p{L}/u.test(plain[at])) count++;
    return count;
  };
  const unread = lettersIn(0, plain.length, (at) => !isKnown[at]);
  const isInAge = (one) => ages.some(({ at, end }) => at < one.end && one.at < end);
  const countUntil = (list, at) => list.filter((place) => place < at).length;
  const nameTo = endOfName(text, found, ages);
  const words = found
    .filter(
      (one) =>
        !isInAge(one) && !(one.at < nameTo && CREATURES.includes(one.type) && !NO_NAMES.includes(one.name)),
    )
    .map((one) => ({
      ...one,
      // "Berbaju kuning": what one wears begins a thought, and is in it.
      clause: countUntil(stops, one.at + (isA('clothes')(one) ? 1 : 0)),
      sentence: countUntil(ends, one.at),
    }));
  const reading = {
    plain,
    /** The user's own words. */
    wordsAt: (from, to) => text.normalize('NFC').slice(places[from], places[to]).trim(),
    grammar,
    pair: table.pair,
    ages,
    words,
    /** How many letters say nothing to the table. */
    unread,
    isUnknown,
    /** Whether a word shows nothing; and those of which it is told where they aren't written apart. */
    isIdle,
    idleSigns: signs,
    phraseOf,
    sentenceStart: (at) => (ends.findLast((place) => place < at) ?? -1) + 1,
  };
  const said = words.filter(({ type }) => !JOINTS.includes(type));
  const takenBack = Array.from(plain.matchAll(TAKEN_BACK), ({ index }) => [
    (stops.findLast((place) => place < index - 1) ?? -1) + 1,
    index,
  ]);
  const isTakenBack = ({ at, end }) => takenBack.some(([from, to]) => at >= from && end <= to);
  const denied = said.filter((one) => isTakenBack(one) || isDenied(one, reading));
  /** "He is kinder than bread. Fifty-nine, bald, a red shirt": one sees what the second sentence tells. */
  const looks = ends
    .map((_, sentence) => sentence)
    .concat(ends.length)
    .find((sentence) => describes(sentence, words, ages, ends));
  const storyTo = looks ? ends[looks - 1] : 0;
  const isStory =
    storyTo > 0 &&
    (words.some((one) => isA('sayings')(one) && one.at < storyTo) ||
      BUT.test(plain.slice(0, storyTo)) ||
      lettersIn(0, storyTo, (at) => !isNamed[at]) > lettersIn(0, storyTo) * OF_A_STORY);
  const isTold = ({ at }) => isStory && at < storyTo;
  const pauses = placesOf(STOPS);
  const mentions = said
    .filter((one) => !denied.includes(one))
    .map((one) =>
      Object.assign(one, {
        isTold: isTold(one),
        // 庙前喝茶 is no former tea.
        isPast:
          isPast(one, reading, pauses) ||
          (!SCENERY.includes(one.type) && isWithin(one, grammar.former, reading)),
      }),
    )
    .filter(
      (one) =>
        !isBlownAway(one, reading) &&
        !(one.isTold && SEEN.includes(one.type)) &&
        !(
          SCENERY.includes(one.type) &&
          (one.isPast || isWithin(one, grammar.like, reading) || isWithin(one, grammar.than, reading))
        ),
    );
  return {
    ...reading,
    /** Whether it is told of other times, or of a life and not of looks. */
    isAside: (at) => isTold({ at }) || isTakenBack({ at, end: at }) || isPast({ at }, reading, pauses),
    // "Not twenty: twenty-five" is said so where "not" comes last.
    ages: ages
      .filter(
        ({ end }) =>
          !(grammar.notAfter && ages.some(({ at }) => at > end)) ||
          !words.some((one) => isA('not')(one) && one.at >= end && one.at - end < 9),
      )
      .sort((one, other) => isTold(one) - isTold(other)),
    denied,
    mentions,
    ...findColors(mentions, reading),
  };
}

/** "Chasing his hat", 被风吹走的帽子: it isn't on anybody's head. */
const AWAY = {
  before:
    /(?:chas\p{L}*|running after|runs after|lost|losing|catch\p{L}*|jagt|rennt|hinter|verliert|verfolgt|fängt|court après|court apres|poursui\p{L}*|perd|rattrap\p{L}*|persig\p{L}*|corriendo tras|corre tras|detrás de|detras de|perseg\p{L}*|correndo atrás d[oe]|correndo atras d[oe]|atrás d[oe]|atras d[oe]|mengejar|ngejar|đuổi theo|chạy theo|[يت]طارد|[يت]لاحق|[يت]ركض وراء|[يت]جري وراء)(?: \p{L}{1,6}'?){0,2} ?$|(?:追|吹走的|吹飞的|吹掉的|捡)\p{L}{0,7}$|(?:飛ばされた|飛んだ|날아간|날아가는) ?$/u,
  after:
    /^ (?:(?:is |being )?(?:flying|blown|blowing|flies|blows|flew) (?:away|off)|fliegt|weht|wegfliegt|davon|s'envole|qui s'envole|emporte|(?:que )?(?:se )?(?:sale |va )?vol(?:ando|o|aba)|que se (?:llev|vuel)\p{L}*|voando|que voou|(?:yang )?(?:terbang|terbawa|tertiup)|bị gió|bay)|^ ?(?:طارت|تطير|يطير|طار)|^[がを](?:飛|追|風)|^[이가을를] ?(?:날아|바람|쫓)|^(?:被风吹|飞走|飞了|吹走)/u,
};
/** A stick in the air is no cane. */
const THROWN =
  /(?:throw|toss|w[iy]rf|lanc|lanz|avent|arroj|jog|atir|lempar|ném|[يت]رمي|扔|丢)\p{L}*(?: \p{L}{1,4})? ?$/u;
const isBlownAway = ({ type, name, at, end }, { plain }) =>
  (isA('has', 'staff')({ type, name }) &&
    (THROWN.test(plain.slice(0, at)) || /^(?:を投げ|[을를] ?던)/u.test(plain.slice(end)))) ||
  (type === 'hats' &&
    (AWAY.before.test(plain.slice(Math.max(0, at - 40), at)) || AWAY.after.test(plain.slice(end))));

/** Whether a sentence tells how somebody looks. */
function describes(sentence, words, ages, ends) {
  const [from, to] = [ends[sentence - 1] ?? -1, ends[sentence] ?? Infinity];
  const looks = words.filter(
    (one) =>
      one.sentence === sentence &&
      !isA('marks', 'tears')(one) &&
      (LOOKS.includes(one.type) || isA('things', 'hair')(one)),
  );
  return new Set(looks.map(({ at }) => at)).size + ages.filter(({ at }) => at > from && at < to).length > 1;
}

/** "A driver, preacher and circus owner." */
const ITEM = String.raw`[^\s,.;:!?]+(?: [^\s,.;:!?]+){0,2}`;
const LISTED = new RegExp(
  `^ ?(?:${ITEM}, ?)+${ITEM} (?:and|or|y|e|o|ou|et|und|oder|dan|atau|và|و) ${ITEM}`,
  'u',
);
const OF_A_LIFE = typesOf('jobs places others');

/** "She used to sing", "a former lawyer, now a shepherd": told of other times. */
function isPast({ at, type }, { words, plain }, stops) {
  const once = words.findLast((one) => isA('once')(one) && one.end <= at);
  const isListed =
    !!once &&
    OF_A_LIFE.includes(type) &&
    at < once.end + (LISTED.exec(plain.slice(once.end))?.[0].length ?? 0);
  return (
    !!once &&
    (isListed || !stops.some((place) => place > once.at && place < at)) &&
    !words.some((one) => isA('now')(one) && one.at > once.at && one.at < at)
  );
}

/**
 * The thing that a describing word stands with: on the side where the language has it, else on the other. `isNear`: within
 * the same thought.
 */
export function nounOf(word, reading, { fits = () => true, isNear = false } = {}) {
  const { words, grammar, isUnknown, phraseOf } = reading;
  // A DJ is somebody, whatever is in the picture with them.
  const isOfWork = (one) =>
    ['has', 'places'].includes(one.type) &&
    words.some((other) => ['jobs', 'clothes'].includes(other.type) && other.at === one.at);
  const nouns = words.filter(
    (one) =>
      NOUNS.includes(one.type) &&
      !(one.type === 'more' && STATES.includes(one.name)) &&
      fits(one) &&
      !isOfWork(one),
  );
  // A polar bear is white by its name, and "long-haired" tells of hair.
  const own = nouns.find(
    (one) =>
      one.at === word.at &&
      (['kinds', 'things'].includes(one.type) || (one.type === 'clothes' && one.end === word.end)),
  );
  if (own) return own;
  const near = nouns.filter(({ clause }) => clause === word.clause);
  const after = near.find(({ at }) => at >= word.end);
  const before = near.findLast(({ end }) => end <= word.at);
  const [begin, end] = phraseOf(word);
  const [first, second, from, to] = grammar.before
    ? [after, before, word.end, end]
    : [before, after, begin, word.at];
  // In "a red car" it is said of something else.
  if (first || isUnknown(from, to)) return first;
  if (second || isNear) return second;
  // "Short and black", "blue and green eyes": the thing is named in the next thought.
  const others = nouns.filter(
    ({ clause, sentence }) => sentence === word.sentence && Math.abs(clause - word.clause) === 1,
  );
  const later = others.find(({ at }) => at >= word.end);
  const earlier = others.findLast(({ end: last }) => last <= word.at);
  // "A dragon, purple, eating a cake."
  if (isA('kinds')(earlier) && reading.plain.slice(begin, end).trim() === word.word) return earlier;
  return grammar.before ? (later ?? earlier) : (earlier ?? later);
}

/** "Cigarette non merci", "glasses: no thanks", "たばこはNG". */
const REFUSED =
  /^(?: ?[:,=-])? ?(?:n[ao]o?(?= ?(?:[,.;]|$))|non merci|no,? thank(?:s| you)|nope|nein,? danke|lieber nicht|bitte nicht|no,? gracias|mejor no|nao,? obrigad[oa]|melhor nao|pas du tout|tidak usah|gak usah|jangan ya|thi khong|لا شكرا|لا،? شكرا|はいりません|はいらない|はng|は要らない|은 빼|는 빼|은 싫|는 싫|은 안 ?돼|는 안 ?돼|就不要了|就算了|就免了|不要)(?!\p{L})/u;

/** ひげも眼鏡もない, "수염도 안경도 없는": neither. */
const NEITHER = /^(?:も[^、。]{1,6}も(?:ない|なし|無)|도 [^,.]{1,6}도 ?없)/u;

/** Whether it is said not to be there. */
function isDenied(one, { words, grammar, plain }) {
  if (REFUSED.test(plain.slice(one.end)) || NEITHER.test(plain.slice(one.end))) return true;
  return words.filter(isA('not')).some(({ at, end, clause }) => {
    const isBefore = end <= one.at && clause === one.clause && one.at - end < 12;
    const isAfter = grammar.notAfter && at >= one.end && at - one.end < 7;
    const [from, to] = isBefore ? [end, one.at] : [one.end, at];
    const isNext = !words.some(
      (other) => NOUNS.includes(other.type) && other.at >= from && other.end <= to && other !== one,
    );
    return isNext && (grammar.notAfter ? isAfter : isBefore);
  });
}

/** "Hijau muda", "verde claro" in one word. */
const SHADED = typesOf('green blue pink brown purple grey yellow red orange beige teal');
const SHADES = {
  light: /light|pale|pastel|hell|zart|clair|pale|clar[oa]|muda|terang|nhạt|薄|淡|うす|연한|연두|浅|粉|فاتح/u,
  dark: /dark|deep|dunkel|tief|fonce|oscur|escur|tua|gelap|đậm|sẫm|thẫm|濃|深|墨|짙|진한|غامق|داكن/u,
};
const shadeIn = ({ name, word }) =>
  SHADED.includes(name) ? Object.keys(SHADES).find((shade) => SHADES[shade].test(word)) : undefined;

/** Colours and lengths, each with what it is said of. */
function findColors(mentions, reading) {
  const lengths = mentions.filter(isA('lengths')).map((one) => ({ ...one, noun: nounOf(one, reading) }));
  // "Dark" and "light" belong to the colour beside them.
  const shades = lengths.filter(({ name }) => name === 'dark' || name === 'light');
  /** "Negra, turbante branco": said of somebody, and not of what comes next. */
  const isOfSomebody = ({ at }) =>
    mentions.some((one) => one.at === at && ['skins', 'hairColors'].includes(one.type));
  const isCapital = ({ at, end }) =>
    !reading.grammar.capitals &&
    at > reading.sentenceStart(at) + 1 &&
    /^\p{Lu}\p{Ll}/u.test(reading.wordsAt(at, end));
  /** "A man of 35, Black, gold chain"; in "long, black, curly hair" it isn't said of somebody. */
  const isAlone = ({ at, end, name, clause, of }) =>
    ['black', 'white', 'brown'].includes(name) &&
    !of &&
    /(?:^|[,;.])\s*$/.test(reading.plain.slice(0, at)) &&
    /^\s*(?:[,;.]|$)/.test(reading.plain.slice(end)) &&
    // "Black" is written so of somebody alone.
    ((name === 'black' && isCapital({ at, end })) ||
      !mentions.some(
        (one) =>
          Math.abs(one.clause - clause) === 1 &&
          (['lengths', 'hairStyles', 'kinds'].includes(one.type) || isA('things')(one)),
      ));
  /** "A woman in a kimono, purple, a hairpin": said of the clothes before it. */
  const clothesBefore = ({ at, end, clause, of }) =>
    !of &&
    /[,;、，،]\s*$/.test(reading.plain.slice(0, at)) &&
    /^\s*[,;、，،]/.test(reading.plain.slice(end)) &&
    !mentions.some(
      (one) =>
        one.clause === clause + 1 &&
        (['lengths', 'hairStyles', 'clothes'].includes(one.type) || isA('things')(one)),
    ) &&
    !mentions.some((one) => isA('colors')(one) && one.clause === clause - 1)
      ? mentions.findLast((one) => isA('clothes')(one) && one.clause === clause - 1)
      : undefined;
  const colors = mentions.filter(isA('colors')).map((one) => ({
    ...one,
    isAlone: isAlone(one),
    noun: one.of
      ? mentions.find((own) => own.at === one.of.at && own.type === one.of.type)
      : (clothesBefore(one) ?? nounOf(one, reading, { isNear: isOfSomebody(one) || isAlone(one) })),
    shade: shades.find((shade) => isNextTo(one, shade) && shade.clause === one.clause)?.name ?? shadeIn(one),
  }));
  /** What stands in the same thought as the thing goes before what may be said of it too. */
  const colorOf = (fits) => {
    const own = colors.filter(({ noun }) => noun && fits(noun));
    return own.find(({ of }) => of) ?? own.find(({ noun, clause }) => noun.clause === clause) ?? own[0];
  };
  return {
    colors,
    colorOf,
    hasLength: (name, fits) => lengths.some((one) => one.name === name && one.noun && fits(one.noun)),
    /** The colour of what fits, as it is there. */
    toneOf: (palette, fits, color = colorOf(fits)) => {
      const tone = color && palette[color.name];
      if (!tone || !color.shade) return tone;
      return color.shade === 'dark' ? darker(tone, 0.34) : lighter(tone, 0.34);
    },
  };
}
