import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      'atac\\p{L}*|ataqu\\p{L}*|bat(?:o|er|emos)|golpe\\p{L}*|lut\\p{L}*|brig\\p{L}*|combat\\p{L}*|mat(?:o|ar)|atir(?:o|ar) (?:n|contra)\\p{L}*|dispar\\p{L}*|soc\\p{L}*|chut\\p{L}*|defend\\p{L}*|esfaque\\p{L}*',
    ),
    rest: words(
      'descans\\p{L}*|durm\\p{L}*|dorm\\p{L}*|esper\\p{L}*|sent(?:o|ar|amos|a)|fic(?:o|ar|amos)|acamp\\p{L}*|respir\\p{L}*|repous\\p{L}*|paus\\p{L}*',
    ),
    use: words(
      'us(?:o|ar|amos|a)|utiliz\\p{L}*|abr(?:o|ir|imos|e)|peg\\p{L}*|do[iu]|dar|ofere[cç]\\p{L}*|jog(?:o|ar)|lanç\\p{L}*|com(?:o algo|er|emos|ida)|beb\\p{L}*|consert\\p{L}*|constru\\p{L}*|acend\\p{L}*|empurr\\p{L}*|pux\\p{L}*|gir\\p{L}*|pag\\p{L}*|compr\\p{L}*|vend\\p{L}*|troc\\p{L}*|ajud\\p{L}*',
    ),
    talk: words(
      'fal\\p{L}*|pergunt\\p{L}*|dig(?:o|amos)|diz\\p{L}*|cham\\p{L}*|grit\\p{L}*|respond\\p{L}*|cumpriment\\p{L}*|cant\\p{L}*|sussurr\\p{L}*|negoci\\p{L}*|convenc\\p{L}*|explic\\p{L}*|convers\\p{L}*|interrog\\p{L}*',
    ),
    look: words(
      'olh\\p{L}*|procur\\p{L}*|examin\\p{L}*|revist\\p{L}*|inspecion\\p{L}*|le(?:io|r|mos)|observ\\p{L}*|escut\\p{L}*|ouv(?:ir|imos)|ouço|investig\\p{L}*|escond\\p{L}*|espi\\p{L}*|ver|vejo',
    ),
    go: words(
      'vou|vamos|ir|and(?:o|ar|amos)|caminh\\p{L}*|corr\\p{L}*|sig(?:o|a|amos)|segu\\p{L}*|entr\\p{L}*|escal\\p{L}*|sub(?:o|ir|imos)|avanç\\p{L}*|continu\\p{L}*|pul\\p{L}*|nad(?:o|ar)|atravess\\p{L}*|volt\\p{L}*|explor\\p{L}*|adiante|em frente',
    ),
  },
  tries: {
    fight: [
      'Você ergue os punhos. Ninguém aqui quer briga, e {me} os abaixa com delicadeza.',
      'Um golpe corajoso. Só o ar ficou impressionado.',
      'Você procura em volta alguém que merecesse, e não acha.',
    ],
    rest: [
      'Você se senta um instante e conta os roxos.',
      'Você fecha os olhos por dez respirações. Na oitava, {me} pigarreia.',
      'Uma pausa curta. Até o vento se senta.',
    ],
    use: [
      'Você revira a bolsa, tenta isto e aquilo, e guarda tudo de novo.',
      'Você vira a coisa nas mãos. Não é aqui, parece, e ainda não é hora.',
      'Não serve em lugar nenhum, mas valeu a tentativa.',
    ],
    talk: [
      'Você chama. Só o eco está a fim de conversa.',
      'Você diz em voz alta, e ajuda, pelo menos a você.',
      'Ninguém responde, mas em algum lugar uma porta se fecha bem de mansinho.',
    ],
    look: [
      'Você olha tudo duas vezes. Na segunda, uma coisa salta aos olhos.',
      'Você se agacha e passa o dedo. Alguém esteve aqui antes.',
      'Você olha com calma. Quase tudo é poeira, e o resto é interessante.',
    ],
    go: [
      'Você sai andando, e o caminho vem junto.',
      'Vocês avançam um bom pedaço sem olhar para trás.',
      'Um pé, depois o outro. Até agora tem dado certo.',
    ],
  },
  shrugs: [
    '{me} pensa nisso por um momento e simplesmente vai na frente.',
    'O mundo finge que não viu. Vocês seguem adiante.',
    'Em algum lugar, um passarinho ri. Vale como um sim.',
    '{me} concorda com a cabeça, como se aquilo fosse um plano, e aponta para a frente.',
  ],
  sets: [
    'Um aceno de cabeça, e pé na estrada. Os primeiros passos são sempre os mais leves.',
    'Dito e feito.',
    'Vocês apertam as correias, e lá vão.',
  ],
  starts: {
    'Seguir a corrente':
      'A corrente leva o navio sem pressa, como quem conhece o caminho de casa. Ao meio-dia, o mar muda de cor, e o mapa, de ideia.',
    'Seguir as gaivotas':
      'As gaivotas voam em fila, coisa que gaivota não faz. A última olha para trás, para ver se vocês vêm.',
    'Abordar o destroço':
      'Vocês atravessam por uma corda. A bordo não há ninguém, só uma mesa posta para dois, e a sopa ainda está quente. Atrás dela, uma escotilha aberta.',
    'Esconder-se atrás da lua':
      'Vocês deslizam para a sombra e prendem a respiração. O destroço chama mais duas vezes e depois põe uma musiquinha, como se tivesse todo o tempo do mundo. No fim, vocês vão até lá.',
    'Direto para a ilha':
      'A quilha raspa na areia. Na praia está o bote que faltava, bem amarrado, e dele saem pegadas, numa direção só.',
    'Ver quem estava no leme':
      'Todo mundo estava dormindo, todo mundo jura, e todo mundo olha para a cozinha. Tem geleia no leme. “A ilha tem amoras”, diz uma voz bem baixinha.',
    'Para cima, até o piano':
      'A música para quando vocês abrem a porta. O banquinho ainda está quente, e na partitura está escrito: “A página dois está no porão.”',
    'Para baixo, até o vento':
      'No porão há uma porta aberta que não consta em planta nenhuma. Atrás dela, um corredor segue por baixo do jardim, e alguém acendeu as lâmpadas.',
    'Pela frente':
      'Ninguém impede vocês. Na guarita, alguém dorme debaixo de um capacete e aponta o caminho sem acordar.',
    'Pelo muro':
      'No meio da subida vocês cruzam com outros dois ladrões que descem. “Tarde demais, já levaram tudo”, dizem, e deixam a escada.',
    'Seguir as pegadas':
      'Depois de uma hora há dois rastros, depois três, depois o de vocês. Alguém anda em círculos por aqui, e não são só vocês.',
    'Ir até a fumaça':
      'É mais longe do que parecia. No meio do caminho há uma placa sem uma única palavra, mas alguém pendurou nela um copo de água fresca.',
    'Bater na janela acesa':
      'A luz se apaga e se acende de novo. Uma mão passa um bilhete pela fresta: “Aqui não. Agora não. Mas sim.”',
    'Dar antes a volta':
      'No quintal há duas bicicletas, um selim molhado e um seco. Então alguém ficou, e alguém acabou de chegar. A porta dos fundos está encostada.',
    'Olhar em volta primeiro':
      'Você olha tudo com calma, uma vez só. Quase tudo olha de volta como quem não quer nada. Uma coisa, não.',
    'Partir agora mesmo': 'Vocês já estão a caminho antes que a ideia mude de ideia.',
  },
  talks: [
    'O caminho pode esperar um instante.',
    'Vocês param, e {me} se vira para você.',
    'Nada se mexe enquanto vocês conversam.',
    'Lado a lado, vocês olham o que vem pela frente.',
    '{me} deixa passar um momento antes de responder.',
    'Em algum lugar pinga água. De resto, silêncio.',
  ],
  wonders: [
    'Eu estava torcendo para você não perguntar.',
    'Pergunte de novo quando a gente sair dessa.',
    'Tenho uma teoria. Ainda dá vergonha de dizer em voz alta.',
    'Conto tudo o que sei: menos do que eu gostaria.',
  ],
  waits: [
    ['Aqui, boa vontade não basta. A palavra é dos dados.', 'Vai, joga. Eu prendo a respiração pela dupla.'],
    [
      'Nada vai se mexer até você ousar. O dado está ali.',
      'Primeiro tem que soprar. Não adianta nada, mas é tradição.',
    ],
    ['Você repassa tudo na cabeça mais uma vez. Agora só falta a sorte.', 'Dê o que der, eu estou bem aqui.'],
  ],
  stake: 'Se der errado, custa {hp} pontos de vida.',
  lastStake: 'Se der errado, a história acaba aqui.',
  reached: [
    'E de repente tudo se encaixa. Conseguido: {goal}.',
    'Era a peça que faltava. Pode riscar da lista: {goal}.',
    'Leva um momento até você perceber que acabou. Conseguido: {goal}.',
  ],
  done: 'Conseguido: {goal}.',
  arrives: [
    'O caminho leva vocês adiante: {place}. {about}',
    'Quando a luz volta, dá para ver aonde vocês estavam indo: {place}. {about}',
    'E então está bem diante de vocês: {place}. {about}',
  ],
  shares: [
    'No caminho, vocês dividem o que têm: {item}. O que doía há pouco já dói menos.',
    'Vocês param uma vez só, e é por isto: {item}. Depois, as pernas lembram para que servem.',
  ],
  opens: [
    'Falta mais um obstáculo, e agora você entende por que carregava isto: {item}. Vocês passam.',
    'Enfim isto mostra a que veio: {item}. Ainda bem que você guardou.',
  ],
  take: 'Usar isto: {item}',
  taken: [
    [
      '{item}: faz mais bem do que deveria. A dor larga você.',
      'Melhorou? Você estava com cara de quem precisava.',
    ],
    [
      'Você não tem pressa. {item}, até o último restinho. As mãos já não tremem.',
      'Não vi nada. Mas bem que eu teria provado.',
    ],
    [
      '{item}: bem na hora certa. Você sente as forças voltando.',
      'Olha você aí de novo. Eu já estava ensaiando um discurso.',
    ],
  ],
  won: [
    [
      'A última peça encontra seu lugar: {goal}. Por um tempo ninguém diz nada, porque não há mais nada a fazer. Aí alguém começa a bater palmas, e pega.',
      'Então é assim o fim de uma história. Valeu por me levar junto.',
    ],
    [
      'Está feito: {goal}. Na volta, tudo parece menor do que na ida, menos vocês.',
      'Se perguntarem, vou dizer que foi fácil. Você confirma, né?',
    ],
    [
      'Vocês conseguiram: {goal}. Quem duvidava vem apertar a mão de vocês. Alguns trazem bolo.',
      'Guarde este momento. Eu vou contar errado por anos.',
    ],
    [
      'O fim chega tão quieto que quase passa batido: {goal}. Aí alguém ri, de puro alívio, e a risada é sua.',
      'Eu tinha preparado um discurso. Não sobrou uma palavra, e deve ser melhor assim.',
    ],
    [
      'E aí não há mais nada a fazer: {goal}. Você ainda procura a próxima coisa, por costume, e só encontra um bom lugar para sentar.',
      'Me pergunte amanhã se tive medo. Hoje é dia de contar vantagem.',
    ],
  ],
  lost: [
    [
      'Você dá mais três passos, e então suas forças acabam. A última coisa que você percebe é {me}, que levanta você do chão e carrega até o começo do caminho.',
      'A história pode esperar. Você, não. Descanse, e depois a gente mostra para ela.',
    ],
    [
      'Você ainda avança um pouco, só na teimosia. Quando abre os olhos de novo, está tudo macio e cheira a sopa.',
      'Você dormiu dois dias. Só contei para quatro pessoas que você ronca.',
    ],
  ],
  recalls: {
    words: [
      'Foi assim que começou: “{words}” Agora já soa como algo que pode ter um fim.',
      '{me} diz a frase com que tudo começou: “{words}” Desta vez ninguém pergunta o que ela quer dizer.',
    ],
    ally: [
      '{ally} já está aqui, e não quer dizer como.',
      '{ally} olha em volta e decide que gosta do lugar.',
      '{ally} conta as cabeças. Não falta ninguém.',
    ],
    item: [
      'Só agora você percebe o que estava apertando o tempo todo: {item}.',
      'E pensar que isto quase ficou para trás: {item}.',
      'Sua mão vai até a bolsa, para ver se ainda está ali: {item}.',
    ],
    home: [
      'Alguém pergunta de onde vocês vêm. “{home}”, diz {me}, como se isso explicasse tudo.',
      'Entre os nomes que outros riscaram aqui, há um que você conhece: {home}.',
    ],
  },
  keeps: {
    words: [
      'Daqui a uns anos alguém vai escrever tudo isto, e a primeira frase já está pronta: “{words}”',
      'Quando você contar, vai sempre começar assim: “{words}” E ninguém vai embora antes do fim.',
    ],
    ally: [
      '{ally} fica para mais uma xícara, e depois para outra.',
      '{ally} quer ouvir tudo de novo desde o começo, embora ninguém tenha visto mais de perto.',
    ],
    item: [
      'Uma coisa você guarda, ofereçam o que oferecerem: {item}.',
      'Na sua estante vai ter algo que toda visita pergunta o que é: {item}.',
    ],
    home: [
      'Onde tudo começou, há uma luz acesa para vocês: {home}.',
      'Num certo lugar já sabem de tudo, e puseram água para ferver: {home}.',
    ],
  },
  lingers: [
    [
      'Ninguém mais tem pressa. A noite tira os sapatos.',
      'A gente mereceu. Não deixe ninguém dizer o contrário.',
    ],
    [
      'Para variar, não há nada para achar, nada para abrir e nada a que sobreviver.',
      'Eu me acostumaria com isso. Me dê até amanhã.',
    ],
    [
      'Em algum lugar alguém ainda bate palmas, por conta própria e com muita convicção.',
      'Deixe. Faz bem para os braços.',
    ],
    [
      'Vocês deixam o momento durar o quanto quiser.',
      'Fique mais um pouco. A próxima aventura sabe onde a gente mora.',
    ],
  ],
  returns: [
    'Algumas semanas depois. Está tudo no lugar, e você quase começava a acreditar que ia continuar assim. Então batem na porta, e um bilhete desliza por baixo dela: “{goal}.”',
    'Vocês estão de volta onde tudo começou. A água ainda nem ferveu quando alguém abre um mapa na mesa e diz: “Desculpem o incômodo.” No mapa, em letras grandes, está escrito do que se trata: {goal}.',
  ],
  again: 'Tentar de novo',
  next: 'Próxima aventura: {goal}',
  quests: {
    combat: {
      story:
        'À meia-noite, o sino de Corvalto tocou uma vez e se calou. Alguém tomou o desfiladeiro durante a noite, e na soleira há uma manopla com um bilhete: “Venham buscar”.',
      items: ['Escudo redondo', 'Poção de cura', 'Chave da portinhola'],
      places: [
        [
          'Corvalto',
          'Uma fortaleza pequena ao pé de um desfiladeiro que tem dono novo desde ontem à noite.',
          'castle',
        ],
        ['O Campo da Fumaça', 'Tendas, estandartes e mais panelas do que espadas.', 'battlefield'],
        [
          'O Desfiladeiro de Ferro',
          'Uma garganta, um só portão, e alguém atrás dele que não pretende abrir.',
          'mountain',
        ],
      ],
      goals: [
        ['Retomar o Desfiladeiro de Ferro', 'Descobrir quem lidera os outros e resolver isso cara a cara.'],
        ['Medir a força dos outros', 'Contar as fogueiras, e depois quem está sentado nelas.'],
        ['Conquistar o guardião do portão', 'Quem guarda o portão nunca quis esta guerra.'],
      ],
    },
    romance: {
      story:
        'Uma vez por ano, o povo de Rio Manso solta lanternas na água, cada uma com um desejo. Duas voltaram hoje cedo, a sua e mais uma, amarradas com linha vermelha.',
      items: ['Lanterna de papel', 'Amendoim doce', 'Chave da casa de barcos'],
      places: [
        ['Rio Manso', 'Uma cidadezinha que pendura as lanternas uma semana antes da hora, todo ano.', 'town'],
        ['A velha casa de barcos', 'Cheira a verniz e a verão, e alguém varreu o chão.', 'river'],
        ['O Morro das Lanternas', 'Daqui de cima, parece que o rio pegou as estrelas emprestadas.', 'night'],
      ],
      goals: [
        ['Descobrir quem amarrou as lanternas', 'Seguir a linha vermelha até a mão que deu o nó.'],
        ['Aprender a valsa lenta', 'A festa termina com ela, e ninguém a dança sem par.'],
        ['Pôr o barquinho na água', 'Faz dez anos que ele não flutua, e ele bem que gostaria.'],
      ],
    },
    exploration: {
      story:
        'A balsa que trouxe você só volta na primavera. No cais, alguém deixou um mapa com o seu nome, e uma única estrada foi traçada com tinta ainda fresca.',
      items: ['Lampião de viagem', 'Ervas de cura', 'Chave enferrujada da torre'],
      places: [
        [
          'Vau da Névoa',
          'Uma vila de casas tortas à beira do rio, onde sinos tocam debaixo d’água à noite.',
          'town',
        ],
        ['A torre antiga', 'Ela se debruça sobre a água, e a porta fica no segundo andar.', 'ruins'],
        ['O fim da estrada', 'Aqui a tinta acaba, no meio de um campo cheio de vento.', 'meadow'],
      ],
      goals: [
        [
          'Descobrir quem desenhou o mapa',
          'Seguir a tinta fresca até o fim da estrada e encontrar quem chamou você.',
        ],
        ['Conquistar um aliado na vila', 'Alguém conhece o segredo dos sinos. Ganhe essa confiança.'],
        ['Abrir a torre antiga', 'Encontrar a porta da chave enferrujada.'],
      ],
    },
    survival: {
      story:
        'O avião de suprimentos pousou do lado errado da serra, e o piloto acenou com tanta alegria que vocês acenaram de volta. Ninguém vai sentir a falta de vocês antes de seis dias.',
      items: ['Rolo de corda', 'Lata de bolachas', 'Chave da caixa do rádio'],
      places: [
        ['O último abrigo', 'Quatro paredes, meio telhado e um fogão que alguém batizou.', 'snowfield'],
        ['A Gruta do Vento', 'De dia ela inspira, de noite expira, e lá dentro é seco.', 'cave'],
        ['A Crista da Fumaça', 'Uma fogueira aqui em cima se vê de três vales.', 'mountain'],
      ],
      goals: [
        ['Levar todos para casa antes da geada', 'Acender um fogo que se veja do outro lado da serra.'],
        ['Achar comida para seis dias', 'A serra tem de sobra. Só não sai distribuindo.'],
        ['Fazer o velho rádio falar', 'Falta uma peça, e algum bicho a levou.'],
      ],
    },
    business: {
      story:
        'Alguém que você nunca viu deixou para você uma casa de chá. No caixa há nove moedas, e na porta, um aviso: fechamos de vez no fim do mês.',
      items: ['Livro de visitas com falhas', 'Pacote de chá forte', 'Chave do porão'],
      places: [
        [
          'O Bule Torto',
          'Onze mesas, nenhuma igual à outra, e um sininho que toca antes de alguém entrar.',
          'cafe',
        ],
        ['O mercado noturno', 'À luz das lanternas vende-se aqui tudo o que de dia não tem preço.', 'market'],
        ['A Casa das Guildas', 'Mármore, eco e gente que não paga um chá há anos.', 'town'],
      ],
      goals: [
        ['Salvar o Bule Torto', 'Encher as onze mesas antes que o aviso da porta tenha razão.'],
        [
          'Ganhar dez fregueses fiéis',
          'A primeira visita é pelo chá; a segunda, por quem se lembra da gente.',
        ],
        ['Achar a receita perdida', 'Está escondida onde só alguém com fome olharia.'],
      ],
    },
    mystery: {
      story:
        'Hoje cedo, a cama do quarto doze estava feita, a porta trancada por dentro, e a hóspede, sumida. O Hotel Meridiano não quer escândalo. Por isso chamou você.',
      items: ['Lupa', 'Garrafa de café preto', 'Chave sem número'],
      places: [
        ['Hotel Meridiano', 'Quatro andares de carpete que engole os passos, e as testemunhas.', 'town'],
        ['A sala de leitura', 'Aqui se cochicha, e assim se ouve melhor quem mente.', 'library'],
        ['O jardim de inverno', 'Vidro, palmeiras e uma vidraça colocada ontem.', 'garden'],
      ],
      goals: [
        ['Encontrar a hóspede do quarto doze', 'Entender como se sai de um quarto trancado, e por quê.'],
        ['Achar a segunda chave', 'São duas por quarto. Oficialmente.'],
        ['Fazer o porteiro da noite falar', 'Ele ouve tudo, e ninguém nunca lhe perguntou nada.'],
      ],
    },
  },
  realms: {
    stars: {
      places: [
        [
          'A estação calada',
          'Todas as luzes acesas, todas as escotilhas abertas, e alguém acabou de regar as plantas.',
          'laboratory',
        ],
        ['A cúpula atrás da lua', 'Nenhum sinal chega até aqui, e mesmo assim há uma luz acesa.', 'night'],
      ],
    },
    ship: {
      places: [
        ['A ilha sem nome', 'No mapa, aqui só existe uma mancha de café.', 'beach'],
        ['O porto afundado', 'Na maré baixa ele volta à tona, com sinos e tudo.', 'harbor'],
      ],
    },
    night: {
      places: [
        ['A longa galeria', 'Os retratos olham para além de quem passa, todos para o mesmo lado.', 'castle'],
        ['A capela na neblina', 'É mais velha que a casa, e mais bem cuidada do que deveria.', 'graveyard'],
      ],
    },
    castle: {
      places: [
        [
          'A floresta que sussurra',
          'As árvores conversam até chegar alguém. Aí fingem que foi o vento.',
          'forest',
        ],
        ['A torre acima das nuvens', 'Quem fez esta escada não esperava visitas.', 'sky'],
      ],
    },
    wild: {
      places: [
        [
          'A estrada coberta de mato',
          'Debaixo do musgo corre uma linha branca, e ela ainda sabe aonde ia.',
          'forest',
        ],
        ['O vale atrás da fumaça', 'Telhados, hortas e gente surpresa de ver vocês.', 'meadow'],
      ],
    },
    city: {
      places: [
        ['A cidade acima dos telhados', 'Aqui em cima há outras ruas, e ninguém para no vermelho.', 'night'],
        ['A casa sem número', 'Todo mapa deixa um vazio aqui, e lá em cima há uma luz acesa.', 'town'],
      ],
    },
    desert: {
      says: words('desertos?|dunas?|oásis|saara|caravanas?'),
      places: [
        ['O poço das caravanas', 'A água é doce, e quem bebe deixa uma história.', 'desert'],
        ['A cidade debaixo da areia', 'O vento a descobre um dia por ano. É hoje.', 'ruins'],
      ],
    },
    academy: {
      says: words('universidades?|academias?|faculdades?|campus|escolas?|curso noturno|aulas noturnas'),
      places: [
        ['A biblioteca à noite', 'Os livros dormem, e um deles fala dormindo.', 'library'],
        ['O anfiteatro trancado', 'Lá dentro alguém dá uma aula, e faz anos que não para.', 'academy'],
      ],
    },
    anywhere: {
      places: [
        ['A sala atrás da porta trancada', 'Sempre esteve fechada. Hoje não.'],
        ['O lugar aonde ninguém vai', 'Está tudo quieto, e alguém deixou uma luz acesa.'],
      ],
    },
  },
  elsewhere: [
    ['O outro lado', 'Aqui é tudo como lá, só que ao contrário.'],
    ['A última luz', 'Dizem que depois dela não há mais nada. Ninguém foi ver.'],
  ],
  goals: {
    combat: [
      ['Encarar quem comanda os outros', 'Descobrir quem dá as ordens e resolver isso frente a frente.'],
      ['Achar o ponto fraco deles', 'Ninguém é forte em tudo. Primeiro olhar, depois agir.'],
      ['Conquistar alguém do outro lado', 'Do lado de lá, nem todo mundo quer essa luta.'],
    ],
    romance: [
      ['Descobrir com o que a outra pessoa sonha', 'Perguntar o que ninguém mais perguntou.'],
      ['Dividir uma noite tranquila', 'Sem relógio, sem tarefa e sem ninguém para salvar.'],
      ['Cumprir uma pequena promessa', 'As grandes são fáceis. As pequenas é que contam.'],
    ],
    exploration: [
      ['Chegar ao lugar que não está no mapa', 'Seguir em frente onde todos os outros voltaram.'],
      ['Achar quem conhece o caminho', 'Alguém já esteve lá. É preciso ganhar sua confiança.'],
      ['Abrir o que está trancado há tempos', 'Existe uma chave. Sempre existe.'],
    ],
    survival: [
      ['Levar todo mundo para casa', 'Aguentar até a ajuda chegar, ou ser a ajuda.'],
      ['Achar o que comer', 'Procurar onde ninguém procurou ainda.'],
      ['Pedir socorro', 'Alguém está ouvindo lá fora. É preciso se fazer ouvir.'],
    ],
    business: [
      ['Fazer o negócio prosperar', 'Até a concorrência vir perguntar como se faz.'],
      ['Conquistar os primeiros clientes fiéis', 'As pessoas voltam aonde são lembradas.'],
      ['Achar um sócio honesto', 'Alguém que conte direito mesmo quando ninguém olha.'],
    ],
    mystery: [
      ['Descobrir o que aconteceu de verdade', 'Juntar as peças até sobrar uma única história.'],
      ['Achar a pista que falta', 'Ela está onde todos olham e ninguém vê.'],
      ['Fazer a testemunha calada falar', 'Alguém sabe mais do que diz.'],
    ],
  },
  ends: {
    'Retomar o Desfiladeiro de Ferro':
      'Quem lidera os outros tira o elmo: é a antiga comandante de Corvalto, dada como morta por quem lhe devia três anos de soldo. Você põe o livro de contas na mesa, ao lado das espadas. Ao amanhecer, o portão está aberto dos dois lados, e o sino toca duas vezes, como toca para os amigos.',
    'Medir a força dos outros':
      'Vocês contam quarenta fogueiras e onze pessoas. O resto é palha em bons casacos.',
    'Conquistar o guardião do portão':
      'O guardião olha um bom tempo para você, depois para o portão. “Ele range”, diz, alto demais. “Alguém devia pôr óleo nisso hoje à noite.” E deixa a almotolia aos seus pés.',
    'Descobrir quem amarrou as lanternas':
      'Foi o velho barqueiro. “Eu só amarrei o que já vinha boiando lado a lado.” Vocês põem as lanternas na água outra vez, agora com um só desejo em duas letras. {me} lê em voz alta, empaca na última palavra e, em vez dela, pega a sua mão.',
    'Aprender a valsa lenta':
      'Em algum ponto entre a terceira tentativa e a quarta, vocês esquecem de contar, e é uma valsa.',
    'Pôr o barquinho na água':
      'Uma última tábua, um último palavrão, e o barquinho desliza para a água como se só estivesse esperando plateia.',
    'Descobrir quem desenhou o mapa':
      'No fim da estrada há uma mesa, e nela está sentada a balseira, com os dedos sujos de tinta. “Desenho um para cada pessoa que desce da minha balsa. Quase todo mundo larga no cais.” Ela empurra para você uma folha em branco, e a pena. A próxima estrada começa nos seus pés.',
    'Conquistar um aliado na vila':
      'A mulher das mangas molhadas conserta os sinos à noite, debaixo d’água, e nunca ninguém perguntou por quê. Você pergunta. De agora em diante, há uma luz acesa para vocês na janela dela.',
    'Abrir a torre antiga':
      'A chave enferrujada serve, no segundo andar, do alto de uma escada emprestada. Lá dentro há cem mapas, e em cada um, um nome diferente.',
    'Levar todos para casa antes da geada':
      'A lenha pega. Do outro lado, um segundo fogo responde, depois um terceiro: procuram por vocês desde a primeira noite. O piloto chora, abraça o fogão e pergunta se alguém quer ir na janela.',
    'Achar comida para seis dias':
      'Debaixo do assoalho há uma caixa de conservas, e nela está escrito: “Para quem precisar mais”. A última lata vocês deixam lá, com um bilhete de obrigado.',
    'Fazer o velho rádio falar':
      'A peça que faltava está num ninho de gralha, entre uma colher e um botão. O rádio chia, pigarreia e diz: “… alô?”.',
    'Salvar o Bule Torto':
      'As onze mesas estão cheias, e tem gente sentada na escada. A senhora da guilda pede um bule, bebe e fica muito tempo calada. Depois tira o aviso da porta, dobra duas vezes e enfia debaixo do pé da mesa sete, que manca desde sempre.',
    'Ganhar dez fregueses fiéis':
      'A mesa quatro pede a mesma coisa há uma semana, a nove traz a própria almofada, e ontem alguém deu bronca num desconhecido por sentar na cadeira “dele”. Com isso, são dez.',
    'Achar a receita perdida':
      'Na última de todas as barracas, servem uma sopa com gosto do seu próprio porão. A receita está pintada no fundo da tigela, para quem toma até o fim.',
    'Encontrar a hóspede do quarto doze':
      'Atrás da vidraça nova, numa poltrona de vime, a hóspede do quarto doze está lendo. “Eu queria saber se alguém ia me procurar.” Por onze anos a casa inteira a cumprimentou, e ninguém perguntou seu nome. Você pergunta. O porteiro da noite traz duas xícaras, e depois vai buscar a terceira.',
    'Achar a segunda chave':
      'A segunda chave do quarto doze está pendurada na cozinha, entre duas conchas. Na etiqueta, em letra caprichada: “Também abre o jardim de inverno”.',
    'Fazer o porteiro da noite falar':
      'Ele larga o jornal. “Ela me pediu para passar o trinco por dentro e sair pela janela. Em trinta anos, ninguém tinha me pedido um favor.” Da janela, dá para ver que ele tem orgulho.',
    'Achar a ilha que não existe':
      'A ilha que não existe é do tamanho de uma mesa, e em cima dela há uma mesa. A carta de amanhã está ali, pela metade, com a pena ainda molhada: falta quem a termine. {me} olha para você. Você escreve a última linha, põe na garrafa, e ela chega ontem, a tempo.',
    'Fazer as pazes com o vento sul':
      'Nenhum vento tem um lugar para ficar. {me} oferece ao vento sul um gancho para o chapéu, ao lado do fogão do navio. Ele aceita, e todas as velas se enchem ao mesmo tempo.',
    'Abrir o baú de coral':
      'Quando a maré desce, o baú de coral aparece, com a fechadura virada para baixo, como quem cochila de bruços. Dentro há uma bússola que só aponta para lugares que ninguém tentou.',
    'Encarar quem comanda os outros':
      'Vocês esperavam um gigante. Na frente de vocês está alguém de olhos cansados, que há muito tempo procura um motivo para parar. {me} põe uma terceira cadeira à mesa. À noite os dois lados comem da mesma panela e discutem por causa do sal.',
    'Achar o ponto fraco deles':
      'Eles são fortes em toda parte, menos ao meio-dia. Aí todos dormem, e a guarda mais que todos.',
    'Conquistar alguém do outro lado':
      'Do outro lado, alguém conserta à noite o que os seus quebram de dia. Basta uma palavra de vocês, e lá já falta um.',
    'Descobrir com o que a outra pessoa sonha':
      '{me} diz bem baixinho, e desta vez não é piada: uma casa com janelas demais, e alguém que ainda esteja lá de manhã. Depois é a sua vez. Os dois sonhos caberiam debaixo de um só teto.',
    'Dividir uma noite tranquila':
      'Não acontece nada a noite toda. Vocês vão se lembrar dela por muito tempo.',
    'Cumprir uma pequena promessa': 'Era uma coisinha à toa, e {me} nem se lembrava mais. Você, sim.',
    'Chegar ao lugar que não está no mapa':
      'O lugar não tem nome, só um banco e uma vista. Muita gente riscou na madeira de onde veio. {me} passa para você algo com ponta. Agora ele está num mapa, sim: no seu.',
    'Achar quem conhece o caminho':
      'Alguém faz este caminho todas as manhãs há trinta anos. Ninguém nunca tinha perguntado.',
    'Abrir o que está trancado há tempos':
      'Não estava trancado, só emperrado. Atrás está o que os outros só conhecem de ouvir falar.',
    'Levar todo mundo para casa':
      'Vocês contam, e contam de novo: não falta ninguém. Alguém põe um cobertor nos seus ombros, alguém põe uma caneca nas suas mãos, e {me} conta uma terceira vez, só porque é bom demais.',
    'Achar o que comer':
      'Todo mundo tinha procurado atrás das caixas cheias. O melhor estava naquela onde se lê “vazia”.',
    'Pedir socorro':
      'Vocês chamam, e chamam de novo. Na nona vez alguém responde de boca cheia: “Desculpem. Onde vocês estão mesmo?”',
    'Fazer o negócio prosperar':
      'No fim do mês, pela primeira vez, sobra alguma coisa. A concorrência aparece, compra dois e pergunta qual é o segredo. “A gente trata bem as pessoas”, diz {me}. Eles anotam.',
    'Conquistar os primeiros clientes fiéis':
      'Três pessoas entram e dizem: “O de sempre.” E vocês sabem o que é.',
    'Achar um sócio honesto':
      'Alguém volta com o troco, porque era demais. Gente assim a gente não deixa escapar.',
    'Descobrir o que aconteceu de verdade':
      'Vocês põem as peças lado a lado, até sobrar uma única história. Nela ninguém era mau. Todo mundo tinha medo, e alguém era educado demais. “Eu teria apostado no jardineiro”, diz {me}. Nunca houve jardineiro.',
    'Achar a pista que falta':
      'Ela estava em cima da mesa o tempo todo. Todo mundo tinha posto a xícara em cima.',
    'Fazer a testemunha calada falar':
      'Vocês não perguntam nada, só trazem uma segunda cadeira. Depois de uma hora o silêncio começa a falar, e só para quando escurece.',
  },
  scenes: {
    light: [
      'Lá longe, uma luz se move no ritmo dos seus passos. Quando você para, ela para.',
      'Ou alguém está nos guiando, ou estamos seguindo a nós mesmos. Prefiro a primeira.',
      [
        'Andar em direção à luz',
        'A luz espera até faltarem dez passos. Aí só resta um lampião pendurado numa vara, ainda morno, e ninguém ao lado. Vocês o levam junto.',
        'Lampião morno',
      ],
      [
        'Se esconder e observar',
        'Vocês se abaixam e esperam. Alguém de casaco pesado sai, conta até dez em voz alta e segue seu caminho. Agora vocês sabem por onde se entra e sai daqui.',
      ],
    ],
    stranger: [
      'No meio do caminho, alguém está sentado numa mala, com uma bota na mão, como se ali parassem trens.',
      'Ou errou feio o caminho, ou tem muita paciência. Vamos lá?',
      [
        'Sentar junto e perguntar para onde vai',
        '“Para onde vocês vão. Só que mais devagar.” A bota volta para o pé, a mala está cheia de corda, e daqui em diante vocês têm companhia.',
        'Juca da mala',
      ],
      [
        'Ajudar com a bota',
        'É preciso puxar a quatro mãos. Cai uma chavinha de latão, e com ela um suspiro. “Fiquem com ela. Me custou dois dedos do pé e nunca abriu nada meu.”',
        'Chave da bota',
      ],
    ],
    fork: [
      'O caminho se divide. Um lado é curto e escuro; o outro, comprido e cheio de vozes.',
      'Curto e escuro, ou comprido e barulhento. Por que nunca tem um com banco?',
      [
        'Pegar o lado curto e escuro',
        'Alguma coisa baixa encontra a sua testa, duas vezes. Mas a saída fica muito mais adiante do que devia: um galo e uma vantagem.',
      ],
      [
        'Pegar o lado comprido, das vozes',
        'As vozes são de gente que divide a comida com quem ri de uma piada velha. Você ri. Põem algo na sua mão, para mais tarde.',
        'Pão de mel',
      ],
    ],
    letter: [
      'Na altura dos olhos há uma carta pendurada. Tem o seu nome, a tinta está fresca, e embaixo se lê: “Não antes do anoitecer”.',
      'Não estou dizendo para abrir. Só estou aqui, por acaso, com um abridor de cartas.',
      [
        'Ler a carta agora',
        '“Eu sabia”, diz a primeira linha. A segunda explica direitinho onde os outros deram meia-volta, e por que você não precisa.',
      ],
      [
        'Guardar até o anoitecer',
        'Você a guarda. Está mais quente do que papel devia estar, e pesa um pouco mais a cada passo na direção certa.',
        'Carta fechada',
      ],
    ],
    gap: [
      'O caminho acaba e continua quatro passos adiante, como se nada fosse. No meio, uma única viga.',
      'Não olhe para baixo. Já olhei por nós dois, e não vale a pena.',
      [
        'Atravessar a viga com equilíbrio',
        'Um passo, um fôlego, um passo. No último, a viga rola debaixo de você, mas os seus pés já estão do outro lado.',
        'A viga gira, você segura a beirada com as costelas e se puxa para cima. Mas lá embaixo deu para ver uma saliência, e ela também leva adiante.',
      ],
    ],
    lock: [
      'Uma caixa do tamanho de um pão está no caminho. Não tem fechadura, e faz tique-taque.',
      'O tique-taque, tudo bem. Quando parar é que eu queria estar em outro lugar.',
      [
        'Abrir a caixa com mão firme',
        'Três lados deslizam, o quarto suspira. Dentro há um desenho do próximo trecho, com todos os perigos marcados em vermelho, no maior capricho.',
        'Algo belisca os seus dedos, a caixa tomba e sai pulando como um sapo ofendido. Vocês correm atrás, xingando, e ela conhece muito bem a região.',
      ],
    ],
    guard: [
      'Uma farda sem insígnia barra o caminho, e dentro dela está alguém que treinou dizer não. “Ninguém passa sem um bom motivo.”',
      'O nosso motivo é ótimo. Só não lembro qual a gente tinha escolhido.',
      [
        'Dar um bom motivo',
        'Você diz com simplicidade, e por acaso é verdade. A farda sai da frente. “Até que enfim alguém que não diz ser príncipe.”',
        '“Essa eu já ouvi duas vezes hoje.” A saída é pouco gentil e termina nos cotovelos, bem ao lado de uma passagem que ninguém vigia.',
      ],
    ],
    rival: [
      'Alguém se planta na frente de vocês, sem fôlego, com o mesmo objetivo nos olhos. “Daqui para a frente, só uma pessoa continua.”',
      'Nós somos mais de um. Conta não parece ser o forte dali.',
      [
        'Não arredar o pé',
        'Você não cede um passo. No fim, é a outra pessoa que se senta, ri e estende a mão. “Então vai. Você quer mais do que eu.”',
        'Um empurrão, um tropeço, e você está no chão enquanto passos rápidos se afastam. Mas quem corre assim deixa rastro, e este conhece um atalho.',
      ],
    ],
    storm: [
      'O tempo vira no meio de uma frase. A luz vai, o vento vem, e tudo o que não está amarrado sai de viagem.',
      'Agora mesmo eu tinha um cachecol.',
      [
        'Se abrigar e esperar',
        'Ombro a ombro debaixo de um tiquinho de telhado, vocês contam as piores refeições da vida. Quando passa, as pernas já esqueceram o cansaço.',
      ],
      [
        'Atravessar correndo',
        'Alguma coisa acerta o seu ombro, outra acerta o seu orgulho. Mas não há mais ninguém na rua, então ninguém atrapalha, e vocês vão muito longe.',
      ],
    ],
    fox: [
      'Uma raposa está sentada no caminho e olha para vocês como quem esperou demais. Algo prateado brilha entre os dentes dela.',
      'Cuidado. Isso é cara de quem já vendeu coisa pior para gente melhor.',
      [
        'Oferecer algo para comer',
        'Ela fareja, pensa e fecha negócio. A coisa prateada é um apito que, pelo visto, só {me} e a raposa escutam.',
        'Apito de prata',
      ],
      [
        'Ir atrás da raposa',
        'Ela nunca corre, só está sempre um pouco à frente: por uma brecha, debaixo de um arco, além de dois lugares onde vocês teriam se perdido. Aí se senta. Por ela, está feito.',
      ],
    ],
    song: [
      'Alguém cantarola ali perto. {me} para na hora: quase ninguém conhece essa música.',
      'Eu só sei a primeira estrofe. Achava que não tinha outra.',
      [
        'Cantar junto',
        'Na segunda estrofe aparece uma cabeça, radiante. “Finalmente alguém que entra no tempo certo!” Quem cantarola assim não gosta de andar sem companhia.',
        'Seu Firmino Cantarola',
      ],
      [
        'Procurar de onde vem a música',
        'Vem de uma caixinha de música em que acabaram de dar corda. Embaixo, alguém riscou uma seta e a palavra “depressa”.',
        'Caixinha com uma seta',
      ],
    ],
    echo: [
      'As vozes de vocês voltam um instante depois. Dizem uma frase a mais.',
      'Eu tenho certeza de que não disse “cuidado com o terceiro”. Foi você?',
      [
        'Responder ao eco',
        '“O terceiro o quê?”, você grita. “Você vai ver”, diz a sua própria voz, toda contente. Pouco depois você vê, e passa por cima.',
      ],
      [
        'Anotar a frase',
        'Lida de trás para a frente, é um nome. Com certeza há por aqui uma porta que se abre para quem o diz com bastante convicção.',
        'Papel com um nome',
      ],
    ],
    map: [
      'Alguém desenhou um mapa no chão. Vocês já estão nele, e os próximos três passos também.',
      'Fizeram o meu nariz grande demais. No resto, é de assustar de tão bom.',
      [
        'Mudar o quarto passo',
        'Vocês viram onde o desenho segue reto. Atrás, alguém diz um palavrão daqueles, e na frente se abre um caminho que não estava em mapa nenhum.',
      ],
      [
        'Copiar o desenho',
        'Você desenha depressa. A última linha só aparece na sua cópia, e vai exatamente para onde vocês querem ir.',
        'Mapa copiado',
      ],
    ],
    toll: [
      'Uma velha está sentada atrás de uma balança. Num dos pratos há uma pena. “Aqui ninguém paga com dinheiro”, diz ela.',
      'Da última vez que ouvi isso, saiu caro.',
      [
        'Pagar com uma verdade',
        'Você conta a ela o que nunca contou a ninguém, e o prato desce. “Isso pesava”, diz ela. “Siga sem.” E é mesmo: os passos ficam mais leves.',
      ],
      [
        'Pagar com algo da bolsa',
        'Ela pesa, morde, aprova. Em troca, empurra uma ficha pela mesa. “Para a porta que diz que não é porta.”',
        'Ficha da balança',
      ],
    ],
    trap: [
      'O chão cede um palmo, o bastante para um tornozelo torcido e uns arranhões. Alguém cavou isso, e não faz muito tempo.',
      'Tudo bem? Se apoie em mim. Pode deixar que eu me ofendo por nós dois.',
      [
        'Descobrir quem cavou',
        'A terra ainda está úmida, e ao lado há meio sanduíche. Quem cava com tão pouca paciência mora pertinho, e fala quando perguntam com jeito.',
      ],
      [
        'Cuidar primeiro dos arranhões',
        '{me} rasga uma tira do que já foi uma boa manga. Segura bem. E, do chão, você nota o que teria passado batido: um sinal, riscado na altura do joelho.',
      ],
    ],
    camp: [
      'Uma fogueirinha está acesa, e não há ninguém em volta. Há três canecas. Numa delas, o seu nome.',
      'Na minha só está escrito “e companhia”. Estou tentando não levar para o lado pessoal.',
      [
        'Sentar perto do fogo',
        'O chá está no ponto. Quem o fez não aparece, mas quando a caneca esvazia, nada dói tanto, e a fumaça aponta o caminho.',
      ],
      [
        'Olhar antes dentro das canecas',
        'Na primeira há chá; na segunda, um besouro dormindo; na terceira, um frasquinho lacrado com cera. O besouro vocês deixam dormir.',
        'Frasquinho lacrado',
      ],
    ],
    ambush: [
      'Três vultos saem da sombra. Um quarto tosse na hora errada.',
      'Quatro, então. Eu fico com o resfriado.',
      [
        'Agir primeiro',
        'Vocês se mexem antes de eles terminarem a ameaça. Uma capa na primeira cabeça, um tranco na segunda, e os outros dois se lembram de um compromisso.',
        'Eles treinaram isso. Você sai com um corte no braço, mas sai, por uma fenda em que nenhum deles tem coragem de entrar.',
      ],
    ],
    duel: [
      'Um campeão de lâmina quebrada joga uma luva aos seus pés. “Me dizem que você luta bem. Dizem isso de todo mundo.”',
      'Se der errado, posso ficar com a luva? É uma luva muito bonita.',
      [
        'Pegar a luva do chão',
        'É rápido, barulhento e limpo. Você fica com um roxo, o campeão com uma opinião nova, e é seu um broche que abre caminho onde houver lutadores.',
        'Broche do campeão',
      ],
      [
        'Perguntar da lâmina quebrada',
        'Fazia anos que ninguém perguntava. Ela se quebrou numa mentira, e desde então o dono procura alguém ao lado de quem valha a pena andar. “Vocês servem.”',
        'Brás da lâmina quebrada',
      ],
    ],
    banner: [
      'Um estandarte estranho pende sobre um portão meio fechado. Daqui a um minuto troca a guarda, e por três respirações ninguém vai olhar.',
      'Três respirações. Já tive espirro mais comprido.',
      [
        'Passar na troca da guarda',
        'Uma respiração até o portão, uma embaixo dele, uma atrás dos barris. Vocês estão dentro, e ninguém contou.',
      ],
      [
        'Esmurrar o portão e exigir entrada',
        'Eles se espantam tanto que abrem. O que vem depois é menos educado, mas você fica de pé, e um dos escudos deles fica com você.',
        'Escudo de brasão estranho',
      ],
    ],
    umbrella: [
      'Começa a chover, e há um só guarda-chuva. {me} o segura de um jeito que só você não se molha, e finge que é por acaso.',
      'Meu ombro esquerdo sempre quis saber como é a chuva.',
      [
        'Chegar mais perto',
        'Agora a chuva se divide meio a meio, e ninguém se importa. O caminho é mais curto do que você gostaria.',
      ],
      [
        'Perguntar no que {me} está pensando',
        '“Que eu gostaria que me perguntassem isso mais vezes.” Por um tempo, só a chuva fala. Depois {me} conta uma coisa que não é piada.',
      ],
    ],
    dance: [
      'Lanternas, uma bandinha e uma valsa um pouco lenta demais. Todo mundo tem com quem dançar, menos vocês.',
      'Já vou avisando: quando fico sem jeito, quem conduz sou eu.',
      [
        'Convidar para esta dança',
        'Na segunda volta ninguém mais conta os passos. A banda percebe, e toca a valsa de novo sem ninguém pedir.',
        'Você pisa três vezes no mesmo pé e depois dá de testa numa lanterna. Vocês fogem para fora, rindo, para onde a música é mais baixa e melhor.',
      ],
    ],
    table: [
      'Perto da janela há uma mesa posta para dois. O cartão traz os nomes de vocês, e a reserva é de um ano atrás.',
      'Há um ano eu nem conhecia você. Alguém tinha muita certeza.',
      [
        'Sentar e pedir um pelo outro',
        'Os dois pedidos saem errados, e vocês trocam de prato. É a melhor refeição em muito tempo. A sobremesa vai embrulhada para a viagem.',
        'Sobremesa embrulhada',
      ],
      [
        'Perguntar quem reservou',
        'O garçom fica vermelho e põe uma chavinha na toalha. “Para quem perguntasse antes de comer, me disseram.”',
        'Chave da toalha',
      ],
    ],
    stairs: [
      'Há degraus talhados na rocha, cada um um pouco mais alto que o anterior. Quem os fez tinha pernas mais compridas.',
      'Eu vou atrás de você. Não para segurar. Pela companhia.',
      [
        'Subir até o topo',
        'Nos três últimos você usa os cotovelos, e no último de todos, os dentes. Mas daqui se vê como tudo se liga, e para onde vocês têm que ir.',
        'No décimo primeiro degrau o pé escorrega, e você desce mais depressa do que a dignidade permite. Lá embaixo, atrás do primeiro degrau, há uma fresta, e dela sai um ventinho.',
      ],
    ],
    lens: [
      'Um aparelho de latão, sobre três pernas, aponta para um lugar do céu onde não há estrela.',
      'Ou ele quebrou, ou foi o céu.',
      [
        'Olhar pelo aparelho',
        'Há uma estrela, sim. Ela pisca, três curtas e uma longa, e não está no céu: brilha bem em cima do lugar que vocês procuram.',
      ],
      [
        'Virar o aparelho ao contrário',
        'Ao contrário, ele mostra o que está perto: uma digital, um fio de cabelo e uma lente que se solta com um clique. Você tem a sensação de que vai precisar dela.',
        'Lente de latão',
      ],
    ],
    flowers: [
      'Aqui crescem flores que não se viram para o sol. Elas se viram para vocês.',
      'Diga alguma coisa gentil. Tenho a impressão de que depois elas trocam ideias.',
      [
        'Pegar algumas sementes',
        'Cheiram a pimenta e a chuva. Uma na língua, e o sono vai embora. Você põe um punhado no bolso.',
        'Sementes de pimenta',
      ],
      [
        'Ir para onde elas não olham',
        'Há um canto que todas evitam. Bem ali começa uma trilha estreita, a primeira do dia que desce.',
      ],
    ],
    spark: [
      'O fogo está morrendo. A lenha está molhada, o vento tem opiniões, e resta exatamente uma faísca.',
      'Sem pressão. Já passei frio antes. Não gostei.',
      [
        'Trazer o fogo de volta',
        'Você sopra como se a faísca pudesse se assustar. Ela fica, cresce e acaba aceitando a lenha. Na luz dela aparece o que a escuridão guardava para si.',
        'Um chiado, e depois nada. Vocês andam a noite inteira para não congelar, sem sentir os dedos. De manhã, estão mais longe do que qualquer fogo teria deixado.',
      ],
    ],
    water: [
      'Água, enfim. É clara e fria, e nenhum bicho deixou uma pegada sequer ao lado.',
      'Quando até os pássaros dizem não, eu costumo escutar.',
      [
        'Procurar onde os bichos bebem',
        'Meia hora morro acima, por onde passou tudo o que tem patas, ela brota da pedra. E daqui de cima se vê fumaça.',
      ],
      [
        'Ferver primeiro',
        'Espuma, fede, clareia. Depois tem gosto de ferro e de estar com vida. Vocês enchem uma garrafa para mais tarde.',
        'Garrafa de água fervida',
      ],
    ],
    night: [
      'Alguma coisa ronda o acampamento, sempre um passo além da luz.',
      'Essa foi a sétima volta. Ou está com fome, ou é tímida.',
      [
        'Fazer vigília em turnos',
        'No terceiro turno, ela se deita do outro lado da fogueira, com um suspiro. De manhã já se foi, e o rastro dela contorna todos os pontos que teriam cedido.',
      ],
      [
        'Espantar com um galho em chamas',
        'Você leva uma unhada no braço, e ela, o susto da vida. Foge direto para casa, e a casa dela tem uma segunda saída.',
      ],
    ],
    haggle: [
      'Alguém com três anéis em cada dedo examina o que vocês têm, oferece a metade e sorri como se fosse um presente.',
      'Aconteça o que acontecer, não olhe para mim. Eu venderia pelo sorriso.',
      [
        'Manter o preço',
        'Você não diz nada, e continua não dizendo nada. Uma hora o sorriso cansa, e a mão dos anéis vai buscar a bolsa mais cheia.',
        'Você fala demais, acaba pagando o almoço de todo mundo e bate a cabeça na saída. Mas na sobremesa descobriu quem compra de verdade por aqui.',
      ],
    ],
    ledger: [
      'As contas não fecham. Falta uma página, e só sem ela a soma dá certo.',
      'Os números não mentem. Às vezes só ficam de boca fechada.',
      [
        'Procurar a página que falta',
        'Estava debaixo do pé bambo da mesa. Nela há um nome que você já leu hoje em algum lugar, e um valor que explica muita coisa.',
        'Página que faltava',
      ],
      [
        'Perguntar quem sai ganhando',
        'Cada um aponta para outro, menos um, que de repente precisa dar comida a um gato. Vocês vão junto. Não há gato.',
      ],
    ],
    queue: [
      'Há uma fila na frente de vocês. As pessoas querem algo que vocês não têm.',
      'Então vamos descobrir depressa o que a gente tem.',
      [
        'Dar outra coisa a elas',
        'Você tira da bolsa a última coisa boa, corta em quarenta pedaços e chama de degustação. À noite, todo mundo aqui sabe o seu nome.',
      ],
      [
        'Perguntar o que ouviram dizer',
        '“Que aqui alguém escuta.” Então vocês escutam. A última da fila fica, arregaça as duas mangas e pergunta por onde começa.',
        'Tilda de mangas arregaçadas',
      ],
    ],
    footprints: [
      'Há pegadas que vão até a parede. Nenhuma volta.',
      'Ou alguém atravessou, ou alguém anda muito bem de costas.',
      [
        'Achar a passagem escondida',
        'Uma pegada é mais funda que as outras, como se ali alguém tivesse se esticado. Você se estica também. Era só o que a parede esperava.',
        'Você bate pedra por pedra, até que uma responde caindo no seu pé. O barulho atrai alguém, e esse alguém conhece outra entrada.',
      ],
    ],
    clock: [
      'O relógio parou às dez para as nove. A testemunha jura que ele bateu nove horas.',
      'Um dos dois está mentindo, e relógio eu nunca peguei em mentira.',
      [
        'Abrir o relógio',
        'Há meio bilhete preso entre as engrenagens. Alguém parou o tempo com ele, e ficou com a outra metade.',
        'Meio bilhete',
      ],
      [
        'Pedir a história de trás para a frente',
        'Na ordem certa, era lisinha. De trás para a frente, tem um buraco, e no buraco há uma segunda pessoa. “Eu não tinha falado dela?” Não.',
      ],
    ],
    portrait: [
      'Na fotografia, cinco pessoas sorriem. Todo mundo a quem vocês perguntam fala de quatro.',
      'A quinta tem o sorriso mais bonito. É sempre essa.',
      [
        'Mostrar a foto por aí',
        'Nove pessoas balançam a cabeça. A décima balança sem nem olhar. Vocês ficam com a décima.',
      ],
      [
        'Virar a foto',
        'Atrás há cinco nomes, um deles raspado. Mas papel tem memória. Você passa um lápis por cima, e lê.',
        'Foto com cinco nomes',
      ],
    ],
    cups: [
      'Alguém embaralha três copos em cima de um caixote virado. Debaixo de um deles está o que vocês precisam, e essas mãos são muito rápidas.',
      'Prestei muita atenção. Agora sei exatamente onde não está. Não, espera.',
      [
        'Apontar o copo certo',
        'Você não olha para os copos, olha para os olhos. No da esquerda, eles piscam. Embaixo há um esboço do caminho, enroladinho, e alguém recolhe tudo às pressas.',
        'Não estava debaixo de nenhum. Você diz isso em voz alta, e o caixote cai no seu pé. Mas onde ele estava há um alçapão, e ninguém segura vocês.',
      ],
    ],
    tray: [
      'Colocam nas suas mãos uma bandeja cheia de copos. “Quem segurar até a vela apagar pode passar.” Não é uma vela pequena.',
      'Eu ajudaria, mas não posso encostar em você, nem na bandeja, nem na vela. Da vela eu perguntei de propósito.',
      [
        'Segurar a bandeja',
        'Os braços tremem, os copos cantam, e um deles quase se despede. Então fica escuro. “Ora, ora”, diz uma voz, e um trinco se abre.',
        'O oitavo copo começa, e os outros não querem ficar para trás. Você escorrega e aterrissa na bandeja. Mas, enquanto todos varrem, ninguém vigia a porta dos fundos.',
      ],
    ],
    rumor: [
      'Duas pessoas desconhecidas cochicham, e uma conta à outra uma história. Começa assim: “{words}” Daí em diante está tudo errado.',
      'Na versão delas eu manco e tenho um papagaio. O papagaio eu queria.',
      [
        'Contar como foi de verdade',
        'Você conta, e de repente há dez pessoas ouvindo. No fim alguém pigarreia: “Se é assim, vocês vão querer saber o que passou por aqui hoje de manhã.” Vocês querem.',
      ],
      [
        'Ouvir até o fim',
        'Na história delas, vocês viram à esquerda logo adiante, e nunca mais se ouve falar de vocês. Vocês viram à direita.',
      ],
    ],
    page: [
      'Num púlpito há um livro aberto. A primeira linha diz: “{words}” O resto da página está vazio, e a pena ainda está morna.',
      'Alguém empacou depois de uma frase só. Conheço a sensação.',
      [
        'Escrever a próxima frase',
        'Você escreve o que vocês pretendem fazer agora. A tinta seca e, em algum lugar adiante, um trinco desliza, exatamente como está na página.',
      ],
      [
        'Levar a página',
        'Você dobra bem pequeno. Ela se mostra útil: toda vez que você vai errar o caminho, ela farfalha.',
        'Página que farfalha',
      ],
    ],
    doubter: [
      'Alguém barra o caminho e lê de uma folha: “{words}” Um olhar demorado por cima do papel. “E eu tenho que acreditar nisso?”',
      'Verdade seja dita, eu também não acreditaria. Mas eu estava lá.',
      [
        'Garantir cada palavra',
        'Você não deixa nada de fora, nem as partes vergonhosas. Nessas, a folha baixa. “Ninguém inventa uma coisa dessas.” O caminho está livre.',
        'Você deixa de fora um detalhe, e aí precisa deixar outro. No fim mostram a você a escada dos fundos, bem depressa, e você sente cada degrau. Mas lá embaixo há outra porta aberta.',
      ],
    ],
    parcel: [
      'Um pacote espera por vocês, com barbante demais. Remetente: {home}. Alguma coisa chacoalha.',
      'Lá ninguém sabia aonde a gente ia. Nem eu sabia aonde a gente ia.',
      [
        'Abrir o pacote',
        'Embrulhada em jornal velho, há uma coisa gostosa e um bilhete: “Vocês esqueceram isto. Como sempre.” No jornal alguém sublinhou uma linha: “Atalho reaberto.”',
        'Vidro de conserva de casa',
      ],
      [
        'Perguntar quem trouxe',
        '“Eu só carrego”, é a resposta, “e isto eu carrego atrás de vocês há dias.” Quem seguiu vocês por tanto tempo conhece o caminho melhor que vocês, e empresta algo para os trechos escuros.',
        'Lampião de mensageiro',
      ],
    ],
    door: [
      'Uma porta se abre de repente, bem na sua testa. Atrás dela não há ninguém, só um vento que cheira a tinta fresca.',
      'Essa porta estava de olho em você. Eu vi a cara dela.',
      [
        'Descobrir quem abriu',
        'Há tinta molhada na maçaneta, e um polegar na tinta. Vocês seguem as manchas de maçaneta em maçaneta, e elas conhecem o caminho melhor que vocês.',
      ],
      [
        'Pôr algo frio no galo',
        '{me} acha algo frio para a sua testa, e por um tempo vocês só ficam ali no chão. Daqui de baixo dá para ver um risco ao longo da parede, com setinhas.',
      ],
    ],
    drift: [
      'A gravidade desiste. Primeiro vai a sua xícara, depois as cadeiras, depois vocês.',
      'Sem pânico. Embaixo sempre foi só um costume.',
      [
        'Tomar impulso até a escotilha',
        'Um empurrão, e vocês atravessam a sala, a escotilha e um corredor que não está em planta nenhuma.',
        'Você erra a escotilha e acha um cano, com o ombro. Quando o peso volta, vocês passam por uma grade, e lá embaixo o caminho também continua.',
      ],
    ],
    knock: [
      'Alguém bate na escotilha de fora, três vezes, com muita educação. Lá fora só há estrelas.',
      'Quem é que passa por aqui a pé?',
      [
        'Perguntar quem é',
        '“Manutenção”, diz o rádio. “Desde terça.” Vocês deixam o traje entrar. De dentro sai alguém com muita fome, que conhece cada duto e não tem pressa nenhuma de voltar lá para fora.',
        'Ilva da manutenção',
      ],
      [
        'Abrir uma fresta',
        'Uma luva entra flutuando, sozinha. Ela segura um cartão de acesso e um bilhete: “Vocês vão precisar mais do que eu.”',
        'Cartão que veio de fora',
      ],
    ],
    bottle: [
      'Uma garrafa vem boiando até vocês, com uma carta dentro. A resposta já está escrita embaixo, com a sua letra.',
      'Não me lembro de você ter respondido. Letra bonita, aliás.',
      [
        'Ler a carta',
        '“Não confiem na tábua das marés”, diz ela, e embaixo, com a sua letra: “Valeu, percebemos bem a tempo.” E é assim mesmo que acontece.',
      ],
      [
        'Ficar com a garrafa',
        'Sobrou um bom gole de rum, para os dias ruins, e atrás do rótulo alguém desenhou uma rota.',
        'Garrafa com uma rota',
      ],
    ],
    mirror: [
      'No espelho o quarto está mais arrumado, e há uma terceira pessoa acenando.',
      'Não olhe para trás. Ou olhe. Não consigo decidir.',
      [
        'Acenar de volta',
        'O reflexo abre um sorriso, sopra no vidro e escreve: “À esquerda.” Deste lado só há papel de parede. É mais fino do que parece.',
      ],
      [
        'Olhar atrás do espelho',
        'Há uma chave pendurada num prego, com um bilhete em letra antiga: “Até que enfim. Que tédio era aqui dentro.”',
        'Chave de trás do espelho',
      ],
    ],
    armor: [
      'Uma armadura barra o caminho. Ela pigarreia.',
      'Vou ser de uma educação exemplar com ela, e aconselho você a fazer o mesmo.',
      [
        'Cumprimentar a armadura',
        '“Até que enfim! Todo mundo passa direto.” Não há ninguém dentro, mas os modos são impecáveis, e faz trezentos anos que ela quer ver o mundo.',
        'A armadura vazia',
      ],
      [
        'Pôr óleo nos joelhos dela',
        'Ela ensaia uns passos, encantada, e entrega o escudo a você. “Eu só usava de bandeja.”',
        'Escudo que foi bandeja',
      ],
    ],
    phone: [
      'Num orelhão velho o telefone começa a tocar. O fio foi cortado há anos.',
      'É para você. Quando toca assim, é sempre para você.',
      [
        'Atender',
        '“Segunda rua à esquerda”, diz uma voz, “e não pisem na terceira laje.” Dois minutos depois, vocês ouvem alguém lá atrás pisar na terceira laje.',
      ],
      [
        'Ver quem está olhando',
        'Do outro lado da rua alguém segura um telefone e encara vocês, com cara de flagrante. Passado o susto, descobre-se que a busca é a mesma.',
        'Marlow do outro lado da rua',
      ],
    ],
    mirage: [
      'No horizonte há um lago com palmeiras e um pequeno café. Um minuto atrás não havia nada.',
      'Se for miragem, é das caprichadas. Dá para ler o cardápio.',
      [
        'Andar até lá',
        'Quando vocês chegam, o lago sumiu, e as palmeiras também. O café, não. O chá é doce, e ali se sabe para onde vai todo mundo que vem de lá.',
      ],
      [
        'Seguir as sombras',
        'A esta hora as sombras não mentem. Todas apontam para uma pedra, e embaixo dela alguém enterrou um odre, fresco e cheio.',
        'Odre cheio',
      ],
    ],
    exam: [
      'Em cima da mesa há uma folha. “Prova. Questão um: por que só agora?”',
      'Tenho resposta para tudo, menos para isso.',
      [
        'Escrever a verdade',
        'Enquanto você escreve, a tinta fica verde. “Aprovação”, diz a folha, e no verso aparece uma planta da casa, com uma escada de que ninguém nunca fala.',
      ],
      [
        'Procurar quem faz as perguntas',
        'Atrás da última estante, o porteiro da noite bate à máquina. “Alguém tem que fazer isso.” Só lhe faltava companhia, e ele empresta uma chave que abre quase tudo.',
        'Chave que abre quase tudo',
      ],
    ],
  },
};
