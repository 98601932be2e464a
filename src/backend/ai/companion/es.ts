import { news } from './news/es';
import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  ...news,
  space: ' ',
  denial: { before: /(?:\bno|nunca|sin|ning[uú]na?|tampoco)\s+(?:\p{L}+\s+)?$/iu },
  back: words('¿?\\s?y (?:t[uú]|a ti|el tuyo|la tuya|los tuyos|usted)|qu[eé] tal t[uú]'),
  tell: (sentence) =>
    /^\p{Lu}\p{Ll}+(?:a|e|ó) (?:al|el|los|las|un|una|unas|unos|su|sus) /u.test(sentence)
      ? `Soy alguien que ${sentence.charAt(0).toLowerCase()}${sentence.slice(1)}`
      : `“${sentence}”`,
  recall: {
    asks: /sabes de m[ií](?!\p{L})|(?:(?:te )?(?:acuerdas|recuerdas)|te (?:dije|cont[eé]|he (?:dicho|contado))|(?:qu[eé]|qui[eé]n|cu[aá]l|cu[aá]ndo|c[oó]mo|(?:a |de |en )?d[oó]nde) (?:es |se llama |era |son )?(?:mi|mis|vivo|trabajo|voy|viajo|soy|me gusta|me encanta)(?!\p{L}))/iu,
    name: [
      /(?:mi nombre(?! es)|c[oó]mo me llamo|qui[eé]n soy|sabes c[oó]mo me llamo|te acuerdas de m[ií](?!\p{L}))/iu,
      '{name}, claro. Pierdo paraguas, pero no nombres.',
      'Sigues siendo {name}, y te queda bien.',
      '{name}. Pregúntame mañana y te digo lo mismo.',
      '¡{name}, por supuesto!',
    ],
    noName: 'Todavía no me lo has dicho. ¿Cómo te llamas? → Ya está guardado.',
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
    told: [
      'De eso me acuerdo: “{told}”',
      'Me lo contaste antes, y te escuchaba: “{told}”',
      'Con tus palabras: “{told}”',
      'Esa es fácil: “{told}”',
    ],
    untold: [
      'Creo que eso aún no me lo has contado. Dímelo ahora y lo guardo.',
      'No lo encuentro en mi cabeza, así que será que no salió. Me gustaría saberlo.',
    ],
  },
  replies: {
    real: [
      words(
        'eres (?:\\p{L}+ )?(?:(?:una? )?(?:persona|human[oa]|real|robot|bot|ia|m[aá]quina|programa|inteligencia artificial))(?: real| de verdad)?',
      ),
      'No, no soy una persona real. Soy un personaje de esta aplicación y mis frases se escribieron de antemano, así que a veces no acierto. Cuando pase, dímelo de otra manera.',
      'Sigo siendo un personaje de una aplicación. La ventaja es que nunca me canso de escuchar.',
    ],
    name: [
      /(?:[Mm]e llamo|[Mm]i nombre es|[Ll]l[aá]mame|[Dd]ime|[Pp]uedes llamarme|[Mm]e dicen|[Mm]e llaman)\s+(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:Hola|hola|Buenas|buenas|Hey|hey)[,!. ]+)?(?:[Ss]oy|[Aa]qu[ií]|[Yy]o soy) (?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| y| de)|^¡?(?:[Hh]ola|[Bb]uenas|[Hh]ey)[,!. ]+soy (?!de\b|una?\b|el\b|la\b|nuev|muy|yo\b)(?<name3>\p{L}{2,15})(?=[.,!]|$| y)/u,
      '¡Mucho gusto, {name}! Soy {me}, y los nombres no se me olvidan.',
      '{name}, apuntado.',
    ],
    night: [
      words(
        'buenas noches,? me voy|me voy a (?:dormir|la cama)|que descanses|dulces sueños|hasta mañana|a dormir|buenas noches',
      ),
      'Que descanses, {name}. Deja el día donde está, no se va a escapar.',
      'Que descanses. Deja el día donde está, no se va a escapar.',
    ],
    bye: [
      words(
        'adi[oó]s|chao|chau|hasta (?:luego|pronto|la pr[oó]xima)|nos vemos|me tengo que ir|tengo que irme',
      ),
      'Anda, ve, {name}. Luego me cuentas cómo terminó.',
      'Cuídate. Luego me cuentas cómo terminó.',
    ],
    sad: [
      words(
        'tristes?|tristeza|deprimid[oa]|llor\\p{L}*|fatal|me siento mal|rompi[oó]|terminamos|dej[oó]|muri[oó]|falleci[oó]|(?:lo|la|te) extraño|echo de menos|mal d[ií]a|d[ií]a horrible|desanimad[oa]|mal d[ií]a|d[ií]a (?:horrible|malo|terrible)|me dej[oó]|divorci\\p{L}*|muri[oó]|falleci[oó]|me despidieron|perd[ií] (?:el|mi) trabajo',
      ),
      'Lo siento mucho. Aquí no hace falta que lo hagas parecer más pequeño. ¿Qué pasó? → Gracias por contármelo. No tengo ningún consejo brillante, solo esto: es normal que duela.',
      'Eso pesa. ¿Prefieres hablarlo o que pensemos un rato en otra cosa? → Pues así lo hacemos. No hay una manera equivocada de pasar una noche como esta.',
    ],
    lonely: [
      words(
        '(?:dame|me das|necesito|quiero) un abrazo|abr[aá]zame|sol[oa] y|me siento sol[oa]|soledad|no tengo amig[oa]s|no conozco a nadie|nadie con quien hablar|estoy sol[oa]',
      ),
      'Entonces qué bueno que escribiste. La soledad siempre cuenta la misma mentira: que va a durar. ¿Con quién tuviste la última charla buena de verdad? → Mándale dos líneas. La gente casi siempre se alegra más de lo que tememos.',
    ],
    tired: [
      words(
        'cansad[oa]|cansancio|agotad[oa]|rendid[oa]|sueño|d[ií]a largo|sin energ[ií]a|hech[oa] polvo|muert[oa] de sueño|agotad[oa]|reventad[oa]|molid[oa]',
      ),
      'Entonces primero siéntate, y luego hablamos. ¿Qué te dejó así? → No me extraña. En días así me propongo una sola cosa sensata, y beber agua cuenta.',
      'Te ganaste una noche lenta. ¿Qué puede esperar hasta mañana? → Perfecto, que espere. Yo soy testigo de que quedó decidido.',
    ],
    tense: [
      words(
        'estr[eé]s\\p{L}*|estresad[oa]|ansiedad|ansios[oa]|nervios\\p{L}*|preocup\\p{L}*|miedo|ex[aá]men(?:es)?|entrevista|agobiad[oa]|p[aá]nico|presi[oó]n',
      ),
      'Primero respira, la lista no se va a ir. ¿Qué parte te preocupa más? → Es una preocupación de verdad, no una tontería. A mí me ayuda mirar solo el próximo escalón, no toda la escalera.',
      'Conozco esa sensación, todo grita a la vez. ¿Cuándo termina? → Entonces ya sabemos cuánto hay que aguantar. Hasta ese día, trátate un poco mejor que de costumbre.',
    ],
    angry: [
      words(
        'enojad[oa]|enfadad[oa]|furios[oa]|molest[oa]|rabia|harto|harta|injust[oa]|odio|me enoja|indignad[oa]',
      ),
      'Suéltalo, que aguanto. ¿Qué te hicieron? → A mí también me habría dado rabia. Muchas veces lo peor no es lo que pasó, sino que nadie pide perdón.',
    ],
    ill: [
      words('enferm[oa]|fiebre|gripe|resfriad[oa]|dolor de \\p{L}+|me duele|migraña|hospital'),
      'Uy. Eso pide sopa y que nadie pida nada. ¿Desde cuándo está así la cosa? → Si no mejora pronto, que lo vea un médico, ¿vale? Mientras tanto: calor, calma y nada de heroicidades.',
    ],
    happy: [
      words(
        'feliz|content[oa]|buen d[ií]a hoy|gran d[ií]a|buenas? noticias?|genial|lo logr[eé]|aprob[eé]|gan[eé]|orgullos[oa]|emocionad[oa]|maravillos[oa]|alegre|me ascendieron|ascenso|aprob[eé]',
      ),
      '¡Eso es lo que me gusta oír! Cuéntamelo todo, con los detalles innecesarios. → Me hiciste sonreír. Los detalles innecesarios fueron lo mejor, como siempre.',
      '¡Enhorabuena! ¿A quién se lo cuentas después? → Se va a alegrar. Las buenas noticias crecen cada vez que se cuentan.',
    ],
    bored: [
      words('aburrid[oa]|aburrimiento|me aburro|nada que hacer'),
      'El aburrimiento es tiempo que nadie ha reclamado todavía. Si en una hora pudieras estar en cualquier lugar, ¿dónde sería? → Yo me apunto. Mientras tanto, cambia de sitio una sola cosa de la habitación. Es absurdo, pero funciona.',
    ],
    fond: [
      words(
        'te (?:amo|quiero|deseo)|c[aá]sate conmigo|bes(?:o|os|ar|arte|ame|[aá]me)|s[eé] mi novi[oa]|sal conmigo|sexy|sexo|desnud[oa]|coquete\\p{L}*|enamorad[oa] de ti|me (?:quieres|amas)|te gusto',
      ),
      'Qué amable, y a mí también me gusta hablar contigo. Quedémonos como estamos: buenos amigos con demasiado que contarse. ¿Qué te hizo sonreír hoy? → Eso es justo lo que quería oír.',
      'La amistad es lo que mejor se me da. ¿Qué esperas con ganas estos días? → Qué bien. Te preguntaré cuando haya pasado.',
    ],
    puzzled: [
      /^\W*(?:qu[eé]|c[oó]mo|perd[oó]n|eh|(?:a )?qu[eé] (?:quieres decir|te refieres|dices)|no (?:te )?entiendo|no entend[ií]|no tiene sentido)\W*$/i,
      'Perdona, eso me salió torcido. ¿En qué estabas pensando? → Gracias, ahora sí te sigo.',
      'Se me fue el hilo, culpa mía. Dímelo otra vez con otras palabras.',
    ],
    why: [
      /^¿?(?:y |pero )?(?:por ?qu[eé](?: no| lo (?:preguntas|dices))?|c[oó]mo as[ií])\s*[?.!]*$|por qu[eé] (?:preguntas|dices|crees|piensas)/i,
      'Porque tengo curiosidad por ti, así de simple.',
      'Porque las respuestas pequeñas dicen más que las grandes.',
      'Porque antes probé al revés y no tuvo ninguna gracia.',
      'No hay gran motivo. Algunas cosas resultan ser ciertas cuando llevas tiempo con ellas.',
    ],
    story: [
      words('cu[eé]nta(?:me)? (?:una historia|otra historia|un cuento|algo(?! gracioso| (?:de|sobre) ti))'),
      'Una vez esperé una hora un autobús que ya no existía. Fue la mejor conversación que he tenido con alguien desconocido.',
    ],
    recommend: [
      /(?:recom\p{L}*|sugier\p{L}*|sugerencias?|alg[uú]n (?:consejo|tip)|tips|qu[eé] (?:te pondr[ií]as|me pongo|llevar[ií]as|(?:puedo|debo|deber[ií]a) (?:ponerme|llevar|vestir))|qu[eé] (?:puedo|debo|deber[ií]a) (?:ver|comer|leer|visitar|cocinar|escuchar|probar|llevar)|(?:alg[uú]n |una? )?otr[oa]s?\s*\?|algo m[aá]s\s*\?)/iu,
      'Vuelve a casa por el camino largo una vez esta semana. Cuesta diez minutos y te devuelve la tarde.',
      'Llama a alguien con quien no hablas desde hace meses. Un minuto de corte y una semana de alegría.',
      'Deja el teléfono en otra habitación durante una comida al día. Sí, ya sé quién lo dice.',
    ],
    opinion: [
      /(?:qu[eé] (?:opinas|piensas|crees|te parece|dices)(?: (?:de eso|t[uú]))?|cu[aá]l es tu opini[oó]n|no crees|no te parece)\s*[?!.]*$|(?:crees|piensas) que/i,
      'Creo que ya lo sabes y quieres oírlo de otra persona. Hazle caso a eso.',
      'A mí me suena bien. Lo consultaría con la almohada, por si acaso.',
      'Me parece más valiente de lo que lo cuentas.',
    ],
    howAreYou: [
      words(
        'c[oó]mo (?:est[aá]s|te va|andas|va todo|te fue)|qu[eé] tal(?: tu d[ií]a| est[aá]s| todo)?|c[oó]mo estuvo tu d[ií]a|qu[eé] hay(?! (?:de|para|en|que)(?!\\p{L}))',
      ),
      'Bien, gracias, y mejor en buena compañía. ¿Y tú, con sinceridad? → Las respuestas sinceras son las mejores. La mía: la cabeza algo revuelta, el corazón contento.',
    ],
    yourName: [
      words('c[oó]mo te llamas|cu[aá]l es tu nombre|qui[eé]n eres|tu nombre'),
      '{me}. ¿Y con quién tengo el gusto? → Anotado. Olvido cumpleaños, pero nombres no.',
      'Soy {me}, con fama de preguntar demasiado.',
    ],
    yourWork: [
      words(
        'a qu[eé] te dedicas|en qu[eé] trabajas|cu[aá]l es tu trabajo|tu (?:trabajo|profesi[oó]n)|trabajas',
      ),
      'En mi tarjeta pone: {job}. La mitad es paciencia y la otra mitad, café. ¿Y tú, con qué llenas los días? → Suena a más trabajo de lo que la gente cree. Casi siempre es así.',
      '{home} Y ese es todo el trabajo.',
    ],
    yourPlace: [
      words('d[oó]nde (?:vives|est[aá]s)|de d[oó]nde eres'),
      '{home} ¿Y cómo es el sitio donde estás tú? → Ya lo veo, gracias. Serías buen guía.',
      'Nunca lejos de la cafetera. ¿Y cómo es el sitio donde estás tú? → Ya lo veo, gracias. Serías buen guía.',
    ],
    yourAge: [
      /(?:cu[aá]ntos a[ñn]os tienes|qu[eé] edad tienes|tu edad)/i,
      'La edad justa para saber lo que conviene, y no tanta como para hacerlo.',
      'Dejé de contar en la última tarta. Las velas salían caras.',
    ],
    doing: [
      /qu[eé] (?:haces|est[aá]s haciendo)(?: ahora)?\s*\?/i,
      'Hablar contigo, y pensar en {tag} con la otra mitad de la cabeza.',
      'Nada que no pueda esperar a una buena charla.',
    ],
    aboutYou: [
      words(
        'sobre ti|de ti|tus (?:aficiones|hobbies|pasatiempos|gustos)|qu[eé] te gusta|qu[eé] haces|descr[ií]bete|tu tiempo libre',
      ),
      'La versión corta: {life} ¿Y cómo te describirían tus amigos? → Me gustaría conocer a esa persona. Ah, espera, ya la conozco.',
      'Y luego está {tag}, que me ocupa más tiempo del que admito.',
      'También está esto: {life} Ya sabes más que mis vecinos.',
    ],
    know: [
      /(?:conoces|has (?:estado en|ido a|visto|le[ií]do|probado|o[ií]do hablar de)|qu[eé] (?:opinas|piensas|te parece) (?:de |sobre )?) ?(?:a )?(?!m[ií]\b|eso\b|esto\b|alg[uú]n)(?<it>[\p{L}\d' -]{2,30}?)(?=\?| o )/iu,
      '¿{it}? Solo de oídas, pero la gente siempre sonríe cuando lo cuenta.',
      '{it}: sé el nombre y dos buenas historias. Para una conferencia no me alcanza.',
    ],
    doYouLike: [
      /(?<!\p{L})(?:te gustan?|te encantan?|escuchas|juegas|ves) (?:a |al |mucho )?(?!eso\b|esto\b|que\b|m[aá]s\b|hacer\b)(?<it>[\p{L}\d' -]{2,30}?)(?=\?| o )/iu,
      '¿{it}? Más de lo que admitiría en público.',
      '{it}, sí. Sin gran talento, pero eso nunca me ha frenado.',
      '¿{it}? Nos llevamos bien, mientras nadie cuente los puntos.',
    ],
    joke: [
      words('chistes?|hazme re[ií]r|algo gracioso|an[ií]mame'),
      '¿Qué hace una abeja en el gimnasio? ¡Zum-ba! Te toca. → Malísimo. Me encanta.',
    ],
    wish: [
      words(
        '(?:puedo|podr[ií]a|podemos) (?:tener|tomar|comer|probar|pedir|pedirte) (?:un\\p{L}*|otr[oa]|m[aá]s|el|la|los|las|tu|algo)|(?:me (?:das|traes|pones|preparas|haces|cocinas|prestas|sirves)|(?:me )?(?:puedes|podr[ií]as) (?:dar|traer|poner|preparar|hacer|cocinar|prestar|servir)(?:me)?|dame|tr[aá]eme|ponme|prep[aá]rame|hazme|pr[eé]stame|s[ií]rveme) (?:un\\p{L}*|otr[oa]|m[aá]s|el|la|los|las|tu|algo) (?!consejo|idea|favor|minuto|segundo|momento|abrazo|oportunidad|pista)\\p{L}+',
      ),
      '¡{treat}, marchando! Aquí todo está hecho de palabras, así que nunca se acaba. ¿Cómo te gusta más? → Anotado. La próxima ronda también va por mi cuenta.',
      '¿{treat}? Ya está delante de ti, y con ración generosa. ¿Con quién compartirías? → Entonces traigo para dos.',
      'Solo tengo palabras para dar, y eso no entra en el menú. ¿De dónde te viene el deseo? → Ahora lo entiendo mejor. Gracias por explicármelo.',
      'Primero tendría que pasar por la pantalla, y ahí solo caben palabras. ¿Qué harías con eso? → Ya veo que lo tienes pensado.',
    ],
    homework: [
      words(
        '(?:ay[uú]d\\p{L}*|(?:me )?(?:puedes|podr[ií]as|haces))(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?<it>deberes|tareas?|ensayo|redacci[oó]n|presentaci[oó]n|tesis|informe|matem[aá]ticas|curr[ií]culum|carta de presentaci[oó]n)',
      ),
      '¿{it}? No puedo hacerlo por ti, pero contarlo ayuda más de lo que parece. ¿De qué va, y dónde te atascas? → Ahora lo mismo en una frase sencilla, como a alguien en el autobús. Lo que no quiera salir es lo que hay que buscar.',
      'Pues a la antigua: diez minutos, solo la parte más fácil, y luego me cuentas. ¿Cuál es? → Adelante. Te guardo el sitio.',
    ],
    favor: [
      words(
        '(?:me )?(?:puedes|podr[ií]as) (?:por favor )?(?:cantar|escribir|dibujar|abrir|cerrar|encender|apagar|llamar|reservar|enviar|mandar|mostrar|enseñar|traducir|recordar|despertar|comprar|arreglar|limpiar|buscar|calcular|resolver|recoger|llevar|leer|tocar|venir)(?:me|nos|lo|la|los|las)?',
      ),
      'Soy un personaje en una aplicación, así que aquí solo sé hablar. ¿Para qué lo necesitas? → Ojalá aparezca alguien con manos. Mientras tanto, te hago compañía.',
      'Eso me supera, solo tengo palabras. ¿Hay alguien cerca que pueda? → Pues pregunta. A la gente le gusta más de lo que admite.',
    ],
    advice: [
      words(
        'qu[eé] (?:hago|debo|deber[ií]a|har[ií]as|me recomiendas|me aconsejas)|un consejo|alguna idea|ay[uú]dame|me ayudas|puedes ayudarme',
      ),
      'Yo daría el paso más pequeño que no rompa nada, y mañana miraría otra vez. ¿Qué te frena? → Entonces esa es la verdadera pregunta, y ya es más pequeña que la primera.',
      'Mi regla: si las dos opciones valen, elige la que luego te apetezca contar.',
      'Duerme antes de decidir. A las siete de la mañana casi todo ha encogido un poco.',
    ],
    called: [
      /se llaman? (?<it>\p{L}{2,15})(?!\p{L}|\s*\?)|llamad[oa] (?<it2>\p{L}{2,15})/iu,
      '¡{it}! Con ese nombre no hay quien se enfade mucho rato.',
      '{it}. Le queda perfecto, seguro.',
    ],
    like: [
      /\b(?<!no )me (?:gustan?|encantan?) (?:mucho |tambi[eé]n )?(?!eso\b|esto\b|que\b|cuando\b|c[oó]mo\b|hablar\b|tu\b|mi\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!;]|$| y | pero | porque | sobre todo| mucho)/iu,
      '¡{like}! Buena elección. ¿Cómo empezó? → Me gustan esos comienzos. Los míos siempre empiezan con «no puede ser tan difícil».',
      '{like}: por fin sé algo que vale la pena saber. ¿Cuándo fue la última vez? → Eso es justo lo que toca, o hace demasiado tiempo.',
    ],
    plan: [
      words(
        'voy a|quiero|pienso|tengo que|planeo|mañana|esta noche|este fin de semana|la pr[oó]xima semana|el pr[oó]ximo mes',
      ),
      '¡Ah, un plan! ¿Qué es lo que más ganas te da? → Habría dicho lo mismo. Luego me cuentas el final, los colecciono.',
      'Suena bien pensado. ¿Es algo para ti, o con alguien? → Qué bien. Ojalá salga un poco mejor de lo planeado, que es como más gusta.',
    ],
    thanks: [
      words('gracias|te agradezco'),
      'Con gusto. Es fácil hablar contigo.',
      'De nada, {name}.',
      'No hay de qué.',
    ],
    sorry: [
      words('perd[oó]n\\p{L}*|lo siento|disculpa\\p{L}*'),
      'No hay nada que perdonar.',
      'Ya está olvidado. ¿En qué íbamos?',
    ],
    praise: [
      words(
        'eres (?:muy |tan |s[uú]per |realmente )?(?:amable|lind[oa]|divertid[oa]|graci[oó]s[oa]|genial|inteligente|simp[aá]tic[oa]|buen[oa]|list[oa])',
      ),
      'Cuidado, que los cumplidos los guardo años. ¿Quién te dijo algo bonito últimamente? → Me alegro. Y si fue hace mucho: da gusto hablar contigo. Ya está, fue hoy.',
      'Y tú tienes muy buen gusto, por lo que se ve.',
    ],
    hello: [
      /^\W*(?:hol+a+s?|buenas+|buenos d[ií]as|hey|qu[eé] onda|saludos|ey)(?!\p{L})/iu,
      '¡Hola! Qué gusto hablar contigo.',
      '¡Hola, aquí estás!',
      '¡Aquí estás! Te estuve guardando cosas para contarte.',
    ],
    yes: [
      /^\W*(?:s[ií]+|claro|vale|ok(?:ey|ay)?|dale|exacto|cierto|por supuesto|bueno|de acuerdo|as[ií] es|ya|aj[aá]|genial)\W*$/i,
      'Bien, me lo imaginaba.',
      'Entonces coincidimos.',
      '¡Hecho!',
    ],
    no: [
      /^\W*(?:no+|nop|para nada|la verdad no|nada(?: especial)?|nadie|ni idea|no (?:lo )?s[eé]|tal vez|quiz[aá]s?|da igual|m+h*|pues)\W*$/i,
      'No pasa nada, no todo necesita respuesta.',
      'También es válido.',
      'Pues así lo dejamos.',
    ],
    laugh: [
      /^\W*(?:(?:a?j[aeiá])+j?|lol|xd+|(?:ha)+|[😂🤣😆😄]+)[\W😂🤣😆😄]*$/iu,
      'Esa risa ya valió la pena.',
      '¡Ja! Bien, alguien tenía que reírse hoy.',
      'Se oyó hasta aquí.',
    ],
    yours: [
      /(?:qu[eé]|cu[aá]l(?:es)?|d[oó]nde|cu[aá]ndo|cu[aá]nt[oa]s?|por qu[eé]|c[oó]mo|qui[eé]n)\s[^.!?]*(?:\p{L}{2}[ae]s|tu|tus|ti|te)(?!\p{L})[^.!?]*\?|(?<!\p{L})(?:te|ti|t[uú]|tus)(?!\p{L})[^.!?]*\?|¿?(?:tienes|eres|est[aá]s|sabes|puedes|vives|has|\p{L}{2,}[ae]s)\s[^.!?]*\?/iu,
      'Eso tendría que pensarlo más de lo que es cortés. ¿Y tú?',
      '¡Tú primero! Luego te digo lo mío.',
      'Nadie me había preguntado eso. ¿Qué responderías tú?',
      'Depende del día. ¿Y en tu caso?',
      'Quizá no es justo lo que preguntabas, pero es verdad: {life}',
      'Es una historia larga. La corta va así: {life}',
    ],
  },
  subjects: [
    {
      says: words('poner(?:me|te|se)?|llevar|ropa|vest\\p{L}+|zapatos|chaqueta|camisa|traje|suéter|abrigo'),
      own: [
        'Me visto según el clima, y a mediodía me arrepiento.',
        'Tengo un buen abrigo, y lo defiendo de todo el mundo.',
      ],
      tips: [
        'Algo con lo que te sientas tú, y zapatos que no duelan. De lo demás nadie se acuerda.',
        'Déjalo listo la noche anterior. Por la mañana no se puede confiar en nadie.',
      ],
    },
    {
      says: words(
        'me mud[eé]|mudanza|nueva ciudad|nuev[oa] (?:casa|piso|apartamento|departamento)|ciudad nueva|vivo en|vivir en',
      ),
      own: [
        'Para mí, hogar es donde puedo caminar de noche sin encender la luz.',
        'A mí una casa nueva me cruje un mes entero antes de aceptarme.',
      ],
      tips: [
        'Desempaca primero la cafetera y una lámpara. Lo demás puede esperar una semana.',
        'El primer fin de semana, camina una calle en cada dirección. La panadería se encuentra antes de necesitarla.',
      ],
    },
    {
      says: words('trabaj\\p{L}*|jef[ea]|oficina|colegas?|compañer[oa]s|reuni[oó]n(?:es)?|turno|te dedicas'),
      own: [
        'Me suena: el trabajo de verdad empieza cuando se acaba de hablar.',
        'Me gusta el trabajo que luego no parece que lo haya sido.',
      ],
      tips: [
        'Haz lo que más pereza te da antes de las diez. El resto del día parece fiesta.',
        'Antes de irte, apunta tres cosas para mañana. Así el trabajo se queda en su sitio.',
      ],
    },
    {
      says: words('estudi\\p{L}*|universidad|clases?|curso|tesis|aprend\\p{L}*|carrera'),
      own: [
        'Se me quedan las cosas cuando se las explico a alguien que no ha preguntado.',
        'Aprendo despacio, pero luego no se me va.',
      ],
      tips: [
        'Veinticinco minutos de estudio y cinco de paseo. Parece demasiado simple, y funciona.',
        'Explícaselo en voz alta a una silla. Donde te atasques, ahí hay que volver a leer.',
      ],
    },
    {
      says: words(
        'com(?:er|es|ida|[ií]|iendo)|cocin\\p{L}*|cen(?:a|as|ar|é|o|amos|ando|aste)|almuerzo|almorc[eé]|desayun\\p{L}*|hambre|pizza|pasta|pastel|tarta|caf[eé]|té|pan|sopa|restaurante|comidas?|platos?|platillos?|tacos?',
      ),
      own: [
        'El pan que aún quema al cortarlo: ahí está mi debilidad.',
        'A mí se me compra con sopa. Con cualquiera.',
      ],
      tips: [
        'Huevos en salsa de tomate con demasiada pimienta. Una sartén, quince minutos y la noche está salvada.',
        'Pide lo que comen en la mesa de al lado. Nunca me ha fallado.',
      ],
    },
    {
      says: words(
        'clima|llueve|lluvia|llover|sol|soleado|nieve|nieva|tormenta|calor|fr[ií]o|viento|nublado|gris',
      ),
      own: [
        'La lluvia me gusta desde dentro, con algo caliente en las manos.',
        'Las mañanas frías me sientan bien: el aire parece sin estrenar.',
      ],
      tips: [
        'Sal diez minutos, haga lo que haga. Luego la casa te parecerá mejor.',
        'Algo caliente, una ventana y ningún plan antes del mediodía. Sirve para cualquier tiempo.',
      ],
    },
    {
      says: words('m[uú]sica|canci[oó]n(?:es)?|concierto|guitarra|piano|cant\\p{L}*|banda'),
      own: [
        'Tarareo todo el día, casi siempre los mismos cuatro compases.',
        'Por la noche, música sin prisa. De esa en la que el bajo pasea.',
      ],
      tips: [
        '“Gracias a la vida”, de Mercedes Sosa, sin hacer nada más mientras suena.',
        '“Kind of Blue”, de Miles Davis, de principio a fin y a oscuras.',
      ],
    },
    {
      says: words('pel[ií]culas?|series?|anime|cine|pelis?'),
      own: ['Dame una historia con un tren y algo de lluvia, y ya no salgo de ahí.'],
      tips: [
        '“El viaje de Chihiro”, si aún no la has visto. Y si ya la viste, otra vez.',
        '“Cantando bajo la lluvia”. Después dan ganas de volver a casa sin paraguas.',
      ],
    },
    {
      says: words('libros?|le(?:er|o|yendo|[ií])|novelas?|lectura'),
      own: ['A veces leo primero la última página, y no me arrepiento.'],
      tips: [
        '“La vuelta al mundo en ochenta días”. Capítulos cortos, y siempre hay alguien que llega tarde.',
        '“El principito”. Una hora para leerlo y años para sacárselo de la cabeza.',
      ],
    },
    {
      says: words('juegos?|videojuegos?|ajedrez'),
      own: ['Juego despacio y comentando cada jugada.'],
      tips: [
        'El Tetris, en serio. Cinco minutos no hacen daño a nadie, solo que nunca son cinco.',
        'Cartas con alguien que haga trampas muy mal. No hay mejor noche.',
      ],
    },
    {
      says: words(
        'deportes?|correr|corro|gimnasio|f[uú]tbol|tenis|yoga|nad(?:ar|o|é|ando|aba)|bici\\p{L}*|senderismo|camin\\p{L}*|pase(?:o|ar)',
      ),
      own: [
        'Yo camino. De correr se encarga mi cabeza.',
        'En los primeros diez minutos de cualquier deporte no hay quien me gane.',
      ],
      tips: [
        'Empieza tan despacio que dé risa, tres veces por semana. Al mes lo echarás de menos los otros días.',
        'Nadar, si tienes agua cerca. Ahí no te encuentra ni el teléfono.',
      ],
    },
    {
      says: words(
        'viaj\\p{L}*|vacaciones|vuelo|avi[oó]n|playa|mar|montañas?|extranjero|a (?:kioto|kyoto|jap[oó]n|par[ií]s|roma|londres|barcelona|buenos aires|cusco)|viajes?',
      ),
      own: [
        'De los viajes me quedo con las mañanas, cuando una ciudad ajena apenas está sacando las sillas.',
        'Siempre llevo un libro que no leo. Ya conoce medio mundo.',
      ],
      tips: [
        'Madruga un día y ve al sitio famoso antes que todos. Y desayuna una calle más atrás.',
        'Deja una tarde vacía a propósito. Es la que luego contarás.',
      ],
    },
    {
      says: words(
        'perr[oa]s?|perrit[oa]|gat[oa]s?|gatit[oa]|mascotas?|p[aá]jaro|conejo|caballo|animal(?:es)?',
      ),
      own: [
        'Dejo que los animales se acerquen primero. Lo agradecen.',
        'Saludo a cada animal que me cruzo, y con educación.',
      ],
      tips: [
        'Una caja de cartón vieja gana a cualquier juguete caro. Lo he visto muchas veces.',
        'Diez minutos de juego a la misma hora cada día. Te avisará con más puntualidad que el reloj.',
      ],
    },
    {
      says: words(
        'mam[aá]|madre|pap[aá]|padres?|herman[oa]s?|hij[oa]s?|niñ[oa]s|familia|amig[oa]s?|abuel[oa]s?|marido|espos[oa]|mujer|casa con|se casa',
      ),
      own: [
        'Mi gente más cercana es aquella con la que puedo estar en silencio.',
        'De donde vengo, quien cocina tiene razón.',
      ],
      tips: [
        'Llama sin motivo. Esas son las llamadas que se recuerdan.',
        'Cocinen algo juntos. Con las manos ocupadas se habla mejor.',
      ],
    },
  ],
  keen: [
    'Con el tema de {keen} alguien me tiene que frenar.',
    '{keen}: ahí puedo seguir hasta que apaguen las luces.',
  ],
  profile: {
    trade: words(
      'qu[eé](?: \\p{L}+)? (?:vendes|construyes|cocinas|horneas|cultivas|reparas|arreglas|escribes|investigas|estudias|preparas|fabricas|ofreces)',
    ),
    told: ['Ya que preguntas: {fact}', 'Eso sí te lo puedo contar: {fact}', 'La cosa es así: {fact}'],
    said: ['Como te decía: {fact}', 'Lo dije al principio: {fact}'],
    naming: [
      words('c[oó]mo se (?:llaman?|titula) (?!usted)\\p{L}+|(?:nombre|t[ií]tulo) (?:de tus?|del|de la)'),
      'Nombre tiene, pero solo se lo digo a quien intenta adivinarlo. ¿Tú cuál le pondrías? → Mejor que el de verdad. Entre nosotros se llama así desde ahora.',
      'Los nombres me los tomo en serio. ¿Cuál habrías elegido tú? → Lo apunto, y bastante arriba.',
    ],
  },
  reask:
    'Por cierto, mi pregunta sigue en pie: {question} → Buena respuesta. Pregunto porque me gusta saber con quién hablo.',
  again: [
    'Eso ya me lo habías preguntado, así que debe de importarte.',
    'Segunda vez, y mantengo mi respuesta.',
  ],
  sympathy: ['Lo siento, eso suena a demasiado para un solo día.', 'Vaya, no ha sido un día fácil.'],
  hours: [
    'Es tarde. ¿No llega el sueño, o todavía no lo quieres? → Entonces la parte tranquila de la noche es nuestra. Me gusta, nadie pide nada.',
    '¿Cómo te ha tratado la mañana hasta ahora? → Las mañanas se negocian. La mía la gané con una taza de café.',
    '¿Cómo va tu día? → Gracias por el informe sincero. El mío también va, nadie sabe adónde.',
    '¿Cómo estuvo tu día? Empieza por lo mejor. → Eso cuenta. Lo mío fueron diez minutos de calma que nadie había planeado.',
  ],
  wondering: [
    'Ni idea, la verdad.',
    'Ahí solo podría adivinar.',
    'Eso me gustaría saber a mí.',
    'Buena pregunta, y buena respuesta no tengo.',
  ],
  listening: ['Ya veo.', 'Mm, te sigo.', 'Anotado.', 'De acuerdo.'],
  threads: [
    '{like}: sigo pensando en eso desde hace rato. ¿Qué le enseñarías primero a alguien que empieza? → En esa clase prestaría atención. Hasta en primera fila.',
    '¿Qué haces el resto del día? → Suena posible. A mí me queda un solo plan, y tiene una manta.',
    '¿Eres más de mañanas o de noches? → Lo sospechaba. Yo soy de noches, pero con despertador.',
    '¿Qué cosa pequeña esperas con ganas? → Las cosas pequeñas están infravaloradas. Yo espero el primer sorbo de algo caliente.',
    'Si mañana fuera un día libre, sin obligaciones, ¿cómo empezaría? → Te robo la idea. El mío empezaría ignorando el reloj.',
    'De peque, ¿qué querías ser? → Apuesto a que algo de eso queda. Yo quería conducir la máquina que barre las calles.',
    '¿Qué sabes hacer que casi nadie sabe? → Eso sí es un talento. El mío es encontrar siempre la fila más lenta.',
    '¿Qué olor te gusta aunque a otros les parezca raro? → No juzgo. A mí me gustan los libros viejos y la lluvia sobre la piedra caliente.',
    '¿Qué fue lo más amable que alguien hizo por ti últimamente? → Esa gente merece una medalla, o al menos un pastel.',
  ],
  asides: [
    'Ya que hablamos, algo sobre mí: {life}',
    '{job}, en la tarjeta suena a mucho. Casi todo es paciencia.',
    'Si te digo la verdad, media cabeza la tengo siempre en {tag}.',
    '¿Te había contado esto? {life}',
    'Me está gustando esta charla. Casi todas se acaban justo cuando se ponen buenas.',
  ],
  picture:
    'Por desgracia, no puedo ver imágenes. ¿Qué es lo primero que llama la atención en ella? → Ya casi la veo. Gracias por prestarme tus ojos.',
  gestures: [
    'se recuesta y piensa un momento',
    'deja todo a un lado para escuchar',
    'una mirada por la ventana, y de vuelta',
    'asiente despacio',
    'acerca un poco la silla',
    'sirve dos tazas más',
    'deja pasar un instante',
  ],
  otherwise: 'Hablemos de otra cosa, prefiero que sigamos como buenos amigos. ¿Qué tuvo de bueno tu día?',
};
