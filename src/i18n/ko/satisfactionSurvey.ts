import type { Texts } from '../texts';

export const satisfactionSurvey: Texts['satisfactionSurvey'] = {
  title: '앱을 이용해 주셔서 감사합니다.',
  description:
    '여러분의 좋은 평가와 의견, 제안은 새로운 기능을 더 빨리 개발하는 데 도움이 돼요.\n앱에 만족하시나요?',
  no: '아니요',
  yes: '네',
  feedbackTitle: '어떤 점이 아쉬우셨나요?',
  feedbackSubtitle: '의견을 들려주세요.',
  feedbackButton: '문제 신고',
};
