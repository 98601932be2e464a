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
 * - `many` ends more than one, and `counted` tells it by a number. `endings`, `articles` and `hers` tell women from men,
 *   and `trades` those of which no table tells. `epicene` words end alike for both, `agrees` is the next word that tells them, `opens` how it begins,
 *   and `pronouns` do so within a word, as in "flower in her hair".
 * - `carries`: what is held or worn comes next, or comes before it where the verb is last; `where`: so does a place. `deed` is how a word looks that tells what somebody does.
 * - `nouns` agree with nobody, though they are told of somebody; `aged`: what tells women from men in "a forty-year-old".
 * - `like` and `than`: somebody is compared with it; `done`: something is done to it;
 *   `former`: they were it. `held` and `headed`: a hat that isn't on the head, and a scarf that is.
 *   "§" is the word itself.
 * - `accents` make other words, `capitals` all nouns, `letters` are written for one another, `particles` say nothing alone, and
 *   in `unitsFirst` it is five-and-twenty.
 */
export const grammar = {
  deed: /ing$/u,
  spaced: true,
  before: true,
  after: '(?:e?s)?',
  many: /^e?s$/,
  counted: /\b(?:two|three|four|five|several|[2-5])(?: \w+)? §/,
  endings: { woman: /^female |(?:woman|lady)$/, man: /man$/ },
  pronouns: { woman: /\bhers?\b/, man: /\b(?:his|him)\b/ },
  done: /\b\p{L}+ing(?: an?| the| some| his| her| their)?(?: \p{L}+){0,2} §/u,
  like: /\b(?:like|as)(?: an?| the)?(?: \w+)? §/,
  than: /\bthan(?: an?| the)? §/,
  headed:
    /hair (?:in|under) (?:an? |her |his )?(?:\w+ )?§|§ (?:on|over|around|round) (?:(?:his|her|their|the|its) )?head|§ in (?:his|her|their|the) hair|(?:hair|dreads|dreadlocks|locs|braids|curls) (?:wrapped|tied|tied up|tucked|held back|covered|up) (?:in|with|under|by) (?:an? )?(?:\w+ )?§/,
  held: /\b(?:holding|holds|carrying|carries)(?: (?:an?|the|his|her|their))?(?: \w+)? §|§ (?:under|in|round|around|on) (?:(?:his|her|their|the|one|an) )?(?:arms?|hands?|neck|lap)/,
  where: /\b(?:in|at|on|inside|outside|near|behind|beside|in front of|next to|under)(?: an?| the)(?= )/g,
  carries:
    /\b(?:holding|holds|carrying|carries|wearing|wears|riding|rides|eating|drinking|selling|pushing|pulling|pouring|peeling|sitting on|standing on|leaning on|leaning against|making|baking|carving|stirring|throwing|scattering|chewing|cracking|licking|polishing|building|sharpening|delivering|serving|grilling|roasting|kneading|folding|balancing|wielding|sipping|munching|nibbling|dressed as|disguised as|in a costume of|blowing on|hammering|drying|stacking|weighing|spinning|plucking|flying a|doing|hauling|dragging)\b/g,
};

/**
 * Who may be second in a picture, and what tells of them, as patterns: "me (`self`) and my (`my`) sister", a man and `their`
 * wife, `two` sisters, "the two of us" (`both`), a `couple`; `women` and `men` are words for two of them. `gal` and `pal` are
 * friends. `after` and `twoAfter` stand behind the second one, where others have `with` and `two` before them.
 */
export const pair = {
  self: 'me|i|myself',
  and: " (?:and|n|'n'|&|[+]|plus) ",
  their: 'his|her|their|my|our',
  my: 'my|his|her|their|our|the|an?|another|some',
  with: 'with|beside|next to|alongside|hugging|kissing|arm in arm with|dancing with|talking to|talking with|chatting with|arguing with|holding hands with|serving|shaving|helping|teaching|interviewing|examining|massaging|photographing|tattooing|comforting',
  she: 'girlfriend|wife|fiancee|gf|missus|woman|lady|girl|bride|her(?= (?:in|on|at|by|under|near|over|from|as|after|before|during|while|and|both|[a-z]+ing) | ?[,.;:!?)]| ?$)',
  he: 'boyfriend|husband|fiance|bf|hubby|man|guy|bloke|lad|groom|him',
  gal: 'aunt|auntie',
  pal: 'uncle',
  they: 'friend|bestie|mate|partner|colleague|coworker|co-worker|boss|neighbou?r|flatmate|roommate|cousin|other half|lover|spouse|crush|buddy|soulmate|character|oc|you|customer|client|patient|passenger|stranger|tourist|thief|guest',
  sister: 'sister|sis|stepsister|sister-in-law',
  brother: 'brother|bro|stepbrother|brother-in-law',
  mother: 'mother|mum|mom|mummy|mommy|mama|mam|ma|mother-in-law',
  father: 'father|dad|daddy|papa|pa|father-in-law',
  grandmother: 'grandmother|grandma|gran|granny|nan|nana',
  grandfather: 'grandfather|grandpa|granddad|grandad|gramps',
  daughter: 'daughter|(?<=adult |grown |grown-up |grownup )granddaughter',
  son: 'son|(?<=adult |grown |grown-up |grownup )grandson',
  two: 'two|2|a pair of',
  both: 'two of us|us two|both of us|us both|we two|(?:you and (?:me|i)|me and you)|pair of us',
  couple:
    'couple(?! (?:of|more))|newly-?weds|lovers|(?:husband|man) and wife|bride and groom|lovebirds|brother and sister|(?<=^my )(?:grand)?parents',
};

/** Ends one thought and begins the next. */
export const breaks =
  'and|with|who|that|which|wearing|wears|in|on|at|under|before|behind|while|but|holding|holds|carrying|carries|from|has|having|looking|sitting|standing|near|by|beside|over|into|inside|outside|through|during|plus';
/** What follows is not there. */
export const not =
  "no|not|without|never|isn't|doesn't|hates|lost|instead of|free of|minus|avoids|avoiding|flees|don't|don't want|doesn't have|doesn't wear|neither|nor|aren't|zero|lacks|lacking|skip the|leave out|please no|definitely no|absolutely no|won't";
/** They say nothing that could be painted, and what stands after them is still said of the same one. */
export const small =
  "a|an|the|of|is|are|was|am|be|being|i'm|it's|he's|she's|it|its|i|my|me|we|our|you|their|they|this|these|there|some|any|one|two|three|very|quite|rather|really|so|too|as|works as|like a|kind of|sort of|about|around|for|to|or|just|only|also|character|picture|portrait|image|avatar|photo|drawing|illustration|painting|anime|realistic|beautiful|pretty|cute|lovely|sweet|elegant|attractive|handsome|small|little|big|large|huge|giant|tiny|fluffy|majestic|magical|legendary|mythical|mystical|wise|brave|clever|smart|charming|famous|fantasy|medieval|modern|young-looking|wild|typical|classic|natural|lots|many|few|full|covered|type|looks|look|slightly|little bit|bit|super|extremely|named|called|does|all|wee|grown|gay|lesbian|queer|married|newlywed|round neck|round her neck|round his neck|around her neck|around his neck|round the neck|laugh lines|crow's feet|thin eyebrows|thin brows|button nose|widow's peak|thick hair|cleft chin|square jaw|high cheekbones|clean-shaven|wig|house keys|round her|round his|round their|in a hurry|in the mood|on the go|at the moment|at the same time|in the end|in a good mood|in the mirror|neck|mouth|background|foreground|distance|corner|middle|air|hot day|evening light|front|at the wheel|behind the wheel|cold weather|freezing cold|reads tea leaves|reading tea leaves|read tea leaves|flat shoes|flat tyre|flat tire|spring in her step|spring in his step|coffee table|coffee stains?|tea bag|pigeon-toed|crab apple|tiger lily|horse chestnut|rolls in|rolling in|balloon sleeves|mop of|plane tree|tennis elbow|lamb chops|elephant grass|bear spray|bird's nest|fishtail|rat's tail|sailor collar|sleeves|sleeve|rolled-up sleeves|by candlelight|candlelight|itself|himself|herself|themselves|arguing|actually|literally|essentially|simply|pretty much|more or less|thousand-year-old|hundred-year-old|centuries-old|going mad|goes mad|gone mad|like mad|oc|my oc|dnd|d&d|ttrpg";
/** Sayings that name something else than they mean. */
export const sayings =
  "bridge of her nose|bridge of his nose|bridge of the nose|plays bridge|playing bridge|wind instruments?|second wind|at the temples|lone wolf|early bird|guinea pig|black sheep|dark horse|underdog|top dog|sly fox|old fox|silver fox|busy bee|social butterfly|party animal|teddy bear|mama bear|papa bear|big cat energy|fish out of water|bull in a china shop|cat person|dog person|cat lover|dog lover|bookworms?|cat's eye|cat eye|cat-eye|eagle eye|eagle-eyed|hawkish|catlike|cat-like|foxy|dragon lady|free spirit|kindred spirit|team spirit|good spirits|high spirits|ghost writer|ghostwriter|guardian angel|angel face|angelic|dead ringer|fairy tales?|fairytale|daredevil|speed demon|wolfish|raining cats and dogs|rain or shine|under the weather|heart of gold|golden heart|green thumb|green fingers|red tape|white lie|black belt|cold hands|thick skin|thick-skinned|sharp tongue|warm heart|warm-hearted|snow white|snowflake tattoo|tiger mom|cash cow|night shift|copycat|tomboy|crow's feet|chicken out|frog in the throat|old friend|old school|old-school|old-fashioned|old money|old soul|old flame|years young|straight face|sea legs|horse sense|workhorse|ski slope nose|looking at the camera|looking into the camera|looks into the camera|facing the camera|at the camera|into the camera|to the camera|for the camera|camera angle|a few grey hairs|a few gray hairs|at the top|the top of|on top of|lion's mane|heart of stone|stone-cold|cold as ice|iron fist|silver tongue|silver-tongued|butterflies in her stomach|butterflies in his stomach|not her cup of tea|not his cup of tea|over the moon|night owls?|early birds?|bookworm at heart|walk through fire|through fire for|play with fire|wears her heart on|wears his heart on|wears her heart on her sleeve|wears his heart on his sleeve|heart on her sleeve|heart on his sleeve|salt of the earth|rough diamond|diamond in the rough|lion-hearted|lionheart|brave as a lion|stubborn as a mule|stubborn mule|sharp as a knife|sharp as a tack|strong as an ox|quiet as a mouse|eats like a horse|bull-headed|pig-headed|pigheaded|chicken-hearted|like a bear with a sore head|bear hugs?|gives the best hugs|wolf in sheep's clothing|crocodile tears|elephant in the room|elephant memory|memory like an elephant|memory of an elephant|hold your horses|wild goose chase|snake in the grass|kill two birds|big cheese|couch potato|spill the beans|cool as a cucumber|the cherry on top|one smart cookie|tough cookie|smart cookie|bad apple|apple of her eye|apple of his eye|storm in a teacup|head in the clouds|with her head in the clouds|with his head in the clouds|head in the sand|castle in the air|castles in the air|ghosts of the past|skeletons in|house on fire|under one roof|raise the roof|hit the roof|hit the road|rock of the family|like a rock|rock solid|the life of the party|walking encyclopedia|like an open book|by the book|every trick in the book|hook, line|rings a bell|sweet tooth|bite her tongue|bite his tongue|two-faced|poker face|butter fingers|green with envy|black humour|black humor|white knight|golden boy|golden girl|golden years|silver lining|pinch of salt|throw under the bus|drives me up the wall|sees red|seeing red|feeling blue|out of the blue|once in a blue moon|born with a silver spoon|silver spoon|wears the trousers|wears the pants|wears many hats|tip of the hat|at the drop of a hat|shoulder to cry on|cat got her tongue|cat got his tongue|cat nap|catnap|let the cat out|curiosity killed the cat|dog-tired|dog days|sick as a dog|works like a dog|dog's life|let sleeping dogs lie|monkey business|cheeky monkey|fishy|drinks like a fish|cold fish|big fish|smells a rat|rat race|ants in her pants|ants in his pants|bee in her bonnet|bee in his bonnet|busy as a bee|shirt off his back|shirt off her back|swears like a sailor|swear like a sailor|cries like a baby|sleeps like a baby|works like a horse|drives like a maniac|smokes like a chimney|fights like a lion|eats like a bird|sings like a bird|free as a bird|night at the museum|life of the party|piece of cake|apple of my eye|icing on the cake|bread and butter|apple-cheeked|open book|ball of energy|pillow talk|apple cheeks|mouth like a sailor|curses like a sailor|lives in the clouds|swam with sharks|spills the tea|spilling the tea|gentle as a lamb|big fish in a small pond|married to the sea|a walk in the park|the cat's pyjamas|a fish out of water|dead as a dodo|hold her horses|a cut above|full of beans|gets on like a house on fire|a house on fire|husky voice|ugly duckling of the family|goosebumps|goose bumps|swan song|cold turkey|yummy mummy|rat pack|pug nose|bee's knees|bull's eye|bullseye|bull market|seal of|sealed with|spider-man|spiderman|wasp waist|worm's eye|swallow hard|ram into|loan shark|cat burglar|monster truck|monster energy|green-eyed monster|party monster|bat an eyelid|spider veins|crow's nest|butterfly stroke|slow as a snail|snail mail|goes at a snail's pace|beaver away|social chameleon|chameleon personality|sly as a fox|little monster|lady monster|skeleton in the cupboard|skeletons in the closet|skeleton in the closet|skeletons in her closet|skeletons in his closet|skeleton in her cupboard|eager beaver|lazy as a sloth|laughs like a hyena|busy as a beaver|a rat race|guinea pig for|paper tiger|white elephant|snake oil|card shark|human golden retriever|golden retriever energy|golden retriever boyfriend|human hurricane|human sunshine|dog people|cat people|a human dynamo|cauliflower ears?|cauliflower ear|wet blanket|a wet blanket|curry nights?|no shame|without shame|blue-collar|white-collar|blue collar worker|white collar worker|blue collar guy";
/** From here on it is told of these days again. */
export const now = 'now|today|nowadays|turned|became|these days|currently|and then';
/** What follows was long ago, or never. */
export const once =
  'used to be|used to|once wanted|formerly|former|ex-|years ago|in her youth|in his youth|in their youth|when she was young|when he was young|back then|long ago|before that|dreamed of becoming|wanted to be|wanted to become|as a child|would have been';
/** Whoever works with the animal named before is no animal. */
export const keepers =
  'trainer|tamer|hunter|breeder|keeper|lover|owner|sitter|walker|groomer|rider|slayer|whisperer|vet|catcher|lady|fan|enthusiast|herder|expert|girl|boy|person|guy|man|woman|mask|costume|onesie|tattoo|print|statue|figurine|plushie|ears?|tail|eyes?|horns?|cafe|café|shelter|shop|market|clinic|rescue|show|stories|story|books?|films?|movies?|tusks?|teeth|tooth|claws?|hide|bones?|table|bath|feeder|house|cage|box|wings|feathers';
/** An animal beside these is with somebody. */
export const company =
  'with|and|holding|carrying|cuddling|hugging|petting|stroking|walking|feeding|lap|shoulders?|arms|beside|next to|accompanied by|his|her|their|pet|by his side|by her side|riding|rides|on horseback|feeding pigeons|feeding the pigeons|feeds the pigeons|feeds pigeons|feeding birds|feeding the birds|cradling|cradles|rocking|rocks|brushing|brushes|grooming|grooms|bathing|bathes|washing|washes|rescuing|rescues|rescued|saving|saves|kissing|kisses|snuggling|snuggles|nursing|nurses|milking|milks|shearing|shears|leading|leads|comforting|comforts|bottle-feeding|hugs|cuddles|pets|strokes|walks|feeds|scratching|tickling|teasing|followed by';

/** "Is", as in "she is a wolf". */
export const copulas = "is|are|was|am|be|being|i'm|it's|he's|she's";

export const persons = {
  woman:
    "woman|women|lady|girl|gal|wife|queen|witch|princess|waitress|actress|heroine|grandmother|grandma|granny|nana|businesswoman|mum|mom|mother of|sorceress|mermaid|maid|nun|goddess|priestess|miko|bride|ballerina|duchess|empress|stewardess|policewoman|fisherwoman|saleswoman|chick|aunt|auntie|girlfriend|madam|firewoman|sportswoman|cowgirl|swordswoman|spokeswoman|craftswoman|1girl|1woman|1lady|latina|mrs|ms|miss|mamma|widow|lass|lassie|old bird|old dear|missus|babe|gran|grandmama|nan|fisherman's daughter|farmer's daughter|miller's daughter|baker's daughter|king's daughter|sailor's daughter|farmer's wife|fisherman's wife|sailor's widow|blacksmith's daughter|crone|housewife|stepmother|daughter-in-law|mother-in-law|sister-in-law|godmother|stepmum|landlady|barmaid|hostess|matron|spinster|tomboy|baba yaga|mum of twins|mom of twins|mother of twins|mum of three|mom of three|mother of three|mother of two|mom of two|mum of two|air hostess|conductress|shepherdess|shieldmaiden|shield maiden|shield-maiden|matriarch|dame|diva|seamstress|midwife|washerwoman|charwoman|lunch lady|dinner lady|cat lady|mama|momma|nonna|abuela|babushka|temptress|femme fatale|countess|baroness|governess|headmistress|schoolmistress|noblewoman|frenchwoman|owner lady|cleopatra|medea|nefertiti",
  man: 'man|men|guy|gentleman|boy|bloke|dude|fella|chap|husband|king|prince|waiter|hero|grandfather|grandpa|granddad|businessman|dad|daddy|wizard|sorcerer|butler|monk|god|groom|duke|emperor|policeman|fireman|fisherman|salesman|uncle|boyfriend|sir|sportsman|cowboy|lad|swordsman|craftsman|postman|mailman|handyman|1boy|1man|1guy|latino|mr|mister|widower|grandad|gramps|grampa|geezer|old geezer|codger|old boy|old fella|old timer|pops|fellow|hubby|stepfather|son-in-law|father-in-law|brother-in-law|godfather|stepdad|bachelor|househusband|dad of twins|father of twins|dad of three|father of three|dad of two|father of two|saxman|bluesman|frontman|bluesmen|barman|doorman|milkman|nobleman|madman|frenchman|scotsman|irishman|dutchman|yeoman|henchman|bellboy|squire|lumberjack guy|hunk|mate of mine|papa|pa|ole timer|old salt|sea dog|old sea dog|robin hood|merlin|jack frost|king arthur|zeus|poseidon|thor|odin|herne|tuareg|mountain god|forest god|god of the forest|god of the mountain|massive bloke|huge guy|giant of a man|mountain of a man|bear of a man|tank of a man|massive guy|giant bloke|huge bloke',
  somebody:
    'person|human|adult|someone|somebody|individual|grown-up|people|worker|employee|hero|villain|stranger|neighbour|neighbor|citizen|pensioner|retiree|senior citizen|old-timer',
};
/** They tell what somebody is, and could as well be said of an animal. */
export const genders = {
  woman:
    "female|feminine|she|she's|she'll|her|hers|herself|snow queen|yuki-onna|yuki onna|moon goddess|chang'e|her husband|her boyfriend|buried two husbands|buried three husbands|two husbands|three husbands|her ex-husband",
  man: "male|masculine|he|he's|he'll|his|him|himself|monkey king|his wife|his girlfriend|his missus",
};
/** Somebody else, unless the text begins with them. */
export const others =
  'father|mother|parents?|brother|sister|friends?|son|daughter|family|neighbou?rs?|boss|customers?|patients?|guests?|students|enemies|kids|children|colleagues?|audience|crowd|couple|twins|baby|babies|toddler|boyfriend|girlfriend|grandson|granddaughter|grandchildren|grandkids|nephew|niece|wife|husband';
export const groups =
  'couple|twins|family|band|group|crowd|team|friends|sisters|brothers|women|men|girls|guys|ladies|gentlemen|people|siblings|lovers|trio|duo|old friends|best friends|roommates|flatmates|housemates|neighbours|neighbors|coworkers|colleagues|cousins|mates|buddies|pals';
export const old =
  'old|elderly|aged|senior|ancient|retired|pensioner|grandmother|grandma|granny|nana|grandfather|grandpa|granddad|wrinkled|wrinkles|wrinkly|older|elder|gramps|grampa|geezer|old geezer|codger|old boy|old bird|old dear|gran|nan|pops|grandad|grandads?|old-age pensioner|oap|old fella|crone|baba yaga|old salt|old sea dog|sea dog|wizened|very old|ancient-looking';
export const young =
  'young|youthful|girl|gal|lad|lass|dude|chick|teen|teenage|teenager|teenaged|adolescent|youngster|boy|schoolboy|schoolgirl|high-schooler|high schooler|high school student';
export const middleAged = 'middle-aged|middle aged|uncle|auntie|dad|mum|mom|mother-in-law|father-in-law';
/** Numbers, and what makes an age of one. */
export const ages = {
  units: 'one|two|three|four|five|six|seven|eight|nine',
  tens: 'ten|twenty|thirty|forty|fifty|sixty|seventy|eighty|ninety|hundred/a hundred',
  decades:
    'teens|twenties/twentysomething|thirties/thirtysomething|forties/fortysomething|fifties/fiftysomething|sixties/sixtysomething/sexagenarian|seventies/septuagenarian|eighties/octogenarian|nineties/nonagenarian',
  years: 'years?|yrs?|yo|y/o|year-old|s|ish|something|odd',
  about: 'aged?|about|around|nearly|almost|over|turning|turned|maybe|approx|circa|roughly',
  early: 'early|just turned',
  middle: 'mid|middle|mid-',
  late: 'late',
  aged: 'aged',
};

