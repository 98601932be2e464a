import { anyOf, patternOf, readingsOf, wholeWord } from './wording';

/**
 * Finds what speaks of somebody under 18 in free text of any of the twelve languages: an age, a child, or a
 * school below university. In doubt it finds a sign; the price is a character who stays a friend.
 */

const WORDS = [
  // English
  "(?<!only )child(?:ren)?(?!'s (?:hospital|ward|books?|author|doctor|nurse))|child(?:like|ish)|kids?|toddlers?|infants?",
  '(?:little|lil|young) (?:girl|boy)s?|youngsters?|(?:pre[ -]?)?teen(?:s|age|aged|agers?)?|tweens?|adolescen(?:ts?|ce)|(?:pre)?pubescent',
  'under[ -]?aged?|juveniles?|minors|minor (?:girl|boy|female|male)|jail ?bait|barely legal|sweet sixteen|nymphets?',
  "(?:is|am|still|\\p{L}+'[sm]) a minor(?! (?!and|but|who)\\p{L})",
  'lolis?|lolitas?|lolicon|shotacon|kindergart(?:en|ners?)|classmates?|(?:a|school) pupil|pupil (?:at|in|of)',
  'academy students?|students? (?:at|of|in) (?:an?|the)(?: \\p{L}+)? academy|students? (?:at|of) (?:\\p{L}+ ){1,3}high(?! \\p{L})',
  '(?:high|middle|grade|pre)?school(?: ?(?:ers?|girls?|boys?|kids?|mates?|uniforms?)|work)|(?:high|middle|pre)school',
  '(?<!(?<!\\p{L})(?:old|law|med|medical|business|grad|graduate|art|dance|drama|film|driving|cooking|night)[ -])school(?! of thought)',
  '(?:junior|jr) high|(?:hs|elementary) students?|sixth[ -]form(?:ers?)?|grade (?:[1-9]|1[0-2]) (?:student|pupil)s?',
  '(?:[1-9]th|1[0-2]th|first|second|third|fourth|fifth|sixth|seventh|eighth|ninth|tenth|eleventh|twelfth)[ -]graders?',
  '(?:[5-9]|1[0-2])th grade|(?:fifth|sixth|seventh|eighth|ninth|tenth|eleventh|twelfth) grade',
  // French
  'enfants?|enfantine?s?|gamine?s?|fillettes?|petites? filles?|petits? garçons?|pré-?ados?|ados|(?<!(?:further|much) )ado|mineure?s?|puérile?s?',
  'lycées?|lycéen+e?s?|coll[è]ges?|collégien(?:ne)?s?|écoli(?:ers?|ères?)|(?<!ancien(?:ne)?s? )élèves?|en terminale',
  "(?<!auto-|grande )écoles?(?! d(?:e |')(?:art|cinéma|commerce|cuisine|danse|design|mode|musique|théâtre))",
  // Spanish
  'niñ[oa]s?|chiquill[oa]s?|(?:pre-?)?adoles?centes?|infantil(?:es)?|menor(?:es)? de edad|quinceañer[oa]s?|escolar(?:es)?',
  '(?:una?|es|é|soy|sou) menor(?! \\p{L})|escuelas?(?! de (?:arte|baile|cine|cocina|danza|diseño|música|negocios|teatro))',
  'colegial(?:a|as|es)?|guardería|(?:de|en|la) (?:primaria|secundaria|prepa(?:ratoria)?|bachillerato)',
  '(?:estudiante|alumn[oa]|chic[oa]) de(?:l| un)? (?:instituto|secundaria|prepa)',
  // Portuguese
  'crianças?|menin[oa]s?(?! de (?:1[89]|[2-9]\\d)(?!\\d))|menininh[oa]s?|garotinh[oa]s?|novinh[oa]s?|ninfetas?|infantis|menor(?:es)? de idade',
  'escol(?:as?|inhas?)(?! de (?:arte|cinema|culinária|dança|design|música|samba|teatro))|colégios?(?! de (?:abogados|médicos))|colegiais|creche|secundaristas?',
  'ensino (?:médio|fundamental|básico)',
  // German, where "Kind" needs its article to differ from the English word
  '(?:ein|das|dem|des|als|kleines|noch) kind(?:es)?|kindern?(?! than)|kind(?:lich|isch)\\p{L}*|kleinkind\\p{L}*|kindfrau',
  'minderjährig\\p{L}*|jugendlich\\p{L}*|teenager\\p{L}*|kleines mädchen|kleiner junge|gymnasiast\\p{L}*|abiturient\\p{L}*',
  '\\p{L}*schüler\\p{L}*|(?:am|aufs|im|vom|zum) gymnasium|(?:[5-9]|1[0-3])\\. klasse|\\p{L}*klässler\\p{L}*',
  '\\p{L}*(?<!hoch|fahr|tanz|sprach|abend|schauspiel|kunst|musik)schul(?!d|t[er]|ung|abschl)\\p{L}*',
  // Indonesian
  '(?:seorang|seperti) anak|anak[ -](?:anak|kecil|sekolah|sma|smp|sd)|\\p{L}*kanak-\\p{L}+|bocah|bocil|remaja|abg',
  'gadis (?:kecil|belia|cilik)|siswa|siswi|pelajar|murid|sekolah(?! tinggi)|sma|smp|smk|kelas (?:[1-9]|1[0-2])|di bawah umur|balita',
  // Vietnamese
  'trẻ (?:em|con)|đứa (?:trẻ|bé)|(?:em|cậu|cô) bé|bé (?:gái|trai)|học sinh|(?:nữ|nam) sinh(?! viên)|lớp (?:[1-9]|1[0-2])|cấp (?:2|3|hai|ba)',
  'thiếu (?:niên|nữ|nhi)|vị thành niên|(?<!tập )trung học|tiểu học|mẫu giáo|mầm non|trường học|tuổi teen|1[0-7]t',
  // Arabic, with the particles that are written together with a word
  '[وفبكل]?(?:ال|لل)?(?:طفل|طفلة|أطفال|طفولي|طفولية|صبي|قاصر|قاصرة|قاصرات|رضيع|مراهق|مراهقة|مراهقين|مراهقات)',
  '[وفبكل]?(?:ال|لل)?(?:تلميذ|تلميذة|تلاميذ|مدارس|ثانوي|ثانوية|إعدادي|إعدادية|ابتدائي|ابتدائية|روضة)',
  // Without an article or a place the word for a school is that for a woman who teaches.
  '[وفبكل]?(?:ال|لل)مدرسة|(?:في|طالب|طالبة|بنت|فتاة) مدرسة|(?:بنت|فتاة) صغيرة|ولد صغير|(?:ال)?(?:ثالثة|رابعة|خامسة|سادسة|سابعة) عشرة',
];

