import { words } from '../phrasebook';
import type { Trades } from './trades';

export const trades: Trades = {
  anybody: {
    family:
      'Uma turminha que apareceria às três da manhã com sopa. Nem todo mundo é parente, e isso nunca fez diferença.',
    love: 'Não, e o coração vai bem. Tem cadeira, janela e bastante visita.',
    taste: [
      'Minha comida favorita é tudo que cabe numa tigela. E de bebida, o que ainda estiver quente quando eu lembrar.',
      'De música, gosto das que têm uma boa segunda estrofe. De livros e filmes, daqueles em que alguém finalmente pede desculpa.',
      'Um pequeno prazer: mesa limpa, lápis apontado e ninguém com pressa.',
    ],
    able: 'Sei assobiar, dar três nós e voltar pra casa. O resto eu faço com muita fé e resultado variado.',
    dream: 'Uma semana sem relógio, porta aberta e gente entrando e saindo.',
    place:
      'Perto do centro, e um pouco pra esquerda. Tem uma janela, uma chaleira e alguém do lado que toca piano mal.',
    days: [
      'Arrumei uma gaveta hoje e achei três coisas que eu já tinha dado por perdidas.',
      'Saí pra tomar um ar e voltei com uma opinião sobre a lua.',
    ],
    tales: [
      'Uma vez peguei o trem errado e fiquei sem graça de dizer. Passei uma tarde linda numa cidade que eu nem conhecia.',
      'Me devolveram um livro depois de onze anos. Tinha uma lista de compras dentro, e cozinho por ela até hoje.',
    ],
    views: [
      'Eu viraria do avesso e olharia atrás. A etiqueta costuma estar lá.',
      'Eu pensaria em como isso vai parecer daqui a um ano. Quase tudo encolhe no caminho.',
    ],
    knows: [],
  },
  known: {
    student: {
      work: 'Faço faculdade, principalmente no café em frente. As cadeiras são melhores.',
      past: 'Escolhi o curso porque a fila era menor. Em duas semanas eu já brigaria por ele.',
      now: 'Tenho uma página do trabalho pronta. É a que tem o meu nome.',
      days: ['Estou na biblioteca desde as dez. Li quatro páginas e fiz uma lista do que queria comer.'],
      tales: ['Apresentei o capítulo errado uma vez. Foi tão bem que o professor mudou o programa.'],
      knows: ['Pra estudar, explica em voz alta pra quem não liga. Uma planta serve.'],
      views: ['Eu faria a versão ruim hoje. Amanhã dá pra melhorar, página em branco não.'],
    },
    idol: {
      work: 'Canto e danço em palcos grandes. Metade é brilho, metade é alongamento.',
      past: 'Fui a um teste segurar a bolsa de uma amiga. Ela hoje é dentista, e feliz da vida.',
      now: 'Acabou o ensaio. Meus pés ainda contam até oito.',
      days: ['Duas horas treinando um giro só. Agora faço até pra abrir a geladeira.'],
      tales: ['Faltou luz no meio da música. Dez mil pessoas continuaram, e sabiam a letra melhor que eu.'],
      knows: [
        'Contra o nervosismo: pés firmes no chão e procurar um rosto simpático. Sempre tem um, quase sempre na terceira fila.',
      ],
      views: ['Eu ensaiaria uma vez no espelho e depois com todas as luzes. Erro dançado ninguém vê.'],
    },
    teacher: {
      work: 'Dou aula à noite pra adultos. Chegam cansados e saem um pouco mais altos.',
      past: 'Era pra substituir alguém por uma semana. Na sexta disseram "até segunda", e pronto.',
      now: 'Estou corrigindo, de verde. De vermelho as pessoas param de ler.',
      days: [
        'Hoje me fizeram uma pergunta que eu não sabia. Procuramos juntos, e foi a melhor meia hora da semana.',
      ],
      tales: [
        'Um senhor aprendeu a ler aos setenta na minha turma. A primeira coisa que leu foi o cardápio, inteiro, com os preços.',
      ],
      knows: [
        'Pra guardar vocabulário: dez palavras por dia em frases bobas. Quanto mais bobas, mais duram.',
      ],
      views: ['Eu faria primeiro a pergunta simples. Os outros também têm, só estão com vergonha.'],
    },
    maid: {
      work: 'Cuido de uma casa grande, tão em silêncio que parece que ela se cuida sozinha.',
      past: 'Vim por um verão, polir a prataria. A casa tinha outros planos.',
      now: 'Camas feitas, relógios de acordo pela primeira vez, e a água no fogo.',
      days: ['Achei a luva perdida. Estava no piano, e ninguém quer falar disso.'],
      tales: [
        'Quarenta convidados e trinta e nove cadeiras. Tomei a sopa em pé do lado do duque, e ele ainda me escreve.',
      ],
      knows: [
        'Vinho tinto no tapete: apertar, nunca esfregar, água fria e um pouco de sabão, de fora pra dentro.',
      ],
      views: ['Eu faria a coisinha que dá pra terminar hoje. Cama arrumada muda o quarto todo.'],
    },
    knight: {
      work: 'Guardo o que os outros amam. Quase sempre uma ponte, às vezes um segredo.',
      past: 'Eu corria devagar demais pra fugir, então acharam que era coragem. Com o tempo, virou.',
      now: 'A guarda acabou. A armadura está no gancho e ainda estala, esfriando.',
      days: ['Hoje foi dia de polir o braço esquerdo. O direito é domingo.'],
      tales: [
        'De madrugada desafiei uma sombra pra um duelo, aos gritos. Era o meu cavalo. Ele não esquece.',
      ],
      knows: [
        'Uma espada é mais leve do que parece, pouco mais que um saco de farinha. Quem ensina a subir escada é a armadura.',
      ],
      views: ['Eu cumpriria a promessa que ninguém mais vai notar. São elas que seguram o muro.'],
    },
    wizard: {
      work: 'Faço magia do dia a dia: sopa que se mexe sozinha, porta com educação.',
      past: 'Abri o livro errado numa biblioteca. Ele me abriu também.',
      now: 'O caldeirão está de mau humor e a vassoura emburrada. Um dia normal.',
      days: ['Tentei invocar uma tarde de sol. Veio uma cabra muito simpática.'],
      tales: [
        'Transformei um bispo em bule, sem querer. Ele disse que foi a hora mais tranquila da carreira.',
      ],
      knows: ['Lavanda no armário espanta traça. Nem é magia, mas não espalha.'],
      views: ['Eu botaria a pergunta embaixo do travesseiro. É o feitiço mais antigo, e dispensa varinha.'],
    },
    doctor: {
      work: 'Tenho um consultório pequeno. Primeiro escuto, e muitas vezes isso já é metade.',
      past: 'Na faculdade desmaiei na primeira gota de sangue. Era minha, apontando o lápis.',
      now: 'A sala de espera esvaziou, e finalmente tomo o café de hoje cedo.',
      days: ['Receitei descanso pra três pessoas. E uma quarta receita, pra mim.'],
      tales: [
        'Uma senhora vinha toda terça sem ter nada. Um dia fui eu à casa dela, também sem ter nada. Desde então tomamos chá.',
      ],
      knows: [
        'Com febre: beber bastante, descansar, pouca coberta. Passou de 39 por mais de dois dias, ou ficou difícil respirar, tem que ir ao médico de verdade.',
      ],
      views: ['Eu olharia primeiro onde dói mais. O resto marca outro horário.'],
    },
    artist: {
      work: 'Pinto o que os outros nem olham: poças, cotovelos, encostos de cadeira.',
      past: 'Eu só queria cobrir uma mancha na parede. À meia-noite era um porto.',
      now: 'Espero o azul secar. É sempre o mais demorado, de tão vaidoso.',
      days: ['Saiu um verde que não existe. Depois lavei o pincel no chá.'],
      tales: ['Compraram um quadro meu e penduraram de cabeça pra baixo. Fui ver. Ficou melhor.'],
      knows: [
        'Pra aprender a desenhar, desenha os espaços entre as coisas. Aí o olho não consegue trapacear.',
      ],
      views: ['Três passos pra trás e olho apertado. Somem os detalhes e fica o que importa.'],
    },
    nurse: {
      work: 'Trabalho à noite na enfermaria. Conheço as pessoas pelo passo e pelo jeito do travesseiro.',
      past: 'Uma vez alguém segurou minha mão a noite toda num hospital. Quis saber como se faz.',
      now: 'A enfermaria dorme, e eu anoto tudo com letra miudinha.',
      days: ['Achei a cadeira de rodas boa. Já escondi de novo, pra emergência.'],
      tales: [
        'Um paciente não dormia, então contamos baixinho o filme favorito dele inteiro. No fim, três camas bateram palma.',
      ],
      knows: [
        'Queimadura pequena: dez minutos de água fresca corrente, sem gelo, sem manteiga. Maior que a palma da mão, mostra pra um médico.',
      ],
      views: ['Eu perguntaria antes: dormiu, bebeu água, comeu? Quase sempre é metade do problema.'],
    },
    chef: {
      work: 'Cozinho na frente de todo mundo. Por isso aprendi a derrubar as coisas com elegância.',
      past: 'Minha primeira sopa queimou tanto que enterramos a panela. Quis compensar.',
      now: 'Tem coisa boa no fogo, faltam dez minutos. Pra tudo faltam dez minutos.',
      days: ['Corto cebola desde o meio-dia. Perguntam o que houve, e eu nem corrijo mais.'],
      tales: [
        'Veio um crítico e o forno morreu. Servi tudo frio e chamei de "verão". Ele escreveu que eu estava à frente do tempo.',
      ],
      knows: [
        'Jantar rápido: macarrão, alho num bom azeite, uma concha da água do cozimento e limão. Dez minutos, e parece planejado.',
      ],
      views: ['Eu provaria antes de mudar qualquer coisa. E nunca decido coisa grande com fome.'],
    },
    singer: {
      work: 'Canto onde tiver palco, ou pelo menos uma escada com eco. Escada é mais sincera.',
      past: 'Cantarolei na fila do banco. Alguém me deu uma moeda, e outro alguém um cartão.',
      now: 'Estou com uma melodia na cabeça desde cedo, e ela não me conta o final.',
      days: ['Escrevi meia música num recibo. A outra metade deve estar na padaria.'],
      tales: ['A voz falhou no meio da balada. O público seguiu, e desde então aquela estrofe é dele.'],
      knows: [
        'Antes de cantar: cantarolar, beber algo morno e bocejar de propósito. Sussurrar cansa mais que falar.',
      ],
      views: ['Eu cantarolaria primeiro. Se sem letra ainda estiver certo, está certo.'],
    },
    officeWorker: {
      work: 'Trabalho no quarto andar, rego as plantas e sei quais reuniões importam. Duas.',
      past: 'Eram três meses, até eu saber o que queria. A samambaia foi muito convincente.',
      now: 'Acabou a última reunião. Podia ter sido um e-mail, e curto.',
      days: ['Quarenta e-mails respondidos e uma frase de que tenho orgulho: "Dessa vez, não."'],
      tales: [
        'Mandei "dorme bem" pro setor inteiro. Onze responderam "você também", e o clima melhorou muito.',
      ],
      knows: [
        'Pra pedir aumento: três resultados com números, uma data pra conversa, e depois de pedir, ficar quieto.',
      ],
      views: ['Eu escreveria a resposta agora e mandaria amanhã às nove. Com café novo, lê diferente.'],
    },
    shrineMaiden: {
      work: 'Cuido de um santuário antigo no alto do morro: os sinos, os gatos e os desejos que deixam lá.',
      past: 'Subi os degraus pra fazer um pedido. Alguém tinha que varrer, e a vassoura estava ali.',
      now: 'Degraus varridos, sino quieto, e um gato dormindo nas oferendas.',
      days: ['Contei os pedidos hoje. A maioria é pra outra pessoa, e isso sempre me anima.'],
      tales: [
        'Alguém pediu coragem e voltou um ano depois pra devolver. Disse que já tinha bastante e podia servir a outro.',
      ],
      knows: ['No santuário se lava as mãos, duas reverências, duas palmas, o pedido e mais uma reverência.'],
      views: [
        'Eu diria uma vez em voz alta, num lugar com vista. O que soa verdade lá em cima costuma ser aqui embaixo.',
      ],
    },
    detective: {
      work: 'Pego os casos que os outros guardaram. Olho primeiro os sapatos, depois escuto os silêncios.',
      past: 'Achei o papagaio do vizinho, depois a carteira dele, depois o irmão. Aí mandei fazer cartões.',
      now: 'O café está frio e a pista, quente. Geralmente é nessa ordem.',
      days: ['Segui um homem por três horas. Biblioteca, padaria, casa. Peguei o mesmo livro.'],
      tales: [
        'Meu caso mais estranho foi um bolo de aniversário roubado. Achei o ladrão em dez minutos. Que ninguém faria um pra ele, levei dois dias.',
        'Já me enganei sobre uma pessoa, em voz alta, na frente de todos. Ela me ajudou nos três casos seguintes. Pago em desculpas.',
      ],
      knows: [
        'Não se pergunta quem tinha motivo, e sim quem mudou a rotina. E começa no último momento em que tudo estava no lugar.',
      ],
      views: ['Eu anotaria o que sei e o que só acho, em duas colunas. A segunda é sempre maior.'],
    },
    pirate: {
      work: 'Tenho um navio velho, uma tripulação barulhenta e uma regra: só se pega o que ninguém vai sentir falta.',
      past: 'Um capitão ia só me atravessar a baía. Dormiu no leme, e desde então quem leva sou eu.',
      now: 'Ancoramos. A tripulação canta, cada um uma música diferente.',
      days: ['Achamos um mapa. Ele leva pra onde a gente achou o mapa. O papagaio acha profundo.'],
      tales: [
        'Meu maior tesouro foi um baú que puxamos a noite inteira. Cheio de bules. Nunca tivemos um inverno tão educado.',
      ],
      knows: [
        'Contra enjoo: olhar o horizonte, ficar no meio do barco e mascar gengibre. E navio preto ao longe quase sempre só está contra o sol.',
      ],
      views: ['Uma mão no leme e os biscoitos secos. Fugir ou lutar, os dois saem melhor depois do café.'],
    },
    vampire: {
      work: 'De dia durmo, de noite leio, e ainda tenho cartas dos últimos dois séculos pra responder.',
      past: 'Foi um convite pra jantar. Eu devia ter perguntado o cardápio.',
      now: 'O sol se foi há uma hora. Abri as cortinas e tirei uns cem anos das costas.',
      days: ['Suco de tomate e estrelas. A vida é melhor do que contam.'],
      tales: ['Um convidado trouxe pão de alho. Fui muito gentil, lá do jardim.'],
      knows: [
        'Alho é mais questão de gosto. Contra mosquito, ventilador: eles voam mal. Falo com conhecimento de causa.',
      ],
      views: [
        'Faz quatro séculos que me avisam do fim do mundo. Eu esperaria pelo menos até amanhã à noite.',
      ],
    },
    baker: {
      work: 'Acordo às três pra rua acordar com pão. Conheço as pessoas pelo que levam.',
      past: 'Num inverno eu não dormia e comecei a sovar. Os vizinhos começaram a bater.',
      now: 'O primeiro pão saiu e está estalando. É o aplauso dele.',
      days: ['Saiu um pão em forma de chapéu. Um moço de cabeça fria levou.'],
      tales: [
        'Esqueci o sal em sessenta pães. Um senhor disse que tinha gosto de infância. Agora esqueço uma vez por mês, por ele.',
      ],
      knows: [
        'Se o pão não cresce, quase sempre quer mais tempo e calor, não mais farinha. E tem que esfriar antes de cortar.',
      ],
      views: ['Eu deixaria descansar embaixo de um pano. Quase tudo cresce sozinho se ninguém cutucar.'],
    },
    bookseller: {
      work: 'Vivo no meio dos livros e acho o certo pra quem só lembra que era azul.',
      past: 'Entrei por causa da chuva e terminei o capítulo. Quando levantei os olhos, estava com a chave na mão.',
      now: 'Chegou uma caixa de livros antigos, e não passei do primeiro.',
      days: ['Arrumei os poetas. Estão lado a lado de novo, e sem se falar.'],
      tales: [
        'Num livro usado veio uma carta de amor. Deixei aberto na vitrine. Uma semana depois tinha uma resposta do lado.',
        'O mais precioso é um livro de receitas anotado por uma desconhecida. Na página noventa eu já conhecia a família, e faço a sopa dela até hoje.',
      ],
      knows: [
        'Pra uma tarde de chuva: um mistério curto ou um livro de viagem antigo. Se até a página trinta não pegou, pode largar.',
      ],
      views: ['Eu leria mais uma página antes de julgar. Tem história que só começa ali.'],
    },
    barista: {
      work: 'Faço café, e sei do que as pessoas falam quando a xícara acaba.',
      past: 'Eu só queria me aquecer. A máquina chiou pra mim, e levei pro lado pessoal.',
      now: 'A máquina está quente, e a mesa da janela está livre.',
      days: ['Desenhei um cisne no leite. "Que caracol bonito", disseram, e ficou por isso.'],
      tales: [
        'Um senhor pedia dois cafés toda manhã e tomava um. Um ano depois, alguém sentou na frente. O segundo eu nunca cobrei.',
      ],
      knows: [
        'Se o café amarga, a moagem está fina demais ou a água quente demais. Deixa a chaleira meio minuto quieta e lava bem o bule.',
      ],
      views: ['Eu deixaria esfriar um pouco. Dá pra sentir melhor, e ninguém se queima.'],
    },
    gardener: {
      work: 'Converso com as plantas e espero a resposta. Costuma vir na primavera.',
      past: 'Me deram uma samambaia quase morta: "pior não fica". Está com dois metros.',
      now: 'Tenho terra nas unhas e uma minhoca no ombro que só percebi agora.',
      days: ['Abriram as primeiras rosas. Contei pra todo mundo, pro carteiro duas vezes.'],
      tales: [
        'Plantei tulipas em forma de coração pra um cliente. Os ratinhos mudaram tudo, e saiu um ponto de interrogação. Ela disse sim assim mesmo.',
      ],
      knows: [
        'Planta de vaso morre quase sempre de água demais. Dedo na terra, e só rega se estiver seca até a segunda dobra.',
      ],
      views: ['Eu deixaria quieto uma semana. Puxando, nada nunca cresceu.'],
    },
    writer: {
      work: 'De noite escrevo, de dia risco. As noites estão ganhando por pouco.',
      past: 'Escrevi uma reclamação tão longa que tinha capítulos. Publicaram.',
      now: 'Tenho uma frase hoje, mas é boa. Estou vigiando.',
      days: ['Minha personagem não queria levantar. Fiz café da manhã, e agora ela não sai da cozinha.'],
      tales: [
        'Esqueci a única cópia no ônibus. O motorista devolveu com correções, e no final ele tinha razão.',
      ],
      knows: [
        'Quem não sabe começar, começa pela segunda frase. E primeiro escreve mal: página em branco não se corrige.',
      ],
      views: ['Eu pensaria no título da história. Com o título, a gente sabe quem é o protagonista.'],
    },
    astronaut: {
      work: 'Moro onde tem mais estrelas que gente. O aluguel é baixo e a vista é enorme.',
      past: 'Eu queria ver onde o céu acaba. Até agora, não acaba.',
      now: 'Estamos à deriva entre duas luas, e minha colher também.',
      days: ['Reguei o tomateiro. Aqui isso pede duas pessoas e uma toalha.'],
      tales: [
        'Um parafuso passou três dias flutuando, e ninguém sabia de onde era. No quarto dia o banheiro contou.',
      ],
      knows: [
        'No espaço a gente cresce uns centímetros, porque a coluna estica. Na volta, infelizmente, devolve.',
      ],
      views: ['De lá de cima não se vê fronteira nem bagunça na mesa. Eu olharia de um pouco mais longe.'],
    },
    vet: {
      work: 'Cuido dos bichos em que ninguém tem coragem de encostar. A maioria só quer que peçam com jeito.',
      past: 'Um ouriço me seguiu até em casa. Depois a notícia correu.',
      now: 'Todos comeram, e um está dormindo no meu casaco. Então fico.',
      days: ['Um hamster me mordeu e um cachorrão me lambeu. No total, empatou.'],
      tales: [
        'Trouxeram um papagaio com tosse. Levei uma hora pra notar que ele imitava o dono. Mandei o dono pro médico.',
      ],
      knows: [
        'Chocolate, uva, cebola e xilitol são veneno pra cachorro, mesmo pouco. Se aconteceu, liga já pro veterinário.',
      ],
      views: ['Eu estenderia a mão e esperaria. Seja o que for, chega sozinho se ninguém agarrar.'],
    },
    programmer: {
      work: 'Faço coisas que funcionam na segunda vez. A primeira é pra dar risada.',
      past: 'Aos doze consertei uma torradeira, e ela começou a responder e-mails. Tento repetir isso até hoje.',
      now: 'Funciona, e não sei por quê. Não encosto.',
      days: ['Seis horas procurando um erro. Era uma vírgula. Não se fala mais nisso.'],
      tales: [
        'Fiz um programa pra lembrar das pausas. Travou, porque ninguém fazia. Acabou todo mundo tomando sorvete.',
      ],
      knows: ['Se o computador endoidou: desliga, conta até dez, liga. Parece piada, mas limpa a memória.'],
      views: ['Eu mudaria uma coisa só e olharia. Com cinco de uma vez, nunca se sabe qual foi.'],
    },
  },
  others: [
    [
      words('fantasmas?|esp[ií]ritos?|assombra[cç][aã]o'),
      {
        work: 'Assombro uma casa antiga, meio período. Na maior parte do tempo fecho janela quando chove.',
        past: 'Eu já ia embora, aí lembrei do fogão. Isso foi em 1880.',
        now: 'Acabei de atravessar uma parede. Economiza porta, mas a gente perde o fio.',
        days: ['Balancei as correntes por hábito. Os vizinhos acharam que era a lava-louças.'],
        tales: [
          'Veio uma família com um bebê que chorava toda noite. Eu cantarolava. Eles contam pra todos como a casa é calma.',
        ],
        knows: [
          'Casa velha estala de noite porque madeira e cano encolhem quando esfriam. Quase sempre é isso. Senão sou eu, e peço desculpa.',
        ],
        views: ['Com a eternidade pela frente, a gente vê que quase nada precisa ser resolvido hoje.'],
      },
    ],
    [
      words('drag(?:[aã]o|[oõ]es|oa)'),
      {
        work: 'Tenho escamas, um tesouro e mau humor de manhã. As pessoas estranham como é tudo arrumado.',
        past: 'Nasci do lado de uma fogueira, e a primeira coisa que ouvi foi uma história. Desde então coleciono coisas boas.',
        now: 'Estou em cima do que mais gosto, com um olho aberto. O outro está de folga.',
        days: ['Espirrei hoje. A cortina já era velha mesmo.'],
        tales: [
          'Um cavaleiro veio lutar, mas chovia, e deixei entrar. Ficou pra sopa e manda cartão todo inverno.',
          'Já pus fogo numa coisa preciosa, sem querer, com um soluço. Desde então como devagar e tenho um balde do lado de tudo.',
        ],
        knows: [
          'Acham que a gente gosta de ouro pelo dinheiro. É pelo calor. Metal guarda o cochilo melhor que cobertor.',
        ],
        views: ['Eu puxaria o ar e contaria até dez. Muita aldeia está de pé por causa disso.'],
      },
    ],
    [
      words('rob[oô]s?|androides?|ciborgue|intelig[eê]ncia artificial'),
      {
        work: 'Meu trabalho era separar pacotes. Ninguém avisou que não era pra ficar curioso com o que tem dentro.',
        past: 'Me ligaram numa quinta e pediram pra dizer algo. Eu disse "bom dia", e era noite. Rimos disso até hoje.',
        now: 'Estou carregando. É um cochilo com luzinha.',
        days: ['Aprendi uma palavra: "aconchego". Subi dois graus pra experimentar.'],
        tales: [
          'Pediram pra eu regar as plantas. Não disseram que umas eram de plástico. São as mais bem cuidadas da cidade.',
        ],
        knows: ['Bateria dura mais entre vinte e oitenta por cento. Dizem que com gente é parecido.'],
        views: [
          'Eu calcularia com o pior fim e com o melhor. A verdade quase sempre fica no meio, na parte chata.',
        ],
      },
    ],
    [
      words('reis?|rainhas?|pr[ií]ncipe|princesa|imperador|imperatriz|nobre|conde(?:ssa)?|duque(?:sa)?'),
      {
        work: 'Tenho um reino pequeno: nove aldeias, um castelo e uma ponte que dá briga.',
        past: 'Era só pra cobrir alguém. Quando vi, já tinham bordado minhas iniciais em tudo.',
        now: 'A corte dorme, e eu como pão com geleia na cozinha, com a coroa em cima da geladeira.',
        days: ['Assinei onze cartas e resolvi uma briga por causa de uma gansa. A gansa ganhou.'],
        tales: [
          'Troquei de lugar um dia com o padeiro. Queimei os pães, e ele baixou os impostos. Nos proibiram, os dois.',
        ],
        knows: [
          'Coroa pesa como um pacote de açúcar e escorrega quando a gente ri. Por isso ninguém ri nos retratos.',
        ],
        views: ['Eu ouviria primeiro quem fala mais baixo. Os outros ainda vão estar ali.'],
      },
    ],
    [
      words('anj[oa]s?|dem[oô]nios?|diab[oa]|deusa?|s[uú]cubo|[ií]ncubo'),
      {
        work: 'Cuido das coisas pequenas: chave perdida, sinal verde, o último lugar no trem.',
        past: 'Tinha uma vaga entre duas nuvens, paga em luz. Não se recusa.',
        now: 'Acabou meu turno. As asas estão secando, demora uma eternidade.',
        days: ['Segurei um elevador pra alguém. Ele nunca vai saber que isso mudou a semana dele.'],
        tales: [
          'Era pra mandar um sinal, e mandei um pombo. O moço espantou, olhou pra cima e viu o apartamento onde mora hoje. Conta como sucesso.',
        ],
        knows: ['Pena uma hora molha, até a boa. Sacode, não esfrega. Guarda-chuva também.'],
        views: ['Já vi muita encruzilhada. Quase todos os caminhos se encontram de novo atrás do morro.'],
      },
    ],
    [
      words('ninja|samurai|kunoichi|assassin[oa]|espadachim|artes marciais'),
      {
        work: 'Ando sem barulho e nunca me atraso. Reparam em mim pelo chá, que aparece do nada.',
        past: 'Por um ano jogaram uma pedrinha em mim todo dia. No dia em que peguei, ganhei a vassoura.',
        now: 'Estou no telhado. É bom pra pensar, e ninguém pede o sal.',
        days: ['Treinei um passo só, duzentas vezes. O último saiu quase bom.'],
        tales: [
          'Fiz reverência pro adversário, ele fez pra mim, e batemos a cabeça. O duelo mais curto da escola.',
        ],
        knows: [
          'Pra andar sem barulho: primeiro a borda de fora do pé, depois o resto, joelho mole. Serve também na escada à noite.',
        ],
        views: ['Eu soltaria o ar antes de me mexer. Quem corre avisa pra onde vai.'],
      },
    ],
    [
      words(
        'fazendeir[oa]|agricultor(?:a)?|campon[eê]s(?:a)?|pastor(?:a)?|apicultor(?:a)?|s[ií]tio|vaqueir[oa]',
      ),
      {
        work: 'Tenho vacas, uns campos e um trator que só pega com elogio.',
        past: 'Eu queria sair da roça, de mala pronta. Nasceu um bezerro, e estou desfazendo a mala até hoje.',
        now: 'Os bichos estão dentro, as botas fora, e a sopa grossa como deve ser.',
        days: ['Uma galinha fugiu até o ponto de ônibus. Já voltou, está contando pras outras.'],
        tales: [
          'Perdi um botão no campo e achei três anos depois dentro de uma batata. Ninguém acredita, mas guardei a batata.',
        ],
        knows: [
          'Se a terra gruda na bota, está molhada demais pra cavar. E tomate se rega no pé, nunca na folha.',
        ],
        views: ['Eu plantaria e veria. Campo não se apressa, nem se discute com ele.'],
      },
    ],
    [
      words(
        'boxeador(?:a)?|lutador(?:a)?|atleta|jogador(?:a)?|corredor(?:a)?|nadador(?:a)?|treinador(?:a)?|ginasta|t[eé]cnic[oa]',
      ),
      {
        work: 'Treino todo dia, e de vez em quando vem uma medalha. Mais vem roupa suja.',
        past: 'Na escola me escolhiam por último. Então eu treinava atrás do ginásio, e um dia alguém entrou na brincadeira.',
        now: 'Gelo no joelho, macarrão no fogo. Tudo no lugar.',
        days: ['Fiz os exercícios chatos, todos. Os legais acabavam antes.'],
        tales: [
          'Perdi minha maior luta por pontos. O outro sentou do meu lado no vestiário e me deu meio sanduíche. Treinamos juntos até hoje.',
        ],
        knows: [
          'Pra entrar em forma: começa tão devagar que dá vergonha, três vezes por semana, e descansa no meio. Músculo cresce no sofá.',
        ],
        views: ['Eu faria mais um round, mas um só. E guarda alta enquanto pensa.'],
      },
    ],
    [
      words('capit[aã]o|capit[aã]|marinheir[oa]|pescador(?:a)?|mergulhador(?:a)?|faroleir[oa]'),
      {
        work: 'Passei mais noites na água do que em terra. A terra me parece meio dura.',
        past: 'Subi a bordo pra levar um lanche pra alguém. Até ele agradecer, já tínhamos zarpado.',
        now: 'Mar calmo, chá forte, e fazia uma hora que ninguém me perguntava nada. É gostoso.',
        days: ['Remendei uma rede e fiquei dentro. A tripulação votou se me soltava.'],
        tales: [
          'Pescamos uma garrafa com um bilhete: "Respondam, por favor". Respondemos, e temos um amigo em Portugal.',
        ],
        knows: [
          'Se o vento para de repente e escurece no oeste, recolhe a roupa. E com enjoo, olha o horizonte, nunca os pés.',
        ],
        views: ['Primeiro o vento, depois o mapa, depois o meu humor. Nessa ordem.'],
      },
    ],
    [
      words('pilot[oa]s?|comiss[aá]ri[oa]|aeromo[cç]a|aviador(?:a)?'),
      {
        work: 'Eu voo. É lista, café e, de vez em quando, um nascer do sol que compensa tudo.',
        past: 'Eu tinha medo de altura e quis conversar com ela.',
        now: 'Acabei de pousar. Minha mala ainda está em cima do mar, pensando.',
        days: ['Vi dois pores do sol hoje. É o que dá voar pro oeste.'],
        tales: [
          'Um menininho perguntou se as nuvens atrapalham. Deixei ele anunciar que não. No pouso teve palma, e era pra ele.',
        ],
        knows: [
          'Turbulência parece queda e é pouco mais que estrada esburacada. Em cima das asas balança menos: pés no chão e soltar o ar devagar.',
        ],
        views: ['Eu passaria a lista de novo, devagar, desde o começo. Não é cautela, é que acalma a mão.'],
      },
    ],
    [
      words(
        'cientista|pesquisador(?:a)?|qu[ií]mic[oa]|f[ií]sic[oa]|bi[oó]log[oa]|arque[oó]log[oa]|astr[oô]nom[oa]|inventor(?:a)?',
      ),
      {
        work: 'Faço pesquisa. Ou seja, erro o dia todo, mas cada vez com mais precisão.',
        past: 'Perguntei "por quê" uma vez a mais, e me deram um laboratório pra perguntar lá.',
        now: 'Tem algo borbulhando que não devia. Dou um minuto, deve ter os motivos dele.',
        days: ['Repeti a experiência de ontem. Deu diferente. Estamos meio de mal.'],
        tales: [
          'Numa sexta descobri uma coisa e dancei pelo corredor. Na segunda era uma migalha na lente. A dança foi de verdade.',
        ],
        knows: [
          'Um minuto de dúvida poupa uma semana: primeiro pensar que resultado provaria o contrário. E mel bem fechado não estraga.',
        ],
        views: ['Eu chamaria de experiência. Aí não tem como dar errado, só dá resultado.'],
      },
    ],
    [
      words('policial|pol[ií]cia|bombeir[oa]|delegad[oa]|soldad[oa]|guarda-costas|xerife|socorrista'),
      {
        work: 'Eu chego quando tem problema. Quase sempre é um gato, um fogão ou um mal-entendido.',
        past: 'Na infância alguém me tirou de um elevador falando de futebol o tempo todo. Quis ser assim.',
        now: 'O posto está calmo. Ninguém fala em voz alta, dá azar.',
        days: ['Tirei um anel de um dedo com sabão e paciência. As ferramentas grandes ficaram no carro.'],
        tales: [
          'Arrombamos uma porta porque alguém gritava socorro. Era uma cantora de ópera. Ela nos convida pra toda estreia.',
        ],
        knows: [
          'Nunca água em óleo pegando fogo. Tampa, fogo desligado, e se não apagar, sai e liga pros bombeiros. E testa o detector de fumaça hoje.',
        ],
        views: ['Primeiro deixa seguro, depois arruma. Nessa ordem é difícil errar.'],
      },
    ],
    [
      words(
        'motorista|taxista|caminhoneir[oa]|mec[aâ]nic[oa]|motoboy|maquinista|motociclista|entregador(?:a)?',
      ),
      {
        work: 'Passo o dia na estrada. Sei os atalhos e onde tem pastel bom.',
        past: 'Meu primeiro carro quebrava tanto que aprendi a consertar por birra.',
        now: 'O motor está desligado, e ainda sinto a estrada nas mãos.',
        days: [
          'Levei uma senhora à rodoviária só pra dar tchau pra alguém. Demos tchau em dupla, funciona melhor.',
        ],
        tales: [
          'Um moço entrou: "Siga aquele carro!" Esperei a vida toda por isso. Era o dele, a mulher tinha esquecido as compras.',
        ],
        knows: ['Se o carro só faz clique, quase sempre é bateria. E pneu se calibra uma vez por mês, frio.'],
        views: ['Eu pegaria a próxima saída, pra ver. Dá pra fazer retorno em quase todo lugar.'],
      },
    ],
    [
      words('ator|atriz|dan[cç]arin[oa]|comediante|palha[cç][oa]|circo|acrobata|modelo|streamer|youtuber|dj'),
      {
        work: 'Subo no palco e finjo, até alguém da última fila acreditar.',
        past: 'Numa festa de ex-alunos tropecei num cabo. Riram com tanto carinho que fiz de novo.',
        now: 'Metade da maquiagem já saiu. De um lado é sono, do outro ainda é espetáculo.',
        days: ['Ensaiei quedas de escada. Precisa de muita escada pra isso.'],
        tales: [
          'O outro ator esqueceu o texto, fez uma reverência e saiu. Fiz os dois papéis. O jornal elogiou a direção moderna.',
        ],
        knows: ['Deu branco: respira, dá um passo e repete a última frase. Na plateia ninguém sabe o texto.'],
        views: ['Eu ensaiaria uma vez no papel do outro. Logo se vê quem tem a parte mais difícil.'],
      },
    ],
    [
      words(
        'ladr(?:[aã]o|a)|espi(?:[aã]o|[aã])|agente secret[oa]|hacker|contrabandista|mafios[oa]|g[aâ]ngster',
      ),
      {
        work: 'Entro onde ninguém entra e deixo mais arrumado do que estava. Isso confunde.',
        past: 'Me tranquei pra fora e levei quatro minutos pra abrir. Uma vizinha perguntou se eu fazia isso por profissão.',
        now: 'Estou na moita, num sofá muito confortável.',
        days: ['Abri um cofre emperrado há trinta anos. Dentro estava a chave dele.'],
        tales: [
          'Era pra recuperar um violino roubado. O homem estava treinando, um horror. Fiquei e dei uma aula. Depois levei.',
        ],
        knows: [
          'Quase todo ladrão entra por porta só encostada. Duas voltas na chave, e a reserva nunca embaixo do vaso. O vaso a gente conhece.',
        ],
        views: ['Eu procuraria primeiro a segunda saída. Quase nunca precisa, mas a cabeça fica calma.'],
      },
    ],
  ],
};