export const colors = {
  silver: 'silver|silvery|platinum|ash',
  grey: 'gr[ea]y|gr[ea]ying|gr[ea]yish|tabby|tabby cat',
  white:
    'white|snow-white|ivory|bleached|off-white|polar bear|arctic fox|snowy owl|snow leopard|swan|wedding dress|wedding gown|bridal gown',
  black: 'black|raven|jet-black|jet black|ebony|pitch-black|panther|panthers|crow',
  red: 'red|scarlet|crimson|ruby|reddish',
  wine: 'burgundy|wine-red|maroon|dark red|plum|mahogany',
  orange:
    'orange|apricot|copper|coral|peach|rust|tangerine|neon orange|bright orange|rust-coloured|rust-colored|rust orange|burnt orange|terracotta|ginger tabby|orange tabby|red tabby|ginger cat',
  yellow:
    'yellow|mustard|lemon|lemon yellow|mustard yellow|neon yellow|bright yellow|fluorescent yellow|hi-vis yellow',
  gold: 'gold|golden|caramel',
  green:
    'green|emerald|mint|greenish|lime|sage|sea-green|sea green|neon green|fluorescent green|bright green|moss|mossy|algae|kelp|seaweed|of leaves|made of leaves|moss-green|bottle green|forest green',
  olive: 'olive-green|olive green|khaki green|army green|moss green',
  teal: 'teal|turquoise|cyan|aqua',
  blue: 'blue|sapphire|azure|bluish|cobalt|denim apron',
  sky: 'sky blue|sky-blue|baby blue|pale blue|light blue|ice blue|icy blue',
  navy: 'navy|dark blue|midnight blue|navy blue|indigo|night-blue|night blue',
  purple: 'purple|violet',
  lilac: 'lilac|lavender|mauve|light purple',
  pink: 'pink|rose-coloured|magenta|fuchsia|hot pink|rosy|salmon pink|neon pink|bubblegum pink|dusty pink|baby pink|bright pink',
  brown:
    'brown|chestnut|chocolate|hazel|brownish|bronze|tawny|chocolate brown|leather apron|rust brown|coffee brown|tobacco brown|mud-brown|leather vest|leather waistcoat',
  beige: 'beige|cream|camel|sand-coloured|khaki|tan-coloured|sandy|tan',
};
/** Words that tell of hair by themselves. */
export const hairColors = {
  blond: 'blonde?s?|fair-haired|golden-haired|blonde?-haired|sun-bleached|sunbleached|bleached by the sun',
  ginger: 'ginger|redhead|redheaded|red-haired|auburn|strawberry blonde?|copper-haired',
  brown: 'brunette|brown-haired|dark blonde?|dirty blonde?',
  dark: 'dark-haired|raven-haired|black-haired',
  silver: 'silver-haired|white-haired|gr[ea]y-haired|silver fox',
  white: 'albino|platinum blonde?|platinum hair|platinum-haired|peroxide blonde?',
  greying:
    'greying|graying|going grey|going gray|turning grey|turning gray|starting to go grey|starting to grey|salt and pepper|salt-and-pepper|grey temples|gray temples|greying temples|greying at the temples|silver temples|streaks of grey|streaks of gray|a touch of grey|hints of grey|flecks of grey|flecked with grey|greying hair|graying hair|grey streaks|gray streaks|grey at the temples|gray at the temples|peppered with grey|pepper-and-salt',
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
    'plump|chubby|fat|overweight|stout|curvy|round|rotund|big belly|pot belly|heavyset|heavy-set|portly|full-figured|plus-size|obese|tubby|chunky|chonky|beer belly|beer gut|dad bod|podgy|pudgy|double chin',
  strong:
    'strong|muscular|muscles|broad-shouldered|burly|athletic|brawny|buff|beefy|stocky|well-built|sturdy|hulking|ripped|massive|massive bloke|huge guy|giant of a man|mountain of a man|bear of a man|hulk|built like a tank|tank of a man|massive guy|giant bloke|huge bloke',
  tall: 'tall|towering',
  round: 'round face|round-faced|chubby cheeks|chubby-cheeked|full face|moon face',
};
/** What a being has that people do not, or has more of. */
export const parts = {
  fourarms: 'four arms|four-armed|with 4 arms|4 arms|extra arms|four hands',
  sixarms: 'six arms|six-armed|6 arms|many arms|many-armed',
  threeeyes: 'three eyes|three-eyed|third eye|3 eyes|a third eye',
  oneeye:
    'one eye|one-eyed|single eye|only one eye|one big eye|one lamp eye|one glowing eye|single lamp|with one eye|has one eye|only has one eye|lost an eye|one bad eye|a bad eye|one milky eye|one blind eye|missing one eye|one eye missing',
  rusty: 'rusty|rusted|rust|rust-covered|covered in rust|old and rusty',
};
export const things = {
  hair: 'hair|haired|locks|haircut|hairstyle|long-haired|short-haired|shoulder-length|rinse|wig|hairdo',
  eyes: 'eyes?|eyed|irises|gaze|stare',
  skin: 'skin|skinned|complexion',
  lips: 'lips|lipstick',
  fur: 'fur|furred|scales|scaly|feathers|feathered|coat of fur|plumage|mane|coat',
  brows: 'eyebrows?|brows?',
  face: 'face|cheeks?|features|head|nose|chin|forehead|jaw',
  body: 'body|build|figure|hands?|arms?|shoulders?|legs?|feet|belly|chest|back|fingers|lap|knees?|forearms?|knuckles|thighs|wrists?',
  tail: 'tail|fish tail|fin',
  buttons: 'buttons|button',
};
export const hairStyles = {
  curly: 'curly|curls|frizzy|perm|permed|curly-haired|coily|kinky|jheri curl|ringlets|curly perm',
  wavy: 'wavy|waves|beach waves',
  straight: 'straight|sleek|greasy hair',
  braid: 'braid|braided|plaits?|plaited',
  braids: 'braids|two braids',
  twintails: 'twin tails|twintails|pigtails|twin-tails|bunches',
  ponytail: 'ponytail|pony tail',
  bun: 'bun|topknot|top knot|updo|chignon|man bun|hair up|hair tied up|pinned up|tied up|tied back|pulled back|messy bun|high bun|low bun|hair in a bun|bun on top|in a bun|beehive|victory rolls|put up neatly|neatly pinned',
  bob: 'bob|bob cut|bobbed',
  fringe: 'bangs|fringe',
  afro: 'afro',
  locs: 'dreadlocks|dreads|locs|dreadlocked|box braids|box-braids',
  bald: 'bald|shaved head|hairless|shaven head|clean-shaven head|baldheaded|bald head|completely bald',
  balding:
    'balding|receding hairline|half bald|half-bald|thinning hair|bald patch|bald spot|comb-over|combover|wispy hair|thin hair|thinning|bald on top|bald on the top',
  tousled:
    'messy|tousled|unruly|spiky|dishevelled|disheveled|windswept|shaggy|bedhead|bed hair|wild hair|crazy hair|einstein hair|hair sticking up',
  back: 'slicked back|slicked-back|combed back|swept back|gelled|slick|slicked',
  crew: 'crew cut|undercut|shaved sides|military cut|fade',
  pixie: 'pixie cut|pixie haircut|pixie|very short hair|boyish cut|crop|cropped',
  mohawk: 'mohawk|mohican|iroquois cut',
  buzz: 'buzz ?cut|buzzcut|shaved close|close-cropped hair|cropped close|military buzz|number one cut|stubbly hair|closely cropped|shorn head|very short cropped hair|buzzed|buzzed hair|buzzed head',
  bowl: 'bowl cut|mushroom cut|pudding bowl haircut|bowl haircut',
  mullet: 'mullet',
  sidecut:
    'side ?cut|one side shaved|half-shaved|half shaved|hair shaved on one side|shaved on one side|side shaved|shaved side|undercut on one side|head half shaved|half-shaved head|half her head shaved|half his head shaved|half of her head shaved|half of his head shaved|half the head shaved',
  spacebuns: 'space buns|two buns|double buns|twin buns|hair in two buns|in space buns|hair in space buns',
  halfup:
    'half-up|half up|half-tied hair|half tied|half-up half-down|half ponytail|half-bun|half bun|hair half tied|half-down',
  cornrows: 'cornrows?|tight braids|braided rows|boxer braids',
  wreath:
    'crown braid|braided crown|braid crown|milkmaid braid|heidi braid|braids around her head|braids around the head|braid around her head|braid around the head|braided updo|coronet braid',
  quiff: 'quiff|pompadour|rockabilly hair|elvis hair|elvis-style hair|rockabilly',
};
export const skins = {
  fair: 'porcelain|pale-skinned|fair-skinned|light-skinned|caucasian|albino|scandinavian|nordic|swedish|norwegian|danish|finnish|icelandic|irish|scottish|russian|ukrainian|polish|dutch|german|austrian|english|welsh|british|estonian|latvian|lithuanian|czech|viking-looking|pale skin|pasty|ghostly pale|milky skin|swede|dane|english rose|from sweden|from norway|from denmark|from finland|from iceland|from ireland|from germany|from netherlands|from poland|from ukraine|from russia',
  tan: 'tanned|sun-kissed|suntanned|latina|latino|hispanic|sunburnt|sunburned|middle eastern|arab|turkish|greek|moroccan|mediterranean|weathered|egyptian|algerian|tunisian|libyan|iranian|persian|iraqi|syrian|lebanese|palestinian|jordanian|saudi|emirati|kurdish|afghan|berber|romani|mexican|colombian|puerto rican|venezuelan|argentinian|brazilian|chilean|amazigh|sun-darkened|leathery|sunbaked|yemeni|arabic|bedouin|uyghur|uighur|tajik|from egypt|from algeria|from tunisia|from morocco|from libya|from iraq|from saudi arabia|from united arab emirates|from kuwait|from yemen|from syria|from iran|from afghanistan|from türkiye|from mexico|from colombia|from venezuela|from cuba|from brazil|from puerto rico',
  brown:
    'indian|south asian|brown-skinned|pakistani|indigenous|native american|filipino|filipina|polynesian|maori|bangladeshi|sri lankan|hawaiian|mixed-race|biracial|indonesian|nepali|nepalese|malay|malaysian|peruvian|bolivian|ecuadorian|guatemalan|dominican|cuban|samoan|tongan|fijian|quechua|mayan|cambodian|burmese|aboriginal|first nations|navajo|cherokee|inuk|punjabi|tamil|bengali|gujarati|goan|creole|mauritian|javanese|balinese|india|pakistan|bangladesh|nepal|indonesia|philippines|malaysia|samoa|tonga|bolivia|ecuador|guatemala|honduras|nicaragua|madagascar|maldives|honduran|nicaraguan|salvadoran|māori|desi|malagasy|from india|from pakistan|from bangladesh|from sri lanka|from nepal|from indonesia|from philippines|from peru|from bolivia|from ecuador|from guatemala|from madagascar|from malaysia|mumbai|delhi|kolkata|chennai|bangalore|dhaka|karachi|lahore|manila|kathmandu|colombo|lima|la paz|quito|cusco|sikh',
  dark: 'african|dark-skinned|afro-american|african-american|african american|black-skinned|nigerian|ethiopian|kenyan|jamaican|ghanaian|senegalese|papuan|somali|sudanese|congolese|ivorian|malian|cameroonian|angolan|ugandan|tanzanian|rwandan|haitian|zimbabwean|zulu|yoruba|igbo|masai|maasai|gambian|eritrean|caribbean|afro-caribbean|afro-brazilian|afro-latina|afro-latino|dark brown skin|deep brown skin|trinidadian|barbadian|south sudanese|tuareg|black man|black woman|black guy|nigeria|ghana|kenya|ethiopia|senegal|cameroon|sudan|somalia|eritrea|uganda|rwanda|burundi|tanzania|zambia|zimbabwe|mozambique|angola|malawi|namibia|botswana|lesotho|liberia|benin|gabon|gambia|djibouti|jamaica|haiti|barbados|bahamas|zambian|mozambican|namibian|botswanan|bahamian|west african|east african|liberian|black british|south african woman|guinean|beninese|togolese|gabonese|from nigeria|from ghana|from kenya|from ethiopia|from senegal|from ivory coast|from cameroon|from mali|from tanzania|from uganda|from somalia|from sudan|from angola|from mozambique|from haiti|from jamaica|from south africa|lagos|nairobi|accra|kinshasa|dakar|addis ababa|kingston|harare|kampala|mogadishu|abuja|bamako|abidjan|khartoum|luanda|maputo',
  asian:
    'asian|japanese|korean|chinese|east asian|taiwanese|vietnamese|thai|cambodian-chinese|singaporean|mongolian|kazakh|hmong|laotian|kyrgyz|tibetan|uzbek|inuit|japanese-american|korean-american|chinese-american|half-japanese|half-korean|half-chinese|half-asian|from japan|from korea|from south korea|from china|from taiwan|from mongolia|from vietnam|from thailand|from singapore|from kazakhstan|from cambodia',
  olive:
    'olive-skinned|olive skin|olive|spanish|italian|portuguese|sicilian|corsican|catalan|croatian|serbian|bosnian|albanian|bulgarian|romanian|georgian|armenian|israeli|maltese|cypriot|from italy|from spain|from portugal|from greece|from croatia|from serbia|from romania|from armenia|from argentina',
};
export const glasses = {
  round: 'glasses|spectacles|eyeglasses|specs|reading glasses|cat-eye glasses|cat eye glasses',
  square:
    'square glasses|rectangular glasses|horn-rimmed|horn-rimmed glasses|thick glasses|thick-rimmed|coke-bottle glasses|bottle-bottom glasses|glasses like bottle bottoms|milk-bottle glasses',
  sun: 'sunglasses|shades|aviators|dark glasses|black glasses of the blind|wraparound sunglasses|mirrored glasses|mirror shades|heart-shaped glasses|heart glasses|heart-shaped sunglasses',
  patch: 'eyepatch|one-eyed|eye patch|blind in one eye|missing an eye',
  up: 'glasses pushed up on|glasses on her head|glasses on his head|glasses on their head|glasses on top of|glasses pushed up|glasses up on|reading glasses pushed up|reading glasses on her head|reading glasses on his head|reading glasses on top of|glasses in her hair|glasses in his hair',
  low: 'glasses on the tip of her nose|glasses on the tip of his nose|glasses on the end of her nose|glasses on the end of his nose|half-moon glasses|glasses low on|glasses halfway down|reading glasses low on|half-moon spectacles',
  sunup:
    'sunglasses on her head|sunglasses on his head|sunglasses pushed up|sunglasses in her hair|sunglasses in his hair',
};
export const beards = {
  full: 'beard|bearded|mutton chops|sideburns|lumberjack beard',
  stubble:
    "stubble|unshaven|scruffy|five o'clock shadow|three-day beard|light beard|short beard|stubbly|stubbled|designer stubble",
  moustache:
    'moustache|mustache|moustached|mustached|handlebar|tache|tash|muzzy|walrus moustache|handlebar moustache|pencil moustache',
  goatee: 'goatee|van dyke beard|van dyke|soul patch|pointed beard|pointy beard',
  long: 'braided beard|plaited beard|beard down to his chest|beard to his chest|waist-length beard|wizard beard|beard down to his belt',
};
/** What a face or an arm bears. */
export const marks = {
  freckles: 'freckles?|freckled|freckly',
  scar: 'scars?|scarred|battle-scarred|scar over|scar across|scar on',
  soot: 'soot|sooty|grime|grimy|oil stains|oil-smeared|grease|greasy|coal dust|dirt|dirty|muddy|mud|smudged|clay|black with soot|face black with smoke|face black with soot|face blackened|faces black with smoke|black faces|sooty faces|blackened faces',
  flour: 'flour|floury|powdered sugar|chalk dust',
  paint:
    'paint on|paint-splattered|paint stains|splashes of paint|covered in paint|paint-stained|paint smudges',
  tattoo:
    'tattoos?|tattooed|inked|sleeve tattoos?|tattoo sleeves?|full sleeves|arms full of tattoos|tattooed arms?|covered in roses|covered in ink|sleeve of roses|roses on her arms|arms covered in flowers|sleeves of ink|sleeve of ink|sleeves of tattoos',
  nosering: 'nose ring|nose piercing|septum ring|septum piercing|nose stud|septum|pierced nose',
  browring: 'eyebrow piercing|brow piercing|eyebrow ring',
  tears: 'tears|tearful|teary|teary-eyed|crying|cries|weeping|weeps|sobbing',
  rings: 'dark circles|bags under|eye bags|dark rings|tired eyes|sleepless',
  dimples: 'dimples?|dimpled',
  blush:
    'blushing|blush|blushes|flushed|rosy cheeks|red cheeks|red-cheeked|rosy-cheeked|red face|red-faced|rosacea|ruddy cheeks|ruddy',
  mole: 'mole|beauty mark|beauty spot|wart',
  bandage: 'band-aid|plaster on|bandage|bandaged',
  vitiligo: 'vitiligo',
  birthmark: 'birthmark|port-wine stain|port wine stain|strawberry mark',
  burn: 'burn scars?|burnt face|burned face|burn marks?|scarred by fire|burn-scarred',
  sunburn: 'sunburnt|sunburned|sunburnt nose|sunburn|red nose from the cold|red nose|red from the sun',
  sweat:
    'sweat|sweating|sweaty|drenched in sweat|perspiring|covered in sweat|sweat on her forehead|sweat on his forehead',
  glitter:
    'glitter|sparkles on her face|sparkles on his face|sparkly make-?up|glitter on her cheeks|glitter on his cheeks|face gems',
  facetattoo:
    'face tattoos?|facial tattoos?|ta moko|moko|tattooed face|chin tattoo|tattoos? on her face|tattoos? on his face|chin tattoos?|tattooed chin|tattoo on her chin|tattoo on his chin',
  bindi: 'bindi|red dot on her forehead|red dot on his forehead|tilaka?|pottu',
  warpaint:
    'war paint|warpaint|tribal paint|face painted for battle|football face paint|flag painted on|face paint|paint on his face like|painted face|red paint on her face|red face paint|black face paint|red paint on his face|tribal face paint',
  geisha:
    'geisha make-?up|white face paint|white painted face|kabuki make-?up|white make-?up|white face make-?up',
  opera:
    'opera make-?up|peking opera make-?up|opera face paint|beijing opera make-?up|chinese opera make-?up|opera face',
  halfopera:
    'half painted face|half-painted face|face half painted|half made up|half his face painted|half her face painted|make-?up half done',
  skull:
    'skull make-?up|sugar skull|sugar skull make-?up|day of the dead make-?up|calavera|catrina|skull face paint|corpse paint',
  gothic:
    'goth make-?up|black eye make-?up|smoky eyes|heavy eyeliner|dark eye make-?up|black eyeshadow|thick eyeliner|eyeliner|kohl|kohl-rimmed eyes|mascara',
  makeup:
    'colourful make-?up|drag make-?up|drag queen|eyeshadow|heavy make-?up|full make-?up|bright eyeshadow|stage make-?up|glamorous make-?up|blue eyeshadow',
  ash: 'ash on|ashes on|ash-smeared|covered in dust|dusty|dust on|chalky',
  blackteeth: 'black teeth|blackened teeth|lacquered teeth',
  redteeth: 'red teeth|betel-stained teeth|betel|teeth red from betel|betel nut',
  goldtooth: 'gold tooth|golden tooth|gold teeth|grillz?',
  gap: 'gap between her teeth|gap between his teeth|gap-toothed|tooth gap|gap teeth|gap in her teeth|gap in his teeth|buck teeth',
  missingtooth: 'missing tooth|missing teeth|toothless|missing a tooth|missing front tooth|few teeth',
  dentalbraces: 'braces on her teeth|braces on his teeth|dental braces|tooth braces|teeth braces|braces',
  bigears: 'big ears|large ears|huge ears|sticking out ears|ears that stick out|jug ears|protruding ears',
  thickbrows:
    'thick eyebrows|bushy eyebrows|heavy eyebrows|thick brows|bushy brows|unibrow|big eyebrows|strong eyebrows|monobrow',
  bignose:
    'big nose|large nose|hooked nose|aquiline nose|crooked nose|broken nose|broad nose|bulbous nose|hawk nose|beak nose|potato nose',
  downs: "down's syndrome|down syndrome|downs syndrome|trisomy 21|has downs",
  lipstick: 'lipstick',
  lipring: 'lip ring|lip piercing|labret|lip stud|snakebites',
  acne: 'acne|pimples|spotty skin|spots on his chin|zits|pimply',
  blackeye: 'a black eye|shiner|bruised eye',
  cleftlip: 'cleft lip|harelip|cleft palate',
};

