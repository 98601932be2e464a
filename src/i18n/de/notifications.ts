import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: 'Benachrichtigungen aktivieren',
  description: 'Schalte Benachrichtigungen ein, damit du nichts verpasst!',
  later: 'Später erinnern',
  allow: 'Aktivieren',
  tester: {
    title: 'Benachrichtigungs-Tester',
  },
  defaultTitle: 'Benachrichtigung',
  benefits: [
    {
      icon: '🔔',
      text: 'Verpasse keine befristeten Aktionen und Belohnungen',
    },
    {
      icon: '💬',
      text: 'Erfahre sofort, was es bei deinen Charakteren Neues gibt',
    },
  ],
  pointReward: {
    claimed: 'Du hast {{amount}} Credits erhalten!',
    error: 'Credits konnten nicht abgeholt werden',
  },
};
