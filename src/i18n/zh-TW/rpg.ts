import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 旁白',
  gm: {
    label: '遊戲主持人',
  },
  scene: {
    label: '場景轉換',
  },
  choices: {
    look: '先四處看看',
    go: '馬上出發',
    title: '你要怎麼做？',
    a11yHint: '點擊即可送出此行動',
  },
  dice: {
    title: '能力檢定',
    target: '目標值 {{difficulty}}',
    roll: '擲骰子',
    first: '先擲骰子',
    rolling: '擲骰中…',
    success: '成功',
    failure: '失敗',
    critSuccess: '大成功！',
    critFailure: '大失敗…',
    message:
      '【檢定】{{label}}（{{stat}}）：d20 {{roll}}{{modifier}} = {{total}} / 目標 {{difficulty}} → {{outcome}}',
    a11yRoll: '為{{label}}擲骰子',
  },
  feedback: {
    levelUp: '升級了！Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: '獲得了 {{name}} ×{{quantity}}',
    itemLost: '失去了 {{name}} ×{{quantity}}',
    location: '移動到了{{name}}',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: '目標',
    openDetail: '開啟冒險詳情',
  },
  detail: {
    title: '冒險紀錄',
    goals: '目標',
    mainGoal: '主線目標',
    subGoals: '支線目標',
    log: '冒險日誌',
    noLog: '尚無紀錄',
    status: '狀態',
    itemType: {
      key: '關鍵道具',
      equipment: '裝備',
      consumable: '消耗品',
    },
    eventType: {
      combat: '戰鬥',
      exploration: '探索',
      dialogue: '對話',
    },
  },
  ending: {
    cleared: {
      title: '冒險通關！',
      message: '你的冒險迎來了精彩的結局。',
    },
    gameover: {
      title: '遊戲結束',
      message: '冒險到此結束了……',
    },
    hint: '你可以繼續聊天，享受冒險的餘韻',
  },
  state: {
    loadError: '無法載入冒險狀態',
    empty: '尚無冒險資料',
  },
  genres: {
    combat: {
      name: '戰鬥',
      description: '以怪物戰鬥與地城探索為主軸的遊戲',
    },
    romance: {
      name: '愛情',
      description: '以培養與角色的關係為主軸的遊戲',
    },
    exploration: {
      name: '探索',
      description: '以發現與探索未知世界為主軸的遊戲',
    },
    survival: {
      name: '生存',
      description: '以在嚴苛環境中求生為主軸的遊戲',
    },
    business: {
      name: '經商',
      description: '以經營店鋪或公司為主軸的遊戲',
    },
    mystery: {
      name: '懸疑',
      description: '以解開謎題、查明真相為主軸的遊戲',
    },
    other: {
      name: '其他',
      description: '自由設定你想要的方向',
    },
  },
};
