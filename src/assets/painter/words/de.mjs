// What the painter understands in German; `en.mjs` says how such a table is read. Endings are joined to the words, and words
// to one another.
export const grammar = {
  spaced: true,
  capitals: true,
  before: true,
  accents: true,
  unitsFirst: true,
  after: '(?:e[rsnm]?|n|s)?',
  many: /^e$/,
  endings: {
    woman: /(?:in(?:nen)?|frau)$/,
    man: /(?:er|ist|or|mann|loge|eur|naut|arzt|koch|pilot|wirt|soldat|student)$/,
  },
  articles: {
    woman: /(?:^| )(?:eine|einer|die|meine)(?: |$)/,
    man: /(?:^| )(?:ein|einen|einem|der|mein)(?: |$)/,
  },
  like: /(?<!\p{L})wie(?: eine?[nmrs]?)?(?: \p{L}+)? §/u,
  headed: /§ (?:auf|um|über) (?:dem|den|ihrem|seinem|ihren|seinen) kopf/,
  held: /(?:hält|trägt)(?: \p{L}+)? §[^,]{0,9}(?:arm|hand)|§ (?:unter[m ]|in |um )[^,]{0,9}(?:arm|hand|händen|hals)/u,
  carries: /(?<!\p{L})(?:hält|haltend|trägt|tragend|reitet|reitend)(?!\p{L})/gu,
};

export const people = {
  skins: ['fair', 'fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown'],
  hairs: ['#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#D9B270', '#B5562F'],
  irises: ['#4E7FA8', '#5E8272', '#5A3A28', '#7A8A9A'],
};

export const breaks =
  'und|mit|der|die|das|den|dem|welche*|trägt|tragend|trage|in|im|am|an|auf|unter|vor|hinter|bei|beim|während|aber|hält|aus|hat|steht|sitzt|sitzend|liegt|neben|über|zwischen|von|vom|wie|wo|nach|durch|plus|sowie';
export const not = 'kein|keine*|nicht|ohne|nie|niemals|hasst|verlor|statt|anstelle';
export const small =
  'ein|eine|einen|einem|einer|eines|des|zu|zum|zur|es|ich|wir|du|euch|mein*|dein*|unser*|sehr|ganz|ziemlich|etwas|leicht|wirklich|so|eher|auch|nur|noch|schon|gerade|immer|als|für|zwei|drei|ist|sind|war|bin|arbeitet als|von beruf|charakter|figur|bild|porträt|portrait|foto|zeichnung|avatar|anime|realistisch|schön|hübsch|süß|attraktiv|gutaussehend|elegant|klein|groß|riesig|winzig|niedlich|majestätisch|magisch|legendär|weise|klug|mutig|wild|echt|typisch|flauschig|gemütlich|viel|viele|ihm|gebürtig*|stämmig aus|namens|im alter';
export const sayings =
  'einsamer wolf|einsame wölfin|alter hase|alte hasen|schwarzes schaf|dickes fell|bücherwurm|leseratte|frechdachs|angsthase|partylöwe|glückspilz|wie hund und katze|bärenhunger|bärenstark|löwenherz|katzensprung|katzenauge*|adlerauge*|hundemüde|fuchsteufelswild|schlauer fuchs|alter fuchs|wasserratte|schmusekatze|naschkatze|mein kater|hab einen kater|einen kater|hat einen vogel|wolf im schafspelz|guter geist|teamgeist|freigeist|kampfgeist|geisterfahrer|schutzengel|engelsgesicht|engelsgeduld|feenhaft|geistreich|begeistert|blaues blut|graue maus|goldenes herz|herz aus gold|grüner daumen|grünen daumen|trockener humor|trockenen humor|schwarzer humor|schwarzen humor|alter freund|alter schulfreund|alte freundin|alte schulfreundin|alte schule|alten schule|alter bekannter|rote faden|roten faden|muskelkater|spaßvogel|pechvogel|paradiesvogel|galgenvogel|rampensau|zugpferd|arbeitstier|faultier mensch|hahn im korb|neidhammel|streithahn|brummbär|tanzbär|kuschelbär|platzhirsch|schneeweiß im kopf|fernweh|heimweh|frühaufsteher*|ente im|in die kamera|zur kamera|kameraperspektive|ein paar graue haare|erste graue haare|grauen strähnen|löwenmähne';
export const keepers =
  'trainer|trainerin|züchter|züchterin|dompteur|dompteurin|jäger|jägerin|halter|halterin|liebhaber|liebhaberin|freund|freundin|reiter|reiterin|fan|flüsterer|arzt|kostüm|maske|tattoo|frau|mann|ohren|schwanz';
export const company =
  'mit|hält|streichelt|umarmt|trägt|arm|schoß|schulter|schultern|neben|füttert|sein|seine|seinem|seinen|ihr|ihre|ihrem|ihren|daneben|begleitet';
export const copulas = 'ist|sind|war|bin';

export const persons = {
  woman:
    'frau|frauen|dame|mädchen|mädel|königin|prinzessin|hexe|kellnerin|schauspielerin|oma|omi|großmutter|*frau|*dame|mama|mutti|zauberin|göttin|nonne|meerjungfrau|braut|tante|ballerina|greisin|freundin|heldin|*helferin|*macherin|*arbeiterin|*führerin|*leiterin|*händlerin|*meisterin|*fegerin|*fahrerin|*bauerin|*pflegerin|*verkäuferin|*künstlerin',
  man: 'mann|männer|herr|kerl|typ|könig|prinz|kellner|schauspieler|opa|opi|großvater|*mann|papa|zauberer|butler|mönch|gott|greis|onkel|bräutigam|bursche|held|kumpel|macker|vati|*helfer|*macher|*arbeiter|*führer|*leiter|*händler|*meister|*feger|*fahrer|*bauer|*pfleger|*verkäufer|*künstler',
  somebody: 'mensch|person|jemand|erwachsene*|leute',
};
export const genders = { woman: 'sie|ihr*|weiblich', man: 'er|sein*|ihm|ihn|männlich' };
export const others =
  'vater|mutter|eltern|bruder|schwester|freund*|schulfreund*|sohn|tochter|familie|nachbar*|chef|kunden|patient*|gäste*|feinde*|schüler*|menschen|kinder|kollege*|kollegin|publikum|paar|zwillinge';
