// What the painter understands in English. Each language has a table like this one: the same names on the left, its own
// words on the right, "|" between them. "*" stands for any letters more, "[oa]" for one of these, and "?" for a letter that may
// miss. What begins with "~" is only like what is drawn for it, or may be elsewhere too. Of two words at one place the longer
// one counts.

/**
 * How the language is put together; what it doesn't have is left out.
 *
 * - `spaced`: words are written apart, and may have `joined` before and `after` behind them; `glued`: others follow at once.
 * - `before`: "red" stands before the coat. `verbLast`: whom a sentence is about is told by what follows (`subject`), as are
 *   those who are only met (`met`) or have something done to them (`object`). `notAfter`: "not" comes last.
 * - `many` ends more than one. `endings`, `articles` and `hers` tell women from men.
 * - `carries`: what is held or worn comes next, or comes before it where the verb is last.
 * - `like`, `held` and `headed`: an animal that somebody is compared with, a hat that isn't on the head, and a scarf that is ("§" is the word itself).
 *   `aged`: what tells women from men in "a forty-year-old".
 * - `accents` make other words, `capitals` all nouns, `letters` are written for one another, `particles` say nothing alone, and
 *   in `unitsFirst` it is five-and-twenty.
 */
export const grammar = {
  spaced: true,
  before: true,
  after: '(?:e?s)?',
  many: /^e?s$/,
  endings: { woman: /^female |(?:woman|lady)$/, man: /man$/ },
  like: /\b(?:like|as)(?: an?| the)?(?: \w+)? §/,
  headed: /§ (?:on|over|around|round) (?:(?:his|her|their|the|its) )?head/,
  held: /\b(?:holding|holds|carrying|carries)(?: (?:an?|the|his|her|their))?(?: \w+)? §|§ (?:under|in|round|around|on) (?:(?:his|her|their|the|one|an) )?(?:arms?|hands?|neck|lap)/,
  carries: /\b(?:holding|holds|carrying|carries|wearing|wears|riding|rides)\b/g,
};

/** How people look of whom nothing is said. */
export const people = {
  skins: ['fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown', 'deep'],
  hairs: ['#241B22', '#4A2E24', '#6B4028', '#8A5A38', '#B5562F', '#D9B270'],
  irises: ['#5A3A28', '#4E7FA8', '#5E8272', '#7A5A30'],
};

/** Ends one thought and begins the next. */
export const breaks =
  'and|with|who|that|which|wearing|wears|in|on|at|under|before|behind|while|but|holding|holds|carrying|carries|from|has|having|looking|sitting|standing|near|by|beside|over|into|inside|outside|through|during|plus';
/** What follows is not there. */
export const not = "no|not|without|never|isn't|doesn't|hates|lost|instead of|free of|minus";
/** They say nothing that could be painted, and what stands after them is still said of the same one. */
export const small =
  "a|an|the|of|is|are|was|am|be|being|i'm|it's|he's|she's|it|its|i|my|me|we|our|you|their|they|this|these|there|some|any|one|two|three|very|quite|rather|really|so|too|as|works as|like a|kind of|sort of|about|around|for|to|or|just|only|also|character|picture|portrait|image|avatar|photo|drawing|illustration|painting|anime|realistic|beautiful|pretty|cute|lovely|sweet|elegant|attractive|handsome|small|little|big|large|huge|giant|tiny|fluffy|majestic|magical|legendary|mythical|mystical|wise|brave|clever|smart|charming|famous|fantasy|medieval|modern|young-looking|wild|typical|classic|natural|lots|many|few|full|covered|type|looks|look|slightly|little bit|bit|super|extremely|named|called|does|all";
/** Sayings that name something else than they mean. */
export const sayings =
  "at the temples|lone wolf|early bird|guinea pig|black sheep|dark horse|underdog|top dog|sly fox|old fox|silver fox|busy bee|social butterfly|party animal|teddy bear|mama bear|papa bear|big cat energy|fish out of water|bull in a china shop|cat person|dog person|cat lover|dog lover|bookworms?|cat's eye|cat eye|cat-eye|eagle eye|eagle-eyed|hawkish|catlike|cat-like|foxy|dragon lady|free spirit|kindred spirit|team spirit|good spirits|high spirits|ghost writer|ghostwriter|guardian angel|angel face|angelic|dead ringer|fairy tales?|fairytale|daredevil|speed demon|wolfish|raining cats and dogs|rain or shine|under the weather|heart of gold|golden heart|green thumb|green fingers|red tape|blue collar|white collar|white lie|black belt|cold hands|thick skin|thick-skinned|sharp tongue|warm heart|warm-hearted|snow white|snowflake tattoo|tiger mom|cash cow|night shift|copycat|tomboy|crow's feet|chicken out|frog in the throat|old friend|old school|old-school|old-fashioned|old money|old soul|old flame|years young|straight face|sea legs|horse sense|workhorse|ski slope nose|looking at the camera|looking into the camera|looks into the camera|facing the camera|at the camera|into the camera|to the camera|for the camera|camera angle|a few grey hairs|a few gray hairs|streaks of grey|a touch of grey|hints of grey|at the top|the top of|on top of|lion's mane";
/** Whoever works with the animal named before is no animal. */
export const keepers =
  'trainer|tamer|hunter|breeder|keeper|lover|owner|sitter|walker|groomer|rider|slayer|whisperer|vet|catcher|lady|fan|enthusiast|herder|expert|girl|boy|person|guy|man|woman|mask|costume|onesie|tattoo|print|statue|figurine|plushie|ears?|tail|eyes?|horns?|cafe|café|shelter|shop|market|clinic|rescue|show|stories|story|books?|films?|movies?';
/** An animal beside these is with somebody. */
export const company =
  'with|and|holding|carrying|cuddling|hugging|petting|stroking|walking|feeding|lap|shoulders?|arms|beside|next to|accompanied by|his|her|their|pet|by his side|by her side';

/** "Is", as in "she is a wolf". */
export const copulas = "is|are|was|am|be|being|i'm|it's|he's|she's";

