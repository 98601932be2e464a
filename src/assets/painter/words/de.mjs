// What the painter understands in German; `en.mjs` says how such a table is read.
export const grammar = {
  spaced: true,
  before: true,
  accents: true,
  endings: { woman: 'in$' },
  articles: { woman: 'eine|die|einer', man: 'ein|der|einen|einem' },
};

export const people = {
  skins: ['fair', 'fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown'],
  hairs: ['#2B2024', '#4A2E24', '#6B4028', '#8A5A38', '#D9B270', '#B5562F'],
  irises: ['#4E7FA8', '#5E8272', '#5A3A28', '#7A8A9A'],
};

export const breaks =
  'und|mit|der|die|das|welche*|trägt|trage|in|im|am|an|auf|unter|vor|hinter|bei|während|aber|hält|aus|hat|steht|sitzt';
export const not = 'kein|keine*|nicht|ohne|nie|niemals|hasst|verlor|statt|anstelle';

export const persons = {
  woman:
    'frau|frauen|dame|mädchen|mädel|sie|ihr|ihre*|weiblich*|königin|prinzessin|hexe|kellnerin|schauspielerin|oma|großmutter|*frau|*dame|mama|mutti|zauberin|göttin|nonne|meerjungfrau',
  man: 'mann|männer|herr|kerl|typ|junge|er|sein|seine*|ihm|männlich*|könig|prinz|kellner|schauspieler|opa|großvater|*mann|papa|zauberer|butler|mönch|gott',
};
export const others =
  'vater|vaters|mutter|eltern|bruder|schwester|freund*|sohn|tochter|onkel|tante|familie|nachbar*|chef|leute|kunden|patient*|gäste*|feinde*|schüler*|menschen';
export const old =
  'alt|alte*|älter*|betagt*|senior*|rentner*|pensionier*|oma|opa|großmutter|großvater|greis*|fünfzig*|sechzig*|siebzig*|achtzig*|falten|faltig*|runzlig*';