export const groups =
  'paar|pärchen|zwillinge|familie|band|gruppe|team|freunde|freundinnen|schwestern|brüder|frauen|männer|mädels|jungs|leute|menschen|geschwister|trio|duo';
export const old =
  'alt|älter*|uralt|betagt|senior*|rentner*|pensionier*|oma|omi|opa|opi|großmutter|großvater|greis|greisin|falten|faltig|runzlig|verrentet|im ruhestand';
export const young = 'jung|mädchen|mädel|bursche';
export const middleAged = 'mittleren alters|onkel|tante|mama|papa';
export const ages = {
  units: 'ein/eins|zwei|drei|vier|fünf|sechs|sieben|acht|neun',
  tens: 'zehn|zwanzig|dreißig|vierzig|fünfzig|sechzig|siebzig|achtzig|neunzig',
  decades:
    'teenager|zwanziger/zwanzigern|dreißiger/dreißigern|vierziger/vierzigern|fünfziger/fünfzigern|sechziger/sechzigern|siebziger/siebzigern|achtziger/achtzigern|neunziger/neunzigern',
  and: 'und',
  years: 'jahren?|jahre alt|jährige?[rsnm]?|j\\.?',
  span: 'er|ern',
  since: 'seit|nach|vor|für',
  early: 'anfang|frühe/frühen',
  middle: 'mitte',
  late: 'ende|späte/späten',
};

export const colors = {
  silver: 'silber*|silbern|silbrig|platin*',
  grey: 'grau|*grau|grau meliert|ergraut|angegraut|getigert',
  white: 'weiß|schneeweiß|elfenbein*|gebleicht|cremeweiß|eisbär|polarfuchs|schneeeule|schwan|schimmel',
  black: 'schwarz|pechschwarz|rabenschwarz|tiefschwarz|kohlschwarz|panther|rabe|krähe',
  red: 'rot|knallrot|feuerrot|scharlach*|rubinrot|hellrot|rötlich',
  wine: 'weinrot|bordeaux*|dunkelrot|burgunder*',
  orange: 'orange*|kupfer*|koralle*|apricot|rostrot|lachs*',
  yellow: 'gelb|senfgelb|zitronengelb|*gelb',
  gold: 'gold|golden|goldfarben',
  green: 'grün|smaragd*|dunkelgrün|hellgrün|mintgrün|grünlich|giftgrün|*grün',
  olive: 'olivgrün|moosgrün|oliv|khaki*',
  teal: 'türkis*|petrol*',
  sky: 'hellblau|himmelblau|eisblau|babyblau',
  blue: 'blau|kornblumenblau|königsblau|bläulich|strahlend blau',
  navy: 'dunkelblau|marineblau|nachtblau|navy',
  purple: 'lila|violett|purpur*',
  lilac: 'lavendel*|fliederfarben|flieder',
  pink: 'rosa|pink|rosarot|rosig|magenta',
  brown: 'braun|dunkelbraun|hellbraun|kastanien*|haselnuss*|schokoladenbraun|bronze*|*braun',
  beige: 'beige|creme*|sandfarben|kamelfarben|naturfarben',
};
export const hairColors = {
  blond: 'blond|*blond|goldblond|blondine|sonnengebleicht',
  ginger: 'rothaarig|rotschopf|kupferrot|rotblond',
  brown: 'brünett|braunhaarig|dunkelblond|brünette',
  dark: 'dunkelhaarig|schwarzhaarig',
  silver: 'grauhaarig|weißhaarig|silberhaarig|graumeliert|ergraut',
};
export const eyeColors = { amber: 'bernstein*' };
export const lengths = {
  long: 'lang|hüftlang|wallend|langhaarig|taillenlang',
  short: 'kurz|kurzhaarig|raspelkurz',
  shoulder: 'schulterlang|kinnlang|halblang|bis zu den schultern|bis zur schulter|mittellang',
  dark: 'dunkel|dunkle*|tief',
  light: 'hell|blass|zart',
};
export const builds = {
  slim: 'schlank|dünn|zierlich|hager|schmal|schlaksig|mager|drahtig|grazil|spindeldürr|dürr',
  plump:
    'mollig|dick|rundlich|füllig|korpulent|beleibt|pummelig|dicker bauch|dicken bauch|bierbauch|kugelbauch|übergewichtig|wohlbeleibt|kurvig|fett',
  strong:
    'stark|muskulös|kräftig|breitschultrig|athletisch|durchtrainiert|stämmig|bullig|sportlich|muskeln|breite schultern|breiten schultern|hünenhaft|trainiert',
  tall: 'hochgewachsen|groß gewachsen|großgewachsen|hochaufgeschossen',
  round: 'rundes gesicht|rundem gesicht|runden gesicht|pausbäckig|pausbacken|runde wangen',
};
export const things = {
  hair: 'haar|haare*|*haar|*haare*|mähne|frisur|haarschnitt|schopf|langhaarig|kurzhaarig|schulterlang',
  eyes: 'auge|augen|*augen|*äugig|blick|*blick',
  skin: 'haut|*häutig|teint',
  lips: 'lippen|lippenstift|*lippen',
  fur: 'fell|schuppen|gefieder|federn|pelz|federkleid',
  brows: 'augenbrauen|brauen',
  face: 'gesicht|wangen|wange|nase|kinn|stirn|kopf|backen|züge',
  body: 'körper|figur|hände|händen|hand|arme*|schultern|schulter|beine*|bauch|rücken|schoß|knie|brust',
  tail: 'schwanz|fischschwanz|schwanzflosse|flosse',
};
export const hairStyles = {
  curly:
    'lockig|locken|*locken|gelockt|kraus|dauerwelle|lockenkopf|krauskopf|*lockig|lockenhaar|lockenschopf|lockenmähne',
  wavy: 'wellig|wellen im haar|gewellt|leicht gewellt',
  straight: 'glatt',
  braid: 'zopf|geflochten|flechtzopf|flechtfrisur|*zopf',
  braids: 'zöpfe|zöpfen|flechtzöpfe|cornrows|braids',
  twintails: 'rattenschwänz*|zwei zöpfe*|zwei zöpfen',
  ponytail: 'pferdeschwanz|pferdezopf',
  bun: 'dutt|haarknoten|hochgesteckt|hochsteckfrisur|zusammengebunden*|knoten|hochgebunden',
  bob: 'bob|pagenkopf|pagenschnitt',
  fringe: 'pony|ponyfransen|ponyfrisur',
  afro: 'afro',
  locs: 'dreadlocks|rastazöpfe|rastas|dreads',
  bald: 'glatze|kahl|glatzköpfig|kahlköpfig|kahlrasiert|rasierter kopf|kahler kopf|glatzkopf',
  balding: 'halbglatze|schütteres haar|schütter|haarkranz|geheimratsecken|lichtes haar|stirnglatze',
  tousled:
    'zerzaust|wuschelig|verstrubbelt|strubbelig|stachelig|strubbelhaar|verwuschelt|zottelig|wuschelkopf|struppig',
  back: 'zurückgekämmt|nach hinten gekämmt|zurückgegelt|gegelt',
  crew: 'kurzgeschoren|bürstenschnitt|undercut|millimeterschnitt|kurz geschoren|buzzcut|stoppelhaar',
  pixie: 'pixie|kurzhaarschnitt|pixie-cut|pixieschnitt',
  mohawk: 'irokese*|iro',
};
export const skins = {
  fair: 'porzellan*|hellhäutig|blasse haut|helle haut|nordisch|skandinavisch',
  tan: 'gebräunt|braungebrannt|südländisch|sonnengebräunt|türkisch*|türkischstämmig|arabisch*|griechisch*|latina|latino|wettergegerbt|sonnenverbrannt|marokkanisch|persisch',
  brown: 'indisch*|pakistanisch|indigen|mexikanisch|polynesisch|philippinisch|braunhäutig',
  dark: 'afrikan*|dunkelhäutig|afrodeutsch|schwarzafrikan*|nigerianisch|äthiopisch|jamaikanisch|ghanaisch',
  asian: 'asiatisch*|japanisch*|koreanisch*|chinesisch*|vietnamesisch*|asiate|asiatin|japanerin|japaner',
  olive: 'italienisch*|spanisch*|mediterran|olivfarbene haut',
};
export const glasses = {
  round: 'brille|*brille|brillen|bebrillt|lesebrille|nickelbrille|monokel|brillenträger*',
  square: 'eckige brille|hornbrille|eckigen brille|dicke brille|eckiger brille|dicker brille',
  sun: 'sonnenbrille',
  patch: 'augenklappe|einäugig',
};
export const beards = {
  full: 'bart|vollbart|*bart|bärtig|vollbärtig|rauschebart',
  stubble: 'stoppeln|dreitagebart|stoppelbart|unrasiert|3-tage-bart|bartstoppeln|stoppelig',
  moustache: 'schnurrbart|schnauzer|schnauzbart|oberlippenbart|schnauz',
  goatee: 'ziegenbart|spitzbart|kinnbart',
};
export const marks = {
  freckles: 'sommersprossen|sommersprossig',
  scar: 'narbe|narben|vernarbt|narbig|schmiss',
  soot: 'ruß|rußig|rußverschmiert|ölverschmiert|schmutz|schmutzig|dreckig|dreck|schlamm|verschmiert|ölig|ölflecken|lehm|ton an den|verrußt',
  flour: 'mehl|mehlig|bemehlt|kreidestaub|puderzucker|mehlverschmiert',
  paint: 'farbkleckse*|farbspritzer*|farbe im gesicht|farbflecken|farbverschmiert|farbe an den',
  tattoo: 'tattoo|tätowiert|tätowierung|tattoos|tätowierungen',
  nosering: 'nasenring|nasenpiercing|septum|piercing|nasenstecker|gepierct',
  browring: 'augenbrauenpiercing|lippenpiercing',
  tears: 'tränen|weint|weinend|verweint|schluchzend|heulend',
  rings: 'augenringe*|ringe unter den augen|tränensäcke|übernächtigt|unausgeschlafen',
  dimples: 'grübchen',
  blush: 'errötet|rote wangen|rote backen|rotbackig|roten wangen|rotes gesicht|rotwangig|rosige wangen',
  mole: 'muttermal|leberfleck|schönheitsfleck',
  bandage: 'pflaster|verband|bandage',
};

