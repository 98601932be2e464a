import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: 'Francés',
  },
  title: '¡Bienvenido a KOVANI!',
  profile: {
    nameDescription: 'Dinos cómo quieres que te llame la IA',
    genderDescription: 'Selecciona tu género (opcional)',
    ageDescription: 'Selecciona tu grupo de edad (opcional)',
    hobbiesDescription: 'Cuéntanos tus aficiones e intereses',
    saveError: 'Error al guardar el perfil',
    skipAll: 'Omitir todo',
  },
  profileHint: {
    name: 'Comparte tu nombre y los personajes te llamarán por él',
    gender: 'Un perfil más completo hace que las conversaciones con los personajes sean más naturales',
    age: 'Compartir tu edad ayuda a los personajes a traer temas que disfrutarás',
    hobbies: 'Comparte tus aficiones para que los personajes hablen de lo que te apasiona',
  },
  font: {
    description: 'Selecciona la fuente que se usará en la aplicación',
    instructions: 'Elige tu estilo de fuente preferido. Puedes cambiarlo más tarde en la configuración.',
  },
  trial: {
    remaining: 'Quedan {{count}}',
    free: 'Tus primeros {{count}} mensajes son gratis.',
    over: 'Esa fue tu primera charla, con sus {{count}} mensajes. Queda guardada en «Chats», donde puedes continuarla.',
  },
  trialSelection: {
    title: '¿Con quién hablar?',
    subtitle: 'Elegimos 3 personajes para ti',
    recommendBadge: 'Recomendado',
    listenVoice: 'Escuchar voz',
    pauseVoice: 'Pausar',
    swipeHint: 'Desliza a los lados para cambiar',
    startButton: 'Hablar con {{name}}',
  },
  voicePreview: {
    title: 'Escucha su voz',
    subtitle: 'Desliza y toca para escuchar su voz',
  },
  tutorial: {
    slide1: {
      title: '¿Con quién hablarás hoy?',
      description:
        'Charlas cotidianas o aventuras entre historias. Disfruta de las conversaciones a tu ritmo con un personaje de IA que encaje contigo.',
    },
    slide2: {
      title: 'Más cerca a través de la voz',
      description:
        'Disfruta de las conversaciones con voz, además de texto. Empieza escuchando a los personajes y encuentra una voz que te guste.',
    },
    slide3: {
      title: 'Dale forma a tu imaginación',
      description:
        'Guarda como imágenes las escenas que surgen de tus conversaciones. Reúne los recuerdos con tu personaje en tu propio álbum.',
    },
    slide4: {
      title: 'Elige tu forma de conversar',
      description:
        'Charlas informales, conversaciones al estilo de una novela o aventuras de RPG. Elige un modo que se ajuste a tu ánimo y tus gustos.',
    },
    slide5: {
      title: 'Una experiencia a tu medida',
      description:
        'Configura el nombre con el que quieres que te llame la IA y tus intereses para que las conversaciones sean más naturales.',
    },
    start: 'Empezar',
  },
};
