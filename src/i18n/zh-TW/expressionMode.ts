import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Rodi 模式',
  subtitle: '與角色拉近距離的特別時光',
  suppressToday: '今天不再顯示',
  activation: {
    triggered: 'Rodi 模式現已開放！',
    confirm: '開始 Rodi 模式',
    autoEnd: '{{minutes}} 分鐘後自動恢復一般模式',
  },
  levels: {
    title: '想選擇哪個等級？',
    level1: {
      name: '輕度',
      description: '輕度的成人對話，表達方式稍微成熟一些。',
      sample: '「今天可以稍微跟你撒個嬌嗎？」',
    },
    level2: {
      name: '標準',
      description: '更深入的成人對話，話題與表達都更加成熟。',
      sample: '「我想靠近一點，聽聽你的聲音。」',
    },
    level3: {
      name: '深入',
      description: '最高等級，對話與表達最為成熟、深入。',
      sample: '「今晚，我想獨占你。」',
    },
  },
  status: {
    active: '使用中',
    remaining: '剩餘時間',
    level: '等級',
    activeTitle: 'Rodi 模式進行中',
    remainingShort: '剩餘 {{time}}',
    endsSoon: '即將結束',
  },
  time: {
    format: '{{minutes}} 分 {{seconds}} 秒',
  },
  errors: {
    notEligible: 'Rodi 模式尚未開放',
    alreadyActive: 'Rodi 模式已在進行中',
  },
  actions: {
    changeLevel: '變更等級',
    endMode: '結束模式',
  },
  exitConfirm: {
    title: '結束 Rodi 模式',
    message: '要結束 Rodi 模式嗎？',
    exit: '結束',
  },
  benefits: {
    title: 'Rodi 模式能帶來什麼',
    sweet: {
      title: '令人心動的甜蜜台詞',
      description: '角色會敞開心扉，說出比平常更親近的真心話',
    },
    topics: {
      title: '戀愛與成人話題也 OK',
      description: '角色會陪你聊平時有所保留的話題',
    },
    timed: {
      title: '限時 {{minutes}} 分鐘的特別模式',
      description: '時間一到，對話會自動恢復為一般模式',
    },
  },
};
