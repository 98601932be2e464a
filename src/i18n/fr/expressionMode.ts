import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Mode Rodi',
  subtitle: 'Un moment à part qui vous rapproche de votre personnage',
  suppressToday: "Ne plus afficher aujourd'hui",
  activation: {
    triggered: 'Le Mode Rodi est maintenant disponible !',
    confirm: 'Démarrer le Mode Rodi',
    autoEnd: 'Retour automatique au mode normal dans {{minutes}} min',
  },
  levels: {
    title: 'Quel niveau souhaitez-vous ?',
    level1: {
      name: 'Léger',
      description: 'Des conversations adultes légères, aux expressions un peu plus mûres.',
      sample: "« Je peux être un peu pot de colle avec toi aujourd'hui ? »",
    },
    level2: {
      name: 'Standard',
      description: 'Des conversations adultes plus profondes, aux sujets et expressions plus mûrs.',
      sample: "« J'ai envie d'entendre ta voix de tout près. »",
    },
    level3: {
      name: 'Profond',
      description: 'Le niveau le plus profond pour les conversations et expressions adultes.',
      sample: '« Ce soir, je te veux rien que pour moi. »',
    },
  },
  status: {
    active: 'Actif',
    remaining: 'Temps restant',
    level: 'Niveau',
    activeTitle: 'Mode Rodi activé',
    remainingShort: 'Encore {{time}}',
    endsSoon: 'Bientôt terminé',
  },
  time: {
    format: '{{minutes}} min {{seconds}} s',
  },
  errors: {
    notEligible: "Le Mode Rodi n'est pas encore disponible",
    alreadyActive: 'Le Mode Rodi est déjà actif',
  },
  actions: {
    changeLevel: 'Changer de niveau',
    endMode: 'Terminer le mode',
  },
  exitConfirm: {
    title: 'Quitter le Mode Rodi',
    message: 'Voulez-vous quitter le Mode Rodi ?',
    exit: 'Quitter',
  },
  benefits: {
    title: 'Ce que le Mode Rodi vous offre',
    sweet: {
      title: 'Des mots doux qui font chavirer',
      description: "Votre personnage se confie avec des mots sincères, plus proches que d'habitude",
    },
    topics: {
      title: 'Romance et sujets pour adultes',
      description: "Votre personnage vous suit sur des sujets qu'il évite d'ordinaire",
    },
    timed: {
      title: 'Un mode spécial de {{minutes}} minutes',
      description: "La discussion revient d'elle-même à la normale une fois le temps écoulé",
    },
  },
};