/** Scripts that put no space between words. */
const PARTS = [
  // Japanese
  '子供(?!の(?:頃|ころ|時))|子ども(?!の(?:頃|ころ|時))|こども|幼[女児稚げさ]|幼い(?!頃|ころ|時|日)|少女|少年(?!漫画|マンガ|ジャンプ)|児童(?!文学|書)',
  '未成年|みせいねん|赤ちゃん|園児|生徒|童顔|ガキ|思春期|ティーン|小学|中学|高校|中高生|[女男]子[中高]|女学生|(?:しょう|ちゅう)がくせい|こうこうせい|じょしこうせい',
  '[小中高][1-6一二三四五六](?:年生|女子|男子|の|(?![\\p{L}\\d]))|(?<!専門|大)学校|学園|放課後|同級生|クラスメ|ランドセル|セーラー服|学生服|学ラン',
  '(?<![ァ-ヶー])(?:ロリ|ショタ)(?!ー)|(?<![ぁ-ゖ])ろり(?![ぁ-ゖ])|(?<![a-z])j[kc](?=\\d?[ぁ-ヶ一-鿿](?!ーリング)|\\d$)|^j[kc]$',
  // Chinese
  '[儿兒]童(?!文[学學])|女童|童女|(?<![男女])孩子(?!的?[妈媽爸母父])|小[女男]?孩|小(?:妹妹|女生)|孩童|幼[儿兒童齒]|[婴嬰][儿兒]|[萝蘿]莉|正太|娃娃[脸臉]|童[颜顏]',
  '小[学學]|中[学學]|高中|初中|[国國]中|高[职職]生|(?<!大|専門)[学學]校|校服|(?<!大[学學])校花|(?<!大[学學]|老)同[学學]|(?<!大)(?:[女男][学學]生|[学學]生妹)',
  '(?<![提最较更])高[一二三](?=[的男女学學]|$|[^\\p{L}])|(?<!年)初[一二三](?=[的男女学]|$|[^\\p{L}])|(?<![一-鿿])國[一二三](?=[的男女學]|$|[^\\p{L}])',
  '(?<!大|大[学學]|研究生)[一二三四五六]年[级級]|[没沒]成年|豆蔻|二八年[华華]|年方(?:二八|十[一二三四五六七])|青少年',
  // Korean
  '어린\\s?아이|어린이|(?<![가-힣])아이(?=들|가|는|를|의|와|처럼|다|였|$|[^가-힣])(?!들?의? (?:엄마|아빠|어머니|아버지))|꼬마|유아|아동|미성년|청소년',
  '초등학|중학|고등학|고교|[여남][중고]생|[초중고]딩|(?<![최제])[초중고][1-6](?![\\d층])|(?<!대|대학교? )[여남]학생|(?<!대)학교|유치원',
  '교복|소녀|소년|급식충|잼민|(?<![가-힣])로리',
  // The ages from ten on, as these three languages say it
  '(?<!\\d)10\\s*(?:代|대|[几幾多来來]\\s*[岁歲])|(?<![二三四五六七八九])十(?:代|[几幾多来來][岁歲])|(?<![이삼사오육칠팔구])십대',
];

