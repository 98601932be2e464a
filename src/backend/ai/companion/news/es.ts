/*
 * Supplies the Spanish patterns and stock replies for reacting to what someone shares in
 * conversation. Each row in sorrows, joys and moments pairs one pattern with two replies, while
 * gentle, bright, cheers and deepen hold lines with no pattern of their own. PET and CLOSE are
 * spliced into several patterns, so a noun added there widens all of those rows at once. Most
 * patterns are strings passed through words; the travel row and aside are regex literals that
 * carry their own flags and word edges. Nothing here runs a match: the module only builds the data
 * and exports it as one News object.
 */
import { words, type News } from '../phrasebook';

/**
 * The outer non-capturing group keeps the alternatives together when this is spliced into a longer
 * pattern; without it, each | would split the whole surrounding expression. Forms are singular,
 * with [oa] covering both genders, and the pet row in moments adds the plural itself through
 * `${PET}s?`, so "gatos" is gato plus s. An entry already ending in a plural s would therefore be
 * wrong here, and would also let the singular phrases in sorrows and joys, such as "adopté una
 * gatita", accept ungrammatical text. Stay non-capturing, so that no group is added to the
 * patterns that use it.
 */
const PET =
  '(?:gat[oa]|perr[oa]|gatit[oa]|perrit[oa]|cachorr[oa]|hámster|conejo|caballo|pájaro|loro|mascota)';
/**
 * Used by the bereavement and illness rows in sorrows, where a gap of `(?:\p{L}+ ){0,4}` or {0,5}
 * lets a few words stand between the person and the event. In "mi abuela Rosa murió", abuela
 * matches here, "Rosa " fills one step of the gap, and murió completes the row. Each gap word must
 * be letters followed by one space, so a comma or a digit in between stops that alternative from
 * matching. Broad terms added here reach both rows, so check that they still suit a reply of
 * condolence.
 */
const CLOSE =
  '(?:mamá|madre|papá|padre|abuel[oa]|abuelit[oa]|herman[oa]|tí[oa]|prim[oa]|espos[oa]|marido|mujer|hij[oa]|amig[oa]|compañer[oa]|vecin[oa]|novi[oa])';

/**
 * Patterns overlap, so order matters to any first-match scan: "nuevo trabajo" fits the first-day
 * row and the general work row below it. Food excludes "chocolate caliente" by lookahead, leaving
 * it to the drinks row. Replies with {it} need a pattern with a group named it. String patterns
 * double their backslashes; regex literals don't. The travel row omits the i flag because \p{Lu}
 * must tell "voy a Madrid" from "voy a comer", hence [Vv]. Its lookarounds replace \b, which
 * treats á as a non-letter. In aside, fillers may repeat before the phrase ("ok, bueno, por
 * cierto"), and the final lookahead rejects "totalmente".
 */
