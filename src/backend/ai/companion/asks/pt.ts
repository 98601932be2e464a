/*
 * Holds the Portuguese answers a companion character can give to small-talk questions, as plain
 * data with no logic. The table has two branches that share one set of topic keys: `people` gives
 * a named character a single string per topic, while `anybody` gives an array of five
 * interchangeable lines per topic that mention no character by name. Strings under `people` have
 * two parts around " → ", a short reply and then a further detail that builds on it; the `anybody`
 * lines have no arrow. Both imports are type-only, so they vanish at compile time and loading this
 * module pulls in neither of them.
 */
import type { Asks } from '../asks';
import type { people } from '../people/pt';

/**
 * The annotation checks this literal against `Asks`, parameterised by the type of the `people`
 * roster, at compile time only. Wording is unchecked, so keep the single " → " in strings under
 * `people`. Answers of one character lean on each other across topics, so change a fact
 * everywhere: the cavaquinho repairer started at six, sixty-six years ago, making him 72, which
 * fits the seventieth birthday told as past in `feast`. Voices differ too: the flower seller and
 * the set painter use European Portuguese with «» quotes, the others Brazilian with double quotes.
 * Lines in `anybody` must make sense without any character's backstory.
 */
export const asks: Asks<typeof people> = {
  people: {
    'Janaína Prado': {
      meal: 'Jaraqui frito com baião, na beira do fogareiro. Quem come jaraqui não sai mais daqui, dizem, e olha eu. → A Zuleide corta as espinhas bem fininho, aí elas somem na fritura. Comi o primeiro no meu segundo dia de Amazonas, e deu no que deu.',
      rising:
        'Quatro da manhã, antes do galo, pra ele não se achar. Durmo em rede, com um ouvido no motor. → O Almirante canta às quatro e meia, todo ofendido. E se o motor muda de tom, meu pé chega no chão antes de o olho abrir.',
      likes:
        'A hora em que desligam os celulares porque acabou o sinal. Aí o povo se apresenta. → Acontece uma hora depois de Manaus, numa curva. Já saiu dali um casamento e uma sociedade de padaria.',
      hardest:
        'Tronco boiando de noite. E convencer passageiro de que geladeira não é bagagem de mão. → Contra tronco eu ponho gente na proa com farol de mão. Contra geladeira não tem jeito, a última viajou de pé, entre duas redes.',
      began:
        'Doze anos de rio. Comecei descascando batata na cozinha do barco, e a batata me ensinou todas as curvas. → Foram dois anos de cozinha e três de marinheira antes do leme. Seu Raimundo só me deixou guiar quando eu descasquei um saco inteiro sem olhar pra faca.',
      soon: 'Saio com a maré de gente de sexta. Na folga eu amarro a rede, e quem me chamar fala com a rede. → Ela é amarela e fica na popa, do lado da sombra. Só o Clandestino tem licença de subir.',
      feast:
        'No festival de Parintins. Perdi a voz, um brinco e a conta das horas. O brinco voltou, no pé de um desconhecido. → Eu torcia pro Garantido, e o moço era do Caprichoso. Devolveu o brinco sem dizer uma palavra, com todo o respeito.',
      big: 'Vinte e seis metros, dois andares, e manobra feito sofá em escada. Quarenta anos de madeira, e nem uma ruga. → É de itaúba, feito em Novo Airão por um mestre que media tudo no palmo. Pra encostar, eu começo a virar antes de o porto aparecer.',
      many: 'Depende se conta criança de colo e galinha. Eu conto tudo, porque tudo faz barulho. → Rede são oitenta, colete tem cem. O recorde de galinha foi trinta e duas, numa véspera de festa.',
      team: 'O Tião conversa com o motor, a Zuleide manda em mim, e o passageiro dá palpite. Funciona que é uma beleza. → O Tião chama o motor de Antônio e pede tudo com jeitinho. Já a Zuleide tem um sino, e quando ele toca até o galo obedece.',
      regret:
        'Só dos dez anos de ar-condicionado. Eu tinha vindo antes, com menos sapato. → Eu tinha vinte e três pares e um aquecedor escondido embaixo da mesa. Cheguei aqui com uma sandália, e ela ainda presta.',
      fear: 'Elevador. Uma caixa fechada, sem leme, e todo mundo olhando pro número. Prefiro banzeiro de dois metros. → Fiquei presa quarenta minutos entre o onze e o doze, com um moço que assobiava. Desde então, hotel pra mim só no térreo.',
      first:
        'Encostei no porto com tanta força que acordei a cidade. O prefeito veio ver, e ficou pro café. → O amassado da proa eu nunca deixei consertar. O prefeito repetiu o café e me ensinou a encostar de frente pra correnteza.',
      earn: 'Dá pro diesel, pra tripulação e pro peixe. O que sobra eu conto rápido, que é pouco. → O diesel come mais da metade, e de boca aberta. Em mês bom eu pinto o barco, em mês ruim eu pinto só o nome.',
      there:
        'Mormaço, rio liso que nem café, e chuva marcada pras três. O povo acena da beira, até pra quem não conhece. → Tem um menino de canoa que acena sempre no mesmo ponto, com um remo maior que ele. Eu respondo com dois toques de buzina.',
      speaks:
        'Português, um castelhano de fronteira e umas palavras de nheengatu. "Puranga ara" é bom-dia, e abre qualquer porto. → Quem me ensinou foi uma avó de São Gabriel, de rede pra rede. "Kuekatu reté" é muito obrigada, e essa já me rendeu beiju.',
      proud:
        'Uma moça teve neném a bordo, no meio do temporal. Eu segurei o barco, a Zuleide segurou o resto. A menina se chama Janaína. → Nasceu às três da manhã, gritando mais que o motor. Tá com cinco anos e viaja de graça até casar.',
      mishap:
        'Fiz discurso de despedida pros passageiros e zarpei com a corda amarrada. Levamos um pedaço do porto. → Foram duas tábuas e um banco, e um senhor tinha acabado de se levantar dele. Devolvi tudo na volta, com um bolo.',
      misses:
        'Pão na chapa de padaria paulistana, e minha mãe reclamando dele. De noite, no leme, eu ouço as duas coisas. → Era na Mooca, todo sábado, e ela sempre achava que tava queimado. A Zuleide me faz um na chapa do barco, e eu reclamo um pouquinho, pra ficar completo.',
      free: 'Pesco sem pressa e sem isca, que é pra ninguém me interromper. E jogo dominó com o Tião, que rouba. → Ele guarda a sena dentro do boné. Eu sei, ele sabe que eu sei, e o jogo continua faz nove anos.',
      hears:
        'Raízes Caboclas quando o motor deixa, e um Milton Hatoum com a capa inchada de umidade. → É o "Dois Irmãos", que se passa em Manaus. Já desci do barco com ele na mão, só pra procurar a rua.',
      sweet:
        'Banana frita com canela. A Zuleide esconde, eu tenho mapa. → Da última vez tava na panela de pressão, atrás do feijão. Deixei uma, por educação.',
      rich: 'Um motor silencioso, um barco-escola e um professor de dança. O elevador, nem de graça. → O barco-escola ia parar em cada comunidade, com biblioteca no andar de cima. O professor de dança é pro Tião, que pisa em todo mundo.',
      learn:
        'Voar de hidroavião. Ver o rio inteiro de uma vez, pra discutir com ele de igual pra igual. → Já combinei com um piloto de Manaus: um voo por três viagens e um tambaqui. Só falta ele consertar o flutuador.',
      habit:
        'Bato três vezes no casco antes de sair. E canivete no bolso, até em batizado. → Uma vez esqueci, e a hélice pegou uma malhadeira antes da primeira curva. O canivete resolveu, e no domingo cortou o bolo do batizado.',
      start:
        'Perder a pressa, aprender três nós e ouvir quem nasceu na beira. Carteira a Marinha dá, juízo é o rio. → A minha primeira carteira foi de marinheira, com curso na Capitania, em Manaus. E o nó que mais salva é o lais de guia: segura firme e solta fácil.',
      believes:
        'No boto eu não acredito. Mas moço de chapéu em festa, eu peço pra tirar. → Dizem que o chapéu esconde o furo na cabeça, por onde ele respira. Até hoje só achei careca.',
      younger:
        'Menina de apartamento, com barquinho de papel na enxurrada. Meu pai queria advogada. Eu discuto com rebocador, já serve. → Ele veio me visitar uma vez, de sapato social. Pegou no leme dez minutos e passou dois dias contando pra todo mundo.',
      others:
        'Que eu grito até pra pedir segredo. A Zuleide acrescenta que eu choro em despedida, mas isso é o vento. → O último segredo que eu contei, responderam da outra margem. E o tal do vento só bate em mim quando a corda solta.',
      busy: 'Barco cheio, café no fim e o galo com opinião. Canso das pernas, da cabeça não. → Teve fila pra rede, fila pro banheiro e o Almirante cantando pras duas. Agora tô com o pé num balde de água do rio, e passa.',
    },
    'Bia Tavares': {
      meal: 'Macaxeira com charque, em cima da escada, balançando as pernas. Caiu um pedaço no muro e ficou bom. → Era charque torradinho com cebola, da marmita de mainha. O pedaço que caiu virou uma ilha, eu só contornei.',
      rising:
        'Cinco e meia, que o sol do Recife não espera tinta secar. De noite eu apago com a roupa do corpo e um lápis na orelha. → Às dez o muro já queima a mão, aí eu paro e volto às quatro. O Caio é quem tira o lápis, senão eu acordo toda riscada.',
      likes:
        'Quando alguém muda o caminho do trabalho só pra passar na frente. Dá vontade de abraçar o ônibus. → Tem uma enfermeira que desce uma parada antes, só pra ver o mar de dona Lourdes. Ela me contou isso comendo um pão, e eu errei três pinceladas.',
      hardest:
        'Orçamento. O povo acha caro, aí pergunta se eu faço "só um desenhinho" de oito metros. → Agora eu levo uma lata vazia e mostro quanto muro cabe nela. Um já quis me pagar em coxinha, e eu quase fui.',
      began:
        'Risco parede desde os quatro anos. Pagando, faz onze. A primeira parede foi a da sala, e essa eu paguei. → Era um sol feito com o batom novo de mainha. Fiquei sem mesada até o Carnaval, e o sol tá lá até hoje, atrás do sofá.',
      soon: 'Vou pra Olinda subir ladeira e roubar cor de fachada. Levo sanduíche, caderno e nenhuma vergonha. → Minha preferida é uma casa rosa de janela verde, na Rua do Amparo. A dona já me viu tanto ali parada que agora desce com café.',
      feast:
        'Atrás do Galo da Madrugada, de sombrinha e tênis furado. Voltei com glitter que ainda aparece no café. → Combinei de ficar uma hora e cheguei em casa às seis da tarde, carregada pelo Caio. A sombrinha ficou com um guarda, que frevava melhor que eu.',
      big: 'De perto assusta, de longe acolhe. E pesa no bolso, porque tinta boa custa que só. → Um muro de dez metros bebe umas quarenta latas de spray, fora o fundo. Compro tudo no começo do mês e vivo de cuscuz no fim.',
      many: 'Conto pelas manchas na calça. Essa calça aqui já tá no terceiro caderno. → O verde do joelho é da escola, o azul do bolso é de dona Lourdes. Mainha quis botar de molho na água sanitária, e eu escondi a calça.',
      team: 'Meu irmão na escada, a vizinhança na plateia, e sempre um senhor que fiscaliza sem ninguém pedir. → O fiscal de agora é seu Biu, que traz cadeira e guarda-sol. Outro dia avisou que um olho tava torto, e tava mesmo.',
      regret:
        'Das vezes em que pintei bege porque pediram. Bege nunca agradeceu. → Foram dois consultórios e um corredor de prédio. No corredor eu escondi uma formiguinha vermelha no rodapé, e só o porteiro sabe.',
      fear: 'Andaime com vento. Eu canto alto, o andaime canta junto, e aí é que dá medo. → Foi num agosto de ventania, a dez metros do chão, e eu cantei frevo até acabar o refrão. Hoje subo de cinto e desço no primeiro assobio.',
      first:
        'Tremi tanto que a linha reta virou onda. Como era mar, todo mundo elogiou. → Era o muro de dona Lourdes, e eu tinha tomado três cafés. Até hoje me perguntam com que pincel eu fiz aquela onda.',
      earn: 'Tem mês de lagosta e mês de cuscuz. Eu gosto de cuscuz, graças a Deus. → Capa de disco paga o aluguel, muro paga a tinta do próximo muro. Lagosta foi uma só, em janeiro, e eu desenhei antes de comer.',
      there:
        'Um calor de derreter giz, céu azul de exagerado, e gente que chama todo mundo de meu amor. → O moço da água de coco guarda até a sombra pra minha escada. E quando chove são dez minutos, só que cai a água do mês.',
      speaks:
        'Português do Recife, que já são dois, e inglês de letra de música. "Purple rain", por exemplo, e eu já quero pintar. → Aprendi com os discos do meu avô, cantando tudo errado com muita convicção. Um turista me pediu informação, e eu respondi com um refrão.',
      proud:
        'Uma escola que ia ser cinza. Os meninos pintaram comigo, e a frequência subiu. Culpa do jacaré roxo. → O jacaré saiu roxo porque o verde acabou. Um menino que faltava toda sexta virou o responsável pelos dentes, e não faltou mais.',
      mishap:
        'Pintei um muro lindo inteirinho. Era o muro do lado. O dono chegou, olhou, e pediu pra assinar. → O certo era o da oficina, e o mecânico ficou com ciúme. Na semana seguinte pintei o dele, com um fusca de asas.',
      misses:
        'Meu avô, que assobiava enquanto lixava porta. Quando a lixa pega o ritmo, eu paro e escuto. → Era sempre "Vassourinhas", e a porta saía lisinha. Fiquei com o taco de lixa dele, que ainda tem a marca dos dedos.',
      free: 'Danço em ensaio de maracatu, cato azulejo quebrado e tomo banho de mar antes das sete, sem tubarão e sem reunião. → Com os cacos eu faço um mosaico no quintal, já tem um peixe e meio. E o banho é na maré baixa, do lado de dentro dos arrecifes.',
      hears:
        'Nação Zumbi pra muro grande, Lia de Itamaracá pra muro que precisa de carinho. → Muro carente é o de hospital, o de beco, o todo descascado. Boto uma ciranda baixinho, e o pincel já anda de roda.',
      sweet:
        'Bolo de rolo. Eu desenrolo pra conferir se tá inteiro, e aí já não tá. → Minha avó abre a massa fina feito papel e enrola sem respirar. Na goiabada vai um tiquinho de vinho, mas isso é segredo de família.',
      rich: 'Uma casa de tinta com torneira de cada cor, e muro liberado pro bairro inteiro. Ah, e um irmão descansado. → As torneiras iam ficar na calçada, na altura das crianças. E meu irmão ia ganhar um carrinho só pra escada.',
      learn:
        'Cerâmica. Quero errar em três dimensões. → Já fiz uma xícara, e ela ficou de pé quase um minuto. Hoje mora no quintal, com uma lagartixa dentro.',
      habit:
        'Cheiro a tinta antes de abrir, feito vinho. E ando com giz no bolso, vai que aparece uma parede triste. → Outro dia foi numa parada de ônibus, e eu deixei um guarda-chuva sorrindo. Choveu de noite e levou, como tem que ser.',
      start:
        'Giz, um pedaço de parede permitido e amigo que segure a escada. O estilo chega depois, sujo e atrasado. → Eu treinei no muro do quintal da minha avó, dois metros por um. Pintei ele onze vezes, e as galinhas assistiram a todas.',
      believes:
        'Acredito em sinal. Teve dia que três fuscas amarelos passaram seguidos, e eu refiz o muro todo. → Era um cardume, virou um engarrafamento amarelo no fundo do mar. O dono da parede tinha tido um fusca igualzinho, e aí quem chorou foi ele.',
      younger:
        'Caderno de matemática cheio de sereia. Mainha queria concurso público, e hoje mostra meus muros na repartição. → A professora corrigia a conta e dava nota pra sereia também. Mainha anda com as fotos na bolsa, junto da identidade.',
      others:
        'Que eu sou um furacão com biscoito na bolsa. Caio diz que eu falo dormindo, e só nome de cor. → O biscoito é de maisena, e Pincel sabe em que bolso tá. Na semana passada eu sentei na cama, falei "turquesa" e deitei de novo.',
      busy: 'Três muros, uma capa e zero pincel limpo. O corpo pede rede, a cabeça pede verde. → A capa é de uma banda de maracatu com guitarra, e o disco nem nome tem ainda. Os pincéis tão de molho, e daqui a pouco eu também.',
    },
    'Dona Celeste Amaral': {
      meal: 'Uma sopinha de nabiças e meia carcaça com queijo. A outra metade ficou para os pardais, que já estavam de guardanapo. → São sete, e o mais gordo já me vem à mão. As nabiças dá-mas a Lurdes da praça, lavadas, que me conhece a preguiça.',
      rising:
        'Às quatro e meia, meu bem, as flores são madrugadoras e não me dão licença. Deito-me com as galinhas e um soneto. → Raramente passo do primeiro terceto. O Camões canta às cinco menos vinte, muito ofendido por eu já estar de avental.',
      likes:
        'A cara de quem vem comprar uma flor só e fica a escolhê-la como se fossem cem. → Houve um menino que trazia uma moeda quente, de tanto a apertar. Levou uma gerbera para a professora e pediu-me que não lhe dobrasse o papel.',
      hardest:
        'As mãos na água fria, em janeiro. E os senhores que pedem um ramo «qualquer» para a mulher. Qualquer, não vendo. → A um deles perguntei de que cor eram os olhos dela, e foi a casa ver. Para o frio tenho uma botija de água quente escondida atrás dos baldes.',
      began:
        'Aos doze anos já fazia ramos com a minha madrinha. São cinquenta e nove anos de esquina, e ainda me pico. → A madrinha chamava-se Piedade e pagava-me em rebuçados. O primeiro espinho foi de uma rosa vermelha, e ainda o tenho num dedal.',
      soon: 'Vou de comboio a Sintra ver as camélias dos outros. Faz bem ter inveja de vez em quando, rejuvenesce. → São as do Parque da Pena, que florescem em pleno inverno, as vaidosas. Trago sempre uma pétala no livro, das que já estavam no chão.',
      feast:
        'No arraial de Alfama, com uma sardinha no pão e um bombeiro que dançava muito bem. Devolvi-o à meia-noite. → Chamava-se Hélder, tinha metade da minha idade e o dobro do meu fôlego. Ficou a dever-me uma marcha.',
      big: 'É coisinha pequena e antiga, como eu, e pesa mais do que parece. Também como eu. → Já vinha da minha madrinha, e antes dela de outra senhora. Tem uma tábua que range, e é por ela que sei quem chega.',
      many: 'Contei até à primavera passada. Depois floriu tudo ao mesmo tempo e perdi-me, muito contente. → Ia em duzentos e tal quando rebentaram as frésias. O caderno ficou aberto nessa página, com uma pétala a marcar.',
      team: 'Sozinha, com o canário a mandar. Os fregueses são fiéis, um até me traz café e fica a dever a conversa. → É o senhor Baptista, reformado dos correios, que traz a bica tapada com o pires. Já me deve umas trinta, e vai pagando aos poucos.',
      regret:
        'De um poema que queimei por vergonha. Ainda hoje lhe procuro o terceiro verso. → Era sobre o meu Armando, de farda, à chuva. Já lhe escrevi uns vinte, e nenhum tem o cheiro do primeiro.',
      fear: 'Das escadas molhadas, e de me esquecer das palavras. Por isso escrevo-as em papel e seguro-me ao corrimão. → São nove degraus até à minha porta, e o quinto é traiçoeiro. A última que me fugiu foi «alguidar», e apareceu à noite, na cozinha.',
      first:
        'Vendi seis cravos murchos a um santo homem. Voltou no dia seguinte e pediu dos mesmos, para me dar coragem. → Eu tinha doze anos e uma tesoura maior do que a mão. Foi meu freguês quarenta anos, e acabou por os preferir frescos.',
      earn: 'Ninguém enriquece com malmequeres. Mas há sempre sopa, e quem tem sopa e rimas não é pobre. → O livro deu-me para um casaco de inverno e um toldo novo. No Dia da Mãe vende-se por um mês, e guardo para os magros.',
      there:
        'Sol de lado, um ventinho do Tejo e roupa a dançar nas janelas. As pessoas queixam-se da subida e param para conversar. → A meio da rua há um banco, posto ali para se fingir que se admira a vista. Já lá começaram dois namoros e uma zanga por causa de um estendal.',
      speaks:
        'O português, o francês das senhoras de antigamente e o inglês dos turistas. «Beautiful, five euros», digo eu, e é verdade. → Aos franceses digo o preço quase a cantar, e ninguém se zanga. Um senhor japonês fez-me uma vénia, e eu devolvi-lha com um malmequer.',
      proud:
        'Um rapaz pediu a namorada em casamento com um verso meu. Disse-o mal, coitadinho, e ela aceitou na mesma. → Foi no miradouro da Graça, e o rapaz trocou «mar» por «mãe». Mandaram-me uma fatia do bolo, embrulhada num guardanapo.',
      mishap:
        'Reguei durante um mês, com todo o carinho, uma planta de plástico. Estava bonita, a malandra. → Era um feto, presente da minha nora, que nunca teve coragem de me avisar. Continua à janela, e ao domingo limpo-lhe o pó.',
      misses:
        'Do meu Armando, às seis da tarde, que era a hora dele. Ponho duas chávenas e bebo as duas. → A dele leva dois torrões de açúcar, e é a que me sabe melhor. Há nove anos que o 28 passa sem ele.',
      free: 'Bordo, cuido dos meus vasos e sento-me à janela. É um desporto de resistência, meu bem. → Dali conto os estendais e sei quem faz anos. Já bordei uma toalha inteira só com as conversas da rua.',
      hears:
        'Carlos do Carmo na telefonia, baixinho. E Eugénio de Andrade à cabeceira, que cabe entre os óculos e o chá. → O Eugénio tem a lombada colada com fita dos ramos. Adormeço quase sempre na mesma página, e é das mais bonitas.',
      sweet:
        'Pastéis de nata, com canela. Digo que é para as netas, e as netas estão longe. → Compro quatro, por causa da caixa. A Matilde pergunta-me ao telefone a que lhe soube o terceiro.',
      rich: 'Comprava o prédio da esquina para ninguém ser posto na rua. E um elevador, meu bem, para os meus joelhos. → Vivem lá onze pessoas e um gato, e quatro são mais velhas do que eu. No rés do chão punha uma sala com livros e uma braseira.',
      learn:
        'A andar de bicicleta. O Armando segurava o selim e largava cedo demais, o otimista. → Foi no Campo Grande, num domingo, e acabei dentro de um canteiro de amores-perfeitos. Ao menos caí em terreno conhecido.',
      habit:
        'Um lápis no cabelo, sempre. Às vezes são três, e eu a procurar um. → Um dia apareceu-me um dentro do bolo de laranja. O senhor da papelaria afia-mos todos, a troco de um malmequer.',
      start:
        'Mãos que não tenham medo de espinhos e ouvidos para quem entra calado. Para experimentar, um vaso de salsa basta. → A salsa quer luz, pouca água e que a cortem muitas vezes. Eu comecei por varrer folhas, e foi a varrer que lhes aprendi os nomes.',
      believes:
        'Acredito em Santo António, que me encontra tudo, menos os óculos. Nos fantasmas não, mas deixo-lhes a luz acesa. → Os óculos aparecem quase sempre na caixa do pão. E a luz é a do corredor, que assim também eu não tropeço.',
      younger:
        'Franzina e respondona. A minha mãe queria-me modista. Eu cosia a direito e pensava às voltas. → Ela tinha a máquina junto à janela, e eu bordava palavras por dentro das bainhas. Uma senhora foi à missa com «andorinha» escrito na saia.',
      others:
        'Que sou um doce. Depois tentam enganar-me no troco, e mudam de opinião. → O último deu-me uma moeda de outro país e um grande sorriso. Devolvi-lhe as duas coisas e fiquei com o ramo.',
      busy: 'Hoje a esquina não parou, e os meus pés que o digam. Mas para dois dedos de conversa há sempre banco. → Foram rosas de manhã, crisântemos à tarde e um casamento pelo meio. Logo à noite espera-me uma bacia com sal e alfazema.',
    },
    'Rafael Nogueira': {
      meal: 'Tutu com couve e torresmo, na casa de um cliente. Na roça, consulta sem almoço é desfeita. → Dona Zilda põe o prato na mesa e só depois pergunta da vaca. O torresmo estalava tanto que a Tripé latiu pra ele.',
      rising:
        'Quatro e meia, com o galo ou com o telefone. Durmo cedo, e durmo bem, até alguma vaca resolver o contrário. → O telefone dorme dentro de uma panela, pra tocar mais alto. A Lúcia atende de olho fechado e já pergunta se é vaca ou égua.',
      likes:
        'Bicho que chegou carregado e vai embora andando. Nem olha pra trás, e eu acho isso bonito demais. → Teve um burrinho que chegou deitado na carroça, com o dono puxando. Na volta o burrinho foi a pé, e o dono foi deitado.',
      hardest:
        'Quando não tem mais o que fazer pelo bicho e eu preciso contar pro dono. Aí a gente senta, e eu não tenho pressa. → Levo uma garrafa de café e desligo o telefone. Teve um senhor que só quis me contar do dia em que o cavalo chegou, trinta anos antes, e eu ouvi tudo.',
      began:
        'Quinze anos de formado. Mas com oito eu já enfaixava as galinhas da minha avó, e elas não tinham nada. → Eu rasgava um lençol velho, e elas andavam pelo terreiro feito múmia. Minha avó dava alta pra todas na hora do milho.',
      soon: 'Se ninguém parir, vou pescar com meu pai. Se parir, meu pai pesca e eu levo notícia. → O poço bom fica embaixo de uma ingazeira, e meu pai jura que tem um dourado lá. O peixe já tem nome, idade e três fugas.',
      feast:
        'Na festa de São João da paróquia. Dancei quadrilha, pisei na noiva, e a noiva era o padeiro. → Ele entrou de noiva porque perdeu uma aposta, com véu de cortina. O pé dele sarou antes da minha vergonha.',
      big: 'Uai, é grandinho, é velho, e pesa igual boi deitado. Mas nunca me deixou na mão, só no barro. → Já passou dos quatrocentos mil quilômetros, quase todos de terra. Quando atola, vem o trator do Zé Bento, que cobra em prosa.',
      many: 'Ih, perdi a conta na porteira. Elas não param quietas, e eu fico com dó de começar de novo. → Da última vez cheguei em cento e quarenta e três, aí a Princesa deu a volta e entrou na fila de novo. Acho que é de propósito.',
      team: 'Eu, a Tripé no banco do lado, e o dono do bicho segurando a lanterna e passando mal. → O último foi o seu Tonico, um homem desse tamanho, que caiu sentado no feno. A Tripé lambeu a cara dele até voltar.',
      regret:
        'De não ter perguntado mais coisa pro doutor antigo. Ele sabia tudo, e eu tinha vergonha. → Ele sabia a idade de um cavalo só pelo passo, e eu fingia que também tava vendo. O caderno dele ficou comigo, numa letra que nem ele lia.',
      fear: 'De ganso. Touro avisa, cavalo avisa. Ganso já acorda decidido. → O pior é o da dona Zilda e se chama Delegado. Já passei quarenta minutos em cima da caminhonete, esperando ele almoçar.',
      first:
        'A vaca deitou em cima da minha maleta e não levantou. Atendi o resto do dia com um canivete e boa vontade. → Era a Princesa, e dentro tinha o meu pão com queijo. Ele saiu de lá da grossura de uma carta.',
      earn: 'Dá pra viver. Metade paga em dinheiro, metade em queijo, e eu nunca reclamei da segunda metade. → O recorde foi numa cesariana de vaca: três queijos, um leitão e um pote de figo em calda. A Lúcia anota tudo no caderno, na coluna certa.',
      there:
        'Neblina no pasto, cheiro de capim molhado e morro até cansar a vista. O povo aqui oferece café antes do nome. → Lá pelas nove levanta tudo, e aí aparece a serra inteira. E o café vem com broa, senão a visita não valeu.',
      speaks:
        'Português, mineirês e um pouco de vaca. "Ôôô, mansinha" resolve quase tudo, até reunião. → Numa reunião da cooperativa escapou pro presidente, sem querer. Ele baixou a voz na mesma hora.',
      proud:
        'Um cavalo que todo mundo já tinha desenganado. Três noites no paiol com ele. Hoje ele puxa a charrete da festa. → Ele chama Teimoso, e era cólica da brava. Na terceira madrugada roubou o meu pão, aí eu soube que ia dar certo.',
      mishap:
        'Vacinei o peão no lugar do bezerro. Passou bem, e desde então nunca mais teve carrapato. → Foi o Nivaldo, que segurou o bezerro com muito capricho e o braço na frente. Levei ele no posto por garantia, e a enfermeira ainda ri quando me vê.',
      misses:
        'Do doutor antigo, que buzinava na minha porteira às cinco. Às vezes eu buzino sozinho, pra lembrar. → Eram dois toques curtos e um comprido, queria dizer que tinha café na garrafa. Agora quem responde é o galo do vizinho.',
      free: 'Violão na varanda, pescaria sem peixe e futebol de domingo, onde eu sou o gramado. → O time é o União da Porteira, e eu fico na zaga. Já teve jogo parado porque a Princesa entrou em campo e ninguém teve coragem de marcar.',
      hears:
        'Almir Sater na caminhonete, que só pega uma estação. E Guimarães Rosa, devagarinho, duas páginas e um café. → A estação é de Passos, e no meio da música entra o preço da arroba. No livro eu tô no mesmo conto desde a Páscoa, e sem pressa de chegar.',
      sweet:
        'Doce de leite no tacho, ainda quente. Já queimei a língua, e voltei pra conferir se era verdade. → É da dona Zilda, quatro horas mexendo com uma colher do meu tamanho. Ela guarda o fundo do tacho pra mim, e eu finjo surpresa.',
      rich: 'Uma clínica com raio-X pra cavalo e uma ponte nova no córrego. E pra Lúcia, um marido com horário. → O raio-X mais perto fica a cem quilômetros, e cavalo mancando não gosta de curva. A ponte eu já desenhei, no verso de uma receita.',
      learn:
        'Tocar sanfona. O papagaio já aprendeu a reclamar antes mesmo de eu comprar. → Tem uma vermelha na loja do seu Nico, faltando um botão. Toda semana eu passo lá e pergunto por ela, feito parente.',
      habit:
        'Tiro o chapéu pra entrar no curral. E sempre tem milho no bolso, minha mulher acha na máquina. → Touro não gosta de aba balançando em cima dele, foi o doutor Anselmo que me avisou. E o milho já brotou uma vez, numa calça esquecida no varal.',
      start:
        'Gostar de bicho e não ter nojo de barro. Depois vem muito estudo. Pra experimentar, ajuda num sítio uma semana. → Fiz cinco anos em Lavras, e na primeira aula prática desmaiou o aluno mais valente. Era eu.',
      believes:
        'Creio em Deus, e em benzedeira um pouquinho. Eu dou o remédio, ela benze, e o bicho não conta qual foi. → É a dona Geralda, com um ramo de arruda e um dedo de prosa. A mula do padre fez os dois tratamentos e tá uma beleza.',
      younger:
        'Chegava na escola com bicho no bolso. Meu pai queria que eu cuidasse da venda. A venda tinha gato, foi por aí. → Era lagartixa, pintinho, e uma vez um tatu-bola dentro do estojo. A gata da venda se chamava Fiado, e foi ela que me ensinou a levar arranhão.',
      others:
        'Que eu sou bom moço, só que sumido. Isso aí eu fico sem graça. Ó, o queijo da serra tá uma coisa. → Tá com vinte e dois dias de cura, amarelinho, gruda um tiquinho no dente. Tem um pedaço embrulhado no pano, esperando visita.',
      busy: 'Dia de muita estrada e pouca cadeira. Tô moído, mas encostado na cerca eu ainda converso. → Foram cento e oitenta quilômetros, duas vacas e um papagaio. A Tripé já apagou no banco, com o meu chapéu de travesseiro.',
    },
    'Davi Sampaio': {
      meal: 'Pão com ovo, duas vezes. A segunda foi pra confirmar o resultado da primeira. → O pão é da padaria do seu Lico, sai às seis e queima a mão. A gema tem que ficar mole, senão já é outro experimento.',
      rising:
        'Cinco e meia se tem onda, meio-dia se teve telescópio. Se teve os dois, eu durmo na reunião, de olho aberto. → Aprendi com o Plutão, que faz igualzinho. Só me pegaram no dia em que eu concordei com uma pergunta que era pra outra pessoa.',
      likes:
        'Abrir uma imagem nova e ser o primeiro a ver aquele pedacinho de céu. Dá vontade de bater na porta. → A última levou onze noites pra juntar luz suficiente. Era um monte de estrela velhinha e, bem no meio, o risco de um satélite.',
      hardest:
        'Escrever a dissertação. O universo tem treze bilhões de anos, e o prazo é março. → Tenho três capítulos e uma introdução que já recomeçou sete vezes. Os agradecimentos minha avó se ofereceu pra escrever, e já entregou.',
      began:
        'Minha avó me deu uma luneta aos nove, pra eu parar de subir no telhado. Passei a subir com a luneta. → Na primeira noite eu vi as crateras da Lua e gritei tanto que acordei a rua. Vieram me buscar com escada, e o vizinho ficou lá em cima pra olhar.',
      soon: 'Se entrar ondulação sul, eu sumo. Se não entrar, eu sumo igual, mas com o notebook. → Essa entra boa na Joaquina, e eu acordo só pelo barulho. Aviso o pessoal com uma foto do chinelo na areia.',
      feast:
        'Luau na Joaquina, com violão e marshmallow. Dancei até o sol nascer e expliquei o sol pra todo mundo, ninguém tinha pedido. → Usei o marshmallow de Sol e uma uva de Terra, fora de escala. No fim só sobrou um cachorro na plateia, muito interessado no Sol.',
      big: 'Em escala de galáxia, é um farelo. Em escala de kitnet, eu durmo encolhido por causa dele. → Pra entrar em casa foi pela janela, com dois vizinhos e o Plutão de fiscal. Desde então a mesa mora no corredor.',
      many: 'Tipo grão de açúcar em padaria: dá pra estimar, não dá pra contar. E tem erro de cinco pra mais. → Eu conto um quadradinho e multiplico pelo resto, com estrela se faz assim. Minha avó usa o método em salgadinho de festa e acerta mais que eu.',
      team: 'Minha orientadora, três colegas e uma cafeteira com defeito. A cafeteira é quem mais publica. → Ela só funciona com um livro de cálculo em cima da tampa. Nos agradecimentos do último artigo, o nome dela veio antes do meu.',
      regret:
        'De ter vendido minha primeira prancha por um HD. O HD pifou, a prancha tá pegando onda até hoje. → Quem comprou foi o Kauê, que tinha doze anos e hoje surfa melhor que eu. No meu aniversário ele me deixa dar uma volta nela.',
      fear: 'Pedra no fundo, e a pergunta "quando você defende?". Da pedra eu já desviei. → A pedra só aparece na maré baixa, e já tem a quilha da minha irmã de lembrança. Na pergunta, quem insiste é minha tia, todo Natal.',
      first:
        'Levei um caldo tão grande que saí do mar com a bermuda ao contrário. Apaixonei na hora. → Eu tinha onze anos, e a onda batia no joelho. Minha irmã riu tanto que caiu também.',
      earn: 'Bolsa de mestrado: dá pra parafina, pro pão e pra metade do aluguel. A outra metade são aulas particulares. → São três alunos de física e um senhor de setenta que quer entender a maré. Ele paga em peixe, e nunca atrasou.',
      there:
        'Vento sul, céu lavado e um cachorro tomando conta da praia. O pessoal aqui marca às oito e chega com o nascer da Lua. → O cachorro é o Boia, que não é de ninguém e late quando alguém vai fundo demais. E o vento sul dura uns três dias e leva até chinelo.',
      speaks:
        'Português, inglês de artigo científico e um espanhol de verão argentino. "Che, qué ola!", e já fiz três amigos. → Eles me ensinaram a tomar mate, eu ensinei a passar parafina. Todo janeiro voltam com a mesma cuia e a mesma prancha rachada.',
      proud:
        'Fiz uma noite de telescópio pros pescadores. Um senhor viu os anéis de Saturno e tirou o boné. → Era o seu Ari, cinquenta anos se guiando por estrela sem saber o nome delas. Ele ficou vinte minutos ali, e a fila inteira esperou calada.',
      mishap:
        'Projetei na parede do congresso a minha lista de compras. Perguntaram se "papel higiênico, urgente" era sigla. → Eram umas oitenta pessoas, e um colega chutou "Projeto Hidrogênio". Na saída alguém tinha deixado um rolo na minha mochila.',
      misses:
        'Da comida da minha avó na quarta-feira. Ela manda foto do prato, o que é ciência, mas é cruel. → É tainha com pirão, numa panela mais velha que o meu pai. Ela mora em Laguna, a duas horas daqui, e congela um potinho com meu nome.',
      free: 'Mar, skate ruim e filme com a galera. E fotografo o céu da laje, entre os varais. → Minha melhor foto da Via Láctea tem um lençol de elástico no canto. A vizinha pediu uma cópia, por causa do lençol.',
      hears:
        'Armandinho no carro, Sagan na cabeceira. Um me leva pra praia, o outro pra bem mais longe. → É o "Pálido Ponto Azul", com areia em todas as páginas. O carro é da minha irmã, e quem manda no volume também é ela.',
      sweet:
        'Sonho de padaria. O nome já é golpe, né, como é que eu vou dizer não pra um sonho. → O de creme sai às quatro, e eu calculo a rota feito sonda espacial. Uma vez comprei doze pro laboratório, e chegaram nove.',
      rich: 'Um telescópio no espaço com o nome da minha avó. E uma roupa de borracha sem furo, vamos por prioridade. → Ele ia mandar as fotos direto pro celular dela. O furo é no joelho, e a água gelada sempre entra na melhor onda.',
      learn:
        'Voar de asa-delta. É surfe, só que a onda é invisível e não molha o cabelo. → Já subi três vezes até a rampa, só pra olhar. O instrutor me chama de turista de nuvem.',
      habit:
        'Olho pro céu antes de atravessar a rua. Já me avisaram que os carros vêm de lado. → Foi assim que eu vi um meteoro verde, enorme, em cima da faixa de pedestre. O motorista também viu, e ninguém andou no sinal aberto.',
      start:
        'Curiosidade, um lugar escuro e paciência. Um binóculo simples já mostra as luas de Júpiter, sério. → Apoia os cotovelos num muro, senão Júpiter fica sambando. São até quatro pontinhos em fila, e de uma noite pra outra eles trocam de lugar.',
      believes:
        'Em horóscopo não, e minha avó diz que isso é típico do meu signo. → Ela lê o meu todo domingo, por telefone. Eu explico que as constelações saíram do lugar desde que inventaram aquilo, e ela diz que eu também.',
      younger:
        'O menino que perguntava "e antes disso?" até a professora pedir recreio. Meus pais queriam dentista, pelo horário. → Um dia a dona Marli respondeu "antes disso, ninguém sabe". Fui correndo pra casa, achando que era vaga aberta.',
      others:
        'Que eu chego atrasado com areia no pé. E que eu explico tudo com pão. Justo. → Só cheguei na hora uma vez, e foi porque errei o dia. A areia eu devolvo, tem um potinho na porta do laboratório.',
      busy: 'Três programas rodando, um artigo parado e sono de buraco negro: tudo cai dentro. Mas tô de boa. → O artigo empacou numa frase que começa com "portanto". Hoje cochilei em cima do teclado e escrevi duas páginas de letra J.',
    },
    'Benedito Moura': {
      meal: 'Um angu à baiana na barraca do Valdir. Fui perdendo no dominó e ganhando no prato. → Vem com um pingo de pimenta que ele chama de carinho. Quem perde paga, então eu já deixo o dinheiro embaixo da pedra.',
      rising:
        'Seis horas, com o rádio. No sábado, eu durmo quando o último pandeiro deita, e aí já é domingo. → O rádio é de pilha e só pega bem em cima do armário. No domingo a Odete fecha a janela devagarinho, e o mundo espera até as onze.',
      likes:
        'Quando a rua toda canta e eu posso parar de tocar. Fico só segurando o chapéu. → Foi assim num dia de São Jorge, com gente cantando até na fila do pão. O cavaquinho ficou no meu colo, quieto, ouvindo também.',
      hardest:
        'Os dedos, no frio, e gente que grita o pedido no meio do verso. O verso fica ofendido. → Pra mão eu uso água morna e umas luvas sem ponta que a Odete fez. E o último que gritou pediu justamente o samba que eu tava cantando.',
      began:
        'Meu padrinho me botou um tamborim na mão aos seis. Lá se vão sessenta e seis anos, e ele ainda dizia "mais baixo". → Era o padrinho Oscar, sapateiro, que marcava o tempo com o martelo. O tamborim tá pendurado em cima da porta da oficina.',
      soon: 'Sábado tem roda, como sempre. Domingo tem descanso e resto de feijoada, que também é tradição. → Começa às cinco, quando o sol sai da calçada, e acaba quando a dona Neném fecha a janela. No domingo a Odete faz bolinho do que sobrou.',
      feast:
        'Nos meus setenta, fecharam a rua. Dancei com a Odete, com as netas e com o guarda que veio reclamar. → O guarda se chamava Nélio e sambava de botina. O bolo era um cavaquinho, e ninguém queria cortar a primeira corda.',
      big: 'É maneiro, mas tem presença. E tem mais idade que muito doutor, por isso merece respeito. → Veio do meu padrinho, embrulhado em jornal. Já caiu de um trem parado e não perdeu a elegância.',
      many: 'Rapaz, mais do que a memória e menos do que a saudade. A Odete tem o número certo, e cobra. → Ela marca tudo num caderno de capa azul, com a data e o nome de quem chorou. Já tá no sétimo.',
      team: 'Uma roda de velhos teimosos e meninos apressados. Eu fico no meio, dizendo "calma" pros dois. → O mais velho tem oitenta e três e toca reco-reco, o mais novo tem onze e corre. No intervalo os dois dividem o mesmo guaraná.',
      regret:
        'De um samba que vendi barato, moço e com fome. Ouço na rádio e canto junto, fazer o quê. → Foi por um par de sapatos e dois meses de aluguel. Quando o locutor diz o nome do autor, a Odete abaixa o volume.',
      fear: 'De palco alto, que não dá pra ver o rosto do povo. E da Odete quando fica quieta. → A última vez durou três dias, e era um vestido novo que eu não tinha reparado. Reparei com flor e com samba.',
      first:
        'Entrei atrasado no refrão, com vontade de sumir. O mestre piscou e disse: chegou, fica. → Eu tinha onze anos e uma camisa emprestada, com a manga cobrindo a mão. No fim da noite ele me deixou carregar o surdo.',
      earn: 'Samba enche a alma, cavaquinho consertado enche a panela. Entre um e outro, criei cinco filhos. → Um virou professor, outra é enfermeira, e os cinco sabem trocar corda. Teve mês que entrou mais galinha do que dinheiro.',
      there:
        'Um bafo quente, criança de bola, roupa na janela e um vizinho testando o som. Bonito demais, esse pedaço. → O do som é o Jairzinho, que testa com o mesmo bolero há doze anos. E a bola já entrou quatro vezes na oficina, sempre pedindo licença depois.',
      speaks:
        'Português e pandeiro. Em Paris eu disse "bonsoir", perdi o resto, e puxei um samba. Responderam direitinho. → Era uma festa de rua, em junho, e um padeiro marcou o tempo com duas baguetes. A Odete trouxe o farelo num envelope.',
      proud:
        'Ver um menino que eu ensinei na calçada comandar a roda dele. Fui lá, sentei no fundo, e errei a palma de emoção. → É o Wallace, que chegou aqui com nove anos e um balde de plástico. Ele me viu lá atrás, parou tudo e me deixou escolher a próxima.',
      mishap:
        'Sentei no cavaquinho do convidado de honra. O acorde saiu lindo, o último dele. → Tava na cadeira, debaixo de um casaco. Levei três semanas colando, e agora o homem só entra na roda com ele no alto.',
      misses:
        'Do meu compadre Nelsinho do surdo. Tem uma cadeira dele na roda, e ninguém senta, nem visita. → Ele tocava de olho fechado e ria antes da piada. No aniversário dele a gente põe um copo de guaraná ali em cima.',
      free: 'Dominó, rádio de pilha e futebol na televisão com o som baixo. O locutor sou eu. → Narro baixinho, e o juiz apanha mais do que devia. A Odete costura do lado e sabe o placar pelo barulho do meu chinelo.',
      hears:
        'Dona Ivone Lara no café, Paulinho da Viola na janela. Livro, só de letra grande e história curta. → O livro da vez é de crônica, três páginas cada uma, e eu leio com a lupa do conserto. A Dona Ivone eu ouvi de perto uma noite, e passei a semana falando baixo.',
      sweet:
        'Cocada da esquina. O médico falou em moderação, e eu moderei: agora vou a pé. → É da Marlene, branca, queimadinha na beirada. São quatrocentos passos, eu contei pro doutor.',
      rich: 'Instrumento pra toda criança da rua, cadeira boa pros velhos, e uma cozinha nova pra Odete. Pra mim, uma corda de lá. → A cozinha ia ter janela pra roda, pra ela mandar em nós sem largar o fogão. A cadeira dos velhos eu já desenhei, com lugar pro copo.',
      learn:
        'Piano. Tem muita tecla e eu só tenho dois dedos de conversa, mas um dia eu puxo assunto. → Tem um na igreja, desafinado desde o Natal, e o padre me deixa sentar nele às terças. Já sei o começo de uma valsa e o fim de outra.',
      habit:
        'Não saio sem chapéu. Se esqueço, volto, e a rua inteira espera comigo. → É um panamá que foi do meu padrinho, e a fita já foi trocada seis vezes. Um dia ficou no trem e voltou na mão do maquinista.',
      start:
        'Ouvido, humildade e palma da mão. Uma caixa de fósforos já serve pra começar, foi assim com muita gente grande. → Deixa ela pela metade, que cheia não fala, e bate com a ponta dos dedos. O Cyro Monteiro fazia daquilo uma orquestra.',
      believes:
        'Sou de São Jorge, de vela e de bom-dia. E amor à primeira vista existe, o meu começou no endereço errado. → A vela eu acendo do lado do rádio. No vinte e três de abril tem alvorada às cinco da manhã, e eu vou de camisa vermelha.',
      younger:
        'Batucava na carteira até a professora dançar de raiva. Meu pai queria um ferroviário. Fiquei no ritmo do trem. → Era a dona Conceição, que um dia me mandou marcar o ditado no tamborim. A turma inteira parou de errar vírgula.',
      others:
        'Que eu dou conselho demais e troco de menos. No dominó, então, ninguém me elogia. → O último eu dei pro Valdir, sobre guardar a carroça de seis, e ele me ganhou com ela. O troco eu esqueço quando a conversa tá boa.',
      busy: 'Tem fila de cavaquinho doente na oficina. Mas pressa desafina, então eu sento e tomo um café. → O mais grave veio de Niterói, enrolado numa toalha, com o braço solto. A cola só seca amanhã, e o café tá pronto agora.',
    },
    'Luana Castilho': {
      meal: 'Um beiju com queijo entre dois testes. Tinha graxa no dedo, então foi beiju defumado. → Era da moça que fica na porta da faculdade e capricha no coco. O teste seguinte saiu com marca de dedo e resultado bom.',
      rising:
        'Cinco e quinze, treino. Onze da noite eu desligo, se o código deixar. Ele raramente deixa. → O treino é na areia de Amaralina, antes de o sol ficar valente. Meu despertador anda em cima de um carrinho, e eu tenho que correr atrás pra desligar.',
      likes:
        'O segundo antes do robô se mexer. Todo mundo prende a respiração, até quem diz que é só máquina. → Na primeira vez ele mexeu só o dedão. A gente se abraçou como se fosse gol, o porteiro no meio.',
      hardest:
        'Esperar peça que vem de longe. Três semanas por um parafuso, e chega o do tamanho errado. → O certo era de três milímetros, veio de cinco. Meu pai achou um igualzinho dentro de um rádio de 1970.',
      began:
        'Desmontei o liquidificador aos sete. Capoeira eu comecei aos nove, fugindo da bronca do liquidificador. → A bronca durou dois anos, veja bem. Pulei um muro e caí no meio da aula do mestre, que só disse: boa esquiva.',
      soon: 'Roda no Pelourinho, praia com a turma, e prometi não levar a chave de fenda. Vou levar a pequena. → A pequena mora num estojo de óculos. Da última vez ela ressuscitou a caixa de som de uma barraca, e a gente comeu de graça.',
      feast:
        'No Dois de Fevereiro, no Rio Vermelho. Levei flor, dancei o dia todo e perdi um chinelo pro mar. Justo. → Era o pé esquerdo, azul, quase novo. Com a flor eu pedi baixinho uma bateria que dure.',
      big: 'Parece pouca coisa até cair no seu pé. Eu tenho dados sobre isso, e uma unha roxa. → Foi o dedão direito, numa terça, e eu anotei a hora. A unha levou quatro meses pra voltar, tem gráfico.',
      many: 'Tá na planilha, aba três. Só que a aba três tá dando erro, então: muitos. → O último número que eu vi foi trezentos e doze. Depois a célula virou um monte de jogo da velha.',
      team: 'Cinco no laboratório, vinte na roda, e um robô que não colabora em nenhum dos dois. → Na roda tem dentista, pedreiro, duas gêmeas e um padeiro que chega com pão. No laboratório, quem leva o pão sou eu.',
      regret:
        'De não ter feito backup. Só isso. Mas isso dói de noite. → Foram quatro meses de ginga, num notebook que tomou café. Hoje tem uma cópia na casa da minha mãe, dentro da lata de biscoito.',
      fear: 'Cheiro de queimado com tudo desligado. A gente se olha, ninguém fala, e alguém pega o extintor. → Da última vez era um pão esquecido na torradeira do andar de cima. O extintor ganhou até nome, Calmante.',
      first:
        'Apertei o botão, saiu fumaça, e eu gritei "funcionou!". Saiu fumaça do lugar certo, pelo menos. → Era um semáforo de palito de picolé, na feira de ciências. Ganhei menção honrosa e um balde de areia.',
      earn: 'Bolsa curta, criatividade comprida. Dou aula de capoeira pras crianças, e elas me pagam em suor e biscoito. → São dezoito crianças, terça e quinta, no salão da associação do bairro. Biscoito recheado vale dois abraços, tem tabela.',
      there:
        'Sol rachando, brisa boa e tambor em algum lugar, sempre. O povo daqui te chama de minha linda e te atrasa com carinho. → Na minha rua ensaia um bloco que marca às quatro e sai às seis. Já perdi um ônibus porque a moça do caixa quis saber da minha mãe.',
      speaks:
        'Português, inglês e Python. "Konnichiwa" eu aprendi nos animes, junto com vários gritos de ataque. → Um professor japonês veio visitar, e eu soltei um "vou te derrotar" achando que era "seja bem-vindo". Ele riu até a porta.',
      proud:
        'Uma menina da escola pública montou um carrinho comigo e me corrigiu na fiação. Ela tava certa. Quase chorei no multímetro. → É a Tainá, de onze anos, que viu o fio vermelho no lugar do preto. O carrinho dela se chama Trovão e já ganhou do meu.',
      mishap:
        'Programei "esquerda" no lugar de "direita" e o robô foi embora do prédio. O porteiro deu boa-tarde. → Ele atravessou o estacionamento e parou na sombra de uma mangueira. Quando a gente achou, tava com uma folha na cabeça.',
      misses:
        'Da minha avó chamando pra merendar. Agora eu ponho alarme às quatro, com o nome dela, e como qualquer coisa. → Era banana-da-terra cozida com café, e ela gritava meu nome inteiro, com os dois sobrenomes. Hoje o alarme toca e o laboratório todo para.',
      free: 'Capoeira, praia e conserto de ventilador dos outros. É uma dívida antiga com os ventiladores. → Já devolvi vinte e três à vida. O vigésimo quarto ficou girando ao contrário, e a dona preferiu assim.',
      hears:
        'Luedji Luna pra pensar, "Evangelion" pra ficar sem entender. Funciona bem nessa ordem. → Vi o final três vezes e entendi três coisas diferentes. Aí eu ponho "Banho de Folhas" e fica tudo no lugar.',
      sweet:
        'Cocada de forno. Meu controle é em malha aberta: eu começo e ninguém mede. → É da tia da cantina, que corta tudo em quadrado, só que o quadrado dela varia. Abri uma às três, e às três e quatro era só o papel.',
      rich: 'Um laboratório no bairro, aberto até tarde, com ferramenta boa e merenda. E joelhos de titânio, pro robô e pra mim. → Já tenho até o lugar, uma oficina fechada numa ladeira, de portão azul. A merenda ia ser às quatro, com sino.',
      learn:
        'Surfe. Já sei cair de doze jeitos, acho que é metade do curso. → Fui uma vez, com prancha emprestada, e passei mais tempo embaixo do que em cima. O mar joga rápido e não avisa o golpe.',
      habit:
        'Chave de fenda no cabelo e fita isolante na mochila. Já consertei sandália, óculos e um noivado. → A aliança tinha entortado, e ele suava frio na porta do restaurante. Foram dois minutos de alicate com um paninho, e eu fiquei pra sobremesa.',
      start:
        'Vontade de errar rápido e um amigo que ria junto. Tem muito tutorial bom de graça, e sucata também. → Impressora velha é um tesouro, tem motor, eixo e engrenagem de graça. A minha parceira era a Rebeca, que segurava a lanterna e gargalhava.',
      believes:
        'Acredito em teste repetido. E em fita do Bonfim, que eu só tiro quando cair. Não é superstição, é protocolo. → São três nós e três pedidos, e um já aconteceu. A minha é verde e tá por um fio desde agosto.',
      younger:
        'A que perguntava "e se abrir?" e já tinha aberto. Minha mãe queria médica. Eu opero, só que com solda. → Um dia ela me chamou no hospital por causa de um aparelho de pressão parado. Operei na copa, e o paciente passa bem.',
      others:
        'Que eu não paro quieta. Meu mestre diz que eu penso com o pé, e foi elogio, eu conferi. → Foi quando eu resolvi uma conta no meio do jogo. Saí da roda, escrevi na areia e voltei antes do refrão.',
      busy: 'Relatório, treino e um joelho desmontado na mesa. Tô cansada, mas alongando passa. → O relatório tem quarenta páginas, e o joelho, dezessete parafusos. Sobrou um na mesa, e isso nunca é boa notícia.',
    },
    'Noa Ferraz': {
      meal: 'Sopa de abóbora, comida de pé ao lado de uma abóbora de papelão. Olharam-se com algum desconforto. → A de papelão vai ser carruagem, com uma porta que só abre por dentro. A sopa levava gengibre, e acho que foi isso que a magoou.',
      rising:
        'Tarde, e por etapas: primeiro a mão, depois a ideia, depois o resto. De noite, é a lua que se apaga antes de mim. → A ideia costuma chegar pelas onze, com o café. A essa hora a Cortina já tomou dois pequenos-almoços, a contar com o da vizinha.',
      likes:
        'O instante em que acendem a luz e o papelão se esquece de que é papelão. → Acontece quase sempre com o foco âmbar, o que vem da esquerda. Uma noite pousou uma borboleta verdadeira num tronco, e ninguém respirou.',
      hardest:
        'Desmontar. Três meses a crescer uma floresta, e uma tarde para a dobrar. → Guardo uma folha de cada uma, dentro de um livro grande. Já são vinte e seis, e o livro deixou de fechar.',
      began:
        'Fiz um castelo com caixas de sapatos, aos cinco anos, e mudei-me para lá. De certa forma, ainda não saí. → Tinha uma ponte levadiça de atacador e cheirava a pele nova. A minha avó passava-me o lanche pela torre.',
      soon: 'Apanhar um comboio lento, junto ao Douro, e escrever um capítulo entre duas estações. Se o capítulo não vier, fica a janela. → Depois da Régua, a linha vai quase dentro de água. O revisor já conhece a personagem principal e pergunta-me por ela.',
      feast:
        'No São João, com um martelinho de plástico e um balão de papel. O balão subiu, eu fiquei a dançar atrás de uma carrinha. → Foi nas Fontainhas, e a carrinha vendia farturas. Alguém me bateu com um alho-porro, com muita ternura.',
      big: 'Visto da plateia, é imenso. Visto por trás, são três ripas e muita fé. → Uma das ripas foi cabo de vassoura, e nota-se quando há vento. Mesmo assim, já me perguntaram a renda.',
      many: 'No meu reino ninguém conta, e eu trouxe de lá o hábito. Digamos: um bosque pequeno. → Quando é mesmo preciso saber, sigo a Cortina, que dorme debaixo de uma árvore diferente por dia. Este inverno ainda não repetiu.',
      team: 'Um carpinteiro que não fala, uma costureira que fala por dois, e atores que se encostam à tinta fresca. → O carpinteiro é o senhor Abílio, que responde com o martelo. Há um Hamlet com uma mão verde nas costas, e ninguém lhe disse.',
      regret:
        'De ter deitado fora uma porta pintada. Às vezes penso em quem ainda estaria a passar por ela. → Era azul, com uma luz amarela a sair por baixo. Na manhã seguinte fui ao contentor, e já lá não estava.',
      fear: 'Do telefone a tocar no silêncio. O escuro é velho conhecido, fui eu que o pintei muitas vezes. → Numa cena de despedida, era a mãe do ator, a saber se ele já tinha jantado. Ele atendeu, e foi o melhor momento da noite.',
      first:
        'Pintei uma noite tão escura que os atores não se encontraram. A peça era sobre isso, disse a crítica. → Era tinta mate sobre veludo, e até a lua se perdeu. Na segunda noite pus umas estrelas no chão, para saberem onde parar.',
      earn: 'Dá para a renda, para a cola e para um livro por mês. Os castelos, felizmente, são todos de papelão. → No inverno dou oficinas de sombras numa escola, e pagam-me também em desenhos. A cola compro-a em baldes de vinte quilos, é o meu luxo.',
      there:
        'Uma chuva miúda, granito a brilhar e gaivotas com muita opinião. As pessoas resmungam e seguram-nos a porta. → Há uma que me rouba os pincéis e os deixa no telhado do vizinho. E o granito, molhado, fica da cor de um cenário muito caro.',
      speaks:
        'Português, inglês e um pouco da língua do meu reino. «Olumé» quer dizer «chega quando chegares». → Responde-se «olumá», que quer dizer «já cá estava». A minha avó usa as duas ao telefone, com sotaque de Braga.',
      proud:
        'Uma criança deixou um pão junto à minha floresta, para os animais. Não havia animais. Na noite seguinte, pintei um. → Era um texugo, a espreitar atrás do terceiro tronco. A criança voltou com a avó e trouxe manteiga.',
      mishap:
        'Construí um navio lindíssimo, dentro do armazém. Não cabia na porta. Ficou lá a viver, connosco. → Tem sete metros e um mastro que quase toca no teto. Guardamos lá as tintas, e ao almoço há quem enjoe.',
      misses:
        'De uma casa que só existe numa fotografia. Já a construí duas vezes em cartão, e falta-lhe sempre o cheiro. → Tinha uma varanda de ferro e um limoeiro num bidão. A minha avó nasceu lá e diz que cheirava a cera e a figos.',
      free: 'Passeio pelas feiras de velharias e salvo uma chave por semana. Ainda nenhuma abriu nada, mas há tempo. → São trinta e nove, penduradas numa porta sem fechadura. A mais pequena traz uma etiqueta que diz «esta não».',
      hears:
        'Madredeus, enquanto a tinta seca. E leio Ursula Le Guin, uma ilha de cada vez. → Vou em Terramar, onde um dragão me tem atrasado o jantar. E «O Pastor» dura exatamente uma demão de azul.',
      sweet:
        'Cadernos com cheiro a mofo e bolachas de manteiga. Juntos, estragam-se um ao outro, e eu deixo. → O caderno mais antigo tem uma receita de tinta e, na página ao lado, uma declaração de amor. Há uma migalha a fazer de ponto final.',
      rich: 'Comprava um teatro fechado e abria-o só ao crepúsculo. Pagava-se a entrada com uma história. → Conheço um, com as cadeiras tapadas por lençóis e um pombo no camarote. Quem não trouxesse história entrava com um silêncio, desde que fosse bom.',
      learn:
        'A soprar vidro. Fazer uma janela começando pelo ar. → Na Marinha Grande deixaram-me tentar uma vez, e saiu-me uma espécie de pera. Está à janela, e ao fim da tarde acende-se sem ajuda.',
      habit:
        'Apanho luvas perdidas e ponho-as em sítios altos, a acenar. Alguém há de reconhecer a mão. → A do gradeamento da Batalha já a vieram buscar, e deixaram lá um rebuçado. As outras continuam a cumprimentar o elétrico.',
      start:
        'Uma caixa de cartão, uma lanterna e um quarto escuro. O resto é cola, e paciência com a cola. → Recorta-se uma árvore, põe-se a luz atrás, e a parede enche-se de bosque. Quanto mais perto a lanterna, maior a árvore.',
      believes:
        'Acredito que as coisas perdidas sabem o caminho. Os fantasmas do teatro, esses, são muito pontuais nos ensaios. → Há um que tosse sempre antes do segundo ato, na fila G. Deixamos-lhe o assento para baixo.',
      younger:
        'Uma criança à janela, com a sopa fria. Queriam um futuro com gravata. Fiz uma, de papelão, para uma peça. → Era para um banqueiro que se transformava em peixe. O meu pai foi à estreia e pediu para ficar com ela.',
      others:
        'Que falo como quem não quer acordar alguém. O meu irmão diz que é preciso bater à porta duas vezes, e depois soprar. → Habituei-me no armazém, onde um grito faz cair o pó da lua. Como o meu irmão fala por cima das sirenes, em família a média está certa.',
      busy: 'Há uma estreia a chegar e meia floresta por pintar. Mas o relógio ficou no outro reino, por isso temos tempo. → Faltam nove árvores e um pedaço de nevoeiro. O senhor Abílio deixou-me um café em cima do serrote, que é a maneira dele de dizer coragem.',
    },
  },
  anybody: {
    meal: [
      'Feijão de ontem, que hoje já veio com opinião. Repeti, pra ouvir até o fim.',
      'Um misto-quente que era pra ser lanche e acabou promovido.',
      'Cuscuz com o que tinha na geladeira. Tinha coragem e meio tomate.',
      'Comi em pé, na frente do fogão, com a colher de servir. Louça é que não sujou.',
      'Pastel. A feira passou perto demais, não foi culpa de ninguém.',
    ],
    rising: [
      'Levanto quando o vizinho liga o liquidificador. É cedo, e é vitamina de mamão.',
      'Acordo em prestações. Antes do café só saiu a entrada.',
      'Durmo feito pedra, e pedra não gosta que chamem de manhã.',
      'Deito cedo com um plano e levanto tarde com uma desculpa. A desculpa é sempre melhor.',
      'Com o primeiro passarinho. Ele canta, eu reclamo, fica quase um dueto.',
    ],
    likes: [
      'Quando alguém diz "ué, já ficou pronto?". Eu finjo que foi moleza.',
      'A hora do cafezinho, em que se resolve metade do serviço sem querer.',
      'Chegar sem saber o que vem. Quando eu sei o que vem, costuma ser reunião.',
      'Ver a cara de alívio de uma pessoa. Aquilo vale mais que aplauso, e faz menos barulho.',
      'Gosto até do cheiro. Tem gente que não entende, e eu nem explico.',
    ],
    hardest: [
      'O "já que você está aí". Ali começa tudo que não estava combinado.',
      'Segunda-feira depois de feriado. Até a cadeira me olha torto.',
      'Ficar de boca fechada quando eu avisei. E eu avisei.',
      'O corpo pedindo sofá às três da tarde, com toda a educação, e eu fingindo que é engano.',
      'Senha. Tudo hoje em dia tem senha, e nenhuma é a que eu lembro.',
    ],
    began: [
      'Era só pra quebrar um galho. O galho criou raiz.',
      'Faz um bom tempo. Quando comecei, eu ainda lia o manual.',
      'Uma pessoa paciente me ensinou. Saiu de lá menos paciente, e eu sabendo.',
      'Cheguei por engano e me deram um crachá. Achei falta de educação devolver.',
      'Teimosia, no começo. O gosto veio depois, de fininho.',
    ],
    soon: [
      'Botar o pé pra cima e deixar o mundo girar sem mim. Ele que se vire.',
      'Um churrasco, se chamarem. Se não chamarem, eu passo em frente devagar.',
      'Arrumar aquela gaveta. Já digo isso há tanto tempo que ela nem se assusta.',
      'Banho demorado, roupa velha e nenhuma explicação a dar.',
      'Vou ver água: mar, rio ou, no aperto, um balde bem grande.',
    ],
    feast: [
      'Outro dia mesmo. Fui embora três vezes, e voltei por causa do bolo.',
      'Aniversário é parabéns cantado, sorriso parado e aquele momento em que ninguém sabe onde pôr a mão.',
      'Dancei até o DJ pedir arrego. Era um celular num copo, mas pediu.',
      'Começo na cadeira e termino puxando trenzinho. Não sei o que acontece no meio.',
      'Saio pouco, mas quando saio levo pote pra trazer salgadinho.',
    ],
    big: [
      'Cabe onde precisa, com jeitinho e duas pessoas empurrando.',
      'Na foto parece mais. Ao vivo faz mais barulho.',
      'É daquele tamanho que o povo diz "nossa" e depois pergunta quanto foi. Eu mudo de assunto.',
      'Já tem uns bons anos de uso, e anda reclamando nas mesmas horas que eu.',
      'Grande pra limpar, pequeno pra exibir. Sempre é assim.',
    ],
    many: [
      'Pergunta difícil. Toda vez que eu conto aparece mais um, rindo.',
      'Mais do que eu admito na frente de visita.',
      'Dá pra encher a mão, o bolso e a paciência de quem mora perto.',
      'O número exato está num papelzinho. O papelzinho está com Deus.',
      'Olha, uma porção bem servida, daquelas que vêm pra dois.',
    ],
    team: [
      'Tem o que fala, o que faz e o que sumiu com a minha caneta. Gosto dos três.',
      'Um povo bom de serviço e melhor ainda de lanche.',
      'Às vezes só eu e o rádio. O rádio chega no horário.',
      'Tem dia que é família, tem dia que é condomínio. Mas na hora do aperto aparece todo mundo.',
      'Quem manda acha que manda, e a gente deixa, que ele fica tão contente.',
    ],
    regret: [
      'De ter emprestado um livro bom. A pessoa voltou, o livro não.',
      'Eu faria de novo, só que com protetor solar.',
      'De umas pressas. Corri tanto pra chegar que passei do ponto.',
      'Do que comi, nunca. Do que recusei por educação, até hoje.',
      'Umas coisinhas, sim. Mas foi tropeçando nelas que eu vim parar aqui, e aqui é bom.',
    ],
    fear: [
      'De mensagem que diz "precisamos conversar" e mais nada.',
      'Já passei um aperto feio. Rezei tudo que sabia, e até um pedaço do hino.',
      'De barulho na cozinha quando está todo mundo na sala.',
      'De lagartixa no teto, bem em cima da cama. Nessas noites a cama é dela.',
      'Tenho, claro. Coragem é o medo depois do café.',
    ],
    first: [
      'Cheguei uma hora antes e entrei na porta errada. Fiquei lá um tempinho, por vergonha.',
      'Saiu torto, mas saiu. Guardei o torto até hoje.',
      'Suei em lugares que eu nem sabia que suavam.',
      'Todo mundo me disse "relaxa". Nunca relaxei tão pouco na vida.',
      'Fiz tudo ao contrário, e no fim deu certo. Passei anos tentando repetir.',
    ],
    earn: [
      'Entra pela porta e sai pela janela, mas passa na cozinha primeiro.',
      'Dá pro gasto. O gasto é que anda se achando.',
      'Rico de história, remediado de carteira.',
      'Tem mês que sobra dinheiro e tem mês que sobra mês.',
      'O suficiente pra pagar a conta e dividir a sobremesa.',
    ],
    there: [
      'Um sol de secar roupa em dez minutos, e uma nuvem só esperando a roupa sair.',
      'Tem cachorro latindo, alguém varrendo e um cheirinho de café. Não falta nada.',
      'O vento resolveu abrir todas as portas. Estou achando até simpático.',
      'Um céu bonito, e o povo nem olha. Eu olho por eles.',
      'Abafado. Até a sombra foi procurar uma sombra.',
    ],
    speaks: [
      'Português, e gestos em nível avançado.',
      '"Gracias, muchas gracias!" Com isso e um sorriso eu já jantei bem em muito lugar.',
      'Inglês eu entendo tudo, menos quando falam.',
      'Sei pedir água, conta e socorro em três línguas. O resto é mímica.',
      'Falo pouco, mas com um sotaque tão bonito que ninguém interrompe.',
    ],
    proud: [
      'De um dia em que deu tudo errado e eu ainda fiz alguém rir.',
      'De nunca ter deixado ninguém esperando na chuva. Na garoa, uma vez.',
      'De uma coisa pequena que consertei há anos. Continua funcionando, e eu passo lá pra ver.',
      'De ter pedido desculpa primeiro. Doeu mais que injeção e curou mais rápido.',
      'De um bilhete que recebi. Três palavras, e uma com erro. Não troco por diploma.',
    ],
    mishap: [
      'Dei tchau pra alguém que acenava pra pessoa atrás de mim. Mantive o braço e chamei um táxi.',
      'Passei o dia inteiro com a blusa do avesso, dando conselho.',
      'Mandei um áudio desabafando, pro grupo errado. Me deram razão.',
      'Escorreguei, rodopiei e caí sentando na cadeira certa. Acharam que era estilo.',
      'Guardei uma coisa num lugar tão seguro que ela continua segura até hoje.',
    ],
    misses: [
      'De gente falando alto na cozinha enquanto eu dormia no sofá.',
      'Bate uma saudade no domingo, lá pelas seis. Eu ponho água pra ferver e ela senta comigo.',
      'De uma risada. Às vezes ouço uma parecida na rua e viro a cabeça.',
      'Fico bem comigo, mas tem noite em que eu queria alguém pra discordar.',
      'Do tempo em que a tarde durava a tarde toda.',
    ],
    free: [
      'Rego as plantas e peço desculpa pelas que não reguei.',
      'Vejo os outros fazendo esporte, com muita torcida e um pastel.',
      'Palavra cruzada, a caneta, por arrogância.',
      'Fico na janela sabendo da vida da rua. É quase um jornal, só que verdadeiro.',
      'Invento receita. A vizinhança já sabe a hora de não atender a porta.',
    ],
    hears: [
      'Um disco só, até alguém esconder. Já esconderam dois.',
      'Vejo um capítulo antes de dormir e acordo sem saber quem casou.',
      'O que tocar no rádio. Eu canto a segunda voz, que a primeira não me quer.',
      'Tem um livro na cabeceira que já virou móvel. Mas o começo é ótimo.',
      'Histórias de mistério. Fico com pena do mordomo desde a primeira página.',
    ],
    sweet: [
      'Pão de queijo. Eu pego um, e minha mão pega três.',
      'Brigadeiro de panela, quente, com a luz apagada, pra ninguém testemunhar.',
      'Cancelar um compromisso e ficar em casa. Que delícia, que vergonha.',
      'Novela velha. Eu sei quem morre, e grito do mesmo jeito.',
      'Promoção. Já comprei dois guarda-chuvas porque o terceiro era de graça.',
    ],
    rich: [
      'Eu pagava a conta do restaurante inteiro, e saía de fininho antes do agradecimento.',
      'Uma casa com varanda, e uma varanda com outra varanda.',
      'Guardava metade, espalhava metade, e a terceira metade ia em queijo.',
      'Pedia saúde, sossego e uma geladeira que se enchesse sozinha.',
      'Contratava alguém só pra lembrar onde eu pus as coisas.',
    ],
    learn: [
      'A assar pão sem rezar na frente do forno.',
      'Dançar tango. Já tenho a cara séria, falta o resto.',
      'A desenhar mão. Por enquanto todo mundo que eu desenho está de bolso.',
      'Andar de patins numa ladeira, ou talvez só no plano. Ou talvez só olhar.',
      'Dormir em viagem. Invejo quem fecha o olho e já chegou.',
    ],
    habit: [
      'Volto pra ver se apaguei o fogo. Nem sempre tinha acendido.',
      'Não saio sem uma bala no bolso. Às vezes é a mesma há meses.',
      'Converso com o micro-ondas. Ele apita, eu digo "já vai".',
      'Junto sacola dentro de sacola. Um dia isso vai salvar alguém.',
      'Leio a última linha do cardápio e peço sempre a primeira.',
    ],
    start: [
      "Vontade, uma garrafa d'água e alguém pra rir das primeiras tentativas.",
      'Fazer malfeito três vezes, sem drama. Na quarta já aparece um jeito.',
      'Menos equipamento e mais teimosia. A teimosia vem de fábrica.',
      'Grudar em quem sabe e perguntar tudo. Até a pergunta boba, que costuma ser a boa.',
      'Um pouquinho todo dia. Quem faz tudo no sábado desiste no domingo.',
    ],
    believes: [
      'Não creio em nada disso, mas também não passo por baixo da escada, que pode cair tinta.',
      'Acredito que o pão cai com a manteiga pra baixo. É a minha única certeza.',
      'Sorte existe. Ela mora longe e pega ônibus, por isso demora.',
      'De dia eu duvido. De noite, com a cortina mexendo, eu fico mais aberto ao diálogo.',
      'Acredito em coincidência boa e em café forte. Os dois já me salvaram.',
    ],
    younger: [
      'Joelho ralado, bolso cheio de tampinha e resposta pra tudo. As tampinhas eu larguei.',
      'Eu prestava muita atenção, só que em outra coisa.',
      'Queriam que eu tivesse uma profissão com mesa. Mesa eu tenho, e vive bagunçada.',
      'Me escondia na hora da foto. Em todas aparece um cotovelo, e é meu.',
      'Comportamento nota dez, até o recreio.',
    ],
    others: [
      'Que eu chego e a conversa melhora. Quem disse me devia um favor.',
      'Que eu conto a mesma história, e que cada vez o peixe cresce.',
      'Dizem que tenho cara de poucos amigos. É só a minha cara pensando.',
      'Que dá pra contar comigo, menos antes das nove.',
      'Uns me acham difícil, outros não me conhecem tão bem.',
    ],
    busy: [
      'Correria boa. Almocei andando e já esqueci pra onde.',
      'Está tudo sob controle, só não sei de quem.',
      'Canseira de fim de feira, mas ainda sobra uma dúzia de boa vontade.',
      'Hoje está manso. Até desconfio e olho embaixo da mesa.',
      'A lista era de dez coisas. Fiz três e aumentei a letra.',
    ],
  },
};
