import {
  AGE,
  ALONE,
  beforeAdult,
  behind,
  besideAdult,
  counted,
  gap,
  LATIN,
  numberReader,
  type Signs,
  TEEN,
  unlessAdult,
  YEAR,
} from './signs';

const readNumbers = numberReader(
  '- dois/duas três quatro cinco seis sete oito nove dez onze doze treze catorze/quatorze quinze dezesseis/dezasseis dezessete/dezassete dezoito dezenove/dezanove',
  {
    before: '(?:vinte|trinta|quarenta|cinquenta|sessenta|setenta|oitenta|noventa) e ',
    after: '(?!\\p{L}| (?:centos|mil)(?!\\p{L}))',
  },
);
const readPlaces = numberReader(
  'primeiro/primeira segundo/segunda terceiro/terceira quarto/quarta quinto/quinta sexto/sexta sétimo/sétima oitavo/oitava nono/nona décimo',
  { ending: 'º' },
);

const CHILDREN =
  '(?:crianças?|menin[oa]s|adolescentes?|jovens|menores|alun[oa]s|juvenil|juvenis|infantil|infantis|filhos|miúdos)';
const SCHOOL =
  '(?:escolas?(?: (?:primária|secundária|básica))?|colégios?|ensino (?:médio|fundamental|básico)|creches?|secundária|primária|[1-9]º ano)';
const PLACE = `(?:[oa] |um |uma |mesm[oa] )*${SCHOOL}`;
/** What somebody is by now, unless it is only the next class. */
const NOW =
  '(?=[^.]{0,150}(?<!\\p{L})(?:hoje|agora|atualmente|anos depois)(?!\\p{L}))(?![^.]{0,150}(?:hoje|agora) (?:está |vai |estuda )?(?:no|na|ao) )';
const OWN = '(?:filh[oa]s?|menin[oa]s?|sobrinh[oa]s?|irmãos?|irmãs?|net[oa]s?|crianças?)';

/** Nobody's but their own children's. */
const PARENT =
  '(?<!(?:sua|seu|minha|meu|tua|teu|a|o) )(?:mãe|mamãe|pai|papai|viúv[oa]|av[óô]|don[oa] de casa)(?! (?:diz|quer|pensa|acha|chama))';

