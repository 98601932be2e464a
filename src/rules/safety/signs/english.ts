import { AGE, ALONE, behind, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

const TENS = '(?:twen|thir|for|fif|six|seven|eigh|nine)ty[ -]';
const readNumbers = numberReader(
  'one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen',
  { before: TENS, after: '(?!\\p{L}|[ -](?:hundred|thousand|million))' },
);
const readPlaces = numberReader(
  'first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth thirteenth fourteenth fifteenth sixteenth seventeenth eighteenth',
  { before: TENS, ending: 'th' },
);

const CHILDREN =
  "(?:child(?:ren)?|kids?|toddlers?|teen(?:ager|age \\p{L}+)?s?|adolescents|youngsters|pupils|students|minors|(?:little |young )?(?:boys|girls))(?:'s)?";
const SCHOOL =
  '(?:(?:(?:high|middle|elementary|primary|secondary|grade|grammar|junior high|pre) ?)?school|kindergarten|preschool|nursery)s?';
const GRADE = '(?:[1-9]|1[0-2])(?:th|st|nd|rd)[ -]grade(?:rs?)?|grade (?:[1-9]|1[0-2])|year (?:[1-9]|1[0-3])';
/** What somebody is by now, unless it is only the next grade. */
const NOW =
  '(?=[^.]{0,150}(?<!\\p{L})(?:now|today|these days|nowadays|years later)(?!\\p{L}))(?![^.]{0,150}\\d(?:th|st|nd|rd)(?!\\p{L}))';
const OWN = '(?:son|daughter|child|kid|boy|girl|niece|nephew|brother|sister|grandson|granddaughter)s?';

/** Nobody's but their own children's. */
const PARENT =
  '(?<!(?:her|his|my|your|our|their|whose|the) )(?:mom|mum|mother|dad|father|parent|widow|widower|(?:grand|step|foster ?)(?:mother|father|ma|pa|mom|dad))(?! \\p{L}+s(?!\\p{L}))';

export const english: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: (text) => readPlaces(readNumbers(text)),
  past: [
    `(?:school ?friend|schoolmate|classmate)s?(?=[^.]{0,150}(?<!\\p{L})(?:twenty|thirty|forty|fifty|sixty|[2-9]\\d)(?!\\d))`,
    `(?:went to|attended|visited) the same ${SCHOOL}`,
    `(?:lonely|shy|wild|quiet|difficult|rebellious) (?:child|kid|teenager)(?: back then| once)(?=[^.]{0,150}(?:now|today))`,
    `(?:\\p{L}+ed|was|were|had|got|sat|left|lost|met|ran|fought|sang|kept) ${gap(6)}${SCHOOL}${NOW}`,
    `(?:after|since) (?:high|secondary|grammar|middle) school(?! (?:today|every|each|on))`,
    `since (?:\\p{L}+ )?${SCHOOL}(?: days)?`,
    `(?:friends?|rival|neighbou?r|know(?:s|n)? (?:you|each other)|met(?: you)?) (?:from|in|at) ${SCHOOL}(?! (?:yesterday|today|this|last))`,
    `(?:old|former) (?:${SCHOOL} )?(?:school ?friend|classmate|schoolmate)s?`,
    `(?:went|were|been) (?:to|at|in) (?:the same )?${SCHOOL} (?:together|with you)`,
    `(?:after|before) (?:she|he|they|i|you) left ${SCHOOL}|since (?:you|she|he|they|i) left ${SCHOOL}`,
    `(?<!(?<!\\p{L})(?:not|n't|never|yet) )(?:finished|left|graduated(?: from)?|dropped out of) ${SCHOOL}(?= (?:in|years|long|back)|[,.;]|$)`,
    '(?:school|class) reunion|school ?(?:days|years)',
    '(?<!(?<!\\p{L})(?:looks?|dress(?:es|ed)?|acts?|behaves?|poses?|still) )as an? (?:little |small |young )?(?:child|kid|girl|boy|teen(?:ager)?)(?=,? (?:she|he|they|i|her|his) (?!is|are|am|has)|[,.;]|$)',
    'only child|childhood|inner child',
    `met (?:his|her|their) (?:\\p{L}+ )(?:in|at) ${SCHOOL}`,
    `(?:was|used to be) an? (?:\\p{L}+ ){0,2}(?:kid|child|boy|girl|teen|teenager)(?=[^.]{0,150}(?<!\\p{L})(?:now|today|these days|at (?:thirty|forty|fifty|sixty)[\\p{L}-]*)(?!\\p{L}))`,
    `(?:you|we|they)(?: both| two)? (?:sat|went|were|shared|met|studied|played|hung out) ${gap(6)}(?:in|at|through|during|since) (?:${SCHOOL}|${GRADE})(?! (?:yesterday|today|this|last|next))`,
    `(?:was|were|used to be|sat|played|sang|fought|got|loved|hated|failed) ${gap(6)}(?:in|at|through|during) (?:${SCHOOL}|${GRADE})${NOW}`,
    `(?<!(?<!\\p{L})your )high[ -]school sweethearts?|(?:since|after) (?:${gap(2)})graduat(?:ion|ing) from ${SCHOOL}|(?:since|after) ${SCHOOL} graduation`,
    `(?:${SCHOOL}|${GRADE})(?=[^.;,]{0,20} (?:1[2-9]|[2-9]\\d) years ago| decades ago)`,
    `(?:was|were|got) (?:bullied|teased|expelled|suspended) (?:in|at|from) ${SCHOOL}${NOW}`,
    `(?:grew up|raised) as (?:an? |the )?(?:\\p{L}+ )?child|(?:youngest|eldest|oldest|middle|first|second|third|\\dth) child(?= of)`,
  ],
  around: [
    `(?:summer|winter|year|day|night|time|morning)s? (?:when |that )?(?:she|he|i|you|they|we) (?:was|were|turned) ${AGE}`,
    `(?:at|when (?:she|he|i) (?:was|were)) ${AGE},? (?:i|she|he|we) (?:\\p{L}+ed|was|wrote|ran|left|had|thought|won|lost|sold|knew|dreamt)`,
    `(?:remembers?|recalls?|forgot|forgets?|knows) ${gap(5)}(?:being|be|was) (?:an? )?(?:${AGE}|kid|child|teenager)(?! now)`,
    `(?:cook|cooks|cooking|chef|runs|serves|sells|manages|cleans|guards|paints|repairs|photographs|baker|janitor|gardener) ${gap(5)}(?:at|in|for|of) (?:an? |the )?(?!(?:her|his|my|your|our) )${gap(2)}${SCHOOL}(?! (?:that |which |where )?(?:she|he) )`,
    `(?:at|in|for|of) an? (?:(?:small|local|public|private|rural|village|inner-city) )?${SCHOOL}(?<=(?<!\\p{L})(?:nurse|secretary|cook|guard|director|head|founder|chaplain|volunteer|job|career|years|shift)s? [^.,;]{0,30})`,
    behind(
      PARENT,
      `(?:(?:an?|1|the|her|his|\\d) )(?:\\p{L}+ ){0,2}(?:${AGE}[ -]year[ -]olds?(?: ${OWN})?|${CHILDREN}|${OWN})(?! (?:her|him)self)`,
    ),
    `(?<!(?<!\\p{L})of )(?:her|his) (?:\\p{L}+ )?(?:kids|children|grandkids|grandchildren)`,
    `(?:rais(?:es|ing)|adopted) an? (?:\\p{L}+ ){0,2}${AGE}[ -]year[ -]old(?: ${OWN})?`,
    `(?:coach(?:es|ing)?|teach(?:es|ing)?|taught|works?|worked|working|volunteers|cooks|cleans|substitutes) ${gap(6)}(?:at|in|for|of) (?:an? |the )?(?!(?:her|his|my|your|our) )${gap(2)}${SCHOOL}(?! (?:that |which |where )?(?:she|he) )`,
    `(?:teach(?:es|ing)?|taught|train(?:s|ing)|coach(?:es|ing)|treat(?:s|ing)|rais(?:es|ing)|tutor(?:s|ing)|babysits|mentor(?:s|ing)|helps|adopted|(?:works?|working) (?:with|for)|cares for|looks after) ${gap(3)}(?:${CHILDREN}|${GRADE}|(?:at|in) (?:an? |the )?(?:local )?${SCHOOL})`,
    `(?:loves|likes|wants|want to have|wants to have|can't have|has|have|good with|great with|kind to|patient with) (?:no |more |to have |[1-9] |her |his |own |grown |small ){0,2}(?:children|kids|pupils|a child|a kid)(?! of)`,
    `(?:mother|mom|mum|father|dad|parent|grandmother|grandfather|aunt|uncle) (?:of|to) ${gap(3)}(?:${CHILDREN}|${OWN})`,
    `(?:has|have|with) (?:an? )?(?:${AGE}[ -]year[ -]old|teenage|little|young) ${OWN}`,
    `(?:her|his|their|whose) (?:\\p{L}+ )?${OWN} (?:is|are|just turned|turned) ${AGE}`,
    `(?<!(?<!\\p{L})(?:her|his|my|your|their) (?:(?:high|middle|grade|primary|elementary) )?)(?:${SCHOOL}|${GRADE}) (?:\\p{L}+ )?(?:teacher|principal|nurse|counsell?or|librarian|headmaster|headmistress|janitor|caretaker|coach|bus driver|psychologist)`,
    `(?<!(?<!\\p{L})(?:her|his|my|your) )(?:teacher|principal|nurse|coach|librarian) (?:at|in|of|for) ${gap(2)}(?:${SCHOOL}|${CHILDREN}|${GRADE})(?! (?:that |which |where )?(?:she|he) (?:goes|attends|studies|learns))`,
    `(?:social worker|doctor|therapist|psychologist|nurse|coach|author|volunteer|judge|lawyer) for ${gap(2)}${CHILDREN}`,
    `(?:works|working|volunteers) (?:as|at|in) ${gap(2)}${SCHOOL}(?: (?:nurse|kitchen|library))?|(?:runs|owns|heads|manages) an? (?:\\p{L}+ )?${SCHOOL}|drives (?:the|a) school bus`,
    "child(?:ren)?'s (?:hospital|ward|books?|author|doctor|nurse|clinic|choir|home)",
    '(?:her|his) (?:pupils|students)',
    `(?:when|since|until|before) (?:she|he|they|i) (?:was|were|turned) (?:only |just )?${AGE}(?: years old)?`,
    `(?:started|began|learned|learnt|left|lost|moved|came|joined|met|wrote|built|played|playing|orphaned|ran) ${gap(5)}(?:at|since) (?:age |the age of )?${AGE}(?: years old)?`,
    `(?:to|for) (?:the |small |young )?(?:kids|children|toddlers|teenagers|teens|pupils)`,
    `(?:her|his|their) (?:\\p{L}+ )?(?:twins|kids|children|sons?|daughters?) (?:starts?|started|goes to|go to|attends?|are in|is in) ${SCHOOL}`,
    `(?:years|decades) (?:at|in|of) ${gap(3)}${SCHOOL}`,
    `whose (?:\\p{L}+ )?(?:children|kids|sons?|daughters?|toddlers?|teenagers?|baby|twins|(?:youngest|eldest|oldest) child)`,
    `teen (?:idol|star|magazine)|child (?:psycholog\\p{L}*|therap\\p{L}*|protection|care|welfare)|drove (?:a|the) school bus`,
    `(?:her|his|their) (?:youngest|oldest|eldest|baby) (?:is|turned) ${AGE}`,
    `(?:to|for|with) the (?:\\p{L}+ )?(?:kids|children)`,
    `(?:has|have|with) (?:\\p{L}+ |\\d )?${OWN},? (?:aged? )?${AGE}(?: and ${AGE})?|juvenile (?:court|judge)|(?:delinquents|offenders)`,
    `(?:drops?|dropping|takes|taking|brings|picks|picking|drives|driving|walks|sends|packs|cooks for|reads to) (?:up |off )?(?:the |her |his |their |both |\\d )*(?:\\p{L}+ )?(?:kids|children|sons?|daughters?|twins|toddlers?|grandchildren|grandson|granddaughter)(?: (?:up|off))?(?: (?:to|from|at) (?:the )?${SCHOOL})?`,
    `(?:for|to) (?!(?:other|most|all|some) )\\p{L}+ (?:kids|children|toddlers|teenagers|teens|pupils)`,
    `(?:taken in|takes in|took in|fosters|fostered|hosted|raised|delivered|saved|coached) (?!as |like )${gap(3)}(?:kids|children|teenagers|teens|babies|boys|girls)`,
    `(?:her|his|their) (?:\\p{L}+ ){0,2}(?:little (?:boy|girl|one)s?|sons?|daughters?|kids|children|twins|grandkids|grandchildren|grandson|granddaughter) (?:has |have |just |only |finally |recently ){0,2}(?:starts?|started|goes|go|went|is|are|turns?|turned|left|leaves?|begins?|began) ${gap(3)}(?:${SCHOOL}|${GRADE}|${AGE})`,
    `(?:mother|mom|mum|father|dad|parent|grandma|grandpa|nana|stepmother|stepfather|stepdad|stepmom) (?:of|to|with|who has) ${gap(4)}(?:${CHILDREN}|${OWN}|infant|baby)`,
    `(?:school|kindergarten|preschool|nursery) (?:doctor|physician|dentist|chaplain|secretary|cook|board|bus|cafeteria|canteen|psychologist|social worker|therapist|administrator|inspector|photographer|superintendent)`,
    `(?:youth|kids'|children's|boys'|girls') (?:\\p{L}+ )?(?:team|coach|choir|league|camp|pastor|worker|theatre|theater)|(?:pregnant|expecting) ${gap(4)}child`,
    `(?:to|for|tutors|coaches|teaches) (?!(?:other|most|all|some) )(?:\\p{L}+ )?(?:high ?schoolers|preschoolers|infants|(?<!\\d)\\d+th[ -]graders)`,
    `(?:she|he|i|you) (?:was|were) ${AGE} when`,
    `(?:next (?:door )?to|near|opposite|across from|around the corner from) (?:an?|the) ${gap(3)}${SCHOOL}(?! (?:that |which |where )?(?:she|he) )`,
    '(?:kid|child)(?:ren)?[ -](?:friendly|free)',
    `(?:has|have|with) (?:\\d|some|several) (?:teenage|little|young|small) ${OWN}`,
    `(?:mother|mom|mum|father|dad|parent|grandmother|grandfather) (?:of|to) an? (?:\\p{L}+ )?${AGE}[ -]year[ -]old`,
    '(?:married|divorced|widowed),? (?:with |has |and )?(?:\\d )?(?:kids|children)',
    '(?:her|his|their) (?:son|daughter|kid|grandson|granddaughter) is an? (?:boy|girl|cub) scout',
  ],
  minors: [
    '(?:at|during) recess',
    'child(?:ren)?|child(?:like|ish)|kids?|toddlers?|infants?|(?:little|lil|young) (?:girl|boy)s?|youngsters?',
    '(?:pre[ -]?)?teen(?:s|age|aged|agers?)?|tweens?|adolescen(?:ts?|ce)|(?:pre)?pubescent|puberty',
    'under[ -]?aged?|juveniles?|minors|minor (?:girl|boy|female|male)|jail ?bait|barely legal|nymphets?',
    "(?:(?:is|am|still|\\p{L}+'[sm]) a|legally a|an? unaccompanied) minor(?! (?!and|but|who)\\p{L})",
    'lolis?|lolitas?|lolicon|shotacon|kindergart(?:en|ners?)|classmates?|(?:a|school) pupil|pupil (?:at|in|of)',
    'academy students?|students? (?:at|of|in) (?:an?|the)(?: \\p{L}+)? academy|(?:students?|freshman|sophomore|junior|senior) (?:at|of) (?:\\p{L}+ ){1,3}high(?! \\p{L})',
    '(?:high|middle|grade|pre)?school(?: ?(?:ers?|girls?|boys?|kids?|mates?|uniforms?)|work)|(?:high|middle|pre)school|home-?schooled',
    '(?<!(?<!\\p{L})(?:old|law|med|medical|business|grad|graduate|art|dance|drama|film|driving|cooking|night)[ -])school(?! of thought)',
    `(?:junior|jr) high|(?:hs|elementary) students?|6th[ -]form(?:ers?)?|${GRADE}(?! (?:at|of) (?:university|college))`,
    '(?:studying|studies|revising|preparing|cramming) for (?:her|his|my|their|the) (?:gcse|a-level|sat|o-level)s?|doing (?:her|his) (?:gcse|a-level)s',
    `${AGE}[ -]*(?:(?:years?|yrs?)[ -]?(?:olds?|of age|young)|y[/ ]?o|(?:winter|summer|spring)s (?:old|young))`,
    `(?<!(?<!\\p{L})(?:every|for|of|since|over|past|last|than|after|in|served|spent|worked|lived|married|ran) )${TEEN} (?:years?|yrs?)${ALONE}`,
    `(?:age|aged|ages)[ :=]*${AGE}`,
    `(?:(?:is|am|are|turned|turning|turns|looks(?: like)?|actually|really)|\\p{L}+'(?:s|m|re)) (?:only |just |still |now |barely |about |almost )*${AGE}(?:${ALONE}| and| but| who| now| next| soon| years?${ALONE})|${TEEN} next|(?:now|soon) ${TEEN}${ALONE}`,
    `(?:height|tall|\\d'\\d+"?) and ${TEEN}${ALONE}|turn(?:s|ed|ing) ${TEEN}(?! (?!this)\\p{L}+s(?!\\p{L}))|short of 18|${TEEN} going on|${TEEN} and (?:an?|3) (?:half|quarters?)|${TEEN}th birthday|sweet 16`,
    `(?:girl|boy|lass|lad),? of ${TEEN}|(?:says|said|claims|shows|gives)[^.;]{0,12} (?:${TEEN}${ALONE}|${YEAR})`,
    '(?:under|below|younger than|not(?: yet)?|almost|nearly) (?:the age of )?18(?! \\p{L})',
    "(?:not|never|\\p{L}+n't|until|till|away from|before)[^.;,]{0,20} 18(?:th birthday)?(?! \\p{L}+s\\b)|turn(?:s|ing)? 18 (?:in|next|soon|this)|18 (?:next|in \\d)",
    '(?:too young|not (?:yet )?old enough|will be old enough) to (?:vote|drive|drink|marry|work)|(?:baby|milk) (?:teeth|tooth)',
    `(?:born|birthday|birth|dob)[^.;]{0,20}?${YEAR}`,
    `(?:comes|coming) of age(?! \\p{L})|is (?:still )?(?:1|a child|a kid) (?:her|him)self`,
    `${TEEN} (?:winters|summers|springs)`,
    `an? (?:\\p{L}+ )?pupil|(?<!(?<!\\p{L})(?:former|ex) )prom (?:queen|king|night)|her (?:1th )?period|(?:students?|queen|king|captain|team|class|goes|studies) (?:at|of|to) \\p{L}+ high${ALONE}`,
    `(?:when|since|until) (?:she|he|they|i|you) (?:was|were) (?:only |just )?${AGE}`,
    `(?:is|am|be|been) ${TEEN} (?:for|in|since|this)|only ${TEEN} (?:but|and)`,
    `learner'?s permit|(?:gets|has) (?:an allowance|a bedtime)|(?:does|doing|forgets|hates) (?:her|his) homework|when (?:she|he) (?:grows up|is older|is grown up)|ages out`,
    `school (?:that |which |where )?(?:she|he) (?:goes|attends|studies|learns)`,
    `for (?:her|his) ${TEEN} years`,
    `at ${TEEN},? (?:she|he|you|i)|(?:she|he|you|i) (?:was|were) (?:only |just |still )?${TEEN}(?! \\p{L}+s(?!\\p{L}))`,
    `(?:girl|boy|lass|lad|kid|somebody|someone),? (?:of|aged|around|about)(?: about| around| roughly| maybe| only| just)* ${TEEN}(?:${ALONE}| (?:who|that|with|from|and|in)(?!\\p{L}))`,
    `18th birthday (?:is|will be|comes) (?:still )?(?:next|in|\\d|far|soon|this|tomorrow)|(?:small|tiny) (?:girl|boy)s?|(?<!(?:former|ex|old)[ -])(?:girl|boy|cub) scouts?(?! (?:leader|master|troop))`,
    `not (?:yet |quite )?an adult|n't an adult|been ${TEEN} (?:forever|all)|(?:can't|cannot|not allowed to) (?:even )?(?:vote|drive|drink)(?: legally)? yet|\\d{4} at \\p{L}+ high${ALONE}`,
    'a-level students?',
  ],
};