export const clothes = {
  tee: 't-shirt|tshirt|shirt|top|oberteil',
  polo: 'poloshirt|polohemd|polo',
  sweater: 'pullover|pulli|strickpulli|*pullover|*pulli|norwegerpulli',
  turtleneck: 'rollkragen*|rolli',
  shirt: 'hemd|*hemd|oberhemd',
  blouse: 'bluse|*bluse',
  suit: 'anzug|krawatte|*anzug|schlips|kostüm|dreiteiler',
  tuxedo: 'smoking|frack|mit fliege|schwarze fliege|fliege',
  blazer: 'blazer|sakko|jackett|tweedjacke',
  coat: 'mantel|*mantel',
  trench: 'trenchcoat|trench',
  raincoat: 'regenmantel|regenjacke|ölzeug|friesennerz|ostfriesennerz',
  labcoat: 'kittel|arztkittel|laborkittel|weißkittel',
  scrubs: 'kasack|op-kleidung',
  cloak: 'umhang|kapuzenumhang|kapuzenmantel|kapuze',
  robe: 'robe|talar|zauberrobe|gewand|kutte',
  cape: 'cape|vampirumhang',
  cardigan: 'strickjacke|cardigan',
  vest: 'weste|*weste',
  hoodie: 'hoodie|kapuzenpulli|kapuzenpullover|sweatshirt|kapuzenjacke|kapuzensweatshirt',
  jacket: 'jacke|*jacke|parka|anorak|daunenjacke|bomberjacke|fliegerjacke|pilotenjacke',
  denim: 'jeansjacke|jeanshemd',
  leather: 'lederjacke|motorradjacke|lederkluft|leder',
  fleece: 'fleece*|trainingsjacke|trainingsanzug|jogginganzug',
  jersey: 'trikot|sportkleidung',
  apron: 'schürze|*schürze|kittelschürze',
  overall: 'latzhose|overall|blaumann|arbeitskleidung|arbeitsanzug|arbeitshose|zimmermannskluft',
  dress: 'kleid|*kleid|rock|dirndl|ballkleid|brautkleid',
  kimono: 'kimono|yukata',
  gi: 'judoanzug|karateanzug|gi',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|chinakleid',
  mandarin: 'hanfu|stehkragenjacke|tang-anzug',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'kaftan|abaya|djellaba',
  sari: 'sari',
  poncho: 'poncho',
  armour: 'rüstung|ritterrüstung|harnisch|*rüstung|kettenhemd',
  uniform: 'uniform|*uniform',
  firecoat: 'feuerwehruniform|feuerwehrjacke|feuerwehrkleidung|warnweste|schutzkleidung',
  wetsuit: 'neoprenanzug|taucheranzug|neopren',
  spacesuit: 'raumanzug|weltraumanzug',
  techwear: 'techwear',
  stripes: '~gestreift|ringelshirt|ringelpulli|~streifen|streifenpulli|~geringelt',
  check: 'kariert|flanellhemd|holzfällerhemd|karohemd|karo*|*kariert',
  any: 'kleidung|gekleidet|klamotten|outfit|angezogen',
  tank: 'trägertop|tanktop|ärmellos|unterhemd|muskelshirt|trägershirt',
  chef: 'kochjacke',
};
export const hats = {
  hat: 'hut',
  panama: 'filzhut|panamahut|schlapphut|melone',
  tophat: 'zylinder|zylinderhut',
  cowboy: 'cowboyhut',
  beret: 'baskenmütze|barett',
  beanie: 'wollmütze|strickmütze|pudelmütze|mütze|*mütze|bommelmütze',
  cap: 'kappe|basecap|baseballkappe|käppi|cap',
  driver: 'schirmmütze|polizeimütze|schaffnermütze',
  captain: 'kapitänsmütze|matrosenmütze|elbsegler|prinz-heinrich-mütze',
  straw: 'strohhut|sonnenhut',
  cone: 'reishut|kegelhut',
  wizard: 'zauberhut|hexenhut|spitzhut|spitzer hut|spitzen hut|spitzem hut',
  toque: 'kochmütze|kochhaube',
  crown: 'krone|gekrönt',
  tiara: 'diadem|tiara',
  flowercrown:
    'blumenkranz|kranz im haar|lorbeerkranz|blätterkranz|blätterkrone|kranz aus blättern|blumen auf dem kopf',
  helmet: 'helm|*helm|motorradhelm',
  firehelmet: 'feuerwehrhelm',
  hardhat: 'schutzhelm|bauhelm|bauarbeiterhelm',
  tricorn: 'dreispitz|piratenhut',
  santahat: 'weihnachtsmütze|zipfelmütze|nikolausmütze',
  headphones: 'kopfhörer',
  headband: 'haarband|stirnband|haarreif',
  cloth: 'bandana|kopftuch der oma',
  flower: 'blume im haar|blumen im haar|blüte im haar',
  ribbon: 'schleife im haar|haarschleife|schleife',
  turban: 'turban',
  goggles: 'schutzbrille|schweißerbrille|fliegerbrille',
  catears: 'katzenohren',
  foxears: 'fuchsohren|wolfsohren|tierohren',
  bunny: 'hasenohren|häschenohren',
  horns: 'hörner|hörnern|gehörnt|geweih',
  halo: 'heiligenschein',
  hijab: 'hijab|kopftuch|schleier|verschleiert',
  capback:
    'kappe verkehrt herum|kappe nach hinten|kappe rückwärts|umgedrehte kappe|cap verkehrt herum|cap rückwärts',
  flatcap: 'schiebermütze',
};
export const more = {
  scarf: 'schal|halstuch|*schal|*halstuch|tuch',
  earrings: 'ohrring|*ohrringe|ohrringe|creolen',
  pearls: 'perlen|perlenkette|halskette|kette|amulett|anhänger|medaillon',
  pointed: 'spitze ohren|spitzen ohren|elfenohren|große ohren|großen ohren',
  tails: 'neun schwänze|neun schwänzen|neunschwänzig|fuchsschwanz',
  fangs: 'fangzähne|spitze zähne|reißzähne',
  wings: 'flügel|geflügelt',
};
export const has = {
  mug: 'tasse|becher|kaffeetasse|tee|glühwein|kakao|heiße schokolade|kaffeebecher|teetasse|trinkt kaffee|trinkt tee',
  glass: 'weinglas|glas wein|sekt|champagner|cocktail|bierkrug|bier|maßkrug|rotwein',
  camera: 'kamera|fotoapparat',
  guitar: 'gitarre|gitarrist*|ukulele|bass|laute|mandoline',
  violin: 'geige|violine|geiger*|bratsche|violinist*',
  cello: 'cello|cellist*|kontrabass',
  sax: 'saxophon*|saxofon*|klarinette',
  trumpet: 'trompete*|posaune|horn|tuba',
  flute: 'flöte|flötist*|querflöte|oboe',
  drum: 'trommel|schlagzeug*|trommler*|schlagzeuger*',
  piano: 'klavier|flügel spielen|pianist*|keyboard|orgel|am klavier|am flügel',
  accordion: 'akkordeon|ziehharmonika',
  harp: 'harfe|harfenist*',
  sword: 'schwert|säbel|degen|katana',
  bow: 'pfeil und bogen|bogenschütz*|langbogen',
  axe: 'axt|beil|holzfäller*',
  hammer: 'hammer|schmied*',
  wrench: 'schraubenschlüssel|klempner*|zange',
  knife: 'messer|küchenmesser|metzger*|fleischer*',
  spoon: 'löffel|kochlöffel|holzlöffel|schneebesen|nudelholz|schöpfkelle',
  pan: 'pfanne|bratpfanne|topf|kochtopf',
  broom: 'besen|hexenbesen|mistgabel|heugabel|schaufel|spaten|rechen|harke',
  pack: 'rucksack',
  bag: 'tasche|handtasche|umhängetasche',
  bouquet: 'blumenstrauß|rosen|strauß|tulpen',
  flowerhand: 'eine rose|eine blume|eine sonnenblume|eine tulpe',
  lantern: 'laterne|fackel|öllampe',
  candle: 'kerze',
  book: 'buch|bücher|büchern|roman|liest|lesend|lesen|notizbuch|zeitschrift|bücherwurm|leseratte',
  newspaper: 'zeitung|liest zeitung',
  letter: 'brief|umschlag|paket|postbote|briefträger*',
  map: 'schatzkarte|landkarte|karte',
  laptop: 'laptop|computer|bildschirm*|tastatur|monitor*',
  phone: 'handy|smartphone|telefon|selfie',
  brush: 'pinsel|feder|füller|stift|bleistift|kalligrafie*',
  palette: 'palette|malt ein bild',
  staff: 'stab|gehstock|stock|krückstock|hirtenstab|wanderstock',
  wand: 'zauberstab',
  mic: 'mikrofon|mikro',
  telescope: 'teleskop|fernrohr|fernglas',
  magnifier: 'lupe',
  stethoscope: 'stethoskop',
  umbrella: 'regenschirm|schirm|sonnenschirm',
  bread: 'brot|brötchen|laib|croissant*|brezel*|teig',
  cake: 'kuchen|torte|muffin*|törtchen|plätzchen|kekse*|geburtstagskuchen',
  fish: 'einen fisch|fischverkäufer*|fischhändler*|einem fisch',
  basket: 'korb|obstkorb|äpfel*|gemüse|obst|eier|apfel|ernte',
  icecream: 'eiswaffel|eis am stiel|eiscreme|eistüte',
  ball: 'ball|basketball|basketballer*|handball',
  football: 'fußball|fußballer*|torwart|torwartin|torhüter*',
  racket: 'tennisschläger|tennisspieler*|schläger',
  surfboard: 'surfbrett|surfer*|snowboard*|surfboard',
  skateboard: 'skateboard*|skater*',
  dumbbell: 'hantel*|gewichtheber*|bodybuilder*',
  whistle: 'trillerpfeife|schiedsrichter*',
  knitting: 'strickt|strickend|stricken|stricknadeln|häkelt|wollknäuel|strickzeug',
  scissors: 'schere|friseur*|schneider*|frisör*',
  rod: 'angel|angler*|angelrute|angelt|angeln',
  balloon: 'luftballon*|ballon',
  gift: 'geschenk|päckchen',
  crystalball: 'kristallkugel|wahrsager*',
  motorbike: 'motorrad|moped|vespa|mofa|roller',
};

