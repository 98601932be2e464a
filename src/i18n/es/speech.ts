import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: 'Grabando... Habla',
    recordingCountdown: 'Grabando... {{seconds}} segundos restantes',
    complete: '¡Reconocimiento completado!',
    notAvailable: 'El reconocimiento de voz no está disponible',
    notAvailableHint:
      'No se puede usar el reconocimiento de voz. Ve a Configuración → General → Teclado → activa "Habilitar entrada por voz". Si está restringido, revisa también "Contenido y privacidad" en "Tiempo de uso".',
    microphoneRequired: 'Se necesita permiso para acceder al micrófono',
    usageUpdateFailed: 'Error al actualizar el estado de uso.',
    noSpeechDetected: 'No se detectó voz',
    recognitionFailed: 'Error en el reconocimiento de voz',
    stopFailed: 'Error al detener el reconocimiento de voz',
    processing: '🎵 Reconociendo la voz...',
  },
};
