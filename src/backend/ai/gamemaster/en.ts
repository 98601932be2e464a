import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      'attack|fight|hit|strike|punch|kick|stab|slash|shoot|kill|charge|swing|defend|draw (?:my|the) (?:sword|blade|knife|weapon)',
    ),
    rest: words('rest|sleep|wait|sit|(?:make|set up|pitch) camp|breathe|relax|nap|lie down|stay'),
    use: words(
      'use|open|unlock|give|offer|throw|light (?:a|the|my|it|up)|take|pick|grab|eat|drink|build|repair|fix|push|pull|turn|put|cook|pay|trade|buy|sell',
    ),
    talk: words(
      'talk|ask|say|tell|call|shout|greet|answer|speak|sing|whisper|negotiate|persuade|convince|explain',
    ),
    look: words(
      'look|hide|search|examine|inspect|read|study|watch|listen|check|find|investigate|observe|peek',
    ),
    go: words(
      'go|walk|run|follow|enter|climb|move|head|continue|step|jump|swim|leave|cross|sneak|ride|return|explore',
    ),
  },
  tries: {
    fight: [
      'You raise your fists. Nobody here wants to fight, and {me} gently lowers them again.',
      'A brave swing. Only the air is impressed.',
      'You look around for somebody who deserves it, and find no one.',
    ],
    rest: [
      'You sit down for a moment and count your bruises.',
      'You close your eyes for ten breaths. At the eighth, {me} coughs politely.',
      'A short break. Even the wind sits down.',
    ],
    use: [
      'You rummage in your bag, try this and that, and put it all back again.',
      'You turn the thing over in your hands. Not here, it seems, and not yet.',
      'It fits nowhere, but it was worth a try.',
    ],
    talk: [
      'You call out. Only the echo is in the mood for a chat.',
      'You say it aloud, and it helps, if only you.',
      'No answer comes, but somewhere a door is closed very quietly.',
    ],
    look: [
      'You look at everything twice. The second time one thing stands out.',
      'You kneel, squint, and run a finger over it. Somebody was here before you.',
      'You take your time. Most of it is dust, and the rest is interesting.',
    ],
    go: [
      'You walk on, and the way comes with you.',
      'You cover a good stretch without looking back.',
      'One foot, then the other. It has worked so far.',
    ],
  },
  shrugs: [
    '{me} thinks about that for a moment and simply goes ahead.',
    'The world takes no notice of it. You go on.',
    'Somewhere a bird laughs. You take that as a yes.',
    '{me} nods as if that had made sense, and points ahead.',
  ],
  sets: [
    'You nod to each other and set out. The first steps are always the lightest.',
    'No sooner said than done.',
    'You tighten your straps, and off you go.',
  ],
  starts: {
    'Go and look':
      'You walk out onto the ice until the beacon is only a point behind you. The light out there waits politely, then moves on, as if it had somewhere to take you.',
    'Make it come to us':
      'You cover the beacon with a blanket, three times short, once long. Out on the ice the light stops, thinks about it, and comes one hill closer. Then it seems to be your turn.',
    'Board the wreck':
      'You cross over on a rope. Nobody is on board, only a table laid for two, and the soup is still warm. Behind it a hatch stands open.',
    'Hide behind the moon':
      'You drift into the shadow and hold your breath. The wreck calls twice more, then plays a little music, as if it had all the time in the world. In the end you go over after all.',
    'Straight to the island':
      'The keel scrapes over sand. On the beach lies the missing boat, neatly tied up, and footprints lead away from it, in one direction only.',
    'Find out who held the wheel':
      'Everybody was asleep, everybody swears it, and everybody looks at the cook. There is jam on the wheel. “The island has berries,” says the cook, very quietly.',
    'Up to the piano':
      'The playing stops as you open the door. The stool is still warm, and on the music it says: “Page two is in the cellar.”',
    'Down to the draft':
      'In the cellar a door stands open that isn’t on any plan. Behind it a passage leads away under the garden, and somebody has lit the lamps.',
    'In through the front':
      'Nobody stops you. In the guardroom somebody is asleep under a helmet, and points the way without waking up.',
    'Over the wall':
      'Halfway up you meet two other thieves on their way down. “Too late, it’s all gone,” they say, and leave you the ladder.',
    'Follow the tracks':
      'After an hour there are two sets of tracks, then three, then your own. Somebody is walking in circles here, and it isn’t only you.',
    'Go where the smoke is':
      'It’s farther than it looked. Halfway there stands a signpost without a single word on it, but somebody has hung a cup of fresh water there.',
    'Knock at the lit window':
      'The light goes out, and on again. A hand pushes a note through the gap: “Not here. Not now. But yes.”',
    'Look around the back':
      'In the yard stand two bicycles, one saddle wet and one dry. So somebody stayed, and somebody has just come. The back door is ajar.',
    'Look around first':
      'You take your time and look at everything once. Most of it looks back as if nothing were the matter. One thing doesn’t.',
    'Set out at once': 'You’re on your way before the idea can change its mind.',
  },
  talks: [
    'For a moment the way can wait.',
    'You stop, and {me} turns to you.',
    'Nothing stirs while you two talk.',
    'You stand side by side and look at what lies ahead.',
    '{me} lets a moment pass before answering.',
    'Somewhere water drips. Otherwise it is quiet.',
  ],
  wonders: [
    'I was rather hoping you wouldn’t ask.',
    'Ask me again when we’re through this.',
    'I have a theory. It’s still too embarrassing to say aloud.',
    'I’ll tell you all I know: less than I’d like.',
  ],
  waits: [
    [
      'Good will alone isn’t enough here. The dice have the word.',
      'Go on, throw. I’ll hold my breath for both of us.',
    ],
    [
      'Nothing moves until you dare to. The die is lying there.',
      'Blow on it first. It doesn’t help, but it’s tradition.',
    ],
    [
      'You go through it once more in your head. Now only luck is missing.',
      'Whatever it shows, I’m standing right here.',
    ],
  ],
  stake: 'If it goes wrong, it costs you {hp} HP.',
  lastStake: 'If it goes wrong, the story ends here.',
  reached: [
    'And suddenly it all fits together. Done: {goal}.',
    'That was the missing piece. You can tick it off: {goal}.',
    'It takes you a moment to notice that it’s over. Done: {goal}.',
  ],
  done: 'Done: {goal}.',
  arrives: [
    'The way leads you on: {place}. {about}',
    'By the next light you see where you have been heading: {place}. {about}',
    'Then you’re standing in front of it: {place}. {about}',
  ],
  shares: [
    'On the way you share what you have: {item}. What hurt a moment ago hurts less.',
    'You stop once, for this: {item}. After that your legs remember what they’re for.',
  ],
  opens: [
    'Something else is in the way, and now you know what you’ve been carrying this for: {item}. It lets you through.',
    'At last it proves its worth: {item}. Good thing you kept it.',
  ],
  take: 'Use this: {item}',
  taken: [
    [
      '{item}: it does you more good than it has any right to. The pain lets go.',
      'Better? You had the face of somebody who needed that.',
    ],
    [
      'You take your time with it. {item}, down to the last bit. Your hands are steady again.',
      'I saw nothing. I’d have had some too, though.',
    ],
    [
      '{item}: exactly the right moment. You feel your strength coming back.',
      'There you are again. I was starting to rehearse a speech.',
    ],
  ],
  won: [
    [
      'The last piece falls into place: {goal}. For a while nobody says anything, because there’s nothing left to do. Then somebody begins to clap, and it spreads.',
      'So this is what the end of a story feels like. Thank you for taking me along.',
    ],
    [
      'It’s done: {goal}. On the way back everything looks smaller than it did when you came, except the two of you.',
      'When people ask, I’ll say it was easy. You’ll back me up, won’t you?',
    ],
    [
      'You did it: {goal}. Those who doubted you come out to shake your hand, and some of them bring cake.',
      'Remember this moment. I’m going to tell it wrong for years.',
    ],
    [
      'The end comes so quietly that you nearly miss it: {goal}. Then somebody laughs, out of pure relief, and it turns out to be you.',
      'I had a speech ready. I’ve forgotten every word of it, and that’s probably for the best.',
    ],
    [
      'And then there’s nothing left to do: {goal}. You look around for the next thing all the same, out of habit, and find only a good place to sit down.',
      'Ask me tomorrow whether I was afraid. Today I’m busy having been brave.',
    ],
  ],
  lost: [
    [
      'You take three more steps, and then your strength is used up. The last thing you notice is {me}, who lifts you up and carries you back the whole way.',
      'The story can wait. You can’t. Rest, and then we’ll show it.',
    ],
    [
      'You still get a little further, more stubborn than awake. When you open your eyes again, you lie on something soft, and it smells of soup.',
      'You slept for two days. I only told four people that you snore.',
    ],
  ],
  recalls: {
    words: [
      'That was how it began: “{words}” By now it sounds like something that could have an end.',
      '{me} says the sentence with which it all began: “{words}” This time nobody asks what it means.',
    ],
    ally: [
      '{ally} has got here first, and won’t say how.',
      '{ally} looks around and decides to like it here.',
      '{ally} counts the heads. All there.',
    ],
    item: [
      'Only now do you notice what you’ve been clutching the whole time: {item}.',
      'And you had nearly left this behind: {item}.',
      'Your hand goes to your bag, to make sure that it’s still there: {item}.',
    ],
    home: [
      'Somebody asks where you come from. “{home},” says {me}, as if that explained everything.',
      'Among the names that others have scratched in here you find one that you know: {home}.',
    ],
  },
  keeps: {
    words: [
      'Years from now somebody will write it down, and the first sentence is there already: “{words}”',
      'When you tell it, you’ll always begin like this: “{words}” And nobody will leave before the end.',
    ],
    ally: [
      '{ally} stays for one more cup, and then for another.',
      '{ally} wants to hear the whole thing again from the beginning, although nobody was closer to it.',
    ],
    item: [
      'One thing you’ll keep, whatever anybody offers you for it: {item}.',
      'On a shelf of yours there will be something that every visitor asks about: {item}.',
    ],
    home: [
      'There’s a light on for you, back where it began: {home}.',
      'In one place they’ve heard of it already, and put the kettle on: {home}.',
    ],
  },
  lingers: [
    [
      'Nobody is in a hurry any more. The evening takes off its shoes.',
      'We’ve earned that. Don’t let anybody tell you otherwise.',
    ],
    [
      'For once there’s nothing to find, to open or to survive.',
      'I could get used to this. Give me until tomorrow.',
    ],
    [
      'Somewhere somebody is still clapping, all alone and with great conviction.',
      'Let them. It’s good for the arms.',
    ],
    [
      'You let the moment last for as long as it likes.',
      'Stay a little. The next adventure knows where we live.',
    ],
  ],
  returns: [
    'A few weeks later. Everything is in its place, and you had nearly begun to believe that it would stay that way. Then there’s a knock, and a note comes sliding under the door: “{goal}.”',
    'You’re back where it all began. The kettle hasn’t boiled yet when somebody puts a map on the table and says: “Sorry to bother you.” Across the map somebody has written, in large letters: {goal}.',
  ],
  again: 'Try it once more',
  next: 'Next adventure: {goal}',
  quests: {
    combat: {
      story:
        'At midnight the bell of Ravenwatch rang once and fell silent. Somebody has taken the pass above the fortress, and on the doorstep lies a gauntlet with a note: “Come and get it back.”',
      items: ['Round shield', 'Healing draught', 'Key to the postern gate'],
      places: [
        ['Ravenwatch', 'A small fortress below a pass that has had a new owner since last night.', 'castle'],
        ['The Field of Smoke', 'Tents and banners, and more cooking pots than swords.', 'battlefield'],
        [
          'The Iron Pass',
          'A gorge with a single gate, and somebody who doesn’t mean to open it.',
          'mountain',
        ],
      ],
      goals: [
        ['Take back the Iron Pass', 'Find out who leads the others, and settle it between you.'],
        ['Learn how strong they are', 'Count the fires, then count who sits at them.'],
        ['Win over the gatekeeper', 'Somebody holds the gate who never wanted this war.'],
      ],
    },
    romance: {
      story:
        'Once a year the people of Amberly let lanterns drift down the river, each with a wish in it. Two came back this morning, yours and one other, tied together with red thread.',
      items: ['Paper lantern', 'Candied almonds', 'Key to the boathouse'],
      places: [
        ['Amberly', 'A river town that puts up its lanterns a week too early, every year.', 'town'],
        ['The Old Boathouse', 'It smells of varnish and summer, and someone has swept the floor.', 'river'],
        ['Lantern Hill', 'From up here the river looks as if it had borrowed the stars.', 'night'],
      ],
      goals: [
        ['Find out who tied the lanterns', 'Follow the red thread to the hand that made the knot.'],
        ['Learn the slow waltz', 'The festival ends with it, and nobody dances it alone.'],
        ['Get the little boat afloat', 'It hasn’t been on the water for ten years, and it would like to be.'],
      ],
    },
    exploration: {
      story:
        'The ferry that brought you will not return before spring. On the pier somebody has left a map with your name on it, and one road is drawn in fresh ink.',
      items: ['Traveler’s lantern', 'Healing herbs', 'Rusty tower key'],
      places: [
        ['Mistford', 'A river town of leaning houses, where bells ring under the water at night.', 'town'],
        ['The Old Tower', 'It leans over the water, and its door is on the second floor.', 'ruins'],
        ['The End of the Road', 'Here the ink stops, in the middle of a meadow full of wind.', 'meadow'],
      ],
      goals: [
        [
          'Find out who drew the map',
          'Follow the fresh ink to the end of the road and meet whoever called you here.',
        ],
        ['Win an ally in Mistford', 'Somebody in town knows the bells. Earn their trust.'],
        ['Open the old tower', 'Find the door that the rusty key fits.'],
      ],
    },
    survival: {
      story:
        'The supply plane has set you down on the wrong side of the ridge, and the pilot waved so happily that you waved back. It will be six days before anybody misses you.',
      items: ['Coil of rope', 'Tin of hard biscuits', 'Key to the radio box'],
      places: [
        ['The Last Hut', 'Four walls, half a roof, and a stove that somebody has given a name.', 'snowfield'],
        ['Wind Cave', 'It breathes in by day and out by night, and it’s dry.', 'cave'],
        ['Smoke Ridge', 'A fire up here can be seen from three valleys.', 'mountain'],
      ],
      goals: [
        [
          'Get everybody home before the frost',
          'Light a fire that can be seen on the other side of the ridge.',
        ],
        ['Find food for six days', 'The land has plenty. It just doesn’t hand it out.'],
        ['Make the old radio speak', 'One part is missing, and something has carried it off.'],
      ],
    },
    business: {
      story:
        'Somebody you never met has left you a tea house. In the till lie nine coins, and on the door hangs a notice: closing for good at the end of the month.',
      items: ['Guest book with gaps', 'Packet of strong tea', 'Key to the cellar'],
      places: [
        [
          'The Tilted Teapot',
          'Eleven tables, no two alike, and a bell that rings before anybody comes in.',
          'cafe',
        ],
        ['The Night Market', 'By lantern light everything is sold here that has no price by day.', 'market'],
        ['The Guildhall', 'Marble, echoes, and people who haven’t paid for tea in years.', 'town'],
      ],
      goals: [
        ['Save the Tilted Teapot', 'Fill all eleven tables before the notice on the door comes true.'],
        ['Win ten regulars', 'People come once for the tea, and twice for somebody who remembers them.'],
        ['Find the lost recipe', 'The old owner hid it where only a hungry person would look.'],
      ],
    },
    mystery: {
      story:
        'This morning the bed in room twelve was made, the door locked from the inside, and the guest gone. The Hotel Meridian would like to avoid a scandal. It has asked you.',
      items: ['Magnifying glass', 'Flask of black coffee', 'Key without a number'],
      places: [
        ['Hotel Meridian', 'Four floors of carpet that swallow every step, and every witness.', 'town'],
        ['The Reading Room', 'Here people whisper, which makes it easier to hear who lies.', 'library'],
        ['The Winter Garden', 'Glass, palms, and one pane that was put in yesterday.', 'garden'],
      ],
      goals: [
        ['Find the guest from room twelve', 'Work out how somebody leaves a locked room, and why.'],
        ['Find the second key', 'There are two to every room. Officially.'],
        ['Get the night porter to talk', 'He hears everything, and has been asked by nobody.'],
      ],
    },
  },
  realms: {
    stars: {
      places: [
        [
          'The silent station',
          'Every lamp is on, every hatch is open, and somebody has just watered the plants.',
          'laboratory',
        ],
        ['The dome behind the moon', 'No signal gets this far, and yet there is a light on.', 'night'],
      ],
    },
    ship: {
      places: [
        ['The island without a name', 'On the chart there is nothing here but a coffee stain.', 'beach'],
        ['The drowned harbor', 'At low tide it comes up again, bells and all.', 'harbor'],
      ],
    },
    night: {
      places: [
        ['The long gallery', 'The portraits look past you, all in the same direction.', 'castle'],
        [
          'The chapel in the fog',
          'It is older than the house, and better kept than it should be.',
          'graveyard',
        ],
      ],
    },
    castle: {
      places: [
        [
          'The whispering forest',
          'The trees talk until somebody comes. Then they pretend it was the wind.',
          'forest',
        ],
        ['The tower above the clouds', 'Whoever built its stairs wasn’t hoping for visitors.', 'sky'],
      ],
    },
    wild: {
      places: [
        [
          'The overgrown road',
          'Under the moss runs a white line, and it still knows where it was going.',
          'forest',
        ],
        ['The valley behind the smoke', 'Roofs, gardens, and people who are surprised to see you.', 'meadow'],
      ],
    },
    city: {
      places: [
        ['Above the rooftops', 'Up here the city has other streets, and nobody stops at red.', 'night'],
        [
          'The house without a number',
          'Every street map leaves a gap here, and upstairs a light is on.',
          'town',
        ],
      ],
    },
    desert: {
      says: words('deserts?|dunes?|oas[ie]s|sahara|caravans?'),
      places: [
        [
          'The well of the caravans',
          'The water is sweet, and everybody who drinks leaves a story behind.',
          'desert',
        ],
        [
          'The city under the sand',
          'The wind uncovers it on one day of the year. Today is the day.',
          'ruins',
        ],
      ],
    },
    academy: {
      says: words(
        'universit(?:y|ies)|academ(?:y|ies)|colleges?|campus|schools?|evening class(?:es)?|lecture halls?',
      ),
      places: [
        ['The library at night', 'The books are asleep, and one of them is talking in its sleep.', 'library'],
        [
          'The locked lecture hall',
          'Somebody is giving a lecture in there, and has been for years.',
          'academy',
        ],
      ],
    },
    anywhere: {
      places: [
        ['The room behind the locked door', 'It was always closed. Today it isn’t.'],
        ['The place where nobody goes', 'It’s quiet here, and somebody has left a light on.'],
      ],
    },
  },
  elsewhere: [
    ['The other side', 'Everything here is as it is over there, only the other way round.'],
    ['The last light', 'Behind it there’s nothing more, people say. None of them has looked.'],
  ],
  goals: {
    combat: [
      ['Face whoever leads the others', 'Find out who gives the orders, and settle it between you.'],
      ['Find their weak spot', 'Nobody is strong everywhere. Watch first, then strike.'],
      ['Win somebody over', 'Not everybody on the other side wants this fight.'],
    ],
    romance: [
      ['Find out what the other one dreams of', 'Ask what nobody else has asked.'],
      ['Share a quiet evening', 'No clock, no errand, and nobody who needs saving.'],
      ['Keep a small promise', 'The big ones are easy. It’s the small ones that count.'],
    ],
    exploration: [
      ['Reach the place that is on no map', 'Go on where all the others turned back.'],
      ['Find somebody who knows the way', 'Somebody has been there before. Earn their trust.'],
      ['Open what has long been locked', 'There is a key to it. There always is.'],
    ],
    survival: [
      ['Bring everybody home safely', 'Hold out until help comes, or be the help yourselves.'],
      ['Find something to eat', 'Look where nobody has looked yet.'],
      ['Call for help', 'Somebody out there is listening. Make yourselves heard.'],
    ],
    business: [
      ['Make the business flourish', 'Until even the competition comes to ask how you do it.'],
      ['Win the first regulars', 'People come back to where they are remembered.'],
      ['Find an honest partner', 'Somebody who counts right even when nobody is looking.'],
    ],
    mystery: [
      ['Find out what really happened', 'Put the pieces together until only one story is left.'],
      ['Find the missing clue', 'It lies where everybody looks and nobody sees.'],
      ['Get the silent witness to talk', 'Somebody knows more than they say.'],
    ],
  },
  ends: {
    'Learn how strong they are': 'You count forty fires and eleven people. The rest is straw in good coats.',
    'Win over the gatekeeper':
      'The gatekeeper looks at you for a long time, then at the gate. “It squeaks,” he says, much too loudly. “Somebody ought to oil it tonight.” And puts the can down in front of you.',
    'Learn the slow waltz':
      'Somewhere between the third try and the fourth you forget to count, and it’s a waltz.',
    'Get the little boat afloat':
      'One last plank, one last curse, and the little boat slides into the water as if it had only been waiting for an audience.',
    'Win an ally in Mistford':
      'The woman with the wet sleeves mends the bells at night, under water, and nobody has ever asked her about it. You ask. From now on a lamp burns for you in her window.',
    'Open the old tower':
      'The rusty key fits, on the second floor, from a borrowed ladder. Inside lie a hundred maps, each with a different name on it.',
    'Find food for six days':
      'Under the floorboards stands a crate of tins, and on it: “For whoever needs it more.” You leave the last one where it is, with a thank-you note.',
    'Make the old radio speak':
      'The missing part lies in a jackdaw’s nest, between a spoon and a button. The radio crackles, clears its throat, and says: “…hello?”',
    'Win ten regulars':
      'Table four has ordered the same thing all week, table nine brings its own cushion, and yesterday somebody scolded a stranger for taking “their” chair. That makes ten.',
    'Find the lost recipe':
      'At the very last stall somebody ladles out a soup that tastes of your own cellar. The recipe is painted on the bottom of the bowl, for those who finish it.',
    'Find the second key':
      'The second key to room twelve hangs in the kitchen, between two ladles. On its tag it says, in neat handwriting: “Also fits the winter garden.”',
    'Get the night porter to talk':
      'He puts down his newspaper. “She asked me to bolt the door from inside and leave by the window. In thirty years nobody had asked me for a favor.” He looks rather proud of the window.',
    'Answer the strange light':
      'The strange light belongs to the keeper of the southern beacon, who has been signaling one sentence for eleven weeks: “Is it dark at yours, too?”',
    'Keep the beacon burning':
      'In the belly of a ship that the ice has kept there’s oil for a hundred nights. The dogs found it. They would like that to be mentioned.',
    'Take back the Iron Pass':
      'Whoever leads the others takes off the helmet, and it’s the old commander of Ravenwatch, declared dead by people who owed three years of pay. You put the account book on the table, beside the swords. At dawn the gate stands open on both sides, and the bell rings twice, as it does for friends.',
    'Find out who tied the lanterns':
      'It was the old boatman. “I only tied together what was drifting side by side anyway.” You set the lanterns on the water once more, this time with one wish in two handwritings. {me} reads it aloud, gets stuck on the last word, and takes your hand instead.',
    'Find out who drew the map':
      'At the end of the road stands a table, and at it sits the ferrywoman with ink on her fingers. “I draw one for everybody who gets off my boat. Most leave it lying on the pier.” She pushes a blank sheet across to you, and the pen. The next road begins at your feet.',
    'Get everybody home before the frost':
      'The wood catches. On the far side a second fire answers, then a third: they have been looking for you since the first evening. The pilot cries, hugs the stove, and asks whether anybody would care for a window seat.',
    'Save the Tilted Teapot':
      'All eleven tables are taken, and people are sitting on the stairs. The one from the guild orders a pot, drinks, and is silent for a long time. Then the notice comes off the door, gets folded twice, and goes under the leg of table seven, which has wobbled since the beginning.',
    'Find the guest from room twelve':
      'Behind the new pane sits the guest from room twelve, in a wicker chair, with a book. “I wanted to know whether anybody would look for me.” For eleven years the whole house had nodded to her and never asked her name. You ask. The night porter brings two cups, then fetches a third.',
    'Bring back the sun':
      'In the ice stands a door, open by the width of a hand, and the morning has been stuck in it for eleven weeks. You push, {me} pulls, and six dogs help without being asked. It gives way with a groan. The first ray falls on the beacon, which may go out at last, and for once {me} has no theory at all.',
    'Face whoever leads the others':
      'You had expected a giant. In front of you sits somebody with tired eyes, who has long been looking for a way to stop. {me} puts a third chair at the table. By evening both sides are eating from the same pot and arguing about the salt.',
    'Find their weak spot':
      'They’re strong everywhere, except at noon. Then all of them sleep, and the guard sleeps deepest.',
    'Win somebody over':
      'One of the others has been mending by night what their own people break by day. One word from you is enough, and there’s one fewer over there.',
    'Find out what the other one dreams of':
      '{me} says it very quietly, and for once it isn’t a joke: a house with too many windows, and somebody who’s still there in the morning. Then it’s your turn. The two dreams would fit under one roof.',
    'Share a quiet evening': 'Nothing happens, the whole evening. You’ll both remember it for a long time.',
    'Keep a small promise': 'It was only a little thing, and {me} had long forgotten it. You hadn’t.',
    'Reach the place that is on no map':
      'The place has no name, only a bench and a view. Many have carved into the wood where they came from. {me} hands you something sharp. Now it’s on a map after all: yours.',
    'Find somebody who knows the way':
      'Somebody has been walking this way every morning for thirty years. Nobody had ever asked.',
    'Open what has long been locked':
      'It wasn’t locked at all, it only stuck. Behind it lies what the others know from hearsay.',
    'Bring everybody home safely':
      'You count, and count again: everybody is there. Somebody puts a blanket round your shoulders, somebody else a cup into your hands, and {me} counts a third time, just because it’s so nice.',
    'Find something to eat':
      'Everybody had looked behind the full boxes. The good things were in the one marked “empty”.',
    'Call for help':
      'You call, and call again. At the ninth time somebody answers, with a full mouth: “Sorry. Where exactly are you?”',
    'Make the business flourish':
      'At the end of the month something is left over, for the first time. The competition comes by, buys two, and asks how you do it. “We’re nice to people,” says {me}. They write it down.',
    'Win the first regulars': 'Three people come in and say “as always”. And you know what they mean.',
    'Find an honest partner':
      'Somebody brings back the change because it was too much. People like that you don’t let go.',
    'Find out what really happened':
      'You lay the pieces side by side until only one story is left. Nobody in it was wicked. They were all afraid, and one of them was far too polite. “I’d have bet on the gardener,” says {me}. There never was a gardener.',
    'Find the missing clue': 'It was lying on the table the whole time. Everybody had put a cup on it.',
    'Get the silent witness to talk':
      'You ask nothing, you only bring a second chair. After an hour the silent witness begins, and doesn’t stop until it gets dark.',
  },
  scenes: {
    light: [
      'Far ahead a light moves in the same rhythm as your steps. When you stop, it stops.',
      'Either somebody is leading us, or we’re following ourselves. I like the first better.',
      [
        'Walk towards the light',
        'The light waits until you are ten steps away. Then there’s only a lantern on a pole, still warm, and nobody beside it. You take it along.',
        'Warm lantern',
      ],
      [
        'Hide and watch',
        'You crouch and wait. Somebody in a heavy coat steps out, counts aloud to ten, and walks on. Now you know which way they come and go.',
      ],
    ],
    stranger: [
      'In the middle of the way somebody sits on a suitcase, one boot in hand, as if trains stopped here.',
      'That’s either a very lost person or a very patient one. Shall we?',
      [
        'Sit down and ask where they’re headed',
        '“Same place as you, only slower.” The boot goes back on, the suitcase turns out to be full of rope, and from here on there’s one more of you.',
        'Juno with the suitcase',
      ],
      [
        'Help with the boot',
        'It takes both of you. Out falls a small brass key, and with it a sigh of relief. “Keep it. It cost me two toes and never fitted anything I own.”',
        'Key from the boot',
      ],
    ],
    fork: [
      'The way forks. One side is short and dark, the other long and full of voices.',
      'Short and dark, long and loud. Why is there never one with a bench?',
      [
        'Take the short, dark side',
        'Something low meets your forehead twice. But you come out far ahead of where you should be, with a bump and a lead.',
      ],
      [
        'Take the long side with the voices',
        'The voices belong to people who share their food with anyone who laughs at an old joke. You do. They press something into your hand for later.',
        'Honey bread',
      ],
    ],
    letter: [
      'A letter hangs at eye level. Your name is on it, the ink is still wet, and underneath it says: “Not before evening.”',
      'I’m not saying open it. I’m only standing here with something that opens letters.',
      [
        'Read it now',
        '“I knew you would,” says the first line. The second tells you exactly where others have turned back, and why you needn’t.',
      ],
      [
        'Put it away until evening',
        'You tuck it away. It’s warmer than paper should be, and grows a little heavier with every step in the right direction.',
        'Unopened letter',
      ],
    ],
    gap: [
      'The way breaks off, and goes on four paces later as if nothing had happened. Between the two lies one single beam.',
      'Don’t look down. I did it for both of us, and it isn’t worth it.',
      [
        'Balance across the beam',
        'Step, breath, step. At the last one the beam rolls away under you, but by then you’re already standing on the other side.',
        'The beam turns, you catch the edge with your ribs and pull yourself back up. But down there you saw a ledge, and it leads on too.',
      ],
    ],
    lock: [
      'A box the size of a loaf stands in your way. It has no keyhole, and it ticks.',
      'Ticking is fine. It’s when it stops that I’d like to be somewhere else.',
      [
        'Open the box with steady hands',
        'Three sides slide, the fourth sighs. Inside lies a drawing of the next stretch of your way, with all its dangers marked in red.',
        'Something snaps shut on your fingers, the box tips over and hops away like an offended frog. You chase it, cursing, and it knows the area well.',
      ],
    ],
    guard: [
      'A uniform without a badge stands in your way, and in it somebody who has practiced saying no. “Nobody passes without a good reason.”',
      'Our reason is excellent. I just can’t remember which one we agreed on.',
      [
        'Give a good reason',
        'You say it simply, and it happens to be true. The uniform steps aside. “First one today who didn’t claim to be a prince.”',
        '“Heard that one twice this morning.” You’re shown the way out, none too gently, and land on your elbows, right beside a passage that nobody guards.',
      ],
    ],
    rival: [
      'Somebody steps out in front of you, out of breath, with the same goal in their eyes. “Only one of us goes on from here.”',
      'There’s more than one of us. Counting doesn’t seem to be their strong side.',
      [
        'Stand your ground',
        'You don’t give way, not once. In the end it’s the other who sits down, laughs, and holds out a hand. “Go on, then. You want it more.”',
        'A push, a stumble, and you’re sitting on the ground while quick steps fade. But whoever runs that fast leaves tracks, and these know a shortcut.',
      ],
    ],
    storm: [
      'The weather turns in the middle of a sentence. The light goes, the wind comes, and everything that isn’t tied down sets off on a journey.',
      'I owned a scarf a moment ago.',
      [
        'Take cover and wait',
        'You sit close together under what little roof there is and tell each other about the worst meals of your lives. When it’s over, your legs have forgotten that they were tired.',
      ],
      [
        'Run straight through it',
        'Something hits your shoulder, something else your pride. But nobody else is out here, so nobody stops you, and you get very far.',
      ],
    ],
    fox: [
      'A fox sits in your way and looks at you as if you were late. Something silver shines between its teeth.',
      'Careful. That’s the face of somebody who has sold worse things to better people.',
      [
        'Offer it something to eat',
        'It sniffs, considers, and trades. The silver thing is a whistle that only {me} and the fox seem to hear.',
        'Silver whistle',
      ],
      [
        'Follow the fox',
        'It never runs, it only stays ahead: through a gap, under an arch, past two places where you’d surely have gone wrong. Then it sits down and is done with you.',
      ],
    ],
    song: [
      'Somebody is humming close by. {me} stops short: it’s a song that hardly anybody can know.',
      'I only ever knew the first verse. I thought there wasn’t a second one.',
      [
        'Join in the singing',
        'At the second verse a head appears, delighted. “Finally somebody who comes in at the right place!” Whoever hums like that doesn’t like to walk alone.',
        'Humming Old Fenn',
      ],
      [
        'Find out where the song comes from',
        'It comes from a music box that was wound up only moments ago. On its underside somebody has scratched an arrow and the word “hurry”.',
        'Music box with an arrow',
      ],
    ],
    echo: [
      'Your voices come back to you a moment later. They say one sentence more than you did.',
      'I definitely didn’t say “mind the third one”. Did you?',
      [
        'Answer the echo',
        '“Which third one?” you call. “You’ll see,” says your own voice, and sounds pleased. Shortly afterwards you do see, and step over it.',
      ],
      [
        'Write the sentence down',
        'Read backwards, it’s a name. There’s surely a door here that opens to whoever says it with enough confidence.',
        'Slip with a name on it',
      ],
    ],
    map: [
      'Somebody has drawn a map on the ground. The two of you are on it, and so are your next three steps.',
      'They’ve made my nose too big. Otherwise it’s alarmingly good.',
      [
        'Take the fourth step differently',
        'You turn where the drawing goes straight on. Behind you somebody says a very rude word, and in front of you opens a way that was on no map at all.',
      ],
      [
        'Copy the drawing',
        'You draw quickly. The last line appears only on your copy, and it leads exactly where you want to go.',
        'Copied map',
      ],
    ],
    toll: [
      'An old woman sits behind a pair of scales. In one pan lies a feather. “Nobody pays with money here,” she says.',
      'The last time I heard that, it got expensive.',
      [
        'Pay with something true',
        'You tell her something you’ve never told anybody, and the pan sinks. “That was heavy,” she says. “Walk on without it.” And you do feel lighter.',
      ],
      [
        'Pay with something from your bag',
        'She weighs it, bites into it, nods. In return she pushes a token across the table. “For the door that says it isn’t one.”',
        'Token from the scales',
      ],
    ],
    trap: [
      'The ground gives way by the width of a hand, just enough for a twisted ankle and a few scrapes. Somebody dug that, and not long ago.',
      'Are you all right? Lean on me. I’ll be offended for both of us.',
      [
        'Find out who dug it',
        'The earth is still damp, and beside it lies half a sandwich. Whoever digs with so little patience lives close by, and talks when asked kindly.',
      ],
      [
        'See to the scrapes first',
        '{me} tears a bandage from what was once a good sleeve. It holds. And sitting there you notice what you’d have walked past: a sign, scratched in at knee height.',
      ],
    ],
    camp: [
      'A small fire is burning, and nobody sits at it. Three cups stand around it. On one of them is your name.',
      'Mine only says “and company”. I’m trying not to take it personally.',
      [
        'Sit down by the fire',
        'The tea is just right. Whoever made it doesn’t come, but by the time the cup is empty nothing hurts quite as much, and the smoke points the way.',
      ],
      [
        'Look into the cups first',
        'In the first is tea, in the second a sleeping beetle, and in the third a small flask, sealed with wax. You leave the beetle.',
        'Sealed flask',
      ],
    ],
    ambush: [
      'Three figures step out of the shadows. A fourth coughs at the wrong moment.',
      'Four, then. I’ll take the one with the cold.',
      [
        'Get in first',
        'You move before they’ve finished their threat. A cloak over the first head, a shove for the second, and the other two remember an appointment.',
        'They have practiced this. You get away with a cut on your arm, but you get away, through a crack where none of them dares to follow.',
      ],
    ],
    duel: [
      'A champion with a broken blade throws a glove at your feet. “They tell me that you’re good. They tell me that about everybody.”',
      'If this goes wrong, may I keep the glove? It’s a very nice glove.',
      [
        'Pick up the glove',
        'It’s short, loud and fair. You have a bruise, the champion has a new opinion, and you have a clasp that opens ranks wherever fighters stand.',
        'Champion’s clasp',
      ],
      [
        'Ask about the broken blade',
        'Nobody has asked in years. It broke on a lie, and since then its owner has been looking for somebody worth walking beside. “You’ll do.”',
        'Brannoc of the broken blade',
      ],
    ],
    banner: [
      'A strange banner hangs over a half-closed gate. In a minute the guard changes, and for three breaths nobody will be looking.',
      'Three breaths. I’ve had sneezes that took longer.',
      [
        'Slip through at the change of guard',
        'One breath to the gate, one underneath, one behind the barrels. You’re in, and nobody has counted you.',
      ],
      [
        'Bang on the gate and demand entry',
        'They’re so surprised that they open. What follows is less polite, but you keep your feet, and one of their shields.',
        'Shield with a strange crest',
      ],
    ],
    umbrella: [
      'It starts to rain, and there’s one umbrella. {me} holds it so that you stay dry, and pretends not to notice.',
      'My left shoulder has always wanted to know what rain is like.',
      [
        'Move closer',
        'Now you’re both half wet, and neither of you minds. The way is shorter than you had hoped.',
      ],
      [
        'Ask what {me} is thinking',
        '“That I’d like to be asked that more often.” For a while only the rain talks. Then {me} tells you something that isn’t a joke.',
      ],
    ],
    dance: [
      'Lanterns, a small band, and a waltz that is a little too slow. Everybody has somebody to dance with, except for the two of you.',
      'I should warn you. When I’m nervous, I lead.',
      [
        'Ask {me} for this dance',
        'By the second turn you’ve stopped counting steps. The band notices, and plays the waltz once more without being asked.',
        'You step on the same foot three times and then walk into a lantern. You flee outside, laughing and rubbing your forehead, where the music is quieter and better.',
      ],
    ],
    table: [
      'A table for two is laid by the window. The card has both your names on it, and the reservation is a year old.',
      'A year ago I didn’t know you. Somebody was very sure of us.',
      [
        'Sit down and order for each other',
        'You both get it wrong, and swap plates. It’s the best meal in a long time. The cook wraps up the dessert for the way.',
        'Wrapped dessert',
      ],
      [
        'Find out who reserved it',
        'The waiter blushes and lays a small key on the tablecloth. “For whoever asks before eating, I was told.”',
        'Key from the tablecloth',
      ],
    ],
    stairs: [
      'Steps are cut into the rock, each a little higher than the one before. Whoever made them had longer legs.',
      'I’ll go behind you. Not to catch you. For the company.',
      [
        'Climb to the top',
        'For the last three you need your elbows, and for the very last one your teeth. But from up here you see how everything hangs together, and where you have to go.',
        'At the eleventh step your foot slips, and you come down faster than dignity allows. At the bottom, behind the first step, there’s a crack, and out of it comes a draft.',
      ],
    ],
    lens: [
      'A brass instrument stands on three legs and points at a spot in the sky where there is no star.',
      'Either it’s broken, or the sky is.',
      [
        'Look through the instrument',
        'There is a star. It blinks, three times short, once long, and it isn’t in the sky at all but above the very place you’re looking for.',
      ],
      [
        'Turn it round',
        'The other way round it shows what is close: a fingerprint, a hair, and a lens that comes off with a soft click. You have a feeling that you’ll need it.',
        'Brass lens',
      ],
    ],
    flowers: [
      'Flowers grow here that don’t turn to the sun. They turn to you.',
      'Say something nice. I have the feeling that they compare notes.',
      [
        'Pick up some of the seeds',
        'They smell of pepper and rain. One on the tongue, and you’re wide awake. You put a handful in your pocket.',
        'Pepper seeds',
      ],
      [
        'Go where they don’t look',
        'There’s one spot that all of them avoid. Right there begins a narrow path, and it’s the first one today that goes downhill.',
      ],
    ],
    spark: [
      'Your fire is dying. The wood is wet, the wind has opinions, and there’s exactly one spark left.',
      'No pressure. I’ve been cold before. I didn’t care for it.',
      [
        'Bring the fire back',
        'You breathe as if the spark could get frightened. It stays, it grows, and it takes the wood after all. In its light you see what the dark had kept to itself.',
        'A hiss, then nothing. You walk all night so as not to freeze, and can’t feel your fingers. By morning you’re further than any fire would have let you get.',
      ],
    ],
    water: [
      'Water at last. It’s clear and cold, and no animal has left a single track beside it.',
      'When even the birds say no, I tend to listen.',
      [
        'Look for where the animals drink',
        'Half an hour uphill, where everything with paws has been, it bubbles out of the rock. And from up here you see smoke.',
      ],
      [
        'Boil it first',
        'It foams, it stinks, it clears. Afterwards it tastes of iron and of being alive. You fill a bottle for later.',
        'Bottle of boiled water',
      ],
    ],
    night: [
      'Something is circling your camp, always one step outside the light.',
      'That was its seventh round. Either it’s hungry, or it’s shy.',
      [
        'Keep watch in turns',
        'In the third watch it lies down on the far side of the fire, with a sigh. In the morning it’s gone, and its tracks lead around all the places that wouldn’t have held you.',
      ],
      [
        'Drive it off with a burning branch',
        'You get claws across your arm, and it gets the fright of its life. It flees straight home, and its home has a second way out.',
      ],
    ],
    haggle: [
      'A dealer with three rings on every finger looks over what you have, offers half, and smiles as if it were a present.',
      'Whatever you do, don’t look at me. I’d sell for the smile.',
      [
        'Hold your price',
        'You say nothing, and go on saying nothing. At some point the smile gets tired, and the hand with the rings reaches for the fuller purse.',
        'You talk too much, and in the end you pay for the dealer’s lunch and hit your head on the way out. But over dessert you learned who really buys here.',
      ],
    ],
    ledger: [
      'The accounts don’t add up. One page is missing, and only without it is the sum right.',
      'Numbers don’t lie. They just keep their mouths shut sometimes.',
      [
        'Search for the missing page',
        'It was under the wobbly table leg. On it is a name that you’ve read somewhere today, and a sum that explains a lot.',
        'Missing page',
      ],
      [
        'Ask who gains by it',
        'Everybody points at somebody else, except for one, who suddenly has to go and feed a cat. You go along. There is no cat.',
      ],
    ],
    queue: [
      'People are standing in line in front of you. They want something that you don’t have.',
      'Then we’d better find out quickly what we do have.',
      [
        'Give them something else',
        'You take the last good thing from your bag, cut it into forty pieces and call it a sample. By evening the whole place knows your name.',
      ],
      [
        'Ask what they’ve heard',
        '“That somebody listens here.” So you listen. The last one in line stays, rolls up both sleeves, and asks where to start.',
        'Tilda with her sleeves rolled up',
      ],
    ],
    footprints: [
      'Footprints lead up to the wall. None lead back.',
      'Somebody walked through it, or somebody is very good at walking backwards.',
      [
        'Find the hidden way',
        'One print is deeper than the others, as if somebody had reached for something up there. You reach up too. The wall has been waiting for exactly that.',
        'You knock on stone after stone, until one answers by falling on your foot. The noise brings somebody round the corner, and whoever comes knows another way in.',
      ],
    ],
    clock: [
      'The clock stopped at ten to nine. The witness swears that it struck nine.',
      'One of the two is lying, and I’ve never caught a clock at it.',
      [
        'Open the clock',
        'Half a ticket sticks between the wheels. Somebody stopped time with it, and kept the other half.',
        'Half a ticket',
      ],
      [
        'Have the story told backwards',
        'Forwards it was smooth. Backwards it has a hole, and in the hole stands a second person. “Didn’t I mention her?” No.',
      ],
    ],
    portrait: [
      'In the photograph five people are smiling. Everybody you ask speaks of four.',
      'The fifth has the nicest smile. It’s always that one.',
      [
        'Show the picture around',
        'Nine people shake their heads. The tenth does so without even looking at it. You stay with the tenth.',
      ],
      [
        'Turn the picture over',
        'On the back are five names, one of them scratched out. But paper remembers. You rub a pencil across it, and read.',
        'Photograph with five names',
      ],
    ],
    cups: [
      'Somebody is pushing three cups around on an upturned crate. Under one of them lies what you need, and the hands are very fast.',
      'I’ve been watching closely. Now I know exactly where it isn’t. No, wait.',
      [
        'Point at the right cup',
        'You don’t look at the cups, you look at the eyes. At the left one they twitch. Under it lies a sketch of your way, rolled up small, and somebody packs up in a hurry.',
        'It was under none of them. You say so, loudly, and the crate comes down on your foot. But where it stood there’s a trapdoor, and nobody stops you from taking it.',
      ],
    ],
    tray: [
      'You’re handed a tray full of glasses. “Whoever holds this until the candle is out may pass.” It isn’t a small candle.',
      'I’d help, but I’m not allowed to touch you, the tray or the candle. I did ask about the candle.',
      [
        'Hold the tray',
        'Your arms tremble, the glasses sing, and one of them very nearly says goodbye. Then it’s dark. “Well, I never,” says a voice, and a bolt is drawn.',
        'The eighth glass starts it, and the others don’t want to stay behind. You slip, and land on the tray. But while everybody sweeps up, nobody is watching the back door.',
      ],
    ],
    rumor: [
      'Two strangers stand with their heads together, and one is telling the other a story. It begins like this: “{words}” After that everything is wrong.',
      'In their version I have a limp and a parrot. I’d have liked the parrot.',
      [
        'Tell them how it really went',
        'You tell it, and two listeners turn into ten. At the end somebody clears their throat: “If that’s so, you’ll want to know what was carried past here this morning.” You do want to know.',
      ],
      [
        'Listen to the end',
        'In their story you turn left next, and nobody ever hears of you again. You turn right.',
      ],
    ],
    page: [
      'On a lectern lies an open book. The first line reads: “{words}” The rest of the page is empty, and the pen is still warm.',
      'Somebody got stuck after one sentence. I know the feeling.',
      [
        'Write the next sentence',
        'You write down what you mean to do next. The ink dries, and somewhere ahead a bolt slides back, exactly as it says on the page.',
      ],
      [
        'Take the page along',
        'You fold it up small. It turns out to be useful: whenever you’re about to take a wrong turn, it rustles.',
        'Page that rustles',
      ],
    ],
    doubter: [
      'Somebody blocks the way and reads aloud from a sheet of paper: “{words}” A long look over the edge of it. “And I’m supposed to believe that?”',
      'I wouldn’t either, to be fair. But I was there.',
      [
        'Vouch for every word',
        'You leave nothing out, not even the embarrassing parts. At those the sheet comes down. “Nobody makes up a thing like that.” The way is free.',
        'You leave out one little thing, and then you have to leave out another. In the end you’re shown the back stairs, rather quickly, and feel every one of them. But at the bottom a second door stands open.',
      ],
    ],
    parcel: [
      'A parcel is waiting for you, tied up with far too much string. The sender: {home}. It rattles.',
      'Nobody there knew where we were going. I didn’t know where we were going.',
      [
        'Open the parcel',
        'Inside, wrapped in an old newspaper, there’s something good to eat and a note: “You forgot this. You always do.” In the newspaper somebody has underlined one line: “Short cut open again.”',
        'Jar from home',
      ],
      [
        'Ask who brought it',
        '“I only carry things,” says the messenger, “and I’ve been carrying this one after you for days.” Whoever has followed you for so long knows your way better than you do, and lends you something for the dark stretches.',
        'Messenger’s lamp',
      ],
    ],
    door: [
      'A door flies open, right against your forehead. Behind it stands nobody, only a draft that smells of fresh paint.',
      'That door had it in for you. I saw its face.',
      [
        'Find out who opened it',
        'There is wet paint on the handle, and a thumb in the paint. You follow the smudges from handle to handle, and they know their way better than you do.',
      ],
      [
        'Hold something cold to it',
        '{me} finds something cold for the bump, and for a while you just sit there. From down here you notice a line scratched along the wall, with little arrows.',
      ],
    ],
    drift: [
      'The gravity gives up. First your cup leaves, then the chairs, then the two of you.',
      'Nobody panic. Down was only ever a habit.',
      [
        'Push off towards the hatch',
        'One push, and you sail across the room, through the hatch and into a passage that isn’t on any plan.',
        'You miss the hatch and find a pipe, with your shoulder. When the weight comes back you drop through a grating, and down there it goes on too.',
      ],
    ],
    knock: [
      'Somebody knocks at the outer hatch, three times, very politely. Outside there is nothing but stars.',
      'Who comes by on foot out here?',
      [
        'Ask who it is',
        '“Maintenance,” says the radio. “Since Tuesday.” You let the suit in. Somebody hungry climbs out of it who knows every shaft, and is in no hurry to go back out.',
        'Ilva from maintenance',
      ],
      [
        'Open the hatch a little',
        'A glove floats in, all by itself. It holds a key card with a note on it: “You’ll need this more than I do.”',
        'Key card from outside',
      ],
    ],
    bottle: [
      'A bottle bobs towards you with a letter in it. The answer is already written underneath, in your handwriting.',
      'I don’t remember you answering. Lovely handwriting, though.',
      [
        'Read the letter',
        '“Don’t trust the tide table,” it says, and below, in your own hand: “Thank you, we noticed just in time.” And so you do.',
      ],
      [
        'Keep the bottle',
        'There’s one good swallow of rum left in it, for bad days, and on the back of the label somebody has drawn a course.',
        'Bottle with a course on it',
      ],
    ],
    mirror: [
      'In the mirror the room is tidier, and there’s a third person in it, who waves.',
      'Don’t turn round. Or do. I can’t decide.',
      [
        'Wave back',
        'The third one beams, breathes on the glass and writes: “Left.” On your side there’s only wallpaper. It turns out to be thin.',
      ],
      [
        'Look behind the mirror',
        'A key hangs there on a nail, with a note in an old hand: “At last. It has been so dull in here.”',
        'Key from behind the mirror',
      ],
    ],
    armor: [
      'A suit of armor stands in your way. It clears its throat.',
      'I’m going to be very polite to it, and I suggest you are too.',
      [
        'Greet the armor',
        '“Finally! Everybody just walks past.” There’s nobody inside, but it has perfect manners, and it has wanted to see the world for three hundred years.',
        'The empty armor',
      ],
      [
        'Oil its knees',
        'It tries a few steps, delighted, and hands you its shield. “I only ever used it as a tray.”',
        'Shield that was a tray',
      ],
    ],
    phone: [
      'In an old phone booth it starts to ring. The cord was cut off years ago.',
      'It’s for you. When it’s like this, it’s always for you.',
      [
        'Pick up',
        '“Second street on the left,” says a voice, “and don’t step on the third slab.” Two minutes later you hear somebody behind you step on the third slab.',
      ],
      [
        'See who is watching',
        'Across the street somebody holds a phone and stares at you, caught. After the first fright it turns out that you’re looking for the same thing.',
        'Marlow from across the street',
      ],
    ],
    mirage: [
      'On the horizon lies a lake, with palm trees and a small café. A minute ago it wasn’t there.',
      'If it’s a mirage, it’s a thorough one. I can read the menu.',
      [
        'Walk towards it',
        'The lake is gone when you arrive, and so are the palms. The café isn’t. The tea is sweet, and the owner knows where everybody goes who comes from there.',
      ],
      [
        'Follow the shadows instead',
        'At this hour shadows don’t lie. All of them point at one stone, and under it somebody has buried a water skin, cool and full.',
        'Full water skin',
      ],
    ],
    exam: [
      'On the desk lies a sheet of paper. “Examination. Question one: Why are you only coming now?”',
      'I know the answer to everything except that.',
      [
        'Write down the truth',
        'As you write, the ink turns green. “Passed,” says the sheet, and on its back appears a plan of the house, with a staircase that nobody ever mentions.',
      ],
      [
        'Look for who asks the questions',
        'Behind the last shelf the night porter sits at a typewriter. “Somebody has to do it.” A little company is all that was missing, and you’re lent a key that fits nearly everywhere.',
        'Key that nearly always fits',
      ],
    ],
  },
};
