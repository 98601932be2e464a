import type { Texts } from '../texts';

export const speech: Texts['speech'] = {
  recognition: {
    recordingInProgress: 'Đang ghi âm... Vui lòng nói',
    recordingCountdown: 'Đang ghi âm... còn {{seconds}} giây',
    complete: 'Nhận dạng xong!',
    notAvailable: 'Nhận dạng giọng nói không khả dụng',
    notAvailableHint:
      'Không thể sử dụng nhận dạng giọng nói. Vui lòng bật “Bật nhập giọng nói” tại Cài đặt → Cài đặt chung → Bàn phím. Nếu bị hạn chế, hãy kiểm tra “Nội dung & Quyền riêng tư” trong “Thời gian sử dụng”.',
    microphoneRequired: 'Cần quyền truy cập micro',
    usageUpdateFailed: 'Cập nhật lượt sử dụng thất bại.',
    noSpeechDetected: 'Không phát hiện giọng nói',
    recognitionFailed: 'Nhận dạng giọng nói thất bại',
    stopFailed: 'Dừng nhận dạng giọng nói thất bại',
    processing: '🎵 Đang nhận dạng giọng nói...',
  },
};
