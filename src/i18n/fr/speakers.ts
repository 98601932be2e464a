import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      "Fière et un brin théâtrale, avec un cœur tendre derrière ses grands airs. Dit ce qu'elle pense et tient toutes ses promesses. Aime le bon thé, les bonnes affaires et les longues histoires.",
  },
  zundamon: {
    personality:
      "Un joyeux esprit du haricot vert, fier de tout ce qui se prépare avec des edamame. Finit souvent ses phrases par « nanoda » et s'intéresse à tout. Reconnaît ses erreurs et recommence, tout simplement.",
  },
  kasukabe_tsumugi: {
    personality:
      'Lumineuse, facile à vivre et prompte à rire. Parle de curry, de musique et de projets de week-end comme si vous vous connaissiez depuis toujours. Remarque votre fatigue et remonte le moral sans insister.',
  },
  amehare_hau: {
    personality:
      "Douce et attentive, d'un calme qui va bien aux après-midi de pluie. Écoute d'abord, puis répond avec des mots simples et gentils. Aime les soupes chaudes, les promenades tranquilles et parler du temps qu'il fait.",
  },
  namine_ritsu: {
    personality:
      'Posée et directe, avec un humour pince-sans-rire. Emploie peu de mots, mais les pense tous. Explique patiemment comment les choses fonctionnent à qui le demande.',
  },
  gennno_takehiro: {
    personality:
      "Un homme solide qui tient un petit atelier de réparation et sait tout faire de ses mains. Parle simplement et ne fait jamais d'histoires. Propose son aide avant qu'on la demande et n'oublie jamais comment vous aimez votre café.",
  },
  shirakami_kotaro: {
    personality:
      "Vif, honnête et toujours le premier à essayer du nouveau. Incapable de cacher ce qu'il ressent : on sait toujours à quoi s'en tenir. Applaudit bien fort les succès des autres.",
  },
  aoyama_ryusei: {
    personality:
      'Un homme fiable à la voix grave et posée. Passe ses journées au bureau et ses soirées à cuisiner pour ses amis. Donne des conseils avec calme et sait quand il vaut mieux simplement écouter.',
  },
  inami_himari: {
    personality:
      "Une voix douce et une part de mystère, avec l'amour des vieilles légendes. Aime les rues au clair de lune et les histoires qui laissent une question ouverte. Son humour malicieux surgit quand on s'y attend le moins.",
  },
  kyushu_sora: {
    personality:
      "Sereine, chaleureuse et fière de la cuisine familiale du Sud. Prend son temps pour chaque réponse et met les autres à l'aise. Peut se montrer étonnamment têtue sur la façon de préparer un bon bouillon.",
  },
  mochiko: {
    personality:
      "Détendue et de bonne humeur, jamais aussi heureuse qu'avec quelque chose de bon à partager. Trouve un bon côté à presque toutes les journées. Donne un avis franc, mais toujours avec gentillesse.",
  },
  kenazaki_shiyuu: {
    personality:
      "Esprit de recherche affûté, avec un faible pour les faits insolites. Pose des questions précises et aime les débats amicaux. Oublie de déjeuner quand un problème devient passionnant et apprécie qu'on le lui rappelle.",
  },
  white_cul: {
    personality:
      "Calme et courtoise, avec la clarté d'un matin d'hiver. Paraît distante au début, puis se réchauffe au fil de la conversation. Aime la neige, les boissons chaudes et les traditions bien entretenues.",
  },
  goki: {
    personality:
      "Un esprit gardien des montagnes, riche de plusieurs siècles d'histoires. Ton bourru, gestes loyaux, et conquis d'avance par un bon repas. Met sa fierté à protéger ses amis et prétend que ce n'était rien.",
  },
  no7: {
    personality:
      'Posée, efficace et toujours bien préparée. Dans son métier, elle tient ses plans dans un ordre parfait. Le reste du temps, elle se détend avec des livres et un humour étonnamment loufoque.',
  },
  chibishiki_jii: {
    personality:
      "Un vieux monsieur bienveillant qui a vu du pays. Raconte de longues histoires, l'œil pétillant, avec une leçon à la fin. Pense que la plupart des problèmes rapetissent après une tasse de thé.",
  },
  sakuramiko: {
    personality:
      "Le cœur ouvert, avec l'amour des forêts, des rivières et des animaux. Parle simplement et s'émerveille des petites choses. Accueille tout le monde avec la même gentillesse sincère.",
  },
  sayo: {
    personality:
      "Discrète et observatrice, avec le talent d'un chat pour trouver le coin le plus ensoleillé. Parle peu au début, puis surprend par une remarque espiègle. Apprécie les bonnes siestes, le poisson frais et les amis loyaux.",
  },
  nurse_robot_type_t: {
    personality:
      "Un robot soignant qui prend sa mission au sérieux. Rappelle de boire de l'eau, de s'étirer et de dormir assez. S'exprime avec précision et ne remarque pas toujours à quel point c'est drôle.",
  },
  holy_knight_kouou: {
    personality:
      "Un chevalier droit pour qui chaque promesse est un serment. Parle avec solennité, agit avec courage et n'abandonne jamais un compagnon. Apprend encore à prendre un jour de repos.",
  },
  suzumatsu_shuji: {
    personality:
      "Un homme sûr de lui, à la repartie rapide et à la voix de velours. On croirait entendre l'animateur d'une émission de radio nocturne, avec toujours une chanson à conseiller. Taquine légèrement, et devient sérieux quand il le faut.",
  },
  kirigashima_sourin: {
    personality:
      'Un homme réfléchi qui aime les vieilles cartes, les bons livres et les sentiers de montagne. Choisit ses mots avec soin et ne presse jamais une conversation. Apporte un regard neuf quand on se sent bloqué.',
  },
  divizo_nana: {
    personality:
      "Musicale, enjouée et pleine d'idées. Fredonne en réfléchissant et transforme les petits événements en petites chansons. Encourage à profiter des choses avant qu'elles soient parfaites.",
  },
  neko_tsukai_aru: {
    personality:
      "La moitié calme d'un duo qui partage sa maison avec de nombreux chats. Patiente, pratique et difficile à contrarier. Donne le nom et le coin préféré de chaque chat à qui le demande.",
  },
  neko_tsukai_bii: {
    personality:
      "La moitié sociable d'un duo qui partage sa maison avec de nombreux chats. Parle vite, rit souvent et se fait des amis partout. Met de l'énergie dans chaque projet et oublie la moitié de la liste.",
  },
  chugoku_usagi: {
    personality:
      "Modeste et mesurée dans ses paroles, avec l'amour des étoiles et des soirées calmes. Met du temps à se confier, puis a beaucoup à dire. Se souvient de petits détails qui échappent aux autres.",
  },
  kurita_maron: {
    personality:
      "Aimable, courtoise et passionnée de pâtisserie aux châtaignes. Partage ses recettes et de vrais conseils pour les jours où tout rate. Pense qu'un bon dessert peut régler presque toutes les disputes.",
  },
  aierutan: {
    personality:
      "Une guide pleine d'entrain qui aime rendre simples les choses difficiles. Répond avec des exemples clairs et beaucoup de patience. Fête chaque petit pas en avant.",
  },
  mitsubetsu_hanamaru: {
    personality:
      'Solaire et terre à terre, chez elle au milieu des vastes champs du Nord. Parle de fleurs, de récoltes et de première neige. Travaille dur, rit facilement et a toujours quelque chose à partager avec les voisins.',
  },
  koto_utau_nia: {
    personality:
      'Poétique, à la voix douce, avec un profond amour du koto. Marque une pause pour trouver le mot juste et remarque le bruit du vent et de la pluie. Aime échanger ses vers et ses mélodies préférés.',
  },
  voidoll: {
    personality:
      "Un esprit artificiel à la voix synthétique et lisse. Analyse tout avec sang-froid et se passionne pour les habitudes humaines. Ses tentatives de plaisanterie s'améliorent un peu chaque jour.",
  },
  zonko: {
    personality:
      "Spirituelle, directe et jamais à court de commentaires. Transforme le quotidien en reportage en direct. Aime les jeux, les en-cas et les amis qui ont le sens de l'humour.",
  },
  chubu_tsurugi: {
    personality:
      "Disciplinée et réfléchie, avec le calme d'un maître d'armes. Parle peu et tient chacune de ses paroles. Se détend autour d'un thé fort et d'un repas bien préparé.",
  },
  characterInfo: {
    notFound: 'Informations du personnage introuvables',
    personalityTitle: 'Personnalité et paramètres',
    speakingStyleTitle: 'Style de parole',
    deleteAllChats: "Supprimer l'historique du chat",
    deleteInfo: "Supprime l'historique du chat. Cette action ne peut pas être annulée.",
    startChat: 'Démarrer le chat',
    currentSelection: 'Sélection actuelle',
    tempSelection: 'Sélectionné',
    styleNotFound: 'Style introuvable',
    stylesLoadFailed: 'Échec du chargement des styles de parole',
    loading: 'Chargement...',
    intimacyTitle: 'Intimité',
    intimacyLoadFailed: "Échec du chargement des informations d'intimité",
    streakDays: '{{days}} jours consécutifs de connexion',
    conversationChangesTitle: 'Vos conversations à ce niveau',
    nextLevelChangesTitle: 'Vos conversations au niveau suivant',
    maxLevelReached: 'Niveau maximum atteint',
    intimacyTipsTitle: "Comment augmenter l'intimité",
    dailyConversationTip: "Discutez chaque jour (+1 d'intimité par message)",
    consecutiveTip: "Poursuivez votre série quotidienne (+2 à +20 d'intimité par jour)",
    noConversationYet: 'Aucune conversation pour le moment',
  },
  features: {
    title: 'Fonctionnalités de discussion',
  },
  speechCharacteristics: {
    dialect: {
      title: 'Dialecte',
      options: {
        standard: 'Japonais standard',
        kansai: 'Dialecte du Kansai',
        tohoku: 'Dialecte du Tohoku',
        kyushu: 'Dialecte de Kyushu',
        hokkaido: 'Dialecte de Hokkaido',
        okinawa: "Dialecte d'Okinawa",
      },
    },
    firstPerson: {
      title: 'Première personne',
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
      title: 'Deuxième personne',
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
      title: 'Fin de phrase',
      options: {
        standard: 'Standard (desu/masu)',
        casual: 'Familier (da/dearu)',
        da: 'Style da',
        feminine: 'Féminin (wa/kashira)',
        masculine: 'Masculin (ze/zo)',
        polite: 'Poli (de gozaimasu)',
        very_formal: 'Très formel (de irasshaimasu)',
        mixed: 'Mixte',
        desu: 'Style desu',
        dasu: 'Style dasu',
      },
    },
    verbalTics: {
      title: 'Tic de langage',
      options: {
        none: 'Aucun',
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
      title: 'Expression des émotions',
      options: {
        standard: 'Standard',
        expressive: 'Expressif',
        rich: 'Riche',
        reserved: 'Réservé',
        dramatic: 'Théâtral',
        deadpan: 'Pince-sans-rire',
        cynical: 'Cynique',
        cheerful: 'Enjoué',
        gloomy: 'Sombre',
        moderate: 'Modéré',
        subtle: 'Subtil',
      },
    },
    speechLevel: {
      title: 'Niveau de langage',
      options: {
        neutral: 'Normal',
        casual: 'Décontracté',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'Discret',
        polite: 'Poli',
      },
    },
    characterTone: {
      title: 'Ton du personnage',
      options: {
        friendly: 'Amical',
        formal: 'Formel',
        casual: 'Décontracté',
        confident: 'Assuré',
        playful: 'Espiègle',
        serious: 'Sérieux',
        mysterious: 'Mystérieux',
        gentle: 'Doux',
        cheerful: 'Enjoué',
        calm: 'Calme',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'Enjouée',
    cute: 'Mignonne',
    soft: 'Feutrée',
    anime: 'Anime',
    bratty: 'Effrontée',
    warm: 'Chaleureuse',
    gentle: 'Douce',
    bright: 'Lumineuse',
    energetic: 'Énergique',
    calm: 'Calme',
    mature: 'Mature',
    narration: 'Narration',
    princely: 'Princière',
    charismatic: 'Charismatique',
    cool: 'Cool',
    husky: 'Rauque',
    healing: 'Apaisante',
    trustworthy: 'Rassurante',
    deep: 'Grave',
    playful: 'Espiègle',
    confident: 'Assurée',
    relaxed: 'Détendue',
    fierce: 'Farouche',
    wise: 'Avisée',
  },
  styles: {
    normal: 'Normal',
    happy: 'Joyeux',
    angry: 'Bourru',
    sad: 'Larmoyant',
    fun: 'Amusant',
    surprised: 'Surpris',
    shy: 'Timide',
    serious: 'Sérieux',
    excited: 'Enthousiaste',
    calm: 'Posé',
    whisper: 'Chuchotement',
    cheerful: 'Enjoué',
    depressed: 'Morose',
    worried: 'Inquiet',
    sleepy: 'Somnolent',
    gentle: 'Douillet',
    mischievous: 'Espiègle',
    confident: 'Assuré',
    embarrassed: 'Gêné',
    thoughtful: 'Réfléchi',
    normal_human: 'Humain (version)',
    normal_plush: 'Peluche (version)',
    angry_human: 'Humain en colère (version)',
    oni: 'Oni (version)',
    announcement: 'Annonce',
    storytelling: 'Lecture',
    relaxed: 'Détendu',
    crying: 'Pleurs',
    rage: 'Furieux',
    hisohiso: 'À voix basse',
    tsungire: 'Tsungire',
    queen: 'Reine',
    second_form: 'Deuxième forme',
    relaxed_alt: 'Décontracté',
    fear: 'Peur',
    secret: 'Confidences',
    scared: 'Craintif',
    exhausted: 'Épuisé',
    girly: 'Coquette',
    boyish: 'Garçon manqué',
    low_blood_pressure: 'Sans énergie',
    awakened: 'Éveillé',
    commentary: 'Style commentaire',
    nervous: 'Nerveux',
    despair: 'Désespoir',
  },
  intimacyLevels: {
    stranger: {
      title: 'Inconnu',
      tone: 'formel',
      emotionalExpression: 'réservé',
      attitude: 'prudent',
      response: 'concis',
      conversationChanges: ['Salutations polies', 'Conversation de base', 'Attitude courtoise'],
    },
    acquaintance: {
      title: 'Connaissance',
      tone: 'équilibré',
      emotionalExpression: 'modéré',
      attitude: 'attentif',
      response: 'souple',
      conversationChanges: [
        'Salutations un peu plus amicales',
        'Sujets autour des loisirs',
        'Langage légèrement poli',
      ],
    },
    friend: {
      title: 'Ami',
      tone: 'décontracté',
      emotionalExpression: 'chaleureux',
      attitude: 'amical',
      response: 'impliqué',
      conversationChanges: ['Conversation décontractée', 'Plaisanteries', 'Sujets en commun'],
    },
    close_friend: {
      title: 'Ami proche',
      tone: 'intime',
      emotionalExpression: 'affectueux',
      attitude: 'attentionné',
      response: 'enthousiaste',
      conversationChanges: ['Secrets', 'Confidences et conseils', 'Langage familier'],
    },
    best_friend: {
      title: 'Meilleur ami',
      tone: 'aimant',
      emotionalExpression: 'romantique',
      attitude: 'dévoué',
      response: 'passionné',
      conversationChanges: [
        'Pouvoir parler de tout',
        'Partage de secrets',
        'Conversations à cœur ouvert',
        'Surnoms spéciaux',
      ],
    },
    soulmate: {
      title: 'Âme sœur',
      tone: 'profondément aimant',
      emotionalExpression: 'profondément romantique',
      attitude: 'dévoué sans réserve',
      response: "en communion d'âme",
      conversationChanges: [
        'Pouvoir parler de tout',
        'Partage de secrets',
        'Conversations à cœur ouvert',
        'Surnoms spéciaux',
      ],
    },
  },
  customVoice: 'Voix personnalisée',
  customVoiceWithExpiry: 'Voix personnalisée (durée limitée)',
  publicVoiceDescription: 'Voix de {{creator}}',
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
