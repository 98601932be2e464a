import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: "Merci d'utiliser notre application.",
  description:
    'Vos évaluations positives, commentaires et suggestions nous aident à accélérer le développement de nouvelles fonctionnalités.\nÊtes-vous satisfait de notre application ?',
  no: 'Non',
  yes: 'Oui',
  feedbackTitle: 'Quels aspects étaient insatisfaisants ?',
  feedbackSubtitle: 'Veuillez partager vos commentaires avec nous.',
  feedbackButton: 'Signaler des problèmes',
};
