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
        '2026年最新のフラッグシップモデル。アニメ調からセミリアルまで幅広く対応します。自然な文章の指示をよく理解し、複数キャラの場面も得意です。',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'アニメ系の定番モデル。手や目の描写が洗練されています。タグ形式の指示が使えるので、初めての方にもおすすめです。',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description: '日本で人気のレトロアニメ調。シンプルな指示でも印象的に仕上がります。',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: '指示に忠実な、DiTの入門モデル',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Davuravシリーズの高速版。下描きや試作に最適です。',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: '大人っぽく自然な仕上がり。男性キャラや画風のタグにも対応します。',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: '男性キャラに特化したモデル。雰囲気のある背景も得意です。',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: '鮮やかな色彩と強いインパクト',
    },
    rerod: {
      name: 'Rerod',
      description: '韓国風の洗練された美しさ',
    },
  },
  aspectRatios: {
    title: 'アスペクト比',
    '1:1': {
      label: '1:1（正方形）',
      description: 'アイコン・サムネイル向け',
    },
    '9:16': {
      label: '9:16（縦長）',
      description: 'チャット画面・スマホ縦向き向け',
    },
  },
  negativePrompt: {
    title: 'ネガティブプロンプト',
    description: '画像に入れたくない要素をキーワードで指定します。空欄の場合はデフォルトが適用されます。',
    placeholder: '例: lowres, blur, bad hands, watermark',
    useDefault: 'デフォルトのネガティブプロンプトを使う',
    defaultDescription: 'よくある品質の問題（低解像度、不自然な体の形、ぼやけなど）を抑えます',
    custom: 'カスタム入力',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: '画像を生成しました',
  },
  error: {
    contentSafety: {
      message: 'プロンプトが不適切な内容と判定されました。別の表現で画像生成をお試しください。',
    },
    prohibitedContent: {
      message: 'コンテンツポリシー違反のため、画像を生成できません。別のプロンプトをお試しください。',
    },
    generationFailed: {
      message: '画像の生成に失敗しました。プロンプトを調整するか、しばらく時間をおいて再度お試しください。',
    },
    adultsOnly: '画像に描けるのは大人だけです。文章を変更してください。',
    ageRule: '18歳未満の人の裸や着替え、ベッドや恋愛の場面は画像にできません。文章を変更してください。',
    insufficientPoints: {
      title: 'ポイント不足',
      message: '画像生成に必要なポイントが不足しています',
    },
    autoRecovered: 'エラーが発生しましたが、会話は自動的に復旧しました。そのまま画像生成を続けられます。',
    pointsRefunded: '消費したポイントを返還しました',
    serviceInitFailed: 'サービス初期化エラー',
  },
  chat: {
    homeTitle: '画像生成チャット',
    startNewButton: '新しく画像を作る',
    deleteAction: '削除',
    history: {
      title: 'チャット履歴',
    },
  },
  history: {
    loadError: '履歴の読み込みに失敗しました',
    deleteError: '削除に失敗しました',
  },
  report: {
    reportLink: '不適切な画像を通報',
    confirmTitle: '画像を通報',
    confirmMessage: 'この画像を不適切なコンテンツとして通報しますか？',
    reportButton: '通報する',
    successTitle: '通報を受け付けました',
    successMessage: '画像の通報を受け付けました。確認後、適切に対応いたします。',
    errorTitle: '通報エラー',
    errorMessage: '通報の送信に失敗しました。しばらく時間をおいて再度お試しください。',
  },
  errors: {
    imageSelection: '画像の選択に失敗しました。別の画像をお試しください。',
  },
  loras: {
    '1888358847130581498': {
      name: '画質強化（Quality Enhancer）',
      description: '画質と細部の描写を高める、人気の共通LoRAです。すべてのモデルで利用できます。',
    },
    '1873646398119674444': {
      name: 'Detail Enhancer',
      description: '画質と細部の描写を高める、人気の共通LoRAです。すべてのモデルで利用できます。',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo（スケッチ風）',
      description: '画質と細部の描写を高める、人気の共通LoRAです。すべてのモデルで利用できます。',
    },
    '1906631732595618786': {
      name: '3D Model',
      description: '画質と細部の描写を高める、人気の共通LoRAです。すべてのモデルで利用できます。',
    },
    '1991205934961235887': {
      name: 'Divizo v2 style（Davurav.2用）',
      description: 'PRAXEL IMAGEのベースモデル向け推奨LoRAです。スライダーで強さを調整してください。',
    },
    '2031143192703756690': {
      name: 'Sunlight（DiT.2 XL）',
      description: 'PRAXEL IMAGEのベースモデル向け推奨LoRAです。スライダーで強さを調整してください。',
    },
    '2030411866698038202': {
      name: 'Frost Veil（DiT.2 XL）',
      description: 'PRAXEL IMAGEのベースモデル向け推奨LoRAです。スライダーで強さを調整してください。',
    },
    '2033042369004865964': {
      name: 'Custard Style（DiT.1/2）',
      description: 'PRAXEL IMAGEのベースモデル向け推奨LoRAです。スライダーで強さを調整してください。',
    },
  },
  waitingTips: {
    title: 'お待ちください',
    tips: [
      {
        category: 'ヒント',
        title: 'プロンプトのこつ',
        body: '髪の色や髪型、服装、表情を具体的に書いてみましょう。イメージに近い画像になります。',
      },
      {
        category: 'ヒント',
        title: '性格と外見のバランス',
        body: '明るい性格なら笑顔、クールな性格なら凛とした表情を。内面と外見をそろえると、キャラクターに一貫性が生まれます。',
      },
      {
        category: 'ヒント',
        title: '声と年齢の組み合わせ',
        body: 'キャラクターの年齢のイメージに合う声を選んでみましょう。会話がぐっと自然になります。',
      },
      {
        category: 'ヒント',
        title: '参照画像の活用',
        body: 'イメージが決まっているときは、参照画像を添付してみましょう。構図や画風が安定します（i2i）。',
      },
      {
        category: 'ヒント',
        title: 'サンプルスタイル',
        body: 'サンプルを組み合わせて土台にしてみましょう。プロンプトを一から書く手間が省けます。',
      },
      {
        category: 'ヒント',
        title: 'プロンプトを短く保つ',
        body: '大事な要素から順に書くと、AIに優先順位が伝わります。長すぎる説明は逆効果になることもあります。',
      },
      {
        category: 'KOVANI',
        title: 'ポイントの使い道',
        body: 'ポイントは画像生成、音声合成、ギフトに使えます。足りなくなったら、デイリーガチャや広告視聴で補充できます。',
      },
      {
        category: 'KOVANI',
        title: 'VOICEVOXとは',
        body: 'VOICEVOXは日本語専用の無料音声合成エンジン。二次元キャラの個性ある声を、1回8ポイントで利用できます。',
      },
      {
        category: 'KOVANI',
        title: 'VELTRISとは',
        body: 'VELTRISはリアル音声エンジン。より自然で人間らしい声でキャラと話せます。VOICEVOXと同じく1回8ポイントです。',
      },
      {
        category: 'KOVANI',
        title: '親密度について',
        body: '会話やギフトを重ねると親密度が上がります。キャラクターの接し方も、少しずつ変わっていきます。',
      },
      {
        category: 'KOVANI',
        title: 'ギフトを贈ろう',
        body: 'ギフトを贈ると親密度が大きく上がります。季節限定のギフトもお見逃しなく。',
      },
    ],
  },
};
