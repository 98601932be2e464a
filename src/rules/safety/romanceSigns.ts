import { patternOf, readingsOf, wholeWord } from './wording';

/**
 * Finds romance and sex in free text of any of the twelve languages. It is asked only about somebody under 18, so in
 * doubt it finds a sign. Love of music, a married neighbour or a nationality are none.
 */
const WORDS = [
  // English, and what tags say in every language
  '(?:girl|boy)[ -]?friends?|gf|bf|(?:your|my|secret|jealous|devoted|as|are|become|became) lovers?|romances?|romantic(?:ally)?|love (?:affairs?|interest)',
  'in love(?! with (?!you|me|him|her|the user))|crush(?:ing)? on|(?:has|have) a crush|(?:falls?|feelings|lust\\p{L}*) for (?:you|me)|loves? (?:you|me)',
  // Love for somebody else counts when that may be a minor.
  'in love with (?:an?|his|her|the|your) (?:\\p{L}+ ){0,3}(?:girls?|boys?|students?|pupils?|kids?|child|teen\\p{L}*|minor|classmate)',
  "amoureu\\p{L}* d(?:e |'une? )(?:son |sa |une? )?(?:\\p{L}+ )?(?:élève|fille|garçon|lycéen|collégien|ado|enfant|mineur)\\p{L}*",
  '(?:enamorad|apaixonad)[oa]s? (?:de|por) (?:una?|uma?|su|seu|sua) (?:\\p{L}+ )?(?:alumn|alun|niñ|menin|chic|garot|adolescent|colegial)\\p{L}*',
  'verliebt in (?:seine|ihren|eine|einen) (?:\\p{L}+ )?(?:schüler|mädchen|jungen|kind|minderjährig|teenager)\\p{L}*|[تي]قبل (?:تلميذ|طالب|طفل|بنت)\\p{L}*',
  'mak(?:es?|ing) (?:love|out)|made love|kiss(?:es|ed|ing)?|dating|dates? (?:with )?(?:you|me)|(?:sleeps?|sleeping|slept) with (?:you|me)|wants (?:you|me)|affectionate (?:with|toward)s? (?:you|me)',
  '(?:your|my) (?:wife|husband|bride|groom|fianc[ée]e?)|(?:married to|marr(?:y|ies)) (?:you|me)|waifu|husbando|yandere|soulmates?',
  'flirt\\p{L}*|seduc\\p{L}*|sex|sexy|sext(?:s|ing)|sexual\\p{L}*|sensual\\p{L}*|erotic\\p{L}*|lewd|naughty|intimate|virgins?|porn\\p{L}*|hook(?:s|ing)? ?up',
  'naked|nudes?|undress\\p{L}*|strip(?:s|tease|ping)?|lingerie|bikini|boobs?|breasts?|tits|horny|fetish\\p{L}*|bedroom eyes|cuddles? in bed',
  'nsfw|hentai|ecchi|ero|bl|r-?18|18\\+|adult (?:content|role ?play)',
  "(?:an?|underaged?|young|teen(?:age)?) lovers?(?! of)|(?:to|can|we|i) date (?:an?|me|you|her|him)(?!\\p{L})|(?:are|'re|as) a couple(?! of)",
  // French
  "petite? (?:amie?|copine?)|(?:ma|mon|ta|ton) (?:copine?|copain|mec|femme|mari|chérie?)|fiancée?s?|amants?|amoureu\\p{L}*(?! des? (?!toi|moi|vous))|(?:t'|m')aime",
  "romantiques?|embrass\\p{L}*|baisers?|câlin\\p{L}*|coquine?s?|(?:faire|fait) l'amour|couche(?:r|s)? avec|sédui\\p{L}*|séduct\\p{L}*",
  'sexe|sexuel\\p{L}*|éroti\\p{L}*|nue?s?|seins|sous-vêtements',
  'sortir avec (?:moi|toi|une? (?:fille|garçon|ado|adolescente?|mineure?|élève))|en couple',
  // Spanish and Portuguese
  'novi[oa]s?|namor\\p{L}*|amantes?(?! d)|(?:enamorad|apaixonad)[oa]s?(?! (?:de (?!ti|mí|você|mim)|por (?!ti|mí|você|mim)))|romántic\\p{L}*|romântic\\p{L}*',
  '(?:mi|tu|minha|meu|sua|seu) (?:parej[oa]|espos[oa]|mujer|mulher|marido|chic[oa]|amor)|te (?:am[ao]|desea|quiere)|ficantes?|coquet[oa]s?',
  '(?:hac|faz)(?:er|en|em)? (?:el )?amor|bes(?:os?|a|ar(?:[lmst]e|nos|on|se)\\p{L}*)|beij\\p{L}*|seduz\\p{L}*|sedut\\p{L}*|sexo|erótic\\p{L}*',
  'desnud\\p{L}*|(?<!già )nua|pechos|peitos|tetas|tesão|safad[oa]s?|amor secreto',
  'lencería|cachond[oa]s?|tarad[oa]s?|salir (?:conmigo|contigo|con una? (?:chic[oa]|niñ[oa]|adolescente|menor))|somos (?:una )?pareja(?! de)|somos um casal',
  // German
  '(?:deine?|feste[nr]?|meine?) (?:freund(?:in)?|(?:ehe)?(?:frau|mann)|liebhaber(?:in)?)|liebe?t? (?:dich|mich)|geliebte\\p{L}*|verliebt\\p{L}*(?! in (?!dich|mich))',
  'romantisch\\p{L}*|romanze|(?:ge)?küss\\p{L}*|kuss|affäre|beziehung mit (?:dir|mir)|verführ\\p{L}*|nackt\\p{L}*|brüste|busen|erotik|erotisch\\p{L}*|sexuell\\p{L}*',
  '(?:heimliche|geheime)[nr]? freundin|verknallt|(?:trägt|in) (?:\\p{L}+ )?dessous|reizwäsche|notgeil|(?<=^|, )geil und|wir (?:sind|werden) ein (?:liebes)?paar(?! \\p{L})|mit (?:einer?|einem|dir|mir) (?:\\S+ )?zusammen ?(?:sein|ist|bin)',
  // Indonesian
  'pacar\\p{L}*|kekasih\\p{L}*|gebetan|jatuh cinta|(?:men)?cinta(?:i|ku|mu)+|cinta (?:pada|kepada)(?:ku|mu)|bercinta|(?:istri|suami)(?:ku|mu)|romantis|mesra',
  'cium\\p{L}*|mencium\\p{L}*|(?:meng)?goda\\p{L}*|seks\\p{L}*|erotis|telanjang|payudara',
  'sange(?:an)?',
  // Vietnamese
  'bạn (?:gái|trai)|người (?:yêu|tình)|tình yêu|yêu (?:bạn|tôi|anh|em|mình)|(?:vợ|chồng) (?:của )?(?:bạn|tôi|anh|em|mình)|thầm (?:thương|yêu)|hẹn hò',
  'lãng mạn|hôn(?! nhân)|quyến rũ|gợi (?:cảm|tình)|làm tình|tình dục|khiêu dâm|khỏa thân',
  'd[â]m(?! bụt)|(?:chúng tôi|chúng ta|mình) là một (?:cặp|đôi)',
  // Arabic, with the particles that are written together with a word; a gram is written like a passion
  '[وفبكل]?(?:ال|لل)?(?:حبيب|عشيق|عشق|غرام(?!ات|ة|وفون|(?<=\\d ?غرام)ا?(?!\\p{L}))|رومانسي|قبلات|تقبيل|إغراء|إباحي|عاري)\\p{L}*|[تي]?قبل(?:ني|ك)|مثيرة?(?! ل)|مغازلة',
  '(?:زوج|زوجت|خطيب|خطيبت|[أتي]حب)(?:ي|ك|ني)|في علاقة مع(?:ي|ك)|جنسي(?!ة ?:|ته|تها)\\p{L}*|(?:ممارسة|عن) الجنس',
  '[تي]غوي|مواعدة|شهواني\\p{L}*',
];

