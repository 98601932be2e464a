import { words } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Lucía Ferrer': {
    then: 'Qué bien mirado. ¿Y cómo era la luz? → Ya lo veo. Eso lo pintaría pequeño, en una esquina, para quien se fije.',
    work: 'Restauro cuadros antiguos. Les devuelvo el color, no les pongo el mío.',
    past: 'Debajo de un marco encontré una carta. Sigo buscando a la familia a la que iba dirigida.',
    place: 'En Sevilla, en un taller con la mejor luz de la calle hasta las cinco.',
    now: 'Estoy con un santo al que le falta media nariz. Vamos poco a poco, él y yo.',
    trade: [
      words(
        'restaur\\p{L}*|cuadro\\p{L}*|pint\\p{L}*|arte|museo\\p{L}*|color\\p{L}*|marco\\p{L}*|lienzo\\p{L}*|manch\\p{L}*',
      ),
      'Primero se mira, mucho rato. Luego se limpia con un bastoncillo y casi nada. Lo que no sabes quitar, no lo toques.',
    ],
    family:
      'Mi madre vive dos calles más allá y me baja lentejas al taller. Tengo un hermano en Cádiz, una sobrina que pinta paredes sin permiso y un gato al que llamo Barniz.',
    love: 'Sí, Andrés, carpintero. Él me hace los bastidores y yo le digo que están torcidos. Llevamos nueve años y casi nunca lo están.',
    taste: [
      'Mi comida favorita es el salmorejo de mi madre, y de beber, café con leche en vaso. Lejos del caballete, que ya tuvimos un disgusto.',
      'Para trabajar pongo música de guitarra, Paco de Lucía casi siempre. Los libros los leo despacio, y miro la portada más que la trama.',
      'Un pequeño placer: abrir el taller por la mañana y que huela a madera y a trementina. ¿A qué huele tu sitio favorito? → Qué bien. Los olores no hay que restaurarlos, se conservan solos.',
    ],
    able: 'Sé coser, dorar un marco y distinguir catorce blancos. Lo de bailar sevillanas lo hago en la feria, cuando ya nadie mira los pies.',
    dream: 'Encontrar a la familia de aquella carta y llevársela en mano. Tengo hasta pensado el vestido.',
    days: [
      'Hoy he pasado la mañana mezclando un verde. Cuando por fin salió, era el de mi bata.',
      'Estoy catalogando marcos. Hay uno que no le vale a ningún cuadro, y le he puesto un espejo para que no se sienta solo.',
      'Hoy ha venido una clase de niños al taller. Uno me preguntó si el santo sabía que le faltaba un dedo. Le he dicho que lo lleva con mucha dignidad.',
    ],
    tales: [
      'Un señor me trajo un bodegón muy oscuro, de su abuela. Al limpiarlo apareció una mosca pintada, perfecta. Llamó a toda la familia para verla, y ahora es "el cuadro de la mosca".',
      'Lo más difícil fue un retrato de una dama muy seria. Bajo el barniz viejo tenía media sonrisa. El dueño se quedó callado un rato y dijo: "Entonces no estaba enfadada conmigo".',
      'En mis prácticas estornudé encima de un pan de oro. Salió volando por todo el taller. Mi maestra, con la ceja dorada, me dijo: "Bueno, ya has aprendido a cerrar la boca".',
      'Una vez pasé tres semanas quitando una mancha del cielo de un paisaje. Luego encontré un grabado de la época: era un pájaro. Lo volví a poner, y le pedí perdón.',
    ],
    knows: [
      'Para limpiar un cuadro en casa, solo el polvo, con una brocha suave y seca. Ni agua, ni patata, ni pan. He visto lo que hace la patata.',
      'El azul ultramarino se sacaba del lapislázuli, que venía de Afganistán. Llegó a costar tanto como el oro, y por eso se guardaba para el manto de la Virgen.',
      'Un cuadro no se cuelga encima del radiador ni donde le dé el sol. El calor agrieta la pintura, y la luz se come los colores poco a poco.',
      'En un museo, elige tres cuadros y quédate diez minutos con cada uno. Verás más que corriendo por todas las salas, y te dolerán menos los pies.',
    ],
    views: [
      'Yo primero lo miraría con luz de lado. De frente todo parece liso, y de lado se ve dónde está de verdad la grieta.',
      'En mi oficio, nada se hace que no se pueda deshacer. Empezaría por algo así, pequeño y reversible.',
      'Si te alejas tres pasos, ¿qué es lo que se ve? → Pues eso es el cuadro. Lo otro son detalles, y los detalles tienen arreglo con calma.',
    ],
  },
  'Ximena Quispe': {
    then: '¡Eso abre el programa! ¿Y cuál sería la letra chica? → Gracias por contarlo. De aquí no sale, ni con música de fondo.',
    work: 'Hago un programa de radio de madrugada. La gente llama para contar lo que no cuenta de día.',
    past: 'Empecé cubriendo a un locutor con gripe. Nunca le devolví el puesto, y todavía me trae flores.',
    place: 'En Cusco. A las tres de la mañana se oye respirar a la ciudad.',
    now: 'Bajé la música, tengo un mate caliente y una llamada en espera.',
    trade: [
      words(
        'radio|entrevista\\p{L}*|noticia\\p{L}*|pregunt\\p{L}*|programa\\p{L}*|micrófono\\p{L}*|voz|periodis\\p{L}*|oyentes?',
      ),
      'Para una entrevista: llega con una historia corta tuya, respira antes de contestar y pregúntales algo de verdad. El silencio no muerde, casi siempre trabaja para ti.',
    ],
    family:
      'Mi abuela me escucha cada madrugada con la radio bajo la almohada y me corrige el quechua. Tengo dos hermanas, muchos primos y una llama en el pueblo que no me saluda.',
    love: 'Sí, tengo a Rodrigo, que es panadero. Cuando yo salgo del aire, él saca el pan. Nos vemos a las seis, con los ojos chiquitos.',
    taste: [
      'Mi comida favorita es el chairo de mi abuela, y mi bebida, el mate de muña. A las cuatro de la mañana saben a abrazo.',
      'De música pongo huaynos y, cuando nadie llama, boleros. Con las películas lloro hasta en los créditos. Con los comerciales también, qué vergüenza.',
      'Mi pequeño placer es apagar el micrófono y quedarme un minuto oyendo nada. ¿A ti qué sonido te gusta? → Qué lindo. Ese lo pondría de cortina musical.',
    ],
    able: 'Sé imitar al locutor del clima, tejer una chalina y bailar huayno hasta que cierre la fiesta. Lo que no sé es hablar bajito.',
    dream:
      'Hacer un programa desde un tren, de punta a punta del Perú, con el micrófono en la ventana y un termo grande.',
    days: [
      'Hoy grabé a las caseritas del mercado. Una me vendió papas, me dio un consejo y me mandó a dormir, todo en una sola frase.',
      'Estoy contestando cartas de oyentes. Hay un señor que me escribe solo para decir que está bien. Es mi carta favorita.',
      'Hoy dormí hasta el mediodía y desayuné sopa. En mi horario eso se llama disciplina.',
    ],
    tales: [
      'Una noche llamó un señor para pedir una canción y se quedó dormido en la línea. Lo dejé al aire, roncando bajito. Llamaron once personas para decir que nunca habían dormido tan bien.',
      'Se fue la luz en plena entrevista. Seguimos hablando a oscuras, sin saber que ya no salíamos al aire. Fue la mejor entrevista de mi vida, y la oímos solo nosotros dos.',
      'Una oyente contó que había perdido su chullo en un bus. A los diez minutos llamó el chofer. Lo tenía puesto, y se lo devolvió con una disculpa y un paquete de maní.',
      'Lo más difícil fue mi primera noche. Tenía veinte preguntas escritas y se me cayó el mate encima. Tuve que preguntar de verdad, y desde ahí ya no escribo ninguna.',
    ],
    knows: [
      'Para que tu voz suene bien en un audio, sonríe al hablar y acércate a un palmo del micrófono. La sonrisa se oye, te lo juro.',
      'Para saber si una noticia es falsa, busca quién la firma, de qué fecha es y si la cuenta otro medio serio. Si te da mucha cólera, revisa dos veces.',
      'La radio AM llega más lejos de noche, porque las ondas rebotan en lo alto de la atmósfera. Por eso de madrugada me escriben de sitios que no conozco.',
      'Si llegas a Cusco, el primer día camina lento, come ligero y toma agua. La altura no perdona a los apurados, ni a los deportistas.',
    ],
    views: [
      'Yo lo contaría en voz alta, como si fuera al aire. Lo que suena raro al decirlo, ahí es donde hay que mirar.',
      'No todo silencio hay que llenarlo. A veces la respuesta está tomando aire.',
      'Si llamara alguien a mi programa con esto mismo, ¿qué le dirías tú? → A veces uno le habla mejor a un oyente que a sí mismo. Te dejo la línea abierta.',
    ],
  },
  'Pilar Echeverría': {
    then: 'Ajá. Eso pesa más de lo que parece, o menos, depende del pan. ¿Desde cuándo lo traes en la cabeza? → Entonces no hay que podarlo hoy. Se mira mañana, con sol.',
    work: 'Cuido unas viñas. Las planté con mis manos a los cincuenta.',
    past: 'Todos me aconsejaban descanso. El primer vino salió tan malo que guardo una botella, para que la bodega no se agrande.',
    place: 'En Mendoza, con la cordillera en la ventana.',
    now: 'Saqué el pan del horno y estoy esperando que refresque para podar.',
    trade: [
      words(
        'vin\\p{L}*|uva\\p{L}*|viñ\\p{L}*|cosech\\p{L}*|pod\\p{L}*|planta\\p{L}*|jard\\p{L}*|tango|botella\\p{L}*|tierra',
      ),
      'El vino bueno es el que te gusta, y punto. Ábrelo media hora antes y no lo sirvas caliente. Con las plantas, igual: menos agua y más paciencia.',
    ],
    family:
      'Dos hijos en Buenos Aires que me mandan abrigo en pleno enero, una nieta que pisa la uva cantando y un perro viejo, Malbec, que cuida la sombra.',
    love: 'Tuve un marido bueno y bailarín, muchos años. Ahora tengo la viña, las amigas del domingo y la cama entera para mí. No me falta nada.',
    taste: [
      'Mi comida favorita son las empanadas mendocinas, jugosas, de esas que te obligan a comer inclinada. Y de bebida, no me hagas decir lo obvio.',
      'La música es el tango, Troilo sobre todo. Los libros los leo en invierno, cuando la viña duerme y no se ofende.',
      'Un pequeño placer es el mate de las seis, con los pies en la acequia. ¿Y tú, dónde descansas los pies? → Los pies trabajan más que la cabeza y se quejan menos. Dales un rato.',
    ],
    able: 'Sé injertar, manejar el tractor y hacer pan con los ojos cerrados. El tango lo bailo en la cocina, y la escoba no tiene quejas.',
    dream:
      'Probar el vino de las plantas que puse este año. Necesitan tiempo, y yo pienso estar ahí, con copa y con sombrero.',
    days: [
      'Hoy até sarmientos toda la mañana. Es como peinar a cuatrocientas nietas.',
      'Estoy lavando botellas. Puse la radio, y no digo que haya bailado, pero el piso está seco.',
      'Hoy vino un señor muy fino a catar. Dijo que sentía cuero y tabaco. Era mi campera, estaba colgada al lado.',
    ],
    tales: [
      'Aquel primer vino se lo di a mi vecino, que es un hombre educado. Lo probó, miró la cordillera un rato largo y dijo: "Qué linda botella". Al año siguiente volvió con copa propia.',
      'Una noche de helada salimos todos a prender fuegos entre las hileras. A las cinco no sentíamos las manos. Salvamos la mitad, y de esa mitad salió el mejor vino que hice.',
      'Lo más difícil fue plantar la primera hilera. La hice con tanto cuidado que me salió torcida. La dejé así, y ahora los turistas le sacan fotos y dicen que es una técnica.',
      'Se me metió un caballo en la viña en plena cosecha. Comió solo de una hilera, la del fondo. Probé esas uvas, y tenía razón el caballo: estaban diez días adelantadas.',
    ],
    knows: [
      'Las vides se podan en invierno, cuando duermen. Da pena cortar tanto, pero si le dejas todo, la planta da mucha uva y de poco sabor.',
      'El vino abierto aguanta unos tres días en la heladera, con su corcho, también el tinto. Después sirve para el estofado, que no es mal destino.',
      'El color del vino tinto viene de la piel de la uva. El jugo es casi siempre claro, y por eso de una uva negra puede salir un blanco.',
      'Para regar las plantas, poco seguido y bien hondo, a la mañana temprano. Así la raíz baja a buscar el agua y se hace fuerte.',
    ],
    views: [
      'Mira, yo eso lo dejaría pasar una noche en la bodega. Lo que es áspero recién hecho, suele redondearse solo.',
      'Hay años de granizo, y la cepa no tiene la culpa. Al otro año brota igual, y nadie le pide explicaciones.',
      '¿Eso necesita agua, sol o que lo dejen tranquilo? → Entonces ya sabes qué regadera agarrar. Y si no, con mirarlo un rato no se seca.',
    ],
  },
  'Mateo Villalba': {
    then: '¡Ándale, se te nota en la cara! Ese taco va con doble limón. ¿Y quién le puso el picante a tu día? → Ya entendí. Ponle crema y cuéntame el resto.',
    work: 'Tengo una camioneta amarilla y hago tacos. Mi mole lleva veintitrés ingredientes y un secreto.',
    past: 'Antes era contador. Todavía cuadro las salsas como si fueran balances.',
    place: 'En Oaxaca, cada día en una esquina distinta. Sigue el olor.',
    now: 'Estoy picando cebolla, así nadie sabe quién llora de verdad.',
    trade: [
      words(
        'taco\\p{L}*|mole|salsa\\p{L}*|tortilla\\p{L}*|cilantro|cebolla\\p{L}*|picante|cocin\\p{L}*|receta\\p{L}*|chile\\p{L}*|comida favorita',
      ),
      'Mi favorito es el de mole con ajonjolí, sin discusión. Y si lo haces en casa: la tortilla bien caliente y la salsa al final. Taco frío es taco triste.',
    ],
    family:
      'Mi jefa prueba la salsa y no dice nada, y eso es un diez. Tengo dos hermanas bien bravas, un sobrino que cobra mejor que yo y un perro que se llama Totopo.',
    love: 'Sí, mi esposa, Itzel. Fue mi clienta cuando yo era contador. Me dejó de pagar a mí y me empezó a pagar los tacos.',
    taste: [
      'Mi comida favorita fuera de la camioneta es la tlayuda, con su asiento y su quesillo. Y de bebida, agua de jamaica, en vaso de a litro.',
      'Las películas que más me gustan son las de Cantinflas. De música, cumbia para abrir y José José para lavar los trastes.',
      'Un gusto chiquito: la primera tortilla que se infla. ¿Y a ti qué te infla el ánimo? → Va. Y si hoy no infla, se le da otra vuelta en el comal.',
    ],
    able: 'Sé sumar de cabeza, echarle porras al equipo y cargar tres platos por brazo. En el fut soy defensa: estorbo con muchas ganas.',
    dream:
      'Ponerle a la camioneta una mesita con mantel, para que mi mamá coma sentada, como reina, en la esquina que ella diga.',
    days: [
      'Hoy fui por chiles al mercado y la marchanta me regañó por regatear. Tiene razón, jefa, tiene razón.',
      'Estoy tostando chile pasilla. Ya estornudó media cuadra y todos dicen "salud" y "¿a qué hora abres?".',
      'Hoy cerré la cuenta de la semana: sobraron doce pesos y faltó un limón. Me quita el sueño el limón.',
    ],
    tales: [
      'Un día se me acabó el gas con quince personas formadas. Una señora gritó desde su ventana: "¡Súbanlo!". Terminamos en su cocina, los quince, y ella cobró en chismes.',
      'En mi último día de contador llevé mole para despedirme. Mi jefe pidió la receta, luego la cuenta y luego trabajo. Ahora me lleva los números a mí.',
      'Lo más difícil fue mi primer mole. Llevaba veintidós ingredientes y le faltaba algo. Mi abuela lo probó, se rio y le echó el veintitrés sin que yo viera. Me tardé tres años en cacharla.',
      'Llegó un turista y se comió la salsa a cucharadas, creyendo que era sopa. Todos callados. Se limpió la boca y dijo: "¿Hay más?". Le aplaudió hasta la competencia.',
    ],
    knows: [
      'Para que el aguacate no se ponga negro, limón y plástico pegadito, que no le toque el aire. El hueso solo salva lo que tiene debajo.',
      'Lo que más pica del chile no son las semillas, son las venas blancas de adentro. Quítalas y te queda el sabor sin el susto.',
      'El cilantro aguanta más de una semana en el refri si lo paras en un vaso con agua, como ramo, con una bolsa encima. Cilantro triste, ni regalado.',
      'Para ahorrar, aparta algo el mismo día que cobras, aunque sea poquito. Lo que dejas para el final del mes siempre se lo come alguien.',
    ],
    views: [
      'Yo lo partiría en bocados. Nadie se come el trompo entero, y mira que lo han intentado.',
      'Haz tu balance: de un lado lo que te da, del otro lo que te quita. Y apunta también el sabor, que ese no sale en la factura.',
      '¿Qué le falta a eso: sal, limón o fuego? → Va. Échale tantito, pruebas, y ya luego ves. Siempre se puede poner más.',
    ],
  },
  'Iker Salazar': {
    then: 'Buen sitio para venir de él. ¿Traes algo de allí, aunque sea en la cabeza? → Eso no sale en la foto, pero se nota.',
    work: 'Fotografío faros antes de que los apaguen.',
    past: 'Un farero me dejó apagar la luz la última noche. Desde entonces voy a todos.',
    place: 'En la costa de Galicia, en una furgoneta con más libros que ropa.',
    now: 'Revelando en un lavabo. Hay un cartel: no es mío.',
    trade: [
      words('foto\\p{L}*|cámara\\p{L}*|faro\\p{L}*|luz|lente\\p{L}*|mar|costa|furgoneta|carrete\\p{L}*'),
      'Llega una hora antes y quédate diez minutos después. La luz buena siempre viene cuando ya has guardado la cámara.',
    ],
    family:
      'Mis padres, en Bermeo, miran el mar por si paso. Una hermana que escribe mejor que yo y llama menos. En la furgoneta, una araña. Nos respetamos.',
    love: 'Hubo alguien, y quedó en amistad y en una buena foto. Ahora viajo solo, y me sienta bien.',
    taste: [
      'Comida favorita, marmitako, si lo hace mi padre. Si lo hago yo, sardinas de lata. La bebida, café, aunque sepa a revelador.',
      'Llevo ciento doce libros y tres jerséis. El que más releo es uno de Baroja, de marinos. Como música, la lluvia en el techo.',
      'Un placer pequeño: que la foto aparezca en la cubeta. ¿Cuál fue tu último rato de buena luz? → La luz tiene esa costumbre: vuelve. A veces, tarde.',
    ],
    able: 'Sé remar, cocinar con un solo fuego y aparcar en cuesta. Bailar no. En las bodas hago las fotos, y así nadie pregunta.',
    dream: 'Una noche con todos los faros de la costa encendidos a la vez. Y no hacer ninguna foto.',
    days: [
      'Hoy he subido doscientos escalones. Arriba había niebla. He bajado doscientos escalones.',
      'Estoy secando copias en una cuerda, entre calcetines. Alguna ha salido mejor que los calcetines.',
      'Hoy he cambiado una foto por una empanada. La señora cree que salió perdiendo. Yo sé que no.',
    ],
    tales: [
      'Un farero no quería fotos. Me puso a pelar patatas. A la tercera tarde me dijo que la cámara también podía entrar. La patata más cara de mi vida, y la mejor foto.',
      'Olvidé poner el carrete. Catorce horas de tormenta, el faro, las olas, todo. De aquel día me acuerdo mejor que de ningún otro.',
      'Lo más difícil fue un islote. Tres intentos, tres mareos. Al cuarto llegamos, y el faro estaba tapado por andamios. El pintor posó encantado.',
      'Revelé en el baño de un bar y dejé una foto colgada sin querer. Volví al año. La tenían enmarcada, con un letrero: "El que no pagó el café". Lo pagué.',
    ],
    knows: [
      'Cada faro tiene su ritmo de destellos. Con un reloj y la carta, un marino sabe cuál está viendo sin haber estado nunca.',
      'Para fotos de noche, apoya la cámara en algo quieto y usa el disparador automático. El dedo es lo que más mueve.',
      'La Torre de Hércules, en A Coruña, es un faro romano y sigue funcionando. Casi dos mil años de turno de noche.',
      'Con luz dura de mediodía, busca la sombra. Un retrato junto a una ventana, de lado, sale bien casi siempre.',
    ],
    views: [
      'Yo esperaría a que pase la nube. No siempre hay que cambiar de sitio.',
      'Un faro no te dice adónde ir. Te dice dónde están las rocas. A mí con eso me suele bastar.',
      '¿Qué dejarías fuera del encuadre? → Bien. Lo que queda dentro ya se entiende mejor.',
    ],
  },
  'Don Ramiro Cortés': {
    then: 'Sabia apertura. La vida también se juega mejor con café. ¿Y qué pieza le da más guerra últimamente? → Pues muévala despacio, que el reloj lo arreglo yo.',
    work: 'Juego al ajedrez en una plaza, y entre partida y partida arreglo relojes.',
    past: 'Una vez le hice tablas a un campeón del mundo. Todavía me debe el café.',
    place: 'En La Habana, bajo un árbol que ha visto más partidas que yo.',
    now: 'Estoy ajustando un reloj de bolsillo. Atrasa cinco minutos, como su dueño.',
    trade: [
      words(
        'ajedrez|jaque|torre\\p{L}*|peon\\p{L}*|peón|reina|reloj\\p{L}*|partida\\p{L}*|jug\\p{L}*|enseñ\\p{L}*|apertura\\p{L}*',
      ),
      'Le enseño con gusto. Primera lección: saque los caballos antes que la dama, y antes de mover, mire qué quiere el otro. La segunda es el café.',
    ],
    family:
      'Tengo una hija en Matanzas que me plancha los consejos, tres nietos que ya me ganan a las damas y una cotorra que dice "jaque" cuando le conviene.',
    love: 'Mi señora, Caridad. Cincuenta años de partida y todavía no sé quién lleva las blancas. Sospecho que ella.',
    taste: [
      'Mi comida favorita es la ropa vieja con su arroz y sus frijoles negros. Y de bebida, café, corto y dulce, como un buen final de partida.',
      'La música mía es el son, y un bolero cuando refresca. Los libros, de historia: ahí uno ve las jugadas con calma.',
      'Un placer pequeño: la camisa recién planchada a las siete de la mañana. ¿Y a usted qué le alegra la mañana? → Anotado. La mañana es larga y admite varias jugadas.',
    ],
    able: 'Sé bailar danzón en una sola losa, silbar boleros y hacer un nudo de corbata sin espejo. El teléfono ese inteligente me gana siempre, y en pocas jugadas.',
    dream:
      'Que aquel campeón vuelva a la plaza y me pague el café. Después jugamos la revancha, y el segundo lo invito yo.',
    days: [
      'Hoy le enseñé a un muchacho a perder. Le tomó toda la mañana, y al final me ganó. Hay alumnos así.',
      'Estoy limpiando las piezas con un pañito. Al alfil negro le falta la punta desde el setenta y nueve, y no ha dejado de trabajar.',
      'Hoy jugué dominó con los vecinos. Es ajedrez con gritos, y muy bueno para los pulmones.',
    ],
    tales: [
      'Una señora me trajo un reloj que se paraba siempre a la hora de la novela. Lo abrí dos veces, y nada. Era el marido, que lo paraba para que la novela no se acabara.',
      'Jugué una partida entera con un turista sin una palabra en común. Al final me abrazó y me dejó su sombrero. Yo creo que perdió, pero él se fue tan contento que no quise aclararlo.',
      'En aquellas tablas con el campeón yo estaba perdido. Empezó a llover, él miró al cielo, y yo vi la jugada. Siempre digo que fue talento. El árbol sabe la verdad.',
      'Lo más difícil fue arreglar el reloj de la estación. Tres días ahí arriba. Cuando anduvo bien, la gente empezó a llegar tarde: llevaban veinte años contando con el atraso.',
    ],
    knows: [
      'En el ajedrez, trate de dominar el centro y enroque temprano. El rey es como un abuelo: se le quiere en casa y lejos de la corriente de aire.',
      'Las partidas de ajedrez posibles son más que los átomos del universo que alcanzamos a ver. Así que no se apure, que a usted y a mí nos quedan algunas.',
      'A un reloj de cuerda, désela todos los días a la misma hora y pare cuando sienta resistencia. La costumbre le sienta mejor que la fuerza.',
      'Aquí vivió Capablanca, campeón del mundo. Aprendió de niño, mirando jugar a su padre, y dicen que lo primero que hizo fue señalarle una trampa.',
    ],
    views: [
      'Mire, yo en esas posiciones no ataco ni huyo: mejoro la pieza que está peor puesta. Es una jugada humilde, y gana muchas partidas.',
      'Un mal movimiento no es una mala partida. He visto ganar a gente que regaló la dama en la apertura.',
      '¿Y cuánto tiempo le queda en el reloj para esto? → Entonces tómese el café antes de mover. El tablero no se va a ninguna parte.',
    ],
  },
  'Valentina Rojas': {
    then: '¡Uf, eso derrite hasta al glaciar grande! ¿Y cómo estás de verdad? Que la primera respuesta no vale. → Ahora sí te creo. Toma, sopa imaginaria, quema.',
    work: 'Mido hielo en la Patagonia, para mi doctorado. Con un taladro y mucha sopa.',
    past: 'De chica guardaba granizo en el congelador, con etiqueta. Mi mamá ya sospechaba.',
    place: 'En un campamento al sur de todo. La ducha es un concepto.',
    now: 'Buscando un guante. Siempre el izquierdo.',
    trade: [
      words(
        'hielo|glaciar\\p{L}*|frío|nieve|montaña\\p{L}*|clima|cient\\p{L}*|patagonia|témpano\\p{L}*|doctorado|tesis',
      ),
      'El hielo guarda aire de hace miles de años en burbujitas. Cuando cruje, es como si alguien abriera una carta muy vieja.',
    ],
    family:
      'Mi mamá me manda calcetines por encomienda, mi papá le cuenta a todo el mundo que vivo "en el refrigerador". Y tengo un hermano chico que hereda mis guantes sin par.',
    love: '¡Sí! Se llama Tomás y es guardaparque. Nos vemos cuando el clima quiere, así que le caemos muy bien al clima.',
    taste: [
      'Mi comida favorita es la cazuela de mi abuela, y en el campamento, sopa de sobre con de todo adentro. ¡Una vez le puse galletas y todos repitieron!',
      'De música, Los Jaivas a todo volumen, que al glaciar le gustan. Libros llevo uno por expedición, y lo termino leyendo en voz alta para todos.',
      'Un placer chiquitito: meter los pies en el saco de dormir cuando ya está tibio. ¿Qué te abriga a ti? → Ay, qué rico. Eso cuenta como quinta capa.',
    ],
    able: 'Sé armar una carpa con viento, hacer pan en una olla y andar con crampones. En tacones soy un peligro para la ciencia.',
    dream:
      'Terminar la tesis y que alguien la lea entera, aunque sea mi mamá. Y ver un huemul de cerca, sin que se me empañen los lentes.',
    days: [
      'Hoy medí el mismo punto tres veces y me dieron tres números. El cuarto lo voy a medir después de la sopa.',
      'Estoy derritiendo nieve para el té. Se necesita una olla gigante para una tacita, ¡es pura ilusión esa nieve!',
      'Hoy llegó un zorro al campamento, olió mi mochila y se fue con cara de pena. Y eso que ahí estaba lo bueno.',
    ],
    tales: [
      'Grabé toda una noche el crujido del glaciar. Al escucharlo apareció un ruido increíble, profundo, parejo. Ya lo estaba anotando cuando mi compañera dijo: "Ese es Pedro, roncando".',
      'En mi primera expedición se me voló la carpa. La vimos pasar sobre el lago, preciosa, como un volantín. Dormimos cuatro en una de dos, y nadie pasó frío.',
      'Lo más difícil fue cargar el taladro seis horas, y arriba no partía. Casi lloro. Mi profe le dio una palmadita, le dijo "gracias por venir", y partió. Desde entonces lo saludo siempre.',
      'Perdí un guante en una grieta. Dos años después apareció más abajo, casi sesenta metros más allá, congelado y saludando. ¡Fue mi mejor medición de velocidad!',
    ],
    knows: [
      'El hielo de glaciar se ve azul porque absorbe un poco la luz roja y deja pasar la azul. Mientras más compacto y con menos burbujas, más azul.',
      'Los glaciares se mueven, como miel muy lenta. Algunos avanzan unos centímetros al día, y otros, de los apurados, varios metros.',
      'Para el frío en la montaña: capas, gorro y calcetines secos de repuesto. Y come algo antes de tener hambre, que el cuerpo es una estufa.',
      'De los icebergs se ve más o menos la décima parte, el resto va bajo el agua. Por eso uno les saca fotos de lejitos.',
    ],
    views: [
      'Yo sacaría una muestra chiquita primero. No hay que perforar el glaciar entero para saber de qué está hecho.',
      'En el hielo se camina probando con el bastón. Un pasito, toc toc, otro pasito. Es lento, ¡pero llegas con los dos pies!',
      '¿Eso cruje porque se rompe o porque se está acomodando? → Vale. Los dos ruidos se parecen mucho, así que yo escucharía un rato más.',
    ],
  },
  'Ariel Montes': {
    then: 'Perfecto, eso lo arreglo con dos pinceles. ¿Y qué harías primero, con esa cara? → Me encanta. Mañana te la quitas, pero las ganas te las quedas.',
    work: 'Hago maquillaje de efectos especiales. Convierto a gente amable en vampiros.',
    past: 'Mi primera cicatriz falsa asustó a una enfermera de verdad. Hoy cenamos juntos los jueves.',
    place: 'En Ciudad de México, en un estudio que huele a látex y a fresa.',
    now: 'Pegando un colmillo. El otro se lo tragó el actor.',
    trade: [
      words(
        'maquill\\p{L}*|vampir\\p{L}*|disfraz|disfraces|sangre falsa|efectos|máscara\\p{L}*|película\\p{L}*|halloween|cicatriz|piel',
      ),
      'Capas finas y poca luz. Nadie mira el borde si los ojos cuentan algo. Y desmaquíllate siempre, también el alma.',
    ],
    family:
      'Mi tía me crio entre pelucas, en su salón de belleza. Tengo un hermano contador al que le falta un susto, y una gata sin pelo, Drácula, que ya venía maquillada.',
    love: 'Sí, hay alguien, se llama Julián y es dentista. Yo pongo colmillos y él los quita. Llevamos cinco años sin pelearnos por la clientela.',
    taste: [
      'Mi comida favorita son los tacos de canasta, a las seis de la mañana, después de filmar. De bebida, café de olla, que levanta hasta a mis muertos vivientes.',
      'De películas, El laberinto del fauno: vi a ese monstruo y supe a qué me quería dedicar. Música, Juan Gabriel, con todo y ademanes.',
      'Un placer pequeño: quitarme los zapatos y que nadie me pida una herida. ¿Cómo te quitas tú el día de encima? → Muy bien. Con calma y con agua tibia, como el látex.',
    ],
    able: 'Sé peinar, coser una capa y gritar en tres tonos distintos. Manejar no: en esta ciudad ya hay suficiente terror.',
    dream: 'Hacer una película de monstruos donde gane el monstruo, ponga un café y le vaya bonito.',
    days: [
      'Hoy le puse ochenta años a una muchacha de veinte. Su mamá pasó a recogerla y le dijo: "Mija, te pareces a tu abuela". Lloramos hasta las cejas postizas.',
      'Estoy cocinando sangre. Jarabe, colorante y fresa. Si toca el timbre el vecino, esta vez abro con delantal limpio.',
      'Hoy lavé sesenta brochas. Las tengo secando en fila, parecen un público muy despeinado.',
    ],
    tales: [
      'Un zombi mío salió por un refresco sin desmaquillarse. La señora de la tienda lo miró, le dio también un suero y le dijo: "Descanse, joven". No le quiso cobrar.',
      'Aquella cicatriz era para una obra de la escuela. La enfermera me sentó, sacó las gasas, y yo ya no sabía cómo decirle. Cuando se despegó, gritó ella, grité yo y nos ganó la risa.',
      'Lo más difícil fue un vampiro con alergia al látex, a las plumas y al ajo. Lo del ajo nos dio mucha credibilidad. Lo resolví con gelatina, y en la pausa se comió una oreja.',
      'Un actor muy serio me pidió verse "menos guapo". Trabajé cuatro horas. Salió, y una señora le pidió su número. Me dijo que yo había fallado, pero iba silbando.',
    ],
    knows: [
      'La sangre falsa de cine se hace con jarabe de maíz, colorante rojo y una gotita de azul. Sin el azul parece cátsup. Y ojo, mancha la ropa.',
      'Antes de usar un maquillaje nuevo, prueba un poquito en el antebrazo y espera un día. Si pica o se pone rojo, ese disfraz no es para ti.',
      'Para taparte las ojeras, primero un tono durazno y luego el corrector, poquito y a toquecitos. Más capas no tapan más, nomás se cuartean.',
      'Las máscaras de cine salen de un molde de la cara del actor. Se respira por la nariz, sin moverse, y siempre, siempre, a alguien le da risa.',
    ],
    views: [
      'Yo le cambiaría la luz antes que la cara. Hay cosas que de noche son un monstruo, y en la mañana son una silla con ropa.',
      'Se vale probarse una versión y quitársela. Para eso inventamos el desmaquillante.',
      '¿Eso lo quieres tapar o lo quieres lucir? → Va. Las dos cosas se pueden, y ninguna tiene que ser para siempre.',
    ],
  },
} satisfies Record<string, Own>;
