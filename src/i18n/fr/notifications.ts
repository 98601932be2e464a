import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: 'Activez les notifications',
  description: 'Activez les notifications pour ne rien manquer !',
  later: 'Me rappeler plus tard',
  allow: 'Activer',
  tester: {
    title: 'Testeur de notification',
  },
  defaultTitle: 'Notification',
  benefits: [
    {
      icon: '🔔',
      text: 'Ne manquez pas les campagnes et récompenses limitées',
    },
    {
      icon: '💬',
      text: 'Restez informé des nouvelles de vos personnages',
    },
  ],
  pointReward: {
    claimed: 'Vous avez reçu {{amount}} crédits !',
    error: 'Échec de la réclamation des crédits',
  },
};