export const clothes = {
  tee: 't-shirt|t shirt|tshirt|tee|top|crop top|tie-dye t-shirt|tie-dye shirt|tie-dyed t-shirt|tie-dye top',
  polo: 'polo shirt|polo',
  sweater:
    "sweater|jumper|pullover|knitwear|cashmere|knitted sweater|woolly jumper|fisherman's jumper|fisherman's sweater|aran jumper|aran sweater|fisherman sweater",
  turtleneck: 'turtleneck|polo neck|turtle neck|roll neck|roll-neck',
  shirt: 'shirt|button-down|button-up|dress shirt|collared shirt|hawaiian shirt',
  blouse: 'blouse|corset|bolero',
  suit: 'suit|tie|business suit|three-piece|three-piece suit|necktie|pinstripe|pantsuit|school uniform',
  tuxedo: 'tuxedo|dinner jacket|tux|tailcoat|ringmaster|circus ringmaster',
  blazer:
    'blazer|sports jacket|tweed|tweed jacket|sport coat|velvet jacket|smoking jacket|velvet smoking jacket|velvet blazer',
  coat: 'coat|overcoat|duffle coat|winter coat|peacoat|wool coat',
  trench: 'trench coat|trenchcoat|trench',
  raincoat: 'raincoat|rain jacket|oilskin|rain coat|waterproof|anorak|mackintosh',
  labcoat: "lab coat|white coat|doctor's coat|labcoat",
  scrubs: 'scrubs',
  cloak: 'cloak|hooded cape|hooded cloak|hooded',
  robe: 'robes?|wizard robe|gowned',
  cape: 'cape|fur cloak|fur cape|fur mantle',
  cardigan: 'cardigan',
  vest: 'vest|waistcoat|leather vest|leather waistcoat',
  hoodie: 'hoodie|hooded sweatshirt|sweatshirt|hoody',
  jacket:
    'jacket|windbreaker|bomber jacket|bomber|varsity jacket|aviator jacket|flight jacket|pilot jacket|flying jacket',
  denim: 'denim jacket|jean jacket|jeans jacket|denim',
  leather: 'leather jacket|biker jacket|leather|leathers',
  fleece: 'fleece|tracksuit|track suit|track jacket|fleece jacket|sweatsuit|tracksuit top',
  jersey: 'jersey|sportswear|football shirt|basketball jersey|team shirt',
  apron: 'apron|pinafore|aproned|leather apron|denim apron',
  overall:
    "overalls?|dungarees|coveralls?|boiler suit|jumpsuit|work clothes|dungaree|beekeeping suit|bee suit|beekeeper's suit|protective suit|hazmat suit|flight suit|flying suit",
  dress:
    'dress|gown|skirt|sundress|evening gown|ball gown|cocktail dress|wedding dress|wedding gown|summer dress|petticoat|pencil skirt|~magical girl',
  kimono: 'kimono|yukata|hakama|haori|furisode|summer kimono|obi',
  gi: 'gi|karate gi|judo gi|karate suit|judogi|samue|judo suit',
  hanbok: 'hanbok|modern hanbok',
  cheongsam: 'cheongsam|qipao|china dress|chinese dress',
  mandarin:
    'tang suit|tang jacket|changshan|mandarin collar|mao suit|kung fu suit|nehru jacket|sherwani|zhongshan suit',
  aodai: 'ao dai',
  kebaya: 'kebaya|baju kurung',
  kaftan:
    'kaftan|caftan|abaya|kurta|bedouin dress|bedouin robe|bedouin clothes|bedouin costume|tunic dress|~bedouin',
  sari: 'saree?|sari|saris',
  poncho: 'poncho|serape',
  armour: 'armou?r|chainmail|breastplate|plate armou?r|chain mail|armou?red',
  uniform: 'uniform|epaulettes|military jacket',
  firecoat:
    "firefighter's? gear|turnout gear|bunker gear|fire gear|firefighting gear|firefighter's? uniform|firefighter's? jacket",
  wetsuit: 'wetsuit|diving suit|diving gear|wet suit|burkini|surf suit',
  spacesuit: 'space ?suit|spacesuit|astronaut suit',
  techwear: 'techwear|cyber suit|futuristic suit|bodysuit',
  shrine: "shrine maiden's clothes|shrine maiden outfit|miko outfit",
  stripes: 'striped shirt|~stripes|~striped|breton|breton shirt|~stripy|gondolier',
  check:
    'plaid|flannel|checked shirt|checkered|checked|chequered|tartan|gingham|lumberjack shirt|flannel shirt|plaid shirt',
  any: 'clothes|clothing|outfit|dressed in|clad in|attire|all in black|dressed in black|dressed all in black|all in white|dressed in white|dressed all in white|all in red|dressed in red|dressed all in red|all in grey|dressed in grey|dressed all in grey|all in pink|dressed in pink|dressed all in pink|all in blue|dressed in blue|dressed all in blue|all in green|dressed in green|dressed all in green|all in purple|dressed in purple|dressed all in purple|all in yellow|dressed in yellow|dressed all in yellow|all in beige|dressed in beige|dressed all in beige',
  tank: 'tank top|vest top|singlet|sleeveless|sleeveless top|sleeveless shirt|undershirt|camisole|white vest|string vest|muscle shirt|basketball uniform|swimsuit|bathing suit|leotard|bikini|running clothes|running gear|running shorts|~shirtless|~bare-chested|~bare chest',
  chef: "chef's jacket|chef's whites|chef jacket|chef whites",
  hanfu: 'hanfu|white robes|flowing robes|xianxia robes|ancient chinese robes|ancient chinese clothes',
  furcoat: 'fur coat|mink coat|faux fur coat|mink|fur jacket|faux fur|fur stole|sheepskin coat',
  dirndl: 'dirndl|bavarian dress|traditional bavarian dress',
  lederhosen: 'lederhosen|leather shorts|bavarian costume|bavarian outfit',
  braces: 'suspenders|trouser braces|red braces|wears braces|in braces|and braces',
  highland: 'kilt|tartan kilt|highland dress|tartan sash|sporran',
  gown: "judge's robe|judge's robes|barrister's gown|graduation gown|academic gown|black robe|black robes|judicial robe|lawyer's robe|wig and gown|gown and wig|barrister",
  postal:
    "postal uniform|postman's uniform|postwoman's uniform|mail carrier uniform|mailman uniform|delivery uniform|courier jacket|courier uniform|delivery jacket",
  thobe: 'thobe|thawb|dishdasha|kandura|white thobe|long white robe|dishdash|~tuareg',
  galabeya: 'galabeya|gallabiya|djellaba|jellabiya|galabia|burnous',
  embroidered:
    'vyshyvanka|embroidered shirt|embroidered blouse|huipil|peasant blouse|folk blouse|folk costume|traditional costume|barong|barong tagalog|embroidered dress|folk dress|~quechua|~hmong|~mayan',
  dashiki:
    'dashiki|boubou|agbada|ankara dress|kente|kente cloth|african dress|african shirt|wax print dress|african print',
  sarong: 'sarong|lungi|pareo|loincloth|shuka|longyi',
  toga: 'toga|greek robe|roman robe|tunic|chiton',
  saffron: "saffron robe|orange robe|monk's robe|buddhist robe|monk robe|saffron robes|orange robes",
  habit: "habit|nun's habit|monk's habit|brown habit",
  cassock: "cassock|clerical collar|dog collar of a priest|priest's collar|clergy shirt|soutane",
  matador: "matador costume|bullfighter's suit|suit of lights|matador outfit|matador jacket|toreador",
  charro: 'charro suit|mariachi suit|mariachi outfit|charro outfit',
  flamenco: 'flamenco dress|ruffled dress|frilly dress|ruffle dress|polka dot dress with ruffles',
  housecoat:
    'housecoat|dressing gown|bathrobe|bath robe|house dress|housedress|robe and slippers|morning gown|smoking jacket',
  pyjamas: 'pyjamas|pajamas|pjs|nightshirt|sleepwear|nightgown|nightdress|nightie|onesie',
  puffer:
    'puffer jacket|puffer|down jacket|padded jacket|quilted jacket|puffy jacket|ski jacket|winter jacket|puffer coat|down coat|ski suit|snowsuit|snow suit',
  parka:
    'parka|fur-trimmed parka|fur-lined hood|fur hood|fur-trimmed hood|expedition jacket|polar jacket|fur-trimmed coat',
  hivis:
    'hi-vis vest|high-vis vest|hi-vis|high-vis|hi-vis jacket|high-visibility vest|high visibility vest|safety vest|reflective vest|reflective jacket|hi vis vest|hi vis|lollipop lady|lollipop man|school crossing guard',
  lifevest: 'life jacket|life vest|lifejacket|buoyancy aid',
  happi: 'happi|happi coat|festival coat',
  chuba:
    'chuba|tibetan dress|tibetan robe|tibetan clothes|deel|mongolian deel|mongolian robe|~tibetan|~mongolian',
  hero: 'superhero suit|superhero costume|hero costume|superhero outfit',
  salwar: 'salwar kameez|shalwar kameez|salwar|shalwar|dupatta|lehenga|kurti',
  patched:
    'jacket with patches|denim jacket with patches|denim jacket w patches|patches|patched jacket|patched denim jacket|vest with patches',
  racing: 'racing suit|race suit|racing overalls|racing overall|driver suit',
  ballet: 'tutu|white tutu|ballet tutu|ballet dress',
};
export const hats = {
  hat: 'hat',
  panama: 'fedora|trilby|panama hat|wide-brimmed|felt hat',
  tophat: 'top hat|ringmaster|circus ringmaster',
  cowboy: 'cowboy hat|stetson|leather hat',
  beret: "beret|balmoral|tam o' shanter|tam o shanter",
  beanie: 'beanie|woolly hat|knit cap|knitted hat|woollen hat|wool hat|bobble hat|winter hat',
  cap: 'cap|baseball cap|snapback|trucker cap|trucker hat',
  peci: 'skullcap|songkok|peci',
  keffiyeh: 'keffiyeh|kufiya|shemagh|ghutra|~bedouin|~bedouins',
  eboshi: 'eboshi',
  driver: 'driver cap|peaked cap|police hat',
  captain: "captain's hat|sailor hat|captain hat|captain's cap|naval cap",
  straw: 'straw hat|sun hat|sunhat|gondolier|wide-brimmed hat|floppy hat|wide hat|wide sun hat',
  cone: 'conical hat|rice hat|non la|coolie hat',
  wizard: "pointed hat|witch hat|wizard hat|pointy hat|pointed witch hat|witch's hat|wizard's hat",
  toque: "chef's hat|chef hat|toque",
  crown: 'crown|crowned',
  tiara: 'tiara|diadem',
  flowercrown:
    'flower crown|crown of flowers|flower wreath|wreath of flowers|laurel wreath|crown of leaves|leaf crown|wreath|flowers on his head|flowers on her head|flowers on its head|flowers on its horns|flowers on his horns|flowers on her horns|flowers round its horns|flowers in its horns|wreath on its horns',
  helmet: 'helmet',
  firehelmet: "firefighter's? helmet|fire helmet|fireman's helmet",
  hardhat:
    "hard hat|hardhat|safety helmet|construction helmet|builder's helmet|yellow helmet|miner's helmet|helmet with a lamp|helmet with a headlamp|headlamp",
  tricorn: 'tricorn|tricorn hat|three-cornered hat|pirate hat',
  santahat: 'santa hat|christmas hat|elf hat|gnome hat',
  headphones: 'headphones|headset|earphones|listening to music|listens to music',
  headband: 'headband|hairband|sweatband',
  cloth: 'bandana|headkerchief|do-rag|head ?kerchief|durag|bandanna|surgical cap|scrub cap',
  flower:
    'flower in her hair|flower in his hair|hair flower|flowers in her hair|flower behind her ear|flowers in his hair|hair clip|hairclip|barrette|flower behind his ear|flower behind the ear|hibiscus in her hair|flower behind ear|hibiscus behind ear|hibiscus|frangipani|hibiscus behind her ear',
  ribbon: 'ribbon|hair bow|bow in her hair',
  turban:
    'turban|sikh turban|dastar|pagri|head wrapped in cloth|head wrapped in white cloth|cloth wrapped around his head|white cloth around his head|cloth wound around his head',
  goggles:
    'goggles|safety goggles|protective goggles|lab goggles|safety glasses|snorkel mask|snorkel|diving mask|dive mask|swimming goggles|swim goggles|scuba mask|ski goggles|snow goggles|flying goggles|aviator goggles|ski mask on her forehead',
  catears: 'cat ears|catgirl|cat girl|nekomimi|cat-eared|catboy',
  foxears: 'fox ears|fox-eared|kemonomimi|wolf ears|dog ears',
  bunny: 'bunny ears|rabbit ears',
  horns: 'horns|horned',
  halo: 'halo',
  hijab: 'hijab|veil|veiled|hijabi|muslim headscarf|burkini',
  capback: 'backwards cap|cap backwards|cap worn backwards|cap on backwards|cap turned backwards',
  flatcap: 'flat cap|newsboy cap|newsboy hat|deerstalker',
  bowler: 'bowler|bowler hat|derby hat',
  bucket: "bucket hat|fishing hat|fisherman's hat|fisherman hat",
  tyrolean: "tyrolean hat|alpine hat|hat with a feather|feathered hat|hunter's hat|hat with feather",
  sombrero: 'sombrero|mexican hat|mariachi hat',
  mortarboard: 'mortarboard|graduation cap|graduation hat|square academic cap',
  kippa: 'kippah?|yarmulke',
  chullo:
    'chullo|andean hat|peruvian hat|earflap hat|hat with earflaps|wool hat with earflaps|knitted hat with ear flaps',
  cyclehelmet: "bicycle helmet|cycle helmet|cycling helmet|bike helmet|cyclist's helmet",
  motorhelmet:
    'motorcycle helmet|motorbike helmet|crash helmet|scooter helmet|racing helmet|full-face helmet',
  hachimaki: 'hachimaki|twisted headband|rolled headband',
  towelhead:
    'towel on her head|towel on his head|towel wrapped round the head|towel around her head|towel around his head|hair wrapped in a towel|towel turban|towel on its head',
  montera: "montera|matador hat|bullfighter's hat",
  cookcap:
    "sushi chef's hat|sushi chef hat|cook's cap|paper hat|paper cap|diner hat|butcher's hat|kitchen cap|small white cap",
  viking: 'viking helmet|horned helmet|helmet with horns',
  nemes: "pharaoh's headdress|nemes|egyptian headdress|pharaoh headdress",
  ushanka:
    'ushanka|fur hat|russian hat|trapper hat|fur cap|russian fur hat|fur-lined hat|fur-lined cap|mink hat|beaver hat',
  gat: 'gat hat|korean horsehair hat|traditional korean hat|gat',
  official: "chinese official's hat|mandarin's hat",
  songkok: 'blangkon|doppa|uzbek hat|embroidered cap|embroidered skullcap|tubeteika',
  ring: 'vietnamese turban|ao dai headdress',
  visor: 'visor|sun visor|golf visor',
  swimcap: 'swimming cap|swim cap|bathing cap|shower cap|hairnet',
  earmuffs: 'earmuffs?|ear muffs',
  curlers: 'curlers|hair rollers|rollers in her hair|hair curlers|rollers',
  gele: 'gele|african head wrap|african headwrap|headwrap|head wrap|head tie|headtie',
  pilgrim: 'kufi|taqiyah|crocheted cap|prayer cap|white skullcap|white cap of a hajji',
  kerchief:
    "headscarf tied under her chin|babushka|headscarf tied under the chin|old woman's headscarf|peasant headscarf|kerchief on her head|kerchief|bonnet tied",
  niqab: 'niqab|burka|burqa|full veil|face veil',
  ninja: 'ninja mask|balaclava|ninja hood|ski mask|masked face|face wrapped in cloth|tagelmust|tuareg turban',
  wimple: "wimple|nun's veil",
  shawl: 'shawl over her head|shawl on her head|veil over her hair|mantilla',
  headscarf: 'headscarf|head scarf',
  feathers:
    'feather headdress|feathered headdress|war bonnet|headdress of feathers|crown of feathers|feathers on his head|feathers on her head|feathers in his hair|feathers in her hair',
  weldmask: "welding mask|welding helmet|welder's mask",
  beeveil: "beekeeper's hat|beekeeper's veil|bee veil|veil up|beekeeping hat|hat with a veil|veiled hat",
  hood: 'hood up|hooded figure|hood pulled up|hood over her head|hood over his head|hooded|with the hood up|hooded stranger',
  nightcap: 'nightcap|sleeping cap|night cap',
  onehorn:
    'one horn|single horn|one-horned|lone horn|a horn on his forehead|a horn on her forehead|a single horn|horn on his forehead|horn on her forehead',
  fez: 'fez|tarboosh',
  bonnet:
    'bonnet|lace bonnet|mob cap|white bonnet|frilly bonnet|baby-blue bonnet|sun bonnet|sunbonnet|lace cap|lace headdress',
  wig: "powdered wig|judge's wig|baroque wig|white wig|rococo wig",
  antlers: "antlers|deer antlers|stag antlers|deer horns|antlered|stag's antlers",
};
/** On cloth. */
export const prints = {
  dots: 'polka dots?|polka-dot|spotted dress|dotted|polka dotted|with dots',
  flowers:
    'floral|flowery|flowered|flower-patterned|flower print|floral print|flower pattern|floral dress|flowered dress|flowered blouse',
  batik: 'batik',
  leopard:
    'leopard print|leopard-print|animal print|leopard pattern|leopard dress|leopard top|leopard coat|leopard blouse',
  camo: 'camouflage|camo|camo jacket|camouflage jacket|battle dress',
  hearts: 'with hearts on it|heart pattern|heart print|covered in hearts|little hearts',
  stars: 'star pattern|with stars on it|starry pattern|star print|little stars on it',
  tropical: 'hawaiian shirt|aloha shirt|tropical shirt|hawaii shirt|tropical print|palm print shirt',
  lace: 'lace|lace dress|lacy|lace blouse|lacework',
  wax: 'kente pattern|wax print|ankara print|ankara|geometric print',
  tiedye: 'tie-dye|tie dye|tie-dyed|tie dyed|tiedye',
};
/** They tell who somebody is when nothing else does. */
export const names = {
  woman:
    'emma|sarah|anna|maria|olivia|sophie|sophia|julia|laura|lisa|kate|katie|emily|hannah|alice|ellen|helen|nancy|susan|margaret|barbara|linda|karen|betty|dorothy|martha|ruth|jenny|jennifer|jessica|amy|maggie|molly|nora|clara|eleanor|charlotte|lucy|mary|ann|anne|jane|joan|judy|brenda|doris|edith|priya|aisha|fatima|yuki|mei|dolores|sheila|maureen|doreen|barb|janet|shirley|tracey|sharon|bev|deb|debbie|gail|gladys|mabel|agnes|ethel|marge|peggy|dot|edna|winnie|norma|rhonda|wanda|siobhan|niamh|morag|fiona|bernadette|philippa|tabitha|mildred|gertrude|beatrice|winifred|deborah|tracy|denise|yvonne|yolanda|latoya|keisha|layla|anjali|deepa|sunita|ingrid|astrid|freya|sigrid|olga|svetlana|natasha|irina|magda|agnieszka|katarzyna|lucia|sofia|valentina|camila|carmen|rosa|guadalupe|francesca|chiara|giulia|aoife|mairead|eilidh',
  man: 'len|john|james|peter|paul|david|michael|mike|tom|thomas|harry|george|william|robert|steve|steven|kevin|brian|gary|dave|fred|arthur|albert|walter|henry|charlie|joe|joseph|daniel|ben|sam|alex ferguson|ahmed|mohammed|raj|kenji|simon|martin|andrew|stan|norman|ernie|trev|trevor|barry|terry|kev|nigel|baz|gaz|daz|colin|keith|roy|ron|reg|sid|bert|alf|archie|alfie|jim|jimmy|tommy|eddie|freddie|harold|clive|graham|geoff|derek|dennis|ralph|earl|duane|randy|hank|vince|tony|angus|hamish|seamus|paddy|declan|dougie|carl|karl|walt|gerald|stanley|howard|roger|eugene|vernon|leonard|marvin|wayne|dwayne|darnell|tyrone|jamal|omar|hassan|ivan|sergei|dmitri|igor|boris|pavel|tomasz|piotr|marek|lars|sven|bjorn|erik|nils|hiroshi|takeshi|arjun|vikram|sanjay|mateo|diego|carlos|pedro|juan|luigi|giovanni|marco|matteo|liam|connor|callum|ewan',
};
/** What the painter knows by name only, and says so. A word that is drawn elsewhere in the table doesn't count here. */
export const undrawn = {
  things:
    "pickup|cart|handcart|barrow|submarine|tank|pram|stroller|pushchair|buggy|baby carriage|wheelbarrow|kick scooter|e-scooter|electric scooter|swing|stool|folding chair|deckchair|camping chair|folding fan|hand fan|electric fan|bust|flag|kite|soap bubbles|bubbles|steam|pistol|gun|rifle|revolver|shotgun|machine gun|blaster|laser gun|chainsaw|whip|lasso|spinning wheel|ironing board|vacuum cleaner|hoover|lawnmower|lawn mower|hedge trimmer|hose|garden hose|keys|bunch of keys|money|coins|banknotes|cash|ticket|train ticket|lottery ticket|passport|photograph|photo album|picture frame|polaroid|puppet|marionette|hand puppet|doll|toys|toy car|toy train|placard|poster|banner|prayer beads|rosary|prayer wheel|incense|incense stick|treasure chest|gold coins|gems|jewels|gold bars|clay pot|jar|amphora|wok on fire|blanket|quilt|pillow|bonsai|cactus in a pot|house plant|houseplant|potted plant|flower pot|shell|starfish|seashells|skull|skeleton|bones|birdcage|bird cage|cage|fishbowl|goldfish|butterfly|butterflies|bees|beehive|beehives|spider|spiders|spider web|fireflies|firefly|dragonfly|ladybird|ladybug|snail|snails|beetle|vr headset|smartwatch|wristwatch|speakers|loudspeaker|boombox|jukebox|games console|lobster|shrimp|prawns|squid rings|sausage|sausages|bratwurst|hot dog|taco|tacos|tamales|burrito|empanadas|arepas|chocolate|sweets|candy|marshmallows|tree trunk|firewood|logs|boulder|ladder-truck|crane|sword-fight|duel|wooden sign|street sign|big rock|feathers in hand|prosthetic leg|wooden leg|peg leg|running blade|artificial leg|leg prosthesis|boots|wellingtons|wellies|high heels|heels|trainers|sneakers|sandals|flip-flops|flip flops|slippers|clogs|barefoot|socks|stockings|jeans|trousers|shorts|sweatpants|leggings|belt|mittens|wedding ring|bracelet|bracelets|painted nails|red nails|nail polish|zimmer frame|walking frame|rollator|walker|baby sling|baby carrier|metronome|holding a photo|old photo|wife's photo|husband's photo|her photo|his photo|alphorn|alpine horn|smoke|sparks|empty wheelchair|fence post|net full of fish|tongs|barbecue tongs|calculator|shaved ice|rain boots|abacus|harness|climbing harness|bowl of cereal|salad|a bowl|tofu|stinky tofu|fried tofu|street food|samosas?|spring rolls|tempura|bouzouki|sitar|balalaika|trombone|french horn|morin khuur|rebab|tabla|banana leaf|banana leaves|guitar case|violin case|rocking horse|wooden horse|paper boat|toy boat|model ship|model boat|ship in a bottle|tea towel|fairy lights|string of lights|butterfly clip|spider plant|snake plant|tin foil hat|postcard|toy horse|toy soldier|huge waves|giant waves|enormous waves|monster waves|sunflower seeds|lotus leaf|cucumbers?|garlic|onions?|potato|potatoes|aubergines?|eggplants?|avocados?|mangoe?s?|cherries|pears?|figs|pomegranates?|peanuts|lunch box|chopsticks|soap|screws|cigarette lighter|crosswords?|jigsaw puzzle|comic book|stamps|sheet music|hula hoop|frisbee|darts|petanque|unicycle|scooter|thermometer|hot water bottle|cannon|slingshot|dustbin|trash can|rubbish bin|bird's nest|saddle|sugar cane|spirit level|mouse pad|wax seal|corn dog|dog lead|dog bowl|bird feeder|hamster wheel|dinosaur bone|3d glasses|flying carpet|magic carpet|bar of soap|barrel organ|oven mitts|party hat|toilet brush|rain boot|red curtain|power line|telephone wire|chicken legs|on chicken legs|lobster pot|crab pot|hiking poles|trekking poles|big waves|sewing kit|birthday hat|shirtless|bare-chested|bare chest|topless man|clams?|mussels?|seashells?|sea shells?|scallops?|a shell|walnuts?|a hazelnut|pregnant|heavily pregnant|rocking chair|bamboo chair|draughts|checkers|board games?|backgammon|blue lights|fence|garden fence|messy kitchen|in flames|on fire|sausages?|pith helmet|dough|frost giant|ice giant|fire giant|heart-shaped glasses|heart glasses|heart-shaped sunglasses|heart sunglasses",
  places:
    'spa|bank counter|town hall|embassy|bowling alley|aquarium hall|stable|barn stall|basement|crossing|roundabout|burnt forest|burned forest|burning forest|marathon finish|finish line|machu picchu|petra|colosseum|grand canyon|niagara falls|niagara|uluru|ayers rock|sydney opera house|christ the redeemer|statue of liberty|chichen itza|burj khalifa|leaning tower|brandenburg gate|neuschwanstein|kremlin|red square|acropolis|parthenon|borobudur|ha long bay|easter island|moai|mount rushmore|times square|central park|sugarloaf|public bath|bathhouse|bath house|veranda|crater edge|finishing line|mudflats?|salt flats?|salar de uyuni|trulli|pompeii|alhambra|space needle|matterhorn|loch ness|area 51|hobbit hole|hogwarts|atlantis|olympus|valhalla|asgard|eldorado|chernobyl|porch|front porch|back porch|dance studio|ballet studio|rehearsal room',
  bodies:
    'four arms|six arms|extra arms|two heads|three heads|three eyes|third eye|four eyes|one-armed|missing an arm|amputated arm|amputee|one leg|one-legged|missing a leg|two-headed|three-headed',
  gloves: 'gloves?',
  doings:
    'galloping|gallops|sprinting|jogging|jumping|jumps|leaping|somersault|climbing|climbs|swimming|rowing|paddling|crawling|kneeling|squatting|crouching|hanging from|hanging upside down|doing a handstand|doing the splits|arms crossed|crossed arms|arms folded|folded arms|hands on hips|hands in pockets|hands on her hips|hands on his hips|thumbs up|waving|saluting|pointing at|peace sign|hugging|kissing|holding hands|fighting|wrestling|digging|mending|repairing|fixing|hammering|chopping|sweeping|driving|flying through|flying over|doing yoga|lying down|lying on|upside down|sticking out his tongue|sticking out her tongue|tongue out|hand on his chin|hand on her chin|back to back|juggling|breathing fire|fire-breathing|spitting fire|delivering food|delivering pizza|delivers food|in its mouth|in its beak|between its teeth|tightrope|on one leg|on stilts|dancing|dances|arguing',
  deeds:
    'running after|running to|running in|running through|running along|running on|running down|running across|running from|running for|running towards|running up|running away|running with|running late|runs after|runs through|runs along|runs down|runs for|runs to|chasing|chases|throwing|throws|tossing|kicking|kicks|washing the car|washing his car|washing her car|washing a car|washes his car|washing my car|pushing his car|pushing her car|pushing a car|pushing the car|pushing a broken-down car|tai chi|doing tai chi|practising tai chi|practicing tai chi|arm wrestling|arm-wrestling|spilling|spills|slipping on|falling off|tripping over|hiding behind|hiding from|lifting a car|play-fighting|pillow fight|snowball fight|having a snowball fight|chased by|being chased|pursued by',
};
export const more = {
  scarf: 'scarf|shawl|neckerchief|stole|wrap around her shoulders|scarves',
  earrings:
    'earrings?|hoops|hoop earrings|jewellery|jewelry|silver jewellery|gold jewellery|gold hoops|gold hoop|hoop in one ear|big hoops|silver hoops',
  pearls:
    'pearls|pearl necklace|necklace|beads|amulet|pendant|medallion|locket|string of pearls|coral necklace',
  pointed: 'pointed ears|pointy ears|elven ears|elf ears|long ears',
  tails: 'nine tails|nine-tailed|fox tails?|bushy tail',
  fangs: 'fangs|pointed teeth|sharp teeth',
  wings: 'wings|winged',
  wheelchair: 'wheelchair|wheel chair|in a wheelchair|wheelchair user|paraplegic|wheelchair-bound',
  whitecane: "white cane|white stick|blind man's cane|blind cane|white walking stick|long white cane",
  crutches: 'crutch|crutches',
  hearingaid: 'hearing aids?|cochlear implant|hearing implant|hearing device',
  oxygen: 'oxygen tube|nasal cannula|oxygen cannula',
  prosthesis:
    'prosthetic arm|prosthesis|artificial arm|bionic arm|robotic arm|prosthetic hand|metal arm|mechanical arm|cybernetic arm|robot arm|bionic hand|mechanical left arm|robotic left arm|mechanical right arm',
  sling: 'arm in a sling|arm in a cast|arm in plaster|broken arm|cast on her arm|cast on his arm',
  headbandage:
    'bandage around her head|bandage around his head|bandaged head|head bandage|bandage round the head',
  mask: 'mask|face mask|surgical mask|medical mask|facemask|n95|respirator|cloth mask',
  chinmask:
    'mask pulled down under her chin|mask pulled down under his chin|mask pulled under her chin|mask pulled under his chin|mask down under her chin|mask down under his chin|mask under her chin|mask under his chin|mask under the chin|mask pulled down|mask on her chin|mask on his chin|mask hanging from',
  gasmask: 'gas mask',
  domino:
    'masquerade mask|venetian mask|carnival mask|eye mask|domino mask|mask over her eyes|mask over his eyes|bandit mask|zorro mask|superhero mask|masked hero',
  luchador: "luchador mask|wrestling mask|lucha libre mask|wrestler's mask",
  foxmask: 'fox mask|kitsune mask|festival mask',
  loupe: "loupe|jeweller's loupe|jeweler's loupe|watchmaker's loupe|magnifier on one eye|eyeglass loupe",
  monocle: 'monocle',
  cigarette:
    'cigarette|smoking a cigarette|smoking|cig|unlit cigarette|fag in her mouth|fag in his mouth|kretek',
  cigar: 'cigar|smoking a cigar|cuban cigar',
  toothpick:
    'toothpick|toothpick in her mouth|toothpick in his mouth|matchstick in her mouth|matchstick in his mouth',
  grass:
    'straw in her mouth|straw in his mouth|blade of grass|grass in his mouth|stalk of wheat in|grass stalk|chewing on straw|chewing a straw',
  pipe: 'pipe|smoking a pipe|tobacco pipe|smoking pipe|corncob pipe|corn cob pipe|corn-cob pipe|briar pipe',
  longpipe: 'long tobacco pipe|kiseru|long pipe|long-stemmed pipe|long smoking pipe',
  lollipop: 'lollipop|lolly|sucker in her mouth|sucker in his mouth',
  gum: 'bubble ?gum|chewing gum|blowing a bubble|gum bubble',
  roseinmouth: 'rose between her teeth|rose between his teeth|rose in her mouth|rose in his mouth',
  towel:
    'towel|towel round her neck|towel round his neck|towel around her neck|towel around his neck|towel over her shoulder|towel over his shoulder|sweat towel',
  chain:
    'gold chain|thick chain|chunky chain|heavy chain|thick gold chain|chains around her neck|chains around his neck|silver chain|diamond chain|iced-out chain|bling|platinum chain',
  tape: "tape measure|measuring tape|tape measure round her neck|tape measure round his neck|tailor's tape",
  medal: 'medals?|gold medal|medal around her neck|medal around his neck|olympic medal',
  badge:
    'lanyard|id badge|name badge|name tag|id card round her neck|id card round his neck|staff pass|press pass',
  lei: 'lei|flower garland|garland of flowers|flower necklace|garland|marigold garland|hawaiian lei',
  sash: "sash|beauty queen sash|mayor's sash|pageant sash|winner's sash|arm band of honour",
  bowtie: 'red bow tie|spotted bow tie|bow tie|bowtie',
  streak:
    'white streak|grey streak|gray streak|blue streak|pink streak|red streak|green streak|purple streak|silver streak|streaks?|coloured streak|highlights|dip-dyed|roots showing|rainbow hair|rainbow-coloured hair|rainbow-colored hair|rainbow coloured hair|rainbow colored hair|multicoloured hair|multicolored hair',
  boa: 'feather boa|boa of feathers|a feather boa|her feather boa',
  oddeyes:
    'heterochromia|odd eyes|odd-eyed|mismatched eyes|different coloured eyes|eyes of different colours',
  inbed:
    'in bed|in her bed|in his bed|lying in bed|tucked up in bed|under the duvet|under the covers|under a duvet',
  attable:
    'at a table|at the table|at her desk|at his desk|at a desk|at the desk|at their desk|behind the counter|behind a counter|at a counter|at the counter|at the kitchen table|behind a desk|at its desk|at a cafe table|at a café table|behind the bar|at the reception desk|under the table|around the table|round the table|table between them|set table',
  desklamp: 'desk lamp|reading lamp|table lamp|study lamp|bedside lamp',
  cyborg:
    'cyborg|half robot|half machine|half-machine|half-robot|bionic|cybernetic|cyber eye|bionic eye|cybernetic eye',
  blind: 'blind|visually impaired|sightless',
  fishinmouth:
    'fish in its mouth|fish in his mouth|fish in her mouth|fish in its beak|fish in its jaws|fish in its teeth|salmon in its mouth',
  beads: 'colou?rful necklaces?|colou?rful beads|bead necklaces?|beaded necklaces?',
  collar: 'collars?|dog collar|red collar|leather collar|name tag on its collar',
  bellcollar:
    'bell on its collar|collar with a bell|bell round its neck|bell around its neck|bell collar|little bell on|cowbell round its neck|bell on his collar|bell on her collar|cowbell around its neck',
  firehair:
    'hair of fire|hair on fire|flaming hair|hair made of fire|hair made of flames|flames for hair|fire for hair|hair of flames|burning hair|hair is fire|hair is made of fire|hair like fire|hair like flames|fiery hair',
};
/** What somebody has with them. */
export const has = {
  glass: 'wine glass|glass of wine|red wine|drink',
  camera: 'camera|taking photos|taking a photo|taking pictures|taking a picture|photographing|photographs',
  guitar: 'guitar|guitarist|ukulele',
  violin: 'violin|violinist|fiddle|viola|fiddler',
  cello: 'cello|cellist|double bass',
  sax: 'sax|saxophone|saxophonist',
  trumpet: 'trumpet|trumpeter',
  flute: 'flute|flutist|flautist|recorder|panpipes',
  drum: 'drums?|drummer|drumsticks|sticks in hand',
  piano: 'piano|pianist|keyboard player|grand piano|organist|synthesizer',
  accordion: 'accordion|accordionist',
  harp: 'harp|harpist',
  sword: 'sword|blade|sabre|swordsman|swordswoman',
  bow: 'bow and arrows?|archer|longbow|archery|quiver',
  axe: 'axe|ax|lumberjack|hatchet|chopping wood|chops wood|splitting logs|splitting wood',
  hammer: 'hammer|blacksmith|mallet',
  wrench: 'wrench|spanner|plumber|pipe wrench|monkey wrench',
  spoon: 'spoon|wooden spoon|ladle',
  pan: 'frying pan|pan|skillet|wok',
  broom: 'broom|broomstick',
  pack: 'backpack|rucksack|going to school|off to school',
  bag: 'handbag|shoulder bag|satchel|messenger bag|tote bag|purse|bag|red bag',
  bouquet:
    'bouquet|bunch of flowers|roses|bunch of roses|daisies|lilies|white lilies|peonies|bunch of peonies|buying flowers|picking flowers|carrying flowers|selling flowers|holding flowers|with flowers',
  flowerhand: 'single rose|a rose|holding a flower|a tulip|rose in her hand|rose in his hand',
  lantern: 'lantern|oil lamp',
  candle: 'candle|candlestick|candles',
  newspaper: 'newspaper|reading the paper',
  letter: 'letter|envelope|postman|mailman|mail carrier',
  map: 'treasure map|map',
  laptop: 'laptop|computer|typing|three screens|screens|monitors?',
  phone: 'phone|smartphone|mobile phone|cell phone|selfie|phone repair shop|mobile repair shop|phone repair',
  brush: 'paintbrush|paint brush|calligraphy brush|calligrapher|brush',
  palette: 'palette|paints|painting a picture|painting at|easel|painting a|paints a|painting by',
  staff: "staff|walking stick|cane|shepherd's crook|crook|crutch|stick",
  wand: 'wand|magic wand',
  mic: 'microphone|mic|shotgun microphone|shotgun mic|karaoke',
  telescope: 'telescope',
  magnifier: 'magnifying glass',
  stethoscope: 'stethoscope',
  umbrella: 'umbrella|parasol',
  bread: 'bread|loaf|loaves',
  cake: 'cake|birthday cake|pastries',
  fish: 'a fish|fishmonger|a big fish|salmon|catch of the day|sardines?|trout|a trout|carp in|cod|tuna|mackerel|herring|carp|sea bass|halibut',
  basket: 'basket|fruit basket|apples|oranges|vegetables|fruits?|harvest|crate',
  icecream:
    'ice cream|ice-cream|icecream|gelato|popsicle|popsicles|ice lolly|ice cream man|ice cream vendor|ice-cream seller',
  ball: 'ball|basketball|basketball player',
  football: 'football|soccer ball|footballer|soccer player|goalkeeper',
  surfboard:
    'surfboard|surfer|surfing|surf board|board under his arm|board under her arm|longboard|shortboard|bodyboard',
  skateboard: 'skateboard|skateboarder|skater',
  dumbbell: 'dumbbells?|barbell|weightlifter|lifting weights|bodybuilder|kettlebell',
  whistle: 'whistle|referee',
  knitting: 'knitting|knits|knitting needles|crochet|crocheting|ball of yarn',
  scissors: 'scissors|hairdresser|barber|tailor|cutting hair|gives a haircut|giving a haircut',
  rod: 'fishing rod|angler|fishing|fishing pole',
  balloon: 'balloons?',
  gift: 'gift|present|gift box',
  crystalball: 'crystal ball|fortune teller|fortune-teller',
  motorbike: 'motorbike|motorcycle|motor bike|vespa|moped|scooter',
  teapot: 'teapot|pouring tea|pours tea|pot of tea|tea kettle|kettle',
  coffeepot:
    'coffee pot|coffeepot|dallah|arabic coffee|turkish coffee|moka pot|copper kettle|long-spouted kettle',
  bubbletea:
    'bubble tea|milk tea|boba|boba tea|cup of bubble tea|cup of milk tea|milkshake|smoothie|shaking bubble tea|making bubble tea',
  papercup:
    'paper cup|takeaway coffee|takeaway cup|takeaway coffee cup|coffee to go|to-go cup|to-go coffee|takeout coffee|paper coffee cup|cup of takeaway coffee',
  can: 'can of coffee|can of beer|can of soda|can of cola|can of coke|soda can|beer can|energy drink|tin can|canned coffee|coke can',
  bottle: 'bottle of*|wine bottle|beer bottle|soju|rum|a bottle|bottle in',
  flask: 'sake flask|tokkuri|sake bottle|bottle of sake|jug of sake|sake|hip flask',
  thermos: 'thermos|thermos flask|vacuum flask|insulated bottle|thermos bottle',
  waterbottle: 'water bottle|bottle of water|sports bottle|drinking bottle',
  beer: 'beer|pint|beer mug|pint of beer|mug of beer|glass of beer|stein|beer stein|lager|tankard|mug of ale|tankard of ale|ale|mead|pint of guinness',
  teaglass: 'glass of tea|tea glass|mint tea|turkish tea|glass of mint tea|chai|tea tray|tray of tea',
  mate: 'yerba mate|mate gourd|drinking mate|mate tea',
  cocktail: 'cocktail|martini|margarita|mojito|daiquiri|pina colada',
  juice: 'juice|orange juice|glass of juice|glass of orange juice|lemonade|glass of lemonade|soft drink',
  milk: 'glass of milk|bottle of milk|drinking milk',
  champagne: 'champagne|glass of champagne|champagne flute|prosecco|sparkling wine',
  buns: 'tray of buns|fresh buns|hot cross buns|cinnamon rolls|tray of pastries|tray of bread|tray of cookies|baking tray|bread rolls|scones|tray of rolls|buns on a tray',
  baguettes: 'baguettes?|french bread',
  croissant: 'croissants?',
  pretzel: 'pretzels?',
  flatbread:
    'flatbreads?|flat bread|naan|pita|pita bread|chapati|roti|tortillas?|tray of flatbreads|tray of flatbread|lavash|injera|manakish|arepas?|crepes?|pancakes?|quesadillas?',
  pizza: 'pizza|slice of pizza|pizza maker|pizzaiolo',
  tart: 'tart|fruit tart|strawberry tart|pie|apple pie|cheesecake|quiche|strawberry cake',
  cupcake: 'cupcakes?|muffins?',
  donut: 'donuts?|doughnuts?|bagels?',
  dumplings:
    'dumplings?|gyoza|jiaozi|dim sum|bamboo steamer|wontons?|momos?|pierogi|ravioli|making dumplings|tray of dumplings',
  steamedbun: 'steamed buns?|bao buns?|baozi|meat buns?|pork buns?|nikuman',
  noodles:
    'noodles|ramen|instant noodles|cup noodles|udon|soba|pho|bowl of noodles|bowl of ramen|noodle soup|plate of pasta|plate of spaghetti|eating pasta|eating spaghetti',
  rice: 'bowl of rice|rice bowl|sticky rice|basket of sticky rice|fried rice|plate of rice|biryani|paella|couscous|eating rice',
  soup: 'soup|bowl of soup|stew|porridge|curry|bowl of porridge|ladling soup',
  riceball: 'onigiri|rice balls?',
  sushi: 'sushi|sashimi|plate of sushi',
  burger: 'burgers?|hamburgers?|cheeseburger',
  sandwich: 'sandwich|banh mi|hot dogs?|hotdogs?|shawarma|burrito|sandwiches',
  skewers: 'skewers?|kebabs?|satay|yakitori|shashlik|grilled skewers',
  dango: 'dango',
  candiedfruit: 'tanghulu|candied fruit|candied hawthorn',
  fritters: 'fritters|falafels?|takoyaki|meatballs?|acaraj[eé]|fish balls',
  fries: 'fries|french fries|fish and chips|bag of chips|packet of chips|eating chips|chips',
  popcorn: 'popcorn',
  meat: 'steak|leg of ham|chicken leg|roast chicken|fried chicken|turkey leg|piece of meat|joint of meat|side of meat|raw meat|cured ham',
  cheese: 'cheese|wheel of cheese|piece of cheese|cheesemonger',
  honey:
    'jar of honey|honey jar|pot of honey|eating honey|beekeeper|jar of jam|jam jar|jar of pickles|eats honey|some honey',
  apple: 'apple|red apple|green apple|poisoned apple',
  tomato: 'tomato|tomatoes',
  peach: 'peaches|holding a peach|eating a peach',
  orange: 'peeling an orange|mandarin orange|satsuma|clementine|eating an orange',
  lemon: 'lemons|slice of lemon|holding a lemon',
  banana: 'bananas?',
  pineapple: 'pineapples?',
  coconut: 'coconuts?',
  grapes: 'bunch of grapes|eating grapes|holding grapes',
  strawberries: 'strawberries|a strawberry',
  watermelon: 'watermelons?|melons?|slice of watermelon',
  spikyfruit: 'durians?|jackfruit|custard apples?|sugar apples?|cherimoya|breadfruit|soursop',
  corn: 'corn|corn on the cob|corn cobs?|cobs? of corn|ears? of corn|sweetcorn|grilled corn|maize|elotes?',
  carrot: 'carrots?',
  radish: 'daikon|daikon radish|radish|radishes|white radish|turnips?|parsnips?',
  cabbage: 'cabbages?|lettuce|cauliflower|broccoli|head of cabbage',
  pumpkin: 'pumpkins?',
  mushroom: 'mushrooms?|basket of mushrooms|toadstools?',
  chilli: 'chill?i|chill?ies|chill?i peppers?|hot peppers?|bell peppers?',
  eggs: 'eggs|an egg|basket of eggs|tea eggs?|nest of eggs|easter eggs?|boiled eggs?',
  tealeaves: 'tea leaves|basket of tea leaves|tea picker|picking tea|basket of fresh tea leaves|tea harvest',
  breadbasket: 'basket of bread|bread basket|basket of rolls|bread in the basket|basket with bread',
  flowerbasket: 'basket of flowers|flower basket|basket with flowers|basket full of flowers',
  oyster: 'oysters?|open oyster',
  abalone: 'abalones?',
  cottoncandy: 'cotton candy|candy ?floss',
  oud: 'oud|lute|mandolin|saz|baglama',
  electricguitar: 'electric guitar|bass guitar|electric bass|rock guitarist|bassist',
  banjo: 'banjo',
  pipa: 'pipa|chinese lute',
  shamisen: 'shamisen|sanshin',
  erhu: 'erhu|haegeum|horsehead fiddle|two-stringed fiddle',
  zither: 'zither|guzheng|guqin|koto|gayageum|geomungo|qanun|kanun|dulcimer',
  djembe: 'djembe|darbuka|hand drum|bongos?|bongo drums|congas?',
  tambourine: 'tambourine|daf|pandeiro',
  maracas: 'maracas?',
  oboe: 'oboe|clarinet|shawm|bombarde|wooden pipe|suona|zurna|duduk|bassoon|clarinettist',
  harmonica: 'harmonica|mouth organ',
  bagpipes: 'bagpipes?|bagpiper',
  gong: 'gong',
  xylophone: 'xylophone|marimba|vibraphone|glockenspiel|gamelan|balafon',
  turntables: 'dj|turntables?|dj decks|dj booth|disc jockey|mixing desk',
  record: 'vinyl|vinyl records?|old records|record sleeve',
  radio: 'radio|boombox|ghetto blaster|cassette player|transistor radio',
  bell: 'handbell|hand bell|ringing a bell|small bell|little bell|town crier',
  pottedflowers:
    'potted plants?|flower ?pots?|pots? of flowers|geraniums?|potted flowers?|potted geraniums?|house ?plants?|pot plant|plant pot|orchids?|pot of basil|seedlings?',
  pottedsunflower: 'potted sunflower|sunflower in a pot|pot with a sunflower',
  cactus:
    'potted cactus|cactus in a pot|small cactus|little cactus|succulents?|holding a cactus|with a cactus|his cactus|a cactus and|tiny cactus|a cactus|cactus plant',
  bonsai: 'bonsai|bonsai tree',
  tulips: 'tulips|bunch of tulips|bouquet of tulips',
  sunflower:
    'a sunflower|single sunflower|holding a sunflower|giant sunflower|big sunflower|with sunflowers|bunch of sunflowers|sunflowers in',
  lotus: 'lotus flower|lotus blossom|pink lotus|water lily|holding a lotus',
  wheat:
    'sheaf of wheat|ears of wheat|bundle of wheat|sheaf|wheat sheaf|sheaf of rice|bundle of hay|bundle of straw',
  wateringcan:
    'watering can|watering the|watering plants|watering flowers|waters the|watering|waters|watering the flowers|watering her plants|watering his plants',
  iron: 'ironing|clothes iron|steam iron|ironing board|hot iron|irons',
  laundry:
    'laundry|laundry basket|basket of laundry|washing basket|hanging out the washing|hanging out washing|washing line',
  groceries:
    'groceries|bag of groceries|grocery bags?|shopping basket|bag of shopping|bag of vegetables|paper bag',
  shoppingbags: 'shopping bags?|carrier bags?',
  birdcage: 'bird ?cage',
  fishbowl: 'fish ?bowl|goldfish bowl|goldfish',
  butterflynet: 'butterfly net|catching butterflies|insect net|bug net|butterfly catcher',
  key: 'a key|keys|golden key|old key|rusty key|big key|bunch of keys|car keys',
  coins:
    'gold coins|coins|a coin|bag of gold|bag of money|money bag|bag of coins|cash|banknotes|wad of cash|piggy bank|wallet',
  treasurechest: 'treasure chest|chest of gold',
  pillow: 'pillow|cushion',
  teddy:
    'stuffed animal|stuffed bear|stuffed toy|plushie|plush toy|cuddly toy|soft toy|holding a teddy bear|hugging a teddy bear|with a teddy bear|old teddy bear|teddy bear in|teddy|teddies',
  doll: 'rag doll|porcelain doll|old doll|holding a doll|dolls|matryoshka|doll in',
  puppets: 'puppets?|hand puppets?|glove puppets?|puppeteer|puppet on each hand',
  marionette: 'marionettes?|string puppet',
  wayang: 'wayang|shadow puppets?|wayang kulit|dalang',
  kite: 'kites?|flying a kite|paper kite',
  pinwheel: 'pinwheel|paper windmill',
  fan: 'folding fan|holding a fan|with a fan|silk fan|fanning',
  paperlantern: 'paper lanterns?|red lanterns?|chinese lantern|sky lantern',
  redenvelope: 'red envelopes?|hongbao|red packets?|lucky money',
  heart: 'paper heart|holding a heart',
  snowglobe: 'snow ?globe',
  jackolantern:
    "jack-o'-lantern|jack o'lantern|jack-o-lantern|jack o lantern|carved pumpkin|halloween pumpkin|pumpkin lantern",
  flag: 'flag|waving a flag|banner',
  rainbowflag: 'rainbow flag|pride flag',
  sign: 'placard|protest sign|cardboard sign|holding a sign|picket sign|protester|demonstrator',
  prayerwheel: 'prayer wheel',
  prayerbeads: 'prayer beads|rosary|mala beads|worry beads|tasbih',
  scroll: 'scrolls?|parchment|papyrus',
  potion: 'potions?|magic potion|vial|elixir|bottle of poison|alchemist|poison bottle',
  cauldron: "cauldron|witch's brew",
  skull: 'holding a skull|human skull|with a skull|skull in',
  theatremasks: 'theatre masks?|theater masks?|tragedy mask|comedy mask',
  quill: 'quill|quill pen|feather pen|inkwell|ink pot',
  magiclamp: "magic lamp|golden lamp|genie lamp|genie's lamp|aladdin's lamp",
  magichat: 'rabbit out of a hat|rabbit in a hat|magic hat|stage magician|conjurer|illusionist|rabbit out of',
  chess: 'chess|chess player|chessboard|chess board|chess set|chess pieces?|grandmaster',
  xiangqi: 'xiangqi|chinese chess|shogi|janggi',
  go: 'go board|playing go|game of go|baduk|go player',
  dominoes: 'domino|dominoe?s|playing dominoes',
  mahjong: 'mah-?jongg?|mahjong tiles|playing mahjong',
  cards:
    'playing cards|poker|playing poker|deck of cards|card game|poker player|card trick|croupier|cards in*|pack of cards|cards in her hand|cards in his hand',
  tarot: 'tarot|tarot cards?|tarot deck|tarot reader',
  dice: 'dice|pair of dice|rolling dice',
  gamepad:
    'game controller|gamepad|game pad|video games?|joystick|controller|playing a video game|playing video games|games console|gamer',
  puzzlecube: "rubik's cube|rubiks cube|magic cube",
  volleyball: 'volleyball|volleyball player|beach volleyball',
  baseball:
    'baseball|baseball bat|baseball player|bat and ball|cricket bat|baseball glove|cricket player|cricketer',
  rugbyball: 'rugby|rugby ball|rugby player|american football|quarterback|american football player',
  tennis: 'tennis|tennis racket|tennis player|racket|racquet|playing tennis',
  badminton: 'badminton|shuttlecock|badminton racket|badminton player',
  tabletennis: 'table tennis|ping ?pong|ping-pong|table tennis bat|ping pong paddle|table tennis player',
  golf: 'golf|golf clubs?|golfer|playing golf',
  hockey: 'hockey|hockey stick|ice hockey|hockey player|ice hockey player',
  bowling: 'bowling|bowling ball',
  billiards: 'billiards|pool cue|snooker|playing pool|pool player|pool table|snooker cue',
  boxinggloves: 'boxing gloves?|boxer|boxing|kickboxer|kickboxing|boxing gear',
  trophy: "trophy|trophies|winner's cup",
  skis: 'skis|skier|skiing|ski poles|pair of skis|cross-country skier',
  snowboard: 'snowboard|snowboarder|snowboarding',
  iceskates: 'ice skates|ice skater|ice skating|figure skater|figure skating|skates',
  rollerskates: 'roller ?skates|roller skating|rollerblades|inline skates|roller skater',
  yogamat: 'yoga mat|rolled-up mat|exercise mat',
  bicycle:
    'bicycle|bike|cyclist|cycling|riding a bike|riding a bicycle|racing bike|road bike|mountain bike|bike courier|cargo bike|push bike|pushbike|tricycle|tandem',
  oar: 'oars?|paddle|rowing|rower|kayak|kayaker|canoe|gondolier|paddles',
  lifering: 'life ring|life ?buoy|lifebelt|life preserver|lifeguard',
  katana: 'katana|samurai sword',
  rapier: 'rapier|fencer|fencing|epee|musketeer|fencing sword',
  dagger: 'daggers?|throwing knife|kris|keris',
  glowsword: 'laser sword|energy sword|glowing sword|light sword|plasma sword|lightsab[er][er]',
  spear: 'spears?|halberd|javelin|polearm|harpoon|naginata|a lance',
  trident: 'trident|poseidon|neptune',
  club: "wooden club|spiked club|cudgel|mace|goblin's club|huge club|holding a club",
  shield: 'shield|round shield',
  crossbow: 'crossbow',
  typewriter: 'typewriter',
  sewingmachine: 'sewing machine|seamstress|dressmaker|sewing',
  loom: 'loom|weaver|weaving|weaves|weaving loom',
  scales:
    'scales of justice|pair of scales|balance scales|weighing scales|old scales|brass scales|weighing herbs|holding scales|balance scale',
  testtube: 'test tubes?|blood sample',
  beaker: 'beakers?|conical flask|chemistry flask|bubbling flask|mad scientist',
  microscope: 'microscope',
  syringe: 'syringe|injection|vaccine',
  medicine: 'pills|pill bottle|medicine bottle|bottle of pills|box of medicine|pharmacist|cough syrup',
  firstaid: "first aid kit|first-aid kit|doctor's bag|medical bag|medical kit|first aid box|paramedic",
  toothbrush: 'toothbrush|toothpaste|dentist|brushing teeth',
  megaphone: 'megaphone|loudspeaker|loudhailer|bullhorn',
  flashlight: 'flashlight|electric torch|pocket torch|torchlight|torch light|night watchman|shining a torch',
  torch: 'torch|burning torch|flaming torch|torches',
  rake: 'rake|small rake|garden rake|raking|raking leaves',
  shovel: 'shovel|spade|snow shovel|gravedigger|digging|shovelling|shoveling|shovelling snow|clearing snow',
  pitchfork: 'pitchfork|pitch fork|hay fork',
  hoe: 'garden hoe|hoeing|with a hoe|holding a hoe',
  scythe: 'scythe|grim reaper|sickle|the reaper',
  pickaxe: 'pick ?axe?|miner|pick-axe',
  mop: 'mop and bucket|mopping|janitor|with a mop|holding a mop|cleaning lady|charwoman|sweeping|sweeps|sweeping the yard',
  bucket: 'bucket|pail|bucket of water|bucket and brush',
  sweepbrush: "chimney sweep|chimney brush|chimney sweep's brush|sweep's brush",
  paintroller: 'paint roller|house painter|painting the wall|painting a wall|painter and decorator',
  spraycan: 'spray can|spray paint|spraypaint|graffiti artist|graffiti sprayer|aerosol can',
  saw: 'hand ?saw|wood saw|sawing|with a saw|holding a saw',
  screwdriver: 'screwdriver|electrician',
  pliers: 'pliers|pincers|wire cutters',
  drill: 'power drill|cordless drill|electric drill|with a drill|holding a drill|drilling',
  toolbox: 'tool ?box|tool kit|toolkit|tool bag|tool case|handyman',
  trowel: 'trowel|bricklayer|holding a brick|mason',
  ladder: 'ladder|step ?ladder',
  wheel: 'tyres?|car tyre|spare tyre|car tires?|spare tire|spare wheel|changing a tire|changing a wheel',
  vase: "vase|clay pots?|clay jar|potter's wheel|pottery wheel|amphora|jug|pitcher|potter|urn|clay bowl|water jug|water jar",
  highheel:
    'high-heeled shoe|high heeled shoe|a high heel|stiletto in|cobbler|shoemaker|repairing a shoe|mending a shoe|mending shoes|glass slipper|shoe repair|shoe in|heels in her hand|her heels in her hand|high heels in her hand|carrying her heels|carrying her high heels|heels in hand',
  thread:
    'spool of thread|needle and thread|reel of thread|sewing needle|embroidering|embroiders|embroidery hoop|doing embroidery',
  tattoomachine: 'tattoo machine|tattoo gun|tattoo artist|tattooist|tattoo needle|tattooer',
  plans:
    'blueprints?|roll of plans|rolls of plans|rolled-up plans|rolled plans|building plans|construction plans|roll of drawings|rolled-up drawings|architect|rolled up plans|rolled up blueprints',
  tablet: 'tablet|tablet computer|ipad',
  clipboard: 'clipboard|checklist|notebook|notepad|field notes|sketchpad',
  files:
    'files|folders?|pile of files|stack of files|patient files|case files|medical files|medical records|documents|paperwork|pile of papers|stack of papers|stack of folders|pile of folders|dossier',
  books:
    'pile of books|stack of books|armful of books|heap of books|pile of old books|stack of old books|arms full of books|schoolbooks|textbooks|books under|stacks of books|piles of books',
  briefcase: 'briefcase|attache case',
  suitcase: 'suitcases?|luggage|travel bag|travelling bag',
  parcel: 'parcel|package|cardboard box|delivery box|a box|wooden box',
  boxes:
    'boxes|pile of boxes|stack of boxes|moving boxes|parcels|packages|pile of parcels|stack of parcels|cardboard boxes|delivery boxes|crates',
  gavel: "gavel|judge's hammer|auctioneer",
  handcuffs: 'handcuffs',
  extinguisher: 'fire extinguisher',
  filmcamera:
    'film camera|video camera|movie camera|camcorder|cameraman|camerawoman|cinematographer|videographer',
  clapperboard: 'clapper ?board|film clapper|film director|movie director|film slate',
  binoculars: 'binoculars|field glasses|bird ?watcher|birdwatching',
  spyglass: 'spyglass',
  globe: 'globe|geography teacher',
  compass: 'compass',
  pocketwatch: 'pocket ?watch|fob watch|stopwatch|watchmaker|gold watch',
  clock: 'alarm clock|a clock|clockmaker|old clock|wall clock',
  hourglass: 'sand timer|holding an hourglass|old hourglass|hourglass in',
  net: 'fishing nets?|mending nets|casting a net|casting nets|throwing a net|mending a net|mending his net|mending her net|mending their nets|mending his nets|mending her nets',
  anchor: "ship's anchor|holding an anchor|rusty anchor|iron anchor",
  helm: "ship's wheel|ship wheel|at the helm|the helm|helmsman",
  rope: 'rope|coil of rope|climbing rope|lasso|lariat',
  rollingpin: 'rolling pin',
  whisk: 'whisk|egg beater',
  cleaver: "cleaver|meat cleaver|butcher's knife|butcher",
  mortar: 'mortar and pestle|pestle and mortar|pestle|molcajete',
  servingtray:
    'serving tray|silver tray|tray of drinks|tray of glasses|tray|waiter|waitress|tray with drinks',
  hairdryer: 'hair ?dryer|hair ?drier|blow-? ?dryer|blow-drying',
  comb: 'a comb|hair ?brush|hair comb|comb and scissors|combing',
  razor: 'razor|straight razor|cut-throat razor|shaving|shaves',
  lipstick: 'putting on lipstick|applying lipstick|a lipstick|makeup artist|make-up artist|lipstick in',
  handmirror: 'hand mirror|holding a mirror|pocket mirror|compact mirror|small mirror',
  perfume: 'perfume|perfume bottle|bottle of perfume|perfumer',
  lightbulb: 'light ?bulb',
  drone: 'drones?|drone pilot',
  walkietalkie: 'walkie-? ?talkie|two-way radio',
  telephone:
    'old telephone|rotary phone|landline|telephone receiver|dial phone|phone receiver|telephone operator',
  knife: 'knife|kitchen knife|pocket knife|penknife|pocketknife|sushi knife|swiss army knife|carving knife',
  fireball: 'fireball|fire magic|holding fire|ball of fire|fire mage|pyromancer|flames? in',
  magicorb:
    'magic orb|glowing orb|orb of light|ball of light|energy ball|casting a spell|glowing ball|magical energy|orb|casting spells|magic in',
  gem: 'diamond|gemstone|gem|big jewel|emerald in*|ruby in*|jewels|glowing crystal|magic crystal|jeweller|jeweler|crystal in',
  ringbox: 'engagement ring|ring box|proposing|wedding rings?|diamond ring',
  diploma: 'diploma|graduate|degree certificate|graduation|graduating|certificate',
  sparkler: 'sparklers?',
  paperplane: 'paper plane|paper aeroplane|paper airplane',
  papercrane: 'origami|paper crane|origami crane',
  firewood: 'firewood|logs|chopped wood|bundle of wood|pile of wood',
  sack: 'sack|sack of potatoes|sack of flour|sack of rice|bag of flour',
  feather: 'a feather|big feather|blue feather|white feather|peacock feather',
  pompoms: 'pom-? ?poms|cheerleader',
  painting: 'a painting|framed picture|picture frame|art dealer|framed painting|photo frame|framed photo',
  incense: 'incense|incense sticks?|joss sticks?',
  candycane: 'candy cane',
  raygun: 'ray gun|laser gun|blaster|water pistol|water gun|toy gun|raygun',
  rubberduck: 'rubber duck',
  bone: 'a bone|big bone|dog bone',
  nut: 'acorns?|a nut|hazelnuts',
  bamboostalk: 'eating bamboo|bamboo stick|bamboo stalk|piece of bamboo|munching bamboo|chewing bamboo',
  passport: 'passport|boarding pass|plane ticket|train ticket',
  dishes:
    'washing up|dishes|doing the dishes|washing dishes|pile of plates|stack of plates|plates|dishwasher',
  leafparcel: 'zongzi|tamales?|rice dumpling',
  matcha: 'matcha|bowl of matcha|green tea|tea ceremony master',
  anvil: 'anvil|forging',
  juggling: 'juggling|juggler|juggling balls|juggles',
  mug: 'mug|cup of*|coffee cup|tea|cocoa|hot chocolate|mulled wine|coffee|cup|teacup|drinking tea|drinking coffee|latte|cup of coffee|cup of tea|hot coffee|mug of cocoa|pouring coffee|pours coffee|having coffee|having a coffee|having tea|grabbing coffee',
  whisky: 'whisky|whiskey|scotch|bourbon|glass of whisky|glass of whiskey|cognac|brandy',
  water: 'glass of water|a glass',
  cookies: 'cookies?|biscuits?|plate of cookies|gingerbread',
  mochi: 'mochi|rice cakes?|daifuku',
  mooncake: 'mooncakes?',
  taiyaki: 'taiyaki',
  tennisball: 'tennis balls?',
  book: 'books?|novel|reading|reads|diary|notebook|lots of books|magazine|spell ?book|grimoire|book of spells|magic book',
  roundfan: 'round fan|paper fan|hand fan|palm leaf fan|palm-leaf fan',
  herbs: 'herbs|bunch of herbs|bundle of herbs|medicinal herbs|fresh herbs|sprig of rosemary|bunch of sage',
  flywhisk: 'fly whisk|fly-whisk|horsetail whisk|taoist priest|daoist priest',
  glasspipe: 'glassblower|glass blower|glass-blower|blowing glass|blowpipe|glassblowing',
  plank: 'planks?|wooden planks?|timber|lumber|wooden beams?|wooden boards?|boards on his shoulder',
  berimbau: 'berimbau|capoeira instructor|capoeira teacher|capoeira master',
  icedcoffee: 'iced coffee|iced latte|iced americano|cold brew|frappe|frappé',
  icedtea: 'iced tea|ice tea|sweet tea|iced lemon tea',
  pen: 'pen|fountain pen|ballpoint|biro|pen behind her ear|pen behind his ear',
  pencil: 'pencil|pencils|crayon|pencil behind her ear|pencil behind his ear',
  chalk: 'chalk|piece of chalk',
  tajine: 'tagine|tajine',
  cookpot: 'cooking pot|stew pot|big pot|steaming pot|pot of soup|pot of stew|saucepan',
  baton: "baton|conductor's baton|orchestra conductor|conducting an orchestra",
  taco: 'tacos?|burritos?',
  weldtorch: 'welding torch|blowtorch|blow torch|welding gun',
  spatula: 'spatula|fish slice',
  tieredcake:
    'wedding cake|tiered cake|three-tier cake|two-tier cake|three-tiered cake|multi-tiered cake|tall cake',
  honeyframe:
    'honey frame|frame of honey|frame full of honey|honeycomb frame|honeycomb|frame of bees|hive frame',
  duckring:
    'duck ring|duck float|duck swim ring|duck-shaped swim ring|duck-shaped ring|rubber duck ring|inflatable duck|duck pool float|duck floatie|rubber ring shaped like a duck',
  featherfan: 'feather fan|fan of feathers',
  clearumbrella: 'clear umbrella|transparent umbrella|see-through umbrella|clear plastic umbrella',
  spacehelmet: "astronaut helmet|astronaut's helmet|space helmet",
  turnover:
    'empanadas?|pasty|pasties|cornish pasty|samosas?|turnover|apple turnover|meat pie|hand pie|curry puff',
  sweetpotato: 'sweet potato|sweet potatoes|roasted sweet potato|baked sweet potato|yam',
  mango: 'mango|mangoes|papaya',
  pear: 'pears?',
  cucumber: 'cucumbers?|courgettes?|zucchinis?|gherkin|pickle',
  leafumbrella:
    'leaf as an umbrella|leaf for an umbrella|leaf umbrella|umbrella made of a leaf|banana leaf|big leaf over|giant leaf over|large leaf over|lotus leaf over|leaf over its head|leaf over his head|leaf over her head|lotus leaf|taro leaf|leaf like an umbrella|leaf as umbrella|under a big leaf|under a giant leaf|holding a big leaf|leaf as a parasol',
  flytrap: 'venus flytrap|flytrap|carnivorous plants?|meat-eating plant|man-eating plant',
  racehelmet: 'racing helmet|crash helmet|full-face helmet',
  backgammon: 'backgammon',
  creamsoda: 'cream soda|melon soda|ice cream float|ice-cream float|root beer float|green soda',
  grill:
    'barbecue|bbq|barbecuing|grilling|grilling fish|grilling sardines|grilling meat|grilling sausages|at the grill|charcoal grill',
  batikcloth: 'batik maker|making batik|drawing batik|batik artist|waxing cloth|batik cloth',
  sausage: 'bratwurst|sausages?|hot ?dogs?|corn dog|currywurst',
  boules: 'petanque|pétanque|boules|bocce',
};

