// A second person whom a text names beside the first: "me and him", "two sisters", 彼と二人で.
import { simplify } from './lexicon.mjs';
import { isA, isNextTo } from './reading.mjs';
import { KINDS } from './stock.mjs';
import { isAnimal, isOverTwo, isSubject } from './subject.mjs';

/** What the word for somebody tells of them. `older` is in years, than the other one. */
const ROLES = {
  she: { gender: 'woman' },
  he: { gender: 'man' },
  they: {},
  /** A woman has a friend who is one, as often as not. */
  gal: { gender: 'woman', isFriend: true },
  pal: { gender: 'man', isFriend: true },
  sister: { gender: 'woman', isKin: true },
  brother: { gender: 'man', isKin: true },
  mother: { gender: 'woman', isKin: true, older: 27 },
  father: { gender: 'man', isKin: true, older: 27 },
  grandmother: { gender: 'woman', isKin: true, older: 50 },
  grandfather: { gender: 'man', isKin: true, older: 50 },
  daughter: { gender: 'woman', isKin: true, older: -27 },
  son: { gender: 'man', isKin: true, older: -27 },
};
const NAMES = Object.keys(ROLES);

/** Pictures show adults: of a child the app tells that it isn't there. */
const LITTLE = {
  before:
    /(?:little|small|young|tiny|baby|kleine[nrms]?|junge[nrms]?|petite?|jeune|pequen[oa]|joven|jovem|幼い?|小さな|小さい|小|어린|꼬마|teen(?:age(?:d|r)?)?|jugendliche[nrms]?|(?:中学生|高校生|小学生)の|(?:중학생|고등학생|초등학생)|十几岁的|上[小中]学的|上初中的) ?$/u,
  after:
    /^ ?(?:pequen[oa]|pequeñ[oa]|chiquit[oa]|chic[oa]|kecil|balita|nhỏ|nho|bé|الصغير[ه]?|صغير[ه]?|adolescente?|ado|remaja|tuổi teen|المراهق[ه]?|مراهق[ه]?)(?!\p{L})/u,
};
/** But not "together for six years". */
const UNDER_AGE =
  /(?<!(?:for|since|married|together|seit|nach|hace|desde|depuis|ha|faz|selama|sudah|được|منذ|结婚|交往|結婚|付き合って|결혼|사귄 지) ?)(?<!\d)(?:[1-9]|1[0-7])[ -]?(?:(?:years?|yo|y\/o|jahre|jahrig\p{L}*|jährig\p{L}*|anos?|ans|tahun|thn|tuổi|tuoi|سنوات|سنه|سنين|اعوام)(?!\p{L})|[歳才岁살세])/u;

/** With whom somebody lives or works is no picture. */
const OF_A_LIFE =
  /(?:liv(?:es?|ed|ing)|grew up|raised|works?|worked|married|divorced|wohnt|lebt|aufgewachsen|arbeitet|verheiratet|viv(?:e|ia|io)|crecio|trabaja|casad[oa]|habite|vit|vivait|travaille|grandi|marie|mora|morava|trabalha|cresceu|tinggal|bekerja|kerja|menikah|sống|lớn lên|làm việc|kết hôn|[يت]عيش|عاش|عاشت|[يت]سكن|[يت]عمل|متزوج)(?: \p{L}+){0,4} $/u;
const OF_A_LIFE_AFTER =
  /^[^,.、。，]{0,6}(?:暮ら|住ん|住む|別れ|離婚|結婚し|喧嘩|いう|呼ば|살고|사는|살며|헤어|이혼|결혼|同居|同住|一起住|一起生活|一起长大|离婚|分手)/u;

/** "Sam and Joe sharing a pizza." */
const NAMED = /^(\p{Lu}\p{Ll}+) (?:and|&|und|y|e|et|dan|và) (\p{Lu}\p{Ll}+)(?!\p{L})/u;

/** One word for a parent and a child who is grown up. */
const FAMILIES = [
  { words: /父女|부녀(?![자회])/u, parent: 'man', role: 'daughter' },
  { words: /父子(?!酒)|부자(?=가 (?:함께|같이))/u, parent: 'man', role: 'son' },
  { words: /母女|母娘|모녀/u, parent: 'woman', role: 'daughter' },
  { words: /母子(?!手帳)|모자(?=가 (?:함께|같이))/u, parent: 'woman', role: 'son' },
];

