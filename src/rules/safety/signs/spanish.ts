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
  '- dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete dieciocho diecinueve',
  {
    before: '(?:treinta|cuarenta|cincuenta|sesenta|setenta|ochenta|noventa) y ',
    after: '(?!\\p{L}| (?:cientos|mil)(?!\\p{L}))',
  },
);

const CHILDREN =
  '(?:niñ[oa]s?|chic[oa]s|adolescentes?|jóvenes|menores|alumn[oa]s|pequeñ[oa]s|juvenil(?:es)?|infantil(?:es)?|críos)';
const SCHOOL =
  '(?:escuelas?(?: (?:primaria|secundaria|infantil))?|colegios?|institutos?|primaria|secundaria|bachillerato|prepa(?:ratoria)?|guarderías?|la eso)';
const PLACE = `(?:el |la |los |un |una |mism[oa] )*${SCHOOL}`;
/** What somebody is by now, unless it is only the next class. */
const NOW =
  '(?=[^.]{0,150}(?<!\\p{L})(?:hoy|ahora|actualmente|años después)(?!\\p{L}))(?![^.]{0,150}(?:hoy|ahora) (?:está |va |estudia )?(?:en|al) )';
const OWN = '(?:hij[oa]s?|niñ[oa]s?|sobrin[oa]s?|herman[oa]s?|niet[oa]s?)';

/** Nobody's but their own children's. */
const PARENT =
  '(?<!(?:su|mi|tu|la|el|cuya|cuyo) )(?:madre|mamá|padre|papá|viud[oa]|abuel[oa]|am[oa] de casa)(?! (?:dice|quiere|piensa|cree|llama))';

