import type { Texts } from '../texts';

export const imageGeneration: Texts['imageGeneration'] = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        '2026년 최신 플래그십 모델이에요. 애니풍부터 세미 리얼까지 폭넓게 표현해요. 자연어 프롬프트를 잘 이해하고 여러 캐릭터가 나오는 장면에도 강해요.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        '애니풍의 대표적인 스테디셀러 모델이에요. 손과 눈을 섬세하게 그려요. 태그 방식 프롬프트라 초보자도 쓰기 쉬워요.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description: '일본에서 사랑받는 레트로 애니 스타일이에요. 간단한 프롬프트로도 인상적인 그림이 나와요.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: '프롬프트를 충실히 따르는 입문용 DiT 모델이에요.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Davurav 시리즈의 고속 버전이에요. 초안을 만들 때 좋아요.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: '성숙하고 자연스러운 느낌이에요. 남성 캐릭터와 아티스트 태그를 지원해요.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: '남성 캐릭터에 특화된 모델이에요. 분위기 있는 배경도 잘 그려요.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: '선명한 색감과 강한 시각적 임팩트가 특징이에요.',
    },
    rerod: {
      name: 'Rerod',
      description: '세련된 한국풍 스타일이에요.',
    },
  },
  aspectRatios: {
    title: '화면 비율',
    '1:1': {
      label: '1:1 (정사각형)',
      description: '아이콘과 썸네일용',
    },
    '9:16': {
      label: '9:16 (세로)',
      description: '채팅과 휴대폰 세로 화면용',
    },
  },
  negativePrompt: {
    title: '네거티브 프롬프트',
    description: '원하지 않는 요소를 키워드로 지정하세요. 비워 두면 기본값이 적용돼요.',
    placeholder: '예: lowres, blur, bad hands, watermark',
    useDefault: '기본 네거티브 프롬프트 사용',
    defaultDescription: '일반적인 품질 문제(lowres, bad anatomy, blur 등)를 억제해요',
    custom: '직접 입력',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: '이미지를 생성했어요',
  },
  error: {
    contentSafety: {
      message: '프롬프트가 부적절한 콘텐츠로 감지되었어요. 다른 표현으로 이미지를 생성해 보세요.',
    },
    prohibitedContent: {
      message: '콘텐츠 정책에 위배되어 이미지를 생성할 수 없어요. 다른 프롬프트를 사용해 주세요.',
    },
    generationFailed: {
      message: '이미지를 생성하지 못했어요. 프롬프트를 수정하거나 잠시 후 다시 시도해 주세요.',
    },
    adultsOnly: '이미지에는 성인만 그릴 수 있어요. 글을 수정해 주세요.',
    ageRule:
      '18세 미만인 사람이 옷을 벗거나 침대에 있거나 연애하는 모습은 그릴 수 없어요. 글을 수정해 주세요.',
    insufficientPoints: {
      title: '크레딧 부족',
      message: '이미지를 생성할 크레딧이 부족해요.',
    },
    autoRecovered: '오류가 발생했지만 대화가 자동으로 복구되었어요. 이미지 생성을 계속해 주세요.',
    pointsRefunded: '사용한 크레딧이 환불되었어요.',
    serviceInitFailed: '서비스 초기화 오류',
  },
  chat: {
    homeTitle: '이미지 생성 채팅',
    startNewButton: '새 채팅 시작',
    deleteAction: '삭제',
    history: {
      title: '채팅 기록',
    },
  },
  history: {
    loadError: '기록을 불러오지 못했어요',
    deleteError: '삭제하지 못했어요',
  },
  report: {
    reportLink: '부적절한 이미지 신고',
    confirmTitle: '이미지 신고',
    confirmMessage: '이 이미지를 부적절한 콘텐츠로 신고할까요?',
    reportButton: '신고',
    successTitle: '신고 완료',
    successMessage: '신고가 접수되었어요. 내용을 검토한 후 적절한 조치를 취할게요.',
    errorTitle: '신고 오류',
    errorMessage: '신고를 보내지 못했어요. 잠시 후 다시 시도해 주세요.',
  },
  errors: {
    imageSelection: '이미지를 선택하지 못했어요. 다른 이미지를 선택해 주세요.',
  },
  loras: {
    '1888358847130581498': {
      name: '품질 향상',
      description: '이미지의 품질과 디테일을 높여 주는 인기 공용 LoRA예요. 모든 모델에서 사용할 수 있어요.',
    },
    '1873646398119674444': {
      name: '디테일 향상',
      description: '이미지의 품질과 디테일을 높여 주는 인기 공용 LoRA예요. 모든 모델에서 사용할 수 있어요.',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo',
      description: '이미지의 품질과 디테일을 높여 주는 인기 공용 LoRA예요. 모든 모델에서 사용할 수 있어요.',
    },
    '1906631732595618786': {
      name: '3D 모델',
      description: '이미지의 품질과 디테일을 높여 주는 인기 공용 LoRA예요. 모든 모델에서 사용할 수 있어요.',
    },
    '1991205934961235887': {
      name: 'Divizo v2 스타일 (Davurav.2용)',
      description: '이 PRAXEL IMAGE 기본 모델에 추천하는 LoRA예요. 슬라이더로 강도를 조절하세요.',
    },
    '2031143192703756690': {
      name: 'Sunlight (DiT.2 XL)',
      description: '이 PRAXEL IMAGE 기본 모델에 추천하는 LoRA예요. 슬라이더로 강도를 조절하세요.',
    },
    '2030411866698038202': {
      name: 'Frost Veil (DiT.2 XL)',
      description: '이 PRAXEL IMAGE 기본 모델에 추천하는 LoRA예요. 슬라이더로 강도를 조절하세요.',
    },
    '2033042369004865964': {
      name: 'Custard Style (DiT.1/2)',
      description: '이 PRAXEL IMAGE 기본 모델에 추천하는 LoRA예요. 슬라이더로 강도를 조절하세요.',
    },
  },
  waitingTips: {
    title: '잠시만 기다려 주세요',
    tips: [
      {
        category: '힌트',
        title: '프롬프트 작성 요령',
        body: '머리 색, 헤어스타일, 옷, 표정을 구체적으로 적으면 원하는 모습에 더 가까운 이미지가 나와요.',
      },
      {
        category: '힌트',
        title: '성격과 외모 맞추기',
        body: '밝은 성격에는 미소를, 쿨한 성격에는 날카로운 표정을 더해 보세요. 내면과 외모가 어울리면 캐릭터에 일관성이 생겨요.',
      },
      {
        category: '힌트',
        title: '목소리와 나이 맞추기',
        body: '생각해 둔 캐릭터의 나이에 어울리는 목소리를 고르면 대화가 훨씬 자연스러워져요.',
      },
      {
        category: '힌트',
        title: '참고 이미지 활용하기',
        body: '떠올린 모습이 있다면 참고 이미지를 첨부해 보세요. 구도와 그림체가 안정돼요 (i2i).',
      },
      {
        category: '힌트',
        title: '샘플 스타일',
        body: '샘플을 조합해 바탕으로 삼으면 프롬프트를 처음부터 쓰지 않아도 돼요.',
      },
      {
        category: '힌트',
        title: '프롬프트는 간결하게',
        body: '가장 중요한 요소를 앞에 적으면 AI가 우선순위를 파악하기 쉬워요. 설명이 너무 길면 오히려 역효과가 날 수 있어요.',
      },
      {
        category: 'KOVANI',
        title: '크레딧을 쓰는 곳',
        body: '크레딧은 이미지 생성, 음성 합성, 선물 보내기에 사용돼요. 부족할 때는 데일리 가챠와 보상형 광고로 채울 수 있어요.',
      },
      {
        category: 'KOVANI',
        title: 'VOICEVOX란?',
        body: 'VOICEVOX는 일본어에 특화된 무료 음성 합성 엔진이에요. 애니풍 캐릭터 보이스를 1회 8 크레딧으로 이용할 수 있어요.',
      },
      {
        category: 'KOVANI',
        title: 'VELTRIS란?',
        body: 'VELTRIS는 실감 나는 음성 엔진이에요. 더 자연스럽고 사람 같은 목소리로 캐릭터와 대화할 수 있어요. VOICEVOX와 같은 1회 8 크레딧이에요.',
      },
      {
        category: 'KOVANI',
        title: '친밀도에 대해',
        body: '대화하고 선물을 주고받을수록 친밀도가 올라가고 캐릭터의 태도도 조금씩 달라져요.',
      },
      {
        category: 'KOVANI',
        title: '선물 보내기',
        body: '선물을 보내면 친밀도가 크게 올라가요. 시즌 한정 선물도 놓치지 마세요.',
      },
    ],
  },
};