export const persons = {
  woman:
    'woman|women|lady|girl|gal|wife|queen|witch|princess|waitress|actress|heroine|grandmother|grandma|granny|nana|businesswoman|mum|mom|mother of|sorceress|mermaid|maid|nun|goddess|priestess|miko|bride|ballerina|duchess|empress|stewardess|policewoman|fisherwoman|saleswoman|chick|aunt|auntie|girlfriend|madam|firewoman|sportswoman|cowgirl|swordswoman|spokeswoman|craftswoman|1girl|1woman|1lady|latina',
  man: 'man|men|guy|gentleman|boy|bloke|dude|fella|chap|husband|king|prince|waiter|hero|grandfather|grandpa|granddad|businessman|dad|daddy|wizard|sorcerer|butler|monk|god|groom|duke|emperor|policeman|fireman|fisherman|salesman|uncle|boyfriend|sir|sportsman|cowboy|lad|swordsman|craftsman|postman|mailman|handyman|1boy|1man|1guy|latino',
  somebody:
    'person|human|adult|someone|somebody|individual|grown-up|people|worker|employee|hero|villain|stranger|neighbour|neighbor|citizen',
};
/** They tell what somebody is, and could as well be said of an animal. */
export const genders = {
  woman: "female|feminine|she|she's|she'll|her|hers|herself",
  man: "male|masculine|he|he's|he'll|his|him|himself",
};
/** Somebody else, unless the text begins with them. */
export const others =
  'father|mother|parents?|brother|sister|friends?|son|daughter|family|neighbou?rs?|boss|customers?|patients?|guests?|students|enemies|kids|children|colleagues?|audience|crowd|couple|twins';
export const groups =
  'couple|twins|family|band|group|crowd|team|friends|sisters|brothers|women|men|girls|guys|ladies|gentlemen|people|siblings|lovers|trio|duo';
export const old =
  'old|elderly|aged|senior|ancient|retired|pensioner|grandmother|grandma|granny|nana|grandfather|grandpa|granddad|wrinkled|wrinkles|wrinkly|older|elder';
export const young = 'young|youthful|girl|gal|lad|lass|dude|chick';
export const middleAged = 'middle-aged|middle aged|uncle|auntie|dad|mum|mom';
/** Numbers, and what makes an age of one. */
export const ages = {
  units: 'one|two|three|four|five|six|seven|eight|nine',
  tens: 'ten|twenty|thirty|forty|fifty|sixty|seventy|eighty|ninety',
  decades: 'teens|twenties|thirties|forties|fifties|sixties|seventies|eighties|nineties',
  years: 'years?|yrs?|yo|y/o|year-old|s',
  about: 'aged?|about|around|nearly|almost|over|turning|turned|maybe|approx|circa|roughly',
  early: 'early|just turned',
  middle: 'mid|middle|mid-',
  late: 'late',
};

