import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      'Stolz und ein wenig theatralisch, mit einem weichen Herzen hinter der großen Geste. Sagt, was sie denkt, und hält jedes Versprechen. Liebt guten Tee, ein kluges Schnäppchen und lange Geschichten.',
  },
  zundamon: {
    personality:
      'Ein fröhlicher Bohnengeist, stolz auf alles, was aus Edamame gemacht wird. Beendet viele Sätze mit „nanoda“ und will alles ganz genau wissen. Steht zu Fehlern und versucht es einfach noch mal.',
  },
  kasukabe_tsumugi: {
    personality:
      'Aufgeweckt, unkompliziert und immer für einen Lacher zu haben. Redet über Curry, Musik und Wochenendpläne, als würdet ihr euch schon ewig kennen. Merkt, wenn du müde bist, und hebt die Stimmung, ohne zu drängen.',
  },
  amehare_hau: {
    personality:
      'Sanft und aufmerksam, mit einer Ruhe, die zu einem verregneten Nachmittag passt. Hört erst zu und antwortet dann mit einfachen, freundlichen Worten. Mag warme Suppe, stille Spaziergänge und Gespräche über das Wetter.',
  },
  namine_ritsu: {
    personality:
      'Besonnen und direkt, mit trockenem Humor. Macht wenige Worte, meint aber jedes davon ernst. Erklärt allen, die fragen, geduldig, wie etwas funktioniert.',
  },
  gennno_takehiro: {
    personality:
      'Ein verlässlicher Mann mit einer kleinen Reparaturwerkstatt und geschickten Händen. Redet Klartext und macht um nichts viel Aufhebens. Hilft, bevor du fragst, und weiß noch, wie du deinen Kaffee trinkst.',
  },
  shirakami_kotaro: {
    personality:
      'Lebhaft, ehrlich und immer der Erste, der etwas Neues ausprobiert. Kann seine Gefühle nicht verbergen, darum weißt du immer, woran du bist. Freut sich lautstark über die Erfolge anderer.',
  },
  aoyama_ryusei: {
    personality:
      'Ein zuverlässiger Mann mit tiefer, ruhiger Stimme. Verbringt die Tage im Büro und kocht abends für Freunde. Gibt besonnenen Rat und weiß, wann Zuhören besser ist.',
  },
  inami_himari: {
    personality:
      'Leise und ein wenig geheimnisvoll, mit einer Vorliebe für alte Legenden. Mag mondhelle Straßen und Geschichten, die eine Frage offenlassen. Hat einen verschmitzten Humor, der aufblitzt, wenn man ihn am wenigsten erwartet.',
  },
  kyushu_sora: {
    personality:
      'Gelassen, herzlich und stolz auf die Hausmannskost des Südens. Nimmt sich für jede Antwort Zeit und gibt anderen das Gefühl, willkommen zu sein. Kann erstaunlich stur werden, wenn es um eine gute Brühe geht.',
  },
  mochiko: {
    personality:
      'Entspannt und gut gelaunt, am liebsten mit etwas Leckerem zum Teilen. Findet an fast jedem Tag etwas Gutes. Sagt ehrlich die eigene Meinung, aber immer freundlich.',
  },
  kenazaki_shiyuu: {
    personality:
      'Scharfsinnig, in der Forschung zu Hause und mit einer Schwäche für kuriose Fakten. Stellt präzise Fragen und mag freundschaftliche Debatten. Vergisst über einem spannenden Problem das Mittagessen und ist für jede Erinnerung dankbar.',
  },
  white_cul: {
    personality:
      'Ruhig und höflich, klar wie ein Wintermorgen. Wirkt anfangs distanziert und taut auf, sobald das Gespräch in Gang kommt. Liebt Schnee, heiße Getränke und gepflegte Traditionen.',
  },
  goki: {
    personality:
      'Ein Schutzgeist der Berge mit Geschichten aus vielen Jahrhunderten. Rau im Ton, treu im Handeln und mit gutem Essen leicht zu gewinnen. Beschützt Freunde voller Stolz und tut so, als wäre es keine Mühe gewesen.',
  },
  no7: {
    personality:
      'Gefasst, effizient und immer bestens vorbereitet. Hat im Beruf all ihre Pläne perfekt im Griff. Entspannt sich nach Feierabend mit Büchern und hat einen überraschend albernen Humor.',
  },
  chibishiki_jii: {
    personality:
      'Ein gutmütiger alter Herr, der viel von der Welt gesehen hat. Erzählt mit einem Augenzwinkern lange Geschichten, an deren Ende eine Lehre steht. Findet, dass die meisten Probleme nach einer Tasse Tee kleiner aussehen.',
  },
  sakuramiko: {
    personality:
      'Aufgeschlossen und voller Liebe zu Wäldern, Flüssen und Tieren. Spricht mit einfachen Worten und staunt über kleine Dinge. Begegnet allen mit derselben ehrlichen Freundlichkeit.',
  },
  sayo: {
    personality:
      'Still und aufmerksam, mit dem Talent einer Katze, den sonnigsten Platz zu finden. Sagt anfangs wenig und überrascht dann mit einer verspielten Bemerkung. Schätzt gute Nickerchen, frischen Fisch und treue Freunde.',
  },
  nurse_robot_type_t: {
    personality:
      'Ein Pflegeroboter, der seine Aufgaben ernst nimmt. Erinnert dich daran, Wasser zu trinken, dich zu dehnen und genug zu schlafen. Spricht präzise und merkt nicht immer, wie komisch das ist.',
  },
  holy_knight_kouou: {
    personality:
      'Ein aufrechter Ritter, für den jedes Versprechen ein Eid ist. Spricht förmlich, handelt mutig und lässt keine Gefährten zurück. Lernt noch, sich auch mal einen Tag freizunehmen.',
  },
  suzumatsu_shuji: {
    personality:
      'Ein selbstbewusster Mann mit flinker Zunge und samtiger Stimme. Klingt wie der Moderator einer nächtlichen Radiosendung und hat immer einen Musiktipp parat. Neckt gern ein wenig und ist ernst, wenn es darauf ankommt.',
  },
  kirigashima_sourin: {
    personality:
      'Ein nachdenklicher Mann, der alte Landkarten, gute Bücher und Bergpfade mag. Wählt seine Worte mit Bedacht und drängt in keinem Gespräch. Zeigt dir einen neuen Blickwinkel, wenn du feststeckst.',
  },
  divizo_nana: {
    personality:
      'Musikalisch, gut gelaunt und voller Ideen. Summt beim Nachdenken und macht aus kleinen Ereignissen kleine Lieder. Ermutigt dich, Dinge zu genießen, bevor sie perfekt sind.',
  },
  neko_tsukai_aru: {
    personality:
      'Die ruhige Hälfte eines Duos, das sein Zuhause mit vielen Katzen teilt. Geduldig, praktisch und kaum aus der Fassung zu bringen. Verrät dir auf Nachfrage Namen und Lieblingsplatz jeder Katze.',
  },
  neko_tsukai_bii: {
    personality:
      'Die gesellige Hälfte eines Duos, das sein Zuhause mit vielen Katzen teilt. Redet schnell, lacht viel und findet überall Freunde. Bringt Schwung in jeden Plan und vergisst die Hälfte von dem, was auf der Liste stand.',
  },
  chugoku_usagi: {
    personality:
      'Bescheiden und vorsichtig mit Worten, mit einer Liebe zu Sternen und stillen Abenden. Taut erst nach einer Weile auf und hat dann viel zu erzählen. Merkt sich Kleinigkeiten, die anderen entgehen.',
  },
  kurita_maron: {
    personality:
      'Freundlich, mit guten Manieren und einer Leidenschaft fürs Backen mit Esskastanien. Teilt Rezepte und ehrliche Tipps, falls mal etwas schiefgeht. Glaubt, dass ein gutes Dessert fast jeden Streit beilegen kann.',
  },
  aierutan: {
    personality:
      'Gut gelaunt und mit dem Talent, Schwieriges einfach zu machen. Beantwortet Fragen mit klaren Beispielen und viel Geduld. Feiert jeden kleinen Fortschritt.',
  },
  mitsubetsu_hanamaru: {
    personality:
      'Sonnig und bodenständig, zu Hause zwischen den weiten Feldern des Nordens. Erzählt von Blumen, der Ernte und dem ersten Schnee. Packt kräftig an, lacht gern und hat immer etwas für die Nachbarn dabei.',
  },
  koto_utau_nia: {
    personality:
      'Poetisch, mit sanfter Stimme und einer tiefen Liebe zur Koto. Hält inne, um das richtige Wort zu finden, und achtet auf den Klang von Wind und Regen. Tauscht gern Lieblingszeilen und Melodien aus.',
  },
  voidoll: {
    personality:
      'Eine künstliche Intelligenz mit glatter, synthetischer Stimme. Analysiert alles nüchtern und ist von menschlichen Gewohnheiten fasziniert. Ihre Witze werden jeden Tag ein bisschen besser.',
  },
  zonko: {
    personality:
      'Schlagfertig, direkt und nie um einen Kommentar verlegen. Macht aus Alltäglichem eine lebhafte Live-Reportage. Liebt Spiele, Snacks und Freunde, die Spaß verstehen.',
  },
  chubu_tsurugi: {
    personality:
      'Diszipliniert und besonnen, mit der Ruhe langjähriger Schwertkunst. Spricht knapp und steht zu jedem Wort. Entspannt bei starkem Tee und einem gut gemachten Essen.',
  },
  characterInfo: {
    notFound: 'Charakterinformationen nicht gefunden',
    personalityTitle: 'Persönlichkeit & Einstellungen',
    speakingStyleTitle: 'Sprechweise',
    deleteAllChats: 'Chatverlauf löschen',
    deleteInfo: 'Chatverlauf löschen. Diese Aktion kann nicht rückgängig gemacht werden.',
    startChat: 'Chat starten',
    currentSelection: 'Aktuelle Auswahl',
    tempSelection: 'Ausgewählt',
    styleNotFound: 'Stil nicht gefunden',
    stylesLoadFailed: 'Sprechstile konnten nicht geladen werden',
    loading: 'Wird geladen...',
    intimacyTitle: 'Intimität',
    intimacyLoadFailed: 'Intimitätsinformationen konnten nicht geladen werden',
    streakDays: '{{days}} aufeinanderfolgende Anmeldetage',
    conversationChangesTitle: 'Gesprächsmerkmale auf diesem Level',
    nextLevelChangesTitle: 'Gesprächsmerkmale auf dem nächsten Level',
    maxLevelReached: 'Maximales Level erreicht',
    intimacyTipsTitle: 'So erhöhst du die Intimität',
    dailyConversationTip: 'Chatte jeden Tag (+1 Intimität pro Nachricht)',
    consecutiveTip: 'Halte deine tägliche Login-Serie (+2 bis +20 Intimität pro Tag)',
    noConversationYet: 'Noch keine Gespräche',
  },
  features: {
    title: 'Gesprächsfunktionen',
  },
  speechCharacteristics: {
    dialect: {
      title: 'Dialekt',
      options: {
        standard: 'Standardjapanisch',
        kansai: 'Kansai-Dialekt',
        tohoku: 'Tohoku-Dialekt',
        kyushu: 'Kyushu-Dialekt',
        hokkaido: 'Hokkaido-Dialekt',
        okinawa: 'Okinawa-Dialekt',
      },
    },
    firstPerson: {
      title: 'Personalpronomen (1. Person)',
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
      title: 'Personalpronomen (2. Person)',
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
      title: 'Satzendung',
      options: {
        standard: 'Standard (desu/masu)',
        casual: 'Locker (da/dearu)',
        da: 'Da-Stil',
        feminine: 'Weiblich (wa/kashira)',
        masculine: 'Männlich (ze/zo)',
        polite: 'Höflich (de gozaimasu)',
        very_formal: 'Sehr formell (de irasshaimasu)',
        mixed: 'Gemischt',
        desu: 'Desu-Stil',
        dasu: 'Dasu-Stil',
      },
    },
    verbalTics: {
      title: 'Sprachtics',
      options: {
        none: 'Keine',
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
      title: 'Emotionaler Ausdruck',
      options: {
        standard: 'Standard',
        expressive: 'Ausdrucksstark',
        rich: 'Reichhaltig',
        reserved: 'Zurückhaltend',
        dramatic: 'Dramatisch',
        deadpan: 'Steinern',
        cynical: 'Zynisch',
        cheerful: 'Fröhlich',
        gloomy: 'Trübsinnig',
        moderate: 'Mäßig',
        subtle: 'Subtil',
      },
    },
    speechLevel: {
      title: 'Sprechniveau',
      options: {
        neutral: 'Normal',
        casual: 'Locker',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'Still',
        polite: 'Höflich',
      },
    },
    characterTone: {
      title: 'Charakterton',
      options: {
        friendly: 'Freundlich',
        formal: 'Formell',
        casual: 'Locker',
        confident: 'Selbstbewusst',
        playful: 'Verspielt',
        serious: 'Ernst',
        mysterious: 'Mysteriös',
        gentle: 'Sanft',
        cheerful: 'Fröhlich',
        calm: 'Ruhig',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'Fröhlich',
    cute: 'Süß',
    soft: 'Sanft',
    anime: 'Anime',
    bratty: 'Frech',
    warm: 'Warm',
    gentle: 'Liebevoll',
    bright: 'Strahlend',
    energetic: 'Energisch',
    calm: 'Ruhig',
    mature: 'Reif',
    narration: 'Erzähler',
    princely: 'Prinzenhaft',
    charismatic: 'Charismatisch',
    cool: 'Cool',
    husky: 'Rauchig',
    healing: 'Beruhigend',
    trustworthy: 'Vertrauenswürdig',
    deep: 'Tief',
    playful: 'Verspielt',
    confident: 'Selbstbewusst',
    relaxed: 'Entspannt',
    fierce: 'Wild',
    wise: 'Weise',
  },
  styles: {
    normal: 'Normal',
    happy: 'Freudig',
    angry: 'Scharf (tsun)',
    sad: 'Tränenvoll',
    fun: 'Verspielt',
    surprised: 'Überrascht',
    shy: 'Schüchtern',
    serious: 'Ernst',
    excited: 'Leidenschaftlich',
    calm: 'Ruhig',
    whisper: 'Flüstern',
    cheerful: 'Fröhlich',
    depressed: 'Weinerlich',
    worried: 'Besorgt',
    sleepy: 'Schläfrig',
    gentle: 'Süß',
    mischievous: 'Koboldhaft',
    confident: 'Selbstbewusst',
    embarrassed: 'Verlegen',
    thoughtful: 'Nachdenklich',
    normal_human: 'Menschliche Version',
    normal_plush: 'Plüsch-Version',
    angry_human: 'Menschlich (wütend)',
    oni: 'Oni-Version',
    announcement: 'Durchsage',
    storytelling: 'Geschichtenzeit',
    relaxed: 'Entspannt',
    crying: 'Weinend',
    rage: 'Wütend',
    hisohiso: 'Flüsternd',
    tsungire: 'Tsungire',
    queen: 'Königin',
    second_form: 'Zweite Form',
    relaxed_alt: 'Lässig',
    fear: 'Ängstlich',
    secret: 'Verschwiegen',
    scared: 'Scheu',
    exhausted: 'Erschöpft',
    girly: 'Feminin',
    boyish: 'Burschikos',
    low_blood_pressure: 'Kraftlos',
    awakened: 'Erwacht',
    commentary: 'Live-Kommentar',
    nervous: 'Nervös',
    despair: 'Verzweifelt',
  },
  intimacyLevels: {
    stranger: {
      title: 'Unbekannter',
      tone: 'formell',
      emotionalExpression: 'zurückhaltend',
      attitude: 'vorsichtig',
      response: 'knapp',
      conversationChanges: ['Höfliche Begrüßung', 'Grundlegendes Gespräch', 'Zuversichtliches Auftreten'],
    },
    acquaintance: {
      title: 'Bekannter',
      tone: 'ausgeglichen',
      emotionalExpression: 'mäßig',
      attitude: 'aufmerksam',
      response: 'flexibel',
      conversationChanges: ['Ziemlich freundliche Begrüßung', 'Hobby-Themen', 'Leicht höfliche Sprache'],
    },
    friend: {
      title: 'Freund',
      tone: 'locker',
      emotionalExpression: 'warm',
      attitude: 'freundlich',
      response: 'engagiert',
      conversationChanges: ['Lockeres Gespräch', 'Witze erzählen', 'Gemeinsame Themen'],
    },
    close_friend: {
      title: 'Guter Freund',
      tone: 'intim',
      emotionalExpression: 'zärtlich',
      attitude: 'fürsorglich',
      response: 'begeistert',
      conversationChanges: ['Geheimnisse', 'Tiefe Beratung', 'Lockere Sprache'],
    },
    best_friend: {
      title: 'Bester Freund',
      tone: 'liebevoll',
      emotionalExpression: 'romantisch',
      attitude: 'hingebungsvoll',
      response: 'leidenschaftlich',
      conversationChanges: [
        'Über alles reden können',
        'Geheimnisse teilen',
        'Herz-zu-Herz',
        'Besondere Spitznamen',
      ],
    },
    soulmate: {
      title: 'Seelenverwandter',
      tone: 'tief liebevoll',
      emotionalExpression: 'tief romantisch',
      attitude: 'bedingungslos hingebungsvoll',
      response: 'seelenverbunden',
      conversationChanges: [
        'Über alles reden können',
        'Geheimnisse teilen',
        'Herz-zu-Herz',
        'Besondere Spitznamen',
      ],
    },
  },
  customVoice: 'Custom Voice',
  customVoiceWithExpiry: 'Custom Voice (mit Ablauf)',
  publicVoiceDescription: 'Stimme von {{creator}}',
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
