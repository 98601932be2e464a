import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: '프랑스어',
  },
  title: 'KOVANI에 오신 것을 환영해요',
  profile: {
    nameDescription: 'AI와 대화할 때 불리고 싶은 이름을 알려 주세요',
    genderDescription: '성별을 선택하세요 (선택)',
    ageDescription: '연령대를 선택하세요 (선택)',
    hobbiesDescription: '취미와 관심사를 알려 주세요',
    saveError: '프로필을 저장하지 못했어요',
    skipAll: '모두 건너뛰기',
  },
  profileHint: {
    name: '이름을 알려 주면 캐릭터가 그 이름으로 불러 줘요',
    gender: '프로필을 채울수록 캐릭터와의 대화가 더 자연스러워져요',
    age: '연령대를 알려 주면 캐릭터가 공감할 만한 화제를 꺼내 줘요',
    hobbies: '취미를 알려 주면 캐릭터와 좋아하는 이야기를 나눌 수 있어요',
  },
  font: {
    description: '앱에서 사용할 글꼴을 선택하세요',
    instructions: '마음에 드는 글꼴 스타일을 선택하세요. 나중에 설정에서 변경할 수 있어요.',
  },
  trial: {
    remaining: '{{count}}회 남음',
    free: '처음 메시지 {{count}}개는 무료예요.',
    over: '첫 대화의 메시지 {{count}}개를 모두 나눴어요. 대화는 ‘토크’에 남아 있고, 거기서 이어갈 수 있어요.',
  },
  trialSelection: {
    title: '누구와 이야기할까?',
    subtitle: '취향에 맞춰 3명을 골랐어요',
    recommendBadge: '추천',
    listenVoice: '목소리 듣기',
    pauseVoice: '정지',
    swipeHint: '좌우로 스와이프해서 전환하세요',
    startButton: '{{name}}와 이야기하기',
  },
  voicePreview: {
    title: '목소리를 들어 보세요',
    subtitle: '스와이프하고 탭하면 목소리를 들을 수 있어요',
  },
  tutorial: {
    slide1: {
      title: '오늘은 누구와 이야기할까요?',
      description:
        '일상적인 수다부터 이야기 속 모험까지. 나에게 맞는 AI 캐릭터와 내 페이스대로 대화를 즐겨 보세요.',
    },
    slide2: {
      title: '목소리로 더 가까이',
      description:
        '글뿐만 아니라 목소리로도 대화를 즐겨 보세요. 먼저 캐릭터들의 목소리를 듣고 마음에 드는 목소리를 찾아보세요.',
    },
    slide3: {
      title: '상상을 이미지로',
      description: '대화 속 장면을 이미지로 저장해 보세요. 캐릭터와의 추억을 나만의 앨범에 간직할 수 있어요.',
    },
    slide4: {
      title: '대화를 즐기는 방식을 골라보세요',
      description: '가벼운 채팅, 소설 같은 대화, RPG 모험까지. 기분과 관심사에 맞는 모드를 골라 보세요.',
    },
    slide5: {
      title: '나에게 맞는 즐거움을 찾아서',
      description: '불리고 싶은 이름과 관심사를 설정하면 대화가 더 자연스러워져요.',
    },
    start: '시작하기',
  },
};
