import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: 'Gravando... Por favor, fale',
    recordingCountdown: 'Gravando... {{seconds}}s restantes',
    complete: 'Reconhecimento concluído!',
    notAvailable: 'O reconhecimento de fala não está disponível',
    notAvailableHint:
      'O reconhecimento de fala não está disponível. Vá em Ajustes → Geral → Teclado e ative "Ativar Ditado". Se estiver restrito, verifique em Tempo de Uso → Restrições de Conteúdo e Privacidade.',
    microphoneRequired: 'É necessário acesso ao microfone',
    usageUpdateFailed: 'Falha ao atualizar o uso.',
    noSpeechDetected: 'Nenhuma fala detectada',
    recognitionFailed: 'Falha no reconhecimento de fala',
    stopFailed: 'Falha ao parar o reconhecimento de fala',
    processing: '🎵 Processando fala...',
  },
};
