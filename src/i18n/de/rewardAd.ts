import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: 'Werbung für Credits ansehen',
    description: 'Sieh dir eine Werbung an und verdiene Credits.',
    reward: '{{amount}} Credits verdienen',
    duration: 'Videoanzeige, 15–30 Sek.',
    dailyLimit: 'Noch {{remaining}} übrig ({{max}} pro Woche)',
    maxPoints: 'Bis zu {{points}} Credits pro Woche verdienen',
    watch: 'Werbung ansehen',
    processing: 'Wird verarbeitet...',
    loadingAd: 'Werbung wird geladen...',
    preparingAd: 'Werbung wird vorbereitet...',
    adLoaded: 'Bereit',
    errors: {
      showFailed: 'Werbung konnte nicht angezeigt werden',
      unexpectedError: 'Beim Anzeigen der Werbung ist ein unerwarteter Fehler aufgetreten.',
      processingError: 'Bei der Verarbeitung ist ein Fehler aufgetreten.',
    },
  },
};
