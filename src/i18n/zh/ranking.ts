import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: '角色排行榜',
  subtitle: '人气角色前 20 名',
  loading: '正在加载排行榜...',
  error: '排行榜加载失败',
  retry: '重试',
  interactions: '{{count}} 次对话',
  users: '{{count}} 人使用',
  myCharacter: '您正在使用',
  empty: {
    title: '暂无排行',
    description: '与角色开始对话后，排行榜会显示在这里',
  },
};
