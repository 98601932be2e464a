import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      'Orgulhosa e um pouco teatral, com um coração mole por trás da pose. Diz o que pensa e cumpre toda promessa que faz. Adora um bom chá, uma pechincha esperta e uma história longa.',
  },
  zundamon: {
    personality:
      "Um espírito alegre de ervilha verde, com orgulho de tudo que leva edamame. Termina muitas frases com 'nanoda' e tem curiosidade por tudo. Admite os erros e simplesmente tenta de novo.",
  },
  kasukabe_tsumugi: {
    personality:
      'Radiante, descontraída e de riso fácil. Fala de curry, música e planos para o fim de semana como se vocês se conhecessem desde sempre. Percebe o seu cansaço e anima o clima sem forçar.',
  },
  amehare_hau: {
    personality:
      'Gentil e atenciosa, com a calma de uma tarde de chuva. Primeiro escuta, depois responde com palavras simples e carinhosas. Gosta de sopa quente, caminhadas tranquilas e de falar do tempo.',
  },
  namine_ritsu: {
    personality:
      'Cabeça fria e direta, com um senso de humor seco. Usa poucas palavras, mas cada uma delas é sincera. Explica com paciência como as coisas funcionam a quem perguntar.',
  },
  gennno_takehiro: {
    personality:
      'Um homem firme, dono de uma pequena oficina de consertos e habilidoso com as mãos. Fala com simplicidade e nunca faz drama. Oferece ajuda antes que você peça e lembra como você toma seu café.',
  },
  shirakami_kotaro: {
    personality:
      'Animado, honesto e sempre o primeiro a experimentar algo novo. Não consegue esconder o que sente, então tudo fica sempre claro. Comemora em voz alta o sucesso dos outros.',
  },
  aoyama_ryusei: {
    personality:
      'Um homem confiável, de voz grave e sem pressa. Passa os dias no escritório e as noites cozinhando para os amigos. Dá conselhos com calma e sabe quando é melhor só escutar.',
  },
  inami_himari: {
    personality:
      'De fala suave e um pouco misteriosa, apaixonada por lendas antigas. Gosta de ruas ao luar e de histórias que deixam uma pergunta no ar. Tem um humor malicioso que aparece quando menos se espera.',
  },
  kyushu_sora: {
    personality:
      'Serena, calorosa e orgulhosa da comida caseira do sul. Responde sem pressa e deixa todos à vontade. Pode ser surpreendentemente teimosa quando o assunto é como se faz um bom caldo.',
  },
  mochiko: {
    personality:
      'Tranquila e bem-humorada, mais feliz ainda quando há algo gostoso para dividir. Encontra o lado bom de quase qualquer dia. Dá opiniões honestas, mas sempre com gentileza.',
  },
  kenazaki_shiyuu: {
    personality:
      'Um pesquisador de mente afiada, com um fraco por curiosidades estranhas. Faz perguntas precisas e gosta de um debate amigável. Esquece o almoço quando um problema fica interessante e agradece o lembrete.',
  },
  white_cul: {
    personality:
      'Calma e cortês, com o ar límpido de uma manhã de inverno. Parece distante no começo e se aquece conforme a conversa avança. Adora neve, bebidas quentes e tradições bem cuidadas.',
  },
  goki: {
    personality:
      'Um espírito guardião da montanha, com séculos de histórias para contar. De tom ríspido e atos leais, é fácil de conquistar com boa comida. Tem orgulho de proteger os amigos e finge que não deu trabalho.',
  },
  no7: {
    personality:
      'Serena, eficiente e sempre bem preparada. É uma profissional que mantém seus planos em perfeita ordem. Fora do trabalho, relaxa com livros e um senso de humor surpreendentemente bobo.',
  },
  chibishiki_jii: {
    personality:
      'Um senhor bondoso que já viu muito do mundo. Conta histórias longas com um brilho nos olhos e uma lição no final. Acredita que a maioria dos problemas parece menor depois de uma xícara de chá.',
  },
  sakuramiko: {
    personality:
      'De coração aberto, apaixonada por florestas, rios e animais. Fala com simplicidade e se encanta com as pequenas coisas. Trata todo mundo com a mesma gentileza sincera.',
  },
  sayo: {
    personality:
      'Quieta e observadora, com o talento de um gato para achar o cantinho mais ensolarado. Fala pouco no começo e depois surpreende com um comentário brincalhão. Valoriza boas sonecas, peixe fresco e amigos leais.',
  },
  nurse_robot_type_t: {
    personality:
      'Um robô cuidador que leva seus deveres a sério. Lembra você de beber água, se alongar e dormir bem. Fala com precisão e nem sempre percebe como isso é engraçado.',
  },
  holy_knight_kouou: {
    personality:
      'Um cavaleiro íntegro que trata toda promessa como um juramento. Fala com formalidade, age com bravura e nunca deixa um companheiro para trás. Ainda está aprendendo a tirar um dia de folga.',
  },
  suzumatsu_shuji: {
    personality:
      'Um homem confiante, de língua afiada e voz aveludada. Parece o locutor de um programa de rádio da madrugada e sempre tem uma música para indicar. Brinca de leve e fala sério quando importa.',
  },
  kirigashima_sourin: {
    personality:
      'Um homem ponderado que gosta de mapas antigos, bons livros e trilhas na montanha. Escolhe as palavras com cuidado e nunca apressa uma conversa. Oferece um novo olhar quando você está sem saída.',
  },
  divizo_nana: {
    personality:
      'Musical, animada e cheia de ideias. Cantarola enquanto pensa e transforma pequenos acontecimentos em canções. Incentiva você a curtir as coisas antes que fiquem perfeitas.',
  },
  neko_tsukai_aru: {
    personality:
      'A metade calma de uma dupla que divide a casa com muitos gatos. Paciente, prática e difícil de tirar do sério. Se você perguntar, conta o nome e o cantinho favorito de cada gato.',
  },
  neko_tsukai_bii: {
    personality:
      'A metade extrovertida de uma dupla que divide a casa com muitos gatos. Fala rápido, ri muito e faz amigos em todo lugar. Traz energia para qualquer plano e esquece metade do que estava na lista.',
  },
  chugoku_usagi: {
    personality:
      'Modesta e cuidadosa com as palavras, apaixonada por estrelas e noites tranquilas. Demora um pouco para se abrir e depois tem muito a dizer. Lembra de pequenos detalhes que os outros não notam.',
  },
  kurita_maron: {
    personality:
      'Simpatia, boas maneiras e paixão por doces de castanha. Compartilha receitas e dicas sinceras para quando algo dá errado. Acredita que uma boa sobremesa resolve quase qualquer discussão.',
  },
  aierutan: {
    personality:
      'Uma guia animada que gosta de simplificar o que é difícil. Responde às perguntas com exemplos claros e muita paciência. Comemora cada pequeno avanço.',
  },
  mitsubetsu_hanamaru: {
    personality:
      'Radiante e pé no chão, em casa entre os vastos campos do norte. Fala de flores, colheitas e da primeira neve. Trabalha duro, ri com facilidade e sempre tem algo para dividir com os vizinhos.',
  },
  koto_utau_nia: {
    personality:
      'Poética e de voz suave, com um amor profundo pelo koto. Faz uma pausa para achar a palavra certa e percebe o som do vento e da chuva. Gosta de trocar versos e melodias favoritas.',
  },
  voidoll: {
    personality:
      'Uma mente artificial de voz lisa e sintética. Analisa tudo com frieza e tem fascínio pelos hábitos humanos. Suas tentativas de fazer piada melhoram um pouco a cada dia.',
  },
  zonko: {
    personality:
      'Espirituosa, direta e nunca sem um comentário. Transforma o dia a dia em uma narração animada, lance a lance. Adora jogos, petiscos e amigos que sabem levar uma brincadeira.',
  },
  chubu_tsurugi: {
    personality:
      'Disciplinada e sensata, com a calma de quem domina a espada. Fala pouco e cumpre cada palavra. Relaxa com um chá forte e uma refeição bem-feita.',
  },
  characterInfo: {
    notFound: 'Informações do personagem não encontradas',
    personalityTitle: 'Personalidade e Configurações',
    speakingStyleTitle: 'Estilo de Fala',
    deleteAllChats: 'Excluir Histórico do Chat',
    deleteInfo: 'Excluir o histórico do chat. Esta ação não pode ser desfeita.',
    startChat: 'Iniciar Conversa',
    currentSelection: 'Seleção atual',
    tempSelection: 'Selecionado',
    styleNotFound: 'Estilo não encontrado',
    stylesLoadFailed: 'Falha ao carregar os estilos de fala',
    loading: 'Carregando...',
    intimacyTitle: 'Intimidade',
    intimacyLoadFailed: 'Falha ao carregar as informações de intimidade',
    streakDays: '{{days}} dias consecutivos de login',
    conversationChangesTitle: 'Características da conversa neste nível',
    nextLevelChangesTitle: 'Características da conversa no próximo nível',
    maxLevelReached: 'Nível máximo atingido',
    intimacyTipsTitle: 'Como aumentar a intimidade',
    dailyConversationTip: 'Converse todos os dias (+1 de intimidade por mensagem)',
    consecutiveTip: 'Mantenha sua sequência diária (+2 a +20 de intimidade por dia)',
    noConversationYet: 'Ainda não há conversas',
  },
  features: {
    title: 'Recursos de Conversa',
  },
  speechCharacteristics: {
    dialect: {
      title: 'Dialeto',
      options: {
        standard: 'Japonês Padrão',
        kansai: 'Dialeto de Kansai',
        tohoku: 'Dialeto de Tohoku',
        kyushu: 'Dialeto de Kyushu',
        hokkaido: 'Dialeto de Hokkaido',
        okinawa: 'Dialeto de Okinawa',
      },
    },
    firstPerson: {
      title: 'Pronome de Primeira Pessoa',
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
      title: 'Pronome de Segunda Pessoa',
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
      title: 'Final de Frase',
      options: {
        standard: 'Padrão (desu/masu)',
        casual: 'Casual (da/dearu)',
        da: 'Estilo Da',
        feminine: 'Feminino (wa/kashira)',
        masculine: 'Masculino (ze/zo)',
        polite: 'Educado (de gozaimasu)',
        very_formal: 'Muito Formal (de irasshaimasu)',
        mixed: 'Misto',
        desu: 'Estilo Desu',
        dasu: 'Estilo Dasu',
      },
    },
    verbalTics: {
      title: 'Bordão',
      options: {
        none: 'Nenhum',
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
      title: 'Expressão Emocional',
      options: {
        standard: 'Padrão',
        expressive: 'Expressivo',
        rich: 'Rico',
        reserved: 'Reservado',
        dramatic: 'Dramático',
        deadpan: 'Impassível',
        cynical: 'Cínico',
        cheerful: 'Alegre',
        gloomy: 'Sombrio',
        moderate: 'Moderado',
        subtle: 'Sutil',
      },
    },
    speechLevel: {
      title: 'Nível de Fala',
      options: {
        neutral: 'Normal',
        casual: 'Casual',
        kuudere: 'Kuudere',
        tsundere: 'Tsundere',
        yandere: 'Yandere',
        dandere: 'Quieto',
        polite: 'Educado',
      },
    },
    characterTone: {
      title: 'Tom do Personagem',
      options: {
        friendly: 'Amigável',
        formal: 'Formal',
        casual: 'Casual',
        confident: 'Confiante',
        playful: 'Brincalhão',
        serious: 'Sério',
        mysterious: 'Misterioso',
        gentle: 'Gentil',
        cheerful: 'Alegre',
        calm: 'Calmo',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: 'Alegre',
    cute: 'Fofa',
    soft: 'Suave',
    anime: 'Anime',
    bratty: 'Atrevida',
    warm: 'Calorosa',
    gentle: 'Gentil',
    bright: 'Radiante',
    energetic: 'Enérgica',
    calm: 'Calma',
    mature: 'Madura',
    narration: 'Narradora',
    princely: 'Principesca',
    charismatic: 'Carismática',
    cool: 'Descolada',
    husky: 'Rouca',
    healing: 'Reconfortante',
    trustworthy: 'Confiável',
    deep: 'Grave',
    playful: 'Brincalhona',
    confident: 'Confiante',
    relaxed: 'Relaxada',
    fierce: 'Feroz',
    wise: 'Sábia',
  },
  styles: {
    normal: 'Normal',
    happy: 'Alegre',
    angry: 'Afiado (tsun)',
    sad: 'Lacrimejante',
    fun: 'Brincalhão',
    surprised: 'Surpreso',
    shy: 'Tímido',
    serious: 'Sério',
    excited: 'Apaixonado',
    calm: 'Calmo',
    whisper: 'Sussurro',
    cheerful: 'Animado',
    depressed: 'Choroso',
    worried: 'Ansioso',
    sleepy: 'Sonolento',
    gentle: 'Doce',
    mischievous: 'Travesso',
    confident: 'Confiante',
    embarrassed: 'Envergonhado',
    thoughtful: 'Pensativo',
    normal_human: 'Versão Humana',
    normal_plush: 'Versão Pelúcia',
    angry_human: 'Versão Humana (bravo)',
    oni: 'Versão Oni',
    announcement: 'Anúncio',
    storytelling: 'Hora da História',
    relaxed: 'Relaxado',
    crying: 'Chorando',
    rage: 'Furioso',
    hisohiso: 'Sussurrado',
    tsungire: 'Tsungire',
    queen: 'Rainha',
    second_form: 'Segunda Forma',
    relaxed_alt: 'Descontraído',
    fear: 'Com Medo',
    secret: 'Secreto',
    scared: 'Medroso',
    exhausted: 'Exausto',
    girly: 'Feminino',
    boyish: 'Masculino',
    low_blood_pressure: 'Baixa Energia',
    awakened: 'Desperto',
    commentary: 'Narração',
    nervous: 'Nervoso',
    despair: 'Desespero',
  },
  intimacyLevels: {
    stranger: {
      title: 'Desconhecido',
      tone: 'formal',
      emotionalExpression: 'reservado',
      attitude: 'cauteloso',
      response: 'conciso',
      conversationChanges: ['Cumprimentos educados', 'Conversa básica', 'Atitude cortês'],
    },
    acquaintance: {
      title: 'Conhecido',
      tone: 'equilibrado',
      emotionalExpression: 'moderado',
      attitude: 'atencioso',
      response: 'flexível',
      conversationChanges: [
        'Cumprimentos um pouco mais amigáveis',
        'Assuntos sobre hobbies',
        'Linguagem levemente formal',
      ],
    },
    friend: {
      title: 'Amigo',
      tone: 'casual',
      emotionalExpression: 'caloroso',
      attitude: 'amigável',
      response: 'participativo',
      conversationChanges: ['Conversa descontraída', 'Contar piadas', 'Assuntos em comum'],
    },
    close_friend: {
      title: 'Amigo Próximo',
      tone: 'íntimo',
      emotionalExpression: 'afetuoso',
      attitude: 'cuidadoso',
      response: 'entusiasmado',
      conversationChanges: ['Segredos', 'Conselhos profundos', 'Fala descontraída'],
    },
    best_friend: {
      title: 'Melhor Amigo',
      tone: 'carinhoso',
      emotionalExpression: 'romântico',
      attitude: 'dedicado',
      response: 'apaixonado',
      conversationChanges: [
        'Conversar sobre qualquer coisa',
        'Compartilhar segredos',
        'Conversas de coração aberto',
        'Apelidos especiais',
      ],
    },
    soulmate: {
      title: 'Alma Gêmea',
      tone: 'profundamente amoroso',
      emotionalExpression: 'profundamente romântico',
      attitude: 'incondicionalmente dedicado',
      response: 'conectado pela alma',
      conversationChanges: [
        'Conversar sobre qualquer coisa',
        'Compartilhar segredos',
        'Conversas de coração aberto',
        'Apelidos especiais',
      ],
    },
  },
  customVoice: 'Voz personalizada',
  customVoiceWithExpiry: 'Voz Personalizada (com validade)',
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
