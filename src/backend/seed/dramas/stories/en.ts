import type { Stories } from '../story';

export const stories: Stories = {
  lastFerry: {
    title: 'The Last Ferry',
    subtitle: 'A letter that has waited for forty-one years',
    description:
      'It is the lighthouse’s last night, and a stranger stands at the door. He has come for a letter. Every October somebody writes to him that it is still here, in the hand of a man who died six years ago.',
    genre: 'Mystery',
    cast: {
      keeper: {
        name: 'Ruth',
        fullName: 'Ruth Calder',
        description: 'The lighthouse keeper, 44. Talks to the weather, and usually wins.',
      },
      guest: {
        name: 'Tom',
        fullName: 'Tom Averill',
        description: 'A retired watchmaker, 67, who has put off one journey all his life.',
      },
    },
    scenes: [
      {
        title: 'A Knock After Dark',
        location: 'Lighthouse',
        timeOfDay: 'Evening',
        script: `
          keeper (tired): The last ferry left an hour ago. If you missed it, there’s a bench at the harbor, and a blanket that’s nearly dry.
          guest (calm): I didn’t miss it. I came on it. I’ve been standing at your door for an hour.
          keeper (startled): For an hour? In this rain? Come in, for heaven’s sake. And watch the third step. It bites.
          guest (polite): Thank you. I won’t keep you long. I’ve only come for my letter.
          keeper (amused): A letter. Sir, this is a lighthouse. All we ever send is light.
          guest (firm): This one was left here for me. With the keeper. Forty-one years ago.
          keeper thinks (uneasy): Forty-one years. He says it the way other people say last Tuesday.
          keeper (kind): Well, I’m the keeper now. Ruth Calder. And nobody ever gave me a letter for… what was your name?
          guest (quiet): Averill. Tom Averill.
          keeper thinks (wide awake): Averill. Like the ferryman who vanished. Every gull on this island knows that name.
          guest (searching his coat): I get a postcard every October. No signature. Always a picture of your lighthouse. Here, this is the new one.
          keeper reads (slowly): Your letter is still here. Come before the light goes out.
          keeper (shaken): Who told you that? The light does go out. Tonight, at ten, for good. I’ve had the order for a week, and I haven’t told a soul.
          guest (puzzled): But I thought you were the one writing to me.
          keeper (under her breath): No. But I know the writing. Only one man ever drew his L like an anchor. My father.
          guest (relieved): Then he’s the man I’m looking for. Is he in?
          keeper (whispering): My father died six years ago, Mr. Averill. And this card was stamped on Tuesday.
        `,
      },
      {
        title: 'Somebody Buys Stamps',
        location: 'Harbor',
        timeOfDay: 'Night',
        script: `
          keeper (subdued): Ten o’clock, lamp off, as ordered. I’ve never seen the harbor this dark. Watch the ropes.
          guest (quiet): I have. Once. The fog came right up to the houses, and my brother took the last ferry out.
          keeper (careful): I only know what people say at the tavern. They found the ferry on the rocks next morning. All her lamps lit, and nobody on board.
          guest (heavy): The tea on the stove was still warm. But no Sam. No coat, no cap, not a word.
          guest thinks (bitter): And it was my shift. I had a cold. A cold! He put on his cap and said: Stay in bed, Tom, I’ll do it.
          keeper (gentle): But he left you a letter.
          guest (ashamed): With your father. I never picked it up. I was so afraid of what it said that I took the next boat out. I’ve been afraid ever since.
          keeper (brisk): Then let’s be afraid together. This is the harbor office. If anybody stamps postcards on this island, they do it in here.
          guest (surprised): It isn’t locked.
          keeper (puzzled): And look at the dust. It’s everywhere, except on this one drawer. Hold the flashlight.
          keeper reads (amazed): One every October, Peg, until he comes. And keep the last one for the year they switch off my light. Thank you, old friend.
          keeper (laughing): Peg! She runs the ferry! He left her a whole box of cards, and she’s been buying the stamps. And she brings the mail, so of course she knew about the light!
          guest (moved): She sold me my ticket this afternoon. She looked at me for a long time, and then she said: About time.
          keeper (cheerful): So much for ghosts, Mr. Averill. Just two very stubborn old people.
          guest (uneasy): Ruth. You did switch off the light up there?
          keeper (certain): You stood beside me. Nobody else has a key.
          guest (whispering): Then who lit that lamp, up there in the top window?
        `,
      },
      {
        title: 'The Lamp in the Window',
        location: 'Her father’s room',
        timeOfDay: 'Midnight',
        script: `
          keeper (out of breath): A hundred and twelve steps. Stay close. And if there’s somebody in there, you’re the tall one. Look dangerous.
          guest (dry): I’m sixty-seven, and I’ve caught a cold at your door. I could sneeze at them.
          keeper (baffled): There’s nobody here. Just his old table, and his old lamp on it. Burning.
          guest (curious): I fixed clocks for forty years. May I? There’s a wire. It goes up through the ceiling.
          keeper (beginning to see): To the big light. As long as that one had power, this one stayed dark. Oh, you clever old man.
          keeper thinks (moved): He knew they’d switch it off one day. So he built one more lamp, for the night when it happened.
          guest (tense): Do you smell that? Candle wax. The lamp is hot, and it’s running down the edge of the table.
          keeper (breathless): There’s a gap. It’s a drawer! He sealed it up with wax! Six years I’ve dusted this table, and I never knew.
          guest (barely audible): That’s my name on the envelope. That’s Sam’s writing.
          guest reads (halting): Tom. If you’re reading this, your cold is better, and you’re furious. I didn’t tell you, because you’d have talked me out of it.
          guest reads (unsteady): There and back, there and back. I can’t do it for the rest of my life. Tonight I’ll tie the wheel, take the little boat, and row the other way.
          guest (stunned): He rowed. He didn’t drown, Ruth. He got into a boat, and he rowed away!
          guest reads (softly): Let them think what they like. But if you can forgive me, come to the lighthouse, and ask the keeper where I am.
          guest (bitter): Ask the keeper. That’s all I had to do. And now there’s nobody left to ask.
          keeper (urgent): Wait, turn it over. There’s something on the back. Look at that L!
          keeper reads (faster and faster): Mr. Averill, you took your time. Switch my light on again. Three times, short. He looks for it every night.
          guest (hoarse): Every night? From where? There’s nothing out there but the sea.
        `,
      },
      {
        title: 'Three Times, Short',
        location: 'At sea',
        timeOfDay: 'Before dawn',
        script: `
          keeper (over the engine): Sit down, Mr. Averill! If you fall in, I’ll have to fill out a form!
          guest (excited): But you saw it too? Three times, short. Somebody answered!
          keeper (dry): I saw it. I also switched on a light that isn’t mine anymore. They’ll send me the bill.
          guest (anxious): I worked these waters for years. There’s nothing this way. Rocks, and birds.
          keeper (thinking): Somebody has to count the birds, though. There’s an old man in a hut on Gull Rock. Peg brings him his bread.
          guest (very quiet): What’s his name?
          keeper (slowly): I never heard one. Everybody calls him the Captain. It’s a joke, because he won’t set foot on the ferry.
          guest thinks (overwhelmed): Six miles. I looked for him at the bottom of the sea, and he was six miles away, counting birds.
          guest (nervous): What do I say to him? It’s been forty-one years. You can’t just begin with good morning.
          keeper (warm): Why not? It’s almost morning.
          keeper (alert): Hold up the lantern. There’s somebody on the dock.
          guest (choked): He’s got his cap on backwards. He always did that when it was windy.
          keeper (curious): He’s shouting something. I can’t make it out. What does he want?
          guest (laughing and crying): He wants to know if my cold is better.
          keeper (softly): Then go and tell him. I’ll see to the boat.
          guest (calling back): Ruth! What will you do now, without your light?
          keeper (cheerful): Buy stamps! There were eleven more letters in that drawer, and nobody has come for them yet.
          keeper thinks (smiling): I haven’t told him about the one on top. It’s addressed to me.
        `,
      },
    ],
  },
  carSeven: {
    title: 'Car Seven',
    subtitle: 'One night, three people, and a cello with a better bed',
    description:
      'On the night train, a cello has the berth by the window, and the cellist has her suitcase. Then a judge comes out in her pajamas and wants to complain about the silent gentleman in berth eleven.',
    genre: 'Comedy',
    cast: {
      conductor: {
        name: 'Walter',
        fullName: 'Walter Finch',
        description: 'The conductor, 52. Twenty-nine years on the night train, and never lost a thing.',
      },
      cellist: {
        name: 'Nadia',
        fullName: 'Nadia Bloom',
        description: 'A cellist, 35, on her way to the audition she has waited for.',
      },
      judge: {
        name: 'Judge Pike',
        fullName: 'Margaret Pike',
        description: 'A judge, 60, in pajamas. She is about to do something very foolish.',
      },
    },
    scenes: [
      {
        title: 'The Gentleman in Berth Eleven',
        location: 'Night train',
        timeOfDay: 'Late evening',
        script: `
          conductor (brisk): Good evening, tickets, please! Ma’am, why are you sitting on a suitcase in the corridor?
          cellist (resigned): Because my cello has the bed.
          cellist (patient): He doesn’t fit in the luggage rack, so they sold me a ticket for him. Berth eleven, by the window. With breakfast.
          conductor (reading his list): So it says. Mr. Cello, one adult, vegetarian. And what about you?
          cellist (dry): I’m his hand luggage.
          conductor thinks (impressed): Twenty-nine years on this train, and I’ve never seen anybody travel worse than her own instrument.
          judge (furious): Conductor! I wish to complain about the gentleman in berth eleven!
          conductor (careful): Good evening, Judge Pike. What has he done?
          judge (indignant): Nothing at all! I’ve been talking to him in the dark for an hour, and he hasn’t even told me his name.
          cellist (curious): What did you talk about?
          judge (lower): My work. My knees. That tomorrow I’m going to do something very foolish. I’ve never told that to a living soul.
          cellist (trying not to laugh): You still haven’t.
          conductor (gently): Your Honor, the gentleman in berth eleven is a cello.
          judge waits (after a long pause): Nonsense. I asked him if I was too old for it. And he answered me.
          conductor (amused): And what did the cello say?
          judge (very certain): He said: Hm.
          cellist (whispering): But he only does that when I play him.
        `,
      },
      {
        title: 'The Court Will Take Two Sugars',
        location: 'Dining corner, full of steam',
        timeOfDay: 'After midnight',
        script: `
          judge (commanding): Nobody leaves! Somebody in this car says hm to strangers in the dark, and I’m going to find out who.
          cellist (coughing): I can’t even see the door. Where does all this steam come from?
          conductor (hurrying): That’s only the tea kettle. It does that when it’s happy. Tea, anybody?
          judge (stern): The court will take two sugars. Now. The wall behind my bed is as thin as paper. Who sleeps on the other side?
          conductor (evasive): That would be the staff, Your Honor.
          judge (sharp): And how many of the staff are there in car seven?
          conductor (very small): One.
          cellist (delighted): Walter! It was you!
          conductor (embarrassed): She asked if sixty was too old. It seemed rude not to answer. But I had my mouth full of sandwich.
          judge (icy): Then you’ve also heard my letter.
          conductor (ashamed): Twice. You read it to the cello, and then you read it to him again, with more feeling.
          judge (sighing): Oh, well. If a cello may hear it, so may a cellist.
          judge reads (solemn): Dear colleagues. For thirty years I have asked for silence in the court. From tomorrow on, I would like to make some noise.
          judge reads (braver): I have bought a tuba, and I am joining a brass band. Please water my plant.
          cellist (thrilled): A tuba! That isn’t foolish, that’s wonderful! Where is it?
          judge (a little hurt): In the baggage car. Nobody offered him a bed.
          conductor (raising a hand): Hush, please. Do you hear that? Nothing. No wheels. We aren’t moving.
          conductor (at the window, faint): Ladies, I don’t want to worry anybody. But where is the rest of the train?
        `,
      },
      {
        title: 'Nine Cars and an Engine',
        location: 'A field under the stars',
        timeOfDay: 'Three in the morning',
        script: `
          cellist (amazed): I’ve never seen so many stars. Or so little train.
          conductor (desperate): Twenty-nine years, and I never lost so much as an umbrella! And now nine cars and an engine!
          judge (calm): Strictly speaking, they have lost us. What holds one car to the next, Walter?
          conductor (thinking): A lever. By the door. Right beside the hook where I hang my coat.
          cellist (suspicious): And where did you hang your coat tonight?
          conductor (slowly): On the hook. It was a rather stiff hook. It went clunk.
          judge (dry): The court has heard enough.
          conductor (miserable): There’s a signalman behind that hill, but he never picks up the phone. All he ever listens to is music.
          judge (commanding): Ms. Bloom, wake up the gentleman in berth eleven!
          cellist thinks (happy): So I sat down on my suitcase, under all those stars, and played my audition piece. And for once my hands didn’t shake.
          conductor (excited): It’s working! Somebody’s coming! There are a lot of them. And they’re rather wide.
          judge (unmoved): Those are cows, Walter.
          cellist (touched): Look, they’re standing in rows. And nobody’s coughing.
          conductor (tense): Quiet! Somebody’s answering. Out there, in the dark. It’s the same tune!
          cellist (wincing): It’s much lower. And every other note is wrong.
          judge (turning pale): I’d know that sound anywhere. That’s my tuba.
          cellist (whispering): Then who’s playing it?
        `,
      },
      {
        title: 'Seven Minutes to Nine',
        location: 'A street in the city',
        timeOfDay: 'Morning',
        script: `
          cellist (running): Seven minutes! The audition’s at nine, and the concert hall is at the other end of the street!
          judge (panting): Lift your end, Walter! That’s a cello, not a wheelbarrow!
          conductor (out of breath): I usually just punch the tickets, Your Honor!
          cellist (laughing): I still can’t believe it was the engine driver.
          conductor (proud): He came back for us! Eleven miles, in reverse! And because his horn was broken, he borrowed the tuba.
          judge (grumbling): He’d never held one in his life. And he’s already better than I am.
          conductor (worried): Everybody’s staring at us.
          judge (with dignity): Let them. It isn’t every day that one sees a judge in pajamas with a tuba.
          cellist (stopping short): This is the door. Oh no. Now my hands are shaking again. I can’t go in there.
          judge (quiet): Nadia. Last night I asked a cello if I was too old to begin. Do you know what helped me?
          cellist (in a small voice): Hm?
          judge (warm): Exactly that.
          conductor thinks (moved): And in she went. We sat down on the steps, the judge, the tuba and I, and listened at the keyhole.
          conductor (whispering): It’s the piece from the field. All it needs is the cows.
          cellist (bursting out of the door): I’ve got the job! They asked me who taught me to play so calmly. I said it was a very good audience.
          judge (triumphant): Case closed! Now hurry up, both of you. My band starts at ten, and I haven’t learned a single note.
          conductor (clearing his throat): One moment, ladies. Rules are rules. The gentleman from berth eleven still has a breakfast coming.
          cellist (starving): He says he isn’t hungry. He says I can have it.
        `,
      },
    ],
  },
  sideB: {
    title: 'Side B',
    subtitle: 'A record comes back after fifteen years',
    description:
      'Two old friends open their record shop for one last Saturday. The first customer wants to return something. There is no music on the back of her record. There is a man, and he is talking to June.',
    genre: 'Everyday life',
    cast: {
      owner: {
        name: 'June',
        fullName: 'June Hartley',
        description: 'Owner of Side B Records, 63. She used to sing, and says that she doesn’t miss it.',
      },
      friend: {
        name: 'Leo',
        fullName: 'Leo Marino',
        description:
          'June’s oldest friend and partner in the shop, 63. Bad at talking, worse at canceling things.',
      },
      customer: {
        name: 'Grace',
        fullName: 'Grace Lin',
        description: 'A customer, 38, who would only like her four dollars back.',
      },
    },
    scenes: [
      {
        title: 'Everything Must Go',
        location: 'Record shop',
        timeOfDay: 'Saturday morning',
        script: `
          owner (cheerful): Nine o’clock! Side B Records, open for the very last time. Turn the sign around, Leo.
          friend (grumbling): It won’t turn. It’s been saying “closed” for fifteen years. It’s used to it.
          owner (brisk): We sell what’s left, and on Monday we turn in the key. One Saturday, and no long faces.
          friend (dry): This is my normal face, June.
          owner thinks (fond): Forty years I’ve run after this man, putting the records back. He files them by weather.
          customer (out of breath): Hello? Are you really open? I’d like to return a record.
          owner (surprised): Return it? When did you buy it?
          customer (sheepish): The day you closed. Fifteen years ago.
          friend (impressed): You’ve given it some thought, then. Is it scratched?
          customer (embarrassed): No, it’s lovely. But I only ever played the front. Last week I turned it over, and there’s no music. There’s a man.
          owner (amused): And what does he want?
          customer (serious): He’s looking for somebody. He keeps saying June. Is there a June here?
          friend thinks (horrified): Oh no. Not that record. Please, let the needle be broken.
          owner (curious): There is. Give it here. Let’s hear what the gentleman has to say.
          friend reads (younger, crackling): June, it’s me. I can’t say this to your face. So I’m saying it to the back of your favorite record. There was room.
          owner (astonished): But that’s you, Leo!
          friend (in a hurry): That could be anybody. It’s an old needle. And we’re out of milk!
          customer (baffled): He’s run out into the rain without his coat. What was he going to tell you?
        `,
      },
      {
        title: 'Four Dollars',
        location: 'Under an awning, in the rain',
        timeOfDay: 'Noon',
        script: `
          owner (stern): Leo Marino. You’ve been standing here for half an hour. They don’t sell milk, Leo. This is a bank.
          friend (meek): I noticed that.
          owner (softer): You made me a record. Why did you never tell me?
          friend (hurt): Why did you never answer? It was your favorite record. I was sure you’d play it that same night.
          owner (aghast): But by that night it was gone! I sold it in the afternoon, to the first person who smiled at me!
          friend (stunned): You sold it? For how much?
          owner (guilty): Four dollars.
          friend thinks (dizzy): Fifteen years of Sunday lunches, and I was offended at every one of them. For four dollars.
          owner (laughing): Then tell me now. I’m here, I’m wet, and I’m listening.
          friend (stubborn): I can’t. It took me eleven tries to say it to a machine.
          customer (splashing closer): There you are! You can’t just leave a customer alone with the cash register! I’ve sold a lamp!
          owner (startled): We don’t sell lamps.
          customer (proud): Not anymore. And I’ve heard the rest of the record. I wrote it down for you.
          customer reads (carefully): I don’t want to close, June. I’ve found us a new place. It’s tiny, and the roof leaks. Come to nine Tanner Street tonight. I’ll leave the light on.
          owner (moved): Tanner Street. And I never came.
          friend (quiet): No. You never came.
          customer (holding something up): This was taped inside the sleeve. It’s a key.
          owner (slowly): Leo. What’s behind that door today?
        `,
      },
      {
        title: 'Nine Tanner Street',
        location: 'A side street',
        timeOfDay: 'Early evening',
        script: `
          friend (nervous): It won’t be there anymore. It’ll be a laundromat. Or a parking lot. Let’s all go and have some soup.
          customer (cheerful): I’d like to see the parking lot.
          owner (suspicious): You’re getting slower at every corner, Leo.
          friend (evasive): It’s my knee.
          owner (sharp): You have two new knees! You showed everybody the X-rays!
          customer (counting): Five, seven, eleven. There is no nine.
          friend (giving up): Down the steps. Behind the bicycles.
          owner (stopping): There’s a light on.
          friend (embarrassed): Well, I said I’d leave it on.
          owner (stunned): For fifteen years? Who’s been paying for this?
          friend (mumbling): It isn’t much. And you know I’m no good at canceling things.
          customer thinks (touched): I only wanted my four dollars back. And there I stood with a key in my hand, and neither of them dared to take it.
          owner (lost): And Carla? Don’t tell me you’ve been married for thirty years, and she doesn’t know!
          friend (surprised): Of course she knows. She makes the sandwiches.
          owner (confused): What sandwiches?
          customer (with her ear to the door): Shh! There’s somebody in there. No, there are lots of them. They’re clapping!
          owner (whispering): Leo. Who is clapping in our shop?
        `,
      },
      {
        title: 'First on the List',
        location: 'A very small stage',
        timeOfDay: 'Saturday night',
        script: `
          customer (whispering): Forty chairs, and somebody on every one! And a real stage, with a curtain!
          friend (shy): It’s a shower curtain. On Saturdays people come here who can do something, but not very well.
          customer (delighted): On purpose?
          friend (serious): On purpose. Everybody always shows you their best side. This is for the other one. So I called it Side B.
          owner (touched): Like our shop.
          friend (gently): There’s a list beside the stage. Go on, read it. From the top.
          owner reads (haltingly): Tonight. Number one, June Hartley sings. Number two, Mr. Baker and his card tricks. Number three, Carla, trombone.
          owner (bewildered): But I never signed up for this.
          friend (as if it were nothing): No, I write you down. Every week. We wait for a minute, and then we start with number two.
          owner thinks (overwhelmed): Every week. Nearly eight hundred Saturdays. And I sat at home and thought it was over.
          owner (in a panic): Leo, I haven’t sung for fifteen years! I’ll forget the words!
          customer (practical): Then you’ve come to the right place.
          friend (loudly): Good evening, everybody! Tonight we start with number one!
          customer (breathless): It’s gone so quiet. Mr. Baker has dropped all his cards.
          owner (hoarse, then clear): Good evening. I’m June. I’m a little late.
          friend thinks (happy): She forgot the whole second verse. It was the best thing I’d heard in fifteen years.
          customer (clearing her throat): I don’t want to be a bother. But do I get my four dollars back?
          owner (laughing): Not a chance. But you can be number four next Saturday.
        `,
      },
    ],
  },
};
