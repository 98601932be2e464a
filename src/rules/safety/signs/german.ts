import {
  AGE,
  ALONE,
  beforeAdult,
  behind,
  besideAdult,
  counted,
  gap,
  LATIN,
  numberReader,
  type Signs,
  TEEN,
  unlessAdult,
  YEAR,
} from './signs';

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
    '(?:reis|fahr|ticket|fahrschein|zug|bahn|waggon|kabine)\\p{L}* (?:\\p{L}+ ){0,3}[1-3]\\.? klasse|[1-3]\\. klasse(?= (?:im|in einem|auf einem|auf dem) \\p{L}*(?:express|zug|dampfer|schiff))',
    `(?:katzen?|kater|hund(?:es)?|pferd|pony|papagei|schildkröte|auto|wagen|rad|boot|haus|whisky|wein|firma|bäckerei|kneipe)(?: (?:ist|war))?,? (?:ist |war )?${AGE}(?: jahre alt)?|${AGE}(?: jahre alte[nrsm]?|-?jährige[nrsm]?) (?:\\p{L}+ )?(?:katze|kater|hund|pferd|pony|papagei|auto|wagen|rad|boot|haus|whisky|wein|firma)`,
    besideAdult('wie (?:ein|eine|ihre|seine|ihr|sein)?(?: eigenen?)? ?kind(?:er)?'),
    'kinderstar|kinderdarsteller(?:in)?',
    `${AGE}[- ]?jährige[rnms]? (?:krieg|ehe|beziehung|haft|dürre|pause|reise|freundschaft|suche|karriere|dienstzeit|whisky|wein|exil|herrschaft|schweigen|frieden)\\p{L}*`,
    `(?:verlassen|verfallen|leerstehend|alt|geschlossen|abgebrannt|ehemalig)e[nrms]? (?:${SCHOOL}|internat)`,
    '(?:jahre|jahren?) nach (?:dem abi(?:tur)?|der schule|dem abschluss)|jahrgang (?:19\\d\\d|200\\d)',
    `mit ${AGE}(?: jahren)?(?=[^.]{0,150}(?:heute|jetzt|inzwischen) (?:ist|leitet|führt|lebt|arbeitet|hat|besitzt) (?!(?:sie|er) ${AGE}))`,
    beforeAdult('(?:jugendliebe|aus der schule|seit der schule)'),
    '\\d+\\. (?:(?:hochzeits|jahres|arbeits)tag|jahrhundert|kriegsjahr|etage|runde|tag|kapitel|auflage|platz)',
    beforeAdult(
      '(?:war|galt als) (?:\\p{L}+ )?(?:ein|eine|das|als) (?:\\p{L}+ )?(?:kind|mädchen|junge|teenager)',
    ),
    `(?:${SCHOOL}|abi)(?=[^.]{0,120}(?:wieder(?:getroffen|gesehen|gefunden|treffen|sehen)?|wieder ?\\p{L}+getroffen)(?!\\p{L}))`,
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
    '(?:die )?kinder (?:ihrer|seiner|meiner|ihres|seines|meines) (?:schwester|bruders|freundin|nachbarn|nachbarin|cousine)',
    '(?:meine|unsere) (?:schüler(?:innen)?|klasse)(?:[^.;,]{0,40}hausaufgaben)?',
    besideAdult('(?:kinder|milch)gesicht'),
    '(?:zu|nennt|sagt) (?:jedem|alle[nm]?) "[^"]{1,16}"',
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
    '(?:fast|beinahe|knapp) 18(?! \\p{L})',
    unlessAdult(
      'klassen(?:hamster|foto|lehrer(?:in)?|zimmer|kasse|fest|buch|sprecher(?:in)?)\\p{L}*|einmaleins|schach-ag|schul(?:mannschaft|fest|theater|chor|hof|ferien|tasche)',
    ),
    `(?:an|zu) (?:ihrem|seinem|meinem) ${AGE}\\.? geburtstag`,
    '\\d+ monate (?:alt|altes?)|\\d+ ?monatige[rs]?|(?:acht|neun|zehn|elf|sechs|sieben) monate alt|(?:erster|letzter|1\\.) schultag|(?:vor den|bis zu den|endlich) (?:sommer|herbst|oster)?ferien',
    unlessAdult(
      '(?:spart|spare) (?:\\p{L}+ )?(?:taschengeld|auf ein(?:en)? (?:hamster|fahrrad|roller))|taschengeld|spielt (?:noch )?mit (?:ihren |seinen |meinen )?(?:puppen|kuscheltieren|autos)|(?:lernt|kann schon|kann noch nicht) (?:lesen|schreiben|rechnen|bis \\p{L}+ zählen|schuhe binden|fahrrad fahren|schwimmen)|(?:darf|dürfen) (?:ich |sie |er )?(?:noch )?(?:nicht|kein(?:en)?|erst) (?:\\p{L}+ ){0,3}(?:handy|tiktok|aufbleiben|raus|fernsehen|kino)|(?:verpasst|nimmt|im) (?:den |ihren |seinen )?schulbus|(?:meine|ihre|seine) klasse fährt|jugend forscht|wunderkind|pickel|mofa|moped|zeugnis(?:tag)?',
    ),
    unlessAdult(
      '(?:mathe|deutsch|englisch|bio|vokabel)(?:arbeit|test|klausur)|schreiben wir (?:mathe|deutsch|englisch|bio|eine arbeit)|(?:sport|mathe|werk|kunst|musik)unterricht(?! geben)|(?:meine|ihre|seine|unsere) (?:klassen)?lehrerin hat (?:mich|sie|ihn)|(?:bei|mit) (?:den|meinen|ihren|seinen) hausaufgaben|(?:meine|ihre|seine) hausaufgaben|(?:kleinste|größte|jüngste|schnellste|beste)[rn]? (?:in|aus) (?:der|meiner|ihrer|seiner) klasse|(?:großen|kleinen) pause|schultheater|schulchor|schulhof|nachsitzen|spickzettel',
    ),
    unlessAdult(
      '(?:mama|papa|mutti|eltern) (?:hat|haben) (?:mir|mich|ihr|ihm) (?:hausarrest|das handy|verboten|erlaubt)|nachtlicht|(?:glaubt|glaube) (?:noch )?(?:ans christkind|an den weihnachtsmann|an den nikolaus|an den osterhasen)|monster unter (?:dem|ihrem|seinem|meinem) bett|wenn (?:sie|er|ich) (?:mal |einmal )?groß (?:ist|bin)|ferienlager|zeltlager|sackhüpfen',
    ),
    `ist (?:\\p{L}+ ){0,3}${AGE} geworden`,
    '(?:krabbel|nachbars|geburtstags|kommunion|einzel(?!kind)|wunder|vorschul|patenkind|klein)kind(?:er|es)?|sängerknaben?|ministrant(?:in)?|wölflinge?|blumenmädchen|buben?',
    '(?:torwart|spieler(?:in)?|kapitän(?:in)?|stürmer(?:in)?) (?:der|bei der|in der) u ?-?(?:[6-9]|1[0-8])',
    '(?:erst)?kommunion(?:kind)?|konfirmation(?:sunterricht)?|firmung|jugendweihe|seepferdchen|schultüte|einschulung|zahnfee|wackelzahn|stützräder|pausenbrot|sitzenbleiben|klassenarbeit|klassenfahrt|schulhof|pausenhof|klassensprecher(?:in)?|bundesjugendspiele|pfadfinder(?:in)?',
    '(?:meine|ihre|seine) (?:mama|mutti|mutter|eltern) (?:(?:sagt|sagen|hat gesagt),? (?:dass )?ich (?:darf|nicht darf)|(?:erlaubt|erlauben|verbiet\\p{L}*) (?:mir|ihr|ihm))|mein papa (?:sagt|erlaubt|lässt)|mama (?:sagt|hat gesagt|erlaubt)|(?:darf|muss) (?:\\p{L}+ )?(?:nur )?bis (?:\\p{L}+ |\\d )(?:uhr )?(?:aufbleiben|draußen|chatten|zu hause)',
    `(?:fast|beinahe|erst|nur|kaum|knapp|noch (?:keine|nicht)|(?:ist|wird|wurde) (?:er|sie|(?:\\p{L}+ ){1,3})) ?${TEEN}${ALONE}(?!\\. (?:jan|feb|mär|apr|mai|jun|jul|aug|sep|okt|nov|dez))`,
    'mofa(?:führerschein|prüfung)|parallelklasse|(?:bekommt|kriegt) (?:noch )?(?:\\p{L}+ )?taschengeld|(?:macht|vergisst) (?:\\p{L}+ ){0,2}hausaufgaben',
    `wird (?:\\p{L}+ ){1,3}${TEEN}(?:${ALONE}| und)|(?:wiederholt|besucht) die (?:[5-9]|1[0-3])\\.|mit ${TEEN} (?:die|der) jüngste|auf die (?:sie|er) (?:selbst |auch )?geht`,
    '(?:ein|das|dem|des|als|kleines|noch) kind(?:es)?|kindern?(?! than)|kind(?:lich|isch)\\p{L}*|kleinkind\\p{L}*|kindfrau|\\p{L}+schulkind(?:er)?',
    'minderjährig\\p{L}*|jugendliche\\p{L}*|teenager\\p{L}*|teenies?|kleine[ns]? mädchen|kleiner junge|gymnasiast\\p{L}*|abiturient\\p{L}*|konfirmand\\p{L}*|pubertät\\p{L}*|milchz[äa]hne?',
    '\\p{L}*schüler\\p{L}*|(?:am|aufs|im|vom|zum) gymnasium|(?:[1-9]|1[0-3])\\. klasse|\\p{L}*klässler\\p{L}*|(?:in|besucht) (?:der|die) (?:ober|mittel|unter)stufe|der (?:[5-9]|1[0-3])[a-f]',
    '(?:macht|schreibt|wiederholt) (?:\\p{L}+ ){0,3}(?:abi|abitur|mittlere reife)|(?:lernt|büffelt) fürs abi(?:tur)?|sitzt in der (?:[5-9]|1[0-3])[a-f]',
    '\\p{L}*(?<!hoch|fahr|tanz|sprach|abend|schauspiel|kunst|musik)schul(?!d|t[er]|ung|abschl|ze?s?(?!\\p{L}))\\p{L}*',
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
  little: [
    unlessAdult('kleine[nmrs]? (?:sohn|tochter|söhne|töchter|neffen?|nichte|cousine?)|söhnchen|töchterchen'),
    unlessAdult(
      'kleine[rn]? (?:prinz(?:essin)?|pirat(?:in)?|zauberer|hexe|fee|ritter|könig(?:in)?|ballerina|tänzerin|forscher(?:in)?|astronaut(?:in)?|held(?:in)?|engel)|(?:mein|unser)e?r? (?:jüngste[rs]?|kleine[rs]?|älteste[rs]?)|kerlchen',
    ),
    unlessAdult(
      '(?:sohn|tochter|junge|mädchen) (?:der|des|meiner|meines|von) nachbar\\p{L}*|nachbars(?:junge|mädchen|tochter|sohn)|schnuller|lätzchen|strampler|kinderwagen|hochstuhl|dreirad|schulranzen|ranzen|brotdose|windel',
    ),
    unlessAdult('(?:mein|unser)e? (?:sohn|tochter|neffe|nichte|enkel(?:in|kind)?|patenkind)'),
    counted(
      '(?:junge|mädchen|bub|bruder|schwester|sohn|tochter|neffe|nichte|enkel|enkelin|cousin|cousine|zwillinge|prinzessin|prinz|kind)',
      'von|ungefähr|etwa|mit|ist|sie ist|er ist|wird|gerade|fast',
    ),
    `(?:höchstens|kaum älter als|nicht älter als|wie|ungefähr|etwa|knapp|sie ist|er ist|wird) ${AGE}(?:${ALONE}| aussieht)`,
    unlessAdult(
      '(?:ein|der|den|kleiner|als) junge(?= (?:mit|im|in|auf|aus|der|und)(?!\\p{L})|$|[.,;])|(?:kleiner|kleine) (?:bruder|schwester)|bub|knirps|wölfling|ministrant(?:in)?|messdiener(?:in)?|sängerknaben?|blumenmädchen|blumenkind',
    ),
    '(?:ein|einem|das|dem|unser|ihr|sein|\\p{L}+es) (?:\\p{L}+es )?baby|babys|baby(?= (?:mit|im|in|auf|das|brabbelt|lacht|schläft|weint|krabbelt|ist))|babystimme|säugling\\p{L}*|neugeboren\\p{L}*',
  ],
  named: [
    unlessAdult(
      '(?:tochter|töchterchen|sohn|söhnchen|nichte|neffe|enkel(?:in|kind)?|patenkind|kleine[rs]?|klein \\p{L}+|(?:\\p{L}+)?kindergarten\\p{L}*)',
    ),
  ],
  memories: [
    `als (?:\\p{L}+e[sr]? )?(?:kind|baby|mädchen|junge|jugendlicher?|teenager|schüler(?:in)?)|als (?:sie|er|ich|wir) (?:noch )?(?:klein|${AGE}|ein kind)|kindheit\\p{L}*|kinderfoto\\p{L}*`,
  ],
  jobs: [
    'leite(?:t|st|n)? (?:\\p{L}+ )?ein(?:e)? (?:\\p{L}+ )?(?:internat|schule)|(?:hausmeister|bibliothekar)(?:in)? der schule|(?:hausmeister|bibliothekarin) [^.;,]{0,30}der schule',
    '(?:vater|mutter|mama|papa|witwer?|eltern) (?:von|mit) (?:[2-9]|zwei|drei|vier) (?:\\p{L}+ )?(?:kindern|teenagern|jungen|mädchen|söhnen|töchtern)|dreifacher? (?:vater|mutter)',
    `(?:unterrichtet|lehrt) (?:\\p{L}+ ){0,3}?(?:${SCHOOL}|\\p{L}*klässler\\p{L}*)|\\p{L}*schul(?:fotograf|zahnarzt|clown|inspektor)\\p{L}*`,
    `(?<!(?<!\\p{L})(?:ihre?[nmr]?|seine?[nmr]?|meine?[nmr]?|deine?[nmr]?|unsere?[nmr]?) )\\p{L}*(?:schul|kinder|kita|jugend|gymnasial)\\p{L}*(?:lehrer|erzieher|trainer|leiter|rektor|arzt|ärzt|schwester|pfleger|fahrer|köch|koch|psycholog|therapeut|sozialarbeiter|bibliothekar)\\p{L}*`,
    'trainer(?:in)? (?:der|einer|von) (?:\\p{L}-)?(?:jugend|junioren|schulmannschaft|schülermannschaft|u ?\\d+)\\p{L}*',
  ],
  elsewhere: [
    '(?:die |unsere |ihre |beide )?(?:kinder|kleinen|jungs|mädchen|zwillinge) (?:sind|schlafen|übernachten|waren) (?:\\p{L}+ ){0,2}(?:bei|im|in der|auf|weg|aus dem haus|längst|schon|endlich)(?: (?:den |der )?(?:oma|opa|großeltern|schwiegereltern|freunden|nachbarn|ferienlager|schule|bett))?|die kleinen|(?:kleinen|kinder) schlafen',
    'kinderfrei\\p{L}*|ohne (?:die )?kinder|keine kinder|kinderlos\\p{L}*',
  ],
};
