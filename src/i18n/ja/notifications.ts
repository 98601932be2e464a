import type { Texts } from '../texts';

export const notifications: Texts['notifications'] = {
  title: '通知を有効にする',
  description: '通知をオンにして、お知らせを見逃さないようにしましょう！',
  later: '後で設定する',
  allow: '許可する',
  tester: {
    title: '通知テスト',
  },
  defaultTitle: 'お知らせ',
  benefits: [
    {
      icon: '🔔',
      text: '期間限定のキャンペーンや特典を見逃さない',
    },
    {
      icon: '💬',
      text: 'キャラクターからのお知らせをタイムリーに受け取れる',
    },
  ],
  pointReward: {
    claimed: '{{amount}}ポイントを受け取りました！',
    error: 'ポイントの受け取りに失敗しました',
  },
};
