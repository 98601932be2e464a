import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: 'Danke, dass du unsere App nutzt.',
  description:
    'Deine positiven Bewertungen, dein Feedback und deine Vorschläge helfen uns, neue Funktionen schneller zu entwickeln.\nBist du mit unserer App zufrieden?',
  no: 'Nein',
  yes: 'Ja',
  feedbackTitle: 'Was hat dich nicht zufriedengestellt?',
  feedbackSubtitle: 'Bitte teile uns dein Feedback mit.',
  feedbackButton: 'Probleme melden',
};
