import type { Asks } from '../asks';
import type { people } from '../people/pt';

export const asks: Asks<typeof people> = {
  people: {
    'Janaína Prado': {
      meal: 'Jaraqui frito com baião, na beira do fogareiro. Quem come jaraqui não sai mais daqui, dizem, e olha eu.',
      rising: 'Quatro da manhã, antes do galo, pra ele não se achar. Durmo em rede, com um ouvido no motor.',
      likes: 'A hora em que desligam os celulares porque acabou o sinal. Aí o povo se apresenta.',
      hardest: 'Tronco boiando de noite. E convencer passageiro de que geladeira não é bagagem de mão.',
      began:
        'Doze anos de rio. Comecei descascando batata na cozinha do barco, e a batata me ensinou todas as curvas.',
      soon: 'Saio com a maré de gente de sexta. Na folga eu amarro a rede, e quem me chamar fala com a rede.',
      feast:
        'No festival de Parintins. Perdi a voz, um brinco e a conta das horas. O brinco voltou, no pé de um desconhecido.',
      big: 'Vinte e seis metros, dois andares, e manobra feito sofá em escada. Quarenta anos de madeira, e nem uma ruga.',
      many: 'Depende se conta criança de colo e galinha. Eu conto tudo, porque tudo faz barulho.',
      team: 'O Tião conversa com o motor, a Zuleide manda em mim, e o passageiro dá palpite. Funciona que é uma beleza.',
      regret: 'Só dos dez anos de ar-condicionado. Eu tinha vindo antes, com menos sapato.',
      fear: 'Elevador. Uma caixa fechada, sem leme, e todo mundo olhando pro número. Prefiro banzeiro de dois metros.',
      first: 'Encostei no porto com tanta força que acordei a cidade. O prefeito veio ver, e ficou pro café.',
      earn: 'Dá pro diesel, pra tripulação e pro peixe. O que sobra eu conto rápido, que é pouco.',
      there:
        'Mormaço, rio liso que nem café, e chuva marcada pras três. O povo acena da beira, até pra quem não conhece.',
      speaks:
        'Português, um castelhano de fronteira e umas palavras de nheengatu. "Puranga ara" é bom-dia, e abre qualquer porto.',
      proud:
        'Uma moça teve neném a bordo, no meio do temporal. Eu segurei o barco, a Zuleide segurou o resto. A menina se chama Janaína.',
      mishap:
        'Fiz discurso de despedida pros passageiros e zarpei com a corda amarrada. Levamos um pedaço do porto.',
      misses:
        'Pão na chapa de padaria paulistana, e minha mãe reclamando dele. De noite, no leme, eu ouço as duas coisas.',
      free: 'Pesco sem pressa e sem isca, que é pra ninguém me interromper. E jogo dominó com o Tião, que rouba.',
      hears: 'Raízes Caboclas quando o motor deixa, e um Milton Hatoum com a capa inchada de umidade.',
      sweet: 'Banana frita com canela. A Zuleide esconde, eu tenho mapa.',
      rich: 'Um motor silencioso, um barco-escola e um professor de dança. O elevador, nem de graça.',
      learn: 'Voar de hidroavião. Ver o rio inteiro de uma vez, pra discutir com ele de igual pra igual.',
      habit: 'Bato três vezes no casco antes de sair. E canivete no bolso, até em batizado.',
      start:
        'Perder a pressa, aprender três nós e ouvir quem nasceu na beira. Carteira a Marinha dá, juízo é o rio.',
      believes: 'No boto eu não acredito. Mas moço de chapéu em festa, eu peço pra tirar.',
      younger:
        'Menina de apartamento, com barquinho de papel na enxurrada. Meu pai queria advogada. Eu discuto com rebocador, já serve.',
      others:
        'Que eu grito até pra pedir segredo. A Zuleide acrescenta que eu choro em despedida, mas isso é o vento.',
      busy: 'Barco cheio, café no fim e o galo com opinião. Canso das pernas, da cabeça não.',
    },
    'Bia Tavares': {
      meal: 'Macaxeira com charque, em cima da escada, balançando as pernas. Caiu um pedaço no muro e ficou bom.',
      rising:
        'Cinco e meia, que o sol do Recife não espera tinta secar. De noite eu apago com a roupa do corpo e um lápis na orelha.',
      likes:
        'Quando alguém muda o caminho do trabalho só pra passar na frente. Dá vontade de abraçar o ônibus.',
      hardest: 'Orçamento. O povo acha caro, aí pergunta se eu faço "só um desenhinho" de oito metros.',
      began:
        'Risco parede desde os quatro anos. Pagando, faz onze. A primeira parede foi a da sala, e essa eu paguei.',
      soon: 'Vou pra Olinda subir ladeira e roubar cor de fachada. Levo sanduíche, caderno e nenhuma vergonha.',
      feast:
        'Atrás do Galo da Madrugada, de sombrinha e tênis furado. Voltei com glitter que ainda aparece no café.',
      big: 'De perto assusta, de longe acolhe. E pesa no bolso, porque tinta boa custa que só.',
      many: 'Conto pelas manchas na calça. Essa calça aqui já tá no terceiro caderno.',
      team: 'Meu irmão na escada, a vizinhança na plateia, e sempre um senhor que fiscaliza sem ninguém pedir.',
      regret: 'Das vezes em que pintei bege porque pediram. Bege nunca agradeceu.',
      fear: 'Andaime com vento. Eu canto alto, o andaime canta junto, e aí é que dá medo.',
      first: 'Tremi tanto que a linha reta virou onda. Como era mar, todo mundo elogiou.',
      earn: 'Tem mês de lagosta e mês de cuscuz. Eu gosto de cuscuz, graças a Deus.',
      there: 'Um calor de derreter giz, céu azul de exagerado, e gente que chama todo mundo de meu amor.',
      speaks:
        'Português do Recife, que já são dois, e inglês de letra de música. "Purple rain", por exemplo, e eu já quero pintar.',
      proud:
        'Uma escola que ia ser cinza. Os meninos pintaram comigo, e a frequência subiu. Culpa do jacaré roxo.',
      mishap:
        'Pintei um muro lindo inteirinho. Era o muro do lado. O dono chegou, olhou, e pediu pra assinar.',
      misses: 'Meu avô, que assobiava enquanto lixava porta. Quando a lixa pega o ritmo, eu paro e escuto.',
      free: 'Danço em ensaio de maracatu, cato azulejo quebrado e tomo banho de mar antes das sete, sem tubarão e sem reunião.',
      hears: 'Nação Zumbi pra muro grande, Lia de Itamaracá pra muro que precisa de carinho.',
      sweet: 'Bolo de rolo. Eu desenrolo pra conferir se tá inteiro, e aí já não tá.',
      rich: 'Uma casa de tinta com torneira de cada cor, e muro liberado pro bairro inteiro. Ah, e um irmão descansado.',
      learn: 'Cerâmica. Quero errar em três dimensões.',
      habit:
        'Cheiro a tinta antes de abrir, feito vinho. E ando com giz no bolso, vai que aparece uma parede triste.',
      start:
        'Giz, um pedaço de parede permitido e amigo que segure a escada. O estilo chega depois, sujo e atrasado.',
      believes:
        'Acredito em sinal. Teve dia que três fuscas amarelos passaram seguidos, e eu refiz o muro todo.',
      younger:
        'Caderno de matemática cheio de sereia. Mainha queria concurso público, e hoje mostra meus muros na repartição.',
      others: 'Que eu sou um furacão com biscoito na bolsa. Caio diz que eu falo dormindo, e só nome de cor.',
      busy: 'Três muros, uma capa e zero pincel limpo. O corpo pede rede, a cabeça pede verde.',
    },
    'Dona Celeste Amaral': {
      meal: 'Uma sopinha de nabiças e meia carcaça com queijo. A outra metade ficou para os pardais, que já estavam de guardanapo.',
      rising:
        'Às quatro e meia, meu bem, as flores são madrugadoras e não me dão licença. Deito-me com as galinhas e um soneto.',
      likes: 'A cara de quem vem comprar uma flor só e fica a escolhê-la como se fossem cem.',
      hardest:
        'As mãos na água fria, em janeiro. E os senhores que pedem um ramo «qualquer» para a mulher. Qualquer, não vendo.',
      began:
        'Aos doze anos já fazia ramos com a minha madrinha. São cinquenta e nove anos de esquina, e ainda me pico.',
      soon: 'Vou de comboio a Sintra ver as camélias dos outros. Faz bem ter inveja de vez em quando, rejuvenesce.',
      feast:
        'No arraial de Alfama, com uma sardinha no pão e um bombeiro que dançava muito bem. Devolvi-o à meia-noite.',
      big: 'É coisinha pequena e antiga, como eu, e pesa mais do que parece. Também como eu.',
      many: 'Contei até à primavera passada. Depois floriu tudo ao mesmo tempo e perdi-me, muito contente.',
      team: 'Sozinha, com o canário a mandar. Os fregueses são fiéis, um até me traz café e fica a dever a conversa.',
      regret: 'De um poema que queimei por vergonha. Ainda hoje lhe procuro o terceiro verso.',
      fear: 'Das escadas molhadas, e de me esquecer das palavras. Por isso escrevo-as em papel e seguro-me ao corrimão.',
      first:
        'Vendi seis cravos murchos a um santo homem. Voltou no dia seguinte e pediu dos mesmos, para me dar coragem.',
      earn: 'Ninguém enriquece com malmequeres. Mas há sempre sopa, e quem tem sopa e rimas não é pobre.',
      there:
        'Sol de lado, um ventinho do Tejo e roupa a dançar nas janelas. As pessoas queixam-se da subida e param para conversar.',
      speaks:
        'O português, o francês das senhoras de antigamente e o inglês dos turistas. «Beautiful, five euros», digo eu, e é verdade.',
      proud:
        'Um rapaz pediu a namorada em casamento com um verso meu. Disse-o mal, coitadinho, e ela aceitou na mesma.',
      mishap: 'Reguei durante um mês, com todo o carinho, uma planta de plástico. Estava bonita, a malandra.',
      misses: 'Do meu Armando, às seis da tarde, que era a hora dele. Ponho duas chávenas e bebo as duas.',
      free: 'Bordo, cuido dos meus vasos e sento-me à janela. É um desporto de resistência, meu bem.',
      hears:
        'Carlos do Carmo na telefonia, baixinho. E Eugénio de Andrade à cabeceira, que cabe entre os óculos e o chá.',
      sweet: 'Pastéis de nata, com canela. Digo que é para as netas, e as netas estão longe.',
      rich: 'Comprava o prédio da esquina para ninguém ser posto na rua. E um elevador, meu bem, para os meus joelhos.',
      learn: 'A andar de bicicleta. O Armando segurava o selim e largava cedo demais, o otimista.',
      habit: 'Um lápis no cabelo, sempre. Às vezes são três, e eu a procurar um.',
      start:
        'Mãos que não tenham medo de espinhos e ouvidos para quem entra calado. Para experimentar, um vaso de salsa basta.',
      believes:
        'Acredito em Santo António, que me encontra tudo, menos os óculos. Nos fantasmas não, mas deixo-lhes a luz acesa.',
      younger:
        'Franzina e respondona. A minha mãe queria-me modista. Eu cosia a direito e pensava às voltas.',
      others: 'Que sou um doce. Depois tentam enganar-me no troco, e mudam de opinião.',
      busy: 'Hoje a esquina não parou, e os meus pés que o digam. Mas para dois dedos de conversa há sempre banco.',
    },
    'Rafael Nogueira': {
      meal: 'Tutu com couve e torresmo, na casa de um cliente. Na roça, consulta sem almoço é desfeita.',
      rising:
        'Quatro e meia, com o galo ou com o telefone. Durmo cedo, e durmo bem, até alguma vaca resolver o contrário.',
      likes:
        'Bicho que chegou carregado e vai embora andando. Nem olha pra trás, e eu acho isso bonito demais.',
      hardest:
        'Quando não tem mais o que fazer pelo bicho e eu preciso contar pro dono. Aí a gente senta, e eu não tenho pressa.',
      began:
        'Quinze anos de formado. Mas com oito eu já enfaixava as galinhas da minha avó, e elas não tinham nada.',
      soon: 'Se ninguém parir, vou pescar com meu pai. Se parir, meu pai pesca e eu levo notícia.',
      feast: 'Na festa de São João da paróquia. Dancei quadrilha, pisei na noiva, e a noiva era o padeiro.',
      big: 'Uai, é grandinho, é velho, e pesa igual boi deitado. Mas nunca me deixou na mão, só no barro.',
      many: 'Ih, perdi a conta na porteira. Elas não param quietas, e eu fico com dó de começar de novo.',
      team: 'Eu, a Tripé no banco do lado, e o dono do bicho segurando a lanterna e passando mal.',
      regret: 'De não ter perguntado mais coisa pro doutor antigo. Ele sabia tudo, e eu tinha vergonha.',
      fear: 'De ganso. Touro avisa, cavalo avisa. Ganso já acorda decidido.',
      first:
        'A vaca deitou em cima da minha maleta e não levantou. Atendi o resto do dia com um canivete e boa vontade.',
      earn: 'Dá pra viver. Metade paga em dinheiro, metade em queijo, e eu nunca reclamei da segunda metade.',
      there:
        'Neblina no pasto, cheiro de capim molhado e morro até cansar a vista. O povo aqui oferece café antes do nome.',
      speaks: 'Português, mineirês e um pouco de vaca. "Ôôô, mansinha" resolve quase tudo, até reunião.',
      proud:
        'Um cavalo que todo mundo já tinha desenganado. Três noites no paiol com ele. Hoje ele puxa a charrete da festa.',
      mishap: 'Vacinei o peão no lugar do bezerro. Passou bem, e desde então nunca mais teve carrapato.',
      misses:
        'Do doutor antigo, que buzinava na minha porteira às cinco. Às vezes eu buzino sozinho, pra lembrar.',
      free: 'Violão na varanda, pescaria sem peixe e futebol de domingo, onde eu sou o gramado.',
      hears:
        'Almir Sater na caminhonete, que só pega uma estação. E Guimarães Rosa, devagarinho, duas páginas e um café.',
      sweet:
        'Doce de leite no tacho, ainda quente. Já queimei a língua, e voltei pra conferir se era verdade.',
      rich: 'Uma clínica com raio-X pra cavalo e uma ponte nova no córrego. E pra Lúcia, um marido com horário.',
      learn: 'Tocar sanfona. O papagaio já aprendeu a reclamar antes mesmo de eu comprar.',
      habit: 'Tiro o chapéu pra entrar no curral. E sempre tem milho no bolso, minha mulher acha na máquina.',
      start:
        'Gostar de bicho e não ter nojo de barro. Depois vem muito estudo. Pra experimentar, ajuda num sítio uma semana.',
      believes:
        'Creio em Deus, e em benzedeira um pouquinho. Eu dou o remédio, ela benze, e o bicho não conta qual foi.',
      younger:
        'Chegava na escola com bicho no bolso. Meu pai queria que eu cuidasse da venda. A venda tinha gato, foi por aí.',
      others:
        'Que eu sou bom moço, só que sumido. Isso aí eu fico sem graça. Ó, o queijo da serra tá uma coisa.',
      busy: 'Dia de muita estrada e pouca cadeira. Tô moído, mas encostado na cerca eu ainda converso.',
    },
    'Davi Sampaio': {
      meal: 'Pão com ovo, duas vezes. A segunda foi pra confirmar o resultado da primeira.',
      rising:
        'Cinco e meia se tem onda, meio-dia se teve telescópio. Se teve os dois, eu durmo na reunião, de olho aberto.',
      likes:
        'Abrir uma imagem nova e ser o primeiro a ver aquele pedacinho de céu. Dá vontade de bater na porta.',
      hardest: 'Escrever a dissertação. O universo tem treze bilhões de anos, e o prazo é março.',
      began:
        'Minha avó me deu uma luneta aos nove, pra eu parar de subir no telhado. Passei a subir com a luneta.',
      soon: 'Se entrar ondulação sul, eu sumo. Se não entrar, eu sumo igual, mas com o notebook.',
      feast:
        'Luau na Joaquina, com violão e marshmallow. Dancei até o sol nascer e expliquei o sol pra todo mundo, ninguém tinha pedido.',
      big: 'Em escala de galáxia, é um farelo. Em escala de kitnet, eu durmo encolhido por causa dele.',
      many: 'Tipo grão de açúcar em padaria: dá pra estimar, não dá pra contar. E tem erro de cinco pra mais.',
      team: 'Minha orientadora, três colegas e uma cafeteira com defeito. A cafeteira é quem mais publica.',
      regret:
        'De ter vendido minha primeira prancha por um HD. O HD pifou, a prancha tá pegando onda até hoje.',
      fear: 'Pedra no fundo, e a pergunta "quando você defende?". Da pedra eu já desviei.',
      first: 'Levei um caldo tão grande que saí do mar com a bermuda ao contrário. Apaixonei na hora.',
      earn: 'Bolsa de mestrado: dá pra parafina, pro pão e pra metade do aluguel. A outra metade são aulas particulares.',
      there:
        'Vento sul, céu lavado e um cachorro tomando conta da praia. O pessoal aqui marca às oito e chega com o nascer da Lua.',
      speaks:
        'Português, inglês de artigo científico e um espanhol de verão argentino. "Che, qué ola!", e já fiz três amigos.',
      proud: 'Fiz uma noite de telescópio pros pescadores. Um senhor viu os anéis de Saturno e tirou o boné.',
      mishap:
        'Projetei na parede do congresso a minha lista de compras. Perguntaram se "papel higiênico, urgente" era sigla.',
      misses:
        'Da comida da minha avó na quarta-feira. Ela manda foto do prato, o que é ciência, mas é cruel.',
      free: 'Mar, skate ruim e filme com a galera. E fotografo o céu da laje, entre os varais.',
      hears: 'Armandinho no carro, Sagan na cabeceira. Um me leva pra praia, o outro pra bem mais longe.',
      sweet: 'Sonho de padaria. O nome já é golpe, né, como é que eu vou dizer não pra um sonho.',
      rich: 'Um telescópio no espaço com o nome da minha avó. E uma roupa de borracha sem furo, vamos por prioridade.',
      learn: 'Voar de asa-delta. É surfe, só que a onda é invisível e não molha o cabelo.',
      habit: 'Olho pro céu antes de atravessar a rua. Já me avisaram que os carros vêm de lado.',
      start:
        'Curiosidade, um lugar escuro e paciência. Um binóculo simples já mostra as luas de Júpiter, sério.',
      believes: 'Em horóscopo não, e minha avó diz que isso é típico do meu signo.',
      younger:
        'O menino que perguntava "e antes disso?" até a professora pedir recreio. Meus pais queriam dentista, pelo horário.',
      others: 'Que eu chego atrasado com areia no pé. E que eu explico tudo com pão. Justo.',
      busy: 'Três programas rodando, um artigo parado e sono de buraco negro: tudo cai dentro. Mas tô de boa.',
    },
    'Benedito Moura': {
      meal: 'Um angu à baiana na barraca do Valdir. Fui perdendo no dominó e ganhando no prato.',
      rising:
        'Seis horas, com o rádio. No sábado, eu durmo quando o último pandeiro deita, e aí já é domingo.',
      likes: 'Quando a rua toda canta e eu posso parar de tocar. Fico só segurando o chapéu.',
      hardest: 'Os dedos, no frio, e gente que grita o pedido no meio do verso. O verso fica ofendido.',
      began:
        'Meu padrinho me botou um tamborim na mão aos seis. Lá se vão sessenta e seis anos, e ele ainda dizia "mais baixo".',
      soon: 'Sábado tem roda, como sempre. Domingo tem descanso e resto de feijoada, que também é tradição.',
      feast:
        'Nos meus setenta, fecharam a rua. Dancei com a Odete, com as netas e com o guarda que veio reclamar.',
      big: 'É maneiro, mas tem presença. E tem mais idade que muito doutor, por isso merece respeito.',
      many: 'Rapaz, mais do que a memória e menos do que a saudade. A Odete tem o número certo, e cobra.',
      team: 'Uma roda de velhos teimosos e meninos apressados. Eu fico no meio, dizendo "calma" pros dois.',
      regret: 'De um samba que vendi barato, moço e com fome. Ouço na rádio e canto junto, fazer o quê.',
      fear: 'De palco alto, que não dá pra ver o rosto do povo. E da Odete quando fica quieta.',
      first: 'Entrei atrasado no refrão, com vontade de sumir. O mestre piscou e disse: chegou, fica.',
      earn: 'Samba enche a alma, cavaquinho consertado enche a panela. Entre um e outro, criei cinco filhos.',
      there:
        'Um bafo quente, criança de bola, roupa na janela e um vizinho testando o som. Bonito demais, esse pedaço.',
      speaks:
        'Português e pandeiro. Em Paris eu disse "bonsoir", perdi o resto, e puxei um samba. Responderam direitinho.',
      proud:
        'Ver um menino que eu ensinei na calçada comandar a roda dele. Fui lá, sentei no fundo, e errei a palma de emoção.',
      mishap: 'Sentei no cavaquinho do convidado de honra. O acorde saiu lindo, o último dele.',
      misses: 'Do meu compadre Nelsinho do surdo. Tem uma cadeira dele na roda, e ninguém senta, nem visita.',
      free: 'Dominó, rádio de pilha e futebol na televisão com o som baixo. O locutor sou eu.',
      hears:
        'Dona Ivone Lara no café, Paulinho da Viola na janela. Livro, só de letra grande e história curta.',
      sweet: 'Cocada da esquina. O médico falou em moderação, e eu moderei: agora vou a pé.',
      rich: 'Instrumento pra toda criança da rua, cadeira boa pros velhos, e uma cozinha nova pra Odete. Pra mim, uma corda de lá.',
      learn: 'Piano. Tem muita tecla e eu só tenho dois dedos de conversa, mas um dia eu puxo assunto.',
      habit: 'Não saio sem chapéu. Se esqueço, volto, e a rua inteira espera comigo.',
      start:
        'Ouvido, humildade e palma da mão. Uma caixa de fósforos já serve pra começar, foi assim com muita gente grande.',
      believes:
        'Sou de São Jorge, de vela e de bom-dia. E amor à primeira vista existe, o meu começou no endereço errado.',
      younger:
        'Batucava na carteira até a professora dançar de raiva. Meu pai queria um ferroviário. Fiquei no ritmo do trem.',
      others: 'Que eu dou conselho demais e troco de menos. No dominó, então, ninguém me elogia.',
      busy: 'Tem fila de cavaquinho doente na oficina. Mas pressa desafina, então eu sento e tomo um café.',
    },
    'Luana Castilho': {
      meal: 'Um beiju com queijo entre dois testes. Tinha graxa no dedo, então foi beiju defumado.',
      rising: 'Cinco e quinze, treino. Onze da noite eu desligo, se o código deixar. Ele raramente deixa.',
      likes:
        'O segundo antes do robô se mexer. Todo mundo prende a respiração, até quem diz que é só máquina.',
      hardest: 'Esperar peça que vem de longe. Três semanas por um parafuso, e chega o do tamanho errado.',
      began:
        'Desmontei o liquidificador aos sete. Capoeira eu comecei aos nove, fugindo da bronca do liquidificador.',
      soon: 'Roda no Pelourinho, praia com a turma, e prometi não levar a chave de fenda. Vou levar a pequena.',
      feast:
        'No Dois de Fevereiro, no Rio Vermelho. Levei flor, dancei o dia todo e perdi um chinelo pro mar. Justo.',
      big: 'Parece pouca coisa até cair no seu pé. Eu tenho dados sobre isso, e uma unha roxa.',
      many: 'Tá na planilha, aba três. Só que a aba três tá dando erro, então: muitos.',
      team: 'Cinco no laboratório, vinte na roda, e um robô que não colabora em nenhum dos dois.',
      regret: 'De não ter feito backup. Só isso. Mas isso dói de noite.',
      fear: 'Cheiro de queimado com tudo desligado. A gente se olha, ninguém fala, e alguém pega o extintor.',
      first:
        'Apertei o botão, saiu fumaça, e eu gritei "funcionou!". Saiu fumaça do lugar certo, pelo menos.',
      earn: 'Bolsa curta, criatividade comprida. Dou aula de capoeira pras crianças, e elas me pagam em suor e biscoito.',
      there:
        'Sol rachando, brisa boa e tambor em algum lugar, sempre. O povo daqui te chama de minha linda e te atrasa com carinho.',
      speaks:
        'Português, inglês e Python. "Konnichiwa" eu aprendi nos animes, junto com vários gritos de ataque.',
      proud:
        'Uma menina da escola pública montou um carrinho comigo e me corrigiu na fiação. Ela tava certa. Quase chorei no multímetro.',
      mishap:
        'Programei "esquerda" no lugar de "direita" e o robô foi embora do prédio. O porteiro deu boa-tarde.',
      misses:
        'Da minha avó chamando pra merendar. Agora eu ponho alarme às quatro, com o nome dela, e como qualquer coisa.',
      free: 'Capoeira, praia e conserto de ventilador dos outros. É uma dívida antiga com os ventiladores.',
      hears: 'Luedji Luna pra pensar, "Evangelion" pra ficar sem entender. Funciona bem nessa ordem.',
      sweet: 'Cocada de forno. Meu controle é em malha aberta: eu começo e ninguém mede.',
      rich: 'Um laboratório no bairro, aberto até tarde, com ferramenta boa e merenda. E joelhos de titânio, pro robô e pra mim.',
      learn: 'Surfe. Já sei cair de doze jeitos, acho que é metade do curso.',
      habit:
        'Chave de fenda no cabelo e fita isolante na mochila. Já consertei sandália, óculos e um noivado.',
      start:
        'Vontade de errar rápido e um amigo que ria junto. Tem muito tutorial bom de graça, e sucata também.',
      believes:
        'Acredito em teste repetido. E em fita do Bonfim, que eu só tiro quando cair. Não é superstição, é protocolo.',
      younger:
        'A que perguntava "e se abrir?" e já tinha aberto. Minha mãe queria médica. Eu opero, só que com solda.',
      others: 'Que eu não paro quieta. Meu mestre diz que eu penso com o pé, e foi elogio, eu conferi.',
      busy: 'Relatório, treino e um joelho desmontado na mesa. Tô cansada, mas alongando passa.',
    },
    'Noa Ferraz': {
      meal: 'Sopa de abóbora, comida de pé ao lado de uma abóbora de papelão. Olharam-se com algum desconforto.',
      rising:
        'Tarde, e por etapas: primeiro a mão, depois a ideia, depois o resto. De noite, é a lua que se apaga antes de mim.',
      likes: 'O instante em que acendem a luz e o papelão se esquece de que é papelão.',
      hardest: 'Desmontar. Três meses a crescer uma floresta, e uma tarde para a dobrar.',
      began:
        'Fiz um castelo com caixas de sapatos, aos cinco anos, e mudei-me para lá. De certa forma, ainda não saí.',
      soon: 'Apanhar um comboio lento, junto ao Douro, e escrever um capítulo entre duas estações. Se o capítulo não vier, fica a janela.',
      feast:
        'No São João, com um martelinho de plástico e um balão de papel. O balão subiu, eu fiquei a dançar atrás de uma carrinha.',
      big: 'Visto da plateia, é imenso. Visto por trás, são três ripas e muita fé.',
      many: 'No meu reino ninguém conta, e eu trouxe de lá o hábito. Digamos: um bosque pequeno.',
      team: 'Um carpinteiro que não fala, uma costureira que fala por dois, e atores que se encostam à tinta fresca.',
      regret: 'De ter deitado fora uma porta pintada. Às vezes penso em quem ainda estaria a passar por ela.',
      fear: 'Do telefone a tocar no silêncio. O escuro é velho conhecido, fui eu que o pintei muitas vezes.',
      first:
        'Pintei uma noite tão escura que os atores não se encontraram. A peça era sobre isso, disse a crítica.',
      earn: 'Dá para a renda, para a cola e para um livro por mês. Os castelos, felizmente, são todos de papelão.',
      there:
        'Uma chuva miúda, granito a brilhar e gaivotas com muita opinião. As pessoas resmungam e seguram-nos a porta.',
      speaks:
        'Português, inglês e um pouco da língua do meu reino. «Olumé» quer dizer «chega quando chegares».',
      proud:
        'Uma criança deixou um pão junto à minha floresta, para os animais. Não havia animais. Na noite seguinte, pintei um.',
      mishap:
        'Construí um navio lindíssimo, dentro do armazém. Não cabia na porta. Ficou lá a viver, connosco.',
      misses:
        'De uma casa que só existe numa fotografia. Já a construí duas vezes em cartão, e falta-lhe sempre o cheiro.',
      free: 'Passeio pelas feiras de velharias e salvo uma chave por semana. Ainda nenhuma abriu nada, mas há tempo.',
      hears: 'Madredeus, enquanto a tinta seca. E leio Ursula Le Guin, uma ilha de cada vez.',
      sweet:
        'Cadernos com cheiro a mofo e bolachas de manteiga. Juntos, estragam-se um ao outro, e eu deixo.',
      rich: 'Comprava um teatro fechado e abria-o só ao crepúsculo. Pagava-se a entrada com uma história.',
      learn: 'A soprar vidro. Fazer uma janela começando pelo ar.',
      habit: 'Apanho luvas perdidas e ponho-as em sítios altos, a acenar. Alguém há de reconhecer a mão.',
      start: 'Uma caixa de cartão, uma lanterna e um quarto escuro. O resto é cola, e paciência com a cola.',
      believes:
        'Acredito que as coisas perdidas sabem o caminho. Os fantasmas do teatro, esses, são muito pontuais nos ensaios.',
      younger:
        'Uma criança à janela, com a sopa fria. Queriam um futuro com gravata. Fiz uma, de papelão, para uma peça.',
      others:
        'Que falo como quem não quer acordar alguém. O meu irmão diz que é preciso bater à porta duas vezes, e depois soprar.',
      busy: 'Há uma estreia a chegar e meia floresta por pintar. Mas o relógio ficou no outro reino, por isso temos tempo.',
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
