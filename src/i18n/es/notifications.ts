import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: 'Activa las notificaciones',
  description: '¡Activa las notificaciones para no perderte ninguna novedad!',
  later: 'Configurar más tarde',
  allow: 'Permitir',
  tester: {
    title: 'Prueba de notificaciones',
  },
  defaultTitle: 'Notificaciones',
  benefits: [
    {
      icon: '🔔',
      text: 'No te pierdas campañas y beneficios por tiempo limitado',
    },
    {
      icon: '💬',
      text: 'Recibe avisos de los personajes a tiempo',
    },
  ],
  pointReward: {
    claimed: '¡Has recibido {{amount}} créditos!',
    error: 'Error al recibir los créditos',
  },
};
