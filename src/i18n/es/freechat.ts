import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'Chat libre',
    subtitle: 'Disfruta de conversaciones libres con la IA',
    startNewButton: 'Iniciar nuevo chat',
    voiceEngineSelection: 'Seleccionar motor de voz',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NUEVO',
    pointCost:
      'Mensaje {{messageCost}} créditos + voz {{voiceCost}} créditos = {{totalCost}} créditos/mensaje',
    voiceOffCost: 'Sin voz: {{cost}} créditos/mensaje',
  },
};
