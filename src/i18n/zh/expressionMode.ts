import type { Texts } from '../texts';

export const expressionMode: Texts['expressionMode'] = {
  title: 'Rodi 模式',
  subtitle: '与角色更加亲近的特别时光',
  suppressToday: '今天不再显示',
  activation: {
    triggered: 'Rodi 模式现在可以使用了！',
    confirm: '开始 Rodi 模式',
    autoEnd: '{{minutes}} 分钟后自动恢复普通模式',
  },
  levels: {
    title: '您想选择哪个等级？',
    level1: {
      name: '轻度',
      description: '轻度的成人对话，表达略带成熟感。',
      sample: '“今天可以稍微跟你撒个娇吗？”',
    },
    level2: {
      name: '标准',
      description: '更深入的成人对话，话题和表达更加成熟。',
      sample: '“想在更近的地方听你的声音。”',
    },
    level3: {
      name: '深入',
      description: '最深入的等级，话题和表达最为成熟。',
      sample: '“今晚，我想独占你。”',
    },
  },
  status: {
    active: '生效中',
    remaining: '剩余时间',
    level: '等级',
    activeTitle: 'Rodi 模式进行中',
    remainingShort: '剩余 {{time}}',
    endsSoon: '即将结束',
  },
  time: {
    format: '{{minutes}}分{{seconds}}秒',
  },
  errors: {
    notEligible: 'Rodi 模式尚不可用',
    alreadyActive: 'Rodi 模式已在进行中',
  },
  actions: {
    changeLevel: '更改等级',
    endMode: '结束模式',
  },
  exitConfirm: {
    title: '退出 Rodi 模式',
    message: '要退出 Rodi 模式吗？',
    exit: '退出',
  },
  benefits: {
    title: 'Rodi 模式的乐趣',
    sweet: {
      title: '令人心动的甜蜜台词',
      description: '角色会敞开心扉，说出比平时更亲近的真心话',
    },
    topics: {
      title: '恋爱和成人话题也 OK',
      description: '平时有所保留的话题，角色也愿意陪你聊',
    },
    timed: {
      title: '限时 {{minutes}} 分钟的特别模式',
      description: '时间结束后，聊天会自动恢复普通模式',
    },
  },
};
