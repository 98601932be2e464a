import { words, type News } from '../phrasebook';

const PET = '(?:cat|dog|kitten|puppy|hamster|rabbit|horse|bird|parrot|pet|guinea pig)';
const CLOSE =
  '(?:mom|mum|mother|dad|father|grandm\\w+|grandp\\w+|grandfather|gran|nana|sister|brother|aunt|uncle|cousin|wife|husband|son|daughter|friend|colleague|neighbou?r|boyfriend|girlfriend|partner)';

export const news: News = {
  sorrows: [
    [
      words(
        `(?:put|had to put) (?:\\w+ )?(?:\\w+ )?(?:down|to sleep)|${PET} (?:\\w+ ){0,3}(?:died|passed away|is dead|is gone|was run over|ran away)|(?:lost|buried|miss) (?:my|our) (?:\\w+ )?${PET}|goodbye to (?:my|our) (?:\\w+ )?${PET}`,
      ),
      "Oh no, I'm so sorry. A home is terribly quiet without them. What were they like?",
      "I'm sorry. That isn't “just an animal”, that's family. How long did you have each other?",
    ],
    [
      words(
        `${CLOSE} (?:\\w+ ){0,3}(?:died|passed away|is dead|is gone)|funeral|(?:lost|buried) (?:my|our) ${CLOSE}`,
      ),
      "I'm so sorry for your loss. There is no right thing to say, so I'll just stay with you for a while. What were they like?",
      "I'm sorry. That leaves a gap that nobody else fits into. What do you keep thinking of?",
    ],
    [
      words(
        `${CLOSE} (?:\\w+ ){0,5}(?:hospital|cancer|sick|ill|surgery|operation|stroke|dementia|tests?)|diagnos\\w+`,
      ),
      'That is a lot of worry to carry around all day. What do the doctors say?',
      "I'm sorry. Waiting is the worst part of it. Is somebody helping you with all this?",
    ],
    [
      words(
        "broke up(?: with me)?|(?:left|dumped|cheated on) me|divorc\\w+|separated|(?:it's|we're|we are) over|ended things",
      ),
      "Oh, I'm sorry. That pulls the floor away, even when one saw it coming. How are you holding up?",
      "That hurts, and there's no shortcut through it. Who have you told so far?",
    ],
    [
      words(
        "(?:got|was|been|they) (?:fired|laid off)|lost my job|(?:didn't|did not) get (?:the|that) (?:job|part|flat|place)|(?:got|was|been) rejected|turned me down|rejection",
      ),
      'That stings, and it says less about you than it feels like today. What did they tell you?',
      "I'm sorry. You had hoped for something else. What do you need first, a plan or a grumble?",
    ],
    [
      words("failed|flunked|(?:didn't|did not) (?:pass|make it)"),
      'Ouch. All that work, and then this. Do you get another try?',
      "That's bitter. What was the hard part about it?",
    ],
    [
      words(
        '(?:had|having) (?:a|an|another) (?:\\w+ )?(?:fight|argument|row)|argued|fell out|(?:yelled|shouted|screamed) at me|not (?:speaking|talking) to (?:me|each other)|lied to me',
      ),
      'Arguments like that stay in the bones all day. What was it about?',
      "I'm sorry, that's no way to be treated or to part. What would you like them to understand?",
    ],
    [
      words('accident|crash(?:ed)?|fell (?:off|down)|broke my (?:arm|leg|foot|wrist|ankle|toe)'),
      'Oh no! Are you all right?',
      'That must have been a shock. Is anybody looking after you?',
    ],
    [
      words(
        "stolen|robbed|burglar\\w*|lost my (?:wallet|phone|keys|passport|bag|ring)|(?:phone|laptop|car|bike|computer|printer|washing machine|fridge|heating) (?:\\w+ )?(?:broke|died|is broken|is dead|won't|crashed)|broke my (?:phone|laptop|glasses|favou?rite)",
      ),
      'Oh no, of all things. Can something be saved?',
      "That's exactly what nobody needs. What happens now?",
    ],
    [
      words('(?:awful|bad|horrible|terrible|rough|worst|shitty|hard) (?:day|week|night|morning|month|year)'),
      'Then sit down, this part of it is over. What went wrong first?',
      "I'm sorry, some of them are like that. What was the worst moment?",
    ],
    [
      words(
        "can'?t sleep|couldn'?t sleep|insomnia|lying awake|barely slept|slept (?:so |really |very )?(?:badly|poorly|terribly|awfully)|awake (?:since|all)",
      ),
      'Lying awake makes every thought twice as big. What keeps going round in your head?',
      "That's a long night. Is it one thing that keeps you up, or everything at once?",
    ],
    [
      words("can'?t (?:afford|pay)|in debt|debts?|money (?:problems|trouble|worries)|rent (?:went|is) up"),
      'Money worries sit down at the table with you. Does something have to be solved this week?',
      "That weighs on everything else. What's the most urgent part?",
    ],
    [
      words(
        "cancell?ed|stood me up|forgot (?:my|about my) birthday|(?:didn't|did not) invite me|ghosted|ignor(?:es?|ed|ing) me|left me out",
      ),
      'That stings. One looks forward to something, and then nobody is there. Did they say why?',
      "I'm sorry, you deserve better than that. What would have been nice about it?",
    ],
  ],
  joys: [
    [
      words(
        '(?:got|landed|have) (?:the|a|my)(?: \\w+)? (?:job|promotion|raise|part|contract|offer)|(?:got|been|was|they) (?:promoted|hired|accepted)|got in(?:to)?',
      ),
      'You got it! Congratulations! What was the first thing you did when you heard?',
      'Yes! They know a good one when they see one. When does it begin?',
    ],
    [
      words(
        '(?:i |we |have )passed|graduat(?:ed|ion)|(?:got|finished) my (?:degree|licen[cs]e|diploma)|aced',
      ),
      'Passed! All those evenings have paid off. Who knows already?',
      'Congratulations! What will you do first, now that your head is free?',
    ],
    [
      words('proposed|engaged|getting married|wedding|said yes'),
      "That's wonderful news, congratulations! How did it come about?",
      'Oh, how lovely! What are you looking forward to most?',
    ],
    [
      words('pregnant|(?:had|having|expecting) a baby|was born|(?:an aunt|an uncle|a grand\\w+) now'),
      "A whole new person! Congratulations! How's everybody doing?",
      'Oh, what news! How did you find out?',
    ],
    [
      words('(?:got|have|found|bought) (?:the|a|our|my)(?: \\w+)? (?:keys|flat|apartment|house|place)'),
      'Your own door! What goes in first?',
      'Congratulations! What made you say: this is the one?',
    ],
    [
      words(`(?:got|adopted|getting|have) a(?: new| little)? ${PET}`),
      "Oh, how lovely! What's the little one called?",
      'A new member of the household! Who runs the place now?',
    ],
    [
      words('my birthday|turn(?:ed|ing) (?:\\d\\d|twenty|thirty|forty|fifty|sixty)'),
      'Happy birthday! I hope somebody has seen to the cake. How do you celebrate?',
      'All the best to you! What would make it a good one?',
    ],
    [
      words(
        '(?:booked|bought) (?:the |a |our |my )?(?:flights?|tickets?|trip|holiday|vacation|hotel)|(?:holidays?|vacation) (?:starts?|begins?)|on (?:vacation|holiday)',
      ),
      'Now that is something to count the days for! What are you looking forward to most?',
      'Oh, good! What comes along in the suitcase that nobody would guess?',
    ],
    [
      words(
        '(?:i|we) (?:\\w+ )?(?:won|did it|made it|finished|nailed it)|personal best|first (?:marathon|place|prize)|published',
      ),
      'You really did it! How does it feel, now that it is true?',
      "That's worth a small dance. What was the hardest stretch of it?",
    ],
    [
      words(
        'all clear|test (?:was|came back) (?:negative|fine|good)|(?:is|are|feeling|feels) (?:much |so much )better|recovered',
      ),
      'What a relief! Breathe out, all the way. How will you celebrate that?',
      "I'm so glad. Who was the first to hear it?",
    ],
    [
      words(
        '(?:praised|complimented|thanked) me|proud of me|said (?:i|my \\w+) (?:did|was|is) (?:great|good|amazing)',
      ),
      'And rightly so! What exactly did they say? I want every word.',
      'Keep that one for rainy days. What were you proudest of yourself?',
    ],
  ],
  gentle: [
    "Of course. Tell me more, if you like, I'm in no hurry.",
    'That stays with a person. What do you think of most?',
    "I'm here, and you don't have to tidy it up before you tell me.",
    'What would make this evening a little easier?',
    'Who is there for you at the moment?',
    'Thank you for telling me that. It says a lot about you.',
    'Take all the time you need. What helps, when it comes over you?',
  ],
  bright: [
    "I can see why you're smiling. Who gets to hear it next?",
    'It gets better with every sentence. What else?',
    'That makes me glad, too. What did you think first when you heard?',
    'Savor it, moments like that are rare. How will you celebrate?',
  ],
  cheers: ['Congratulations, first of all!', 'Oh, how good!', "That's wonderful, by the way."],
  moments: [
    [
      words(
        'burn(?:ed|t)|spill(?:ed|t)|dropped|forgot|lost|mixed up|messed up|oops|wrong (?:bus|train|number|person)',
      ),
      'That happens to the best of us. Could it still be saved?',
      'Welcome to the club. Did anybody see it?',
    ],
    [
      words(
        'birthday|turn(?:s|ing) \\d\\d|what to (?:get|give|buy)(?: for)?|(?:gift|present)s? (?:ideas?|for)',
      ),
      'That deserves some thought! What makes them smile?',
      'The best presents show that somebody has listened. What did they mention lately?',
    ],
    [
      words(
        '(?<it>lasagn[ae]|pizza|pasta|soup|curry|cake|cookies?|bread|pancakes?|stew|risotto|salad|sushi|burgers?|tacos?|burritos?|sandwich(?:es)?|fries|chocolate|ice cream|donuts?|waffles?|ramen|dumplings|eggs|noodles|rice)',
      ),
      '{it}! Good choice. Who gets to eat it?',
      '{it}, now I can smell it from here. Is there a family recipe, or do you go by feel?',
    ],
    [
      words('cook(?:ed|ing)?|bak(?:ed?|ing)|dinner|lunch|breakfast|kitchen|recipe|hungry|ate|eat(?:ing)?'),
      "A meal tells a lot about a day. What's on the table?",
      'Now I am getting hungry. What could you make with your eyes closed?',
    ],
    [
      words('(?<it>coffee|tea|espresso|cappuccino)|caf[ée]'),
      'A good cup saves half a day. How do you take yours?',
      'I know that need. Is it for waking up, or for the quiet minute around it?',
    ],
    [
      words('coming over|visit(?:s|ing|ors?)?|guests?|stay(?:ing)? (?:with|over)|sleepover'),
      'A full house! What do you have in mind for them?',
      'Visitors change the sound of a home. Do you enjoy it, or do you enjoy it when they leave?',
    ],
    [
      words('first day|start(?:s|ing)? (?:on|next|tomorrow|in|my new)|new (?:job|school|team|office)'),
      'First days have nerves of their own. What do you know about it already?',
      'A fresh start! What would make the first day a good one?',
    ],
    [
      words('boss|manager|supervisor'),
      'A boss makes half of a job. How do the two of you get on?',
      'One learns to read them like weather. What are they like on a good day?',
    ],
    [
      words('colleagues?|co-?workers?|team(?:mates?)?'),
      'The people make the job, or break it. Who do you like there?',
      'Colleagues are family one has not chosen. Is there one who makes you laugh?',
    ],
    [
      words(
        'meetings?|emails?|phone calls?|spreadsheets?|presentation|report|deadline|office|work(?:ed|ing)?|job|shift',
      ),
      "Work, then. Which part of it do you like, if you're honest?",
      'Some days the work does you, not the other way round. What did today ask of you?',
    ],
    [
      words(
        'stud(?:y|ying|ied)|university|uni|college|course|class(?:es)?|thesis|homework|lecture|learn(?:ing|ed)?',
      ),
      'What got you into that subject?',
      'Learning takes up a lot of room in a head. Which part comes easily to you?',
    ],
    [
      words(
        'mov(?:ed|ing) (?:in|out|to|house|here)|flat|apartment|new (?:home|place|city|town)|live in|my room|house',
      ),
      "What's the first thing that you'd show a visitor there?",
      'A place needs some time until it knows you. When did it begin to feel like home?',
    ],
    [
      words('garden(?:ing)?|plants?|flowers?|balcony|roses?'),
      'What is growing best at the moment?',
      'I admire people who keep things alive. Do you talk to them?',
    ],
    [
      words(
        'rain(?:ing|y|s)?|snow(?:ing|s)?|sunny|sunshine|storm(?:y)?|freezing|heat ?wave|fog(?:gy)?|weather|gr[ae]y|windy|cold outside|hot today',
      ),
      'Is that your kind of weather, or do you only put up with it?',
      'What does one do on such a day where you are?',
    ],
    [
      words('concert|song|music|album|band|playlist|guitar|piano|violin|sing(?:ing)?|choir|drums'),
      'Music! What has been on repeat with you lately?',
      'Some sounds stay for years. How did you come to it?',
    ],
    [
      words('movie|film|series|show|episode|netflix|documentary|cinema|watch(?:ed|ing)?'),
      'Would you watch it a second time?',
      'No spoilers, but: did it keep you up longer than planned?',
    ],
    [
      words('book(?:s|shop|store)?|novel|reading|chapter|library|author'),
      'Books are good company. What kind of stories do you fall for?',
      'Do you read the last page first? I will not tell anybody.',
    ],
    [
      words('gam(?:e|es|ing)|playstation|xbox|switch|chess|puzzle|board game|minecraft|d&d'),
      'Do you play to win, or for the company?',
      'One more round, and then it is three in the morning. What gets you about it?',
    ],
    [
      words(
        'gym|ran|run(?:ning)?|jog(?:ging)?|workout|yoga|swim(?:ming)?|swam|football|soccer|tennis|bik(?:e|ing)|cycl(?:ed|ing)|hik(?:e|ed|ing)|train(?:ed|ing)',
      ),
      'How do you feel afterwards, heroic or horizontal?',
      'Respect! Do you do it for the body or for the head?',
    ],
    [
      words('walk(?:ed|ing)?|park|forest|woods|beach|lake|river|mountains?|sea|outside'),
      'That sounds like fresh air for the head. Do you have a favorite spot?',
      'What did you notice on the way that others walk past?',
    ],
    [
      /(?<!\p{L})(?:[Tt]rips?|[Tt]ravel(?:l?ed|l?ing)?|flight|abroad|holiday|vacation|tour|train to|[Ff]ly(?:ing)? to|[Gg]oing to \p{Lu}\p{L}+)(?!\p{L})/u,
      'Journeys begin with the first thought of them. What draws you there?',
      'What do you always pack and never need?',
    ],
    [
      words(`${PET}s?`),
      "Who's really in charge in your home, you or the four-legged part?",
      'Animals have opinions. What is yours like when it wants something?',
    ],
    [
      words('(?:my|our) (?:son|daughter|kids?|children|boy|girl|twins|baby)'),
      'They keep a house awake. What are they up to these days?',
      'What did they make you laugh about lately?',
    ],
    [
      words('sister|brother|cousin|siblings?|niece|nephew'),
      'Are you two alike, or quite the opposite?',
      'Nobody else knows you for so long. Do you see each other often?',
    ],
    [
      words('mom|mum|mother|dad|father|parents|grandm\\w+|grandp\\w+|family'),
      'Families are long stories. What do you have from them?',
      'What do people at your table always talk about?',
    ],
    [
      words('friends?|buddy|mate|roommate|flatmate|neighbou?rs?'),
      'How did you two get to know each other?',
      'What do you do when you are together?',
    ],
    [
      words(
        'bought|buy(?:ing)?|shopping|order(?:ed|ing)|new (?:shoes|phone|jacket|dress|car|bike|laptop|sofa)|sale',
      ),
      'Was that planned, or did it jump into the basket by itself?',
      'New things want to be shown. What do you like about it?',
    ],
    [
      words('clean(?:ed|ing)?|laundry|dishes|tid(?:y|ied|ying)|iron(?:ing)?|chores|vacuum(?:ing|ed)?'),
      'Somebody has to be the hero. What is still left on the list?',
      'Do you do that with music, or with grim determination?',
    ],
    [
      words(
        'paint(?:ed|ing)?|draw(?:ing)?|drew|knit(?:ting)?|sew(?:ing)?|photo(?:s|graphy)?|craft(?:s|ing)?|writ(?:e|ing)|pottery',
      ),
      'Making things with your own hands, I like that. What are you working on?',
      'Do you show it to people, or is it only for you?',
    ],
    [
      words('bus|train|traffic|commut(?:e|ing)|subway|metro|driv(?:e|ing)|drove|parking|late'),
      'How long are you on the way?',
      'Being on the road shows people as they are. What did you see today?',
    ],
    [
      words('dentist|doctor|appointment|check-?up'),
      'Nobody loves those, everybody is glad afterwards. When is it, or is it behind you?',
      'Does it make you nervous, or only bored in the waiting room?',
    ],
    [
      words('party|celebrat(?:e|ing|ion)|barbecue|bbq|dinner with|drinks'),
      'Who will be there?',
      'Are you somebody for the dance floor, or for the good talk in the kitchen?',
    ],
    [
      words('weekend|day off|free day|saturday|sunday|nothing planned'),
      'What does a good free day look like with you?',
      'Plans, or gloriously none?',
    ],
    [
      words('dream(?:ed|t)?|nightmare'),
      'Dreams are odd places. What stayed with you from it?',
      'And what did you think when you woke up?',
    ],
  ],
  deepen: [
    'Tell me a little more, I want to get the picture right.',
    'How did that come about?',
    'Go on, I like where this is heading.',
    'And how is that for you?',
    "I didn't know that about you. What else should I know?",
    'Really? And then?',
    "There's a story behind that, isn't there?",
    'Now you have made me curious.',
    'I can half see it. What else belongs to the picture?',
    "I'm all ears.",
    'Is that good news or bad news?',
    'What makes you think of that right now?',
  ],
  aside:
    /^(?:(?:ok|okay|thanks|thank you|well|so)[,.! ]+)*(?:anyway|by the way|btw|on another note|but enough|enough about|speaking of|let'?s talk|something else|so)\b/i,
};
