import { news } from './news/en';
import type { Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  ...news,
  space: ' ',
  denial: { before: /(?:\bnot|n't|\bnever|\bno|\bwithout)\s+(?:\p{L}+\s+)?$/iu },
  back: /\b(?:and|what about|how about) (?:you|yours|your \w+)\s*\?|\byours\?|\bhbu\b|\bwbu\b/i,
  tell: (sentence) =>
    /^(?:Once [a-z]+ed|(?!This|His|Its|Yes|Eyes|Hands|Was|Is)[A-Z][a-z]+(?:s|ed)|Began|Bought|Built|Came|Drove|Gave|Grew|Kept|Left|Lost|Made|Sold|Spent|Taught|Took|Was|Went|Won|Wrote|Is)(?= [a-z])(?! (?:are|is|and|that)\b)/.test(
      sentence,
    )
      ? `I'm somebody who ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : `“${sentence}”`,
  recall: {
    asks: /about me\b|\b(?:do you (?:still )?(?:remember|recall|know)|did i (?:tell|mention|say)|have i (?:told|mentioned)|(?:what|where|when|who|which|how old)(?:'s|s| is| are| was| were)? (?:is |are )?(?:my|i(?=[^.!]*\?)|am i|did i|do i|was i)\b(?! (?:should|do\b|supposed|get|find|buy|start|begin|need|put|use|say|wear|even)\b)|what(?:'s| is|s) my)(?! (?:of|about|any|how|if|why|the|a|what time)\b)/i,
    name: [
      /\b(?:my (?:own )?name\b(?! is \p{L}|'s \p{L})|who (?:i am|am i)|remember me\b|what (?:am i|i'm) called)/iu,
      '{name}, of course. I lose umbrellas, but not names.',
      'Still {name}. It suits you too well to forget.',
      "You're {name}, and I'd know you by your questions alone.",
      "{name}. Ask me again tomorrow, I'll still know.",
    ],
    noName: "You haven't told me yet. What's your name? → Now I have it.",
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
    told: [
      'I do remember: “{told}”',
      'You said it earlier, and I was listening: “{told}”',
      'In your own words: “{told}”',
      'That one is easy: “{told}”',
    ],
    untold: [
      "I don't think you've told me yet. Tell me now, and I'll keep it.",
      "That one I can't find in my head, so maybe you never said. I'd like to know, though.",
    ],
  },
  replies: {
    real: [
      /\b(?:are|r) (?:you|u) (?:a |an )?(?:real|human|robot|bot|ai|a\.i\.|machine|program|person)\b|\b(?:you'?re|you are) (?:just )?(?:a |an )(?:bot|ai|robot)\b|is this (?:an? )?(?:ai|bot|robot|real person)|talking to (?:an? )?(?:ai|bot|robot|machine|human|real person)/i,
      "No, I'm not a real person. I'm a character in this app and my sentences were written beforehand, so I will miss the point now and then. When I do, say it another way.",
      'Still a character in an app, I promise. It does mean that I never get tired of listening.',
    ],
    name: [
      /\b(?:[Mm]y name(?: is|'s)|[Cc]all me|[Pp]eople call me|[Tt]he name's|[Ii] go by) (?!what|when|if|later|back|a\b)(?<name>\p{L}[\p{L}'-]{1,19})|(?:^|[.!,] ?)(?:[Hh](?:i|ello|ey)(?: there)?[,!. ]+)?(?:I'm|[Ii]m|i'm|I am) (?!(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day|German|French|English|British|Scottish|Irish|American|Canadian|Australian|Indian|Italian|Spanish|Mexican|Brazilian|Russian|Polish|Dutch|Swedish|Japanese|Chinese|Korean|Muslim|Jewish|So\b|Not\b|Ok)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| here| and| by| from)|^[Hh](?:i|ello|ey)(?: there)?[,!. ]+[Ii]'?m (?!good|fine|ok|great|tired|bored|sad|happy|new|back|here|home|so\b|just|not\b|lonely|sick|ill|well|hungry|late|sorry|alone|excited|nervous|ready|busy|curious|from|an?\b|in\b|at\b|on\b|really|very|feeling|glad|looking)(?<name3>\p{L}{2,15})(?=[.,!]|$| and)|(?:^|[.!,] )(?<name4>\p{Lu}\p{Ll}{1,15}) here\b/u,
      "Nice to meet you, {name}! I'm {me}, and I'm good with names, so that one stays.",
      '{name}, got it.',
    ],
    night: [
      /^\W*(?:good |'?g )?night(?:y|ie)?(?: night)?\b(?=\W*$)|\b(?:good ?night|going to (?:bed|sleep)|off to bed|(?<!you )sleep well|sweet dreams)\b/i,
      "Good night, {name}. Leave today where it is, it won't run away.",
      "Good night. Leave today where it is, it won't run away.",
      "Sleep well. I'll keep our conversation warm.",
    ],
    bye: [
      /\b(?:bye|goodbye|see you|see ya|talk (?:to you )?later|gotta go|have to go|got to go|ttyl)\b/i,
      'Off you go, {name}. Come back and tell me how it went.',
      'Off you go, then. Come back and tell me how it went.',
      'Take care. I want to hear the rest next time.',
    ],
    sad: [
      /\b(?:sad|unhappy|depressed|heartbroken|miserable|(?:i'?m|i was|been) crying|i cried|cried (?:all|my)|feel(?:ing)? (?:down|low|awful|terrible)|broke up|passed away|miss (?:him|her|them)|awful day|bad day|rough day|(?:yelled|shouted|screamed) at me|humiliat\w*|horrible day|terrible day|left me|dumped me|divorc\w*|(?:is|are) dead|died|lost my job|got fired|fired me)\b/i,
      "I'm sorry. You don't have to make it sound smaller than it is, not here. What happened? → Thank you for telling me. No clever advice from me, just this: it makes sense that it hurts.",
      "That's heavy. Do you want to talk about it, or shall I distract you for a while? → Then that's what we do. There is no wrong way to get through an evening like this.",
    ],
    lonely: [
      /\b(?:lonely|all alone|(?:need|want|have|get|give me|use) a (?:big )?hug|no friends|(?:nobody|no one) (?:to talk|cares|likes)|(?:don't|do not) know (?:anybody|anyone))\b/i,
      "Then it's good that you wrote. Being alone always tells the same lie: that it will stay like this. Who did you last have a really good talk with? → Write to them. Two lines are enough, and people are nearly always happier about it than we fear.",
    ],
    tired: [
      /\b(?:tired|exhausted|sleepy|worn out|burn(?:ed|t) out|no energy|long day|knackered)\b/i,
      'Then sit down first and talk second. What wore you out like that? → No wonder. On days like that I allow myself one sensible thing, and drinking water counts.',
      "You've earned a slow evening. What is the one thing that can wait until tomorrow? → Good. Then it waits. I'll be your witness that it was decided.",
    ],
    tense: [
      /\b(?:stress(?:ed|ful)?|anxious|anxiety|nervous|terrif\w+|dread(?:ing)?|speech|worried|worrying|afraid|scared|overwhelmed|panick\w*|exams?|interview|deadline)\b/i,
      'Okay. One breath first, the list will still be there. Which part worries you most? → That is a real worry, not a silly one. What helps me is to make it smaller: just the next step, not the whole staircase.',
      'I know that feeling, everything shouting at once. When is it over? → Then we know how long you have to be brave. Not a minute longer. Be a little kinder to yourself until then.',
    ],
    angry: [
      /\b(?:angry|furious|annoy(?:ed|ing)|pissed|mad at|hate (?:my|this|it|him|her)|fed up|unfair|frustrat\w+|(?:so|too|really) (?:loud|rude|noisy|mean))\b/i,
      'Let it out, I can take it. What did they do? → Yes, I would be cross too. Was it the thing itself, or that nobody said sorry? It is usually the second one with me.',
      "Oh, that would have made me walk around the block twice. What would you say to them if you could? → Say it out loud once, here, where it's safe. Then decide whether it's worth sending.",
    ],
    ill: [
      /\b(?:ill|sick|flu|a cold(?! (?:drink|water|beer|coffee|tea|lemonade|one|day|night|morning|winter|wind|shower|pizza))|fever|headache|migraine|hospital|hurts|in pain|throat)\b/i,
      "Oh no. That deserves soup and nobody asking for anything. How long has it been like that? → If it doesn't get better soon, let a doctor look at it, will you? And until then: warm, slow, and no heroics.",
    ],
    happy: [
      /\b(?:happy|excited|great (?:day|news|mood)|good (?:news|mood|day)|amazing|awesome|wonderful|got (?:the|a(?: new)?) job|i (?:won|passed|did it|got in)|so glad|proud|fantastic|(?:she|he|they) proposed|engaged|promot(?:ed|ion)|got engaged)\b/i,
      "Now that's what I like to hear! Tell me the whole story, with the unnecessary details. → Ha, I'm grinning. The unnecessary details were the best part, as always.",
      "Look at you! Who gets to hear about it next? → They'll be glad. Good news gets better every time you tell it.",
    ],
    bored: [
      /\b(?:bored|boring|nothing to do)\b/i,
      'Boredom is just time that nobody has claimed yet. If you could be anywhere in an hour, where? → I would come along. Until then: change one small thing in the room. It works absurdly well.',
    ],
    fond: [
      /\b(?:i (?:love|want|need|adore) (?:you|u)|love u|marry me|kiss|date me|go out with me|be my (?:girl|boy)friend|sexy|sex|naked|nudes?|flirt\w*|in love with you|do you (?:love|like|fancy|want) me)\b/i,
      "That's kind of you, and I like talking with you too. Let's stay what we are, good friends with too much to say. What made you smile today? → See, that's the sort of thing I want to hear about.",
      "I'm a friend, that's what I do best. Tell me rather: what are you looking forward to? → Good. I'll ask you about it when it's over.",
    ],
    puzzled: [
      /^\W*(?:(?:sorry,? |wait,? )?what|huh|pardon|what do you mean(?: by that)?|what are you talking about|i (?:don'?t|dont) (?:get|understand)(?: it| that| you)?|that (?:makes no|doesn'?t make) sense|(?:that'?s )?random)\W*$/i,
      'Sorry, that came out sideways. What were you thinking of? → Thank you. That I can follow.',
      'I lost the thread there, my fault. Say it once more, in other words.',
    ],
    why: [
      /^(?:but |and |so )?(?:why(?: not| is that| do you ask| so)?|how come)\s*[?.!]*$|\bwhy (?:do|did) you (?:ask|say|think)\b/i,
      "Because I'm curious about you, it's as simple as that.",
      'Because small answers tell more than big ones, and I collect them.',
      'Because I tried it the other way first, and that was no fun at all.',
      "No deep reason. Some things just turn out to be true when you've lived with them for a while.",
    ],
    story: [
      /\btell me (?:(?:a|another|your|the best) (?:\w+ )?story|something(?! funny))\b/i,
      'I once waited an hour for a bus that had stopped running years before. It became the best talk I ever had with a stranger.',
    ],
    recommend: [
      /\b(?:recommend\w*|suggest(?:ion\w*|ions)?|tips?|any (?:good )?ideas|got (?:any )?(?:tips|ideas)|another one|anything else|what else|what (?:should i|would you|do i) (?:wear|see|eat|watch|read|cook|listen|visit|play|try|bring|pack)|where should i (?:go|eat))\b/i,
      'Take the longer way home once this week. It costs ten minutes and gives back an evening.',
      "Ring somebody you haven't spoken to for months. It's awkward for one minute and good for a week.",
      'Put the phone in another room for one meal a day. Yes, I see the irony.',
    ],
    opinion: [
      /\b(?:what do you think(?: about (?:it|that|this)| of (?:it|that|this))?|what'?s your (?:opinion|take)|your thoughts|what do you say)\s*[?!.]*$|\bdon'?t you think\b|do you think|i guess you think/i,
      "I think you know already and would like to hear it from somebody else. I'd trust that feeling.",
      'It sounds right to me. I would sleep on it once all the same.',
      'I find it braver than you make it sound.',
    ],
    howAreYou: [
      /\bhow (?:are|r) (?:you|u)\b|\bhow(?:'s| is| was) (?:your (?:day|evening|morning|week)|it going|life)\b|\bhow have you been\b|\bwhat'?s up\b|\bhow do you do\b/i,
      'Good, thanks for asking, and better for the company. And you, honestly? → Honest answers are the best ones. Mine is: a bit scattered, but content.',
      "Can't complain, though I have tried. What about your day, was it more Monday or more Friday? → I know exactly which kind you mean. Mine was a Wednesday with ambitions.",
    ],
    yourName: [
      /\b(?:what(?:'s| is) your name|who are you|what (?:do|can|should) i call you)\b/i,
      "{me}. And who am I talking to? → Good to know you. I'm terrible with birthdays, but names I keep.",
      "I'm {me}, the one who asks too many questions.",
    ],
    yourWork: [
      /\b(?:what do you do|your (?:job|work|profession)|do you work|for a living)\b/i,
      'My card says: {job}. The truth is that half of it is patience and the other half is coffee. What about you, what fills your days? → That sounds like more work than people think. It usually is.',
      '{home} That is the whole job description.',
    ],
    yourPlace: [
      /\bwhere (?:are you from|do you live|are you)\b/i,
      "{home} What does it look like where you are? → I can see it, thanks. You'd make a good travel guide.",
      "Not far from the nearest kettle. What does it look like where you are? → I can see it, thanks. You'd make a good travel guide.",
    ],
    yourAge: [
      /\bhow old (?:are|r) (?:you|u)\b|\byour age\b/i,
      'Old enough to know better, and not old enough to act on it.',
      'I stopped counting at the last cake. The candles were getting expensive.',
    ],
    doing: [
      /\bwhat(?:'s| are|re)? (?:you|u) (?:doing|up to)\b|\bwyd\b/i,
      'Talking with you, and thinking about {tag} on the side.',
      "Nothing that couldn't wait for a good conversation.",
    ],
    aboutYou: [
      /\b(?:about (?:you|yourself)|what are you like|describe yourself|(?:your|any) (?:hobb(?:y|ies)|life|interests)|what do you (?:like|enjoy|love)|you like to do|your free time|what are you (?:doing|up to))\b/i,
      "The short version: {life} How would your friends describe you? → I'd like to meet that person. Oh wait, I just did.",
      'Then there is {tag}, which takes up more of my time than I admit.',
      'There is also this: {life} Now you know more than my neighbors.',
    ],
    know: [
      /\b(?:do you know|what do you think (?:of|about)|have you (?:ever )?(?:heard (?:of|about)|been to|seen|read|played|tried|watched|visited)) (?!me\b|it\b|that\b|this\b|my\b|what\b|how\b|why\b|where\b|if\b|who\b|when\b|any)(?<it>[\p{L}\d' -]{2,30}?)(?=[?.,!]|$| or )/iu,
      '{it}? Only from what people tell me, but they always smile when they do.',
      "{it}: I know the name and two good stories about it. I couldn't give a talk.",
    ],
    doYouLike: [
      /\b(?:do|are) you (?:also |even )?(?:like|enjoy|love|play|watch|into|a fan of) (?!me\b|it\b|that\b|this\b|my\b|your\b|to\b)(?<it>[\p{L}\d' -]{2,30}?)(?=[?.,!]|$| or | too)/iu,
      '{it}? More than I would admit in public.',
      "{it}, yes. I'm not good at it, but that never stopped me.",
      '{it} and I get on well, as long as nobody keeps score.',
    ],
    joke: [
      /\b(?:jokes?|make me laugh|something funny|cheer me up)\b/i,
      "I told my suitcase there would be no holiday this year. Now I'm dealing with emotional baggage. Your turn! → That was terrible. I loved it.",
      'Why did the scarecrow get a promotion? Outstanding in the field. I will not apologize.',
    ],
    wish: [
      /\b(?:can|could|may) (?:i|we) (?:please |maybe |just )*(?:have(?= )|(?:get|try|borrow|order|grab)(?= (?:an?|some|the|one|two|another|your)\b))|(?:\b(?:can|could|would|will) (?:you|u) (?:please |maybe |just )*|(?:^|[.!?,] ?|\bplease )(?:please )?)(?:give|bring|get|pass|make|cook|bake|pour|order|serve|lend|buy) me (?=an?\b|some\b|the\b|one\b|two\b|another\b|your\b)(?!(?:\w+ ){1,2}(?:advice|tips?|ideas?|hints?|break|seconds?|minutes?|moment|hug|chance|favou?r)\b)/i,
      '{treat}, coming right up! Everything here is made of words, so it never runs out. How do you like it best? → Noted. The next round is on me, too.',
      "{treat}? It's in front of you already, and I was generous. Who would you share it with? → Then I'll bring enough for two.",
      "All I have to give is words, so that one isn't mine to hand out. What makes you want it? → Now I understand the wish better. Thank you for explaining it.",
      "I'd have to get that through the screen first, and only words fit. What would you do with it? → You've thought about it, I see.",
    ],
    homework: [
      /\b(?:help|(?:can|could|would|will) (?:you|u))\b[^.!?]{0,80}\b(?<it>homework|essay|assignment|thesis|presentation|coursework|report|maths?|cv|resume|résumé|application|cover letter)\b/iu,
      "{it}? I can't do it for you, but telling somebody about it helps more than it should. What is it about, and where are you stuck? → Now the same in one plain sentence, as if to somebody on a bus. Whatever won't come out is what you should look up.",
      "Then we'll do it the old way: ten minutes, only the easiest part, and you tell me how it went. Which part is that? → Off you go. I'll keep your seat warm.",
    ],
    favor: [
      /\b(?:can|could|would|will) (?:you|u) (?:please |maybe |just |quickly )*(?:(?:write|open|close|shut|call|order|book|send|show|translate|remind|wake|buy|fix|repair|clean|wash|feed|find|google|check|solve|carry|hold|pick up|look up|look after|turn (?:on|off|up|down)) (?:me|my|us|this|that|it|the|an?|some)\b|(?:sing|draw|drive|teach|play|read) (?:me|us|this|that|my|a song|some music)\b|do (?:this|that|it|my|me)\b|come (?:over|here|with me)\b)/i,
      "I'm a character in an app, so talking is all I can do here. What do you need it for? → Then I hope somebody with hands turns up. Until then I'm good company.",
      'That one is beyond me, I only have words to work with. Is there somebody near you who could? → Then ask them. People like being asked more than they admit.',
    ],
    advice: [
      /\b(?:what should i|should i|any (?:advice|ideas|tips)|what would you do|can you help|need (?:some )?(?:advice|help)|help me)\b/i,
      "I'd take the smallest step that can't do any harm, and look again tomorrow. What speaks against it? → Then that is the real question, and it's smaller than the first one.",
      "My rule: when both are all right, take the one you'd rather tell people about.",
      'Sleep on it first. At seven in the morning most things have shrunk.',
    ],
    called: [
      /\b(?:(?:his|her|its|their) names?(?:'s| is| are)|(?:called|named)) (?!me\b|by\b|in\b|out\b|off\b|it\b|to\b|a\b|the\b)(?<it>\p{L}{2,15})(?!\p{L}|\s*\?)/iu,
      '{it}! Nobody can be cross with a name like that for long.',
      "{it}. I'm sure it fits.",
    ],
    like: [
      /\bi (?:really |also |just |still )?(?:like|love|enjoy|adore|'m into) (?!you\b|u\b|it\b|that\b|this\b|my\b|to\b|when\b|how\b|the way\b|being\b|talking\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| and | but | because | so | most| a lot| too| very)/iu,
      "{like}! Good choice. How did that start? → I like beginnings like that. Mine usually start with “it can't be that hard”.",
      "{like}, noted. When did you last have time for it? → That's either exactly right or much too long ago. You decide.",
      'So it is {like} with you. That explains a few things, all of them good.',
    ],
    plan: [
      /\b(?:i'?m (?:going to|gonna|planning)|i (?:will|want to|plan to|have to|need to)|i'?ll|tomorrow|tonight|this weekend|next (?:week|month|year))\b/i,
      "Ah, a plan! What are you looking forward to most about it? → I'd have said the same. Do report back, I collect endings.",
      "Sounds like you've thought about it. Is it something for you alone, or with somebody? → Nice. I hope it goes a little better than planned, that's the best kind.",
      "Then I'll keep my fingers crossed. What could still get in the way? → Hm, that can be dealt with. And if not, it makes a better story.",
    ],
    thanks: [
      /\b(?:thanks|thank you|thx|cheers)\b/i,
      "Any time. It's easy with you.",
      "You're welcome, {name}.",
      "Don't mention it.",
    ],
    sorry: [
      /\b(?:sorry|my bad|apolog\w+)\b/i,
      'Nothing to be sorry for. Really.',
      'Already forgotten. What were we talking about?',
    ],
    praise: [
      /\byou(?:'re| are) (?:so |really |very |pretty )?(?:nice|kind|sweet|funny|great|cool|smart|the best|awesome|cute|wise)\b/i,
      'Careful, I remember compliments for years. Who told you something nice lately? → Good. And if it was too long ago: you are easy to talk to. There, now it was today.',
      'And you have excellent taste, obviously.',
    ],
    hello: [
      /^\W*(?:hi+|hello|hey+|heya|hiya|yo|good (?:morning|afternoon|evening|day)|morning|evening|greetings)\b/i,
      'Hello! Nice to meet you here.',
      'Hey, there you are!',
      "There you are! I've been saving up things to tell you.",
    ],
    yes: [
      /^\W*(?:(?:ok(?:ay)?|oh|ah|well)[ ,.]+)?(?:fair(?: enough)?|yes+|yeah+|yep|yup|ok(?:ay)?|sure|right|true|exactly|of course|k|mhm+|alright|cool|nice|i see|i guess(?: so)?)\W*$/i,
      'Good, I had a feeling.',
      'Then we agree.',
      'All right!',
    ],
    no: [
      /^\W*(?:no+|nope|nah|not really|not much|nothing(?: much| special)?|nobody|no one|none|idk|i (?:don'?t|dont) know|dunno|no idea|not sure|maybe|whatever|hm+)\W*$/i,
      "That's fine, not everything needs an answer.",
      'Fair enough.',
      "Then we'll leave it at that.",
    ],
    laugh: [
      /^\W*(?:(?:a?ha)+h?|lol(?: ok)?|lmao|rofl|hehe\w*|[😂🤣😆😄]+)[\W😂🤣😆😄]*$/iu,
      'There it is, that was worth it.',
      'Ha! Good, one of us had to laugh today.',
      'I heard that.',
    ],
    yours: [
      /\b(?:what|which|where|when|who|how (?:long|often|many|old|did)|do|did|are|were|have|can|would)\b[^.!?]*\b(?:you|your)\b[^.!?]*\?/i,
      "I'd have to think about that one for longer than is polite. What about you?",
      "You first! Then I'll tell you mine.",
      'Not the answer you asked for, maybe, but a true one: {life}',
      "That's a long story. The short one goes like this: {life}",
      'Nobody has asked me that before. How would you answer it?',
      "Let's say: it depends on the day. And with you?",
    ],
  },
  subjects: [
    {
      says: /\b(?:moved|moving|new (?:city|town|flat|apartment|house|place)|live in|from (?:a small|here))\b/i,
      own: [
        'A place is home for me once I know which floorboard to avoid at night.',
        'It takes me a month until a new place stops creaking at me.',
      ],
      tips: [
        'Unpack the kettle and one lamp first. Everything else can wait a week.',
        "Walk one block in each direction on the first weekend. That's how you find the bakery before you need it.",
      ],
    },
    {
      says: /\b(?:work|job|boss|office|colleagues?|meetings?|clients?|shift|career|working|for a living)\b/i,
      own: [
        'I know that from my own days: the real work begins when the talking is over.',
        'I like work best when nobody notices that it was any.',
      ],
      tips: [
        'Do the thing you dread before ten in the morning. The rest of the day feels like a holiday.',
        'Write down three things for tomorrow before you leave. Then work stays where it belongs.',
      ],
    },
    {
      says: /\b(?:study|studying|university|college|course|lecture|learn(?:ing)?|thesis)\b/i,
      own: [
        "I remember things best when I explain them to somebody who didn't ask.",
        'I learn slowly, but then it stays for good.',
      ],
      tips: [
        'Twenty-five minutes of study, five of walking about. It sounds too simple, and it works.',
        'Explain it aloud to a chair. Where you get stuck is what you should read again.',
      ],
    },
    {
      says: /\b(?:eat|eating|ate|food|dinner|lunch|breakfast|cook(?:ed|ing)?|hungry|bread|loaf|pizza|pasta|cake|coffee|tea|bak(?:e|ed|ing)|restaurant|soup|dish(?:es)?|snacks?|lasagn[ae]|burgers?|sushi)\b/i,
      own: [
        "Bread that is still too hot to cut, that's my weakness.",
        'I can be bought with soup. Any soup.',
      ],
      tips: [
        'Eggs in tomato sauce with far too much pepper. One pan, fifteen minutes, and the evening is saved.',
        'Order what the people at the next table are having. It has never failed me.',
      ],
    },
    {
      says: /\b(?:weather|rain(?:ing|y)?|sun(?:ny|shine)?|snow(?:ing)?|storm|hot|cold|wind(?:y)?)\b/i,
      own: [
        'I like rain best from indoors, with something warm in my hands.',
        'Cold mornings suit me, the air tastes as if nobody had used it yet.',
      ],
      tips: [
        "Go out for ten minutes, whatever it looks like. You'll like the inside better afterwards.",
        'A warm drink, a window and no plans before noon. That works in any weather.',
      ],
    },
    {
      says: /\b(?:wear(?:ing)?|clothes|dress(?:ed)?|outfit|shoes|jacket|shirt|sweater|suit)\b/i,
      own: [
        'I dress for the weather, and regret it by noon.',
        'I own one good coat and defend it against everybody.',
      ],
      tips: [
        'Something that you feel like yourself in, and shoes that do not hurt. Nobody remembers the rest.',
        'Lay it out the evening before. In the morning one is nobody to be trusted with decisions.',
      ],
    },
    {
      says: /\b(?:music|songs?|band|concert|guitar|piano|sing(?:ing)?|playlist|album)\b/i,
      own: [
        'I hum all day, and mostly the same four bars.',
        "Old soul records in the evening, that's me. Anything with a bass line that is in no hurry.",
      ],
      tips: [
        '“Feeling Good” by Nina Simone, and loud. It does what it says.',
        '“Kind of Blue” by Miles Davis, from start to finish, in the dark.',
      ],
    },
    {
      says: /\b(?:movies?|films?|cinema|series|shows?|netflix|anime)\b/i,
      own: ["Give me a story with a train and some rain in it, and I'm lost."],
      tips: [
        "“Spirited Away”, if you don't know it yet. And if you do, again.",
        "“Singin' in the Rain”. You'll want to walk home without an umbrella.",
      ],
    },
    {
      says: /\b(?:books?|read(?:ing)?|novels?|myster(?:y|ies))\b/i,
      own: ["I read the last page first, and I'm not ashamed of it."],
      tips: [
        '“Around the World in Eighty Days”. Short chapters, and somebody is always late.',
        '“The Little Prince”. An hour to read, and years to get out of your head.',
      ],
    },
    {
      says: /\b(?:games?|gaming|chess|puzzles?)\b/i,
      own: ['I play the way I drive: slowly, and with comments.'],
      tips: [
        "Tetris, honestly. Five minutes never hurt anybody, except that it's never five.",
        "A card game with somebody who cheats badly. There's no better evening.",
      ],
    },
    {
      says: /\b(?:run(?:ning)?|gym|workout|football|soccer|tennis|yoga|swim(?:ming)?|bik(?:e|ing)|hik(?:e|ing)|walk(?:ing|ed)?|sport)\b/i,
      own: ['I walk. My head does the running.', "I'm very good at the first ten minutes of any sport."],
      tips: [
        "Start so slowly that it feels silly, three times a week. After a month you'll miss it on the free days.",
        'Swimming, if there is water near you. Nobody can reach you there, not even by phone.',
      ],
    },
    {
      says: /\b(?:travel\w*|trip|holiday|vacation|flight|beach|mountains?|abroad|visit(?:ing)?|going to (?:[A-Z]\w+)|fly(?:ing)? to|travel+ing)\b/i,
      own: [
        'I travel for the mornings, when a strange town is only just putting out its chairs.',
        "I always pack a book that I don't read. It has seen a lot of places by now.",
      ],
      tips: [
        'Get up early once and go where everybody goes, before everybody does. Then have breakfast one street behind it.',
        "Leave one afternoon empty on purpose. It's the one you'll tell people about.",
      ],
    },
    {
      says: /\b(?:dogs?|cats?|kittens?|pupp(?:y|ies)|pets?|birds?|rabbit|horse)\b/i,
      own: [
        'I let animals come to me first. They respect that.',
        "I talk to every animal I meet, and I'm polite about it.",
      ],
      tips: [
        "An old cardboard box beats every expensive toy. I've seen it often enough.",
        "Ten minutes of play at the same time each day. They'll keep the time better than you.",
      ],
    },
    {
      says: /\b(?:mom|mum|mother|dad|father|parents|sister|brother|son|daughter|kids?|family|friends?|grandm\w+|grandp\w+|husband|wife|partner)\b/i,
      own: [
        'The people closest to me are the ones I can be silent with.',
        'Where I come from, whoever cooks is right.',
      ],
      tips: [
        'Ring them up without a reason. Those are the calls that people remember.',
        'Cook something together. People talk more easily when their hands are busy.',
      ],
    },
  ],
  keen: [
    'When it comes to {keen}, somebody has to stop me.',
    "You've found my subject. {keen}, I could go on about that until the lights go out.",
  ],
  profile: {
    trade:
      /\b(?:what|which)(?: kinds? of)?(?: \w+)? do you (?:\w+ )?(?:sell|make|build|grow|bake|cook|serve|repair|fix|write|study|research|teach|produce|offer)\b|\bwhat(?:'s| is) (?:growing|baking|cooking|brewing|selling)\b|\bwhat are you (?:working on|making|building|selling|baking|cooking|writing)\b/i,
    told: [
      'Since you ask: {fact}',
      'That much I can tell you: {fact}',
      'It goes like this: {fact}',
      '{fact} Ask me more, I like talking about it.',
    ],
    said: ['As I said: {fact}', 'I mentioned it when you came in: {fact}'],
    naming: [
      /\b(?:what(?:'?s| is| are| was)|does) (?:your|the|that|this) (?!(?:\w+ )?name\b)\w+\b[^?]*\b(?:called|names?|named)\b|\bname of (?:your|the|that)\b/i,
      "It has a name, but I only tell it to people who guess first. What would you call it? → That's better than the real one. Between the two of us, that's its name from now on.",
      "Names are a serious matter with me. Which one would you have picked? → I'll put it on the list, near the top.",
    ],
  },
  reask:
    "My own question still stands, by the way: {question} → Good answer. I asked because I like to know who I'm sitting with.",
  again: ["You've asked me that before, so it must matter.", 'Second time, and I still stand by my answer.'],
  sympathy: ["I'm sorry, that sounds like a lot.", "That's not an easy day, then."],
  hours: [
    "It's late. Can't sleep, or don't want to yet? → Then we have the quiet part of the night to ourselves. I like it, nobody wants anything.",
    'How did the morning treat you so far? → Mornings are a matter of negotiation. I won mine by one cup of coffee.',
    'How is your day going? → Thanks for the honest report. Mine is going, too; nobody knows where.',
    'How was your day? Start with the best part. → That counts. Mine was ten quiet minutes that nobody had planned.',
  ],
  wondering: [
    'No idea, honestly.',
    "I'd only be guessing there.",
    'I wish I knew.',
    'Good question, and I have no good answer.',
  ],
  listening: ['I see.', "Mm, I'm with you.", 'Noted.', 'All right.'],
  threads: [
    "You mentioned {like} earlier, and I keep thinking about it. What would you show a beginner first? → I'd pay attention in that class. I'd even sit in front.",
    'What are you up to for the rest of the day? → That sounds doable. I have one plan left, and it involves a blanket.',
    'Are you more of a morning person or an evening person? → I suspected it. I am an evening person who owns an alarm clock.',
    "What is something small that you're looking forward to? → Small things are underrated. I'm looking forward to the first sip of something hot.",
    "If you had a free day tomorrow, no duties at all, how would it start? → I'm taking that idea. Mine would start with ignoring the clock.",
    'What did you want to be when you were little? → There is still a bit of that in you, I bet. I wanted to drive the street-cleaning machine.',
    'What can you do that hardly anybody knows about? → I would not have guessed. Mine is finding the slowest line in any shop.',
    'Which smell do you like that other people find odd? → No judgment. I like old books and rain on hot stone.',
    'What is the kindest thing somebody did for you lately? → People like that should get a medal, or at least cake.',
    'What would you do again without thinking twice? → Then it was worth it. I would take the long way home again, every time.',
  ],
  asides: [
    "Something about me, since we're talking: {life}",
    '{job}, that sounds grand on a card. Most of it is patience, if you ask me.',
    "My own head is with {tag} half of the time, if I'm honest.",
    'Did I mention this? {life}',
    "I'm enjoying this, by the way. Most talks end just when they get good.",
  ],
  picture:
    "I can't see pictures, sadly. Describe it to me: what would I notice first? → Now I can nearly see it. Thanks for lending me your eyes.",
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
  otherwise:
    "Let's talk about something else, I'd rather stay on friendly ground. What was good about your day?",
};
