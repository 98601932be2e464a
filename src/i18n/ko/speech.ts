import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: '녹음 중... 말씀해 주세요',
    recordingCountdown: '녹음 중... {{seconds}}초 남음',
    complete: '인식 완료!',
    notAvailable: '음성 인식을 사용할 수 없어요',
    notAvailableHint:
      '음성 인식을 사용할 수 없어요. 설정 → 일반 → 키보드에서 "받아쓰기 활성화"를 켜 주세요. 제한되어 있다면 스크린 타임 → 콘텐츠 및 개인정보 보호 제한을 확인해 주세요.',
    microphoneRequired: '마이크 접근 권한이 필요해요',
    usageUpdateFailed: '사용량을 업데이트하지 못했어요.',
    noSpeechDetected: '음성이 감지되지 않았어요',
    recognitionFailed: '음성 인식에 실패했어요',
    stopFailed: '음성 인식을 중지하지 못했어요',
    processing: '🎵 음성 처리 중...',
  },
};
