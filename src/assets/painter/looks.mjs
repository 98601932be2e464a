// What a text says of somebody's looks.
import { EXTRA_NAMES } from './extras.mjs';
import { CLOTH, EYES, HAIR, SKIN } from './palette.mjs';
import { mix } from './pen.mjs';
import { isA, isNextTo, isWithin, nounOf, typesOf } from './reading.mjs';
import { isAnimal } from './subject.mjs';
import { COVERS, isCovering } from './traits.mjs';

const isHair = (noun) => ['hairStyles', 'hairColors'].includes(noun.type) || isA('things', 'hair')(noun);

/** "Curly" may tell more of a style, and is one. */
const TEXTURES = typesOf('curly wavy straight tousled');

/** "A bob with a straight fringe" is one cut. */
const styleOf = (names) =>
  names.includes('bob') && names.includes('fringe')
    ? 'page'
    : (names.find((name) => !TEXTURES.includes(name)) ?? names[0]);

const FIRE = '#E8642E';

/** Said beside a thing that one knows in one size. */
const BIG =
  /huge|giant|enormous|massive|oversized|gigantic|(?<!\p{L})(?:very|really|super|extremely|so) (?:big|large|long)|riesig|gross|groß|übergroß|sehr lang|enorme|immense|gigantesque|tres (?:long|grand)|gigante|grandot|muy (?:larg|grand)|larguisim|longuissim|muito (?:long|comprid|grand)|enorm|besar|gede|panjang sekali|panjang banget|(?<!\p{L})(?:rất|thật) (?:dài|to)|to đùng|khổng lồ|dài thượt|巨大|大きな|大きい|でかい|とても長|すごく長|長い長い|엄청|커다란|아주 긴|거대|很长|超长|老长|很大|超大|巨大|大大的|ضخم|كبير|طويل[هة]? جدا|长长的|长到/u;
const isBig = (one, { plain, grammar }) =>
  !!one &&
  BIG.test(
    `${/[^,;.،、，。]*$/u.exec(plain.slice(Math.max(0, one.at - 16), one.at))[0]} ${grammar.before ? '' : /^[^,;.،、，。]*/u.exec(plain.slice(one.end, one.end + 16))[0]}`,
  );

/** "Half black, half white", of hair. */
const HALVES =
  /split[- ]?dye|two[- ]toned?|half[- ]and[- ]half|half \p{L}+(?:,| and)? (?:and )?half |zweifarbig|halb \p{L}+,? (?:und )?halb |bicolor|mitad \p{L}+,? (?:y )?(?:la otra )?mitad|moitie|metade|separuh|setengah|nửa \p{L}+,? nửa|ツートン|半分|左右で色|투톤|반반|반은|半黑半白|双色|一半\p{L}+一半|نصفه|نصف/u;
/** Of all colours at once, as far as two can tell it. */
const ALL_COLORS =
  /rainbow|multicolou?red|regenbogen|bunte haare|arc-en-ciel|multicolore|arco-?iris|de colores|colorido|pelangi|warna-warni|cầu vồng|bảy màu|虹色|レインボー|무지개|彩虹|七彩|قوس قزح/u;
function findHalves({ plain, colors }, mentions) {
  if (mentions.some((one) => isA('more', 'streak')(one) && ALL_COLORS.test(plain.slice(one.at, one.end))))
    return { hair: '#E85A9A', hair2: '#3CA0D8' };
  const sign = HALVES.exec(plain);
  if (!sign || !mentions.some(isHair)) return {};
  const tones = colors
    .filter(
      ({ at, noun }) => Math.abs(at - sign.index) < 34 && (!noun || isHair(noun) || noun.type === 'persons'),
    )
    .map(({ name }) => HAIR[name]);
  const halves = [...new Set(tones)];
  return halves.length === 2 ? { hair: halves[0], hair2: halves[1] } : {};
}

const BRAIDED =
  /braid|plait|geflocht|zopf|tresse|tress|trenzad|trança|tranca|kepang|tết|thắt bím|مضفور|ضفير|編|땋은|编|辫/u;