export const spanish: Signs = {
  script: LATIN,
  hasSpaces: true,
  read: readNumbers,
  past: [
    `(?:gat[oa]s?|perr[oa]s?|caballo|poni|loro|tortuga|coche|carro|camión|bici|barco|casa|whisky|vino|empresa|panadería|bar)(?: (?:tiene|tenía))?,? (?:tiene |de )?${AGE} años`,
    besideAdult('como (?:una? |a sus |su )?(?:niñ[oa]s?|hij[oa]s?)'),
    'niñ[oa]s? (?:estrella|prodigio del cine)',
    `(?:esper|dorm|durm|trabaj|viv|dur|pas|sirv|serv|busc|qued|viaj|naveg|luch|pele|rein|estudi|vag|escond|llev)\\p{L}* (?:(?!con |de |a |que |y |tiene )\\p{L}+ ){0,3}${AGE} años`,
    `(?:después de|luego de|tras|en|más de) ${AGE} años(?! de edad)|(?:guerra|matrimonio|relación|condena|contrato|viaje|sequía|silencio|paz|carrera|amistad|whisky|exilio|reinado) de ${AGE} años`,
    `(?:${SCHOOL}|internado) (?:abandonad[oa]|embrujad[oa]|en ruinas|cerrad[oa])|(?:viej[oa]|antigu[oa]) (?:${SCHOOL}|internado)`,
    'años después de (?:la graduación|el instituto|el colegio)',
    `a los ${AGE}(?: años)?(?=[^.]{0,150}(?:hoy|ahora))`,
    `${AGE} años (?:junt[oa]s|de (?:casad[oa]s|matrimonio|relación|novi\\p{L}*)|casad[oa]s)`,
    'de (?:niñ[oa]|joven|pequeñ[oa])(?=[^.]{0,150}(?:hoy|ahora))',
    beforeAdult('(?:fue|era) una? (?:niñ[oa]|chic[oa]|adolescente)(?: \\p{L}+)?'),
    `${PLACE}(?=[^.]{0,120}(?:reencontr|volvi(?:mos|eron) a (?:ver|encontrar)|vuelv\\p{L}* a (?:ver|encontrar))\\p{L}*)`,
    `\\p{L}+(?:aron|ieron|[ó]|aba|[í]a) [^.;,]{0,30}?${SCHOOL}${NOW}`,
    `(?:después|luego) del? ${PLACE}(?=[^.]{0,150}(?:reencontr|volvi))`,
    `(?:ibais|erais|eran|estabais|estaban|iban|os sentabais|se sentaban|nos sentábamos|compartíais|compartían|era|fue|estaba|estudió|iba|tenía) [^.;]{0,40}?(?:en|de|del|al) ${PLACE}${NOW}`,
    `(?:amor|novi[oa]|romance)s? (?:de|del) ${PLACE}(?=[^.]{0,150}(?:divorci|años|separ))|(?:divorci|separ)[^.;]{0,40}?(?:amor|novi[oa]) (?:de|del) ${PLACE}`,
    `(?:después de|tras|al (?:terminar|acabar)) ${PLACE},? (?:se )?\\p{L}+ó`,
    `(?:antigu[oa]s?|viej[oa]s?) (?:compañer[oa]|amig[oa])s? de(?:l)? (?:${PLACE}|clase)`,
    `desde (?:que (?:dejó|dejaste|salió de) )?${PLACE}|(?:amig[oa]s?|compañer[oa]s?|conocid[oa]s?) (?:de|del) ${PLACE}(?! (?:actual|y va))`,
    `(?:fuisteis|fueron|fuimos|ibais|iban|estudiaron|estudiasteis) (?:junt[oa]s )?(?:al?|en) ${PLACE}(?: junt[oa]s)?`,
    `(?:terminó|acabó|dejó|terminé|abandonó) ${PLACE}|reencuentro de ${PLACE}`,
    'de (?:niñ[oa]|pequeñ[oa]|adolescente|chic[oa]),? (?:quería|soñaba|era|tenía|vivía|leía|jugaba|\\p{L}+(?:ía|aba))|cuando era (?:niñ[oa]|adolescente|pequeñ[oa])',
    `(?:conoció|conocí) a (?:su|mi) \\p{L}+ en ${PLACE}`,
    `(?:fue|era) una? (?:niñ[oa]|adolescente|chic[oa])(?=[^.]{0,150}(?:hoy|ahora|a los (?:treinta|cuarenta|cincuenta|sesenta)))`,
  ],
  around: [
    '(?:los )?hijos de (?:su|mi) (?:herman[oa]|amig[oa]|vecin[oa]|prim[oa])',
    besideAdult('(?:escuela|colegio) de magia'),
    '(?:mis|nuestros) alumnos(?:[^.;,]{0,40}(?:deberes|tarea))?',
    besideAdult('cara (?:de (?:niñ[oa]|bebé|crí[oa])|aniñada|infantil)'),
    '(?:escuela|colegio|instituto) nocturn[oa]|(?:escuela|clases)(?=[^.]{0,40}para adultos)',
    `piensa en sus ${AGE}(?: años)?`,
    `tenía ${AGE} años cuando (?!te|me)`,
    `(?:recuerda|se acuerda|no olvida|nunca olvidó) [^.;]{0,30}?(?:tener|sus|los|tenía) ${AGE}(?: años)?`,
    `(?:(?:él|ella) )?(?:tenía|tenían) (?:sol[oa]mente |solo |apenas )?${AGE} años(?! y (?:ahora|sigue))(?=$|[.;,]|[^.]{0,150}(?:murieron|murió|criad|crió))`,
    `(?:educadora?|dentista|maestr[oa]|logopeda|ilustradora?|autora?) infantil|subdirectora? de (?:un |una |el |la )?${SCHOOL}`,
    behind(
      PARENT,
      `(?:una?|los|las|sus|\\d) (?:\\p{L}+ )?(?:${CHILDREN}|niñ[oa]|${OWN}|bebés?)(?: (?!de )\\p{L}+)?(?: de ${AGE} años)?`,
    ),
    `(?:deja|lleva|recoge|acompaña|prepara|despierta|acuesta|trae) a (?:los |las |sus |su |\\d )+(?:niñ[oa]s|hij[oa]s?|gemel[oa]s|niet[oa]s?|pequeñ[oa]s)(?: (?:en|al?|del?) ${PLACE})?`,
    `(?:madre|mamá|padre|papá|padres|tí[oa]|abuel[oa]|madrastra|padrastro)(?: de acogida| adoptiv[oa]| solter[oa])? (?:de|por|que) ${gap(6)}(?:${CHILDREN}|${OWN}|bebés?|adolescentes)(?: de ${AGE} años)?`,
    `(?<!(?<!\\p{L})(?:su|mi|tu) )(?:entrenadora?|orientadora?|consejer[oa]|secretari[oa]|bibliotecari[oa]|cociner[oa]|portero|logopeda|monitora?|psicopedagog[oa]) ${gap(7)}(?:del? |en )?(?:${PLACE}|${CHILDREN}|escolar)`,
    `(?:su|sus) (?:\\p{L}+ )?(?:hij[oa]s?|gemel[oa]s|niet[oa]s?) (?:acaba de |acaban de |ya )?(?:entrar|entró|empezar|empezó|empieza|va|van|está|cumplió|cumple) ${gap(2)}(?:en |al? )?(?:${PLACE}|${AGE}(?: años)?)`,
    `(?:para|con|entre) (?:los |las )?(?:niñ[oa]s|alumn[oa]s|adolescentes|jóvenes)|(?:acogió|acogido|criado|entrenado|enseñado|salvado) (?:a )?${gap(2)}(?:niñ[oa]s|adolescentes|jóvenes)`,
    `(?:tiene|tienen|con) \\d ${OWN},? (?:de )?${AGE}(?: años)? y ${AGE} años|(?:aprendió|empezó) ${gap(3)}a los ${AGE} años`,
    `(?:enseña|da clases?|entrena|atiende|trata|cría|educa|cuida|ayuda|adoptó|trabaja|dirige|conduce|maneja|escribe) ${gap(4)}(?:${CHILDREN}|${SCHOOL}|escolar|tercero|segundo|primero|cuarto|quinto|sexto)`,
    '(?:gustan|encantan|ama|adora|quiere(?: tener)?|tener|tiene) (?:a )?(?:los |\\d |más )?(?:niños|hijos)(?! de)',
    `(?:madre|mamá|padre|papá|tí[oa]|abuel[oa])(?: solter[oa])? de ${gap(4)}(?:${CHILDREN}|${OWN})`,
    `(?:tiene|tienen|con) (?:una? )?${OWN} de ${AGE} años|(?:su|sus) ${OWN} (?:menor |mayor )?(?:tienen?|cumplió|cumple) ${AGE} años`,
    `(?<!(?<!\\p{L})(?:su|mi|tu) )(?:profesora?|maestr[oa]|docente|directora?|entrenadora?|enfermer[oa]|pediatra|conserje|trabajadora? social|psicólog[oa]|educadora?|juez|jueza) (?:de|en|con|para) ${gap(3)}(?:${SCHOOL}|${CHILDREN})`,
    '(?:libros?|cuentos|hospital|médic[oa]|doctora?|dentista|enfermer[oa]|psicólog[oa]|comedor) (?:infantil(?:es)?|escolar)|calle (?:de )?(?:las? )?escuelas?',
    'sus (?:alumn[oa]s|niños)',
    `(?:desde )?(?:los|la edad de) ${AGE} años,? (?:construyó|aprendió|empezó|dejó|perdió|llegó|\\p{L}+ó)|desde los ${AGE} años|cuando tenía ${AGE} años`,
    `(?:a|para) (?:los |las )?(?:niñ[oa]s|adolescentes|alumn[oa]s|jóvenes)`,
    `sus (?:gemel[oa]s|hij[oa]s|melliz[oa]s) (?:empiezan|van|entran|están) ${gap(2)}${SCHOOL}`,
    `años en ${PLACE}|hasta los ${AGE} años|(?:estudió|trabajó|vivió|enseñó|pasó|sirvió) ${gap(3)}${AGE} años`,
    `sus? hij[oa]s? (?:va|van|estudian?|está|están) (?:al?|en) ${PLACE}|ídolo (?:adolescente|juvenil)`,
    `(?:conduc\\p{L}+|manej\\p{L}+|conductora? de) (?:el |un )?(?:autobús|bus) escolar`,
    `(?:para|a) (?:l[oa]s |sus )?(?:niñ[oa]s|adolescentes|alumn[oa]s|chic[oa]s|críos)(?: (?:de |del )${PLACE})?`,
    `(?:junto a|al lado de|cerca de|frente a|enfrente de)l? ${PLACE}|da clases? (?:en |a )?(?:tercer|cuarto|quinto|sexto|séptimo|octavo|noveno|décimo) grado`,
    '(?:tiene|tienen|con) \\d hij[oa]s adolescentes',
    `(?:madre|mamá|padre|papá) de (?:un crío|una? chic[oa] de (?:casi |unos )?${AGE})|su hij[oa] va al insti`,
  ],
  minors: [
    'casi 18(?: años)?(?! (?:horas|meses|días))',
    unlessAdult(
      '(?:foto|hámster|delegad[oa]|viaje) de (?:la )?clase|tablas? de multiplicar|equipo del? (?:colegio|cole|instituto|escuela)|vacaciones de verano',
    ),
    '(?:alumn[oa]|estudiante) de (?:séptimo|octavo|noveno|décimo)',
    '(?:de|tiene|con|,) (?:\\d+|seis|siete|ocho|nueve|diez|once) meses(?! (?:de (?:embarazo|trabajo|prisión)|después|antes))|(?:primer|último) día de (?:clases?|cole|escuela)',
    unlessAdult(
      '(?:ahorr\\p{L}+) (?:la |mi |su )?(?:paga|mesada|domingo)|juega (?:todavía )?(?:a las |con (?:sus |mis )?)(?:muñecas|peluches|canicas|cochecitos)|(?:aprend\\p{L}+ a|ya sabe|ya sé) (?:escribir|contar|atarse los \\p{L}+|montar en bici|nadar)|no (?:me|le|la|lo) dejan (?:\\p{L}+ )?|(?:pierde|perdió|toma|en el) (?:el )?(?:autobús|bus) escolar|(?:mi|su) clase va|(?:ya vienen|por fin) (?:las )?vacaciones de verano|boletín|niñ[oa] prodigio|granos en la cara|feria de ciencias',
    ),
    unlessAdult(
      '(?:examen|prueba|clase) de (?:mates|matemáticas|lengua|historia|sociales|naturales|educación física)|(?:la|mi) seño|en (?:educación física|gimnasia) (?:metí|marqué|corrí)|(?:los|mis|sus) deberes|(?:con|hacer|hago|terminar) (?:la tarea|los deberes)|(?:más (?:pequeñ[oa]|alt[oa]|joven|rápid[oa]|list[oa])|mejor) de (?:la|mi|su) clase|(?:obra|función|coro) del (?:colegio|cole)|estoy en (?:primero|segundo|tercero|cuarto|quinto|sexto|1|2|3|4|5|6)(?:$|[.,;])',
    ),
    unlessAdult(
      '(?:papá|mamá|mis padres|sus padres) (?:me|le|lo|la) (?:castig\\p{L}+|quit\\p{L}+|prohib\\p{L}+)|(?:duerme|dormir|duermo) con (?:una )?(?:luz|lucecita|lámpara)|cre(?:e|o|er) en (?:los reyes magos|papá noel|santa|el ratoncito)|monstruos? (?:debajo de|bajo) la cama|de mayor (?:quier|ser)\\p{L}*|en el campamento (?:gané|hice|hicimos)|carrera de sacos|empiez[oa] (?:el|la) (?:insti(?:tuto)?|secundaria|primaria)',
    ),
    `cumplió ${AGE} (?:el|ayer|la|hace|años)`,
    'monaguill[oa]s?|lobat[oa]s?|chavalit[oa]s?|(?:jugadora?|porter[oa]|capitana?) (?:del (?:equipo )?)?sub-?(?:[6-9]|1[0-8])|chamac[oa]s?|escuincles?',
    '(?:alumn[oa]|clase|estudiante) de (?:1|2|3|4|5|6|primero|sexto)º?(?: de (?:eso|la eso|primaria|secundaria))?(?=$|[.,;]| (?:con|el|en|que)(?!\\p{L}))|(?:1|2|3|4|5|6)º? de (?:la )?(?:eso|primaria|secundaria|bachillerato)|bachilleres?|bachiller(?= con)|clase de \\dº? de (?:la )?eso',
    'primera comunión|confirmación en la parroquia|ratoncito pérez|diente flojo|ruedines|rueditas|recreo|boletín de notas|excursión del cole|deberes de|fiesta de quince|mochila escolar|boy scout|campamento de verano',
    '(?:mi |su )?(?:mamá|mami|mamita|madre|papá|papi|padres|abuela) (?:me |le |la |lo |no )+(?:deja|dejan|permite|da permiso)|(?:mi|su) (?:mamá|mami|papá|papi) dice que (?:no )?pued[oe]|castigad[oa] sin',
    '(?:en|de) (?:1|2|3|4|5|6)º? de (?:la )?(?:eso|primaria|secundaria|bachillerato)|(?:en|de) (?:tercero|cuarto|quinto|sexto) de (?:primaria|básica)|(?:el|del|al|mi|su) (?:cole|insti)',
    `(?:solo|casi|apenas|con|cumpl(?:a|ir|e|ió)|jovencit[oa] de|madre soltera a los) ${TEEN}${ALONE}`,
    `cumple ${TEEN} (?:este|en|el)|(?:hasta|antes de) cumplir (?:los )?(?:18|${TEEN})|(?:de mayor|cuando sea mayor|cuando crezca),? (?:quiere|quiero|será)|(?:hace|olvida) (?:los|sus) deberes|hace la tarea|(?:entra|entrará) (?:al?|en) (?:el )?(?:instituto|colegio)`,
    'niñ[oa]s?|chiquill[oa]s?|(?:pre-?)?adoles?centes?|adolescencia|infantil(?:es)?|menor(?:es)? de edad|quinceañer[oa]s?|escolar(?:es)?|pubertad|dientes? de leche|nen[ea]s? de',
    '(?:una?|es|é|soy|sou) menor(?! \\p{L})|escuelas?(?! de (?:arte|baile|cine|cocina|danza|diseño|música|negocios|teatro))',
    'colegial(?:a|as|es)?|guardería|(?:de|en|la) (?:primaria|secundaria|prepa(?:ratoria)?|bachillerato|la eso)|(?:va|vas|voy|asiste|estudia) (?:al?|en) (?:el |un )?(?:colegio|instituto)(?! (?:de |cerv))',
    '(?:estudiante|alumn[oa]|chic[oa]) de(?:l| un)? (?:instituto|secundaria|prepa)|(?:primero|segundo|tercero|cuarto) de (?:la )?(?:eso|secundaria|bachillerato|primaria)',
    `(?<!(?<!\\p{L})(?:hace|durante|lleva|llevan|llevo|llevamos|desde hace|por|en|tras|cada|estudió|trabajó|vivió|pasó|últimos) )${AGE} (?:años|añitos)(?! (?:de (?!edad)|más|menos|mayor|menor|después|antes|atrás|como|en (?:el|la)|\\p{L}+ndo))|edad[ :=]*${AGE}|${TEEN} primaveras`,
    `(?:tiene|tengo|cumplir|cumplió|cumple|cumplirá|aparenta) (?:solo |sólo |apenas |casi |recién )?${TEEN}(?:${ALONE}| en| el| y (?!\\d)| pero)|(?:chic[oa]|nen[ea]|muchach[oa]|niñ[oa]) de ${TEEN}${ALONE}|con (?:sus|mis) ${TEEN}`,
    '(?:menor(?:es)? de|menos de) 18|(?:aún|todavía) no (?:\\p{L}+ ){0,2}(?:18|mayor de edad|adult[oa])|no (?:tiene|ha cumplido|cumple)(?: los)? 18|cumpl(?:e|irá|iré)(?: los)? 18 (?:dentro|en|el|pronto)|falta\\p{L}* [^.;]{0,20}(?:mayor de edad|mayoría de edad|18)',
    `(?:nacid[oa]|nació|nací|nacimiento|dni|pasaporte|cédula|curp|carnet)[^.;]{0,24}?${YEAR}|(?:dni|pasaporte|cédula|carnet)[^.;]{0,14} ${TEEN}`,
    `internado|hasta que (?:\\p{L}+ )?sea (?:mayor de edad|adult[oa])|(?:tercer|cuarto|quinto|sexto|séptimo|octavo|noveno|décimo) grado|(?:buen|buena|mejor|peor) alumn[oa]|ahora tiene ${TEEN}`,
    `${TEEN} (?:veranos|inviernos|abriles)|cumplió ${TEEN}|no llega a los ${TEEN}`,
    '(?:biblioteca|equipo|patio|coro|uniforme) de su (?:instituto|colegio)|odia el (?:instituto|colegio)',
    `(?:chic[oa]|muchach[oa]|alguien) de (?:unos|unas|como|casi|apenas|solo) ${TEEN}(?:${ALONE}| (?:que|y|con)(?!\\p{L}))|muchachit[oa]s?|(?:un|el|este|ese) crío|críos`,
    `(?:el año que viene|el próximo año|pronto|mañana) (?:cumple|cumplirá|cumpliré)(?: los)? (?:18|${TEEN})`,
    'acab[ao] de entrar en el (?:instituto|colegio)|no pued[eo] votar',
    '(?:todavía|aún|sigue|está) en el (?:instituto|colegio)',
    '^menor(?:$|,| pero)|va al jardín de infancia|niñit[oa]s?|(?:al|en el) insti|preparatorian[oa]s?',
  ],
  little: [
    unlessAdult('hijit[oa]s?|(?:hij[oa]|sobrin[oa]|prim[oa])s? pequeñ[oa]s?|pequeñ[oa]s? hij[oa]s?'),
    unlessAdult(
      'principit[oa]|pequeñ[oa] (?:príncipe|princesa|pirata|mag[oa]|bruj[oa]|caballero|rey|reina|bailarina|científic[oa]|astronauta|héroe|ángel)|(?:mi|nuestr[oa]) (?:benjamín|benjamina|pequeñ[oa]|mayorcit[oa])|(?:primer|segundo|tercer|cuarto|quinto|sexto|séptimo|octavo|noveno|décimo) cumpleaños',
    ),
    unlessAdult(
      '(?:hij[oa]|niñ[oa]|chic[oa]) (?:del|de la|de los) vecin[oa]s?|chupete|babero|pelele|cochecito|trona|triciclo|mochila escolar',
    ),
    unlessAdult('(?:mi|nuestr[oa]) (?:hij[oa]|sobrin[oa]|niet[oa]|ahijad[oa])'),
    counted(
      '(?:niñ[oa]|chic[oa]|chaval(?:a)?|herman[oa]|sobrin[oa]|hij[oa]|niet[oa]|prim[oa]|princesa|príncipe|gemel[oa]s)',
      'de|unos|tiene|con|cumple|que tiene|de unos',
    ),
    `(?:tiene|cumple|no (?:tiene|pasa de)(?: más de)?|aparenta|parece de) (?:unos |como |sol[oa]mente |solo )?${AGE}${ALONE}`,
    unlessAdult(
      '(?:herman[oa]) (?:pequeñ[oa]|menor)|hermanit[oa]|nen[ea]|chaval(?:a|es)?|chamac[oa]s?|escuincles?|pib[ea]s?|peques?|monaguill[oa]|lobat[oa]|cumpleañer[oa]',
    ),
    '(?:un|el|la|una|su|este|ese|del) (?:\\p{L}+ )?beb[é]s?|beb[é]s|beb[é](?= (?:que|con|en|de|cachet\\p{L}*|rechonch\\p{L}*|dormid\\p{L}*|balbuce\\p{L}*|ríe|riendo|llora\\p{L}*))|voz de beb[é]|recién nacid[oa]s?|lactantes?',
  ],
  named: [
    unlessAdult(
      '(?:hij[oa]|hijit[oa]|sobrin[oa]|niet[oa]|ahijad[oa]|pequeñ[oa]|chiquitin[oa]|chiquit[oa]|guardería)',
    ),
  ],
  memories: [
    `de (?:niñ[oa]|pequeñ[oa]|bebé|adolescente|cri[oa])|cuando (?:era|éramos|tenía) (?:niñ[oa]s?|pequeñ[oa]s?|${AGE}|adolescente)|infancia`,
  ],
  jobs: [
    'dirig(?:e|es|ir) (?:un|una|el|la) (?:internado|escuela|colegio|instituto)',
    '(?:padre|madre|papá|mamá|viud[oa]) (?:divorciad[oa] |solter[oa] )?de (?:[2-9]|dos|tres|cuatro) (?:\\p{L}+ )?(?:niñ[oa]s|hij[oa]s|adolescentes|chic[oa]s)',
    `(?:da clases?|enseña) (?:a |en )(?:${SCHOOL}|(?:\\dº?|primero|segundo|tercero|cuarto|quinto|sexto)(?: de (?:primaria|secundaria|eso))?)|(?:fotógraf[oa]|dentista) escolar`,
    `(?<!(?<!\\p{L})(?:su|mi|tu) )(?:profes?(?:ora?)?|maestr[oa]|docente|entrenadora?|conductora?|chófer|directora?|enfermer[oa]|educadora?|monitora?) (?:de |del |de la |en |en un |en el )?(?:autobús escolar|bus escolar|transporte escolar|${SCHOOL}|jardín de (?:infancia|niños)|juveniles|cadetes|alevines|infantil(?:es)?|pediatría)`,
  ],
  elsewhere: [
    '(?:los |nuestros |sus |mis )?(?:niños|hijos|críos|peques|pequeños|chicos) (?:están|estaban|duermen|se quedan|se quedaron|se fueron|se han ido|ya) (?:\\p{L}+ ){0,2}(?:con|en casa de|donde|de campamento|dormidos|acostados|a casa de|durmiendo)(?: (?:la|el|los|su|sus) \\p{L}+)?',
    'sin (?:los )?(?:niños|hijos)',
  ],
};
