// What the painter understands in English. Each language has a table like this one: the same names on the left, its own
// words on the right, "|" between them. "*" stands for any letters more. Of two words at one place the longer one counts.

/** Words are written apart, and "red" stands before the coat. */
export const grammar = { spaced: true, before: true };

/** How people look of whom nothing is said. */
export const people = {
  skins: ['fair', 'light', 'light', 'warm', 'olive', 'tan', 'brown', 'deep'],
  hairs: ['#241B22', '#4A2E24', '#6B4028', '#8A5A38', '#B5562F', '#D9B270'],
  irises: ['#5A3A28', '#4E7FA8', '#5E8272', '#7A5A30'],
};

/** Ends one thought and begins the next. */
export const breaks =
  'and|with|who|that|which|wearing|wears|in|on|at|under|before|behind|while|but|holding|carrying|from|has|looking';
/** What follows is not there. */
export const not = "no|not|without|never|isn't|doesn't|hates|lost|instead of|free of";

export const persons = {
  woman:
    'woman|women|female|lady|girl|gal|she|her|wife|queen|witch|princess|waitress|actress|heroine|grandmother|grandma|granny|businesswoman|mum|mom|sorceress|mermaid|maid|nun|goddess|priestess|miko',
  man: 'man|men|male|guy|gentleman|boy|bloke|he|his|him|husband|king|prince|waiter|hero|grandfather|grandpa|businessman|dad|wizard|sorcerer|handsome|butler|monk|god',
};
/** Somebody else, of whom the picture doesn't tell. */
export const others =
  'father|mother|parents?|brother|sister|friends?|boyfriend|girlfriend|son|daughter|uncle|aunt|family|neighbou?rs?|boss|people|customers?|patients?|guests?|students|enemies';
export const old =
  'old|elderly|aged|senior|retired|grandm*|grandf*|grandpa|granny|fifty*|fifties|sixty*|sixties|seventy*|seventies|eighty*|eighties|wrinkled|wrinkles';

export const colors = {
  silver: 'silver*|platinum|ash',
  grey: 'grey*|gray*',
  white: 'white|snow-white|ivory',
  black: 'black|raven|jet-black|ebony',
  red: 'red|scarlet|crimson|ruby',
  wine: 'burgundy|wine-red|maroon',
  orange: 'orange|apricot|copper',
  yellow: 'yellow|mustard|lemon',
  gold: 'gold|golden',
  green: 'green|emerald|olive-green|mint',
  teal: 'teal|turquoise|cyan',
  blue: 'blue|sapphire|azure',
  navy: 'navy|dark blue|midnight blue',
  purple: 'purple|violet|lilac|lavender',
  pink: 'pink|rose-coloured|magenta',
  brown: 'brown|chestnut|chocolate|hazel',
  beige: 'beige|cream|camel|sand-coloured|khaki',
};
/** Words that tell of hair by themselves. */
export const hairColors = {
  blond: 'blond*|fair-haired|golden-haired',
  ginger: 'ginger|redhead*|auburn|strawberry blond*',
  brown: 'brunette',
  dark: 'dark-haired|raven-haired|black-haired',
  silver: 'silver-haired|white-haired|grey-haired|gray-haired',
};
export const eyeColors = { amber: 'amber' };
export const lengths = {
  long: 'long|waist-length|flowing',
  short: 'short|short-haired|cropped',
  dark: 'dark',
  light: 'light|bright|pale',
};
export const things = {
  hair: 'hair|haired|locks',
  eyes: 'eyes?|eyed|irises',
  skin: 'skin|skinned|complexion',
  lips: 'lips|lipstick',
  fur: 'fur|scales|feathers|coat of fur',
};
export const hairStyles = {
  curly: 'curly|curls|frizzy',
  wavy: 'wavy|waves',
  braid: 'braid|braided|plait',
  braids: 'braids|plaits',
  twintails: 'twin tails|twintails|pigtails',
  ponytail: 'ponytail',
  bun: 'bun|topknot|updo',
  bob: 'bob|shoulder-length',
  fringe: 'bangs|fringe',
  afro: 'afro',
  locs: 'dreadlocks|dreads|locs',
  bald: 'bald|shaved head|hairless',
  tousled: 'messy|tousled|unruly|spiky|dishevelled',
  back: 'slicked back|slicked-back|combed back',
  crew: 'buzz cut|crew cut|undercut|shaved sides',
};
export const skins = {
  fair: 'porcelain',
  tan: 'tan|tanned|sun-kissed|latina|latino|hispanic|indian',
  dark: 'african|dark-skinned',
  light: 'asian|japanese|korean|chinese',
};
export const glasses = {
  round: 'glasses|spectacles|eyeglasses',
  square: 'square glasses|rectangular glasses|horn-rimmed',
  sun: 'sunglasses|shades',
  patch: 'eyepatch|one-eyed|eye patch',
};
export const beards = {
  full: 'beard|bearded',
  stubble: 'stubble|unshaven',
  moustache: 'moustache|mustache',
  goatee: 'goatee',
};
export const freckles = 'freckle*';

