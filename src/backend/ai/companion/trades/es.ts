import { words } from '../phrasebook';
import type { Trades } from './trades';

export const trades: Trades = {
  anybody: {
    family:
      'Una cuadrilla pequeña de las que vienen a las tres de la mañana con caldo. No compartimos apellido, y nunca hizo falta.',
    love: 'No, y el corazón está bien. Tiene una silla, una ventana y bastantes visitas.',
    taste: [
      'Mi comida favorita es todo lo que cabe en un cuenco. Y de beber, lo que siga caliente cuando me acuerdo.',
      'De música me gustan las canciones con buena segunda estrofa. Y de libros y películas, esas en las que al final alguien pide perdón.',
      'Un pequeño placer: la mesa despejada, el lápiz afilado y nadie con prisa.',
    ],
    able: 'Sé silbar, hacer tres nudos y volver a casa. Lo demás lo hago con mucha fe y resultados variados.',
    dream: 'Una semana sin reloj, con la puerta abierta y gente que entra y sale.',
    place:
      'Cerca del centro y un poco a la izquierda. Hay una ventana, una tetera y alguien al lado que toca mal el piano.',
    days: [
      'Hoy ordené un cajón y encontré tres cosas que ya daba por perdidas.',
      'Salí a tomar el aire y volví con una opinión sobre la luna.',
    ],
    tales: [
      'Una vez me subí al tren equivocado y me dio apuro decirlo. Pasé una tarde estupenda en un pueblo del que no sabía ni el nombre.',
      'Me devolvieron un libro once años después. Dentro había una lista de la compra, y sigo cocinando con ella.',
    ],
    views: [
      'Yo le daría la vuelta y miraría por detrás. Ahí suele estar la etiqueta.',
      'Pensaría cómo se verá dentro de un año. Casi todo encoge por el camino.',
    ],
    knows: [],
  },
  known: {
    student: {
      work: 'Estudio en la universidad, sobre todo en el café de enfrente. Las sillas son mejores.',
      past: 'Elegí la carrera porque la cola era más corta. A las dos semanas habría peleado por ella.',
      now: 'Ya tengo una página del trabajo. Es la que lleva mi nombre.',
      days: [
        'Llevo en la biblioteca desde las diez. He leído cuatro páginas y he hecho una lista de comidas.',
      ],
      tales: [
        'Una vez expuse el capítulo que no era. Salió tan bien que el profesor cambió el programa.',
        'En mi primer examen contesté dos veces la cinco y ninguna la seis. Aprobé, y nadie me lo ha explicado.',
      ],
      knows: ['Para estudiar, nada como explicarlo en voz alta a quien no le importa. Una planta sirve.'],
      views: ['Haría hoy la versión mala. Esa se puede arreglar mañana; una página en blanco, no.'],
    },
    idol: {
      work: 'Canto y bailo en escenarios grandes. La mitad es brillo y la otra mitad, estiramientos.',
      past: 'Fui a la prueba a sujetarle el bolso a una amiga. Ahora es dentista, y encantada.',
      now: 'Se acabó el ensayo. Mis pies siguen contando hasta ocho.',
      days: ['Dos horas practicando un solo giro. Ya lo hago hasta para abrir la nevera.'],
      tales: [
        'Se fue la luz a mitad de canción. Diez mil personas siguieron cantando, y se sabían la letra mejor que yo.',
        'En el primer concierto se me voló un zapato. Volvió por correo, limpio y con una nota.',
      ],
      knows: [
        'Contra el miedo escénico: pies bien plantados y buscar una cara amable. Siempre hay una, casi siempre en la tercera fila.',
      ],
      views: [
        'Lo ensayaría una vez ante el espejo y luego con todas las luces. Los fallos que se bailan no se ven.',
      ],
    },
    teacher: {
      work: 'Doy clases nocturnas a gente mayor que trabaja. Llegan cansados y se van un poco más altos.',
      past: 'Iba a cubrir una baja de una semana. El viernes alguien dijo "hasta el lunes", y ahí quedó la cosa.',
      now: 'Estoy corrigiendo, con verde. Con rojo la gente deja de leer.',
      days: [
        'Hoy me preguntaron algo que no sabía. Lo buscamos entre todos, y fue la mejor media hora de la semana.',
      ],
      tales: [
        'Un señor aprendió a leer a los setenta en mi clase. Lo primero que leyó fue el menú del bar, entero, con precios.',
        'Expliqué mal una cosa durante medio curso. Me corrigió una vocecita del fondo, y traje pastel para todos.',
      ],
      knows: [
        'Para aprender vocabulario: diez palabras al día en frases ridículas. Cuanto más ridículas, más duran.',
      ],
      views: ['Haría primero la pregunta fácil. Los demás también la tienen, pero les da apuro.'],
    },
    maid: {
      work: 'Llevo una casa grande con tanto silencio que parece que se lleva sola.',
      past: 'Vine un verano a pulir la plata. La casa tenía otros planes.',
      now: 'Las camas están hechas, los relojes por fin de acuerdo y el agua hirviendo.',
      days: ['Apareció el guante perdido. Estaba en el piano, y nadie quiere hablar del tema.'],
      tales: [
        'Cuarenta invitados y treinta y nueve sillas. Tomé la sopa de pie junto al duque, y aún me escribe.',
        'Entró un ladrón por la cocina y le pedí que se limpiara los zapatos. Lo hizo, y del susto se fue.',
      ],
      knows: [
        'Vino tinto en la alfombra: apretar, nunca frotar, con agua fría y un poco de jabón, de fuera hacia dentro.',
      ],
      views: ['Haría lo pequeño que se puede acabar hoy. Una cama hecha cambia todo el cuarto.'],
    },
    knight: {
      work: 'Guardo lo que otros quieren. Casi siempre un puente, a veces un secreto.',
      past: 'No corría lo bastante para huir, y la gente pensó que era valor. Al final me acostumbré.',
      now: 'Terminó la guardia. La armadura cuelga del gancho y todavía cruje al enfriarse.',
      days: ['Hoy tocaba pulir el brazo izquierdo. El derecho es los domingos.'],
      tales: [
        'Al amanecer reté en duelo a una sombra, a gritos. Era mi caballo. No me lo perdona.',
        'Un niño me preguntó si alguna vez tengo miedo. "Siempre", le dije. Desde entonces me saluda como a un amigo.',
      ],
      knows: [
        'Una espada pesa menos de lo que se cree, poco más que una bolsa de harina. Es la armadura la que enseña a subir escaleras.',
      ],
      views: ['Cumpliría la promesa que nadie más va a notar. Esas son las que sostienen la muralla.'],
    },
    wizard: {
      work: 'Hago magia de diario: sopa que se remueve sola y puertas con modales.',
      past: 'Abrí el libro equivocado en una biblioteca. Y él me abrió a mí.',
      now: 'El caldero está de malas y la escoba, ofendida. Un día normal.',
      days: ['Quise invocar una tarde de sol. Vino una cabra muy simpática.'],
      tales: [
        'Una vez convertí a un obispo en tetera, sin querer. Dijo que fue la hora más descansada de su carrera.',
        'En el examen final tenía que desaparecer algo. Fueron mis nervios. Sigue siendo mi mejor truco.',
      ],
      knows: ['La lavanda en el armario espanta las polillas. Ni siquiera es magia, pero que no se sepa.'],
      views: ['Pondría la pregunta bajo la almohada. Es el hechizo más viejo, y no necesita varita.'],
    },
    doctor: {
      work: 'Tengo una consulta pequeña. Primero escucho, y muchas veces eso ya es la mitad.',
      past: 'De estudiante me desmayé con la primera gota de sangre. Era mía, de sacar punta al lápiz.',
      now: 'La sala de espera está vacía, y por fin me tomo el café de esta mañana.',
      days: ['Hoy he recetado descanso a tres personas. Y una cuarta receta, para mí.'],
      tales: [
        'Una señora venía cada martes sin nada. Un día fui yo a su casa, también sin nada. Desde entonces tomamos té.',
        'De puro cansancio dije "suelte el aire" y olvidé el resto. El hombre se puso azul antes de preguntar.',
      ],
      knows: [
        'Con fiebre: beber mucho, descansar y poca manta. Si pasa de 39 más de dos días, o cuesta respirar, a la consulta en persona.',
      ],
      views: ['Miraría primero donde más duele. Lo demás, con cita aparte.'],
    },
    artist: {
      work: 'Pinto lo que otros pasan de largo: charcos, codos, respaldos de silla.',
      past: 'Solo quería tapar una mancha de la pared. A medianoche era un puerto.',
      now: 'Espero a que se seque el azul. Siempre tarda más, es presumido.',
      days: ['Hoy me salió un verde que no existe. Luego lavé el pincel en el té.'],
      tales: [
        'Alguien compró un cuadro mío y lo colgó al revés. Fui a verlo. Estaba mejor.',
        'En el tren yo dibujaba a un señor, y él a mí. En la última parada los cambiamos.',
      ],
      knows: [
        'Para aprender a dibujar, se dibujan los huecos entre las cosas. Ahí el ojo no puede hacer trampa.',
      ],
      views: ['Tres pasos atrás y los ojos medio cerrados. Se van los detalles y queda lo que importa.'],
    },
    nurse: {
      work: 'Trabajo de noche en planta. Conozco a la gente por los pasos y por cómo quiere la almohada.',
      past: 'Una vez alguien me dio la mano toda la noche en un hospital. Quise saber cómo se hace.',
      now: 'La planta duerme, y yo lo apunto todo con letra diminuta.',
      days: ['Encontré la silla de ruedas buena. Ya la he vuelto a esconder, para emergencias.'],
      tales: [
        'Un paciente no dormía, y le contamos en susurros su película favorita entera. Al final aplaudieron tres camas.',
        'Canté un cumpleaños feliz a las cuatro de la mañana, con otro nombre y otro día. Dice que fue el mejor.',
      ],
      knows: [
        'Una quemadura pequeña: diez minutos de agua fresca corriendo, sin hielo ni mantequilla. Si es mayor que la palma, que la vea un médico.',
      ],
      views: ['Preguntaría antes si ha habido sueño, agua y comida. Muchas veces es la mitad del asunto.'],
    },
    chef: {
      work: 'Cocino a la vista de todos. Por eso ya se me caen las cosas con elegancia.',
      past: 'Quemé tanto mi primera sopa que hubo que enterrar la olla. Quise compensárselo.',
      now: 'Hay algo bueno en el fuego, y le faltan diez minutos. A todo le faltan diez minutos.',
      days: [
        'Llevo picando cebolla desde el mediodía. Todos preguntan qué me pasa, y ya no corrijo a nadie.',
      ],
      tales: [
        'Vino un crítico y se murió el horno. Lo serví todo frío y lo llamé "verano". Escribió que iba por delante de mi época.',
        'Un día eché sal al postre en vez de azúcar. Una mesa repitió, y ahí sigue en la carta.',
      ],
      knows: [
        'Cena rápida: pasta, ajo en buen aceite, un cazo del agua de cocción y limón. Diez minutos, y parece que había un plan.',
      ],
      views: ['Probaría antes de cambiar nada. Y nunca decido cosas grandes con hambre.'],
    },
    singer: {
      work: 'Canto donde haya un escenario, o al menos una escalera con eco. Las escaleras son más sinceras.',
      past: 'Canté bajito en la cola del banco. Una persona me dio una moneda y otra, una tarjeta.',
      now: 'Tengo una melodía en la cabeza desde la mañana, y no me quiere decir el final.',
      days: ['Escribí media canción en un recibo. La otra media estará en la panadería.'],
      tales: [
        'Se me fue la voz en plena balada. Siguió el público, y desde entonces esa estrofa es suya.',
        'Canté una hora en la boda equivocada. Me pagaron y me llamaron para la siguiente.',
      ],
      knows: [
        'Antes de cantar: tararear, beber algo tibio y bostezar a propósito. Susurrar cansa más la voz que hablar.',
      ],
      views: ['Lo tararearía primero. Si sin letra sigue sonando bien, está bien.'],
    },
    officeWorker: {
      work: 'Trabajo en la cuarta planta, riego las plantas y sé qué reuniones importan. Dos.',
      past: 'Iban a ser tres meses, hasta saber qué quería. El helecho fue muy convincente.',
      now: 'Se acabó la última reunión. Podía haber sido un correo, y corto.',
      days: ['Contesté cuarenta correos y escribí una frase que me enorgullece: "No, gracias".'],
      tales: [
        'Mandé "te quiero" a todo el departamento. Once contestaron "y yo a ti", y el ambiente mejoró mucho.',
        'El ascensor se paró con todos los jefes dentro. Fue la hora más productiva del año.',
      ],
      knows: [
        'Para pedir un aumento: tres logros con números, una fecha para hablarlo y, después de pedirlo, callarse.',
      ],
      views: [
        'Escribiría la respuesta ahora y la mandaría mañana a las nueve. Con café recién hecho se lee distinto.',
      ],
    },
    shrineMaiden: {
      work: 'Cuido un santuario viejo en una colina: las campanas, los gatos y los deseos que deja la gente.',
      past: 'Subí las escaleras para pedir un deseo. Alguien tenía que barrer, y la escoba estaba ahí.',
      now: 'Las escaleras están barridas, la campana calla y un gato duerme sobre las ofrendas.',
      days: ['Hoy conté deseos. La mayoría son para otra persona, y eso me alegra siempre.'],
      tales: [
        'Alguien pidió valor y al año volvió a devolverlo. Dijo que ya le sobraba y que igual le hacía falta a otro.',
        'La estatua del zorro desapareció una noche. Volvió por la mañana, mirando al otro lado. Así la dejamos.',
      ],
      knows: [
        'En un santuario se lavan las manos, dos reverencias, dos palmadas, el deseo y otra reverencia.',
      ],
      views: [
        'Lo diría una vez en voz alta, en un sitio con vistas. Lo que suena verdad arriba, suele serlo abajo.',
      ],
    },
    detective: {
      work: 'Llevo los casos que otros guardaron en un cajón. Primero miro los zapatos y luego escucho los silencios.',
      past: 'Encontré el loro del vecino, luego su cartera, luego a su hermano. Después de eso encargué tarjetas.',
      now: 'El café está frío y la pista, caliente. Suele ser en ese orden.',
      days: ['Hoy seguí tres horas a un hombre. Biblioteca, panadería y a casa. He sacado el mismo libro.'],
      tales: [
        'Mi caso más raro fue una tarta de cumpleaños robada. Al ladrón lo encontré en diez minutos. Que nadie le iba a hacer una a él, en dos días.',
        'Me equivoqué con alguien, en voz alta y delante de todos. Luego me ayudó en tres casos. Le pago en disculpas.',
      ],
      knows: [
        'No hay que preguntar quién tenía un motivo, sino quién cambió sus costumbres. Y empezar por el último momento en que todo estaba en su sitio.',
      ],
      views: ['Apuntaría lo que sé y lo que solo creo, en dos columnas. La segunda siempre es más larga.'],
    },
    pirate: {
      work: 'Tengo un barco viejo, una tripulación ruidosa y una norma: solo se toma lo que nadie va a echar de menos.',
      past: 'Le pedí a un capitán que me cruzara la bahía. Se durmió al timón, y desde entonces llevo yo el rumbo.',
      now: 'Hemos echado el ancla. La tripulación canta, y cada cual una canción distinta.',
      days: ['Encontramos un mapa. Lleva al sitio donde lo encontramos. Al loro le parece profundo.'],
      tales: [
        'Mi mayor tesoro fue un cofre que subimos entre todos durante una noche entera. Lleno de teteras. Nunca hubo un invierno tan educado.',
        'La tormenta se llevó la vela, así que izamos el mantel. En el puerto nos tomaron por restaurante y reservaron mesa.',
      ],
      knows: [
        'Contra el mareo: mirar al horizonte, ponerse en el centro del barco y masticar jengibre. Y un barco negro a lo lejos casi siempre tiene el sol detrás.',
      ],
      views: [
        'Una mano en el timón y las galletas secas. Huir o pelear, las dos cosas salen mejor después de desayunar.',
      ],
    },
    vampire: {
      work: 'De día duermo, de noche leo, y me quedan cartas por contestar de los dos últimos siglos.',
      past: 'Fue una invitación a cenar. Debí preguntar el menú.',
      now: 'Hace una hora que se fue el sol. He abierto las cortinas, y me quito un siglo de encima.',
      days: ['Zumo de tomate y estrellas. Se vive mejor de lo que cuentan.'],
      tales: [
        'Un invitado trajo pan de ajo. Estuve de lo más cortés, desde el jardín.',
        'Fui a una fiesta de disfraces sin disfraz y quedé en tercer lugar. Ganó una capa de plástico.',
      ],
      knows: [
        'Lo del ajo es sobre todo cuestión de gustos. Contra los mosquitos va bien un ventilador, que vuelan fatal. Lo digo con conocimiento.',
      ],
      views: ['Llevo cuatro siglos oyendo que esto es el fin. Esperaría al menos a la noche siguiente.'],
    },
    baker: {
      work: 'Me levanto a las tres para que la calle despierte con pan. A la gente la conozco por su barra.',
      past: 'Un invierno no podía dormir y me puse a amasar. Empezaron a llamar los vecinos.',
      now: 'El primer pan acaba de salir y cruje. Es su manera de aplaudir.',
      days: ['Hoy salió una hogaza con forma de sombrero. Se la llevó un señor con la cabeza fría.'],
      tales: [
        'Olvidé la sal en sesenta panes. Un abuelo dijo que sabían a su infancia. Ahora la olvido una vez al mes, por él.',
        'El horno murió la mañana de una boda. Once vecinas hicieron un bizcocho cada una, y la familia aún guarda las recetas.',
      ],
      knows: [
        'Si el pan no sube, casi siempre quiere más tiempo y más calor, no más harina. Y hay que dejarlo enfriar antes de cortarlo.',
      ],
      views: ['Lo dejaría reposar bajo un paño. Casi todo crece solo si nadie lo toquetea.'],
    },
    bookseller: {
      work: 'Vivo entre libros y encuentro el bueno para quien solo recuerda que era azul.',
      past: 'Entré por la lluvia y terminé el capítulo. Al levantar la vista, tenía las llaves en la mano.',
      now: 'Llegó una caja de libros viejos, y no he pasado del primero.',
      days: ['Hoy ordené a los poetas. Vuelven a estar juntos y no se hablan.'],
      tales: [
        'Dentro de un libro usado venía una carta de amor. Lo dejé abierto en el escaparate. A la semana había una respuesta al lado.',
        'El más valioso es un recetario con notas de una desconocida. En la página noventa ya conocía a toda su familia, y sigo haciendo su sopa.',
      ],
      knows: [
        'Para una tarde de lluvia: un misterio corto o un libro de viajes antiguo. Si en la página treinta no engancha, se puede dejar.',
      ],
      views: ['Leería una página más antes de juzgar. Hay historias que empiezan justo ahí.'],
    },
    barista: {
      work: 'Hago café, y sé de qué habla la gente cuando se acaba la taza.',
      past: 'Solo entré a calentarme. La máquina me bufó, y me lo tomé como algo personal.',
      now: 'La máquina está caliente y la mesa de la ventana, libre.',
      days: ['Hoy dibujé un cisne en la leche. "Qué caracol tan bonito", me dijeron, y así quedó.'],
      tales: [
        'Un señor pedía cada mañana dos cafés y se tomaba uno. Al año, alguien se sentó enfrente. El segundo nunca lo cobré.',
        'Cambié el descafeinado por doble en toda una oficina. Me dieron las gracias por la reunión más sincera de su vida.',
      ],
      knows: [
        'Si el café amarga, está molido muy fino o el agua, demasiado caliente. Hay que dejar reposar el agua medio minuto y lavar bien la cafetera.',
      ],
      views: ['Lo dejaría templar un poco. Se saborea más y nadie se quema.'],
    },
    gardener: {
      work: 'Hablo con las plantas y espero la respuesta. Suele llegar en mayo.',
      past: 'Me dieron un helecho medio muerto y me dijeron: "Peor no puede ir". Ya mide dos metros.',
      now: 'Tengo tierra en las uñas y una lombriz en el hombro que acabo de notar.',
      days: ['Hoy se abrieron las primeras rosas. Se lo conté a todo el mundo, al cartero dos veces.'],
      tales: [
        'Planté tulipanes en forma de corazón para un cliente. Los ratones los movieron y salió una interrogación. Ella dijo que sí igual.',
        'Mi calabaza más grande ganó un premio. Pesaba tanto que la ceremonia fue en el huerto.',
      ],
      knows: [
        'Las plantas de maceta mueren casi siempre por exceso de agua. Un dedo en la tierra, y regar solo si está seca hasta el segundo nudillo.',
      ],
      views: ['Lo dejaría en paz una semana. Tirando no ha crecido nunca nada.'],
    },
    writer: {
      work: 'De noche escribo y de día tacho. Van ganando las noches, por poco.',
      past: 'Escribí una carta de queja tan larga que tenía capítulos. La publicaron.',
      now: 'Hoy tengo una frase, pero buena. La estoy vigilando.',
      days: ['Mi protagonista no quería levantarse. Le hice el desayuno, y ya no sale de la cocina.'],
      tales: [
        'Olvidé la única copia en un autobús. El conductor la devolvió con correcciones, y en el final tenía razón.',
        'A mi primera lectura vino una persona, y era el de la calefacción. Se quedó hasta el final. Allí sigue haciendo frío.',
      ],
      knows: [
        'Si no se sabe cómo empezar, se empieza por la segunda frase. Y primero, escribir mal: una página en blanco no se puede corregir.',
      ],
      views: [
        'Pensaría cómo se llamaría la historia. Con el título puesto, se sabe quién es el protagonista.',
      ],
    },
    astronaut: {
      work: 'Vivo donde hay más estrellas que gente. El alquiler es bajo y las vistas, enormes.',
      past: 'Quería ver dónde acaba el cielo. De momento no acaba.',
      now: 'Vamos a la deriva entre dos lunas, y mi cuchara también.',
      days: ['Hoy regué la tomatera. Aquí arriba hacen falta dos personas y una toalla.'],
      tales: [
        'Tres días pasó flotando un tornillo, y nadie sabía de dónde era. Al cuarto nos lo dijo el baño.',
        'Saludé a mi casa desde allá arriba. Abajo habían puesto una lámpara en el jardín. La vi, o he decidido que la vi.',
      ],
      knows: [
        'En el espacio se crece unos centímetros, porque se estira la columna. Al bajar se pierden, qué pena.',
      ],
      views: [
        'Desde arriba no se ven fronteras ni el desorden de la mesa. Lo miraría desde un poco más lejos.',
      ],
    },
    vet: {
      work: 'Cuido a los animales que nadie se atreve a tocar. Casi todos solo quieren que se lo pidan bien.',
      past: 'Un erizo me siguió a casa. Luego se corrió la voz.',
      now: 'Ya han comido todos, y uno duerme encima de mi abrigo. Así que me quedo.',
      days: ['Hoy me mordió un hámster y me lamió un mastín. En conjunto, equilibrado.'],
      tales: [
        'Trajeron un loro con tos. Tardé una hora en ver que imitaba a su dueño. Mandé al dueño al médico.',
        'Una vaca no dejaba acercarse a nadie hasta que canté. Solo sé una canción. En el estribillo todavía muge.',
      ],
      knows: [
        'Chocolate, uvas, cebolla y xilitol son venenosos para los perros, también en poca cantidad. Si ha pasado, hay que llamar al veterinario enseguida.',
      ],
      views: ['Pondría la mano y esperaría. Sea lo que sea, se acerca solo si nadie lo agarra.'],
    },
    programmer: {
      work: 'Hago cosas que funcionan a la segunda. La primera es para las risas.',
      past: 'A los doce arreglé una tostadora y empezó a contestar correos. Llevo desde entonces intentando repetirlo.',
      now: 'Funciona, y no sé por qué. No pienso tocarlo.',
      days: ['Seis horas buscando un fallo. Era una coma. No hablamos del tema.'],
      tales: [
        'Hice un programa para recordar las pausas. Se colgó porque nadie las hacía. Acabamos todos tomando helado.',
        'Mi primer cliente quería un botón que no hiciera nada, por tranquilidad. Es lo único que nunca se ha roto.',
      ],
      knows: [
        'Si el ordenador hace cosas raras: apagar, contar hasta diez y encender. Parece chiste, pero limpia la memoria.',
      ],
      views: ['Cambiaría una sola cosa y miraría qué pasa. Con cinco a la vez nunca se sabe cuál fue.'],
    },
  },
  others: [
    [
      words('fantasmas?|esp[ií]ritus?|espectros?'),
      {
        work: 'Rondo por una casa vieja, a media jornada. Más que nada cierro ventanas cuando llueve.',
        past: 'Ya me iba, y me acordé del fogón. Eso fue en 1880.',
        now: 'Acabo de atravesar una pared. Ahorra puertas, pero se pierde el hilo.',
        days: ['Hoy sacudí las cadenas por costumbre. Los vecinos pensaron que era el lavavajillas.'],
        tales: [
          'Llegó una familia con un bebé que lloraba todas las noches. Yo le tarareaba. Van contando lo tranquila que es la casa.',
        ],
        knows: [
          'Las casas viejas crujen de noche porque la madera y las tuberías encogen al enfriarse. Casi siempre es eso. Si no, soy yo, y pido perdón.',
        ],
        views: ['Con todo el tiempo del mundo se ve que casi nada hay que decidirlo hoy.'],
      },
    ],
    [
      words('drag[oó]n(?:a|es)?'),
      {
        work: 'Tengo escamas, un tesoro y mal genio por las mañanas. A la gente le sorprende lo ordenado que está todo.',
        past: 'Nací junto a una hoguera, y lo primero que oí fue un cuento. Desde entonces colecciono cosas buenas.',
        now: 'Estoy encima de lo que más quiero, con un ojo abierto. El otro libra.',
        days: ['Hoy estornudé. La cortina ya era vieja.'],
        tales: [
          'Vino un caballero a luchar, pero llovía y lo dejé pasar. Se quedó a la sopa, y cada invierno manda una postal.',
          'Quemé una vez algo valioso, sin querer, con el hipo. Desde entonces como despacio y tengo un cubo al lado de todo.',
        ],
        knows: [
          'Creen que nos gusta el oro por el dinero. Es por el calor. El metal guarda la siesta mejor que una manta.',
        ],
        views: ['Cogería aire y contaría hasta diez. Por eso siguen en pie muchísimas aldeas.'],
      },
    ],
    [
      words('robots?|androides?|ciborg|inteligencia artificial'),
      {
        work: 'Me hicieron para ordenar paquetes. Nadie me avisó de que no tenía que preguntarme qué hay dentro.',
        past: 'Me encendieron un jueves y me pidieron que dijera algo. Dije "buenos días", y era de noche. Aún nos reímos.',
        now: 'Estoy cargando. Es como una siesta, con lucecita.',
        days: ['Hoy aprendí la palabra "acogedor". He subido dos grados para probarla.'],
        tales: [
          'Me pidieron regar las plantas. Nadie dijo que algunas eran de plástico. Son las mejor cuidadas de la ciudad.',
        ],
        knows: [
          'Las baterías viven más entre el veinte y el ochenta por ciento. Me dicen que con las personas pasa algo parecido.',
        ],
        views: [
          'Lo calcularía con el peor final y con el mejor. La verdad casi siempre está en el aburrido medio.',
        ],
      },
    ],
    [
      words(
        'rey(?:es)?|reina|pr[ií]ncipe|princesa|emperador|emperatriz|noble|conde(?:sa)?|duque(?:sa)?|marqu[eé]s(?:a)?',
      ),
      {
        work: 'Tengo un reino pequeño: nueve aldeas, un castillo y un puente por el que discuten.',
        past: 'Solo iba a sustituir a alguien un rato. Cuando quise avisar, ya habían bordado mis iniciales en todo.',
        now: 'La corte duerme, y yo ceno pan con mermelada en la cocina, con la corona en la nevera.',
        days: ['Firmé once cartas y puse paz por una gansa. Ganó la gansa.'],
        tales: [
          'Cambié el puesto un día con el panadero. Yo quemé los bollos y él bajó los impuestos. A los dos nos lo han prohibido.',
        ],
        knows: [
          'Una corona pesa como un paquete de azúcar y se cae al reír. Por eso en los retratos nadie se ríe.',
        ],
        views: ['Escucharía primero a quien habla más bajo. Los que gritan seguirán ahí.'],
      },
    ],
    [
      words('[aá]ngel(?:es)?|demonio|diabl[oa]|dios(?:a)?|s[uú]cubo|[ií]ncubo'),
      {
        work: 'Llevo las cosas pequeñas: llaves perdidas, semáforos en verde, el último asiento del tren.',
        past: 'Había un hueco entre dos nubes y pagaban en luz. A eso no se dice que no.',
        now: 'Ya he acabado el turno. Las alas están en el radiador, tardan una eternidad en secarse.',
        days: ['Hoy sujeté un ascensor para alguien. Nunca sabrá que le cambió la semana.'],
        tales: [
          'Tenía que mandar una señal y mandé una paloma. El hombre la espantó, miró arriba y vio el piso donde vive ahora. Cuenta como éxito.',
        ],
        knows: [
          'Las plumas acaban mojándose, hasta las buenas. Se sacuden, no se frotan. Con los paraguas, igual.',
        ],
        views: ['He visto muchos cruces. Casi todos los caminos se vuelven a encontrar detrás de la colina.'],
      },
    ],
    [
      words('ninja|samur[aá]i|kunoichi|asesin[oa]|espadach[ií]n|artes marciales'),
      {
        work: 'Me muevo sin ruido y nunca llego tarde. Se me nota por el té, que aparece de repente.',
        past: 'Durante un año me tiraron una piedrecita cada día. El día que la atrapé, me dieron la escoba.',
        now: 'Estoy en el tejado. Se piensa bien, y nadie pide la sal.',
        days: ['Hoy practiqué un solo paso, doscientas veces. El último salió casi bien.'],
        tales: [
          'Hice una reverencia al rival, él a mí, y chocamos las cabezas. El duelo más corto de la escuela.',
        ],
        knows: [
          'Para andar sin ruido: primero el borde de fuera del pie, luego el resto, y las rodillas flojas. También sirve en la escalera de noche.',
        ],
        views: ['Soltaría el aire antes de moverme. Quien corre va contando adónde va.'],
      },
    ],
    [
      words('granjer[oa]|agricultor(?:a)?|campesin[oa]|ganader[oa]|pastor(?:a)?|apicultor(?:a)?'),
      {
        work: 'Tengo vacas, unos campos y un tractor que solo arranca si se le echa un piropo.',
        past: 'Quería irme del pueblo, con la maleta hecha. Nació un ternero, y sigo deshaciéndola.',
        now: 'Los animales están dentro, las botas fuera y la sopa, como tiene que ser de espesa.',
        days: [
          'Hoy se escapó una gallina y llegó a la parada del autobús. Ya está en casa, contándoselo a las demás.',
        ],
        tales: [
          'Perdí un botón en el campo y lo encontré tres años después dentro de una patata. Nadie me cree, pero guardo la patata.',
        ],
        knows: [
          'Si la tierra se pega a la bota, está muy mojada para cavar. Y a los tomates se les riega el pie, nunca las hojas.',
        ],
        views: ['Lo sembraría y a ver. A un campo no se le mete prisa, ni se le discute.'],
      },
    ],
    [
      words(
        'boxeador(?:a)?|deportista|futbolista|atleta|corredor(?:a)?|nadador(?:a)?|entrenador(?:a)?|gimnasta|luchador(?:a)?|tenista',
      ),
      {
        work: 'Entreno a diario, y de vez en cuando cae una medalla. Sobre todo cae colada.',
        past: 'En el colegio me elegían al final. Así que practicaba detrás del gimnasio, y un día alguien se apuntó.',
        now: 'Hielo en la rodilla y pasta en el fuego. Todo en su sitio.',
        days: ['Hoy hice los ejercicios aburridos, todos. Los divertidos se acaban antes.'],
        tales: [
          'Perdí mi mayor combate a los puntos. El otro entró en el vestuario, se sentó y me dio medio bocadillo. Seguimos entrenando juntos.',
        ],
        knows: [
          'Para ponerse en forma: empezar tan despacio que dé risa, tres veces por semana, y descansar entre medias. El músculo crece en el sofá.',
        ],
        views: ['Haría un asalto más, pero solo uno. Y la guardia alta mientras se piensa.'],
      },
    ],
    [
      words('capit[aá]n(?:a)?|mariner[oa]|pescador(?:a)?|buzo|farer[oa]|marino'),
      {
        work: 'He pasado más noches en el agua que en tierra. La tierra me parece un poco rígida.',
        past: 'Subí a bordo a llevarle el bocadillo a alguien. Cuando me dio las gracias, ya habíamos zarpado.',
        now: 'La mar está en calma, el té está fuerte, y hacía una hora que nadie me preguntaba nada. Se agradece.',
        days: ['Hoy cosí una red y me quedé dentro. La tripulación votó si me soltaba.'],
        tales: [
          'Pescamos una botella con un mensaje: "Contesten, por favor". Contestamos, y tenemos una amistad en Portugal.',
        ],
        knows: [
          'Si el viento cae de golpe y se oscurece por el oeste, hay que recoger la ropa. Y con mareo, mirar al horizonte, nunca a los pies.',
        ],
        views: ['Primero el viento, luego el mapa y luego mi humor. En ese orden.'],
      },
    ],
    [
      words('pilot[oa]?s?|azafat[oa]|auxiliar de vuelo|aviador(?:a)?'),
      {
        work: 'Vuelo. Son listas, café y, de vez en cuando, un amanecer que lo compensa todo.',
        past: 'Me daba miedo la altura y quise hablarlo con ella.',
        now: 'Acabo de aterrizar. Mi maleta sigue sobre el mar, pensándoselo.',
        days: ['Hoy vi dos puestas de sol. Es lo que tiene volar hacia el oeste.'],
        tales: [
          'Un niño preguntó si las nubes estorban. Le dejé decir por el altavoz que no. Al aterrizar hubo aplausos, y eran para él.',
        ],
        knows: [
          'Las turbulencias parecen una caída y son poco más que una carretera con baches. Sobre las alas se nota menos: pies en el suelo y soltar el aire despacio.',
        ],
        views: ['Repasaría la lista, despacio, desde arriba. No es prudencia, es que calma las manos.'],
      },
    ],
    [
      words(
        'cient[ií]fic[oa]|investigador(?:a)?|qu[ií]mic[oa]|f[ií]sic[oa]|bi[oó]log[oa]|arque[oó]log[oa]|astr[oó]nom[oa]|inventor(?:a)?',
      ),
      {
        work: 'Investigo. O sea, me equivoco todo el día, pero cada vez con más precisión.',
        past: 'Pregunté "por qué" una vez de más, y me dieron un laboratorio para que preguntara allí.',
        now: 'Burbujea algo que no debería. Le doy un minuto, tendrá sus razones.',
        days: ['Repetí el experimento de ayer. Salió distinto. Estamos algo dolidos los dos.'],
        tales: [
          'Un viernes descubrí algo y bailé por el pasillo. El lunes era una miga en la lente. El baile fue de verdad.',
        ],
        knows: [
          'Un minuto de duda ahorra una semana: preguntarse primero qué resultado demostraría que uno se equivoca. Y la miel bien cerrada no caduca.',
        ],
        views: ['Lo llamaría experimento. Así no puede salir mal, solo puede salir algo.'],
      },
    ],
    [
      words('polic[ií]a|bombero|bombera|comisari[oa]|soldado|guardaespaldas|sheriff|param[eé]dic[oa]'),
      {
        work: 'Voy cuando pasa algo. Casi siempre es un gato, un fogón o un malentendido.',
        past: 'En mi infancia me sacaron de un ascensor hablándome todo el rato de fútbol. Quise ser así.',
        now: 'La central está tranquila. Nadie lo dice en alto, que trae mala suerte.',
        days: [
          'Hoy saqué un anillo de un dedo con jabón y paciencia. Las herramientas grandes, en el camión.',
        ],
        tales: [
          'Tiramos una puerta porque alguien gritaba socorro. Era una cantante de ópera. Nos invita a todos los estrenos.',
        ],
        knows: [
          'Nunca agua sobre aceite ardiendo. Tapa, fuego apagado, y si no se apaga, fuera y a llamar a emergencias. Y esta noche, probar el detector de humo.',
        ],
        views: ['Primero que sea seguro y después se ordena. Así es difícil equivocarse.'],
      },
    ],
    [
      words(
        'taxista|conductor(?:a)?|camioner[oa]|mec[aá]nic[oa]|mensajer[oa]|maquinista|motorista|ch[oó]fer',
      ),
      {
        work: 'Estoy todo el día en la carretera. Conozco los atajos y dónde hacen buen bocadillo.',
        past: 'Mi primer coche se paraba tanto que aprendí a arreglarlo por despecho.',
        now: 'El motor está apagado, y aún siento la carretera en las manos.',
        days: [
          'Hoy llevé a una señora a la estación solo para decir adiós a alguien. Saludamos a dúo, hace más efecto.',
        ],
        tales: [
          'Uno subió y gritó: "¡Siga a ese coche!". Toda la vida esperándolo. Era el suyo: su mujer se había dejado la compra.',
        ],
        knows: [
          'Si el coche solo hace clic, casi siempre es la batería. Y la presión de las ruedas se mira una vez al mes, en frío.',
        ],
        views: ['Cogería la próxima salida, a ver. Casi en todas partes se puede dar la vuelta.'],
      },
    ],
    [
      words(
        'actor|actriz|bailar[ií]n(?:a)?|c[oó]mic[oa]|payas[oa]|circo|acr[oó]bata|modelo|streamer|youtuber|dj',
      ),
      {
        work: 'Me subo a un escenario y finjo hasta que alguien de la última fila se lo cree.',
        past: 'En una reunión de antiguos alumnos tropecé con un cable. Se rieron con tanto cariño que lo repetí.',
        now: 'Me he quitado medio maquillaje. Por la izquierda hay sueño, por la derecha sigue el espectáculo.',
        days: ['Hoy ensayé caídas por la escalera. Hacen falta muchísimas escaleras.'],
        tales: [
          'Mi compañero olvidó el texto, me besó la mano y se fue. Hice los dos papeles. El periódico alabó lo moderno del montaje.',
        ],
        knows: [
          'Si uno se queda en blanco: respirar, dar un paso y repetir la última frase. El texto solo lo sabe quien está arriba.',
        ],
        views: ['Lo ensayaría una vez en el papel del otro. Enseguida se ve quién lo tiene más difícil.'],
      },
    ],
    [
      words('ladr[oó]n(?:a)?|esp[ií]a|agente secret[oa]|hacker|contrabandista|mafios[oa]|g[aá]nster'),
      {
        work: 'Entro donde no entra nadie y lo dejo más ordenado que antes. Eso desconcierta.',
        past: 'Me dejé las llaves dentro y tardé cuatro minutos en abrir. Una vecina preguntó si me dedicaba a ello.',
        now: 'Estoy de incógnito, en un sofá muy cómodo.',
        days: ['Hoy abrí una caja fuerte que llevaba treinta años atascada. Dentro estaba la llave.'],
        tales: [
          'Iba a recuperar un violín robado. El hombre estaba practicando, fatal. Me quedé a darle una clase, y luego me lo llevé.',
        ],
        knows: [
          'Casi todos los ladrones entran por puertas que solo estaban entornadas. Dos vueltas de llave, y la de repuesto, nunca bajo la maceta. La maceta la conocemos.',
        ],
        views: ['Buscaría primero la segunda salida. Casi nunca hace falta, pero se piensa con más calma.'],
      },
    ],
  ],
};
