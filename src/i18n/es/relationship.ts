import type { Texts } from '../texts';

export const relationship: Texts['relationship'] = {
  level: {
    stranger: 'Desconocido',
    acquaintance: 'Conocido',
    friend: 'Amigo',
    closeFriend: 'Amigo cercano',
    bestFriend: 'Mejor amigo',
    soulmate: 'Media naranja',
    unknown: 'Desconocido',
  },
  axis: {
    trust: 'Confianza',
    affection: 'Afecto',
    passion: 'Pasión',
    friendship: 'Amistad',
    comfort: 'Comodidad',
    fun: 'Diversión',
  },
  axisAll: 'Todos los ejes',
  axesSection: {
    title: 'Ejes de intimidad',
    description:
      'Personaliza los nombres de los cinco ejes del radar según el personaje (máx. 12 caracteres)',
    reset: 'Restablecer ejes predeterminados',
  },
  sheet: {
    nowLabel: 'Vuestra relación ahora',
    nextLabel: 'Al llegar a «{{level}}»',
    maxLabel: 'Habéis alcanzado el vínculo más cercano',
    howTitle: 'Cómo subir la intimidad',
    howMessage: 'Chatear',
    howMessageValue: '+1 (hasta 20 al día)',
    howLogin: 'Inicio de sesión diario',
    howLoginValue: '+1',
    howStreak: 'Racha de inicios',
    howStreakValue: '+2 a 20',
    howGift: 'Enviar un regalo',
    howGiftValue: 'Depende del regalo',
    breakdownTitle: 'Desglose de intimidad',
    breakdownNote: 'Cada acción hace crecer uno de cinco ejes. La suma es tu intimidad.',
    styleTitle: 'Estilo de conversación',
    hint: {
      stranger: 'Cortés y con cierta reserva. Te toma en serio y te hace preguntas para conocerte.',
      acquaintance: 'Con más soltura. Recuerda lo que te gusta y de vez en cuando bromea contigo con cariño.',
      friend: 'Con calidez y apertura. Saca temas por iniciativa propia y se alegra de saber de ti.',
      closeFriend:
        'Las conversaciones se vuelven más personales. Compartís preocupaciones, planes y bromas privadas.',
      bestFriend:
        'Un vínculo especial basado en una confianza profunda. Los sentimientos se comparten abiertamente.',
      soulmate: 'Os entendéis sin necesidad de muchas palabras.',
    },
  },
};