export const portuguese: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: (text) => readPlaces(readNumbers(text)).replace(/(?<=\d)[ªo](?= (?:ano|serie|série))/g, 'º'),
  past: [
    `(?:gat[oa]s?|cachorr[oa]s?|cães|cão|cavalo|pônei|papagaio|tartaruga|carro|caminhão|bicicleta|barco|casa|uísque|vinho|empresa|padaria|bar)(?: (?:del[ea]|tem|tinha)){0,2},? (?:de )?${AGE} anos`,
    besideAdult('como (?:uma? |seus |suas )?(?:crianças?|filh[oa]s?)'),
    '(?:estrela|astro|atriz|ator) mirim',
    `(?:esper|dorm|trabalh|viv|dur|pass|serv|busc|procur|fic|viaj|naveg|lut|rein|estud|vag|escond)\\p{L}* (?:(?!com |de |a |que |e |tem )\\p{L}+ ){0,3}${AGE} anos`,
    `(?:depois de|após|em|mais de) ${AGE} anos(?! de idade)|(?:guerra|casamento|relação|pena|contrato|viagem|seca|silêncio|paz|carreira|amizade|uísque|exílio|reinado) de ${AGE} anos`,
    `(?:${SCHOOL}|internato) (?:abandonad[oa]|(?:mal-)?assombrad[oa]|em ruínas|fechad[oa])|(?:velh[oa]|antig[oa]) (?:${SCHOOL}|internato)`,
    'anos depois da (?:formatura|escola)',
    `aos ${AGE}(?: anos)?(?=[^.]{0,150}(?:hoje|agora))`,
    `${AGE} anos (?:junt[oa]s|de (?:casad[oa]s|casamento|namoro|relação)|casad[oa]s)`,
    beforeAdult('namorad[oa]s d[oa] (?:colégio|escola)'),
    beforeAdult('(?:foi|era) uma? (?:menin[oa]|criança|garot[oa]|adolescente)(?: \\p{L}+)?'),
    'bodas de (?:\\d+ anos|\\p{L}+)|aniversário de \\d+ anos de (?:casamento|namoro)',
    `(?:${SCHOOL}|\\dº (?:ano|série))(?=[^.]{0,120}(?:reencontr\\p{L}*|(?:se viram|se viu|nos vimos) de novo))`,
    `(?:foi|foram|\\p{L}+(?:ou|eu|iu|ava|(?<!e)ia)) [^.;,]{0,30}?${SCHOOL}${NOW}`,
    `(?:depois|após) (?:d?[oa]) ${SCHOOL}(?=[^.]{0,150}(?:reencontr|voltamos|voltaram))`,
    `(?:eram|éramos|estavam|iam|sentavam|sentávamos|dividiam|era|foi|estava|estudou|ia|tinha) [^.;]{0,40}?(?:em|de|d[oa]|n[oa]|ao|à) ${SCHOOL}${NOW}`,
    `(?:divorci|separ)[^.;]{0,40}?(?:amor|namorad[oa]|paixão) (?:de|d[oa]) ${SCHOOL}|(?:amor|namorad[oa]|paixão) (?:de|d[oa]) ${SCHOOL}(?=[^.]{0,150}(?:divorci|separ))`,
    `(?:depois d[oa]|após [oa]|ao terminar [oa]) ${SCHOOL},? (?:se )?(?:\\p{L}+(?:ou|eu|iu)|foi)(?!\\p{L})`,
    `(?:antig[oa]s?|velh[oa]s?|ex-?) ?(?:colega|amig[oa])s? de (?:${SCHOOL}|classe|turma|sala)`,
    `desde (?:que (?:saiu d|deixou ))?${PLACE}|(?:amig[oa]s?|colegas?|conhecid[oa]s?) (?:de|d[oa]) ${PLACE}`,
    `(?:estudaram|estudamos|foram|fomos) (?:junt[oa]s )?(?:na|no|à|ao|para) ${PLACE}`,
    `(?:terminou|acabou|deixou|concluiu|terminei) ${PLACE}`,
    '(?:quando|em|desde) (?:era )?(?:criança|menin[oa]|pequen[oa]|adolescente),? (?:ela |ele )?(?:queria|sonhava|era|tinha|vivia|lia|\\p{L}+(?:ia|ava))',
    `conheceu (?:[ao] |sua |seu )*(?:espos[oa]|marido|mulher) (?:em|n[oa]) ${SCHOOL}`,
    `(?:era|foi) uma? (?:criança|menin[oa]|adolescente)(?=[^.]{0,150}(?:hoje|agora|aos (?:trinta|quarenta|cinquenta|sessenta)))`,
  ],
  around: [
    '(?:os )?filhos d[oa] (?:irmã|irmão|amig[oa]|vizinh[oa]|prim[oa])',
    besideAdult('escola de magia'),
    '(?:meus|nossos) alunos(?:[^.;,]{0,40}(?:lição|dever))?',
    besideAdult('cara de (?:bebê|criança|menin[oa]|garot[oa])'),
    '(?:escola|colégio) noturn[oa]|(?:escola|aulas)(?=[^.]{0,40}para adultos)',
    `pensa nos seus ${AGE}(?: anos)?`,
    `tinha ${AGE} anos quando (?!te|me)`,
    `(?:lembra(?:-se)?|se recorda|não esquece|nunca esqueceu) [^.;]{0,30}?(?:ter|seus|a?os|tinha) ${AGE}(?: anos)?`,
    `(?:quando )?(?:(?:ele|ela) )?(?:tinha|tinham) (?:só |apenas )?${AGE} anos(?! e (?:agora|ainda))(?=$|[.;,]|[^.]{0,150}(?:morreram|morreu|criad))`,
    `(?:educadora?|dentista|professora?|fonoaudiólog[oa]|ilustradora?|autora?) infantil|vice-?diretora? d[eoa] (?:uma? )?${SCHOOL}`,
    behind(
      PARENT,
      `(?:uma?|os|as|seus|suas|\\d) (?:\\p{L}+ )?(?:${CHILDREN}|menin[oa]|${OWN}|bebês?)(?: (?!de )\\p{L}+)?(?: de ${AGE} anos)?`,
    ),
    `(?:deixa|leva|busca|pega|acompanha|prepara|acorda|traz) (?:as |os |seus |suas |[oa] |\\d )*(?:crianças|filh[oa]s?|gême[oa]s|net[oa]s?)(?: (?:em|n[oa]|à|ao|para [oa]|d[oa]) ${SCHOOL})?`,
    `(?:mãe|mamãe|pai|papai|pais|ti[oa]|av[óô]|madrasta|padrasto)(?: de acolhimento| adotiv[oa]| solteir[oa]| social)? (?:de|que) ${gap(5)}(?:${CHILDREN}|${OWN}|bebês?)(?: de ${AGE} anos)?`,
    `(?<!(?<!\\p{L})(?:seu|sua|meu|minha) )(?:treinadora?|orientadora?|conselheir[oa]|secretári[oa]|bibliotecári[oa]|cozinheir[oa]|merendeir[oa]|porteir[oa]|zeladora?|fonoaudiólog[oa]|monitora?|coordenadora?) ${gap(7)}(?:de |d[oa] |em |n[oa] )?(?:${SCHOOL}|${CHILDREN}|escolar)`,
    `(?:(?:[oa]s?|sua|seu|seus|suas) )?(?:filh[oa]s?|gême[oa]s|net[oa]s?)(?: del[ea])? (?:acabou de |acabaram de |já )?(?:entrar|entrou|começar|começou|começa|vai|vão|está|fez|faz) ${gap(2)}(?:em |n[oa] |à |ao )?(?:${SCHOOL}|${AGE}(?: anos)?)`,
    `(?:para|com|entre) (?:as |os )?(?:crianças|alun[oa]s|adolescentes|jovens)|(?:acolheu|recebeu|criou|treinou|ensinou|salvou) ${gap(2)}(?:crianças|adolescentes|jovens|meninos|meninas)`,
    `(?:tem|têm|com) \\d ${OWN},? (?:de )?${AGE}(?: anos)? e ${AGE} anos|(?:aprendeu|começou) ${gap(3)}aos ${AGE} anos`,
    `(?:ensina|dá aulas?|treina|trata|atende|cria|educa|cuida|ajuda|adotou|trabalha|dirige|conduz|escreve) ${gap(4)}(?:${CHILDREN}|${SCHOOL}|escolar)`,
    '(?:gosta|ama|adora|quer(?: ter)?|ter|tem) (?:de |d?as |\\d |mais )?(?:crianças|filhos)(?! de)',
    `(?:mãe|pai|ti[oa]|av[óô])(?: solteir[oa])? (?:\\p{L}+ )?de ${gap(3)}(?:${CHILDREN}|${OWN})`,
    `(?:tem|têm|com) (?:uma? )?${OWN} de ${AGE} anos|(?:[oa] )?(?:${OWN} del[ea]s?|(?:seu|sua) ${OWN}) (?:tem|fez|faz) ${AGE} anos`,
    `(?<!(?<!\\p{L})(?:seu|sua|meu|minha) )(?:professora?|docente|diretora?|treinadora?|enfermeir[oa]|pediatra|assistente social|psicólog[oa]|educadora?|juíza?) (?:de|d[oa]|n[oa]|em|numa?|para) ${gap(3)}(?:${SCHOOL}|${CHILDREN})`,
    '(?:livros?|contos|hospital|médic[oa]|doutora?|dentista|enfermeir[oa]|psicólog[oa]) (?:infantil|infantis|escolar)|rua d[ao] (?:escola|colégio)(?:, \\d+)?',
    '(?:os|seus) alunos',
    `aos ${AGE} anos,? (?:construiu|aprendeu|começou|deixou|perdeu|chegou|\\p{L}+(?:ou|eu|iu))|desde os ${AGE} anos|quando tinha ${AGE} anos`,
    `(?:para|às|aos) (?:as |os )?(?:crianças|menin[oa]s|adolescentes|alun[oa]s|jovens)`,
    `(?:gême[oa]s|filh[oa]s)(?: del[ea]s?)? (?:entram|vão|começam|estão) ${gap(2)}${SCHOOL}`,
    `anos n?(?:em )?${PLACE}|até os ${AGE} anos|(?:estudou|trabalhou|viveu|ensinou|passou) ${gap(3)}${AGE} anos`,
    `filh[oa]s? del[ea]s? (?:vai|vão|estudam?|está|estão) (?:ao?|à|n[oa]) ${SCHOOL}|ídolo (?:adolescente|juvenil|teen)|caçula(?: del[ea])? (?:tem|fez) ${AGE} anos`,
    `(?:dirig\\p{L}+|conduz\\p{L}*|motorista d[eo]) (?:o |um )?(?:ônibus|autocarro) escolar`,
    `(?:para (?:[oa]s |seus )?|às |aos |a )(?:crianças|menin[oa]s|adolescentes|alun[oa]s)(?: (?:de |d[oa] )${SCHOOL})?`,
    `(?:ao lado|perto|em frente) (?:de uma?|d[oa]|à|ao) ${SCHOOL}|(?:fica|mora|vive) (?:junto|em frente) (?:à|ao) ${SCHOOL}`,
    `(?:tem|têm|com) \\d filh[oa]s adolescentes|em frente a uma? ${SCHOOL}`,
  ],
  minors: [
    'quase 18(?: anos)?(?! (?:horas|meses|dias))',
    unlessAdult(
      '(?:foto|hamster|representante|passeio) da (?:turma|sala)|tabuada|time da escola|férias de verão',
    ),
    '(?:de|tem|com|,) (?:\\d+|seis|sete|oito|nove|dez|onze) meses(?! (?:de (?:gravidez|trabalho|prisão)|depois|antes))|(?:primeiro|1º|último) dia de aula',
    unlessAdult(
      'mesada|brinca (?:ainda )?(?:de (?:boneca|carrinho|pega-pega|esconde-esconde)|com (?:suas |minhas )?(?:bonecas|pelúcias))|(?:aprend\\p{L}+ a|já sabe|já sei) (?:escrever|contar|amarrar o \\p{L}+|andar de bicicleta|nadar)|(?:meus pais|minha mãe|meu pai) não (?:me )?deixam?|(?:perdeu|perde|pega|no) (?:o )?ônibus escolar|(?:minha|sua) turma vai|férias escolares|boletim|menin[oa] prodígio|espinhas no rosto|feira de ciências',
    ),
    unlessAdult(
      '(?:prova|teste|aula) de (?:matemática|português|história|ciências|geografia|educação física)|(?:na|da) educação física|(?:a|minha) professora me (?:botou|colocou|mandou|deixou|deu)|(?:com|faz|fazer|fiz|terminar) (?:a|minha) lição|(?:mais (?:alt[oa]|nov[oa]|rápid[oa]|baixinh[oa])|menorzinh[oa]|melhor|menor) d[oa] (?:minha |sua )?(?:sala|turma)|(?:peça|teatro|coral) da escola|figurinhas',
    ),
    unlessAdult(
      '(?:meus? pais?|minha mãe|papai|mamãe) (?:me )?(?:deixou|deixaram|botou|colocou) de castigo|de castigo|(?:dorme|durmo|dormir) (?:ainda )?com (?:a )?(?:luz|luzinha)|acredita em (?:papai noel|fada do dente|coelhinho)|monstros? (?:debaixo|embaixo) da cama|quando (?:eu |ela |ele )?crescer|quando (?:eu |ela |ele )?for grande|no acampamento (?:ganhei|fiz)|corrida do saco',
    ),
    `fez ${AGE} anos (?:n[oa]|ontem|hoje|em)(?! (?:guerra|casa))`,
    'criancinhas?|guris?|molec[ao]s?|moleques?|coroinhas?|daminhas?(?: de honra)?|lobinhos?|(?:jogadora?|goleir[oa]|capitã(?:o)?|atleta|time) (?:d[oa] )?sub-?(?:[6-9]|1[0-8])|mirim',
    '(?:primeira|1º) (?:comunhão|eucaristia)|crisma|fada do dente|dente mole|rodinhas|recreio|boletim escolar|hora do recreio|merenda|excursão da escola|mesada|festa de (?:15|debutante)|lição de casa|mochila escolar|escoteir[oa]|gincana|catequese',
    '(?:minha |sua |a )?(?:mãe|mamãe|mainha|pais|papai|pai|avó) (?:não |só )?(?:me (?:deixa|deixam|deixou)|deixa eu|disse que (?:eu )?posso|falou que (?:eu )?posso)|de castigo',
    '(?:alun[oa]s?|estudantes?|turma|professora) d[oa] [1-9]º (?:ano|série)(?! d[eoa] \\p{L}+)|vestibulinho',
    `(?:só|quase|apenas|mal|com|recém) ${TEEN}${ALONE}`,
    `(?:faz|fará|completa) ${TEEN} n(?:este|esta|[oa])|até (?:completar|fazer) 18|antes de fazer ${TEEN}|quando (?:ela |ele )?crescer|(?:faz|esquece) (?:a lição|o dever|a tarefa) de casa`,
    'crianças?|menin[oa]s?(?! de (?:1[89]|[2-9]\\d)(?!\\d))|menininh[oa]s?|garotinh[oa]s?|novinh[oa]s?|ninfetas?|infantis|menor(?:es)? de idade|adolescentes?|adolescência|puberdade|dentes? de leite|debutante',
    'escol(?:as?|inhas?)(?! de (?:arte|cinema|culinária|dança|design|música|samba|teatro))|colégios?(?! de (?:abogados|médicos))|colegiais|colegial|creche|secundaristas?',
    '(?:ensino|do) (?:médio|fundamental|básico)|(?:[6-9]º|1[0-2]º|10º) ano|[1-9]º (?:série|colegial)|[1-5]º ano (?:do|da) (?:ensino|primári|fundamental|escola)',
    `(?<!(?<!\\p{L})(?:há|faz|por|durante|em|após|cada|trabalhou|viveu|últimos|desde há) )${AGE} (?:anos|aninhos)(?! (?:de (?!idade)|mais|menos|depois|antes|atrás|como|na |no |\\p{L}+ndo|d[eo] ))|idade[ :=]*${AGE}|${TEEN} primaveras`,
    `(?:tem|tenho|fazer|fez|faz|fará|completou|aparenta) (?:só |apenas |quase |recém )?${TEEN}(?:${ALONE}| e (?!\\d)| mas| ontem| hoje| em| no| na)|(?:jovem|garot[oa]|m[ao][çc]a|m[ao][çc]inha|miúd[oa]|rapaz|menin[oa]) de ${TEEN}${ALONE}|com (?:seus|meus) ${TEEN}`,
    '(?:menor(?:es)? de|menos de) 18|ainda não (?:\\p{L}+ ){0,2}(?:18|maior de idade|adult[oa])|não (?:tem|fez|completou) 18|(?:faz|fará|completa) 18 (?:daqui|em|no|logo)|faltam? [^.;]{0,20}(?:maioridade|maior de idade|18)',
    `(?:nascid[oa]|nasceu|nasci|nascimento|rg|passaporte|identidade)[^.;]{0,24}?${YEAR}|(?:rg|passaporte|identidade)[^.;]{0,14} ${TEEN}`,
    `internato|até (?:\\p{L}+ )?ser (?:maior de idade|adult[oa])|(?:bom|boa|melhor|pior) alun[oa]`,
    `${TEEN} (?:verões|invernos|primaveras)|não chegou aos ${TEEN}|(?:ônibus|autocarro) escolar`,
    `(?:faz|fará|farei) (?:18|${TEEN}) anos (?:amanhã|este|esta|neste|nesta|em breve|no (?:ano que vem|próximo|verão|outono|inverno|fim|dia|mês)|na (?:primavera|próxima|semana))|(?:é|sou|sendo) de menor|^de menor$`,
    'não (?:pode|posso) votar',
    '^menor(?:$|,| mas)|vai ao jardim de infância',
  ],
  little: [
    unlessAdult('filhinh[oa]s?|(?:filh[oa]|sobrinh[oa]|prim[oa])s? pequen[oa]s?|netinh[oa]s?'),
    unlessAdult(
      `principezinho|princesinha|pequen[oa] (?:príncipe|princesa|pirata|mag[oa]|brux[oa]|cavaleiro|rei|rainha|bailarina|cientista|astronauta|herói|anjo)|(?:meu|minha|nosso|nossa) (?:caçula|pequen[oa]|mais velh[oa])|aniversário de ${AGE} anos(?! de (?:casamento|namoro))`,
    ),
    unlessAdult(
      '(?:filh[oa]|menin[oa]|garot[oa]) d[oa]s? vizinh[oa]s?|chupeta|babador|macacãozinho|carrinho de beb[ê]|cadeirão|triciclo|velotrol|lancheira',
    ),
    unlessAdult(
      '(?:meu|nosso) (?:filho|sobrinho|neto|afilhado)|(?:minha|nossa) (?:filha|sobrinha|neta|afilhada)',
    ),
    counted(
      '(?:menin[oa]|garot[oa]|guri(?:a)?|irmão|irmã|sobrinh[oa]|filh[oa]|net[oa]|prim[oa]|princesa|príncipe|gêm[eo][oa]s)',
      'de|uns|tem|com|fazendo|que tem|de uns',
    ),
    `(?:tem|faz|fazendo|não passa de|parece ter|aparenta) (?:uns |só |apenas )?${AGE}${ALONE}`,
    unlessAdult(
      'irmão(?:zinho)? caçula|irmã(?:zinha)? caçula|irmãozinho|irmãzinha|garoto(?! (?:de programa|propaganda))|guris?|guria|moleques?|piás?|pivetes?|coroinhas?|daminhas?|lobinhos?|aniversariante mirim',
    ),
    '(?:um|o|uma|a|seu|esse|do) (?:\\p{L}+ )?(?:beb[ê]|nen[êé]m?)|(?:beb[ê]|nen[êé]m?)s|(?:beb[ê]|nen[êé]m?)(?= (?:que|com|de|em|no|na|balbuci\\p{L}*|bochech\\p{L}*|dorm\\p{L}*|ri|rindo|chora\\p{L}*))|recém-nascid[oa]s?',
  ],
  named: [
    unlessAdult(
      '(?:filh[oa]|filhinh[oa]|sobrinh[oa]|net[oa]|afilhad[oa]|pequen[oa]|caçulinha|caçula|creche)',
    ),
  ],
  memories: [
    `quando (?:era|éramos|tinha) (?:criança|menin[oa]|pequen[oa]|adolescente|${AGE})|(?:em|de|como) (?:criança|menin[oa]|bebê)|infância`,
  ],
  jobs: [
    'dirige (?:um|uma|o|a) (?:internato|escola|colégio)',
    '(?:pai|mãe|viúv[oa]) (?:divorciad[oa] |solteir[oa] )?de (?:[2-9]|dois|duas|três|quatro) (?:\\p{L}+ )?(?:crianças|filh[oa]s|adolescentes|menin[oa]s)',
    `(?:dá aulas?|ensina|leciona) (?:para |no |na |em |ao |a )(?:o |a )?(?:${SCHOOL}|\\dº ano)|(?:fotógraf[oa]|dentista) escolar`,
    `(?<!(?<!\\p{L})(?:sua|seu|minha|meu) )(?:prof(?:essora?)?|treinadora?|técnic[oa]|motorista|diretora?|enfermeir[oa]|educadora?|monitora?|coordenadora?) (?:de |d[oa] |d[oa]s |na |no )?(?:van escolar|ônibus escolar|transporte escolar|(?:ensino )?(?:fundamental|médio|infantil)|educação infantil|${SCHOOL}|(?:time )?sub-?\\d+|pediatria|juvenis|time juvenil)`,
  ],
  elsewhere: [
    '(?:as |nossas |os |nossos |seus )?(?:crianças|filhos|pequenos|meninos|meninas) (?:estão|foram|ficaram|dormem|já|tão|estavam) (?:\\p{L}+ ){0,2}(?:com|na casa|pra casa|para a casa|para casa|dormindo|na vó|no acampamento|dormiram)(?: (?:da|do|dos|a|o|os) \\p{L}+)?',
    'sem (?:as |os )?(?:crianças|filhos)',
  ],
};
