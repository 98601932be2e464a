/*
 * Holds the Portuguese half of a conversation: patterns that recognise what somebody has just
 * told, paired with short replies to say back. Entries in sorrows, joys and moments put a pattern
 * first and two alternative replies after it, while gentle, bright, cheers and deepen are plain
 * lines with no pattern of their own. PET and CLOSE are pieces of regular expression source
 * spliced into larger patterns, which go through words before landing in the exported object. All
 * of this is evaluated once, when the module loads, so the two fragments have to be declared above
 * the export that interpolates them.
 */
import { words, type News } from '../phrasebook';

/**
 * Source text for one animal word, spliced into the pet loss, adoption and everyday pet patterns.
 * The outer (?:...) keeps the alternatives together: without it, a following " morreu" would
 * attach to "pet" alone, and a bare "gato" would count as a death. It is non-capturing, so
 * splicing it in adds no group to the host pattern. The [oa] endings cover both genders, while
 * diminutives need their own stems because "gatinho" doesn't begin with "gato" or "gata". Only
 * singular forms are listed; the everyday entry appends s? itself, which turns "gato" into a match
 * for "gatos".
 */
const PET =
  '(?:gat[oa]|gatinh[oa]|cachorr[oa]|cachorrinh[oa]|cão|cadela|hamster|coelho|cavalo|passarinho|papagaio|bichinho|pet)';
/**
 * People whose death or illness calls for sympathy, used by those two sorrows entries. The host
 * patterns allow a few words between the person and the event: up to four before a death, up to
 * five before an illness. "Meu pai vai ter que ser operado" matches because "vai ter que ser"
 * fills four of the five places. That gap takes only letters and single spaces, so a comma or full
 * stop ends it, which keeps a relative in one clause from being tied to an event in the next.
 * Widening this list widens both entries at once.
 */
const CLOSE =
  '(?:mãe|pai|avó|avô|vó|vô|irmã|irmão|tia|tio|prim[oa]|esposa|marido|mulher|filh[oa]|amig[oa]|colega|vizinh[oa]|namorad[oa]|sogr[oa])';

/**
 * Narrow entries stand above broad ones: "ganhei um emprego" fits the job joy and also the later
 * bare "ganhei", so order matters to any top-down search. Replies with {it} need a pattern with a
 * group named it; chocolate(?! quente) leaves hot chocolate to the drinks entry. Backslashes are
 * doubled in strings because '\p' would collapse to "p". Travel is a literal without the i flag,
 * since ignoring case would let \p{Lu} accept small letters: "vou para Lisboa" matches, "vou para
 * casa" doesn't. The aside pattern is anchored to the start, after optional fillers such as "ok,
 * ".
 */
