import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'Freier Chat',
    subtitle: 'Unterhalte dich frei mit der KI',
    startNewButton: 'Neuen Chat starten',
    voiceEngineSelection: 'Sprach-Engine wählen',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NEU',
    pointCost:
      'Nachricht {{messageCost}} Credits + Stimme {{voiceCost}} Credits = {{totalCost}} Credits/Nachricht',
    voiceOffCost: 'Ohne Stimme: {{cost}} Credits/Nachricht',
  },
};
