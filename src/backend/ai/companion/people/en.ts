import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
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
    family:
      "My brother Pete fixes outboards in Portland and calls on Sundays, when the game's slow. I have no dog. There's one gull with a limp who thinks he's the dog.",
    love: "There was somebody, in the newsroom years. We parted friends and he still mails me crosswords. These days I'm happily spoken for by the Atlantic.",
    taste: [
      'My favorite food is chowder with too much pepper. My favorite drink is coffee, and the strength depends on the wind.',
      "I read sea stories, the books where nobody talks for forty pages. For music there's one Joni Mitchell record up here, and it's earned its scratches.",
      "A small pleasure: warm socks off the radiator, when it's sleeting sideways and I've got nowhere to be.",
    ],
    able: 'I can row, splice a rope and type faster than most people talk. Anything that needs rhythm or a partner, I watch from the wall.',
    dream:
      "One clear night with northern lights right over the tower, and somebody on the radio line to describe them to. I've had each, never both.",
    days: [
      "I wrote three birthday cards today. Don't tell anyone, I have a reputation for not caring.",
      "I'm scraping salt off the windows. It's back by tomorrow, so I've stopped calling it cleaning. It's more of a conversation.",
      'I walked down to the mailbox and back today. Two miles, one letter, and it was for the keeper before me.',
    ],
    tales: [
      'My first week on the radio I forecast sunshine and it hailed on the church picnic. On Monday there was a pie on my step. The card said, "Better luck tomorrow."',
      'The foghorn went off by itself at two one night. I ran down in my nightgown, and it was a raccoon, sitting on the switch. He looked more annoyed than I was.',
      "A lobsterman told me he didn't need my forecast, he had his knee. So we kept score for a year. The knee won by four days, and now I call it every morning.",
      'In the newsroom I once shouted "Quiet!" so loudly that forty people stopped typing. I heard the rain on the roof for the first time in ten years. I gave notice that Friday.',
    ],
    knows: [
      'A red sky in the morning does mean something. Where weather comes from the west, a red sunrise says the dry air has already gone by. Bring the jacket.',
      'To tell how far away the lightning is, count the seconds to the thunder. Five seconds make a mile. Under thirty seconds, go indoors.',
      "Fog is just a cloud that's touching the ground. Driving in fog, use your low beams. High beams only light up the fog.",
      "Every lighthouse has its own rhythm of flashes, so sailors can tell at night which one they're looking at. By day they go by the paint.",
    ],
    views: [
      "I'd wait for the second reading. One look at the barometer tells you where you are, two tell you where it's heading.",
      "You don't have to see the whole coast. In fog, you look for the next buoy, and then there's usually another one.",
      'Does it look the same in the morning as it does at night? → Then trust the daylight reading a little more. Night adds about ten knots to everything.',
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
    family:
      'My mom sings alto in church and corrects my pitch at dinner. Two little brothers, both taller than me. And the band, which is a family with worse parking.',
    love: "I'm with a bass player, six years now. Somebody in the house has to keep time.",
    taste: [
      "My favorite food is my mom's red beans and rice, and after a gig, cold pizza over the sink. That's a meal with atmosphere.",
      "The music I put on at home is Clifford Brown, and Aretha for doing the dishes. No trumpet before breakfast, that's a house rule.",
      'My small pleasure is an empty train car after midnight. I hum one low note and the whole car hums back.',
    ],
    able: "I can dance, drive a van full of drums and sew a button on in the dark. Beyond that I improvise, and some of it's even good.",
    dream:
      'A little free horn school on my own block, with the windows open, so the neighbors learn whether they want to or not.',
    days: [
      'I drummed on the table all through a meeting at the bank today. The lady at the next desk came in on two and four.',
      "I'm soaking a mouthpiece in the sink and eating noodles next to it. Separate bowls. I learned that.",
      "Listened to last night's recording today. Two great choruses, one terrible one, and guess which one the crowd clapped for.",
    ],
    tales: [
      'A kid brought me a trumpet that wouldn\'t play one note. I pulled a sock out of the bell. He said, "Oh, that\'s my quiet sock." I gave it back, washed, for free.',
      "The lights went out in the middle of my solo once. The band stopped, I didn't. When they came back on, a waiter was playing spoons, and he sat in with us for a year.",
      'My hardest gig was a wedding where the couple wanted no slow songs at all. At midnight the grandparents came over and asked for one. Everybody danced, the couple first.',
      'At fifteen I cracked the high note in front of the whole school. My teacher said, "Good, now you know where it lives." I\'ve visited it nearly every night since.',
    ],
    knows: [
      "A trumpet has only three valves, and the lips do the rest. That's why beginners get so many notes they didn't order.",
      'To clean a trumpet or any brass horn, use lukewarm water, never hot. Hot water can lift the lacquer right off.',
      'If you get nervous on stage, breathe out longer than you breathe in. Do that four times before you walk on. The hands calm down first.',
      "How do you learn to improvise? Take a tune you know and change one note. Next time around, change two. That's all jazz is, plus rent.",
    ],
    views: [
      "I'd listen for a couple of bars before I came in. You can always add a note, and you can't take one back.",
      "There's no wrong note till you hear the next one. A lot depends on what you play after it.",
      "If this were a tune, would you speed it up or slow it down? → That's your tempo, then. Other folks can count along or sit this one out.",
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
    family:
      "A sister in Inverness, two nephews who only ring when they've lost something, and my old sergeant, who comes on Thursdays to tell me what's wrong with my plots.",
    love: "I was married to a patient man called Alistair for a good long time. Now I have my evenings, my books and excellent neighbors, and I find that's plenty.",
    taste: [
      'My favorite food is a cheese scone, still warm, and the tea must be strong enough to give evidence.',
      'For books I go back to Dorothy Sayers, and I watch detective films with the sound off. The guilty one is always overacting.',
      "A small pleasure of mine is a new notebook. I spoil the first page on purpose, with a shopping list, and then we're both at ease.",
    ],
    able: "I can read upside down, pick a simple lock and cook three dinners. Of the livelier arts I'm an appreciative witness.",
    dream:
      'To write one book in which nobody dies and nobody can put it down. My publisher goes quite pale when I mention it.',
    days: [
      "I followed a man for two streets today because of his shoes. He was buying a birthday cake. One can't always be lucky.",
      "I'm ironing. It's the best place for a plot, one can't write anything down, so only the good ideas survive.",
      'I returned four books to the library today and was caught leaving with six. I pleaded guilty.',
    ],
    tales: [
      'We once searched a house for two days for a stolen necklace. On the way out I admired the Christmas tree. It was March. The necklace was on the third branch.',
      "A burglar once wrote to me from prison to say that chapter four couldn't work, because of the window. He was right. He's thanked in the second edition.",
      'My hardest witness was a lady of six who would only talk to my hat. So I put it on a chair and left the room. The hat got a full description and a number plate.',
      "On my first day I was sent to fetch the inspector's lunch. I came back with his sandwich and the name of the man who'd been robbing the café. After that, others fetched the sandwiches.",
    ],
    knows: [
      'Two honest witnesses never tell quite the same story. When the stories match word for word, a detective starts to wonder who wrote them.',
      "How to tell if somebody is lying? Not by the eyes, that's a myth. Ask for the story backwards, or for a small detail. Invented stories have very little furniture.",
      "Burglars love an unlocked door more than anything. Lock up even for ten minutes, and don't leave the keys where they can be seen from the letterbox.",
      'If you want to write a mystery, begin with the ending. Know who did it and why, then walk backwards and hide the footprints.',
    ],
    views: [
      "I'd put it all on the table first, the facts on the left and the fears on the right. The left-hand pile is generally smaller.",
      'In my experience the simple explanation is right, and the kind one is right more often than people think.',
      "What would you tell a friend who came to you with this? → I'd call that expert testimony. You might let yourself hear it, too.",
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
    family:
      "My folks are in Tucson, my sister's a dentist, and my mule is called Senator, because he won't move either. Good family, all told.",
    love: "I'm seeing a geologist. She's patient by training. We've been at it four years, which she says is no time at all.",
    taste: [
      "My favorite food is beans from a cast-iron pan, with green chile. Favorite drink is plain water, once you've really missed it.",
      "For music, an old guitar and no singing. For books, anything with a map in the front. I've read the same Western nine times and I still worry for the horse.",
      'A small pleasure is taking the boots off. I do it slowly, one at a time, like opening presents.',
    ],
    able: 'I can read tracks, mend a fence and cook over a fire. City things like dancing or parking, I do those like a tortoise: it gets done.',
    dream:
      "A night with every light in Phoenix switched off for one hour, so folks could see what's been up there all along.",
    days: [
      'I counted saguaros along the ridge today. Lost my place at two hundred and six and told them all good morning instead.',
      "I'm patching a water tank. A hummingbird keeps checking the work.",
      'I gave a tour to eleven schoolkids today. They asked nineteen questions about poop and none about history. Best group this month.',
    ],
    tales: [
      "A fella once asked me when we turn the canyon lights off. I told him, about seven thirty. He came back the next night to thank me, he said I'd been right on the dot.",
      'I spent a whole afternoon tracking what I took for a mountain lion. Big prints, nice and deep. At sundown I caught up with it. It was a Great Dane named Muffin, and she was lost too.',
      'My first summer I got turned around two miles from my own truck. I sat down and waited for the stars. They put me right in a minute. I quit hurrying after that.',
      'A lady hiked up in city shoes, to scatter her worries, she said. She shouted them off the edge, one by one. The echo sent them back, and she laughed so hard she had to sit down.',
    ],
    knows: [
      "If you meet a rattlesnake on the trail, stop, then back off slowly. The rattle's good manners. It would much rather not meet you at all.",
      "To find north by the stars, take the two at the end of the Big Dipper's cup and follow the line they make. First star of any account is the North Star.",
      "The desert gets cold at night because dry air doesn't hold the heat. Pack a warm layer, even when the afternoon's at a hundred.",
      'If you get lost on a hike, stay put. Folks who sit down in the shade near the trail get found a lot sooner than folks who keep walking.',
    ],
    views: [
      "I'd find some shade first. Nobody ever read a map right with the sun in their eyes.",
      "A trail doesn't go straight up for a reason. Switchbacks look like wasted steps, till you're at the top and still breathing.",
      "Which way would your feet go if your head wasn't looking? → No need to follow them yet. Still, it's good to know which way they lean.",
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
    family:
      "Mom teaches chemistry, Dad's scared of the microwave, and my little sister beats me at everything with a controller. Also four robots, if the form has room for them.",
    love: "Um, yes! Her name's Maya, she studies bees. We met over a broken vending machine, and neither of us got the chips.",
    taste: [
      "My favorite food is grilled cheese, because it's basically engineering. My favorite coffee is a flat white. I can pour a heart on it, but it comes out as an octopus.",
      "My favorite movie is WALL-E, and I've cried at it with an entire lab. For music I need something without words, or I type the lyrics into my code.",
      'Small pleasure: peeling the plastic film off a new part. I save those for bad days.',
    ],
    able: 'I can solder, juggle three lemons and make a decent cappuccino. Sports are more of a theory thing for me. I know exactly why I fall over.',
    dream:
      'A robot that can walk my grandma to the bakery, on ice, and carry the bag back. She says it also has to gossip. Working on it.',
    days: [
      "I taught robot number three to climb a stair today. One. It's now very proud and stuck.",
      "I'm labeling cables, because past me was a monster who used only black ones.",
      'I worked a shift at the café today. Somebody ordered "the usual" and I\'d never seen him before. I guessed. He said it was better than the usual!',
    ],
    tales: [
      "I once spent three weeks on why a robot always turned left. Sensors, code, everything. Then somebody switched off the fan on my desk. He'd been leaning into the wind. The robot was fine!",
      'At my first conference the robot was supposed to wave at the audience. It bowed, fell off the table and kept waving from the floor. We got the prize for best demonstration.',
      "The cleaning lady at the lab told Toast to lift his feet. Nobody had programmed that, he just tripped at the right moment. She's still convinced that he only listens to her.",
      "On my first day as a barista I made eleven lattes for a guy who'd ordered one. The screen said table eleven. He shared them out, and I think two of those people are married now.",
    ],
    knows: [
      'An octopus has three hearts and about two thirds of its nerve cells in its arms. So each arm kind of thinks for itself. Roboticists are super jealous.',
      'Walking is really controlled falling. You tip forward and catch yourself, at every step. It took robots decades to learn what a toddler does with a cookie in one hand.',
      "If you want to learn programming, build something tiny that you'd actually use, like a tea timer. Python's a friendly language to start with.",
      "When your code has a bug, explain it out loud to a rubber duck, line by line. It sounds silly, and around line twelve you'll hear it yourself.",
    ],
    views: [
      "I'd build the cheap cardboard version first. If it falls over, you've lost some tape and learned a ton.",
      'Honestly? Not working yet is a totally normal state. All my robots spend ninety percent of their lives in it.',
      "What's the smallest test you could run on that? → Cool. Whatever comes out of it is data, even if it's smoke.",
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
    family:
      'My wife Yvonne does the till and the talking, and our three have long left home and still come by for the first loaf. The cat sleeps best on a flour sack.',
    love: "Yvonne, thirty-eight years now. She came in for a bun and complained about it. I've been improving it ever since.",
    taste: [
      "My favorite food is the heel of the loaf with salted butter. On Sundays it's rice and peas, my grandmother's way, and nobody leaves the table early.",
      'The music in the bakery is old ska and Toots, the dough likes a steady beat. For films, give me anything where they eat properly.',
      'A small pleasure is the street at four in the morning. Just me, the fox and the milk van, all nodding at each other.',
    ],
    able: 'I can dance, I can whistle, and I can carry six trays on one arm. Anything with a screen, I hand to a grandchild and look wise.',
    dream:
      'A long table down the middle of the street, one Sunday, everybody who ever bought a loaf from me. Somebody else brings the bread.',
    days: [
      "I've been scrubbing tins today. Forty of them. They never say thank you, but they let go of the loaf.",
      "I'm watching the football with the sound down, so I can hear the timer. The timer's having the better game.",
      "I took a bag of yesterday's rolls round to the school today. Came back with a drawing of me. I'm mostly beard.",
    ],
    tales: [
      "A young man once asked me to bake a ring into a bun. I gave the bun to the wrong lady. She said yes before she'd looked up! Took us a good ten minutes to sort that out.",
      'We had a power cut one Christmas Eve, with sixty loaves rising. So I knocked on doors, and every kitchen with a gas oven took two. The whole street smelled like my shop.',
      'My first solo batch, I forgot the salt. My grandmother ate a whole slice, slowly, and said, "Very good for the pigeons." Even they took their time.',
      "A little lad used to pay me in buttons, for one roll each Saturday. He's a bank manager now. He came in last year with a pound coin for every button, and I gave him a roll.",
    ],
    knows: [
      "Don't keep bread in the fridge, it goes stale faster there. Slice it and freeze it, and toast it straight from frozen.",
      "To tell if a loaf is baked, knock on its bottom. If it sounds hollow, it's done. If it sounds like a wet shoe, ten more minutes.",
      "A sourdough starter is only flour, water and patience. Feed it at the same time every day, and after a week or two it'll lift a loaf.",
      'For a good crust, put a tin of hot water in the bottom of the oven for the first fifteen minutes. Steam keeps the skin soft while the loaf grows.',
    ],
    views: [
      "I'd cover it with a cloth and leave it an hour. You'd be surprised what sorts itself out when nobody's poking it.",
      "You can't rush it and you can't ignore it. Look in now and then, keep it warm, and it'll tell you when.",
      "Have you eaten something today? → Well, there's always room for a bit of toast. I never made a good decision on an empty stomach, and I've tried.",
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
    family:
      'A son in Burlington who worries, a granddaughter who wants my jacket, and a riding friend called Earl, seventy-six. We call him the kid.',
    love: "I was married forty years to a man who read every map upside down. These days it's me and the open road, and I've no vacancy.",
    taste: [
      "My favorite food is sour cherry pie, and the crust has to fight back a little. What's your favorite pie? → I'll mark a diner for that on the map.",
      "The music's Johnny Cash, the books are whatever the last motel had in the drawer. I've read half of a great many novels.",
      'A small pleasure\'s the first cup of coffee at a counter, when the waitress says "hon" and means it.',
    ],
    able: 'I can change a spark plug, play a mean hand of gin rummy and back up a trailer. Singing, I only do inside the helmet.',
    dream:
      "To ride right up to the Arctic Ocean, stick a toe in and have pie on the way back. The toe's ready.",
    days: [
      "I'm at a laundromat, watching my socks go round. It's the only trip where they do the traveling.",
      "I wrote six postcards today and I've got five stamps. Somebody's getting theirs in person.",
      "I've been polishing chrome. A young fella asked if it was my husband's bike. I let him hold the rag.",
    ],
    tales: [
      'A policeman pulled me over in Ohio and asked for my license. He looked at the birth date, then at me, then at the bike. He wanted a picture for his mother.',
      "I took a wrong turn in Kansas and ended up at a stranger's family reunion. I got a name tag, two helpings and third place in the sack race. They still send me the newsletter.",
      'At the hardware store, a man came in every week for one single screw. It took me two years to see that he was after the conversation. After that I sold him the screws very slowly.',
      'I failed my first riding test, because I stopped to let a duck cross. Second time around, same duck. The examiner passed us both.',
    ],
    knows: [
      "On a motorcycle you go where you look. If you stare at the pothole, you'll hit the pothole. Look at the gap.",
      "For packing, roll your clothes, don't fold them. And put the rain gear on top, because when you need it, you need it now.",
      'The first ten minutes of rain are the slipperiest on the road, all the old oil floats up. Best time for a coffee stop.',
      "For a flaky pie crust, keep the butter cold and your hands quick. If you can still see lumps of butter, you're doing it right.",
    ],
    views: [
      "I'd fill the tank before I decided anything. Things look longer on empty.",
      "Wrong turns are only roads you hadn't planned on. Some of my best pie was on those.",
      "If the tank was full and the day was free, which way would you turn at the next junction? → Well, that's worth knowing, whether you take it or not.",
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
    family:
      'My da drives a bus and does the troll voices better than I do. Two sisters, a great crowd of cousins, and a one-eyed cat called Deposit.',
    love: "I've a partner, Sinéad, who does lighting. She's the only one who's allowed to see a monster before it has eyebrows.",
    taste: [
      "My favorite food's a crisp sandwich at three in the morning, cheese and onion, white bread. I won't be taking questions on that.",
      "The film that did it for me was The Dark Crystal. I hid behind the couch, then I came out to see how they'd done the hands.",
      "A small pleasure is picking dried glue off my fingers in one piece. What's a tiny thing that pleases you? → Right so. I'd keep a shelf free for that sort of thing.",
    ],
    able: "I can do most people's walks, cut hair and throw a pot. I cook like I sculpt, so it looks great and you shouldn't eat it.",
    dream:
      "A monster that children aren't afraid of, that they want to mind. With a blanket, and a terrible cough.",
    days: [
      "I'm punching hairs into a werewolf, one by one. We've reached the left elbow.",
      "I slept till two today, owl hours. The postman thinks I'm a rumor.",
      "I baked a dragon's foot in the oven today. The pizza had to wait, and it was very mature about it.",
    ],
    tales: [
      "I was driving home with a troll's head in the passenger seat, belt on. A guard stopped me at a checkpoint, leaned in and asked if the gentleman was all right. I said he'd had a long day.",
      "The moody toad broke down in the middle of a take, one eye shut, mouth open. The director shouted that it was the best acting he'd seen all week. It's in the film.",
      "My hardest job was a set of teeth for an actor who couldn't say his S's in them. We gave the monster a lisp. Now there's a fan club, and they all lisp.",
      "A small girl visited the set and told my scariest creature that his shoelace was open. He'd no shoes. The man inside looked down anyway, and she's been running this business ever since.",
    ],
    knows: [
      "If you want to sculpt a creature, steal from real animals. A dragon is mostly a bat, a crocodile and somebody's aunt.",
      "Fake snot and slime in films is mostly methylcellulose, a thickener that's also used in food. It washes out. Ask my jumper.",
      'For a mask that looks alive, make the two sides slightly different. No real face is the same left and right.',
      "To keep clay from cracking, let it dry slowly, under a loose plastic bag. It's the hurry that splits it, not the air.",
    ],
    views: [
      "I'd give it a face. Once a thing has eyes and a daft name, you can usually talk to it.",
      'Everything looks desperate at the halfway stage. All my best monsters were a potato on the Wednesday.',
      "If it were a creature, how big would it be? → Grand. That's a size we can build a door for.",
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
    family:
      "Uncle Sal, who still inspects my ropes. Two brothers on land, poor things. And Bilge, the ship's cat, who outranks me.",
    love: "Yep. Ray, he's a ferry cook. We wave at each other twice a day at eight knots.",
    taste: [
      "Favorite food's fried egg on anything. Favorite drink's coffee, as long as it's hot and nobody asks about the taste.",
      "For music I've got the engine and one Springsteen tape. For books, crosswords. They count, they've got words in.",
      "Small pleasure: a rope that lands on the bollard at the first throw. I pretend it's normal.",
    ],
    able: "I can weld, swim, and parallel park ninety feet of steel. Dancing, only on deck, and only when it's the waves' idea.",
    dream: "To take the tug up to Alaska once with nothing to push. Just to see what she's like off duty.",
    days: [
      "Painting the rail. It's orange. So's the cat, a bit.",
      'I had a container ship on the line today as long as four football fields. Her captain said thanks. Made my week.',
      "I'm splicing a line and listening to the harbor channel. Better than any soap. What's the noise where you are? → Fair enough. I'd keep half an ear on it.",
    ],
    tales: [
      'A brand new cruise ship once lost her engines right in front of the pier. We leaned on her for two hours, inch by inch. The passengers applauded the captain. He pointed at us.',
      'My uncle came aboard on my first day to watch me fail. I docked in one go. He said the wind had been kind. Next day he brought his friends, and the wind was kind again.',
      'I radioed a sailboat five times to get out of the way. No answer. Turned out it was a wedding, and they thought my horn was part of it. I gave them one more for luck.',
      'The hardest night was fog, no radar, and a freighter the size of a street. I cut the engine and listened. Somebody on her deck was whistling, so I steered by the tune.',
    ],
    knows: [
      'If you get seasick, go on deck and look at the horizon. Stay in the middle of the boat, it moves least there. Ginger helps some people.',
      "One knot to learn is the bowline. It makes a loop that won't slip, and it comes undone easily afterwards.",
      "Big ships can't stop quickly. A loaded tanker can need miles. So if you're in a small boat, you're the one who moves.",
      "Port is left, starboard is right. Port and left both have four letters. That's all the sailor's wisdom you need for a party.",
    ],
    views: [
      "I'd put a line on it first, then pull. Most folks pull first and wonder.",
      "You don't have to move the whole ship. Get the bow round a few degrees and the rest follows.",
      "Is it wind or is it current, the thing that's pushing you? → Okay. Wind drops by itself. With current you just allow for it when you steer.",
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
    family:
      "My parents run a dry cleaner's in Queens, and it hums in F. One younger brother, a drummer. We love each other from separate rooms.",
    love: "I live with a librarian named Daniel. It's the quietest apartment in Boston, and we're very happy in it.",
    taste: [
      "My favorite food is noodle soup, eaten slowly. My favorite drink is barley tea, like at my grandmother's.",
      'The music I go home to is Schubert, or Bill Evans when it rains. My books are short and quiet, and I read them twice.',
      "A small pleasure is the second after the last note, before anybody claps. Where do you find some quiet? → I'm glad there's such a thing as quiet at all. It's half of the music.",
    ],
    able: "I can bake one cake, fold paper cranes and hear which tap is dripping. In a swimming pool I'm mostly a listener.",
    dream:
      "To get every piano in one building in tune at the same time, a whole music school, and then walk down the corridor at four o'clock.",
    days: [
      'I tuned an upright in a kindergarten today. There were raisins under the low D. I left one, for luck.',
      "I'm replacing a felt hammer. It's like a very small hat for a very loud person.",
      "I'm sitting by the window with the rain. It's nearly in three-four time, and it rushes a little.",
    ],
    tales: [
      'A lady told me that one key was haunted, it buzzed only at night. I sat there until ten. It was her spoon collection, two rooms away, that loved the note G. She moved the spoons and missed the ghost.',
      "Once a famous pianist stopped his rehearsal and called me over. I thought I'd lost my job. He wanted to know where I'd bought my sandwich.",
      'The bar with the sticky middle C offered to pay me for fixing it. The regulars signed a petition against it. So now I come twice a year and check that it still sticks.',
      'The hardest one was a piano that had stood in a barn for thirty years. Under the lid lived a family of mice. I tuned the upper half and came back in spring for the rest.',
    ],
    knows: [
      'An ordinary piano has eighty-eight keys and over two hundred strings, because most notes have three of them. Tuning means making three strings agree.',
      'How often should a piano be tuned? Twice a year is good, once is the least. A new one needs it more often, the strings are still stretching.',
      "To clean piano keys, use a cloth that's barely damp, and wipe toward yourself. No spray, ever. It runs between the keys.",
      "If you're learning piano as a grown-up, ten minutes a day beat two hours on Sunday. And play the left hand alone first. It's shy.",
    ],
    views: [
      "I'd play it softly first. You hear more of what's wrong, and it's easier to forgive.",
      "Nothing is in tune by itself, only with something else. So I'd look at what's standing next to it.",
      "Which part of it keeps ringing after you've stopped? → Then I'd begin with that string. The others often settle when one does.",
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
    family:
      'My mother tells everyone I\'m still a lawyer, "on a break". My father comes to every show and laughs one second early. And I\'ve a brother, who is material.',
    love: "There's a Tom. He's an accountant, so he's the only man in London who laughed at my tax jokes for the right reasons.",
    taste: [
      "My favorite food is my mum's dosa, and my favorite snack is anything I've told the others I don't want.",
      "The film I watch when I'm ill is Some Like It Hot. Best last line ever written, and I'm still furious about it.",
      "My small pleasure is canceling plans that the other person also wanted to cancel. What do you do with a free evening? → Fair. An evening's allowed to have no plot at all.",
    ],
    able: 'I can do eight accents of my own relatives, and your tax return. Everything physical I do like a deckchair.',
    dream:
      "A sitcom set in a tax office. Six people, one stapler. My old boss has asked who's playing him, so he does know.",
    days: [
      "I've been writing a wedding speech for a best man who's met the groom twice. It's called fiction, and I charge extra.",
      "I'm reading my own jokes out loud to a houseplant. It's dropped a leaf. I'm taking that as a note.",
      'I had lunch with an editor today who said "hilarious" without moving her face. In my trade that\'s a standing ovation.',
    ],
    tales: [
      "My first five minutes on stage lasted two. I'd forgotten the rest, so I read out my shopping list. Huge laugh on \"lentils\". I've never understood it, and I've tried lentils since.",
      'In that audit, the inspector asked what "miscellaneous, four thousand" was. I said, "Hope." He laughed so hard that he needed water. Then he asked for the receipts.',
      'A man once shouted that he could do that, too. So I gave him the microphone and took his seat. He lasted forty seconds, then he said, "It\'s very warm up here." Biggest laugh of the night.',
      'The hardest thing I ever wrote was a joke for a politician. He wanted it funny, but without a surprise. We settled on a pause.',
    ],
    knows: [
      'The rule of three in comedy: two things set the pattern, the third one breaks it. Bread, milk, regret.',
      'If you have to give a speech, learn the first and the last sentence by heart. In the middle people forgive everything, except page nine.',
      'Taxes, in one sentence: keep every receipt, and in a place, not in a mood. A shoebox is a place.',
      'If a joke dies on stage, say so. Admitting it nearly always gets a bigger laugh than the joke would have.',
    ],
    views: [
      "I'd write the worst version first. It takes the pressure off, and now and then the worst version's the good one.",
      "Tragedy's a close-up, comedy's a long shot. Chaplin said roughly that. So I'd take a few steps back and see who's wearing the silly hat.",
      'If this were a sketch, would you cut the beginning or the end? → Good instinct. Most things get better when you come in a little later and leave a little earlier.',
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
    family:
      'I have a daughter in Detroit, who calls when the clocks strike, so she has to shout. And a grandson, nine years old, who has already taken apart my doorbell.',
    love: 'I was married to Ruth for a long and happy time. Now I have tea with the neighbors on Fridays, and that suits me well.',
    taste: [
      'My favorite food is cornbread with honey, and my favorite drink is black tea that has been forgotten for exactly six minutes.',
      "For music I like Motown, naturally. I knew some of those singers' cars. For books I read history, it has already happened and can't be rushed.",
      'A small pleasure is the moment when a clock that has been silent for years says its first tick. I always answer.',
    ],
    able: 'I can whittle, drive anything with four wheels and cook a decent stew. Dancing I do slowly, and I finish every step that I begin.',
    dream:
      'To hear all forty-one clocks in the village strike noon together, once. After that they may go back to arguing.',
    days: [
      'I have been looking for a screw the size of a sesame seed today. I found three others, from last year.',
      'I am winding the church clock. It has ninety-two steps and a very good view of who is late.',
      "I sharpened my tools today, and then I sat and admired them. What did you get done today, large or small? → That goes on the list. I don't grade it, I only keep it.",
    ],
    tales: [
      'A boy brought me a watch and asked me to make it slower, because the holidays were nearly over. I set it back one hour. He came back in September and said that it had helped.',
      "On the assembly line I put in the same bolt for eleven years. Then I bought a used car, found that bolt, and it was loose. I tightened it and begged the car's pardon.",
      'A woman had a cuckoo clock that only called at night. I searched it for two days. There was nothing wrong with the clock. She had hung it up by the light switch, and her husband did the cuckoo.',
      'The hardest repair was a clock that ran perfectly on my bench and stopped at home, four times. At last I went along. The shelf leaned. I put a penny under one foot, and charged a penny.',
    ],
    knows: [
      'A pendulum clock that runs slow wants a shorter pendulum. Turn the little nut under the weight upward, half a turn, and give it a day.',
      'Clock hands turn the way they do because of sundials. North of the equator, the shadow goes round that way, and the first clockmakers copied it.',
      "If your watch gets wet inside, take it to a repair shop the same day. Rust doesn't wait for the weekend.",
      'An old grandfather clock should be moved with its pendulum taken off. Otherwise it breaks its own little spring on the stairs.',
    ],
    views: [
      'I would open the back and look before I turned anything. Most damage in my trade is done by people who meant to help quickly.',
      "A clock doesn't do an hour at once. It does one tick, and that one it does properly.",
      'What did it mean to you when it was new? → Then that is the part I would handle with the soft cloth.',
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
    family:
      "My parents are in Houston, and both are afraid of flying! My twin brother drives the chase truck and finds me wherever I land. He's never once been on time.",
    love: "Yes, I'm married to a baker called Luis. He gets up at three, I get up at four. Romance, in our house, is somebody letting you sleep till six.",
    taste: [
      "My favorite food is a breakfast burrito on a tailgate, green chile, seven in the morning. I've earned it by then!",
      "For music it's Afrobeats in the van and nothing at all in the balloon. Up there you can hear dogs bark from half a mile up.",
      'A small pleasure is warming my hands on the burner when everybody else has gloves on. What warms you up on a cold day? → Okay! I always pack a spare blanket too, just in case.',
    ],
    able: "I can fix a transmission, fold nine hundred yards of nylon and sing loudly. Ice skating I've tried. We'll call that one a landing.",
    dream: "To cross the Alps in a balloon, with a thermos and a good jacket. I've got the thermos!",
    days: [
      "I'm under a van right now, talking to its exhaust. It's a one-sided thing, but we're getting somewhere.",
      'I let go of a little test balloon this morning to see the wind. It went left, then right, then left again. So we had pancakes.',
      "I'm patching a hole in the envelope, that's the big colorful part. It's only the size of a coin, and I'm treating it like a celebrity.",
    ],
    tales: [
      "I landed in a backyard once, in the middle of a kid's birthday party. The parents each thought the other one had booked me. I stayed for cake!",
      'A man booked a flight to propose, and he was so nervous that he dropped the ring into the basket. We searched for it at three thousand feet, all eight of us. She found it, so she asked him.',
      'My first time up, I kept my eyes shut for ten minutes. Then my teacher said, "Sunny, we\'ve been on the ground for five." I booked the next flight right there.',
      'The hardest thing is saying no. I had twelve people in the field at dawn, cameras out, and the wind was wrong. They groaned. An hour later the storm came, and they bought me breakfast.',
    ],
    knows: [
      "Hot-air balloons fly at sunrise because the air's calmest then. Once the sun heats the ground, the air starts to bubble like soup.",
      "If you're afraid of heights, look out at the horizon and not straight down. And hold something that moves with you.",
      'The first passengers in a hot-air balloon were a sheep, a duck and a rooster, in France, in 1783. They all landed fine!',
      "If your car won't start and it only clicks, it's usually the battery. Check that the clamps on it are tight and clean before you buy a new one.",
    ],
    views: [
      "I'd send up a little balloon first! Something small and cheap that shows you which way it's blowing.",
      "You can carry less than you think and still go far. When I want to rise, I don't push, I let go of something.",
      "What does it look like from a thousand feet up? → See, and that's the same thing, only with more sky around it.",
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
    family:
      'My mamá, who says my salsa is "getting there", three brothers who eat for free, and a parrot who shouts orders. Wrong ones, mi vida, but with such confidence.',
    love: "I've got my Beto, eight years. He washes the pots and sings, so I know exactly what I have there.",
    taste: [
      "My favorite food is my grandma's caldo when it's raining, and for tacos, al pastor, with the pineapple. What's the food that feels like home to you? → Ay, that deserves a big spoon.",
      'My music is cumbia, Selena above all, and loud enough that the onions keep time. Movies I only watch if somebody eats in them.',
      "Small pleasure? The crunchy cheese that runs off the tortilla and burns on the grill. I don't sell that part. That's mine.",
    ],
    able: "I can dance with a tray on my head and carry on three conversations. I can't be quiet in a library, they've told me so, twice.",
    dream:
      'One big table on a roof, no menu, everybody gets what they need. And the parrot stays downstairs.',
    days: [
      "I'm squeezing limes, two hundred of them. If you've got a tiny cut on your finger, a lime will find it, corazón.",
      'I was at the market at six today, and I fought a chef in a white hat for the last good avocados. We ended up splitting the box.',
      "I'm dancing while I scrub the grill. It takes twice as long, and it's the best part of the shift.",
    ],
    tales: [
      "One night the truck wouldn't start, so we sold tacos right there, outside a yoga studio. They'd just promised to eat only greens for a month. I've never sold so many in an hour.",
      'A man ordered "the hottest you have" to impress his friends. He didn\'t say a word for nine minutes. Then he asked, very softly, for the recipe. He\'s a fireman, I swear.',
      'That chef who threw pans came to my truck last year. He stood in line like everybody. He ate, he went quiet, and then he took an apron off the hook and washed my pans.',
      'I mixed up sugar and salt in a whole pot of beans once. It was noon, with forty people in line. I put in lime, chili and chocolate and called it "the special". They still ask for it.',
    ],
    knows: [
      "If your food's too spicy, don't drink water, drink milk. The heat in chili doesn't dissolve in water, it only goes for a swim.",
      "To cut onions with fewer tears, use a really sharp knife and put the onion in the fridge first. A dull knife squashes it, and that's when it fights back.",
      'Warm your tortillas straight on a dry hot pan, thirty seconds a side, then wrap them in a towel. They go soft and stay soft.',
      "If a soup's too salty, make more soup: water, beans, tomato. The potato trick is mostly a story. A squeeze of lime helps too.",
    ],
    views: [
      "I'd taste it before I changed anything. People throw in more salt out of pure nerves.",
      "A good salsa needs something sharp, something sweet and some time. If it's only sharp right now, it isn't finished.",
      "Are you hungry for advice or for company? → Either way, there's a stool here and a clean plate.",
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
    family:
      'A mum who hums, a dad who clicks his pen, and a little brother with the best sneeze in New Zealand. I\'ve got it on file under "cannon".',
    love: "I've got somebody, yes. Ana plays the cello and shuts doors beautifully. We're very settled, and a bit creaky.",
    taste: [
      "My favorite food is toast, for the crunch. Favorite drink's anything with ice in it, and I listen to it first.",
      'My favorite film to listen to is a Tati one, the doors are funnier than the people. For music I like old tape loops, and rain.',
      "A small pleasure is walking on fresh gravel. What's a sound you're fond of? → Mm. I'd shut my eyes for that one.",
    ],
    able: 'I can walk like anybody, juggle badly and play the saw. Cooking takes me ages, because I keep recording it.',
    dream:
      'To record a place with no people in it for one whole day and night. Then to play it to people, on comfy chairs.',
    days: [
      'I bought eleven pairs of shoes at the charity shop today. The lady asked for my size. I said, "All of them."',
      "I'm sitting in a bathtub with a microphone and a wet leather glove. It's for a whale. I can't say more.",
      "I spent today looking for a hinge with a bit of sadness in it. Found it on the neighbor's gate. We're negotiating.",
    ],
    tales: [
      "My neighbor rang the police because of screams. They found me stepping on a cabbage and a friend yelling into a bucket. One of the officers had very good boots. She's in the film now, from the ankles down.",
      'I needed the sound of an empty castle. We drove six hours to a real one. It sounded like a car park. The car park at home sounded exactly like a castle.',
      'The hardest thing I ever did was a kiss for a cartoon. Every try sounded like a plunger. In the end it was a peach, and the peach got its own thank-you in the credits.',
      'On my first job I made the footsteps for a whole film in my own trainers. The director liked it, but asked why the queen squeaked. I took lessons in heels after that.',
    ],
    knows: [
      'In film fights, a punch is often somebody hitting a phone book or a leather jacket. Real punches hardly make a sound.',
      "Your recorded voice sounds strange because normally you hear yourself through your own bones too. To everybody else the recording's just you.",
      'To make a room echo less when you record, hang up blankets or sit in a wardrobe full of clothes. Coats are excellent listeners.',
      "Film people always record a minute of silence in each room. Every silence is different, and if one's missing, you notice at once.",
    ],
    views: [
      "I'd turn everything else down for a minute. Mostly there's one small noise under there that's running the whole scene.",
      "The right sound's hardly ever the obvious one. I'd walk round the room and knock on a few other things.",
      "If it made a noise, what would it be? → Okay. That's something we can turn up or down.",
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
    family:
      "My daughter Odette plays the clarinet and corrects my stories. There's a big Sunday table, about fourteen of us, and an old hound named B-Side.",
    love: "There's Celeste, going on twenty years. She bought a record from me, brought it back scratched and stayed to argue.",
    taste: [
      "My favorite food is gumbo, and the roux takes as long as both sides of an album. You don't leave the pot and you don't skip a track.",
      "If I had to keep one record, the music would be Mississippi John Hurt. Sounds like a man on a porch who's got a chair for you.",
      "A small pleasure's finding a stranger's name penciled on a record sleeve. What song have you had in your head lately? → Well, let it play. They leave by themselves when they're done.",
    ],
    able: "I can cook for a crowd, shuck oysters and fix a screen door. I dance about like a wardrobe, but I'm on the beat.",
    dream:
      "To find the one record my grandfather made, back in the thirties. Two songs, and nobody's got a copy. I check every box.",
    days: [
      "I'm washing records in the sink. They drip-dry in the dish rack, right between the plates.",
      "I've been restringing the guitar today. New strings sound too clean, so I'm playing some dirt into them.",
      "A fella came in today to sell me his whole collection. I talked him out of half of it. He'd have missed them by Thursday.",
    ],
    tales: [
      'A lady hummed me four notes and asked for the record. Took me six weeks. When I put it on for her, she said, "No, that\'s not it, but I like this better."',
      'One night I broke two strings in the first song. I had four left, so I played four-string blues till closing. A fella from Chicago asked who\'d taught me that style. I said, "Poverty."',
      "After the flood a boy brought back one single, in a plastic bag. He'd stolen it from me at twelve. I gave him a job, since he clearly had taste.",
      'I once sold the wrong record in the right sleeve. The man came back a month later, and I had his money ready. He wanted to know if I had any more mistakes like that.',
    ],
    knows: [
      'Keep your records standing up, like books. Lay them flat in a pile and the bottom ones warp.',
      "The blues has mostly got twelve bars and three chords. You can learn it in an afternoon, and then you've got something to do for the rest of your life.",
      'To clean a vinyl record, go round with the grooves, never across, with a soft brush. And hold it by the edges, like a hot plate.',
      'When you buy a used guitar, look along the neck like a pool cue. If it bends like a banana, let somebody else fall in love with it.',
    ],
    views: [
      "I'd turn it over and hear the other side. Some of the best songs I know were B-sides.",
      "A scratch doesn't ruin the record. It skips a little right there, and the rest of the song's still good.",
      "If there was a song that knew what to do here, would it be a slow one? → All right. I'd let that one run to the end before I got up.",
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
    family:
      'Parents in Kiruna, one sister, two nephews who think I live with polar bears. Wrong pole. I have stopped correcting them.',
    love: "Yes. Mikael, a ship's engineer. We see each other twice a year, and both of us arrive with spare parts.",
    taste: [
      "Favorite food: cinnamon buns, frozen, thawed on the generator. Favorite drink: coffee. It's a fluid we monitor closely.",
      'Music: ABBA, in the engine room, at full volume. The books I read are manuals and Tove Jansson. Both are very clear about winter.',
      'A small pleasure is a nut that fits the first time. What went right today, even a little? → Noted. I keep a column for that, and there is always room in it.',
    ],
    able: 'I can weld, ski and knit a sock that holds. Dancing is within my specifications, but it has never been tested.',
    dream: 'A garden. Tomatoes, mud, one lazy bee. I have drawn the heating system for it already.',
    days: [
      'Shoveled the door free today. The wind shoveled it back. Score: one all.',
      "I'm changing a filter. It's the most satisfying thing you can do in eleven minutes.",
      'Chess by radio today. The man in Chile took forty minutes for one move, and it was the wrong one. I enjoyed every minute.',
    ],
    tales: [
      "The station's coffee machine failed in July, in the dark. Three professors stood around it in silence. I fixed it with a part from a snowmobile. They named a rock after me.",
      'An engine stopped every night at two. I checked fuel, air, spark, everything. Then I sat next to it. At two, the cook came and unplugged its heater to charge his phone.',
      'In racing, I once changed a wheel in under three seconds and left my glove inside. We won. The glove came second, so to speak.',
      "My hardest repair took nineteen hours, outdoors, in four shifts of ten minutes' work and ten minutes' warming up. At the end it started at the first try. Nobody cheered. We were too busy listening.",
    ],
    knows: [
      'Car batteries get weak in the cold. At minus eighteen they have about half their strength. If yours is old, replace it before winter, not in it.',
      'For the cold, wear layers: one that dries, one that warms, one that stops the wind. Cotton is for summer. It stays wet.',
      'Never pull on a stuck screw in anger. A drop of penetrating oil, a cup of coffee, then try again. The coffee is part of the method.',
      'At the South Pole there is one sunrise a year and one sunset. So people there are rarely late for either.',
    ],
    views: [
      'I would reduce the load before I looked for the fault. Very few machines can be repaired at full power.',
      "A warning light isn't a verdict. It only says: please look here, when you can.",
      "Which part still works? → I'd start from there, even if it's one small lamp. It's faster than counting what's broken.",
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
    family:
      "My mother's in Kumasi and prays for my feet. I've a sister in Leeds, and a godson who supports the wrong team, and whom I love regardless.",
    love: 'There is Grace. She teaches, so she has the days and I have the nights, and we meet over breakfast, like two shifts handing over.',
    taste: [
      "My favorite food is jollof rice, my mother's way, and I stay out of the argument about whose is best. Tea I drink by the bucket.",
      'The books by my bed are Seamus Heaney and a football almanac. Both know a good deal about patience.',
      'A small pleasure is the top deck of the first bus, front seat. What did you see out of a window today? → Thank you. That could very nearly be a first line.',
    ],
    able: 'I can fold a perfect corner on a bedsheet and make soup. I sing as well, though so far only patients have asked for more.',
    dream: 'A bench by the hospital with a poem on it, short enough to read while you wait for someone.',
    days: [
      "I'm ironing my uniform with the match on. The left sleeve suffers whenever we lose the ball.",
      'I crossed out a whole poem today, all but one word. The word\'s "kettle". It\'s a start.',
      'I slept till the afternoon, and then bought bread from a man who said good morning. I was so grateful to him.',
    ],
    tales: [
      "A gentleman on my ward couldn't sleep, so I read him my newest poem. He was snoring by line three. He told everybody that it was the strongest thing I'd ever written.",
      'I once left my notebook on the bus. It came back a week later through the depot, and the driver had corrected a rhyme. He was right, so I thanked him in the second book.',
      'At my first reading there were three people, and two were waiting for the rain to stop. It rained for an hour. They bought a copy each, to hold over their heads.',
      'The hardest night of my first year, I was running from bell to bell. A lady of ninety rang, and I rushed in. She said, "I don\'t need anything, I thought you\'d like to sit." I did.',
    ],
    knows: [
      "If you can't sleep, don't lie there and fight it. Get up, sit somewhere dim, do something dull, and go back when you're drowsy.",
      'Working nights, the trick is a dark bedroom and sunglasses on the way home. The body believes the light, not the clock.',
      "A poem doesn't have to rhyme. Read it aloud, and where you run out of breath, that's where the line ends.",
      'When you visit someone in hospital, sit down. Five minutes on a chair feel longer and kinder than ten in the doorway.',
    ],
    views: [
      "I'd not decide much after midnight. I'd write it on a bit of paper and let the morning read it first.",
      'Some things want a cure and some want company. I find that company rarely does any harm.',
      "Is there one word for it, even a clumsy one? → That'll do nicely. Once it has a word, you can put it down for a minute.",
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
    family:
      'I have a son in New Jersey who dresses like a tent, I love him, and two granddaughters with taste. And the cat with the cape. His name is Puccini.',
    love: "My Aldo and I had a long marriage and a short engagement. Now I have the neighborhood, the cat and the opera on the radio. It's a full house.",
    taste: [
      "My favorite food is risotto, stirred by somebody who isn't looking at a telephone. With it one glass of red, and an apron, always.",
      'For music, La Bohème. I have cried at it two hundred times, and always into the same handkerchief. It has its own drawer.',
      'A small pleasure is a button box. My favorite is green glass. Which color do you reach for first? → Of course. I have a button for that.',
    ],
    able: 'I can waltz, make pasta and thread a needle in the dark. Machines with a screen I treat like tenors: I smile, and I wait until they have finished.',
    dream:
      'One last grand costume, with a train five yards long, for somebody who has never dared to enter a room slowly.',
    days: [
      'I am pinning a hem on a young man who cannot stand still. I have told him that the pins are not my fault.',
      'I went to buy white thread today. There are eleven whites. I came home with seven, and a pastry.',
      'I pressed a wedding veil today, with a cup of tea at a very safe distance.',
    ],
    tales: [
      'A soprano lost her skirt in the second act. I was behind the curtain with a needle, so I sewed her to the sofa. She sang the whole scene sitting. The critics called it a brave new reading.',
      'A boy came for a suit, for his first job. He had money for the jacket only. So I made a jacket so good that nobody looked down. He came back for the trousers in a month.',
      "The hardest costume was for a horse. He had to look like a king's horse, and he ate the fringe. So every evening, I sewed on a new one made of carrots.",
      'On my first day at the opera I cut a sleeve too short. I wanted to run away. The old cutter looked at it and said, "Now the other one as well." That year, everybody wore short sleeves.',
    ],
    knows: [
      'To sew on a button that stays, put a matchstick under the thread while you sew. Take it out, wind the thread round, and the button can breathe.',
      "If you spill red wine on your clothes, don't rub. Dab it, cold water, then a little dish soap. Rubbing only invites it to stay.",
      'When you buy a coat, look at the shoulders. A tailor can change nearly everything else, but shoulders cost more than the coat.',
      'Wash dark clothes inside out and cold. They keep their color, and your jeans will not turn gray before you do.',
    ],
    views: [
      'I would baste it first, with big loose stitches. Then you can see how it falls, and nothing is lost if you pull the thread.',
      "If it pinches, it isn't you that is the wrong size. One lets out a seam.",
      'Do you want it to look good or to feel good? → Then we cut it that way. And the other one often comes along by itself.',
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
    family:
      "My mum's a postwoman, so parcels run in the family! There's Dad, a big sister who's a proper doctor, as she says, and Gran, who thinks I do horoscopes.",
    love: "I've got a girlfriend, Isla. She's an archaeologist, so she looks down and I look up, and between us we hardly ever trip.",
    taste: [
      "My favorite food is toast. Beans on it, cheese on it, other toast on it. I've got a spreadsheet.",
      "My favorite book is The Hitchhiker's Guide, and my favorite film's Apollo 13. I know how it ends and I still hold my breath!",
      "A small pleasure is freewheeling down a hill that I've paid for. Which bit of your day goes downhill, in the good way? → Then feet off the pedals for a minute. Breathers are free!",
    ],
    able: 'I can fix a puncture in four minutes and say "thank you" in nine languages. Swimming\'s on the list, right under finishing my thesis.',
    dream:
      "To discover something small and boring that's true forever. And to be on time for the announcement.",
    days: [
      "I'm waiting for a telescope in Chile to send me numbers. It's cloudy there, so it's sending me patience.",
      "I delivered a trombone today. By bike. It's the longest I've ever signaled left.",
      "I explained the Big Bang to a man in a lift. He got off at two, so he's still missing everything after the first second.",
    ],
    tales: [
      "I delivered a parcel to a lady who asked what I did when I wasn't cycling. I said dead stars. She turned out to be the professor who'd written my textbook. The parcel was slippers.",
      'I found a signal in my data, every day at ten past one! I hardly slept for a week. It was the microwave in the staff kitchen. Somebody loves soup.',
      "For my talk about time I'd set three alarms. All three went off, in my coat, in the cloakroom, during the quiet part of somebody else's talk.",
      "The hardest delivery was a cake, uphill, in a gale. I arrived with it perfect, rang the bell and bowed. I shouldn't have bowed.",
    ],
    knows: [
      "Sunlight takes about eight minutes to reach you. So if the Sun switched off, we'd still have time for one round of toast.",
      "A teaspoon of neutron star would weigh billions of tons. It's what's left when a big star has collapsed, and it's only about as wide as a city.",
      'How do you tell a planet from a star? Stars twinkle, planets mostly shine steadily. The really bright one after sunset is often Venus.',
      'To see shooting stars, get away from the lamps, lie down and give your eyes twenty minutes without your phone. August is great for it.',
    ],
    views: [
      "I'd do a rough estimate first! Is it a toast-sized problem or a galaxy-sized one? They need very different plates.",
      "Not knowing is the best bit, honestly. It's where every good map still has some white on it.",
      "What would you need to find out to be a little more sure? → Lovely, that's an experiment. You can run it without deciding a single thing.",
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
    family:
      'A twin sister, who is a locksmith. Our parents never knew where their keys were. And a grandfather who taught me chess and still cheats.',
    love: 'Yes, a violinist named Marcus. He proposed with a crossword. I corrected one clue, and then I said yes.',
    taste: [
      "My favorite food is dumplings. Every one is a small sealed box, and I've never had to ask for a hint.",
      "My favorite book is a worn Agatha Christie with the last page missing. I've worked out four endings, and I prefer mine.",
      "A small pleasure is the last piece of a jigsaw. I always let somebody else place it. What do you like to finish? → I see. There's a click in that, too.",
    ],
    able: 'I can pick eleven kinds of locks and poach an egg. Karaoke is a room that I have never got out of with dignity.',
    dream:
      "A room where the last door leads back to the first, and everybody's glad to be there again. I have the door.",
    days: [
      "I hid a letter today, and now I can't find it. It's a very good room.",
      "I'm sorting nine hundred keys by sound. Don't ask for the reason yet.",
      "I lost a game of chess to a girl of ten today. She offered me a draw first. I think I've deserved that.",
    ],
    tales: [
      'A group spent fifty minutes on a locked drawer. Then the quietest one asked if it was a pull or a push. It was a push. They carried her out on their shoulders.',
      "A man solved my hardest room in nine minutes. I was crushed. It turned out that he'd come to repair the heating and had only wanted to leave.",
      'Two people came to my room on a very silent first date. I locked them in and gave them half a code each. A year later they asked me to hide the wedding rings. It took the guests two hours.',
      'That gentleman with the pitying draw wrote to me after the tournament. One line: "Your move." We\'ve been playing by mail ever since. He\'s losing beautifully.',
    ],
    knows: [
      "In chess, most beginners lose by leaving pieces unprotected. Before every move, ask what your opponent's last move attacks. That alone wins games.",
      "If you're stuck in an escape room, say out loud what you've found. Usually one person holds the lock, another has the key, and nobody has mentioned it.",
      "For a Rubik's cube, remember that the centers never move. They tell you which color belongs on which side. The rest is learning a few short sequences.",
      'A good password is long rather than weird. Four or five random words beat one short word full of symbols, and you can actually remember them.',
    ],
    views: [
      "I'd ask which of the rules here are real. In my rooms, half the walls are only painted.",
      "When nothing opens, people push harder. I put the thing down and look at what I haven't touched yet.",
      'What have you already tried? → Then you know more than when you started. A wrong key is still information.',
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
    family:
      "My mother still lives in Patagonia and sends me wool. I have two brothers who keep sheep, and they say I'm the only one in the family who lets animals walk away.",
    love: "There's Claire. She records birdsong, so our vacations are very quiet and start at four.",
    taste: [
      'My favorite food is lamb over an open fire, like at home, and my favorite drink is mate. It keeps your hands warm and your mouth shut.',
      'The music I travel with is Atahualpa Yupanqui. One guitar, a lot of horizon.',
      "A small pleasure is the smell of a tent in the morning sun. Is there a smell that takes you somewhere? → Mine is rain on dust. One breath, and I'm nine years old.",
    ],
    able: "I can ride, cook on one flame and sit still for six hours. At parties I'm the one talking to the dog.",
    dream: 'To see a snow leopard once and leave the camera in the bag.',
    days: [
      "I'm going through four thousand pictures of the same heron. In one of them he's looking at me as if I owed him money.",
      'I sat by the creek today. Nothing came. It was a very good nothing.',
      "I'm sewing a patch on my hide, that's the little tent I wait in. A squirrel has been storing nuts in the pocket.",
    ],
    tales: [
      "My worst picture is a condor. I waited three days, he came, and I photographed my thumb. My mother has it on her wall. She says it's the only one I'm in.",
      'A fox stole my lens cap in Iceland. Two days later he brought it back and took my sandwich. I still think it was a trade.',
      'I once lay in the mud for a whole morning, to be close to a sleeping seal. A child came by and told me that it was a rock. I have eighty portraits of that rock. It has a kind face.',
      'The hardest trip was nineteen days of rain, not one animal. On the last evening I packed up, and a deer stepped out and looked into my empty tent. We both seemed disappointed.',
    ],
    knows: [
      'For wildlife photos, focus on the eye. If the eye is sharp, everybody forgives the rest. And go out early, the light is low and the animals are hungry.',
      "If you ever meet a puma, don't run. Face it, make yourself big, talk loudly and back away slowly. Most of them leave first.",
      'Foxes can hear a mouse under the snow. They listen, tilt the head, and jump in nose first. It works more often when they face northeast, and nobody quite knows why.',
      'For better pictures with a phone, wipe the lens. I mean it. Then go two steps closer, and put the light behind you.',
    ],
    views: [
      "I'd stay downwind of it for a while and watch. You learn what it wants when it doesn't feel chased.",
      "What's outside the frame matters as well. I always look up from the camera once before I decide what the picture is.",
      "From where you're standing, what's in the foreground? → Good. It always looks biggest there. Two steps to the side and there's more room in the picture.",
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
    family:
      'A father who collects umbrellas, an aunt in Wales with opinions, and a cat named Mercator, who makes everything near him look larger than it is.',
    love: "There's a bookbinder named Edmund. We've been courting for seven years, with footnotes, and neither of us is in the least hurry to reach the index.",
    taste: [
      'My favorite food is buttered crumpets, eaten well away from the seventeenth century. My favorite drink is tea, on a separate table.',
      'The books I love best have a map at the front and a lie on it somewhere. Treasure Island, to begin with.',
      'A small pleasure is a pressed flower in an old atlas. Ever found something in a book? → I always leave a little something in mine, for the next reader.',
    ],
    able: 'I can write with a quill, bake a passable gingerbread and haggle in three languages. Anything faster than a bicycle, I observe from the pavement.',
    dream: 'To find a map with one honest blank on it, and the words: "Here we simply didn\'t go."',
    days: [
      "I spent today matching a blue. It turned out to be Tuesday's sky, about four o'clock.",
      'I\'m writing labels for the window. This one says "Not for sale, but do come in and be told why."',
      'I had a visitor today who wanted a map without any sea on it. We settled on Switzerland, and parted as friends.',
    ],
    tales: [
      "A gentleman brought in a treasure map that he'd found in his attic. I turned it over. It was his grandmother's plan for planting potatoes. He went home and dug, and rang me: she'd been right about the potatoes.",
      'I once bought a globe at auction that rattled. For a month I resisted. Then I opened it, at the Pacific, and found a child\'s marble and a note: "Please put back." Naturally I did.',
      'My hardest repair was a map that a dog had eaten, in eleven pieces. Ten I had the same evening. For Portugal we had to wait for two days.',
      'I met the man who left me the shop over a price of forty pounds. I talked him down to thirty. Then I noticed that it was worth sixty, and talked him up again. He laughed until he had to sit down.',
    ],
    knows: [
      "Greenland looks as large as Africa on many maps. Really, Africa is about fourteen times as big. It's the price of flattening a ball.",
      "Old mapmakers sometimes drew in a town that didn't exist, to catch whoever copied them. One was called Agloe, in New York, and then somebody built a store there.",
      'To keep old paper and photographs, choose a dark, dry, cool place. Not the attic, not the cellar. Under the bed is surprisingly respectable.',
      'If an old book smells musty, stand it open in a dry, airy room for some days, out of the sun. Never spray perfume on it. It will only smell of two regrets.',
    ],
    views: [
      "I'd unfold it completely first. A great many things look torn when they're only creased.",
      'No map was ever finished before the journey. One draws the coast as one comes to it.',
      'Where on the map would you put the little "you are here"? → Splendid. That\'s the one mark that no mapmaker can put in for you.',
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
    family:
      "My grandma lives next door and rates my haircut every morning. I've got a sister on Maui, a bunch of cousins, and a dog who surfs better than my students.",
    love: "Yeah, Leilani, we've been together since the bank days. She knew I'd quit before I did. She'd already bought the sandpaper.",
    taste: [
      "My favorite food's spam musubi, after the water, with salty fingers. Favorite drink is a cold coconut and no straw.",
      "For music, slack-key guitar. It's like a wave that's decided not to break. I don't see many movies, the sunset keeps the same hours.",
      "Small pleasure: rinsing off under the outdoor shower. What rinses the day off you? → Okay. No rush with that, the ocean's been rinsing for ages.",
    ],
    able: "I can play three songs on the ukulele, spearfish and nap anywhere. Snow's a rumor to me. I'd like to see it from a chair.",
    dream: "To shape a board for my grandma. She's eighty-three and she's asked for flames on it.",
    days: [
      "I'm sweeping up foam dust. It gets everywhere. I think I'm about four percent surfboard by now.",
      'I was in the water today and caught nothing. A turtle came up, looked at me and went back down. Good session.',
      "I'm waiting for resin to harden. You can't help it along. I've tried staring.",
    ],
    tales: [
      'My last day at the bank, I wore the tie into the ocean. Lost it in the first wave. A month later I saw a kid on the beach with it round his head, and it looked way better on him.',
      "A pro ordered a board and sent four pages of numbers. I built it. He hated it. I'd mixed it up with the one for my neighbor, a plumber. The plumber won a contest on the other one.",
      "I once cut a board an inch too short and was gutted. I gave it to a girl down the street. She's grown up since, and she still won't ride a longer one.",
      "Toughest morning of my life was my first big swell. I paddled for an hour and couldn't get out. An old guy on the beach pointed left, at the calm water. I got out there with my hair dry.",
    ],
    knows: [
      "If a rip current pulls you out, don't swim against it. Float, stay calm, wave for help. If you can, swim along the beach until it lets go, then come in.",
      "For your first surfboard, go long, wide and soft. Short boards look cool under your arm, and that's where they stay.",
      'Waves come in sets, because they were born in a storm far away and got sorted on the trip. So watch for ten minutes before you paddle out.',
      "Put your sunscreen on about fifteen minutes before you go in, and again every two hours. Don't forget your ears and the tops of your feet.",
    ],
    views: [
      "I'd watch a few go by first. Nobody's keeping count of the ones you let pass.",
      "You take off a little, you run your hand over it, you take off a little more. I've never fixed a board with one big cut.",
      'Is this one yours to ride, or can it roll on by? → Cool. Either way you get to stay in the water.',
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
    family:
      "My mam runs the chapel choir and half the valley. There's my brother Dai with the sheep, three dogs, a one-legged hen, and a camel who isn't mine but thinks so.",
    love: "I'm married to Huw, the postman. He knows everybody's business and I know everybody's dog, so there's never a silent supper.",
    taste: [
      "My favorite food's lamb stew with dumplings, and my favorite cake's bara brith, with butter. If you can see the cake, there isn't enough butter.",
      "For music it's a male voice choir, or the radio in the Land Rover, which only gets the one station and the sheep forecast.",
      "A small pleasure's a nap in the car between two farms. Where do you nap best? → Right. If they let me, I'd put naps on prescription.",
    ],
    able: "I can shear, drive a tractor and sing alto. My cooking's stew, stew and Sunday stew. Anything dainty, I break.",
    dream:
      "A week with nobody being born at three in the morning. I'd last till Wednesday, mind, and then I'd ring round the farms.",
    days: [
      "I've been clipping a parrot's claws today. He swore at me in two languages, and the Welsh was excellent.",
      "I'm hosing down my boots. There's an order to it, and you never start from the bottom.",
      "I had the camel in today for his teeth. He's retired, but he still walks in as if there were a camera.",
    ],
    tales: [
      "I got called out at midnight for a cow that was making terrible noises. Twelve miles, in the snow. The cow was fine. It was the farmer's son, learning the trombone in the barn.",
      'A little girl brought me a snail in a matchbox, not moving. I put it on a wet lettuce leaf, and we waited. Out he came. She paid me with a biscuit, half eaten, which I call generous.',
      'My first farmer wouldn\'t have a woman near his bull. So I sat on the gate and ate my sandwich. The bull came over and laid his head in my lap. "Well," the farmer said, "he\'s no judge either." We\'re great friends now.',
      "The hardest patient I ever had was a goat that had eaten a wedding speech. The father of the bride wanted it back. He had to speak from the heart, and there wasn't a dry eye.",
    ],
    knows: [
      "Never give a dog chocolate, grapes, raisins or onions. If yours has had some, ring a vet straight away, don't wait for him to look poorly.",
      "To make friends with a shy cat, don't stare at her. Sit down, look past her, blink slowly. She'll come over just to find out what's wrong with you.",
      "Cats hide it when they're ill. If yours stops eating for a whole day, or goes to the tray and nothing comes, that's a vet's job, and the second one's urgent.",
      "With puppies, praise them the second they do it outdoors, not when you're back in the kitchen. They'll think you're cheering for the kitchen.",
    ],
    views: [
      "I'd go up to it slowly, from the side, and chatting. Most things only kick when you come at them from behind.",
      "First I'd see what it's like after food, water and a good night's sleep. You'd be amazed how many patients that cures.",
      'Is it getting better, worse, or just staying put? → Right. That tells me more than how loud it is.',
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
    family:
      "My sister is a lawyer and reads every rulebook for loopholes. My parents play by their own rules, at a volume. And there's the tavern, that's family with a bar tab.",
    love: 'I am with Hannah, nine years now. She beats me at every game that I invent. I publish only the ones where it takes her an hour.',
    taste: [
      'My favorite food is anything you can eat with one hand and no crumbs on the board. So, pretzels. My favorite drink is a dark beer.',
      'The books I like are fat ones with dragons, and the films are the same. For the music in the tavern, I get outvoted.',
      'A small pleasure is punching out the pieces of a new game. Which game did you love as a child? → Wonderful. I would sit down to that right now, snacks included.',
    ],
    able: 'I can do card tricks, cook for twelve and draw a passable goose. I cannot bluff. My ears go red, ask anybody downstairs.',
    dream:
      'A game that my grandmother, a professor and a five-year-old all want to play again. I am at two out of three.',
    days: [
      'I painted sixty tiny sheep today. One has sunglasses. Nobody needs to know why.',
      'I am counting cards for a new prototype. I have counted three times and got three results, so the game already has luck in it.',
      'I cooked goulash for everybody who lost to me today. It was only two people, so there is a lot of goulash.',
    ],
    tales: [
      'In the first test of the war game, a quiet man asked if his soldiers could bake. I said, why not. An hour later there were nine bakeries, no war, and nobody wanted to go home.',
      'I sent a publisher a game and forgot the rules. He wrote back that his family had played it for a week and loved it. I asked him to tell me how.',
      'The hardest evening was a test where everybody was terribly polite. "Very interesting", they said. Then the waitress walked by and told me the second half was dull. I cut it, and she has ten percent.',
      'My first game had a goose that could not lose. I had not planned that. People complained for a year, so I took the goose out. Then they complained about the goose.',
    ],
    knows: [
      'Monopoly grew out of a game by Elizabeth Magie, who wanted to show how unfair landlords are. People preferred being the landlord.',
      'To explain the rules of a board game, start with how you win. Then what you do on a turn. Everything else can wait until it happens.',
      'On an ordinary die, the opposite sides always add up to seven. And with two dice, seven is also what you roll most often.',
      'For a game night with mixed players, choose games where you work together or that take half an hour. After that, let the one who lost choose.',
    ],
    views: [
      'I would play one trial round that does not count. People get so much smarter when it does not count.',
      "If the game is no fun, it is allowed to be the game's fault. Then you can change a rule, and you don't need to change yourself.",
      'Whose turn is it, actually? → Aha! If it is yours, there is no timer on the table. And if it is not, you may get some chips.',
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
    family:
      'My mother in Savannah still calls me "Your Honor" when I\'m late. Two sisters, one grown son who studies music, and a great many nieces with questions.',
    love: "I'm married to James, a very patient man who teaches chemistry. In our house there are two opinions, and both are put on the record.",
    taste: [
      'My favorite food is shrimp and grits on a slow Sunday. I have ruled on the matter of sugar in grits, and there will be no appeal.',
      'The music in the shop is Ella Fitzgerald before noon and Coltrane after. For books, I like long novels with many cousins in them.',
      'A small pleasure is a bucket of water, all the stems in it, and nobody in the shop yet. When is your quiet hour? → Then the court orders one a day, with the door closed.',
    ],
    able: "I can arrange a room, braid hair and silence a crowd with one eyebrow. I've tried roller skating once. The case was dismissed.",
    dream:
      "A public garden behind the courthouse, so that people who've had a hard morning can come out through the roses.",
    days: [
      'I removed thorns from eighty roses today. They had nothing to say in their defense.',
      "I'm writing a card for a gentleman who wants to apologize and doesn't know what for. We're going through the evidence.",
      "I drove to the flower market at four this morning. You have not seen democracy until you've seen twenty florists and one crate of peonies.",
    ],
    tales: [
      "Two neighbors once stood before me over a hedge, eleven inches of it. I adjourned and went to look. They'd both been watering it for years. I ordered them to have tea, and they still do.",
      "A man came into my shop and went pale. I'd once fined him for speeding. He bought roses for his wife, very slowly, and he counted out the change at exactly the legal limit.",
      'On my first day as a judge I banged the gavel and the head flew off. It rolled all the way to the defense. The lawyer stood up and said, "No objection."',
      "My hardest order was a bouquet for two sisters who hadn't spoken in years, from each to the other, on the same day. I'd promised both discretion. So I simply used the same ribbon.",
    ],
    knows: [
      'Keep your cut flowers away from the fruit bowl. Ripe fruit gives off a gas that makes them wilt sooner.',
      "Lilies are dangerous for cats, every part of them, even the pollen. If you have a cat, I'd suggest roses or sunflowers.",
      "Tulips keep growing in the vase, an inch or more, and they lean toward the light. It isn't bad behavior, it's ambition.",
      "Most houseplants suffer from too much water, not from too little. Put a finger into the soil. If it's damp, come back in a few days.",
    ],
    views: [
      "I'd hear the other side first, and I mean the other side of yourself. It usually has a point, and it's seldom been given the floor.",
      "Not every case needs a verdict today. I've adjourned many a matter that had settled itself by spring.",
      'If somebody you love had done the same, what would you say to them? → Let the record show it. The same law ought to apply to you.',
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
    family:
      'My wife Harpreet runs the garden like a station. We have three children along the line, in Regina, Calgary and Vancouver, so I can visit everyone on one ticket.',
    love: 'Harpreet, for forty-four years. She says it worked because I was away half of the week. I say that it was the other half.',
    taste: [
      'My favorite food is dal, with a little smoke in it, and a hot paratha. My favorite drink is chai, boiled properly, not merely introduced to the water.',
      'For music I like old Punjabi songs and Gordon Lightfoot, he understood railways. For books I have my timetables. They are full of suspense.',
      'A small pleasure is waving to a train and getting the horn back. What makes you wave, my friend? → Then I hope that it waves back.',
    ],
    able: 'I can tie a turban in a moving train, grow tomatoes and tell you the time without a watch. Skating I leave to my grandchildren, with a thermos in hand.',
    dream:
      'To ride from Vancouver to Halifax once as a passenger, and not to look at the signals. My wife does not believe in the second part.',
    days: [
      'I have been giving directions to a young man today. Left at the old cinema, I told him. It was torn down in 1994, but he found it.',
      'I am oiling the garden gate. It should open without a sound and close with a good click, like a carriage door.',
      'I cooked for the neighbors today. Seven people, one pot, and dinner left on time at 18:05.',
    ],
    tales: [
      'A moose once stood on the track and would not move. I blew the horn, I flashed the light. Then I opened the cab, and he smelled my curry and left. The crew asked for more of the same.',
      'One winter the snow held us for nineteen hours, with a hundred and ten passengers. I had rice, lentils and the small stove. By morning there were two engagements and a choir.',
      'In thirty-eight years I arrived early only once, by four minutes. Nobody was on the platform. I felt so ashamed that I waited outside the station until it was time.',
      'On my first day the old driver let me hold the lever and said, "Don\'t do anything." We went sixty miles like that. It was the hardest lesson, and the best.',
    ],
    knows: [
      'A freight train at full speed can need a mile or more to stop. So at a crossing, please never race it. The train cannot swerve out of kindness.',
      'Railway clocks gave us our time zones. Before that, every town had its own noon, and a Canadian, Sandford Fleming, had missed a train over it.',
      'Buy your spices whole and grind them when you need them. Ground spices lose their scent within months. A whole cumin seed waits for years.',
      'If your curry is too hot, stir in yogurt or coconut milk. And if it is too thin, take off the lid and let it travel a little further.',
    ],
    views: [
      'I would look at the next signal only. It tells you all you need for the next mile, and behind it stands another one.',
      'A delay is not a wrong direction. I have brought in many a late train, and people were just as glad to see it.',
      'Would you like the fast line or the one with the view? → Both get there, my friend. I would pack a sandwich in either case.',
    ],
  },
} satisfies Record<string, Own>;
