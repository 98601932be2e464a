import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: '알림 켜기',
  description: '알림을 켜고 새로운 소식을 놓치지 마세요!',
  later: '나중에 다시 알림',
  allow: '허용',
  tester: {
    title: '알림 테스트',
  },
  defaultTitle: '알림',
  benefits: [
    {
      icon: '🔔',
      text: '기간 한정 캠페인과 보상을 놓치지 않아요',
    },
    {
      icon: '💬',
      text: '캐릭터의 새로운 소식을 바로 확인할 수 있어요',
    },
  ],
  pointReward: {
    claimed: '{{amount}} 크레딧을 받았어요!',
    error: '크레딧을 받지 못했어요',
  },
};
