import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: '开启通知',
  description: '开启通知，不错过任何最新消息！',
  later: '稍后提醒我',
  allow: '开启',
  tester: {
    title: '通知测试工具',
  },
  defaultTitle: '通知',
  benefits: [
    {
      icon: '🔔',
      text: '不错过限时活动和奖励',
    },
    {
      icon: '💬',
      text: '及时了解角色的最新动态',
    },
  ],
  pointReward: {
    claimed: '您获得了 {{amount}} 积分！',
    error: '积分领取失败',
  },
};