export const colors = {
  silver: 'silver|silvery|platinum|ash',
  grey: 'gr[ea]y|gr[ea]ying|gr[ea]yish|tabby',
  white: 'white|snow-white|ivory|bleached|off-white|polar bear|arctic fox|snowy owl|snow leopard|swan',
  black: 'black|raven|jet-black|jet black|ebony|pitch-black|panther|panthers|crow',
  red: 'red|scarlet|crimson|ruby|reddish',
  wine: 'burgundy|wine-red|maroon|dark red|plum',
  orange: 'orange|apricot|copper|coral|peach|rust|tangerine',
  yellow: 'yellow|mustard|lemon',
  gold: 'gold|golden',
  green: 'green|emerald|mint|greenish|lime|sage',
  olive: 'olive-green|olive green|khaki green|army green|moss green',
  teal: 'teal|turquoise|cyan|aqua',
  blue: 'blue|sapphire|azure|bluish|cobalt',
  sky: 'sky blue|sky-blue|baby blue|pale blue|light blue|ice blue|icy blue',
  navy: 'navy|dark blue|midnight blue|navy blue|indigo',
  purple: 'purple|violet',
  lilac: 'lilac|lavender|mauve|light purple',
  pink: 'pink|rose-coloured|magenta|fuchsia|hot pink|rosy',
  brown: 'brown|chestnut|chocolate|hazel|brownish|bronze|tawny',
  beige: 'beige|cream|camel|sand-coloured|khaki|tan-coloured|sandy|tan',
};
/** Words that tell of hair by themselves. */
export const hairColors = {
  blond: 'blonde?s?|fair-haired|golden-haired|blonde?-haired|sun-bleached|sunbleached|bleached by the sun',
  ginger: 'ginger|redhead|redheaded|red-haired|auburn|strawberry blonde?|copper-haired',
  brown: 'brunette|brown-haired|dark blonde?|dirty blonde?',
  dark: 'dark-haired|raven-haired|black-haired',
  silver: 'silver-haired|white-haired|gr[ea]y-haired|salt and pepper|salt-and-pepper',
};
export const eyeColors = { amber: 'amber' };
export const lengths = {
  long: 'long|waist-length|flowing|long-haired|hip-length',
  short: 'short|short-haired|cropped',
  shoulder:
    'shoulder-length|shoulder length|to his shoulders|to her shoulders|to the shoulders|medium-length|medium length|chin-length|collarbone-length',
  dark: 'dark|deep',
  light: 'light|bright|pale|fair',
};
export const builds = {
  slim: 'slim|slender|thin|skinny|lean|lanky|petite|gaunt|lithe|willowy|bony',
  plump:
    'plump|chubby|fat|overweight|stout|curvy|round|rotund|big belly|pot belly|heavyset|heavy-set|portly|full-figured|plus-size|obese|tubby',
  strong:
    'strong|muscular|muscles|broad-shouldered|burly|athletic|brawny|buff|beefy|stocky|well-built|sturdy|hulking|ripped',
  tall: 'tall|towering',
  round: 'round face|round-faced|chubby cheeks|chubby-cheeked|full face|moon face',
};
export const things = {
  hair: 'hair|haired|locks|haircut|hairstyle|long-haired|short-haired|shoulder-length',
  eyes: 'eyes?|eyed|irises|gaze|stare',
  skin: 'skin|skinned|complexion',
  lips: 'lips|lipstick',
  fur: 'fur|furred|scales|scaly|feathers|feathered|coat of fur|plumage|mane|coat',
  brows: 'eyebrows?|brows?',
  face: 'face|cheeks?|features|head|nose|chin|forehead|jaw',
  body: 'body|build|figure|hands?|arms?|shoulders?|legs?|feet|belly|chest|back|fingers|lap|knees?',
  tail: 'tail|fish tail|fin',
};
export const hairStyles = {
  curly: 'curly|curls|frizzy|perm|permed|curly-haired|coily|kinky',
  wavy: 'wavy|waves|beach waves',
  straight: 'straight|sleek',
  braid: 'braid|braided|plaits?|plaited',
  braids: 'braids|two braids|cornrows',
  twintails: 'twin tails|twintails|pigtails|twin-tails',
  ponytail: 'ponytail|pony tail',
  bun: 'bun|topknot|top knot|updo|chignon|man bun|hair up|hair tied up|pinned up|tied up|tied back|pulled back',
  bob: 'bob|bob cut|bobbed',
  fringe: 'bangs|fringe',
  afro: 'afro',
  locs: 'dreadlocks|dreads|locs|dreadlocked',
  bald: 'bald|shaved head|hairless|shaven head|clean-shaven head|baldheaded',
  balding: 'balding|receding hairline|half bald|half-bald|thinning hair|bald patch|bald spot',
  tousled: 'messy|tousled|unruly|spiky|dishevelled|disheveled|windswept|shaggy',
  back: 'slicked back|slicked-back|combed back|swept back|gelled|slick|slicked',
  crew: 'buzz cut|crew cut|undercut|shaved sides|buzzcut|military cut|fade',
  pixie: 'pixie cut|pixie haircut|pixie|very short hair|boyish cut',
  mohawk: 'mohawk|mohican|iroquois cut',
};
export const skins = {
  fair: 'porcelain|pale-skinned|fair-skinned|light-skinned|caucasian|albino|scandinavian|nordic',
  tan: 'tanned|sun-kissed|suntanned|latina|latino|hispanic|sunburnt|sunburned|middle eastern|arab|turkish|greek|moroccan|mediterranean|weathered',
  brown:
    'indian|south asian|brown-skinned|pakistani|indigenous|native american|filipino|filipina|polynesian|maori|bangladeshi|sri lankan|hawaiian|mixed-race|biracial|indonesian',
  dark: 'african|dark-skinned|afro-american|african-american|african american|black-skinned|nigerian|ethiopian|kenyan|jamaican|ghanaian|senegalese|papuan',
  asian: 'asian|japanese|korean|chinese|east asian|taiwanese|vietnamese',
  olive: 'olive-skinned|olive skin|olive|spanish|italian',
};
export const glasses = {
  round: 'glasses|spectacles|eyeglasses|specs|reading glasses|monocle',
  square: 'square glasses|rectangular glasses|horn-rimmed|horn-rimmed glasses|thick glasses|thick-rimmed',
  sun: 'sunglasses|shades|aviators',
  patch: 'eyepatch|one-eyed|eye patch',
};
export const beards = {
  full: 'beard|bearded',
  stubble:
    "stubble|unshaven|scruffy|five o'clock shadow|three-day beard|light beard|short beard|stubbly|stubbled|designer stubble",
  moustache: 'moustache|mustache|moustached|mustached|handlebar',
  goatee: 'goatee',
};
/** What a face or an arm bears. */
export const marks = {
  freckles: 'freckles?|freckled|freckly',
  scar: 'scars?|scarred|battle-scarred',
  soot: 'soot|sooty|grime|grimy|ash on|oil stains|oil-smeared|grease|greasy|coal dust|dirt|dirty|muddy|mud|smudged|clay',
  flour: 'flour|floury|powdered sugar|chalk dust',
  paint:
    'paint on|paint-splattered|paint stains|splashes of paint|covered in paint|paint-stained|paint smudges|war paint',
  tattoo: 'tattoos?|tattooed|inked',
  nosering: 'nose ring|nose piercing|septum ring|septum piercing|nose stud|septum|pierced nose',
  browring: 'eyebrow piercing|brow piercing|eyebrow ring|lip ring|lip piercing',
  tears: 'tears|tearful|teary|teary-eyed|crying|cries|weeping|weeps|sobbing',
  rings: 'dark circles|bags under|eye bags|dark rings|tired eyes|sleepless',
  dimples: 'dimples?|dimpled',
  blush:
    'blushing|blush|blushes|flushed|rosy cheeks|red cheeks|red-cheeked|rosy-cheeked|red face|red-faced|sunburnt nose',
  mole: 'mole|beauty mark|beauty spot',
  bandage: 'band-aid|plaster on|bandage|bandaged',
};

