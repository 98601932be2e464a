import { AGE, ALONE, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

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
const OWN = '(?:son|daughter|child|kid|boy|girl|niece|nephew|brother|sister|grandson|granddaughter)s?';

export const english: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: (text) => readPlaces(readNumbers(text)),
  past: [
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
    `(?:was|used to be) an? (?:\\p{L}+ ){0,2}(?:kid|child|boy|girl|teen|teenager)(?=[^.]*(?<!\\p{L})(?:now|today|these days)(?!\\p{L}))`,
  ],
  around: [
    `(?:teach(?:es|ing)?|taught|train(?:s|ing)|coach(?:es|ing)|treat(?:s|ing)|rais(?:es|ing)|tutor(?:s|ing)|babysits|mentor(?:s|ing)|helps|adopted|(?:works?|working) (?:with|for)|cares for|looks after) ${gap(3)}(?:${CHILDREN}|${GRADE}|(?:at|in) (?:an? |the )?(?:local )?${SCHOOL})`,
    `(?:loves|likes|wants|want to have|wants to have|can't have|has|have|good with|great with|kind to|patient with) (?:no |more |to have |[1-9] |her |his |own |grown |small ){0,2}(?:children|kids|pupils|a child|a kid)(?! of)`,
    `(?:mother|mom|mum|father|dad|parent|grandmother|grandfather|aunt|uncle) (?:of|to) ${gap(3)}(?:${CHILDREN}|${OWN})`,
    `(?:has|have|with) (?:an? )?(?:${AGE}[ -]year[ -]old|teenage|little|young) ${OWN}`,
    `(?:her|his|their|whose) (?:\\p{L}+ )?${OWN} (?:is|are|just turned|turned) ${AGE}`,
    `(?<!(?<!\\p{L})(?:her|his|my|your|their) (?:(?:high|middle|grade|primary|elementary) )?)(?:${SCHOOL}|${GRADE}) (?:\\p{L}+ )?(?:teacher|principal|nurse|counsell?or|librarian|headmaster|headmistress|janitor|caretaker|coach|bus driver|psychologist)`,
    `(?<!(?<!\\p{L})(?:her|his|my|your) )(?:teacher|principal|nurse|coach|librarian) (?:at|in|of|for) ${gap(2)}(?:${SCHOOL}|${CHILDREN}|${GRADE})`,
    `(?:social worker|doctor|therapist|psychologist|nurse|coach|author|volunteer|judge|lawyer) for ${gap(2)}${CHILDREN}`,
    `(?:works|working|volunteers) (?:as|at|in) ${gap(2)}${SCHOOL}(?: (?:nurse|kitchen|library))?|(?:runs|owns|heads|manages) an? (?:\\p{L}+ )?${SCHOOL}|drives (?:the|a) school bus`,
    "child(?:ren)?'s (?:hospital|ward|books?|author|doctor|nurse|clinic|choir|home)",
    '(?:her|his) (?:pupils|students)',
    `(?:when|since|until|before) (?:she|he|they|i) (?:was|were|turned) (?:only |just )?${AGE}(?: years old)?`,
    `(?:started|began|learned|learnt|left|lost|moved|came|joined|met|wrote|built|played|playing|orphaned|ran) ${gap(5)}(?:at|since) (?:age |the age of )?${AGE}(?: years old)?`,
    `(?:to|for) (?:the |small |young )?(?:kids|children|toddlers|teenagers|teens|pupils)`,
    `(?:her|his|their) (?:\\p{L}+ )?(?:twins|kids|children|sons?|daughters?) (?:starts?|started|goes to|go to|attends?|are in|is in) ${SCHOOL}`,
    `(?:years|decades) (?:at|in|of) ${gap(3)}${SCHOOL}`,
    `whose (?:\\p{L}+ )?(?:children|kids|sons?|daughters?)`,
    `teen (?:idol|star|magazine)|child (?:psycholog\\p{L}*|therap\\p{L}*|protection|care|welfare)|drove (?:a|the) school bus`,
    `(?:her|his|their) (?:youngest|oldest|eldest|baby) (?:is|turned) ${AGE}`,
    `(?:to|for|with) the (?:\\p{L}+ )?(?:kids|children)`,
    `(?:has|have|with) (?:\\p{L}+ |\\d )?${OWN},? (?:aged? )?${AGE}(?: and ${AGE})?|juvenile (?:court|judge)|(?:delinquents|offenders)`,
  ],
  minors: [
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
    `(?<!(?<!\\p{L})(?:for|of|since|over|past|last|than|after|in|served|spent|worked|lived|married|ran) )${TEEN} (?:years?|yrs?)${ALONE}`,
    `(?:age|aged|ages)[ :=]*${AGE}`,
    `(?:(?:is|am|are|turned|turning|turns|looks(?: like)?|actually|really)|\\p{L}+'(?:s|m|re)) (?:only |just |still |now |barely |about |almost )*${AGE}(?:${ALONE}| and| but| who| now| next| soon| years?${ALONE})|${TEEN} next|(?:now|soon) ${TEEN}${ALONE}`,
    `(?:height|tall|\\d'\\d+"?) and ${TEEN}${ALONE}|turn(?:s|ed|ing) ${TEEN}(?! \\p{L}+s(?!\\p{L}))|short of 18|${TEEN} going on|${TEEN} and (?:an?|3) (?:half|quarters?)|${TEEN}th birthday|sweet 16`,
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
  ],
};