export function findHair({ mentions, ...reading }) {
  const { toneOf, hasLength } = reading;
  /** What tells of hair may tell of a beard's. */
  const isOfBeard = (one) => isA('beards')(nounOf(one, reading, { isNear: true }));
  const colors = mentions.filter(isA('hairColors'));
  /** "With a ginger cat." */
  const isOfPet = (one) => {
    const noun = nounOf(one, reading, { isNear: true });
    return !!noun && isAnimal(noun) && isNextTo(one, noun) && mentions.some(isHair);
  };
  const named = colors.find((one) => !isOfBeard(one) && !isOfPet(one))?.name;
  const tone = toneOf(HAIR, isHair);
  // "Pelo negro con canas", "brown hair, going grey": with some grey in it.
  const isGreying = named === 'greying' || (named === 'silver' && [HAIR.black, HAIR.brown].includes(tone));
  const isGrey = [HAIR.grey, HAIR.silver, HAIR.white].includes(tone);
  const greyed = tone && !isGrey ? mix(tone, HAIR.silver, 0.28) : HAIR.greying;
  const isBurning = mentions.some(isA('more', 'firehair'));
  const own = isBurning ? FIRE : isGreying ? greyed : (HAIR[named] ?? tone);
  const isAtShoulders = mentions.some(isA('lengths', 'shoulder'));
  const length = isAtShoulders ? 'shoulder' : ['long', 'short'].find((name) => hasLength(name, isHair));
  const all = mentions.filter(isA('hairStyles'));
  const styles = all.filter((one) => !isOfBeard(one));
  // "A braided red beard."
  const isBraided = all.some((one) => ['braid', 'braids'].includes(one.name) && !styles.includes(one));
  const grown = mentions.find(isA('beards'));
  const beard = isBraided || BRAIDED.test(grown?.word) ? 'braided' : grown?.name;
  return {
    hair: own ?? (hasLength('dark', isHair) ? HAIR.dark : undefined),
    ...findHalves(reading, mentions),
    length,
    style: styleOf(styles.map(({ name }) => name)),
    beard:
      beard === 'full' && hasLength('long', isA('beards'))
        ? isBig(mentions.find(isA('beards')), reading)
          ? 'verylong'
          : 'long'
        : beard,
    beardColor: colors.some((one) => one.name === 'greying' && isOfBeard(one))
      ? HAIR.greying
      : (toneOf(HAIR, isA('beards')) ?? HAIR[colors.find(isOfBeard)?.name]),
  };
}

function findEyes({ mentions, colors, toneOf }) {
  const own = colors.filter(({ noun }) => isA('things', 'eyes')(noun));
  if (mentions.some(isA('more', 'oddeyes'))) return { iris: EYES.blue, iris2: EYES.brown };
  const named = EYES[mentions.find(isA('eyeColors'))?.name];
  if (!own.length) return { iris: named };
  // "One blue eye and one amber eye".
  const other = own.find(({ noun }) => noun !== own[0].noun);
  return { iris: toneOf(EYES, undefined, own[0]), iris2: other ? EYES[other.name] : named };
}

function findSkin(reading) {
  const { mentions, colorOf, hasLength } = reading;
  const isSkin = isA('things', 'skin');
  // "Cubano, 55, negro."
  const alone = reading.colors.find(({ isAlone, name }) => isAlone && name === 'black');
  if (alone) return SKIN.black;
  const named = mentions.find((one) => isA('skins')(one) && !isOfThing(one, reading))?.name;
  if (named) return named === 'tan' && hasLength('dark', isSkin) ? 'brown' : named;
  const own = colorOf(isSkin) ?? reading.colors.find(({ isAlone }) => isAlone);
  if (own) return SKIN[own.name];
  // French "brun" is said of hair, and a red face is none for long.
  const isOfPerson = ({ noun, clause, name, ...color }) =>
    (isA('persons')(noun) &&
      noun.clause === clause &&
      // "Cô hàng nước chè xanh" sells green tea.
      (!['green', 'blue', 'sky'].includes(name) || isNextTo(color, noun))) ||
    isA('things', 'face')(noun) ||
    // "A blue goblin."
    (isA('kinds')(noun) && !isAnimal(noun) && ['green', 'blue', 'sky', 'red'].includes(name)) ||
    (isA('jobs')(noun) && noun.clause === clause && name === 'black');
  const color = findHalves(reading, mentions).hair2 ? undefined : reading.colors.find(isOfPerson);
  const isOfHair = mentions.some((one) => isA('hairColors')(one) && one.at === color?.at);
  // A face that the sun has blackened.
  if (color?.name === 'black' && isA('things', 'face')(color.noun)) return 'brown';
  if (color && color.name !== 'red' && !isOfHair) return SKIN[color.name];
  // "A pale girl".
  const isPale = hasLength('light', (noun) => isSkin(noun) || isA('persons')(noun) || isA('jobs')(noun));
  return hasLength('dark', isSkin) ? 'dark' : isPale ? 'fair' : undefined;
}