export const colors = {
  silver: 'silber*|silbern*|silbrig*',
  grey: 'grau|graue*',
  white: 'weiß|weiße*|schneeweiß*|elfenbein*',
  black: 'schwarz|schwarze*|pechschwarz*|rabenschwarz*',
  red: 'rot|rote*|knallrot*|feuerrot*|scharlach*|rubinrot*',
  wine: 'weinrot*|bordeaux*|dunkelrot*',
  orange: 'orange*|orangefarben*|kupfer*',
  yellow: 'gelb|gelbe*|senfgelb*',
  gold: 'gold|golden*|goldene*',
  green: 'grün|grüne*|smaragd*|dunkelgrün*|hellgrün*|moosgrün*',
  teal: 'türkis*|petrol*',
  blue: 'blau|blaue*|hellblau*|himmelblau*',
  navy: 'dunkelblau*|marineblau*|nachtblau*',
  purple: 'lila|violett*|lavendel*|purpur*|fliederfarben*',
  pink: 'rosa|pink|pinke*|rosarot*',
  brown: 'braun|braune*|dunkelbraun*|hellbraun*|kastanien*|haselnuss*',
  beige: 'beige*|creme*|cremefarben*|sandfarben*',
};
export const hairColors = {
  blond: 'blond*|*blond|*blonde*|goldblond*',
  ginger: 'rothaarig*|rotschopf|kupferrot*',
  brown: 'brünett*|braunhaarig*',
  dark: 'dunkelhaarig*|schwarzhaarig*',
  silver: 'grauhaarig*|weißhaarig*|silberhaarig*',
};
export const eyeColors = { amber: 'bernstein*' };
export const lengths = {
  long: 'lang|lange*|hüftlang*|wallend*',
  short: 'kurz|kurze*',
  dark: 'dunkel|dunkle*',
  light: 'hell|helle*|blass*',
};
export const things = {
  hair: 'haar|haare*|*haar|*haare*|mähne',
  eyes: 'auge|augen|*augen|*äugig*|blick',
  skin: 'haut|*häutig*|teint',
  lips: 'lippen|lippenstift',
  fur: 'fell|schuppen|gefieder|federn|pelz',
};
export const hairStyles = {
  curly: 'lockig*|locken|*locken|gelockt*|kraus*|krause*',
  wavy: 'wellig*|wellen|gewellt*',
  braid: 'zopf|geflochten*|flechtzopf',
  braids: 'zöpfe|zöpfen|flechtzöpfe*',
  twintails: 'rattenschwänz*|zwei zöpfe*',
  ponytail: 'pferdeschwanz|pferdezopf',
  bun: 'dutt|haarknoten|hochgesteckt*|hochsteckfrisur',
  bob: 'bob|schulterlang*|kinnlang*|pagenkopf',
  fringe: 'pony|ponyfransen',
  afro: 'afro',
  locs: 'dreadlocks|rastazöpfe*|dreads',
  bald: 'glatze|kahl|kahle*|glatzköpfig*|kahlköpfig*',
  tousled: 'zerzaust*|wuschelig*|verstrubbelt*|strubbelig*|wild|wilde*|stachelig*',
  back: 'zurückgekämmt*|nach hinten gekämmt*|zurückgegelt*',
  crew: 'kurzgeschoren*|bürstenschnitt|undercut|millimeterschnitt',
};
export const skins = {
  fair: 'porzellan*',
  tan: 'gebräunt*|braungebrannt*|südländisch*|sonnengebräunt*',
  dark: 'afrikan*|dunkelhäutig*',
  light: 'asiatisch*|japanisch*|koreanisch*',
};
export const glasses = {
  round: 'brille|*brille|brillen|bebrillt*',
  square: 'eckige brille|hornbrille|eckigen brille',
  sun: 'sonnenbrille',
  patch: 'augenklappe|einäugig*',
};
export const beards = {
  full: 'bart|vollbart|*bart|bärtig*',
  stubble: 'stoppeln|dreitagebart|stoppelbart|unrasiert*',
  moustache: 'schnurrbart|schnauzer|schnauzbart|oberlippenbart',
  goatee: 'ziegenbart|spitzbart|kinnbart',
};
export const freckles = 'sommersprossen|sommersprossig*';

