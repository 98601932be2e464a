import { AGE, ALONE, behind, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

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
};
