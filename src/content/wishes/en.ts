import { namedAfter, type WishWords } from './words';

export const words: WishWords = {
  writing: 'capitals',
  named: namedAfter({
    says: "(?:her|his|their|its|the|character's) name(?: is|['’]s)?|(?:she|he|they|it)(?: is|['’]s| are) (?:called|named)|name|nickname(?:d| is)?|goes by|known as|answers to|(?:i )?call (?:him|her|them)",
    called: 'named|called',
    other: 'who|whose|with|has|and|is|are|was|to',
  }),
  woman:
    'wom[ae]n|girl|lady|gal|female|girlfriend|wife|ex-wife|mother|mum|mom|sister|aunt|auntie|grandmother|grandma|granny|gran|nan|nana|\\p{L}+(?<=mother|sister|daughter)-in-law|queen|princess|witch|sorceress|priestess|nun|mermaid|waitress|actress|hostess|heroine|goddess|duchess|countess|bride|widow|landlady|mrs|ms|miss|madam|dame|niece|\\p{L}+woman',
  man: 'm[ae]n|boy|guy|bloke|dude|gentleman|male|boyfriend|husband|ex-husband|father|dad|brother|uncle|grandfather|grandpa|grandad|granddad|gramps|\\p{L}+(?<=father|brother|son)-in-law|old-timer|king|prince|wizard|sorcerer|priest|monk|waiter|actor|hero|god|duke|count|groom|widower|landlord|mr|mister|sir|butler|nephew|lad|(?:fire|police|post|fisher|business|sales|gentle|crafts|wood|milk|swords|cow|camera|handy|bar|sea|helms|noble|states|sports|chair|weather|door|watch|frontiers|mad|hit|con|stunt|repair)man',
  people:
    'friend|best friend|buddy|mate|pal|partner|flatmate|roommate|housemate|neighbou?r|boss|colleague|co-?worker|cousin|mentor|coach|rival|captain|lieutenant|sergeant|general|major|colonel|officer|detective|inspector|agent|doctor|dr|professor|prof|nurse|vet|chef|cook|pilot|knight|pirate|vampire|ghost|robot|android|dragon|elf|fairy|demon|angel|cat|dog|fox|crush|ex|student|idol|saint|lord|chief|judge|guide|somebody|someone|person|character',
  trades:
    '(?!(?:over|under|after|ever|never|other|another|together|her|whether|rather|either|neither|per|for|or|nor|later|better|older|younger|taller|former|super|order)$)\\p{L}{2,}(?:er|or|ist|ian|eer|ant|ect)',
  titles:
    'sgt|lt|capt|officer|ranger|pastor|reverend|sensei|gran|captain|lieutenant|sergeant|general|major|colonel|detective|inspector|agent|doctor|dr|professor|prof|mr|mrs|ms|miss|sir|lady|lord|madam|dame|king|queen|prince|princess|father|sister|aunt|auntie|uncle|grandma|grandpa|granny|saint|judge|chef|nurse|coach|chief|old',
  pronouns: { female: "she(?:['’]s)?|her name", male: "he(?:['’]s)?|his name" },
  breaks:
    "who|whose|whom|which|that|with|without|for|to|from|of|in|at|on|about|and|but|because|as|like|loves?|likes?|hates?|misses|lost|left|met|raises?|has|had|wears?|wearing|than|runs?|works?|his|her|their|\\p{L}+['’]s",
  senior:
    'grandmother|grandma|granny|gran|nan|nana|grandfather|grandpa|grandad|granddad|gramps|old-timer|elderly|ancient|aged|ag(?:e)?ing|senior citizen|old (?!friend|mate|pal|buddy|boss|school|flame|colleague|rival|soul|neighbou?r|roommate|crush)\\p{L}+|retired|pensioner',
  sixty: 'sixt(?:y|ies)|sevent(?:y|ies)|eight(?:y|ies)|ninet(?:y|ies)',
  asks: "(?:i|we)(?:['’]d| would)?(?: really)? (?:want|need|like|love)(?: to (?:have|meet|see|talk to|chat with))?|need(?= an? )|looking for|(?:practi[sc]e|talk|chat|play)[\\p{L} ]{0,30} with|(?:give|make) me|(?:can|could) you (?:make|create)",
  own: "i|i['’](?:m|ve|d)",
  names: {
    female:
      'Mary|Emma|Olivia|Ava|Sophia|Sophie|Isabella|Mia|Amelia|Charlotte|Emily|Ella|Grace|Chloe|Lily|Alice|Lucy|Ruby|Zoe|Nora|Hannah|Sarah|Sara|Kate|Katie|Anna|Anne|Jane|Jenny|Jennifer|Jessica|Laura|Rachel|Rebecca|Megan|Claire|Helen|Susan|Linda|Karen|Lisa|Nancy|Betty|Margaret|Ruth|Joan|Judy|Imani|Adaeze|Gwen|Beatrix|Marisol|Jo|Carol|Diane|Elizabeth|Beth|Eleanor|Florence|Evelyn|Abigail|Madison|Harper|Scarlett|Ivy|Maya|Naomi|Esther|Miriam|Priya|Mei|Yuki|Aiko|Ingrid|Astrid|Freya|Iris|Violet|Hazel|Eve|Paige|Jade|Audrey|Harriet|Josephine|Rosalind|Vivian|Imogen|Bridget|Maeve|Niamh|Siobhan|Carmen|Robin|Kim|Dot|Peg|Peggy|Marge|Dolores',
    male: 'James|John|Robert|Michael|Mike|William|Will|Bill|David|Dave|Richard|Joseph|Joe|Thomas|Tom|Charles|Charlie|Daniel|Dan|Matthew|Matt|Anthony|Tony|Mark|Steven|Steve|Paul|Andrew|Andy|George|Kevin|Brian|Edward|Ed|Ted|Ron|Tim|Jason|Ryan|Jacob|Jack|Harry|Oliver|Noah|Liam|Lucas|Luke|Henry|Leo|Oscar|Arthur|Alfie|Max|Ben|Benjamin|Sam|Alex|Adam|Nathan|Ethan|Owen|Felix|Hugo|Isaac|Simon|Peter|Patrick|Sean|Connor|Marcus|Victor|Walter|Frank|Fred|Ned|Gus|Raj|Omar|Ali|Ivan|Igor|Kenji|Hiro|Diego|Carlos|Juan|Luca|Joshua|Ezra|Elijah|Christian|Christopher|Desmond|August|Leon|Rhys|Tomás|Hank|Elliot|Kai|Benedict|Desmond|Chris|Alexander|Roger|Trevor|Hector|Jasper|Xavier|Spencer|Theodore|Theo|Dominic|Grant|Conrad|Garret|Nick|Eli|Levi|Rick|Greg|Jeff|Phil|Neil|Ian|Kyle|Dylan|Caleb|Miles|Wyatt|Emil',
  },
  endings: { female: 'a|ie|ette|elle|ine|lyn|lynn', male: 'o|us|el|son|[bcdfgkmprstvxz]' },
  never: '\\p{L}+(?:ese|ish|ian|ean|can)|french|greek|dutch|german|thai|ai|i|they|it|some(?:body|one)',
  articles: 'an?|the|my|our',
  links: 'is|was',
};