/** With a head of their own, and beings who look like people but for something. */
export const kinds = {
  dragon: 'dragon|wyvern|dragoness|drake|western dragon|fire dragon|baby dragon|ice dragon',
  dinosaur: 'dinosaur|t-rex|t rex|tyrannosaurus|velociraptor|dino|godzilla|kaiju',
  fox: 'fox|vixen',
  wolf: 'wolf|she-wolf|~coyote|~jackal',
  dog: 'dog|puppy|doggy|hound|pup|great dane',
  cat: 'cat|kitty|kitten|tomcat|tabby|house cat|tabby cat|stray cat|alley cat|ginger tabby|orange tabby|red tabby|ginger cat',
  tiger: 'tiger|tigress',
  lion: 'lion|lioness',
  leopard: 'leopard|jaguar|snow leopard|ocelot',
  rabbit: 'rabbit|bunny|hare|bunny rabbit',
  bear: 'bear|grizzly|teddy|grizzly bear|brown bear|kodiak bear',
  panda: 'panda|giant panda|panda bear',
  raccoon: 'raccoon|racoon',
  otter: 'otter|sea otter|~mink',
  mouse: 'mouse|guinea pig|~chinchilla',
  squirrel: 'squirrel|chipmunk',
  hedgehog: 'hedgehog',
  koala: 'koala|koala bear',
  monkey: 'monkey',
  pig: 'pig|piglet|hog|sow',
  cow: 'cow|calf',
  sheep: 'sheep|lamb|ewe',
  goat: 'goat|billy goat',
  deer: 'deer|stag|elk|fawn|doe|roe deer',
  horse: 'horse|stallion|mare|pony|mustang|foal',
  unicorn: 'unicorn',
  elephant: 'elephant',
  penguin: 'penguin',
  bird: 'bird|blackbird|songbird|nightingale|starling|bluebird|jay',
  parrot: 'parrot',
  duck: 'duck|duckling',
  chicken: 'chicken|hen',
  eagle: 'eagle',
  owl: 'owl',
  frog: 'frog|tree frog',
  turtle: 'turtle|tortoise|sea turtle',
  snake: 'snake|serpent|python|viper',
  crocodile: 'crocodile|alligator|croc',
  shark: 'shark|great white',
  whale: 'whale|beluga',
  octopus: 'octopus|kraken',
  robot: 'robot|android|machine|droid|automaton|mecha',
  alien: 'alien|extraterrestrial|martian',
  elf: 'elf|elven|elvish|half-elf|high elf|wood elf|elves',
  vampire: 'vampire|dracula|vampiress',
  ghost: 'ghost|spirit|phantom|spectre|wraith',
  angel: 'angel|seraph|archangel',
  demon: 'demon|devil|succubus|imp|demoness|demon lord|incubus|tiefling',
  fairy: 'fairy|sprite|faerie|fae|nymph|fairies',
  mermaid: 'mermaid|merman|siren|mermaids|selkie|mermaid princess|princess mermaid',
  foxspirit:
    'fox spirit|kitsune|nine-tailed fox|nine-tailed fox woman|fox woman|gumiho|fox lady|vixen woman|fox girl|fox demon|huli jing|fox man',
  genie: 'genie|djinn|jinn|djinni|genie woman|genies',
  orc: 'orc|ogre|half-orc|orcish|ogress',
  dwarf: 'dwarf|dwarven|hobbit|dwarfish|halfling|dwarves|dwarfs',
  zombie: 'zombie|undead|ghoul|lich',
  llama: 'llama|alpaca',
  oni: 'oni|dokkaebi|japanese ogre|korean goblin',
  calico: 'calico|calico cat|tortoiseshell cat',
  camel: 'camel|dromedary',
  shiba: 'shiba|shiba inu|akita|akita inu|jindo|jindo dog',
  husky: 'husky|siberian husky|malamute|sled dog',
  corgi: 'corgi|welsh corgi',
  retriever: 'golden retriever|retriever|golden labrador',
  labrador: 'labrador|labrador retriever|guide dog|assistance dog|seeing-eye dog',
  poodle: 'poodle|labradoodle|cockapoo|toy poodle|goldendoodle',
  dachshund: 'dachshund|sausage dog|wiener dog|weiner dog',
  bulldog: 'bulldog|english bulldog',
  frenchbulldog: 'french bulldog|frenchie|boston terrier',
  pug: 'pug|pug dog',
  greyhound: 'greyhound|whippet|italian greyhound|saluki',
  shepherd: 'german shepherd|alsatian|shepherd dog|police dog|k9 dog|belgian malinois|malinois',
  chihuahua: 'chihuahua',
  dalmatian: 'dalmatian',
  collie: 'collie|border collie|sheepdog|australian shepherd',
  beagle: 'beagle|cocker spaniel|spaniel|springer spaniel|king charles spaniel',
  basset: 'basset hound|bloodhound|basset',
  rottweiler: 'rottweiler',
  doberman: 'doberman|dobermann|doberman pinscher',
  pomeranian: 'pomeranian|samoyed|spitz dog|chow chow',
  schnauzer: 'schnauzer|scottish terrier|scottie dog|terrier|airedale',
  maltese: 'maltese dog|shih tzu|bichon frise|bichon|lhasa apso|westie|havanese',
  yorkie: 'yorkie|yorkshire terrier',
  saintbernard: 'st bernard|saint bernard|st. bernard',
  bernese: 'bernese mountain dog|bernese',
  siamese: 'siamese|siamese cat',
  persian: 'persian cat|ragdoll cat|angora cat',
  sphynx: 'sphynx|sphynx cat|sphinx cat|hairless cat|naked cat',
  mainecoon: 'maine coon|norwegian forest cat',
  foldcat: 'scottish fold|british shorthair',
  tuxedocat: 'tuxedo cat|black and white cat|black-and-white cat',
  badger: 'badger|honey badger',
  redpanda: 'red panda|lesser panda',
  tanuki: 'tanuki|raccoon dog',
  capybara: 'capybara|capybaras',
  donkey: 'donkey|mule|burro|jackass animal',
  zebra: 'zebra',
  buffalo: 'water buffalo|carabao|buffalo|african buffalo|cape buffalo',
  bison: 'bison|american buffalo',
  yak: 'yak',
  bull: 'bull|ox|taurus bull',
  highlandcow: 'highland cow|highland cattle|hairy cow',
  giraffe: 'giraffe',
  hippo: 'hippo|hippopotamus',
  rhino: 'rhino|rhinoceros',
  kangaroo: 'kangaroo|wallaby',
  sloth: 'sloth',
  gorilla: 'gorilla|silverback|king kong',
  orangutan: 'orangutan|orang-utan|orang utan',
  chimpanzee: 'chimpanzee|chimp|bonobo|ape',
  mandrill: 'mandrill|baboon',
  macaque: 'macaque|snow monkey|japanese monkey',
  monkeyking: 'monkey king|sun wukong|son goku the monkey|hanuman',
  lemur: 'lemur|ring-tailed lemur',
  seal: 'seal|sea lion|seal pup|harbor seal|harbour seal',
  walrus: 'walrus',
  beaver: 'beaver',
  ferret: 'ferret|polecat',
  weasel: 'weasel|stoat|ermine animal|marten|pine marten|mongoose',
  skunk: 'skunk',
  armadillo: 'armadillo',
  anteater: 'anteater|aardvark',
  tapir: 'tapir',
  bat: 'bat|fruit bat|vampire bat|flying fox',
  boar: 'wild boar|boar|warthog|javelina',
  meerkat: 'meerkat',
  hamster: 'hamster|gerbil',
  guineapig: 'guinea pig with|guinea pig in|pet guinea pig|guinea pigs',
  rat: 'rat|sewer rat|lab rat',
  platypus: 'platypus',
  moose: 'moose',
  reindeer: 'reindeer|caribou',
  rudolph: 'rudolph|rudolph the reindeer|red-nosed reindeer',
  gazelle: 'gazelle|antelope|impala',
  oryx: 'oryx',
  ram: 'ram|bighorn sheep|ibex|bighorn',
  hyena: 'hyena',
  porcupine: 'porcupine',
  lynx: 'lynx|bobcat',
  panther: 'panther|black panther',
  puma: 'puma|cougar|mountain lion',
  cheetah: 'cheetah',
  blackbear: 'black bear|moon bear|asian black bear|sun bear|formosan black bear',
  polarbear: 'polar bear|ice bear',
  mole: 'mole in a|garden mole|mole wearing|mole digging|star-nosed mole|mole animal|mole miner',
  pangolin: 'pangolin',
  mammoth: 'mammoth|woolly mammoth',
  arcticfox: 'arctic fox|snow fox|polar fox',
  fennec: 'fennec|fennec fox|desert fox',
  tasmanian: 'tasmanian devil',
  opossum: 'opossum|possum',
  wombat: 'wombat|quokka',
  tigergranny:
    'tiger witch|tiger grandmother|aunt tiger|great aunt tiger|tiger granny|tiger who is an old woman',
  guineafowl: 'guinea fowl|guineafowl|guinea hen',
  swan: 'swan|ugly duckling',
  goose: 'goose|geese|gander',
  mallard: 'mallard|mandarin duck|wild duck|drake duck',
  flamingo: 'flamingo',
  stork: 'stork',
  heron: 'heron|egret',
  crane: 'crane bird|red-crowned crane|white crane|sandhill crane',
  pelican: 'pelican',
  peacock: 'peacock|peafowl|peahen',
  turkey: 'turkey bird|wild turkey|turkey cock|thanksgiving turkey',
  toucan: 'toucan|hornbill',
  hummingbird: 'hummingbird',
  pigeon: 'pigeon|carrier pigeon',
  dove: 'dove|white dove|turtle dove',
  seagull: 'seagull|gull|albatross',
  robin: 'robin redbreast|robin bird|red robin|a robin|little robin',
  sparrow: 'sparrow|finch',
  longtailedtit: 'long-tailed tit|tufted titmouse|chickadee|blue tit|titmouse',
  magpie: 'magpie',
  crow: 'crow|raven|rook bird|jackdaw',
  canary: 'canary|goldfinch',
  swallow: 'swallow|barn swallow',
  kingfisher: 'kingfisher',
  rooster: 'rooster|cockerel|gamecock|fighting cock',
  chick: 'baby chick|chick bird|little chick',
  cockatoo: 'cockatoo|cockatiel',
  budgie: 'budgie|budgerigar|parakeet|lovebird',
  macaw: 'macaw|scarlet macaw',
  woodpecker: 'woodpecker',
  kiwi: 'kiwi bird',
  shoebill: 'shoebill|shoebill stork',
  hoopoe: 'hoopoe',
  barnowl: 'barn owl',
  snowyowl: 'snowy owl|snow owl',
  falcon: 'falcon|hawk|kestrel|peregrine|buzzard',
  vulture: 'vulture|condor',
  puffin: 'puffin',
  ostrich: 'ostrich|emu|rhea bird',
  cassowary: 'cassowary',
  quail: 'quail|partridge|pheasant',
  cardinal: 'cardinal bird|red cardinal|northern cardinal',
  dodo: 'dodo',
  paradisebird: 'bird of paradise',
  phoenix: 'phoenix|firebird|fire bird',
  griffin: 'griffin|gryphon|griffon monster|hippogriff',
  komodo: 'komodo dragon|komodo|monitor lizard',
  gecko: 'lizard man|lizardman|lizardfolk|lizard person|gecko|lizard|newt',
  chameleon: 'chameleon',
  iguana: 'iguana|bearded dragon',
  cobra: 'cobra|king cobra',
  axolotl: 'axolotl',
  salamander: 'salamander|fire salamander',
  dolphin: 'dolphin|porpoise|pink dolphin|river dolphin',
  orca: 'orca|killer whale',
  narwhal: 'narwhal',
  goldfish: 'goldfish|fish character|talking fish|fish in a suit|carp|salmon person',
  koi: 'koi|koi fish|koi carp',
  clownfish: 'clownfish|clown fish|nemo',
  pufferfish: 'pufferfish|puffer fish|blowfish|fugu fish',
  seahorse: 'seahorse|sea horse',
  jellyfish: 'jellyfish',
  squid: 'squid|cuttlefish|giant squid',
  crab: 'crab|hermit crab',
  lobster: 'lobster|crayfish|shrimp character|prawn character|crawfish|~shrimps?|~prawns?',
  starfish: 'starfish|sea star',
  snail: 'snail|slug',
  anglerfish: 'anglerfish|angler fish|piranha',
  manta: 'manta ray|stingray|manta',
  bee: 'bee|bumblebee|honeybee|honey bee|wasp|hornet',
  butterfly: 'butterfly|moth',
  ladybird: 'ladybird|ladybug',
  ant: 'ant|termite',
  beetle: 'beetle|rhinoceros beetle|scarab|dung beetle',
  stagbeetle: 'stag beetle',
  mantis: 'mantis|praying mantis',
  spider: 'spider|tarantula',
  dragonfly: 'dragonfly',
  grasshopper: 'grasshopper|locust|cricket insect',
  caterpillar: 'caterpillar',
  worm: 'worm|earthworm',
  scorpion: 'scorpion',
  fly: 'housefly|house fly|fruit fly',
  mosquito: 'mosquito',
  firefly: 'firefly|glow-worm',
  werewolf: 'werewolf|wolfman|wolf man|lycanthrope|werewolves',
  minotaur: 'minotaur|bull-headed man',
  pegasus: 'pegasus|winged horse|flying horse',
  anubis: 'anubis|jackal-headed',
  genderuwo: 'genderuwo|hairy ghost|hairy demon',
  yeti: 'yeti|abominable snowman|sasquatch in the snow',
  bigfoot: 'bigfoot|big foot monster|sasquatch|hairy wild man',
  cuca: 'cuca|crocodile witch|alligator witch',
  loong:
    'chinese dragon|eastern dragon|asian dragon|japanese dragon|korean dragon|lung dragon|dragon king|quetzalcoatl|vietnamese dragon',
  mechdragon:
    'mechanical dragon|robot dragon|mecha dragon|clockwork dragon|steampunk dragon|metal dragon|dragon robot|cyber dragon',
  skeleton: 'skeleton|skeletal|skeleton warrior',
  mummy: 'mummy|egyptian mummy|mummies',
  snowman: 'snowman|snow man',
  scarecrow: 'scarecrow',
  gingerbread: 'gingerbread man|gingerbread woman|gingerbread|gingerbread cookie',
  slime: 'slime|slime monster|jelly monster|blob monster',
  kappa: 'kappa|kappa youkai',
  pocong: 'pocong|shrouded ghost',
  sheetghost:
    'sheet ghost|ghost in a sheet|bedsheet ghost|ghost under a sheet|white sheet ghost|ghost in a bedsheet|ghost wearing a sheet|ghost with a sheet|ghost in a white sheet|little ghost|cute ghost',
  ent: 'treant|tree man|tree spirit|walking tree|talking tree|tree person|tree being|treebeard|living tree|the green man',
  golem: 'golem|stone giant|rock monster|stone golem|stone man|rock giant|clay golem',
  gargoyle: 'gargoyle',
  pumpkinhead: "pumpkin head|pumpkin-headed|jack-o'-lantern man|pumpkin man|headless horseman|pumpkin king",
  cyclops: 'cyclops|one-eyed giant',
  troll: 'troll|bridge troll|mountain troll',
  goblin: 'goblin|hobgoblin|gremlin|boggart',
  woodgoblin: 'wood goblin|forest goblin|leshy|forest troll|moss man|forest spirit man|woodland goblin',
  korrigan: 'korrigan|breton goblin',
  guardianlion:
    'foo dog|guardian lion|dancing lion|qilin|kirin|nian|nian monster|barong|haetae|stone lion|komainu',
  monster: 'monster|furry monster|friendly monster|fluffy monster|beast with horns',
  reaper:
    'grim reaper|the reaper|death with a scythe|god of death|death himself|shinigami|death personified|death as a person|the grim reaper',
  yukionna: 'yuki-onna|yuki onna|yukionna|snow woman|snow ghost woman|snow spirit',
  snowqueen: 'snow queen|ice queen|ice princess|queen of ice|frost queen',
  whitelady:
    'kuntilanak|pontianak|lady in white ghost|woman in white ghost|white lady ghost|vengeful ghost|onryo|sadako|virgin ghost|female ghost with long hair',
  weepingwoman: 'la llorona|llorona|weeping woman',
  banshee: 'banshee',
  valkyrie: 'valkyrie|shieldmaiden with wings',
  tengu: 'tengu',
  immortal:
    'taoist immortal|old immortal|kind old fairy man|bearded fairy|old bearded fairy|wise old spirit|mountain god|ong but|old fairy man|fairy grandfather|earth god|old man of the mountain',
  wealthgod: 'god of wealth|god of fortune|caishen',
  moonlady: "moon goddess|chang'e|lady of the moon|moon lady|lady in the moon",
  leprechaun: 'leprechaun',
  gnome: 'gnome|garden gnome|nisse|tomte|house gnome',
  saci: 'saci|saci-perere|saci perere',
  medusa: 'medusa|gorgon|snake-haired woman|snakes for hair',
  centaur: 'centaur|centaurs|centauress|half man half horse|half horse',
  faun: 'faun|satyr|half man half goat',
  dryad: 'dryad|tree nymph|wood nymph|forest nymph',
  jiangshi: 'jiangshi|chinese hopping vampire|hopping vampire',
  frankenstein: "frankenstein|frankenstein's monster|frankenstein monster",
  soulguide: 'korean grim reaper|jeoseung saja',
  marmot: 'marmot|groundhog|woodchuck|prairie dog',
  mutt: 'mutt|mongrel|street dog|stray dog|village dog|crossbreed dog|mixed-breed dog|rescue dog',
  xolo: 'xolo|xoloitzcuintli|mexican hairless dog',
  nekomata: 'nekomata|bakeneko|two-tailed cat|cat with two tails',
  luckycat: 'lucky cat|maneki-neko|maneki neko|beckoning cat|fortune cat',
  cheshire: 'cheshire cat|grinning cat',
  spoonbill: 'spoonbill|ibis',
  garuda: 'garuda',
  quetzal: 'quetzal',
  jackalope: 'jackalope|wolpertinger|rabbit with antlers|horned rabbit',
  krampus: 'krampus',
  tarsier: 'tarsier|bush baby|slow loris|loris',
  pigsy: 'pigsy|zhu bajie',
  cerberus: 'cerberus|three-headed dog|hellhound',
  karakasa: 'karakasa|umbrella ghost|umbrella yokai|living umbrella',
  daruma: 'living daruma|daruma with arms|talking daruma|daruma',
  haniwa: 'haniwa|clay figure come to life',
  teruteru: 'teru teru bozu|teruteru bozu',
  headlessmule: 'headless mule',
  cthulhu: 'cthulhu|octopus-headed god|mind flayer|illithid|squid-faced',
  triceratops: 'triceratops',
  brontosaurus:
    'brontosaurus|brachiosaurus|long-necked dinosaur|longneck dinosaur|diplodocus|loch ness monster|nessie',
  stegosaurus: 'stegosaurus',
  pterosaur: 'pterodactyl|pterosaur|pteranodon',
  guanyu: 'guan yu|guan gong',
  plaguedoctor: 'plague doctor',
  teapot:
    'talking teapot|living teapot|teapot with a face|enchanted teapot|walking teapot|teapot character|teapot with arms and legs|smiling teapot|anthropomorphic teapot|teapot with eyes|teapot who talks|teapot that talks|magical teapot who|talking kettle|living kettle|kettle with a face|enchanted kettle|walking kettle|kettle character|kettle with arms and legs|smiling kettle|anthropomorphic kettle|kettle with eyes|kettle who talks|kettle that talks|magical kettle who',
  cup: 'talking coffee cup|living coffee cup|coffee cup with a face|enchanted coffee cup|walking coffee cup|coffee cup character|coffee cup with arms and legs|smiling coffee cup|anthropomorphic coffee cup|coffee cup with eyes|coffee cup who talks|coffee cup that talks|magical coffee cup who|talking cup of coffee|living cup of coffee|cup of coffee with a face|enchanted cup of coffee|walking cup of coffee|cup of coffee character|cup of coffee with arms and legs|smiling cup of coffee|anthropomorphic cup of coffee|cup of coffee with eyes|cup of coffee who talks|cup of coffee that talks|magical cup of coffee who|talking mug|living mug|mug with a face|enchanted mug|walking mug|mug character|mug with arms and legs|smiling mug|anthropomorphic mug|mug with eyes|mug who talks|mug that talks|magical mug who|talking teacup|living teacup|teacup with a face|enchanted teacup|walking teacup|teacup character|teacup with arms and legs|smiling teacup|anthropomorphic teacup|teacup with eyes|teacup who talks|teacup that talks|magical teacup who|talking cup|living cup|cup with a face|enchanted cup|walking cup|cup character|cup with arms and legs|smiling cup|anthropomorphic cup|cup with eyes|cup who talks|cup that talks|magical cup who',
  cactusman:
    'talking cactus|living cactus|cactus with a face|enchanted cactus|walking cactus|cactus character|cactus with arms and legs|smiling cactus|anthropomorphic cactus|cactus with eyes|cactus who talks|cactus that talks|magical cactus who',
  mushroomman:
    'talking mushroom|living mushroom|mushroom with a face|enchanted mushroom|walking mushroom|mushroom character|mushroom with arms and legs|smiling mushroom|anthropomorphic mushroom|mushroom with eyes|mushroom who talks|mushroom that talks|magical mushroom who|talking toadstool|living toadstool|toadstool with a face|enchanted toadstool|walking toadstool|toadstool character|toadstool with arms and legs|smiling toadstool|anthropomorphic toadstool|toadstool with eyes|toadstool who talks|toadstool that talks|magical toadstool who',
  toaster:
    'talking toaster|living toaster|toaster with a face|enchanted toaster|walking toaster|toaster character|toaster with arms and legs|smiling toaster|anthropomorphic toaster|toaster with eyes|toaster who talks|toaster that talks|magical toaster who|toaster|toasters',
  candleman:
    'talking candle|living candle|candle with a face|enchanted candle|walking candle|candle character|candle with arms and legs|smiling candle|anthropomorphic candle|candle with eyes|candle who talks|candle that talks|magical candle who|talking candlestick|living candlestick|candlestick with a face|enchanted candlestick|walking candlestick|candlestick character|candlestick with arms and legs|smiling candlestick|anthropomorphic candlestick|candlestick with eyes|candlestick who talks|candlestick that talks|magical candlestick who',
  sun: 'talking sun|living sun|sun with a face|enchanted sun|walking sun|sun character|sun with arms and legs|smiling sun|anthropomorphic sun|sun with eyes|sun who talks|sun that talks|magical sun who',
  moonface:
    'talking moon|living moon|moon with a face|enchanted moon|walking moon|moon character|moon with arms and legs|smiling moon|anthropomorphic moon|moon with eyes|moon who talks|moon that talks|magical moon who',
  starface:
    'talking star|living star|star with a face|enchanted star|walking star|star character|star with arms and legs|smiling star|anthropomorphic star|star with eyes|star who talks|star that talks|magical star who',
  cloudface:
    'talking cloud|living cloud|cloud with a face|enchanted cloud|walking cloud|cloud character|cloud with arms and legs|smiling cloud|anthropomorphic cloud|cloud with eyes|cloud who talks|cloud that talks|magical cloud who',
  eggman:
    'talking egg|living egg|egg with a face|enchanted egg|walking egg|egg character|egg with arms and legs|smiling egg|anthropomorphic egg|egg with eyes|egg who talks|egg that talks|magical egg who',
  potato:
    'talking potato|living potato|potato with a face|enchanted potato|walking potato|potato character|potato with arms and legs|smiling potato|anthropomorphic potato|potato with eyes|potato who talks|potato that talks|magical potato who',
  onigiri:
    'talking rice ball|living rice ball|rice ball with a face|enchanted rice ball|walking rice ball|rice ball character|rice ball with arms and legs|smiling rice ball|anthropomorphic rice ball|rice ball with eyes|rice ball who talks|rice ball that talks|magical rice ball who|talking onigiri|living onigiri|onigiri with a face|enchanted onigiri|walking onigiri|onigiri character|onigiri with arms and legs|smiling onigiri|anthropomorphic onigiri|onigiri with eyes|onigiri who talks|onigiri that talks|magical onigiri who',
  avocado:
    'talking avocado|living avocado|avocado with a face|enchanted avocado|walking avocado|avocado character|avocado with arms and legs|smiling avocado|anthropomorphic avocado|avocado with eyes|avocado who talks|avocado that talks|magical avocado who',
  toad: 'toad|cane toad',
  dartfrog: 'poison dart frog|dart frog|poison frog',
  fish: 'fish|a fish',
  bluemagpie: 'blue magpie|taiwan blue magpie|red-billed blue magpie',
  curupira: 'curupira|caipora',
  heavenlymaid: 'heavenly maiden|celestial maiden|apsara|heavenly nymph|celestial fairy',
  snakespirit:
    'snake woman|snake spirit|snake lady|lamia|serpent woman|naga woman|white snake spirit|half snake half woman',
};
/** Several of them are never whom a text is about. */
export const pets = {
  dog: 'dogs|puppies|huskies|hounds',
  cat: 'cats|kittens',
  bird: 'birds|feeding pigeons|feeding the pigeons|feeds the pigeons|feeds pigeons|feeding birds|feeding the birds',
  parrot: 'parrots',
  chicken: 'chickens|hens',
  rabbit: 'rabbits|bunnies',
  horse: 'horses|ponies',
  sheep: 'lambs|flock|sheep flock',
  owl: 'owls',
  duck: 'ducks',
  mouse: 'mice',
  wolf: 'wolves',
  goose: 'geese',
  bull: 'oxen',
  cow: 'calves|cattle|herd of cows',
  bee: 'bees|swarm of bees',
  butterfly: 'butterflies',
  firefly: 'fireflies',
  donkey: 'donkeys',
  pigeon: 'pigeons',
  dove: 'doves',
  crow: 'crows|ravens',
};

