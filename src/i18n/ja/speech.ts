import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: '録音中... 話してください',
    recordingCountdown: '録音中... あと{{seconds}}秒',
    complete: '認識完了！',
    notAvailable: '音声認識を利用できません',
    notAvailableHint:
      '音声認識を利用できません。「設定」→「一般」→「キーボード」で「音声入力」をオンにしてください。制限されている場合は、「スクリーンタイム」→「コンテンツとプライバシーの制限」をご確認ください。',
    microphoneRequired: 'マイクのアクセス許可が必要です',
    usageUpdateFailed: '利用状況の更新に失敗しました',
    noSpeechDetected: '音声が検出されませんでした',
    recognitionFailed: '音声認識に失敗しました',
    stopFailed: '音声認識の停止に失敗しました',
    processing: '🎵 音声を認識中...',
  },
};