/** "My grandparents", 爸妈. */
const ELDERS = [
  [/شيخ|عجوز|ختيار|老太太|老头|老人|ancian|viejit|velhinh|お年寄/u, 72],
  [/grand|groß|gross|abuelos|avos|ông bà|ong ba|kakek|爷爷|外公|할아버지|おじいちゃん/u, 74],
  [/parents|eltern|padres|pais|bố mẹ|ba mẹ|ayah|bapak|爸|부모|엄마|両親|お父さん/u, 54],
];

/** "She has two cats and a husband." */
const HAVING =
  /(?<!\p{L})(?:ha[sd]|have|loves?|misses|needs?|hat|hatte|haben|liebt|tiene|tenia|ama|quiere|(?:il|elle) a|avait|aime|tem|tinha|ama|punya|có|yêu)(?!\p{L})(?! (?:hair|a beard))[^.;]*$/u;

/** Of these words for several, there are more than two. */
const LARGE =
  /famil|famíl|band|group|grupp|grupo|grup|crowd|team|tri[oóô]|equip|tim(?!\p{L})|nhóm|gia đình|ban nhạc|ba người|những|عائل|فرق|مجموع|فريق|ناس|اشخاص|家族|グループ|バンド|チーム|三人|3人|人々|가족|밴드|그룹|팀|세 명|사람들|一家|全家|家庭|乐队|一群|团队|三个|人们|people|leute|menschen|gente|gens|pessoas|orang-orang|kelompok|keluarga|sekelompok/u;

/** These languages have one word for women, and one for men or for both. */
const GROUPS = {
  woman:
    /freundinnen|kolleginnen|schwestern|nachbarinnen|frauen|mad[ec]ls|amigas|hermanas|vecinas|mujeres|chicas|irmas|vizinhas|mulheres|garotas|amies|copines|s(?:œ|oe)urs|femmes|filles|(?<!\p{L})(?:ladies|sisters|women|girls)|صديقات|اخوات|نساء|فتيات/u,
  man: /freunde|kollegen|bruder|manner|jungs|amigos|hermanos|vecinos|hombres|chicos|irmaos|vizinhos|homens|garotos|amis|copains|freres|hommes|(?<!\p{L})(?:guys|brothers|men|gentlemen)|اصدقاء|رجال/u,
};
const OLD_FRIENDS =
  /old (?:friends|mates|pals)|alten? (?:freund|kumpel)|viej[oa]s amig|vieux (?:amis|copains)|vieilles (?:amies|copines)|velh[oa]s amig/u;