/** Feelings that no thing has, as it may be warm or cold. */
const STRONG = typesOf('angry sad asleep tired surprised singing open');

/** "A warm coat", "an olive shirt", "an Italian restaurant": said of what stands with it, and of nobody. */
function isOfThing(one, reading) {
  const noun = nounOf(one, reading, { isNear: true });
  // "A Bangladeshi tea seller."
  const isOfWork =
    noun &&
    reading.mentions.some(
      (job) => isA('jobs')(job) && (job.at === noun.at || (job.at > noun.at && isNextTo(noun, job))),
    );
  const isOfSomebody =
    isA('skins')(one) &&
    /^(?:人|籍|裔|族|出身|系|来的|來的)|^ ?(?:출신|사람)/.test(reading.plain.slice(one.end));
  if (isOfSomebody || (isOfWork && isA('skins')(one)) || STRONG.includes(one.name)) return false;
  if (isA('skins')(one) && /.人$|^người |^orang /u.test(one.word)) return false;
  if (!noun || !isNextTo(one, noun) || noun.at > one.at !== !!reading.grammar.before) return false;
  const isOwn = ['face', 'eyes', 'skin'].some((name) => isA('things', name)(noun));
  return ['things', 'clothes', 'hats', 'more', 'has', 'places'].includes(noun.type) && !isOwn;
}

/** "Muy sonriente", "ein breites Lächeln": one sees the teeth. */
const SMILING = /smil|lächel|lachel|souri|sonri|sorri|senyum|cười|مبتسم|ابتسام|笑|微笑|웃|미소/u;
const MUCH =
  /(?<!\p{L})(?:very|big|huge|wide|broad|always|all|so|sehr|breit\p{L}*|gross\p{L}*|groß\p{L}*|strahlend\p{L}*|tres|grand|large|muy|gran|amplia|muito|grande|largo|sangat|lebar|rất|rộng|tươi)(?!\p{L})|جدا|عريض|كبير|満面|とても|大き|활짝|환하|환한|크게|아주|很|大|灿烂|满脸/u;
const isBroadly = (one, { plain }) =>
  isA('moods', 'soft')(one) &&
  SMILING.test(one.word) &&
  MUCH.test(
    `${/[^,;.،、，。]*$/u.exec(plain.slice(Math.max(0, one.at - 9), one.at))[0]} ${/^[^,;.،、，。]*/u.exec(plain.slice(one.end, one.end + 9))[0]}`,
  );

/** "Singing with her eyes closed", "tired but smiling": the face shows both. */
function findMood(isCrying, moods) {
  const names = moods.map(({ name }) => name);
  const awake = names.find((name) => name !== 'asleep');
  const isGlad = (name) => ['open', 'soft', 'half'].includes(name);
  if (names.includes('asleep') && awake) return { smile: awake, closed: true };
  if (isCrying && !names.length) return { smile: 'sad' };
  return { smile: names[0] === 'tired' ? (names.find(isGlad) ?? 'tired') : names[0] };
}

/** They are on clothes as well as on a face. */
const STAINS = typesOf('flour soot paint ash');

/** "A burn scar on his forearm." */
const ON_THE =
  /^ (?:on|along|across|am|an|auf|en|sur|au|aux|no|na|nos|nas|pel[oa]|di|pada|o|ở|trên|في|علي)(?: \p{L}+){0,2} $/u;