export const kinds = {
  dragon: 'drache|drachen|drachin|*drache',
  dinosaur: 'dinosaurier|dino|t-rex|saurier',
  fox: 'fuchs|füchsin|*fuchs',
  wolf: 'wolf|wölfin|werwolf|husky|~kojote',
  dog: 'hund|hündin|welpe|hündchen|schäferhund|labrador|golden retriever|retriever|pudel|dackel|mops|dalmatiner|dogge|terrier|beagle|spaniel|collie|corgi|bernhardiner|rottweiler|chihuahua|windhund|mischling|*hund|boxerhund|schnauzer hund|berner sennenhund',
  cat: 'katze|kater|kätzchen|*katze|*kater|mieze|siamkatze',
  tiger: 'tiger|tigerin',
  lion: 'löwe|löwin',
  leopard: 'leopard|leopardin|jaguar|gepard|~panther|~luchs|~puma|schneeleopard',
  rabbit: 'hase|kaninchen|häsin|häschen|*hase|*kaninchen',
  bear: 'bär|bärin|*bär|teddy|grizzly',
  panda: 'panda|pandabär|großer panda',
  raccoon: 'waschbär|~dachs|marderhund|~roter panda|~kleiner panda|~dächsin',
  otter: 'otter|fischotter|~robbe|~seehund|~biber|~walross|~marder|~wiesel|~frettchen|~seelöwe',
  mouse: 'maus|ratte|hamster|meerschweinchen|mäuschen|*maus|feldmaus',
  squirrel: 'eichhörnchen|streifenhörnchen',
  hedgehog: 'igel|~stachelschwein',
  koala: 'koala*',
  monkey: 'affe|äffchen|schimpanse|gorilla|orang-utan|~faultier|äffin|*affe',
  pig: 'schwein|ferkel|wildschwein|eber|sau',
  cow: 'kuh|stier|bulle|ochse|kalb|büffel|~bison|~yak|~minotaurus',
  sheep: 'schaf|lamm|widder|schäfchen',
  goat: 'ziege|ziegenbock|steinbock|zicklein',
  deer: 'hirsch|reh|rentier|elch|kitz|rehkitz|~antilope|~gazelle',
  horse: 'pferd|hengst|stute|fohlen|~esel|schimmel|~zebra|~maultier|*pferd|wallach',
  unicorn: 'einhorn|~pegasus',
  elephant: 'elefant|elefantin|mammut',
  penguin: 'pinguin',
  bird: 'vogel|rabe|krähe|spatz|taube|möwe|elster|amsel|meise|rotkehlchen|schwalbe|kanarienvogel|~kolibri|star der vogel|nachtigall|dohle|vögelchen|*vogel',
  parrot: 'papagei|kakadu|wellensittich|ara|~tukan',
  duck: 'ente|gans|~schwan|küken|~flamingo|~storch|~reiher|~pelikan|entlein|~kranich',
  chicken: 'huhn|henne|hahn|~truthahn|~pfau|gockel',
  eagle: 'adler|falke|habicht|~greif|~phönix|geier|bussard|~phoenix',
  owl: 'eule|uhu|kauz|schneeeule|*eule|käuzchen',
  frog: 'frosch|kröte|laubfrosch|unke',
  turtle: 'schildkröte',
  snake: 'schlange|kobra|python|~eidechse|~gecko|~chamäleon|~leguan|~salamander|~molch',
  crocodile: 'krokodil|alligator',
  shark: 'hai',
  whale: 'wal|delfin|delphin|orca|schwertwal|blauwal',
  octopus: 'krake|oktopus|~tintenfisch|~qualle|~kalmar',
  robot: 'roboter|androide*|android|cyborg|maschine|robo*',
  alien: 'alien|außerirdische*|marsmensch',
  elf: 'elf|elfe|elfin|elb|elbin|halbelf|waldelfe|halbelfe|elfenkrieger*',
  vampire: 'vampir*',
  ghost: 'geist|gespenst|geisterfrau|phantom',
  angel: 'engel|erzengel|walküre|*engel',
  demon: 'dämon*|teufel*|teufelin|sukkubus|kobold des',
  fairy: 'fee|waldfee|nymphe|*fee',
  mermaid: 'meerjungfrau|nixe|wassermann|sirene',
  foxspirit: 'fuchsgeist|fuchsfrau|neunschwänziger fuchs|kitsune|fuchsdämonin|fuchsmädchen',
  genie: 'dschinn|flaschengeist|dschinni',
  orc: 'ork|troll|goblin|oger|orkin|trollin|riese aus',
  dwarf: 'zwerg|zwergin|wichtel|gartenzwerg|hobbit|kobold|gnom',
  zombie: 'zombie|untoter|untote|frankenstein',
  llama: 'lama|alpaka',
  calico: 'glückskatze|dreifarbige katze',
  camel: 'kamel|dromedar',
};
export const pets = {
  cat: 'katzen',
  dog: 'welpen',
  chicken: 'hühner|hühnern|hennen',
  bird: 'vögel|vögeln|tauben|raben|krähen',
  rabbit: 'hasen',
  sheep: 'herde|schäfchen',
  duck: 'enten|gänse',
};