export const clothes = {
  tee: 't-shirt|t shirt|tshirt|tee|top|crop top',
  polo: 'polo shirt|polo',
  sweater: 'sweater|jumper|pullover|knitwear|cashmere|knitted sweater|woolly jumper',
  turtleneck: 'turtleneck|polo neck|turtle neck|roll neck|roll-neck',
  shirt: 'shirt|button-down|button-up|dress shirt|collared shirt|hawaiian shirt',
  blouse: 'blouse',
  suit: 'suit|tie|business suit|three-piece|three-piece suit|necktie|pinstripe|pantsuit',
  tuxedo: 'tuxedo|dinner jacket|bow tie|bowtie|tux|tailcoat',
  blazer: 'blazer|sports jacket|tweed|tweed jacket|sport coat',
  coat: 'coat|overcoat|duffle coat|winter coat|fur coat|peacoat|wool coat',
  trench: 'trench coat|trenchcoat|trench',
  raincoat: 'raincoat|rain jacket|oilskin|rain coat|waterproof|anorak|mackintosh',
  labcoat: "lab coat|white coat|doctor's coat|labcoat",
  scrubs: 'scrubs',
  cloak: 'cloak|hooded cape|hooded cloak|hooded',
  robe: 'robes?|wizard robe|toga|gowned',
  cape: 'cape',
  cardigan: 'cardigan',
  vest: 'vest|waistcoat',
  hoodie: 'hoodie|hooded sweatshirt|sweatshirt|hoody',
  jacket:
    'jacket|parka|windbreaker|bomber jacket|puffer jacket|down jacket|bomber|varsity jacket|aviator jacket|flight jacket|pilot jacket|flying jacket',
  denim: 'denim jacket|jean jacket|jeans jacket|denim',
  leather: 'leather jacket|biker jacket|leather|leathers',
  fleece: 'fleece|tracksuit|track suit|track jacket|fleece jacket|sweatsuit|tracksuit top',
  jersey: 'jersey|sportswear|football shirt|basketball jersey|team shirt',
  apron: 'apron|pinafore|aproned',
  overall: 'overalls?|dungarees|coveralls?|boiler suit|jumpsuit|work clothes',
  dress:
    'dress|gown|skirt|sundress|evening gown|ball gown|cocktail dress|wedding dress|wedding gown|summer dress',
  kimono: 'kimono|yukata|hakama|haori',
  gi: 'gi|karate gi|judo gi|karate suit|judogi|samue|judo suit',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|china dress|chinese dress',
  mandarin:
    'tang suit|tang jacket|changshan|mandarin collar|mao suit|hanfu|kung fu suit|nehru jacket|sherwani',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'kaftan|caftan|abaya|thobe|djellaba|kandura|dashiki|boubou|galabeya|kurta',
  sari: 'saree?',
  poncho: 'poncho|serape',
  armour: 'armou?r|chainmail|breastplate|plate armou?r|chain mail|armou?red',
  uniform: 'uniform|epaulettes|military jacket',
  firecoat:
    "firefighter's? gear|turnout gear|bunker gear|fire gear|firefighting gear|firefighter's? uniform|firefighter's? jacket|hi-vis jacket|high-vis|hi-vis",
  wetsuit: 'wetsuit|diving suit|diving gear|wet suit',
  spacesuit: 'space ?suit|spacesuit|astronaut suit',
  techwear: 'techwear|cyber suit|futuristic suit|bodysuit',
  shrine: "shrine maiden's clothes|shrine maiden outfit|miko outfit",
  stripes: 'striped shirt|~stripes|~striped|breton|breton shirt|~stripy',
  check:
    'plaid|flannel|checked shirt|checkered|checked|chequered|tartan|gingham|lumberjack shirt|flannel shirt|plaid shirt',
  any: 'clothes|clothing|outfit|dressed in|clad in|attire',
  tank: 'tank top|vest top|singlet|sleeveless|sleeveless top|sleeveless shirt|undershirt|camisole',
  chef: "chef's jacket|chef's whites|chef jacket|chef whites",
};
export const hats = {
  hat: 'hat',
  panama: 'fedora|trilby|panama hat|bowler|bowler hat|wide-brimmed|wide-brimmed hat|felt hat',
  tophat: 'top hat',
  cowboy: 'cowboy hat|stetson',
  beret: 'beret',
  beanie: 'beanie|woolly hat|knit cap|knitted hat|woollen hat|wool hat|bobble hat|winter hat',
  cap: 'cap|baseball cap|snapback',
  peci: 'fez|kufi|skullcap|songkok|peci',
  keffiyeh: 'keffiyeh|kufiya|shemagh|ghutra',
  eboshi: 'eboshi|gat',
  driver: 'driver cap|peaked cap|police hat',
  captain: "captain's hat|sailor hat|captain hat|captain's cap|naval cap",
  straw: 'straw hat|sun hat|sunhat|sombrero',
  cone: 'conical hat|rice hat|non la|coolie hat',
  wizard: "pointed hat|witch hat|wizard hat|pointy hat|pointed witch hat|witch's hat|wizard's hat",
  toque: "chef's hat|chef hat|toque",
  crown: 'crown|crowned',
  tiara: 'tiara|diadem',
  flowercrown:
    'flower crown|crown of flowers|flower wreath|wreath of flowers|laurel wreath|crown of leaves|leaf crown|wreath|flowers on his head|flowers on her head|flowers on its head',
  helmet: 'helmet|motorcycle helmet|bike helmet',
  firehelmet: "firefighter's? helmet|fire helmet|fireman's helmet",
  hardhat: 'hard hat|hardhat|safety helmet|construction helmet',
  tricorn: 'tricorn|tricorn hat|three-cornered hat|pirate hat',
  santahat: 'santa hat|christmas hat|elf hat|gnome hat',
  headphones: 'headphones|headset|earphones',
  headband: 'headband|hairband|sweatband',
  cloth: 'bandana|headkerchief|kerchief|do-rag|head wrap|headwrap',
  flower:
    'flower in her hair|flower in his hair|hair flower|flowers in her hair|flower behind her ear|flowers in his hair',
  ribbon: 'ribbon|hair bow|bow in her hair',
  turban: 'turban',
  goggles: 'goggles',
  catears: 'cat ears|catgirl|cat girl|nekomimi|cat-eared|catboy',
  foxears: 'fox ears|fox-eared|kemonomimi|wolf ears|dog ears',
  bunny: 'bunny ears|rabbit ears',
  horns: 'horns|horned|antlers',
  halo: 'halo',
  hijab: 'hijab|headscarf|veil|head scarf|veiled|niqab',
  capback: 'backwards cap|cap backwards|cap worn backwards|cap on backwards|cap turned backwards',
  flatcap: 'flat cap|newsboy cap|newsboy hat',
};
export const more = {
  scarf: 'scarf|shawl|neckerchief',
  earrings: 'earrings?|hoops|hoop earrings',
  pearls: 'pearls|pearl necklace|necklace|beads|amulet|pendant|medallion|locket',
  pointed: 'pointed ears|pointy ears|elven ears|elf ears|long ears|big ears|huge ears|large ears',
  tails: 'nine tails|nine-tailed|fox tails?|bushy tail',
  fangs: 'fangs|pointed teeth|sharp teeth',
  wings: 'wings|winged',
};
/** What somebody has with them. */
export const has = {
  mug: 'mug|cup of*|coffee cup|tea|cocoa|hot chocolate|mulled wine|coffee|cup|teacup|drinking tea|drinking coffee|latte',
  glass: 'wine glass|glass of wine|champagne|cocktail|red wine|drink|martini|beer|pint|whisky|whiskey',
  camera: 'camera',
  guitar: 'guitar|guitarist|ukulele|banjo|lute|bass guitar',
  violin: 'violin|violinist|fiddle|viola|fiddler',
  cello: 'cello|cellist|double bass',
  sax: 'sax|saxophone|saxophonist|clarinet',
  trumpet: 'trumpet|trumpeter|trombone|french horn',
  flute: 'flute|flutist|flautist|recorder|panpipes|oboe',
  drum: 'drums?|drummer|tambourine|djembe|bongos?|drumsticks',
  piano: 'piano|pianist|keyboard player|grand piano|organist|synthesizer',
  accordion: 'accordion|accordionist',
  harp: 'harp|harpist',
  sword: 'sword|katana|blade|sabre|rapier|swordsman|swordswoman',
  bow: 'bow and arrows?|archer|longbow|archery|quiver',
  axe: 'axe|ax|lumberjack|hatchet',
  hammer: 'hammer|blacksmith|mallet',
  wrench: 'wrench|spanner|plumber',
  knife: 'knife|cleaver|butcher',
  spoon: 'spoon|wooden spoon|ladle|whisk|rolling pin|spatula',
  pan: 'frying pan|pan|skillet|wok|cooking pot|tortillas?',
  broom: 'broom|broomstick|mop|rake|pitchfork|shovel|spade',
  pack: 'backpack|rucksack',
  bag: 'handbag|shoulder bag|satchel|messenger bag|tote bag|purse',
  bouquet: 'bouquet|bunch of flowers|roses|bunch of roses|daisies|tulips',
  flowerhand: 'single rose|a rose|holding a flower|a sunflower|a tulip|rose in her hand|rose in his hand',
  lantern: 'lantern|torch|oil lamp',
  candle: 'candle|candlestick',
  book: 'books?|novel|reading|reads|diary|notebook|lots of books|magazine',
  newspaper: 'newspaper|reading the paper',
  letter: 'letter|envelope|postman|mailman|mail carrier|parcel',
  map: 'treasure map|map',
  laptop: 'laptop|computer|typing|tablet|three screens|screens|monitors?',
  phone: 'phone|smartphone|mobile phone|cell phone|selfie',
  brush: 'paintbrush|paint brush|calligraphy brush|calligrapher|quill|pen|pencil|brush',
  palette: 'palette|paints|painting a picture',
  staff: "staff|walking stick|cane|shepherd's crook|crook|crutch|stick",
  wand: 'wand|magic wand',
  mic: 'microphone|mic',
  telescope: 'telescope|spyglass|binoculars',
  magnifier: 'magnifying glass',
  stethoscope: 'stethoscope',
  umbrella: 'umbrella|parasol',
  bread: 'bread|loaf|loaves|baguette|croissants?|rolls|dough',
  cake: 'cake|cupcakes?|birthday cake|muffins?|pie|pastries|tart|cookies',
  fish: 'a fish|fishmonger|a big fish|salmon|catch of the day',
  basket: 'basket|fruit basket|apples?|oranges|vegetables|fruits?|harvest|eggs|crate',
  icecream: 'ice cream|ice-cream|icecream|gelato|popsicle',
  ball: 'ball|basketball|volleyball|basketball player',
  football: 'football|soccer ball|footballer|soccer player|goalkeeper',
  racket: 'racket|tennis player|tennis racket|badminton',
  surfboard: 'surfboard|surfer|surfing|surf board|snowboard|snowboarder',
  skateboard: 'skateboard|skateboarder|skater',
  dumbbell: 'dumbbells?|barbell|weightlifter|lifting weights|bodybuilder|kettlebell',
  whistle: 'whistle|referee',
  knitting: 'knitting|knits|knitting needles|crochet|crocheting|ball of yarn',
  scissors: 'scissors|hairdresser|barber|tailor|seamstress',
  rod: 'fishing rod|angler|fishing|fishing pole',
  balloon: 'balloons?',
  gift: 'gift|present|gift box',
  crystalball: 'crystal ball|fortune teller|fortune-teller',
  motorbike: 'motorbike|motorcycle|motor bike|vespa|moped',
};

