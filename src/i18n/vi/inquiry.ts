import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'Hãy gửi cho chúng tôi thắc mắc hoặc góp ý của bạn về dịch vụ.',
  heroTitle: 'Liên hệ với chúng tôi bất cứ lúc nào',
  title: 'Liên hệ',
  description:
    'Hãy gửi câu hỏi, báo lỗi hoặc đề xuất tính năng của bạn. Thông tin tài khoản được đính kèm tự động để hỗ trợ bạn nhanh hơn.',
  categoryLabel: 'Danh mục',
  submit: 'Gửi',
  category: {
    inquiry: 'Thắc mắc',
    bug: 'Báo lỗi',
    report: 'Báo cáo nội dung không phù hợp',
    featureRequest: 'Đề xuất tính năng',
    billing: 'Thanh toán & điểm',
    feedback: 'Ý kiến',
    other: 'Khác',
  },
  email: {
    label: 'Email nhận phản hồi (tùy chọn)',
    placeholder: 'vidu@vidu.com',
    hint: 'Chỉ cần điền nếu bạn muốn nhận phản hồi',
  },
  message: {
    label: 'Nội dung',
    placeholder: 'Vui lòng mô tả chi tiết',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'Đã gửi',
    description: 'Cảm ơn bạn đã liên hệ. Nội dung đã được gửi đến đội ngũ vận hành.',
    close: 'Đóng',
    replyTitle: 'Phản hồi từ bộ phận hỗ trợ KOVANI',
    ticket: 'Mã yêu cầu',
    humanNote: 'Đội ngũ của chúng tôi sẽ liên hệ lại với bạn qua email.',
  },
  error: {
    submit: 'Gửi không thành công. Vui lòng thử lại sau.',
  },
  noSupport: {
    title: 'Không có ai đọc tin nhắn ở đây',
    message: 'KOVANI này được thiết lập mà không có đội ngũ hỗ trợ, nên tin nhắn sẽ không đến được ai.',
  },
};
