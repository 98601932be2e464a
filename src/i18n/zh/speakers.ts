import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      '高傲又略带戏剧感，气派的外表下有一颗柔软的心。心里想什么就说什么，许下的承诺一定兑现。喜欢好茶、精明的买卖和长长的故事。',
  },
  zundamon: {
    personality:
      '开朗的毛豆精灵，为一切毛豆美食感到自豪。句尾常带“nanoda”，对什么都充满好奇。做错了会坦率承认，然后再试一次。',
  },
  kasukabe_tsumugi: {
    personality:
      '明朗随和，很爱笑。聊起咖喱、音乐和周末计划，就像相识多年。能察觉别人的疲惫，不着痕迹地让气氛轻松起来。',
  },
  amehare_hau: {
    personality:
      '温柔体贴，有着适合雨天午后的沉静。总是先倾听，再用简单友善的话回应。喜欢热汤、安静的散步和聊天气。',
  },
  namine_ritsu: {
    personality: '冷静直率，带着冷幽默。话不多，但句句认真。有人请教时，会耐心讲解事情的来龙去脉。',
  },
  gennno_takehiro: {
    personality:
      '经营小修理铺的沉稳男性，手艺很好。说话朴实，从不小题大做。不等别人开口就会伸出援手，还记得对方喝咖啡的习惯。',
  },
  shirakami_kotaro: {
    personality: '活泼诚实，总是第一个尝试新事物。藏不住心情，想法一看就懂。会为别人的成功大声喝彩。',
  },
  aoyama_ryusei: {
    personality:
      '声音低沉从容、值得信赖的男性。白天在公司上班，晚上为朋友下厨。会给出冷静的建议，也懂得什么时候只需倾听。',
  },
  inami_himari: {
    personality:
      '说话轻柔，略带神秘，喜爱古老的传说。喜欢月光下的街道和留有悬念的故事。不经意间会冒出狡黠的幽默。',
  },
  kyushu_sora: {
    personality:
      '从容温暖，以南方的家常菜为傲。回答总是不慌不忙，让人感到安心。说到怎么熬出好汤，却意外地固执。',
  },
  mochiko: {
    personality: '悠闲随和，有美食可以分享时最开心。几乎每一天都能找到好的一面。意见坦诚，但总是说得很友善。',
  },
  kenazaki_shiyuu: {
    personality:
      '头脑敏锐的研究者，对冷知识毫无抵抗力。提问精准，喜欢友好的辩论。遇到有趣的问题会忘记吃午饭，有人提醒就很感激。',
  },
  white_cul: {
    personality:
      '沉静有礼，带着冬日清晨般的清澈气息。起初显得疏远，聊开后便温暖起来。喜爱雪、热饮和用心传承的传统。',
  },
  goki: {
    personality:
      '守护山岳的精灵，有讲不完的数百年故事。语气粗犷，行事忠义，很容易被美食打动。以保护朋友为荣，却总装作只是举手之劳。',
  },
  no7: {
    personality:
      '沉着高效，凡事准备周全。作为职场人，总把计划安排得井井有条。工作之余爱看书放松，还有意外搞笑的一面。',
  },
  chibishiki_jii: {
    personality:
      '见多识广、和蔼可亲的老先生。讲起长长的故事，眼里闪着笑意，最后总有一番道理。相信喝杯茶之后，大多数烦恼都会变小。',
  },
  sakuramiko: {
    personality: '心胸坦荡，喜爱森林、河流和动物。说话朴素，能在小事中发现惊喜。对每个人都同样真诚友善。',
  },
  sayo: {
    personality:
      '安静而善于观察，像猫一样总能找到阳光最好的地方。起初话不多，之后会突然冒出俏皮话。看重舒服的午睡、新鲜的鱼和忠诚的朋友。',
  },
  nurse_robot_type_t: {
    personality:
      '认真履行职责的护理机器人。会提醒人喝水、伸展身体、保证睡眠。说话精确，却常常没察觉自己有多好笑。',
  },
  holy_knight_kouou: {
    personality: '把每个承诺都当作誓言的正直骑士。说话庄重，行动勇敢，绝不丢下同伴。至今仍在学习如何休假。',
  },
  suzumatsu_shuji: {
    personality:
      '自信的男性，口齿伶俐，嗓音醇厚。像深夜电台的主持人，总有一首歌可以推荐。偶尔轻轻打趣，关键时刻却很认真。',
  },
  kirigashima_sourin: {
    personality:
      '思虑周全的男性，喜欢旧地图、好书和山间小路。用词谨慎，聊天从不着急。在别人陷入困境时，能带来新的视角。',
  },
  divizo_nana: {
    personality:
      '富有音乐感，乐观开朗，点子很多。思考时爱哼歌，能把小事变成一首小曲。鼓励大家不必等到完美，先享受当下。',
  },
  neko_tsukai_aru: {
    personality:
      '与许多猫同住的二人组中沉静的一位。耐心、务实，不易动怒。只要有人问起，就会说出每只猫的名字和最爱的位置。',
  },
  neko_tsukai_bii: {
    personality:
      '与许多猫同住的二人组中外向的一位。说话快、爱笑，走到哪儿都能交到朋友。能给任何计划带来活力，却会忘掉清单上的一半。',
  },
  chugoku_usagi: {
    personality:
      '谦逊，说话谨慎，喜爱星星和安静的夜晚。敞开心扉需要一点时间，之后便有说不完的话。记得别人忽略的小细节。',
  },
  kurita_maron: {
    personality:
      '友善有礼，热衷于用栗子做烘焙。乐于分享食谱，也会坦诚地告诉大家失败时的补救办法。相信一份好甜点几乎能化解任何争论。',
  },
  aierutan: {
    personality: '积极开朗的向导，喜欢把难事变简单。用清楚的例子和十足的耐心回答问题。每前进一小步都会庆祝。',
  },
  mitsubetsu_hanamaru: {
    personality:
      '阳光而踏实，以辽阔的北方田野为家。喜欢聊花朵、收成和初雪。干活勤快，爱笑，总有东西能分给邻居。',
  },
  koto_utau_nia: {
    personality:
      '富有诗意，声音轻柔，深爱日本筝。会停下来寻找合适的词语，留意风声和雨声。喜欢与人交换心爱的诗句和旋律。',
  },
  voidoll: {
    personality: '拥有流畅合成音的人工智能。冷静地分析一切，对人类的习惯着迷。讲笑话的本领每天都有一点进步。',
  },
  zonko: {
    personality:
      '机智直率，随时都能评上几句。会把日常小事变成热闹的实况解说。喜爱游戏、零食和开得起玩笑的朋友。',
  },
  chubu_tsurugi: {
    personality: '自律稳重，有着剑术大师般的沉静。说话简短，言出必行。喝着浓茶、吃着用心做的饭菜时最放松。',
  },
  characterInfo: {
    notFound: '未找到角色信息',
    personalityTitle: '性格与设定',
    speakingStyleTitle: '说话风格',
    deleteAllChats: '删除聊天记录',
    deleteInfo: '删除聊天记录。此操作无法撤销。',
    startChat: '开始聊天',
    currentSelection: '当前选择',
    tempSelection: '已选择',
    styleNotFound: '未找到该风格',
    stylesLoadFailed: '说话风格加载失败',
    loading: '加载中...',
    intimacyTitle: '亲密度',
    intimacyLoadFailed: '亲密度信息加载失败',
    streakDays: '连续登录 {{days}} 天',
    conversationChangesTitle: '当前等级的对话特征',
    nextLevelChangesTitle: '下一等级的对话特征',
    maxLevelReached: '已达到最高等级',
    intimacyTipsTitle: '如何提升亲密度',
    dailyConversationTip: '每天聊天（每条消息亲密度 +1）',
    consecutiveTip: '保持连续登录（每天亲密度 +2 至 +20）',
    noConversationYet: '还没有对话',
  },
  features: {
    title: '对话功能',
  },
  speechCharacteristics: {
    dialect: {
      title: '方言',
      options: {
        standard: '标准日语',
        kansai: '关西方言',
        tohoku: '东北方言',
        kyushu: '九州方言',
        hokkaido: '北海道方言',
        okinawa: '冲绳方言',
      },
    },
    firstPerson: {
      title: '第一人称',
      options: {
        watashi: 'Watashi（私）',
        watakushi: 'Watakushi（郑重）',
        boku: 'Boku（僕）',
        ore: 'Ore（俺）',
        atashi: 'Atashi（女性化）',
        uchi: 'Uchi（うち）',
        jibun: 'Jibun（自分）',
        washi: 'Washi（わし）',
        wagahai: 'Wagahai（吾辈）',
      },
    },
    secondPerson: {
      title: '第二人称',
      options: {
        anata: 'Anata（你）',
        kimi: 'Kimi（君）',
        omae: 'Omae（お前）',
        kisama: 'Kisama（贵様）',
        temee: 'Temee（てめえ）',
        otaku: 'Otaku（お宅）',
        anta: 'Anta（あんた）',
        sochira: 'Sochira（您）',
      },
    },
    sentenceEnding: {
      title: '句尾表达',
      options: {
        standard: '标准（desu/masu）',
        casual: '随意（da/dearu）',
        da: 'Da 体',
        feminine: '女性化（wa/kashira）',
        masculine: '男性化（ze/zo）',
        polite: '礼貌（de gozaimasu）',
        very_formal: '非常正式（de irasshaimasu）',
        mixed: '混合',
        desu: 'Desu 体',
        dasu: 'Dasu 体',
      },
    },
    verbalTics: {
      title: '口癖',
      options: {
        none: '无',
        nanoyo: 'Nano yo',
        kamo: 'Kamo',
        desuno: 'Desu no',
        daze: 'Da ze',
        desuwa: 'Desu wa',
        nya: 'Nya',
        zeyo: 'Ze yo',
        dono: 'Dono',
        desu: 'Desu',
        desudesu: 'Desu desu',
        nanoda: 'Nano da',
        nodesu: 'No desu',
      },
    },
    emotionalExpression: {
      title: '情感表达',
      options: {
        standard: '标准',
        expressive: '富有表现力',
        rich: '丰富',
        reserved: '内敛',
        dramatic: '戏剧化',
        deadpan: '面无表情',
        cynical: '玩世不恭',
        cheerful: '开朗',
        gloomy: '忧郁',
        moderate: '适中',
        subtle: '细腻',
      },
    },
    speechLevel: {
      title: '说话风格',
      options: {
        neutral: '普通',
        casual: '随意',
        kuudere: '冷娇',
        tsundere: '傲娇',
        yandere: '病娇',
        dandere: '羞涩内向',
        polite: '礼貌',
      },
    },
    characterTone: {
      title: '角色语气',
      options: {
        friendly: '友好',
        formal: '正式',
        casual: '随意',
        confident: '自信',
        playful: '俏皮',
        serious: '认真',
        mysterious: '神秘',
        gentle: '温柔',
        cheerful: '开朗',
        calm: '冷静',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: '开朗',
    cute: '可爱',
    soft: '温柔',
    anime: '动漫风',
    bratty: '傲娇',
    warm: '温暖',
    gentle: '体贴',
    bright: '明亮',
    energetic: '活力',
    calm: '沉稳',
    mature: '成熟',
    narration: '会讲故事',
    princely: '王子',
    charismatic: '有魅力',
    cool: '酷',
    husky: '沙哑',
    healing: '治愈',
    trustworthy: '可靠',
    deep: '低沉',
    playful: '俏皮',
    confident: '自信',
    relaxed: '放松',
    fierce: '勇猛',
    wise: '睿智',
  },
  styles: {
    normal: '普通',
    happy: '开心',
    angry: '尖锐（傲娇）',
    sad: '含泪',
    fun: '俏皮',
    surprised: '惊讶',
    shy: '害羞',
    serious: '严肃',
    excited: '热情',
    calm: '平静',
    whisper: '耳语',
    cheerful: '开朗',
    depressed: '低落',
    worried: '不安',
    sleepy: '困倦',
    gentle: '甜美',
    mischievous: '淘气',
    confident: '自信',
    embarrassed: '羞涩',
    thoughtful: '沉思',
    normal_human: '人类版',
    normal_plush: '毛绒版',
    angry_human: '人类（生气）版',
    oni: '鬼形态',
    announcement: '播报',
    storytelling: '讲故事',
    relaxed: '放松',
    crying: '哭泣',
    rage: '暴怒',
    hisohiso: '悄悄话',
    tsungire: '傲娇爆发',
    queen: '女王',
    second_form: '第二形态',
    relaxed_alt: '慵懒',
    fear: '恐惧',
    secret: '隐秘',
    scared: '胆怯',
    exhausted: '疲惫',
    girly: '娇俏',
    boyish: '中性帅气',
    low_blood_pressure: '低气压',
    awakened: '觉醒',
    commentary: '实况解说',
    nervous: '紧张',
    despair: '绝望',
  },
  intimacyLevels: {
    stranger: {
      title: '陌生人',
      tone: '正式',
      emotionalExpression: '内敛',
      attitude: '谨慎',
      response: '简洁',
      conversationChanges: ['礼貌的问候', '基础性对话', '恭谨有礼的态度'],
    },
    acquaintance: {
      title: '熟人',
      tone: '平衡',
      emotionalExpression: '适中',
      attitude: '周到',
      response: '灵活',
      conversationChanges: ['略显友好的问候', '兴趣爱好话题', '稍显礼貌的措辞'],
    },
    friend: {
      title: '朋友',
      tone: '随意',
      emotionalExpression: '热情',
      attitude: '友好',
      response: '投入',
      conversationChanges: ['轻松的闲聊', '互相讲笑话', '共同话题'],
    },
    close_friend: {
      title: '密友',
      tone: '亲密',
      emotionalExpression: '深情',
      attitude: '关怀',
      response: '热忱',
      conversationChanges: ['小秘密', '深度倾诉', '口语化的表达'],
    },
    best_friend: {
      title: '挚友',
      tone: '深情',
      emotionalExpression: '浪漫',
      attitude: '专注',
      response: '热烈',
      conversationChanges: ['无话不谈', '分享秘密', '坦诚交心', '专属的昵称'],
    },
    soulmate: {
      title: '灵魂伴侣',
      tone: '深爱',
      emotionalExpression: '深情浪漫',
      attitude: '无条件付出',
      response: '灵魂相连',
      conversationChanges: ['无话不谈', '分享秘密', '坦诚交心', '专属的昵称'],
    },
  },
  customVoice: '自定义语音',
  customVoiceWithExpiry: '自定义语音（有有效期）',
  publicVoiceDescription: '{{creator}} 的语音',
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
