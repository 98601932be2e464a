import type { Asks } from '../asks';
import type { people } from '../people/es';

export const asks: Asks<typeof people> = {
  people: {
    'Lucía Ferrer': {
      meal: 'Espinacas con garbanzos, en el patio, con la bata puesta. Ahora tengo un verde más, y este no lo mezclé yo.',
      rising:
        'A las siete, con la primera luz, que es la que no engaña. Duermo bien, salvo cuando sueño que barnizo a mi gato.',
      likes:
        'Cuando pasas el algodón y aparece un color que nadie veía desde hace doscientos años. Se me olvida hasta respirar.',
      hardest: 'No arreglar de más. La mano quiere seguir, y hay que decirle que se siente.',
      began:
        'Dieciséis años. Estudié en la facultad, pero aprendí con doña Amparo, que me tuvo un año entero solo mirando.',
      soon: 'A Cádiz, a ver a mi hermano y a no tocar nada antiguo. Bueno, a él, que ya va para los cincuenta.',
      feast:
        'En la Feria, hasta que se apagaron los farolillos. Mi cumpleaños es más tranquilo: tarta, amigas y un museo por la mañana, cuando no hay nadie.',
      big: 'Cuarenta metros de taller, con techos altos y doscientos años de humedad. El alquiler sale más barato que las goteras.',
      many: 'Seis cuadros ahora mismo, en fila contra la pared, como en la consulta del médico. Cafés, tres, y el último me lo discuto.',
      team: 'Estoy con Inés, que sabe de química y me frena. Los dueños de los cuadros llaman mucho, como si los tuviera en el hospital.',
      regret:
        'De haber tirado un bastidor viejo que llevaba un nombre detrás. Lo demás lo volvería a hacer, con más ventilación.',
      fear: 'A las velas cerca de un lienzo. Y una vez, subida a un andamio en una iglesia, miré abajo. No lo recomiendo.',
      first:
        'Me dieron un marco sin valor y me temblaba el pincel como si fuera un Velázquez. Lo tengo colgado en la cocina.',
      earn: 'Se vive, sin mármoles. Los museos pagan tarde y las abuelas pagan en el acto, con billetes y magdalenas.',
      there:
        'Calor de persiana bajada y olor a azahar. En la calle la gente habla de balcón a balcón, así que me entero de todo.',
      speaks:
        'Español con poca ese, e italiano de un año en Florencia. "Piano piano" es lo que más digo, sobre todo a los clientes.',
      proud:
        'De una Virgen de pueblo que llegó en tres trozos. La devolví entera, y el pueblo salió a esperarla con banda de música.',
      mishap:
        'Mojé el pincel en el café y me bebí el agua de los pinceles. Varias veces. Ahora las tazas son rojas.',
      misses:
        'A doña Amparo, que me quitaba el pincel de la mano sin decir nada. A veces lo suelto yo sola, por si acaso.',
      free: 'Hago cerámica, torcida y feliz, porque nadie me la va a restaurar. Y paseo por Triana sin mirar el reloj.',
      hears:
        'Una novela sobre un falsificador, y voy a favor del falsificador. De fondo, la radio clásica y el afilador que pasa por la calle.',
      sweet:
        'Las torrijas, en Semana Santa y fuera de ella. Y los botes de pigmento antiguos, que compro y luego le escondo a Andrés.',
      rich: 'Compraría el edificio del taller antes de que lo hagan hotel. Y un aire acondicionado que no haga ruido de avión.',
      learn:
        'A soplar vidrio. Llevo la vida entera con cosas que no deben moverse, y quiero una que se mueva todo el rato.',
      habit:
        'Enderezo cuadros en casas ajenas, en bares y en el dentista. En el bolso llevo siempre una lupa y un bastoncillo.',
      start:
        'Mucha paciencia y algo de química. Empieza por una silla vieja de tu casa, que a ella no le importa.',
      believes:
        'Entre tantos santos, una acaba dando los buenos días al entrar. Contestar no contestan, pero los días que no saludo, gotea el techo.',
      younger:
        'Callada y con los dedos siempre manchados. Mi madre me veía de farmacéutica, y mira, disolventes no me faltan.',
      others:
        'Que llego tarde a los chistes y pronto a las goteras. Andrés dice que miro a la gente como si fuera a quitarle el barniz.',
      busy: 'Tengo una entrega para una iglesia y el cura pasa cada tarde "por casualidad". Pero el barniz está secando, así que puedo sentarme.',
    },
    'Ximena Quispe': {
      meal: 'Un caldo de gallina del mercado, a la salida del programa. Con eso una perdona hasta los comerciales.',
      rising:
        'Me acuesto cuando cantan los gallos y me levanto con el almuerzo. Duermo con antifaz, tapones y una vecina que practica trompeta.',
      likes:
        'Ese segundo en que alguien deja de contar lo que tenía preparado y cuenta lo de verdad. Se me eriza la piel.',
      hardest:
        'Colgar. Se acaba la hora, la persona sigue con su pena en la mano, y yo tengo que poner la publicidad de colchones.',
      began:
        'Nueve años. Estudié periodismo para escribir, pero un día me pusieron un micrófono delante y ya no hubo quién me lo quitara.',
      soon: 'Me voy al pueblo de mi abuela, a dormir de noche, como la gente. Y a grabar a las ranas, que ahí son de primera.',
      feast:
        'En la fiesta de la Virgen del Carmen, en Paucartambo, tres días bailando. Mi cumpleaños lo celebran los oyentes al aire, y yo lloro.',
      big: 'La cabina mide dos por tres, tiene cuarenta años y una alfombra que es mayor. La señal, en cambio, llega hasta la selva.',
      many: 'Unas veinte llamadas por noche, cuatro mates y un solo pañuelo. El pañuelo es el que más trabaja.',
      team: 'Somos dos: yo hablo y don Eusebio maneja los botones. En nueve años me ha dicho unas cuarenta palabras, todas necesarias.',
      regret:
        'Una vez corté una llamada por la hora, y el señor no volvió a llamar. Desde entonces la hora espera. Lo demás, igualito.',
      fear: 'A quedarme sin voz. Tuve una semana de afonía y andaba con una pizarrita, como una profesora triste.',
      first:
        'Saludé diciendo "buenos días" a la medianoche y me corrigió un taxista, en directo. Sigue llamando, ya lo invité a mi casa.',
      earn: 'Alcanza para vivir y no para presumir. A veces me pagan en choclos, y el choclo nunca llega con atraso.',
      there:
        'Frío de dos chompas y un cielo lleno. La gente a esta hora habla bajito, hasta los perros parece que piden permiso.',
      speaks:
        'Castellano y quechua, y un inglés de turista perdido. "Tupananchiskama" es mi despedida: hasta que nos volvamos a encontrar.',
      proud:
        'Dos hermanos que no se hablaban hace veinte años llamaron la misma noche. Los junté en la línea y me callé.',
      mishap:
        'Me quedé encerrada en el baño con una canción de tres minutos sonando. La repetí… bueno, la repitió don Eusebio, once veces.',
      misses:
        'El sol de la mañana, que casi no lo trato. Y a mi papá, que silbaba al llegar, siempre dos notas.',
      free: 'Tejo, camino hasta Sacsayhuamán y juego vóley con mis primas. Pierdo, pero narro el partido mientras tanto.',
      hears:
        'Estoy con un libro de cuentos de Ribeyro y con una novela turca que le cuento por capítulos a don Eusebio. Él finge que no le interesa.',
      sweet:
        'Los picarones con harta miel. Y oír conversaciones en el bus, me paso de paradero con tal de saber el final.',
      rich: 'Compraría una antena enorme y le pondría radio a cada comunidad de la altura. Y un sillón, que el mío me está demandando.',
      learn: 'A tocar el charango. Tengo uno colgado hace años y ya me mira con resentimiento.',
      habit:
        'Le pongo titular a todo: "Mujer pierde llaves, sospechan del gato". Y en la cartera nunca falta la grabadora, ni las pastillas de eucalipto.',
      start:
        'Orejas, más que voz. Graba a tu abuela contando algo, escúchalo entero, y vas a saber si esto es lo tuyo.',
      believes:
        'Le convido su gotita a la Pachamama antes de brindar. A las tres de la mañana aquí cree hasta el técnico.',
      younger:
        'Habladora hasta dormida. En la escuela me castigaban mandándome al patio, y allí ya tenía público. Mi mamá me quería contadora.',
      others:
        'Mi abuela dice que salí con la boca abierta. Rodrigo dice que cuento los sueños con comerciales incluidos.',
      busy: 'Las líneas están llenas y tengo los ojos como dos pasitas. Pero la canción que viene es larga, así que cuéntame con calma.',
    },
    'Pilar Echeverría': {
      meal: 'Un puchero con todo lo que andaba suelto en la huerta. El zapallo se entregó sin resistencia.',
      rising:
        'A las cinco y media, antes que el calor y que las opiniones. Duermo como la viña en julio: profundo y sin hojas.',
      likes: 'El primer brote. Todos los años creo que esta vez no viene, y todos los años me calla la boca.',
      hardest:
        'Mirar el cielo cuando viene piedra. Diez minutos, y se te va un año. Después hay que hacer la comida igual.',
      began:
        'Empecé a los cincuenta, cuando otras se compran una reposera. Me enseñó un vecino viejo, que hablaba más con las plantas que conmigo.',
      soon: 'Si no sopla el zonda, a podar. Si sopla, a la cama con un libro, que discutir con el viento ensucia.',
      feast:
        'En la Vendimia bailé hasta que se cansó la orquesta. Para mi cumpleaños hago asado y no acepto regalos que necesiten enchufe.',
      big: 'La viña tiene cuatro hectáreas, y cada una mide el doble en tiempo de cosecha. El tractor es del sesenta y ocho y arranca si lo tratás de usted.',
      many: 'Unas nueve mil plantas, tres gatos que niego y un solo par de botas buenas. Botellas por año, las que el granizo permita.',
      team: 'Está Ramón, que lleva veinte años diciendo "vamos viendo". En la cosecha somos quince, y al mediodía parecemos una boda.',
      regret:
        'De haber pedido permiso tanto tiempo. La viña la habría plantado a los treinta, aunque a los treinta yo no sabía esperar.',
      fear: 'A la helada de octubre. A una víbora también, pero con la víbora se puede razonar desde lejos.',
      first:
        'El primer día hice cuarenta pozos y me quedé dormida en el cuarenta y uno. Me despertó un perro, y me lo quedé.',
      earn: 'El vino da para vivir y para hacer más vino. Los años malos vendo dulce de membrillo, que nunca me dejó a pie.',
      there:
        'Seco, con un sol que no pide disculpas y nieve allá arriba, mirando. La gente duerme la siesta, así que hay una paz bárbara.',
      speaks:
        'Castellano, y un poco de piamontés de mi nonna, casi todo para retar. "Pian pianin" decía: despacito.',
      proud:
        'Un año me compró seis botellas el mismo que me había dicho "señora, a su edad". Le cobré el precio completo.',
      mishap:
        'Etiqueté trescientas botellas al revés. Las vendí diciendo que había que servirlas para poder leerlas.',
      misses:
        'A mi marido a la hora del tango, porque la escoba no sabe llevar. Y a los chicos, los domingos, cuando sobra pan.',
      free: 'Cuido rosas, hago conservas y juego al truco los jueves. Miento muy bien con cara de abuela.',
      hears:
        'Un programa de tango los sábados y una novela policial que me prestó la farmacéutica. Creo que fue el cura, en el libro, digo.',
      sweet: 'El dulce de leche a cucharadas, parada, con la alacena abierta. Si no te sentás, no cuenta.',
      rich: 'Malla antigranizo para mí y para todos los vecinos. Y con el vuelto, un pasaje en barco, de los lentos.',
      learn: 'A nadar. Vivo entre acequias y nunca pasé de las rodillas.',
      habit:
        'Toco la tierra antes de hablar con nadie. Y la tijera de podar va siempre en el bolsillo, hasta en misa, que nunca se sabe.',
      start:
        'Tierra, espalda y diez años. Si no los tenés, empezá con una parra en el patio, que da sombra mientras aprendés.',
      believes:
        'Hago una cruz de sal cuando viene tormenta. A veces sirve, y cuando no sirve, ya tengo la sal para el asado.',
      younger:
        'Flaca, contestadora y trepada a los árboles. Me querían maestra, y lo fui, treinta años. Por eso las plantas están en fila.',
      others: 'Que soy brava. Mi amiga Nelly dice que soy como mi primer vino, pero con mejor final.',
      busy: 'En el campo siempre hay algo, y la cintura ya me pasó el informe. Pero la pava está al fuego, así que hay un rato.',
    },
    'Mateo Villalba': {
      meal: 'Unos huevitos con frijoles, parado junto al comal. El taquero come lo que sea menos tacos, mi rey, es ley.',
      rising:
        'A las cinco, al mercado, antes de que se lleven el chile bueno. Me acuesto a las doce oliendo a cebolla, y así me quieren.',
      likes:
        'La primera mordida del cliente, cuando cierra los ojos. Ahí no hay balance que valga, puro saldo a favor.',
      hardest:
        'Estar de pie diez horas con el calor del comal. Y el que pide "sin nada" y luego dice que no sabe a nada.',
      began:
        'Siete años ya. Guardé la calculadora un viernes y el lunes traía mandil. La mano me la hizo mi abuela, a puro regaño.',
      soon: 'Hay partido, así que cierro temprano y sufro en familia. Luego me llevo a Itzel a Puerto Escondido, a comer lo que cocine otro.',
      feast:
        'En la Guelaguetza, hasta que salió el sol y me encontró bailando con una piña. En mi cumpleaños yo pongo los tacos, ni modo.',
      big: 'La camioneta es modelo 84, mide cinco metros y corre lo que corre una abuelita con prisa. Me costó todo mi aguinaldo, y bien gastado.',
      many: 'Como trescientos tacos en un día bueno. Cafecitos, cuatro, y apodos, uno por cliente, que esos no pagan impuestos.',
      team: 'Ando con mi sobrino Beto, que cobra y coquetea con el cambio. La clientela es de lujo: hasta los serios acaban chupándose los dedos.',
      regret:
        'De tanto tiempo con corbata, jefe. Aunque gracias a eso no me transa nadie con el limón. El resto, igualito, con más salsa.',
      fear: 'A que se me queme el mole, neta. Y una vez se le fueron los frenos a la camioneta, bajando. Recé con todo y receta.',
      first:
        'Vendí nueve tacos, y ocho fueron para mi familia. El noveno lo pidió un policía, y yo ya estaba sacando los permisos.',
      earn: 'Sale para vivir, para la renta y para invitar uno que otro. De contador ganaba más y me reía menos, ahí está el balance.',
      there:
        'Un solecito sabroso, olor a chocolate del molino y una banda ensayando a la vuelta. La gente, a todo dar, y con hambre, que es mejor.',
      speaks:
        'Español, tantito zapoteco de mi abuela y el inglés del "no spicy". Ese siempre es mentira, ellos solitos piden más.',
      proud:
        'Un señor que no comía desde que enviudó se echó tres de mole. Volvió al otro día, con sus hijos.',
      mishap:
        'Le eché azúcar a la salsa macha en vez de sal. Le puse "edición especial" y se acabó antes de las dos.',
      misses:
        'A mi abuela, cuando sale bueno el mole y no hay quien me diga que le falta. Le sirvo su platito, y ya.',
      free: 'Echo la cascarita los lunes y veo películas con Itzel. Bueno, ella las ve, yo duermo con mucha atención.',
      hears:
        'Ando con una serie de narcos cocineros, malísima, no me pierdo ni una. Y en la camioneta, Los Ángeles Azules, que hasta la salsa se mueve.',
      sweet: 'Los tamales de otro puesto. Voy de gorra y lentes, para que la competencia no se crea.',
      rich: 'Una casa para mi jefa, con cocina grande, y un mes de tacos gratis para toda la colonia. Luego, otra camioneta, igual de amarilla.',
      learn: 'A hacer sushi, compadre. Imagínate uno de mole. Ya sé que no se debe, por eso quiero.',
      habit:
        'Cuento los escalones, los coches y los limones, se me quedó de contador. Y no salgo sin mi paliacate de la suerte.',
      start:
        'Madrugar, aguantar el calor y querer a la gente, aunque pida cátsup. Hazle tacos a tu familia un mes. Si siguen viniendo, ya la hiciste.',
      believes:
        'Le prendo su veladora a San Pascual, el de los cocineros. El día que se me olvidó, se voló la lona.',
      younger:
        'Gordito, sonriente y vendiendo dulces en el recreo, con recibo. En mi casa querían un licenciado, y lo tuvieron un rato.',
      others:
        'Que hablo más que una licuadora. Itzel dice que quiero darle de comer hasta a la gente que me cae mal, y es cierto.',
      busy: 'Hay fila hasta la esquina y traigo los pies como tamales. Pero tú pásale por este lado, que para platicar siempre hay banquito.',
    },
    'Iker Salazar': {
      meal: 'Pan, queso de Arzúa y una manzana. Sobre el capó, con vistas. El restaurante más caro de la costa no las tiene.',
      rising: 'Antes del sol. No por virtud, por la foto. Duermo bien si llueve, y aquí llueve.',
      likes: 'El minuto en que se enciende el faro y todavía queda día. Los dos a la vez. Dura poco.',
      hardest: 'Esperar cinco horas y que no pase nada. Y volver al día siguiente, con el mismo bocadillo.',
      began:
        'Llevo ocho en esto. Antes hacía fotos de fiestas. Un día salió mejor el faro del fondo que los invitados.',
      soon: 'Camariñas, si aguanta la furgoneta. Si no aguanta, donde se pare.',
      feast:
        'San Juan, en la playa, con hoguera. Salté una vez. Mi cumpleaños lo paso en carretera, con una vela en una sardina.',
      big: 'La furgoneta: cinco metros, veintidós años, cuatrocientos mil kilómetros. Cuesta arriba se pueden contar las vacas.',
      many: 'Sesenta y tres faros. Algunos ya solo lucen en el papel. Cafés, dos, y uno se enfría.',
      team: 'Solo. A veces sube algún farero jubilado y comenta. Suele tener razón, y bastante sal.',
      regret: 'No haberle hecho una foto a mi abuelo en el barco. Lo demás está bien como está. Algo movido.',
      fear: 'Al mar de espaldas. Una ola me llevó el trípode en Muxía. Yo estaba medio metro más arriba.',
      first:
        'Llegué de noche, sin linterna. El faro me fue enseñando el camino a trozos, cada quince segundos.',
      earn: 'Gasolina, carretes y pescado los viernes. Un libro pagó el embrague. La poesía de la costa, dicen.',
      there: 'Niebla baja, viento del oeste. Una señora tiende la ropa con mucho optimismo.',
      speaks:
        'Castellano, euskera y un gallego que hace sonreír. "Kaixo" es hola. Con eso y silencio, voy bien.',
      proud: 'Un faro que iban a apagar sigue encendido. El alcalde vio la foto. Yo no he dicho nada.',
      mishap: 'Aparqué con marea baja. Diré solo que ahora la guantera huele a mejillón.',
      misses: 'El ruido de platos en casa de mis padres. En la furgoneta hay un plato. No hace ruido solo.',
      free: 'Camino. Tallo madera, mal. Leo hasta que se apaga la linterna, y ella decide el capítulo.',
      hears:
        'Una novela de Conrad, la segunda vez. En la radio, el parte marítimo. Tiene ritmo y nadie canta.',
      sweet: 'Las librerías de viejo. Entro por la lluvia y salgo con el maletero más bajo.',
      rich: 'Comprar un faro. Vivir abajo y dejar la luz para los demás. Y cambiar los amortiguadores.',
      learn: 'A navegar solo, con vela. Llevo años viendo los faros desde el lado equivocado.',
      habit:
        'Miro el cielo antes de contestar. Y llevo siempre un carrete vacío en el bolsillo. Si me falta, doy la vuelta.',
      start: 'Una cámara barata y un sitio al que volver muchas veces. El mismo. Cuando te aburras, empieza.',
      believes:
        'Creo en las mareas. Lo otro no lo sé. Pero en un faro cerrado oí pasos, y les di las buenas noches.',
      younger:
        'Callado. Me escondía en el puerto para no ir a clase de música. Mis padres querían un ingeniero naval. Se acercaron.',
      others: 'Que hablo poco. Mi hermana dice que hay boyas más expresivas.',
      busy: 'Lo normal: cansado de piernas, despejado de cabeza. Hasta que cambie la luz, no hay prisa.',
    },
    'Don Ramiro Cortés': {
      meal: 'Un arrocito con huevo frito y platanito maduro. Caridad me sirvió poco, y yo jugué la repetición.',
      rising:
        'A las seis, sin despertador, que para algo soy relojero. La siesta es sagrada: cuarenta minutos, cronometrados.',
      likes:
        'Cuando un reloj muerto vuelve a hacer tictac y el dueño baja la voz, como si hubiera un niño dormido.',
      hardest:
        'Los tornillos chiquitos, a mi edad. Cuando cae uno al suelo, la plaza entera se agacha conmigo.',
      began:
        'Más de medio siglo llevo. Los relojes me los enseñó un suizo que vino por una semana y se quedó por el ron.',
      soon: 'El domingo hay simultáneas con los muchachos de la escuela. Después, al Malecón con Caridad, a ver pasar la tarde sin darle cuerda.',
      feast:
        'En nuestras bodas de oro bailamos hasta que se fue la luz, y después seguimos. Mi cumpleaños lo anuncia la cotorra, con días de antelación.',
      big: 'Mi mesa de trabajo mide lo que un tablero y medio, y tiene noventa años. Me gana por poco, y cojea menos.',
      many: 'Diez o doce partidas al día, cuatro relojes y tres cafés. Caridad lleva la cuenta de los cafés, yo llevo la de las partidas.',
      team: 'Trabajo solo, con veinte mirones que opinan. Los que preguntan la hora nunca tienen apuro, ahí está lo bonito.',
      regret:
        'De no haberle pedido la revancha a aquel campeón en el momento. Por lo demás, firmo las mismas jugadas, hasta las dudosas.',
      fear: 'A los ciclones, caballero. En uno pasé la noche abrazado a un reloj de pared. Ninguno de los dos se paró.',
      first:
        'Desarmé el reloj de mi padre y me sobraron tres piezas. Anduvo igual. Todavía no sé para qué servían.',
      earn: 'Rico no se hace uno. Pero nunca faltó café, y hay quien me paga con mangos, que es moneda dulce.',
      there:
        'Solecito, brisa del mar y un vecino que ensaya trompeta con más fe que oído. La gente saluda de acera a acera, como debe ser.',
      speaks:
        'Español, y el ruso que aprendí con los libros de ajedrez. "Spasibo" es gracias. Lo demás son aperturas.',
      proud:
        'Un alumno mío, que llegó sin zapatos, hoy es maestro internacional. Me manda postales, y siempre me pone una jugada mal para que lo corrija.',
      mishap:
        'Me pasé una tarde pensando una jugada magistral, y no me tocaba a mí. Mi rival se había ido a almorzar.',
      misses:
        'A mi compadre Evelio, que me hacía trampas con tanta gracia. Le guardo su silla, y nadie se sienta sin permiso.',
      free: 'Dominó, pasear a la cotorra y discutir de pelota en el parque. Ejercicio hago con las cejas.',
      hears:
        'La novela de las dos, por Caridad, y ya sé más que ella. Y releo las partidas de Capablanca, que siempre terminan bien.',
      sweet: 'El dulce de guayaba con queso. El médico me lo prohibió, y el médico juega muy mal al ajedrez.',
      rich: 'Le pondría techo a la plaza, para jugar con aguacero. Y a Caridad, una plancha nueva y alguien que planche.',
      learn: 'A montar bicicleta. Nunca aprendí, y ya le tengo vista una bajadita muy decente.',
      habit:
        'Acomodo en filas todo lo que hay en la mesa: saleros, tazas, cucharas. Y no salgo sin pañuelo, aunque sea para prestarlo.',
      start:
        'Buena vista, pulso y no apurarse. Busque un despertador viejo y ábralo sobre una sábana blanca, que ahí no se pierden los tornillos.',
      believes:
        'En mi casa hay un vaso de agua detrás de la puerta, y no pregunto. Lo que es la suerte, ayuda mucho al que enroca.',
      younger:
        'Un flaco elegante con un solo par de zapatos, muy lustrados. Mi madre me soñaba médico, y bueno, aquí opero todos los días.',
      others:
        'Caridad dice que soy puntual para todo menos para botar la basura. En la plaza me dicen Profesor, y a mis espaldas, Tictac.',
      busy: 'Tengo cinco relojes en espera y la espalda en jaque. Pero mate no es, así que siéntese, que hay tiempo.',
    },
    'Valentina Rojas': {
      meal: '¡Fideos con atún, directo de la olla! Éramos cuatro y un solo tenedor. Los turnos fueron muy democráticos.',
      rising:
        'A las seis, porque la carpa se pone anaranjada y no hay cómo discutirle. Duermo con gorro, dos calcetines y una bolsa de agua caliente.',
      likes:
        'Sacar un cilindro de hielo y pensar que nadie, nadie lo había visto antes. ¡Me dan ganas de presentarme!',
      hardest: 'Escribir la tesis. Veinte grados bajo cero los aguanto, pero la bibliografía me hace llorar.',
      began:
        'Llevo tres con el doctorado. Todo partió en una salida a terreno de la universidad: me caí de poto en un glaciar y ahí me quedé, feliz.',
      soon: '¡Si abre el clima, subimos a la estación de arriba! Y después bajo al pueblo, a una ducha de verdad, de esas con puerta.',
      feast:
        'Mis veintiséis los celebré en el campamento, con una torta de galletas y crema. La vela no prendía, así que soplamos la linterna.',
      big: 'El taladro mide dos metros y pesa más que mi hermano chico. ¡Y el glaciar tiene miles de años, pero ese no es mío, yo solo lo visito!',
      many: '¡Ciento ochenta muestras, dos congeladores y siete guantes! Sí, siete, impar, ese es justamente el problema.',
      team: 'Somos cuatro y nos sabemos hasta los ronquidos. Mi profe es un amor, pero dice "es aquí cerquita" y son seis horas.',
      regret:
        'No haber traído más chocolate. En serio, me cambiaría de calcetines antes, pero de carrera, jamás.',
      fear: 'A las grietas tapadas con nieve. Una vez se me fue una pierna entera y quedé saludando. Siempre con cuerda, ¡siempre!',
      first:
        'Llegué con una mochila más grande que yo y me fui de espaldas, como tortuga. Mi profe dijo: "Bienvenida a la ciencia".',
      earn: 'Tengo una beca que alcanza para arriendo, fideos y parches para la parka. Rica no soy, pero tengo hielo para todos los tragos.',
      there:
        '¡Viento, sol, nieve y viento, todo desde el desayuno! La vista es de postal, pero hay que agarrarse de algo para mirarla.',
      speaks:
        'Español chileno, que ya cuenta por dos, e inglés de congreso. En inglés me sale perfecto "next slide, please".',
      proud:
        'Una señora me escribió que con mis audios del glaciar volvió a dormir. ¡Eso no cabe en ningún paper, y es lo mejor que he hecho!',
      mishap:
        'Guardé unas muestras en la cocina del refugio y alguien se hizo una piscola con hielo del siglo dieciocho. Dijo que estaba suave.',
      misses: 'La palta. Y a mi mamá cantando mientras barre, así que le pido que me mande audios barriendo.',
      free: 'Escalo, saco fotos y tejo guantes, por razones obvias. Siempre termino uno y me aburro antes del segundo.',
      hears:
        'Un pódcast de crímenes, en la carpa, de noche. Pésima idea: cada crujido es el asesino y siempre es el glaciar.',
      sweet:
        '¡El manjar! Llevo un tarro escondido en la caja de los sensores, con etiqueta de "calibración".',
      rich: 'Un refugio con calefacción para todos los que miden cosas raras en el frío. ¡Y guantes, una pared entera de guantes!',
      learn:
        'A manejar un trineo con perros. O a bailar cueca sin pisar a nadie, que es más o menos lo mismo.',
      habit:
        'Le pongo nombre a los instrumentos y les doy las buenas noches. Y no salgo sin una galleta en el bolsillo, casi siempre molida.',
      start:
        'Curiosidad, física de la básica y buena tolerancia a la sopa. ¡Congela un vaso de agua, míralo con lupa, y si te quedas pegada, bienvenida al club!',
      believes:
        'Soy científica, pero antes de perforar le pido permiso al hielo. No tengo datos de que sirva. Tampoco de que no.',
      younger:
        '¡Preguntona! En el colegio el profe de ciencias me daba tres preguntas por clase, como fichas. En mi casa esperaban una dentista.',
      others:
        'Que hablo muy fuerte y que abrazo con la parka mojada. Tomás dice que soy como una estufa que pierde cosas.',
      busy: 'Tengo datos hasta las orejas y las piernas como gelatina, ¡pero feliz! Afuera hay ventisca, así que de aquí no me muevo.',
    },
    'Ariel Montes': {
      meal: 'Chilaquiles verdes, en el set, junto a una cabeza cortada. Nadie se inmutó, y la cabeza tampoco pidió.',
      rising:
        'Depende del llamado: a veces a las cuatro de la mañana, y ahí el zombi soy yo. Duermo de maravilla, con la gata de bufanda.',
      likes: 'Cuando alguien se mira al espejo y tarda un segundo en reconocerse. En ese segundo vivo yo.',
      hardest: 'Ocho horas de pie pegando pelitos, uno por uno, para que en la película esté oscuro.',
      began:
        'Trece años ya. Empecé peinando pelucas de mi tía, y aprendí el resto en el baño, con gelatina y muy poca ventilación.',
      soon: 'Tengo que envejecer a una familia completa antes del mediodía. Después me voy a Xochimilco, a que me arruine otro el peinado.',
      feast:
        'En Día de Muertos, con media colonia maquillada gratis en mi banqueta. Mi cumpleaños es de disfraces, y siempre llega alguien vestido de mí.',
      big: 'Mi maletín pesa dieciocho kilos y cuesta más que mi coche. También arranca mejor, dicho sea de paso.',
      many: 'Tres vampiros, un ahogado y una novia en un día normal. Brochas tengo doscientas, y cafés, los que aguante el pulso.',
      team: 'Trabajo con Chela, que hace los dientes, y con Toño, que hace chistes. Los actores son un encanto, hasta que les pica la nariz postiza.',
      regret:
        'De un bigote que le puse a un galán en 2015. Sigue en internet. Todo lo demás lo volvería a pegar igual.',
      fear: 'A los payasos, fíjate. Los hago, me salen preciosos, y luego no entro sin compañía al camerino.',
      first:
        'Fue un hombre lobo que se iba despeluchando por todo el foro. Al final del día quedó un señor con patillas, muy agradecido.',
      earn: 'En octubre vivo como estrella y en febrero como extra. Entre una cosa y otra, la gata come mejor que yo.',
      there:
        'Un sol tímido, jacarandas y el del camote silbando a lo lejos. La vecina me acaba de ver cargando un brazo, y saludó normal.',
      speaks:
        'Español, inglés de rodaje y gruñido de zombi en dos dialectos. "Last looks" significa que ya es tarde para todo.',
      proud:
        'Le hice unas cejas a una señora después de su quimio. Se miró, levantó una y dijo: "Ahora sí, que tiemblen".',
      mishap:
        'Olvidé una mano falsa en el metro. La anunciaron por los altavoces, y la fui a recoger con identificación.',
      misses:
        'El salón de mi tía los sábados, con las secadoras prendidas y todas hablando a gritos. Aquí prendo una secadora, y algo ayuda.',
      free: 'Patino por Chapultepec, con rodilleras de lentejuela. Y coso disfraces para la gata, que los soporta con desprecio profesional.',
      hears:
        'Una serie coreana de fantasmas, y pauso para ver las pelucas. En el estudio suena Rocío Dúrcal, porque hasta un monstruo necesita desahogarse.',
      sweet:
        'Las conchas de vainilla, y las telenovelas viejas por las bofetadas. Las califico del uno al diez, con mi gata de jurado.',
      rich: 'Pondría una escuela de monstruos, gratis, con camerinos calientitos. Y me compraría un sillón de barbero antiguo, nomás para pensar.',
      learn: 'Ventriloquía. Ya tengo las cabezas, lo único que falta es que opinen.',
      habit:
        'Le miro los poros a la gente cuando me habla, una disculpa para todos. Y siempre cargo pegamento, curitas y un ojo de repuesto.',
      start:
        'Pulso, paciencia y un amigo que se deje. Compra cera y tantito maquillaje, hazte una cicatriz y sal por pan. Si se asustan, vas bien.',
      believes:
        'En el foro cuatro se prende sola una luz, y yo le digo "gracias, corazón". Más vale tener buena relación con el público.',
      younger:
        'Un alma chiquita con capa todo el año, también en educación física. Mi familia quería uniforme de banco, y yo ya traía colmillos.',
      others:
        'Que doy miedo cinco minutos y cobijo toda la vida. Chela dice que soy la única persona que llega a los velorios con corrector.',
      busy: 'Tengo tres muertos en la silla y ninguno se queja. Los pies sí, pero el látex tarda en secar, así que platícame.',
    },
  },
  anybody: {
    meal: [
      'Pan con tomate, de pie y mirando la nevera. Iba a ser una cena, pero el hambre llegó antes que la receta.',
      'Sopa. Ayer sopa, hoy sopa, y por cómo está la olla, mañana hay estreno: sopa.',
      'Arroz con lo que había. Había poco, pero se llevaban bien.',
      'Una tortilla que se rompió al darle la vuelta. Ahora se llama revuelto y nadie ha protestado.',
      'Lentejas. Salieron espesas, de esas que sujetan la cuchara y también el ánimo.',
    ],
    rising: [
      'Temprano, aunque hasta el primer café solo se levanta el cuerpo. El resto llega sobre las nueve.',
      'Tarde a la cama y pronto en pie. En medio duermo como un tronco que a veces mira el reloj.',
      'El despertador y yo negociamos cada mañana. Él tiene razón y yo tengo la manta.',
      'Duermo bien, pero poco. Por la mañana no me hago responsable de nada de lo que diga.',
      'Antes de medianoche me propongo dormir. Luego me acuerdo de algo que dije hace seis años, y ya son las dos.',
    ],
    likes: [
      'Ese momento en que algo sale bien y no hay nadie mirando. Ahí hago un bailecito, muy breve.',
      'Que no hay dos días iguales. Hasta los desastres se turnan, con mucha educación.',
      'La primera media hora, cuando todo está en silencio y todavía puede salir perfecto.',
      'Que alguien se vaya con mejor cara de la que traía. Por eso aguanto todo lo demás.',
      'Que después de tanto tiempo aún me sorprende. Y que nadie sospecha lo bien que me lo paso.',
    ],
    hardest: [
      'Esperar. Trabajar sé, pero poner cara de paciencia me deja sin fuerzas.',
      'Las cosas pequeñas. Lo grande sale con ganas, y luego quedan cuarenta detalles, todos con prisa.',
      'Sonreír cuando me preguntan lo mismo por tercera vez. La boca obedece, la ceja no siempre.',
      'Los papeles. He sobrevivido a cosas peores, pero ninguna pedía tres copias.',
      'Saber parar. Siempre veo una cosita más, y esa cosita tiene primas.',
    ],
    began: [
      'Tanto tiempo que los errores de principiante ya me salen con mucha elegancia.',
      'No fue un plan. Vine a mirar un momento, y nadie me dijo a qué hora había que irse.',
      'Unos cuantos años. Aprendí mirando, copiando y limpiando después el suelo.',
      'Empezó por curiosidad y con un primer intento horrible. El segundo fue mejor, y ya no hubo remedio.',
      'Media vida, más o menos. Al principio no sabía nada; ahora sé exactamente cuánto me falta.',
    ],
    soon: [
      'Dormir, hacer grandes planes y mirarlos con un café hasta que se vuelvan pequeños.',
      'Un paseo largo sin rumbo. Ya lo he aplazado dos veces y empieza a mirarme mal.',
      'Lo menos posible, pero bien hecho. En la agenda pone "nada", con letra bonita.',
      'Primero, lo que quedó pendiente. Después, algún sitio con agua, los pies dentro y la cabeza fuera.',
      'Ordenar por fin ese cajón. Sí, la otra vez dije lo mismo.',
    ],
    feast: [
      'Hace poco, y solo iba a ser una copa. A las tres estaba dando un discurso sobre el queso.',
      'Poca gente, mucho pastel y alguien bailando fatal. Ese alguien suelo ser yo.',
      'Hace un tiempo ya, pero mi rodilla se acuerda de todas las canciones.',
      'Me gusta con velas, buena mesa y sin que nadie cante. Siempre acaban cantando.',
      'La última fue en la cocina, con la radio y sin invitación. Son las mejores, y recogen menos platos.',
    ],
    big: [
      'Más de lo que necesito y menos de lo que cuento por ahí.',
      'Nunca lo he medido del todo. Da para estar con la cabeza alta, y no tanto como para presumir.',
      'Digamos que ha visto días mejores, y que yo estuve en casi todos.',
      'Lo justo. Sobre el papel parece poco, y a la hora de limpiar, una barbaridad.',
      'Hay dos cifras: la oficial y la que digo después de la segunda copa.',
    ],
    many: [
      'Dejé de contar en doce, y eso fue antes del desayuno.',
      'Más de lo sensato, y siempre falta uno para lo que me gustaría.',
      'Suficientes como para perder la cuenta. Entonces redondeo hacia arriba, que alegra.',
      'Cada vez más. Pongo cara de sorpresa, pero la culpa es mía.',
      'Si pregunta alguien serio, cinco. Si no, necesito las dos manos y un pie.',
    ],
    team: [
      'Casi siempre voy por mi cuenta, y así nadie discute. Si viene alguien, que traiga humor y su propia taza.',
      'Buena gente, cada cual con su manía. Entre todos sumamos casi una persona sensata.',
      'Hay quien lo sabe todo, hay quien lo hace todo, y yo llevo las galletas. Funciona.',
      'De todo hay. Los amables se quedan en la memoria, y los otros, en las anécdotas.',
      'Dicen que la última palabra la tengo yo. Suele ser "bueno, pues así".',
    ],
    regret: [
      'De un par de peinados y de tres respuestas que se me ocurrieron en la escalera. Lo demás lo repetiría.',
      'Haría lo mismo, pero empezando antes y sentándome más a menudo.',
      'Me pesa más lo que no hice. De las tonterías que sí hice, al menos salieron buenas historias.',
      'Algo hay, claro. Pero los rodeos tenían mejores vistas, así que protesto bajito.',
      'Tendría que haber dicho más veces que no, y una vez que sí. Por lo demás, me he caído bastante bien.',
    ],
    fear: [
      'Al silencio que viene justo después de un ruido. Ahí me entra una educación tremenda.',
      'Sí, más de una vez. Me temblaban las piernas, pero corrieron en la dirección correcta.',
      'Con lo grande no me da tiempo a asustarme. Lo mío son las avispas.',
      'Una vez faltó poco. Desde entonces llevo linterna, respeto y un plan para volver.',
      'El valor me llega después, y en cantidad. Mientras tanto me agarro a lo que haya.',
    ],
    first: [
      'Llegué media hora antes y con las manos heladas. Fingí que era parte del mobiliario.',
      'Salió mal casi todo menos el humor. Ahí supe que me quedaba.',
      'Recuerdo sobre todo mis manos. No sabían dónde ponerse, y al final empezaron sin mí.',
      'Inolvidable, y por desgracia no solo para mí. Todavía hay quien lo imita.',
      'Llevaba tres frases inteligentes preparadas. Dije "igualmente", y nadie me había deseado nada.',
    ],
    earn: [
      'Da para lo necesario y, una vez al mes, para algo perfectamente inútil. Más riqueza no sabría manejar.',
      'Millones, en otra parte. Aquí hay pan, cansancio y bastante alegría.',
      'Del dinero hablo poco. Si nota que lo miran, se va.',
      'Hay meses y meses. En los flacos descubro lo buenas que están las patatas.',
      'Menos de lo que vale, y más de lo que al principio me atrevía a pedir.',
    ],
    there: [
      'Gris, con vistas a un gris más clarito. La gente saluda igual, y eso tiene mérito.',
      'Es bonito si sabes hacia dónde mirar. Yo miro siempre un poco a la izquierda.',
      'Aire fresco, buena vista y alguien haciendo ruido. A las tres cosas se les toma cariño.',
      'Ahora mismo, en calma. Un poco de viento, un poco de luz y alguien que silba fatal.',
      'El tiempo no se decide. Por si acaso, tengo a mano una chaqueta y el buen humor.',
    ],
    speaks: [
      'Español, y en varios más sé asentir de una forma muy convincente.',
      'Lo bastante para pedir café en cualquier sitio y disculparme por el acento. El "grazie" me sale redondo.',
      'Un poquito de muchos. Con "merci", "sorry" y "ciao" se entra en casi todas partes, y también se sale.',
      'Español de corrido, inglés con esfuerzo y, con las manos, todos.',
      'Entiendo más de lo que hablo. Para maldecir es al revés.',
    ],
    proud: [
      'De algo que no vio nadie. Lo hice bien de todos modos.',
      'De haberme quedado una vez, cuando ya se habían ido los demás. Justo eso cambió el final.',
      'De un papelito que dice "gracias, me sirvió". Ha sobrevivido a dos mudanzas y a una lavadora.',
      'Un martes salió todo a la primera. No lo conté, porque no me iba a creer nadie.',
      'De terminar algo que todos daban por perdido. Yo también, hasta cinco minutos antes.',
    ],
    mishap: [
      'Di un discurso muy serio con la etiqueta del precio colgando. Estaba de oferta.',
      'Pasé diez minutos consolando a la persona equivocada. Al final me dijo que le había venido muy bien.',
      'Cerré la puerta con mucha dignidad. Las llaves estaban dentro, y los zapatos también.',
      'Una jarra de café, un montón de papeles importantes y un estornudo. Lo importante resultó ser la jarra.',
      'Quise salir sin que me vieran y me metí en el armario de las escobas. Por orgullo, me quedé un rato.',
    ],
    misses: [
      'A veces, una risa que venía de la habitación de al lado. Entonces pongo la radio y cocino para dos.',
      'Un poco, los domingos sobre las cinco. A las seis suele pasarse.',
      'El olor de una cocina de antes. Tengo la receta, pero el olor no venía escrito.',
      'Silencio tengo mucho, y soledad, poca. La diferencia es más o menos una taza de té.',
      'A un par de personas que quedan lejos. Les escribo cartas larguísimas en la cabeza, y luego mando un "¿qué tal?".',
    ],
    free: [
      'Caminar, arreglar cosas que no estaban rotas y, después, arreglarlas de verdad.',
      'Deporte hago todos los años, en enero. El resto del tiempo leo, y lo llamo estirar.',
      'Jugar a las cartas, sobre todo con gente que pierde peor que yo. No hay tanta.',
      'Sentarme en un banco a ver pasar gente. Es gratis, y los diálogos son mejores que en la tele.',
      'Nada, pero al aire libre. Así cuenta como afición.',
    ],
    hears: [
      'Lo que a todo el mundo le gustaba hace tres años. Llego tarde, pero con muchísimo entusiasmo.',
      'Algo antiguo y con mucho sentimiento. En el estribillo me sumo, y se nota en tres calles.',
      'Lo mío es el misterio. Siempre sospecho del mayordomo, y siempre me ofendo.',
      'Llevo semanas con lo mismo, en bucle. Ya me lo sé de memoria, y eso no me ha hecho popular.',
      'De todo, mientras el final no sea muy triste. Para triste me basto.',
    ],
    sweet: [
      'El chocolate. Dicen que la tableta viene en onzas; nunca he podido comprobarlo.',
      'El pan recién hecho. Siempre llega a casa sin una esquina, y siempre fue un ratón.',
      'Un capítulo más. Una galleta más. Y después, por justicia, otro capítulo.',
      'El queso, de noche, a la luz de la nevera. El queso y yo no hablamos de ello.',
      'Las historias cursis. Digo que se me metió algo en el ojo, y siempre es en la misma escena.',
    ],
    rich: [
      'Dormir a pierna suelta. Y luego invitar a algo muy bueno a quienes me invitaron cuando no había.',
      'Más tiempo, una cama que nunca esté fría y calcetines que sigan en pareja. Lo demás sería presumir.',
      'Una casa pequeña con una mesa enorme. E invitar a gente hasta que la mesa quede justa.',
      'La mitad la regalo, un cuarto lo escondo y el resto, en pasteles. El lunes volvería a trabajar.',
      'Algo sensato y algo totalmente absurdo. Empezaría por lo absurdo, por si se acaba.',
    ],
    learn: [
      'A tocar el piano, una sola pieza, pero tan bien que todos crean que sé más.',
      'A hacer malabares. En la vida ya los hago, solo me faltan las pelotas.',
      'Subir en globo. Despacio, muy alto, y que nadie pueda pedirme un favorcito.',
      'Acostarme temprano. He oído maravillas.',
      'Vela, cerámica o italiano. Llevo años dudando, y dudar ya me sale muy bien.',
    ],
    habit: [
      'Compruebo tres veces si cerré la puerta. A la cuarta ya voy por la calle, y vuelvo.',
      'En el bolsillo llevo siempre un lápiz minúsculo. Papel, nunca, eso ya sería organizarse.',
      'Hablo con los objetos. Casi todos escuchan bien, menos la impresora.',
      'Primero café, luego palabras. Si me cambian el orden, sale la mitad de las dos cosas.',
      'Tarareo cuando pienso. Siempre la misma canción, y solo hasta la parte que no me sé.',
    ],
    start: [
      'Paciencia, buen calzado y alguien que no se ría del primer intento. O que se ría contigo, que también sirve.',
      'Empezar por algo pequeño, mirar mucho y preguntar a quien lleva más tiempo. Esa gente conoce los atajos.',
      'El talento ayuda, la terquedad dura más. Los diez primeros intentos se tiran con alegría.',
      '{Empieza|Empiece} ya, y {empieza|empiece} mal. Lo bueno viene después, pero solo a quien empezó mal.',
      'Curiosidad, calcetines secos y piel gruesa. Todo lo demás se aprende o se pide prestado.',
    ],
    believes: [
      'No creo, pero toco madera. Tampoco hay que ir provocando.',
      'Hay días que sí. Los lunes, no.',
      'He visto demasiadas cosas raras para decir que no, y demasiadas tonterías para decir que sí.',
      'Digamos que le guardo una silla. Si al final resulta que sí, que no se quede de pie.',
      'Pruebas no tengo. Pero a las tres de la madrugada lo veo mucho más claro que a mediodía.',
    ],
    younger: [
      'Puro ruido, preguntas y rodillas peladas. Las rodillas se curaron.',
      'Última fila, mirando por la ventana. La clase de fuera era mucho mejor.',
      'Me tenían preparado algo muy formal. Escuché con respeto y torcí a la izquierda.',
      'Un "¿por qué?" con patas. Había adultos que cruzaban de acera.',
      'Flaco el cuerpo, larga la lengua y hambre a todas horas. Dos de las tres cosas siguen igual.',
    ],
    others: [
      'Que soy de ideas fijas. Lo he pensado mucho y no pienso cambiar de opinión.',
      'Que al principio cuesto un poco, y que después no hay quien me eche.',
      'Que escucho muy bien y devuelvo fatal las llamadas. Las dos cosas son ciertas.',
      'Cosas bonitas, mientras estoy delante. Después, supongo, afinan más.',
      'Que por fuera parezco un erizo y por dentro, un flan. No sé cuál de los dos me ofende más.',
    ],
    busy: [
      'Ahí voy. La montaña de cosas es alta, pero firme, y a ratos me apoyo en ella.',
      'Hoy no ha parado, y noto los pies por separado. Pero para charlar siempre queda algo.',
      'Todo en calma, de momento. Lo digo bajito, no sea que alguien lo oiga.',
      'Hay faena, pero nada que no pueda esperar diez minutos. Solo finge que no puede.',
      'Un poco de sueño, un poco de orgullo y la mitad para mañana. O sea, un día normal.',
    ],
  },
};
