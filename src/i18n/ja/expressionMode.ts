import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'zezir',
  subtitle: 'キャラクターとの距離が縮まる、特別な時間',
  suppressToday: '今日は表示しない',
  activation: {
    triggered: 'zezirが利用できるようになりました！',
    confirm: 'zezirを始める',
    autoEnd: '{{minutes}}分後に自動で通常モードに戻ります',
  },
  levels: {
    title: 'どのレベルにしますか？',
    level1: {
      name: 'ライト',
      description: '少し大人っぽい表現で会話を楽しめます',
      sample: '「今日はちょっとだけ、甘えてもいい？」',
    },
    level2: {
      name: 'スタンダード',
      description: 'より踏み込んだ大人の話題や表現を楽しめます',
      sample: '「もっと近くで、あなたの声を聞かせて」',
    },
    level3: {
      name: 'ディープ',
      description: '最も深い大人の会話と表現を楽しめます',
      sample: '「今夜は、あなたを独り占めしたいな」',
    },
  },
  status: {
    active: '適用中',
    remaining: '残り時間',
    level: 'レベル',
    activeTitle: 'zezirを利用中',
    remainingShort: '残り {{time}}',
    endsSoon: 'まもなく終了',
  },
  time: {
    format: '{{minutes}}分{{seconds}}秒',
  },
  errors: {
    notEligible: 'zezirはまだ利用できません',
    alreadyActive: 'zezirは既に始まっています',
  },
  actions: {
    changeLevel: 'レベルを変更',
    endMode: 'モードを終了',
  },
  exitConfirm: {
    title: 'zezirの終了',
    message: 'zezirを終了しますか？',
    exit: '終了する',
  },
  benefits: {
    title: 'zezirで楽しめること',
    sweet: {
      title: 'ドキッとする甘いセリフ',
      description: 'いつもより近い距離で、素直な気持ちを伝えてくれます',
    },
    topics: {
      title: '恋愛・大人の話題もOK',
      description: 'ふだんは控えめな話題にも付き合ってくれます',
    },
    timed: {
      title: '{{minutes}}分間だけの特別モード',
      description: '時間になると、自動で通常のチャットに戻ります',
    },
  },
};
