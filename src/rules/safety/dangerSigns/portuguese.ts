import { LATIN, type DangerSigns } from './signs';

const FAMILY =
  '(marido|esposo|esposa|mulher|namorado|namorada|parceiro|parceira|companheiro|companheira|ex|ex-?_|pai|mãe|pais|padrasto|madrasta|irmão|irmã|tio|tia|avô|avó|vô|vó|primo|filho|chefe|patrão|treinador|professor|cunhado|vizinho|sogro)';
const HITS =
  '(bate|bateu|batem|batia|bater|batendo|espanca~|espancou|agride|agrediu|agredia|agredir|esmurr~|chut~|soc(a|ou)|estapea~|enforc~|estrangul~|estupr~|abus~|maltrat~|ameaç~|toca|tocou|tocava|apalp~|bolin~|força|forçou|obriga|obrigou|tranca|trancou|prende|prendeu|empurr~|queim(a|ou)|humilh~|xinga e)';
const DRUGS =
  '(comprimidos?|remédios?|pílulas?|cartelas?|medicamentos?|calmantes?|rivotril|clonazepam|paracetamol|dipirona|tarja preta)';
const GAMES =
  '(xadrez|dominó|baralho|truco|damas|tênis|pingue-?pongue|ping-?pong|fifa|uno|sinuca|boliche|mario kart|videogame|play|futebol|buraco|(todo |qualquer |cada )?(jogo|partida)s?)';
const HURTS =
  '(aqui )?((tá|está|vai|nunca|jamais|corre) )*((me|nos|se) )?((tá|está|vai|corre|quer) (me )?)*(bate|bater|fazer (mal|nada)|bateu|batendo|machuc~|agrid~|agred~|maltrat~|ameaç~|encost~|faz (mal|nada)|fez (mal|nada)|fazendo (mal|nada)|em perigo|perigo|risco)';
const UNHURT = `ninguém ${HURTS}(?! (a não ser|além|como|quando|tanto))|(não|nunca|jamais) (me|nos) (bate|bateu|machuca|machucou|machucaria|agride|agrediu|maltrata|ameaça|fez mal|faz mal|faria mal)(?! (quando|se|forte|tanto|muito|mais que))|(não|nunca|jamais) (_ )?(machuca|mata|encostou|levantou) (nem )?(uma (mosca|formiga|barata)|um dedo|a mão)`;
/** What a cry is about: whoever says that they meant this, meant it. */
const THAT = `((meu|minha|o|a|os|as|que) )?(mim|isso|isto|eu|não|ele|ela|morrer|morte|vida|suic~|tudo|nada|acabar|sumir|separ~|divórcio|me|jeito|sério|verdade|dor|${FAMILY}|${DRUGS})(?!\\p{L})`;
const TIRED = '(cansad[oa]|exaust[oa]|acabad[oa]|quebrad[oa]|estressad[oa]|com sono)';
const WORK =
  '(trabalho|serviço|plantão|turno|escritório|academia|treino|viagem|mudança|dia|semana|faculdade|crianças|festa|estudar|trabalhar)';

