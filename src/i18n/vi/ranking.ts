import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'Bảng xếp hạng nhân vật',
  subtitle: 'TOP 20 nhân vật phổ biến',
  loading: 'Đang tải bảng xếp hạng...',
  error: 'Tải bảng xếp hạng thất bại',
  retry: 'Thử lại',
  interactions: '{{count}} cuộc trò chuyện',
  users: '{{count}} người sử dụng',
  myCharacter: 'Bạn đang sử dụng',
  empty: {
    title: 'Chưa có bảng xếp hạng',
    description: 'Hãy trò chuyện với các nhân vật để xem bảng xếp hạng tại đây',
  },
};
