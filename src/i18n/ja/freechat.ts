import type { Texts } from '../texts';

export const freechat: Texts['freechat'] = {
  bottomsheet: {
    elevenLabs: 'ELEVEN v4',
    title: 'フリーチャット',
    subtitle: 'AIとの自由な会話を楽しもう',
    startNewButton: '新しいチャットを始める',
    voiceEngineSelection: '音声エンジンを選択',
    voiceVox: 'VoiceVox',
    veltris: 'Veltris',
    newBadge: 'NEW',
    pointCost: 'メッセージ {{messageCost}}pt + 音声 {{voiceCost}}pt = {{totalCost}}pt/メッセージ',
    voiceOffCost: '音声OFF時は {{cost}}pt/メッセージ',
  },
};