export const jobs = {
  student: 'student*|studierende*|studentin*',
  idol: 'idol|popstar|popsängerin',
  teacher: 'lehrer|lehrerin|professor*|dozent*|*lehrer|*lehrerin|schulleiter*|pädagog*|erzieher*|lehrkraft',
  maid: 'dienstmädchen|zimmermädchen|butler|hausmädchen|haushälterin|diener|dienerin',
  knight: 'ritter|ritterin|krieger|kriegerin|paladin|wikinger*|gladiator*|schildmaid|söldner*',
  wizard: 'zauberer|zauberin|magier*|hexe|hexer|hexenmeister|druide|druidin|alchemist*|wahrsager*|*hexe',
  doctor:
    'arzt|ärztin|chirurg*|doktor|tierarzt|tierärztin|zahnarzt|zahnärztin|*ärztin|*arzt|apotheker*|medizinerin|mediziner',
  artist: 'künstler*|maler|malerin|bildhauer*|malt|illustrator*|zeichner*|grafiker*|kalligraf*',
  potter: 'töpfer*|keramiker*|töpferei',
  nurse:
    'krankenschwester|krankenpfleger*|pfleger|pflegerin|sanitäter*|hebamme|altenpfleger*|pflegekraft|notfallsanitäter*',
  chef: 'koch|köchin|küchenchef*|pizzabäcker*|metzger*|fleischer*|sternekoch|sterneköchin|sushimeister|fischverkäufer*',
  singer: 'sänger|sängerin|rapper*|*sängerin|*sänger|rockstar|liedermacher*',
  officeWorker:
    'büroangestellte*|geschäftsmann|geschäftsfrau|buchhalter*|anwalt|anwältin|sekretär*|manager*|banker*|berater*|rechtsanwalt|rechtsanwältin|steuerberater*|politiker*|beamte*|unternehmer*|architekt*|makler*|therapeut*|psycholog*|chefin|angestellte*|sachbearbeiter*',
  judge: 'richter|richterin|staatsanwalt|staatsanwältin',
  shrineMaiden: 'schreinmädchen|schreindienerin|miko|priesterin',
  priest: 'priester|pfarrer|pfarrerin|nonne|mönch|pastor|pastorin|bischof|rabbi',
  detective: 'detektiv*|ermittler*|kommissar*|spion*|privatdetektiv*|geheimagent*|inspektor*',
  pirate: 'pirat|piratin|piraten*|seeräuber*|freibeuter*',
  baker: 'bäcker|bäckerin|konditor*|bäckermeister*|zuckerbäcker*',
  barista: 'barista|kellner|kellnerin|barkeeper*|wirt|wirtin|gastwirt*|barfrau|sommelier*|barmann',
  seller: 'verkäufer*|marktfrau|händler*|krämer*|kassierer*|ladenbesitzer*|kaufmann|kauffrau|gemüsehändler*',
  pilot: 'pilot|pilotin|flugbegleiter*|stewardess|steward',
  driver:
    'fahrer|fahrerin|taxifahrer*|busfahrer*|lkw-fahrer*|fernfahrer*|chauffeur*|lokführer*|schaffner*|trucker*|straßenbahnfahrer*',
  police: 'polizist*|polizei|wächter*|sheriff|wachmann|polizeibeamt*|leibwächter*|türsteher*',
  soldier: 'soldat*|general*|offizier*|feldwebel|kommandant*|veteran*|oberst',
  firefighter: 'feuerwehrmann|feuerwehrfrau|feuerwehr*',
  builder: 'bauarbeiter*|maurer*|dachdecker*|bergmann|bergarbeiter*|kumpel im bergwerk|polier|zimmermann',
  farmer: 'bauer|bäuerin|landwirt*|schäfer*|winzer*|hirte|hirtin|imker*|senner*|sennerin|melker*',
  cowboy: 'cowboy|cowgirl|revolverheld*',
  lumberjack: 'holzfäller|holzfällerin|waldarbeiter*',
  florist: 'florist*|gärtner|gärtnerin|blumenhändler*|landschaftsgärtner*',
  librarian:
    'bibliothekar*|buchhändler*|schriftsteller*|autor|autorin|dichter*|bücherwurm|leseratte|historiker*|philosoph*|übersetzer*|lektor*|archivar*',
  musician:
    'musiker*|gitarrist*|pianist*|geiger*|geigerin|dj|cellist*|schlagzeuger*|saxophonist*|saxofonist*|komponist*|dirigent*|trompeter*|straßenmusiker*',
  scientist:
    'wissenschaftler*|forscher*|chemiker*|erfinder*|ingenieur*|physiker*|biolog*|laborant*|mathematiker*',
  astronomer: 'astronom*|sterngucker*|astrophysiker*|sternwarte',
  astronaut: 'astronaut*|raumfahrer*|kosmonaut*|raumschiffkapitän*|raumpilot*',
  athlete:
    'sportler*|fußballer*|boxer*|läufer*|schwimmer*|tennisspieler*|turner*|kletterer|kletterin|radfahrer*|skifahrer*|basketballer*|ringer|personal trainer*|fitnesstrainer*|gewichtheber*|athlet*|eiskunstläufer*|handballer*|marathonläufer*',
  coach: 'trainer|trainerin|schiedsrichter*|sportlehrer*|fußballtrainer*',
  yogi: 'yogalehrer*|yoga*|yogi',
  surfer: 'surfer|surferin|rettungsschwimmer*|bademeister*',
  diver: 'taucher|taucherin|perlentaucher*',
  samurai: 'samurai|ninja|schwertkämpfer*|assassin*',
  fighter: 'kampfkünstler*|karateka|judoka|kampfsportler*|kickboxer*|karatemeister*',
  royal:
    'könig|königin|prinz|prinzessin|kaiser|kaiserin|herzog*|graf|gräfin|fürst*|adlige*|baron*|pharao*|sultan',
  dancer: 'tänzer|tänzerin|ballerina|schauspieler*|balletttänzer*|model|*tänzerin|*tänzer',
  clown: 'clown|clownin|harlekin|narr|hofnarr|zirkusartist*|pantomime',
  photographer: 'fotograf*|journalist*|reporter*|regisseur*|kameramann|kamerafrau|filmemacher*',
  programmer:
    'programmierer*|hacker*|entwickler*|gamer*|softwareentwickler*|informatiker*|nerd|streamer*|webentwickler*',
  captain: 'kapitän*|matrose|matrosin|seemann|leuchtturmwärter*|seebär|fährmann|steuermann|admiral*|segler*',
  fisher: 'fischer|fischerin|angler*',
  mechanic:
    'mechaniker*|automechaniker*|klempner*|elektriker*|kfz-mechaniker*|hausmeister*|schweißer*|installateur*|schrauber*|monteur*|techniker*',
  carpenter:
    'schreiner*|schmied*|handwerker*|tischler*|schuster*|geigenbauer*|uhrmacher*|zimmerer|steinmetz|schlosser',
  tailor: 'schneider|schneiderin|modedesigner*|friseur*|frisör*|näherin|barbier',
  postman: 'postbote|postbotin|briefträger*|paketbote|kurier|kurierin|fahrradkurier*|zusteller*',
  biker: 'biker|bikerin|motorradfahrer*|punk|punkerin|rocker|rockerin|metalhead',
  archer: 'bogenschütze|bogenschützin|jäger|jägerin|kopfgeldjäger*',
  explorer:
    'entdecker*|abenteurer*|archäolog*|reisende*|wanderer|wanderin|förster*|bergsteiger*|bergführer*|schatzsucher*|ranger|weltenbummler*|pfadfinder*',
  santa: 'weihnachtsmann|nikolaus',
  bride: 'braut',
  imam: 'imam',
};

