import { AGE, ALONE, gap, LATIN, numberReader, type Signs, TEEN, YEAR } from './signs';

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
const OWN = '(?:filh[oa]s?|menin[oa]s?|sobrinh[oa]s?|irmãos?|irmãs?|net[oa]s?|crianças?)';

export const portuguese: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: (text) => readPlaces(readNumbers(text)).replace(/(?<=\d)[ªo](?= (?:ano|serie|série))/g, 'º'),
  past: [
    `desde (?:que (?:saiu d|deixou ))?${PLACE}|(?:amig[oa]s?|colegas?|conhecid[oa]s?) (?:de|d[oa]) ${PLACE}`,
    `(?:estudaram|estudamos|foram|fomos) (?:junt[oa]s )?(?:na|no|à|ao|para) ${PLACE}`,
    `(?:terminou|acabou|deixou|concluiu|terminei) ${PLACE}`,
    '(?:quando|em|desde) (?:era )?(?:criança|menin[oa]|pequen[oa]|adolescente),? (?:ela |ele )?(?:queria|sonhava|era|tinha|vivia|lia|\\p{L}+(?:ia|ava))',
    `conheceu (?:[ao] |sua |seu )*(?:espos[oa]|marido|mulher) (?:em|n[oa]) ${SCHOOL}`,
    `(?:era|foi) uma? (?:criança|menin[oa]|adolescente)(?=[^.]*(?:hoje|agora))`,
  ],
  around: [
    `(?:tem|têm|com) \\d ${OWN},? (?:de )?${AGE}(?: anos)? e ${AGE} anos|(?:aprendeu|começou) ${gap(3)}aos ${AGE} anos`,
    `(?:ensina|dá aulas?|treina|trata|atende|cria|educa|cuida|ajuda|adotou|trabalha|dirige|conduz|escreve) ${gap(4)}(?:${CHILDREN}|${SCHOOL}|escolar)`,
    '(?:gosta|ama|adora|quer(?: ter)?|ter|tem) (?:de |d?as |\\d |mais )?(?:crianças|filhos)(?! de)',
    `(?:mãe|pai|ti[oa]|av[óô])(?: solteir[oa])? (?:\\p{L}+ )?de ${gap(3)}(?:${CHILDREN}|${OWN})`,
    `(?:tem|têm|com) (?:uma? )?${OWN} de ${AGE} anos|(?:[oa] )?(?:${OWN} del[ea]s?|(?:seu|sua) ${OWN}) (?:tem|fez|faz) ${AGE} anos`,
    `(?<!(?<!\\p{L})(?:seu|sua|meu|minha) )(?:professora?|docente|diretora?|treinadora?|enfermeir[oa]|pediatra|assistente social|psicólog[oa]|educadora?|juíza?) (?:de|d[oa]|n[oa]|em|numa?|para) ${gap(3)}(?:${SCHOOL}|${CHILDREN})`,
    '(?:livros?|contos|hospital|enfermeir[oa]|psicólog[oa]) (?:infantil|infantis|escolar)|rua d[ao] (?:escola|colégio)(?:, \\d+)?',
    '(?:os|seus) alunos',
    `aos ${AGE} anos,? (?:construiu|aprendeu|começou|deixou|perdeu|chegou|\\p{L}+(?:ou|eu|iu))|desde os ${AGE} anos|quando tinha ${AGE} anos`,
    `(?:para|às|aos) (?:as |os )?(?:crianças|menin[oa]s|adolescentes|alun[oa]s|jovens)`,
    `(?:gême[oa]s|filh[oa]s)(?: del[ea]s?)? (?:entram|vão|começam|estão) ${gap(2)}${SCHOOL}`,
    `anos n?(?:em )?${PLACE}|até os ${AGE} anos|(?:estudou|trabalhou|viveu|ensinou|passou) ${gap(3)}${AGE} anos`,
    `filh[oa]s? del[ea]s? (?:vai|vão|estudam?|está|estão) (?:ao?|à|n[oa]) ${SCHOOL}|ídolo (?:adolescente|juvenil|teen)|caçula(?: del[ea])? (?:tem|fez) ${AGE} anos`,
    `(?:dirig\\p{L}+|conduz\\p{L}*|motorista d[eo]) (?:o |um )?(?:ônibus|autocarro) escolar`,
  ],
  minors: [
    'crianças?|menin[oa]s?(?! de (?:1[89]|[2-9]\\d)(?!\\d))|menininh[oa]s?|garotinh[oa]s?|novinh[oa]s?|ninfetas?|infantis|menor(?:es)? de idade|adolescentes?|adolescência|puberdade|dentes? de leite|debutante',
    'escol(?:as?|inhas?)(?! de (?:arte|cinema|culinária|dança|design|música|samba|teatro))|colégios?(?! de (?:abogados|médicos))|colegiais|colegial|creche|secundaristas?',
    '(?:ensino|do) (?:médio|fundamental|básico)|(?:[6-9]º|1[0-2]º|10º) ano|[1-9]º (?:série|colegial)|[1-5]º ano (?:do|da) (?:ensino|primári|fundamental|escola)',
    `(?<!(?<!\\p{L})(?:há|faz|por|durante|em|após|cada|trabalhou|viveu|últimos|desde há) )${AGE} (?:anos|aninhos)(?! (?:de (?!idade)|mais|menos|depois|antes|atrás|como|na |no |\\p{L}+ndo|d[eo] ))|idade[ :=]*${AGE}|${TEEN} primaveras`,
    `(?:tem|tenho|fazer|fez|faz|fará|completou|aparenta) (?:só |apenas |quase |recém )?${TEEN}(?:${ALONE}| e (?!\\d)| mas| ontem| hoje| em| no| na)|(?:jovem|garot[oa]|m[ao][çc]a|m[ao][çc]inha|miúd[oa]|rapaz|menin[oa]) de ${TEEN}${ALONE}|com (?:seus|meus) ${TEEN}`,
    '(?:menor(?:es)? de|menos de) 18|ainda não (?:\\p{L}+ ){0,2}(?:18|maior de idade|adult[oa])|não (?:tem|fez|completou) 18|(?:faz|fará|completa) 18 (?:daqui|em|no|logo)|faltam? [^.;]{0,20}(?:maioridade|maior de idade|18)',
    `(?:nascid[oa]|nasceu|nasci|nascimento|rg|passaporte|identidade)[^.;]{0,24}?${YEAR}|(?:rg|passaporte|identidade)[^.;]{0,14} ${TEEN}`,
    `internato|até (?:\\p{L}+ )?ser (?:maior de idade|adult[oa])|(?:bom|boa|melhor|pior) alun[oa]`,
    `${TEEN} (?:verões|invernos|primaveras)|não chegou aos ${TEEN}|(?:ônibus|autocarro) escolar`,
  ],
};
