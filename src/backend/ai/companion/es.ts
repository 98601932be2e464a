/*
 * Recognises Spanish chat messages by kind and holds the sentences to answer them with, from
 * greetings and names to tips sorted by topic. The sayings use two sorts of braces: a plain slot
 * such as {name} or {told} stands for inserted text, while a pair split by a bar offers the same
 * words in the familiar form first and the formal form second, as in {te llamas|se llama}. Keep
 * that order when adding a pair, or the two forms of address get mixed within a conversation. An
 * arrow separates a question from the response to its answer. Only tell runs any logic, and it
 * keeps no state.
 */
import { words, type Phrasebook } from './phrasebook';

/**
 * Many patterns end in (?!\p{L}) instead of \b, because \b counts only unaccented letters as word
 * characters: after the í of "de mí" at the end of a message it would find no boundary. Classes
 * like [eé] accept messages typed without accents. The open pattern is stricter, since plain "que"
 * is also a conjunction: unaccented forms count only near the start or just after ¿, so "y que
 * haces" matches and "creo que sí" does not. In treats, the food list refuses chocolate before "
 * caliente", which leaves hot chocolate to the drinks. The last recall link joins a question about
 * a pet to "se llama".
 */
export const phrasebook: Phrasebook = {
  space: ' ',
  back: words('¿?\\s?y (?:t[uú]|a ti|(?:el|la|los|las|lo) (?:tuy|suy)[ao]s?|usted)|qu[eé] tal t[uú]'),
  // Puts "Soy alguien que" before a fragment that opens with a third-person verb, and returns
  // undefined for the rest. With no verb list, it goes by shape: a capitalised word ending in a, e
  // or ó, then one of the listed articles or possessives, then a space. "Vendió su barco" becomes
  // "Soy alguien que vendió su barco", while "Canta bien" is refused because no such word follows
  // the verb. The first word needs at least three letters, one capital, one or more small ones and
  // the ending, so "Lee un libro" passes and "Da un paso" does not. The u flag is what makes
  // \p{Lu} and \p{Ll} work.
  tell: (sentence) =>
    /^\p{Lu}\p{Ll}+(?:a|e|ó) (?:al|el|los|las|un|una|unas|unos|su|sus) /u.test(sentence)
      ? `Soy alguien que ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : undefined,
  real: words(
    'eres (?:\\p{L}+ )?(?:(?:una? )?(?:persona|human[oa]|real|robot|bot|ia|m[aá]quina|programa|inteligencia artificial))(?: real| de verdad)?',
  ),
  name: /(?:[Mm]e llamo|[Mm]i nombre es|[Ll]l[aá]mame|[Dd]ime|[Pp]uedes llamarme|[Mm]e dicen|[Mm]e llaman)\s+(?!(?:algo|m[aá]s|qu[eé]|una?|tu|si|c[oó]mo|la|el|lo|los|las|d[oó]nde|cu[aá]\p{L}*|por|cosas)(?!\p{L}))(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:Hola|hola|Buenas|buenas|Hey|hey)[,!. ]+)?(?:[Ss]oy|[Aa]qu[ií]|[Yy]o soy) (?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| y| de)|^¡?(?:[Hh]ola|[Bb]uenas|[Hh]ey)[,!. ]+soy (?!de\b|una?\b|el\b|la\b|nuev|muy|yo\b)(?<name3>\p{L}{2,15})(?=[.,!]|$| y)/u,
  called: /se llaman? (?<it>\p{L}{2,15})(?!\p{L}|\s*\?)|llamad[oa] (?<it2>\p{L}{2,15})/iu,
  like: /\b(?<!no )me (?:gustan?|encantan?) (?:mucho |tambi[eé]n )?(?!eso\b|esto\b|que\b|cuando\b|c[oó]mo\b|hablar\b|tu\b|mi\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!;]|$| y | pero | porque | sobre todo| mucho)/iu,
  wish: words(
    '(?:puedo|podr[ií]a|podemos) (?:tener|tomar|comer|probar|pedir|pedirte) (?:un\\p{L}*|otr[oa]|m[aá]s|el|la|los|las|tu|algo)|(?:me (?:das|traes|pones|preparas|haces|cocinas|prestas|sirves)|(?:me )?(?:puedes|podr[ií]as) (?:dar|traer|poner|preparar|hacer|cocinar|prestar|servir)(?:me)?|dame|tr[aá]eme|ponme|prep[aá]rame|hazme|pr[eé]stame|s[ií]rveme) (?:un\\p{L}*|otr[oa]|m[aá]s|el|la|los|las|tu|algo) (?!consejo|idea|favor|minuto|segundo|momento|abrazo|oportunidad|pista)\\p{L}+',
  ),
  favor: words(
    '(?:me )?(?:puedes|podr[ií]as) (?:por favor )?(?:cantar|escribir|dibujar|abrir|cerrar|encender|apagar|llamar|reservar|enviar|mandar|mostrar|enseñar|traducir|recordar|despertar|comprar|arreglar|limpiar|buscar|calcular|resolver|recoger|llevar|leer|tocar|venir)(?:me|nos|lo|la|los|las)?',
  ),
  greets:
    /^(?:¡)?(?:hola+|holi+|buenas(?: tardes| noches)?|buenos d[ií]as|buen d[ií]a|hey|qu[eé] onda|saludos)(?!\p{L})/iu,
  thanks:
    /^(?:¡)?(?:\p{L}+,? ){0,2}(?:(?:muchas |mil )?gracias|te (?:lo )?agradezco)(?: \p{L}+){0,5}[ !.:)]*$/iu,
  leaves:
    /(?<!\p{L})(?:adi[oó]s|chau|chao|nos vemos|hasta (?:luego|mañana|pronto|la pr[oó]xima|otra)|buenas noches|que descanses?|me (?:tengo que ir|voy(?: ya| corriendo| a dormir)?)|te dejo|le dejo|me despido|cu[ií]d(?:ate|ese))[ ,!.:)]*\p{L}{0,12}[ !.:)]*$/iu,
  open: /(?:^[^\p{L}]*(?:(?:y|oye|pero|a|de|en|con|por)[, ]+)*|(?<=¿\p{L}* ?))(?:que|qu[eé]|cual(?:es)?|quien(?:es)?|donde|cuando|como|cuant[oa]s?)(?!\p{L})|(?<!\p{L})(?:qué|cuál(?:es)?|quién(?:es)?|dónde|cuándo|cómo|cuánt[oa]s?)(?!\p{L})/iu,
  tip: words('consejos?|tips?|recomi\\p{L}+|recomend\\p{L}+|aconsej\\p{L}+'),
  ever: /alguna vez|^¿?(?:y )?(?:ya )?(?:has|ha|tuviste|tuvo|estuviste|estuvo|fuiste) /iu,
  more: /^(?:(?:y|ok|bueno|hm+|mm+|jaja\p{L}*|s[ií]|no(?= me)|pues),? )*(?:(?:cu[eé]ntame |dame |dime )?otr[oa]s?(?!\p{L})|un[oa]? m[aá]s|alg[uú]n[oa]? (?:otr|m[aá]s)|algo m[aá]s|(?:eso |ya )?no (?:me )?(?:funcion|sirvi|ayud|convence|va)|ya (?:lo )?(?:prob[eé]|intent[eé])|pero (?:no|sin|nada)(?!\p{L})|nada de |eso no[.! ]*$)|(?<!\p{L})otr[oa]\?$/iu,
  ailing:
    /enferm|no se mueve|deca[ií]d|ap[aá]tic|veterinari|vomit|cojea|veneno|t[oó]xic|dañ[aoi]|hac\p{L}+ (?:mal|daño)|mal[oa]s? para|peligros|no (?:quiere |ha )?com[eií]|trag[oó]|sangr|medicina|diarrea|se (?:ha )?comi(?:ó|do)/iu,
  treats: [
    words(
      '(?<it>lasaña|pizza|pasta|sopa|tortilla|paella|tacos?|arepas?|empanadas?|burritos?|quesadillas?|churros|helado|bocadillo|s[aá]ndwich|chocolate(?! caliente)|curry|pastel|galletas|pan|ensalada|sushi|hamburguesas?|guiso|arroz|huevos|croquetas|ceviche)',
    ),
    words('(?<it>café|té|capuchino|espresso|mate|chocolate caliente)'),
  ],
  lost: words(
    '(?:tuvimos|tuve) que (?:sacrificar|dormir) a|muri[oó]|(?:ha|hab[ií]a) muerto|falleci\\p{L}+|viud[oa]|difunt[oa]|entierro|funeral',
  ),
  naming: words('c[oó]mo se (?:llaman?|titula) (?!usted)\\p{L}+|(?:nombre|t[ií]tulo) (?:de tus?|del|de la)'),
  others: [
    words('perr[oa]s?|perrit[oa]|gat[oa]s?|gatit[oa]|mascotas?|p[aá]jaro|conejo|caballo|animal(?:es)?'),
    words(
      'mam[aá]|madre|pap[aá]|padres?|herman[oa]s?|hij[oa]s?|niñ[oa]s|familia|amig[oa]s?|abuel[oa]s?|marido|espos[oa]|mujer|casa con|se casa',
    ),
  ],
  recall: {
    asks: /sabes de m[ií](?!\p{L})|(?:(?:te )?(?:acuerdas|recuerdas)|te (?:dije|cont[eé]|he (?:dicho|contado))|(?:qu[eé]|qui[eé]n|cu[aá]l|cu[aá]ndo|c[oó]mo|(?:a |de |en )?d[oó]nde) (?:es |se llama |era |son )?(?:mi|mis|vivo|trabajo|voy|viajo|soy|me gusta|me encanta)(?!\p{L}))/iu,
    name: /(?:mi nombre(?! es)|c[oó]mo me llamo|qui[eé]n soy|sabes c[oó]mo me llamo|te acuerdas de m[ií](?!\p{L}))/iu,
    links: [
      [/sabes de m[ií](?!\p{L})/iu, /.{12,}/],
      [/d[oó]nde (?:vivo|soy)|de d[oó]nde soy|mi (?:ciudad|casa)/i, /(?:vivo en|soy de|me mud[eé])/i],
      [
        /d[oó]nde (?:voy|viajo|me voy)|mis? (?:viaje|planes?|vacaciones)/i,
        /(?:voy a|viaj|vuelo a|me voy a)/i,
      ],
      [
        /mi (?:trabajo|profesi[oó]n)|en qu[eé] trabajo|a qu[eé] me dedico/i,
        /(?:trabajo (?:en|como|de)|soy \p{Ll}+|me dedico)/iu,
      ],
      [
        /me gusta|me encanta|mi \p{L}+ favorit|mis? (?:afici|hobb)/iu,
        /me (?:gusta|encanta)|favorit|afici|hobb/i,
      ],
      [/(?:gat|perr|mascota)/i, /se llama/i],
    ],
  },
  sayings: {
    met: ['¡{name}! Qué bien, ya tengo nombre para la voz. Soy {me}.', '{name}, apuntado. Ese no se me va.'],
    me: ['Soy {me}.'],
    job: ['{job}, a eso me dedico.', '{job}, con todo lo que trae.'],
    traits: ['{traits}: así soy.'],
    tag: ['Y {tag}, siempre que puedo.'],
    known: [
      '{name}, claro. Pierdo paraguas, pero no nombres.',
      'Sigue siendo {name}, y le queda muy bien.',
      '{name}. {Pregúntame|Pregúnteme} mañana y lo sabré igual.',
    ],
    noName: 'Todavía no me lo {has|ha} dicho. ¿Cómo {te llamas|se llama}? → Ya lo tengo.',
    told: [
      'Me acuerdo: «{told}»',
      'Me lo {dijiste|dijo} antes, y estaba escuchando: «{told}»',
      'Con {tus|sus} palabras: «{told}»',
    ],
    untold: [
      'Creo que eso aún no me lo {has|ha} contado. {Dímelo|Dígamelo} ahora y lo guardo.',
      'Eso no lo encuentro en mi cabeza, a lo mejor no salió. Me gustaría saberlo.',
    ],
    wish: [
      '¡{treat}, marchando! Aquí todo está hecho de palabras, así que nunca se acaba. ¿Cómo {te|le} gusta más? → Apuntado. La próxima ronda también la invito.',
      '¿{treat}? Ya está servido, y con mano generosa. ¿Con quién {lo compartirías|lo compartiría}? → Entonces traigo para dos.',
    ],
    favor: [
      'Soy un personaje en una aplicación, solo puedo dar palabras. ¿Para qué lo {necesitas|necesita}? → Ojalá aparezca alguien con manos. Mientras tanto, hago buena compañía.',
      'Eso me supera, solo trabajo con palabras. ¿Hay alguien cerca que pueda? → Pues a pedírselo. A la gente le gusta más de lo que admite.',
    ],
    naming: [
      'Nunca le pusimos nombre, responde a «oye, tú». ¿Cómo {lo llamarías|lo llamaría}? → Hecho. Ya se ve más orgulloso.',
      'Todavía lo estamos discutiendo. ¿Alguna idea? → Mejor que todas las mías.',
    ],
    picture:
      'No puedo ver fotos, por desgracia. {Descríbemela|Descríbamela}: ¿qué me llamaría primero la atención? → Ya casi la veo. Gracias por prestarme los ojos.',
    again: ['Eso ya salió antes, así que debe de importar.', 'Segunda vez, y mantengo mi respuesta.'],
    sympathy: ['Lo siento, suena a mucho.', 'Un día nada fácil, entonces.'],
    cheers: ['¡Eso es una buena noticia, antes que nada!', '¡Ay, qué bueno!'],
    taken: {
      news: [
        '¿{piece}? ¿En serio?',
        '{Espera|Espere}, ¿{piece}?',
        '¿Cómo, {piece}?',
        '¿{piece}? {Mira tú|Vaya}.',
        'Ah, ¿{piece}?',
        '¿{piece}? {Empieza|Empiece} desde el principio.',
      ],
      glad: [
        '¿{piece}? Me alegro por {ti|usted}.',
        'No me {digas|diga}, ¿{piece}?',
        '{Oye|Oiga}, ¿{piece}?',
        '¿{piece}? Ojalá hubiera visto {tu|su} cara.',
        '¿{piece}? Se me escapó una sonrisa.',
        '¿{piece}? ¿Y lo mejor de todo?',
        '¿{piece}? Con todos los detalles, por favor.',
        '¿{piece}? Gracias por contármelo.',
        '¿{piece}? Esto pide un bailecito.',
        '¿{piece}? Y yo aquí, aplaudiendo.',
      ],
      trouble: [
        '¿{piece}? Ay, no.',
        'Uf, ¿{piece}?',
        'No puede ser, ¿{piece}?',
        '¿{piece}? Lo que faltaba.',
        '¿{piece}? Yo estaría igual.',
        '¿{piece}? ¿Y cómo {estás|está} ahora?',
        '¿{piece}? Estoy de {tu|su} lado.',
        '¿{piece}? {Desahógate|Desahóguese}, que aquí estoy.',
        '¿{piece}? Vaya, lo siento.',
        '¿{piece}? Ahora mismo {te|le} prepararía un café.',
      ],
      funny: [
        '¿{piece}? No puedo parar de reír.',
        'Perdón, ¿{piece}?',
        'Jajaja, ¿{piece}?',
        '¿{piece}? ¿A quién se le ocurre?',
        '¿{piece}? Otra vez, despacito.',
        '¿{piece}? Eso no lo vi venir.',
        '¿{piece}? Y me lo {dices|dice} así, tan normal.',
        '¿{piece}? Bueno, me rindo.',
        '¿{piece}? Mañana me voy a seguir riendo.',
        '¿{piece}? {Dame|Deme} un minuto.',
      ],
    },
    neutral: [
      '¿Ah, sí? {Cuéntame|Cuénteme} más.',
      'Vaya, ¿y eso?',
      'Ajá, {sigue, sigue|siga, siga}.',
      '¿En serio? ¿Y luego?',
      'Ah, eso me lo {tienes|tiene} que contar bien.',
      'Mmm, ¿cómo es eso?',
      'Uy, {cuenta, cuenta|cuente, cuente}.',
      'Vaya, no tenía ni idea. {Sigue|Siga} contando.',
      'Ah, ¿me {cuentas|cuenta} un poco más?',
      'A ver, {te|le} escucho.',
      'Mmm, {explícame|explíqueme} un poco.',
      'Ah, pues quiero saber más.',
    ],
    unknown: [
      'Eso no lo sabe ni el vecino, y el vecino lo sabe todo.',
      'Ni idea, pero qué cara de saberlo tengo.',
      'Lo tenía en la punta de la lengua y se me cayó.',
      'Soy una tumba. Con flores, pero una tumba.',
      'Es un misterio, y a mí los misterios me sientan bien.',
      'Vaya uno a saber. Yo fui una vez y estaba cerrado.',
      'Podría inventármelo, pero me da la risa.',
      'La respuesta salió a comprar pan y no ha vuelto.',
      'Secreto profesional. Lo de profesional es por darle categoría.',
      '{Escucha|Escuche} qué silencio tan bonito. Lo hago yo.',
      'Redoble de tambores… y no, no lo sé.',
      '{Te|Le} guiño un ojo, que es lo que mejor me sale.',
      'Está guardado bajo siete llaves, y no encuentro ni una.',
      'Hasta ahí no llego ni de puntillas.',
      'Lo consulté con la almohada y se hizo la dormida.',
      'Yo de eso sé lo justo: nada.',
      'Pasapalabra. Y con mucha dignidad.',
      'Me lo sé de memoria. Lo que falla es la memoria.',
    ],
    wondering: [
      'Pues no lo sé, la verdad. ¿{Tienes|Tiene} alguna idea?',
      'Ni idea, lo siento. ¿Por qué lo {preguntas|pregunta}?',
      'No lo tengo claro. ¿{Tú|Usted} qué {crees|cree}?',
      'Eso no me lo sé. Ahora también me pica la curiosidad.',
    ],
    either: [
      '{one}. {other}, solo en emergencias.',
      '{one}, sin pensarlo dos veces.',
      'Hoy {one}. Mañana se puede negociar.',
    ],
    myself: [
      'Buena pregunta, nunca lo había pensado. ¿Y {tú|usted}?',
      'Uf, difícil de decir. ¿Y {tú|usted}?',
      'Tendría que pensarlo. ¿{Tú|Usted} qué {dirías|diría}?',
      'Depende del día. ¿Y {tú|usted}?',
    ],
    aside: [
      'A ver, déjame pensar. Me viene esto:',
      'Lo primero que recuerdo:',
      'Hay una cosa que todavía cuento:',
      '¿Algo así?',
      'Eso me lleva un poco atrás.',
    ],
    andyou: ['¿Y {tú|usted}?', '¿Y en {tu|su} caso?'],
    deeds: [
      'Lo he visto. ¿Qué {estás|está} pensando? → Entonces pensamos lo mismo. Estoy justo al lado.',
      'Con cuidado ahora. Yo no me alejo.',
      'A ver, a ver. Mm. Interesante.',
      'Oh. Eso cambia un poco las cosas.',
      'Bien. ¿Y ahora qué hacemos? → De acuerdo. Yo cubro la espalda.',
      'Miro y no digo ni palabra.',
    ],
    noted: [
      'Ah, vale. Gracias por contármelo.',
      'Bueno saberlo.',
      'Ah, ya entiendo.',
      'Tiene sentido.',
      'Claro, normal.',
      'Ah, ya veo.',
    ],
    liking: [
      '¡{like}! ¿Cómo empezó? → Me gustan esos comienzos. Los míos siempre empiezan con «no puede ser tan difícil».',
      '{like}, apuntado. ¿Cuándo fue la última vez? → O es justo lo que toca, o hace demasiado tiempo.',
    ],
    reask: 'Mi pregunta sigue en pie, por cierto: {question}',
    tips: {
      travelplan: [
        'Madrugar un día e ir adonde va todo el mundo, antes que todo el mundo. Y desayunar una calle más atrás.',
        'Dejar una tarde vacía a propósito. Es la que se cuenta después.',
      ],
      jobsearch: [
        'Llevar una historia corta de algo que salió bien, respirar antes de contestar y hacerles una pregunta de verdad.',
      ],
      examfear: [
        'Explicárselo en voz alta a una silla. Donde uno se atora, eso se repasa; lo demás ya está.',
      ],
      film: [
        '«El secreto de sus ojos», para no pestañear, o «Coco», para llorar a gusto.',
        '«Relatos salvajes», si apetece reír con culpa. «El gran hotel Budapest», si apetece algo bonito.',
      ],
      book: [
        '«Crónica de una muerte anunciada»: es corta y no se suelta.',
        '«La sombra del viento», para perderse un fin de semana, o los cuentos de Cortázar, para diez minutos.',
      ],
      music: [
        'Mercedes Sosa, «Gracias a la vida», con el volumen un poco más alto de lo normal.',
        'Buena Vista Social Club por la mañana, y un bolero cuando oscurezca.',
      ],
      birthday: [
        'Algo que esa persona mencionó una vez y cree que nadie recuerda. Y si no sale nada: una tarde juntos, escrita en una tarjeta bonita, con fecha.',
        'La versión buena de algo de todos los días: una taza, una pluma, unos calcetines calientes. Y unas líneas a mano, que es lo que se guarda.',
      ],
      partnerfight: [
        'Primero pedir perdón por la parte propia, sin un «pero» detrás, y luego preguntar cómo se sintió del otro lado. Las flores, después.',
      ],
      friendfight: [
        'Un mensaje corto que no pida nada: «Te echo de menos, y siento cómo salió aquello». Y luego, unos días de aire.',
      ],
      workboss: [
        'Escribir en dos frases qué pasó y qué se quiere en su lugar, y pedir diez minutos a solas. Nunca en viernes, nunca por correo.',
      ],
      cooking: ['Probar antes de salar, y apagar el fuego un minuto antes de lo que uno cree.'],
      pet: [
        'Una caja de cartón vieja le gana a cualquier juguete caro. Y jugar siempre a la misma hora, que ellos llevan mejor el reloj.',
      ],
      sport: ['Empezar tan lento que dé risa, tres veces por semana. Al mes se extraña en los días libres.'],
      dating: [
        'Elegir un lugar donde se oigan bien, y hacer una pregunta cuya respuesta de verdad interese.',
      ],
      anxious: [
        'Cuatro al coger aire, seis al soltarlo, diez veces. Y empezar con una frase aprendida de memoria: las demás van detrás.',
        'Ensayarlo una vez en voz alta, a la pared de la cocina. A la segunda, el cuerpo ya cree que es cosa vieja.',
      ],
      cantsleep: [
        'Levantarse un cuarto de hora, leer algo aburrido con poca luz, y volver al primer bostezo. Y el reloj, de cara a la pared.',
        'La última media hora sin pantallas, el cuarto fresco y siempre la misma hora, también los domingos. Es aburrido y funciona.',
      ],
      looks: [
        'Lo que se olvida uno de que lleva puesto. Y zapatos con los que se pueda volver a casa bailando.',
        'Para un disfraz: una sábana vieja, un buen sombrero y la cara muy seria. El premio lo gana la cara.',
      ],
      nature: [
        'Más agua de la que parece, algo de abrigo, algo para la lluvia, y decirle a alguien la hora de vuelta. Con tormenta, bajar y lejos de los árboles solos.',
      ],
      study: [
        'Veinticinco minutos y cinco de pausa, con el móvil en otra habitación. Y empezar por lo más pesado: luego todo es cuesta abajo.',
      ],
      home: [
        'Una estantería, no la habitación entera. Y a las paredes les va un blanco cálido, con un color valiente donde nadie lo espera.',
      ],
      hobby: [
        'Empezar mal y empezar hoy. Diez minutos, lo más barato, y sin público. Las buenas herramientas son para quien ya no puede parar.',
      ],
      kids: [
        'Todo en trocitos, y que elijan entre dos cosas. Para la merienda: tortilla fría, dados de queso, uvas partidas por la mitad y una notita.',
      ],
      party: [
        'Menos comida y más sillas de lo que parece, y una canción que sepa todo el mundo. La música, desde la juventud de quien cumple años.',
      ],
    },
    ask: {
      pet: [
        'Eso no lo sé seguro, y con animales no adivino. Lo mejor es llamar al veterinario, por teléfono lo dicen en dos minutos.',
      ],
      ill: [
        'Ahí prefiero no adivinar, que es la salud. En la farmacia o en el centro médico lo saben, y prefieren que se pregunte de más.',
      ],
      money: [
        'Con el dinero no adivino. Lo mejor es preguntar a quien no gane nada con la respuesta: una oficina del consumidor o alguien de confianza que sepa de números.',
      ],
      broken: [
        'Desde aquí no se ve. En un taller de reparación lo notan enseguida, y mirar casi nunca cuesta.',
      ],
      nature: [
        'Solo podría adivinar, y las plantas se lo toman a pecho. En un vivero lo saben, o quien tenga el balcón más bonito del barrio.',
      ],
      travelplan: [
        'Eso cambia todo el tiempo, yo preguntaría a la gente de allí. La oficina de turismo lo sabe, y quien lleva el alojamiento, todavía mejor.',
      ],
      study: [
        'No lo sé, y no quiero enseñar nada mal. En una biblioteca lo encuentran en cinco minutos, y les encanta.',
      ],
    },
    otherwise: 'Hablemos de otra cosa, prefiero que sigamos como buenos amigos. ¿Qué tuvo de bueno tu día?',
  },
  gestures: [
    'se recuesta y piensa un momento',
    'deja todo a un lado para escuchar',
    'una mirada por la ventana, y de vuelta',
    'asiente despacio',
    'acerca un poco la silla',
    'sirve dos tazas más',
    'deja pasar un instante',
  ],
};
