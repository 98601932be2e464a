import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'Discussion libre',
    subtitle: "Profitez de conversations libres avec l'IA",
    startNewButton: 'Démarrer une nouvelle discussion',
    voiceEngineSelection: 'Choisir le moteur vocal',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NOUVEAU',
    pointCost: 'Message {{messageCost}} crédits + voix {{voiceCost}} crédits = {{totalCost}} crédits/message',
    voiceOffCost: 'Sans voix : {{cost}} crédits/message',
  },
};
