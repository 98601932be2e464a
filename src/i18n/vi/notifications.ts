import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: 'Bật thông báo',
  description: 'Bật thông báo để không bỏ lỡ tin tức!',
  later: 'Thiết lập sau',
  allow: 'Cho phép',
  tester: {
    title: 'Kiểm thử thông báo',
  },
  defaultTitle: 'Thông báo',
  benefits: [
    {
      icon: '🔔',
      text: 'Không bỏ lỡ chiến dịch và ưu đãi giới hạn',
    },
    {
      icon: '💬',
      text: 'Nhận thông báo từ nhân vật kịp thời',
    },
  ],
  pointReward: {
    claimed: 'Đã nhận {{amount}} tín dụng!',
    error: 'Nhận tín dụng thất bại',
  },
};
