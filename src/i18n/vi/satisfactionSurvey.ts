import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: 'Cảm ơn bạn đã\nsử dụng ứng dụng này.',
  description:
    'Đánh giá, cảm nhận và góp ý của bạn là động lực để chúng tôi phát triển tính năng mới.😃\nBạn có hài lòng với ứng dụng không?',
  no: 'Không',
  yes: 'Có',
  feedbackTitle: 'Điều gì khiến bạn không hài lòng?',
  feedbackSubtitle: 'Hãy cho chúng tôi biết ý kiến của bạn.',
  feedbackButton: 'Báo cáo điểm không hài lòng',
};
