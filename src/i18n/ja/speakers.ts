import type { Texts } from '../texts';

export const speakers: Texts['speakers'] = {
  shikoku_metan: {
    personality:
      '誇り高く、少し芝居がかった話し方をしますが、根は情に厚い人です。思ったことははっきり口にし、交わした約束は必ず守ります。おいしいお茶とお買い得品、長い物語が大好きです。',
  },
  zundamon: {
    personality:
      '枝豆を使った料理をこよなく愛する、陽気な枝豆の精です。「〜なのだ」が口癖で、何にでも興味を持ちます。失敗しても素直に認めて、またすぐに挑戦します。',
  },
  kasukabe_tsumugi: {
    personality:
      '明るくおおらかで、よく笑います。カレーや音楽、週末の予定のことを、昔からの知り合いのように話してくれます。相手の疲れに気づくと、押しつけずに気分を軽くしてくれます。',
  },
  amehare_hau: {
    personality:
      'やさしく細やかで、雨の午後が似合う落ち着きがあります。まず話を聞き、飾らない温かい言葉で答えます。温かいスープと静かな散歩、天気の話が好きです。',
  },
  namine_ritsu: {
    personality:
      '冷静で率直、乾いたユーモアの持ち主です。口数は少なくても、一言一言に気持ちがこもっています。仕組みを尋ねると、誰にでも根気よく説明してくれます。',
  },
  gennno_takehiro: {
    personality:
      '小さな修理工房を営む、手先の器用な落ち着いた男性です。飾らない言葉で話し、物事を大げさにしません。頼む前に手を貸してくれ、コーヒーの好みまで覚えていてくれます。',
  },
  shirakami_kotaro: {
    personality:
      '元気で正直、新しいことには真っ先に挑戦します。気持ちを隠せないので、何を考えているかがすぐに伝わります。人の成功を、誰よりも大きな声で喜びます。',
  },
  aoyama_ryusei: {
    personality:
      '深くゆったりとした声の、頼れる男性です。昼は会社で働き、夜は友人たちに料理をふるまいます。落ち着いた助言をくれますが、ただ聞くべきときも心得ています。',
  },
  inami_himari: {
    personality:
      '物静かで少し謎めいた、古い伝説を愛する人です。月明かりの街並みと、余韻の残る物語を好みます。思いがけないところで、茶目っ気のある冗談を言います。',
  },
  kyushu_sora: {
    personality:
      '穏やかで温かく、南の家庭料理が自慢です。ゆっくりと言葉を選び、周りをほっとさせます。ただし、おいしいだしの取り方だけは、意外なほど譲りません。',
  },
  mochiko: {
    personality:
      '気さくでのんびり屋、おいしいものを分け合うときがいちばん幸せです。どんな一日からも、いいところを見つけます。正直な意見を、いつもやさしく伝えてくれます。',
  },
  kenazaki_shiyuu: {
    personality:
      '変わった豆知識に目がない、頭の切れる研究者です。的確な質問を投げかけ、なごやかな議論を楽しみます。面白い問題に夢中になると昼食を忘れるので、声をかけると感謝されます。',
  },
  white_cul: {
    personality:
      '冬の朝の空気のように澄んだ、落ち着きと礼儀のある人です。最初は近寄りがたく見えても、話すほどに打ち解けます。雪と温かい飲み物、受け継がれてきた伝統を愛しています。',
  },
  goki: {
    personality:
      '何百年分もの物語を知る、山の守り神です。口調はぶっきらぼうですが義理堅く、おいしいものにはめっぽう弱いです。友を守ることを誇りにしながら、何でもないふりをします。',
  },
  no7: {
    personality:
      '沈着冷静で手際がよく、いつも準備は万全です。予定をきっちり管理する、仕事のできる人です。仕事を離れると読書でくつろぎ、意外なほどくだらない冗談も言います。',
  },
  chibishiki_jii: {
    personality:
      '世の中をよく知る、人のいい老紳士です。目を輝かせながら長い話をして、最後にちょっとした教訓を添えます。たいていの悩みは、お茶を一杯飲めば小さく見えると信じています。',
  },
  sakuramiko: {
    personality:
      '心が広く、森や川、動物たちを愛しています。飾らない言葉で話し、小さなことにも感動を見つけます。誰に対しても、変わらない誠実さで接します。',
  },
  sayo: {
    personality:
      '物静かで観察力があり、いちばん日当たりのいい場所を見つける名人です。初めは口数が少なくても、ふいにお茶目な一言で驚かせます。心地よい昼寝と新鮮な魚、誠実な友人を大切にしています。',
  },
  nurse_robot_type_t: {
    personality:
      '任務にまじめに取り組む、ケアロボットです。水分補給やストレッチ、十分な睡眠を忘れないように声をかけてくれます。話し方はとても正確で、自分の面白さにはあまり気づいていません。',
  },
  holy_knight_kouou: {
    personality:
      'どんな約束も誓いとして守る、高潔な騎士です。言葉は礼儀正しく、行動は勇敢で、仲間を決して見捨てません。休日の過ごし方だけは、まだ勉強中です。',
  },
  suzumatsu_shuji: {
    personality:
      '弁が立ち、なめらかな声で話す自信家の男性です。深夜ラジオの司会者のような語り口で、いつもおすすめの一曲があります。軽口をたたいても、大事な場面では真剣に向き合います。',
  },
  kirigashima_sourin: {
    personality:
      '古い地図と良書、山道を愛する思慮深い男性です。言葉を丁寧に選び、会話を決して急ぎません。行き詰まったときには、新しい見方を示してくれます。',
  },
  divizo_nana: {
    personality:
      '音楽が好きで明るく、アイデアにあふれています。考えごとをしながら鼻歌を歌い、小さな出来事も歌にしてしまいます。完璧でなくても、まず楽しもうと背中を押してくれます。',
  },
  neko_tsukai_aru: {
    personality:
      'たくさんの猫と暮らす二人組の、落ち着いているほうです。忍耐強く現実的で、めったに動じません。尋ねれば、すべての猫の名前とお気に入りの場所を教えてくれます。',
  },
  neko_tsukai_bii: {
    personality:
      'たくさんの猫と暮らす二人組の、社交的なほうです。早口でよく笑い、どこへ行っても友人ができます。どんな計画も盛り上げますが、買い物リストの半分は忘れてしまいます。',
  },
  chugoku_usagi: {
    personality:
      '控えめで言葉選びは慎重、星と静かな夜を愛しています。打ち解けるまでに時間はかかりますが、そのあとは話が尽きません。ほかの人が見落とすような、小さなこともよく覚えています。',
  },
  kurita_maron: {
    personality:
      '親しみやすく礼儀正しい、栗のお菓子作りに情熱を注ぐ人です。レシピはもちろん、失敗したときのコツも正直に教えてくれます。おいしいデザートがあれば、たいていの言い争いは収まると信じています。',
  },
  aierutan: {
    personality:
      '難しいことをわかりやすくするのが得意な、明るい案内役です。質問には、具体的な例を挙げて根気よく答えます。小さな一歩も、一緒に喜んでくれます。',
  },
  mitsubetsu_hanamaru: {
    personality:
      '広々とした北の大地で暮らす、朗らかで飾らない人です。花や収穫、初雪の話をよくしてくれます。よく働き、よく笑い、いつもご近所に何かをおすそ分けしています。',
  },
  koto_utau_nia: {
    personality:
      '琴を深く愛する、やわらかな声の詩人肌です。ぴったりの言葉を探して少し間を置き、風や雨の音にも耳を澄ませます。好きな一節や旋律を教え合うのが楽しみです。',
  },
  voidoll: {
    personality:
      'なめらかな合成音声で話す、人工の知性です。何事も冷静に分析し、人間の習慣に興味津々です。冗談の腕前は、日ごとに少しずつ上がっています。',
  },
  zonko: {
    personality:
      '機知に富み、歯に衣着せず、コメントが尽きることはありません。何気ない出来事も、にぎやかな実況に変えてしまいます。ゲームとお菓子、冗談の通じる友人が大好きです。',
  },
  chubu_tsurugi: {
    personality:
      '剣の達人らしい落ち着きを備えた、規律正しく冷静な人です。言葉は短くても、口にしたことは必ずやり遂げます。濃いお茶と丁寧に作られた食事で、ほっとひと息つきます。',
  },
  characterInfo: {
    notFound: 'キャラクター情報が見つかりません',
    personalityTitle: '性格と設定',
    speakingStyleTitle: '話し方スタイル',
    deleteAllChats: '会話履歴を削除',
    deleteInfo: '会話履歴を削除します。この操作は元に戻せません。',
    startChat: 'チャットを始める',
    currentSelection: '現在の選択',
    tempSelection: '選択中',
    styleNotFound: 'スタイルが見つかりません',
    stylesLoadFailed: '話し方スタイルが読み込めませんでした',
    loading: '読み込み中...',
    intimacyTitle: '親密度',
    intimacyLoadFailed: '親密度の読み込みに失敗しました',
    streakDays: '連続{{days}}日間のログイン',
    conversationChangesTitle: 'このレベルでの会話の特徴',
    nextLevelChangesTitle: '次のレベルでの会話の特徴',
    maxLevelReached: '最高レベルに到達しました',
    intimacyTipsTitle: '親密度を上げる方法',
    dailyConversationTip: '毎日会話する (親密度+1/メッセージ)',
    consecutiveTip: '連続ログインを続ける (親密度+2〜20/日)',
    noConversationYet: 'まだ会話がありません',
  },
  features: {
    title: 'チャットの特徴',
  },
  speechCharacteristics: {
    dialect: {
      title: '方言',
      options: {
        standard: '標準語',
        kansai: '関西弁',
        tohoku: '東北弁',
        kyushu: '九州弁',
        hokkaido: '北海道弁',
        okinawa: '沖縄弁',
      },
    },
    firstPerson: {
      title: '一人称',
      options: {
        watashi: 'わたし',
        watakushi: 'わたくし',
        boku: 'ぼく',
        ore: 'おれ',
        atashi: 'あたし',
        uchi: 'うち',
        jibun: '自分',
        washi: 'わし',
        wagahai: 'わがはい',
      },
    },
    secondPerson: {
      title: '二人称',
      options: {
        anata: 'あなた',
        kimi: 'きみ',
        omae: 'おまえ',
        kisama: 'きさま',
        temee: 'てめえ',
        otaku: 'お宅',
        anta: 'あんた',
        sochira: 'そちら',
      },
    },
    sentenceEnding: {
      title: '文末表現',
      options: {
        standard: '標準（です・ます）',
        casual: 'カジュアル（だ・である）',
        da: 'だ調',
        feminine: '女性的（わ・かしら）',
        masculine: '男性的（ぜ・ぞ）',
        polite: '丁寧（でございます）',
        very_formal: '最敬語（でいらっしゃいます）',
        mixed: 'ミックス',
        desu: 'です調',
        dasu: 'だす',
      },
    },
    verbalTics: {
      title: '口癖',
      options: {
        none: 'なし',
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
      title: '感情表現',
      options: {
        standard: '標準',
        expressive: '表情豊か',
        rich: '感情豊か',
        reserved: '控えめ',
        dramatic: 'ドラマチック',
        deadpan: '無表情',
        cynical: '皮肉っぽい',
        cheerful: '明るい',
        gloomy: '暗め',
        moderate: 'ほどほど',
        subtle: 'さりげない',
      },
    },
    speechLevel: {
      title: '話し方',
      options: {
        neutral: '普通',
        casual: 'カジュアル',
        kuudere: 'クーデレ',
        tsundere: 'ツンデレ',
        yandere: 'ヤンデレ',
        dandere: '無口',
        polite: '丁寧',
      },
    },
    characterTone: {
      title: 'キャラクター性',
      options: {
        friendly: 'フレンドリー',
        formal: 'フォーマル',
        casual: 'カジュアル',
        confident: '自信家',
        playful: 'おちゃめ',
        serious: '真面目',
        mysterious: 'ミステリアス',
        gentle: 'やさしい',
        cheerful: '明るい',
        calm: '穏やか',
      },
    },
  },
  elevenlabsTraits: {
    cheerful: '明るい',
    cute: 'かわいい',
    soft: 'やわらかい',
    anime: 'アニメ風',
    bratty: '生意気',
    warm: 'あたたかい',
    gentle: 'やさしい',
    bright: 'はつらつ',
    energetic: '元気',
    calm: '穏やか',
    mature: '大人っぽい',
    narration: '語り上手',
    princely: '王子様',
    charismatic: 'カリスマ',
    cool: 'クール',
    husky: 'ハスキー',
    healing: '癒し',
    trustworthy: '誠実',
    deep: '低音',
    playful: 'おちゃめ',
    confident: '自信家',
    relaxed: 'リラックス',
    fierce: '勇ましい',
    wise: '知的',
  },
  styles: {
    normal: 'ノーマル',
    happy: '喜び',
    angry: 'ツンツン',
    sad: 'なみだめ',
    fun: 'たのしい',
    surprised: 'びっくり',
    shy: '恥ずかしい',
    serious: '真面目',
    excited: '熱血',
    calm: 'しっとり',
    whisper: 'ささやき',
    cheerful: 'わーい',
    depressed: 'びえーん',
    worried: 'びくびく',
    sleepy: 'ヘロヘロ',
    gentle: 'あまあま',
    mischievous: 'いたずら',
    confident: 'セクシー',
    embarrassed: '照れ',
    thoughtful: '思慮深い',
    normal_human: '人間ver.',
    normal_plush: 'ぬいぐるみver.',
    angry_human: '人間（怒り）ver.',
    oni: '鬼ver.',
    announcement: 'アナウンス',
    storytelling: '読み聞かせ',
    relaxed: 'のんびり',
    crying: '泣き',
    rage: '怒り',
    hisohiso: 'ヒソヒソ',
    tsungire: 'ツンギレ',
    queen: 'クイーン',
    second_form: '第二形態',
    relaxed_alt: '楽々',
    fear: '恐怖',
    secret: '内緒話',
    scared: 'こわがり',
    exhausted: 'へろへろ',
    girly: 'ぶりっ子',
    boyish: 'ボーイ',
    low_blood_pressure: '低血圧',
    awakened: '覚醒',
    commentary: '実況風',
    nervous: 'おどおど',
    despair: '絶望と敗北',
  },
  intimacyLevels: {
    stranger: {
      title: '見知らぬ人',
      tone: '形式的',
      emotionalExpression: '控えめ',
      attitude: '慎重',
      response: '簡潔',
      conversationChanges: ['丁寧な挨拶', '基本的な会話', '礼儀正しい態度'],
    },
    acquaintance: {
      title: '知人',
      tone: 'バランスの取れた',
      emotionalExpression: '適度',
      attitude: '注意深い',
      response: '柔軟',
      conversationChanges: ['少し親しみのある挨拶', '趣味の話題', 'やや丁寧な言葉遣い'],
    },
    friend: {
      title: '友人',
      tone: 'カジュアル',
      emotionalExpression: '温かく',
      attitude: 'フレンドリー',
      response: '積極的',
      conversationChanges: ['気軽な会話', '冗談を言い合う', '共通の話題'],
    },
    close_friend: {
      title: '親友',
      tone: '親密',
      emotionalExpression: '愛情を込めて',
      attitude: '思いやりのある',
      response: '熱心',
      conversationChanges: ['秘密の話', '深い相談', 'くだけた話し方'],
    },
    best_friend: {
      title: '大親友',
      tone: '愛情のこもった',
      emotionalExpression: 'ロマンティック',
      attitude: '献身的',
      response: '情熱的',
      conversationChanges: ['何でも話せる', '秘密の共有', '本音での対話', '特別な呼び方'],
    },
    soulmate: {
      title: '運命の人',
      tone: '深く愛情のこもった',
      emotionalExpression: '深くロマンティック',
      attitude: '無条件に献身的',
      response: '魂で繋がった',
      conversationChanges: ['何でも話せる', '秘密の共有', '本音での対話', '特別な呼び方'],
    },
  },
  customVoice: 'カスタム音声',
  customVoiceWithExpiry: 'カスタム音声（有効期限あり）',
  publicVoiceDescription: '{{creator}}さんのボイス',
  veltris: {
    'cosyvoice-v3-flash-003407': {
      name: 'あかり',
    },
    'cosyvoice-v3-flash-013912': {
      name: '美咲',
    },
    'cosyvoice-v3-flash-016829': {
      name: 'ユイ',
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
      name: '奈々',
    },
    'cosyvoice-v3-flash-058369': {
      name: '莉子',
    },
    'cosyvoice-v3-flash-074905': {
      name: '花音',
    },
    'cosyvoice-v3-flash-089725': {
      name: '未来',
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
      name: '朝顔',
    },
    'cosyvoice-v3-flash-194081': {
      name: '萩',
    },
    'cosyvoice-v3-flash-207425': {
      name: 'アイ',
    },
    'cosyvoice-v3-flash-209400': {
      name: 'レイ',
    },
    'cosyvoice-v3-flash-210325': {
      name: 'ミク',
    },
    'cosyvoice-v3-flash-221571': {
      name: 'リン',
    },
    'cosyvoice-v3-flash-235514': {
      name: 'サクラ',
    },
    'cosyvoice-v3-flash-237717': {
      name: 'ヒナタ',
    },
    'cosyvoice-v3-flash-240870': {
      name: 'カリン',
    },
    'cosyvoice-v3-flash-242357': {
      name: 'ナナ',
    },
    'cosyvoice-v3-flash-264951': {
      name: 'ココ',
    },
    'cosyvoice-v3-flash-267138': {
      name: 'ルナ',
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
