import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: '角色排行榜',
  subtitle: '人氣角色前 20 名',
  loading: '排行榜載入中...',
  error: '排行榜載入失敗',
  retry: '重試',
  interactions: '{{count}} 次對話',
  users: '{{count}} 人在使用',
  myCharacter: '使用中',
  empty: {
    title: '尚無排行榜',
    description: '開始與角色對話後，排行榜就會顯示在這裡',
  },
};
