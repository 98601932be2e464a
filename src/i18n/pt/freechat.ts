import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'Chat Livre',
    subtitle: 'Aproveite conversas livres com a IA',
    startNewButton: 'Iniciar Novo Chat',
    voiceEngineSelection: 'Selecionar Motor de Voz',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NOVO',
    pointCost:
      'Mensagem {{messageCost}} créditos + voz {{voiceCost}} créditos = {{totalCost}} créditos/mensagem',
    voiceOffCost: 'Sem voz: {{cost}} créditos/mensagem',
  },
};
