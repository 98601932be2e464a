import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: 'Xem quảng cáo để nhận tín dụng',
    description: 'Xem quảng cáo thưởng để nhận tín dụng.',
    reward: 'Nhận {{amount}} tín dụng',
    duration: 'Quảng cáo video 15–30 giây',
    dailyLimit: 'Còn {{remaining}} lần (tối đa {{max}} lần/tuần)',
    maxPoints: 'Nhận tối đa {{points}} tín dụng/tuần',
    watch: 'Xem quảng cáo',
    processing: 'Đang xử lý...',
    loadingAd: 'Đang tải quảng cáo...',
    preparingAd: 'Đang chuẩn bị quảng cáo...',
    adLoaded: 'Sẵn sàng',
    errors: {
      showFailed: 'Hiển thị quảng cáo thất bại',
      unexpectedError: 'Đã xảy ra lỗi không mong đợi khi hiển thị quảng cáo.',
      processingError: 'Đã xảy ra lỗi khi xử lý.',
    },
  },
};