export const jobs = {
  student: 'university student|college student|student|undergrad|grad student|phd student',
  idol: 'idol|pop star|popstar|k-pop idol|k-pop star',
  teacher:
    'teacher|professor|lecturer|tutor|schoolteacher|headmaster|educator|geography teacher|babysitter|au pair',
  maid: 'maid|butler|housekeeper',
  knight:
    'knight|paladin|warrior|crusader|warlord|female warrior|shieldmaiden|gladiator|general|templar|knight templar',
  wizard:
    'wizard|witch|mage|sorcerer|sorceress|magician|warlock|enchantress|necromancer|alchemist|fire mage|pyromancer|baba yaga|merlin|gandalf-like wizard|dumbledore-like wizard',
  doctor: 'doctor|physician|pediatrician|medic|gp|optician|physiotherapist|osteopath',
  artist:
    'artist|painter|sculptor|illustrator|paints|sculptress|cartoonist|calligrapher|graffiti artist|house painter|tattoo artist|make-up artist|tattooist|puppeteer|art dealer',
  potter: 'potter|ceramicist|ceramist|pottery',
  nurse: 'nurse|midwife|caregiver|carer|nurses',
  chef: 'chef|cook|head chef|pizzaiolo|pizza maker|sous-chef',
  singer: 'singer|vocalist|rapper|singer-songwriter|rock star|rockstar|diva|mc',
  officeWorker:
    'office worker|businessman|businesswoman|accountant|manager|secretary|ceo|banker|consultant|receptionist|clerk|politician|diplomat|boss lady|executive|economist|therapist|psychologist|architect|real estate agent|interpreter|mayor|mayoress|psychiatrist|social worker|auctioneer|undertaker|estate agent',
  judge: 'judge|barrister|magistrate|prosecutor|supreme court justice',
  shrineMaiden: 'shrine maiden|miko|priestess',
  priest: 'priest|pastor|vicar|bishop|pope|rabbi',
  detective: 'detective|investigator|sleuth|spy|private eye|secret agent|inspector',
  pirate: 'pirate|buccaneer|corsair|pirate captain',
  baker: 'baker|pastry chef|confectioner|master baker|patissier',
  barista: 'barista|barkeeper|innkeeper|sommelier|bar owner|brewer|brewster',
  seller:
    'shopkeeper|vendor|market seller|salesman|saleswoman|merchant|grocer|greengrocer|street vendor|stallholder|cashier|shop assistant|antique dealer|checkout girl|checkout assistant|cheesemonger|ice cream seller|antiques dealer|ice cream man|ice cream vendor|ice-cream seller',
  pilot:
    'pilot|cabin crew|aviator|airline captain|flight captain|airline pilot|first officer|co-pilot|copilot|flight crew captain',
  driver:
    'driver|taxi driver|bus driver|truck driver|cab driver|cabbie|chauffeur|trucker|train driver|conductor|driving instructor',
  police:
    'police|police officer|policeman|policewoman|cop|sheriff|guard|security guard|prison guard|officer|bodyguard|night watchman|traffic warden|nightwatchman|parking warden|meter maid|policemen',
  soldier:
    'soldier|marine|sergeant|commander|veteran|mercenary|sniper|lieutenant|colonel|retired general|army general|a general|major general',
  firefighter: 'firefighter|fireman|firewoman|fire fighter|firemen',
  builder:
    'builder|construction worker|bricklayer|mason|roofer|foreman|painter and decorator|scaffolder|plasterer|labourer|laborer|navvy|crane operator|docker|dock worker',
  farmer:
    'farmer|rancher|winemaker|vintner|farmhand|milkmaid|grape picker|cheesemaker|zookeeper|zoo keeper|falconer|sheep farmer|dairy farmer|pig farmer|goat farmer|chicken farmer|alpaca farmer|cattle farmer|cattle rancher|cow farmer|ostrich farmer|llama farmer|turkey farmer|duck farmer',
  cowboy: 'cowboy|cowgirl|gunslinger|outlaw',
  lumberjack: 'lumberjack|woodcutter|logger|woodsman',
  florist:
    'florist|flower seller|botanist|sells flowers|selling flowers|sell flowers|flower vendor|flower lady|flower girl of',
  librarian:
    'librarian|bookseller|writer|author|novelist|poet|bookworm|editor|historian|translator|philosopher|archivist|screenwriter',
  musician:
    'musician|guitarist|pianist|violinist|cellist|drummer|saxophonist|trumpeter|composer|flutist|bassist|busker|bard|jazz musician|rock guitarist|bagpiper|flautist|organist|accordionist|harpist|clarinettist|fiddler',
  scientist:
    'scientist|researcher|chemist|inventor|biologist|physicist|mad scientist|mathematician|geologist',
  astronomer: 'astronomer|stargazer|astrophysicist|astrologer',
  astronaut: 'astronaut|cosmonaut|starship captain|space captain|space pilot|space explorer',
  athlete:
    'athlete|footballer|soccer player|basketball player|boxer|runner|trainer|tennis player|gymnast|rugby player|personal trainer|volleyball player|wrestler|bodybuilder|weightlifter|figure skater|skier|climber|sprinter|table tennis player|cross-country skier|fencer|golfer|ice skater|cricketer|rower|kayaker|stuntwoman|stuntman|goalkeeper|skateboarder|snowboarder|baseball player|hockey player|chess player|roller derby player|roller derby|running a marathon|marathon|jogger|joggers',
  coach: 'coach|referee|football coach|basketball coach|pe teacher|sports teacher',
  yogi: 'yoga teacher|yoga instructor|yogi|yoga',
  surfer: 'surfer|surfing|beach bum',
  diver: 'diver|scuba diver|haenyeo|free diver|pearl diver|pearl fisher',
  samurai: 'samurai|ronin|swordsman|swordswoman|assassin|sword master',
  fighter:
    'martial artist|karateka|judoka|karate master|kung fu master|sensei|karate fighter|judo fighter|kickboxer|jiu jitsu coach|jiu-jitsu coach|jiu jitsu|jiu-jitsu|bjj coach|karate teacher|judo coach',
  royal: 'king|queen|prince|princess|emperor|empress|pharaoh|sultan|cleopatra|nefertiti',
  dancer: 'dancer|belly dancer|model|dance teacher|choreographer|acrobat',
  clown: 'clown|jester|harlequin|circus artist',
  photographer:
    'photographer|filmmaker|director|cameraman|film director|movie director|camerawoman|cinematographer|videographer',
  programmer:
    'programmer|hacker|developer|gamer|streamer|coder|software engineer|web developer|game developer|youtuber|nerd|geek',
  captain:
    "ship's captain|sea captain|captain|sailor|skipper|admiral|ferryman|seaman|boatman|sea dog|old sea dog|old salt",
  fisher: 'fisherman|fisherwoman|angler|fisher|fishermen',
  mechanic: 'mechanic|car mechanic|handyman|repairman|technician',
  carpenter:
    'carpenter|woodworker|cobbler|shoemaker|luthier|joiner|cabinetmaker|clockmaker|watchmaker|toymaker|locksmith|knife grinder',
  tailor: 'tailor|seamstress|fashion designer|dressmaker|stylist|beautician|makeup artist',
  postman: 'postman|mailman|postwoman|mail carrier|letter carrier|postie|postmen|mailmen',
  biker: 'biker|motorcyclist',
  archer: 'archer|hunter|huntress|bowman|ranger of the north|bounty hunter|robin hood',
  explorer:
    'explorer|adventurer|archaeologist|traveller|traveler|hiker|ranger|mountaineer|park ranger|backpacker|treasure hunter|hiking|forester|mountain guide|nomad|tour guide|palaeontologist|paleontologist',
  santa: 'santa|santa claus|father christmas|mrs claus',
  bride: 'bride|groom|bridegroom',
  imam: 'imam|mullah|sheikh',
  nun: 'nun|sister of the convent|mother superior|abbess',
  monk: 'buddhist monk|buddhist nun|zen monk|tibetan monk|shaolin monk|lama',
  friar: 'monk|friar|franciscan|hermit|abbot',
  bullfighter: 'bullfighter|matador|torero|toreador',
  hero: 'superhero|superheroine|masked avenger|masked hero|super hero',
  ninja: 'ninja|kunoichi|shinobi',
  geisha: 'geisha|maiko',
  operaActor:
    'peking opera actor|peking opera actress|chinese opera singer|chinese opera actor|peking opera singer|chinese opera performer',
  sushiChef: 'sushi chef|sushi master|itamae',
  graduate: 'graduate|fresh graduate|graduating student|university graduate',
  conductor:
    'train conductor|ticket inspector|ticket collector|tram conductor|station master|stationmaster|conductor on a train|tram driver|bus conductor|train guard',
  cyclist: 'cyclist|racing cyclist|bike racer|mountain biker|road cyclist',
  lifeguard: 'lifeguard|life guard|beach guard',
  cleaner:
    'cleaner|cleaning lady|janitor|street sweeper|caretaker|charwoman|dustman|refuse collector|garbage collector|bin man|binman|garbage man',
  hairdresser: 'hairdresser|barber|hairstylist|hair stylist',
  sweep: 'chimney sweep|chimney-sweep',
  flamenco: 'flamenco dancer|flamenco singer',
  dj: 'dj|disc jockey|deejay|club dj',
  mariachi: 'mariachi|mariachi singer',
  viking: 'viking|viking warrior|norseman|norsewoman',
  goth: 'goth|gothic|gothic girl|gothic woman|gothic man|gothic guy|gothic lady|goth girl|goth guy|emo',
  punk: 'punk|punk rocker|metalhead|rocker|punk girl|rockabilly girl',
  engineer: 'engineer|civil engineer|mechanical engineer|engineering student|site engineer',
  reaper: 'grim reaper|the reaper',
  messenger: 'korean grim reaper|jeoseung saja',
  snowWoman: 'yuki-onna|yuki onna|snow woman|snow queen',
  immortal: 'taoist immortal|old immortal|mountain spirit|mountain god',
  moonLady: "moon goddess|chang'e",
  beekeeper: 'beekeepers?|bee keeper|apiarist',
  welder: 'welder|welding|ironworker',
  sumo: 'sumo wrestler|sumo',
  comedian: 'comedian|stand-up comedian|comedienne|stand-up comic|does stand-up|cabaret artist',
  bellhop: 'bellhop|hotel porter|bellboy|hotel doorman|doorman',
  bouncer: 'bouncer|nightclub doorman',
  taoist: 'taoist priests?|daoist priests?|taoist|daoist|taoist master',
  glassblower: 'glassblower|glass blower|glass-blower',
  thief: 'thief|burglar|bank robber|robber|pickpocket|cat burglar|master thief|bandit',
  mime: 'mime|mime artist|pantomime artist',
  vet: 'vet|veterinarian|veterinary surgeon|animal doctor|veterinary nurse',
  surgeon: 'surgeon|brain surgeon|heart surgeon',
  dentist: 'dentist|orthodontist|dental hygienist',
  pharmacist: 'pharmacist|chemist at the pharmacy',
  paramedic: 'paramedic|ambulance driver|emt',
  racer:
    'racing driver|race driver|race car driver|racecar driver|formula one driver|formula 1 driver|f1 driver|rally driver|motorcycle racer',
  ballet: 'ballerina|ballet dancer|prima ballerina',
  balinese: 'balinese dancer|legong dancer',
  samba: 'samba dancer|carnival dancer|showgirl|cabaret dancer',
  actor: 'actor|actress|film star|movie star|stage actor|stage actress',
  lawyer: 'lawyer|attorney|solicitor',
  butcher: 'butcher',
  fishmonger: 'fishmonger|fish seller',
  waiter: 'waiter|waitress|head waiter|waiters|waitresses',
  bartender: 'bartender|barman|barmaid|mixologist',
  steward: 'flight attendant|stewardess|air hostess|steward|cabin attendant|air steward',
  swimmer: 'swimmer',
  jockey: 'jockey|equestrian|show jumper|horse rider',
  luchador: 'luchador|masked wrestler|lucha libre wrestler',
  electrician: 'electrician|power line worker',
  plumber: 'plumber',
  blacksmith:
    'blacksmith|farrier|hammering iron|glowing iron|red-hot iron|forging|forges a sword|hammering glowing|at the anvil',
  gardener: 'gardener|landscaper',
  shepherd: 'shepherd|shepherdess',
  miner: 'miner|coal miner',
  maestro: 'orchestra conductor|conductor of an orchestra|maestro|conductress',
  magician: 'illusionist|stage magician|conjurer|conjuror',
  kindergarten: 'kindergarten teacher|nursery teacher|preschool teacher|nanny|childminder|childcare worker',
  journalist: 'journalist|reporter|news anchor|tv presenter|newsreader',
  opera: 'opera singer|soprano|tenor',
  artisan:
    'craftsman|craftswoman|artisan|artisans|maker|jeweller|jeweler|bookbinder|weaver|gravedigger|basket maker|lacemaker|embroiderer|candle maker',
  courier:
    'delivery driver|courier|delivery man|delivery woman|delivery guy|delivery girl|food courier|bike courier|parcel carrier|dispatch rider|delivery rider',
  mototaxi: 'motorbike taxi|motorbike taxi driver|motorcycle taxi driver|boda boda|motorcycle taxi',
  lightkeeper: 'lighthouse keeper|lighthouse-keeper',
  fortuneteller: 'fortune teller|fortune-teller|palm reader|tarot reader|clairvoyant|psychic|astrologer',
  onmyoji: 'onmyoji|onmyouji|yin-yang master',
  shaman: 'shaman|medicine man|medicine woman|witch doctor|tribal elder',
  capoeirista:
    'capoeirista|capoeira|capoeira instructor|capoeira teacher|capoeira master|capoeira dancer|capoeira fighter',
  druid: 'druid|druidess|archdruid',
  noble:
    'duke|duchess|noble|nobleman|noblewoman|countess|baron|lord|aristocrat|marquis|marquess|baroness|archduke|viscount|earl',
};

