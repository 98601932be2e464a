import type { Texts } from '../texts';

export const rpg: Texts['rpg'] = {
  narration: '📖 旁白',
  gm: {
    label: '游戏主持人',
  },
  scene: {
    label: '场景转换',
  },
  choices: {
    look: '先四处看看',
    go: '马上出发',
    title: '你要怎么做？',
    a11yHint: '点按发送此行动',
  },
  dice: {
    title: '能力检定',
    target: '目标值 {{difficulty}}',
    roll: '掷骰子',
    first: '先掷骰子',
    rolling: '掷骰中…',
    success: '成功',
    failure: '失败',
    critSuccess: '大成功！',
    critFailure: '大失败…',
    message:
      '【检定】{{label}}（{{stat}}）：d20 {{roll}}{{modifier}} = {{total}} / 目标 {{difficulty}} → {{outcome}}',
    a11yRoll: '为{{label}}掷骰子',
  },
  feedback: {
    levelUp: '升级了！Lv.{{level}}',
    hpUp: 'HP +{{amount}}',
    hpDown: 'HP -{{amount}}',
    itemGained: '获得了 {{name}} ×{{quantity}}',
    itemLost: '失去了 {{name}} ×{{quantity}}',
    location: '移动到了{{name}}',
  },
  hud: {
    level: 'Lv.{{level}}',
    goal: '目标',
    openDetail: '打开冒险详情',
  },
  detail: {
    title: '冒险记录',
    goals: '目标',
    mainGoal: '主线目标',
    subGoals: '支线目标',
    log: '冒险日志',
    noLog: '暂无记录',
    status: '状态',
    itemType: {
      key: '关键道具',
      equipment: '装备',
      consumable: '消耗品',
    },
    eventType: {
      combat: '战斗',
      exploration: '探索',
      dialogue: '对话',
    },
  },
  ending: {
    cleared: {
      title: '冒险通关！',
      message: '你的冒险迎来了精彩的结局。',
    },
    gameover: {
      title: '游戏结束',
      message: '冒险到此结束了……',
    },
    hint: '你也可以继续发送消息，享受余韵',
  },
  state: {
    loadError: '无法加载冒险状态',
    empty: '暂无冒险数据',
  },
  genres: {
    combat: {
      name: '战斗',
      description: '以怪物战斗和地下城探索为主的游戏',
    },
    romance: {
      name: '恋爱',
      description: '以与角色建立关系为主的游戏',
    },
    exploration: {
      name: '探索',
      description: '以发现和探索未知世界为主的游戏',
    },
    survival: {
      name: '生存',
      description: '在严酷的环境中求生',
    },
    business: {
      name: '经营',
      description: '以经营店铺或公司为主的游戏',
    },
    mystery: {
      name: '解谜',
      description: '以解开谜题、揭示真相为主的游戏',
    },
    other: {
      name: '其他',
      description: '自行设定方向',
    },
  },
};
