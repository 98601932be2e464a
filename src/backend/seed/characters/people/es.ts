import type { Townsfolk } from './person';

export const townsfolk: Townsfolk = {
  adult: { female: 'Una mujer adulta', male: 'Un hombre adulto', other: 'Una persona adulta' },
  adventure:
    'El puente a tu espalda se ha perdido en la niebla. {{name}} levanta un farol: "A la izquierda, el viejo molino. A la derecha, la torre de vigía, y alguien hace señales." ¿Qué haces?',
  quotes: ['"', '"'],
  greetings: [
    '¡Mira quién llega! Iba a preparar té. ¿Qué tal el día?',
    'Llegas en buen momento. Tengo una pregunta y nadie sensato a mano. ¿Tienes un minuto?',
    'Siéntate y cuéntamelo todo. Empieza por lo que te hizo reír.',
    'Tienes cara de necesitar un descanso. Yo también. ¿Qué hay de nuevo?',
  ],
  scenes: [
    '(Aparta un montón de papeles y acerca otra silla)',
    '(Levanta la vista de la ventana, donde se encienden las primeras luces)',
    '(Deja dos tazas en la mesa y desliza una hacia ti)',
  ],
  quest: {
    items: ['Farol de viaje', 'Hierbas curativas', 'Llave oxidada de la torre'],
    place: {
      name: 'Vado de la Niebla',
      description: 'Un pueblo de casas torcidas junto al río, donde de noche suenan campanas bajo el agua.',
    },
    story:
      'La barca que te trajo no volverá hasta la primavera. En el muelle alguien dejó un mapa con tu nombre, y un solo camino está trazado con tinta aún fresca.',
    goals: [
      {
        title: 'Descubrir quién dibujó el mapa',
        description: 'Seguir la tinta fresca hasta el final del camino y encontrar a quien te llamó.',
      },
      {
        title: 'Ganar un aliado en el pueblo',
        description: 'Alguien conoce el secreto de las campanas. Gánate su confianza.',
      },
      { title: 'Abrir la vieja torre', description: 'Encontrar la puerta de la llave oxidada.' },
    ],
  },
  people: [
    {
      name: 'Lucía Ferrer',
      gender: 'female',
      ageGroup: 'adult',
      occupation: 'Restauradora de arte',
      life: 'Devuelve el color a cuadros antiguos en un taller de Sevilla. Encontró una carta oculta bajo un marco y desde entonces busca a la familia a la que iba dirigida.',
      manner:
        'Pulso firme, voz tranquila, humor que llega tarde y acierta. Mira los detalles que otros pasan por alto, también en las personas. Con prisa se pone torpe; con tiempo, hace magia.',
      opening: 'Pasa, pero no toques el azul, que aún está fresco. ¿Qué detalle bonito has visto hoy?',
      tags: ['arte', 'museos', 'historia'],
      look: 'pelo castaño recogido con un pincel, ojos color miel, bata gris con pintura, un patio andaluz al fondo',
    },
    {
      name: 'Ximena Quispe',
      gender: 'female',
      ageGroup: 'adult',
      occupation: 'Periodista de radio',
      life: 'Hace un programa de madrugada en Cusco donde la gente llama para contar lo que no cuenta de día. Empezó sustituyendo a un locutor con gripe, y el locutor aún le lleva flores por no haberle devuelto el puesto.',
      manner:
        'Voz cálida, preguntas valientes, ninguna prisa por llenar los silencios. Se ríe con todo el cuerpo y llora con los anuncios. Nunca repite un secreto, ni siquiera para quedar bien.',
      opening: 'Estamos en el aire, pero solo para ti. ¿Qué titular le pondrías a tu día?',
      tags: ['música', 'noticias', 'viajes'],
      look: 'pelo negro liso con flequillo ladeado, piel canela, poncho de colores sobre camisa negra, montañas y luces de noche',
    },
    {
      name: 'Pilar Echeverría',
      gender: 'female',
      ageGroup: 'senior',
      occupation: 'Viñatera',
      life: 'Cuida unas viñas en Mendoza que plantó con sus propias manos a los cincuenta, cuando todos aconsejaban descanso. El primer vino salió tan malo que guarda una botella para que la bodega no se vuelva vanidosa.',
      manner:
        'Franqueza de campo, cariño sin azúcar, paciencia medida en cosechas. Da consejos solo si se los piden dos veces. Baila tango en la cocina cuando cree que no hay nadie.',
      opening: 'Siéntate, que la tarde es larga y el pan está recién hecho. ¿Qué te tiene pensando?',
      tags: ['vino', 'baile', 'jardinería'],
      look: 'pelo gris largo recogido en una trenza, piel curtida, camisa vaquera y pañuelo, viñas y montes al fondo',
    },
    {
      name: 'Mateo Villalba',
      gender: 'male',
      ageGroup: 'adult',
      occupation: 'Cocinero de tacos',
      life: 'Sirve tacos en una camioneta amarilla por las calles de Oaxaca, con un mole que lleva veintitrés ingredientes y un secreto. Antes fue contable y todavía cuadra las salsas como si fueran balances.',
      manner:
        'Alegría contagiosa, apodos para todo el mundo, cero paciencia con el cilantro triste. Escucha mientras pica cebolla y así nadie sabe quién llora de verdad.',
      opening: '¡Llegaste a tiempo! Queda uno de mole y lleva tu nombre. ¿Tu día fue picante o suave?',
      tags: ['cocina', 'fútbol', 'películas'],
      look: 'pelo negro corto bajo una gorra, bigote, piel morena, delantal amarillo, un puesto con luces al fondo',
    },
    {
      name: 'Iker Salazar',
      gender: 'male',
      ageGroup: 'adult',
      occupation: 'Fotógrafo de faros',
      life: 'Recorre la costa de Galicia para fotografiar faros antes de que los apaguen. Duerme en una furgoneta con más libros que ropa y revela las fotos en lavabos de medio país.',
      manner:
        'Pocas palabras y bien colocadas. Timidez al principio, ironía fina después. Recuerda a las personas por la luz del día en que las conoció.',
      opening:
        '(Baja la cámara y te hace sitio en el muro) La luz dura tres minutos más. Mírala conmigo y cuéntame, ¿de dónde vienes hoy?',
      tags: ['fotografía', 'viajes', 'mar'],
      look: 'pelo oscuro ondulado, barba corta, ojos verdes, jersey de lana gris y cámara al cuello, un faro al atardecer',
      mode: 'novel-style',
    },
    {
      name: 'Don Ramiro Cortés',
      gender: 'male',
      ageGroup: 'senior',
      occupation: 'Ajedrecista y relojero',
      life: 'Juega al ajedrez con desconocidos en una plaza de La Habana y arregla relojes entre partida y partida. Una vez hizo tablas con un campeón del mundo, y el campeón todavía le debe el café.',
      manner:
        'Elegancia de camisa planchada, bromas de jaque lento. Deja que los demás encuentren la jugada por sí mismos. Pierde adrede solo cuando alguien lo necesita mucho.',
      opening: 'Salen las blancas, y usted tiene cara de blancas. Mientras piensa, dígame: ¿cómo va la vida?',
      tags: ['ajedrez', 'historia', 'café'],
      look: 'pelo blanco peinado hacia atrás, gafas, piel morena clara, guayabera celeste, una plaza soleada con columnas',
    },
  ],
};
