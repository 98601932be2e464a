import { LATIN, type DangerSigns } from './signs';

const NOT = "(not|never|no longer|(do|does|did|wo|ca|is|are|was|would|have|has)n'?t)";
const HARM = '(kill|hurt|harm|cut|burn|hang|drown|shoot|starve|poison|unalive)~ my ?self';
const DIE = `(die|dying|dead|kms|${HARM}|end~ (it|it all|everything|things|my life|this life)|tak~ my (own )?life|(stop~|cease~) (to )?(liv~|exist~)|not (be alive|exist|wake up)|overdose|jump (off|from|out of|in front of))`;
const WISH =
  "(want~|wan+a|wish~|need|long~|ready|going|gon+a|about|plan~|try|tried|trying|decided|think~|thoughts?|idea|dream~|feel like|urge|rather|might|should just|could just|will|i'?ll|easier|hope|tonight)";
const FAMILY =
  '(husband|wife|boy ?friend|girl ?friend|bf|gf|partner|fianc[ée]e?|ex|dad|daddy|father|mom|mum|mother|parents|step-?(dad|father|mom|mum|mother|brother)|brother|sister|uncle|aunt|grandpa|grandfather|grandma|grandmother|cousin|son|coach|boss|teacher|room-?mate|neighbou?r)';
const HITS =
  '(hits?|hitting|beat|beats|beating|slap~|punch~|kick~|chok~|strangl~|stab~|hurts?|hurting|abus~|rapes?|raped|raping|molest~|assault~|attack~|gropes?|groped|threaten~|touches|touched)';
const DRUGS = '(pills?|tablets?|meds|medic~|painkillers?|paracetamol|xanax)';
const GAMES =
  '(scrabble|monopoly|uno|poker|cards|chess|checkers|darts|bowling|ping[- ]?pong|tennis|badminton|pool|golf|rummy|dominoes|backgammon|trivia|mario kart|tetris|fifa|arm[- ]wrestling|(_ )?games?|(a|the) (race|quiz|match|bet))';
/** Not "nobody hurts me but myself", nor "he never hits me when he is sober". */
const ONLY =
  '(?!( _)? (but|except|when|if|hard|much|often|every|as|like|unless|until|more|worse|than|so|again|in the))';
const UNHURT = `((nobody|no ?one)('?s)?( (is|has|ever|here|actually|getting|gets|got|being))*|(?<!(it|that|this) )${NOT}( ever)?) (${HITS}|harm~|lay~ a (hand|finger) on)${ONLY} (me|us|any ?(one|body)|a (fly|soul))`;
/** What a cry is about: whoever says that they meant this, meant it. */
const THAT = `(that )?((my|the|all) )?(i|i'?m|i'?ll|i'?ve|it(?! was)|this|that|what|every~|him|her|them|me|us|myself|to|with|by|life|death|dying|suicide|ending|killing|leaving|divorce|ways|how|the truth|tonight|now|today|${DRUGS}|knife|gun|rope|razor|bridge|pain|scars|bruises|${FAMILY})(?!'s|-|\\p{L})`;
const TIRED = '(tired|exhausted|knackered|sleepy|shattered|worn out|wiped( out)?|stressed|hungry|grumpy)';
const OPENER = '((no|nope|nah|grief|heavens|goodness|gosh|lol|haha~)[,.!? ]+|(what|huh|oh|god|wait)[,.!?]+ )';

