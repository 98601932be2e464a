import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 나레이션',
  gm: {
    label: '게임 마스터',
  },
  scene: {
    label: '새로운 장면',
  },
  choices: {
    look: '먼저 주위를 살핀다',
    go: '바로 길을 나선다',
    title: '어떻게 행동할까?',
    a11yHint: '탭하면 이 행동을 보냅니다',
  },
  dice: {
    title: '능력 판정',
    target: '목표치 {{difficulty}}',
    roll: '주사위 굴리기',
    first: '주사위가 먼저예요',
    rolling: '굴리는 중…',
    success: '성공',
    failure: '실패',
    critSuccess: '대성공!',
    critFailure: '대실패…',
    message:
      '[판정] {{label}} ({{stat}}): d20 {{roll}}{{modifier}} = {{total}} / 목표 {{difficulty}} → {{outcome}}',
    a11yRoll: '{{label}} 판정 주사위 굴리기',
  },
  feedback: {
    levelUp: '레벨 업! Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: '{{name}} ×{{quantity}} 획득',
    itemLost: '{{name}} ×{{quantity}} 상실',
    location: '{{name}}(으)로 이동',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: '목표',
    openDetail: '모험 상세 열기',
  },
  detail: {
    title: '모험 기록',
    goals: '목표',
    mainGoal: '메인 목표',
    subGoals: '서브 목표',
    log: '모험 로그',
    noLog: '아직 기록이 없습니다',
    status: '상태',
    itemType: {
      key: '핵심 아이템',
      equipment: '장비',
      consumable: '소모품',
    },
    eventType: {
      combat: '전투',
      exploration: '탐험',
      dialogue: '대화',
    },
  },
  ending: {
    cleared: {
      title: '모험 클리어!',
      message: '당신의 모험이 멋진 결말을 맞이했습니다.',
    },
    gameover: {
      title: '게임 오버',
      message: '모험은 여기서 끝나고 말았다…',
    },
    hint: '메시지를 보내 여운을 이어갈 수도 있어요',
  },
  state: {
    loadError: '모험 상태를 불러오지 못했습니다',
    empty: '아직 모험 데이터가 없습니다',
  },
  genres: {
    combat: {
      name: '전투',
      description: '몬스터와의 전투와 던전 탐험이 중심인 게임',
    },
    romance: {
      name: '로맨스',
      description: '캐릭터와 관계를 쌓아 가는 게임',
    },
    exploration: {
      name: '탐험',
      description: '미지의 세계를 발견하고 탐험하는 게임',
    },
    survival: {
      name: '생존',
      description: '혹독한 환경에서 살아남는 게임',
    },
    business: {
      name: '경영',
      description: '가게나 회사를 경영하는 게임',
    },
    mystery: {
      name: '미스터리',
      description: '수수께끼를 풀고 진실을 밝히는 게임',
    },
    other: {
      name: '기타',
      description: '원하는 방향을 직접 정해 보세요',
    },
  },
};
