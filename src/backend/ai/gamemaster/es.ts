import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      'atac\\p{L}*|ataqu\\p{L}*|golpe\\p{L}*|peg(?:o|ar|arle|amos)|pele\\p{L}*|luch\\p{L}*|combat\\p{L}*|mat(?:o|ar|arlo)|dispar\\p{L}*|embist\\p{L}*|defiend\\p{L}*|defend\\p{L}*|desenvain\\p{L}*|apuñal\\p{L}*',
    ),
    rest: words(
      'descans\\p{L}*|duerm\\p{L}*|dorm\\p{L}*|esper\\p{L}*|sient(?:o|a|ate)|sentar\\p{L}*|me siento|qued\\p{L}*|acamp\\p{L}*|respir\\p{L}*|repos\\p{L}*',
    ),
    use: words(
      'us(?:o|ar|amos|arlo|arla)|utiliz\\p{L}*|abr(?:o|ir|imos|irlo|irla|e)|tom(?:o|ar|amos|a)|coj\\p{L}*|cog\\p{L}*|agarr\\p{L}*|do[iy]|dar(?:le)?|ofre[cz]\\p{L}*|lanz\\p{L}*|tir(?:o|ar|a)|com(?:o algo|er|emos|ida)|beb\\p{L}*|repar\\p{L}*|constru\\p{L}*|enciend\\p{L}*|encend\\p{L}*|empuj\\p{L}*|gir\\p{L}*|pag\\p{L}*|compr\\p{L}*|vend\\p{L}*|cambi\\p{L}*|ayud\\p{L}*',
    ),
    talk: words(
      'habl\\p{L}*|pregunt\\p{L}*|dig(?:o|amos)|decir\\p{L}*|dile|llam\\p{L}*|grit\\p{L}*|respond\\p{L}*|contest\\p{L}*|salud\\p{L}*|cant\\p{L}*|susurr\\p{L}*|negoci\\p{L}*|convenc\\p{L}*|convenz\\p{L}*|explic\\p{L}*|interrog\\p{L}*',
    ),
    look: words(
      'mir\\p{L}*|busc\\p{L}*|busqu\\p{L}*|examin\\p{L}*|registr\\p{L}*|inspeccion\\p{L}*|le(?:o|er|emos|erla|erlo)|observ\\p{L}*|escuch\\p{L}*|revis\\p{L}*|investig\\p{L}*|escond\\p{L}*|esp[ií]\\p{L}*|ver',
    ),
    go: words(
      'voy|vamos|ir|camin\\p{L}*|corr\\p{L}*|sig(?:o|ue|amos)|segu\\p{L}*|entr\\p{L}*|trep\\p{L}*|sub(?:o|ir|imos)|avanz\\p{L}*|contin\\p{L}*|salt\\p{L}*|nad(?:o|ar)|cruz\\p{L}*|vuelv\\p{L}*|volv\\p{L}*|explor\\p{L}*|marcho|adelante',
    ),
  },
  tries: {
    fight: [
      'Levantas los puños. Aquí nadie quiere pelear, y {me} te los baja con suavidad.',
      'Un golpe valiente. Solo el aire queda impresionado.',
      'Buscas a alguien que se lo merezca y no lo encuentras.',
    ],
    rest: [
      'Te sientas un momento a contar moretones.',
      'Cierras los ojos durante diez respiraciones. En la octava, {me} carraspea.',
      'Una pausa breve. Hasta el viento se sienta.',
    ],
    use: [
      'Revuelves la bolsa, pruebas esto y aquello, y lo guardas todo otra vez.',
      'Le das vueltas entre las manos. Aquí no, parece, y todavía no.',
      'No encaja en ninguna parte, pero había que intentarlo.',
    ],
    talk: [
      'Llamas en voz alta. Solo el eco tiene ganas de charla.',
      'Lo dices en alto y ayuda, al menos a ti.',
      'No hay respuesta, pero en algún lugar se cierra una puerta con mucho cuidado.',
    ],
    look: [
      'Lo miras todo dos veces. A la segunda, algo destaca.',
      'Te agachas y pasas el dedo por encima. Alguien estuvo aquí antes.',
      'Te tomas tu tiempo. Casi todo es polvo, y el resto es interesante.',
    ],
    go: [
      'Echas a andar y el camino te acompaña.',
      'Un buen trecho, y nadie mira atrás.',
      'Un pie y luego el otro. Hasta ahora ha funcionado.',
    ],
  },
  shrugs: [
    '{me} lo piensa un momento y, sin más, toma la delantera.',
    'El mundo hace como que no ha visto nada. Siguen adelante.',
    'En algún lugar se ríe un pájaro. Cuenta como un sí.',
    '{me} asiente como si eso fuera un plan y señala hacia delante.',
  ],
  sets: [
    'Un gesto con la cabeza, y en marcha. Los primeros pasos siempre son los más ligeros.',
    'Dicho y hecho.',
    'Se ajustan las correas, y allá van.',
  ],
  starts: {
    'Interrogar al cliente':
      'El cliente jura que no conoce la milonga. El bandoneón suelta un acorde entero. «Bueno», dice, «una vez». Y deja sobre la mesa una entrada usada.',
    'Seguir la música':
      'La música baja la escalera, cruza la calle y se mete en un salón a oscuras. En la pista todavía queda calor de pies.',
    'Abordar los restos':
      'Cruzan por una cuerda. A bordo no hay nadie, solo una mesa puesta para dos, y la sopa aún está caliente. Detrás hay una escotilla abierta.',
    'Esconderse tras la luna':
      'La nave se desliza en la sombra y nadie respira. Los restos llaman dos veces más y luego ponen algo de música, como si tuvieran todo el tiempo del mundo. Al final cruzan.',
    'Directos a la isla':
      'La quilla roza la arena. En la playa está el bote que faltaba, bien amarrado, y de él se alejan unas huellas, en una sola dirección.',
    'Ver quién llevaba el timón':
      'Todo el mundo dormía, todo el mundo lo jura y todo el mundo mira hacia la cocina. Hay mermelada en el timón. «La isla tiene moras», dice una voz muy bajita.',
    'Arriba, hacia el piano':
      'La música se corta al abrirse la puerta. El taburete sigue caliente, y en la partitura pone: «La página dos está en el sótano.»',
    'Abajo, hacia el aire':
      'En el sótano hay abierta una puerta que no sale en ningún plano. Detrás, un pasadizo se aleja bajo el jardín, y alguien ha encendido las lámparas.',
    'Por delante':
      'Nadie les cierra el paso. En el cuerpo de guardia alguien duerme bajo un casco y señala el camino sin despertarse.',
    'Por el muro':
      'A media altura aparecen otros dos ladrones, de bajada. «Tarde, ya no queda nada», dicen, y dejan la escalera.',
    'Seguir las huellas':
      'Al cabo de una hora hay dos rastros, luego tres, luego el propio. Alguien camina en círculos por aquí, y no es el único.',
    'Ir hacia el humo':
      'Está más lejos de lo que parecía. A medio camino hay un poste sin una sola palabra, pero alguien ha colgado en él un vaso de agua fresca.',
    'Llamar a esa ventana':
      'La luz se apaga y se vuelve a encender. Una mano pasa una nota por la rendija: «Aquí no. Ahora no. Pero sí.»',
    'Dar primero la vuelta':
      'En el patio hay dos bicicletas, un sillín mojado y otro seco. Así que alguien se quedó, y alguien acaba de llegar. La puerta de atrás está entornada.',
    'Mirar antes alrededor':
      'Te tomas tu tiempo y lo miras todo una vez. Casi todo te devuelve la mirada como si nada. Una cosa no.',
    'Ponerse en marcha ya': 'Ya van de camino antes de que la idea pueda arrepentirse.',
  },
  talks: [
    'El camino puede esperar un momento.',
    'Se detienen, y {me} se vuelve hacia ti.',
    'Nada se mueve mientras hablan.',
    'Hombro con hombro, miran lo que queda por delante.',
    '{me} deja pasar un instante antes de responder.',
    'En alguna parte gotea agua. Por lo demás, silencio.',
  ],
  wonders: [
    'Tenía la esperanza de que no preguntaras.',
    'Pregúntamelo otra vez cuando salgamos de esta.',
    'Tengo una teoría. Todavía me da vergüenza decirla en voz alta.',
    'Te cuento todo lo que sé: menos de lo que quisiera.',
  ],
  waits: [
    [
      'Aquí no basta con la buena voluntad. Los dados tienen la palabra.',
      'Vamos, tira. Yo aguanto la respiración por los dos.',
    ],
    [
      'Nada se moverá hasta que te atrevas. El dado está ahí.',
      'Primero hay que soplarle. No sirve de nada, pero es la tradición.',
    ],
    ['Lo repasas todo una vez más en la cabeza. Ya solo falta la suerte.', 'Salga lo que salga, aquí estoy.'],
  ],
  stake: 'Si sale mal, te cuesta {hp} puntos de vida.',
  lastStake: 'Si sale mal, la historia termina aquí.',
  reached: [
    'Y de pronto todo encaja. Conseguido: {goal}.',
    'Era la pieza que faltaba. Puedes tacharlo: {goal}.',
    'Tardas un momento en notar que ya está. Conseguido: {goal}.',
  ],
  done: 'Conseguido: {goal}.',
  arrives: [
    'El camino sigue hasta otro lugar: {place}. {about}',
    'Cuando vuelve la luz se ve por fin hacia dónde iban: {place}. {about}',
    'Y entonces lo tienen delante: {place}. {about}',
  ],
  shares: [
    'Por el camino comparten lo que hay: {item}. Lo que hace un rato dolía, duele menos.',
    'Paran una sola vez, y es por esto: {item}. Después, las piernas recuerdan para qué están.',
  ],
  opens: [
    'Queda otro obstáculo, y ahora entiendes para qué cargabas con esto: {item}. El paso queda libre.',
    'Por fin le llega su momento: {item}. Menos mal que lo guardaste.',
  ],
  take: 'Usar esto: {item}',
  taken: [
    ['{item}: sienta mejor de lo que debería. El dolor te suelta.', '¿Mejor? Tenías cara de necesitarlo.'],
    [
      'Te lo tomas con calma. {item}, hasta el último resto. Las manos ya no te tiemblan.',
      'Yo no he visto nada. Aunque habría probado un poco.',
    ],
    [
      '{item}: justo a tiempo. Notas cómo vuelven las fuerzas.',
      'Ya estás de vuelta. Empezaba a ensayar un discurso.',
    ],
  ],
  won: [
    [
      'La última pieza encuentra su sitio: {goal}. Durante un rato nadie dice nada, porque ya no queda nada por hacer. Luego alguien empieza a aplaudir, y se contagia.',
      'Así que esto se siente al final de una historia. Gracias por hacerme un sitio.',
    ],
    [
      'Está hecho: {goal}. A la vuelta todo parece más pequeño que a la ida, menos {me} y tú.',
      'Si preguntan, diré que fue fácil. Me seguirás la corriente, ¿verdad?',
    ],
    [
      'Lo han logrado: {goal}. Quienes dudaban salen a dar la mano. Algunos traen pastel.',
      'Recuerda este momento. Yo voy a contarlo mal durante años.',
    ],
    [
      'El final llega con tan poco ruido que casi se te escapa: {goal}. Luego alguien se ríe, de puro alivio, y resulta que la risa es tuya.',
      'Traía un discurso preparado. No me queda ni una palabra, y seguramente es mejor así.',
    ],
    [
      'Y entonces ya no queda nada por hacer: {goal}. Aun así buscas lo siguiente, por costumbre, y solo encuentras un buen sitio para sentarte.',
      'Pregúntame mañana si tuve miedo. Hoy me lo paso presumiendo de valor.',
    ],
  ],
  lost: [
    [
      'Das tres pasos más y se te acaban las fuerzas. Lo último que notas es a {me}, que te levanta y te lleva en brazos todo el camino de vuelta.',
      'La historia puede esperar. Tú no. Descansa, y luego le enseñamos quién manda.',
    ],
    [
      'Aún avanzas un poco, por pura terquedad. Cuando vuelves a abrir los ojos, todo es blando y huele a sopa.',
      'Dos días durmiendo. Solo le he contado a cuatro personas que roncas.',
    ],
  ],
  recalls: {
    words: [
      'Así empezó: «{words}» Ahora ya suena a algo que podría tener final.',
      '{me} dice la frase con la que empezó todo: «{words}» Esta vez nadie pregunta qué significa.',
    ],
    ally: [
      '{ally} ya está aquí, y no quiere decir cómo.',
      '{ally} mira alrededor y decide que el sitio le gusta.',
      '{ally} cuenta las cabezas. No falta nadie.',
    ],
    item: [
      'Solo ahora notas lo que llevas apretando todo el rato: {item}.',
      'Y pensar que casi dejas esto atrás: {item}.',
      'La mano se te va a la bolsa, a comprobar que sigue ahí: {item}.',
    ],
    home: [
      'Alguien pregunta de dónde vienen. «{home}», dice {me}, como si eso lo explicara todo.',
      'Entre los nombres que otros grabaron aquí hay uno que conoces: {home}.',
    ],
  },
  keeps: {
    words: [
      'Dentro de unos años alguien lo escribirá, y la primera frase ya está: «{words}»',
      'Cuando lo cuentes, siempre empezarás así: «{words}» Y nadie se irá antes del final.',
    ],
    ally: [
      '{ally} se queda a tomar una taza más, y luego otra.',
      '{ally} quiere oírlo todo otra vez desde el principio, aunque nadie lo vio más de cerca.',
    ],
    item: [
      'Hay algo que te quedas, te ofrezcan lo que te ofrezcan: {item}.',
      'En tu estante habrá algo por lo que preguntará cada visita: {item}.',
    ],
    home: [
      'Donde todo empezó hay una luz encendida para ustedes: {home}.',
      'En un sitio ya lo saben, y han puesto agua a calentar: {home}.',
    ],
  },
  lingers: [
    [
      'Ya nadie tiene prisa. La noche se quita los zapatos.',
      'Nos lo hemos ganado. Que nadie te diga lo contrario.',
    ],
    [
      'Por una vez no hay nada que encontrar, nada que abrir y nada a lo que sobrevivir.',
      'Podría acostumbrarme. Dame hasta mañana.',
    ],
    [
      'En alguna parte alguien sigue aplaudiendo, a solas y con mucha convicción.',
      'Que siga. Es bueno para los brazos.',
    ],
    [
      'Dejan que el momento dure lo que quiera.',
      'Quédate un poco. La próxima aventura ya sabe dónde vivimos.',
    ],
  ],
  returns: [
    'Unas semanas después. Todo está en su sitio, y casi habías empezado a creer que seguiría así. Entonces llaman a la puerta, y por debajo se desliza una nota: «{goal}».',
    'Están otra vez donde todo empezó. Aún no hierve el agua cuando alguien extiende un mapa sobre la mesa y dice: «Perdonen la molestia». Sobre el mapa, en letras grandes, está escrito de qué se trata: {goal}.',
  ],
  again: 'Intentarlo otra vez',
  next: 'Próxima aventura: {goal}',
  quests: {
    combat: {
      story:
        'A medianoche, la campana de Cuervoalto sonó una vez y calló. Alguien ha tomado el paso de la montaña, y en el umbral hay un guantelete con una nota: «Vengan por él».',
      items: ['Escudo redondo', 'Poción curativa', 'Llave del portillo'],
      places: [
        [
          'Cuervoalto',
          'Una fortaleza pequeña al pie de un paso que desde anoche tiene otro dueño.',
          'castle',
        ],
        ['El Campo del Humo', 'Tiendas, estandartes y más ollas que espadas.', 'battlefield'],
        [
          'El Paso de Hierro',
          'Un desfiladero, una sola puerta y alguien detrás que no piensa abrir.',
          'mountain',
        ],
      ],
      goals: [
        ['Recuperar el Paso de Hierro', 'Averiguar quién manda a los otros y arreglarlo cara a cara.'],
        ['Medir la fuerza de los otros', 'Contar las hogueras, y luego a quienes se sientan junto a ellas.'],
        ['Ganarse al guardián de la puerta', 'Quien guarda la puerta nunca quiso esta guerra.'],
      ],
    },
    romance: {
      story:
        'Una vez al año, la gente de Ribera Clara deja farolillos en el río, cada uno con un deseo. Esta mañana han vuelto dos, el tuyo y otro, atados con hilo rojo.',
      items: ['Farolillo de papel', 'Almendras garrapiñadas', 'Llave del embarcadero'],
      places: [
        [
          'Ribera Clara',
          'Un pueblo que cuelga sus farolillos una semana antes de tiempo, todos los años.',
          'town',
        ],
        ['El viejo embarcadero', 'Huele a barniz y a verano, y alguien ha barrido.', 'river'],
        [
          'El Cerro de los Farolillos',
          'Desde aquí, el río parece haber pedido prestadas las estrellas.',
          'night',
        ],
      ],
      goals: [
        ['Saber quién ató los farolillos', 'Seguir el hilo rojo hasta la mano que hizo el nudo.'],
        ['Aprender el vals lento', 'La fiesta termina con él, y nadie lo baila a solas.'],
        ['Poner a flote la barquita', 'Lleva diez años sin tocar el agua, y le apetece.'],
      ],
    },
    exploration: {
      story:
        'La barca que te trajo no volverá hasta la primavera. En el muelle alguien dejó un mapa con tu nombre, y un solo camino está trazado con tinta aún fresca.',
      items: ['Farol de viaje', 'Hierbas curativas', 'Llave oxidada de la torre'],
      places: [
        [
          'Vado de la Niebla',
          'Un pueblo de casas torcidas junto al río, donde de noche suenan campanas bajo el agua.',
          'town',
        ],
        ['La torre vieja', 'Se inclina sobre el agua, y tiene la puerta en el segundo piso.', 'ruins'],
        ['El final del camino', 'Aquí se acaba la tinta, en medio de un prado lleno de viento.', 'meadow'],
      ],
      goals: [
        [
          'Descubrir quién dibujó el mapa',
          'Seguir la tinta fresca hasta el final del camino y encontrar a quien te llamó.',
        ],
        ['Ganar un aliado en el pueblo', 'Alguien conoce el secreto de las campanas. Gánate su confianza.'],
        ['Abrir la vieja torre', 'Encontrar la puerta de la llave oxidada.'],
      ],
    },
    survival: {
      story:
        'La avioneta de suministros aterrizó en el lado equivocado de la sierra, y al despegar, el piloto saludaba con tanta alegría que era imposible no saludar también. Nadie los echará de menos hasta dentro de seis días.',
      items: ['Rollo de cuerda', 'Lata de galletas', 'Llave de la caja de la radio'],
      places: [
        [
          'El último refugio',
          'Cuatro paredes, medio tejado y una estufa a la que alguien puso nombre.',
          'snowfield',
        ],
        ['La Cueva del Viento', 'De día toma aire, de noche lo suelta, y está seca.', 'cave'],
        ['La Cresta del Humo', 'Una hoguera aquí arriba se ve desde tres valles.', 'mountain'],
      ],
      goals: [
        ['Volver a casa antes de la helada', 'Encender un fuego que se vea al otro lado de la sierra.'],
        ['Encontrar comida para seis días', 'En el monte hay de sobra. Solo que no la reparten.'],
        ['Hacer hablar a la vieja radio', 'Le falta una pieza, y se la llevó algún animal.'],
      ],
    },
    business: {
      story:
        'Alguien a quien nunca conociste te ha dejado una casa de té. En la caja hay nueve monedas, y en la puerta, un cartel: cierre definitivo a fin de mes.',
      items: ['Libro de visitas con huecos', 'Paquete de té fuerte', 'Llave del sótano'],
      places: [
        [
          'La Tetera Torcida',
          'Once mesas, ninguna igual, y una campanilla que suena antes de que entre nadie.',
          'cafe',
        ],
        ['El mercado nocturno', 'A la luz de los faroles se vende lo que de día no tiene precio.', 'market'],
        ['La Casa de los Gremios', 'Mármol, eco y gente que lleva años sin pagar un té.', 'town'],
      ],
      goals: [
        ['Salvar la Tetera Torcida', 'Llenar las once mesas antes de que el cartel tenga razón.'],
        ['Ganar diez clientes fieles', 'Se viene una vez por el té, y dos por quien se acuerda de ti.'],
        ['Encontrar la receta perdida', 'Está escondida donde solo miraría alguien con hambre.'],
      ],
    },
    mystery: {
      story:
        'Esta mañana, la cama de la habitación doce estaba hecha, la puerta cerrada por dentro y la huésped había desaparecido. El Hotel Meridiano no quiere escándalos. Por eso te llamó.',
      items: ['Lupa', 'Termo de café solo', 'Llave sin número'],
      places: [
        ['Hotel Meridiano', 'Cuatro pisos de alfombra que se traga los pasos, y a los testigos.', 'town'],
        ['La sala de lectura', 'Aquí se habla en susurros, y así se oye mejor quién miente.', 'library'],
        ['El jardín de invierno', 'Cristal, palmeras y un vidrio que pusieron ayer.', 'garden'],
      ],
      goals: [
        ['Encontrar a la huésped de la doce', 'Averiguar cómo se sale de una habitación cerrada, y por qué.'],
        ['Encontrar la segunda llave', 'Hay dos por habitación. Oficialmente.'],
        ['Hacer hablar al portero de noche', 'Lo oye todo, y nadie le ha preguntado nunca nada.'],
      ],
    },
  },
  realms: {
    stars: {
      places: [
        [
          'La estación callada',
          'Todas las luces encendidas, todas las compuertas abiertas, y alguien acaba de regar las plantas.',
          'laboratory',
        ],
        [
          'La cúpula detrás de la luna',
          'Hasta aquí no llega ninguna señal, y aun así hay una luz encendida.',
          'night',
        ],
      ],
    },
    ship: {
      places: [
        ['La isla sin nombre', 'En el mapa, aquí solo hay una mancha de café.', 'beach'],
        ['El puerto hundido', 'Con la marea baja vuelve a salir, con campanas y todo.', 'harbor'],
      ],
    },
    night: {
      places: [
        [
          'La galería larga',
          'Los retratos miran más allá de quien pasa, todos hacia el mismo lado.',
          'castle',
        ],
        [
          'La capilla en la niebla',
          'Es más vieja que la casa, y está mejor cuidada de lo que debería.',
          'graveyard',
        ],
      ],
    },
    castle: {
      places: [
        [
          'El bosque que susurra',
          'Los árboles hablan hasta que llega alguien. Entonces fingen que fue el viento.',
          'forest',
        ],
        ['La torre sobre las nubes', 'Quien hizo esta escalera no esperaba visitas.', 'sky'],
      ],
    },
    wild: {
      places: [
        [
          'El camino cubierto de musgo',
          'Debajo corre una línea blanca, y todavía sabe adónde iba.',
          'forest',
        ],
        ['El valle detrás del humo', 'Tejados, huertos y gente que se sorprende de ver a alguien.', 'meadow'],
      ],
    },
    city: {
      places: [
        ['La ciudad sobre los tejados', 'Aquí arriba hay otras calles, y nadie para en rojo.', 'night'],
        [
          'La casa sin número',
          'Todos los planos dejan aquí un hueco, y arriba hay una luz encendida.',
          'town',
        ],
      ],
    },
    desert: {
      says: words('desiertos?|dunas?|oasis|s[aá]hara|caravanas?'),
      places: [
        ['El pozo de las caravanas', 'El agua es dulce, y quien bebe deja una historia.', 'desert'],
        ['La ciudad bajo la arena', 'El viento la descubre un día al año. Hoy es ese día.', 'ruins'],
      ],
    },
    academy: {
      says: words('universidad(?:es)?|academias?|facultad(?:es)?|campus|escuelas?|clases nocturnas'),
      places: [
        ['La biblioteca de noche', 'Los libros duermen, y uno de ellos habla en sueños.', 'library'],
        ['El aula magna cerrada con llave', 'Dentro alguien da una clase, y lleva años dándola.', 'academy'],
      ],
    },
    anywhere: {
      places: [
        ['El cuarto tras la puerta cerrada', 'Siempre estuvo cerrada. Hoy no.'],
        ['El lugar adonde nadie va', 'Hay silencio, y alguien dejó una luz encendida.'],
      ],
    },
  },
  elsewhere: [
    ['El otro lado', 'Aquí todo es como allá, pero al revés.'],
    ['La última luz', 'Dicen que detrás ya no hay nada. Nadie ha ido a mirar.'],
  ],
  goals: {
    combat: [
      ['Plantar cara a quien manda', 'Averiguar quién da las órdenes y arreglarlo frente a frente.'],
      ['Encontrar su punto débil', 'Nadie es fuerte en todo. Primero mirar, luego golpear.'],
      ['Ganarse a alguien del otro bando', 'Al otro lado no todos quieren esta pelea.'],
    ],
    romance: [
      ['Descubrir con qué sueña la otra persona', 'Preguntar lo que nadie más ha preguntado.'],
      ['Compartir una noche tranquila', 'Sin reloj, sin recados y sin nadie a quien salvar.'],
      ['Cumplir una pequeña promesa', 'Las grandes son fáciles. Las que cuentan son las pequeñas.'],
    ],
    exploration: [
      ['Llegar al lugar que no está en ningún mapa', 'Seguir donde todos los demás se dieron la vuelta.'],
      ['Encontrar a quien conoce el camino', 'Alguien ya estuvo allí. Hay que ganarse su confianza.'],
      ['Abrir lo que lleva tiempo cerrado', 'Existe una llave. Siempre existe.'],
    ],
    survival: [
      ['Llevar a todo el mundo a casa', 'Aguantar hasta que llegue la ayuda, o ser la ayuda.'],
      ['Encontrar algo de comer', 'Buscar donde nadie ha buscado todavía.'],
      ['Pedir auxilio', 'Alguien escucha ahí fuera. Hay que hacerse oír.'],
    ],
    business: [
      ['Hacer florecer el negocio', 'Hasta que la competencia venga a preguntar cómo se hace.'],
      ['Ganar la primera clientela fiel', 'La gente vuelve adonde la recuerdan.'],
      ['Encontrar un socio honrado', 'Alguien que cuente bien aunque nadie mire.'],
    ],
    mystery: [
      ['Averiguar qué pasó de verdad', 'Juntar las piezas hasta que solo quede una historia.'],
      ['Encontrar la pista que falta', 'Está donde todos miran y nadie ve.'],
      ['Hacer hablar al testigo callado', 'Alguien sabe más de lo que dice.'],
    ],
  },
  ends: {
    'Recuperar el Paso de Hierro':
      'Quien manda a los otros se quita el yelmo: es la antigua comandante de Cuervoalto, dada por muerta por quienes le debían tres años de paga. Pones el libro de cuentas sobre la mesa, junto a las espadas. Al amanecer, la puerta está abierta por los dos lados, y la campana suena dos veces, como para los amigos.',
    'Medir la fuerza de los otros':
      'Cuentas cuarenta hogueras y once personas. El resto es paja con buenos abrigos.',
    'Ganarse al guardián de la puerta':
      'El guardián te mira un buen rato, y luego mira la puerta. «Chirría», dice, demasiado alto. «Alguien debería engrasarla esta noche». Y deja la aceitera a tus pies.',
    'Saber quién ató los farolillos':
      'Fue el viejo barquero. «Yo solo até lo que ya flotaba junto». Ponen otra vez los farolillos en el agua, ahora con un solo deseo en dos letras distintas. {me} lo lee en voz alta, se atasca en la última palabra y, en su lugar, te toma de la mano.',
    'Aprender el vals lento':
      'En algún punto entre el tercer intento y el cuarto se olvidan de contar, y es un vals.',
    'Poner a flote la barquita':
      'Una última tabla, una última maldición, y la barquita se desliza al agua como si solo hubiera esperado público.',
    'Descubrir quién dibujó el mapa':
      'Al final del camino hay una mesa, y sentada a ella, la barquera, con los dedos manchados de tinta. «Dibujo uno para cada persona que baja de mi barca. Casi todos lo dejan en el muelle». Te acerca una hoja en blanco, y la pluma. El siguiente camino empieza a tus pies.',
    'Ganar un aliado en el pueblo':
      'La mujer de las mangas mojadas repara las campanas de noche, bajo el agua, y nadie le había preguntado nunca por qué. Tú sí. Desde hoy, en su ventana arde una lámpara para ustedes.',
    'Abrir la vieja torre':
      'La llave oxidada encaja, en el segundo piso, desde una escalera prestada. Dentro hay cien mapas, y en cada uno, un nombre distinto.',
    'Volver a casa antes de la helada':
      'La leña prende. Al otro lado responde un segundo fuego, y luego un tercero: llevan buscándolos desde la primera noche. El piloto llora, abraza la estufa y pregunta si alguien quiere ventanilla.',
    'Encontrar comida para seis días':
      'Bajo las tablas del suelo hay una caja de conservas, y encima pone: «Para quien lo necesite más». La última lata se queda allí, con una nota de gracias.',
    'Hacer hablar a la vieja radio':
      'La pieza que faltaba está en un nido de grajillas, entre una cuchara y un botón. La radio crepita, se aclara la garganta y dice: «… ¿hola?».',
    'Salvar la Tetera Torcida':
      'Las once mesas están llenas, y hay gente sentada en la escalera. La señora del gremio pide una tetera, bebe y calla un buen rato. Luego descuelga el cartel, lo dobla dos veces y lo mete bajo la pata de la mesa siete, que cojea desde siempre.',
    'Ganar diez clientes fieles':
      'La mesa cuatro lleva una semana pidiendo lo mismo, la nueve trae su propio cojín, y ayer alguien regañó a un desconocido por sentarse en «su» silla. Con eso son diez.',
    'Encontrar la receta perdida':
      'En el último puesto de todos sirven una sopa que sabe a tu propio sótano. La receta está pintada en el fondo del cuenco, para quien se la termina.',
    'Encontrar a la huésped de la doce':
      'Detrás del vidrio nuevo, en un sillón de mimbre, la huésped de la doce está leyendo. «Quería saber si alguien me buscaría». Once años la saludó toda la casa, y nadie le preguntó su nombre. Tú se lo preguntas. El portero de noche trae dos tazas, y luego va por una tercera.',
    'Encontrar la segunda llave':
      'La segunda llave de la doce cuelga en la cocina, entre dos cucharones. En la etiqueta pone, con letra cuidada: «También abre el jardín de invierno».',
    'Hacer hablar al portero de noche':
      'Deja el periódico. «Me pidió que echara el cerrojo por dentro y saliera por la ventana. En treinta años nadie me había pedido un favor». De lo de la ventana está visiblemente orgulloso.',
    'Encontrar a las parejas perdidas':
      'Detrás del último espejo hay otro salón, igual al primero, donde la orquesta nunca deja de tocar. Las parejas no se habían perdido: nadie les había dicho que podían parar. {me} levanta la aguja del gramófono. En el silencio, todos se miran los pies, se ríen y preguntan qué año es.',
    'Saber quién miente':
      'El bandoneón calla con el portero, calla con la cantante, y aúlla cuando el dueño dice «buenas noches».',
    'Abrir el camarín cerrado':
      'En el camarín hay una mesa puesta para una orquesta entera, con el café todavía humeando desde 1911. Sobre el atril, una partitura sin final.',
    'Plantar cara a quien manda':
      'Esperabas a un gigante. Enfrente hay alguien de ojos cansados que lleva tiempo buscando un motivo para parar. {me} acerca una tercera silla a la mesa. Por la noche los dos bandos comen de la misma olla y discuten por la sal.',
    'Encontrar su punto débil':
      'Son fuertes en todas partes, menos a mediodía. A esa hora todos duermen, y la guardia más que nadie.',
    'Ganarse a alguien del otro bando':
      'En el otro bando hay alguien que remienda de noche lo que los suyos rompen de día. Basta una palabra, y allá queda uno menos.',
    'Descubrir con qué sueña la otra persona':
      '{me} lo dice muy bajito, y por una vez no es broma: una casa con demasiadas ventanas, y alguien que siga ahí por la mañana. Luego te toca a ti. Los dos sueños cabrían bajo un mismo techo.',
    'Compartir una noche tranquila':
      'No pasa nada en toda la noche. Y será de las que se recuerdan mucho tiempo.',
    'Cumplir una pequeña promesa': 'Era una tontería, y {me} ya ni se acordaba. Tú sí.',
    'Llegar al lugar que no está en ningún mapa':
      'El lugar no tiene nombre, solo un banco y una vista. Mucha gente grabó en la madera de dónde venía. {me} te pasa algo con punta. Ahora sí está en un mapa: el tuyo.',
    'Encontrar a quien conoce el camino':
      'Hay quien hace este camino cada mañana desde hace treinta años. Nadie había preguntado nunca.',
    'Abrir lo que lleva tiempo cerrado':
      'No estaba cerrado con llave, solo atascado. Detrás está lo que otros conocen de oídas.',
    'Llevar a todo el mundo a casa':
      'Cuentas, y vuelves a contar: no falta nadie. Alguien te echa una manta sobre los hombros, alguien te pone una taza en las manos, y {me} cuenta por tercera vez, solo por gusto.',
    'Encontrar algo de comer':
      'Todos habían buscado detrás de las cajas llenas. Lo bueno estaba en la que dice «vacía».',
    'Pedir auxilio':
      'Llamas, y vuelves a llamar. A la novena, alguien responde con la boca llena: «Perdón. ¿Dónde están exactamente?».',
    'Hacer florecer el negocio':
      'A fin de mes, por primera vez, sobra algo. La competencia pasa, compra dos y pregunta cuál es el secreto. «Tratamos bien a la gente», dice {me}. Lo apuntan.',
    'Ganar la primera clientela fiel': 'Entran tres personas y dicen: «Lo de siempre». Y ya se sabe qué es.',
    'Encontrar un socio honrado':
      'Alguien vuelve con el cambio, porque era demasiado. A gente así no se la deja escapar.',
    'Averiguar qué pasó de verdad':
      'Pones las piezas una junto a otra, hasta que queda una sola historia. En ella nadie era malo. Todos tenían miedo, y alguien tenía demasiados modales. «Yo habría apostado por el jardinero», dice {me}. Nunca hubo jardinero.',
    'Encontrar la pista que falta':
      'Estuvo sobre la mesa todo el tiempo. Todos le habían puesto la taza encima.',
    'Hacer hablar al testigo callado':
      'No preguntas nada, solo acercas otra silla. Al cabo de una hora el silencio empieza a hablar, y no para hasta que oscurece.',
  },
  scenes: {
    light: [
      'A lo lejos, una luz se mueve al ritmo de tus pasos. Si te detienes, se detiene.',
      'O alguien nos guía, o nos estamos siguiendo a nosotros mismos. Prefiero lo primero.',
      [
        'Caminar hacia la luz',
        'La luz espera hasta que quedan diez pasos. Entonces solo hay un farol colgado de un palo, todavía tibio, y nadie al lado. El farol se viene con ustedes.',
        'Farol tibio',
      ],
      [
        'Esconderse y observar',
        'Agacharse y esperar. Alguien con un abrigo pesado sale, cuenta hasta diez en voz alta y sigue su camino. Ahora ya se sabe por dónde se entra y se sale de aquí.',
      ],
    ],
    stranger: [
      'En mitad del camino hay alguien sentado en una maleta, con una bota en la mano, como si aquí pararan trenes.',
      'O anda muy lejos de casa, o tiene mucha paciencia. ¿Vamos?',
      [
        'Sentarse y preguntar adónde va',
        '«Adonde ustedes, pero más despacio». La bota vuelve a su pie, la maleta resulta estar llena de cuerda, y desde aquí van en compañía.',
        'Chano el de la maleta',
      ],
      [
        'Ayudar con la bota',
        'Hay que tirar entre dos. Cae una llavecita de latón, y con ella un suspiro. «Quédensela. Me ha costado dos dedos y nunca abrió nada mío».',
        'Llave de la bota',
      ],
    ],
    fork: [
      'El camino se divide. Un lado es corto y oscuro; el otro, largo y lleno de voces.',
      'Corto y oscuro, o largo y ruidoso. ¿Por qué nunca hay uno con banco?',
      [
        'Ir por el lado corto y oscuro',
        'Algo bajo se encuentra con tu frente, dos veces. Pero la salida queda mucho más adelante de lo previsto: un chichón y ventaja.',
      ],
      [
        'Ir por el lado largo de las voces',
        'Las voces son de gente que comparte la comida con quien se ría de un chiste viejo. Te ríes. Te ponen algo en la mano para después.',
        'Pan con miel',
      ],
    ],
    letter: [
      'A la altura de los ojos cuelga una carta. Lleva tu nombre, la tinta está húmeda, y debajo pone: «No abrir antes de la noche».',
      'Yo no digo que la abras. Solo digo que tengo un abrecartas en la mano.',
      [
        'Leer la carta ahora mismo',
        '«Ya lo sabía», dice la primera línea. La segunda explica exactamente dónde se dieron la vuelta los demás, y por qué a ti no te hace falta.',
      ],
      [
        'Guardarla hasta la noche',
        'La guardas. Está más caliente de lo que debería estar el papel, y pesa un poco más a cada paso en la buena dirección.',
        'Carta sin abrir',
      ],
    ],
    gap: [
      'El camino se corta y sigue cuatro pasos más allá, como si nada. En medio hay una sola viga.',
      'No mires abajo. Ya lo hice yo por los dos, y no vale la pena.',
      [
        'Cruzar la viga sin perder el equilibrio',
        'Un paso, aire, otro paso. En el último, la viga rueda bajo tus pies, pero tus pies ya están al otro lado.',
        'La viga gira, frenas con las costillas contra el borde y te izas como puedes. Pero abajo has visto una cornisa, y también lleva adelante.',
      ],
    ],
    lock: [
      'Una caja del tamaño de un pan corta el paso. No tiene cerradura, y hace tictac.',
      'El tictac no me preocupa. Cuando pare, me gustaría estar en otro sitio.',
      [
        'Abrir la caja con pulso firme',
        'Tres lados se deslizan, el cuarto suspira. Dentro hay un dibujo del próximo tramo, con todos los peligros marcados en rojo, muy ordenados.',
        'Algo te pellizca los dedos, la caja vuelca y se va dando saltos como una rana ofendida. Hay que perseguirla entre maldiciones, y resulta que conoce muy bien la zona.',
      ],
    ],
    guard: [
      'Un uniforme sin insignias cierra el paso, y dentro hay alguien que ha ensayado el no. «Sin una buena razón, aquí no pasa nadie».',
      'Nuestra razón es excelente. Es que no recuerdo cuál habíamos elegido.',
      [
        'Dar una buena razón',
        'Lo dices con sencillez, y da la casualidad de que es verdad. El uniforme se aparta. «Por fin alguien que no dice ser príncipe».',
        '«Esa ya la he oído dos veces hoy». La salida es poco amable y termina en los codos, justo al lado de un pasadizo que nadie vigila.',
      ],
    ],
    rival: [
      'Alguien se planta delante, sin aliento y con la misma meta en los ojos. «De aquí en adelante solo sigue una persona».',
      'Somos más de uno. Contar no parece ser su fuerte.',
      [
        'Plantarse y no ceder',
        'No cedes ni un paso. Al final es la otra persona quien se sienta, se ríe y te tiende la mano. «Anda, ve. Tú lo quieres más».',
        'Un empujón, un tropiezo, y acabas en el suelo mientras unos pasos rápidos se alejan. Pero quien corre así deja huellas, y estas conocen un atajo.',
      ],
    ],
    storm: [
      'El tiempo cambia a mitad de una frase. Se va la luz, llega el viento, y todo lo que no está atado sale de viaje.',
      'Hace un momento yo tenía una bufanda.',
      [
        'Ponerse a cubierto y esperar',
        'Bajo un pedacito de techo, hombro con hombro, se cuentan las peores comidas de sus vidas. Cuando pasa, las piernas han olvidado que estaban cansadas.',
      ],
      [
        'Cruzarla corriendo',
        'Algo te da en el hombro, y otra cosa en el orgullo. Pero fuera no hay nadie más, así que nadie estorba, y se llega muy lejos.',
      ],
    ],
    fox: [
      'Un zorro sentado en el camino los mira como si llegaran tarde. Algo plateado le brilla entre los dientes.',
      'Cuidado. Esa es la cara de quien ha vendido cosas peores a gente mejor.',
      [
        'Ofrecerle algo de comer',
        'Olfatea, lo piensa y cierra el trato. Lo plateado es un silbato que, por lo visto, solo oyen {me} y el zorro.',
        'Silbato de plata',
      ],
      [
        'Seguir al zorro',
        'Nunca corre, solo va siempre un poco por delante: por un hueco, bajo un arco, más allá de dos sitios donde cualquiera se habría perdido. Luego se sienta. Ya ha cumplido.',
      ],
    ],
    song: [
      'Alguien tararea muy cerca. {me} se para en seco: esa canción no la conoce casi nadie.',
      'Yo solo me sé la primera estrofa. Creía que no había más.',
      [
        'Cantar también',
        'En la segunda estrofa asoma una cara encantada. «¡Por fin alguien que entra a tiempo!». A quien tararea así no le gusta caminar a solas.',
        'El viejo Fermín del tarareo',
      ],
      [
        'Buscar de dónde viene la canción',
        'Viene de una caja de música a la que acaban de dar cuerda. Por debajo, alguien ha grabado una flecha y la palabra «deprisa».',
        'Caja de música con flecha',
      ],
    ],
    echo: [
      'Las voces vuelven un instante después. Dicen una frase más de la cuenta.',
      'Yo no he dicho «cuidado con el tercero». ¿Fuiste tú?',
      [
        'Responder al eco',
        '«¿El tercer qué?», gritas. «Ya verás», dice tu propia voz, y suena contenta. Poco después lo ves, y pasas por encima.',
      ],
      [
        'Apuntar la frase',
        'Leída al revés, es un nombre. Seguro que por aquí hay una puerta que se abre a quien lo diga con bastante aplomo.',
        'Papel con un nombre',
      ],
    ],
    map: [
      'Alguien ha dibujado un mapa en el suelo. {me} y tú ya están en él, y sus tres próximos pasos también.',
      'Me han puesto la nariz demasiado grande. Por lo demás, es de una exactitud preocupante.',
      [
        'Cambiar el cuarto paso',
        'Donde el dibujo sigue recto, ustedes giran. Detrás, alguien dice una palabra muy fea, y delante se abre un camino que no estaba en ningún mapa.',
      ],
      [
        'Copiar el dibujo',
        'Dibujas deprisa. La última línea solo aparece en tu copia, y lleva justo a donde quieres ir.',
        'Mapa copiado',
      ],
    ],
    toll: [
      'Una anciana está sentada tras una balanza. En un platillo hay una pluma. «Aquí no se paga con dinero», dice.',
      'La última vez que oí eso, salió caro.',
      [
        'Pagar con una verdad',
        'Le cuentas algo que nunca le has contado a nadie, y el platillo baja. «Eso pesaba», dice. «Sigue sin ello». Y es cierto: se camina mejor.',
      ],
      [
        'Pagar con algo de la bolsa',
        'Lo pesa, lo muerde, asiente. A cambio te acerca una ficha. «Para la puerta que dice que no lo es».',
        'Ficha de la balanza',
      ],
    ],
    trap: [
      'El suelo cede un palmo, lo justo para un tobillo torcido y unos rasguños. Eso lo cavó alguien, y no hace mucho.',
      '¿Todo bien? Apóyate en mí. De ofenderme por los dos me encargo yo.',
      [
        'Averiguar quién lo cavó',
        'La tierra sigue húmeda, y al lado hay medio bocadillo. Quien cava con tan poca paciencia vive cerca, y habla si se le pregunta con amabilidad.',
      ],
      [
        'Curar primero los rasguños',
        '{me} arranca una tira de lo que fue una buena manga. Aguanta. Y desde el suelo ves lo que de pie se pasa por alto: una señal, grabada a la altura de la rodilla.',
      ],
    ],
    camp: [
      'Arde una hoguera pequeña, y no hay nadie sentado. Alrededor hay tres tazas. En una está tu nombre.',
      'En la mía solo pone «y compañía». Intento no tomármelo a mal.',
      [
        'Sentarse junto al fuego',
        'El té está en su punto. Quien lo hizo no aparece, pero al vaciar la taza ya nada duele tanto, y el humo señala el camino.',
      ],
      [
        'Mirar antes dentro de las tazas',
        'En la primera hay té; en la segunda, un escarabajo dormido; en la tercera, un frasquito sellado con cera. Al escarabajo lo dejan dormir.',
        'Frasquito sellado',
      ],
    ],
    ambush: [
      'Tres figuras salen de la sombra. Una cuarta tose en el peor momento.',
      'Cuatro, entonces. Yo me quedo con la del resfriado.',
      [
        'Adelantarse',
        'Te mueves antes de que terminen la amenaza. Una capa sobre la primera cabeza, un empujón a la segunda, y las otras dos recuerdan que tenían una cita.',
        'Lo tenían ensayado. Sales con un corte en el brazo, pero sales, por una grieta en la que nadie más se atreve a entrar.',
      ],
    ],
    duel: [
      'Un campeón de espada rota arroja un guante a tus pies. «Me dicen que eres de lo mejor. Me lo dicen de todo el mundo».',
      'Si sale mal, ¿puedo quedarme el guante? Es un guante muy bonito.',
      [
        'Recoger el guante',
        'Es breve, ruidoso y limpio. Tú te llevas un moretón; tu rival, una opinión nueva. Y además, un broche ante el que los luchadores abren paso.',
        'Broche del campeón',
      ],
      [
        'Preguntar por la espada rota',
        'Hacía años que nadie preguntaba. Se rompió contra una mentira, y desde entonces su dueño busca a alguien con quien valga la pena caminar. «Ustedes sirven».',
        'Bravo el de la espada rota',
      ],
    ],
    banner: [
      'Un estandarte extraño cuelga sobre una puerta medio cerrada. En un minuto cambia la guardia, y durante tres respiraciones nadie mirará.',
      'Tres respiraciones. He tenido estornudos más largos.',
      [
        'Colarse en el cambio de guardia',
        'Una respiración hasta la puerta, otra por debajo, otra tras los barriles. Ya están dentro, y nadie ha llevado la cuenta.',
      ],
      [
        'Aporrear la puerta y exigir entrar',
        'Se sorprenden tanto que abren. Lo que sigue es menos cortés, pero quedas en pie, y uno de sus escudos se queda contigo.',
        'Escudo de blasón extraño',
      ],
    ],
    umbrella: [
      'Empieza a llover, y hay un solo paraguas. {me} lo sostiene de modo que no te mojes, y disimula.',
      'Mi hombro izquierdo siempre quiso saber cómo es la lluvia.',
      [
        'Acercarse más',
        'Ahora la lluvia se reparte a medias, y a nadie le importa. El camino es más corto de lo que esperabas.',
      ],
      [
        'Preguntar en qué piensa {me}',
        '«En que me gustaría que me lo preguntaran más». Durante un rato solo habla la lluvia. Luego {me} te cuenta algo que no es una broma.',
      ],
    ],
    dance: [
      'Farolillos, una orquesta pequeña y un vals un poco demasiado lento. Todo el mundo tiene con quién bailar, menos ustedes.',
      'Te aviso: cuando me pongo de los nervios, llevo yo.',
      [
        'Pedirle este baile',
        'A la segunda vuelta ya nadie cuenta los pasos. La orquesta lo nota, y toca el vals otra vez sin que se lo pidan.',
        'Pisas tres veces el mismo pie y luego te das con un farolillo. Salen huyendo entre risas, con un chichón, hasta donde la música suena más bajo y mejor.',
      ],
    ],
    table: [
      'Junto a la ventana hay una mesa puesta para dos. La tarjeta lleva sus dos nombres, y la reserva es de hace un año.',
      'Hace un año yo no te conocía. Alguien lo tenía muy claro.',
      [
        'Sentarse y pedir cada cual por el otro',
        'Ninguno acierta, y cambian los platos. Es la mejor comida en mucho tiempo. El postre se lo envuelven para el camino.',
        'Postre envuelto',
      ],
      [
        'Preguntar quién reservó',
        'El camarero se sonroja y pone una llavecita sobre el mantel. «Para quien pregunte antes de comer, me dijeron».',
        'Llave del mantel',
      ],
    ],
    stairs: [
      'Hay escalones tallados en la roca, cada uno un poco más alto que el anterior. Quien los hizo tenía las piernas más largas.',
      'Voy detrás de ti. No para agarrarte. Por la compañía.',
      [
        'Subir hasta arriba',
        'Para los tres últimos hacen falta los codos, y para el último de todos, los dientes. Pero desde aquí se ve cómo encaja todo y hacia dónde hay que ir.',
        'En el escalón once te falla el pie, y bajas más deprisa de lo que permite la dignidad. Abajo del todo, tras el primer escalón, hay una rendija, y por ella sopla aire.',
      ],
    ],
    lens: [
      'Un aparato de latón, sobre tres patas, apunta a un lugar del cielo donde no hay ninguna estrella.',
      'O está roto, o lo está el cielo.',
      [
        'Mirar por el aparato',
        'Sí hay una estrella. Parpadea, tres cortos y uno largo, y no está en el cielo: brilla justo encima del lugar que buscan.',
      ],
      [
        'Darle la vuelta',
        'Del revés enseña lo que está cerca: una huella, un pelo y una lente que se suelta con un clic. Tienes el presentimiento de que hará falta.',
        'Lente de latón',
      ],
    ],
    flowers: [
      'Aquí crecen flores que no se vuelven hacia el sol. Se vuelven hacia ustedes.',
      'Diles algo bonito. Tengo la impresión de que luego comparan notas.',
      [
        'Recoger unas semillas',
        'Huelen a pimienta y a lluvia. Una en la lengua, y se te abren los ojos de par en par. Te guardas un puñado.',
        'Semillas de pimienta',
      ],
      [
        'Ir adonde no miran',
        'Hay un rincón que todas evitan. Justo ahí empieza un sendero estrecho, el primero del día que va cuesta abajo.',
      ],
    ],
    spark: [
      'El fuego se muere. La leña está mojada, el viento tiene opiniones, y queda exactamente una chispa.',
      'Sin presión. Ya he pasado frío antes. No me gustó.',
      [
        'Recuperar el fuego',
        'Soplas como si la chispa pudiera asustarse. Se queda, crece y acaba aceptando la leña. Con su luz se ve lo que la oscuridad se guardaba.',
        'Un siseo, y luego nada. Toca caminar toda la noche para no helarse, sin sentir los dedos. Al amanecer están más lejos de lo que cualquier fuego habría permitido.',
      ],
    ],
    water: [
      'Por fin, agua. Es clara y fría, y ningún animal ha dejado una sola huella al lado.',
      'Cuando hasta los pájaros dicen que no, suelo hacer caso.',
      [
        'Buscar dónde beben los animales',
        'Media hora cuesta arriba, donde ha pasado todo lo que tiene patas, brota de la roca. Y desde aquí se ve humo.',
      ],
      [
        'Hervirla primero',
        'Hace espuma, apesta, se aclara. Después sabe a hierro y a estar con vida. Llenan una botella para luego.',
        'Botella de agua hervida',
      ],
    ],
    night: [
      'Algo da vueltas alrededor del campamento, siempre un paso más allá de la luz.',
      'Esa fue la séptima vuelta. O tiene hambre, o es tímido.',
      [
        'Hacer guardia por turnos',
        'En la tercera guardia se tumba al otro lado del fuego, con un suspiro. Por la mañana ya no está, y su rastro rodea todos los sitios que se habrían hundido.',
      ],
      [
        'Ahuyentarlo con una rama encendida',
        'Tú te llevas un zarpazo en el brazo, y él, el susto de su vida. Huye derecho a su guarida, y su guarida tiene una segunda salida.',
      ],
    ],
    haggle: [
      'Alguien con tres anillos en cada dedo examina lo que traen, ofrece la mitad y sonríe como si fuera un regalo.',
      'Pase lo que pase, no me mires a mí. Yo vendería por la sonrisa.',
      [
        'Mantener el precio',
        'No dices nada, y sigues sin decir nada. En algún momento la sonrisa se cansa, y la mano de los anillos busca la bolsa más llena.',
        'Hablas de más, acabas pagando el almuerzo de todos y te das un golpe en la cabeza al salir. Pero en el postre te has enterado de quién compra aquí de verdad.',
      ],
    ],
    ledger: [
      'Las cuentas no cuadran. Falta una página, y solo sin ella sale bien la suma.',
      'Los números no mienten. A veces solo se callan.',
      [
        'Buscar la página que falta',
        'Estaba bajo la pata coja de la mesa. Lleva un nombre que hoy ya has leído en alguna parte, y una suma que explica muchas cosas.',
        'Página que faltaba',
      ],
      [
        'Preguntar quién gana con eso',
        'Todos señalan a otro, menos uno, que de pronto tiene que ir a dar de comer a un gato. Lo acompañan. No hay gato.',
      ],
    ],
    queue: [
      'Delante hay una cola. La gente quiere algo que ustedes no tienen.',
      'Pues averigüemos rápido qué tenemos.',
      [
        'Darles otra cosa',
        'Sacas lo último bueno de la bolsa, lo cortas en cuarenta trozos y lo llamas degustación. Por la noche, aquí todo el mundo sabe tu nombre.',
      ],
      [
        'Preguntar qué han oído',
        '«Que aquí alguien escucha». Así que escuchan. La última de la cola se queda, se arremanga y pregunta por dónde empieza.',
        'Tilda la arremangada',
      ],
    ],
    footprints: [
      'Unas huellas llegan hasta la pared. Ninguna vuelve.',
      'O alguien la atravesó, o alguien camina muy bien hacia atrás.',
      [
        'Encontrar el paso oculto',
        'Una huella es más honda que las demás, como si allí alguien se hubiera estirado. Te estiras también. Es justo lo que la pared esperaba.',
        'Golpeas piedra tras piedra, hasta que una contesta cayéndote en el pie. El ruido trae a alguien, y ese alguien conoce otra entrada.',
      ],
    ],
    clock: [
      'El reloj se paró a las nueve menos diez. La testigo jura que dio las nueve.',
      'Uno de los dos miente, y a un reloj nunca lo he pillado en eso.',
      [
        'Abrir el reloj',
        'Entre los engranajes hay medio boleto. Alguien detuvo el tiempo con él, y se quedó la otra mitad.',
        'Medio boleto',
      ],
      [
        'Pedir que lo cuente al revés',
        'Del derecho era una historia lisa. Del revés tiene un agujero, y en el agujero hay una segunda persona. «¿No la había mencionado?». No.',
      ],
    ],
    portrait: [
      'En la foto sonríen cinco personas. Toda la gente a la que preguntan habla de cuatro.',
      'La quinta tiene la mejor sonrisa. Siempre es esa.',
      [
        'Enseñar la foto por ahí',
        'Nueve personas niegan con la cabeza. La décima niega sin mirarla siquiera. Se quedan con la décima.',
      ],
      [
        'Dar la vuelta a la foto',
        'Detrás hay cinco nombres, uno de ellos raspado. Pero el papel tiene memoria. Pasas un lápiz por encima, y lees.',
        'Foto con cinco nombres',
      ],
    ],
    cups: [
      'Alguien mueve tres vasos sobre un cajón puesto del revés. Debajo de uno está lo que necesitan, y esas manos son muy rápidas.',
      'No he perdido detalle. Ya sé exactamente dónde no está. No, espera.',
      [
        'Señalar el vaso correcto',
        'No miras los vasos, miras los ojos. Con el de la izquierda parpadean. Debajo hay un plano del camino, enrollado muy pequeño, y alguien recoge a toda prisa.',
        'No estaba debajo de ninguno. Lo dices en voz alta, y el cajón te cae en el pie. Pero donde estaba hay una trampilla, y nadie les cierra el paso.',
      ],
    ],
    tray: [
      'Te ponen en las manos una bandeja llena de copas. «Quien la sostenga hasta que se apague la vela, pasa». No es una vela pequeña.',
      'Ayudaría, pero no puedo tocarte a ti, ni la bandeja, ni la vela. Por la vela pregunté expresamente.',
      [
        'Sostener la bandeja',
        'Te tiemblan los brazos, las copas cantan y una está a punto de despedirse. Luego, oscuridad. «Hay que ver», dice una voz, y se descorre un cerrojo.',
        'Empieza la octava copa, y las demás no quieren quedarse atrás. Resbalas y aterrizas sobre la bandeja. Pero mientras todos barren, nadie vigila la puerta de atrás.',
      ],
    ],
    rumor: [
      'Dos desconocidos juntan las cabezas, y uno le cuenta al otro una historia. Empieza así: «{words}» A partir de ahí, todo está mal.',
      'En su versión cojeo y llevo un loro. El loro me lo habría quedado.',
      [
        'Contar cómo fue de verdad',
        'Lo cuentas, y los dos oyentes se vuelven diez. Al final alguien carraspea: «Si es así, querrán saber qué pasaron por aquí esta mañana». Claro que quieren.',
      ],
      [
        'Escuchar hasta el final',
        'En su historia, ustedes giran ahora a la izquierda y nunca más se sabe. Ustedes giran a la derecha.',
      ],
    ],
    page: [
      'Sobre un atril hay un libro abierto. La primera línea dice: «{words}» El resto de la página está en blanco, y la pluma sigue tibia.',
      'Alguien se atascó tras una sola frase. Conozco esa sensación.',
      [
        'Escribir la frase siguiente',
        'Escribes lo que piensan hacer ahora. La tinta se seca, y más adelante se descorre un cerrojo, tal como dice la página.',
      ],
      [
        'Llevarse la página',
        'La doblas muy pequeña. Resulta útil: cada vez que vas a equivocarte de camino, cruje.',
        'Página que cruje',
      ],
    ],
    doubter: [
      'Alguien les cierra el paso y lee de una hoja: «{words}» Una larga mirada por encima del papel. «¿Y yo tengo que creerme esto?»',
      'La verdad, yo tampoco me lo creería. Pero estuve allí.',
      [
        'Responder por cada palabra',
        'No te dejas nada, ni siquiera lo que da vergüenza. Ahí la hoja baja. «Eso no se lo inventa nadie». El paso queda libre.',
        'Te dejas un detalle, y luego tienes que dejarte otro. Al final te enseñan la escalera de atrás, bastante deprisa, y notas cada escalón. Pero abajo hay otra puerta abierta.',
      ],
    ],
    parcel: [
      'Los espera un paquete atado con demasiada cuerda. Remitente: {home}. Algo suena dentro.',
      'Allí nadie sabía adónde íbamos. Yo tampoco sabía adónde íbamos.',
      [
        'Abrir el paquete',
        'Envuelto en un periódico viejo hay algo rico y una nota: «Se olvidaron de esto. Como siempre». En el periódico alguien subrayó una línea: «Atajo abierto de nuevo».',
        'Tarro de casa',
      ],
      [
        'Preguntar quién lo trajo',
        '«Yo solo llevo cosas», es la respuesta, «y esto lo llevo detrás de ustedes desde hace días». Quien los ha seguido tanto tiempo conoce el camino mejor que ustedes, y les presta algo para los tramos oscuros.',
        'Farol de mensajero',
      ],
    ],
    door: [
      'Una puerta se abre de golpe, justo contra tu frente. Detrás no hay nadie, solo una corriente de aire que huele a pintura fresca.',
      'Esa puerta te tenía ganas. Le vi la cara.',
      [
        'Averiguar quién la abrió',
        'En el picaporte hay pintura húmeda, y en la pintura, un pulgar. Las manchas llevan de picaporte en picaporte, y conocen el camino mejor que nadie.',
      ],
      [
        'Ponerle algo frío al chichón',
        '{me} encuentra algo frío para tu frente, y por un rato nadie se mueve. Desde aquí abajo se ve una raya a lo largo de la pared, con flechitas.',
      ],
    ],
    drift: [
      'La gravedad se rinde. Primero se va tu taza, luego las sillas, luego el resto.',
      'Que no cunda el pánico. Abajo siempre fue solo una costumbre.',
      [
        'Impulsarse hacia la compuerta',
        'Un empujón, y cruzas la sala, la compuerta y un pasillo que no está en ningún plano. {me} llega justo detrás.',
        'Fallas la compuerta y encuentras un tubo, con el hombro. Cuando vuelve el peso, una rejilla cede, y allá abajo el camino también sigue.',
      ],
    ],
    knock: [
      'Alguien llama a la compuerta exterior, tres veces y con mucha educación. Afuera solo hay estrellas.',
      '¿Quién pasa por aquí a pie?',
      [
        'Preguntar quién es',
        '«Mantenimiento», dice la radio. «Desde el martes». El traje entra. De él sale alguien con mucha hambre que conoce cada conducto y no tiene prisa por volver afuera.',
        'Ilva de mantenimiento',
      ],
      [
        'Abrir un poco la compuerta',
        'Entra flotando un guante, sin nadie dentro. Trae una tarjeta de acceso y una nota: «Aquí hará más falta que allá».',
        'Tarjeta de afuera',
      ],
    ],
    bottle: [
      'Llega flotando una botella con una carta. La respuesta ya está escrita debajo, con tu letra.',
      'No recuerdo que contestaras. Bonita letra, eso sí.',
      [
        'Leer la carta',
        '«No confíen en la tabla de mareas», dice, y debajo, con tu letra: «Gracias, lo notamos justo a tiempo». Y así sucede.',
      ],
      [
        'Quedarse la botella',
        'Queda un buen trago de ron, para los días malos, y detrás de la etiqueta alguien ha dibujado un rumbo.',
        'Botella con un rumbo',
      ],
    ],
    mirror: [
      'En el espejo el cuarto está más ordenado, y hay una tercera persona que saluda con la mano.',
      'No te des la vuelta. O sí. No consigo decidirme.',
      [
        'Devolver el saludo',
        'El reflejo sonríe, echa el aliento en el cristal y escribe: «A la izquierda». De este lado ahí solo hay papel pintado. Es más fino de lo que parece.',
      ],
      [
        'Mirar detrás del espejo',
        'De un clavo cuelga una llave, con una nota de letra antigua: «Por fin. Qué aburrimiento había aquí dentro».',
        'Llave de detrás del espejo',
      ],
    ],
    armor: [
      'Una armadura cierra el paso. Carraspea.',
      'Voy a tratarla con muchísima educación, y te aconsejo lo mismo.',
      [
        'Saludar a la armadura',
        '«¡Por fin! Todos pasan de largo». Dentro no hay nadie, pero tiene unos modales impecables y lleva trescientos años con ganas de ver mundo.',
        'La armadura vacía',
      ],
      [
        'Engrasarle las rodillas',
        'Prueba unos pasos, encantada, y te entrega su escudo. «Solo lo usé de bandeja».',
        'Escudo que fue bandeja',
      ],
    ],
    phone: [
      'En una vieja cabina suena el teléfono. Hace años que alguien cortó el cable.',
      'Es para ti. Cuando suena así, siempre es para ti.',
      [
        'Contestar',
        '«Segunda calle a la izquierda», dice una voz, «y cuidado con la tercera baldosa». Dos minutos después se oye cómo alguien, ahí atrás, pisa la tercera baldosa.',
      ],
      [
        'Ver quién está mirando',
        'Enfrente alguien sostiene un teléfono y mira fijo, con cara de susto. Al minuto, resulta que busca lo mismo.',
        'Marlow de enfrente',
      ],
    ],
    mirage: [
      'En el horizonte hay un lago con palmeras y un pequeño café. Hace un minuto no había nada.',
      'Si es un espejismo, es de los buenos. Alcanzo a leer la carta.',
      [
        'Caminar hacia él',
        'Al llegar, el lago ya no está, y las palmeras tampoco. El café sí. El té es dulce, y allí saben adónde va todo el que viene de lejos.',
      ],
      [
        'Mejor seguir las sombras',
        'A esta hora las sombras no mienten. Todas señalan una piedra, y debajo alguien enterró un odre, fresco y lleno.',
        'Odre lleno',
      ],
    ],
    exam: [
      'Sobre el escritorio hay una hoja. «Examen. Pregunta uno: ¿por qué llega usted a estas horas?»',
      'Tengo respuesta para todo menos para eso.',
      [
        'Escribir la verdad',
        'Mientras escribes, la tinta se vuelve verde. «Aprobado», dice la hoja, y al dorso aparece un plano de la casa, con una escalera de la que nadie habla nunca.',
      ],
      [
        'Buscar quién hace las preguntas',
        'Tras el último estante, el portero de noche escribe a máquina. «Alguien tiene que hacerlo». Solo le faltaba compañía, y presta una llave que abre casi todo.',
        'Llave que abre casi todo',
      ],
    ],
  },
};
