import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: '感謝你使用本應用程式。',
  description: '你的正面評價、意見與建議能幫助我們加快新功能的開發。\n你對本應用程式還滿意嗎？',
  no: '否',
  yes: '是',
  feedbackTitle: '哪些地方讓你不滿意呢？',
  feedbackSubtitle: '請告訴我們你的意見。',
  feedbackButton: '回報問題',
};
