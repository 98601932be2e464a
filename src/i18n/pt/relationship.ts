import type { Texts } from '../texts';

export const relationship: Texts['relationship'] = {
  level: {
    stranger: 'Desconhecido',
    acquaintance: 'Conhecido',
    friend: 'Amigo',
    closeFriend: 'Amigo Próximo',
    bestFriend: 'Melhor Amigo',
    soulmate: 'Alma Gêmea',
    unknown: 'Desconhecido',
  },
  axis: {
    trust: 'Confiança',
    affection: 'Afeição',
    passion: 'Paixão',
    friendship: 'Amizade',
    comfort: 'Conforto',
    fun: 'Diversão',
  },
  axisAll: 'Todos os eixos',
  axesSection: {
    title: 'Eixos de intimidade',
    description:
      'Personalize os nomes dos cinco eixos do radar de acordo com o personagem (máx. 12 caracteres)',
    reset: 'Restaurar eixos padrão',
  },
  sheet: {
    nowLabel: 'A relação agora',
    nextLabel: 'No nível «{{level}}»',
    maxLabel: 'Vocês alcançaram o vínculo mais próximo',
    howTitle: 'Como aumentar a intimidade',
    howMessage: 'Conversar',
    howMessageValue: '+1 (até 20 por dia)',
    howLogin: 'Login diário',
    howLoginValue: '+1',
    howStreak: 'Sequência de logins',
    howStreakValue: '+2 a 20',
    howGift: 'Enviar presente',
    howGiftValue: 'Varia conforme o presente',
    breakdownTitle: 'Detalhe da intimidade',
    breakdownNote: 'Cada ação faz crescer um de cinco eixos. A soma é a sua intimidade.',
    styleTitle: 'Estilo de conversa',
    hint: {
      stranger: 'Educado e reservado. Leva você a sério e faz perguntas para conhecer você melhor.',
      acquaintance:
        'Mais descontraído. Lembra do que você gosta e brinca com você de vez em quando, com carinho.',
      friend: 'Caloroso e aberto. Puxa assuntos por conta própria e fica feliz quando você aparece.',
      closeFriend: 'As conversas ficam mais pessoais. Vocês dividem preocupações, planos e piadas internas.',
      bestFriend:
        'Um vínculo especial, baseado em confiança profunda. Os sentimentos são compartilhados abertamente.',
      soulmate: 'Vocês se entendem sem precisar de muitas palavras.',
    },
  },
};
