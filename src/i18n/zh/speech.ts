import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: '录音中...请说话',
    recordingCountdown: '录音中...剩余 {{seconds}} 秒',
    complete: '识别完成！',
    notAvailable: '语音识别不可用',
    notAvailableHint:
      '语音识别不可用。请前往 设置 → 通用 → 键盘，打开"启用听写"。如果受到限制，请检查 屏幕使用时间 → 内容和隐私访问限制。',
    microphoneRequired: '需要麦克风权限',
    usageUpdateFailed: '使用量更新失败。',
    noSpeechDetected: '未检测到语音',
    recognitionFailed: '语音识别失败',
    stopFailed: '语音识别停止失败',
    processing: '🎵 正在处理语音...',
  },
};
