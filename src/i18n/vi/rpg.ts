import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 Diễn tiến',
  gm: {
    label: 'Quản trò',
  },
  scene: {
    label: 'Cảnh mới',
  },
  choices: {
    look: 'Nhìn quanh trước đã',
    go: 'Lên đường ngay',
    title: 'Bạn sẽ làm gì?',
    a11yHint: 'Chạm để gửi hành động này',
  },
  dice: {
    title: 'Kiểm tra kỹ năng',
    target: 'Mục tiêu {{difficulty}}',
    roll: 'Tung xúc xắc',
    first: 'Tung xúc xắc trước đã',
    rolling: 'Đang tung…',
    success: 'Thành công',
    failure: 'Thất bại',
    critSuccess: 'Đại thành công!',
    critFailure: 'Đại thất bại…',
    message:
      '[Kiểm tra] {{label}} ({{stat}}): d20 {{roll}}{{modifier}} = {{total}} so với mục tiêu {{difficulty}} → {{outcome}}',
    a11yRoll: 'Tung xúc xắc cho {{label}}',
  },
  feedback: {
    levelUp: 'Lên cấp! Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: 'Nhận được {{name}} ×{{quantity}}',
    itemLost: 'Mất {{name}} ×{{quantity}}',
    location: 'Đã đến {{name}}',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: 'Mục tiêu',
    openDetail: 'Mở chi tiết phiêu lưu',
  },
  detail: {
    title: 'Nhật ký phiêu lưu',
    goals: 'Mục tiêu',
    mainGoal: 'Mục tiêu chính',
    subGoals: 'Mục tiêu phụ',
    log: 'Sự kiện',
    noLog: 'Chưa có ghi chép nào',
    status: 'Trạng thái',
    itemType: {
      key: 'Vật phẩm chủ chốt',
      equipment: 'Trang bị',
      consumable: 'Vật phẩm tiêu hao',
    },
    eventType: {
      combat: 'Chiến đấu',
      exploration: 'Khám phá',
      dialogue: 'Hội thoại',
    },
  },
  ending: {
    cleared: {
      title: 'Hoàn thành phiêu lưu!',
      message: 'Cuộc phiêu lưu của bạn đã khép lại thật huy hoàng.',
    },
    gameover: {
      title: 'Kết thúc trò chơi',
      message: 'Cuộc phiêu lưu của bạn kết thúc tại đây…',
    },
    hint: 'Bạn có thể trò chuyện tiếp để tận hưởng dư âm',
  },
  state: {
    loadError: 'Không thể tải trạng thái phiêu lưu',
    empty: 'Chưa có dữ liệu phiêu lưu',
  },
  genres: {
    combat: {
      name: 'Chiến đấu',
      description: 'Trò chơi tập trung vào chiến đấu với quái vật và khám phá hầm ngục',
    },
    romance: {
      name: 'Tình cảm',
      description: 'Trò chơi tập trung vào xây dựng mối quan hệ với nhân vật',
    },
    exploration: {
      name: 'Khám phá',
      description: 'Trò chơi tập trung vào khám phá những thế giới chưa biết',
    },
    survival: {
      name: 'Sinh tồn',
      description: 'Trò chơi tập trung vào sinh tồn trong môi trường khắc nghiệt',
    },
    business: {
      name: 'Kinh doanh',
      description: 'Trò chơi tập trung vào điều hành cửa hàng hoặc công ty',
    },
    mystery: {
      name: 'Trinh thám',
      description: 'Trò chơi tập trung vào giải đố và tìm ra sự thật',
    },
    other: {
      name: 'Khác',
      description: 'Chỉ định hướng riêng',
    },
  },
};
