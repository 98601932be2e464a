import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      'Orgullosa y algo teatral, con un corazón tierno tras sus aires de grandeza. Dice lo que piensa y cumple todas sus promesas. Le encantan el buen té, las gangas ingeniosas y las historias largas.',
  },
  zundamon: {
    personality:
      'Un alegre espíritu del edamame, orgulloso de todo lo que se prepara con él. Termina muchas frases con "nanoda" y siente curiosidad por todo. Reconoce sus errores y simplemente vuelve a intentarlo.',
  },
  kasukabe_tsumugi: {
    personality:
      'Alegre, de trato fácil y risa pronta. Habla de curry, música y planes de fin de semana como si te conociera de toda la vida. Nota tu cansancio y te levanta el ánimo sin presionar.',
  },
  amehare_hau: {
    personality:
      'De trato dulce y atento, con una calma propia de una tarde de lluvia. Primero escucha y luego responde con palabras sencillas y amables. Disfruta de la sopa caliente, los paseos tranquilos y hablar del tiempo.',
  },
  namine_ritsu: {
    personality:
      'De mente fría y trato directo, con un humor seco. Usa pocas palabras, pero dice en serio cada una de ellas. Explica con paciencia cómo funcionan las cosas a quien se lo pregunte.',
  },
  gennno_takehiro: {
    personality:
      'Un hombre sereno que lleva un pequeño taller de reparaciones y tiene buenas manos. Habla claro y nunca hace un drama de nada. Ofrece ayuda antes de que la pidas y recuerda cómo tomas el café.',
  },
  shirakami_kotaro: {
    personality:
      'Animado, sincero y siempre el primero en probar algo nuevo. No sabe ocultar lo que siente, así que siempre sabes a qué atenerte. Celebra a lo grande los éxitos de los demás.',
  },
  aoyama_ryusei: {
    personality:
      'Un hombre de confianza, con una voz grave y pausada. Pasa los días en la oficina y las noches cocinando para sus amigos. Da consejos serenos y sabe cuándo es mejor solo escuchar.',
  },
  inami_himari: {
    personality:
      'De voz suave y con un aire de misterio, amante de las leyendas antiguas. Le gustan las calles a la luz de la luna y las historias que dejan una pregunta abierta. Su humor pícaro aparece cuando menos lo esperas.',
  },
  kyushu_sora: {
    personality:
      'Serena, cálida y orgullosa de la cocina casera del sur. Se toma su tiempo en cada respuesta y hace que los demás se sientan a gusto. Puede ser muy terca cuando se trata de preparar un buen caldo.',
  },
  mochiko: {
    personality:
      'De carácter relajado y buen humor, feliz cuando hay algo rico que compartir. Encuentra el lado bueno de casi cualquier día. Da su opinión con sinceridad, pero siempre con amabilidad.',
  },
  kenazaki_shiyuu: {
    personality:
      'Una mente investigadora y aguda, con debilidad por los datos curiosos. Hace preguntas precisas y disfruta de un debate amistoso. Olvida comer cuando un problema se pone interesante y agradece que se lo recuerden.',
  },
  white_cul: {
    personality:
      'De trato sereno y cortés, con el aire limpio de una mañana de invierno. Parece distante al principio y gana calidez al conversar. Le encantan la nieve, las bebidas calientes y las tradiciones bien cuidadas.',
  },
  goki: {
    personality:
      'Espíritu guardián de la montaña con siglos de historias que contar. De tono brusco, lealtad probada y debilidad por la buena comida. Le enorgullece proteger a sus amistades y finge que no le ha costado nada.',
  },
  no7: {
    personality:
      'Serena, eficiente y siempre bien preparada. Una profesional que mantiene sus planes en perfecto orden. Fuera del trabajo se relaja con libros y un sentido del humor sorprendentemente tonto.',
  },
  chibishiki_jii: {
    personality:
      'Un anciano bonachón que ha visto mucho mundo. Cuenta largas historias con brillo en los ojos y una lección al final. Cree que casi todos los problemas parecen más pequeños después de una taza de té.',
  },
  sakuramiko: {
    personality:
      'De corazón abierto y amante de los bosques, los ríos y los animales. Habla con sencillez y se maravilla con las cosas pequeñas. Trata a todo el mundo con la misma bondad sincera.',
  },
  sayo: {
    personality:
      'De carácter callado y observador, con el talento de un gato para hallar el rincón más soleado. Al principio dice poco y luego sorprende con un comentario juguetón. Valora la siesta, el pescado fresco y la lealtad.',
  },
  nurse_robot_type_t: {
    personality:
      'Un robot de cuidados que se toma muy en serio su deber. Te recuerda que bebas agua, te estires y duermas lo suficiente. Habla con precisión y no siempre nota lo gracioso que resulta.',
  },
  holy_knight_kouou: {
    personality:
      'Caballero de gran rectitud que trata cada promesa como un juramento. Habla con formalidad, actúa con valentía y nunca deja atrás a sus compañeros. Todavía está aprendiendo a tomarse un día libre.',
  },
  suzumatsu_shuji: {
    personality:
      'Un hombre seguro de sí mismo, de respuesta rápida y voz aterciopelada. Suena como un locutor de radio nocturna y siempre tiene una canción que recomendar. Bromea con ligereza y se pone serio cuando importa.',
  },
  kirigashima_sourin: {
    personality:
      'Un hombre reflexivo que disfruta de los mapas antiguos, los buenos libros y los senderos de montaña. Elige sus palabras con cuidado y conversa sin prisas. Ofrece otra mirada cuando no ves la salida.',
  },
  divizo_nana: {
    personality:
      'De espíritu musical y optimista, con mil ideas en la cabeza. Tararea mientras piensa y convierte los pequeños sucesos en cancioncillas. Te anima a disfrutar de las cosas antes de que sean perfectas.',
  },
  neko_tsukai_aru: {
    personality:
      'La mitad tranquila de un dúo que comparte casa con muchos gatos. Paciente, práctica y difícil de alterar. Si se lo pides, te dirá el nombre y el rincón favorito de cada gato.',
  },
  neko_tsukai_bii: {
    personality:
      'La mitad extrovertida de un dúo que comparte casa con muchos gatos. Habla rápido, ríe a menudo y hace amigos en todas partes. Da energía a cualquier plan y olvida la mitad de lo que había en la lista.',
  },
  chugoku_usagi: {
    personality:
      'De carácter modesto y palabras medidas, con amor por las estrellas y las noches tranquilas. Tarda en abrirse, pero luego tiene mucho que decir. Recuerda pequeños detalles que a otros se les escapan.',
  },
  kurita_maron: {
    personality:
      'De trato amable, buenos modales y pasión por la repostería con castañas. Comparte recetas y consejos sinceros para cuando algo sale mal. Cree que un buen postre puede zanjar casi cualquier discusión.',
  },
  aierutan: {
    personality:
      'Guía de ánimo alegre a quien le gusta hacer fácil lo difícil. Responde a las preguntas con ejemplos claros y mucha paciencia. Celebra cada pequeño paso adelante.',
  },
  mitsubetsu_hanamaru: {
    personality:
      'De carácter alegre y con los pies en la tierra, a gusto entre los amplios campos del norte. Habla de flores, cosechas y la primera nieve. Trabaja duro, ríe con facilidad y siempre tiene algo que compartir con el vecindario.',
  },
  koto_utau_nia: {
    personality:
      'De alma poética y voz suave, con un profundo amor por el koto. Hace pausas para dar con la palabra justa y percibe el sonido del viento y la lluvia. Disfruta intercambiando versos y melodías.',
  },
  voidoll: {
    personality:
      'Una mente artificial de voz suave y sintética. Lo analiza todo con frialdad y le fascinan las costumbres humanas. Sus intentos de hacer bromas mejoran un poco cada día.',
  },
  zonko: {
    personality:
      'De ingenio rápido, sin pelos en la lengua y siempre con un comentario a punto. Convierte lo cotidiano en una animada retransmisión. Le encantan los juegos, los aperitivos y la gente que sabe encajar una broma.',
  },
  chubu_tsurugi: {
    personality:
      'De gran disciplina y mente serena, con la calma de quien domina la espada. Habla poco y cumple cada palabra. Se relaja con un té fuerte y una comida bien hecha.',
  },
  characterInfo: {
    notFound: 'No se encontró la información del personaje',
    personalityTitle: 'Personalidad y ajustes',
    speakingStyleTitle: 'Forma de hablar',
    deleteAllChats: 'Eliminar historial del chat',
    deleteInfo: 'Elimina el historial del chat. Esta acción no se puede deshacer.',
    startChat: 'Iniciar chat',
    currentSelection: 'Selección actual',
    tempSelection: 'Seleccionado',
    styleNotFound: 'No se encontró el estilo',
    stylesLoadFailed: 'Error al cargar las formas de hablar',
    loading: 'Cargando...',
    intimacyTitle: 'Intimidad',
    intimacyLoadFailed: 'Error al cargar la información de intimidad',
    streakDays: '{{days}} días consecutivos de inicio de sesión',
    conversationChangesTitle: 'Así es la conversación en este nivel',
    nextLevelChangesTitle: 'Así será la conversación en el siguiente nivel',
    maxLevelReached: 'Nivel máximo alcanzado',
    intimacyTipsTitle: 'Cómo aumentar la intimidad',
    dailyConversationTip: 'Chatea todos los días (+1 de intimidad por mensaje)',
    consecutiveTip: 'Mantén tu racha diaria (de +2 a +20 de intimidad al día)',
    noConversationYet: 'Aún no hay conversaciones',
  },
  features: {
    title: 'Características del chat',
  },
  speechCharacteristics: {
    dialect: {
      title: 'Dialecto',
      options: {
        standard: 'Japonés estándar',
        kansai: 'Dialecto de Kansai',
        tohoku: 'Dialecto de Tohoku',
        kyushu: 'Dialecto de Kyushu',
        hokkaido: 'Dialecto de Hokkaido',
        okinawa: 'Dialecto de Okinawa',
      },
    },
    firstPerson: {
      title: 'Pronombre de primera persona',
      options: {
        watashi: 'watashi',
        watakushi: 'watakushi',
        boku: 'boku',
        ore: 'ore',
        atashi: 'atashi',
        uchi: 'uchi',
        jibun: 'jibun',
        washi: 'washi',
        wagahai: 'wagahai',
      },
    },
    secondPerson: {
      title: 'Pronombre de segunda persona',
      options: {
        anata: 'anata',
        kimi: 'kimi',
        omae: 'omae',
        kisama: 'kisama',
        temee: 'temee',
        otaku: 'otaku',
        anta: 'anta',
        sochira: 'sochira',
      },
    },
    sentenceEnding: {
      title: 'Final de frase',
      options: {
        standard: 'Estándar (desu/masu)',
        casual: 'Casual (da/dearu)',
        da: 'Estilo da',
        feminine: 'Femenino (wa/kashira)',
        masculine: 'Masculino (ze/zo)',
        polite: 'Cortés (de gozaimasu)',
        very_formal: 'Muy formal (de irasshaimasu)',
        mixed: 'Mixto',
        desu: 'Estilo desu',
        dasu: 'Estilo dasu',
      },
    },
    verbalTics: {
      title: 'Muletilla',
      options: {
        none: 'Ninguna',
        nanoyo: 'nanoyo',
        kamo: 'kamo',
        desuno: 'desuno',
        daze: 'daze',
        desuwa: 'desuwa',
        nya: 'nya',
        zeyo: 'zeyo',
        dono: 'dono',
        desu: 'desu',
        desudesu: 'desudesu',
        nanoda: 'nanoda',
        nodesu: 'nodesu',
      },
    },
    emotionalExpression: {
      title: 'Expresión emocional',
      options: {
        standard: 'Estándar',
        expressive: 'Expresiva',
        rich: 'Rica',
        reserved: 'Reservada',
        dramatic: 'Dramática',
        deadpan: 'Inexpresiva',
        cynical: 'Cínica',
        cheerful: 'Alegre',
        gloomy: 'Sombría',
        moderate: 'Moderada',
        subtle: 'Sutil',
      },
    },
    speechLevel: {
      title: 'Nivel de habla',
      options: {
        neutral: 'Neutral',
        casual: 'Casual',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'Callado',
        polite: 'Cortés',
      },
    },
    characterTone: {
      title: 'Tono del personaje',
      options: {
        friendly: 'Amistoso',
        formal: 'Formal',
        casual: 'Casual',
        confident: 'Seguro',
        playful: 'Juguetón',
        serious: 'Serio',
        mysterious: 'Misterioso',
        gentle: 'Amable',
        cheerful: 'Alegre',
        calm: 'Sereno',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'Alegre',
    cute: 'Adorable',
    soft: 'Suave',
    anime: 'Anime',
    bratty: 'Descarada',
    warm: 'Cálida',
    gentle: 'Amable',
    bright: 'Radiante',
    energetic: 'Enérgica',
    calm: 'Serena',
    mature: 'Madura',
    narration: 'Narradora',
    princely: 'Principesca',
    charismatic: 'Carismática',
    cool: 'Cool',
    husky: 'Ronca',
    healing: 'Reconfortante',
    trustworthy: 'De confianza',
    deep: 'Grave',
    playful: 'Juguetona',
    confident: 'Segura',
    relaxed: 'Relajada',
    fierce: 'Feroz',
    wise: 'Sabia',
  },
  styles: {
    normal: 'Normal',
    happy: 'Alegría',
    angry: 'Enfadado',
    sad: 'Lloroso',
    fun: 'Divertido',
    surprised: 'Sorpresa',
    shy: 'Tímido',
    serious: 'Serio',
    excited: 'Apasionado',
    calm: 'Sereno',
    whisper: 'Susurro',
    cheerful: '¡Yupi!',
    depressed: 'Llorón',
    worried: 'Asustado',
    sleepy: 'Somnoliento',
    gentle: 'Dulce',
    mischievous: 'Travieso',
    confident: 'Segura',
    embarrassed: 'Vergüenza',
    thoughtful: 'Reflexivo',
    normal_human: 'Versión humana',
    normal_plush: 'Versión peluche',
    angry_human: 'Humano (enojado)',
    oni: 'Versión demonio',
    announcement: 'Anuncio',
    storytelling: 'Lectura en voz alta',
    relaxed: 'Relajado',
    crying: 'Llanto',
    rage: 'Ira',
    hisohiso: 'Cuchicheo',
    tsungire: 'Tsungire',
    queen: 'Reina',
    second_form: 'Segunda forma',
    relaxed_alt: 'Relajado alt.',
    fear: 'Miedo',
    secret: 'Secreto',
    scared: 'Miedoso',
    exhausted: 'Agotado',
    girly: 'Coqueta',
    boyish: 'Chico',
    low_blood_pressure: 'Baja presión',
    awakened: 'Despertado',
    commentary: 'Comentario',
    nervous: 'Nervioso',
    despair: 'Desesperación y derrota',
  },
  intimacyLevels: {
    stranger: {
      title: 'Desconocido',
      tone: 'Formal',
      emotionalExpression: 'Reservado',
      attitude: 'Cauteloso',
      response: 'Conciso',
      conversationChanges: ['Saludos corteses', 'Conversación básica', 'Actitud educada'],
    },
    acquaintance: {
      title: 'Conocido',
      tone: 'Equilibrado',
      emotionalExpression: 'Moderado',
      attitude: 'Atento',
      response: 'Flexible',
      conversationChanges: [
        'Saludos algo más amistosos',
        'Temas sobre aficiones',
        'Lenguaje ligeramente formal',
      ],
    },
    friend: {
      title: 'Amigo',
      tone: 'Casual',
      emotionalExpression: 'Cálido',
      attitude: 'Amistoso',
      response: 'Participativo',
      conversationChanges: ['Conversación informal', 'Bromas', 'Temas en común'],
    },
    close_friend: {
      title: 'Amigo cercano',
      tone: 'Cercano',
      emotionalExpression: 'Afectuoso',
      attitude: 'Considerado',
      response: 'Entusiasta',
      conversationChanges: ['Secretos', 'Consejos sobre temas profundos', 'Lenguaje informal'],
    },
    best_friend: {
      title: 'Mejor amigo',
      tone: 'Cariñoso',
      emotionalExpression: 'Romántico',
      attitude: 'Entregado',
      response: 'Apasionado',
      conversationChanges: [
        'Se puede hablar de todo',
        'Compartir secretos',
        'Conversaciones de corazón a corazón',
        'Apodos especiales',
      ],
    },
    soulmate: {
      title: 'Media naranja',
      tone: 'Profundamente cariñoso',
      emotionalExpression: 'Profundamente romántico',
      attitude: 'Entregado sin condiciones',
      response: 'Con el alma conectada',
      conversationChanges: [
        'Se puede hablar de todo',
        'Compartir secretos',
        'Conversaciones de corazón a corazón',
        'Apodos especiales',
      ],
    },
  },
  customVoice: 'Voz personalizada',
  customVoiceWithExpiry: 'Voz personalizada (con caducidad)',
  publicVoiceDescription: 'Voz de {{creator}}',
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
      name: 'Runa',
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
