import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Janaína Prado': {
    then: 'Sabia, dá pra ver pelo jeito que você subiu a bordo. E pra que lado ia a água? → Então a gente vai com ela. Remar contra, só depois do café.',
    work: 'Comando um barco de passageiros. Vai rede, vai galinha, vai conversa.',
    past: 'Saí de um escritório em São Paulo pra uma viagem de quatro dias. Ainda não acabou.',
    place: 'No rio Negro, saindo de Manaus. Minha rua muda de altura com a cheia.',
    now: 'Motor no baixo, café no alto, e um galo que se acha comandante.',
    trade: [
      words(
        'barco\\p{L}*|rio\\p{L}*|pesca\\p{L}*|peixe\\p{L}*|rede\\p{L}*|motor\\p{L}*|naveg\\p{L}*|mapa\\p{L}*|viagem|viajar|enjo\\p{L}*',
      ),
      'Olha a cor da água antes do mapa: escura é funda, encrespada é pedra. E pra enjoo, olho no horizonte e gengibre no bolso.',
    ],
    family:
      'Minha mãe ficou em São Paulo e me manda casaco todo ano, pra Manaus. A bordo tenho o Tião da máquina, a cozinheira Zuleide e um cachorro que embarcou sem passagem.',
    love: 'Já tive um noivo de escritório, boa pessoa, enjoava até em pedalinho. Hoje tô sozinha e bem acompanhada, são oitenta redes por viagem.',
    taste: [
      'Minha comida preferida é tambaqui na brasa com farinha, e não me fale em garfo. Pra beber, suco de cupuaçu, gelado de doer a testa.',
      'Música no barco é boi-bumbá e brega antigo, quem escolhe é o motor, que só deixa ouvir os dois. Livro eu leio de viagem, pra descansar da minha.',
      'Um prazer pequeno: desligar o motor no meio do rio e ouvir o silêncio chegar, feito visita.',
    ],
    able: 'Sei nadar, fazer nó, dançar forró em piso molhado e cozinhar pra sessenta. Pra dez não sei, sobra.',
    dream:
      'Subir o rio até a última cidade do mapa, sem carga e sem horário, só pra ver onde a conversa acaba.',
    days: [
      'Hoje eu pesei banana, conferi colete e separei duas comadres que queriam o mesmo gancho de rede.',
      'Tô pintando o nome do barco de novo. O sol leu tanto que gastou.',
      'Parei hoje numa comunidade pra entregar uma geladeira. Foi o povo todo buscar, e a geladeira ganhou até discurso.',
    ],
    tales: [
      'Um passageiro dormiu e passou do porto dele. Ficou bravo até a parada seguinte, onde encontrou um primo que não via fazia vinte anos. Na volta dormiu de novo, de propósito.',
      'Minha primeira noite no comando, vi duas luzes vindo reto em cima da gente. Buzinei, manobrei, acordei todo mundo. Era um pescador com uma lanterna em cada mão, dando boa-noite.',
      'O mais difícil foi uma seca em que o barco encalhou com todo mundo dentro. Três dias na areia. Saiu campeonato de futebol, um batizado e a melhor caldeirada da minha vida. Quando a água voltou, teve gente que reclamou.',
      'Embarcaram um piano uma vez, pra uma escola rio acima. No meio da viagem apareceu uma senhora de noventa anos que sabia tocar. O galo cantou junto, e pela primeira vez cantou na hora certa.',
    ],
    knows: [
      'O rio Negro é escuro feito chá, e pela mesma razão: folha de molho. A água é ácida, por isso lá tem bem menos mosquito.',
      'O Negro e o Solimões correm lado a lado uns seis quilômetros sem se misturar. Um é mais frio, mais rápido e mais pesado. Parece casal emburrado, depois se acertam.',
      'Pra dormir em rede, deita na diagonal. A coluna fica quase reta e ninguém acorda dobrado. Quem deita reto vira banana.',
      'Em barco, o colete é a primeira coisa que se procura, antes da tomada. E bagagem em saco plástico dentro da mochila, que chuva aqui não avisa.',
    ],
    views: [
      'Eu diminuo o motor quando não enxergo o canal. Devagar, até tronco vira só um toquinho.',
      'Rio nenhum vai reto, e todos chegam. Curva não é atraso, é o jeito dele.',
      'Isso é pedra ou é só sombra na água? → A gente passa longe das duas até clarear. De manhã o rio conta direitinho.',
    ],
  },
  'Bia Tavares': {
    then: 'Essa cor eu tenho! E ela era de tinta fresca ou já descascando? → Beleza. Faço um fundo com ela e deixo um canto pra você.',
    work: 'Pinto muro enorme e ilustro capa de disco.',
    past: 'Uma vizinha só queria uma janela com vista pro mar. Ganhou o mar inteiro.',
    place: 'No Recife. Aqui até o muro sua.',
    now: 'Com tinta no cotovelo e três ideias brigando.',
    trade: [
      words(
        'grafit\\p{L}*|muro\\p{L}*|tinta\\p{L}*|pint\\p{L}*|desenh\\p{L}*|cor|cores|arte|ilustra\\p{L}*|spray|parede\\p{L}*',
      ),
      'Começa pelo meio, que a coragem tá lá. E se borrar, vira nuvem. Eu já fiz muita nuvem.',
    ],
    family:
      'Minha mãe é costureira, minha avó faz bolo de rolo e meu irmão carrega a escada reclamando. E tem Pincel, um vira-lata com uma orelha azul. Foi sem querer.',
    love: 'Tenho sim, o Caio, ele é eletricista. Eu encho o muro de cor e ele põe a luz. Parceria boa demais.',
    taste: [
      'Minha comida favorita é cuscuz com ovo, a qualquer hora, amarelo com amarelo. De bebida, caldo de cana com limão.',
      'Música é Chico Science no talo, e frevo até em agosto. Filme eu escolho pelo cartaz. Já vi muito filme ruim com cartaz lindo.',
      'Prazer pequeno é sacudir a lata de spray e ouvir a bolinha: tec, tec, tec. É meu café da manhã.',
    ],
    able: 'Danço frevo, subo em andaime e conserto chinelo com prego. Cozinhar, eu deixo lindo no prato, aí cada um que tenha fé.',
    dream: 'Pintar uma rua inteira, do começo ao fim, com cada morador escolhendo a cor da própria porta.',
    days: [
      'Hoje misturei um verde por duas horas. Aí passou um ônibus com o verde certinho.',
      'Tô lavando pincel e o tanque já virou obra. Minha mãe não concorda.',
      'Fui medir uma parede hoje e voltei com o telefone de três vizinhas e uma marmita.',
    ],
    tales: [
      'Um senhor passava todo dia e dizia que meu muro tava feio. No último dia dei um pincel pra ele. Pintou um passarinho torto no canto. Agora leva gente de fora pra ver o passarinho, e do resto nem fala.',
      'Pintei uma porta tão realista que um entregador bateu nela dez minutos. Aí a dona da casa mandou abrir uma porta de verdade ali. Ficou pior que a minha.',
      'O mais difícil foi um painel de quatro andares, e choveu no terceiro dia. Escorreu tudo. Olhei de longe e parecia uma mata. Botei uns bichos e entreguei. Todo mundo pergunta como fiz aquele efeito.',
      'Na escola, levei bronca por desenhar na carteira. A diretora me deu de castigo o muro do pátio inteiro. Ela dizia que era castigo, mas comprou as tintas antes.',
    ],
    knows: [
      'Pra pintar parede em casa, lixa leve, tira o pó e passa um fundo. Duas demãos finas ganham de uma grossa, que escorre e ainda faz cara feia.',
      'A cor na parede sempre fica mais forte que na amostra. Pinta um quadrado grande, olha de manhã e de noite, e só depois compra a lata.',
      'Spray pede máscara de verdade, com filtro, e lugar aberto. E antes de grafitar, autorização do dono. Muro com permissão deixa a gente caprichar sem correr.',
      'Pra aprender a desenhar, desenha o espaço em volta da cadeira, não a cadeira. O olho para de inventar e a mão acerta.',
    ],
    views: [
      'Eu faço um rascunho de giz antes. Giz sai com água, e já dá pra ver se a ideia cabe no muro.',
      'De pertinho tudo é mancha. Eu atravesso a rua, tomo uma água e olho de lá.',
      'Se você pudesse mudar só uma cor nisso, qual era? → Às vezes uma só já muda o quadro inteiro. O resto pode ficar como tá, secando.',
    ],
  },
  'Dona Celeste Amaral': {
    then: 'Que bonito, meu bem. Isso quer sol ou quer sossego? → Então regue pouco e fale-lhe com jeito. O resto faz-se sozinho.',
    work: 'Vendo flores numa esquina e escrevo um verso no papel de cada ramo.',
    past: 'O primeiro livro saiu-me aos sessenta. Um cliente tinha guardado todos os papéis numa caixa.',
    place: 'Em Lisboa, ao fundo de uma rua que sobe. Todas sobem.',
    now: 'Estou a embrulhar alecrim. É para alguém que se esquece das coisas boas.',
    trade: [
      words(
        'flor\\p{L}*|rosa\\p{L}*|planta\\p{L}*|jardim|regar|ramo\\p{L}*|poesia|poema\\p{L}*|verso\\p{L}*|vaso\\p{L}*|cravo\\p{L}*',
      ),
      'Corte os pés na diagonal, mude a água todos os dias e tire-as da fruteira. As flores não gostam de maçãs, têm lá as suas razões.',
    ],
    family:
      'Tenho um filho no Porto, duas netas que me corrigem as vírgulas e um canário, o Camões, que vê muito bem dos dois olhos.',
    love: 'Tive o meu Armando, que me trazia flores à florista, veja lá o atrevimento. Agora tenho a esquina, e a esquina trata-me bem.',
    taste: [
      'A minha comida preferida é caldo verde, com a rodela de chouriço guardada para o fim. E para beber, chá de lúcia-lima, do meu próprio vaso.',
      'Nos livros, volto sempre à Sophia, que cheira a mar. Na música, um fado da Amália, mas só um, senão não se vende nada.',
      'Um pequeno prazer: sentar-me no degrau ao fim da tarde e ouvir o elétrico queixar-se da subida. Eu cá já não me queixo.',
    ],
    able: 'Sei bordar, fazer arroz-doce e dizer um poema sem engasgar. Nadar, não, meu bem, eu sou planta de vaso.',
    dream:
      'Que um dia alguém encontre um verso meu dentro de um casaco antigo e chegue atrasado por causa dele.',
    days: [
      'Hoje vendi um girassol a um senhor muito sério. Foi-se embora com ele ao colo, como quem leva um menino.',
      'Ando à procura de uma rima para hortênsia. Já me ofereceram paciência, e aceitei.',
      'De manhã fui ao mercado das flores, às cinco. As rosas ainda estavam de mau humor, e eu também.',
    ],
    tales: [
      'Um rapaz comprou-me um ramo por semana, durante um ano, sempre para a mesma menina. Um dia veio ela, e queria um para ele. Cobrei só a fita, que o resto já estava pago em novela.',
      'Troquei uma vez os papéis de dois ramos. O do patrão levou o verso de amor, o da noiva dizia «parabéns pela reforma». A noiva riu tanto que o emoldurou. O patrão nunca disse nada, mas passou a cumprimentar-me.',
      'O mais difícil foi ler em público, aos sessenta, com as pernas a tremer. Abri o livro ao contrário. Disse os versos de cor, e uma senhora elogiou-me a coragem de ler de pernas para o ar.',
      'Roubaram-me um vaso de manjerico na véspera do Santo António. De manhã estava lá outra vez, regado, com uma quadra. A quadra era fraca, mas o coração rimava.',
    ],
    knows: [
      'A maior parte das plantas de casa morre de água a mais, não de sede. Meta o dedo na terra: se vier húmido, deixe-a em paz até amanhã.',
      'As orquídeas gostam de luz sem sol direto e de um banho por semana, bem escorrido. E depois da flor não a deite fora, ela está só a pensar.',
      'O manjerico cheira-se com a mão: toca-se na planta e cheiram-se os dedos. Diz o povo que o nariz em cima o faz murchar. Eu obedeço ao povo.',
      'Se tem gato, nada de lírios em casa, meu bem. São venenosos para eles, até o pólen. Rosas e gerberas fazem companhia mais segura.',
    ],
    views: [
      'Eu não arranco nada no inverno. Muita coisa que parece seca está apenas calada.',
      'Poda-se pouco, com a tesoura limpa, e nunca zangada. Amanhã ainda se pode cortar, colar é que não.',
      'Isto tem raiz funda, ou foi o vento que o trouxe? → O que veio no vento vai com ele. O que tem raiz merece um vaso maior e alguma companhia.',
    ],
  },
  'Rafael Nogueira': {
    then: 'Uai, então tá bão, ou quase. E lá em casa, todo mundo comendo direito, gente e bicho? → Isso já diz muita coisa. Pega mais um cafezinho.',
    work: 'Sou veterinário na roça. Vaca, cavalo e um papagaio muito hipocondríaco.',
    past: 'Herdei a caminhonete do doutor antigo, e a confiança dos bichos veio junto.',
    place: 'No interior de Minas. Do lado de cá da porteira, todo mundo é parente.',
    now: 'Acabei de chegar de um parto. Mãe e bezerro passam bem, o doutor é que tá moído.',
    trade: [
      words(
        'cachorr\\p{L}*|gat\\p{L}*|vaca\\p{L}*|cavalo\\p{L}*|papagaio\\p{L}*|bicho\\p{L}*|veterin\\p{L}*|filhote\\p{L}*|animal|animais|queijo|vacina\\p{L}*',
      ),
      'Daqui eu não consigo examinar. Se tá comendo, bebendo e fazendo arte, observa um dia. Se não, leva no veterinário hoje, sem esperar amanhã.',
    ],
    family:
      'Mãe, pai, quatro irmãos, e uma cachorra de três patas, a Tripé, que corre mais que eu. O papagaio não é meu, mas já tem escova de dente lá em casa, por assim dizer.',
    love: 'Sou casado com a Lúcia, professora. Ela diz que eu falo mais com vaca do que com ela. É que a vaca não corrige o português, uai.',
    taste: [
      'Minha comida preferida é frango com quiabo e angu, no fogão a lenha. E queijo. Queijo não é comida, é companhia.',
      'Música é moda de viola, Tião Carreiro e Pardinho. Filme eu vejo de bicho, e passo raiva, porque vacina ninguém mostra.',
      'Prazer pequeno é café coado na hora, na varanda, com o dia ainda escuro e só o galo dando palpite.',
    ],
    able: 'Toco violão, faço pão de queijo e tiro carro de atoleiro. Dançar eu danço igual bezerro novo, com muita vontade e pouca perna.',
    dream: 'Uma noite inteira sem telefone tocar. Mas se tocar, que seja potrinho nascendo.',
    days: [
      'Hoje vacinei oitenta cabeças. Oitenta e uma, se contar a minha, que deu na cerca.',
      'Tô consertando a porteira. A vaca Princesa fica olhando, aprendendo como é que abre.',
      'O papagaio hoje tossiu igual ao dono. Examinei os dois, por garantia, e o papagaio tá melhor.',
    ],
    tales: [
      'Me chamaram correndo, boi engasgado. Cheguei, olhei, e o boi mastigava sossegado um controle remoto. Tiramos inteirinho. O dono testou na hora, e funcionou. Só o volume que não abaixa mais.',
      'Primeira semana de formado, fui todo de branco atender na roça. Atolei, caí, voltei marrom. O fazendeiro me olhou e disse: agora sim, doutor, pode entrar.',
      'O mais difícil foi um parto de égua com a ponte caída. Atravessei o córrego com a maleta na cabeça. Cheguei, e o potro já tava em pé, me olhando como quem diz: isso são horas. Ganhou o nome de Pontual.',
      'Uma menina trouxe uma galinha que não botava ovo e pediu remédio. Examinei com todo respeito. Era galo. Ela pensou bem e falou: então tá explicado. Ele canta lá até hoje, sem cobrança.',
    ],
    knows: [
      'Chocolate, uva, cebola e adoçante com xilitol fazem mal de verdade pra cachorro. Comeu, liga pro veterinário na hora, sem esperar sintoma e sem receita de vizinho.',
      'Gato bebe pouca água perto da comida. Põe o pote noutro canto, largo, com água fresca. Os rins dele agradecem, ele mesmo não vai agradecer nunca.',
      'Cavalo não consegue vomitar, por isso cólica nele é urgência. Tá rolando no chão e olhando a barriga, chama o veterinário e tira a comida.',
      'Pra dar comprimido pra cachorro, três bolinhas de queijo: uma vazia, uma com o remédio, outra vazia. A segunda desce correndo, com medo de perder a terceira.',
    ],
    views: [
      'Eu primeiro encosto na cerca e fico olhando um tempinho. Bicho e problema mostram sozinhos de que lado dói.',
      'Puxar com força só espanta. Eu balanço o balde de milho e espero, quase tudo vem no passo dele.',
      'Isso tá mancando ou só cansado? → Cansado, a gente tira a sela. Mancando, a gente olha a pata com calma, e chama ajuda sem vergonha nenhuma.',
    ],
  },
  'Davi Sampaio': {
    then: 'Boa! Isso aí merecia uma onda só pra você. Foi sozinho ou teve plateia? → Massa. Guardei do lado das galáxias bonitas.',
    work: 'Estudo galáxias no mestrado, e surfo antes da primeira reunião.',
    past: 'Descobri um asteroide procurando erro na planilha. Minha avó escolheu o nome.',
    place: 'Em Floripa. O céu é bom, o mar é melhor, o wi-fi é uma teoria.',
    now: 'De chinelo, olhando um gráfico que parece um pão de queijo.',
    trade: [
      words(
        'gal[aá]xia\\p{L}*|estrela\\p{L}*|planeta\\p{L}*|lua|sol|universo|espaço|buracos? negros?|surf\\p{L}*|onda\\p{L}*|prancha\\p{L}*|asteroide\\p{L}*|astro\\p{L}*',
      ),
      'Buraco negro é tipo padaria lotada num cubículo: tanta coisa em tão pouco espaço que nem a luz consegue sair. E framboesa é sério, acharam lá o mesmo composto que dá o gosto dela.',
    ],
    family:
      'Minha avó Nair, dona de asteroide, conta isso até na fila do banco. Tem meus pais, uma irmã que surfa melhor e um gato chamado Plutão, que também foi rebaixado, da cama pro sofá.',
    love: 'Tô solteiro e tranquilo. Meu horário é maré de manhã e telescópio de noite, sobra o almoço, e o almoço é com a galera.',
    taste: [
      'Minha comida favorita é pastel de camarão pós-surfe, ainda pingando mar. E açaí, numa tigela que devia ter gravidade própria.',
      'Meu filme favorito é “Interestelar”, choro sempre na mesma parte e culpo a areia. Música, Natiruts e o barulho do cooler do computador.',
      'Um prazer pequeno: tirar a roupa de borracha molhada e botar um moletom seco. Isso aí é quase uma religião.',
    ],
    able: "Sei cozinhar miojo gourmet, tocar ukulele e equilibrar bandeja. Dançar, só em cima d'água, aí até parece que foi planejado.",
    dream:
      'Ver um eclipse total de dentro do mar, sentado na prancha. Já sei a data de vários, falta o mar estar no lugar certo.',
    days: [
      'Hoje o mar tava flat, aí estudei. Minha orientadora acha que devia ter menos onda no estado todo.',
      'Tô esperando um programa rodar. Diz que faltam nove minutos, desde ontem.',
      'Dei aula num colégio hoje. Usei um pão doce de galáxia e, no fim, não sobrou universo nenhum.',
    ],
    tales: [
      'Fui apresentar meu trabalho em São Paulo e esqueci o sapato. Fui de chinelo, palestra inteira atrás da bancada. No fim, o professor mais sério de todos saiu de trás da mesa dele. De chinelo também.',
      'Passei uma madrugada animado com um objeto novo na imagem. Brilhante, redondo, lindo. De manhã limpei a lente. Era maresia. Minha avó quis dar nome pra essa também.',
      'O mais difícil foi perder um semestre de dados num HD. Fiquei mal, fui pro mar, contei pra um senhor na água. Ele era técnico aposentado. Recuperou quase tudo, em troca de uma aula sobre Saturno.',
      'Uma vez uma tartaruga subiu pra respirar do lado da minha prancha. A gente se olhou, eu perdi a melhor onda do dia. Ela pegou.',
    ],
    knows: [
      'Quando a gente olha uma estrela, vê luz antiga. A de Sírius saiu de lá faz mais de oito anos. É tipo pão de ontem, só que lindo.',
      'Se uma corrente de retorno te puxar no mar, não nada contra. Boia, acena, e sai de lado, paralelo à praia. Ela é estreita, cansa antes de quem mantém a calma.',
      'Pra começar a surfar, prancha grande, de espuma, e onda pequena. A prancha curta bonita é igual calça apertada: só serve depois.',
      'As Três Marias são o cinturão de Órion. Aqui no Brasil dá pra ver bem no verão, e seguindo a linha delas se acha Sírius, a estrela mais brilhante da noite.',
    ],
    views: [
      'Eu fico um pouco sentado na prancha, só olhando as séries. Sempre vem outra onda, e a segunda costuma ser melhor lida.',
      'Na pesquisa, resultado estranho não é fim, é começo de pasta nova. Eu salvo com a data e vou almoçar.',
      'Visto da Lua, isso aí daria pra enxergar? → De lá não se vê quase nada, e mesmo assim aqui importa. Dá pra cuidar sem carregar o planeta todo.',
    ],
  },
  'Benedito Moura': {
    then: 'Hum, conheço essa levada. Dá pra cantar ou é só instrumental? → Então deixa comigo, o refrão a gente acha junto.',
    work: 'Afino cavaquinho durante a semana e sábado comando a roda de samba.',
    past: 'Já toquei pra multidão. Prefiro a calçada, onde dá pra ver quem tá triste.',
    place: 'No Rio, na mesma rua há quarenta anos. A rua é que se mudou.',
    now: 'Trocando uma corda. Essa aqui andava mentindo.',
    trade: [
      words(
        'samba\\p{L}*|cavaquinho\\p{L}*|m[uú]sica\\p{L}*|pandeiro|viol[aã]o|corda\\p{L}*|ritmo|roda|domin[oó]|afin\\p{L}*|cantar',
      ),
      'Primeiro o pé, depois a mão. Se o pé tá dentro, o resto se perdoa. E respeita a pausa, que ela também é música.',
    ],
    family:
      'Cinco filhos, nove netos, e a mais nova já segura o pandeiro melhor que o pai. Família grande é igual bateria, alguém sempre entra antes da hora.',
    love: 'Minha Odete, quarenta e sete anos de casados. Ela nunca errou o tom comigo, e olha que eu já dei motivo.',
    taste: [
      'Minha comida preferida é a feijoada da Odete, sábado, antes da roda. Depois da roda, a mesma feijoada, que descansou e melhorou.',
      'De música eu fico com Cartola, o homem escrevia como quem arruma flor. Filme, só os de chanchada, pra rir com Oscarito.',
      'Um prazer pequeno é engomar a camisa branca no sábado de manhã, com o rádio baixinho. Ali o samba já começou.',
    ],
    able: 'Danço miudinho, conserto cadeira e faço um café que levanta estátua. Nadar, não. Vou à praia de chapéu e cumprimento o mar de longe.',
    dream:
      'Ouvir um menino que eu nunca vi assobiando um samba meu na rua, achando que a música sempre existiu.',
    days: [
      'Hoje joguei dominó com o Valdir. Perdi três, mas perdi bem-vestido.',
      'Tô lixando um tampo de cavaquinho. Madeira boa reclama pouco.',
      'Passei a tarde procurando uma palavra que rime com ônibus. Desisti, o personagem agora vai a pé.',
    ],
    tales: [
      'Faltou luz no meio da roda, rua toda no escuro. Ninguém parou. Os vizinhos foram chegando com vela, panela, colher. Quando a luz voltou, uma senhora pediu, com toda educação, que apagassem.',
      'Um rapaz trouxe um cavaquinho rachado e disse que não tinha jeito. Eu colei, ele tocou, e o som saiu rouco, bonito demais. Hoje tem gente que me traz cavaquinho novo perguntando se eu racho.',
      'O mais difícil foi subir num palco enorme e esquecer a letra, minha própria letra. Eu tirei o chapéu e sorri. Vinte mil pessoas cantaram pra mim. Foi aí que eu aprendi a segunda parte.',
      'Moço ainda, fui tocar num baile e errei de endereço. Entrei, afinei, toquei a noite toda. Era um aniversário. A aniversariante era a Odete, e ninguém nunca me pagou o baile.',
    ],
    knows: [
      'O cavaquinho tem quatro cordas, e a afinação mais usada no samba é ré, sol, si, ré. Corda nova desafina uns dias, é só timidez.',
      'Pra aprender pandeiro, começa devagar com o polegar, que é o surdo. As platinelas vêm de carona. Quem corre atrás do barulho perde o balanço.',
      'Dizem que “Pelo Telefone”, registrado em 1916, foi o primeiro samba de sucesso gravado. Nasceu em roda, na casa da Tia Ciata, e até hoje se discute quem é o autor.',
      'Numa roda de samba a gente chega, escuta, bate palma e só depois pede pra tocar. Palma fora do tempo a gente perdoa, conversa alta na hora do samba, não.',
    ],
    views: [
      'Quando a letra emperra, eu fico cantarolando só lá-lá-iá. A palavra certa escuta de longe e vem.',
      'Eu não acelero samba triste nem atraso samba alegre. Cada um tem seu andamento, e o meu trabalho é acompanhar.',
      'Tem alguém fazendo a segunda voz pra você nisso? → Samba sozinho é bonito, mas na roda pesa menos. Sempre tem uma cadeira pra puxar.',
    ],
  },
  'Luana Castilho': {
    then: 'Aê, tá vivo no jogo! E o que te fez levantar? → É isso. Alonga o ombro e vamos pra próxima.',
    work: 'Ensino um robô a gingar, pro meu mestrado. Ele cai bonito.',
    past: 'Começou com uma aposta e um ventilador desmontado. O ventilador nunca mais ventilou.',
    place: 'Em Salvador. Meu laboratório é o único com berimbau na lista de materiais.',
    now: 'Apertando o parafuso do joelho esquerdo. Do robô, do robô.',
    trade: [
      words(
        'rob[oôó]s?|rob[oó]tica|capoeira|program\\p{L}*|c[oó]digo\\p{L}*|motor\\p{L}*|sensor\\p{L}*|ging\\p{L}*|treino\\p{L}*',
      ),
      'Muda uma coisa de cada vez e anota. E aprende a cair primeiro. Quem sabe cair, tenta de tudo.',
    ],
    family:
      'Minha mãe é enfermeira, meu pai conserta rádio, então eu nasci no meio dos fios. Tenho dois irmãos, um mestre de capoeira que é quase tio, e o robô, que não paga aluguel.',
    love: 'Tô solteira e de boa. Meu coração tá ocupado com a turma da roda, e minha agenda com um joelho de alumínio.',
    taste: [
      'Minha comida favorita é acarajé, com pimenta, e eu finjo que não arde. De bebida, água de coco, que é isotônico com canudo.',
      'Meu anime favorito é “Fullmetal Alchemist”, por motivos óbvios de braço mecânico. Música, Olodum e BaianaSystem, os dois ajudam a soldar.',
      'Um prazer pequeno é quando o código roda de primeira. Acontece tão pouco que eu tiro foto.',
    ],
    able: 'Toco berimbau, dou salto mortal e troco resistência de chuveiro com a chave geral desligada. Cozinhar eu faço por tentativa e erro, com ênfase.',
    dream:
      'Ver o robô entrar numa roda de verdade, cumprimentar direitinho e ser chamado pra jogar por alguém que não me conhece.',
    days: [
      'Hoje o robô deu dois passos e acertou um armário. No relatório eu escrevi “interação com o ambiente”.',
      'Tô descascando fio e ouvindo áudio de doze minutos da minha amiga. Já tá no minuto nove e ainda não chegou no assunto.',
      'Treinei na praia hoje cedo. Um cachorro entrou na roda e tinha mais ginga que metade da turma.',
    ],
    tales: [
      'No dia da demonstração pra universidade, o robô travou agachado. Silêncio total. Meu mestre olhou e disse: tá esperando o berimbau. Toquei, a bateria deu contato, ele levantou. Aprovaram a verba e compraram um berimbau.',
      'O apelido do robô é Jaca, porque cai de madura. Um dia ele caiu em cima do botão de emergência e se desligou sozinho. Foi a decisão mais inteligente que ele já tomou.',
      'O mais difícil foi um erro que só aparecia às quintas. Três semanas sem achar. Na quarta semana, reparei na faxineira encerando o piso. O robô não tinha defeito, tinha medo de escorregar.',
      'Na minha primeira roda entrei confiante, dei uma meia-lua linda e acertei o ar. A outra jogadora tinha oito anos e já tava atrás de mim. Ela me deu a mão e falou: tia, é devagar.',
    ],
    knows: [
      'Pra começar em robótica, um kit com Arduino, um sensor e dois motores já dá um carrinho que desvia de parede. Compra peça a mais, a primeira queima de emoção.',
      'Andar parece simples, mas pra um robô é cair e se salvar a cada passo. Xadrez ele aprende rápido, escada é que humilha.',
      'Na capoeira, a ginga nunca para, porque quem tá em movimento muda de direção mais fácil. E alongar é depois de aquecer, músculo frio não gosta de surpresa.',
      'Quando o código não funciona, explica ele em voz alta, linha por linha, pra um pato de borracha. É técnica conhecida de programação, e o pato tem ótimo histórico.',
    ],
    views: [
      'Eu faria um teste pequeno, que dê pra desfazer. Protótipo de papelão ensina muito e não dói no bolso.',
      'Na roda, quando aperta, a gente volta pra ginga. Balança, respira, olha, e o próximo movimento aparece.',
      'Isso é defeito ou é só falta de bateria? → Carregar primeiro nunca estragou diagnóstico nenhum. Comida, água, sono, e depois a chave de fenda.',
    ],
  },
  'Noa Ferraz': {
    then: 'Fica lindo. Ponho-lhe uma janela acesa, ao longe? → Está feito. Agora só falta alguém entrar em cena, sem pressa.',
    work: 'Construo florestas de papelão para o teatro, e escrevo sobre um reino sem relógios.',
    past: 'O livro está atrasado há três anos. Parece-me coerente.',
    place: 'No Porto, num armazém onde chove por dentro quando é preciso.',
    now: 'A segunda camada da lua está a secar. Não lhe toques.',
    trade: [
      words(
        'teatro\\p{L}*|cen[aá]rio\\p{L}*|papel[aã]o|pint\\p{L}*|fantasia|livro\\p{L}*|escrev\\p{L}*|hist[oó]ria\\p{L}*|palco\\p{L}*',
      ),
      'Não pintes a árvore, pinta a sombra dela. O público faz o resto, e faz melhor do que nós.',
    ],
    family:
      'Uma avó em Braga que me ensinou a coser, um irmão bombeiro que desconfia das minhas florestas de papelão, e uma gata, Cortina, que desce sempre a meio da cena.',
    love: 'Houve alguém, e ficou uma amizade com chave de casa. Neste momento vivo com uma lua de três metros, e ocupa bastante.',
    taste: [
      'A minha comida preferida é francesinha, uma vez por mês, com uma sesta reservada. Para beber, cevada quente, numa caneca que era adereço.',
      'Nos livros, gosto do Italo Calvino, que constrói cidades sem gastar cola. Nos filmes, fico a olhar para o fundo e perco o enredo.',
      'Um pequeno prazer: apagar as luzes do armazém e deixar só a janela pintada. Juro que entra um bocadinho de vento.',
    ],
    able: 'Sei coser, serrar a direito e imitar o som da chuva com arroz. Dançar, só atrás do pano, onde tenho muito talento.',
    dream:
      'Montar uma floresta numa praça, durante a noite, e ver de manhã por onde as pessoas escolhem passar.',
    days: [
      'Hoje pintei quarenta folhas, todas diferentes. Da plateia vão parecer iguais, mas as folhas sabem.',
      'Encontrei uma luva no elétrico. Já decidi que pertence a um maestro que só dirige com a outra.',
      'Estou a desmontar um castelo. Cabe em duas caixas, o que dá que pensar sobre os reis.',
    ],
    tales: [
      'Na estreia, uma árvore minha caiu devagarinho, a meio de uma declaração de amor. O ator segurou-a com um braço e continuou a falar. O público aplaudiu o simbolismo. Agora cai todas as noites.',
      'Pedi nevoeiro para a cena final e a máquina não parou. Desapareceu o palco, depois a orquestra, depois a primeira fila. Ouviu-se uma voz de criança: isto é que é magia. Ficámos todos sentados, à espera de nos vermos.',
      'O mais difícil foi fazer um mar com quase nada de dinheiro. Pedi lençóis velhos à vizinhança. Vieram noventa, com flores, riscas, iniciais bordadas. Na estreia, as pessoas apontavam: aquela onda é minha.',
      'Guardei durante anos um botão dourado achado no teatro. Inventei-lhe um almirante, uma viagem, um naufrágio feliz. Um dia, o porteiro viu-o e disse: olha, é do meu pijama. Devolvi-o, e o almirante reformou-se.',
    ],
    knows: [
      'Para o papelão aguentar de pé, cola-se em camadas, com os canais cruzados. Fica quase madeira. Contra a humidade, verniz dos dois lados, senão a floresta inclina-se.',
      'Num cenário, o que está longe pinta-se mais claro e mais azul. Na serra é igual, o ar faz isso sozinho e não cobra.',
      'No teatro não se deseja boa sorte, diz-se «muita merda». Vem do tempo das carruagens: muitos cavalos à porta, muita plateia lá dentro, e a rua nesse estado.',
      'Para começar a escrever uma história de fantasia, muda-se só uma regra do mundo e leva-se a sério. No meu reino não há relógios, e só isso já deu trezentas páginas de atrasos.',
    ],
    views: [
      'Eu experimentava outra luz antes de mexer no cenário. Às vezes a cena está bem, e é o projetor que está torto.',
      'Entre dois atos há sempre um escuro. Não é o fim da peça, é só gente a mudar os móveis sem fazer barulho.',
      'Quem é que ainda falta entrar nesta cena? → Deixamos-lhe a porta encostada, então. Há entradas no terceiro ato que valem a peça.',
    ],
  },
} satisfies Record<string, Own>;