export const clothes = {
  tee: 't-shirt|tshirt|tee|tank top',
  sweater: 'sweater|jumper|pullover',
  turtleneck: 'turtleneck|polo neck',
  shirt: 'shirt|button-down',
  blouse: 'blouse',
  suit: 'suit|tie',
  tuxedo: 'tuxedo|dinner jacket|bow tie',
  blazer: 'blazer|sports jacket',
  coat: 'coat|overcoat',
  trench: 'trench coat|trenchcoat|raincoat',
  labcoat: "lab coat|white coat|doctor's coat",
  scrubs: 'scrubs',
  cloak: 'cloak|hooded cape',
  robe: 'robe|robes',
  cape: 'cape',
  cardigan: 'cardigan',
  vest: 'vest|waistcoat',
  hoodie: 'hoodie|hooded sweatshirt|sweatshirt',
  jacket: 'jacket|denim jacket|parka|windbreaker',
  leather: 'leather jacket|biker jacket',
  fleece: 'fleece|tracksuit',
  jersey: 'jersey|sportswear',
  apron: 'apron',
  overall: 'overalls?|dungarees',
  dress: 'dress|gown|skirt',
  kimono: 'kimono|yukata',
  hanbok: 'hanbok',
  cheongsam: 'cheongsam|qipao|china dress',
  aodai: 'ao dai',
  kebaya: 'kebaya',
  kaftan: 'kaftan|abaya|thobe',
  sari: 'sari|saree',
  poncho: 'poncho',
  armour: 'armou?r|chainmail|breastplate',
  uniform: 'uniform',
  techwear: 'techwear|cyber suit|space ?suit',
  stripes: 'striped shirt|stripes',
  check: 'plaid|flannel|checked shirt',
};
export const hats = {
  panama: 'hat|fedora|cowboy hat',
  beret: 'beret',
  beanie: 'beanie|woolly hat|knit cap',
  cap: 'cap|baseball cap',
  straw: 'straw hat|sun hat',
  wizard: 'pointed hat|witch hat|wizard hat|pointy hat',
  crown: 'crown',
  tiara: 'tiara|diadem',
  helmet: 'helmet',
  headphones: 'headphones|headset',
  headband: 'headband|hairband',
  flower: 'flower in her hair|flower in his hair|hair flower',
  ribbon: 'ribbon|hair bow',
  turban: 'turban',
  catears: 'cat ears|catgirl|cat girl|nekomimi',
  bunny: 'bunny ears|rabbit ears',
  horns: 'horns|horned',
  hijab: 'hijab|headscarf|veil',
};
export const more = {
  scarf: 'scarf|shawl',
  earrings: 'earrings?',
  pearls: 'pearls|pearl necklace|necklace',
  pointed: 'pointed ears|pointy ears|elven ears',
};
export const has = {
  cat: 'cat|kitten',
  bird: 'parrot|bird',
  mug: 'mug|cup of*|coffee cup|tea|cocoa|hot chocolate|mulled wine',
  camera: 'camera',
  guitar: 'guitar',
  sword: 'sword|katana|blade',
  pack: 'backpack|rucksack',
  bag: 'handbag|shoulder bag',
  bouquet: 'bouquet|bunch of flowers|roses',
  lantern: 'lantern|torch',
  book: 'book|books|novel',
  staff: 'staff|wand',
  mic: 'microphone',
};

