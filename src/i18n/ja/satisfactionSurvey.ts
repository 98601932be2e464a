import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: 'アプリをご利用いただきまして\nありがとうございます。',
  description:
    '高評価やご感想、ご要望をいただけると、開発の励みになります😃\nこのアプリにご満足いただけていますか？',
  no: 'いいえ',
  yes: 'はい',
  feedbackTitle: 'どのような点がご不満でしたか？',
  feedbackSubtitle: 'ご意見をお聞かせください',
  feedbackButton: '不満な点を報告する',
};
