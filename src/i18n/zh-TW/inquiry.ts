import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: '歡迎提出關於服務的問題或建議。',
  heroTitle: '隨時聯絡我們',
  title: '聯絡我們',
  description: '歡迎提出問題、回報錯誤或建議新功能。為了更快為你處理，系統會自動附上你的帳號資訊。',
  categoryLabel: '類別',
  submit: '送出',
  category: {
    inquiry: '諮詢',
    bug: '問題回報',
    report: '檢舉不當內容',
    featureRequest: '新功能建議',
    billing: '付費與點數',
    feedback: '意見與感想',
    other: '其他',
  },
  email: {
    label: '回覆信箱 (選填)',
    placeholder: 'name@example.com',
    hint: '如需回覆請填寫',
  },
  message: {
    label: '內容',
    placeholder: '請描述詳細內容',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: '送出完成',
    description: '感謝您與我們聯絡。您的訊息已傳送給營運團隊。',
    close: '關閉',
    replyTitle: '來自 KOVANI 客服的回覆',
    ticket: '受理編號',
    humanNote: '客服人員將另行透過郵件與您聯絡。',
  },
  error: {
    submit: '傳送失敗，請稍後再試。',
  },
  noSupport: {
    title: '這裡沒有人查看訊息',
    message: '這個 KOVANI 沒有設定客服團隊，傳送的訊息不會有人收到。',
  },
};
