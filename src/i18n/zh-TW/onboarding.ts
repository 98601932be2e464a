import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: '法文',
  },
  title: '歡迎來到 KOVANI',
  profile: {
    nameDescription: '告訴我們，與 AI 對話時該怎麼稱呼你',
    genderDescription: '選擇你的性別（選填）',
    ageDescription: '選擇你的年齡層（選填）',
    hobbiesDescription: '告訴我們你的興趣與喜好',
    saveError: '個人檔案儲存失敗',
    skipAll: '全部略過',
  },
  profileHint: {
    name: '告訴我們你的名字，角色就會這樣稱呼你',
    gender: '個人檔案越完整，與角色的對話就越自然',
    age: '告訴我們你的年齡，角色就能聊些你會喜歡的話題',
    hobbies: '告訴我們你的興趣，角色就能和你聊喜歡的事物',
  },
  font: {
    description: '選擇應用程式使用的字型',
    instructions: '選擇你喜歡的字型風格。之後可在設定中變更。',
  },
  trial: {
    remaining: '剩餘 {{count}} 則',
    free: '前 {{count}} 則訊息免費。',
    over: '第一次聊天的 {{count}} 則訊息已用完。聊天保存在「對話」中，隨時可以繼續。',
  },
  trialSelection: {
    title: '想跟誰聊聊？',
    subtitle: '我們為你挑選了3位角色',
    recommendBadge: '推薦',
    listenVoice: '聽聽聲音',
    pauseVoice: '暫停',
    swipeHint: '左右滑動即可切換',
    startButton: '跟{{name}}聊聊',
  },
  voicePreview: {
    title: '先來聽聽他的聲音',
    subtitle: '滑動並點擊，聽聽角色的聲音',
  },
  tutorial: {
    slide1: {
      title: '今天，想和誰聊聊？',
      description: '日常閒聊或故事冒險都可以。與適合你的 AI 角色，依自己的步調享受對話。',
    },
    slide2: {
      title: '用聲音，讓交流更親近',
      description: '除了文字，也能用語音享受對話。先聽聽角色的聲音，找到你喜歡的那一個。',
    },
    slide3: {
      title: '讓想像成為畫面',
      description: '將對話中的場景儲存成圖片。把你與角色的回憶，收藏在專屬相簿裡。',
    },
    slide4: {
      title: '選擇你喜歡的對話方式',
      description: '輕鬆閒聊、小說風格的對話，或是 RPG 冒險。選擇符合你心情與興趣的模式。',
    },
    slide5: {
      title: '找到適合你的體驗',
      description: '設定你希望的稱呼與興趣。對話會變得更加自然。',
    },
    start: '開始使用',
  },
};
