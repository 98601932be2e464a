import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 Narración',
  gm: {
    label: 'Director de juego',
  },
  scene: {
    label: 'Nueva escena',
  },
  choices: {
    look: 'Mirar antes alrededor',
    go: 'Ponerse en marcha ya',
    title: '¿Qué harás?',
    a11yHint: 'Toca para enviar esta acción',
  },
  dice: {
    title: 'Prueba de habilidad',
    target: 'Objetivo {{difficulty}}',
    roll: 'Lanzar el dado',
    first: 'Primero, el dado',
    rolling: 'Lanzando…',
    success: 'Éxito',
    failure: 'Fallo',
    critSuccess: '¡Éxito crítico!',
    critFailure: 'Fallo crítico…',
    message:
      '[Prueba] {{label}} ({{stat}}): d20 {{roll}}{{modifier}} = {{total}} frente a {{difficulty}} → {{outcome}}',
    a11yRoll: 'Lanzar el dado para {{label}}',
  },
  feedback: {
    levelUp: '¡Subes de nivel! Nv.{{level}}',
    hpUp: 'PV +{{amount}}',
    hpDown: 'PV -{{amount}}',
    itemGained: 'Obtienes {{name}} ×{{quantity}}',
    itemLost: 'Pierdes {{name}} ×{{quantity}}',
    location: 'Te mueves a {{name}}',
  },
  hud: {
    level: 'Nv.{{level}}',
    goal: 'Objetivo',
    openDetail: 'Abrir detalles de la aventura',
  },
  detail: {
    title: 'Registro de aventura',
    goals: 'Objetivos',
    mainGoal: 'Objetivo principal',
    subGoals: 'Objetivos secundarios',
    log: 'Sucesos',
    noLog: 'Aún no hay nada registrado',
    status: 'Estado',
    itemType: {
      key: 'Objetos clave',
      equipment: 'Equipamiento',
      consumable: 'Consumibles',
    },
    eventType: {
      combat: 'Combate',
      exploration: 'Exploración',
      dialogue: 'Diálogo',
    },
  },
  ending: {
    cleared: {
      title: '¡Aventura completada!',
      message: 'Tu aventura ha llegado a un final glorioso.',
    },
    gameover: {
      title: 'Fin de la partida',
      message: 'Tu aventura termina aquí…',
    },
    hint: 'Puedes seguir chateando para saborear el final',
  },
  state: {
    loadError: 'No se pudo cargar el estado de la aventura',
    empty: 'Aún no hay datos de la aventura',
  },
  genres: {
    combat: {
      name: 'Combate',
      description: 'Un juego centrado en los combates con monstruos y la exploración de mazmorras',
    },
    romance: {
      name: 'Romance',
      description: 'Un juego centrado en crear vínculos con los personajes',
    },
    exploration: {
      name: 'Exploración',
      description: 'Un juego centrado en descubrir y explorar mundos desconocidos',
    },
    survival: {
      name: 'Supervivencia',
      description: 'Un juego centrado en sobrevivir en entornos hostiles',
    },
    business: {
      name: 'Negocios',
      description: 'Un juego centrado en dirigir tiendas o empresas',
    },
    mystery: {
      name: 'Misterio',
      description: 'Un juego centrado en resolver enigmas y descubrir la verdad',
    },
    other: {
      name: 'Otro',
      description: 'Indica tu propia orientación',
    },
  },
};