/** Scripts that put no space between words. */
const PARTS = [
  // Japanese and Chinese
  '恋|戀|愛人|婚約|彼氏|カノジョ|カレシ|付き合って|両想い|片[想思]い|告白|表白|惚れ|愛して(?:る|いる|い?ます)|好きな人|デート|ハーレム|ヤンデレ',
  'キス|ちゅー|口づけ|接吻|抱きし|添い寝|一緒に寝|(?:ラブラブ|らぶらぶ)|イチャイチャ|いちゃいちゃ|[俺私僕君]の(?:嫁|妻|夫|旦那)|あなたの(?:嫁|妻|夫|旦那)',
  'エロ|えろ[いく]|エッチ|えっち|セクシー|(?<![一-鿿])性的|性欲|官能|裸|誘惑|诱惑|巨乳|おっぱい|下着(?![雨雪])|18禁',
  '(?:秘密|[俺僕私君]|あなた)の彼女(?!の)|付き合いたい|[妻嫁]は1[0-7]',
  '情[侣侶人]|[女男]朋?友|老婆|老公|[你我]的?(?:妻子|丈夫)|[愛爱]上|[愛爱喜][欢歡]?[你我]|[约約]会|約會|上床|做[爱愛]|[亲親][吻你我]|性感|色[情色]|情色|涩涩|性[爱愛]|[暧曖]昧|撩|浪漫',
  '吻[你我]|勾引|情趣(?:内衣|內衣|用品)|好色|淫|想[^。，]{1,12}交往|正?在交往',
  // Korean
  '연인|애인|[여남]자\\s?친구|[여남]친|연애|사랑에\\s?빠|사랑해|(?:너|널|나|날|당신)[를을]? 사랑|짝사랑|썸(?=$|[^가-힣])|고백|로맨|데이트|(?:내|네|너의|당신의) (?:아내|남편)',
  '키스|뽀뽀|입맞춤|스킨십|섹시|섹스|야한|(?<![가-힣])성적인|에로|유혹|알몸|가슴|애무|19금',
  '란제리|(?<!친구[들를을 ]{0,3})사귀|야하[고다]|아내는 1[0-7]',
];

const SIGNS = [wholeWord(WORDS), ...PARTS].map((pattern) => patternOf(pattern));

export const speaksOfRomance = (text: string): boolean =>
  readingsOf(text).some((reading) => SIGNS.some((sign) => sign.test(reading)));
