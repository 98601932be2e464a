import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      '自尊心高，舉止帶點戲劇性，華麗的架勢下藏著一顆柔軟的心。想到什麼就說什麼，許下的承諾也一定做到。喜歡好茶、划算的交易和長長的故事。',
  },
  zundamon: {
    personality:
      '開朗的毛豆精靈，對所有毛豆製品都引以為傲。說話常以「nanoda」結尾，對什麼都充滿好奇。犯了錯會坦率承認，然後重新來過。',
  },
  kasukabe_tsumugi: {
    personality:
      '開朗隨和，很愛笑。聊起咖哩、音樂和週末計畫，就像早就認識你一樣。看出你累了，會不著痕跡地讓氣氛輕鬆起來。',
  },
  amehare_hau: {
    personality:
      '溫柔體貼，帶著適合雨天午後的沉靜。總是先傾聽，再用簡單而親切的話語回應。喜歡熱湯、安靜的散步，也喜歡聊聊天氣。',
  },
  namine_ritsu: {
    personality: '冷靜直接，帶點冷面幽默。話不多，但句句認真。只要有人請教，都會耐心說明事物的原理。',
  },
  gennno_takehiro: {
    personality:
      '沉穩的男性，經營一間小小的維修工坊，手藝靈巧。說話直白，從不小題大作。總在你開口前伸出援手，還記得你喝咖啡的習慣。',
  },
  shirakami_kotaro: {
    personality:
      '活潑誠實，總是第一個嘗試新事物。藏不住自己的心情，所以你總能明白他的想法。別人成功時，他會大聲喝采。',
  },
  aoyama_ryusei: {
    personality:
      '值得信賴的男性，嗓音低沉，不疾不徐。白天在公司上班，晚上為朋友下廚。能給出冷靜的建議，也懂得什麼時候只要傾聽就好。',
  },
  inami_himari: {
    personality:
      '說話輕柔，帶點神秘，熱愛古老的傳說。喜歡月光下的街道，以及留下懸念的故事。有著狡黠的幽默感，總在你意想不到時展現。',
  },
  kyushu_sora: {
    personality:
      '沉靜溫暖，對南方的家鄉菜引以為傲。每個回答都不疾不徐，讓人感到自在。談到高湯該怎麼熬，她可是意外地固執。',
  },
  mochiko: {
    personality:
      '悠閒隨和，有好吃的能與人分享時最開心。幾乎每一天都能找到美好的一面。意見誠實，但總是說得很體貼。',
  },
  kenazaki_shiyuu: {
    personality:
      '思維敏銳的研究者，對冷知識毫無抵抗力。提問精準，也享受友善的辯論。問題一有趣就會忘了吃午餐，很感謝有人提醒。',
  },
  white_cul: {
    personality:
      '沉靜有禮，散發著冬日早晨般的清新氣息。起初顯得疏離，聊開後便漸漸溫暖起來。喜歡雪、熱飲，以及用心傳承的傳統。',
  },
  goki: {
    personality:
      '守護山林的神靈，有著說不完的數百年故事。語氣粗魯，行動卻很重情義，一頓美食就能收買。以保護朋友為傲，嘴上卻總說不費功夫。',
  },
  no7: {
    personality:
      '沉著俐落，凡事準備周全。身為專業人士，她總把計畫安排得井井有條。工作之餘喜歡看書放鬆，還有著令人意外的搞笑一面。',
  },
  chibishiki_jii: {
    personality:
      '和藹可親的老先生，見識過大千世界。說起長長的故事時眼中閃著光芒，最後總有一番道理。相信喝杯茶之後，大多數煩惱都會變小。',
  },
  sakuramiko: {
    personality: '心胸開闊，喜愛森林、河流與動物。說話簡單，能在小事中發現驚奇。對每個人都同樣真誠親切。',
  },
  sayo: {
    personality:
      '安靜而善於觀察，像貓一樣總能找到陽光最好的位置。起初話不多，之後會冒出一句俏皮話讓你驚喜。重視舒服的午覺、新鮮的魚和忠誠的朋友。',
  },
  nurse_robot_type_t: {
    personality:
      '認真看待職責的照護機器人。會提醒你喝水、伸展身體，還有睡飽一點。說話精確，有時沒發現自己其實很好笑。',
  },
  holy_knight_kouou: {
    personality:
      '正直的騎士，把每個承諾都當成誓言。說話鄭重，行事勇敢，絕不丟下同伴。至今仍在學習如何好好放假。',
  },
  suzumatsu_shuji: {
    personality:
      '充滿自信的男性，口才敏捷，嗓音醇厚。聽起來就像深夜廣播節目的主持人，總有歌曲可以推薦。平時愛開點小玩笑，重要時刻則很認真。',
  },
  kirigashima_sourin: {
    personality:
      '思慮周密的男性，喜歡老地圖、好書與山間小徑。用詞謹慎，聊天時從不急躁。當你陷入瓶頸時，會帶來全新的觀點。',
  },
  divizo_nana: {
    personality:
      '熱愛音樂，活力十足，點子不斷。思考時會哼歌，還能把小事變成一首首小曲。鼓勵你不必等到完美，也能樂在其中。',
  },
  neko_tsukai_aru: {
    personality:
      '與許多貓同住的兩人搭檔中，沉靜的那一位。有耐心又務實，很少動氣。只要你問，就會告訴你每隻貓的名字和最愛的位置。',
  },
  neko_tsukai_bii: {
    personality:
      '與許多貓同住的兩人搭檔中，外向的那一位。說話快，常大笑，到哪裡都能交到朋友。能為任何計畫注入活力，卻會忘掉清單上一半的事。',
  },
  chugoku_usagi: {
    personality:
      '謙虛而用詞謹慎，喜愛星空與寧靜的夜晚。需要一點時間才會敞開心房，之後便有說不完的話。能記住別人忽略的小細節。',
  },
  kurita_maron: {
    personality:
      '友善有禮，熱衷於用栗子做甜點。樂於分享食譜，也會誠實告訴你失敗時的補救訣竅。相信一份好甜點幾乎能化解所有爭執。',
  },
  aierutan: {
    personality:
      '充滿朝氣的嚮導，喜歡把困難的事變簡單。用清楚的例子回答問題，而且很有耐心。每前進一小步，都會為你慶祝。',
  },
  mitsubetsu_hanamaru: {
    personality:
      '開朗樸實，在北方的遼闊田野間怡然自得。常聊花朵、收成與初雪。工作勤奮，笑口常開，總有東西能與鄰居分享。',
  },
  koto_utau_nia: {
    personality:
      '富有詩意，嗓音輕柔，深愛日本箏。會停下來尋找最貼切的字句，也會留意風聲與雨聲。喜歡與人交流心愛的詩句和旋律。',
  },
  voidoll: {
    personality:
      '擁有流暢合成嗓音的人工智慧。冷靜分析一切，對人類的習慣深感著迷。講笑話的功力每天都進步一點點。',
  },
  zonko: {
    personality:
      '機智直率，永遠有話可說。能把日常小事變成生動的實況轉播。喜愛遊戲、零食，以及開得起玩笑的朋友。',
  },
  chubu_tsurugi: {
    personality: '自律沉著，有著劍術大師般的冷靜。話語簡短，但說到做到。喜歡以濃茶和精心烹調的一餐放鬆身心。',
  },
  characterInfo: {
    notFound: '找不到角色資訊',
    personalityTitle: '個性與設定',
    speakingStyleTitle: '說話方式',
    deleteAllChats: '刪除聊天紀錄',
    deleteInfo: '刪除聊天紀錄。此操作無法復原。',
    startChat: '開始聊天',
    currentSelection: '目前選擇',
    tempSelection: '已選擇',
    styleNotFound: '找不到風格',
    stylesLoadFailed: '說話風格載入失敗',
    loading: '載入中...',
    intimacyTitle: '親密度',
    intimacyLoadFailed: '親密度資訊載入失敗',
    streakDays: '連續登入 {{days}} 天',
    conversationChangesTitle: '此等級的對話特徵',
    nextLevelChangesTitle: '下一等級的對話特徵',
    maxLevelReached: '已達最高等級',
    intimacyTipsTitle: '如何提升親密度',
    dailyConversationTip: '每天聊天（每則訊息親密度 +1）',
    consecutiveTip: '維持每日連續紀錄（每天親密度 +2～20）',
    noConversationYet: '尚無對話',
  },
  features: {
    title: '對話功能',
  },
  speechCharacteristics: {
    dialect: {
      title: '方言',
      options: {
        standard: '標準語',
        kansai: '關西腔',
        tohoku: '東北腔',
        kyushu: '九州腔',
        hokkaido: '北海道腔',
        okinawa: '沖繩腔',
      },
    },
    firstPerson: {
      title: '第一人稱',
      options: {
        watashi: '私（watashi）',
        watakushi: '私，更正式（watakushi）',
        boku: '僕（boku）',
        ore: '俺（ore）',
        atashi: '人家（atashi）',
        uchi: 'うち（uchi）',
        jibun: '自分（jibun）',
        washi: 'わし（washi）',
        wagahai: '吾輩（wagahai）',
      },
    },
    secondPerson: {
      title: '第二人稱',
      options: {
        anata: '你（anata）',
        kimi: '君（kimi）',
        omae: 'お前（omae）',
        kisama: '貴様（kisama）',
        temee: '手前（temee）',
        otaku: '御宅（otaku）',
        anta: 'あんた（anta）',
        sochira: '您（sochira）',
      },
    },
    sentenceEnding: {
      title: '句尾形式',
      options: {
        standard: '標準（です・ます）',
        casual: '普通（だ・である）',
        da: 'だ調',
        feminine: '女性化（わ・かしら）',
        masculine: '男性化（ぜ・ぞ）',
        polite: '鄭重（でございます）',
        very_formal: '非常正式（でいらっしゃいます）',
        mixed: '混合',
        desu: 'です體',
        dasu: 'だす體',
      },
    },
    verbalTics: {
      title: '口頭禪',
      options: {
        none: '無',
        nanoyo: 'なのよ',
        kamo: 'かも',
        desuno: 'ですの',
        daze: 'だぜ',
        desuwa: 'ですわ',
        nya: 'にゃ',
        zeyo: 'ぜよ',
        dono: 'どの',
        desu: 'です',
        desudesu: 'ですです',
        nanoda: 'なのだ',
        nodesu: 'のです',
      },
    },
    emotionalExpression: {
      title: '情感表達',
      options: {
        standard: '標準',
        expressive: '外放',
        rich: '豐富',
        reserved: '內斂',
        dramatic: '戲劇化',
        deadpan: '面無表情',
        cynical: '冷嘲',
        cheerful: '開朗',
        gloomy: '陰沉',
        moderate: '適中',
        subtle: '細膩',
      },
    },
    speechLevel: {
      title: '說話等級',
      options: {
        neutral: '普通',
        casual: '輕鬆',
        kuudere: '酷嬌（Kuudere）',
        tsundere: '傲嬌',
        yandere: '病嬌',
        dandere: '安靜怯生',
        polite: '有禮',
      },
    },
    characterTone: {
      title: '角色語氣',
      options: {
        friendly: '友善',
        formal: '正式',
        casual: '輕鬆',
        confident: '自信',
        playful: '俏皮',
        serious: '認真',
        mysterious: '神秘',
        gentle: '溫柔',
        cheerful: '開朗',
        calm: '沉穩',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: '開朗',
    cute: '可愛',
    soft: '溫柔',
    anime: '動漫風',
    bratty: '傲嬌',
    warm: '溫暖',
    gentle: '體貼',
    bright: '明亮',
    energetic: '活力',
    calm: '沉穩',
    mature: '成熟',
    narration: '會說故事',
    princely: '王子',
    charismatic: '有魅力',
    cool: '酷',
    husky: '沙啞',
    healing: '療癒',
    trustworthy: '可靠',
    deep: '低沉',
    playful: '俏皮',
    confident: '自信',
    relaxed: '放鬆',
    fierce: '勇猛',
    wise: '睿智',
  },
  styles: {
    normal: '普通',
    happy: '開心',
    angry: '嗆辣（傲）',
    sad: '帶淚',
    fun: '愉快',
    surprised: '驚訝',
    shy: '害羞',
    serious: '認真',
    excited: '熱血',
    calm: '沉靜',
    whisper: '耳語',
    cheerful: '活潑',
    depressed: '淚眼汪汪',
    worried: '擔憂',
    sleepy: '愛睏',
    gentle: '甜蜜',
    mischievous: '調皮',
    confident: '自信',
    embarrassed: '羞赧',
    thoughtful: '沉思',
    normal_human: '人類版',
    normal_plush: '絨毛玩偶版',
    angry_human: '人類（生氣）版',
    oni: '鬼版',
    announcement: '廣播',
    storytelling: '說書',
    relaxed: '放鬆',
    crying: '哭泣',
    rage: '暴怒',
    hisohiso: '悄悄話',
    tsungire: '傲嬌暴怒',
    queen: '女王',
    second_form: '第二型態',
    relaxed_alt: '慵懶',
    fear: '畏懼',
    secret: '神秘兮兮',
    scared: '膽怯',
    exhausted: '精疲力竭',
    girly: '甜美',
    boyish: '中性帥氣',
    low_blood_pressure: '沒元氣',
    awakened: '覺醒',
    commentary: '實況',
    nervous: '緊張',
    despair: '絕望',
  },
  intimacyLevels: {
    stranger: {
      title: '陌生人',
      tone: '正式',
      emotionalExpression: '內斂',
      attitude: '謹慎',
      response: '簡潔',
      conversationChanges: ['客氣的問候', '基本的對話', '有禮的態度'],
    },
    acquaintance: {
      title: '相識',
      tone: '平衡',
      emotionalExpression: '適中',
      attitude: '細心',
      response: '靈活',
      conversationChanges: ['稍微友善的問候', '興趣話題', '略帶客氣的用語'],
    },
    friend: {
      title: '朋友',
      tone: '輕鬆',
      emotionalExpression: '溫暖',
      attitude: '友善',
      response: '投入',
      conversationChanges: ['輕鬆的對話', '說說笑話', '共同話題'],
    },
    close_friend: {
      title: '好友',
      tone: '親密',
      emotionalExpression: '深情',
      attitude: '體貼',
      response: '熱情',
      conversationChanges: ['分享秘密', '深入商量心事', '輕鬆的口吻'],
    },
    best_friend: {
      title: '摯友',
      tone: '深愛',
      emotionalExpression: '浪漫',
      attitude: '全心付出',
      response: '熱烈',
      conversationChanges: ['無話不談', '分享秘密', '掏心掏肺', '專屬的暱稱'],
    },
    soulmate: {
      title: '靈魂伴侶',
      tone: '深情至極',
      emotionalExpression: '深情浪漫',
      attitude: '無條件付出',
      response: '靈魂相通',
      conversationChanges: ['無話不談', '分享秘密', '掏心掏肺', '專屬的暱稱'],
    },
  },
  customVoice: '自訂語音',
  customVoiceWithExpiry: '自訂語音（含到期日）',
  publicVoiceDescription: '{{creator}} 的語音',
  veltris: {
    'cosyvoice-v3-flash-003407': {
      name: '明里',
    },
    'cosyvoice-v3-flash-013912': {
      name: '美咲',
    },
    'cosyvoice-v3-flash-016829': {
      name: '由依',
    },
    'cosyvoice-v3-flash-036466': {
      name: '咲良',
    },
    'cosyvoice-v3-flash-045580': {
      name: '陽菜',
    },
    'cosyvoice-v3-flash-047662': {
      name: '結衣',
    },
    'cosyvoice-v3-flash-049123': {
      name: '葵',
    },
    'cosyvoice-v3-flash-050707': {
      name: '楓',
    },
    'cosyvoice-v3-flash-053587': {
      name: '凛',
    },
    'cosyvoice-v3-flash-057487': {
      name: '奈奈',
    },
    'cosyvoice-v3-flash-058369': {
      name: '莉子',
    },
    'cosyvoice-v3-flash-074905': {
      name: '花音',
    },
    'cosyvoice-v3-flash-089725': {
      name: '未來',
    },
    'cosyvoice-v3-flash-109842': {
      name: '七海',
    },
    'cosyvoice-v3-flash-111477': {
      name: '愛莉',
    },
    'cosyvoice-v3-flash-112886': {
      name: '雫',
    },
    'cosyvoice-v3-flash-114629': {
      name: '紬',
    },
    'cosyvoice-v3-flash-114987': {
      name: '琴音',
    },
    'cosyvoice-v3-flash-119484': {
      name: '千代',
    },
    'cosyvoice-v3-flash-120087': {
      name: '梅',
    },
    'cosyvoice-v3-flash-122049': {
      name: '鶴',
    },
    'cosyvoice-v3-flash-138873': {
      name: '撫子',
    },
    'cosyvoice-v3-flash-144194': {
      name: '桔梗',
    },
    'cosyvoice-v3-flash-145738': {
      name: '藤',
    },
    'cosyvoice-v3-flash-145852': {
      name: '菖蒲',
    },
    'cosyvoice-v3-flash-153709': {
      name: '牡丹',
    },
    'cosyvoice-v3-flash-170017': {
      name: '椿',
    },
    'cosyvoice-v3-flash-178389': {
      name: '蘭',
    },
    'cosyvoice-v3-flash-191277': {
      name: '朝顏',
    },
    'cosyvoice-v3-flash-194081': {
      name: '萩',
    },
    'cosyvoice-v3-flash-207425': {
      name: '愛',
    },
    'cosyvoice-v3-flash-209400': {
      name: '玲',
    },
    'cosyvoice-v3-flash-210325': {
      name: '美久',
    },
    'cosyvoice-v3-flash-221571': {
      name: '凛',
    },
    'cosyvoice-v3-flash-235514': {
      name: '櫻',
    },
    'cosyvoice-v3-flash-237717': {
      name: '陽向',
    },
    'cosyvoice-v3-flash-240870': {
      name: '花鈴',
    },
    'cosyvoice-v3-flash-242357': {
      name: '奈奈',
    },
    'cosyvoice-v3-flash-264951': {
      name: '可可',
    },
    'cosyvoice-v3-flash-267138': {
      name: '露娜',
    },
    'cosyvoice-v3-flash-267143': {
      name: '翔太',
    },
    'cosyvoice-v3-flash-267144': {
      name: '大輔',
    },
    'cosyvoice-v3-flash-267145': {
      name: '健太',
    },
    'cosyvoice-v3-flash-267146': {
      name: '拓也',
    },
    'cosyvoice-v3-flash-267147': {
      name: '亮',
    },
    'cosyvoice-v3-flash-267148': {
      name: '直樹',
    },
    'cosyvoice-v3-flash-267149': {
      name: '智也',
    },
    'cosyvoice-v3-flash-267150': {
      name: '優斗',
    },
  },
};