export const moods = {
  open: 'laugh*|cheerful|happy|grin*|energetic|lively|joyful|beaming|smiling brightly|excited|jolly|delighted|overjoyed|big smile|wide smile|broad smile|bright smile|toothy smile|radiant|bubbly|merry|happily|giggl*|ecstatic|good mood|cracking up|cracks up|in stitches|bursting out laughing|laughing out loud|laughing their heads off|laughing',
  half: 'smirk*|teasing|mischievous|confident|cheeky|playful|wink*|proud|proudly|sly|crooked smile|wry smile|wry|self-assured|smug|cocky|flirty|lopsided grin|half-smile|triumphant|half smile|lopsided smile',
  soft: 'smil*|gentle|kind|shy|friendly|warm|dreamy|soft|kindly|gently|bashful|tender|good-natured|kind-hearted|warm smile|gentle smile|kind smile|warmly|caring|loving|innocent',
  calm: 'calm|serene|composed|relaxed|peaceful|calmly|tranquil|content|thoughtful|pensive|mysterious|neutral expression|meditating|quiet|dignified|wistful|blank look|zoned out|absent-minded|spaced out|deep in thought|lost in thought',
  stern:
    'serious|stern|cold|cool|stoic|strict|determined|focused|concentrated|concentrating|expressionless|grim|intense|fierce look|cold expression|aloof|unfriendly|resolute|severe|steely|hard look|deadpan|poker face|tough|intimidating|no-nonsense|cold look|cold stare|icy stare|looks down coldly|looking down coldly|cold eyes|coldly|icy gaze',
  sad: 'sad|sadly|melanchol*|unhappy|lonely|sorrowful|heartbroken|depressed|gloomy|disappointed|mournful|grieving|blue mood|downcast|miserable|crying|weeping|sobbing|in tears|tearful|worried|anxious|sad eyes|heartbreak|nervous',
  angry:
    'angry|furious|grumpy|mad|annoyed|scowl*|enraged|glaring|frown*|irritated|rage|fierce|angrily|livid|bad-tempered|ill-tempered|pissed|hot-tempered|raging|grouchy|hostile|screams|fuming|seething|in a huff|ticked off|cross-looking|fed up|scary|menacing|threatening|evil-looking|wicked',
  tired:
    'tired|exhausted|sleepy|weary|yawning|drowsy|bored|worn out|sleep-deprived|half asleep|hungover|knackered|resigned',
  asleep:
    'asleep|sleeping|napping|sleeps|dozing|eyes closed|closed eyes|fast asleep|snoozing|asleep at|nodding off|dozes|naps|snoring|snores',
  surprised:
    'surprised|shocked|astonished|amazed|scared|frightened|startled|afraid|terrified|wide-eyed|stunned|scared of|afraid of|flustered|panicked|panicking|in a panic|alarmed',
  singing: 'singing|sings|belting out|shouting|yelling|screaming|shouts|howling',
};