export const kinds = {
  dragon: 'dragon|wyvern',
  fox: 'fox|kitsune',
  wolf: 'wolf|werewolf',
  dog: 'dog|puppy',
  cat: 'cat|kitty|kitten',
  tiger: 'tiger',
  lion: 'lion|lioness',
  rabbit: 'rabbit|bunny|hare',
  bear: 'bear',
  panda: 'panda',
  robot: 'robot|android|cyborg|machine',
  owl: 'owl',
  frog: 'frog|toad',
  alien: 'alien|extraterrestrial|martian',
  elf: 'elf|elven|elvish',
  vampire: 'vampire|dracula',
  ghost: 'ghost|spirit|phantom',
  angel: 'angel',
  demon: 'demon|devil|succubus|imp',
  fairy: 'fairy|pixie',
  mermaid: 'mermaid|merman|siren',
};

export const jobs = {
  student: 'university student|college student|student',
  idol: 'idol|pop star|popstar',
  teacher: 'teacher|professor|lecturer',
  maid: 'maid|butler',
  knight: 'knight|paladin|warrior',
  wizard: 'wizard|witch|mage|sorcerer|sorceress|magician',
  doctor: 'doctor|surgeon|physician|vet',
  artist: 'artist|painter|sculptor',
  nurse: 'nurse|paramedic',
  chef: 'chef|cook',
  singer: 'singer|vocalist|rapper',
  officeWorker: 'office worker|businessman|businesswoman|accountant|lawyer|manager|secretary|ceo',
  shrineMaiden: 'shrine maiden|miko|priestess',
  detective: 'detective|investigator|sleuth|spy',
  pirate: 'pirate|buccaneer',
  baker: 'baker|pastry chef|confectioner',
  barista: 'barista|waiter|waitress|bartender',
  pilot: 'pilot|flight attendant',
  police: 'police*|cop|sheriff|guard',
  farmer: 'farmer|rancher|shepherd|cowboy',
  florist: 'florist|gardener',
  librarian: 'librarian|bookseller|writer|author|novelist|poet',
  musician: 'musician|guitarist|pianist|violinist|dj',
  scientist: 'scientist|researcher|chemist|inventor|engineer',
  astronaut: 'astronaut|cosmonaut|starship captain|space captain|space pilot',
  athlete: 'athlete|footballer|soccer player|basketball player|boxer|runner|swimmer|trainer',
  samurai: 'samurai|ninja|ronin',
  royal: 'king|queen|prince|princess|emperor|empress|duke|duchess',
  dancer: 'dancer|ballerina|actor|actress',
  photographer: 'photographer|journalist|reporter',
  programmer: 'programmer|hacker|developer|gamer|streamer',
  captain: "ship's captain|sea captain|captain|sailor|fisherman",
  mechanic: 'mechanic|carpenter|blacksmith|craftsman|builder',
  explorer: 'explorer|adventurer|archaeologist|traveller|traveler|hiker|ranger',
};

export const moods = {
  open: 'laugh*|cheerful|happy|grin*|energetic|lively|joyful|beaming|smiling brightly|excited',
  half: 'smirk*|teasing|mischievous|confident|cheeky|playful|wink*|proud|sly',
  calm: 'cool|calm|serious|sad|melanchol*|composed|stern|cold|angry|tired|mysterious|grumpy|stoic',
  soft: 'smil*|gentle|kind|shy|friendly|warm|dreamy|soft',
};

