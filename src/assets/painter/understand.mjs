// What a text says of somebody and of where they are, in twelve languages: who is meant, and what belongs to whom.
import { BREEDS } from './creatures.mjs';
import { hold, holdAlso } from './extras.mjs';
import { findBuild, findClothes, findFace, findHair, findYears, isWing } from './looks.mjs';
import { CLOTH } from './palette.mjs';
import { divide, findPair, genderOf, genderOfRole, tellRole } from './pairs.mjs';
import { isA, isNextTo, nounOf, isWithin, take, typesOf } from './reading.mjs';
import {
  findGender,
  findSubject,
  guessGender,
  isAnimal,
  isJoined,
  isKept,
  isLikened,
  isMany,
  isOverTwo,
  isSubject,
} from './subject.mjs';
import { KINDS } from './stock.mjs';
import { findSurroundings } from './surroundings.mjs';
import { BETWEEN } from './things.mjs';
import { findStrangePlaces, isBusy } from './unknown.mjs';
import { isInBack, isOnWayThere, outsideOf } from './whereabouts.mjs';

/** A table of words comes with the first text in its language. */
const TABLES = {
  ar: () => import('./words/ar.mjs'),
  de: () => import('./words/de.mjs'),
  en: () => import('./words/en.mjs'),
  es: () => import('./words/es.mjs'),
  fr: () => import('./words/fr.mjs'),
  id: () => import('./words/id.mjs'),
  ja: () => import('./words/ja.mjs'),
  ko: () => import('./words/ko.mjs'),
  pt: () => import('./words/pt.mjs'),
  vi: () => import('./words/vi.mjs'),
  zh: () => import('./words/zh.mjs'),
  'zh-TW': () => import('./words/zh.mjs'),
};
export const tableOf = (language) => (TABLES[language] ?? TABLES.en)();

/** Somebody else's: "my father's dog", "a friend who sings". */
const isFree = (one, { mentions }) =>
  !mentions.some((other) => isA('others')(other) && other.clause === one.clause && other.at < one.at);

