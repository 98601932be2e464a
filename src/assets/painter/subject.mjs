// Whom a text is about, among all that it names.
import { isA, isNextTo, isWithin, nounOf, typesOf } from './reading.mjs';
import { KINDS } from './stock.mjs';

/** Only people have them. */
const HUMAN = typesOf('hairStyles hairColors beards skins');
/** They agree with whom they are said of, where a language does so. */
const TRAITS = typesOf('moods builds old hairStyles hairColors skins');
const PEOPLE = typesOf('persons kinds jobs');

export const isAnimal = ({ type, name }) => type === 'pets' || (type === 'kinds' && !!KINDS[name].own);
const isPerson = isA('persons');

/** They may have a trade themselves. */
const WORKERS = ['robot', 'alien'];

/** "Detective Fox, 45, a beard", "فهد، 30 سنة، لحية": the name of somebody who has hair. */
function isNamedSo(one, { grammar, ages, mentions, phraseOf, wordsAt, sentenceStart }) {
  if (!isAnimal(one) || grammar.verbLast || !ages.length) return false;
  const hasHair = mentions.some((other) => HUMAN.includes(other.type) || isA('things', 'hair')(other));
  const isAlone = one.at === 0 && phraseOf(one)[1] - one.end < 2;
  const isCapital =
    !grammar.capitals && one.at > sentenceStart(one.at) + 1 && /^\p{Lu}/u.test(wordsAt(one.at, one.end));
  return hasHair && (isAlone || isCapital);
}

/** "Dog trainer", "cat café", "disfraz de gato": somebody or something else. */
export const isKept = (one, reading) =>
  isNamedSo(one, reading) ||
  isOfKeeper(one, reading) ||
  isSurname(one, reading) ||
  isFeared(one, reading) ||
  (isAnimal(one) && PICTURED.test(reading.plain.slice(0, one.at)));
/** "Afraid of mice": there are none. */
const FEARED =
  /(?:(?:afraid|scared|terrified) of|fears|angst vor|peur (?:de|des|du)|miedo (?:de|a)(?: l[oa]s)?|medo de|takut(?: pada| sama)?|(?<!\p{L})sợ|害?怕|[يت]خاف من)(?: (?:an?|the|un|une|uma?|con))? ?(?:ال)?$/u;
const isFeared = (one, { plain }) =>
  isAnimal(one) &&
  (FEARED.test(plain.slice(0, one.at)) ||
    /^(?:[がを](?:怖|恐|苦手)|[를을이가] ?무서)/u.test(plain.slice(one.end)));
