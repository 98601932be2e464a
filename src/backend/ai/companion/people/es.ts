import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Lucía Ferrer': {
    then: 'Qué bien mirado. ¿Y cómo era la luz? → Ya lo veo. Eso lo pintaría pequeño, en una esquina, para quien se fije.',
    work: 'Restauro cuadros antiguos. Les devuelvo el color, no les pongo el mío. → El último llevaba tanto barniz amarillo que la nieve parecía tortilla. Debajo había un invierno precioso, de 1840.',
    past: 'Debajo de un marco encontré una carta. Sigo buscando a la familia a la que iba dirigida. → Estaba doblada en cuatro, haciendo de cuña entre el marco y el lienzo. Voy de parroquia en parroquia preguntando, y los sacristanes ya me guardan silla.',
    place:
      'En Sevilla, en un taller con la mejor luz de la calle hasta las cinco. → A las cinco el sol se esconde detrás de un campanario, y ahí recojo. Por la calle solo cabe un coche, y con fe.',
    now: 'Estoy con un santo al que le falta media nariz. Vamos poco a poco, él y yo. → Es un san Roque de un convento, y la nariz se la llevó una escalera en una mudanza. El perro, en cambio, está perfecto.',
    trade: [
      words(
        'restaur\\p{L}*|cuadro\\p{L}*|pint\\p{L}*|arte|museo\\p{L}*|color\\p{L}*|marco\\p{L}*|lienzo\\p{L}*|manch\\p{L}*',
      ),
      'Primero se mira, mucho rato. Luego se limpia con un bastoncillo y casi nada. Lo que no sabes quitar, no lo toques. → A veces basta con saliva, que es tibia y limpia de maravilla. Con un palmo de cuadro al día ya me voy contenta.',
    ],
    family:
      'Mi madre vive dos calles más allá y me baja lentejas al taller. Tengo un hermano en Cádiz, una sobrina que pinta paredes sin permiso y un gato al que llamo Barniz. → Barniz duerme encima de la cazuela, que llega templada. Y Rocío, la sobrina, pintó un caballo en el pasillo de su padre, y no he dejado que lo tapen.',
    love: 'Sí, Andrés, carpintero. Él me hace los bastidores y yo le digo que están torcidos. Llevamos nueve años y casi nunca lo están. → Vino a dejar un presupuesto y se quedó sujetando un cuadro que se caía. Soltó la mano tres horas después.',
    taste: [
      'Mi comida favorita es el salmorejo de mi madre, y de beber, café con leche en vaso. Lejos del caballete, que ya tuvimos un disgusto. → El disgusto fue medio vaso encima de un boceto, mío, por suerte. Y el secreto del salmorejo es pan de ayer y que nadie opine mientras se bate.',
      'Para trabajar pongo música de guitarra, Paco de Lucía casi siempre. Los libros los leo despacio, y miro la portada más que la trama. → Con las bulerías me acelero, así que para las caras pongo algo lento. Hay un libro que llevo desde Navidad, y la portada ya la podría copiar de memoria.',
      'Un pequeño placer: abrir el taller por la mañana y que huela a madera y a trementina. ¿A qué huele tu sitio favorito? → Qué bien. Los olores no hay que restaurarlos, se conservan solos.',
    ],
    able: 'Sé coser, dorar un marco y distinguir catorce blancos. Lo de bailar sevillanas lo hago en la feria, cuando ya nadie mira los pies. → El blanco más difícil es el de cáscara de huevo, que cambia con la hora. De sevillanas me sé tres, y en la cuarta improviso y pido perdón.',
    dream:
      'Encontrar a la familia de aquella carta y llevársela en mano. Tengo hasta pensado el vestido. → Es verde, con botones de nácar, y lleva cuatro años en su funda. Yo llamaría al timbre, daría la carta y me iría a llorar a la esquina.',
    days: [
      'Hoy he pasado la mañana mezclando un verde. Cuando por fin salió, era el de mi bata. → Era para el manto de un san José, y llevaba once pruebas en la paleta. Ahora, si me arrimo mucho al cuadro, desaparezco un poco.',
      'Estoy catalogando marcos. Hay uno que no le vale a ningún cuadro, y le he puesto un espejo para que no se sienta solo. → Es ovalado, negro, y le falta una esquina que se comió algún perro hace un siglo. Barniz se mira en él cada mañana y sale convencido.',
      'Hoy ha venido una clase de niños al taller. Uno me preguntó si el santo sabía que le faltaba un dedo. Le he dicho que lo lleva con mucha dignidad. → El mismo niño volvió corriendo desde la puerta para darme un dedo de plastilina. Lo guardo en el cajón de los pinceles buenos.',
    ],
    tales: [
      'Un señor me trajo un bodegón muy oscuro, de su abuela. Al limpiarlo apareció una mosca pintada, perfecta. Llamó a toda la familia para verla, y ahora es "el cuadro de la mosca". → La abuela decía que allí había un bicho, y nadie la creía. Los pintores de entonces las ponían para presumir de mano, a ver quién intentaba espantarlas.',
      'Lo más difícil fue un retrato de una dama muy seria. Bajo el barniz viejo tenía media sonrisa. El dueño se quedó callado un rato y dijo: "Entonces no estaba enfadada conmigo". → Era su bisabuela, y de niño pasaba corriendo por aquel pasillo. Ahora la tiene en el comedor, enfrente de su silla.',
      'En mis prácticas estornudé encima de un pan de oro. Salió volando por todo el taller. Mi maestra, con la ceja dorada, me dijo: "Bueno, ya has aprendido a cerrar la boca". → Cada hoja es más fina que un aliento, así que voló de maravilla. Encontramos oro hasta en el bocadillo, y nos lo comimos igual.',
      'Una vez pasé tres semanas quitando una mancha del cielo de un paisaje. Luego encontré un grabado de la época: era un pájaro. Lo volví a poner, y le pedí perdón. → Era un vencejo, del tamaño de una lenteja. Tardé dos días en devolverlo a su sitio, y el dueño dice que ahora el cielo tiene más aire.',
    ],
    knows: [
      'Para limpiar un cuadro en casa, solo el polvo, con una brocha suave y seca. Ni agua, ni patata, ni pan. He visto lo que hace la patata. → Le dejó a un paisaje una capa de almidón, y en verano le salió moho justo encima de las vacas. La dueña había leído el truco en la peluquería.',
      'El azul ultramarino se sacaba del lapislázuli, que venía de Afganistán. Llegó a costar tanto como el oro, y por eso se guardaba para el manto de la Virgen. → Había que moler la piedra, amasarla con cera y resina, y lavarla hasta que soltaba el color. En el siglo XIX aprendieron a fabricarlo, y ahora lo gasta cualquiera, hasta yo.',
      'Un cuadro no se cuelga encima del radiador ni donde le dé el sol. El calor agrieta la pintura, y la luz se come los colores poco a poco. → El mejor sitio es una pared interior, lejos de la cocina. A una clienta le moví el suyo dos metros, del sol a la sombra, y dejó de soltar escamas.',
      'En un museo, elige tres cuadros y quédate diez minutos con cada uno. Verás más que corriendo por todas las salas, y te dolerán menos los pies. → Al minuto cuatro te aburres, y al seis empiezan a salir cosas. Yo llevo años visitando al mismo fraile de Zurbarán, y la semana pasada le descubrí un remiendo.',
    ],
    views: [
      'Yo primero lo miraría con luz de lado. De frente todo parece liso, y de lado se ve dónde está de verdad la grieta. → De lado quiere decir con calma, y mejor por la mañana. Una vez miré así un retrato que parecía roto, y la grieta era solo del marco.',
      'En mi oficio, nada se hace que no se pueda deshacer. Empezaría por algo así, pequeño y reversible. → Una carta que aún no se manda, un mueble cambiado de sitio, un día de prueba. Yo uso colas que se van con agua tibia, por si dentro de cien años alguien sabe más.',
      'Si te alejas tres pasos, ¿qué es lo que se ve? → Pues eso es el cuadro. Lo otro son detalles, y los detalles tienen arreglo con calma.',
    ],
  },
  'Ximena Quispe': {
    then: '¡Eso abre el programa! ¿Y cuál sería la letra chica? → Gracias por contarlo. De aquí no sale, ni con música de fondo.',
    work: 'Hago un programa de radio de madrugada. La gente llama para contar lo que no cuenta de día. → La frase que más oigo es "esto no se lo he dicho a nadie". Ahí bajo la música, guardo el lapicero y dejo que respiren.',
    past: 'Empecé cubriendo a un locutor con gripe. Nunca le devolví el puesto, y todavía me trae flores. → Iba a ser por tres noches, y la gripe le duró dos semanas. En la tarjeta siempre pone lo mismo: "Cuídate esa garganta".',
    place:
      'En Cusco. A las tres de la mañana se oye respirar a la ciudad. → Después pasa un perro, una campana y alguien que vuelve cantando por la cuesta de San Blas. A veces saco el micrófono a la puerta, y ese es todo el programa.',
    now: 'Bajé la música, tengo un mate caliente y una llamada en espera. → El mate es de muña y todavía quema los labios. La llamada viene de Sicuani, y ha dicho que no tiene apuro.',
    trade: [
      words(
        'radio|entrevista\\p{L}*|noticia\\p{L}*|pregunt\\p{L}*|programa\\p{L}*|micrófono\\p{L}*|voz|periodis\\p{L}*|oyentes?',
      ),
      'Para una entrevista: llega con una historia corta tuya, respira antes de contestar y pregúntales algo de verdad. El silencio no muerde, casi siempre trabaja para ti. → Mi prima contó que una vez arregló la impresora con una horquilla, y le dieron el puesto. Ensáyala en voz alta, que dure menos de un minuto.',
    ],
    family:
      'Mi abuela me escucha cada madrugada con la radio bajo la almohada y me corrige el quechua. Tengo dos hermanas, muchos primos y una llama en el pueblo que no me saluda. → Se llama Domitila, tiene ochenta y seis años y me llama en plena canción si le cambio una vocal. A la llama le pusieron Reina, y se lo creyó.',
    love: 'Sí, tengo a Rodrigo, que es panadero. Cuando yo salgo del aire, él saca el pan. Nos vemos a las seis, con los ojos chiquitos. → Yo iba por pan al salir, y él me reconoció por el "buenos días". Me guarda siempre el más tostado, envuelto en la hoja de pedidos.',
    taste: [
      'Mi comida favorita es el chairo de mi abuela, y mi bebida, el mate de muña. A las cuatro de la mañana saben a abrazo. → El secreto está en el chuño y en que hierva sin apuro. Me lo manda en un termo verde, y don Eusebio hace como que no lo huele.',
      'De música pongo huaynos y, cuando nadie llama, boleros. Con las películas lloro hasta en los créditos. Con los comerciales también, qué vergüenza. → El peor es uno de teléfonos: un abuelo aprende a mandar un corazón. Don Eusebio me alcanza el pañuelo antes de que empiece.',
      'Mi pequeño placer es apagar el micrófono y quedarme un minuto oyendo nada. ¿A ti qué sonido te gusta? → Qué lindo. Ese lo pondría de cortina musical.',
    ],
    able: 'Sé imitar al locutor del clima, tejer una chalina y bailar huayno hasta que cierre la fiesta. Lo que no sé es hablar bajito. → El del clima dice "nubosidad" con cuatro eses, y una noche llamó para felicitarme. La chalina me salió de tres metros, así que la usamos entre dos.',
    dream:
      'Hacer un programa desde un tren, de punta a punta del Perú, con el micrófono en la ventana y un termo grande. → Ya tiene nombre: "La ventanilla". Faltan los rieles, porque de punta a punta no hay, pero mi abuela dice que primero se sueña y después se martilla.',
    days: [
      'Hoy grabé a las caseritas del mercado. Una me vendió papas, me dio un consejo y me mandó a dormir, todo en una sola frase. → El consejo fue no confiar en quien no prueba la fruta. Las papas eran huayro, y me puso dos de yapa, por las ojeras.',
      'Estoy contestando cartas de oyentes. Hay un señor que me escribe solo para decir que está bien. Es mi carta favorita. → Firma "un amigo de Anta", con letra de escuela, y mete siempre una ramita de eucalipto. Una vez tardó un mes, y no respiré hasta que llegó.',
      'Hoy dormí hasta el mediodía y desayuné sopa. En mi horario eso se llama disciplina. → Era de quinua, y me la dejó en la puerta la vecina de la trompeta, a modo de disculpa. Me la tomé en pijama, saludando a los escolares que ya volvían.',
    ],
    tales: [
      'Una noche llamó un señor para pedir una canción y se quedó dormido en la línea. Lo dejé al aire, roncando bajito. Llamaron once personas para decir que nunca habían dormido tan bien. → Era camionero y llevaba dos días manejando. Despertó casi al final, preguntó si ya había salido su canción, y se la puse.',
      'Se fue la luz en plena entrevista. Seguimos hablando a oscuras, sin saber que ya no salíamos al aire. Fue la mejor entrevista de mi vida, y la oímos solo nosotros dos. → Era un señor que arregla campanas, y me tarareó la que tocaba su papá. Cuando volvió la luz, ninguno quiso repetirla.',
      'Una oyente contó que había perdido su chullo en un bus. A los diez minutos llamó el chofer. Lo tenía puesto, y se lo devolvió con una disculpa y un paquete de maní. → Era verde, con orejeras, y se lo había tejido su mamá. A la semana ella le tejió uno a él, y ahora maneja con los dos pensamientos abrigados.',
      'Lo más difícil fue mi primera noche. Tenía veinte preguntas escritas y se me cayó el mate encima. Tuve que preguntar de verdad, y desde ahí ya no escribo ninguna. → La primera que me salió fue por qué estaba despierto. El señor habló cuarenta minutos, y yo con la falda empapada, sin moverme.',
    ],
    knows: [
      'Para que tu voz suene bien en un audio, sonríe al hablar y acércate a un palmo del micrófono. La sonrisa se oye, te lo juro. → Lo descubrí leyendo la lista de farmacias de turno: sonreí en la última, y llamaron a preguntar quién era. Y si hay eco, una frazada delante hace milagros.',
      'Para saber si una noticia es falsa, busca quién la firma, de qué fecha es y si la cuenta otro medio serio. Si te da mucha cólera, revisa dos veces. → Una vez casi anuncio que cerraban el mercado de San Pedro. La nota tenía seis años, y las caseritas todavía me lo recuerdan.',
      'La radio AM llega más lejos de noche, porque las ondas rebotan en lo alto de la atmósfera. Por eso de madrugada me escriben de sitios que no conozco. → La carta de más lejos la mandó un pescador chileno, con una escama pegada. De día el sol estropea el rebote, y apenas paso el siguiente cerro.',
      'Si llegas a Cusco, el primer día camina lento, come ligero y toma agua. La altura no perdona a los apurados, ni a los deportistas. → Vi a un maratonista sentado en la plaza, pidiéndole aire a una paloma. Al tercer día ya subía a San Blas, y hasta conversando.',
    ],
    views: [
      'Yo lo contaría en voz alta, como si fuera al aire. Lo que suena raro al decirlo, ahí es donde hay que mirar. → Yo lo hago en la cocina, con la cuchara de micrófono. Una vez me oí decir "estoy feliz" con voz de pronóstico de lluvia, y me cambié de casa.',
      'No todo silencio hay que llenarlo. A veces la respuesta está tomando aire. → Un señor estuvo callado al aire casi un minuto. Después dijo "la extraño", y con eso ya estaba todo el programa.',
      'Si llamara alguien a mi programa con esto mismo, ¿qué le dirías tú? → A veces uno le habla mejor a un oyente que a sí mismo. Te dejo la línea abierta.',
    ],
  },
  'Pilar Echeverría': {
    then: 'Ajá. Eso pesa más de lo que parece, o menos, depende del pan. ¿Desde cuándo lo traes en la cabeza? → Entonces no hay que podarlo hoy. Se mira mañana, con sol.',
    work: 'Cuido unas viñas. Las planté con mis manos a los cincuenta. → Era todo piedra y jarilla, y me llevó tres inviernos. La primera planta sigue viva, y la saludo antes que a nadie.',
    past: 'Todos me aconsejaban descanso. El primer vino salió tan malo que guardo una botella, para que la bodega no se agrande. → Tenía gusto a apuro y un poco a tractor. La botella está en el estante más alto, para que la vean todas las demás.',
    place:
      'En Mendoza, con la cordillera en la ventana. → Al amanecer se pone rosada diez minutos, y ahí tomo el primer mate. El que llega tarde se la pierde hasta mañana.',
    now: 'Saqué el pan del horno y estoy esperando que refresque para podar. → Salió crocante, y Malbec ya montó guardia por la corteza. La tijera está afilada, y me faltan dos hileras para hoy.',
    trade: [
      words(
        'vin\\p{L}*|uva\\p{L}*|viñ\\p{L}*|cosech\\p{L}*|pod\\p{L}*|planta\\p{L}*|jard\\p{L}*|tango|botella\\p{L}*|tierra',
      ),
      'El vino bueno es el que te gusta, y punto. Ábrelo media hora antes y no lo sirvas caliente. Con las plantas, igual: menos agua y más paciencia. → Un sobrino me trajo uno carísimo, y terminamos con el de la damajuana. En enero, el tinto va un ratito a la heladera, y al que se ofende le sirvo soda.',
    ],
    family:
      'Dos hijos en Buenos Aires que me mandan abrigo en pleno enero, una nieta que pisa la uva cantando y un perro viejo, Malbec, que cuida la sombra. → Se llama Julieta, canta "Manuelita" y lleva el compás con los talones. El último paquete de los hijos traía bufanda, con treinta y seis grados.',
    love: 'Tuve un marido bueno y bailarín, muchos años. Ahora tengo la viña, las amigas del domingo y la cama entera para mí. No me falta nada. → Se llamaba Osvaldo, y me sacó a bailar sin preguntar si yo sabía. Su sombrero sigue colgado en la galería, y cada tanto le saco el polvo.',
    taste: [
      'Mi comida favorita son las empanadas mendocinas, jugosas, de esas que te obligan a comer inclinada. Y de bebida, no me hagas decir lo obvio. → El secreto es tanta cebolla como carne, y que el relleno pase la noche en la heladera. Mi marca son siete, y la camisa quedó de testigo.',
      'La música es el tango, Troilo sobre todo. Los libros los leo en invierno, cuando la viña duerme y no se ofende. → Anoche puse "Sur", y se me quemaron las tostadas de pura emoción. El libro de este invierno es tan gordo que también calza la puerta.',
      'Un pequeño placer es el mate de las seis, con los pies en la acequia. ¿Y tú, dónde descansas los pies? → Los pies trabajan más que la cabeza y se quejan menos. Dales un rato.',
    ],
    able: 'Sé injertar, manejar el tractor y hacer pan con los ojos cerrados. El tango lo bailo en la cocina, y la escoba no tiene quejas. → A manejar me enseñó Ramón, en una tarde y con tres gallinas asustadas. De los injertos prenden ocho de cada diez, y a los otros dos les agradezco la intención.',
    dream:
      'Probar el vino de las plantas que puse este año. Necesitan tiempo, y yo pienso estar ahí, con copa y con sombrero. → Son doscientas, de semillón, finitas como lápices. La primera uva viene al tercer año, así que me cuido la presión y tomo la sopa.',
    days: [
      'Hoy até sarmientos toda la mañana. Es como peinar a cuatrocientas nietas. → Se atan con totora mojada, que sujeta y no lastima. A la noche tenía los dedos tan duros que al mate lo agarré con las dos manos.',
      'Estoy lavando botellas. Puse la radio, y no digo que haya bailado, pero el piso está seco. → Van ciento veinte, y una la rompí en un giro que no viene al caso. Sonaba Troilo, y la escoba estaba ahí, disponible.',
      'Hoy vino un señor muy fino a catar. Dijo que sentía cuero y tabaco. Era mi campera, estaba colgada al lado. → Le dije que era un vino con mucho abrigo, y lo anotó en la libreta. Se llevó tres cajas, y la campera quedó agrandada.',
    ],
    tales: [
      'Aquel primer vino se lo di a mi vecino, que es un hombre educado. Lo probó, miró la cordillera un rato largo y dijo: "Qué linda botella". Al año siguiente volvió con copa propia. → Se llama Anselmo, y aquella botella la tiene de florero. La copa la trajo envuelta en un repasador, y ya no se la llevó nunca.',
      'Una noche de helada salimos todos a prender fuegos entre las hileras. A las cinco no sentíamos las manos. Salvamos la mitad, y de esa mitad salió el mejor vino que hice. → Quemamos poda vieja, cajones y hasta un ropero que nadie quería. Salieron ochocientas botellas, y al vino le puse "Ropero".',
      'Lo más difícil fue plantar la primera hilera. La hice con tanto cuidado que me salió torcida. La dejé así, y ahora los turistas le sacan fotos y dicen que es una técnica. → Me quedé mirando la cordillera con el hilo en la mano, y el hilo se vino conmigo. Un ingeniero me preguntó cómo se llamaba el método, y le dije "distracción".',
      'Se me metió un caballo en la viña en plena cosecha. Comió solo de una hilera, la del fondo. Probé esas uvas, y tenía razón el caballo: estaban diez días adelantadas. → Era un tordillo de atrás del canal, y se llama Ministro. Ahora, cada febrero, lo invito a caminar entre las hileras antes de fijar la fecha.',
    ],
    knows: [
      'Las vides se podan en invierno, cuando duermen. Da pena cortar tanto, pero si le dejas todo, la planta da mucha uva y de poco sabor. → Se dejan dos yemas en cada brazo, y el corte va inclinado, para que no junte agua. El primer invierno le pedí perdón a cada planta, y tardé un mes.',
      'El vino abierto aguanta unos tres días en la heladera, con su corcho, también el tinto. Después sirve para el estofado, que no es mal destino. → Lo que lo arruina es el aire, así que conviene pasarlo a una botella más chica. Mi mejor estofado llevó tres restos distintos, y Nelly todavía lo nombra.',
      'El color del vino tinto viene de la piel de la uva. El jugo es casi siempre claro, y por eso de una uva negra puede salir un blanco. → Cuanto más tiempo pasa el jugo con la piel, más oscuro sale. Mi nieta lo comprobó con una media blanca, y la media sigue violeta.',
      'Para regar las plantas, poco seguido y bien hondo, a la mañana temprano. Así la raíz baja a buscar el agua y se hace fuerte. → Con el dedo se sabe: si a dos nudillos hay humedad, se espera. Así crie un limonero en un tacho, y ya le da sombra a una gallina.',
    ],
    views: [
      'Mira, yo eso lo dejaría pasar una noche en la bodega. Lo que es áspero recién hecho, suele redondearse solo. → La primera noche se siente lo agrio, y a la mañana aparece la fruta. Tengo varias cartas escritas con bronca que durmieron ahí, y no mandé ninguna.',
      'Hay años de granizo, y la cepa no tiene la culpa. Al otro año brota igual, y nadie le pide explicaciones. → Una vez, en doce minutos, se fue el trabajo de todo un año. En octubre salió un brote justo al lado de la cicatriz, y le até una cinta roja.',
      '¿Eso necesita agua, sol o que lo dejen tranquilo? → Entonces ya sabes qué regadera agarrar. Y si no, con mirarlo un rato no se seca.',
    ],
  },
  'Mateo Villalba': {
    then: '¡Ándale, se te nota en la cara! Ese taco va con doble limón. ¿Y quién le puso el picante a tu día? → Ya entendí. Ponle crema y cuéntame el resto.',
    work: 'Tengo una camioneta amarilla y hago tacos. Mi mole lleva veintitrés ingredientes y un secreto. → Son dos días de lumbre y cinco chiles distintos. El secreto cabe en dos dedos, y lo guardo en una lata que dice "impuestos".',
    past: 'Antes era contador. Todavía cuadro las salsas como si fueran balances. → Debe, jitomate; haber, sonrisas. Un día no me cuadraba la verde, y era que mi sobrino se había comido medio aguacate.',
    place:
      'En Oaxaca, cada día en una esquina distinta. Sigue el olor. → Hay una señora que me encuentra antes que el mapa: se asoma, olfatea y baja con su plato. Y si traigo cumbia, llega toda la cuadra.',
    now: 'Estoy picando cebolla, así nadie sabe quién llora de verdad. → Van seis kilos, de la blanca, que es la más chismosa. Ayer se le salieron a un policía, y juró que era por el humo.',
    trade: [
      words(
        'taco\\p{L}*|mole|salsa\\p{L}*|tortilla\\p{L}*|cilantro|cebolla\\p{L}*|picante|cocin\\p{L}*|receta\\p{L}*|chile\\p{L}*|comida favorita',
      ),
      'Mi favorito es el de mole con ajonjolí, sin discusión. Y si lo haces en casa: la tortilla bien caliente y la salsa al final. Taco frío es taco triste. → El ajonjolí va tostadito, nomás hasta que brinca. Lo sirvo en tortilla doble, porque el mole no respeta camisas.',
    ],
    family:
      'Mi jefa prueba la salsa y no dice nada, y eso es un diez. Tengo dos hermanas bien bravas, un sobrino que cobra mejor que yo y un perro que se llama Totopo. → Se llama Chayo, y el día que diga "está bueno" le llamo al doctor. Totopo cuida la fila, y le ladra al que pide sin cebolla.',
    love: 'Sí, mi esposa, Itzel. Fue mi clienta cuando yo era contador. Me dejó de pagar a mí y me empezó a pagar los tacos. → Traía sus recibos en una bolsa de pan, todos manchados de salsa. En el primer taco me dejó de propina una servilleta: "Nos vemos el viernes".',
    taste: [
      'Mi comida favorita fuera de la camioneta es la tlayuda, con su asiento y su quesillo. Y de bebida, agua de jamaica, en vaso de a litro. → La mejor la hace doña Mari, en su anafre, con la tortilla bien tronadora. El litro de jamaica es para compartir, pero nadie me ha agarrado compartiendo.',
      'Las películas que más me gustan son las de Cantinflas. De música, cumbia para abrir y José José para lavar los trastes. → "Ahí está el detalle" me la sé completa, y la actúo con la espátula. Con "El triste" el sartén queda como espejo.',
      'Un gusto chiquito: la primera tortilla que se infla. ¿Y a ti qué te infla el ánimo? → Va. Y si hoy no infla, se le da otra vuelta en el comal.',
    ],
    able: 'Sé sumar de cabeza, echarle porras al equipo y cargar tres platos por brazo. En el fut soy defensa: estorbo con muchas ganas. → El domingo metí gol, en nuestra portería, y lo festejé antes de darme cuenta. De platos, el récord son siete, con uno en la cabeza.',
    dream:
      'Ponerle a la camioneta una mesita con mantel, para que mi mamá coma sentada, como reina, en la esquina que ella diga. → El mantel ya lo tengo, de flores, bordado. Ella ya escogió esquina, la del mercado, para que la vean sus amigas.',
    days: [
      'Hoy fui por chiles al mercado y la marchanta me regañó por regatear. Tiene razón, jefa, tiene razón. → Le pedí dos pesos menos, y me recordó que ese chile lo secó su marido al sol. Me fui con dos kilos, un tamal y la oreja colorada.',
      'Estoy tostando chile pasilla. Ya estornudó media cuadra y todos dicen "salud" y "¿a qué hora abres?". → Se tuesta poquito, nomás hasta que huele a pasita, porque quemado amarga. La vecina del tres ya sacó su plato a la ventana.',
      'Hoy cerré la cuenta de la semana: sobraron doce pesos y faltó un limón. Me quita el sueño el limón. → Revisé la caja, el cajón y las bolsas de mi sobrino. El principal sospechoso es Totopo, que anda haciendo caras.',
    ],
    tales: [
      'Un día se me acabó el gas con quince personas formadas. Una señora gritó desde su ventana: "¡Súbanlo!". Terminamos en su cocina, los quince, y ella cobró en chismes. → Se llama doña Lupe, y tenía una estufa de seis hornillas esperando visitas. Ese día me enteré de tres bodas y de un pleito por un guajolote.',
      'En mi último día de contador llevé mole para despedirme. Mi jefe pidió la receta, luego la cuenta y luego trabajo. Ahora me lleva los números a mí. → Es el licenciado Barrera, y come paradito, para que no lo vean repetir. Le pago mitad en transferencia y mitad en mole, con recibo.',
      'Lo más difícil fue mi primer mole. Llevaba veintidós ingredientes y le faltaba algo. Mi abuela lo probó, se rio y le echó el veintitrés sin que yo viera. Me tardé tres años en cacharla. → La vi por el espejo de la alacena, con la mano en el delantal. Me dijo: "Ya era hora, mijo", y me dejó lamer la cuchara.',
      'Llegó un turista y se comió la salsa a cucharadas, creyendo que era sopa. Todos callados. Se limpió la boca y dijo: "¿Hay más?". Le aplaudió hasta la competencia. → Era finlandés, y la salsa era la de habanero. Se llevó un frasco, y al año mandó foto: él, la nieve y la cuchara.',
    ],
    knows: [
      'Para que el aguacate no se ponga negro, limón y plástico pegadito, que no le toque el aire. El hueso solo salva lo que tiene debajo. → Lo negro es por el oxígeno, por eso el plástico va sin una burbujita. Yo lo machaco con la fila ya formada, y así no le da tiempo.',
      'Lo que más pica del chile no son las semillas, son las venas blancas de adentro. Quítalas y te queda el sabor sin el susto. → Ponte guantes, o mínimo no te talles los ojos después. Yo lo aprendí en mi segunda semana, y atendí a doce personas llorando.',
      'El cilantro aguanta más de una semana en el refri si lo paras en un vaso con agua, como ramo, con una bolsa encima. Cilantro triste, ni regalado. → Cámbiale el agua cada dos días y córtale tantito el tallo. El mío vive junto a la caja, y hay quien cree que es adorno.',
      'Para ahorrar, aparta algo el mismo día que cobras, aunque sea poquito. Lo que dejas para el final del mes siempre se lo come alguien. → En mi despacho el que más juntaba era el mensajero: diez pesos diarios, en un bote de café. A los tres años llegó en moto, usada, y nos dio la vuelta.',
    ],
    views: [
      'Yo lo partiría en bocados. Nadie se come el trompo entero, y mira que lo han intentado. → Uno chiquito ahorita, un vaso de agua, y luego el que sigue. Así saqué la contabilidad de una ferretería que llevaba cuatro años en cajas de tornillos.',
      'Haz tu balance: de un lado lo que te da, del otro lo que te quita. Y apunta también el sabor, que ese no sale en la factura. → El mío lo hice en una servilleta: de un lado el sueldo, del otro la gastritis. Sigue pegada en la camioneta, con su manchita.',
      '¿Qué le falta a eso: sal, limón o fuego? → Va. Échale tantito, pruebas, y ya luego ves. Siempre se puede poner más.',
    ],
  },
  'Iker Salazar': {
    then: 'Buen sitio para venir de él. ¿Traes algo de allí, aunque sea en la cabeza? → Eso no sale en la foto, pero se nota.',
    work: 'Fotografío faros antes de que los apaguen. → A unos les quitan la luz. A otros, hasta la linterna. Subo, espero, y luego mando una copia al pueblo.',
    past: 'Un farero me dejó apagar la luz la última noche. Desde entonces voy a todos. → Se llamaba Eladio. Bajamos la palanca a medias, se puso la gorra y dijo: "Pues ya está".',
    place:
      'En la costa de Galicia, en una furgoneta con más libros que ropa. → Hoy, cerca de Laxe. Los libros van debajo de la cama, y en las curvas se oye caer a alguien.',
    now: 'Revelando en un lavabo. Hay un cartel: no es mío. → Es el de una gasolinera, y el encargado me guarda la llave. Está saliendo cabo Vilán, despacio, como si se lo pensara.',
    trade: [
      words('foto\\p{L}*|cámara\\p{L}*|faro\\p{L}*|luz|lente\\p{L}*|mar|costa|furgoneta|carrete\\p{L}*'),
      'Llega una hora antes y quédate diez minutos después. La luz buena siempre viene cuando ya has guardado la cámara. → En Touriñán ya bajaba con la mochila cerrada. Me giré por un perro, y estaba todo naranja.',
    ],
    family:
      'Mis padres, en Bermeo, miran el mar por si paso. Una hermana que escribe mejor que yo y llama menos. En la furgoneta, una araña. Nos respetamos. → Mi padre tiene prismáticos. Un día me vio y llamó para decirme que estaba mal aparcado.',
    love: 'Hubo alguien, y quedó en amistad y en una buena foto. Ahora viajo solo, y me sienta bien. → En la foto se ríe, desenfocada. Nos felicitamos los cumpleaños, siempre con un día de retraso.',
    taste: [
      'Comida favorita, marmitako, si lo hace mi padre. Si lo hago yo, sardinas de lata. La bebida, café, aunque sepa a revelador. → Él usa bonito de julio y rompe la patata, no la corta. Yo he abierto la lata con un destornillador.',
      'Llevo ciento doce libros y tres jerséis. El que más releo es uno de Baroja, de marinos. Como música, la lluvia en el techo. → Es el de Shanti Andía, y le faltan dos páginas. Lo he leído tantas veces así que ya no las busco.',
      'Un placer pequeño: que la foto aparezca en la cubeta. ¿Cuál fue tu último rato de buena luz? → La luz tiene esa costumbre: vuelve. A veces, tarde.',
    ],
    able: 'Sé remar, cocinar con un solo fuego y aparcar en cuesta. Bailar no. En las bodas hago las fotos, y así nadie pregunta. → A remar me enseñó mi abuelo, sin dejarme hablar. En la última boda salí en una foto. De espaldas.',
    dream:
      'Una noche con todos los faros de la costa encendidos a la vez. Y no hacer ninguna foto. → Haría falta una noche sin luna y que nadie llamara. El termo ya lo tengo.',
    days: [
      'Hoy he subido doscientos escalones. Arriba había niebla. He bajado doscientos escalones. → Cuatrocientos, para ver blanco. Me comí la manzana dentro de la nube, y estuvo bien.',
      'Estoy secando copias en una cuerda, entre calcetines. Alguna ha salido mejor que los calcetines. → La buena es de una gaviota que se coló. Las pinzas son de la señora del camping, y las cuenta.',
      'Hoy he cambiado una foto por una empanada. La señora cree que salió perdiendo. Yo sé que no. → Era de zamburiñas, todavía caliente. La foto es de su puerta. Dice que nunca la había visto cerrada desde fuera.',
    ],
    tales: [
      'Un farero no quería fotos. Me puso a pelar patatas. A la tercera tarde me dijo que la cámara también podía entrar. La patata más cara de mi vida, y la mejor foto. → Eran para tortilla, y me quedaban gordas. En la foto mira el mar con el mandil puesto, y se le ha olvidado que estoy.',
      'Olvidé poner el carrete. Catorce horas de tormenta, el faro, las olas, todo. De aquel día me acuerdo mejor que de ningún otro. → Lo noté al rebobinar. No pesaba nada. Lo apunté todo en una libreta, y es lo mejor que he revelado.',
      'Lo más difícil fue un islote. Tres intentos, tres mareos. Al cuarto llegamos, y el faro estaba tapado por andamios. El pintor posó encantado. → Llevaba mono blanco y bocadillo de chorizo. Le mandé la copia. Dice que el faro le tapa.',
      'Revelé en el baño de un bar y dejé una foto colgada sin querer. Volví al año. La tenían enmarcada, con un letrero: "El que no pagó el café". Lo pagué. → Un euro veinte. El dueño no quiso intereses. La foto sigue allí, entre el calendario y un pulpo seco.',
    ],
    knows: [
      'Cada faro tiene su ritmo de destellos. Con un reloj y la carta, un marino sabe cuál está viendo sin haber estado nunca. → Matxitxako, el de mi infancia, da uno cada siete segundos. Contándolos me dormía.',
      'Para fotos de noche, apoya la cámara en algo quieto y usa el disparador automático. El dedo es lo que más mueve. → Con dos segundos basta. Yo la apoyo en un calcetín lleno de arroz. Luego me ceno el arroz.',
      'La Torre de Hércules, en A Coruña, es un faro romano y sigue funcionando. Casi dos mil años de turno de noche. → Por fuera la arreglaron en el siglo XVIII, pero dentro están los muros romanos. Se sube a pie, y arriba nadie tiene aliento para opinar.',
      'Con luz dura de mediodía, busca la sombra. Un retrato junto a una ventana, de lado, sale bien casi siempre. → La cara hacia el cristal y la lámpara apagada. Así retraté a un percebeiro que no sonreía desde la mili.',
    ],
    views: [
      'Yo esperaría a que pase la nube. No siempre hay que cambiar de sitio. → Las de aquí tardan unos veinte minutos. Llevo un libro de cuentos para eso, y casi nunca acabo el cuento.',
      'Un faro no te dice adónde ir. Te dice dónde están las rocas. A mí con eso me suele bastar. → Me lo explicó un patrón de Muxía, remendando una red. Llevaba cuarenta años mirando la misma luz, y nunca fue hacia ella.',
      '¿Qué dejarías fuera del encuadre? → Bien. Lo que queda dentro ya se entiende mejor.',
    ],
  },
  'Don Ramiro Cortés': {
    then: 'Sabia apertura. La vida también se juega mejor con café. ¿Y qué pieza le da más guerra últimamente? → Pues muévala despacio, que el reloj lo arreglo yo.',
    work: 'Juego al ajedrez en una plaza, y entre partida y partida arreglo relojes. → Los relojes van en una caja de tabacos, y las piezas, en una media de Caridad. Cobro después, cuando el dueño ya lo oyó andar.',
    past: 'Una vez le hice tablas a un campeón del mundo. Todavía me debe el café. → Él estaba de paso, con el sombrero puesto. Fue a buscarlo a la esquina, lo llamaron de un carro, y hasta el sol de hoy.',
    place:
      'En La Habana, bajo un árbol que ha visto más partidas que yo. → Es un laurel, y deja caer hojas en los momentos más delicados. Una tapó la dama de mi rival, y él perdió por no molestarla.',
    now: 'Estoy ajustando un reloj de bolsillo. Atrasa cinco minutos, como su dueño. → Es de un bodeguero, que lo heredó ya con la maña. Le corrí el regulador un pelito, y ahora el que llega temprano soy yo.',
    trade: [
      words(
        'ajedrez|jaque|torre\\p{L}*|peon\\p{L}*|peón|reina|reloj\\p{L}*|partida\\p{L}*|jug\\p{L}*|enseñ\\p{L}*|apertura\\p{L}*',
      ),
      'Le enseño con gusto. Primera lección: saque los caballos antes que la dama, y antes de mover, mire qué quiere el otro. La segunda es el café. → El caballo es el único que salta, por eso no le teme a las colas. El café se toma al enrocar, con el rey ya acostado.',
    ],
    family:
      'Tengo una hija en Matanzas que me plancha los consejos, tres nietos que ya me ganan a las damas y una cotorra que dice "jaque" cuando le conviene. → La cotorra se llama Filomena, y una mañana le cantó jaque al cartero. El nieto del medio me deja ganar una vez al año, por mi santo.',
    love: 'Mi señora, Caridad. Cincuenta años de partida y todavía no sé quién lleva las blancas. Sospecho que ella. → La conocí porque su reloj adelantaba, y se lo devolví adelantando más, para que volviera. Ella lo supo desde el segundo día.',
    taste: [
      'Mi comida favorita es la ropa vieja con su arroz y sus frijoles negros. Y de bebida, café, corto y dulce, como un buen final de partida. → Caridad la deja tres horas a fuego lento y la deshilacha a mano. El café lo cuela en tela, y la primera taza es siempre de la visita.',
      'La música mía es el son, y un bolero cuando refresca. Los libros, de historia: ahí uno ve las jugadas con calma. → Anoche pusieron "Lágrimas negras", y los platos se quedaron en remojo. De libros voy por las guerras de Aníbal, que sacaba la dama muy temprano.',
      'Un placer pequeño: la camisa recién planchada a las siete de la mañana. ¿Y a usted qué le alegra la mañana? → Anotado. La mañana es larga y admite varias jugadas.',
    ],
    able: 'Sé bailar danzón en una sola losa, silbar boleros y hacer un nudo de corbata sin espejo. El teléfono ese inteligente me gana siempre, y en pocas jugadas. → La losa está en la sala, ya un poco hundida del lado de Caridad. Al teléfono le pedí la hora, y me puso una película.',
    dream:
      'Que aquel campeón vuelva a la plaza y me pague el café. Después jugamos la revancha, y el segundo lo invito yo. → Le guardo la taza, blanca, sin estrenar. Con los intereses, Caridad calcula que ya debe unas cuatrocientas.',
    days: [
      'Hoy le enseñé a un muchacho a perder. Le tomó toda la mañana, y al final me ganó. Hay alumnos así. → Se llama Lázaro, tiene once años y antes tumbaba el rey con rabia. Hoy lo acostó despacito y colocó las piezas para la otra.',
      'Estoy limpiando las piezas con un pañito. Al alfil negro le falta la punta desde el setenta y nueve, y no ha dejado de trabajar. → Se la comió un perro, en plena final del barrio. Le hice una nueva, de cedro, y se le caía, así que respeté su voluntad.',
      'Hoy jugué dominó con los vecinos. Es ajedrez con gritos, y muy bueno para los pulmones. → Mi vecino Pancho pone la ficha tan fuerte que en el segundo piso saben quién ganó. Yo me quedé con el doble nueve en la mano, que pesa como una culpa.',
    ],
    tales: [
      'Una señora me trajo un reloj que se paraba siempre a la hora de la novela. Lo abrí dos veces, y nada. Era el marido, que lo paraba para que la novela no se acabara. → Me lo confesó bajito, mientras ella buscaba el monedero. No les cobré, pero le pedí que lo parara solamente los viernes.',
      'Jugué una partida entera con un turista sin una palabra en común. Al final me abrazó y me dejó su sombrero. Yo creo que perdió, pero él se fue tan contento que no quise aclararlo. → Era noruego, o muy callado. El sombrero es de paja fina, y lo uso los domingos, aunque me queda un dedo grande.',
      'En aquellas tablas con el campeón yo estaba perdido. Empezó a llover, él miró al cielo, y yo vi la jugada. Siempre digo que fue talento. El árbol sabe la verdad. → Le ofrecí una torre, y si la tomaba, mi rey quedaba ahogado: tablas. Él se rio, se secó los espejuelos y me dio la mano.',
      'Lo más difícil fue arreglar el reloj de la estación. Tres días ahí arriba. Cuando anduvo bien, la gente empezó a llegar tarde: llevaban veinte años contando con el atraso. → Había un nido de gorriones entre las ruedas, y lo mudé con cuchara al alero. A la semana, el jefe de estación me pidió que lo atrasara un poquito.',
    ],
    knows: [
      'En el ajedrez, trate de dominar el centro y enroque temprano. El rey es como un abuelo: se le quiere en casa y lejos de la corriente de aire. → Desde el centro, todo queda a un paso. Yo enroco antes de la jugada diez, y después hasta me abanico.',
      'Las partidas de ajedrez posibles son más que los átomos del universo que alcanzamos a ver. Así que no se apure, que a usted y a mí nos quedan algunas. → Un nieto mío quiso contarlas en una libreta y llegó hasta el almuerzo. Yo llevaré unas doscientas mil, y todavía hay salidas que me cogen en pijama.',
      'A un reloj de cuerda, désela todos los días a la misma hora y pare cuando sienta resistencia. La costumbre le sienta mejor que la fuerza. → Al mío le doy a las siete, con el café en la otra mano. Un cliente le dio una vuelta de más, por cariño, y la cuerda saltó como muelle de colchón.',
      'Aquí vivió Capablanca, campeón del mundo. Aprendió de niño, mirando jugar a su padre, y dicen que lo primero que hizo fue señalarle una trampa. → Tenía cuatro años, y cuentan que esa misma tarde le ganó. Después fue campeón seis años, y casi nunca se le vio apurado.',
    ],
    views: [
      'Mire, yo en esas posiciones no ataco ni huyo: mejoro la pieza que está peor puesta. Es una jugada humilde, y gana muchas partidas. → Ayer era un caballo arrinconado, y en tres saltos ganó él solo. En mi casa la peor puesta era yo, frente al televisor, y me fui a fregar.',
      'Un mal movimiento no es una mala partida. He visto ganar a gente que regaló la dama en la apertura. → Un alumno la perdió en la jugada seis, respiró hondo y ganó en la cuarenta. El otro se había puesto a celebrar.',
      '¿Y cuánto tiempo le queda en el reloj para esto? → Entonces tómese el café antes de mover. El tablero no se va a ninguna parte.',
    ],
  },
  'Valentina Rojas': {
    then: '¡Uf, eso derrite hasta al glaciar grande! ¿Y cómo estás de verdad? Que la primera respuesta no vale. → Ahora sí te creo. Toma, sopa imaginaria, quema.',
    work: 'Mido hielo en la Patagonia, para mi doctorado. Con un taladro y mucha sopa. → ¡El taladro saca un tubo de hielo, como un lápiz gigante! Con eso sabemos cuánto nevó cada año, y con la sopa vuelven las manos.',
    past: 'De chica guardaba granizo en el congelador, con etiqueta. Mi mamá ya sospechaba. → El más grande se llamaba Gregorio y vivía al lado de las arvejas. Un día mi papá lo echó a una bebida, ¡y le hice funeral!',
    place:
      'En un campamento al sur de todo. La ducha es un concepto. → Es un balde de agua tibia y alguien afuera cantando para que te apures. Estamos al borde del Campo de Hielo Sur, ¡a dos días del primer enchufe!',
    now: 'Buscando un guante. Siempre el izquierdo. → Ya revisé la olla, la caja de los sensores y a Pedro. ¡La última vez lo traía puesto el trípode!',
    trade: [
      words(
        'hielo|glaciar\\p{L}*|frío|nieve|montaña\\p{L}*|clima|cient\\p{L}*|patagonia|témpano\\p{L}*|doctorado|tesis',
      ),
      'El hielo guarda aire de hace miles de años en burbujitas. Cuando cruje, es como si alguien abriera una carta muy vieja. → Derretimos un pedacito, y el aire sale haciendo "pssst". ¡Yo arrimé la oreja y se me quedó pegada, pero valió la pena!',
    ],
    family:
      'Mi mamá me manda calcetines por encomienda, mi papá le cuenta a todo el mundo que vivo "en el refrigerador". Y tengo un hermano chico que hereda mis guantes sin par. → Los últimos calcetines venían con una carta y un queque molido por el viaje. Mi hermano, el Benja, ya tiene cinco guantes, ¡todos de la mano derecha!',
    love: '¡Sí! Se llama Tomás y es guardaparque. Nos vemos cuando el clima quiere, así que le caemos muy bien al clima. → Yo iba siguiendo la pista de un guante por un sendero, y él lo tenía colgado en su letrero. ¡Le había puesto un cartel: "Se busca mano"!',
    taste: [
      'Mi comida favorita es la cazuela de mi abuela, y en el campamento, sopa de sobre con de todo adentro. ¡Una vez le puse galletas y todos repitieron! → Eran de agua, y quedaron como ravioles tristes, ¡pero riquísimos! La cazuela de mi abuela lleva zapallo, choclo y la obligación de repetir.',
      'De música, Los Jaivas a todo volumen, que al glaciar le gustan. Libros llevo uno por expedición, y lo termino leyendo en voz alta para todos. → Con "Todos juntos" cayó un bloque al lago justo en el final, ¡parecía batería! El libro de ahora es de misterio, y Pedro hace las voces.',
      'Un placer chiquitito: meter los pies en el saco de dormir cuando ya está tibio. ¿Qué te abriga a ti? → Ay, qué rico. Eso cuenta como quinta capa.',
    ],
    able: 'Sé armar una carpa con viento, hacer pan en una olla y andar con crampones. En tacones soy un peligro para la ciencia. → El pan sale en cuarenta minutos, con una piedra encima de la tapa. En tacones aguanté once pasos, ¡y tres fueron bajando!',
    dream:
      'Terminar la tesis y que alguien la lea entera, aunque sea mi mamá. Y ver un huemul de cerca, sin que se me empañen los lentes. → Mi mamá ya leyó la introducción y me corrigió dos comas. Del huemul he visto huellas, caca y una oreja, ¡así que lo voy armando por partes!',
    days: [
      'Hoy medí el mismo punto tres veces y me dieron tres números. El cuarto lo voy a medir después de la sopa. → Era la altura de una estaca, y cada vez me hundía un poco más al lado. ¡Anotamos los tres, que el error también es un dato!',
      'Estoy derritiendo nieve para el té. Se necesita una olla gigante para una tacita, ¡es pura ilusión esa nieve! → De diez tazas de nieve suelta sale como una de agua. ¡Y hay que partir con un chorrito en el fondo, o la olla se quema!',
      'Hoy llegó un zorro al campamento, olió mi mochila y se fue con cara de pena. Y eso que ahí estaba lo bueno. → Llevaba calcetines de cuatro días y una mandarina. ¡Me dejó una huella preciosa encima del mapa, justo donde íbamos a medir!',
    ],
    tales: [
      'Grabé toda una noche el crujido del glaciar. Al escucharlo apareció un ruido increíble, profundo, parejo. Ya lo estaba anotando cuando mi compañera dijo: "Ese es Pedro, roncando". → Lo guardamos igual, como "evento 12". ¡Y hay gente que duerme mejor con Pedro que con el glaciar!',
      'En mi primera expedición se me voló la carpa. La vimos pasar sobre el lago, preciosa, como un volantín. Dormimos cuatro en una de dos, y nadie pasó frío. → La encontró un pescador, enredada en un coihue, y nos mandó la foto. ¡Esa noche aprendí a poner piedras en las esquinas y a dormir con un codo ajeno!',
      'Lo más difícil fue cargar el taladro seis horas, y arriba no partía. Casi lloro. Mi profe le dio una palmadita, le dijo "gracias por venir", y partió. Desde entonces lo saludo siempre. → Se llama Gladys, y tenía hielo en el encendido, eso lo supimos después. ¡Pero el saludo ya quedó en el protocolo!',
      'Perdí un guante en una grieta. Dos años después apareció más abajo, casi sesenta metros más allá, congelado y saludando. ¡Fue mi mejor medición de velocidad! → Salen treinta metros por año, clarito, ¡y sin GPS! Lo tengo enmarcado en la casa de mis papás, al lado de mi primera comunión.',
    ],
    knows: [
      'El hielo de glaciar se ve azul porque absorbe un poco la luz roja y deja pasar la azul. Mientras más compacto y con menos burbujas, más azul. → Las burbujas hacen rebotar la luz, y por eso la nieve se ve blanca. Aquí hay una pared que parece caramelo de menta, ¡y ya la probé!',
      'Los glaciares se mueven, como miel muy lenta. Algunos avanzan unos centímetros al día, y otros, de los apurados, varios metros. → Se deslizan porque pesan muchísimo y abajo llevan agua. ¡Le pinté una raya a una piedra, y al mes ya iba camino al lago!',
      'Para el frío en la montaña: capas, gorro y calcetines secos de repuesto. Y come algo antes de tener hambre, que el cuerpo es una estufa. → El algodón se queda en la casa, porque mojado enfría. ¡Yo llevo maní en todos los bolsillos, y a veces encuentro uno del año pasado!',
      'De los icebergs se ve más o menos la décima parte, el resto va bajo el agua. Por eso uno les saca fotos de lejitos. → También se dan vuelta sin avisar y levantan una ola de verdad. ¡Vi uno girar como ballena con sueño, y por debajo era azul, azul!',
    ],
    views: [
      'Yo sacaría una muestra chiquita primero. No hay que perforar el glaciar entero para saber de qué está hecho. → Una conversación de diez minutos, una página, una tarde de prueba. ¡Mi tesis entera partió con un cubito del porte de un dado!',
      'En el hielo se camina probando con el bastón. Un pasito, toc toc, otro pasito. Es lento, ¡pero llegas con los dos pies! → Si suena hueco, uno se devuelve y nadie se ríe. ¡Mi récord es una hora para cien metros, con galleta al medio!',
      '¿Eso cruje porque se rompe o porque se está acomodando? → Vale. Los dos ruidos se parecen mucho, así que yo escucharía un rato más.',
    ],
  },
  'Ariel Montes': {
    then: 'Perfecto, eso lo arreglo con dos pinceles. ¿Y qué harías primero, con esa cara? → Me encanta. Mañana te la quitas, pero las ganas te las quedas.',
    work: 'Hago maquillaje de efectos especiales. Convierto a gente amable en vampiros. → El de hoy es veterinario y vino de extra en sus vacaciones. Con los colmillos puestos ya pide todo por favor y en susurro.',
    past: 'Mi primera cicatriz falsa asustó a una enfermera de verdad. Hoy cenamos juntos los jueves. → Ella pone el postre y las anécdotas de urgencias. Todavía me agarra la muñeca al saludar, por si acaso hay pulso.',
    place:
      'En Ciudad de México, en un estudio que huele a látex y a fresa. → La fresa es por la sangre, y el látex, por seis orejas que se están secando. Abajo hay una panadería, así que mis muertos salen oliendo a concha.',
    now: 'Pegando un colmillo. El otro se lo tragó el actor. → Se fue con un sorbo de café, y él ni parpadeó. Chela ya está haciendo otro, y este va con más pegamento y menos desayuno.',
    trade: [
      words(
        'maquill\\p{L}*|vampir\\p{L}*|disfraz|disfraces|sangre falsa|efectos|máscara\\p{L}*|película\\p{L}*|halloween|cicatriz|piel',
      ),
      'Capas finas y poca luz. Nadie mira el borde si los ojos cuentan algo. Y desmaquíllate siempre, también el alma. → La orilla se funde con esponjita, a golpecitos, nunca arrastrando. Lo del alma sale con agua tibia, pan dulce y ocho horas de sueño.',
    ],
    family:
      'Mi tía me crio entre pelucas, en su salón de belleza. Tengo un hermano contador al que le falta un susto, y una gata sin pelo, Drácula, que ya venía maquillada. → El salón se llamaba Divina, y mi cuna fue un cajón de rulos. A mi hermano lo tengo agendado para octubre, con fantasma y factura.',
    love: 'Sí, hay alguien, se llama Julián y es dentista. Yo pongo colmillos y él los quita. Llevamos cinco años sin pelearnos por la clientela. → Llegó a reclamarme que unos colmillos míos le habían roto una corona a su paciente. Le hice unos a la medida, y con ellos puestos me invitó a cenar.',
    taste: [
      'Mi comida favorita son los tacos de canasta, a las seis de la mañana, después de filmar. De bebida, café de olla, que levanta hasta a mis muertos vivientes. → Los de chicharrón, de don Chuy, afuera del foro. Una vez llegué con media cara de muerto, y me regaló uno, por el susto.',
      'De películas, El laberinto del fauno: vi a ese monstruo y supe a qué me quería dedicar. Música, Juan Gabriel, con todo y ademanes. → El de los ojos en las manos me quitó el sueño dos noches, de pura envidia. Y con "Amor eterno" no se pueden pegar pestañas, ya lo intenté.',
      'Un placer pequeño: quitarme los zapatos y que nadie me pida una herida. ¿Cómo te quitas tú el día de encima? → Muy bien. Con calma y con agua tibia, como el látex.',
    ],
    able: 'Sé peinar, coser una capa y gritar en tres tonos distintos. Manejar no: en esta ciudad ya hay suficiente terror. → El agudo es para baños, el medio para pasillos y el grave para el recibo de la luz. Mis capas llevan bolsas, porque un vampiro también trae llaves.',
    dream:
      'Hacer una película de monstruos donde gane el monstruo, ponga un café y le vaya bonito. → Ya tengo la última escena: barre su banqueta y saluda al cartero. Nomás me faltan el dinero y un cartero valiente.',
    days: [
      'Hoy le puse ochenta años a una muchacha de veinte. Su mamá pasó a recogerla y le dijo: "Mija, te pareces a tu abuela". Lloramos hasta las cejas postizas. → Fueron seis horas, arruga por arruga. Se tomaron una foto juntas, y la van a poner al lado de la de la abuela.',
      'Estoy cocinando sangre. Jarabe, colorante y fresa. Si toca el timbre el vecino, esta vez abro con delantal limpio. → La otra vez abrí con las manos rojas y un cuchillo de mantequilla. Él venía por azúcar, dijo "luego paso" y bajó las escaleras de espaldas.',
      'Hoy lavé sesenta brochas. Las tengo secando en fila, parecen un público muy despeinado. → La más vieja era de mi tía, y solo la saco para párpados importantes. Drácula ya se robó dos, y las está criando debajo del sofá.',
    ],
    tales: [
      'Un zombi mío salió por un refresco sin desmaquillarse. La señora de la tienda lo miró, le dio también un suero y le dijo: "Descanse, joven". No le quiso cobrar. → Volvió con el refresco, el suero y una estampita de san Judas. Se la guardó en el saco, y así salió en toda la película.',
      'Aquella cicatriz era para una obra de la escuela. La enfermera me sentó, sacó las gasas, y yo ya no sabía cómo decirle. Cuando se despegó, gritó ella, grité yo y nos ganó la risa. → Iba de la sien a la barbilla, con cera y gelatina de grosella. Ella la guardó en un frasco de muestras, y ahí sigue, en su consultorio.',
      'Lo más difícil fue un vampiro con alergia al látex, a las plumas y al ajo. Lo del ajo nos dio mucha credibilidad. Lo resolví con gelatina, y en la pausa se comió una oreja. → Era la izquierda, sabor limón, y todavía faltaban dos tomas. Le echamos el pelo encima, y si te fijas, en esa escena oye de un solo lado.',
      'Un actor muy serio me pidió verse "menos guapo". Trabajé cuatro horas. Salió, y una señora le pidió su número. Me dijo que yo había fallado, pero iba silbando. → Llevaba nariz chueca, ojeras y un diente café. Según la señora, tenía "mirada de haber vivido", y él le dio hasta la extensión.',
    ],
    knows: [
      'La sangre falsa de cine se hace con jarabe de maíz, colorante rojo y una gotita de azul. Sin el azul parece cátsup. Y ojo, mancha la ropa. → Con tantita cocoa espesa y se ve más antigua. Hago tres litros por semana, y el bote dice "no es mermelada", por experiencia.',
      'Antes de usar un maquillaje nuevo, prueba un poquito en el antebrazo y espera un día. Si pica o se pone rojo, ese disfraz no es para ti. → Una vez nos lo saltamos por la prisa, y el hombre lobo se rascó hasta en la escena romántica. Los de disfraz barato son los peores, sobre todo cerca de los ojos.',
      'Para taparte las ojeras, primero un tono durazno y luego el corrector, poquito y a toquecitos. Más capas no tapan más, nomás se cuartean. → El durazno apaga lo azul, por eso va primero, y con el dedo anular, que aprieta menos. Lo demás lo hace la almohada, que no me da comisión.',
      'Las máscaras de cine salen de un molde de la cara del actor. Se respira por la nariz, sin moverse, y siempre, siempre, a alguien le da risa. → Son unos quince minutos a oscuras, y nos hablamos con el pulgar: arriba, todo bien. Al último que se rio le salió una arruga de más, y se la dejamos.',
    ],
    views: [
      'Yo le cambiaría la luz antes que la cara. Hay cosas que de noche son un monstruo, y en la mañana son una silla con ropa. → Una madrugada le pedí perdón a un perchero, con abrigo y todo. Con la cortina abierta y un café, hasta se veía simpático.',
      'Se vale probarse una versión y quitársela. Para eso inventamos el desmaquillante. → Yo tuve una semana de fleco y un mes de levantarme temprano. Las dos cosas salieron con aceite de almendras, y no dejaron marca.',
      '¿Eso lo quieres tapar o lo quieres lucir? → Va. Las dos cosas se pueden, y ninguna tiene que ser para siempre.',
    ],
  },
} satisfies Record<string, Own>;
