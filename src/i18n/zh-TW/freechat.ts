import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: '自由聊天',
    subtitle: '與 AI 自由自在地聊天',
    startNewButton: '開始新聊天',
    voiceEngineSelection: '選擇語音引擎',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NEW',
    pointCost: '訊息 {{messageCost}} 點 + 語音 {{voiceCost}} 點 = {{totalCost}} 點/則',
    voiceOffCost: '關閉語音時：{{cost}} 點/則',
  },
};
