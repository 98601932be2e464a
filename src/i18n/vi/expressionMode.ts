import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Chế độ Rodi',
  subtitle: 'Khoảng thời gian đặc biệt giúp bạn gần gũi hơn với nhân vật',
  suppressToday: 'Không hiển thị lại hôm nay',
  activation: {
    triggered: 'Có thể bắt đầu\nChế độ Rodi!',
    confirm: 'Bắt đầu Chế độ Rodi',
    autoEnd: 'Tự động trở về chế độ thường sau {{minutes}} phút',
  },
  levels: {
    title: 'Bạn muốn tận hưởng ở cấp độ nào?',
    level1: {
      name: 'Nhẹ',
      description: 'Trò chuyện người lớn nhẹ nhàng, cách diễn đạt táo bạo hơn một chút.',
      sample: '“Hôm nay mình nhõng nhẽo với bạn một chút được không?”',
    },
    level2: {
      name: 'Tiêu chuẩn',
      description: 'Trò chuyện người lớn sâu hơn, chủ đề và cách diễn đạt trưởng thành hơn.',
      sample: '“Mình muốn nghe giọng bạn thật gần.”',
    },
    level3: {
      name: 'Chuyên sâu',
      description: 'Cấp độ sâu nhất cho chủ đề và cách diễn đạt dành cho người lớn.',
      sample: '“Đêm nay, mình muốn bạn chỉ dành cho riêng mình.”',
    },
  },
  status: {
    active: 'Đang bật',
    remaining: 'Thời gian còn lại',
    level: 'Cấp độ',
    activeTitle: 'Đang bật Chế độ Rodi',
    remainingShort: 'Còn {{time}}',
    endsSoon: 'Sắp kết thúc',
  },
  time: {
    format: '{{minutes}} phút {{seconds}} giây',
  },
  errors: {
    notEligible: 'Bạn chưa thể sử dụng Chế độ Rodi',
    alreadyActive: 'Chế độ Rodi đã được bật',
  },
  actions: {
    changeLevel: 'Thay đổi cấp độ',
    endMode: 'Kết thúc chế độ',
  },
  exitConfirm: {
    title: 'Kết thúc Chế độ Rodi',
    message: 'Bạn có muốn kết thúc Chế độ Rodi?',
    exit: 'Kết thúc',
  },
  benefits: {
    title: 'Những điều bạn có thể tận hưởng',
    sweet: {
      title: 'Lời ngọt ngào khiến tim rung động',
      description: 'Nhân vật mở lòng bằng những lời chân thành, gần gũi hơn thường ngày',
    },
    topics: {
      title: 'Chủ đề tình cảm & người lớn',
      description: 'Nhân vật hưởng ứng cả những chủ đề thường ngày còn e ngại',
    },
    timed: {
      title: 'Chế độ đặc biệt trong {{minutes}} phút',
      description: 'Hết giờ, cuộc trò chuyện tự động trở lại bình thường',
    },
  },
};
