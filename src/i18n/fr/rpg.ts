import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 Narration',
  gm: {
    label: 'Maître du jeu',
  },
  scene: {
    label: 'Nouvelle scène',
  },
  choices: {
    look: 'Regarder d’abord autour',
    go: 'Partir tout de suite',
    title: 'Que faites-vous ?',
    a11yHint: 'Touchez pour envoyer cette action',
  },
  dice: {
    title: 'Test de compétence',
    target: 'Cible {{difficulty}}',
    roll: 'Lancer le dé',
    first: 'D’abord, le dé',
    rolling: 'Lancer…',
    success: 'Réussite',
    failure: 'Échec',
    critSuccess: 'Réussite critique !',
    critFailure: 'Échec critique…',
    message:
      '[Test] {{label}} ({{stat}}) : d20 {{roll}}{{modifier}} = {{total}} contre {{difficulty}} → {{outcome}}',
    a11yRoll: 'Lancer le dé pour {{label}}',
  },
  feedback: {
    levelUp: 'Niveau supérieur ! Niv.{{level}}',
    hpUp: 'PV +{{amount}}',
    hpDown: 'PV -{{amount}}',
    itemGained: 'Vous obtenez {{name}} ×{{quantity}}',
    itemLost: 'Vous perdez {{name}} ×{{quantity}}',
    location: 'Vous vous rendez à {{name}}',
  },
  hud: {
    level: 'Niv.{{level}}',
    goal: 'Objectif',
    openDetail: "Ouvrir les détails de l'aventure",
  },
  detail: {
    title: "Journal d'aventure",
    goals: 'Objectifs',
    mainGoal: 'Objectif principal',
    subGoals: 'Objectifs secondaires',
    log: 'Événements',
    noLog: "Rien d'enregistré pour l'instant",
    status: 'Statut',
    itemType: {
      key: 'Objets clés',
      equipment: 'Équipement',
      consumable: 'Consommables',
    },
    eventType: {
      combat: 'Combat',
      exploration: 'Exploration',
      dialogue: 'Dialogue',
    },
  },
  ending: {
    cleared: {
      title: 'Aventure accomplie !',
      message: "Votre aventure s'achève en apothéose.",
    },
    gameover: {
      title: 'Fin de partie',
      message: "Votre aventure s'arrête ici…",
    },
    hint: 'Vous pouvez continuer à discuter pour prolonger le plaisir',
  },
  state: {
    loadError: "Impossible de charger l'état de l'aventure",
    empty: "Aucune donnée d'aventure pour l'instant",
  },
  genres: {
    combat: {
      name: 'Combat',
      description: "Jeu axé sur les combats de monstres et l'exploration de donjons",
    },
    romance: {
      name: 'Romance',
      description: 'Jeu axé sur les relations avec les personnages',
    },
    exploration: {
      name: 'Exploration',
      description: "Jeu axé sur la découverte et l'exploration de mondes inconnus",
    },
    survival: {
      name: 'Survie',
      description: 'Jeu axé sur la survie en milieu hostile',
    },
    business: {
      name: 'Business',
      description: "Jeu axé sur la gestion de magasins ou d'entreprises",
    },
    mystery: {
      name: 'Mystère',
      description: "Jeu axé sur la résolution d'énigmes et la recherche de la vérité",
    },
    other: {
      name: 'Autre',
      description: 'Définissez votre propre direction',
    },
  },
};
