import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Rodi 모드',
  subtitle: '캐릭터와 한층 가까워지는 특별한 시간이에요',
  suppressToday: '오늘 하루 보지 않기',
  activation: {
    triggered: '이제 Rodi 모드를 이용할 수 있어요!',
    confirm: 'Rodi 모드 시작',
    autoEnd: '{{minutes}}분 후 자동으로 일반 모드로 돌아가요',
  },
  levels: {
    title: '어느 레벨로 할까요?',
    level1: {
      name: '라이트',
      description: '조금 더 어른스러운 표현으로 가볍게 대화해요.',
      sample: '“오늘은 너한테 조금 기대도 돼?”',
    },
    level2: {
      name: '스탠다드',
      description: '한층 어른스러운 주제와 표현으로 깊이 있게 대화해요.',
      sample: '“더 가까이에서 네 목소리를 듣고 싶어.”',
    },
    level3: {
      name: '딥',
      description: '가장 깊은 성인 대화와 표현을 즐길 수 있는 레벨입니다.',
      sample: '“오늘 밤은 너를 독차지하고 싶어.”',
    },
  },
  status: {
    active: '활성',
    remaining: '남은 시간',
    level: '레벨',
    activeTitle: 'Rodi 모드 진행 중',
    remainingShort: '{{time}} 남음',
    endsSoon: '곧 종료',
  },
  time: {
    format: '{{minutes}}분 {{seconds}}초',
  },
  errors: {
    notEligible: '아직 Rodi 모드를 이용할 수 없어요',
    alreadyActive: '이미 Rodi 모드가 진행 중이에요',
  },
  actions: {
    changeLevel: '레벨 변경',
    endMode: '모드 종료',
  },
  exitConfirm: {
    title: 'Rodi 모드 종료',
    message: 'Rodi 모드를 종료할까요?',
    exit: '종료',
  },
  benefits: {
    title: 'Rodi 모드에서 즐길 수 있는 것',
    sweet: {
      title: '두근거리는 달콤한 대사',
      description: '캐릭터가 평소보다 가까운 거리에서 솔직한 마음을 들려줘요',
    },
    topics: {
      title: '연애·어른 이야기도 OK',
      description: '평소에는 조심스러워하던 주제에도 캐릭터가 어울려 줘요',
    },
    timed: {
      title: '{{minutes}}분간의 특별한 모드',
      description: '시간이 지나면 자동으로 일반 채팅으로 돌아가요',
    },
  },
};
