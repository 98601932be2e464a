import type { Texts } from '../texts';

export const sceneAvatar: Texts['sceneAvatar'] = {
  sectionTitle: 'Ảnh đại diện cảnh',
  sectionDescription:
    'Chọn từ các ảnh cảnh đã tạo trong cuộc trò chuyện để hiển thị nhiều ảnh cho nhân vật này trên Trang chủ và trang chi tiết (chỉ bạn thấy).',
  countLabel: '{{count}} / {{max}}',
  add: 'Thêm',
  remove: 'Gỡ',
  limitReached: 'Bạn có thể đặt tối đa {{max}} ảnh đại diện cảnh.',
  saveError: 'Lưu ảnh đại diện cảnh thất bại.',
  imageLabel: 'Ảnh cảnh {{index}}',
  temporaryImageHint: 'Không thể thêm ảnh tạm thời làm ảnh đại diện cảnh.',
  pickerTitle: 'Chọn ảnh cảnh',
  pickerHint: 'Chạm để thêm hoặc gỡ ảnh đại diện cảnh.',
  emptyHint: 'Dùng “{{action}}” trong cuộc trò chuyện để tạo ảnh cảnh. Ảnh sẽ xuất hiện ở đây.',
};
