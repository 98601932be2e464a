// A second person whom a text names beside the first: "me and him", "two sisters", 彼と二人で.
import { BREEDS } from './creatures.mjs';
import { simplify } from './lexicon.mjs';
import { isA, isNextTo } from './reading.mjs';
import { KINDS } from './stock.mjs';
import { isAnimal, isKept, isOverTwo, isSubject } from './subject.mjs';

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
  { words: /ông cháu/u, parent: 'man', elder: 'grandfather', role: 'son' },
  { words: /bà cháu/u, parent: 'woman', elder: 'grandmother', role: 'son' },
  { words: /母子(?!手帳)|모자(?=가 (?:함께|같이))/u, parent: 'woman', role: 'son' },
];

/** "My grandparents", 爸妈. */
const ELDERS = [
  [/노부부|老夫|老两口|شيخ|عجوز|ختيار|老太太|老头|老人|ancian|viejit|velhinh|お年寄/u, 72],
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
const COUPLE = /^(?:couple|paar|pareja|casal|pasangan)$/u;
const OLD_FRIENDS =
  /old (?:friends|mates|pals)|alten? (?:freund|kumpel)|viej[oa]s amig|vieux (?:amis|copains)|vieilles (?:amies|copines)|velh[oa]s amig/u;

/** "One has a hat, the other glasses." */
const OTHER =
  /(?<!\p{L})(?:the other(?: one| woman| man| guy)?|the second(?: one)?|(?:die|der|das) andere|(?:la|el) otr[oa]|(?:la|el) segund[oa]|l'autre|(?:le|la) (?:second|seconde|deuxieme)|[oa] outr[oa]|(?:yang )?satu(?:nya)? lagi|yang lain(?:nya)?|(?:người|cô|anh|bà|ông) (?:kia|còn lại)|(?:người|cô|cậu) em|the (?:younger|smaller|shorter) one|(?:la|el) (?:menor|chic[oa])|(?:a|o) mais nov[oa]|(?:le|la) (?:cadet|cadette|plus jeune)|(?:der|die) jüngere|adiknya)(?!\p{L})|(?<!\p{L})و?(?:الاخر[يى]?|التاني[ه]?|الثاني[ه]?)(?!\p{L})|もう(?:一人|1人|ひとり|片方|片一方)(?:は|が)?|(?:다른|또|나머지) 한 ?(?:명|사람|분)[은이]?|다른 사람[은이]?|另(?:外)?一[个位名]/gu;
const ONE =
  /(?<!\p{L})(?:one|the first(?: one)?|die eine|der eine|eine[rs]?|la primera|el primero|una|uno|l'une?|une?|le premier|la premiere|uma?|yang satu(?:nya)?|satunya|satu|một (?:người|cô|anh|bà|ông|bạn)|người (?:anh|chị)|cô chị|the (?:older|elder|taller|bigger) one|(?:la|el) mayor|(?:a|o) mais velh[oa]|l'aîne?e?|(?:der|die) ältere|kakaknya)(?!\p{L})|(?<!\p{L})و?(?:واحد[ه]?|احدهما|احداهما|الاول[يى]?)(?!\p{L})|(?:一人|1人|ひとり|片方)[はが]|(?<!\p{L})한 ?(?:명|사람|분)[은이]|一[个位名]/gu;
/** "Una guitarra" is no second woman. */
const COUNTED = 'kinds pets has places undrawn'.split(' ');
/** Said of the two: "in matching jumpers". */
const OF_BOTH =
  /(?<!\p{L})(?:both|os dois|as duas|los dos|las dos|tous les deux|toutes les deux|keduanya|dua-duanya|matching|same|identical|each|beide|gleiche\p{L}*|passende\p{L}*|amb[oa]s|mism[oa]s?|a juego|iguales|les deux|tous|toutes|assorti\p{L}*|memes?|combinando|iguais|mesm[oa]s?|sama-sama|kembaran|couple|senada|cả hai|cùng|đôi)(?!\p{L})|كلاهما|كلتاهما|الاثنان|الاثنين|نفس|متطابق|متشابه|二人とも|ふたりとも|お揃い|おそろい|同じ|揃い|커플|똑같은|같은|같이|둘 다|情侣|同款|一样|都/u;
/** "… with red hair": of the one who was named last. */
const DESCRIBING =
  /^ (?:with|who|in an?|wearing|mit|im|in eine[mr]|der|die|das|con|que|en|avec|qui|aux?|com|de|yang|dengan|berambut|có|mặc|tóc|الذي|التي|ب)(?!\p{L})|^ ب(?!ين|جانب|عد|دون|جوار)\p{L}{3}|^ (?:\p{L}*(?:haarig|rubi|moren|peli|pelirroj|rouss?|blond|ruiv|loir)\p{L}*)/u;
const RELATIVE =
  /^ ?(?:who|whose|de[rm]|die|das|dessen|deren|qui|dont|quien|cuy[oa]|que|cuj[oa]|yang|الذي|التي)(?!\p{L})/u;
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
  const { spaced, glued, before, verbLast, capitals } = grammar;
  const [start, end] = spaced
    ? [pair.attached ? `(?:(?<!\\p{L})|(?<=(?<!\\p{L})(?:${own.attached})))` : '(?<!\\p{L})', '(?!\\p{L})']
    : ['', ''];
  const particles = '(?=(?:이?랑|와|과|하고|이|가|은|는|도|의|한테|에게|을|를|들)?(?:[^\\p{L}]|$))';
  // "My very best friend", 戴眼镜的男朋友.
  const words = spaced ? `(?:[\\p{L}\\d-]+ ){0,${before ? 2 : 1}}` : '[^,、。，]{0,8}';
  const gap = spaced ? ' ' : '';
  const close = glued ? particles : end;
  const my = own.my ? `(?:(?:${own.my})${gap})?` : '';
  const regex = (source) => new RegExp(source, 'u');
  const signs = {
    roles: new RegExp(
      `${start}(?:${NAMES.filter((name) => pair[name])
        .map((name) => `(?<${name}>${own[name]})`)
        .join(
          '|',
        )})${glued ? particles : `(?<many>${spaced ? (capitals ? 's|n|en|nen' : 'e?s') : '们|たち'})?${end}`}`,
      'gu',
    ),
    mine: regex(`^(?:${own.my || '(?!)'})$`),
    /** Before the second one, with all that is told of them there. */
    withSelf: regex(`${start}(?:${own.self})(?:${own.and})(?<told>${my}${words})$`),
    with: own.with && regex(`${start}(?:${own.with})${spaced ? ' ?' : ''}(?<told>${my}${words})$`),
    joined: regex(
      `^(?:${own.and})(?<told>${own.their ? `(?:${own.my})${gap}` : my}${verbLast ? '[^,.;、。，]{0,20}' : words})$`,
    ),
    /** "… and her husband": the first one may be told of at length. */
    andTheirs: own.their && regex(`(?:${own.and})(?<told>(?:(?:${own.their})${gap})${words})$`),
    joinedLater: regex(
      `^[^,.;、。，]{1,40}(?:${own.and})(?<told>${own.their ? `(?:${own.my})${gap}` : my}${words})$`,
    ),
    selfWord: spaced ? new RegExp(`${start}(?:${own.self})${end}`, 'gu') : undefined,
    selfFirst: spaced
      ? regex(`^(?:${own.self}) [^,.;]{1,40}(?:${own.and})(?<told>(?:${own.my || '(?!)'}) ${words})$`)
      : undefined,
    bare: regex(`^(?:${own.and})$`),
    andSelfLater: spaced
      ? regex(`^(?<told>(?: [\\p{L}-]+){1,6})(?:${own.and})(?:${own.self})${end}`)
      : undefined,
    /** Behind them. */
    andSelf: regex(`^(?:${own.and})(?:${own.self})${end}`),
    after: own.after && regex(`^(?:${own.after})`),
    counted: regex(`${start}(?:${own.two})${gap}${words}$`),
    countedAfter: own.twoAfter && regex(`^(?:${own.twoAfter})`),
    both: regex(`${start}(?:${own.both})${close}`),
    couple: regex(`${start}(?:${own.couple})${close}`),
    women: own.women && regex(`${start}(?:${own.women})${close}`),
    men: own.men && regex(`${start}(?:${own.men})${close}`),
    /** Right before whom the next words tell of. */
    next: new RegExp(`(?:${own.and})(?:(?:${own.my || '(?!)'})${gap})?$`, 'u'),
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

const GROWN =
  /^,?[^,.;、。，]{0,10}(?:[2-6]\d|二十|三十|四十|twenty|thirty|grown|adult|college|student|erwachsen|studier|etudiant|universit|mayor|crescid|kuliah|dewasa|sudah besar|lớn|sinh viên|大学生|成人|成年|대학생|다 큰|كبير|شاب|جامع)/u;
const GROWN_BEFORE =
  /(?:[2-6]\d|grown|adult|student|erwachsen|studier|大学生|成人|成年|대학생|다 큰)[^,.;、。，]{0,12}$/u;
const isGrown = ({ at, end }, { plain }) =>
  GROWN.test(plain.slice(end, end + 18)) || GROWN_BEFORE.test(plain.slice(Math.max(0, at - 24), at));
const DAUGHTERS = /daughter|enkelin|nieta|neta|fille|حفيدة|حفيدت|حفيده|孫娘|손녀|孙女|gái/u;
const GRANDCHILD = /grand|enkel|niet[oa]|neto|neta|petit|cucu|cháu|حفيد|孫|손[자녀]|孙/u;
/** "Avó" and "avô" are told by the sign alone. */
const SPOUSES = { grandfather: 'grandmother', grandmother: 'grandfather' };
const byAccent = (role, index, mentions) => {
  const word = mentions.find((one) => isA('persons')(one) && one.at === index);
  return SPOUSES[role] && GENDERED.includes(word?.name) && word.name !== ROLES[role].gender
    ? SPOUSES[role]
    : role;
};

/** Everybody whom the text names, in its order; of a word for a relative one knows more. */
function findPeople(reading, signs) {
  const { plain, mentions } = reading;
  const roles = Array.from(plain.matchAll(signs.roles), ({ 0: word, index, groups }) => ({
    at: index,
    end: index + word.length,
    role: byAccent(
      NAMES.find((name) => groups[name]),
      index,
      mentions,
    ),
    isGrand: GRANDCHILD.test(word),
    isMany: !!groups.many,
  })).filter(
    // "A girlfriend necklace", 女忍者: a part of something longer.
    ({ at, end }) =>
      !mentions.some(
        (one) =>
          (one.at <= at && one.end > end && !isPerson(one)) ||
          // "Phố cổ" is an old town, and "cổ" a woman.
          (one.at < at && one.end >= end && isA('places')(one)) ||
          // "Ibu-ibu" are several.
          (one.at < at && one.end >= end && one.word.includes('-')),
      ),
  );
  // "His granddaughter (she's 25)", 孙女（已经二十多岁）: grown up.
  for (const one of mentions)
    if (
      isA('others')(one) &&
      GRANDCHILD.test(one.word) &&
      isGrown(one, reading) &&
      !roles.some(({ at, end }) => at < one.end && one.at < end)
    )
      roles.push({
        at: one.at,
        end: one.end,
        role: DAUGHTERS.test(one.word) ? 'daughter' : 'son',
        isGrand: true,
      });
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

/** "エプロン姿の父": of somebody whom no other word tells, what a relative is called. */
export function genderOfRole(reading) {
  if (!reading.pair) return undefined;
  const { groups } = signsOf(reading).roles[Symbol.matchAll](reading.plain).next().value ?? {};
  return ROLES[NAMES.find((name) => groups?.[name])]?.gender;
}

const isYounger = ({ role }) => !!ROLES[role]?.isKin && !(ROLES[role].older > 0);

/** Words for those who aren't grown up, whoever says them. */
const CHILD =
  /^(?:child|kid|toddler|kind|kleinkind|enfant|gamine?|fillette|garconnet|niñ[oa]|nin[oa]|menin[oa]|crianca|garotinh[oa]|bocah|anak kecil|cậu bé|cô bé|em bé|طفل[هة]?|男の子|子供|子ども|꼬마|아이|小男孩|小女孩|小孩|孩子)$/u;
/** And those who hardly ever are. */
const OFFSPRING =
  /^(?:child(?:ren)?|kids?|toddler|bab(?:y|ies)|grand(?:son|daughter|children|kids)|nephew|niece|kind(?:er)?|s[aä]ugling|enkel(?:in|kind\p{L}*)?|neffe|nichte|enfants?|bebes?|bébés?|petit-fils|petite-fille|neveu|ni[eè]ce|niñ[oa]s?|nin[oa]s?|niet\p{L}*|hijit[oa]|sobrin\p{L}*|criancas?|crianças?|net[oa]|netinh[oa]|filhinh[oa]|sobrinh\p{L}*|afilhad[oa]|anak(?:nya)?|cucu(?:nya)?|bayi(?:nya)?|keponakan|cháu\p{L}*(?: nội| ngoại)?|em bé|con nhỏ|đứa con|trẻ em|حفيد\p{L}*|احفاد|طفل\p{L}*|رضيع|بيبي|اطفال|子ども|子供|孫娘?|赤ちゃん|赤ん坊|甥|姪|손[자녀주]|조카|아기|아이[들를와랑]?|孩子们?|小孩|孙[子女]|外孙女?|婴儿|宝宝|侄子)$/u;
/** "A little boy", where "boy" may be said of any man. */
const SMALL = {
  before: /(?:little|small|tiny|kleine[rs]?|petite?|小さな|小さい|幼い|작은|어린|小) ?$/u,
  word: /^(?:boy|girl|junge|madchen|mädchen|garcon|garçon|fille|男の子|女の子|소년|소녀|男孩|女孩)$/u,
};
const isChild = ({ role, at, end }, { plain }) => {
  const [before, word, after] = [plain.slice(0, at), plain.slice(at, end), plain.slice(end)];
  return (
    CHILD.test(word) ||
    (OFFSPRING.test(word) && !isGrown({ at, end }, { plain })) ||
    (SMALL.word.test(word) && SMALL.before.test(before)) ||
    (ROLES[role]?.isKin && (LITTLE.before.test(before) || LITTLE.after.test(after)))
  );
};

/** "She is a mother and a doctor" is one. */
const isOfOne = (one, { words, plain }) =>
  words.some((is) => isA('copulas')(is) && is.end <= one.at && !/[.!?]/.test(plain.slice(is.end, one.at)));

/** Whoever lives with people is beside them; of others the picture shows as much as of somebody. */
const AT_HOME =
  'dog cat rabbit hamster parrot bird chicken duck goose horse donkey cow sheep goat pig fish mouse guineapig budgie turtle buffalo'.split(
    ' ',
  );
const isPet = (name) => AT_HOME.some((kind) => kind === name || BREEDS[kind]?.includes(name));
/** "A bear in a suit", 穿西装的熊, "oso con gafas". */
const DRESSES = {
  before: /^(?:的|を着た|姿の|をかけた|をかぶった| ?(?:입은|쓴|낀|두른|맨)) ?[^,、，]{0,3}$/u,
  after:
    /^ (?:(?:dressed |clad )?in|with|wearing|im|in|mit|trägt|en|avec|portant|con|de|com|pakai|memakai|berbaju|mặc|đeo|đội|yang pakai|[يت]رتدي|[يت]لبس|لابس\p{L}?|ب)(?: (?:\p{L}{1,6}) ?){0,3} ?$/u,
};
/** "A bear dances with a lady", 熊猫给…: it does something, and isn't somebody's. */
const AND_SOMEBODY =
  /^ ?(?:and|&|und|y|et|e|dan|và|with|mit|con|avec|com|dengan|sama|với|cùng|و|مع)(?!\p{L})|^(?:[와과和与與跟と]|이?랑)|^[^、，,。]{0,6}(?:的|の)(?!男性?と|女性?と)/u;
const opensAlone = (beast, { plain, mentions, words, isUnknown }) =>
  !isPet(beast.name) &&
  !isUnknown(0, beast.at) &&
  !mentions.some((one) => one.at < beast.at && !ADJECTIVES.includes(one.type)) &&
  !words.some((one) => isA('keepers')(one) && isNextTo(one, beast)) &&
  !AND_SOMEBODY.test(plain.slice(beast.end));
const isDressed = (beast, { plain, mentions, grammar }) =>
  mentions.some(
    (one) =>
      ['clothes', 'hats', 'glasses'].includes(one.type) &&
      (one.end <= beast.at
        ? !!grammar.before && DRESSES.before.test(plain.slice(one.end, beast.at))
        : DRESSES.after.test(plain.slice(beast.end, one.at))),
  );
/** "A panda as a barber", "a bear, a lumberjack", "a fox that is a judge" are one. */
const SAME =
  /(?:^|[ ,])(?:as|like|be|is|was|who's|turned|playing|als|wie|ist|wird|comme|en|est|devenue?|como|es|de|é|sebagai|jadi|adalah|làm|như|là|مثل|زي)(?: (?:an?|the|eine?|une?|una?|um|uma|seorang|một))? ?$|^,? ?(?:(?:an?|the|de[rs]|die|das|eine?|le|la|l'|el|o|une?|una?|uma?|seorang|si|một|người)(?: \p{L}+)?)? ?$|^(?:の|姿の|な|的|当|做|是|扮成|인| )?$|(?:当|做|是|扮成|当了)(?:一?[个名位])?$/u;
/** "On the lap of a librarian." */
const ON_LAP =
  /(?:hair|beard|haare?|cheveux|barbe|pelo|cabelo|barba|rambut|tóc|شعر|لحية|side|front|seite|cot[eé]|lado|lap|arms|shoulder|schoß|schoss|schulter|arm|genoux|epaule|bras|regazo|hombro|brazos|piernas|colo|ombro|pangkuan|bahu|lòng|vai|đùi|حضن|كتف|膝|肩|무릎|어깨|腿上|怀里|肩上)(?: \p{L}+){0,3} ?$/u;
/** "A letter from a soldier", "missing his wife", "in a nurse's uniform": they aren't there. */
const ABSENT =
  /(?:^| )(?:of|from|about|without|than|in|on|von|des|ohne|über|im|de|du|d[eo]s?|del|d[ao]s?|sans|sur|dans|en|em|sem|sin|n[ao]|dari|tentang|tanpa|di|của|không|về|من|عن|بدون|في)(?: (?:an?|the|his|her|eine[mnrs]?|de[rmns]|seine\p{L}?|ihre\p{L}?|une?|la|le|l'|son|sa|una?|el|su|uma?|seu|sua))?(?: \p{L}+)? ?$|(?<!\p{L})(?:wait|missing|misses|think|dream|remember|mourn|wish|photo|picture|portrait|letter|statue|(?:costume|dressed)(?=[^,]{0,8}$)|wart|vermiss|denk|träum|foto|brief|attend|pens|rêv|rev|souven|lettre|esper|extrañ|pens|soñ|recuerd|carta|retrato|sonh|saudade|menunggu|nunggu|rindu|kangen|surat|đợi|chờ|nhớ|ảnh|thư|[يت]نتظر|[يت]فكر|[يت]شتاق|صورة|رسالة)\p{L}*|待|想い|思い出|写真|手紙|기다|그리워|생각하|사진|편지|等|想念|思念|照片|信/u;
const ARTICLES =
  'an?|the|my|our|his|her|its|mein\\p{L}*|unser\\p{L}*|mon|ma|mi|meu|minha|eine[mnrs]?|ein|de[rmn]|die|seine[mnrs]?|ihre[mnrs]?|une?|la|le|les|sa|son|una?|el|su|uma?|o|seu|sua|seorang|si|một|người';
/** Who isn't named by more than their age. */
const isSomeone = ({ at, end }, { plain, mentions }) =>
  /(?:^| )(?:une?|una?|uma?|d'une?|eine[mnrs]?|ao?|al) $/u.test(plain.slice(0, at)) &&
  (/^(?: ?(?:$|[,.;:!?])| (?:de|com|con|avec|mit|que|qui|aux?|en|em|n[oa]|dans|im|in|auf|am|beim|e|y|et|und)(?!\p{L}))/u.test(
    plain.slice(end),
  ) ||
    mentions.some(
      (one) =>
        ['beards', 'hairStyles', 'hairColors', 'skins', 'builds', 'moods'].includes(one.type) &&
        one.at === end + 1,
    ));
const ARTICLE = new RegExp(`^(?:${ARTICLES}) `, 'u');
/** All that belongs to the one who comes next: "a sleepy old ", 一个光头. */
const OF_NEXT = {
  spaced: new RegExp(
    `(?<!\\p{L})(?:${ARTICLES}) (?:(?!(?:${ARTICLES}|and|with|to|und|mit|et|avec|à|a|y|con|e|com|dan|và|với) )[\\p{L}\\d-]+ ){0,3}$`,
    'u',
  ),
  signs:
    /(?<=[和跟与同给帮对把被陪喂教]|[坐站躺蹲]在|[背抱牵扶搀拉推搂喂教骂]着?|旁边[是有]?|[がはとにを]|[이가은는와과랑게테을를에] )[^,，、和跟与同给帮对とにをがは]*$/u,
};
/** Of what stands between them, where nothing is written before a name. */
const DOES = { ja: /[がはとにを]/u, ko: /^(?:[이가은는을를와과도]|이?랑|에게|한테)/u };

const ALSO_THERE =
  /^ ?(?:and|with|next to|beside|und|mit|neben|et|avec|a cote|y|con|junto a|e|com|ao lado|dan|bersama|bareng|di samping|và|với|cùng|bên cạnh|و?(?:مع|جنب\p{L}*|بجانب\p{L}*))(?!\p{L})|^(?:给|帮|和|跟|与|对|旁边|身边|陪|隣に|横に|一緒に|옆에)/u;

/** Who else is in the first thought: "a nurse helping an old man", "an octopus has tea with a captain". */
const ANDS =
  /^[^,.;、。，]{0,12}(?:(?:^| )(?:and|with|und|mit|et|avec|y|con|e|com|dan|sama|bareng|và|với|cùng)(?: (?:an?|the|eine?n?|einem|einer|une?|una?|uma?|seekor|con|chú|một con))?(?: \p{L}+)? $|(?:^| )و(?:ال)?$|[和跟与と와과](?:一?[只条头个匹])?$|이?랑 )/u;
const GENDERS = /^(?:perempuan|wanita|pria|laki-laki|cowok|cewek|nữ|nam)$/u;
const BEFORE_SUBJECT = ['has', 'undrawn', 'skins'];
function findMet(people, reading, subject, signs, startOf) {
  const { plain, mentions, grammar, isAside, pair } = reading;
  const beast = mentions.find(
    (one) => one.type === 'kinds' && isAnimal(one) && one.sentence === 0 && !one.ending && !isAside(one.at),
  );
  const isSomebody =
    !!beast &&
    ((subject.some(({ at }) => at === beast.at) &&
      (!isPet(beast.name) || subject.some((one) => isA('jobs')(one) && isNextTo(one, beast)))) ||
      isDressed(beast, reading) ||
      (opensAlone(beast, reading) && !isKept(beast, reading)));
  const offspring = mentions
    .filter((one) => isA('others')(one) && OFFSPRING.test(one.word) && !isGrown(one, reading))
    // "아이와 엄마."
    .map((one) => ({ ...one, end: one.end - (/[와랑]$/.test(one.word) ? 1 : 0), isOffspring: true }));
  const first = isSomebody ? beast : [...people, ...offspring].sort((a, b) => a.at - b.at)[0];
  /** "Teaches Japanese to cooks and nurses" is about somebody else. */
  const isLater = (one) =>
    (!grammar.verbLast && reading.isUnknown(startOf(one.at), one.at)) ||
    mentions.some(
      (other) => other.sentence === 0 && other.end <= one.at && BEFORE_SUBJECT.includes(other.type),
    );
  if (first && (reading.sentenceStart(first.at) > 0 || (!isSomebody && isLater(first)))) return undefined;
  if (!first || first.isMany || (!isSomebody && subject[0] && isAnimal(subject[0]))) return undefined;
  // "A female truck driver", "wanita pelaut" are one.
  let { end } = first;
  const isSameOne = (one) => {
    const between = plain.slice(end, one.at);
    return SAME.test(between) && !ON_LAP.test(between);
  };
  /** "In a nurse's uniform." */
  const isWorn = (one) =>
    mentions.some(
      (cloth) =>
        ['clothes', 'hats'].includes(cloth.type) &&
        ((grammar.before ? cloth.at === one.end + (grammar.spaced ? 1 : 0) : cloth.end + 1 === one.at) ||
          (cloth.at <= one.at && cloth.end >= one.end)),
    );
  const way = grammar.spaced && !grammar.glued ? 'spaced' : 'signs';
  // "يساعد عجوزا", "examinando um velho barbudo": somebody old.
  const elders = mentions.filter(
    (one) =>
      ['old', 'young'].includes(one.type) &&
      one.at > end &&
      (grammar.hers?.source === 'ها$' ? isA('old')(one) : !!pair.their && isSomeone(one, reading)),
  );
  /** "A fox and a bear having tea": they are two of a sort. */
  const beasts = mentions.filter(
    (one) =>
      !!beast &&
      one.type === 'kinds' &&
      isAnimal(one) &&
      one.at > beast.end &&
      one.name !== beast.name &&
      subject.some(({ at }) => at === beast.at) &&
      ANDS.test(plain.slice(beast.end, one.at)),
  );
  if (beasts.length) {
    const [one] = beasts;
    const told = OF_NEXT[way].exec(plain.slice(beast.end, one.at))?.[0] ?? '';
    return { ...one, from: one.at - told.length, first: beast, isSure: true, isBeast: true, areBeasts: true };
  }
  const others = [
    ...people.filter((one) => !(one.name === 'somebody' && elders.some(({ at }) => at === one.at))),
    ...[...elders, ...offspring].filter(
      ({ at }) => !people.some((one) => one.at === at && one.name !== 'somebody'),
    ),
  ];
  for (const one of others.sort((a, b) => a.at - b.at)) {
    if (one.at < end || one === first) continue;
    const between = plain.slice(end, one.at);
    // "熊猫当理发师，给一个男人剪头发."
    const isFurther = startOf(one.at) > first.at && !ALSO_THERE.test(plain.slice(startOf(one.at)));
    if (isFurther || one.at - first.end > 70) return undefined;
    if (one.name === 'somebody' && !(pair.their && isSomeone(one, reading))) continue;
    // "Panglima perang perempuan": where no article stands, it may only tell who she is.
    const isTelling =
      !pair.their &&
      first.type === 'jobs' &&
      GENDERS.test(plain.slice(one.at, one.end)) &&
      between.trim().split(' ').length < 2;
    if (isTelling || isSameOne(one) || (signs.bare.test(between) && !first.isOffspring)) {
      end = Math.max(end, one.end);
      continue;
    }
    const isCalled = reading.words.some(
      (is) =>
        isA('copulas')(is) &&
        is.end <= one.at &&
        is.at >= end &&
        !people.some(({ at }) => at >= is.end && at < one.at),
    );
    if (one.isMany || isWorn(one) || isCalled || (ABSENT.test(between) && !ON_LAP.test(between))) continue;
    // "Đi xe ôm": whoever takes a cab sits in it.
    if (isA('jobs')(one) && /(?:^| )(?:đi|bắt|gọi|naik|pesan|taking|takes) $/u.test(between)) continue;
    const does = grammar.glued ? DOES.ko : grammar.verbLast ? DOES.ja : undefined;
    if (does && !does.test(between)) continue;
    // "Une capitaine" has it in the word.
    const told = ARTICLE.test(one.word ?? '') ? '' : OF_NEXT[way].exec(between)?.[0];
    // Where one writes articles, somebody new has one.
    if (way === 'spaced' && !!pair.their && told === undefined && !ROLES[one.role]?.isKin) continue;
    const begin = startOf(one.at);
    return {
      ...one,
      // "…, neben ihm liest eine junge Frau."
      from: begin > first.at ? begin : one.at - (told ?? '').length,
      first,
      isSure: true,
      isBeast: isSomebody || undefined,
    };
  }
  return undefined;
}

/** "A picnic, she in a dotted dress, he in a white shirt": each has a thought of their own that tells how they look. */
function findListed(people, { plain, words, mentions, isAside, isUnknown }, startOf) {
  const all = [...people, ...words.filter((one) => isA('genders')(one))]
    .filter((one) => {
      const from = startOf(one.at);
      const to = plain.length - plain.slice(one.end).replace(/^[^,;:.!?،؛\n、。，；]*/u, '').length;
      return (
        GENDERED.includes(genderOf(one)) &&
        !one.isMany &&
        !isAside(one.at) &&
        one.at - from < 8 &&
        !isUnknown(from, one.at) &&
        !plain.startsWith("'s", one.end) &&
        // "A husband asleep, his wife in curlers": of the first one it needn't be told.
        (one === people[0] ||
          mentions.some((look) => WORN.includes(look.type) && look.at >= one.end && look.at < to))
      );
    })
    .sort((one, other) => one.at - other.at);
  const [first] = all;
  const second = all.find((one) => genderOf(one) !== genderOf(first));
  const isNear = second && startOf(second.at) > first.end && second.at - first.end < EARLY;
  return isNear ? { ...second, from: startOf(second.at), first, isListed: true } : undefined;
}
const GENDERED = ['woman', 'man'];
const WORN = 'clothes hats glasses hairStyles hairColors beards'.split(' ');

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
  if (!found) return undefined;
  const little = [found, found.first].find((one) => one && (one.isOffspring || isChild(one, reading)));
  return little || UNDER_AGE.test(reading.plain)
    ? { ...found, isLittle: true, little: little ?? found }
    : found;
}

const HIM = /^(?:him|her|ihm|ihr|ihn|lui|elle|el|ella|ele|ela)$/u;
const BESIDE =
  /(?:next to|beside|behind|near|neben|hinter|bei|a cote d[e']|pres d[e']|derriere|a(?:l)? lado de|junto a|detras de|ao lado d|perto d|atras d) ?$/u;
function search(reading, subject) {
  const { plain, grammar, isAside, words, mentions } = reading;
  const signs = signsOf(reading);
  const hasArticles = !!reading.pair.their;
  const named = findPeople(reading, signs).filter(({ at }) => !isAside(at));
  // "Next to him sits a young woman": he is the first one.
  const people = named.filter(
    (one) =>
      !(HIM.test(plain.slice(one.at, one.end)) && BESIDE.test(plain.slice(0, one.at)) && one !== named[0]),
  );
  const isOfLife = ({ at, end }) =>
    OF_A_LIFE.test(plain.slice(0, at)) || OF_A_LIFE_AFTER.test(plain.slice(end));
  const startOf = (at) => {
    const before = plain.slice(0, at);
    return before.length - /[^,;:.!?،؛\n、。，；]*$/u.exec(before)[0].length;
  };

  const met = findMet(people, reading, subject, signs, startOf);
  if (met?.isBeast) return met;
  for (const [n, one] of people.entries()) {
    const [before, after] = [plain.slice(0, one.at), plain.slice(one.end)];
    if (one.isMany) continue;
    const withSelf = signs.withSelf.exec(before);
    if (withSelf)
      return {
        ...one,
        isSure: true,
        from: one.at - withSelf.groups.told.length,
        isWithSelf: true,
        isMe: true,
      };
    // "Me in a red scarf and my husband in a green hat."
    const fromMe = one.role && signs.selfFirst?.exec(before);
    if (fromMe)
      return { ...one, isSure: true, from: one.at - fromMe.groups.told.length, first: {}, isMe: true };
    // "My boyfriend with a ginger beard and me."
    const andLater = one.role && one === people[0] && signs.andSelfLater?.exec(after);
    if (andLater) {
      const end = one.end + andLater.groups.told.length;
      return { ...one, end, isSure: true, from: startOf(one.at), isWithSelf: true, isMe: true };
    }
    if (signs.andSelf.test(after))
      return { ...one, isSure: true, from: startOf(one.at), isWithSelf: true, isMe: true };
    if (!one.role || isOfLife(one) || (subject[0] && isAnimal(subject[0]))) continue;
    const by = signs.with?.exec(before);
    // 猫和老奶奶: nobody else is there.
    if (by && mentions.some((beast) => isAnimal(beast) && Math.abs(by.index - beast.end) < 2)) continue;
    if (by && !isOfLife({ at: by.index, end: one.end }))
      return {
        ...one,
        from: one.at - by.groups.told.length,
        isWithSelf: !people.some(({ at }) => at < by.index),
        first: people.find(({ at }) => at < by.index),
      };
    const theirs = signs.andTheirs?.exec(before);
    if (theirs && people[0].at < theirs.index && !HAVING.test(before.slice(0, theirs.index)))
      return { ...one, from: one.at - theirs.groups.told.length, first: people[0] };
    const next = people[n + 1];
    // "안경 쓴 남자와 긴 머리 여자": these are told one after the other.
    const isListed = !!next && signs.joined.test(plain.slice(one.end, next.at));
    // "책 읽는 여자와 잠든 고양이": she and her cat.
    const isWithPet = mentions.some((pet) => isAnimal(pet) && pet.at > one.end && pet.at - one.end < 12);
    if (!isListed && !isWithPet && signs.after?.test(after)) {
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

  const listed = findListed(people, reading, startOf) ?? (met && !isOfLife(met) ? met : undefined);
  if (listed) return listed;

  const family = FAMILIES.find(({ words: own }) => own.test(plain));
  if (family) {
    const { 0: word, index: at } = family.words.exec(plain);
    const end = at + word.length;
    const isGrand = !!family.elder;
    return {
      at,
      end,
      from: end,
      role: family.role,
      isGrand,
      first: { name: family.parent, role: family.elder },
    };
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
  if (both) return { ...both, isUs: true };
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
  const gender = Object.keys(GROUPS).find((one) => GROUPS[one].test(group.word));
  const role = people.find(({ at }) => at === group.at)?.role;
  return {
    ...group,
    role,
    gender,
    isCouple: (!gender && COUPLE.test(group.word)) || undefined,
    years: OLD_FRIENDS.test(plain) ? 68 : undefined,
    from: group.at,
    isAlike: true,
    isOverTwo: LARGE.test(group.word) || isOverTwo(group, reading),
  };
}

/** Of these a thought tells whose it is; the rest is of both. */
const LOOKS = 'hairStyles hairColors beards glasses clothes hats marks more builds skins has'.split(' ');
const TOLD_OF = [...LOOKS, 'moods', 'poses'];
/** "…, dan satunya", "で、もう片方は": the next one begins within a thought. */
const AND_THEN = /(?:[てでとしり、]|(?:고|며|는데|지만) ?|[而但])$/u;

const OF_ME = /^ (?:with|in an?|avec|mit|im|con|com|de|en|em|lese|trage|\p{L}{2,8}e mit)(?!\p{L})/u;
const ARTICLE_ONE = /^(?:une?|una|uma?|eine?|one|satu)$/u;

/** Where in a text it begins to be told of one of the two: 0 or 1. */
function findTellers(pair, genders, reading, startOf) {
  const { plain, words, mentions, grammar, isUnknown } = reading;
  const signs = signsOf(reading);
  /** Nothing but small words stands before it, or "and". */
  const opens = (at) => {
    const from = startOf(at);
    const before = plain.slice(from, at);
    return (
      (before.trim().length < 12 &&
        !isUnknown(from, at) &&
        !mentions.some((one) => one.at >= from && one.at < at)) ||
      (grammar.spaced && !grammar.glued ? signs.next : AND_THEN).test(before)
    );
  };
  const tellers = [];
  const add = (at, end, whose) => {
    const isIn = (one) => one.at < end && one.end > at;
    if (whose !== undefined && !tellers.some(isIn)) tellers.push({ at, end, whose });
  };
  if (pair.isAlike) {
    for (const { 0: word, index } of plain.matchAll(OTHER)) add(index, index + word.length, 1);
    let count = 0;
    for (const { 0: word, index } of plain.matchAll(ONE)) {
      const end = index + word.length;
      const isThing =
        ARTICLE_ONE.test(word) &&
        mentions.some((one) => [...COUNTED, ...DRESSED, 'glasses'].includes(one.type) && one.at === end + 1);
      if (
        index < pair.end ||
        isThing ||
        !opens(index) ||
        tellers.some(({ at }) => at < end && at >= index - 4)
      )
        continue;
      add(index, end, count++ % 2);
    }
    if (tellers.length) return tellers.sort((one, other) => one.at - other.at);
  }
  // "My brother and me with my glasses."
  if (pair.isMe && signs.selfWord)
    for (const { 0: word, index } of plain.matchAll(signs.selfWord)) {
      const end = index + word.length;
      if (OF_ME.test(plain.slice(end)) && opens(index)) add(index, end, 0);
    }
  const ofGender = (gender) => (gender && genders[0] !== genders[1] ? indexOf(genders, gender) : undefined);
  const roles = [pair.first?.role, pair.role];
  for (const { 0: word, index, groups } of plain.matchAll(signs.roles)) {
    const role = NAMES.find((name) => groups[name]);
    if (opens(index))
      add(
        index,
        index + word.length,
        ofGender(ROLES[role].gender) ?? (ROLES[role].isKin ? indexOf(roles, role) : undefined),
      );
  }
  for (const one of words)
    if (['genders', 'persons'].includes(one.type) && opens(one.at)) add(one.at, one.end, ofGender(one.name));
  // "A wizard and a driver, the wizard in blue": by the same word.
  const named = [pair.first, pair].map((one) => (one?.type ? `${one.type}.${one.name}` : undefined));
  for (const one of mentions)
    if (named[0] !== named[1] && opens(one.at))
      add(one.at, one.end, indexOf(named, `${one.type}.${one.name}`));
  return tellers.sort((one, other) => one.at - other.at);
}
const indexOf = (list, one) => (list.includes(one) ? list.indexOf(one) : undefined);

const ADJECTIVES = 'old young middleAged builds colors skins hairColors hairStyles lengths'.split(' ');
/** "Laughing" is said of both, and "sad" of one. */
const IS_DOING = /(?:ing|ndo|ant|tertawa|senyum|cười|ضحك\p{L}*)$/u;
/** "Bapak tua", "孫娘(20歳)": what is told of the second one right behind them. */
function endOfTold({ end }, { plain, mentions, grammar }) {
  const aged = /^ ?[(（][^)）]*[)）]/u.exec(plain.slice(end));
  if (aged) return end + aged[0].length;
  let to = end;
  const isNext = (one) =>
    (ADJECTIVES.includes(one.type) || (isA('moods')(one) && !IS_DOING.test(one.word))) &&
    one.at === to + 1 &&
    plain[to] === ' ';
  for (let next = mentions.find(isNext); !grammar.before && next; next = mentions.find(isNext)) to = next.end;
  return to;
}

/**
 * What a text says of each of the two, as two texts: `all` of it, and what is their `own` alone. `genders` are theirs, as far as
 * one knows.
 */
export function divide(pair, genders, reading) {
  const { plain, wordsAt, grammar, mentions, words, ages } = reading;
  const all = plain.length;
  const nextStop = (at) => {
    const length = plain.slice(at).search(STOP);
    return length < 0 ? all : at + length;
  };
  const startOf = (at) => at - /[^,;:.!?،؛\n、。，；]*$/u.exec(plain.slice(0, at))[0].length;
  const parts = [[], []];
  const own = [[], []];
  const tell = (whose, from, to) => {
    const text = wordsAt(from, to);
    if (!text) return;
    for (const one of whose) parts[one].push(text);
    if (whose.length === 1) own[whose[0]].push(text);
  };
  const isOfBoth = (from, to) =>
    OF_BOTH.test(plain.slice(from, to)) ||
    mentions.some(
      (one) =>
        DRESSED.includes(one.type) && one.at >= from && one.end <= to && SEVERAL.test(one.suffix ?? ''),
    );
  const areAlike = pair.isAlike || pair.isWithSelf;
  const told = pair.isAlike ? pair.end : endOfTold(pair, reading);
  const stop = nextStop(told);
  const tellers = findTellers(pair, genders, reading, startOf).filter(({ at }) => at >= pair.end);
  let last;
  /** "She has red hair, he wears a hat." */
  const whoseIs = (from, to) => {
    if (isOfBoth(from, to)) return [0, 1];
    // "… and his sister, 25", "… und ihr Mann, der einen Hut trägt".
    const isOfLast = RELATIVE.test(plain.slice(from, to)) || ages.some(({ at }) => at >= from && at < to);
    if (from === stop + 1 && !areAlike && isOfLast) {
      last = 1;
      return [1];
    }
    const isLook = mentions.some((one) => LOOKS.includes(one.type) && one.at >= from && one.at < to);
    if (!isLook) return [0, 1];
    if (last !== undefined) return [last];
    // "Flour all over his shirt."
    const told = new Set(
      words.filter((one) => isA('genders')(one) && one.at >= from && one.at < to).map(({ name }) => name),
    );
    const [gender] = told;
    if (told.size === 1 && genders[0] !== genders[1] && genders.includes(gender))
      return [genders.indexOf(gender)];
    return areAlike ? [0, 1] : [0];
  };
  /** Until the next stop, or until it is told of the other one. */
  const tellOn = (from, to, first) => {
    const here = tellers.filter(({ at }) => at >= from && at < to);
    const begin = here[0]?.at ?? to;
    if (begin > from) tell(first ?? whoseIs(from, begin), from, begin);
    for (const [n, one] of here.entries()) {
      last = one.whose;
      tell([last], one.at, here[n + 1]?.at ?? to);
    }
  };

  if (areAlike && pair.isAlike) {
    tell([0, 1], 0, pair.end);
    tellOn(pair.end, stop, [0, 1]);
  } else {
    /** "A man playing the guitar and a woman singing" do it each. */
    const isFirstTold =
      pair.first?.end >= 0 &&
      mentions.some((one) => TOLD_OF.includes(one.type) && one.at >= pair.first.end && one.end <= pair.from);
    /** "Kakek berjenggot putih", "عجوزا بلحية". */
    const isDescribed = mentions.some(
      (one) => one.type !== 'has' && LOOKS.includes(one.type) && one.at >= told && one.at - told < 5,
    );
    const areBoth =
      !pair.isListed &&
      (!grammar.spaced ||
        !!grammar.verbLast ||
        isOfBoth(pair.end, stop) ||
        // "Me and him eating chips."
        (!isFirstTold && !DESCRIBING.test(plain.slice(told, stop)) && !isDescribed));
    tell([0], 0, pair.from);
    tell([1], pair.from, areBoth ? told : stop);
    if (areBoth) tellOn(told, stop, [0, 1]);
  }
  for (let at = stop; at < all;) {
    const end = nextStop(at + 1);
    tellOn(at + 1, end);
    at = end;
  }
  return parts.map((part, n) => ({ all: part.join(', '), own: own[n].join(', ') }));
}

export const tellRole = ({ role, gender, isGrand }) => ({
  ...ROLES[role],
  ...(isGrand && ROLES[role]?.older < 0 && { older: -50 }),
  ...(gender && { gender }),
});