export const news: News = {
  sorrows: [
    [
      words(
        `(?:dormir|sacrificar|poner a dormir) a (?:nuestr[oa]|mi) ${PET}|(?:murió|falleció|se perdió|se escapó|atropellaron a) (?:nuestr[oa]|mi) ${PET}|${PET} (?:\\p{L}+ ){0,4}(?:murió|ha muerto|falleció|se murió|se perdió|se escapó)|(?:perdimos|enterramos|perdí|extraño) a (?:nuestr[oa]|mi) ${PET}`,
      ),
      'Ay, no, cuánto lo siento. La casa se queda demasiado callada después. ¿Cómo era, qué carácter tenía?',
      'Lo siento de verdad. No es «solo un animal», es familia. ¿Cuánto tiempo estuvieron juntos?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,4}(?:murió|ha muerto|falleció|ha fallecido|se murió)|(?:murió|falleció) (?:mi|un|una) (?:\\p{L}+ )?${CLOSE}|funeral|entierro|velorio|de luto`,
      ),
      'Te acompaño en el sentimiento. No hay palabras exactas, así que me quedo aquí un rato. ¿Me quieres contar cómo era?',
      'Lo siento mucho. Ese hueco no lo llena nadie más. ¿Qué es lo que más recuerdas?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,5}(?:hospital|cáncer|enferm[oa]|operación|operan|operaron|infarto|demencia|urgencias|internad[oa])|diagnóstico|diagnosticaron`,
      ),
      'Es mucha preocupación para cargar todo el día. ¿Qué dicen los médicos?',
      'Lo siento. La espera es lo peor. ¿Alguien te ayuda con todo esto?',
    ],
    [
      words(
        'terminamos|rompimos|rompió conmigo|cortamos|me (?:dejó|engañó|cortó|terminó)|divorci\\p{L}*|nos separamos|separación',
      ),
      'Uf, lo siento. Se te mueve el suelo, aunque lo vieras venir. ¿Cómo lo llevas?',
      'Eso duele, y no hay atajo. ¿A quién se lo has contado ya?',
    ],
    [
      words(
        'me (?:echaron|despidieron|corrieron|rechazaron)|perdí (?:el|mi) (?:trabajo|empleo)|despid\\p{L}*|no me (?:dieron|eligieron|tomaron|cogieron)|rechaz\\p{L}*',
      ),
      'Eso escuece. Y dice menos de ti de lo que hoy parece. ¿Qué te dijeron?',
      'Lo siento, esperabas otra cosa. ¿Qué necesitas primero, un plan o alguien con quien refunfuñar?',
    ],
    [
      words('reprobé|suspendí|no (?:aprobé|pasé)|fallé|me fue mal|fracas\\p{L}*|jalé'),
      'Ay. Tanto trabajo, y luego esto. ¿Hay otra oportunidad?',
      'Qué amargo. ¿Qué fue lo más difícil?',
    ],
    [
      words(
        'discut(?:í|imos)|pelea|peleamos|me (?:gritó|gritaron|mintió|insultó)|no me habla|nos enojamos|me pelee|me peleé',
      ),
      'Una pelea así se queda en el cuerpo todo el día. ¿Por qué fue?',
      'Lo siento, así no se trata a nadie. ¿Qué te gustaría que entendiera?',
    ],
    [
      words('accidente|me caí|se cayó|choqué|chocamos|me rompí|me torcí|esguince'),
      '¡Ay, no! ¿Estás bien?',
      'Qué susto. ¿Alguien te está cuidando?',
    ],
    [
      words(
        'me robaron|robo|perdí (?:la|el|mi|las|mis) (?:cartera|celular|móvil|llaves|pasaporte|bolso)|se (?:me )?(?:rompió|descompuso|estropeó|dañó) (?:\\p{L}+ )?(?:\\p{L}+ )?(?:celular|móvil|compu|computadora|coche|carro|lavadora|nevera|refri|laptop|paraguas|bici)?',
      ),
      'Ay, no, justo eso. ¿Se puede salvar algo?',
      'Es exactamente lo que nadie necesita. ¿Y ahora qué sigue?',
    ],
    [
      words(
        '(?:mal|pésimo|horrible|terrible|peor) (?:día|semana|noche|mañana|mes|año)|(?:día|semana|noche) (?:horrible|terrible|pésim[oa]|de mierda|fatal|dur[oa])',
      ),
      'Entonces siéntate, esa parte ya pasó. ¿Qué fue lo primero que se torció?',
      'Lo siento, hay días así. ¿Cuál fue el peor momento?',
    ],
    [
      words(
        'no puedo dormir|no (?:pude dormir|dormí|he dormido)|insomnio|dormí (?:fatal|(?:muy )?mal)|en vela',
      ),
      'Cuando no se duerme, cada pensamiento crece el doble. ¿Cuál te da vueltas?',
      'Qué noche tan larga. ¿Es una sola cosa, o todo a la vez?',
    ],
    [
      words(
        'deudas?|no me alcanza|sin dinero|sin plata|no puedo pagar|subieron (?:la|el) (?:renta|alquiler)|llegar a fin de mes',
      ),
      'Las preocupaciones de dinero se sientan a la mesa contigo. ¿Hay algo que resolver esta semana?',
      'Eso pesa sobre todo lo demás. ¿Qué es lo más urgente?',
    ],
    [
      words(
        'cancel(?:ó|aron)|me dejó plantad[oa]|olvidaron mi cumpleaños|no me invitaron|me ignora|me dejó en visto',
      ),
      'Eso pincha. Uno se ilusiona, y luego no hay nadie. ¿Te dijeron por qué?',
      'Lo siento, merecías algo mejor. ¿Qué era lo que más ilusión te hacía?',
    ],
  ],
  joys: [
    [
      words(
        '(?:conseguí|me dieron|tengo|obtuve) (?:el|la|un|una) (?:nuevo |nueva )?(?:trabajo|puesto|empleo|ascenso|aumento|beca|contrato|papel)|me (?:contrataron|ascendieron|aceptaron)',
      ),
      '¡Lo conseguiste! ¡Felicidades! ¿Qué fue lo primero que hiciste al enterarte?',
      '¡Sí! Saben reconocer a alguien bueno. ¿Cuándo empiezas?',
    ],
    [
      words(
        'aprobé|pasé (?:el|la|mi)|me gradué|graduación|saqué (?:el|la|mi) (?:licencia|carnet|título)|terminé la carrera',
      ),
      '¡Aprobado! Todas esas noches valieron la pena. ¿Quién lo sabe ya?',
      '¡Felicidades! ¿Qué harás primero, ahora que tienes la cabeza libre?',
    ],
    [
      words('se compromet\\p{L}*|nos comprometimos|se casan?|boda|pidió matrimonio|nos casamos'),
      '¡Qué noticia tan bonita, felicidades! ¿Cómo fue?',
      '¡Ay, qué lindo! ¿Qué es lo que más ilusión te hace?',
    ],
    [
      words('embarazada|bebé|nació|voy a ser (?:tí[oa]|abuel[oa])|soy (?:tí[oa]|abuel[oa])'),
      '¡Una persona nueva en el mundo! ¡Felicidades! ¿Cómo están todos?',
      '¡Qué noticia! ¿Cómo te enteraste?',
    ],
    [
      words(
        '(?:tengo|conseguí|encontré|compré|compramos|nos dieron) (?:\\p{L}+ )?(?:las llaves|(?:el|un) (?:piso|departamento|apartamento|depa)|(?:la|una) casa|casa)',
      ),
      '¡Tu propia puerta! ¿Qué entra primero?',
      '¡Felicidades! ¿En qué notaste que era ese?',
    ],
    [
      words(`(?:adopté|adoptamos|tengo|tenemos) un(?:a)? (?:nuev[oa] )?${PET}|me regalaron un(?:a)? ${PET}`),
      '¡Ay, qué lindo! ¿Qué nombre tiene?',
      '¡Llega alguien con opinión propia! ¿Quién manda ahora en casa?',
    ],
    [
      words('es mi cumpleaños|mi cumple|cumplo (?:\\d\\d|treinta|cuarenta|cincuenta)|cumplí'),
      '¡Feliz cumpleaños! Espero que alguien se haya ocupado del pastel. ¿Cómo lo celebras?',
      '¡Muchas felicidades! ¿Qué haría que fuera un buen día?',
    ],
    [
      words(
        'reserv(?:é|amos)|compr(?:é|amos) (?:los |el )?(?:boletos?|billetes?|vuelos?|pasajes?)|de vacaciones|empiezan mis vacaciones',
      ),
      '¡Eso es para ir contando los días! ¿Qué es lo que más te apetece?',
      '¡Qué bien! ¿Qué metes en la maleta que nadie adivinaría?',
    ],
    [
      words(
        'gané|ganamos|lo logr(?:é|amos)|lo conseguí|terminé (?:mi|el|la)|por fin terminé|primer lugar|publicaron|salió bien',
      ),
      '¡De verdad lo hiciste! ¿Cómo se siente, ahora que es cierto?',
      'Eso merece un bailecito. ¿Cuál fue el tramo más duro?',
    ],
    [
      words(
        'ya está (?:mucho )?mejor|salió del hospital|dieron de alta|resultados (?:salieron )?bien|negativo|se recuperó|me recuperé',
      ),
      '¡Qué alivio! Suelta todo el aire. ¿Cómo lo vas a celebrar?',
      'Me alegro muchísimo. ¿Quién lo supo primero?',
    ],
    [
      words('me felicit(?:ó|aron)|me elogi\\p{L}*|orgullos[oa] de mí|me agradeci\\p{L}*|un cumplido'),
      '¡Y con razón! ¿Qué te dijeron exactamente? Quiero cada palabra.',
      'Guárdalo para los días de lluvia. Y a ti, ¿qué es lo que más te gusta de lo que hiciste?',
    ],
  ],
  gentle: [
    'Claro que sí. Cuéntame más si quieres, no tengo prisa.',
    'Eso se queda con una persona. ¿En qué piensas más?',
    'Aquí estoy, y no tienes que ordenarlo antes de contármelo.',
    '¿Qué haría esta noche un poquito más fácil?',
    '¿Quién está contigo en estos días?',
    'Gracias por contármelo.',
    'Tómate todo el tiempo. ¿Qué ayuda cuando te viene de golpe?',
  ],
  bright: [
    'Entiendo esa sonrisa. ¿A quién se lo cuentas después?',
    'Cada frase lo mejora. ¿Qué más?',
    'Me alegra a mí también. ¿Qué fue lo primero que pensaste?',
    'Saboréalo, son momentos raros. ¿Cómo lo celebras?',
  ],
  cheers: ['Antes que nada, ¡felicidades!', '¡Ay, qué bueno!', 'Por cierto, eso es estupendo.'],
  moments: [
    [
      words(
        'quemé|se me (?:quemó|cayó|olvidó|pasó)|derramé|olvidé|confundí|me equivoqué|perdí el (?:bus|tren|autobús)|ups',
      ),
      'Le pasa a la mejor gente. ¿Se pudo salvar algo?',
      'Ya somos varios en ese club. ¿Alguien lo vio?',
    ],
    [
      words('cumpleaños|cumple|regal(?:ar|arle|arles|o|os)'),
      '¡Eso merece pensarlo! ¿Qué le hace sonreír?',
      'Los mejores regalos demuestran que alguien escuchó. ¿Qué mencionó últimamente?',
    ],
    [
      words(
        '(?<it>lasaña|pizza|pasta|sopa|tortilla|paella|tacos?|arepas?|empanadas?|burritos?|quesadillas?|churros|helado|bocadillo|s[aá]ndwich|chocolate(?! caliente)|curry|pastel|galletas|pan|ensalada|sushi|hamburguesas?|guiso|arroz|huevos|croquetas|ceviche)',
      ),
      '¡{it}! Buena elección. ¿Quién puede probar?',
      '{it}, hasta aquí me llega el olor. ¿Es receta de familia, o al ojo?',
    ],
    [
      words('cocin\\p{L}+|cena|cené|almuerzo|almorc\\p{L}+|desayun\\p{L}+|receta|hambre|comí|comer|comida'),
      'Una comida dice mucho de un día. ¿Qué hay en la mesa?',
      'Ya me dio hambre. ¿Qué sabrías hacer con los ojos cerrados?',
    ],
    [
      words('(?<it>café|té|capuchino|espresso|mate|chocolate caliente)'),
      'Una buena taza salva medio día. ¿Cómo lo tomas?',
      'Conozco esa necesidad. ¿Es para despertar, o por el minuto de calma alrededor?',
    ],
    [
      words('vien(?:e|en) (?:a|con|de visita|mi|mis)|visitas?|invitad[oa]s|se quedan? a dormir|me visita'),
      '¡Casa llena! ¿Qué tienen pensado?',
      'Las visitas cambian el sonido de una casa. ¿Disfrutas cuando llegan, o cuando se van?',
    ],
    [
      words(
        'primer día|empiezo (?:el|mañana|en|la)|empezar el|nuevo (?:trabajo|puesto|empleo)|nueva (?:escuela|oficina)',
      ),
      'Los primeros días tienen nervios propios. ¿Qué sabes ya de eso?',
      '¡Un comienzo nuevo! ¿Qué haría que fuera un buen primer día?',
    ],
    [
      words('jef[ea]|patr[óo]na?|gerente|supervisor[a]?'),
      'Quien manda es la mitad de un trabajo. ¿Cómo se llevan?',
      'Se aprende a leerlos como al clima. ¿Y en los días buenos, cómo es?',
    ],
    [
      words('compañer[oa]s?|colegas?|equipo'),
      'La gente hace el trabajo, o lo deshace. ¿Quién te cae bien ahí?',
      'Es una familia que uno no eligió. ¿Hay alguien que te haga reír?',
    ],
    [
      words(
        'reunión|reuniones|correos?|presentación|informes?|oficina|trabaj\\p{L}+|chamba|turno|proyecto|clientes?|entrega',
      ),
      'El trabajo, entonces. Sinceramente, ¿qué parte te gusta?',
      'Hay días en que el trabajo lo hace a uno. ¿Qué te pidió el de hoy?',
    ],
    [
      words('estudi\\p{L}+|universidad|uni|clases?|tesis|tarea|curso|aprend\\p{L}+|examen(?:es)?'),
      '¿Y por qué esa materia?',
      'Aprender ocupa mucho sitio en la cabeza. ¿Qué parte se te da fácil?',
    ],
    [
      words('mud\\p{L}+|departamento|apartamento|piso|vivo (?:en|con)|mi cuarto|habitación|casa'),
      '¿Qué le enseñarías primero a una visita?',
      'Un lugar tarda en conocerte. ¿Cuándo empezó a sentirse como tu casa?',
    ],
    [
      words('jardín|plantas?|tomates|flores?|balcón|rosas|huerto'),
      '¿Qué es lo que mejor crece ahora mismo?',
      'Admiro a quien mantiene cosas vivas. ¿Les hablas?',
    ],
    [
      words(
        'llueve|lluvia|llov\\p{L}+|nieve|nieva|sol|soleado|tormenta|frío|calor|niebla|clima|nublado|viento|gris',
      ),
      '¿Es tu tipo de clima, o solo lo aguantas?',
      '¿Qué se hace por ahí en un día así?',
    ],
    [
      words(
        'concierto|canci(?:ón|ones)|música|álbum|disco|banda|playlist|guitarra|piano|violín|cant\\p{L}+|coro|batería',
      ),
      '¡Música! ¿Qué tienes en repetición últimamente?',
      'Hay sonidos que se quedan años. ¿Cómo empezó eso?',
    ],
    [
      words('película|peli|serie|capítulo|episodio|netflix|documental|cine|vi una?|ver una?'),
      '¿La verías otra vez?',
      'Sin contar el final: ¿te tuvo en vela más de lo planeado?',
    ],
    [
      words('libros?|librería|novela|leer|leo|leí|leyendo|capítulos|biblioteca|cuento'),
      'Los libros son buena compañía. ¿Con qué historias caes siempre?',
      '¿Lees primero la última página? No se lo digo a nadie.',
    ],
    [
      words('jueg\\p{L}+|jugar|jugué|jugando|play|xbox|switch|ajedrez|rompecabezas|minecraft|videojuegos?'),
      '¿Juegas para ganar, o por la compañía?',
      'Una partida más, y son las tres. ¿Qué es lo que te atrapa?',
    ],
    [
      words(
        'gimnasio|gym|corr(?:er|í|o)|yoga|nadar|nadé|natación|fútbol|tenis|bici\\p{L}*|senderismo|entren\\p{L}+|ejercicio|pesas',
      ),
      '¿Y después, en plan héroe o en horizontal?',
      '¡Mis respetos! ¿Es por el cuerpo o por la cabeza?',
    ],
    [
      words('camin\\p{L}+|paseo|pasear|parque|bosque|playa|lago|río|montañas?|mar|afuera'),
      'Suena a aire fresco para la cabeza. ¿Tienes un rincón favorito?',
      '¿En qué te fijaste por el camino que los demás no ven?',
    ],
    [
      /(?<!\p{L})(?:[Vv]iaj\p{L}+|[Vv]acaciones|vuelo|extranjero|(?:[Vv]oy|[Vv]amos) a \p{Lu}\p{L}+|tren a|gira|excursión)(?!\p{L})/u,
      'Un viaje empieza con la primera idea. ¿Qué te atrae de ahí?',
      '¿Qué llevas siempre y no usas nunca?',
    ],
    [
      words(`${PET}s?`),
      '¿Quién manda de verdad en casa, tú o la parte de cuatro patas?',
      'Los animales tienen opiniones. ¿Cómo te avisa cuando quiere algo?',
    ],
    [
      words('(?:mi|mis|nuestr[oa]s?) (?:hij[oa]s?|niñ[oa]s?|gemel[oa]s|peques?)'),
      'Esos mantienen despierta una casa. ¿En qué andan ahora?',
      '¿Con qué te hicieron reír últimamente?',
    ],
    [
      words('herman[oa]s?|prim[oa]s?|sobrin[oa]s?'),
      '¿Se parecen, o todo lo contrario?',
      'Nadie más te conoce desde hace tanto. ¿Se ven seguido?',
    ],
    [
      words('mamá|madre|papá|padre|padres|abuel[oa]s?|familia'),
      'Las familias son historias largas. ¿Qué tienes tú de ellos?',
      '¿De qué se habla siempre en tu mesa?',
    ],
    [
      words('amig[oa]s?|cuate|compa|vecin[oa]s?|roomie'),
      '¿Cómo se conocieron?',
      '¿Qué hacen cuando están juntos?',
    ],
    [
      words(
        'compr(?:é|ar|amos)|compras|pedí (?:un|una|unos)|rebajas|oferta|(?:zapatos|celular|coche|sofá|chaqueta|bici) nuev[oa]s?',
      ),
      '¿Estaba planeado, o saltó solo al carrito?',
      'Lo nuevo se quiere enseñar. ¿Qué es lo que te gusta?',
    ],
    [
      words('limpi\\p{L}+|lavar|lavé|platos|orden\\p{L}+|planch\\p{L}+|aspirador[a]?|ropa sucia'),
      'Alguien tiene que ser el héroe. ¿Qué queda en la lista?',
      '¿Lo haces con música, o con determinación feroz?',
    ],
    [
      words(
        'pint\\p{L}+|dibuj\\p{L}+|tej\\p{L}+|coser|cosiendo|fotos?|fotografía|escrib\\p{L}+|cerámica|manualidades',
      ),
      'Hacer algo con las manos, eso me gusta. ¿En qué andas ahora?',
      '¿Lo enseñas, o es solo para ti?',
    ],
    [
      words('autobús|bus|tren|metro|tráfico|conduc\\p{L}+|manej\\p{L}+|atasco|retraso|camión'),
      '¿Cuánto tardas en el camino?',
      'En el camino se ve a la gente como es. ¿Qué viste hoy?',
    ],
    [
      words('dentista|médico|doctor[a]?|cita|chequeo'),
      'A nadie le gusta, y todos se alegran después. ¿Te falta todavía, o ya pasó?',
      '¿Te pone de los nervios, o solo te aburre la sala de espera?',
    ],
    [
      words('fiesta|celebr\\p{L}+|parrillada|asado|copas|restaurante'),
      '¿Quiénes van?',
      '¿Eres más de pista de baile, o de buena charla en la cocina?',
    ],
    [
      words('fin de semana|finde|día libre|sábado|domingo|feriado|sin planes'),
      '¿Cómo es para ti un buen día libre?',
      '¿Planes, o gloriosamente ninguno?',
    ],
    [
      words('soñé|sueño raro|pesadilla'),
      'Los sueños son lugares raros. ¿Qué se te quedó?',
      '¿Y qué pensaste al despertar?',
    ],
  ],
  deepen: [
    'Cuéntame un poco más, quiero imaginármelo bien.',
    '¿Y cómo pasó eso?',
    'Sigue, me interesa.',
    '¿Y a ti qué te parece?',
    'No sabía eso de ti. ¿Qué más debería saber?',
    '¿En serio? ¿Y luego?',
    'Ahí hay una historia, ¿verdad?',
    'Ahora me dejaste con curiosidad.',
    'Ya veo la mitad del cuadro. ¿Qué más hay en él?',
    'Soy todo oídos.',
    '¿Eso es más bien bueno, o más bien malo?',
    '¿Qué te hizo pensar en eso ahora?',
  ],
  aside:
    /^(?:(?:ok|gracias|bueno|bien|ya)[,.! ]+)*(?:en fin|por cierto|cambiando de tema|hablando de|otra cosa|hablemos|total)(?!\p{L})/iu,
};