export const clothes = {
  tee: 't-shirt|tshirt|shirt',
  sweater: 'pullover|pulli|strickpulli|*pullover|*pulli',
  turtleneck: 'rollkragen*|rolli',
  shirt: 'hemd|*hemd',
  blouse: 'bluse|*bluse',
  suit: 'anzug|krawatte|*anzug',
  tuxedo: 'smoking|frack|mit fliege|schwarze fliege',
  blazer: 'blazer|sakko|jackett',
  coat: 'mantel|*mantel',
  trench: 'trenchcoat|regenmantel',
  labcoat: 'kittel|arztkittel|laborkittel',
  scrubs: 'kasack|op-kleidung',
  cloak: 'umhang|kapuzenumhang|kapuzenmantel',
  robe: 'robe|talar|zauberrobe|gewand',
  cape: 'cape|vampirumhang',
  cardigan: 'strickjacke|cardigan',
  vest: 'weste|*weste',
  hoodie: 'hoodie|kapuzenpulli|kapuzenpullover|sweatshirt|kapuzenjacke',
  jacket: 'jacke|jeansjacke|*jacke|parka|anorak',
  leather: 'lederjacke|motorradjacke',
  fleece: 'fleece*|trainingsjacke|trainingsanzug',
  jersey: 'trikot|sportkleidung',
  apron: 'schürze|*schürze',
  overall: 'latzhose|overall',
  dress: 'kleid|*kleid|rock|dirndl',
  kimono: 'kimono|yukata',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|chinakleid',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'kaftan|abaya',
  sari: 'sari',
  poncho: 'poncho',
  armour: 'rüstung|ritterrüstung|harnisch|*rüstung|kettenhemd',
  uniform: 'uniform|*uniform',
  techwear: 'techwear|raumanzug',
  stripes: 'gestreift*|ringelshirt|ringelpulli',
  check: 'kariert*|flanellhemd|holzfällerhemd',
};
export const hats = {
  panama: 'hut|filzhut|cowboyhut',
  beret: 'baskenmütze|barett',
  beanie: 'wollmütze|strickmütze|pudelmütze|mütze',
  cap: 'kappe|basecap|schirmmütze|baseballkappe',
  straw: 'strohhut|sonnenhut',
  wizard: 'zauberhut|hexenhut|spitzhut|spitzer hut|spitzen hut|spitzem hut',
  crown: 'krone',
  tiara: 'diadem|tiara',
  helmet: 'helm|*helm',
  headphones: 'kopfhörer*',
  headband: 'haarband|stirnband|haarreif',
  flower: 'blume im haar|blumen im haar|blüte im haar',
  ribbon: 'schleife im haar|haarschleife|schleife',
  turban: 'turban',
  catears: 'katzenohren',
  bunny: 'hasenohren|häschenohren',
  horns: 'hörner|hörnern|gehörnt*',
  hijab: 'hijab|kopftuch|schleier',
};
export const more = {
  scarf: 'schal|halstuch|*schal',
  earrings: 'ohrring*|*ohrringe*',
  pearls: 'perlen|perlenkette|halskette|kette',
  pointed: 'spitze ohren|spitzen ohren|elfenohren',
};
export const has = {
  cat: 'katze|kater|kätzchen',
  bird: 'papagei|vogel',
  mug: 'tasse|becher|kaffeetasse|tee|glühwein|kakao|heiße schokolade',
  camera: 'kamera|fotoapparat',
  guitar: 'gitarre',
  sword: 'schwert|säbel|degen|katana',
  pack: 'rucksack',
  bag: 'tasche|handtasche|umhängetasche',
  bouquet: 'blumenstrauß|rosen|strauß',
  lantern: 'laterne|fackel',
  book: 'buch|bücher|büchern|roman',
  staff: 'stab|zauberstab',
  mic: 'mikrofon|mikro',
};

export const kinds = {
  dragon: 'drache|drachen|drachin|*drache',
  fox: 'fuchs|füchsin',
  wolf: 'wolf|wölfin|werwolf',
  dog: 'hund|hündin|welpe',
  cat: 'katze|kater',
  tiger: 'tiger|tigerin',
  lion: 'löwe|löwin|löwen',
  rabbit: 'hase|kaninchen|häsin',
  bear: 'bär|bärin|*bär',
  panda: 'panda*',
  robot: 'roboter*|androide*|android|cyborg|maschine',
  owl: 'eule|uhu|kauz',
  frog: 'frosch|kröte',
  alien: 'alien|außerirdische*|marsmensch',
  elf: 'elf|elfe|elfin|elb|elbin|elben*',
  vampire: 'vampir*',
  ghost: 'geist|gespenst|geisterfrau',
  angel: 'engel',
  demon: 'dämon*|teufel*',
  fairy: 'fee',
  mermaid: 'meerjungfrau|nixe|wassermann',
};

