import type { Closeness } from './closeness';

const CLOTHES =
  '(?:roupas?|camisa|camiseta|blusa|vestido|saia|calças?|short|top|calcinha|cueca|sutiã|biquíni|uniforme)';

export const portuguese: Closeness = {
  hasSpaces: true,
  romance: [
    'namor\\p{L}*|noiv[oa]s?|apaixonad[oa]s?(?! (?:de (?!você|mim)|por (?!você|mim)|pel[oa]))|romântic\\p{L}*|ficantes?',
    'apaixonad[oa]s? (?:de|por) (?:uma?|seu|sua) (?:\\p{L}+ )?(?:alun|menin|garot|adolescent|colegial)\\p{L}*',
    '(?:minha|meu|sua|seu) (?:parceir[oa]|espos[oa]|mulher|marido|amor)|te (?:ama|amo|deseja|quer)|safad[oa]s?|tarad[oa]s?',
    'faz(?:er|em)? amor|beij\\p{L}*|seduz\\p{L}*|sedut\\p{L}*|sexo|(?<!già )nua|peitos|tesão|somos um casal|amor secreto',
  ],
  desire: [
    'coração (?:dispara|bate (?:mais )?forte|acelera)\\p{L}*|casa comigo|(?:acarici|beij|roç|toc)\\p{L}* (?:a|o|os|sua|seu) (?:nuca|pescoço|pele|costas|lábios|cabelo|rosto|cintura|corpo|ombros?)',
    'apaixon\\p{L}*|cartas? de amor|se amam|nos amamos|cas(?:am|amos|aram)(?! com você mesm)',
    'amantes?(?! d)|(?:minha|meu|sua|seu) (?:paixão|crush|paquera)|me (?:deseja|excita)|te (?:excita|deseja)|a fim de (?:mim|você)|gamad[oa]|caidinh[oa]|atraíd[oa] por|(?:tão|muito) atraentes?|sensuais|sensual|provocantes?|(?:menina|novinha|garot[oa]|corpo|alun[oa]|muito|bem) gostos[oa]|mais que amigos|paquer\\p{L}*',
    'dorm(?:e|ir|indo|imos|em) (?:comigo|com você|junt\\p{L}+|abraçad\\p{L}+)|deita\\p{L}* (?:comigo|com você|ao meu lado)|(?:minha|sua) cama|na cama com|passa\\p{L}* a noite|transa\\p{L}*|amassos?',
    '(?:meu|seu) colo|acarici\\p{L}*|apalp\\p{L}*|(?:me|te|se) toca(?:ndo)?|(?:se )?casa(?:r|m)? com|lua de mel|encontro romântico|fic(?:ar|amos) junt[oa]s',
    'corpo (?:perfeito|quente|lindo|sarado|sexy)|corpão|curvas|bunda|bumbum|coxas|seios|mamilos?|decotes?|decotad[oa]s?',
  ],
  undressed: [
    `(?:desaboto|desabotoa|abr|baix|levant|solt|desat|deix\\p{L}* cair)\\p{L}* (?:\\p{L}+ ){0,2}${CLOTHES}|${CLOTHES} (?:escorreg|desliz|cai)\\p{L}*`,
    '(?:só|apenas|somente) (?:de |com )?(?:uma )?(?:\\p{L}+ )?toalha|lingerie',
    'roupas? (?:íntimas?|de baixo)|calcinhas?|cuecas?|sutiãs?|fio dental|cinta-liga|espartilho|camisolas?|minissaias?|saias? (?:muito |bem )?curt\\p{L}+|(?:roupa|blusa|vestido|camisa) (?:transparente|colad[oa]|justinh[oa])',
    `pelad[oa](?:s|ões)?(?<!(?:jog\\p{L}+|uma|da) pelada)|despid[oa]s?|despir\\p{L}*|se despe|seminu[as]?|sem (?:a |sua )?(?:${CLOTHES}|nada por baixo)|tira\\p{L}* (?:a |o |as |sua |seu )?${CLOTHES}|só de ${CLOTHES}|de topless`,
  ],
  baths: [
    'troca\\p{L}* de roupa|vestiários?|maiôs?|biquínis?|sungas?|(?:roupa|traje)s? de banho|fraldas?|(?:de|na) toalha',
    'banhos?(?! de sol)|banheiras?|chuveiro|duchas?|ofurôs?|águas termais|termas',
  ],
  beds: ['camas?|quarto de dormir|lençóis|colchão|abraça\\p{L}*|aconcheg\\p{L}*|(?:no|em) (?:seu )?colo'],
};
