import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: '자유 채팅',
    subtitle: 'AI와 자유롭게 대화를 즐겨 보세요',
    startNewButton: '새 채팅 시작',
    voiceEngineSelection: '음성 엔진 선택',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NEW',
    pointCost: '메시지 {{messageCost}}pt + 음성 {{voiceCost}}pt = {{totalCost}}pt/메시지',
    voiceOffCost: '음성 OFF 시 {{cost}}pt/메시지',
  },
};