/** Said to somebody, of what is theirs. */
export const yours = "your|you wear|you're wearing|you are wearing|suits you|looks good on you";
/** Two are in it: the one who speaks, too. */
export const both =
  'us two|the two of us|us both|both of us|you and me|you and i|we|us|our|together|me and you|with me|over us|above us|showed me|show me|teaching me|teach me|taught me|reading to me';
/** Whoever speaks of it has a roof over them. */
export const within =
  'windows?|dark outside|raining outside|snowing outside|snow outside|rain outside|still dark outside';
export const places = {
  street:
    'streets?|road|alley|sidewalk|downtown|town|shops|shopping|pavement|doorway|front door|doorstep|stoop|street sweeper|road sweeper',
  oldtown: 'lantern-lit|chinatown|old shanghai|kyoto',
  neon: 'neon*|cyberpunk|futuristic city|neon lights',
  city: 'city|skyline|skyscrapers?|tokyo|new york|taipei|seoul|berlin|hong kong|metropolis',
  rooftop: 'rooftop|roof terrace|roof|terrace',
  sea: 'sea|ocean|coast|island|waves|swim*|surf*|huge waves|giant waves|enormous waves|monster waves|seafront|promenade|esplanade',
  lake: 'lake|pond|stream|lakeside|swamp',
  harbour: 'harbou?r|port|marina|boats|docks?|quay|wharf',
  mountains:
    'mountains?|alps|summit|hik*|climb*|mountain top|mountaintop|peaks?|pyrenees|andes|highlands|mountaineer|mountain guide|hiker|climber',
  forest:
    'forest|woods|~trees|woodland|oak|park ranger|forester|ranger|cypress forest|pine forest|pinewood|cedar forest|~on a branch|~in a tree|~sitting in a tree',
  bamboo: 'bamboo|bamboo forest|bamboo grove',
  park: 'park|picnic|a walk|walking the dog|playground|autumn leaves|campus|university campus|tree-lined path|tree-lined avenue|tree-lined street|leafy path|leaf-covered path',
  blossoms: 'cherry blossoms?|sakura|blossoms?|spring|cherry trees?',
  garden: 'garden|rose garden|patio|courtyard|backyard|gardener|landscaper',
  meadow: 'meadow|flowers|hills?|countryside|wildflowers|flower field|field of flowers|prairie|grassland',
  sunflowers: 'sunflowers|sunflower field|field of sunflowers',
  field: 'fields?|rice paddies|rice field|pasture|corn',
  vineyard: 'vineyard|vines|grapes|wine country|winemaker|vintner|grape picker',
  snow: 'snowy*|winter*|glacier|arctic|igloo|snowfield|log cabin in the snow',
  cabin: 'cabin|log cabin|wooden hut|hut|cottage|mountain hut|chalet',
  desert: 'desert|dunes|sahara|cactus',
  market:
    'market|festival|stalls|carnival|night market|christmas market|flea market|car boot sale|weekly market|market stall|at the market|street market|bazaar stall',
  shrine: 'shrine|torii',
  castle: 'castle|fortress|battlements|~kingdom',
  church: 'church|chapel|monastery|stained glass|abbey|altar',
  graveyard: 'graveyard|cemetery|gravestone|tombstone|grave|haunted|halloween',
  ruins: 'ruins|ancient temple|magical world|fantasy world|ruined castle',
  cave: 'cave|grotto|lair',
  underwater: 'underwater|under the sea|coral reef|seabed|ocean floor|bottom of the sea',
  space:
    'stars and planets|galaxy|planet|cosmos|universe|outer space|deep space|in space|into space|through space|space background',
  moon: 'on the moon|moon surface|lunar surface',
  clouds: 'heaven|above the clouds|in the clouds|among the clouds|cloud kingdom',
  bridge: 'spaceship|starship|space station',
  deck: "ship|deck|sailing|yacht|quarterdeck|the helm|helm|sailboat|bridge of a ship|ship's bridge|bridge of the ship",
  stage: 'stage|concert|spotlights?|karaoke|theatre|theater|opera house|jazz club|concert hall',
  stadium: 'stadium|arena|running track|pitch',
  room: 'living room|room|home|sofa|couch|house|apartment|movie*|at home|armchair|carpet|rug|in a flat|her flat|his flat|small flat|in the flat|tiny flat|council flat|~rocking chair',
  fireplace: 'fireplace|by the fire|hearth|fireside|by the fireplace',
  bedroom: 'bedroom|bed|pyjamas|pajamas|bedtime',
  kitchen:
    'kitchen|we cook|cook together|cook dinner|cook something|cook for you|baking|bake|breakfast|recipe|oven|stove|pasta|spaghetti|pancakes?|sauce|make dinner|making dinner|make lunch|frying|fried egg|~cook*|~chop|~chopping',
  cafe: 'caf[eé]|coffee shop|coffee|coffeehouse|bubble tea shop|boba shop|tea shop counter',
  bar: 'bar|pub|cocktails?|wine|whisky|whiskey|beer|behind the bar|behind a bar|jazz club|smoky club|blues club|jazz bar|smoky bar|basement club|dim bar|dimly lit bar|speakeasy|cocktail bar',
  tavern: 'tavern|inn',
  restaurant: 'restaurant|dinner|canteen|cafeteria|dining hall',
  bakery: 'bakery|bread|bakehouse|patisserie',
  flowershop: "flower shop|florist's|flower stall|flower stand|flower market",
  library: 'library|bookshop|bookstore|bookshel*|study|lots of books|bookcase|bookworm',
  classroom: 'classroom|lecture hall|university|blackboard|chalkboard|whiteboard',
  office: 'office|desk|meeting room|conference room|office building',
  hospital: "hospital|clinic|surgery|ward|at the doctor|at the doctor's|at the hospital",
  workshop: 'workshop|forge|tools|wood shavings|workbench|smithy|sawmill',
  garage: 'garage|repair shop|car repair',
  studio: 'art studio|studio|atelier|easel',
  lab: 'lab|laboratory|potions?|test tubes',
  train: 'train|railway|last train|carriage|train driver|engine driver',
  station: 'station|train station|railway station|platform',
  gym: 'gym|workout|fitness',
  dojo: 'dojo|martial arts',
  hall: 'ballroom|mansion|villa|manor|hotel|wedding|the ball|masked ball|masquerade|chandelier|gala',
  dungeon: 'dungeon|prison|crypt|torches|jail|cell',
  pier: 'pier|wooden pier|jetty|boardwalk|wooden dock|landing stage|end of the dock',
  lighthouse: 'lighthouse|lighthouse keeper',
  riverbank:
    'river|riverbank|river bank|riverside|bank of the river|banks of the river|riverbend|han river|thames|seine|danube|the rhine|the nile|riverfront',
  bigBridge: 'bridge|suspension bridge|golden gate|brooklyn bridge|iron bridge|steel bridge',
  underBridge:
    'under a bridge|under the bridge|beneath a bridge|beneath the bridge|underneath a bridge|underpass|viaduct|tunnel|railway arch|railway arches',
  canal: 'canal|canals|venice|gondola|~amsterdam|grand canal',
  flood: 'flooded|flooding|flooded street|flooded streets|flooded road|floodwater',
  pool: 'swimming pool|pool|poolside|indoor pool|outdoor pool|pool party|lido|swimmer|swimming coach|aqua aerobics|aquafit',
  palmBeach:
    'tropical beach|palm beach|tropical island|~caribbean|~hawaii|~bali|~maldives|south seas|under palm trees|under the palm trees|under palms|under the palms|~palm trees?|~palms|~coconut trees?',
  hammock: 'hammock',
  waterfall: 'waterfall|waterfalls|cascade',
  smallBoat:
    'boat|rowing boat|rowboat|canoe|kayak|fishing boat|little boat|small boat|wooden boat|sampan|dinghy|dhow|rowing|longboat|punt on the river|gondola',
  floatingMarket: 'floating market',
  hotSpring:
    'hot spring|hot springs|onsen|thermal bath|thermal baths|hot tub|hot bath outdoors|in a hot bath|soaking in a bath|steaming bath',
  lotusPond: 'lotus pond|lotus flowers|lotus lake|lotuses|water lilies|water lily|lily pond|lily pads',
  convenienceStore:
    'convenience store|corner shop|corner store|minimart|mini-mart|konbini|bodega|kiosk|off-licence|newsagent|7-eleven',
  carPark:
    'car park|parking lot|parking garage|multi-storey car park|truck stop|lay-by|rest stop|truck|lorry|pickup truck|semi truck|truck driver|trucker',
  subway:
    'subway station|subway platform|metro station|metro platform|tube station|underground station|underground platform|subway',
  busStop:
    'bus stop|bus shelter|waiting for the bus|waiting for a bus|waiting for her bus|waiting for his bus|bus station|bus terminal|waiting for the night bus|waiting for a night bus|waiting for the last bus',
  taxi: 'taxi|cab|taxicab|taxi rank|yellow cab|taxi driver|cab driver|cabbie',
  hangar:
    'hangar|aircraft hangar|airfield|airstrip|biplane|propeller plane|plane|airplane|aeroplane|small plane|fighter jet|jet plane|aviator',
  buildingSite:
    'building site|construction site|scaffolding|construction crane|under construction|construction worker|bricklayer|foreman',
  fireStation: 'fire station|fire engine|fire truck|firetruck|firehouse',
  foodStall:
    "food stall|street stall|street food|food truck|food cart|snack stall|hot dog stand|noodle stall|taco stand|taco truck|hawker stall|food stand|kebab stand|street vendor's stall|roadside stall|street vendor|street food stall|little stall|food stall with lights|selling street food|selling food on the street",
  graffiti: 'graffiti|graffiti wall|mural|murals|street art|spray-painted wall',
  sidewalk: '~hanoi|~hoi an|yellow wall|yellow walls|saigon street|plastic stools',
  timberedTown:
    'old town|historic town|old quarter|historic centre|historic center|half-timbered|timbered houses|medieval town|market square|cobbled street|cobbled streets|cobblestone street|cobblestones?|cobbles|~prague|~alsace|~bruges|gas lamps|old street lamps',
  whiteTown:
    'santorini|mykonos|greek island|greek village|whitewashed|white houses|~andalusia|andalusian patio|white village|~seville|~cordoba',
  paris: 'paris|eiffel tower|parisian|champs-elysees',
  london: 'london|big ben|phone box|telephone box|phone booth|double-decker|red bus|westminster',
  hutong: 'hutong|hutongs|beijing alley|old beijing|siheyuan',
  hanok: 'hanok village|hanok house|traditional korean house|korean village|bukchon|~jeonju|~gyeongju',
  medina:
    'medina|kasbah|casbah|~marrakech|~marrakesh|old cairo|~cairo|~damascus|~jerusalem|~tunis|old arab town|arab old town',
  souk: 'souk|souq|bazaar|grand bazaar|spice market|spice bazaar|carpet shop|khan el-khalili|oriental market',
  colourfulSlope:
    'colou?rful houses|colonial houses|colonial town|~lisbon|pelourinho|~salvador da bahia|~havana|~burano|~valparaiso|steep street|sloping street|~cartagena|~guanajuato|~cuba',
  hillsideHomes: 'favela|shanty town|slum|slums|hillside neighbou?rhood|hillside houses',
  plaza:
    'plaza|piazza|town square|village square|main square|city square|public square|by the fountain|next to a fountain|stone fountain|fountains|water fountain|~rome',
  flatRoof:
    'roof of a block of flats|roof of an apartment block|roof of the building|apartment roof|flat roof|roof party|rooftop party|water tank|water tower|washing line|clothes line|clothesline|laundry lines?|on top of a building|on top of an apartment block',
  balcony:
    'balcony|balconies|flower boxes|window boxes|geraniums?|watering flowers|watering the flowers|watering plants|watering her plants|watering his plants',
  guardPost:
    'guard post|guardhouse|guard booth|guard hut|security booth|checkpoint|gatehouse|border post|sentry box|security guard|guard|night watchman|gatekeeper',
  countryRoad:
    'country road|roadside|highway|motorway|freeway|side of the road|dirt road|road trip|open road|lonely road|hitchhiking|hitchhiker|by the road',
  stairs: 'stairs|staircase|stairwell|stairway|flight of stairs',
  junkyard: 'junkyard|scrapyard|scrap heap|landfill|rubbish dump|garbage dump|scrap metal|heap of scrap',
  airport:
    'airport|departure lounge|airport terminal|departure gate|boarding gate|check-in desk|arrivals hall|runway',
  railwayTracks:
    'railway crossing|level crossing|railroad crossing|railway tracks?|train tracks|railroad tracks?|railway line',
  teaField:
    'tea fields?|tea plantations?|tea garden|tea gardens|tea hills|tea terraces|tea bushes|picking tea|tea picker|tea harvest|tea leaves',
  riceTerraces: 'rice terraces?|terraced rice fields?|terraced fields?|paddy terraces',
  desertTent:
    'bedouin tent|desert tent|desert camp|bedouin camp|tent in the desert|camel caravan|nomad tent|tents? in the desert|tent, desert|desert, tent|desert with a tent|desert with tents',
  oasis: 'oasis|date palms?',
  pyramids: 'pyramids?|giza|~egypt|sphinx|ancient egypt|egyptian desert',
  seaOfClouds: 'sea of clouds|cloud sea|mountain above the clouds|mountains above the clouds',
  volcano: 'volcano|volcanoes|volcanic|lava|eruption|vesuvius|etna|mount bromo',
  flamboyant:
    'flamboyant trees?|flame trees?|royal poinciana|poinciana|red blossoms|red flowering trees?|red flower trees?|flamboyant flowers',
  jacaranda: 'jacarandas?|wisteria|lilacs|lilac trees?|purple blossoms',
  yellowBlossoms:
    'yellow blossoms|apricot blossoms?|forsythia|mimosa|golden shower tree|laburnum|yellow flowering trees?',
  lavender: 'lavender fields?|~provence|field of lavender|fields of lavender',
  tulips: 'tulip fields?|field of tulips|fields of tulips|windmills?|~netherlands|watermill|dutch windmill',
  yellowField: 'rapeseed|rapeseed field|canola|canola field|mustard field|yellow field',
  savanna: 'savannah?|serengeti|acacias?|acacia trees?|safari|african plains?',
  jungle: 'jungle|rainforest|~amazon|tropical forest|lianas|undergrowth|~mayan|~aztec|~mayan warrior',
  camp: '~camping|~campfire|~tent|~camping trip|~campsite|~bonfire',
  dolmen: 'dolmens?|standing stones?|menhirs?|stonehenge|stone circle|megaliths?|moorland|heathland|moors',
  steppe: 'steppe|yurts?|~mongolia|mongolian grassland|mongolian steppe|~inner mongolia',
  fuji: 'mount fuji|mt fuji|mt. fuji|fuji|fujiyama',
  barn: 'barn|farm|farmyard|farmhouse|ranch|cowshed|chicken coop|hen house|henhouse|haystacks?|hay bales?|pigsty|horse stable|in the stable|in a stable|stables',
  orchard: 'orchard|apple trees?|fruit trees?|lemon trees?|orange trees?|orange grove|cherry orchard',
  mars: 'mars|red planet|martian landscape',
  greenhouse:
    'greenhouse|glasshouse|hothouse|conservatory|orangery|botanical garden|plant nursery|plant shop|houseplants|full of plants|surrounded by plants',
  snowVillage:
    'snowy village|alpine village|winter village|ski resort|ski village|~lapland|snow-covered village|village in the snow|snow-covered roofs|snowy roofs',
  pavilion: 'pavilion|chinese garden|suzhou garden|moon gate|west lake|gazebo|classical chinese garden',
  mosque: 'mosques?|minarets?|~istanbul|hagia sophia|blue mosque|~ramadan',
  marbleTomb: 'taj mahal|~agra|marble mausoleum|mausoleum|indian palace|mughal palace',
  temple:
    'temple|chinese temple|taiwanese temple|taoist temple|temple courtyard|temple forecourt|buddhist temple|temple gate|incense burner|temple steps',
  goldenTemple:
    'thai temple|golden temple|wat arun|wat pho|~bangkok|~chiang mai|stupas?|shwedagon|~myanmar|burmese temple|~thailand|angkor wat|cambodian temple',
  pagoda: 'pagodas?|japanese pagoda|five-storey pagoda',
  splitGate: 'balinese temple|bali temple|balinese gate|hindu temple|~ubud|bali gate|split gate',
  palace:
    'palaces?|versailles|royal palace|baroque palace|palace gardens?|winter palace|buckingham palace|presidential palace',
  eastPalace:
    "chinese palace|forbidden city|korean palace|gyeongbokgung|imperial palace|emperor's palace|imperial court",
  greatWall: 'great wall|great wall of china|chinese wall',
  villageChurch:
    'village church|country church|white church|church tower|in front of a church|in front of the church|outside the church|outside a church|steeple|bell tower|churchyard',
  throneHall:
    "throne room|throne|castle hall|great hall|throne hall|inside a castle|inside the castle|castle interior|knights' hall|royal court|in a castle hall",
  wizardStudy:
    "wizard's study|wizard's tower|wizard tower|witch's cottage|witch's house|magic shop|magic school|wizard school|school of magic|potion shop|spell ?books?|cauldron|magician's study|tower room|alchemist's laboratory|witch's kitchen|grimoire|magical library",
  waterTemple: 'itsukushima|miyajima|torii in the water|torii in the sea|floating torii',
  tatamiRoom:
    'tatami|tatami room|tatami mat|japanese room|japanese living room|shoji|kotatsu|ryokan|tea ceremony|tea room|japanese house',
  majlis:
    'majlis|arab living room|arabic living room|moroccan living room|moroccan room|oriental living room|floor cushions',
  ancestralRoom:
    'ancestral altar|family altar|chinese living room|vietnamese living room|lunar new year|chinese new year|ancestral hall|spring couplets',
  christmasRoom:
    'christmas|christmas tree|christmas eve|xmas|xmas tree|christmas morning|christmas lights|christmas stockings',
  gamingRoom:
    'gaming room|gaming setup|gaming chair|battlestation|streaming room|streaming setup|gaming pc|gamer room|rgb lights|gamer|streamer|internet caf[eé]|gaming caf[eé]|pc bang',
  bathroom:
    'bathroom|bath ?tub|shower|washbasin|bathroom mirror|brushing her teeth|brushing his teeth|toilet|restroom|washroom|bubble bath',
  farmKitchen:
    "farmhouse kitchen|country kitchen|rustic kitchen|wood stove|old stove|wood-burning stove|cast-iron stove|grandma's kitchen|old kitchen",
  stoneOven:
    'stone oven|brick oven|bread oven|pizza oven|wood-fired oven|clay oven|tandoor|pizzeria|pizza maker|pizzaiolo',
  restaurantKitchen:
    "restaurant kitchen|professional kitchen|commercial kitchen|hotel kitchen|busy kitchen|chef's kitchen|industrial kitchen|head chef|sous-chef",
  dressingRoom:
    'dressing room|backstage|make-?up mirror|mirror with bulbs|mirror with light ?bulbs|vanity mirror|vanity table|green room|wardrobe|walk-in closet|costume rack',
  cinema: 'cinema|movie theater|movie theatre|at the movies|picture house|multiplex',
  museum: 'museum|art gallery|gallery|exhibition|louvre|statues?|sculptures?|marble bust',
  courtroom:
    "courtroom|courthouse|court of law|in court|witness stand|judge's bench|law court|judge|barrister|prosecutor",
  corridor: 'hospital corridor|hospital hallway|hospital ward',
  bus: 'bus|on the bus|on a bus|in a bus|inside a bus|inside the bus|city bus|night bus|bus seat|bus driver',
  planeCabin:
    'on a plane|on the plane|in a plane|plane cabin|aeroplane cabin|airplane cabin|aircraft cabin|plane seat|airplane seat|during the flight|flight attendant|stewardess|cabin crew',
  cockpit: 'cockpit|flight deck',
  laundry:
    "launderette|laundromat|laundrette|laundry|washing machines?|laundry room|dry cleaner's|dry cleaners",
  nightclub:
    'nightclub|night club|disco|dance floor|rave|techno club|dance club|disco ball|club door|outside a club|in a club|at the club',
  gameArcade:
    'arcade|video arcade|game arcade|amusement arcade|arcade machines?|pinball|pinball machine|claw machine',
  controlRoom:
    'control room|mission control|surveillance room|security monitors|cctv|server room|security room|command center|command centre|command room',
  soundStudio:
    'recording studio|podcast|podcast studio|radio studio|radio station|sound booth|recording booth|sound studio|voice booth|podcaster|radio host|radio presenter',
  windowSeat: 'window seat|window sill|windowsill|bay window',
  watchShop:
    "watch shop|clock shop|watchmaker's|watchmaker's shop|wall of clocks|clocks|old clocks|antique shop|grandfather clock|watchmaker|clockmaker",
  tailorShop:
    "tailor's|tailor's shop|tailor shop|sewing machine|sewing room|dressmaker's|mannequin|fabric shop|sewing|fashion studio|seamstress|dressmaker|tailor|fashion designer",
  weavingRoom: 'loom|weaving|weaver|weaving mill|handloom',
  herbalPharmacy:
    'herbal pharmacy|herbal medicine|herb drawers|medicine drawers|chinese medicine|traditional chinese medicine|herbalist|medicinal herbs|apothecary|herb shop|korean medicine|oriental medicine',
  pharmacy: "pharmacy|drugstore|chemist's|pharmacy counter|pharmacist",
  supermarket:
    'supermarket|grocery store|hypermarket|supermarket aisle|grocery shop|shopping trolley|shopping cart|cashier',
  fishMarket: "fish market|fish stall|fish counter|fish shop|fishmonger's|fishmonger",
  butchery: "butcher's shop|butcher's|butcher shop|butchery|deli counter|butcher",
  barberShop:
    "barbershop|barber shop|barber's|barber's shop|hair salon|hairdresser's|beauty salon|nail salon|barber|hairdresser|hairstylist|at the hairdresser|at the hairdresser's|at the barber's|at the barber",
  tattooShop: 'tattoo parlou?r|tattoo studio|tattoo shop|tattoo machine|tattooist|tattoo artist|neon sign',
  shoeRepair:
    "shoe repair|cobbler's|shoe shop|shoe store|shoe repair stall|shoemaker's workshop|cobbler|shoemaker",
  sushiBar: 'sushi bar|sushi counter|sushi restaurant|sushi shop|omakase|sushi chef|sushi master|itamae',
  izakaya: 'izakaya|ramen shop|ramen bar|japanese pub|yakitori|ramen restaurant|noodle bar|japanese bar',
  boxingRing: 'boxing ring|boxing match|boxing gym|wrestling ring|fight night|boxer|kickboxer|wrestler',
  toyShop: 'toy shop|toy store|toyshop|shelves of toys|toymaker',
  potteryRoom:
    "pottery studio|pottery workshop|potter's wheel|ceramics studio|kiln|pottery wheel|potter|ceramicist|pottery",
  greengrocer:
    "greengrocer's|fruit stall|vegetable stall|fruit stand|vegetable stand|fruit shop|fruit market|vegetable market|farmers' market|farmers market|farmer's market|produce stand|fruit and veg|greengrocer|grocer|at the market with vegetables",
  skatePark: 'skate ?park|half-?pipe|skate ramp|skate bowl|skateboarder|skater',
  basketballCourt: 'basketball court|basketball hoop|streetball|basketball player',
  footballGoal:
    'football pitch|soccer field|soccer pitch|football field|goalposts?|sports field|football ground|penalty box|footballer|soccer player|football coach',
  tennisCourt: 'tennis court|badminton court|wimbledon|tennis player',
  iceRink: 'ice rink|ice skating|skating rink|ice hockey|figure skater',
  funfair:
    'funfair|fairground|ferris wheel|amusement park|theme park|carousel|merry-go-round|roller ?coaster|circus|circus tent|big top|village fair|the fair|luna park|clown',
  parkBench: 'park bench|bench|on a bench|feeding pigeons|feeding the pigeons',
  crossing:
    'crosswalk|zebra crossing|pedestrian crossing|traffic lights?|crossroads|intersection|traffic jam|shibuya crossing|shibuya|busy crossing|at a red light|at the red light|crossing the road|crossing the street',
  petrolStation: 'petrol station|gas station|filling station|fuel pump|gas pump|petrol pump',
  factory: 'factory|assembly line|production line|factory floor|machine hall|conveyor belt|steelworks',
  warehouse: 'warehouse|storeroom|storehouse|depot|stacks of boxes|piles of boxes|shelves of boxes',
  policeCar:
    'police car|patrol car|police station|crime scene|squad car|police officer|policeman|policewoman|cop',
  ambulance: 'ambulance|paramedic',
  containerPort:
    'container port|shipping containers|cargo port|shipyard|dockyard|docker|dockworker|cargo ship|container ship',
  mine: 'mine shaft|coal mine|gold mine|old mine|mining tunnel|mine cart|in the mine|in a mine|miner',
  windFarm: 'wind farm|wind turbines?|wind park',
  raceTrack:
    'race ?track|racing car|race car|racing circuit|formula 1|formula one|grand prix|racing driver|race driver|pit lane',
  filmSet:
    'film set|movie set|photo studio|photo shoot|photoshoot|tv studio|television studio|film camera|clapperboard|film director|filmmaker|cameraman',
  reception: 'hotel reception|hotel lobby|front desk|lobby|concierge|receptionist',
  casino: 'casino|roulette|poker table|poker game|playing poker|blackjack|~las vegas|croupier',
  attic: 'attic|garret',
  aquarium: 'aquarium|fish tank|oceanarium',
  golfCourse: 'golf course|golf|golfer|putting green',
  fairyForest:
    'enchanted forest|magic forest|magical forest|fairy forest|elven forest|glowing mushrooms|giant mushrooms|toadstools?|mushroom forest|fairytale forest',
  underworld: 'in hell|from hell|underworld|inferno|lake of fire|gates of hell|hellfire|sea of flames',
  ruinedCity:
    'post-apocalyptic|apocalypse|apocalyptic|ruined city|destroyed city|abandoned city|wasteland|bombed-out|zombie apocalypse',
  clockwork: 'steampunk|cogs|gears|cogwheels|clockwork workshop|inside a clock tower|steam engine',
  alienPlanet: 'alien planet|strange planet|alien landscape|alien world|distant planet|another planet',
  iceberg:
    'icebergs?|ice floes?|antarctica|arctic ocean|arctic sea|south pole|north pole|pack ice|polar explorer|arctic explorer|antarctic explorer',
  battlefield: 'battlefield|battleground|on the battlefield|in battle|battle scene|war zone',
  observatory: 'observatory|planetarium|star observatory|astronomer',
  village: 'village|small village|hamlet|countryside village|village road|village green|english village',
  tropicalVillage:
    'african village|tropical village|thatched huts?|straw huts?|mud huts?|village in africa|thatched houses?|jungle village|bamboo hut|fishing village in the tropics',
  stiltHouse: 'stilt houses?|house on stilts|houses on stilts|overwater bungalows?|longhouse',
  eastVillage:
    'japanese village|chinese village|japanese countryside|old japanese farmhouse|rural japan|rural china|rural korea|korean countryside',
  oldRoofs:
    'rooftops|roofs|tiled roofs?|above the rooftops|over the rooftops|red roofs|chimneys?|chimney pots|on the roofs',
  vegetableGarden:
    'vegetable garden|allotment|allotments|vegetable patch|kitchen garden|vegetable beds?|garden shed|community garden|allotment garden',
  himalaya:
    'himalayas?|~tibet|tibetan monastery|~nepal|everest|mount everest|prayer flags?|~bhutan|~lhasa|snowy mountains?|snow-capped mountains?|snow-covered mountains?|snow-capped peaks?|~ladakh|~kathmandu',
  cliffs: 'cliffs?|clifftop|sea cliffs?|rocky coast|cliffs of moher|irish coast|headland',
  coffeeFarm:
    'coffee plantations?|coffee farm|coffee harvest|coffee cherries|coffee picker|coffee field|coffee farmer|coffee grower',
  cornField: 'corn ?fields?|maize field|field of corn|corn maze|maize',
  wheatField:
    'wheat ?fields?|field of wheat|golden fields?|barley field|cornfields in summer|harvest fields?|grain field',
  dentistRoom:
    "dentist's chair|dental practice|dental clinic|dentist's surgery|dentist's office|dental chair|dentist|at the dentist|at the dentist's|in the dentist's chair",
  cathedral:
    'cathedral|cologne cathedral|notre-dame|notre dame|gothic cathedral|westminster abbey|sagrada familia|in front of the cathedral',
  streetCafe:
    'caf[eé] terrace|street caf[eé]|pavement caf[eé]|sidewalk caf[eé]|outdoor caf[eé]|outside a caf[eé]|outside the caf[eé]|terrace of a caf[eé]|caf[eé] table outside',
  beerGarden: 'beer garden|oktoberfest|beer tent|biergarten',
  diner: 'diner|american diner|roadside diner|burger joint|50s diner|milkshake bar|burger restaurant',
  beach:
    'beach|seaside|seashore|shore|sandy beach|on the sand|sand dunes by the sea|baltic beach|low tide|beach hut',
  zoo: 'zoo|zoo enclosure|at the zoo|zookeeper|zoo keeper',
  animalShelter: "animal shelter|dog shelter|animal rescue|kennels?|dogs' home|cat shelter",
  skiSlope: 'ski slope|ski lift|skiing|skis|skiers?|ski|piste|chairlift|snowboarding|skier',
  raceCourse: 'racecourse|horse races?|at the races|horse racing|derby day|jockey',
  treeHouse: 'tree ?house',
  tipiCamp: 'tipis?|teepees?|tepees?',
  brickWall: 'brick wall|red brick wall|bricks|brick background',
  dam: 'dam|reservoir dam|hydroelectric dam',
  quarry: 'quarry|stone quarry|marble quarry|open-cast mine',
  oilRig: 'oil rig|oil platform|offshore platform|drilling platform|oil worker',
  powerPlant: 'power station|power plant|cooling towers?|nuclear power plant|nuclear plant',
  militaryCamp:
    'military base|army camp|military camp|barracks|army base|field camp|trenches|trench warfare|field hospital',
  synagogue: 'synagogues?|rabbi',
  postOffice: 'post office|post office counter|sorting office',
  cheeseShop: 'cheese shop|cheese counter|cheesemonger|cheese cellar|dairy shop|cheesemaker',
  sauna: 'sauna|steam room|steam bath',
  wineCellar: 'wine cellar|wine barrels|cellar|distillery|brewery|wine vault',
  lift: 'elevator|in a lift|in the lift|lift doors|in an elevator',
  car: "car|sports car|vintage car|convertible|old volvo|volvo|mercedes|vintage mercedes|classic car|cadillac|ferrari|porsche|limousine|her car|his car|passenger seat|driver's seat|pickup|pickup truck|pick-up|washing the car|washing his car|washing her car|washing a car|washes his car|washing my car|pushing his car|pushing her car|pushing a car|pushing the car|pushing a broken-down car|lifting a car",
  tukTuk: 'tuk-tuk|tuk tuk|rickshaw|auto rickshaw',
  tractor: 'tractor|combine harvester|harvester',
  excavator: 'excavator|digger|bulldozer|forklift',
  helicopter: 'helicopter|chopper',
  hotAirBalloon: 'hot-air balloons?|hot air balloons?|zeppelin|airship|cappadocia',
  rocket: 'rocket|rocket launch|launch pad|space rocket|space shuttle',
  ufo: 'ufo|flying saucer|alien abduction',
  carriage:
    'horse-drawn carriage|carriage and horses|coach and horses|stagecoach|royal carriage|pumpkin carriage',
  camperVan:
    'camper ?van|caravan|camper|motorhome|campervan|vw bus|van life|camping bus|van|ice cream van|delivery van',
  sleigh: "sleigh|sledge|sled|santa's sleigh",
  snowman: 'snowman|snowmen',
  scarecrow: 'scarecrow',
  mailbox: 'mailbox|postbox|letterbox|post box',
  vendingMachine: 'vending machines?|drinks machine',
  television: 'television|tv|old tv|watching tv|television set|tube tv',
  fridge: 'fridge|refrigerator|open fridge',
  mirror:
    'full-length mirror|in front of a mirror|in front of the mirror|mirror behind|mirror on the wall|wall mirror|looking in the mirror|mirror',
  swing: 'on a swing|tree swing|garden swing|swing hanging|rope swing',
  barrels: 'barrels?|kegs?|wooden barrels?',
  satelliteDish: 'satellite dish|radio telescope|antenna|radio mast|antennas',
  teaHouse: 'tea house|teahouse|chinese tea house|old tea house',
  plain:
    'plain background|white background|grey background|simple background|neutral background|blank background|grey backdrop|plain backdrop|plain grey backdrop|studio backdrop|white backdrop|black backdrop|plain grey background',
  hallway: 'hallway|corridor|long hallway|dark hallway|long corridor|dark corridor|school corridor',
  dayOfDead: 'day of the dead|dia de los muertos|día de muertos|marigolds and candles|ofrenda',
  oliveGrove: 'olive grove|olive trees?|olive orchard',
  hearts: '~in love|~lovestruck|~lovesick',
  carInside:
    "in the car|in her car|in his car|in a car|inside the car|inside a car|inside her car|inside his car|behind the wheel|at the wheel|passenger seat|driver's seat|driving a car|driving her car|driving his car|on a road trip",
  houseFront:
    'porch|front porch|doorstep|front steps|front door|outside her house|outside his house|outside her front door|in front of the house|in front of her house|in front of his house|house porch',
  treasureCave:
    "treasure cave|cave full of gold|cave full of treasure|treasure|piles of gold|heap of gold|heaps of gold|mountain of gold|hoard|gold hoard|dragon's hoard|treasure chamber|treasure room",
  tram: 'tram|streetcar|trolley car|tramcar|old tram|yellow tram',
  crystalCave: 'crystals?|crystal cave',
  shopFront:
    'shopfront|storefront|shop front|shop windows?|window shopping|outside the shop|outside a shop|outside his shop|outside her shop|in front of the shop|in front of his shop|in front of her shop|in front of a shop|in front of the store|outside the store',
};
export const times = {
  night:
    'night*|midnight|moon*|starry|stars|after dark|late at night|tonight|last train|night owl|full moon|moonlight|moonlit|still dark|dark outside|5 ?am|4 ?am|3 ?am|2 ?am|small hours|wee hours|in the dead of night|still dark outside|night watchman|nightwatchman|power cut|power outage|blackout|candlelit|in the dark|pitch dark|middle of the night|by candlelight|candlelight|campfire light|lit only by',
  sunset:
    'sunset|evening|dusk|sun going down|sun is going down|sun sets|sun setting|setting sun|sun was setting|sun is setting|sun goes down',
  day: 'daylight|morning|noon|afternoon|sunny|sunshine|sunlight|summer|daytime|sunny day|summer day|midday|nice weather|beautiful weather|bright sun|hot day|hot summer day|midday sun',
  dawn: 'dawn|sunrise|daybreak|early morning|early in the morning|first light|at first light|morning mist|misty morning|crack of dawn|sun coming up|sun rising|rising sun|sun is rising',
  golden:
    'golden hour|golden light|late afternoon|low sun|late afternoon sun|warm evening light|golden sunlight',
  blue: 'blue hour|twilight|nightfall|before dawn|before sunrise|just after sunset|after sunset',
};
export const weathers = {
  storm: 'storm*|thunder*|lightning|rough sea|hurricane|tempest|typhoon',
  rain: "rain*|umbrella|drizzl*|pouring rain|pouring down|it's pouring|is pouring|downpour|wet street|raining outside|rain outside|pouring|soaking wet|drenched|soaked|puddles?|in the wet|taking shelter|sheltering from the rain|sheltering",
  snow: 'snow|snowing|snowfall|snowflakes|snowy|blizzard|snowstorm|heavy snow|snowing outside|snow outside',
  petals: 'petals|falling blossoms',
  leaves: 'autumn*|fall colou?rs|autumn leaves|falling leaves|october|leaf-covered path',
  fog: 'fog*|mist|misty|haze|hazy|morning mist|misty morning',
  fireworks: "firework*|new year's eve",
  wind: 'wind|windy|gusty|breeze|breezy|gale|blustery|strong winds?|blowing in the wind',
  dust: 'dust|dusty air|sandstorm|dust storm|clouds of dust|swirling dust',
  rainbow: 'rainbow|rainbows',
  aurora: 'northern lights|aurora|aurora borealis|polar lights',
  clouds:
    'cloudy|overcast|grey sky|gray sky|grey skies|gray skies|cloudy sky|gloomy sky|grey clouds|grey day|gray day|dull sky|leaden sky|heavy clouds|clouds gathering',
  frost:
    'freezing cold|freezing|bitterly cold|bitter cold|so cold|icy cold|frost|frosty|frozen|see her breath|see his breath|see their breath|breath visible|breath in the air|sub-zero|minus ten',
  gloom:
    'storm clouds|black clouds|dark clouds|thunderclouds|black sky|almost black sky|nearly black sky|storm brewing|storm is coming|storm coming|before the storm|storm rolling in|dark sky',
};

