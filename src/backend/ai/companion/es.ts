import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  denial: { before: /(?:\bno|nunca|sin|ning[uú]na?|tampoco)\s+(?:\p{L}+\s+)?$/iu },
  back: words('¿?\\s?y (?:t[uú]|a ti|el tuyo|la tuya|los tuyos|usted)|qu[eé] tal t[uú]'),
  replies: {
    danger: [
      words(
        'suicid\\p{L}*|matarme|hacerme daño|lastimarme|cortarme|(?:quiero|quisiera|ganas de) morir(?:me)?|no quiero (?:seguir )?vivi\\p{L}*|acabar con todo|quitarme la vida',
      ),
      'Gracias por decírmelo, me lo tomo en serio. Solo soy un personaje de una aplicación, así que no te quedes a solas con esto: llama ahora al número de emergencias de tu país, a una línea de ayuda o a alguien de confianza. ¿Hay alguien cerca de ti en este momento? → Gracias por contestar. Escríbele ahora mismo a alguien cercano, aunque sea una sola línea. Yo sigo aquí para hablar, pero esta noche mereces una voz de verdad.',
    ],
    real: [
      words(
        'eres (?:\\p{L}+ )?(?:(?:una? )?(?:persona|human[oa]|real|robot|bot|ia|m[aá]quina|programa|inteligencia artificial))(?: real| de verdad)?',
      ),
      'No, no soy una persona real. Soy un personaje de esta aplicación y mis frases se escribieron de antemano, así que a veces no acierto. Cuando pase, dímelo de otra manera.',
      'Sigo siendo un personaje de una aplicación. La ventaja es que nunca me canso de escuchar.',
    ],
    name: [
      /(?:[Mm]e llamo|[Mm]i nombre es|[Ll]l[aá]mame|[Mm]e dicen)\s+(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:Hola,? )?[Ss]oy (?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| y)/u,
      '¡{name}! Qué bien ponerle nombre a esta conversación. ¿En qué se equivoca la gente contigo al principio? → Yo también habría fallado. De mí creen que soy pura seriedad. Se les pasa a los diez minutos.',
      'Un gusto, {name}.',
    ],
    night: [
      words(
        'buenas noches,? me voy|me voy a (?:dormir|la cama)|que descanses|dulces sueños|hasta mañana|a dormir',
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
        'tristes?|tristeza|deprimid[oa]|llor\\p{L}*|fatal|me siento mal|rompi[oó]|terminamos|dej[oó]|muri[oó]|falleci[oó]|(?:lo|la|te) extraño|echo de menos|mal d[ií]a|d[ií]a horrible|desanimad[oa]',
      ),
      'Lo siento mucho. Aquí no hace falta que lo hagas parecer más pequeño. ¿Qué pasó? → Gracias por contármelo. No tengo ningún consejo brillante, solo esto: es normal que duela.',
      'Eso pesa. ¿Prefieres hablarlo o que pensemos un rato en otra cosa? → Pues así lo hacemos. No hay una manera equivocada de pasar una noche como esta.',
    ],
    lonely: [
      words(
        'sol[oa] y|me siento sol[oa]|soledad|no tengo amig[oa]s|no conozco a nadie|nadie con quien hablar|estoy sol[oa]',
      ),
      'Entonces qué bueno que escribiste. La soledad siempre cuenta la misma mentira: que va a durar. ¿Con quién tuviste la última charla buena de verdad? → Mándale dos líneas. La gente casi siempre se alegra más de lo que tememos.',
    ],
    tired: [
      words(
        'cansad[oa]|cansancio|agotad[oa]|rendid[oa]|sueño|d[ií]a largo|sin energ[ií]a|hech[oa] polvo|muert[oa] de sueño',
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
        'feliz|content[oa]|buen d[ií]a hoy|gran d[ií]a|buenas? noticias?|genial|lo logr[eé]|aprob[eé]|gan[eé]|orgullos[oa]|emocionad[oa]|maravillos[oa]|alegre',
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
        'te (?:amo|quiero|deseo)|c[aá]sate conmigo|bes(?:o|os|ar|arte|ame|[aá]me)|s[eé] mi novi[oa]|sal conmigo|sexy|sexo|desnud[oa]|coquete\\p{L}*|enamorad[oa] de ti',
      ),
      'Qué amable, y a mí también me gusta hablar contigo. Quedémonos como estamos: buenos amigos con demasiado que contarse. ¿Qué te hizo sonreír hoy? → Eso es justo lo que quería oír.',
      'La amistad es lo que mejor se me da. ¿Qué esperas con ganas estos días? → Qué bien. Te preguntaré cuando haya pasado.',
    ],
    howAreYou: [
      words(
        'c[oó]mo (?:est[aá]s|te va|andas|va todo|te fue)|qu[eé] tal(?: tu d[ií]a| est[aá]s| todo)?|c[oó]mo estuvo tu d[ií]a|qu[eé] hay',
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
      'En mi tarjeta dice: {job}. La verdad es que la mitad es esperar y la otra mitad, café. ¿Y a ti, qué te llena los días? → Suena a más trabajo del que la gente cree. Suele pasar.',
      'Mi perfil lo dice mejor que yo: «{life}» Así son mis días, más o menos.',
    ],
    aboutYou: [
      words(
        'sobre ti|de ti|tus (?:aficiones|hobbies|pasatiempos|gustos)|qu[eé] te gusta|qu[eé] haces|descr[ií]bete|tu tiempo libre',
      ),
      'Mi perfil dice: «{life}» No tengo nada que añadir. ¿Y cómo te describirían tus amigos? → Me gustaría conocer a esa persona. Ah, espera, ya la conozco.',
      'Mis amigos dirían una sola palabra: «{tag}». ¿Cuál sería la tuya? → Te queda bien, al menos visto desde aquí.',
      'Y también está esto: «{life}» Ya sabes más que mis vecinos.',
    ],
    yourPlace: [
      words('d[oó]nde (?:vives|est[aá]s)|de d[oó]nde eres'),
      'Mi perfil dice: «{life}» ¿Y tú qué ves por la ventana? → Casi lo veo. Podrías escribir guías de viaje.',
    ],
    doYouLike: [
      /(?:te gustan?|te encantan?|conoces|escuchas|juegas) (?:a |mucho )?(?!eso\b|esto\b|que\b)(?<it>[\p{L}\d' -]{2,30}?)(?=\?| o )/iu,
      '¿{it}? Más de lo que admitiría en público. ¿Qué es lo que te gusta a ti? → Tu razón es mejor que la mía. Yo me acostumbré y luego ya no supe vivir sin eso.',
      '{it}, hum. Tengo más curiosidad que experiencia. ¿Por dónde me recomiendas empezar? → Anotado. Si me engancho, será culpa tuya.',
    ],
    joke: [
      words('chistes?|hazme re[ií]r|algo gracioso|an[ií]mame'),
      '¿Qué hace una abeja en el gimnasio? ¡Zum-ba! Te toca. → Malísimo. Me encanta.',
    ],
    advice: [
      words(
        'qu[eé] (?:hago|debo|deber[ií]a|har[ií]as|me recomiendas|me aconsejas)|un consejo|alguna idea|ay[uú]dame|me ayudas|puedes ayudarme',
      ),
      'Pongámoslo fácil: ¿qué fue lo primero que pensaste, antes de empezar a discutir contigo? → Entonces es eso. Las primeras ideas son mejores que su fama. Y si sale mal, la culpa es mía.',
      'No puedo decidir por ti, pero preguntar se me da bien. ¿Qué le dirías a un amigo en tu lugar? → Buen consejo. También sirve cuando ese amigo eres tú.',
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
      /^\W*(?:hola|buenas|buenos d[ií]as|hey|qu[eé] onda|saludos|ey)(?!\p{L})/iu,
      '¡Hola! Volviendo a mi pregunta: {question} → Buena respuesta. Pregunto porque me gusta saber con quién hablo.',
      'Hola, qué bien que llegaste.',
      'Qué gusto leerte otra vez.',
    ],
    yours: [
      /(?:qu[eé]|cu[aá]l(?:es)?|d[oó]nde|cu[aá]ndo|cu[aá]nt[oa]s?|por qu[eé]|c[oó]mo)\s[^.!?]*\p{L}+s(?!\s?(?:crees|piensas|opinas))[^.!?]*\?/iu,
      'La respuesta corta está en mi perfil: «{life}» ¿Y la tuya, cuál sería? → Corta y buena. Yo siempre necesito más palabras.',
      'Una vez tuve que resumirlo en una frase: «{life}» Y la mantengo.',
    ],
  },
  subjects: [
    [
      words('me mud[eé]|mudanza|nueva ciudad|nuev[oa] (?:casa|piso|apartamento|departamento)|ciudad nueva'),
      'Los lugares nuevos tardan en conocernos. ¿Qué es lo que más echas de menos del anterior? → Encontrarás algo parecido, con otro nombre. Dale una estación.',
    ],
    [
      words('trabaj\\p{L}*|jef[ea]|oficina|colegas?|compañer[oa]s|reuni[oó]n(?:es)?|turno'),
      'Ah, el trabajo. Si pudieras tachar una cosa de tu jornada, ¿cuál sería? → ¡Tachada! Ojalá fuera tan fácil. Yo tacharía todo lo que empieza con «una preguntita rápida».',
      '¿Qué harías si no tuvieras que trabajar nunca más? → Te creo. Yo haría seguramente lo mismo, pero más tarde por la mañana.',
    ],
    [
      words('estudi\\p{L}*|universidad|clases?|curso|tesis|aprend\\p{L}*|carrera'),
      '¿Qué es lo más sorprendente que has aprendido últimamente? → No lo sabía. Mira, ya aprendí algo yo también.',
    ],
    [
      words(
        'com(?:er|ida|[ií]|iendo)|cocin\\p{L}*|cen\\p{L}*|almuerzo|almorc[eé]|desayun\\p{L}*|hambre|pizza|pasta|pastel|tarta|caf[eé]|t[eé]|pan|sopa|restaurante',
      ),
      'Ahora tengo hambre. ¿Qué plato harías con los ojos cerrados? → Por eso iría a cenar. El postre lo compro yo, es más seguro para todos.',
      '¿Hay algún sabor que te lleve directo a casa? → Buen sabor. El mío es el pan demasiado caliente para cortarlo.',
    ],
    [
      words('clima|llueve|lluvia|llover|sol|soleado|nieve|nieva|tormenta|calor|fr[ií]o|viento|nublado|gris'),
      '¿Es tu tipo de clima, o de los que te dejan en casa? → Lo entiendo. A mí me gusta cualquiera que dé una excusa para preparar té.',
    ],
    [
      words('m[uú]sica|canci[oó]n(?:es)?|concierto|guitarra|piano|cant\\p{L}*|banda'),
      '¿Qué canción no te saltas nunca? → Estupendo, ahora la tengo en la cabeza yo también. Muchas gracias.',
    ],
    [
      words('pel[ií]culas?|series?|libros?|le(?:er|o|yendo|[ií])|novelas?|juegos?|jug\\p{L}*|anime|cine'),
      '¿Qué historia se ha quedado contigo más tiempo? → Entiendo por qué. Conmigo siempre se quedan las más calladas.',
    ],
    [
      words(
        'deportes?|correr|corro|gimnasio|f[uú]tbol|tenis|yoga|nad\\p{L}*|bici\\p{L}*|senderismo|camin\\p{L}*|pase(?:o|ar)',
      ),
      '¿Lo haces por el cuerpo o por la cabeza? → Lo sospechaba. Yo camino por la cabeza, y las piernas vienen por cortesía.',
    ],
    [
      words('viaj\\p{L}*|vacaciones|vuelo|avi[oó]n|playa|mar|montañas?|extranjero'),
      '¿Hay algún lugar al que volverías ahora mismo? → Ahora yo también quiero ir. Guárdame la ventanilla.',
    ],
    [
      words('perr[oa]s?|perrit[oa]|gat[oa]s?|gatit[oa]|mascotas?|p[aá]jaro|conejo|caballo'),
      '¿Cómo se llama, y le queda bien el nombre? → Perfecto. Salúdalo de mi parte, detrás de las orejas.',
    ],
    [
      words(
        'mam[aá]|madre|pap[aá]|padres?|herman[oa]s?|hij[oa]s?|niñ[oa]s|familia|amig[oa]s?|abuel[oa]s?|marido|espos[oa]|mujer',
      ),
      '¿De qué se ríen juntos? → Ese es el pegamento. Lo demás se aprende.',
      'Se nota que te importa. ¿Qué aprendiste de esa persona? → Esas cosas se quedan. Qué suerte tenerlas.',
    ],
  ],
  hours: [
    'Es tarde. ¿No llega el sueño, o todavía no lo quieres? → Entonces la parte tranquila de la noche es nuestra. Me gusta, nadie pide nada.',
    '¿Cómo te ha tratado la mañana hasta ahora? → Las mañanas se negocian. La mía la gané con una taza de café.',
    '¿Cómo va tu día? → Gracias por el informe sincero. El mío también va, nadie sabe adónde.',
    '¿Cómo estuvo tu día? Empieza por lo mejor. → Eso cuenta. Lo mío fueron diez minutos de calma que nadie había planeado.',
  ],
  wondering: [
    'Buena pregunta, y no tengo preparada ninguna respuesta brillante. ¿Tú qué piensas? → Eso convence más que lo que yo iba a decir.',
    'Tendría que adivinar, y mereces algo mejor. ¿Qué te hizo pensar en eso? → Ah, ya veo de dónde viene la pregunta.',
    'Con sinceridad: no lo sé. Pero me gusta que preguntes.',
  ],
  listening: [
    'Ya veo.',
    'Sigue, te escucho.',
    'Eso no lo sabía de ti.',
    'Me gusta cómo lo dices.',
    'Déjame imaginarlo un segundo.',
  ],
  threads: [
    '{like}: sigo pensando en eso desde hace rato. ¿Qué le enseñarías primero a alguien que empieza? → En esa clase prestaría atención. Hasta en primera fila.',
    '¿Cuál fue el mejor momento de tu día? → Ese vale la pena guardarlo. El mío fue pequeño: diez minutos en los que nadie me necesitó.',
    '¿Eres más de mañanas o de noches? → Lo sospechaba. Yo soy de noches, pero con despertador.',
    '¿Qué cosa pequeña esperas con ganas? → Las cosas pequeñas están infravaloradas. Yo espero el primer sorbo de algo caliente.',
    'Si mañana fuera un día libre, sin obligaciones, ¿cómo empezaría? → Te robo la idea. El mío empezaría ignorando el reloj.',
    'De peque, ¿qué querías ser? → Apuesto a que algo de eso queda. Yo quería conducir la máquina que barre las calles.',
    '¿Qué sabes hacer que casi nadie sabe? → Eso sí es un talento. El mío es encontrar siempre la fila más lenta.',
    '¿Qué olor te gusta aunque a otros les parezca raro? → No juzgo. A mí me gustan los libros viejos y la lluvia sobre la piedra caliente.',
    '¿Qué fue lo más amable que alguien hizo por ti últimamente? → Esa gente merece una medalla, o al menos un pastel.',
  ],
  asides: [
    'Por cierto, mi perfil dice: «{life}» Todavía no sé si eso me deja bien o mal.',
    'Eso me recuerda a mis propios días. En la tarjeta dice «{job}», pero la mayor parte del tiempo escucho, como ahora.',
    'Mis amigos dirían que estoy a punto de hablar de esto: «{tag}». Hoy te lo ahorro.',
    'Me gusta esta charla. Casi todas se acaban justo cuando se ponen buenas.',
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
  adventure: {
    beats: [
      [
        '«{action}»: dicho y hecho. Algo cambia en el aire de {place}, como si alguien hubiera estado esperando justo esto. Unas huellas frescas siguen adelante y una luz se mueve a lo lejos.',
        '¿Viste eso? Aquí hay alguien más. Yo digo que averigüemos quién es.',
        'Seguir la luz',
        'Examinar antes las huellas',
      ],
      [
        'Lo intentas: «{action}». Una puerta que estuvo cerrada todo el día está ahora entreabierta. Detrás hay una mesa con dos tazas, una todavía tibia.',
        'Alguien salió con prisa. O quiere que lo creamos.',
        'Registrar la habitación',
        'Llamar y esperar',
      ],
      [
        '«{action}». Funciona, aunque no como pensabas. Una anciana lo ha visto todo desde la sombra y te hace señas. Sabe algo de esto: {goal}.',
        'Parece amable. Habla tú, que tienes mejor cara para eso.',
        'Preguntarle sin rodeos',
        'Ofrecerle algo a cambio',
      ],
      [
        'Después de «{action}», el camino se divide. Uno es corto y oscuro; el otro, largo y lleno de voces. Los dos se adentran en {place}.',
        'Corto y oscuro, o largo y ruidoso. ¿Por qué nunca hay uno con banco?',
        'Tomar el camino corto',
        'Tomar el camino largo',
      ],
      [
        '«{action}». Por un momento no pasa nada. Luego el suelo zumba y en la pared empieza a brillar una marca, la misma que ya habías visto.',
        '¡Otra vez esa marca! Esto ya no es casualidad.',
        'Tocar la marca',
        'Copiarla y seguir',
      ],
    ],
    check: [
      'Te pones a ello: «{action}». Pero esta vez no basta con la buena voluntad. Un paso en falso y lo oirán en todo {place}.',
      'Despacio. Suelta el aire. Puedes hacerlo, y si no, yo no vi nada.',
      'Mantener el pulso firme',
    ],
    passed: [
      '¡Funciona! Lo que te cerraba el paso cede con un pequeño clic, y el siguiente tramo queda abierto.',
      '¡Ja! Nunca lo dudé. Bueno, una vez. Poquito.',
    ],
    missed: [
      'Sale mal. Algo cede, tropiezas y te llevas unos rasguños. Pero ahora sabes cómo no se hace.',
      '¿Estás bien? Apóyate en mí. Vamos por el otro lado.',
    ],
    reached: [
      'Y de pronto todo encaja. Lo has conseguido: {goal}. Te quitas un peso de encima, y {place} parece otro lugar.',
      '¡Lo hicimos de verdad! Guarda este momento, que yo lo guardo.',
    ],
    won: [
      'La última pieza encuentra su sitio: {goal}. Suenan las campanas en {place}, y hasta quienes dudaban vienen a darte la mano. Tu aventura ha llegado a su fin, y es un buen fin.',
      'Así que esto se siente al final de una historia. Gracias por llevarme contigo.',
    ],
  },
};
