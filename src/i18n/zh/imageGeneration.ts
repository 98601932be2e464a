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
        '2026 年最新旗舰模型。从动漫到半写实都能胜任。擅长理解自然语言提示词，尤其适合多角色场景。',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description: '经典的动漫主力模型。手部和眼睛刻画精细。使用标签式提示词，新手也容易上手。',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description: '在日本广受喜爱的复古动漫风格。简单的提示词也能生成令人眼前一亮的效果。',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: '入门级 DiT 模型，能忠实还原提示词。',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Davurav 系列的高速版本。适合制作草图。',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: '成熟自然的画风。支持男性角色和画师标签。',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: '专为男性角色打造的模型。也擅长氛围感背景。',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: '色彩鲜艳，视觉冲击力强。',
    },
    rerod: {
      name: 'Rerod',
      description: '精致的韩系美感。',
    },
  },
  aspectRatios: {
    title: '宽高比',
    '1:1': {
      label: '1:1（方形）',
      description: '适用于图标和缩略图',
    },
    '9:16': {
      label: '9:16（竖屏）',
      description: '适用于聊天和手机竖屏',
    },
  },
  negativePrompt: {
    title: '负面提示词',
    description: '输入不希望出现的元素的关键词。留空时使用默认设置。',
    placeholder: '例如：lowres, blur, bad hands, watermark',
    useDefault: '使用默认负面提示词',
    defaultDescription: '抑制常见的质量问题（低分辨率、人体结构错误、模糊等）',
    custom: '自定义输入',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: '图像生成成功',
  },
  error: {
    contentSafety: {
      message: '您的提示词被检测为不当内容。请换一种表达重新生成图像。',
    },
    prohibitedContent: {
      message: '因违反内容政策，无法生成图像。请使用其他提示词。',
    },
    generationFailed: {
      message: '图像生成失败。请调整提示词，或稍后重试。',
    },
    adultsOnly: '图片只能呈现成年人，请修改文字。',
    ageRule: '图片不会呈现未满 18 岁的人裸露、在床上或谈恋爱的画面。请修改文字。',
    insufficientPoints: {
      title: '积分不足',
      message: '您的积分不足以生成图像。',
    },
    autoRecovered: '发生了错误，但对话已自动恢复。请继续生成图像。',
    pointsRefunded: '消耗的积分已退还。',
    serviceInitFailed: '服务初始化错误',
  },
  chat: {
    homeTitle: '图像生成聊天',
    startNewButton: '开始新聊天',
    deleteAction: '删除',
    history: {
      title: '聊天记录',
    },
  },
  history: {
    loadError: '历史记录加载失败',
    deleteError: '删除失败',
  },
  report: {
    reportLink: '举报不当图像',
    confirmTitle: '举报图像',
    confirmMessage: '要将此图像举报为不当内容吗？',
    reportButton: '举报',
    successTitle: '举报已提交',
    successMessage: '已收到您的举报。我们会进行核查并采取适当措施。',
    errorTitle: '举报错误',
    errorMessage: '举报提交失败。请稍后重试。',
  },
  errors: {
    imageSelection: '图片选择失败。请尝试其他图片。',
  },
  loras: {
    '1888358847130581498': {
      name: '画质增强',
      description: '可提升画质和细节的热门通用 LoRA。适用于所有模型。',
    },
    '1873646398119674444': {
      name: '细节增强',
      description: '可提升画质和细节的热门通用 LoRA。适用于所有模型。',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo',
      description: '可提升画质和细节的热门通用 LoRA。适用于所有模型。',
    },
    '1906631732595618786': {
      name: '3D 模型',
      description: '可提升画质和细节的热门通用 LoRA。适用于所有模型。',
    },
    '1991205934961235887': {
      name: 'Divizo v2 风格（适用于 Davurav.2）',
      description: '为此 PRAXEL IMAGE 基础模型推荐的 LoRA。可用滑块调整权重。',
    },
    '2031143192703756690': {
      name: 'Sunlight (DiT.2 XL)',
      description: '为此 PRAXEL IMAGE 基础模型推荐的 LoRA。可用滑块调整权重。',
    },
    '2030411866698038202': {
      name: 'Frost Veil (DiT.2 XL)',
      description: '为此 PRAXEL IMAGE 基础模型推荐的 LoRA。可用滑块调整权重。',
    },
    '2033042369004865964': {
      name: 'Custard Style (DiT.1/2)',
      description: '为此 PRAXEL IMAGE 基础模型推荐的 LoRA。可用滑块调整权重。',
    },
  },
  waitingTips: {
    title: '请稍候',
    tips: [
      {
        category: '提示',
        title: '写好提示词',
        body: '具体描述发色、发型、服装和表情，AI 生成的图像会更接近您的设想。',
      },
      {
        category: '提示',
        title: '性格与外貌相匹配',
        body: '开朗的性格配上笑容，冷静的性格配上锐利的表情——内在与外在一致，角色会更有整体感。',
      },
      {
        category: '提示',
        title: '声音与年龄相匹配',
        body: '选择与角色设定年龄相符的声音，对话会自然得多。',
      },
      {
        category: '提示',
        title: '使用参考图片',
        body: '如果心中已有理想的形象，可以附上参考图片，让构图和画风更稳定（i2i）。',
      },
      {
        category: '提示',
        title: '示例风格',
        body: '以示例组合为基础，就不必从零开始编写提示词。',
      },
      {
        category: '提示',
        title: '提示词要简洁',
        body: '把最重要的元素放在前面，AI 更容易把握重点。描述过长反而可能适得其反。',
      },
      {
        category: 'KOVANI',
        title: '积分的用途',
        body: '积分可用于图像生成、语音合成和赠送礼物。不够用时，可以通过每日转盘和奖励广告补充。',
      },
      {
        category: 'KOVANI',
        title: '什么是 VOICEVOX？',
        body: 'VOICEVOX 是专注于日语的免费语音合成引擎。可使用动漫风格的角色语音，每次 8 积分。',
      },
      {
        category: 'KOVANI',
        title: '什么是 VELTRIS？',
        body: 'VELTRIS 是逼真的语音引擎。让您以更自然、更接近真人的声音与角色聊天。每次同样为 8 积分，与 VOICEVOX 相同。',
      },
      {
        category: 'KOVANI',
        title: '关于亲密度',
        body: '随着聊天和赠送礼物，亲密度会不断提升，角色的态度也会逐渐变化。',
      },
      {
        category: 'KOVANI',
        title: '赠送礼物',
        body: '礼物能大幅提升亲密度。季节限定礼物也不要错过。',
      },
    ],
  },
};
