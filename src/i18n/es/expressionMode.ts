import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Modo Rodi',
  subtitle: 'Un momento especial que te acerca a tu personaje',
  suppressToday: 'No mostrar más hoy',
  activation: {
    triggered: '¡Puedes iniciar\nel Modo Rodi!',
    confirm: 'Iniciar Modo Rodi',
    autoEnd: 'Vuelve al modo normal automáticamente en {{minutes}} min',
  },
  levels: {
    title: '¿En qué nivel quieres disfrutar?',
    level1: {
      name: 'Ligero',
      description: 'Conversaciones maduras ligeras. Expresiones un poco más atrevidas.',
      sample: '«¿Hoy puedo estar un poquito más cerca de ti?»',
    },
    level2: {
      name: 'Estándar',
      description: 'Conversaciones maduras más profundas. Expresiones y temas más atrevidos.',
      sample: '«Quiero escuchar tu voz más de cerca.»',
    },
    level3: {
      name: 'Profundo',
      description: 'El nivel más profundo para conversaciones y expresiones maduras.',
      sample: '«Esta noche te quiero solo para mí.»',
    },
  },
  status: {
    active: 'Activo',
    remaining: 'Tiempo restante',
    level: 'Nivel',
    activeTitle: 'Modo Rodi activo',
    remainingShort: 'Quedan {{time}}',
    endsSoon: 'Termina pronto',
  },
  time: {
    format: '{{minutes}} min {{seconds}} s',
  },
  errors: {
    notEligible: 'Aún no puedes usar el Modo Rodi',
    alreadyActive: 'El Modo Rodi ya está activo',
  },
  actions: {
    changeLevel: 'Cambiar nivel',
    endMode: 'Finalizar modo',
  },
  exitConfirm: {
    title: 'Finalizar Modo Rodi',
    message: '¿Deseas finalizar el Modo Rodi?',
    exit: 'Finalizar',
  },
  benefits: {
    title: 'Lo que puedes disfrutar en el Modo Rodi',
    sweet: {
      title: 'Frases dulces que aceleran el corazón',
      description: 'Tu personaje te dirá palabras sinceras y más cercanas que de costumbre',
    },
    topics: {
      title: 'Romance y temas para adultos',
      description: 'Tu personaje te seguirá en temas que normalmente evita',
    },
    timed: {
      title: 'Un modo especial de {{minutes}} minutos',
      description: 'Al terminar, la conversación vuelve a la normalidad automáticamente',
    },
  },
};
