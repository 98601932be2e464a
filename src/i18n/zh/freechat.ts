import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: '自由聊天',
    subtitle: '与 AI 自由畅聊',
    startNewButton: '开始新聊天',
    voiceEngineSelection: '选择语音引擎',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NEW',
    pointCost: '消息 {{messageCost}} 积分 + 语音 {{voiceCost}} 积分 = {{totalCost}} 积分/条',
    voiceOffCost: '关闭语音时：{{cost}} 积分/条',
  },
};
