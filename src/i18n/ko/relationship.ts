import type { Texts } from '../texts';

export const relationship: Texts['relationship'] = {
  level: {
    stranger: '모르는 사이',
    acquaintance: '아는 사이',
    friend: '친구',
    closeFriend: '친한 친구',
    bestFriend: '가장 친한 친구',
    soulmate: '소울메이트',
    unknown: '알 수 없음',
  },
  axis: {
    trust: '신뢰',
    affection: '애정',
    passion: '열정',
    friendship: '우정',
    comfort: '안정',
    fun: '재미',
  },
  axisAll: '모든 축',
  axesSection: {
    title: '친밀도 축',
    description: '캐릭터에 맞게 레이더 차트의 5개 축 이름을 자유롭게 바꿀 수 있어요 (최대 12자)',
    reset: '기본 축으로 초기화',
  },
  sheet: {
    nowLabel: '지금의 관계',
    nextLabel: '{{level}}이(가) 되면',
    maxLabel: '가장 가까운 사이가 되었어요',
    howTitle: '친밀도를 높이는 방법',
    howMessage: '대화하기',
    howMessageValue: '+1 (하루 20회까지)',
    howLogin: '매일 접속',
    howLoginValue: '+1',
    howStreak: '연속 접속',
    howStreakValue: '+2~20',
    howGift: '선물 보내기',
    howGiftValue: '선물마다 달라요',
    breakdownTitle: '친밀도 구성',
    breakdownNote: '행동마다 5개 축이 성장하고, 그 합계가 친밀도가 돼요.',
    styleTitle: '대화 스타일',
    hint: {
      stranger:
        '정중하고 차분하게 대해요. 당신의 이야기를 흘려듣지 않고, 당신을 알아가기 위해 질문도 건네요.',
      acquaintance: '조금씩 마음을 열고 말투가 부드러워져요. 당신을 별명으로 부르기도 해요.',
      friend: '더 따뜻하고 친근하게 이야기해요. 당신에게 먼저 새로운 화제도 꺼내요.',
      closeFriend: '서로 편한 사이가 되어 대화가 더 깊어져요. 당신에게 고민과 속마음도 털어놓아요.',
      bestFriend: '깊은 신뢰로 이어진 특별한 사이예요. 당신에게 마음을 솔직하게 전해요.',
      soulmate: '무엇과도 바꿀 수 없는 인연이에요. 긴말하지 않아도 당신과 마음이 통해요.',
    },
  },
};
