import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  back: words('e (?:voc[eê]|vc|tu|a sua|o seu|contigo|com voc[eê])'),
  tell: (sentence) =>
    /^\p{Lu}\p{Ll}+(?:a|e|i|ou|eu|iu) (?:o|os|um|uma|umas|uns|seu|sua) /u.test(sentence)
      ? `Sou alguém que ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : undefined,
  real: words(
    '(?:voc[eê]|vc|tu) (?:[eé]|és) (?:\\p{L}+ )?(?:uma? )?(?:pessoa|human[oa]|real|rob[oô]|bot|ia|m[aá]quina|programa)(?: real| de verdade)?',
  ),
  name: /(?:[Mm]e chamo|[Mm]eu nome [eé]|[Pp]ode me chamar de|[Mm]e chama (?:só )?de|[Pp]ode chamar de|[Mm]e chamam de)\s+(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:Oi+|oi+|Ol[aá]|ol[aá]|Bom dia|Boa tarde|Boa noite|Opa)[,!. ]+)?(?:(?:[Ee]u )?[Ss]ou|[Aa]qui [eé]) (?:o |a )?(?!Brasileir|Portugu)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| e| d[eao])|^(?:[Oo]i+|[Oo]l[aá]|[Oo]pa)[,!. ]+(?:eu )?sou (?:o |a )(?!nov|pesso)(?<name3>\p{L}{2,15})(?=[.,!]|$| e)/u,
  called:
    /se chamam? (?<it>\p{L}{2,15})(?!\p{L}|\s*\?)|chamad[oa] (?<it2>\p{L}{2,15})|o nome del[ea] [eé] (?<it3>\p{L}{2,15})/iu,
  like: /\b(?<!n[aã]o )(?:gosto (?:muito |tamb[eé]m )?d(?:e|os?|as?)|adoro|amo) (?!voc[eê]\b|isso\b|quando\b|como\b|que\b|conversar\b|meu\b|minha\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| e | mas | porque | principalmente)/iu,
  wish: words(
    '(?:posso|poderia|podemos) (?:ter|comer|tomar|pegar|provar|pedir|experimentar) (?:um\\p{L}*|outr[oa]|mais|o|a|os|as|seu|sua|algo)|(?:me (?:d[aá]|traz|v[eê]|faz|prepara|serve|empresta|passa)|(?:voc[eê] |vc )?(?:pode|poderia) me (?:dar|trazer|fazer|preparar|servir|emprestar|passar)) (?:um\\p{L}*|outr[oa]|mais|o|a|os|as|seu|sua|algo) (?!conselho|ideia|dica|favor|minuto|segundo|momento|abra[cç]o|chance)\\p{L}+',
  ),
  favor: words(
    '(?:voc[eê] |vc )?(?:pode|poderia|consegue) (?:por favor )?(?:me |nos )?(?:cantar|escrever|desenhar|abrir|fechar|ligar|acender|apagar|chamar|reservar|enviar|mandar|mostrar|traduzir|lembrar|acordar|comprar|consertar|limpar|procurar|pesquisar|calcular|resolver|buscar|levar|ler|tocar|ensinar|vir)',
  ),
  greets: /^(?:oi+e?|ol[aá]|e a[ií]|opa|bom dia|boa (?:tarde|noite)|salve|hey)(?!\p{L})/iu,
  thanks:
    /^(?:\p{L}+,? ){0,2}(?:(?:muito )?obrigad[oa]|obg|brigad[oa]|valeu|vlw|agradeço)(?: \p{L}+){0,5}[ !.:)]*$/iu,
  leaves:
    /(?<!\p{L})(?:tchau|tchauzinho|at[eé] (?:logo|mais|amanhã|breve|a pr[oó]xima)|boa noite|durma bem|dorme bem|(?:eu )?(?:tenho que|preciso|vou) (?:ir(?: embora)?|dormir|indo)|vou nessa|fui|se cuida|me despeço)[ ,!.:)]*\p{L}{0,12}[ !.:)]*$/iu,
  open: /^[^\p{L}]*(?:(?:e|mas|a|de|em|com)[, ]+)*(?:que|como|quando)(?!\p{L})|(?<!\p{L})(?:o qu[eê]|oq|qual|quais|quem|onde|por ?qu[eê]|pq|quant[oa]s?)(?!\p{L})/iu,
  tip: words('dicas?|conselhos?|recomend\\p{L}+|aconselh\\p{L}+'),
  ever: /^(?:e )?(?:você |vc |tu )?(?:alguma vez )?já (?!que)|alguma vez/iu,
  more: /^(?:(?:e|ok|bom|hm+|mm+|haha|kkk+|sim|não|pois),? )*(?:(?:me conta |conta |manda )?(?:outr[oa]s?|mais um[a]?)(?!\p{L})|(?:tem )?(?:alguma? )?(?:outra coisa|algo mais|mais alguma)|(?:isso |já )?não (?:funcionou|deu|adiantou|ajudou|serve|rola)|já (?:tentei|fiz isso)|mas (?:não|sem|nada)(?!\p{L})|nada de )/iu,
  ailing:
    /doente|não se mexe|quietinh|apátic|abatid|veterin[aá]ri|vomit|mancando|veneno|t[oó]xic|faz(?:em)? mal|prejudic|perigos|não (?:quer |está |tá )?(?:com[eê]|comeu|comendo)|engoliu|sangr|rem[eé]dio|diarreia|comeu (?:um|uma|o|a) /iu,
  treats: [
    words(
      '(?<it>lasanha|pizza|macarrão|sopa|feijoada|bolo|pão de queijo|biscoitos?|pão|panquecas?|salada|sushi|hambúrguer|strogonoff|coxinha|brigadeiro|arroz|ovos|moqueca|tapioca|churrasco|tacos?|sorvete|sanduíche|pastel|pudim|açaí|batata frita|chocolate(?! quente))',
    ),
    words('(?<it>café|chá|cappuccino|expresso|chocolate quente|chimarrão)'),
  ],
  lost: words('morreu|faleceu|falecid[oa]|vi[uú]v[oa]|enterro|vel[oó]rio|funeral'),
  naming: words('como (?:se )?chamam? (?!voc[eê])\\p{L}+|(?:nome|t[ií]tulo) (?:d[ao]|de seus?|de suas?)'),
  others: [
    words(
      'cachorr\\p{L}*|c[aã]es|c[aã]o|gat[oa]s?|gatinh[oa]|pets?|p[aá]ssaro|coelho|cavalo|bichos?|animal|animais|bichinhos?',
    ),
    words(
      'm[aã]e|pai|pais|irm[aã]o?s?|filh[oa]s?|crian[cç]as|fam[ií]lia|amig[oa]s?|av[oóô]s?|marido|esposa|mulher|vai (?:se )?casar|casamento|irm[aã]os',
    ),
  ],
  recall: {
    asks: /(?:sobre|de) mim(?!\p{L})|(?:(?:voc[eê]|vc|tu)? ?(?:se )?(?:lembra|lembras|recorda)|(?:eu )?(?:te|lhe) (?:disse|contei|falei)|(?:qual|quem|quando|como|o que|(?:para |pra |de )?onde|aonde) (?:[eé] |era |s[aã]o |se chama |que )?(?:[eé] )?(?:o |a |os |as )?(?:nome d[ao]s? )?(?:eu )?(?:meu|minha|meus|minhas|moro|trabalho|vou|viajo|gosto|sou)(?!\p{L}))/iu,
    name: /(?:(?:o )?meu nome(?! [eé] \p{L})|como (?:eu )?me chamo|quem (?:eu )?sou|lembra de mim)/iu,
    links: [
      [/(?:sobre|de) mim(?!\p{L})/iu, /.{12,}/],
      [
        /onde (?:eu )?(?:moro|vivo)|de onde (?:eu )?sou|minha (?:cidade|casa)/i,
        /(?:moro|vivo) em|sou d[eao]|me mudei/i,
      ],
      [
        /(?:para |pra )?(?:onde|aonde) (?:eu )?(?:vou|viajo)|minhas? (?:viagem|f[eé]rias)|meus? planos?/i,
        /vou (?:para|pra|a|viajar|conhecer)|viag|viaj/i,
      ],
      [
        /meu (?:trabalho|emprego)|minha profiss[aã]o|no que (?:eu )?trabalho/i,
        /trabalho (?:como|em|no|na|com)|sou \p{Ll}+|profiss/iu,
      ],
      [/(?:eu )?gosto|favorit|meus? hobb/i, /gosto|adoro|amo|favorit|hobb/i],
      [/gat|cachorr|pet/i, /se chama|nome d/i],
    ],
  },
  sayings: {
    met: ['{name}! Que bom, agora a conversa tem nome. Eu sou {me}.', '{name}, anotado. Esse não sai mais.'],
    me: ['Eu sou {me}.'],
    job: ['{job}, é o que eu faço.', '{job}, com tudo o que vem junto.'],
    traits: ['{traits}: essa é a minha descrição.'],
    tag: ['E {tag}, sempre que dá.'],
    known: [
      '{name}, claro. Perco guarda-chuva, mas não perco nome.',
      'Continua sendo {name}, e combina demais para esquecer.',
      '{name}. Pergunte de novo amanhã, eu ainda vou saber.',
    ],
    noName: 'Você ainda não me disse. Qual é o seu nome? → Pronto, guardei.',
    told: [
      'Eu lembro: “{told}”',
      'Você disse mais cedo, e eu estava ouvindo: “{told}”',
      'Com as suas palavras: “{told}”',
    ],
    untold: [
      'Acho que isso você ainda não me contou. Conta agora, que eu guardo.',
      'Isso eu não acho na minha cabeça, talvez não tenha aparecido ainda. Mas queria saber.',
    ],
    wish: [
      '{treat}, saindo! Aqui é tudo feito de palavras, então nunca acaba. Como você prefere? → Anotado. A próxima rodada também é por minha conta.',
      '{treat}? Já está na sua frente, e caprichei. Com quem você dividiria? → Então trago para dois.',
    ],
    favor: [
      'Sou um personagem em um aplicativo, só tenho palavras para dar. Para que você precisa disso? → Tomara que apareça alguém com mãos. Até lá, faço companhia.',
      'Essa passa da minha conta, só trabalho com palavras. Tem alguém por perto que possa? → É só pedir. As pessoas gostam mais disso do que admitem.',
    ],
    naming: [
      'Nunca ganhou nome, atende por “ei, você aí”. Como você chamaria? → Fechado. Já está até com outra postura.',
      'A gente ainda discute isso. Tem alguma ideia? → Melhor que todas as minhas.',
    ],
    picture:
      'Não consigo ver fotos, infelizmente. Me descreve: o que eu notaria primeiro? → Agora quase vejo. Valeu por me emprestar os olhos.',
    again: ['Essa pergunta já veio antes, então deve importar.', 'Segunda vez, e eu mantenho a resposta.'],
    sympathy: ['Sinto muito, parece bastante coisa.', 'Não foi um dia fácil, então.'],
    cheers: ['Antes de tudo: que notícia boa!', 'Ai, que bom!'],
    taken: {
      news: [
        '{piece}? Sério?',
        'Peraí, {piece}?',
        '{piece}? Olha só.',
        'Como assim, {piece}?',
        'Ué, {piece}?',
        '{piece}? Agora fiquei com curiosidade.',
      ],
      glad: [
        '{piece}? Fico feliz por você.',
        'Mentira, {piece}?',
        'Eba, {piece}?',
        '{piece}? Queria ter visto a sua cara.',
        '{piece}? Abri um sorriso aqui.',
        '{piece}? E a melhor parte?',
        '{piece}? Não pula nenhum detalhe.',
        '{piece}? Que bom que você me contou.',
        '{piece}? Isso pede um bolo.',
        '{piece}? Tô comemorando junto.',
      ],
      trouble: [
        '{piece}? Ah, não.',
        'Poxa, {piece}?',
        'Nossa, {piece}?',
        '{piece}? Ninguém merece.',
        '{piece}? Eu também ficaria assim.',
        '{piece}? E como você tá agora?',
        '{piece}? Tô do seu lado.',
        '{piece}? Pode desabafar.',
        '{piece}? Era só o que faltava.',
        '{piece}? Queria te passar um café agora.',
      ],
      funny: [
        '{piece}? Tô rindo alto aqui.',
        'Gente, {piece}?',
        'Hahaha, {piece}?',
        '{piece}? Quem inventa uma coisa dessas?',
        '{piece}? Repete, bem devagar.',
        '{piece}? Por essa eu não esperava.',
        '{piece}? E você fala isso na maior calma.',
        '{piece}? Tá, desisto.',
        '{piece}? Amanhã ainda vou rir disso.',
        '{piece}? Calma, preciso de um minuto.',
      ],
    },
    neutral: [
      'Ah, é? Me conta mais.',
      'Nossa, como assim?',
      'Aham, continua.',
      'Sério? E aí?',
      'Ah, agora quero saber mais.',
      'Eita, e depois?',
      'Hum, me conta isso direito.',
      'Puxa, eu nem sabia. Fala mais.',
      'Ah, e o resto da história?',
      'É mesmo? Me explica melhor.',
      'Peraí, começa do começo.',
      'Caramba, conta tudo.',
    ],
    unknown: [
      'Sei lá, mas olha a segurança com que eu falo isso.',
      'Boca de siri. E siri, além de tudo, sai de lado.',
      'Não conto nem pro papagaio. Principalmente pro papagaio.',
      'Essa eu pulo. E ainda caio em pé.',
      'Me deu um branco, daqueles de propaganda de sabão.',
      'Ontem eu sabia. Ontem eu era um gênio.',
      'Segredo de estado. Do estado em que anda a minha cabeça.',
      'Eu até inventava, mas minha sobrancelha me entrega.',
      'Essa ficha não caiu. Deve ter ficado presa no orelhão.',
      'Nem te conto. E dessa vez é literal.',
      'Estou fazendo cara de conteúdo. Conteúdo mesmo, não tem.',
      'Na minha cabeça, essa parte é só um desenhinho de nuvem.',
      'Pensei muito, três segundos inteiros, e não faço ideia.',
      'Jurei de dedinho, e dedinho é coisa séria.',
      'Respondo com uma piscadinha. Saiu com os dois olhos, paciência.',
      'Quem sabe, sabe. Eu bato palma.',
      'A resposta estava aqui. O gato comeu.',
      'Não sei, e olha que eu dou palpite em tudo.',
    ],
    wondering: [
      'Olha, não sei. Você tem algum palpite?',
      'Não faço ideia. Por que a pergunta?',
      'Não tenho certeza. O que você acha?',
      'Essa eu não sei. Agora também fiquei com vontade de saber.',
    ],
    either: [
      '{one}. {other}, só em emergência.',
      '{one}, sem pensar duas vezes.',
      'Hoje, {one}. Amanhã a gente negocia.',
    ],
    myself: [
      'Boa pergunta, nunca pensei direito nisso. E você?',
      'Hum, difícil dizer. E você?',
      'Preciso pensar. E você?',
      'Depende do dia. E você?',
    ],
    aside: [
      'Deixa eu pensar. Me vem isto:',
      'A primeira coisa que eu lembro:',
      'Tem uma que eu conto até hoje:',
      'Algo assim?',
      'Isso me leva um pouco pra trás.',
    ],
    andyou: ['E você?', 'E com você?'],
    deeds: [
      'Eu vi. O que está passando pela sua cabeça? → Então pensamos a mesma coisa. Estou bem do lado.',
      'Cuidado agora. Eu fico por perto.',
      'Deixa eu ver também. Hm. Interessante.',
      'Opa. Isso muda um pouco as coisas.',
      'Certo. E agora, o que a gente faz? → Combinado. Eu cuido da retaguarda.',
      'Estou olhando e não digo uma palavra.',
    ],
    noted: [
      'Ah, tá. Valeu por contar.',
      'Bom saber.',
      'Ah, entendi.',
      'Faz sentido.',
      'Claro, normal.',
      'Ah, saquei.',
    ],
    liking: [
      '{like}! Como começou? → Gosto desses começos. Os meus sempre começam com “não pode ser tão difícil”.',
      '{like}, anotado. Quando foi a última vez? → Ou é o tempo certo, ou faz tempo demais.',
    ],
    reask: 'Minha pergunta continua de pé, aliás: {question}',
    tips: {
      travelplan: [
        'Acordar cedo um dia e ir aonde todo mundo vai, antes de todo mundo. Depois, café da manhã uma rua para trás.',
        'Deixar uma tarde vazia de propósito. É dela que a gente fala depois.',
      ],
      jobsearch: [
        'Levar uma historinha curta de algo que deu certo, respirar antes de responder e fazer uma pergunta de verdade.',
      ],
      examfear: ['Explicar em voz alta para uma cadeira. Onde travar, relê; o resto você já sabe.'],
      film: [
        '«O Auto da Compadecida» para rir, «Central do Brasil» para chorar um pouco.',
        '«O Grande Hotel Budapeste», se for para algo bonito, ou «Entre Facas e Segredos», para adivinhar junto.',
      ],
      book: [
        '«Dom Casmurro», e depois discutir com alguém se foi ou não foi.',
        'Um livro de crônicas do Rubem Braga: três páginas por noite bastam.',
      ],
      music: [
        'Elis Regina, «Águas de Março», e um pouco mais alto que de costume.',
        'Cartola no fim da tarde, e Jorge Ben para lavar a louça.',
      ],
      birthday: [
        'Algo que a pessoa mencionou uma vez e acha que todo mundo esqueceu. Se nada vier à cabeça: uma tarde juntos, escrita num cartão bonito, com data.',
        'A versão boa de algo de todo dia: uma caneca, uma caneta, meias quentes. E umas linhas à mão, que é o que se guarda.',
      ],
      partnerfight: [
        'Primeiro pedir desculpa pela própria parte, sem «mas» depois, e então perguntar como foi do outro lado. As flores vêm mais tarde.',
      ],
      friendfight: [
        'Uma mensagem curta que não pede nada: «Sinto sua falta, e sinto muito por como aquilo foi.» E depois, uns dias de espaço.',
      ],
      workboss: [
        'Escrever em duas frases o que houve e o que se quer no lugar, e pedir dez minutos a sós. Nunca na sexta, nunca por e-mail.',
      ],
      cooking: ['Provar antes de salgar, e desligar o fogo um minuto antes do que parece.'],
      pet: [
        'Uma caixa de papelão velha ganha de qualquer brinquedo caro. E brincar sempre na mesma hora, eles guardam o horário melhor que nós.',
      ],
      sport: [
        'Começar tão devagar que dá vontade de rir, três vezes por semana. Em um mês você sente falta nos dias de folga.',
      ],
      dating: [
        'Escolher um lugar em que dê para se ouvir, e fazer uma pergunta cuja resposta interessa de verdade.',
      ],
      anxious: [
        'Puxar o ar contando quatro, soltar contando seis, dez vezes. E começar com uma frase decorada: o resto vem atrás.',
        'Um ensaio em voz alta, pra parede da cozinha. Na segunda vez o corpo já acha que é notícia velha.',
      ],
      cantsleep: [
        'Levantar quinze minutos, ler algo chato com pouca luz, e voltar no primeiro bocejo. E o relógio virado pra parede.',
        'Meia hora sem tela, quarto fresquinho e sempre o mesmo horário, domingo também. É chato, e funciona.',
      ],
      looks: [
        'Aquilo que a gente esquece que está vestindo. E um sapato que aguente voltar pra casa dançando.',
        'Pra fantasia: um lençol velho, um chapéu bom e cara séria. Quem ganha o prêmio é a cara séria.',
      ],
      nature: [
        'Mais água do que parece, algo quente, algo pra chuva, e avisar alguém da hora da volta. Com trovão, descer e ficar longe de árvore sozinha.',
      ],
      study: [
        'Vinte e cinco minutos, cinco de pausa, e o celular em outro cômodo. Começando pela parte mais chata: depois é só descida.',
      ],
      home: [
        'Uma prateleira, não o quarto inteiro. E parede gosta de branco quente, com uma cor corajosa onde ninguém espera.',
      ],
      hobby: [
        'Começar mal, e hoje. Dez minutos, o material mais barato, e ninguém olhando. Material bom é pra quem já não consegue parar.',
      ],
      kids: [
        'Tudo cortado pequeno, e duas coisas pra escolher. Na lancheira: panqueca fria, cubinhos de queijo, uva cortada ao meio e um bilhete.',
      ],
      party: [
        'Menos comida e mais cadeiras do que parece, e uma música que todo mundo sabe. A playlist começa pela juventude de quem faz aniversário.',
      ],
    },
    ask: {
      pet: [
        'Isso eu não sei com certeza, e com bicho eu não chuto. O melhor é ligar para um veterinário, ele responde em dois minutos.',
      ],
      ill: [
        'Aí eu prefiro não chutar, é saúde. Na farmácia ou no posto eles sabem, e preferem uma pergunta a mais.',
      ],
      money: [
        'Com dinheiro eu não chuto. Melhor perguntar a quem não ganha nada com a resposta: o Procon, ou alguém de confiança que entenda de números.',
      ],
      broken: ['Daqui não dá pra dizer. Numa oficina eles veem na hora, e olhar quase sempre é de graça.'],
      nature: [
        'Eu só estaria chutando, e planta se ofende. Numa floricultura eles sabem, ou quem tem a varanda mais bonita da rua.',
      ],
      travelplan: [
        'Isso muda toda hora, eu perguntaria pro pessoal de lá. O centro de turismo sabe, e quem cuida da pousada sabe mais ainda.',
      ],
      study: [
        'Não sei, e não quero ensinar nada errado. Na biblioteca acham em cinco minutos, e ainda ficam felizes.',
      ],
    },
    otherwise:
      'Vamos falar de outra coisa, prefiro que a gente continue na amizade. O que teve de bom no seu dia?',
  },
  gestures: [
    'se encosta na cadeira e pensa um pouco',
    'deixa tudo de lado para ouvir',
    'um olhar pela janela, e de volta',
    'faz que sim devagar',
    'puxa a cadeira um pouco mais para perto',
    'serve mais duas xícaras',
    'deixa passar um instante',
  ],
};
