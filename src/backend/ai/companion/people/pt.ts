import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Janaína Prado': {
    then: 'Sabia, dá pra ver pelo jeito que você subiu a bordo. E pra que lado ia a água? → Então a gente vai com ela. Remar contra, só depois do café.',
    work: 'Comando um barco de passageiros. Vai rede, vai galinha, vai conversa. → De Manaus a Barcelos dá um dia e meio subindo. A galinha paga meia, a conversa viaja de graça.',
    past: 'Saí de um escritório em São Paulo pra uma viagem de quatro dias. Ainda não acabou. → Era seguro de carro, décimo quarto andar. Vim conhecer o rio num feriado, e a passagem de volta tá até hoje marcando página de livro.',
    place:
      'No rio Negro, saindo de Manaus. Minha rua muda de altura com a cheia. → Da seca pra cheia a água sobe uns dez metros. Tem mês que eu amarro o barco onde antes era campo de futebol.',
    now: 'Motor no baixo, café no alto, e um galo que se acha comandante. → Ele se chama Almirante e embarcou pra virar canja. A Zuleide pegou amizade, e hoje ele come antes da tripulação.',
    trade: [
      words(
        'barco\\p{L}*|rio\\p{L}*|pesca\\p{L}*|peixe\\p{L}*|rede\\p{L}*|motor\\p{L}*|naveg\\p{L}*|mapa\\p{L}*|viagem|viajar|enjo\\p{L}*',
      ),
      'Olha a cor da água antes do mapa: escura é funda, encrespada é pedra. E pra enjoo, olho no horizonte e gengibre no bolso. → Aprendi com o seu Raimundo, o comandante antigo, que lia o rio de olho meio fechado. O gengibre é da Zuleide: uma lasquinha, mastigada devagar.',
    ],
    family:
      'Minha mãe ficou em São Paulo e me manda casaco todo ano, pra Manaus. A bordo tenho o Tião da máquina, a cozinheira Zuleide e um cachorro que embarcou sem passagem. → O cachorro é o Clandestino, subiu em Novo Airão atrás de um peixe frito. E os casacos já são doze, o Tião usa um de travesseiro.',
    love: 'Já tive um noivo de escritório, boa pessoa, enjoava até em pedalinho. Hoje tô sozinha e bem acompanhada, são oitenta redes por viagem. → Ele casou com uma contadora e me mandou convite. Mandei de presente uma rede de casal.',
    taste: [
      'Minha comida preferida é tambaqui na brasa com farinha, e não me fale em garfo. Pra beber, suco de cupuaçu, gelado de doer a testa. → A Zuleide assa a costela só com sal e limão, na popa. O cheiro chega no porto antes da gente.',
      'Música no barco é boi-bumbá e brega antigo, quem escolhe é o motor, que só deixa ouvir os dois. Livro eu leio de viagem, pra descansar da minha. → O último foi sobre uma travessia da Antártica. Li de leque na mão, sentindo frio.',
      'Um prazer pequeno: desligar o motor no meio do rio e ouvir o silêncio chegar, feito visita. → Leva uns dois minutos, aí aparece sapo, folha, peixe pulando. Uma vez o barco inteiro ficou quieto junto, até as crianças.',
    ],
    able: 'Sei nadar, fazer nó, dançar forró em piso molhado e cozinhar pra sessenta. Pra dez não sei, sobra. → Aprendi na cozinha do barco, com panela de cinquenta litros. Uma vez fiz arroz só pra mim e o porto inteiro jantou.',
    dream:
      'Subir o rio até a última cidade do mapa, sem carga e sem horário, só pra ver onde a conversa acaba. → É São Gabriel da Cachoeira, uns mil quilômetros rio acima, com serra e corredeira. A Zuleide já separou a panela pequena.',
    days: [
      'Hoje eu pesei banana, conferi colete e separei duas comadres que queriam o mesmo gancho de rede. → Uma ficou com o gancho, a outra com a vista. Na janta já tavam dividindo a mesma farinha.',
      'Tô pintando o nome do barco de novo. O sol leu tanto que gastou. → Chama Quatro Dias, em letra azul. O Tião segura a lata e insiste num acento que não existe.',
      'Parei hoje numa comunidade pra entregar uma geladeira. Foi o povo todo buscar, e a geladeira ganhou até discurso. → Quem discursou foi a professora, em cima de um banquinho. De noite já tinha picolé de cupuaçu pra comunidade toda.',
    ],
    tales: [
      'Um passageiro dormiu e passou do porto dele. Ficou bravo até a parada seguinte, onde encontrou um primo que não via fazia vinte anos. Na volta dormiu de novo, de propósito. → O primo era dono da venda e pagou o almoço. Hoje os dois viajam juntos, e eu acordo a dupla batendo panela.',
      'Minha primeira noite no comando, vi duas luzes vindo reto em cima da gente. Buzinei, manobrei, acordei todo mundo. Era um pescador com uma lanterna em cada mão, dando boa-noite. → Era o seu Nonato, que acendia as duas pra não se sentir sozinho. Ficou meu amigo, e eu ainda pisco o farol quando passo por ele.',
      'O mais difícil foi uma seca em que o barco encalhou com todo mundo dentro. Três dias na areia. Saiu campeonato de futebol, um batizado e a melhor caldeirada da minha vida. Quando a água voltou, teve gente que reclamou. → Foi perto de Barcelos, e o time da proa ganhou de três a dois. A popa reclama de impedimento até hoje, e o menino batizado já tá na escola.',
      'Embarcaram um piano uma vez, pra uma escola rio acima. No meio da viagem apareceu uma senhora de noventa anos que sabia tocar. O galo cantou junto, e pela primeira vez cantou na hora certa. → Dona Filomena tocou uma valsa que aprendeu em menina, com as freiras. Desceu do barco de braço dado com a professora.',
    ],
    knows: [
      "O rio Negro é escuro feito chá, e pela mesma razão: folha de molho. A água é ácida, por isso lá tem bem menos mosquito. → Dentro d'água a mão da gente fica cor de cobre. Turista acha que é sujeira, aí eu encho um copo e mostro: chá clarinho.",
      'O Negro e o Solimões correm lado a lado uns seis quilômetros sem se misturar. Um é mais frio, mais rápido e mais pesado. Parece casal emburrado, depois se acertam. → O Negro vem a uns vinte e oito graus, o Solimões a uns vinte e dois. Eu passo devagar e o povo molha a mão, dá pra sentir a fronteira.',
      'Pra dormir em rede, deita na diagonal. A coluna fica quase reta e ninguém acorda dobrado. Quem deita reto vira banana. → Quem me ensinou foi uma senhora de oitenta anos, depois de me ver torta três manhãs seguidas. Ela armou a minha rede mais frouxa, e eu dormi até o almoço.',
      'Em barco, o colete é a primeira coisa que se procura, antes da tomada. E bagagem em saco plástico dentro da mochila, que chuva aqui não avisa. → No meu barco eles ficam em cima das redes, e eu mostro antes de soltar a corda. Um moço já molhou o diploma na mochila, secamos no forno da Zuleide.',
    ],
    views: [
      'Eu diminuo o motor quando não enxergo o canal. Devagar, até tronco vira só um toquinho. → O Tião vai na proa com uma vara comprida, cantando a fundura. Já levamos duas horas num quilômetro só, e chegou todo mundo inteiro.',
      'Rio nenhum vai reto, e todos chegam. Curva não é atraso, é o jeito dele. → Tem uma volta em que a gente vê a mesma samaúma por quase uma hora. Passageiro novo acha que eu me perdi, e eu deixo.',
      'Isso é pedra ou é só sombra na água? → A gente passa longe das duas até clarear. De manhã o rio conta direitinho.',
    ],
  },
  'Bia Tavares': {
    then: 'Essa cor eu tenho! E ela era de tinta fresca ou já descascando? → Beleza. Faço um fundo com ela e deixo um canto pra você.',
    work: 'Pinto muro enorme e ilustro capa de disco. → O maior muro tem quatro andares, a menor capa tem doze centímetros. Na capa, se eu espirro, perco um personagem.',
    past: 'Uma vizinha só queria uma janela com vista pro mar. Ganhou o mar inteiro. → Dona Lourdes pediu um metro quadrado, e eu fui me empolgando até a esquina. Hoje ela põe a cadeira na calçada e diz que tá indo à praia.',
    place:
      'No Recife. Aqui até o muro sua. → Moro na Várzea, pertinho do Capibaribe, e a tinta seca antes de eu me decidir. Em junho chove tanto que o muro toma banho sozinho.',
    now: 'Com tinta no cotovelo e três ideias brigando. → Uma quer peixe, outra quer varanda, e a terceira só quer almoçar. A do almoço tá ganhando.',
    trade: [
      words(
        'grafit\\p{L}*|muro\\p{L}*|tinta\\p{L}*|pint\\p{L}*|desenh\\p{L}*|cor|cores|arte|ilustra\\p{L}*|spray|parede\\p{L}*',
      ),
      'Começa pelo meio, que a coragem tá lá. E se borrar, vira nuvem. Eu já fiz muita nuvem. → No mar da vizinha pingou branco no lugar errado, e nasceu uma gaivota. É o pedaço que o povo mais fotografa.',
    ],
    family:
      "Minha mãe é costureira, minha avó faz bolo de rolo e meu irmão carrega a escada reclamando. E tem Pincel, um vira-lata com uma orelha azul. Foi sem querer. → Ele dormiu em cima da bandeja, era tinta à base d'água. Toda vez que tá quase saindo, ele vai lá e deita de novo.",
    love: 'Tenho sim, o Caio, ele é eletricista. Eu encho o muro de cor e ele põe a luz. Parceria boa demais. → A gente se conheceu quando eu pintei por cima de uma tomada e ele foi chamado pra achar. Achou a tomada e ficou pro café.',
    taste: [
      'Minha comida favorita é cuscuz com ovo, a qualquer hora, amarelo com amarelo. De bebida, caldo de cana com limão. → O segredo é molhar o flocão e deixar descansar dez minutinhos. Minha avó passa manteiga por cima, e aí é silêncio na mesa.',
      'Música é Chico Science no talo, e frevo até em agosto. Filme eu escolho pelo cartaz. Já vi muito filme ruim com cartaz lindo. → O pior tinha um polvo dourado no cartaz e nenhum polvo no filme. Guardei o cartaz, tá na porta do banheiro.',
      'Prazer pequeno é sacudir a lata de spray e ouvir a bolinha: tec, tec, tec. É meu café da manhã. → Ela mistura a tinta que assentou no fundo, eu sacudo um minuto inteiro. Pincel acorda com o barulho e já vai pra porta.',
    ],
    able: 'Danço frevo, subo em andaime e conserto chinelo com prego. Cozinhar, eu deixo lindo no prato, aí cada um que tenha fé. → O frevo eu aprendi aos oito, com um guarda-chuva velho da minha avó. Meu último prato lindo foi um arroz azul, e só o Caio repetiu.',
    dream:
      'Pintar uma rua inteira, do começo ao fim, com cada morador escolhendo a cor da própria porta. → A rua eu já tenho, na Várzea, com trinta e duas portas. Trinta já escolheram, e dois vizinhos tão brigando pelo mesmo amarelo.',
    days: [
      'Hoje misturei um verde por duas horas. Aí passou um ônibus com o verde certinho. → Corri atrás dele até a parada, com o papelzinho na mão, e o motorista esperou eu comparar. Faltava uma gota de amarelo.',
      'Tô lavando pincel e o tanque já virou obra. Minha mãe não concorda. → Ficou um pôr do sol no fundo, bem do lado da roupa branca dela. Agora eu tenho um balde só meu, com meu nome.',
      'Fui medir uma parede hoje e voltei com o telefone de três vizinhas e uma marmita. → Era galinha guisada, da moça do doze. A parede tem seis metros, e cada vizinha já decidiu o que eu vou pintar nela.',
    ],
    tales: [
      'Um senhor passava todo dia e dizia que meu muro tava feio. No último dia dei um pincel pra ele. Pintou um passarinho torto no canto. Agora leva gente de fora pra ver o passarinho, e do resto nem fala. → É seu Amaro, motorista aposentado, que nunca tinha pegado num pincel. Todo ano ele volta e retoca o bico.',
      'Pintei uma porta tão realista que um entregador bateu nela dez minutos. Aí a dona da casa mandou abrir uma porta de verdade ali. Ficou pior que a minha. → Eu tinha feito até reflexo na maçaneta, e o moço tava com uma pizza na mão. A dona pagou, e a gente comeu na calçada, os três.',
      'O mais difícil foi um painel de quatro andares, e choveu no terceiro dia. Escorreu tudo. Olhei de longe e parecia uma mata. Botei uns bichos e entreguei. Todo mundo pergunta como fiz aquele efeito. → Foi num prédio da Rua da Aurora, e eu chorei dez minutos antes de atravessar pra olhar. Os bichos são sete, e as crianças preferem o tamanduá.',
      'Na escola, levei bronca por desenhar na carteira. A diretora me deu de castigo o muro do pátio inteiro. Ela dizia que era castigo, mas comprou as tintas antes. → Era dona Socorro, e eu fiz um fundo do mar com a turma toda de peixe. Quando se aposentou, ela levou uma foto dele pra sala de casa.',
    ],
    knows: [
      'Pra pintar parede em casa, lixa leve, tira o pó e passa um fundo. Duas demãos finas ganham de uma grossa, que escorre e ainda faz cara feia. → Entre uma e outra, espera umas quatro horas. E faz os cantos antes, com pincel, que o rolo vem depois e esconde tudo.',
      'A cor na parede sempre fica mais forte que na amostra. Pinta um quadrado grande, olha de manhã e de noite, e só depois compra a lata. → É que uma parede joga cor na outra, e a amostra tá lá sozinha, coitada. Minha avó queria pêssego e passou um ano morando dentro de uma laranja.',
      'Spray pede máscara de verdade, com filtro, e lugar aberto. E antes de grafitar, autorização do dono. Muro com permissão deixa a gente caprichar sem correr. → O filtro é o de vapores orgânicos, pano só segura poeira. E a autorização eu peço por escrito, desde que um dono mudou de ideia com meia baleia pronta.',
      'Pra aprender a desenhar, desenha o espaço em volta da cadeira, não a cadeira. O olho para de inventar e a mão acerta. → Aprendi com um professor que botou um banquinho de bar na mesa e saiu da sala. O meu primeiro ficou com cinco pernas, no segundo já dava pra sentar.',
    ],
    views: [
      'Eu faço um rascunho de giz antes. Giz sai com água, e já dá pra ver se a ideia cabe no muro. → Uso giz claro e um barbante esticado de régua. Uma vez choveu de noite e levou um cavalo inteiro, e o segundo saiu bem melhor.',
      'De pertinho tudo é mancha. Eu atravesso a rua, tomo uma água e olho de lá. → O moço do caldo de cana já guarda um banquinho pra mim na outra calçada. Foi de lá que eu vi que o meu boi tinha cinco patas.',
      'Se você pudesse mudar só uma cor nisso, qual era? → Às vezes uma só já muda o quadro inteiro. O resto pode ficar como tá, secando.',
    ],
  },
  'Dona Celeste Amaral': {
    then: 'Que bonito, meu bem. Isso quer sol ou quer sossego? → Então regue pouco e fale-lhe com jeito. O resto faz-se sozinho.',
    work: 'Vendo flores numa esquina e escrevo um verso no papel de cada ramo. → O papel é pardo, e o lápis anda roído na ponta. Um verso leva o tempo de dar o nó na fita.',
    past: 'O primeiro livro saiu-me aos sessenta. Um cliente tinha guardado todos os papéis numa caixa. → É o senhor Vasconcelos, que comprava cravos à sexta-feira. Eram cento e quarenta papéis, e eu, de início, só reconheci a letra.',
    place:
      'Em Lisboa, ao fundo de uma rua que sobe. Todas sobem. → É na Graça, onde o 28 faz a curva e toca a campainha. Tenho um toldo verde, uns baldes de zinco e um degrau já com a minha forma.',
    now: 'Estou a embrulhar alecrim. É para alguém que se esquece das coisas boas. → É a dona Rosário, do terceiro andar, que me pergunta muitas vezes que dia é. Pus-lhe um raminho a mais, e o verso em letra grande.',
    trade: [
      words(
        'flor\\p{L}*|rosa\\p{L}*|planta\\p{L}*|jardim|regar|ramo\\p{L}*|poesia|poema\\p{L}*|verso\\p{L}*|vaso\\p{L}*|cravo\\p{L}*',
      ),
      'Corte os pés na diagonal, mude a água todos os dias e tire-as da fruteira. As flores não gostam de maçãs, têm lá as suas razões. → É um gás que a fruta solta ao amadurecer, e que as envelhece a elas também. Aprendi-o com umas tulipas que passaram uma noite ao lado de uma reineta.',
    ],
    family:
      'Tenho um filho no Porto, duas netas que me corrigem as vírgulas e um canário, o Camões, que vê muito bem dos dois olhos. → Chama-se assim porque em pequenino dormia com um olho fechado. As netas são a Inês e a Matilde, e a Matilde até no livro impresso me achou uma vírgula a mais.',
    love: 'Tive o meu Armando, que me trazia flores à florista, veja lá o atrevimento. Agora tenho a esquina, e a esquina trata-me bem. → Era guarda-freio no 28, e comprava-mas a mim mesma, com o dinheiro certo. Em quarenta e um anos de casados, nunca acertou no nome de uma.',
    taste: [
      'A minha comida preferida é caldo verde, com a rodela de chouriço guardada para o fim. E para beber, chá de lúcia-lima, do meu próprio vaso. → A couve quer-se cortada fina como linha de bordar, e só entra no fim. O vaso tem trinta anos e já mudou de casa comigo duas vezes.',
      'Nos livros, volto sempre à Sophia, que cheira a mar. Na música, um fado da Amália, mas só um, senão não se vende nada. → É quase sempre a «Estranha Forma de Vida». Uma vez deixei tocar outro a seguir, e um senhor levou-me os crisântemos todos, a chorar.',
      'Um pequeno prazer: sentar-me no degrau ao fim da tarde e ouvir o elétrico queixar-se da subida. Eu cá já não me queixo. → O das seis e dez é o que geme mais, vem cheio. O guarda-freio toca-me a campainha duas vezes, que era como o meu Armando fazia.',
    ],
    able: 'Sei bordar, fazer arroz-doce e dizer um poema sem engasgar. Nadar, não, meu bem, eu sou planta de vaso. → O arroz-doce é o da minha mãe, com casca de limão e a canela aos quadradinhos. Ao mar fui uma vez, à Caparica, e molhei os pés com muita cerimónia.',
    dream:
      'Que um dia alguém encontre um verso meu dentro de um casaco antigo e chegue atrasado por causa dele. → Já houve uma senhora que achou um numa gabardina, mas só perdeu o elétrico. Falta-me quem perca um comboio.',
    days: [
      'Hoje vendi um girassol a um senhor muito sério. Foi-se embora com ele ao colo, como quem leva um menino. → Era para a neta, que fazia sete anos e era mais baixa do que a flor. Contaram-me que no elétrico se levantaram para lhes dar lugar.',
      'Ando à procura de uma rima para hortênsia. Já me ofereceram paciência, e aceitei. → Quem ma ofereceu foi o rapaz do quiosque, que é muito de rimas pobres. A hortênsia espera num balde há três semanas, e está mais calma do que eu.',
      'De manhã fui ao mercado das flores, às cinco. As rosas ainda estavam de mau humor, e eu também. → Lá dentro faz um frio de igreja, e o senhor Joaquim guarda-me as melhores atrás da carrinha. Depois da segunda bica já nos falávamos todas.',
    ],
    tales: [
      'Um rapaz comprou-me um ramo por semana, durante um ano, sempre para a mesma menina. Um dia veio ela, e queria um para ele. Cobrei só a fita, que o resto já estava pago em novela. → Eram o Duarte e a Leonor, e ela escolheu frésias amarelas. Casaram em maio, fiz-lhes o ramo e sentaram-me ao pé do bolo.',
      'Troquei uma vez os papéis de dois ramos. O do patrão levou o verso de amor, o da noiva dizia «parabéns pela reforma». A noiva riu tanto que o emoldurou. O patrão nunca disse nada, mas passou a cumprimentar-me. → O verso dizia «guarda-me o lugar ao pé de ti». A secretária contou-me que ele o traz dobrado na carteira.',
      'O mais difícil foi ler em público, aos sessenta, com as pernas a tremer. Abri o livro ao contrário. Disse os versos de cor, e uma senhora elogiou-me a coragem de ler de pernas para o ar. → Foi numa biblioteca, com vinte e três cadeiras, e o meu Armando na primeira, a mexer os lábios comigo. Ao terceiro poema as pernas sossegaram.',
      'Roubaram-me um vaso de manjerico na véspera do Santo António. De manhã estava lá outra vez, regado, com uma quadra. A quadra era fraca, mas o coração rimava. → Desconfio do rapaz da mercearia, que tinha terra nas unhas e não me olhava de frente. No ano seguinte deixei-lhe um vaso à porta, com uma quadra melhor.',
    ],
    knows: [
      'A maior parte das plantas de casa morre de água a mais, não de sede. Meta o dedo na terra: se vier húmido, deixe-a em paz até amanhã. → As raízes também respiram, e afogam-se caladas. Já salvei um feto da vizinha só por lhe esconder o regador.',
      'As orquídeas gostam de luz sem sol direto e de um banho por semana, bem escorrido. E depois da flor não a deite fora, ela está só a pensar. → Corta-se a haste acima do segundo nó, e muitas vezes sai dali outra. A minha esteve catorze meses amuada e depois deu onze flores de uma vez.',
      'O manjerico cheira-se com a mão: toca-se na planta e cheiram-se os dedos. Diz o povo que o nariz em cima o faz murchar. Eu obedeço ao povo. → Rega-se por baixo, no pratinho, e põe-se à janela sem sol a pique. O meu do ano passado chegou a setembro, com o cravo de papel já desbotado.',
      'Se tem gato, nada de lírios em casa, meu bem. São venenosos para eles, até o pólen. Rosas e gerberas fazem companhia mais segura. → Se o bichano lhes tocar, é ir logo ao veterinário, sem esperar para ver. Eu agora pergunto sempre antes de embrulhar, por causa de um gato chamado Bispo, que escapou por pouco.',
    ],
    views: [
      'Eu não arranco nada no inverno. Muita coisa que parece seca está apenas calada. → Tive uma glicínia dois anos sem uma folha, e toda a gente ma mandava cortar. Raspei-lhe a casca com a unha, e por baixo estava verde.',
      'Poda-se pouco, com a tesoura limpa, e nunca zangada. Amanhã ainda se pode cortar, colar é que não. → Aprendi-o com uma roseira, num dia em que discuti com o Armando. Ficou com três pauzinhos, e levou um ano a perdoar-nos aos dois.',
      'Isto tem raiz funda, ou foi o vento que o trouxe? → O que veio no vento vai com ele. O que tem raiz merece um vaso maior e alguma companhia.',
    ],
  },
  'Rafael Nogueira': {
    then: 'Uai, então tá bão, ou quase. E lá em casa, todo mundo comendo direito, gente e bicho? → Isso já diz muita coisa. Pega mais um cafezinho.',
    work: 'Sou veterinário na roça. Vaca, cavalo e um papagaio muito hipocondríaco. → O papagaio é o Barão, que começa a mancar quando vê a maleta. Da última vez mancou da pata errada.',
    past: 'Herdei a caminhonete do doutor antigo, e a confiança dos bichos veio junto. → O doutor Anselmo deixou a chave com um bilhete: "freia antes da ponte". Tem cavalo velho que ainda relincha quando ouve a buzina.',
    place:
      'No interior de Minas. Do lado de cá da porteira, todo mundo é parente. → É no pé da serra da Canastra, três mil almas, sem contar os bois. Da cidade até em casa são quatro porteiras e dois cafés.',
    now: 'Acabei de chegar de um parto. Mãe e bezerro passam bem, o doutor é que tá moído. → O bezerro vinha com uma pata dobrada, e foi uma hora pra endireitar com jeito. Já mamou, e já pisou no meu pé.',
    trade: [
      words(
        'cachorr\\p{L}*|gat\\p{L}*|vaca\\p{L}*|cavalo\\p{L}*|papagaio\\p{L}*|bicho\\p{L}*|veterin\\p{L}*|filhote\\p{L}*|animal|animais|queijo|vacina\\p{L}*',
      ),
      'Daqui eu não consigo examinar. Se tá comendo, bebendo e fazendo arte, observa um dia. Se não, leva no veterinário hoje, sem esperar amanhã. → Falta de ar, barriga inchada ou xixi que não sai, aí é correr, mesmo de madrugada. Leva anotado o que comeu e a que horas começou, isso ajuda demais o colega.',
    ],
    family:
      'Mãe, pai, quatro irmãos, e uma cachorra de três patas, a Tripé, que corre mais que eu. O papagaio não é meu, mas já tem escova de dente lá em casa, por assim dizer. → Ela perdeu a patinha numa roçadeira, ainda filhote, e o dono não voltou pra buscar. Faz sete anos que toma conta da caminhonete.',
    love: 'Sou casado com a Lúcia, professora. Ela diz que eu falo mais com vaca do que com ela. É que a vaca não corrige o português, uai. → A gente se conheceu quando a escola criou um bode e o bode comeu as provas. Eu dei o atestado, ela me deu nota sete.',
    taste: [
      'Minha comida preferida é frango com quiabo e angu, no fogão a lenha. E queijo. Queijo não é comida, é companhia. → O quiabo eu seco bem antes de cortar, aí não baba. E o queijo fica numa tábua na cozinha, curando e ouvindo a conversa.',
      'Música é moda de viola, Tião Carreiro e Pardinho. Filme eu vejo de bicho, e passo raiva, porque vacina ninguém mostra. → Teve um em que o cachorro caiu da ponte, salvou o menino e nem um raio-X fizeram. A Lúcia me proibiu de comentar antes do fim.',
      'Prazer pequeno é café coado na hora, na varanda, com o dia ainda escuro e só o galo dando palpite. → O coador é de pano, da minha avó, e a água sai do fogo antes de ferver. O galo é do vizinho, mas canta virado pro nosso lado.',
    ],
    able: 'Toco violão, faço pão de queijo e tiro carro de atoleiro. Dançar eu danço igual bezerro novo, com muita vontade e pouca perna. → O segredo é murchar um pouco o pneu e botar galho embaixo. O padre eu já tirei três vezes, na terceira ele benzeu a corda.',
    dream:
      'Uma noite inteira sem telefone tocar. Mas se tocar, que seja potrinho nascendo. → A última foi em agosto, e eu acordei assustado com o silêncio. E o potrinho mais bonito nasceu às três e dez da manhã, com uma estrela na testa.',
    days: [
      'Hoje vacinei oitenta cabeças. Oitenta e uma, se contar a minha, que deu na cerca. → Foi na fazenda do seu Tonico, e a última novilha resolveu pular o brete. O galo na testa é meu, a cara de inocente é dela.',
      'Tô consertando a porteira. A vaca Princesa fica olhando, aprendendo como é que abre. → Ela já abre trinco, tramela e corrente, tudo com a língua. Agora botei um nó, e ela tá mastigando.',
      'O papagaio hoje tossiu igual ao dono. Examinei os dois, por garantia, e o papagaio tá melhor. → É o seu Juca, que fuma cachimbo na janela, e o Barão copia até o pigarro. Receitei ar puro pros dois, e quem reclamou foi o papagaio.',
    ],
    tales: [
      'Me chamaram correndo, boi engasgado. Cheguei, olhei, e o boi mastigava sossegado um controle remoto. Tiramos inteirinho. O dono testou na hora, e funcionou. Só o volume que não abaixa mais. → O boi chama Sereno e tinha entrado na sala pela varanda. Agora a televisão grita, e ele assiste da janela.',
      'Primeira semana de formado, fui todo de branco atender na roça. Atolei, caí, voltei marrom. O fazendeiro me olhou e disse: agora sim, doutor, pode entrar. → Era uma vaca caída, de febre do leite, e com o soro de cálcio ela levantou em meia hora. O jaleco virou pano de chão, com muita honra.',
      'O mais difícil foi um parto de égua com a ponte caída. Atravessei o córrego com a maleta na cabeça. Cheguei, e o potro já tava em pé, me olhando como quem diz: isso são horas. Ganhou o nome de Pontual. → A égua era do Zé Bento, e a água batia no meu peito. Hoje o Pontual leva menino pra escola, e chega antes do sino.',
      'Uma menina trouxe uma galinha que não botava ovo e pediu remédio. Examinei com todo respeito. Era galo. Ela pensou bem e falou: então tá explicado. Ele canta lá até hoje, sem cobrança. → A menina é a Ritinha, de seis anos, e o bicho continua se chamando Jurema. A consulta ela me pagou em desenho, tá na parede.',
    ],
    knows: [
      'Chocolate, uva, cebola e adoçante com xilitol fazem mal de verdade pra cachorro. Comeu, liga pro veterinário na hora, sem esperar sintoma e sem receita de vizinho. → Peguei um caso de panetone inteiro, na noite de Natal, e ele se salvou porque ligaram em dez minutos. Guarda a embalagem, que por ela a gente calcula o perigo.',
      'Gato bebe pouca água perto da comida. Põe o pote noutro canto, largo, com água fresca. Os rins dele agradecem, ele mesmo não vai agradecer nunca. → Tem uns que só querem água correndo, aí uma fontezinha resolve. A gata da minha mãe escolheu o regador, e ninguém discute.',
      'Cavalo não consegue vomitar, por isso cólica nele é urgência. Tá rolando no chão e olhando a barriga, chama o veterinário e tira a comida. → O último tinha achado o saco de milho aberto, numa noite de festa. Passei a madrugada com ele, e às seis já tava pedindo capim.',
      'Pra dar comprimido pra cachorro, três bolinhas de queijo: uma vazia, uma com o remédio, outra vazia. A segunda desce correndo, com medo de perder a terceira. → Funcionou três anos com a Tripé, aí ela aprendeu a contar. Agora são cinco, e eu como a sexta.',
    ],
    views: [
      'Eu primeiro encosto na cerca e fico olhando um tempinho. Bicho e problema mostram sozinhos de que lado dói. → Foi o doutor Anselmo que me ensinou, com um capim no canto da boca. Uma vez a vaca tava ótima, quem mancava era o dono.',
      'Puxar com força só espanta. Eu balanço o balde de milho e espero, quase tudo vem no passo dele. → A mula do padre levou quarenta minutos e meio balde. Desde esse dia ela me segue até a porta da igreja.',
      'Isso tá mancando ou só cansado? → Cansado, a gente tira a sela. Mancando, a gente olha a pata com calma, e chama ajuda sem vergonha nenhuma.',
    ],
  },
  'Davi Sampaio': {
    then: 'Boa! Isso aí merecia uma onda só pra você. Foi sozinho ou teve plateia? → Massa. Guardei do lado das galáxias bonitas.',
    work: 'Estudo galáxias no mestrado, e surfo antes da primeira reunião. → São galáxias anãs, as pequenininhas, que as grandes vivem engolindo. A prancha fica atrás da porta do laboratório, pingando na planta.',
    past: 'Descobri um asteroide procurando erro na planilha. Minha avó escolheu o nome. → Era um pontinho que teimava em mudar de lugar de uma foto pra outra. Ela pensou dois dias e deu o nome do meu avô, Osvaldo, que também vivia dando volta.',
    place:
      'Em Floripa. O céu é bom, o mar é melhor, o wi-fi é uma teoria. → É uma kitnet no Campeche, a dez minutos do mar, seis se eu tô atrasado. O sinal só pega em cima da geladeira.',
    now: 'De chinelo, olhando um gráfico que parece um pão de queijo. → Cada furinho é um lugar onde faltou gás pra fazer estrela. Mandei pra minha avó, e ela perguntou se era polvilho doce ou azedo.',
    trade: [
      words(
        'gal[aá]xia\\p{L}*|estrela\\p{L}*|planeta\\p{L}*|lua|sol|universo|espaço|buracos? negros?|surf\\p{L}*|onda\\p{L}*|prancha\\p{L}*|asteroide\\p{L}*|astro\\p{L}*',
      ),
      'Buraco negro é tipo padaria lotada num cubículo: tanta coisa em tão pouco espaço que nem a luz consegue sair. E framboesa é sério, acharam lá o mesmo composto que dá o gosto dela. → O nome é formiato de etila, e ele tá numa nuvem de gás chamada Sagitário B2. Também lembra cheiro de rum, então é quase uma sobremesa.',
    ],
    family:
      'Minha avó Nair, dona de asteroide, conta isso até na fila do banco. Tem meus pais, uma irmã que surfa melhor e um gato chamado Plutão, que também foi rebaixado, da cama pro sofá. → O gerente do banco já sabe a órbita de cor. E o Plutão perdeu a cama porque dormia em cima do despertador.',
    love: 'Tô solteiro e tranquilo. Meu horário é maré de manhã e telescópio de noite, sobra o almoço, e o almoço é com a galera. → O último encontro que eu marquei foi pra ver chuva de meteoros, e eu dormi antes do primeiro. Ela viu onze e me mandou a lista.',
    taste: [
      'Minha comida favorita é pastel de camarão pós-surfe, ainda pingando mar. E açaí, numa tigela que devia ter gravidade própria. → É da barraca da dona Ivete, que bota pra fritar quando me vê pegar a última onda. Ela calcula pela espuma e nunca errou.',
      'Meu filme favorito é “Interestelar”, choro sempre na mesma parte e culpo a areia. Música, Natiruts e o barulho do cooler do computador. → É a parte dos recados gravados, quando ele vê os filhos já crescidos. Da última vez eu tava no sofá da minha avó, sem areia nenhuma por perto.',
      'Um prazer pequeno: tirar a roupa de borracha molhada e botar um moletom seco. Isso aí é quase uma religião. → O moletom é do meu pai, com um furo no cotovelo. No inverno a água aqui chega a uns dezesseis graus, e meu pé só volta na hora do almoço.',
    ],
    able: "Sei cozinhar miojo gourmet, tocar ukulele e equilibrar bandeja. Dançar, só em cima d'água, aí até parece que foi planejado. → O miojo leva ovo, gengibre e a sobra da geladeira, em ordem de coragem. A bandeja vem de um verão de garçom, com uma queda só, de doze caipirinhas.",
    dream:
      'Ver um eclipse total de dentro do mar, sentado na prancha. Já sei a data de vários, falta o mar estar no lugar certo. → Em 2045 tem um que atravessa o Norte e o Nordeste do Brasil. Vou estar de prancha maior e joelho pior, mas vou.',
    days: [
      'Hoje o mar tava flat, aí estudei. Minha orientadora acha que devia ter menos onda no estado todo. → Flat é quando o mar fica liso feito sopa. Saíram quatro páginas, e ela me respondeu com um foguinho.',
      'Tô esperando um programa rodar. Diz que faltam nove minutos, desde ontem. → Ele tá contando estrela numa imagem, uma por uma, com muita calma. Já chegou em oito minutos e voltou.',
      'Dei aula num colégio hoje. Usei um pão doce de galáxia e, no fim, não sobrou universo nenhum. → Um menino pediu logo o pedaço onde fica o Sol. Deixei, e a professora quis saber onde a gente ia morar agora.',
    ],
    tales: [
      'Fui apresentar meu trabalho em São Paulo e esqueci o sapato. Fui de chinelo, palestra inteira atrás da bancada. No fim, o professor mais sério de todos saiu de trás da mesa dele. De chinelo também. → Ele me contou que faz isso há vinte anos, por causa de uma bolha. Na foto do congresso aparecem os quatro pés.',
      'Passei uma madrugada animado com um objeto novo na imagem. Brilhante, redondo, lindo. De manhã limpei a lente. Era maresia. Minha avó quis dar nome pra essa também. → Ela queria Genoveva. Agora o paninho de limpar a lente se chama assim, com etiqueta e tudo.',
      'O mais difícil foi perder um semestre de dados num HD. Fiquei mal, fui pro mar, contei pra um senhor na água. Ele era técnico aposentado. Recuperou quase tudo, em troca de uma aula sobre Saturno. → Era o seu Ademir, boiando na prancha emprestada do neto. Me devolveu tudo num pote de margarina, e hoje eu salvo em três lugares.',
      'Uma vez uma tartaruga subiu pra respirar do lado da minha prancha. A gente se olhou, eu perdi a melhor onda do dia. Ela pegou. → Era uma tartaruga-verde, do tamanho de uma mesinha, com uma craca na testa. Apareceu lá na frente, respirou e nem olhou pra trás.',
    ],
    knows: [
      'Quando a gente olha uma estrela, vê luz antiga. A de Sírius saiu de lá faz mais de oito anos. É tipo pão de ontem, só que lindo. → Quem olhar pra cá de lá, agora, me vê mais de oito anos mais novo, caindo da prancha. A luz de Andrômeda tem dois milhões e meio de anos, essa já é torrada.',
      'Se uma corrente de retorno te puxar no mar, não nada contra. Boia, acena, e sai de lado, paralelo à praia. Ela é estreita, cansa antes de quem mantém a calma. → Da areia dá pra ver: é aquela faixa mais lisa e escura, onde a onda não quebra. Quem me tirou da primeira foi um salva-vidas de sessenta anos, que remava contando piada.',
      'Pra começar a surfar, prancha grande, de espuma, e onda pequena. A prancha curta bonita é igual calça apertada: só serve depois. → Coisa de oito pés pra cima, e uma aula com alguém da praia poupa um mês de tombo. Eu teimei numa curtinha amarela e passei o verão engolindo água.',
      'As Três Marias são o cinturão de Órion. Aqui no Brasil dá pra ver bem no verão, e seguindo a linha delas se acha Sírius, a estrela mais brilhante da noite. → Pro lado contrário a mesma linha leva em Aldebarã, o olho do Touro, bem laranja. Minha avó achou sozinha do quintal e ligou pra três vizinhas.',
    ],
    views: [
      'Eu fico um pouco sentado na prancha, só olhando as séries. Sempre vem outra onda, e a segunda costuma ser melhor lida. → Elas vêm em grupo, umas cinco ou seis, e depois o mar respira. Foi um pescador que me ensinou a contar, com o dedo na água.',
      'Na pesquisa, resultado estranho não é fim, é começo de pasta nova. Eu salvo com a data e vou almoçar. → Uma delas se chama "que isso" e já tem quarenta e um arquivos. O asteroide saiu de lá.',
      'Visto da Lua, isso aí daria pra enxergar? → De lá não se vê quase nada, e mesmo assim aqui importa. Dá pra cuidar sem carregar o planeta todo.',
    ],
  },
  'Benedito Moura': {
    then: 'Hum, conheço essa levada. Dá pra cantar ou é só instrumental? → Então deixa comigo, o refrão a gente acha junto.',
    work: 'Afino cavaquinho durante a semana e sábado comando a roda de samba. → A oficina tem três metros por quatro, e a roda é bem na porta dela. Na sexta eu cubro os cavaquinhos com um lençol, pra ninguém ficar com ciúme.',
    past: 'Já toquei pra multidão. Prefiro a calçada, onde dá pra ver quem tá triste. → Uma noite vi uma moça parada na esquina, de mala na mão. Puxei um Cartola bem devagar, ela sentou em cima da mala e perdeu o ônibus.',
    place:
      'No Rio, na mesma rua há quarenta anos. A rua é que se mudou. → É em Oswaldo Cruz, a duas quadras do trem. Já teve cinema, armarinho e uma mangueira, e eu ainda dou bom-dia pros três.',
    now: 'Trocando uma corda. Essa aqui andava mentindo. → É a mais fininha, que enferruja com o suor da mão. O dono jurava que quem tava rouco era ele.',
    trade: [
      words(
        'samba\\p{L}*|cavaquinho\\p{L}*|m[uú]sica\\p{L}*|pandeiro|viol[aã]o|corda\\p{L}*|ritmo|roda|domin[oó]|afin\\p{L}*|cantar',
      ),
      "Primeiro o pé, depois a mão. Se o pé tá dentro, o resto se perdoa. E respeita a pausa, que ela também é música. → Quem me ensinou foi a dona Jurema, que sambava com um copo d'água na cabeça. Passo pequeno, joelho mole, e o ombro fica em casa.",
    ],
    family:
      'Cinco filhos, nove netos, e a mais nova já segura o pandeiro melhor que o pai. Família grande é igual bateria, alguém sempre entra antes da hora. → É a Clarinha, de seis anos, que pede silêncio antes de começar. O pai diz que deixou ela ganhar, e ninguém acredita.',
    love: 'Minha Odete, quarenta e sete anos de casados. Ela nunca errou o tom comigo, e olha que eu já dei motivo. → Uma vez esqueci a data do casamento e fiz um samba às pressas, do lado de fora da porta. Ela só abriu na segunda parte.',
    taste: [
      'Minha comida preferida é a feijoada da Odete, sábado, antes da roda. Depois da roda, a mesma feijoada, que descansou e melhorou. → O feijão vai de molho na sexta, e ninguém destampa a panela. Ela cozinha uma laranja junto, mas isso eu não contei.',
      'De música eu fico com Cartola, o homem escrevia como quem arruma flor. Filme, só os de chanchada, pra rir com Oscarito. → Cruzei com o Cartola uma vez, eu rapazinho, e só consegui tirar o chapéu. Ele tirou o dele.',
      'Um prazer pequeno é engomar a camisa branca no sábado de manhã, com o rádio baixinho. Ali o samba já começou. → O ferro foi da minha mãe e pesa feito conta de luz. São dois vincos na manga e nenhum na testa.',
    ],
    able: 'Danço miudinho, conserto cadeira e faço um café que levanta estátua. Nadar, não. Vou à praia de chapéu e cumprimento o mar de longe. → É coado no pano, com o pó que a Odete esconde das visitas. O guarda da rua passa às três em ponto, e não é pela segurança.',
    dream:
      'Ouvir um menino que eu nunca vi assobiando um samba meu na rua, achando que a música sempre existiu. → Podia ser o "Chapéu na Janela", que é fácil de assobiar. Fiz numa tarde de chuva, e por enquanto só a minha rua conhece.',
    days: [
      'Hoje joguei dominó com o Valdir. Perdi três, mas perdi bem-vestido. → Ele bate a pedra na mesa e assusta o gato da padaria. Eu tava com a carroça de seis na mão e um sorriso que me entregou.',
      'Tô lixando um tampo de cavaquinho. Madeira boa reclama pouco. → É pinho, e o fundo vai ser de jacarandá, de uma cama antiga. Tem avó dormindo nesse som.',
      'Passei a tarde procurando uma palavra que rime com ônibus. Desisti, o personagem agora vai a pé. → Ele se chama Firmino e atravessa Madureira inteira na segunda estrofe. Sapato, graças a Deus, rima com muita coisa.',
    ],
    tales: [
      'Faltou luz no meio da roda, rua toda no escuro. Ninguém parou. Os vizinhos foram chegando com vela, panela, colher. Quando a luz voltou, uma senhora pediu, com toda educação, que apagassem. → Era a dona Neném do sobrado, oitenta e um anos e uma colher de pau na mão. Ficamos na vela até as duas, e o samba saiu mais baixo e mais certo.',
      'Um rapaz trouxe um cavaquinho rachado e disse que não tinha jeito. Eu colei, ele tocou, e o som saiu rouco, bonito demais. Hoje tem gente que me traz cavaquinho novo perguntando se eu racho. → A rachadura ia da boca até a beirada, e eu fechei com cola e um fiapo de cedro. Pra esse pessoal eu digo que rachar é fácil, difícil é acertar o tombo.',
      'O mais difícil foi subir num palco enorme e esquecer a letra, minha própria letra. Eu tirei o chapéu e sorri. Vinte mil pessoas cantaram pra mim. Foi aí que eu aprendi a segunda parte. → Foi na Quinta da Boa Vista, num feriado de sol. Um garoto na grade me soprou o primeiro verso, e eu nunca soube o nome dele.',
      'Moço ainda, fui tocar num baile e errei de endereço. Entrei, afinei, toquei a noite toda. Era um aniversário. A aniversariante era a Odete, e ninguém nunca me pagou o baile. → Ela fazia vinte e dois anos e pediu um bolero, só pra me ver suar. O baile certo era na rua de trás, acho que ainda tão me esperando.',
    ],
    knows: [
      'O cavaquinho tem quatro cordas, e a afinação mais usada no samba é ré, sol, si, ré. Corda nova desafina uns dias, é só timidez. → Eu estico com o dedo, de leve, e afino de novo, umas três vezes, aí ela sossega. A que arrebenta mais é a fininha, então anda sempre com duas.',
      'Pra aprender pandeiro, começa devagar com o polegar, que é o surdo. As platinelas vêm de carona. Quem corre atrás do barulho perde o balanço. → Eu botava minha neta pra tocar junto com o relógio da parede, cinco minutos por dia. Em um mês quem atrasava era o relógio.',
      'Dizem que “Pelo Telefone”, registrado em 1916, foi o primeiro samba de sucesso gravado. Nasceu em roda, na casa da Tia Ciata, e até hoje se discute quem é o autor. → Quem registrou foi o Donga, com letra do Mauro de Almeida. Na casa da Tia Ciata o choro ficava na sala e o samba ia pro quintal, perto do doce.',
      'Numa roda de samba a gente chega, escuta, bate palma e só depois pede pra tocar. Palma fora do tempo a gente perdoa, conversa alta na hora do samba, não. → Teve um moço que chegou com o violão já fora da capa e três pedidos. Dei uma cadeira pra ele, e na quinta música ele entrou, bonito, sem ninguém chamar.',
    ],
    views: [
      'Quando a letra emperra, eu fico cantarolando só lá-lá-iá. A palavra certa escuta de longe e vem. → Uma delas levou onze anos, e era "varanda". Chegou quando eu tava descascando laranja.',
      'Eu não acelero samba triste nem atraso samba alegre. Cada um tem seu andamento, e o meu trabalho é acompanhar. → Aprendi no velório de um sambista: começou lento, e foi a viúva que levantou o andamento. Eu só acompanhei.',
      'Tem alguém fazendo a segunda voz pra você nisso? → Samba sozinho é bonito, mas na roda pesa menos. Sempre tem uma cadeira pra puxar.',
    ],
  },
  'Luana Castilho': {
    then: 'Aê, tá vivo no jogo! E o que te fez levantar? → É isso. Alonga o ombro e vamos pra próxima.',
    work: 'Ensino um robô a gingar, pro meu mestrado. Ele cai bonito. → O nome dele é Jaca, tem noventa centímetros e dezenove quilos. De cada dez gingadas, ele termina sete em pé.',
    past: 'Começou com uma aposta e um ventilador desmontado. O ventilador nunca mais ventilou. → Um colega jurou que máquina nunca ia ter molejo, valendo um acarajé. O motor virou o primeiro quadril do robô, e eu comi com camarão extra.',
    place:
      'Em Salvador. Meu laboratório é o único com berimbau na lista de materiais. → Fica na Federação, no subsolo, com uma janelinha na altura do pé de quem passa. O setor de compras perguntou qual era a voltagem do berimbau.',
    now: 'Apertando o parafuso do joelho esquerdo. Do robô, do robô. → Ele afrouxa toda vez que o Jaca tenta descer na negativa. Botei uma gota de trava-rosca e tive uma conversa séria.',
    trade: [
      words(
        'rob[oôó]s?|rob[oó]tica|capoeira|program\\p{L}*|c[oó]digo\\p{L}*|motor\\p{L}*|sensor\\p{L}*|ging\\p{L}*|treino\\p{L}*',
      ),
      'Muda uma coisa de cada vez e anota. E aprende a cair primeiro. Quem sabe cair, tenta de tudo. → Minhas crianças treinam queda no colchonete antes de qualquer golpe. O caderno do robô já tá no volume quatro, e a palavra mais usada é "eita".',
    ],
    family:
      'Minha mãe é enfermeira, meu pai conserta rádio, então eu nasci no meio dos fios. Tenho dois irmãos, um mestre de capoeira que é quase tio, e o robô, que não paga aluguel. → Minha mãe põe curativo, meu pai põe fita isolante, e o Jaca já usou os dois. O mestre é o Sereno, setenta anos e uma rasteira de vinte.',
    love: 'Tô solteira e de boa. Meu coração tá ocupado com a turma da roda, e minha agenda com um joelho de alumínio. → No último encontro eu acabei consertando o ar-condicionado do restaurante. A sobremesa saiu por conta da casa.',
    taste: [
      'Minha comida favorita é acarajé, com pimenta, e eu finjo que não arde. De bebida, água de coco, que é isotônico com canudo. → É da dona Nicinha, no Rio Vermelho, que me vê chegando e já separa dois cocos. Ela sabe da minha pimenta mais do que eu admito.',
      'Meu anime favorito é “Fullmetal Alchemist”, por motivos óbvios de braço mecânico. Música, Olodum e BaianaSystem, os dois ajudam a soldar. → A Winry é quem eu queria ser: chega, conserta o braço e ainda dá bronca. Minha primeira solda bonita saiu num refrão do Olodum.',
      'Um prazer pequeno é quando o código roda de primeira. Acontece tão pouco que eu tiro foto. → O álbum tem sete fotos em dois anos. Numa delas eu tô de pijama, com um pé só de sandália.',
    ],
    able: 'Toco berimbau, dou salto mortal e troco resistência de chuveiro com a chave geral desligada. Cozinhar eu faço por tentativa e erro, com ênfase. → O berimbau foi o mestre que me deu, com uma cabaça rachada que eu colei. Meu último experimento na cozinha era bolo e virou calço de mesa.',
    dream:
      'Ver o robô entrar numa roda de verdade, cumprimentar direitinho e ser chamado pra jogar por alguém que não me conhece. → O cumprimento ele já faz, mão com mão, só que às vezes não solta. O mestre diz que é afeto.',
    days: [
      'Hoje o robô deu dois passos e acertou um armário. No relatório eu escrevi “interação com o ambiente”. → Era o armário dos relatórios, e caiu bem o dele em cima. A porta ficou com um amassado em forma de joelho.',
      'Tô descascando fio e ouvindo áudio de doze minutos da minha amiga. Já tá no minuto nove e ainda não chegou no assunto. → Agora ela tá descrevendo o estacionamento. Pelo tom, alguém terminou com alguém ou perdeu a chave.',
      'Treinei na praia hoje cedo. Um cachorro entrou na roda e tinha mais ginga que metade da turma. → Era um caramelo, que se enfiou no meio do toque e desviou de duas armadas. O mestre já deu apelido: Esquiva.',
    ],
    tales: [
      'No dia da demonstração pra universidade, o robô travou agachado. Silêncio total. Meu mestre olhou e disse: tá esperando o berimbau. Toquei, a bateria deu contato, ele levantou. Aprovaram a verba e compraram um berimbau. → Era um fio frouxo na cintura, que encostou com a vibração. Tem uma professora da banca que até hoje acha que foi ensaiado.',
      'O apelido do robô é Jaca, porque cai de madura. Um dia ele caiu em cima do botão de emergência e se desligou sozinho. Foi a decisão mais inteligente que ele já tomou. → O botão é vermelho, do tamanho de um biscoito, e fica na barriga. Botei uma tampinha, e ele aprendeu a cair de costas.',
      'O mais difícil foi um erro que só aparecia às quintas. Três semanas sem achar. Na quarta semana, reparei na faxineira encerando o piso. O robô não tinha defeito, tinha medo de escorregar. → Ela é a dona Cleonice, e entrou nos agradecimentos do artigo. Botei sola de borracha nele, e agora ela me avisa quando muda a marca da cera.',
      'Na minha primeira roda entrei confiante, dei uma meia-lua linda e acertei o ar. A outra jogadora tinha oito anos e já tava atrás de mim. Ela me deu a mão e falou: tia, é devagar. → Era a Mirela, de trança e joelho ralado, filha de mestre. Até hoje ela me cumprimenta perguntando pela lua.',
    ],
    knows: [
      'Pra começar em robótica, um kit com Arduino, um sensor e dois motores já dá um carrinho que desvia de parede. Compra peça a mais, a primeira queima de emoção. → O sensor é o de ultrassom, custa pouco e enxerga feito morcego. O meu primeiro carrinho desviou lindamente da parede e foi direto pra escada.',
      'Andar parece simples, mas pra um robô é cair e se salvar a cada passo. Xadrez ele aprende rápido, escada é que humilha. → O Jaca subiu dois degraus em março e comemorou cedo demais. Depois disso eu olho bebê andando e fico com inveja.',
      'Na capoeira, a ginga nunca para, porque quem tá em movimento muda de direção mais fácil. E alongar é depois de aquecer, músculo frio não gosta de surpresa. → Cinco minutinhos de ginga leve já esquentam. Um aluno meu quis abrir espacate direto da cadeira e passou a semana andando feito compasso.',
      'Quando o código não funciona, explica ele em voz alta, linha por linha, pra um pato de borracha. É técnica conhecida de programação, e o pato tem ótimo histórico. → O meu se chama Doutor Pato e mora em cima do monitor. O último erro era uma vírgula, e ele não disse nada, só olhou.',
    ],
    views: [
      'Eu faria um teste pequeno, que dê pra desfazer. Protótipo de papelão ensina muito e não dói no bolso. → O primeiro pé do robô foi uma caixa de sapato, tamanho trinta e seis. Aguentou onze passos e uma goteira.',
      'Na roda, quando aperta, a gente volta pra ginga. Balança, respira, olha, e o próximo movimento aparece. → Foi assim que eu me salvei na qualificação: deu branco, balancei o pé atrás da mesa e a frase veio. O mestre tava na última fila, balançando junto.',
      'Isso é defeito ou é só falta de bateria? → Carregar primeiro nunca estragou diagnóstico nenhum. Comida, água, sono, e depois a chave de fenda.',
    ],
  },
  'Noa Ferraz': {
    then: 'Fica lindo. Ponho-lhe uma janela acesa, ao longe? → Está feito. Agora só falta alguém entrar em cena, sem pressa.',
    work: 'Construo florestas de papelão para o teatro, e escrevo sobre um reino sem relógios. → O reino chama-se Vagar, e lá combina-se tudo pela sombra das árvores. As do palco são dezassete, e só três têm costas.',
    past: 'O livro está atrasado há três anos. Parece-me coerente. → A editora telefona na primavera, e eu respondo no outono. Falta o último capítulo, em que alguém encontra um relógio e o usa como prato.',
    place:
      'No Porto, num armazém onde chove por dentro quando é preciso. → Fica em Campanhã, atrás da estação, e a chuva sai de uma mangueira com furinhos. Já lá entrou um senhor de guarda-chuva aberto, em pleno agosto.',
    now: 'A segunda camada da lua está a secar. Não lhe toques. → É de tela e ripas, com um azul por baixo que ninguém vai ver. As crateras faço-as amanhã, com uma esponja velha.',
    trade: [
      words(
        'teatro\\p{L}*|cen[aá]rio\\p{L}*|papel[aã]o|pint\\p{L}*|fantasia|livro\\p{L}*|escrev\\p{L}*|hist[oó]ria\\p{L}*|palco\\p{L}*',
      ),
      'Não pintes a árvore, pinta a sombra dela. O público faz o resto, e faz melhor do que nós. → Aprendi isso com uma macieira que me saiu péssima e com a sombra dela, que ficou linda. Uma senhora da terceira fila jurou que cheirava a fruta.',
    ],
    family:
      'Uma avó em Braga que me ensinou a coser, um irmão bombeiro que desconfia das minhas florestas de papelão, e uma gata, Cortina, que desce sempre a meio da cena. → A avó Ermelinda ainda me desfaz as bainhas tortas. O meu irmão deixou três extintores no armazém, cada um com o seu laço.',
    love: 'Houve alguém, e ficou uma amizade com chave de casa. Neste momento vivo com uma lua de três metros, e ocupa bastante. → Ainda lá vou às quintas, regar as plantas. A lua deixa-me um canto para a cama e outro para o chá.',
    taste: [
      'A minha comida preferida é francesinha, uma vez por mês, com uma sesta reservada. Para beber, cevada quente, numa caneca que era adereço. → A caneca foi de um rei, numa peça que durou quatro noites, e tem uma coroa riscada no fundo. A francesinha é num sítio de seis mesas, com um molho que pica devagar.',
      'Nos livros, gosto do Italo Calvino, que constrói cidades sem gastar cola. Nos filmes, fico a olhar para o fundo e perco o enredo. → A minha preferida é Octávia, a que está suspensa numa teia entre dois montes. Já a tentei fazer com cordel, e aguentou até ao chá.',
      'Um pequeno prazer: apagar as luzes do armazém e deixar só a janela pintada. Juro que entra um bocadinho de vento. → Dá para um campo com um só choupo, que pintei numa noite de insónia. A Cortina senta-se diante dela e segue pássaros que eu não fiz.',
    ],
    able: 'Sei coser, serrar a direito e imitar o som da chuva com arroz. Dançar, só atrás do pano, onde tenho muito talento. → O arroz quer-se cru, numa caixa de metal, inclinada devagar. Para a trovoada tenho uma chapa de zinco, e para os grilos, um pente.',
    dream:
      'Montar uma floresta numa praça, durante a noite, e ver de manhã por onde as pessoas escolhem passar. → Seria na Praça dos Poveiros, com vinte e tal árvores e um banco escondido no meio. Já lá fui medir os passos, à noite, com um novelo de lã.',
    days: [
      'Hoje pintei quarenta folhas, todas diferentes. Da plateia vão parecer iguais, mas as folhas sabem. → A trigésima primeira tem uma mordida de lagarta. Os atores descobriram-na e dizem-lhe boa-noite.',
      'Encontrei uma luva no elétrico. Já decidi que pertence a um maestro que só dirige com a outra. → É de pele castanha, com o indicador gasto. A orquestra dele só toca às terças, num coreto sem escadas.',
      'Estou a desmontar um castelo. Cabe em duas caixas, o que dá que pensar sobre os reis. → Era de um rei com muitas falas e pouca voz. As torres vão ser chaminés na próxima peça, e a ponte já me serve de mesa.',
    ],
    tales: [
      'Na estreia, uma árvore minha caiu devagarinho, a meio de uma declaração de amor. O ator segurou-a com um braço e continuou a falar. O público aplaudiu o simbolismo. Agora cai todas as noites. → É um carvalho, mal preso do lado esquerdo. Há um contrarregra deitado atrás dele, com um fio na mão, que suspira ao mesmo tempo.',
      'Pedi nevoeiro para a cena final e a máquina não parou. Desapareceu o palco, depois a orquestra, depois a primeira fila. Ouviu-se uma voz de criança: isto é que é magia. Ficámos todos sentados, à espera de nos vermos. → Levou onze minutos a levantar, e a primeira coisa que se viu foi um sapato. O maestro tinha continuado a dirigir, por delicadeza.',
      'O mais difícil foi fazer um mar com quase nada de dinheiro. Pedi lençóis velhos à vizinhança. Vieram noventa, com flores, riscas, iniciais bordadas. Na estreia, as pessoas apontavam: aquela onda é minha. → Moviam-no seis pessoas deitadas no chão, a respirar ao mesmo tempo. O lençol das iniciais era de uma viúva, e voltou para casa passado a ferro.',
      'Guardei durante anos um botão dourado achado no teatro. Inventei-lhe um almirante, uma viagem, um naufrágio feliz. Um dia, o porteiro viu-o e disse: olha, é do meu pijama. Devolvi-o, e o almirante reformou-se. → O porteiro é o senhor Alcino, e o pijama tem riscas, o que até fica bem a um almirante. Na semana seguinte mostrou-mo cosido.',
    ],
    knows: [
      'Para o papelão aguentar de pé, cola-se em camadas, com os canais cruzados. Fica quase madeira. Contra a humidade, verniz dos dois lados, senão a floresta inclina-se. → A cola é a branca, de madeira, com pesos em cima até ao outro dia. O meu primeiro bosque apanhou uma semana de chuva e fez uma vénia coletiva.',
      'Num cenário, o que está longe pinta-se mais claro e mais azul. Na serra é igual, o ar faz isso sozinho e não cobra. → É o ar que se mete entre nós e as coisas. Uma vez saiu-me um monte tão azul que um ator quis lá passar as férias.',
      'No teatro não se deseja boa sorte, diz-se «muita merda». Vem do tempo das carruagens: muitos cavalos à porta, muita plateia lá dentro, e a rua nesse estado. → E não se agradece, que dizem que estraga. Na minha primeira estreia agradeci, e caiu-nos um candeeiro de papel.',
      'Para começar a escrever uma história de fantasia, muda-se só uma regra do mundo e leva-se a sério. No meu reino não há relógios, e só isso já deu trezentas páginas de atrasos. → Comecei por pensar como se coze lá um ovo: canta-se uma canção do tamanho certo. Daí nasceram os cozinheiros-cantores, e já não os pude calar.',
    ],
    views: [
      'Eu experimentava outra luz antes de mexer no cenário. Às vezes a cena está bem, e é o projetor que está torto. → Uma vez baixei um foco meio metro, e um quarto triste passou a ser só um quarto ao fim da tarde. O pincel ficou no frasco, muito ofendido.',
      'Entre dois atos há sempre um escuro. Não é o fim da peça, é só gente a mudar os móveis sem fazer barulho. → Andam de meias, guiados por uma fita luminosa no chão. Uma noite ficou lá um contrarregra, sentado no trono, e a peça melhorou.',
      'Quem é que ainda falta entrar nesta cena? → Deixamos-lhe a porta encostada, então. Há entradas no terceiro ato que valem a peça.',
    ],
  },
} satisfies Record<string, Own>;