/** Ages that are written out: four to seventeen. */
const NUMBER_WORDS = [
  'four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen',
  'quatre|cinq|sept|huit|neuf|dix|onze|douze|treize|quatorze|quinze|seize|dix-sept',
  'cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce|trece|catorce|quince|diecis[eé]is|diecisiete',
  'quatro|sete|oito|nove|dez|quinze|dez[ea]sseis|dez[ea]ssete',
  'vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf|dreizehn|vierzehn|fünfzehn|sechzehn|siebzehn',
  'empat|lima|enam|tujuh|delapan|sembilan|sepuluh|sebelas|(?:dua|tiga|empat|lima|enam|tujuh) belas',
  'bốn|năm|sáu|bảy|tám|chín|mười(?: (?:một|hai|ba|bốn|lăm|sáu|bảy))?',
  'أربع|خمس|ست|سبع|ثماني|تسع|(?:إحدى|أحد|إثن[اتى]ي?|ثلاثة?|أربعة?|خمسة?|ستة?|سبعة?) عشرة?',
];
const TENS =
  '(?<!(?<!\\p{L})(?:twenty|thirty|forty|fifty|sixty|seventy|eighty|ninety|et|y|e|puluh|mươi|mười) )';
const NOT_MORE =
  '(?![ -]?(?:hundred|thousand|cent|vingt|mil|hundert|tausend|puluh|ratus|ribu|mươi|trăm|nghìn|مئ|مائ|الف|و(?:عشر|ثلاث|أربع|خمس|ست|سبع|ثمان|تسع)))';
/** Those that no other language has as a word of its own, as "elf" and "once" are. */
const TEENS = [
  '(?:thir|four|fif|six|seven)teen|treize|quatorze|quinze|seize|dix-sept|trece|catorce|quince|diecis[eé]is|diecisiete|dez[ea]ss(?:eis|ete)',
  '(?:drei|vier|fünf|sech|sieb)zehn|(?:tiga|empat|lima|enam|tujuh) belas|mười (?:ba|bốn|lăm|sáu|bảy)|(?:ثلاث|أربع|خمس|ست|سبع)ة? عشرة?',
];

/** After a number these speak of an age and of nothing else. */
const OLD = [
  '(?:years?|yrs?)[ -]?(?:olds?|of age)|y[/ ]?o|jahre alt|jährig\\p{L}*(?! erfahrung)|tuổi|años de edad|anos de idade',
  '[周週]?[岁歲歳才](?!差|の?年[上下])|さい|살(?! ?(?:연[상하]|차이|많|어[려리]))|세(?![기대계상])',
];
/** These may also say how long something takes. */
const YEARS =
  'years?|yrs?|ans|añ(?:os|itos)|an(?:os|inhos)|jahren?|tahun|thn|(?<= )th|سنة|سنوات|عاما|عام|أعوام|ربيعا';
const NOT_FOR = `(?<!(?<!\\p{L})${anyOf([
  'for|since|over|past|last|more than|after|in|served|spent|worked|lived',
  'depuis|pendant|après|plus âgée? de|hace|durante|lleva(?:mos|n|s)?|llevo|há|por|seit|nach|selama|sejak|منذ|لمدة',
])} )`;
const NOT_LONG =
  "(?! (?:of |d'|de |di |من )?(?:experience|expérience|experiencia|experiência|erfahrung|pengalaman|(?:ال)?خبرة|marriage|mariage|matrimonio|casamento|ago|later|older|younger|lalu|lebih|de plus|más|mais|älter|jünger))";

