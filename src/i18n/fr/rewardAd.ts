import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: 'Regarder une publicité pour gagner des crédits',
    description: 'Regardez une publicité récompensée pour gagner des crédits.',
    reward: 'Gagner {{amount}} crédits',
    duration: 'Publicité vidéo de 15-30 secondes',
    dailyLimit: '{{remaining}} restant ({{max}} par semaine)',
    maxPoints: "Gagnez jusqu'à {{points}} crédits par semaine",
    watch: 'Regarder la publicité',
    processing: 'Traitement...',
    loadingAd: 'Chargement de la publicité...',
    preparingAd: 'Préparation de la publicité...',
    adLoaded: 'Prêt',
    errors: {
      showFailed: "Échec de l'affichage de la publicité",
      unexpectedError: "Une erreur inattendue s'est produite lors de l'affichage de la publicité.",
      processingError: "Une erreur s'est produite lors du traitement.",
    },
  },
};
