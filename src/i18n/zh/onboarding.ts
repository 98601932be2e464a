import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: '法语',
  },
  title: '欢迎来到 KOVANI',
  profile: {
    nameDescription: '请告诉我们，您希望 AI 在对话中怎么称呼您',
    genderDescription: '选择您的性别（可选）',
    ageDescription: '选择您的年龄段（可选）',
    hobbiesDescription: '请告诉我们您的兴趣爱好',
    saveError: '个人资料保存失败',
    skipAll: '全部跳过',
  },
  profileHint: {
    name: '填写名字后，角色会用它来称呼您',
    gender: '个人资料越完整，与角色的对话就越自然',
    age: '填写年龄后，角色更容易聊到您喜欢的话题',
    hobbies: '填写兴趣爱好后，角色就能和您聊您喜欢的事物',
  },
  font: {
    description: '选择应用中使用的字体',
    instructions: '选择您喜欢的字体样式。之后可在设置中更改。',
  },
  trial: {
    remaining: '剩余 {{count}} 条',
    free: '前 {{count}} 条消息免费。',
    over: '第一次聊天的 {{count}} 条消息已用完。聊天保存在“对话”中，可以随时继续。',
  },
  trialSelection: {
    title: '想和谁聊聊？',
    subtitle: '我们为你挑选了3位角色',
    recommendBadge: '推荐',
    listenVoice: '试听声音',
    pauseVoice: '暂停',
    swipeHint: '左右滑动切换',
    startButton: '和{{name}}聊聊',
  },
  voicePreview: {
    title: '来听听 TA 的声音',
    subtitle: '滑动并点按，听听 TA 的声音',
  },
  tutorial: {
    slide1: {
      title: '今天，想和谁聊聊？',
      description: '日常闲聊，或是故事冒险。和适合你的 AI 角色一起，按自己的节奏享受对话。',
    },
    slide2: {
      title: '用声音，让交流更亲近',
      description: '不只是文字，还能用声音享受对话。先听听角色们的声音，找到你喜欢的那一个。',
    },
    slide3: {
      title: '让想象成为画面',
      description: '把对话中的场景保存为图片。在专属相册里，留下你和角色的回忆。',
    },
    slide4: {
      title: '选择你喜欢的对话方式',
      description: '轻松闲聊、小说风格的对话，或是 RPG 冒险。选择符合你心情和兴趣的模式。',
    },
    slide5: {
      title: '找到适合你的体验',
      description: '设置你希望的称呼和兴趣，让对话更加自然。',
    },
    start: '开始体验',
  },
};