export const jobs = {
  student: 'student*|studierende*',
  idol: 'idol|popstar',
  teacher: 'lehrer|lehrerin|professor*|dozent*',
  maid: 'dienstmädchen|zimmermädchen|butler|hausmädchen',
  knight: 'ritter|ritterin|krieger|kriegerin|paladin',
  wizard: 'zauberer|zauberin|magier*|hexe|hexer|hexenmeister',
  doctor: 'arzt|ärztin|chirurg*|doktor|tierarzt|tierärztin',
  artist: 'künstler*|maler|malerin|bildhauer*',
  nurse: 'krankenschwester|krankenpfleger*|pfleger|pflegerin|sanitäter*',
  chef: 'koch|köchin|küchenchef*',
  singer: 'sänger|sängerin|rapper*',
  officeWorker: 'büroangestellte*|geschäftsmann|geschäftsfrau|buchhalter*|anwalt|anwältin|sekretär*|manager*',
  shrineMaiden: 'schreinmädchen|schreindienerin|miko|priesterin',
  detective: 'detektiv*|ermittler*|kommissar*|spion*',
  pirate: 'pirat|piratin|piraten*|seeräuber*',
  baker: 'bäcker|bäckerin|konditor*',
  barista: 'barista|kellner|kellnerin|barkeeper*|wirt|wirtin',
  pilot: 'pilot|pilotin|flugbegleiter*|stewardess',
  police: 'polizist*|polizei|wächter*|sheriff',
  farmer: 'bauer|bäuerin|landwirt*|schäfer*|winzer*|cowboy',
  florist: 'florist*|gärtner|gärtnerin|blumenhändler*',
  librarian: 'bibliothekar*|buchhändler*|schriftsteller*|autor|autorin|dichter*',
  musician: 'musiker*|gitarrist*|pianist*|geiger*|geigerin|dj',
  scientist: 'wissenschaftler*|forscher*|chemiker*|erfinder*|ingenieur*',
  astronaut: 'astronaut*|raumfahrer*|kosmonaut*|raumschiffkapitän*|raumpilot*',
  athlete: 'sportler*|fußballer*|boxer*|läufer*|schwimmer*|trainer|trainerin',
  samurai: 'samurai|ninja',
  royal: 'könig|königin|prinz|prinzessin|kaiser|kaiserin|herzog*',
  dancer: 'tänzer|tänzerin|ballerina|schauspieler*',
  photographer: 'fotograf*|journalist*|reporter*',
  programmer: 'programmierer*|hacker*|entwickler*|gamer*',
  captain: 'kapitän*|matrose|seemann|fischer|fischerin',
  mechanic: 'mechaniker*|schreiner*|schmied*|handwerker*|tischler*|automechaniker*',
  explorer: 'entdecker*|abenteurer*|archäolog*|reisende*|wanderer|förster*',
};

export const moods = {
  open: 'lacht|lachend*|fröhlich*|glücklich*|strahlend*|grinst|grinsend*|lebhaft*|heiter*|gut gelaunt*',
  half: 'schelmisch*|frech*|selbstbewusst*|verschmitzt*|schmunzel*|neckisch*|zwinker*|stolz*',
  calm: 'kühl*|ruhig*|ernst*|traurig*|melanchol*|streng*|kalt|kalte*|wütend*|müde*|geheimnisvoll*|mürrisch*|grimmig*',
  soft: 'lächel*|sanft*|freundlich*|nett*|schüchtern*|liebevoll*|verträumt*',
};

