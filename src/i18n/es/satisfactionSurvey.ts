import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: 'Gracias por usar\nla aplicación.',
  description:
    'Las valoraciones positivas, comentarios y sugerencias nos motivan a seguir desarrollando 😃\n¿Estás satisfecho con esta aplicación?',
  no: 'No',
  yes: 'Sí',
  feedbackTitle: '¿Qué es lo que no te gustó?',
  feedbackSubtitle: 'Cuéntanos tu opinión.',
  feedbackButton: 'Reportar insatisfacción',
};
