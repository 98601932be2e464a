import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: '開啟通知',
  description: '開啟通知，不錯過任何最新消息！',
  later: '稍後再提醒我',
  allow: '開啟',
  tester: {
    title: '通知測試工具',
  },
  defaultTitle: '通知',
  benefits: [
    {
      icon: '🔔',
      text: '不錯過限時活動與獎勵',
    },
    {
      icon: '💬',
      text: '隨時掌握角色的最新動態',
    },
  ],
  pointReward: {
    claimed: '已收到 {{amount}} 點！',
    error: '點數領取失敗',
  },
};