/** Said to somebody, of what is theirs. */
export const yours = "your|you wear|you're wearing|you are wearing|suits you|looks good on you";
/** Whoever speaks of it has a roof over them. */
export const within = 'windows?';
export const places = {
  street: 'streets?|road|alley|sidewalk|downtown|town|shops|shopping',
  oldtown: 'old town|lantern-lit|chinatown|historic town',
  neon: 'neon*|cyberpunk|futuristic city',
  city: 'city|skyline|skyscrapers?|tokyo|new york|paris|london',
  rooftop: 'rooftop|roof terrace|balcony',
  sea: 'sea|beach|ocean|coast|shore|seaside|island|waves|swim*|surf*',
  lake: 'lake|river|pond',
  harbour: 'harbou?r|port|pier|marina|boats|thames|canal',
  mountains: 'mountains?|alps|summit|hik*|climb*',
  forest: 'forest|woods|jungle|trees|camping|campfire|tent|camp|camping trip',
  bamboo: 'bamboo',
  park: 'park|bench|picnic|a walk|walking the dog|zoo',
  blossoms: 'cherry*|sakura|blossoms?|spring',
  garden: 'garden|greenhouse|rose garden',
  meadow: 'meadow|flowers|hills?|countryside|wildflowers',
  sunflowers: 'sunflowers?',
  field: 'fields?|farm|vineyard|rice paddies',
  snow: 'snowy*|winter*|ski*|ice skating|glacier|north pole',
  desert: 'desert|dunes|oasis|sahara',
  market:
    'market|festival|stalls|fairground|carnival|the fair|funfair|village fair|amusement park|theme park|ferris wheel',
  shrine: 'shrine|temple|torii|pagoda',
  castle: 'castle|palace|kingdom|fortress|medieval',
  ruins: 'ruins|ancient temple|magical world|fantasy world',
  cave: 'cave|crystals?|grotto|gold mine|old mine|mine shaft',
  space:
    'stars and planets|galaxy|planet|cosmos|universe|outer space|deep space|in space|into space|through space|space background',
  bridge: 'spaceship|starship|space station|cockpit',
  deck: 'ship|deck|sailing|yacht|quarterdeck|the helm',
  stage: 'stage|concert|spotlights?|karaoke|theat*|danc*|nightclub|dance club',
  room: 'living room|room|home|sofa|couch|house|apartment|fireplace|movie*|at home',
  bedroom: 'bedroom|bed|pyjamas|pajamas|sleep*',
  kitchen:
    'kitchen|cook*|baking|bake|breakfast|recipe|oven|stove|frying pan|pasta|spaghetti|pancakes?|sauce|dough|chop|chopping|make dinner|making dinner|make lunch',
  cafe: 'caf[eé]|coffee shop|coffee|tea house',
  bar: 'bar|pub|cocktails?|wine|whisky|whiskey|beer',
  tavern: 'tavern|inn',
  restaurant: 'restaurant|dinner|candlelight|candles',
  bakery: 'bakery|bread',
  flowershop: 'flower shop',
  library: 'library|bookshop|bookstore|bookshel*|study',
  classroom: 'classroom|lecture hall|university|campus|blackboard',
  office: 'office|desk|meeting room|conference room',
  hospital: 'hospital|clinic',
  workshop: 'workshop|garage|forge|tools',
  studio: 'art studio|studio|atelier|gallery|museum|easel',
  lab: 'lab|laboratory|potions?',
  train: 'train|subway|railway|bus|last train',
  gym: 'gym|workout|fitness',
  dojo: 'dojo|tatami|martial arts|tea ceremony',
  hall: 'ballroom|mansion|villa|manor|hotel|wedding|the ball|masked ball|masquerade',
  dungeon: 'dungeon|prison|crypt|cellar|torches',
  plain: 'plain background|white background|grey background|simple background',
};
export const times = {
  night: 'night*|midnight|moon*|starry|stars|after dark|late at night|tonight|last train',
  sunset: 'sunset|evening|dusk|golden hour|dawn|sunrise|twilight|autumn',
  day: 'daylight|morning|noon|afternoon|sunny|sunshine|sunlight|summer|daytime|sunny day|summer day|midday|nice weather|beautiful weather',
};
export const weathers = {
  rain: 'rain*|umbrella|storm*|drizzl*|pouring',
  snow: 'snow|snowing|snowfall|snowflakes|snowy',
  petals: 'petals|falling blossoms',
  fog: 'fog*|mist|misty|haze',
  fireworks: 'firework*',
};
