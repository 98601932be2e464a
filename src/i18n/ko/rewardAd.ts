import type { Texts } from '../texts';

export const rewardAd: Texts['rewardAd'] = {
  confirmation: {
    title: '광고 보고 크레딧 받기',
    description: '보상형 광고를 보고 크레딧을 받아요.',
    reward: '{{amount}} 크레딧 받기',
    duration: '15-30초 동영상 광고',
    dailyLimit: '{{remaining}}회 남음 (일주일에 {{max}}회)',
    maxPoints: '일주일에 최대 {{points}} 크레딧 획득',
    watch: '광고 보기',
    processing: '처리 중...',
    loadingAd: '광고 불러오는 중...',
    preparingAd: '광고 준비 중...',
    adLoaded: '준비 완료',
    errors: {
      showFailed: '광고를 표시하지 못했어요',
      unexpectedError: '광고를 표시하는 중에 예기치 않은 오류가 발생했어요.',
      processingError: '처리하는 중에 오류가 발생했어요.',
    },
  },
};