/** "A miner turned singer", "a fisherman's widow." */
const LEFT =
  /^(?:'s (?:widow|wife|daughter|son|husband)|[ -]turned[ -]| devenue? | reconvertid[oa] | metid[oa] a | que virou | yang jadi | chuyển sang )/u;
const GENERAL = typesOf('athlete artisan officeWorker');
function findJob(reading, subject, isLife) {
  /** "Forearms like a boxer." */
  const isOfBody = (one) =>
    isWithin(one, reading.grammar.like, reading) &&
    reading.mentions.some((other) => isA('things')(other) && other.end < one.at && one.at - other.end < 12);
  // "She was married to a policeman. Fifty-seven, …"
  /** "My character is a bit of a cowboy." */
  const isNamedFirst = (one) =>
    one.sentence === 0 &&
    (/^.{0,7}(?:です|である|입니다|이에요|예요|이다)/u.test(reading.plain.slice(one.end)) ||
      /(?:^|[^\p{L}])(?:is|i'm|he's|she's|ist|es|est|c'est|adalah|là)(?: \p{L}+){0,4} $/u.test(
        reading.plain.slice(0, one.at),
      )) &&
    isFree(one, reading);
  const isTheirs = (one) => !one.isTold || isSubject(one, reading) || isNamedFirst(one);
  const all = reading.mentions.filter((one) => isA('jobs')(one) && !isOfBody(one) && isTheirs(one));
  // "A goth librarian", "a punk nurse": how they look, and what they are.
  const isLook = (one) =>
    ['goth', 'punk'].includes(one.name) && all.some((other) => other !== one && isNextTo(one, other));
  const now = all.filter((one) => !one.isPast && !isLook(one) && !LEFT.test(reading.plain.slice(one.end)));
  // "A former boxer" looks like one, if nothing else is said of them.
  const jobs = now.length || isDetailed(reading) ? now : all;
  // "Surferin" is an athlete, too.
  const most = (one) =>
    one && (now.find((other) => other.at === one.at && !GENERAL.includes(other.name)) ?? one);
  return most(
    subject.find((one) => now.includes(one)) ??
      jobs.find((one) => isSubject(one, reading) && (!isLife || one.sentence === 0)) ??
      (isLife ? undefined : jobs.find((one) => one.sentence < 2 && isFree(one, reading))),
  );
}

/** "My dog Max, a border collie." */
const breedOf = (one, { mentions }) =>
  mentions.find(
    (other) =>
      isA('kinds')(other) && other.sentence === one.sentence && BREEDS[one.name]?.includes(other.name),
  )?.name ?? one.name;

/** "Un gato pelirrojo." */
const gingerOf = (pet, mentions) =>
  mentions.some((one) => isA('hairColors', 'ginger')(one) && isNextTo(one, pet)) ? CLOTH.orange : undefined;

/** "Bata con dinosaurios." */
const isPrinted = (one, { mentions, plain }) =>
  mentions.some(
    (other) =>
      isA('clothes')(other) &&
      other.end <= one.at &&
      /^ (?:con|de|com|with|mit|à|a|avec|bergambar|gambar|hình|a tete de|عليها?)(?: \p{L}{1,3})? $/u.test(
        plain.slice(other.end, one.at),
      ),
  );

const EATING =
  /(?:\beat(?:s|ing)|\bisst|verspeist|comiendo|mangeant|\bmange|comendo|(?<!memberi |asih |asi |beri )makan|(?<!\p{L}|cho )ăn|[يبت]?ياكل|تاكل|吃着?|啃着?)(?: (?:an?|the|un|une|uma?|ein(?:e|en)?|roast|fried|seekor|con))? ?$/u;
/** It is food. */
export const isEaten = ({ at, end }, { plain }) =>
  EATING.test(plain.slice(0, at)) || /^(?:を食|[을를]? ?먹)/u.test(plain.slice(end));

/** Fed, held or walked. */
const isTended = ({ at }, { words }) =>
  words.some((other) => isA('company')(other) && other.end <= at && at - other.end < 8);

/** An animal that is with them. */
function findPet(reading, subject, isLife) {
  const { words, mentions, grammar, isUnknown, isIdle, phraseOf, plain, toneOf } = reading;
  const hasCompany = (one) =>
    // "문어 들고 있어요", イカを持って.
    /^(?:(?:も|が)(?:い[るて]|座|寝|見|遊)|도 ?(?:있|앉|보)|[을를]? ?(?:들고|안고|데리고|품고|들어 올)|を(?:抱|持|連れ|掲げ)|と(?![呼言い])|[와과랑] |[和与跟])/u.test(
      plain.slice(one.end),
    ) ||
    // وببغاء: "and a parrot" is one word.
    / وب?$/.test(plain.slice(0, one.at)) ||
    words.some(
      (other) =>
        isA('company')(other) && Math.abs(other.clause - one.clause) < 2 && Math.abs(other.at - one.at) < 36,
    );
  /** "A gull watching him": nothing else is told there. */
  const isPlain = (from, to) =>
    Array.from(
      plain.slice(from, to).matchAll(grammar.spaced ? /[\p{L}'-]+/gu : /\p{L}/gu),
      ({ 0: word, index }) => [word, from + index, from + index + word.length],
    ).every(
      ([word, at, end]) =>
        isIdle(word) ||
        !isUnknown(at, end) ||
        (grammar.spaced && words.some((one) => one.at < end && one.end > at)),
    );
  const isAlone = (one) =>
    // "A dog all covered in soap": it comes first.
    (isPlain(...phraseOf(one)) || (!one.isTold && one.clause > 0 && isPlain(phraseOf(one)[0], one.end))) &&
    !mentions.some((other) => isA('persons')(other) && other.clause === one.clause);
  const pet = mentions.find(
    (one) =>
      isAnimal(one) &&
      !one.isTold &&
      !one.ending &&
      !isKept(one, reading) &&
      !isLikened(one, reading) &&
      !isEaten(one, reading) &&
      // Gulls that fly around a ship are in the air.
      !(mentions.some((other) => isA('fills')(other) && other.at === one.at) && !isTended(one, reading)) &&
      !isPrinted(one, reading) &&
      !(
        ['snowman', 'scarecrow'].includes(one.name) &&
        mentions.some((it) => isA('places')(it) && it.at === one.at)
      ) &&
      // "看護師、クマ": under the eyes.
      !mentions.some((mark) => isA('marks')(mark) && mark.at === one.at) &&
      // "Pescador de camarão."
      !mentions.some(
        (job) => isA('jobs')(job) && /^ (?:de|di|do|da|des|du|von|of) $/.test(plain.slice(job.end, one.at)),
      ) &&
      !subject.some(
        ({ at, name }) => at === one.at || name === one.name || BREEDS[name]?.includes(one.name),
      ) &&
      // "A basket of fish."
      !mentions.some(
        (other) =>
          HOLDERS.includes(other.name) &&
          other.end <= one.at &&
          /^ (?:of|full of|de|di|d'|con|mit|voller|cheio de|lleno de)? ?$/.test(
            plain.slice(other.end, one.at),
          ),
      ) &&
      // A teddy is held.
      !mentions.some((other) => isA('has')(other) && other.at === one.at) &&
      (isFree(one, reading) || isJoined(one, reading)) &&
      // "Cuca, jacaré de cabelo loiro" is one.
      (hasCompany(one) || isJoined(one, reading) || (!isLife && !subject.some(isAnimal) && isAlone(one))),
  );
  return (
    pet && {
      kind: breedOf(pet, reading),
      color: toneOf(CLOTH, ({ at }) => at === pet.at) ?? gingerOf(pet, mentions),
      ...(isMany(pet, reading) && { isPair: true, ...(isOverTwo(pet, reading) && { isTrio: true }) }),
    }
  );
}

/** "A veil hung with coins". */
const ADORNED =
  /(?:(?:decorated|adorned|trimmed|embellished|studded|hung|topped|embroidered) with|(?:adorn|decor|enfeit|orn|bord)ad[oa]s? (?:con|com|de)|(?:decore|orne|garni|brode)e?s? (?:de|d'|avec)|(?:verziert|geschmuckt|besetzt|bestickt) mit|dihiasi|berhias(?:kan)?|bertabur|(?<!\p{L})(?:đính|gắn|thêu)|مزينه? بال?|مرصعه? بال?|مطرزه? بال?|缀满|缀着|镶着|镶满)(?: \p{L}+)? ?$/u;
/** "Porridge on his shoulder." */
const SPILLED =
  /^ (?:(?:on|in) (?:his|her|the) (?:shoulder|shirt|hair|beard|cheek|face|nose|chin|sleeve|tie)|(?:auf|an|im) (?:der|dem|seiner|ihrer|seinem|ihrem)? ?(?:schulter|hemd|haar|bart|wange|gesicht|nase|kinn|ärmel|krawatte)|(?:sur|dans) (?:la|le|les|sa|son|l') ?(?:epaule|chemise|cheveux|barbe|joue|visage|nez|menton|manche|cravate)|en (?:la|el|su) (?:hombro|camisa|pelo|barba|mejilla|cara|nariz|corbata)|n[oa] (?:ombro|camisa|cabelo|barba|bochecha|rosto|nariz|gravata)|di (?:bahu|baju|rambut|janggut|pipi|wajah|hidung))(?!\p{L})/u;
/** Nobody has them on their clothes. */
const SOLID = typesOf('banana surfboard ladder pineapple watermelon rod parrot basket bag guitar');
/** "Con un foco encima del carrito": nobody holds what hangs there. */
const HUNG =
  /^ (?:hanging|hung|above|over (?:the|his|her|their)|on the (?:wall|ceiling)|über (?:dem|der|ihm|ihr|ihnen)|an der (?:wand|decke)|au-dessus|accroche\p{L}*|au mur|suspendu\p{L}*|encima|colgad[oa]s?|colgando|en la pared|em cima|pendurad[oa]s?|na parede|di atas|tergantung|di dinding|treo|phía trên|trên (?:tường|trần)|فوق|معلق\p{L}*)(?!\p{L})/u;
export const isHung = ({ type, name, end }, { plain }) =>
  type === 'has' && !['laundry', 'umbrella'].includes(name) && HUNG.test(plain.slice(end));
/** "Asleep with the newspaper on his face." */
export const isOnFace = ({ type, end }, { plain }) => type === 'has' && SPILLED.test(plain.slice(end));
const isOrnament = ({ name, at, end }, { plain }) =>
  (!SOLID.includes(name) && SPILLED.test(plain.slice(end))) ||
  ADORNED.test(plain.slice(0, at)) ||
  /^(?:으?로 (?:장식|꾸)|[でを](?:飾|あしら))/u.test(plain.slice(end));

/** What is in them tells more. */
const HOLDERS = typesOf('mug glass water basket soup bottle can papercup bucket servingtray');
const BETTER = {
  book: typesOf('newspaper letter map scroll phone tablet files'),
  teapot: ['coffeepot'],
  mug: typesOf('icedcoffee icedtea bubbletea papercup teaglass'),
};
const GARMENTS = typesOf('clothes hats glasses');

/** "A cat on old books" doesn't read them. */
const isSatOn = ({ at, end }, { plain }) =>
  /(?:^| )(?:on|upon|auf|sobre|encima de|sur|em cima de|di atas|trên|فوق|علي)(?: \p{L}+){0,2} $/u.test(
    plain.slice(0, at),
  ) || /^(?:の上| ?위에|上)/u.test(plain.slice(end));

const toneOfAnimal = (animal, { toneOf }) => toneOf(CLOTH, ({ at }) => at === animal.at);

/** Vietnamese has one word for blue and green. */
const GREEN = typesOf('frog turtle crocodile snake gecko chameleon iguana dinosaur dragon loong parrot');
const isOpenGreen = (kind, fur, { plain }) =>
  GREEN.includes(kind) &&
  fur === CLOTH.blue &&
  /(?<!\p{L})xanh(?! (?:dương|da trời|lam|biển|nước|duong|lam))/u.test(plain);

/** Where they are, if a market is named. */
const STALLS = { fishmonger: 'fishMarket', butcher: 'butchery', florist: 'flowershop', baker: 'bakery' };
const SOLD = Object.entries({
  greengrocer:
    'apple tomato peach orange lemon banana pineapple coconut grapes strawberries watermelon spikyfruit mango pear cucumber corn carrot radish cabbage pumpkin chilli',
  flowershop: 'bouquet flowerbasket flowerhand tulips pottedflowers sunflower',
  fishMarket: 'fish oyster abalone',
  cheeseShop: 'cheese',
  foodStall:
    'skewers fritters soup noodles rice dumplings steamedbun sandwich burger taco pizza fries popcorn candiedfruit sweetpotato turnover mochi tajine cookpot spatula dango taiyaki',
}).map(([place, things]) => [place, typesOf(things)]);
const FESTIVE =
  /fest|fiesta|feria|foire|carn[ai]v|karn[ae]v|verbena|bal pop|pesta|bazar|lễ hội|tết|祭|縁日|축제|节|灯会|元宵|مهرجان|العيد/u;
/** Vegetables and fruit, whatever they are. */
const PRODUCE =
  /vegetable|(?<!\p{L})(?:fruits?|veg|obst|frutas?|rau(?: củ)?|buah|sayur\p{L}*)(?!\p{L})|gemüse|legume|verdura|trái cây|hoa quả|野菜|果物|채소|야채|과일|蔬菜|水果|卖菜|خضار|خضرة|خضره|فواكه/u;
const stallOf = (job, has, { plain }) =>
  STALLS[job] ??
  SOLD.find(([, things]) => things.includes(has))?.[0] ??
  (PRODUCE.test(plain) ? 'greengrocer' : undefined);

/** What a basket is full of, by its colour. */
const FILLINGS = {
  apple: '#D8403E',
  orange: '#F08A2E',
  lemon: '#F2D03E',
  peach: '#F4A088',
  tomato: '#D8343A',
  mango: '#F2B23A',
  pear: '#C4CC52',
  eggs: '#F4E8D4',
  coconut: '#8A5A3C',
  carrot: '#F08A3C',
  chilli: '#C8282E',
  cucumber: '#5E9A4E',
};
const OF =
  /^ ?(?:(?:full |filled )?(?:of |with |de |d'|con |com |mit |voller |isi |berisi |buah )|に|いっぱいの)? ?$/;
const FLOWERS =
  /flower|girasol|girassol|tournesol|sonnenblum|hướng dương|ひまわり|해바라기|向日葵|عباد الشمس|rose|tulip|peon|lotus|lavender|blum|blüte|lavendel|flor|loto|lavanda|fleur|lavande|bunga|melati|teratai|(?<!\p{L})(?:hoa|sen)(?!\p{L})|زهور|ورد|ورود|زهر|ياسمين|花|薔薇|バラ|꽃|장미/u;
const isOfFlowers = ({ at, end }, { plain, grammar }) =>
  FLOWERS.test(
    grammar.spaced && !grammar.verbLast
      ? (/^[^,.;]{0,24}/u.exec(plain.slice(end))?.[0] ?? '')
      : (/[^,、。，]{0,8}$/u.exec(plain.slice(0, at))?.[0] ?? ''),
  );
/** What somebody has: in "a cup of noodles" it is these, and in "a tennis skirt" nothing. */
const STUFF =
  /^ (?:full of |filled with |of |de |d'|llena de |cheia de |pleine? de |mit |voller |isi |berisi |đầy )\p{L}{4,}/u;
/** They are a colour, too. */
const OLIVES =
  /^ (?:of |de |di |d'|con |mit |isi |buah )?(?:olives?|oliven|aceitunas|azeitonas|zaitun|زيتون|ô liu)/u;
export function findThings({ mentions, plain, grammar, isUnknown, ages = [] }) {
  // French "80 balais" are years, and no brooms.
  const isAge = (one) =>
    one.word === 'balais' && ages.some(({ at, end }) => one.at < end + 2 && one.end > at);
  const named = mentions.filter(
    (one) => isA('has')(one) && !isOrnament(one, { plain }) && !isAge(one) && !isHung(one, { plain }),
  );
  // "A basket of oranges", "귤 바구니".
  const basket = named.find(isA('has', 'basket'));
  const filling =
    basket &&
    named.find(
      (one) =>
        FILLINGS[one.name] &&
        (one.at >= basket.end
          ? OF.test(plain.slice(basket.end, one.at))
          : !!grammar.before && /^(?:の|的| )?$/.test(plain.slice(one.end, basket.at))),
    );
  if (basket) {
    const hasOlives = OLIVES.test(plain.slice(basket.end));
    if (filling || hasOlives) basket.filling = hasOlives ? '#7C8B45' : FILLINGS[filling.name];
  }
  if (basket && !basket.filling && isOfFlowers(basket, { plain, grammar })) basket.name = 'flowerbasket';
  const all = named.filter((one) => one !== filling);
  const isNear = (from, to, joint) => to >= from && joint.test(plain.slice(from, to));
  const isFilled = (one) =>
    HOLDERS.includes(one.name) &&
    !one.filling &&
    all.some(
      (other) =>
        other.name !== one.name &&
        isNear(
          one.end,
          other.at,
          /^(?: ?(?:(?:full |filled |llen[oa]s? |plein(?:e?s)? |cheia?o?s? |voller |voll |mit |berisi |penuh |isi |đầy )?(?:of |with |de |du |d')?)?|に|いっぱいの)$/,
        ),
    );
  // "بنظارات تقرأ", "con sombrero leyendo": somebody does it.
  const isVerb = ({ word }) => /^(?:[يت]\p{L}{3,}|\p{L}+ndo|qui |lit |lisant)/u.test(word);
  // "A straw hat reading the paper" has the paper all the same.
  const isOfCloth = (one) =>
    // A boxer's outfit has them.
    one.name !== 'boxinggloves' &&
    !(grammar.spaced && one.word.includes(' ')) &&
    mentions.some(
      (other) =>
        GARMENTS.includes(other.type) &&
        (grammar.before
          ? isNear(one.end, other.at, /^(?:[ -]|の|的)?$/)
          : isNear(
              other.end,
              one.at,
              grammar.deed?.test(one.word) || isVerb(one) ? /^ (?:de |di |d')$/ : /^ (?:de |di |d')?$/,
            )),
    );
  // Hair may have the colour of milk tea, and eyes that of hazelnuts.
  const isColor = (one) =>
    mentions.some((other) => isA('colors')(other) && !other.of && other.at === one.at) ||
    /^(?:색|色|系|-colou?red)/.test(plain.slice(one.end)) ||
    /(?:màu|warna|color(?: de)?|cor(?: de)?|couleur|لون) $/.test(plain.slice(0, one.at));
  /** "A basket of jasmine": apples are no substitute. */
  const isOfStrange = (one) =>
    one.name === 'basket' &&
    !one.filling &&
    grammar.spaced &&
    !grammar.verbLast &&
    isUnknown(one.end, one.end + (STUFF.exec(plain.slice(one.end))?.[0].length ?? 0));
  /** "Reading a newspaper" is about that, and an iced coffee needs no mug. */
  const isToldBetter = (one) => all.some(({ name }) => BETTER[one.name]?.includes(name));
  return all.filter(
    (one) => !isFilled(one) && !isOfCloth(one) && !isColor(one) && !isToldBetter(one) && !isOfStrange(one),
  );
}

/** "An angry bubble tea": a thing that has a feeling is no person. */
export const findFeelingThing = ({ mentions, ages, plain }) =>
  ages.length ||
  mentions.some(
    ({ type }) => !['moods', 'has', 'colors', 'things', 'places', 'times', 'weathers'].includes(type),
  )
    ? undefined
    : mentions.find(
        (one) =>
          ['has', 'places'].includes(one.type) &&
          mentions.some(
            (mood) =>
              isA('moods')(mood) &&
              mood.at !== one.at &&
              /^(?: ?(?:an? )?|的|な|い|った|って|てる|ている|た|한 ?)$/.test(
                plain.slice(Math.min(mood.end, one.end), Math.max(mood.at, one.at)),
              ),
          ),
      );
/** "A cactus with sunglasses playing the maracas." */
const OF_SOMEBODY = typesOf(
  'persons jobs kinds pets genders others hairStyles hairColors beards skins groups',
);
const findDressedThing = ({ mentions, words, ages, plain }) => {
  const first = mentions.find((one) => LIVING[one.name] && ['has', 'places'].includes(one.type));
  const isFirst = !!first && /^(?:\S{1,5} )?$/u.test(plain.slice(0, first.at));
  return isFirst &&
    !ages.length &&
    !words.some((one) => OF_SOMEBODY.includes(one.type)) &&
    mentions.some((one) => ['clothes', 'hats', 'glasses'].includes(one.type) && one.at >= first.end)
    ? first
    : undefined;
};
/** Those of them that are drawn with a face. */
export const LIVING = {
  forest: 'ent',
  moon: 'moonface',
  clouds: 'cloudface',
  riceball: 'onigiri',
  mug: 'cup',
  papercup: 'cup',
  teapot: 'teapot',
  coffeepot: 'teapot',
  eggs: 'eggman',
  cactus: 'cactusman',
  mushroom: 'mushroomman',
  candle: 'candleman',
  pumpkin: 'pumpkinhead',
  jackolantern: 'pumpkinhead',
};

/** They stand in a place. */
export const STANDING = typesOf(
  'tram fireEngine car tukTuk tractor excavator helicopter hotAirBalloon rocket ufo carriage camperVan sleigh snowman scarecrow mailbox vendingMachine television fridge mirror swing barrels satelliteDish bonfire',
);
/** What is named beside a place that tells more. */
export const EVERYWHERE = [
  ...typesOf('street city room park parkBench meadow field sea beach mountains forest carInside'),
  ...STANDING,
];
/** Everybody is there now and then. */
const PASSING = [
  ...EVERYWHERE,
  ...typesOf(
    'bar tavern cafe restaurant kitchen funfair village desert graveyard train bus church stadium casino hall nightclub dungeon hospital airport hangar planeCabin containerPort',
  ),
];
const WAITING =
  /(?<!\p{L})(?:wait\p{L}*|wart\p{L}*|erwart\p{L}*|attend\p{L}*|esper\p{L}*|(?:me)?nunggu\p{L}*|menunggu|tunggu|đợi|chờ|[يت]نتظر|بانتظار|منتظر\p{L}?)(?!\p{L})|待っ|待ち|待つ|기다[리려린립렸릴]|等着?(?:公交|电车|地铁|火车|列车|巴士|车)/u;
const AWAITED = { train: 'station', bus: 'busStop', tram: 'busStop', planeCabin: 'airport', taxi: 'street' };
/** "Running after the bus": whoever does isn't in it. */
const CHASED =
  /(?:run\p{L}*|chas\p{L}*|catch\p{L}*|miss(?:es|ed|ing)?)(?: \p{L}+){0,4} $|(?:rennt|renn\p{L}*|läuft|jagt|verpass\p{L}*|hinter)(?: \p{L}+){0,3} $|(?:court|courant|courir|rat\p{L}*|rattrap\p{L}*|poursui\p{L}*)(?: \p{L}+){0,3} (?:l')?$|(?:corr\p{L}*|persig\p{L}*|perseg\p{L}*|alcanz\p{L}*|perd\p{L}*|perdi\p{L}*)(?: \p{L}+){0,3} $|(?:ngejar|mengejar|kejar|ketinggalan|lari)(?: \p{L}+){0,2} $|(?:đuổi|chạy|lỡ|trễ)(?: \p{L}+){0,2} $|(?:[يت]ركض|[يت]جري|[يت]لحق|[يت]لاحق|[يت]طارد|فات\p{L}*)(?: \p{L}+){0,2} (?:ال|بال)?$|(?:追|赶|错过)\p{L}{0,3}$/u;
const CHASED_AFTER =
  /^(?:を(?:追|逃)|に(?:駆け|走|飛び乗|乗り遅)|[을를] ?(?:쫓|놓|잡으)|[에]? ?(?:뛰어|달려))/u;
const isChased = ({ at, end }, { plain }) => {
  const before = /[^,;.:!?،؛、。，]*$/u.exec(plain.slice(0, at))[0];
  return CHASED.test(before) || CHASED_AFTER.test(plain.slice(end));
};
export const isAwaited = (one, reading) =>
  one.type === 'places' && !!AWAITED[one.name] && (WAITING.test(reading.plain) || isChased(one, reading));
const DRIVEN = typesOf('bus taxi train tram cockpit tukTuk tractor excavator camperVan ambulance policeCar');
const FLOWERY = typesOf('meadow blossoms garden palmBeach sunflowers');

/** A fire without a tent. */
const BONFIRE =
  /fire|feuer|feu|fogata|hoguera|fogueira|unggun|lửa|نار|焚|たき火|ファイヤー|모닥불|불멍|파이어|篝火|营火/u;
export const KITCHENS = /kitchen|küche|cuisine|cocina|cozinha|dapur|bếp|مطبخ|台所|キッチン|厨房|부엌|주방/u;
const OPEN_AIR = typesOf(
  'mountains forest beach sea lake park garden meadow field desert snow riverbank rooftop flatRoof camp balcony countryRoad village',
);

const isAside = ({ isTold, isPast }) => !!isTold || !!isPast;

function findPlace(reading, hasWork) {
  const { plain, grammar } = reading;
  // Where somebody is goes before where they have been in their life.
  // Of a life, the last is where it has led.
  const mentions = [
    ...reading.mentions.filter((one) => !isAside(one)),
    ...reading.mentions.filter(isAside).reverse(),
  ];
  // Brazil's "mina" is a girl, and a mine.
  const isAt = ({ at }, type) => mentions.some((other) => isA(type)(other) && other.at === at);
  /** "He made a judge laugh." */
  const isOfOthers = (one) => isAside(one) && isAt(one, 'jobs');
  const places = mentions.filter(
    (one) =>
      isA('places')(one) &&
      !isAt(one, 'persons') &&
      !isOnWayThere(one, reading) &&
      !isOfOthers(one) &&
      // A bus driver at the wheel is in a bus.
      !(
        one.name === 'carInside' &&
        mentions.some((other) => isA('places')(other) && DRIVEN.includes(other.name))
      ) &&
      // "He swears he saw a flying saucer"; but where somebody repairs clocks is their place.
      !(
        one.isTold &&
        PASSING.includes(one.name) &&
        !mentions.some((job) => isA('jobs')(job) && job.clause === one.clause)
      ),
  );
  // "Waiting for the tram": it isn't there yet.
  for (const one of places) {
    if (one.name === 'camp' && BONFIRE.test(one.word)) one.name = 'bonfire';
    if (isAwaited(one, reading)) one.name = AWAITED[one.name];
    one.name = outsideOf(one, reading) ?? one.name;
  }
  // Bread is bought in a bakery, and carried anywhere.
  const isThing = ({ at }) =>
    reading.words.some(
      (other) => other.at === at && ['has', 'marks', 'moods', 'jobs', 'clothes'].includes(other.type),
    );
  /** "A dress of flowers" is no meadow. */
  const isPattern = (one) => {
    // "A shirt with palms on it."
    if (isPrinted(one, reading) && FLOWERY.includes(one.name)) return true;
    const fits = ({ type }) => ['clothes', 'hats', 'more'].includes(type);
    const thing = nounOf(one, reading, { isNear: true, fits });
    if (!thing) return false;
    if (thing.at > one.at) return /^\s*(?:の|的|柄の|-)?\s*$/.test(plain.slice(one.end, thing.at));
    return !grammar.before && /^\s*(?:de|a|à)?\s*$/.test(plain.slice(thing.end, one.at));
  };
  // A boat on a lake is no ship at sea.
  /** "Danseuse de cabaret": it tells what they are. */
  const isOfTrade = (one) =>
    !grammar.before &&
    mentions.some(
      (job) => isA('jobs')(job) && /^ (?:de|du|do|da|des|di) $/.test(plain.slice(job.end, one.at)),
    );
  const isElsewhere = ({ name, word }) =>
    (name === 'deck' && places.some(isA('places', 'lake'))) ||
    // "Cooking noodles on a mountain."
    (name === 'kitchen' && !KITCHENS.test(word) && places.some((one) => OPEN_AIR.includes(one.name)));
  /** ライブハウスの楽屋, "temple kitchen": the last tells where it is. */
  const isOfNext = (one) =>
    !!grammar.before &&
    places.some(
      (other) =>
        other.at >= one.end &&
        !other.isLike &&
        !EVERYWHERE.includes(other.name) &&
        /^(?:の|的|'s)? ?$/.test(plain.slice(one.end, other.at)),
    );
  const open = places.filter(
    (one) => !isThing(one) && !isPattern(one) && !isElsewhere(one) && !isOfNext(one) && !isOfTrade(one),
  );
  // "A picnic under cherry blossoms" is about these, and a campfire needn't be in a forest.
  const choose = (all) =>
    all.find((one) => !one.isLike && isInBack(one, reading)) ??
    all.find(({ name, isLike }) => !EVERYWHERE.includes(name) && !isLike) ??
    all.find(({ isLike }) => !isLike);
  const isOfWork = (one) =>
    !isAside(one) && mentions.some((other) => isA('jobs')(other) && other.at === one.at);
  const here = choose(open.filter((one) => !isAside(one))) ?? choose(places.filter(isOfWork)) ?? choose(open);
  // Coffee is drunk in a rainy street, too; and a counter is where somebody works.
  // A teacher has coffee at school.
  const named = hasWork ? places.filter(({ name }) => name !== 'cafe') : places;
  // Bread is eaten in the rain, too; and whoever plays by a bonfire isn't on a stage.
  const isOutside = mentions.some(isA('weathers'));
  const last = here ?? (isOutside ? undefined : choose(named)) ?? (hasWork ? open : places)[0];
  // "A neon leotard."
  const place = isA('places', 'neon')(last) && isPattern(last) ? undefined : last;
  return {
    place: place?.name,
    isSure: !!here,
    /** All that is named there, in its order. */
    places: places.filter((one) => !isAside(one) && !isPattern(one)).map(({ name }) => name),
    print: places.some((one) => isA('places', 'palmBeach')(one) && isPattern(one))
      ? 'tropical'
      : places.some((one) => FLOWERY.includes(one.name) && isPattern(one))
        ? 'flowers'
        : undefined,
  };
}

/** "Her fringe hangs over one eye": she has two. */
const OVER_EYE =
  /(?:over|cover\p{L}*|hid(?:es|ing)|across|wink\p{L}*|clos\p{L}*|tap\p{L}*|cubr\p{L}*|cobr\p{L}*|sobre|en|über|verdeck\p{L}*|vor|cach\p{L}*|sur|devant|menutupi|nutupin|che|phủ|xõa|rủ|يغطي|تغطي|على)(?: \p{L}{1,4})? $/u;
const OVER_EYE_AFTER =
  /^(?:が|を)?(?:隠|覆)|^[을를이가]? ?(?:가린|가리|덮)|^ ?(?:被?遮|被刘海|被头发|闭|zu\b|bedeckt|cerrad|fechad|fermé)/u;
const isCovered = ({ at, end }, { plain }) =>
  OVER_EYE.test(plain.slice(Math.max(0, at - 20), at)) ||
  OVER_EYE_AFTER.test(plain.slice(end)) ||
  /(?:遮住|盖住|挡住)$/u.test(plain.slice(0, at));

const VEILED = { beekeeper: { hat: 'beeveil' } };
const RETIRED =
  /\bretired\b|pensionier|im ruhestand|\brentner|jubilad|retirad[oa]\b|retraite|aposentad|reformad[oa]\b|pensiunan|nghỉ hưu|về hưu|متقاعد|引退した|定年|은퇴|퇴직|退休|退役/u;
/** Their men have a beard under the turban. */
const SIKH = /\bsikh|\bsijs?\b|\bsique\b|(?<!\p{L})سيخي|シク教|시크교|锡克/u;
const SHORTS =
  /shorts|flip|sandal|kurze hose|badelatsch|bermuda|tongs?(?!\p{L})|claquette|chancl|chancla|chinelo|celana pendek|dép|quần (?:đùi|soóc|short)|شورت|شبشب|短パン|半ズボン|サンダル|반바지|슬리퍼|短裤|拖鞋/u;
const SOFA = /sof[aá]|couch|canap|armchair|sessel|sillón|sillon|fauteuil|poltrona|كنب|ソファ|소파|沙发/u;
/** No man wears them. */
const WOMENS = ['hijab', 'niqab'];

/** Whoever tells more than a few things has told all that they want to see. */
const isDetailed = ({ mentions, ages }) => new Set(mentions.map(({ at }) => at)).size + ages.length > 3;

/** Told of the picture, and of none of the two who are in it. */
const OF_THE_PICTURE = typesOf(
  'place places placeColor elsewhere within yours both time weather isDetailed pet denied fills backdrop isUnderSky',
);
const forEach = (said, isKept) =>
  Object.fromEntries(Object.entries(said).filter(([name]) => OF_THE_PICTURE.includes(name) === isKept));

/** A bride's veil is no headscarf. */
const VEILS = ['hijab', 'shawl', 'headscarf', 'kerchief'];
const withVeil = (looks, isWedding) =>
  isWedding && VEILS.includes(looks.hat)
    ? {
        ...looks,
        hat: undefined,
        hatColor: undefined,
        extras: [...(looks.extras ?? []), { name: 'weddingveil' }],
      }
    : looks;
const isWedding = ({ mentions, plain }) => mentions.some(isA('jobs', 'bride')) || WEDDING.test(plain);
const WEDDING =
  /novia y (?:el )?novio|novio y (?:la )?novia|noiva e o noivo|noivo e a noiva|noivos|pengantin|عروس/u;

/** What is told of one alone goes before what both do: "drinking coffee, he with a newspaper". */
const THEIR_OWN = [
  ['has', 'hasColor'],
  ['hat', 'hatColor', 'above'],
  ['wear', 'color', 'second', 'print'],
  ['hair', 'hair2'],
  ['style', 'length'],
  ['smile', 'closed'],
  ['glasses', 'frame'],
  ['pose'],
  ['beard'],
];
function putFirst(looks, own) {
  const parts = THEIR_OWN.filter(([first]) => own[first]).flat();
  return { ...looks, ...Object.fromEntries(parts.map((name) => [name, own[name]])) };
}

const isForBoth = (has) => hold(has) === 'back' || BETWEEN.includes(has);
const OPPOSITE = { woman: 'man', man: 'woman' };

/** The second one of two is `partner`: what is told of each is read by itself. */
async function understandPair(said, pair, reading, table) {
  const { older, isKin, isFriend, gender: ofRole } = tellRole(pair);
  const ofPartner = ofRole ?? genderOf(pair);
  const ofFirst = pair.isCouple
    ? 'woman'
    : pair.isAlike
      ? (ofPartner ?? said.gender)
      : !pair.isWithSelf && !pair.isMe
        ? genderOf(pair.first ?? {})
        : isKin
          ? undefined
          : isFriend
            ? ofPartner
            : OPPOSITE[ofPartner];
  const genders = [ofFirst, pair.isCouple ? 'man' : ofPartner];
  const [first, second] = await Promise.all(
    divide(pair, genders, reading).map(async (part) => {
      const own = await take(part.all, table);
      const alone = part.own && part.own !== part.all ? await take(part.own, table) : undefined;
      const all = describe(own, findSubject(own));
      const told = alone ? putFirst(all, describe(alone, [])) : all;
      // "Teaching her to drive" makes no driver of either.
      if (alone && !pair.isAlike && !alone.mentions.some(isA('jobs'))) told.job = undefined;
      const looks = forEach(withVeil(told, isWedding(reading)), false);
      // "An old couple."
      const names = own.mentions.filter((one) => isA('others')(one));
      const kind = looks.kind ?? (pair.isAlike && pair.type === 'kinds' ? pair.name : undefined);
      const seems = looks.seems ?? guessGender({ ...looks, kind });
      // "Đôi bạn già."
      const isOld =
        pair.isAlike &&
        own.mentions.some(
          (one) => isA('old')(one) && Math.min(Math.abs(one.at - pair.end), Math.abs(pair.at - one.end)) < 3,
        );
      const years = looks.years ?? pair.years ?? findYears(own, names) ?? (isOld ? 70 : undefined);
      return { ...looks, kind, seems, years };
    }),
  );
  // "Me and my sister with our horse."
  const animal = pair.isBeast
    ? undefined
    : [first, second].map(({ kind }) => kind).find((kind) => KINDS[kind]?.own);
  if (pair.isBeast) {
    first.kind = breedOf(pair.first, reading);
    first.fur ??= toneOfAnimal(pair.first, reading);
    if (pair.areBeasts) {
      second.kind = breedOf(pair, reading);
      second.fur ??= toneOfAnimal(pair, reading);
    } else if (KINDS[second.kind]?.own) second.kind = undefined;
  }
  for (const one of animal ? [first, second] : []) if (one.kind === animal) one.kind = undefined;
  // "In suits, with beards": a woman has none of it.
  for (const [n, one] of [first, second].entries())
    if (genders[n] === 'woman' && genders[1 - n] === 'man') one.beard = undefined;
  // "Grandpa and grandma", "mother and son".
  const { older: ofElder } = tellRole(pair.first ?? {});
  if (ofElder > 0) first.years ??= ofElder > 27 ? 74 : pair.isLittle ? 36 : 54;
  // An umbrella is over both, and a motorbike stands there once.
  const shared = [first.has, second.has].find((has) => has && isForBoth(has));
  const has = shared ?? first.has ?? second.also;
  if (has === 'cake' && second.has === has) second.has = undefined;
  return {
    ...forEach(said, true),
    ...(pair.isBeast && said.pet?.kind === first.kind && { pet: undefined }),
    ...(animal && said.place !== animal && { pet: { kind: animal, color: said.fur } }),
    ...(animal && said.place === animal && { pet: undefined }),
    ...first,
    // Under an umbrella that the other one holds.
    also: shared && first.has !== shared ? first.has : undefined,
    gender: genders[0] ?? (pair.isWithSelf ? undefined : (first.gender ?? first.seems)),
    ...(has ? { has, hasColor: first.hasColor ?? second.hasColor } : { isBusy: true }),
    partner: {
      ...second,
      // It takes two.
      pose: second.pose ?? (first.pose === 'dance' ? 'dance' : undefined),
      also: undefined,
      ...(shared && { has: second.has === shared ? undefined : second.has, sport: shared }),
      gender:
        genders[1] ??
        second.gender ??
        (pair.isAlike || second.beard || second.job || second.style === 'bald' ? second.seems : undefined),
      // Mum and dad are of an age.
      ...(older && !pair.isAlike && (ofElder === older ? { years: second.years ?? first.years } : { older })),
      ...(isKin && { isKin }),
    },
  };
}

/**
 * What a text says of somebody and of where they are. `isLife`: it tells of what they do and whom they meet, and hardly of how
 * they look. `isScene`: one knows who is in it. `isKnown`: so one does, and whoever is named with them is there too.
 */
export async function understand(text, language, { isLife = false, isScene = false, isKnown = false } = {}) {
  const table = await tableOf(language);
  const reading = await take(text, table);
  const subject = findSubject(reading, isLife);
  const said = describe(reading, subject, isLife);
  const pair = isLife || isScene ? undefined : findPair(reading, subject);
  // Whoever asks for a scene with themselves is seen from behind.
  const isWithUser = isKnown && (pair?.isMe || pair?.isUs || pair?.isBeast);
  if (!pair || isWithUser || (pair.isLittle && !pair.first)) return withVeil(said, isWedding(reading));
  const both = await understandPair(said, pair, reading, table);
  if (!pair.isLittle) return both;
  // A child isn't drawn, and what is told of them is on nobody else.
  const { partner, ...first } = both;
  return pair.little === pair.first ? { ...forEach(both, true), ...partner } : first;
}

function describe(reading, subject, isLife = false) {
  const { mentions, denied, toneOf } = reading;
  const nameOf = (type) => mentions.find(isA(type))?.name;
  const feeling = subject.length ? undefined : (findFeelingThing(reading) ?? findDressedThing(reading));
  const alive = LIVING[feeling?.name];
  const kind = subject.find(isA('kinds')) ?? (alive && { ...feeling, type: 'kinds', name: alive });
  // What somebody has who is called by it comes last: a violinist with an umbrella.
  const isOfWork = (one) => mentions.some((other) => isA('jobs')(other) && other.at === one.at);
  // A fish holds no fish.
  const things = findThings(reading).filter(
    (one) => one.at !== kind?.at && !(kind && isAnimal(kind) && isSatOn(one, reading)),
  );
  // Whoever fishes from a rowing boat shows the rod.
  const isOfPlace = (one) =>
    mentions.some((other) => isA('places', 'smallBoat')(other) && other.at === one.at);
  const thing =
    things.find((one) => !isOfWork(one) && !isOfPlace(one)) ??
    things.find((one) => !isOfWork(one)) ??
    things[0];
  const job = findJob(reading, subject, isLife)?.name;
  const found = findPlace(reading, !!job);
  const { places, print } = found;
  const { isSeenFromWithin, ...around } = findSurroundings(reading, subject);
  const sits = (name) => mentions.some(isA('more', name));
  // Better nowhere than in another place.
  const isStrange = mentions.some(isA('undrawn', 'places')) || findStrangePlaces(reading).length > 0;
  const named = isStrange && !found.isSure ? undefined : found.place;
  const isMarket =
    named === 'market' && !mentions.some((one) => isA('places', 'market')(one) && FESTIVE.test(one.word));
  const stall = isMarket ? stallOf(job, thing?.name, reading) : undefined;
  const place = stall ?? named ?? (sits('inbed') ? 'bedroom' : sits('desklamp') ? 'room' : undefined);
  // Of a fireman the lorry is red.
  const isEngine = job === 'firefighter' && place === 'carPark';
  const clothes = findClothes(reading, kind);
  // A beekeeper's veil, and a bride's.
  if (clothes.hat === 'hijab' && VEILED[job]) clothes.hat = VEILED[job].hat;
  // Whoever has retired has put the tool away.
  const isRetired = RETIRED.test(reading.plain);
  const has =
    (thing && !(isRetired && isOfWork(thing)) ? thing.name : undefined) ??
    clothes.has ??
    // "Comendo frango": it is on the plate.
    (mentions.some((one) => isAnimal(one) && isEaten(one, reading)) ? 'meat' : undefined) ??
    (isBusy(reading) ? undefined : mentions.find(isA('wares'))?.name);
  /** "Two otters." */
  const twin =
    kind && isAnimal(kind) && isMany(kind, reading) ? { kind: kind.name, isTwin: true } : undefined;
  const pet = findPet(reading, subject, isLife) ?? twin;
  const parts = mentions
    .filter(
      (one, _, all) =>
        isA('parts')(one) &&
        // "One eye blue, one eye yellow" are two.
        !(
          one.name === 'oneeye' &&
          (isCovered(one, reading) || all.filter(isA('parts', 'oneeye')).length > 1)
        ),
    )
    .map(({ name }) => name);
  const isHelmetHeld = clothes.has && has !== clothes.has && holdAlso(has, clothes.has);
  const also =
    has && !pet && !isHelmetHeld
      ? things.find(
          (one) =>
            (!isOfWork(one) || hold(one.name) === 'back') &&
            one.name !== has &&
            one.at !== thing?.at &&
            holdAlso(has, one.name),
        )
      : undefined;
  /** "A white robot nurse" is white. */
  const wings = mentions.find(isA('more', 'wings'));
  const isOwnColor = (noun) =>
    (isA('things', 'fur')(noun) && !isWing(noun, wings)) ||
    (!!kind && isAnimal(kind) && (isA('things', 'skin')(noun) || subject.some(({ at }) => at === noun.at)));
  const said = {
    denied: denied.length ? denied.map(({ type, name }) => `${type}.${name}`) : undefined,
    kind: kind && breedOf(kind, reading),
    parts: parts.length ? parts : undefined,
    job,
    years: findYears(reading, subject),
    build: findBuild(reading),
    ...findHair(reading),
    ...findFace(reading, subject),
    ...clothes,
    print: print ?? clothes.print,
    fur: clothes.fur ?? toneOf(CLOTH, isOwnColor),
    pet,
    has,
    also: isHelmetHeld ? clothes.has : also?.name,
    alsoColor: isHelmetHeld ? clothes.hasColor : also && toneOf(CLOTH, (noun) => noun === also),
    // A surfer's surfboard is named twice.
    hasColor:
      thing?.filling ??
      (thing && toneOf(CLOTH, ({ type, name }) => type === thing.type && name === thing.name)) ??
      (has === 'helmet' ? clothes.hasColor : undefined),
    place: isEngine ? 'fireStation' : place,
    places: places.length > 1 ? places : undefined,
    // "On a green sofa."
    placeColor: toneOf(
      CLOTH,
      ({ type, name, word }) =>
        type === 'places' &&
        ([...STANDING, 'smallBoat'].includes(name) || (name === 'room' && SOFA.test(word))),
    ),
    elsewhere: !place && isStrange,
    isBusy: !has && (isRetired || isBusy(reading)),
    isRetired,
    // Shorts aren't seen, and nobody wears a coat with them.
    isLight: mentions.some((one) => isA('undrawn')(one) && SHORTS.test(one.word)),
    isDetailed: isDetailed(reading),
    // Arabic has one word for a window and for nets.
    within:
      mentions.some(
        (one) => isA('within')(one) && !mentions.some((other) => isA('has')(other) && other.at === one.at),
      ) || isSeenFromWithin,
    yours: !!nameOf('yours'),
    both: !!nameOf('both'),
    ...around,
    fills: around.fills.length ? around.fills : undefined,
    gender: findGender(reading, subject, isLife) ?? (isLife ? undefined : genderOfRole(reading)),
  };
  if (SIKH.test(reading.plain) && said.gender !== 'woman' && !denied.some(isA('beards')))
    Object.assign(said, {
      beard: said.beard ?? 'full',
      hat: said.hat ?? 'turban',
      skin: said.skin ?? 'brown',
    });
  if (isOpenGreen(said.kind, said.fur, reading)) said.fur = CLOTH.green;
  said.seems = guessGender(said);
  if (WOMENS.includes(said.hat) && !said.beard) said.gender = 'woman';
  return Object.fromEntries(Object.entries(said).filter(([, value]) => value));
}

/** Many describe pictures in English, whatever they speak: it is that where more of the text is understood so. */
export async function findLanguage(text, usual) {
  if (usual === 'en' || !/[a-z]/i.test(text)) return usual;
  const [own, english] = await Promise.all(
    [usual, 'en'].map(async (language) => take(text, await tableOf(language))),
  );
  return english.unread < own.unread ? 'en' : usual;
}

/** What a text names, in any way: nothing of it is to be in the picture. */
export async function findUnwanted(text, language) {
  const { words } = await take(text, await tableOf(language));
  return words.map(({ type, name }) => `${type}.${name}`);
}
