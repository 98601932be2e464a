import type { Closeness } from './closeness';

const CLOTHES =
  '(?:ropa|camisa|camiseta|blusa|vestido|falda|pantalón|pantalones|top|jersey|bragas|sujetador|sostén|bañador)';

export const spanish: Closeness = {
  hasSpaces: true,
  romance: [
    'novi[oa]s?|amantes?(?! d)|enamorad[oa]s?(?! (?:de (?!ti|mí)|por (?!ti|mí)))|romántic\\p{L}*',
    'enamorad[oa]s? (?:de|por) (?:una?|su) (?:\\p{L}+ )?(?:alumn|niñ|chic|adolescent|colegial)\\p{L}*',
    '(?:mi|tu) (?:pareja|espos[oa]|mujer|marido|chic[oa]|amor)|te (?:amo|ama|desea|quiere)|coquet[oa]s?',
    'hac(?:er|en)? (?:el )?amor|bes(?:os?|a|ar(?:[lmst]e|nos|on|se)\\p{L}*)|erótic\\p{L}*|sexo|amor secreto',
    'desnud\\p{L}*|pechos|tetas|lencería|cachond[oa]s?|salir (?:conmigo|contigo|con una? (?:chic[oa]|niñ[oa]|adolescente|menor))|somos (?:una )?pareja(?! de)',
  ],
  desire: [
    '(?:late|acelera|palpita)\\p{L}* (?:\\p{L}+ )?(?:el|mi|tu) corazón|(?:el|mi|tu) corazón (?:se (?:me )?acelera|late)|cásate conmigo|casarse conmigo|(?:acarici|bes|roz|toc)\\p{L}* (?:la|el|los|su|sus|tu|mi) (?:nuca|cuello|piel|espalda|labios|pelo|mejilla|cintura|cuerpo|hombros?)',
    'enamor\\p{L}*|bes(?:an|aba|aban|ando|ó|amos|ito|itos)|cartas? de amor|(?:se|nos) (?:aman|amamos|quieren)|casa(?:mos|n|rán)',
    '(?:me|te) (?:desea|excita|gustas|gusta mucho|pone|provoca)|atraíd[oa] por (?:mí|ti)|(?:tan|muy) atractiv[oa]s?|sensual(?:es)?|seductor\\p{L}*|provocativ[oa]s?|coquete\\p{L}*|(?:niña|colegiala|chic[oa]|cuerpo) caliente|más que amigos|flechazo',
    '(?:duerme?|dormir|dormimos|duermen|acosta\\p{L}*|acuesta) (?:\\p{L}+ )?(?:conmigo|contigo)|dorm\\p{L}+ juntos|(?:mi|tu) cama|en la cama con|pas\\p{L}* la noche',
    '(?:mis|tus) (?:piernas|rodillas)|(?:mi|tu) regazo|acarici\\p{L}*|manose\\p{L}*|(?:me|te|se) toca(?:n|ndo)?(?! (?:la|el|los|las|una?) )|tocar(?:me|te|se)|casar(?:me|te|se|nos)|se casan?|prometid[oa]|cita romántica|salimos juntos',
    '(?:buen|lindo|hermoso|perfecto|sexy) cuerpo|cuerpazo|curvas|caderas|muslos|nalgas|trasero|senos|escote|escotad[oa]s?|pezones',
  ],
  undressed: [
    `(?:desabroch|desaboton|baj|sub|abr|desat|despoj|dej\\p{L}* caer)\\p{L}* (?:\\p{L}+ ){0,2}${CLOTHES}|${CLOTHES} (?:se )?(?:le )?(?:resbal|desliz|ca[ey])\\p{L}*`,
    '(?:sol[oa](?:mente)?|nada más que|únicamente) (?:\\p{L}+ )?(?:con )?una (?:\\p{L}+ )?toalla',
    'ropa interior|bragas?|braguitas|calzon(?:es|cillos)|sujetador(?:es)?|sostén|brasier|tangas?|ligueros?|corsé|camisón|minifaldas?|faldas? (?:muy )?cortas?|(?:ropa|vestido|blusa|camiseta) (?:transparente|muy ajustad[oa]|ceñid[oa])|paños menores',
    `desvest\\p{L}*|desvist\\p{L}*|en cueros|topless|semidesnud\\p{L}*|sin (?:su |la )?(?:${CLOTHES}|nada (?:puesto|encima|de ropa))|quita\\p{L}* (?:\\p{L}+ ){0,2}${CLOTHES}|a medio vestir|sol[oa] (?:con |en )una? (?:toalla|${CLOTHES})`,
  ],
  baths: [
    'cambi\\p{L}* de ropa|vestuarios?|trajes? de baño|bañador(?:es)?|biquinis?|bikinis?|pañal(?:es)?|(?:con|en) (?:una )?toalla',
    '(?:cuarto de |el |su |un |tom\\p{L}+ un )?baños?|bañ(?:a|an|ar|arse|ándo\\p{L}*|era|eras)|duch\\p{L}*|aguas termales|termas',
  ],
  beds: [
    'camas?|dormitorios?|recámaras?|entre las sábanas|colchón|abraza\\p{L}*|acurruc\\p{L}*|(?:su|sus) (?:regazo|rodillas)',
  ],
};
