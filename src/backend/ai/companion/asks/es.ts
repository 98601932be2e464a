/*
 * Holds the Spanish small-talk answers for a set of characters as one constant table, with no
 * logic and no runtime imports, since both imports are type-only and vanish when compiled. A
 * lookup goes by topic key, such as meal or fear, along one of two branches. Under people, a
 * character's name and then the topic give a single string written in that character's voice.
 * Under anybody, the topic alone gives an array of interchangeable lines that name no character.
 * Both branches use the same topic keys, so a topic that has a personal answer also has general
 * ones.
 */
import type { Asks } from '../asks';
import type { people } from '../people/es';

/**
 * Personal strings hold two parts around one " → ": a short answer, then a continuation that leans
 * on it. In Valentina's regret, "Eran ocho barras" makes sense only after the chocolate before the
 * arrow, so keep the order and a single arrow when editing. The anybody lines have no arrow and
 * stand alone, five per topic. One start line carries {Empieza|Empiece} and {empieza|empiece},
 * informal form first and formal second; keep that order in both pairs so the sentence agrees with
 * itself. The annotation checks the table against the type of people without loading that module.
 */
export const asks: Asks<typeof people> = {
  people: {
    'Lucía Ferrer': {
      meal: 'Espinacas con garbanzos, en el patio, con la bata puesta. Ahora tengo un verde más, y este no lo mezclé yo. → Las hace mi madre con comino y pan frito, y la cazuela lleva mi nombre en esparadrapo. La mancha cayó en el bolsillo y parece un olivar.',
      rising:
        'A las siete, con la primera luz, que es la que no engaña. Duermo bien, salvo cuando sueño que barnizo a mi gato. → El bar de la esquina abre a esa hora para el panadero y para mí. En el sueño, Barniz queda brillantísimo y muy enfadado.',
      likes:
        'Cuando pasas el algodón y aparece un color que nadie veía desde hace doscientos años. Se me olvida hasta respirar. → La última vez fue un rosa, en la oreja de un ángel. Llamé a Inés, y estuvimos las dos mirando una oreja hasta la hora de comer.',
      hardest:
        'No arreglar de más. La mano quiere seguir, y hay que decirle que se siente. → Mi maestra ponía una silla al lado del caballete solo para eso. Yo dejo el pincel en la ventana, y para cogerlo tengo que levantarme y pensármelo.',
      began:
        'Dieciséis años. Estudié en la facultad, pero aprendí con doña Amparo, que me tuvo un año entero solo mirando. → Llevaba una bata remendada con hilo dorado y no decía una palabra de más. El primer pincel me lo dio sin pelos, por si acaso.',
      soon: 'A Cádiz, a ver a mi hermano y a no tocar nada antiguo. Bueno, a él, que ya va para los cincuenta. → Vamos a la Caleta con una tortilla, y él se queja de la espalda como un retablo. Rocío me entierra los pies en la arena, y así no enderezo nada.',
      feast:
        'En la Feria, hasta que se apagaron los farolillos. Mi cumpleaños es más tranquilo: tarta, amigas y un museo por la mañana, cuando no hay nadie. → Volví descalza por el puente, y Andrés me llevaba los zapatos como si fueran reliquias. En el museo, el vigilante ya me guarda el banco.',
      big: 'Cuarenta metros de taller, con techos altos y doscientos años de humedad. El alquiler sale más barato que las goteras. → Tengo siete cubos, y sé qué gotera es por la nota que da. El casero lo llama encanto histórico.',
      many: 'Seis cuadros ahora mismo, en fila contra la pared, como en la consulta del médico. Cafés, tres, y el último me lo discuto. → El más grave es una marina con un desgarrón, y el más quejica, un bodegón. La mitad del tercer café se la bebe Inés, por mi bien.',
      team: 'Estoy con Inés, que sabe de química y me frena. Los dueños de los cuadros llaman mucho, como si los tuviera en el hospital. → Inés probó en una esquinita un disolvente que yo juraba inocente, y se llevó el rojo. Y al teléfono ya contesto: "Ha pasado buena noche".',
      regret:
        'De haber tirado un bastidor viejo que llevaba un nombre detrás. Lo demás lo volvería a hacer, con más ventilación. → Con aquel nombre habría sabido quién pintó el cuadro, y sigue siendo anónimo. Desde entonces guardo hasta los clavos, en cajitas con fecha.',
      fear: 'A las velas cerca de un lienzo. Y una vez, subida a un andamio en una iglesia, miré abajo. No lo recomiendo. → Eran catorce metros, y bajé sentada, peldaño a peldaño, con el cura animándome. El cuadro de la vela se salvó, pero un angelito tiene un rizo más tostado.',
      first:
        'Me dieron un marco sin valor y me temblaba el pincel como si fuera un Velázquez. Lo tengo colgado en la cocina. → Tardé dos meses en un marco de dos palmos. Dentro he puesto la lista de la compra, y nunca ha lucido tanto.',
      earn: 'Se vive, sin mármoles. Los museos pagan tarde y las abuelas pagan en el acto, con billetes y magdalenas. → Una señora de Utrera me pagó media Inmaculada en pestiños. En el banco no los cogían, así que los ingresamos Inés y yo.',
      there:
        'Calor de persiana bajada y olor a azahar. En la calle la gente habla de balcón a balcón, así que me entero de todo. → Hoy la del segundo le ha contado a la del tercero que se casa su hijo. Yo, con el pincel en alto, me he enterado hasta del menú.',
      speaks:
        'Español con poca ese, e italiano de un año en Florencia. "Piano piano" es lo que más digo, sobre todo a los clientes. → En Florencia vivía encima de una heladería, y aprendí antes los sabores que los verbos. Mi primer cliente allí fue un cartel de pistacho.',
      proud:
        'De una Virgen de pueblo que llegó en tres trozos. La devolví entera, y el pueblo salió a esperarla con banda de música. → Una gotera había tirado el techo de la capilla encima. Tardé siete meses, y el alcalde lloró más que los niños.',
      mishap:
        'Mojé el pincel en el café y me bebí el agua de los pinceles. Varias veces. Ahora las tazas son rojas. → Era agua de acuarela, por suerte, y sabía a tiza. Inés les ha pintado a las tazas una calavera, por si el rojo no bastaba.',
      misses:
        'A doña Amparo, que me quitaba el pincel de la mano sin decir nada. A veces lo suelto yo sola, por si acaso. → Olía a trementina y a caramelos de anís. Tengo su lupa, con una huella suya en el mango que no limpio.',
      free: 'Hago cerámica, torcida y feliz, porque nadie me la va a restaurar. Y paseo por Triana sin mirar el reloj. → Mi mejor pieza es un cuenco que no se sostiene en ningún sitio. En Triana acabo siempre en el mismo banco, viendo cambiar de color el río.',
      hears:
        'Una novela sobre un falsificador, y voy a favor del falsificador. De fondo, la radio clásica y el afilador que pasa por la calle. → Va por su tercer Goya, y no sospecha ni su mujer. El afilador pasa los martes, y le bajo las espátulas.',
      sweet:
        'Las torrijas, en Semana Santa y fuera de ella. Y los botes de pigmento antiguos, que compro y luego le escondo a Andrés. → Las de mi madre llevan miel y vino dulce, y las cuento antes de que él llegue. El último bote es un rojo de cochinilla, y vive con los adornos de Navidad.',
      rich: 'Compraría el edificio del taller antes de que lo hagan hotel. Y un aire acondicionado que no haga ruido de avión. → Ya vino un señor con corbata a medir la escalera. La vecina del primero le dijo que aquí se oían cadenas, y no ha vuelto.',
      learn:
        'A soplar vidrio. Llevo la vida entera con cosas que no deben moverse, y quiero una que se mueva todo el rato. → En Murano vi a un vidriero girar una gota naranja y sacar de ella un caballo. Aplaudí con tantas ganas que le salió una pata torcida.',
      habit:
        'Enderezo cuadros en casas ajenas, en bares y en el dentista. En el bolso llevo siempre una lupa y un bastoncillo. → En el dentista me dieron las gracias y me cobraron igual. El bastoncillo salvó una boda: había una gota de café en el velo.',
      start:
        'Mucha paciencia y algo de química. Empieza por una silla vieja de tu casa, que a ella no le importa. → Lija siempre a favor de la veta, y para un poco antes de lo que te pida el cuerpo. Si te engancha, en Sevilla se estudia en la universidad.',
      believes:
        'Entre tantos santos, una acaba dando los buenos días al entrar. Contestar no contestan, pero los días que no saludo, gotea el techo. → La última vez que se me olvidó fue un lunes, y cayó justo en mi bocadillo. Al de la nariz le digo "buenas", que ya tenemos confianza.',
      younger:
        'Callada y con los dedos siempre manchados. Mi madre me veía de farmacéutica, y mira, disolventes no me faltan. → En los recreos limpiaba los pupitres para ver qué había escrito debajo. Salió un "Te quiero, Manolo", del año sesenta.',
      others:
        'Que llego tarde a los chistes y pronto a las goteras. Andrés dice que miro a la gente como si fuera a quitarle el barniz. → El último lo entendí en el ascensor, dos días después, y me reí sola hasta el cuarto. Y a él le noté un disgusto por cómo cerraba una caja de clavos.',
      busy: 'Tengo una entrega para una iglesia y el cura pasa cada tarde "por casualidad". Pero el barniz está secando, así que puedo sentarme. → Es una Anunciación, y él dice que el ángel se parece a su hermano. Ayer trajo roscos, para disimular.',
    },
    'Ximena Quispe': {
      meal: 'Un caldo de gallina del mercado, a la salida del programa. Con eso una perdona hasta los comerciales. → Doña Julia me lo sirve con doble papa y sin preguntarme nada. Con su limón y su ajicito, vuelve el alma al cuerpo.',
      rising:
        'Me acuesto cuando cantan los gallos y me levanto con el almuerzo. Duermo con antifaz, tapones y una vecina que practica trompeta. → Ensaya siempre la misma marcha y falla en la misma nota. El día que la acertó, me desperté del susto.',
      likes:
        'Ese segundo en que alguien deja de contar lo que tenía preparado y cuenta lo de verdad. Se me eriza la piel. → Se nota en el aire: se les cae esa voz de oficina que todos ponemos por teléfono. Una señora se rio de golpe y dijo: "Ay, esa sí soy yo".',
      hardest:
        'Colgar. Se acaba la hora, la persona sigue con su pena en la mano, y yo tengo que poner la publicidad de colchones. → Por eso don Eusebio apunta los números, y al salir los llamo yo, ya sin micrófono. La musiquita del colchón me la sé entera y no se la perdono.',
      began:
        'Nueve años. Estudié periodismo para escribir, pero un día me pusieron un micrófono delante y ya no hubo quién me lo quitara. → Fue en una huelga de transportistas: el reportero se mareó y me pasó el aparato. Estuve una hora hablando con un señor y con su burro.',
      soon: 'Me voy al pueblo de mi abuela, a dormir de noche, como la gente. Y a grabar a las ranas, que ahí son de primera. → Las ranas empiezan a las siete, en una poza detrás de la escuela. Hay una que desafina, y es la que más cartas recibe.',
      feast:
        'En la fiesta de la Virgen del Carmen, en Paucartambo, tres días bailando. Mi cumpleaños lo celebran los oyentes al aire, y yo lloro. → Bailé con máscara, en la comparsa de mi tía, y no me reconoció ni mi mamá. Y en mi último cumpleaños me cantó el serenazgo, desde la patrulla, con sirena.',
      big: 'La cabina mide dos por tres, tiene cuarenta años y una alfombra que es mayor. La señal, en cambio, llega hasta la selva. → La alfombra fue roja, dicen los antiguos. El que me oye más lejos es un balsero de Madre de Dios, que cuelga la radio de una rama.',
      many: 'Unas veinte llamadas por noche, cuatro mates y un solo pañuelo. El pañuelo es el que más trabaja. → El cuarto mate siempre se enfría, porque a esa hora entran las llamadas largas. El pañuelo tiene una flor bordada, y lo lavo cada mañana con mucho respeto.',
      team: 'Somos dos: yo hablo y don Eusebio maneja los botones. En nueve años me ha dicho unas cuarenta palabras, todas necesarias. → La última fue "ahora", y tenía razón. Cuando una llamada le llega, baja un poquito la luz de la consola, y yo ya sé.',
      regret:
        'Una vez corté una llamada por la hora, y el señor no volvió a llamar. Desde entonces la hora espera. Lo demás, igualito. → Me estaba contando de una carta que nunca mandó. Todas las noches digo al aire que la línea sigue abierta, por si me escucha.',
      fear: 'A quedarme sin voz. Tuve una semana de afonía y andaba con una pizarrita, como una profesora triste. → Puse canciones toda la semana, y los oyentes llamaban a adivinar qué quería decir yo. Me curó mi abuela, con miel, eucalipto y prohibición de reírme.',
      first:
        'Saludé diciendo "buenos días" a la medianoche y me corrigió un taxista, en directo. Sigue llamando, ya lo invité a mi casa. → Se llama Wilber y maneja un Tico verde. A la cena llegó con un reloj de pared, de regalo, por si las dudas.',
      earn: 'Alcanza para vivir y no para presumir. A veces me pagan en choclos, y el choclo nunca llega con atraso. → El récord son dos sacos, de un oyente de Urubamba que se reconcilió con una canción de las mías. Comimos humitas dos semanas, hasta don Eusebio.',
      there:
        'Frío de dos chompas y un cielo lleno. La gente a esta hora habla bajito, hasta los perros parece que piden permiso. → Recién pasó la señora del emoliente con su carretilla, y me dejó un vaso en la puerta. Sobre el cerro hay tantas estrellas que parece que se les cayó la caja.',
      speaks:
        'Castellano y quechua, y un inglés de turista perdido. "Tupananchiskama" es mi despedida: hasta que nos volvamos a encontrar. → Me la enseñó mi abuela en el paradero, para que nunca dijera adiós. En inglés mandé una vez a unos turistas a la calle del gato, y todavía la buscan.',
      proud:
        'Dos hermanos que no se hablaban hace veinte años llamaron la misma noche. Los junté en la línea y me callé. → Se oyó una silla, y uno preguntó por el perro que tenían de chicos. A la semana me mandaron una foto, con tres platos en la mesa.',
      mishap:
        'Me quedé encerrada en el baño con una canción de tres minutos sonando. La repetí… bueno, la repitió don Eusebio, once veces. → El picaporte se me quedó en la mano. Un oyente llamó para felicitarnos por el especial, y otro pidió que no parara.',
      misses:
        'El sol de la mañana, que casi no lo trato. Y a mi papá, que silbaba al llegar, siempre dos notas. → Ese silbido lo tengo grabado y lo pongo bajito entre llamada y llamada. Mi abuela lo oye y apaga la cocina, como si él estuviera por entrar.',
      free: 'Tejo, camino hasta Sacsayhuamán y juego vóley con mis primas. Pierdo, pero narro el partido mientras tanto. → La última vez narré mi propia caída, con repetición incluida. Mi prima Yeni saca como si le debieran plata.',
      hears:
        'Estoy con un libro de cuentos de Ribeyro y con una novela turca que le cuento por capítulos a don Eusebio. Él finge que no le interesa. → En la novela ya volvió el hermano malo, con bigote. Anoche me salté un capítulo, y don Eusebio puso dos veces la misma canción, de pura protesta.',
      sweet:
        'Los picarones con harta miel. Y oír conversaciones en el bus, me paso de paradero con tal de saber el final. → Una vez terminé en San Jerónimo por saber si ella le contestaba el mensaje. Le contestó, y la señora de al lado y yo nos abrazamos.',
      rich: 'Compraría una antena enorme y le pondría radio a cada comunidad de la altura. Y un sillón, que el mío me está demandando. → Hay un caserío arriba de Ocongate donde me oyen solo si alguien sostiene el alambre. Se turnan, por orden de edad.',
      learn:
        'A tocar el charango. Tengo uno colgado hace años y ya me mira con resentimiento. → Era de mi tío, que tocaba en los velorios y hacía reír a la viuda. Me sé un acorde y medio, y el medio es el bonito.',
      habit:
        'Le pongo titular a todo: "Mujer pierde llaves, sospechan del gato". Y en la cartera nunca falta la grabadora, ni las pastillas de eucalipto. → El de hoy es "Locutora busca medias, aparece una". Y en la grabadora tengo la risa de Rodrigo, un gallo y once minutos de lluvia.',
      start:
        'Orejas, más que voz. Graba a tu abuela contando algo, escúchalo entero, y vas a saber si esto es lo tuyo. → Pregúntale por una calle, no por toda su vida; lo demás sale solo. La mía empezó hablando de un horno, y terminamos en su primer novio.',
      believes:
        'Le convido su gotita a la Pachamama antes de brindar. A las tres de la mañana aquí cree hasta el técnico. → El día que brindamos sin convidarle, se colgó la consola. Ahora la gotita la echa don Eusebio, en una maceta, muy serio.',
      younger:
        'Habladora hasta dormida. En la escuela me castigaban mandándome al patio, y allí ya tenía público. Mi mamá me quería contadora. → Narraba los partidos de trompo subida en un balde. Mi mamá todavía me pregunta por mis cuentas, y yo le pongo una canción.',
      others:
        'Mi abuela dice que salí con la boca abierta. Rodrigo dice que cuento los sueños con comerciales incluidos. → Anoche soñé que vendían una cebra en cuotas, y di hasta el teléfono de la tienda. Él lo apuntó, por si era oferta.',
      busy: 'Las líneas están llenas y tengo los ojos como dos pasitas. Pero la canción que viene es larga, así que cuéntame con calma. → Es un huayno de nueve minutos, con arpa, de los que no tienen apuro. Don Eusebio ya me hizo la seña de que él cuida las luces.',
    },
    'Pilar Echeverría': {
      meal: 'Un puchero con todo lo que andaba suelto en la huerta. El zapallo se entregó sin resistencia. → Llevó también choclo, batata y una gallina jubilada. El caldo quedó para la noche, con fideos finitos.',
      rising:
        'A las cinco y media, antes que el calor y que las opiniones. Duermo como la viña en julio: profundo y sin hojas. → A esa hora solo opina el gallo, y lo tengo advertido. Ceno sopa temprano, y a las diez ya no me encuentra ni la radio.',
      likes:
        'El primer brote. Todos los años creo que esta vez no viene, y todos los años me calla la boca. → Sale en septiembre, como una lana rosada, más chico que una uña. Ramón se saca la gorra, y yo hago que me entró tierra en el ojo.',
      hardest:
        'Mirar el cielo cuando viene piedra. Diez minutos, y se te va un año. Después hay que hacer la comida igual. → La última vez fue un domingo, con la mesa puesta para nueve. Volvimos empapados, contamos lo que quedaba, y los tallarines salieron pasados.',
      began:
        'Empecé a los cincuenta, cuando otras se compran una reposera. Me enseñó un vecino viejo, que hablaba más con las plantas que conmigo. → Se llamaba don Fermín, y a las cepas les decía "m\'hija". A mí me dijo "bien" una sola vez, el cuarto año, y de espaldas.',
      soon: 'Si no sopla el zonda, a podar. Si sopla, a la cama con un libro, que discutir con el viento ensucia. → Baja caliente de la montaña y deja tierra hasta en la azucarera. La última vez leí tres días seguidos, y el techo del gallinero apareció en lo de Nelly.',
      feast:
        'En la Vendimia bailé hasta que se cansó la orquesta. Para mi cumpleaños hago asado y no acepto regalos que necesiten enchufe. → El del bandoneón pidió agua, y le llevé vino. El mejor regalo fue una pala, con moño, y no hay joya que le gane.',
      big: 'La viña tiene cuatro hectáreas, y cada una mide el doble en tiempo de cosecha. El tractor es del sesenta y ocho y arranca si lo tratás de usted. → Es naranja y se llama don Atilio. Con un "por favor" arranca a la segunda, y con un insulto, el jueves.',
      many: 'Unas nueve mil plantas, tres gatos que niego y un solo par de botas buenas. Botellas por año, las que el granizo permita. → Los gatos se llaman Uno, Otro y Ese No. Las botas eran de mi marido, van con dos pares de medias y ya están en la cuarta suela.',
      team: 'Está Ramón, que lleva veinte años diciendo "vamos viendo". En la cosecha somos quince, y al mediodía parecemos una boda. → Una vez dijo "ya está", y paramos todos a ver si se sentía bien. En la cosecha cocino yo, en una olla donde entra mi nieta sentada.',
      regret:
        'De haber pedido permiso tanto tiempo. La viña la habría plantado a los treinta, aunque a los treinta yo no sabía esperar. → A los treinta pedía permiso hasta para cortarme el pelo. El día que firmé por la tierra fui sola, con zapatos rojos.',
      fear: 'A la helada de octubre. A una víbora también, pero con la víbora se puede razonar desde lejos. → Con dos grados bajo cero, el brote amanece negro, como quemado. La víbora vive detrás de la leñera, y respetamos los horarios.',
      first:
        'El primer día hice cuarenta pozos y me quedé dormida en el cuarenta y uno. Me despertó un perro, y me lo quedé. → Le puse Pozo, y me acompañó catorce años. Malbec es nieto suyo, y heredó el oficio de despertarme.',
      earn: 'El vino da para vivir y para hacer más vino. Los años malos vendo dulce de membrillo, que nunca me dejó a pie. → La receta es de mi nonna: fruta, azúcar y una tarde entera de cuchara de madera. El peor año vendí doscientos panes, y alcanzó para el gasoil.',
      there:
        'Seco, con un sol que no pide disculpas y nieve allá arriba, mirando. La gente duerme la siesta, así que hay una paz bárbara. → Llueve tan poco que, cuando llueve, salimos a mirar. La nieve baja por las acequias, y con eso tomamos la viña y yo.',
      speaks:
        'Castellano, y un poco de piamontés de mi nonna, casi todo para retar. "Pian pianin" decía: despacito. → Vino de Asti con seis años y una olla, la misma que uso para el dulce. A los gatos les hablaba solo en piamontés, y le obedecían.',
      proud:
        'Un año me compró seis botellas el mismo que me había dicho "señora, a su edad". Le cobré el precio completo. → Pidió rebaja, y le dije que a mi edad ya no oigo bien. Vuelve todos los julios, y ahora me dice "doña Pilar" y se limpia los zapatos.',
      mishap:
        'Etiqueté trescientas botellas al revés. Las vendí diciendo que había que servirlas para poder leerlas. → Se había dado vuelta el rollo, y yo estaba sin los anteojos. Un restaurante me pidió cien más, con la condición de que vinieran igual de mal.',
      misses:
        'A mi marido a la hora del tango, porque la escoba no sabe llevar. Y a los chicos, los domingos, cuando sobra pan. → Osvaldo marcaba el giro con un dedo, apenas, en la espalda. Los domingos pongo tres platos de más, y siempre cae alguien.',
      free: 'Cuido rosas, hago conservas y juego al truco los jueves. Miento muy bien con cara de abuela. → El último lo gané con un cuatro y una ceja levantada. Las rosas van en la punta de las hileras, porque se enferman antes que la vid y avisan.',
      hears:
        'Un programa de tango los sábados y una novela policial que me prestó la farmacéutica. Creo que fue el cura, en el libro, digo. → Falta un candelabro, y él llega siempre con los zapatos embarrados. La farmacéutica me sacó la última hoja, para que no espíe.',
      sweet:
        'El dulce de leche a cucharadas, parada, con la alacena abierta. Si no te sentás, no cuenta. → El frasco está detrás de la yerba, y mi nieta ya lo descubrió. Tenemos un pacto: dos cucharadas cada una, y silencio.',
      rich: 'Malla antigranizo para mí y para todos los vecinos. Y con el vuelto, un pasaje en barco, de los lentos. → La malla cuesta más que el tractor, así que por ahora vamos hilera por hilera. El barco iría a Génova, que de ahí salió mi nonna con su olla.',
      learn:
        'A nadar. Vivo entre acequias y nunca pasé de las rodillas. → Tengo el traje de baño comprado, azul, con la etiqueta puesta. Mi nieta se ofreció de maestra, y cobra en dulce de leche.',
      habit:
        'Toco la tierra antes de hablar con nadie. Y la tijera de podar va siempre en el bolsillo, hasta en misa, que nunca se sabe. → Si está suelta, se trabaja; si se pega a los dedos, se toma mate. Un domingo el cura me pidió la tijera, por un hilo de la sotana.',
      start:
        'Tierra, espalda y diez años. Si no los tenés, empezá con una parra en el patio, que da sombra mientras aprendés. → La parra se planta en invierno, a pleno sol, y al tercer año ya convida racimos. Debajo de la mía comen doce, y uno siempre se lleva un golpe en la cabeza.',
      believes:
        'Hago una cruz de sal cuando viene tormenta. A veces sirve, y cuando no sirve, ya tengo la sal para el asado. → La aprendí de mi nonna, que además le hablaba a la nube. Ramón no cree en nada, pero es el que me alcanza el salero.',
      younger:
        'Flaca, contestadora y trepada a los árboles. Me querían maestra, y lo fui, treinta años. Por eso las plantas están en fila. → Daba cuarto grado, y todavía pasa algún grandote en camión y me grita "¡señorita!". De una higuera me caí a los ocho, y pedí la merienda desde el suelo.',
      others:
        'Que soy brava. Mi amiga Nelly dice que soy como mi primer vino, pero con mejor final. → Me conoce desde los siete años, cuando le devolví una muñeca con la crítica incluida. Es la única que me corrige la sal, y lo hace desde la puerta.',
      busy: 'En el campo siempre hay algo, y la cintura ya me pasó el informe. Pero la pava está al fuego, así que hay un rato. → El informe dice que afloje con los baldes, y lo firmó el doctor. Hay pan, hay dulce, y las plantas saben crecer solas un rato.',
    },
    'Mateo Villalba': {
      meal: 'Unos huevitos con frijoles, parado junto al comal. El taquero come lo que sea menos tacos, mi rey, es ley. → Los frijoles son de olla, con epazote, y me los manda mi mamá. Un día me vieron morder un taco, y Beto preguntó si me sentía mal.',
      rising:
        'A las cinco, al mercado, antes de que se lleven el chile bueno. Me acuesto a las doce oliendo a cebolla, y así me quieren. → El bueno vuela a las seis, y hay una señora de bastón que siempre me gana. Lo de la cebolla se quita con limón y sal, pero Itzel dice que así me encuentra a oscuras.',
      likes:
        'La primera mordida del cliente, cuando cierra los ojos. Ahí no hay balance que valga, puro saldo a favor. → Los cuento: si pasan de tres segundos, les pongo rábano extra. El récord es de un cartero, con once.',
      hardest:
        'Estar de pie diez horas con el calor del comal. Y el que pide "sin nada" y luego dice que no sabe a nada. → Uso zapatos de enfermero, y al llegar meto los pies en agua con sal. A los de "sin nada" les arrimo la salsa, calladito, y solos caen.',
      began:
        'Siete años ya. Guardé la calculadora un viernes y el lunes traía mandil. La mano me la hizo mi abuela, a puro regaño. → El mandil era de ella, con florecitas, y me quedaba de babero. Decía que yo movía la cuchara como si firmara cheques.',
      soon: 'Hay partido, así que cierro temprano y sufro en familia. Luego me llevo a Itzel a Puerto Escondido, a comer lo que cocine otro. → Pido pescado a las brasas y critico la salsa bajito. Itzel me esconde el salero, porque dice que vamos de vacaciones, no de auditoría.',
      feast:
        'En la Guelaguetza, hasta que salió el sol y me encontró bailando con una piña. En mi cumpleaños yo pongo los tacos, ni modo. → Era de las muchachas de Flor de Piña, y todavía debo devolverla. En mi último cumpleaños serví doscientos, y la velita la soplé en uno de frijol.',
      big: 'La camioneta es modelo 84, mide cinco metros y corre lo que corre una abuelita con prisa. Me costó todo mi aguinaldo, y bien gastado. → Antes era de un florista, y los primeros meses todo sabía tantito a nardo. En las subidas Beto se baja, y llega antes.',
      many: 'Como trescientos tacos en un día bueno. Cafecitos, cuatro, y apodos, uno por cliente, que esos no pagan impuestos. → El récord fue un doce de diciembre: quinientos veinte, y se acabaron hasta las servilletas. El apodo más pedido es "Licenciado", y ese no lo doy.',
      team: 'Ando con mi sobrino Beto, que cobra y coquetea con el cambio. La clientela es de lujo: hasta los serios acaban chupándose los dedos. → Tiene diecinueve años y le dice "guapa" hasta a la señora del gas. Un notario muy tieso se chupó el pulgar, y pidió que constara en actas.',
      regret:
        'De tanto tiempo con corbata, jefe. Aunque gracias a eso no me transa nadie con el limón. El resto, igualito, con más salsa. → Fueron once años y catorce corbatas. Con una amarro la lona y con otra cuelgo el cucharón, así que por fin trabajan.',
      fear: 'A que se me queme el mole, neta. Y una vez se le fueron los frenos a la camioneta, bajando. Recé con todo y receta. → Nos paró un montón de arena, afuera de una obra, y los albañiles traían hambre. Vendí cuarenta ahí mismo, y con eso pagué los frenos.',
      first:
        'Vendí nueve tacos, y ocho fueron para mi familia. El noveno lo pidió un policía, y yo ya estaba sacando los permisos. → Le enseñé los papeles, y me dijo: "Guarde eso, que se enfría". Sigue viniendo cada semana, y le digo el Padrino.',
      earn: 'Sale para vivir, para la renta y para invitar uno que otro. De contador ganaba más y me reía menos, ahí está el balance. → En el despacho me reía los viernes, de cinco a cinco y cuarto. Septiembre está flaco, pero en diciembre me repongo con todo y ponche.',
      there:
        'Un solecito sabroso, olor a chocolate del molino y una banda ensayando a la vuelta. La gente, a todo dar, y con hambre, que es mejor. → La banda es para una boda, y el de la tuba ya lleva tres tacos. Del molino me mandaron una probadita, todavía tibia.',
      speaks:
        'Español, tantito zapoteco de mi abuela y el inglés del "no spicy". Ese siempre es mentira, ellos solitos piden más. → Mi abuela me regañaba en zapoteco, así que lo que mejor me sé son los regaños. Un gringo de esos terminó abrazado al molcajete, pidiendo la receta.',
      proud:
        'Un señor que no comía desde que enviudó se echó tres de mole. Volvió al otro día, con sus hijos. → Dijo: "Así lo hacía ella, pero con más comino". Le puse más comino, y esa vez nadie le echó la culpa a la cebolla.',
      mishap:
        'Le eché azúcar a la salsa macha en vez de sal. Le puse "edición especial" y se acabó antes de las dos. → Un señor volvió el martes por otro frasco, y tuve que equivocarme a propósito. Beto le subió cinco pesos, por exclusiva.',
      misses:
        'A mi abuela, cuando sale bueno el mole y no hay quien me diga que le falta. Le sirvo su platito, y ya. → Se llamaba Tomasa, y movía la olla siempre para el mismo lado. El platito va junto a la ventana, y hay un gorrión que llega muy puntual.',
      free: 'Echo la cascarita los lunes y veo películas con Itzel. Bueno, ella las ve, yo duermo con mucha atención. → Itzel me cuenta el final en el desayuno, y a veces me lo cambia. Según ella, el Titanic llegó bien.',
      hears:
        'Ando con una serie de narcos cocineros, malísima, no me pierdo ni una. Y en la camioneta, Los Ángeles Azules, que hasta la salsa se mueve. → En el último capítulo escondieron el dinero en un pozole, y nadie se quejó del sabor. Con la cumbia, la fila baila sin perder su lugar.',
      sweet:
        'Los tamales de otro puesto. Voy de gorra y lentes, para que la competencia no se crea. → Son los de rajas, de doña Cata, y desde lejos me grita: "¡Pásele, taquero!". Ella también me compra a mí, con el rebozo hasta los ojos.',
      rich: 'Una casa para mi jefa, con cocina grande, y un mes de tacos gratis para toda la colonia. Luego, otra camioneta, igual de amarilla. → Mi jefa ya escogió los azulejos y la ventana desde donde va a criticar. La otra camioneta la manejaría Beto, con casco él y con casco todos.',
      learn:
        'A hacer sushi, compadre. Imagínate uno de mole. Ya sé que no se debe, por eso quiero. → Ya compré el tapetito de bambú, y mi primer rollo salió con forma de tamal. Itzel masticó mucho rato y pidió una quesadilla.',
      habit:
        'Cuento los escalones, los coches y los limones, se me quedó de contador. Y no salgo sin mi paliacate de la suerte. → Mi casa tiene diecisiete escalones, y si me salen dieciocho es que vengo desvelado. El paliacate es rojo, fue de mi abuelo, y ya sobrevivió a dos licuadoras.',
      start:
        'Madrugar, aguantar el calor y querer a la gente, aunque pida cátsup. Hazle tacos a tu familia un mes. Si siguen viniendo, ya la hiciste. → La cátsup la doy en un platito aparte, para que lo piensen. Mi familia aguantó muy bien, menos un cuñado, que engordó y me echa la culpa.',
      believes:
        'Le prendo su veladora a San Pascual, el de los cocineros. El día que se me olvidó, se voló la lona. → La encontramos en el techo de una papelería, muy a gusto. Ahora prendo dos: una por el mole y otra por el viento.',
      younger:
        'Gordito, sonriente y vendiendo dulces en el recreo, con recibo. En mi casa querían un licenciado, y lo tuvieron un rato. → Eran tamarindos de a peso, y el recibo llevaba folio. El director me cerró el negocio en tercero, pero antes me compró dos.',
      others:
        'Que hablo más que una licuadora. Itzel dice que quiero darle de comer hasta a la gente que me cae mal, y es cierto. → Al casero que me subió la renta le llevé un kilo de carnitas, y me la bajó tantito. Para mis anécdotas, ella me puso un reloj de arena, y ya aprendí a voltearlo.',
      busy: 'Hay fila hasta la esquina y traigo los pies como tamales. Pero tú pásale por este lado, que para platicar siempre hay banquito. → El banquito era de mi abuela, y ha aguantado hasta notarios. Beto ya agarró la espátula, así que tenemos diez minutos de paz.',
    },
    'Iker Salazar': {
      meal: 'Pan, queso de Arzúa y una manzana. Sobre el capó, con vistas. El restaurante más caro de la costa no las tiene. → Hoy había delfines. Eso decía un señor. Le di media manzana por la información.',
      rising:
        'Antes del sol. No por virtud, por la foto. Duermo bien si llueve, y aquí llueve. → El café queda hecho por la noche, en el termo. Si llueve fuerte, la chapa suena a aplausos, y me doy la vuelta.',
      likes:
        'El minuto en que se enciende el faro y todavía queda día. Los dos a la vez. Dura poco. → Unos ocho minutos, en septiembre. El cielo azul, la lámpara amarilla, y yo con un solo disparo.',
      hardest:
        'Esperar cinco horas y que no pase nada. Y volver al día siguiente, con el mismo bocadillo. → Era de tortilla, y el segundo día sabía a cuero. A la décima hora salió una barca. Una. Ahí estaba la foto.',
      began:
        'Llevo ocho en esto. Antes hacía fotos de fiestas. Un día salió mejor el faro del fondo que los invitados. → Era una comunión, en Ribadeo. El niño salió movido, con una croqueta. La madre compró la del faro.',
      soon: 'Camariñas, si aguanta la furgoneta. Si no aguanta, donde se pare. → Hay allí un cementerio de marinos ingleses que mira al mar. La furgoneta hace un ruido nuevo, y he subido la radio.',
      feast:
        'San Juan, en la playa, con hoguera. Salté una vez. Mi cumpleaños lo paso en carretera, con una vela en una sardina. → Yo caí bien. La mochila, no, y dentro iba la cena. Olió a chorizo hasta Finisterre.',
      big: 'La furgoneta: cinco metros, veintidós años, cuatrocientos mil kilómetros. Cuesta arriba se pueden contar las vacas. → En la última cuesta conté catorce. Una me adelantó.',
      many: 'Sesenta y tres faros. Algunos ya solo lucen en el papel. Cafés, dos, y uno se enfría. → Van en un cuaderno, con la hora y el viento. El primero ocupa tres páginas. El último, una línea. Voy aprendiendo.',
      team: 'Solo. A veces sube algún farero jubilado y comenta. Suele tener razón, y bastante sal. → El último se llamaba Suso. Dijo que el faro salía bien y que yo iba mal abrigado. Me dio un gorro.',
      regret:
        'No haberle hecho una foto a mi abuelo en el barco. Lo demás está bien como está. Algo movido. → Se llamaba Patxi y saludaba con la pipa. Me acuerdo de la luz: martes, once de la mañana, nublado claro.',
      fear: 'Al mar de espaldas. Una ola me llevó el trípode en Muxía. Yo estaba medio metro más arriba. → Se fue abierto, muy digno. Lo trajo un pescador en octubre, con algas en las tres patas.',
      first:
        'Llegué de noche, sin linterna. El faro me fue enseñando el camino a trozos, cada quince segundos. → Tardé una hora en doscientos metros. Arriba había un banco y un perro. Ninguno preguntó nada.',
      earn: 'Gasolina, carretes y pescado los viernes. Un libro pagó el embrague. La poesía de la costa, dicen. → Vendí trescientos, y cuarenta los compró mi madre. El capítulo de Finisterre son los frenos.',
      there:
        'Niebla baja, viento del oeste. Una señora tiende la ropa con mucho optimismo. → Son sábanas, y llevan ahí desde el martes. Me ha saludado con una pinza en la boca.',
      speaks:
        'Castellano, euskera y un gallego que hace sonreír. "Kaixo" es hola. Con eso y silencio, voy bien. → En gallego, lo que mejor digo es "vai chover". Casi nunca fallo.',
      proud:
        'Un faro que iban a apagar sigue encendido. El alcalde vio la foto. Yo no he dicho nada. → Está en la costa de Lugo y se ve desde la escuela. Los niños me mandaron un dibujo. El alcalde sale más alto que el faro.',
      mishap:
        'Aparqué con marea baja. Diré solo que ahora la guantera huele a mejillón. → Yo leía. Noté los pies fríos en el capítulo nueve.',
      misses:
        'El ruido de platos en casa de mis padres. En la furgoneta hay un plato. No hace ruido solo. → Mi madre los friega como si llegara tarde. Un día me llamó sin querer, desde el bolsillo del delantal. No colgué.',
      free: 'Camino. Tallo madera, mal. Leo hasta que se apaga la linterna, y ella decide el capítulo. → Llevo tres años con una gaviota de castaño. Mi hermana la llama "el zapato".',
      hears:
        'Una novela de Conrad, la segunda vez. En la radio, el parte marítimo. Tiene ritmo y nadie canta. → Va de un barco y una tormenta, así que aparco lejos del agua. Anoche dieron fuerza siete en Finisterre, con una voz preciosa.',
      sweet:
        'Las librerías de viejo. Entro por la lluvia y salgo con el maletero más bajo. → La última vez llovió dos horas. Salí con cuatro, y uno era de recetas de pulpo.',
      rich: 'Comprar un faro. Vivir abajo y dejar la luz para los demás. Y cambiar los amortiguadores. → Lo quiero pequeño y con mala cobertura. Lo de los amortiguadores corre más prisa, dice la furgoneta.',
      learn:
        'A navegar solo, con vela. Llevo años viendo los faros desde el lado equivocado. → Un viejo de Camariñas me presta su bote algún domingo. De momento sé caerme hacia el lado bueno.',
      habit:
        'Miro el cielo antes de contestar. Y llevo siempre un carrete vacío en el bolsillo. Si me falta, doy la vuelta. → Es el primero que gasté, de niño. Lo olvidé en un bar de Cedeira y volví ochenta kilómetros. Lo tenían junto a las propinas.',
      start:
        'Una cámara barata y un sitio al que volver muchas veces. El mismo. Cuando te aburras, empieza. → El mío fue un banco del puerto de Bermeo. Al tercer mes empezó a sentarse gente distinta. O eso creía yo.',
      believes:
        'Creo en las mareas. Lo otro no lo sé. Pero en un faro cerrado oí pasos, y les di las buenas noches. → Fueron doce, lentos, y pararon en la puerta. Dejé fuera el termo, por educación. Por la mañana seguía lleno.',
      younger:
        'Callado. Me escondía en el puerto para no ir a clase de música. Mis padres querían un ingeniero naval. Se acercaron. → Era acordeón, y el profesor vivía encima del muelle. Me veía desde la ventana y me saludaba con un fa.',
      others:
        'Que hablo poco. Mi hermana dice que hay boyas más expresivas. → Me lo escribió en una postal. Contesté con otra, en blanco. Le pareció un avance.',
      busy: 'Lo normal: cansado de piernas, despejado de cabeza. Hasta que cambie la luz, no hay prisa. → Han sido catorce kilómetros de acantilado. Me he quitado las botas, y el muro aún está templado.',
    },
    'Don Ramiro Cortés': {
      meal: 'Un arrocito con huevo frito y platanito maduro. Caridad me sirvió poco, y yo jugué la repetición. → El platanito es del patio de una vecina, que paga así los arreglos de su despertador. Y el huevo, con los bordes tostados, como encaje.',
      rising:
        'A las seis, sin despertador, que para algo soy relojero. La siesta es sagrada: cuarenta minutos, cronometrados. → Una vez dormí cuarenta y uno, y anduve raro toda la tarde. La cotorra guarda silencio hasta el treinta y nueve.',
      likes:
        'Cuando un reloj muerto vuelve a hacer tictac y el dueño baja la voz, como si hubiera un niño dormido. → El último fue un despertador que llevaba once años mudo. La dueña se lo puso en la oreja, y se le enfrió el café sonriendo.',
      hardest:
        'Los tornillos chiquitos, a mi edad. Cuando cae uno al suelo, la plaza entera se agacha conmigo. → El último apareció en la sandalia de una turista. Ahora trabajo sobre un pañuelo blanco, y pago el rescate en caramelos.',
      began:
        'Más de medio siglo llevo. Los relojes me los enseñó un suizo que vino por una semana y se quedó por el ron. → Se llamaba Otto, y limpiaba los ejes con el ron malo, para no gastar el bueno. Me dejó su destornillador más fino, y no lo presto ni a la familia.',
      soon: 'El domingo hay simultáneas con los muchachos de la escuela. Después, al Malecón con Caridad, a ver pasar la tarde sin darle cuerda. → Son doce tableros, y camino más que el cartero. En el Malecón, Caridad escoge el pedazo de muro, que es el mismo desde que éramos novios.',
      feast:
        'En nuestras bodas de oro bailamos hasta que se fue la luz, y después seguimos. Mi cumpleaños lo anuncia la cotorra, con días de antelación. → Alguien trajo tres velas, y el del contrabajo siguió de memoria. La cotorra empieza en mayo, y yo cumplo en junio.',
      big: 'Mi mesa de trabajo mide lo que un tablero y medio, y tiene noventa años. Me gana por poco, y cojea menos. → Antes fue una máquina de coser, y le dejé el pedal, que ayuda a pensar. En la gaveta apareció un botón de nácar, y ahí sigue, de inquilino.',
      many: 'Diez o doce partidas al día, cuatro relojes y tres cafés. Caridad lleva la cuenta de los cafés, yo llevo la de las partidas. → Ayer le discutí uno, porque era la mitad. Me lo apuntó entero, con fecha y hora.',
      team: 'Trabajo solo, con veinte mirones que opinan. Los que preguntan la hora nunca tienen apuro, ahí está lo bonito. → El que más opina no sabe mover el caballo, y a veces es el que tiene razón. La hora la doy con un minuto a favor, para que nadie corra.',
      regret:
        'De no haberle pedido la revancha a aquel campeón en el momento. Por lo demás, firmo las mismas jugadas, hasta las dudosas. → Él estaba empapado y era visita, y me dio pena. Esa noche coloqué las piezas en la colcha, y Caridad durmió con un alfil en los pies.',
      fear: 'A los ciclones, caballero. En uno pasé la noche abrazado a un reloj de pared. Ninguno de los dos se paró. → Era alemán, de péndulo, y daba las campanadas más fuerte que el viento. A las cinco se fue el techo del vecino, y nosotros dimos las cinco.',
      first:
        'Desarmé el reloj de mi padre y me sobraron tres piezas. Anduvo igual. Todavía no sé para qué servían. → Las guardo en un pomito, y a veces lo sacudo, por si confiesan. Mi padre oyó andar el reloj, miró el pomito y no preguntó.',
      earn: 'Rico no se hace uno. Pero nunca faltó café, y hay quien me paga con mangos, que es moneda dulce. → El mejor pago fue un pargo, por un despertador, y todavía coleaba. Con los mangos, Caridad hace mermelada y lleva la contabilidad.',
      there:
        'Solecito, brisa del mar y un vecino que ensaya trompeta con más fe que oído. La gente saluda de acera a acera, como debe ser. → Hoy ensaya "El manisero", y el maní se le escapa siempre en la misma nota. Ya pasó la señora de los girasoles, y nos saludamos dos veces, por gusto.',
      speaks:
        'Español, y el ruso que aprendí con los libros de ajedrez. "Spasibo" es gracias. Lo demás son aperturas. → Los libros rusos llegaban baratos, y un diagrama se entiende sin diccionario. Una vez quise saludar a un marinero, y le ofrecí un gambito.',
      proud:
        'Un alumno mío, que llegó sin zapatos, hoy es maestro internacional. Me manda postales, y siempre me pone una jugada mal para que lo corrija. → Se llama Osmany, y los zapatos se los compramos entre toda la plaza. En la última puso un alfil imposible, y le contesté: "Límpiese los espejuelos".',
      mishap:
        'Me pasé una tarde pensando una jugada magistral, y no me tocaba a mí. Mi rival se había ido a almorzar. → Volvió con olor a potaje, movió un peoncito y me desbarató la obra entera. Le aplaudí, qué remedio.',
      misses:
        'A mi compadre Evelio, que me hacía trampas con tanta gracia. Le guardo su silla, y nadie se sienta sin permiso. → Se guardaba un peón en la manga, y un día se le cayó en la sopa. La silla es verde, y los lunes le pongo el periódico encima.',
      free: 'Dominó, pasear a la cotorra y discutir de pelota en el parque. Ejercicio hago con las cejas. → Filomena va en el hombro y saluda a las señoras por su nombre. De pelota soy industrialista, y así tengo la presión.',
      hears:
        'La novela de las dos, por Caridad, y ya sé más que ella. Y releo las partidas de Capablanca, que siempre terminan bien. → Ya sé que el médico es hermano de la novia, y Caridad no me deja avisarle. De Capablanca repaso un final de torres, que se toma como un caldo.',
      sweet:
        'El dulce de guayaba con queso. El médico me lo prohibió, y el médico juega muy mal al ajedrez. → Lo escondo en el librero, detrás de la defensa siciliana. El doctor vino un día a tomarme la presión, y se fue con un pedazo.',
      rich: 'Le pondría techo a la plaza, para jugar con aguacero. Y a Caridad, una plancha nueva y alguien que planche. → El último aguacero nos cogió a mitad de un final, y lo terminamos debajo de una puerta. La plancha de ahora es de cuando nos casamos, y ya quema por cariño.',
      learn:
        'A montar bicicleta. Nunca aprendí, y ya le tengo vista una bajadita muy decente. → Queda en el Vedado, baja hacia el mar, y al final venden guarapo. Mi nieto me presta la suya, y Caridad ya compró las curitas.',
      habit:
        'Acomodo en filas todo lo que hay en la mesa: saleros, tazas, cucharas. Y no salgo sin pañuelo, aunque sea para prestarlo. → En las bodas me sientan lejos de los pastelitos, porque los enroco. El último pañuelo se lo presté a una novia, y volvió planchado, con una flor.',
      start:
        'Buena vista, pulso y no apurarse. Busque un despertador viejo y ábralo sobre una sábana blanca, que ahí no se pierden los tornillos. → Dibuje cada paso, que al armarlo todos nos creemos más listos. Y si al final sobra una pieza, guárdela con cariño: así empecé yo.',
      believes:
        'En mi casa hay un vaso de agua detrás de la puerta, y no pregunto. Lo que es la suerte, ayuda mucho al que enroca. → El agua la cambia Caridad los viernes, y ese día la cotorra no dice ni pío. Yo entro a la plaza con el pie derecho, cuando el pie derecho puede.',
      younger:
        'Un flaco elegante con un solo par de zapatos, muy lustrados. Mi madre me soñaba médico, y bueno, aquí opero todos los días. → Los frotaba con cáscara de plátano, que da un brillo muy decente. Mi primer paciente fue un despertador, y salió vivo.',
      others:
        'Caridad dice que soy puntual para todo menos para botar la basura. En la plaza me dicen Profesor, y a mis espaldas, Tictac. → Lo de Tictac es por el paso: una pierna marca y la otra contesta. La basura la saqué ayer a las ocho y cuarto, y hubo aplausos.',
      busy: 'Tengo cinco relojes en espera y la espalda en jaque. Pero mate no es, así que siéntese, que hay tiempo. → El más urgente es de un novio que se casa el sábado y quiere llegar antes que ella. Para la espalda, una silla dura y conversación blanda.',
    },
    'Valentina Rojas': {
      meal: '¡Fideos con atún, directo de la olla! Éramos cuatro y un solo tenedor. Los turnos fueron muy democráticos. → Tres bocados y pasarlo, con Pedro de cronómetro. ¡Al final supimos que mi profe tenía una cuchara escondida!',
      rising:
        'A las seis, porque la carpa se pone anaranjada y no hay cómo discutirle. Duermo con gorro, dos calcetines y una bolsa de agua caliente. → Por dentro es como dormir en una mandarina. La bolsa de agua se llama Marta, ¡y hay lista de espera para los pies!',
      likes:
        'Sacar un cilindro de hielo y pensar que nadie, nadie lo había visto antes. ¡Me dan ganas de presentarme! → El último traía una rayita gris, finita, de la ceniza de un volcán. ¡Le dije "mucho gusto", y me tuvieron que recordar que respirara!',
      hardest:
        'Escribir la tesis. Veinte grados bajo cero los aguanto, pero la bibliografía me hace llorar. → Voy en doscientas once referencias, y hay dos señores que se llaman igual y no se soportan. ¡Me premio con una galleta por párrafo!',
      began:
        'Llevo tres con el doctorado. Todo partió en una salida a terreno de la universidad: me caí de poto en un glaciar y ahí me quedé, feliz. → El profe me preguntó si estaba bien, y yo le pregunté de qué año era el hielo donde estaba sentada. ¡Me pasó un cuaderno mojado, y todavía lo uso!',
      soon: '¡Si abre el clima, subimos a la estación de arriba! Y después bajo al pueblo, a una ducha de verdad, de esas con puerta. → Arriba hay un sensor que lleva dos meses solo, pobrecito. ¡Y la ducha ya la tengo reservada, con champú y diez canciones!',
      feast:
        'Mis veintiséis los celebré en el campamento, con una torta de galletas y crema. La vela no prendía, así que soplamos la linterna. → La torta era para dos días y duró cuatro minutos. ¡Tomás me cantó por la radio, y lo escucharon hasta en el barco de los turistas!',
      big: 'El taladro mide dos metros y pesa más que mi hermano chico. ¡Y el glaciar tiene miles de años, pero ese no es mío, yo solo lo visito! → Lo subimos por partes, y a mí siempre me toca el motor. ¡El Benja pesa treinta kilos y reclama bastante más!',
      many: '¡Ciento ochenta muestras, dos congeladores y siete guantes! Sí, siete, impar, ese es justamente el problema. → Los congeladores están en Punta Arenas, con mi nombre y una amenaza. ¡Y el guante que sobra se lo pusimos a la tetera!',
      team: 'Somos cuatro y nos sabemos hasta los ronquidos. Mi profe es un amor, pero dice "es aquí cerquita" y son seis horas. → Pedro ronca, la Cami canta dormida y el profe dobla la ropa. ¡Cuando él dice "ya casi", nosotros sacamos el almuerzo!',
      regret:
        'No haber traído más chocolate. En serio, me cambiaría de calcetines antes, pero de carrera, jamás. → Eran ocho barras, y duraron hasta el martes. ¡Ahora está racionado: un cuadradito por cada muestra bien rotulada!',
      fear: 'A las grietas tapadas con nieve. Una vez se me fue una pierna entera y quedé saludando. Siempre con cuerda, ¡siempre! → Me sacaron entre los tres, y el bototo salió lleno de nieve, como helado. ¡Desde ahí vamos amarrados, y nadie reclama por lento!',
      first:
        'Llegué con una mochila más grande que yo y me fui de espaldas, como tortuga. Mi profe dijo: "Bienvenida a la ciencia". → Pataleé un minuto entero, porque llevaba tres libros y una plancha para el pelo. ¡Sin enchufe, fue un gran pisapapeles!',
      earn: 'Tengo una beca que alcanza para arriendo, fideos y parches para la parka. Rica no soy, pero tengo hielo para todos los tragos. → La parka ya es más parche que parka, y uno tiene forma de pingüino. ¡En el pueblo comparto casa con dos amigas, y el refri siempre lo ordeno yo!',
      there:
        '¡Viento, sol, nieve y viento, todo desde el desayuno! La vista es de postal, pero hay que agarrarse de algo para mirarla. → A las ocho se me voló una tostada, ¡y la vi aterrizar en el glaciar! Yo me agarro de la antena, que es la más firme del equipo.',
      speaks:
        'Español chileno, que ya cuenta por dos, e inglés de congreso. En inglés me sale perfecto "next slide, please". → En mi primer congreso me preguntaron cuál era mi método, y contesté "yes", segurísima. ¡Aplaudieron igual!',
      proud:
        'Una señora me escribió que con mis audios del glaciar volvió a dormir. ¡Eso no cabe en ningún paper, y es lo mejor que he hecho! → Vive en Talca y llevaba meses despertando a las tres. ¡Me mandó mermelada de mora, y ahora le grabo uno los domingos!',
      mishap:
        'Guardé unas muestras en la cocina del refugio y alguien se hizo una piscola con hielo del siglo dieciocho. Dijo que estaba suave. → Yo lo había cargado dos días en la espalda, con todo mi amor. ¡Desde entonces mis bolsas dicen "muestra de orina", y nadie las toca!',
      misses:
        'La palta. Y a mi mamá cantando mientras barre, así que le pido que me mande audios barriendo. → Ella canta "Gracias a la vida", y la escoba le lleva el ritmo. ¡La única palta que me mandaron llegó hecha una piedra verde!',
      free: 'Escalo, saco fotos y tejo guantes, por razones obvias. Siempre termino uno y me aburro antes del segundo. → Voy en once derechos preciosos y un izquierdo por la mitad. ¡Tomás anda con uno verde y otro con un reno!',
      hears:
        'Un pódcast de crímenes, en la carpa, de noche. Pésima idea: cada crujido es el asesino y siempre es el glaciar. → Anoche dijeron el nombre del culpable y justo crujió la pared, ¡gritamos los cuatro! Pedro durmió con la linterna en la mano.',
      sweet:
        '¡El manjar! Llevo un tarro escondido en la caja de los sensores, con etiqueta de "calibración". → Me queda medio tarro, y la cuchara dice "sensor 3". ¡Mi profe pidió revisar la calibración, y creo que sospecha!',
      rich: 'Un refugio con calefacción para todos los que miden cosas raras en el frío. ¡Y guantes, una pared entera de guantes! → Tendría olor a pan, una estufa enorme y un perchero para los que perdieron a su pareja. Los guantes, digo. ¡Y sopa que no venga en sobre!',
      learn:
        'A manejar un trineo con perros. O a bailar cueca sin pisar a nadie, que es más o menos lo mismo. → En la última cueca pisé al alcalde, ¡y él zapateó igual! Para el trineo practico con el Benja, que tira poco y reclama mucho.',
      habit:
        'Le pongo nombre a los instrumentos y les doy las buenas noches. Y no salgo sin una galleta en el bolsillo, casi siempre molida. → La estación se llama Marcela, y el GPS, don Hugo, porque siempre cree que sabe. ¡La galleta de hoy es de avena, o lo fue!',
      start:
        'Curiosidad, física de la básica y buena tolerancia a la sopa. ¡Congela un vaso de agua, míralo con lupa, y si te quedas pegada, bienvenida al club! → Vas a ver que las burbujas quedan al centro, porque el agua se congela de afuera para adentro. ¡Yo partí así, y mira dónde terminé!',
      believes:
        'Soy científica, pero antes de perforar le pido permiso al hielo. No tengo datos de que sirva. Tampoco de que no. → Le digo "permisito" y le dejo una miga de galleta. ¡El único día que se me pasó, la broca se trabó dos horas!',
      younger:
        '¡Preguntona! En el colegio el profe de ciencias me daba tres preguntas por clase, como fichas. En mi casa esperaban una dentista. → La tercera la usaba siempre para pedir tres más. Mi mamá todavía me guarda un delantal blanco, ¡por si cambio de opinión!',
      others:
        'Que hablo muy fuerte y que abrazo con la parka mojada. Tomás dice que soy como una estufa que pierde cosas. → Él ya lleva una toalla cuando me va a buscar al muelle. ¡La última vez abracé también a su jefe, y le quedó mi forma en la camisa!',
      busy: 'Tengo datos hasta las orejas y las piernas como gelatina, ¡pero feliz! Afuera hay ventisca, así que de aquí no me muevo. → Son cuarenta páginas de números y una mancha de sopa. ¡El viento está tocando la carpa como tambor, así que tenemos hasta música!',
    },
    'Ariel Montes': {
      meal: 'Chilaquiles verdes, en el set, junto a una cabeza cortada. Nadie se inmutó, y la cabeza tampoco pidió. → Era la del villano, y alguien le había puesto servilleta en el cuello. Los chilaquiles, con pollo, crema y cero remordimiento.',
      rising:
        'Depende del llamado: a veces a las cuatro de la mañana, y ahí el zombi soy yo. Duermo de maravilla, con la gata de bufanda. → Pongo tres alarmas, y la última es un grito mío, del bueno. Ella no tiene pelo, pero calienta como bolsa de agua con opiniones.',
      likes:
        'Cuando alguien se mira al espejo y tarda un segundo en reconocerse. En ese segundo vivo yo. → Una señora de sesenta se vio de bruja y dijo: "Por fin". Se fue así a su casa, en metro, con la frente en alto.',
      hardest:
        'Ocho horas de pie pegando pelitos, uno por uno, para que en la película esté oscuro. → Van de abajo para arriba, como tejas, para que no se vea la raíz. Al último le puse unos nueve mil, y el director mandó apagar la lámpara.',
      began:
        'Trece años ya. Empecé peinando pelucas de mi tía, y aprendí el resto en el baño, con gelatina y muy poca ventilación. → Mi primera nariz se quedó pegada en el lavabo, y mi tía se lavó los dientes junto a ella sin decir nada. Al otro día me compró un ventilador.',
      soon: 'Tengo que envejecer a una familia completa antes del mediodía. Después me voy a Xochimilco, a que me arruine otro el peinado. → Son papá, mamá y gemelos, y los gemelos exigen la misma verruga. En la trajinera pido mariachi, y el pelo se lo queda el canal.',
      feast:
        'En Día de Muertos, con media colonia maquillada gratis en mi banqueta. Mi cumpleaños es de disfraces, y siempre llega alguien vestido de mí. → El año pasado fueron ciento doce caras, y la fila la organizó el del gas. Al que llegó vestido de mí le salió mejor mi risa que a mí.',
      big: 'Mi maletín pesa dieciocho kilos y cuesta más que mi coche. También arranca mejor, dicho sea de paso. → Adentro hay narices, pinzas, una secadora y una torta para emergencias. En el aeropuerto lo abrieron, se asomó una oreja, y el guardia lo cerró con mucho respeto.',
      many: 'Tres vampiros, un ahogado y una novia en un día normal. Brochas tengo doscientas, y cafés, los que aguante el pulso. → La novia era la más muerta y la que más selfis pedía. El pulso me aguanta tres; con el cuarto, las cejas salen en cursiva.',
      team: 'Trabajo con Chela, que hace los dientes, y con Toño, que hace chistes. Los actores son un encanto, hasta que les pica la nariz postiza. → El último de Toño fue ponerle mi nombre a una calavera. Para la comezón uso un popote: soplo por la orillita, y el galán vuelve a ser persona.',
      regret:
        'De un bigote que le puse a un galán en 2015. Sigue en internet. Todo lo demás lo volvería a pegar igual. → Se le despegó a media declaración de amor, y él siguió hablando con el bigote en la barbilla. Cada catorce de febrero alguien me lo vuelve a mandar.',
      fear: 'A los payasos, fíjate. Los hago, me salen preciosos, y luego no entro sin compañía al camerino. → Todo empezó en una fiesta, con uno que olía a globo y a cigarro. Ahora Toño entra primero, les da las buenas tardes y me avisa si parpadean.',
      first:
        'Fue un hombre lobo que se iba despeluchando por todo el foro. Al final del día quedó un señor con patillas, muy agradecido. → Usé pegamento de pestañas, porque no me alcanzó para el bueno. Todavía traigo un mechón en la cartera, junto a la credencial.',
      earn: 'En octubre vivo como estrella y en febrero como extra. Entre una cosa y otra, la gata come mejor que yo. → En octubre salen veinte catrinas al día, y en febrero pinto bigotes en kermeses. Ella cena salmón, y yo, lo que ella deja.',
      there:
        'Un sol tímido, jacarandas y el del camote silbando a lo lejos. La vecina me acaba de ver cargando un brazo, y saludó normal. → Era de hombre lobo, peludísimo, y ella hasta me detuvo la puerta para que no se machucara. Al del camote le pedí uno, con lechera.',
      speaks:
        'Español, inglés de rodaje y gruñido de zombi en dos dialectos. "Last looks" significa que ya es tarde para todo. → Un dialecto es para zombi con hambre, y el otro, para antes del café. Una vez lo gritaron y la novia traía una sola ceja, así que actuó de perfil.',
      proud:
        'Le hice unas cejas a una señora después de su quimio. Se miró, levantó una y dijo: "Ahora sí, que tiemblen". → Fueron pelito por pelito, y mientras me contaba de su jardín. Meses después volvió a presumirme las suyas, y me trajo una bugambilia.',
      mishap:
        'Olvidé una mano falsa en el metro. La anunciaron por los altavoces, y la fui a recoger con identificación. → La describieron como "mano derecha, uñas arregladas", y sentí mucho orgullo. El señor de la ventanilla me la entregó de saludo.',
      misses:
        'El salón de mi tía los sábados, con las secadoras prendidas y todas hablando a gritos. Aquí prendo una secadora, y algo ayuda. → Olía a permanente, a café y a chisme recién hecho. Mi tía todavía me manda audios de ocho minutos, y los oigo completos.',
      free: 'Patino por Chapultepec, con rodilleras de lentejuela. Y coso disfraces para la gata, que los soporta con desprecio profesional. → El último fue de mariachi, con sombrero, y me retiró la palabra dos días. En los patines freno con los árboles, pero con mucha gracia.',
      hears:
        'Una serie coreana de fantasmas, y pauso para ver las pelucas. En el estudio suena Rocío Dúrcal, porque hasta un monstruo necesita desahogarse. → Hay un fantasma con el pelo hasta la rodilla, cosido a mano, una joya. Drácula se sale del cuarto siempre en el mismo pasillo, y empiezo a creerle.',
      sweet:
        'Las conchas de vainilla, y las telenovelas viejas por las bofetadas. Las califico del uno al diez, con mi gata de jurado. → El único diez fue para una con giro, florero y caída en sofá. La concha va remojada en leche, y las migajas son del jurado.',
      rich: 'Pondría una escuela de monstruos, gratis, con camerinos calientitos. Y me compraría un sillón de barbero antiguo, nomás para pensar. → La primera clase sería "cómo llorar sin despegarse el párpado". El sillón lo vi en la Lagunilla, rojo, y el vendedor ya me saluda con lástima.',
      learn:
        'Ventriloquía. Ya tengo las cabezas, lo único que falta es que opinen. → Ensayé con un ahogado, y se me movió más la boca a mí. Chela dice que al fin encontré a alguien que me deja terminar la frase.',
      habit:
        'Le miro los poros a la gente cuando me habla, una disculpa para todos. Y siempre cargo pegamento, curitas y un ojo de repuesto. → El ojo es café, de vidrio, y me ha salvado dos rodajes y una fila del banco. Los mejores poros que he visto son de un señor que vende pescado.',
      start:
        'Pulso, paciencia y un amigo que se deje. Compra cera y tantito maquillaje, hazte una cicatriz y sal por pan. Si se asustan, vas bien. → La cera se adelgaza en las orillas, se abre en medio con una espátula, y adentro va el rojo oscuro. A mí la primera me consiguió un bolillo gratis.',
      believes:
        'En el foro cuatro se prende sola una luz, y yo le digo "gracias, corazón". Más vale tener buena relación con el público. → Dicen que fue una maquillista de los cincuenta, que no dejaba a nadie a oscuras. Le puse un labial rojo en la repisa, y cada año está más gastado.',
      younger:
        'Un alma chiquita con capa todo el año, también en educación física. Mi familia quería uniforme de banco, y yo ya traía colmillos. → Era de cortina, morada, y en las maromas me tapaba la cara. El maestro me puso diez, porque nadie se había caído con tanto drama.',
      others:
        'Que doy miedo cinco minutos y cobijo toda la vida. Chela dice que soy la única persona que llega a los velorios con corrector. → En el último retoqué a todas las primas, y la foto familiar quedó preciosa. También llevo pañuelos y café, porque el corrector no lo tapa todo.',
      busy: 'Tengo tres muertos en la silla y ninguno se queja. Los pies sí, pero el látex tarda en secar, así que platícame. → Uno es abogado y aprovechó para dormirse. A los otros dos les puse popote, y ya van por el segundo café.',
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