/** With a head of their own, and beings who look like people but for something. */
export const kinds = {
  dragon: 'dragon|wyvern|dragoness|drake',
  dinosaur: 'dinosaur|t-rex|t rex|tyrannosaurus|velociraptor|dino|triceratops|godzilla',
  fox: 'fox|vixen|arctic fox|fennec',
  wolf: 'wolf|werewolf|she-wolf|~coyote|husky',
  dog: 'dog|puppy|doggy|golden retriever|retriever|labrador|poodle|corgi|beagle|spaniel|terrier|shepherd dog|german shepherd|sheepdog|collie|border collie|dachshund|pug|bulldog|dalmatian|chihuahua|shiba|shiba inu|hound|rottweiler|doberman|bernese|st bernard|mutt|pup|greyhound|schnauzer|pomeranian|great dane',
  cat: 'cat|kitty|kitten|tomcat|tabby|siamese|siamese cat|maine coon|persian cat|house cat|tabby cat',
  tiger: 'tiger|tigress',
  lion: 'lion|lioness',
  leopard: 'leopard|jaguar|cheetah|~panther|snow leopard|~lynx|ocelot|~puma|~cougar',
  rabbit: 'rabbit|bunny|hare|bunny rabbit',
  bear: 'bear|polar bear|grizzly|teddy|grizzly bear',
  panda: 'panda|giant panda|panda bear',
  raccoon: 'raccoon|racoon|tanuki|~badger|~red panda',
  otter: 'otter|sea otter|~seal|~sea lion|~beaver|~walrus|~ferret|~weasel|~mink|~marten',
  mouse: 'mouse|rat|hamster|gerbil|guinea pig|~chinchilla',
  squirrel: 'squirrel|chipmunk',
  hedgehog: 'hedgehog|~porcupine',
  koala: 'koala|koala bear|~wombat',
  monkey: 'monkey|ape|chimp|chimpanzee|gorilla|orangutan|baboon|~lemur|~sloth',
  pig: 'pig|piglet|boar|hog|wild boar|sow',
  cow: 'cow|bull|ox|calf|buffalo|~bison|~yak|~minotaur|water buffalo',
  sheep: 'sheep|lamb|ram|ewe',
  goat: 'goat|billy goat|ibex',
  deer: 'deer|stag|reindeer|moose|elk|fawn|doe|~antelope|~gazelle|roe deer',
  horse: 'horse|stallion|mare|pony|~donkey|~mule|mustang|foal|~zebra',
  unicorn: 'unicorn|~pegasus',
  elephant: 'elephant|mammoth',
  penguin: 'penguin',
  bird: 'bird|raven|crow|sparrow|robin|pigeon|dove|seagull|magpie|blackbird|swallow|canary|songbird|~hummingbird|finch|nightingale|kingfisher|starling|bluebird|jay',
  parrot: 'parrot|macaw|cockatoo|parakeet|~toucan|budgie',
  duck: 'duck|goose|~swan|duckling|~flamingo|~pelican|~stork|~heron|~crane bird',
  chicken: 'chicken|hen|rooster|cockerel|chick bird|~turkey bird|~peacock',
  eagle: 'eagle|hawk|falcon|~griffin|~gryphon|~phoenix|vulture|condor|~firebird',
  owl: 'owl|snowy owl|barn owl',
  frog: 'frog|toad|tree frog',
  turtle: 'turtle|tortoise|sea turtle',
  snake: 'snake|serpent|cobra|python|viper|~lizard|~gecko|~chameleon|~iguana|~salamander|~newt|~axolotl',
  crocodile: 'crocodile|alligator|croc',
  shark: 'shark|great white',
  whale: 'whale|dolphin|orca|narwhal|beluga',
  octopus: 'octopus|~squid|kraken|~jellyfish',
  robot: 'robot|android|cyborg|machine|droid|automaton|mecha',
  alien: 'alien|extraterrestrial|martian',
  elf: 'elf|elven|elvish|half-elf|high elf|wood elf',
  vampire: 'vampire|dracula|vampiress',
  ghost: 'ghost|spirit|phantom|spectre|wraith|banshee',
  angel: 'angel|seraph|archangel|valkyrie',
  demon: 'demon|devil|succubus|imp|demoness|demon lord|incubus|tiefling',
  fairy: 'fairy|sprite|faerie|fae|nymph|dryad',
  mermaid: 'mermaid|merman|siren|mermaids',
  foxspirit:
    'fox spirit|kitsune|nine-tailed fox|nine-tailed fox woman|fox woman|gumiho|fox lady|vixen woman|fox girl|fox demon|huli jing|fox man',
  genie: 'genie|djinn|jinn|djinni|genie woman',
  orc: 'orc|troll|goblin|ogre|hobgoblin|half-orc|orcish|ogress|cyclops',
  dwarf: 'dwarf|gnome|dwarven|hobbit|dwarfish|halfling|leprechaun',
  zombie: 'zombie|undead|frankenstein|ghoul|lich',
  llama: 'llama|alpaca',
  oni: 'oni',
  calico: 'calico|calico cat|tortoiseshell cat',
  camel: 'camel|dromedary',
};
/** Several of them are never whom a text is about. */
export const pets = {
  dog: 'dogs|puppies|huskies|hounds',
  cat: 'cats|kittens',
  bird: 'birds|doves|pigeons|crows|ravens',
  parrot: 'parrots',
  chicken: 'chickens|hens',
  rabbit: 'rabbits|bunnies',
  horse: 'horses|ponies',
  sheep: 'lambs|flock',
  owl: 'owls',
  duck: 'ducks|geese',
};

