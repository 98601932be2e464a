export const rewardAd = {
  confirmation: {
    title: 'Watch Ad to Earn Credits',
    description: 'Watch a reward ad to earn credits.',
    reward: 'Earn {{amount}} credits',
    duration: '15-30 second video ad',
    dailyLimit: '{{remaining}} remaining ({{max}} per week)',
    maxPoints: 'Earn up to {{points}} credits weekly',
    watch: 'Watch Ad',
    processing: 'Processing...',
    loadingAd: 'Loading ad...',
    preparingAd: 'Preparing ad...',
    adLoaded: 'Ready',
    errors: {
      showFailed: 'Failed to show ad',
      unexpectedError: 'An unexpected error occurred while showing the ad.',
      processingError: 'An error occurred while processing.',
    },
  },
};
