import type { Stories } from '../story';

export const stories: Stories = {
  lastFerry: {
    title: 'El último ferry',
    subtitle: 'Una carta que espera desde hace cuarenta y un años',
    description:
      'Es la última noche del faro, y hay un desconocido en la puerta. Viene por una carta. Cada octubre alguien le escribe que sigue aquí, y la letra es de un hombre que murió hace seis años.',
    genre: 'Misterio',
    cast: {
      keeper: {
        name: 'Inés',
        fullName: 'Inés Robledo',
        description: 'La farera, 44 años. Discute con el viento, y casi siempre gana.',
      },
      guest: {
        name: 'Tomás',
        fullName: 'Tomás Arriaga',
        description: 'Relojero jubilado, 67 años. Lleva toda la vida aplazando el mismo viaje.',
      },
    },
    scenes: [
      {
        title: 'Llaman a la puerta',
        location: 'Faro',
        timeOfDay: 'Al anochecer',
        script: `
          keeper (cansada): El último ferry salió hace una hora. Si lo perdió, en el puerto hay un banco, y una manta que está casi seca.
          guest (tranquilo): No lo perdí. Llegué en ese mismo. Llevo una hora delante de su puerta.
          keeper (sobresaltada): ¿Una hora? ¿Con esta lluvia? ¡Pase, hombre, pase! Y cuidado con el tercer escalón. Muerde.
          guest (cortés): Gracias. No voy a quitarle mucho tiempo. Solo vengo por mi carta.
          keeper (divertida): Una carta. Señor, esto es un faro. Desde aquí solo mandamos luz.
          guest (firme): La dejaron aquí para mí. Con el farero. Hace cuarenta y un años.
          keeper thinks (inquieta): Cuarenta y un años. Lo dice como quien dice el martes pasado.
          keeper (amable): Pues ahora el farero soy yo. Inés Robledo. Y a mí nadie me dio nunca una carta para… ¿cómo se llama usted?
          guest (en voz baja): Arriaga. Tomás Arriaga.
          keeper thinks (alerta): Arriaga. Como el barquero que desapareció. En esta isla, ese nombre se lo saben hasta las gaviotas.
          guest (buscando en el abrigo): Cada octubre me llega una postal. Sin firma. Siempre con una foto de su faro. Mire, esta es la última.
          keeper reads (despacio): Su carta sigue aquí. Venga antes de que se apague la luz.
          keeper (impresionada): ¿Quién le contó eso? Es verdad, la apagan. Esta noche, a las diez, para siempre. Lo sé desde hace una semana, y no se lo he dicho a nadie.
          guest (desconcertado): Pero yo creía que las postales eran de usted.
          keeper (casi para sí): No. Pero conozco esta letra. Solo un hombre hacía la S como un caballito de mar. Mi padre.
          guest (aliviado): Entonces es a él a quien busco. ¿Podría llamarlo?
          keeper (susurrando): Mi padre murió hace seis años, señor Arriaga. Y esta postal salió el martes.
        `,
      },
      {
        title: 'Alguien compra sellos',
        location: 'Puerto',
        timeOfDay: 'Noche',
        script: `
          keeper (apagada): Las diez, y el faro apagado. Órdenes son órdenes. Nunca vi el puerto tan oscuro. Cuidado con las cuerdas.
          guest (en voz baja): Yo sí. Una vez. La niebla llegaba hasta las casas, y mi hermano salió con el último ferry.
          keeper (con cautela): Yo solo sé lo que cuentan en la taberna. Por la mañana, el ferry estaba en las rocas. Todas las luces encendidas, y nadie a bordo.
          guest (con pesar): El café todavía estaba caliente. Pero de Julián, nada. Ni el abrigo, ni la gorra, ni una palabra.
          guest thinks (amargo): Y era mi turno. Yo tenía un resfriado. ¡Un resfriado! Él se puso la gorra y me dijo: Quédate en la cama, Tomás, voy yo.
          keeper (con suavidad): Y le dejó una carta.
          guest (avergonzado): Se la dio al padre de usted. Nunca vine a buscarla. Me daba tanto miedo lo que decía, que me fui de la isla. Y el miedo se vino conmigo.
          keeper (resuelta): Pues vamos a tener miedo juntos. Esta es la oficina del puerto. Si alguien manda postales desde esta isla, las manda desde aquí.
          guest (sorprendido): No está cerrada con llave.
          keeper (extrañada): Y mire cuánto polvo. Hay por todas partes, menos en este cajón. Sosténgame la linterna.
          keeper reads (asombrada): Una cada octubre, Lola, hasta que él venga. Y la última, cuando me apaguen el faro. Gracias, vieja gruñona.
          keeper (riendo): ¡Lola! ¡La que lleva el ferry! Antes de morir, mi padre le dejó una caja llena de postales. Y como ella también reparte el correo, se entera de todo antes que yo.
          guest (conmovido): Ella me vendió el pasaje. Se me quedó mirando un buen rato, y después me dijo: Ya era hora.
          keeper (alegre): Pues ahí tiene sus fantasmas, señor Arriaga. Dos viejos testarudos.
          guest (inquieto): Inés. Usted apagó la luz de allá arriba, ¿verdad?
          keeper (segura): Usted estaba a mi lado. Y nadie más tiene la llave.
          guest (susurrando): Entonces, ¿quién encendió esa lámpara, en la ventana más alta?
        `,
      },
      {
        title: 'La lámpara de la ventana',
        location: 'El cuarto de su padre',
        timeOfDay: 'Medianoche',
        script: `
          keeper (sin aliento): Ciento doce escalones. No se separe de mí. Y si hay alguien, usted es el más alto. Ponga cara de peligroso.
          guest (socarrón): Tengo sesenta y siete años, y me resfrié en su puerta. Como mucho, le estornudo.
          keeper (perpleja): No hay nadie. Solo su vieja mesa, y encima su vieja lámpara. Encendida.
          guest (curioso): Pasé cuarenta años arreglando relojes. ¿Me permite? Aquí hay un cable. Sube y atraviesa el techo.
          keeper (empezando a entender): Va hasta la luz grande. Mientras aquella tenía corriente, esta se quedaba apagada. Ay, viejo zorro.
          keeper thinks (emocionada): Sabía que un día le apagarían el faro. Y fabricó una lámpara más. Para esta noche.
          guest (tenso): ¿Huele eso? Es cera. La lámpara está caliente, y la cera corre por el borde de la mesa.
          keeper (conteniendo el aliento): Aquí hay una ranura. ¡Un cajón! ¡Sellado con cera! Llevo seis años limpiando esta mesa, y nunca lo vi.
          guest (casi inaudible): En el sobre está mi nombre. Es la letra de Julián.
          guest reads (entrecortado): Tomás. Si estás leyendo esto, ya se te pasó el resfriado, y estás furioso. No te dije nada, porque me habrías convencido de quedarme.
          guest reads (con la voz temblorosa): Ida y vuelta, ida y vuelta. No puedo hacer eso toda la vida. Esta noche ato el timón, me subo al bote y remo hacia el otro lado.
          guest (atónito): Remó. No se ahogó, Inés. ¡Se subió a un bote y se fue remando!
          guest reads (suavemente): Que la gente piense lo que quiera. Pero si puedes perdonarme, ve al faro, y pregúntale al farero dónde estoy.
          guest (amargo): Pregúntale al farero. Era lo único que tenía que hacer. Y ahora ya no queda nadie a quien preguntar.
          keeper (apremiante): Espere, dele la vuelta. Hay algo escrito detrás. ¡Mire esa S!
          keeper reads (cada vez más rápido): Señor Arriaga, se tomó su tiempo. Encienda mi faro otra vez. Tres destellos cortos. Él los espera todas las noches.
          guest (ronco): ¿Todas las noches? ¿Dónde? Si de aquí para allá solo hay mar.
        `,
      },
      {
        title: 'Tres destellos cortos',
        location: 'En el mar',
        timeOfDay: 'Antes del amanecer',
        script: `
          keeper (por encima del motor): ¡Siéntese, señor Arriaga! ¡Si se cae al agua, me toca llenar un formulario!
          guest (agitado): Pero ¿usted también lo vio? Tres destellos cortos. ¡Alguien contestó!
          keeper (seca): Lo vi. Y también encendí un faro que ya no es mío. Me va a llegar la factura.
          guest (ansioso): Yo navegué por aquí muchos años. Hacia este lado no hay nada. Rocas y pájaros.
          keeper (pensativa): Pero alguien tiene que contar los pájaros. En el islote de las Gaviotas vive un viejo, en una cabaña. Lola le lleva el pan.
          guest (muy bajo): ¿Cómo se llama?
          keeper (despacio): Nunca lo supe. Todos le dicen el Almirante. Es una broma, porque no hay manera de subirlo al ferry.
          guest thinks (abrumado): Diez kilómetros. Yo lo buscaba en el fondo del mar, y él estaba a diez kilómetros, contando pájaros.
          guest (nervioso): ¿Y qué le digo? Después de cuarenta y un años, uno no puede llegar y decir buenos días.
          keeper (cálida): ¿Por qué no? Si ya casi es de día.
          keeper (atenta): Levante el farol. Hay alguien en el muelle.
          guest (con un nudo en la garganta): Lleva la gorra al revés. Siempre se la ponía así cuando había viento.
          keeper (curiosa): Está gritando algo. No le entiendo. ¿Qué quiere?
          guest (riendo y llorando): Quiere saber si ya se me pasó el resfriado.
          keeper (con suavidad): Pues vaya y dígaselo. Yo me encargo de la lancha.
          guest (desde lejos): ¡Inés! ¿Y usted qué va a hacer ahora, sin su faro?
          keeper (alegre): ¡Comprar sellos! ¡En ese cajón quedan once cartas, y nadie ha venido nunca por ellas!
          keeper thinks (sonriendo): No le hablé de la primera del montón. Lleva mi nombre.
        `,
      },
    ],
  },
  carSeven: {
    title: 'Vagón siete',
    subtitle: 'Una noche, tres pasajeros y un chelo que duerme mejor que ellos',
    description:
      'En el tren nocturno, un chelo tiene la litera de la ventana, y la chelista tiene su maleta. Entonces aparece una jueza en pijama, que viene a quejarse del caballero callado de la litera once.',
    genre: 'Comedia',
    cast: {
      conductor: {
        name: 'Don Anselmo',
        fullName: 'Anselmo Pardo',
        description: 'El revisor, 52 años. Lleva veintinueve en el tren nocturno, y nunca ha perdido nada.',
      },
      cellist: {
        name: 'Nadia',
        fullName: 'Nadia Flores',
        description: 'Chelista, 35 años, camino de la audición que siempre esperó.',
      },
      judge: {
        name: 'La jueza Montero',
        fullName: 'Margarita Montero',
        description: 'Jueza, 60 años, en pijama. Está a punto de cometer una enorme tontería.',
      },
    },
    scenes: [
      {
        title: 'El caballero de la litera once',
        location: 'Tren nocturno',
        timeOfDay: 'Entrada la noche',
        script: `
          conductor (enérgico): ¡Buenas noches, pasajes, por favor! Señora, ¿qué hace en el pasillo, sentada en una maleta?
          cellist (resignada): Es que la cama la tiene mi chelo.
          cellist (paciente): No cabe con el equipaje, así que me vendieron un pasaje para él. Litera once, junto a la ventana. Con desayuno.
          conductor (leyendo su lista): Aquí está. Señor Chelo, un adulto, vegetariano. ¿Y usted?
          cellist (seca): Yo soy su equipaje de mano.
          conductor thinks (impresionado): Veintinueve años en este tren, y nunca había visto a nadie viajar peor que su propio instrumento.
          judge (furiosa): ¡Revisor! ¡Vengo a quejarme del caballero de la litera once!
          conductor (prudente): Buenas noches, jueza Montero. ¿Qué ha hecho el caballero?
          judge (indignada): ¡Nada! ¡Absolutamente nada! Llevo una hora hablándole a oscuras, y ni siquiera me ha dicho su nombre.
          cellist (curiosa): ¿Y de qué le hablaba?
          judge (más bajo): De mi trabajo. De mis rodillas. De que mañana voy a cometer una enorme tontería. Eso no se lo había contado a nadie.
          cellist (aguantándose la risa): Pues sigue sin contárselo a nadie.
          conductor (con delicadeza): Señoría, el caballero de la litera once es un chelo.
          judge waits (tras una larga pausa): Absurdo. Le pregunté si no era demasiado vieja para eso. Y me contestó.
          conductor (divertido): ¿Y qué le contestó el chelo?
          judge (rotunda): Me contestó: Hum.
          cellist (susurrando): Pero si eso solo lo hace cuando lo toco.
        `,
      },
      {
        title: 'El tribunal toma dos de azúcar',
        location: 'Rincón comedor, lleno de vapor',
        timeOfDay: 'Pasada la medianoche',
        script: `
          judge (autoritaria): ¡Que nadie salga! Alguien en este vagón les dice hum a los desconocidos en la oscuridad, y voy a averiguar quién es.
          cellist (tosiendo): Yo no encuentro ni la puerta. ¿De dónde sale tanto vapor?
          conductor (servicial): Es la tetera, nada más. Se pone así cuando está contenta. ¿Un té, señoras?
          judge (severa): El tribunal toma dos de azúcar. Veamos. La pared de mi litera es fina como un papel. ¿Quién duerme al otro lado?
          conductor (evasivo): Eso vendría a ser el personal, Señoría.
          judge (tajante): ¿Y cuántos trabajan en el vagón siete?
          conductor (con un hilo de voz): Uno.
          cellist (encantada): ¡Don Anselmo! ¡Era usted!
          conductor (abochornado): Su Señoría preguntó si a los sesenta ya es demasiado tarde. No contestar es de mala educación. Pero tenía la boca llena de sándwich.
          judge (glacial): Entonces también oyó mi carta.
          conductor (avergonzado): Dos veces. Se la leyó al chelo. Y luego se la volvió a leer, con más sentimiento.
          judge (suspirando): En fin. Lo que puede oír un chelo, lo puede oír una chelista.
          judge reads (solemne): Queridos colegas. Durante treinta años he pedido silencio en la sala. A partir de mañana, me gustaría hacer ruido.
          judge reads (más valiente): Me compré una tuba, y voy a entrar en una banda. Por favor, riéguenme el ficus.
          cellist (entusiasmada): ¡Una tuba! ¡Eso no es una tontería, es una maravilla! ¿Y dónde está?
          judge (algo dolida): En el vagón de equipajes. A ella nadie le ofreció una cama.
          conductor (levantando la mano): Silencio, por favor. ¿Oyen eso? Nada. Ni una rueda. No nos movemos.
          conductor (en la ventana, sin fuerzas): Señoras, no quiero alarmar a nadie. Pero ¿dónde está el resto del tren?
        `,
      },
      {
        title: 'Nueve vagones y una locomotora',
        location: 'Un campo bajo las estrellas',
        timeOfDay: 'Tres de la madrugada',
        script: `
          cellist (maravillada): Nunca había visto tantas estrellas. Ni tan poco tren.
          conductor (desesperado): ¡Veintinueve años sin perder ni un paraguas! ¡Y ahora pierdo nueve vagones y una locomotora!
          judge (serena): En rigor, ellos nos perdieron a nosotros. ¿Qué sujeta un vagón al siguiente, don Anselmo?
          conductor (pensando): Una palanca. Junto a la puerta. Justo al lado del gancho donde cuelgo el abrigo.
          cellist (suspicaz): ¿Y dónde colgó el abrigo esta noche?
          conductor (despacio): En el gancho. Estaba un poco duro, ahora que lo pienso. Hizo clonc.
          judge (seca): El tribunal ya oyó suficiente.
          conductor (afligido): Detrás de esa colina hay un guardavía. Pero nunca contesta el teléfono. Se pasa las noches escuchando música.
          judge (autoritaria): ¡Nadia! ¡Despierte al caballero de la litera once!
          cellist thinks (feliz): Así que me senté en mi maleta, bajo todas esas estrellas, y toqué la pieza de mi audición. Y por una vez no me temblaron las manos.
          conductor (emocionado): ¡Funciona! ¡Viene alguien! Son muchos. Y son bastante anchos.
          judge (imperturbable): Son vacas, don Anselmo.
          cellist (enternecida): Miren, se están poniendo en filas. Y no tose nadie.
          conductor (tenso): ¡Silencio! Alguien contesta. Allá, en la oscuridad. ¡Es la misma melodía!
          cellist (con una mueca): Pero mucho más grave. Y falla una nota de cada dos.
          judge (palideciendo): Ese sonido lo reconocería en cualquier parte. Es mi tuba.
          cellist (susurrando): Entonces, ¿quién la está tocando?
        `,
      },
      {
        title: 'Siete minutos para las nueve',
        location: 'Una calle de la ciudad',
        timeOfDay: 'Mañana',
        script: `
          cellist (corriendo): ¡Siete minutos! ¡La audición es a las nueve, y el auditorio está al final de la calle!
          judge (jadeando): ¡Levante su lado, don Anselmo! ¡Es un chelo, no una carretilla!
          conductor (sin aliento): ¡Yo lo más pesado que levanto es un pasaje, Señoría!
          cellist (riendo): Todavía no me lo creo. ¡Era el maquinista!
          conductor (orgulloso): ¡Volvió por nosotros! ¡Veinte kilómetros marcha atrás! Y como no le funcionaba la bocina, usó la tuba.
          judge (refunfuñando): En su vida había tocado una. Y ya toca mejor que yo.
          conductor (preocupado): Nos está mirando todo el mundo.
          judge (con dignidad): Que miren. No todos los días se ve a una jueza en pijama con una tuba.
          cellist (parándose en seco): Es esta puerta. Ay, no. Me vuelven a temblar las manos. No puedo entrar ahí.
          judge (en voz baja): Nadia. Anoche le pregunté a un chelo si no era demasiado vieja para empezar. ¿Sabe qué me ayudó?
          cellist (con un hilo de voz): ¿Hum?
          judge (cálida): Exactamente eso.
          conductor thinks (conmovido): Y entró. Nosotros nos sentamos en los escalones, la jueza, la tuba y yo, y escuchamos por el ojo de la cerradura.
          conductor (susurrando): Es la pieza del campo. Solo le faltan las vacas.
          cellist (saliendo disparada): ¡El puesto es mío! Querían saber quién me enseñó a tocar con tanta calma. Les dije que un público muy bueno.
          judge (triunfal): ¡Caso cerrado! Y ahora, rápido, los dos. Mi banda ensaya a las diez, y no me sé ni una nota.
          conductor (carraspeando): Un momento, señoras. El reglamento es el reglamento. Al caballero de la litera once todavía le corresponde un desayuno.
          cellist (hambrienta): Dice que no tiene hambre. Dice que me lo coma yo.
        `,
      },
    ],
  },
  sideB: {
    title: 'Lado B',
    subtitle: 'Un disco vendido hace quince años está de vuelta',
    description:
      'Dos viejos amigos abren su tienda de discos un último sábado. La primera clienta viene a devolver algo. En el otro lado de su disco no hay música. Hay un hombre, y le habla a Estela.',
    genre: 'Vida cotidiana',
    cast: {
      owner: {
        name: 'Estela',
        fullName: 'Estela Prieto',
        description: 'Dueña de Discos Lado B, 63 años. Antes cantaba, y dice que no le hace falta.',
      },
      friend: {
        name: 'Leo',
        fullName: 'Leo Marín',
        description:
          'Socio de Estela y su amigo de toda la vida, 63 años. Malo para hablar, y peor para cancelar contratos.',
      },
      customer: {
        name: 'Daniela',
        fullName: 'Daniela Ríos',
        description: 'Una clienta, 38 años, que solo quiere que le devuelvan sus cuatro monedas.',
      },
    },
    scenes: [
      {
        title: 'Liquidación total',
        location: 'Tienda de discos',
        timeOfDay: 'Sábado por la mañana',
        script: `
          owner (alegre): ¡Las nueve! Discos Lado B abre sus puertas, por última vez en la vida. Dale la vuelta al cartel, Leo.
          friend (gruñón): No se deja. Lleva quince años diciendo «cerrado». Ya se acostumbró.
          owner (enérgica): Hoy vendemos lo que queda, y el lunes entregamos la llave. Un solo sábado, y nada de caras largas.
          friend (seco): Esta es mi cara normal, Estela.
          owner thinks (indulgente): Cuarenta años detrás de este hombre, poniendo los discos en su sitio. Él los ordena según el clima.
          customer (sin aliento): ¿Hola? ¿De verdad está abierto? Quisiera devolver un disco.
          owner (sorprendida): ¿Devolverlo? ¿Cuándo lo compró?
          customer (apenada): El día que cerraron. Hace quince años.
          friend (impresionado): Por lo menos se lo pensó bien. ¿Está rayado?
          customer (avergonzada): No, es precioso. Pero yo siempre ponía el mismo lado. La semana pasada le di la vuelta, y no hay música. Hay un señor.
          owner (divertida): ¿Y qué quiere ese señor?
          customer (seria): Creo que la busca a usted. No para de decir Estela. Y en el recibo también dice Estela.
          friend thinks (horrorizado): Ay, no. Ese disco no. Por favor, que la aguja esté rota.
          owner (curiosa): Démelo. A ver qué nos cuenta ese señor.
          friend reads (más joven, entre chasquidos): Estela, soy yo. Esto no puedo decírtelo a la cara. Así que se lo digo al lado B de tu disco preferido. Ahí quedaba sitio.
          owner (atónita): ¡Pero si eres tú, Leo!
          friend (con prisa): Podría ser cualquiera. Esa aguja es muy vieja. ¡Y no queda leche!
          customer (perpleja): Salió corriendo bajo la lluvia, sin abrigo. ¿Qué era lo que quería decirle?
        `,
      },
      {
        title: 'Cuatro monedas',
        location: 'Bajo un toldo, con lluvia',
        timeOfDay: 'Mediodía',
        script: `
          owner (severa): Leo Marín. Llevas media hora aquí plantado. Aquí no venden leche, Leo. Esto es un banco.
          friend (dócil): Ya me di cuenta.
          owner (más suave): Me grabaste un disco. ¿Por qué nunca me dijiste nada?
          friend (dolido): ¿Por qué nunca me contestaste? Era tu disco preferido. Estaba seguro de que lo pondrías esa misma noche.
          owner (espantada): ¡Pero esa noche ya no lo tenía! ¡Lo vendí por la tarde, a la primera persona que me sonrió!
          friend (aturdido): ¿Lo vendiste? ¿Por cuánto?
          owner (culpable): Cuatro monedas.
          friend thinks (mareado): Quince años comiendo juntos los domingos, y todos los domingos yo, ofendido. Por cuatro monedas.
          owner (riendo): Pues dímelo ahora. Aquí me tienes, empapada y escuchando.
          friend (terco): No puedo. Necesité once intentos para decírselo a una máquina.
          customer (chapoteando): ¡Por fin los encuentro! ¡No se deja a una clienta sola con la caja! ¡Vendí una lámpara!
          owner (alarmada): No vendemos lámparas.
          customer (orgullosa): Ya no. Y escuché el disco hasta el final. Se lo apunté todo.
          customer reads (con cuidado): No quiero cerrar, Estela. Encontré otro local para la tienda. Es diminuto, y tiene goteras. Ven esta noche a Curtidores, número nueve. Dejaré la luz encendida.
          owner (conmovida): La calle Curtidores. Y yo no fui.
          friend (en voz baja): No. No fuiste.
          customer (mostrando algo): Esto estaba pegado dentro de la funda. Es una llave.
          owner (despacio): Leo. ¿Qué hay hoy detrás de esa puerta?
        `,
      },
      {
        title: 'Curtidores, número nueve',
        location: 'Una callecita',
        timeOfDay: 'Al caer la tarde',
        script: `
          friend (nervioso): Seguro que ya no existe. Ahora será una lavandería. O un estacionamiento. ¿Y si vamos todos a tomar una sopa?
          customer (animada): A mí me gustaría ver el estacionamiento.
          owner (desconfiada): En cada esquina caminas más despacio, Leo.
          friend (evasivo): Es la rodilla.
          owner (cortante): ¡Tienes dos rodillas nuevas! ¡Le enseñaste las radiografías a todo el mundo!
          customer (contando): Cinco, siete, once. No hay nueve.
          friend (rindiéndose): Bajando esos escalones. Detrás de las bicicletas.
          owner (deteniéndose): Hay luz.
          friend (avergonzado): Bueno. Dije que la dejaría encendida.
          owner (pasmada): ¿Durante quince años? ¿Y quién ha pagado todo esto?
          friend (entre dientes): No es tanto. Y ya me conoces, no sé cancelar nada.
          customer thinks (enternecida): Yo solo quería mis cuatro monedas. Y ahí estaba, con una llave en la mano, y ninguno de los dos se atrevía a tocarla.
          owner (perdida): ¿Y Carla? ¡No me digas que llevan treinta años casados, y que ella no sabe nada!
          friend (sorprendido): Claro que lo sabe. Si ella hace los sándwiches.
          owner (confundida): ¿Qué sándwiches?
          customer (con la oreja en la puerta): ¡Silencio! Hay alguien ahí dentro. No, hay muchísima gente. ¡Están aplaudiendo!
          owner (susurrando): Leo. ¿Quién está aplaudiendo en nuestra tienda?
        `,
      },
      {
        title: 'La primera de la lista',
        location: 'Un escenario muy pequeño',
        timeOfDay: 'Sábado por la noche',
        script: `
          customer (susurrando): ¡Cuarenta sillas, y ni una libre! ¡Y un escenario de verdad, con telón!
          friend (tímido): Es una cortina de baño. Los sábados viene aquí gente que sabe hacer algo, pero no muy bien.
          customer (encantada): ¿A propósito?
          friend (serio): A propósito. Su mejor lado lo enseña todo el mundo. Este lugar es para el otro. Por eso le puse Lado B.
          owner (conmovida): Como nuestra tienda.
          friend (con suavidad): Junto al escenario hay una lista. Anda, léela. Desde arriba.
          owner reads (titubeando): Esta noche. Número uno, canta Estela Prieto. Número dos, el señor Baeza y sus trucos de cartas. Número tres, Carla, trombón.
          owner (desconcertada): Pero yo nunca me apunté.
          friend (como si nada): No, te apunto yo. Todas las semanas. Esperamos un minuto, y después empezamos con el número dos.
          owner thinks (abrumada): Todas las semanas. Casi ochocientos sábados. Y yo en casa, creyendo que todo se había acabado.
          owner (presa del pánico): ¡Leo, hace quince años que no canto! ¡Se me va a olvidar la letra!
          customer (práctica): Entonces está en el lugar perfecto.
          friend (en voz alta): ¡Buenas noches a todos! ¡Hoy empezamos con el número uno!
          customer (conteniendo el aliento): No se oye ni una mosca. Al señor Baeza se le cayeron todas las cartas.
          owner (ronca, luego clara): Buenas noches. Soy Estela. Llego un poquito tarde.
          friend thinks (feliz): Se le olvidó la segunda estrofa entera. En quince años no había oído nada tan bonito.
          customer (carraspeando): No quisiera molestar. Pero ¿me devuelven mis cuatro monedas?
          owner (riendo): Ni hablar. Pero el sábado que viene, usted es la número cuatro.
        `,
      },
    ],
  },
};