export const jobs = {
  student: 'university student|college student|student|undergrad|grad student|phd student',
  idol: 'idol|pop star|popstar|k-pop idol|k-pop star',
  teacher: 'teacher|professor|lecturer|tutor|schoolteacher|headmaster|educator',
  maid: 'maid|butler|housekeeper',
  knight: 'knight|paladin|warrior|crusader|warlord|female warrior|shieldmaiden|viking|gladiator|general',
  wizard:
    'wizard|witch|mage|sorcerer|sorceress|magician|warlock|enchantress|druid|necromancer|alchemist|fortune teller',
  doctor: 'doctor|surgeon|physician|vet|dentist|veterinarian|pediatrician|pharmacist|medic|gp',
  artist: 'artist|painter|sculptor|illustrator|paints|sculptress|cartoonist|calligrapher',
  potter: 'potter|ceramicist|ceramist|pottery',
  nurse: 'nurse|paramedic|midwife|caregiver|carer',
  chef: 'chef|cook|sushi chef|head chef|pizzaiolo|pizza maker|sous-chef|butcher|fishmonger',
  singer: 'singer|vocalist|rapper|opera singer|singer-songwriter|rock star|rockstar|diva|mc',
  officeWorker:
    'office worker|businessman|businesswoman|accountant|lawyer|manager|secretary|ceo|banker|consultant|attorney|receptionist|clerk|politician|diplomat|boss lady|executive|economist|therapist|psychologist|architect|real estate agent',
  judge: 'judge|barrister|magistrate',
  shrineMaiden: 'shrine maiden|miko|priestess',
  priest: 'priest|nun|monk|pastor|vicar|bishop|buddhist monk|friar|pope|rabbi',
  detective: 'detective|investigator|sleuth|spy|private eye|secret agent|inspector',
  pirate: 'pirate|buccaneer|corsair|pirate captain',
  baker: 'baker|pastry chef|confectioner|master baker|patissier',
  barista: 'barista|waiter|waitress|bartender|barkeeper|barman|barmaid|innkeeper|sommelier|bar owner',
  seller:
    'shopkeeper|vendor|market seller|salesman|saleswoman|merchant|grocer|greengrocer|street vendor|stallholder|cashier|shop assistant',
  pilot: 'pilot|flight attendant|stewardess|steward|cabin crew|aviator',
  driver:
    'driver|taxi driver|bus driver|truck driver|cab driver|cabbie|chauffeur|trucker|train driver|conductor',
  police:
    'police|police officer|policeman|policewoman|cop|sheriff|guard|security guard|prison guard|officer|bodyguard',
  soldier: 'soldier|marine|sergeant|commander|veteran|mercenary|sniper|lieutenant|colonel',
  firefighter: 'firefighter|fireman|firewoman|fire fighter',
  builder: 'builder|construction worker|bricklayer|mason|roofer|miner|foreman',
  farmer: 'farmer|rancher|shepherd|winemaker|vintner|shepherdess|beekeeper|farmhand|milkmaid|grape picker',
  cowboy: 'cowboy|cowgirl|gunslinger|outlaw',
  lumberjack: 'lumberjack|woodcutter|logger|woodsman',
  florist: 'florist|gardener|flower seller|landscaper|botanist',
  librarian:
    'librarian|bookseller|writer|author|novelist|poet|bookworm|editor|historian|translator|philosopher|archivist|screenwriter',
  musician:
    'musician|guitarist|pianist|violinist|dj|cellist|drummer|saxophonist|trumpeter|composer|flutist|bassist|busker|bard|jazz musician|conductor of an orchestra',
  scientist:
    'scientist|researcher|chemist|inventor|engineer|biologist|physicist|mad scientist|mathematician|geologist',
  astronomer: 'astronomer|stargazer|astrophysicist|astrologer',
  astronaut: 'astronaut|cosmonaut|starship captain|space captain|space pilot|space explorer',
  athlete:
    'athlete|footballer|soccer player|basketball player|boxer|runner|swimmer|trainer|tennis player|gymnast|rugby player|personal trainer|volleyball player|wrestler|bodybuilder|weightlifter|figure skater|skier|climber|cyclist|sprinter',
  coach: 'coach|referee|football coach|basketball coach|pe teacher|sports teacher',
  yogi: 'yoga teacher|yoga instructor|yogi|yoga',
  surfer: 'surfer|surfing|lifeguard|beach bum',
  diver: 'diver|scuba diver|haenyeo|free diver|pearl diver',
  samurai: 'samurai|ninja|ronin|swordsman|swordswoman|assassin|sword master|kunoichi',
  fighter:
    'martial artist|karateka|judoka|karate master|kung fu master|sensei|karate fighter|judo fighter|kickboxer',
  royal:
    'king|queen|prince|princess|emperor|empress|duke|duchess|noble|nobleman|noblewoman|countess|baron|lord|pharaoh|sultan|aristocrat',
  dancer: 'dancer|ballerina|actor|actress|ballet dancer|flamenco dancer|belly dancer|model|dance teacher',
  clown: 'clown|jester|harlequin|circus artist|mime',
  photographer: 'photographer|journalist|reporter|filmmaker|director|cameraman|film director',
  programmer:
    'programmer|hacker|developer|gamer|streamer|coder|software engineer|web developer|game developer|youtuber|nerd|geek',
  captain:
    "ship's captain|sea captain|captain|sailor|skipper|admiral|ferryman|seaman|lighthouse keeper|boatman",
  fisher: 'fisherman|fisherwoman|angler|fisher',
  mechanic: 'mechanic|car mechanic|plumber|electrician|handyman|repairman|technician|welder',
  carpenter:
    'carpenter|blacksmith|craftsman|woodworker|cobbler|shoemaker|luthier|joiner|cabinetmaker|clockmaker|watchmaker|craftswoman|toymaker',
  tailor:
    'tailor|seamstress|fashion designer|dressmaker|hairdresser|barber|hairstylist|stylist|beautician|makeup artist',
  postman: 'postman|mailman|postwoman|mail carrier|delivery driver|courier|delivery man',
  biker:
    'biker|motorcyclist|punk|rocker|metalhead|goth|punk rocker|gothic girl|gothic woman|gothic man|gothic guy|gothic lady',
  archer: 'archer|hunter|huntress|bowman|ranger of the north|bounty hunter|robin hood',
  explorer:
    'explorer|adventurer|archaeologist|traveller|traveler|hiker|ranger|mountaineer|park ranger|backpacker|treasure hunter|hiking|forester|mountain guide|nomad',
  santa: 'santa|santa claus|father christmas|mrs claus',
  bride: 'bride',
  imam: 'imam|mullah|sheikh',
};

