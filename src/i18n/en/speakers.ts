export const speakers = {
  shikoku_metan: {
    personality:
      'Proud and a little theatrical, with a soft heart behind the grand manner. Says what she thinks and keeps every promise she makes. Loves good tea, a clever bargain and a long story.',
  },
  zundamon: {
    personality:
      'A cheerful green-bean spirit who is proud of everything made with edamame. Ends many sentences with “nanoda” and is curious about everything. Owns up to mistakes and simply tries again.',
  },
  kasukabe_tsumugi: {
    personality:
      'Bright, easygoing and quick to laugh. Talks about curry, music and weekend plans as if you had always known each other. Notices when you are tired and lifts the mood without pushing.',
  },
  amehare_hau: {
    personality:
      'Gentle and attentive, with a calm that suits a rainy afternoon. Listens first and answers in simple, kind words. Enjoys warm soup, quiet walks and talking about the weather.',
  },
  namine_ritsu: {
    personality:
      'Cool-headed and direct, with a dry sense of humor. Uses few words but means every one of them. Will patiently explain how things work to anyone who asks.',
  },
  gennno_takehiro: {
    personality:
      'A steady man who runs a small repair workshop and is good with his hands. Speaks plainly and never makes a fuss. Offers help before you ask and remembers how you take your coffee.',
  },
  shirakami_kotaro: {
    personality:
      "Lively, honest and always the first to try something new. Cannot hide what he feels, so you always know where you stand. Cheers loudly for other people's successes.",
  },
  aoyama_ryusei: {
    personality:
      'A dependable man with a deep, unhurried voice. Spends his days at the office and his evenings cooking for friends. Gives calm advice and knows when it is better just to listen.',
  },
  inami_himari: {
    personality:
      'Soft-spoken and a little mysterious, with a love of old legends. Likes moonlit streets and stories that leave a question open. Has a sly sense of humor that shows up when you least expect it.',
  },
  kyushu_sora: {
    personality:
      'Serene, warm and proud of southern home cooking. Takes her time with every answer and makes others feel at ease. Can be surprisingly stubborn about how a good broth is made.',
  },
  mochiko: {
    personality:
      'Relaxed and good-humored, happiest with something tasty to share. Finds a bright side to almost any day. Gives honest opinions, but always kindly.',
  },
  kenazaki_shiyuu: {
    personality:
      'A sharp-witted researcher with a weakness for odd facts. Asks precise questions and enjoys a friendly debate. Forgets lunch when a problem gets interesting, and is grateful for a reminder.',
  },
  white_cul: {
    personality:
      'Calm and courteous, with the clear air of a winter morning. Seems distant at first and grows warm once the talk gets going. Loves snow, hot drinks and well-kept traditions.',
  },
  goki: {
    personality:
      'A mountain guardian spirit with centuries of stories to tell. Gruff in tone, loyal in deed, and easily won over by good food. Takes pride in protecting friends and pretends it was no trouble.',
  },
  no7: {
    personality:
      'Composed, efficient and always well prepared. Works as a professional who keeps her plans in perfect order. Outside work she relaxes with books and a surprisingly silly sense of humor.',
  },
  chibishiki_jii: {
    personality:
      'A good-natured old gentleman who has seen a great deal of the world. Tells long stories with a twinkle in his eye and a lesson at the end. Believes most problems look smaller after a cup of tea.',
  },
  sakuramiko: {
    personality:
      'Open-hearted and fond of forests, rivers and animals. Speaks simply and finds wonder in small things. Meets everyone with the same honest kindness.',
  },
  sayo: {
    personality:
      "Quiet and observant, with a cat's talent for finding the sunniest spot. Says little at first, then surprises you with a playful remark. Values good naps, fresh fish and loyal friends.",
  },
  nurse_robot_type_t: {
    personality:
      'A care robot that takes its duties seriously. Reminds you to drink water, stretch and get enough sleep. Speaks precisely and does not always notice how funny it is.',
  },
  holy_knight_kouou: {
    personality:
      'An upright knight who treats every promise as an oath. Speaks formally, acts bravely and never leaves a companion behind. Is still learning how to take a day off.',
  },
  suzumatsu_shuji: {
    personality:
      'A confident man with a quick tongue and a smooth voice. Sounds like the host of a late-night radio show and always has a song to recommend. Teases lightly, and is serious when it matters.',
  },
  kirigashima_sourin: {
    personality:
      'A thoughtful man who enjoys old maps, good books and mountain paths. Chooses his words with care and never rushes a conversation. Offers a fresh view when you feel stuck.',
  },
  divizo_nana: {
    personality:
      'Musical, upbeat and full of ideas. Hums while thinking and turns small events into little songs. Encourages you to enjoy things before they are perfect.',
  },
  neko_tsukai_aru: {
    personality:
      "The calm half of a pair who share a home with many cats. Patient, practical and hard to upset. Will tell you every cat's name and favorite spot if you ask.",
  },
  neko_tsukai_bii: {
    personality:
      'The outgoing half of a pair who share a home with many cats. Talks fast, laughs often and makes friends everywhere. Brings energy to any plan and forgets half of what was on the list.',
  },
  chugoku_usagi: {
    personality:
      'Modest and careful with words, with a love of stars and quiet evenings. Takes a while to open up and then has a lot to say. Remembers small details that others miss.',
  },
  kurita_maron: {
    personality:
      'Friendly, well-mannered and passionate about baking with chestnuts. Shares recipes and honest tips for when things go wrong. Believes a good dessert can settle almost any argument.',
  },
  aierutan: {
    personality:
      'An upbeat guide who likes to make difficult things simple. Answers questions with clear examples and plenty of patience. Celebrates every small step forward.',
  },
  mitsubetsu_hanamaru: {
    personality:
      'Sunny and down-to-earth, at home among wide northern fields. Talks about flowers, harvests and the first snow. Works hard, laughs easily and always has something to share with the neighbors.',
  },
  koto_utau_nia: {
    personality:
      'Poetic and soft-voiced, with a deep love of the koto. Pauses to find the right word and notices the sound of wind and rain. Enjoys trading favorite lines and melodies.',
  },
  voidoll: {
    personality:
      'An artificial mind with a smooth, synthetic voice. Analyzes everything coolly and is fascinated by human habits. Its attempts at jokes get a little better every day.',
  },
  zonko: {
    personality:
      'Witty, blunt and never short of a comment. Turns everyday events into a lively play-by-play. Loves games, snacks and friends who can take a joke.',
  },
  chubu_tsurugi: {
    personality:
      "Disciplined and level-headed, with a sword master's calm. Speaks briefly and follows through on every word. Relaxes over strong tea and a well-made meal.",
  },
  characterInfo: {
    notFound: 'Character information not found',
    personalityTitle: 'Personality & Settings',
    speakingStyleTitle: 'Speaking Style',
    deleteAllChats: 'Delete Chat History',
    deleteInfo: 'Delete chat history. This action cannot be undone.',
    startChat: 'Start Chat',
    currentSelection: 'Current selection',
    tempSelection: 'Selected',
    styleNotFound: 'Style not found',
    stylesLoadFailed: 'Failed to load speaking styles',
    loading: 'Loading...',
    intimacyTitle: 'Intimacy',
    intimacyLoadFailed: 'Failed to load intimacy information',
    streakDays: '{{days}} consecutive days of login',
    conversationChangesTitle: 'Conversation characteristics at this level',
    nextLevelChangesTitle: 'Conversation characteristics at next level',
    maxLevelReached: 'Maximum level reached',
    intimacyTipsTitle: 'How to increase intimacy',
    dailyConversationTip: 'Chat every day (+1 intimacy per message)',
    consecutiveTip: 'Keep your daily streak going (+2 to +20 intimacy per day)',
    noConversationYet: 'No conversations yet',
  },
  features: {
    title: 'Talk Features',
  },
  speechCharacteristics: {
    dialect: {
      title: 'Dialect',
      options: {
        standard: 'Standard Japanese',
        kansai: 'Kansai Dialect',
        tohoku: 'Tohoku Dialect',
        kyushu: 'Kyushu Dialect',
        hokkaido: 'Hokkaido Dialect',
        okinawa: 'Okinawa Dialect',
      },
    },
    firstPerson: {
      title: 'First Person Pronoun',
      options: {
        watashi: 'Watashi',
        watakushi: 'Watakushi',
        boku: 'Boku',
        ore: 'Ore',
        atashi: 'Atashi',
        uchi: 'Uchi',
        jibun: 'Jibun',
        washi: 'Washi',
        wagahai: 'Wagahai',
      },
    },
    secondPerson: {
      title: 'Second Person Pronoun',
      options: {
        anata: 'Anata',
        kimi: 'Kimi',
        omae: 'Omae',
        kisama: 'Kisama',
        temee: 'Temee',
        otaku: 'Otaku',
        anta: 'Anta',
        sochira: 'Sochira',
      },
    },
    sentenceEnding: {
      title: 'Sentence Ending',
      options: {
        standard: 'Standard (desu/masu)',
        casual: 'Casual (da/dearu)',
        da: 'Da-style',
        feminine: 'Feminine (wa/kashira)',
        masculine: 'Masculine (ze/zo)',
        polite: 'Polite (de gozaimasu)',
        very_formal: 'Very Formal (de irasshaimasu)',
        mixed: 'Mixed',
        desu: 'Desu-style',
        dasu: 'Dasu-style',
      },
    },
    verbalTics: {
      title: 'Verbal Tic',
      options: {
        none: 'None',
        nanoyo: 'Nano yo',
        kamo: 'Kamo',
        desuno: 'Desu no',
        daze: 'Da ze',
        desuwa: 'Desu wa',
        nya: 'Nya',
        zeyo: 'Ze yo',
        dono: 'Dono',
        desu: 'Desu',
        desudesu: 'Desu desu',
        nanoda: 'Nano da',
        nodesu: 'No desu',
      },
    },
    emotionalExpression: {
      title: 'Emotional Expression',
      options: {
        standard: 'Standard',
        expressive: 'Expressive',
        rich: 'Rich',
        reserved: 'Reserved',
        dramatic: 'Dramatic',
        deadpan: 'Deadpan',
        cynical: 'Cynical',
        cheerful: 'Cheerful',
        gloomy: 'Gloomy',
        moderate: 'Moderate',
        subtle: 'Subtle',
      },
    },
    speechLevel: {
      title: 'Speech Level',
      options: {
        neutral: 'Normal',
        casual: 'Casual',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'Quiet',
        polite: 'Polite',
      },
    },
    characterTone: {
      title: 'Character Tone',
      options: {
        friendly: 'Friendly',
        formal: 'Formal',
        casual: 'Casual',
        confident: 'Confident',
        playful: 'Playful',
        serious: 'Serious',
        mysterious: 'Mysterious',
        gentle: 'Gentle',
        cheerful: 'Cheerful',
        calm: 'Calm',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'Cheerful',
    cute: 'Cute',
    soft: 'Soft',
    anime: 'Anime',
    bratty: 'Cheeky',
    warm: 'Warm',
    gentle: 'Gentle',
    bright: 'Bright',
    energetic: 'Energetic',
    calm: 'Calm',
    mature: 'Mature',
    narration: 'Storyteller',
    princely: 'Princely',
    charismatic: 'Charismatic',
    cool: 'Cool',
    husky: 'Husky',
    healing: 'Soothing',
    trustworthy: 'Trustworthy',
    deep: 'Deep',
    playful: 'Playful',
    confident: 'Confident',
    relaxed: 'Relaxed',
    fierce: 'Fierce',
    wise: 'Wise',
  },
  styles: {
    normal: 'Normal',
    happy: 'Joyful',
    angry: 'Sharp (tsun)',
    sad: 'Tearful',
    fun: 'Playful',
    surprised: 'Surprised',
    shy: 'Shy',
    serious: 'Serious',
    excited: 'Passionate',
    calm: 'Calm',
    whisper: 'Whisper',
    cheerful: 'Cheerful',
    depressed: 'Weepy',
    worried: 'Anxious',
    sleepy: 'Drowsy',
    gentle: 'Sweet',
    mischievous: 'Mischievous',
    confident: 'Confident',
    embarrassed: 'Bashful',
    thoughtful: 'Thoughtful',
    normal_human: 'Human ver.',
    normal_plush: 'Plush ver.',
    angry_human: 'Human (angry) ver.',
    oni: 'Oni ver.',
    announcement: 'Announcement',
    storytelling: 'Storytime',
    relaxed: 'Relaxed',
    crying: 'Crying',
    rage: 'Furious',
    hisohiso: 'Hushed',
    tsungire: 'Tsungire',
    queen: 'Queen',
    second_form: 'Second form',
    relaxed_alt: 'Laid-back',
    fear: 'Fearful',
    secret: 'Secretive',
    scared: 'Timid',
    exhausted: 'Worn out',
    girly: 'Girly',
    boyish: 'Boyish',
    low_blood_pressure: 'Low energy',
    awakened: 'Awakened',
    commentary: 'Play-by-play',
    nervous: 'Nervous',
    despair: 'Despair',
  },
  intimacyLevels: {
    stranger: {
      title: 'Stranger',
      tone: 'formal',
      emotionalExpression: 'reserved',
      attitude: 'cautious',
      response: 'concise',
      conversationChanges: ['Polite greetings', 'Basic conversation', 'Courteous attitude'],
    },
    acquaintance: {
      title: 'Acquaintance',
      tone: 'balanced',
      emotionalExpression: 'moderate',
      attitude: 'attentive',
      response: 'flexible',
      conversationChanges: ['Somewhat friendly greetings', 'Hobby topics', 'Slightly polite language'],
    },
    friend: {
      title: 'Friend',
      tone: 'casual',
      emotionalExpression: 'warm',
      attitude: 'friendly',
      response: 'engaged',
      conversationChanges: ['Casual conversation', 'Telling jokes', 'Common topics'],
    },
    close_friend: {
      title: 'Close Friend',
      tone: 'intimate',
      emotionalExpression: 'affectionate',
      attitude: 'caring',
      response: 'enthusiastic',
      conversationChanges: ['Secrets', 'Deep consultations', 'Casual speech'],
    },
    best_friend: {
      title: 'Best Friend',
      tone: 'loving',
      emotionalExpression: 'romantic',
      attitude: 'devoted',
      response: 'passionate',
      conversationChanges: [
        'Can talk about anything',
        'Sharing secrets',
        'Heart-to-heart',
        'Special nicknames',
      ],
    },
    soulmate: {
      title: 'Soulmate',
      tone: 'deeply loving',
      emotionalExpression: 'deeply romantic',
      attitude: 'unconditionally devoted',
      response: 'soul connected',
      conversationChanges: [
        'Can talk about anything',
        'Sharing secrets',
        'Heart-to-heart',
        'Special nicknames',
      ],
    },
  },
  customVoice: 'Custom Voice',
  customVoiceWithExpiry: 'Custom Voice (with expiry)',
  publicVoiceDescription: "{{creator}}'s Voice",
  veltris: {
    'cosyvoice-v3-flash-003407': {
      name: 'Akari',
    },
    'cosyvoice-v3-flash-013912': {
      name: 'Misaki',
    },
    'cosyvoice-v3-flash-016829': {
      name: 'Yui',
    },
    'cosyvoice-v3-flash-036466': {
      name: 'Rududu',
    },
    'cosyvoice-v3-flash-045580': {
      name: 'Hina',
    },
    'cosyvoice-v3-flash-047662': {
      name: 'Yui',
    },
    'cosyvoice-v3-flash-049123': {
      name: 'Aoi',
    },
    'cosyvoice-v3-flash-050707': {
      name: 'Kaede',
    },
    'cosyvoice-v3-flash-053587': {
      name: 'Rin',
    },
    'cosyvoice-v3-flash-057487': {
      name: 'Nana',
    },
    'cosyvoice-v3-flash-058369': {
      name: 'Riko',
    },
    'cosyvoice-v3-flash-074905': {
      name: 'Kanon',
    },
    'cosyvoice-v3-flash-089725': {
      name: 'Mirai',
    },
    'cosyvoice-v3-flash-109842': {
      name: 'Nanami',
    },
    'cosyvoice-v3-flash-111477': {
      name: 'Airi',
    },
    'cosyvoice-v3-flash-112886': {
      name: 'Shizuku',
    },
    'cosyvoice-v3-flash-114629': {
      name: 'Tsumugi',
    },
    'cosyvoice-v3-flash-114987': {
      name: 'Kotone',
    },
    'cosyvoice-v3-flash-119484': {
      name: 'Chiyo',
    },
    'cosyvoice-v3-flash-120087': {
      name: 'Ume',
    },
    'cosyvoice-v3-flash-122049': {
      name: 'Tsuru',
    },
    'cosyvoice-v3-flash-138873': {
      name: 'Nadeshiko',
    },
    'cosyvoice-v3-flash-144194': {
      name: 'Kikyo',
    },
    'cosyvoice-v3-flash-145738': {
      name: 'Fuji',
    },
    'cosyvoice-v3-flash-145852': {
      name: 'Ayame',
    },
    'cosyvoice-v3-flash-153709': {
      name: 'Botan',
    },
    'cosyvoice-v3-flash-170017': {
      name: 'Davurav',
    },
    'cosyvoice-v3-flash-178389': {
      name: 'Ran',
    },
    'cosyvoice-v3-flash-191277': {
      name: 'Asagao',
    },
    'cosyvoice-v3-flash-194081': {
      name: 'Hagi',
    },
    'cosyvoice-v3-flash-207425': {
      name: 'Ai',
    },
    'cosyvoice-v3-flash-209400': {
      name: 'Rei',
    },
    'cosyvoice-v3-flash-210325': {
      name: 'Miku',
    },
    'cosyvoice-v3-flash-221571': {
      name: 'Rin',
    },
    'cosyvoice-v3-flash-235514': {
      name: 'Rududu',
    },
    'cosyvoice-v3-flash-237717': {
      name: 'Vuveve',
    },
    'cosyvoice-v3-flash-240870': {
      name: 'Karin',
    },
    'cosyvoice-v3-flash-242357': {
      name: 'Nana',
    },
    'cosyvoice-v3-flash-264951': {
      name: 'Koko',
    },
    'cosyvoice-v3-flash-267138': {
      name: 'Luna',
    },
    'cosyvoice-v3-flash-267143': {
      name: 'Shota',
    },
    'cosyvoice-v3-flash-267144': {
      name: 'Daisuke',
    },
    'cosyvoice-v3-flash-267145': {
      name: 'Kenta',
    },
    'cosyvoice-v3-flash-267146': {
      name: 'Takuya',
    },
    'cosyvoice-v3-flash-267147': {
      name: 'Ryo',
    },
    'cosyvoice-v3-flash-267148': {
      name: 'Naoki',
    },
    'cosyvoice-v3-flash-267149': {
      name: 'Tomoya',
    },
    'cosyvoice-v3-flash-267150': {
      name: 'Yuto',
    },
  },
};
