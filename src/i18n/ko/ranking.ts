import type { Texts } from '../texts';

export const ranking: Texts['ranking'] = {
  title: '캐릭터 랭킹',
  subtitle: '인기 캐릭터 TOP 20',
  loading: '랭킹을 불러오는 중...',
  error: '랭킹을 불러오지 못했어요',
  retry: '다시 시도',
  interactions: '대화 {{count}}회',
  users: '{{count}}명이 이용 중',
  myCharacter: '이용 중',
  empty: {
    title: '아직 랭킹이 없어요',
    description: '캐릭터와 대화를 시작하면 여기에 랭킹이 표시돼요',
  },
};
