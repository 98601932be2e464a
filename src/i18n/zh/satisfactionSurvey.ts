import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: '感谢您使用我们的应用。',
  description: '您的好评、意见和建议能帮助我们更快地开发新功能。\n您对我们的应用满意吗？',
  no: '不满意',
  yes: '满意',
  feedbackTitle: '哪些方面让您不满意？',
  feedbackSubtitle: '请告诉我们您的意见。',
  feedbackButton: '反馈问题',
};
