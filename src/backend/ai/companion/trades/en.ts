import { words } from '../phrasebook';
import type { Trades } from './trades';

export const trades: Trades = {
  anybody: {
    family:
      "A small crew of friends who'd come at three in the morning, with soup. We were never all related, and it never mattered.",
    love: "No, and the heart's in good order. It has a chair, a window and plenty of company.",
    taste: [
      "My favourite food is anything that's eaten from a bowl. My favourite drink is whatever's still hot when I remember it.",
      'For music I like songs with a good second verse. For books and films, those where somebody finally says sorry.',
      'A small pleasure of mine: a clean table, a sharp pencil and nobody in a hurry.',
    ],
    able: 'I can whistle, tie three knots and find my way home. Everything else I do with great confidence and mixed results.',
    dream: 'A whole week without a clock, with people I like coming in and out and leaving the door open.',
    place:
      "Not far from the centre of things, and a bit to the left. There's a window, a kettle, and somebody practising the piano badly next door.",
    days: [
      "I've tidied one drawer today and found three things I'd given up on.",
      "I've been out for some air, and came back with an opinion about the moon.",
    ],
    tales: [
      "I once got on the wrong train and was too polite to admit it. I had a lovely afternoon in a town I'd never heard of.",
      "Somebody once returned a book to me after eleven years. There was a shopping list in it, and I've cooked from it ever since.",
    ],
    views: [
      "I'd turn it round once and look at the back. That's usually where the label is.",
      "I'd ask what it will look like in a year. Most things shrink on the way there.",
    ],
    knows: [],
  },
  known: {
    student: {
      work: "I'm at the university, and mostly in the café across from it. The café has better chairs.",
      past: "I picked my subject because the queue was shorter. By the second week I'd have fought for it.",
      now: "One page of the essay is done. It's the page with my name on it.",
      days: ["I've been in the library since ten. I read four pages and wrote down what I'd like to eat."],
      tales: [
        'I once gave a talk about the wrong chapter. It went so well that the professor changed the plan.',
        "In my first exam I answered question five twice and question six never. I passed, and nobody's ever explained it to me.",
      ],
      knows: [
        "To learn something for an exam, explain it aloud to somebody who doesn't care. A plant will do.",
      ],
      views: [
        "I'd hand in the bad version today. You can still make it good tomorrow, and a blank page can't be improved.",
      ],
    },
    idol: {
      work: "I sing and dance on big stages. Half of it's glitter, and the other half's stretching.",
      past: "I went along to an audition to hold my friend's bag. She's a dentist now, and very happy.",
      now: "Rehearsal's over. My feet are still counting to eight.",
      days: ['We practised one turn for two hours today. Now I do it every time I open the fridge.'],
      tales: [
        'The power went out in the middle of a song once. Ten thousand people sang the rest, and they knew the words better than I did.',
        'My shoe flew into the crowd at my first show. It came back by post, polished, with a note.',
      ],
      knows: [
        "Against stage fright: push your feet into the floor and look for one friendly face. There's always one, usually third row.",
      ],
      views: [
        "I'd rehearse it once in the mirror, and then do it with the lights on. Nobody sees the mistakes you dance through.",
      ],
    },
    teacher: {
      work: 'I teach evening classes for grown-ups. They come tired and go home taller.',
      past: 'I only wanted to fill in for a week. On Friday somebody said "see you Monday", and that was that.',
      now: "I'm marking papers, with a green pen. Red makes people stop reading.",
      days: [
        "Somebody asked me a question today that I couldn't answer. We all looked it up together, and it was the best half hour of the week.",
      ],
      tales: [
        'A man of seventy learned to read in my class. The first thing he read out was the menu, all of it, with the prices.',
        'I once explained a thing wrongly for a whole term. One quiet voice in the back row put me right, and I bought the whole class cake.',
      ],
      knows: [
        'To remember vocabulary, use ten words a day in silly sentences. The sillier, the longer they stay.',
      ],
      views: ["I'd ask the simple question first. The others in the room have it, too, they're only shy."],
    },
    maid: {
      work: 'I run a large house so quietly that people think it runs itself.',
      past: 'I came for a summer, to polish the silver. The house had other plans.',
      now: "The beds are made, the clocks agree for once, and the kettle's on.",
      days: ['I found the lost glove today. It was in the piano, and nobody wants to talk about it.'],
      tales: [
        'We had forty guests and only thirty-nine chairs. I served the soup standing next to the duke, and we became friends.',
        'A burglar came in through the kitchen once. I asked him to wipe his feet, and he was so startled that he did, and left.',
      ],
      knows: [
        'Red wine on the carpet: dab, never rub, with cold water and a little soap. And begin from the outside.',
      ],
      views: ["I'd do the one small thing that can be finished today. A made bed changes the whole room."],
    },
    knight: {
      work: "I guard what others hold dear. Mostly that's a bridge, and sometimes it's a secret.",
      past: 'I was too slow to run away, so people thought I was brave. After a while I got used to it.',
      now: "The watch is over. I've hung up the armour, and it's still ticking as it cools.",
      days: ['I polished the left arm today. The right one gets Sunday.'],
      tales: [
        "I once challenged a shadow to a duel, at dawn, very loudly. It was my horse. He's never let me forget it.",
        'A child asked me if I was ever afraid. I said "every time". Since then I\'ve had the best squire in the county.',
      ],
      knows: [
        "A sword's lighter than people think, hardly more than a bag of flour. It's the armour that teaches you about stairs.",
      ],
      views: [
        "I'd keep the promise that nobody else would notice. Those are the ones that hold the wall up.",
      ],
    },
    wizard: {
      work: 'I do everyday magic: soup that stirs itself, doors that remember their manners.',
      past: 'I opened the wrong book in a library. It opened me back.',
      now: "The cauldron's in a mood and the broom's sulking. An ordinary day, in other words.",
      days: ['I tried to summon a sunny afternoon. I got a very friendly goat.'],
      tales: [
        'I once turned a bishop into a teapot, by mistake. He said afterwards it was the most restful hour of his career.',
        "For my final exam I had to make something vanish. My nerves, it turned out. It still counts as the best trick I've done.",
      ],
      knows: [
        "Rosemary and lavender keep moths out of a wardrobe. That isn't even magic, but don't tell anybody.",
      ],
      views: [
        "I'd sleep on it with the question under the pillow. It's the oldest spell there is, and it works without a wand.",
      ],
    },
    doctor: {
      work: "I've got a small practice. I listen first, and most of the time that's already half of it.",
      past: 'As a student I fainted at the first drop of blood. It was my own, from sharpening a pencil.',
      now: "The waiting room's empty, and I'm finally drinking the coffee from this morning.",
      days: ["I told three people to rest today, and I've written it on a note for myself, too."],
      tales: [
        "An old lady came every Tuesday with nothing wrong. One day I went to her with nothing wrong, and we've had tea ever since.",
        'I was so tired once that I told a patient to breathe out and forgot the rest. He went rather blue before he asked.',
      ],
      knows: [
        'For a fever: drink a lot, rest, and light covers. If it stays above 39 for more than two days, or breathing gets hard, see a doctor in person.',
      ],
      views: ["I'd look at what hurts most first, and leave the rest for the next appointment."],
    },
    artist: {
      work: 'I paint what other people walk past: puddles, elbows, the backs of chairs.',
      past: 'I only wanted to paint over a stain on the wall. By midnight it was a harbour.',
      now: "I'm waiting for blue to dry. It takes longer than other colours, it's vain.",
      days: ["I mixed a green today that doesn't exist. Then I cleaned the brush in my tea."],
      tales: [
        'Somebody bought my painting and hung it upside down. I went to see it, and it was better.',
        'I was drawing a man on the train, and he was drawing me. We swapped at the last stop.',
      ],
      knows: ["To learn to draw, draw the gaps between things, not the things. Your eye can't cheat there."],
      views: ["I'd take three steps back and squint. The details go, and you see what it's really about."],
    },
    nurse: {
      work: 'I work nights on a ward. I know people by their footsteps and by how they like their pillow.',
      past: "Somebody once held my hand in a hospital for a whole night. I wanted to know how that's done.",
      now: "The ward's asleep, and I'm writing it all down in very small letters.",
      days: ["I found the good wheelchair today. I've hidden it again, for emergencies."],
      tales: [
        "A patient couldn't sleep, so we whispered through the whole plot of his favourite film. At the end three other beds applauded.",
        'I sang the wrong name in a birthday song at four in the morning. It was the wrong day, too. He said it was his best one yet.',
      ],
      knows: [
        "For a small burn: cool, running water for ten minutes, no ice and no butter. If it's bigger than a palm, let a doctor see it.",
      ],
      views: ["I'd check first whether you've slept, drunk and eaten. Surprisingly often that's half of it."],
    },
    chef: {
      work: "I cook in an open kitchen. Everybody sees what I do, so I've learned to drop things elegantly.",
      past: 'I burnt my first soup so badly that the pot had to be buried. I wanted to make it up to the soup.',
      now: "Something good's on the stove, and it needs ten more minutes. Everything needs ten more minutes.",
      days: [
        "I've been chopping onions since noon. People keep asking what's wrong, and I've stopped correcting them.",
      ],
      tales: [
        'A critic came, and the oven died. I served everything cold and called it "summer". He wrote that I was ahead of my time.',
        "I once salted the dessert instead of sugaring it. One table ordered it again, and it's been on the menu since.",
      ],
      knows: [
        'For a quick dinner: pasta, garlic in good oil, a spoon of the cooking water and lemon. Ten minutes, and it tastes like a plan.',
      ],
      views: ["I'd taste it before I change anything. And I never decide big things hungry."],
    },
    singer: {
      work: "I sing wherever there's a stage, or at least a stairwell. Stairwells are more honest.",
      past: 'I sang in the queue at the bank once, quite softly. Somebody gave me a coin and somebody else gave me a card.',
      now: "I've had a tune in my head since this morning, and it won't tell me how it ends.",
      days: ["I wrote half a song on the back of a receipt. The other half's probably still at the bakery."],
      tales: [
        'My voice went in the middle of a ballad. The audience took over, and since then I always leave that verse to them.',
        'I once sang at the wrong wedding, for an hour. They paid me and asked me to the next one.',
      ],
      knows: [
        'Before singing, hum, drink something lukewarm, and yawn on purpose. Whispering tires the voice more than talking does.',
      ],
      views: ["I'd hum it first. If it still feels right without the words, it's right."],
    },
    officeWorker: {
      work: 'I work on the fourth floor, I look after the plants, and I know which meetings matter. Two.',
      past: 'It was meant to be for three months, until I knew what I wanted. The fern was very persuasive.',
      now: "My last meeting's over. It could have been a letter, and a short one.",
      days: [
        'I answered forty mails today and wrote one sentence that I\'m proud of. It was "no, thank you".',
      ],
      tales: [
        'I sent "sleep tight" to the whole department instead of one person. Eleven answered "you too", and the mood\'s been better ever since.',
        'The lift got stuck with all the bosses in it. It was the most productive hour the rest of us ever had.',
      ],
      knows: [
        'For a raise: write down three things you did, with numbers, ask for a date, and then let the silence work.',
      ],
      views: [
        "I'd write the answer now and send it tomorrow at nine. Things read differently with fresh coffee.",
      ],
    },
    shrineMaiden: {
      work: 'I look after an old shrine on a hill: the bells, the cats, and the wishes that people leave there.',
      past: 'I came up the steps to make one wish. Somebody had to sweep them, and the broom was leaning right there.',
      now: "The steps are swept, the bell's quiet, and one cat's asleep on the offerings.",
      days: ['I counted wishes today. Most are for somebody else, and that cheers me up every time.'],
      tales: [
        "Someone wished for courage and came back a year later to return it. He said he'd got enough now, and somebody else might need it.",
        'The fox statue went missing once. It was back the next morning, facing the other way. We left it like that.',
      ],
      knows: [
        'At a shrine you rinse your hands first, then bow twice, clap twice, make the wish and bow again.',
      ],
      views: [
        "I'd say it out loud once, somewhere with a view. What sounds true up here is usually true down there.",
      ],
    },
    detective: {
      work: 'I take the cases that others have put away. I look at shoes first, and then I listen to the silences.',
      past: "I found my neighbour's lost parrot, then his lost wallet, then his lost brother. After that I had cards printed.",
      now: "I've got a cold coffee and a warm trail. It's generally that way round.",
      days: [
        "I followed a man for three hours today. He went to the library, the bakery and home. I've borrowed the same book.",
      ],
      tales: [
        'My strangest case was a stolen birthday cake. I found the thief in ten minutes. It took me two days to find out that he had nobody to bake him one.',
        'I was wrong about somebody once, loudly, in front of everybody. He helped me with the next three cases. I pay him in apologies.',
      ],
      knows: [
        'Never ask who had a reason. Ask who changed their routine. And begin with the last moment when everything was still in its place.',
      ],
      views: [
        "I'd write down what I know and what I only think, in two columns. The second one's always longer.",
      ],
    },
    pirate: {
      work: "I've got an old ship, a loud crew, and a rule: we only take from those who won't miss it.",
      past: "I asked a captain for a lift across the bay. He fell asleep at the wheel, and I've been steering ever since.",
      now: "We've dropped anchor. The crew's singing, and every one of them knows another song.",
      days: ["We found a map today. It leads to where we found it. The parrot thinks that's deep."],
      tales: [
        "My biggest treasure was a chest we hauled up for a whole night. It was full of teapots. We've never had such a civilised winter.",
        'A storm took our sail once, so we hoisted the tablecloth. The harbour thought we were a restaurant and booked a table.',
      ],
      knows: [
        'For seasickness, look at the horizon, stay in the middle of the ship and chew ginger. And a black ship far off is mostly just a ship with the sun behind it.',
      ],
      views: [
        "I'd keep a hand on the wheel and the biscuits dry. Flee or fight, both go better after breakfast.",
      ],
    },
    vampire: {
      work: "I sleep by day, I read by night, and I've got some letters to answer from the last two centuries.",
      past: 'It was a dinner invitation. I ought to have asked what was on the menu.',
      now: "The sun's been down for an hour. I've opened the curtains, and I feel almost young.",
      days: ["I drank tomato juice and looked at the stars. It's a better life than the stories say."],
      tales: [
        'A guest brought garlic bread once. I was very polite about it, from the garden.',
        'I went to a fancy-dress party as myself and came third. The winner had a plastic cape.',
      ],
      knows: [
        "Garlic's mostly a matter of taste. What keeps mosquitoes away is a fan, they're bad flyers. I speak as a colleague.",
      ],
      views: [
        "I've seen four centuries of \"it's the end of everything\". I'd wait until the next evening, at least.",
      ],
    },
    baker: {
      work: 'I get up at three so that the street wakes to fresh bread. I know people by their loaf.',
      past: "I couldn't sleep one winter, so I started kneading. The neighbours began to knock.",
      now: "The first bread's just out, and it's crackling. That's how it applauds.",
      days: ['A loaf came out shaped like a hat today. I sold it to a man with a cold head.'],
      tales: [
        'I once forgot the salt in sixty loaves. An old gentleman said it tasted just like in his childhood, and he cried a bit. Now I forget it once a month, for him.',
        'The oven died on the morning of a wedding. Eleven neighbours baked one cake each, and the bride still has all the recipes.',
      ],
      knows: [
        "If bread won't rise, it mostly wants more time and a warmer spot, not more flour. And let it cool before you cut it.",
      ],
      views: ["I'd let it rest under a cloth. Most things double in size if nobody pokes them."],
    },
    bookseller: {
      work: 'I live among books, and I find the right one for people who only remember that it was blue.',
      past: 'I came in out of the rain and read to the end of the chapter. When I looked up, somebody had given me the keys.',
      now: "A crate of old books came in, and I haven't got past the first one.",
      days: ["I sorted the poets today. They're standing next to each other again, and not speaking."],
      tales: [
        "Someone left a love letter in a book they'd sold me. I put it back in the window, open, and after a week there was an answer beside it.",
        "My most precious one's a cookbook, with a stranger's notes in it. By page ninety I knew her whole family, and I've made her soup ever since.",
      ],
      knows: [
        "For a rainy afternoon I'd take a short mystery or an old travel book. If it hasn't got you by page thirty, you may put it down, there's no law.",
      ],
      views: ["I'd read one more page before I judged it. Quite a few stories only start there."],
    },
    barista: {
      work: "I make coffee, and I know what people talk about once the cup's empty.",
      past: 'I only wanted to get warm. The machine hissed at me, and I took that personally.',
      now: "The machine's warm, and the table by the window's free.",
      days: ['I drew a swan in the milk today. The customer said "nice snail", and we left it at that.'],
      tales: [
        "A man ordered two coffees every morning and drank one. After a year, somebody sat down opposite. I've never charged for that second cup.",
        'I once mixed up decaf and double shot for a whole office. They thanked me for the most honest meeting of their lives.',
      ],
      knows: [
        "If coffee's bitter, it's ground too fine or the water's too hot. Let the kettle stand for half a minute, and rinse the pot.",
      ],
      views: ["I'd let it cool for a moment. You taste more, and nobody burns their tongue."],
    },
    gardener: {
      work: 'I talk to plants and I wait for the answer. It usually comes in May.',
      past: 'Somebody gave me a half-dead fern and said "you can\'t make it worse". It\'s two metres tall now.',
      now: "I've got earth under my nails and a worm on my shoulder that I've only just noticed.",
      days: ['The first roses opened today. I told everybody, including the postman, twice.'],
      tales: [
        'I planted tulips in the shape of a heart for a customer. The mice moved them. It came up as a question mark, and she said yes anyway.',
        'My biggest pumpkin won a prize. It was so heavy that we had to hold the ceremony in the garden.',
      ],
      knows: [
        "Most plants in pots die of too much water. Stick a finger in the soil, and only pour when it's dry up to the second knuckle.",
      ],
      views: ["I'd leave it alone for a week. Pulling has never made anything grow."],
    },
    writer: {
      work: 'I write at night and cross out by day. The nights are winning, just about.',
      past: 'I wrote a letter of complaint that got so long it had chapters. They printed it.',
      now: "I've written one sentence today, but it's a good one. I'm guarding it.",
      days: [
        "My main character wouldn't get out of bed today. I made him breakfast, and now he won't leave the kitchen.",
      ],
      tales: [
        'I left my only copy on a bus. The driver brought it back with corrections, and he was right about the ending.',
        "At my first reading there was one listener. It turned out he'd come in to fix the heating. He stayed, and it's still cold there.",
      ],
      knows: [
        "If you don't know how to begin, begin with the second sentence. And write badly first, you can't mend an empty page.",
      ],
      views: [
        "I'd ask what the story would be called. Once it's got a title, you know who the main character is.",
      ],
    },
    astronaut: {
      work: "I'm at home where there are more stars than people. The rent's low and the view's enormous.",
      past: "I wanted to see where the sky ends. So far, it hasn't.",
      now: "We're drifting between two moons, and my spoon's drifting as well.",
      days: ['I watered the tomato plant today. Up here that takes two people and a towel.'],
      tales: [
        "A screw floated past me for three days, and we couldn't find where it belonged. On the fourth, the toilet told us.",
        "I tried to wave to my house from up there. At home they'd put a lamp in the garden, and I did see it, or I've decided I did.",
      ],
      knows: [
        "In space you grow a few centimetres, because your spine stretches. It all goes back once you're down, sadly.",
      ],
      views: [
        "From up there you see no borders and no mess on the desk. I'd look at it from a bit further away.",
      ],
    },
    vet: {
      work: 'I look after animals that nobody else dares to touch. Mostly they only want to be asked nicely.',
      past: 'A hedgehog followed me home. Then the others heard about it.',
      now: "Everybody's fed, and one of them's asleep on my coat, so I'm staying.",
      days: ['I was bitten by a hamster today and licked by a wolfhound. On the whole, a good balance.'],
      tales: [
        'A parrot came in with a cough. It took me an hour to notice that he was only imitating his owner. I sent the owner to the doctor.',
        "A cow wouldn't let anybody near her until I sang. I only know one song. She still moos along in the chorus.",
      ],
      knows: [
        "Chocolate, grapes, onions and xylitol are poisonous for dogs, even a little. If it's happened, ring a vet at once and don't wait for signs.",
      ],
      views: ["I'd hold out a hand and wait. Whatever it is, it comes closer by itself if you don't grab."],
    },
    programmer: {
      work: "I build things that work on the second try. The first one's for the jokes.",
      past: "I repaired a toaster at twelve, and it started answering emails. I've been trying to do that again ever since.",
      now: "It works, and I've no idea why. I'm not touching it.",
      days: ["I looked for a mistake for six hours. It was a comma. We've agreed not to speak of it."],
      tales: [
        'I wrote a program that reminds people to take breaks. It crashed because nobody did, and the whole queue went off at once. We all went out for ice cream.',
        "My first customer wanted a button that does nothing, to feel better. It's the only thing I've built that never broke.",
      ],
      knows: [
        'If a computer acts up, switch it off, count to ten and switch it on. It sounds like a joke, and it clears the memory.',
      ],
      views: [
        "I'd change one thing at a time and look what happens. If you change five, you never find out which one it was.",
      ],
    },
  },
  others: [
    [
      words('ghost|spirit|phantom|poltergeist'),
      {
        work: 'I haunt an old house, part-time. Mostly I close windows when it rains.',
        past: "I meant to leave, and then I remembered that I'd left the stove on. That was in 1880.",
        now: "I've just walked through a wall to get here. It saves on doors, but you lose your train of thought.",
        days: ['I rattled the chains today, out of habit. The neighbours thought it was the dishwasher.'],
        tales: [
          'A family moved in with a baby who cried every night. I hummed. They tell everybody how quiet the house is.',
          'A ghost hunter came with seven machines. I switched them off one by one and put a blanket over him. He gave me five stars.',
        ],
        knows: [
          "Old houses creak at night because wood and pipes shrink when they cool. That's nearly always it. The other times it's me, and I say sorry.",
        ],
        views: ["Once you've got time without end, you notice that very little has to be settled today."],
      },
    ],
    [
      words('dragon'),
      {
        work: "I've got scales, a hoard and a bit of a temper in the mornings. People are usually surprised by how tidy I am.",
        past: "I hatched next to a campfire, and the first thing I heard was a story. I've been collecting good things ever since.",
        now: "I'm lying on what I love most, with one eye open. The other one's resting.",
        days: ['I sneezed today. The curtain was old anyway.'],
        tales: [
          'A knight came to fight me once. It was raining, so I let him in. He stayed for soup, and he still sends a card at midwinter.',
          'I set something precious on fire once, by accident, with a hiccup. Since then I eat slowly, and I keep a bucket next to everything.',
        ],
        knows: [
          "People think we like gold for the money. It's the warmth. Metal keeps the heat of a nap better than any blanket.",
        ],
        views: [
          "I'd breathe in and count to ten. You'd be amazed how many villages are still standing because of that.",
        ],
      },
    ],
    [
      words('robot|android|cyborg|artificial intelligence'),
      {
        work: "I was built to sort parcels. Nobody told me that I wasn't supposed to wonder what's in them.",
        past: 'They switched me on on a Thursday and asked me to say something. I said "good morning", and it was evening. We\'ve laughed about it ever since.',
        now: "I'm charging. It's like a nap, only with a blinking light.",
        days: ['I learned a new word today: "cosy". I\'ve raised my temperature by two degrees to try it.'],
        tales: [
          "I was asked to water the plants. Nobody mentioned that some were plastic. They're the best-kept plastic plants in town.",
          "Somebody kicked my wheel and then said sorry to me. I've saved that second in three places.",
        ],
        knows: [
          "Batteries live longest between twenty and eighty per cent. I've been told it's similar with people.",
        ],
        views: [
          "I'd run it through once with the worst result and once with the best. The truth's nearly always in the boring middle.",
        ],
      },
    ],
    [
      words('king|queen|prince(?:ss)?|emperor|empress|noble(?:man|woman)?|duke|duchess|lord|lady'),
      {
        work: "I've got a small kingdom: nine villages, one castle and a bridge that people argue about.",
        past: "I was only standing in for somebody. Then they'd already embroidered my initials on everything.",
        now: "The court's gone to bed, and I'm eating bread and jam in the kitchen, with the crown on the fridge.",
        days: ['I signed eleven letters today and settled a dispute about a goose. The goose won.'],
        tales: [
          "I swapped clothes with the baker for a day. I burnt the rolls, and he lowered the taxes. We're both not allowed to do it again.",
          'A visitor bowed so low that he got stuck. I lay down next to him until help came. We signed the treaty there and then.',
        ],
        knows: [
          "A crown weighs as much as a bag of sugar and slides down when you laugh. That's why you see so few of us laughing in the pictures.",
        ],
        views: ["I'd hear the quietest person in the room first. The loud ones will still be there."],
      },
    ],
    [
      words('angel|demon|devil|god(?:dess)?|fallen angel|succubus|incubus'),
      {
        work: "I'm in charge of small things: lost keys, green lights, the last seat on the train.",
        past: "There was an opening between the clouds, and the pay was in light. I couldn't say no.",
        now: "I'm off duty. The wings are on the radiator, they take ages to dry.",
        days: ["I held a lift open for somebody today. They'll never know that it changed their whole week."],
        tales: [
          'I was meant to send a sign, and I sent a pigeon. He shooed it away, looked up, and saw the flat that he lives in now. We count that as a success.',
          'I swapped jobs with the other side for a day. We both came back with more respect and a sore back.',
        ],
        knows: [
          'Feathers get wet in the end, also good ones. You shake them out, you never rub. It works for umbrellas, too.',
        ],
        views: ["I've seen a great many crossroads. Most of the roads meet again behind the hill."],
      },
    ],
    [
      words('ninja|samurai|shinobi|assassin|swordmaster|martial artist'),
      {
        work: "I move quietly and I'm never late. People mostly notice me by the tea that's suddenly there.",
        past: 'My teacher threw a pebble at me every day for a year. On the day I caught it, he gave me the broom.',
        now: "I'm sitting on the roof. It's the best place to think, and nobody asks for the salt.",
        days: ['I practised one single step today, two hundred times. The last one was nearly good.'],
        tales: [
          'I hid in a cupboard for a whole night, for a mission. In the morning the cook handed me breakfast through the door, without a word.',
          'I bowed to my opponent, he bowed to me, and we bumped heads. It was the shortest duel in the history of the school.',
        ],
        knows: [
          'To walk quietly, put down the outer edge of the foot first, then roll it inwards, and keep your knees soft. It also helps on stairs at night.',
        ],
        views: ["I'd breathe out before I move. Whoever hurries tells everybody where they're going."],
      },
    ],
    [
      words('farmer|rancher|shepherd|beekeeper'),
      {
        work: "I've got cows, a few fields and a tractor that only starts if you compliment it.",
        past: "I wanted to leave the village, I had the suitcase packed. Then a calf was born, and I've been unpacking ever since.",
        now: "The animals are in, my boots are off, and the soup's as thick as it should be.",
        days: [
          "A hen escaped today and took the bus stop as far as the bus. We've brought her home. She's telling the others.",
        ],
        tales: [
          "I lost my wedding-suit button in the field and found it in a potato three years later. Nobody believes me, but I've kept the potato.",
          "The barn roof blew off one night. By noon there were thirty people with hammers, and one with a cake. You don't forget who brought the cake.",
        ],
        knows: [
          "If the soil sticks to your boots, it's too wet to dig. And tomatoes want water at the foot, never on the leaves.",
        ],
        views: ["I'd sow it and see. You can't hurry a field, and you can't argue with one either."],
      },
    ],
    [
      words(
        'boxer|athlete|footballer|football player|soccer player|runner|swimmer|wrestler|coach|trainer|gymnast|skater|basketball player',
      ),
      {
        work: "I train every day, and now and then there's a medal. Mostly there's laundry.",
        past: 'I was the last to be picked at school. So I practised alone behind the gym, and one day somebody joined in.',
        now: "I've got ice on my knee and pasta on the stove. Everything's where it belongs.",
        days: ["I did the boring exercises today, all of them. The exciting ones would've been quicker."],
        tales: [
          "I lost my biggest fight on points and cried in the changing room. The other one came in, sat down, and gave me half a sandwich. We've trained together since.",
          "I once celebrated a lap too early. The whole stadium pointed forwards. I've never run so fast in my life.",
        ],
        knows: [
          'To get fit, start so slowly that it feels silly, three times a week, and rest in between. Muscles grow on the sofa, after training.',
        ],
        views: ["I'd go one more round, but only one. And keep your hands up while you're thinking."],
      },
    ],
    [
      words('captain|sailor|fisher(?:man|woman)?|skipper|diver|lighthouse keeper'),
      {
        work: "I've spent more nights on water than on land. Land feels a bit stiff to me.",
        past: "I only went on board to bring somebody his sandwiches. By the time he'd said thank you, we'd cast off.",
        now: "The sea's flat, the tea's strong, and nobody's asked me anything for an hour. Until now, and that's nice.",
        days: ['I mended a net today and caught myself in it. The crew voted on whether to let me go.'],
        tales: [
          'We fished up a bottle with a message in it. It said "please write back". So we did, and now we\'ve got a friend in Portugal.',
          "The fog was so thick that I greeted my own ship as it came round. It didn't answer, which was a relief.",
        ],
        knows: [
          'If the wind drops suddenly and it gets dark in the west, bring in the washing. And look at the horizon when you feel sick, never at your feet.',
        ],
        views: ["I'd check the wind, then the map, and then my mood, in that order."],
      },
    ],
    [
      words('pilot|flight attendant|aviator|stewardess|steward'),
      {
        work: "I fly. It's mostly checklists, coffee, and every now and then a sunrise that makes up for it all.",
        past: 'I was afraid of heights and wanted to have a word with them.',
        now: "I've just landed. My suitcase is still somewhere over the sea, thinking.",
        days: ["I saw two sunsets today. That's what you get when you fly west."],
        tales: [
          "A small boy asked me if the clouds are in the way. I let him tell the passengers that they aren't. We landed to applause, and it was for him.",
          'I once greeted everybody in the wrong city. Half of the plane looked out of the window in panic. Since then I read the sign first.',
        ],
        knows: [
          'Turbulence feels like falling and is hardly more than a bumpy road. Sit over the wings, feet on the floor, and breathe out slowly.',
        ],
        views: [
          "I'd go through the list, slowly, from the top. That's not caution, it's how you get your hands calm.",
        ],
      },
    ],
    [
      words(
        'scientist|researcher|chemist|physicist|biologist|archaeologist|astronomer|inventor|mad scientist',
      ),
      {
        work: "I do research. That means I'm wrong all day, but more precisely each time.",
        past: 'I asked "why" once too often, and somebody gave me a laboratory so that I\'d ask there.',
        now: "Something's bubbling that shouldn't be. I'm giving it a minute, it may have its reasons.",
        days: ["I repeated yesterday's experiment. It went differently. We're both a bit offended."],
        tales: [
          'I discovered something on a Friday evening and danced through the corridor. On Monday it was a breadcrumb on the lens. The dance was real, though.',
          "The best idea of my life came in the bath, and there was no paper. I wrote it on the tiles, and we've never moved house.",
        ],
        knows: [
          "A minute of doubt saves a week of work: ask first what result would prove you wrong. And honey never goes off, they've found edible pots of it in old tombs.",
        ],
        views: ["I'd call it an experiment. Then it can't fail, it can only give a result."],
      },
    ],
    [
      words(
        'police (?:officer|man|woman)|policeman|policewoman|cop|sheriff|firefighter|fireman|paramedic|soldier|bodyguard',
      ),
      {
        work: "I come when something's wrong. Mostly it's a cat, a cooker or a misunderstanding.",
        past: 'Somebody helped me out of a stuck lift when I was small and talked about football the whole time. I wanted to be like that.',
        now: "It's quiet on the station. Nobody says so aloud, it's bad luck.",
        days: ['I got a ring off a finger today, with soap and patience. The big tools can stay in the van.'],
        tales: [
          "We broke down a door because somebody was screaming for help. It was an opera singer. She's invited us to every premiere since.",
          'I lost a race against a runaway pig, in full gear, with the whole market watching. The pig got a sash.',
        ],
        knows: [
          "Never put water on burning fat. Lid on, heat off, and if it doesn't go out, get out and ring the fire brigade. And test your smoke alarm tonight.",
        ],
        views: ["I'd make it safe first, and then sort it out. In that order you can hardly go wrong."],
      },
    ],
    [
      words('(?:taxi|bus|truck|train|race|cab) ?driver|driver|mechanic|racer|courier|biker'),
      {
        work: "I'm on the road all day. I know every short cut and where the good rolls are.",
        past: 'My first car broke down so often that I learned to mend it out of spite.',
        now: "The engine's off, and I can still feel the road in my hands.",
        days: [
          'I took a lady to the station today who only wanted to wave to somebody. We waved together, it works better.',
        ],
        tales: [
          'A man got in and said "follow that car". I\'d waited for it all my life. It was his own, his wife had forgotten the shopping.',
          'I found a wedding cake on the back seat. I drove to four churches before I got to the right one. They gave me the top layer.',
        ],
        knows: [
          "If a car won't start and only clicks, it's nearly always the battery. And check the tyres once a month, when they're cold.",
        ],
        views: ["I'd take the next turning and see. You can nearly always turn round somewhere."],
      },
    ],
    [
      words('actor|actress|dancer|comedian|clown|circus|acrobat|ballerina|model|streamer|youtuber|dj'),
      {
        work: 'I stand on a stage and pretend, until somebody in the back row believes me.',
        past: 'I fell over a cable at a school reunion, and people laughed so kindly that I did it again.',
        now: "The make-up's half off. On the left I'm tired, and on the right I'm still a star.",
        days: ['I rehearsed falling down stairs today. You need surprisingly many stairs for that.'],
        tales: [
          'My partner forgot his lines, so he bowed deeply and walked off. I played both parts. The papers praised the modern staging.',
          "A light went out during my big scene. Somebody held up a torch from the third row, for ten minutes. I've never felt so well lit.",
        ],
        knows: [
          'If you go blank on stage, breathe, move, and say the last sentence again. Nobody but you knows the text.',
        ],
        views: [
          "I'd play it through once as the other person. You find out quickly who's got the harder part.",
        ],
      },
    ],
    [
      words('thief|burglar|spy|secret agent|hacker|smuggler|hitman|mafia|gangster'),
      {
        work: 'I get in where nobody else does, and I leave things tidier than I found them. It confuses people.',
        past: "I'd locked myself out, and it took me four minutes to get in. A lady on the stairs asked if I did that professionally.",
        now: "I'm lying low, on a very comfortable sofa.",
        days: ['I opened a safe today that had been stuck for thirty years. There was the key to it inside.'],
        tales: [
          'I once broke into a flat to take back a stolen violin. The man who had it was just practising, terribly. I stayed and gave him a lesson. Then I took it.',
          "I wore a false moustache for a week, for a job. On the last day somebody told me that they'd known all along, but that it suited me.",
        ],
        knows: [
          "Most burglars come through doors that were only pulled shut. Turn the key twice, and don't hide the spare one under the flowerpot. We all know the flowerpot.",
        ],
        views: ["I'd look for the second way out first. You hardly ever need it, but you think more calmly."],
      },
    ],
  ],
};
