/*
 * Holds the English answers that companions give to small-talk questions, as pure data with no
 * logic of its own. One half is keyed by a character's full name and then by a topic such as meal,
 * fear or busy; the other half, under anybody, uses the same topic keys but belongs to no
 * character. A character has one string per topic, in which an arrow parts a first answer from a
 * second that carries it further, while a topic under anybody has an array of interchangeable
 * short answers without an arrow. Both imports are type-only, so loading this module pulls in
 * neither of the others at run time.
 */
import type { Asks } from '../asks';
import type { people } from '../people/en';

/**
 * The annotation ties this literal to the type of the people table, so names and topics are
 * checked when compiling, and importers see the Asks type, not the literal strings. The arrow is
 * ordinary text that the compiler can't check, so keep exactly one in each character's string.
 * Order matters around it: in the first meal entry, "who's visiting" comes before the arrow and
 * "It was a seal" after it, which makes no sense alone. Lines under anybody must suit whoever
 * speaks them, so they name no job, place or relative, and each has to stand without its neighbors
 * in the array.
 */
export const asks: Asks<typeof people> = {
  people: {
    'Nora Whitfield': {
      meal: "Fish cakes, with the last potato and a lot of pepper. I ate them standing, because the fog came in and I like to see who's visiting. → It was a seal, and he stayed for the smell. I have the recipe from a lobsterman's wife: no flour, and don't fuss.",
      rising:
        "Up at five for the forecast, in bed by nine. I sleep fine unless the wind drops. Then I lie there and wonder what it's planning. → When it goes quiet at night, the weather's usually turning round. I get up and look at the barometer, and we both pretend that I wanted a glass of water.",
      likes:
        "That minute before I go on air, with the whole coast still asleep. I know about the day before it does. → Then Marge counts down from five in my ear, and she always leaves out the two. I've never asked.",
      hardest:
        'A hundred and twelve steps, and whatever I need is always at the other end of them. → Yesterday it was my glasses. I went all the way up for them, and they were on my head.',
      began:
        'Nine years now. An old keeper showed me the lamp in an afternoon, and then he showed me how to sit still. That took till spring. → His name was Amos, and I doubt he said fifty words that winter. Most of them were about tea.',
      soon: "Painting the railing, if it's dry. I'm the one who says whether it'll be dry, so there's nobody else to blame. → It's white, and it wants two coats. I'll begin on the lee side, where the ocean can't add its opinion.",
      feast:
        "Last August, the lobster supper in the village. I held the wall up during the dancing, and left before anybody could find out about my birthday. → They'd got as far as the candles. I saw them behind the coleslaw, and took the back door.",
      big: "Sixty-eight feet of granite, built in 1857, and one round room where no shelf has ever fit. → The granite came by schooner, and one stone's in upside down, with the mason's initials on it. I keep my books in fish crates, those don't argue with a wall.",
      many: "Four cups of coffee before the forecast, two after, and eleven listeners who call in. I know all of them by their cough. → There's a dry one in Machias who only ever wants to know about Thursday. The youngest is seven, and she coughs on purpose.",
      team: "Just me up here, and a producer on the line called Marge. She's never seen the place, and she runs it. → Her window in the studio looks out on a parking lot. I tell her about the sea, and she tells me who's blocked the ambulance bay.",
      regret:
        "Not coming sooner. And one headline from my newspaper days, which I still rewrite in my head when I do the dishes. → It was about a flood, and it was clever. It should have been kind. I've got it down to five words by now.",
      fear: 'One January a wave put out the window on the stairs. I held a mattress against the hole till morning. Since then, I respect the stairs. → The water was so cold that it hummed. The mattress took till May to dry, and that window has an oak shutter now.',
      first:
        'I was so careful that I whispered. On the radio. Three people called to ask if somebody was asleep. → It was my first morning, and I didn\'t dare put my cup down. Marge said in my ear, "Louder, Nora. They\'re in bed, not in church."',
      earn: "The radio pays for groceries and the coast pays in driftwood. I had a real salary once, and no time to spend it. → The best piece so far was a ship's door, solid oak. It's my table now, and it still has the handle.",
      there:
        "Gray, with a bright edge out to the east. One boat, two seals, and nobody who wants anything from me. → The boat's Harold's, he's late and he'll blame the knee. One of the seals has the good rock, and the other's waiting for him to sneeze.",
      speaks:
        "English, some newsroom French, and fluent Morse. I only swear in the last one. → Old Amos taught me, with a spoon on the stovepipe. The worst word I know takes eleven seconds, and by then I've calmed down.",
      proud:
        "I told the boats to stay in, once, under a blue sky. They grumbled. By noon there was no sky. They sent me a whole halibut. → There was a swell coming in and no wind to go with it, that's how I knew. The fish weighed forty pounds, and I had it in chowder for a month.",
      mishap:
        "I locked myself out on the gallery in my slippers. It took two hours and a passing kayaker, and he wanted the forecast first. → I told him northwest, ten knots, and then he came up the stairs and let me in. There's a spare key out there now, on a nail.",
      misses:
        'The noise of forty people on deadline, for about a minute a year. And good bagels, rather more often. → Poppy seed. Pete mails me a dozen from Portland, they last two days, and so does the nostalgia.',
      free: "Crosswords, rowing out to the ledge and back, and watching the water do nothing. I'm getting good at the last one. → The ledge is half a mile out, and the seals move over when they hear the oars. My record for watching nothing is an hour and ten.",
      hears:
        "Patrick O'Brian at the moment, volume six. I read slower when the sea's calm, so that we stay together. → The captain plays the violin, the doctor collects beetles, and there's weather on every page. Volume seven is behind the flour, so that I can't run ahead.",
      sweet:
        'Salt licorice. I order it by the pound, and I tell the mailman that it\'s hardware. → It\'s from Finland, and the first piece always tastes like a mistake. He shook the box once and said, "Very small screws."',
      rich: "A new roof, a faster boat for the rescue people, and a bell nobody could hear but me. → The boat comes first, their engine's older than the captain. The bell I'd ring once a day, at noon, and feel rich.",
      learn:
        "To play the concertina. The gulls are against it, but they were against the radio, too. → I've already got one, from a yard sale in the village, with two dead buttons. So far I know most of a hymn.",
      habit:
        "I tap the barometer each time I pass. And I keep string in every pocket, you'd be amazed what comes loose. → It began with a loose shutter in my first winter. Last month it was the mailman's bumper.",
      start:
        "Like your own company and own two pairs of good boots. If you still enjoy February, you can stay. → One pair's for wearing and one's for drying. The last person who asked me stayed a weekend, and left me a very good flashlight.",
      believes:
        "Not officially. But there's a step that creaks at four every morning, and I've got into the way of saying hello. → It's the eleventh from the bottom. I said \"Morning\" to it for a year before I noticed that I was waiting for an answer.",
      younger:
        "A kid with a notebook who interviewed the neighbors' dogs. My mother hoped for a dentist. → My best quote came from a spaniel named Duke, on the subject of the mailman. It ran to four pages, and I sold two copies.",
      others:
        "In the village they say I'm shy. At the paper they said I was rude. I haven't changed, it's just quieter here. → My old editor called last year, and asked if I was ill. I'd let him finish a sentence.",
      busy: "Steady, as the forecast says. The lamp's fine, the log's written, and the next thing that's due is the tide. → High water's in a couple of hours, and I've pulled the boat up. The log says \"nothing to report\", which is my favorite entry.",
    },
    'Imani Brooks': {
      meal: "Shrimp and rice at two in the afternoon, which is breakfast in my line of work. I had seconds and I'm not sorry. → Garlic, lime, and last night's rice, it fries better when it's had time to think. The cook at the club showed me, and he kept one thing to himself.",
      rising:
        "Bed at three, up around eleven, and I sleep like a bass drum. Sunday's the exception, my mom's choir starts at nine. → She can spot closed eyes from the alto row, and then she sings right at me. After that there's lunch, and after lunch I sleep for real.",
      likes:
        "When the room breathes in at the same time as me. It happens maybe once a night, and I'd carry amps for a week to get it. → It's never after a loud note, always after a soft one. Last time a waiter stood there with a full tray for a whole chorus, and forgot whose it was.",
      hardest:
        'Smiling through the fourth request for the same song. And stairs. Every good club\'s down a flight of stairs. → It\'s "What a Wonderful World", and by the fourth time I mean it again. The worst stairs have nineteen steps and a bend, right where the bass drum wants to live.',
      began:
        "Since I was eight, when my uncle's horn was lying on the couch and nobody was looking. The neighbors remember the date. → He found me in the closet, blowing into it from the wrong end. He turned it around, and that was my first lesson.",
      soon: "A rehearsal, a dented tuba, and then an evening with nothing in it at all. I'm guarding that one. → It fell off a parade truck, that tuba, and there's a shoe print in it. The evening's for the couch, with my feet up on the bass case.",
      feast:
        "My last birthday, in the club after closing. The band played, the cook danced, and somebody put a candle in a slice of pizza. → It was the pianist's slice, and he'd like that on the record. I got the candle out from across the room, that's all those long notes paying off.",
      big: "Four and a half feet of tubing, if you'd unroll it, a little over two pounds, and louder than my whole block. → That's about as tall as a ten-year-old, and it talks back about as much. My neighbor measured the loud part, from two floors down.",
      many: "Three trumpets, and I say that I only play one. It's like with kids, you don't name the favorite. → One's bright, one's dark, and one's got a dent from Denver that I never took out. The dark one gets the ballads and the better case.",
      team: "Five of us. The drummer's late, the pianist's right, and I get the solos because I'm the loudest. → The drummer's record is forty minutes, and he walked in with a bucket of chicken as an excuse. We forgave him by the second wing.",
      regret:
        "That I sold my first horn for rent. I've seen it twice since, in another man's hands, and he treats it well, darn him. → Four hundred dollars, with my initials scratched in under the third valve. He let me play it once, in a stairwell, and it remembered me.",
      fear: "Losing my lip. I had a split one for six weeks once, and I've never been so quiet or so hard to live with. → It was a door at a sound check, nothing heroic. I wrote everything on napkins, and my bass player kept the nice ones.",
      first:
        "A funeral, of all things. I was sixteen, I cracked two notes, and the widow said it sounded just like him. → He'd played in the Navy, and it turned out he'd cracked that same note all his life. She paid me with a pound cake.",
      earn: 'The band pays the rent, the repairs pay the groceries, and the tip jar decides about dessert. → Last week it was fourteen dollars, a bus pass and a phone number, and that comes to one cheesecake. Stuck slides feed me better than solos do.',
      there:
        "Windy, with a train going by and somebody frying onions downstairs. That's a whole arrangement right there. → The wind took my hat as far as the corner, and a kid brought it back for a high five. The onions are for chili, I asked.",
      speaks:
        'English, trumpet, and restaurant Spanish. I can order anything and then apologize for the noise. → The cook teaches me a word a night. Last week it was "tapones", that\'s earplugs, and he was wearing them.',
      proud:
        "A kid I taught got a chair in a real orchestra. He called me from the bathroom, whispering, so nobody would hear him yell. → Second trumpet, up in Milwaukee, and he'd played the audition in my brother's dress shoes. I yelled for both of us, on the sidewalk, till a lady asked who'd won.",
      mishap:
        "I bowed at the end of a set, and my horn took out the candle, the wine and the mayor's wife's hat. → It had a feather on it, so it went up pretty fast. She wears a smaller hat now, and she sits in row three.",
      misses:
        "My uncle. He'd sit by the kitchen door and say \"uh-huh\" at the right places. Nobody's got his timing. → He fixed elevators all day, and he could hear a bad cable from the lobby. His chair's in my shop now, and nobody puts a coat on it.",
      free: "I dance on Mondays, salsa, badly led and happily. And I shoot hoops with my brothers till somebody claims a foul. → It's in a church basement with a plastic palm tree, and the man who leads me used to drive a mail truck. He only turns right.",
      hears:
        "Right now a lot of Roy Hargrove, and an old crime novel in the train. I read faster when they play uptempo. → It's \"Strasbourg / St. Denis\", over and over, till the whole train car's nodding. In the book they've arrested the piano player, and I'm sure it was the agent.",
      sweet:
        "Caramel popcorn, the Chicago kind, mixed with cheese. It ruins your fingers for the valves, so I eat it with chopsticks. → My mom's rule was clean fingers or no horn. The pianist says it's weird, and then he eats half the bag.",
      rich: "A van that starts, health insurance for the band, and then a piano for every school that's got a room for it. → The one we've got, we park on hills, so it can roll itself awake. The first piano goes to my old school, theirs has nine dead keys, and the kids sing those.",
      learn:
        "The harp. I want to play something, just once, that makes people lower their voices. → There's a lady who plays one in a hotel lobby downtown, and I bring her coffee so I can watch her feet. Forty-seven strings, she says, and each one's got moods.",
      habit:
        "I count everything in four. Stairs, traffic lights, how long you stir. And there's always a spare mouthpiece in my coat. → The elevator in my building's in three, and it drives me up the wall. The spare's from the night I left mine in a taxi and had to hum the first set.",
      start:
        "A borrowed horn, ten minutes a day, and neighbors you've already baked for. Don't buy anything till you miss it on a day off. → I lend old ones out at the shop, for a jar of cookies. Out of ten people, four come back after a month, and those come back grinning.",
      believes:
        'I believe in the second set. Something walks in around midnight that nobody paid to get in. → Last week it was a bus driver, still in uniform, who asked for "Body and Soul". He listened with his eyes shut and left his gloves behind.',
      younger:
        "Loud! I drummed on my desk till they moved me next to the janitor's closet. He taught me paradiddles. → Mr. Willis was his name, and he kept time with the mop. He came to my first club date in a tie.",
      others:
        "\"She'll be there in ten minutes\" is what they say, and then they laugh. But they call me first when it's serious. → It's usually twenty. But when Renee's car died at two in the morning, I was there in nine, in one boot.",
      busy: "Full house, three horns on the bench, and my feet are filing a complaint. It's the good kind of tired. → One's got a stuck slide, one's got gum in it, and one's just lonely. They can wait till I've had my feet in a bucket.",
    },
    'Margaret Ashby': {
      meal: "A small haddock pie, and I had the corner with the most crust. One doesn't investigate for thirty-one years without learning where to cut. → There was a boiled egg hidden in it, and I found that first. The tea shop had ordered too much fish, so I was merely assisting.",
      rising:
        'Half past six, without an alarm. Criminals never let me sleep in, and now my characters have taken over the shift. → This morning it was the colonel, with a remark about the staircase. I wrote it on the back of an envelope, and then he let me have my tea.',
      likes:
        'The quiet little click when two facts that were sitting apart turn out to be cousins. → Last time it was a bus ticket and a sunburnt nose, in February. I put my pencil down very softly, so as not to frighten them.',
      hardest:
        "Other people's grief, and after that, other people's handwriting. One gets used to neither. → For the first I always sat down and took my hat off, there's no better method. For the second I had a magnifying glass and a chemist who could read doctors.",
      began:
        'Since I was twenty-two, when I applied for the typing pool and corrected a statement. They moved me upstairs to keep me from doing it again. → It had a man leaving by a door that was bricked up on the next page. The inspector read it twice, and then he asked if I owned sensible shoes.',
      soon: "Chapter twelve, a walk up Calton Hill, and tea with somebody who believes I don't know why I'm invited. → It'll be the church jumble sale, she's bought the good biscuits. I shall be astonished, I've been practicing.",
      feast:
        "My publisher's Christmas do. I watched the reels, solved the matter of the missing coats, and was home by eleven. → They were under two sleeping poets, in the back bedroom. One of them has since written a sonnet to my mackintosh.",
      big: "Two rooms and a box room, built in 1820, with ceilings so high that the gossip never quite comes down. → A lawyer had it first, and he scratched his name in the window with a diamond. The box room's where I keep the corpses, in folders, next to the jam.",
      many: "Nine novels, two hundred and some real cases, and four that I never closed. It's the four that I could recite to you. → Their names are on a card above the sink. Now and then one of them moves a little, while I'm drying a cup.",
      team: "I had a dozen good officers and one excellent one. Now there's only my editor, who removes my commas like a pickpocket. → Her name's Philippa, and she took forty-one out of chapter two. I put three back while she was on holiday.",
      regret:
        "One door in Leith that I knocked on a day too late. The rest I've forgiven myself, on the whole. → It was a Tuesday, and there was milk on the step. I never again left a door till the morning.",
      fear: "A man once locked me in a cold store. I spent an hour naming the fish. I've been calm ever since, but I don't care for haddock in the dark. → There was a halibut I called Winston. My sergeant found me in the end, because the man had bought ice for a shop that sold umbrellas.",
      first:
        'A stolen bicycle. I wrote eleven pages about it. The owner had parked it round the corner. → I had two suspects and a drawing of the tire marks. My inspector read it to the end and wrote underneath, "Have you tried the corner?"',
      earn: 'The pension pays for the coal and the books pay for the biscuits. Crime, I can tell you, does pay slightly. → The first check went on a proper reading lamp. The latest bought shortbread for the whole stair, and the gentleman on the second floor is hoping for a sequel.',
      there:
        "Drizzle, a lamp in every second window, and a gentleman across the way who's hiding a dog from his landlady. → It's a terrier, and it goes out at half past nine in a shopping bag. The landlady, I happen to know, has already bought it a bowl.",
      speaks:
        'English, decent French, and enough Scots to be rude with great affection. → The French I owe to a forger from Lyon, who corrected my verbs during the interview. The Scots came free with my grandmother.',
      proud:
        'A girl I once found in a bus shelter is a constable now. She rang to tell me her number. I wrote it inside the cover of my first book. → She was eleven, with one shoe and a library book, and we talked about the book till her aunt came. She tells me that she always carries a spare pair of socks on duty.',
      mishap:
        "I tailed the wrong woman to Glasgow. She turned out to be a store detective, and she was tailing me. → We discovered it in the station buffet, when each of us tried to sit behind the other. She sends a card every Christmas, unsigned, and I'm supposed to work it out.",
      misses:
        "Alistair's way of clearing his throat before he disagreed. The flat's very well behaved without it. → He did it twice before he told me that my first book had the tide wrong. He'd known since breakfast, and he waited till after the pudding.",
      free: "Long walks, library books, and bridge on Wednesdays, where three retired teachers cheat and I let them. → Miss Pringle keeps an ace in her spectacle case. I'd say something, but she taught half my constables to read.",
      hears:
        'Josephine Tey, for the fifth time, and the shipping forecast last thing at night. It has a wonderful cast. → It\'s "The Daughter of Time", where he solves it from a hospital bed, and I do envy him the lie-down. In the forecast I have a weakness for Fair Isle.',
      sweet:
        "Tablet. It's sugar, butter and more sugar. I keep it behind the encyclopedia, under T, where nobody would look. → My old sergeant found it in ten minutes, and the volume's been sticky since. He claims he was looking up Tasmania.",
      rich: "A lift for this house, a new roof for the library, and a very small boat called Alibi. → The lift would have a seat in it, and a little shelf for the scones. The boat I'd keep at Cramond, so that I could always say where I'd been.",
      learn:
        "To pick a pocket properly. I've arrested the best, and I was always too polite to ask for lessons. → The very best was called Nimble Jean. She had my watch off while I was reading her her rights, and gave it back with the time corrected.",
      habit:
        "I sit where I can see the door. And I never go out without a pencil, a peppermint and a paper bag. → The peppermint's for witnesses and the pencil's for me. The bag once held a set of false teeth, and they cleared an innocent man.",
      start:
        "Sit in a café for an hour and describe one stranger without using an adjective. If you enjoyed it, you're lost already. → My first was a man who sugared his tea twice and then didn't drink it. I wrote nine pages about him, and he's the doctor in my second book.",
      believes:
        "I've met a great deal of coincidence and no ghosts. If there's one on the stairs, it wipes its feet. → There was a cold spot on our landing for years, and people hurried past it. It was the larder window.",
      younger:
        "A thin child who read under the table and knew who'd eaten the trifle. My father hoped I'd grow out of it. → It was Uncle Fergus, he had custard on his watch chain. I kept quiet till he blamed the cat.",
      others:
        "That I'm a dear old thing. I do nothing to correct it. It's the best disguise I ever had. → A man once explained to me for an hour how one would go about robbing a jeweler's. I gave him more cake, and he drew me a map.",
      busy: "Pleasantly so. Two letters, one corpse, and the kettle. I've put them in order of urgency, kettle first. → One letter's from my publisher, and the other one's kind. The corpse has been lying in the library since breakfast, without a word of complaint.",
    },
    'Caleb Moreno': {
      meal: "Eggs and chorizo in one pan, on the tailgate. A jay got the last corner of the tortilla. He'd been waiting politely. → Green chile on top, from the jar I hide from the other rangers. That jay comes at six sharp, and lately he's been bringing a cousin.",
      rising:
        "I'm up before the heat, four thirty in summer. I sleep outside when I can. It's hard to oversleep with a sunrise on your face. → I've got a cot behind the cabin and a mesquite tree for a curtain. There's a thrasher who starts singing right when my feet hit the ground, and I believe he waits for it.",
      likes:
        "Seeing somebody look up at night for the first time, properly. They always stop in the middle of a sentence. → Last time it was a trucker, around sixty, who'd been telling me about his transmission. He never did finish, and he shook my hand twice.",
      hardest:
        'Picking up after folks who came for the nature. I found a whole armchair once, nine miles in. → Green corduroy, with a remote control down the side. It took two of us all day, and we did sit in it for lunch.',
      began:
        "Eleven years. An old ranger named Hollis walked me round for a summer and hardly said a word. It's the best schooling I ever had. → He'd stop, point with his chin, and wait till I saw it. Took me till August to see the owl, and she'd been there since May.",
      soon: "There's a washed-out trail that needs new steps. After that I've two days off, and I'll likely spend them on some other trail. → Sixty-two of them, in flat stone, and the mule's agreed to think about it. Then there's a rock that Ruth wants me to meet.",
      feast:
        "My folks' anniversary in Tucson. I danced with my mother, my sister, and an aunt who led. My boots haven't been the same. → Forty-four years, and they still argue about who asked who. My aunt Chela's four foot ten, and I went where I was told.",
      big: "Three hundred square miles, give or take a canyon. My cabin takes up about one room of it, and the mule thinks that it's his. → He stands in the doorway from about four o'clock on, so I come in by the window. The far corner of the land I've seen maybe six times.",
      many: "Around forty hikers a day in spring, two in August. I count them out and I count them in, and I don't eat till it matches. → One night I came out one short, and I walked till two. He'd been asleep in his car the whole time, with a blanket over his head.",
      team: "Four of us for the whole stretch. We talk by radio, so everybody's learned to keep it short and end it kindly. → Dolores has the north end, and she signs off with what she's having for supper. In a quiet week I'd say we use up forty words.",
      regret:
        "The eight years I spent under a ceiling. But they bought the truck, so I call it even. → It was beige, with a stain in the shape of Texas, and I knew every county. The truck's got a dent for each year since, and I like those better.",
      fear: "Flash floods. I heard one before I saw it, like a train where there's no train. I climbed faster than I knew I could. → The sky was blue over my head, it had rained thirty miles off. I sat on a ledge for five hours next to a jackrabbit, and neither of us said a thing.",
      first:
        "They gave me a hat, a radio and a shovel. I used the hat to carry water, and I dropped the radio in it. → Hollis fished it out, shook it, and hung it on a cactus to dry. It's picked up a mariachi station ever since.",
      earn: "About half of what the office paid. Then again, out here there's nothing to buy, and the sunsets come with the job. → My old boss drove out once to talk me back into it. He stayed three days and bought a hat.",
      there:
        "Dry and wide, with a little wind in the creosote. You can smell that it rained somewhere, just not here. → It's a smell like pepper and wet dust, and the ants are carrying things uphill. I'd give it till tomorrow.",
      speaks:
        'English and Spanish, about even. The mule only listens to Spanish, and only to my father\'s. → He calls from Tucson, and I hold the phone up to that big ear. It\'s "ándale, viejo", and then we get about four steps.',
      proud:
        "We brought back a boy who'd been out two nights. He asked if he could keep the canteen. I see it in his Christmas picture each year. → He was nine, and he'd sung every song he knew, twice, to keep himself company. Last Christmas he was taller than me, and it had a roadrunner sticker on it.",
      mishap:
        "I gave a whole talk on watching where you sit. Then I sat down. It took my sister, who's a dentist, an hour with the tweezers. → It was a cholla, the kind that looks like a teddy bear, which is the meanest joke in the desert. She counted to thirty-one out loud, with our mother on the phone.",
      misses:
        "Rain on a tin roof, and my grandfather, who'd have loved it here and complained about the coffee. → He drank his out of a jar, and said that cups were showing off. His hat's on the hook next to mine, and I keep the dust off it.",
      free: "I whittle, I play a little guitar, and I look at things that don't move. Now and then one does. → I've made eleven owls so far, and folks take them for potatoes. The last thing that moved was a boulder, and it turned out to be a tortoise.",
      hears:
        "Marty Robbins in the truck, when there's a signal for the memory of it. And a field guide to moths, which has more plot than you'd think. → It's \"El Paso\", and I still haven't forgiven that ending. There's a moth in the book that only lives with the yucca, and the yucca only with the moth, so I'm up half the night.",
      sweet:
        "Canned peaches, cold, straight out of the can. There's one hidden at every water station. I'm not telling you which rock. → Ruth found one, she reads rocks for a living. She ate the peaches and left me a thank-you note in the can.",
      rich: "I'd buy the land next door and do nothing with it. Just put up a sign saying so. → It'd say, \"Nothing here. Please enjoy.\" There's eighty acres, one broken windmill, and an owl who figures it's his already.",
      learn:
        'To swim properly. You can guess how it comes up so late. → My sister tried to teach me, in a motel pool in Yuma. I can do the first half of a stroke, and then I mostly reflect.',
      habit:
        "I knock out my boots every morning, even in town, even in slippers. And I carry twice the water I need. → It was a scorpion, the first time, a little one, and he looked as sleepy as I did. My sister's carpet has seen a lot of sand since.",
      start:
        "Walk the same mile every day for a month. If you see something new each time, they'll give you a hat. → The first week, I saw rocks. By the third I knew which rock the lizard has his breakfast on.",
      believes:
        "Some nights out here it'd be rude not to. I don't know what it is, but I take my hat off. → It's mostly around two, when the coyotes all quit at once. Last week even the mule stopped chewing.",
      younger:
        'The kid with a lizard in his lunchbox. My folks hoped for an engineer, so they bought me a very good lunchbox. → He was called Mr. Gomez, after the principal. He got loose in math, and the real Mr. Gomez stood on a chair.',
      others:
        "That I talk slow. By the time they've finished saying it, I've usually had time to agree. → My sister once did her taxes while I was telling her about a hawk. It was a real good hawk, though.",
      busy: "Not so you'd notice. The sun's been working harder than me, and I'm just here to see it home. → I walked nine miles, and the last one was mostly downhill. A tortoise passed me at the gate, and he was decent about it.",
    },
    'Theo Lindgren': {
      meal: "Noodles, with an egg, out of a lab beaker. A clean one! I think. I've felt great since. → The beaker has lines on the side, so I know for a fact that I had 400 milliliters. Maya gave me a proper bowl, and, um, there are screws in it.",
      rising:
        "Officially at eight. I go to bed at two because I'm only fixing one more thing, and then it's a different thing. → Last night it was a squeaky ankle, and then it turned out to be my chair. There are three alarms, and the last one's across the room, next to the coffee.",
      likes:
        "The first step. There's a second when it could fall or walk, and the whole lab stops chewing. → Last time there was a sandwich just hanging in the air. It walked! Two whole steps, and then it got really interested in the floor.",
      hardest:
        'Writing about it! Building takes a month, and then there\'s a form, and the form wants to know why. → Box fourteen says "expected surprises". I wrote "carpets", and they accepted it!',
      began:
        "Four years on the doctorate, but I've been at it since I was a kid with a screwdriver. Nobody stopped me in time. → It had a red handle, it was my grandpa's, and I took the doorbell apart the same day. Officially there's one more year to go, and officially there was last year, too.",
      soon: "A shift at the café, and then Maya's showing me a beehive. I've watched nine videos on standing still. → You can't smell of bananas near bees, that's really close to their alarm smell! So it's going to be a no-banana day at the café.",
      feast:
        "The lab party! I danced, one robot danced, and only one of us fell over. It was me. → It was ABBA, so I couldn't not. The robot got applause, and I got a bag of frozen peas for my knee.",
      big: "Knee-high, eleven pounds, top speed of a tired duck. I'm talking about Toast. He thinks he's enormous. → He goes through doors at the same time as people, and he expects them to wait. A real duck passed him in the courtyard once, and he sped up!",
      many: 'Four robots, two hundred and six screws I can\'t explain, and five coffees a day, which might be related. → They\'re in a jar that says "probably important". On Friday I found out where one of them belongs, and it was the coffee machine.',
      team: 'There are six of us, and Professor Adeyemi, who says "hm". We\'ve made a list of what the hms mean. → A short one means "do it again", and a long one means "do it again, but interesting". In March there was a "hm!", and we had cake.',
      regret:
        'That I labeled a folder "final". There are now nineteen of them. Otherwise I\'d do it all again, with backups. → The real one\'s called "final_really_9b". I found that out after I\'d handed in 9a, and they liked it!',
      fear: 'Presentations! My hands go cold and I talk about octopuses. Also there was the battery that hissed. We left the room very politely. → It sounded like a furious cat, and the safety guy carried it out in a bucket of sand. The octopus part goes down really well, by the way.',
      first:
        "It took one step, hit the wall and kept walking. I've got a video where you can hear me cry. → He was made out of a printer and a lunchbox, and it was two in the morning. I called my mom, and she asked if the wall was okay.",
      earn: "The scholarship covers rent, the café covers food, and Toast covers nothing. I've talked to him about it. → He did earn twenty dollars once, at a kid's birthday, and then he stepped in the cake. So he's at minus thirty.",
      there:
        "No idea, there are no windows! Somebody came in with snow on their hat, so I'm working with that. → It's the big fluffy kind, and it's melting on the floor. Toast has gone over to look at his first puddle.",
      speaks:
        'English, bad Swedish from my grandma, and three programming languages. I\'m only polite in the Swedish. → I can say "thank you for the soup" and "there\'s a moose in the garden". They\'ve both come up!',
      proud:
        'A little girl with a new leg came to the lab, and she and Toast practiced stairs together. She won. I had something in my eye. → She was seven, and she told him to look ahead and not at his feet. I put that in the code, actually, and it works.',
      mishap:
        'I emailed the whole faculty a video of a robot falling downstairs. It was meant to be my thesis outline. They said it was clearer. → Somebody in philosophy wrote back "same". The robot was fine, by the way, it was the stairs that got a chip.',
      misses:
        "My grandma's kitchen, and daylight. I call her on Sundays and she holds the phone to the soup. → It's pea soup, and it goes \"blupp\" at exactly the right moments. She's up in Thunder Bay, that's a day on the bus, and I've looked up the bus a lot.",
      free: 'Board games, climbing very small walls, and movies with Maya. I ask physics questions, so we sit at the back. → Last time I asked why you can hear explosions in space, and a whole row said "shh". The walls are about as high as a giraffe\'s knee, and I wave from the top.',
      hears:
        "Lots of game soundtracks! And I'm reading a book about octopuses, which is dangerous, because I'll tell you all of it. → There's one in it that opens a jar from the inside, with the lid on! I read that on the subway and missed four stops.",
      sweet:
        "Marshmallow cereal, at night, from the box. I sort the marshmallows by color first, so it's technically research. → The blue ones are the rarest, I've got a chart. Then Maya ate part of the sample, so now there's an error bar.",
      rich: "A lab with a window! And then knees. Good robot knees cost more than my apartment. → The window wouldn't even have to open! I'd just like to know if it's Tuesday. And with real knees, Toast could kneel down and look under the couch.",
      learn:
        "To skate backwards. I've done the math, it should work. The ice hasn't read it. → I practice at the rink by City Hall, with a helmet and my sister's advice, which is \"don't\". My record's four meters, and then there was a hot dog stand.",
      habit:
        "I say sorry to furniture. And there's always a tiny screwdriver in my pocket, airports know me. → Last week it was a lamp, and I'd held the door for it. In Ottawa they took me to a side room because of the screwdriver, and I fixed their chair.",
      start:
        "A cheap kit, a free evening, and somebody to high-five. When it twitches for the first time, you're done for. → There are little kits for about thirty dollars, with two motors and way too many screws. Mine twitched at midnight, so I high-fived the fridge.",
      believes:
        "I'd need a bigger sample! But I do say good night to the robots, and I'd feel weird if I didn't. → I go by age, so nobody's offended. I forgot once, and in the morning not one of them started!",
      younger:
        "Small, curious, and not allowed near the vacuum cleaner any more. School was okay, the recess was too long. → I'd made it blow instead of suck, and there was cat hair all over my aunt's birthday. At recess I mostly fixed yo-yos.",
      others:
        '"Sweet, but check his shoelaces." My best friend actually said that. In a toast. At my birthday. → They were undone, both of them, and I tripped on the way to hug him. There\'s a video, obviously.',
      busy: "A bit! There's a deadline, a loose wire and a muffin. I'm starting with the muffin. → It's blueberry, and right now it's holding down the wire. So technically it's part of the robot.",
    },
    'Desmond Clarke': {
      meal: "Saltfish and a good thick slice of hardo bread. Yvonne cooked, I sliced. Everybody does what they're best at. → Soak the fish overnight, or you'll be drinking water till Thursday. The peppers go in last, and I get a look if I lift the lid.",
      rising:
        "Up at half past two, in bed by eight, and a nap after lunch that nobody's allowed to talk to me about. → Forty minutes, in the chair behind the flour, with the cat on my chest. Somebody rang once, and Yvonne told them I was in a meeting.",
      likes:
        "Seeing the lights come on along the street, and knowing that's my bread they're getting up for. → Number twelve's always the first, she's a nurse. Her loaf's in its bag by the door before she's found her shoes.",
      hardest:
        "The flour sacks, these days. They've stayed the same weight, and I call that inconsiderate. → They're twenty-five kilos, and I used to take one on each shoulder. Now Marcus carries the flour, and I carry the conversation.",
      began:
        "Since I could reach the table. I stood on a crate next to my grandmother, and she'd only tell me what I'd done wrong after I'd eaten it. → I was about six, and it was a plum crate. \"There's hurry in it,\" she'd say, and then she'd have the last bite as well.",
      soon: "Sunday's my day. Church, a big lunch, the match, and then I fall asleep with my shoes on like a king. → There's a chicken, and everybody brings one person too many. Yvonne takes the shoes off me at half-time, and I've never once noticed.",
      feast:
        "Our youngest's wedding. I'd baked for two hundred, then I danced till my knees sent a telegram. → It said \"stop\". I did two more songs, and the groom's uncle had to fetch me a chair.",
      big: "The oven's nine feet deep and older than me. It takes sixty loaves, and it's got one hot corner that only I know. → It's at the back on the left, and the rye loves it there. A man from a museum came to measure the thing once, and I gave him a bun and showed him the door.",
      many: "Two hundred and forty loaves a day, three hundred on a Saturday, and one I burn a little on purpose, for Mr. Patel. → He likes it nearly black, and calls the rest raw. He's eighty-one with all his own teeth, so I don't argue.",
      team: "There's Yvonne at the till and young Marcus on the dough. He's got good hands and terrible music. → It's got no tune in it, only a sort of drill. But he came for a Saturday job at sixteen, and he's never once been late.",
      regret:
        "I missed a few school plays, being asleep. So now I go to all the grandchildren's, and I clap for both. → Last month our littlest was a tree. She waved at me with all her branches, and I was the only one on his feet.",
      fear: "The day my nose stops telling me it's done. We had a fire in the flue once as well, and I carried out the starter first. → It smells of toasted nuts when it's ready, and a minute later it's too late. That day of the fire, the fireman held the jar for me and asked what she was called.",
      first:
        'A lady called Mrs. Donnelly. She squeezed the loaf, squeezed my arm and said, "You\'ll do." She came every day for thirty years. → It was a small white tin loaf, and I was so nervous that I gave her the wrong change. Her daughter comes for it now, and she squeezes it, too.',
      earn: "It's raised three children and mended one roof. You won't get rich on bread, but I've never met a hungry baker. → The roof went in a gale, our first winter here. The man who mended it took half his money in hot cross buns.",
      there:
        "Cool and a bit damp, steam on the window, and somebody's drawn a smiley face in it. From the outside! → It's got a wink as well. I suspect the postman, he's got the height for it.",
      speaks:
        'English, Patois when I\'m happy, and "good morning" in eleven languages. That\'s just from this one street. → The last one was Polish, and it took me a month to get my mouth round it. The lady cried a bit, and then she corrected me.',
      proud:
        "They named a sandwich after me at the school. It's got my bread, my name, and more cheese than I'd allow. → It's called The Desmond, and they've sold out by ten past twelve. I went over and tried one, and I'll say this, the bread was good.",
      mishap:
        'I iced a cake with "Happy Retirement, Sue". She was turning thirty. She took a long look at her job, mind you. → She handed in her notice on the Monday. She\'s got a flower stall by the station now, and I did her another cake for nothing.',
      misses:
        "My grandmother's voice, counting the kneading in that sing-song. I catch myself doing it, so she can't have gone far. → It went up to a hundred and twenty, and at sixty she'd put in a line of a hymn, for the rest. I was in my thirties before I found out that other people just use a clock.",
      free: "Dominoes on a Thursday, and you slam them, or it doesn't count. And I've an allotment with some very proud onions. → There are four of us, in the back of the barber's, and we're on our third table. One of the onions came third in the show, and it's been impossible since.",
      hears:
        'Desmond Dekker. My mother swore that I\'m not named after him, and then she\'d turn it up. → It was "Israelites", and in our kitchen nobody knew the words and everybody sang them. I put it on when the queue gets long.',
      sweet:
        "Ginger cake, the sticky end. I tell customers that it fell on the floor. → Yvonne's known for years. She's started asking how the floor liked it.",
      rich: "New ovens for me, new knees for Yvonne, and free bread on a Friday till it ran out. It wouldn't run out. → Her left one first, that's the one that knows the weather. And I'd bake the Friday bread in great big rounds, so that people would have to share.",
      learn:
        "To swim. I've been promising since 1975. My granddaughter's bought me the hat. → It's yellow, with a frill. We go on Tuesdays, and so far I've got as far as the changing room.",
      habit:
        "I tap things to hear if they're done. Bread, tables, once a man's head. And there's flour in every pocket I own. → He was asleep at our counter, with a bun in his hand. He sounded nearly done, so I gave him another ten minutes.",
      start:
        'One bowl, one tin, and a morning when nobody needs you. Make the same loaf ten times. The tenth one\'ll introduce you. → Write down what you did each time, even if it\'s only "sulked". My own number four went to the ducks, and they sent it back.',
      believes:
        "Yes, I do. You put flour and water in the dark and it comes alive. I can't look at that every night and believe in nothing. → My grandmother always cut a little cross in the top before it went in. For the steam, she said, but she closed her eyes when she did it.",
      younger:
        "Skinny, if you'll believe it, and always late for school with crumbs on me. Teacher said I'd go far. I went four streets. → So I ended up round the corner from that same school. The teacher came in every Friday for a small brown, and I let him go to the front.",
      others:
        "That you can hear me laugh from the bus stop. The driver waits for it, he says, before he pulls out. → He's called Errol, and he flashes his lights if it was a good one. Once he came in to ask what the joke was, with eleven people still on the bus.",
      busy: "There's been a line since seven. My feet are tired, but the rest of me hasn't noticed yet. → It's the ginger cake, word's got out. There's a chap near the back who's started to sing, and now the front's joined in.",
    },
    'Dot Abernathy': {
      meal: "Meatloaf at a truck stop, with the good kind of gravy that doesn't move. The trucker next to me saved me his roll. → He hauls lettuce, and he's got a picture of his cat on the dashboard. I gave him my green beans, so I came out ahead twice.",
      rising:
        "Up at six, on the road at seven, asleep by nine wherever I am. A clear conscience and a motel pillow folded double. → Those pillows are mostly air, you have to show them who's in charge. I slept through a fire alarm in Kentucky, and it was only toast.",
      likes:
        "That bend where you can't see what's coming. I've had thousands, and I still sit up a little. → Behind the best one, in Utah, there were two hundred sheep. We looked each other over, and the dog waved me through.",
      hardest:
        "Getting my leg over in the morning. Once I'm on, I'm thirty. It's the getting on that's eighty. → I use a curb, a cuss word and a count of three. In Santa Fe a whole bus stop counted along.",
      began:
        "Eleven years, since I was sixty-nine. A boy of nineteen taught me in a parking lot, and he called me ma'am until I passed him. → His name was Tyler, and he had six orange cones and a lot of faith. He's thirty now, with a baby, and the baby gets postcards.",
      soon: "South, while it's warm. There's a lady in Tennessee who says her coconut cream's the best in the state. I'll be the judge of that. → She wrote it on a napkin and mailed it to me, so it's official. I've packed the good fork, and I'm skipping lunch that day.",
      feast:
        'My eightieth. They rented a hall with chairs round the edge. I had them cleared away, and we danced till the caterers joined in. → The band was three fellas from the fire department, and they got called away twice. Earl danced the whole evening with the cake knife in his hand.',
      big: "Eight hundred cc, five hundred pounds, and she's only fallen on me once. We both apologized. → It was in my own driveway, at no miles an hour, on the way to the mailbox. It took two neighbors and a plank, and she got a new mirror out of it.",
      many: "Forty-six states and one hundred and ninety-one pies. I've got a notebook. Four states had better get baking. → It's Alaska, Hawaii, North Dakota and little Delaware, I keep overshooting that one. Number one hundred's underlined twice, a blackberry in Oregon.",
      team: "Alone mostly, and Earl comes along when his knees allow it. He navigates, I ignore him, we always arrive. → Last fall I ignored him right past a lake that he'd wanted to see for forty years. So we turned round, and he was right, darn him.",
      regret:
        "That I waited till sixty-nine! Sixty-eight would've been plenty. Apart from that, a perm in 1974. → I'd watched the bikes go by from behind that counter for thirty years. And I looked like a startled poodle, it's in everybody's wedding pictures.",
      fear: 'Wet leaves and people who want to help me sit down. I slid into a ditch once, and the view was lovely. → There were cows in it, and one came over to see about me. The tow truck driver had us out by noon, and he knew a place for pie.',
      first:
        "Round the block at nine miles an hour, screaming. A neighbor called my son. That was when I knew I'd keep it. → He drove over with a first aid kit and a speech. I took him round the block on the back, and then there were two of us screaming.",
      earn: "The hardware store pays for the gas, and I pay for the pie. Nobody's ever made a dime at this, and nobody's had more fun. → Forty-one years of hinges and paint, and it comes to about a tank a day. Last year the pie cost more than the motels, I've kept the receipts.",
      there:
        "Blue sky, flat road, and a waitress with a pencil in her hair. I may stay for a second cup. → Her name's Peg, and it's her third one today, the cook keeps stealing them. She says there's rain coming Thursday, her hip told her.",
      speaks:
        'English and some Vermont. I can say "more coffee" in French, for Quebec, and they pretend to understand. → Once they brought me soup instead. It was such good soup that I\'ve never worked on my accent.',
      proud:
        "A girl of fifty wrote that she'd bought a motorcycle because of me. I keep that letter in the jacket, on the left side. → She's a school nurse out in Idaho, and she's named the bike Dot. I wrote back that she'd better check my oil.",
      mishap:
        "I rode forty miles with my purse on the seat behind me. Open. I got back every cent but one lipstick. → Some farm folks had lined it all up on a fence, with a stone on the bills. Somewhere in Iowa there's a cow in Coral Sunset.",
      misses:
        'Somebody to say "look at that" to. I say it anyway. The helmet keeps it warm. → My Frank used to say "I\'m looking, I\'m looking", with his nose in the map. Last week it was eleven pelicans in a row, and I told him twice.',
      free: "Gin rummy, for pennies. And I bowl. I throw it hard and I don't watch, it's better for my nerves. → Earl owes me four dollars since spring, and he wants to settle it in pie. The ball's pink, and in Toledo I got three strikes running and missed all of them.",
      hears:
        "Patsy Cline, when I'm doing the laundry. And a Western from the last motel, with the final page gone, so I married them off myself. → It's \"Walkin' After Midnight\", and the dryers do the drums. They've got a ranch now, those two, and she keeps the books.",
      sweet:
        "The whipped cream that comes in a can. Straight from the can. I'm eighty, who's going to tell my mother. → I keep one on ice in the motel sink. A maid in Tucson caught me at it once, and she had a spoon on her.",
      rich: "A sidecar, for Earl's knees. And I'd leave one of those outrageous tips in every diner from here to Oregon. → He'd want a blanket and a cup holder, and he'd still tell me when to brake. The first tip's for a girl in Ohio who's saving up for nursing school.",
      learn:
        "To fly a little plane. My son's asked me not to mention that one at dinner. → A crop duster let me hold the stick for a minute, over a whole lot of corn. I told my son it was a tall tractor.",
      habit:
        "I pat the tank when I park. And there's a fork in my jacket, because you never know. → It's a real one, out of my own kitchen drawer, I don't trust plastic with a good crust. The tank gets a pat because she's carried me and never once mentioned my weight.",
      start:
        "A good teacher, a bike that's lighter than your pride, and nobody's permission. The rest is practice and dry socks. → They'll lend you a little one for the course, so it doesn't matter who drops it. I did figure eights behind the feed store till the chickens quit looking up.",
      believes:
        "I talk to my husband at red lights. If he's listening, good. If not, I've had a nice chat till it turned green. → There's a real long one in Boise, I got through the whole business with the gutters. The fella next to me turned his radio down to listen.",
      younger:
        "I was the girl who fixed the other girls' bicycles. My mother wanted a secretary. I could type, I just never sat down. → A nickel for a chain and a dime for a flat, and I had a sign out. She came round when I fixed her sewing machine.",
      others:
        'The folks at my church pray for me, and then they ask to see the pictures. → The pastor has a map up, next to the hymn numbers, and he moves a pin when I call. He likes to know where to aim.',
      busy: "I did two hundred miles and I've got a bug in my teeth. That's not tired, that's seasoned. → A June bug, by the taste of it, and I've had worse at potlucks. There's a motel with a real bathtub eleven miles on.",
    },
    'Quinn Halloran': {
      meal: "Beans on toast, with a brush still in my other hand. One of them tasted a small bit of turpentine. I didn't find out which. → It was the one nearest the jar, a bit piney. There's a lid on the turpentine since, and another on the beans.",
      rising:
        "I get up when decent people have lunch, and I go to bed with the birds. The wrong end of the birds. → Paint only behaves when nobody's ringing. Around five the blackbird starts, and that's me told to wash the brushes.",
      likes:
        "When the eyes go in. Up to then it's a lump of rubber, and after that I say excuse me when I pass it. → They're painted from the back, and a pair takes me two days. The last fella watched me over the kettle, so I made two cups.",
      hardest:
        'Watching them blow it up. Six weeks of work, one take, and somebody shouts "lovely" while there\'s an ear on the lawn. → It was a mountain troll, stuffed with cork and porridge oats. I brought the ear home, and we keep the keys in it.',
      began:
        'Fifteen years or so. I learned it from library books, a retired dentist, and one dreadful burn. → The dentist was a Mr. Keane, he swapped me old tooth molds for minding his hedge. The burn was hot glue, on the thumb, and it still tells me the weather.',
      soon: "There's a swamp thing due, and it hasn't got a face yet. After that I'm sleeping for two days, with the phone in the clay bin. → It's wanted in a pond by Friday, so the face will come on Thursday night, they always do. Through the clay the phone's only a small bee with a problem.",
      feast:
        "A wrap party in Bray. I went as myself, and nobody knew me. Then I danced as the troll, and I got two phone numbers. → One was a stuntman's and the other was a dentist's. I only rang the dentist, about molars, and Sinéad listened in.",
      big: "The biggest one's fourteen feet with the horns on. We'd to take the roof off the shed, and we never put it back quite right. → He's a Mr. Fogarty, and he went out by crane with half the parish watching. There's a drip now, exactly where his left horn was.",
      many: 'Sixty-three monsters so far, and I could tell you every one by its molars. → Number nine had a gold one, and number forty had none at all and was the sweetest of the lot. The molds are in biscuit tins, by year.',
      team: 'There\'s three of us and the cat. Fergal does the machinery, Aoife does the hair, and I do the worrying. → Fergal can make a tail wag with the motor of a windscreen wiper. Aoife has a drawer marked "nostrils, fine", and nobody else may open it.',
      regret:
        "I sold my first dragon to a crazy-golf place. I visit him. He's been painted green, and he's being very brave about it. → He's on the seventh hole, by the sea. The ball goes in at the mouth and comes out where you'd expect, and I bring a cloth and do his teeth.",
      fear: "Mannequins. I know. I sleep in a room with eleven trolls, and I can't walk past a shop window. → They've no reason to be standing there, that's what gets me. One of them dropped a hand as I went by, and I said sorry to it.",
      first:
        "A goblin for a student film. His nose melted under the lamps, and they gave him a sad song to explain it. → I'd made it out of candle wax, and I thought I was very clever. The film came second in Galway, and people cried at the drip.",
      earn: "Feast and famine. In a good month I buy silicone, in a bad one I make soup and tell the cat it's temporary. → It's lentil, mostly, and the cat's not fooled. The best month was a dragon with two heads, I charge by the head.",
      there:
        "Soft rain on the tin, one lamp on, and eleven faces looking at me. The neighbor's cow has her head in the window. → The cow's called Philomena, and it's the biggest troll she comes for. He's the only one who looks back.",
      speaks:
        "English, school Irish, and a very decent grunt. I once did ten minutes in Troll at a wedding. → It was the best man's speech, and the groom had to sit down. There's only the one word in Troll, but you've to mean it.",
      proud:
        "A small boy hugged my ogre and wouldn't let go. The fella inside was crying, so the eyes fogged up. Best effect I ever did. → He was four, and he was telling the ogre that it'd be all right. They left the camera running, and nobody on the crew could see a thing.",
      mishap:
        'I glued my own hand to a werewolf\'s chest. We went to A and E together. They saw him first. → It came off with warm oil and a very patient nurse. They\'d given him a wristband, and under "name" it said "large".',
      misses:
        "Daylight, a bit. And my nan, who'd knit a scarf for every monster, and ask if it had eaten. → She got as far as monster nineteen, and that one has mittens too. I still put the scarves on them when it's frosty.",
      free: "I sit on buses and study chins. And there's a Tuesday game with dragons and dice, where I always play the accountant. → He's called Norbert, and he once audited a dragon till it cried. The best chin I ever saw was on the 39, and I missed my stop for it.",
      hears:
        "Old ghost stories on the radio while I paint. I get so frightened that the brushwork goes wonderfully loose. → There was one about a woman who knocks from inside the wardrobe, and I'd a wardrobe right behind me. That troll has the finest shaky moss you ever saw.",
      sweet:
        "Jelly sweets, the ones shaped like teeth. I tell myself that it's reference. → I sort them into uppers and lowers first. I had a full set laid out in a cinema once, and the lady beside me changed seats.",
      rich: "A warehouse with heating, and a pension for retired monsters. There'd be a garden. They'd have tea. → The toad would get the pond, and the trolls could see to the bins. Around four somebody'd come by with a trolley, and there'd be scones.",
      learn:
        "Glassblowing, for the eyes. I'd likely be dangerous at it, but the eyes would be gorgeous. → There's a man in Waterford who let me have one breath at it. It came out as a pear, and it looks at me from the shelf.",
      habit:
        "I make the face of whatever I'm sculpting. I've been asked to leave a café over it. → It was a gargoyle, and the woman opposite thought I meant her scone. The owner was very decent, he gave me the coffee to go.",
      start:
        "A lump of clay, a mirror, and no shame. Do your own face first, and then make it worse. → A bag of air-dry clay costs a few euro. My first self-portrait's a doorstop now, and the man who reads the meter steps over it very politely.",
      believes:
        "I leave a biscuit out on the windowsill, so. It's always gone by morning, and I've decided not to think about the fox. → It's a custard cream, that was my nan's rule. I left a plain one once, and the next night every brush I own was in the sink.",
      younger:
        "Quiet, at the back, drawing fangs on the kings in the history book. My mam kept the book. She'd wanted a pharmacist. → Henry the Eighth had the best ones, a double row. The history teacher came to my first film, and he sat at the back himself.",
      others:
        "\"Lovely person, don't look in the freezer.\" That's on the references. → It's only a hand, and a few spare ears in bags with names on. A plumber went looking for ice once, and he never sent the bill.",
      busy: "Up to the elbows, and I mean it literally, I'm inside a bear. But I can talk, he's no trouble. → The zip's stuck, and you can only get at it from inside the neck. It's warm in here, and it smells of carpet and peppermints.",
    },
    'Jo Marchetti': {
      meal: 'Chili, from the can, heated on the manifold. The cat had tuna. The cat eats better. → Takes twenty minutes, and it comes out a little smoky. Bilge had the albacore, on a saucer, with a view.',
      rising:
        "Up at three thirty. Asleep by eight, if the harbor lets me. I can nap standing, I just don't advise it at the wheel. → Best one was eleven minutes, against a locker, in a gale. Kelly put a blanket on me, and a hat on the blanket.",
      likes:
        "When a thousand feet of ship stops exactly where I said. Nobody claps. I know, though. → This morning it was a hand's width from the mark. Deng lifted a coffee cup half an inch, that's our parade.",
      hardest:
        "Wet gloves. People think it's the big ships. It's wet gloves, at four, in November. → I own nine pairs, and they're all damp. We dry them on the engine, and they come off shaped like a goodbye.",
      began:
        "Nineteen years. Deckhand first, then mate, then trouble. I learned it by coiling everybody else's rope. → First month they paid me in soup. I worked it out once: eleven miles of rope that year, and not one thank-you.",
      soon: "Two tankers and a barge. Then a day off. I'll spend it looking at boats. → The barge is gravel, she's no talker. On the day off I take Ray to Ballard, and we lean on a rail.",
      feast:
        'The harbor ball. I wore a dress and work boots. Ray danced, I steered. → It was a waltz, and he went where I leaned. We took out one chair and the harbormaster.',
      big: "Ninety feet, four thousand horsepower, forty-one years old. She drinks like a sailor and turns on a dinner plate. → She was built for towing log rafts, so nothing impresses her. There's a dent at the bow from 1991, and we've all agreed it's a dimple.",
      many: "Six jobs a day, eight coffees, one cat. More than one cat and there'd be a mutiny. → Job six is always the late one, a tanker in a hurry that can't hurry. By coffee eight I can hear colors.",
      team: 'Three of us. Deng on the engine, Kelly on deck, me on the horn. Nobody talks before five. → Deng finds a bad bearing by laying one hand on the wall. Kelly once lassoed a drifting canoe, with the guy still in it.',
      regret:
        'Not buying her sooner. I spent two years asking nicely. → In the end I put the check under his coffee cup. He signed to get at the coffee.',
      fear: "A line under tension. One snapped and took my hat. I've stood somewhere else ever since. → Sounded like a rifle. They found the hat on the roof of the fish market, in two halves.",
      first:
        "Deckhand, sixteen knots of wind. I threw the line and went in after it. They fished me out and gave me another go. → The water was forty-eight degrees, and the captain was colder. Second throw landed, and that line's the cat's bed now.",
      earn: "She pays for her fuel and my groceries. Some months it's the other way round. → Two hundred gallons an hour when she's really pushing. That's why I eat so many eggs.",
      there:
        "Drizzle, flat water, forklifts. Somebody's frying bacon on pier nine, and it's cruel. → It's the night shift's breakfast, thick cut. Bilge has gone over there to negotiate.",
      speaks:
        "English, dock Italian from Sal, and the horn. One long blast is \"please\". Five is not. → Five short ones mean I don't like what you're doing. Most of Sal's Italian means that too.",
      proud:
        "Gale, dead engine, ferry full of people. We got a line on her at the second throw. Nobody spilled a coffee, I'm told. → Two hundred people, and Ray down in the galley. He was the one holding the coffee.",
      mishap:
        'Gave a stern speech to the crew about knots. Stepped off. The boat left without me. → Kelly noticed at the second buoy. The knot was mine.',
      misses:
        "My mother's kitchen on a Sunday. And quiet, until I get it. Then I miss the engine. → Red sauce from nine in the morning, and everybody yelling. I've got the same pot, but it needs the yelling.",
      free: "Crosswords, in pen. And I box on Wednesdays. It's mostly leaning, I'm good at that. → The coach is seventy, and he's put me down twice. Twenty-three across does it every week.",
      hears:
        'A sea-rescue series, with Ray. I shout at the knots. He turns it up. → Last night they tied a granny knot in a hurricane. I wrote them a letter, and they sent a mug.',
      sweet:
        'Maple bars. There\'s a bakery by the locks, and I dock there for "inspections". → Nine years, no violations. They keep two under the counter for me, in a bag marked "harbor business".',
      rich: "New engines. Then a house with a view of somebody else working. → A porch, a hill, and binoculars. Sal's already picked his chair, and it's the good one.",
      learn:
        "To cook one thing that isn't brown. Ray says there's hope. → I tried a salad once, and it went brown. Ray took a picture of it.",
      habit:
        "I coil everything. Garden hoses, phone chargers, spaghetti. And there's a knife in my pocket, for rope and apples. → Spaghetti goes clockwise, same as line. The knife was my grandfather's, and half the blade's gone from sharpening.",
      start:
        'Start as a deckhand. Bring gloves, show up early, don\'t say "rope" when it\'s a line. → Kelly turned up at four in the morning with doughnuts and two left gloves. Hired on the spot, for the four.',
      believes:
        "I don't whistle aboard and I don't sail on a Friday the thirteenth. It's not a belief. It's maintenance. → We had a guy who whistled on the way out, and the wind took our flag. He's allowed to hum now.",
      younger:
        "Short, stubborn, always wet. They wanted a bookkeeper. I do keep one, for fuel. → I skipped the typing exam to watch a ship go down the slip. My fuel book's never been off by a gallon, though.",
      others:
        "\"Doesn't say much, doesn't miss much.\" Sal said it. Then he denied it. → It was a cousin's wedding, second grappa. Kelly painted it inside the wheelhouse door, so he reads it at every inspection.",
      busy: "Slack tide. You've got me till it turns. → It's the few minutes when the water can't decide. I sit on the bollard and let the coffee get worse.",
    },
    'Elliot Park': {
      meal: 'Rice, an egg, a few pickles. It made a nice chord, mostly the pickles. → They were radishes, and they crunch at about a B flat. Daniel ate the same things in a different order, and called it a variation.',
      rising:
        "At seven, by myself. I had to give up alarm clocks, I'd lie there and work out the interval. → It was a minor third, and always a little narrow. Now it's the light that does it, and a neighbor's kettle.",
      likes:
        'The first time the owner sits down afterwards. They play three notes and stop, and they look at the piano as if it had come home. → One man played the three notes that his wife used to call him to dinner with. I packed my bag very slowly, so that he could do it again.',
      hardest:
        "Vacuum cleaners in the next room. They're nearly an A, and nearly is the worst thing a note can be. → I asked a hotel once if it could wait, and they sent up a man with a broom instead. I tipped him more than I'd earned.",
      began:
        "Fourteen years. An old tuner let me turn one pin, and then he let me listen to it for an hour. He didn't explain a thing. → It was the A above middle C, and he went off to make tea. When he came back, I said that it was still moving, and he gave me his second-best lever.",
      soon: "Two uprights and a harpsichord with opinions. In the evening, a concert that I'll only hear the beginning of, from the corridor. → It goes out of tune when somebody opens a door, and then it looks at me. The concert is Schumann, I know him as far as the second page.",
      feast:
        "Daniel's birthday. Six people, one candle each. Somebody asked me to play, and for once I didn't mind. → It was a slow waltz, and I left out the difficult bar. My cake had sunk in the middle, and Daniel called it a fermata.",
      big: 'Nine feet long and about a thousand pounds, the one at the concert hall. Mine at home is small, and it sulks in August. → It takes four men and a good deal of courtesy to move the big one. Mine was built in 1926, and in August I give it only slow pieces.',
      many: "Four pianos a day. With a fifth I begin to hear things, and some of them are correct. → Last Tuesday it was an elevator, and it really was flat. Afterward I sit in Daniel's library until the books have calmed me down.",
      team: "Alone, with the door closed. Now and then there's a cat on the lid, and it's usually a good listener. → There's a gray one in Brookline called Pedal, who leaves when I get to the high notes. The owners go for a walk, and it does them good as well.",
      regret:
        "One letter to an old teacher that I left in a drawer too long. Leaving the stage, never. I sleep better without the applause. → He'd taught me for nine years, and he'd have found two mistakes in it. In the end I read it aloud in his garden, to his daughter and the wind chimes.",
      fear: "Losing my hearing. I had a cold once that took my left ear for nine days. I walked around the city like a guest. → I washed dishes that week, and I watched them more than I heard them. It came back on a Tuesday, on a bus, with somebody's laugh.",
      first:
        "I broke a string, the top one. It went off like a small pistol. The lady offered me tea, and I couldn't hold the cup. → Each string pulls with some hundred and sixty pounds, so I couldn't blame it. She'd gone behind the sofa, and she'd saved the teapot.",
      earn: "It's enough for two people who like soup. Nobody has ever become rich by making other people sound better. → I can say no to a fifth piano, and that's my idea of luxury. One lady pays in dumplings, and she's never been late.",
      there:
        "Light rain, and a bus that sighs at the corner. Somebody upstairs is practicing scales, and she's improving. → She has reached E flat major, and she always slows down before the thumb. I've never met her, but I'd know her anywhere.",
      speaks:
        "English, and Korean with my grandmother. I'm politer in Korean. My ears are the same in both. → She taught me three heights of saying sorry. When she calls I sit up straight, and Daniel can tell who it is from the next room.",
      proud:
        'A pianist played an encore so softly that you could hear the hall. He looked over at me in the wings, and nodded. → It was a Chopin nocturne, and nobody coughed for four minutes. I walked home the long way, so as not to spill it.',
      mishap:
        "I tuned the wrong piano. For two hours, in the wrong apartment. The neighbors were delighted, and they don't play. → The number was a six that had slipped and become a nine. They've started taking lessons since, the whole family.",
      misses:
        "My teacher's living room, with its four clocks. I'm seldom lonely, but sometimes it's too quiet even for me. → They never agreed, and he called it chamber music. I have one of them now, and I let it run a little late.",
      free: "Walking in the rain without headphones. And I repair music boxes, they're pianos that have made up their mind. → There's one on the table that plays all of its waltz except the last note. I've let it wait since March, I've grown fond of the gap.",
      hears:
        'Mompou, lately. He left out nearly everything. And Daniel brings me novels, where he\'s penciled a small dot next to the good lines. → There\'s a set of pieces called "Silent Music", and I play it when the dishwasher has finished. Last night I read one dotted line four times before I saw why.',
      sweet:
        "Roasted chestnuts. I buy one bag for two of us, and I take the long way home alone. → There's a man near the Common whose roasting drum squeaks once on every turn. Daniel gets the last three, and he's never asked about the others.",
      rich: "A room with perfect acoustics, and one chair in it. I'd lend out the key. → It would have wooden walls, and no refrigerator for half a mile. The chair's already standing in our hallway, and it creaks in tune.",
      learn:
        "The cello. It's the only instrument that you have to hug, and I think that would do me good. → I borrowed one for a weekend and played a single open string. The neighbors' dog came and lay down against our door.",
      habit:
        'I hum an A when I enter a room. And I carry a tuning fork, airport security always asks me to demonstrate. → I tap it on my knee and touch it to the tray, and the whole line goes quiet. One officer has asked me to come back on a Thursday.',
      start:
        "A fork, a lever, and a piano nobody loves. You'll need a hundred bad tunings. The piano will forgive about ninety. → Mine stood in a church basement, and I was at it for eleven hours. It sounded like a tired accordion, and the pastor thanked me for my faith.",
      believes:
        "I believe in resonance. You strike one string, and another one across the room begins to move. I wouldn't know what else to call it. → Press a low C down so slowly that it makes no sound, and then strike the C above it, briefly. The low one answers, although nobody has played it.",
      younger:
        'The boy who told the school bell that it was flat. My parents hoped for a surgeon. They kept saying that I had the hands. → It was about a quarter tone, and the janitor let me hold the ladder. My father still tells his customers about the hands, over the shirts.',
      others:
        "That I'm quiet. Daniel says I'm not, I'm only playing the rests. → He counts them on Sundays. The longest one went from the soup to the evening news.",
      busy: "Andante. One more piano, and then my ears are going to sit in the dark for a while. → It's a small upright on the fourth floor, with a pedal that sighs. After that there's a dark hallway, a cushion, and nothing that hums.",
    },
    'Priya Raman': {
      meal: "Cheese on toast, over the sink, in a blazer. If anybody asks, it was a working lunch. → There's mustard on the lapel, and I'm calling it a brooch. The meeting was with myself, and we've agreed to adjourn.",
      rising:
        "I wake at nine with a brilliant joke, and by ten past it's about a horse and makes no sense. Thursdays I don't sleep, I replay. → He wanted a mortgage, I think, and the bank was being terribly kind about it. What I replay on Thursdays is the one person who coughed.",
      likes:
        "The half-second before the laugh, when they've got it and haven't let it out yet. I'd pay for that. I do, actually. → You can hear sixty people breathe in at once. The cellar charges me twelve pounds for the lights, and it's the best money I spend.",
      hardest:
        'Being told "go on, say something funny" at the dentist\'s. With the hand still in. → I said "aaargh", and he laughed so hard that he had to put the drill down. I got a filling, and he got an anecdote.',
      began:
        'Seven years. I learned it in pub basements, from people who were looking at their phones. Excellent teachers, very strict. → In my second year one of them looked up, and I nearly proposed. He was only looking for the toilet.',
      soon: "Thursday's the cellar, so I'll be sick on Wednesday and fine on Friday. In between I'm free for lunch. → The sickness arrives at four, with ginger biscuits, you could set a clock by it. On Fridays I'm so relaxed that I've signed things.",
      feast:
        "My cousin's wedding, four days, six outfits. I danced with an uncle who still asks me about his pension. I answered, in rhythm. → He's sixty-three, so he might've asked me before the second samosa. Outfit four had bells on it, and nobody could say they hadn't seen me coming.",
      big: "Sixty seats, one pillar, and a stage the size of a wardrobe door. I've had bigger baths. → The pillar's called Keith, and he's never laughed. I play to him every week, one does want to be loved.",
      many: "Forty jokes a week. Thirty-six are terrible, three are fine, and one pays the rent. → The good one's usually at the bottom of page three, when I've given up. Last week it was about a lawnmower, and it fed me till Sunday.",
      team: "There's a writers' room on Mondays: five people, one biscuit, and nobody says what they really want. → It's a custard cream, and it's been there since March. On a good Monday somebody snaps it in half, and then everything comes out.",
      regret:
        "Not getting out of law sooner. But I'd never have met stamp duty, and that's still my best seven minutes. → It starts with a couple buying a shed, and it ends in Luxembourg. A solicitor in the front row wept, and asked for my notes.",
      fear: "Silence. In court it meant I was winning, so my body's very confused. → The longest was eleven seconds, in Croydon. A fridge switched itself on, and I thanked it.",
      first:
        'I wore the suit from the office, and they thought I was there to close the place down. Strongest entrance I\'ve ever had. → The barman had already started hiding bottles. I opened with "This won\'t take long", and somebody in the kitchen applauded.',
      earn: "A third of what the law paid, and I laugh three times as much. I've done the sums. I do everyone's sums. → Tom's put it in a chart, and the laughs are the green line. The good coat's still from the law years, I'll be buried in it.",
      there:
        "Gray, but in a witty way. Two men are carrying a sofa past, and they've both stopped speaking to each other. → The tall one's sat down on it now, in the road, with his arms folded. A lady's just asked him whether the other end's taken.",
      speaks:
        'English, Tamil with my mother, and legal. In Tamil I\'m eight years old, and in legal I\'m a hundred and four. → My mother says "have you eaten", and I start looking for my school shoes. When I say "notwithstanding", Tom leaves the room.',
      proud:
        "My father repeated one of my jokes to his barber. He got it wrong and it got a laugh. He's been unbearable since. → He'd said \"giraffe\" where I'd said \"mortgage\". I tried it his way on the Thursday, and I'm sorry to say that he's right.",
      mishap:
        "I did ten minutes about a dreadful hotel. At the hotel. They'd booked me, and they were very nice about it. → The towels got the longest laugh, and the manager was taking notes. They paid me with a free night, which I thought was the better joke.",
      misses:
        'The salary, briefly, on the first of each month. And my old desk neighbor, who could sigh in paragraphs. → His name was Clive, and the best one was for the photocopier, in two parts with an interval. On the first of the month I still check my account, out of nostalgia.',
      free: 'I swim badly, walk fast, and go to other people\'s gigs to sit at the back and hate the good bits. → Last week a woman did four minutes about soup, and I had to go and stand in the corridor. I sent her a card that said "How dare you".',
      hears:
        "Victoria Wood, always. And there's a detective series that I watch with Tom. He's only there for the forensic accounting. → She got the words \"Woman's Weekly\" into a love song, and I've never recovered. On Sunday Tom paused the detective to check a balance sheet, and he had the murderer by nine.",
      sweet:
        "Bombay mix. I pick out the peanuts, deny it, and put the bag back lighter. → Tom weighed it. He's an accountant, he'd written down the opening balance.",
      rich: "I'd pay off my parents' house, buy the cellar, and put in a second toilet. London would weep. → The queue for the one we've got has its own running jokes. My parents would call it a very generous gesture and ask me for the receipt.",
      learn:
        "To tap-dance. Every joke would be over with a bang, whether it deserved it or not. → I've had one lesson, in borrowed shoes. The people downstairs sent up a note, and it read like a review.",
      habit:
        'I write on my hand, so it\'s always half a joke and half a shopping list. People have laughed at "bin bags". → On Tuesday it said "vicar, eggs, why a goat". I bought the eggs, and the goat\'s on this Thursday.',
      start:
        "Five minutes, a pub, and one friend who'll lie to you on the way home. You'll know by Friday whether you're ill enough to go on. → Mine said, \"They were listening with their whole faces.\" I've been ill ever since, and it's lovely.",
      believes:
        "I believe in timing. My grandmother believes in everything, so the family's covered. → She hangs a lemon and chilies over the door, against envy, and after my first good review she doubled it. It can't hurt, and it smells better than the cellar.",
      younger:
        "Small, swotty, and funny only on the bus. They wanted a lawyer. They got one, with a returns policy. → It was the top deck, ten to four, and I did our headmaster as a duck. It's a thirty-day policy, and Mum's still looking for the box.",
      others:
        "\"Bright, but must she?\" It's from a school report. I've had it printed on the tour poster. → That was Mrs. Pargeter, geography, after an incident with a papier-mâché volcano. She's been to the show twice, and she laughs in all the right places.",
      busy: "One deadline today, one yesterday. I'm dealing with them in order of shouting. → Yesterday's rings me every hour. Today's has only sent a question mark, so it can wait until it learns a verb.",
    },
    'August Bell': {
      meal: 'Bean soup, and I had it at noon exactly, by three of the clocks. By the others I was early or already hungry again. → There was a ham bone in it, and a bay leaf that I never found. The other clocks struck during my second bowl, one after another, like late guests.',
      rising:
        'I rise at six and go to bed at ten. In Detroit a siren woke me. Here I lie a minute longer, simply because I can. → It stood on the roof of the plant, and it woke the pigeons as well. My extra minute goes to the ceiling, where there is a stain in the shape of Lake Huron.',
      likes:
        "Handing it back. People hold it to their ear, every one of them, even the ones who said that they only wanted it for the shelf. → A logger, a very big man, held his mother's alarm clock there until it rang. He did not take it away.",
      hardest:
        'The very small screws, and my own eyes, which have begun to negotiate. I work by the window and I do not argue. → I have three pairs of glasses, and I wear two of them at once. The third pair is for finding the other two.',
      began:
        'At sixty, from a book with a broken spine and an old man in the next village. He gave me a bad clock and no advice. → It had no hands, and there was a wasps\' nest in it, and it took me four months. When I brought it back running, he said "Hm", and gave me a worse one.',
      soon: 'I shall wind the church clock, and then I mean to sit by the pond. I have put it down in ink. → There is a heron who has been standing on one leg there since April, and I should like to see how it ends. I am taking the good thermos.',
      feast:
        'The harvest supper, in the church hall. I stayed until the chairs were stacked, and I had stacked a few of them myself. → There were nine kinds of pie, and I am a fair man, so I had nine. The fiddler fell asleep in the middle of a reel, and we let him.',
      big: "Seven feet tall, and made in 1790, the old fellow in the corner. My shop is four steps wide. He has the best of them. → He came over the mountains on an ox cart, lying on a feather bed. Inside his door there is a child's height in pencil, from 1833.",
      many: 'Thirty-one on the wall at present, and three on the bench. I own only one of them, the one that is wrong. → The others are guests. Two of them have been here since 2011, and their owners still ask after them in church.',
      team: 'I work alone. There is a boy who sweeps up on Saturdays and asks why. I have started to look forward to the why. → Last Saturday it was why a clock has a face and hands, but no feet. I have asked for a week to think about it.',
      regret:
        'I worked too many Sundays when my daughter was little. I cannot give those back, so I always pick up when she calls. → Last night she rang in the middle of my supper, about a lamp. The soup was cold afterward, and I have seldom eaten better.',
      fear: "Stairs with ice on them. On the line, a chain once came down an arm's length from me. I have never hurried since. → It weighed as much as a piano, and it came down on the lunch box that I had just let go of. For the stairs I use ash from the stove, and both hands.",
      first:
        "A kitchen clock. When I had put it together again, there were two pieces left over. It ran for nine years without them. → It was a neighbor's, and she said that it ran lighter. I kept the two pieces in a jar with a label, in case it should ever ask.",
      earn: 'The pension pays for the house, and the clocks pay for the firewood. Some people pay in pie, and I give change. → It was blueberry, and I owed her two slices. A cuckoo clock comes to about three apple pies, if the crust is honest.',
      there:
        'Still, and a little cold. There is smoke standing straight up from the store, and a dog asleep in the middle of the road. → He is called Deputy, and the mail truck drives around him. He gets up for the school bus, and for nobody else.',
      speaks:
        'English only, and not much of that before breakfast. I can read the Latin on a clock face. It is always about dying, and very well engraved. → My favorite says "Ultima latet", which means that the last hour is hidden. I find it a good thing to read over oatmeal.',
      proud:
        'The station clock in the next town had stood for forty years. On the morning it ran again, an old lady kissed the glass. → Her husband had always waited for her underneath it. I go there twice a year to oil it, and I have never wiped that pane.',
      mishap:
        'I set every clock in the shop for summer time, and I went the wrong way. Half the village came to church for the coffee only. → There was no coffee left for the minister. He preached about forgiveness for three Sundays, and for two of them he looked at me.',
      misses:
        'Ruth humming in the next room. She had no tune, and I never heard it twice the same. I would know it anywhere. → It was over the dishes, mostly, and she stopped when she noticed that I had stopped. There is one old clock with a hum in its case, and I keep it by the kitchen door.',
      free: 'I carve birds, I walk to the pond, and I play checkers with the minister. He prays, and I watch his left side. → He is ahead by four games in eleven years. The birds are chickadees, as a rule, and the real ones come to the window to compare.',
      hears:
        'The Temptations, on Saturday, while I sweep. And I am reading about the building of the Erie Canal. They did not hurry either. → I sing the low part, with the broom. In the book they have dug as far as Rochester, by shovel, and I have been careful not to look ahead.',
      sweet:
        'Maple candy. I keep it in the case of a clock that is out of order, and I have never repaired that clock. → The boy who sweeps found it within a week, and he has never said a word. It goes down by two pieces every Saturday.',
      rich: 'I would buy back one afternoon in 1971. If that is not for sale, a new roof for the church, and a good chair for everybody in it. → There was a lake, a borrowed boat, and Ruth with her shoes off. We went home early, because I had the late shift.',
      learn:
        'To play the banjo. My grandson says that I would be slow. I told him that there is a market for that. → There is one hanging in the store, with four strings and a price that comes down every year. I am waiting until we meet.',
      habit:
        "I wind my watch when somebody says something that I need to think about. My daughter knows what it means. → It was my father's, and it takes about twenty turns. She waits until the clicking has stopped, and only then does she go on.",
      start:
        'Take an old alarm clock that nobody wants, and a muffin tin for the parts. Put them down in the order in which they came out. → Let the spring down before anything else, it has a temper. And leave one cup of the tin empty, for the piece that you will find on the floor.',
      believes:
        'I do. Somebody wound all this. I have no complaint about the workmanship, only some questions about the schedule. → I sit in the fourth pew, where you can hear the works overhead. Ruth is at the top of my list of questions, and I have time to wait for the answer.',
      younger:
        'I was slow, they said, and then they saw that I was finished. My mother wanted me indoors, with a clean collar. → I could make one apple last for a whole recess, and leave nothing but the stem. The collar never lasted until noon.',
      others:
        'That if August says Thursday, he means a Thursday. I consider that fair. → It goes back to a wedding clock that I carried through three feet of snow. They had moved the wedding to Friday, so I sat down and waited.',
      busy: "There is plenty waiting, and it waits very nicely. I am a little tired, the way one is after good soup. → There is a ship's clock at the head of the line, and it has been patient since the war. I shall do one more screw, and then I shall do the chair by the stove.",
    },
    'Sunny Okafor': {
      meal: "Pepper soup, my mom's recipe, out of a thermos! I cried a little, it was so hot. Then I had some more. → It's goat, with a spice that she mails me from Houston, in a sock! Luis had one spoonful and went to stand in the yard.",
      rising:
        'Up at four, no alarm, ask Luis! By nine at night I fall asleep in the middle of a word. → Last night it was "tomor", and then nothing! Luis got the "row" at breakfast.',
      likes:
        "Lift-off! Nobody feels it. They're still talking about breakfast, and then they notice that the grass has gone. → A man once asked me when we were leaving, and we were at two hundred feet! I handed him his coffee and pointed.",
      hardest:
        "Folding her up when she's wet. It's like wrestling a cathedral. And you can't quit, it has to be dry by morning. → She drinks up the dew like a sponge! Last week we dried her in the high school gym, and the basketball team ran their laps underneath.",
      began:
        "Nine years! I crewed for a lady called Bev who'd flown since the seventies. She taught me the wind with soap bubbles. → You blow them over the edge and see which way they go! Bev's eighty now, and she still calls me when a landing looked sloppy.",
      soon: "If it's calm, I'm flying. If it's windy, I'm under a van. Either way I'll be done by lunch, and there's a hammock! → It hangs between the van and the apricot tree! My brother's usually in it already, that's the one place he's early for.",
      feast:
        'Balloon Fiesta, last October! Hundreds of us went up at dawn, and we danced on the field in our gloves. → There was a flying cow up there, and a bee, and a whole pink elephant! I led the conga line, and we lost a dentist somewhere near the burritos.',
      big: "Ninety feet tall, room for eight, and she folds into a bag that my brother can sit on. He does! → It takes six of us to get her back in, and then he bounces! He says it's the best couch in New Mexico, and he's slept on it twice.",
      many: "Eleven hundred landings, and the same number of take-offs. That's the only statistic I care about! → The shortest flight was four minutes, straight up, and straight down on my own lunch! They're all in a notebook, and the soft ones get a little sun.",
      team: "My brother chases, Bev's daughter does the ropes, and there's a farmer who just turns up with doughnuts. We count him. → He saw us come down behind his barn one morning, and he just went and got a box! He's got a crew jacket now, with his name on it.",
      regret:
        "That I was scared for so long. I lost a good few years of views! So I look twice now. → I used to walk up the middle of the stairs so I wouldn't see either side! Now I look once for me, and once for her.",
      fear: "Power lines. I give them a whole field. Heights are fine these days, but don't put me on a ladder! → I changed the kitchen bulb last week, and Luis had to hold both my ankles! A basket hugs you, and a ladder just stands there.",
      first:
        "Four passengers, all from one bowling team. I was shaking, so I told them it was the burner. They tipped me for it! → They sang all the way up, and nobody said a word on the way down! There's a bowling pin on my shelf, and they all signed it.",
      earn: "The balloon pays for the balloon, and the vans pay for us. She's a very expensive pet! → She needs about thirty gallons of propane for a morning out! The vans only want oil and a kind word.",
      there:
        "Clear and cool, with pink on the mountains. I can see a dog, two trucks, and about a hundred miles of nothing wrong! → The dog's chasing one of the trucks, and he's winning! The pink lasts about four more minutes, and then the mountains go back to work.",
      speaks:
        "English, Igbo at my parents' table, and Spanish with Luis's mom. I'm loud in all three! → Luis's mom and I once argued about beans until the neighbors joined in! In Igbo I mostly say \"yes, Mama\", and ask for more.",
      proud:
        "I flew a lady for her ninety-fifth birthday. She waved at her own house. Nobody was in it, and she waved anyway! → She'd lived in it for sixty years and never seen the roof! She said it needed doing, and she called a man that same afternoon.",
      mishap:
        "I came down in a golf course, on the eighteenth green, in the middle of somebody's putt. It went in! → It bounced off my basket first, and they had a twenty-minute talk about the rules! He bought me lunch, he'd never beaten his brother-in-law before.",
      misses:
        "Houston rain, and sleeping past sunrise. And my brother, whenever he's taken the wrong exit again. → It comes down warm and all at once, and my mom runs out for the laundry, yelling! My brother's last wrong exit was Arizona.",
      free: "Roller-skating with Luis, kites, and photos of clouds. I've got names for them. Yes, I know they leave. → There was a Gladys on Tuesday, big hips, gone by lunch! Luis skates backward and holds my hands, and I do the yelling.",
      hears:
        "Burna Boy in the van, way up! And an audiobook about Amelia Earhart. I keep pausing it before the end. → She's just bought a bright yellow plane, and everybody's happy, so that's where I stop it! Then the music goes on, and the van does the bass by itself.",
      sweet:
        "Doughnuts, after landing. It's tradition! I've landed in my own backyard before, just to be fair about it. → Luis makes them, with cinnamon, and a hole that you could land in! The lady next door saw me come down by the hammock, and she brought out a plate without a word.",
      rich: "I'd fly every kid in the county once, for free. Then I'd buy a second balloon and let Luis pick the color. Orange, I know him! → The shy ones would get to work the burner! And Luis already has a name for the second balloon, it's Marmalade.",
      learn:
        "To sail! It's the same wind, and for once I'd get to steer. → I've sat in a boat once, on a lake, tied to the dock! I pushed the tiller left and right for an hour, and I was so happy.",
      habit:
        "I lick my finger and hold it up, everywhere. In the supermarket! And there's always a lighter in my pocket. → By the frozen peas it was a steady north wind! The lighter's for the burner, in case the spark quits, and it's lit about forty birthday cakes.",
      start:
        "Come and crew! Hold a rope, get muddy, eat a doughnut. If you're back the next morning at five, you're one of us. → Bring gloves and old boots, the rest we've got! My newest one's a math teacher, she got pulled through a puddle, and then she asked if we do Sundays.",
      believes:
        "We say a little blessing after each landing, with something fizzy. I don't know who's listening, but I've never skipped it! → It starts with \"The winds have welcomed you with softness\", and by the end somebody's always crying! When I've got vans to fix, it's apple soda.",
      younger:
        'Loud, fast, and never higher than the second rung! My parents hoped for a pharmacist. I do deliver happiness. → I\'d climb up two rungs and sing from there! These days my dad tells his friends that I\'m in medicine, "the fresh air kind".',
      others:
        "\"Too cheerful before sunrise.\" My own husband said that! He's a baker, he should talk. → I'd sung to the toaster, that's all! And he whistles to his dough, I've heard him through the wall.",
      busy: "One balloon drying, one van waiting, one burrito left. I've got it all in the right order, burrito first! → She's hanging over the fence like a giant's sock! The van needs a water pump, and the burrito's got about a minute to live.",
    },
    'Marisol Vega': {
      meal: "Chilaquiles, with the broken chips nobody wanted. I put an egg on top, and suddenly everybody wanted them, mi vida. → The sauce was yesterday's green one, that's the secret, it had slept. Lupe ate half of mine while she told me she wasn't hungry.",
      rising:
        "I'm up at five for the market and in bed after midnight. In between there's a siesta, and that one's sacred. Beto guards the door. → He sits there with a ladle and a very serious face. The health inspector came once, and Beto made him whisper.",
      likes:
        "The first bite. They close their eyes, and for two seconds there isn't a bill in the whole world. Then they reach for the napkins. → I had a big trucker who did a little dance, only with the shoulders. He left a twenty under the salsa and ran.",
      hardest:
        "August. It's a hundred outside and a hundred and twenty at the grill. I've caught myself hugging the freezer, corazón. → Lupe found me with my cheek on a bag of frozen corn, and I was telling it secrets. That whole month we open when the sun goes down.",
      began:
        "Twelve years. I was washing dishes, the sauce man didn't show up, and I said \"I can do that\". I couldn't. By Friday I could. → It was a mole with twenty-six things in it, and I'd counted nineteen. The chef threw the pan, and then he showed me the other seven.",
      soon: "There's a street party on Saturday, and we're cooking for three hundred. On Monday I sleep, and whoever wakes me gets no salsa. → It's ninety pounds of pork, two grills, and a band that gets paid in tacos. On Monday the phone goes into the rice sack, mi vida.",
      feast:
        'My last birthday, on the roof of the truck. We danced till a shelf came down inside. It was only the plates. → Lupe had brought a trumpet player, and he was too scared to climb back down. For a week we served everything on tortillas, and Beto had never been so happy.',
      big: "Sixteen feet, and green like a lime. She weighs four tons, five with my opinions. Three people fit in if nobody breathes. → She used to deliver bread, and on hot days she still smells of it. I painted her myself, in one night, and Beto's good shoes too.",
      many: "Two hundred tacos on a slow day, five hundred on a good one, and three that I eat standing up. Those don't count. → My record's seven hundred and twelve, the day the marathon came by. The three are always the ugly ones, there's more inside.",
      team: "Beto on the pots, my cousin Lupe on the window, and me everywhere. We yell, we sing, nobody's ever quit. → Lupe can keep eleven orders in her head, and all your ex-boyfriends. When we're angry, we sing it, and by the chorus it's over.",
      regret:
        "I sold my grandma's stone mortar once, when I was broke. Took me two years to buy it back. I'd do the rest again, louder. → The lady who'd bought it kept a fern in it, imagine. I carried it home on the bus in my arms like a baby, and it still smells of cumin.",
      fear: "A quiet kitchen. And there was a gas leak once. I got everybody out, and then I went back for the parrot, ay, don't tell Beto. → He was sitting there saying \"order up\", calm as a priest. I've got a gas alarm now, and he's already learned to do the beep.",
      first:
        "A policeman. I thought he'd come to close us down. He wanted two with everything, and I charged him for one, from nerves. → He came back the next day with four others, and he put the missing money in the jar. He still gets extra onions for that.",
      earn: "It feeds us, and about half the block. Two tacos cost less than a parking ticket, and I've had a lot of those. → I've got thirty-one of them, and I papered the closet with them. If somebody's short, they pay me next time, and most of them do.",
      there:
        "Hot, bright, a guitar on the corner, and a line of people pretending they aren't looking at the last avocado. → A lady in a yellow hat has just sent her husband ahead, to look hungry. I've hidden it behind the napkins, corazón.",
      speaks:
        'Spanish, English, and both in one sentence. "Provecho" is the only word you really need. → It means "may it do you good", and you say it to strangers too. The parrot says it when somebody sneezes.',
      proud:
        'My mamá took a second helping and said nothing. Nothing! My brothers looked at me as if I\'d won a medal. → It was the green one, with the burnt onion. In the car she said "a little less garlic", so the world\'s still turning, mi vida.',
      mishap:
        "I drove off with the window open and the counter still up. I took a stop sign, two balloons and a man's hat with me. → The man ran after us for two blocks, and then he ordered. He got the hat back with a taco in it.",
      misses:
        "My grandma's kitchen, with the radio and the beans. When I roast garlic, she's standing right behind me, I swear. → There was a rubber band around that radio, or it only played the news. When the pot was ready she hit it twice with the spoon, and so do I.",
      free: "Dancing, every Tuesday, with Beto, in shoes that hurt. And I grow chilies on the balcony and insult them so that they get hot. → They're red, half a size too small, and I love them like a bad boyfriend. My habanero's the angriest, I told it that it looked like a bell pepper.",
      hears:
        "Celia Cruz this week. And a telenovela with Lupe, where a twin came back from the dead, and he still owes money. → He owes it to the priest, who's also his brother, we think. Lupe threw a tortilla at the screen, and it stuck, right on the villain.",
      sweet:
        "Mango with chili and lime, eaten over the sink. I tell people that it's for the salsa. Some of it is. → You want one that's still a bit green, so it fights back. Beto counts them in the morning, and I blame the parrot.",
      rich: 'A second truck, a pink one, for my mamá. Then a big pot on every corner, and nobody asks who can pay. → She\'d park it right next to mine and steal my whole line, I know her. The pots would be beans, with a big ladle, and a sign that says "sit down".',
      learn:
        "To bake bread. I've got no patience, I keep opening the oven to say hi. → My last loaf was so flat that Beto put cheese on it and called it pizza. They tell me to leave the dough alone for an hour, and I've never left anything alone for an hour.",
      habit:
        "I taste everything, with my own spoon, in my own pocket. At other people's houses too. They've stopped inviting the spoon. → It's a little silver one, from my baptism, with teeth marks in it. I fixed my neighbor's soup while she went to the door, and she noticed.",
      start:
        "One pan, one sharp knife, good music. Cook the same dish till your friends beg you to stop. Then you've got a menu. → With me it was red rice, forty days of it, and my brothers signed a petition. Buy the heavy pan, mi vida, the thin ones burn your food and act innocent.",
      believes:
        'Claro. I light a candle for the Virgin, I throw salt over my shoulder, and I check the gas. You have to work together. → She stands next to the fire extinguisher, so they can keep an eye on each other. The salt hit a customer once, and he said it needed lime.',
      younger:
        'A little thing with big lungs. My mamá wanted a teacher. Now I teach people what hot means. → At recess I sold my lunch and bought a bigger one. My mamá corrects the spelling on my menu, so she got her classroom after all.',
      others:
        "\"She fed me and she insulted me.\" That's a real review, five stars. I've got it taped over the grill. → It was a dentist, and I'd told him he chewed like a man with a train to catch. He comes on Fridays now, and he stays for an hour.",
      busy: "There's a line to the corner, mi vida, but my hands know what to do. You get my mouth. → They're doing onions right now, and I'm not even looking. Lupe's got the window, and there's a lady outside who's already dancing.",
    },
    'Wren Gallagher': {
      meal: 'Carrots, raw, out of the prop box. Then proper soup, because somebody said I was eating a skeleton. → That was Tama, and he still had his headphones on. The soup was pumpkin, which hardly makes a sound, so we could keep working.',
      rising:
        "Late to bed, it's quietest at two. I wake up from small things. This morning it was a neighbor buttering toast. → It was one wall away, sourdough, right out to the edges. I lay there and worked out which knife it was.",
      likes:
        'When somebody flinches at a noise, and I know it was a wet flannel and a wok. → It was a slap, in a very serious drama. The man next to me in the cinema held his own cheek.',
      hardest:
        "Leaf blowers. I can wait out a plane. A leaf blower has no ending. → There's one every Thursday, just when I'm doing snow. I've offered to rake the man's lawn, and he's thinking about it.",
      began:
        'Twelve years or so. A woman called Pat taught me, and she could do a whole cavalry with a bag of rice and her knees. → She was sixty-eight and had knees like drums. I swept her studio for months before she let me do a single foot.',
      soon: "There's a horse to do, and the horse is shy. Then I'm off to the coast, to record a gate I've heard about. → He hides behind his mum when I lift the microphone, so I'll bring a carrot and look at the sea. The gate's out at Makara, and they say it sings in a southerly.",
      feast:
        "Ana's birthday. I danced in socks, on parquet. You should have heard it. → It was a waltz, and they were wool socks, so it went hush, hush, hush. Her old cello teacher cried, but that may have been the punch.",
      big: "About the size of a garage, with nine different floors in it. The gravel's the best one. You can lie down on it. → There's marble, there's two sorts of wood, and a patch of wet leaves that I top up from the park. The neighbors think I'm very tidy.",
      many: "Four hundred shoes, and only two of them mine. There are twelve doors as well, and none of them goes anywhere. → They're sorted by mood, not by size. The best door's from an old post office, it closes like somebody who's made up their mind.",
      team: "Me and Tama, at the desk. He can say \"once more\" in a way that doesn't hurt. We can go a whole day without a sentence. → He does the mixing, and he's put up with me for nine years. Yesterday's only sentence was about his lunch. It was a forest by then.",
      regret:
        "I threw away a squeaky chair. I was young. I've auditioned dozens since, and none of them had its depth. → It could do a ship, a coffin and an old man getting up. It went to the tip on a Tuesday, and I've been back to look.",
      fear: "Balloons. I know it's coming, and that's the trouble. Thunder's lovely, by the way. → It was a cousin's party, I was five, and there were thirty of them. When a film needs one, Tama does it, and I wait in the car park.",
      first:
        "A man eating an apple. I went through nineteen apples, and I still can't look at a Granny Smith. → He only chewed for eleven seconds, but the director wanted him to sound guilty. It was number seventeen in the end.",
      earn: "It comes in bits, like rain off a roof. Enough for rent and celery. The celery's a business expense. → All the films want to be finished in the same month, and then nobody rings till spring. The tax lady did ring once, about forty kilos of celery.",
      there:
        "Windy. There's a loose wire out there tapping on a pole, and it's got better timing than I have. → It goes tick, tick, wait, tick. I've put the recorder on the windowsill, it'll make a lovely sailing boat.",
      speaks:
        'English, some Māori, and quite good door. "Kia ora" has a lovely soft landing, listen to it sometime. → It\'s the "ora", it sort of sits down at the end. Our front door says "oh, you again", and the one at the bank says nothing at all.',
      proud:
        "A blind man wrote to me. He said he'd seen the whole film. I had to go and stand in the shoe cupboard for a bit. → He'd known from the gravel that the brother was back, before anybody said so. I answered him on tape, and he's come to visit twice.",
      mishap:
        "I forgot the microphone was on, and ate crisps. It's in the film. It's the forest fire. → They were salt and vinegar, and Tama only noticed at the premiere. A real firefighter told us it was very convincing.",
      misses:
        "My gran's clock. I've got a recording, but it's missing the room around it. So am I, sometimes. → It stood in her hallway in Nelson, always four minutes ahead. The room around it was carpet, a budgie, and her saying \"sit, sit\".",
      free: "I walk about with my eyes half shut. And I play the saw in a band of four, and three of us are good. → We play on Thursdays, in a pub with a very good floor. I'm the fourth one, so they've put me next to the ice machine.",
      hears:
        "An old radio play, on tape. I don't follow the story, there's a teaspoon in it that's magnificent. → It's a murder in a vicarage, I think, from the fifties. Somebody stirs their tea, and then they stop, and you go cold all over.",
      sweet:
        "Bubble wrap. One sheet on Fridays. I try to leave the last row, and I never have. → It's got to be the big bubbles, they've got rounder voices. Ana hid the last row from me once, but then she sat on it.",
      rich: "I'd buy a forest and switch off the road beside it. You could come and whisper. → It'd be an old one, with bellbirds in it and a lot of moss. There'd be one good bench, and a box at the gate for telephones.",
      learn:
        "To yodel. There's a valley near here that's wasted on me. → It sends everything back after two seconds, a bit kinder than it went in. So far I've tried \"hello\", and a sheep answered.",
      habit:
        "I knock on things before I sit on them. And there's a small recorder in my pocket, next to a walnut. → You can hear how old a chair is, and whether it'll talk during a scene. The walnut's for kneecaps.",
      start:
        "A phone, a duvet and a stalk of celery. Watch a scene with the sound off, then put your own shoes into it. → Do it under the duvet, that keeps the room out. The celery's for when somebody falls over, and after that it's lunch.",
      believes:
        "I've recorded a lot of empty houses. They're never quite. I say thank you when I pack up. → In one there was a step on the stairs every night at ten, just the one. It was the wood cooling down, I think. I said goodnight to it anyway.",
      younger:
        'I got sent out of class for clicking. The corridor had a wonderful echo, so I kept clicking. → It was a pen first, and then it was my tongue. The caretaker stopped to listen, and he showed me the boiler room, which was even better.',
      others:
        "That I'm miles away. I'm not, I'm at the fridge. It's just changed key. → It went from a G to nearly a G sharp, right while Ana was telling me about her day. I could still repeat every word, she's tested me.",
      busy: "Not very loud today. Some footsteps by five, and then I'm lying down on the carpet sample. → They belonged to a burglar, so I did them in socks. The carpet sample's a meter long, and the rest of me is on the gravel.",
    },
    'Hank Dufresne': {
      meal: "Red beans, since Monday's beans get better all week. I had a hunk of bread with them, and B-Side had the look of a dog who'd had none. → They went on at eight in the morning, with a ham bone. He got the end of the bread. That dog's got a way of sighing.",
      rising:
        "I open at eleven, and that tells you most of it. I go to bed when the last song's over, and some of them have long endings. → Last night there was a fella at the piano who couldn't find his way out of the tune. We let him look for it till two.",
      likes:
        "When somebody finds the one their daddy used to play. They don't say a thing, they just hold it. I go dust something. → There was a roofer, big as a door, holding a Johnny Adams in both hands. I dusted one shelf for ten minutes, and then I forgot to ring it up.",
      hardest:
        "Carrying the boxes. Music's the heaviest thing there is, ask my back, it's been in the business since '96. → A full crate runs about fifty pounds, and folks who sell always live on the third floor. These days I've got help, so I hold the door and give advice.",
      began:
        "Close to thirty years. The old owner owed me for a gig and couldn't pay, so he gave me a key. I'm still waiting on the money. → It was two hundred dollars, for a Saturday with a broken fan. He only meant for me to hold the key till Monday, and then he moved to Florida.",
      soon: "Sunday's the big table, and I'm on gumbo. Before that there's a garage in Metairie full of old 78s, and a lady who says \"come look\". → She says they were her uncle's, and they've been under a canoe since 1961. I'm bringing a flashlight, and a pie, in case it's only the canoe.",
      feast:
        'Mardi Gras, on my own doorstep. I played till my fingers quit, and then Celeste danced me down the street with a pot lid. → It was the lid off the red beans, and she beat it with a spoon for nine blocks. I had on a purple bathrobe and a crown Odette had cut out of a cereal box.',
      big: "Twenty feet wide, sixty deep, and there's a line on the wall where the water stood. It's higher than my hat. → I drew it in pencil when the water went down, and I wrote the date by it. Nothing I love stands below it now, just the polkas.",
      many: "Eleven thousand records, give or take what Odette's borrowed. I've heard them all, and I forgive most of them. → She's got about forty of mine, and says she's keeping them safe from me. The one I can't forgive is a Christmas album by a man and his parrot.",
      team: "It's me and that boy who stole the single. He's thirty now, knows more than I do, and still can't alphabetize. → He's got the Neville Brothers under F, for family. Folks go in there for one thing and come out with three, so I don't correct him.",
      regret:
        "I turned down a tour once, over a fishing trip. Didn't catch a thing. But I'd likely go fishing again. → It was six weeks in Europe, with a bus and a man who carried your guitar. I sat out on Lake Pontchartrain with a sandwich, and a pelican took half of it.",
      fear: "Water in the street. It starts to rain hard, and I'm lifting boxes before I know that I'm doing it. → The blues goes up first, on the top shelf, and then the gospel. I did it one night in my pajamas, and it was only the neighbor washing his truck.",
      first:
        'A nun. She wanted Little Richard. I wrapped it in brown paper, and she winked. I figured this was the job for me. → She came back that Friday for "Lucille", and said it was for a sister who was poorly. I never charged her for the paper.',
      earn: "I've never been rich and I've never been bored. The guitar buys supper, the shop buys records, and there's the whole problem. → Last month the guitar made four hundred dollars, and a box of Earl King came in at three-ninety. We ate on the ten.",
      there:
        "Warm, thick air, a trombone two blocks over, and somebody arguing about crawfish. It's about as quiet as it gets. → The trombone's a mailman, he practices after his round. The crawfish business is about whether you put corn in, and it's been going since Easter.",
      speaks:
        'English, and the French my grandmother scolded in. I can\'t order dinner in it, but I can tell you to shut the screen door. → She came from down the bayou, and she could scold a hurricane back out to sea. "Ferme la porte" is about all the poetry I\'ve got.',
      proud:
        'Odette sat in with me one night, on clarinet. She took the solo right out of my hands. I never played better than when I stopped. → She was sixteen, and the tune was "Basin Street". She looked over once, like I could come back in now, and I took my time.',
      mishap:
        "I played a whole set with the amp off. Folks said it was the most intimate show I'd ever done. → It was a wedding over in Gretna, two hours long. Celeste had seen that the little light was off, and she thought I was making a point.",
      misses:
        "A drummer named Earl Ray. There's a spot in every song where he'd have laughed. I leave it open. → We played together nineteen years, and he wore one brown shoe and one black one, for luck. He'd laugh right before the last chorus. I still turn round.",
      free: "I fish without much conviction, I cook, and I sit on the porch. If a guitar's in reach, well, that's nobody's fault. → Last time I was out four hours for one catfish, and he looked so tired that I put him back. Celeste had already bought shrimp.",
      hears:
        "Professor Longhair this morning, to get the dust moving. And Odette's got me reading a book about whales. They've got a B-side, too. → It's the humpbacks. They all sing one tune, and then somebody swims in with a new one and they pick it up. Sounds like Frenchmen Street to me.",
      sweet:
        "Pralines. There's a lady on the corner who sees me coming and starts wrapping. I tell her it's for Celeste. → It's half a dozen, still warm, and four blocks home. Celeste's had maybe two of them since New Year's.",
      rich: "Put the shop on stilts. Then I'd find every old player who got paid in whiskey, and settle the bill. → I keep a list in the cash register, thirty-one names so far. The first one's a piano player who got a pint for a song you'd still know.",
      learn:
        "To read music. I've been faking it since 1988, and the paper's starting to suspect. → Odette gave me one lesson, and we got as far as the treble clef. I said it looked like a fella leaning on a bar, and she closed the book.",
      habit:
        "I blow on things before I use them. Needles, spoons, the telephone. And there's a pick in every pocket, and one in the dryer. → It comes from old needles, they gather lint. I blew on Celeste's birthday cake before she'd made her wish, and I'm still hearing about it.",
      start:
        "An old guitar, three chords, and a porch. Sing to somebody who loves you first. They'll lie, and you'll need that. → E, A and B7 will do, and your fingers will be sore for about three weeks. I sang to my mama's chickens first, and they were fairly honest.",
      believes:
        "In this town, you tip your hat to the living and leave a chair for the rest. I've heard that chair creak in tune. → It's a cane one, by the window, and nobody sits there after ten. It creaks on the two and the four, same as my uncle clapped.",
      younger:
        'I was the kid who fixed the church radio and got it stuck on the blues. My mama prayed about it, and she tapped her foot. → I was eleven, and it was right in the middle of the collection. Muddy Waters came on, and the plate went round twice.',
      others:
        '"He\'ll talk you out of a sale and into a chair." Celeste says that, and she does the books. → A man came in for a nine-dollar record once and stayed till supper. He left without it, and he\'s godfather to the dog now.',
      busy: "Two customers since noon, and one was looking for the bank. I'm rushed off my chair. → He sat down, and we had some Allen Toussaint. The bank was closed by then, but he said he felt richer.",
    },
    'Astrid Holm': {
      meal: 'Pea soup and pancakes. It was Thursday. In Sweden that is not a menu, it is a law. → The custom is from the Middle Ages, when one ate well before the Friday fast. I had three pancakes with cloudberry jam, and one in reserve.',
      rising:
        "Up at six, by the clock. The sun gives no useful information here. I sleep seven hours, with one ear on the generator. → If the tone changes, I'm in my boots in forty seconds. It has happened twice this winter. The second time it was a professor, humming.",
      likes:
        'Silence where there was a rattle. It lasts about four seconds. Then I hear the next one. → Yesterday it was one washer behind a panel, the size of a coin. The next one was the spoon in my own cup.',
      hardest:
        'Working with three pairs of gloves. You drop a screw in the snow, and it belongs to the continent. → One thin pair for the fingers, one for warmth, one for the wind. So far I have donated sixty-three screws.',
      began:
        'Fifteen years with engines, five of them here. My father gave me a broken moped and no instructions. Good method. → I was sixteen, and it took the whole summer. It ran for two hundred meters, into the neighbor\'s hedge. Then he said: "Now the brakes."',
      soon: 'Oil change, snow clearing, sauna. In that order, or the sauna is wasted. → Eighty-five degrees for fifteen minutes, and then out into the snow while one counts to ten. The record is held by the cook.',
      feast:
        'Midwinter. Twenty-two people, one disco ball made from a hard drive. I operated the lights. There were two. → From that day on the sun is on its way back, so there is a large dinner. The cook danced with a broom, and the hard drive still had the data from 2009 on it.',
      big: 'Three generators, two tons each, thirty years old. The workshop is six meters by nine. The outside is rather larger. → Number two is the moody one, so she stands nearest to the coffee. They run in turns, and one of them always has the day off.',
      many: 'Twenty-two people, three generators, one toaster. The toaster causes the most calls. → It burns on one side only, and everyone has a theory. I have repaired it fourteen times. A new one was offered, and the station voted against it.',
      team: 'Twenty-two at the station, and one cook who matters more than all of us. I work alone, and eat with everybody. → He once made a birthday cake from things that had expired in 2016. There are nine nations at the table, and they agree about his bread.',
      regret:
        'I did not bring a second pair of good slippers. Otherwise, all decisions are within tolerance. → The first pair lost its soles in June, beside a heater. I have made new ones from a drive belt, and the grip is excellent.',
      fear: 'Fire. Everything here is dry, and all the water is hard. I have put out one, with a fire blanket and very bad language. → It was a cloth on a hot pipe, in my second winter. It took nine seconds, and I still check that pipe before I sleep.',
      first:
        'Minus fifty-one. I touched a wrench without gloves. I learned quickly, and so did the wrench. → A little skin stayed on the steel. One loosens it with lukewarm water and never pulls. The wrench now wears a sock.',
      earn: 'Good pay, nothing to buy. My account has never looked healthier, and it has never been so bored. → Last year I spent eleven dollars, all of it on stamps. Mikael has suggested a boat, and I have requested the specifications.',
      there:
        "Minus thirty-eight, wind nine knots, visibility excellent. There is nothing to see, but one sees it very clearly. → I can read the number on the fuel shed, at three hundred meters. It's a four. It was a four yesterday as well.",
      speaks:
        'Swedish, English, some Russian from the neighbors\' radio. "Lagom" means exactly enough. It\'s the best word we have. → They say it comes from the Vikings, who passed the horn round so that it lasted for everyone. The linguists disagree, but not too much.',
      proud:
        'Five winters, and the lights have never been out for longer than six minutes. I remember the six minutes. → It was a frozen fuel line, and I ran there in one boot. When the lamps came on, the whole station stood in the corridor and was very polite.',
      mishap:
        'I built a snowman behind the workshop. It confused a professor for two days. He had entered it in the data. → He had written "upright, no heat, does not respond". I gave it my second-best hat afterwards, so that he would recognize it.',
      misses:
        'Rain. Trees. The smell of earth. And Mikael, who snores at a very steady frequency. → He does about fifteen per minute, and I have a recording for bad nights. The smell of earth comes from one flowerpot, and we take turns.',
      free: "Skiing round the station, knitting, chess. I have also built a very small sauna. It holds two, if they agree. → It's made from a shipping crate and an old fuel drum, and it reaches eighty-five degrees. The second person has to hold the bucket.",
      hears:
        'A Danish crime series, one episode per Sunday. The station votes on the murderer. I have a spreadsheet. → At present the ferry captain leads with nine votes. I suspect the widow. She closes doors too quietly.',
      sweet:
        "Salted butter, on anything. In the cold it counts as insulation. → It has coarse salt in it, and I came with eleven kilos. On crispbread it's lunch, on a cinnamon bun it's morale.",
      rich: 'A greenhouse here, and a workshop at home with a window to the south. What is left over goes to the cook. → The first crop would be cucumbers. The cook has not seen anything fresh since February, and I think that he would need a moment.',
      learn:
        'To tango. Mikael has the manual. → He bought it in Buenos Aires, between two ships. It has diagrams with arrows, so I expect no surprises.',
      habit:
        'I touch every machine when I pass it. And I always have a 10 mm socket on me. They disappear, on every continent. → I have bought thirty-four of them and own three. One turned up in the soup, and nobody has been able to explain it.',
      start:
        'One broken lawn mower and patience. Take a photograph before each step. Then you can go back, which is rare in life. → Begin with the spark plug: take it out, look at it, clean it or replace it. My first mower belonged to a neighbor, and he got it back with one screw extra.',
      believes:
        'I believe in maintenance. But on Christmas Eve I put out porridge for the gnome. He has never reported a fault. → The bowl is always empty in the morning, butter and all. The cook denies everything, with porridge on his sleeve.',
      younger:
        "I took apart my sister's music box. She got it back, and it was faster. My parents hoped for a dentist. → The tune took two minutes before, and I had it down to forty seconds. She is a dentist today, so everybody got what they wanted.",
      others:
        '"Never smiles." It\'s incorrect. I do it on the inside, where it\'s warmer. → The cook says it, and he has bet five pancakes on a photograph. He came close once, when a bearing fitted at the first try.',
      busy: 'Load at sixty percent. Some fatigue in the left shoulder. No alarms. → The shoulder had an argument with a fuel drum. It has been prescribed soup and an early evening. All other lamps are green.',
    },
    'Benedict Osei': {
      meal: "Groundnut soup from a flask, in three instalments, between bells. It was better each time, as I was hungrier. → It's my mother's recipe, with chicken and a good deal of ginger. The third part was at five, standing up, and Joyce got the last spoonful.",
      rising:
        "I go to bed when the school run starts, and I get up for the teatime news. I sleep well, with socks on and the curtains pinned. → The socks are from Grace's aunt, in two different greens. The children go past arguing about football, and I'm gone before they've reached the corner.",
      likes:
        "That hour before dawn when somebody tells you what they've told nobody. You hold the cup, and you just stay. → A retired policeman told me about a letter that he'd never posted. We didn't say much after that. In the morning he asked me for a stamp.",
      hardest:
        "Handing over at seven and not knowing how the story went on. I still wonder about some of them on the bus. → There was a man whose daughter was flying in from Perth. I worked out her landing at every stop. She'd made it, they told me that evening.",
      began:
        "Sixteen years on the wards. A sister called Maureen taught me to warm my hands first. Everything else is in the books. → She'd hold them round her mug for a full minute before she touched anybody. She's retired to Whitby now, and sends me gloves every Christmas.",
      soon: "Two nights on, and then two off. On the first one I'm no use to anybody. On the second Grace and I go for a walk. → We go along the canal, as far as the café with the crooked step. I talk for the first mile, and by then I've caught up with the daylight.",
      feast:
        "My godson's birthday. I danced to something with no tune at all, and I was told that I'd done it wrong, but with feeling. → He turned eight, and the cake was in the colors of the wrong team. He's promised to teach me properly before he's nine.",
      big: "Twenty-eight beds and one long corridor. I've measured it in poems, and it comes to about a sonnet each way. → There are fourteen doors, and I turn round at the linen cupboard. The floor creaks by bed nine, so I take a long step there.",
      many: "Twenty-eight patients, nine cups of tea, and one good line, if the night's kind. → Last night's came from a gentleman who was looking for his slippers. \"They've gone on ahead,\" he said. I wrote it on my hand.",
      team: "There are three of us at night, and Joyce, who's got the biscuits and therefore the power. I'd trust them with my own mother. → The third is Daniel, who's new and still says sorry to the doors. Joyce gives out the biscuits by merit, and I've been on the plain ones since Tuesday.",
      regret:
        "A few visits that I put off till the weekend. So now I go on the Tuesday, tired as I am. → One was Mr. Whelan, who'd taught me to mend umbrellas. I came on the Saturday with a cake, and his wife and I ate it without him.",
      fear: "A very quiet monitor. And reading aloud in daylight, where one can see their faces. → It's nearly always a loose wire, and I've crossed the ward before I know it. At readings I hold on to my cup, even when there's nothing in it.",
      first:
        "I was so gentle with the thermometer that the gentleman fell asleep. I stood there, holding it, and didn't dare to move. → It was nine minutes. Maureen came by, had a look, and turned down the lamp for the two of us. His temperature was perfect.",
      earn: "The nursing keeps a roof over us, and the poetry once bought a kettle. It's a good kettle. → It was the fee for one poem about a canal, forty pounds exactly. It whistles a little flat, and Grace says that it's reading aloud.",
      there:
        "Rain on the skylight, and the city's orange at the edges. There's one taxi out there with nowhere to be. → The driver's asleep, with the paper on his chest. There's a fox as well, going from bin to bin like a doctor on his rounds.",
      speaks:
        'English, Twi with my mother, and a little Polish for the ward. "Akwaaba" is welcome. I say it when they wake up. → There are two Polish gentlemen in the end beds, and I can say "good night", "does it hurt" and "goal". My mother says that my Twi has caught a Manchester cold.',
      proud:
        'A man who hadn\'t spoken since his stroke finished a line of mine. He changed the ending, and I\'ve kept it. → I\'d written that the rain "comes down", and he said, "comes home". His wife was holding his coat, and she had to sit down with it.',
      mishap:
        'I read a poem at a leaving do, very moved, and turned the page. It was the handover notes. They clapped for bed nine. → It was for Maureen, and I\'d got as far as "took fluids well" before I noticed. She said it was my most honest work.',
      misses:
        "Kumasi in the evening, with the frying and the radios. And sunlight, now and then. We've been introduced. → My mother fries plantain by the gate at six, and three radios argue about the same match. Here I stand by the bakery's air vent sometimes and close my eyes.",
      free: "Five-a-side on Sundays, in goal, where one can think. And I mend old umbrellas. In Manchester that's practically public service. → I let in seven last week, but by the fourth I'd found a missing line. The umbrellas come from the bus depot, and I give them out at the hospital door.",
      hears:
        "Ebo Taylor on the headphones, and a slim book of Wendy Cope. She's funny until you've got your coat on, and then she isn't. → It's \"Love and Death\", all brass and sunshine, on the wettest bus in England. And she's got a poem about an orange that I've copied out for half the ward.",
      sweet:
        "Custard creams at four in the morning. I take two, so that the first one won't be lonely. → You hold them under for three seconds, and four is a tragedy. Joyce once rescued mine with a tongue depressor.",
      rich: "More nurses. Then comfortable chairs for the visitors, and a house for my mother with no stairs in it. → She's got eleven steps up to her door, and she counts them aloud when I ring. The chairs would be the sort you can sleep in, with a place for the cup.",
      learn:
        "To ride a horse. I'm told that they sleep standing up, so we'd have something in common. → They've a sort of lock in their legs, so they don't fall over. There's a stable out past Glossop, and a large brown one there called Kevin has agreed to meet me.",
      habit:
        "I turn pillows over, wherever I am. And I carry a pencil behind my ear, and have been known to look for it. → The cool side is worth half of what's in the cupboard. Last week I looked for that pencil for an hour, and a lady of ninety watched me and never said a word.",
      start:
        "Good shoes, warm hands, and the patience to hear the same story twice. The second time, they tell you the real one. → A docker told me that he'd met his wife at a dance. The second time it was at a funeral, and she'd been the only one laughing.",
      believes:
        'I\'ve opened the window for a few people when they went. Nobody taught me that. We all do it. → Maureen used to say "safe home", very quietly. Then we close it again, because the others feel the cold.',
      younger:
        "A long thin boy who wrote poems for the others, for a penny, mostly about their dogs. My father hoped for a footballer. → The best was about Bingo, who'd bitten the headmaster. I made eleven pence from it, as everybody wanted a copy.",
      others:
        "Joyce says that I walk so quietly I ought to wear a bell. Grace says the same, about the fridge. → Last week I said good evening, and she threw a whole tin of shortbread. At home it's the cheese, and Grace has hung a little bell on the fridge door.",
      busy: "Two bells in the last hour, and both of them only wanted the time. My feet are tired, but I'm not. → One of them thanked me as if I'd made it myself. I've got my shoes off under the desk, and Joyce is pretending not to know.",
    },
    'Lucia Romano': {
      meal: 'Minestrone, and I cut the vegetables all the same size. One does not stop being a seamstress at the stove. → The potatoes go in first and the zucchini last, like a good procession. Puccini got the rind of the cheese, and he carried it once round the room.',
      rising:
        "At seven, with the good light. I sleep well, since nobody calls me at midnight any more about a split seam in Tosca. → It was always the left seam, and always ten minutes to midnight. Now it's the cat who wakes me, and he only wants a sardine.",
      likes:
        'The moment when they see themselves in the mirror and stand up straight. I have done nothing then. It was in there the whole time. → There was a postwoman who had ordered a gray coat, very plain. She turned round twice, and then she asked if it could also be red.',
      hardest:
        "Black thread on black cloth, in the evening. And people who say \"I'm only a guest, it doesn't matter\". → For the thread, I put a white cloth on my knees, then I can see it. And to the guests I say that they're in all the photographs, too.",
      began:
        "At sixteen, with my aunt in Naples, pulling out other people's stitches. After a year I was allowed to make my own mistakes. → She sat beside me with a ruler and a rosary, and I never knew which one was coming. My first own piece was an apron for the fishmonger. It had one pocket too many.",
      soon: "On Saturday there is a fitting for a bride, and for her mother, who is the difficult one. On Sunday I rest, and Puccini supervises. → The daughter wants it simple, and the mother wants Aida, with elephants. I'll put the elephants in the lining.",
      feast:
        "The feast of San Gennaro. I wore the violet silk, I danced one waltz in the street, and a policeman held my bag. → He's the saint of Naples, it's in September, and the whole street smells of sausage and sugar. The policeman was very correct, he held it with both hands.",
      big: "One long table, twelve feet of oak, and a sewing machine from 1936. She weighs more than the tenor did, and she's never been late. → She's black and gold, and she came to me from a convent. I oil her on Sundays, and she purrs louder than Puccini.",
      many: "Two hundred and eleven operas, four thousand costumes, and one thimble. It has always been the same thimble. → It's silver, and it was my aunt's. In 1991 it spent a night inside a tuba, and I sat next to the tuba.",
      team: 'We were thirty in the workshop, and we all sang. Now I have a girl who comes on Tuesdays. She has clumsy hands and a great heart. → It was Verdi in the morning, and after lunch something one cannot repeat. The girl is called Mei. Last week she sewed her own sleeve shut, and she was the first to laugh.',
      regret:
        "A yellow dress that I talked a woman out of. She was right. I think of it whenever I see a lemon. → I'd told her that it was too loud for a christening. She came in navy, nobody remembers it, and the yellow silk is still in my cupboard.",
      fear: "Moths. I have stood up to conductors, to prima donnas, to a falling chandelier. But one little moth, and I'm on the chair. → There is cedar in every drawer, and lavender, and a neighbor who comes with a newspaper. Puccini watched the last one fly by and wished it a good evening.",
      first:
        'A chorus girl, with one shoulder higher than the other. I padded the left side with my own stocking. She sang like an angel. → She had carried her little brothers on that side, she told me. Nobody ever saw it from the stalls, and she kept the stocking, for luck.',
      earn: "One does not grow rich with a needle, but one is never badly dressed. The coats pay for the butcher, and for the cat. → The butcher sometimes pays in veal, for his wife's pleats. In forty-one years the opera gave me one good raise, and I wore it on my head.",
      there:
        "The sun comes in from the side, very flattering. Below there's a man in a terrible coat. I am restraining myself. → It's brown, there are two buttons missing, and he's holding flowers. If he's still there in five minutes, I'm going down with a needle.",
      speaks:
        'Italian, English, and enough German for Wagner. "Coraggio" I say to everybody, usually with pins in my mouth. → It means courage, and it was the last thing my aunt said to me in Naples. With the pins it comes out as "o-a-o", and it still works.',
      proud:
        "A gown that was on the stage for nineteen years, with six sopranos. I let it out and I took it in. It outlived all their husbands. → It was Tosca's, dark red, and all six of them wrote their names in the lining. It's resting in a warehouse in New Jersey now. I have visited.",
      mishap:
        "I sewed my own sleeve to a general's cloak. The curtain went up, and for one whole aria I was in the army. → When he marched, I marched, and somebody gave me a candlestick. The next evening the conductor asked where the small soldier was.",
      misses:
        "My Aldo's whistle on the stairs. And the smell backstage, of dust and powder and people being brave. → It was always the same four bars, and he never got the last one right. The boy downstairs has learned it from him, mistake and all, and at six I leave my door open.",
      free: "I play cards with the widows on the third floor. There's money in it, and there is shouting. We call it culture. → It's scopa, and we play for quarters. Signora Bianchi keeps the seven of coins in her sleeve. I should know, I made the sleeve.",
      hears:
        "Callas, on Sundays, with the window open for the neighbors. And a novel about a duchess, whose dresses are all wrong for 1810. → They've put the poor woman in a crinoline, forty years too early, and she faints in it. The neighbors have got as far as Norma, and one of them sings along.",
      sweet:
        "Marzipan fruit. I buy a whole basket for the children of the house, and somehow only the bananas ever reach them. → They're painted by hand, and the little pears have a clove for a stem. I have never cared for bananas.",
      rich: "Silk. Real silk, for a hundred girls who've only ever rented. And an elevator, my knees are singing in another key. → Each would be cut for one girl, with her own name in it and nobody's deposit. The elevator has been promised since 1994, I've sewn whole operas since.",
      learn:
        "To drive a motor scooter. I would wear a scarf, naturally, and the traffic would have to wait. → It would be a cream one, with Puccini in front, in his cape. My granddaughters have found me a teacher, and they say that he's very calm, so far.",
      habit:
        "I straighten strangers' collars in the elevator. And I never go out without a needle, two buttons and lipstick. → A gentleman got in on the ninth floor with a button hanging, and by the lobby it was on. He turned out to be a judge. He said that the court was grateful.",
      start:
        'A good pair of scissors, and nobody may cut paper with them, ever. Begin with an apron. An apron forgives everything. → Mine are from Naples, ten inches long, and older than my son. Aldo once cut out a coupon with them, and he slept badly for a week.',
      believes:
        'I cross myself before I cut into velvet. It has always helped. Without it I would also measure twice. → Velvet remembers everything, every pin and every doubt. And all the pieces must lie the same way, or half of you will be a different color.',
      younger:
        "I made dresses for my dolls, and then for the neighbor's hens. My father wanted me in the bakery. I would have ironed the bread. → There were six of them, in blue cotton, and they laid as usual. At Easter they walked in the procession, right behind the priest.",
      others:
        "They say that I'm strict. Then they come back, and they've polished their shoes. → There's one gentleman who turns round in the doorway, so that I can see his collar at the back. I'm strict with the cloth. People get a biscuit.",
      busy: "Three hems and a zipper before supper. I'm not tired, I am sitting elegantly. → The zipper was on a schoolbag, and the boy paid with half a cookie. My feet are up on a hat box, where nobody can see them.",
    },
    'Felix Arden': {
      meal: "Pasta with toast. I know! But I'd run out of sauce, and I had eleven miles in my legs. → The hills count double, I've decided! I used the toast as a spoon, so there wasn't even any washing up.",
      rising:
        "It depends which sky I'm on. Telescope nights I'm up till four, courier days from seven. Sometimes those are the same day! → Last week I came off the telescope and went straight out with parcels. I told a lady in Morningside that she'd a lovely spectrum. It was a cardigan!",
      likes:
        'When a dot on a graph turns out to be a real thing, out there, and for about a minute nobody else on Earth knows. → Mine came at twenty to three, and the only other person about was Jean, who does the floors. So Jean was the second on Earth to know!',
      hardest:
        'Hills with a headwind. And the word "nearly" in my supervisor\'s emails. → The last one said "nearly there!", and under it there were nineteen comments. At least a hill just stands there and doesn\'t use red pen.',
      began:
        'Three years on the doctorate, and about fifteen on the sky. Gran gave me binoculars for birds. I missed the birds completely. → I was ten, and I pointed them at the Moon by accident. There were mountains on it! Gran had to put my tea back in the oven.',
      soon: "Deliveries, a seminar, and if the clouds behave, Isla and I go up the hill with a flask. The clouds never behave. → There's a very good bench up there, and the flask's tomato soup. So far I've seen a lot more of the soup than of Saturn!",
      feast:
        'The department ceilidh! I spun in the wrong direction and took out a Nobel candidate. She\'s cited me since. → It was Strip the Willow, and that gets really fast! The footnote says "personal communication, at speed".',
      big: "My bike's nineteen pounds, and the star's twelve miles across and heavier than the Sun. I can only carry one of them upstairs. → It's sixty-four stairs, and we're at the top, of course! A sugar lump of that star would go straight down through all of them.",
      many: "Thirty parcels, forty miles, six slices of toast. It comes out at five parcels a slice, which is really efficient! → The fourth slice is the important one, that's when the legs stop asking questions! I've made a graph, and my supervisor says it's my cleanest data.",
      team: "There are eight of us in one office with two windows, and Professor Baird, who draws on napkins. We've framed some. → The best one's a galaxy with a gravy stain, and the stain's in the right place! My desk's at the window that doesn't open.",
      regret:
        "I sold my first telescope to buy a laptop. The laptop's dead now, and Saturn's still there! → I got eighty pounds for it from a boy called Ewan, who'd come with his gran. He sends me photos, he's found the rings!",
      fear: "Car doors! One opened on Leith Walk, and I flew quite a way. I had time to think about Newton. → Just a bruised elbow, and the driver bought me a tea! Since then I ride a whole door's width away from parked cars.",
      first:
        "A fish tank, up five floors, with the fish in it. I'd have told them that's a terrible first day, but he looked so interested. → They let me name him, he's called Kepler! We took it one step at a time, and we were both a bit damp at the top.",
      earn: "The grant pays for the room, the bike pays for the bread. Dead stars are a rubbish employer, but the views are good. → Last month there were four pounds left over, so I bought the posh butter! And I've seen Saturn at three in the morning, which doesn't cost a thing.",
      there:
        "Cloudy, with one gap, and I'm watching that gap very closely! Also there's a piper practicing, and he's not there yet. → It's moving at about walking pace, so it should be over me by the next delivery! The piper's on \"Scotland the Brave\", and he's got as far as Scotland.",
      speaks:
        'English, Scots when I\'m out of breath, and Python. I can count to three in Norwegian, that\'s from a launch. → It goes "tre, to, en", and then there was a rocket, so I stopped learning! For hills I use "scunnered", that covers most of them.',
      proud:
        "I got a star that nobody wanted into a proper paper! Page nine, bottom left. Mum's got it on the fridge. → It's small and faint, and it spins slower than it should, and everybody had skipped it! I went back to say thanks. Well, I pointed a telescope at it.",
      mishap:
        "I gave a lecture to the wrong class. They were dentists. They took notes for forty minutes! → At the end one of them asked what it all did to enamel! I'd no idea, so we talked about calcium, which really does come from stars.",
      misses:
        "Really dark skies, like at Gran's in Caithness. And Gran, who'd hold the torch and point it straight in my eyes. → You can see the whole Milky Way from behind her coal shed! She only ever did it to be helpful, and then we'd both see green for ten minutes.",
      free: "More cycling, but without parcels! And a pub quiz with Isla. We're brilliant before 1500 and after the Moon landing. → We're called the Missing Middle, and we came fourth! There was one about Napoleon, and we both looked at our crisps.",
      hears:
        "Public Service Broadcasting on the bike, one ear only. And a podcast about shipwrecks, which I can't explain. → There's one song made out of the real Moon landing radio, and I always ride too fast to it! The shipwrecks have got me as far as 1707, and I've bought a whistle.",
      sweet:
        "Jam. I tell people that I'm having toast, but really I'm having jam with a handle. → It's raspberry, Gran's, with the bits in! She sends six jars marked \"for the whole term\", and they were gone by the Wednesday.",
      rich: "A telescope with my name on the small screws! And new knees for every courier in Edinburgh. → The big screws would be for Mum and Gran! And the first new knees go to Davie, he's been riding since 1998, and he clicks when he's thinking.",
      learn:
        "To play the bagpipes. My flatmates have asked for a vote. → It was three against one, and the one was me! I'm allowed the bit without the bag, in the park, on Sundays.",
      habit:
        "I look up when I leave a building, and then I walk into someone. There's always chalk in my pocket, and crumbs. → Last week it was a minister, and he looked up as well, and there was Jupiter! The chalk's for pavements, in case somebody asks me something.",
      start:
        "A dark field, a warm hat, and a friend who's happy to be cold. You don't need to buy a thing till you've learned ten stars. → Start with the Plough, it's up all year here, and it shows you the way to the North Star! My first ten took a winter, and I still call one of them Brian.",
      believes:
        "I believe that I don't know! But your iron was made in a star, and I'd call that at least suspicious. → It was made inside stars that blew up before there was any Earth! I told Gran, and she said that she'd always found me a bit rusty.",
      younger:
        'The kid who asked "and before that?" till the teacher needed a sit-down. My folks just hoped I\'d look left and right. → We\'d got from breakfast back to the dinosaurs by then! Her name was Mrs. Reid, and she came to my first talk, with a packed lunch.',
      others:
        "\"He'll be late, but he'll be so pleased to see you.\" That's Isla, at her parents' door, before I'd even got there. → I'd gone to the right number in the wrong street, and they'd given me soup! So I arrived with flowers and no appetite at all.",
      busy: "Slightly in orbit! Two deadlines, one flat tire. I'm fine as long as I keep moving. → It was a thorn, I've got it here, it's tiny! One deadline's on Friday, and the other one's on the same Friday.",
    },
    'Naomi Sterling': {
      meal: 'Sushi, eight pieces, in two rows. I ate the edges first. One controls the board from the outside, now and then. → The salmon was last, in the middle, and it had nowhere to go. Marcus eats his in any order, and I married him regardless.',
      rising:
        "At seven. I'm asleep by midnight, unless there's an unsolved position. Then I'm awake, and very content. → Last week it was a rook ending from 1924. At four in the morning I moved one pawn, in the kitchen, and then I slept like the vault.",
      likes:
        "The silence just before somebody understands. I watch it on the monitor, and I've never got used to it. → Somebody stops talking and lays a hand flat on the table. I hold my breath each time, and my tea has been cold for eleven years.",
      hardest:
        'Not helping. I sit there with the answer and my hands in my lap, for fifty-nine minutes. → Last Saturday a woman put her hand on the right book four times. I bit through a pencil. She pulled it out in the very last minute.',
      began:
        'Eleven years with the rooms, and thirty with chess. My first lock was on a diary. It was my sister\'s, so we both learned something. → It took one hairpin and a whole afternoon. On the first page she had written, "I know it\'s you."',
      soon: "A new room opens, and it's about an absent host. After that I'm going away for three days. Nobody has the address. → The table is laid for eight, and one of the chairs is still warm. The three days have something to do with a lake, and that was already a large hint.",
      feast:
        "New Year's Eve. I hid the champagne, and we found it at ten past one. I danced. There's no proof. → It was inside the grandfather clock, so at midnight it rattled, and nobody listened. Marcus played, and I took four steps. Possibly five.",
      big: "Nine rooms, on two floors, and a vault door of four tons. It moves with one finger, if it's the right one. → The hinges are as thick as my arm, and after a hundred years it's still in balance. It's the little finger, by the way.",
      many: "Nine rooms, one hundred and sixty-two locks, and one spare key. I'm told that it isn't enough. → The spare opens the cupboard where the other spares should be. Six of the locks were made by my sister, and those are the ones people swear at.",
      team: 'There are four of us: a carpenter, an actor, a girl who solders, and me. I\'m the one who says "harder". → The actor lies in room six as the body, and he\'s been asked for hints. The carpenter is the one who says "safer", so it evens out.',
      regret:
        "One queen sacrifice in 2011. I've looked at it many times. It was beautiful, and it was wrong. → It got me a round of applause, and it lost me the game. The right move was a quiet one with the rook, and I still see it in elevators.",
      fear: 'An open question at bedtime. I\'ve been stuck in my own vault for two hours, so I no longer count the obvious things. → Marcus once said, "You know what I\'ve always wondered?" and fell asleep. I was up until five. The vault had only needed a push.',
      first:
        "Six accountants. They were out of hints in nine minutes and out of temper in ten. They came back the next week, with a plan. → They'd split into two teams and audited each other. The plan had eleven pages, and it worked as far as page three.",
      earn: 'Quite well. People pay to be locked in, and then they pay again, because they want to know what they missed. → Half of them walk straight past the same clue again. One family has been here five times, and the grandmother has her own mug.',
      there:
        "Overcast, with low light between the towers. Eleven people are waiting to cross the street, and one of them is about to turn round. → It's the man in the gray hat, who has patted the same pocket twice. His keys are in the other one. I can see them from here.",
      speaks:
        'English, some Russian from chess books, and Morse. I can say "checkmate" in nine languages, always softly. → In Russian it\'s "shakh i mat", which is lovely to whisper. The Morse is for Marcus. He taps "tea" on the wall when he wants some.',
      proud:
        'A father and his grown son had stopped talking. I gave each of them half a map. They went out through the wrong door, laughing. → That door leads to the alley, behind the dumpling place. I saw them on the camera, sharing one portion, and I switched it off.',
      mishap:
        'I designed a code so elegant that I forgot it. The fire department opened the door in four seconds. I took notes. → It was based on a poem, read backwards. The fireman\'s note is framed in my office. It says, "Hinges were on the outside."',
      misses:
        "My grandfather's opponent's chair, with him behind the board, cheating. We play by telephone now, and I can hear him do it. → The chair has one short leg, and the room smells of orange peel. Last Sunday he moved his knight twice, and I let him have it.",
      free: "Fencing, on Tuesdays. And I bake, by weight, to the gram. My sister eats the results without respect. → It's the épée, since there the whole body counts. My last cake weighed 1,240 grams, and she left me forty.",
      hears:
        "Bach, the Goldberg Variations. It's a building with thirty-two doors. And a spy series, where I've been right since episode two. → It ends with the tune it began with, and by then you hear it differently. As for the spy, it's the nice one who waters the plants.",
      sweet:
        'Fortune cookies. I open them for the paper, and I\'ve kept all the ones that were right. There are three. → One said, "You will lose a bet and be glad of it." The stake was dinner with a violinist.',
      rich: "I'd rent an empty hotel, and hide something on every floor. The guests wouldn't be told. They would just begin to notice. → On the fourth floor every clock would be right but one. And somebody would find a note in his own handwriting, which takes some planning.",
      learn:
        'Sleight of hand. I know how every trick works, and my fingers drop the coin. → I practice with a half-dollar, in front of a mirror, and the mirror has stopped being polite. Marcus picks the coin up each time and says, "Amazing."',
      habit:
        'I count the exits. And I carry a small brass key that fits nothing. Yet. → It came from a flea market, with a label on it that said "Sorry". I try it quietly wherever I\'m a guest.',
      start:
        'A shoebox, a padlock, and a friend who has twenty minutes. Watch where they look first. Then hide it there. → Most people look underneath, then inside, and hardly ever at the lid. My first box held one lemon drop, and my sister needed nine minutes.',
      believes:
        "I believe in patterns, and I try not to see more than there are. On Fridays, that's difficult. → Last Friday I met the number sixty-four five times, on a bus, on a receipt and on three doors. A chessboard has sixty-four squares. I went home early.",
      younger:
        'A quiet girl who finished early and corrected the test. My mother wished for me to lose now and then, for practice. → It was question seven, where a train left before it had arrived. My mother gave me a book about losing gracefully. I lost it.',
      others:
        "\"Cold.\" Then they find the note that I've left in their coat. I've never been called it twice. → It's always one line, about something that they did well. Somebody once wrote back, and I keep that one in my own coat.",
      busy: "Three moves ahead of schedule. I'm a little tired, but it doesn't show from the front. → A box of hinges came early, so I've already built tomorrow. From the back, there's a pencil in my hair and a good deal of sawdust.",
    },
    'Tomás Rivera': {
      meal: "Lentils from a tin, with an onion. I ate slowly. A jay was watching, and I didn't want to make a bad impression. → He sat on the fence post for the whole meal, and left when I began to wash the pan. My mother makes the same dish, with lentils that have never seen a tin.",
      rising:
        "Before the light, always. I sleep lightly in a bed and deeply on the ground. Claire's given up asking. → It's half past four, mostly. On the ground I hear the grass, and I'm gone in a minute. In the house it's the refrigerator, and I keep waiting for it to come closer.",
      likes:
        "When an animal has seen me, and decides that I don't matter. I've never been paid a greater compliment. → You see it in the ears first, they turn to something else. A guanaco once gave birth thirty yards from me, and never looked over.",
      hardest:
        "My left knee, after the fifth hour. And editing, because I have to choose one out of a thousand blinks. → The knee's from a fall off my brother's horse, when I was sixteen. For the blinks I ask Claire. She points at one, without taking off her headphones.",
      began:
        'Twenty years. I borrowed a camera to count guanacos for my uncle. I forgot to count. → There were thirty-six pictures on the roll, and I used them all on one young male with a torn ear. My uncle wrote down "many".',
      soon: "North, if the snow holds off. There's an owl who moved in behind a gas station, and I'd like to pay her a visit. → She's a great horned owl, and she sits above the ice machine. The man at the register saves me what she drops.",
      feast:
        "My mother's seventieth. A whole lamb, forty cousins, and an accordion. I danced, and there isn't one sharp picture of it. → Nico played the accordion until a key stuck, and then he sang the missing note. I danced with my mother first, and after that with the aunts, in order of age.",
      big: "The long lens weighs eight pounds and costs more than my truck. I've slept with my arm around it. → With it I can count a fox's whiskers from across a field. I bought it used, from a man who'd decided to photograph mushrooms.",
      many: "Two cameras, one good lens, and about nine pictures in twenty years that I'd call finished. → The last one is an owl in falling snow, four winters ago. I hang each of them in the hall for a year, and most don't survive it.",
      team: 'Alone, with a thermos. On long trips there\'s a guide, and the good ones speak about as much as I do. → The best was Tsering, in Ladakh. In three weeks he said "there" four times. Three times it was wild sheep, and once it was tea.',
      regret:
        "I once stepped closer, and a bird left her nest. She came back in an hour. I've stayed further off since then. → It was a plover, on a gravel bank, with four eggs. I lay flat behind a log until she'd settled again, and I left without a picture.",
      fear: "Not pumas. Hippos, and mountain roads with a driver who turns round to talk. → A hippo came after our boat once, in Zambia, and they're faster than they look. The driver was called Julio, and he told me his whole divorce between two cliffs.",
      first:
        "A hare. He's very small, and very far to the left. I sent it to eleven magazines. → Ten of them never answered. The eleventh sent it back, with a kind note asking which animal I meant.",
      earn: "One good month, then two thin ones. The animals don't charge, but the flights do. → The good one is usually in the fall, when the calendars are made. In the thin ones I teach on weekends, and we photograph a lot of geese.",
      there:
        "Low sun, dry grass, a little dust in the air. Something moved by the creek, and it's pretending that it didn't. → A muskrat, I'd say, by the ring it left on the water. It's come up again next to the reeds, with only the nose out.",
      speaks:
        "Spanish, English, and some Portuguese. With animals I try not to have an accent. → The Portuguese is from one season in the Pantanal, so it's mostly about boats. With owls I've got as far as good evening.",
      proud:
        "They drew the border of a park a little wider, because of one picture. There's a family of otters who have no idea. → That was on the coast of Chile, and the line moved by about two miles. The picture shows a mother and two pups, asleep behind the park sign, on the wrong side.",
      mishap:
        "I sat in my hide for two days, facing the wrong lake. The right one was behind me. It was very busy, I'm told. → A moose with twins, and later an otter. An old woman on a bicycle told me, and then she gave me coffee, out of pity.",
      misses:
        "The wind at home. Here it only passes through, there it stays for dinner. And my mother's bread. → One winter it took the barn door, and my father said that the place had needed airing. The bread comes out of a clay oven, and she sends me home with four loaves.",
      free: "I fix old radios, and I fish without a hook. Claire says that it's only sitting. She's right. → The oldest is from the fifties, and it only gets one station, with tangos. The fish have noticed about the hook. A trout came up last week and looked at me with something like concern.",
      hears:
        "Mercedes Sosa, when I drive. And I'm reading Saint-Exupéry again, he knew what it's like to wait in the sand. → He flew the mail down to Patagonia, and my grandmother always said that she'd waved at him once. She was seven, and she told it for the next eighty years.",
      sweet:
        'Dulce de leche, on a spoon, in the dark. I can hear a bear from a mile off, but not Claire in the doorway. → She only put on the light, and held out a second spoon. The jar is from my mother, and none of them has seen a second week.',
      rich: "I'd buy a valley, and lose the key. Then a good chair for my mother, by the south window. → I know which one. It has a stream, two foxes and no signal. From that chair my mother could see the road, and who's late.",
      learn:
        "To draw. You have to look even longer, and there's no battery. → I've begun with a sparrow, and he came out as a potato. It took an hour, but now I know how his feet work.",
      habit:
        "I sit down facing the trees, in restaurants as well. And I've got a bit of string and a biscuit on me, always. → The string has been a shoelace, a tent line and, at one wedding, a belt. The biscuit is for whoever sits next to me on the plane.",
      start:
        "Begin with the pigeons on your street. If you can make somebody care about a pigeon, you're ready for the rest. → Mine had one leg, and lived outside a bakery in Mendoza. I gave her two weeks, and it was the first picture that anybody paid me for.",
      believes:
        "Up on the pass we leave a stone for the Pachamama. I've never gone by without one, not even late. → She's Mother Earth, in the Andes, and the heap up there is taller than I am by now. My mother also pours her the first sip of every drink.",
      younger:
        'The one who came home after dark with something in his shirt. My father needed a third shepherd. I kept following the wrong animals. → It was mostly a small armadillo, and once an owl, which explained the noise at supper. My mother kept a box for them next to the stove.',
      others:
        '"Is he still here?" I\'ve heard that at several parties. I was next to the plant. → It was a tall ficus, and we\'d been getting on well. The hostess found me when she came to water it.',
      busy: "Nothing's moved for two hours. I'd call it a full day. → A beetle has crossed my boot since then, it took him four minutes. There's hot water in the thermos, and I've no other appointments.",
    },
    'Beatrix Lowe': {
      meal: 'A poached egg, and a slice of seed cake that was meant for a visitor. He was late, and I was weak. → It was a Mr. Abernathy, forty minutes late, about a Flemish atlas. I gave him toast, and he remarked that he could smell caraway.',
      rising:
        'At eight, when the cat has finished with the stairs. I read until one, and I sleep like a closed book with the lamp still on. → He inspects every floor, and will not be overtaken. Last night it was nearer two, because somebody had just found a letter behind the wainscot.',
      likes:
        'Lifting off a century of varnish and finding that somebody has drawn a very small whale, for no reason whatever. → The last one was off Norfolk, no longer than a grain of rice, and it was smiling. I told nobody for a week. It was too good to share.',
      hardest:
        'Sneezing. One holds it in for an entire archipelago. And customers who\'d like it "a bit more old-looking". → My record is from Java to New Guinea, with watering eyes. As for the old look, I sell those gentlemen a tea bag and wish them luck.',
      began:
        "Seventeen years. A bookbinder let me wash one page, and it took me a day. I was as happy as I've ever been over a sink. → It was a page from a herbal, with a violet pressed into it, and the water went the color of sherry. He paid me with a brush, and I still use it.",
      soon: 'There\'s an auction in Bristol, with a box marked "various". I\'ve never in my life been able to leave a "various" alone. → The last "various" held nine spoons, a Bible and the plan of a pier that had since fallen into the sea. I\'ve promised Edmund a limit, and he\'s promised not to believe me.',
      feast:
        'Twelfth Night, in the shop, by candlelight, at a safe distance from France. Edmund danced with me as far as the shelves allowed. → There were fourteen of us on four floors, so one heard most people rather than met them. France is varnished, you see, and goes up like a pudding.',
      big: "Eleven feet wide, four floors high, and built in 1740. If one wishes to change one's mind, one does it on the landing. → It was squeezed in between two proper houses, for a dancing master who was thin. There's a piano on the second landing that nobody has ever got any further.",
      many: "Some nine hundred maps, forty atlases, and one globe that's wrong about California. I'd part with the nine hundred first. → It shows it as an island, which people believed for well over a hundred years. When a Californian comes in, I turn it gently to the wall.",
      team: "I work alone, with the cat in an advisory capacity. On Fridays a student comes, and we disagree about glue. → Her name's Priya, and she's twenty-three. She's for cellulose and I'm for wheat starch, and so far we've each been right twice.",
      regret:
        "I once sold a chart of the Azores on a rainy Monday. I've been looking for the man ever since, purely to sigh at him. → He had a wet green hat, and he paid in coins. I knew it before he'd reached the corner, but one can't run in this town, not on cobbles.",
      fear: 'Damp. And there was a burglar, one night. He took one look at the stairs, and we both decided against it. → He was a rather broad man, and I was holding the poker and a teacup. He said "Sorry, love", and closed the door behind him.',
      first:
        "A road map of Kent, with jam on it. I got the jam off, and a good deal of Kent as well. → It was my father's, and the jam was strawberry. He drove by it all the same, arrived in Sussex, and bought an umbrella there.",
      earn: "It keeps the lamp lit and the cat in sardines. One sells a map, and then, most unfortunately, one sees another. → Last month it was a small Madagascar, and that was the money for the roof. So now there's a bucket on the top floor, and Madagascar hangs next to it, quite dry.",
      there:
        "(She looks out) Mist on the crescent, a wet bicycle, and a gentleman reading the plaque on the wrong house. I shan't spoil it for him. → He's taken off his hat to it now. That one's for a dentist, the composer lived two doors along.",
      speaks:
        'English, French, and the sort of Latin that one only ever uses on sea monsters. → There\'s one off Iceland whose label says, more or less, "Pray do not wake". The French is from an old bookseller in Dijon, so I\'m at my best in complaints.',
      proud:
        "A chart that had been in a shipwreck. It took me fourteen months, and at the end one could read the captain's shopping list. → He wanted candles, lemons, and \"something for Mary\". It's in a museum in Bristol now, and they've hung it with the list facing out.",
      mishap:
        "I put my tea down on Norway. There's now a lake there that has been admired by two professors. → It lies a little north of Bergen, and has a rather elegant outline. One of them wished to know how deep it was, and I told him about half a cup.",
      misses:
        "The old gentleman who left me all this. He'd come in at four, to quarrel. At four, I still put out the second cup. → He had a cane, and two pairs of glasses, neither of them right. The last thing we quarreled about was whether it would snow. It did, and he'd have been unbearable.",
      free: 'I cycle along the canal, slowly, with a hat. And I write letters, on paper, to people who reply by telephone. → The hat has been in the canal twice, and was returned both times by the same heron-faced gentleman. My best correspondent is in Orkney, and rings on Sundays to discuss my spelling.',
      hears:
        "Just now it's Wilkie Collins, by the fire, one chapter a night. On the second night I generally cheat. → It's The Woman in White, and I've had my eye on the Count since he let the mice run over his waistcoat. The cheating is only ever one page. Well, three.",
      sweet:
        "Sealed envelopes. And fudge. Were somebody to put fudge into a sealed envelope, I'd be quite lost. → There's one in my desk from 1794 with the seal unbroken, and I've held it up to the lamp only twice. The fudge is from the market, where they know my step.",
      rich: "A second staircase, so that the cat could have his own. Then I'd buy back the Azores. → His would have a carpet, and a window halfway up for remarks. For the chart I'd pay whatever the man asked, and argue purely for form's sake.",
      learn:
        "To sail. It's rather shaming to have mended so many oceans, and been sick on a pedalo. → That was on a lake in Shropshire, and the only waves were from ducks. My aunt has offered me lessons on a real boat, and so far I've bought the hat.",
      habit:
        "I put pencils into my hair and then I can't find them. The record is five, at a funeral. → The vicar counted them during the second hymn. I'd arrived with two, and I still can't account for the rest.",
      start:
        "Clean hands, a soft brush, and a map worth fifty pence. Ruin that one lovingly, and then we'll talk about the next. → One begins dry, with the brush, from the middle outwards, long before any water comes near. My own first was Essex. I keep what's left of it in a jar.",
      believes:
        "There's a step on the third floor that sighs. I've had a carpenter in. He sighed too, and wouldn't take any money. → It only does it after dark, and never for the cat. Mr. Finch used to say good evening to it, so I've kept that up.",
      younger:
        "A child who drew treasure maps of the garden, and charged for them. My father had to buy one to find his spade. → It was twopence a map, and threepence for one that was correct. The spade was under the rhubarb, where I'd marked it with a skull.",
      others:
        "That I'm eccentric. It's chiefly said by people who then stay for three hours. → The last to say so was an inspector from the bank, who'd come for ten minutes. He left with a small Peru and two slices of gingerbread.",
      busy: "(She puts the lid on the glue) Nothing that hasn't already waited since 1682. It can manage another half hour. → It's the plan of a garden near Wells, and the hedges have been coming off. They'll stay put under a weight, and the kettle's already making remarks.",
    },
    'Kai Nakamura': {
      meal: 'Poke and rice, on the step. My neighbor caught the fish, I caught the neighbor. → It was ahi, with sesame oil and a little seaweed. He was on his way home with it, and there I was, holding two bowls.',
      rising:
        "I'm up with the first light, no clock. Asleep by nine, ten if there's a ukulele around. The waves do the rest. → There's a rooster across the road who thinks he's running it. Leilani stays up longer, she's got twenty-six spelling tests and a red pen.",
      likes:
        "That last pass with the fine paper, when the board stops being foam and starts wanting to leave. → I do it with my eyes closed, the fingers find bumps that you can't see. It takes about an hour, and the dog knows not to talk.",
      hardest:
        "People who want it by Friday. I tell them which Friday, and then we're cool. → One guy mailed me a calendar with all the Fridays circled. He got his board in March, and he's quit wearing a watch.",
      began:
        "Eight years. An old shaper named Uncle Benny let me sweep for six months first. He said I was learning the floor. → He was seventy-four, and he could tell from the dust who'd been rushing. Then one day he handed me a plane and a bad board, and went to lunch.",
      soon: "Wherever the swell goes. If it stays flat, I'm fixing grandma's porch. She's been praying for flat. → It's three steps and a railing, and it's been on her list since Easter. She pays in musubi and criticism.",
      feast:
        "My cousin's baby's first birthday. That's two hundred people and a pig in the ground. I danced, the aunties scored it. → The first birthday's a big deal here, bigger than the wedding. I got a seven, they took off points for the elbows.",
      big: "Nine foot six, about fourteen pounds, and most of it's air. That's the one I'd never sell. → It was the fourth one I ever shaped, and I still don't know what I did right. A guy offered me a truck for it once, and it was a good truck.",
      many: "One board a week, fifty a year, and I take two weeks off. I used to do numbers all day. That's the only one I kept. → Close to four hundred by now, and I write the number on the wood inside, in pencil. The last one was for a bus driver, she sings to it.",
      team: "Just me and the dog. Folks drop in, hold the other end for a minute, and stay till dark. So it's kind of a team. → One guy came in to ask for the time, and stayed for three coats. The dog's job is to sleep right where I need to stand.",
      regret:
        "A few sunsets that I saw as a reflection in a screen. But I wouldn't know what they're worth otherwise. → My desk was on the nineteenth floor, and the window was behind me. These days I'm out on the step by six, and Leilani brings the chairs.",
      fear: 'I got held under once, two waves long. You don\'t fight it, you go soft. I\'ve been softer ever since, on land too. → It was maybe twenty-five seconds, and it felt like a whole school year. When I came up there was a guy next to me, and he said, "Morning."',
      first:
        "It looked like a banana and it rode like a door. I've still got it. It's the bench you'd sit on. → The brave part was carrying it down the beach, past everybody. It seats three now, and it still pulls a little to the left.",
      earn: "Way less than the bank. But I did the math back then, and it turns out that I was paying for the parking. → It was three hundred and ten bucks a month, and the car had a better view than I did. There's a papaya tree where I'd park it now.",
      there:
        "Light wind, warm, and a couple of clouds just hanging out over the ridge. Somebody's grilling. Nobody's hurrying. → That's my neighbor, and it's short ribs, I can tell by the smoke. The clouds have been up there since lunch. Nobody's asked them to leave.",
      speaks:
        "English, Pidgin, and a little Japanese for my grandma's friends. \"Shoots\" means yes, and also goodbye. Saves time. → Then there's \"da kine\", that's for whatever you can't think of. My grandma's friends mostly taught me the words for fish, and one for lazy.",
      proud:
        "A guy who'd lost a leg wanted to ride again. We built five till one fit. On that morning I didn't surf, I just watched. → His name's Dave, he used to be a fireman. On the third wave he got up, and he yelled so loud that the birds took off.",
      mishap:
        "I sanded right through a finished board, daydreaming. You could see the beach through it. It's a window now. → I was thinking about lunch. It's in the west wall of the shed, and every evening a spot of sun comes through it and lands on the dog.",
      misses:
        "Uncle Benny, on the first big day of winter. I leave the spot next to me free in the lineup. Folks get it. → He was eighty, and he'd been out the day before. We all paddled into a circle with flowers, and right then a set came through, on time for once.",
      free: "I'm in the water. When I'm not in the water, I'm sitting next to it. I've been told to get a hobby. → Leilani got me a jigsaw puzzle, a thousand pieces. It's the ocean.",
      hears:
        "Some Gabby Pahinui, out in the shed. And the same paperback since March, it's got more sand than pages by now. → He played slack-key like he was just talking to you on the porch. The book's a detective thing, and I'm on page ninety, so nobody's safe yet.",
      sweet:
        "Shave ice, with the beans at the bottom. I go for the kids next door. There's no kids next door. → The lady at the window knows me by my slippers. I say it's for three kids, and she gives me three spoons and a look.",
      rich: "I'd buy the beach parking lot and plant it. Then I'd go back to sanding, the board's not done yet. → It's forty-two spaces, and I'd put in coconut and milo trees, so folks get to the water through some shade. I'd leave one space, for grandma.",
      learn:
        "To build a canoe, the old way. It takes a tree, some years, and a whole lot of uncles. → You'd want koa, one big trunk, and you hollow it out by hand. I know an uncle in Waianae who's already promised to come and tell me I'm doing it wrong.",
      habit:
        "I check the wind before I say good morning. And there's wax in my pocket, so my keys never rust and never work. → Wind from the land is the good one, it holds the waves up for you. The keys don't matter much, that door's been open since we moved in.",
      start:
        'Start with a broken board and fix it. Your hands will figure out the shape before you do. And wear a mask, eh. → Get a real respirator, not a paper one, the dust and the fumes are no joke. My first fix was a snapped nose, and it took me nine tries.',
      believes:
        "I ask the ocean before I go in. I don't know who answers, but a couple of times it was no, and I stayed out. → One of those mornings looked perfect. An hour later they'd closed the whole beach, and I was at grandma's having eggs.",
      younger:
        "Barefoot, late, hair full of salt. My dad wanted me in a tie. I gave it nine years, he's good with it now. → I kept a pair of shoes in the bushes by the school, for the last fifty yards. Dad came by the shed last year and ordered a board. He's sixty-eight.",
      others:
        '"Is he asleep?" Nope. But I like to let them find out slowly. → At a wedding once, two guys put five bucks on it. I waited till the money was down, then I asked for the potato salad.',
      busy: "One board on the stand, one coat drying. It's a day with a lot of room in it. → The coat'll be dry around four. Till then there's coffee, and the dog's holding a spot in the shade.",
    },
    'Gwen Pritchard': {
      meal: "A cheese sandwich on the bonnet of the Land Rover. The dog had the crusts, and then while I was washing my hands he had the rest. → It was good strong cheddar too, with Mam's pickle. And then he sat there gazing at the hills, as though it might have been one of the sheep.",
      rising:
        "Six, or whenever the phone goes, and in lambing it goes at two, three and four. I can sleep anywhere that doesn't kick. → My best was in a hay rack, with a calf on my feet for the warmth. In lambing Huw answers the phone for me, and he knows to ask about the feet first.",
      likes:
        "That first shake of the head, when a lamb's been lying there like a wet glove and then decides to stay. → You rub them hard with straw, and tickle the nose with a stalk, and then you hold your breath for them. The last one was on his feet in ten minutes, shouting for his mam.",
      hardest:
        "Saying goodbye to an old dog, with the whole family in the kitchen. I have a good cry in the car, and then it's the next gate. → The last one was Meg, fifteen years old, with her chin on the little boy's slipper. I always let them lick a bit of butter off my hand first.",
      began:
        "Eighteen years a vet. I learned it in Liverpool from the books, and then all over again from a ewe who hadn't read them. → She'd triplets in a knot, and my book only had drawings of one at a time. The farmer held the lamp and said, \"Take your time, miss, she's not going anywhere.\"",
      soon: "Forty sheep to see to, and the camel's booked in for his feet. Then Sunday dinner at Mam's, where I'm expected clean. → They're our Dai's, for their feet and their jabs, and he'll be timing me. Mam still looks behind my ears before I'm let near the gravy.",
      feast:
        "The Young Farmers' dance, though I'm neither. I danced every one, in wellies, and was called out to a calf in the middle of the last. → A little heifer, she was, and out by half past eleven, so I was back for the raffle. I won a sack of chicken feed and a facial.",
      big: "One Land Rover, twenty-six years old, two hundred thousand miles. It does sixty downhill, with the wind and a prayer. → She's called Blodwen, and the passenger door only opens for people she likes. There's been a lamb's bottle rolling about under the seat since the spring before last.",
      many: "About nine thousand sheep on my patch, and I'd swear that eight thousand of them only fall ill on a Sunday. → Dai says it's the chapel bells that bring it on. My record's eleven calls in one Sunday, and I had my roast at nine at night, standing up.",
      team: "Me, and Bronwen on the phones. She can tell from a man's breathing if it's the cow or his own nerves. → She's had that desk for twenty-six years, and her knitting on it. Last week she told a man to sit down and have a biscuit, and the cow got better.",
      regret:
        "I should've bought more gloves and argued less with geese. Otherwise I'd do it all again, mud included. → I take one off to shut a gate, see, and there it stays on the post. And the geese have won every argument so far, and they know it.",
      fear: "Geese! I'll walk up to any bull you like. But a gander once had me on the roof of a henhouse for an hour. → He was called Winston, and I'd only come to look at his wing. The farmer's wife got me down in the end, with a broom and a bucket of corn.",
      first:
        "A hamster called Tyson. He bit me, I thanked him, and his owner asked when the real vet was coming. → It was an overgrown tooth, and it took me three goes to find which end was which. I'd a plaster on with ducks, so I do see the man's point.",
      earn: "We get by. Half of them pay on time, and the other half leave a leg of lamb on the step. The freezer's very well off. → There's eleven legs in there now, a goose, and something that Huw won't let me thaw. One old boy pays in firewood, and he counts it out to the log.",
      there:
        "Raining sideways, and then a bit of sun, just to keep us hoping. I can see four farms and one man looking for his sheep. → That's old Ifan, and they're all stood behind him in the lane. I'll give him a wave once I've finished this tea.",
      speaks:
        'Welsh first, English second, and sheep when nobody\'s about. "Cwtch" is a cuddle, and it works on most patients. → You say it to rhyme with "butch", and you put both arms into it. I\'ve had a ram fall asleep in one.',
      proud:
        "Twin calves, both backwards, in a snowstorm, by torchlight. Both lived. One's named after me, and she's a terror. → It took till four in the morning, with Huw holding the torch in his teeth. That Gwen's had me over a gate twice since, and I'm ever so proud.",
      mishap:
        "I gave a talk at the school with a thermometer behind my ear. It wasn't a clean one. The teacher noticed first. → It had been in a ewe that same morning, and I'd been scratching my head with it. There were thirty-two children in there, and not one's forgotten that talk.",
      misses:
        "My old collie, Fly. She'd sit in the passenger seat and judge my driving. There's still hair on it, and I'm leaving it. → She lived to be sixteen. On the bad bends she'd put one paw on the dashboard, and sigh.",
      free: "Choir practice, if I'm let. I've a bit of rugby in me too, only from the sideline these days, but you'd hear me. → It's Tuesdays at seven, so long as nothing's calving. I played prop till my shoulder went, and that's how I come to be so good with bullocks.",
      hears:
        "Tom Jones, in the bath. And Huw's reading me a murder story a chapter a night. I'm asleep before there's a body. → The dogs leave when I get to the big bit in \"Delilah\". As for the murder, we're on chapter nine, and as far as I know they're all still having dinner.",
      sweet:
        "Welsh cakes, warm, off the stone. I've been known to find a cow that needed a second look, next door to a good baker. → Currants, a pinch of mixed spice, and sugar on them while they're hot. The baker's next-door cow is the best looked after in the county.",
      rich: "A heated barn, an assistant who loves nights, and a field with nothing in it but retired donkeys. → I've four donkeys in mind already, and one of them's blind and ever so bossy. The assistant would have to like cold tea and other people's kitchens.",
      learn:
        "To play the harp. Mam says that I'd only ask it where it hurts. → There's my nan's in the front room, with nine strings gone. I've got the first line of a lullaby, and Huw says that it does send him off.",
      habit:
        "I feel people's ears when they look peaky. It's just my hands. And there's baler twine in every coat, even the one for weddings. → With a calf, cold ears mean that he's poorly, so you get into the way of it. I did it to the bank manager once, and he'd a temperature.",
      start:
        "Strong stomach, short nails, and a sense of humor. Spend one wet week on a farm. If you still like animals, you'll do. → Ring round the farms in February, in lambing they'll have anybody who can hold a bucket. My first student fainted twice, and he's got his own practice in Brecon now.",
      believes:
        "I do, on Sundays, and in lambing I do it out loud. Something gets those little ones up on their feet, and it isn't always me. → Mam's chapel, third bench, next to the door, in case the phone goes. The other sort of prayer's mostly \"Come on, come on, there's lovely.\"",
      younger:
        "I bandaged the dog, the doll and the vicar. My dad wanted me on the farm, and I'm on everybody's now. → The vicar had only come about the cake stall, and he sat still better than the dog did. Dad had it off him with the sheep shears.",
      others:
        "\"She's got cold hands and a warm kitchen.\" That's what they say in the pub, and I've had worse references. → It was the landlord who said it first, and he's got it chalked up over the bar. I do warm them for the little ones, under my arms.",
      busy: "Run ragged since five, and I smell of it. But there's tea in the pot, so sit, I've got ten minutes. → It was two calvings, a colic, and a cat up the chapel roof. There's cake in the tin as well, if the dogs have left the lid on.",
    },
    'Leon Fischer': {
      meal: 'Potato pancakes, and I lost the last one at dice. I had invented the rule myself, five minutes earlier. → Whoever rolls a one has to give his pancake to the left. Hannah was sitting on the left, and she ate it very slowly, with applesauce.',
      rising:
        'I get up at nine, since the tavern closes at one and I\'m always still "just finishing this round". I sleep well after I lose. → Last night it was ten past two, and the landlady had put the chairs up all around us. After a win I lie awake and think about the others.',
      likes:
        "When the whole table groans at the same time. You can't buy that sound. I have tried, with beer. → The best one was in March, over a single card with a wet sheep on it. The cook came out of the kitchen to see who was hurt.",
      hardest:
        'Throwing out a good idea because it belongs in a different game. I have a drawer for them, and it no longer closes. → There are about two hundred in there, most of them on beer mats. Last year I opened it for a pen, and found the ending that I had needed since spring.',
      began:
        'Thirteen years now. My grandmother cheated at ludo, so I wrote her new rules. She cheated at those as well. → She keeps a spare piece in her apron, and it turns up on the finish. She is ninety-one now, and nobody has ever proved anything.',
      soon: 'On Thursday there is a test with six players and far too many sheep. On Saturday, the game fair. I am bringing two tables and a goose. → The sheep have eaten the whole board twice, so I have invented a fence. The goose is made of plywood, four feet tall, and it needs its own seat on the tram.',
      feast:
        'My birthday was a tournament, naturally. I came last, I made the dinner, and Hannah danced with the trophy. → We were sixteen, and I was out in the first round, against my own mother. The trophy is a soup ladle on a piece of wood, and it dances quite well.',
      big: 'The box is twelve inches by twelve, and four pounds, mostly wooden bread. The table holds eight, or twelve who like each other. → There are ninety-six loaves in it, turned by a man who really wanted to make chess pieces. The table used to be a barn door, and you can still feel the latch.',
      many: 'Seventeen games published, sixty that never were, and about three thousand dice. I step on one of them every morning. → The best of the sixty was about taxes, and my accountant cried. The yellow dice hurt the most, and I do not know why.',
      team: 'I invent alone, and then nineteen regulars tell me what is wrong with it. They are merciless, and they want peanuts. → Dolores is the sharpest, she needs one look and two words. A game takes about five pounds of peanuts, until it is finished.',
      regret:
        "I once turned down a game about trains, because I thought nobody liked trains. I'd roll that one again. → The inventor went to the next publisher's door, and now half the world plays it. Every Christmas he sends me a postcard, and there is always a locomotive on it.",
      fear: 'A quiet table. And once the shelf came down, with all the prototypes on it. I was found under a small kingdom. → It was a kingdom made of cork, so I only had a few bishops in my hair. Hannah dug me out, and asked who was winning.',
      first:
        'My uncle and two of his friends, with a board drawn on a pizza box. They argued until midnight, and I was so happy. → It was about pirates, with olives for the treasure, and my uncle ate the whole bank. They wanted to know who would have won. I have still not decided.',
      earn: "The bakery game pays for the flat, and the others live off their rich brother. I'm paid partly in soup. → The poorest brother sold forty-one copies last year, and I think that my mother has six of them. The soup is for helping the landlady with her crossword.",
      there:
        "Raining, so the tavern is full. There's a wet dog under table four, and somebody is explaining the rules to him. → The dog is called Pickles, and he has understood more of it than the man opposite. Somebody has just dealt him in.",
      speaks:
        'German with my parents, English with everybody else. "Mensch ärgere dich nicht" means "don\'t get angry". It has never worked. → It is the German ludo, more than a hundred years old, and my father has thrown ours out of the window twice. My mother always plays red, and nobody argues with red.',
      proud:
        'A couple wrote that they had settled who gets the last word with my game. They are on round four hundred. → They are called Ruth and Bernie, and they have been married for fifty-one years. He is ahead by six, and she says that he may mention it.',
      mishap:
        'I printed five thousand boxes with the word "Rulse" on the cover. They sold out, and people now ask for the second edition of Rulse. → I had checked every word inside four times, and the front not once. There are nine boxes with the correct word, and nobody wants them.',
      misses:
        "My grandmother's kitchen table, with the burn mark. We always used it as a lake. I still put a lake in every game. → She burned it in with a pan of fried potatoes, long before I was born. Our ships had to go around it, and once a button drowned there.",
      free: "I play other people's games, that's the terrible truth. And I bowl with Hannah, where I am a great help to her average. → Right now it is one with a murder in a hotel, and Hannah knows who did it while I am still reading the rules. My best at bowling is eighty-four, and two of those pins fell out of pity.",
      hears:
        "Terry Pratchett, for the third time, and I still laugh in the tram. Downstairs it's polka tonight. I voted against it. → It is Going Postal, and yesterday I went three stops too far. The polka is two plumbers and an accordion, and I must admit that my foot has changed sides.",
      sweet:
        'Gummy bears. I use them as game pieces, so the armies tend to shrink on my side. → The red army always falls first. On Tuesday I lost a whole war between two turns, and I told them it was a plague.',
      rich: 'A house with a round table in every room. And one night a year, the whole street plays against the mayor. → The kitchen would have a little elevator, only for pretzels. And if the street wins, the mayor has to do the dishes, with the chain on.',
      learn:
        'Poker. My ears are against it, so I would also need a hat. → Hannah has knitted me one, with flaps for the ears. Then my neck went red.',
      habit:
        'I roll a die to decide on small things. Socks, soup, which tram. It has better taste than I do. → Today it was the green socks, lentils, and line number four. A six means that I ask Hannah.',
      start:
        'Paper, scissors, buttons, and friends who are honest after one beer. If they ask to play it again, you have something. → Make the first one ugly, then nobody is afraid to tell you what is wrong with it. My bakeries began on the back of a gas bill.',
      believes:
        'I believe in luck, but I never give it more than two dice. Beyond that it gets cocky. → I tried a third one in the sheep game. One round took four minutes, and the next one took four hours. That die lives on the windowsill now.',
      younger:
        'I was the boy who brought the board games to the football match. My parents hoped for an engineer. I do build bridges, for points. → By the second half I had eleven players, and five of them were from the other team. I did study engineering for a year, and the textbook makes a very stable board.',
      others:
        '"Never play cards with him for money, he\'d feel so bad." The landlady says that to new guests. → My ears had given away three hands before the soup came. I once won four dollars from a truck driver, and I ran after him in the rain to give them back.',
      busy: "One prototype, three opinions, and the glue is drying. It's my turn in about ten minutes. → Dolores says too long, Frank says more bread, and the third one fell asleep. It is about a lighthouse, if the glue holds.",
    },
    'Adaeze Cole': {
      meal: "Okra stew, and a biscuit to hold the plate accountable. James had asked for a small portion. His appeal came within minutes. → It's my grandmother's recipe, with smoked turkey, and more pepper than James admits to. His second bowl was larger than mine.",
      rising:
        "I rise at half past three on market days and at six on the others. I sleep soundly. That was not always so, on the bench. → In those years I'd lie there and hear both lawyers again until three. Now the last thing on my mind is whether the buckets are full.",
      likes:
        "Watching someone walk out with an armful. They hold the door for strangers. I never saw a sentence do that. → Yesterday it was a bus driver with sunflowers, and he held it for six people and a dog. They were for himself. He'd passed his Spanish exam.",
      hardest:
        "The week before Mother's Day. There are a great many sons, all at once, at five to six. → Last year there were eleven of them in line, and one was sixty-five and out of breath. I keep a bucket of pink carnations under the counter, for mercy.",
      began:
        'Six years among the flowers. My grandmother taught me, in her yard, long before the law did. I simply returned to the lower court. → She grew zinnias in coffee cans, and I was allowed to carry the water. She addressed every one of them by name, and nobody was let off.',
      soon: "A wedding on Saturday, with four hundred white roses. On Sunday I shall sit in my own garden and rule on nothing. → They'll arrive on Thursday, so that they're open by Saturday at two. The bride had asked for doves as well, and I overruled it.",
      feast:
        "Our silver anniversary. There was a small band and a large cake, and James danced as he teaches, with one unexpected reaction. → It was the twist, and it cost us a lampshade. He'd put a formula into his toast, and our son had to translate.",
      big: "Six hundred square feet, one north window, and a cooler the size of a jury box. It's better behaved than most of them. → The cooler is kept at thirty-six degrees, and in August everybody finds a reason to be in it. I've held staff meetings there, and they were admirably short.",
      many: "Eighty bouquets a week, and three hundred before Mother's Day. I used to hear as many cases. These have fewer witnesses. → The largest this week was for a hotel lobby, and it took two men to carry. The smallest was a single daisy, for a lost tooth.",
      team: 'I have two assistants, Tasha and Mr. Greene, who was once my bailiff. He still asks people to rise when the peonies come in. → He kept order in my courtroom for nine years, and came to the shop in the week he retired. Last month a customer did rise. He took off his hat, and then he bought them all.',
      regret:
        "One sentence that was lawful and too long. I wrote to him later. He came to the shop, and we talked until closing. → It was for burglary, and he'd been twenty-two. He left with a pot of rosemary, and last spring he brought me a cutting from it.",
      fear: "I had threats, in the old job, and I learned to park under a lamp. Now it's only wasps, and they have a case. → One of the letters had no stamp, so I paid to be threatened. The wasps come for the asters, in September, and I hold the door for them.",
      first:
        "A boy with four dollars and an emergency. I gave him one tulip and some advice. He came back for the advice. → He was eleven, and she'd just joined his class. I told him to say her name first, and then to stop talking.",
      earn: "Less than a judge, and more than a rose. The shop feeds itself, and in May it even buys me lunch. → In the first winter I paid Tasha, and James paid for the groceries. The cooler's been ours since spring, and we opened something with bubbles in it.",
      there:
        "Warm, and a little hazy, with the sun coming across the buckets. Two ladies have stopped outside to deliberate. → It's between the snapdragons and going home. The taller one has just pointed, so I'd expect a verdict within minutes.",
      speaks:
        "English, a respectable Igbo, and Latin for plants and for lawyers. The plants wear it better. → The Igbo is my father's, and it's at its best on food and disobedience. He also chose my name, it means the daughter of a king, and he never let me mention it before chores.",
      proud:
        "A young woman I'd once given a second chance does my taxes now. She's never been a day late. I have checked, with pride. → She'd forged three checks at nineteen, and the columns were immaculate. I gave her probation and an evening class, and that certificate hangs in her office now.",
      mishap:
        'I mixed up two cards. The funeral received "Finally!" and the newlyweds "With deepest sympathy". Both families settled out of court. → He was ninety-six, and his daughter laughed until she had to sit down. The newlyweds have theirs framed in the hall.',
      misses:
        "My grandmother's yard, at the hour when she watered it. And the robe, a little. One could wear anything underneath. → She watered at six, out of a dented can, and nobody spoke until the beans were done. As for the robe, it was tennis shoes, for twelve years.",
      free: "I sing in a choir where I'm not in charge, which is good for me. And I do jigsaws, without looking at the box. → I'm a second alto, behind a dentist who comes in early. The present jigsaw has two thousand pieces, and it's either a harbor or a salad.",
      hears:
        "Nina Simone, this week, and the tulips have opened for her. At night I'm reading Trollope. Nobody in it would last five minutes in Atlanta. → It's Barchester Towers, and there's a bishop's wife in it whom I'd have had removed by ten o'clock. The tulips went for \"Feeling Good\", and two of them lost all restraint.",
      sweet:
        "Pecan pie. I plead guilty, I show no remorse, and I expect to offend again by Thursday. → There's a bakery on the next block, and they open at seven. James found the box in the cooler, behind the hydrangeas. He's been paid in slices.",
      rich: "A fund for people who need a good lawyer and can't pay one. Then a greenhouse, with a chaise longue in evidence. → I once saw a family lose a house over one form that they'd misread. The chaise would be green, and I could be found on it every day at three.",
      learn:
        "To play the upright bass. It's the one in the band who says the least and is always obeyed. → I've had four lessons, and the neighbors have been very reasonable. My teacher is eighty, and he says that the money's in the rests.",
      habit:
        "I tap the table twice when I've made up my mind. James calls it the gavel. And there are scissors in my handbag, always. → He's begun to tap back, three times, which means that he intends to appeal. The scissors have opened a parcel, a crab, and once a bridesmaid.",
      start:
        "Buy one bunch from the market, and arrange it five times before you're satisfied. Strong hands help, and a tolerance for cold water. → Turn the bunch in your hand as you add each stem, always at the same slant, and it will stand by itself. My own first ones looked like a traffic accident.",
      believes:
        "I swore in thousands of people with a hand on the Book. I watched their faces. Yes, I believe there's something there. → One old man left his hand there after he'd finished, and asked if he might begin again. On Sundays I sit in the third row, and I don't give instructions.",
      younger:
        "I settled the quarrels at recess, for a share of the cookies. My mother wanted a doctor. She got opinions, free of charge. → The rate was two cookies, or three if there'd been hair pulling. My first ruling concerned a jump rope, and both parties still write to me.",
      others:
        '"Fair, but don\'t be late." I had it from a burglar, and then, word for word, from my own son. → The burglar had been forty minutes late to his own hearing, so he spoke from experience. My son had missed a lasagna.',
      busy: "The docket is full, but nothing on it is wilting. I can grant you a recess. → It's two bouquets and a wreath, and Mr. Greene is sweeping around them. There's iced tea in the cooler, next to the ranunculus.",
    },
    'Walter Singh': {
      meal: 'Chickpeas with spinach, and rice that stood in line like good passengers. Harpreet had two helpings. She called it quality control. → The chickpeas had been in water since the evening before, and the spinach was from her garden. Her report was one word long, and it was "more".',
      rising:
        'I rise at 4:05, to greet the 4:10, and then I go back to bed until seven. At night I sleep as soon as the freight has passed. → The robe hangs next to the window, so it takes me two minutes. The freight is long, and I have never yet heard the last car of it.',
      likes:
        'The prairie at first light, with a hundred cars behind me and nobody in front. I never got used to it, and I never tried. → In July the flax is in bloom, and it looks as if a lake had come out to meet you. I used to put the kettle on, and nobody spoke until Portage la Prairie.',
      hardest:
        'The cold hands, the warm bed left behind, and birthdays that went by at a distance. Harpreet kept me a slice of each. → It was thirty-one birthdays, I have the list. The cake was always carrot, and she wrapped it in the newspaper of the day, so that I had missed nothing.',
      began:
        'At twenty-three, with a shovel and a borrowed coat. The cooking I had from my mother, who could feed a wedding from one pot. → I shoveled snow off the switches, at forty below, in a coat made for a taller man. By the spring they had let me up into the cab.',
      soon: 'On Friday I take the train to Regina, with a tin of sweets for the grandchildren. Departure 22:30. I shall be there at ten. → The tin is pinni, with almonds, and I have hidden one layer of it from Harpreet. They are eight and five, and they meet me on the platform with a whistle.',
      feast:
        'Vaisakhi, in the spring. We cooked for six hundred people, and I danced bhangra with my shoes off and my watch on. → I had charge of the dal, in a pot that you could have bathed in. My knees submitted a complaint the next morning.',
      big: 'A hundred and ninety tons, four thousand horsepower, and a whistle in three notes. My stove was eleven inches wide. It worked harder. → I could tell her whistle from two miles off, it was a little flat on the third note. The stove needed nineteen minutes for rice, and twenty-one if we were climbing.',
      many: 'Over two million miles, my friend, and thirty-eight spices. I have counted both, and I still know the spices by heart. → That is about eighty times around the earth, always on the same few lines. The thirty-eighth is dried fenugreek leaf, a present from a signalman in Moose Jaw.',
      team: 'There was a conductor called Murphy, for nineteen years. He ate my curry and wept, and he never once asked for it milder. → He was from Cape Breton, and he brought his own handkerchief for it. When he retired he asked me for the recipe, and hung it in the hall.',
      regret:
        'That I never stopped at Lake Superior to put my feet in. There was always a timetable. Next summer there will be none. → I have chosen the bay, a little beyond Marathon, and Harpreet has bought two towels. The water is very cold, even in August. I have planned six minutes.',
      fear: 'A car on a crossing, at night. It stopped one yard from us, or rather, we from it. I made tea for everyone, and my hands shook. → It was a father with two girls, and the engine had died on him. They write to us every winter, and the older girl drives an ambulance now.',
      first:
        'Rice, for five men, in a snowstorm, and I burned it. They scraped the pot and said that it was the best part. → I had gone to look at a signal, and it stayed red for longer than rice allows. At home the crust goes to the favorite child. I only told them that afterwards.',
      earn: "The railway paid honestly, and the pension comes on time, as it should. With curry I've earned only friends, and one snow shovel. → The shovel is from Mr. Kowalski next door, for eleven winters of dal. He had noticed that I was always borrowing his.",
      there:
        "Clear and cold, and the snow is squeaking. I can see the signal from the kitchen. It is green, I am glad to say. → It is minus twenty-six, and the smoke goes straight up. Across the road somebody's shirt has frozen on the line, and it is waving.",
      speaks:
        'Punjabi, Hindi, English, and the French that they print on cereal boxes. "Chardi kala" means good spirits, in all weather. → One says it above all when there is no reason to, that is the art of it. With my cereal French I once managed a whole week in Montreal, on very good terms with the bakers.',
      proud:
        'On my last run, people stood along the track at every station with pots and spoons, and banged them. I arrived on time, and could hardly see. → I had told nobody. It was Murphy who had telephoned ahead, from Thunder Bay onwards, and at the last station stood Harpreet, with our biggest pot.',
      mishap:
        'I once announced the next stop, with great dignity, to an empty coach. They had uncoupled the passengers in Brandon. → There were forty of them, still standing on the platform with their sandwiches. I went back, and there was chai for everyone, and a short speech.',
      misses:
        "Murphy's bad jokes at three in the morning, and my mother's courtyard. When I fry mustard seeds, I am there in a minute. → The best one was about a cow and a ticket inspector, and it lasted from Kenora to Dryden. In the courtyard there was a neem tree, and under it a bed for the hot nights.",
      free: "I have a model railway in the basement. It is never late, and I confess that I find it a little dull. So I send a cow onto the track. → The mountain used to be Harpreet's blanket. The cow is called Minister, and she is responsible for nine delays so far.",
      hears:
        'A cricket match on the radio, from very far away. And an old Agatha Christie, the one with the train. I check her connections. → The match is from Mohali, so it is on in the middle of the night, and I may as well stay up for the 4:10. In the book they are stuck in the snow, and I must say, it is very correctly described.',
      sweet:
        'Jalebi, hot, with the syrup running down to the watch. My doctor knows about one a week. He is a trusting man. → Harpreet makes them on Sundays, and I am in charge of the counting. The watch has run two seconds slow ever since, and I have forgiven it.',
      rich: 'I would put the dining cars back, with tablecloths. And a free kitchen at every station, as in our temples, for whoever gets off hungry. → It is called langar, and at the Golden Temple they feed tens of thousands of people every day, whoever they are. In my dining car there would be trout, and a heavy spoon.',
      learn:
        'To fly a kite well. My grandson says that I hold it like a brake. → In Ludhiana the sky was full of them every winter, and I was always looking at the trains. He is eight, and his stands higher than the water tower.',
      habit:
        'I look at my watch when somebody says "soon". And I do not go anywhere without a small tin of cardamom. → In my book it means four minutes at the most. The cardamom has settled two stomachs, one quarrel, and a very long sermon.',
      start:
        'A good pot, a calm eye, and respect for things that are heavier than you. Begin with onions. Everything begins with onions. → Slice them all to the same thickness, then none of them burns while another is still waiting. Mine were uneven for two years, and the crew ate around it.',
      believes:
        'I do, my friend. I have driven through nights where you could see nothing at all, and the track was there, every yard of it. → I say a few lines every morning before the kettle, as my father did. One night I said them aloud in the cab, and Murphy, who was a Catholic, said amen.',
      younger:
        'I ran after the trains in Ludhiana, and I was late for school on principle. My father hoped for a doctor. I did bring people through. → It was mostly the 7:40 to Amritsar, and the driver would lift two fingers from the window. My father rode with me once, later on. He was silent for a hundred miles, and then he asked to do it again.',
      others:
        '"You can set your clock by him, and you had better bring a plate." The neighbors had it put on a mug. → They gave it to me at the street party, and it holds exactly one chai. Mrs. Kowalski keeps a second one, in case I should drop mine.',
      busy: 'Running to schedule. There is a pot on the stove and a gate to paint, and ten minutes between the two are yours. → Those are kidney beans, and they will not need me before the hour is full. The gate is going to be green, like a signal.',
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
