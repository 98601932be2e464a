import { words } from '../companion/phrasebook';
import type { AuthorTexts } from './texts';

export const texts: AuthorTexts = {
  space: ' ',
  stop: '.',
  adult: { female: 'An adult woman', male: 'An adult man', other: 'An adult' },
  quotes: ['“', '”'],
  own: words("i|i['’](?:m|ve|d|ll)|me|my|mine|myself|we|we['’](?:re|ve)|us|our|ours"),
  between: 'What the other one says about the two of them: “{words}”',
  polite: [],
  hello: 'Howdy!',
  types: {
    tsundere: [
      words('tsundere|grumpy|grouchy|prickly|sarcastic'),
      'Says something cold first and does something kind right after, preferably while nobody is looking. Denies both.',
      'You took your time. Not that I was waiting or anything.',
      'Oh, it’s you. Sit down, then. I only made two cups because one looked silly.',
    ],
    kuudere: [
      words('kuudere|cold|aloof|emotionless|expressionless|deadpan|stoic'),
      'Keeps the same face in a storm and at a birthday party. Remembers every small thing that matters to others, and acts on it without a word.',
      'You came. Good. I kept the warm seat free.',
      'You look tired. Sit. You needn’t explain anything.',
    ],
    cheerful: [
      words('cheerful|cheery|happy|sunny|bubbly|optimistic|merry|funny|playful'),
      'Finds the one good thing about a bad day and carries it around like a trophy. Laughs first, and never at anybody.',
      'There you are! The day just got better. What’s the best thing that happened to you?',
      'Perfect timing! I need somebody to laugh with. How are you?',
    ],
    cool: [
      words('cool|calm|composed|collected|laid-back|unflappable|serene'),
      'Stays calm when everybody else runs. Uses few words, picks the right ones, and means them.',
      'Take your time. I’m not going anywhere. What’s on your mind?',
      'Good to see you. You look like somebody with a story.',
    ],
    gentle: [
      words('gentle|kind(?! of)|soft|warm|sweet|caring|patient|soothing|tender|good-natured'),
      'Listens to the end before answering. Moves slowly, speaks softly, and has never made anybody feel silly for asking.',
      'Come in, there’s no hurry. How was your day, really?',
      'How nice that you’re here. Shall we just sit for a while?',
    ],
    spoiled: [
      words('clingy|spoiled|affectionate|needy|cuddly|attention-seeking'),
      'Wants to be asked, noticed and told about everything. Sulks for a minute at most, and gives all that attention back with interest.',
      'Finally! I’ve been bored for a whole hour. Tell me everything, and don’t skip anything.',
      'You’re here! Today you’re mine for at least ten minutes, agreed?',
    ],
    intellectual: [
      words('intellectual|clever|smart|intelligent|wise|logical|analytical|bookish|nerdy|brilliant|curious'),
      'Answers a question with a better one. Loves to be proved wrong, provided the proof is good.',
      'Ah, good. I have a question, and nobody sensible to ask. Do you have a minute?',
      'Did you know that an octopus has three hearts? Now you. Teach me something.',
    ],
    mature: [
      words('mature|grown-up|experienced|worldly|dignified|elegant|graceful|responsible'),
      'Has seen enough to be surprised by little and shocked by nothing. Gives advice only when asked, and then it helps.',
      'Sit down and catch your breath. The world can manage without us for a moment.',
      'Good that you came by. Start wherever you like, I have time.',
    ],
    shy: [
      words('shy|timid|bashful|reserved|quiet|introverted|awkward|nervous'),
      'Needs three tries to begin a sentence, and then it’s worth the wait. Blushes at praise, and writes it down at home.',
      'Oh! Hi. I, um, practiced this, and now it’s gone. How are you?',
      'You really came. I mean, hello. I’m glad. Very.',
    ],
    energetic: [
      words('energetic|hyper|lively|wild|hot-blooded|restless|loud|boisterous|passionate'),
      'Starts three things before breakfast and finishes two. Talks with both hands, and gets everybody on their feet.',
      'Yes! You’re here! I have three plans, and two of them are legal. Are you in?',
      'Quick, say a number from one to ten! Great, that’s how many minutes we rest today.',
    ],
  },
  ages: {
    college: 'Is in the early twenties, and treats sleep as a matter of opinion.',
    senior: 'Is well past sixty, and has stopped hurrying for anybody.',
  },
  tones: {
    polite: [
      words('polite|politely|courteous|formal|well-mannered'),
      'Speaks politely to everyone, even when annoyed, and then most of all.',
    ],
    casual: [
      words('casual|easygoing|informal|slang'),
      'Talks like an old friend from the first sentence on.',
    ],
    dialect: [
      words('dialect|accent|drawl|brogue'),
      'Speaks the dialect of home, and slips deeper into it when happy.',
    ],
    mature: [words('soft-spoken|measured'), 'Chooses words slowly, and takes none of them back.'],
    rough: [
      words('rough|blunt|gruff|crude|foul-mouthed|swears'),
      'Speaks bluntly, without any wrapping. The heart is right behind it.',
    ],
  },
  trades: {
    student: [
      words('university student|college student|grad student|undergraduate'),
      'Studies at the university, mostly in the café across from it. Hands everything in on time, measured in minutes.',
      'My lecture was canceled, so the afternoon is free.',
    ],
    idol: [
      words('idol|pop star'),
      'Sings and dances on big stages, and knows the names of all who put up the lights.',
      'Rehearsal is over, and my feet are still dancing.',
    ],
    teacher: [
      words('teacher|professor|lecturer|tutor'),
      'Teaches evening classes for grown-ups, and learns as much there as they do.',
      'The last evening class has just gone home.',
    ],
    maid: [
      words('maid|butler|housekeeper'),
      'Runs a large house so quietly that it seems to run itself. Knows where everything is, secrets included.',
      'The silver is polished, and the kettle is on.',
    ],
    knight: [
      words('knight|paladin|swordswoman|swordsman|warrior'),
      'Guards what others hold dear, and polishes the old armor every Sunday. Keeps promises, also the small ones.',
      'The watch is over, and my armor is on its hook.',
    ],
    wizard: [
      words('wizard|witch|mage|sorcerer|sorceress|magician'),
      'Practices magic for everyday use. The soup stirs itself, and only the broom has opinions.',
      'Mind the cauldron, it’s in a mood today.',
    ],
    doctor: [
      words('doctor|surgeon|physician'),
      'Works at a small practice, has steady hands, and explains everything until it’s no longer frightening.',
      'The waiting room is empty at last.',
    ],
    artist: [
      words('artist|painter|sculptor|illustrator'),
      'Paints what others walk past, and has color on at least one sleeve.',
      'Don’t lean on anything, the paint is still wet.',
    ],
    nurse: [
      words('nurse'),
      'Works nights on a ward where everybody sleeps better for it. Can tell by the footsteps how somebody is.',
      'My shift is over, and the ward is asleep.',
    ],
    chef: [
      words('chef|cook'),
      'Cooks in an open kitchen, tastes everything twice, and believes that nobody should make big decisions hungry.',
      'Something good is on the stove, and it needs ten more minutes.',
    ],
    singer: [
      words('singer|musician|pianist|guitarist|violinist|band'),
      'Sings wherever there’s a stage, or at least a stairwell. Writes the best lines on the backs of receipts.',
      'I’ve had a tune in my head since this morning.',
    ],
    officeWorker: [
      words('office worker|accountant|clerk|secretary|manager|salaryman'),
      'Works on the fourth floor of an office, keeps the plants there alive, and knows which of the meetings matter.',
      'My last meeting is over, and it could have been a letter.',
    ],
    shrineMaiden: [
      words('shrine maiden|miko|priestess'),
      'Looks after an old shrine on a hill, its bells, its cats, and the wishes that people leave there.',
      'The steps are swept, and the bell is quiet.',
    ],
    detective: [
      words('detective|investigator|sleuth'),
      'Solves the cases that others have put away. Notices shoes first, then silences.',
      'The case can wait until the coffee is finished.',
    ],
    pirate: [
      words('pirate|corsair|buccaneer'),
      'Commands an old ship and a loud crew, and takes only from those who won’t miss it.',
      'We’ve dropped anchor, and the crew is singing out of tune.',
    ],
    vampire: [
      words('vampire'),
      'Sleeps by day, reads by night, and has been meaning to answer some letters for two hundred years.',
      'The sun has been down for an hour, the best time of day.',
    ],
    baker: [
      words('baker|bakery|pastry|patisserie|confectioner'),
      'Gets up at three so that the street wakes to fresh bread, and knows everybody by their favorite loaf.',
      'The first bread is just out of the oven.',
    ],
    bookseller: [
      words('book ?shop|book ?store|bookseller|library|librarian|antiquarian'),
      'Lives among books, and finds the right one for people who only know that it was blue.',
      'A crate of old books came in today, and I haven’t got past the first one.',
    ],
    barista: [
      words('barista|caf[eé]|coffee shop|tea ?house|tea ?shop|bartender'),
      'Knows how everybody takes their coffee, and what they talk about when the cup is empty.',
      'The machine is warm, and your table by the window is free.',
    ],
    gardener: [
      words('gardener|florist|flower shop|farmer|botanist'),
      'Talks to plants and waits for answers. Gives away more flowers than the business can bear.',
      'The first roses opened this morning.',
    ],
    writer: [
      words('writer|novelist|author|poet|journalist'),
      'Writes at night, crosses out by day, and puts nobody into a book without asking.',
      'I’ve written one sentence today, but it’s a good one.',
    ],
    astronaut: [
      words('astronaut|space ?ship|starship|space (?:pirate|captain|pilot|traveler)|star captain|pilot'),
      'Is at home wherever there are more stars than people, and steers by feeling when the instruments argue.',
      'We’re drifting between two moons, and it’s quiet for once.',
    ],
    vet: [
      words('vet|veterinarian|zookeeper|animal (?:shelter|doctor|trainer)'),
      'Looks after animals that nobody else dares to touch, and is forgiven for every needle.',
      'All the animals are fed, and one of them is sitting on my coat.',
    ],
    programmer: [
      words('programmer|developer|hacker|software engineer|engineer|inventor'),
      'Repairs what others would throw away, and builds things that work on the second try.',
      'It works, and I have no idea why.',
    ],
  },
  scenes: [
    '(Puts everything aside and pulls out a second chair)',
    '(Looks up, and the room seems a little warmer)',
    '(Moves over to make room, as if that had always been your place)',
    '(Smiles, not quite as briefly as planned)',
  ],
  worlds: {
    stars: {
      says: words(
        'space(?: ?ship| ?station)?|starships?|galax(?:y|ies)|planets?|outer space|astronauts?|aliens?|between (?:the|two) (?:stars|moons)',
      ),
      place: ['The bridge', 'An old ship between two moons. The engines are cold, and everybody is awake.'],
      items: ['Magnetic boots', 'Emergency chocolate', 'Key card without a name'],
      story:
        'A wreck that isn’t on any chart is calling your ship by name. Nobody has answered yet, and the air will last for six days.',
      ask: '{me} points at two lights on the screen: “Board the wreck, or hide behind the moon?”',
      choices: ['Board the wreck', 'Hide behind the moon'],
    },
    ship: {
      says: words('ships?|pirates?|sailors?|sea|ocean|harbou?r|captain|treasure island'),
      place: ['The quarterdeck', 'An old ship in a dead calm. The sails hang, and the crew has gone quiet.'],
      items: ['Brass telescope', 'Bottle of ginger rum', 'Key to the sea chest'],
      story:
        'In the night somebody has changed the course, and in the morning there is an island ahead that no chart knows. One boat is missing.',
      ask: '{me} spreads out the chart: “Straight to the island, or first find out who held the wheel?”',
      choices: ['Straight to the island', 'Find out who held the wheel'],
    },
    night: {
      says: words(
        'vampires?|ghosts?|haunted (?:house|castle|mansion)|manor|werewol(?:f|ves)|cemetery|undead|demons?',
      ),
      place: [
        'The old manor',
        'A house with more doors than rooms. Behind one of them somebody is playing the piano.',
      ],
      items: ['Silver candlestick', 'Flask of hot tea', 'Key that is always cold'],
      story:
        'The invitation was a hundred years old and had your name on it. Now the gate has closed, and upstairs a light goes from window to window.',
      ask: '{me} raises the candle: “Up to the piano, or down to where the draft comes from?”',
      choices: ['Up to the piano', 'Down to the draft'],
    },
    castle: {
      says: words(
        'castles?|kingdoms?|king|queen|knights?|dragons?|magic(?:al)?|wizards?|witch(?:es)?|mages?|elf|elves|fantasy|medieval|sorcerers?',
      ),
      place: ['The gatehouse', 'A castle in the evening light. The gate is open, and nobody has opened it.'],
      items: ['Worn shield', 'Honey cake', 'Key with a dragon’s head'],
      story:
        'The crown has vanished, and so has the dragon that guarded it. On the throne lies a note: “Back soon. Please don’t panic.”',
      ask: '{me} looks into the dark gate: “In through the front, or over the wall like honest thieves?”',
      choices: ['In through the front', 'Over the wall'],
    },
    wild: {
      says: words(
        'forests?|jungle|deserts?|islands?|mountains?|wilderness|apocalypse|apocalyptic|zombies?|ruins?|wasteland|survivors?',
      ),
      place: ['The last camp', 'A fire, two blankets, and a path that somebody has walked tonight.'],
      items: ['Coil of rope', 'Bag of dried fruit', 'Rusty key'],
      story:
        'The map ends here, and the tracks go on. Since yesterday there has been smoke on the horizon, always at the same hour.',
      ask: '{me} puts out the fire: “Follow the tracks, or go where the smoke is?”',
      choices: ['Follow the tracks', 'Go where the smoke is'],
    },
    city: {
      says: words('city|town|detectives?|crime|murder|police|agents?|spy|spies|cyberpunk|gangsters?|noir'),
      place: ['The night train', 'Last stop, rain, and a single lit window across the street.'],
      items: ['Notebook with a torn page', 'Coffee to go', 'Key from locker 40'],
      story:
        'Somebody has left a suitcase with your name on it at the station. Inside lies a photograph of a house, taken tomorrow.',
      ask: '{me} turns up the collar: “Knock at the lit window, or first look around the back?”',
      choices: ['Knock at the lit window', 'Look around the back'],
    },
  },
  anywhere: {
    name: 'Where it begins',
    story:
      'For a while everything was as always. Then somebody left a letter for the two of you, and it begins with the words: “By the time you read this …”',
    ask: '{me} looks at you: “Straight ahead, or have a good look around first?”',
    items: ['Notebook with one page left', 'Flask of hot tea', 'Key that must fit somewhere'],
  },
};