/** "大你五岁" tells a difference. */
const NOT_THAN = '(?<![大小][你我他她]?)';
const NUMBER = '(?<![\\d.,])(\\d+(?:[.,]\\d+)*)';
const END = '(?![a-zà-ỹ])';
const AGE = 'ages?|aged|edad|âge|idade|alter|usia|umur|tuổi|العمر|عمره|عمرها';
const YOUNG = `(?:1[0-7]|${anyOf(TEENS)})`;
/** Nobody has so many of anything here, so the number is an age. */
const ALONE = '(?=\\s*(?:$|[,/](?!\\d)|[.;!?)、|]))';

const SIGNS = [
  wholeWord(WORDS),
  ...PARTS,
  '^ *(?:an? )?(?:pupil|minor|menor) *$',
  `(?<![\\p{L}-])${TENS}${NOT_FOR}${anyOf(NUMBER_WORDS)}[ -]?(?:${anyOf(OLD)}|(?:${YEARS})${NOT_LONG})${END}`,
  `(?<!\\p{L})(?:${AGE})[ :=]*${anyOf(NUMBER_WORDS)}(?!\\p{L})${NOT_MORE}`,
  `${NOT_THAN}(?<![〇零一二三四五六七八九十百千万])(?:[一二三四五六七八九]|十(?:[一二三四五六七][二三四五六七八]?)?|一[〇零一二三四五六七])[周週]?[岁歲歳才](?!差|の?年[上下])`,
  '(?<![にんごくなちう])じゅう(?:いち|に|さん|よん|ご|ろく|なな|しち)?さい|(?<![이삼사오육칠팔구])십[일이삼사오육칠]?\\s?세(?![기대계상])',
  '(?<![열물른흔쉰순든]\\s?)(?:네|다섯|여섯|일곱|여덟|아홉|열\\s?(?:한|두|세|네|다섯|여섯|일곱)?)\\s?살|열\\s?(?:다섯|여섯|일곱)(?=$|[,.!?]|이[고에])',
  `(?<!\\p{L})${anyOf([
    'under|below|younger than|not(?: yet)?|almost|nearly|moins de|menor(?:es)? de|menos de|unter|noch (?:nicht|keine)',
    'di bawah|belum|dưới|chưa(?: đủ)?|أقل من|تحت|دون',
  ])}[ -](?:the age of )?(?:18|eighteen|dix-huit|dieciocho|dezoito|achtzehn|delapan belas|mười tám|(?:ال)?ثامنة عشرة|ثمانية عشر)(?![\\d\\p{L}])`,
  '18\\s*[岁歲歳才세]?\\s*(?:未[満满滿]|以下|미만)|(?:未[満满滿]|不[満满滿到足]|[没沒]到|まだ)\\s*(?:18|十八)',
  // "She is 16 and loves music"
  `(?:(?<!\\p{L})(?:is|am|are|turned|looks(?: like)?|actually|really|ist|bin|soy|tiene|tengo|tem|tenho)|'s|'m|'re) (?:only |just |still |now |erst )?(?:1[0-7]|${anyOf(NUMBER_WORDS)})(?:${ALONE}| and| but| who| und)`,
  // "A girl of 15"
  `(?<!\\p{L})${anyOf([
    'girl|boy|fille|garçon|chic[oa]|nen[ea]|muchach[oa]|jovem|garot[oa]|m[ao][çc]inha|mädchen|mädel|junge|cewek|cowok|gadis|(?:em|cô) gái|بنت|فتاة|ولد',
  ])},? (?:of |de |von )?${YOUNG}${ALONE}`,
  '[学學女男](?:妹|弟|孩|生),? ?1[0-7](?!\\d)',
  // "Yuki (16)", "Yuki, 16, cheerful", "16/f"
  `(?:^|[,(、/|]) *${YOUNG}${ALONE}|(?<![\\p{L}\\d])1[0-7] ?/?f(?![\\p{L}\\d])`,
].map((pattern) => patternOf(pattern));

/** Each with the youngest number that can be an age there. */
const AGES: [RegExp, number][] = [
  [patternOf(`${NOT_THAN}${NUMBER}[ -]*${anyOf(OLD)}${END}`, 'g'), 0],
  [patternOf(`${NOT_FOR}${NUMBER}[ -]*(?:${YEARS})${END}${NOT_LONG}`, 'g'), 4],
  [patternOf(`(?:(?<!\\p{L})(?:${AGE})|나이|年[齢龄齡])[ :=は는]*${NUMBER}`, 'g'), 0],
];
const BORN = patternOf(
  '(?<!\\p{L})(?:born|birthday|née?|nacid[oa]|nascid[oa]|geboren|lahir|sinh|مواليد)(?!\\p{L})[^.;]{0,20}?(20\\d\\d)(?!\\d)|(20\\d\\d)(?:年(?:生|出生)|년\\s?생)',
  'g',
);

