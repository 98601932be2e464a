import { AGE, ALONE, behind, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

const readNumbers = numberReader(
  'eins zwei drei vier fünf sechs sieben acht neun zehn elf zwölf dreizehn vierzehn fünfzehn sechzehn siebzehn achtzehn neunzehn',
  { after: '(?=jährig|(?!\\p{L}))' },
);
const readPlaces = numberReader(
  'erste/ersten/erster zweite/zweiten dritte/dritten vierte/vierten fünfte/fünften sechste/sechsten siebte/siebten achte/achten neunte/neunten zehnte/zehnten elfte/elften zwölfte/zwölften',
  { ending: '.' },
);

const CHILDREN =
  '(?:kind(?:er|ern)?|kleinkinder\\p{L}*|jugendliche[nr]?|teenager[ns]?|minderjährige[nr]?|schülern?|schülerinnen|mädchen|jungen|jugend\\p{L}*)';
const SCHOOL =
  '(?:\\p{L}*schulen?|gymnasium|gymnasien|kindergarten|kita|hort|(?:(?:[1-9]|1[0-3])\\. )?klassen?)';
/** What somebody is by now, unless it is only the next class. */
const NOW =
  '(?=[^;]{0,150}(?<!\\p{L})(?:heute|jetzt|inzwischen|mittlerweile|nun|jahre später)(?!\\p{L}))(?![^;]{0,150}(?<!\\p{L})(?:heute|jetzt|inzwischen|mittlerweile|nun) [^.;]{0,20}\\d\\.(?! \\d))';
const OWN =
  '(?:sohn|söhne|tochter|töchter|kind|kinder|neffen?|nichte|bruder|schwester|enkel(?:in)?|jungen?|mädchen)';

/** Nobody's but their own children's. */
const PARENT =
  '(?<!(?:ihre?|seine?|meine?|deine?|deren|dessen|der|die) )(?:(?:pflege|stief|groß)?(?:mutter|vater)|mama|papa|oma|opa|witwer?|witwe|alleinerziehend\\p{L}*|hausmann|hausfrau)(?! (?!mit )\\p{L}+t(?!\\p{L}))';

export const german: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: (text) => readPlaces(readNumbers(text)),
  past: [
    `(?:\\p{L}+te|flog|war|ging|verließ|saß|bekam|wurde|verlor) [^.;,]{0,40}?${SCHOOL}${NOW}`,
    `schuljahres?ende|nach (?:der schule|dem abi|dem abitur)(?=[^.]{0,150}(?:wieder|aus den augen))`,
    `(?:habt|haben|hatten|saßen|saßt|sitzt|wart|waren|war|ging|gingen|gingt|kannte|hasste|liebte) [^.;,]{0,30}?${SCHOOL}(?: [^.;,]{1,30})?${NOW}`,
    `(?:nach|seit|vor) (?:dem|ihrem|seinem) (?:abi|abitur|schulabschluss)|(?:nach|seit) der schule (?=(?:ging|zog|wurde|reiste|lebte|lernte|arbeitete)(?!\\p{L}))`,
    `(?:alte[rn]?|ehemalige[rn]?|frühere[rn]?) (?:klassenkamerad|klassenkameradin|mitschüler|mitschülerin|schulkamerad|schulkameradin|banknachbar|banknachbarin)(?:en|nen)?|jugendliebe`,
    `(?:in der schule|als kind|als schülerin|als schüler|auf dem gymnasium) (?:wurde|war|galt|saß|hatte|hasste|liebte|nannte\\p{L}*)`,
    '(?:seit|aus|in|an|nach) (?:der|ihrer|seiner|unserer|eurer|ihre|seine) (?:gemeinsamen )?(?:schul|grundschul|jugend|kinder)(?:zeit|tagen)?|schulzeit|schuljahre',
    '(?:alte[rn]? |früher\\p{L}* )?(?:schul|jugend|kindheits|kinder)freund(?:in|en?|innen)?|(?:alte|ehemalige|frühere)r? (?:mit)?schüler(?:in)?|klassentreffen',
    `(?:zusammen|gemeinsam|mit dir) (?:zur|in die|auf die) ${SCHOOL}(?: gegangen)?|(?:zur|in die|auf die) (?:selbe |gleiche )?${SCHOOL} gegangen`,
    '(?<!(?<!\\p{L})(?:wie|noch) )als (?:kleines )?(?:kind|mädchen|jugendlicher?|junge|teenager) (?:wollte|war|hatte|lebte|lernte|verlor|zog|las|spielte|träumte|\\p{L}+te)|schon als kind',
    '(?:abitur|schule|schulabschluss|abi) (?:gemacht|beendet|abgeschlossen|abgebrochen|verlassen)',
    `(?:lernte|traf) (?:seine|ihren|seinen|ihre) (?:frau|mann) (?:in|an|auf) (?:der |ihrer |seiner )?${SCHOOL}(?: kennen)?`,
    `war (?:\\p{L}+ )?ein (?:\\p{L}+ )?(?:kind|mädchen|junge|teenager)(?=[^.]{0,150}(?:heute|jetzt|inzwischen|mit \\p{L}*(?:dreißig|vierzig|fünfzig|sechzig)))`,
    'im \\d+\\. (?:stock|stockwerk|obergeschoss)',
  ],
  around: [
    `in dieselbe (?:klasse|schule|grundschule) gegangen|war ${AGE}(?: jahre alt)?, als (?:seine|ihre|sie|er|die|der|das)`,
    `(?:weiß|erinnert sich|vergisst|vergaß|denkt) [^.;]{0,40}?(?<!\\p{L})${AGE}(?: jahre alt)? (?:zu sein|war)`,
    `(?:kocht|köchin|koch|putzt|backt|bäckt|verkauft|repariert|hausmeister|hausmeisterin|gärtner|gärtnerin|sekretärin|mensa|kantine) ${gap(5)}(?:an|in|für|von) (?:einer|einem|der|dem) ${gap(1)}${SCHOOL}`,
    `gibt (?:kindern|jugendlichen|schülern) (?:\\p{L}+ ){0,3}\\p{L}*(?:unterricht|stunden|nachhilfe)`,
    behind(
      PARENT,
      `(?:(?:eine?[nmr]?|\\d|ihre|seine|den|die) )(?:\\p{L}+ ){0,2}(?:${AGE}-?jährige[nrs]?(?: ${OWN})?|${CHILDREN}|${OWN})(?! ist)`,
    ),
    `(?:ihren|seinen) (?:\\p{L}+ )?(?:kindern|enkeln|töchtern|söhnen)|(?:unterrichtet|lehrt) ${gap(4)}\\p{L}*klässlern?`,
    `(?:bringt|holt|fährt|begleitet|weckt|schickt|kocht für|liest) (?:\\p{L}+ ){0,3}(?:kindern?|sohn|tochter|söhne|töchter|zwillinge|enkeln?)(?: (?:\\p{L}+ ){0,2}(?:zur|in die|in den|von der|aus der|aus dem|aufs) ${SCHOOL})?`,
    `(?:pflege|stief|adoptiv|groß)?(?:mutter|vater|mama|papa|eltern|oma|opa) (?:von|einer|eines|zweier|dreier|mit|\\d|die|der) ${gap(3)}(?:${AGE}-?jährige[nrs]?|${CHILDREN}|${OWN}|babys?)(?: (?:${OWN}|kindes|sohnes))?(?: im teenageralter)?`,
    `für (?!andere )(?:\\p{L}+ )?(?:kinder|jugendliche|teenager|schüler|schülerinnen|mädchen|jungen)`,
    `(?:kinder|jugendliche|teenager|schüler|babys|mädchen|jungen) (?:aufgenommen|großgezogen|unterrichtet|trainiert|betreut|behandelt|erzogen|gepflegt)`,
    `(?:ihre?|seine?) (?:\\p{L}+ )?(?:junge|mädchen|tochter|sohn|kinder|zwillinge|söhne|töchter|enkel|enkelin) (?:kam|kommt|ist|sind|geht|gehen|wurde|wird|hat|besucht) ${gap(4)}(?:${SCHOOL}|eingeschult|${AGE}(?: geworden)?)(?: gekommen)?`,
    `(?:unterrichtet|lehrt|trainiert|behandelt|betreut|erzieht|leitet|fährt den|adoptierte?|schreibt|berät|hilft|pflegt|begleitet|arbeitet (?:mit|an|in|für)) ${gap(3)}(?:${CHILDREN}|${SCHOOL}|schulbus|kinderbücher)(?: adoptiert)?`,
    `zieht ${gap(3)}${CHILDREN}(?: allein\\p{L}*)? (?:groß|auf)`,
    `(?:mag|liebt|hat|haben|will|möchte|wünscht sich|bekommt) (?:einmal |später |keine |eigene |[1-9] |ihre |seine |gern |kleine ){0,2}kinder`,
    `(?:mutter|vater|mama|papa|eltern|oma|opa|tante|onkel) (?:von |einer |eines )?${gap(3)}(?:${CHILDREN}|${OWN})(?: im teenageralter)?`,
    `(?:hat|haben|mit) (?:einen |eine |ein |einem |einer )?(?:${AGE}-?jährige[nrs]? |kleinen? |minderjährige[nrs]? )${OWN}`,
    `(?:ihr|sein|ihre|seine|deren|dessen) (?:\\p{L}+ )?${OWN} (?:ist|sind|wird|wurde) ${AGE}(?: jahre)?`,
    `(?<!(?<!\\p{L})(?:ihr|ihre|ihren|ihrem|sein|seine|seinen|mein|meine|dein|deine) )(?:\\p{L}*lehrer(?:in)?|erzieher(?:in)?|rektor(?:in)?|schulleiter(?:in)?|\\p{L}*trainer(?:in)?|hausmeister(?:in)?)(?: (?:an|am|für|von|in|im|einer|eines|der|des) ${gap(2)}(?:schulmannschaft|${SCHOOL}(?!, (?:auf|in) die)|${CHILDREN}))?`,
    `(?:sozialarbeiter|psycholog|therapeut|betreuer|ärzt|arzt|anwält|anwalt)\\p{L}* (?:für|von) ${gap(1)}${CHILDREN}`,
    'kinder(?:arzt|ärzt|kranken|buch|bücher|psycholog|therapeut|garten(?!kind)|klinik|heim|chor)\\p{L}*|schul(?:arzt|ärzt|zahn|koch|köch|sekretär|begleit|pfarrer|kranken|psycholog|busfahr|sozial|leit|straße|weg \\d|platz)\\p{L}*|jugend(?:amt|trainer|sozial|arbeit|mannschaft|zentrum|richter)\\p{L}*',
    '(?:ihre|seine) (?:schüler|schülerinnen|klasse)',
    `seit(?:dem)? (?:sie|er|ich) ${AGE} (?:jahre alt )?(?:war|wurde)|als (?:sie|er|ich) ${AGE}(?: jahre alt)? (?:war|wurde)`,
    `mit ${AGE}(?: jahren)? (?:baute|lernte|begann|verlor|zog|kam|verließ|schrieb|ging|fing|wollte|war|hatte|\\p{L}+te)`,
    `(?:klein)?kindern|schülern|jugendlichen (?:vor|bei|hilft)`,
    `(?:ihre?|seine?) (?:\\p{L}+ )?(?:zwillinge|kinder|söhne|töchter|sohn|tochter) (?:kommen|gehen|besuchen|kommt|geht|besucht) ${gap(4)}${SCHOOL}`,
    `jahre(?:lang)? (?:an|in|auf) ${gap(2)}${SCHOOL}(?: gearbeitet)?`,
    `(?:dessen|deren) (?:\\p{L}+ )?(?:kind|kinder|kleinkind|sohn|söhne|tochter|töchter|zwillinge|teenager)|teenie-?(?:star|idol)`,
    `(?:ihre?|seine?) (?:jüngste|älteste|kleine)[rs]? (?:ist|wird) ${AGE}`,
    `fuhr (?:\\p{L}+ )?den schulbus`,
    `(?:hat|mit) (?:\\p{L}+ |\\d )?${OWN},? ${AGE}(?: und ${AGE})?`,
    '(?<!(?<!\\p{L})(?:anderen|von|unter|mit|\\d) (?:den |\\p{L}+ )?)(?:kindern|teenagern|\\p{L}*schülern|\\p{L}*klässlern)',
    `(?:neben|nahe|gegenüber|in der nähe|unweit) (?:von )?(?:der|einer|dem|einem) (?:\\p{L}+ )?${SCHOOL}`,
    `(?:sohn|tochter|enkel|enkelin|nichte|neffe) geht in die \\d+[a-f]`,
    `hat \\d (?:töchter|söhne|kinder) im teenageralter|(?:mutter|vater) mit (?:kleinkind|kleinkindern|baby)`,
    '(?:verheiratet|geschieden|verwitwet),? (?:mit |hat |und )?(?:\\d )?kindern?',
    '(?:mutter|vater|mama|papa|eltern|oma|opa) eines (?:\\p{L}+ )?(?:mädchens|jungen|kindes)',
  ],
  minors: [
    'mofa(?:führerschein|prüfung)|parallelklasse|(?:bekommt|kriegt) (?:noch )?(?:\\p{L}+ )?taschengeld|(?:macht|vergisst) (?:\\p{L}+ ){0,2}hausaufgaben',
    `wird (?:\\p{L}+ ){1,3}${TEEN}(?:${ALONE}| und)|(?:wiederholt|besucht) die (?:[5-9]|1[0-3])\\.|mit ${TEEN} (?:die|der) jüngste|auf die (?:sie|er) (?:selbst |auch )?geht`,
    '(?:ein|das|dem|des|als|kleines|noch) kind(?:es)?|kindern?(?! than)|kind(?:lich|isch)\\p{L}*|kleinkind\\p{L}*|kindfrau|\\p{L}+schulkind(?:er)?',
    'minderjährig\\p{L}*|jugendliche\\p{L}*|teenager\\p{L}*|teenies?|kleine[ns]? mädchen|kleiner junge|gymnasiast\\p{L}*|abiturient\\p{L}*|konfirmand\\p{L}*|pubertät\\p{L}*|milchz[äa]hne?',
    '\\p{L}*schüler\\p{L}*|(?:am|aufs|im|vom|zum) gymnasium|(?:[1-9]|1[0-3])\\. klasse|\\p{L}*klässler\\p{L}*|(?:in|besucht) (?:der|die) (?:ober|mittel|unter)stufe|der (?:[5-9]|1[0-3])[a-f]',
    '(?:macht|schreibt|wiederholt) (?:\\p{L}+ ){0,3}(?:abi|abitur|mittlere reife)|(?:lernt|büffelt) fürs abi(?:tur)?|sitzt in der (?:[5-9]|1[0-3])[a-f]',
    '\\p{L}*(?<!hoch|fahr|tanz|sprach|abend|schauspiel|kunst|musik)schul(?!d|t[er]|ung|abschl)\\p{L}*',
    `${AGE}[ -]*(?:jährig\\p{L}*(?! erfahrung)|jahre (?:alte?[rnms]?|junge?[rnms]?)(?!\\p{L}))|(?:alter|aged?)[ :=]*${AGE}`,
    `(?<!(?<!\\p{L})(?:seit|nach|vor|für|über|in|etwa|schon|mehr als) )${TEEN} jahre${ALONE}`,
    `(?:ist|bin|wirkt wie|sieht aus wie|erst|gerade|knapp|wurde|wird) (?:erst |gerade |noch |knapp |vor \\p{L}+ )*${AGE}(?:${ALONE}| und| aber| geworden| jahre${ALONE})|${TEEN} geworden`,
    `(?:mädchen|mädel|junge|bub|knabe|tochter|sohn) (?:von|mit) ${TEEN}(?: jahren)?|mit (?:ihren|seinen|meinen) (?:zarten )?${TEEN}(?: jahren)?(?! (?:berufs)?erfahrung)|${TEEN}\\.? geburtstag`,
    '(?:unter|noch (?:nicht|keine)|bald|erst (?:\\p{L}+ ){0,2}) ?18(?! \\p{L})|wird (?:\\p{L}+ ){1,3}18|(?:noch )?nicht (?:volljährig|erwachsen|mündig)|wird (?:\\p{L}+ |\\d ){1,4}(?:volljährig|mündig)|\\d jahren? bis zur volljährigkeit',
    `(?:geboren|geburt\\p{L}*|jahrgang|baujahr|ausweis|reisepass|pass)[^.;]{0,20}?${YEAR}|(?:ausweis|pass)[^.;]{0,14} ${TEEN}${ALONE}`,
    `(?:bald|jetzt|nun|inzwischen) ${TEEN}(?:${ALONE}| und)|internat|bis (?:\\p{L}+ ){1,3}(?:volljährig|erwachsen)`,
    `${TEEN} (?:sommer|winter|lenze)|klassen? übersprungen|hausarrest`,
    `mit ${TEEN} (?:\\p{L}+ )?(?:noch|schon|bereits)|${YEAR} geboren`,
    `(?:geburtsdatum|geboren am)[^;]{0,8}${YEAR}|darf (?:erst )?(?:\\p{L}+ |\\d ){0,3}wählen`,
    `(?:als|seit) (?:sie|er|ich|du) (?:erst )?${AGE}(?: jahre alt)? (?:war|warst|wurde)`,
    `von (?:knapp |gerade |kaum |nur )?${TEEN} jahren(?! (?:berufs)?erfahrung)|(?:geht|kommt) in die (?:[5-9]|1[0-3])\\.|${TEEN} ?j\\.`,
    'ein \\p{L}+es kind|kindergartenkind|internats',
    `(?:geht|kommt|ist) (?:jetzt |noch )?in (?:die|der) (?:[5-9]|1[0-3])[a-f]|kleinen mädchens|körper (?:eines|einer) (?:\\p{L}+ )?(?:mädchens|kindes|jungen|jugendlichen)|(?:vor|prä)?pubertär\\p{L}*`,
    `\\p{L}*kinderstimme|geb\\.?[^.;]{0,14}${YEAR}|(?:nächste|kommende|bald|erst in)[^.;]{0,24}(?:18|achtzehnten)\\.? geburtstag`,
    '(?:verstand|geist|gesicht|stimme|gestalt) eines (?:\\p{L}+ )?kindes|(?:drei|vier|fünf|sech|sieb)zehneinhalb|^u1[0-8]$',
    `macht (?:\\p{L}+ ){0,3}(?:real|haupt)schulabschluss|mit ${TEEN} (?:die|der) beste|ein (?:bub|knabe)`,
  ],
};
