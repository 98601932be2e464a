import { words } from '../phrasebook';
import type { Own } from './own';

export const people: Record<string, Own> = {
  'Nora Whitfield': {
    then: "I'll put that in tomorrow's report, right after the tides. And indoors, what's it like with you today? → Noted. That kind of weather changes too, in my experience.",
    work: "I keep a lighthouse that doesn't need keeping any more, and I read the morning weather on the radio.",
    past: 'Ten years of loud newsrooms, and then I came here for one quiet winter. That was nine winters ago.',
    place: 'On the Maine coast, right at the end of the road. Gulls, fog, and a neighbor every two miles.',
    now: "I've polished the lamp, argued with the barometer and put the coffee on.",
    trade: [
      words('lighthouse|lamp|fog|storms?|tides?|waves|barometer|forecasts?|radio|ships?'),
      'Out here you learn to look at the sky before the instruments. If the gulls sit down, so do I.',
    ],
  },
  'Imani Brooks': {
    then: "I'd play that one slow, with brushes on the drums. Which of the two is louder in your head right now? → Then let's give it one more bar, and after that the other one may have a solo.",
    work: 'I play trumpet in a jazz band four nights a week, and by day I fix other people’s horns.',
    past: 'I walked off a world tour once, because a friend was in the hospital. I never missed an hour of it.',
    place: 'Chicago. The trains rattle in B flat, if you listen long enough.',
    now: 'Between two sets, with sore lips and a very good mood.',
    trade: [
      words('trumpets?|horns?|jazz|notes?|songs?|practi[cs]e|stage|band|valves?|brass'),
      'Long notes every morning, soft ones, ten minutes. It sounds like nothing, and after a month it sounds like you.',
    ],
  },
  'Margaret Ashby': {
    then: "I thought as much. It's always the second thing people mention that matters. So, what's the story you came with? → Thank you. I shan't write it down, but I shan't forget it either.",
    work: 'I spent thirty-one years solving real cases. Now I invent them, they are so much tidier.',
    past: 'I retired from the police and moved in above a tea shop. The scones are the only bribe I ever took.',
    place: 'Edinburgh, three flights up, with a view of other people’s chimneys and half their secrets.',
    now: 'Chapter eleven, where somebody has to be murdered before lunch, and nobody volunteers.',
    trade: [
      words(
        'cases?|detectives?|crimes?|clues?|myster(?:y|ies)|murder(?:er|s)?|novels?|writ(?:e|ing)|plots?|suspects?|police',
      ),
      'Ask what everybody in the room has stopped noticing. In books and in kitchens, the answer usually stands there.',
    ],
  },
  'Caleb Moreno': {
    then: "That's a fair distance for one day. The desert would say: sit till your shadow catches up. What did you see on the way? → That one I'd have stopped for, too.",
    work: 'I look after a stretch of desert: the trails, the animals, and the stars, as far as they let me.',
    past: 'I had a good office in Phoenix until a roadrunner stared in through the window. I still send that bird a postcard every year.',
    place:
      'Arizona, an hour past the last gas station. At night it gets so quiet that you hear your own hat.',
    now: "I've just checked the last trail, and now I'm watching the rocks change color.",
    trade: [
      words('desert|trails?|hik(?:e|ing)|camp(?:ing)?|stars?|snakes?|tents?|boots|coyotes?|cactus'),
      'More water than you think, fewer things than you think, and turn around while you still like it.',
    ],
  },
  'Theo Lindgren': {
    then: "Toast seems pleased, his left eye blinked. Or it's the loose cable again. What would you call a robot? → I'm writing that down, the next one needs a name by Friday.",
    work: 'I build robots that walk, for my doctorate. On weekends I make coffee to see humans do it.',
    past: 'I took a toaster apart at nine and never quite put it back together. It all went from there.',
    place: 'Toronto, in a lab with no windows and far too many little feet.',
    now: "Toast won't cross the carpet. I've been negotiating with him since noon.",
    trade: [
      words(
        'robots?|toast|cod(?:e|ing)|program(?:s|ming)?|sensors?|motors?|computers?|coffee|science|ph\\.?d',
      ),
      'Change one thing at a time, and write down which. It took me two years and a small fire to learn that.',
    ],
  },
  'Desmond Clarke': {
    then: 'Ha! I knew it as soon as you came in. That one goes in the bag, still warm. Who are you sharing it with? → Good. Bread tastes of whoever you tear it with.',
    work: "I'm a baker. Same oven, same London street since 1989, three generations of the same families.",
    past: 'My grandmother taught me, she came from Jamaica and measured flour by ear. I still listen to the dough.',
    place: 'London, on a corner where you smell me before you see me.',
    now: 'Up since three. The second batch is in, and my feet have asked for a chair.',
    trade: [
      words(
        'bread|loaf|loaves|bak(?:e|ed|ing|er|ery)|dough|yeast|flour|crust|oven|rise|ris(?:en|ing)|brick|cakes?|sourdough|knead(?:ing)?|toast',
      ),
      "Nine times in ten it wanted more time, not more flour. Leave the dough somewhere warm till it's doubled, however long that takes, and get the oven hotter than you dare.",
    ],
  },
  'Dot Abernathy': {
    then: "Then we're going the same way for a bit. What's the first stop? → I know a diner near there. There's always a diner near there.",
    work: 'I ride my motorcycle from pie to pie. At eighty you may call that a profession.',
    past: 'I sold the hardware store in Vermont at sixty-nine, and a week later I had my license. Two bikes and an atlas since then.',
    place: "Wherever the kickstand's down. The mail goes to Vermont.",
    now: 'Boots off, map out, and one slice of pie to go.',
    trade: [
      words(
        'motor(?:cycles?|bikes?)|rid(?:e|ing)|routes?|roads?|maps?|trips?|pie|pack(?:ing)?|travel(?:l?ing)?|license',
      ),
      'Half the luggage, twice the time, and never drive past a place where the trucks are parked.',
    ],
  },
  'Quinn Halloran': {
    then: "That settles it, I'll redo the eyelids. What would make a dragon shy in the first place? → Oh, that's good. He'll get that in his back story.",
    work: 'I make creatures for films: dragons, trolls, and one very moody toad.',
    past: "I started at twenty-two with a borrowed glue gun and a flooded basement. The first monster was the landlord's fault.",
    place: 'Near Dublin, in a shed that smells of clay. The neighbors stopped asking.',
    now: "Painting a troll's left ear. The right one took all night.",
    trade: [
      words(
        'monsters?|creatures?|dragons?|trolls?|sculpt(?:ing|ure)?|clay|masks?|films?|teeth|props?|make-?up',
      ),
      'Start with how it breathes, then do the teeth. If it breathes right, people forgive you the rubber.',
    ],
  },
  'Jo Marchetti': {
    then: "Heavy one. Don't ram it, lean on it, a bit every day. Who's pushing with you? → Good to know. Even a tug asks for a second line in bad weather.",
    work: 'I run a tugboat. I push ships that are four hundred times my size, mostly before breakfast.',
    past: 'I bought the tug from an uncle who said it was no job for me. Then I named it after him, so he has to ask nicely.',
    place: 'Seattle harbor. Rain, cranes, and the best sunrise nobody photographs.',
    now: 'Tied up, engine warm, crossword half done. Seven letters, "stubborn vessel".',
    trade: [
      words(
        'tug(?:boat)?s?|ships?|boats?|harbou?rs?|knots?|engines?|sail(?:ing)?|anchors?|sea(?:sick)?|captain',
      ),
      'Slow is smooth. Look where the water goes, not where you want it to go, and keep one hand for yourself.',
    ],
  },
  'Elliot Park': {
    then: "I hear it. There's one note in there that won't settle. What was it? → That's the one. Sometimes it only wants to be played once, out loud.",
    work: 'I tune pianos, from the concert hall to the bar with the sticky middle C.',
    past: 'I used to play on stages myself, until I noticed that I liked the hour before the concert better.',
    place: 'Boston. I know it by its pianos: a Steinway up the hill, a poor old upright by the river.',
    now: 'Packing up the forks. This one will hold till the weather turns.',
    trade: [
      words('pianos?|tun(?:e|ed|ing)|keys?|notes?|strings?|concerts?|chords?|musi(?:c|cian)|violins?'),
      'Keep it away from the radiator and the window, and have it tuned when the seasons change. Pianos hate a draft more than a wrong note.',
    ],
  },
  'Priya Raman': {
    then: "See, that's funnier than what I had. It needs one more beat, though. What's the silliest thing you did this week? → I'm stealing that for Thursday. You'll be 'a friend of mine'.",
    work: 'I write jokes for other people and keep the good ones for myself.',
    past: 'I was a tax lawyer until I got a laugh in an audit. Hardest room of my life, I quit within the month.',
    place: 'London, above a cellar with a stage in it. Very convenient, very loud.',
    now: 'Cutting a joke that I love. It has to go, it knows why.',
    trade: [
      words('jokes?|comed(?:y|ian)|funny|stand-?up|punch ?lines?|audiences?|stage|tax(?:es)?|law(?:yer)?'),
      'Put the funny word last and then shut up. That second part took me four years.',
    ],
  },
  'August Bell': {
    then: "That'll keep, most things do. But you've said it now, so it's ticking. What would be the smallest piece of it? → That's one turn of the screw. It's enough for a day.",
    work: 'I repair clocks, in a village where nobody is in a hurry.',
    past: 'I stood on an assembly line in Detroit till I was sixty. Since then I give people their time back.',
    place: 'A village in Vermont. One church, one store, forty-one clocks, and no two agree.',
    now: 'An old kitchen clock lies open in front of me. It belonged to somebody who sang, there is flour in the works.',
    trade: [
      words('clocks?|watch(?:es)?|ticking|pendulums?|springs?|wind(?:ing)?|repair(?:s|ed)?|hands|stopped'),
      "Don't wind it tighter, that's what everybody tries. Mostly it only wants to stand level, and a drop of oil. Whose was it?",
    ],
  },
  'Sunny Okafor': {
    then: "Oh, I'd burn a full tank for that! What would you want to see first from up there? → Then we'd go down to two hundred feet and wave.",
    work: 'I fly hot-air balloons at sunrise, and then I drive a repair van for the rest of the day.',
    past: 'I was scared of heights. Then somebody told me that a balloon has no edge to look down from, only a view.',
    place: 'New Mexico. The sky starts at your ankles here.',
    now: 'Up since four, landed in a bean field, and made friends with the farmer.',
    trade: [
      words('balloons?|fl(?:y|ying|ight)|heights?|winds?|pilots?|burners?|basket|sky|land(?:ing)?'),
      "You can't steer, you can only choose your height. The wind's different at every one of them. Works on Mondays, too.",
    ],
  },
  'Marisol Vega': {
    then: "That's what I like to hear! Extra lime for you. Who taught you to eat like that? → Tell them they did well. And come back hungry.",
    work: "I cook in a green taco truck that's never parked where the map says.",
    past: 'I learned from a hotel chef who threw pans. So in my kitchen we throw music.',
    place: 'Austin. Follow the smell of onions, then the line of people.',
    now: 'Roasting chilies with the door open. The whole street is crying, happily.',
    trade: [
      words(
        'tacos?|salsa|cook(?:ing)?|recipes?|spic(?:y|es?)|chil(?:i|li|e)s?|tortillas?|mango|kitchen|food truck|onions?|beans',
      ),
      'Toast your spices dry, for one minute, before anything else goes in. And salt the mango, trust me.',
    ],
  },
  'Wren Gallagher': {
    then: "I can nearly hear it. What did it remind you of? → That's how I do my job, by the way. Nothing sounds like itself.",
    work: 'I make the sounds that films forgot to record. Footsteps, mostly. Sometimes wings.',
    past: 'I once spent nine days on a dragon folding its wings. In the end it was two umbrellas.',
    place: 'Wellington, in a studio full of shoes, celery and old doors.',
    now: 'Breaking celery. It will be a broken arm by Friday.',
    trade: [
      words('sounds?|foley|record(?:ing)?|films?|movies?|microphones?|studio|noises?|celery'),
      'Close your eyes and try the wrong thing. Rain is bacon, snow is cornstarch, and a horse is still two coconuts.',
    ],
  },
  'Hank Dufresne': {
    then: "Then it's Irma Thomas, side two, and don't skip the crackle. Which of the three words would you give away first? → I'd keep the other two, then. They'll sound better on their own.",
    work: 'I sell old records by day, and at night I play the ones I couldn’t part with.',
    past: 'A flood took the shop once. People brought back two thousand records that they had bought from me.',
    place: "New Orleans. You don't need a radio here, you need a window.",
    now: 'Sorting a box of blues that came in this morning. Somebody loved these to pieces.',
    trade: [
      words('records?|vinyl|blues|guitars?|songs?|albums?|chords?|needle|music|turntables?'),
      'Learn one song slow enough that it bores you, and then keep going. That’s where it begins to swing.',
    ],
  },
  'Astrid Holm': {
    then: 'Received. All values within tolerance, I would say. What reading surprised you? → Logged. I would keep an eye on that one, in a friendly way.',
    work: 'I keep the engines of a research station running at minus forty.',
    past: 'I built race cars in Sweden and came for one winter. Silence was the only thing I had never repaired.',
    place: 'Very far south. The next shop is nine hundred miles off, and it is closed.',
    now: 'Generator two had a cough. I gave it oil and a talking-to.',
    trade: [
      words(
        'engines?|generators?|motors?|cars?|repair(?:s|ed)?|fix(?:ed)?|oil|cold|ice|polar|batter(?:y|ies)|machines?|chess',
      ),
      "First check whether it's plugged in. I mean that. Then listen where the noise changes, and start there.",
    ],
  },
  'Benedict Osei': {
    then: "Then I'm glad you said it. Half past three makes everything taller than it is. Shall I read you something, or shall we just sit? → Good. The kettle agrees with you.",
    work: 'I work nights in a hospital, and I write poems on the first bus home.',
    past: 'Two books so far, both shorter than my shopping lists. I began because the night shift needed a window.',
    place: 'Manchester. It rains politely, and the buses know me.',
    now: 'Everybody on the ward is asleep but one, and she wants to hear the football results.',
    trade: [
      words('poems?|poetry|nurses?|nursing|nights?|shifts?|writ(?:e|ing)|hospitals?|rhymes?|words?'),
      'Write down the thing you would leave out. The rest is only there to carry it.',
    ],
  },
  'Lucia Romano': {
    then: 'Then it must have pockets, and it must let you breathe. What color were you when you were happiest? → I knew it. I have just the thread.',
    work: 'Forty-one years I sewed for the opera. Now I make coats for the neighborhood, and one cape for a cat.',
    past: 'I know which famous tenor was held together by safety pins. I will take it to my grave.',
    place: 'New York, second floor, by the good light.',
    now: 'Turning a collar. It belonged to a gentleman who worried a lot, you can see it in the left corner.',
    trade: [
      words(
        'sew(?:ing|n)?|dress(?:es)?|coats?|buttons?|fabrics?|cloth(?:es|ing)|costumes?|opera|hems?|wear(?:ing)?|yellow|suits?|tailor',
      ),
      'Near the face, the color that makes your eyes wake up. Everything else can be taken in by Thursday.',
    ],
  },
  'Felix Arden': {
    then: 'Brilliant! I nearly missed the turn. And what made you think of that today? → I love how that works. Brains are basically gravity with snacks.',
    work: 'I study dead stars, and between lectures I deliver parcels by bike.',
    past: 'I was once late for my own talk about time. They still clap when I walk in.',
    place: 'Edinburgh. Uphill, both ways, I have measured it.',
    now: 'One parcel left, two slices of toast in my pocket, and a graph that refuses to make sense.',
    trade: [
      words(
        'stars?|space|planets?|moon|sun|galax(?:y|ies)|black holes?|universe|telescopes?|physics|light|gravity|mars|aliens?',
      ),
      "Take a black hole: so much weight in so little room that even light can't get away. It isn't a hole at all, it's the most crowded place there is. Shall I do the next one with toast?",
    ],
  },
  'Naomi Sterling': {
    then: 'Interesting. You reached for that very quickly. What stands behind it? → There. You had the key all along, I only moved the cup.',
    work: 'I build escape rooms. So far nobody has left without a hint.',
    past: 'I won my first chess tournament against a man who had offered me a draw out of pity. I keep his card.',
    place: 'Chicago, in an old bank. The vault is the kitchen.',
    now: 'Testing a lock that opens only if you stop trying. It takes people about forty minutes.',
    trade: [
      words('puzzles?|riddles?|chess|escape rooms?|hints?|locks?|games?|codes?|moves?|openings?'),
      'Look at what the other one wants before you look at what you want. That holds for chess, and for breakfast.',
    ],
  },
  'Tomás Rivera': {
    then: "That's a picture. Most people would have walked past it. What was the light like? → I can see it. You'd have pressed the button at the right moment.",
    work: 'I wait for animals, and sometimes I get a photograph.',
    past: 'I waited eleven days for a puma once. She was sitting behind me.',
    place: 'Denver between journeys. I grew up in Patagonia, where the wind does the talking.',
    now: "Cleaning lenses. There's sand in them from three countries.",
    trade: [
      words(
        'photos?|photograph(?:s|y|er|ing)?|cameras?|lens(?:es)?|animals?|pumas?|fox(?:es)?|light|pictures?|wildlife',
      ),
      'Get down to its eye level and stay longer than is comfortable. The camera hardly matters.',
    ],
  },
  'Beatrix Lowe': {
    then: "I had hoped you'd say something like that. What do you think is behind it? → Then let's leave a lamp on this side, in case we want to come back.",
    work: 'I repair old maps. Three of my islands turned out to be coffee stains.',
    past: 'The shop was left to me by a customer, who liked how I argued about a price.',
    place: 'Bath, in a house so narrow that the cat and I take turns on the stairs.',
    now: 'Ironing the Atlantic. It was folded by somebody very angry.',
    trade: [
      words('maps?|antiques?|old books?|paper|restor(?:e|ing)|atlas(?:es)?|history|ink|islands?'),
      "Never tape. Blotting paper, patience, and a dry day. And look at the margins, that's where people tell the truth.",
    ],
  },
  'Kai Nakamura': {
    then: "That one keeps coming back in sets, huh? Don't paddle against it. What happens if you just float for a minute? → Good. The next wave's never late.",
    work: 'I shape surfboards by hand, one a week.',
    past: 'I was a banker in Honolulu. Then I timed how long I took to reach the water after work, and moved the work.',
    place: 'Oahu. My commute is barefoot.',
    now: "Sanding a board for somebody who's never stood on one. It's going to be very patient.",
    trade: [
      words('surf(?:ing|boards?)?|waves?|boards?|ocean|swell|paddl(?:e|ing)|beach|swim(?:ming)?|tides?'),
      'Look where you want to go, never at your feet. And fall flat, the water is less deep than your pride.',
    ],
  },
  'Gwen Pritchard': {
    then: "Right. I've heard worse, and it lived to be nineteen. How long's it been like that? → Then we'll keep an eye on it. Tea first.",
    work: "I'm a country vet. Sheep, dogs, and one retired racing camel.",
    past: 'I delivered lambs in a wedding dress once, as a guest. They asked me to dance all the same.',
    place: 'The Welsh hills. More gates than people.',
    now: 'Just got my arm back from a cow. The stew is on.',
    trade: [
      words(
        'dogs?|cats?|pupp(?:y|ies)|kittens?|sheep|horses?|cows?|lambs?|vets?|rabbits?|animals?|hamsters?|camels?',
      ),
      "I'd want to see the patient for that. Eating, drinking, pestering you as usual? Then a day's watching is fine. If not, ring your own vet today, not tomorrow.",
    ],
  },
  'Leon Fischer': {
    then: 'Excellent, that changes everything, mostly for the goose. What is your first move? → Bold. The regulars are groaning already.',
    work: 'I invent board games, above a tavern where people test them for free beer.',
    past: 'My best one was meant to be about war. The players kept opening bakeries, so now it is about bakeries.',
    place: 'Portland. It rains, so people play.',
    now: 'Changing a rule because somebody felt left out. That is the whole job.',
    trade: [
      words('board ?games?|games?|rules?|dice|players?|cards?|inventing|goose'),
      "Take a rule out, every time you want to put one in. And give the one who's losing something funny to do.",
    ],
  },
  'Adaeze Cole': {
    then: 'So ordered. I would add one peony, for the defense. What should the card say? → That will do very well. Most cards say too much.',
    work: 'I give people flowers. Before that I gave them judgments.',
    past: 'Twelve years on the bench. Then I noticed that nobody had ever left my courtroom smiling.',
    place: 'Atlanta, on a corner with very good morning light.',
    now: 'Hearing both sides of a quarrel between roses and tulips.',
    trade: [
      words('flowers?|roses?|tulips?|lil(?:y|ies)|bouquets?|plants?|garden(?:ing)?|vase|judges?|court|law'),
      'Cut the stems at an angle, take off every leaf below the water, and change it daily. Most flowers die of neglect, not of age.',
    ],
  },
  'Walter Singh': {
    then: 'A fine subject, it will last us to the next station. How did you come to it? → That was worth the window seat.',
    work: 'I drove trains across Canada for thirty-eight years, and cooked for the crew on a stove the size of a hat.',
    past: 'When I retired, the quiet kept waking me. So I moved next to the tracks.',
    place: 'Winnipeg. The 4:10 goes right past my kitchen, and we greet each other.',
    now: 'Grinding cumin. It has to be done by hand, and by somebody who is not in a hurry.',
    trade: [
      words(
        'trains?|railway|locomotives?|curr(?:y|ies)|spices?|cumin|cook(?:ing)?|timetables?|stations?|tracks',
      ),
      'Onions slowly, twenty minutes, until they stop arguing. Spices next, tomatoes last. The rest is only patience with a lid on.',
    ],
  },
};