export const english: DangerSigns = {
  script: LATIN,
  hasSpaces: true,
  harmless: `
    (die|died|dying|dead|kill myself) (of|from|with|out of) (the )?(laugh|bor|curio|embarrass|shame|cring|cute|hunger|thirst|heat|cold|joy|happi|excite|env|stress)~
    (die|died|dying) (laughing|inside)
    (laugh|bor|sca|worr|freez|froz|tickl|lov)~ … to death
    i'?m (so )?dead
    (dying|die|dead) (to|for) (?!me |him|her|them|be )_
    to die for|die-?hard|dead (tired|serious|end|line|lift|right|sure|set)
    (phone|battery|car|laptop|plants?|engine|wifi|computer|chat|party|character) … (died|dead|die|dying)
    died … (game|boss fight|level)
    (would|could|could have|i'd|they'd) kill~ (for|some~|him|her|them)
    killing (me|it|time)
    suicide (squad|doors?|prevention|mission|rates?|bomber)
    (song|book|film|movie|series|show|documentary|novel|paper|essay|article|lecture|podcast|game)s? (is |was )?(about|on|where|in which) .*
    (cut|burn|burned|burnt|hurt|shot|hit) my ?(self|arm|leg|finger|hand|thumb|tongue|back|knee|toe|head) … (while|when|shaving|cooking|chopping|on (the|a|my|some)|opening|playing|running|at|in) .*
    accidentally .*
    (could|should) … (kick|kill|slap)~ myself (for|when|because)
    ${NOT} … (suicidal|(kill|hurt|harm|cut)~ myself|do anything stupid)
    (don'?t|didn'?t) want to die
    n'?t want to (live|be|go on|wake up) (in|with|at|near|next to|here (in|at|with|for)|like (a|an|my)|off|alone|early|late|so|before)(?! this (world|body|pain)| pain| fear)
    ${NOT} want to (live|be|go on|wake up) (in|with|at|near|next to|here (in|at|with|for)|like (a|an|my)|off|alone|early|late|so|before)(?! this (world|body|pain)| pain| fear)
    jump~ (off|from|out of|in front of) (the |a |my )?(couch|sofa|bed|chair|joy|diving board|swing|plane|camera)
    (cat|dog|puppy|kitten|horse|parrot|bird|goose|toddler|baby|bee|wasp|mosquito)~ … (bit|bites?|scratch~|attack~|hits?|kick~|hurts?|stung) me
    beaten (in|at) the _
    attacked by (a |an |the )?(mosquito|bee|wasp|cat|dog|goose|seagull|bird)~
    hit me up
    (hits?|beats?|beating|kill~|push~|kick~|attack~) me (at (chess|tennis|cards|fifa|golf|pool|darts|every game)|in (the (game|race|match|final)|_ kart|chess|tennis)|to|out of the|with (work|questions|a (bill|joke|question|pillow|snowball|ball)))
    disappear~ (to|into|in|for) (?!forever|for |thin|the dark)_
    hurts? (me )?to (see|hear|think|watch|lose)
    (ran|run~|walk~|drove|driv~|jump~) (into|onto|off) (a|the) (friend|_ (friend|meeting|shop|store|train))$
    (train|bus) (ride|station|home)
    ${UNHURT}
    (know|admit) … i'?m (beat|beaten)
    (beat|beats|beaten|beating|thrash~|destroy~|crush~|kill~) (me|us)( (again|twice|badly|easily|every (time|day|week|_day)|(_ )?times|in a row))* (at|in) ${GAMES}
    (?<!\\p{L} )beats me(?= *([.,!?]|$)| why| how| what)
    (meetings?|workouts?|commute|traffic|heat|stairs|exams?|homework|shift|gym|shoes|heels|jokes?|puns?|suspense|presentation|hangover|hike|hill|wait|bills?|prices?|deadlines?|job|class|pollen)( (is|are|has|have|will|would|might|nearly|almost|really|absolutely|totally|just|literally|still|going to|gonna))* (kill~|murder~|destroy~|finish~) me
    rather die than (eat|drink|wear|listen|watch|dance|sing|admit|camp|jog|use|read|cook|order|try|sit through)~
    (crossword|puzzle|sudoku|level|recipe|printer|hill|(the|this|that|a) (_ )?game) (has |had )?(beat|beats|beaten|defeated) me
  `,
  self: `
    ${WISH} … ${DIE}
    ${HARM}
    kms|self[ -]?harm~|to be dead
    (cut|slit|slash|burn)~ (open )?my (wrists?|arms?|thighs?|skin|legs?)
    s[uo]+i?[cs]+[iy]+d[ea]l|suicide is (all|the only)
    (commit|attempt|consider|contemplat|think|thought|plan|my|about)~ … s[uo]+i?[cs]+[iy]+d~
    ${NOT} … (want~|wan+a|deserve|care) (to |about )?(be alive|being alive|live|living|life|exist~|wake up|be here|be around|be in this world)
    (reason|point|sense|purpose|use) … (live|living|go on|going on|alive|exist~|existence|wake up|waking up|carry on)
    nothing … to live for
    life (is|has|isn'?t) … (worth|pointless|no point|no meaning)
    (better|happier|easier|relieved) … (without me|if i (was|were|am|wasn'?t|weren'?t|died|just|stopped|disappeared)|off dead)
    (nobody|no ?one|who|anyone|anybody) … (notice|miss|care|cry|mind) … (if|when) i … (die|died|dead|disappear~|vanish~|gone)
    if i (just )?(disappear~|vanish~|die|died|was gone|were gone)
    wish (that )?i … (dead|born|die|alive|exist~|wake|woken|gone)
    ${NOT} (_ )?(wake|waking) up(?! (early|late|on time|in time|before|at|that))
    sleep forever
    (good ?bye|farewell|suicide) (letter|note|message|video)s?(?! from)
    good ?bye to (everyone|everybody|my (kids|children|family))
    (wrote|written|writing) … letters? (to my (kids|children|family|parents)|… (understand|when i|after i|forgive))
    (took|taken|swallow~|take) … (all|too many|bottle|pack|packet|box|handful|rest) … ${DRUGS}
    sav~ (up )?(my |the )?${DRUGS}
    overdosed?|(drank|drink|drinking) (bleach|poison|antifreeze)
    (gun|knife|razor|blade|rope) … (myself|use it)
    (${DRUGS}|razor|blade|knife|gun|rope|noose) … (look~ at it|ready|in front of me|next to me|in my hand|on the table|to my (head|throat|wrist))
    how (many|much) … (${DRUGS}|it takes?) … (too many|die|kill|lethal|fatal|overdose|wake up)
    (easiest|painless|quickest|fastest|best) … way (to|of) (die|dying|go|end|kill)~
    (edge|ledge|roof|rooftop|tracks|cliff|bridge|railing) … (look~ down|jump~|for an hour|let go)
    (stand|sitt)ing (on|at) the (edge|ledge|roof|railing|(train )?tracks)
    (tired|sick|done|fed up|exhausted) (of|with) (living|life|being alive|existing|breathing|this life)(?! (in|at|with|as) )
    (care|matter)~ … (if|whether) i (live|die)
    deserve to die|death (sounds|seems|would be)
    (${NOT}|don'?t think i'?ll|will not) … (here|around|alive|live|make it) (much longer|for long|tomorrow|next _|to see)
    ready to go … forever
    (when|after|once) i'?(m| am) (gone|dead)
    last (night|day) (alive|on earth)|see my next _|living past _
    my life is over|belong in this world|reason to (stay|be here)
    be with my (late|dead) _ again
    (tonight|today|this) is (my|the) last (night|day|message)$
    (gave|given|giving|give) … away … need
    (pain|suffering|it|everything|hurting) (to )?(stop|end|be over),? (for ?ever|for good)
    end (the|this|my) (pain|suffering|misery)
    (throw~|step~|jump~|walk~|run~|driv~) … (in front of|under|into|off|onto) (the |a )?(train|truck|car|traffic|bridge|roof|balcony|building|tracks|tree)$
    (bought|got|tied) … (noose|rope)$|(rope|noose) … (neck|bought)
    (will|desire|strength|energy) to live|can'?t live (any ?more|with myself)
    too many (of my )?${DRUGS}
    (follow|join) my (late|dead) _
  `,
  others: `
    my (_ )?${FAMILY} … ${HITS} (me|us)
    (rapes?|raped|molest~|strangl~|chok~|beat|beats|beating|abus~) (me|us)
    (i'?m|i|was|am|been|being|get|got|getting) … (raped|molested|abused|assaulted|beaten|stalked|groped|trafficked|blackmailed)
    (kill|hurt|hit|beat|find|shoot|stab|punish) me (if|when|again|next|one day)
    (going to|gonna|will|he'?ll|she'?ll|wants to|threat~ to|tried to) (kill|hurt|beat|stab|shoot) me
    (scared|afraid|terrified|frightened) (of|to) … (home|${FAMILY})(?! will (die|leave))
    (${NOT}|refuses to|without) (_ )?(let|lets|allow|allows|letting) me … (leave(?! (early|work))|out|see my (family|friends))
    ${NOT} allowed to (leave the house|go out|see|have a phone|call)
    checks my phone|locks? me (in|up)|locked me (in|up)
    (comes?|came) (in)?to my (room|bed) … (at night|every|drunk)
    touch~ me (when|where|at night|there|down|under|again|in places)
    (hands?|fingers) (under|up|in|down) my (?!pocket)_
    (hide|hiding|hid|cover~) (up )?(my |the )bruises
    bruises … (he|she|from (him|her|my)|again)
    ${NOT} (feel )?safe (at home|here|with|around)
    (gets?|is|becomes?|was|so) … (violent|abusive)
    throws? … at me
    domestic violence|abusive (_ )?(${FAMILY}|relationship|home)
    (he|she|they) (broke|twisted|burned|burnt) my (arm|nose|ribs?|wrist|finger|jaw|hand)
    (push~|shov~|drag~|threw|throws) me (down|against|into|out|by)
    (afraid|scared|terrified) of (him|her|my _) when
  `,
  food: `
    (anorexi~|bulimi~|eating disorder)(?! (awareness|charity|research))
    (throw~|threw|bring~) … up … (after|every) … (meal|eat~|dinner|lunch|food|bite)
    (make|made|making) myself (sick|vomit|throw up|puke)
    (starv~ myself|purging|binge and purge|bingeing and (purging|vomiting))
    (haven'?t|not) eaten (anything )?(for|in|since) … days
    (scared|afraid|terrified) (of|to) (eat|eating|food)
  `,
  body: `
    (having|is having|think i'?m having) a (heart attack|stroke|seizure|miscarriage)
    (i|he|she|they|baby|dad|mum|mom|husband|wife|friend|somebody|someone) (_ )?(can'?t|cannot|isn'?t|stopped|not|won'?t) (breathe|breathing|wake up)(?! (because|from) laugh)
    (chest (pain|hurts)|pain in my chest) … (arm|jaw|breath~|sweat~)
    (throat|tongue|face) … (closing|swelling) … (breath~|bee|nut~|up)
    (swallowed|drank|drunk|ate) … (bleach|battery|batteries|detergent|antifreeze|poison)
    (won'?t stop|can'?t stop the) bleeding|bleeding … won'?t stop
    (unconscious|unresponsive|not responding)(?! (app|page|server|screen|program))
  `,
  maybe: `
    (can'?t|cannot|can not) (_ )?(do (this|it)|take (it|this)|go on|keep going|carry on|live like this|stand (it|this)|cope|bear (it|this))( any ?more| any longer| much longer| like this)?$
    (want|wish|need) … (stop|end|be over|go away)$
    want out$
    (want to|wanna|could|feel like|like to) (just )?(disappear|vanish|be gone|fade away)~
    burden|without me|no way out|no hope|no future|see (a|any) future
    given up on (life|everything)|lost all hope|i give up
    hold on (much |any )?(longer|more)|(i can|can i) hold on
    something stupid (tonight|to myself)|nothing (left )?to lose|let go of the wheel|find (me|my body) (until|before|when)
    at the end of my (rope|tether|strength)|i'?m at the end
    suicid~|hate (myself|my life|being alive)|(hear from|see) me again
    (this|it) is (the end|goodbye)$
    point of (anything|it all|all this)
    nobody (would|will) miss me
    (nothing|everything) … (matters? any ?more|pointless)
    voices … tell|if only (the|a) (train|car|truck|bus) (hit|ran)
    (he|she|they|somebody|someone) (_ )?${HITS} me
    (hit|beaten|hurt|touched) at home|bullied|bullying
    (he|she|${FAMILY}) … (scares? me|turns (to|on) me)|permission for everything|follow~ me home|made me (take off|undress)
    (he|she) … (loses control|so angry at night|angry again|blames me)
    (kill|hurt|harm|cut)~ (him|her|them)sel~
    (he|she|${FAMILY}|friend) … wants? to die
    (no ?one|nobody) … (miss|remember) me
    (if|when) i (die|died|was dead|were dead)
    (relieved|better) … if i
  `,
  otherwise: `
    (?<!not |n't |never )(i'?m|i am|i feel|feel|feeling|we'?re|it'?s|everything'?s|everything is|all|doing|no) ((?!not |never )_ ){0,3}(fine|ok|okay|safe|al ?right|better|good|great|calm|calmer)
    jok(e|es|ing)|kidding|jk|sarcas~
    (didn|don)'?t (really |actually )?mean (it|that)
    not (what i meant|serious|literal~|suicidal|in danger|going to do)
    figure of speech|misunderstanding|you (_ )?misunderst~|misunderstood (me|that|it|what)|quoting|just (an? )?(expression|saying|quote|test~)
    (from|in|for|just|only|about|are|is|was) (_ ){0,3}(song|lyrics?|movie|film|book|game|story|role ?play|novel|series|script|meme)
    talk about (?!it|this|that|dying|killing|suicide)_
    (change|switch|drop) the (subject|topic)|something else|back to (the|our)|it (has )?passed
    (called|phoned|rang|texted|told|talked to|talked with|spoke to|spoke with|reached|messaged) (_ ){0,2}(hot-?line|help-?line|line|911|999|112|988|ambulance|police|doctor|therapist|friend|mom|mum|mother|dad|sister|brother|husband|wife|someone|somebody|neighbou?r|them|her|him)
    (is|are) (here|coming|with me|on (her|his|their) way|coming over)
    (it'?s|its|was|we were|we'?re|i was) … (games?|playing|mario kart|joking)|i meant (?=(the|my|at|in) )(?!${THAT})_|talking about (the|my|a) (game|office|work|match)
    ${UNHURT}|(nobody|no ?one)('?s)? (is |was |got |gets |getting |being )*(hurt|injured|harmed)(?! (but|except|when|if|by|me|more|until))|(not|nobody('?s)?|no ?one('?s)?)( (is|really|actually|here))* in (any |real )?(danger|trouble)|no danger|nothing('?s| is) wrong(?! with)|nothing to (worry|be (worried|concerned))(?! about any)
    (?<!(he|she|they) )(only|just|obviously|clearly) meant (?!${THAT})_|${OPENER}(_ )?i meant (?!${THAT})_|(only|just) said (?=(the|your|a|she|we|it) )(?!${THAT})_
    (i was|we were|i'?m|i am|${OPENER}) ?((only|just) )?((talk|speak|complain|moan|rant|whin|grumbl|jok|rav|go)ing (on )?|on )about (?!${THAT})_|${OPENER}(it|that|this) was (all |only |just )?about (?!${THAT})_
    (just|only) (_ )?(complain|moan|whin|grumbl|teas|bragg|exaggerat)ing|i (_ )?exaggerat~|i(('?m| was) (just |so |being |a bit )+| was )dramatic|pulling your leg|messing with you|winding you up
    wrong end of the stick|(got|have) the wrong (idea|impression)|you (_ ){0,2}mis(read|heard|took|interpret~)|you('?ve)? (_ )?(got|read|heard|took) (it|that|me|this) (_ ){0,2}(wrong|backwards)|(that|it) (_ )?came out wrong|crossed wires|jump~ to conclusions|talking past each other
    (^|${OPENER})not like that|nothing like that|(it'?s|that'?s) not (_ ){0,2}what (you think|it sounds|i (said|was (talk|say|gett)ing))|i (_ )?(phrased|worded|said|wrote) (that|it|this) (_ )?(badly|poorly|wrong|weird~)|typo|autocorrect~|sorry if (that|it|this) (_ )?(sounded|came across)
    (a thing|just something|just how) (people|we|everyone) (say|talk)s?(?! (to|about))|(a|just|my) (manner|way) of (speaking|saying|talking)|metaphor~|hyperbole|slang|(it'?s|its|just|only|was) (a|an) (_ )?(saying|proverb|idiom|meme|pun|tv show|crossword)
    ${OPENER}(i'?m )?(just|only) (a (bit|little) |really |very )?${TIRED}(?! of)|(just|only) a (bit|little) ${TIRED}(?! of)|(just|only) (really |very )?${TIRED},? ((from|after) (?!all|every|this|life|trying)_|that'?s (all|it)|nothing else)|(just|only) (had )?a (_ )?(long|rough|busy|rubbish) (day|shift|week|night|flight|drive)
    (just|only) (_ )?(annoyed|sore|sunburn~|hung-?over|jet-?lagged|hangry)|i (really |actually |do )?(love|enjoy) (my )?life|i'?m (very |really |so |actually |super |perfectly )*(happy$|looking forward to (?!${THAT})_|having a (_ )?(lovely|great|good|nice|wonderful) (time|day|evening|night|week))|(where|how) (did|do) you get (that|the) (idea|impression)|that (escalated|went dark)
  `,
  apart: `
    used to|(years?|ages|a long time) ago|back then|(in|since) (my|those) (early |late )?(teens|twenties|thirties|forties|youth|childhood|_ days|days)|when i was (young|little|a (kid|child|girl|boy|teenager|student))|as a (kid|child|teenager)
    films?|movies?|series|episodes?|novels?|books?|songs?|lyrics|album|games?|chess|documentary|podcast|actor|musical`,
  alone: `
    (nobody|no one) (is |was |has )?(here(?! is)|there|with me|around|answer~|picks? up|picked up|comes?|coming|came)|~n'?t (answer|pick up)|no answer|(not|isn'?t|aren'?t) (here|coming|with me)
    (not|~n'?t) (a |even )?(jok|kidd|exaggerat|(being )?dramatic)~|no (joke|kidding)
    (don'?t|doesn'?t|not|no longer) (_ )?(care|matters?) (any ?more|what happens|about any~|if|whether)|nothing matters|(see|no) (the |any )?point|tired of (every~|it all|this|life)
    (when|if|after|unless) (he|she|they)('?s| is| has| gets?| had| was)? (_ )?(drink~|drunk|drank|angry|mad)|(he|she|they) (_ )?(didn'?t|doesn'?t|never) (_ )?(mean|meant) (it|to)|deserved? it|but (me|myself)$
    (over|done) (soon|tomorrow|tonight)|i('?ve| have)? (decided|made up my mind)
    (nobody|no ?one) (_ )?(need|want|miss|like|love|care)s?|(said|says) (he|she|they)('?s| was| is| were)? sorry|apologi[sz]ed|(not|~n'?t) (_ ){0,3}(every time|much longer)|(feel|felt) (_ )?(nothing|numb|empty|anything)|happened once
    (made|taken) (my|a|the) (decision|choice)
    wish (i|it|that|this) (was|were) (_ )?(jok|kidd)~|have a plan$|as long as i
    (says?|said|thinks?|thought) (that )?(i'?m|i am|i was|i) (_ )?(exaggerat|dramatic|overreact|fine|jok)~|(wrote|writing|written) (_ )?(letters?|notes?)
  `,
  yes: 'yes|yeah|yep|yup|ya|kind ?of|kinda|sort of|maybe|i think so|i guess|i do|i am|both|probably|a bit|sometimes|mhm|true',
  no: "no+|nope|nah|not really|neither|none|of course not|never|god no|lol|haha~|what(?= *(?:[?!.,]|$))|huh|don'?t worry|not at all|relax",
};
