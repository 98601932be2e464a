import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  denial: { before: /(?:\bn[aã]o|nunca|sem|nenhuma?|nem)\s+(?:\p{L}+\s+)?$/iu },
  back: words('e (?:voc[eê]|vc|tu|a sua|o seu|contigo|com voc[eê])'),
  replies: {
    danger: [
      words(
        'suic[ií]d\\p{L}*|me matar|me machucar|me cortar|(?:quero|queria|vontade de) morrer|n[aã]o quero (?:mais )?viver|acabar com tudo|tirar minha vida',
      ),
      'Que bom que você me contou, eu levo isso a sério. Sou só um personagem de um aplicativo, então não fique com isso sem ninguém: ligue agora para a emergência ou para o CVV, no 188, se estiver no Brasil, ou para alguém de confiança. Tem alguém perto de você neste momento? → Que bom que você respondeu. Mande agora uma mensagem para alguém próximo, nem que seja uma linha. Eu continuo aqui para conversar, mas hoje você merece uma voz de verdade.',
    ],
    real: [
      words(
        '(?:voc[eê]|vc|tu) (?:[eé]|és) (?:\\p{L}+ )?(?:uma? )?(?:pessoa|human[oa]|real|rob[oô]|bot|ia|m[aá]quina|programa)(?: real| de verdade)?',
      ),
      'Não, não sou uma pessoa de verdade. Sou um personagem deste aplicativo, e minhas frases foram escritas antes. Por isso, às vezes não acerto. Quando acontecer, diga de outro jeito.',
      'Continuo sendo um personagem de aplicativo. A vantagem é que nunca me canso de ouvir.',
    ],
    name: [
      /(?:[Mm]e chamo|[Mm]eu nome [eé]|[Pp]ode me chamar de|[Mm]e chama de)\s+(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:Oi,? |Ol[aá],? )?(?:[Ee]u )?[Ss]ou (?:o |a )?(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| e)/u,
      '{name}! Que bom dar um nome a esta conversa. No que as pessoas erram sobre você no começo? → Eu também teria errado. De mim, acham que é só seriedade. Passa em dez minutos.',
      'Prazer, {name}.',
    ],
    night: [
      words(
        'boa noite,? (?:vou|at[eé])|vou (?:dormir|deitar|para a cama|pra cama)|durma bem|dorme bem|at[eé] amanh[aã]|bons sonhos',
      ),
      'Durma bem, {name}. Deixe o dia onde está, ele não foge.',
      'Durma bem. Deixe o dia onde está, ele não foge.',
    ],
    bye: [
      words('tchau|at[eé] (?:logo|mais|breve|depois)|adeus|preciso ir|tenho que ir|falou'),
      'Vá lá, {name}. Depois me conte como terminou.',
      'Se cuida. Depois me conte como terminou.',
    ],
    sad: [
      words(
        'tristes?|tristeza|deprimid[oa]|chor\\p{L}*|p[eé]ssim[oa]|me sinto mal|terminamos|terminou comigo|morreu|faleceu|saudades? d\\p{L}+|dia ruim|dia horr[ií]vel|pra baixo|desanimad[oa]',
      ),
      'Sinto muito. Aqui você não precisa fazer parecer menor do que é. O que aconteceu? → Que bom que você me contou. Não tenho um conselho brilhante, só isto: é natural que doa.',
      'Isso pesa. Prefere falar sobre o assunto, ou pensar um pouco em outra coisa? → Então é o que vamos fazer. Não existe jeito errado de atravessar uma noite assim.',
    ],
    lonely: [
      words(
        'sozinh[oa]|solid[aã]o|n[aã]o tenho amig[oa]s|n[aã]o conhe[cç]o ningu[eé]m|ningu[eé]m (?:para|pra) conversar',
      ),
      'Então foi bom você ter escrito. A solidão conta sempre a mesma mentira: que vai durar. Com quem foi sua última conversa boa de verdade? → Mande duas linhas para essa pessoa. Quase sempre ficam mais felizes do que a gente imagina.',
    ],
    tired: [
      words('cansad[oa]|cansa[cç]o|exaust[oa]|acabad[oa]|sono|dia longo|sem energia|esgotad[oa]'),
      'Então primeiro sente-se, depois a gente conversa. O que deixou você assim? → Não me admira. Em dias assim, eu me proponho uma única coisa sensata, e beber água conta.',
      'Você merece uma noite devagar. O que pode esperar até amanhã? → Ótimo, então espera. Sou testemunha de que ficou decidido.',
    ],
    tense: [
      words(
        'estress\\p{L}*|ansios[oa]|ansiedade|nervos[oa]|preocupad[oa]|preocupa\\p{L}*|medo|provas?|entrevista|sobrecarregad[oa]|p[aâ]nico|press[aã]o',
      ),
      'Primeiro respire, a lista não vai embora. Que parte preocupa mais? → É uma preocupação de verdade, não uma bobagem. O que me ajuda é olhar só para o próximo degrau, não para a escada inteira.',
      'Conheço essa sensação, tudo gritando ao mesmo tempo. Quando acaba? → Então já sabemos por quanto tempo é preciso coragem. Até lá, trate-se um pouco melhor que de costume.',
    ],
    angry: [
      words('irritad[oa]|raiva|brav[oa]|furios[oa]|chatead[oa]|injust[oa]|odeio|saco cheio|me irrita'),
      'Pode soltar, eu aguento. O que fizeram? → Eu também ficaria com raiva. Muitas vezes o pior não é o que aconteceu, é ninguém pedir desculpas.',
    ],
    ill: [
      words('doente|febre|gripe|gripad[oa]|resfriad[oa]|dor de \\p{L}+|enxaqueca|hospital'),
      'Ih. Isso pede sopa e ninguém pedindo nada. Desde quando está assim? → Se não melhorar logo, é bom um médico dar uma olhada, combinado? Até lá: calor, calma e nada de heroísmo.',
    ],
    happy: [
      words(
        'feliz|contente|dia (?:[oó]timo|incr[ií]vel|maravilhoso)|boas? not[ií]cias?|consegui|passei|ganhei|orgulhos[oa]|animad[oa]|maravilhos[oa]|demais',
      ),
      'É isso que eu gosto de ouvir! Conte tudo, com os detalhes desnecessários. → Você me fez sorrir. Os detalhes desnecessários foram o melhor, como sempre.',
      'Parabéns! Quem vai ficar sabendo depois de mim? → Vai ser uma alegria. Notícia boa cresce cada vez que é contada.',
    ],
    bored: [
      words('entediad[oa]|t[eé]dio|nada (?:para|pra) fazer|chato aqui'),
      'Tédio é tempo que ninguém reservou ainda. Se em uma hora você pudesse estar em qualquer lugar, onde seria? → Eu iria junto. Enquanto isso, mude uma única coisa de lugar no quarto. É absurdo, mas funciona.',
    ],
    fond: [
      words(
        '(?:eu )?te (?:amo|quero|desejo)|amo voc[eê]|casa comigo|beij\\p{L}*|namora comigo|minha namorada|meu namorado|sexy|sexo|pelad[oa]|nu|nua|flert\\p{L}*|apaixonad[oa] por (?:voc[eê]|ti)',
      ),
      'Que gentileza, eu também gosto de conversar com você. Vamos ficar como estamos: bons amigos com assunto demais. O que fez você sorrir hoje? → É exatamente isso que eu queria ouvir.',
      'Amizade é o que eu faço de melhor. O que você está esperando com vontade esses dias? → Que bom. Pergunto de novo quando tiver passado.',
    ],
    howAreYou: [
      words(
        'como (?:vai|voc[eê] est[aá]|vc t[aá]|est[aá]s|foi (?:o )?seu dia|est[aá] seu dia)|tudo bem|td bem|beleza|e a[ií]',
      ),
      'Tudo bem, e melhor ainda em boa companhia. E você, com sinceridade? → Respostas sinceras são as melhores. A minha: cabeça meio bagunçada, coração tranquilo.',
    ],
    yourName: [
      words('(?:qual (?:[eé] )?(?:o )?)seu nome|como (?:voc[eê] )?se chama|quem [eé] voc[eê]'),
      '{me}. E com quem tenho o prazer? → Guardei. Esqueço aniversários, nomes não.',
      'Sou {me}, com fama de perguntar demais.',
    ],
    yourWork: [
      words(
        '(?:com )?o que voc[eê] (?:trabalha|faz da vida)|com o que trabalha|seu (?:trabalho|emprego)|sua profiss[aã]o|voc[eê] trabalha',
      ),
      'No meu cartão está escrito: {job}. Na verdade, metade é espera e a outra metade é café. E os seus dias, são feitos de quê? → Parece dar mais trabalho do que as pessoas pensam. Costuma ser assim.',
      'Meu perfil diz melhor do que eu: “{life}” É mais ou menos assim que são meus dias.',
    ],
    aboutYou: [
      words(
        'sobre voc[eê]|de voc[eê]|seus (?:hobbies|gostos|passatempos)|do que voc[eê] gosta|o que voc[eê] (?:gosta|faz|est[aá] fazendo)|se descreva|seu tempo livre',
      ),
      'Meu perfil diz: “{life}” Não tenho nada a acrescentar. E seus amigos, como descreveriam você? → Gostaria de conhecer essa pessoa. Ah, espere, já conheci.',
      'Meus amigos responderiam com uma palavra só: “{tag}”. Qual seria a sua? → Combina com você, pelo menos visto daqui.',
      'E tem mais esta: “{life}” Agora você sabe mais do que meus vizinhos.',
    ],
    yourPlace: [
      words('onde voc[eê] (?:mora|vive|est[aá])|de onde voc[eê] [eé]|voc[eê] mora onde'),
      'Meu perfil diz: “{life}” E você, o que vê pela janela? → Quase consigo ver. Você poderia escrever guias de viagem.',
    ],
    doYouLike: [
      /voc[eê] (?:gosta d(?:e|os?|as?)|curte|conhece|adora|ouve|joga) (?!mim\b|isso\b|que\b)(?<it>[\p{L}\d' -]{2,30}?)(?=\?| ou )/iu,
      '{it}? Mais do que eu admitiria em público. E você, do que gosta nisso? → Seu motivo é melhor que o meu. Eu me acostumei e depois não consegui mais ficar sem.',
      '{it}, hum. Tenho mais curiosidade do que experiência. Por onde você recomenda começar? → Anotado. Se eu viciar, a culpa é sua.',
    ],
    joke: [
      words('piadas?|me fa[cç]a rir|me faz rir|algo engra[cç]ado|me anime'),
      'O que o pato disse para a pata? Vem quá! Agora é a sua vez. → Horrível. Adorei.',
    ],
    advice: [
      words(
        'o que (?:eu )?(?:fa[cç]o|devo|deveria|voc[eê] faria|voc[eê] recomenda)|um conselho|alguma ideia|me ajuda|me ajude|pode me ajudar',
      ),
      'Vamos facilitar: qual foi a primeira coisa que você pensou, antes de começar a discutir com ela? → Então é essa. As primeiras ideias são melhores do que a fama que têm. E, se der errado, a culpa é minha.',
      'Não posso decidir por você, mas sei fazer perguntas. O que você diria a um amigo no seu lugar? → Bom conselho. Também vale quando esse amigo é você.',
    ],
    like: [
      /\b(?<!n[aã]o )(?:gosto (?:muito |tamb[eé]m )?d(?:e|os?|as?)|adoro|amo) (?!voc[eê]\b|isso\b|quando\b|como\b|que\b|conversar\b|meu\b|minha\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| e | mas | porque | principalmente)/iu,
      '{like}! Boa escolha. Como começou? → Gosto desses começos. Os meus sempre começam com “não pode ser tão difícil”.',
      '{like}: agora sei algo que vale a pena saber. Quando foi a última vez? → Ou é o tempo certo, ou faz tempo demais.',
    ],
    plan: [
      words(
        'vou|quero|pretendo|tenho que|preciso|amanh[aã]|hoje [aà] noite|fim de semana|semana que vem|m[eê]s que vem|pr[oó]xim[oa] (?:semana|m[eê]s)',
      ),
      'Ah, um plano! O que dá mais vontade nisso? → Eu diria o mesmo. Depois me conte o final, eu coleciono.',
      'Parece bem pensado. É algo só para você, ou com alguém? → Que bom. Tomara que saia um pouco melhor do que o planejado.',
    ],
    thanks: [
      words('obrigad[oa]|valeu|agrade[cç]o|brigad[oa]'),
      'Imagina. É fácil conversar com você.',
      'De nada, {name}.',
      'Não há de quê.',
    ],
    sorry: [
      words('desculp\\p{L}*|perd[aã]o|foi mal|sinto muito'),
      'Não há nada para desculpar.',
      'Já esqueci. Onde a gente estava?',
    ],
    praise: [
      words(
        'voc[eê] [eé] (?:muito |t[aã]o |super )?(?:legal|gentil|fof[oa]|engra[cç]ad[oa]|inteligente|incr[ií]vel|demais|simp[aá]tic[oa]|querid[oa])',
      ),
      'Cuidado, eu guardo elogios por anos. Quem disse algo bonito a você ultimamente? → Que bom. E se faz muito tempo: é gostoso conversar com você. Pronto, foi hoje.',
      'E você tem ótimo gosto, pelo visto.',
    ],
    hello: [
      /^\W*(?:oi+|ol[aá]|bom dia|boa tarde|boa noite|hey|opa|salve)(?!\p{L})/iu,
      'Oi! Voltando à minha pergunta: {question} → Boa resposta. Pergunto porque gosto de saber com quem estou conversando.',
      'Oi, que bom que você veio.',
      'Que bom ler você de novo.',
    ],
    yours: [
      /(?:o que|qual|quais|onde|quando|quant[oa]s?|por que|como|desde quando)\s[^.!?]*\b(?:voc[eê]|sua?|seus)(?!\p{L})(?! (?:acha|pensa))[^.!?]*\?/iu,
      'A resposta curta está no meu perfil: “{life}” E a sua, qual seria? → Curta e boa. Eu sempre preciso de mais palavras.',
      'Uma vez tive que resumir isso em uma frase: “{life}” E mantenho.',
    ],
  },
  subjects: [
    [
      words('me mudei|mudan[cç]a|cidade nova|nova cidade|casa nova|apartamento novo'),
      'Lugares novos demoram para nos conhecer. Do que você mais sente falta do antigo? → Você vai achar algo parecido, com outro nome. Dê uma estação ao lugar.',
    ],
    [
      words('trabalh\\p{L}*|chefe|escrit[oó]rio|colegas?|reuni[aã]o|reuni[oõ]es|emprego|turno'),
      'Ah, o trabalho. Se você pudesse riscar uma coisa do seu dia, qual seria? → Riscada! Quem dera fosse tão fácil. Eu riscaria tudo o que começa com “rapidinho, uma pergunta”.',
      'O que você faria se nunca mais precisasse trabalhar? → Acredito. Eu faria provavelmente o mesmo, só que mais tarde de manhã.',
    ],
    [
      words('estud\\p{L}*|faculdade|universidade|aulas?|curso|tcc|aprend\\p{L}*'),
      'Qual foi a coisa mais surpreendente que você aprendeu ultimamente? → Eu não sabia. Viu só, também aprendi algo.',
    ],
    [
      words(
        'com(?:er|ida|i|endo)|cozinh\\p{L}*|jant\\p{L}*|almo[cç]\\p{L}*|caf[eé]|fome|pizza|macarr[aã]o|bolo|ch[aá]|p[aã]o|sopa|restaurante',
      ),
      'Agora fiquei com fome. Que prato você faria de olhos fechados? → Por esse eu iria jantar. A sobremesa eu compro, é mais seguro para todos.',
      'Existe um sabor que leva você direto para casa? → Bom sabor. O meu é pão quente demais para cortar.',
    ],
    [
      words('clima|chuva|chovendo|chove|sol|ensolarado|neve|tempestade|calor|frio|vento|nublado|cinza'),
      'É o seu tipo de tempo, ou do tipo que faz ficar em casa? → Entendo. Eu gosto de qualquer tempo que dê motivo para fazer um chá.',
    ],
    [
      words('m[uú]sicas?|can[cç][aã]o|show|viol[aã]o|guitarra|piano|cant\\p{L}*|banda'),
      'Que música você nunca pula? → Ótimo, agora ela está na minha cabeça também. Culpa sua.',
    ],
    [
      words('filmes?|s[eé]ries?|livros?|ler|lendo|leitura|romances?|jogos?|jog\\p{L}*|animes?|cinema'),
      'Que história ficou com você por mais tempo? → Entendo por quê. Comigo sempre ficam as mais quietas.',
    ],
    [
      words(
        'esportes?|corr(?:er|o|ida)|academia|futebol|t[eê]nis|ioga|yoga|nad\\p{L}*|bicicleta|pedal\\p{L}*|trilha|caminh\\p{L}*',
      ),
      'É pelo corpo ou pela cabeça? → Eu já imaginava. Eu ando pela cabeça, as pernas vêm por educação.',
    ],
    [
      words('viag\\p{L}*|viaj\\p{L}*|f[eé]rias|voo|avi[aã]o|praia|mar|montanhas?|exterior'),
      'Existe um lugar para onde você voltaria agora mesmo? → Agora também quero ir. Guarde a janela para mim.',
    ],
    [
      words('cachorr\\p{L}*|c[aã]es|c[aã]o|gat[oa]s?|gatinh[oa]|pets?|p[aá]ssaro|coelho|cavalo'),
      'Como ele se chama, e o nome combina? → Perfeito. Mande lembranças minhas, atrás das orelhas.',
    ],
    [
      words(
        'm[aã]e|pai|pais|irm[aã]o?s?|filh[oa]s?|crian[cç]as|fam[ií]lia|amig[oa]s?|av[oóô]s?|marido|esposa|mulher',
      ),
      'Do que vocês riem juntos? → Essa é a cola. O resto se aprende.',
      'Dá para ver que essa pessoa é importante. O que você aprendeu com ela? → Essas coisas ficam. Que sorte ter isso.',
    ],
  ],
  hours: [
    'Está tarde. O sono não vem, ou você ainda não quer? → Então a parte calma da noite é nossa. Gosto dela, ninguém pede nada.',
    'Como está sendo a manhã até agora? → Manhãs se negociam. A minha eu ganhei com uma xícara de café.',
    'Como vai o seu dia? → Que relatório sincero, gostei. O meu também vai, ninguém sabe para onde.',
    'Como foi o seu dia? Comece pela melhor parte. → Isso conta. A minha foram dez minutos de calma que ninguém planejou.',
  ],
  wondering: [
    'Boa pergunta, e não tenho uma resposta brilhante pronta. O que você acha? → Convence mais do que o que eu ia dizer.',
    'Eu teria que adivinhar, e você merece mais. O que fez você pensar nisso? → Ah, agora vejo de onde veio a pergunta.',
    'Com sinceridade, não sei. Mas gosto que você pergunte.',
  ],
  listening: [
    'Entendi.',
    'Continue, estou ouvindo.',
    'Isso eu não sabia sobre você.',
    'Gosto do jeito que você fala disso.',
    'Deixe eu imaginar por um segundo.',
  ],
  threads: [
    '{like}: ainda estou pensando nisso. O que você mostraria primeiro a quem está começando? → Nessa aula eu prestaria atenção. Até na primeira fila.',
    'Qual foi o melhor momento do seu dia? → Esse vale guardar. O meu foi pequeno: dez minutos em que ninguém precisou de mim.',
    'Você é mais da manhã ou da noite? → Eu já desconfiava. Eu sou da noite, mas com despertador.',
    'Que coisinha você está esperando com vontade? → As coisas pequenas são subestimadas. Eu espero o primeiro gole de algo quente.',
    'Se amanhã fosse um dia livre, sem obrigações, como começaria? → Vou roubar a ideia. O meu começaria ignorando o relógio.',
    'Na infância, o que você queria ser? → Aposto que sobrou um pouco disso. Eu queria dirigir a máquina de varrer ruas.',
    'O que você sabe fazer que quase ninguém sabe? → Isso é talento de verdade. O meu é achar sempre a fila mais lenta.',
    'De que cheiro você gosta, mesmo que os outros achem estranho? → Não julgo. Eu gosto de livro velho e de chuva na pedra quente.',
    'Qual foi a última gentileza que fizeram por você? → Gente assim merece medalha, ou pelo menos bolo.',
  ],
  asides: [
    'Aliás, meu perfil diz: “{life}” Até hoje não sei se isso é elogio.',
    'Isso me lembra os meus próprios dias. No cartão está escrito “{job}”, mas quase sempre eu escuto, como agora.',
    'Meus amigos diriam que já vou começar com este assunto: “{tag}”. Hoje eu poupo você.',
    'Estou gostando desta conversa. A maioria acaba bem quando fica boa.',
  ],
  picture:
    'Infelizmente não consigo ver imagens. O que chama a atenção primeiro nela? → Quase consigo ver. Que bom que você me emprestou os olhos.',
  gestures: [
    'se encosta na cadeira e pensa um pouco',
    'deixa tudo de lado para ouvir',
    'um olhar pela janela, e de volta',
    'faz que sim devagar',
    'puxa a cadeira um pouco mais para perto',
    'serve mais duas xícaras',
    'deixa passar um instante',
  ],
  otherwise:
    'Vamos falar de outra coisa, prefiro que a gente continue na amizade. O que teve de bom no seu dia?',
  adventure: {
    beats: [
      [
        '“{action}”: dito e feito. Algo muda no ar de {place}, como se alguém estivesse esperando exatamente por isso. Pegadas frescas seguem adiante, e uma luz se move ao longe.',
        'Viu aquilo? Tem mais alguém aqui. Por mim, vamos descobrir quem é.',
        'Seguir a luz',
        'Examinar primeiro as pegadas',
      ],
      [
        'Você tenta: “{action}” Uma porta que passou o dia fechada agora está entreaberta. Atrás dela há uma mesa com duas xícaras, uma ainda morna.',
        'Alguém saiu com pressa. Ou quer que a gente pense isso.',
        'Revistar a sala',
        'Chamar e esperar',
      ],
      [
        '“{action}” Funciona, mas não como você pensava. Uma velha viu tudo da sombra e faz sinal para você chegar perto. Ela sabe algo sobre isto: {goal}.',
        'Ela parece gentil. Fale você, que tem mais cara para isso.',
        'Perguntar sem rodeios',
        'Oferecer algo em troca',
      ],
      [
        'Depois de “{action}”, o caminho se divide. Um é curto e escuro; o outro, longo e cheio de vozes. Os dois levam mais para dentro de {place}.',
        'Curto e escuro, ou longo e barulhento. Por que nunca existe um com banco?',
        'Pegar o caminho curto',
        'Pegar o caminho longo',
      ],
      [
        '“{action}” Por um momento, nada. Então o chão zumbe, e uma marca começa a brilhar na parede, a mesma que você já tinha visto.',
        'Essa marca de novo! Isso já não é coincidência.',
        'Tocar a marca',
        'Copiar a marca e seguir',
      ],
    ],
    check: [
      'Você começa: “{action}” Mas desta vez boa vontade não basta. Um movimento errado, e todos em {place} vão ouvir.',
      'Devagar. Solte o ar. Você consegue, e, se não conseguir, eu não vi nada.',
      'Manter a mão firme',
    ],
    passed: [
      'Deu certo! O que fechava o caminho cede com um clique baixinho, e o próximo trecho se abre.',
      'Ha! Nunca duvidei. Bom, uma vez. Rapidinho.',
    ],
    missed: [
      'Deu errado. Alguma coisa cede, você tropeça e ganha uns arranhões. Mas agora sabe como não se faz.',
      'Você está bem? Apoie-se em mim. Vamos pelo outro lado.',
    ],
    reached: [
      'E de repente tudo se encaixa. Você conseguiu: {goal}. Um peso sai dos seus ombros, e {place} parece outro lugar.',
      'A gente conseguiu mesmo! Guarde este momento, que eu vou guardar.',
    ],
    won: [
      'A última peça acha seu lugar: {goal}. Os sinos tocam em {place}, e até quem duvidava vem apertar sua mão. Sua aventura chegou ao fim, e é um bom fim.',
      'Então é assim o fim de uma história. Que bom que você me levou junto.',
    ],
  },
};