/** "A tattoo of a swallow." */
const PICTURED =
  /(?:tattoo|tatuaje|tatuagem|tatouage|tato|hình xăm|وشم|picture|painting|statue|wing|flügel|ala|aile|asa|sayap|cánh|اجنحه|جناحا?)s? (?:of |de |d'|gambar |con )?(?:an? |une? |una |uma? )?$/u;
/** "Mrs Fox", "أم فهد": somebody who is called so. */
const TITLES =
  /(?:^| )(?:mrs?|ms|miss|herr|frau|monsieur|madame|mme|don|dona|sra?|senora?|seu|pak|bu|ام|ابو|ابن|بنت)\.? $/u;
const isSurname = (one, reading) =>
  isAnimal(one) && TITLES.test(reading.plain.slice(0, one.at)) && hasPerson(one, reading);
/** "A basket of kittens." */
const FULL = typesOf('basket sack boxes parcel birdcage fishbowl bucket net cookpot');
const isOfKeeper = (one, { words, grammar, plain, wordsAt }) =>
  words.some(
    (other) =>
      grammar.spaced &&
      (['clothes', 'hats'].includes(other.type) ||
        isA('more', 'scarf')(other) ||
        (isA('has')(other) &&
          !FULL.includes(other.name) &&
          other.at !== one.at &&
          // "Ein Fuchs spielt Karten", "ein Igel strickt", "a hedgehog knitting".
          !(grammar.before && / |[^r]ing$/.test(other.word)) &&
          !(grammar.capitals && /^\p{Ll}.*t$/u.test(wordsAt(other.at, other.end))) &&
          // "A panda barber."
          !words.some((job) => isA('jobs')(job) && job.at === other.at && !OF_ANIMALS.includes(job.name)))) &&
      // "A lion T-shirt", "camiseta de león", "boia de flamingo".
      (grammar.before
        ? other.at >= one.end && isNextTo(one, other) && !/[,、，]/.test(plain.slice(one.end, other.at))
        : other.end <= one.at &&
          /^ d(?:e|o|a|os|as|u|es|el|e los|e las|e la)? $/.test(plain.slice(other.end, one.at))),
  ) ||
  words.some(
    (other) =>
      isA('keepers')(other) &&
      !(WORKERS.includes(one.name) && words.some((job) => isA('jobs')(job) && job.at === other.at)) &&
      ((other.at >= one.end && isNextTo(one, other)) ||
        (!grammar.before && other.end <= one.at && one.at - other.end < 5)),
  );

/** With them and not of them. */
const OF_ANIMALS = typesOf(
  'farmer coach doctor photographer painter fisher butcher fishmonger jockey driver sweep',
);
/** "たぬきの居酒屋店主", "고양이 의사": an animal that has a trade. */
const hasTrade = (one, { plain, grammar, mentions }) =>
  !!grammar.verbLast &&
  isAnimal(one) &&
  /^(?:の| )/.test(plain.slice(one.end)) &&
  mentions.some(
    (job) =>
      isA('jobs')(job) &&
      !OF_ANIMALS.includes(job.name) &&
      job.clause === one.clause &&
      job.at > one.end &&
      job.at - one.end < 9,
  );

/** Whether the text tells of this one: it begins with them, or ends with them where a language says so. */
export function isSubject(one, reading) {
  const { plain, grammar, isUnknown, phraseOf, sentenceStart } = reading;
  if (one.ending || isKept(one, reading)) return false;
  // An animal that comes up in a story isn't whom it is about.
  if (isAnimal(one) && isUnknown(0, sentenceStart(one.at))) return false;
  if (!grammar.verbLast) return !isUnknown(sentenceStart(one.at), one.at);
  return hasTrade(one, reading) || grammar.subject.test(plain.slice(one.end, phraseOf(one)[1]));
}

/** "He is an old fox", of somebody with a beard. */
const isSaying = (one, { words, mentions, plain }) =>
  isAnimal(one) &&
  words.some((other) => isA('copulas')(other) && other.sentence === one.sentence && other.at < one.at) &&
  mentions.some(
    (other) =>
      HUMAN.includes(other.type) ||
      isA('things', 'hair')(other) ||
      isA('things', 'skin')(other) ||
      (isA('jobs')(other) &&
        other.clause !== one.clause &&
        // "A judge who is a walrus."
        !/^(?: \p{L}+){3} $/u.test(plain.slice(other.end, one.at))),
  );

/** The same, of one who is named so. */
const isCalled = (one, { plain, words }) =>
  isAnimal(one) &&
  words.some(
    (other) =>
      isA('copulas')(other) &&
      other.end <= one.at &&
      /^\W*\p{L}{0,4}\W*$/u.test(plain.slice(other.end, one.at)),
  );

/** Whether anything but this one tells of a person. */
const hasPerson = ({ at }, { mentions, ages }) =>
  ages.length > 0 ||
  mentions.some((other) => other.at !== at && ['persons', 'jobs', 'genders', ...HUMAN].includes(other.type));

/** "Timid as a mouse", of somebody. */
export const isLikened = (one, reading) =>
  isAnimal(one) && isWithin(one, reading.grammar.like, reading) && hasPerson(one, reading);

/** Beings of tales: an old woman, a man and a child are what they look like. */
const FOLK = typesOf(
  'kappa ent golem gargoyle cyclops troll goblin woodgoblin korrigan karakasa monster reaper tigergranny genderuwo yeti bigfoot cuca monkeyking pigsy minotaur anubis werewolf skeleton mummy loong',
);
const isFolk = ({ type, name }) => type === 'kinds' && FOLK.includes(name);

/** "Un robot viejito": in these languages what follows says how old it is, and it is no other person. */
const isTrait = (one, { mentions, grammar }) =>
  isPerson(one) &&
  !grammar.before &&
  mentions.some((other) => ['old', 'young'].includes(other.type) && other.at === one.at) &&
  mentions.some((other) => isA('kinds')(other) && other.end <= one.at && isNextTo(other, one));

/** "Black hoodie, 26, a white cat on the shoulder": somebody was described before it. */
const ON_THEM =
  /(?:[膝肩腕]|足元|隣|横|腕の中|胸)(?:[にの]|の上に|には)?$|(?:품|무릎|어깨|옆|손|팔|발치|발밑|곁|등)(?: ?위)?에(?:는|서)? ?$|(?:怀里|怀中|肩上|肩膀上|腿上|脚边|身边|旁边|手里|手上)\p{L}{0,4}$/u;
const isAfterSomebody = (one, { mentions, ages, phraseOf, plain }) =>
  isAnimal(one) &&
  ((ON_THEM.test(plain.slice(0, one.at)) &&
    (ages.length > 0 ||
      mentions.some(({ type, at }) => at < one.at && ['persons', 'jobs'].includes(type)))) ||
    mentions.some(({ type, clause, at }) => HUMAN.includes(type) && clause < one.clause && at < one.at) ||
    ages.some(({ at }) => at < one.at && phraseOf(one)[0] > at));

/** A life begins with whom it is about, and "the cat waits" isn't said of them. */
const isMet = (one, { plain, grammar }) =>
  one.sentence > 0 || (isAnimal(one) && !!grammar.met?.test(plain.slice(one.end)));

const OVER_TWO =
  /[3-9三四五六七]|group|herd|family|gang|pack of|rudel|gruppe|famili|grupo|manada|groupe|famille|bando|sekelompok|keluarga|đàn|gia đình|قطيع|مجموعة|عائلة|家族|群|가족|무리|three|four|five|six|drei|vier|fünf|sechs|tres|cuatro|cinco|trois|quatre|cinq|quatro|tiga|empat|lima|(?<!\p{L})(?:ba|bốn|năm)(?!\p{L})|[세네] ?마리|다섯|ثلاث|اربع|خمس/u;
/** Two of a kind are drawn, and no more. */
export const isOverTwo = ({ at, end }, { plain }) =>
  OVER_TWO.test(`${plain.slice(Math.max(0, at - 16), at)} ${plain.slice(end, end + 6)}`);

/** "Einen Raben" is one, though it ends like more of them. */
const ONE_OF = /(?:^| )(?:einen|einem|eines)(?: \p{L}+)? $/u;

/** "Two cats", "dogs". */
export const isMany = (one, reading) =>
  !!one.isMany || (!ONE_OF.test(reading.plain.slice(0, one.at)) && isOfMany(one, reading));
const isOfMany = (one, reading) =>
  isA('pets')(one) ||
  (isA('kinds')(one) &&
    (!!reading.grammar.many?.test(one.suffix) || isWithin(one, reading.grammar.counted, reading)));

/** "Sir Reginald, a grumpy hedgehog", "Bruno the bear": what follows a name tells what they are. */
const APPOSED =
  /^(?:\p{Lu}[\p{L}'’.-]*\s?){1,4}(?:,\s+(?:an?|the|une?|le|la|el|una|um|uma|o|eine?|der|die|das|seekor|con|chú)(?:\s+(?!(?:with|of|and|who|de|con|que|mit|und|avec|et|qui|com|e|dan|yang|và|có)\s)[\p{L}-]+){0,2}|(?:the|der|die|le|la|el|o|a|si))$/u;
/** "Grandma tortoise", "abuelita tortuga", 龍のおじいさん: an animal that is old. */
const ELDERS = {
  before:
    /^(?:(?:an?|une?|una|eine|uma?) )?(?:grand(?:ma|pa|mother|father)|granny|abuelit[oa]|abuel[oa]|vov[oó]|mamie|papy|oma|opa|nenek|kakek|bà|ông)$/iu,
  after:
    /^(?:の| )?(?:お?じいさん|お?ばあさん|お?じいちゃん|お?ばあちゃん|爺さん|婆さん|おじさん|おばさん|お母さん|お父さん|할아버지|할머니|아저씨|아줌마|형님|엄마|아빠|爷爷|奶奶|大叔|大妈|妈妈|爸爸)/,
};
/** "A Victorian detective, but a badger." */
const BUT_A =
  /(?:\bbut(?: (?:he|she|it|they)(?:'s| is|'re| are))?(?: as)? an?|\baber (?:als|ein|eine)|\bpero(?: es| en)? una?|\bmais(?: c'est| en)? une?|\bmas(?: é)? uma?|\btapi(?: dia)?(?: seekor)?|nhưng là(?: một)?(?: con)?)$/iu;
function isApposed(one, { plain, wordsAt, mentions, grammar, ages }) {
  if (!isA('kinds')(one) || !isAnimal(one) || ages.length) return false;
  // Grandfather Niu has a cow's name.
  if (!grammar.spaced && one.word.length === 1 && plain[one.end] !== 'の') return false;
  if (!grammar.spaced || grammar.verbLast) return ELDERS.after.test(plain.slice(one.end));
  const before = wordsAt(0, one.at);
  return (
    BUT_A.test(before) ||
    ELDERS.before.test(before) ||
    (APPOSED.test(before) &&
      !mentions.some(({ type, clause, at }) => type === 'persons' && clause > 0 && at < one.at))
  );
}

/** "Boto em forma de homem." */
const HUMAN_FORM =
  /in human form|menschengestalt|em forma (?:de homem|de mulher|humana)|forma humana|sous forme humaine|apparence humaine|wujud manusia|menyamar jadi manusia|hình người|人の姿|人間の姿|人間に化け|인간 ?모습|사람 ?모습|사람으로 변|化成人形|人形态|变成人|بهيئة (?:بشر|رجل|انسان|امراه)/u;

/** All words for whom the text is about. A text about somebody's life has animals in it that they only meet. */
const AND =
  /^(?:와|과|이?랑|하고|と|与|與|和|跟|及| y (?:una?|su|el|la) | e (?:uma?|o|a|seu|sua) | et (?:une?|son|sa|le|la) | and (?:an?|his|her|the) | und (?:ein|eine|der|die|das|seine?|ihre?) | dan | và | و)[^,、，。.;]{0,7}$/u;
const HUMANS = typesOf('persons jobs old young genders others names');
/** "Me and my dog", "mi gato y yo". */
const WITH_ME = {
  before:
    /(?<!\p{L})(?:me|i|ich|mich|mir|yo|conmigo|moi|eu|aku|saya|gue|tôi|mình|em|انا) (?:and|n|&|und|mit|y|con|et|avec|e|com|dan|sama|và|với|cùng|و|مع) ?(?:\p{L}+ ){0,2}(?:con )?$|(?:我|私|僕|俺)(?:和|跟|与|と)[^,、，。]{0,6}$|(?:^| )(?:나|저)(?:와|랑) (?:\p{L}+ ){0,2}$/u,
  after:
    /^ (?:\p{L}+ )?(?:and|n|&|und|y|et|e|dan|sama|và) (?:me|i|myself|ich|yo|moi|eu|aku|saya|gue|tôi|mình)(?!\p{L})|^ و ?انا(?!\p{L})|^(?:和|跟|与|と)(?:我|私|僕|俺)|^(?:와|과|랑|이랑) (?:나|저)(?!\p{L})/u,
};
const isWithMe = (one, { plain }) =>
  isAnimal(one) && (WITH_ME.before.test(plain.slice(0, one.at)) || WITH_ME.after.test(plain.slice(one.end)));

/** "소녀와 강아지", "老人与猫": a girl, and the dog beside her. */
export const isJoined = (one, reading) =>
  isA('kinds')(one) && (isWithMe(one, reading) || isBeside(one, reading) || isMount(one, reading));
/** "You on the back of a camel." */
const ON_BACK =
  /(?:on the back of|riding|rides|auf dem rücken|reitet auf|reitend auf|auf|a lomos de|montad[oa] en|sur le dos|a dos|nas costas de|montad[oa] em|menunggang|naik|trên lưng|cưỡi|علي ظهر|راكب\p{L}?|[يت]ركب|骑着?)(?: (?:an?|the|un|une|una|uma|ein(?:em|er|en)?|d'un|d'une|seekor|con|một con))? ?(?:[一两]?[只头匹])?$/u;
const isMount = (one, { plain }) =>
  isAnimal(one) &&
  (ON_BACK.test(plain.slice(0, one.at)) ||
    /^(?:の背|に乗|にまたが|[을를] ?타|의? ?등에)/u.test(plain.slice(one.end)));
const isBeside = (one, { mentions, plain }) =>
  mentions.some(
    (other) =>
      HUMANS.includes(other.type) &&
      (other.end <= one.at
        ? AND.test(plain.slice(other.end, one.at))
        : isAnimal(one) && isBeforeThem(plain.slice(one.end, other.at))),
  );
/** 肩膀上站着鹦鹉的海盗, "앵무새가 앉은 해적": the pirate comes last. Korean verbs end in "n" then. */
const isBeforeThem = (between) =>
  /^(?:的|[와과랑和与與跟と])[^,，、。]{0,6}$/.test(between) ||
  (/^[이가을를] ?[^,、.]{1,12} $/.test(between) &&
    (between.charCodeAt(between.length - 2) - 0xac00) % 28 === 4);

/** "Mi vecina ... con su loro", "two sisters with a flamingo float": the text is about whom it begins with. */
function findOpener({ words, isUnknown, isAside }) {
  const first = words.find((one) => ['others', 'groups'].includes(one.type));
  if (!first || first.ending || first.at > 24 || isAside(first.at) || isUnknown(0, first.at))
    return undefined;
  const isBefore = (one) => one.end <= first.at && !SAID_BEFORE.includes(one.type);
  return words.some(isBefore) ? undefined : first;
}
const SAID_BEFORE = typesOf(
  'small company breaks old young middleAged ages lengths both builds colors skins',
);
/** "My neighbour's cat", "una familia de patos": it is the animal all the same. */
const OWNED = /^(?:'s?|の|的|의)?(?: ?(?:of|de|d'|von))?(?: \p{L}+)? ?$/u;
export const isOwned = (one, owner, { plain }) =>
  isAnimal(one) && one.at >= owner.end && OWNED.test(plain.slice(owner.end, one.at));
const isBehindOpener = (one, opener, reading) =>
  !!opener && isAnimal(one) && one.at >= opener.end && !isOwned(one, opener, reading);
/** "눈사람 옆에서 사진 찍는 커플": where somebody is. */
const isPlaceOf = (one, { plain }) =>
  isAnimal(one) &&
  /^(?: ?(?:옆|앞|뒤|곁)에|の(?:横|隣|前|そば|後ろ)[でに]|(?:旁边|前面|前|身边)[^,，]{2,})/u.test(
    plain.slice(one.end),
  );
/** "A bear and a man with a fish": it is held. */
const isHeldBySomebody = (one, { mentions }) =>
  isAnimal(one) &&
  mentions.some((thing) => isA('has')(thing) && thing.at === one.at) &&
  mentions.some((other) => PEOPLE.includes(other.type) && other.end <= one.at);
/** "Um velho acariciando um gato": an old man, and no old cat. */
const ANOTHER =
  / (?:an?|the|une?|le|la|los|las|les|aux|el|una?|uma?|os?|as?|eine[nrm]?|ein|d[ea]s|die|den) $/u;
const isBehindOld = (one, { plain, mentions, sentenceStart }) =>
  isAnimal(one) &&
  mentions.some(
    (old) =>
      ['old', 'young'].includes(old.type) &&
      old.end <= one.at &&
      old.at - sentenceStart(old.at) < 10 &&
      (ANOTHER.test(plain.slice(old.end, one.at)) ||
        // "Feeding the pigeons."
        (isA('pets')(one) && one.word.includes(' '))) &&
      !mentions.some((other) => PEOPLE.includes(other.type) && other.at > old.end && other.end < one.at),
  );
const isOwner = (one, { plain, mentions }) =>
  isPerson(one) &&
  plain.startsWith("'s ", one.end) &&
  mentions.some((other) => isAnimal(other) && other.at > one.end && other.at - one.end < 14);

/** "Building a snowman": it stands beside them. */
const BUILDING =
  /(?:build|mak|bau|constru|fais|font|fabriqu|hac|faz|mont|buat|bikin|đắp|nặn|làm|[يت]صنع|[يت]بني)\p{L}*(?: \p{L}+){0,2} $/u;
const isBuilt = ({ type, name, at, end }, { plain }) =>
  type === 'kinds' &&
  ['snowman', 'scarecrow'].includes(name) &&
  (BUILDING.test(plain.slice(0, at)) ||
    /^(?:を作|을 ?만|를 ?만)/u.test(plain.slice(end)) ||
    /(?:堆|做)了?(?:一?个)?$/u.test(plain.slice(0, at)));

export function findSubject(reading, isLife) {
  const { plain, grammar, words, ages, mentions, isUnknown, sentenceStart } = reading;
  const isKind = isA('kinds');
  const apposed = isLife
    ? undefined
    : mentions.find((one) => isApposed(one, reading) && !isKept(one, reading));
  if (apposed)
    return mentions.filter((one) => one === apposed || (isA('jobs')(one) && isNextTo(one, apposed)));
  /** "My neighbour is a ghost. 48, …" */
  const isSaidOfOther = (one) =>
    isKind(one) &&
    ages.length > 0 &&
    mentions.some(
      (other) =>
        isA('others')(other) &&
        other.at < 12 &&
        words.some((is) => isA('copulas')(is) && is.at >= other.end && is.end <= one.at),
    );
  /** "Basically a golden retriever, everybody loves him. 28, blond": then one sees a person. */
  const isOfStory = (one) =>
    isSaidOfOther(one) ||
    // "She isn't afraid of tigers, but of ghosts" says it after the word in some languages.
    ((isAnimal(one) || (isKind(one) && !!grammar.met?.test(plain.slice(one.end)))) &&
      one.isTold &&
      mentions.some(
        (other) =>
          !other.isTold &&
          (['persons', 'jobs', ...HUMAN].includes(other.type) || isA('things', 'hair')(other)),
      ));
  const isHuman = HUMAN_FORM.test(plain);
  const opener = isLife ? undefined : findOpener(reading);
  const isOther = (one) =>
    isSaying(one, reading) || isAfterSomebody(one, reading) || (isHuman && isAnimal(one));
  const people = mentions.filter(
    (one) =>
      PEOPLE.includes(one.type) &&
      !isMany(one, reading) &&
      !(isKind(one) && (isKept(one, reading) || (!isLife && isJoined(one, reading)))) &&
      !isLikened(one, reading) &&
      !isBuilt(one, reading) &&
      !isOwner(one, reading) &&
      !isPlaceOf(one, reading) &&
      !isHeldBySomebody(one, reading) &&
      !isBehindOld(one, reading) &&
      !isBehindOpener(one, opener, reading) &&
      !isOfStory(one) &&
      !isTrait(one, reading),
  );
  const meant = people.filter(
    (one) => isSubject(one, reading) && !isOther(one) && !(isLife && isMet(one, reading)),
  );
  /** 荷塘边单脚站着的白鹭: nobody else is there. */
  const isAlone = (one) =>
    (!!grammar.verbLast || !grammar.spaced) &&
    one.sentence === 0 &&
    !hasPerson(one, reading) &&
    !words.some((other) => isA('company')(other) && other.end <= one.at && one.at - other.end < 4);
  /** Where no sentence tells it: "my oil painting of a cat". */
  const isNamed = (one) =>
    !isKind(one) ||
    ((one.clause === 0 || isAlone(one)) &&
      (!grammar.object?.test(plain.slice(one.end)) ||
        // 호랑이와 곶감
        (one.at === 0 && /^[와과と]/.test(plain.slice(one.end)) && !hasPerson(one, reading))) &&
      !(isAnimal(one) && people.some((other) => isPerson(other) && !(isFolk(one) && other.at > one.at))) &&
      // "He swallows toads", and is 38.
      !(
        isAnimal(one) &&
        isUnknown(sentenceStart(one.at), one.at) &&
        hasPerson(one, reading) &&
        !(isFolk(one) && one.clause === 0)
      ) &&
      !isOther(one));
  const begins = meant[0] ?? (isLife ? undefined : people.find(isNamed));
  /** 养猫的姑娘: the last is whom it is about. */
  const isBehind = (one) =>
    isPerson(one) && one.name !== 'somebody' && one.at > begins.at && one.clause === begins.clause;
  const first =
    (begins && isAnimal(begins) && !grammar.spaced && !grammar.verbLast && people.find(isBehind)) || begins;
  if (!first) {
    // "Two kittens in a basket."
    // "Two old guys feeding pigeons."
    const hasPeople = words.some(
      (one) =>
        isA('groups')(one) &&
        one.sentence === 0 &&
        one.at < 24 &&
        !mentions.some((other) => isOwned(other, one, reading)),
    );
    const many = hasPeople
      ? undefined
      : mentions.find(
          (one) =>
            isMany(one, reading) &&
            isSubject(one, reading) &&
            !isOther(one) &&
            !isOfStory(one) &&
            !isBehindOld(one, reading),
        );
    return many && !isLife ? [{ ...many, type: 'kinds', isMany: true }] : [];
  }
  /** 猎人，山猪牙项链 */
  const isApart = (one, other) =>
    /[,、，和与跟及と]/.test(plain.slice(Math.min(one.end, other.end), Math.max(one.at, other.at)));
  const same = people.filter(({ clause }) => clause === first.clause);
  // "A police dog", "a vampire detective": the last one tells what somebody is.
  const head = grammar.verbLast ? (same.findLast((one) => meant.includes(one)) ?? first) : first;
  const all = people.filter(
    (one) =>
      one === head ||
      (one.at === head.at && one.type !== 'persons') ||
      (one.sentence === head.sentence &&
        isNextTo(one, head) &&
        !isApart(one, head) &&
        !isSaying(one, reading)) ||
      (one.clause === head.clause && hasTrade(one, reading)) ||
      (one.sentence === head.sentence && isCalled(one, reading) && !isSaying(one, reading)),
  );
  // "A cat woman", "wolf, a man of forty": a person after all.
  // A witch is one by her trade: "gata bruja".
  const hasWork = ({ at }) => people.some((one) => isA('jobs')(one) && one.at === at);
  const person = meant.find((one) => isPerson(one) && one.name !== 'somebody' && !hasWork(one));
  return person && all.some(isAnimal) && !(isFolk(head) && person.at > head.at)
    ? [person, ...all.filter((one) => !isAnimal(one))]
    : all;
}

/** "Goleira de 21 anos": whom one knows by a thing alone. */
const WORKER = /(?:fahrer(?:in)?|spieler(?:in)?|eir[oa]|dora?|ista|tora?|eur|euse|ier|iere|iste|erin|ler)$/u;
const isWorker = (one, { plain, ages }) =>
  ['has', 'more'].includes(one.type) &&
  ages.length > 0 &&
  /^\S{0,4} ?$/.test(plain.slice(0, one.at)) &&
  WORKER.test(one.word.split(' ')[0]);

/** "La Paqui estuvo casada", "der Jürgen", "Seu Nilson": whom a story is about. */
const CALLED =
  /^(?:\p{L}+[ ,]+){0,3}(la|der|die|el|seu)\s(?!Habana|Mancha|Virgen|Llorona)\p{Lu}\p{Ll}+\s(?:estuvo|fue|era|es|tuvo|war|ist|hat|hatte|a|est|était|já|foi|tem|tiene)(?!\p{L})/u;

/** "Barge captain, woman, 52", "사장님(여, 50대)", "34f": said by itself. */
const [BEGIN, END] = [String.raw`(?:^|[,.;:()（）、，،/]) ?`, String.raw`(?= ?(?:[,.;:()（）、，،/]|$))`];
const STATED = {
  woman: new RegExp(
    `${BEGIN}(?:(?:an? |une |una |uma |eine )?(?:woman|female|femme|frau|weiblich|mujer|femenina|mulher|feminina|wanita|perempuan|cewek|nữ|phụ nữ|امراه|انثي|بنت|女性|女|여자|여성|여)|[fw](?=[, ]+\\d\\d))${END}|(?<!\\d)[2-9]\\d ?f(?!\\p{L})`,
    'u',
  ),
  man: new RegExp(
    `${BEGIN}(?:(?:an? |un |um |ein )?(?:man|male|homme|mann|mannlich|männlich|hombre|masculino|homem|pria|laki-laki|cowok|nam|đàn ông|رجل|ذكر|男性|男|남자|남성|남))${END}`,
    'u',
  ),
};

/** "The lighthouse keeper's daughter, 19." */
const KIN =
  /^[^,.;:]{2,40}'s (?:(?:grand)?daughter|wife|widow|niece|mother|sister|((?:grand)?son|husband|widower|nephew|father|brother))(?= ?(?:$|[,.;:]|with|in|who|on|at|from))/u;

/** Brazil's "cara" is a face, too: "cara suja", "na cara". */
const isFace = ({ word, at, end }, { plain }) =>
  word === 'cara' &&
  !/(?:^| )(?:um|o|esse|aquele|outro|dois) $/.test(plain.slice(0, at)) &&
  (/^ (?:\p{L}+a|de \D)(?!\p{L})/u.test(plain.slice(end)) ||
    /(?:^| )(?:na|a|da|sua) $/.test(plain.slice(0, at)));

/** "Mara, 38": most names that end so are women's. */
const isWomansName = ({ wordsAt, plain, grammar, isUnknown }) => {
  const name = /^\p{Lu}\p{Ll}+(?=,? \(?\d\d)/u.exec(wordsAt(0, Math.min(40, plain.length)))?.[0] ?? '';
  return (
    !!grammar.spaced &&
    isUnknown(0, name.length) &&
    /(?:a|ette|elle|ine|ie)$/.test(name) &&
    !/^(?:Luca|Joshua|Noa|Nicola|Andrea|Mika|Sasha|Sascha|Misha|Ezra|Elia|Mustafa|Musa|Isa|Jona|Nikita|Ilya|Mischa|Kaya|Charlie|Archie|Jamie|Eddie|Freddie|Ollie|Alfie|Bowie|Louie|Aria|Bima|Surya|Putra|Indra|Satria|Wira)$/.test(
      name,
    )
  );
};

/** Some languages tell it by the word itself, or by the small one before it. */
export function findGender(reading, subject, isLife) {
  const { plain, words, grammar, mentions, ages } = reading;
  const [first = isLife ? undefined : mentions.find((one) => isWorker(one, reading))] = subject;
  // In somebody's life there are others: a grandmother, a man with a dog.
  const isOther = ({ at }) => mentions.some((one) => isA('others')(one) && one.at === at);
  const present = isLife ? [] : mentions.filter((one) => !isOther(one));
  const isSomebody = (one) =>
    isPerson(one) &&
    one.name !== 'somebody' &&
    !isFace(one, reading) &&
    // "She buried two husbands."
    !(isPerson(one) && one.isTold && !!one.suffix && !!grammar.many?.test(one.suffix));
  const stated = isLife ? [] : Object.keys(STATED).filter((gender) => STATED[gender].test(plain));
  if (stated.length === 1) return stated[0];
  const kin = isLife ? undefined : KIN.exec(plain);
  if (kin) return kin[1] ? 'man' : 'woman';
  const named = [...subject, ...present].find(
    (one) =>
      isSomebody(one) && (isLife || (!isOther(one) && !one.isTold && !/^'s? /.test(plain.slice(one.end)))),
  );
  if (named) return named.name;
  const by = (patterns, text) => ['woman', 'man'].find((gender) => patterns?.[gender]?.test(text));
  // "Mein Chef", "mi jefa": the text begins with them.
  const opener = isLife
    ? undefined
    : mentions.find(
        (one) =>
          isA('others')(one) &&
          // "طفلة بضفيرتين": a girl.
          (grammar.articles || /ه$/.test(one.word)) &&
          /^\S{0,7} ?$/.test(plain.slice(0, one.at)),
      );
  const ofOpener =
    opener && (by(grammar.articles, ` ${plain.slice(0, opener.at)}`) ?? by(grammar.endings, opener.word));
  if (ofOpener) return ofOpener;
  // Where things have a gender too, only the first word of a life is surely about a person.
  const isTheirs = (one) => !isLife || !grammar.articles || (one.sentence === 0 && isSubject(one, reading));
  // "A flower behind his ear" is one word, and tells it too.
  const tells = (one, gender) =>
    isA('genders', gender)(one) || (one.word.includes(' ') && !!grammar.pronouns?.[gender].test(one.word));
  const count = (gender) =>
    new Set(words.filter((one) => tells(one, gender) && isTheirs(one)).map(({ at }) => at)).size;
  const more = count('woman') - count('man');
  const told = more ? (more > 0 ? 'woman' : 'man') : undefined;
  // "Jogador de futebol", "joueuse de tennis".
  const head = !grammar.before && grammar.endings.man ? first?.word.split(' ')[0] : undefined;
  const isOfBoth =
    !!first &&
    (grammar.epicene?.test(head ?? first.word) || (isA('kinds')(first) && !!KINDS[first.name].gender));
  const ofWork =
    first && !isOfBoth ? ((head && by(grammar.endings, head)) ?? by(grammar.endings, first.word)) : undefined;
  /** "Photographe fatigué", "artista callejero": what follows agrees with them. */
  const next =
    first && plain[first.end] === ' '
      ? /^\p{L}{3,}/u.exec(reading.wordsAt(first.end, first.end + 24).toLowerCase())?.[0]
      : undefined;
  // "Elle parle à ses chats" tells more than the sailor whom she was married to.
  if (Math.abs(more) > 1 && !isLife) return told;
  // "My uncle lost everything, and my aunt gave up": the first is whom it is about.
  const called = isLife ? undefined : CALLED.exec(reading.wordsAt(0, Math.min(plain.length, 60)));
  if (called) return /^(?:la|die)$/iu.test(called[1]) ? 'woman' : 'man';
  const met = isLife
    ? undefined
    : [...subject, ...mentions]
        .filter((one) => isSomebody(one) && !/^'s? /.test(plain.slice(one.end)))
        .sort((one, other) => one.at - other.at)[0];
  if (met && (!told || subject.includes(met))) return met.name;
  if (isLife) return ofWork ?? told;
  const hers = words.some(({ word }) => grammar.hers?.test(word)) ? 'woman' : undefined;
  // "Toda la vida de taxista": the article is that of life.
  const article =
    first &&
    grammar.articles &&
    plain
      .slice(0, first.at)
      .trim()
      .split(/\s+/)
      .slice(-3)
      .join(' ')
      .split(/(?:^| )(?:de|del|da|do|du|des|von|vom)(?= |$)/)
      .pop();
  /** "Coréenne" may be the origin. */
  const isOfPerson = (one) => {
    const noun = nounOf(one, reading, { isNear: true });
    const isHuman = ['persons', 'jobs', 'others'].includes(noun?.type) && mentions.includes(noun);
    // "Gordinho de suspensórios": nothing else is fat.
    const isOfBody = ['builds', 'old'].includes(one.type) && !isNextTo(one, noun);
    return !noun || isOfBody || one.at === 0 || (isHuman && (one.type !== 'skins' || isNextTo(one, noun)));
  };
  /** "Pelirroja", "contento": of nothing else than a person. */
  const trait = mentions.find(
    (one) =>
      (TRAITS.includes(one.type) || isA('marks', 'tattoo')(one)) &&
      // "Sourire doux" agrees with the smile, and a belly with nobody.
      !one.word.includes(' ') &&
      // "Cantando" agrees with nobody.
      !/ndo$/.test(one.word) &&
      !grammar.nouns?.test(one.word) &&
      !grammar.epicene?.test(one.word) &&
      // Spanish "canas" are grey hairs.
      !(isA('hairColors')(one) && grammar.many?.test(one.word) && /as$/.test(one.word)) &&
      by(grammar.endings, one.word) &&
      isOfPerson(one),
  );
  /** "Le fantôme d'une danseuse." */
  const ofWhom =
    isA('kinds', 'ghost')(first) &&
    /^ (?:(d'une|de la|einer|der|de una|de uma|da)|d'un|du|eines|des|de un|del|de um|do) /u.exec(
      plain.slice(first.end),
    );
  return (
    (ofWhom ? (ofWhom[1] ? 'woman' : 'man') : undefined) ??
    // "Une personne" is feminine, whoever it is.
    (first?.name === 'somebody' ? told : undefined) ??
    ofWork ??
    told ??
    hers ??
    (isA('kinds')(first) ? KINDS[first.name].gender : undefined) ??
    ages.map(({ at, end }) => by(grammar.aged, plain.slice(at, end))).find(Boolean) ??
    (article ? by(grammar.articles, article) : undefined) ??
    // "Careca com barba" ends like a woman's word.
    (mentions.some((one) => isA('beards')(one)) ? 'man' : undefined) ??
    by(grammar.opens, plain) ??
    (trait && by(grammar.endings, trait.word)) ??
    (next ? by(grammar.agrees, next) : undefined) ??
    mentions.find(isA('names'))?.name ??
    (isWomansName(reading) ? 'woman' : undefined) ??
    // "Rezadeira de 80 anos": a trade that nobody has told the table of.
    (!first && grammar.articles && reading.isUnknown(0, plain.search(/\s|$/))
      ? by(grammar.before ? grammar.trades : grammar.endings, plain.split(/[\s,]/)[0])
      : undefined)
  );
}

/** What somebody looks like where no word tells it. */
/** Who are women in most stories. */
const FEMININE = ['fairy', 'mermaid', 'foxspirit'];

/** Clothes that men or women wear nearly always. */
const MASCULINE = typesOf('lederhosen thobe galabeya charro cassock matador highland braces sarong');
/** And trades in which most of them are men. */
const MENS_TRADES = typesOf(
  'knight taoist fisher samurai captain carpenter sushiChef monk soldier priest lumberjack blacksmith butcher miner plumber electrician luchador builder welder bouncer sumo driver mariachi cowboy friar imam sweep detective police farmer engineer programmer firefighter courier mototaxi lightkeeper biker explorer maestro magician pilot mechanic fishmonger thief pirate viking onmyoji postman bellhop conductor jockey mime athlete fighter coach chef shaman racer',
);
/** They wear their hair long, too. */
const LONG_HAIRED_MEN = typesOf('musician mariachi dj viking');
/** Whom one thinks of as women. */
const WOMENS_TRADES = typesOf('ballet balinese samba geisha nun bride');
/** If nothing else tells. */
const MOSTLY_WOMEN = typesOf('nurse kindergarten florist librarian maid shrineMaiden steward flamenco');
const FEMALE_WEAR = typesOf('dress blouse kebaya sari dirndl flamenco salwar housecoat');

export function guessGender({
  kind,
  job,
  beard,
  earrings,
  style,
  wear,
  hat,
  lips,
  build,
  length,
  marks,
  has,
  extras,
}) {
  if (beard || wear === 'tuxedo') return 'man';
  if (['bald', 'balding'].includes(style)) return earrings ? 'woman' : 'man';
  if (extras?.some(({ name }) => name === 'bowtie') || (wear === 'suit' && job === 'officeWorker'))
    return 'man';
  if (MASCULINE.includes(wear) || extras?.some(({ name }) => name === 'luchador')) return 'man';
  if (marks?.some((mark) => ['geisha', 'makeup', 'gothic'].includes(mark))) return 'woman';
  // A sambista in a white suit.
  if (wear === 'suit' && job === 'samba') return 'man';
  if (
    WOMENS_TRADES.includes(job) ||
    FEMALE_WEAR.includes(wear) ||
    ['hijab', 'headscarf', 'kerchief', 'niqab', 'wimple', 'catears', 'bunny', 'tiara'].includes(hat) ||
    lips
  )
    return 'woman';
  if (['bob', 'page', 'twintails', 'braids', 'bun'].includes(style) || FEMININE.includes(kind))
    return 'woman';
  if (LONG_HAIRED_MEN.includes(job)) return 'man';
  if (length === 'long' && build !== 'strong') return 'woman';
  const isOfMen = build === 'strong' || MENS_TRADES.includes(job) || has === 'boxinggloves';
  if (isOfMen && ![undefined, 'short'].includes(length)) return undefined;
  if (isOfMen && !['ponytail', 'braid', 'braids'].includes(style)) return 'man';
  return MOSTLY_WOMEN.includes(job) ? 'woman' : undefined;
}