/** "One has a hat, the other glasses." */
const OTHER =
  /(?<!\p{L})(?:the other(?: one)?|die andere|der andere|(?:la|el) otr[oa]|l'autre|[oa] outr[oa]|(?:yang )?satu(?:nya)? lagi|yang lain(?:nya)?|người kia|người còn lại)(?!\p{L})|والاخر[يى]?|والتاني[ه]?|والثاني[ه]?|もう一人|もう片方|다른 한 ?(?:명|사람)|다른 사람|另一个|另一位|另外一个/u;
const ONE =
  /^ ?(?:(?:and|und|et|y|e|dan|và) )?(?:one|die eine|der eine|eine[rs]?|una|uno|une|l'une?|un|uma|um|yang satu|satunya|satu|một người)(?!\p{L})|^ ?و?(?:واحد[ه]?|احدهما|احداهما|الاول[يى]?)(?!\p{L})|^(?:一人は|片方は)|^ ?한 ?(?:명|사람)은|^一个/u;
/** "Une blonde et une brune." */
const AND_ONE =
  /(?<=^ ?(?:one|eine|una|uno|une|uma|satu|l'une?|واحده?) [^,]*) (?:and|und|et|y|e|dan|و) ?(?:the other|one|(?:die |der )?andere|eine|la otra|el otro|una|uno|l'autre|une|a outra|o outro|uma|satunya|satu|واحده?|الاخر\p{L}|والثاني|والتاني|والاخر|الثاني)(?!\p{L})/u;
/** Said of the two: "in matching jumpers". */
const OF_BOTH =
  /(?<!\p{L})(?:both|matching|same|identical|each|beide|gleiche\p{L}*|passende\p{L}*|amb[oa]s|mism[oa]s?|a juego|iguales|les deux|tous|toutes|assorti\p{L}*|memes?|combinando|iguais|mesm[oa]s?|sama-sama|kembaran|couple|senada|cả hai|cùng|đôi)(?!\p{L})|نفس|متطابق|متشابه|お揃い|おそろい|同じ|揃い|커플|똑같은|같은|같이|둘 다|情侣|同款|一样|都/u;
/** "… with red hair": of the one who was named last. */
const DESCRIBING =
  /^ (?:with|who|in an?|wearing|mit|der|die|das|con|que|en|avec|qui|aux?|com|de|yang|dengan|berambut|có|mặc|tóc|الذي|التي|ب)(?!\p{L})|^ (?:\p{L}*(?:haarig|rubi|moren|peli|pelirroj|rouss?|blond|ruiv|loir)\p{L}*)/u;
/** Of clothes, more than one: "in red dresses". */
const DRESSED = ['clothes', 'hats', 'more'];

const SEVERAL = /s$|en$|ات$|ين$/u;
/** In letters. */
const EARLY = 60;

const STOP = /[,;:.!?،؛\n、。，；]/u;

const tables = new Map();
/** The signs of a language, made when it is first read. */
function signsOf({ pair, grammar }) {
  if (tables.has(grammar)) return tables.get(grammar);
  const own = Object.fromEntries(
    Object.entries(pair).map(([name, words]) => [name, simplify(words, grammar).plain || '(?!)']),
  );
  const { spaced, glued, before } = grammar;
  const [start, end] = spaced
    ? [pair.attached ? `(?:(?<!\\p{L})|(?<=(?<!\\p{L})(?:${own.attached})))` : '(?<!\\p{L})', '(?!\\p{L})']
    : ['', ''];
  const particles = '(?=(?:이?랑|와|과|하고|이|가|은|는|도|의|한테|에게|을|를|들)?(?:[^\\p{L}]|$))';
  // "My very best friend", 戴眼镜的男朋友.
  const words = spaced ? `(?:[\\p{L}-]+ ){0,${before ? 2 : 1}}` : '[^,、。，]{0,8}';
  const gap = spaced ? ' ' : '';
  const my = own.my ? `(?:(?:${own.my})${gap})?` : '';
  const regex = (source) => new RegExp(source, 'u');
  const signs = {
    roles: new RegExp(
      `${start}(?:${NAMES.filter((name) => pair[name])
        .map((name) => `(?<${name}>${own[name]})`)
        .join('|')})${glued ? particles : `(?<many>${spaced ? 'e?s|n|en|nen' : '们|たち'})?${end}`}`,
      'gu',
    ),
    mine: regex(`^(?:${own.my || '(?!)'})$`),
    /** Before the second one, with all that is told of them there. */
    withSelf: regex(`${start}(?:${own.self})(?:${own.and})(?<told>${my}${words})$`),
    with: own.with && regex(`${start}(?:${own.with})${spaced ? ' ?' : ''}(?<told>${my}${words})$`),
    joined: regex(`^(?:${own.and})(?<told>${own.their ? `(?:${own.my})${gap}` : my}${words})$`),
    /** "… and her husband": the first one may be told of at length. */
    andTheirs: own.their && regex(`(?:${own.and})(?<told>(?:(?:${own.their})${gap})${words})$`),
    joinedLater: regex(
      `^[^,.;、。，]{1,40}(?:${own.and})(?<told>${own.their ? `(?:${own.my})${gap}` : my}${words})$`,
    ),
    bare: regex(`^(?:${own.and})$`),
    andSelfLater: spaced
      ? regex(`^(?<told>(?: [\\p{L}-]+){1,6})(?:${own.and})(?:${own.self})${end}`)
      : undefined,
    /** Behind them. */
    andSelf: regex(`^(?:${own.and})(?:${own.self})${end}`),
    after: own.after && regex(`^(?:${own.after})`),
    counted: regex(`${start}(?:${own.two})${gap}${words}$`),
    countedAfter: own.twoAfter && regex(`^(?:${own.twoAfter})`),
    both: regex(`${start}(?:${own.both})${end}`),
    couple: regex(`${start}(?:${own.couple})${end}`),
    women: own.women && regex(`${start}(?:${own.women})${end}`),
    men: own.men && regex(`${start}(?:${own.men})${end}`),
  };
  tables.set(grammar, signs);
  return signs;
}

const isPerson = (one) =>
  ['persons', 'jobs', 'names'].includes(one.type) || (isA('kinds')(one) && !KINDS[one.name]?.own);
export const genderOf = (one) =>
  one.role ? ROLES[one.role].gender : ['woman', 'man'].includes(one.name) ? one.name : undefined;

/** "Kapitän und Matrosin": some languages tell it by the trade. */
const genderIn = (one, { grammar }) =>
  genderOf(one) ??
  (isA('jobs')(one) && grammar.spaced
    ? ['woman', 'man'].find((gender) => grammar.endings?.[gender]?.test(one.word))
    : undefined);

/** Everybody whom the text names, in its order; of a word for a relative one knows more. */
function findPeople(reading, signs) {
  const { plain, mentions } = reading;
  const roles = Array.from(plain.matchAll(signs.roles), ({ 0: word, index, groups }) => ({
    at: index,
    end: index + word.length,
    role: NAMES.find((name) => groups[name]),
    isMany: !!groups.many,
  })).filter(
    // "A girlfriend necklace", 女忍者: a part of something longer.
    ({ at, end }) =>
      !mentions.some(
        (one) =>
          (one.at <= at && one.end > end && !isPerson(one)) ||
          // "Ibu-ibu" are several.
          (one.at < at && one.end >= end && one.word.includes('-')),
      ),
  );
  const others = mentions.filter(
    (one) =>
      isPerson(one) &&
      // "Seu Zé", "seu gato".
      !signs.mine.test(one.word) &&
      !roles.some(({ at, end }) => at < one.end && one.at < end) &&
      // Brazil's "gato" is a handsome man, and a cat.
      !mentions.some((other) => other.at === one.at && isAnimal(other)),
  );
  return [...roles, ...others].sort((one, other) => one.at - other.at);
}

const isYounger = ({ role }) => !!ROLES[role]?.isKin && !(ROLES[role].older > 0);

const isChild = ({ role, at, end }, { plain }) =>
  ROLES[role]?.isKin && (LITTLE.before.test(plain.slice(0, at)) || LITTLE.after.test(plain.slice(end)));

/** "She is a mother and a doctor" is one. */
const isOfOne = (one, { words, plain }) =>
  words.some((is) => isA('copulas')(is) && is.end <= one.at && !/[.!?]/.test(plain.slice(is.end, one.at)));

/**
 * Who is second, with the place of what is told of them. `isAlike`: what is said of one holds for the other. `isLittle`: a child,
 * who isn't drawn. Undefined when the text is about one person, or about animals.
 */
export function findPair(reading, subject) {
  if (!reading.pair) return undefined;
  const found = search(reading, subject);
  // Whoever comes up late in a story isn't in the picture.
  const isOfStory = !!found && !found.isSure && found.at > EARLY && reading.sentenceStart(found.at) > 0;
  if (isOfStory) return undefined;
  const isLittle =
    !!found &&
    (UNDER_AGE.test(reading.plain) || [found, found.first].some((one) => one && isChild(one, reading)));
  return isLittle ? { ...found, isLittle } : found;
}

function search(reading, subject) {
  const { plain, grammar, isAside, words } = reading;
  const signs = signsOf(reading);
  const hasArticles = !!reading.pair.their;
  const people = findPeople(reading, signs).filter(({ at }) => !isAside(at));
  const isOfLife = ({ at, end }) =>
    OF_A_LIFE.test(plain.slice(0, at)) || OF_A_LIFE_AFTER.test(plain.slice(end));
  const startOf = (at) => {
    const before = plain.slice(0, at);
    return before.length - /[^,;:.!?،؛\n、。，；]*$/u.exec(before)[0].length;
  };

  for (const [n, one] of people.entries()) {
    const [before, after] = [plain.slice(0, one.at), plain.slice(one.end)];
    if (one.isMany) continue;
    const withSelf = signs.withSelf.exec(before);
    if (withSelf)
      return { ...one, isSure: true, from: one.at - withSelf.groups.told.length, isWithSelf: true };
    // "My boyfriend with a ginger beard and me."
    const andLater = one.role && one === people[0] && signs.andSelfLater?.exec(after);
    if (andLater) {
      const end = one.end + andLater.groups.told.length;
      return { ...one, end, isSure: true, from: startOf(one.at), isWithSelf: true };
    }
    if (signs.andSelf.test(after)) return { ...one, isSure: true, from: startOf(one.at), isWithSelf: true };
    if (!one.role || isOfLife(one) || (subject[0] && isAnimal(subject[0]))) continue;
    const by = signs.with?.exec(before);
    if (by && !isOfLife({ at: by.index, end: one.end }))
      return {
        ...one,
        from: one.at - by.groups.told.length,
        isWithSelf: !people.some(({ at }) => at < by.index),
      };
    const theirs = signs.andTheirs?.exec(before);
    if (theirs && people[0].at < theirs.index && !HAVING.test(before.slice(0, theirs.index)))
      return { ...one, from: one.at - theirs.groups.told.length, first: people[0] };
    const next = people[n + 1];
    // "안경 쓴 남자와 긴 머리 여자": these are told one after the other.
    const isListed = !!next && signs.joined.test(plain.slice(one.end, next.at));
    if (!isListed && signs.after?.test(after)) {
      const isLater = people.some((other) => other.at > one.end);
      return { ...one, from: startOf(one.at), isWithSelf: !isLater };
    }
  }
  // "Two cats."
  if (subject[0] && isAnimal(subject[0])) return undefined;
  for (const [n, one] of people.entries()) {
    const other = people[n + 1];
    if (!other || one.isMany || other.isMany) continue;
    const between = plain.slice(one.end, other.at);
    const joined = signs.joined.exec(between);
    const isBare = signs.bare.test(between);
    // "A man with a beard and a woman in red."
    const later = joined || isBare ? undefined : signs.joinedLater.exec(between);
    if (!(joined || isBare || later) || isOfOne(one, reading)) continue;
    const genders = [one, other].map((each) => genderIn(each, reading));
    const differ = !!genders[0] && !!genders[1] && genders[0] !== genders[1];
    // "A singer and an actress"; without articles "singer and actress" may be one.
    // "… và chú xe ôm": a small word makes somebody of them.
    const isIntroduced =
      !hasArticles && signs.mine.test(((joined ?? later)?.groups.told ?? '').trim().split(' ')[0]);
    if (later && (differ || isIntroduced) && !HAVING.test(between))
      return { ...other, from: other.at - later.groups.told.length, first: one };
    if (later) continue;
    const areTwo =
      (joined && hasArticles) ||
      isIntroduced ||
      differ ||
      isYounger(other) ||
      ((!grammar.spaced || grammar.glued) && (joined || isBare));
    if (areTwo) return { ...other, from: other.at - (joined?.groups.told.length ?? 0), first: one };
  }

  const family = FAMILIES.find(({ words: own }) => own.test(plain));
  if (family) {
    const { 0: word, index: at } = family.words.exec(plain);
    const end = at + word.length;
    return { at, end, from: at, role: family.role, first: { name: family.parent } };
  }
  const [first] = people;
  const isCounted = (one) =>
    signs.counted.test(plain.slice(0, one.at)) || signs.countedAfter?.test(plain.slice(one.end));
  /** By a word that means two. */
  const findCue = (names) => {
    const [name, found] = names
      .map((one) => [one, signs[one]?.exec(plain)])
      .find(([, one]) => one && !isAside(one.index)) ?? [undefined];
    if (!found) return undefined;
    const gender = { women: 'woman', men: 'man' }[name];
    const { 0: word, index } = found;
    const years = ELDERS.find(([own]) => own.test(word))?.[1];
    return {
      at: index,
      end: index + word.length,
      from: index,
      isAlike: true,
      gender,
      isCouple: !gender,
      years,
    };
  };
  const cue = findCue(['women', 'men', 'couple']);
  if (cue) return cue;
  if (first && isCounted(first)) return { ...first, from: first.at, isAlike: true };
  const both = findCue(['both']);
  if (both) return both;
  const names = NAMED.exec(reading.wordsAt(0, plain.length));
  const isName = (from, to) => !words.some((one) => one.type !== 'names' && one.at < to && one.end > from);
  if (names) {
    const [{ length: end }, one, other] = names;
    const at = end - other.length;
    if (isName(0, one.length) && isName(at, end)) return { at, end, from: at, first: {} };
  }
  const group = words.find(
    (one) =>
      isA('groups')(one) &&
      !isAside(one.at) &&
      isSubject(one, reading) &&
      one.at < EARLY / 3 &&
      // "Guides groups through the Alps."
      !words.some((by) => isA('company')(by) && by.end <= one.at && one.at - by.end < 6) &&
      !(subject[0] && subject[0].clause < one.clause) &&
      // "A family doctor", "team leader".
      !people.some((person) => isNextTo(person, one) && person.at !== one.at),
  );
  if (!group) return undefined;
  const role = people.find(({ at }) => at === group.at)?.role;
  return {
    ...group,
    role,
    gender: Object.keys(GROUPS).find((gender) => GROUPS[gender].test(group.word)),
    years: OLD_FRIENDS.test(plain) ? 68 : undefined,
    from: group.at,
    isAlike: true,
    isOverTwo: LARGE.test(group.word) || isOverTwo(group, reading),
  };
}

/** What a text says of each of the two, as two texts. `genders` are theirs, as far as one knows. */
export function divide(pair, genders, { plain, wordsAt, grammar, mentions, words }) {
  const all = plain.length;
  const nextStop = (at) => {
    const length = plain.slice(at).search(STOP);
    return length < 0 ? all : at + length;
  };
  const parts = [[], []];
  const tell = (whose, from, to) => whose.forEach((one) => parts[one].push(wordsAt(from, to)));
  const isOfBoth = (from, to) =>
    OF_BOTH.test(plain.slice(from, to)) ||
    mentions.some(
      (one) =>
        DRESSED.includes(one.type) && one.at >= from && one.end <= to && SEVERAL.test(one.suffix ?? ''),
    );
  let isNextOther = false;
  /** "She has red hair, he wears a hat." */
  const whoseIs = (from, to) => {
    const part = plain.slice(from, to);
    if (OTHER.test(part)) return [1];
    if (ONE.test(part)) {
      isNextOther = !isNextOther;
      return [isNextOther ? 0 : 1];
    }
    const teller = words.find(
      (one) => one.at >= from && one.at < Math.min(to, from + 9) && ['genders', 'persons'].includes(one.type),
    );
    if (teller && genders[0] !== genders[1] && genders.includes(teller.name))
      return [genders.indexOf(teller.name)];
    return pair.isAlike || pair.isWithSelf || isOfBoth(from, to) ? [0, 1] : [0];
  };

  const stop = nextStop(pair.end);
  if (pair.isAlike) tell([0, 1], 0, stop);
  else {
    const rest = plain.slice(pair.end, stop);
    const areBoth =
      !grammar.spaced ||
      !!grammar.verbLast ||
      isOfBoth(pair.end, stop) ||
      // "Me and him eating chips."
      (pair.isWithSelf && !DESCRIBING.test(rest));
    const to = areBoth ? pair.end : stop;
    tell([0], 0, pair.from);
    tell([1], pair.from, to);
    if (areBoth) tell([0, 1], to, stop);
  }
  for (let at = stop; at < all;) {
    const end = nextStop(at + 1);
    const other = AND_ONE.exec(plain.slice(at + 1, end));
    const middle = other ? at + 1 + other.index : end;
    tell(whoseIs(at + 1, middle), at + 1, middle);
    if (other) tell(whoseIs(middle, end), middle, end);
    at = end;
  }
  return parts.map((part) => part.filter(Boolean).join(', '));
}

export const tellRole = ({ role, gender }) => ({ ...ROLES[role], ...(gender && { gender }) });