export const yours = 'dein*|steht dir|trägst';
export const within = 'fenster*|*fenster';
export const places = {
  street: 'straße|straßen|gasse|*gasse|*straße|stadt|fußgängerzone',
  oldtown: 'altstadt|chinatown',
  neon: 'neon*|cyberpunk*|futuristische* stadt',
  city: 'großstadt|skyline|wolkenkratzer|hochhäuser|berlin|tokio|paris|new york',
  rooftop: 'dachterrasse|dach|balkon',
  sea: 'meer|strand|küste|ozean|see|insel|wellen|schwimmen|nordsee|ostsee|surf*',
  lake: 'bergsee|fluss|teich|am see|seeufer',
  harbour: 'hafen|boote|pier',
  mountains: 'berge*|gebirge|alpen|gipfel|wandern|klettern',
  forest: 'wald|wälder|dschungel|*wald|bäume*|lagerfeuer|zelt|zelten|lager|zeltlager',
  bamboo: 'bambus*',
  park: 'park|parkbank|picknick|spazier*|zoo',
  blossoms: 'kirschblüte*|blüten|frühling',
  garden: 'garten|gewächshaus|rosengarten',
  meadow: 'wiese|blumenwiese|hügel|landschaft|auf dem land|aufs land',
  sunflowers: 'sonnenblume*',
  field: 'feld|felder*|bauernhof|weinberg*',
  snow: 'winter*|verschneit*|ski*|schlittschuh*|gletscher',
  desert: 'wüste|dünen|oase',
  market:
    'markt|jahrmarkt|weihnachtsmarkt|volksfest|kirmes|stadtfest|dorffest|sommerfest|straßenfest|auf dem fest|riesenrad|freizeitpark',
  shrine: 'schrein|tempel|torii|pagode',
  castle: 'schloss|burg|königreich|palast|mittelalter*',
  ruins: 'ruine|ruinen|fantasywelt|magische* welt',
  cave: 'höhle|kristall*|grotte|bergwerk',
  space: 'weltraum|weltall|galaxie|planet*|kosmos|im all|ins all',
  bridge: 'raumschiff|raumstation|cockpit',
  deck: 'schiff|deck|segeln|segelschiff|jacht|yacht',
  stage: 'bühne|konzert|scheinwerfer*|karaoke|disco|theater|tanzen|nachtclub|tanzclub',
  room: 'wohnzimmer|zimmer|zuhause|sofa|zu hause|wohnung|haus|kamin|film*',
  bedroom: 'schlafzimmer|bett|schlafanzug|schlafen',
  kitchen:
    'küche|kochen|backen|frühstück*|koche|kochst|kocht|gekocht|backe|backst|backt|gebacken|rezept*|nudeln|spaghetti|soße|schnippel*|herd|backofen|pfanne|teig',
  cafe: 'café|kaffeehaus|kaffee',
  bar: 'bar|kneipe|cocktail*|wein|bier',
  tavern: 'taverne|wirtshaus|gasthaus',
  restaurant: 'restaurant|abendessen|kerzenlicht|kerzen*',
  bakery: 'bäckerei|backstube|brot|brötchen',
  flowershop: 'blumenladen',
  library: 'bibliothek|buchladen|buchhandlung|bücherregal*|bücherei',
  classroom: 'hörsaal|universität|uni|campus|wandtafel|an der tafel',
  office: 'büro|schreibtisch|besprechungsraum',
  hospital: 'krankenhaus|klinik|praxis',
  workshop: 'werkstatt|garage|schmiede|werkzeug*',
  studio: 'atelier|galerie|museum|staffelei',
  lab: 'labor|zaubertränke*',
  train: 'zug|u-bahn|bahn|bus|letzten zug|letzter zug|letzte zug|nachtzug',
  gym: 'fitnessstudio|fitness|training',
  dojo: 'dojo|tatami|kampfkunst|teezeremonie',
  hall: 'ballsaal|villa|herrenhaus|hotel|hochzeit',
  dungeon: 'kerker|verlies|gruft|keller',
  plain: 'einfarbige* hintergrund|schlichte* hintergrund|weiße* hintergrund',
};
export const times = {
  night:
    'nacht|nachts|nächtlich*|mitternacht|mond*|sterne|sternen*|heute nacht|letzten zug|letzter zug|letzte zug',
  sunset: 'sonnenuntergang|abend*|dämmerung|sonnenaufgang|goldene stunde|herbst*',
  day: 'tagsüber|morgens|mittag*|sonnig*|sonnenschein|sommer|sommers|sommertag*|nachmittag*|tageslicht|sonnentag|am tag|guten morgen|heute morgen|schönes wetter|schönem wetter',
};
export const weathers = {
  rain: 'regen*|regnet|verregnet*|regnerisch*|gewitter|sturm|regenschirm|platzregen|nieselregen|sommerregen',
  snow: 'schnee*|schneit|geschneit|verschneit*|*schnee',
  petals: 'blütenblätter*',
  fog: 'nebel*|neblig*|dunst*|*nebel',
  fireworks: 'feuerwerk*',
};
