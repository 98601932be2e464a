import type { Texts } from '../texts';

export const relationship: Texts['relationship'] = {
  level: {
    stranger: 'Unbekannter',
    acquaintance: 'Bekannter',
    friend: 'Freund',
    closeFriend: 'Guter Freund',
    bestFriend: 'Bester Freund',
    soulmate: 'Seelenverwandter',
    unknown: 'Unbekannt',
  },
  axis: {
    trust: 'Vertrauen',
    affection: 'Zuneigung',
    passion: 'Leidenschaft',
    friendship: 'Freundschaft',
    comfort: 'Geborgenheit',
    fun: 'Freude',
  },
  axisAll: 'Alle Achsen',
  axesSection: {
    title: 'Intimitätsachsen',
    description: 'Passe die Namen der fünf Radarachsen an den Charakter an (max. 12 Zeichen)',
    reset: 'Standardachsen wiederherstellen',
  },
  sheet: {
    nowLabel: 'Eure Beziehung jetzt',
    nextLabel: 'Bei „{{level}}“',
    maxLabel: 'Ihr habt die engste Bindung erreicht',
    howTitle: 'So steigt die Vertrautheit',
    howMessage: 'Chatten',
    howMessageValue: '+1 (bis zu 20 pro Tag)',
    howLogin: 'Täglich anmelden',
    howLoginValue: '+1',
    howStreak: 'Login-Serie',
    howStreakValue: '+2 bis 20',
    howGift: 'Geschenk senden',
    howGiftValue: 'Je nach Geschenk',
    breakdownTitle: 'Aufschlüsselung',
    breakdownNote: 'Jede Aktion stärkt eine von fünf Achsen. Zusammen ergeben sie eure Vertrautheit.',
    styleTitle: 'Gesprächsstil',
    hint: {
      stranger: 'Höflich und zurückhaltend. Nimmt dich ernst und stellt Fragen, um dich kennenzulernen.',
      acquaintance: 'Schon lockerer. Merkt sich, was du magst, und zieht dich ab und zu freundlich auf.',
      friend: 'Herzlich und offen. Bringt von sich aus Themen ein und freut sich, von dir zu hören.',
      closeFriend: 'Die Gespräche werden persönlicher. Ihr teilt Sorgen, Pläne und Insiderwitze.',
      bestFriend:
        'Eine besondere Bindung, die auf tiefem Vertrauen beruht. Gefühle teilt ihr offen miteinander.',
      soulmate: 'Ihr versteht euch auch ohne viele Worte.',
    },
  },
};
