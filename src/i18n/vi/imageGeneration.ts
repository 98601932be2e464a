import type { Texts } from '../texts';

export const imageGeneration: Texts['imageGeneration'] = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        'Model chủ lực mới nhất năm 2026. Xử lý tốt mọi phong cách từ anime đến bán tả thực. Hiểu tốt prompt ngôn ngữ tự nhiên và rất mạnh ở cảnh nhiều nhân vật.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'Model anime kinh điển, đa dụng. Bàn tay và đôi mắt được vẽ tinh tế. Prompt dạng thẻ giúp người mới dễ dùng.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description:
        'Phong cách anime retro được yêu thích tại Nhật. Prompt đơn giản vẫn cho kết quả ấn tượng.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: 'Model DiT cơ bản, bám sát prompt.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Phiên bản tốc độ cao của dòng Davurav. Lý tưởng để phác thảo.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: 'Phong cách trưởng thành, tự nhiên. Hỗ trợ nhân vật nam và thẻ họa sĩ.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: 'Model chuyên cho nhân vật nam. Cũng rất tốt với phông nền giàu không khí.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: 'Màu sắc rực rỡ, thị giác ấn tượng.',
    },
    rerod: {
      name: 'Rerod',
      description: 'Thẩm mỹ tinh tế kiểu Hàn Quốc.',
    },
  },
  aspectRatios: {
    title: 'Tỷ lệ khung hình',
    '1:1': {
      label: '1:1 (Vuông)',
      description: 'Dành cho icon và thumbnail',
    },
    '9:16': {
      label: '9:16 (Dọc)',
      description: 'Dành cho chat và điện thoại chiều dọc',
    },
  },
  negativePrompt: {
    title: 'Negative Prompt',
    description: 'Nhập từ khóa cho những yếu tố bạn không muốn. Nếu để trống, mặc định sẽ được áp dụng.',
    placeholder: 'vd. lowres, blur, bad hands, watermark',
    useDefault: 'Dùng negative prompt mặc định',
    defaultDescription: 'Hạn chế các lỗi chất lượng thường gặp (lowres, bad anatomy, blur, v.v.)',
    custom: 'Nhập tùy chỉnh',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: 'Đã tạo ảnh',
  },
  error: {
    contentSafety: {
      message:
        'Prompt của bạn bị nhận diện là nội dung không phù hợp. Vui lòng thử tạo ảnh với cách diễn đạt khác.',
    },
    prohibitedContent: {
      message: 'Không thể tạo ảnh do vi phạm chính sách nội dung. Vui lòng dùng prompt khác.',
    },
    generationFailed: {
      message: 'Tạo ảnh thất bại. Vui lòng chỉnh lại prompt hoặc thử lại sau một lúc.',
    },
    adultsOnly: 'Ảnh chỉ thể hiện người trưởng thành. Vui lòng sửa lại văn bản.',
    ageRule:
      'Ảnh không bao giờ thể hiện người dưới 18 tuổi không mặc đồ, trên giường hoặc trong cảnh lãng mạn. Vui lòng sửa lại văn bản.',
    insufficientPoints: {
      title: 'Không đủ tín dụng',
      message: 'Bạn không đủ tín dụng để tạo ảnh này.',
    },
    autoRecovered:
      'Đã xảy ra lỗi nhưng cuộc trò chuyện đã được tự động khôi phục. Vui lòng tiếp tục tạo ảnh.',
    pointsRefunded: 'Tín dụng đã dùng đã được hoàn lại.',
    serviceInitFailed: 'Lỗi khởi tạo dịch vụ',
  },
  chat: {
    homeTitle: 'Chat tạo ảnh',
    startNewButton: 'Bắt đầu trò chuyện mới',
    deleteAction: 'Xóa',
    history: {
      title: 'Lịch sử trò chuyện',
    },
  },
  history: {
    loadError: 'Tải lịch sử thất bại',
    deleteError: 'Xóa thất bại',
  },
  report: {
    reportLink: 'Báo cáo ảnh không phù hợp',
    confirmTitle: 'Báo cáo ảnh',
    confirmMessage: 'Bạn có muốn báo cáo ảnh này là nội dung không phù hợp?',
    reportButton: 'Báo cáo',
    successTitle: 'Đã báo cáo',
    successMessage: 'Đã nhận báo cáo của bạn. Chúng tôi sẽ xem xét và xử lý phù hợp.',
    errorTitle: 'Lỗi báo cáo',
    errorMessage: 'Gửi báo cáo thất bại. Vui lòng đợi một lúc rồi thử lại.',
  },
  errors: {
    imageSelection: 'Chọn ảnh thất bại. Vui lòng thử ảnh khác.',
  },
  loras: {
    '1888358847130581498': {
      name: 'Nâng cao chất lượng (Quality Enhancer)',
      description: 'LoRA phổ biến giúp nâng cao chất lượng và độ chi tiết của ảnh. Dùng được với mọi model.',
    },
    '1873646398119674444': {
      name: 'Detail Enhancer',
      description: 'LoRA phổ biến giúp nâng cao chất lượng và độ chi tiết của ảnh. Dùng được với mọi model.',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo (Phong cách phác thảo)',
      description: 'LoRA phổ biến giúp nâng cao chất lượng và độ chi tiết của ảnh. Dùng được với mọi model.',
    },
    '1906631732595618786': {
      name: '3D Model',
      description: 'LoRA phổ biến giúp nâng cao chất lượng và độ chi tiết của ảnh. Dùng được với mọi model.',
    },
    '1991205934961235887': {
      name: 'Phong cách Divizo v2 (cho Davurav.2)',
      description:
        'LoRA được đề xuất cho mô hình cơ sở PRAXEL IMAGE này. Điều chỉnh cường độ bằng thanh trượt.',
    },
    '2031143192703756690': {
      name: 'Sunlight (DiT.2 XL)',
      description:
        'LoRA được đề xuất cho mô hình cơ sở PRAXEL IMAGE này. Điều chỉnh cường độ bằng thanh trượt.',
    },
    '2030411866698038202': {
      name: 'Frost Veil (DiT.2 XL)',
      description:
        'LoRA được đề xuất cho mô hình cơ sở PRAXEL IMAGE này. Điều chỉnh cường độ bằng thanh trượt.',
    },
    '2033042369004865964': {
      name: 'Custard Style (DiT.1/2)',
      description:
        'LoRA được đề xuất cho mô hình cơ sở PRAXEL IMAGE này. Điều chỉnh cường độ bằng thanh trượt.',
    },
  },
  waitingTips: {
    title: 'Vui lòng đợi',
    tips: [
      {
        category: 'Mẹo',
        title: 'Viết prompt thế nào',
        body: 'Mô tả cụ thể màu tóc, kiểu tóc, trang phục và nét mặt sẽ giúp AI tạo ảnh gần với hình dung của bạn hơn.',
      },
      {
        category: 'Mẹo',
        title: 'Tính cách và ngoại hình hài hòa',
        body: 'Tính cách vui vẻ hợp với nụ cười, tính cách lạnh lùng hợp với nét mặt sắc sảo — nội tâm và vẻ ngoài đồng điệu sẽ khiến nhân vật nhất quán hơn.',
      },
      {
        category: 'Mẹo',
        title: 'Giọng nói hợp với độ tuổi',
        body: 'Chọn giọng nói hợp với độ tuổi bạn hình dung cho nhân vật sẽ giúp cuộc trò chuyện tự nhiên hơn nhiều.',
      },
      {
        category: 'Mẹo',
        title: 'Dùng ảnh tham chiếu',
        body: 'Nếu đã có hình dung trong đầu, hãy đính kèm ảnh tham chiếu để bố cục và nét vẽ ổn định hơn (i2i).',
      },
      {
        category: 'Mẹo',
        title: 'Phong cách mẫu',
        body: 'Kết hợp các mẫu làm nền tảng giúp bạn không phải viết prompt từ đầu.',
      },
      {
        category: 'Mẹo',
        title: 'Viết prompt ngắn gọn',
        body: 'Đặt yếu tố quan trọng nhất lên đầu giúp AI nắm được thứ tự ưu tiên. Mô tả quá dài có thể phản tác dụng.',
      },
      {
        category: 'KOVANI',
        title: 'Điểm dùng để làm gì',
        body: 'Tín dụng dùng để tạo ảnh, tổng hợp giọng nói và tặng quà. Sắp hết tín dụng? Gacha hàng ngày và quảng cáo thưởng sẽ giúp bạn nhận thêm.',
      },
      {
        category: 'KOVANI',
        title: 'VOICEVOX là gì?',
        body: 'VOICEVOX là engine tổng hợp giọng nói miễn phí chuyên cho tiếng Nhật. Các giọng nhân vật phong cách anime có giá 8 tín dụng mỗi lần dùng.',
      },
      {
        category: 'KOVANI',
        title: 'VELTRIS là gì?',
        body: 'VELTRIS là engine giọng nói chân thực. Trò chuyện với nhân vật bằng giọng tự nhiên, giống người thật hơn. Cũng 8 tín dụng mỗi lần dùng như VOICEVOX.',
      },
      {
        category: 'KOVANI',
        title: 'Về độ thân thiết',
        body: 'Khi trò chuyện và tặng quà cho nhau, độ thân thiết tăng lên và thái độ của nhân vật dần thay đổi.',
      },
      {
        category: 'KOVANI',
        title: 'Tặng quà',
        body: 'Quà tặng giúp độ thân thiết tăng mạnh. Đừng bỏ lỡ cả những món quà giới hạn theo mùa.',
      },
    ],
  },
};
