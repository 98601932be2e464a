import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'Trò chuyện tự do',
    subtitle: 'Tận hưởng trò chuyện tự do với AI',
    startNewButton: 'Bắt đầu trò chuyện mới',
    voiceEngineSelection: 'Chọn công cụ giọng nói',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'MỚI',
    pointCost: 'Tin nhắn {{messageCost}} điểm + giọng nói {{voiceCost}} điểm = {{totalCost}} điểm/tin nhắn',
    voiceOffCost: 'Tắt giọng nói: {{cost}} điểm/tin nhắn',
  },
};