export const moods = {
  open: 'lacht|lachend|lachen|fröhlich|glücklich|strahlend|strahlt|grinst|grinsend|lebhaft|heiter|gut gelaunt|gutgelaunt|breites lächeln|vergnügt|begeistert|übermütig|freut sich|breites grinsen|breitem grinsen|lustig|lachfalten|jubelnd|lebensfroh',
  half: 'schelmisch|frech|selbstbewusst|verschmitzt|schmunzelt|schmunzelnd|neckisch|zwinkernd|zwinkert|stolz|spitzbübisch|schiefes lächeln|keck|siegessicher|schiefes grinsen|augenzwinkernd|spöttisch',
  soft: 'lächel*|sanft|freundlich|nett|schüchtern|liebevoll|verträumt|gütig|herzlich|lieb|warmherzig|warm|gutmütig|zärtlich|verlegen',
  calm: 'ruhig|gelassen|entspannt|ausgeglichen|nachdenklich|geheimnisvoll|friedlich|besonnen|würdevoll|still|in sich ruhend|zufrieden',
  stern:
    'kühl|ernst|streng|kalt|entschlossen|konzentriert|grimmig blickend|unnahbar|finster|ausdruckslos|hart|abweisend|eiskalt|unfreundlich|skeptisch|cool|stoisch',
  sad: 'traurig|melanchol*|unglücklich|einsam|betrübt|weint|weinend|deprimiert|niedergeschlagen|bedrückt|wehmütig|verzweifelt|enttäuscht|besorgt|schluchzend',
  angry:
    'wütend|zornig|sauer|mürrisch|grimmig|böse|verärgert|aufgebracht|genervt|griesgrämig|schlecht gelaunt|grantig|tobend|stinksauer|missmutig|wutentbrannt',
  tired:
    'müde|erschöpft|schläfrig|übermüdet|gähnt|gähnend|fix und fertig|völlig fertig|verschlafen|ausgelaugt|gelangweilt|kaputt|übernächtigt|unausgeschlafen',
  asleep: 'schläft|schlafend|schlummernd|eingeschlafen|geschlossene augen|geschlossenen augen|döst',
  surprised: 'überrascht|erstaunt|erschrocken|verblüfft|ängstlich|schockiert|staunend|verdutzt|entsetzt',
};

