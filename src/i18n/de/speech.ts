import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: 'Aufnahme läuft... Bitte sprich',
    recordingCountdown: 'Aufnahme... noch {{seconds}} Sek.',
    complete: 'Erkennung abgeschlossen!',
    notAvailable: 'Spracherkennung ist nicht verfügbar',
    notAvailableHint:
      'Spracherkennung ist nicht verfügbar. Öffne Einstellungen → Allgemein → Tastatur und schalte "Diktierfunktion aktivieren" ein. Falls sie gesperrt ist, prüfe Bildschirmzeit → Beschränkungen.',
    microphoneRequired: 'Mikrofonzugriff ist erforderlich',
    usageUpdateFailed: 'Nutzung konnte nicht aktualisiert werden.',
    noSpeechDetected: 'Keine Sprache erkannt',
    recognitionFailed: 'Spracherkennung fehlgeschlagen',
    stopFailed: 'Spracherkennung konnte nicht gestoppt werden',
    processing: '🎵 Sprache wird verarbeitet...',
  },
};
