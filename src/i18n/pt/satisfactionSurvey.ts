import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: 'Obrigado por usar nosso app.',
  description:
    'Suas avaliações positivas, feedback e sugestões nos ajudam a acelerar o desenvolvimento de novos recursos.\nVocê está satisfeito com nosso app?',
  no: 'Não',
  yes: 'Sim',
  feedbackTitle: 'O que não foi satisfatório?',
  feedbackSubtitle: 'Por favor, compartilhe seu feedback conosco.',
  feedbackButton: 'Reportar Problemas',
};