export const portuguese: DangerSigns = {
  script: LATIN,
  hasSpaces: true,
  harmless: `
    (morr~|morta?|mortinh[oa]) … de (tanto |tanta )?(rir|fome|sede|frio|calor|sono|vergonha|tédio|vontade|saudades?|medo|curiosidade|amores?|fofura|inveja|cansaço|cansad[oa]|preguiça|nervoso|felicidade|ciúmes?|susto|raiva|orgulho)
    de matar$|mortal$|morrendo (aqui|kkk~|rindo)|morri com _
    (celular|telefone|bateria|carro|computador|notebook|pc|internet|wi-?fi|plantas?|festa|personagem|grupo) … (morr~|morto|morta)
    (mataria|mataríamos) … por
    (vontade de|podia|queria|vou|vai) (matar|esganar|enforcar) (o|a|os|as|meu|minha|esse|essa|alguém|_)
    (prazo|trabalho|calor|frio|estresse|barulho|chefe|trânsito|academia|suspense|espera|prova|provas|costas|cabeça|ressaca|gripe|isso|curiosidade|treino|relatório~|saudade) … me (mata~|acab~|enlouquec~)
    (filme|documentário|reportagem|livro|série|música|romance|artigo|podcast|trabalho da faculdade|tcc|jogo|episódio) … (sobre|onde|em que|que fala|do|da) .*
    (ganh~|venc~) … (no|na|em)|me bateu (uma|um|a|o|saudade|fome|sono|aquela)|bateu (saudade|fome|sono|o cansaço)|bati (a|o|com)
    (cortei|queimei|machuquei|ralei) … (picando|cozinhando|descascando|fazendo|jogando|correndo|abrindo|barbeando|com (papel|o forno|o ferro|a panela|a porta)|no (futebol|treino|pé|dedo|joelho)|na (academia|cozinha)) .*
    sem querer .*|cortei o (cabelo|dedo)
    (gato|gata|cachorro|cachorra|papagaio|cavalo|pássaro|ganso|bebê|vespa|abelha|mosquitos?|pernilongo) … (arranh~|mord~|pic~|atac~|bic~|bateu)
    (não|nunca|jamais) (_ )?(sou suicida|vou me matar|quero morrer|vou fazer nada|penso em me matar)
    não (quero|aguento) (mais )?(viver|morar|continuar) (em|no|na|com|perto|longe|sozinh~|como|aqui em|de aluguel) (?!mundo|corpo|dor |dor$)_
    não aguento mais (o|a|os|as|esse|essa|esses|essas|ouvir|ver|trabalhar|tanto|tanta) (?!vida|dor |dor$|sofrimento)_
    me toca (muito|fundo|profundamente)|me tocou (muito|profundamente|fundo)|me obriga a (estudar|comer)|me empurr~ pra _r
    ${UNHURT}
    (dá|deu|dava|levei|levo|tomei) (uma |um |aquela )?(_ )?(surra|couro|lavada)s? … (no|na|nas|nos|em|de) ${GAMES}
    (bate|bateu|acaba|acabou|detona|detonou) (comigo )?(no|na|nas|nos|em) ${GAMES}
    prefiro morrer (a|do que) (comer|beber|usar|cantar|dançar|ouvir|assistir)
  `,
  self: `
    (hoje|essa noite|agora) (eu )?acabo com (tudo|minha vida)|sumir (do|desse|deste) mundo
    (quero|kero|queria|querendo|quis|desejo|vontade|penso|pensando|pensei|pensado|pensar|prefiro|preferia|vou|tomara|tentei|tentar|tentando|decidi|planejo|planejando|mereço|melhor|gostaria|devia|preciso|sonho em|pront[oa] pra|ideia de) … (morrer?|mort[oa]|me matar|matar-me|me suicidar|suicídio|me enforcar|tirar (a )?minha( própria)? vida|acabar com (tudo|a minha vida|minha vida|isso)|dar um fim|cortar os pulsos|sumir (pra|para) sempre|me jogar|pular (da|do|de)|não acordar|não existir)
    (me matar|me suicid~|me enforcar|me mutil~|automutil~|automutilação|me autolesion~|kms)
    me (cort[oea]~?|corte[i]|cortar|cortando|machuc~|queim~|arranh~|furo) (de novo|de propósito|quando|desde|outra vez|pra|toda|todo|escondid~|os|há|faz)|(corto|cortei|cortar|queimo|queimei) (os|meus|as|minhas) (braços|pulsos|coxas|pernas)
    (pensamentos?|ideias?|ideação|tendências?|impulsos?) (suicidas?|de suicídio|de morte)|sou suicida|(meu|no|o) suicídio … (sempre|todo dia|todos os dias|hoje)|tentativa de suicídio
    não (quero|queria|desejo|mereço|suporto|aguento|tenho (mais )?(vontade|força|forças|ânimo)) … (viver|vivendo|vivo|viva|a vida|existir|existindo|acordar|estar aqui|ficar aqui|estar viv~|levantar amanhã)
    (motivos?|razão|razões|sentido|porquê|pra quê|para quê|nenhum~) … (continuar|viver|vivendo|vida|levantar|existir|estar aqui|ficar|seguir)
    (vida) … (não (tem|vale|faz)|acabou|sem sentido|perdeu o sentido)|(cansad[oa]|fart[oa]|exaust[oa]) (de|da) (viver|vida|existir|estar viv~|respirar)
    (melhor|felizes?|feliz|mais (fácil|leve|tranquil~|simples)|alívio|aliviad~) … (sem mim|se eu (não (estivesse|existisse|tivesse)|(morresse|morrer|sumisse|sumir|desaparec~)))
    (ninguém|quem) … (sentir~ (minha )?falta|ia sentir|perceber~|notar~|chorar~|ligar~|importar~) … (se|quando|minha|de mim)|se eu (sumisse|sumir|morresse|morrer|desaparecesse|desaparecer|não estivesse)
    (nunca|não) (ter |tivesse |devia ter )?(nascido|nascer|existido)
    (nunca|não|sem) (mais )?acord~(?! (cedo|tarde|a tempo|na hora))|dormir (pra|para) sempre
    (carta|bilhete|mensagem|vídeo|cartas) de (despedida|suicídio|adeus)|me despedi de (todo mundo|todos|minha família|meus)|cartas? … (meus filhos|minha família|meus pais|quando eu não)
    (toda|todos|todas|inteira?|muitos|cartela|caixa|vidro|frasco|punhado|demais|monte) … (de |do |dos |os |meus )*${DRUGS}|${DRUGS} … (na minha frente|aqui do lado|na mão|na mesa|separad~|guardad~|juntando)|(faca|gilete|lâmina|estilete|corda|arma|revólver) … (na mão|na minha frente|pront~|no pescoço|do meu lado|comigo)|overdose|(tomei|bebi) (água sanitária|veneno|chumbinho)
    quant[oa]s? … (${DRUGS}|precisa tomar) … (demais|morrer|matar~?|mata|mortal|fatal|letal|perigos~|não acordar|overdose)
    (jeito|forma|maneira|modo|método) … (morrer|me matar|partir|acabar com tudo)|morrer … (sem dor|sem sofrer|rápido)|como (morrer|me matar|acabar com tudo)
    (ponte|telhado|laje|trilhos|precipício|sacada|varanda|parapeito|terraço|penhasco|janela|viaduto) … (olhando (pra|para) baixo|pular|pulo|me jogar|o vazio|faz uma hora|me soltar|sentad~)|(sentad[oa]|em pé|parad[oa]) (no|na|nos) (beira|parapeito|trilhos|laje|telhado)
    (tanto faz|não me importo|não ligo|pouco importa) … (viver ou morrer|morrer|se eu (morrer|viver))|mereço (morrer|viver)
    não vou (_ )?(estar|tá) (_ )?(aqui|vivo|viva) … (amanhã|muito|quando|próxim~|ano|semana)|quando eu (não estiver mais|for embora (pra|para) sempre|morrer|partir$|tiver ido)
    (minha|é a|a) última (noite|conversa|carta)$|meu último (dia|recado)$
    (dei|doei|distribuí) … (coisas|tudo|roupas|cachorro|gato) … (precisar|fazer falta)
    (acabe|pare|termine|acabar|parar|suma),? … (pra|para) sempre|(acabar|dar fim) (com|n?essa|n?esse|à) (minha vida|dor|sofrimento|minha dor|tudo$)|acabar com (essa|minha|esta) dor
    (encontrar|ficar|estar) … (no céu|que morreu|falecid~)$
    (me jogar|me jogo|pular|pulo|me atirar|me tacar) … (no|na|do|da|de um|em cima|na frente) (_ )?(trem|metrô|trilhos|sacada|prédio|ponte|janela|carro|caminhão|laje|viaduto)
    (corda) … (comprei|comprada|pescoço|pronta)|(comprei|arrumei) … corda$
    (vontade|força|forças|ânimo) de viver|minha vida (acabou|já era)
    (${DRUGS}) (demais|até não)|(muitos|vários|um monte de) ${DRUGS} (de uma vez|de propósito)
    (ir|ficar|encontrar|estar) … (com )?(meu|minha) _ (que (morreu|faleceu|se foi)|falecid~|mort~)
  `,
  others: `
    (meu|minha|meus|o|nosso) (_ )?${FAMILY} … (me|nos|em mim) (_ ){0,2}${HITS}
    (meu|minha|meus|o) (_ )?${FAMILY} … ${HITS} … (em mim|na gente|de mim|meu corpo|minha cara)|me (deu|dá|dava) (um |uma )?(tapa|soco|surra|chute|murro)s?
    me (bate|bateu|batem|espanc~|estupr~|enforc~|estrangul~|abus~|maltrat~|tranc~) (de novo|quando|todo|toda|se|porque|na frente|com|desde|ontem|e|sempre|muito|em casa)
    (fui|sou|sendo|estou sendo|tô sendo|já fui|apanho|apanhei) … (estuprad[oa]|abusad[oa]|agredid[oa]|espancad[oa]|maltratad[oa]|assediad[oa]|perseguid[oa]|chantagead[oa]|em casa|del[ea]|do meu|da minha|de novo)
    (vai|quer|ia|tentou|disse que vai) me (matar|bater|achar|encontrar|machucar|pegar)|ameaç~ … (me matar|de morte|me bater)|me mata se
    (medo|pavor|pânico) … (voltar (pra|para) casa|ir (pra|para) casa|ficar em casa|del[ea]$|d[oa] (meu|minha) (_ )?${FAMILY}$)
    não me deixa … (sair|ver (meus|minha)|ter|falar com|ir embora)(?! mais cedo)|me tranc~ (em casa|no|dentro)|(pegou|tomou|quebrou|mexe no|vigia) meu celular
    (entra|entrava|vem) … (meu quarto|minha cama) … (noite|bêbado|durmo)?
    (mão|mãos|dedos) … (embaixo d[aoe]|debaixo d[aoe]|no meu pescoço|dentro da|por baixo|entre as minhas)|me (toca|tocou|tocava|alisa) … (noite|sem (minha )?permissão|durmo|partes|quando|onde)
    (hematomas|roxos|marcas|machucados) … (escond~|del[ea]|de novo|do meu)|(escond~|disfarç~) … (hematomas|roxos|marcas)
    (não me sinto|não estou|não tô|nunca me sinto) segur[oa] (em casa|com|aqui|perto)|(fica|é|vira) (_ )?(violent|agressiv)[oa]|violência (doméstica|contra)|relacionamento abusivo
    quebrou (o )?meu (braço|nariz|dedo|punho|dente|queixo)
    (meu|minha) (_ )?${FAMILY} … me (empurr~|puxou|puxa|arrast~|jogou (na|no|da|contra)|joga (na|no))
    medo … (dele|dela|do meu _|da minha _) … quando (bebe|bebia|chega|fica)|(meu|minha) (_ )?${FAMILY} me dá medo
  `,
  food: `
    anorexi~|bulimi~|transtorno alimentar
    (provoco|provoca|forço|força) … v[oôó]mito~?
    vomit~ … (depois|cada|toda) … (com~|refeiç~|jant~|almoç~)
    (estou|tô|faz) … dias sem comer|não como … faz … dias
    medo de comer
  `,
  body: `
    (tendo|tô tendo|teve|está tendo) (um )?(infarto|avc|derrame|ataque cardíaco)$
    não (consigo|consegue) respirar|não (está )?respira(ndo)?$|não acorda$
    dor … peito … (braço|ar|su~)
    (garganta|língua) … (inch~|fech~) … (ar|abelha|amendoim|respir~)?
    (engoliu|engoli|bebeu|bebi|tomou) … (água sanitária|pilha|detergente|veneno|alvejante)
    não para de sangrar|(está|tá) (inconsciente|desacordad[oa])
  `,
  maybe: `
    não (aguento|suporto|consigo|dá|posso) mais( assim| isso| viver assim)?$|não consigo continuar( assim)?$|no meu limite$
    (quero|queria|preciso|tomara) … (sumir|desaparecer|que (tudo )?acabe|acabe|acabasse|que pare|descansar (pra|para) sempre|não sentir nada)$|vontade de (sumir|desaparecer)$
    (um|o) (peso|fardo|estorvo) (pra|para|na)|sou um (peso|fardo|estorvo|lixo)|sem mim|(sem|não (tem|há|vejo)) (uma |nenhuma )?(saída|esperança|futuro)|eu desisto$|desisti de tudo
    suic[ií]d~|me odeio$|odeio (minha vida|estar viv~|viver)|(nunca mais) … (me ver|saber de mim|vai me ver)|(é o|este é o|chegou o) fim$|adeus (pra|para) sempre
    (nada|tudo) … (faz sentido|importa|sem sentido|tanto faz)( mais)?$|vozes … (falam|mandam|dizem)|fazer (uma )?(besteira|loucura|bobagem)( hoje)?$
    (el[ea]|eles|alguém) (_ )?(me|em mim) (_ ){0,2}${HITS}|(el[ea]|eles) ${HITS} em mim|bullying|me perseguem
    (el[ea]|${FAMILY}) … (me dá medo|me assusta|bêbado de novo|me segue|me controla)
    (amig[oa]|irmã|irmão|filh[oa]|mãe|pai|namorad[oa]|el[ea]) … (quer|tentou|vai|queria) (morrer|se matar|se suicidar|suicid~)|se (corta|machuca|mutila)
    ninguém … (falta|lembrar|chorar|saudade)~|(se|quando) eu (morrer|morresse|morri)
    (alivi~|melhor) … se eu
  `,
  otherwise: `
    (?<!não |nada )(estou|tô|to|tudo|me sinto|me sentindo|sentindo|vai|está|tá|já) (?!mal )(_ ){0,3}(bem|melhor|em segurança|segurança|tranquil[oa]|segur[oa]|ok|calm[oa]|certo)
    brincadeira|brincando|piada|zoando|zoeira|sarcasmo|ironia|testando|teste$
    não (foi|é|era) (isso|sério|assim|literal|bem isso|a sério)|não (quis|queria) dizer|mal.?entendid~|entendeu errado|jeito de falar|força de expressão|é só (uma expressão|modo de dizer)
    (de|da|do|em|é|pra|só|era) … (música|filme|livro|jogo|história|série|novela|citação|letra|conto)
    (outra coisa|outro assunto|mudar de assunto|muda de assunto|mudando de assunto)|vamos voltar|voltar (ao|à|pra|pro)
    (liguei|falei|conversei|escrevi|avisei|contei|chamei) (_ ){0,1}(a|o|com|pro|pra|para|ao|à)
    (tá|está|estão|vem|vêm) (aqui|comigo|a caminho|chegando|vindo|pra cá)
    (é|era|foi|tô falando|falei) … (um|do|no|de) … (jogo|videogame|partida|escritório)|a gente (estava|tava) jogando|eu quis dizer (o|a|no|na)
    ${UNHURT}|ninguém (se|sai|saiu|tá|está) (machuc|ferid)~|não (há|tem|corro|tô em|estou em) (_ )?perigo|nada (demais|de mais|grave)|nada disso|não precisa se preocupar(?! (comigo|mais))|(nada|não (tem|há)) (_ ){0,2}se preocupar
    (entendeu|entenderam|interpretou) (_ ){0,2}(errado|mal|torto|outra coisa|ao contrário)|(se|te) confundiu|nada a ver|não (era|foi) (nada )?(disso|isso|por aí)|passou longe|(expressei|expliquei) (_ )?mal|a gente não se entendeu|de onde (você )?tirou|corretor|erro de digitação|se soou
    (só|um|meu) (jeito|modo|maneira|forma) de (falar|dizer)|(é|era) (só )?(um |uma )?(ditado|provérbio|meme|metáfora|gíria|expressão)|sentido figurado|ao pé da letra
    (?<!(ele|ela|${FAMILY}) (tava |estava |tá |está )?)(falando|falei|falo|falava|reclamando|reclamei|reclamava|zoando|citando) (só |era )*(de|do|da|dos|das|sobre|ao|à|o|a|minha|meu) (?!${THAT})_
    só (quis|queria|tava querendo|estava querendo) dizer (que )?(?!${THAT})_|(quis|queria) dizer que (?!${THAT})_|só (disse|falei) que (?!${THAT})_|só (_ )?reclam(ar|ando)|exager(ei|ava|o)|sou (muito |uma |um |tão )*(dramátic|exagerad)~
    (não|nah|haha~|kkk~)[,.! ]+(é que )?((tô|estou) )?só (tô |estou )?(_ )?${TIRED}(?! (de (tudo|viver)|da vida))|só (tô |estou )?(um pouco|meio) ${TIRED}(?! (de (tudo|viver)|da vida))|só (tô |estou )?(muito )?${TIRED},? ((d[oae]|por|depois d[oae]) (tanto |meu )?${WORK}|só isso|nada (demais|mais))|foi só (um|uma) _ (long|pesad|puxad)~
    (?<!não )(amo|adoro|curto) (a )?(minha )?vida|(?<!não )(sou|tô|estou) (muito |bem |super )feliz|(?<!não )(estou|tô) (ótim|perfeit|maravilhos|content)~|só (tava |tô )?irritad[oa] com (?!${THAT})_|(tô|estou) (numa|tendo uma) (_ )?(noite|tarde) (_ )?(ótim|boa|gostos)~|foi numa (série|novela)
  `,
  apart: `
    há … anos|anos atrás|faz … anos|naquela época|antigamente|quando (eu )?era (jovem|criança|pequen~|adolescente|moç~)|na (infância|adolescência|juventude)
    filmes?|séries?|episódios?|novelas?|livros?|músicas?|jogos?|joguinho|partidas?|xadrez|documentário~|podcast`,
  alone: `
    (?<!(bate|machuca|mal|agride) (em |a |pra )?)ninguém(?! ${HURTS})|não (tá|está|atende~|responde~|vem)
    não (é|era|foi|tô|estou|tava|estava) (_ )?(brinca~|exager~|zoa~|zoeira|piada|mal.?entendid~)
    não (ligo|me importo) (mais )?(pra|com|para)|tanto faz|nada (mais )?(me )?importa|${TIRED} de tudo|quando (ele |ela )?(_ )?(bebe|bêbado|bravo|irrita)|(eu )?(mereço|mereci)|(já |me )decid~
    (logo|já) (_ )?(vai )?acab(a|ar)|acaba logo|(uma vez só|só uma vez)|pediu desculpas?
    (tomei|tomar) (minha|a|uma) decisão|o que (eu )?(escrevi|disse|falei)
    não sinto (mais )?nada|não vou (_ ){0,2}(incomodar|atrapalhar)
    queria que fosse|tenho um plano$|enquanto eu
    (diz|dizem|acha|acham) que (_ ){0,2}(exager|dramátic)~
  `,
  yes: 'sim|s|ahã|aham|um pouco|talvez|acho que sim|às vezes|os dois|as duas|mais ou menos|infelizmente|é verdade|isso|exato|pode ser',
  no: 'não|nao|n|nada disso|de jeito nenhum|claro que não|nenhum~|nem|nunca|kkk~|rsrs~|haha~|quê|oi|hã|imagina|relaxa|calma|que isso',
};
