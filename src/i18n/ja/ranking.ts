import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: 'キャラクターランキング',
  subtitle: '人気のキャラクターTOP20',
  loading: 'ランキングを読み込み中...',
  error: 'ランキングの読み込みに失敗しました',
  retry: '再試行',
  interactions: '{{count}}回の会話',
  users: '{{count}}人が使用',
  myCharacter: 'あなたも使用中',
  empty: {
    title: 'ランキングはまだありません',
    description: 'キャラクターと会話を始めると、ここにランキングが表示されます',
  },
};
