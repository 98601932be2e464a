import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: 'Ative as Notificações',
  description: 'Ative as notificações para não perder nenhuma novidade!',
  later: 'Lembrar Mais Tarde',
  allow: 'Ativar',
  tester: {
    title: 'Testador de Notificações',
  },
  defaultTitle: 'Notificação',
  benefits: [
    {
      icon: '🔔',
      text: 'Nunca perca campanhas e recompensas por tempo limitado',
    },
    {
      icon: '💬',
      text: 'Fique por dentro das novidades dos seus personagens',
    },
  ],
  pointReward: {
    claimed: 'Você recebeu {{amount}} créditos!',
    error: 'Falha ao reivindicar créditos',
  },
};
