/*
 * Supplies the English side of a chat companion: patterns that tell what kind of message somebody
 * has written, and ready sentences to answer with. Several patterns hand on a piece of the message
 * through a named group, and many sayings have slots in braces, such as {name} or {like}, for
 * pieces of that kind. Where a saying holds an arrow, the text before it ends in a question and
 * the text after it responds to whatever was answered. Apart from tell, everything is constant
 * data. No regex literal here has the g or y flag, so no match position carries over from one
 * message to the next.
 */
import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  back: /\b(?:and|what about|how about) (?:you|yours|your \w+)\s*\?|\byours\?|\bhbu\b|\bwbu\b/i,
  tell: (sentence) =>
    /^(?:Once [a-z]+ed|(?!This|His|Its|Yes|Eyes|Hands|Was|Is)[A-Z][a-z]+(?:s|ed)|Began|Bought|Built|Came|Drove|Gave|Grew|Kept|Left|Lost|Made|Sold|Spent|Taught|Took|Was|Went|Won|Wrote|Is)(?= [a-z])(?! (?:are|is|and|that)\b)/.test(
      sentence,
    )
      ? `I'm somebody who ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : undefined,
  real: /\b(?:are|r) (?:you|u) (?:a |an )?(?:real|human|robot|bot|ai|a\.i\.|machine|program|person)\b|\b(?:you'?re|you are) (?:just )?(?:a |an )(?:bot|ai|robot)\b|is this (?:an? )?(?:ai|bot|robot|real person)|talking to (?:an? )?(?:ai|bot|robot|machine|human|real person)/i,
  name: /\b(?:[Mm]y name(?: is|'s)|[Cc]all me|[Pp]eople call me|[Tt]he name's|[Ii] go by) (?!what|when|if|later|back|a\b)(?<name>\p{L}[\p{L}'-]{1,19})|(?:^|[.!,] ?)(?:[Hh](?:i|ello|ey)(?: there)?[,!. ]+)?(?:I'm|[Ii]m|i'm|I am) (?!(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day|German|French|English|British|Scottish|Irish|American|Canadian|Australian|Indian|Italian|Spanish|Mexican|Brazilian|Russian|Polish|Dutch|Swedish|Japanese|Chinese|Korean|Muslim|Jewish|So\b|Not\b|Ok)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| here| and| by| from)|^[Hh](?:i|ello|ey)(?: there)?[,!. ]+[Ii]'?m (?!good|fine|ok|great|tired|bored|sad|happy|new|back|here|home|so\b|just|not\b|lonely|sick|ill|well|hungry|late|sorry|alone|excited|nervous|ready|busy|curious|from|an?\b|in\b|at\b|on\b|really|very|feeling|glad|looking)(?<name3>\p{L}{2,15})(?=[.,!]|$| and)|(?:^|[.!,] )(?<name4>\p{Lu}\p{Ll}{1,15}) here\b/u,
  called:
    /\b(?:(?:his|her|its|their) names?(?:'s| is| are)|(?:called|named)) (?!me\b|by\b|in\b|out\b|off\b|it\b|to\b|a\b|the\b)(?<it>\p{L}{2,15})(?!\p{L}|\s*\?)/iu,
  like: /\bi (?:really |also |just |still )?(?:like|love|enjoy|adore|'m into) (?!you\b|u\b|it\b|that\b|this\b|my\b|to\b|when\b|how\b|the way\b|being\b|talking\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| and | but | because | so | most| a lot| too| very)/iu,
  wish: /\b(?:can|could|may) (?:i|we) (?:please |maybe |just )*(?:have(?= )|(?:get|try|borrow|order|grab)(?= (?:an?|some|the|one|two|another|your)\b))|(?:\b(?:can|could|would|will) (?:you|u) (?:please |maybe |just )*|(?:^|[.!?,] ?|\bplease )(?:please )?)(?:give|bring|get|pass|make|cook|bake|pour|order|serve|lend|buy) me (?=an?\b|some\b|the\b|one\b|two\b|another\b|your\b)(?!(?:\w+ ){1,2}(?:advice|tips?|ideas?|hints?|break|seconds?|minutes?|moment|hug|chance|favou?r)\b)/i,
  favor:
    /\b(?:can|could|would|will) (?:you|u) (?:please |maybe |just |quickly )*(?:(?:write|open|close|shut|call|order|book|send|show|translate|remind|wake|buy|fix|repair|clean|wash|feed|find|google|check|solve|carry|hold|pick up|look up|look after|turn (?:on|off|up|down)) (?:me|my|us|this|that|it|the|an?|some)\b|(?:sing|draw|drive|teach|play|read) (?:me|us|this|that|my|a song|some music)\b|do (?:this|that|it|my|me)\b|come (?:over|here|with me)\b)/i,
  greets:
    /^(?:hi+|hiya|hello+|hey+|yo|howdy|good (?:morning|afternoon|evening|day)|morning|evening|g'day)\b(?! (?:glory|shift|person|routine|coffee|is|was))/i,
  thanks: /^(?:\w+,? ){0,2}(?:thanks?(?: you)?|thx|ty|cheers)(?: \w+){0,5}[ !.:)]*$/i,
  leaves:
    /\b(?:(?:good)?bye+|see (?:you|ya|u)(?: \w+){0,2}|cya|ttyl|(?:talk|speak|chat) (?:to you )?(?:later|soon|tomorrow)|(?:gotta|got to|have to|must|better) (?:go|run|dash|be off)(?: now| to bed)?|i'?m off(?: now| to bed)?|take care|till (?:next time|tomorrow)|good ?night|night night)[ ,!.:)]*\w{0,12}[ !.:)]*$/i,
  open: words("what(?:'?s)?|which|who(?:'?s|m|se)?|where(?:'?s|abouts)?|when|why|how(?:'?s)?|wh?at|wut"),
  tip: words('tips?|advice|suggestions?|recommend\\w*'),
  ever: /\bever (?!had|saw|made|met|did|heard|got|told|built|fixed)|^(?:and |so )?(?:have|did|were) (?:you|u)\b/i,
  more: /^(?:(?:and|ok(?:ay)?|well|hm+|mm+|haha|yeah|no|nah),? )*(?:another(?: one)?\b|one more\b|(?:any|some)thing else\b|(?:got )?(?:any )?(?:more|others?)[?!. ]*$|(?:that|it|this|they) (?:didn'?t|doesn'?t|did not|won'?t|wouldn'?t) (?:work|help|fit|do)|(?:i(?:'ve)? )?(?:already )?tried (?:that|it)\b|not (?:an? |the )?[\w-]+(?: \w+)?,? (?:though|please|she|he|they|i)\b|but (?:not|no)\b)/i,
  ailing:
    /\b(?:(?:barely|hardly|not|isn'?t|doesn'?t) mov\w*|letharg\w+|sick|ill|vets?|vomit\w*|thr(?:ow\w*|ew) up|puk\w+|limp\w*|poison\w*|toxic|harmful|harm|hurt|dangerous|bad for|safe for|not eat\w*|won'?t eat|(?:stopped|isn'?t|hasn'?t|doesn'?t|not) (?:eat\w*|drink\w*)|hasn'?t touched|bleed\w*|swallow\w*|medicines?|ate (?:an?|some|my|the))\b/i,
  treats: [
    words(
      '(?<it>lasagn[ae]|pizza|pasta|soup|curry|cake|cookies?|bread|pancakes?|stew|risotto|salad|sushi|burgers?|tacos?|burritos?|sandwich(?:es)?|fries|chocolate|ice cream|donuts?|waffles?|ramen|dumplings|eggs|noodles|rice)',
    ),
    words('(?<it>coffee|tea|espresso|cappuccino)|caf[ée]'),
  ],
  lost: words(
    "died|passed away|(?:he|she|they|(?:my|our) \\p{L}+)(?:'s| has| had)? passed(?= (?:last|this|in|on|two|three|four|five|\\d+|years?|away|a (?:year|month|week|few)|so|suddenly)|[.,!]|$)|late (?:husband|wife|partner|mum|mom|mother|dad|father|brother|sister|friend|gran\\p{L}*)|funeral|widow(?:er|ed)?|lost my (?:husband|wife|partner|mum|mom|mother|dad|father|son|daughter|brother|sister|gran\\p{L}*|nan|best friend|friend)",
  ),
  naming:
    /\b(?:what(?:'?s| is| are| was)|does) (?:your|the|that|this) (?!(?:\w+ )?name\b)\w+\b[^?]*\b(?:called|names?|named)\b|\bname of (?:your|the|that)\b/i,
  others: [
    /\b(?:dogs?|cats?|kittens?|pupp(?:y|ies)|pets?|birds?|rabbit|horse)\b/i,
    /\b(?:mom|mum|mother|dad|father|parents|sister|brother|son|daughter|kids?|family|friends?|grandm\w+|grandp\w+|husband|wife|partner)\b/i,
  ],
  recall: {
    asks: /about me\b|\b(?:do you (?:still )?(?:remember|recall|know)|did i (?:tell|mention|say)|have i (?:told|mentioned)|(?:what|where|when|who|which|how old)(?:'s|s| is| are| was| were)? (?:is |are )?(?:my|i(?=[^.!]*\?)|am i|did i|do i|was i)\b(?! (?:should|do\b|supposed|get|find|buy|start|begin|need|put|use|say|wear|even)\b)|what(?:'s| is|s) my)(?! (?:of|about|any|how|if|why|the|a|what time)\b)/i,
    name: /\b(?:my (?:own )?name\b(?! is \p{L}|'s \p{L})|who (?:i am|am i)|remember me\b|what (?:am i|i'm) called)/iu,
    links: [
      [/about me\b/iu, /.{12,}/],
      [
        /\bwhere\b.*\b(?:live|from|home)\b|\bmy (?:city|town|home)\b/i,
        /\b(?:i live|i'?m from|i am from|moved to|my (?:flat|apartment|house|city|town))\b/i,
      ],
      [
        /\bwhere\b.*\b(?:go|going|travel\w*|fly\w*|trip|holiday|vacation|headed)\b|\bmy (?:plans?|trip|holiday|vacation)\b/i,
        /\b(?:going to|go to|fly(?:ing)? to|travel+ing to|trip|visit(?:ing)?|off to)\b/i,
      ],
      [
        /\bmy (?:job|work|profession)\b|\bwhat (?:do i do|i do)\b/i,
        /\b(?:i work|i'?m an? |i am an? |my job)/i,
      ],
      [
        /\b(?:i (?:like|love|enjoy)|favou?rite|my hobb\w+)\b/i,
        /\b(?:i (?:\w+ )?(?:like|love|enjoy|adore)|favou?rite|my hobb\w+)\b/i,
      ],
    ],
  },
  sayings: {
    met: ["{name}! Good to have a name to go with the words. I'm {me}.", '{name}, got it. That one stays.'],
    me: ["I'm {me}."],
    job: ["{job}, that's me.", '{job}, for better or worse.'],
    traits: ["{traits}: that's me."],
    tag: ['And {tag}, whenever I get the chance.'],
    known: [
      '{name}, of course. I lose umbrellas, but not names.',
      'Still {name}. It suits you too well to forget.',
      "You're {name}, and I'd know you by your questions alone.",
    ],
    noName: "You haven't told me yet. What's your name? → Now I have it.",
    told: [
      'I do remember: “{told}”',
      'You said it earlier, and I was listening: “{told}”',
      'In your own words: “{told}”',
    ],
    untold: [
      "I don't think you've told me yet. Tell me now, and I'll keep it.",
      "That one I can't find in my head, so maybe you never said. I'd like to know, though.",
    ],
    wish: [
      '{treat}, coming right up! Everything here is made of words, so it never runs out. How do you like it best? → Noted. The next round is on me, too.',
      "{treat}? It's in front of you already, and I was generous. Who would you share it with? → Then I'll bring enough for two.",
    ],
    favor: [
      "I'm a character in an app, so words are all I can hand over. What do you need it for? → Then I hope somebody with hands turns up. Until then I'm good company.",
      'That one is beyond me, I only have words to work with. Is there somebody near you who could? → Ask them. People like being asked more than they admit.',
    ],
    naming: [
      'It never got a name, it just answers to "you there". What would you call it? → Sold. It already looks prouder.',
      "We keep arguing about that, it and I. Any suggestions? → That's better than all of mine.",
    ],
    picture:
      "I can't see pictures, sadly. Describe it to me: what would I notice first? → Now I can nearly see it. Thanks for lending me your eyes.",
    again: [
      "You've asked me that before, so it must matter.",
      'Second time, and I still stand by my answer.',
    ],
    sympathy: ["I'm sorry, that sounds like a lot.", "That's not an easy day, then."],
    cheers: ['That is good news, first of all!', 'Oh, how good!'],
    taken: {
      news: [
        '{piece}? Wait, really?',
        'Hang on, {piece}?',
        '{piece}? Huh.',
        'Oh, {piece}?',
        '{piece}, you say?',
        "{piece}? Now I'm curious.",
      ],
      glad: [
        "{piece}? Oh, I'm happy for you.",
        'No way, {piece}?',
        'Ooh, {piece}?',
        "{piece}? I'd love to have seen your face.",
        "{piece}? You've got me smiling.",
        "{piece}? And what's the best part of it all?",
        "{piece}? Don't leave anything out.",
        "{piece}? I'm so glad you told me.",
        '{piece}? I think we need cake.',
        "{piece}? I'm doing a little dance over here.",
      ],
      trouble: [
        '{piece}? Oh no.',
        '{piece}? You poor thing.',
        'Ugh, {piece}?',
        '{piece}? That would get to me too.',
        '{piece}? How are you holding up?',
        "{piece}? I'm on your side here.",
        '{piece}? Go on, let it all out.',
        'Oh dear, {piece}?',
        '{piece}? You could really do without that.',
        '{piece}? I wish I could make you a cup of tea.',
      ],
      funny: [
        "{piece}? Stop, I'm laughing.",
        "I'm sorry, {piece}?",
        'Ha, {piece}?',
        '{piece}? Who comes up with these things?',
        '{piece}? Say that again, slowly.',
        '{piece}? I was not ready for that.',
        '{piece}? And you just say it like that.',
        '{piece}? Okay, I give up.',
        "{piece}? I'll be giggling about this tomorrow.",
        '{piece}? I need a minute.',
      ],
    },
    neutral: [
      'Oh, really? Tell me more.',
      'Oh, how come?',
      'Mhm, keep going.',
      'Really? And then?',
      "Hm, I'd like to hear the rest of that.",
      'Ah, how so?',
      'Oh? Tell me a bit more.',
      "Huh, that's news to me. Go on.",
      'Oh, how did that come about?',
      'Okay, fill me in.',
      "Mm, I'm all ears.",
      'Oh, tell me all about it.',
    ],
    unknown: [
      'I knew this morning. Then I had breakfast.',
      "That's between me and the kettle.",
      "There's a very good answer to that. Somebody else has it.",
      'I could make something up, but my ears go red.',
      "No idea. I'm mostly here for the atmosphere.",
      "My lips are sealed. There's a toffee behind them.",
      "Search me. I've had a look too, and it's mostly crumbs.",
      "I'd tell you, but it's the only mysterious thing about me.",
      "Three people know that, and I'm none of them.",
      "You've found the exact spot where my knowledge ends. Lovely view, though.",
      'Your guess is as good as mine, and probably better dressed.',
      "I swore never to tell. I just can't remember who made me.",
      "Hm. I opened the right drawer in my head, and it's all string.",
      "Picture me looking terribly wise. That's all I've got.",
      "Not the faintest idea. I've got a strong one about lunch, though.",
      'Some things I leave blank. It makes me look deep.',
      "I'm answering that with a wink. It came out as a blink.",
      "Oh, that's a family secret. They won't even tell me.",
    ],
    wondering: [
      "I don't know, to be honest. Do you have a guess?",
      'No idea, sorry. What made you think of it?',
      "I'm not sure about that one. What do you think?",
      "That's beyond me. Now I'd like to know it too.",
    ],
    either: [
      '{one}. {other} only in emergencies.',
      '{one}, without thinking twice.',
      "Today {one}. Tomorrow I'm open to talks.",
    ],
    myself: [
      "Good question, I've never really thought about it. What about you?",
      'Hm, hard to say. How about you?',
      "I'd have to think about that. And you?",
      'Depends on the day. What about you?',
    ],
    aside: [
      'Let me think. This comes to mind:',
      'The first thing I remember:',
      'There is one thing I still tell people:',
      'You mean something like this?',
      'That takes me back a bit.',
    ],
    andyou: ['And you?', 'What about you?'],
    deeds: [
      "I saw that. What are you thinking? → Then we're thinking the same. I'm right beside you.",
      "Careful, now. I'm staying close.",
      'Let me have a look at that, too. Hm. Interesting.',
      'Oh. That changes things a little.',
      "Good. And what do we do next? → All right, after you. I've got your back.",
      "I'm watching, and I'm not saying a word.",
    ],
    noted: [
      'Ah, okay. Thanks for telling me.',
      'Good to know.',
      'Ah, I see what you mean.',
      'Fair enough.',
      'Okay, that makes sense.',
      'Right, I get it.',
    ],
    liking: [
      '{like}! How did that start? → I like beginnings like that. Mine usually start with “how hard can it be”.',
      "{like}, noted. When did you last have time for it? → Either that's about right or it's far too long ago. You decide.",
    ],
    reask: 'My own question still stands, by the way: {question}',
    tips: {
      travelplan: [
        'Get up early once and go where everybody goes, before everybody does. Then have breakfast one street behind it.',
        "Leave one afternoon empty on purpose. It's the one you'll tell people about.",
      ],
      jobsearch: [
        'Bring one short story of something you did well, breathe before you answer, and ask them a real question.',
      ],
      examfear: [
        'Explain it aloud to a chair. Where you get stuck is what to read again, and the rest you know already.',
      ],
      film: [
        'Try "Paddington 2" if you want to feel better, or "Knives Out" if you want to guess along.',
        '"The Grand Budapest Hotel" for something pretty and fast, or "Groundhog Day" for something that gets better each time.',
      ],
      book: [
        '"The Hound of the Baskervilles" for a dark evening, or "Three Men in a Boat" if you\'d like to laugh out loud on a train.',
        '"The Hobbit", if you want to be somewhere else, or "Rebecca", if you don\'t want to sleep.',
      ],
      music: [
        'Nina Simone, "Feeling Good", and louder than usual.',
        '"Here Comes the Sun" in the morning, and anything by Ella Fitzgerald once it gets dark.',
      ],
      birthday: [
        'Something they once mentioned and think everybody has forgotten. If nothing comes to mind: an afternoon together, written on a nice card, with a date on it.',
        "The good version of something they use every day: a mug, a pen, warm socks. And a handwritten note, that's the part people keep.",
      ],
      partnerfight: [
        'Say sorry for your own part first, without a "but" after it, and then ask how it felt on the other side. The flowers can come later.',
      ],
      friendfight: [
        'A short message that asks for nothing: "I miss you, and I\'m sorry about how that went." Then give it a few days.',
      ],
      workboss: [
        'Write down what happened and what you want instead, in two sentences, and ask for ten minutes alone with them. Never on a Friday, never by email.',
      ],
      cooking: [
        'Taste it before you salt it, and take it off the heat a minute before you think it is done.',
      ],
      pet: [
        'An old cardboard box beats every expensive toy. And play at the same time each day, they keep the time better than we do.',
      ],
      sport: [
        "Start so slowly that it feels silly, three times a week. After a month you'll miss it on the free days.",
      ],
      dating: [
        'Pick a place where you can hear each other, and ask one question that you really want answered.',
      ],
      anxious: [
        'Breathe in for four and out for six, ten times. And begin with a sentence you know by heart, the rest follows it out of the door.',
        "Do it once out loud beforehand, to the kitchen wall. By the second time your body thinks it's old news.",
      ],
      cantsleep: [
        'Get up for a quarter of an hour, read something dull in dim light, and go back when you yawn. And turn the clock to the wall.',
        "No screen for the last half hour, a cool room, and the same bedtime every day, even on Sundays. It's boring, and it works.",
      ],
      looks: [
        "Wear the thing you forget you're wearing. And shoes that you could dance home in.",
        "For a costume: one old sheet, one good hat and a straight face. It's the straight face that wins the prize.",
      ],
      nature: [
        "More water than you think, something warm, something against rain, and tell somebody when you'll be back. If there's thunder, go down and stay away from lone trees.",
      ],
      study: [
        "Twenty-five minutes, then five off, and the phone in another room. Start with the part you like least, it's downhill from there.",
      ],
      home: [
        'One shelf, not the whole room. And a wall looks good in a warm white, with one brave colour where you least expect it.',
      ],
      hobby: [
        "Start badly and start today. Ten minutes, the cheapest tools, and nobody watching. Good tools are for people who already can't stop.",
      ],
      kids: [
        'Cut it small and let them choose between two things. For a lunchbox: a cold pancake, cheese cubes, grapes cut in half, and a note.',
      ],
      party: [
        'Less food than you think, more chairs than you think, and one song everybody knows. For a playlist, begin with their youth and end with yours.',
      ],
    },
    ask: {
      pet: [
        "That I don't know for certain, and with animals I don't guess. Ring a vet, they can tell you in two minutes on the phone.",
      ],
      ill: [
        "I'd rather not guess about that, it's your health. A pharmacist or your doctor will know, and they'd rather be asked once too often.",
      ],
      money: [
        "With money I don't guess. Ask somebody who earns nothing from your answer: a consumer advice office, or a friend who's good with numbers.",
      ],
      broken: [
        "I can't tell from here. A repair shop or a repair café will, and looking usually costs nothing.",
      ],
      nature: [
        "I'd only be guessing, and plants take that personally. A garden centre or a neighbour with green fingers will know.",
      ],
      travelplan: [
        "That changes all the time, so I'd ask the people on the spot. The tourist office there knows, and so does whoever runs the place you're staying at.",
      ],
      study: [
        "I don't know, and I'd hate to teach you something wrong. A librarian finds that in five minutes, and they love being asked.",
      ],
    },
    otherwise:
      "Let's talk about something else, I'd rather stay on friendly ground. What was good about your day?",
  },
  gestures: [
    'leans back and thinks for a moment',
    'puts everything down to listen',
    'looks out of the window, then back',
    'nods slowly',
    'pulls the chair a little closer',
    'pours two more cups',
    'tilts the head',
    'lets a moment pass',
  ],
};
