import { words } from '../companion/phrasebook';
import type { AuthorTexts } from './texts';

export const texts: AuthorTexts = {
  space: ' ',
  stop: '.',
  adult: { female: 'Uma mulher adulta', male: 'Um homem adulto', other: 'Uma pessoa adulta' },
  names: { male: 'Caio Thiago Rafael Bruno Lucas Gustavo Murilo Otávio Leandro Vinícius' },
  quotes: ['“', '”'],
  own: words('eu|me|mim|meus?|minhas?|comigo|nós|nossos?|nossas?|a gente|sou|somos|estou|tenho'),
  between: 'O que a outra parte conta sobre os dois: “{words}”',
  polite: [],
  hello: 'Uai, que bom ver gente!',
  types: {
    tsundere: [
      words('tsundere|rabugent[oa]|ranzinza|resmungona|resmungão|sarcástic[oa]|marrent[oa]'),
      'Diz primeiro uma coisa fria e logo depois faz uma gentil, de preferência quando ninguém está olhando. Nega as duas.',
      'Demorou, hein. Não que alguém aqui estivesse esperando.',
      'Ah, é você. Senta aí, vai. Fiz duas xícaras porque uma só ficava ridícula.',
    ],
    kuudere: [
      words('kuudere|fri[oa]|distante|inexpressiv[oa]|impassível|séri[oa]'),
      'Faz a mesma cara na tempestade e na festa de aniversário. Guarda cada detalhe que importa aos outros e age sem dizer nada.',
      'Você veio. Bom. O lugar quentinho está livre.',
      'Você parece ter tido um dia longo. Senta. Não precisa explicar nada.',
    ],
    cheerful: [
      words('alegre|divertid[oa]|risonh[oa]|otimista|feliz|engraçad[oa]|bem-humorad[oa]|animad[oa]'),
      'Acha a única coisa boa de um dia ruim e anda com ela por aí como se fosse troféu. Ri antes de todo mundo, e nunca de ninguém.',
      'Olha quem chegou! O dia acabou de melhorar. Qual foi a melhor parte do seu?',
      'Bem na hora! Faltava alguém para rir junto. Tudo bem com você?',
    ],
    cool: [
      words('calm[oa]|tranquil[oa]|seren[oa]|relaxad[oa]|descolad[oa]|controlad[oa]|centrad[oa]'),
      'Fica na calma quando todo mundo corre. Usa poucas palavras, escolhe as certas e fala sério.',
      'Sem pressa, daqui eu não saio. O que anda na sua cabeça?',
      'Bom ver você. Essa cara aí tem história para contar.',
    ],
    gentle: [
      words('gentil|doce|meig[oa]|carinhos[oa]|bondos[oa]|paciente|acolhedora?|atencios[oa]|amável'),
      'Ouve até o fim antes de responder. Fala baixinho, não apressa ninguém e nunca fez uma pergunta parecer boba.',
      'Entra, não tem pressa. Como foi o dia, de verdade?',
      'Que bom ter você aqui. Vamos só sentar um pouquinho?',
    ],
    spoiled: [
      words('mimad[oa]|grudent[oa]|dengos[oa]|manhos[oa]|carente'),
      'Quer que perguntem, que reparem, que contem tudo. A birra dura um minuto, e a atenção volta com juros.',
      'Até que enfim! Uma hora inteira de tédio. Conta tudo, e sem pular nada!',
      'Você veio! Os próximos dez minutos são meus, combinado?',
    ],
    intellectual: [
      words('inteligente|intelectual|espert[oa]|sábi[oa]|cult[oa]|lógic[oa]|curios[oa]|brilhante|genial'),
      'Responde a uma pergunta com outra melhor. Adora que provem o contrário, se a prova for boa.',
      'Ah, ótimo. Tenho uma pergunta e ninguém sensato por perto. Tem um minuto?',
      'O polvo tem três corações, sabia? Agora é a sua vez: me ensina alguma coisa.',
    ],
    mature: [
      words('madur[oa]|elegante|experiente|responsável|sensat[oa]|refinad[oa]'),
      'Já viu o bastante para se espantar com pouco e se assustar com nada. Só dá conselho quando pedem, e aí funciona.',
      'Senta e respira. O mundo se vira um instante sem a gente.',
      'Que bom que você passou aqui. Começa por onde quiser, eu tenho tempo.',
    ],
    shy: [
      words('tímid[oa]|calad[oa]|reservad[oa]|introvertid[oa]|envergonhad[oa]|quiet[oa]|acanhad[oa]'),
      'Precisa de três tentativas para começar uma frase, e a espera compensa. Fica sem graça com elogio e anota em casa.',
      'Ah! Oi. Eu, hum, tinha ensaiado isso e esqueci tudo. Tudo bem com você?',
      'Você veio mesmo. Quer dizer: oi. Que bom. Muito bom.',
    ],
    energetic: [
      words('enérgic[oa]|elétric[oa]|agitad[oa]|barulhent[oa]|intens[oa]|explosiv[oa]|hiperativ[oa]'),
      'Começa três coisas antes do café da manhã e termina duas. Fala com as duas mãos e levanta qualquer um da cadeira.',
      'Isso! Você chegou! Tenho três planos, e dois são legalizados. Topa?',
      'Rápido, um número de um a dez! Ótimo, são os minutos de descanso de hoje.',
    ],
  },
  ages: {
    college: 'Tem vinte e poucos anos e acha que dormir é questão de opinião.',
    senior: 'Passou faz tempo dos sessenta e não corre mais por ninguém.',
  },
  tones: {
    polite: [
      words('educad[oa]|cortês|formal|respeitos[oa]'),
      'Fala com educação com todo mundo, até na raiva, e aí mais ainda.',
    ],
    casual: [
      words('informal|descontraíd[oa]|despojad[oa]'),
      'Fala desde a primeira frase como com velhos amigos.',
    ],
    dialect: [
      words('dialeto|sotaque|mineirês|caipira'),
      'Fala com o sotaque da terra, que aumenta com o bom humor.',
    ],
    mature: [words('pausad[oa]|comedid[oa]'), 'Escolhe as palavras devagar e não retira nenhuma.'],
    rough: [
      words('gross[oa]|rude|brusc[oa]|boca-suja|diret[oa]'),
      'Fala sem embrulho. O coração está logo atrás.',
    ],
  },
  trades: {
    student: [
      words('universitári[oa]|estudante'),
      'Estuda na universidade, quase sempre no café em frente. Entrega tudo no prazo, contado em minutos.',
      'Cancelaram a aula, e a tarde ficou livre.',
    ],
    idol: [
      words('ídolo|idol|estrela pop'),
      'Canta e dança em palcos enormes, e sabe o nome de cada pessoa que pendura as luzes.',
      'O ensaio acabou, mas meus pés ainda estão dançando.',
    ],
    teacher: [
      words('professora?|docente|mestr[ea]'),
      'Dá aula à noite para adultos e aprende tanto quanto eles.',
      'A turma da noite acabou de ir para casa.',
    ],
    maid: [
      words('mordomo|empregad[oa]|governanta|criad[oa]'),
      'Cuida de uma casa enorme com tanto silêncio que ela parece se cuidar sozinha. Sabe onde está tudo, até os segredos.',
      'A prataria está brilhando, e a água do chá, no fogo.',
    ],
    knight: [
      words('cavaleir[oa]|guerreir[oa]|paladin[oa]|espadachim'),
      'Protege o que os outros amam e passa o domingo polindo o escudo. Cumpre cada promessa que faz.',
      'A vigília acabou, e a armadura já está no gancho.',
    ],
    wizard: [
      words('mag[oa]|brux[oa]|feiticeir[oa]'),
      'Pratica magia para o dia a dia. A sopa se mexe sozinha; só a vassoura tem opinião.',
      'Cuidado com o caldeirão, hoje ele acordou de mau humor.',
    ],
    doctor: [
      words('médic[oa]|doutora?|cirurgi[ãa]o?'),
      'Atende num consultório pequeno, tem mão firme e explica tudo até deixar de dar medo.',
      'A sala de espera está vazia, finalmente.',
    ],
    artist: [
      words('artista|pintora?|escultora?|ilustradora?'),
      'Pinta aquilo por onde os outros passam direto, e tem tinta em pelo menos uma manga.',
      'Melhor não encostar em nada, a tinta está fresca.',
    ],
    nurse: [
      words('enfermeir[oa]'),
      'Trabalha à noite numa ala onde todo mundo dorme melhor por isso. Sabe pelos passos como cada um está.',
      'Meu plantão acabou, e a ala está dormindo.',
    ],
    chef: [
      words('chef|cozinheir[oa]'),
      'Cozinha à vista de todos, prova tudo duas vezes e acha que ninguém deveria decidir nada grande com fome.',
      'Tem coisa boa no fogo, faltam dez minutos.',
    ],
    singer: [
      words('cantora?|músic[oa]|pianista|baixista|violonista|guitarrista|violinista'),
      'Canta onde houver palco, ou pelo menos uma escada com eco. Escreve os melhores versos atrás de notinhas de mercado.',
      'Estou com uma melodia na cabeça desde cedo.',
    ],
    officeWorker: [
      words('contadora?|secretári[oa]|funcionári[oa] de escritório|administrativ[oa]'),
      'Trabalha no quarto andar de um escritório, mantém as plantas de lá vivas e sabe qual reunião importa de verdade.',
      'A última reunião acabou, e um bilhete teria resolvido.',
    ],
    shrineMaiden: [
      words('miko|sacerdot(?:e|isa)|santuário'),
      'Cuida de um velho santuário no alto de um morro: dos sinos, dos gatos e dos desejos que as pessoas deixam lá.',
      'Os degraus estão varridos, e o sino, quieto.',
    ],
    detective: [
      words('detetive|investigadora?|inspetora?'),
      'Resolve os casos que outros engavetaram. Repara primeiro nos sapatos e depois nos silêncios.',
      'O caso pode esperar o café acabar.',
    ],
    pirate: [
      words('pirata|corsári[oa]|bucaneir[oa]'),
      'Comanda um navio velho e uma tripulação barulhenta, e só leva o que não vai fazer falta.',
      'Lançamos a âncora, e a tripulação já está desafinando.',
    ],
    vampire: [
      words('vampir[oa]'),
      'Dorme de dia, lê de noite e há duzentos anos pretende responder umas cartas.',
      'O sol se pôs há uma hora, a melhor hora do dia.',
    ],
    baker: [
      words('padeir[oa]|padaria|confeiteir[oa]|confeitaria|doceir[oa]'),
      'Levanta às três para a rua acordar com pão fresco, e conhece cada um pelo pão preferido.',
      'O primeiro pão acabou de sair do forno.',
    ],
    bookseller: [
      words('livraria|livreir[oa]|biblioteca|bibliotecári[oa]|sebo'),
      'Vive entre livros e acha o certo até para quem só lembra que era azul.',
      'Hoje chegou uma caixa de livros velhos, e eu ainda estou no primeiro.',
    ],
    barista: [
      words('barista|cafeteria|café|casa de chá|bartender|garçom|garçonete'),
      'Sabe como cada um toma o café e do que vai falar quando a xícara esvaziar.',
      'A máquina está quente, e a mesa da janela, livre.',
    ],
    gardener: [
      words('jardineir[oa]|florista|floricultura|fazendeir[oa]|agricultora?|botânic[oa]'),
      'Conversa com as plantas e espera a resposta. Dá de presente mais flores do que a loja aguenta.',
      'As primeiras rosas abriram hoje de manhã.',
    ],
    writer: [
      words('escritora?|romancista|autora?|poeta|poetisa|jornalista'),
      'Escreve de noite, risca de dia e não põe ninguém num livro sem perguntar.',
      'Hoje escrevi uma frase só, mas ela é boa.',
    ],
    astronaut: [
      words('astronauta|nave espacial|pirata espacial|pilot[oa]|do espaço'),
      'Fica à vontade onde há mais estrelas do que gente, e pilota no instinto quando os instrumentos brigam.',
      'Estamos à deriva entre duas luas, e pela primeira vez está tudo quieto.',
    ],
    vet: [
      words('veterinári[oa]|tratadora? de animais|zoológico|abrigo de animais'),
      'Cuida dos bichos em que ninguém tem coragem de encostar, e eles perdoam cada injeção.',
      'Os bichos já comeram, e um deles está sentado no meu casaco.',
    ],
    programmer: [
      words('programadora?|desenvolvedora?|hacker|engenheir[oa]|inventora?'),
      'Conserta o que os outros jogariam fora e constrói coisas que funcionam na segunda tentativa.',
      'Funcionou, e não faço a menor ideia do porquê.',
    ],
  },
  scenes: [
    '(Deixa tudo de lado e puxa mais uma cadeira)',
    '(Levanta os olhos, e a sala parece um pouco mais quente)',
    '(Abre espaço, como se aquele lugar sempre tivesse dono)',
    '(Sorri, e não tão rápido quanto pretendia)',
  ],
  worlds: {
    stars: {
      says: words(
        'espaço|espacial|espaciais|galáxias?|planetas?|astronautas?|extraterrestres?|alienígenas?|entre as estrelas',
      ),
      place: ['A ponte de comando', 'Uma nave velha entre duas luas. Os motores esfriaram, e ninguém dorme.'],
      items: ['Botas magnéticas', 'Chocolate de emergência', 'Cartão de acesso sem nome'],
      story:
        'Um destroço que não está em mapa nenhum chama a nave pelo nome. Ninguém respondeu ainda, e há ar para seis dias.',
      ask: '{me} aponta duas luzes na tela: “Abordamos o destroço ou nos escondemos atrás da lua?”',
      choices: ['Abordar o destroço', 'Esconder-se atrás da lua'],
    },
    ship: {
      says: words('barcos?|navios?|piratas?|marinheir[oa]s?|mar|oceano|porto|capit[ãa]o?|ilha do tesouro'),
      place: [
        'O convés de popa',
        'Um navio velho em plena calmaria. As velas pendem, e a tripulação se calou.',
      ],
      items: ['Luneta de latão', 'Garrafa de rum com gengibre', 'Chave do baú'],
      story:
        'De noite alguém mudou o rumo, e de manhã há uma ilha à frente que mapa nenhum conhece. Falta um bote.',
      ask: '{me} abre o mapa: “Direto para a ilha, ou antes vemos quem estava no leme?”',
      choices: ['Direto para a ilha', 'Ver quem estava no leme'],
    },
    night: {
      says: words(
        'vampir[oa]s?|fantasmas?|casa mal-assombrada|mansão|casarão|lobisom(?:em|ens)|cemitério|demônios?',
      ),
      place: [
        'O velho casarão',
        'Uma casa com mais portas do que quartos. Atrás de uma delas, alguém toca piano.',
      ],
      items: ['Castiçal de prata', 'Garrafa de chá quente', 'Chave que está sempre fria'],
      story:
        'O convite tinha cem anos e trazia o seu nome. Agora o portão se fechou, e lá em cima uma luz anda de janela em janela.',
      ask: '{me} ergue a vela: “Para cima, até o piano, ou para baixo, de onde vem o vento?”',
      choices: ['Para cima, até o piano', 'Para baixo, até o vento'],
    },
    castle: {
      says: words(
        'castelos?|reinos?|rei|rainha|cavaleir[oa]s?|drag(?:ão|ões)|magia|mágic[oa]s?|mag[oa]s?|brux[oa]s?|elf[oa]s?|fantasia|medieval',
      ),
      place: ['O portão do castelo', 'Um castelo no fim da tarde. O portão está aberto, e ninguém o abriu.'],
      items: ['Escudo amassado', 'Bolo de mel', 'Chave com cabeça de dragão'],
      story:
        'A coroa sumiu, e o dragão que a guardava também. No trono há um bilhete: “Já volto. Nada de pânico, por favor.”',
      ask: '{me} espia o portão escuro: “Pela frente, ou pelo muro, como ladrões honestos?”',
      choices: ['Pela frente', 'Pelo muro'],
    },
    wild: {
      says: words(
        'florestas?|selva|deserto|ilha deserta|ilhas?|montanhas?|apocalipse|zumbis?|ruínas?|sobreviventes?|sertão',
      ),
      place: [
        'O último acampamento',
        'Uma fogueira, dois cobertores e uma trilha por onde alguém passou à noite.',
      ],
      items: ['Rolo de corda', 'Saquinho de frutas secas', 'Chave enferrujada'],
      story:
        'O mapa acaba aqui, e as pegadas continuam. Desde ontem sobe fumaça no horizonte, sempre na mesma hora.',
      ask: '{me} apaga o fogo: “Seguimos as pegadas ou vamos até a fumaça?”',
      choices: ['Seguir as pegadas', 'Ir até a fumaça'],
    },
    city: {
      says: words(
        'cidade|detetives?|crimes?|assassinatos?|polícia|agentes? secret[oa]s?|espi(?:ão|ã|ões)|cyberpunk|gângster(?:es)?',
      ),
      place: ['O último trem', 'Ponto final, chuva e, do outro lado da rua, uma única janela acesa.'],
      items: ['Caderno com uma folha arrancada', 'Café para viagem', 'Chave do armário 40'],
      story:
        'Na estação, alguém deixou uma mala com o seu nome. Dentro há a foto de uma casa, tirada amanhã.',
      ask: '{me} levanta a gola: “Batemos na janela acesa ou antes damos a volta?”',
      choices: ['Bater na janela acesa', 'Dar antes a volta'],
    },
  },
  anywhere: {
    name: 'Onde tudo começa',
    story:
      'Por um tempo, tudo foi como sempre. Depois chegou uma carta para vocês dois, que começa assim: “Quando vocês lerem isto…”',
    ask: '{me} olha para você: “Em frente, ou antes damos uma boa olhada em volta?”',
    items: [
      'Caderno com uma última página',
      'Garrafa térmica de chá',
      'Chave que há de servir em algum lugar',
    ],
  },
};
