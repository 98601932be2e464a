import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: '広告を視聴してポイント獲得',
    description: 'リワード広告を視聴すると、ポイントを獲得できます',
    reward: '{{amount}}ポイント獲得',
    duration: '15〜30秒の動画広告',
    dailyLimit: '残り{{remaining}}回（週最大{{max}}回まで）',
    maxPoints: '週最大{{points}}ポイント獲得可能',
    watch: '広告を見る',
    processing: '処理中...',
    loadingAd: '広告を読み込み中...',
    preparingAd: '広告を準備中...',
    adLoaded: '準備完了',
    errors: {
      showFailed: '広告の表示に失敗しました',
      unexpectedError: '広告の表示中に予期しないエラーが発生しました',
      processingError: '処理中にエラーが発生しました',
    },
  },
};
