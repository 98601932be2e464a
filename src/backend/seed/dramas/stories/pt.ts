import type { Stories } from '../story';

export const stories: Stories = {
  lastFerry: {
    title: 'A Última Barca',
    subtitle: 'Uma carta que espera há quarenta e um anos',
    description:
      'É a última noite do farol, e tem um desconhecido na porta. Ele veio buscar uma carta. Todo mês de outubro alguém escreve que ela continua ali, com a letra de um homem que morreu faz seis anos.',
    genre: 'Mistério',
    cast: {
      keeper: {
        name: 'Rute',
        fullName: 'Rute Caldeira',
        description: 'Faroleira, 44 anos. Discute com o vento, e quase sempre ganha.',
      },
      guest: {
        name: 'Seu Abel',
        fullName: 'Abel Valença',
        description: 'Relojoeiro aposentado, 67 anos. Passou a vida adiando a mesma viagem.',
      },
    },
    scenes: [
      {
        title: 'Batem à porta',
        location: 'Farol',
        timeOfDay: 'Começo da noite',
        script: `
          keeper (cansada): A última barca saiu faz uma hora. Se o senhor perdeu, lá no cais tem um banco, e um cobertor que está quase seco.
          guest (calmo): Não perdi. Eu vim nela. Faz uma hora que estou parado na sua porta.
          keeper (assustada): Uma hora? Com essa chuva? Entra, homem de Deus! E cuidado com o terceiro degrau. Ele morde.
          guest (educado): Obrigado. Não vou tomar muito o seu tempo. Só vim buscar a minha carta.
          keeper (achando graça): Uma carta. Meu senhor, isto aqui é um farol. A única coisa que a gente manda é luz.
          guest (firme): Deixaram aqui pra mim. Com o faroleiro. Faz quarenta e um anos.
          keeper thinks (inquieta): Quarenta e um anos. Ele fala como quem diz terça passada.
          keeper (gentil): Pois agora o faroleiro sou eu. Rute Caldeira. E nunca me deram carta nenhuma pra… como é o nome do senhor?
          guest (baixinho): Valença. Abel Valença.
          keeper thinks (alerta): Valença. Igual ao barqueiro que sumiu. Nesta ilha, até as gaivotas conhecem esse nome.
          guest (procurando no casaco): Todo outubro chega um cartão-postal. Sem assinatura. Sempre com uma foto do seu farol. Olha, este é o último.
          keeper reads (devagar): Sua carta ainda está aqui. Venha antes que a luz se apague.
          keeper (abalada): Quem contou isso pro senhor? É verdade, vão apagar. Hoje, às dez, pra sempre. Eu sei faz uma semana, e não contei pra ninguém.
          guest (confuso): Mas eu achei que era a senhora que me escrevia.
          keeper (quase sem voz): Não. Mas eu conheço esta letra. Só um homem fazia o S igual a um cavalo-marinho. O meu pai.
          guest (aliviado): Então é ele que eu procuro. A senhora pode chamar?
          keeper (sussurrando): Meu pai morreu faz seis anos, seu Abel. E este cartão foi postado na terça-feira.
        `,
      },
      {
        title: 'Alguém compra selos',
        location: 'Cais',
        timeOfDay: 'Noite',
        script: `
          keeper (abatida): Dez horas, luz apagada. Ordem é ordem. Nunca vi o cais tão escuro. Cuidado com as cordas.
          guest (baixinho): Eu já vi. Uma vez. A neblina chegava até as casas, e o meu irmão saiu com a última barca.
          keeper (com cuidado): Eu só sei o que contam no bar. De manhã, a barca estava em cima das pedras. Todas as luzes acesas, e ninguém a bordo.
          guest (com peso): O café ainda estava quente. Mas o Zeca, nada. Nem casaco, nem boné, nem uma palavra.
          guest thinks (amargo): E o turno era meu. Eu estava resfriado. Resfriado! Ele botou o boné e falou: Fica na cama, Abel, deixa comigo.
          keeper (com doçura): E deixou uma carta pro senhor.
          guest (envergonhado): Com o seu pai. Eu nunca vim buscar. Fiquei com tanto medo do que estava escrito que fui embora da ilha. E o medo foi junto.
          keeper (decidida): Então vamos ter medo juntos. Aqui é o escritório do porto. Se alguém carimba cartão-postal nesta ilha, é aqui dentro.
          guest (surpreso): Não está trancado.
          keeper (intrigada): E olha só a poeira. Tem em todo lugar, menos nesta gaveta. Segura a lanterna pra mim.
          keeper reads (espantada): Um cartão todo outubro, Zuza, até ele aparecer. E o último, quando apagarem o meu farol. Obrigado, sua rabugenta.
          keeper (rindo): A Zuza! É ela que pilota a barca! Meu pai deixou uma caixa cheia de cartões antes de morrer. E como ela também entrega as cartas, sabe de tudo antes de mim.
          guest (comovido): Foi ela que me vendeu a passagem. Ficou me olhando um tempão, e depois disse: Até que enfim.
          keeper (alegre): Pronto, seu Abel, aí estão os seus fantasmas. Dois velhos teimosos.
          guest (inquieto): Dona Rute. A senhora apagou a luz lá em cima, não apagou?
          keeper (segura): O senhor estava do meu lado. E só eu tenho a chave.
          guest (sussurrando): Então quem foi que acendeu aquela luz, na janela mais alta?
        `,
      },
      {
        title: 'O abajur na janela',
        location: 'O quarto do pai dela',
        timeOfDay: 'Meia-noite',
        script: `
          keeper (sem fôlego): Cento e doze degraus. Fica perto de mim. E se tiver alguém aí, o senhor é o mais alto. Faz cara de perigoso.
          guest (irônico): Tenho sessenta e sete anos, e peguei um resfriado na sua porta. No máximo, eu espirro nele.
          keeper (perplexa): Não tem ninguém. Só a mesa velha dele, e em cima o abajur velho dele. Aceso.
          guest (curioso): Passei quarenta anos consertando relógio. Com licença. Tem um fio aqui. Ele sobe e atravessa o teto.
          keeper (começando a entender): Vai até a luz grande. Enquanto aquela tinha energia, esta ficava apagada. Ah, velho danado.
          keeper thinks (emocionada): Ele sabia que um dia iam apagar o farol. Então fez mais uma luz. Pra esta noite.
          guest (tenso): Está sentindo esse cheiro? É cera. O abajur esquentou, e ela está escorrendo pela beira da mesa.
          keeper (prendendo a respiração): Tem uma fresta aqui. Uma gaveta! Lacrada com cera! Faz seis anos que eu limpo esta mesa, e nunca vi.
          guest (quase inaudível): É o meu nome no envelope. É a letra do Zeca.
          guest reads (com a voz falhando): Abel. Se você está lendo isto, o resfriado passou, e você está furioso. Não contei nada, porque você ia me fazer mudar de ideia.
          guest reads (com a voz trêmula): Vai e volta, vai e volta. Não consigo fazer isso a vida inteira. Hoje à noite eu amarro o leme, pego o bote e remo pro outro lado.
          guest (atônito): Ele remou. Ele não se afogou, dona Rute. Entrou num bote e foi embora remando!
          guest reads (suavemente): O povo que pense o que quiser. Mas se você puder me perdoar, vai até o farol e pergunta pro faroleiro onde eu estou.
          guest (amargo): Pergunta pro faroleiro. Era só isso que eu tinha que fazer. E agora não sobrou ninguém pra perguntar.
          keeper (aflita): Espera, vira a folha. Tem coisa escrita atrás. Olha esse S!
          keeper reads (cada vez mais rápido): Seu Abel, o senhor demorou. Acenda o meu farol de novo. Três piscadas curtas. Ele procura por elas toda noite.
          guest (rouco): Toda noite? De onde? Pra lá não tem nada, só mar.
        `,
      },
      {
        title: 'Três piscadas curtas',
        location: 'No mar',
        timeOfDay: 'Antes do amanhecer',
        script: `
          keeper (mais alto que o motor): Senta, seu Abel! Se o senhor cair na água, sou eu que preencho o formulário!
          guest (agitado): Mas a senhora também viu? Três piscadas curtas. Alguém respondeu!
          keeper (seca): Vi. E também acendi um farol que não é mais meu. A conta vai chegar.
          guest (ansioso): Naveguei por aqui muitos anos. Pra este lado não tem nada. Pedra e passarinho.
          keeper (pensativa): Mas alguém tem que contar os passarinhos. Na Pedra das Gaivotas mora um velho, numa cabana. É a Zuza que leva o pão dele.
          guest (bem baixinho): Como é que ele se chama?
          keeper (devagar): Nunca soube. Todo mundo chama de Almirante. É brincadeira, porque ele não põe o pé na barca de jeito nenhum.
          guest thinks (emocionado): Dez quilômetros. Eu procurando no fundo do mar, e ele a dez quilômetros, contando passarinho.
          guest (nervoso): O que é que eu digo pra ele? Depois de quarenta e um anos, não dá pra chegar e falar bom dia.
          keeper (calorosa): Por que não? Já está quase clareando.
          keeper (atenta): Levanta o lampião. Tem alguém no píer.
          guest (com um nó na garganta): Ele está com o boné virado pra trás. Sempre usava assim quando ventava.
          keeper (curiosa): Está gritando alguma coisa. Não entendo nada. O que é que ele quer?
          guest (rindo e chorando): Quer saber se o meu resfriado passou.
          keeper (com doçura): Então vai lá contar pra ele. Eu cuido do barco.
          guest (de longe): Dona Rute! E a senhora, vai fazer o que agora, sem o farol?
          keeper (alegre): Comprar selo! Sobraram onze cartas naquela gaveta, e ninguém nunca veio buscar!
          keeper thinks (sorrindo): Não contei pra ele da que estava em cima de todas. Tem o meu nome.
        `,
      },
    ],
  },
  carSeven: {
    title: 'Vagão Sete',
    subtitle: 'Uma noite, três passageiros e um violoncelo que dorme melhor que todos',
    description:
      'No trem noturno, o violoncelo ficou com o leito da janela, e a violoncelista, com a mala. Aí aparece uma juíza de pijama, que quer reclamar do cavalheiro calado do leito onze.',
    genre: 'Comédia',
    cast: {
      conductor: {
        name: 'Seu Osvaldo',
        fullName: 'Osvaldo Curió',
        description: 'O fiscal do trem, 52 anos. Vinte e nove deles no noturno, e nunca perdeu nada.',
      },
      cellist: {
        name: 'Nádia',
        fullName: 'Nádia Florêncio',
        description: 'Violoncelista, 35 anos, a caminho da audição que sempre esperou.',
      },
      judge: {
        name: 'Doutora Margarida',
        fullName: 'Margarida Pimentel',
        description: 'Juíza, 60 anos, de pijama. Está prestes a fazer uma enorme besteira.',
      },
    },
    scenes: [
      {
        title: 'O cavalheiro do leito onze',
        location: 'Trem noturno',
        timeOfDay: 'Tarde da noite',
        script: `
          conductor (animado): Boa noite, passagens, por favor! Ué, o que a senhora está fazendo no corredor, sentada numa mala?
          cellist (conformada): É que a cama ficou com o meu violoncelo.
          cellist (paciente): Ele não cabe no bagageiro, aí me venderam uma passagem pra ele. Leito onze, na janela. Com café da manhã.
          conductor (lendo a lista): É verdade. Senhor Violoncelo, um adulto, vegetariano. E a senhora?
          cellist (seca): Eu sou a bagagem de mão dele.
          conductor thinks (impressionado): Vinte e nove anos neste trem, e eu nunca tinha visto alguém viajar pior que o próprio instrumento.
          judge (furiosa): Fiscal! Quero fazer uma reclamação contra o cavalheiro do leito onze!
          conductor (cauteloso): Boa noite, Meritíssima. O que foi que ele fez?
          judge (indignada): Nada! Absolutamente nada! Faz uma hora que eu converso com ele no escuro, e ele nem me disse o nome.
          cellist (curiosa): E conversaram sobre o quê?
          judge (mais baixo): Meu trabalho. Meus joelhos. E que amanhã eu vou fazer uma enorme besteira. Isso eu nunca tinha contado pra ninguém.
          cellist (segurando o riso): E continua sem contar.
          conductor (com jeitinho): Meritíssima, o cavalheiro do leito onze é um violoncelo.
          judge waits (depois de uma longa pausa): Absurdo. Eu perguntei se estava velha demais pra isso. E ele me respondeu.
          conductor (achando graça): E o que foi que o violoncelo respondeu?
          judge (categórica): Respondeu: Hum.
          cellist (sussurrando): Mas ele só faz isso quando eu toco.
        `,
      },
      {
        title: 'Duas colheres de açúcar para o tribunal',
        location: 'Cantinho do café, cheio de vapor',
        timeOfDay: 'Depois da meia-noite',
        script: `
          judge (autoritária): Ninguém sai daqui! Tem alguém neste vagão que diz hum pros outros no escuro, e eu vou descobrir quem é.
          cellist (tossindo): Eu não acho nem a porta. De onde vem tanto vapor?
          conductor (prestativo): É só a chaleira. Ela fica assim quando está feliz. Aceitam um chá?
          judge (severa): O tribunal aceita, com duas colheres de açúcar. Muito bem. A parede do meu leito é fina feito papel. Quem dorme do outro lado?
          conductor (desconversando): Ali dorme a equipe do trem, Meritíssima.
          judge (incisiva): E quantas pessoas tem a equipe do vagão sete?
          conductor (com um fio de voz): Uma.
          cellist (encantada): Seu Osvaldo! Era o senhor!
          conductor (sem graça): Ela perguntou se com sessenta já era tarde demais. Não responder é falta de educação. Mas eu estava com a boca cheia de pão de queijo.
          judge (gelada): Então o senhor também ouviu a minha carta.
          conductor (envergonhado): Duas vezes. A senhora leu pro violoncelo. E depois leu de novo, com mais sentimento.
          judge (suspirando): Enfim. O que um violoncelo pode ouvir, uma violoncelista também pode.
          judge reads (solene): Caros colegas. Durante trinta anos eu pedi silêncio no tribunal. A partir de amanhã, eu quero fazer barulho.
          judge reads (mais corajosa): Comprei uma tuba, e vou entrar pra uma banda. Por favor, reguem a minha samambaia.
          cellist (entusiasmada): Uma tuba! Isso não é besteira, isso é uma maravilha! Cadê ela?
          judge (um pouco magoada): No vagão de bagagem. Pra ela ninguém ofereceu cama.
          conductor (levantando a mão): Silêncio, por favor. Estão ouvindo? Nada. Nem uma roda. A gente não está andando.
          conductor (na janela, quase sem voz): Senhoras, não quero preocupar ninguém. Mas cadê o resto do trem?
        `,
      },
      {
        title: 'Nove vagões e uma locomotiva',
        location: 'Um campo sob as estrelas',
        timeOfDay: 'Três da madrugada',
        script: `
          cellist (maravilhada): Nunca vi tanta estrela. Nem tão pouco trem.
          conductor (desesperado): Vinte e nove anos, e eu nunca perdi nem um guarda-chuva! E agora, nove vagões e uma locomotiva!
          judge (serena): A rigor, foram eles que perderam a gente. O que prende um vagão no outro, seu Osvaldo?
          conductor (pensando): Uma alavanca. Perto da porta. Bem do lado do gancho onde eu penduro o casaco.
          cellist (desconfiada): E onde foi que o senhor pendurou o casaco hoje?
          conductor (devagar): No gancho. Estava meio duro, o gancho. Fez clonc.
          judge (seca): O tribunal já ouviu o bastante.
          conductor (arrasado): Atrás daquele morro trabalha um sinaleiro. Mas ele nunca atende o telefone. Passa a noite inteira ouvindo música.
          judge (autoritária): Nádia! Acorde o cavalheiro do leito onze!
          cellist thinks (feliz): Aí eu sentei na minha mala, debaixo daquelas estrelas todas, e toquei a música da minha audição. E, por milagre, minhas mãos não tremeram.
          conductor (empolgado): Deu certo! Vem vindo alguém! São muitos. E são bem largos.
          judge (impassível): São vacas, seu Osvaldo.
          cellist (comovida): Olha só, elas estão formando fileiras. E ninguém tosse.
          conductor (tenso): Silêncio! Alguém respondeu. Lá longe, no escuro. É a mesma música!
          cellist (fazendo careta): Só que bem mais grave. E uma nota certa, outra errada.
          judge (empalidecendo): Esse som eu reconheço em qualquer lugar. É a minha tuba.
          cellist (sussurrando): Então quem é que está tocando?
        `,
      },
      {
        title: 'Sete minutos para as nove',
        location: 'Uma rua da cidade',
        timeOfDay: 'Manhã',
        script: `
          cellist (correndo): Sete minutos! A audição é às nove, e o teatro fica lá no fim da rua!
          judge (ofegante): Levante o seu lado, seu Osvaldo! Isso é um violoncelo, não é um carrinho de mão!
          conductor (sem fôlego): Eu só carimbo passagem, Meritíssima!
          cellist (rindo): Ainda não acredito. Era o maquinista!
          conductor (orgulhoso): Ele voltou pra buscar a gente! Vinte quilômetros de ré! E como a buzina estava quebrada, usou a tuba.
          judge (resmungando): Nunca tinha pegado numa tuba na vida. E já toca melhor que eu.
          conductor (preocupado): Está todo mundo olhando.
          judge (com dignidade): Que olhem. Não é todo dia que se vê uma juíza de pijama com uma tuba.
          cellist (parando de repente): É esta porta. Ai, não. Minhas mãos estão tremendo de novo. Não consigo entrar.
          judge (baixinho): Nádia. Ontem à noite eu perguntei a um violoncelo se estava velha demais pra começar. Sabe o que me ajudou?
          cellist (com um fio de voz): Hum?
          judge (calorosa): Exatamente isso.
          conductor thinks (comovido): E ela entrou. A gente sentou na escada, a juíza, a tuba e eu, e ficou escutando pelo buraco da fechadura.
          conductor (sussurrando): É a música do campo. Só faltam as vacas.
          cellist (saindo em disparada): A vaga é minha! Queriam saber quem me ensinou a tocar com tanta calma. Falei que foi uma plateia muito boa.
          judge (triunfante): Caso encerrado! E agora depressa, vocês dois. Minha banda ensaia às dez, e eu não sei uma nota.
          conductor (pigarreando): Um momento, senhoras. Regulamento é regulamento. O cavalheiro do leito onze ainda tem direito a um café da manhã.
          cellist (faminta): Ele diz que está sem fome. Diz que eu posso ficar com o dele.
        `,
      },
    ],
  },
  sideB: {
    title: 'Lado B',
    subtitle: 'Um disco vendido há quinze anos está de volta',
    description:
      'Dois velhos amigos abrem a loja de discos para um último sábado. A primeira cliente quer devolver uma coisa. No outro lado do disco dela não tem música. Tem um homem, e ele está falando com a Sônia.',
    genre: 'Cotidiano',
    cast: {
      owner: {
        name: 'Sônia',
        fullName: 'Sônia Prado',
        description: 'Dona da Discos Lado B, 63 anos. Ela cantava, e jura que não sente falta.',
      },
      friend: {
        name: 'Léo',
        fullName: 'Léo Marino',
        description:
          'O amigo mais antigo da Sônia, e sócio dela, 63 anos. Ruim de conversa, e pior de cancelamento.',
      },
      customer: {
        name: 'Camila',
        fullName: 'Camila Tanaka',
        description: 'Uma cliente, 38 anos, que só queria os quatro reais dela de volta.',
      },
    },
    scenes: [
      {
        title: 'Queima total',
        location: 'Loja de discos',
        timeOfDay: 'Sábado de manhã',
        script: `
          owner (alegre): Nove horas! Discos Lado B, abrindo pela última vez na vida. Vira a placa, Léo.
          friend (resmungando): Ela não quer. Faz quinze anos que diz “fechado”. Acostumou.
          owner (despachada): Hoje a gente vende o que sobrou, e segunda-feira entrega a chave. É um sábado só, e nada de cara triste.
          friend (seco): Esta é a minha cara normal, Sônia.
          owner thinks (com paciência): Faz quarenta anos que eu ando atrás desse homem, arrumando os discos. Ele organiza pela previsão do tempo.
          customer (ofegante): Oi! Está aberto mesmo? Eu queria devolver um disco.
          owner (surpresa): Devolver? Quando foi que você comprou?
          customer (sem jeito): No dia em que vocês fecharam. Faz quinze anos.
          friend (impressionado): Pelo menos pensou bem. Está riscado?
          customer (envergonhada): Não, é lindo. Mas eu só tocava um lado. Semana passada eu virei o disco, e não tem música. Tem um homem.
          owner (achando graça): E o que é que esse homem quer?
          customer (séria): Acho que é com a senhora. Ele não para de falar Sônia. E na notinha também está escrito Sônia.
          friend thinks (apavorado): Ah, não. Esse disco não. Tomara que a agulha esteja quebrada.
          owner (curiosa): Me dá aqui. Vamos ouvir o que ele tem pra dizer.
          friend reads (mais jovem, com chiado): Sônia, sou eu. Isto eu não consigo dizer na sua cara. Então estou dizendo pro lado B do seu disco preferido. Ali tinha espaço.
          owner (espantada): Mas é você, Léo!
          friend (com pressa): Pode ser qualquer um. Essa agulha é velha. E acabou o leite!
          customer (perplexa): Ele saiu correndo na chuva, sem casaco. O que é que ele queria dizer pra senhora?
        `,
      },
      {
        title: 'Quatro reais',
        location: 'Debaixo de um toldo, na chuva',
        timeOfDay: 'Meio-dia',
        script: `
          owner (severa): Léo Marino. Faz meia hora que você está aqui parado. Aqui não vende leite, Léo. Isto é um banco.
          friend (manso): Eu percebi.
          owner (mais suave): Você gravou um disco pra mim. Por que nunca me falou nada?
          friend (magoado): Por que você nunca me respondeu? Era o seu disco preferido. Eu tinha certeza de que você ia ouvir naquela mesma noite.
          owner (horrorizada): Mas de noite ele já não estava mais lá! Vendi de tarde, pra primeira pessoa que sorriu pra mim!
          friend (pasmo): Vendeu? Por quanto?
          owner (culpada): Quatro reais.
          friend thinks (tonto): Quinze anos almoçando juntos todo domingo, e todo domingo eu de cara amarrada. Por quatro reais.
          owner (rindo): Então fala agora. Estou aqui, estou ensopada, e estou ouvindo.
          friend (teimoso): Não consigo. Precisei de onze tentativas pra falar com uma máquina.
          customer (chapinhando): Achei vocês! Isso não se faz, deixar uma cliente sozinha com o caixa! Eu vendi um abajur!
          owner (assustada): A gente não vende abajur.
          customer (orgulhosa): Agora não mais. E eu ouvi o disco até o fim. Anotei tudo.
          customer reads (com cuidado): Eu não quero fechar, Sônia. Achei outro ponto pra loja. É minúsculo, e tem goteira. Vem hoje à noite na Rua do Curtume, número nove. Vou deixar a luz acesa.
          owner (comovida): Rua do Curtume. E eu não fui.
          friend (baixinho): Não. Você não foi.
          customer (mostrando uma coisa): Isto aqui estava colado dentro da capa. É uma chave.
          owner (devagar): Léo. O que é que tem hoje atrás daquela porta?
        `,
      },
      {
        title: 'Rua do Curtume, número nove',
        location: 'Uma ruazinha',
        timeOfDay: 'Fim de tarde',
        script: `
          friend (nervoso): Não deve existir mais. Deve ter virado lavanderia. Ou estacionamento. Que tal todo mundo tomar uma sopa?
          customer (animada): Eu queria ver o estacionamento.
          owner (desconfiada): A cada esquina você anda mais devagar, Léo.
          friend (desconversando): É o joelho.
          owner (direta): Você tem dois joelhos novos! Mostrou o raio X pra todo mundo!
          customer (contando): Cinco, sete, onze. Não tem nove.
          friend (se rendendo): Descendo a escada. Atrás das bicicletas.
          owner (parando): Tem uma luz acesa.
          friend (sem jeito): Ué. Eu falei que ia deixar acesa.
          owner (pasma): Por quinze anos? E quem é que paga isso tudo?
          friend (entre os dentes): Não é muito. E você me conhece, eu não sei cancelar nada.
          customer thinks (comovida): Eu só queria os meus quatro reais. E estava ali, com uma chave na mão, e nenhum dos dois tinha coragem de pegar.
          owner (perdida): E a Carla? Não me diga que vocês são casados há trinta anos e ela não sabe de nada!
          friend (surpreso): Claro que sabe. É ela que faz os sanduíches.
          owner (confusa): Que sanduíches?
          customer (com o ouvido na porta): Psiu! Tem alguém aí dentro. Não, tem um monte de gente. Estão batendo palma!
          owner (sussurrando): Léo. Quem é que está batendo palma na nossa loja?
        `,
      },
      {
        title: 'A primeira da lista',
        location: 'Um palco bem pequeno',
        timeOfDay: 'Sábado à noite',
        script: `
          customer (sussurrando): Quarenta cadeiras, e nenhuma vazia! E um palco de verdade, com cortina!
          friend (tímido): É cortina de chuveiro. Todo sábado vem aqui gente que sabe fazer alguma coisa, mas não muito bem.
          customer (encantada): De propósito?
          friend (sério): De propósito. O lado bom todo mundo mostra. Aqui é pro outro. Por isso botei o nome de Lado B.
          owner (comovida): Igual à nossa loja.
          friend (com doçura): Tem uma lista do lado do palco. Vai, lê. Começa de cima.
          owner reads (hesitante): Hoje à noite. Número um, Sônia Prado canta. Número dois, seu Batista e os truques de baralho. Número três, Carla, trombone.
          owner (desnorteada): Mas eu nunca me inscrevi.
          friend (como se não fosse nada): Não, sou eu que ponho o seu nome. Toda semana. A gente espera um minuto, e aí começa pelo número dois.
          owner thinks (emocionada): Toda semana. Quase oitocentos sábados. E eu em casa, achando que tinha acabado.
          owner (em pânico): Léo, faz quinze anos que eu não canto! Vou esquecer a letra!
          customer (prática): Então a senhora veio ao lugar certo.
          friend (em voz alta): Boa noite, minha gente! Hoje a gente começa pelo número um!
          customer (prendendo a respiração): Ficou tudo quieto. Seu Batista deixou cair o baralho inteiro.
          owner (rouca, depois firme): Boa noite. Eu sou a Sônia. Cheguei um pouquinho atrasada.
          friend thinks (feliz): Ela esqueceu a segunda estrofe inteira. Foi a coisa mais bonita que eu ouvi em quinze anos.
          customer (pigarreando): Não quero atrapalhar. Mas vocês vão devolver os meus quatro reais?
          owner (rindo): Nem pensar. Mas no sábado que vem você é a número quatro.
        `,
      },
    ],
  },
};