export const moods = {
  open: 'laugh*|cheerful|happy|grin*|energetic|lively|joyful|beaming|smiling brightly|excited|jolly|delighted|overjoyed|big smile|wide smile|broad smile|bright smile|toothy smile|radiant|bubbly|merry|happily|giggl*|ecstatic|good mood',
  half: 'smirk*|teasing|mischievous|confident|cheeky|playful|wink*|proud|proudly|sly|crooked smile|wry smile|wry|self-assured|smug|cocky|flirty|lopsided grin|half-smile|triumphant',
  soft: 'smil*|gentle|kind|shy|friendly|warm|dreamy|soft|kindly|gently|bashful|tender|good-natured|kind-hearted|warm smile|gentle smile|kind smile|warmly|caring|loving|innocent',
  calm: 'calm|serene|composed|relaxed|peaceful|calmly|tranquil|content|thoughtful|pensive|mysterious|neutral expression|meditating|quiet|dignified|wistful',
  stern:
    'serious|stern|cold|cool|stoic|strict|determined|focused|concentrated|concentrating|expressionless|grim|intense|fierce look|cold expression|aloof|unfriendly|resolute|severe|steely|hard look|deadpan|poker face|tough|intimidating|no-nonsense',
  sad: 'sad|sadly|melanchol*|unhappy|lonely|sorrowful|heartbroken|depressed|gloomy|disappointed|mournful|grieving|blue mood|downcast|miserable|crying|weeping|sobbing|in tears|tearful|worried|anxious|sad eyes|heartbreak',
  angry:
    'angry|furious|grumpy|mad|annoyed|scowl*|enraged|glaring|frown*|irritated|rage|fierce|angrily|livid|bad-tempered|ill-tempered|pissed|hot-tempered|raging|grouchy|hostile',
  tired:
    'tired|exhausted|sleepy|weary|yawning|drowsy|bored|worn out|sleep-deprived|half asleep|hungover|knackered',
  asleep: 'asleep|sleeping|napping|sleeps|dozing|eyes closed|closed eyes|fast asleep|snoozing',
  surprised:
    'surprised|shocked|astonished|amazed|scared|frightened|startled|afraid|terrified|wide-eyed|stunned',
};

/** Said to somebody, of what is theirs. */
export const yours = "your|you wear|you're wearing|you are wearing|suits you|looks good on you";
/** Two are in it: the one who speaks, too. */
export const both =
  'us two|the two of us|us both|both of us|you and me|you and i|we|us|our|together|me and you|with me|over us|above us|showed me|show me|teaching me|teach me|taught me|reading to me';