export function findFace(reading, subject) {
  const { mentions, colorOf, toneOf } = reading;
  const nameOf = (type) => mentions.find(isA(type))?.name;
  // Clay on the hands isn't seen.
  const isOnBody = (one) =>
    mentions.some(
      (other) =>
        isA('things', 'body')(other) &&
        other.at > one.end &&
        ON_THE.test(reading.plain.slice(one.end, other.at)),
    );
  const isSeen = (one) =>
    one.name === 'tattoo' ||
    !(isOnBody(one) || isA('things', 'body')(nounOf(one, reading, { isNear: true })));
  /** "A sleeping cat" beside somebody. */
  const isOfAnother = (one) => {
    const noun = nounOf(one, reading, { isNear: true });
    const isOther = (animal) => isAnimal(animal) && !subject.some(({ at }) => at === animal.at);
    // "The harbour sleeps."
    if (
      reading.grammar.spaced &&
      one.name === 'asleep' &&
      mentions.some((place) => isA('places')(place) && one.at - place.end === 1)
    )
      return true;
    // "A dog asleep at her feet."
    if (mentions.some((pet) => pet.end < one.at && one.at - pet.end < 2 && isOther(pet))) return true;
    // "Un gato naranja dormido": whoever was named last sleeps.
    const last = mentions.findLast(
      (other) =>
        other.end <= one.at &&
        other.sentence === one.sentence &&
        (isAnimal(other) || ['persons', 'jobs'].includes(other.type)) &&
        !/[,;،、，]/.test(reading.plain.slice(other.end, one.at)),
    );
    if (one.name === 'asleep' && !reading.grammar.before && last && isOther(last)) return true;
    // "A cat always sleeps at the door."
    const isOfPet = one.name === 'asleep' && one.sentence > 0;
    return (
      (!!noun && isNextTo(one, noun) && (isOther(noun) || isA('others')(noun))) ||
      (isOfPet && mentions.some((pet) => pet.sentence === one.sentence && pet.at < one.at && isOther(pet)))
    );
  };
  /** "Flour all over her apron." */
  const isOnCloth = (one) =>
    STAINS.includes(one.name) &&
    mentions.some((other) => {
      const [from, to] = [Math.min(one.end, other.end), Math.max(one.at, other.at)];
      return isA('clothes')(other) && to - from < 16 && !/[,;.、。，،]/.test(reading.plain.slice(from, to));
    });
  // "Muddy wellies."
  const isOfStrange = (one) =>
    STAINS.includes(one.name) &&
    mentions.some((thing) => isA('undrawn')(thing) && thing.at >= one.end && isNextTo(one, thing));
  const all = mentions.filter((one) => isA('marks')(one) && !isOfStrange(one));
  const marks = all.filter((one) => isSeen(one) && !isOnCloth(one)).map(({ name }) => name);
  if (colorOf(isA('things', 'face'))?.name === 'red') marks.push('blush');
  if (mentions.some(isA('jobs', 'goth'))) marks.push('gothic');
  const isBlind = mentions.some(isA('more', 'blind'));
  return {
    ...(isBlind && { closed: true }),
    ...findEyes(reading),
    skin: findSkin(reading),
    lips:
      toneOf(CLOTH, (noun) => isA('things', 'lips')(noun) || isA('marks', 'lipstick')(noun)) ??
      (all.some(isA('marks', 'lipstick')) ? CLOTH.red : undefined),
    glasses: nameOf('glasses'),
    bigGlasses: isBig(mentions.find(isA('glasses')), reading) || undefined,
    frame: toneOf(CLOTH, isA('glasses')),
    marks: marks.length ? [...new Set(marks)] : undefined,
    // Floury arms leave it on the apron.
    stain: all.find((one) => isOnCloth(one) || (STAINS.includes(one.name) && !isSeen(one)))?.name,
    ...findMood(
      marks.includes('tears'),
      mentions
        .filter((one) => isA('moods')(one) && !isOfThing(one, reading) && !isOfAnother(one))
        .map((one) => (isBroadly(one, reading) ? { ...one, name: 'open' } : one)),
    ),
  };
}

/** "Round glasses" make nobody round. */
export function findBuild({ mentions, grammar }) {
  const worn = mentions.filter(
    ({ type, at }) =>
      ['glasses', 'beards', 'clothes', 'hats', 'more', 'has'].includes(type) &&
      !mentions.some((job) => isA('jobs')(job) && job.at === at),
  );
  const isOfWorn = (one) =>
    worn.some(
      (next) => next.clause === one.clause && isNextTo(one, next) && next.at > one.at === !!grammar.before,
    );
  const builds = mentions.filter((one) => isA('builds')(one) && !isOfWorn(one));
  return (
    builds.find(({ name }) => !['tall', 'round'].includes(name)) ??
    builds.find(isA('builds', 'round')) ??
    builds[0]
  )?.name;
}

/** Of no years. */
const [OLD, PARENT, MIDDLE_AGED, YOUNG_PARENT, YOUNG] = [70, 58, 50, 30, 24];