export const yours = 'dein*|steht dir|trägst';
export const both = 'wir beide|wir zwei|uns beide|uns|wir|du und ich|zusammen|gemeinsam|beide|mir|mich';
export const within = 'fenster*|*fenster';
export const places = {
  street:
    'straße|straßen|gasse|*gasse|*straße|stadt|fußgängerzone|bushaltestelle|haltestelle|taxi|gehweg|dorf|haustür|türschwelle|auto|veranda',
  oldtown: 'altstadt|chinatown|kyoto|fachwerk*|historische* altstadt',
  neon: 'neon*|cyberpunk*|futuristische* stadt',
  city: 'großstadt|skyline|wolkenkratzer|hochhäuser|berlin|tokio|paris|new york|hamburg|köln|münchen|london|wien',
  rooftop: 'dachterrasse|dach|balkon|terrasse|dächern|dächer',
  sea: 'meer|strand|küste|ozean|see|insel|wellen|schwimmen|nordsee|ostsee|surf*|deich|klippe*|*strand|düne*|~palme|~palmen',
  lake: 'bergsee|fluss|teich|am see|seeufer|flussufer|bach|wasserfall|ufer|moor|sumpf',
  harbour: 'hafen|boote|pier|leuchtturm|kai|steg|venedig|anleger|kanal',
  mountains: 'berge*|gebirge|alpen|gipfel|wandern|klettern|alm|berg|vulkan|berggipfel|wolkenmeer|bergwiese',
  forest:
    'wald|wälder|dschungel|*wald|~bäume*|~lagerfeuer|~zelt|~zelten|~lager|~zeltlager|regenwald|lichtung|~campingplatz',
  bamboo: 'bambus*',
  park: 'park|parkbank|picknick|spazier*|zoo|bank im park|spielplatz|spazieren',
  blossoms: 'kirschblüte*|blüten|frühling|kirschbäume*',
  garden:
    'garten|gewächshaus|rosengarten|innenhof|hof|obstgarten|schrebergarten|gartenlaube|hinterhof|~moschee',
  meadow:
    'wiese|blumenwiese|hügel|landschaft|auf dem land|aufs land|heide|lavendelfeld*|steppe|savanne|weide',
  sunflowers: 'sonnenblumen|sonnenblumenfeld*',
  field: 'feld|felder*|bauernhof|acker|kornfeld|weizenfeld|scheune|reisfeld*|stall|kuhstall',
  vineyard: 'weinberg*|weinreben|reben|weinstöcke*|trauben|weintrauben',
  snow: 'winter*|verschneit|ski*|schlittschuh*|gletscher|nordpol|schneelandschaft|arktis|antarktis|iglu',
  cabin: 'hütte|blockhütte|holzhütte|berghütte|almhütte|blockhaus|*hütte',
  desert: 'wüste|dünen|oase|sahara|ägypten|pyramide*',
  market:
    'markt|jahrmarkt|weihnachtsmarkt|volksfest|kirmes|stadtfest|dorffest|sommerfest|straßenfest|auf dem fest|riesenrad|freizeitpark|zirkus|nachtmarkt|wochenmarkt|marktstand|rummel|marktplatz|oktoberfest|imbiss*',
  shrine: 'schrein|tempel|torii|pagode',
  castle: 'schloss|burg|königreich|palast|thron|thronsaal|festung|burgmauer',
  church: 'kirche|kathedrale|kapelle|kloster|dom|altar',
  graveyard: 'friedhof|grabstein|grab|gräber|halloween|grabsteine',
  ruins: 'ruine|ruinen|fantasywelt|magische* welt|fantasiewelt',
  cave: 'höhle|kristalle|kristall|grotte|bergwerk|mine',
  underwater: 'unter wasser|unterwasser*|meeresgrund|korallenriff|korallen',
  space: 'weltraum|weltall|galaxie|planet*|kosmos|im all|ins all|mars',
  moon: 'auf dem mond|mondoberfläche|mondlandschaft',
  clouds: 'über den wolken|in den wolken|im himmel',
  bridge: 'raumschiff|raumstation|cockpit',
  deck: 'schiff|deck|segeln|segelschiff|jacht|yacht|boot|kutter|steuerrad|ruderboot|*boot|*schiff',
  stage: 'bühne|konzert|scheinwerfer*|karaoke|disco|theater|nachtclub|tanzclub|oper|jazzclub|*bühne',
  stadium: 'stadion|fußballplatz|basketballplatz|tennisplatz|sportplatz|arena',
  room: 'wohnzimmer|zimmer|zuhause|sofa|zu hause|wohnung|haus|film*|sessel|teppich|daheim|schaukelstuhl|stube',
  fireplace: 'kamin|kaminfeuer|am feuer|ofen in der stube|am kamin',
  bedroom: 'schlafzimmer|bett|schlafanzug|schlafen',
  kitchen:
    'küche|kochen|backen|frühstück*|koche|kochst|kocht|gekocht|backe|backst|backt|gebacken|rezept*|nudeln|spaghetti|soße|schnippel*|herd|backofen|teig|ofen',
  cafe: 'café|kaffeehaus|kaffee|cafe|eiscafé|teestube',
  bar: 'bar|kneipe|cocktail*|wein|bier|~tresen|~theke',
  tavern: 'taverne|wirtshaus|gasthaus|biergarten|schänke|wirtsstube',
  restaurant: 'restaurant|abendessen|kerzenlicht|kerzen|candle-light-dinner',
  bakery: 'bäckerei|backstube|brot|brötchen|konditorei',
  flowershop: 'blumenladen',
  library: 'bibliothek|buchladen|buchhandlung|bücherregal*|bücherei|bücherwurm|leseratte|antiquariat',
  classroom: 'hörsaal|universität|uni|campus|wandtafel|an der tafel|klassenzimmer|tafel|seminarraum',
  office: 'büro|schreibtisch|besprechungsraum|großraumbüro',
  hospital: 'krankenhaus|klinik|praxis|apotheke|arztpraxis|station im krankenhaus',
  workshop: 'werkstatt|schmiede|werkzeug*|hobelbank|*werkstatt|holzspäne|werkbank|sägewerk',
  garage: 'garage|autowerkstatt|kfz-werkstatt',
  studio: 'atelier|galerie|museum|staffelei|studio',
  lab: 'labor|zaubertränke*|zaubertrank|reagenzglas|reagenzgläser*',
  train: 'zug|u-bahn|bahn|bus|letzten zug|letzter zug|letzte zug|nachtzug|straßenbahn|abteil',
  station: 'bahnhof|bahnsteig|gleis|flughafen|busbahnhof|hauptbahnhof',
  gym: 'fitnessstudio|fitness|training|turnhalle|sporthalle',
  dojo: 'dojo|tatami|kampfkunst|teezeremonie',
  hall: 'ballsaal|villa|herrenhaus|hotel|hochzeit|gerichtssaal|festsaal|kronleuchter|gala',
  dungeon: 'kerker|verlies|gruft|keller|gefängnis|gefängniszelle',
  plain:
    'einfarbige* hintergrund|schlichte* hintergrund|weiße* hintergrund|neutrale* hintergrund|graue* hintergrund',
};
export const times = {
  night:
    'nacht|nachts|nächtlich|mitternacht|mond*|sterne|sternen*|heute nacht|letzten zug|letzter zug|letzte zug|vollmond|sternenhimmel|bei nacht|nachteule|nachtmensch|*nacht|uhr nachts',
  sunset:
    'sonnenuntergang|abend*|dämmerung|sonnenaufgang|goldene stunde|morgendämmerung|morgengrauen|abendrot|uhr früh|vor sonnenaufgang|feierabend',
  day: 'tagsüber|morgens|mittag*|sonnig|sonnenschein|sommer|sommertag*|nachmittag*|tageslicht|sonnentag|am tag|guten morgen|heute morgen|schönes wetter|schönem wetter|vormittag*|sonne|im sommer',
};
export const weathers = {
  storm: 'sturm*|gewitter*|blitz*|unwetter|stürmisch|orkan|donner',
  rain: 'regen*|regnet|verregnet|regnerisch|regenschirm|platzregen|nieselregen|sommerregen|*regen|nass',
  snow: 'schnee*|schneit|geschneit|verschneit|*schnee|schneesturm|schneetreiben|schneeflocken',
  petals: 'blütenblätter*',
  leaves: 'herbst*|herbstlaub|laub|bunte blätter|bunten blättern|fallende blätter',
  fog: 'nebel*|neblig|dunst*|*nebel',
  fireworks: 'feuerwerk*|silvester',
};