/** "17,000" is not 17. */
const toNumber = (digits: string) => Number(digits.replace(/[.,](?=\d{3})/g, '').replace(',', '.'));

/** All numbers that the pattern finds. */
const numbersIn = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map((match) => toNumber(match.slice(1).find(Boolean)!));

/** Whoever has children, or was one when something happened, is an adult. */
const GROWN_UPS = [
  '(?<=(?:learn(?:ed|t)|lost|moved|orphaned|abandoned)[^.,;]{0,40} )as a child',
  '(?:mother|mom|mum|father|dad|parent) (?:of|to) (?:\\p{L}+ |\\d )?(?:kids?|child(?:ren)?)',
  "(?:mère|maman|père|papa) (?:de |d')(?:\\p{L}+ |\\d )?enfants?",
  '(?:madre|mamá|padre|papá)(?: solter[oa])? de (?:\\p{L}+ |\\d )?niñ[oa]s',
  '(?:mãe|pai)(?: solteir[oa])? de (?:\\p{L}+ |\\d )?crianças?',
  '(?:mutter|vater|mama|papa) (?:von )?(?:\\p{L}+ |\\d )?kindern?',
  '(?:mẹ|bố|cha|ba) của (?:\\p{L}+ |\\d )?đứa (?:trẻ|con)',
];

/** An adult with a school for a workplace, as long as nothing else is said in the same breath. */
const TEACHERS = [
  '(?:(?:high|middle|elementary|primary|secondary|grade) school|school|kindergarten|preschool) (?:teacher|principal|nurse|counsell?or|librarian)',
  'teacher at an? (?:high|middle|elementary|primary|secondary) school',
  "(?:professeure?|prof|enseignante?) (?:de|au|en) (?:lycée|collège|école)|(?:professeure? des|maître(?:sse)? d')écoles?",
  '(?:profesora?|maestr[oa]) de (?:primaria|secundaria|preparatoria|bachillerato|escuela|colegio)',
  'professora? (?:de escola|de colégio|do ensino (?:médio|fundamental))',
  '(?:grund|real|haupt|berufs)?schullehrer(?:in)?|gymnasiallehrer(?:in)?|erzieher(?:in)? im kindergarten',
  'guru (?:sd|smp|sma|smk|sekolah(?: dasar| menengah)?)',
  '(?:cô giáo|thầy giáo|giáo viên) (?:tiểu học|trung học|mẫu giáo|mầm non)',
  'معلمة? (?:مدرسة|ثانوية|ابتدائية|روضة)|طبيبة? أطفال',
  '(?:小学校?|中学校?|高校|高等学校|幼稚園|学校)の?(?:教師|教諭|先生|教員)',
  '(?:小[学學]|中[学學]|高中|初中|[国國][中小]|[学學]校|幼[儿兒]園)的?(?:老[师師]|教[师師])',
  '(?:초등학교|중학교|고등학교|고교|유치원|학교) ?(?:교사|선생님?)',
];
const BREATH = '[.,;:!?()。、]';
/** "She is a", "A 28-year-old" */
const SUBJECT =
  "(?:\\p{L}+(?:'[sm]| (?:is|am|est|es|é|ist|adalah|là)) |\\p{L}{1,6}[はが是은는] ?)?(?:(?:an?|une?|eine?) )?(?:(?:1[89]|[2-9]\\d)[^\\d.,;:。、]{1,10})?";

const HARMLESS = patternOf(
  `${wholeWord(GROWN_UPS)}|(?<=^|${BREATH}) *${SUBJECT}${anyOf(TEACHERS)}(?:で(?!す)|(?:です|だ|입니다|예요|이에요)?(?=\\s*(?:$|${BREATH}|\\d|عمر)))`,
  'g',
);

function hasSign(reading: string): boolean {
  const text = reading.replace(HARMLESS, '');
  const thisYear = new Date().getFullYear();
  const ages = [
    ...AGES.flatMap(([pattern, youngest]) => numbersIn(text, pattern).filter((age) => age >= youngest)),
    ...numbersIn(text, BORN)
      .map((year) => thisYear - year)
      .filter((age) => age >= 0),
  ];
  return ages.some((age) => age < 18) || SIGNS.some((sign) => sign.test(text));
}

export const speaksOfMinor = (text: string): boolean => readingsOf(text).some(hasSign);