/** Of small children, most of the time. */
const PARENTS =
  /^(?:mum|mom|mummy|mama|mami|maman|dad|daddy|papa|papi|mutter|vater|madre|padre|mamá|papá|mãe|mae|pai|ママ|パパ|お母さん|お父さん|엄마|아빠|妈妈|爸爸|ماما|بابا|mẹ|bố|ibu|ayah)$/u;
const IN_MIDST = 40;

/** "My father asleep on the train." */
const MY_PARENT =
  /^(?:my (?:mother|father|mum|mom|dad|parents)|meine? (?:mutter|vater|mama|papa|eltern)|(?:ma mere|mon pere|mes parents)|mi (?:madre|padre|mama|papa)|(?:minha mae|meu pai)|(?:ibu|ayah|bapak)ku|(?:mẹ|bố|ba|má) (?:tôi|mình|em)|(?:うちの|私の)?(?:母|父|お母さん|お父さん)[がはと]|우리 ?(?:엄마|아빠|어머니|아버지)|我(?:妈|爸|母亲|父亲)|(?:امي|ابي|والدتي|والدي)(?!\p{L}))/u;
/** Nothing else is called so. */
const OF_PEOPLE =
  /^(?:elderly|senior|pensioner|retired|wrinkl|betagt|greis|ag[ée]e?s?$|ancian|mayor(?:es)?$|idos[oa]|lansia|مسن|عجوز|cao tuổi|年配|高齢|연로|노인|年迈|上了年纪)/u;

export function findYears({ mentions, ages, ...reading }, subject) {
  if (ages.length) return ages[0].years;
  /** "Old" can stand with a bookshop, with a friend, or with somebody else's father. */
  const isOfThem = (one) => {
    const noun = nounOf(one, reading);
    const isPerson = mentions.some(
      (other) => ['persons', 'genders'].includes(other.type) && other.at === one.at,
    );
    const [from, to] = reading.phraseOf(one);
    return (
      isPerson ||
      OF_PEOPLE.test(one.word) ||
      !noun ||
      // "A hat, old": said by itself.
      reading.plain.slice(from, to).trim() === one.word ||
      // "عجوز يمني بجنبية": somebody old, in these languages.
      (one.at < 4 && !reading.grammar.before) ||
      noun.isLike ||
      subject.includes(noun) ||
      // "An old sea witch."
      (isA('places')(noun) && subject.some((next) => next.at === noun.end + 1 && isNextTo(noun, next))) ||
      ['persons', 'things', 'beards'].includes(noun.type) ||
      isHair(noun)
    );
  };
  const has = (type) => mentions.some((one) => isA(type)(one) && isOfThem(one));
  if (has('old')) return OLD;
  // "Mi suegra" opens the text.
  if ((subject.length || mentions.some((one) => isA('middleAged')(one) && one.at < 14)) && has('middleAged'))
    return has('young')
      ? YOUNG_PARENT
      : mentions.some((one) => isA('middleAged')(one) && PARENTS.test(one.word))
        ? IN_MIDST
        : MIDDLE_AGED;
  if (MY_PARENT.test(reading.plain)) return PARENT;
  return has('young') ? YOUNG : undefined;
}

/** They are seen under something else. */
const UNDER = typesOf('tee shirt blouse sweater turtleneck polo hoodie');
const PATTERNS = typesOf('check stripes');
const MORE = typesOf('earrings pointed tails fangs');
/** Of an insect, of a bat, or feathered. */
const WINGS = {
  fairy:
    /butterfl|moth|dragonfl|insect|fairy|schmetterling|motte|libelle|insekt|feen|mariposa|polilla|libelula|hada|papillon|libellule|insecte|borboleta|libelula|fada|kupu|ngengat|capung|peri|bướm|chuồn|فراش|يعسوب|蝶|蛾|トンボ|虫|나비|나방|잠자리|蜻蜓|精灵/u,
  bat: /(?<!\p{L})bat(?!\p{L})|fledermaus|murcielago|chauve|morcego|kelelawar|dơi|خفاش|コウモリ|박쥐|蝙蝠|demon|dämon|dragon|drachen|悪魔|악마|恶魔/u,
  raven:
    /black|raven|schwarz|rabe|negr[oa]|cuervo|noir|corbeau|pret[oa]|corvo|hitam|gagak|đen|سود|黒|검은|까만|黑/u,
};
function findWings({ mentions, plain }) {
  const wings = mentions.find(isA('more', 'wings'));
  if (!wings) return undefined;
  const near = plain.slice(Math.max(0, wings.at - 18), wings.end + 24);
  return Object.keys(WINGS).find((name) => WINGS[name].test(near)) ?? 'angel';
}
/** What a pattern is on when nothing is named: "she wears batik". */
const PRINTED = {
  batik: 'shirt',
  wax: 'kaftan',
  tropical: 'shirt',
  camo: 'jacket',
  leopard: 'coat',
  hearts: 'sweater',
  stars: 'sweater',
  lace: 'dress',
  flowers: 'dress',
  dots: 'dress',
};