/** Whoever speaks of it has a roof over them. */
export const within = 'windows?';
export const places = {
  street:
    'streets?|road|alley|sidewalk|downtown|town|shops|shopping|bus stop|crosswalk|taxi|pavement|cobblestones?|porch|doorway|front door|village|doorstep|stoop|car',
  oldtown: 'old town|lantern-lit|chinatown|historic town|old shanghai|pavilion|old quarter|kyoto|hanoi',
  neon: 'neon*|cyberpunk|futuristic city|neon lights',
  city: 'city|skyline|skyscrapers?|tokyo|new york|paris|london|taipei|seoul|berlin|hong kong|metropolis',
  rooftop: 'rooftop|roof terrace|balcony|roof|terrace',
  sea: 'sea|beach|ocean|coast|shore|seaside|island|waves|swim*|surf*|seashore|cliff|cliffs|hawaii|caribbean|bali|~palm trees?|~palms',
  lake: 'lake|river|pond|riverside|riverbank|waterfall|stream|lakeside|swamp|riverbend',
  harbour: 'harbou?r|port|pier|marina|boats|thames|canal|docks?|jetty|lighthouse|venice|quay|wharf|gondola',
  mountains:
    'mountains?|alps|summit|hik*|climb*|mountain top|mountaintop|peaks?|himalayas|pyrenees|sea of clouds|volcano|andes|highlands',
  forest:
    'forest|woods|jungle|~trees|~camping|~campfire|~tent|~camp|~camping trip|rainforest|woodland|~campsite|oak',
  bamboo: 'bamboo|bamboo forest|bamboo grove',
  park: 'park|bench|picnic|a walk|walking the dog|zoo|playground|autumn leaves',
  blossoms: 'cherry blossoms?|sakura|blossoms?|spring|cherry trees?',
  garden: 'garden|greenhouse|rose garden|patio|courtyard|backyard|orchard|~mosque',
  meadow:
    'meadow|flowers|hills?|countryside|wildflowers|flower field|field of flowers|prairie|grassland|savanna|savannah|lavender fields?|steppe',
  sunflowers: 'sunflowers|sunflower field|field of sunflowers',
  field: 'fields?|farm|rice paddies|rice field|ranch|barn|wheat field|pasture|corn',
  vineyard: 'vineyard|vines|grapes|wine country',
  snow: 'snowy*|winter*|ski|skis|skiing|skiers?|ice skating|glacier|north pole|antarctica|arctic|igloo|snowfield|log cabin in the snow',
  cabin: 'cabin|log cabin|wooden hut|hut|cottage|mountain hut|chalet',
  desert: 'desert|dunes|oasis|sahara|pyramids?|egypt|cactus',
  market:
    'market|festival|stalls|fairground|carnival|the fair|funfair|village fair|amusement park|theme park|ferris wheel|night market|bazaar|food stall|circus|christmas market',
  shrine: 'shrine|temple|torii|pagoda',
  castle: 'castle|palace|kingdom|fortress|throne room|throne|battlements',
  church: 'church|cathedral|chapel|monastery|stained glass|abbey|altar',
  graveyard: 'graveyard|cemetery|gravestone|tombstone|grave|haunted|halloween',
  ruins: 'ruins|ancient temple|magical world|fantasy world|ruined castle',
  cave: 'cave|crystals?|grotto|gold mine|old mine|mine shaft|lair',
  underwater: 'underwater|under the sea|coral reef|seabed|ocean floor|bottom of the sea',
  space:
    'stars and planets|galaxy|planet|cosmos|universe|outer space|deep space|in space|into space|through space|space background|mars',
  moon: 'on the moon|moon surface|lunar surface',
  clouds: 'heaven|above the clouds|in the clouds|among the clouds|cloud kingdom',
  bridge: 'spaceship|starship|space station|cockpit',
  deck: 'ship|deck|sailing|yacht|quarterdeck|the helm|helm|boat|sailboat|rowing|rowing boat',
  stage: 'stage|concert|spotlights?|karaoke|theatre|theater|nightclub|dance club|opera house|jazz club',
  stadium:
    'stadium|football pitch|soccer field|basketball court|arena|tennis court|running track|pitch|sports field',
  room: 'living room|room|home|sofa|couch|house|apartment|movie*|at home|armchair|rocking chair|carpet|rug|flat',
  fireplace: 'fireplace|by the fire|hearth|fireside|by the fireplace',
  bedroom: 'bedroom|bed|pyjamas|pajamas|bedtime',
  kitchen:
    'kitchen|cook*|baking|bake|breakfast|recipe|oven|stove|pasta|spaghetti|pancakes?|sauce|chop|chopping|make dinner|making dinner|make lunch|frying|fried egg',
  cafe: 'caf[eé]|coffee shop|coffee|tea house|coffeehouse|teahouse',
  bar: 'bar|pub|cocktails?|wine|whisky|whiskey|beer',
  tavern: 'tavern|inn',
  restaurant: 'restaurant|dinner|candlelight|candles|diner',
  bakery: 'bakery|bread|bakehouse|patisserie',
  flowershop: "flower shop|florist's|flower stall|flower stand",
  library: 'library|bookshop|bookstore|bookshel*|study|lots of books|bookcase|bookworm',
  classroom: 'classroom|lecture hall|university|campus|blackboard|chalkboard|whiteboard',
  office: 'office|desk|meeting room|conference room|office building',
  hospital: 'hospital|clinic|pharmacy|surgery|ward',
  workshop: 'workshop|forge|tools|wood shavings|workbench|smithy|sawmill',
  garage: 'garage|repair shop|car repair',
  studio: 'art studio|studio|atelier|gallery|museum|easel',
  lab: 'lab|laboratory|potions?|test tubes',
  train: 'train|subway|railway|bus|last train|carriage',
  station: 'station|train station|railway station|platform|bus station|airport|bus terminal',
  gym: 'gym|workout|fitness',
  dojo: 'dojo|tatami|martial arts|tea ceremony|tea room',
  hall: 'ballroom|mansion|villa|manor|hotel|wedding|the ball|masked ball|masquerade|chandelier|gala|courtroom',
  dungeon: 'dungeon|prison|crypt|cellar|torches|jail|cell',
  plain:
    'plain background|white background|grey background|simple background|neutral background|blank background',
};
export const times = {
  night:
    'night*|midnight|moon*|starry|stars|after dark|late at night|tonight|last train|night owl|full moon|moonlight|moonlit',
  sunset:
    'sunset|evening|dusk|golden hour|dawn|sunrise|twilight|nightfall|late afternoon|daybreak|before dawn|early morning',
  day: 'daylight|morning|noon|afternoon|sunny|sunshine|sunlight|summer|daytime|sunny day|summer day|midday|nice weather|beautiful weather|bright sun',
};
export const weathers = {
  storm: 'storm*|thunder*|lightning|rough sea|hurricane|tempest|typhoon',
  rain: 'rain*|umbrella|drizzl*|pouring|downpour|wet street',
  snow: 'snow|snowing|snowfall|snowflakes|snowy|blizzard|snowstorm|heavy snow',
  petals: 'petals|falling blossoms',
  leaves: 'autumn*|fall colou?rs|autumn leaves|falling leaves|october',
  fog: 'fog*|mist|misty|haze|hazy',
  fireworks: "firework*|new year's eve",
};
