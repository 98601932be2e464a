import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: '观看广告获取积分',
    description: '观看奖励广告即可获得积分。',
    reward: '获得 {{amount}} 积分',
    duration: '15-30 秒视频广告',
    dailyLimit: '剩余 {{remaining}} 次（每周 {{max}} 次）',
    maxPoints: '每周最多可获得 {{points}} 积分',
    watch: '观看广告',
    processing: '处理中...',
    loadingAd: '广告加载中...',
    preparingAd: '广告准备中...',
    adLoaded: '已就绪',
    errors: {
      showFailed: '广告播放失败',
      unexpectedError: '播放广告时发生意外错误。',
      processingError: '处理时发生错误。',
    },
  },
};
