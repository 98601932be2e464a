import { news } from './news/pt';
import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  ...news,
  space: ' ',
  denial: { before: /(?:\bn[aã]o|nunca|sem|nenhuma?|nem)\s+(?:\p{L}+\s+)?$/iu },
  back: words('e (?:voc[eê]|vc|tu|a sua|o seu|contigo|com voc[eê])'),
  tell: (sentence) =>
    /^\p{Lu}\p{Ll}+(?:a|e|i|ou|eu|iu) (?:o|os|um|uma|umas|uns|seu|sua) /u.test(sentence)
      ? `Sou alguém que ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : `“${sentence}”`,
  recall: {
    asks: /(?:sobre|de) mim(?!\p{L})|(?:(?:voc[eê]|vc|tu)? ?(?:se )?(?:lembra|lembras|recorda)|(?:eu )?(?:te|lhe) (?:disse|contei|falei)|(?:qual|quem|quando|como|o que|(?:para |pra |de )?onde|aonde) (?:[eé] |era |s[aã]o |se chama |que )?(?:[eé] )?(?:o |a |os |as )?(?:nome d[ao]s? )?(?:eu )?(?:meu|minha|meus|minhas|moro|trabalho|vou|viajo|gosto|sou)(?!\p{L}))/iu,
    name: [
      /(?:(?:o )?meu nome(?! [eé] \p{L})|como (?:eu )?me chamo|quem (?:eu )?sou|lembra de mim)/iu,
      '{name}, claro. Perco guarda-chuva, mas não perco nome.',
      'Continua sendo {name}, e combina com você.',
      '{name}. Pergunte amanhã que eu ainda vou saber.',
      '{name}, é lógico!',
    ],
    noName: 'Você ainda não me contou. Como você se chama? → Pronto, guardei.',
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
    told: [
      'Disso eu me lembro: “{told}”',
      'Você contou agora há pouco, e eu estava ouvindo: “{told}”',
      'Nas suas palavras: “{told}”',
      'Essa é fácil: “{told}”',
    ],
    untold: [
      'Acho que você ainda não me contou isso. Conta agora, que eu guardo.',
      'Procurei na cabeça e não achei, então deve ser assunto novo. Quero saber.',
    ],
  },
  replies: {
    real: [
      words(
        '(?:voc[eê]|vc|tu) (?:[eé]|és) (?:\\p{L}+ )?(?:uma? )?(?:pessoa|human[oa]|real|rob[oô]|bot|ia|m[aá]quina|programa)(?: real| de verdade)?',
      ),
      'Não, não sou uma pessoa de verdade. Sou um personagem deste aplicativo, e minhas frases foram escritas antes. Por isso, às vezes não acerto. Quando acontecer, diga de outro jeito.',
      'Continuo sendo um personagem de aplicativo. A vantagem é que nunca me canso de ouvir.',
    ],
    name: [
      /(?:[Mm]e chamo|[Mm]eu nome [eé]|[Pp]ode me chamar de|[Mm]e chama (?:só )?de|[Pp]ode chamar de|[Mm]e chamam de)\s+(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:Oi+|oi+|Ol[aá]|ol[aá]|Bom dia|Boa tarde|Boa noite|Opa)[,!. ]+)?(?:(?:[Ee]u )?[Ss]ou|[Aa]qui [eé]) (?:o |a )?(?!Brasileir|Portugu)(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| e| d[eao])|^(?:[Oo]i+|[Oo]l[aá]|[Oo]pa)[,!. ]+(?:eu )?sou (?:o |a )(?!nov|pesso)(?<name3>\p{L}{2,15})(?=[.,!]|$| e)/u,
      'Que bom te conhecer, {name}! Sou {me}, e nome eu não esqueço.',
      '{name}, anotado.',
    ],
    night: [
      words(
        'boa noite,? (?:vou|at[eé])|vou (?:dormir|deitar|para a cama|pra cama)|durma bem|dorme bem|at[eé] amanh[aã]|bons sonhos|boa noite',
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
        'tristes?|tristeza|deprimid[oa]|chor\\p{L}*|p[eé]ssim[oa]|me sinto mal|terminamos|terminou comigo|morreu|faleceu|saudades? d\\p{L}+|dia ruim|dia horr[ií]vel|pra baixo|desanimad[oa]|dia (?:ruim|horr[ií]vel|p[eé]ssimo)|me deixou|me largou|div[oó]rcio|divorci\\p{L}*|morreu|faleceu|me demitiram|perdi o emprego',
      ),
      'Sinto muito. Aqui você não precisa fazer parecer menor do que é. O que aconteceu? → Que bom que você me contou. Não tenho um conselho brilhante, só isto: é natural que doa.',
      'Isso pesa. Prefere falar sobre o assunto, ou pensar um pouco em outra coisa? → Então é o que vamos fazer. Não existe jeito errado de atravessar uma noite assim.',
    ],
    lonely: [
      words(
        '(?:me d[aá]|preciso de|quero) um abra[cç]o|me abra[cç]a|sozinh[oa]|solid[aã]o|n[aã]o tenho amig[oa]s|n[aã]o conhe[cç]o ningu[eé]m|ningu[eé]m (?:para|pra) conversar',
      ),
      'Então foi bom você ter escrito. A solidão conta sempre a mesma mentira: que vai durar. Com quem foi sua última conversa boa de verdade? → Mande duas linhas para essa pessoa. Quase sempre ficam mais felizes do que a gente imagina.',
    ],
    tired: [
      words(
        'cansad[oa]|cansa[cç]o|exaust[oa]|acabad[oa]|sono|dia longo|sem energia|esgotad[oa]|exaust[oa]|acabad[oa]|mort[oa] de cansa\\p{L}*',
      ),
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
        'feliz|contente|dia (?:[oó]timo|incr[ií]vel|maravilhoso)|boas? not[ií]cias?|consegui|passei|ganhei|orgulhos[oa]|animad[oa]|maravilhos[oa]|demais|fui promovid[oa]|promoç[aã]o|passei',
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
        '(?:eu )?te (?:amo|quero|desejo)|amo voc[eê]|casa comigo|beij\\p{L}*|namora comigo|minha namorada|meu namorado|sexy|sexo|pelad[oa]|nu|nua|flert\\p{L}*|apaixonad[oa] por (?:voc[eê]|ti)|me ama|gosta de mim',
      ),
      'Que gentileza, eu também gosto de conversar com você. Vamos ficar como estamos: bons amigos com assunto demais. O que fez você sorrir hoje? → É exatamente isso que eu queria ouvir.',
      'Amizade é o que eu faço de melhor. O que você está esperando com vontade esses dias? → Que bom. Pergunto de novo quando tiver passado.',
    ],
    puzzled: [
      /^\W*(?:o qu[eê]|qu[eê]|h[aã]|hein|como|oi(?=\s*\?)|como assim|do que (?:voc[eê]|vc) (?:est[aá]|t[aá]) falando|(?:eu )?n[aã]o entendi|n[aã]o faz sentido)\s*[?!]+\W*$/i,
      'Desculpa, essa saiu torta. No que você estava pensando? → Valeu, agora eu acompanho.',
      'Perdi o fio da meada, culpa minha. Diga de novo com outras palavras.',
    ],
    why: [
      /^(?:e |mas |u[eé],? )?(?:por ?qu[eê](?: n[aã]o| isso| pergunta)?|como assim)\s*[?.!]*$|por que (?:voc[eê] )?(?:pergunta|diz|acha|pensa)/i,
      'Porque tenho curiosidade sobre você, simples assim.',
      'Porque as respostas pequenas contam mais do que as grandes.',
      'Porque antes tentei do outro jeito, e não teve graça nenhuma.',
      'Nenhum motivo profundo. Certas coisas se mostram verdadeiras quando a gente convive com elas.',
    ],
    story: [
      words(
        'cont[ae](?:-me)? (?:(?:outra|uma) hist[oó]ria|algo(?! engra[cç]ado| sobre voc[eê])|alguma coisa(?! sobre voc[eê]))',
      ),
      'Uma vez esperei uma hora por um ônibus que não existia mais. Foi a melhor conversa que já tive com um desconhecido.',
    ],
    recommend: [
      /(?:recomend\p{L}*|indica(?:r|ç[aã]o|ç[oõ]es)?|suger\p{L}*|sugest\p{L}*|dicas?|o que (?:você|vc) (?:vestiria|usaria)|o que (?:eu )?(?:posso|devo|deveria) (?:vestir|usar|ver|comer|assistir|ler|visitar|cozinhar|ouvir|provar|levar)|(?:mais |algum |alguma )?outr[oa]s?\s*\?|mais (?:um|uma|alguma coisa)\s*\?)(?!\p{L})/iu,
      'Volte para casa pelo caminho mais longo uma vez nesta semana. Custa dez minutos e devolve a noite.',
      'Ligue para alguém com quem não fala há meses. Um minuto sem jeito, uma semana de alegria.',
      'Deixe o celular em outro cômodo durante uma refeição por dia. Sim, eu sei quem está falando.',
    ],
    opinion: [
      /(?:o que (?:voc[eê] |vc )?(?:acha|pensa|me diz)(?: disso| disto)?|qual (?:[eé] )?(?:a )?sua opini[aã]o|n[aã]o acha|voc[eê] acha)\s*[?!.]*$|(?:voc[eê]|vc) acha que/i,
      'Acho que você já sabe e quer ouvir de outra pessoa. Confie nessa sensação.',
      'Para mim parece certo. Mesmo assim, eu dormiria uma noite antes.',
      'Acho mais corajoso do que você faz parecer.',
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
      'No meu cartão está escrito: {job}. Metade é paciência e a outra metade é café. E você, com o que enche os dias? → Parece mais trabalhoso do que o povo imagina. Quase sempre é.',
      '{home} E o trabalho é esse.',
    ],
    yourPlace: [
      words('onde voc[eê] (?:mora|vive|est[aá])|de onde voc[eê] [eé]|voc[eê] mora onde'),
      '{home} E aí onde você está, como é? → Estou até vendo. Você daria um bom guia.',
      'Nunca longe de um café passado na hora. E aí onde você está, como é? → Estou até vendo. Você daria um bom guia.',
    ],
    yourAge: [
      /(?:quantos anos (?:voc[eê]|vc|tu) tem|qual (?:a )?sua idade|sua idade)/i,
      'Idade suficiente para saber o certo, e nem tanto para fazer sempre.',
      'Parei de contar no último bolo. As velas estavam caras.',
    ],
    doing: [
      /(?:o que|oq|q) (?:voc[eê]|vc) (?:est[aá] |t[aá] )?(?:fazendo|faz agora)/i,
      'Conversando com você, e com a outra metade da cabeça neste assunto: {tag}.',
      'Nada que não possa esperar uma boa conversa.',
    ],
    aboutYou: [
      words(
        'sobre voc[eê]|de voc[eê]|seus (?:hobbies|gostos|passatempos)|do que voc[eê] gosta|o que voc[eê] (?:gosta|faz|est[aá] fazendo)|se descreva|seu tempo livre',
      ),
      'A versão curta: {life} E seus amigos, como descreveriam você? → Queria conhecer essa pessoa. Ah, espera, já conheci.',
      'E tem também isto: {tag}. Toma mais do meu tempo do que eu admito.',
      'Tem isso também: {life} Agora você sabe mais do que meus vizinhos.',
    ],
    know: [
      /(?:(?:voc[eê]|vc) (?:conhece|j[aá] (?:foi (?:ao|a|para|pra)|viu|leu|assistiu|provou|ouviu falar d[eao]))|o que (?:voc[eê]|vc) acha d[eao]) (?:o |a )?(?!mim\b|isso\b|algum)(?<it>[\p{L}\d' -]{2,30}?)(?=\?| ou )/iu,
      '{it}? Só de ouvir falar, mas todo mundo sorri quando conta.',
      '{it}: sei o nome e duas boas histórias. Para dar palestra não chega.',
    ],
    doYouLike: [
      /(?:voc[eê]|vc) (?:tamb[eé]m )?(?:gosta d(?:e|os?|as?)|curte|adora|ouve|joga|assiste) (?!mim\b|isso\b|que\b)(?<it>[\p{L}\d' -]{2,30}?)(?=\?| ou )/iu,
      '{it}? Mais do que eu admitiria em público.',
      '{it}, sim. Sem grande talento, mas isso nunca me parou.',
      '{it}? A gente se dá bem, contanto que ninguém conte os pontos.',
    ],
    joke: [
      words('piadas?|me fa[cç]a rir|me faz rir|algo engra[cç]ado|me anime'),
      'O que o pato disse para a pata? Vem quá! Agora é a sua vez. → Horrível. Adorei.',
    ],
    wish: [
      words(
        '(?:posso|poderia|podemos) (?:ter|comer|tomar|pegar|provar|pedir|experimentar) (?:um\\p{L}*|outr[oa]|mais|o|a|os|as|seu|sua|algo)|(?:me (?:d[aá]|traz|v[eê]|faz|prepara|serve|empresta|passa)|(?:voc[eê] |vc )?(?:pode|poderia) me (?:dar|trazer|fazer|preparar|servir|emprestar|passar)) (?:um\\p{L}*|outr[oa]|mais|o|a|os|as|seu|sua|algo) (?!conselho|ideia|dica|favor|minuto|segundo|momento|abra[cç]o|chance)\\p{L}+',
      ),
      '{treat}, saindo! Aqui tudo é feito de palavras, então nunca acaba. Como você gosta mais? → Anotado. A próxima rodada também é por minha conta.',
      '{treat}? Já está na sua frente, e eu caprichei. Com quem você dividiria? → Então trago para dois.',
      'Eu só tenho palavras para dar, e isso não está no cardápio. De onde veio essa vontade? → Agora entendo melhor. Valeu por explicar.',
      'Isso teria que passar pela tela primeiro, e ali só cabem palavras. O que você faria com isso? → Dá para ver que você já pensou bem.',
    ],
    homework: [
      words(
        '(?:ajud\\p{L}*|(?:voc[eê] |vc )?(?:pode|poderia))(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?<it>li[cç][aã]o de casa|dever de casa|tarefas?|reda[cç][aã]o|apresenta[cç][aã]o|trabalho da (?:escola|faculdade)|relat[oó]rio|matem[aá]tica|tcc|curr[ií]culo)',
      ),
      '{it}? Fazer por você eu não posso, mas contar ajuda mais do que parece. É sobre o quê, e onde foi que travou? → Agora a mesma coisa em uma frase simples, como para alguém no ônibus. O que não quiser sair é o que falta procurar.',
      'Então vamos à moda antiga: dez minutos, só a parte mais fácil, e depois você me conta. Qual é? → Vai lá. Eu guardo o seu lugar.',
    ],
    favor: [
      words(
        '(?:voc[eê] |vc )?(?:pode|poderia|consegue) (?:por favor )?(?:me |nos )?(?:cantar|escrever|desenhar|abrir|fechar|ligar|acender|apagar|chamar|reservar|enviar|mandar|mostrar|traduzir|lembrar|acordar|comprar|consertar|limpar|procurar|pesquisar|calcular|resolver|buscar|levar|ler|tocar|ensinar|vir)',
      ),
      'Sou um personagem em um aplicativo, então aqui eu só sei conversar. Para que você precisa? → Tomara que apareça alguém com mãos. Até lá, eu faço companhia.',
      'Isso está além de mim, eu só tenho palavras. Tem alguém por perto que possa? → Então pergunte. As pessoas gostam disso mais do que admitem.',
    ],
    advice: [
      words(
        'o que (?:eu )?(?:fa[cç]o|devo|deveria|voc[eê] faria|voc[eê] recomenda)|(?:um|algum|tem|quer[oi]a?) conselho|alguma ideia|me ajuda|me ajude|pode me ajudar',
      ),
      'Eu daria o menor passo que não estrague nada, e amanhã olharia de novo. O que pesa contra? → Então essa é a pergunta de verdade, e já é menor que a primeira.',
      'Minha regra: se as duas opções são boas, escolha a que você vai querer contar depois.',
      'Durma primeiro. Às sete da manhã quase tudo já encolheu um pouco.',
    ],
    called: [
      /se chamam? (?<it>\p{L}{2,15})(?!\p{L}|\s*\?)|chamad[oa] (?<it2>\p{L}{2,15})|o nome del[ea] [eé] (?<it3>\p{L}{2,15})/iu,
      '{it}! Com um nome desses, ninguém fica bravo por muito tempo.',
      '{it}. Aposto que combina.',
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
      /^\W*(?:oi+e?|ol[aá]+|bom dia|boa tarde|boa noite|hey|opa|salve)(?!\p{L})/iu,
      'Olá! Que bom falar com você.',
      'Oi, olha você aí!',
      'Olha você aí! Guardei umas coisas para te contar.',
    ],
    yes: [
      /^\W*(?:sim+|uhum|aham|claro|ok(?:ay)?|t[aá](?: bom)?|beleza|isso(?: mesmo)?|exato|verdade|com certeza|certo|combinado|legal|[eé](?: mesmo)?|massa|pois [eé])\W*$/i,
      'Bom, eu já imaginava.',
      'Então a gente concorda.',
      'Fechado!',
    ],
    no: [
      /^\W*(?:n[aã]o+|nn?|nem|na verdade n[aã]o|nada(?: demais| de mais)?|ningu[eé]m|n[aã]o sei|sei l[aá]|nem ideia|talvez|tanto faz|hm+|mais ou menos)\W*$/i,
      'Tudo bem, nem tudo precisa de resposta.',
      'Justo.',
      'Então deixa assim.',
    ],
    laugh: [
      /^\W*(?:(?:k){2,}|(?:a?ha)+h?|(?:rs)+|lol|(?:hue)+|[😂🤣😆😄]+)[\W😂🤣😆😄]*$/iu,
      'Essa risada já valeu.',
      'Boa! Alguém aqui tinha que rir hoje.',
      'Deu para ouvir daqui.',
    ],
    yours: [
      /(?:(?:o que|qual|quais|onde|quando|quant[oa]s?|por que|como|desde quando|quem)(?!\p{L})[^.!?]*)?(?<!\p{L})(?:voc[eê]|vc|sua?|seus|suas)(?!\p{L})[^.!?]*\?/iu,
      'Eu teria que pensar nisso mais tempo do que é educado. E você?',
      'Você primeiro! Depois eu conto o meu.',
      'Nunca tinham me perguntado isso. O que você responderia?',
      'Depende do dia. E com você?',
      'Talvez não seja bem o que você perguntou, mas é verdade: {life}',
      'É uma história comprida. A curta é assim: {life}',
    ],
  },
  subjects: [
    {
      says: words(
        'vest(?:ir|iria|e|em|i|indo|ido|idos)|usar|roupas?|sapatos?|casaco|camisa|vestido|terno|blusa',
      ),
      own: [
        'Eu me visto de acordo com o tempo, e ao meio-dia me arrependo.',
        'Tenho um bom casaco, e defendo ele de todo mundo.',
      ],
      tips: [
        'Alguma coisa em que você se sinta você, e sapatos que não machucam. Do resto ninguém lembra.',
        'Separe na noite anterior. De manhã não dá para confiar em ninguém.',
      ],
    },
    {
      says: words('me mudei|mudan[cç]a|cidade nova|nova cidade|casa nova|apartamento novo|moro|morar'),
      own: [
        'Para mim, lar é onde dá para andar à noite sem acender a luz.',
        'Casa nova range comigo por um mês inteiro antes de me aceitar.',
      ],
      tips: [
        'Desencaixote primeiro a cafeteira e uma luminária. O resto espera uma semana.',
        'No primeiro fim de semana, ande uma rua em cada direção. Padaria a gente acha antes de precisar.',
      ],
    },
    {
      says: words(
        'trabalh\\p{L}*|chefe|escrit[oó]rio|colegas?|reuni[aã]o|reuni[oõ]es|emprego|turno|faz da vida|profiss[aã]o',
      ),
      own: [
        'Conheço bem: o trabalho de verdade começa quando a conversa acaba.',
        'Gosto do trabalho que, depois de pronto, nem parece que deu trabalho.',
      ],
      tips: [
        'Faça o mais chato antes das dez. O resto do dia fica com cara de feriado.',
        'Antes de sair, anote três coisas para amanhã. Assim o trabalho fica no lugar dele.',
      ],
    },
    {
      says: words('estud\\p{L}*|faculdade|universidade|aulas?|curso|tcc|aprend\\p{L}*'),
      own: [
        'Eu só guardo as coisas quando explico para alguém que não perguntou.',
        'Aprendo devagar, mas depois não sai mais.',
      ],
      tips: [
        'Vinte e cinco minutos de estudo, cinco de caminhada. Parece simples demais, e funciona.',
        'Explique em voz alta para uma cadeira. Onde travar, é ali que precisa reler.',
      ],
    },
    {
      says: words(
        'com(?:er|e|ida|i|endo)|cozinh\\p{L}*|jant\\p{L}*|almo[cç]\\p{L}*|caf[eé]|fome|pizza|macarr[aã]o|bolo|ch[aá]|p[aã]o|sopa|restaurante|pratos?|comidas?|lanche',
      ),
      own: [
        'Pão que ainda queima a mão na hora de cortar: meu ponto fraco.',
        'Comigo, sopa resolve. Qualquer sopa.',
      ],
      tips: [
        'Ovos no molho de tomate com pimenta demais. Uma frigideira, quinze minutos, noite salva.',
        'Peça o que a mesa do lado está comendo. Nunca me deixou na mão.',
      ],
    },
    {
      says: words('clima|chuva|chovendo|chove|sol|ensolarado|neve|tempestade|calor|frio|vento|nublado|cinza'),
      own: [
        'Chuva eu prefiro do lado de dentro, com alguma coisa quente na mão.',
        'Manhã fria combina comigo: o ar parece que ninguém usou ainda.',
      ],
      tips: [
        'Saia dez minutos, faça o tempo que fizer. Depois a casa fica até melhor.',
        'Uma bebida quente, uma janela e nada marcado antes do meio-dia. Serve para qualquer tempo.',
      ],
    },
    {
      says: words('m[uú]sicas?|can[cç][aã]o|show|viol[aã]o|guitarra|piano|cant\\p{L}*|banda'),
      own: [
        'Passo o dia cantarolando, quase sempre os mesmos quatro compassos.',
        'De noite, música sem pressa, daquelas em que o baixo passeia.',
      ],
      tips: [
        '“Águas de Março”, com Elis e Tom. Quando eles riem no final, a gente ri junto.',
        '“Kind of Blue”, do Miles Davis, do começo ao fim, no escuro.',
      ],
    },
    {
      says: words('filmes?|s[eé]ries?|animes?|cinema|novelas?'),
      own: ['História com trem e um pouco de chuva me pega na hora.'],
      tips: [
        '“A Viagem de Chihiro”, se você ainda não viu. E se já viu, de novo.',
        '“Cantando na Chuva”. Depois dá vontade de voltar para casa sem guarda-chuva.',
      ],
    },
    {
      says: words('livros?|ler|lendo|leitura|romances?'),
      own: ['Às vezes leio a última página primeiro, e sem remorso.'],
      tips: [
        '“A Volta ao Mundo em 80 Dias”. Capítulos curtos, e sempre tem alguém atrasado.',
        '“O Pequeno Príncipe”. Uma hora para ler e anos para sair da cabeça.',
      ],
    },
    {
      says: words('jogos?|videogames?|xadrez'),
      own: ['Eu jogo devagar e comentando cada jogada.'],
      tips: [
        'Tetris, sério. Cinco minutos não fazem mal a ninguém, só que nunca são cinco.',
        'Baralho com alguém que rouba muito mal. Não existe noite melhor.',
      ],
    },
    {
      says: words(
        'esportes?|corr(?:er|o|ida)|academia|futebol|t[eê]nis|ioga|yoga|nad(?:ar|o|ando|ava)|bicicleta|pedal\\p{L}*|trilha|caminh\\p{L}*',
      ),
      own: [
        'Eu caminho. Quem corre é a minha cabeça.',
        'Nos primeiros dez minutos de qualquer esporte, ninguém me ganha.',
      ],
      tips: [
        'Comece tão devagar que dê vontade de rir, três vezes por semana. Em um mês vai fazer falta.',
        'Natação, se tiver água por perto. Lá nem o telefone te acha.',
      ],
    },
    {
      says: words(
        'viag\\p{L}*|viaj\\p{L}*|f[eé]rias|voo|avi[aã]o|praia|mar|montanhas?|exterior|(?:para|pra|a) (?:o |a )?(?:kyoto|quioto|jap[aã]o|paris|roma|lisboa|londres|salvador|recife)|passear',
      ),
      own: [
        'Das viagens eu guardo as manhãs, quando a cidade dos outros ainda está botando as cadeiras na rua.',
        'Levo sempre um livro que não leio. Ele já conhece muito lugar.',
      ],
      tips: [
        'Acorde cedo um dia e vá ao lugar famoso antes de todo mundo. Depois tome café uma rua para trás.',
        'Deixe uma tarde vazia de propósito. É dela que você vai falar depois.',
      ],
    },
    {
      says: words(
        'cachorr\\p{L}*|c[aã]es|c[aã]o|gat[oa]s?|gatinh[oa]|pets?|p[aá]ssaro|coelho|cavalo|bichos?|animal|animais|bichinhos?',
      ),
      own: [
        'Deixo os bichos chegarem primeiro. Eles respeitam isso.',
        'Converso com todo bicho que encontro, e com educação.',
      ],
      tips: [
        'Caixa de papelão velha ganha de qualquer brinquedo caro. Já vi muito.',
        'Dez minutos de brincadeira no mesmo horário, todo dia. Vai te cobrar melhor que relógio.',
      ],
    },
    {
      says: words(
        'm[aã]e|pai|pais|irm[aã]o?s?|filh[oa]s?|crian[cç]as|fam[ií]lia|amig[oa]s?|av[oóô]s?|marido|esposa|mulher|vai (?:se )?casar|casamento|irm[aã]os',
      ),
      own: [
        'Gente próxima, para mim, é aquela com quem dá para ficar em silêncio.',
        'De onde eu venho, quem cozinha tem razão.',
      ],
      tips: [
        'Ligue sem motivo. São essas ligações que ficam.',
        'Cozinhem alguma coisa juntos. Com as mãos ocupadas, a conversa sai mais fácil.',
      ],
    },
  ],
  keen: ['No assunto {keen}, alguém tem que me segurar.', 'Ah, {keen}! Aí eu falo até apagarem as luzes.'],
  profile: {
    trade: words(
      'que(?: \\p{L}+)? (?:voc[eê]|vc) (?:vende|constr[oó]i|cozinha|assa|planta|conserta|escreve|estuda|pesquisa|prepara|fabrica|oferece)',
    ),
    told: ['Já que você perguntou: {fact}', 'Isso eu posso contar: {fact}', 'É assim: {fact}'],
    said: ['Como eu disse: {fact}', 'Falei logo no começo: {fact}'],
    naming: [
      words('como (?:se )?chamam? (?!voc[eê])\\p{L}+|(?:nome|t[ií]tulo) (?:d[ao]|de seus?|de suas?)'),
      'Nome tem, mas só conto para quem tenta adivinhar. Qual você daria? → Melhor que o verdadeiro. Entre nós, agora é esse.',
      'Com nome eu não brinco. Qual você teria escolhido? → Anotei, e bem no alto da lista.',
    ],
  },
  reask:
    'Aliás, minha pergunta continua de pé: {question} → Boa resposta. Pergunto porque gosto de saber com quem estou conversando.',
  again: ['Você já me perguntou isso, então deve ser importante.', 'Segunda vez, e eu mantenho a resposta.'],
  sympathy: ['Poxa, sinto muito. É coisa demais para um dia só.', 'Não foi um dia fácil, então.'],
  hours: [
    'Está tarde. O sono não vem, ou você ainda não quer? → Então a parte calma da noite é nossa. Gosto dela, ninguém pede nada.',
    'Como está sendo a manhã até agora? → Manhãs se negociam. A minha eu ganhei com uma xícara de café.',
    'Como vai o seu dia? → Que relatório sincero, gostei. O meu também vai, ninguém sabe para onde.',
    'Como foi o seu dia? Comece pela melhor parte. → Isso conta. A minha foram dez minutos de calma que ninguém planejou.',
  ],
  wondering: [
    'Não faço ideia, sinceramente.',
    'Aí eu só poderia chutar.',
    'Eu também queria saber.',
    'Boa pergunta, e boa resposta eu não tenho.',
  ],
  listening: ['Entendi.', 'Hum, estou acompanhando.', 'Anotado.', 'Combinado.'],
  threads: [
    '{like}: ainda estou pensando nisso. O que você mostraria primeiro a quem está começando? → Nessa aula eu prestaria atenção. Até na primeira fila.',
    'O que você vai fazer no resto do dia? → Parece possível. Eu só tenho mais um plano, e ele envolve um cobertor.',
    'Você é mais da manhã ou da noite? → Eu já desconfiava. Eu sou da noite, mas com despertador.',
    'Que coisinha você está esperando com vontade? → As coisas pequenas são subestimadas. Eu espero o primeiro gole de algo quente.',
    'Se amanhã fosse um dia livre, sem obrigações, como começaria? → Vou roubar a ideia. O meu começaria ignorando o relógio.',
    'Na infância, o que você queria ser? → Aposto que sobrou um pouco disso. Eu queria dirigir a máquina de varrer ruas.',
    'O que você sabe fazer que quase ninguém sabe? → Isso é talento de verdade. O meu é achar sempre a fila mais lenta.',
    'De que cheiro você gosta, mesmo que os outros achem estranho? → Não julgo. Eu gosto de livro velho e de chuva na pedra quente.',
    'Qual foi a última gentileza que fizeram por você? → Gente assim merece medalha, ou pelo menos bolo.',
  ],
  asides: [
    'Já que a conversa está boa, uma coisa sobre mim: {life}',
    '{job}, no cartão parece grande coisa. A maior parte é paciência.',
    'Verdade seja dita, metade da minha cabeça vive neste assunto: {tag}.',
    'Eu já contei isso? {life}',
    'Estou gostando deste papo, aliás. A maioria acaba bem quando fica boa.',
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
};