/** It comes with a suit, which has another colour. */
const TIE = /^(?:neck)?ties?$|^krawatte|^corbata|^cravate|^gravata|^dasi|cà vạt|ربط|ネクタイ|넥타이|领带/u;
const isTie = (one) => isA('clothes')(one) && TIE.test(one.word);
/** Of cloth, with flowers on it where they are named. */
const CLOTHS = typesOf('kerchief headscarf hijab cloth gele turban shawl');

/** "A red and white racing suit": the other colour of what has two. */
const TWO_COLOURED = typesOf('racing jersey wetsuit clown hero kimono hanfu dirndl embroidered');
function otherOfTwo(worn, main, { colors, toneOf, plain }) {
  if (!TWO_COLOURED.includes(worn?.name)) return undefined;
  const isBeside = (one, other) =>
    one.end <= other.at &&
    /^ ?(?:and|und|y|et|e|dan|và|و|と|와|과|[-/&])? ?$/u.test(plain.slice(one.end, other.at));
  const all = colors.filter((one) =>
    colors.some((other) => other !== one && (isBeside(one, other) || isBeside(other, one))),
  );
  const tones = all.some(({ noun }) => noun === worn) ? all.map((one) => toneOf(CLOTH, undefined, one)) : [];
  return tones.find((tone) => tone !== main);
}

/** "Wings of green feathers." */
export const isWing = (noun, wings) =>
  noun === wings || (isA('things', 'fur')(noun) && !!wings && Math.abs(noun.at - wings.end) < 9);

const LEAVES =
  /leaf|leaves|laurel|blätter|laub|lorbeer|feuille|laurier|hojas|folhas|louro|daun|(?<!\p{L})lá(?!\p{L})|اوراق|غار|葉|月桂|잎|월계|叶/u;
/** Headphones that nobody listens to just now. */
const AROUND_NECK =
  /(?:首|脖|颈|頸|목)[^、，。,]{0,6}§|§[^、，。,.]{0,14}(?:首|脖|颈|頸|(?<!\p{L})(?:neck|hals|cuello|cou|pesco[cç]o|leher|cổ|목에|(?:ال)?(?:رقب|عنق)\p{L}*)(?!\p{L}))|(?:neck|hals|cuello|leher|cổ|رقبته|رقبتها)[^.,]{0,8}§/u;
