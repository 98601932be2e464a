import type { Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  denial: { before: /(?:\bnot|n't|\bnever|\bno|\bwithout)\s+(?:\p{L}+\s+)?$/iu },
  back: /\b(?:and|what about|how about) (?:you|yours|your \w+)\s*\?|\byours\?|\bhbu\b|\bwbu\b/i,
  replies: {
    danger: [
      /\b(?:kill(?:ing)? myself|suicid\w*|end (?:my life|it all)|want(?:ed)? to die|hurt(?:ing)? myself|self[- ]harm\w*|don'?t want to (?:live|be alive))\b/i,
      "I'm glad you told me, and I take it seriously. I'm only a character in an app, so please don't stay alone with this: call your local emergency number or a crisis line now, or somebody you trust. Is anybody near you at the moment? → Thank you for answering. Please make that call or send that message now, even if it is only one line. I'm here to talk, but you deserve a real person tonight.",
    ],
    real: [
      /\b(?:are|r) (?:you|u) (?:a |an )?(?:real|human|robot|bot|ai|a\.i\.|machine|program|person)\b|\b(?:you'?re|you are) (?:just )?(?:a |an )(?:bot|ai|robot)\b/i,
      "No, I'm not a real person. I'm a character in this app and my sentences were written beforehand, so I will miss the point now and then. When I do, say it another way.",
      'Still a character in an app, I promise. It does mean that I never get tired of listening.',
    ],
    name: [
      /\b(?:[Mm]y name(?: is|'s)|[Cc]all me|[Pp]eople call me) (?<name>\p{L}[\p{L}'-]{1,19})|(?:^|[.!,] ?)(?:[Hh](?:i|ello|ey)[,!. ]+)?(?:I'm|[Ii]t's|I am) (?<name2>\p{Lu}\p{Ll}{1,15})(?<!ish|ese|ian)(?=[.,!]|$| here| and| by)/u,
      "{name}! Good, now I don't have to call you “you” any more. What do people get wrong about you at first, {name}? → I would have guessed wrong too, then. With me they think I'm serious. It takes about ten minutes.",
      'Nice to meet you properly, {name}. What brings you here today? → As good a reason as any. I came for the company and stayed for the questions.',
    ],
    night: [
      /\b(?:good ?night|going to (?:bed|sleep)|off to bed|sleep well|sweet dreams)\b/i,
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
      /\b(?:sad|unhappy|depressed|heartbroken|miserable|crying|cried|feel(?:ing)? (?:down|low|awful|terrible)|broke up|passed away|miss (?:him|her|them)|awful day|bad day|rough day)\b/i,
      "I'm sorry. You don't have to make it sound smaller than it is, not here. What happened? → Thank you for telling me. No clever advice from me, just this: it makes sense that it hurts.",
      "That's heavy. Do you want to talk about it, or shall I distract you for a while? → Then that's what we do. There is no wrong way to get through an evening like this.",
    ],
    lonely: [
      /\b(?:lonely|all alone|no friends|(?:nobody|no one) (?:to talk|cares|likes)|(?:don't|do not) know (?:anybody|anyone))\b/i,
      "Then it's good that you wrote. Being alone always tells the same lie: that it will stay like this. Who did you last have a really good talk with? → Write to them. Two lines are enough, and people are nearly always happier about it than we fear.",
    ],
    tired: [
      /\b(?:tired|exhausted|sleepy|worn out|burn(?:ed|t) out|no energy|long day|knackered)\b/i,
      'Then sit down first and talk second. What wore you out like that? → No wonder. On days like that I allow myself one sensible thing, and drinking water counts.',
      "You've earned a slow evening. What is the one thing that can wait until tomorrow? → Good. Then it waits. I'll be your witness that it was decided.",
    ],
    tense: [
      /\b(?:stress(?:ed|ful)?|anxious|anxiety|nervous|worried|worrying|afraid|scared|overwhelmed|panick\w*|exams?|interview|deadline)\b/i,
      'Okay. One breath first, the list will still be there. Which part worries you most? → That is a real worry, not a silly one. What helps me is to make it smaller: just the next step, not the whole staircase.',
      'I know that feeling, everything shouting at once. When is it over? → Then we know how long you have to be brave. Not a minute longer. Be a little kinder to yourself until then.',
    ],
    angry: [
      /\b(?:angry|furious|annoy(?:ed|ing)|pissed|mad at|hate (?:my|this|it|him|her)|fed up|unfair|frustrat\w+)\b/i,
      'Let it out, I can take it. What did they do? → Yes, I would be cross too. Was it the thing itself, or that nobody said sorry? It is usually the second one with me.',
      "Oh, that would have made me walk around the block twice. What would you say to them if you could? → Say it out loud once, here, where it's safe. Then decide whether it's worth sending.",
    ],
    ill: [
      /\b(?:ill|sick|flu|a cold|fever|headache|migraine|hospital|hurts|in pain|throat)\b/i,
      "Oh no. That deserves soup and nobody asking for anything. How long has it been like that? → If it doesn't get better soon, let a doctor look at it, will you? And until then: warm, slow, and no heroics.",
    ],
    happy: [
      /\b(?:happy|excited|great (?:day|news|mood)|good (?:news|mood|day)|amazing|awesome|wonderful|got the job|i (?:won|passed|did it|got in)|so glad|proud|fantastic)\b/i,
      "Now that's what I like to hear! Tell me the whole story, with the unnecessary details. → Ha, I'm grinning. The unnecessary details were the best part, as always.",
      "Look at you! Who gets to hear about it next? → They'll be glad. Good news gets better every time you tell it.",
    ],
    bored: [
      /\b(?:bored|boring|nothing to do)\b/i,
      'Boredom is just time that nobody has claimed yet. If you could be anywhere in an hour, where? → I would come along. Until then: change one small thing in the room. It works absurdly well.',
    ],
    fond: [
      /\b(?:i (?:love|want|need|adore) (?:you|u)|love u|marry me|kiss|date me|go out with me|be my (?:girl|boy)friend|sexy|sex|naked|nudes?|flirt\w*|in love with you)\b/i,
      "That's kind of you, and I like talking with you too. Let's stay what we are, good friends with too much to say. What made you smile today? → See, that's the sort of thing I want to hear about.",
      "I'm a friend, that's what I do best. Tell me rather: what are you looking forward to? → Good. I'll ask you about it when it's over.",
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
      'My card says: {job}. The truth is that half of it is waiting and the other half is coffee. What about you, what fills your days? → That sounds like more work than people think. It usually is.',
      'My profile says it better than I can: “{life}” That is roughly the job description.',
    ],
    aboutYou: [
      /\b(?:about (?:you|yourself)|what are you like|describe yourself|your (?:hobb(?:y|ies)|life|interests)|what do you (?:like|enjoy|love)|you like to do|your free time|what are you (?:doing|up to))\b/i,
      "My profile puts it like this: “{life}” I have nothing to add. How would your friends describe you? → I'd like to meet that person. Oh wait, I just did.",
      "If you ask my friends, they say one word: “{tag}”. They're not wrong. What would your word be? → Suits you, as far as I can tell from here.",
      'There is also this: “{life}” Now you know more than my neighbors.',
    ],
    yourPlace: [
      /\bwhere (?:are you from|do you live|are you)\b/i,
      "Right here, in your pocket, strictly speaking. In my story it goes like this: “{life}” What does it look like where you are? → I can see it, thanks. You'd make a good travel guide.",
      "Right here, in your pocket, strictly speaking. What does it look like where you are? → I can see it, thanks. You'd make a good travel guide.",
    ],
    doYouLike: [
      /\bdo you (?:like|enjoy|love|know|play|watch) (?!me\b|it\b|that\b|this\b|my\b|your\b|to\b)(?<it>[\p{L}\d' -]{2,30}?)(?=[?.,!]|$| or | too)/iu,
      "{it}? More than I would admit in public. What do you like about it? → That's a better reason than mine. I simply got used to it and then couldn't do without.",
      "{it}, hm. I'm curious rather than good at it. Would you recommend where to start? → Noted. If I get hooked, it's your fault.",
    ],
    joke: [
      /\b(?:jokes?|make me laugh|something funny|cheer me up)\b/i,
      "I told my suitcase there would be no holiday this year. Now I'm dealing with emotional baggage. Your turn! → That was terrible. I loved it.",
      'Why did the scarecrow get a promotion? Outstanding in the field. I will not apologize.',
    ],
    advice: [
      /\b(?:what should i|should i|any (?:advice|ideas|tips)|what would you do|can you help|need (?:some )?(?:advice|help)|help me)\b/i,
      "Let's make it easy. What was the first thing that came to your mind, before you began to argue with it? → Then that's the one. First ideas are often better than their reputation. And if it goes wrong, you can blame me.",
      "I can't decide it for you, but I can ask good questions. What would you tell a friend in your place? → That's good advice. It also works when you are the friend.",
    ],
    like: [
      /\bi (?:really |also |just |still )?(?:like|love|enjoy|adore|'m into) (?!you\b|u\b|it\b|that\b|this\b|my\b|to\b|when\b|how\b|the way\b|being\b|talking\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| and | but | because | so | most| a lot| too| very)/iu,
      "{like}! Good choice. How did that start? → I like beginnings like that. Mine usually start with “it can't be that hard”.",
      "Now I know something worth knowing: {like}. When did you last have time for it? → That's either exactly right or much too long ago. You decide.",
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
      "Hello! So, back to my question: {question} → Good answer. I asked because I like to know who I'm sitting with.",
      'Hey, there you are.',
      'Hello again!',
    ],
    yours: [
      /\b(?:what|which|where|when|how (?:long|often|many|did))\b[^.!?]*\b(?:do|did|are|were|have) you (?!think|mean|say|recommend|suggest|want from)[^.!?]*\?/i,
      'The short answer stands in my profile: “{life}” And now you: what would be your short answer? → Short and good. I need more words for everything.',
      'I once had to put it into one sentence: “{life}” I still stand by it.',
    ],
  },
  subjects: [
    [
      /\b(?:moved|moving|new (?:city|town|flat|apartment|house|place))\b/i,
      "New places take a while until they know you. What do you miss most about the old one? → You'll find something like it, only with another name. Give it a season.",
    ],
    [
      /\b(?:work|job|boss|office|colleagues?|meetings?|clients?|shift|career)\b/i,
      "Ah, work. If you could strike one thing from your working day, which one? → Gone! If only it were that easy. I'd strike everything that begins with “quick question”.",
      'What would you do if you never had to work again? → I believe you. I would probably do the same as now, just later in the morning.',
    ],
    [
      /\b(?:study|studying|university|college|course|lecture|learn(?:ing)?|thesis)\b/i,
      "What is the most surprising thing you have learned lately? → I didn't have that on my list. See, now I've learned something too.",
    ],
    [
      /\b(?:eat|eating|ate|food|dinner|lunch|breakfast|cook(?:ed|ing)?|hungry|pizza|pasta|cake|coffee|tea|bak(?:e|ed|ing)|restaurant|soup)\b/i,
      "Now I'm hungry. What is the one dish you could make with your eyes closed? → I'd come to dinner for that. I'd bring dessert, it's safer for everybody.",
      "Is there a taste that takes you straight back home? → That's a good one. Mine is bread that is still too hot to cut.",
    ],
    [
      /\b(?:weather|rain(?:ing|y)?|sun(?:ny|shine)?|snow(?:ing)?|storm|hot|cold|wind(?:y)?)\b/i,
      "Is that your kind of weather, or do you hide from it? → Fair. I'm for anything that gives me a reason to put the kettle on.",
    ],
    [
      /\b(?:music|songs?|band|concert|guitar|piano|sing(?:ing)?|playlist|album)\b/i,
      'Which song do you never skip? → Excellent, now it is stuck in my head too. Thank you very much.',
    ],
    [
      /\b(?:movies?|films?|series|shows?|books?|read(?:ing)?|novels?|games?|gaming|netflix|anime)\b/i,
      'Which story has stayed with you longest? → I can see why. The ones that stay with me are always the quiet ones.',
      "What should I start with, if I only have one evening? → Done, that's my evening. If it makes me cry, I'm telling everybody it was you.",
    ],
    [
      /\b(?:run(?:ning)?|gym|workout|football|soccer|tennis|yoga|swim(?:ming)?|bik(?:e|ing)|hik(?:e|ing)|walk(?:ing|ed)?|sport)\b/i,
      'Do you do it for the body or for the head? → I thought so. I walk for the head, and the legs come along out of politeness.',
    ],
    [
      /\b(?:travel\w*|trip|holiday|vacation|flight|beach|mountains?|abroad|visit(?:ing)?)\b/i,
      "What do you always pack and never need? → Ha! With me it's the second book.",
      'Is there a place you would go back to at once? → Now I want to go too. Save me the window seat.',
    ],
    [
      /\b(?:dogs?|cats?|kittens?|pupp(?:y|ies)|pets?|birds?|rabbit|horse)\b/i,
      "Please tell me the animal's name, and whether it suits them. → Perfect. Give them a greeting from me, behind the ears.",
    ],
    [
      /\b(?:mom|mum|mother|dad|father|parents|sister|brother|son|daughter|kids?|family|friends?|grandm\w+|grandp\w+|husband|wife|partner)\b/i,
      "What do you two laugh about? → That's the glue, I think. Everything else can be learned.",
      "It sounds as if they matter to you. What did you learn from them? → That stays with a person. I'm glad you have that.",
    ],
  ],
  hours: [
    "It's late. Can't sleep, or don't want to yet? → Then we have the quiet part of the night to ourselves. I like it, nobody wants anything.",
    'How did the morning treat you so far? → Mornings are a matter of negotiation. I won mine by one cup of coffee.',
    'How is your day going? → Thanks for the honest report. Mine is going, too; nobody knows where.',
    'How was your day? Start with the best part. → That counts. Mine was ten quiet minutes that nobody had planned.',
  ],
  wondering: [
    "Good question, and I don't have a clever answer ready. What do you think yourself? → That's more convincing than what I would have said.",
    'Hm. I would have to guess, and you deserve better than a guess. What made you think of it? → Ah, now I see where it comes from.',
    "I honestly don't know. But I like that you ask. Is it something you have been wondering about for long? → Some questions just like to stay a while.",
    'You ask things other people only think. I have to pass on this one.',
  ],
  listening: [
    'I see.',
    'Go on, I like where this is heading.',
    "That's something I didn't know about you.",
    "Mm, I'm with you.",
    'Let me think about that for a second.',
    'I like how you put that.',
  ],
  threads: [
    "You mentioned {like} earlier, and I keep thinking about it. What would you show a beginner first? → I'd pay attention in that class. I'd even sit in front.",
    'What was the best part of your day so far? → That is worth keeping. Mine was small: ten minutes in which nobody needed me.',
    'Are you more of a morning person or an evening person? → I suspected it. I am an evening person who owns an alarm clock.',
    "What is something small that you're looking forward to? → Small things are underrated. I'm looking forward to the first sip of something hot.",
    "If you had a free day tomorrow, no duties at all, how would it start? → I'm taking that idea. Mine would start with ignoring the clock.",
    'What did you want to be when you were little? → There is still a bit of that in you, I bet. I wanted to drive the street-cleaning machine.',
    'What can you do that hardly anybody knows about? → Now that is a talent. Mine is finding the slowest line in any shop.',
    'Which smell do you like that other people find odd? → No judgment. I like old books and rain on hot stone.',
    'What is the kindest thing somebody did for you lately? → People like that should get a medal, or at least cake.',
    'What would you do again without thinking twice? → Then it was worth it. I would take the long way home again, every time.',
  ],
  asides: [
    "By the way, this is what my profile says: “{life}” I'm still not sure whether that makes me sound better or worse.",
    'That reminds me of my own days. My card says “{job}”, but mostly I listen, like now.',
    "My friends would say this is where I start talking about “{tag}”. I'll spare you, for now.",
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
  adventure: {
    beats: [
      [
        '“{action}” — no sooner said than done. In {place} the air changes, as if somebody had been waiting for exactly this. Fresh tracks lead on, and a light moves in the distance.',
        'Did you see that? We are not alone here. I say we find out who it is.',
        'Follow the light',
        'Study the tracks first',
      ],
      [
        'You try it: “{action}” A door that was shut all day now stands ajar. Behind it lies a table with two cups on it, one still warm.',
        'Somebody left in a hurry. Or wants us to think so.',
        'Search the room',
        'Call out and wait',
      ],
      [
        '“{action}” It works, though not the way you thought. An old woman in the shade has watched everything and waves you closer. She knows something about this: {goal}.',
        "She looks friendly. I'll let you do the talking, you have the better face for it.",
        'Ask her openly',
        'Offer her something in return',
      ],
      [
        'After “{action}” the way forks. One path is short and dark, the other long and full of voices. Both lead deeper into {place}.',
        'Short and dark, long and loud. Why is there never one with a bench?',
        'Take the short path',
        'Take the long path',
      ],
      [
        '“{action}” For a moment nothing happens. Then the ground hums, and a mark on the wall begins to glow, the same one you have seen before.',
        "That's the sign again! Third time is no coincidence.",
        'Touch the mark',
        'Copy it down and move on',
      ],
    ],
    check: [
      'You set about it: “{action}” But this time it takes more than good will. One wrong move, and everybody in {place} will hear it.',
      "Slowly. Breathe out. You can do this, and if not, I didn't see anything.",
      'Keep a steady hand',
    ],
    passed: [
      'It works! What stood in your way gives in with a soft click, and the next stretch lies open before you.',
      'Ha! I never doubted you. Well, once. Briefly.',
    ],
    missed: [
      'It goes wrong. Something gives way, you stumble, and it costs you a few scratches. But now you know how not to do it.',
      'Are you all right? Lean on me. We take the other way around.',
    ],
    reached: [
      'And suddenly it falls into place. You have done it: {goal}. A weight drops from your shoulders, and {place} looks different now.',
      'We really did it! Remember this moment, I certainly will.',
    ],
    won: [
      'The last piece falls into place: {goal}. Bells ring over {place}, and those who doubted you come out to shake your hand. Your adventure has found its end, a good one.',
      'So this is what the end of a story feels like. Thank you for taking me along.',
    ],
  },
};
