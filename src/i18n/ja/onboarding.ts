import type { Texts } from '../texts';

export const onboarding: Texts['onboarding'] = {
  languageSelection: {
    french: 'フランス語',
  },
  title: 'ようこそ！KOVANIへ！',
  profile: {
    nameDescription: 'AIとの会話で呼ばれたい名前を教えてください',
    genderDescription: '性別を選んでください（任意）',
    ageDescription: '年代を選んでください（任意）',
    hobbiesDescription: '趣味や興味のあることを教えてください',
    saveError: 'プロフィールの保存に失敗しました',
    skipAll: 'すべてスキップ',
  },
  profileHint: {
    name: '名前を教えると、キャラクターがその名前で呼んでくれます',
    gender: 'プロフィールが充実するほど、キャラクターとの会話が自然になります',
    age: '年代を教えると、あなたが楽しめる話題を選んでくれます',
    hobbies: '趣味を教えると、好きなことの話で盛り上がれます',
  },
  font: {
    description: 'アプリで使うフォントを選んでください',
    instructions: 'お好みのフォントを選んでください。あとから設定で変更できます。',
  },
  trial: {
    remaining: '残り{{count}}回',
    free: '最初の{{count}}通は無料です。',
    over: 'はじめての会話は、この{{count}}通でおしまいです。会話は「トーク」に残っていて、いつでも続けられます。',
  },
  trialSelection: {
    title: '誰と話してみる？',
    subtitle: 'あなたの好みに合わせて選んだ3人だよ',
    recommendBadge: 'おすすめ',
    listenVoice: '声を聞く',
    pauseVoice: '一時停止',
    swipeHint: '左右にスワイプで切り替え',
    startButton: '{{name}}と話してみる',
  },
  voicePreview: {
    title: '声をきいてみよう',
    subtitle: 'スワイプして、タップで声を聞けます',
  },
  tutorial: {
    slide1: {
      title: '今日、誰と話す？',
      description:
        '日常のおしゃべりも、物語の冒険も。あなたに合ったAIキャラクターと、自分のペースで会話を楽しめます。',
    },
    slide2: {
      title: '声で、もっと身近に',
      description:
        '文字だけでなく、声でも会話を楽しめます。まずはキャラクターの声を聞いて、お気に入りを見つけましょう。',
    },
    slide3: {
      title: '想像を、かたちに',
      description: '会話の中のシーンを画像で残せます。キャラクターとの思い出を、あなただけのアルバムに。',
    },
    slide4: {
      title: '会話の楽しみ方を選ぼう',
      description: '気軽なチャット、ラノベ風の会話、RPGの冒険。気分や好みに合わせてモードを選べます。',
    },
    slide5: {
      title: 'あなたに合った楽しみ方へ',
      description: '呼ばれたい名前や好きなことを設定してみましょう。会話がもっと自然になります。',
    },
    start: '始める',
  },
};