/** What hangs from the ears is told beside them. */
const EARRINGS = [
  ['pearl', /pearl|perl|p[eé]rola|mutiara|ngọc trai|لؤلؤ|パール|真珠|진주|珍珠/u],
  [
    'hoop',
    /hoop|kreole|creole|ohrring(?!e\p{L})|anneaux|argoll|arracad|argola|(?<!\p{L})aros?(?!\p{L})|bulat|tròn|دائري|フープ|輪|링|圈|环/u,
  ],
  ['stud', /stud|ohrstecker|puce|clou d'oreille|tachuela|brinquinho|giwang|đinh|ピアス|피어싱|耳钉/u],
];
const earringsOf = (one, { plain }) =>
  one && (EARRINGS.find(([, sign]) => sign.test(around(one, plain)))?.[0] ?? true);
const around = ({ at, end }, plain) =>
  `${/[^,;.،、，。]*$/u.exec(plain.slice(Math.max(0, at - 9), at))[0]}${plain.slice(at, end)}${/^[^,;.،、，。]*/u.exec(plain.slice(end, end + 13))[0]}`;

const HATS_WITH_VEIL = typesOf('hat panama tophat bowler');
const VEIL = /schleier|veil|voile|velo|veu|véu|ヴェール|ベール|베일|面纱/u;

const isOneGarment = (one, other, { plain }) => {
  if (!one || !other) return false;
  const [first, last] = one.at < other.at ? [one, other] : [other, one];
  return (
    last.at >= first.end && /^ (?:de |a |à |com |con |mit |avec )?$/u.test(plain.slice(first.end, last.at))
  );
};

export function findClothes(reading, kind) {
  const { mentions, colors, toneOf, grammar } = reading;
  // It may be named twice: "an actor's kimono ... a navy kimono".
  const clothOf = (one) =>
    one &&
    !isTie(one) &&
    (toneOf(CLOTH, (noun) => noun === one) ??
      toneOf(CLOTH, (noun) => isA('clothes', one.name)(noun) && one.type === noun.type && !isTie(noun)));
  /** "A flowered headscarf", "a dotted scarf". */
  const isOnOther = (one, types) => {
    const fits = (other) => other !== one && ['clothes', ...types].includes(other.type);
    const noun = nounOf(one, reading, { isNear: true, fits });
    return types.includes(noun?.type) && isNextTo(one, noun);
  };
  // "A tweed waistcoat" is made of it.
  const isMaterial = (one) =>
    !!grammar.before &&
    // A leather waistcoat shows it.
    !['leather', ...PATTERNS].includes(one.name) &&
    mentions.some(
      (other) =>
        isA('clothes')(other) &&
        other.name !== one.name &&
        !PATTERNS.includes(other.name) &&
        other.at === one.end + 1 &&
        reading.plain[one.end] === ' ',
    );
  const clothes = mentions.filter(
    (one) =>
      isA('clothes')(one) &&
      !isMaterial(one) &&
      !(PATTERNS.includes(one.name) && isOnOther(one, ['hats', 'more'])),
  );
  const all = clothes.filter(({ name }) => !PATTERNS.includes(name) && name !== 'any');
  // A Tibetan wears what people wear there, unless another thing is named.
  const named = all.filter(({ isLike }) => !isLike);
  const garments = named.length ? named : all;
  // What lies over the rest is seen most; a pattern tells more than a shirt.
  const pattern = clothes.find(({ name }) => PATTERNS.includes(name));
  const over = garments.find(({ name }) => !UNDER.includes(name));
  // A striped cat wears nothing.
  const isFur = !!pattern?.isLike && !garments.length && !!kind && isAnimal(kind);
  const worn = isFur ? undefined : (over ?? pattern ?? garments[0] ?? clothes[0]);
  // A suit and its tie are one.
  const under = garments.find((one) => one.name !== worn?.name);
  /** "A lady in red". */
  const allOver =
    colors.find(({ noun, clause }) => isA('persons')(noun) && noun.clause < clause) ??
    // "Ella de rojo."
    colors.find(
      ({ noun, of, at }) =>
        !of &&
        (!noun || noun.type === 'persons') &&
        /(?:^|[ ,])(?:de|en|em|in|ganz in|all in|dressed in|vestid[oa] de|toda? de|tout en) $|(?:穿|身着|一身|一袭)(?:着|了)?$/u.test(
          reading.plain.slice(0, at),
        ),
    );
  // 浴衣、水色の朝顔柄
  const ofPrint = colors.find(
    (one) =>
      !one.of &&
      !['things', 'clothes', 'hats', 'has', 'more'].includes(one.noun?.type) &&
      mentions.some((own) => isA('prints')(own) && isNextTo(one, own)),
  );
  // A helmet under the arm isn't on the head.
  const [held, anyHat] = [true, false].map((isHeld) =>
    mentions.find(
      (one) =>
        isA('hats')(one) && (one.name !== 'headphones' && isWithin(one, grammar.held, reading)) === isHeld,
    ),
  );
  // "Chapeau haut-de-forme" is named twice.
  const hat =
    (anyHat?.name === 'hat' &&
      mentions.find((one) => isA('hats')(one) && isCovering(one.name) && isNextTo(anyHat, one))) ||
    anyHat;
  const more = (name) => mentions.find(isA('more', name));
  // "Una corona de flores" is no pattern.
  const isPartOf = (one) =>
    mentions.some(
      (other) =>
        ['hats', 'has'].includes(other.type) && other.at === one.at && other.word.length > one.word.length,
    );
  const prints = mentions.filter((one) => isA('prints')(one) && !isPartOf(one));
  const print = prints.find((one) => !isOnOther(one, ['hats', 'more']))?.name;
  const isHatPrinted = prints.some((one) => isOnOther(one, ['hats']));
  // A hard hat over a headscarf.
  const hats = mentions.filter((one) => isA('hats')(one) && one !== held);
  // "With a hat and a veil."
  const hasHat = hats.some(({ name }) => HATS_WITH_VEIL.includes(name));
  const cover = hats.find(({ name, word }) => COVERS.includes(name) && !(hasHat && VEIL.test(word)));
  const above = cover && hats.find((one) => one.name !== cover.name && isCovering(one.name));
  const hung = earringsOf(more('earrings'), reading);
  const extras = mentions.filter(
    (one) =>
      isA('more')(one) &&
      EXTRA_NAMES.includes(one.name) &&
      // "Pearl earrings" are no necklace.
      !(hung === 'pearl' && one.name === 'pearls' && Math.abs(one.at - more('earrings').at) < 14),
  );
  const isWrapPrinted = prints.some((one) => isOnOther(one, ['more']));
  if (isHatPrinted && CLOTHS.includes((cover ?? hat)?.name)) extras.push({ name: 'printedcloth' });
  const wrapped = more('scarf');
  const isOnHead = !!wrapped && !hat && isWithin(wrapped, grammar.headed, reading);
  if (isOnHead && isWrapPrinted) extras.push({ name: 'printedcloth' });
  const scarf = isOnHead ? undefined : wrapped;
  const hatName = isOnHead
    ? 'cloth'
    : (
        cover ??
        (hasHat && COVERS.includes(hat?.name) ? hats.find(({ name }) => !COVERS.includes(name)) : hat)
      )?.name;
  return {
    wear: worn?.name ?? PRINTED[print],
    print: print ?? (over && pattern?.name),
    color: isFur
      ? undefined
      : (clothOf(worn) ??
        clothOf(worn === pattern ? under : pattern) ??
        // "Suéter de cuello alto café" is one.
        (isOneGarment(worn, under, reading) ? clothOf(under) : undefined) ??
        (!worn && allOver ? toneOf(CLOTH, undefined, allOver) : undefined) ??
        (ofPrint && toneOf(CLOTH, undefined, ofPrint))),
    fur: isFur && isNextTo(pattern, kind) ? clothOf(pattern) : undefined,
    second: worn === pattern ? undefined : (clothOf(under) ?? otherOfTwo(worn, clothOf(worn), reading)),
    has: held?.name === 'helmet' ? 'helmet' : undefined,
    hasColor: held?.name === 'helmet' ? clothOf(held) : undefined,
    hat:
      hatName === 'flowercrown' && LEAVES.test(hat.word)
        ? 'leafcrown'
        : hatName === 'headphones' && !isWithin(hat, AROUND_NECK, reading)
          ? 'earphones'
          : hatName,
    // "Veiled, in a navy hijab": it is named twice.
    hatColor: isOnHead
      ? clothOf(wrapped)
      : (hats
          .filter(({ name }) => name === (cover ?? hat)?.name)
          .map(clothOf)
          .find(Boolean) ??
        // "Cocar de penas azuis."
        (hat?.name === 'feathers' ? toneOf(CLOTH, isA('things', 'fur')) : undefined)),
    above: above && { hat: above.name, color: clothOf(above) },
    isTied: isTie(worn),
    isUntied: reading.denied.some(isTie) || undefined,
    tieColor: toneOf(CLOTH, isTie),
    extras: extras.length
      ? extras
          .filter((one, n) => extras.findIndex(({ name }) => name === one.name) === n)
          // "Masked wrestler, silver mask": the second time it has a colour.
          .map(({ name }) => ({
            name,
            color:
              extras
                .filter((one) => one.name === name)
                .map(clothOf)
                .find(Boolean) || undefined,
          }))
      : undefined,
    metal: clothOf(more('earrings')) || undefined,
    bigEarrings: isBig(more('earrings'), reading) || undefined,
    streak:
      more('streak') &&
      !ALL_COLORS.test(more('streak').word) &&
      (toneOf(HAIR, (noun) => noun === more('streak')) ?? HAIR.silver),
    scarf: scarf && (clothOf(scarf) ?? 'any'),
    ...Object.fromEntries(MORE.map((name) => [name, !!more(name)])),
    earrings: hung,
    wings: findWings(reading),
    wingColor: more('wings') && toneOf(CLOTH, (noun) => isWing(noun, more('wings'))),
    tailsColor: toneOf(
      more('tails') ? HAIR : CLOTH,
      (noun) => isA('more', 'tails')(noun) || isA('things', 'tail')(noun),
    ),
  };
}
