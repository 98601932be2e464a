import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: "Enregistrement... Parlez s'il vous plaît",
    recordingCountdown: 'Enregistrement... {{seconds}}s restantes',
    complete: 'Reconnaissance terminée !',
    notAvailable: "La reconnaissance vocale n'est pas disponible",
    notAvailableHint:
      "La reconnaissance vocale n'est pas disponible. Allez dans Réglages → Général → Clavier et activez « Activer la dictée ». Si c'est restreint, vérifiez Temps d'écran → Restrictions de contenu et confidentialité.",
    microphoneRequired: "L'accès au microphone est requis",
    usageUpdateFailed: "Échec de la mise à jour de l'utilisation.",
    noSpeechDetected: 'Aucune parole détectée',
    recognitionFailed: 'Échec de la reconnaissance vocale',
    stopFailed: "Échec de l'arrêt de la reconnaissance vocale",
    processing: '🎵 Traitement de la voix...',
  },
};
