import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: '錄音中…請說話',
    recordingCountdown: '錄音中…剩餘 {{seconds}} 秒',
    complete: '辨識完成！',
    notAvailable: '無法使用語音辨識',
    notAvailableHint:
      '無法使用語音辨識。請前往「設定」→「一般」→「鍵盤」，開啟「啟用聽寫」。如受到限制，請檢查「螢幕使用時間」→「內容與隱私權限制」。',
    microphoneRequired: '需要麥克風存取權限',
    usageUpdateFailed: '使用量更新失敗',
    noSpeechDetected: '未偵測到語音',
    recognitionFailed: '語音辨識失敗',
    stopFailed: '語音辨識停止失敗',
    processing: '🎵 語音處理中...',
  },
};
