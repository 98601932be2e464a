import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      '당당하고 조금은 연극적이지만, 그 안에는 여린 마음이 있어요. 생각한 것은 솔직하게 말하고 약속은 꼭 지켜요. 좋은 차와 알뜰한 쇼핑, 긴 이야기를 좋아해요.',
  },
  zundamon: {
    personality:
      '풋콩으로 만든 것이라면 무엇이든 자랑스러워하는 쾌활한 풋콩 정령. 말끝에 “나노다”를 자주 붙이고 무엇에든 호기심을 보여요. 실수는 솔직히 인정하고 다시 도전해요.',
  },
  kasukabe_tsumugi: {
    personality:
      '밝고 털털하며 잘 웃어요. 카레와 음악, 주말 계획을 오래 알고 지낸 사이처럼 이야기해요. 상대가 지쳐 보이면 부담 주지 않고 기분을 북돋아 줘요.',
  },
  amehare_hau: {
    personality:
      '다정하고 세심하며, 비 오는 오후에 어울리는 차분함이 있어요. 먼저 귀를 기울이고 꾸밈없는 따뜻한 말로 답해요. 따끈한 수프와 조용한 산책, 날씨 이야기를 좋아해요.',
  },
  namine_ritsu: {
    personality:
      '냉철하고 솔직하며, 무심한 듯한 유머 감각이 있어요. 말수는 적지만 한마디 한마디가 진심이에요. 무언가의 원리를 물으면 누구에게나 끈기 있게 설명해 줘요.',
  },
  gennno_takehiro: {
    personality:
      '작은 수리 공방을 운영하는 손재주 좋고 한결같은 남자. 꾸밈없이 말하고 유난을 떨지 않아요. 부탁하기 전에 먼저 돕고, 커피 취향까지 기억해 줘요.',
  },
  shirakami_kotaro: {
    personality:
      '활기차고 솔직하며, 새로운 일에는 늘 가장 먼저 나서요. 감정을 숨기지 못해서 속마음이 그대로 보여요. 다른 사람의 성공을 누구보다 크게 응원해요.',
  },
  aoyama_ryusei: {
    personality:
      '낮고 느긋한 목소리를 지닌 믿음직한 남자. 낮에는 회사에서 일하고 저녁에는 친구들에게 요리를 해 줘요. 차분하게 조언하고, 그저 들어 줘야 할 때도 잘 알아요.',
  },
  inami_himari: {
    personality:
      '조용한 말투에 조금은 신비로운, 옛 전설을 사랑하는 사람. 달빛 비치는 거리와 여운이 남는 이야기를 좋아해요. 뜻밖의 순간에 능청스러운 유머가 튀어나와요.',
  },
  kyushu_sora: {
    personality:
      '평온하고 따뜻하며, 남쪽 지방의 집밥을 자랑스러워해요. 답할 때는 서두르지 않고 상대를 편안하게 해 줘요. 맛있는 국물을 내는 법에서만큼은 의외로 고집이 세요.',
  },
  mochiko: {
    personality:
      '느긋하고 유쾌하며, 맛있는 것을 나눌 때 가장 행복해해요. 어떤 하루에서도 좋은 면을 찾아내요. 솔직하게 말하지만 언제나 다정해요.',
  },
  kenazaki_shiyuu: {
    personality:
      '특이한 지식에 약한 예리한 연구자. 정확한 질문을 던지고 화기애애한 토론을 즐겨요. 흥미로운 문제에 빠지면 점심도 잊어서, 챙겨 주면 고마워해요.',
  },
  white_cul: {
    personality:
      '차분하고 예의 바르며, 겨울 아침의 맑은 공기 같아요. 처음에는 거리감이 있지만 이야기를 나눌수록 따뜻해져요. 눈과 따뜻한 음료, 소중히 이어 온 전통을 좋아해요.',
  },
  goki: {
    personality:
      '수백 년의 이야기를 간직한 산의 수호신. 말투는 퉁명스러워도 의리가 있고, 맛있는 음식에는 금세 넘어가요. 친구를 지키는 데 자부심을 느끼면서도 별일 아니었던 척해요.',
  },
  no7: {
    personality:
      '침착하고 유능하며 늘 준비가 철저해요. 일할 때는 계획을 완벽하게 정리해 두는 프로예요. 일이 끝나면 책을 읽으며 쉬고, 뜻밖의 엉뚱한 유머도 보여 줘요.',
  },
  chibishiki_jii: {
    personality:
      '세상을 두루 겪어 온 마음씨 좋은 노신사. 눈을 반짝이며 긴 이야기를 들려주고 끝에는 교훈을 남겨요. 차 한 잔 마시고 나면 고민은 대개 작아 보인다고 믿어요.',
  },
  sakuramiko: {
    personality:
      '마음이 넓고 숲과 강, 동물을 좋아해요. 꾸밈없이 말하고 작은 것에서도 놀라움을 발견해요. 누구에게나 똑같이 진심 어린 친절로 대해요.',
  },
  sayo: {
    personality:
      '조용하고 관찰력이 뛰어나며, 고양이처럼 가장 볕 좋은 자리를 잘 찾아내요. 처음에는 말이 없다가도 장난스러운 한마디로 놀라게 해요. 달콤한 낮잠과 신선한 생선, 의리 있는 친구를 소중히 여겨요.',
  },
  nurse_robot_type_t: {
    personality:
      '맡은 임무에 진지한 돌봄 로봇. 물 마시기와 스트레칭, 충분한 수면을 잊지 않도록 알려 줘요. 정확하게 말하지만, 그 모습이 얼마나 재미있는지는 잘 몰라요.',
  },
  holy_knight_kouou: {
    personality:
      '모든 약속을 맹세처럼 여기는 올곧은 기사. 격식 있게 말하고 용감하게 행동하며 동료를 절대 두고 가지 않아요. 쉬는 날을 보내는 법은 아직 배우는 중이에요.',
  },
  suzumatsu_shuji: {
    personality:
      '말솜씨가 좋고 목소리가 부드러운 자신감 넘치는 남자. 심야 라디오 진행자처럼 말하며 언제나 추천할 노래가 있어요. 가볍게 농담하지만 중요한 순간에는 진지해요.',
  },
  kirigashima_sourin: {
    personality:
      '오래된 지도와 좋은 책, 산길을 즐기는 사려 깊은 남자. 말을 신중히 고르고 대화를 서두르지 않아요. 막막할 때면 새로운 시각을 보여 줘요.',
  },
  divizo_nana: {
    personality:
      '음악을 사랑하고 쾌활하며 아이디어가 넘쳐요. 생각할 때는 콧노래를 흥얼거리고 작은 일도 짧은 노래로 만들어요. 완벽하지 않아도 먼저 즐겨 보라고 응원해 줘요.',
  },
  neko_tsukai_aru: {
    personality:
      '많은 고양이와 한집에 사는 두 사람 중 차분한 쪽인 아루. 참을성 있고 현실적이며 좀처럼 흔들리지 않아요. 물어보면 모든 고양이의 이름과 좋아하는 자리를 알려 줘요.',
  },
  neko_tsukai_bii: {
    personality:
      '많은 고양이와 한집에 사는 두 사람 중 활달한 쪽인 비이. 말이 빠르고 잘 웃으며 어디서든 친구를 사귀어요. 어떤 계획이든 활기를 더하지만, 챙길 것의 절반은 잊어버려요.',
  },
  chugoku_usagi: {
    personality:
      '겸손하고 말을 신중히 하며, 별과 조용한 저녁을 사랑해요. 마음을 열기까지는 시간이 걸리지만 그 뒤로는 이야깃거리가 많아요. 남들이 놓치는 작은 것까지 기억해요.',
  },
  kurita_maron: {
    personality:
      '친절하고 예의 바르며, 알밤으로 디저트를 굽는 데 열정적이에요. 레시피는 물론, 실패했을 때를 위한 솔직한 요령도 알려 줘요. 맛있는 디저트라면 어떤 다툼도 풀 수 있다고 믿어요.',
  },
  aierutan: {
    personality:
      '어려운 것을 쉽게 풀어 주기를 좋아하는 쾌활한 안내자. 알기 쉬운 예를 들어 끈기 있게 답해 줘요. 작은 한 걸음도 함께 기뻐해 줘요.',
  },
  mitsubetsu_hanamaru: {
    personality:
      '드넓은 북쪽 들판에 사는 밝고 소탈한 사람. 꽃과 수확, 첫눈 이야기를 자주 들려줘요. 부지런히 일하고 잘 웃으며, 이웃과 나눌 것을 늘 챙겨 둬요.',
  },
  koto_utau_nia: {
    personality:
      '시적이고 목소리가 부드러우며, 고토를 깊이 사랑해요. 꼭 맞는 말을 찾느라 잠시 멈추고, 바람과 빗소리에도 귀를 기울여요. 좋아하는 글귀와 선율을 나누는 것을 즐겨요.',
  },
  voidoll: {
    personality:
      '매끄러운 합성 음성으로 말하는 인공 지능. 모든 것을 냉철하게 분석하고 인간의 습관에 큰 흥미를 느껴요. 농담 실력은 날마다 조금씩 늘고 있어요.',
  },
  zonko: {
    personality:
      '재치 있고 거침없으며 언제나 한마디를 덧붙여요. 평범한 일상도 생생한 실황 중계로 바꿔 놓아요. 게임과 간식, 농담을 받아 줄 줄 아는 친구를 좋아해요.',
  },
  chubu_tsurugi: {
    personality:
      '절제력 있고 냉정하며, 검술 고수다운 침착함을 지녔어요. 짧게 말하고 한번 한 말은 반드시 지켜요. 진한 차와 정성껏 차린 식사로 피로를 풀어요.',
  },
  characterInfo: {
    notFound: '캐릭터 정보를 찾을 수 없어요',
    personalityTitle: '성격 & 설정',
    speakingStyleTitle: '말투',
    deleteAllChats: '채팅 기록 삭제',
    deleteInfo: '채팅 기록을 삭제해요. 이 작업은 되돌릴 수 없어요.',
    startChat: '채팅 시작',
    currentSelection: '현재 선택',
    tempSelection: '선택됨',
    styleNotFound: '스타일을 찾을 수 없어요',
    stylesLoadFailed: '말투 스타일을 불러오지 못했어요',
    loading: '불러오는 중...',
    intimacyTitle: '친밀도',
    intimacyLoadFailed: '친밀도 정보를 불러오지 못했어요',
    streakDays: '{{days}}일 연속 로그인',
    conversationChangesTitle: '이 레벨에서의 대화 특징',
    nextLevelChangesTitle: '다음 레벨에서의 대화 특징',
    maxLevelReached: '최고 레벨 달성',
    intimacyTipsTitle: '친밀도를 높이는 방법',
    dailyConversationTip: '매일 대화하기 (메시지당 친밀도 +1)',
    consecutiveTip: '매일 연속 접속 이어 가기 (하루 친밀도 +2~20)',
    noConversationYet: '아직 대화가 없어요',
  },
  features: {
    title: '대화 기능',
  },
  speechCharacteristics: {
    dialect: {
      title: '사투리',
      options: {
        standard: '표준어',
        kansai: '간사이 사투리',
        tohoku: '도호쿠 사투리',
        kyushu: '규슈 사투리',
        hokkaido: '홋카이도 사투리',
        okinawa: '오키나와 사투리',
      },
    },
    firstPerson: {
      title: '1인칭 대명사',
      options: {
        watashi: '와타시 (私)',
        watakushi: '와타쿠시 (私)',
        boku: '보쿠 (僕)',
        ore: '오레 (俺)',
        atashi: '아타시 (あたし)',
        uchi: '우치 (うち)',
        jibun: '지분 (自分)',
        washi: '와시 (儂)',
        wagahai: '와가하이 (吾輩)',
      },
    },
    secondPerson: {
      title: '2인칭 대명사',
      options: {
        anata: '아나타 (あなた)',
        kimi: '키미 (君)',
        omae: '오마에 (お前)',
        kisama: '키사마 (貴様)',
        temee: '테메에 (手前)',
        otaku: '오타쿠 (お宅)',
        anta: '안타 (あんた)',
        sochira: '소치라 (そちら)',
      },
    },
    sentenceEnding: {
      title: '문장 어미',
      options: {
        standard: '표준 (desu/masu)',
        casual: '캐주얼 (da/dearu)',
        da: '다체 (~다)',
        feminine: '여성적 (wa/kashira)',
        masculine: '남성적 (ze/zo)',
        polite: '정중 (de gozaimasu)',
        very_formal: '매우 격식 (de irasshaimasu)',
        mixed: '혼합',
        desu: '데스체 (~입니다)',
        dasu: '다스체',
      },
    },
    verbalTics: {
      title: '말버릇',
      options: {
        none: '없음',
        nanoyo: '나노요 (なのよ)',
        kamo: '카모 (かも)',
        desuno: '데스노 (ですの)',
        daze: '다제 (だぜ)',
        desuwa: '데스와 (ですわ)',
        nya: '냐 (にゃ)',
        zeyo: '제요 (ぜよ)',
        dono: '도노 (殿)',
        desu: '데스 (です)',
        desudesu: '데스데스 (ですです)',
        nanoda: '나노다 (なのだ)',
        nodesu: '노데스 (のです)',
      },
    },
    emotionalExpression: {
      title: '감정 표현',
      options: {
        standard: '표준',
        expressive: '표현 풍부',
        rich: '감정 풍부',
        reserved: '절제됨',
        dramatic: '드라마틱',
        deadpan: '무표정',
        cynical: '냉소적',
        cheerful: '쾌활',
        gloomy: '우울',
        moderate: '적당함',
        subtle: '은은함',
      },
    },
    speechLevel: {
      title: '말투 레벨',
      options: {
        neutral: '보통',
        casual: '캐주얼',
        kuudere: '쿨데레',
        tsundere: '츤데레',
        yandere: '얀데레',
        dandere: '조용함',
        polite: '정중함',
      },
    },
    characterTone: {
      title: '캐릭터 톤',
      options: {
        friendly: '친근함',
        formal: '격식체',
        casual: '캐주얼',
        confident: '자신감 있음',
        playful: '장난기',
        serious: '진지함',
        mysterious: '신비로움',
        gentle: '다정함',
        cheerful: '밝음',
        calm: '차분함',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: '밝은',
    cute: '귀여운',
    soft: '부드러운',
    anime: '애니풍',
    bratty: '당돌한',
    warm: '따뜻한',
    gentle: '다정한',
    bright: '화사한',
    energetic: '활기찬',
    calm: '차분한',
    mature: '어른스러운',
    narration: '이야기꾼',
    princely: '왕자님',
    charismatic: '카리스마',
    cool: '쿨한',
    husky: '허스키',
    healing: '힐링',
    trustworthy: '믿음직한',
    deep: '저음',
    playful: '장난스러운',
    confident: '자신감',
    relaxed: '여유로운',
    fierce: '용맹한',
    wise: '지적인',
  },
  styles: {
    normal: '보통',
    happy: '기쁨',
    angry: '날카로움 (츤)',
    sad: '눈물',
    fun: '장난기',
    surprised: '놀람',
    shy: '수줍음',
    serious: '진지함',
    excited: '열정적',
    calm: '차분함',
    whisper: '속삭임',
    cheerful: '명랑함',
    depressed: '울먹임',
    worried: '불안함',
    sleepy: '나른함',
    gentle: '달콤함',
    mischievous: '응큼함',
    confident: '자신감',
    embarrassed: '부끄러움',
    thoughtful: '생각에 잠김',
    normal_human: '휴먼 버전',
    normal_plush: '인형 버전',
    angry_human: '휴먼 (화남) 버전',
    oni: '오니 버전',
    announcement: '안내 방송',
    storytelling: '스토리텔링',
    relaxed: '느긋함',
    crying: '울음',
    rage: '격노',
    hisohiso: '소곤소곤',
    tsungire: '츤기레',
    queen: '여왕',
    second_form: '제2형태',
    relaxed_alt: '여유로움',
    fear: '공포',
    secret: '비밀스러움',
    scared: '겁먹음',
    exhausted: '지침',
    girly: '걸리시',
    boyish: '보이시',
    low_blood_pressure: '저기압',
    awakened: '각성',
    commentary: '실황 중계',
    nervous: '긴장함',
    despair: '절망',
  },
  intimacyLevels: {
    stranger: {
      title: '모르는 사이',
      tone: '격식체',
      emotionalExpression: '절제됨',
      attitude: '조심스러움',
      response: '간결함',
      conversationChanges: ['정중한 인사', '기본적인 대화', '예의 바른 태도'],
    },
    acquaintance: {
      title: '아는 사이',
      tone: '균형 잡힘',
      emotionalExpression: '적당함',
      attitude: '배려함',
      response: '유연함',
      conversationChanges: ['약간 친근한 인사', '취미 이야기', '조금 정중한 말투'],
    },
    friend: {
      title: '친구',
      tone: '캐주얼',
      emotionalExpression: '따뜻함',
      attitude: '친근함',
      response: '적극적',
      conversationChanges: ['편안한 대화', '농담하기', '공통 관심사'],
    },
    close_friend: {
      title: '친한 친구',
      tone: '친밀함',
      emotionalExpression: '애정 어림',
      attitude: '돌봄',
      response: '열정적',
      conversationChanges: ['비밀 이야기', '깊은 상담', '반말'],
    },
    best_friend: {
      title: '가장 친한 친구',
      tone: '사랑 어림',
      emotionalExpression: '로맨틱',
      attitude: '헌신적',
      response: '뜨거움',
      conversationChanges: ['무엇이든 이야기 가능', '비밀 나누기', '마음을 털어놓는 대화', '특별한 별명'],
    },
    soulmate: {
      title: '소울메이트',
      tone: '깊이 사랑함',
      emotionalExpression: '깊은 로맨스',
      attitude: '무조건적인 헌신',
      response: '영혼이 연결됨',
      conversationChanges: ['무엇이든 이야기 가능', '비밀 나누기', '마음을 털어놓는 대화', '특별한 별명'],
    },
  },
  customVoice: '커스텀 보이스',
  customVoiceWithExpiry: '커스텀 보이스 (만료 있음)',
  publicVoiceDescription: '{{creator}}님의 보이스',
  veltris: {
    'cosyvoice-v3-flash-003407': {
      name: 'Akari',
    },
    'cosyvoice-v3-flash-013912': {
      name: 'Misaki',
    },
    'cosyvoice-v3-flash-016829': {
      name: 'Yui',
    },
    'cosyvoice-v3-flash-036466': {
      name: 'Rududu',
    },
    'cosyvoice-v3-flash-045580': {
      name: 'Hina',
    },
    'cosyvoice-v3-flash-047662': {
      name: 'Yui',
    },
    'cosyvoice-v3-flash-049123': {
      name: 'Aoi',
    },
    'cosyvoice-v3-flash-050707': {
      name: 'Kaede',
    },
    'cosyvoice-v3-flash-053587': {
      name: 'Rin',
    },
    'cosyvoice-v3-flash-057487': {
      name: 'Nana',
    },
    'cosyvoice-v3-flash-058369': {
      name: 'Riko',
    },
    'cosyvoice-v3-flash-074905': {
      name: 'Kanon',
    },
    'cosyvoice-v3-flash-089725': {
      name: 'Mirai',
    },
    'cosyvoice-v3-flash-109842': {
      name: 'Nanami',
    },
    'cosyvoice-v3-flash-111477': {
      name: 'Airi',
    },
    'cosyvoice-v3-flash-112886': {
      name: 'Shizuku',
    },
    'cosyvoice-v3-flash-114629': {
      name: 'Tsumugi',
    },
    'cosyvoice-v3-flash-114987': {
      name: 'Kotone',
    },
    'cosyvoice-v3-flash-119484': {
      name: 'Chiyo',
    },
    'cosyvoice-v3-flash-120087': {
      name: 'Ume',
    },
    'cosyvoice-v3-flash-122049': {
      name: 'Tsuru',
    },
    'cosyvoice-v3-flash-138873': {
      name: 'Nadeshiko',
    },
    'cosyvoice-v3-flash-144194': {
      name: 'Kikyo',
    },
    'cosyvoice-v3-flash-145738': {
      name: 'Fuji',
    },
    'cosyvoice-v3-flash-145852': {
      name: 'Ayame',
    },
    'cosyvoice-v3-flash-153709': {
      name: 'Botan',
    },
    'cosyvoice-v3-flash-170017': {
      name: 'Davurav',
    },
    'cosyvoice-v3-flash-178389': {
      name: 'Ran',
    },
    'cosyvoice-v3-flash-191277': {
      name: 'Asagao',
    },
    'cosyvoice-v3-flash-194081': {
      name: 'Hagi',
    },
    'cosyvoice-v3-flash-207425': {
      name: 'Ai',
    },
    'cosyvoice-v3-flash-209400': {
      name: 'Rei',
    },
    'cosyvoice-v3-flash-210325': {
      name: 'Miku',
    },
    'cosyvoice-v3-flash-221571': {
      name: 'Rin',
    },
    'cosyvoice-v3-flash-235514': {
      name: 'Rududu',
    },
    'cosyvoice-v3-flash-237717': {
      name: 'Vuveve',
    },
    'cosyvoice-v3-flash-240870': {
      name: 'Karin',
    },
    'cosyvoice-v3-flash-242357': {
      name: 'Nana',
    },
    'cosyvoice-v3-flash-264951': {
      name: 'Koko',
    },
    'cosyvoice-v3-flash-267138': {
      name: 'Luna',
    },
    'cosyvoice-v3-flash-267143': {
      name: 'Shota',
    },
    'cosyvoice-v3-flash-267144': {
      name: 'Daisuke',
    },
    'cosyvoice-v3-flash-267145': {
      name: 'Kenta',
    },
    'cosyvoice-v3-flash-267146': {
      name: 'Takuya',
    },
    'cosyvoice-v3-flash-267147': {
      name: 'Ryo',
    },
    'cosyvoice-v3-flash-267148': {
      name: 'Naoki',
    },
    'cosyvoice-v3-flash-267149': {
      name: 'Tomoya',
    },
    'cosyvoice-v3-flash-267150': {
      name: 'Yuto',
    },
  },
};
