import type { Texts } from '../texts';

export const relationship: Texts['relationship'] = {
  level: {
    stranger: 'Étranger',
    acquaintance: 'Connaissance',
    friend: 'Ami',
    closeFriend: 'Ami proche',
    bestFriend: 'Meilleur ami',
    soulmate: 'Âme sœur',
    unknown: 'Inconnu',
  },
  axis: {
    trust: 'Confiance',
    affection: 'Affection',
    passion: 'Passion',
    friendship: 'Amitié',
    comfort: 'Apaisement',
    fun: 'Plaisir',
  },
  axisAll: 'Tous les axes',
  axesSection: {
    title: "Axes d'intimité",
    description: 'Personnalisez les noms des cinq axes du radar selon le personnage (12 caractères max)',
    reset: 'Rétablir les axes par défaut',
  },
  sheet: {
    nowLabel: 'Votre relation actuelle',
    nextLabel: 'Au niveau « {{level}} »',
    maxLabel: 'Vous avez atteint le lien le plus proche',
    howTitle: "Comment augmenter l'intimité",
    howMessage: 'Discuter',
    howMessageValue: "+1 (jusqu'à 20 par jour)",
    howLogin: 'Connexion quotidienne',
    howLoginValue: '+1',
    howStreak: 'Série de connexions',
    howStreakValue: '+2 à 20',
    howGift: 'Offrir un cadeau',
    howGiftValue: 'Varie selon le cadeau',
    breakdownTitle: "Détail de l'intimité",
    breakdownNote: "Chaque action fait grandir l'un des cinq axes. Leur somme donne l'intimité.",
    styleTitle: 'Style de conversation',
    hint: {
      stranger: 'Poli et réservé. Vous prend au sérieux et pose des questions pour mieux vous connaître.',
      acquaintance:
        'Plus détendu. Se souvient de ce que vous aimez et vous taquine gentiment de temps en temps.',
      friend:
        "Chaleureux et ouvert. Lance de lui-même de nouveaux sujets et se réjouit d'avoir de vos nouvelles.",
      closeFriend:
        'Les conversations deviennent plus personnelles. Vous partagez soucis, projets et plaisanteries complices.',
      bestFriend:
        'Un lien à part, fondé sur une confiance profonde. Les sentiments se partagent à cœur ouvert.',
      soulmate: 'Vous vous comprenez sans avoir besoin de beaucoup de mots.',
    },
  },
};
