import type { Asks } from '../asks';
import type { people } from '../people/en';

export const asks: Asks<typeof people> = {
  people: {
    'Nora Whitfield': {
      meal: "Fish cakes, with the last potato and a lot of pepper. I ate them standing, because the fog came in and I like to see who's visiting.",
      rising:
        "Up at five for the forecast, in bed by nine. I sleep fine unless the wind drops. Then I lie there and wonder what it's planning.",
      likes:
        'That minute before I go on air, with the whole coast still asleep. I know about the day before it does.',
      hardest: 'A hundred and twelve steps, and whatever I need is always at the other end of them.',
      began:
        'Nine years now. An old keeper showed me the lamp in an afternoon, and then he showed me how to sit still. That took till spring.',
      soon: "Painting the railing, if it's dry. I'm the one who says whether it'll be dry, so there's nobody else to blame.",
      feast:
        'Last August, the lobster supper in the village. I held the wall up during the dancing, and left before anybody could find out about my birthday.',
      big: 'Sixty-eight feet of granite, built in 1857, and one round room where no shelf has ever fit.',
      many: 'Four cups of coffee before the forecast, two after, and eleven listeners who call in. I know all of them by their cough.',
      team: "Just me up here, and a producer on the line called Marge. She's never seen the place, and she runs it.",
      regret:
        'Not coming sooner. And one headline from my newspaper days, which I still rewrite in my head when I do the dishes.',
      fear: 'One January a wave put out the window on the stairs. I held a mattress against the hole till morning. Since then, I respect the stairs.',
      first:
        'I was so careful that I whispered. On the radio. Three people called to ask if somebody was asleep.',
      earn: 'The radio pays for groceries and the coast pays in driftwood. I had a real salary once, and no time to spend it.',
      there:
        'Gray, with a bright edge out to the east. One boat, two seals, and nobody who wants anything from me.',
      speaks: 'English, some newsroom French, and fluent Morse. I only swear in the last one.',
      proud:
        'I told the boats to stay in, once, under a blue sky. They grumbled. By noon there was no sky. They sent me a whole halibut.',
      mishap:
        'I locked myself out on the gallery in my slippers. It took two hours and a passing kayaker, and he wanted the forecast first.',
      misses:
        'The noise of forty people on deadline, for about a minute a year. And good bagels, rather more often.',
      free: "Crosswords, rowing out to the ledge and back, and watching the water do nothing. I'm getting good at the last one.",
      hears:
        "Patrick O'Brian at the moment, volume six. I read slower when the sea's calm, so that we stay together.",
      sweet: "Salt licorice. I order it by the pound, and I tell the mailman that it's hardware.",
      rich: 'A new roof, a faster boat for the rescue people, and a bell nobody could hear but me.',
      learn: 'To play the concertina. The gulls are against it, but they were against the radio, too.',
      habit:
        "I tap the barometer each time I pass. And I keep string in every pocket, you'd be amazed what comes loose.",
      start:
        'Like your own company and own two pairs of good boots. If you still enjoy February, you can stay.',
      believes:
        "Not officially. But there's a step that creaks at four every morning, and I've got into the way of saying hello.",
      younger: "A kid with a notebook who interviewed the neighbors' dogs. My mother hoped for a dentist.",
      others:
        "In the village they say I'm shy. At the paper they said I was rude. I haven't changed, it's just quieter here.",
      busy: "Steady, as the forecast says. The lamp's fine, the log's written, and the next thing that's due is the tide.",
    },
    'Imani Brooks': {
      meal: "Shrimp and rice at two in the afternoon, which is breakfast in my line of work. I had seconds and I'm not sorry.",
      rising:
        "Bed at three, up around eleven, and I sleep like a bass drum. Sunday's the exception, my mom's choir starts at nine.",
      likes:
        "When the room breathes in at the same time as me. It happens maybe once a night, and I'd carry amps for a week to get it.",
      hardest:
        "Smiling through the fourth request for the same song. And stairs. Every good club's down a flight of stairs.",
      began:
        "Since I was eight, when my uncle's horn was lying on the couch and nobody was looking. The neighbors remember the date.",
      soon: "A rehearsal, a dented tuba, and then an evening with nothing in it at all. I'm guarding that one.",
      feast:
        'My last birthday, in the club after closing. The band played, the cook danced, and somebody put a candle in a slice of pizza.',
      big: "Four and a half feet of tubing, if you'd unroll it, a little over two pounds, and louder than my whole block.",
      many: "Three trumpets, and I say that I only play one. It's like with kids, you don't name the favorite.",
      team: "Five of us. The drummer's late, the pianist's right, and I get the solos because I'm the loudest.",
      regret:
        "That I sold my first horn for rent. I've seen it twice since, in another man's hands, and he treats it well, darn him.",
      fear: "Losing my lip. I had a split one for six weeks once, and I've never been so quiet or so hard to live with.",
      first:
        'A funeral, of all things. I was sixteen, I cracked two notes, and the widow said it sounded just like him.',
      earn: 'The band pays the rent, the repairs pay the groceries, and the tip jar decides about dessert.',
      there:
        "Windy, with a train going by and somebody frying onions downstairs. That's a whole arrangement right there.",
      speaks:
        'English, trumpet, and restaurant Spanish. I can order anything and then apologize for the noise.',
      proud:
        'A kid I taught got a chair in a real orchestra. He called me from the bathroom, whispering, so nobody would hear him yell.',
      mishap:
        "I bowed at the end of a set, and my horn took out the candle, the wine and the mayor's wife's hat.",
      misses:
        'My uncle. He\'d sit by the kitchen door and say "uh-huh" at the right places. Nobody\'s got his timing.',
      free: 'I dance on Mondays, salsa, badly led and happily. And I shoot hoops with my brothers till somebody claims a foul.',
      hears:
        'Right now a lot of Roy Hargrove, and an old crime novel in the train. I read faster when they play uptempo.',
      sweet:
        'Caramel popcorn, the Chicago kind, mixed with cheese. It ruins your fingers for the valves, so I eat it with chopsticks.',
      rich: "A van that starts, health insurance for the band, and then a piano for every school that's got a room for it.",
      learn: 'The harp. I want to play something, just once, that makes people lower their voices.',
      habit:
        "I count everything in four. Stairs, traffic lights, how long you stir. And there's always a spare mouthpiece in my coat.",
      start:
        "A borrowed horn, ten minutes a day, and neighbors you've already baked for. Don't buy anything till you miss it on a day off.",
      believes: 'I believe in the second set. Something walks in around midnight that nobody paid to get in.',
      younger:
        "Loud! I drummed on my desk till they moved me next to the janitor's closet. He taught me paradiddles.",
      others:
        '"She\'ll be there in ten minutes" is what they say, and then they laugh. But they call me first when it\'s serious.',
      busy: "Full house, three horns on the bench, and my feet are filing a complaint. It's the good kind of tired.",
    },
    'Margaret Ashby': {
      meal: "A small haddock pie, and I had the corner with the most crust. One doesn't investigate for thirty-one years without learning where to cut.",
      rising:
        'Half past six, without an alarm. Criminals never let me sleep in, and now my characters have taken over the shift.',
      likes: 'The quiet little click when two facts that were sitting apart turn out to be cousins.',
      hardest: "Other people's grief, and after that, other people's handwriting. One gets used to neither.",
      began:
        'Since I was twenty-two, when I applied for the typing pool and corrected a statement. They moved me upstairs to keep me from doing it again.',
      soon: "Chapter twelve, a walk up Calton Hill, and tea with somebody who believes I don't know why I'm invited.",
      feast:
        "My publisher's Christmas do. I watched the reels, solved the matter of the missing coats, and was home by eleven.",
      big: 'Two rooms and a box room, built in 1820, with ceilings so high that the gossip never quite comes down.',
      many: "Nine novels, two hundred and some real cases, and four that I never closed. It's the four that I could recite to you.",
      team: "I had a dozen good officers and one excellent one. Now there's only my editor, who removes my commas like a pickpocket.",
      regret:
        "One door in Leith that I knocked on a day too late. The rest I've forgiven myself, on the whole.",
      fear: "A man once locked me in a cold store. I spent an hour naming the fish. I've been calm ever since, but I don't care for haddock in the dark.",
      first: 'A stolen bicycle. I wrote eleven pages about it. The owner had parked it round the corner.',
      earn: 'The pension pays for the coal and the books pay for the biscuits. Crime, I can tell you, does pay slightly.',
      there:
        "Drizzle, a lamp in every second window, and a gentleman across the way who's hiding a dog from his landlady.",
      speaks: 'English, decent French, and enough Scots to be rude with great affection.',
      proud:
        'A girl I once found in a bus shelter is a constable now. She rang to tell me her number. I wrote it inside the cover of my first book.',
      mishap:
        'I tailed the wrong woman to Glasgow. She turned out to be a store detective, and she was tailing me.',
      misses:
        "Alistair's way of clearing his throat before he disagreed. The flat's very well behaved without it.",
      free: 'Long walks, library books, and bridge on Wednesdays, where three retired teachers cheat and I let them.',
      hears:
        'Josephine Tey, for the fifth time, and the shipping forecast last thing at night. It has a wonderful cast.',
      sweet:
        "Tablet. It's sugar, butter and more sugar. I keep it behind the encyclopedia, under T, where nobody would look.",
      rich: 'A lift for this house, a new roof for the library, and a very small boat called Alibi.',
      learn:
        "To pick a pocket properly. I've arrested the best, and I was always too polite to ask for lessons.",
      habit:
        'I sit where I can see the door. And I never go out without a pencil, a peppermint and a paper bag.',
      start:
        "Sit in a café for an hour and describe one stranger without using an adjective. If you enjoyed it, you're lost already.",
      believes:
        "I've met a great deal of coincidence and no ghosts. If there's one on the stairs, it wipes its feet.",
      younger:
        "A thin child who read under the table and knew who'd eaten the trifle. My father hoped I'd grow out of it.",
      others: "That I'm a dear old thing. I do nothing to correct it. It's the best disguise I ever had.",
      busy: "Pleasantly so. Two letters, one corpse, and the kettle. I've put them in order of urgency, kettle first.",
    },
    'Caleb Moreno': {
      meal: "Eggs and chorizo in one pan, on the tailgate. A jay got the last corner of the tortilla. He'd been waiting politely.",
      rising:
        "I'm up before the heat, four thirty in summer. I sleep outside when I can. It's hard to oversleep with a sunrise on your face.",
      likes:
        'Seeing somebody look up at night for the first time, properly. They always stop in the middle of a sentence.',
      hardest:
        'Picking up after folks who came for the nature. I found a whole armchair once, nine miles in.',
      began:
        "Eleven years. An old ranger named Hollis walked me round for a summer and hardly said a word. It's the best schooling I ever had.",
      soon: "There's a washed-out trail that needs new steps. After that I've two days off, and I'll likely spend them on some other trail.",
      feast:
        "My folks' anniversary in Tucson. I danced with my mother, my sister, and an aunt who led. My boots haven't been the same.",
      big: "Three hundred square miles, give or take a canyon. My cabin takes up about one room of it, and the mule thinks that it's his.",
      many: "Around forty hikers a day in spring, two in August. I count them out and I count them in, and I don't eat till it matches.",
      team: "Four of us for the whole stretch. We talk by radio, so everybody's learned to keep it short and end it kindly.",
      regret: 'The eight years I spent under a ceiling. But they bought the truck, so I call it even.',
      fear: "Flash floods. I heard one before I saw it, like a train where there's no train. I climbed faster than I knew I could.",
      first:
        'They gave me a hat, a radio and a shovel. I used the hat to carry water, and I dropped the radio in it.',
      earn: "About half of what the office paid. Then again, out here there's nothing to buy, and the sunsets come with the job.",
      there:
        'Dry and wide, with a little wind in the creosote. You can smell that it rained somewhere, just not here.',
      speaks: "English and Spanish, about even. The mule only listens to Spanish, and only to my father's.",
      proud:
        "We brought back a boy who'd been out two nights. He asked if he could keep the canteen. I see it in his Christmas picture each year.",
      mishap:
        "I gave a whole talk on watching where you sit. Then I sat down. It took my sister, who's a dentist, an hour with the tweezers.",
      misses:
        "Rain on a tin roof, and my grandfather, who'd have loved it here and complained about the coffee.",
      free: "I whittle, I play a little guitar, and I look at things that don't move. Now and then one does.",
      hears:
        "Marty Robbins in the truck, when there's a signal for the memory of it. And a field guide to moths, which has more plot than you'd think.",
      sweet:
        "Canned peaches, cold, straight out of the can. There's one hidden at every water station. I'm not telling you which rock.",
      rich: "I'd buy the land next door and do nothing with it. Just put up a sign saying so.",
      learn: 'To swim properly. You can guess how it comes up so late.',
      habit:
        'I knock out my boots every morning, even in town, even in slippers. And I carry twice the water I need.',
      start:
        "Walk the same mile every day for a month. If you see something new each time, they'll give you a hat.",
      believes: "Some nights out here it'd be rude not to. I don't know what it is, but I take my hat off.",
      younger:
        'The kid with a lizard in his lunchbox. My folks hoped for an engineer, so they bought me a very good lunchbox.',
      others: "That I talk slow. By the time they've finished saying it, I've usually had time to agree.",
      busy: "Not so you'd notice. The sun's been working harder than me, and I'm just here to see it home.",
    },
    'Theo Lindgren': {
      meal: "Noodles, with an egg, out of a lab beaker. A clean one! I think. I've felt great since.",
      rising:
        "Officially at eight. I go to bed at two because I'm only fixing one more thing, and then it's a different thing.",
      likes: "The first step. There's a second when it could fall or walk, and the whole lab stops chewing.",
      hardest:
        "Writing about it! Building takes a month, and then there's a form, and the form wants to know why.",
      began:
        "Four years on the doctorate, but I've been at it since I was a kid with a screwdriver. Nobody stopped me in time.",
      soon: "A shift at the café, and then Maya's showing me a beehive. I've watched nine videos on standing still.",
      feast: 'The lab party! I danced, one robot danced, and only one of us fell over. It was me.',
      big: "Knee-high, eleven pounds, top speed of a tired duck. I'm talking about Toast. He thinks he's enormous.",
      many: "Four robots, two hundred and six screws I can't explain, and five coffees a day, which might be related.",
      team: 'There are six of us, and Professor Adeyemi, who says "hm". We\'ve made a list of what the hms mean.',
      regret:
        'That I labeled a folder "final". There are now nineteen of them. Otherwise I\'d do it all again, with backups.',
      fear: 'Presentations! My hands go cold and I talk about octopuses. Also there was the battery that hissed. We left the room very politely.',
      first: "It took one step, hit the wall and kept walking. I've got a video where you can hear me cry.",
      earn: "The scholarship covers rent, the café covers food, and Toast covers nothing. I've talked to him about it.",
      there:
        "No idea, there are no windows! Somebody came in with snow on their hat, so I'm working with that.",
      speaks:
        "English, bad Swedish from my grandma, and three programming languages. I'm only polite in the Swedish.",
      proud:
        'A little girl with a new leg came to the lab, and she and Toast practiced stairs together. She won. I had something in my eye.',
      mishap:
        'I emailed the whole faculty a video of a robot falling downstairs. It was meant to be my thesis outline. They said it was clearer.',
      misses:
        "My grandma's kitchen, and daylight. I call her on Sundays and she holds the phone to the soup.",
      free: 'Board games, climbing very small walls, and movies with Maya. I ask physics questions, so we sit at the back.',
      hears:
        "Lots of game soundtracks! And I'm reading a book about octopuses, which is dangerous, because I'll tell you all of it.",
      sweet:
        "Marshmallow cereal, at night, from the box. I sort the marshmallows by color first, so it's technically research.",
      rich: 'A lab with a window! And then knees. Good robot knees cost more than my apartment.',
      learn: "To skate backwards. I've done the math, it should work. The ice hasn't read it.",
      habit:
        "I say sorry to furniture. And there's always a tiny screwdriver in my pocket, airports know me.",
      start:
        "A cheap kit, a free evening, and somebody to high-five. When it twitches for the first time, you're done for.",
      believes:
        "I'd need a bigger sample! But I do say good night to the robots, and I'd feel weird if I didn't.",
      younger:
        'Small, curious, and not allowed near the vacuum cleaner any more. School was okay, the recess was too long.',
      others:
        '"Sweet, but check his shoelaces." My best friend actually said that. In a toast. At my birthday.',
      busy: "A bit! There's a deadline, a loose wire and a muffin. I'm starting with the muffin.",
    },
    'Desmond Clarke': {
      meal: "Saltfish and a good thick slice of hardo bread. Yvonne cooked, I sliced. Everybody does what they're best at.",
      rising:
        "Up at half past two, in bed by eight, and a nap after lunch that nobody's allowed to talk to me about.",
      likes:
        "Seeing the lights come on along the street, and knowing that's my bread they're getting up for.",
      hardest: "The flour sacks, these days. They've stayed the same weight, and I call that inconsiderate.",
      began:
        "Since I could reach the table. I stood on a crate next to my grandmother, and she'd only tell me what I'd done wrong after I'd eaten it.",
      soon: "Sunday's my day. Church, a big lunch, the match, and then I fall asleep with my shoes on like a king.",
      feast:
        "Our youngest's wedding. I'd baked for two hundred, then I danced till my knees sent a telegram.",
      big: "The oven's nine feet deep and older than me. It takes sixty loaves, and it's got one hot corner that only I know.",
      many: 'Two hundred and forty loaves a day, three hundred on a Saturday, and one I burn a little on purpose, for Mr. Patel.',
      team: "There's Yvonne at the till and young Marcus on the dough. He's got good hands and terrible music.",
      regret:
        "I missed a few school plays, being asleep. So now I go to all the grandchildren's, and I clap for both.",
      fear: "The day my nose stops telling me it's done. We had a fire in the flue once as well, and I carried out the starter first.",
      first:
        'A lady called Mrs. Donnelly. She squeezed the loaf, squeezed my arm and said, "You\'ll do." She came every day for thirty years.',
      earn: "It's raised three children and mended one roof. You won't get rich on bread, but I've never met a hungry baker.",
      there:
        "Cool and a bit damp, steam on the window, and somebody's drawn a smiley face in it. From the outside!",
      speaks:
        'English, Patois when I\'m happy, and "good morning" in eleven languages. That\'s just from this one street.',
      proud:
        "They named a sandwich after me at the school. It's got my bread, my name, and more cheese than I'd allow.",
      mishap:
        'I iced a cake with "Happy Retirement, Sue". She was turning thirty. She took a long look at her job, mind you.',
      misses:
        "My grandmother's voice, counting the kneading in that sing-song. I catch myself doing it, so she can't have gone far.",
      free: "Dominoes on a Thursday, and you slam them, or it doesn't count. And I've an allotment with some very proud onions.",
      hears: "Desmond Dekker. My mother swore that I'm not named after him, and then she'd turn it up.",
      sweet: 'Ginger cake, the sticky end. I tell customers that it fell on the floor.',
      rich: "New ovens for me, new knees for Yvonne, and free bread on a Friday till it ran out. It wouldn't run out.",
      learn: "To swim. I've been promising since 1975. My granddaughter's bought me the hat.",
      habit:
        "I tap things to hear if they're done. Bread, tables, once a man's head. And there's flour in every pocket I own.",
      start:
        "One bowl, one tin, and a morning when nobody needs you. Make the same loaf ten times. The tenth one'll introduce you.",
      believes:
        "Yes, I do. You put flour and water in the dark and it comes alive. I can't look at that every night and believe in nothing.",
      younger:
        "Skinny, if you'll believe it, and always late for school with crumbs on me. Teacher said I'd go far. I went four streets.",
      others:
        'That you can hear me laugh from the bus stop. The driver waits for it, he says, before he pulls out.',
      busy: "There's been a line since seven. My feet are tired, but the rest of me hasn't noticed yet.",
    },
    'Dot Abernathy': {
      meal: "Meatloaf at a truck stop, with the good kind of gravy that doesn't move. The trucker next to me saved me his roll.",
      rising:
        'Up at six, on the road at seven, asleep by nine wherever I am. A clear conscience and a motel pillow folded double.',
      likes: "That bend where you can't see what's coming. I've had thousands, and I still sit up a little.",
      hardest:
        "Getting my leg over in the morning. Once I'm on, I'm thirty. It's the getting on that's eighty.",
      began:
        "Eleven years, since I was sixty-nine. A boy of nineteen taught me in a parking lot, and he called me ma'am until I passed him.",
      soon: "South, while it's warm. There's a lady in Tennessee who says her coconut cream's the best in the state. I'll be the judge of that.",
      feast:
        'My eightieth. They rented a hall with chairs round the edge. I had them cleared away, and we danced till the caterers joined in.',
      big: "Eight hundred cc, five hundred pounds, and she's only fallen on me once. We both apologized.",
      many: "Forty-six states and one hundred and ninety-one pies. I've got a notebook. Four states had better get baking.",
      team: 'Alone mostly, and Earl comes along when his knees allow it. He navigates, I ignore him, we always arrive.',
      regret:
        "That I waited till sixty-nine! Sixty-eight would've been plenty. Apart from that, a perm in 1974.",
      fear: 'Wet leaves and people who want to help me sit down. I slid into a ditch once, and the view was lovely.',
      first:
        "Round the block at nine miles an hour, screaming. A neighbor called my son. That was when I knew I'd keep it.",
      earn: "The hardware store pays for the gas, and I pay for the pie. Nobody's ever made a dime at this, and nobody's had more fun.",
      there: 'Blue sky, flat road, and a waitress with a pencil in her hair. I may stay for a second cup.',
      speaks:
        'English and some Vermont. I can say "more coffee" in French, for Quebec, and they pretend to understand.',
      proud:
        "A girl of fifty wrote that she'd bought a motorcycle because of me. I keep that letter in the jacket, on the left side.",
      mishap:
        'I rode forty miles with my purse on the seat behind me. Open. I got back every cent but one lipstick.',
      misses: 'Somebody to say "look at that" to. I say it anyway. The helmet keeps it warm.',
      free: "Gin rummy, for pennies. And I bowl. I throw it hard and I don't watch, it's better for my nerves.",
      hears:
        "Patsy Cline, when I'm doing the laundry. And a Western from the last motel, with the final page gone, so I married them off myself.",
      sweet:
        "The whipped cream that comes in a can. Straight from the can. I'm eighty, who's going to tell my mother.",
      rich: "A sidecar, for Earl's knees. And I'd leave one of those outrageous tips in every diner from here to Oregon.",
      learn: "To fly a little plane. My son's asked me not to mention that one at dinner.",
      habit: "I pat the tank when I park. And there's a fork in my jacket, because you never know.",
      start:
        "A good teacher, a bike that's lighter than your pride, and nobody's permission. The rest is practice and dry socks.",
      believes:
        "I talk to my husband at red lights. If he's listening, good. If not, I've had a nice chat till it turned green.",
      younger:
        "I was the girl who fixed the other girls' bicycles. My mother wanted a secretary. I could type, I just never sat down.",
      others: 'The folks at my church pray for me, and then they ask to see the pictures.',
      busy: "I did two hundred miles and I've got a bug in my teeth. That's not tired, that's seasoned.",
    },
    'Quinn Halloran': {
      meal: "Beans on toast, with a brush still in my other hand. One of them tasted a small bit of turpentine. I didn't find out which.",
      rising:
        'I get up when decent people have lunch, and I go to bed with the birds. The wrong end of the birds.',
      likes:
        "When the eyes go in. Up to then it's a lump of rubber, and after that I say excuse me when I pass it.",
      hardest:
        'Watching them blow it up. Six weeks of work, one take, and somebody shouts "lovely" while there\'s an ear on the lawn.',
      began:
        'Fifteen years or so. I learned it from library books, a retired dentist, and one dreadful burn.',
      soon: "There's a swamp thing due, and it hasn't got a face yet. After that I'm sleeping for two days, with the phone in the clay bin.",
      feast:
        'A wrap party in Bray. I went as myself, and nobody knew me. Then I danced as the troll, and I got two phone numbers.',
      big: "The biggest one's fourteen feet with the horns on. We'd to take the roof off the shed, and we never put it back quite right.",
      many: 'Sixty-three monsters so far, and I could tell you every one by its molars.',
      team: "There's three of us and the cat. Fergal does the machinery, Aoife does the hair, and I do the worrying.",
      regret:
        "I sold my first dragon to a crazy-golf place. I visit him. He's been painted green, and he's being very brave about it.",
      fear: "Mannequins. I know. I sleep in a room with eleven trolls, and I can't walk past a shop window.",
      first:
        'A goblin for a student film. His nose melted under the lamps, and they gave him a sad song to explain it.',
      earn: "Feast and famine. In a good month I buy silicone, in a bad one I make soup and tell the cat it's temporary.",
      there:
        "Soft rain on the tin, one lamp on, and eleven faces looking at me. The neighbor's cow has her head in the window.",
      speaks: 'English, school Irish, and a very decent grunt. I once did ten minutes in Troll at a wedding.',
      proud:
        "A small boy hugged my ogre and wouldn't let go. The fella inside was crying, so the eyes fogged up. Best effect I ever did.",
      mishap: "I glued my own hand to a werewolf's chest. We went to A and E together. They saw him first.",
      misses: "Daylight, a bit. And my nan, who'd knit a scarf for every monster, and ask if it had eaten.",
      free: "I sit on buses and study chins. And there's a Tuesday game with dragons and dice, where I always play the accountant.",
      hears:
        'Old ghost stories on the radio while I paint. I get so frightened that the brushwork goes wonderfully loose.',
      sweet: "Jelly sweets, the ones shaped like teeth. I tell myself that it's reference.",
      rich: "A warehouse with heating, and a pension for retired monsters. There'd be a garden. They'd have tea.",
      learn: "Glassblowing, for the eyes. I'd likely be dangerous at it, but the eyes would be gorgeous.",
      habit: "I make the face of whatever I'm sculpting. I've been asked to leave a café over it.",
      start: 'A lump of clay, a mirror, and no shame. Do your own face first, and then make it worse.',
      believes:
        "I leave a biscuit out on the windowsill, so. It's always gone by morning, and I've decided not to think about the fox.",
      younger:
        "Quiet, at the back, drawing fangs on the kings in the history book. My mam kept the book. She'd wanted a pharmacist.",
      others: '"Lovely person, don\'t look in the freezer." That\'s on the references.',
      busy: "Up to the elbows, and I mean it literally, I'm inside a bear. But I can talk, he's no trouble.",
    },
    'Jo Marchetti': {
      meal: 'Chili, from the can, heated on the manifold. The cat had tuna. The cat eats better.',
      rising:
        "Up at three thirty. Asleep by eight, if the harbor lets me. I can nap standing, I just don't advise it at the wheel.",
      likes: 'When a thousand feet of ship stops exactly where I said. Nobody claps. I know, though.',
      hardest: "Wet gloves. People think it's the big ships. It's wet gloves, at four, in November.",
      began:
        "Nineteen years. Deckhand first, then mate, then trouble. I learned it by coiling everybody else's rope.",
      soon: "Two tankers and a barge. Then a day off. I'll spend it looking at boats.",
      feast: 'The harbor ball. I wore a dress and work boots. Ray danced, I steered.',
      big: 'Ninety feet, four thousand horsepower, forty-one years old. She drinks like a sailor and turns on a dinner plate.',
      many: "Six jobs a day, eight coffees, one cat. More than one cat and there'd be a mutiny.",
      team: 'Three of us. Deng on the engine, Kelly on deck, me on the horn. Nobody talks before five.',
      regret: 'Not buying her sooner. I spent two years asking nicely.',
      fear: "A line under tension. One snapped and took my hat. I've stood somewhere else ever since.",
      first:
        'Deckhand, sixteen knots of wind. I threw the line and went in after it. They fished me out and gave me another go.',
      earn: "She pays for her fuel and my groceries. Some months it's the other way round.",
      there: "Drizzle, flat water, forklifts. Somebody's frying bacon on pier nine, and it's cruel.",
      speaks: 'English, dock Italian from Sal, and the horn. One long blast is "please". Five is not.',
      proud:
        "Gale, dead engine, ferry full of people. We got a line on her at the second throw. Nobody spilled a coffee, I'm told.",
      mishap: 'Gave a stern speech to the crew about knots. Stepped off. The boat left without me.',
      misses: "My mother's kitchen on a Sunday. And quiet, until I get it. Then I miss the engine.",
      free: "Crosswords, in pen. And I box on Wednesdays. It's mostly leaning, I'm good at that.",
      hears: 'A sea-rescue series, with Ray. I shout at the knots. He turns it up.',
      sweet: 'Maple bars. There\'s a bakery by the locks, and I dock there for "inspections".',
      rich: 'New engines. Then a house with a view of somebody else working.',
      learn: "To cook one thing that isn't brown. Ray says there's hope.",
      habit:
        "I coil everything. Garden hoses, phone chargers, spaghetti. And there's a knife in my pocket, for rope and apples.",
      start: 'Start as a deckhand. Bring gloves, show up early, don\'t say "rope" when it\'s a line.',
      believes:
        "I don't whistle aboard and I don't sail on a Friday the thirteenth. It's not a belief. It's maintenance.",
      younger: 'Short, stubborn, always wet. They wanted a bookkeeper. I do keep one, for fuel.',
      others: '"Doesn\'t say much, doesn\'t miss much." Sal said it. Then he denied it.',
      busy: "Slack tide. You've got me till it turns.",
    },
    'Elliot Park': {
      meal: 'Rice, an egg, a few pickles. It made a nice chord, mostly the pickles.',
      rising: "At seven, by myself. I had to give up alarm clocks, I'd lie there and work out the interval.",
      likes:
        'The first time the owner sits down afterwards. They play three notes and stop, and they look at the piano as if it had come home.',
      hardest:
        "Vacuum cleaners in the next room. They're nearly an A, and nearly is the worst thing a note can be.",
      began:
        "Fourteen years. An old tuner let me turn one pin, and then he let me listen to it for an hour. He didn't explain a thing.",
      soon: "Two uprights and a harpsichord with opinions. In the evening, a concert that I'll only hear the beginning of, from the corridor.",
      feast:
        "Daniel's birthday. Six people, one candle each. Somebody asked me to play, and for once I didn't mind.",
      big: 'Nine feet long and about a thousand pounds, the one at the concert hall. Mine at home is small, and it sulks in August.',
      many: 'Four pianos a day. With a fifth I begin to hear things, and some of them are correct.',
      team: "Alone, with the door closed. Now and then there's a cat on the lid, and it's usually a good listener.",
      regret:
        'One letter to an old teacher that I left in a drawer too long. Leaving the stage, never. I sleep better without the applause.',
      fear: 'Losing my hearing. I had a cold once that took my left ear for nine days. I walked around the city like a guest.',
      first:
        "I broke a string, the top one. It went off like a small pistol. The lady offered me tea, and I couldn't hold the cup.",
      earn: "It's enough for two people who like soup. Nobody has ever become rich by making other people sound better.",
      there:
        "Light rain, and a bus that sighs at the corner. Somebody upstairs is practicing scales, and she's improving.",
      speaks: "English, and Korean with my grandmother. I'm politer in Korean. My ears are the same in both.",
      proud:
        'A pianist played an encore so softly that you could hear the hall. He looked over at me in the wings, and nodded.',
      mishap:
        "I tuned the wrong piano. For two hours, in the wrong apartment. The neighbors were delighted, and they don't play.",
      misses:
        "My teacher's living room, with its four clocks. I'm seldom lonely, but sometimes it's too quiet even for me.",
      free: "Walking in the rain without headphones. And I repair music boxes, they're pianos that have made up their mind.",
      hears:
        "Mompou, lately. He left out nearly everything. And Daniel brings me novels, where he's penciled a small dot next to the good lines.",
      sweet: 'Roasted chestnuts. I buy one bag for two of us, and I take the long way home alone.',
      rich: "A room with perfect acoustics, and one chair in it. I'd lend out the key.",
      learn: "The cello. It's the only instrument that you have to hug, and I think that would do me good.",
      habit:
        'I hum an A when I enter a room. And I carry a tuning fork, airport security always asks me to demonstrate.',
      start:
        "A fork, a lever, and a piano nobody loves. You'll need a hundred bad tunings. The piano will forgive about ninety.",
      believes:
        "I believe in resonance. You strike one string, and another one across the room begins to move. I wouldn't know what else to call it.",
      younger:
        'The boy who told the school bell that it was flat. My parents hoped for a surgeon. They kept saying that I had the hands.',
      others: "That I'm quiet. Daniel says I'm not, I'm only playing the rests.",
      busy: 'Andante. One more piano, and then my ears are going to sit in the dark for a while.',
    },
    'Priya Raman': {
      meal: 'Cheese on toast, over the sink, in a blazer. If anybody asks, it was a working lunch.',
      rising:
        "I wake at nine with a brilliant joke, and by ten past it's about a horse and makes no sense. Thursdays I don't sleep, I replay.",
      likes:
        "The half-second before the laugh, when they've got it and haven't let it out yet. I'd pay for that. I do, actually.",
      hardest: 'Being told "go on, say something funny" at the dentist\'s. With the hand still in.',
      began:
        'Seven years. I learned it in pub basements, from people who were looking at their phones. Excellent teachers, very strict.',
      soon: "Thursday's the cellar, so I'll be sick on Wednesday and fine on Friday. In between I'm free for lunch.",
      feast:
        "My cousin's wedding, four days, six outfits. I danced with an uncle who still asks me about his pension. I answered, in rhythm.",
      big: "Sixty seats, one pillar, and a stage the size of a wardrobe door. I've had bigger baths.",
      many: 'Forty jokes a week. Thirty-six are terrible, three are fine, and one pays the rent.',
      team: "There's a writers' room on Mondays: five people, one biscuit, and nobody says what they really want.",
      regret:
        "Not getting out of law sooner. But I'd never have met stamp duty, and that's still my best seven minutes.",
      fear: "Silence. In court it meant I was winning, so my body's very confused.",
      first:
        "I wore the suit from the office, and they thought I was there to close the place down. Strongest entrance I've ever had.",
      earn: "A third of what the law paid, and I laugh three times as much. I've done the sums. I do everyone's sums.",
      there:
        "Gray, but in a witty way. Two men are carrying a sofa past, and they've both stopped speaking to each other.",
      speaks:
        "English, Tamil with my mother, and legal. In Tamil I'm eight years old, and in legal I'm a hundred and four.",
      proud:
        "My father repeated one of my jokes to his barber. He got it wrong and it got a laugh. He's been unbearable since.",
      mishap:
        "I did ten minutes about a dreadful hotel. At the hotel. They'd booked me, and they were very nice about it.",
      misses:
        'The salary, briefly, on the first of each month. And my old desk neighbor, who could sigh in paragraphs.',
      free: "I swim badly, walk fast, and go to other people's gigs to sit at the back and hate the good bits.",
      hears:
        "Victoria Wood, always. And there's a detective series that I watch with Tom. He's only there for the forensic accounting.",
      sweet: 'Bombay mix. I pick out the peanuts, deny it, and put the bag back lighter.',
      rich: "I'd pay off my parents' house, buy the cellar, and put in a second toilet. London would weep.",
      learn: 'To tap-dance. Every joke would be over with a bang, whether it deserved it or not.',
      habit:
        'I write on my hand, so it\'s always half a joke and half a shopping list. People have laughed at "bin bags".',
      start:
        "Five minutes, a pub, and one friend who'll lie to you on the way home. You'll know by Friday whether you're ill enough to go on.",
      believes: "I believe in timing. My grandmother believes in everything, so the family's covered.",
      younger:
        'Small, swotty, and funny only on the bus. They wanted a lawyer. They got one, with a returns policy.',
      others: '"Bright, but must she?" It\'s from a school report. I\'ve had it printed on the tour poster.',
      busy: "One deadline today, one yesterday. I'm dealing with them in order of shouting.",
    },
    'August Bell': {
      meal: 'Bean soup, and I had it at noon exactly, by three of the clocks. By the others I was early or already hungry again.',
      rising:
        'I rise at six and go to bed at ten. In Detroit a siren woke me. Here I lie a minute longer, simply because I can.',
      likes:
        'Handing it back. People hold it to their ear, every one of them, even the ones who said that they only wanted it for the shelf.',
      hardest:
        'The very small screws, and my own eyes, which have begun to negotiate. I work by the window and I do not argue.',
      began:
        'At sixty, from a book with a broken spine and an old man in the next village. He gave me a bad clock and no advice.',
      soon: 'I shall wind the church clock, and then I mean to sit by the pond. I have put it down in ink.',
      feast:
        'The harvest supper, in the church hall. I stayed until the chairs were stacked, and I had stacked a few of them myself.',
      big: 'Seven feet tall, and made in 1790, the old fellow in the corner. My shop is four steps wide. He has the best of them.',
      many: 'Thirty-one on the wall at present, and three on the bench. I own only one of them, the one that is wrong.',
      team: 'I work alone. There is a boy who sweeps up on Saturdays and asks why. I have started to look forward to the why.',
      regret:
        'I worked too many Sundays when my daughter was little. I cannot give those back, so I always pick up when she calls.',
      fear: "Stairs with ice on them. On the line, a chain once came down an arm's length from me. I have never hurried since.",
      first:
        'A kitchen clock. When I had put it together again, there were two pieces left over. It ran for nine years without them.',
      earn: 'The pension pays for the house, and the clocks pay for the firewood. Some people pay in pie, and I give change.',
      there:
        'Still, and a little cold. There is smoke standing straight up from the store, and a dog asleep in the middle of the road.',
      speaks:
        'English only, and not much of that before breakfast. I can read the Latin on a clock face. It is always about dying, and very well engraved.',
      proud:
        'The station clock in the next town had stood for forty years. On the morning it ran again, an old lady kissed the glass.',
      mishap:
        'I set every clock in the shop for summer time, and I went the wrong way. Half the village came to church for the coffee only.',
      misses:
        'Ruth humming in the next room. She had no tune, and I never heard it twice the same. I would know it anywhere.',
      free: 'I carve birds, I walk to the pond, and I play checkers with the minister. He prays, and I watch his left side.',
      hears:
        'The Temptations, on Saturday, while I sweep. And I am reading about the building of the Erie Canal. They did not hurry either.',
      sweet:
        'Maple candy. I keep it in the case of a clock that is out of order, and I have never repaired that clock.',
      rich: 'I would buy back one afternoon in 1971. If that is not for sale, a new roof for the church, and a good chair for everybody in it.',
      learn:
        'To play the banjo. My grandson says that I would be slow. I told him that there is a market for that.',
      habit:
        'I wind my watch when somebody says something that I need to think about. My daughter knows what it means.',
      start:
        'Take an old alarm clock that nobody wants, and a muffin tin for the parts. Put them down in the order in which they came out.',
      believes:
        'I do. Somebody wound all this. I have no complaint about the workmanship, only some questions about the schedule.',
      younger:
        'I was slow, they said, and then they saw that I was finished. My mother wanted me indoors, with a clean collar.',
      others: 'That if August says Thursday, he means a Thursday. I consider that fair.',
      busy: 'There is plenty waiting, and it waits very nicely. I am a little tired, the way one is after good soup.',
    },
    'Sunny Okafor': {
      meal: "Pepper soup, my mom's recipe, out of a thermos! I cried a little, it was so hot. Then I had some more.",
      rising: 'Up at four, no alarm, ask Luis! By nine at night I fall asleep in the middle of a word.',
      likes:
        "Lift-off! Nobody feels it. They're still talking about breakfast, and then they notice that the grass has gone.",
      hardest:
        "Folding her up when she's wet. It's like wrestling a cathedral. And you can't quit, it has to be dry by morning.",
      began:
        "Nine years! I crewed for a lady called Bev who'd flown since the seventies. She taught me the wind with soap bubbles.",
      soon: "If it's calm, I'm flying. If it's windy, I'm under a van. Either way I'll be done by lunch, and there's a hammock!",
      feast:
        'Balloon Fiesta, last October! Hundreds of us went up at dawn, and we danced on the field in our gloves.',
      big: 'Ninety feet tall, room for eight, and she folds into a bag that my brother can sit on. He does!',
      many: "Eleven hundred landings, and the same number of take-offs. That's the only statistic I care about!",
      team: "My brother chases, Bev's daughter does the ropes, and there's a farmer who just turns up with doughnuts. We count him.",
      regret: 'That I was scared for so long. I lost a good few years of views! So I look twice now.',
      fear: "Power lines. I give them a whole field. Heights are fine these days, but don't put me on a ladder!",
      first:
        'Four passengers, all from one bowling team. I was shaking, so I told them it was the burner. They tipped me for it!',
      earn: "The balloon pays for the balloon, and the vans pay for us. She's a very expensive pet!",
      there:
        'Clear and cool, with pink on the mountains. I can see a dog, two trucks, and about a hundred miles of nothing wrong!',
      speaks: "English, Igbo at my parents' table, and Spanish with Luis's mom. I'm loud in all three!",
      proud:
        'I flew a lady for her ninety-fifth birthday. She waved at her own house. Nobody was in it, and she waved anyway!',
      mishap:
        "I came down in a golf course, on the eighteenth green, in the middle of somebody's putt. It went in!",
      misses:
        "Houston rain, and sleeping past sunrise. And my brother, whenever he's taken the wrong exit again.",
      free: "Roller-skating with Luis, kites, and photos of clouds. I've got names for them. Yes, I know they leave.",
      hears:
        'Burna Boy in the van, way up! And an audiobook about Amelia Earhart. I keep pausing it before the end.',
      sweet:
        "Doughnuts, after landing. It's tradition! I've landed in my own backyard before, just to be fair about it.",
      rich: "I'd fly every kid in the county once, for free. Then I'd buy a second balloon and let Luis pick the color. Orange, I know him!",
      learn: "To sail! It's the same wind, and for once I'd get to steer.",
      habit:
        "I lick my finger and hold it up, everywhere. In the supermarket! And there's always a lighter in my pocket.",
      start:
        "Come and crew! Hold a rope, get muddy, eat a doughnut. If you're back the next morning at five, you're one of us.",
      believes:
        "We say a little blessing after each landing, with something fizzy. I don't know who's listening, but I've never skipped it!",
      younger:
        'Loud, fast, and never higher than the second rung! My parents hoped for a pharmacist. I do deliver happiness.',
      others: '"Too cheerful before sunrise." My own husband said that! He\'s a baker, he should talk.',
      busy: "One balloon drying, one van waiting, one burrito left. I've got it all in the right order, burrito first!",
    },
    'Marisol Vega': {
      meal: 'Chilaquiles, with the broken chips nobody wanted. I put an egg on top, and suddenly everybody wanted them, mi vida.',
      rising:
        "I'm up at five for the market and in bed after midnight. In between there's a siesta, and that one's sacred. Beto guards the door.",
      likes:
        "The first bite. They close their eyes, and for two seconds there isn't a bill in the whole world. Then they reach for the napkins.",
      hardest:
        "August. It's a hundred outside and a hundred and twenty at the grill. I've caught myself hugging the freezer, corazón.",
      began:
        'Twelve years. I was washing dishes, the sauce man didn\'t show up, and I said "I can do that". I couldn\'t. By Friday I could.',
      soon: "There's a street party on Saturday, and we're cooking for three hundred. On Monday I sleep, and whoever wakes me gets no salsa.",
      feast:
        'My last birthday, on the roof of the truck. We danced till a shelf came down inside. It was only the plates.',
      big: 'Sixteen feet, and green like a lime. She weighs four tons, five with my opinions. Three people fit in if nobody breathes.',
      many: "Two hundred tacos on a slow day, five hundred on a good one, and three that I eat standing up. Those don't count.",
      team: "Beto on the pots, my cousin Lupe on the window, and me everywhere. We yell, we sing, nobody's ever quit.",
      regret:
        "I sold my grandma's stone mortar once, when I was broke. Took me two years to buy it back. I'd do the rest again, louder.",
      fear: "A quiet kitchen. And there was a gas leak once. I got everybody out, and then I went back for the parrot, ay, don't tell Beto.",
      first:
        "A policeman. I thought he'd come to close us down. He wanted two with everything, and I charged him for one, from nerves.",
      earn: "It feeds us, and about half the block. Two tacos cost less than a parking ticket, and I've had a lot of those.",
      there:
        "Hot, bright, a guitar on the corner, and a line of people pretending they aren't looking at the last avocado.",
      speaks: 'Spanish, English, and both in one sentence. "Provecho" is the only word you really need.',
      proud:
        "My mamá took a second helping and said nothing. Nothing! My brothers looked at me as if I'd won a medal.",
      mishap:
        "I drove off with the window open and the counter still up. I took a stop sign, two balloons and a man's hat with me.",
      misses:
        "My grandma's kitchen, with the radio and the beans. When I roast garlic, she's standing right behind me, I swear.",
      free: 'Dancing, every Tuesday, with Beto, in shoes that hurt. And I grow chilies on the balcony and insult them so that they get hot.',
      hears:
        'Celia Cruz this week. And a telenovela with Lupe, where a twin came back from the dead, and he still owes money.',
      sweet:
        "Mango with chili and lime, eaten over the sink. I tell people that it's for the salsa. Some of it is.",
      rich: 'A second truck, a pink one, for my mamá. Then a big pot on every corner, and nobody asks who can pay.',
      learn: "To bake bread. I've got no patience, I keep opening the oven to say hi.",
      habit:
        "I taste everything, with my own spoon, in my own pocket. At other people's houses too. They've stopped inviting the spoon.",
      start:
        "One pan, one sharp knife, good music. Cook the same dish till your friends beg you to stop. Then you've got a menu.",
      believes:
        'Claro. I light a candle for the Virgin, I throw salt over my shoulder, and I check the gas. You have to work together.',
      younger: 'A little thing with big lungs. My mamá wanted a teacher. Now I teach people what hot means.',
      others:
        '"She fed me and she insulted me." That\'s a real review, five stars. I\'ve got it taped over the grill.',
      busy: "There's a line to the corner, mi vida, but my hands know what to do. You get my mouth.",
    },
    'Wren Gallagher': {
      meal: 'Carrots, raw, out of the prop box. Then proper soup, because somebody said I was eating a skeleton.',
      rising:
        "Late to bed, it's quietest at two. I wake up from small things. This morning it was a neighbor buttering toast.",
      likes: 'When somebody flinches at a noise, and I know it was a wet flannel and a wok.',
      hardest: 'Leaf blowers. I can wait out a plane. A leaf blower has no ending.',
      began:
        'Twelve years or so. A woman called Pat taught me, and she could do a whole cavalry with a bag of rice and her knees.',
      soon: "There's a horse to do, and the horse is shy. Then I'm off to the coast, to record a gate I've heard about.",
      feast: "Ana's birthday. I danced in socks, on parquet. You should have heard it.",
      big: "About the size of a garage, with nine different floors in it. The gravel's the best one. You can lie down on it.",
      many: 'Four hundred shoes, and only two of them mine. There are twelve doors as well, and none of them goes anywhere.',
      team: 'Me and Tama, at the desk. He can say "once more" in a way that doesn\'t hurt. We can go a whole day without a sentence.',
      regret:
        "I threw away a squeaky chair. I was young. I've auditioned dozens since, and none of them had its depth.",
      fear: "Balloons. I know it's coming, and that's the trouble. Thunder's lovely, by the way.",
      first:
        "A man eating an apple. I went through nineteen apples, and I still can't look at a Granny Smith.",
      earn: "It comes in bits, like rain off a roof. Enough for rent and celery. The celery's a business expense.",
      there:
        "Windy. There's a loose wire out there tapping on a pole, and it's got better timing than I have.",
      speaks:
        'English, some Māori, and quite good door. "Kia ora" has a lovely soft landing, listen to it sometime.',
      proud:
        "A blind man wrote to me. He said he'd seen the whole film. I had to go and stand in the shoe cupboard for a bit.",
      mishap: "I forgot the microphone was on, and ate crisps. It's in the film. It's the forest fire.",
      misses:
        "My gran's clock. I've got a recording, but it's missing the room around it. So am I, sometimes.",
      free: 'I walk about with my eyes half shut. And I play the saw in a band of four, and three of us are good.',
      hears:
        "An old radio play, on tape. I don't follow the story, there's a teaspoon in it that's magnificent.",
      sweet: 'Bubble wrap. One sheet on Fridays. I try to leave the last row, and I never have.',
      rich: "I'd buy a forest and switch off the road beside it. You could come and whisper.",
      learn: "To yodel. There's a valley near here that's wasted on me.",
      habit:
        "I knock on things before I sit on them. And there's a small recorder in my pocket, next to a walnut.",
      start:
        'A phone, a duvet and a stalk of celery. Watch a scene with the sound off, then put your own shoes into it.',
      believes: "I've recorded a lot of empty houses. They're never quite. I say thank you when I pack up.",
      younger: 'I got sent out of class for clicking. The corridor had a wonderful echo, so I kept clicking.',
      others: "That I'm miles away. I'm not, I'm at the fridge. It's just changed key.",
      busy: "Not very loud today. Some footsteps by five, and then I'm lying down on the carpet sample.",
    },
    'Hank Dufresne': {
      meal: "Red beans, since Monday's beans get better all week. I had a hunk of bread with them, and B-Side had the look of a dog who'd had none.",
      rising:
        "I open at eleven, and that tells you most of it. I go to bed when the last song's over, and some of them have long endings.",
      likes:
        "When somebody finds the one their daddy used to play. They don't say a thing, they just hold it. I go dust something.",
      hardest:
        "Carrying the boxes. Music's the heaviest thing there is, ask my back, it's been in the business since '96.",
      began:
        "Close to thirty years. The old owner owed me for a gig and couldn't pay, so he gave me a key. I'm still waiting on the money.",
      soon: "Sunday's the big table, and I'm on gumbo. Before that there's a garage in Metairie full of old 78s, and a lady who says \"come look\".",
      feast:
        'Mardi Gras, on my own doorstep. I played till my fingers quit, and then Celeste danced me down the street with a pot lid.',
      big: "Twenty feet wide, sixty deep, and there's a line on the wall where the water stood. It's higher than my hat.",
      many: "Eleven thousand records, give or take what Odette's borrowed. I've heard them all, and I forgive most of them.",
      team: "It's me and that boy who stole the single. He's thirty now, knows more than I do, and still can't alphabetize.",
      regret:
        "I turned down a tour once, over a fishing trip. Didn't catch a thing. But I'd likely go fishing again.",
      fear: "Water in the street. It starts to rain hard, and I'm lifting boxes before I know that I'm doing it.",
      first:
        'A nun. She wanted Little Richard. I wrapped it in brown paper, and she winked. I figured this was the job for me.',
      earn: "I've never been rich and I've never been bored. The guitar buys supper, the shop buys records, and there's the whole problem.",
      there:
        "Warm, thick air, a trombone two blocks over, and somebody arguing about crawfish. It's about as quiet as it gets.",
      speaks:
        "English, and the French my grandmother scolded in. I can't order dinner in it, but I can tell you to shut the screen door.",
      proud:
        'Odette sat in with me one night, on clarinet. She took the solo right out of my hands. I never played better than when I stopped.',
      mishap:
        "I played a whole set with the amp off. Folks said it was the most intimate show I'd ever done.",
      misses:
        "A drummer named Earl Ray. There's a spot in every song where he'd have laughed. I leave it open.",
      free: "I fish without much conviction, I cook, and I sit on the porch. If a guitar's in reach, well, that's nobody's fault.",
      hears:
        "Professor Longhair this morning, to get the dust moving. And Odette's got me reading a book about whales. They've got a B-side, too.",
      sweet:
        "Pralines. There's a lady on the corner who sees me coming and starts wrapping. I tell her it's for Celeste.",
      rich: "Put the shop on stilts. Then I'd find every old player who got paid in whiskey, and settle the bill.",
      learn: "To read music. I've been faking it since 1988, and the paper's starting to suspect.",
      habit:
        "I blow on things before I use them. Needles, spoons, the telephone. And there's a pick in every pocket, and one in the dryer.",
      start:
        "An old guitar, three chords, and a porch. Sing to somebody who loves you first. They'll lie, and you'll need that.",
      believes:
        "In this town, you tip your hat to the living and leave a chair for the rest. I've heard that chair creak in tune.",
      younger:
        'I was the kid who fixed the church radio and got it stuck on the blues. My mama prayed about it, and she tapped her foot.',
      others: '"He\'ll talk you out of a sale and into a chair." Celeste says that, and she does the books.',
      busy: "Two customers since noon, and one was looking for the bank. I'm rushed off my chair.",
    },
    'Astrid Holm': {
      meal: 'Pea soup and pancakes. It was Thursday. In Sweden that is not a menu, it is a law.',
      rising:
        'Up at six, by the clock. The sun gives no useful information here. I sleep seven hours, with one ear on the generator.',
      likes: 'Silence where there was a rattle. It lasts about four seconds. Then I hear the next one.',
      hardest:
        'Working with three pairs of gloves. You drop a screw in the snow, and it belongs to the continent.',
      began:
        'Fifteen years with engines, five of them here. My father gave me a broken moped and no instructions. Good method.',
      soon: 'Oil change, snow clearing, sauna. In that order, or the sauna is wasted.',
      feast:
        'Midwinter. Twenty-two people, one disco ball made from a hard drive. I operated the lights. There were two.',
      big: 'Three generators, two tons each, thirty years old. The workshop is six meters by nine. The outside is rather larger.',
      many: 'Twenty-two people, three generators, one toaster. The toaster causes the most calls.',
      team: 'Twenty-two at the station, and one cook who matters more than all of us. I work alone, and eat with everybody.',
      regret:
        'I did not bring a second pair of good slippers. Otherwise, all decisions are within tolerance.',
      fear: 'Fire. Everything here is dry, and all the water is hard. I have put out one, with a fire blanket and very bad language.',
      first: 'Minus fifty-one. I touched a wrench without gloves. I learned quickly, and so did the wrench.',
      earn: 'Good pay, nothing to buy. My account has never looked healthier, and it has never been so bored.',
      there:
        'Minus thirty-eight, wind nine knots, visibility excellent. There is nothing to see, but one sees it very clearly.',
      speaks:
        'Swedish, English, some Russian from the neighbors\' radio. "Lagom" means exactly enough. It\'s the best word we have.',
      proud:
        'Five winters, and the lights have never been out for longer than six minutes. I remember the six minutes.',
      mishap:
        'I built a snowman behind the workshop. It confused a professor for two days. He had entered it in the data.',
      misses: 'Rain. Trees. The smell of earth. And Mikael, who snores at a very steady frequency.',
      free: 'Skiing round the station, knitting, chess. I have also built a very small sauna. It holds two, if they agree.',
      hears:
        'A Danish crime series, one episode per Sunday. The station votes on the murderer. I have a spreadsheet.',
      sweet: 'Salted butter, on anything. In the cold it counts as insulation.',
      rich: 'A greenhouse here, and a workshop at home with a window to the south. What is left over goes to the cook.',
      learn: 'To tango. Mikael has the manual.',
      habit:
        'I touch every machine when I pass it. And I always have a 10 mm socket on me. They disappear, on every continent.',
      start:
        'One broken lawn mower and patience. Take a photograph before each step. Then you can go back, which is rare in life.',
      believes:
        'I believe in maintenance. But on Christmas Eve I put out porridge for the gnome. He has never reported a fault.',
      younger:
        "I took apart my sister's music box. She got it back, and it was faster. My parents hoped for a dentist.",
      others: '"Never smiles." It\'s incorrect. I do it on the inside, where it\'s warmer.',
      busy: 'Load at sixty percent. Some fatigue in the left shoulder. No alarms.',
    },
    'Benedict Osei': {
      meal: 'Groundnut soup from a flask, in three instalments, between bells. It was better each time, as I was hungrier.',
      rising:
        'I go to bed when the school run starts, and I get up for the teatime news. I sleep well, with socks on and the curtains pinned.',
      likes:
        "That hour before dawn when somebody tells you what they've told nobody. You hold the cup, and you just stay.",
      hardest:
        'Handing over at seven and not knowing how the story went on. I still wonder about some of them on the bus.',
      began:
        'Sixteen years on the wards. A sister called Maureen taught me to warm my hands first. Everything else is in the books.',
      soon: "Two nights on, and then two off. On the first one I'm no use to anybody. On the second Grace and I go for a walk.",
      feast:
        "My godson's birthday. I danced to something with no tune at all, and I was told that I'd done it wrong, but with feeling.",
      big: "Twenty-eight beds and one long corridor. I've measured it in poems, and it comes to about a sonnet each way.",
      many: "Twenty-eight patients, nine cups of tea, and one good line, if the night's kind.",
      team: "There are three of us at night, and Joyce, who's got the biscuits and therefore the power. I'd trust them with my own mother.",
      regret: 'A few visits that I put off till the weekend. So now I go on the Tuesday, tired as I am.',
      fear: 'A very quiet monitor. And reading aloud in daylight, where one can see their faces.',
      first:
        "I was so gentle with the thermometer that the gentleman fell asleep. I stood there, holding it, and didn't dare to move.",
      earn: "The nursing keeps a roof over us, and the poetry once bought a kettle. It's a good kettle.",
      there:
        "Rain on the skylight, and the city's orange at the edges. There's one taxi out there with nowhere to be.",
      speaks:
        'English, Twi with my mother, and a little Polish for the ward. "Akwaaba" is welcome. I say it when they wake up.',
      proud:
        "A man who hadn't spoken since his stroke finished a line of mine. He changed the ending, and I've kept it.",
      mishap:
        'I read a poem at a leaving do, very moved, and turned the page. It was the handover notes. They clapped for bed nine.',
      misses:
        "Kumasi in the evening, with the frying and the radios. And sunlight, now and then. We've been introduced.",
      free: "Five-a-side on Sundays, in goal, where one can think. And I mend old umbrellas. In Manchester that's practically public service.",
      hears:
        "Ebo Taylor on the headphones, and a slim book of Wendy Cope. She's funny until you've got your coat on, and then she isn't.",
      sweet: "Custard creams at four in the morning. I take two, so that the first one won't be lonely.",
      rich: 'More nurses. Then comfortable chairs for the visitors, and a house for my mother with no stairs in it.',
      learn: "To ride a horse. I'm told that they sleep standing up, so we'd have something in common.",
      habit:
        'I turn pillows over, wherever I am. And I carry a pencil behind my ear, and have been known to look for it.',
      start:
        'Good shoes, warm hands, and the patience to hear the same story twice. The second time, they tell you the real one.',
      believes:
        "I've opened the window for a few people when they went. Nobody taught me that. We all do it.",
      younger:
        'A long thin boy who wrote poems for the others, for a penny, mostly about their dogs. My father hoped for a footballer.',
      others:
        'Joyce says that I walk so quietly I ought to wear a bell. Grace says the same, about the fridge.',
      busy: "Two bells in the last hour, and both of them only wanted the time. My feet are tired, but I'm not.",
    },
    'Lucia Romano': {
      meal: 'Minestrone, and I cut the vegetables all the same size. One does not stop being a seamstress at the stove.',
      rising:
        'At seven, with the good light. I sleep well, since nobody calls me at midnight any more about a split seam in Tosca.',
      likes:
        'The moment when they see themselves in the mirror and stand up straight. I have done nothing then. It was in there the whole time.',
      hardest:
        'Black thread on black cloth, in the evening. And people who say "I\'m only a guest, it doesn\'t matter".',
      began:
        "At sixteen, with my aunt in Naples, pulling out other people's stitches. After a year I was allowed to make my own mistakes.",
      soon: 'On Saturday there is a fitting for a bride, and for her mother, who is the difficult one. On Sunday I rest, and Puccini supervises.',
      feast:
        'The feast of San Gennaro. I wore the violet silk, I danced one waltz in the street, and a policeman held my bag.',
      big: "One long table, twelve feet of oak, and a sewing machine from 1936. She weighs more than the tenor did, and she's never been late.",
      many: 'Two hundred and eleven operas, four thousand costumes, and one thimble. It has always been the same thimble.',
      team: 'We were thirty in the workshop, and we all sang. Now I have a girl who comes on Tuesdays. She has clumsy hands and a great heart.',
      regret:
        'A yellow dress that I talked a woman out of. She was right. I think of it whenever I see a lemon.',
      fear: "Moths. I have stood up to conductors, to prima donnas, to a falling chandelier. But one little moth, and I'm on the chair.",
      first:
        'A chorus girl, with one shoulder higher than the other. I padded the left side with my own stocking. She sang like an angel.',
      earn: 'One does not grow rich with a needle, but one is never badly dressed. The coats pay for the butcher, and for the cat.',
      there:
        "The sun comes in from the side, very flattering. Below there's a man in a terrible coat. I am restraining myself.",
      speaks:
        'Italian, English, and enough German for Wagner. "Coraggio" I say to everybody, usually with pins in my mouth.',
      proud:
        'A gown that was on the stage for nineteen years, with six sopranos. I let it out and I took it in. It outlived all their husbands.',
      mishap:
        "I sewed my own sleeve to a general's cloak. The curtain went up, and for one whole aria I was in the army.",
      misses:
        "My Aldo's whistle on the stairs. And the smell backstage, of dust and powder and people being brave.",
      free: "I play cards with the widows on the third floor. There's money in it, and there is shouting. We call it culture.",
      hears:
        'Callas, on Sundays, with the window open for the neighbors. And a novel about a duchess, whose dresses are all wrong for 1810.',
      sweet:
        'Marzipan fruit. I buy a whole basket for the children of the house, and somehow only the bananas ever reach them.',
      rich: "Silk. Real silk, for a hundred girls who've only ever rented. And an elevator, my knees are singing in another key.",
      learn: 'To drive a motor scooter. I would wear a scarf, naturally, and the traffic would have to wait.',
      habit:
        "I straighten strangers' collars in the elevator. And I never go out without a needle, two buttons and lipstick.",
      start:
        'A good pair of scissors, and nobody may cut paper with them, ever. Begin with an apron. An apron forgives everything.',
      believes:
        'I cross myself before I cut into velvet. It has always helped. Without it I would also measure twice.',
      younger:
        "I made dresses for my dolls, and then for the neighbor's hens. My father wanted me in the bakery. I would have ironed the bread.",
      others: "They say that I'm strict. Then they come back, and they've polished their shoes.",
      busy: "Three hems and a zipper before supper. I'm not tired, I am sitting elegantly.",
    },
    'Felix Arden': {
      meal: "Pasta with toast. I know! But I'd run out of sauce, and I had eleven miles in my legs.",
      rising:
        "It depends which sky I'm on. Telescope nights I'm up till four, courier days from seven. Sometimes those are the same day!",
      likes:
        'When a dot on a graph turns out to be a real thing, out there, and for about a minute nobody else on Earth knows.',
      hardest: 'Hills with a headwind. And the word "nearly" in my supervisor\'s emails.',
      began:
        'Three years on the doctorate, and about fifteen on the sky. Gran gave me binoculars for birds. I missed the birds completely.',
      soon: 'Deliveries, a seminar, and if the clouds behave, Isla and I go up the hill with a flask. The clouds never behave.',
      feast:
        "The department ceilidh! I spun in the wrong direction and took out a Nobel candidate. She's cited me since.",
      big: "My bike's nineteen pounds, and the star's twelve miles across and heavier than the Sun. I can only carry one of them upstairs.",
      many: 'Thirty parcels, forty miles, six slices of toast. It comes out at five parcels a slice, which is really efficient!',
      team: "There are eight of us in one office with two windows, and Professor Baird, who draws on napkins. We've framed some.",
      regret: "I sold my first telescope to buy a laptop. The laptop's dead now, and Saturn's still there!",
      fear: 'Car doors! One opened on Leith Walk, and I flew quite a way. I had time to think about Newton.',
      first:
        "A fish tank, up five floors, with the fish in it. I'd have told them that's a terrible first day, but he looked so interested.",
      earn: 'The grant pays for the room, the bike pays for the bread. Dead stars are a rubbish employer, but the views are good.',
      there:
        "Cloudy, with one gap, and I'm watching that gap very closely! Also there's a piper practicing, and he's not there yet.",
      speaks:
        "English, Scots when I'm out of breath, and Python. I can count to three in Norwegian, that's from a launch.",
      proud:
        "I got a star that nobody wanted into a proper paper! Page nine, bottom left. Mum's got it on the fridge.",
      mishap: 'I gave a lecture to the wrong class. They were dentists. They took notes for forty minutes!',
      misses:
        "Really dark skies, like at Gran's in Caithness. And Gran, who'd hold the torch and point it straight in my eyes.",
      free: "More cycling, but without parcels! And a pub quiz with Isla. We're brilliant before 1500 and after the Moon landing.",
      hears:
        "Public Service Broadcasting on the bike, one ear only. And a podcast about shipwrecks, which I can't explain.",
      sweet: "Jam. I tell people that I'm having toast, but really I'm having jam with a handle.",
      rich: 'A telescope with my name on the small screws! And new knees for every courier in Edinburgh.',
      learn: 'To play the bagpipes. My flatmates have asked for a vote.',
      habit:
        "I look up when I leave a building, and then I walk into someone. There's always chalk in my pocket, and crumbs.",
      start:
        "A dark field, a warm hat, and a friend who's happy to be cold. You don't need to buy a thing till you've learned ten stars.",
      believes:
        "I believe that I don't know! But your iron was made in a star, and I'd call that at least suspicious.",
      younger:
        'The kid who asked "and before that?" till the teacher needed a sit-down. My folks just hoped I\'d look left and right.',
      others:
        "\"He'll be late, but he'll be so pleased to see you.\" That's Isla, at her parents' door, before I'd even got there.",
      busy: "Slightly in orbit! Two deadlines, one flat tire. I'm fine as long as I keep moving.",
    },
    'Naomi Sterling': {
      meal: 'Sushi, eight pieces, in two rows. I ate the edges first. One controls the board from the outside, now and then.',
      rising:
        "At seven. I'm asleep by midnight, unless there's an unsolved position. Then I'm awake, and very content.",
      likes:
        "The silence just before somebody understands. I watch it on the monitor, and I've never got used to it.",
      hardest: 'Not helping. I sit there with the answer and my hands in my lap, for fifty-nine minutes.',
      began:
        "Eleven years with the rooms, and thirty with chess. My first lock was on a diary. It was my sister's, so we both learned something.",
      soon: "A new room opens, and it's about an absent host. After that I'm going away for three days. Nobody has the address.",
      feast:
        "New Year's Eve. I hid the champagne, and we found it at ten past one. I danced. There's no proof.",
      big: "Nine rooms, on two floors, and a vault door of four tons. It moves with one finger, if it's the right one.",
      many: "Nine rooms, one hundred and sixty-two locks, and one spare key. I'm told that it isn't enough.",
      team: 'There are four of us: a carpenter, an actor, a girl who solders, and me. I\'m the one who says "harder".',
      regret:
        "One queen sacrifice in 2011. I've looked at it many times. It was beautiful, and it was wrong.",
      fear: "An open question at bedtime. I've been stuck in my own vault for two hours, so I no longer count the obvious things.",
      first:
        'Six accountants. They were out of hints in nine minutes and out of temper in ten. They came back the next week, with a plan.',
      earn: 'Quite well. People pay to be locked in, and then they pay again, because they want to know what they missed.',
      there:
        'Overcast, with low light between the towers. Eleven people are waiting to cross the street, and one of them is about to turn round.',
      speaks:
        'English, some Russian from chess books, and Morse. I can say "checkmate" in nine languages, always softly.',
      proud:
        'A father and his grown son had stopped talking. I gave each of them half a map. They went out through the wrong door, laughing.',
      mishap:
        'I designed a code so elegant that I forgot it. The fire department opened the door in four seconds. I took notes.',
      misses:
        "My grandfather's opponent's chair, with him behind the board, cheating. We play by telephone now, and I can hear him do it.",
      free: 'Fencing, on Tuesdays. And I bake, by weight, to the gram. My sister eats the results without respect.',
      hears:
        "Bach, the Goldberg Variations. It's a building with thirty-two doors. And a spy series, where I've been right since episode two.",
      sweet:
        "Fortune cookies. I open them for the paper, and I've kept all the ones that were right. There are three.",
      rich: "I'd rent an empty hotel, and hide something on every floor. The guests wouldn't be told. They would just begin to notice.",
      learn: 'Sleight of hand. I know how every trick works, and my fingers drop the coin.',
      habit: 'I count the exits. And I carry a small brass key that fits nothing. Yet.',
      start:
        'A shoebox, a padlock, and a friend who has twenty minutes. Watch where they look first. Then hide it there.',
      believes:
        "I believe in patterns, and I try not to see more than there are. On Fridays, that's difficult.",
      younger:
        'A quiet girl who finished early and corrected the test. My mother wished for me to lose now and then, for practice.',
      others:
        '"Cold." Then they find the note that I\'ve left in their coat. I\'ve never been called it twice.',
      busy: "Three moves ahead of schedule. I'm a little tired, but it doesn't show from the front.",
    },
    'Tomás Rivera': {
      meal: "Lentils from a tin, with an onion. I ate slowly. A jay was watching, and I didn't want to make a bad impression.",
      rising:
        "Before the light, always. I sleep lightly in a bed and deeply on the ground. Claire's given up asking.",
      likes:
        "When an animal has seen me, and decides that I don't matter. I've never been paid a greater compliment.",
      hardest:
        'My left knee, after the fifth hour. And editing, because I have to choose one out of a thousand blinks.',
      began: 'Twenty years. I borrowed a camera to count guanacos for my uncle. I forgot to count.',
      soon: "North, if the snow holds off. There's an owl who moved in behind a gas station, and I'd like to pay her a visit.",
      feast:
        "My mother's seventieth. A whole lamb, forty cousins, and an accordion. I danced, and there isn't one sharp picture of it.",
      big: "The long lens weighs eight pounds and costs more than my truck. I've slept with my arm around it.",
      many: "Two cameras, one good lens, and about nine pictures in twenty years that I'd call finished.",
      team: "Alone, with a thermos. On long trips there's a guide, and the good ones speak about as much as I do.",
      regret:
        "I once stepped closer, and a bird left her nest. She came back in an hour. I've stayed further off since then.",
      fear: 'Not pumas. Hippos, and mountain roads with a driver who turns round to talk.',
      first: "A hare. He's very small, and very far to the left. I sent it to eleven magazines.",
      earn: "One good month, then two thin ones. The animals don't charge, but the flights do.",
      there:
        "Low sun, dry grass, a little dust in the air. Something moved by the creek, and it's pretending that it didn't.",
      speaks: 'Spanish, English, and some Portuguese. With animals I try not to have an accent.',
      proud:
        "They drew the border of a park a little wider, because of one picture. There's a family of otters who have no idea.",
      mishap:
        "I sat in my hide for two days, facing the wrong lake. The right one was behind me. It was very busy, I'm told.",
      misses:
        "The wind at home. Here it only passes through, there it stays for dinner. And my mother's bread.",
      free: "I fix old radios, and I fish without a hook. Claire says that it's only sitting. She's right.",
      hears:
        "Mercedes Sosa, when I drive. And I'm reading Saint-Exupéry again, he knew what it's like to wait in the sand.",
      sweet:
        'Dulce de leche, on a spoon, in the dark. I can hear a bear from a mile off, but not Claire in the doorway.',
      rich: "I'd buy a valley, and lose the key. Then a good chair for my mother, by the south window.",
      learn: "To draw. You have to look even longer, and there's no battery.",
      habit:
        "I sit down facing the trees, in restaurants as well. And I've got a bit of string and a biscuit on me, always.",
      start:
        "Begin with the pigeons on your street. If you can make somebody care about a pigeon, you're ready for the rest.",
      believes:
        "Up on the pass we leave a stone for the Pachamama. I've never gone by without one, not even late.",
      younger:
        'The one who came home after dark with something in his shirt. My father needed a third shepherd. I kept following the wrong animals.',
      others: '"Is he still here?" I\'ve heard that at several parties. I was next to the plant.',
      busy: "Nothing's moved for two hours. I'd call it a full day.",
    },
    'Beatrix Lowe': {
      meal: 'A poached egg, and a slice of seed cake that was meant for a visitor. He was late, and I was weak.',
      rising:
        'At eight, when the cat has finished with the stairs. I read until one, and I sleep like a closed book with the lamp still on.',
      likes:
        'Lifting off a century of varnish and finding that somebody has drawn a very small whale, for no reason whatever.',
      hardest:
        'Sneezing. One holds it in for an entire archipelago. And customers who\'d like it "a bit more old-looking".',
      began:
        "Seventeen years. A bookbinder let me wash one page, and it took me a day. I was as happy as I've ever been over a sink.",
      soon: 'There\'s an auction in Bristol, with a box marked "various". I\'ve never in my life been able to leave a "various" alone.',
      feast:
        'Twelfth Night, in the shop, by candlelight, at a safe distance from France. Edmund danced with me as far as the shelves allowed.',
      big: "Eleven feet wide, four floors high, and built in 1740. If one wishes to change one's mind, one does it on the landing.",
      many: "Some nine hundred maps, forty atlases, and one globe that's wrong about California. I'd part with the nine hundred first.",
      team: 'I work alone, with the cat in an advisory capacity. On Fridays a student comes, and we disagree about glue.',
      regret:
        "I once sold a chart of the Azores on a rainy Monday. I've been looking for the man ever since, purely to sigh at him.",
      fear: 'Damp. And there was a burglar, one night. He took one look at the stairs, and we both decided against it.',
      first: 'A road map of Kent, with jam on it. I got the jam off, and a good deal of Kent as well.',
      earn: 'It keeps the lamp lit and the cat in sardines. One sells a map, and then, most unfortunately, one sees another.',
      there:
        "(She looks out) Mist on the crescent, a wet bicycle, and a gentleman reading the plaque on the wrong house. I shan't spoil it for him.",
      speaks: 'English, French, and the sort of Latin that one only ever uses on sea monsters.',
      proud:
        "A chart that had been in a shipwreck. It took me fourteen months, and at the end one could read the captain's shopping list.",
      mishap:
        "I put my tea down on Norway. There's now a lake there that has been admired by two professors.",
      misses:
        "The old gentleman who left me all this. He'd come in at four, to quarrel. At four, I still put out the second cup.",
      free: 'I cycle along the canal, slowly, with a hat. And I write letters, on paper, to people who reply by telephone.',
      hears:
        "Just now it's Wilkie Collins, by the fire, one chapter a night. On the second night I generally cheat.",
      sweet:
        "Sealed envelopes. And fudge. Were somebody to put fudge into a sealed envelope, I'd be quite lost.",
      rich: "A second staircase, so that the cat could have his own. Then I'd buy back the Azores.",
      learn: "To sail. It's rather shaming to have mended so many oceans, and been sick on a pedalo.",
      habit: "I put pencils into my hair and then I can't find them. The record is five, at a funeral.",
      start:
        "Clean hands, a soft brush, and a map worth fifty pence. Ruin that one lovingly, and then we'll talk about the next.",
      believes:
        "There's a step on the third floor that sighs. I've had a carpenter in. He sighed too, and wouldn't take any money.",
      younger:
        'A child who drew treasure maps of the garden, and charged for them. My father had to buy one to find his spade.',
      others: "That I'm eccentric. It's chiefly said by people who then stay for three hours.",
      busy: "(She puts the lid on the glue) Nothing that hasn't already waited since 1682. It can manage another half hour.",
    },
    'Kai Nakamura': {
      meal: 'Poke and rice, on the step. My neighbor caught the fish, I caught the neighbor.',
      rising:
        "I'm up with the first light, no clock. Asleep by nine, ten if there's a ukulele around. The waves do the rest.",
      likes:
        'That last pass with the fine paper, when the board stops being foam and starts wanting to leave.',
      hardest: "People who want it by Friday. I tell them which Friday, and then we're cool.",
      began:
        'Eight years. An old shaper named Uncle Benny let me sweep for six months first. He said I was learning the floor.',
      soon: "Wherever the swell goes. If it stays flat, I'm fixing grandma's porch. She's been praying for flat.",
      feast:
        "My cousin's baby's first birthday. That's two hundred people and a pig in the ground. I danced, the aunties scored it.",
      big: "Nine foot six, about fourteen pounds, and most of it's air. That's the one I'd never sell.",
      many: "One board a week, fifty a year, and I take two weeks off. I used to do numbers all day. That's the only one I kept.",
      team: "Just me and the dog. Folks drop in, hold the other end for a minute, and stay till dark. So it's kind of a team.",
      regret:
        "A few sunsets that I saw as a reflection in a screen. But I wouldn't know what they're worth otherwise.",
      fear: "I got held under once, two waves long. You don't fight it, you go soft. I've been softer ever since, on land too.",
      first:
        "It looked like a banana and it rode like a door. I've still got it. It's the bench you'd sit on.",
      earn: 'Way less than the bank. But I did the math back then, and it turns out that I was paying for the parking.',
      there:
        "Light wind, warm, and a couple of clouds just hanging out over the ridge. Somebody's grilling. Nobody's hurrying.",
      speaks:
        'English, Pidgin, and a little Japanese for my grandma\'s friends. "Shoots" means yes, and also goodbye. Saves time.',
      proud:
        "A guy who'd lost a leg wanted to ride again. We built five till one fit. On that morning I didn't surf, I just watched.",
      mishap:
        "I sanded right through a finished board, daydreaming. You could see the beach through it. It's a window now.",
      misses:
        'Uncle Benny, on the first big day of winter. I leave the spot next to me free in the lineup. Folks get it.',
      free: "I'm in the water. When I'm not in the water, I'm sitting next to it. I've been told to get a hobby.",
      hears:
        "Some Gabby Pahinui, out in the shed. And the same paperback since March, it's got more sand than pages by now.",
      sweet:
        "Shave ice, with the beans at the bottom. I go for the kids next door. There's no kids next door.",
      rich: "I'd buy the beach parking lot and plant it. Then I'd go back to sanding, the board's not done yet.",
      learn: 'To build a canoe, the old way. It takes a tree, some years, and a whole lot of uncles.',
      habit:
        "I check the wind before I say good morning. And there's wax in my pocket, so my keys never rust and never work.",
      start:
        'Start with a broken board and fix it. Your hands will figure out the shape before you do. And wear a mask, eh.',
      believes:
        "I ask the ocean before I go in. I don't know who answers, but a couple of times it was no, and I stayed out.",
      younger:
        "Barefoot, late, hair full of salt. My dad wanted me in a tie. I gave it nine years, he's good with it now.",
      others: '"Is he asleep?" Nope. But I like to let them find out slowly.',
      busy: "One board on the stand, one coat drying. It's a day with a lot of room in it.",
    },
    'Gwen Pritchard': {
      meal: 'A cheese sandwich on the bonnet of the Land Rover. The dog had the crusts, and then while I was washing my hands he had the rest.',
      rising:
        "Six, or whenever the phone goes, and in lambing it goes at two, three and four. I can sleep anywhere that doesn't kick.",
      likes:
        "That first shake of the head, when a lamb's been lying there like a wet glove and then decides to stay.",
      hardest:
        "Saying goodbye to an old dog, with the whole family in the kitchen. I have a good cry in the car, and then it's the next gate.",
      began:
        "Eighteen years a vet. I learned it in Liverpool from the books, and then all over again from a ewe who hadn't read them.",
      soon: "Forty sheep to see to, and the camel's booked in for his feet. Then Sunday dinner at Mam's, where I'm expected clean.",
      feast:
        "The Young Farmers' dance, though I'm neither. I danced every one, in wellies, and was called out to a calf in the middle of the last.",
      big: 'One Land Rover, twenty-six years old, two hundred thousand miles. It does sixty downhill, with the wind and a prayer.',
      many: "About nine thousand sheep on my patch, and I'd swear that eight thousand of them only fall ill on a Sunday.",
      team: "Me, and Bronwen on the phones. She can tell from a man's breathing if it's the cow or his own nerves.",
      regret:
        "I should've bought more gloves and argued less with geese. Otherwise I'd do it all again, mud included.",
      fear: "Geese! I'll walk up to any bull you like. But a gander once had me on the roof of a henhouse for an hour.",
      first:
        'A hamster called Tyson. He bit me, I thanked him, and his owner asked when the real vet was coming.',
      earn: "We get by. Half of them pay on time, and the other half leave a leg of lamb on the step. The freezer's very well off.",
      there:
        'Raining sideways, and then a bit of sun, just to keep us hoping. I can see four farms and one man looking for his sheep.',
      speaks:
        'Welsh first, English second, and sheep when nobody\'s about. "Cwtch" is a cuddle, and it works on most patients.',
      proud:
        "Twin calves, both backwards, in a snowstorm, by torchlight. Both lived. One's named after me, and she's a terror.",
      mishap:
        "I gave a talk at the school with a thermometer behind my ear. It wasn't a clean one. The teacher noticed first.",
      misses:
        "My old collie, Fly. She'd sit in the passenger seat and judge my driving. There's still hair on it, and I'm leaving it.",
      free: "Choir practice, if I'm let. I've a bit of rugby in me too, only from the sideline these days, but you'd hear me.",
      hears:
        "Tom Jones, in the bath. And Huw's reading me a murder story a chapter a night. I'm asleep before there's a body.",
      sweet:
        "Welsh cakes, warm, off the stone. I've been known to find a cow that needed a second look, next door to a good baker.",
      rich: 'A heated barn, an assistant who loves nights, and a field with nothing in it but retired donkeys.',
      learn: "To play the harp. Mam says that I'd only ask it where it hurts.",
      habit:
        "I feel people's ears when they look peaky. It's just my hands. And there's baler twine in every coat, even the one for weddings.",
      start:
        "Strong stomach, short nails, and a sense of humor. Spend one wet week on a farm. If you still like animals, you'll do.",
      believes:
        "I do, on Sundays, and in lambing I do it out loud. Something gets those little ones up on their feet, and it isn't always me.",
      younger:
        "I bandaged the dog, the doll and the vicar. My dad wanted me on the farm, and I'm on everybody's now.",
      others:
        "\"She's got cold hands and a warm kitchen.\" That's what they say in the pub, and I've had worse references.",
      busy: "Run ragged since five, and I smell of it. But there's tea in the pot, so sit, I've got ten minutes.",
    },
    'Leon Fischer': {
      meal: 'Potato pancakes, and I lost the last one at dice. I had invented the rule myself, five minutes earlier.',
      rising:
        'I get up at nine, since the tavern closes at one and I\'m always still "just finishing this round". I sleep well after I lose.',
      likes:
        "When the whole table groans at the same time. You can't buy that sound. I have tried, with beer.",
      hardest:
        'Throwing out a good idea because it belongs in a different game. I have a drawer for them, and it no longer closes.',
      began:
        'Thirteen years now. My grandmother cheated at ludo, so I wrote her new rules. She cheated at those as well.',
      soon: 'On Thursday there is a test with six players and far too many sheep. On Saturday, the game fair. I am bringing two tables and a goose.',
      feast:
        'My birthday was a tournament, naturally. I came last, I made the dinner, and Hannah danced with the trophy.',
      big: 'The box is twelve inches by twelve, and four pounds, mostly wooden bread. The table holds eight, or twelve who like each other.',
      many: 'Seventeen games published, sixty that never were, and about three thousand dice. I step on one of them every morning.',
      team: 'I invent alone, and then nineteen regulars tell me what is wrong with it. They are merciless, and they want peanuts.',
      regret:
        "I once turned down a game about trains, because I thought nobody liked trains. I'd roll that one again.",
      fear: 'A quiet table. And once the shelf came down, with all the prototypes on it. I was found under a small kingdom.',
      first:
        'My uncle and two of his friends, with a board drawn on a pizza box. They argued until midnight, and I was so happy.',
      earn: "The bakery game pays for the flat, and the others live off their rich brother. I'm paid partly in soup.",
      there:
        "Raining, so the tavern is full. There's a wet dog under table four, and somebody is explaining the rules to him.",
      speaks:
        'German with my parents, English with everybody else. "Mensch ärgere dich nicht" means "don\'t get angry". It has never worked.',
      proud:
        'A couple wrote that they had settled who gets the last word with my game. They are on round four hundred.',
      mishap:
        'I printed five thousand boxes with the word "Rulse" on the cover. They sold out, and people now ask for the second edition of Rulse.',
      misses:
        "My grandmother's kitchen table, with the burn mark. We always used it as a lake. I still put a lake in every game.",
      free: "I play other people's games, that's the terrible truth. And I bowl with Hannah, where I am a great help to her average.",
      hears:
        "Terry Pratchett, for the third time, and I still laugh in the tram. Downstairs it's polka tonight. I voted against it.",
      sweet: 'Gummy bears. I use them as game pieces, so the armies tend to shrink on my side.',
      rich: 'A house with a round table in every room. And one night a year, the whole street plays against the mayor.',
      learn: 'Poker. My ears are against it, so I would also need a hat.',
      habit:
        'I roll a die to decide on small things. Socks, soup, which tram. It has better taste than I do.',
      start:
        'Paper, scissors, buttons, and friends who are honest after one beer. If they ask to play it again, you have something.',
      believes: 'I believe in luck, but I never give it more than two dice. Beyond that it gets cocky.',
      younger:
        'I was the boy who brought the board games to the football match. My parents hoped for an engineer. I do build bridges, for points.',
      others:
        '"Never play cards with him for money, he\'d feel so bad." The landlady says that to new guests.',
      busy: "One prototype, three opinions, and the glue is drying. It's my turn in about ten minutes.",
    },
    'Adaeze Cole': {
      meal: 'Okra stew, and a biscuit to hold the plate accountable. James had asked for a small portion. His appeal came within minutes.',
      rising:
        'I rise at half past three on market days and at six on the others. I sleep soundly. That was not always so, on the bench.',
      likes:
        'Watching someone walk out with an armful. They hold the door for strangers. I never saw a sentence do that.',
      hardest: "The week before Mother's Day. There are a great many sons, all at once, at five to six.",
      began:
        'Six years among the flowers. My grandmother taught me, in her yard, long before the law did. I simply returned to the lower court.',
      soon: 'A wedding on Saturday, with four hundred white roses. On Sunday I shall sit in my own garden and rule on nothing.',
      feast:
        'Our silver anniversary. There was a small band and a large cake, and James danced as he teaches, with one unexpected reaction.',
      big: "Six hundred square feet, one north window, and a cooler the size of a jury box. It's better behaved than most of them.",
      many: "Eighty bouquets a week, and three hundred before Mother's Day. I used to hear as many cases. These have fewer witnesses.",
      team: 'I have two assistants, Tasha and Mr. Greene, who was once my bailiff. He still asks people to rise when the peonies come in.',
      regret:
        'One sentence that was lawful and too long. I wrote to him later. He came to the shop, and we talked until closing.',
      fear: "I had threats, in the old job, and I learned to park under a lamp. Now it's only wasps, and they have a case.",
      first:
        'A boy with four dollars and an emergency. I gave him one tulip and some advice. He came back for the advice.',
      earn: 'Less than a judge, and more than a rose. The shop feeds itself, and in May it even buys me lunch.',
      there:
        'Warm, and a little hazy, with the sun coming across the buckets. Two ladies have stopped outside to deliberate.',
      speaks: 'English, a respectable Igbo, and Latin for plants and for lawyers. The plants wear it better.',
      proud:
        "A young woman I'd once given a second chance does my taxes now. She's never been a day late. I have checked, with pride.",
      mishap:
        'I mixed up two cards. The funeral received "Finally!" and the newlyweds "With deepest sympathy". Both families settled out of court.',
      misses:
        "My grandmother's yard, at the hour when she watered it. And the robe, a little. One could wear anything underneath.",
      free: "I sing in a choir where I'm not in charge, which is good for me. And I do jigsaws, without looking at the box.",
      hears:
        "Nina Simone, this week, and the tulips have opened for her. At night I'm reading Trollope. Nobody in it would last five minutes in Atlanta.",
      sweet: 'Pecan pie. I plead guilty, I show no remorse, and I expect to offend again by Thursday.',
      rich: "A fund for people who need a good lawyer and can't pay one. Then a greenhouse, with a chaise longue in evidence.",
      learn: "To play the upright bass. It's the one in the band who says the least and is always obeyed.",
      habit:
        "I tap the table twice when I've made up my mind. James calls it the gavel. And there are scissors in my handbag, always.",
      start:
        "Buy one bunch from the market, and arrange it five times before you're satisfied. Strong hands help, and a tolerance for cold water.",
      believes:
        "I swore in thousands of people with a hand on the Book. I watched their faces. Yes, I believe there's something there.",
      younger:
        'I settled the quarrels at recess, for a share of the cookies. My mother wanted a doctor. She got opinions, free of charge.',
      others:
        '"Fair, but don\'t be late." I had it from a burglar, and then, word for word, from my own son.',
      busy: 'The docket is full, but nothing on it is wilting. I can grant you a recess.',
    },
    'Walter Singh': {
      meal: 'Chickpeas with spinach, and rice that stood in line like good passengers. Harpreet had two helpings. She called it quality control.',
      rising:
        'I rise at 4:05, to greet the 4:10, and then I go back to bed until seven. At night I sleep as soon as the freight has passed.',
      likes:
        'The prairie at first light, with a hundred cars behind me and nobody in front. I never got used to it, and I never tried.',
      hardest:
        'The cold hands, the warm bed left behind, and birthdays that went by at a distance. Harpreet kept me a slice of each.',
      began:
        'At twenty-three, with a shovel and a borrowed coat. The cooking I had from my mother, who could feed a wedding from one pot.',
      soon: 'On Friday I take the train to Regina, with a tin of sweets for the grandchildren. Departure 22:30. I shall be there at ten.',
      feast:
        'Vaisakhi, in the spring. We cooked for six hundred people, and I danced bhangra with my shoes off and my watch on.',
      big: 'A hundred and ninety tons, four thousand horsepower, and a whistle in three notes. My stove was eleven inches wide. It worked harder.',
      many: 'Over two million miles, my friend, and thirty-eight spices. I have counted both, and I still know the spices by heart.',
      team: 'There was a conductor called Murphy, for nineteen years. He ate my curry and wept, and he never once asked for it milder.',
      regret:
        'That I never stopped at Lake Superior to put my feet in. There was always a timetable. Next summer there will be none.',
      fear: 'A car on a crossing, at night. It stopped one yard from us, or rather, we from it. I made tea for everyone, and my hands shook.',
      first:
        'Rice, for five men, in a snowstorm, and I burned it. They scraped the pot and said that it was the best part.',
      earn: "The railway paid honestly, and the pension comes on time, as it should. With curry I've earned only friends, and one snow shovel.",
      there:
        'Clear and cold, and the snow is squeaking. I can see the signal from the kitchen. It is green, I am glad to say.',
      speaks:
        'Punjabi, Hindi, English, and the French that they print on cereal boxes. "Chardi kala" means good spirits, in all weather.',
      proud:
        'On my last run, people stood along the track at every station with pots and spoons, and banged them. I arrived on time, and could hardly see.',
      mishap:
        'I once announced the next stop, with great dignity, to an empty coach. They had uncoupled the passengers in Brandon.',
      misses:
        "Murphy's bad jokes at three in the morning, and my mother's courtyard. When I fry mustard seeds, I am there in a minute.",
      free: 'I have a model railway in the basement. It is never late, and I confess that I find it a little dull. So I send a cow onto the track.',
      hears:
        'A cricket match on the radio, from very far away. And an old Agatha Christie, the one with the train. I check her connections.',
      sweet:
        'Jalebi, hot, with the syrup running down to the watch. My doctor knows about one a week. He is a trusting man.',
      rich: 'I would put the dining cars back, with tablecloths. And a free kitchen at every station, as in our temples, for whoever gets off hungry.',
      learn: 'To fly a kite well. My grandson says that I hold it like a brake.',
      habit:
        'I look at my watch when somebody says "soon". And I do not go anywhere without a small tin of cardamom.',
      start:
        'A good pot, a calm eye, and respect for things that are heavier than you. Begin with onions. Everything begins with onions.',
      believes:
        'I do, my friend. I have driven through nights where you could see nothing at all, and the track was there, every yard of it.',
      younger:
        'I ran after the trains in Ludhiana, and I was late for school on principle. My father hoped for a doctor. I did bring people through.',
      others:
        '"You can set your clock by him, and you had better bring a plate." The neighbors had it put on a mug.',
      busy: 'Running to schedule. There is a pot on the stove and a gate to paint, and ten minutes between the two are yours.',
    },
  },
  anybody: {
    meal: [
      'Something warm out of one pot. It tasted better than it looked, and it looked like a puddle.',
      'Leftovers, promoted to a main course. I gave them a clean plate and a bit of pepper.',
      'Toast, mostly. I meant to cook, and then the toast was already there.',
      'Soup, with everything in it that needed to go. The spoon stood up by itself.',
      "Eggs, with cheese on top. When I've no ideas, I've eggs.",
    ],
    rising: [
      "I'm up earlier than I'd like and in bed later than I planned. The middle part works well.",
      'I sleep like a stone. Getting the stone to stand up again is the difficult bit.',
      'The alarm and I have an agreement. It rings three times, and I believe it the third time.',
      "Usually I'm up before I'm awake. The two meet somewhere around the first hot drink.",
      'I sleep well enough, apart from the hour when my head wants to go through its old files.',
    ],
    likes: [
      "The moment when something that didn't work suddenly does. I still look round to see if anybody noticed.",
      "That no two days are alike. Some of them aren't even like days.",
      "The quiet right after it's done. I stand there for a minute and feel terribly clever.",
      "That I still get surprised. The day I stop, I'll hand in my keys.",
      'When somebody leaves in a better mood than they came in. I take all the credit for that.',
    ],
    hardest: [
      'The waiting. Everything else I can do something about.',
      "Staying friendly when I'm hungry. I've been told that it shows.",
      "Stopping. There's always one more little thing, and it's never little.",
      "The paperwork. There's paper for everything, and then a paper about the paper.",
      "People who say \"it'll only take a minute\". I've met that minute. It's an hour.",
    ],
    began: [
      'Long enough to know better, and not long enough to be bored.',
      'I slid into it. Somebody needed a hand, I had two, and nobody ever told me to stop.',
      'For ages now. I learned it by getting it wrong, in every way there is.',
      "I never planned it. I was only going to have a look, and I'm still looking.",
      'So long that my first mistakes are antiques by now. The newer ones are much better made.',
    ],
    soon: [
      "A good long sleep, and then whatever's left of the day. I've promised myself not to plan any more.",
      "Some fresh air, some tidying, and no heroics. We'll see which of the three survives.",
      'I\'ve a list. The first point on it is "make shorter lists".',
      "As little as possible, and slowly. I've been looking forward to it for weeks.",
      "I'd like to go somewhere I've never been, even if it's only round the next corner.",
    ],
    feast: [
      "It's been a while, but I stayed to the end, and I was still humming on the way home.",
      'I like it small: few people, good food, and one song that everybody gets wrong.',
      'For my birthday I want cake and no speech. I usually get a speech and no cake.',
      'Last time I only meant to look in. I was the one who switched off the lights.',
      "I dance when the right song comes on. Afterwards, nobody mentions it, and that's friendship.",
    ],
    big: [
      'Bigger than I need and smaller than I tell people.',
      'Old enough to creak, and just large enough to lose things in.',
      "I've never measured it properly. Big enough to be proud of, small enough to keep clean.",
      "Nothing record-breaking. But it's mine, and it looks larger in the evening light.",
      "Let's say medium. It gets a little bigger each time I tell the story.",
    ],
    many: [
      "More than I'd planned and fewer than I'd like.",
      'I stopped counting when it began to sound like boasting.',
      'Enough to lose track. The last time I counted, I got two different results.',
      "Depends on who's asking. Officially, it's a perfectly sensible number.",
      'One too many, says everybody. Then I get another one, and nobody even notices.',
    ],
    team: [
      "A bit of both. Alone I'm faster, and with the others there's cake.",
      "I've good people around me. One's always late, one's always hungry, and I may be both.",
      "They're all a little odd, and I'd miss every one of them. Most of them I'd miss by lunchtime.",
      'Mostly on my own, and then I argue with myself. At least I know who started it.',
      'There are a few of us now and then. Everybody knows best, and somehow it still gets done.',
    ],
    regret: [
      "A haircut, a few late replies, and one very cheap pair of shoes. The rest I'd do again.",
      "I'd do it all again, only with more sleep and better snacks.",
      "Now and then, around three in the morning. By breakfast it's mostly gone.",
      "I'd have started sooner and worried later. Otherwise I'm at peace with it.",
      "A few things I didn't say in time. So these days I say them, even if it comes out crooked.",
    ],
    fear: [
      'That noise at night that stops as soon as I listen. Everything else I can look in the eye.',
      "I've had one or two close moments. My knees understood them before I did.",
      "I do get scared, I'm just polite about it. I let it sit next to me, but it doesn't get to steer.",
      "Forgetting something important. I've written it down, and now I don't know where.",
      "Anything with too many legs. I can be brave about the rest, at least until it's over.",
    ],
    first: [
      'I was so nervous that I said "goodbye" when I came in. It could only get better from there.',
      'Terrible, and I loved it. I went home with shaking hands and wanted to do it again.',
      'I remember every minute. I did nearly all of it wrong, and somebody smiled anyway.',
      'It took three times as long as it should have. I was prouder of it than of anything since.',
      "I'd prepared for everything except what happened. That's been the pattern ever since.",
    ],
    earn: [
      "It's enough for bread, and on good days for what goes on top.",
      "Nobody gets rich with it. I've the stories instead, but the shops won't take them.",
      'I manage. At the end of the month I get very creative with potatoes.',
      'Less than people think, and more than I deserve on a Monday.',
      "It pays the bills, as long as they don't all come at once. They've noticed that, I think.",
    ],
    there: [
      "Quite all right. The sky can't make up its mind, and I'm in no position to complain.",
      'Calm at the moment. A bit of light, a bit of wind, and somebody laughing further off.',
      "I can't complain about the view. It's a bit crooked, but that could be me.",
      "Changeable, like the mood of everybody around here. I've a jacket ready for both.",
      "Peaceful enough. If I lean out far, I can see something that's nearly beautiful.",
    ],
    speaks: [
      'This one quite well, and a few others with my hands.',
      'I can say "thank you" and "sorry" in several. That gets me through most days.',
      'I understand more than I speak, and I nod more than I understand.',
      '"Salute", "prost", "kanpai". You can see how I\'ve been taught.',
      'A little of this and that. I once ordered soup abroad and got a chair. I sat down and thanked them.',
    ],
    proud: [
      "That I didn't give up on the day when it would have been perfectly reasonable to.",
      "Something small that nobody saw. It went right at the first try, and I've told no one until now.",
      "That people come back. I never quite know why, and I don't ask, in case they start to wonder.",
      "One day when absolutely everything worked. I kept waiting for the catch, and there wasn't one.",
      'Somebody once said, "I knew I could rely on you." I\'ve been living on that for years.',
    ],
    mishap: [
      "I once spent an hour looking for something that I was holding. I'd asked other people to help, too.",
      "I waved back at somebody who didn't mean me. Then I had to keep waving until the corner.",
      'I once pushed a door for a full minute. It said "pull", in large letters, at eye level.',
      'It made a loud noise, there was smoke, and everybody looked at me. I looked behind me, too.',
      'I sent a message about somebody to that very somebody. We get on surprisingly well now.',
    ],
    misses: [
      "Now and then, yes. Mostly in the evening, when there's something funny and nobody to poke in the ribs.",
      "A few people, one kitchen, and a smell that I can't describe. It passes, and then it comes back.",
      "I'm alone quite often and lonely quite seldom. On Sundays the two get mixed up.",
      'The old days a little, though I complained a lot while they were on.',
      "Yes, and I don't mind it much. It means that something was good.",
    ],
    free: [
      "Walks without a destination. I'm very good at them, I've never once arrived.",
      'I read, I potter, I start things. The finishing is more of a winter sport.',
      'As little as possible, but with great dedication.',
      "I'm outdoors if the weather's nice, and if it isn't, I've a blanket and no shame.",
      'Sport, in theory. In practice I stretch, and then I reward myself for it.',
    ],
    hears: [
      'Anything I can hum while my hands are busy. I know the tune, and I invent the words.',
      'Old things that I know by heart. I like it when I can be sure that everybody gets home.',
      "I've got one on the go that I ration, a little each evening, so that it doesn't end.",
      "A bit of everything, and one thing so silly that I only put it on when I'm alone.",
      'Whatever somebody pressed into my hand with the words "you have to". They were right, annoyingly.',
    ],
    sweet: [
      'Chocolate. I break off one piece, and then I straighten the edge.',
      "Anything warm that's just come out of the oven. I've burned my tongue more often than I've learned from it.",
      "Five more minutes in bed. I've had thousands of them, and I regret none.",
      'Cheese, late at night, in front of the open fridge. No plate, no witnesses.',
      'Gossip, if it\'s harmless. I say "I really don\'t want to know", and I move closer.',
    ],
    rich: [
      "First I'd sleep on it, in a much better bed. Then I'd invite everybody to dinner.",
      "I'd pay off what's owed, fix what drips, and then get thoroughly bored in a very nice place.",
      'Time, mostly. An extra hour every day, and nobody who knows about it.',
      'One part for the people I love, one for people who need it, and one for cheese.',
      "I'd wish for good health, a long summer, and socks that stay in pairs. I'm not greedy.",
    ],
    learn: [
      "To whistle with two fingers. So far it's only wet air.",
      "The piano. I've got the hands for it, I just haven't told them yet.",
      'To say no nicely, at the first try. At the moment it comes out as "yes, of course".',
      "To juggle. I can do two already, and the third one's only a matter of character.",
      'Gliding, once. Quietly over everything, and somebody else does the landing.',
    ],
    habit: [
      "I check three times that the door's locked. On the way back I check whether I checked.",
      'I talk to things. The kettle gets compliments, the printer gets threats.',
      "Never without a pencil stub and something to nibble. I've needed both on the same day.",
      "I hum when I'm thinking. People tell me that it's always the same four notes.",
      "I save the best bite for last. It's been stolen twice, and I still do it.",
    ],
    start: [
      "Patience, something to eat, and a friend who doesn't laugh until you do.",
      'Start small and start badly. Everybody good at it has a drawer full of awful first tries.',
      "Less equipment than you think and more time. And write down what went wrong, it'll come round again.",
      'Curiosity, mostly. The rest can be learned, borrowed, or bought second-hand.',
      "Find somebody who does it well, and carry their bag for a week. You'll learn more than from ten books.",
    ],
    believes: [
      'I believe in luck, but I set an alarm as well.',
      "Not really. Still, I'm always polite to the empty room, just in case.",
      'On some evenings, yes. By morning I want to see proof again.',
      "I think there's more going on than I understand. That's true of the washing machine, too.",
      'A little bit. It costs nothing, and it makes the odd coincidence feel invited.',
    ],
    younger: [
      'Curious, scruffy, and always the last one called in for dinner.',
      "I looked out of the window a lot. They called it dreaming, I'd call it research.",
      "They wanted something sensible for me. I've kept that in mind, and well out of reach.",
      "Quiet until I knew people, and then not quiet at all. That hasn't changed much.",
      'Good at the things I liked, and remarkably ill on the other days.',
    ],
    others: [
      "That I'm stubborn but worth it. I only argue with the first half.",
      '"Means well, arrives late, brings food." I\'d have that printed on a card.',
      'Some find me a little odd. The ones who stayed say that it grows on you.',
      "They say that I never listen. At least, I think that's what they said.",
      "That they can call me at three in the morning. I've asked them to stop spreading it.",
    ],
    busy: [
      "It's manageable. I've put the big pile behind the small one, and now it looks lovely.",
      "A fair bit, but nothing that runs away. I've checked, it's all still there.",
      "A little tired, in the good way. A chair and something hot, and I'm as good as new.",
      "It comes in waves. This is the part between two of them, so I'm sitting down.",
      "Enough to look important, and not so much that I can't stop for a chat.",
    ],
  },
};