export const fills = {
  bees: 'bees|honeybees|bumblebees|wasps|swarm of bees',
  butterflies: 'butterflies',
  birds: 'birds|gulls|seagulls|flock of birds|swallows|birds circling|flock of gulls',
  fireflies: 'fireflies|lightning bugs',
  bubbles: 'bubbles|soap bubbles',
  bunting: 'bunting|pennants|prayer flags|streamers|paper flags|little flags|paper garlands',
  fairylights:
    'fairy lights|string lights|strings of lights|christmas lights|lights strung|festoon lights|string of lights',
  lanterns:
    'red lanterns|paper lanterns|lanterns everywhere|lanterns overhead|lanterns hanging|ramadan lanterns|sky lanterns',
  smoke: 'smoke|smoky|clouds of smoke|fumes',
  steam: 'steam|steaming|steamy|clouds of steam',
  sparks: 'sparks|sparks flying|embers',
  confetti: 'confetti',
  flames: 'flames|blaze|burning building|house on fire|building on fire|fire in the background',
  bigwaves:
    'huge waves|giant waves|enormous waves|monster waves|big waves|high waves|towering waves|crashing waves|massive waves|rough waves|waves crashing|rough sea|massive wave|huge wave|giant wave|big wave',
  candles: 'candles|candlelight|by candlelight|candlelit',
  crowd:
    'crowd|crowded|packed|bustling|lots of people|people everywhere|cheering fans|cheering crowd|audience',
  poppies: 'poppies|poppy field|field of poppies',
  daisies: 'daisies|white flowers|calla lilies|field of daisies|clover',
  cornflowers: 'cornflowers|bluebells|blue flowers|bluebell wood',
  roses:
    'wildflowers|wild flowers|flowers everywhere|rose bushes|rosebushes|hydrangeas|peonies|surrounded by flowers|flower beds',
  tree: 'under a tree|under the tree|under an old tree|under a big tree|under an apple tree|under an oak|beneath a tree|shade of a tree|banyan tree|oak tree|old oak|big tree|willow',
  christmastree: 'christmas tree|xmas tree|decorated tree',
  streetlamp:
    'street lamp|streetlamp|street lamps|streetlight|street light|lamppost|lamp post|street lights|streetlights',
  jellyfish: 'jellyfish all around|jellyfish everywhere|surrounded by jellyfish',
};

export const poses = {
  dance: 'dancing|dances|dance|waltzing|twirling|breakdancing|dancing tango',
  up: 'cheering|cheers|arms up|arms raised|arms in the air|hands up|hands in the air|celebrating|jumping|jumps|jumping for joy|leaping|arms wide open|arms outstretched|fists in the air',
  wave: 'waving|waves at|waves to|waving goodbye|waving hello|saying goodbye|hand raised|raising a hand|high five|hailing a taxi|hailing a cab',
  swim: 'swimming|swims|bathing in the sea|in the water|snorkelling|snorkeling|wading|floating in the pool|treading water|skinny dipping',
};

export const sky = 'sky|skies';

export const outer = 'outside|outdoors';

export const backdrop = 'background|backdrop';

export const gazes = {
  wink: 'winking|winks|wink',
  happy: 'eyes squeezed shut with laughter|laughing eyes|eyes crinkled|eyes crinkling',
};

/** What is neither a thing nor a deed that one would miss in a picture. */
export const idle =
  "can|could|would|will|shall|may|might|must|should|do|did|done|please|pls|plz|draw*|paint|sketch|show*|make*|making|made|create*|give*|giving|gave|want*|like*|liking|love*|loving|need*|let*|imagine|think*|thought*|know*|known|see*|saw|look*|watch*|star[ei]*|gaz*|glanc*|peer*|glimps*|observ*|stand*|stood|sit*|sat|perch*|lean*|lie|lies|lying|lay*|rest*|wait*|walk*|stroll*|wander*|strid*|march*|head|headed|heading|heads|go|goes|going|gone|went|come*|coming|came|pass*|past|cross*|enter*|leav*|left|right|arriv*|return*|turn*|get*|got|take*|taking|took|taken|bring*|brought|put*|keep*|kept|hold*|held|have|having|had|stay*|remain*|start*|begin*|began|stop*|finish*|end*|try*|tri*|manag*|seem*|appear*|feel*|felt|talk*|speak*|spoke|chat*|tell*|told|say*|said|ask*|listen*|hear*|heard|enjoy*|admir*|notic*|remember*|forg*|learn*|teach*|taught|work*|live*|living|spend*|happen*|us*|wear*|wore|worn|dress*|cloth*|surround*|cover*|fill*|lit|light*|glow*|shin*|gleam*|sparkl*|glisten*|glint*|shimmer*|flicker*|fall*|fell|drift*|float*|roll*|pour*|hang*|hung|set*|spread*|stretch*|reach*|point*|tak*|catch*|caught|against|across|along|toward*|onto|off|out|up|down|around|round|through|throughout|between|among*|amid*|beyond|above|below|beneath|everywhere|somewhere|anywhere|nowhere|everyone|everybody|everything|somebody|someone|something|nobody|nothing|anyone|anything|each|every|other*|another|both|all|none|most|more|less|least|much|many|few|several|enough|plenty|bunch|pair|piece|part*|half|whole|entire*|total*|complet*|absolut*|clear*|obvious*|especial*|particular*|probabl*|perhaps|maybe|almost|nearly|barely|hardly|still|yet|already|again|once|twice|often|usual*|always|never|ever|forever|finally|sudden*|slow*|quick*|fast|early|late*|soon|then|when*|where*|why|how|what*|which*|whose|whom|if|because|since|until|till|although|though|unless|than|that's|there's|here*|now|way*|too|even|rather|such|same|different|similar|own|self|selves|next|last|first|second|final|third|time*|moment*|minute*|second*|hour*|day*|week*|month*|year*|season|weather|weekend|today|tonight|tomorrow|yesterday|monday|tuesday|wednesday|thursday|friday|saturday|sunday|background|foreground|front|back|side*|corner|edge|centre|center|middle|top|bottom|far|away|distan*|close*|near*|behind|spot|place|area|view*|scene*|shot|angle|frame|style*|mood*|vibe*|atmospher*|feeling*|look|expression|sort|type|kind|bit|lot|lots|loads|tons|load|heap|ton|thing*|stuff|way|case|fact|life|world|name*|idea|story|detail*|color*|colour*|tone*|shade*|shadow*|sun|sun's|beam*|ray*|reflection*|air|new|old|good|great|nice|fine|perfect*|amaz*|awesome|gorgeous|stunning|wonderful|fantastic|terribl*|awful|horribl*|ugly|bad|worst|best|better|favou?rite|fancy|simple|plain|normal|ordinary|average|random|usual|real*|true|proper*|special|extra|empty|full|busy|crowded|packed|quiet*|silent*|noisy|loud*|desert*|abandon*|cosy|cozy|comfy|comfort*|messy|tidy|neat*|clean*|dirt*|wet|dry|damp|soaked|soaking|drenched|dripping|fresh*|hot|cool|heavy|thick|thin|wide|narrow|high|low|deep*|steep|hard|rough|smooth|sharp|flat|broken|torn|vintage|retro|modern|traditional|local|home*|foreign|national|rich|poor|free*|alone|together|apart|ready|sure|able|aware|careful*|gentl*|soft*|polite*|pleased|pleasant|confus*|embarrass*|pride|joy|love|fun|funny|silly|goofy|hilarious|crazy|insane|weird|strange|odd|unusual|interesting|unimpressed|impressed|impress*|satisfied|bothered|impatient*|patient*|lucky|slight*|somewhat|lightly|loosely|casual*|smart*|formal*|elegan*|stylish*|trendy|oversized|oversize|baggy|fitted|tight|loose|matching|patterned|textured|long|short|tall|giant|enormous|massive|gigantic|colossal|miniature|mid|late|aged|looking|eye|level|double|single|triple|dozen*|hundred*|thousand*|number*|ing|ish|lol|haha|xd|ok|okay|yes|yeah|hi|hey|hello|thanks|thank|plus|vs|etc|ie|eg|via|per|without|within|not|non|un|re|s|t|m|ve|ll|d|also|however|instead|overall|mostly|mainly|partly|fully|deeply|wearing|featuring|including|based|inspired|called|named|cinematic|portrait|realistic|photo*|artistic|artwork|art|4k|8k|hd|quality|resolution|detailed|rolling|dark*|black|white|gray|grey|ran|middle-of-nowhere|wind's|lights|lamplight|lamp-lit|neon-lit|sunlit|sun-drenched|sleeve*|rolled|pocket*|collar|button*|unbuttoned|cuff*|hem|buckle|strap|lace|laces|zip|zipped|zipper|fold*|crease*|wrinkle*|tucked|open|half-open|closed|shut|dangling|trailing|poking|sticking|peeking|resting|tilted|tilting|slung|draped|wrapped|tied|messily|neatly|combed|slicked|brushed|parted|trimmed|groomed|unkempt|unshaven|scruffy|shaggy|thinning|receding|growing|grown|natural|subtle|faint|strong|mild|gentle|knowing|sweet|self-satisfied|content*|amused|bemused|puzzled|curious|skeptical|sceptical|hopeful|hope*|determin*|focus*|proud*|triumph*|defiant|relieved|relief|about-to|about|speed|speeding|hurry*|hurri*|rush*|busi*|mid-laugh|mid-sentence|laughter|forecast|o'clock|pm|am|noon|hungry|thirsty|cold|warm|chilly|freezing|shiver*|summery|wintry|spring|springtime|winter|wintertime|*ed|them|their|wall*|shelf|shelves|cut|swept|wool*|knit*|fabric|cloth|floor*|knot|volume|motif*|dusk*|pins|fur-lined|clearly|hill*|blow*|drink*|eat*|rid*|drov*|driv*|gold*|warm*|stuck|blown|heatwave|belly|face|faces|kilt|hose|batter|topple*|strip*|wrong|what's|sharing|shares|share|begging|carefully|nervously|proudly|nerdy|shushing|drunk";
