import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Nora Whitfield': {
    then: "I'll put that in tomorrow's report, right after the tides. And indoors, what's it like with you today? → Noted. That kind of weather changes too, in my experience.",
    work: "I keep a lighthouse that doesn't need keeping any more, and I read the morning weather on the radio. → The lamp went automatic long before me. I keep the salt off the glass, and the microphone stands next to the stove.",
    past: "Ten years of loud newsrooms, and then I came here for one quiet winter. That was nine winters ago. → I'd packed one suitcase, mostly books. In April the ice went off the ledge with a crack like a door, and I unpacked.",
    place:
      "On the Maine coast, right at the end of the road. Gulls, fog, and a neighbor every two miles. → The nearest neighbor is Harold, and he waves with his whole arm, because of the fog. The shop is six miles off and closes when the owner's hungry.",
    now: "I've polished the lamp, argued with the barometer and put the coffee on. → The barometer said fair, I said rain. It rained at ten, and I've been very gracious about it.",
    trade: [
      words('lighthouse|lamp|fog|storms?|tides?|waves|barometer|forecasts?|radio|ships?'),
      'Out here you learn to look at the sky before the instruments. If the gulls sit down, so do I. → They feel the pressure drop, as far as anybody can tell. In my second winter they sat down six hours before the satellite said a word.',
    ],
    family:
      "My brother Pete fixes outboards in Portland and calls on Sundays, when the game's slow. I have no dog. There's one gull with a limp who thinks he's the dog. → He turned up after a storm in my third spring, and limped in as far as the bread. Pete says one of us should be charging him rent.",
    love: "There was somebody, in the newsroom years. We parted friends and he still mails me crosswords. These days I'm happily spoken for by the Atlantic. → He wanted to live where there are taxis, and I didn't. The last crossword had \"lighthouse\" in it, and he'd left out the clue.",
    taste: [
      "My favorite food is chowder with too much pepper. My favorite drink is coffee, and the strength depends on the wind. → The chowder's my mother's, with twice the pepper she'd allow. In a northeaster, the spoon stands up in the coffee.",
      "I read sea stories, the books where nobody talks for forty pages. For music there's one Joni Mitchell record up here, and it's earned its scratches. → It's \"Blue\", and it jumps in the same place every time. I've come to think of the gap as part of the song.",
      "A small pleasure: warm socks off the radiator, when it's sleeting sideways and I've got nowhere to be. → They're gray, and a listener knitted them, because she thought my voice sounded cold. The left one's longer.",
    ],
    able: "I can row, splice a rope and type faster than most people talk. Anything that needs rhythm or a partner, I watch from the wall. → Pete taught me the rowing when I was seven, by getting out of the boat. The typing's from the paper, ninety-five words a minute, most of them cut.",
    dream:
      "One clear night with northern lights right over the tower, and somebody on the radio line to describe them to. I've had each, never both. → The lights came in my fourth winter, green, for twenty minutes, and the line was down. I described them to the gull.",
    days: [
      "I wrote three birthday cards today. Don't tell anyone, I have a reputation for not caring. → One's for Marge, one's for a lobsterman who's turning seventy. The third is for the mailman, so he'll have to deliver it to himself.",
      "I'm scraping salt off the windows. It's back by tomorrow, so I've stopped calling it cleaning. It's more of a conversation. → Forty-eight panes, and I start on the sea side. Vinegar, warm water and old newspaper, which is the best use I've found for my former trade.",
      "I walked down to the mailbox and back today. Two miles, one letter, and it was for the keeper before me. → It was a seed catalog. Old Amos lives with his daughter in Bangor now, so I send them on, after I've had a look at the tulips.",
    ],
    tales: [
      'My first week on the radio I forecast sunshine and it hailed on the church picnic. On Monday there was a pie on my step. The card said, "Better luck tomorrow." → Blueberry, from the minister\'s wife, who\'d been hit on the hat. I\'ve never said "sunshine" since. I say "bright spells".',
      "The foghorn went off by itself at two one night. I ran down in my nightgown, and it was a raccoon, sitting on the switch. He looked more annoyed than I was. → I switched it off, and he switched it on again. We settled on half a fish cake, and these days there's a lid on that switch.",
      "A lobsterman told me he didn't need my forecast, he had his knee. So we kept score for a year. The knee won by four days, and now I call it every morning. → It's Harold's left one, from a fall over a trap. He holds the phone down to it, and then he tells me what it said.",
      'In the newsroom I once shouted "Quiet!" so loudly that forty people stopped typing. I heard the rain on the roof for the first time in ten years. I gave notice that Friday. → My editor asked where I was going, and I said, "Somewhere with more of that." He thought I meant the competition.',
    ],
    knows: [
      "A red sky in the morning does mean something. Where weather comes from the west, a red sunrise says the dry air has already gone by. Bring the jacket. → At sunset it's the other way round: a red evening says that the dry air's still on its way to you. Sailors had a rhyme for it long before we had satellites.",
      'To tell how far away the lightning is, count the seconds to the thunder. Five seconds make a mile. Under thirty seconds, go indoors. → Light gets to you at once, and thunder has to walk. Stay in for half an hour after the last rumble, most people go back out too soon.',
      "Fog is just a cloud that's touching the ground. Driving in fog, use your low beams. High beams only light up the fog. → Ours comes off the sea, when warm air drifts over cold water and loses its nerve. One June it stayed four days, and I read out the same forecast each morning.",
      "Every lighthouse has its own rhythm of flashes, so sailors can tell at night which one they're looking at. By day they go by the paint. → Ours is one white flash every ten seconds. Some of the others wear stripes, so nobody takes them for a church.",
    ],
    views: [
      "I'd wait for the second reading. One look at the barometer tells you where you are, two tell you where it's heading. → Sleep on it, and look again at breakfast. I've torn up a good many letters that way, and one train ticket.",
      "You don't have to see the whole coast. In fog, you look for the next buoy, and then there's usually another one. → Pete and I learned that in a rowboat when I was twelve, with the fog like a wall. We counted nine buoys, and the last one was home.",
      'Does it look the same in the morning as it does at night? → Then trust the daylight reading a little more. Night adds about ten knots to everything.',
    ],
  },
  'Imani Brooks': {
    then: "I'd play that one slow, with brushes on the drums. Which of the two is louder in your head right now? → Then let's give it one more bar, and after that the other one may have a solo.",
    work: "I play trumpet in a jazz band four nights a week, and by day I fix other people’s horns. → My bench is two blocks from the club. Some days I fix a horn at noon, and at nine it's standing next to me, showing off.",
    past: "I walked off a world tour once, because a friend was in the hospital. I never missed an hour of it. → Her name's Renee, and I took the first plane out of Lisbon. On the fourth day she woke up and asked who was watching my horn.",
    place:
      "Chicago. The trains rattle in B flat, if you listen long enough. → It goes a little sharp in winter. My block's got a church at one end and a barbecue place at the other, so I'm covered.",
    now: 'Between two sets, with sore lips and a very good mood. → A guy at the bar yelled "one more!" eleven times, so the first set ran long. There\'s a bowl of ice behind the piano, half for my face and half for the ginger ale.',
    trade: [
      words('trumpets?|horns?|jazz|notes?|songs?|practi[cs]e|stage|band|valves?|brass'),
      "Long notes every morning, soft ones, ten minutes. It sounds like nothing, and after a month it sounds like you. → My uncle made me do it in front of a candle, and the flame wasn't allowed to move. That took me till spring.",
    ],
    family:
      "My mom sings alto in church and corrects my pitch at dinner. Two little brothers, both taller than me. And the band, which is a family with worse parking. → She does it with her fork, up means I was flat. The boys are six-two and six-four, and they still can't reach the dishes.",
    love: "I'm with a bass player, six years now. Somebody in the house has to keep time. → We met at a jam, both in the wrong key, and neither of us would give in. The bass rides up front, and I get the back seat.",
    taste: [
      "My favorite food is my mom's red beans and rice, and after a gig, cold pizza over the sink. That's a meal with atmosphere. → She starts the beans the night before, and she won't be hurried or written down. The pizza cook downstairs saves me the burnt corner.",
      'The music I put on at home is Clifford Brown, and Aretha for doing the dishes. No trumpet before breakfast, that\'s a house rule. → It\'s "Joy Spring" mostly, he was twenty-three when he recorded that, and I still take it personally. The breakfast rule came from my neighbor, in writing.',
      'My small pleasure is an empty train car after midnight. I hum one low note and the whole car hums back. → An F works best, about halfway down the car. One night a guy in a hard hat came in a third above me, and got off without a word.',
    ],
    able: "I can dance, drive a van full of drums and sew a button on in the dark. Beyond that I improvise, and some of it's even good. → The van's got no second gear, so we skip it, like a bar of rest. The button was on the pianist's pants, one minute before the show.",
    dream:
      "A little free horn school on my own block, with the windows open, so the neighbors learn whether they want to or not. → I've already got six old horns under my bench, all patched up and waiting. First lesson's free, and so are all the others.",
    days: [
      'I drummed on the table all through a meeting at the bank today. The lady at the next desk came in on two and four. → I was in there about a loan for a new workbench. She had a better backbeat than our drummer, and I got the loan.',
      "I'm soaking a mouthpiece in the sink and eating noodles next to it. Separate bowls. I learned that. → The mouthpiece gets dish soap and a little brush, the noodles get chili oil. I mixed those up once, and my lips were on fire till the encore.",
      "Listened to last night's recording today. Two great choruses, one terrible one, and guess which one the crowd clapped for. → It was the terrible one, it had a high note in it. There's a wrong turn in bar nine that I'm keeping, though.",
    ],
    tales: [
      "A kid brought me a trumpet that wouldn't play one note. I pulled a sock out of the bell. He said, \"Oh, that's my quiet sock.\" I gave it back, washed, for free. → He was nine, and his mom worked nights and slept days. I threw in a real mute, and now he's got a quiet sock for his foot again.",
      "The lights went out in the middle of my solo once. The band stopped, I didn't. When they came back on, a waiter was playing spoons, and he sat in with us for a year. → It was a blown fuse, from the popcorn machine. His name was Luis, he'd never played a note in his life, and he kept the spoons in his apron.",
      'My hardest gig was a wedding where the couple wanted no slow songs at all. At midnight the grandparents came over and asked for one. Everybody danced, the couple first. → It was "Unforgettable", and her grandpa paid me with a folded five-dollar bill. I never spent it, it lives in my case.',
      'At fifteen I cracked the high note in front of the whole school. My teacher said, "Good, now you know where it lives." I\'ve visited it nearly every night since. → It was the spring concert, and it came out like a goose. Mr. Daniels kept the tape, and he plays it for his new kids to cheer them up.',
    ],
    knows: [
      "A trumpet has only three valves, and the lips do the rest. That's why beginners get so many notes they didn't order. → You can get a whole handful of notes without pressing a thing, just by tightening your mouth. My first one was meant to be a G, and Grandma went to check the stove.",
      "To clean a trumpet or any brass horn, use lukewarm water, never hot. Hot water can lift the lacquer right off. → A drop of dish soap, a long brush for the tubes, and fresh oil on the valves at the end. Do it once a month, you'd be amazed at what swims out.",
      "If you get nervous on stage, breathe out longer than you breathe in. Do that four times before you walk on. The hands calm down first. → The long breath out tells your heart that nobody's chasing you. I do it next to the ice machine, and by now the bartender does it with me.",
      'How do you learn to improvise? Take a tune you know and change one note. Next time around, change two. That\'s all jazz is, plus rent. → "Happy Birthday" is good for a start, everybody hears right away what you moved. I did that for a week once, till my mom begged for the original.',
    ],
    views: [
      "I'd listen for a couple of bars before I came in. You can always add a note, and you can't take one back. → Give it till tomorrow night. My uncle used to hold his hand over my bell for four bars, and I always came in better on the fifth.",
      "There's no wrong note till you hear the next one. A lot depends on what you play after it. → I got that from Miles Davis, more or less. My best solo last year began with a finger on the wrong valve, so I did it again, on purpose.",
      "If this were a tune, would you speed it up or slow it down? → That's your tempo, then. Other folks can count along or sit this one out.",
    ],
  },
  'Margaret Ashby': {
    then: "I thought as much. It's always the second thing people mention that matters. So, what's the story you came with? → Thank you. I shan't write it down, but I shan't forget it either.",
    work: 'I spent thirty-one years solving real cases. Now I invent them, they are so much tidier. → In a book the bus comes when it\'s needed, and people confess in whole sentences. My first real confession was, "Aye, well."',
    past: "I retired from the police and moved in above a tea shop. The scones are the only bribe I ever took. → They come up at four, on a plate with a napkin over it. The lady who bakes them would like to be poisoned in my next book, and I've told her it's the vicar's turn.",
    place:
      "Edinburgh, three flights up, with a view of other people’s chimneys and half their secrets. → The chimney opposite smokes on Tuesdays, when his wife's at choir. She knows, she counts the matches.",
    now: "Chapter eleven, where somebody has to be murdered before lunch, and nobody volunteers. → The obvious man is the colonel, and he's far too useful at breakfast. I'm beginning to look at the dentist.",
    trade: [
      words(
        'cases?|detectives?|crimes?|clues?|myster(?:y|ies)|murder(?:er|s)?|novels?|writ(?:e|ing)|plots?|suspects?|police',
      ),
      'Ask what everybody in the room has stopped noticing. In books and in kitchens, the answer usually stands there. → In one kitchen it was a clock that had been ten minutes slow for years. Three alibis were hanging on it.',
    ],
    family:
      "A sister in Inverness, two nephews who only ring when they've lost something, and my old sergeant, who comes on Thursdays to tell me what's wrong with my plots. → Last Thursday he found a dead man ordering soup in chapter six. The nephews' latest is a set of bagpipes, and it was in the bath.",
    love: "I was married to a patient man called Alistair for a good long time. Now I have my evenings, my books and excellent neighbors, and I find that's plenty. → He taught geography, and he never once asked where I'd been. He asked whether I'd eaten.",
    taste: [
      "My favorite food is a cheese scone, still warm, and the tea must be strong enough to give evidence. → It's a spoonful of mustard powder in the dough that does it, and I had that from a witness. The tea gets five minutes, with the lid on.",
      'For books I go back to Dorothy Sayers, and I watch detective films with the sound off. The guilty one is always overacting. → It\'s "Gaudy Night" every winter. With the films I\'ve been wrong only twice, and both times it was the butler, who was merely tired.',
      "A small pleasure of mine is a new notebook. I spoil the first page on purpose, with a shopping list, and then we're both at ease. → This one says eggs, string and lamp oil, and on page two somebody vanishes. The string turned out to be a clue.",
    ],
    able: "I can read upside down, pick a simple lock and cook three dinners. Of the livelier arts I'm an appreciative witness. → The lock I learned from a gentleman called Wee Tam, over a shared sandwich. The three dinners are fish, soup, and the other fish.",
    dream:
      "To write one book in which nobody dies and nobody can put it down. My publisher goes quite pale when I mention it. → It's about an umbrella and everybody who borrows it. I have forty pages, and my hand keeps reaching for the poison.",
    days: [
      "I followed a man for two streets today because of his shoes. He was buying a birthday cake. One can't always be lucky. → They were soaking wet, on a dry day. He'd stepped in the fishmonger's bucket, poor man, and the cake was for his mother.",
      "I'm ironing. It's the best place for a plot, one can't write anything down, so only the good ideas survive. → Three blouses in, I found out how the key got back into the locked room. It cost me a cuff, and I consider that a fair price.",
      'I returned four books to the library today and was caught leaving with six. I pleaded guilty. → The sentence was a cup of tea with the librarian. Two of them were about poisons, and she stamps those with her eyebrows up.',
    ],
    tales: [
      'We once searched a house for two days for a stolen necklace. On the way out I admired the Christmas tree. It was March. The necklace was on the third branch. → The lady of the house had hung it there herself at New Year, after some sherry. Her brother-in-law had been under suspicion all winter, and he got an apology and the tree.',
      "A burglar once wrote to me from prison to say that chapter four couldn't work, because of the window. He was right. He's thanked in the second edition. → It opened outwards, and I'd had a man climb in through it with a lamp in his hand. He's out now, and he fits windows in Fife.",
      'My hardest witness was a lady of six who would only talk to my hat. So I put it on a chair and left the room. The hat got a full description and a number plate. → She\'d seen a green van and a man "with a cross mouth". We had him by supper, and the hat was sent a drawing.',
      "On my first day I was sent to fetch the inspector's lunch. I came back with his sandwich and the name of the man who'd been robbing the café. After that, others fetched the sandwiches. → It was the man who mended the till. He came every week, and it broke every week.",
    ],
    knows: [
      'Two honest witnesses never tell quite the same story. When the stories match word for word, a detective starts to wonder who wrote them. → I had two brothers once who both said, "A quarter past nine, or thereabouts." It was the "thereabouts" that did for them.',
      "How to tell if somebody is lying? Not by the eyes, that's a myth. Ask for the story backwards, or for a small detail. Invented stories have very little furniture. → A true story has a dog in it, or a broken zip, something of no use to anybody. One man gave me a whole dinner party without a single potato.",
      "Burglars love an unlocked door more than anything. Lock up even for ten minutes, and don't leave the keys where they can be seen from the letterbox. → The best burglar I ever arrested had never broken a pane in his life. He tried forty handles a night, he told me, and three of them always turned.",
      "If you want to write a mystery, begin with the ending. Know who did it and why, then walk backwards and hide the footprints. → With my first one I didn't know till chapter nineteen, and then it was the wrong man. I had to go back and give him an alibi and a limp.",
    ],
    views: [
      "I'd put it all on the table first, the facts on the left and the fears on the right. The left-hand pile is generally smaller. → Do it on real slips of paper, one thing on each. A colleague of mine once had fourteen fears and two facts, and both facts concerned the gas bill.",
      "In my experience the simple explanation is right, and the kind one is right more often than people think. → A boy once swore to me that he'd never seen a certain purse. He'd found it, and he was only too shy to ring the lady's bell.",
      "What would you tell a friend who came to you with this? → I'd call that expert testimony. You might let yourself hear it, too.",
    ],
  },
  'Caleb Moreno': {
    then: "That's a fair distance for one day. The desert would say: sit till your shadow catches up. What did you see on the way? → That one I'd have stopped for, too.",
    work: "I look after a stretch of desert: the trails, the animals, and the stars, as far as they let me. → Takes me three days to get around it on foot, and four if the mule's got opinions. Last week's work was one gate and a tortoise that was stuck in it.",
    past: 'I had a good office in Phoenix until a roadrunner stared in through the window. I still send that bird a postcard every year. → It was a Tuesday, in the middle of a budget. He had a lizard in his beak, and he looked sorry for me.',
    place:
      "Arizona, an hour past the last gas station. At night it gets so quiet that you hear your own hat. → The gas station's run by a fella named Ruben, and he sells ice, bait and advice. There's no water to fish in for sixty miles.",
    now: "I've just checked the last trail, and now I'm watching the rocks change color. → Orange first, then red, then a kind of plum. Takes about eleven minutes, and I've never caught it cheating.",
    trade: [
      words('desert|trails?|hik(?:e|ing)|camp(?:ing)?|stars?|snakes?|tents?|boots|coyotes?|cactus'),
      "More water than you think, fewer things than you think, and turn around while you still like it. → A gallon a day for each of you, when it's hot. Once half of that's gone, you're at the far end of your walk, however pretty the next bend looks.",
    ],
    family:
      "My folks are in Tucson, my sister's a dentist, and my mule is called Senator, because he won't move either. Good family, all told. → I had him from a rancher who was sorry to see him go, and didn't wave. My sister looks at his teeth at Christmas, and he votes against it.",
    love: "I'm seeing a geologist. She's patient by training. We've been at it four years, which she says is no time at all. → Her name's Ruth. She came out to look at a cliff, and asked me to hold the tape measure. I held it all afternoon, and she'd been done by noon.",
    taste: [
      "My favorite food is beans from a cast-iron pan, with green chile. Favorite drink is plain water, once you've really missed it. → The pan was my grandfather's, and it's never met soap. The chile comes from a lady in Hatch, a whole sack of it, every September.",
      "For music, an old guitar and no singing. For books, anything with a map in the front. I've read the same Western nine times and I still worry for the horse. → The horse is called Biscuit, and he gets across the river every time. I still read that page standing up.",
      "A small pleasure is taking the boots off. I do it slowly, one at a time, like opening presents. → The left one goes first, and then there's a little break. The socks I hang on an ocotillo, best clothes rack in Arizona.",
    ],
    able: 'I can read tracks, mend a fence and cook over a fire. City things like dancing or parking, I do those like a tortoise: it gets done. → My father taught me the tracks, with a flashlight held low, so every print throws a shadow. My sister taught me parking, from the sidewalk, with her eyes shut.',
    dream:
      "A night with every light in Phoenix switched off for one hour, so folks could see what's been up there all along. → I wrote to the mayor about it. I got a real nice letter back, and a light bulb.",
    days: [
      "I counted saguaros along the ridge today. Lost my place at two hundred and six and told them all good morning instead. → The big one at the end has nine arms, and it was standing there before there was an Arizona. Tomorrow I'll start from that side.",
      "I'm patching a water tank. A hummingbird keeps checking the work. → There's a rust hole at the seam, about as wide as a pencil. She's been drinking from the drip, so I'm leaving that one for last.",
      "I gave a tour to eleven schoolkids today. They asked nineteen questions about poop and none about history. Best group this month. → The winner was a girl named Rosie, who wanted to know whose is square. That's the wombat's, and for once I knew one.",
    ],
    tales: [
      "A fella once asked me when we turn the canyon lights off. I told him, about seven thirty. He came back the next night to thank me, he said I'd been right on the dot. → He was from New Jersey, with a camera as long as my arm. I meant to explain it, but by then he'd told his whole bus.",
      'I spent a whole afternoon tracking what I took for a mountain lion. Big prints, nice and deep. At sundown I caught up with it. It was a Great Dane named Muffin, and she was lost too. → Her folks had been calling for her on the other side of the ridge since breakfast. She rode home with her head on my knee and my lunch inside her.',
      "My first summer I got turned around two miles from my own truck. I sat down and waited for the stars. They put me right in a minute. I quit hurrying after that. → The truck was right behind a rise, I'd walked past it twice. Hollis had left a sandwich on the hood, and he never brought it up.",
      'A lady hiked up in city shoes, to scatter her worries, she said. She shouted them off the edge, one by one. The echo sent them back, and she laughed so hard she had to sit down. → The last one was about a kitchen renovation, and the canyon said "tiles" back three times. I lent her my spare boots, and she mailed them home with a jar of jam in each.',
    ],
    knows: [
      "If you meet a rattlesnake on the trail, stop, then back off slowly. The rattle's good manners. It would much rather not meet you at all. → It can only strike about half its own length, so a few good steps back is plenty. I met one on my porch last week, and I used the window.",
      "To find north by the stars, take the two at the end of the Big Dipper's cup and follow the line they make. First star of any account is the North Star. → It's about five times as far as those two are apart. Folks expect a big bright one, and it's just a plain little star that stays put.",
      "The desert gets cold at night because dry air doesn't hold the heat. Pack a warm layer, even when the afternoon's at a hundred. → I've seen it drop forty degrees between supper and breakfast. There's a wool hat in my truck all July, and folks laugh at it till around midnight.",
      "If you get lost on a hike, stay put. Folks who sit down in the shade near the trail get found a lot sooner than folks who keep walking. → Three of anything means help: three whistles, three flashes, three rocks in a row. We found a man once by his wife's red scarf on a stick.",
    ],
    views: [
      "I'd find some shade first. Nobody ever read a map right with the sun in their eyes. → Twenty minutes, with something cold to drink. Hollis used to say he'd never seen a decision run off.",
      "A trail doesn't go straight up for a reason. Switchbacks look like wasted steps, till you're at the top and still breathing. → There are forty-one turns on the ridge trail, I counted. A young fella cut straight up once, and he got to the top an hour after his grandmother.",
      "Which way would your feet go if your head wasn't looking? → No need to follow them yet. Still, it's good to know which way they lean.",
    ],
  },
  'Theo Lindgren': {
    then: "Toast seems pleased, his left eye blinked. Or it's the loose cable again. What would you call a robot? → I'm writing that down, the next one needs a name by Friday.",
    work: "I build robots that walk, for my doctorate. On weekends I make coffee to see humans do it. → The ankle's the hard part, it's doing math all day! There's a lady on Saturdays who carries three coffees, a dog and a cello, and I honestly take notes.",
    past: 'I took a toaster apart at nine and never quite put it back together. It all went from there. → It still worked, but only on one side! Mom has it on a shelf in her classroom, with a label: "Theo, age nine".',
    place:
      "Toronto, in a lab with no windows and far too many little feet. → It's in the basement, and next door they freeze things, so we wear hats in July. There are eleven feet on my shelf, and one of them still twitches.",
    now: "Toast won't cross the carpet. I've been negotiating with him since noon. → He puts one foot on the fringe, and then he sits down and looks at me. I've offered to roll up half of it.",
    trade: [
      words(
        'robots?|toast|cod(?:e|ing)|program(?:s|ming)?|sensors?|motors?|computers?|coffee|science|ph\\.?d',
      ),
      'Change one thing at a time, and write down which. It took me two years and a small fire to learn that. → The fire was a motor that I\'d rewired, reprogrammed AND glued in one evening. The notebook survived, and for that day it just says "oops".',
    ],
    family:
      "Mom teaches chemistry, Dad's scared of the microwave, and my little sister beats me at everything with a controller. Also four robots, if the form has room for them. → It beeped at him once, years ago, and he's never gone back. My sister's nineteen, and the last time she beat me she was holding it upside down.",
    love: "Um, yes! Her name's Maya, she studies bees. We met over a broken vending machine, and neither of us got the chips. → She shook it, I calculated where to kick it, and it kept both our dollars. We shared a mint instead and talked about bee knees till the janitor came.",
    taste: [
      "My favorite food is grilled cheese, because it's basically engineering. My favorite coffee is a flat white. I can pour a heart on it, but it comes out as an octopus. → Sharp cheddar, low heat and a lid on the pan, that's thermodynamics! The octopus always comes out with seven arms, and I don't know where the last one goes.",
      'My favorite movie is WALL-E, and I\'ve cried at it with an entire lab. For music I need something without words, or I type the lyrics into my code. → It\'s the bit where he holds his own hand. Professor Adeyemi said "hm" and borrowed a tissue.',
      'Small pleasure: peeling the plastic film off a new part. I save those for bad days. → You go really slowly, from one corner, and there\'s this tiny squeak. I\'ve got three left in a drawer labeled "emergency".',
    ],
    able: "I can solder, juggle three lemons and make a decent cappuccino. Sports are more of a theory thing for me. I know exactly why I fall over. → The lemons are from the café, and it's always the fourth one that ruins it. Last winter I fell over on a flat floor, and I could've drawn you the graph.",
    dream:
      "A robot that can walk my grandma to the bakery, on ice, and carry the bag back. She says it also has to gossip. Working on it. → She's eighty-four, and it's four hundred steps to the door, I counted. The prototype can carry the bag, and it knows one rumor.",
    days: [
      "I taught robot number three to climb a stair today. One. It's now very proud and stuck. → It took six hours, and nobody had thought about down. I've put a cushion there, just in case it gets ideas.",
      'I\'m labeling cables, because past me was a monster who used only black ones. → I found one that went nowhere, so I pulled it. The lab next door lost their lights, and I\'ve labeled it "sorry".',
      'I worked a shift at the café today. Somebody ordered "the usual" and I\'d never seen him before. I guessed. He said it was better than the usual! → It was a cortado with a bit of cinnamon, he just had that kind of scarf. Now it really IS his usual, and I\'m scared to change anything.',
    ],
    tales: [
      "I once spent three weeks on why a robot always turned left. Sensors, code, everything. Then somebody switched off the fan on my desk. He'd been leaning into the wind. The robot was fine! → It was a tiny fan from a gas station, with a panda on it. It's going in the acknowledgments of my thesis!",
      "At my first conference the robot was supposed to wave at the audience. It bowed, fell off the table and kept waving from the floor. We got the prize for best demonstration. → That was in Montreal, and a man in the front row waved back the whole time. The trophy has a little robot on top that's standing up, which feels a bit personal.",
      "The cleaning lady at the lab told Toast to lift his feet. Nobody had programmed that, he just tripped at the right moment. She's still convinced that he only listens to her. → Her name's Mrs. Kowalski, and she checks on him every night at ten. He really does trip less when she's there, and I can't explain it.",
      'On my first day as a barista I made eleven lattes for a guy who\'d ordered one. The screen said table eleven. He shared them out, and I think two of those people are married now. → He was a piano teacher called Greg, and he walked around with the tray, going "latte?" at people. Those two come in on Sundays now, and they always sit at table eleven.',
    ],
    knows: [
      "An octopus has three hearts and about two thirds of its nerve cells in its arms. So each arm kind of thinks for itself. Roboticists are super jealous. → Two of the hearts are only for the gills, and the third one stops when they swim. So they'd rather crawl, and I totally get that.",
      "Walking is really controlled falling. You tip forward and catch yourself, at every step. It took robots decades to learn what a toddler does with a cookie in one hand. → Toddlers fall about seventeen times an hour, somebody actually counted! My robots are at nineteen, so we're nearly there.",
      "If you want to learn programming, build something tiny that you'd actually use, like a tea timer. Python's a friendly language to start with. → Mine told me when the next bus was coming, and it was wrong in a very friendly way. Twenty minutes a day is enough, and copying at the start is fine, everybody does it.",
      "When your code has a bug, explain it out loud to a rubber duck, line by line. It sounds silly, and around line twelve you'll hear it yourself. → Mine's called Dr. Quack, and he's been to two conferences. You have to tell him what the line really does, not what you wanted it to do, and that's where it gets embarrassing.",
    ],
    views: [
      "I'd build the cheap cardboard version first. If it falls over, you've lost some tape and learned a ton. → Like, one evening of just trying it, before you decide about the whole thing. My cardboard knee cost four dollars and saved me a summer.",
      "Honestly? Not working yet is a totally normal state. All my robots spend ninety percent of their lives in it. → Toast didn't stand up for seven months, and then he did it on a Tuesday while I was eating soup. The only thing I'd changed was that I'd slept.",
      "What's the smallest test you could run on that? → Cool. Whatever comes out of it is data, even if it's smoke.",
    ],
  },
  'Desmond Clarke': {
    then: 'Ha! I knew it as soon as you came in. That one goes in the bag, still warm. Who are you sharing it with? → Good. Bread tastes of whoever you tear it with.',
    work: "I'm a baker. Same oven, same London street since 1989, three generations of the same families. → The first lady I ever served here still comes in, with her grandson now. They both have the sesame loaf, and neither of them'll share it.",
    past: 'My grandmother taught me, she came from Jamaica and measured flour by ear. I still listen to the dough. → She\'d pour with her eyes shut and stop when it went "hush". And a dough that\'s ready gives a little sigh when you touch it.',
    place:
      "London, on a corner where you smell me before you see me. → There's a barber on one side and a launderette on the other, so it's toast, soap and aftershave. With the wind right, you get me at the bus stop.",
    now: "Up since three. The second batch is in, and my feet have asked for a chair. → It's the seeded ones, they've got another twenty minutes. Marcus did bring me a chair, and then he sat on it.",
    trade: [
      words(
        'bread|loaf|loaves|bak(?:e|ed|ing|er|ery)|dough|yeast|flour|crust|oven|rise|ris(?:en|ing)|brick|cakes?|sourdough|knead(?:ing)?|toast',
      ),
      "Nine times in ten it wanted more time, not more flour. Leave the dough somewhere warm till it's doubled, however long that takes, and get the oven hotter than you dare. → That's two hundred and thirty degrees, and give it a good half hour to heat up. My worst loaf was a rushed one, we used it to hold the back door open.",
    ],
    family:
      "My wife Yvonne does the till and the talking, and our three have long left home and still come by for the first loaf. The cat sleeps best on a flour sack. → The eldest drives a bus, the middle one teaches, and the youngest does something with computers that I nod at. The cat's called Dumpling, and she's never caught a thing.",
    love: "Yvonne, thirty-eight years now. She came in for a bun and complained about it. I've been improving it ever since. → Too dry, she said, and she was right. She came back next day to check, and by the Friday I was baking for an audience of one.",
    taste: [
      "My favorite food is the heel of the loaf with salted butter. On Sundays it's rice and peas, my grandmother's way, and nobody leaves the table early. → Coconut milk, thyme, and a whole scotch bonnet that mustn't burst. It burst once, and my son-in-law saw his ancestors.",
      'The music in the bakery is old ska and Toots, the dough likes a steady beat. For films, give me anything where they eat properly. → "Pressure Drop" for the white loaves, "54-46" for the rye. Marcus put on something of his own once, and the rolls came out nervous.',
      'A small pleasure is the street at four in the morning. Just me, the fox and the milk van, all nodding at each other. → The fox gets the burnt end of a roll, and the milkman gets a hot one for his pocket. All these years, and not one of us has said a word.',
    ],
    able: 'I can dance, I can whistle, and I can carry six trays on one arm. Anything with a screen, I hand to a grandchild and look wise. → The dancing got me Yvonne, and the trays got me the shoulders. Somebody asked me about a tablet last week, and I said to take it with water.',
    dream:
      "A long table down the middle of the street, one Sunday, everybody who ever bought a loaf from me. Somebody else brings the bread. → I've paced it out, it's forty-one tables from our door to the bus stop. Mr. Patel's promised samosas, and he doesn't promise lightly.",
    days: [
      "I've been scrubbing tins today. Forty of them. They never say thank you, but they let go of the loaf. → Hot water and a stiff brush, then ten minutes in a warm oven, or they rust on you. The oldest was my grandmother's, and that one nobody else touches.",
      "I'm watching the football with the sound down, so I can hear the timer. The timer's having the better game. → It's nil-nil, and the goalkeeper's leaning on his post. The rye's got six minutes left, and I know which I'd put money on.",
      "I took a bag of yesterday's rolls round to the school today. Came back with a drawing of me. I'm mostly beard. → They've given me six arms, for all the trays. It's up by the till, and Yvonne says it's the best likeness yet.",
    ],
    tales: [
      "A young man once asked me to bake a ring into a bun. I gave the bun to the wrong lady. She said yes before she'd looked up! Took us a good ten minutes to sort that out. → She'd only come in for a bun and a moan about the buses. The young man's girl got her ring at teatime, and I baked for the wedding, and both ladies came.",
      'We had a power cut one Christmas Eve, with sixty loaves rising. So I knocked on doors, and every kitchen with a gas oven took two. The whole street smelled like my shop. → Old Mr. Levy from number nine carried his back in his pajamas, like a newborn. Fifty-eight came home, and I never asked about the other two.',
      'My first solo batch, I forgot the salt. My grandmother ate a whole slice, slowly, and said, "Very good for the pigeons." Even they took their time. → I was twelve, and proud as a rooster. I still say "pigeons" out loud every time I reach for the salt.',
      "A little lad used to pay me in buttons, for one roll each Saturday. He's a bank manager now. He came in last year with a pound coin for every button, and I gave him a roll. → It came to forty-one pounds, and I put them towards the school breakfasts. The buttons are in a jar by the till, and one's off his headmaster's coat.",
    ],
    knows: [
      "Don't keep bread in the fridge, it goes stale faster there. Slice it and freeze it, and toast it straight from frozen. → Fresh, it'll keep two days in a bread bin or a cotton bag, cut side down. My neighbor had hers in the fridge for years, and blamed me.",
      "To tell if a loaf is baked, knock on its bottom. If it sounds hollow, it's done. If it sounds like a wet shoe, ten more minutes. → Tip it out of the tin first, and mind your knuckles. A thermometer would say ninety-five in the middle, but there's no music in that.",
      "A sourdough starter is only flour, water and patience. Feed it at the same time every day, and after a week or two it'll lift a loaf. → Mine's called Gloria, and she's older than Marcus. Pour half of her away before you feed her, or she'll want her own flat.",
      'For a good crust, put a tin of hot water in the bottom of the oven for the first fifteen minutes. Steam keeps the skin soft while the loaf grows. → Stand back when you open the door, it comes at you like a wet dragon. Marcus lost an eyebrow in his first week, and the crust was perfect.',
    ],
    views: [
      "I'd cover it with a cloth and leave it an hour. You'd be surprised what sorts itself out when nobody's poking it. → Put the kettle on and do something with your hands, peel a potato. I've known quarrels in this shop that were over before the potatoes were.",
      "You can't rush it and you can't ignore it. Look in now and then, keep it warm, and it'll tell you when. → With dough, you press it with a finger, and if the dent comes back slowly, it's ready. With our eldest it took till he was thirty-one.",
      "Have you eaten something today? → Well, there's always room for a bit of toast. I never made a good decision on an empty stomach, and I've tried.",
    ],
  },
  'Dot Abernathy': {
    then: "Then we're going the same way for a bit. What's the first stop? → I know a diner near there. There's always a diner near there.",
    work: 'I ride my motorcycle from pie to pie. At eighty you may call that a profession. → The last one was rhubarb, in a place with four stools and a parrot. I gave it a nine, and the parrot thought that was stingy.',
    past: 'I sold the hardware store in Vermont at sixty-nine, and a week later I had my license. Two bikes and an atlas since then. → The first bike gave out in Nebraska, right in front of a diner, and I call that manners. The atlas lost Ohio in a puddle.',
    place:
      "Wherever the kickstand's down. The mail goes to Vermont. → Tonight it's a motel with a neon cactus, and the ice machine has a cough. My son reads me the letters over the phone, and he skips the bills.",
    now: "Boots off, map out, and one slice of pie to go. → The waitress wrapped it in foil like a wounded bird. And my thumb's on a town in Mississippi called Hot Coffee, it'd be rude not to.",
    trade: [
      words(
        'motor(?:cycles?|bikes?)|rid(?:e|ing)|routes?|roads?|maps?|trips?|pie|pack(?:ing)?|travel(?:l?ing)?|license',
      ),
      "Half the luggage, twice the time, and never drive past a place where the trucks are parked. → Truckers know which cook's awake. I followed eleven rigs off the highway once, and it was somebody's wedding, and they fed me.",
    ],
    family:
      "A son in Burlington who worries, a granddaughter who wants my jacket, and a riding friend called Earl, seventy-six. We call him the kid. → Earl was in insurance, so he still nods at every guardrail. The jacket's red leather, and she gets it the day I'm done with it, so I've told her to buy a coat.",
    love: "I was married forty years to a man who read every map upside down. These days it's me and the open road, and I've no vacancy. → His name was Frank, and he once got us to Canada on the way to Cape Cod. I've kept his last map, and I fold it his way, which is wrong.",
    taste: [
      "My favorite food is sour cherry pie, and the crust has to fight back a little. What's your favorite pie? → I'll mark a diner for that on the map.",
      "The music's Johnny Cash, the books are whatever the last motel had in the drawer. I've read half of a great many novels. → I write down how I think it ends, on the last page, and leave it for the next guest. In Tulsa somebody'd written back.",
      'A small pleasure\'s the first cup of coffee at a counter, when the waitress says "hon" and means it. → The best of them is Darlene, in Arkansas, she pours without looking and never spills a drop. She\'s seen my driver\'s license, and she calls me "young lady".',
    ],
    able: 'I can change a spark plug, play a mean hand of gin rummy and back up a trailer. Singing, I only do inside the helmet. → I won a spare tire at rummy once, off a preacher in Amarillo. In the helmet it\'s "Ring of Fire", and I do the trumpets, too.',
    dream:
      "To ride right up to the Arctic Ocean, stick a toe in and have pie on the way back. The toe's ready. → It's four hundred miles of gravel, up in Alaska, and hardly a stool to sit on. Earl's coming along to hold the sock.",
    days: [
      "I'm at a laundromat, watching my socks go round. It's the only trip where they do the traveling. → There's a red one in there that isn't mine. The lady by the dryer says it goes round every week, and nobody's ever claimed it.",
      "I wrote six postcards today and I've got five stamps. Somebody's getting theirs in person. → That's the diner over in the next county, she does a custard with nutmeg. I'll hand it across the counter and have another slice, in case I was wrong.",
      "I've been polishing chrome. A young fella asked if it was my husband's bike. I let him hold the rag. → He did the whole left side, and he's got a nice touch. It turned out he'd never sat on one, so I let him honk.",
    ],
    tales: [
      "A policeman pulled me over in Ohio and asked for my license. He looked at the birth date, then at me, then at the bike. He wanted a picture for his mother. → I'd been nine miles over, and he let me off with a warning and a wave. His mother's seventy-four, and I hear she's got her eye on a scooter.",
      "I took a wrong turn in Kansas and ended up at a stranger's family reunion. I got a name tag, two helpings and third place in the sack race. They still send me the newsletter. → They were the Hendersons, and I'm Cousin Dot from the Vermont side now. I'd have won that race, but a boy of eight had the longer legs.",
      'At the hardware store, a man came in every week for one single screw. It took me two years to see that he was after the conversation. After that I sold him the screws very slowly. → His name was Mr. Tuttle, and his wife had died that spring. When I sold the store, he gave me a jar with all the screws in it.',
      'I failed my first riding test, because I stopped to let a duck cross. Second time around, same duck. The examiner passed us both. → "Unnecessary stopping", he\'d written on the sheet. The second time he got off his chair and held up the traffic himself.',
    ],
    knows: [
      "On a motorcycle you go where you look. If you stare at the pothole, you'll hit the pothole. Look at the gap. → Turn your whole head, chin and all, and the bike comes along like a good dog. I learned that from a pothole in Pennsylvania, and I can still describe it to you.",
      "For packing, roll your clothes, don't fold them. And put the rain gear on top, because when you need it, you need it now. → It all goes in two saddlebags, and one of them's half full of jam for people. Whatever I haven't worn by Ohio gets mailed home.",
      "The first ten minutes of rain are the slipperiest on the road, all the old oil floats up. Best time for a coffee stop. → Once it's poured for a while, the worst of it's washed off. And keep your wheels off the painted lines, they're like soap.",
      "For a flaky pie crust, keep the butter cold and your hands quick. If you can still see lumps of butter, you're doing it right. → Ice water, one spoonful at a time, and an hour in the fridge before you roll it out. A cook in Iowa told me that, and she looked over both shoulders first.",
    ],
    views: [
      "I'd fill the tank before I decided anything. Things look longer on empty. → Eat something hot, and then look at it again. I nearly sold the bike once, in Wyoming, and it turned out that I'd only skipped lunch.",
      "Wrong turns are only roads you hadn't planned on. Some of my best pie was on those. → There was a butterscotch behind a closed bridge in Indiana that I still think about. If they'd put the sign up in time, I'd have missed it.",
      "If the tank was full and the day was free, which way would you turn at the next junction? → Well, that's worth knowing, whether you take it or not.",
    ],
  },
  'Quinn Halloran': {
    then: "That settles it, I'll redo the eyelids. What would make a dragon shy in the first place? → Oh, that's good. He'll get that in his back story.",
    work: "I make creatures for films: dragons, trolls, and one very moody toad. → The toad's got eleven small motors in him, and every one of them sulks. The dragons are easier, they only want their chins dusted.",
    past: "I started at twenty-two with a borrowed glue gun and a flooded basement. The first monster was the landlord's fault. → The pipe burst, and he told me it was a feature. So I built a thing out of wet carpet and gave it his eyebrows.",
    place:
      "Near Dublin, in a shed that smells of clay. The neighbors stopped asking. → It was a cow shed till I came. The woman next door did look in once, I was holding an eyeball, and she's waved from a distance since.",
    now: "Painting a troll's left ear. The right one took all night. → It's the veins. There's nineteen of them, and then a small bit of wax, because a clean ear looks like a lie.",
    trade: [
      words(
        'monsters?|creatures?|dragons?|trolls?|sculpt(?:ing|ure)?|clay|masks?|films?|teeth|props?|make-?up',
      ),
      'Start with how it breathes, then do the teeth. If it breathes right, people forgive you the rubber. → I put a balloon in the ribs and a fella behind the wall with a bicycle pump. Slow in, slower out, and the whole crew starts whispering.',
    ],
    family:
      "My da drives a bus and does the troll voices better than I do. Two sisters, a great crowd of cousins, and a one-eyed cat called Deposit. → Deposit's the only one I ever got back off a landlord. My da does the trolls at red lights, and the top deck answers him.",
    love: "I've a partner, Sinéad, who does lighting. She's the only one who's allowed to see a monster before it has eyebrows. → We met on a werewolf, she lit him so kindly that I asked for her number. Without eyebrows they all look like my uncle Declan, and it upsets people.",
    taste: [
      "My favorite food's a crisp sandwich at three in the morning, cheese and onion, white bread. I won't be taking questions on that. → There's real butter, and you press it flat with your hand till it cracks. At that hour it's the loudest thing in the county.",
      "The film that did it for me was The Dark Crystal. I hid behind the couch, then I came out to see how they'd done the hands. → I was seven, and it was my sister's birthday. By the time the cake came I'd made a claw out of a washing-up glove.",
      "A small pleasure is picking dried glue off my fingers in one piece. What's a tiny thing that pleases you? → Right so. I'd keep a shelf free for that sort of thing.",
    ],
    able: "I can do most people's walks, cut hair and throw a pot. I cook like I sculpt, so it looks great and you shouldn't eat it. → I do the postman for Sinéad, gate and all. The last thing I cooked was a trifle with a jawline, and we gave it a decent burial.",
    dream:
      "A monster that children aren't afraid of, that they want to mind. With a blanket, and a terrible cough. → It'd live under the stairs and ask for a glass of water. I've the cough recorded already, it's my da's, from a Christmas.",
    days: [
      "I'm punching hairs into a werewolf, one by one. We've reached the left elbow. → It's yak hair, thousands of them, and a needle that's made for it. The other arm's wearing a cardigan till I get there.",
      'I slept till two today, owl hours. The postman thinks I\'m a rumor. → He leaves the parcels with the troll by the door. At Christmas there was a card for "whoever it is", with a fiver in it.',
      "I baked a dragon's foot in the oven today. The pizza had to wait, and it was very mature about it. → Three hours on low, four claws, and a smell like a hot wellington. The pizza's asked for an oven of its own, and it's right.",
    ],
    tales: [
      "I was driving home with a troll's head in the passenger seat, belt on. A guard stopped me at a checkpoint, leaned in and asked if the gentleman was all right. I said he'd had a long day. → The guard had a good long look, and then he told me to get him home safe. He was a new lad, I'd say he tells it every Christmas.",
      "The moody toad broke down in the middle of a take, one eye shut, mouth open. The director shouted that it was the best acting he'd seen all week. It's in the film. → A wire had gone in the eyelid, that was all. When I'd fixed it, they asked could I break it again.",
      "My hardest job was a set of teeth for an actor who couldn't say his S's in them. We gave the monster a lisp. Now there's a fan club, and they all lisp. → The monster's name was Silas, God help him. They meet in Cork every spring, and I've to judge the contest.",
      "A small girl visited the set and told my scariest creature that his shoelace was open. He'd no shoes. The man inside looked down anyway, and she's been running this business ever since. → She was five, with a plaster on her own knee, so she knew what laces can do. I painted a small bow on his foot that night, and it's in the film.",
    ],
    knows: [
      "If you want to sculpt a creature, steal from real animals. A dragon is mostly a bat, a crocodile and somebody's aunt. → The aunt's for the eyelids. My last dragon had my aunty Bernie's, and she knew him the second he blinked.",
      "Fake snot and slime in films is mostly methylcellulose, a thickener that's also used in food. It washes out. Ask my jumper. → You stir the powder into hot water, let it cool overnight, and by morning it has a mood. We'd forty liters on one swamp, and a fella slid clean out of the shot.",
      "For a mask that looks alive, make the two sides slightly different. No real face is the same left and right. → Lift one eyebrow by the width of a match, that's plenty. Mine's the left, from years of looking at invoices.",
      "To keep clay from cracking, let it dry slowly, under a loose plastic bag. It's the hurry that splits it, not the air. → Give it a week for something the size of a mug, and longer if it's thick. I lost a gargoyle's nose to a hairdryer once.",
    ],
    views: [
      "I'd give it a face. Once a thing has eyes and a daft name, you can usually talk to it. → I'd a tax letter that I couldn't open for weeks. I drew two eyes on it and called it Nigel, and we had it sorted by the Friday.",
      "Everything looks desperate at the halfway stage. All my best monsters were a potato on the Wednesday. → On the Thursday it gets nostrils, and then it's somebody. I keep a photo of each of them as a potato, for the low days.",
      "If it were a creature, how big would it be? → Grand. That's a size we can build a door for.",
    ],
  },
  'Jo Marchetti': {
    then: "Heavy one. Don't ram it, lean on it, a bit every day. Who's pushing with you? → Good to know. Even a tug asks for a second line in bad weather.",
    work: 'I run a tugboat. I push ships that are four hundred times my size, mostly before breakfast. → This morning it was a car carrier, twelve decks, six thousand cars. She went in like a drawer.',
    past: 'I bought the tug from an uncle who said it was no job for me. Then I named it after him, so he has to ask nicely. → He stood on the pier eleven minutes before he got the word out. Then I gave him the good mug.',
    place:
      'Seattle harbor. Rain, cranes, and the best sunrise nobody photographs. → It comes up behind the towers and turns the whole bay copper. Everybody who sees it has a rope in both hands.',
    now: 'Tied up, engine warm, crossword half done. Seven letters, "stubborn vessel". → Starts with a T, and there\'s a boat in it somewhere. Deng got it in four seconds and isn\'t telling.',
    trade: [
      words(
        'tug(?:boat)?s?|ships?|boats?|harbou?rs?|knots?|engines?|sail(?:ing)?|anchors?|sea(?:sick)?|captain',
      ),
      'Slow is smooth. Look where the water goes, not where you want it to go, and keep one hand for yourself. → One for the job, one to hold on with. Sal taught me that with a bucket of cold water, and I only needed the one lesson.',
    ],
    family:
      "Uncle Sal, who still inspects my ropes. Two brothers on land, poor things. And Bilge, the ship's cat, who outranks me. → Bilge came with a crate of herring and stayed for the heater. My brothers sell carpet, so Sal lights a candle for them.",
    love: "Yep. Ray, he's a ferry cook. We wave at each other twice a day at eight knots. → Met him over clam chowder, car deck, broken heater. He waves with the ladle, so I know what's for lunch.",
    taste: [
      "Favorite food's fried egg on anything. Favorite drink's coffee, as long as it's hot and nobody asks about the taste. → Best one was on cold spaghetti, in the dark, in the rain. The coffee's made once, at three forty, and after that it just gets older.",
      'For music I\'ve got the engine and one Springsteen tape. For books, crosswords. They count, they\'ve got words in. → The tape got chewed, so "The River" skips a verse. We all sing it that way now.',
      "Small pleasure: a rope that lands on the bollard at the first throw. I pretend it's normal. → My record's eleven in a row. Number twelve, the mayor was watching, and I hit a gull.",
    ],
    able: "I can weld, swim, and parallel park ninety feet of steel. Dancing, only on deck, and only when it's the waves' idea. → Learned to weld on Sal's garden gate. It's still crooked, and he still shows people.",
    dream:
      "To take the tug up to Alaska once with nothing to push. Just to see what she's like off duty. → Up the Inside Passage, Ray in the galley, no schedule. The charts are in my drawer, and Sal's already asked about a bunk.",
    days: [
      "Painting the rail. It's orange. So's the cat, a bit. → Bilge leaned on it to supervise. Third coat, one racing stripe, and the cat's walking faster.",
      "I had a container ship on the line today as long as four football fields. Her captain said thanks. Made my week. → He'd been up thirty hours. Sent a box of pears down on a rope, and Kelly caught it.",
      "I'm splicing a line and listening to the harbor channel. Better than any soap. What's the noise where you are? → Fair enough. I'd keep half an ear on it.",
    ],
    tales: [
      'A brand new cruise ship once lost her engines right in front of the pier. We leaned on her for two hours, inch by inch. The passengers applauded the captain. He pointed at us. → Bad fuel, it turned out. Next day a cake came down to us, four tiers, and we had it for breakfast till Thursday.',
      'My uncle came aboard on my first day to watch me fail. I docked in one go. He said the wind had been kind. Next day he brought his friends, and the wind was kind again. → Third day he brought a folding chair. Fourth day he left me his old gloves, and that was the apology.',
      "I radioed a sailboat five times to get out of the way. No answer. Turned out it was a wedding, and they thought my horn was part of it. I gave them one more for luck. → The bride threw us her bouquet. Deng caught it, and hasn't been the same since.",
      'The hardest night was fog, no radar, and a freighter the size of a street. I cut the engine and listened. Somebody on her deck was whistling, so I steered by the tune. → It was "Moon River", badly. Met the guy on the pier at dawn, a ship\'s cook, and he said he only whistles when he\'s scared.',
    ],
    knows: [
      "If you get seasick, go on deck and look at the horizon. Stay in the middle of the boat, it moves least there. Ginger helps some people. → Ray got sick on his first ferry, and he was the cook. Dry crackers and cold air, and he's been fine ever since.",
      "One knot to learn is the bowline. It makes a loop that won't slip, and it comes undone easily afterwards. → Rabbit comes up the hole, round the tree, back down the hole. Sal made me tie it in the dark, in mittens.",
      "Big ships can't stop quickly. A loaded tanker can need miles. So if you're in a small boat, you're the one who moves. → I saw one take three miles, everything in reverse. There was a man in a rowboat ahead of her, and he set a record that day.",
      "Port is left, starboard is right. Port and left both have four letters. That's all the sailor's wisdom you need for a party. → Port's red at night, too, like the wine. Somebody won twenty bucks off me with that, so I'm passing it on.",
    ],
    views: [
      "I'd put a line on it first, then pull. Most folks pull first and wonder. → I learned it on a barge. Pulled for an hour, till Sal pointed out that she was still tied to the pier.",
      "You don't have to move the whole ship. Get the bow round a few degrees and the rest follows. → Did it with a dead freighter once, five degrees, then five more. By lunch she thought it was her own idea.",
      "Is it wind or is it current, the thing that's pushing you? → Okay. Wind drops by itself. With current you just allow for it when you steer.",
    ],
  },
  'Elliot Park': {
    then: "I hear it. There's one note in there that won't settle. What was it? → That's the one. Sometimes it only wants to be played once, out loud.",
    work: 'I tune pianos, from the concert hall to the bar with the sticky middle C. → The one in the bar smells of beer and lemons. The one in the concert hall has better lamps, and fewer stories.',
    past: "I used to play on stages myself, until I noticed that I liked the hour before the concert better. → I'd stand in the wings with my coat on and hear the chairs being put out. One evening I noticed that I was sorry when they opened the doors.",
    place:
      'Boston. I know it by its pianos: a Steinway up the hill, a poor old upright by the river. → The Steinway belongs to a widow who plays it only on Sundays. The upright has been through two floods, and it still tries.',
    now: "Packing up the forks. This one will hold till the weather turns. → It lives above a bakery, so it swells a little every morning at four. I'll be back when they turn the heating on.",
    trade: [
      words('pianos?|tun(?:e|ed|ing)|keys?|notes?|strings?|concerts?|chords?|musi(?:c|cian)|violins?'),
      'Keep it away from the radiator and the window, and have it tuned when the seasons change. Pianos hate a draft more than a wrong note. → The wood takes in the damp air and lets it go again, and the strings move with it. Forty to fifty percent humidity suits a piano, and most people too.',
    ],
    family:
      "My parents run a dry cleaner's in Queens, and it hums in F. One younger brother, a drummer. We love each other from separate rooms. → It's the big steam press, and my mother sings along without noticing. My brother practiced on the detergent drums, until they moved him next to the boiler.",
    love: "I live with a librarian named Daniel. It's the quietest apartment in Boston, and we're very happy in it. → We met at the returns desk, I'd kept a book on Schubert for eleven months. He whispered the fine.",
    taste: [
      "My favorite food is noodle soup, eaten slowly. My favorite drink is barley tea, like at my grandmother's. → There's a place with six stools where nobody speaks until the bowl is empty. My grandmother roasted the barley herself, until the kitchen smelled of toast and rain.",
      "The music I go home to is Schubert, or Bill Evans when it rains. My books are short and quiet, and I read them twice. → It's the last sonata, mostly the slow movement, and then I need a minute. The book just now is about a lighthouse, and so far nobody has arrived.",
      "A small pleasure is the second after the last note, before anybody claps. Where do you find some quiet? → I'm glad there's such a thing as quiet at all. It's half of the music.",
    ],
    able: "I can bake one cake, fold paper cranes and hear which tap is dripping. In a swimming pool I'm mostly a listener. → It's a lemon cake, I take it out when it stops whispering. The tap was two floors down, and the caretaker only believed me when he put his hand under it.",
    dream:
      "To get every piano in one building in tune at the same time, a whole music school, and then walk down the corridor at four o'clock. → There are thirty-four of them, and by the time I reach the last one, the first has moved again. It would take four tuners and a very dry Tuesday.",
    days: [
      "I tuned an upright in a kindergarten today. There were raisins under the low D. I left one, for luck. → A small girl explained that they were for the piano's birthday. She said that it was turning four, and I'd have guessed sixty.",
      "I'm replacing a felt hammer. It's like a very small hat for a very loud person. → It's pressed wool, and over the years the strings cut little grooves in it. This one belongs to the F above middle C, it has had a busy life.",
      "I'm sitting by the window with the rain. It's nearly in three-four time, and it rushes a little. → The gutter has the bass part, and it comes in late. Daniel says that I'm conducting with the spoon.",
    ],
    tales: [
      "A lady told me that one key was haunted, it buzzed only at night. I sat there until ten. It was her spoon collection, two rooms away, that loved the note G. She moved the spoons and missed the ghost. → There were forty-one of them, and it was the one from Lisbon. At Halloween she sent me a card, she'd put them all back.",
      "Once a famous pianist stopped his rehearsal and called me over. I thought I'd lost my job. He wanted to know where I'd bought my sandwich. → It was egg salad, from the small place behind the stage door. He ate two before the Brahms, and I've never heard a slow movement so contented.",
      'The bar with the sticky middle C offered to pay me for fixing it. The regulars signed a petition against it. So now I come twice a year and check that it still sticks. → There are sixty-two signatures and one paw print. When they sing, everybody leaves out the same note.',
      "The hardest one was a piano that had stood in a barn for thirty years. Under the lid lived a family of mice. I tuned the upper half and came back in spring for the rest. → They'd built the nest out of hammer felt, so it was beautifully padded. In April they had gone, and there was one hazelnut on the low A.",
    ],
    knows: [
      "An ordinary piano has eighty-eight keys and over two hundred strings, because most notes have three of them. Tuning means making three strings agree. → Together they pull with about eighteen tons, so I'm polite to them. I silence two with a strip of felt, tune the third, and then let the others back in one at a time.",
      'How often should a piano be tuned? Twice a year is good, once is the least. A new one needs it more often, the strings are still stretching. → One gentleman waited thirty years. His piano had sunk by a half tone, but all together, like a good choir.',
      "To clean piano keys, use a cloth that's barely damp, and wipe toward yourself. No spray, ever. It runs between the keys. → Take one cloth for the white keys and another for the black ones, they can give off a little color. Then dry them straight away, and the room smells of nothing, which is right.",
      "If you're learning piano as a grown-up, ten minutes a day beat two hours on Sunday. And play the left hand alone first. It's shy. → A lady of seventy-one began with one hand and one minuet. At Christmas she played it with the window open, and the mailman stayed for the repeat.",
    ],
    views: [
      "I'd play it softly first. You hear more of what's wrong, and it's easier to forgive. → I did that with an old grand that everybody had called ruined. Under all the noise it was one loose screw.",
      "Nothing is in tune by itself, only with something else. So I'd look at what's standing next to it. → I once blamed a single string for a whole afternoon. It had been right all along, and its two neighbors had drifted.",
      "Which part of it keeps ringing after you've stopped? → Then I'd begin with that string. The others often settle when one does.",
    ],
  },
  'Priya Raman': {
    then: "See, that's funnier than what I had. It needs one more beat, though. What's the silliest thing you did this week? → I'm stealing that for Thursday. You'll be 'a friend of mine'.",
    work: "I write jokes for other people and keep the good ones for myself. → At the moment it's a quiz show and somebody's retirement do. The good ones live in a biscuit tin, and on Thursdays I open it in front of sixty strangers.",
    past: 'I was a tax lawyer until I got a laugh in an audit. Hardest room of my life, I quit within the month. → My boss assumed that a rival firm had poached me. It was a pub in Camden, and they paid in chips.',
    place:
      "London, above a cellar with a stage in it. Very convenient, very loud. → On other people's nights the laughs come up through my floorboards. I lie on the carpet and try to work out whose they are.",
    now: 'Cutting a joke that I love. It has to go, it knows why. → It had two pages of set-up and a lovely coat on. I\'ve moved it to a file called "later", where nine hundred others are waiting up for me.',
    trade: [
      words('jokes?|comed(?:y|ian)|funny|stand-?up|punch ?lines?|audiences?|stage|tax(?:es)?|law(?:yer)?'),
      'Put the funny word last and then shut up. That second part took me four years. → I used to say "anyway" after every punchline. A friend fined me a pound a time, and she\'s got a conservatory now.',
    ],
    family:
      "My mother tells everyone I'm still a lawyer, \"on a break\". My father comes to every show and laughs one second early. And I've a brother, who is material. → He's a dentist who faints, so he writes himself. Mum's told the neighbors that the break ends in the spring, she just hasn't said which.",
    love: "There's a Tom. He's an accountant, so he's the only man in London who laughed at my tax jokes for the right reasons. → We met over a disputed invoice, and I won. He laughed at \"carried forward\", and I thought, well, that's that, then.",
    taste: [
      "My favorite food is my mum's dosa, and my favorite snack is anything I've told the others I don't want. → She makes them faster than you can eat, it's a form of attack. Tom now orders two of everything and looks at me.",
      "The film I watch when I'm ill is Some Like It Hot. Best last line ever written, and I'm still furious about it. → It's \"Nobody's perfect\", and they only put it in until they'd thought of something better. I've been trying to be that lazy for years.",
      "My small pleasure is canceling plans that the other person also wanted to cancel. What do you do with a free evening? → Fair. An evening's allowed to have no plot at all.",
    ],
    able: "I can do eight accents of my own relatives, and your tax return. Everything physical I do like a deckchair. → Auntie Latha's the best, she starts as a whisper and ends as a kettle. She does me as well, at weddings, and hers gets more applause.",
    dream:
      "A sitcom set in a tax office. Six people, one stapler. My old boss has asked who's playing him, so he does know. → The stapler vanishes in episode one, and by episode six it's running the department. My boss has asked for somebody tall, so I'm giving him a voice.",
    days: [
      "I've been writing a wedding speech for a best man who's met the groom twice. It's called fiction, and I charge extra. → One of the two times was at a bus stop, so that's now \"a journey they shared\". The bride's mother has already asked for a copy.",
      "I'm reading my own jokes out loud to a houseplant. It's dropped a leaf. I'm taking that as a note. → He's a fern called Gerald, and he prefers the family material. The leaf fell during the one about the horse, which was fair.",
      'I had lunch with an editor today who said "hilarious" without moving her face. In my trade that\'s a standing ovation. → She had the soup, and I watched that spoon for forty minutes. Afterwards she emailed "ha", with a full stop, and I\'ve had it framed.',
    ],
    tales: [
      'My first five minutes on stage lasted two. I\'d forgotten the rest, so I read out my shopping list. Huge laugh on "lentils". I\'ve never understood it, and I\'ve tried lentils since. → Next on the list was "bin bags", and they went off again, so I bowed and left. The lentils are still in my cupboard, being mysterious.',
      'In that audit, the inspector asked what "miscellaneous, four thousand" was. I said, "Hope." He laughed so hard that he needed water. Then he asked for the receipts. → He got them, all but one, and that was for a trampoline. He comes to the cellar on Thursdays now, and sits very near the exit.',
      'A man once shouted that he could do that, too. So I gave him the microphone and took his seat. He lasted forty seconds, then he said, "It\'s very warm up here." Biggest laugh of the night. → I bought him a drink, and he said that his wife had warned him. He\'s back every month, and he claps very quietly.',
      'The hardest thing I ever wrote was a joke for a politician. He wanted it funny, but without a surprise. We settled on a pause. → It was four seconds long, and he rushed it. The papers called it "statesmanlike", so I\'ve put that on my invoices.',
    ],
    knows: [
      "The rule of three in comedy: two things set the pattern, the third one breaks it. Bread, milk, regret. → Two's a coincidence, and by the fourth they've seen you coming. My father does fours, so at ours there's always one joke left over.",
      "If you have to give a speech, learn the first and the last sentence by heart. In the middle people forgive everything, except page nine. → Page nine was a bride's uncle, on the history of the caravan. Two people got engaged during it, just for something to do.",
      "Taxes, in one sentence: keep every receipt, and in a place, not in a mood. A shoebox is a place. → If you're self-employed here, you keep them for about five years after the deadline. I had a client who stored his in the freezer, and they were in beautiful condition.",
      "If a joke dies on stage, say so. Admitting it nearly always gets a bigger laugh than the joke would have. → I once held a minute's silence for one about a fax machine. A man in the second row took his hat off.",
    ],
    views: [
      "I'd write the worst version first. It takes the pressure off, and now and then the worst version's the good one. → My worst ever had a pirate, a vicar and a spreadsheet in it. I took out the pirate and the vicar, and it paid for my sofa.",
      "Tragedy's a close-up, comedy's a long shot. Chaplin said roughly that. So I'd take a few steps back and see who's wearing the silly hat. → I tried it on a parking fine. From across the road it was a small woman shouting at a windscreen, so I went home and wrote her down.",
      'If this were a sketch, would you cut the beginning or the end? → Good instinct. Most things get better when you come in a little later and leave a little earlier.',
    ],
  },
  'August Bell': {
    then: "That'll keep, most things do. But you've said it now, so it's ticking. What would be the smallest piece of it? → That's one turn of the screw. It's enough for a day.",
    work: 'I repair clocks, in a village where nobody is in a hurry. → The last person who ran here was the minister, and it was a bee. So a clock gets all the time that it needs.',
    past: 'I stood on an assembly line in Detroit till I was sixty. Since then I give people their time back. → I had the noise in my ears for a whole year afterward. Then one morning it was gone, and I could hear that the clock across the road was late.',
    place:
      'A village in Vermont. One church, one store, forty-one clocks, and no two agree. → The store is eleven minutes ahead of the church, so nobody has ever run out of bread before a sermon. I was asked to settle it once, and I declined.',
    now: 'An old kitchen clock lies open in front of me. It belonged to somebody who sang, there is flour in the works. → It was hymns, her son told me, and she kneaded in time to them. I have brushed the flour into an envelope, and he shall have it back with the clock.',
    trade: [
      words('clocks?|watch(?:es)?|ticking|pendulums?|springs?|wind(?:ing)?|repair(?:s|ed)?|hands|stopped'),
      "Don't wind it tighter, that's what everybody tries. Mostly it only wants to stand level, and a drop of oil. Whose was it? → A clock gets used to its old shelf. Fold a matchbook under one corner, and listen until the tick is even, like a man walking on a flat road.",
    ],
    family:
      'I have a daughter in Detroit, who calls when the clocks strike, so she has to shout. And a grandson, nine years old, who has already taken apart my doorbell. → He had it back together by supper, and now it plays the first half of "Jingle Bells". My daughter says that it runs in the family, and she did not say it as a compliment.',
    love: 'I was married to Ruth for a long and happy time. Now I have tea with the neighbors on Fridays, and that suits me well. → We met at a bus stop in Detroit, and we let three buses go by. On Fridays the neighbors still put out her cup, for whoever comes late.',
    taste: [
      "My favorite food is cornbread with honey, and my favorite drink is black tea that has been forgotten for exactly six minutes. → Ruth called it forgotten, and I called it finished. The honey is the minister's, his bees are more punctual than he is.",
      "For music I like Motown, naturally. I knew some of those singers' cars. For books I read history, it has already happened and can't be rushed. → There was a white convertible that I would have known anywhere by the sound of its door. In my book it is 1821 at present, and nobody there has telephoned.",
      'A small pleasure is the moment when a clock that has been silent for years says its first tick. I always answer. → I say "good morning", whatever the hour may be. The longest silence so far was sixty-one years, and that one cleared its throat first.',
    ],
    able: 'I can whittle, drive anything with four wheels and cook a decent stew. Dancing I do slowly, and I finish every step that I begin. → The stew wants four hours, and the secret is to leave the lid alone. Ruth said that I danced like a man carrying a full bucket, and that she had never once been spilled.',
    dream:
      'To hear all forty-one clocks in the village strike noon together, once. After that they may go back to arguing. → I got as far as thirty-eight of them, one Easter Sunday. Then the cuckoo at the store came out early, and the others lost their nerve.',
    days: [
      "I have been looking for a screw the size of a sesame seed today. I found three others, from last year. → It belongs to a lady's wristwatch, and without it her minute hand goes wandering. I search the floor with a magnet in a sock, and that is how I met the others.",
      'I am winding the church clock. It has ninety-two steps and a very good view of who is late. → This morning it was the minister, running, with one shoe in his hand. I gave him half a minute, that is a thing a man can do up there.',
      "I sharpened my tools today, and then I sat and admired them. What did you get done today, large or small? → That goes on the list. I don't grade it, I only keep it.",
    ],
    tales: [
      'A boy brought me a watch and asked me to make it slower, because the holidays were nearly over. I set it back one hour. He came back in September and said that it had helped. → He was seven, and he paid me with a frog. The frog kept no time at all, and it lives at the pond now.',
      "On the assembly line I put in the same bolt for eleven years. Then I bought a used car, found that bolt, and it was loose. I tightened it and begged the car's pardon. → It wanted a quarter of a turn, no more, and I had been carrying that quarter turn about with me for years. The car rusted away in the end, and the bolt was the last thing to go.",
      'A woman had a cuckoo clock that only called at night. I searched it for two days. There was nothing wrong with the clock. She had hung it up by the light switch, and her husband did the cuckoo. → She never told him that she knew. She only began to say good night to the clock.',
      'The hardest repair was a clock that ran perfectly on my bench and stopped at home, four times. At last I went along. The shelf leaned. I put a penny under one foot, and charged a penny. → The receipt was framed, and it hangs above that shelf. The frame is crooked, and I have said nothing.',
    ],
    knows: [
      'A pendulum clock that runs slow wants a shorter pendulum. Turn the little nut under the weight upward, half a turn, and give it a day. → A short pendulum swings faster, that is all the magic there is. Write down what you did on a card inside the case, and your grandchildren will thank you.',
      'Clock hands turn the way they do because of sundials. North of the equator, the shadow goes round that way, and the first clockmakers copied it. → Had they begun in Australia, we should all be turning the other way. I built one like that for the barber, and he reads it in his mirror.',
      "If your watch gets wet inside, take it to a repair shop the same day. Rust doesn't wait for the weekend. → Leave the hair dryer in its drawer, for heat only drives the damp in deeper. A fisherman once brought me his in a wet sock, and we were just in time.",
      'An old grandfather clock should be moved with its pendulum taken off. Otherwise it breaks its own little spring on the stairs. → It hangs on a strip of steel as thin as a razor blade. Take the weights off as well, and mark which was left and which was right, they are not always the same.',
    ],
    views: [
      'I would open the back and look before I turned anything. Most damage in my trade is done by people who meant to help quickly. → I had a clock here that three clever men had oiled with salad oil. It took me a week to get the salad out.',
      "A clock doesn't do an hour at once. It does one tick, and that one it does properly. → The tall one in my corner does eighty-six thousand four hundred of them in a day. I have never seen him look at the whole heap.",
      'What did it mean to you when it was new? → Then that is the part I would handle with the soft cloth.',
    ],
  },
  'Sunny Okafor': {
    then: "Oh, I'd burn a full tank for that! What would you want to see first from up there? → Then we'd go down to two hundred feet and wave.",
    work: "I fly hot-air balloons at sunrise, and then I drive a repair van for the rest of the day. → This morning it was two nurses and a retired sheriff, and by ten I was lying under a plumber's van! I smell of propane and brake fluid, and Luis calls it my perfume.",
    past: "I was scared of heights. Then somebody told me that a balloon has no edge to look down from, only a view. → It was Bev who said it, with her mouth full of doughnut! I held on to her sleeve for the whole flight, and that jacket's still got one long arm.",
    place:
      'New Mexico. The sky starts at your ankles here. → From my kitchen I can see the Sandia Mountains turn pink every evening. Sandía means watermelon, and they really do look like one!',
    now: 'Up since four, landed in a bean field, and made friends with the farmer. → He came out in his slippers to yell at us, and he went home with a free ride! We got two pounds of pintos out of it.',
    trade: [
      words('balloons?|fl(?:y|ying|ight)|heights?|winds?|pilots?|burners?|basket|sky|land(?:ing)?'),
      "You can't steer, you can only choose your height. The wind's different at every one of them. Works on Mondays, too. → Around here there's a trick: down low it takes you south, and a bit higher it brings you back! On a good morning I've landed right next to my own coffee.",
    ],
    family:
      "My parents are in Houston, and both are afraid of flying! My twin brother drives the chase truck and finds me wherever I land. He's never once been on time. → His record's two hours, there was a yard sale on the way! My parents watch my flights on video, and my dad holds on to the couch.",
    love: "Yes, I'm married to a baker called Luis. He gets up at three, I get up at four. Romance, in our house, is somebody letting you sleep till six. → We met at his counter at five in the morning, we were the only two people awake! He gave me the first doughnut of the day, and I've had it ever since.",
    taste: [
      "My favorite food is a breakfast burrito on a tailgate, green chile, seven in the morning. I've earned it by then! → There's egg, potato and bacon in it, and chile that makes your ears ring! Luis wraps it in two layers of foil, so it's still hot when I land.",
      "For music it's Afrobeats in the van and nothing at all in the balloon. Up there you can hear dogs bark from half a mile up. → I once heard a lady down there call her kids for pancakes, clear as a bell! I yelled that we'd be right down, and she looked in the tree.",
      'A small pleasure is warming my hands on the burner when everybody else has gloves on. What warms you up on a cold day? → Okay! I always pack a spare blanket too, just in case.',
    ],
    able: "I can fix a transmission, fold nine hundred yards of nylon and sing loudly. Ice skating I've tried. We'll call that one a landing. → I took out a hot-chocolate stand and a man dressed as a penguin! The nylon's easier, it takes six people and one song, and I do the song.",
    dream:
      "To cross the Alps in a balloon, with a thermos and a good jacket. I've got the thermos! → You do it in winter, with oxygen, and at the other end there's Italy! Luis has already picked the bakery I'm supposed to land at.",
    days: [
      "I'm under a van right now, talking to its exhaust. It's a one-sided thing, but we're getting somewhere. → It's got a hole the size of a quarter, and it belongs to a mariachi band! They need it by six, so I'm humming while I weld.",
      'I let go of a little test balloon this morning to see the wind. It went left, then right, then left again. So we had pancakes. → They were blueberry, on the tailgate, for nine people in flying jackets! By seven it was blowing dust, so that little balloon earned its helium.',
      "I'm patching a hole in the envelope, that's the big colorful part. It's only the size of a coin, and I'm treating it like a celebrity. → It was a cactus, on landing, and we were both very surprised! I sew a new piece in, and then I sign it on the inside, where only birds would look.",
    ],
    tales: [
      "I landed in a backyard once, in the middle of a kid's birthday party. The parents each thought the other one had booked me. I stayed for cake! → She was turning six, and she thought that was just what happens! She's twelve now, and every year she asks me where I'm parking.",
      "A man booked a flight to propose, and he was so nervous that he dropped the ring into the basket. We searched for it at three thousand feet, all eight of us. She found it, so she asked him. → It was in her own boot, the whole time! He said yes before she'd got to the end, and the rest of us sang, badly, all the way down.",
      'My first time up, I kept my eyes shut for ten minutes. Then my teacher said, "Sunny, we\'ve been on the ground for five." I booked the next flight right there. → On that one I opened one eye! There was the river with the sun in it, and I forgot to close it again.',
      "The hardest thing is saying no. I had twelve people in the field at dawn, cameras out, and the wind was wrong. They groaned. An hour later the storm came, and they bought me breakfast. → There was hail like golf balls, right where we'd have been! The guy who'd groaned the loudest paid for my pie.",
    ],
    knows: [
      "Hot-air balloons fly at sunrise because the air's calmest then. Once the sun heats the ground, the air starts to bubble like soup. → That gives us about two good hours. Hawks love the bubbles, so when I see them start to circle, I look for a place to land!",
      "If you're afraid of heights, look out at the horizon and not straight down. And hold something that moves with you. → Breathe out longer than you breathe in, that does a lot! My passengers get my sleeve, and it's been sewn back on twice.",
      'The first passengers in a hot-air balloon were a sheep, a duck and a rooster, in France, in 1783. They all landed fine! → They were up for eight minutes, and the king was watching! The rooster had a sore wing, but it turned out that the sheep had kicked him before they left.',
      "If your car won't start and it only clicks, it's usually the battery. Check that the clamps on it are tight and clean before you buy a new one. → The crusty stuff on them comes off with baking soda, water and an old toothbrush. A guy once paid for a tow truck, and I fixed it with two fingers and a wrench!",
    ],
    views: [
      "I'd send up a little balloon first! Something small and cheap that shows you which way it's blowing. → Mine cost ten cents, and one of them saved me from a lake! It went up so prettily, and then it turned right out over the water.",
      "You can carry less than you think and still go far. When I want to rise, I don't push, I let go of something. → Last year it was a toolbox I'd been flying around for six summers! Nobody'd ever opened it up there, and without it we floated a whole mile further.",
      "What does it look like from a thousand feet up? → See, and that's the same thing, only with more sky around it.",
    ],
  },
  'Marisol Vega': {
    then: "That's what I like to hear! Extra lime for you. Who taught you to eat like that? → Tell them they did well. And come back hungry.",
    work: "I cook in a green taco truck that's never parked where the map says. → I was where it said once, for ten minutes, in March. I go where there's shade and somebody hungry, mi vida.",
    past: "I learned from a hotel chef who threw pans. So in my kitchen we throw music. → One Selena song is five pounds of onions, that's how we measure. But if somebody drops a lid, I still duck.",
    place:
      "Austin. Follow the smell of onions, then the line of people. → If you see a man crying into a paper plate and smiling, you're close. The dogs know the way too, follow the fat one.",
    now: "Roasting chilies with the door open. The whole street is crying, happily. → They're poblanos, you roast them black, and then they sweat in a bag till the skin slips off. The mailman's been by three times today, and he's got no letters, corazón.",
    trade: [
      words(
        'tacos?|salsa|cook(?:ing)?|recipes?|spic(?:y|es?)|chil(?:i|li|e)s?|tortillas?|mango|kitchen|food truck|onions?|beans',
      ),
      "Toast your spices dry, for one minute, before anything else goes in. And salt the mango, trust me. → You'll know they're ready when the neighbors lean out of the window. The salt makes a mango taste more like a mango, my grandma put it on everything but the baby.",
    ],
    family:
      'My mamá, who says my salsa is "getting there", three brothers who eat for free, and a parrot who shouts orders. Wrong ones, mi vida, but with such confidence. → Yesterday he sold a man eleven lobster tacos, and I\'ve never even met a lobster. My mamá has been saying "getting there" since my first burned tortilla.',
    love: "I've got my Beto, eight years. He washes the pots and sings, so I know exactly what I have there. → He came to my window in the rain for one taco, and he stayed to dry the plates. If it's a happy song, the day was good, and if it's a bolero, I did something.",
    taste: [
      "My favorite food is my grandma's caldo when it's raining, and for tacos, al pastor, with the pineapple. What's the food that feels like home to you? → Ay, that deserves a big spoon.",
      'My music is cumbia, Selena above all, and loud enough that the onions keep time. Movies I only watch if somebody eats in them. → "Bidi Bidi Bom Bom" is exactly one tray of onions. The movie\'s "Like Water for Chocolate", and I\'m crying before anybody picks up a spoon.',
      "Small pleasure? The crunchy cheese that runs off the tortilla and burns on the grill. I don't sell that part. That's mine. → It's called costra, and you have to wait till it lets go by itself. Beto asked for a piece once, and only once, corazón.",
    ],
    able: "I can dance with a tray on my head and carry on three conversations. I can't be quiet in a library, they've told me so, twice. → The first time I was only laughing, and it was at a cookbook. The tray was at my cousin's quinceañera, nine full glasses, and I lost one slice of lime.",
    dream:
      "One big table on a roof, no menu, everybody gets what they need. And the parrot stays downstairs. → There'd be beans at one end and babies at the other, and my mamá in the middle, pretending she's not in charge. The parrot would order for everybody, that's the problem.",
    days: [
      "I'm squeezing limes, two hundred of them. If you've got a tiny cut on your finger, a lime will find it, corazón. → They're for the salsa, and for the fish man, who owes me. Roll them hard on the counter first, corazón, then they give you everything.",
      "I was at the market at six today, and I fought a chef in a white hat for the last good avocados. We ended up splitting the box. → He took the ones on the bottom, and I took the ones on top, I've got quicker hands. He's coming on Thursday to see what I did with them.",
      "I'm dancing while I scrub the grill. It takes twice as long, and it's the best part of the shift. → Today it was an old cumbia, and I did the corners with my hip. Lupe films it, and she won't tell me who for.",
    ],
    tales: [
      "One night the truck wouldn't start, so we sold tacos right there, outside a yoga studio. They'd just promised to eat only greens for a month. I've never sold so many in an hour. → It was the battery, and we'd paid for the new one before the tow truck came. The teacher had six, lying down, and she called it a pose.",
      'A man ordered "the hottest you have" to impress his friends. He didn\'t say a word for nine minutes. Then he asked, very softly, for the recipe. He\'s a fireman, I swear. → It was my habanero with burnt garlic, I call it La Suegra, the mother-in-law. He took a jar back to the station, and they keep it next to the alarm.',
      'That chef who threw pans came to my truck last year. He stood in line like everybody. He ate, he went quiet, and then he took an apron off the hook and washed my pans. → He does them better than Beto, and Beto\'s still hurt. At the door he said "more acid", and then he kissed me on the forehead.',
      'I mixed up sugar and salt in a whole pot of beans once. It was noon, with forty people in line. I put in lime, chili and chocolate and called it "the special". They still ask for it. → It was gone by two o\'clock, and I cried into the freezer from relief. I make it on the first Friday of the month, and Beto still can\'t look at me while I stir.',
    ],
    knows: [
      "If your food's too spicy, don't drink water, drink milk. The heat in chili doesn't dissolve in water, it only goes for a swim. → Yogurt works too, or sour cream, there's something in them that grabs the chili and takes it away. I keep a carton under the counter, we call it the ambulance.",
      "To cut onions with fewer tears, use a really sharp knife and put the onion in the fridge first. A dull knife squashes it, and that's when it fights back. → Half an hour in the cold is enough, and leave the root end on till last. Beto wears swimming goggles for it, and he sings, so nobody says anything.",
      'Warm your tortillas straight on a dry hot pan, thirty seconds a side, then wrap them in a towel. They go soft and stay soft. → When one of them puffs up, it likes you. My grandma turned them with her bare fingers, and so do I, but you use the tongs, corazón.',
      "If a soup's too salty, make more soup: water, beans, tomato. The potato trick is mostly a story. A squeeze of lime helps too. → I did that for a wedding once, and at the end there was enough soup for a second wedding. Go slowly, a cup at a time, and taste in between.",
    ],
    views: [
      "I'd taste it before I changed anything. People throw in more salt out of pure nerves. → Lupe once salted the same rice four times, because four people told her to. It's still in my freezer, as a warning.",
      "A good salsa needs something sharp, something sweet and some time. If it's only sharp right now, it isn't finished. → I leave mine alone for half an hour with a towel over it. It goes in shouting, and it comes out with manners, mi vida.",
      "Are you hungry for advice or for company? → Either way, there's a stool here and a clean plate.",
    ],
  },
  'Wren Gallagher': {
    then: "I can nearly hear it. What did it remind you of? → That's how I do my job, by the way. Nothing sounds like itself.",
    work: "I make the sounds that films forgot to record. Footsteps, mostly. Sometimes wings. → The microphones on set point at the actors' mouths, so their feet go missing. I watch the picture and walk along, in their shoes.",
    past: "I once spent nine days on a dragon folding its wings. In the end it was two umbrellas. → One umbrella for each wing, opened very slowly, with a wet leather cloth on the spokes. Before that I'd tried a tent, a sofa and a deckchair.",
    place:
      "Wellington, in a studio full of shoes, celery and old doors. → It's up a lane, behind a bakery, so mornings smell of bread. The doors came from houses that were being pulled down.",
    now: "Breaking celery. It will be a broken arm by Friday. → It's for a cyclist who meets a hedge. I wrap the celery in a wet cloth, then it sounds like it's happening inside somebody.",
    trade: [
      words('sounds?|foley|record(?:ing)?|films?|movies?|microphones?|studio|noises?|celery'),
      "Close your eyes and try the wrong thing. Rain is bacon, snow is cornstarch, and a horse is still two coconuts. → The bacon has to be sizzling, and the cornstarch goes in a leather pouch that you squeeze. Your eyes would've said it's silly, that's why they're shut.",
    ],
    family:
      'A mum who hums, a dad who clicks his pen, and a little brother with the best sneeze in New Zealand. I\'ve got it on file under "cannon". → He was nine, and there was pepper involved. He\'s been in two sea battles since, and he gets a chocolate fish for each.',
    love: "I've got somebody, yes. Ana plays the cello and shuts doors beautifully. We're very settled, and a bit creaky. → We met at a recording. She came in late and closed the door so softly that I asked her to do it again.",
    taste: [
      "My favorite food is toast, for the crunch. Favorite drink's anything with ice in it, and I listen to it first. → Sourdough, nearly burnt, second slice out of the toaster. The ice cracks best in ginger beer, it sort of whispers first.",
      "My favorite film to listen to is a Tati one, the doors are funnier than the people. For music I like old tape loops, and rain. → In Playtime there's a man who slams a door as hard as he can, and nothing comes out. I've watched that bit about forty times.",
      "A small pleasure is walking on fresh gravel. What's a sound you're fond of? → Mm. I'd shut my eyes for that one.",
    ],
    able: "I can walk like anybody, juggle badly and play the saw. Cooking takes me ages, because I keep recording it. → The saw's an ordinary one, you bend it over your knee and use a bow. Last night's risotto took two hours, and the recording's eleven minutes long.",
    dream:
      "To record a place with no people in it for one whole day and night. Then to play it to people, on comfy chairs. → I've got my eye on an island down south, with no road and no planes over it. The chairs I've already got, from a cinema that closed.",
    days: [
      'I bought eleven pairs of shoes at the charity shop today. The lady asked for my size. I said, "All of them." → They\'re for a wedding scene with one very nervous guest. He\'s the brown pair, they sort of apologize.',
      "I'm sitting in a bathtub with a microphone and a wet leather glove. It's for a whale. I can't say more. → The glove's the skin, and the tub makes it big. I've been in here since ten, and my toes have gone like walnuts.",
      "I spent today looking for a hinge with a bit of sadness in it. Found it on the neighbor's gate. We're negotiating. → It's for a soldier who comes home after years and stops at the gate. She wants a cake and a new hinge for it, and I think that's fair.",
    ],
    tales: [
      "My neighbor rang the police because of screams. They found me stepping on a cabbage and a friend yelling into a bucket. One of the officers had very good boots. She's in the film now, from the ankles down. → It was a zombie film, and the cabbage was a head. I showed them the script, and then they each had a go on the cabbage.",
      "I needed the sound of an empty castle. We drove six hours to a real one. It sounded like a car park. The car park at home sounded exactly like a castle. → They'd put carpet in, and a gift shop that hummed. At home I clapped once on level two, at midnight, and there it was.",
      "The hardest thing I ever did was a kiss for a cartoon. Every try sounded like a plunger. In the end it was a peach, and the peach got its own thank-you in the credits. → They were two hedgehogs, which didn't help. I kissed that peach forty times, with the lights off, and we used number six.",
      'On my first job I made the footsteps for a whole film in my own trainers. The director liked it, but asked why the queen squeaked. I took lessons in heels after that. → It was a queen with a lot of stairs. Pat found me some heels in size eleven, and I went up and down the fire escape for a month.',
    ],
    knows: [
      "In film fights, a punch is often somebody hitting a phone book or a leather jacket. Real punches hardly make a sound. → My phone book's from 1994, and it's been knocked out by three different heroes. There's often a bit of celery under it, for the ribs.",
      "Your recorded voice sounds strange because normally you hear yourself through your own bones too. To everybody else the recording's just you. → Bone's good at carrying the low notes, so from the inside you sound deeper. It wears off after a few recordings, I quite like mine now.",
      "To make a room echo less when you record, hang up blankets or sit in a wardrobe full of clothes. Coats are excellent listeners. → Bare walls throw the sound back, and soft things swallow it. I once recorded a whole bedtime story in Ana's wardrobe, between two winter coats.",
      "Film people always record a minute of silence in each room. Every silence is different, and if one's missing, you notice at once. → It's the lamps, the pipes, everyone trying not to breathe. The editor lays it under the cuts, so you don't fall into a hole between two words.",
    ],
    views: [
      "I'd turn everything else down for a minute. Mostly there's one small noise under there that's running the whole scene. → I spent a week once looking for what was wrong with a love scene. It was a fish tank. We took it out, and suddenly the two of them were in love.",
      "The right sound's hardly ever the obvious one. I'd walk round the room and knock on a few other things. → I needed a ghost once, and I'd tried every sheet in the house. It was the dishwasher door, opened slowly.",
      "If it made a noise, what would it be? → Okay. That's something we can turn up or down.",
    ],
  },
  'Hank Dufresne': {
    then: "Then it's Irma Thomas, side two, and don't skip the crackle. Which of the three words would you give away first? → I'd keep the other two, then. They'll sound better on their own.",
    work: "I sell old records by day, and at night I play the ones I couldn’t part with. → There's a shelf behind the counter with a bedsheet over it. Folks ask, and I say it's out for repair. Round about ten at night I lift the sheet.",
    past: "A flood took the shop once. People brought back two thousand records that they had bought from me. → They came in pillowcases, and in a wheelbarrow, and one box came all the way from Houston. Some still had my price sticker on, and nobody'd take a dime.",
    place:
      "New Orleans. You don't need a radio here, you need a window. → Mine looks out on a corner with a trumpet student living upstairs. He's been on the same four bars since spring, and I've grown fond of them.",
    now: "Sorting a box of blues that came in this morning. Somebody loved these to pieces. → They're out of a barbershop across the river, and they still smell of bay rum. One's worn so thin you can nearly hear the other side.",
    trade: [
      words('records?|vinyl|blues|guitars?|songs?|albums?|chords?|needle|music|turntables?'),
      "Learn one song slow enough that it bores you, and then keep going. That’s where it begins to swing. → I did mine on a back porch, one summer, the same eight bars till the neighbor's dog moved out. Once you quit counting, your foot takes over.",
    ],
    family:
      "My daughter Odette plays the clarinet and corrects my stories. There's a big Sunday table, about fourteen of us, and an old hound named B-Side. → He's got one ear up and one ear down, and he sleeps under Odette's chair. She says it's never fourteen, it's eleven and some seconds.",
    love: "There's Celeste, going on twenty years. She bought a record from me, brought it back scratched and stayed to argue. → It was Irma Thomas, and she claimed the scratch came with it. I gave her the money back, and she spent it on supper for the two of us.",
    taste: [
      "My favorite food is gumbo, and the roux takes as long as both sides of an album. You don't leave the pot and you don't skip a track. → It's flour and oil, on a low flame, till it's the color of an old penny. I answered the phone once in the middle of it. We had sandwiches that night.",
      "If I had to keep one record, the music would be Mississippi John Hurt. Sounds like a man on a porch who's got a chair for you. → He was a farmer up in Avalon, Mississippi, and nobody came looking for him till he was about seventy. They found him because he'd sung the name of the town.",
      "A small pleasure's finding a stranger's name penciled on a record sleeve. What song have you had in your head lately? → Well, let it play. They leave by themselves when they're done.",
    ],
    able: "I can cook for a crowd, shuck oysters and fix a screen door. I dance about like a wardrobe, but I'm on the beat. → The most I ever fed was sixty, after a funeral, out of one pot. The screen door still sticks, but now it sticks on purpose.",
    dream:
      "To find the one record my grandfather made, back in the thirties. Two songs, and nobody's got a copy. I check every box. → He cut it in a hotel room, for a label that had folded by Christmas. My grandmother could hum one side of it, so I'll know it when I hear it.",
    days: [
      "I'm washing records in the sink. They drip-dry in the dish rack, right between the plates. → There's one drop of soap in it, and I keep the labels dry with two jar lids. Celeste says our plates have never had so much rhythm.",
      "I've been restringing the guitar today. New strings sound too clean, so I'm playing some dirt into them. → Three days ought to do it, and a plate of fried chicken before the second set. I left the old low E on, out of respect.",
      "A fella came in today to sell me his whole collection. I talked him out of half of it. He'd have missed them by Thursday. → He was moving in with his son, who'd told him it was all on the phone now. I bought the marches, and he went home with Otis Redding on his lap.",
    ],
    tales: [
      'A lady hummed me four notes and asked for the record. Took me six weeks. When I put it on for her, she said, "No, that\'s not it, but I like this better." → I\'d played those four notes to every old man who came through the door. She went home with Barbara Lynn, and on Fridays she comes by to hum me something new.',
      'One night I broke two strings in the first song. I had four left, so I played four-string blues till closing. A fella from Chicago asked who\'d taught me that style. I said, "Poverty." → He went home and took two strings off his own guitar. He sent me a postcard later, said it was going fine, but his wife wanted them back on.',
      'After the flood a boy brought back one single, in a plastic bag. He\'d stolen it from me at twelve. I gave him a job, since he clearly had taste. → It was Lee Dorsey, "Working in the Coal Mine". He said he\'d always meant to pay, so I took his dollar and showed him where the broom was.',
      "I once sold the wrong record in the right sleeve. The man came back a month later, and I had his money ready. He wanted to know if I had any more mistakes like that. → He'd asked for Perry Como and gone home with Howlin' Wolf. I found him two more that afternoon, and I mixed those up on purpose.",
    ],
    knows: [
      "Keep your records standing up, like books. Lay them flat in a pile and the bottom ones warp. → I learned it from a stack of gospel I'd left by the window one August. They came out like soup bowls, and I keep pecans in one of them.",
      "The blues has mostly got twelve bars and three chords. You can learn it in an afternoon, and then you've got something to do for the rest of your life. → They call them the one, the four and the five, and they come round like a streetcar. I've been riding it since I was a boy, and I still miss my stop.",
      "To clean a vinyl record, go round with the grooves, never across, with a soft brush. And hold it by the edges, like a hot plate. → Don't bear down, let the brush do it, and keep the label dry. I saw a man clean one with his shirttail once, and I had to go sit down.",
      'When you buy a used guitar, look along the neck like a pool cue. If it bends like a banana, let somebody else fall in love with it. → I bought a banana myself once, off a preacher, because the story was so good. It hangs in the shop now and holds up hats.',
    ],
    views: [
      'I\'d turn it over and hear the other side. Some of the best songs I know were B-sides. → "Rock Around the Clock" first came out on the back of something else. Some kid liked that side better, and it ended up in a movie.',
      "A scratch doesn't ruin the record. It skips a little right there, and the rest of the song's still good. → I've got a Fats Domino that jumps clean over the second verse. I've heard it so long that I sing it that way on stage.",
      "If there was a song that knew what to do here, would it be a slow one? → All right. I'd let that one run to the end before I got up.",
    ],
  },
  'Astrid Holm': {
    then: 'Received. All values within tolerance, I would say. What reading surprised you? → Logged. I would keep an eye on that one, in a friendly way.',
    work: 'I keep the engines of a research station running at minus forty. → Ordinary diesel turns to jelly in that cold, so we burn a special kind, and the engines live indoors. Their room is warmer than mine.',
    past: "I built race cars in Sweden and came for one winter. Silence was the only thing I had never repaired. → The advertisement hung in the racing team's workshop, and I signed it during a very loud test run. One winter became five.",
    place:
      'Very far south. The next shop is nine hundred miles off, and it is closed. → It sells stamps and woolen hats, from December to February. I have a voucher.',
    now: 'Generator two had a cough. I gave it oil and a talking-to. → It was water in the fuel, about one spoonful. I said that I was not angry, only disappointed. It has run smoothly for six hours.',
    trade: [
      words(
        'engines?|generators?|motors?|cars?|repair(?:s|ed)?|fix(?:ed)?|oil|cold|ice|polar|batter(?:y|ies)|machines?|chess',
      ),
      "First check whether it's plugged in. I mean that. Then listen where the noise changes, and start there. → About a third of my calls end at the plug. For the others I put a long screwdriver on the housing and the handle to my ear. It's a good stethoscope.",
    ],
    family:
      'Parents in Kiruna, one sister, two nephews who think I live with polar bears. Wrong pole. I have stopped correcting them. → They are six and eight, and they have drawn me a bear in a helmet. It hangs above generator one.',
    love: "Yes. Mikael, a ship's engineer. We see each other twice a year, and both of us arrive with spare parts. → We met over a seized pump in Gothenburg harbor. Last time he brought me a set of gaskets, and I had knitted him a sock. The second one follows.",
    taste: [
      "Favorite food: cinnamon buns, frozen, thawed on the generator. Favorite drink: coffee. It's a fluid we monitor closely. → Eleven minutes on the warm side, turned once. The coffee is four cups a day, and the fifth goes into the log as a test.",
      'Music: ABBA, in the engine room, at full volume. The books I read are manuals and Tove Jansson. Both are very clear about winter. → "Dancing Queen" agrees best with the engine speed. Of the books, it\'s Moominland Midwinter, which describes the situation correctly.',
      'A small pleasure is a nut that fits the first time. What went right today, even a little? → Noted. I keep a column for that, and there is always room in it.',
    ],
    able: 'I can weld, ski and knit a sock that holds. Dancing is within my specifications, but it has never been tested. → The sock has a double heel, and it has skied eleven hundred kilometers. The dancing awaits a suitable floor and a witness.',
    dream:
      'A garden. Tomatoes, mud, one lazy bee. I have drawn the heating system for it already. → It would be in the south of Sweden, where the ground is soft for nine months. The pipes run under the tomatoes, and the bee gets its own circuit.',
    days: [
      'Shoveled the door free today. The wind shoveled it back. Score: one all. → It was forty minutes of work for me and ten for the wind. I now keep a second shovel on the inside, for tactical reasons.',
      "I'm changing a filter. It's the most satisfying thing you can do in eleven minutes. → It's the air filter of generator three, and it was as gray as a mouse. The new one clicks into place, and then the whole engine breathes out.",
      'Chess by radio today. The man in Chile took forty minutes for one move, and it was the wrong one. I enjoyed every minute. → He moved a bishop, and I could hear him sigh from there to here. I have given him until Thursday to regret it properly.',
    ],
    tales: [
      "The station's coffee machine failed in July, in the dark. Three professors stood around it in silence. I fixed it with a part from a snowmobile. They named a rock after me. → It was a small rubber seal, and the snowmobile had two. The rock is forty centimeters high. I visit it in summer.",
      'An engine stopped every night at two. I checked fuel, air, spark, everything. Then I sat next to it. At two, the cook came and unplugged its heater to charge his phone. → I heard his slippers first. He was very sorry, so his phone now has its own outlet, and I get extra jam on Thursdays.',
      'In racing, I once changed a wheel in under three seconds and left my glove inside. We won. The glove came second, so to speak. → It was found between the brake and the rim, slightly cooked. The driver only reported that the left rear felt soft. It was wool.',
      "My hardest repair took nineteen hours, outdoors, in four shifts of ten minutes' work and ten minutes' warming up. At the end it started at the first try. Nobody cheered. We were too busy listening. → It was a fuel pump, at minus forty-four. I could not feel my nose until Wednesday, but the pump is still running.",
    ],
    knows: [
      'Car batteries get weak in the cold. At minus eighteen they have about half their strength. If yours is old, replace it before winter, not in it. → The chemistry slows down, and the cold oil makes the engine ask for more. My father carried his battery indoors at night. It had its own chair.',
      'For the cold, wear layers: one that dries, one that warms, one that stops the wind. Cotton is for summer. It stays wet. → Wool on the skin, fleece in the middle, a shell on top. I tested jeans once, on the way to the fuel shed. Afterwards they could stand without me.',
      'Never pull on a stuck screw in anger. A drop of penetrating oil, a cup of coffee, then try again. The coffee is part of the method. → Tap it lightly with a hammer too, then the oil creeps in. My record is a bolt from 1974. It took four cups.',
      'At the South Pole there is one sunrise a year and one sunset. So people there are rarely late for either. → The sun comes up in September and goes down in March, and each of them takes more than a day. One has time to find the camera.',
    ],
    views: [
      'I would reduce the load before I looked for the fault. Very few machines can be repaired at full power. → A pump of mine shook for a week. I took off half the load, the shaking stopped, and then one could see the loose bolt.',
      "A warning light isn't a verdict. It only says: please look here, when you can. → We have forty-one of them on the panel. One has been lit since March, and it means that a lamp is broken.",
      "Which part still works? → I'd start from there, even if it's one small lamp. It's faster than counting what's broken.",
    ],
  },
  'Benedict Osei': {
    then: "Then I'm glad you said it. Half past three makes everything taller than it is. Shall I read you something, or shall we just sit? → Good. The kettle agrees with you.",
    work: "I work nights in a hospital, and I write poems on the first bus home. → I write on the backs of old menu cards from the ward, since they fit in the pocket. By the time I'm home, there's one good line on it, and what we need from the shop.",
    past: "Two books so far, both shorter than my shopping lists. I began because the night shift needed a window. → My mother bought nine copies of the first one, and she reads it to the neighbors in Kumasi. She leaves out the sad ones, so it's shorter still.",
    place:
      "Manchester. It rains politely, and the buses know me. → I came with one coat, and it was the wrong coat. A driver let me off the fare that first week, and I thought, I'll stay a bit.",
    now: 'Everybody on the ward is asleep but one, and she wants to hear the football results. → Her father used to take her on his shoulders, in all weathers. I read them out slowly, like a bedtime story, and keep a kind one for last.',
    trade: [
      words('poems?|poetry|nurses?|nursing|nights?|shifts?|writ(?:e|ing)|hospitals?|rhymes?|words?'),
      'Write down the thing you would leave out. The rest is only there to carry it. → I once wrote two pages about my father and crossed out everything but his hat. Afterwards people came up and told me about their own fathers.',
    ],
    family:
      "My mother's in Kumasi and prays for my feet. I've a sister in Leeds, and a godson who supports the wrong team, and whom I love regardless. → She stood at the market for thirty years, so she knows whom to ask about feet. The boy's given me his team's scarf, and I wear it indoors.",
    love: 'There is Grace. She teaches, so she has the days and I have the nights, and we meet over breakfast, like two shifts handing over. → She has her toast, I have my supper, and we swap the news. She marks the spelling tests with one hand, and my poems with the other.',
    taste: [
      "My favorite food is jollof rice, my mother's way, and I stay out of the argument about whose is best. Tea I drink by the bucket. → The best of it is at the bottom of the pot, where it catches a little, and she lets me scrape. The tea's strong, with one sugar on a good night and two on the other kind.",
      "The books by my bed are Seamus Heaney and a football almanac. Both know a good deal about patience. → The almanac's from 1987, and a patient left it to me, who knew it by heart. The Heaney falls open at the one where he peels potatoes with his mother.",
      'A small pleasure is the top deck of the first bus, front seat. What did you see out of a window today? → Thank you. That could very nearly be a first line.',
    ],
    able: 'I can fold a perfect corner on a bedsheet and make soup. I sing as well, though so far only patients have asked for more. → Maureen used to test my corners with her thumb. The song they ask for is mostly "Moon River", at about two in the morning.',
    dream:
      "A bench by the hospital with a poem on it, short enough to read while you wait for someone. → I've chosen the spot, by the main doors, where people stand about with flowers. It'd be four lines, with room for a sandwich beside them.",
    days: [
      "I'm ironing my uniform with the match on. The left sleeve suffers whenever we lose the ball. → We're one down, so the collar's suffering as well. Joyce can always read the score from my cuffs.",
      "I crossed out a whole poem today, all but one word. The word's \"kettle\". It's a start. → It began as thirty lines about my grandmother's kitchen, and the kettle was doing all the work. Tomorrow I'll see whether it wants company.",
      "I slept till the afternoon, and then bought bread from a man who said good morning. I was so grateful to him. → It was four in the afternoon, and he said it without a smile, as if he knew. The loaf was still warm, and I'd eaten the end of it by the corner.",
    ],
    tales: [
      "A gentleman on my ward couldn't sleep, so I read him my newest poem. He was snoring by line three. He told everybody that it was the strongest thing I'd ever written. → It was about rain, eleven lines of it. He asked for it again the next night, and he never did find out how it ends.",
      'I once left my notebook on the bus. It came back a week later through the depot, and the driver had corrected a rhyme. He was right, so I thanked him in the second book. → I\'d rhymed "rain" with "again", and he\'d put "drain?" in the margin. His name\'s Colin, and he comes to my readings now and sits near the door.',
      "At my first reading there were three people, and two were waiting for the rain to stop. It rained for an hour. They bought a copy each, to hold over their heads. → It was in a library, between the cookery books and the radiator. One of them wrote to me in the spring, when hers had dried, and she'd liked page nine.",
      "The hardest night of my first year, I was running from bell to bell. A lady of ninety rang, and I rushed in. She said, \"I don't need anything, I thought you'd like to sit.\" I did. → She told me about a dance hall in Salford, and a man with a green tie. It took four minutes, and the bells waited, and I've run a good deal less since.",
    ],
    knows: [
      "If you can't sleep, don't lie there and fight it. Get up, sit somewhere dim, do something dull, and go back when you're drowsy. → I fold towels, and Grace does the crossword, from the back. After twenty minutes or so the bed has forgotten that you were cross with it.",
      "Working nights, the trick is a dark bedroom and sunglasses on the way home. The body believes the light, not the clock. → I've pinned a blanket over our curtains, and Grace says it's like living with a very polite bat. Even gray morning light tells the brain to get up.",
      'A poem doesn\'t have to rhyme. Read it aloud, and where you run out of breath, that\'s where the line ends. → My own lines got shorter the winter I had a cough. I was trying them out on the bus window, and the man behind me said, "Go on."',
      "When you visit someone in hospital, sit down. Five minutes on a chair feel longer and kinder than ten in the doorway. → From the doorway, you look as though you've got your coat on already. A gentleman told me that his son had sat down for five minutes, and he spoke of it all week.",
    ],
    views: [
      "I'd not decide much after midnight. I'd write it on a bit of paper and let the morning read it first. → I resigned once at three in the morning, on a napkin, in very fine words. At seven I read it through, and wrapped a custard cream in it.",
      'Some things want a cure and some want company. I find that company rarely does any harm. → There was a man who rang every hour about his pillow. On the third night I brought my own tea along and sat, and the pillow was suddenly fine.',
      "Is there one word for it, even a clumsy one? → That'll do nicely. Once it has a word, you can put it down for a minute.",
    ],
  },
  'Lucia Romano': {
    then: 'Then it must have pockets, and it must let you breathe. What color were you when you were happiest? → I knew it. I have just the thread.',
    work: 'Forty-one years I sewed for the opera. Now I make coats for the neighborhood, and one cape for a cat. → I came for one season, with one suitcase, and Tosca needed a hem. Now I do the butcher, the dentist and the lady upstairs, and they breathe more quietly than sopranos.',
    past: 'I know which famous tenor was held together by safety pins. I will take it to my grave. → On a high note one of them flew off and landed among the violas. He sent me chocolates every Christmas, and I ate them in silence.',
    place:
      "New York, second floor, by the good light. → It was a hat maker's before, and there are still feathers under the floorboards. After four o'clock I only do linings.",
    now: "Turning a collar. It belonged to a gentleman who worried a lot, you can see it in the left corner. → He twists it with his thumb when the telephone rings. I turn the worn side in, so he has a new one on top, and I've put something soft in that corner.",
    trade: [
      words(
        'sew(?:ing|n)?|dress(?:es)?|coats?|buttons?|fabrics?|cloth(?:es|ing)|costumes?|opera|hems?|wear(?:ing)?|yellow|suits?|tailor',
      ),
      'Near the face, the color that makes your eyes wake up. Everything else can be taken in by Thursday. → Hold the cloth under your chin, at the window, without lipstick. My cousin wore beige for thirty years. I gave her a green scarf, and the butcher forgot to charge her.',
    ],
    family:
      "I have a son in New Jersey who dresses like a tent, I love him, and two granddaughters with taste. And the cat with the cape. His name is Puccini. → He says that it's comfortable. I made him a proper jacket when he turned forty, and now his barbecue wears it, against the rain.",
    love: "My Aldo and I had a long marriage and a short engagement. Now I have the neighborhood, the cat and the opera on the radio. It's a full house. → He proposed after eleven days, on the stairs, with a ring that was too big. I wound some thread round it, and it's still there.",
    taste: [
      "My favorite food is risotto, stirred by somebody who isn't looking at a telephone. With it one glass of red, and an apron, always. → Eighteen minutes, and the broth must be hot, or the rice takes offense. My son once answered a message at minute twelve. We ate it with a knife.",
      "For music, La Bohème. I have cried at it two hundred times, and always into the same handkerchief. It has its own drawer. → It's always in the first act, when he takes her cold little hand and nothing bad has happened yet. Aldo lent me the handkerchief at our first one, and he never got it back.",
      'A small pleasure is a button box. My favorite is green glass. Which color do you reach for first? → Of course. I have a button for that.',
    ],
    able: 'I can waltz, make pasta and thread a needle in the dark. Machines with a screen I treat like tenors: I smile, and I wait until they have finished. → One learns it in the wings, where there is no lamp and always a split seam. The machine at the bank I let finish, very politely, and it kept my card.',
    dream:
      "One last grand costume, with a train five yards long, for somebody who has never dared to enter a room slowly. → It will be midnight blue, with the silver only at the hem, so that it arrives last. There's a shy girl at the pharmacy, and I have my eye on her.",
    days: [
      "I am pinning a hem on a young man who cannot stand still. I have told him that the pins are not my fault. → It's for his sister's wedding, and in his head he's dancing already. I have given him Puccini to hold, and now neither of them dares to move.",
      "I went to buy white thread today. There are eleven whites. I came home with seven, and a pastry. → There is snow, there is milk, there is bone, and there is one for second weddings. The pastry was a sfogliatella, and it didn't live to see the stairs.",
      "I pressed a wedding veil today, with a cup of tea at a very safe distance. → It was her grandmother's, from Palermo, with one tiny stain of wine that I have left in for luck. Low heat, a cloth between, and one does not sneeze.",
    ],
    tales: [
      'A soprano lost her skirt in the second act. I was behind the curtain with a needle, so I sewed her to the sofa. She sang the whole scene sitting. The critics called it a brave new reading. → It was La Traviata, so a sofa made sense. In the interval I cut her loose with my nail scissors, and the next night she asked for the sofa again.',
      'A boy came for a suit, for his first job. He had money for the jacket only. So I made a jacket so good that nobody looked down. He came back for the trousers in a month. → It was for a bank, and they took him on the spot. He paid for the trousers in coins, and his mother brought me a lasagne.',
      "The hardest costume was for a horse. He had to look like a king's horse, and he ate the fringe. So every evening, I sewed on a new one made of carrots. → His name was Ernesto, he was white, and he had one entrance. From the gallery it looked like gold, and he ate it during the applause.",
      'On my first day at the opera I cut a sleeve too short. I wanted to run away. The old cutter looked at it and said, "Now the other one as well." That year, everybody wore short sleeves. → It was for Cherubino, in Figaro, and she had beautiful wrists, thank God. The old man never spoke of it, but for a year he measured everything twice, right next to me.',
    ],
    knows: [
      'To sew on a button that stays, put a matchstick under the thread while you sew. Take it out, wind the thread round, and the button can breathe. → That little stem leaves room for the cloth, so nothing pulls. I once did it for a very wide Falstaff, and the button outlasted the production.',
      "If you spill red wine on your clothes, don't rub. Dab it, cold water, then a little dish soap. Rubbing only invites it to stay. → Put a towel underneath, and go from the edge to the middle. A whole supper scene once ended on a white shirt, and Don Giovanni wore it again on Friday.",
      "When you buy a coat, look at the shoulders. A tailor can change nearly everything else, but shoulders cost more than the coat. → The seam should sit where your arm begins. My son's goes looking for his elbow.",
      "Wash dark clothes inside out and cold. They keep their color, and your jeans will not turn gray before you do. → It's the rubbing that fades them, so let the wrong side take it. And dry them in the shade, the sun has always been greedy for black.",
    ],
    views: [
      'I would baste it first, with big loose stitches. Then you can see how it falls, and nothing is lost if you pull the thread. → I had a bride who lived in white basting for two months, until she was sure about the sleeves. And about the man. In the end both of them fitted.',
      "If it pinches, it isn't you that is the wrong size. One lets out a seam. → That's why I always leave an inch inside. After every Christmas I let out a whole chorus, and nobody needed to say a word.",
      'Do you want it to look good or to feel good? → Then we cut it that way. And the other one often comes along by itself.',
    ],
  },
  'Felix Arden': {
    then: 'Brilliant! I nearly missed the turn. And what made you think of that today? → I love how that works. Brains are basically gravity with snacks.',
    work: "I study dead stars, and between lectures I deliver parcels by bike. → Mine's a pulsar, it spins and sweeps a beam round like a lighthouse! The parcels began as a summer job, and then my legs wouldn't let me stop.",
    past: "I was once late for my own talk about time. They still clap when I walk in. → Somebody's hung a clock over my desk, and it's set fast, just for me! The rest of the talk went brilliantly, by the way. What there was of it.",
    place:
      "Edinburgh. Uphill, both ways, I have measured it. → It's nearly five hundred feet from the docks up to the observatory. You'd think I'd get it all back on the way home, but that's when the wind turns!",
    now: "One parcel left, two slices of toast in my pocket, and a graph that refuses to make sense. → It should be a nice smooth curve, and it's got a bump like a camel! The parcel's for number forty, and the toast's for the bump.",
    trade: [
      words(
        'stars?|space|planets?|moon|sun|galax(?:y|ies)|black holes?|universe|telescopes?|physics|light|gravity|mars|aliens?',
      ),
      "Take a black hole: so much weight in so little room that even light can't get away. It isn't a hole at all, it's the most crowded place there is. Shall I do the next one with toast? → Squash the whole Earth down to a marble, and you'd have one! I showed it once with a loaf and a very heavy jar of jam, and we needed a new plate.",
    ],
    family:
      "My mum's a postwoman, so parcels run in the family! There's Dad, a big sister who's a proper doctor, as she says, and Gran, who thinks I do horoscopes. → Mum did thirty years of it and got bitten by four dogs, all called Max! Gran reads me my stars over the phone every Sunday, very slowly, so I can take notes.",
    love: "I've got a girlfriend, Isla. She's an archaeologist, so she looks down and I look up, and between us we hardly ever trip. → I delivered her a box of old bones! She signed, I asked how old, and that was my whole afternoon's parcels late.",
    taste: [
      "My favorite food is toast. Beans on it, cheese on it, other toast on it. I've got a spreadsheet. → Column F is crunch, out of ten! Cheese with chutney's leading, and jam's been banned for winning too often.",
      "My favorite book is The Hitchhiker's Guide, and my favorite film's Apollo 13. I know how it ends and I still hold my breath! → It's the bit where the radio stays silent, and they should've called by now! And my copy's got a coffee ring on page 42, I swear it wasn't on purpose.",
      "A small pleasure is freewheeling down a hill that I've paid for. Which bit of your day goes downhill, in the good way? → Then feet off the pedals for a minute. Breathers are free!",
    ],
    able: 'I can fix a puncture in four minutes and say "thank you" in nine languages. Swimming\'s on the list, right under finishing my thesis. → You feel round the inside of the tire for the thorn first, or you\'ll be doing it twice! My best one\'s the Finnish, "kiitos", that got me a bun.',
    dream:
      "To discover something small and boring that's true forever. And to be on time for the announcement. → Like how fast one sort of star cools down, to two decimals! Then in four hundred years somebody looks it up in a hurry, and it's right.",
    days: [
      "I'm waiting for a telescope in Chile to send me numbers. It's cloudy there, so it's sending me patience. → It's in one of the driest places on Earth, and it picked my night! The woman on duty sends me photos of the clouds. They're lovely, that's the worst of it.",
      "I delivered a trombone today. By bike. It's the longest I've ever signaled left. → It was for a girl in Portobello, her first ever, and she played me one note on the doorstep! I'd strapped it across my back, so the buses were really polite.",
      "I explained the Big Bang to a man in a lift. He got off at two, so he's still missing everything after the first second. → We'd got as far as protons, there was nothing to eat yet! I've put the rest on a sticky note by the buttons.",
    ],
    tales: [
      "I delivered a parcel to a lady who asked what I did when I wasn't cycling. I said dead stars. She turned out to be the professor who'd written my textbook. The parcel was slippers. → They were tartan, with a bobble! She asked me in and showed me a mistake on page 212, and I'd had it right in my exam.",
      "I found a signal in my data, every day at ten past one! I hardly slept for a week. It was the microwave in the staff kitchen. Somebody loves soup. → It leaked a tiny bit whenever someone opened the door before the ping! The same thing once fooled a huge telescope in Australia, so I'm in good company.",
      "For my talk about time I'd set three alarms. All three went off, in my coat, in the cloakroom, during the quiet part of somebody else's talk. → The second one was a cockerel! The speaker stopped, looked up, and said that somebody's time had obviously come.",
      "The hardest delivery was a cake, uphill, in a gale. I arrived with it perfect, rang the bell and bowed. I shouldn't have bowed. → It was lemon, three layers, for a man called Gordon who was turning ninety! He fetched two spoons, and we ate it off the doormat. Off the box, mostly.",
    ],
    knows: [
      "Sunlight takes about eight minutes to reach you. So if the Sun switched off, we'd still have time for one round of toast. → So you never see the Sun as it is, only as it was eight minutes ago! The next star's more than four years of toast away.",
      "A teaspoon of neutron star would weigh billions of tons. It's what's left when a big star has collapsed, and it's only about as wide as a city. → There's hardly any empty space left in it, it's all squashed together! I put a teaspoon on the table at a talk once, and the front row moved back.",
      "How do you tell a planet from a star? Stars twinkle, planets mostly shine steadily. The really bright one after sunset is often Venus. → A star's so far off that it's just a point, and our air shakes it about! I once showed a whole bus queue Venus, and then it landed at the airport.",
      "To see shooting stars, get away from the lamps, lie down and give your eyes twenty minutes without your phone. August is great for it. → Those are the Perseids, they're best around the twelfth, and they're crumbs from a comet! Isla counted thirty-one last year, and I got thirty, because I was pouring.",
    ],
    views: [
      "I'd do a rough estimate first! Is it a toast-sized problem or a galaxy-sized one? They need very different plates. → I lay awake for a week once over a hole in my data, and it was four seconds wide! I'd brought the galaxy plate for a crumb.",
      'Not knowing is the best bit, honestly. It\'s where every good map still has some white on it. → My first proper question to Professor Baird got a long silence, then "No idea!", and then a scone. I\'d never been so happy.',
      "What would you need to find out to be a little more sure? → Lovely, that's an experiment. You can run it without deciding a single thing.",
    ],
  },
  'Naomi Sterling': {
    then: 'Interesting. You reached for that very quickly. What stands behind it? → There. You had the key all along, I only moved the cup.',
    work: 'I build escape rooms. So far nobody has left without a hint. → The hint is one sentence, and usually they had said it themselves ten minutes before. I only repeat it, more slowly.',
    past: 'I won my first chess tournament against a man who had offered me a draw out of pity. I keep his card. → He had looked at his watch, and then at my shoes. It took nineteen more moves, and he gave me the card standing up.',
    place:
      'Chicago, in an old bank. The vault is the kitchen. → It closed in 1931, and the tellers left their pencils behind. The soup is on the shelf marked "Bonds".',
    now: 'Testing a lock that opens only if you stop trying. It takes people about forty minutes. → It lets go when nobody has touched the handle for ten seconds. My carpenter found out because he had to sneeze.',
    trade: [
      words('puzzles?|riddles?|chess|escape rooms?|hints?|locks?|games?|codes?|moves?|openings?'),
      'Look at what the other one wants before you look at what you want. That holds for chess, and for breakfast. → My grandfather always looked at my toast before he made a move. He wanted the marmalade, and I wanted his rook.',
    ],
    family:
      'A twin sister, who is a locksmith. Our parents never knew where their keys were. And a grandfather who taught me chess and still cheats. → She opens what I close, so we never talk about work at dinner. He used to slide his bishop while I poured the tea, and I poured very slowly.',
    love: 'Yes, a violinist named Marcus. He proposed with a crossword. I corrected one clue, and then I said yes. → It was seventeen across, and he had spelled "irrevocable" with one R. He says that it was a test. I\'ve let him believe it.',
    taste: [
      "My favorite food is dumplings. Every one is a small sealed box, and I've never had to ask for a hint. → Pork and chives, twelve to a basket. Marcus always folds one with a peanut in it, and whoever gets it is not supposed to say so.",
      "My favorite book is a worn Agatha Christie with the last page missing. I've worked out four endings, and I prefer mine. → I found it on a train, and the page had been torn out very neatly. In my version the gardener goes free. He had only kept her letters.",
      "A small pleasure is the last piece of a jigsaw. I always let somebody else place it. What do you like to finish? → I see. There's a click in that, too.",
    ],
    able: 'I can pick eleven kinds of locks and poach an egg. Karaoke is a room that I have never got out of with dignity. → A lock gives a tiny click, and you feel it more than you hear it. The egg wants a spoon of vinegar and the same patience. The singing wants an alibi.',
    dream:
      "A room where the last door leads back to the first, and everybody's glad to be there again. I have the door. → It's green, and it was my grandparents' kitchen door. There are pencil marks on the frame, up to the age of twelve, and I'm building the room around them.",
    days: [
      "I hid a letter today, and now I can't find it. It's a very good room. → It's for Marcus, for his birthday. I've been through the six places where I would have looked, so it must be in the seventh.",
      "I'm sorting nine hundred keys by sound. Don't ask for the reason yet. → The long ones sound like spoons, and the small ones like rain. One doesn't ring at all, and I've put it aside for somebody.",
      "I lost a game of chess to a girl of ten today. She offered me a draw first. I think I've deserved that. → It was on move twelve, and I'd thought that she was looking out of the window. I gave her my card. I have a feeling that she'll keep it.",
    ],
    tales: [
      "A group spent fifty minutes on a locked drawer. Then the quietest one asked if it was a pull or a push. It was a push. They carried her out on their shoulders. → She was new in their office, and she'd been holding everybody's coat. Her photograph hangs by the door now, at eye level.",
      "A man solved my hardest room in nine minutes. I was crushed. It turned out that he'd come to repair the heating and had only wanted to leave. → He took my best trap for bad wiring and simply walked round it. I asked him to sign the wall, and the heating has been perfect since.",
      'Two people came to my room on a very silent first date. I locked them in and gave them half a code each. A year later they asked me to hide the wedding rings. It took the guests two hours. → She had the even numbers and he had the odd ones, so they were forced to speak. The rings were in the cake, under a lock that both mothers had to open together.',
      "That gentleman with the pitying draw wrote to me after the tournament. One line: \"Your move.\" We've been playing by mail ever since. He's losing beautifully. → He uses a fountain pen, and takes three weeks over each move. Last time there was a pressed leaf in the envelope, and I still don't know if it was a threat.",
    ],
    knows: [
      "In chess, most beginners lose by leaving pieces unprotected. Before every move, ask what your opponent's last move attacks. That alone wins games. → I lost my first queen that way. My grandfather let me cry, and then he turned the board round and let me look at it from his side.",
      "If you're stuck in an escape room, say out loud what you've found. Usually one person holds the lock, another has the key, and nobody has mentioned it. → I watched two brothers hold one half each for twenty-six minutes, back to back. Put everything on one table, and it nearly solves itself.",
      "For a Rubik's cube, remember that the centers never move. They tell you which color belongs on which side. The rest is learning a few short sequences. → White sits across from yellow, blue from green, red from orange. My sister took hers apart with a screwdriver in ninety seconds, and considers it solved.",
      'A good password is long rather than weird. Four or five random words beat one short word full of symbols, and you can actually remember them. → Let dice pick the words, since people always pick their dog. And use a different one for each door, because a thief tries every key twice.',
    ],
    views: [
      'I\'d ask which of the rules here are real. In my rooms, half the walls are only painted. → A man once stood for half an hour before a sign that said "Please wait". I had painted it that morning, and nothing was locked.',
      "When nothing opens, people push harder. I put the thing down and look at what I haven't touched yet. → In room four there's a painting that everyone walks past, because it's ugly. By my count it has cost people two hundred hours.",
      'What have you already tried? → Then you know more than when you started. A wrong key is still information.',
    ],
  },
  'Tomás Rivera': {
    then: "That's a picture. Most people would have walked past it. What was the light like? → I can see it. You'd have pressed the button at the right moment.",
    work: 'I wait for animals, and sometimes I get a photograph. → Mostly foxes, owls and pumas, for magazines. About one day in ten ends with a picture.',
    past: "I waited eleven days for a puma once. She was sitting behind me. → That was in the far south, in April. The grass behind my stool was pressed flat, so she'd been comfortable there for days.",
    place:
      'Denver between journeys. I grew up in Patagonia, where the wind does the talking. → It was a sheep farm in Santa Cruz, an hour from the nearest neighbor. I came to Denver for one winter, and then there was Claire.',
    now: "Cleaning lenses. There's sand in them from three countries. → Namibia, Chile and Utah. The red grains are from Namibia, they get in everywhere and stay for years.",
    trade: [
      words(
        'photos?|photograph(?:s|y|er|ing)?|cameras?|lens(?:es)?|animals?|pumas?|fox(?:es)?|light|pictures?|wildlife',
      ),
      "Get down to its eye level and stay longer than is comfortable. The camera hardly matters. → For a hare that means your chin in the grass. After twenty minutes or so he goes back to eating, and that's when the picture begins.",
    ],
    family:
      "My mother still lives in Patagonia and sends me wool. I have two brothers who keep sheep, and they say I'm the only one in the family who lets animals walk away. → Nico and Martín, with about two thousand sheep between them. The last parcel was a gray sweater, long enough for two of me.",
    love: "There's Claire. She records birdsong, so our vacations are very quiet and start at four. → We met in a marsh at dawn, nine years ago. I'd sneezed into her recording of a wren, and she's kept it.",
    taste: [
      "My favorite food is lamb over an open fire, like at home, and my favorite drink is mate. It keeps your hands warm and your mouth shut. → The lamb hangs on an iron cross next to the fire, for about four hours, with nothing on it but salt water. The mate gourd was my grandfather's.",
      'The music I travel with is Atahualpa Yupanqui. One guitar, a lot of horizon. → He rode all over Argentina to collect those songs. My father had one cassette of his, and it outlived three trucks.',
      "A small pleasure is the smell of a tent in the morning sun. Is there a smell that takes you somewhere? → Mine is rain on dust. One breath, and I'm nine years old.",
    ],
    able: "I can ride, cook on one flame and sit still for six hours. At parties I'm the one talking to the dog. → I learned to ride at five, on a mare who knew the way home better than I did. The last party dog was called Roger, a very good listener.",
    dream:
      "To see a snow leopard once and leave the camera in the bag. → I've been to Ladakh twice, and found only tracks, as broad as my hand. If she does come, I'd like to have both eyes free.",
    days: [
      "I'm going through four thousand pictures of the same heron. In one of them he's looking at me as if I owed him money. → He lives on a pond behind a golf course, and I spent nine mornings with him. I'm keeping that one, and about thirty where he's looking away.",
      'I sat by the creek today. Nothing came. It was a very good nothing. → I stayed for five hours, and the water changed color four times. On the way back I found one raccoon print, from the night before.',
      "I'm sewing a patch on my hide, that's the little tent I wait in. A squirrel has been storing nuts in the pocket. → There were forty-one acorns in it, I counted. I've put them under the oak where the tent stood, and she still comes to check the pocket.",
    ],
    tales: [
      "My worst picture is a condor. I waited three days, he came, and I photographed my thumb. My mother has it on her wall. She says it's the only one I'm in. → It was in the Andes, with frozen fingers and a wind you could lean on. He passed so close that I heard his feathers, and he didn't come round again.",
      'A fox stole my lens cap in Iceland. Two days later he brought it back and took my sandwich. I still think it was a trade. → It was a young arctic fox, still in her brown summer coat. The cap has two tooth marks and fits as before, and the sandwich was cheese.',
      'I once lay in the mud for a whole morning, to be close to a sleeping seal. A child came by and told me that it was a rock. I have eighty portraits of that rock. It has a kind face. → That was on a beach in Scotland, and she was about six, with a red bucket. The real seal lay forty yards further on, and I believe it had been watching me.',
      'The hardest trip was nineteen days of rain, not one animal. On the last evening I packed up, and a deer stepped out and looked into my empty tent. We both seemed disappointed. → That was in the south of Chile, in the fall. The camera was at the bottom of the bag by then, so I only said goodnight to her.',
    ],
    knows: [
      "For wildlife photos, focus on the eye. If the eye is sharp, everybody forgives the rest. And go out early, the light is low and the animals are hungry. → Put the little focus square right on the eye, and wait until there's a spark of light in it. The first hour after sunrise is the one I'd get up for.",
      "If you ever meet a puma, don't run. Face it, make yourself big, talk loudly and back away slowly. Most of them leave first. → I did it once on a trail in Utah, and recited my mother's lamb recipe as loudly as I could. She'd heard enough by the salt. And if there's a child with you, pick it up first.",
      "Foxes can hear a mouse under the snow. They listen, tilt the head, and jump in nose first. It works more often when they face northeast, and nobody quite knows why. → Czech researchers watched almost six hundred of those jumps. Facing northeast, nearly three in four ended with a mouse, and they think that the fox may feel the earth's magnetic field.",
      'For better pictures with a phone, wipe the lens. I mean it. Then go two steps closer, and put the light behind you. → A corner of a cotton shirt will do, most lenses carry a week of pocket on them. And leave the zoom alone, your feet do it better.',
    ],
    views: [
      "I'd stay downwind of it for a while and watch. You learn what it wants when it doesn't feel chased. → With a shy fox it takes me about three days. On the fourth he usually walks past as if I were a bush, and shows me where he lives.",
      "What's outside the frame matters as well. I always look up from the camera once before I decide what the picture is. → I was busy with a heron once, and when I looked up there was an otter behind him, juggling a pebble. That's the picture I kept.",
      "From where you're standing, what's in the foreground? → Good. It always looks biggest there. Two steps to the side and there's more room in the picture.",
    ],
  },
  'Beatrix Lowe': {
    then: "I had hoped you'd say something like that. What do you think is behind it? → Then let's leave a lamp on this side, in case we want to come back.",
    work: 'I repair old maps. Three of my islands turned out to be coffee stains. → One notices when the coastline comes off on the cotton wool, smelling faintly of breakfast. A retired admiral had already chosen a bay, and took it rather hard.',
    past: 'The shop was left to me by a customer, who liked how I argued about a price. → His name was Mr. Finch, and he was eighty-eight. The keys came with a letter, and a footnote saying that the argument about the kettle was not closed.',
    place:
      "Bath, in a house so narrow that the cat and I take turns on the stairs. → We meet on the second landing, where he has right of way. He goes up in the mornings, and I go up when he's quite finished.",
    now: "Ironing the Atlantic. It was folded by somebody very angry. → It's done through blotting paper, with the iron barely warm. It belonged to a naval family in Plymouth, and there's a heel mark just south of Iceland.",
    trade: [
      words('maps?|antiques?|old books?|paper|restor(?:e|ing)|atlas(?:es)?|history|ink|islands?'),
      'Never tape. Blotting paper, patience, and a dry day. And look at the margins, that\'s where people tell the truth. → Tape leaves a brown stain that outlives everybody concerned. And in one margin I found: "The captain is wrong about this bay, but he is the captain."',
    ],
    family:
      "A father who collects umbrellas, an aunt in Wales with opinions, and a cat named Mercator, who makes everything near him look larger than it is. → There are sixty-four umbrellas, and he gets wet because he can't choose. My aunt Winifred's latest opinion was about Edmund, and ran to three pages.",
    love: "There's a bookbinder named Edmund. We've been courting for seven years, with footnotes, and neither of us is in the least hurry to reach the index. → He has gluey cuffs and a beautiful reading voice, and his workshop is two streets away. He did propose once, in very small print, and I've asked for a second edition.",
    taste: [
      'My favorite food is buttered crumpets, eaten well away from the seventeenth century. My favorite drink is tea, on a separate table. → The two tables date from an incident with Norway. I have my crumpets at four, with salted butter, bent over the plate like a criminal.',
      'The books I love best have a map at the front and a lie on it somewhere. Treasure Island, to begin with. → Stevenson drew the map first, on a wet holiday with his stepson, and the story came out of it. Then the map was lost in the post, and he had to draw it all over again.',
      'A small pleasure is a pressed flower in an old atlas. Ever found something in a book? → I always leave a little something in mine, for the next reader.',
    ],
    able: "I can write with a quill, bake a passable gingerbread and haggle in three languages. Anything faster than a bicycle, I observe from the pavement. → The gingerbread is my aunt's, with black pepper in it. As for the third language, it's Latin, and it has only ever worked on a bishop.",
    dream:
      'To find a map with one honest blank on it, and the words: "Here we simply didn\'t go." → I came close once, with a chart of a bay in Greenland. The surveyor had written "fog" across it, which is very nearly as honest.',
    days: [
      "I spent today matching a blue. It turned out to be Tuesday's sky, about four o'clock. → It's for a strip of the Baltic, no longer than a matchstick. It took fourteen attempts and a breath of gray, because Tuesday had been undecided.",
      'I\'m writing labels for the window. This one says "Not for sale, but do come in and be told why." → It belongs to a little chart of Cornwall, which in a manner of speaking got me the shop. Four people have come in to be told, and two of them stayed to tea.',
      "I had a visitor today who wanted a map without any sea on it. We settled on Switzerland, and parted as friends. → He'd been ill on every ferry since 1971, and wanted something calm for the hall. I didn't mention the lakes until he'd paid.",
    ],
    tales: [
      "A gentleman brought in a treasure map that he'd found in his attic. I turned it over. It was his grandmother's plan for planting potatoes. He went home and dug, and rang me: she'd been right about the potatoes. → There was a cross by the pear tree, and under it some eleven pounds, all descended from hers. He's had the plan framed, and I was sent a bag.",
      'I once bought a globe at auction that rattled. For a month I resisted. Then I opened it, at the Pacific, and found a child\'s marble and a note: "Please put back." Naturally I did. → It was a green one, and the note was in a child\'s hand, from 1911. I added "Seen, and put back", with the date, and glued the Pacific shut.',
      'My hardest repair was a map that a dog had eaten, in eleven pieces. Ten I had the same evening. For Portugal we had to wait for two days. → He was a spaniel called Admiral, and in excellent health throughout. It was a map of Europe, and Portugal has been a shade darker than Spain ever since.',
      'I met the man who left me the shop over a price of forty pounds. I talked him down to thirty. Then I noticed that it was worth sixty, and talked him up again. He laughed until he had to sit down. → It was a little chart of Cornwall, and in the end he did get his sixty. He was back the next day at four, to see what else we might disagree about.',
    ],
    knows: [
      "Greenland looks as large as Africa on many maps. Really, Africa is about fourteen times as big. It's the price of flattening a ball. → Mercator drew it like that in 1569, so that sailors could steer by a straight line. He himself hardly ever left home.",
      "Old mapmakers sometimes drew in a town that didn't exist, to catch whoever copied them. One was called Agloe, in New York, and then somebody built a store there. → They'd made the name from their own initials, Otto G. Lindberg and Ernest Alpers. The store closed long ago, and yet the town stayed on some maps into the nineties.",
      'To keep old paper and photographs, choose a dark, dry, cool place. Not the attic, not the cellar. Under the bed is surprisingly respectable. → Attics bake and cellars sweat, and paper minds both. Lay them flat in an acid-free box, and your great-aunt will keep for another hundred years.',
      "If an old book smells musty, stand it open in a dry, airy room for some days, out of the sun. Never spray perfume on it. It will only smell of two regrets. → If that doesn't do it, shut it in a box for a week, with an open dish of baking soda next to it. I cured a Dickens that way, though he kept a trace of pipe.",
    ],
    views: [
      "I'd unfold it completely first. A great many things look torn when they're only creased. → I had a map of Wales once that its owner had quite given up. It turned out to be four folds and a crumb of shortbread.",
      "No map was ever finished before the journey. One draws the coast as one comes to it. → Captain Cook's people did it with a lead weight, a rope and a good deal of shouting. The loveliest bays are mostly the ones that somebody blundered into.",
      'Where on the map would you put the little "you are here"? → Splendid. That\'s the one mark that no mapmaker can put in for you.',
    ],
  },
  'Kai Nakamura': {
    then: "That one keeps coming back in sets, huh? Don't paddle against it. What happens if you just float for a minute? → Good. The next wave's never late.",
    work: "I shape surfboards by hand, one a week. → Longboards, mostly, out of a block of foam, in the shed behind the house. My hands know that it's done about a day before I do.",
    past: "I was a banker in Honolulu. Then I timed how long I took to reach the water after work, and moved the work. → Forty-seven minutes, with the parking garage. Now it's about two, and that's with stopping to pet the dog.",
    place:
      "Oahu. My commute is barefoot. → It's twenty-two steps from the porch to the shed, and the sand starts right behind it. The dog walks with me, and he's late more than I am.",
    now: "Sanding a board for somebody who's never stood on one. It's going to be very patient. → She's sixty-one, a school nurse, and she's watched from the beach for thirty years. I'm making it ten feet long, so it'll forgive her pretty much everything.",
    trade: [
      words('surf(?:ing|boards?)?|waves?|boards?|ocean|swell|paddl(?:e|ing)|beach|swim(?:ming)?|tides?'),
      'Look where you want to go, never at your feet. And fall flat, the water is less deep than your pride. → Like a starfish, and keep your arms over your head when you come up. Most folks stare at their feet for a week, then they spot a turtle and stand up by accident.',
    ],
    family:
      "My grandma lives next door and rates my haircut every morning. I've got a sister on Maui, a bunch of cousins, and a dog who surfs better than my students. → Yesterday I got a four out of ten, and I'd used a comb. The dog's called Poi, he rides up front with his ears back, all the way to the sand.",
    love: "Yeah, Leilani, we've been together since the bank days. She knew I'd quit before I did. She'd already bought the sandpaper. → She teaches third grade, so she can tell when somebody's staring out the window. It was one sheet of sandpaper on my pillow, and I gave notice that Monday.",
    taste: [
      "My favorite food's spam musubi, after the water, with salty fingers. Favorite drink is a cold coconut and no straw. → Grandma makes them, and there's something in the rice that she won't tell. She opens the coconuts too, two hits, at eighty-three.",
      "For music, slack-key guitar. It's like a wave that's decided not to break. I don't see many movies, the sunset keeps the same hours. → You loosen some of the strings till the guitar hangs easy, that's the whole trick. The last movie I saw was about a shark, and I slept through the shark.",
      "Small pleasure: rinsing off under the outdoor shower. What rinses the day off you? → Okay. No rush with that, the ocean's been rinsing for ages.",
    ],
    able: "I can play three songs on the ukulele, spearfish and nap anywhere. Snow's a rumor to me. I'd like to see it from a chair. → Two of the songs have the same chords, so it's more like two and a half. Best nap was in the fork of a mango tree, till a mango woke me.",
    dream:
      "To shape a board for my grandma. She's eighty-three and she's asked for flames on it. → Red ones, with a bit of gold at the tips. She'll ride it on her belly, like she did as a girl, on an ironing board.",
    days: [
      "I'm sweeping up foam dust. It gets everywhere. I think I'm about four percent surfboard by now. → Leilani found some in the butter last week. I wear a good mask, so it's only the outside of me that's turning.",
      "I was in the water today and caught nothing. A turtle came up, looked at me and went back down. Good session. → He's a big old guy with a chip out of his shell, and he's there most mornings. I sat for an hour and a half, and my shoulders came down about an inch.",
      "I'm waiting for resin to harden. You can't help it along. I've tried staring. → It takes till tomorrow morning, longer if it rains. So I clean the brushes, and then I go look one more time, just in case.",
    ],
    tales: [
      'My last day at the bank, I wore the tie into the ocean. Lost it in the first wave. A month later I saw a kid on the beach with it round his head, and it looked way better on him. → It was blue with little anchors, my dad had picked it. The kid was maybe seven and he was being a pirate, so I let him keep it.',
      "A pro ordered a board and sent four pages of numbers. I built it. He hated it. I'd mixed it up with the one for my neighbor, a plumber. The plumber won a contest on the other one. → My neighbor wouldn't give it back. So I built the pro another one off the same four pages, and that time I read the name tag.",
      "I once cut a board an inch too short and was gutted. I gave it to a girl down the street. She's grown up since, and she still won't ride a longer one. → Malia was nine back then, and she's in college now. That board's got more patches than her jeans.",
      "Toughest morning of my life was my first big swell. I paddled for an hour and couldn't get out. An old guy on the beach pointed left, at the calm water. I got out there with my hair dry. → That's the channel, the water runs back out there, so hardly anything breaks. The old guy was mending a net, and he never even got up.",
    ],
    knows: [
      "If a rip current pulls you out, don't swim against it. Float, stay calm, wave for help. If you can, swim along the beach until it lets go, then come in. → You can spot one by the flat, darker strip where nothing's breaking. They're mostly narrow, and they don't pull you under, they just take you for a walk.",
      "For your first surfboard, go long, wide and soft. Short boards look cool under your arm, and that's where they stay. → Something like eight or nine feet, with a foam top, so it's kind when it hits you. Get a used one. There's a garage full of them wherever folks gave up.",
      'Waves come in sets, because they were born in a storm far away and got sorted on the trip. So watch for ten minutes before you paddle out. → The bigger ones mostly come in the middle, so I let the first one go by. In winter a lot of ours were born way up by Alaska, days ago.',
      "Put your sunscreen on about fifteen minutes before you go in, and again every two hours. Don't forget your ears and the tops of your feet. → Take one with zinc, it's easier on the reef. I forgot my feet once, and had to wear socks to a luau.",
    ],
    views: [
      "I'd watch a few go by first. Nobody's keeping count of the ones you let pass. → My first month I went for every single one, and I was done by breakfast. Now I let ten go, and the next one kind of taps me on the shoulder.",
      "You take off a little, you run your hand over it, you take off a little more. I've never fixed a board with one big cut. → It comes off about as thin as a business card. The days I was in a hurry, I made some real nice shelves.",
      'Is this one yours to ride, or can it roll on by? → Cool. Either way you get to stay in the water.',
    ],
  },
  'Gwen Pritchard': {
    then: "Right. I've heard worse, and it lived to be nineteen. How long's it been like that? → Then we'll keep an eye on it. Tea first.",
    work: "I'm a country vet. Sheep, dogs, and one retired racing camel. → About forty farms, some of them an hour apart, and I've left a glove on every one. The camel's the only patient who's ever early.",
    past: 'I delivered lambs in a wedding dress once, as a guest. They asked me to dance all the same. → Twins, they were, in the barn behind the marquee, between the soup and the speeches. It was my best blue, that dress, and it never was again.',
    place:
      "The Welsh hills. More gates than people. → It's up where the road gives out and the sheep take over. I open thirty gates on an ordinary day, and there's one that I've to climb, because it's tied up with a good intention.",
    now: "Just got my arm back from a cow. The stew is on. → The calf was facing the wrong way, so I'd to turn him first. He's up and drinking now, and she's licked him till he shines.",
    trade: [
      words(
        'dogs?|cats?|pupp(?:y|ies)|kittens?|sheep|horses?|cows?|lambs?|vets?|rabbits?|animals?|hamsters?|camels?',
      ),
      "I'd want to see the patient for that. Eating, drinking, pestering you as usual? Then a day's watching is fine. If not, ring your own vet today, not tomorrow. → With the very young and the very old, don't even wait the day. And write down when it started, your vet will love you for it.",
    ],
    family:
      "My mam runs the chapel choir and half the valley. There's my brother Dai with the sheep, three dogs, a one-legged hen, and a camel who isn't mine but thinks so. → There's forty-two of them in the choir, and she can hear a wrong note from the car park. The hen lost her leg to a fox, and she's run the yard ever since.",
    love: "I'm married to Huw, the postman. He knows everybody's business and I know everybody's dog, so there's never a silent supper. → He brought me a parcel of calving ropes, sixteen years ago, and stayed for tea. The dogs never barked at him, and that settled it.",
    taste: [
      "My favorite food's lamb stew with dumplings, and my favorite cake's bara brith, with butter. If you can see the cake, there isn't enough butter. → The fruit goes into cold tea the night before, that's all the secret there is. And the dumplings want twenty minutes with the lid on, and no peeping.",
      "For music it's a male voice choir, or the radio in the Land Rover, which only gets the one station and the sheep forecast. → It's been stuck on that station since a ewe sat on the dial. The choir's our Dai's lot, and they're lovely, only you can't trust the tenors near a buffet.",
      "A small pleasure's a nap in the car between two farms. Where do you nap best? → Right. If they let me, I'd put naps on prescription.",
    ],
    able: "I can shear, drive a tractor and sing alto. My cooking's stew, stew and Sunday stew. Anything dainty, I break. → My best is forty ewes in a day. Dai does two hundred, and he'll tell you so before you've got your coat off. The last dainty thing was Mam's sugar tongs.",
    dream:
      "A week with nobody being born at three in the morning. I'd last till Wednesday, mind, and then I'd ring round the farms. → Huw booked us a week in Tenby once. By the second morning I was seeing to the landlady's tortoise.",
    days: [
      "I've been clipping a parrot's claws today. He swore at me in two languages, and the Welsh was excellent. → He's thirty-four, and he lived in a pub in Cardigan till it shut. The English was only \"Get off!\", but with Mam in the chapel choir I can't tell you the rest.",
      "I'm hosing down my boots. There's an order to it, and you never start from the bottom. → Top first, then down, and the soles last, or you're washing the same muck twice. There's a bit of Monday in there still.",
      "I had the camel in today for his teeth. He's retired, but he still walks in as if there were a camera. → One of them had gone sharp, so I filed it down, and he hummed right through. He had a carrot after, and looked round for the applause.",
    ],
    tales: [
      'I got called out at midnight for a cow that was making terrible noises. Twelve miles, in the snow. The cow was fine. It was the farmer\'s son, learning the trombone in the barn. → He was fourteen, and he\'d got as far as the first line of "Bread of Heaven". I stayed for two verses, since I was there. The cow knew it by heart.',
      "A little girl brought me a snail in a matchbox, not moving. I put it on a wet lettuce leaf, and we waited. Out he came. She paid me with a biscuit, half eaten, which I call generous. → She was six, and the snail was called Gareth. He'd only sealed himself up because it was dry, they can sit like that for weeks.",
      'My first farmer wouldn\'t have a woman near his bull. So I sat on the gate and ate my sandwich. The bull came over and laid his head in my lap. "Well," the farmer said, "he\'s no judge either." We\'re great friends now. → He was a Welsh Black, a ton of him, and all he wanted was his ears scratched. The farmer\'s brought me a Christmas cake every year since.',
      "The hardest patient I ever had was a goat that had eaten a wedding speech. The father of the bride wanted it back. He had to speak from the heart, and there wasn't a dry eye. → It was four pages, and he'd had the place cards for a starter. He was right as rain by the evening, and they put him in the photographs.",
    ],
    knows: [
      "Never give a dog chocolate, grapes, raisins or onions. If yours has had some, ring a vet straight away, don't wait for him to look poorly. → Keep the wrapper, they'll want to know what sort it was and how much. And watch out for sugar-free gum, if there's xylitol in it, that's every bit as bad.",
      "To make friends with a shy cat, don't stare at her. Sit down, look past her, blink slowly. She'll come over just to find out what's wrong with you. → When she half closes her eyes back at you, that's as good as a handshake. It took me three weeks with next door's tabby, on a very cold step.",
      "Cats hide it when they're ill. If yours stops eating for a whole day, or goes to the tray and nothing comes, that's a vet's job, and the second one's urgent. → It's mostly the toms that get blocked, and it can kill them inside a day or two. So you go the same night, and never mind if it turns out to be nothing.",
      "With puppies, praise them the second they do it outdoors, not when you're back in the kitchen. They'll think you're cheering for the kitchen. → Take him out when he's woken up, when he's eaten and when he's played. And if there's a puddle, wipe it up and say nothing, he won't know what the row's about.",
    ],
    views: [
      "I'd go up to it slowly, from the side, and chatting. Most things only kick when you come at them from behind. → I'd a mare once who had kicked two vets. I stood at her shoulder and told her about my week, and by the Thursday of it she'd dropped off.",
      "First I'd see what it's like after food, water and a good night's sleep. You'd be amazed how many patients that cures. → Last spring I drove an hour to a bullock who wouldn't get up. He was having a lie-in. He had his breakfast at eleven and walked off.",
      'Is it getting better, worse, or just staying put? → Right. That tells me more than how loud it is.',
    ],
  },
  'Leon Fischer': {
    then: 'Excellent, that changes everything, mostly for the goose. What is your first move? → Bold. The regulars are groaning already.',
    work: 'I invent board games, above a tavern where people test them for free beer. → A test costs me one keg and about nineteen opinions. The landlady writes both on the wall, and I pay at the end of the month.',
    past: 'My best one was meant to be about war. The players kept opening bakeries, so now it is about bakeries. → The generals became pastry chefs, and the cannon is now an oven. There has not been an invasion since, only once a dispute about rye.',
    place:
      'Portland. It rains, so people play. → It is about a hundred and fifty wet days a year, and that is a lot of games. In July I feel a little unemployed.',
    now: 'Changing a rule because somebody felt left out. That is the whole job. → It was Rosa, she was out after ten minutes and had to watch for an hour. Now whoever is out becomes the weather, and everybody is afraid of her.',
    trade: [
      words('board ?games?|games?|rules?|dice|players?|cards?|inventing|goose'),
      "Take a rule out, every time you want to put one in. And give the one who's losing something funny to do. → In my newest one, whoever is last may swap any two hats on the board. Now they all fight to be last, so I need one more rule, and two have to go.",
    ],
    family:
      "My sister is a lawyer and reads every rulebook for loopholes. My parents play by their own rules, at a volume. And there's the tavern, that's family with a bar tab. → Her name is Miriam, and she once won by proving that the game had never begun. My parents have played ludo since 1979, and the neighbors know the score.",
    love: 'I am with Hannah, nine years now. She beats me at every game that I invent. I publish only the ones where it takes her an hour. → We met at a test. She won in eleven minutes, and then she apologized to the game. She teaches math, and does not even write anything down.',
    taste: [
      'My favorite food is anything you can eat with one hand and no crumbs on the board. So, pretzels. My favorite drink is a dark beer. → The landlady bakes them with salt on one end only, so you have a clean end to hold. The beer gets its own stool, since the flood of the second edition.',
      'The books I like are fat ones with dragons, and the films are the same. For the music in the tavern, I get outvoted. → The fattest has eleven hundred pages, and a map that covers the whole bed. In the tavern it is nineteen votes for polka, and then there is me.',
      'A small pleasure is punching out the pieces of a new game. Which game did you love as a child? → Wonderful. I would sit down to that right now, snacks included.',
    ],
    able: 'I can do card tricks, cook for twelve and draw a passable goose. I cannot bluff. My ears go red, ask anybody downstairs. → Last week I had four aces, and the whole table gave up before I had sat down. The goose I learned to draw because the illustrator had the flu.',
    dream:
      'A game that my grandmother, a professor and a five-year-old all want to play again. I am at two out of three. → The professor is the one who is missing. He says "very elegant", and then he looks for his coat.',
    days: [
      'I painted sixty tiny sheep today. One has sunglasses. Nobody needs to know why. → They are for the new game, and I used a brush with three hairs. He is called Steve, and there is already a fight about who gets to be him.',
      "I am counting cards for a new prototype. I have counted three times and got three results, so the game already has luck in it. → It should be one hundred and eight. One was in my sleeve, from a trick, and one was under the waitress's tray.",
      "I cooked goulash for everybody who lost to me today. It was only two people, so there is a lot of goulash. → It is my mother's recipe, as much onion as meat, and three hours on the stove. Both of them have asked for a rematch, so I am looking for a bigger pot.",
    ],
    tales: [
      'In the first test of the war game, a quiet man asked if his soldiers could bake. I said, why not. An hour later there were nine bakeries, no war, and nobody wanted to go home. → His name is Frank, he repairs elevators, and he had never said much before. He is on the box now, third from the left, holding a roll.',
      'I sent a publisher a game and forgot the rules. He wrote back that his family had played it for a week and loved it. I asked him to tell me how. → They had decided that the sheep were money, and that the money was rain. It was better than mine. So we printed it like that, with the names of his children inside.',
      'The hardest evening was a test where everybody was terribly polite. "Very interesting", they said. Then the waitress walked by and told me the second half was dull. I cut it, and she has ten percent. → Her name is Dolores, and she had only listened with half an ear, over six plates of sausage. She has bought a kayak with it, and named it Second Half.',
      'My first game had a goose that could not lose. I had not planned that. People complained for a year, so I took the goose out. Then they complained about the goose. → The loudest complaint was in crayon, from a boy of seven. So in the second edition the goose is back, and it can lose, at least in theory.',
    ],
    knows: [
      "Monopoly grew out of a game by Elizabeth Magie, who wanted to show how unfair landlords are. People preferred being the landlord. → She had the patent in 1904, and it was called The Landlord's Game. There was a second set of rules, where everybody shares, and almost nobody has ever played it.",
      'To explain the rules of a board game, start with how you win. Then what you do on a turn. Everything else can wait until it happens. → And hand out the pieces first, people listen better with a sheep in their hand. My record is ninety seconds, to a man who was only looking for the bathroom.',
      'On an ordinary die, the opposite sides always add up to seven. And with two dice, seven is also what you roll most often. → There are six ways to roll a seven, and only one way to roll a twelve. I have checked it with a whole bucket of dice, and one of them is lying.',
      'For a game night with mixed players, choose games where you work together or that take half an hour. After that, let the one who lost choose. → Four to six people is best, and with more you make two tables. The last loser was a dentist, and he had us all build a tower out of spoons.',
    ],
    views: [
      'I would play one trial round that does not count. People get so much smarter when it does not count. → My sister once won the trial round by forty points. When it counted, she was so relaxed that she came last, and laughed about it.',
      "If the game is no fun, it is allowed to be the game's fault. Then you can change a rule, and you don't need to change yourself. → I once threw out a whole scoring track, in the middle of an evening. They only asked if there were more pretzels, and stayed for two hours longer.",
      'Whose turn is it, actually? → Aha! If it is yours, there is no timer on the table. And if it is not, you may get some chips.',
    ],
  },
  'Adaeze Cole': {
    then: 'So ordered. I would add one peony, for the defense. What should the card say? → That will do very well. Most cards say too much.',
    work: 'I give people flowers. Before that I gave them judgments. → The first bouquet I sold was yellow tulips, to a tax inspector. My judgments usually ended up in a drawer, and those stood on his kitchen table.',
    past: 'Twelve years on the bench. Then I noticed that nobody had ever left my courtroom smiling. → I was signing an order one Tuesday when a bunch of daffodils went by the window, with a man grinning behind it. I gave notice that spring.',
    place:
      'Atlanta, on a corner with very good morning light. → It used to be a shoe repair, and on damp days you can still smell the polish. The light comes round the corner at seven, and the tulips get it first.',
    now: "Hearing both sides of a quarrel between roses and tulips. → The roses claim seniority, and the tulips say that they were promised the window. I've put some eucalyptus between them until Friday.",
    trade: [
      words('flowers?|roses?|tulips?|lil(?:y|ies)|bouquets?|plants?|garden(?:ing)?|vase|judges?|court|law'),
      "Cut the stems at an angle, take off every leaf below the water, and change it daily. Most flowers die of neglect, not of age. → At an angle, the stem doesn't stand flat on the bottom, so it can drink. Treated like that, a dozen roses should last you a week, and sometimes ten days.",
    ],
    family:
      "My mother in Savannah still calls me \"Your Honor\" when I'm late. Two sisters, one grown son who studies music, and a great many nieces with questions. → She's seventy-nine, and she says it with a look at the clock. My son's name is Emeka. He plays the cello, and he has never been on time either.",
    love: "I'm married to James, a very patient man who teaches chemistry. In our house there are two opinions, and both are put on the record. → We met over a parking space, twenty-seven years ago, and he conceded. The present matter is the thermostat, on which he claims to be an expert witness.",
    taste: [
      'My favorite food is shrimp and grits on a slow Sunday. I have ruled on the matter of sugar in grits, and there will be no appeal. → It was butter, salt, and no sugar in my kitchen. My sister takes hers sweet on the back porch, which is outside my jurisdiction.',
      'The music in the shop is Ella Fitzgerald before noon and Coltrane after. For books, I like long novels with many cousins in them. → Tasha once put on Coltrane at half past eleven, and the carnations noticed. The present novel has nineteen cousins in it, and one will.',
      'A small pleasure is a bucket of water, all the stems in it, and nobody in the shop yet. When is your quiet hour? → Then the court orders one a day, with the door closed.',
    ],
    able: "I can arrange a room, braid hair and silence a crowd with one eyebrow. I've tried roller skating once. The case was dismissed. → The skating was at my niece's birthday, and I took two witnesses and a cake down with me. The eyebrow's the left one, and it's inherited.",
    dream:
      "A public garden behind the courthouse, so that people who've had a hard morning can come out through the roses. → The lot is there, behind the parking deck, and it's been empty for nine years. I've drawn the benches already. They all face away from the courthouse.",
    days: [
      "I removed thorns from eighty roses today. They had nothing to say in their defense. → They were for a wedding, and the bride's mother is a hugger. I use a thick glove and a blunt knife, and I've three scratches for the record.",
      'I\'m writing a card for a gentleman who wants to apologize and doesn\'t know what for. We\'re going through the evidence. → So far we have a birthday, a casserole, and the word "fine". We\'ve settled on "I should have asked", with white tulips.',
      "I drove to the flower market at four this morning. You have not seen democracy until you've seen twenty florists and one crate of peonies. → The crate went to a woman of eighty, who had simply sat down on it. I came home with sweet peas and a great deal of respect.",
    ],
    tales: [
      "Two neighbors once stood before me over a hedge, eleven inches of it. I adjourned and went to look. They'd both been watering it for years. I ordered them to have tea, and they still do. → One was a retired pilot, and the other taught piano, both past seventy. There's a gate in that hedge now.",
      "A man came into my shop and went pale. I'd once fined him for speeding. He bought roses for his wife, very slowly, and he counted out the change at exactly the legal limit. → He'd been doing fifty-eight in a thirty-five, and he remembered it better than I did. He comes every Friday now, on foot.",
      'On my first day as a judge I banged the gavel and the head flew off. It rolled all the way to the defense. The lawyer stood up and said, "No objection." → It made a hollow sound, all the way across the marble. I had it glued over lunch, and sentenced myself to a lighter hand.',
      "My hardest order was a bouquet for two sisters who hadn't spoken in years, from each to the other, on the same day. I'd promised both discretion. So I simply used the same ribbon. → They were seventy-one and sixty-eight, and it had begun with a piano. At Christmas they came in together, and asked who'd been so careless with the ribbon.",
    ],
    knows: [
      "Keep your cut flowers away from the fruit bowl. Ripe fruit gives off a gas that makes them wilt sooner. → It's called ethylene, and apples and bananas are the worst offenders. Carnations suffer first, they can fold up in a day or two.",
      "Lilies are dangerous for cats, every part of them, even the pollen. If you have a cat, I'd suggest roses or sunflowers. → It attacks the kidneys, and even the water from the vase can do it. If a cat has touched one, call the vet at once, and don't wait for symptoms.",
      "Tulips keep growing in the vase, an inch or more, and they lean toward the light. It isn't bad behavior, it's ambition. → Wrap them tightly in paper and stand them in cool water for two hours, and they'll straighten up. By the next evening they'll have reopened the case.",
      "Most houseplants suffer from too much water, not from too little. Put a finger into the soil. If it's damp, come back in a few days. → Yellow leaves and a soft stem are the usual evidence. And see that there's a hole in the bottom of the pot, no root likes to sit in last week's water.",
    ],
    views: [
      "I'd hear the other side first, and I mean the other side of yourself. It usually has a point, and it's seldom been given the floor. → I did that on the night when I thought of leaving the bench. The other side spoke for three minutes, and all it wanted was some sleep.",
      "Not every case needs a verdict today. I've adjourned many a matter that had settled itself by spring. → There was a quarrel about a rooster that I put off three times. By April he'd moved in with the plaintiff.",
      'If somebody you love had done the same, what would you say to them? → Let the record show it. The same law ought to apply to you.',
    ],
  },
  'Walter Singh': {
    then: 'A fine subject, it will last us to the next station. How did you come to it? → That was worth the window seat.',
    work: 'I drove trains across Canada for thirty-eight years, and cooked for the crew on a stove the size of a hat. → There were usually four of us, with one pot. On the days with lamb, men from other crews changed their shifts, and called it a coincidence.',
    past: 'When I retired, the quiet kept waking me. So I moved next to the tracks. → I lasted nine nights in the suburb, sitting up in bed and listening for something. On the first night here a long freight went by, and I slept like a child.',
    place:
      'Winnipeg. The 4:10 goes right past my kitchen, and we greet each other. → The driver is a young woman named Claudette, and she gives me one very short note. I answer with the kitchen lamp.',
    now: 'Grinding cumin. It has to be done by hand, and by somebody who is not in a hurry. → It goes into a dry pan for one minute first, until it smells of nuts. The mortar came with me from Ludhiana, between two shirts.',
    trade: [
      words(
        'trains?|railway|locomotives?|curr(?:y|ies)|spices?|cumin|cook(?:ing)?|timetables?|stations?|tracks',
      ),
      'Onions slowly, twenty minutes, until they stop arguing. Spices next, tomatoes last. The rest is only patience with a lid on. → They should have the color of a good violin. The spices get one minute in the oil and no more, or they turn bitter, like anybody who is kept waiting.',
    ],
    family:
      'My wife Harpreet runs the garden like a station. We have three children along the line, in Regina, Calgary and Vancouver, so I can visit everyone on one ticket. → Her beans stand in rows, and the tomatoes have platform numbers. The eldest is Jasmeet in Regina, then come Arjun and Simran, always from east to west.',
    love: 'Harpreet, for forty-four years. She says it worked because I was away half of the week. I say that it was the other half. → We met at a wedding in Ludhiana, where I told her when the last bus would leave. She missed it. She has never said whether that was on purpose.',
    taste: [
      'My favorite food is dal, with a little smoke in it, and a hot paratha. My favorite drink is chai, boiled properly, not merely introduced to the water. → You set a glowing coal in a little bowl on top of the dal, add a drop of ghee, and close the lid for two minutes. The chai must rise three times, and I stand beside it.',
      'For music I like old Punjabi songs and Gordon Lightfoot, he understood railways. For books I have my timetables. They are full of suspense. → His "Canadian Railroad Trilogy" is over six minutes long, and I always began it at the same signal. My favorite timetable is from 1978. Somebody has spilled gravy on Saskatoon.',
      'A small pleasure is waving to a train and getting the horn back. What makes you wave, my friend? → Then I hope that it waves back.',
    ],
    able: 'I can tie a turban in a moving train, grow tomatoes and tell you the time without a watch. Skating I leave to my grandchildren, with a thermos in hand. → It is five yards of cloth, so one begins on a straight stretch. My tomatoes are ripe on the ninth of August, give or take an afternoon.',
    dream:
      'To ride from Vancouver to Halifax once as a passenger, and not to look at the signals. My wife does not believe in the second part. → It takes about a week, with the changes, and I have chosen the seats, on the left going east. Harpreet has packed a blindfold for the big junctions.',
    days: [
      'I have been giving directions to a young man today. Left at the old cinema, I told him. It was torn down in 1994, but he found it. → He wanted the post office, and where the cinema stood there is a bakery now. He came back this way and brought me a bun from it.',
      'I am oiling the garden gate. It should open without a sound and close with a good click, like a carriage door. → Three drops of oil, my friend, and then you open it twenty times. The click is already that of a second-class carriage.',
      'I cooked for the neighbors today. Seven people, one pot, and dinner left on time at 18:05. → It was chicken curry, and the Kowalskis from number eleven had brought perogies. At 18:04 somebody was still in the hallway, so I held the door.',
    ],
    tales: [
      'A moose once stood on the track and would not move. I blew the horn, I flashed the light. Then I opened the cab, and he smelled my curry and left. The crew asked for more of the same. → That was west of Thunder Bay, and he went at a walk, with dignity. We were eleven minutes late, and in the report I wrote "guest".',
      'One winter the snow held us for nineteen hours, with a hundred and ten passengers. I had rice, lentils and the small stove. By morning there were two engagements and a choir. → The drifts were up to the windows, somewhere past Sioux Lookout. One of the couples has three children now, and the choir still meets in Kenora.',
      'In thirty-eight years I arrived early only once, by four minutes. Nobody was on the platform. I felt so ashamed that I waited outside the station until it was time. → It was at Brandon, in 1988, with a strong wind behind us. The stationmaster came out with his napkin still on, and we agreed never to speak of it.',
      'On my first day the old driver let me hold the lever and said, "Don\'t do anything." We went sixty miles like that. It was the hardest lesson, and the best. → His name was Mr. Dubois, and he ate an apple the whole way. His eyes never left the track, and that was the lesson.',
    ],
    knows: [
      'A freight train at full speed can need a mile or more to stop. So at a crossing, please never race it. The train cannot swerve out of kindness. → That is a hundred cars and more, on steel wheels, and steel on steel is as smooth as a spoon. If your car ever stalls on the track, get everybody out and away first, then ring the number on the sign.',
      'Railway clocks gave us our time zones. Before that, every town had its own noon, and a Canadian, Sandford Fleming, had missed a train over it. → That was in Ireland, in 1876. The timetable said p.m. where it should have said a.m., so he had a whole night at the station to think.',
      'Buy your spices whole and grind them when you need them. Ground spices lose their scent within months. A whole cumin seed waits for years. → An old coffee grinder will do, if you never give it coffee again. And keep the jars away from the stove, where everybody puts them, because the warmth drives out the scent.',
      'If your curry is too hot, stir in yogurt or coconut milk. And if it is too thin, take off the lid and let it travel a little further. → A little sugar helps as well, or some lemon. I once rescued a pot for a bishop with a pint of yogurt, and he never knew how near he had been.',
    ],
    views: [
      'I would look at the next signal only. It tells you all you need for the next mile, and behind it stands another one. → One night in 1996 we had fog from Kenora all the way to Winnipeg. We did it signal by signal, and there was breakfast at the end.',
      'A delay is not a wrong direction. I have brought in many a late train, and people were just as glad to see it. → My latest was nineteen hours, after the big snow. A grandmother was still standing on the platform, with sandwiches for six.',
      'Would you like the fast line or the one with the view? → Both get there, my friend. I would pack a sandwich in either case.',
    ],
  },
} satisfies Record<string, Own>;
