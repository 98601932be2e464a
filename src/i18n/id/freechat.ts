import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'Obrolan Bebas',
    subtitle: 'Nikmati percakapan bebas dengan AI',
    startNewButton: 'Mulai obrolan baru',
    voiceEngineSelection: 'Pilih Mesin Suara',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'BARU',
    pointCost: 'Pesan {{messageCost}} poin + suara {{voiceCost}} poin = {{totalCost}} poin/pesan',
    voiceOffCost: 'Tanpa suara: {{cost}} poin/pesan',
  },
};
