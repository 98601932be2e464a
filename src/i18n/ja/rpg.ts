import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 ナレーション',
  gm: {
    label: 'ゲームマスター',
  },
  scene: {
    label: '場面転換',
  },
  choices: {
    look: 'まず、あたりを見回す',
    go: 'すぐに出発する',
    title: 'どう行動する？',
    a11yHint: 'タップするとこの行動を送信します',
  },
  dice: {
    title: '能力判定',
    target: '目標値 {{difficulty}}',
    roll: 'ダイスを振る',
    first: 'まずはダイスから',
    rolling: '判定中…',
    success: '成功',
    failure: '失敗',
    critSuccess: '大成功！',
    critFailure: '大失敗…',
    message:
      '【判定】{{label}}（{{stat}}）: d20 {{roll}}{{modifier}} = {{total}} / 目標 {{difficulty}} → {{outcome}}',
    a11yRoll: '{{label}}の判定でダイスを振る',
  },
  feedback: {
    levelUp: 'レベルアップ！ Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: '{{name}} ×{{quantity}} を手に入れた',
    itemLost: '{{name}} ×{{quantity}} を失った',
    location: '{{name}} に移動した',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: '目標',
    openDetail: '冒険の詳細を開く',
  },
  detail: {
    title: '冒険の記録',
    goals: '目標',
    mainGoal: 'メイン目標',
    subGoals: 'サブ目標',
    log: 'できごと',
    noLog: 'まだ記録がありません',
    status: 'ステータス',
    itemType: {
      key: '重要アイテム',
      equipment: '装備',
      consumable: '消耗品',
    },
    eventType: {
      combat: '戦闘',
      exploration: '探索',
      dialogue: '会話',
    },
  },
  ending: {
    cleared: {
      title: '冒険クリア！',
      message: 'あなたの冒険は見事な結末を迎えました。',
    },
    gameover: {
      title: 'ゲームオーバー',
      message: '冒険はここで終わってしまった…',
    },
    hint: 'メッセージを送って余韻の続きを楽しむこともできます',
  },
  state: {
    loadError: '冒険の状態を読み込めませんでした',
    empty: '冒険のデータはまだありません',
  },
  genres: {
    combat: {
      name: '戦闘系',
      description: 'モンスターとの戦闘やダンジョン探索を中心としたゲーム',
    },
    romance: {
      name: '恋愛系',
      description: 'キャラクターとの関係づくりを中心としたゲーム',
    },
    exploration: {
      name: '探索系',
      description: '未知の世界の発見と探索を中心としたゲーム',
    },
    survival: {
      name: 'サバイバル系',
      description: '過酷な環境でのサバイバルを中心としたゲーム',
    },
    business: {
      name: '経営系',
      description: 'お店や会社の経営を中心としたゲーム',
    },
    mystery: {
      name: '推理系',
      description: '謎解きと真相の解明を中心としたゲーム',
    },
    other: {
      name: 'その他',
      description: '独自の方向性を指定する',
    },
  },
};