export const news: News = {
  sorrows: [
    [
      words(
        `sacrificar (?:noss[oa]|meu|minha|[oa]) ${PET}|eutanásia|${PET} (?:\\p{L}+ ){0,4}(?:morreu|faleceu|se foi|fugiu|sumiu|foi atropelad[oa])|(?:perdi|perdemos|enterramos|saudades? d[oa]) (?:noss[oa]|meu|minha)? ?${PET}`,
      ),
      'Ah, não, sinto muito mesmo. A casa fica quieta demais depois. Como era o jeitinho dele ou dela?',
      'Sinto muito. Não é “só um bicho”, é família. Quanto tempo vocês ficaram juntos?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,4}(?:morreu|faleceu|partiu dessa)|(?:perdi|enterrei) (?:meu|minha) ${CLOSE}|velório|enterro|luto`,
      ),
      'Meus sentimentos. Não existe palavra certa, então vou só ficar aqui um pouco. Quer me contar como era essa pessoa?',
      'Sinto muito. Esse lugar ninguém mais ocupa. Do que você mais se lembra?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,5}(?:hospital|câncer|doente|cirurgia|operad[oa]|operar|avc|internad[oa]|uti|demência)|diagnóstico`,
      ),
      'É muita preocupação para carregar o dia inteiro. O que os médicos dizem?',
      'Sinto muito. A espera é a pior parte. Tem alguém ajudando você com tudo isso?',
    ],
    [
      words(
        'terminamos|terminou comigo|me (?:largou|traiu|deixou)|separação|nos separamos|divórcio|divorci\\p{L}*|acabou o namoro',
      ),
      'Puxa, sinto muito. Tira o chão da gente, mesmo quando já dava para ver. Como você está segurando as pontas?',
      'Isso dói, e não tem atalho. Para quem você já contou?',
    ],
    [
      words(
        'fui demitid[oa]|me demitiram|me mandaram embora|perdi (?:o|meu) emprego|não (?:passei|fui escolhid[oa]|consegui) (?:na|a|o) (?:entrevista|vaga|emprego)|não consegui a vaga|rejeitad[oa]',
      ),
      'Isso arde. E diz menos sobre você do que parece hoje. O que disseram?',
      'Sinto muito, você esperava outra coisa. Do que você precisa primeiro, um plano ou alguém para reclamar junto?',
    ],
    [
      words('reprov(?:ei|ad[oa])|não passei|fui mal|bombei|falhei|deu errado'),
      'Ai. Tanto esforço, e aí isso. Tem segunda chance?',
      'Que amargo. Qual foi a parte mais difícil?',
    ],
    [
      words(
        'brig(?:uei|amos|a)|discuti(?:mos)?|discussão|gritou comigo|mentiu para mim|mentiu pra mim|não fala mais comigo|me xingou',
      ),
      'Uma briga dessas fica no corpo o dia inteiro. Foi por causa de quê?',
      'Sinto muito, não é assim que se trata ninguém. O que você queria que a pessoa entendesse?',
    ],
    [
      words('acidente|bati o carro|caí|caiu (?:da|na|no|do)|quebrei (?:o|a) (?:braço|perna|pé|pulso)|torci'),
      'Ah, não! Você está bem?',
      'Que susto. Tem alguém cuidando de você?',
    ],
    [
      words(
        'roubad[oa]|me roubaram|assalt\\p{L}*|perdi (?:minha|meu|minhas|a|o|as) (?:carteira|celular|chaves?|passaporte|bolsa)|(?:celular|notebook|carro|geladeira|máquina de lavar|computador|chuveiro|guarda-chuva|bicicleta) (?:\\p{L}+ )?(?:quebrou|pifou|estragou|morreu|travou)|pifou|quebrou (?:meu|minha)',
      ),
      'Ah, não, logo isso. Dá para salvar alguma coisa?',
      'É exatamente o que ninguém precisa. E agora, como fica?',
    ],
    [
      words(
        '(?:dia|semana|noite|mês|manhã) (?:ruim|horrível|péssim[oa]|terrível|difícil|de cão|de merda|do cão)|pior (?:dia|semana)',
      ),
      'Então senta, essa parte já passou. O que deu errado primeiro?',
      'Sinto muito, tem dia assim. Qual foi o pior momento?',
    ],
    [
      words('não consigo dormir|não (?:dormi|preguei)|insônia|mal dormi|acordad[oa] desde'),
      'Sem sono, cada pensamento dobra de tamanho. Qual deles fica rodando?',
      'Que noite comprida. É uma coisa só, ou tudo ao mesmo tempo?',
    ],
    [
      words(
        'dívidas?|sem dinheiro|não consigo pagar|aluguel (?:aumentou|subiu)|apertad[oa] de grana|no vermelho|boletos?',
      ),
      'Preocupação com dinheiro senta à mesa com a gente. Tem algo para resolver ainda esta semana?',
      'Isso pesa em todo o resto. O que é mais urgente?',
    ],
    [
      words(
        'cancelaram|desmarc\\p{L}*|me deu bolo|levei um bolo|esqueceram (?:do )?meu aniversário|não me convidaram|me ignora|vácuo',
      ),
      'Isso espeta. A gente se anima, e aí não tem ninguém. Disseram por quê?',
      'Sinto muito, você merecia mais. O que você mais queria daquilo?',
    ],
  ],
  joys: [
    [
      words(
        '(?:consegui|ganhei|peguei|arrumei) (?:o|a|um|uma) (?:nov[oa] )?(?:emprego|vaga|trabalho|promoção|aumento|bolsa|estágio|papel)|fui (?:promovid[oa]|contratad[oa]|aceit[oa]|chamad[oa])',
      ),
      'Você conseguiu! Parabéns! Qual foi a primeira coisa que fez quando soube?',
      'Isso! Eles reconhecem gente boa. Quando começa?',
    ],
    [
      words(
        'passei (?:na|no|em|de)|me formei|formatura|tirei (?:a|minha) (?:carteira|habilitação)|fui aprovad[oa]|entreguei o tcc',
      ),
      'Passou! Todas aquelas noites valeram. Quem já sabe?',
      'Parabéns! O que você vai fazer primeiro, agora que a cabeça está livre?',
    ],
    [
      words('ficou noiv[oa]|ficamos noivos|vai casar|vão (?:se )?casar|casamento|pediu em casamento|noivado'),
      'Que notícia linda, parabéns! Como foi?',
      'Ah, que coisa boa! O que você mais está esperando?',
    ],
    [
      words('grávida|bebê|nasceu|vou ser (?:tia|tio|avó|avô|mãe|pai)|sou (?:tia|tio)'),
      'Uma pessoa novinha no mundo! Parabéns! Como está todo mundo?',
      'Que notícia! Como você ficou sabendo?',
    ],
    [
      words(
        '(?:peguei|consegui|achei|comprei|compramos) (?:\\p{L}+ )?(?:as chaves|o apartamento|um apartamento|a casa|uma casa|apê)',
      ),
      'Sua própria porta! O que entra primeiro?',
      'Parabéns! Como você soube que era esse?',
    ],
    [
      words(`(?:adotei|adotamos|ganhei|peguei|pegamos) um(?:a)? (?:nov[oa] )?${PET}`),
      'Ai, que delícia! Qual é o nome?',
      'Chegou alguém com opinião própria! Quem manda na casa agora?',
    ],
    [
      words(
        '(?:é|hoje é) (?:o )?meu aniversário|meu niver|faço (?:\\d\\d|trinta|quarenta|cinquenta)|fiz (?:\\d\\d|trinta) anos',
      ),
      'Feliz aniversário! Espero que alguém tenha cuidado do bolo. Como vai comemorar?',
      'Tudo de bom! O que faria desse um bom dia?',
    ],
    [
      words('comprei (?:as |a )?(?:passagem|passagens)|reservei|de férias|férias (?:começam|chegaram)'),
      'Dá até para contar os dias! O que você mais quer fazer?',
      'Que bom! O que vai na mala que ninguém adivinharia?',
    ],
    [
      words(
        'ganhei|ganhamos|vencemos|terminei (?:meu|minha|o|a)|finalmente (?:terminei|acabei|consegui)|consegui[!]|deu certo|primeiro lugar|publicaram',
      ),
      'Você fez mesmo! Como é, agora que é verdade?',
      'Merece uma dancinha. Qual foi o trecho mais duro?',
    ],
    [
      words(
        '(?:está|tá|estou|tô) (?:bem |muito )?melhor|teve alta|saiu do hospital|exames? (?:deu|deram) (?:bom|negativo|tudo certo)|se recuperou',
      ),
      'Que alívio! Solta o ar até o fim. Como vai comemorar isso?',
      'Fico muito feliz. Quem soube primeiro?',
    ],
    [
      words('me elogi\\p{L}*|elogio|orgulh\\p{L}* de mim|me agradeceu'),
      'E com razão! O que disseram exatamente? Quero cada palavra.',
      'Guarda isso para os dias de chuva. E você, do que mais gostou no que fez?',
    ],
  ],
  gentle: [
    'Claro. Conta mais, se quiser, não tenho pressa.',
    'Isso fica com a gente. No que você mais pensa?',
    'Estou aqui, e você não precisa arrumar nada antes de me contar.',
    'O que deixaria esta noite um pouquinho mais leve?',
    'Quem está com você nesses dias?',
    'Que bom que você me contou isso.',
    'Leve o tempo que precisar. O que ajuda quando bate de repente?',
  ],
  bright: [
    'Entendo esse sorriso. Para quem você vai contar agora?',
    'Melhora a cada frase. O que mais?',
    'Fico feliz junto. Qual foi o primeiro pensamento?',
    'Aproveita, esses momentos são raros. Como vai comemorar?',
  ],
  cheers: ['Antes de tudo, parabéns!', 'Ah, que bom!', 'Aliás, isso é ótimo.'],
  moments: [
    [
      words(
        'queimei|queimou|derramei|derrubei|esqueci|confundi|errei|perdi o (?:ônibus|trem)|ops|me atrapalhei',
      ),
      'Acontece com os melhores. Deu para salvar alguma coisa?',
      'Você não é a primeira pessoa desse clube. Alguém viu?',
    ],
    [
      words(
        'aniversário|(?:faz|vai fazer|completa) \\d\\d|presentear|presentes?|(?:o que|que) (?:dar|comprar) (?:pra|para|de)',
      ),
      'Isso merece capricho! O que faz essa pessoa sorrir?',
      'Os melhores presentes mostram que alguém escutou. O que ela comentou ultimamente?',
    ],
    [
      words(
        '(?<it>lasanha|pizza|macarrão|sopa|feijoada|bolo|pão de queijo|biscoitos?|pão|panquecas?|salada|sushi|hambúrguer|strogonoff|coxinha|brigadeiro|arroz|ovos|moqueca|tapioca|churrasco|tacos?|sorvete|sanduíche|pastel|pudim|açaí|batata frita|chocolate(?! quente))',
      ),
      '{it}! Boa escolha. Quem vai poder comer?',
      '{it}, o cheiro chega até aqui. É receita de família, ou no olho?',
    ],
    [
      words('cozinh\\p{L}+|jant\\p{L}+|almoç\\p{L}+|café da manhã|receita|fome|comi|comer|comida'),
      'Uma refeição conta muito de um dia. O que tem na mesa?',
      'Agora me deu fome. O que você faria de olhos fechados?',
    ],
    [
      words('(?<it>café|chá|cappuccino|expresso|chocolate quente|chimarrão)'),
      'Uma boa xícara salva metade do dia. Como você toma?',
      'Conheço essa necessidade. É para acordar, ou pelo minuto de calma em volta?',
    ],
    [
      words(
        '(?:vem|vêm|vai vir|vão vir) (?:aqui|me visitar|pra cá|com|passar|para)|visitas?|convidados|dormir aqui',
      ),
      'Casa cheia! O que vocês vão aprontar?',
      'Visita muda o som da casa. Você gosta quando chegam, ou quando vão embora?',
    ],
    [
      words(
        'primeiro dia|começo (?:na|no|amanhã|segunda|em)|começar na|emprego novo|trabalho novo|escola nova|nov[oa] (?:emprego|escola|equipe)',
      ),
      'Primeiro dia tem um frio na barriga só dele. O que você já sabe sobre isso?',
      'Um recomeço! O que faria desse um bom primeiro dia?',
    ],
    [
      words('chefe|patrão|patroa|gerente|supervisor[a]?|coordenador[a]?'),
      'Quem manda é metade do trabalho. Como vocês se dão?',
      'A gente aprende a ler essa pessoa como a previsão do tempo. E nos dias bons, como é?',
    ],
    [
      words('colegas?|equipe|time do trabalho'),
      'São as pessoas que fazem um trabalho, ou desfazem. De quem você gosta lá?',
      'Colega é família que a gente não escolheu. Tem alguém que faz você rir?',
    ],
    [
      words(
        'reuni(?:ão|ões)|e-?mails?|apresentação|relatórios?|escritório|trabalh\\p{L}+|turno|projeto|clientes?|prazo|expediente',
      ),
      'O trabalho, então. Sinceramente, de qual parte você gosta?',
      'Tem dia em que o trabalho é que faz a gente. O que o de hoje pediu de você?',
    ],
    [
      words('estud\\p{L}+|faculdade|universidade|aulas?|tcc|prova|provas|curso|aprend\\p{L}+'),
      'Por que justo essa matéria?',
      'Aprender ocupa espaço na cabeça. Que parte é fácil para você?',
    ],
    [
      words('mud(?:ei|ança|ando)|apartamento|apê|moro|meu quarto|minha casa|república'),
      'O que você mostraria primeiro para uma visita?',
      'Um lugar demora para conhecer a gente. Quando começou a parecer a sua casa?',
    ],
    [
      words('jardim|plantas?|tomates?|flor(?:es)?|varanda|horta|rosas'),
      'O que está crescendo melhor agora?',
      'Admiro quem mantém as coisas vivas. Você conversa com elas?',
    ],
    [
      words(
        'chuva|chovendo|chove|neve|sol|ensolarado|tempestade|frio|calor|neblina|tempo|nublado|vento|cinza',
      ),
      'É o seu tipo de clima, ou você só aguenta?',
      'O que se faz por aí num dia assim?',
    ],
    [
      words(
        'show|música|canção|álbum|disco|banda|playlist|violão|guitarra|piano|violino|cant\\p{L}+|coral|bateria',
      ),
      'Música! O que anda no repeat ultimamente?',
      'Tem som que fica por anos. Como isso começou?',
    ],
    [
      words('filme|série|episódio|netflix|documentário|cinema|novela|assist\\p{L}+'),
      'Você veria de novo?',
      'Sem contar o fim: deixou você acordado além do planejado?',
    ],
    [
      words('livros?|livraria|romance|ler|lendo|li|leitura|biblioteca|gibi'),
      'Livro é boa companhia. Por que tipo de história você sempre cai?',
      'Você lê a última página primeiro? Não conto para ninguém.',
    ],
    [
      words('jog(?:o|os|ar|uei|ando)|playstation|xbox|switch|xadrez|quebra-cabeça|minecraft|videogame'),
      'Você joga para ganhar, ou pela companhia?',
      'Só mais uma partida, e são três da manhã. O que prende você nisso?',
    ],
    [
      words(
        'academia|corr(?:er|i|ida)|ioga|yoga|nadar|nadei|natação|futebol|tênis|bicicleta|bike|trilha|treino|treinei|musculação',
      ),
      'E depois, mais para herói ou mais para a horizontal?',
      'Respeito! É pelo corpo ou pela cabeça?',
    ],
    [
      words('caminh\\p{L}+|passear|passeio|parque|floresta|praia|lago|rio|montanhas?|mar|lá fora'),
      'Parece ar fresco para a cabeça. Você tem um canto preferido?',
      'O que você reparou no caminho que os outros não veem?',
    ],
    [
      /(?<!\p{L})(?:[Vv]iag\p{L}+|[Vv]iaj\p{L}+|[Ff]érias|voo|exterior|(?:[Vv]ou|[Vv]amos) (?:para|pra|a) (?:o |a )?\p{Lu}\p{L}+|trem para|excursão)(?!\p{L})/u,
      'Viagem começa na primeira ideia. O que atrai você lá?',
      'O que você sempre leva e nunca usa?',
    ],
    [
      words(`${PET}s?`),
      'Quem manda de verdade na sua casa, você ou a parte de quatro patas?',
      'Bicho tem opinião. Como o seu avisa quando quer alguma coisa?',
    ],
    [
      words('(?:meu|minha|meus|minhas|noss[oa]s?) (?:filh[oa]s?|crianças|gêmeos|pequen[oa]s?)'),
      'Essa turma mantém uma casa acordada. O que andam aprontando?',
      'Com o que fizeram você rir ultimamente?',
    ],
    [
      words('irm(?:ã|ão|ãos|ãs)|prim[oa]s?|sobrinh[oa]s?'),
      'Vocês se parecem, ou é o contrário?',
      'Ninguém mais conhece você há tanto tempo. Vocês se veem muito?',
    ],
    [
      words('mãe|pai|pais|avó|avô|vó|vô|família'),
      'Família é uma história comprida. O que você tem deles?',
      'Sobre o que sempre se fala na mesa de vocês?',
    ],
    [
      words('amig[oa]s?|parceir[oa] de quarto|vizinh[oa]s?|galera'),
      'Como vocês se conheceram?',
      'O que vocês fazem quando estão juntos?',
    ],
    [
      words(
        'comprei|comprar|compras|encomendei|promoção|(?:sapato|celular|carro|sofá|casaco|bicicleta) nov[oa]',
      ),
      'Estava planejado, ou pulou sozinho no carrinho?',
      'Coisa nova quer ser mostrada. O que você gostou nela?',
    ],
    [
      words('faxina|limp\\p{L}+|lavar|lavei|louça|arrum\\p{L}+|pass(?:ar|ei) roupa|aspirador'),
      'Alguém tem que ser o herói. O que falta na lista?',
      'Você faz isso com música, ou na determinação feroz?',
    ],
    [
      words(
        'pint\\p{L}+|desenh\\p{L}+|tric\\p{L}+|croch\\p{L}+|costur\\p{L}+|fotos?|fotografia|escrev\\p{L}+|cerâmica|artesanato',
      ),
      'Fazer algo com as próprias mãos, gosto disso. No que você está mexendo agora?',
      'Você mostra para as pessoas, ou é só seu?',
    ],
    [
      words('ônibus|trem|metrô|trânsito|dirig\\p{L}+|engarrafamento|atras\\p{L}+'),
      'Quanto tempo você leva no caminho?',
      'No caminho se vê as pessoas como são. O que você viu hoje?',
    ],
    [
      words('dentista|médic[oa]|consulta|exames?'),
      'Ninguém gosta, e todo mundo fica contente depois. Ainda vai ser, ou já passou?',
      'Dá nervoso, ou é só a sala de espera que é chata?',
    ],
    [
      words('festa|comemor\\p{L}+|churrasco|barzinho|restaurante|happy hour'),
      'Quem vai estar lá?',
      'Você é mais da pista de dança, ou da boa conversa na cozinha?',
    ],
    [
      words('fim de semana|folga|sábado|domingo|feriado|sem planos'),
      'Como é um bom dia livre para você?',
      'Planos, ou gloriosamente nenhum?',
    ],
    [
      words('sonhei|sonho estranho|pesadelo'),
      'Sonho é um lugar estranho. O que ficou dele?',
      'E o que você pensou quando acordou?',
    ],
  ],
  deepen: [
    'Conta um pouco mais, quero imaginar direito.',
    'E como foi que isso aconteceu?',
    'Continua, estou gostando.',
    'E como é isso para você?',
    'Eu não sabia isso de você. O que mais eu deveria saber?',
    'Sério? E aí?',
    'Tem história aí, não tem?',
    'Agora fiquei com curiosidade.',
    'Já vejo metade da cena. O que mais tem nela?',
    'Sou todo ouvidos.',
    'Isso é mais para bom, ou mais para ruim?',
    'O que fez você pensar nisso agora?',
  ],
  aside:
    /^(?:(?:ok|obrigad[oa]|valeu|bom|bem|ah)[,.! ]+)*(?:enfim|aliás|mudando de assunto|falando (?:em|de|nisso)|outra coisa|vamos falar|mas então)(?!\p{L})/iu,
};
