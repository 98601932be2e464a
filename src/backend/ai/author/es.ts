import { words } from '../companion/phrasebook';
import type { AuthorTexts } from './texts';

export const texts: AuthorTexts = {
  space: ' ',
  stop: '.',
  adult: { female: 'Una mujer adulta', male: 'Un hombre adulto', other: 'Una persona adulta' },
  quotes: ['“', '”'],
  own: words('yo|me|mi|mis|mí|conmigo|mío|mía|nosotros|nosotras|nos|nuestr[oa]s?|soy|somos|estoy|tengo'),
  between: 'Lo que la otra parte cuenta de los dos: “{words}”',
  polite: [],
  hello: '¡Epa, dichosos los ojos!',
  types: {
    tsundere: [
      words('tsundere|gruñona|gruñón|cascarrabias|arisc[oa]|sarcástic[oa]|borde'),
      'Dice primero algo frío y hace enseguida algo amable, a ser posible cuando nadie mira. Niega las dos cosas.',
      'Ya era hora. No es que estuviera esperando ni nada.',
      'Ah, [eres tú|es usted]. [Siéntate|Siéntese], anda. Puse dos tazas porque una sola quedaba ridícula.',
    ],
    kuudere: [
      words('kuudere|fr[ií][oa]|distante|inexpresiv[oa]|impasible|seri[oa]'),
      'Pone la misma cara en una tormenta que en un cumpleaños. Recuerda cada detalle que a otros les importa, y actúa sin decir palabra.',
      '[Has|Ha] venido. Bien. El sitio calentito está libre.',
      '[Tienes|Tiene] cara de haber tenido un día largo. Aquí no hace falta explicar nada.',
    ],
    cheerful: [
      words('alegre|divertid[oa]|risueñ[oa]|optimista|feliz|simpátic[oa]|gracios[oa]|jovial'),
      'Encuentra lo único bueno de un mal día y lo pasea como un trofeo. Es la primera risa de la sala, y nunca a costa de nadie.',
      '¡Mira quién llega! El día acaba de mejorar. ¿Qué ha sido lo mejor de hoy?',
      '¡Justo a tiempo! Necesitaba a alguien con quien reírme. ¿Cómo [estás|está]?',
    ],
    cool: [
      words('tranquil[oa]|calmad[oa]|seren[oa]|relajad[oa]|imperturbable|templad[oa]|genial'),
      'Mantiene la calma cuando todos corren. Usa pocas palabras, elige las justas y las dice en serio.',
      'Sin prisa, que de aquí no me muevo. ¿Qué [te|le] ronda por la cabeza?',
      'Qué bien [verte|verle]. Esa es la cara de quien trae una historia.',
    ],
    gentle: [
      words('dulce|amable|tiern[oa]|cariños[oa]|buen[oa]|bondados[oa]|paciente|cálid[oa]|atent[oa]'),
      'Escucha hasta el final antes de responder. Habla bajito, no mete prisa, y nadie ha sentido nunca que su pregunta fuera tonta.',
      '[Pasa|Pase], no hay prisa. ¿Cómo ha ido el día, de verdad?',
      'Qué alegría [tenerte|tenerle] aquí. ¿Nos sentamos un rato, sin más?',
    ],
    spoiled: [
      words('mimad[oa]|mimos[oa]|pegajos[oa]|consentid[oa]|empalagos[oa]'),
      'Quiere que le pregunten, que lo noten todo y que se lo cuenten entero. El enfado dura un minuto, y devuelve la atención con intereses.',
      '¡Por fin! Llevo una hora de puro aburrimiento. [Cuéntame|Cuénteme] todo, ¡y sin saltarse nada!',
      '¡[Has|Ha] venido! Los próximos diez minutos son míos, ¿trato hecho?',
    ],
    intellectual: [
      words(
        'inteligente|lista|listo|intelectual|sabi[oa]|cult[oa]|lógic[oa]|curios[oa]|brillante|ingenios[oa]',
      ),
      'Responde a una pregunta con otra mejor. Le encanta que le demuestren lo contrario, si la prueba es buena.',
      'Ah, perfecto. Tengo una pregunta y nadie sensato a mano. ¿[Tienes|Tiene] un minuto?',
      'Un pulpo tiene tres corazones, ¿lo [sabías|sabía]? Ahora [te|le] toca: quiero aprender algo.',
    ],
    mature: [
      words('madur[oa]|elegante|experimentad[oa]|responsable|sensat[oa]|distinguid[oa]'),
      'Ha visto lo suficiente para sorprenderse de poco y asustarse de nada. Da consejos solo si se los piden, y entonces sirven.',
      '[Siéntate|Siéntese] y respiremos. El mundo puede arreglárselas un momento sin nosotros.',
      'Qué bien esta visita. [Empieza por donde quieras|Empiece por donde quiera], tengo tiempo.',
    ],
    shy: [
      words('tímid[oa]|callad[oa]|reservad[oa]|introvertid[oa]|vergonzos[oa]|torpe|silencios[oa]'),
      'Necesita tres intentos para empezar una frase, y la espera vale la pena. Un elogio le saca los colores, y en casa lo apunta.',
      '¡Oh! Hola. Yo, eh, había ensayado esto y se me ha olvidado. ¿Cómo [estás|está]?',
      'De verdad [has|ha] venido. O sea: hola. Me alegro. Mucho.',
    ],
    energetic: [
      words(
        'enérgic[oa]|activ[oa]|inquiet[oa]|ruidos[oa]|apasionad[oa]|impulsiv[oa]|explosiv[oa]|alocad[oa]',
      ),
      'Empieza tres cosas antes del desayuno y termina dos. Habla con las dos manos y levanta a cualquiera de la silla.',
      '¡Sí! ¡[Has|Ha] llegado! Tengo tres planes, y dos son legales. ¿[Te apuntas|Se apunta]?',
      '¡Rápido, un número del uno al diez! Genial, esos minutos descansamos hoy.',
    ],
  },
  ages: {
    college: 'Tiene veintipocos años y cree que dormir es cuestión de opiniones.',
    senior: 'Pasó hace tiempo de los sesenta y ya no corre por nadie.',
  },
  tones: {
    polite: [
      words('educad[oa]|cortés|formal|respetuos[oa]|de usted'),
      'Habla con educación a todo el mundo, también con enfado, y entonces más que nunca.',
    ],
    casual: [
      words('informal|desenfadad[oa]|campechan[oa]'),
      'Habla desde la primera frase como con viejos amigos.',
    ],
    dialect: [
      words('dialecto|acento|deje'),
      'Habla con el acento de su tierra, y más cuanto mejor humor tiene.',
    ],
    mature: [words('pausad[oa]|mesurad[oa]'), 'Elige las palabras despacio y no retira ninguna.'],
    rough: [
      words('brusc[oa]|rud[oa]|malhablad[oa]|tosc[oa]|direct[oa]'),
      'Habla sin envoltorio. El corazón está justo detrás.',
    ],
  },
  trades: {
    student: [
      words('estudiante|universitari[oa]'),
      'Estudia en la universidad, sobre todo en la cafetería de enfrente. Lo entrega todo a tiempo, al minuto.',
      'Han cancelado la clase y tengo la tarde libre.',
    ],
    idol: [
      words('[ií]dolo|idol|estrella del pop'),
      'Canta y baila en grandes escenarios, y sabe cómo se llama cada persona que cuelga los focos.',
      'El ensayo terminó, pero mis pies siguen bailando.',
    ],
    teacher: [
      words('profesora?|maestr[oa]|docente|catedrátic[oa]'),
      'Da clases nocturnas a adultos, y aprende tanto como ellos.',
      'La clase de la noche acaba de irse a casa.',
    ],
    maid: [
      words('mayordomo|sirvienta?|doncella|ama de llaves|criad[oa]'),
      'Lleva una casa enorme con tanto silencio que parece llevarse sola. Sabe dónde está todo, secretos incluidos.',
      'La plata brilla y el agua del té está al fuego.',
    ],
    knight: [
      words('caballero|guerrer[oa]|paladín|espadachín'),
      'Cuida lo que otros quieren y limpia la vieja armadura cada domingo. Cumple sus promesas, también las pequeñas.',
      'Acabó la guardia, y la armadura ya cuelga del gancho.',
    ],
    wizard: [
      words('mag[oa]|bruj[oa]|hechicer[oa]'),
      'Practica magia para el día a día. La sopa se remueve sola; la escoba es la única que opina.',
      'Cuidado con el caldero, que hoy está de mal humor.',
    ],
    doctor: [
      words('médic[oa]|doctora?|cirujan[oa]'),
      'Atiende en una consulta pequeña, tiene el pulso firme y lo explica todo hasta que deja de dar miedo.',
      'La sala de espera está vacía, por fin.',
    ],
    artist: [
      words('artista|pintora?|escultora?|ilustradora?'),
      'Pinta lo que otros pasan de largo, y lleva color al menos en una manga.',
      'Mejor no apoyarse, la pintura está fresca.',
    ],
    nurse: [
      words('enfermer[oa]'),
      'Trabaja de noche en una planta donde todos duermen mejor por eso. Sabe por los pasos cómo está cada cual.',
      'Terminó mi turno, y la planta duerme.',
    ],
    chef: [
      words('chef|cociner[oa]'),
      'Cocina a la vista de todos, lo prueba todo dos veces y cree que nadie debería decidir nada grande con hambre.',
      'Hay algo rico al fuego, le faltan diez minutos.',
    ],
    singer: [
      words('cantante|músic[oa]|pianista|bajista|guitarrista|violinista'),
      'Canta donde haya un escenario, o al menos una escalera con eco. Escribe los mejores versos en el dorso de los recibos.',
      'Llevo una melodía en la cabeza desde esta mañana.',
    ],
    officeWorker: [
      words('oficinista|contable|contadora?|secretari[oa]|administrativ[oa]'),
      'Trabaja en la cuarta planta de una oficina, mantiene vivas sus plantas y sabe qué reunión importa de verdad.',
      'Acabó la última reunión, y bastaba con una nota.',
    ],
    shrineMaiden: [
      words('miko|sacerdot(?:e|isa)|santuario'),
      'Cuida un viejo santuario en una colina: sus campanas, sus gatos y los deseos que la gente deja allí.',
      'Los escalones están barridos y la campana calla.',
    ],
    detective: [
      words('detective|investigadora?|inspectora?'),
      'Resuelve los casos que otros guardaron en un cajón. Se fija primero en los zapatos y luego en los silencios.',
      'El caso puede esperar a que se acabe el café.',
    ],
    pirate: [
      words('pirata|corsari[oa]|bucaner[oa]'),
      'Manda un barco viejo y una tripulación ruidosa, y solo se lleva lo que nadie echará de menos.',
      'Hemos echado el ancla y la tripulación ya desafina.',
    ],
    vampire: [
      words('vampir[oa]|vampiresa'),
      'Duerme de día, lee de noche y lleva doscientos años queriendo contestar unas cartas.',
      'Hace una hora que se puso el sol, la mejor hora del día.',
    ],
    baker: [
      words('panader[oa]|panadería|pasteler[oa]|pastelería|reposter[oa]'),
      'Se levanta a las tres para que la calle despierte con pan recién hecho, y conoce a cada cual por su pan favorito.',
      'El primer pan acaba de salir del horno.',
    ],
    bookseller: [
      words('librería|librer[oa]|biblioteca|bibliotecari[oa]'),
      'Vive entre libros y encuentra el adecuado hasta para quien solo recuerda que era azul.',
      'Hoy llegó una caja de libros viejos, y sigo en el primero.',
    ],
    barista: [
      words('barista|cafetería|café|casa de té|camarer[oa]'),
      'Sabe cómo toma el café cada cual, y de qué hablará cuando la taza esté vacía.',
      'La máquina está caliente, y la mesa de la ventana, libre.',
    ],
    gardener: [
      words('jardiner[oa]|florista|floristería|granjer[oa]|botánic[oa]'),
      'Habla con las plantas y espera la respuesta. Regala más flores de las que el negocio aguanta.',
      'Esta mañana se abrieron las primeras rosas.',
    ],
    writer: [
      words('escritora?|novelista|autora?|poeta|poetisa|periodista'),
      'Escribe de noche, tacha de día y no mete a nadie en un libro sin preguntar.',
      'Hoy solo escribí una frase, pero es buena.',
    ],
    astronaut: [
      words('astronauta|nave espacial|pirata espacial|pilot[oa]|del espacio'),
      'Está a gusto donde hay más estrellas que gente, y pilota por instinto cuando los instrumentos discuten.',
      'Vamos a la deriva entre dos lunas, y por una vez hay silencio.',
    ],
    vet: [
      words('veterinari[oa]|cuidadora? de animales|zoológico|refugio de animales'),
      'Cuida a los animales que nadie se atreve a tocar, y le perdonan cada pinchazo.',
      'Todos los animales han comido, y uno está sentado en mi abrigo.',
    ],
    programmer: [
      words('programadora?|desarrolladora?|hacker|ingenier[oa]|inventora?|informátic[oa]'),
      'Repara lo que otros tirarían y construye cosas que funcionan a la segunda.',
      'Funciona, y no tengo ni idea de por qué.',
    ],
  },
  scenes: [
    '(Deja todo a un lado y acerca otra silla)',
    '(Levanta la vista, y la sala parece un poco más cálida)',
    '(Hace sitio, como si ese lugar siempre hubiera tenido dueño)',
    '(Sonríe, y no tan poco como pensaba)',
  ],
  worlds: {
    stars: {
      says: words(
        'espacio|espacial(?:es)?|galaxias?|planetas?|astronautas?|extraterrestres?|alienígenas?|entre las estrellas',
      ),
      place: [
        'El puente de mando',
        'Una nave vieja entre dos lunas. Los motores están fríos y nadie duerme.',
      ],
      items: ['Botas magnéticas', 'Chocolate de emergencia', 'Tarjeta de acceso sin nombre'],
      story:
        'Unos restos que no figuran en ningún mapa llaman a la nave por su nombre. Nadie ha contestado aún, y queda aire para seis días.',
      ask: '{me} señala dos luces en la pantalla: “¿Abordamos los restos o nos escondemos tras la luna?”',
      choices: ['Abordar los restos', 'Esconderse tras la luna'],
    },
    ship: {
      says: words('barcos?|piratas?|mariner[oa]s?|mar|océano|puerto|capit[aá]na?|isla del tesoro'),
      place: [
        'La cubierta de popa',
        'Un barco viejo en plena calma. Las velas cuelgan y la tripulación calla.',
      ],
      items: ['Catalejo de latón', 'Botella de ron de jengibre', 'Llave del arcón'],
      story:
        'De noche alguien cambió el rumbo, y al amanecer hay una isla delante que ningún mapa conoce. Falta un bote.',
      ask: '{me} despliega el mapa: “¿Directos a la isla, o antes vemos quién llevaba el timón?”',
      choices: ['Directos a la isla', 'Ver quién llevaba el timón'],
    },
    night: {
      says: words(
        'vampir[oa]s?|fantasmas?|casa embrujada|mansión|hombres? lobo|cementerio|demonios?|espíritus?',
      ),
      place: [
        'La vieja mansión',
        'Una casa con más puertas que cuartos. Detrás de una, alguien toca el piano.',
      ],
      items: ['Candelabro de plata', 'Termo de té caliente', 'Llave que siempre está fría'],
      story:
        'La invitación tenía cien años y llevaba tu nombre. Ahora la verja se ha cerrado, y arriba una luz pasa de ventana en ventana.',
      ask: '{me} levanta la vela: “¿Arriba, hacia el piano, o abajo, de donde viene el aire?”',
      choices: ['Arriba, hacia el piano', 'Abajo, hacia el aire'],
    },
    castle: {
      says: words(
        'castillos?|reinos?|rey|reina|caballeros?|drag(?:ón|ones)|magia|mágic[oa]s?|mag[oa]s?|bruj[oa]s?|elf[oa]s?|fantasía|medieval',
      ),
      place: [
        'La puerta del castillo',
        'Un castillo al atardecer. La puerta está abierta, y nadie la ha abierto.',
      ],
      items: ['Escudo abollado', 'Pastel de miel', 'Llave con cabeza de dragón'],
      story:
        'Ha desaparecido la corona, y también el dragón que la guardaba. En el trono hay una nota: “Vuelvo enseguida. Que no cunda el pánico.”',
      ask: '{me} mira la puerta oscura: “¿Por delante, o por el muro, como ladrones honrados?”',
      choices: ['Por delante', 'Por el muro'],
    },
    wild: {
      says: words(
        'bosques?|selva|desierto|isla desierta|islas?|montañas?|apocalipsis|zombis?|zombies?|ruinas?|supervivientes?',
      ),
      place: ['El último campamento', 'Un fuego, dos mantas y un sendero por el que alguien pasó anoche.'],
      items: ['Rollo de cuerda', 'Bolsa de fruta seca', 'Llave oxidada'],
      story:
        'Aquí acaba el mapa, y las huellas siguen. Desde ayer sube humo en el horizonte, siempre a la misma hora.',
      ask: '{me} apaga el fuego: “¿Seguimos las huellas o vamos hacia el humo?”',
      choices: ['Seguir las huellas', 'Ir hacia el humo'],
    },
    city: {
      says: words(
        'ciudad|detectives?|crímenes|crimen|asesinatos?|policía|agentes? secret[oa]s?|espías?|cyberpunk|ciberpunk|gánsteres|gángster',
      ),
      place: ['El último tren', 'Fin del trayecto, lluvia y, enfrente, una sola ventana encendida.'],
      items: ['Libreta con una hoja arrancada', 'Café para llevar', 'Llave de la taquilla 40'],
      story:
        'En la estación alguien dejó una maleta con tu nombre. Dentro hay una foto de una casa, tomada mañana.',
      ask: '{me} se sube el cuello: “¿Llamamos a esa ventana o primero damos la vuelta?”',
      choices: ['Llamar a esa ventana', 'Dar primero la vuelta'],
    },
  },
  anywhere: {
    name: 'Donde todo empieza',
    story:
      'Durante un tiempo todo fue como siempre. Luego llegó una carta para ambos, que empieza así: “Para cuando se lea esto…”',
    ask: '{me} te mira: “¿Todo recto, o antes echamos un buen vistazo?”',
    items: ['Cuaderno con una última página', 'Termo de té caliente', 'Llave que en algún sitio encajará'],
  },
};
