import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: '看廣告賺點數',
    description: '觀看獎勵廣告即可賺取點數。',
    reward: '獲得 {{amount}} 點',
    duration: '15–30 秒的影片廣告',
    dailyLimit: '剩餘 {{remaining}} 次（每週 {{max}} 次）',
    maxPoints: '每週最多可賺 {{points}} 點',
    watch: '觀看廣告',
    processing: '處理中...',
    loadingAd: '廣告載入中...',
    preparingAd: '廣告準備中...',
    adLoaded: '準備就緒',
    errors: {
      showFailed: '廣告顯示失敗',
      unexpectedError: '顯示廣告時發生非預期錯誤。',
      processingError: '處理時發生錯誤。',
    },
  },
};
