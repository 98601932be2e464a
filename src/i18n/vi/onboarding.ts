import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: 'Tiếng Pháp',
  },
  title: 'Chào mừng đến với KOVANI!',
  profile: {
    nameDescription: 'Cho biết tên bạn muốn được gọi khi trò chuyện với AI',
    genderDescription: 'Chọn giới tính của bạn (tùy chọn)',
    ageDescription: 'Chọn độ tuổi của bạn (tùy chọn)',
    hobbiesDescription: 'Chia sẻ sở thích và những điều bạn quan tâm',
    saveError: 'Lưu hồ sơ thất bại',
    skipAll: 'Bỏ qua tất cả',
  },
  profileHint: {
    name: 'Cho biết tên để nhân vật gọi bạn bằng tên đó',
    gender: 'Hồ sơ càng đầy đủ, trò chuyện với nhân vật càng tự nhiên',
    age: 'Cho biết độ tuổi để nhân vật gợi những chủ đề hợp với bạn',
    hobbies: 'Chia sẻ sở thích để nhân vật nói về điều bạn yêu thích',
  },
  font: {
    description: 'Chọn phông chữ dùng trong ứng dụng',
    instructions: 'Chọn kiểu phông chữ bạn thích. Bạn có thể thay đổi sau trong phần cài đặt.',
  },
  trial: {
    remaining: 'Còn lại {{count}}',
    free: '{{count}} tin nhắn đầu tiên của bạn miễn phí.',
    over: 'Đó là cuộc trò chuyện đầu tiên của bạn với {{count}} tin nhắn. Bạn có thể xem lại và tiếp tục trong mục “Trò chuyện”.',
  },
  trialSelection: {
    title: 'Nói chuyện với ai?',
    subtitle: 'Chúng tôi đã chọn 3 nhân vật cho bạn',
    recommendBadge: 'Đề xuất',
    listenVoice: 'Nghe giọng',
    pauseVoice: 'Tạm dừng',
    swipeHint: 'Vuốt sang trái hoặc phải để chuyển',
    startButton: 'Trò chuyện với {{name}}',
  },
  voicePreview: {
    title: 'Lắng nghe giọng của họ',
    subtitle: 'Vuốt và chạm để nghe giọng của họ',
  },
  tutorial: {
    slide1: {
      title: 'Hôm nay bạn muốn trò chuyện với ai?',
      description:
        'Chuyện trò thường ngày hay phiêu lưu theo cốt truyện. Hãy thoải mái trò chuyện theo nhịp của bạn với nhân vật AI phù hợp.',
    },
    slide2: {
      title: 'Gần gũi hơn qua giọng nói',
      description:
        'Trò chuyện bằng cả giọng nói lẫn tin nhắn. Hãy nghe thử các nhân vật và tìm giọng nói mình thích.',
    },
    slide3: {
      title: 'Biến trí tưởng tượng thành hình ảnh',
      description:
        'Lưu các cảnh trong cuộc trò chuyện thành ảnh. Giữ kỷ niệm với nhân vật trong album của riêng bạn.',
    },
    slide4: {
      title: 'Chọn cách bạn muốn trò chuyện',
      description:
        'Trò chuyện thường ngày, hội thoại kiểu tiểu thuyết hay phiêu lưu RPG. Hãy chọn chế độ hợp với tâm trạng và sở thích của bạn.',
    },
    slide5: {
      title: 'Trải nghiệm phù hợp với bạn',
      description: 'Đặt tên bạn muốn được gọi và sở thích của bạn để cuộc trò chuyện tự nhiên hơn.',
    },
    start: 'Bắt đầu',
  },
};
